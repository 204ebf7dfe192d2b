"""Concert halls from the little theatre to the galaxy, their lamps, loudspeakers and effects; the joint concert."""
from .things import *
from .book import add, Stage

show = Stage(-420)
C = 'concert/'


def deck(d, top='#E6D8FD', side='#9F86E2', ground='v #9A87D6 #B9A6E8', bulbs='#FFF3C0', lift=True):
    """Two levels: soles of the back row at 593, of the front row at 671 (picture units)."""
    d.poly([(56, 556), (484, 556), (520, 624), (20, 624)], f'v {dark(top, .8)} {light(top)}')
    d.rect(20, 622, 500, 24, vert(side))
    d.rect(20, 622, 500, 5, light(top))
    d.dots([(36 + i * 26, 637, 3.4) for i in range(19)], light(bulbs))
    d.rect(0, 646, W, 88, f'v {dark(top, .8)} {light(top)}')
    d.ell(270, 690, 236, 32, '#FFFFFF@.55')
    d.rect(0, 734, W, 42, vert(side))
    d.rect(0, 734, W, 6, light(top))
    d.dots([(15 + i * 30, 757, 9) for i in range(18)], bulbs, op=0.3)
    d.dots([(15 + i * 30, 757, 4.5) for i in range(18)], light(bulbs))
    d.rect(0, 776, W, H - 776, ground)


def boards(d, colour):
    """The floor on which the fans stand: rows of seats would lie behind their legs."""
    d.lines([(i * 60, 776, (i - 4.5) * 150 + 270, H) for i in range(10)], colour, 2, 0.6)


def v1(d):
    d.ground = '#E3C2A5'
    wall(d, 600, 'v #E9D3F7 #F9DEEA:.6 #FFEBE6', 'panels', 0.5)
    d.rect(0, 0, W, 90, 'v #C98BA6 #E3A9C0')
    for x, s in ((0, 1), (440, -1)):
        stagecurtain(d, x, 120, 100, 450, '#E4608C', 5, s)
    valance(d, -10, 96, 560, 72, '#E4608C', 6)
    d.dot(270, 390, 130, '#FFFFFF@.5')
    d.path(heart(270, 400, 150), vert('#FFC3DA'), '#FFFFFF', 6)
    deck(d, '#F3D9BC', '#C98F6A', 'v #B98AA6 #D9AEC4')
    boards(d, '#A87796')


def v2(d):
    d.ground = '#E6C8AB'
    wall(d, 600, 'v #FFE6BF #FFF0D9:.6 #FFF8EC', 'planks', 0.8, '#F2CFA0')
    for x in (40, 430):
        window(d, x, 170, 70, 190, cross=(2, 3), r=30, sill=False, sun=x < 100, seed=x)
    d.rect(128, 180, 284, 240, 'v #BFD3FF #E3ECFF:.6 #FFFFFF', 18, '#FFFFFF', 7)
    d.poly(star(270, 300, 66), '#FFFFFF', '#8FA6F5', 5)
    d.path('M160 396Q270 350 380 396', 'none', '#FF9EC4', 11)
    bunting(d, 120, 0, W, 34, 16, ['#8FA6F5', '#FFFFFF', '#FFB3C9'])
    deck(d, '#F6DFC2', '#8FA6F5', 'v #E3C09A #F3D9BC')
    boards(d, '#D9AE80')


def v3(d):
    d.ground = '#D7CAEE'
    d.rect(0, 0, W, 620, 'v #D9C8F5 #EFDDF7:.6 #FBEDF4')
    for i in range(13):
        x = 92 + i * 28
        h = 150 + 90 * math.sin(i / 12 * math.pi)
        d.rect(x, 420 - h, 20, h, 'h #F2D28A #FFF3CF:.4 #E3B45C', 8, '#C9963C', 1.3)
        d.path(f'M{x+4} 398h12l-6 10Z', '#C9963C')
    d.rect(84, 412, 372, 40, vert('#FFFFFF'), 8, line(LILAC), 2)
    for s in (0, 1):
        for j in range(3):
            x = 0 if s == 0 else 470
            y = 200 + j * 120
            d.path(f'M{0 if s==0 else 540} {y}H{70 if s==0 else 470}q{12 if s==0 else -12} 30 0 46H{0 if s==0 else 540}Z', vert('#FFFFFF'), line('#F2BF5C'), 2)
            d.path(f'M{0 if s==0 else 540} {y+8}H{68 if s==0 else 472}', 'none', '#F2C968', 4)
            crowd(d, y - 10, 11, 1, x, 70, '#A893E4', 0.4, seed=j + s * 5)
    d.part('pendant', 270, 190, 2.2, a='#FFE3A6', b='#F2C968')
    deck(d, '#F0DFFF', '#A98FE0', 'v #8F76CE #B59FE6')
    boards(d, '#7C63BD')


