"""What flies, pops up and is held in the scenes; side tabs, show boards, event props."""
from .draw import *
from .book import add
from .marks import B, gem, lovegem, emerald, sparks, sleeve
from .gifts import gift, vg
from .plan import fireworks

for name in ('Blank', 'Character/Transperant'):
    add(name, 10, 10, rect(0, 0, 10, 10, 0, '#FFFFFF@0'), 'nothing at all')


# ---- pickups: a soft bubble with the thing inside -------------------------------------------------------------------------
def bub(c, inner):
    return dot(0, 0, 46, f'r #FFFFFF {pale(c, .75)}:.55 {pale(c, .35)}', '#FFFFFF', 4) + inner + path('M-32 -16Q-26 -32 -10 -36', 'none', '#FFFFFF', 5)


PICK = [
    ('love', 'heart', PINK, lambda: heart(0, 3, 54)),
    ('music', 'note', LILAC, lambda: tone_(0, 0, 54, LILAC, True)),
    ('gem', 'gem', SKY, lambda: gem(0, 2, 0.58)),
    ('bad', 'bad mood', '#8F86B4', lambda: icon('cloud-with-lightning', 0, 0, 58)),
    ('exp', 'experience', LEMON, lambda: star(0, -8, 26) + word('EXP', 0, 17, 21, '#FFFFFF', '#C9741C', 24, ew=9)),
    ('lovegem', 'love gem', PINK, lambda: lovegem(0, 1, 0.58)),
    ('dress', 'costume point', '#FF9A5C', lambda: icon('dress', 0, 0, 58, to='#FF5C9E')),
    ('emerald', 'emerald', MINT, lambda: emerald(0, 0, 0.56)),
    ('cat', 'invitation of the cat', '#FFB62E', lambda: icon('cat-face', 0, 1, 58)),
]
for k, w, c, f in PICK:
    add(f'ui/pick_{k}', 150, 150, bub(c, f()), f'pickup to tap: {w}', B)
add('ui/love', 90, 90, heart(0, 4, 84), 'flying heart: casting, votes, audience', B)
add('ui/love_small', 44, 44, heart(0, 4, 84, '#FF9EC4'), 'small flying heart', B)
add('ui/note_0', 70, 80, tone_(0, 0, 90, PINK), 'flying note', B)
add('ui/note_1', 80, 80, tone_(0, 0, 90, SKY, True), 'flying notes', B)

# ---- effects -----------------------------------------------------------------------------------------------------------------
tear = lambda x, y, s: g(
    path('M0 -26Q20 2 20 14Q20 30 0 30Q-20 30 -20 14Q-20 2 0 -26Z', 'd #FFFFFF #9FDCFF:.4 #4DA8F5') + oval(-7, 13, 4, 8, '#FFFFFF@.8'), x, y, s
)
add('ui/tear', 30, 44, tear(0, 0, 1), 'one tear', (-24, -32, 48, 66))
add(
    'ui/flash',
    260,
    260,
    dot(0, 0, 34, 'o #FFFFFF #FFFFFF@.75:.3 #FFFFFF@0') + spark(0, 0, 49, '#FFFFFF') + g(spark(0, 0, 30, '#FFFFFF'), r=45),
    'camera flash',
    B,
)
add(
    'ui/burst',
    520,
    520,
    rays(0, 0, 49, 16, 'o #FFFFFF #FFE9A0@.7:.5 #FFE9A0@0') + dot(0, 0, 34, 'o #FFFFFF #FFF3C0@.6:.5 #FFF3C0@0'),
    'light burst behind a card or figure',
    B,
)
add(
    'ui/spot_light',
    330,
    620,
    path('M-30 -300H30L150 262Q0 316 -150 262Z', 'v #FFF8D8@.85 #FFF3C0@.12') + oval(0, 264, 148, 36, 'o #FFF8D8@.95 #FFE9A0@0'),
    'light cone behind a chosen figure',
    (-165, -310, 330, 620),
)
add('ui/spot_floor', 330, 110, oval(0, 0, 48, 16, 'o #FFFFFF #FFE9A0@.7:.6 #FFE9A0@0'), 'glow on the floor', (-50, -16.7, 100, 33.4))
add('ui/fire', 110, 130, icon('fire', 0, 0, 98), 'flame above a big spender', B)
add(
    'ui/fire_up',
    150,
    190,
    rays(0, 4, 48, 10, 'o #FFE9A0 #FFB34D@0') + icon('fire', 0, -2, 96) + sparks((-32, -26, 9), (34, -12, 7)),
    'the flame when it flares up',
    B,
)
add('ui/sparkle', 60, 60, spark(0, 0, 46, '#FFF0A8') + spark(0, 0, 26, '#FFFFFF'), 'sparkle', B)
add('ui/snow_0', 44, 44, flower(0, 0, 40, '#FFFFFF', '#E3F2FF', 6), 'snowflake', B)
add('ui/snow_1', 24, 24, dot(0, 0, 40, 'o #FFFFFF #FFFFFF@.8:.6 #FFFFFF@0'), 'small snowflake', B)
for k, (c, d) in enumerate(
    (
        (PINK, 'M-26 -40L30 -30L24 40L-30 30Z'),
        (SKY, 'M-14 -44H14V44H-14Z'),
        (LEMON, 'M0 -40L38 30H-38Z'),
        (MINT, 'M-34 20Q-20 -40 0 0T34 -20L30 2Q16 40 0 20T-30 40Z'),
        (LILAC, starp(0, 2, 44)),
    )
):
    add(f'ui/confetti_{k}', 30, 30, path(d, f'd {light(c, .45)} {c}'), 'piece of confetti', B)
