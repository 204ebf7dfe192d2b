"""Little scenes: schedule cards, sports, shows, casting methods, help topics."""
from .draw import *
from .book import add
from .marks import record, sleeve, sparks
from .food import can
from .gifts import gift, vg

W, H = 420, 280


def beams(cs, op=0.4):
    return ''.join(path(f'M{x} -10L{x + dx - 60} 240H{x + dx + 60}Z', f'v {c}@{op} {c}@0') for x, dx, c in cs)


def vign(c, inner, floor=None, back='', sky=None):
    """A rounded picture with soft light, a floor and a white rim."""
    f = floor or light(c, 0.25)
    return clip(
        rect(3, 3, W - 6, H - 6, 41),
        rect(0, 0, W, H, 0, sky or f'v {pale(c, .72)} {pale(c, .35)}')
        + oval(210, 120, 210, 130, 'o #FFFFFF@.85 #FFFFFF@0')
        + back
        + path(f'M0 {H}V216Q210 186 420 216V{H}Z', f'v {light(f, .35)} {f}')
        + inner,
    ) + rect(5, 5, W - 10, H - 10, 39, 'none', '#FFFFFF', 10)


def ic(name, x, y, s, r=0, sh=True, **k):
    return (shadow(x, y + s * 0.46, s * 0.36, s * 0.05, 0.3) if sh else '') + icon(name, x, y, s, r, **k)


def note(x, y, s, r=0, **k):
    return icon('musical-note~', x, y, s, r, **k)


def bunting(y, cols=(PINK, LEMON, SKY, MINT, LILAC)):
    return path(f'M0 {y}Q105 {y+44} 210 {y+8}T420 {y}', 'none', '#FFFFFF', 4) + ''.join(
        path(f'M{x-14} {n(y + (26 if i in (1,2,6,5) else 16) - (6 if i == 4 else 0))}h28l-14 30Z', cols[i % 5]) for i, x in enumerate(range(30, 420, 52))
    )


def curtain(c):
    return (
        path('M0 0H96Q84 130 30 230H0ZM420 0H324Q336 130 390 230H420Z', f'h {dark(c, .1)} {light(c, .2)}:.5 {c}')
        + path('M30 0Q32 110 8 200M62 0Q58 120 24 210M390 0Q388 110 412 200M358 0Q362 120 396 210', 'none', f'{dark(c, .35)}@.45', 4)
        + path('M0 0H420V24Q385 48 350 24Q315 48 280 24Q245 48 210 24Q175 48 140 24Q105 48 70 24Q35 48 0 24Z', vg(c))
    )


def fireworks(*p):
    return ''.join(
        path(
            ' '.join(
                f'M{n(x + math.sin(i*.628)*r*.35)} {n(y - math.cos(i*.628)*r*.35)}L{n(x + math.sin(i*.628)*r)} {n(y - math.cos(i*.628)*r)}' for i in range(10)
            ),
            'none',
            c,
            r * 0.11,
        )
        + dot(x, y, r * 0.12, '#FFFFFF')
        for x, y, r, c in p
    )


def stage(c, y=196):
    return (
        path(f'M70 {y}H350L374 {y+26}H46Z', f'v #FFFFFF {pale(c, .6)}')
        + rect(46, y + 26, 328, 20, 5, vg(c))
        + ''.join(dot(64 + i * 32.6, y + 36, 5, '#FFF6C8') for i in range(10))
    )


def city(y, c='#B9A8EA'):
    R = random.Random(4)
    return ''.join(rect(x, y - h, 38, h + 20, 5, f'v {light(c, .2)} {light(c, .55)}') for x, h in ((i * 42 - 4, R.randint(40, 110)) for i in range(11)))