def v4(d):
    d.ground = '#C7B5EA'
    sky(d, 'dusk', 620, sun=(270, 380, 44), clouds=4, seed=4)
    skyline(d, 520, 0, W, 40, 160, ('#A99BEA', '#F0CDE9'), 3, '#FFF2C4')
    d.rect(0, 516, W, 90, 'v #B9A6F0 #F3C9DC')
    d.path(' '.join(f'M{20 + i*67} {540 + i % 3 * 18}q14 -7 28 0t28 0' for i in range(8)), 'none', '#FFFFFF', 3, 0.6)
    d.path('M-10 500Q130 400 270 500Q410 400 550 500', 'none', '#8F82D0', 6)
    d.lines([(i * 30, 500 - 46 * abs(math.sin(i * 30 / 280 * math.pi)), i * 30, 516) for i in range(19)], '#8F82D0', 2.5)
    d.rect(0, 512, W, 8, '#8F82D0')
    fairy(d, 476, 0, W, 16, 16, '#8F82D0')
    d.path('M56 600Q60 300 270 292Q480 300 484 600', 'none', '#FFFFFF', 24, 0.9)
    d.path('M56 600Q60 300 270 292Q480 300 484 600', 'none', '#9C8CFF', 11)
    d.path('M84 600Q90 330 270 322Q450 330 456 600Z', '#FFFFFF@.35')
    deck(d, '#DCCBFC', '#8B7BDC', 'v #8677C8 #AE9FE2')


def v5(d):
    d.ground = '#D1CFEA'
    sky(d, 'day', 460, clouds=5, seed=7)
    for x in (40, 500):
        d.rect(x - 6, 110, 12, 250, vert('#A8B4E8'), 4, line(SKY), 1.5)
        d.rect(x - 40, 82, 80, 52, vert('#8E9BE0'), 9, line(SKY), 2)
        d.dots([(x - 27 + i * 18, 96 + j * 24, 7) for i in range(4) for j in range(2)], '#FFF9DC')
    from .weekly import stands

    stands(d, 330, 560, 7, colours=('#B9C9F7', '#D5E0FC'), curve=40)
    r = random.Random(4)
    [
        d.dots(
            [
                (x, 352 + j * 33 + 40 * (1 - abs(x - 270) / 270 * 0) * 0 + (x - 270) ** 2 / 1822 * 0.98 - 22, 6)
                for x in [10 + i * 16 + r.uniform(-3, 3) for i in range(34)]
            ],
            CANDY[j % 6],
        )
        for j in range(7)
    ]
    d.path('M0 590Q270 520 540 590V640H0Z', 'v #9FDD9B #B6E8A8')
    screen(d, 120, 250, 300, 170, 'stars', a='#9FB2FF', b='#FFB3D6', soft=0.4)
    d.lines([(150, 420, 150, 600), (390, 420, 390, 600)], '#A8B4E8', 9)
    deck(d, '#E3E6FE', '#8396EE', 'v #8FD39A #B4E6A6')


def arch(d, c, c2='#FFFFFF', glow='#FFFFFF'):
    d.path('M70 600V420Q70 270 270 270Q470 270 470 420V600Z', f'v {glow}@0 {glow}@.12:.5 {glow}@.5')
    d.path('M70 600V420Q70 270 270 270Q470 270 470 420V600', 'none', c2, 18)
    d.path('M70 600V420Q70 270 270 270Q470 270 470 420V600', 'none', c, 8)
    d.dots([(270 + 200 * math.cos(t), 430 + 160 * math.sin(t), 4.5) for t in [math.pi + i * math.pi / 18 for i in range(19)]], '#FFF8DC')


