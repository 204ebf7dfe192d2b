"""Money, ranks, abilities, styles, seasons and other small signs."""
from .draw import *
from .book import add


# ---- gems and coins ----------------------------------------------------------------------------------------------
def facets(outer, inner, cols, core, edge='#FFFFFF'):
    """A cut stone: faces between an outer and an inner ring."""
    m = len(outer)
    q = lambda p: f'{n(p[0])} {n(p[1])}'
    o = path(poly(outer, 5), core) + ''.join(
        path(f'M{q(outer[i])}L{q(outer[(i+1)%m])}L{q(inner[(i+1)%m])}L{q(inner[i])}Z', cols[i % len(cols)]) for i in range(m)
    )
    return path(poly(outer, 6), 'none', dark(cols[-1], 0.1), 5) + o + path('M' + 'L'.join(q(p) for p in inner) + 'Z', core)


def lovegem(x=0, y=0, s=1):
    out = [(0, 44), (-44, -4), (-38, -30), (-16, -38), (0, -24), (16, -38), (38, -30), (44, -4)]
    inn = [(0, 22), (-24, -4), (-21, -17), (-11, -20), (0, -9), (11, -20), (21, -17), (24, -4)]
    return g(
        facets(out, inn, ['#FF4F97', '#FF7DB4', '#FFB3D4', '#FFA0C8', '#FF86BB', '#FFC4DD', '#F5559B', '#D92E80'], 'd #FFD0E4 #FF6FAD:.6 #F0448F')
        + path('M-17 -12L-10 -16L-4 -6L-14 6Z', '#FFFFFF@.55'),
        x,
        y,
        s,
    )


def emerald(x=0, y=0, s=1):
    out = [(-18, -44), (18, -44), (38, -24), (38, 24), (18, 44), (-18, 44), (-38, 24), (-38, -24)]
    inn = [(p[0] * 0.56, p[1] * 0.62) for p in out]
    return g(
        facets(out, inn, ['#B6F7CF', '#4FD694', '#1FB277', '#148F66', '#128A60', '#22B67C', '#5FE0A2', '#8CF0BC'], 'd #BDF8D6 #37CB8B:.55 #15A070')
        + path('M-12 -24H4L-12 4Z', '#FFFFFF@.55'),
        x,
        y,
        s,
    )


def coin(x=0, y=0, s=1, c=GOLD):
    return g(
        dot(0, 3, 45, c[3])
        + dot(0, 0, 45, f'd {c[0]} {c[1]}:.4 {c[2]}')
        + dot(0, 0, 34, f'd {c[2]} {c[1]}')
        + dot(0, 0, 34, 'none', f'{c[0]}@.8', 2.5)
        + word('G', -0.5, 0, 36, c[0], c[3], 20, ew=5),
        x,
        y,
        s,
    )


def gem(x=0, y=0, s=1):
    return icon('gem-stone', x, y, 100 * s)


def sparks(*p):
    return ''.join(spark(x, y, r, '#FFF6C9') for x, y, r in p)


B = (-50, -50, 100, 100)
add('icon_12', 100, 100, gem(), 'gems, the currency', B)
add('icon_12_1', 100, 100, gem(-10, 6, 0.8) + gem(22, -16, 0.5) + sparks((-30, -30, 10)), 'gems as a reward', B)
add(
    'icon_7',
    160,
    160,
    rays(0, 0, 50, 10, 'o #FFF3C0 #FFE7A0@0') + gem(0, 2, 0.72) + sparks((-30, -24, 11), (32, 22, 8), (28, -30, 6)),
    'level-up reward: shining gem',
    B,
)
add('icon_14', 100, 100, coin(), 'money: gold coin with G', B)
add('icon_170_', 100, 100, lovegem(), 'love gems: heart-shaped cut stone', B)
add('icon_184', 100, 100, emerald(), 'emeralds', B)
add('_1_2_3', 100, 100, icon('red-apple', -14, 8, 64) + icon('red-apple', 20, 16, 54, 10) + icon('red-apple', 10, -20, 50, -8), 'apples as a reward', B)
add('ui/apple', 100, 100, icon('red-apple', 0, 0, 92), 'city material: apples', B)