for k, c in enumerate(('#FF9EC4', '#FFC9DD', '#FFFFFF')):
    add(f'ui/petal_{k}', 36, 36, path('M0 42Q-44 4 -22 -34Q-10 -44 0 -28Q10 -44 22 -34Q44 4 0 42Z', f'v {light(c, .5)} {c}:.6 {dark(c, .08)}'), 'petal', B)
add('ui/leaf', 40, 40, icon('maple-leaf~', 0, 0, 96), 'falling leaf', B)
add('ui/rain', 14, 50, line('M4 -20L-4 20', '#BFE3FF@.85', 5), 'rain drop', (-7, -25, 14, 50))
add(
    'ui/paper_plane',
    100,
    80,
    path('M-46 -6L46 -34L12 34L-2 8Z', 'd #FFFFFF #EADFFB') + path('M-2 8L46 -34L-12 2L-14 30Z', '#CDBBE8') + path('M-46 -6L46 -34L-12 2Z', '#FFFFFF'),
    'paper plane of the audience',
    (-50, -42, 100, 80),
)
add('ui/heart_prop', 90, 110, rect(-5, 10, 10, 44, 5, '#FFFFFF') + heart(0, -12, 76), 'heart held up by the audience', (-45, -54, 90, 110))
for k, ic, w in (
    ('happy', 'smiling-face-with-smiling-eyes', 'happy'),
    ('love', 'smiling-face-with-heart-eyes', 'in love'),
    ('sweat', 'sweat-droplets', 'nervous'),
    ('sleep', 'zzz', 'asleep'),
    ('idea', 'light-bulb', 'idea'),
    ('shock', 'double-exclamation-mark', 'surprised'),
    ('broken', 'broken-heart', 'sad'),
):
    add(f'ui/mood_{k}', 80, 80, icon(ic, 0, 0, 92), f'mood over a head: {w}', B)
add(
    'ui/idol_arrow',
    70,
    60,
    path('M-36 -20Q-40 -30 -28 -30H28Q40 -30 36 -20L8 24Q0 32 -8 24Z', vg(PINK), '#FFFFFF', 6),
    'arrow over the chosen idol',
    (-44, -36, 88, 74),
)
add(
    'ui/no_money',
    320,
    100,
    rect(0, 0, 320, 100, 50, '#D6304F') + rect(3, 3, 314, 92, 46, CORAL),
    'debt mark behind the money',
    nine=(56, 46, 208, 8),
)


# ---- outcome banners: the words come from the text table ---------------------------------------------------------------------
def banner(c, deco):
    return (
        path('M40 74H190V196H40L84 134ZM860 74H710V196H860L816 134Z', vg(dark(c, 0.12)))
        + path('M130 170H190V200ZM770 170H710V200Z', dark(c, 0.5))
        + path('M130 44Q450 8 770 44V172Q450 136 130 172Z', f'v {light(c, .4)} {c}:.55 {dark(c, .12)}')
        + path('M148 60Q450 26 752 60M148 154Q450 120 752 154', 'none', '#FFFFFF@.65', 6)
        + deco
    )