BAND = [
    (
        '1',
        'Festival_S',
        'Small Festival',
        MINT,
        lambda: vign(
            MINT,
            stage(PINK) + ic('microphone', 210, 130, 92, -14) + note(120, 120, 44) + note(300, 108, 50),
            back=bunting(16) + icon('deciduous-tree~', 44, 162, 92) + icon('deciduous-tree~', 380, 162, 92),
        ),
    ),
    (
        '2',
        'WApp',
        'Live Stream',
        '#FF7DB0',
        lambda: vign(
            '#FF7DB0',
            rect(146, 26, 128, 214, 22, '#4B3F73')
            + rect(155, 37, 110, 192, 15, 'd #FFD3E5 #CDB8FA:.6 #A9D8FF')
            + star(210, 112, 42)
            + rect(168, 50, 62, 24, 12, CORAL)
            + word('LIVE', 199, 62, 14, '#FFFFFF', None, 22)
            + ''.join(heart(x, y, s) for x, y, s in ((248, 190, 24), (236, 158, 18), (320, 150, 46), (352, 88, 32), (92, 96, 40), (60, 168, 28))),
        ),
    ),
    (
        '3',
        'Fan_meeting',
        'Fan Meeting',
        PINK,
        lambda: vign(
            PINK,
            stage(LILAC, 150)
            + ic('two-hearts', 210, 92, 104, sh=False)
            + ''.join(
                path(f'M{x} 290L{x} {y}', 'none', '#FFFFFF', 9) + heart(x, y - 14, 48, c)
                for x, y, c in ((62, 226, PINK), (136, 244, LILAC), (210, 232, '#FF9A4D'), (284, 244, MINT), (358, 226, PINK))
            ),
            back=bunting(14),
        ),
    ),
    (
        '4',
        'Autograph_session',
        'Autograph Session',
        '#5B8DF5',
        lambda: vign(
            '#5B8DF5',
            rect(36, 186, 348, 104, 18, 'v #FFFFFF #E6DBFA')
            + path('M36 222Q64 248 94 222Q122 248 152 222Q180 248 210 222Q238 248 268 222Q296 248 326 222Q354 248 384 222V204H36Z', pale(PINK, 0.4))
            + g(
                rect(-46, -56, 92, 112, 9, '#FFFFFF') + path('M-28 16Q-18 -34 -4 -6T14 -10T30 -20M-26 30H24', 'none', '#5B6BF0', 7) + heart(20, -34, 22),
                172,
                132,
                1.05,
                -6,
            )
            + icon('fountain-pen', 264, 142, 82)
            + g(gift(60, 44, '#FFB0CC', LILAC), 336, 188),
        ),
    ),
    (
        '5',
        'FcountDwon',
        'Countdown Stage',
        LILAC,
        lambda: vign(
            LILAC,
            stage(SKY)
            + word('3', 96, 128, 74, '#FFFFFF', PINK, 22, ew=10)
            + word('2', 206, 118, 96, '#FFFFFF', '#FF9A4D', 22, ew=10)
            + word('1', 318, 106, 120, '#FFFFFF', LEMON, 22, ew=10),
            '#6B55C8',
            beams(((60, 40, '#FFD3F0'), (210, 0, '#FFFFFF'), (360, -40, '#A9E6FF')), 0.55),
            'v #6F5BD8 #A58BF2',
        ),
    ),
    (
        '6',
        'visible_radio',
        'Radio on Camera',
        '#3FCFB2',
        lambda: vign(
            '#3FCFB2',
            rect(62, 40, 296, 132, 18, 'd #E9FBFF #C3E6F7', '#FFFFFF', 9)
            + ic('studio-microphone', 178, 138, 118)
            + icon('video-camera', 304, 92, 98)
            + rect(40, 196, 340, 84, 18, 'v #FFFFFF #D6F0E8'),
        ),
    ),
    (
        '7',
        'Festival_M',
        'City Festival',
        '#FF9A5C',
        lambda: vign(
            '#FF9A5C',
            stage(CORAL) + ic('circus-tent', 204, 118, 148, sh=False),
            '#B58CF5',
            city(210, '#D9A0D8') + fireworks((70, 70, 38, '#FFFFFF'), (346, 58, 46, '#FFF0A8')),
            'v #FFB98A #FFDCC8',
        ),
    ),
    (
        '8',
        'first_pitch',
        'First Pitch',
        '#57C77B',
        lambda: vign(
            '#57C77B',
            path('M210 206L330 246L210 300L90 246Z', '#E8B27A')
            + path('M210 206L330 246M210 206L90 246', 'none', '#FFFFFF', 5)
            + path('M96 40Q190 20 250 92', 'none', '#FFFFFF@.8', 9, more='stroke-dasharray="3 22"')
            + ic('baseball', 282, 126, 104, sh=False),
            '#6CCB7C',
            path('M0 130Q210 74 420 130V220H0Z', 'v #9D8BE0 #C3B3F2')
            + ''.join(dot(16 + i * 26, 142 + (i % 3) * 14 - abs(i - 7.5) * -1.5, 7, (PINK, LEMON, '#FFFFFF', SKY)[i % 4]) for i in range(16)),
            'v #9BD8FF #E9F7FF',
        ),
    ),
    (
        '9',
        'Radio',
        'Radio Show',
        '#FFB62E',
        lambda: vign('#FFB62E', ic('radio^', 196, 136, 170) + icon('headphone~', 326, 176, 88) + note(72, 92, 50, -10) + note(352, 74, 42, 8)),
    ),
    (
        '10',
        'Knowing_sis',
        'Talk Show',
        '#F47AA8',
        lambda: vign(
            '#F47AA8',
            rect(70, 148, 280, 74, 26, vg('#F4A83C'))
            + rect(96, 112, 228, 72, 24, vg('#FFC35C'))
            + rect(52, 142, 52, 84, 22, vg('#F4A83C'))
            + rect(316, 142, 52, 84, 22, vg('#F4A83C'))
            + icon('speech-balloon~', 136, 76, 96)
            + icon('speech-balloon~', 290, 70, 86, flip=True, to='#FFB3D2')
            + word('!', 292, 66, 34, PINK, None, 26)
            + ''.join(dot(x, 70, 6, '#8B6CFF') for x in (114, 136, 158)),
        ),
    ),
    (
        '11',
        'Beverage_CF',
        'Soft Drink Ad',
        '#4DC8F5',
        lambda: vign(
            '#4DC8F5',
            oval(210, 222, 110, 20, '#FFFFFF')
            + path(
                'M110 216Q100 150 132 176Q128 110 166 150Q168 92 210 132Q252 92 254 150Q292 110 288 176Q320 150 310 216Q210 244 110 216Z',
                'v #FFFFFF@.9 #9FE4FF@.75',
            )
            + g(can(PINK, '#FFFFFF', heart(0, 0, 24, PINK)), 210, 222, 2)
            + icon('lemon', 92, 196, 66)
            + icon('strawberry~', 330, 194, 66),
        ),
    ),
    (
        '12',
        'Drama_shooting',
        'Drama Shoot',
        '#B58CF5',
        lambda: vign(
            '#B58CF5',
            ic('clapper-board', 150, 146, 132) + icon('performing-arts', 288, 130, 132),
            back=path('M290 0V-4M210 -10', 'none') + ''.join(path(f'M{x} 0Q{x+4} 60 {x} 100', 'none', '#FFFFFF@.5', 14) for x in range(20, 420, 54)),
        ),
    ),
    (
        '13',
        'Audiostar',
        'Audition Show',
        CORAL,
        lambda: vign(
            CORAL,
            stage(LEMON) + ic('studio-microphone', 210, 120, 138, sh=False) + star(112, 96, 25) + star(308, 96, 25) + star(136, 156, 16) + star(284, 156, 16),
            '#8E3A7E',
            curtain('#E0406E'),
            'v #FFD3A8 #FFF0D8',
        ),
    ),
    (
        '14',
        'Cinematography',
        'Movie Shoot',
        '#6C8CF5',
        lambda: vign(
            '#6C8CF5',
            path('M0 34H420V100H0Z', '#453A7A')
            + ''.join(rect(14 + i * 48, 40, 22, 10, 4, '#FFFFFF@.85') + rect(14 + i * 48, 84, 22, 10, 4, '#FFFFFF@.85') for i in range(9))
            + ic('movie-camera', 210, 152, 160),
        ),
    ),
    (
        '16',
        'Mobile_phone_CF',
        'Phone Ad',
        '#8B6CFF',
        lambda: vign(
            '#8B6CFF',
            g(
                rect(-62, -104, 124, 208, 24, '#453A7A')
                + rect(-52, -94, 104, 188, 16, 'd #FFB3D2 #B79BFA:.5 #7CC7FF')
                + star(0, -20, 38)
                + rect(-30, 52, 60, 18, 9, '#FFFFFF@.9'),
                210,
                136,
                0.98,
                10,
            )
            + sparks((106, 84, 26), (318, 72, 20), (330, 176, 26), (92, 184, 16)),
            back=rays(210, 130, 320, 12, '#FFFFFF', 0.28),
        ),
    ),
    (
        '17',
        'Running_woman',
        'Chase Show',
        '#FF8A4D',
        lambda: vign(
            '#FF8A4D',
            icon('running-shoe^', 186, 166, 138, -8)
            + icon('dashing-away~', 66, 188, 70)
            + line('M322 236V70', '#FFFFFF', 9)
            + path('M322 72L396 96L322 122Z', vg(CORAL)),
            '#7CCB6C',
            city(212, '#A9C9F5') + icon('cloud~', 92, 54, 76) + icon('cloud~', 236, 40, 56),
            'v #8FD3FF #E6F6FF',
        ),
    ),
    (
        '18',
        'University_f_F',
        'Fall Campus Fest',
        '#F2894B',
        lambda: vign(
            '#F2894B',
            ic('school^', 210, 132, 170, sh=False)
            + icon('maple-leaf~', 74, 96, 62, -24)
            + icon('maple-leaf~', 344, 84, 54, 22)
            + icon('maple-leaf~', 62, 220, 46, 14)
            + icon('maple-leaf~', 362, 214, 56, -12),
            '#E5A85C',
        ),
    ),
    (
        '19',
        'University_f_S',
        'Spring Campus Fest',
        '#FF9EC4',
        lambda: vign(
            '#FF9EC4',
            ic('school^', 210, 132, 170, sh=False)
            + ''.join(
                flower(x, y, r, c, '#FFE08A', 5, r)
                for x, y, r, c in (
                    (70, 92, 30, '#FF8DBB'),
                    (350, 84, 27, '#FFB0CE'),
                    (58, 220, 22, '#FFB0CE'),
                    (366, 216, 28, '#FF8DBB'),
                    (112, 50, 16, '#FFFFFF'),
                    (306, 44, 17, '#FFFFFF'),
                )
            ),
            '#8FD68C',
        ),
    ),
    (
        '15',
        'Festival_L',
        'Grand Festival',
        '#5B6BF0',
        lambda: vign(
            '#5B6BF0',
            ic('stadium^', 210, 156, 184, sh=False),
            '#6B55C8',
            fireworks((84, 76, 52, '#FF9EC4'), (210, 44, 40, '#FFE27A'), (340, 80, 56, '#8FE3FF')),
            'v #4A3FA8 #9C86EE',
        ),
    ),
    (
        '34',
        'AwardCeremonyMC_s',
        'Award Show MC',
        '#E9B95B',
        lambda: vign(
            '#E9B95B',
            path('M168 200H252L306 290H114Z', vg('#E0406E'))
            + ic('trophy', 210, 122, 142, sh=False)
            + icon('microphone', 326, 172, 74, 10)
            + sparks((104, 70, 22), (314, 62, 18), (86, 164, 14)),
            '#A86BD8',
            rays(210, 110, 320, 14, '#FFFFFF', 0.35),
        ),
    ),
]
for i, name, t, c, f in BAND:
    add(f'schedule/card_{name}', W, H, f(), f'schedule card: {t} (id {i})')