def ingot(x, y, s=1):
    return g(
        path('M-26 12L-18 -10H18L26 12Z', 'v #F2F5FF #A8B2D6')
        + path('M-18 -10L-12 -18H24L18 -10Z', '#FFFFFF')
        + path('M18 -10L24 -18L34 2L26 12Z', 'v #8E97C0 #6C739F')
        + path('M-14 -4H12', 'none', '#FFFFFF@.8', 3),
        x,
        y,
        s,
    )


add('ui/iron', 100, 100, ingot(-18, 24, 0.9) + ingot(15, 24, 0.9) + ingot(-1, -4, 0.96), 'city material: iron', B)


def brick(x, y, s=1):
    return g(
        path('M-24 -8H18V14H-24Z', 'v #FF9A72 #E0603F')
        + path('M-24 -8L-14 -18H28L18 -8Z', '#FFC0A0')
        + path('M18 -8L28 -18V4L18 14Z', 'v #C9503A #A53C33')
        + ''.join(dot(i, -13, 2.6, '#E58562') for i in (-8, 2, 12)),
        x,
        y,
        s,
    )


add('ui/brick', 100, 100, brick(-20, 28, 0.95) + brick(20, 28, 0.95) + brick(0, 0, 0.95), 'city material: bricks', B)


# ---- rank letters and marks --------------------------------------------------------------------------------------
def rankpaint(k):
    return {
        's': 'u 0 100 #FFF6B8 #FFC531:.45 #FF8A1F',
        'ss': 'u 0 100 #FFE98A #FF8B3D:.45 #F0437A',
        'p': 'u 0 100 #C9F4FF #B58CF5:.45 #FF6FC0',
        'pp': 'u 0 100 #FFF1B0 #7FE3E0:.4 #7C7BF5:.75 #FF6FC0',
    }.get(k, f'u 0 100 {light(RANK[k], .45)} {RANK[k]}:.5 {dark(RANK[k], .18)}')


def rankedge(k):
    return {'s': '#A24A12', 'ss': '#8E1F52', 'p': '#6A2EA8', 'pp': '#3D3A9E'}.get(k, dark(RANK[k], 0.45))


def letter(t, k, x=0, y=0, h=76, white=True):
    """A rank letter: white rim, dark edge, shining face."""
    o = ''
    if white:
        o += word(t, x, y + h * 0.03, h, '#FFFFFF', '#FFFFFF', 24, ew=16)
    o += word(t, x, y + h * 0.025, h, rankedge(k), rankedge(k), 24, ew=5) + word(t, x, y, h, rankpaint(k), None, 24)
    return o


for k, i in zip('fdcba', (102, 101, 100, 99, 98)):
    add(f'icon_{i}', 110, 110, letter(k.upper(), k, h=80), f'rank letter {k.upper()}', (-55, -55, 110, 110))
for k, w in (('s', 110), ('ss', 170), ('p', 110), ('pp', 170)):
    add(
        f'ui/rank_{k}',
        w,
        110,
        letter(k.upper(), k, h=80) + sparks((-w * 0.36, -34, 12), (w * 0.38, 26, 8)),
        f'rank letter {k.upper()} for Animation/{k.upper()}_mark',
        (-w / 2, -55, w, 110),
    )


def badge(t, k):
    c = RANK[k]
    pts = [(math.sin(i * math.pi / 12) * (47 if i % 2 == 0 else 42), 1 - math.cos(i * math.pi / 12) * (47 if i % 2 == 0 else 42)) for i in range(24)]
    return (
        path(poly(pts, 5), f'v {dark(c, .1)} {dark(c, .3)}')
        + dot(0, -1, 38, f'd {light(c, .6)} {c}:.6 {dark(c, .12)}')
        + dot(0, -1, 38, 'none', '#FFFFFF@.85', 3)
        + word(t, 0, -0.5, 40 if len(t) == 1 else 30, '#FFFFFF', dark(c, 0.4), 24, ew=6)
    )


for i, k in zip(('51', '52', '53', '40_b', '40', '41', '42', '42_1'), ('f', 'd', 'c', 'b', 'a', 's', 'ss', 'p')):
    add(f'icon_{i}', 100, 100, badge(k.upper(), k), f'rank mark {k.upper()}, a round seal', B)


def sub(c, t):
    """On a little disc, since a bare minus looks like a splinter of its letter."""
    sign = 'M-12 0H12M0 -12V12' if t == '+' else 'M-12 0H12'
    return (
        dot(0, 1.5, 28, dark(c, 0.3))
        + dot(0, 0, 28, '#FFFFFF')
        + dot(0, 0, 23, f'v {light(c, .25)} {c}')
        + line(sign, '#FFFFFF', 8.5, more='stroke-linecap="round"')
    )


