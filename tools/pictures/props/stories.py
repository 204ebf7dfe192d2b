"""What the stories of the idols are about: a small still life for each, standing on the floor of its picture."""
from .draw import *
from .book import add
from .marks import B, sparks, sleeve

FLOOR = 46
TABLE_TOP = 14
WHITE = '#FFFFFF'
WOOD = '#E9B183'


def thing(name, what, *parts):
    add('event/' + name, 600, 600, ''.join(parts), 'story: ' + what, B)


def on_floor(name, what, *parts):
    thing(name, what, shadow(0, FLOOR - 1, 42, 4.5, 0.3), *parts)


def standing(name, x, size, ground=FLOOR, **how):
    """An icon whose lower edge is on the ground."""
    return icon(name, x, ground - size * 0.43, size, **how)


def served(name, x, size, **how):
    return standing(name, x, size, TABLE_TOP + 2, **how)


def table(cloth=PINK):
    legs = ''.join(rect(x, TABLE_TOP + 6, 5, FLOOR - TABLE_TOP - 6, 2, f'h {WOOD} {dark(WOOD)}') for x in (-33, 28))
    hem = ''.join(dot(x, TABLE_TOP + 9, 5.3, light(cloth, 0.3)) for x in range(-35, 36, 10))
    return legs + hem + rect(-41, TABLE_TOP, 82, 10, 3, f'v {pale(cloth, .7)} {light(cloth, .3)}')


def on_table(name, what, cloth, *parts):
    on_floor(name, what, table(cloth), *parts)


def pedestal(colour=LILAC, label='', top=TABLE_TOP):
    block = rect(-27, top, 54, FLOOR - top, 3, f'v {light(colour, .35)} {dark(colour, .12)}')
    plate = rect(-31, top - 1, 62, 6, 3, f'v {WHITE} {pale(colour, .6)}')
    middle = (top + FLOOR) / 2 + 2.5
    badge = word(label, 0, middle, 17, WHITE, dark(colour, 0.3), ew=9) if label else star(0, middle, 9)
    return block + plate + badge


def tripod(x, top):
    return line(f'M{x} {top}L{x - 13} {FLOOR - 1}M{x} {top}V{FLOOR - 3}M{x} {top}L{x + 13} {FLOOR - 1}', QUIET, 2.4)


def screen(colour, inner):
    """A monitor on a stand."""
    stand = rect(-3, 10, 6, FLOOR - 12, 0, QUIET) + rect(-18, FLOOR - 4, 36, 4, 2, QUIET)
    glass = rect(-41, -35, 82, 52, 3, f'v {pale(colour, .75)} {light(colour, .35)}')
    return stand + rect(-44, -38, 88, 58, 6, INK) + glass + inner


def hearts(*places):
    return ''.join(heart(x, y, size) for x, y, size in places)


def balloon(x, y, size, colour):
    string = line('M0 8Q-5 22 1 32T0 50', QUIET, 1.5)
    skin = oval(0, -20, 25, 29, f'r {pale(colour, .7)} {colour}') + path(poly([(0, 6), (5, 14), (-5, 14)], 1), colour)
    return g(string + skin + oval(-9, -32, 5, 8, WHITE + '@.7'), x, y, size / 100)


