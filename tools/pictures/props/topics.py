"""One small picture for each topic of an album, by its name in the game."""
from .draw import icon
from .book import add

ICONS = dict(
    BigDreams='dizzy',
    MissingYou='telephone',
    Reunion='heart-hands',
    Tears='sweat-droplets',
    HardWork='flexed-biceps',
    GoldenWings='wing',
    Comeback='party-popper',
    YoungHearts='seedling',
    RebelDays='skateboard',
    StubbornHeart='shield',
    FirstSnow='snowflake',
    FriendlyRivals='boxing-glove~',
    Fan='clapping-hands',
    Birthday='birthday-cake~',
    WorldTrip='airplane',
    Kittens='cat-face',
    BestFriends='handshake~',
    CottonCandy='lollipop',
    FirstLove='heart-with-ribbon',
    Selfie='selfie',
    Destiny='four-leaf-clover',
    MovieDate='popcorn',
    Confession='flushed-face',
    WeddingDay='ring',
    StageLights='mirror-ball^',
    Twins='cherries',
    Legacy='crown~',
    LoveLetter='love-letter',
    Moonlight='crescent-moon',
    Flowers='bouquet',
    Midnight='alarm-clock',
    FoodFight='pizza~',
    HotTemper='fire',
    Rumors='newspaper',
    SweetRevenge='water-pistol',
    RainyNight='cloud-with-rain~',
    TurningTwenty='graduation-cap',
    PajamaParty='teddy-bear^',
    Freedom='leaf-fluttering-in-wind',
    CuriousCat='magnifying-glass-tilted-left',
)

for topic, name in ICONS.items():
    add(f'Album/topics/{topic}', 200, 200, icon(name, 0, 0, 92), f'album topic: {topic}', (-50, -50, 100, 100))
