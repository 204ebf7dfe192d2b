"""One small picture for each topic of an album, by its name in the game."""
from .draw import dot, icon, line, path, spark
from .book import add

ICONS = dict(
    BigDreams='dizzy',
    MissingYou='telephone',
    Reunion='heart-hands',
    Tears='sweat-droplets',
    HardWork='flexed-biceps',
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



def cotton_candy():
    """A cloud of pink sugar on a paper cone."""
    cone = path('M-15 8L15 8L3 47Q0 50 -3 47Z', 'h #FFE9A8 #F2B75C')
    puffs = [(-21, 2, 13), (21, 2, 13), (0, 5, 13), (-25, -15, 15), (25, -15, 15), (-12, -31, 15), (13, -31, 15), (0, -14, 23)]
    sugar = ''.join(dot(x, y, r + 2.5, '#F27FB2') for x, y, r in puffs) + ''.join(dot(x, y, r, 'v #FFE0EE #FF9FCB') for x, y, r in puffs)
    swirl = line('M-2 -14Q4 -20 9 -13Q12 -3 0 -2Q-15 -3 -14 -17Q-11 -31 5 -30Q24 -27 23 -9', '#F27FB2', 3, op=.65)
    return cone + sugar + swirl + spark(28, -36, 8) + spark(-33, 15, 6)


PICTURES = {topic: icon(name, 0, 0, 92) for topic, name in ICONS.items()}
PICTURES['CottonCandy'] = cotton_candy()
PICTURES['GoldenWings'] = icon('wing', 0, 0, 92, to='#FFC23A', sat=5, lum=0.8)

for topic, picture in PICTURES.items():
    add(f'Album/topics/{topic}', 200, 200, picture, f'album topic: {topic}', (-50, -50, 100, 100))
