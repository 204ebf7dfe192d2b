"""Food, drinks and what idols eat them from."""
from .draw import *
from .book import add
from .marks import B, lovegem, sparks


# ---- drinks ------------------------------------------------------------------------------------------------------
def can(c, c2, sign='', w=40, h=74):
    """A drinks can, its foot at (0, 0)."""
    x = w / 2
    y = -h
    return (
        path(f'M{n(-x)} {n(y+9)}L{n(-x+6)} {n(y)}H{n(x-6)}L{n(x)} {n(y+9)}V-7Q0 7 {n(-x)} -7Z', f'h {dark(c, .12)} {light(c, .55)}:.22 {c}:.55 {dark(c, .28)}')
        + path(
            f'M{n(-x)} {n(y*.66)}Q0 {n(y*.66+8)} {n(x)} {n(y*.66)}V{n(y*.28)}Q0 {n(y*.28+8)} {n(-x)} {n(y*.28)}Z',
            f'h {dark(c2, .1)} {light(c2, .6)}:.22 {c2}:.55 {dark(c2, .2)}',
        )
        + oval(0, y + 1, x - 5, 4.5, 'v #FFFFFF #C9CFE6')
        + oval(2, y + 0.6, 6, 2, '#8E97BD')
        + g(sign, 0, y * 0.47 + 3)
    )


def bottle(c, kind=0, cap=LEMON, sign=''):
    """Glass bottles, foot at (0, 0), 90 high."""
    body = {
        0: 'M-9 -72V-58Q-20 -50 -20 -38V-8Q-20 0 -12 0H12Q20 0 20 -8V-38Q20 -50 9 -58V-72Z',
        1: 'M-8 -74V-54L-25 -16Q-30 0 -14 0H14Q30 0 25 -16L8 -54V-74Z',
        2: 'M-8 -76V-56Q-28 -48 -28 -26Q-28 0 0 0Q28 0 28 -26Q28 -48 8 -56V-76Z',
        3: 'M-8 -78V-66Q-30 -74 -33 -50Q-34 -26 0 0Q34 -26 33 -50Q30 -74 8 -66V-78Z',
        4: 'M-9 -76V-58L-27 -44V-10L-17 0H17L27 -10V-44L9 -58V-76Z',
    }[kind]
    return (
        path(body, f'h {dark(c, .22)}@.95 {light(c, .45)}:.25 {c}:.6 {dark(c, .28)}')
        + path(body, 'v #FFFFFF@.75 #FFFFFF@.2:.36 #FFFFFF@0:.42')
        + path(
            {0: 'M-13 -44V-14', 1: 'M-14 -30L-19 -16', 2: 'M-18 -36Q-22 -26 -17 -15', 3: 'M-22 -54Q-24 -42 -15 -29', 4: 'M-19 -38V-14'}[kind],
            'none',
            '#FFFFFF@.85',
            5,
        )
        + rect(-12, -90, 24, 17, 6, f'h {dark(cap, .15)} {light(cap, .5)}:.3 {cap} {dark(cap, .25)}')
        + g(sign, 3, -28)
    )