for i, t, c, w in (
    ('104', '+', '#FF6FAD', 'F to S'),
    ('104_1', '-', '#4DA8F5', 'F to S'),
    ('103', '+', '#FF8A1F', 'SS and above'),
    ('103_1', '-', '#B05CF0', 'SS and above'),
):
    add(f'icon_{i}', 60, 60, sub(c, t), f'{"plus" if t == "+" else "minus"} beside the rank letter, {w}', (-30, -30, 60, 60))


# ---- star rows: half a star more each step, left edge stays --------------------------------------------------------
def stars(k):
    full, o = (k + 1) // 2, ''
    cnt = k // 2 + 1
    for i in range(cnt):
        x = 30 + i * 58
        c = LEMON
        if i < full:
            o += path(starp(x, 31, 29), 'none', '#C9741C', 3) + star(x, 30, 28)
        else:
            o += path(starp(x, 31, 29), '#FFFFFF', '#C9741C', 3) + path(starp(x, 30, 28), '#F0E3F8') + clip(rect(x - 30, 0, 30, 62), star(x, 30, 28))
    return o, 2 + cnt * 58


for k in range(10):
    o, w = stars(k)
    add(
        'icon_131' + (f'_{k}' if k else ''),
        w,
        62,
        o,
        f'{(k + 1) / 2:g} stars: company level {k * 10} to {k * 10 + 9}, or album review {k}; keep the left edge, native size',
    )
add('ui/star', 100, 100, star(0, 2, 46), 'star', B)
add('ui/star_off', 100, 100, path(starp(0, 2, 46), 'v #E6DAF3 #F6F0FB', '#D2C0E6', 3), 'empty star', B)


# ---- abilities, styles -------------------------------------------------------------------------------------------
def disc(c, inner, r=46):
    return dot(0, 3, r, dark(c, 0.28)) + dot(0, 0, r, f'd {light(c, .45)} {c}:.7') + dot(0, 0, r - 3.5, 'none', '#FFFFFF@.9', 3.5) + inner


ABILITY = [
    ('59', 'vocal', PINK, lambda: icon('microphone', 0, 0, 54)),
    ('60', 'dance', '#FF8A5C', lambda: icon('running-shoe', -3, 3, 50) + icon('musical-note', 19, -17, 26)),
    ('61', 'variety', '#FFB62E', lambda: icon('party-popper', 0, 0, 54)),
    ('62', 'acting', '#8B6CFF', lambda: icon('performing-arts', 0, 1, 54)),
    ('63', 'lyrics', '#3DB8E8', lambda: icon('memo', 0, 0, 52)),
    ('64', 'composing', '#27C08A', lambda: icon('musical-keyboard', 0, 0, 44, -8) + icon('musical-note', 14, -14, 30)),
]
for i, w, c, f in ABILITY:
    add(f'icon_{i}_', 100, 100, disc(c, f()), f'{w}: room icon over the teacher, ability icon, staff field', B)
add('icon_59', 90, 90, disc(PINK, icon('microphone', 0, 0, 56)), 'stage position: vocal', B)
add('icon_60', 90, 90, disc('#FF8A5C', icon('mirror-ball', 0, 1, 56)), 'stage position: dance', B)
add('icon_60_1', 90, 90, disc('#8B6CFF', icon('studio-microphone', -2, 2, 50) + sparks((22, -20, 12))), 'stage position: rap', B)
add('ui/center', 90, 90, disc(LEMON, icon('crown', 0, 0, 56)), 'centre of the group', B)

# ---- styles ------------------------------------------------------------------------------------------------------
STYLE = [('COOL', COOL, 'sunglasses', 60), ('CUTE', CUTE, 'ribbon', 58), ('PRETTY', PRETTY, 'cherry-blossom', 56), ('SEXY', SEXY, 'lipstick', 54)]
for k, (w, c, i, s) in enumerate(STYLE):
    add(f'icon_180_{k}', 100, 100, disc(c, dot(0, 0, 33, f'd #FFFFFF {pale(c, .75)}') + icon(i, 0, 0, s - 6)), f'style concept {w}', B)
