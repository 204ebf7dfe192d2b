"""Landscape pictures: the 22 endings (540 x 390) and the backgrounds of the event popup (436 x 280)."""
from .things import *
from .book import add, ITEMS
from .weekly import rocket, stands
from .concert import planet

EW, EH, FL = 540, 390, 186  # the floor begins at FL; a seat at y 0 is 202 from the top


def ground(d, kind='asphalt', paint=None, mark=None, y=FL, h=None):
    floor(d, y, kind, paint, mark, h=(h or EH - y), spread=0.5)


def town(d, kind='day', y=FL, cols=('#FFD0DF', '#FFE3A6', '#C9E3FF', '#D9CBF9', '#C9EFDD'), shops=(PINK, '#FFB35C', SKY, LILAC, MINT), seed=1, lit=None):
    night = kind in ('night', 'dusk')
    sky(d, kind, y + 10, clouds=3, stars=30 if kind == 'night' else 0, sun=(452, 40, 17), seed=seed)
    skyline(d, y, 0, W, 50, 130, ('#8F86D8', '#C9B0EC') if night else ('#C3C0F6', '#E9E0FC'), seed, '#FFF2B8' if night else '#FFFFFF')
    for i, x in enumerate((54, 166, 274, 380, 488)):
        house(
            d,
            x,
            y + 6,
            104,
            (158, 128, 168, 134, 160)[i],
            cols[i],
            roof=('flat', 'gable', 'flat', 'round', 'flat')[i],
            shop=shops[i],
            lit=0.75 if night else 0.1,
            seed=seed + i,
            cols=3,
            floors=2,
        )


def page(d, x, y, w, h, c=LILAC):
    """A browser page."""
    d.rect(x + 5, y + 8, w, h, '#6A4A8A@.12', 16)
    d.rect(x, y, w, h, '#FFFFFF', 16, line(c), 2)
    d.path(f'M{x} {y+34}V{y+16}q0 -16 16 -16H{x+w-16}q16 0 16 16V{y+34}Z', vert(c))
    d.dots([(x + 18 + i * 16, y + 17, 5) for i in range(3)], '#FFFFFF', op=0.9)
    d.rect(x + 70, y + 9, w - 88, 16, '#FFFFFF@.75', 8)


def lens(d, x, y, r, c='#8B6CFF'):
    d.dot(x, y, r, '#FFFFFF@.5', c, r * 0.28)
    d.path(f'M{x+r*.75} {y+r*.75}L{x+r*1.6} {y+r*1.6}', 'none', c, r * 0.36)


def smallstage(d, kind, banner, trees=True, seed=1):
    sky(d, kind, FL + 10, clouds=4, sun=(80, 40, 16), seed=seed)
    if kind == 'day':
        d.path(f'M0 {FL-20}Q140 {FL-80} 280 {FL-30}T540 {FL-40}V{FL+10}H0Z', 'v #B6E3C4 #D3F1CE')
    else:
        skyline(d, FL, 0, W, 60, 140, ('#B7A6EC', '#E9CBEF'), seed, '#FFF2C4')
    if trees:
        [d.part('tree', x, FL + 14, 0.75, a=a) for x, a in ((26, '#7BCF93'), (514, '#F7A8C4'))]
    ground(d, 'grass' if kind == 'day' else 'asphalt')
    d.rect(92, 34, 356, 158, f'v {pale(banner, .55)} #FFFFFF', 10, line(banner), 2)
    d.path(heart(270, 108, 74), banner, op=0.35)
    [d.path(heart(x, y, 24), banner, op=0.4) for x, y in ((160, 74), (380, 78), (190, 146), (352, 148))]
    d.rect(110, 16, 320, 30, vert(banner), 15, line(banner), 2)
    d.dots([(130 + i * 31, 31, 3.6) for i in range(10)], '#FFFBE0')
    platform(d, 246, 20, 46, 448, '#EADFFB', dark(banner), 58, True, 34)
    d.part('speaker', 66, 244, 0.62)
    d.part('speaker', 474, 244, 0.62)


def e0(d):
    town(d, 'night', seed=3)
    d.rect(0, FL, W, 60, 'v #A99ADB #C3B5EA')
    d.rect(0, FL + 58, W, 6, '#D9CCF3')
    d.rect(0, FL + 64, W, EH, 'v #8F82CC #B3A6E2')
    d.boxes([(20 + i * 92, 330, 50, 7) for i in range(6)], '#FFFFFF', op=0.7)
    [d.part('streetlamp', x, FL + 60, 0.62) for x in (100, 440)]