bolt = lambda s=1, c='#FFFFFF': g(path('M4 -14L-9 3H-1L-4 14L9 -3H1Z', c, c, 2), 0, 0, s)
DRINK = [
    ('plain small can', can('#C3CBDD', '#9FB3C9', bolt(0.8), 34, 52)),
    ('can with a mint band', can('#E9F8F2', MINT, bolt(0.9), 38, 64)),
    ('tall sky-blue can', can('#4DA8F5', '#FFFFFF', bolt(1, '#4DA8F5'), 40, 80)),
    ('little glass bottle', bottle('#FFA24D', 0, '#FFFFFF', bolt())),
    ('bottle with a ribbon', bottle('#FF7DB0', 0, LILAC, heart(0, 0, 24, '#FFFFFF')) + g(icon('ribbon', 0, -60, 30))),
    ('flask', bottle('#27C08A', 1, LEMON, bolt(1.1))),
    ('round star bottle', bottle('#8B6CFF', 2, LEMON, star(0, 2, 16))),
    ('heart bottle', bottle('#FF5C9E', 3, '#FFD75E', star(-3, -12, 13, '#FFFFFF'))),
    ('crystal bottle with a little crown', bottle('#45C7F2', 4, '#FFD75E', star(-3, 0, 16)) + icon('crown', 0, -96, 34)),
    (
        'royal bottle with wings',
        path('M-20 -46Q-60 -74 -58 -28Q-44 -34 -24 -20ZM20 -46Q60 -74 58 -28Q44 -34 24 -20Z', 'v #FFFFFF #D3C0FA', '#B49BEA', 2)
        + path('M-28 -40Q-48 -52 -50 -36M28 -40Q48 -52 50 -36', 'none', '#B49BEA', 2)
        + bottle('#FFB62E', 2, '#FF6FAD', lovegem(-3, 0, 0.38))
        + icon('crown', 0, -98, 42),
    ),
]
for k, (w, f) in enumerate(DRINK):
    o = g(f, 0, 45, 0.84)
    add(
        f'icon_{76 + k}',
        130,
        130,
        shadow(0, 45, 22 + k, 4) + o + (sparks((-40, -30, 8), (42, 4, 10)) if k > 5 else ''),
        f'HP drink, levels {k * 5 or 1} to {k * 5 + 4 if k < 9 else "50"}: {w}',
        (-60, -58, 120, 112),
    )
for k, (c, c2, s, w) in enumerate(
    (
        ('#FF6FAD', '#FFFFFF', heart(0, 0, 24, '#FF6FAD'), 'pink can with a heart'),
        ('#27C08A', '#FFF6CF', icon('lemon', 0, 0, 26), 'green can with a lemon'),
        ('#8B6CFF', '#FFE08A', star(0, 1, 14, '#FF8DBB'), 'violet can with a star'),
    )
):
    add(f'schedule/bever_{k + 1}', 60, 100, can(c, c2, s, 44, 80), f'drink of the advert, held by members: {w}', (-27, -86, 54, 90))


# ---- food of the shop --------------------------------------------------------------------------------------------
def glass(c, top):
    return (
        path('M-24 -30H24L17 38Q16 44 10 44H-10Q-16 44 -17 38Z', f'h {dark(c, .1)} {light(c, .5)}:.25 {c}:.65 {dark(c, .2)}')
        + path('M-24 -30H24L23 -16H-23Z', '#FFFFFF@.6')
        + line('M-15 -12L-11 30', '#FFFFFF@.8', 5)
        + top
    )


add(
    'icon_72',
    100,
    100,
    g(
        glass(
            '#5B8DF5',
            line('M6 -30L16 -50', '#FFFFFF', 6) + line('M6 -30L16 -50', '#FF8DBB', 2) + icon('ice', -8, -28, 26, 12) + icon('blueberries', 12, -26, 26),
        ),
        0,
        4,
        0.92,
    ),
    'COOL menu: iced blueberry soda',
    B,
)
add('icon_71', 100, 100, icon('cupcake^', 0, 0, 92), 'CUTE menu: cupcake', B)


def macaron(y, c):
    return (
        oval(0, y + 9, 26, 9, f'v {c} {dark(c, .18)}')
        + rect(-24, y, 48, 8, 4, '#FFF8EC')
        + path(f'M-26 {n(y+2)}Q-26 {n(y-13)} 0 {n(y-13)}Q26 {n(y-13)} 26 {n(y+2)}Q0 {n(y+8)} -26 {n(y+2)}Z', f'd {light(c, .6)} {c}:.6 {dark(c, .1)}')
    )