def v6(d):  # spring evening with a snow-capped mountain, blossom and paper lanterns
    d.ground = '#EAC9D4'
    sky(d, 'pink', 620, sun=(270, 250, 56), clouds=3, seed=2)
    d.path('M-20 560L190 250Q270 210 350 250L560 560Z', 'v #B9B6F0 #E3D6FA')
    d.path('M190 250Q270 210 350 250L384 302l-26 18l-22 -20l-30 26l-36 -24l-34 24l-30 -26l-24 18l-24 -20Z', '#FFFFFF')
    for x, s in ((20, 1.6), (520, 1.6), (90, 1), (450, 1)):
        d.part('tree', x, 596, s, a='#F9AFCB')
    arch(d, '#FF8DA6')
    for i in range(10):
        x = 14 + i * 57
        y = 148 + 24 * math.sin(i / 9 * math.pi)
        d.path(f'M{x} {y-26}v8', 'none', '#C98F6A', 2)
        d.ell(x, y, 15, 18, vert('#FF7F8E' if i % 2 else '#FFD98A'), line(CORAL), 1.6)
        d.lines([(x - 13, y - 6, x + 13, y - 6), (x - 13, y + 6, x + 13, y + 6)], '#FFFFFF', 1.4, 0.7)
    d.path('M0 122Q270 176 540 122', 'none', '#C98F6A', 2.5)
    confetti(d, 0, 180, W, 380, 40, ['#FFC3DA', '#FFFFFF'], 3, 8)
    deck(d, '#FFE0E6', '#E9889C', 'v #C98BAE #E3B3CC')


def v7(d):  # golden spires, lotus lights
    d.ground = '#EFD1AC'
    sky(d, 'v #8E86DE #D3A9E8:.45 #FFC9C0:.8 #FFE3B8', 620, stars=30, sun=(430, 150, 24), seed=5)
    for x, h, w in ((60, 300, 64), (480, 300, 64), (150, 220, 50), (390, 220, 50)):
        d.path(
            f'M{x} {590-h}Q{x+4} {590-h*.6} {x+w*.18} {590-h*.5}Q{x+w*.5} {590-h*.3} {x+w*.5} 590H{x-w*.5}Q{x-w*.5} {590-h*.3} {x-w*.18} {590-h*.5}Q{x-4} {590-h*.6} {x} {590-h}Z',
            'h #F5C45C #FFF0BF:.4 #E9A33F',
            '#C9832E',
            2,
        )
        d.path(' '.join(f'M{x-w*q} {590-h*t}h{w*q*2}' for q, t in ((0.2, 0.46), (0.34, 0.36), (0.46, 0.24))), 'none', '#C9832E', 2, 0.6)
    arch(d, '#F5B54C', '#FFF3D0', '#FFF3D9')
    for x, y in ((60, 640), (480, 640)):
        pass
    deck(d, '#FFE9C4', '#D98FB0', 'v #8F76CE #B59FE6')
    for i in range(7):
        x = 30 + i * 80
        d.path(
            f'M{x-18} 812q4 -16 18 -20q14 4 18 20ZM{x-24} 812q-2 -10 -10 -12q2 14 12 16ZM{x+24} 812q2 -10 10 -12q-2 14 -12 16Z',
            vert('#FFB3D2'),
            line(PINK),
            1.4,
        )
        d.dot(x, 794, 10, 'r #FFF3B8 #FFE38A@0')
        d.dot(x, 796, 3, '#FFFBE0')


def v8(d):  # island with palms and a volcano
    d.ground = '#E9CBA6'
    sky(d, 'v #7FC8F5 #BDE6FA:.45 #FFE3D0:.85 #FFD3C6', 620, sun=(120, 180, 34), clouds=4, seed=9)
    d.path('M130 560L250 300h52L420 560Z', 'v #9C9BE0 #CFC3EE')
    d.path('M250 300h52l12 26l-16 8l-18 -10l-18 12l-22 -10Z', '#FF9A7F')
    d.path('M276 290q-24 -30 2 -50t10 -40', 'none', '#FFFFFF', 18, 0.8)
    d.rect(0, 540, W, 70, 'v #7FD6E8 #A9E6EE')
    d.path(' '.join(f'M{10 + i*70} {558 + i % 2 * 20}q14 -7 28 0t28 0' for i in range(8)), 'none', '#FFFFFF', 3, 0.8)

    def palm(x, y, s, f):
        with d.g((x, y), s, f):
            d.path('M0 0Q-26 -90 14 -190', 'none', '#A9713F', 15)
            d.path('M0 0Q-26 -90 14 -190', 'none', '#D9A36C', 10)
            d.path(
                ' '.join(f'M14 -190q{a} {b} {a*2} {b+44}q{-a*.9} -8 {-a*2} {-b-44}Z' for a, b in ((-42, -40), (-50, -2), (40, -42), (50, -6), (6, -54))),
                vert('#4FC48A'),
                line('#4FC48A'),
                2,
            )
            d.dots([(6, -184, 7), (20, -182, 7)], '#B97A4A', '#8A5330', 1.4)

    palm(40, 620, 1.5, False)
    palm(500, 620, 1.5, True)
    palm(118, 600, 0.9, True)
    palm(426, 600, 0.9, False)
    arch(d, '#4FC0A8', '#FFFFFF', '#F4FFFA')
    deck(d, '#F9E3BE', '#5FBFB0', 'v #F3D49C #FAE6C2')


