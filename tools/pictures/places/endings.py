"""The backgrounds of the 22 endings, 540 x 390."""
from .things import *
from .book import add
from .weekly import rocket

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


GOLD, GOLD_LINE = 'd #FFF0B5 #FFCB57:.5 #E99A35', '#C98A2E'


def searchlights(d, y, beams, length=420, op=0.4):
    """Beams that rise from the line y: (x, degrees to the right, colour)."""
    for x, aim, colour in beams:
        with d.g((x, y), turn=aim):
            d.path(f'M-4 0L-38 {-length}H38L4 0Z', f'v {colour}@0 {colour}@{op}')


def lit_tiers(d, top, bottom, tiers, curve, colours, seed):
    """The ranks of a full arena, of which only the light sticks are seen. Nearer ones are larger."""
    r = random.Random(seed)
    step = (bottom - top) / tiers
    for tier in range(tiers):
        y = top + tier * step
        tone = mix('#2A2166', '#4C3A9C', tier / tiers)
        edge = f'M0 {y - curve}Q270 {y + curve} 540 {y - curve}'
        d.path(f'{edge}V{EH}H0Z', f'v {tone} {dark(tone)}:.3')
        d.path(edge, 'none', '#B9A6FF', 1, op=0.45)
        size = 0.9 + 1.1 * tier / tiers
        for colour in colours:
            xs = [r.uniform(0, W) for _ in range(round(46 / size))]
            sticks = [(x, y - curve * (x / 270 - 1) ** 2 + r.uniform(4, step - 2)) for x in xs]
            d.dots([(x, y, size * 2.6) for x, y in sticks], colour, op=0.2)
            d.dots([(x, y, size) for x, y in sticks], light(colour))


def round_stage(d, y, rx, ry, top='#F6ECFF', side='#7B63D6'):
    """A disc with bulbs on its rim; y is the middle of its floor."""
    d.ell(270, y + 14, rx * 1.25, ry * 1.9, 'r #FFE9B8@.55 #FFE9B8@0')
    d.path(f'M{270 - rx} {y}v15a{rx} {ry} 0 0 0 {2 * rx} 0v-15Z', f'h {dark(side)} {light(side)} {dark(side)}')
    d.ell(270, y, rx, ry, f'r #FFFFFF {top}:.55 {dark(top, 1.6)}', '#FFFFFF', 2)
    d.ell(270, y, rx * 0.82, ry * 0.76, 'none', '#FFC9E3', 1.5, op=0.8)
    rim = [(270 + rx * math.cos(t), y + 8 + ry * math.sin(t)) for t in [math.pi * (i + 0.5) / 24 for i in range(24)]]
    d.dots([(x, y, 5.5) for x, y in rim], '#FFF3C0', op=0.35)
    d.dots([(x, y, 2.6) for x, y in rim], '#FFFBE6')


def photographer(d, x, y, s, flip=False):
    """From behind, with the camera held high; y is the middle of the head."""
    with d.g((x, y), s, flip):
        d.path('M-36 70Q-34 20 0 18Q34 20 36 70Z', 'v #3A2E72 #241B4F')
        d.path('M24 36Q44 8 30 -22', 'none', '#33286A', 12)
        d.dot(0, 0, 21, 'v #43357F #2A2059', '#8F7BD6', 1.2)
        d.dot(30, -58, 26, 'r #FFFFFF@.85 #FFFFFF@.25:.4 #FFFFFF@0')
        d.rect(23, -58, 15, 12, '#FFFFFF', 3)
        d.rect(8, -48, 44, 29, vert('#4A4274'), 6, '#9C90D6', 1.2)
        d.rect(13, -43, 26, 19, 'd #BFEBFF #FFC3E1', 3)