add(
    'ui/banner_great',
    900,
    420,
    rays(450, 110, 205, 20, 'o #FFF6C8 #FFE38A@0')
    + banner('#FFB62E', star(196, 108, 50, PINK) + star(704, 108, 50, PINK) + sparks((120, 60, 26), (780, 50, 30), (650, 30, 18), (260, 28, 16))),
    'outcome banner: great success, its ribbon as high as the others in the middle',
    (0, -100, 900, 420),
)
add('ui/banner_success', 900, 240, banner(PINK, star(196, 108, 42) + star(704, 108, 42)), 'outcome banner: success')
add('ui/banner_fail', 900, 240, banner('#8F9BCB', icon('cloud-with-rain~', 198, 106, 84) + icon('cloud-with-rain~', 702, 106, 84)), 'outcome banner: failure')
add(
    'ui/sold_out',
    820,
    300,
    g(
        rect(-380, -96, 760, 196, 46, '#A01F4A')
        + rect(-380, -104, 760, 196, 46, f'v {light(CORAL, .25)} {CORAL}')
        + rect(-364, -88, 728, 164, 34, 'none', '#FFFFFF', 8),
        410,
        156,
        1,
        -5,
    ),
    'full house: the stamp, without its words',
)


# ---- side tabs of the main screen ----------------------------------------------------------------------------------------------
def side(c, inner, lit=False):
    return (
        rect(0, 0, 560, 230, 60, dark(c, 0.25) if lit else pale(c, 0.3))
        + rect(0, 0, 560, 220, 58, f'v {light(c, .55)} {c}' if lit else f'v #FFFFFF {pale(c, .78)}')
        + dot(112, 110, 82, '#FFFFFF@.9' if lit else pale(c, 0.7))
        + g(inner, 112, 110)
    )


TAB = [
    ('_128', LILAC, g(gift(84, 62, '#CDB8F7', '#FFFFFF'), 0, 40), 0, 'gem gift and tap gift: waiting'),
    ('_128_1', PINK, g(gift(92, 68, '#FF9EC4', LEMON), 0, 44) + sparks((-50, -50, 16), (54, -36, 12)), 1, 'tap gift: ready'),
    ('_128_2', MINT, g(emerald(), 0, 4, 1.2) + sparks((-50, -46, 16), (54, -30, 12)), 1, 'gem gift: ready'),
    ('_128_4', LILAC, icon('scissors', 0, 0, 100), 0, 'hair pick: waiting'),
    ('_128_5', '#FF9A5C', icon('scissors', 0, 0, 108) + sparks((-54, -44, 16), (56, -30, 12)), 1, 'hair pick: ready'),
]
for p, c, inner, lit, w in TAB:
    add(p, 560, 230, side(c, inner, lit), 'side tab, ' + w + '; words and bar go right of the picture', nine=(230, 70, 250, 80))
for w, c, ic, deco in (
    ('spring', '#FF9EC4', 'cherry-blossom~', 1),
    ('summer', '#4DC8F5', 'sun~', 0),
    ('autumn', '#F2894B', 'maple-leaf~', 0),
    ('winter', '#7CA8F5', 'snowflake~', 0),
):
    add(
        f'ui/season_{w}',
        560,
        230,
        rect(0, 0, 560, 230, 60, dark(c, 0.2))
        + rect(0, 0, 560, 220, 58, f'v {light(c, .55)} {c}')
        + rect(14, 14, 532, 190, 46, 'v #FFFFFF #FFFFFF@.82')
        + icon(ic, 60, 54, 92, -12)
        + icon(ic, 506, 168, 76, 14)
        + icon(ic, 508, 48, 44, 30),
        f'frame of the seasonal point tab: {w}',
        nine=(120, 100, 320, 20),
    )