def v9(d):  # mansard roofs, balloon, lavender
    d.ground = '#D4C9EA'
    sky(d, 'dawn', 620, clouds=4, seed=15)
    for i, (x, c) in enumerate(((44, '#FBE9D8'), (140, '#F6DDE6'), (400, '#E6E0FA'), (496, '#FBE9D8'))):
        h = (250, 210, 210, 250)[i]
        house(d, x, 596, 96, h, c, roof='', cols=2, floors=3, seed=i)
        d.path(f'M{x-52} {596-h+4}L{x-40} {596-h-46}H{x+40}L{x+52} {596-h+4}Z', vert('#9AA3DC'), line('#9AA3DC'), 2)
        d.boxes([(x - 26, 596 - h - 34, 18, 24), (x + 8, 596 - h - 34, 18, 24)], '#FFF3C9', '#FFFFFF', 3)
    x, y = 416, 200
    d.path(f'M{x} {y+62}L{x-40} {y+16}Q{x-54} {y-52} {x} {y-54}Q{x+54} {y-52} {x+40} {y+16}Z', vert('#FF9EC0'), line(PINK), 2)
    d.path(f'M{x} {y+62}L{x-14} {y+16}Q{x-20} {y-50} {x} {y-54}Q{x+20} {y-50} {x+14} {y+16}Z', '#FFFFFF', op=0.75)
    d.rect(x - 9, y + 66, 18, 14, vert('#D9A36C'), 3, '#A9713F', 1.4)
    arch(d, '#B58CF5', '#FFFFFF', '#FBF5FF')
    deck(d, '#EADFFD', '#A78BE4', 'v #B9A3E8 #D6C6F5')
    for x in (24, 516):
        d.part('streetlamp', x, 734, 0.9, a='#9AA3DC')


def v10(d):  # red-brick terraces, castle on the hill, umbrellas
    d.ground = '#CECDE7'
    sky(d, 'v #A9C3F0 #D3DBF8:.5 #F6DDE9', 620, clouds=7, seed=22)
    d.path('M0 520Q160 400 320 470Q440 420 540 480V640H0Z', 'v #A9D8B4 #C9ECC4')
    d.path(
        'M216 430V360h10v-14h12v14h12v-14h12v14h10v-44h10v-12h12v12h12v-12h12v12h10v44h10v-14h12v14h12v-14h12v14h10v70Z', 'v #C3BCE4 #E0DAF3', line(LILAC), 2
    )
    d.path('M310 304V276L336 286L310 294Z', '#FF8DA6')
    for i, x in enumerate((40, 128, 412, 500)):
        house(d, x, 598, 88, (212, 186, 186, 212)[i], '#E99A86' if i % 2 == 0 else '#F0B29A', roof='gable', cols=2, floors=3, seed=i + 6)
        d.rect(x + 18, 598 - (212, 186, 186, 212)[i] - 36, 15, 26, vert('#D98A76'), 2, line(CORAL), 1.5)
    arch(d, '#6E86E8', '#FFFFFF', '#F3F6FF')
    deck(d, '#E0E4FB', '#7B86D8', 'v #8C93CC #B3B8E6')
    for x, y, c in ((60, 190, '#FF8DA6'), (170, 150, '#8FB8F5'), (370, 156, '#FFD56B'), (480, 196, '#B58CF5')):
        d.path(f'M{x-34} {y}Q{x-30} {y-36} {x} {y-36}Q{x+30} {y-36} {x+34} {y}q-11 -10 -22 0q-12 -10 -24 0q-11 -10 -22 0Z', vert(c), line(c), 1.8)
        d.path(f'M{x} {y-4}v30q0 8 -8 6', 'none', line(c), 2.6)