def dorm_at_night(d, paint, view):
    """A large monitor on the left, and a rug for those who look at it."""
    wall(d, 286, paint, 'stripes', 0.12)
    window(d, 396, 50, 118, 130, view, seed=4)
    drapes(d, 396, 44, 118, 160, LILAC)
    floor(d, 286, 'wood', h=EH - 286)
    skirting(d, 286, h=12)
    d.rect(0, 0, W, EH, 'v #3A2A7A@.3 #3A2A7A@.08')
    d.dot(190, 180, 290, 'r #FFFFFF@.5 #FFFFFF@0')
    rug(d, 432, 352, 106, 26, '#F7D6EC')
    d.ell(191, 368, 86, 10, '#3A2A7A@.2')
    d.path('M170 330H212L220 360H162Z', vert('#5B5190'))
    d.rect(128, 358, 126, 10, vert('#6A6194'), 5)
    d.rect(16, 16, 350, 320, vert('#5B5190'), 24, '#3F3670', 2)
    d.part('teddy', 52, 380, 0.42)
    d.part('cup', 290, 374, 0.6)


def bed(d):
    """The rows behind stand on it."""
    d.ell(450, 346, 124, 10, '#3A2A7A@.2')
    d.path('M337 232H560V320H320Z', 'v #E6D3F2 #FBF1FC', '#C9A9E2', 2)
    d.rect(319, 314, 240, 30, vert('#A78BE6'), 9, '#8F74D2', 2)


def smallstage(d, kind, cloth, show, trees=True, seed=1):
    sky(d, kind, FL + 10, clouds=4, stars=36 if kind == 'night' else 0, seed=seed)
    if kind == 'day':
        d.path(f'M0 {FL-20}Q140 {FL-80} 280 {FL-30}T540 {FL-40}V{FL+10}H0Z', 'v #B6E3C4 #D3F1CE')
    else:
        skyline(d, FL, 0, W, 60, 140, ('#7A6CCB', '#B79BE3'), seed, '#FFF2C4')
    ground(d, 'grass' if kind == 'day' else 'asphalt')
    if trees:
        [d.part('tree', x, FL + 24, 0.85, a=a) for x, a in ((14, '#7BCF93'), (526, '#F7A8C4'))]
    if kind != 'day':
        d.rect(0, FL, W, EH, 'v #3A2A7A@.25 #3A2A7A@.6')
    screen(d, 76, 36, 388, 186, show, a=dark(cloth), b=pale(cloth, 0.35), soft=0.2)
    platform(d, 256, 22, 34, 472, '#F3E9FF', dark(cloth), 42, True, 32)
    stagecurtain(d, 66, 30, 70, 190, cloth, 4, 1)
    stagecurtain(d, 404, 30, 70, 190, cloth, 4, -1)
    [truss(d, x, 20, 14, 206, '#B9B2E0', True) for x in (54, 472)]
    truss(d, 54, 16, 432, 14, '#B9B2E0')
    if kind == 'day':
        bunting(d, 58, 70, 400, 16, 15, size=15)
        [d.part('balloons', x, 250, 0.62) for x in (22, 518)]
    else:
        lights(d, 40, [110, 190, 350, 430], length=380, op=0.5, s=0.56)
        fairy(d, 62, 70, 400, 14, 15)
    d.ell(270, 240, 190, 16, 'r #FFFFFF@.9 #FFFFFF@0')
    [d.part('speaker', x, 254, 0.56) for x in (60, 480)]


def e0(d):
    town(d, 'night', seed=3)
    d.rect(0, FL, W, 60, 'v #A99ADB #C3B5EA')
    d.rect(0, FL + 58, W, 6, '#D9CCF3')
    d.rect(0, FL + 64, W, EH, 'v #8F82CC #B3A6E2')
    d.boxes([(20 + i * 92, 330, 50, 7) for i in range(6)], '#FFFFFF', op=0.7)
    [d.part('streetlamp', x, FL + 60, 0.62) for x in (100, 440)]


def e1(d):
    dorm_at_night(d, 'v #B9A8E8 #DCC8F0', 'night')
    page(d, 26, 26, 330, 300)
    d.rect(52, 84, 278, 36, '#F3ECFD', 18, line(LILAC), 1.5)
    lens(d, 74, 100, 8)
    d.dot(190, 196, 46, '#F3ECFD')
    lens(d, 184, 190, 22, '#B9A3E8')
    d.path('M176 184l16 14M192 184l-16 14', 'none', '#B9A3E8', 5)
    bed(d)