# ---- troubles --------------------------------------------------------------------------------------------------------
on_floor('suitcase', 'packed to leave', standing('luggage', -6, 72), standing('backpack', 28, 36), icon('broken-heart', 30, -26, 28, 12))
on_floor('studies', 'back to school', standing('books', -8, 58), icon('graduation-cap', -6, -14, 50, -10), standing('backpack', 31, 36))
on_floor('far_away', 'a life without cameras', standing('umbrella-on-ground', 6, 86), standing('luggage', -26, 44))
on_table('wedding', 'ring and bouquet', PINK, served('bouquet', -14, 54), served('ring', 24, 30), hearts((26, -30, 13), (38, -20, 8)))
on_table('dumpling', 'the last dumpling', CORAL, oval(0, 13, 28, 4, WHITE), served('dumpling', 0, 42), icon('chopsticks', 28, -16, 36), icon('anger-symbol', -30, -26, 26))
on_floor('press', 'cameras of the press', tripod(-24, 6), icon('camera-with-flash', -24, -8, 44, flip=True), tripod(24, -4), icon('video-camera', 24, -16, 46))
on_table('offer', 'a rival\'s offer', LILAC, served('briefcase', -15, 46), served('money-bag', 21, 38), icon('money-with-wings', 20, -33, 28))
on_floor(
    'lurker',
    'a photographer in a bush',
    ''.join(dot(x, y, r, f'v {light(MINT, .3)} {dark(MINT, .2)}') for x, y, r in ((0, -4, 27), (-23, 12, 21), (23, 12, 21), (-20, 27, 19), (20, 27, 19), (0, 24, 22))),
    icon('eyes', 0, -8, 25),
    icon('camera-with-flash', -4, 17, 44, -6),
)
on_floor('audition', 'camera, clapper and masks', tripod(18, 0), icon('movie-camera', 18, -18, 52), standing('clapper-board', -25, 40), icon('performing-arts', -27, -20, 34, -10))
on_floor('serenade', 'singing at night', icon('crescent-moon', 28, -33, 28), standing('radio', -14, 54), standing('alarm-clock', 28, 36), tone_(-26, -22, 22, PINK), tone_(0, -18, 20, LEMON, True))

# ---- pictures of the newspaper, and answers to a post ----------------------------------------------------------------
thing('quarrel', 'a quarrel', icon('collision', 0, 0, 92), icon('pouting-face', -24, 14, 44, -12), icon('pouting-face', 24, 14, 44, 12), icon('anger-symbol', 0, -24, 30))
thing('cinema', 'a date at the movies', icon('admission-tickets', 22, 20, 48, -18), icon('popcorn', -16, 6, 74), icon('two-hearts', 28, -24, 38))
thing(
    'wig',
    'a wig on its stand',
    rect(-15, 14, 8, 26, 0, WOOD) + oval(-11, 41, 20, 5, dark(WOOD, 0.15)),
    path('M-43 24Q-48 -38 -11 -38Q26 -38 21 24Q-11 34 -43 24Z', f'v {light(PRETTY)} {LILAC}'),
    oval(-11, 0, 20, 23, '#FFF1E4'),
    path('M-34 -2Q-34 -32 -11 -32Q12 -32 12 -2Q-2 -8 -6 -18Q-16 -4 -34 -2Z', f'v {light(PRETTY, .45)} {PRETTY}'),
    icon('red-question-mark', 33, -14, 50, 12),
)
thing(
    'red_light',
    'a crossing on red',
    ''.join(path(poly([(x, 30), (x + 10, 30), (x + 5, 44), (x - 7, 44)], 1), GREY) for x in range(-38, 40, 18)),
    rect(-19, 0, 6, 34, 0, QUIET) + rect(-33, -46, 34, 60, 10, INK),
    dot(-16, -30, 11.5, f'r #FFB3BE {CORAL}') + dot(-16, -2, 11.5, '#5C5078'),
    icon('running-shoe', 22, 12, 44),
    icon('double-exclamation-mark', 24, -26, 32, 10),
)
thing('overslept', 'late again', icon('alarm-clock', -8, 8, 76, -8), icon('zzz', 30, -28, 34))
thing('copied', 'two albums alike', sleeve(-22, -14, 0.6), sleeve(20, -8, 0.6, CORAL, PRETTY), icon('magnifying-glass-tilted-left', 4, 20, 54))
thing('boos', 'angry answers', icon('pouting-face', 12, -26, 42, 10), icon('thumbs-down', -18, 4, 40), icon('pouting-face', 18, 30, 32, -8))
thing('gasps', 'shocked answers', icon('face-screaming-in-fear', 12, -26, 44, 10), icon('eyes', -18, 6, 38), icon('flushed-face', 18, 30, 32, -8))
thing('debate', 'divided answers', icon('thumbs-up', 12, -28, 40), icon('fire', -18, 2, 42), icon('thumbs-down', 18, 30, 38))
thing('stopped', 'the stamp on an article that is never printed', dot(0, 0, 42, 'none', CORAL, 9), line('M-29 29L29 -29', CORAL, 9))