def e1(d):
    d.rect(0, 0, W, EH, 'v #E9DFFB #F9E9F3')
    page(d, 26, 26, 330, 300)
    d.rect(52, 84, 278, 36, '#F3ECFD', 18, line(LILAC), 1.5)
    lens(d, 74, 100, 8)
    d.dot(190, 196, 46, '#F3ECFD')
    lens(d, 184, 190, 22, '#B9A3E8')
    d.path('M176 184l16 14M192 184l-16 14', 'none', '#B9A3E8', 5)
    d.ell(430, 346, 100, 20, '#FFFFFF@.8')


def e2(d):
    d.rect(0, 0, W, EH, 'v #DFE9FF #F6EAF6')
    page(d, 26, 26, 330, 300, SKY)
    d.rect(52, 84, 278, 30, '#EAF4FF', 15, line(SKY), 1.5)
    lens(d, 72, 98, 7, '#5B9BF0')
    d.rect(52, 130, 104, 76, 'v #D9D3E2 #EFEAF3', 8)
    d.path(heart(104, 168, 32), '#FFFFFF')
    d.boxes([(172, 134 + i * 18, 150 - (i % 3) * 26, 8) for i in range(4)], '#C9D9F0')
    d.boxes([(52, 226 + i * 20, 270 - i * 34, 8) for i in range(4)], '#DDE6F5')
    d.ell(430, 346, 100, 20, '#FFFFFF@.8')


def hear(kind, cols, seed, cafe=False):
    def f(d):
        town(d, kind, seed=seed, cols=cols)
        d.rect(0, FL, W, EH, 'v #E6DDF3 #F6F0FB')
        d.lines([(0, FL + 40, W, FL + 40), (0, FL + 100, W, FL + 100)], '#D5C6E8', 2)
        d.part('speaker', 270, FL + 22, 0.66, a='#8B6CFF')
        [note(d, x, y, s, c) for x, y, s, c in ((226, 96, 26, '#FF8DBB'), (318, 74, 32, '#8B6CFF'), (352, 126, 22, '#FFB35C'), (190, 140, 20, '#5BB8F0'))]
        if cafe:
            [(table(d, x, 330, 76, 34, '#FFFFFF', CORAL, 10, False), d.part('cup', x, 294, 0.6)) for x in (70, 470)]

    return f


def e9(d):
    town(d, 'day', seed=12)
    d.rect(0, FL, W, EH, 'v #E6DDF3 #F6F0FB')
    d.lines([(i * 60, FL, (i - 4.5) * 100 + 270, EH) for i in range(10)], '#D9CCEB', 2)
    d.part('streetlamp', 30, FL + 40, 0.66)
    d.part('bench', 480, FL + 44, 0.66)


def e10(d):
    d.rect(0, 0, W, EH, 'v #D9CBF8 #F6E3F4')
    screen(d, 110, 26, 320, 140, 'waves', a='#A9B9FF', b='#FFB3D6', soft=0.35)
    truss(d, -4, 4, 548, 14, '#9B8FD2')
    lights(d, 24, [50, 150, 390, 490], length=210, op=0.35, s=0.62)
    ground(d, 'stage')
    rug(d, 270, 250, 230, 52, '#F3DFFB')
    d.part('camera', 40, 372, 0.86)
    d.part('camera', 500, 372, 0.86, flip=True)


def e11(d):
    d.rect(0, 0, W, EH, 'v #9F92E4 #E3C6F6')
    screen(d, 84, 22, 372, 150, 'rays', a='#B6A2FF', b='#FFB3D8', soft=0.45)
    [d.rect(x, 30, 18, 150, f'v {c} #FFFFFF@.6', 7) for x, c in ((20, PINK), (46, SKY), (476, LEMON), (502, MINT))]
    truss(d, -4, 2, 548, 14, '#7F74C8')
    lights(d, 22, [36, 130, 224, 316, 410, 504], length=230, op=0.35, s=0.6)
    ground(d, 'stage')
    platform(d, 268, 22, 0, W, '#E6DAFE', '#9079DC', 8, True, 0)
    d.rect(0, 290, W, 100, 'v #9D8AD8 #BFAFEA')
    crowd(d, 336, 20, 2, tone='#7466BE', sticks=0.7, seed=4)