for k, (w, c, i, s) in enumerate(STYLE):
    add(
        f'ui/concept_{w.lower()}',
        84,
        84,
        rect(-40, -37, 80, 80, 24, dark(c, 0.25))
        + rect(-40, -41, 80, 80, 24, f'd {light(c, .4)} {c}:.7')
        + rect(-31, -32, 62, 62, 17, f'd #FFFFFF {pale(c, .75)}')
        + icon(i, 0, -1, s - 8),
        f'small square sign of {w}: tabs, home, item cells',
        (-42, -42, 84, 86),
    )

# ---- booked schedules --------------------------------------------------------------------------------------------
add(
    'icon_122',
    150,
    150,
    dot(0, 2.5, 46, dark(LILAC, 0.2)) + dot(0, 0, 46, f'd {pale(LILAC, .5)} {LILAC}') + dot(0, 0, 40, 'd #FFFFFF #F1E8FF'),
    'round back of a booked solo week; also the face of a viewer in chat set A',
    B,
)
add(
    'icon_122_1',
    150,
    150,
    dot(0, 2.5, 46, dark(PINK, 0.2)) + dot(0, 0, 46, f'd {pale(PINK, .5)} {PINK}') + dot(0, 0, 40, 'd #FFFFFF #FFEAF3'),
    'round back of a booked group week',
    B,
)
WEEK = [
    ('', 'filmed radio', lambda: icon('radio', -4, 7, 58) + icon('video-camera', 19, -20, 34)),
    ('_1', 'radio', lambda: icon('radio', 0, 0, 68)),
    ('_2', 'countdown show', lambda: icon('stopwatch', -4, 0, 62) + icon('musical-note', 24, 16, 32)),
    ('_3', 'television shows', lambda: icon('television', 0, 0, 66)),
    ('_4', 'drama and phone ads', lambda: icon('movie-camera', -5, -4, 60) + icon('mobile-phone-with-arrow', 22, 20, 30)),
    ('_5', 'drink ad', lambda: icon('cup-with-straw', 0, 0, 66)),
    ('_6', 'fan meeting', lambda: icon('two-hearts', 0, 0, 64)),
    ('_7', 'movie', lambda: icon('clapper-board', 0, 0, 62)),
    ('_8', 'festivals', lambda: icon('circus-tent', 0, 1, 66)),
    ('_9', 'first pitch', lambda: icon('baseball', 0, 0, 60)),
    ('_10', 'autographs', lambda: icon('memo', -4, 4, 56) + heart(20, -20, 22)),
    ('_12', 'live broadcast', lambda: icon('selfie', 0, 2, 62) + heart(-20, -16, 20)),
    ('_13', 'award show', lambda: icon('trophy', 0, 0, 64)),
]
for i, w, f in WEEK:
    add('icon_121' + i, 150, 150, f(), f'booked week: {w}; lies on icon_122 or icon_122_1', B)


# ---- buffs, automatic mode ---------------------------------------------------------------------------------------
def boost(c, inner):
    return (
        rect(-45, -42, 90, 90, 30, dark(c, 0.28))
        + rect(-45, -46, 90, 90, 30, f'd {light(c, .5)} {c}:.75')
        + rect(-41, -42, 82, 82, 26, 'none', '#FFFFFF@.75', 3)
        + inner
    )


BOOST = [
    ('icon_89', '#4DA8F5', 'speed', lambda: icon('high-voltage', 0, -1, 62)),
    ('icon_90', '#27C08A', 'experience', lambda: word('EXP', 0, 8, 25, '#FFFFFF', '#0E6E58', 24, ew=7) + star(0, -20, 17)),
    ('icon_92', '#FFB62E', 'profit', lambda: coin(0, -1, 0.62)),
    ('ui/boost_auto', '#FF6FAD', 'automatic pickup', lambda: icon('magnet', 0, 0, 56, 180)),
    (
        'ui/boost_tips',
        '#8B6CFF',
        'no line of tips',
        lambda: icon('light-bulb', 0, -2, 58)
        + line('M-28 22L28 -26', '#5A3BC0', 12)
        + line('M-28 22L28 -26', '#FF5C7E', 7),
    ),
    ('ui/boost_hp', '#F4516C', 'less HP loss, the bodyguard', lambda: icon('shield', 0, 0, 62) + heart(0, -3, 26)),
]
for p, c, w, f in BOOST:
    add(p, 96, 96, boost(c, f()), f'boost: {w}', (-48, -48, 96, 98))