add(
    'icon_75',
    100,
    100,
    oval(0, 38, 40, 9, f'v #FFFFFF {pale(PRETTY, .5)}', PRETTY, 2.5)
    + macaron(24, '#C6A3F7')
    + macaron(1, '#FFB0CC')
    + macaron(-22, '#B4E6D2')
    + flower(4, -38, 9, '#FFFFFF'),
    'PRETTY menu: tower of macarons',
    B,
)
add(
    'icon_73',
    100,
    100,
    oval(0, 36, 44, 9, 'v #FFFFFF #F3C6D6', SEXY, 2.5)
    + path('M-32 -6V26Q0 42 32 26V-6Z', 'h #A3184A #E8436F:.3 #C4264F:.65 #8A123E')
    + path('M-32 8Q0 22 32 8V15Q0 29 -32 15Z', '#FFF3E6')
    + oval(0, -6, 32, 11, 'v #F7628A #D8315F')
    + path('M-32 -6Q-30 8 -24 4Q-20 14 -12 6Q-4 18 4 8Q12 16 18 6Q26 12 32 -6', '#7A2233')
    + oval(0, -7, 31, 10, '#93313F')
    + icon('cherries', 2, -26, 40),
    'SEXY menu: dark cherry cake',
    B,
)
add('icon_74', 100, 100, icon('bento-box', 0, 0, 94), 'HP menu: lunch box', B)


def candy(c, sign):
    """A wrapped drop."""
    end = path('M-24 0L-50 -22Q-44 -10 -48 0Q-44 10 -50 22Z', f'h {light(c, .5)} {c}') + path('M-46 -12L-28 -2M-46 12L-28 2', 'none', '#FFFFFF@.75', 3)
    return (
        g(
            end
            + g(end, flip=True)
            + dot(0, 2, 30, dark(c, 0.3))
            + dot(0, 0, 30, f'd {light(c, .6)} {c}:.6 {dark(c, .15)}')
            + clip(dot(0, 0, 30), path('M-34 -20Q-8 -12 6 -36L22 -34Q4 2 -34 0ZM-30 22Q18 20 34 -14L36 6Q14 36 -20 38Z', '#FFFFFF@.42'))
            + line('M-20 -8Q-17 -19 -7 -22', '#FFFFFF@.9', 5),
            0,
            0,
            0.88,
            -24,
        )
        + sign
    )


add('icon_88', 100, 100, candy('#FF5C6E', icon('fire', 24, 22, 48)), 'Passion Drop: a candy', B)
add('icon_88_1', 100, 100, candy('#27C08A', icon('seedling', 24, 22, 48)), 'Youth Drop: a candy', B)


# ---- dishes of the dorm: full, half, nearly gone -------------------------------------------------------------------
def plate(c='#FFC4DA'):
    return (
        shadow(0, 34, 50, 6)
        + oval(0, 26, 50, 13, f'v #FFFFFF {pale(c, .3)}')
        + oval(0, 24, 49, 12, '#FFFFFF', c, 2.5)
        + oval(0, 24, 35, 7, f'v {pale(c, .6)} #FFFFFF')
    )


EATEN = [
    'M-50 -50H50V50H-50Z',
    'M-50 -50H2Q-7 -38 4 -30Q14 -26 6 -16Q-4 -8 7 0Q16 8 6 18Q2 24 6 40H-50Z',
    'M-14 2Q-8 -6 0 -3Q6 -8 10 0Q17 3 13 10Q14 16 6 16H-8Q-18 14 -14 2Z',
]


def crumbs(c):
    return ''.join(oval(x, y, r, r * 0.7, c) for x, y, r in ((10, 24, 3), (19, 21, 2.2), (26, 25, 2.6), (2, 27, 2)))


PLATES = [
    ('hamburger', 'burger', '#E0A35C'),
    ('pizza', 'pizza', '#F2B84B'),
    ('sandwich', 'sandwich', '#F0C98A'),
    ('doughnut', 'doughnut', '#A3623F'),
    ('pancakes', 'pancakes', '#E8A65A'),
    ('croissant', 'croissant', '#E39B52'),
    ('taco', 'taco', '#F5C04E'),
    ('hot-dog', 'hot dog', '#D98A4B'),
    ('shortcake', 'strawberry cake', '#FFE3C9'),
    ('waffle', 'waffle', '#E9A24A'),
    ('sushi', 'sushi', '#FF8A6A'),
    ('watermelon', 'watermelon', '#3F2B3A'),
]