def e12(d):
    wall(d, FL, 'v #DFF3EC #F2FBF6', 'stripes', 0.5)
    d.rect(60, 22, 420, 150, 'd #DDF1FF #BFE0F8:.5 #E9F7FF', 6, '#FFFFFF', 5)
    d.path('M90 172L150 22h40L130 172ZM330 172L390 22h16L346 172Z', '#FFFFFF', op=0.5)
    d.path('M40 132H500', 'none', '#D9A36C', 6)
    ground(d, 'wood')
    d.part('micstand', 270, 330, 0.8)
    d.part('speaker', 40, 240, 0.6)
    d.part('plant', 500, 250, 0.6)


def e13(d):
    sky(d, 'day', FL, clouds=3, seed=8)
    skyline(d, FL, 0, W, 40, 110, seed=5)
    house(d, 300, FL + 8, 420, 168, '#FFD0DF', shop=PINK, floors=1, cols=8, seed=3)
    [d.part('record', x, 52, 0.5, a=a) for x, a in ((140, '#FFCB57'), (460, '#D5DAEC'))]
    d.dot(300, 50, 30, '#5B5190', '#FFFFFF', 4)
    d.dot(300, 50, 10, '#FFD56B')
    d.rect(0, FL, W, EH, 'v #E6DDF3 #F6F0FB')
    d.path('M20 246H520M20 318H520', 'none', '#FF9EC4', 4)
    d.path(' '.join(f'M{30 + i*80} {226 + 72*j}v26' for i in range(7) for j in (0, 1)), 'none', '#F2BF5C', 6)


def e14(d):
    d.rect(0, 0, W, EH, 'v #FFE3EE #F3E7FF')
    page(d, 30, 18, 480, 212, PINK)
    for i in range(4):
        y = 64 + i * 40
        d.rect(52, y, 436, 32, ('#FFF3C9', '#F3ECFD', '#F3ECFD', '#F3ECFD')[i], 12)
        d.dot(72, y + 16, 11, ('#FFC23D', '#C9CDE3', '#E3A878', '#E3DAF3')[i])
        d.rect(94, y + 6, 21, 21, vert(CANDY[i]), 5)
        d.rect(126, y + 9, 150 - i * 20, 6, '#B9A3D8', 3)
        d.rect(126, y + 19, 100 - i * 12, 5, '#DCCDEE', 2.5)
        d.path(f'M450 {y+21}l9 -11l9 11Z', '#27C08A') if i < 2 else d.rect(452, y + 14, 15, 4, '#C9BCE0', 2)
    d.ell(360, 350, 170, 26, '#FFFFFF@.85')


def e15(d):
    town(d, 'pink', seed=21)
    d.rect(0, FL, W, EH, 'v #F0DFF3 #FBF1FA')
    d.part('camera', 60, 372, 0.9)
    d.part('balloons', 480, 260, 0.9)
    d.part('flowerstand', 420, 260, 0.6)


def e16(d):
    d.rect(0, 0, W, EH, 'v #3F3788 #6A56B5:.6 #8F78D0')
    [d.dot(x, 190, 120, f'r {c}@.5 {c}@0') for x, c in ((80, PINK), (206, SKY), (334, LEMON), (460, MINT))]
    r = random.Random(3)
    d.dots([(r.uniform(0, W), r.uniform(0, 300), r.choice([1.5, 2.5, 3.5])) for _ in range(70)], '#FFFFFF', op=0.5)
    crowd(d, 330, 22, 2, tone='#332C74', sticks=0.5, seed=9)


def e17(d):
    sky(d, 'night', 120, stars=30, seed=5)
    stands(d, 60, 186, 5, colours=('#8F86D8', '#A79BE6'), curve=20)
    r = random.Random(7)
    [d.dots([(r.uniform(0, W), 74 + j * 25 + r.uniform(-4, 8), 3) for _ in range(46)], light(c)) for j, c in enumerate((PINK, SKY, LEMON, MINT, WHITE))]
    [rocket(d, x, y, q, c, i) for i, (x, y, q, c) in enumerate(((80, 44, 30, '#FFB3D2'), (300, 34, 26, '#FFE28A'), (470, 46, 32, '#9FE0FF')))]
    ground(d, 'stage', 'v #C9B8F6 #EADFFE')
    platform(d, 276, 22, 0, W, '#E6DAFE', '#8B7BE0', 6, True, 0)
    d.rect(0, 298, W, 92, 'v #7D6FCC #9F90DC')