# ---- survival show ----------------------------------------------------------------------------------------------------------------
for k, c, w in ((1, PINK, 'girls'), (2, SKY, 'boys')):
    add(
        f'broadcasting/pdu_22_{k}',
        130,
        130,
        path(
            poly([(math.sin(i * math.pi / 12) * (48 if i % 2 == 0 else 43), -math.cos(i * math.pi / 12) * (48 if i % 2 == 0 else 43)) for i in range(24)], 4),
            vg(c),
        )
        + dot(0, 0, 36, f'd #FFFFFF {pale(c, .6)}')
        + star(0, 1, 29, c),
        f'show points, {w}',
        B,
    )
    add(
        f'broadcasting/pdu_17_{k}',
        1700,
        225,
        rect(0, 0, 1700, 225, 50, pale(c, 0.35)) + rect(5, 5, 1690, 209, 45, f'h {pale(c, .5)} {pale(c, .88)}:.2 #FFFFFF:.6 {pale(c, .85)}'),
        f'grade chart: back of one row, {w}',
        nine=(60, 60, 1580, 100),
    )
    add(
        f'broadcasting/pdu_28_1_{k}',
        300,
        340,
        rect(0, 0, 300, 340, 46, pale(c, 0.2))
        + rect(6, 6, 288, 322, 41, f'v #FFFFFF {pale(c, .6)}')
        + oval(150, 128, 112, 112, f'o #FFFFFF {pale(c, .75)}')
        + star(44, 44, 14, c)
        + star(256, 44, 14, c),
        f'order chart: back of a place, {w}',
    )
    add(
        f'broadcasting/pdu_28_2_{k}',
        300,
        340,
        rect(0, 0, 300, 340, 46, pale(c, 0.5)) + rect(6, 6, 288, 322, 41, f'v #FFFFFF {pale(c, .82)}') + oval(150, 128, 112, 112, f'o #FFFFFF {pale(c, .88)}'),
        f'order chart: second shade for the other places, {w}',
    )
    add(
        f'broadcasting/pdu_23_{k}',
        900,
        620,
        rect(0, 0, 900, 620, 80, dark(c, 0.25))
        + rect(0, 0, 900, 606, 80, f'd {light(c, .4)} {c}:.6 {LILAC}')
        + rect(26, 26, 848, 552, 58, 'v #FFFFFF #FFF8FC')
        + ''.join(dot(x, y, 7, '#FFF6C8') for x in range(90, 820, 60) for y in (13, 592))
        + ''.join(dot(x, y, 7, '#FFF6C8') for x in (13, 887) for y in range(100, 540, 60)),
        f'center vote: frame of the board, {w}',
    )
    add(
        f'_97_{3 + k}',
        900,
        420,
        rect(0, 0, 900, 420, 70, dark(c, 0.3))
        + rect(0, 0, 900, 408, 68, f'v {pale(c, .35)} {c}')
        + rect(18, 18, 864, 370, 52, 'v #FFFFFF@.94 #FFFFFF@.8')
        + star(70, 66, 20, c)
        + star(830, 66, 20, c),
        f'vote board and plinth under the stage, {w}',
        nine=(110, 110, 680, 200),
    )
for k, c, w in (('f', PINK, 'girl'), ('m', SKY, 'boy')):
    r = random.Random(5)
    add(
        f'ui/member_show_{k}',
        300,
        420,
        rect(0, 0, 300, 420, 40, f'v {pale(c, .3)} {pale(LILAC, .15)}')
        + clip(
            rect(0, 0, 300, 420, 40),
            rays(150, 180, 600, 14, '#FFFFFF', 0.3) + ''.join(star(r.uniform(10, 290), r.uniform(10, 410), r.uniform(10, 20), '#FFFFFF') for _ in range(11)),
        )
        + rect(5, 5, 290, 410, 36, 'none', f'd {LEMON} {c}:.5 {LILAC}', 10),
        f'trainee in the survival show, {w}: still picture for Animation/Manage_member_backImg_Pdu_{k}',
    )

# ---- autograph session, festival -----------------------------------------------------------------------------------------------------
add(
    'ui/wreath_ribbon',
    120,
    230,
    path('M-50 -96Q0 -84 50 -96L46 104L24 88L0 108L-24 88L-46 104Z', f'v #FFFFFF {pale(PINK, .7)}', PINK, 5)
    + heart(0, -50, 44)
    + star(0, 10, 20)
    + star(0, 54, 14),
    'ribbon of a congratulation stand',
    (-60, -110, 120, 224),
)