# ---- sports day, shows, help, casting ------------------------------------------------------------------------------------
lanes = lambda c: ''.join(path(f'M{x} 280L{210 + (x-210)*.45} 206', 'none', '#FFFFFF', 5) for x in (-60, 48, 156, 264, 372, 480))
SPORT = [
    (
        'sprint',
        '#F0764F',
        lambda: vign('#F0764F', lanes(0) + icon('running-shoe^', 208, 148, 150, -8) + icon('dashing-away~', 74, 176, 72), '#E8704A', sky='v #9FD8FF #E9F7FF'),
    ),
    ('archery', '#57C77B', lambda: vign('#57C77B', icon('bullseye', 264, 122, 150) + icon('bow-and-arrow', 120, 150, 124), '#6CCB7C', sky='v #9FD8FF #E9F7FF')),
    (
        'hurdles',
        '#5B8DF5',
        lambda: vign(
            '#5B8DF5',
            lanes(0)
            + ''.join(
                line(f'M{x} {y}V{y+62*s}M{x+120*s} {y}V{y+62*s}', '#8F86B4', 8 * s)
                + rect(x - 8, y - 6, 120 * s + 16, 26 * s, 6, '#FFFFFF')
                + ''.join(rect(x - 8 + (i * 2 + 0.5) * (120 * s + 16) / 7, y - 6, (120 * s + 16) / 7, 26 * s, 0, CORAL) for i in range(3))
                for x, y, s in ((236, 128, 0.8), (70, 144, 1.25))
            ),
            '#6C9CF0',
            sky='v #FFD9B8 #FFF3E6',
        ),
    ),
    (
        'wrestling',
        '#B58CF5',
        lambda: vign(
            '#B58CF5',
            oval(210, 232, 176, 34, vg('#FFC23D'))
            + oval(210, 228, 150, 26, vg('#FF9A5C'))
            + icon('flexed-biceps', 128, 138, 116)
            + icon('flexed-biceps', 292, 138, 116, flip=True)
            + word('VS', 210, 96, 52, '#FFFFFF', CORAL, 24, ew=10),
        ),
    ),
]
for k, (w, c, f) in enumerate(SPORT):
    add(f'ui/sport_{k}', W, H, f(), f'sports day: {w}')