def e18(d):
    d.rect(0, 0, W, 170, 'v #F3E3FA #FFF1F6')
    [
        d.poly(star(40 + i * 66, 34 + j * 50, 12), '#E9D3F6') if (i + j) % 2 else d.path(heart(40 + i * 66, 34 + j * 50, 22), '#FFD3E3')
        for i in range(8)
        for j in range(3)
    ]
    d.rect(0, 150, W, 10, '#FFFFFF')
    d.rect(0, 156, W, EH, 'v #F0567F #FF8FAA')
    [d.path(f'M{x} {FL+14}V{FL-34}', 'none', '#F2C968', 6) for x in (20, 130, 410, 520)]
    d.path(f'M20 {FL-30}Q75 {FL} 130 {FL-30}M410 {FL-30}Q465 {FL} 520 {FL-30}', 'none', '#FFE3A6', 6)
    d.path('M0 300H540', 'none', '#FFD98A', 5)


def e19(d):
    d.rect(0, 0, W, EH, 'v #CDBDF6 #F0E0FA')
    d.rect(60, 18, 420, 170, 'v #FFFFFF #F6ECFD', 14, line(LILAC), 2)
    [d.poly(star(100 + i * 57, 50 + j * 48, 10), '#D9C6F7') for i in range(7) for j in range(3) if (i + j) % 2]
    ground(d, 'carpet', 'v #B9A3EC #D9C9F8', '#A68CE0')
    [
        (
            d.dot(x, 330, 24, vert('#5B5482'), line(LILAC), 2),
            d.dot(x, 330, 14, '#9FE7FF', '#FFFFFF', 3),
            d.rect(x - 30, 348, 60, 46, vert('#5B5482'), 8),
            d.rect(x + 10, 300, 18, 12, '#FFFFFF', 3),
        )
        for x in (50, 160, 270, 380, 490)
    ]


def e20(d):
    sky(d, 'space', FL + 10, stars=60, seed=3)
    planet(d, 270, 120, 108, '#8FC8F5')
    d.path('M200 80q40 -46 90 -24q24 24 -14 42q-18 40 -52 20ZM300 140q44 -18 64 10q-10 40 -50 34Z', '#A5E3AE', op=0.9)
    ground(d, 'stage', 'v #CDBDFB #F0E8FF')
    platform(d, 270, 22, 0, W, '#E6DAFE', '#8B7BE0', 6, True, 0)
    d.rect(0, 292, W, 98, 'v #6A5BC0 #8B7CD6')
    crowd(d, 340, 18, 2, tone='#54489E', sticks=0.7, seed=5)


def e21(d):
    sky(d, 'pink', FL + 20, sun=(270, 110, 60), clouds=3, seed=2)
    d.path(f'M0 {FL}Q140 {FL-50} 270 {FL-20}T540 {FL-30}V{FL+30}H0Z', 'v #BDE6C9 #D7F2D2')
    floor(d, FL, 'grass', h=EH - FL)
    d.rect(196, 236, 148, 74, vert('#F6EEFB'), 6, line(LILAC), 2.2)
    d.rect(182, 300, 176, 20, vert('#EADFF6'), 6, line(LILAC), 2)
    d.rect(216, 254, 108, 36, 'd #FFF0B5 #FFCB57 #E99A35', 6, '#C98A2E', 1.6)
    g = 'd #FFF0B5 #FFCB57:.5 #E99A35'
    e = '#C98A2E'
    d.path('M300 156L330 116', 'none', e, 16)
    d.path('M300 156L330 116', 'none', '#F5B94C', 11)
    d.path('M242 150L226 186', 'none', e, 15)
    d.path('M242 150L226 186', 'none', '#F5B94C', 10)
    d.path('M252 140H288L322 236H218Z', g, e, 2.2)
    d.path('M228 208Q270 222 312 208', 'none', '#FFF0B5', 4)
    d.path('M236 112Q228 66 270 64Q312 66 304 112L312 142Q290 150 286 130H254Q250 150 228 142Z', 'd #F5C45C #D9902F', e, 2.2)
    d.dot(270, 108, 27, g, e, 2)
    d.path('M244 104Q256 84 270 92Q288 82 296 104Q290 76 270 76Q250 76 244 104Z', '#E3A23C', e, 1.6)
    d.path('M260 110q4 -5 8 0M274 110q4 -5 8 0M264 119q7 6 13 0', 'none', e, 2)
    d.poly(star(338, 104, 19), vert('#FFE08A'), e, 2)
    [d.part('tree', x, FL + 60, 0.8, a='#F7A8C4') for x in (40, 500)]
    [d.part('vase', x, 344, 0.5) for x in (176, 364)]
    confetti(d, 0, 10, W, 200, 30, ['#FFC3DA', '#FFFFFF'], 4, 8)