# ---- props of the idol events -------------------------------------------------------------------------------------------------------
EVENT = [
    ('cigarette', 80, 60, lambda: icon('cigarette~', 0, 0, 90), 'cigarette on the old photo'),
    (
        'bat',
        70,
        190,
        lambda: g(
            path('M-5 80Q-8 84 0 84Q8 84 5 80L15 -50Q16 -84 0 -84Q-16 -84 -15 -50Z', 'h #C98A4D #FFE0B0:.3 #F0B56E:.6 #B87438')
            + rect(-6, 40, 12, 40, 4, '#5B4A8F')
            + path('M-6 48L6 54M-6 58L6 64M-6 68L6 74', 'none', '#FFFFFF@.6', 3),
            0,
            0,
            0.55,
            9,
        ),
        "the manager's bat",
    ),
    (
        'lunchboxes',
        260,
        210,
        lambda: icon('bento-box', 0, -14, 56)
        + ''.join(rect(-34, y, 68, 12, 4, c) + rect(-34, y, 68, 4, 2, '#FFFFFF@.45') for y, c in ((2, PINK), (14, LEMON), (26, MINT)))
        + line('M0 4V36', '#FFFFFF@.7', 5),
        'lunch boxes for the whole team',
    ),
    ('crutches', 150, 260, lambda: g(icon('crutch', 0, 0, 74, -45), -13, 0, 1, -7) + g(icon('crutch', 0, 0, 74, -45), 13, 0, 1, 7), "the manager's crutches"),
    ('crutch', 110, 260, lambda: icon('crutch', 0, 0, 76, -45), "the idol's crutch"),
    (
        'phone',
        90,
        130,
        lambda: rect(-30, -46, 60, 92, 12, '#4B3F73') + rect(-25, -40, 50, 80, 8, 'd #FFD3E5 #B79BFA:.5 #7CC7FF') + heart(0, -4, 30, '#FFFFFF'),
        'phone',
    ),
    ('letter', 140, 110, lambda: icon('envelope', 0, 0, 96) + icon('anger-symbol', 0, 2, 44), 'nasty letter'),
    ('cd', 150, 140, lambda: icon('optical-disk', 14, 4, 72) + sleeve(-16, 0, 0.95), 'album in its sleeve'),
    (
        'blanket',
        420,
        300,
        lambda: path('M-15 -31Q0 -25 15 -31Q25 -28 28 -10Q33 8 46 20Q52 35 38 35H-38Q-52 35 -46 20Q-33 8 -28 -10Q-25 -28 -15 -31Z', f'v {light(SKY, .55)} {light(SKY, .1)}', dark(SKY, 0.1), 0.7)
        + line('M-3 -20Q4 4 14 34M-25 2Q-24 18 -32 28M25 2Q25 16 33 26', dark(SKY, 0.05) + '@.45', 0.9)
        + line('M16 -31Q10 -20 -1 -15M-16 -31Q-8 -16 8 -8', '#FFFFFF', 5.5)
        + ''.join(star(x, y, 3.6, '#FFFFFF') for x, y in ((-19, -10), (20, -13), (-9, 5), (16, 7), (-20, 21), (0, 24), (24, 24), (-38, 27))),
        'blanket around the shoulders',
    ),
    ('mic', 100, 110, lambda: icon('microphone', 0, 0, 94), 'microphone'),
    (
        'hammer',
        150,
        150,
        lambda: g(
            rect(-6, -14, 12, 62, 6, vg(LEMON))
            + rect(-34, -40, 68, 34, 10, vg(CORAL))
            + ''.join(rect(x, -42, 10, 38, 5, '#FFFFFF@.75') for x in (-34, 24))
            + star(0, -23, 11),
            r=22,
        ),
        'squeaky toy hammer',
    ),
    (
        'desk',
        520,
        310,
        lambda: rect(-48, -14, 96, 9, 3, 'v #FFFFFF #E6D8F5')
        + path('M-44 -5H-34L-36 22H-42ZM44 -5H34L36 22H42Z', vg('#B58CF5'))
        + icon('memo~', -18, -21, 17)
        + icon('hot-beverage~', 22, -20, 13),
        'writing desk',
    ),
    ('ball', 110, 110, lambda: icon('baseball', 0, 0, 92), 'baseball'),
]
for k, w, h, f, t in EVENT:
    hh = 100 * h / max(w, h)
    ww = 100 * w / max(w, h)
    add(f'event/{k}', w, h, f(), f'event prop: {t}', (-ww / 2 * 1.04, -hh / 2 * 1.04, ww * 1.04, hh * 1.04))
add(
    'ui/new_year',
    200,
    200,
    g(gift(84, 60, '#F4516C', LEMON), 0, 44) + fireworks((-34, -36, 15, PINK), (2, -46, 12, SKY), (36, -34, 16, LEMON)),
    'new-year gift',
    (-56, -62, 112, 112),
)
add(
    'ui/valentine',
    220,
    200,
    path('M-50 -30Q-50 -50 -30 -50H30Q50 -50 50 -30V10Q50 30 30 30H-6L-24 46L-22 30H-30Q-50 30 -50 10Z', f'v #FFFFFF {pale(PINK, .7)}', PINK, 4)
    + icon('heart-with-ribbon', 0, -10, 58),
    'valentine bubble',
    (-56, -54, 112, 104),
)