add(
    'ui/auto_on',
    110,
    110,
    disc(
        MINT,
        line('M22 -12A25 25 0 1 0 24 8', '#FFFFFF', 8)
        + path('M31 -20L26 2L10 -14Z', '#FFFFFF', '#FFFFFF', 3)
        + path('M-6 -10L12 0L-6 10Z', '#FFFFFF', '#FFFFFF', 5),
    ),
    'automatic mode on',
    B,
)

# ---- seasons and weather -----------------------------------------------------------------------------------------
for i, ic, w in (('1', 'snowflake', 'winter'), ('7', 'cherry-blossom', 'spring'), ('6', 'sun', 'summer'), ('leaf', 'maple-leaf', 'autumn')):
    add(f'icon_189_{i}', 100, 100, icon(ic, 0, 0, 92), f'{w}: season and its points', B)


def ghost(inner, **k):
    return shadow(0, 47, 30, 4) + icon('ghost', 0, 2, 92, **k) + inner


add(
    'icon_189',
    180,
    180,
    ghost(
        path('M-27 4Q0 17 27 4V13Q0 27 -27 13Z', 'v #FF7A8C #D8315F')
        + path('M11 13L23 11L28 35L15 37Z', 'v #FF7A8C #D8315F')
        + path('M14 27L27 25', 'none', '#FFFFFF@.8', 3)
        + flower(-31, -33, 12, '#7CC7FF', '#FFFFFF', 6)
    ),
    'seasonal ghost, winter',
    (-52, -52, 104, 106),
)
add(
    'icon_189_7_b',
    180,
    180,
    ghost(''.join(flower(x, y, 9, c) for x, y, c in ((-19, -34, '#FF8DBB'), (-6, -41, '#FFC2DA'), (8, -41, '#FF8DBB'), (21, -34, '#FFC2DA')))),
    'seasonal ghost, spring',
    (-52, -52, 104, 106),
)
add('icon_189_5', 180, 180, ghost(icon('sunglasses', 0, -14, 50) + icon('tropical-drink~', 34, 20, 34)), 'seasonal ghost, summer', (-52, -52, 104, 106))
add(
    'icon_189_leaf_b',
    180,
    180,
    ghost(icon('maple-leaf', -14, -36, 30, -20) + icon('jack-o-lantern', 30, 26, 34)),
    'seasonal ghost, autumn',
    (-52, -52, 104, 106),
)
add('ui/weather_snow', 100, 100, icon('cloud-with-snow', 0, 0, 92), 'the weather: snow', B)


# ---- social networks, all invented -------------------------------------------------------------------------------
def app(c, inner):
    return rect(-46, -42, 92, 92, 27, dark(c[-1], 0.3)) + rect(-46, -47, 92, 92, 27, 'd ' + ' '.join(c)) + inner


add(
    'ui/sns_0',
    120,
    120,
    app(
        ['#FFD56B', '#FF8DBB', '#A56BF0'],
        dot(0, -1, 30, '#FFFFFF')
        + dot(0, -1, 30, 'none', '#E7A35C', 5)
        + ''.join(
            path(
                f'M0 -1L{n(math.sin(i*1.047)*25)} {n(-1-math.cos(i*1.047)*25)}A25 25 0 0 1 {n(math.sin(i*1.047+.8)*25)} {n(-1-math.cos(i*1.047+.8)*25)}Z',
                ('#FFC27A', '#F5A66B')[i % 2],
            )
            for i in range(6)
        )
        + dot(0, -1, 9, '#6A2E8A')
        + dot(-3, -4, 3, '#FFFFFF')
        + dot(30, -31, 5, '#FFFFFF'),
    ),
    'photo network Shuttersnack: a biscuit as a shutter',
    (-48, -49, 96, 100),
)
add(
    'ui/sns_1',
    120,
    120,
    app(
        ['#9FD4FF', '#5B8DF5', '#4A63E0'],
        ''.join(oval(0, y, 31, 11, '#B56A35') + oval(0, y - 3.5, 31, 10, 'v #FFE0A0 #F2AE5C') for y in (22, 10, -2))
        + path('M-20 -8Q-14 -16 0 -16Q16 -16 22 -8Q20 -1 14 -3Q11 12 5 3Q2 -3 -4 0Q-8 6 -12 -1Q-20 -1 -20 -8Z', '#FF8DBB')
        + heart(0, -24, 22),
    ),
    'friends network Palpancake: a stack of pancakes with a heart',
    (-48, -49, 96, 100),
)
add(
    'ui/sns_2',
    120,
    120,
    app(
        ['#B9F5DC', '#3FCFB2', '#1F9FB0'],
        path('M-30 -24Q-30 -36 -18 -36H18Q30 -36 30 -24V6Q30 18 18 18H2L-12 32V18H-18Q-30 18 -30 6Z', '#FFFFFF')
        + ''.join(dot(x, y, 7, f'r {light(c, .5)} {c}') for x, y, c in ((-9, -12, '#5B6BF0'), (9, -12, '#8B6CFF'), (0, 2, '#6A55E0')))
        + path('M0 -20Q6 -30 14 -28Q12 -20 0 -20Z', '#27C08A'),
    ),
    'short-message network Blurtberry: a berry in a speech bubble',
    (-48, -49, 96, 100),
)
add(
    'ui/sns_3',
    120,
    120,
    app(
        ['#FFB59A', '#FF5C7E', '#D8315F'],
        rect(-31, -27, 62, 54, 14, '#B5662A')
        + rect(-31, -31, 62, 54, 14, 'v #FFD98A #F0A04B')
        + path('M-10 -31V23M11 -31V23M-31 -13H31M-31 5H31', 'none', '#CF7A33', 4)
        + path('M-11 -21L17 -4L-11 13Z', '#FFFFFF', '#FFFFFF', 7),
    ),
    'video network Vidwaffle: a waffle with a play sign',
    (-48, -49, 96, 100),
)