PAST = ('#FFD0DF', '#FFE3A6', '#C9E3FF', '#D9CBF9', '#C9EFDD')
END = [
    (e0, 'street at night, nobody stops'),
    (e1, 'search page without a result'),
    (e2, 'search page with an old article'),
    (hear('day', PAST, 5), 'a song from a shop, morning'),
    (hear('dusk', PAST, 9), 'a song from a shop, evening'),
    (hear('pink', PAST, 14, True), 'a song before a coffee house'),
    (lambda d: smallstage(d, 'day', '#FF9EC4'), 'little stage in a park'),
    (lambda d: smallstage(d, 'dusk', '#A98FEA', False, 5), 'little stage on a square'),
    (lambda d: smallstage(d, 'dawn', '#5BB8E8', True, 8), 'little stage at the festival'),
    (e9, 'recognised in the street'),
    (e10, 'television studio'),
    (e11, 'music show'),
    (e12, 'interview in the practice room'),
    (e13, 'line at the record shop'),
    (e14, 'chart page'),
    (e15, 'fan interview'),
    (e16, 'light sticks in the dark'),
    (e17, 'stadium at night'),
    (e18, 'red carpet'),
    (e19, 'press cameras'),
    (e20, 'world stage'),
    (e21, 'monument of a legend'),
]
for k, (f, w) in enumerate(END):
    add(f'ending/back_{k}', f, f'ending {k}: {w}', (0, 0, EW, EH), 'local (0, 0) is 202.5 picture units from the top; seats are soles; figures .9', crop=True)

# ---- the event popup ---------------------------------------------------------------------------------------------
VW, VH = 436, 280


def crop(path, x, y, w):  # a piece of a big scene, shown in the popup's size
    src = ITEMS[path]['draw']
    k = VW / w

    def f(d):
        with d.g(s=k):
            with d.g((-x, -y)):
                src(d)

    return f


def office(d):
    wall(d, 190, 'v #F3DDF8 #FFE9EE', 'stripes', 0.3, w=VW)
    window(d, 150, 26, 136, 110, seed=3)
    picture(d, 70, 80, 56, 68, 'star', back=LILAC)
    d.part('record', 366, 82, 0.9)
    floor(d, 190, h=90, w=VW, vx=218)
    table(d, 218, 274, 300, 52, '#FFFFFF', LILAC, 18)
    d.part('cup', 150, 218, 0.8)
    d.part('plant', 404, 222, 0.6)
    d.part('plant', 30, 222, 0.6)


def press(d):
    d.rect(0, 0, VW, VH, 'v #F3E3FA #FFF1F6')
    [
        d.poly(star(30 + i * 54, 30 + j * 50, 11), '#DCC6F3') if (i + j) % 2 else d.path(heart(30 + i * 54, 30 + j * 50, 21), '#FFC9DC')
        for i in range(8)
        for j in range(5)
    ]
    d.rect(0, 232, VW, 48, 'v #F0567F #FF8FAA')


def oldphoto(d):
    d.rect(0, 0, VW, VH, 'v #E9D3B4 #F6E6CF')
    d.rect(48, 20, 340, 236, '#FFFDF6', 6, '#D9BF9A', 2)
    d.rect(64, 36, 308, 176, 'v #EBD9BF #F6EBD9', 3)
    d.rect(100, 84, 236, 110, vert('#DDBFA0'), 2, '#B9946E', 1.6)
    d.path('M90 88L130 58H306L346 88Z', vert('#C9A27C'), '#B9946E', 1.6)
    d.boxes([(116 + i * 35, 104 + j * 42, 20, 26) for i in range(6) for j in range(2)], '#F9EFE0', '#B9946E', 1.2)
    d.rect(64, 190, 308, 22, '#CFB998')
    [d.path(p, '#FFFFFF', op=0.6) for p in ('M40 40l40 -30l16 14l-42 32Z', 'M396 40l-40 -30l-16 14l42 32Z')]