def domino(x, y, s, c):
    return g(
        path(
            'M-84 -18Q-88 -58 -44 -50Q-16 -46 0 -30Q16 -46 44 -50Q88 -58 84 -18Q78 30 40 28Q14 26 0 4Q-14 26 -40 28Q-78 30 -84 -18Z',
            f'd {light(c, .4)} {c}:.6 {dark(c, .2)}',
            LEMON,
            6,
        )
        + path('M-58 -12Q-44 -30 -22 -12Q-38 4 -58 -12ZM58 -12Q44 -30 22 -12Q38 4 58 -12Z', '#43305F')
        + star(0, -46, 15),
        x,
        y,
        s,
    )


SHOW = [
    (
        'survival',
        'survival audition show',
        lambda: vign(
            PINK,
            stage(LEMON) + star(210, 110, 64) + icon('crown~', 210, 38, 78) + star(96, 132, 26, '#7CC7FF') + star(324, 132, 26, '#FF9EC4'),
            '#B55AC8',
            beams(((50, 70, '#FFFFFF'), (370, -70, '#FFFFFF')), 0.7),
        ),
    ),
    (
        'mask',
        'masked-singer show',
        lambda: vign(
            LILAC, stage(PINK) + domino(210, 104, 1.35, '#8B6CFF') + icon('microphone', 320, 168, 78, 8) + note(84, 96, 44), '#6B4FC8', curtain('#7C5BE0')
        ),
    ),
    (
        'fashion',
        'fashion show',
        lambda: vign(
            '#FF9A5C',
            path('M150 186H270L330 290H90Z', 'v #FFFFFF #FFE0EC')
            + icon('dress', 210, 116, 140)
            + icon('high-heeled-shoe~', 90, 190, 66)
            + icon('handbag~', 334, 188, 66),
            '#F48BB5',
            ''.join(dot(30 + i * 40, 26, 9, '#FFF6C8') for i in range(10)),
        ),
    ),
]
for k, (w, t, f) in enumerate(SHOW):
    add(f'ui/show_{w}', W, H, f(), f'station: {t}')