# ---- company history, shows, flags -------------------------------------------------------------------------------
add(
    'icon_159_4',
    110,
    100,
    icon('office-building', -8, 4, 84) + line('M30 44V-34', '#9B8CC6', 4) + path('M32 -34Q44 -40 54 -32V-12Q44 -20 32 -14Z', f'd {light(PINK)} {PINK}'),
    'history: company founded',
    (-52, -46, 110, 100),
)
add(
    'icon_171',
    110,
    100,
    star(-26, 14, 24, '#5B8DF5')
    + star(26, 14, 24, '#FF6FAD')
    + star(0, -8, 32)
    + dot(38, -26, 15, MINT, '#FFFFFF', 4)
    + word('+', 38, -26, 15, '#FFFFFF', None, 30),
    'history: group formed',
    (-55, -50, 110, 100),
)
add(
    'icon_171_1',
    110,
    100,
    star(-28, 16, 22, '#B3A9C9') + star(28, 16, 22, '#B3A9C9') + icon('broken-heart', 0, -8, 62),
    'history: group disbanded',
    (-55, -50, 110, 100),
)


def record(x, y, r, c=PINK):
    return (
        dot(x, y, r, 'd #6B5F96 #3A3060')
        + dot(x, y, r * 0.8, 'none', '#8578B5@.6', r * 0.03)
        + dot(x, y, r * 0.62, 'none', '#8578B5@.6', r * 0.03)
        + path(
            f'M{n(x)} {n(y)}L{n(x-r*.82)} {n(y-r*.5)}A{n(r*.96)} {n(r*.96)} 0 0 1 {n(x-r*.5)} {n(y-r*.82)}ZM{n(x)} {n(y)}L{n(x+r*.82)} {n(y+r*.5)}A{n(r*.96)} {n(r*.96)} 0 0 1 {n(x+r*.5)} {n(y+r*.82)}Z',
            '#FFFFFF@.2',
        )
        + dot(x, y, r * 0.36, f'd {light(c)} {c}')
        + dot(x, y, r * 0.09, '#FFFFFF')
    )


def sleeve(x, y, s, c=PINK, c2=LILAC):
    return g(
        rect(-34, -30, 68, 66, 7, dark(c2, 0.25))
        + rect(-34, -34, 68, 66, 7, f'd {light(c, .4)} {c}:.5 {c2}')
        + path(heartp(0, -1, 36), '#FFFFFF@.9')
        + rect(-34, -34, 6, 66, 3, '#FFFFFF@.45'),
        x,
        y,
        s,
    )