def post(kind, c, icon):
    def f(d):
        d.rect(0, 0, VW, VH, f'd {pale(c, .5)} {pale(c, .78)}')
        d.rect(66, 12, 304, 256, '#FFFFFF', 20, line(c), 2)
        d.dot(92, 38, 14, vert(c), '#FFFFFF', 3)
        d.rect(114, 28, 90, 8, '#B9A3D8', 4)
        d.rect(114, 42, 60, 6, '#DCCDEE', 3)
        d.rect(80, 60, 276, 156, f'd {pale(c, .45)} {pale(c, .75)}', 12 if kind else 2)
        d.path(heart(96, 240, 20), '#FF6F9C')
        d.path('M124 232h20q4 0 4 4v8q0 4 -4 4h-12l-6 5v-5q-4 0 -4 -4v-8q0 -4 2 -4Z', 'none', '#B9A3D8', 2.6)
        icon(d)

    return f


def rain(d):
    town_(d, 'v #A9B3D9 #CDD3EC')
    r = random.Random(4)
    d.lines([(x, y, x - 6, y + 20) for x, y in ((r.uniform(0, VW), r.uniform(0, 250)) for _ in range(60))], '#FFFFFF', 2.4, 0.7)
    d.ell(120, 250, 60, 9, '#DCE6FA', '#FFFFFF', 2)
    d.ell(330, 264, 46, 7, '#DCE6FA', '#FFFFFF', 2)


def town_(d, sk='day', seed=1):
    with d.g(s=VW / 540, sy=VH / 350):
        (
            town(d, sk if sk in SKIES else 'day', seed=seed)
            if sk in SKIES
            else (
                d.rect(0, 0, W, 210, sk),
                [
                    house(d, x, FL + 6, 104, h, c, roof='flat', cols=3, floors=2, shop=LILAC, lit=0.5, seed=i)
                    for i, (x, h, c) in enumerate(
                        ((54, 158, '#D3C9E8'), (166, 128, '#C9D3EC'), (274, 168, '#D9CBE8'), (380, 134, '#C9D9E8'), (488, 160, '#D3CCEE'))
                    )
                ],
            )
        )
        d.rect(0, FL, W, 200, 'v #C9BEE6 #E3DAF3' if sk != 'night' else 'v #9B8CD6 #BBAEE8')


def cat(d, x, y, s, c, flip=False):
    with d.g((x, y), s, flip):
        d.path('M-20 0Q-26 -30 -6 -34Q14 -34 16 0Z', vert(c), line(c), 2)
        d.path('M-18 -34L-20 -56L-8 -48H6L18 -56L16 -34Q12 -22 -1 -22Q-14 -22 -18 -34Z', vert(c), line(c), 2)
        d.dots([(-8, -38, 2.2), (6, -38, 2.2)], '#4A2E3E')
        d.path('M-3 -32q2 3 4 0', 'none', '#4A2E3E', 1.6)
        d.path('M16 -2q20 -4 14 -24', 'none', line(c), 8)
        d.path('M16 -2q20 -4 14 -24', 'none', c, 4.5)


def alley(d):
    d.rect(0, 0, VW, VH, 'v #B9A9E0 #E3D3F0')
    [wall(d, 210, vert(c), 'bricks', 0.35, x=x, w=w) for x, w, c in ((0, 130, '#E9B3A9'), (306, 130, '#D9B9D3'))]
    sky(d, 'dusk', 200, 0, 130, 176, sun=(218, 60, 16))
    d.rect(0, 206, VW, 74, 'v #C9BCE0 #E3DAF0')
    d.part('streetlamp', 118, 226, 0.7)
    d.rect(320, 176, 56, 46, vert('#8FA6C9'), 5, line(SKY), 2)
    d.rect(314, 168, 68, 11, vert('#A9BCD9'), 5, line(SKY), 1.6)
    cat(d, 90, 252, 1, '#FFB97F')
    cat(d, 150, 262, 0.8, '#FFFFFF', True)
    cat(d, 348, 168, 0.8, '#8F86A9')
    cat(d, 280, 258, 0.9, '#F3DDB8', True)


def bedroom(d):
    wall(d, 180, 'v #DCD3FA #F3E6F8', 'dots', 0.5, w=VW)
    window(d, 170, 22, 110, 100, 'night', seed=5)
    drapes(d, 152, 14, 146, 140, LILAC)
    floor(d, 180, h=100, w=VW, vx=218)
    wood = '#F3DDB8'
    d.ell(130, 250, 122, 8, '#7A3D6A@.16')
    d.rect(14, 116, 18, 134, vert(wood), 9, line(wood), 2)
    d.rect(222, 176, 16, 74, vert(wood), 8, line(wood), 2)
    d.rect(26, 208, 202, 26, vert(wood), 4, line(wood), 2)
    d.rect(28, 184, 198, 30, 'v #FFFFFF #EFE6FA', 10, line(WHITE), 2)
    d.rect(34, 160, 72, 34, 'v #FFFFFF #F1E8FA', 15, line(WHITE), 2)
    d.path('M92 190Q96 172 122 176H206Q226 178 226 196V226Q210 234 194 226T162 226T130 226T98 226Q88 214 92 190Z', vert('#C9B0F5'), line(LILAC), 2)
    d.path('M92 190Q96 172 122 176Q112 196 118 232Q108 234 98 226Q88 214 92 190Z', '#FFFFFF', op=0.7)
    d.dots([(150, 200, 4), (176, 212, 4), (202, 198, 4)], '#FFFFFF', op=0.8)
    d.part('floorlamp', 380, 236, 0.7)
    d.part('teddy', 306, 244, 0.7)