# ---- good deeds and small mishaps ------------------------------------------------------------------------------------
PLAY = rect(-13, -25, 26, 19, 6, CORAL) + path(poly([(-4, -21), (7, -15.5), (-4, -10)], 1.5), WHITE)
on_table('viral', 'a clip that everybody watches', SKY, served('laptop', 0, 64), PLAY, icon('fire', 35, -30, 28), hearts((-37, -28, 13), (-40, -10, 8)))
on_floor('blood', 'giving blood', pedestal(CORAL), served('drop-of-blood', -2, 58), icon('adhesive-bandage', 24, 0, 30), hearts((-30, -20, 14), (28, -30, 10)))
on_floor('shelter', 'a dog from the shelter', standing('dog', 0, 80), icon('bone', -30, 39, 22, 40), hearts((-2, -34, 15), (18, -26, 10)))
on_floor('way_home', 'a grandmother is home again', standing('house-with-garden', 2, 84), standing('handbag~', -31, 30), hearts((-34, -22, 14), (34, -32, 10)))
on_table('praise', 'a kind article', MINT, served('newspaper', 0, 58), hearts((-36, -22, 14), (36, -28, 16), (40, -8, 9)))
on_table('on_air', 'a radio microphone', SKY, served('studio-microphone', -14, 56), served('headphone', 22, 34))
on_floor('boxes', 'a pile of boxes', standing('package', -21, 50), standing('package', 22, 50), icon('package', 2, -10, 48, 8))
on_floor('best_dressed', 'a dress that won', pedestal(PINK, '1', 22), standing('dress', 0, 56, 22), icon('crown', 2, -37, 22, 8), sparks((-30, -16, 8), (32, -4, 6)))
on_floor('smile', 'the prettiest smile', pedestal(PINK, '1'), served('smiling-face-with-smiling-eyes', 0, 48), icon('crown', 8, -32, 28, 14), sparks((-33, -18, 8), (34, -4, 6)))
on_floor('quiz', 'a quiz won by luck', pedestal(SKY, '?'), served('game-die', -11, 38), served('four-leaf-clover', 18, 30), icon('light-bulb', 4, -33, 28))
on_floor('award', 'a trophy', pedestal(), served('trophy', 0, 60), sparks((-35, -22, 8), (36, -6, 6)))
on_floor('wallet', 'a wallet handed in', pedestal(SKY), served('purse', -13, 42), served('police-car-light', 20, 30), sparks((-4, -32, 8)))
on_table('hotline', 'a call to a fan', LILAC, served('telephone', 0, 54), hearts((-34, -24, 14), (32, -32, 16), (40, -12, 9)))
on_table('arm_wrestling', 'arm wrestling', SKY, served('flexed-biceps', -19, 44, flip=True), served('flexed-biceps', 19, 44), icon('collision', 0, -31, 32))
thing('slip', 'a word that slipped out', icon('speech-balloon', -6, -12, 80), heart(-6, -16, 28), icon('flushed-face', 26, 24, 42, 10))
on_floor('giggles', 'a fit of giggles on air', screen(SKY, icon('rolling-on-the-floor-laughing', 0, -9, 46) + dot(-33, -27, 3.5, CORAL)))
on_floor('silly_face', 'a silly face on air', screen(MINT, icon('zany-face', 0, -9, 46) + dot(-33, -27, 3.5, CORAL)))
on_table('snacks', 'everybody\'s snacks', LEMON, served('popcorn', 0, 48), served('doughnut', -27, 28), served('cupcake^', 27, 28), icon('cookie~', -12, 39, 15), icon('lollipop', 12, 39, 18, 40))
on_floor('broken_vase', 'a prop falls', pedestal(LILAC, '!', 20), icon('collision', 28, 30, 38), icon('amphora', 8, -10, 58, 38), icon('sweat-droplets', -30, -22, 26, flip=True))
on_table('hiccups', 'a glass against hiccups', SKY, served('studio-microphone', -14, 56), served('glass-of-milk', 23, 32), icon('sweat-droplets', 26, -28, 24))
on_floor('first_win', 'flowers and a cup', pedestal(PINK), served('bouquet', -16, 48), served('trophy', 17, 38))
on_floor('strike', 'a perfect pitch', standing('bullseye', 10, 66), line('M-46 -26H-32M-48 -18H-34M-44 -10H-32', WHITE, 2.5), icon('baseball', -20, -16, 26))
on_table('fan_site', 'a fan\'s photos', PINK, served('laptop', -8, 60), heart(-8, -14, 20), served('camera-with-flash', 28, 32))