add('icon_166', 110, 100, record(18, 0, 34) + sleeve(-14, 2, 1), 'history: album, sales milestone', (-55, -50, 110, 100))
add(
    'icon_167',
    110,
    100,
    path('M-40 -40L-20 26H4ZM40 -40L20 26H-4Z', 'v #FFF3A8@.9 #FFF3A8@0')
    + path('M-48 26H48L40 44H-40Z', f'v {light(LILAC)} {LILAC}')
    + rect(-50, 20, 100, 9, 4.5, f'v #FFFFFF {pale(LILAC, .5)}')
    + icon('microphone', 0, -4, 56)
    + star(-40, -34, 10)
    + star(40, -34, 10),
    'history: concert',
    (-55, -50, 110, 100),
)
add(
    'icon_119_mini_b',
    110,
    100,
    icon('scroll', -6, 0, 88) + dot(28, 24, 17, f'd {light(CORAL)} {CORAL}') + star(28, 24, 10, '#FFE08A'),
    'history: contract end',
    (-55, -50, 110, 100),
)
add('icon_183_0', 110, 110, disc(PINK, star(0, 2, 32) + icon('crown', 0, -26, 34)), 'survival show, girl', B)
add('icon_183_1', 110, 110, disc(SKY, star(0, 2, 32) + icon('crown', 0, -26, 34)), 'survival show, boy', B)
add(
    'icon_186_4',
    100,
    100,
    dot(0, 3, 45, dark(PINK, 0.35)) + dot(0, 0, 45, f'd #FFE3EF {PINK}') + dot(0, 0, 36, 'd #FFF6FB #FFD3E5') + icon('dress', 0, 0, 56, to='#FF5C9E'),
    'points of the costume event',
    B,
)


def flag(c, f):
    return (
        line('M-40 -38V44', '#B3A3D4', 7)
        + dot(-40, -41, 6, LEMON)
        + clip(path('M-37 -34Q-14 -46 6 -34T46 -34V16Q26 28 6 16T-37 16Z'), f)
        + path('M-37 -34Q-14 -46 6 -34T46 -34V16Q26 28 6 16T-37 16Z', 'h #FFFFFF@.35 #FFFFFF@0:.35 #5A2E8A@.15:.6 #FFFFFF@.1')
    )


add('icon_124_7', 90, 90, flag('', rect(-40, -50, 90, 42, 0, '#F0485E') + rect(-40, -9, 90, 40, 0, '#FFFFFF')), 'flag beside venue 8: Indonesia', B)
add(
    'icon_124_12',
    90,
    90,
    flag(
        '',
        rect(-40, -50, 90, 90, 0, '#22B573')
        + path('M4 -33L38 -9L4 15L-30 -9Z', '#FFD53F')
        + dot(4, -9, 13, '#3B62D9')
        + line('M-8 -12Q6 -16 16 -5', '#FFFFFF', 3),
    ),
    'flag beside venue 8: Brazil',
    B,
)
STAGE = [
    ('1', 'group', PINK, lambda: star(0, -12, 22) + star(-22, 14, 18, '#6FC0FF') + star(22, 14, 18, '#FFA3C8')),
    ('2', 'vocal', '#FF8A5C', lambda: icon('microphone', 0, 0, 62)),
    ('3', 'dance', MINT, lambda: icon('mirror-ball', 0, 0, 62)),
    ('4', 'hip-hop', LILAC, lambda: icon('billed-cap', 0, -10, 54) + icon('studio-microphone', 16, 16, 38)),
    ('5', 'talk and game', '#FFB62E', lambda: icon('speech-balloon', -10, -9, 50) + icon('game-die', 15, 16, 38)),
]
for i, w, c, f in STAGE:
    add(
        f'icon_190_{i}',
        160,
        160,
        rect(-45, -41, 90, 90, 24, dark(c, 0.28))
        + rect(-45, -46, 90, 90, 24, f'd {light(c, .55)} {c}:.8')
        + rect(-40.5, -41.5, 81, 81, 20, 'none', '#FFFFFF@.8', 3)
        + g(f(), 0, -1),
        f'joint-concert stage: {w}',
        (-48, -48, 96, 98),
    )
for k in range(10):
    add(
        'icon_129' + (f'_{k}' if k else ''),
        260,
        150,
        van(k + 1, 130, 146, 120 + k * 13),
        f'company van, levels {k * 10 or 1} to {k * 10 + 9 if k < 9 else 100}: as Ven/vancar_{k + 1}',
    )
add(
    'icon_70_1',
    160,
    160,
    icon('building-construction', -12, -4, 84) + path('M32 36V4H20L38 -18L56 4H44V36Z', f'v {light(MINT, .4)} {MINT}', '#FFFFFF', 5),
    'upgrade box: a house or office going up',
    (-58, -54, 118, 104),
)