def practice(d):
    wall(d, 190, 'v #FFD6E4 #FFEDF2', 'stripes', 0.4, w=VW)
    d.rect(50, 22, 336, 140, 'd #DDF1FF #BFE0F8:.5 #E9F7FF', 5, '#FFFFFF', 5)
    d.path('M80 162L140 22h40L120 162ZM270 162L330 22h16L286 162Z', '#FFFFFF', op=0.5)
    d.path('M30 120H406', 'none', '#D9A36C', 6)
    floor(d, 190, h=90, w=VW, vx=218)
    d.part('speaker', 30, 224, 0.7)
    d.part('speaker', 406, 224, 0.7)


def idolplace(d, x, y, w, h, c=PINK, r=10):
    d.rect(x, y, w, h, f'd {pale(c, .3)} {pale(c, .7)}', r, '#FFFFFF', 4)
    d.path(heart(x + 22, y + 22, 18), '#FFFFFF')
    d.path(heart(x + w - 22, y + h - 22, 18), '#FFFFFF')


def busstop(d):
    town_(d)
    d.rect(110, 40, 8, 200, vert('#A8B4E8'), 3)
    d.rect(340, 40, 8, 200, vert('#A8B4E8'), 3)
    d.rect(92, 30, 274, 16, vert('#8E9BE0'), 7, line(SKY), 2)
    idolplace(d, 156, 62, 160, 164)
    d.rect(126, 214, 24, 8, CORAL, 3)


def subway(d):
    wall(d, 220, 'v #EAF1FF #F6F9FF', 'tiles', 0.5, '#C9D9F2', w=VW)
    idolplace(d, 20, 50, 396, 130, SKY)
    d.rect(0, 216, VW, 64, 'v #D3CCE6 #E9E4F5')
    d.rect(0, 216, VW, 8, '#FFD56B')
    d.rect(0, 12, VW, 16, vert('#8FB8F5'))


def bus(d):
    town_(d, seed=6)
    d.ell(218, 258, 210, 10, '#4A3A74@.2')
    d.path('M14 250V92Q14 70 36 70H396Q418 70 422 96V250Z', vert('#8FC5F5'), line(SKY), 3)
    d.boxes([(34 + i * 62, 86, 50, 42) for i in range(6)], 'v #D5EDFF #FFFFFF', line(SKY), 2)
    idolplace(d, 60, 142, 300, 84)
    [(d.dot(x, 250, 22, '#544B78', '#3C3560', 2), d.dot(x, 250, 12, '#E8E4F4')) for x in (92, 344)]


def bigscreen(d):
    town_(d, 'dusk', 4)
    d.rect(90, 24, 256, 176, vert('#5B5190'), 14, line('#5B5190'), 2)
    idolplace(d, 102, 36, 232, 152, LILAC)
    d.lines([(150, 200, 150, 250), (286, 200, 286, 250)], '#8F86C4', 10)


def tower(d):
    sky(d, 'night', VH, stars=40, sun=(380, 50, 18), w=VW)
    skyline(d, VH, 0, VW, 60, 160, ('#7F78CC', '#B7A2E6'), 5, '#FFF2B8')
    d.rect(118, 10, 200, 270, vert('#A79BE6'), 6, line(LILAC), 2)
    d.boxes([(128 + i * 23, 20 + j * 20, 13, 12) for i in range(8) for j in range(13)], '#FFF2B8', op=0.7)
    idolplace(d, 136, 60, 164, 150, PINK, 4)