# ---- beside a whole group --------------------------------------------------------------------------------------------
on_floor('bad_press', 'a plain article', standing('newspaper', 0, 76, r=-8), icon('thumbs-down', 24, -22, 42))
on_floor('friendship', 'the friendliest group', standing('trophy', 0, 84), heart(0, -6, 24))
thing('locked_out', 'a lock and its key', icon('locked', -8, 4, 78), icon('old-key', 24, 22, 48))
on_floor('coffee', 'drinks from the truck', standing('cup-with-straw', -16, 84), standing('doughnut', 22, 46))
on_floor('last_slice', 'the last slice', oval(0, 38, 42, 8, WHITE), standing('pizza', 0, 70), icon('anger-symbol', 28, -26, 32))

# ---- at the bedside --------------------------------------------------------------------------------------------------
CABINET_TOP = -10
DRAWERS = ''.join(rect(-29, y, 58, 20, 3, light(WOOD, 0.55)) + dot(0, y + 10, 2.6, dark(WOOD)) for y in (-3, 21))
CABINET = rect(-36, CABINET_TOP, 72, FLOOR - CABINET_TOP, 4, f'v {light(WOOD)} {WOOD}') + DRAWERS


def remedies(name, what, *things):
    on_floor(name, what, CABINET, *(standing(remedy, x, size, CABINET_TOP + 1) for remedy, x, size in things))


remedies('fever', 'thermometer and pills', ('thermometer', -20, 40), ('glass-of-milk', 4, 30), ('pill', 25, 20))
remedies('hoarse', 'honey and lemon', ('honey-pot', -16, 38), ('lemon', 18, 28))
remedies('cold', 'tissues and a scarf', ('roll-of-paper', -18, 34), ('scarf', 18, 38))
remedies('dizzy', 'everything spins', ('glass-of-milk', -18, 30), ('dizzy', 14, 38))
on_floor('first_aid', 'ice and a plaster', pedestal(MINT, '+'), served('ice', -14, 34), served('adhesive-bandage', 16, 34))

# ---- records, jubilees and the charts --------------------------------------------------------------------------------
SUBJECTS = dict(dance='running-shoe', vocal='microphone', variety='performing-arts', acting='clapper-board', lyrics='fountain-pen', composing='musical-keyboard')
for subject, emblem in SUBJECTS.items():
    on_floor(f'{subject}_step', f'a step forward in {subject}', pedestal(SKY), served(emblem, 0, 48), sparks((-32, -18, 8)))
    on_floor(f'{subject}_mastery', f'mastery of {subject}', pedestal('#FFB62E'), served(emblem, 0, 46), icon('crown', 2, -35, 26), sparks((-33, -18, 8), (34, -6, 6)))

on_floor('jubilee', 'the hundredth time', balloon(-35, -14, 44, SKY), balloon(36, -20, 44, LEMON), pedestal(PINK, '100'), served('birthday-cake^', 0, 56))
thing('birthday', 'cake and balloons', balloon(-24, -18, 58, SKY), balloon(24, -20, 58, LEMON), standing('birthday-cake^', 0, 62))

CHART_PLACES = {'1': '#FFB62E', '3': '#E8A06A', '10': PINK, '50': LILAC, '100': SKY}
for place, colour in CHART_PLACES.items():
    crown = icon('crown', -3, -38, 24, -6) if place == '1' else ''
    on_floor('chart_' + place, f'an album in the top {place}', pedestal(colour, place), icon('optical-disk', 14, -6, 36), sleeve(-7, -8, 0.58), crown)

on_floor('chart_out', 'an album that nobody bought', pedestal(GREY, '-'), g(sleeve(0, 0, 0.5, GREY, QUIET), 0, -3, r=-10), icon('cloud-with-rain', 8, -31, 38))