add('ui/mask', 200, 130, domino(0, 12, 0.55, LILAC), 'mask of the masked singer', (-50, -32, 100, 65))
HELP = [
    ('0', 'album production', lambda: vign(SKY, record(262, 140, 84) + sleeve(160, 146, 2.1))),
    ('1', 'schedule', lambda: vign(MINT, ic('spiral-calendar', 210, 138, 170, sh=False))),
    (
        '2',
        'concert',
        lambda: vign(CORAL, stage(LILAC) + ic('microphone', 210, 116, 132, sh=False), '#8B5AC8', beams(((60, 60, '#FFFFFF'), (360, -60, '#FFFFFF')), 0.7)),
    ),
    ('3', 'anything else', lambda: vign(LEMON, icon('light-bulb', 210, 134, 156) + sparks((110, 80, 20), (312, 74, 24)))),
]
for k, w, f in HELP:
    add(f'ui/help_{k}', W, H, f(), f'help topic {k}: {w}')


def finder(x, y, w, h, k=34):
    """The corners of a camera's picture, and the dot that says that it runs."""
    r, b = x + w, y + h
    return line(f'M{x} {y + k}V{y}H{x + k}M{r - k} {y}H{r}V{y + k}M{r} {b - k}V{b}H{r - k}M{x + k} {b}H{x}V{b - k}', '#FFFFFF', 9) + dot(
        x + 26, y + 26, 9, CORAL
    )