def moonad(d):
    d.rect(0, 0, VW, VH, 'v #4F4796 #7C69C4')
    r = random.Random(2)
    d.dots([(r.uniform(0, VW), r.uniform(0, VH), r.choice([1, 1.6])) for _ in range(70)], '#FFFFFF')
    d.dot(230, 140, 126, 'r #FFFDF2 #FFF1C4:.8 #F3DDA6')
    d.dots([(150, 90, 13), (320, 190, 20), (300, 60, 10), (180, 220, 12)], '#F3DDA6')
    d.dot(230, 140, 78, '#FFFFFF@.55')


def karaoke(d):
    wall(d, 190, 'v #8F7BE0 #C9A3EC', 'stars' if 0 else 'diamonds', 0.25, w=VW)
    screen(d, 120, 24, 196, 116, 'hearts', a='#FF9ED2', b='#9CD3FF', soft=0.2)
    d.dot(218, 6, 16, 'd #FFFFFF #B9C6F0', line(SKY), 1.5)
    [d.dot(x, y, 9, c + '@.5') for x, y, c in ((40, 60, PINK), (90, 130, SKY), (360, 50, LEMON), (400, 120, MINT), (60, 160, LILAC))]
    floor(d, 190, 'carpet', 'v #A98FE4 #CDBAF3', '#9A7FD8', h=90, w=VW)
    d.part('sofa', 80, 262, 0.8, a='#FF8DBB')
    d.part('micstand', 340, 264, 0.8)


def scores(d):
    d.rect(0, 0, VW, VH, 'v #F9E0C3 #FCEEDD')
    d.lines([(0, 60 + i * 60, VW, 70 + i * 60) for i in range(4)], '#EBCDA6', 2)
    [
        (
            d.path(f'M{x} {y}l120 {a}l-14 150l-120 {-a}Z', '#FFFFFF', line(WHITE), 2),
            [d.path(f'M{x+8} {y+24+i*26}l100 {a*.85}', 'none', '#CDB6DF', 1.8) for i in range(4)],
            note(d, x + 46, y + 60, 26, '#8B6CFF'),
            note(d, x + 84, y + 104, 22, '#FF8DBB'),
        )
        for x, y, a in ((60, 50, 10), (230, 60, -12))
    ]
    d.part('cup', 390, 250, 1.6, a=CORAL)
    d.path('M40 240L120 210', 'none', '#FFC23D', 9)
    d.path('M120 210l10 -4', 'none', '#5B5190', 5)


S_ = 'schedule/scene/'
EV = {
    0: (office, 'agency meeting room'),
    1: (lambda d: town_(d, 'night', 3), 'street at night'),
    2: (press, 'press wall'),
    4: (lambda d: (crop(S_ + 'festival_m/back', 20, 330, 500)(d), crowd(d, 222, 19, 2, 0, VW, '#7466BE', 0.7, seed=6)), 'festival stage with crowd'),
    5: (oldphoto, 'old campus photo'),
    6: (post(0, PINK, lambda d: d.dot(340, 38, 8, 'none', PINK, 4)), 'photo post'),
    7: (post(1, SKY, lambda d: d.path('M332 30h16v16h-16Z', 'none', SKY, 4)), 'friends post'),
    8: (post(1, MINT, lambda d: d.path('M334 46l14 -14', 'none', MINT, 5)), 'short-message post'),
    9: (crop(S_ + 'radio/back', 40, 90, 460), 'radio studio'),
    10: (crop(S_ + 'countdown/back', 50, 250, 440), 'television studio'),
    11: (lambda d: town_(d, 'day', 7), 'street by day'),
    12: (rain, 'rainy street'),
    13: (alley, 'alley with cats'),
    14: (bedroom, 'bedroom'),
    15: (practice, 'dance practice room'),
    16: (busstop, 'birthday poster at a bus stop'),
    17: (subway, 'birthday wall in the subway'),
    18: (bus, 'birthday bus'),
    19: (bigscreen, 'birthday screen on a square'),
    20: (tower, 'birthday lights on a tower'),
    21: (moonad, 'birthday picture on the moon'),
    22: (karaoke, 'singing booth'),
    23: (crop(S_ + 'talk_show/back', 20, 250, 500), 'talk-show set'),
    24: (crop(S_ + 'film/back', 40, 330, 460), 'film set'),
    25: (scores, 'desk with score sheets'),
    26: (crop(S_ + 'first_pitch/back', 20, 480, 500), 'baseball field'),
}
for k, (f, w) in EV.items():
    add(
        '_127' + (f'_{k}' if k else ''),
        f,
        f'event popup: {w}',
        (0, 0, VW, VH),
        'soles of the figure at the lower edge' + ('; the idol picture lies on the light field' if 15 < k < 22 else ''),
        crop=True,
    )