def v11(d):  # skyscrapers and bright boards
    d.ground = '#D1C5EB'
    sky(d, 'dusk', 620, stars=24, clouds=2, seed=25)
    skyline(d, 598, 0, W, 200, 360, ('#8F86D8', '#D3B3EC'), 12, '#FFF2B8', 0.9, (50, 80))
    skyline(d, 598, 0, W, 120, 240, ('#A394E4', '#E6C3EC'), 19, '#FFF2B8', 0.9, (44, 70))
    for x, y, w, h, sh, a, b in (
        (8, 330, 70, 110, 'hearts', '#FF9EC4', '#FFD98A'),
        (462, 320, 70, 120, 'stars', '#8FD3FF', '#B79CF2'),
        (20, 214, 56, 70, 'waves', '#FFB36B', '#FF8DBB'),
        (466, 208, 58, 70, 'bars', '#7FE3C4', '#8FB8F5'),
    ):
        screen(d, x, y, w, h, sh, a=a, b=b, r=6)
    arch(d, '#FF6FA6', '#FFFFFF', '#FFF5FA')
    d.poly(star(270, 276, 30), vert('#FFD35C'), '#FFFFFF', 4)
    deck(d, '#E8DAFD', '#8B6CE0', 'v #6F61C0 #9C8CDC')


def planet(d, x, y, r, c, ring=None, spots=0):
    if ring:
        d.path(f'M{x - r*1.8} {y+r*.3}A{r*1.85} {r*.5} -14 0 1 {x + r*1.8} {y-r*.5}', 'none', ring, r * 0.16)
    d.dot(x, y, r, f'd {light(c, 1.6)} {c}:.5 {dark(c, 1.6)}')
    if spots:
        q = random.Random(int(x))
        d.dots([(x + q.uniform(-0.6, 0.6) * r, y + q.uniform(-0.6, 0.6) * r, r * q.uniform(0.08, 0.2)) for _ in range(spots)], dark(c, 1.2), op=0.6)
    if ring:
        d.path(f'M{x - r*1.8} {y+r*.3}A{r*1.85} {r*.5} -14 0 0 {x + r*1.8} {y-r*.5}', 'none', ring, r * 0.16)


def v13(d):
    d.ground = '#D6CFE5'
    sky(d, 'v #4F4796 #7C69C4:.5 #B79AE6', 620, stars=90, seed=31)
    planet(d, 400, 190, 62, '#7FC4F0')
    d.path('M360 170q18 -22 40 -12q10 12 -6 20q-8 18 -22 8ZM410 210q22 -8 34 6q-6 18 -24 14Z', '#8FDDA0')
    d.path('M-10 560Q120 470 270 520Q420 460 550 550V640H-10Z', 'v #CFCBE8 #E9E6F8')
    [d.ell(x, y, r, r * 0.32, '#B3ADD6', '#F3F1FC', 2.5) for x, y, r in ((70, 560, 30), (460, 556, 36), (150, 530, 14), (390, 526, 16))]
    d.path('M66 600Q66 300 270 300Q474 300 474 600Z', '#DDF1FF@.35', '#FFFFFF', 5)
    d.path('M110 480Q130 370 210 340', 'none', '#FFFFFF', 9, 0.7)
    arch(d, '#9FD6FF', '#FFFFFF', '#F3F9FF')
    deck(d, '#E9E6F8', '#8F86C8', 'v #C3BEE0 #DCD8F0', '#BFEBFF')
    [d.ell(x, y, r, r * 0.3, '#ADA6D2', '#E9E6F8', 2.5) for x, y, r in ((70, 860, 36), (450, 930, 46), (210, 1060, 40), (400, 1110, 26))]