def globe(x, y, s):
    return icon('globe-showing-asia-australia', x, y, s)


CAST = [
    (
        'online',
        'Online Casting',
        lambda: vign(SKY, icon('laptop', 206, 146, 184) + star(206, 112, 26) + heart(326, 76, 38) + icon('magnifying-glass-tilted-left', 318, 172, 80)),
    ),
    (
        'street',
        'Street Casting',
        lambda: vign(
            '#FF9EC4',
            line('M96 250V92', '#8F86B4', 10)
            + rect(52, 54, 92, 46, 10, vg(MINT))
            + star(98, 77, 15, '#FFFFFF')
            + icon('identification-card', 236, 138, 142, -6)
            + sparks((340, 70, 22)),
            '#D6C9EE',
            city(214, '#F2A9C8'),
        ),
    ),
    (
        'local',
        'Local Audition',
        lambda: vign(LEMON, stage(CORAL) + icon('microphone', 210, 122, 118) + icon('ticket', 102, 128, 76, -12) + icon('ticket', 320, 128, 76, 12)),
    ),
    (
        'world',
        'World Audition',
        lambda: vign('#5B6BF0', globe(210, 140, 176) + icon('airplane', 334, 74, 76) + star(92, 90, 22) + star(112, 196, 15) + star(330, 190, 18)),
    ),
    (
        'scout',
        'Trainee Scout',
        lambda: vign(LILAC, icon('briefcase', 128, 172, 108) + icon('sparkling-heart^', 282, 120, 118) + icon('handshake~', 210, 206, 84)),
    ),
    (
        'fancam',
        'Fan Cam Casting',
        lambda: vign(
            MINT,
            stage(PINK) + icon('video-camera', 322, 150, 112) + heart(322, 70, 34) + finder(34, 30, 200, 196),
            None,
            beams(((40, 60, '#FFFFFF'), (230, -60, '#FFFFFF')), 0.6),
        ),
    ),
]
for w, t, f in CAST:
    add(f'ui/cast_{w}', W, H, f(), f'casting: {t}')