def e2(d):
    dorm_at_night(d, 'v #E3B9D6 #FBDCCF', 'dusk')
    page(d, 26, 26, 330, 300, SKY)
    d.rect(52, 84, 278, 30, '#EAF4FF', 15, line(SKY), 1.5)
    lens(d, 72, 98, 7, '#5B9BF0')
    d.rect(52, 130, 104, 76, 'v #D9D3E2 #EFEAF3', 8)
    d.path(heart(104, 168, 32), '#FFFFFF')
    d.boxes([(172, 134 + i * 18, 150 - (i % 3) * 26, 8) for i in range(4)], '#C9D9F0')
    d.boxes([(52, 226 + i * 20, 270 - i * 34, 8) for i in range(4)], '#DDE6F5')
    bed(d)


def pavement(d):
    """Warm flagstones that grow towards the viewer, and bushes before the shops."""
    d.rect(0, FL, W, EH, 'v #EBD3E3 #FCEDE6')
    r = random.Random(2)
    y, row = FL + 6, 0
    while y < EH:
        h = 9 + row * 2.6
        w = h * 3.2
        stones = [(270 + (i + row % 2 / 2) * w, y, w - 2, h - 2) for i in range(-11, 11)]
        stones = [stone for stone in stones if -w < stone[0] < W]
        d.boxes(stones, '#FFFFFF', op=0.34)
        d.boxes(r.sample(stones, len(stones) // 5), '#F2B9CF', op=0.3)
        y, row = y + h, row + 1
    d.rect(0, FL, W, 26, 'v #6A4A8A@.18 #6A4A8A@0')
    [d.part('bush', x, FL + 18, 0.4) for x in (4, 110, 434, 538)]


def hear(kind, cols, seed, cafe=False):
    def f(d):
        town(d, kind, seed=seed, cols=cols)
        pavement(d)
        d.part('speaker', 270, FL + 22, 0.66, a='#8B6CFF')
        [note(d, x, y, s, c) for x, y, s, c in ((226, 96, 26, '#FF8DBB'), (318, 74, 32, '#8B6CFF'), (352, 126, 22, '#FFB35C'), (190, 140, 20, '#5BB8F0'))]
        if cafe:
            [(table(d, x, 330, 76, 34, '#FFFFFF', CORAL, 10, False), d.part('cup', x, 294, 0.6)) for x in (70, 470)]

    return f


def e9(d):
    town(d, 'day', seed=12)
    pavement(d)
    bunting(d, 6, 0, W, 26, 20, size=17)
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
    sky(d, 'night', EH, stars=40, seed=6)
    skyline(d, 300, 0, W, 50, 150, ('#5B4CB0', '#8F72D0'), 4, '#FFE9A8')
    searchlights(d, 330, [(10, 8, PINK), (530, -8, SKY)])
    [truss(d, x, 226, 14, 80, '#A79FD0', True) for x in (70, 456)]
    floor(d, 296, 'stage', 'v #8F7BD6 #C9B0F0', h=EH - 296)
    d.rect(20, 8, 500, 232, GOLD, 24, GOLD_LINE, 1.5)
    d.dots([(x, 24 + i * 20, 2.6) for x in (25, 515) for i in range(11)] + [(50 + i * 20, 235, 2.6) for i in range(23)], '#FFFFFF')
    page(d, 30, 18, 480, 212, PINK)
    for i in range(4):
        y = 64 + i * 40
        d.rect(52, y, 436, 32, ('#FFF3C9', '#F3ECFD', '#F3ECFD', '#F3ECFD')[i], 12)
        d.dot(72, y + 16, 11, ('#FFC23D', '#C9CDE3', '#E3A878', '#E3DAF3')[i])
        d.rect(94, y + 6, 21, 21, vert(CANDY[i]), 5)
        d.rect(126, y + 9, 150 - i * 20, 6, '#B9A3D8', 3)
        d.rect(126, y + 19, 100 - i * 12, 5, '#DCCDEE', 2.5)
        d.path(f'M450 {y+21}l9 -11l9 11Z', '#27C08A') if i < 2 else d.rect(452, y + 14, 15, 4, '#C9BCE0', 2)
    with d.g((76, 0)):
        for y, w in ((230, 204), (286, 232)):  # steps for the rows behind
            d.rect(270 - w / 2, y, w, 60, 'v #FFFFFF #F3E9FF:.3 #B39CEC:.36 #8C74DC', 5, '#FFFFFF', 1.6)
        round_stage(d, 350, 160, 24)


def e15(d):
    town(d, 'pink', seed=21)
    pavement(d)
    d.part('camera', 60, 372, 0.9)
    d.part('balloons', 480, 260, 0.9)
    d.part('flowerstand', 420, 260, 0.6)


def e16(d):
    d.rect(0, 0, W, EH, 'v #171244 #33277A')
    lit_tiers(d, 44, 330, 9, 34, ('#FF8FD0', '#B79BFF', '#8FD8FF'), 3)
    d.dot(270, 190, 230, 'r #FFC9F0@.5 #B79BFF@.18:.55 #B79BFF@0')
    [spot(d, x, -20, (270 - x) / 5.2, '#FFF0D0', 330, 9, op=0.5) for x in (60, 180, 360, 480)]
    round_stage(d, 250, 230, 54)
    crowd(d, 352, 22, 2, tone='#221B58', sticks=0.8, colours=(PINK, SKY, LILAC), seed=9)


def e17(d):
    sky(d, 'v #1D1656 #5B3FA8 #E58AC0', 130, stars=40, seed=5)
    [rocket(d, x, y, q, c, i) for i, (x, y, q, c) in enumerate(((70, 40, 36, '#FFB3D2'), (190, 26, 22, '#FFE28A'), (350, 30, 26, '#B9FFE0'), (476, 42, 38, '#9FE0FF')))]
    lit_tiers(d, 104, 230, 5, 26, (PINK, SKY, LEMON), 7)
    searchlights(d, 230, [(40, 24, PINK), (150, -14, SKY), (390, 14, SKY), (500, -24, PINK)], 300, 0.55)
    for radius, colour in ((176, SKY), (156, PINK), (136, LEMON)):
        arch = f'M{270 - radius} 226a{radius} {radius} 0 0 1 {2 * radius} 0'
        d.path(arch, 'none', colour, 13, op=0.25)
        d.path(arch, 'none', light(colour), 3.5)
    d.dot(270, 200, 170, 'r #FFFFFF@.5 #FFFFFF@0')
    d.rect(0, 290, W, 100, 'v #4A3A9C #2A2166')
    platform(d, 284, 20, -10, W + 20, '#EBDFFF', '#7B63D6', 80, True, 40)
    d.ell(270, 266, 220, 17, 'r #FFFFFF #FFFFFF@0')
    [d.part('speaker', x, 274, 0.62) for x in (26, 514)]


def e18(d):
    d.rect(0, 0, W, 240, 'v #2A1B5E #6B3A8F')
    for x in (8, 92, 404, 488):
        d.path(f'M{x} 226V76a22 22 0 0 1 44 0V226Z', 'v #FFF0B8 #FFB877', GOLD_LINE, 2)
        d.lines([(x + 22, 54, x + 22, 226), (x, 110, x + 44, 110), (x, 166, x + 44, 166)], GOLD_LINE, 1.5)
    [d.rect(x, 0, 18, 232, 'h #B79BD6 #FFF3FA:.4 #9C7FC6') for x in (63, 459)]
    door = 'M160 232V140a110 110 0 0 1 220 0V232Z'
    d.path(door, 'r #FFFFFF #FFE9B8:.6 #FFBE7A', '#F5C45C', 14)
    with d.g(clip=door):
        stagecurtain(d, 160, 26, 84, 206, '#D93A66', 5, 1)
        stagecurtain(d, 296, 26, 84, 206, '#D93A66', 5, -1)
    d.dots([(270 + 113 * math.cos(t), 140 - 113 * math.sin(t), 3) for t in [math.pi * i / 18 for i in range(19)]], '#FFFFFF')
    searchlights(d, 240, [(20, 22, LEMON), (520, -22, LEMON)], 300, 0.35)
    d.rect(0, 230, W, 160, 'v #4A3582 #7A5CAE')
    d.path('M158 230H382L640 390H-100Z', 'v #C42A55 #F2517C', '#FFD98A', 4)
    d.ell(270, 332, 250, 38, 'r #FFC3CF@.7 #FFC3CF@0')
    for flip in (False, True):
        with d.g((W if flip else 0, 0), flip=flip):
            [photographer(d, x, y, s) for x, y, s in ((92, 206, 0.5), (50, 216, 0.58), (8, 230, 0.66))]
            d.path('M138 208Q112 250 80 232Q48 284 10 262', 'none', '#E2436C', 5)
            for x, y, h in ((138, 240, 34), (80, 274, 44), (10, 316, 56)):
                d.ell(x, y, h / 5, h / 14, GOLD)
                d.rect(x - 2.5, y - h, 5, h, GOLD, 2)
                d.dot(x, y - h, h / 8, GOLD, GOLD_LINE, 1)


def e19(d):
    d.rect(0, 0, W, EH, 'v #231A5C #4A3596')
    # A wall of television sets, all on the same channel.
    for row in range(5):
        for column in range(8):
            x, y, colour = 6 + column * 66.5, 6 + row * 50, CANDY[(column + 2 * row) % len(CANDY)]
            d.rect(x, y, 62, 45, f'd {dark(colour, 2.2)} {colour}', 7, '#1B1448', 2)
            mark = heart(x + 31, y + 23, 20) if (column + row) % 2 else 'M' + 'L'.join(f'{a} {b}' for a, b in star(x + 31, y + 23, 12)) + 'Z'
            d.path(mark, '#FFFFFF', op=0.7)
            d.dot(x + 8, y + 8, 2.4, '#FF4D6D')
    d.rect(0, 0, W, 256, 'h #231A5C@.55 #231A5C@0:.35 #231A5C@0:.65 #231A5C@.55')
    d.dot(270, 180, 220, 'r #FFFFFF@.75 #FFFFFF@.3:.55 #FFFFFF@0')
    floor(d, 256, 'stage', 'v #4A3596 #2F2370', h=EH - 256)
    round_stage(d, 290, 250, 50)
    for x, y, s in ((120, 384, 0.7), (200, 398, 0.66), (34, 366, 0.9)):
        photographer(d, x, y, s)
        photographer(d, W - x, y, s, True)


def e20(d):
    sky(d, 'space', 290, stars=90, seed=3)
    d.dot(270, 170, 230, 'r #8FD8FF@.75:.55 #B79BFF@0')
    globe = 'M120 170a150 150 0 1 0 300 0a150 150 0 1 0 -300 0Z'
    d.path(globe, 'd #9FE3FF #4F8FE8:.6 #4A56C4', '#DFF6FF', 2)
    with d.g(clip=globe):
        lands = (
            'M130 96q22 -44 70 -52q34 -2 40 18q-20 8 -14 26q-26 6 -30 34q-8 16 8 30q-30 -2 -40 -28q-26 -2 -34 -28Z'
            'M196 160q34 -10 50 16q8 26 -14 44q-4 34 -22 44q-12 -30 -10 -54q-18 -22 -4 -50Z'
            'M280 52q50 -24 104 18q34 34 30 62q-26 10 -36 -6q-10 26 -26 2q-22 2 -30 -18q-30 4 -30 -22q-22 -12 -12 -36Z'
            'M286 126q36 -12 54 16q16 14 0 34q0 34 -22 42q-16 -24 -14 -48q-34 -10 -18 -44Z'
            'M366 196q26 -14 40 6q-4 24 -34 20q-14 -10 -6 -26Z'
        )
        d.path(lands, 'v #C4F2C0 #6CCB9C', '#E9FFE6', 1.5)
        [d.ell(270, 170, rx, 150, 'none', '#FFFFFF', 1, op=0.25) for rx in (52, 108)]
    stops = [(160, 104), (212, 62), (304, 62), (376, 98)]
    for (x, y), (x2, y2) in zip(stops, stops[1:]):
        d.path(f'M{x} {y}Q{(x + x2) / 2} {min(y, y2) - 34} {x2} {y2}', 'none', '#FFF3B8', 2.4, extra=' stroke-dasharray="1 6"')
    [d.path(heart(x, y, 15), '#FF6FA8', '#FFFFFF', 1.6) for x, y in stops]
    skyline(d, 250, 0, W, 24, 96, ('#3A2C8A', '#6A4FBA'), 8, '#FFE9A8', step=(20, 34))
    searchlights(d, 260, [(24, 14, PINK), (96, -12, LEMON), (444, 12, LEMON), (516, -14, PINK)], 280, 0.5)
    d.rect(0, 292, W, 98, 'v #4A3A9C #2A2166')
    platform(d, 286, 18, -10, W + 20, '#EBDFFF', '#7B63D6', 44, True, 20)
    d.ell(270, 270, 240, 15, 'r #FFFFFF #FFFFFF@0')
    crowd(d, 326, 16, 3, tone='#2A2166', sticks=0.8, seed=5)


def e21(d):
    """The statues are the members themselves: the template puts them on the plinth."""
    sky(d, 'v #B9A3F0 #FFC3DC:.55 #FFE9C4', 250, clouds=4, seed=2)
    for ray in range(-8, 9):
        with d.g((270, 170), turn=ray * 14):
            d.path('M0 0L-20 -340H20Z', 'v #FFFFFF@0 #FFFFFF@.5')
    d.dot(270, 150, 190, 'r #FFFFFF@.95 #FFF3C4@.5:.7 #FFF3C4@0')
    skyline(d, 236, 0, W, 20, 70, ('#D9BFEF', '#F6D9EC'), 6)
    floor(d, 232, 'grass', h=EH - 232)
    d.ell(270, 350, 310, 82, 'v #F0DFF0 #FFF6F3', '#FFFFFF', 3)
    d.ell(270, 346, 230, 56, 'none', '#F2CFDF', 2)
    [d.part('tree', x, y, s, a='#F7A8C4') for x, y, s in ((88, 244, 0.62), (452, 244, 0.62), (14, 262, 1), (526, 262, 1))]
    d.dot(270, 150, 112, 'r #B56BD0 #5B3A9E', GOLD_LINE, 3)
    for flip in (False, True):
        with d.g((270, 150), flip=flip):
            for leaf in range(10):
                with d.g(turn=-38 + leaf * 11):
                    d.path('M-112 8q-20 -10 -16 -30q18 10 16 30q16 -10 16 -28q-18 8 -16 28Z', GOLD, GOLD_LINE, 1)
    marble = 'h #E3D5F0 #FFFFFF:.35 #DCCBEC'
    for x, y, h in ((186, 238, 66), (174, 230, 12), (174, 300, 12), (160, 312, 14)):
        d.rect(x, y, W - 2 * x, h, marble, 4, line(LILAC), 1.6)
    d.rect(214, 253, 112, 37, GOLD, 6, GOLD_LINE, 1.6)
    [d.poly(star(x, 272, 8), GOLD, GOLD_LINE, 1) for x in (200, 340)]
    [d.part('vase', x, 346, 0.5) for x in (190, 350)]


PAST = ('#FFD0DF', '#FFE3A6', '#C9E3FF', '#D9CBF9', '#C9EFDD')
END = [
    (e0, 'street at night, nobody stops'),
    (e1, 'search page without a result'),
    (e2, 'search page with an old article'),
    (hear('day', PAST, 5), 'a song from a shop, morning'),
    (hear('dusk', PAST, 9), 'a song from a shop, evening'),
    (hear('pink', PAST, 14, True), 'a song before a coffee house'),
    (lambda d: smallstage(d, 'day', '#FF8DBB', 'hearts'), 'little stage in a park'),
    (lambda d: smallstage(d, 'dusk', '#A07FEA', 'stars', False, 5), 'little stage on a square'),
    (lambda d: smallstage(d, 'night', '#F0628C', 'rays', True, 8), 'little stage at the festival'),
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