def v14(d):
    d.ground = '#EDC8B7'
    sky(d, 'v #7A4F9C #C9739C:.4 #F5A98F:.75 #FFD3A9', 620, stars=40, seed=33)
    planet(d, 120, 170, 30, '#E9C0D6', spots=4)
    planet(d, 424, 132, 18, '#F3DDBF', spots=3)
    d.path('M-10 540L70 400h60l50 110l70 -70h50l60 80l70 -130h50l140 170V640H-10Z', 'v #D97F78 #F0A98C')
    d.path('M-10 580Q140 510 290 560T550 560V640H-10Z', 'v #E9967F #F6BE9C')
    for x, s in ((52, 1), (488, 1)):
        d.path(f'M{x-44} 604Q{x-44} 546 {x} 546Q{x+44} 546 {x+44} 604Z', 'v #E6F6FF #BFE3F7', '#FFFFFF', 4)
        d.lines([(x, 546, x, 604), (x - 38, 580, x + 38, 580)], '#FFFFFF', 3)
        d.part('plant', x, 604, 0.4)
    arch(d, '#FF7F6E', '#FFFFFF', '#FFF3EA')
    deck(d, '#FFE0CC', '#D9786E', 'v #E08F76 #F3B899')
    [d.ell(x, y, r, r * 0.3, '#C96F60', '#F6C3A3', 2.5) for x, y, r in ((80, 870, 40), (450, 950, 48), (230, 1080, 36))]


def v15(d):
    d.rect(0, 0, W, H, 'v #3F3788 #6E54BC:.35 #B070D0:.65 #5A49A8')
    r = random.Random(8)
    for x, y, a, b, c in ((120, 260, 200, 80, '#FF9ED2'), (420, 420, 220, 90, '#8FD3FF'), (260, 900, 300, 110, '#FFB3C9'), (430, 1080, 200, 70, '#9FF0E4')):
        d.ell(x, y, a, b, f'r {c}@.5 {c}@0')
    d.dots([(r.uniform(0, W), r.uniform(0, H), r.choice([1, 1.5, 2.2])) for _ in range(170)], '#FFFFFF', op=0.85)
    [sparkle(d, r.uniform(20, 520), r.uniform(30, 540), r.uniform(7, 15), '#FFF6D8') for _ in range(14)]
    planet(d, 430, 170, 46, '#FFC18A', '#FFE9C9')
    planet(d, 84, 160, 30, '#9FE0D0', spots=4)
    planet(d, 60, 420, 18, '#FFB3D6')
    planet(d, 490, 380, 22, '#B9A6FF', '#E6DBFF')
    arch(d, '#9FF0E4', '#FFFFFF', '#EFE6FF')
    d.ell(270, 800, 330, 90, 'r #9FF0E4@.35 #9FF0E4@0')
    d.poly([(56, 556), (484, 556), (520, 624), (20, 624)], 'v #CDBDFB #F3ECFF')
    d.rect(20, 622, 500, 24, vert('#8B7BE0'))
    d.dots([(36 + i * 26, 636, 3.4) for i in range(19)], '#CFFFF6')
    d.rect(0, 646, W, 88, 'v #CDBDFB #F3ECFF')
    d.ell(270, 690, 236, 32, '#FFFFFF@.55')
    d.path('M0 734H540V764Q270 860 0 764Z', vert('#7D6CD8'))
    d.path('M0 737H540', 'none', '#FFFFFF', 6)
    d.dots([(15 + i * 30, 758, 4.5) for i in range(18)], '#CFFFF6')


V = {
    1: (v1, 'little theatre with a heart'),
    2: (v2, 'campus hall with tall windows'),
    3: (v3, 'city concert hall with organ pipes and balconies'),
    4: (v4, 'riverside arena at sunset'),
    5: (v5, 'national stadium by day'),
    6: (v6, 'abroad: blossom, mountain and paper lanterns (Japan)'),
    7: (v7, 'abroad: golden spires and lotus lights (Thailand)'),
    8: (v8, 'abroad: palm island with a volcano (Indonesia, Brazil)'),
    9: (v9, 'abroad: mansard roofs and a balloon (France)'),
    10: (v10, 'abroad: brick houses, castle and umbrellas (UK)'),
    11: (v11, 'abroad: skyscrapers and bright boards (USA)'),
    13: (v13, 'the Moon, under a glass dome'),
    14: (v14, 'Mars, between red dunes'),
    15: (v15, 'a stage that floats in the galaxy'),
}
for i, (f, w) in V.items():
    add(
        f'{C}_{i}',
        f,
        f'concert hall {i}: {w}',
        floor=show.note('two levels, soles at y +29 and y -279 of the canvas; lamps and speakers in a group at (0, 560)'),
    )


# props, in a group at (0, 560)
def arr(d, x, y):
    for i in range(6):
        d.rect(x - 26 + i * 1.2, y - 84 + i * 28, 52 - i * 2.4, 25, vert('#6A5FA6'), 5, line('#6A5FA6'), 1.8)
        d.dots([(x - 12, y - 71 + i * 28, 7), (x + 12, y - 71 + i * 28, 7)], '#453C78', '#9C92D0', 1.4)
    d.path(f'M{x-16} {y-84}L{x} {y-106}L{x+16} {y-84}', 'none', '#8F86C4', 3)