def bowl(c, soup, top, level, side=''):
    """A bowl: level 2 heaped, 1 half, 0 a last spoonful."""
    in_ = clip(oval(0, -4, 42, 12), oval(0, (-3, 3, 8)[2 - level], (41, 35, 22)[2 - level], (11.5, 9, 5)[2 - level], soup) + (top if level else ''))
    return (
        shadow(0, 35, 40, 6)
        + path('M-44 -4Q-42 30 -16 33H16Q42 30 44 -4Z', f'h {dark(c, .12)} {light(c, .5)}:.25 {c}:.6 {dark(c, .25)}')
        + line('M-34 6Q-30 22 -18 27', '#FFFFFF@.6', 4)
        + oval(0, -4, 44, 13, light(c, 0.6))
        + oval(0, -3, 41, 11, dark(c, 0.18))
        + in_
        + (side if level == 2 else '')
    )


NOODLE = ''.join(line(f'M{x} -8Q{x+5} -1 {x-2} 6', '#FFE9A8', 3.4) for x in range(-34, 36, 7))
egg = lambda x, y, s=1: g(oval(0, 0, 10, 7, '#FFFFFF') + oval(0, 0, 5, 3.8, '#FFB62E'), x, y, s)
BOWLS = [
    (
        'noodle soup',
        '#F4516C',
        '#F2A25A',
        NOODLE + egg(-14, -5) + oval(12, -7, 9, 5, '#FFB0B8') + oval(26, -2, 6, 4, '#57B86B'),
        line('M18 -8L46 -40M26 -6L54 -36', '#B5693C', 4),
    ),
    (
        'rice bowl',
        '#4DA8F5',
        '#FFFFFF',
        '',
        path('M-36 -5Q-34 -28 0 -30Q34 -28 36 -5Q0 6 -36 -5Z', 'v #FFFFFF #E9E2F5')
        + egg(2, -24, 1.3)
        + oval(-14, -15, 3, 2, '#57B86B')
        + oval(18, -14, 3, 2, '#57B86B'),
    ),
    (
        'green salad',
        '#B58CF5',
        '#7CCB6C',
        oval(-18, -6, 12, 6, '#4FA85C') + oval(10, -7, 14, 6, '#A5DE7A') + dot(-2, -5, 6, '#FF5C5C') + dot(22, -4, 5, '#FF5C5C'),
        path('M-36 -5Q-40 -22 -24 -20Q-18 -34 0 -26Q16 -36 24 -20Q40 -20 36 -5Q0 6 -36 -5Z', 'v #B6E584 #5CB865')
        + dot(-10, -16, 7, 'r #FF9A8A #F0434F')
        + dot(16, -13, 6, 'r #FF9A8A #F0434F')
        + path('M0 -22Q10 -26 14 -18', 'none', '#3E9A54', 3),
    ),
    (
        'tomato soup',
        '#FFB62E',
        '#F0603F',
        oval(-6, -5, 12, 4, '#FFF1DC@.8') + path('M8 -8Q14 -14 18 -7Q14 -3 8 -8Z', '#4FA85C'),
        line('M20 -6L44 -44', '#C9CFE6', 5),
    ),
    (
        'curry',
        '#27C08A',
        '#C9782E',
        oval(-18, -5, 20, 8, '#FFFFFF') + dot(10, -5, 5, '#FF9A3D') + dot(20, -2, 4, '#FFD35E'),
        path('M-36 -4Q-34 -24 -14 -22Q2 -20 0 -3Z', 'v #FFFFFF #ECE4F7') + dot(14, -9, 6, '#FF9A3D') + dot(24, -5, 4.5, '#FFD35E') + dot(7, -3, 4, '#7CCB6C'),
    ),
    (
        'ice cream',
        '#FF8DBB',
        '#FFE3EE',
        dot(-12, -8, 9, '#FFD0E0') + dot(10, -7, 9, '#FFF0B8'),
        dot(-17, -14, 15, 'r #FFFFFF #FFB0CC')
        + dot(16, -14, 15, 'r #FFFFFF #CDB0F7')
        + dot(0, -26, 15, 'r #FFFFFF #FFE08A')
        + dot(2, -42, 5, 'r #FF9A8A #E0344F'),
    ),
]
STATE = ('full', 'half eaten', 'nearly gone')
no = 1
for i in range(18):
    for s in range(3):
        if i % 3 != 2:
            ic, w, c = PLATES[i // 3 * 2 + i % 3]
            f = icon(ic, 0, -8, 70)
            body = (
                plate(('#FFC4DA', '#BFDFFF', '#CDB8F7', '#BDEBD5')[i % 4])
                + (f, clip(path(EATEN[1]), f) + crumbs(c), g(clip(path(EATEN[2]), f), -8, 12) + crumbs(c))[s]
            )
        else:
            w, c, soup, top, side = BOWLS[i // 3]
            body = bowl(c, soup, top, 2 - s, side)
        add(f'Food_{no}', 110, 100, body, f'dorm dish {i + 1}, {w}: {STATE[s]}', (-56, -58, 112, 102))
        no += 1


def tray(inner):
    return path('M-52 10L-44 -6H44L52 10Z', 'v #FFE3EE #FFC0D8') + rect(-52, 9, 104, 8, 4, 'v #FF9EC4 #F0709F') + inner


add(
    'Plate_0',
    120,
    70,
    tray(
        g(
            bowl('#4DA8F5', '#FFFFFF', '', 2, path('M-36 -5Q-34 -28 0 -30Q34 -28 36 -5Q0 6 -36 -5Z', 'v #FFFFFF #E9E2F5') + oval(0, -24, 8, 4, '#FFB62E')),
            -22,
            -8,
            0.42,
        )
        + g(bowl('#F4516C', '#F2A25A', NOODLE, 2), 22, -8, 0.42)
        + icon('tangerine', 0, -5, 15)
    ),
    'canteen tray with food, seen from the front',
    (-56, -36, 112, 58),
)


# ---- food of the live stream ---------------------------------------------------------------------------------------
def dish(x, y, w, ic, s, dy=0):
    return (
        shadow(x, y + 6, w * 0.55, 5)
        + oval(x, y, w * 0.5, w * 0.13, 'v #FFFFFF #EADCF7', '#CDB8E8', 2)
        + icon(ic.strip('~') + ('~~' if '~' in ic else '~'), x, y - s * 0.36 + dy, s)
    )


add(
    'schedule/WApp_food_1',
    520,
    260,
    dish(0, 40, 110, 'cookie', 64) + g(can(PINK, '#FFFFFF', '', 30, 56), 92, 44),
    'live stream: a small snack on the table',
    (-200, -100, 400, 200),
)
add(
    'schedule/WApp_food_2',
    520,
    260,
    dish(-96, 42, 130, 'pizza', 90)
    + dish(32, 50, 120, 'french-fries', 74)
    + g(can(PINK, '#FFFFFF', '', 30, 56), 118, 50)
    + g(can(SKY, '#FFFFFF', '', 30, 56), 152, 46),
    'live stream: a full plate',
    (-200, -100, 400, 200),
)
add(
    'schedule/WApp_food_3',
    520,
    260,
    dish(-150, 26, 96, 'hamburger~', 72)
    + dish(150, 26, 96, 'sushi', 70)
    + dish(0, 24, 130, 'birthday-cake', 118)
    + dish(-84, 62, 120, 'pizza', 84)
    + dish(86, 62, 116, 'doughnut', 66),
    'live stream: a feast',
    (-200, -100, 400, 200),
)
