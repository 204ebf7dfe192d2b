"""Signs of the screens: main buttons, arrows, ticks, tabs' little icons, offers, badges."""
from .draw import *
from .book import add
from .marks import B, coin, gem, lovegem, emerald, sparks, disc, record, sleeve, badge
from .gifts import gift, bow, vg, hg
from .plan import domino


# ---- round buttons of the main screen ---------------------------------------------------------------------------------
def round_(c, inner):
    return (
        dot(0, 3.5, 46, '#C7AEE8@.55')
        + dot(0, 0, 47, '#FFFFFF')
        + dot(0, 0, 42, f'd {light(c, .5)} {c}')
        + path('M-32 -14Q-24 -34 0 -36', 'none', '#FFFFFF@.5', 3.5)
        + inner
    )


MAIN = [
    ('manage', PINK, 'manage', lambda: icon('clipboard', 0, 0, 50)),
    ('casting', LILAC, 'casting', lambda: icon('clapper-board', 0, 0, 50)),
    ('quests', LEMON, 'quests', lambda: icon('bullseye', 0, 0, 50)),
    ('album', SKY, 'album', lambda: icon('optical-disk', 0, 0, 52)),
    ('schedule', MINT, 'schedule', lambda: icon('spiral-calendar', 0, 0, 50)),
    ('concert', CORAL, 'concert', lambda: icon('microphone', 0, 0, 52)),
    ('shop', LEMON, 'shop', lambda: icon('shopping-bags', 0, 0, 50)),
    ('inventory', LILAC, 'wardrobe', lambda: icon('backpack', 0, 0, 50)),
    ('mail', SKY, 'mailbox', lambda: icon('love-letter', 0, 0, 50)),
    ('settings', LILAC, 'settings', lambda: icon('gear', 0, 0, 54)),
    (
        'attendance',
        PINK,
        'daily attendance',
        lambda: icon('tear-off-calendar', -2, -2, 46) + dot(16, 16, 12, MINT, '#FFFFFF', 3) + line('M10 16L15 21L23 11', '#FFFFFF', 4),
    ),
    ('news', LEMON, 'notice board', lambda: icon('loudspeaker', 0, 0, 50)),
    ('move', MINT, 'move between office, dorm and city', lambda: icon('world-map', 0, 0, 50)),
    ('interior', '#FF9A5C', 'dorm decoration', lambda: icon('couch-and-lamp', 0, 0, 50)),
    ('home', '#FF9A5C', 'dorm', lambda: icon('house-with-garden', 0, 0, 50)),
    ('office', SKY, 'office', lambda: icon('office-building', 0, 0, 48)),
    ('city', MINT, 'city', lambda: icon('cityscape', 0, 0, 46)),
    ('cafeteria', CORAL, 'canteen', lambda: icon('fork-and-knife-with-plate', 0, 0, 52)),
    ('trophies', '#FFB62E', 'trophies', lambda: icon('trophy', 0, 0, 48)),
    ('photo', LILAC, 'photo studio', lambda: icon('camera-with-flash', 0, 0, 50)),
    ('fancam', PINK, 'fan cam', lambda: icon('video-camera', -1, 3, 50) + heart(17, -17, 19, '#FFFFFF')),
    ('costume', PINK, 'costume event', lambda: icon('dress', 0, 0, 50)),
    (
        'bingo',
        MINT,
        'bingo card',
        lambda: rect(-23, -23, 46, 46, 9, '#FFFFFF')
        + ''.join(
            rect(-18 + (i % 3) * 12.6, -18 + i // 3 * 12.6, 10.6, 10.6, 3, (PINK, LEMON, SKY, LILAC, CORAL, MINT, LEMON, PINK, LILAC)[i]) for i in range(9)
        )
        + star(0, 0, 9),
    ),
    ('emerald', MINT, 'emerald shop', lambda: emerald(0, 0, 0.52)),
    ('boosts', SKY, 'boosts', lambda: icon('high-voltage', 0, 0, 50)),
    ('gemgift', SKY, 'gems for playing', lambda: gem(0, 2, 0.5) + dot(18, -15, 11, '#FFFFFF') + line('M18 -21V-15H23', LILAC, 3)),
]
for k, c, w, f in MAIN:
    add(f'ui/main_{k}', 240, 240, round_(c, f()), f'round button: {w}', B)


# ---- small round buttons and arrows ---------------------------------------------------------------------------------------
def knob(c, inner, w='#FFFFFF'):
    return (
        dot(0, 4, 45, dark(c, 0.32) if c != '#FFFFFF' else '#CDB8E8')
        + dot(0, 0, 45, f'v {light(c, .3)} {c}' if c != '#FFFFFF' else 'v #FFFFFF #F6EEFD')
        + inner
    )


X = line('M-15 -15L15 15M15 -15L-15 15', '#FFFFFF', 11)
add('ui/close', 130, 130, knob(PINK, X), 'close', B)
ARROW = {'left': 'M8 -20L-12 0L8 20', 'right': 'M-8 -20L12 0L-8 20', 'up': 'M-20 8L0 -12L20 8', 'down': 'M-20 -8L0 12L20 -8'}
for k, d in ARROW.items():
    add(
        f'ui/go_{k}',
        120,
        120,
        knob(LILAC, line(d, '#FFFFFF', 11)),
        {'left': 'back, one to the left', 'right': 'on, one to the right', 'up': 'fold out, one up', 'down': 'fold in, one down'}[k],
        B,
    )
SMALL = [
    ('undo', LILAC, 'one step back', line('M-16 -8H6A14 14 0 1 1 6 20H-6', '#FFFFFF', 9) + path('M-26 -8L-9 -22V6Z', '#FFFFFF', '#FFFFFF', 4)),
    ('refresh', SKY, 'draw anew', line('M21 -8A22 22 0 1 0 22 8', '#FFFFFF', 9) + path('M30 -19L25 3L9 -11Z', '#FFFFFF', '#FFFFFF', 4)),
    ('help', LEMON, 'help', word('?', 0, 0, 52, '#FFFFFF', None, 24)),
    ('info', SKY, 'information', line('M0 -2V20', '#FFFFFF', 11) + dot(0, -19, 7, '#FFFFFF')),
    ('plus', MINT, 'more, buy', line('M0 -19V19M-19 0H19', '#FFFFFF', 12)),
    ('minus', CORAL, 'less', line('M-19 0H19', '#FFFFFF', 12)),
    ('edit', LILAC, 'rename', path('M-22 22L-18 6L10 -22L22 -10L-6 18Z', '#FFFFFF', '#FFFFFF', 4) + line('M3 -13L14 -2', LILAC, 4)),
    (
        'delete',
        CORAL,
        'delete, release',
        path('M-17 -10H17L13 24H-13Z', '#FFFFFF', '#FFFFFF', 4) + line('M-22 -17H22M-7 -24H7', '#FFFFFF', 7) + line('M-6 -2V16M6 -2V16', CORAL, 4),
    ),
    (
        'transfer',
        SKY,
        'pass an ability on',
        line('M-20 -9H12M20 11H-12', '#FFFFFF', 8) + path('M10 -22L26 -9L10 4ZM-10 -2L-26 11L-10 24Z', '#FFFFFF', '#FFFFFF', 3),
    ),
    ('search', MINT, 'look closer', dot(-4, -4, 17, 'none', '#FFFFFF', 8) + line('M9 9L22 22', '#FFFFFF', 10)),
    ('skip', LILAC, 'skip the scene', path('M-20 -17L0 0L-20 17ZM2 -17L22 0L2 17Z', '#FFFFFF', '#FFFFFF', 5)),
    (
        'share',
        PINK,
        'share',
        line('M-14 0L14 -15M-14 0L14 15', '#FFFFFF', 7) + dot(-16, 0, 9.5, '#FFFFFF') + dot(15, -16, 9.5, '#FFFFFF') + dot(15, 16, 9.5, '#FFFFFF'),
    ),
    ('play', CORAL, 'watch the video', path('M-11 -19L19 0L-11 19Z', '#FFFFFF', '#FFFFFF', 7)),
    (
        'sound_on',
        MINT,
        'sound on',
        path('M-24 -9H-13L2 -22V22L-13 9H-24Z', '#FFFFFF', '#FFFFFF', 4) + line('M11 -10Q18 0 11 10M20 -18Q32 0 20 18', '#FFFFFF', 6),
    ),
    ('sound_off', GREY, 'sound off', path('M-24 -9H-13L2 -22V22L-13 9H-24Z', '#FFFFFF', '#FFFFFF', 4) + line('M12 -9L28 9M28 -9L12 9', '#FFFFFF', 7)),
    ('sort_storage', LILAC, 'sorted by arrival', line('M-20 -16H20M-20 0H20M-20 16H20', '#FFFFFF', 8)),
    ('sort_fans', PINK, 'sorted by fans', line('M-20 -16H22M-20 0H10M-20 16H-2', '#FFFFFF', 8) + path(heartp(16, 14, 24), '#FFFFFF')),
]
for k, c, w, s in SMALL:
    add(f'ui/do_{k}', 120, 120, knob(c, s), f'small round button: {w}', B)


# ---- ticks, badges, pointers -----------------------------------------------------------------------------------------------
def tickbox(on):
    return rect(-43, -40, 86, 86, 28, '#2FA87A' if on else '#CDB8E8') + (
        rect(-43, -44, 86, 86, 28, f'v {light(MINT, .25)} {MINT}') + line('M-21 0L-5 16L23 -16', '#FFFFFF', 13)
        if on
        else rect(-43, -44, 86, 86, 28, 'v #FFFFFF #F6EEFD') + rect(-35, -36, 70, 70, 21, 'none', '#D9C8EE', 5)
    )


add('icon_44', 90, 90, tickbox(False), 'tick box, empty: members, items, venues (sprite 0 of every Check_sp)', (-46, -47, 92, 96))
add('icon_45', 90, 90, tickbox(True), 'tick box, ticked (sprite 1 of every Check_sp)', (-46, -47, 92, 96))
add(
    'ui/tick',
    110,
    110,
    dot(0, 3, 45, '#BCA5DC') + dot(0, 0, 45, '#FFFFFF') + dot(0, 0, 38, f'v {light(MINT, .25)} {MINT}') + line('M-17 0L-4 13L19 -13', '#FFFFFF', 11),
    'chosen, done: worn item, position, trait',
    B,
)
add('ui/new', 110, 70, rect(2, 6, 106, 62, 27, '#B01F55') + rect(2, 2, 106, 60, 27, vg(CORAL)), 'new')
add('ui/lock', 110, 120, icon('locked', 0, 0, 96), 'lock', B)
add(
    'ui/leader',
    130,
    100,
    path('M-52 6L-38 -14H38L52 6L38 26H-38Z', vg(LILAC))
    + rect(-44, -20, 88, 52, 26, f'v {light(LILAC)} {LILAC}')
    + rect(-39, -15, 78, 42, 21, 'none', '#FFFFFF@.6', 3)
    + icon('crown', 0, -28, 40),
    'leader badge, room for the word',
    (-54, -50, 108, 84),
)
add(
    'ui/new_record',
    230,
    150,
    path(
        poly(
            [(115 + math.sin(i * math.pi / 14) * (112 if i % 2 == 0 else 98), 75 - math.cos(i * math.pi / 14) * (72 if i % 2 == 0 else 62)) for i in range(28)],
            5,
        ),
        f'v #FFE38A {LEMON}:.55 #FF8A4D',
        '#C9741C',
        4,
    ),
    'new record: the seal, without its words',
)
add(
    'ui/good_price',
    120,
    120,
    dot(0, 3, 46, '#17805C') + dot(0, 0, 46, f'd {light(MINT, .4)} {MINT}') + dot(0, 0, 40, 'none', '#FFFFFF@.8', 3) + icon('thumbs-up', 0, 0, 56),
    'a good ticket price',
    B,
)
add('ui/set_item', 100, 100, badge('', 's') + icon('ribbon', 0, 0, 54), 'coach with a set item (level 10)', B)
add('ui/arrow_up', 70, 90, path('M0 -38L34 2H14V38H-14V2H-34Z', f'v {light(MINT, .4)} {MINT}', '#FFFFFF', 7), 'rises', (-44, -46, 88, 92))
add('ui/arrow_down', 70, 90, path('M0 38L34 -2H14V-38H-14V-2H-34Z', f'v {light(CORAL, .3)} {CORAL}', '#FFFFFF', 7), 'falls', (-44, -46, 88, 92))
add('ui/arrow_white', 70, 90, path('M0 -38L34 2H14V38H-14V2H-34Z', '#FFFFFF'), 'white arrow that code tints and turns: places won or lost', (-44, -46, 88, 92))
add('ui/arrow_red', 80, 80, path('M40 0L-2 -34V-14H-40V14H-2V34Z', vg(CORAL), '#FFFFFF', 7), 'red arrow beside the wanted style', B)
add(
    'ui/pointer',
    150,
    190,
    path('M0 74L60 6H28V-62Q28 -72 18 -72H-18Q-28 -72 -28 -62V6H-60Z', f'v #7CD3FF {SKY}:.5 #3A6FE8', '#FFFFFF', 11) + line('M-12 -52V2', '#FFFFFF@.7', 8),
    'blue pointer of the tutorial, points down',
    (-70, -80, 140, 166),
)
add(
    'ui/tap',
    130,
    130,
    dot(-14, -26, 20, 'none', '#FFFFFF', 7) + dot(-14, -26, 20, 'none', PINK, 4) + icon('backhand-index-pointing-up', 6, 12, 78, -14),
    'tap here',
    B,
)
for k, c, w, s in (
    ('girl', PINK, 'girls', dot(0, -10, 19, 'none', '#FFFFFF', 9) + line('M0 9V33M-11 21H11', '#FFFFFF', 9)),
    ('boy', SKY, 'boys', dot(-6, 8, 19, 'none', '#FFFFFF', 9) + line('M8 -6L25 -23M10 -24H26V-8', '#FFFFFF', 9)),
    ('mix', LILAC, 'mixed', dot(-4, -2, 16, 'none', '#FFFFFF', 8) + line('M-4 14V32M-13 24H5M8 -14L23 -29M11 -30H24V-17', '#FFFFFF', 8)),
):
    add(f'ui/{k}', 100, 100, disc(c, s), w, B)
for on in (1, 0):
    add(
        'ui/special_' + ('on' if on else 'off'),
        120,
        120,
        disc(LEMON if on else GREY, star(0, 2, 30, LEMON if on else '#E4DCEF')),
        'special idol button, ' + ('on' if on else 'off'),
        B,
    )
add('ui/special', 80, 80, star(0, 2, 44, PINK) + star(0, 3, 22, '#FFFFFF'), 'special trainee', B)

# ---- little icons of labels and tabs ------------------------------------------------------------------------------------------
LABEL = [
    ('hp', 'HP', lambda: heart(0, 4, 88, CORAL) + line('M-24 4H-10L-2 -12L8 20L14 4H24', '#FFFFFF', 6)),
    ('passion', 'passion', lambda: icon('fire', 0, 0, 92)),
    (
        'fans',
        'fans',
        lambda: dot(-20, -14, 15, LILAC)
        + path('M-46 32Q-46 6 -20 6Q2 6 6 32Z', f'v {light(LILAC)} {LILAC}')
        + dot(18, -18, 18, PINK)
        + path('M-14 38Q-14 6 18 6Q48 6 48 38Z', f'v {light(PINK)} {PINK}')
        + heart(22, 26, 22, '#FFFFFF'),
    ),
    ('fanclub', 'fan club', lambda: icon('heart-hands', 0, 0, 92)),
    ('exp', 'experience', lambda: star(0, -6, 42, SKY) + word('EXP', 0, 22, 30, '#FFFFFF', '#3A6FC9', 24, ew=9)),
    ('time', 'time', lambda: icon('alarm-clock', 0, 0, 90)),
    ('hourglass', 'waiting time', lambda: icon('hourglass-not-done', 0, 0, 90)),
    ('contract', 'contract', lambda: icon('scroll', 0, 0, 92)),
    ('company', 'company level', lambda: icon('office-building', 0, 0, 92)),
    ('profit', 'profit', lambda: icon('chart-increasing', -4, 0, 88) + coin(26, 24, 0.46)),
    ('cost', 'costs', lambda: icon('money-with-wings', 0, 0, 92)),
    ('bag', 'income', lambda: icon('money-bag', 0, 0, 92)),
    (
        'viewers',
        'viewers',
        lambda: path('M-46 0Q0 -50 46 0Q0 50 -46 0Z', '#FFFFFF', LILAC, 8) + dot(0, 0, 18, f'd {light(LILAC)} {LILAC}') + dot(-6, -6, 6, '#FFFFFF'),
    ),
    ('live', 'live', lambda: rect(-48, -24, 96, 48, 22, vg(CORAL)) + word('LIVE', 0, 0, 24, '#FFFFFF', None, 23)),
    ('ticket', 'tickets', lambda: icon('admission-tickets', 0, 0, 94)),
    ('goods', 'fan goods', lambda: icon('t-shirt', -14, -6, 70, to='#FF8DBB') + icon('shopping-bags', 20, 20, 52)),
    ('streams', 'streams', lambda: icon('headphone', 0, 0, 92)),
    ('views', 'video views', lambda: rect(-46, -34, 92, 68, 18, vg(CORAL)) + path('M-11 -17L19 0L-11 17Z', '#FFFFFF', '#FFFFFF', 6)),
    ('records', 'albums sold', lambda: record(16, 0, 31) + sleeve(-14, 2, 0.92)),
    ('topic', 'album topic', lambda: icon('light-bulb', 0, 0, 92)),
    (
        'hair',
        'hair',
        lambda: path('M-44 40Q-54 -46 0 -46Q54 -46 44 40Q30 48 20 38H-20Q-30 48 -44 40Z', 'd #B98AF2 #7A4CCB')
        + path('M-25 -8Q-28 30 0 32Q28 30 25 -8Z', 'v #FFE6DA #FFCFC0')
        + path('M-32 10Q-40 -36 4 -36Q36 -34 32 12Q26 -8 8 -18Q-10 0 -32 10Z', 'd #D3AEFA #8B5BD8')
        + line('M-26 -14Q-20 -32 0 -34', '#FFFFFF@.6', 4)
        + bow(25, -32, 0.5, PINK),
    ),
    ('clothes', 'clothes', lambda: icon('dress', 0, 0, 92, to='#FF7DB0')),
    ('special_hair', 'special hair items', lambda: icon('top-hat', 0, 4, 88) + star(24, -26, 15)),
    ('special_clothes', 'special clothes', lambda: icon('wing', 24, 0, 54, to='#B58CF5') + icon('wing', -24, 0, 54, flip=True, to='#B58CF5') + heart(0, 8, 28)),
    (
        'wallpaper',
        'wallpaper',
        lambda: rect(-36, -40, 60, 80, 6, 'v #FFD3E5 #FFB0CE')
        + ''.join(path(heartp(x, y, 13), '#FFFFFF') for x, y in ((-22, -24), (4, -24), (-9, -4), (-22, 16), (4, 16)))
        + rect(20, -44, 18, 88, 9, hg('#C9A3F7')),
    ),
    ('furniture', 'furniture', lambda: icon('couch-and-lamp', 0, 0, 94)),
    ('roommate', 'roommates', lambda: icon('bed', 0, 4, 94)),
    ('support', 'fan gifts', lambda: g(gift(70, 54, '#FFB0CC', LILAC), 0, 42)),
    ('food', 'food', lambda: icon('fork-and-knife-with-plate', 0, 0, 94)),
    ('coach', 'coaches', lambda: icon('graduation-cap', 0, 0, 94)),
    ('fashion', 'fashion', lambda: icon('womans-hat', 0, 0, 94)),
    ('group', 'group', lambda: star(-24, 14, 22, SKY) + star(24, 14, 22, PINK) + star(0, -12, 28)),
    ('solo', 'solo', lambda: star(0, 2, 44)),
    ('daily', 'daily', lambda: icon('sun-with-face', 0, 0, 92)),
    ('total', 'all time', lambda: icon('trophy', 0, 0, 90)),
    ('birthday', 'birthday', lambda: icon('birthday-cake^', 0, 0, 94)),
    ('award', 'year-end award', lambda: icon('trophy', 0, 4, 84) + sparks((-34, -30, 12), (34, -24, 10))),
    ('cloud', 'backup', lambda: icon('cloud', 0, -4, 92) + path('M0 -8L22 16H9V36H-9V16H-22Z', vg(SKY), '#FFFFFF', 5)),
    ('coupon', 'coupon', lambda: icon('ticket', 0, 0, 96, to='#FF6FAD')),
    ('credits', 'credits', lambda: icon('clapping-hands', 0, 0, 92)),
    ('report', 'report a problem', lambda: icon('warning', 0, 0, 92)),
    ('achievement', 'achievements', lambda: icon('sports-medal', 0, 0, 94)),
    ('language', 'language', lambda: icon('globe-with-meridians', 0, 0, 92)),
    ('talk', 'idle talk', lambda: icon('speech-balloon', 0, 0, 92)),
    ('store', 'more games', lambda: icon('video-game', 0, 0, 94)),
]
for k, w, f in LABEL:
    add(f'ui/icon_{k}', 100, 100, f(), f'label icon: {w}', B)


# ---- offers: more for more --------------------------------------------------------------------------------------------------
def pile(f, k):
    return ''.join(
        g(f(), x, y, s)
        for x, y, s in [(0, 8, 0.8), (-28, 20, 0.66), (28, 20, 0.66), (-14, -14, 0.62), (16, -16, 0.62), (0, 30, 0.62), (-40, 34, 0.5), (40, 34, 0.5)][
            : (1, 3, 5, 8)[k]
        ][::-1]
    )


for w, f, t in (('money', coin, 'money'), ('gems', gem, 'gems'), ('emeralds', emerald, 'emeralds')):
    for k in range(4):
        add(
            f'ui/offer_{w}_{k}',
            220,
            200,
            (rays(0, 4, 56, 12, 'o #FFF0B8 #FFE7A0@0') if k > 1 else '')
            + shadow(0, 48, 40, 5)
            + (
                path('M-48 22Q0 38 48 22L40 50H-40Z', vg('#C98A5C'))
                + g(pile(f, 2), 0, -8, 1.12)
                + path('M-50 22Q0 40 50 22L42 50Q0 56 -42 50Z', vg('#D99A66'))
                + path('M-46 34Q0 48 46 34', 'none', '#FFE0B8', 4)
                if k == 3
                else pile(f, k)
            ),
            f'shop: {t}, {("one", "a handful", "a pile", "a chest")[k]}',
            (-66, -62, 132, 120),
        )
add(
    'ui/pack_hair',
    220,
    200,
    g(gift(84, 58, '#C9A3F7', '#FFFFFF'), 0, 48) + icon('ribbon', -34, -28, 34) + star(34, -26, 15),
    'shop: pack of hair and clothes',
    (-60, -56, 120, 112),
)
for k in range(3):
    add(
        f'ui/pack_start_{k+1}',
        220,
        200,
        g(gift(62 + k * 14, 46 + k * 10, (MINT, SKY, LILAC)[k], (LEMON, '#FFFFFF', PINK)[k]), 0, 48)
        + ''.join(star(x, -44 + abs(x) * 0.4, 11) for x in ((0,), (-18, 18), (-32, 0, 32))[k]),
        f'shop: starter pack {k+1}',
        (-60, -62, 120, 118),
    )
add(
    'ui/tree_apple',
    200,
    200,
    rect(-7, 14, 14, 34, 5, '#A8694B')
    + dot(-22, 2, 25, 'd #A5E38F #5CBF72')
    + dot(22, 2, 25, 'd #8FD98A #45A868')
    + dot(0, -20, 29, 'd #B9EE9F #5CC277')
    + ''.join(icon('red-apple~', x, y, 19) for x, y in ((-22, 2), (20, 4), (-4, -26), (2, 8))),
    'boosts: apple tree',
    (-56, -56, 112, 110),
)
add(
    'ui/tree_emerald',
    200,
    200,
    rect(-7, 14, 14, 34, 5, '#8A6BB5')
    + dot(-22, 2, 25, 'd #B8E6FA #7CB8F0')
    + dot(22, 2, 25, 'd #A5D6F7 #6C9CE8')
    + dot(0, -20, 29, 'd #D0F0FF #84C0F2')
    + ''.join(emerald(x, y, 0.2) for x, y in ((-22, 2), (20, 4), (-4, -26), (2, 8))),
    'boosts: emerald tree',
    (-56, -56, 112, 110),
)


# ---- attendance, mail, bingo, album, tickets ------------------------------------------------------------------------------------
add(
    'ui/stamp',
    170,
    170,
    g(dot(0, 0, 42, 'none', '#F4516C', 6) + dot(0, 0, 33, 'none', '#F4516C', 2.5) + path(heartp(0, 2, 42), '#F4516C'), 0, 0, 1, -14, op=0.9),
    'attendance: stamp on a day that is done',
    B,
)
add('ui/mail_new', 140, 120, icon('envelope', 0, 1, 92) + heart(0, 4, 26) + dot(34, -24, 13, CORAL, '#FFFFFF', 4), 'mail, not opened', (-52, -44, 104, 90))
add(
    'ui/mail_open',
    140,
    120,
    path('M-42 -8L0 -40L42 -8V36H-42Z', 'v #E4D6F6 #CDBBE8')
    + rect(-32, -28, 64, 50, 6, '#FFFFFF')
    + line('M-20 -14H20M-20 -2H10', '#CDB8E8', 5)
    + path('M-42 -8L0 22L42 -8V36Q42 40 38 40H-38Q-42 40 -42 36Z', 'v #F6EFFD #DCCBF2'),
    'mail, opened',
    (-52, -44, 104, 90),
)
for k, (w, c, f) in enumerate(
    (
        ('album', SKY, lambda: record(0, 0, 34)),
        ('concerts', CORAL, lambda: icon('microphone', 0, 0, 64)),
        ('draws', LILAC, lambda: icon('scissors', 0, 0, 60)),
        ('schedule', MINT, lambda: icon('spiral-calendar', 0, 0, 62)),
        ('full card', LEMON, lambda: star(0, 2, 36)),
    )
):
    add(
        f'ui/bingo_{k}',
        150,
        150,
        rect(-46, -42, 92, 92, 20, dark(c, 0.25)) + rect(-46, -46, 92, 92, 20, f'd {pale(c, .75)} {pale(c, .3)}') + f(),
        f'bingo card: {w}',
        (-48, -48, 96, 100),
    )
add('ui/album', 260, 220, record(30, 0, 44) + sleeve(-22, 2, 1.3), 'finished album', (-70, -52, 148, 106))
add('ui/album_making', 200, 200, record(0, 0, 46, LILAC) + icon('pencil', 18, 16, 50), 'album in the making', B)
add(
    'ui/ticket',
    260,
    140,
    path('M0 16Q0 0 16 0H244Q260 0 260 16V52A18 18 0 0 0 260 88V124Q260 140 244 140H16Q0 140 0 124V88A18 18 0 0 0 0 52Z', f'd #FFE08A #FF9EC4:.6 {LILAC}')
    + line('M184 12V128', '#FFFFFF@.9', 5, more='stroke-dasharray="2 16"')
    + star(96, 72, 38, '#FFFFFF')
    + path(heartp(213, 70, 34), '#FFFFFF@.9'),
    'concert ticket',
)
add(
    'ui/too_dear',
    330,
    300,
    icon('anxious-face-with-sweat', -24, 0, 92) + g(icon('admission-tickets', 0, 0, 54), 34, 22) + g(coin(0, 0, 0.4), 40, -22),
    'concert notice: the tickets are too dear',
    (-76, -56, 152, 112),
)
add(
    'ui/lucky_price',
    330,
    300,
    rays(0, 0, 74, 14, 'o #FFF0B8 #FFE7A0@0')
    + icon('star-struck~', -22, 0, 92)
    + icon('admission-tickets', 36, 22, 54)
    + icon('four-leaf-clover', 38, -26, 38),
    'concert notice: a lucky price',
    (-76, -56, 152, 112),
)
for k, (c, w) in enumerate((('#FFE9A8', 'Moon'), ('#FF9A7C', 'Mars'), ('#A9A2FF', 'galaxy'))):
    add(
        f'ui/hint_{406+k}',
        150,
        190,
        rect(3, 3, 144, 184, 34, f'v {light(c, .5)} {c}', '#FFFFFF', 6)
        + path('M58 44Q75 56 92 44L104 60L94 78L112 146Q75 160 38 146L56 78L46 60Z', dark(c, 0.55), op=0.75)
        + word('?', 75, 106, 44, '#FFFFFF', None, 24),
        f'concert hint: outfit {406+k}, the reward of the {w}',
    )
add('ui/hint_btn', 130, 130, knob(LEMON, icon('wrapped-gift', 0, -1, 56)), 'concert hint button', B)


# ---- the game's name and the maker's sign ------------------------------------------------------------------------------------------
def logo(t, h):
    """Round letters, each a little turned; the O is a star in a light."""
    wide = [100 if q == 'O' else ABC[q][0] + 19 for q in t]
    x = -sum(wide) / 2
    back = front = ''
    rise = (6, -6, 2, -10, 0, 6)
    for i, q in enumerate(t):
        m = x + wide[i] / 2
        y = rise[i % 6]
        r = (-5, 3, -2, 0, 2, 5)[i % 6]
        x += wide[i]
        if q == 'O':
            back += dot(m, y, 62, '#FFFFFF')
            front += (
                dot(m, y + 5, 49, '#7A2E9E') + dot(m, y, 49, f'd #FFF3B0 {LEMON}:.5 #FF8A4D') + dot(m, y, 35, 'd #FFFFFF #FFF3CF') + star(m, y + 1, 30, PINK)
            )
        else:
            back += word(q, m, y, 118, '#FFFFFF', '#FFFFFF', 26, ew=17)
            front += word(q, m, y + 6, 112, '#7A2E9E', '#7A2E9E', 26, ew=4, turn=r) + word(
                q,
                m,
                y,
                112,
                f'u 4 96 {("#FFC0DC", "#E3C9FF", "#FFC0DC", "", "#BFE0FF", "#E3C9FF")[i % 6]} {(PINK, "#A56BF5", "#FF6FAD", "", SKY, LILAC)[i % 6]}:.75',
                None,
                26,
                turn=r,
            )
    return g(back + front, 0, 0, h)


add(
    'ui/logo',
    1200,
    400,
    logo('LUMORA', 1) + sparks((-318, -62, 26), (330, 52, 22), (262, -78, 16), (-250, 86, 14)),
    'title logo, the same in every language',
    (-372, -124, 744, 248),
)
add(
    'ui/maker',
    420,
    420,
    dot(0, 2, 46, '#6B3BA8')
    + dot(0, 0, 46, f'd {PINK} {LILAC}')
    + dot(0, 0, 40, 'none', '#FFFFFF@.8', 2.5)
    + path('M14 -30A31 31 0 1 0 30 12A25 25 0 1 1 14 -30Z', 'd #FFFFFF #FFE9F4')
    + star(14, -7, 15)
    + sparks((-22, -24, 7), (26, 22, 5)),
    "the maker's sign on the first screen: a moon with a star",
    B,
)