add(C + 'speaker', lambda d: arr(d, 32, 110), 'hanging row of loudspeakers', (0, 0, 64, 202), 'speaker_1 and speaker_2 at (-769, 155) and (769, 155)')


def lamps(k):
    def f(d):
        truss(d, 0, 12, W, 22, '#9B8FD2')
        xs = [30 + i * 68.5 for i in range(8)]
        lights(d, 50, xs, (PINK, SKY, '#FFF0B8', LILAC) if k == 1 else ('#FFF0B8', MINT, PINK, SKY), length=400 if k == 1 else 300, op=0.2)

    return f


add(C + 'light_1', lamps(1), 'first row of lamps', (0, 0, W, 460), 'its girder at (0, 560)')
add(C + 'light_2', lamps(2), 'second row of lamps, above', (0, 0, W, 360), 'its girder at (0, 679)')


def steel(d):
    truss(d, 4, 10, 532, 24, '#A79FD6')
    truss(d, 4, 10, 330, 22, '#A79FD6', True)
    truss(d, 514, 10, 330, 22, '#A79FD6', True)


add(C + 'steel', steel, 'steel frame around the stage', (0, 0, W, 346), 'upper girder at (0, 367) or where the template has it')
# six effects, in the frame of the hall picture
E = C + 'effect_'
add(
    E + '0',
    lambda d: (lights(d, 170, [150, 390], ('#FFF6CF',), aims=[-12, 12], length=500, op=0.28), d.ell(270, 690, 210, 30, 'r #FFFFFF@.8 #FFFFFF@0')),
    'basic light',
    (0, 130, W, 620),
    'from the start',
)
add(
    E + '1',
    lambda d: [
        d.path(f'M{x} 640L{x + s*q} 130l{s*34} -6L{x + s*8} 640Z', f'v {c}@0 {c}@.6')
        for x, s in ((-4, 1), (544, -1))
        for q, c in ((60, PINK), (150, SKY), (240, '#FFF0B8'))
    ],
    'side beams',
    (0, 110, W, 540),
    'from a third of the seats',
)
add(
    E + '2',
    lambda d: (
        d.ell(270, 694, 268, 52, 'r #FFE3F3@.9 #FF9ED2@.5:.6 #FF9ED2@0'),
        d.path(' '.join(f'M{n(30 + i*40)} 734l{n((i - 6)*7)} 34h22l{n(-(i - 6)*7)} -34Z' for i in range(12)), '#FFFFFF', op=0.55),
    ),
    'floor glow',
    (0, 630, W, 146),
    'from half of the seats; at (0, -92) in the great halls',
)


def flames(d):
    for x, s in ((34, 1), (92, 0.8), (448, 0.8), (506, 1)):
        d.dot(x, 664 - 30 * s, 56 * s, 'r #FFD98A@.6 #FF9A5C@0')
        d.path(
            f'M{x-20*s} 722Q{x-30*s} {690-30*s} {x-8*s} {664-50*s}Q{x-6*s} {640-80*s} {x+4*s} {630-100*s}Q{x+10*s} {660-60*s} {x+22*s} {680-40*s}Q{x+30*s} {700-10*s} {x+20*s} 722Z',
            'v #FFE9A8 #FFB04F:.5 #FF7A5C',
        )
        d.path(f'M{x-9*s} 722Q{x-12*s} {700-20*s} {x} {672-30*s}Q{x+12*s} {700-20*s} {x+9*s} 722Z', '#FFF8DC')
        d.rect(x - 15 * s, 718, 30 * s, 10, vert('#6A5FA6'), 4)


add(E + '5', flames, 'flames at both sides', (0, 480, W, 256), 'from three quarters of the seats')


add(
    E + '4',
    lambda d: (
        d.rect(0, 0, W, 780, '#4A3A86@.34'),
        stagecurtain(d, 0, 130, 150, 540, '#E4608C', 5, 1),
        stagecurtain(d, 390, 130, 150, 540, '#E4608C', 5, -1),
        valance(d, -10, 110, 560, 70, '#E4608C', 7),
    ),
    'curtain and dimmed light at the end',
    (0, 0, W, 780),
    'last ten seconds, before the figures',
)
