"""Survival show, broadcasting house, wardrobe, photo studio, joint concert, sale streets, casting and other single places."""
from .things import *
from .book import place, add, Stage, ITEMS, in_winter
from .weekly import rocket
from .endings import page, round_stage

# ---- survival show: girls' season 1, boys' season 2 ---------------------------------------------------------------
PAL = {
    1: dict(a='#FF8DBB', b='#C9A9F5', sky='v #E9B6EE #FFC9DE:.5 #FFE9E4', deep='#E4608C', wood='#FBE3F0', n="girls'"),
    2: dict(a='#7C9CF5', b='#A992F2', sky='v #A9B6F6 #C9C6FA:.5 #E9E6FD', deep='#5B6BE0', wood='#E3E6FD', n="boys'"),
}
Q = 'broadcasting/pdu_'


def emblem(d, x, y, r, p, op=1):
    """The sign of the show: a star in a ring with three rays."""
    d.dot(x, y, r, '#FFFFFF', p['deep'], r * 0.07, op)
    d.dot(x, y, r * 0.84, f"d {light(p['a'])} {p['b']}", op=op)
    d.poly(star(x, y + r * 0.04, r * 0.6), '#FFFFFF', op=op)
    d.path(heart(x, y + r * 0.06, r * 0.34), p['a'], op=op)


for n_, p in PAL.items():

    def opening(d, p=p):
        d.rect(0, 0, W, H, p['sky'])
        d.path(
            ' '.join(
                f'M270 470L{n(270 + 1000*math.cos(t))} {n(470 + 1000*math.sin(t))}L{n(270 + 1000*math.cos(t+.12))} {n(470 + 1000*math.sin(t+.12))}Z'
                for t in [i * math.tau / 26 for i in range(26)]
            ),
            '#FFFFFF',
            op=0.22,
        )
        d.dot(270, 470, 250, 'r #FFFFFF@.8 #FFFFFF@0')
        emblem(d, 270, 470, 150, p)
        truss(d, -10, 100, 560, 24, p['b'])
        lights(d, 140, [40, 130, 410, 500], (p['a'], '#FFF0B8', p['b']), length=520, op=0.4)
        for x, y, r in ((80, 300, 16), (460, 290, 20), (70, 660, 20), (470, 680, 16)):
            d.poly(star(x, y, r), '#FFFFFF', op=0.9)
        for i in range(4):
            riser(d, 270, 1010 - i * 62, 540 - i * 110, 62, 16, p['wood'], p['a'] if i % 2 else p['b'])
        crowd(d, 1060, 24, 3, tone=mix(p['deep'], '#7466BE', 0.55), sticks=0.7, colours=(p['a'], '#FFFFFF', '#FFE28A'), seed=n_)

    add(f'broad_{n_ - 1}', opening, f"survival show, {p['n']} season: opening with the show's sign", floor='title below the sign, y -300')
    SW, SH = 820, 620

    def stagewide(d, p=p):
        d.rect(0, 0, SW, SH, p['sky'])
        d.dot(410, 230, 260, 'r #FFFFFF@.8 #FFFFFF@0')
        screen(d, 210, 50, 400, 210, 'rays', a=p['a'], b=p['b'], soft=0.45, r=18)
        emblem(d, 410, 150, 62, p)
        for x, s in ((0, 1), (700, -1)):
            stagecurtain(d, x, 0, 120, 430, p['deep'], 5, s)
        truss(d, 0, 6, SW, 20, p['b'])
        lights(d, 38, [150, 260, 560, 670], (p['a'], '#FFF0B8'), length=330, op=0.36, s=0.8)
        for i in range(5):
            y = 300 + i * 52
            d.poly([(160 - i * 34, y), (660 + i * 34, y), (690 + i * 34, y + 30), (130 - i * 34, y + 30)], f"v {dark(p['wood'], .6)} {light(p['wood'])}")
            d.rect(130 - i * 34, y + 30, 560 + i * 68, 22, vert(p['a'] if i % 2 else p['b']))
            d.rect(130 - i * 34, y + 30, 560 + i * 68, 4, '#FFFFFF')
        d.rect(0, 560, SW, 60, f"v {p['wood']} #FFFFFF")

    add(
        f'{Q}0_{n_}',
        stagewide,
        f"{p['n']} stage: five wide steps before the lit sign",
        (0, 0, SW, SH),
        '35 figures on five steps; soles at 40 % to 92 % of the height',
    )

    def chair(d, p=p):
        d.ell(34, 92, 30, 5, '#3C2A66@.18')
        d.path('M12 90V60M56 90V60', 'none', p['deep'], 6)
        d.path(f'M8 60V22Q8 4 34 4Q60 4 60 22V60Z', vert(p['a']), line(p['a']), 2.2)
        d.rect(4, 54, 60, 20, vert(light(p['b'])), 9, line(p['b']), 2)
        emblem(d, 34, 27, 12, p)

    add(f'{Q}1_0_{n_}', chair, f"{p['n']} chair of the ranking", (0, 0, 68, 98), 'a seat is the middle of its cushion')

    def mini(d, p=p):
        d.ell(80, 62, 76, 15, '#3C2A66@.2')
        d.path('M4 30V52Q4 70 80 70Q156 70 156 52V30Z', vert(p['a']), line(p['a']), 2.2)
        d.ell(80, 30, 76, 19, f"v {light(p['wood'])} #FFFFFF", line(p['a']), 2.2)
        d.ell(80, 30, 58, 13, 'none', '#FFE3A6', 3)
        d.dots([(16 + i * 16, 57 + 6 * math.sin(i / 8 * math.pi), 3) for i in range(9)], '#FFF6CF')

    add(f'{Q}1_0_{n_}_stage', mini, f"{p['n']} small round stage for one of the first two", (0, 0, 160, 80), 'soles 30 from its upper edge')

    def pyramid(d, p=p):
        d.rect(0, 0, W, 700, p['sky'])
        d.dot(270, 170, 190, 'r #FFFFFF@.9 #FFFFFF@0')
        emblem(d, 270, 120, 76, p)
        for i in range(6):
            riser(d, 270, 300 + i * 74, 150 + i * 78, 74, 14, p['wood'], p['a'] if i % 2 else p['b'])

    add(f'{Q}2_0_{n_}', pyramid, f"{p['n']} steps behind the chairs, 1 to 21", (0, 0, W, 744), 'chairs in rows of 1, 2, 3, 4, 5, 6 on the steps')

    def final(d, p=p):
        d.rect(0, 0, W, H, p['sky'])
        from .weekly import stands

        stands(d, 330, 560, 6, colours=(light(p['b']), pale(p['b'], 0.4)), curve=34)
        r = random.Random(3)
        [
            d.dots([(r.uniform(4, 536), 350 + j * 38 + r.uniform(-5, 9), 5) for _ in range(34)], c)
            for j, c in enumerate((p['a'], '#FFFFFF', '#FFE28A', p['b'], p['a'], '#FFFFFF'))
        ]
        screen(d, 90, 130, 360, 190, 'hearts', a=p['a'], b=p['b'], soft=0.35, r=16)
        emblem(d, 270, 225, 60, p)
        truss(d, -10, 84, 560, 22, p['b'])
        lights(d, 118, [40, 140, 400, 500], (p['a'], '#FFF0B8', p['b']), length=440, op=0.34)
        for i in range(3):
            riser(d, 270, 720 - i * 56, 540 - i * 90, 56, 16, p['wood'], p['a'] if i % 2 else p['b'])
        d.rect(0, 716, W, 60, f"v {p['wood']} #FFFFFF")
        platform(d, 776, 40, 0, W, p['wood'], p['a'], 4, True, 0)
        d.rect(0, 816, W, H, f"v {mix(p['deep'], p['b'], .5)} {light(p['b'])}")
        crowd(d, 860, 20, 9, tone=mix(p['deep'], '#7466BE', 0.55), sticks=0.7, colours=(p['a'], '#FFFFFF', '#FFE28A'), seed=8)

    add(f'{Q}31_{n_}', final, f"{p['n']} hall of the final vote", floor='seven places on three steps, soles y -440 to +60')

    def centre1(d, p=p):
        d.ell(140, 108, 134, 20, '#3C2A66@.2')
        d.path('M6 46V90Q6 122 140 122Q274 122 274 90V46Z', vert(p['a']), line(p['a']), 2.4)
        d.ell(140, 46, 134, 32, f"v {light(p['wood'])} #FFFFFF", line(p['a']), 2.4)
        d.ell(140, 46, 104, 23, 'none', '#FFE3A6', 4)
        d.poly([(x, 46 + (y - 46) * 0.26) for x, y in star(140, 46, 60)], p['a'], op=0.35)
        d.dots([(18 + i * 18.8, 92 + 16 * math.sin(i / 13 * math.pi), 4) for i in range(14)], '#FFF6CF')

    add(f'{Q}8_1_{n_}', centre1, f"{p['n']} centre stage, piece 1: the round place of the centre", (0, 0, 280, 134), 'soles 46 from its upper edge')

    def side(d, p=p):
        d.path('M4 40L40 14H226L236 40V74H4Z', vert(p['b']), line(p['b']), 2.2)
        d.path('M4 40L40 14H226L236 40Z', f"v {light(p['wood'])} #FFFFFF", line(p['b']), 2)
        d.dots([(18 + i * 22.5, 58, 4) for i in range(10)], '#FFF6CF')

    add(f'{Q}8_2_{n_}', side, f"{p['n']} centre stage, pieces 2 and 3: side step (mirror for the other)", (0, 0, 240, 80), 'soles 28 from its upper edge')

    def rear(d, p=p):
        [riser(d, 270, 60 + i * 46, 300 + i * 110, 46, 14, p['wood'], p['a'] if i % 2 else p['b']) for i in range(3)]

    add(f'{Q}8_3_{n_}', rear, f"{p['n']} centre stage, piece 4: three rear steps", (0, -4, W, 164), 'soles on the steps')

    def wing(d, p=p):
        d.path('M6 240V60Q6 8 60 8V240Z', f"v {p['a']} {light(p['b'])}", line(p['a']), 2.2)
        d.dots([(22, 70 + i * 27, 4) for i in range(7)], '#FFF6CF')
        d.path(heart(40, 40, 26), '#FFFFFF')

    add(f'{Q}8_4_{n_}', wing, f"{p['n']} centre stage, pieces 5 and 6: lit wing (mirror for the other)", (0, 0, 64, 246), 'at both edges of the stage')
    add(
        f'{Q}10_1_{n_}',
        lambda d, p=p: (d.dot(90, 90, 88, 'r #FFFFFF@.9 #FFFFFF@0'), emblem(d, 90, 90, 66, p)),
        f"{p['n']} centre stage, piece 7: the hanging sign",
        (0, 0, 180, 180),
        'above the rear steps',
    )

    def firststage(d, p=p):
        d.poly([(60, 10), (480, 10), (536, 110), (4, 110)], f"v {p['b']} {light(p['a'])}", line(p['a']), 2)
        d.lines([(60 + i * 52.5, 10, 4 + i * 66.5, 110) for i in range(1, 8)], '#FFFFFF', 1.5, 0.3)
        d.rect(4, 108, 532, 30, vert(p['a']), 4, line(p['a']), 2)
        d.dots([(22 + i * 29.2, 124, 4.5) for i in range(18)], '#FFF6CF')
        d.ell(270, 62, 190, 34, f"r #FFFFFF@.6 {light(p['a'])}@.2", '#FFE3A6', 3)
        d.poly([(x, 62 + (y - 62) * 0.22) for x, y in star(270, 62, 120)], p['a'], op=0.6)

    add(f'{Q}11_1_{n_}', firststage, f"{p['n']} audition stage", (0, 0, W, 142), 'soles on its upper half')

    def audience(d, p=p, n_=n_):
        tone = mix(p['deep'], '#3A2478', 0.72)
        d.rect(0, 70, W, 110, f'v {tone}@0 {dark(tone)}:.3 {dark(tone)}')
        crowd(d, 56, 24, 4, tone=tone, sticks=0.6, colours=(p['a'], '#FFFFFF', '#FFE28A'), seed=n_ + 4)

    add(f'{Q}audience_{n_}', audience, f"{p['n']} studio audience with light sticks", (0, 0, W, 180), 'at the lower edge, before everything')

    def judges(d, p=p):
        table(d, 200, 104, 380, 76, '#FFFFFF', p['a'], 20)
        [d.part('deskmic', x, 26, 0.8, a=p['b']) for x in (70, 190, 310)]
        [(d.rect(x, 14, 34, 10, vert(p['b']), 3, line(p['b']), 1.4)) for x in (110, 236, 340)]

    add(f'{Q}15_{n_}', judges, f"{p['n']} table of the judges", (0, -30, 400, 144), 'before three judges')
    add(
        f'{Q}13_1_{n_}',
        lambda d, p=p: (
            screen(d, 14, 14, 300, 170, 'waves', a=p['a'], b=p['b'], soft=0.3, r=14),
            emblem(d, 164, 99, 46, p),
            fairy(d, 194, 14, 300, sag=8, bulbs=12, cord=p['b']),
        ),
        f"{p['n']} studio screen",
        (0, 0, 328, 236),
        'hangs or stands behind the stage',
    )


@place('masked_singer/stage', 'masked-singer stage: a giant mask over a curtain and a round floor', floor='solo singer, soles y -340')
def _(d):
    d.ground = '#F6ECFF'
    d.rect(0, 0, W, 640, 'v #8F7BE0 #C9A3EC:.6 #F3D3EE')
    [stagecurtain(d, x, 90, 110, 520, '#6F5BD0', 5, s) for x, s in ((0, 1), (430, -1))]
    valance(d, -10, 80, 560, 60, '#6F5BD0', 8)
    d.dot(270, 300, 190, 'r #FFF3C0@.8 #FFF3C0@0')
    d.path(
        'M120 250Q180 200 270 232Q360 200 420 250Q430 340 352 358Q300 364 270 318Q240 364 188 358Q110 340 120 250Z',
        'd #FFF0B5 #FFCB57:.5 #F58FB0',
        '#C98A2E',
        4,
    )
    [d.path(f'M{x-34} {286}Q{x} {250} {x+34} {286}Q{x} {312} {x-34} {286}Z', '#6F5BD0', '#FFFFFF', 4) for x in (200, 340)]
    d.path('M410 236q50 -60 66 -116q-60 24 -88 92M130 236q-50 -60 -66 -116q60 24 88 92', vert('#FF8DBB'), line(PINK), 2.5)
    d.poly(star(270, 246, 16), '#FFFFFF')
    lights(d, 140, [150, 390], ('#FFF0B8',), length=520, op=0.4)
    floor(d, 610, 'stage', h=190)
    d.ell(270, 710, 220, 54, dark(LILAC))
    d.ell(270, 700, 220, 54, 'v #F0E6FF #FFFFFF', '#FFE3A6', 5)
    platform(d, 800, 40, 0, W, '#E6D8FD', '#8B6CE0', 4, True, 0)
    d.rect(0, 840, W, H, 'v #7D6CD0 #A08FE0')


LANES, LANE = 520, 104  # where the four lanes begin, and how wide one is


def spectators(d, y, seed):
    r = random.Random(seed)
    seats = [(x + r.uniform(-3, 3), y + 17 * ((x - 270) / 270) ** 2 + r.uniform(-1.5, 1.5)) for x in range(seed % 2 * 11, 550, 22)]
    r.shuffle(seats)
    for i, colour in enumerate(CANDY):
        d.path(' '.join(f'M{n(x - 9)} {n(y + 20)}q0 -14 9 -14t9 14Z' for x, y in seats[i::6]), dark(colour))
    for i, hair in enumerate(('#7A5A6E', '#C98F5C', '#5B5190', '#F2BF5C')):
        d.dots([(x, y - 1.5, 7.5) for x, y in seats[i::4]], hair)
    d.dots([(x, y + 1.5, 5.6) for x, y in seats], '#FFE0CC')


def stadium(d):
    from .weekly import stands

    d.ground = '#C3BCDE'
    sky(d, 'day', 320, clouds=4, sun=(470, 150, 22), seed=41)
    for row in range(5):
        spectators(d, 262 + row * 32, row)
        stands(d, 280 + row * 32, 312 + row * 32, 1, colours=('#FFE0EA' if row % 2 else '#E6DDFB',), curve=17)
    d.rect(0, 428, W, 34, vert('#8B9BF0'))
    for i, colour in enumerate(CANDY):
        d.rect(8 + i * 89, 433, 79, 24, vert(colour), 5)
        d.poly(star(47 + i * 89, 446, 9), '#FFFFFF') if i % 2 else d.path(heart(47 + i * 89, 445, 16), '#FFFFFF')
    d.rect(0, 460, W, H, 'v #9FDD9B #C9EFB9')
    bunting(d, 205, 0, W, 22, 18)


def lanes(d, paints, edge='#FFFFFF'):
    for i in range(4):
        d.rect(0, LANES + i * LANE, W, LANE, paints[i % len(paints)])
    d.lines([(0, LANES + i * LANE, W, LANES + i * LANE) for i in range(5)], edge, 4)
    d.rect(104, LANES, 5, 4 * LANE, '#FFFFFF', op=0.85)


def finish(d):
    d.rect(466, LANES, 26, 4 * LANE, '#FFFFFF')
    d.boxes([(466 + i % 2 * 13, LANES + i * 13, 13, 13) for i in range(32)], '#6A6194')


SPORTS_FLOOR = 'four lanes, soles y -70, -400, -735 and -1070; from x -680 to 760'


@place('sports_day/field_0', 'sports day: the running track', floor=SPORTS_FLOOR)
def _(d):
    stadium(d)
    lanes(d, ('v #F2937F #F7AA96',))
    finish(d)


@place('sports_day/field_1', 'sports day: a lawn with four targets', floor=SPORTS_FLOOR)
def _(d):
    stadium(d)
    lanes(d, ('v #84D192 #97DBA0', 'v #A3E0A6 #B4E8B2'))
    for i in range(4):
        y = LANES + i * LANE + 16
        d.path(f'M506 {y}l-14 68M506 {y}l18 68', 'none', '#C98F5C', 5)
        for r, colour in ((40, '#FFFFFF'), (31, '#74C4FF'), (21, '#F4516C'), (11, '#FFD23F')):
            d.ell(504, y, r * 0.62, r, colour, '#8F86C4' if r == 40 else None, 2)


@place('sports_day/field_2', 'sports day: the hurdles', floor=SPORTS_FLOOR)
def _(d):
    stadium(d)
    lanes(d, ('v #86ABF0 #A0BFF6',))
    finish(d)
    for i in range(4):
        y = LANES + i * LANE
        for x in (130, 205, 279, 354, 429):
            d.path(f'M{x - 8} {y + 58}v-34M{x + 8} {y + 94}v-34M{x - 8} {y + 58}h-14M{x + 8} {y + 94}h-14', 'none', '#FFFFFF', 4)
            d.path(f'M{x - 8} {y + 24}L{x + 8} {y + 60}', 'none', '#FFFFFF', 10)
            d.path(f'M{x - 4} {y + 33}L{x + 4} {y + 51}', 'none', '#F4516C', 9)


@place('sports_day/field_3', 'sports day: the wrestling mats', floor=SPORTS_FLOOR)
def _(d):
    stadium(d)
    lanes(d, ('v #FFD98F #FFE6B0', 'v #CDB8F7 #DECFFB'))
    for i in range(4):
        y = LANES + (i + 0.5) * LANE
        d.ell(300, y, 150, 36, 'none', '#FFFFFF', 5, 0.7)
        d.poly(star(300, y, 20), '#FFFFFF', op=0.6)
    d.rect(512, LANES, 28, 4 * LANE, '#F4516C', op=0.8)


def bow(d):
    d.path('M10 4V96', 'none', '#FFFFFF', 1.5)
    d.path('M10 4Q52 50 10 96', 'none', '#A9713F', 6)
    d.path('M10 4Q52 50 10 96', 'none', '#E9BC88', 3)


def arrow(d):
    d.path('M6 8H58', 'none', '#A9713F', 3)
    d.path('M56 3L68 8L56 13Z', '#8F86C4')
    d.path('M1 2H11L16 8L11 14H1L6 8Z', '#FF6FAD')


add('sports_day/bow', bow, 'bow', (0, 0, 40, 100), 'before an archer')
add('sports_day/arrow', arrow, 'arrow', (0, 0, 70, 16), 'flies to the right')


@place('broadcasting/hub', 'broadcasting house: lobby with three programme doors and a wall of screens', floor='writers stand before the doors, soles y -330')
def _(d):
    d.rect(0, 0, W, 640, 'v #D3C6FA #EFDDF8:.6 #FBEDF4')
    [
        screen(d, 24 + i * 126, 132 + j * 84, 108, 66, s, a=a, b=b, r=6)
        for j in range(2)
        for i, (s, a, b) in enumerate(
            (('hearts', '#FF9EC4', '#FFD98A'), ('bars', '#8FD3FF', '#B79CF2'), ('stars', '#FFB36B', '#FF8DBB'), ('waves', '#7FE3C4', '#8FB8F5'))[
                :: 1 if j else -1
            ]
        )
    ]
    for i, c in enumerate((PINK, LILAC, SKY)):
        x = 96 + i * 174
        d.path(f'M{x-62} 626V390Q{x-62} 344 {x} 344Q{x+62} 344 {x+62} 390V626Z', '#FFFFFF', line(c), 2)
        d.path(f'M{x-50} 626V396Q{x-50} 356 {x} 356Q{x+50} 356 {x+50} 396V626Z', f'v {c} {light(c)}', line(c), 2)
        d.path(f'M{x} 358V626', 'none', '#FFFFFF', 4)
        d.poly(star(x, 410, 20), '#FFFFFF', '#FFE3A6', 3) if i == 0 else d.path(heart(x, 410, 34), '#FFFFFF') if i == 1 else note(d, x, 410, 30, '#FFFFFF')
    floor(d, 620, 'tiles')
    rug(d, 270, 780, 250, 70, '#E3D3FA')
    d.part('monstera', 22, 690, 0.8)
    d.part('monstera', 518, 690, 0.8)
    table(d, 270, 1010, 300, 90, '#FFFFFF', LILAC, 24)
    d.part('vase', 180, 902, 0.8)
    d.part('headphones', 350, 916, 1)


# ---- wardrobe ------------------------------------------------------------------------------------------------------
def rail(d, x, y, w, cols):
    d.path(f'M{x} {y}H{x+w}M{x+8} {y}V{y+178}M{x+w-8} {y}V{y+178}', 'none', '#C9A9E2', 6)
    k = (w - 30) / len(cols)
    for i, c in enumerate(cols):
        X = x + 15 + k * (i + 0.5)
        d.path(f'M{X} {y}v10', 'none', '#8F86C4', 2.4)
        d.path(f'M{X-k*.5} {y+26}L{X} {y+10}L{X+k*.5} {y+26}L{X+k*.36} {y+52}L{X+k*.5} {y+128 - i % 3 * 16}H{X-k*.5}L{X-k*.36} {y+52}Z', vert(c), line(c), 1.6)


def wardrobe(c, special=False, studio=False):
    def f(d):
        wall(d, 560, f'v {pale(c, .45)} {pale(c, .72)}', 'panels' if not studio else 'diamonds', 0.55)
        if studio:
            screen(d, 150, 150, 240, 130, 'bars', a=c, b='#FFB3D6', soft=0.3)
        else:
            d.path('M190 400V210Q190 150 270 150Q350 150 350 210V400Z', 'd #E9F7FF #BFE0F8:.5 #F3FBFF', '#FFFFFF', 12)
            d.dots([(190 + 0 * i, 220 + i * 36, 5) for i in range(5)] + [(350, 220 + i * 36, 5) for i in range(5)], '#FFF6CF', '#FFC94A', 1.3)
        if special:
            for x in (14, 396):
                for j, y in enumerate((220, 310, 400)):
                    shelf(d, x, y, 130)
            [
                d.path(f'M{x-20} {y}L{x-24} {y-26}L{x-9} {y-12}L{x} {y-34}L{x+9} {y-12}L{x+24} {y-26}L{x+20} {y}Z', vert(cc), line(cc), 1.8)
                for x, y, cc in ((50, 220, '#FFC94F'), (470, 310, PINK), (50, 400, LILAC))
            ]
            [
                d.path(f'M{x-26} {y}q0 -26 26 -26t26 26ZM{x-36} {y}h72', vert(cc), line(cc), 2.4)
                for x, y, cc in ((108, 310, SKY), (432, 220, MINT), (440, 400, CORAL))
            ]
            d.part('headphones', 46, 310, 0.9)
            d.part('headphones', 490, 220, 0.9, a=SKY)
            d.part('teddy', 110, 220, 0.5)
            d.part('teddy', 500, 400, 0.5)
        else:
            rail(d, 6, 200, 160, [PINK, SKY, LEMON, LILAC, MINT])
            rail(d, 374, 200, 160, [CORAL, LILAC, WHITE, PINK, '#8B9BF0'])
        skirting(d, 566)
        floor(d, 566, 'wood')
        d.ell(270, 640, 236, 50, dark(pale(c, 0.3), 1.5))
        d.ell(270, 630, 236, 50, f'v #FFFFFF {pale(c, .7)}', '#FFFFFF', 5)
        d.ell(270, 630, 200, 38, 'none', c, 3, extra=' stroke-dasharray="2 12" stroke-linecap="round"')
        d.rect(0, 740, W, H, f'v #FFFFFF {pale(c, .86)}', 36)
        d.rect(0, 790, W, H, pale(c, 0.86))

    return f


for p_, c, sp, st, w in (
    ('_95', PINK, False, False, 'wardrobe: rails of clothes and a lit mirror'),
    ('_95_1', LILAC, True, False, 'wardrobe: shelves of crowns, hats and toys'),
    ('_89', SKY, False, True, 'album production: dressing corner of the studio'),
    ('_89_1', MINT, True, True, 'album production: special items'),
):
    add(p_, wardrobe(c, sp, st), w, floor='figures on the round floor, soles y -130 to -220; lists lie on the plain lower half')

# ---- photo studio -------------------------------------------------------------------------------------------------
ds = Stage(-460, 0, 1.15, 1.25)


@place('dressroom/frame', 'photo studio: light and garlands over a backdrop of any colour', floor='models stand at y -730 to -250')
def _(d):
    r = random.Random(21)
    horizon = 640
    d.rect(0, 0, W, horizon, 'v #4A2FB0@.5 #8B6CFF@.1:.45 #FFFFFF@.3')

    # coloured lamps wash the paper from both sides, so that even a grey one glows
    d.dot(0, 470, 330, 'r #FF8DBB@.7 #FF8DBB@0')
    d.dot(W, 470, 330, 'r #74C4FF@.7 #74C4FF@0')
    d.ell(270, 560, 330, 300, 'r #FFFFFF@.7 #FFFFFF@.25:.55 #FFFFFF@0')
    for _ in range(34):
        d.dot(r.uniform(0, W), r.uniform(150, 580), r.uniform(7, 26), '#FFFFFF', op=r.uniform(0.06, 0.2))

    for radius, colour in ((226, '#FFE08A'), (186, '#FFC3DA'), (146, '#BFE3FF')):
        bow = f'M{270 - radius} {horizon}V500A{radius} {radius} 0 0 1 {270 + radius} 500V{horizon}'
        d.path(bow, 'none', colour, 16, 0.3)
        d.path(bow, 'none', colour, 7)
        d.path(bow, 'none', '#FFFFFF', 2.5)

    # a polished floor with a pool of light
    d.rect(0, horizon, W, H - horizon, 'v #FFE9F6@.7 #D9C4FF@.4:.4 #6A4BE0@.5')
    d.lines([(270 + i * 54, horizon, 270 + i * 190, H) for i in range(-5, 6)], '#FFFFFF', 1.5, 0.22)
    d.lines([(0, horizon + y, W, horizon + y) for y in (34, 82, 150, 246, 380)], '#FFFFFF', 1.5, 0.18)
    d.rect(0, horizon - 3, W, 6, '#FFFFFF@.7')
    d.ell(270, 752, 310, 112, 'r #FFFFFF@.8 #FFFFFF@.5:.65 #FFFFFF@0')

    for x, side in ((0, 1), (W - 96, -1)):
        stagecurtain(d, x, 0, 96, horizon + 8, '#F27FB2', 5, side)
    truss(d, -10, 84, W + 20, 22, '#E9E2FB')
    valance(d, -10, 0, W + 20, 84, '#F27FB2', 7)
    lights(d, 120, (46, 158, 270, 382, 494), (PINK, '#FFF0B8', WHITE, '#FFF0B8', SKY), (17, 9, 0, -9, -17), 620, 9, 0.5)
    for i, (x, y) in enumerate(((24, 300), (100, 226), (212, 262), (328, 262), (440, 226), (516, 300))):
        colour = ('#FFE08A', PINK, SKY)[min(i, 5 - i)]
        d.lines([(x, 108, x, y)], '#FFFFFF', 1.4, 0.8)
        d.poly(star(x, y, 19), vert(colour), '#FFFFFF', 2.4)
    fairy(d, 150, sag=20, bulbs=16, cord='#FFFFFF')
    for _ in range(22):
        sparkle(d, r.uniform(14, W - 14), r.choice((r.uniform(290, 520), r.uniform(860, 1120))), r.uniform(4, 10), op=r.uniform(0.5, 0.95))

    for x, flip in ((22, False), (W - 22, True)):
        d.part('balloons', x, horizon + 14, 1.25, flip)


@place('dressroom/stage', 'stage for the group', box=(0, 560, 540, 320), floor='stage_img, behind the figures')
def _(d):
    d.ell(270, 790, 268, 78, '#8F7BD6@.35')
    d.path('M6 740V770Q6 856 270 856Q534 856 534 770V740Z', vert('#B79CF2'), line(LILAC), 2.4)
    d.ell(270, 740, 264, 92, 'v #F3EAFF #FFFFFF', line(LILAC), 2.4)
    d.ell(270, 740, 226, 74, 'none', '#FFE3A6', 5)
    d.dots([(28 + i * 26.9, 790 + 40 * math.sin(i / 18 * math.pi), 5) for i in range(19)], '#FFF6CF')


@place('dressroom/flowers', 'flower arch and petals', box=(0, 250, 540, 620), floor='flower_img, behind the figures')
def _(d):
    r = random.Random(5)
    for i in range(46):
        t = math.pi * (1 + i / 45)
        x, y = 270 + 246 * math.cos(t) + r.uniform(-10, 10), 720 + 420 * math.sin(t) + r.uniform(-10, 10)
        c = (PINK, WHITE, '#FFC3DA', LILAC)[i % 4]
        s = r.uniform(9, 14)
        if i % 3 == 0:
            d.path(f'M{x} {y}q{s*1.6} {-s} {s*2.4} {s*.6}q{-s*1.4} {s*.8} {-s*2.4} {-s*.6}Z', '#7ED3A0', '#3F9A72', 1.3)
        d.dots([(x + s * 0.8 * math.cos(q), y + s * 0.8 * math.sin(q), s * 0.6) for q in (0, 1.26, 2.51, 3.77, 5.03)], vert(c), line(c), 1.1)
        d.dot(x, y, s * 0.42, '#FFE08A')
    confetti(d, 20, 420, 500, 420, 30, ['#FFC3DA', '#FFFFFF'], 8, 8)


# ---- album: finished, and the streets of the two sale bars ---------------------------------------------------------
done = Stage(-430)


@place('Album/done', 'finished album: a listening party with a giant record', floor=done.note('two rows, soles y -380 and -200'))
def _(d):
    wall(d, 620, 'v #CDBBF8 #F0D6F4:.6 #FFE6EC', 'dots', 0.35)
    d.dot(270, 330, 176, vert('#5B5190'), line('#5B5190'), 3)
    [d.dot(270, 330, r, 'none', '#8F82C8', 2, 0.7) for r in (156, 136, 116, 96)]
    d.dot(270, 330, 66, 'd #FFB3D6 #FFD98A')
    d.dot(270, 330, 10, '#FFFFFF')
    d.path('M150 230Q190 170 260 162', 'none', '#FFFFFF', 9, 0.4)
    fairy(d, 118, sag=16, bulbs=12)
    d.part('speaker', 40, 640, 1.25)
    d.part('speaker', 500, 640, 1.25)
    skirting(d, 630)
    floor(d, 630, 'stage', 'v #D9C9F8 #F0E8FF')
    rug(d, 270, 740, 250, 76, '#FAD7E8')
    d.part('balloons', 80, 560, 0.9)
    d.part('balloons', 460, 560, 0.9, a=SKY, b=LEMON, c=LILAC)


def sellstreet(kind):
    def f(d):
        sky(d, 'day' if kind else 'pink', 130, clouds=5, seed=5 + kind)
        skyline(d, 126, 0, W, 26, 76, seed=4)
        [d.part('tree', x, 152, 0.5, a='#7BCF93') for x in (14, 150, 400, 526)]
        d.rect(0, 128, W, 190, 'v #E6DDF3 #F8F3FC')
        d.lines([(0, 190, W, 190), (0, 250, W, 250)], '#D5C6E8', 2)
        if kind == 0:
            house(d, 430, 150, 130, 96, '#FFD0DF', shop=PINK, floors=1, cols=3)
            d.rect(392, 40, 76, 24, '#FFFFFF', 8, line(PINK), 1.8)
            d.path('M408 46h16l4 6l-4 6h-16ZM438 46h16v12h-16Z', PINK)
            tent(d, 276, 154, 96, 82, LILAC)
            [d.rect(244 + i * 17, 106, 12, 16, vert(c), 3) for i, c in enumerate(CANDY[:4])]
        else:
            house(d, 420, 150, 150, 100, '#C9C0F7', shop=LILAC, floors=1, cols=4)
            d.dot(420, 40, 21, '#5B5190', '#FFFFFF', 3)
            d.dot(420, 40, 7, '#FFD56B')
            tent(d, 270, 154, 92, 82, SKY)
            [d.part('record', 246 + i * 24, 108, 0.24, a=a) for i, a in enumerate(('#FFCB57', '#D5DAEC', '#FF9EC4'))]
        [d.path(f'M{x} 178v20', 'none', '#F2BF5C', 5) for x in range(20, 340, 50)]
        d.path('M20 182H320', 'none', '#FF9EC4', 4)
        bunting(d, 14, 0, W, 12, 24, size=14)

    return f


add(
    'Concert_sell/street',
    sellstreet(0),
    'street of the ticket and goods sale: box office and stall',
    (0, 0, W, 318),
    'cBG; three lanes at 190, 235 and 285 from its upper edge',
    crop=True,
)
add('Album_sell/street', sellstreet(1), 'street of the album shop with a record stall', (0, 0, W, 318), 'aBG; lanes as in Concert_sell/street', crop=True)


# ---- casting ------------------------------------------------------------------------------------------------------
@place('casting/internet', 'casting on the internet and by scouts: a wall of profile pages', floor='two heads appear at the middle of the canvas')
def _(d):
    sky(d, 'v #6A55D8 #A58BF5:.45 #FFB9DC', stars=90)
    skyline(d, 1090, low=70, high=230, tones=('#7C62DC', '#A98BF0'), lit='#FFF0B8')
    d.ell(270, 560, 330, 330, 'r #FFFFFF@.55 #FFFFFF@0')

    # Everybody calls from a room of their own.
    for x, y, w, h, colour, pattern in (
        (24, 160, 230, 180, SKY, 'dots'),
        (290, 220, 220, 170, PINK, 'stripes'),
        (40, 760, 220, 180, MINT, 'diamonds'),
        (286, 800, 226, 190, LEMON, 'dots'),
        (110, 380, 320, 340, LILAC, 'stripes'),
    ):
        page(d, x, y, w, h, colour)
        with d.g(clip=f'M{x+6} {y+40}h{w-12}v{h-56}q0 10 -10 10h{32-w}q-10 0 -10 -10Z'):
            wall(d, h, f'v {pale(colour, .55)} {pale(colour, .8)}', pattern, 0.45, x=x, w=w, y=y + 34)
            fairy(d, y + 46, x=x, w=w, sag=12, bulbs=7)


@place('casting/street', 'street casting', floor='scout and passers-by, soles y -330')
def _(d):
    from .town import highstreet

    highstreet(d)


def jury_table(d, trim):
    table(d, 270, 1040, 460, 120, '#FFFFFF', trim, 30)
    for x in (130, 270, 410):
        d.part('deskmic', x, 906, 1.1)
        d.path(f'M{x + 26} 898h34l5 20h-40Z', '#FFF6E6', line(LEMON), 1.2)
        d.poly(star(x + 44, 908, 7), trim)


@place('casting/audition', "audition in the town's hall, with a judges' table in front", floor='candidate at (0, -250)')
def _(d):
    wall(d, 660, 'v #F6B6D8 #FFD9E6:.6 #FFEEDD', 'stripes', 0.3)
    d.dot(270, 450, 190, 'r #FFFFFF #FFFFFF@.6:.6 #FFFFFF@0')
    d.poly(star(270, 470, 178), 'v #FFE3A3 #FFF6DC', WHITE, 7)
    d.dots([(x, y, 5) for x, y in star(270, 470, 152)], WHITE)
    bunting(d, 190, sag=34, flags=16)
    floor(d, 640)
    for x, side in ((0, 1), (450, -1)):
        stagecurtain(d, x, 0, 90, 660, '#F0709F', 4, side)
    valance(d, -10, 0, 560, 120, '#F0709F', 7)
    round_stage(d, 712, 200, 54, side='#F08DB4')
    d.part('speaker', 44, 740, 0.9)
    d.part('speaker', 496, 740, 0.9)
    d.part('balloons', 96, 660, 0.9)
    d.part('balloons', 444, 660, 0.9, a=SKY, b=LEMON, c=LILAC)
    jury_table(d, PINK)


def globe(d, x, y, radius):
    """The earth in lights, with a pin wherever somebody has come from."""
    d.dot(x, y, radius * 1.35, 'r #9FE0FF@.8:.6 #9FE0FF@0')
    d.dot(x, y, radius, 'd #9FE0FF #5B8CF0', WHITE, 4)
    with d.g((x, y), radius / 100):
        d.path('M-78 -44Q-56 -84 -18 -76Q-4 -56 -26 -40Q-24 -18 -48 -14Q-30 4 -22 26Q-28 62 -44 72Q-66 36 -62 2Q-84 -14 -78 -44Z', '#9BE7CB')
        d.path('M14 -72Q56 -82 80 -42Q92 -14 70 -8Q52 -20 48 4Q50 40 28 52Q8 30 12 6Q-6 -8 8 -26Q26 -40 14 -72Z', '#9BE7CB')
        d.path('M58 42Q76 30 82 46Q72 66 58 60Z', '#9BE7CB')
        for width in (34, 70):
            d.ell(0, 0, width, 100, 'none', WHITE, 1, 0.45)
        d.lines([(-87, -50, 87, -50), (-100, 0, 100, 0), (-87, 50, 87, 50)], WHITE, 1, 0.45)
        for pin in ((-54, -48), (-46, 34), (60, -38), (70, 46)):
            d.path(heart(*pin, 15), '#FF6FAD', WHITE, 1.5)


@place('casting/world_audition', "audition before a globe of lights, with a judges' table in front", floor='candidate at (0, -250)')
def _(d):
    sky(d, 'v #2F2678 #5B45C0:.55 #C58BE8', 680, stars=90, seed=12)
    skyline(d, 660, low=50, high=170, tones=('#6C58CC', '#A583E4'), lit='#FFF2C4')
    globe(d, 270, 470, 165)
    bunting(d, 190, sag=34, flags=16)
    floor(d, 650, 'stage', 'v #5B45B0 #9A80E0', '#B9A6F4')
    pools(d, 740, 940, (SKY, PINK, PINK, SKY))
    for x in (8, 510):
        truss(d, x, 0, 700, 22, '#B1A6DF', True)
    round_stage(d, 712, 200, 54)
    d.part('speaker', 44, 740, 1.1)
    d.part('speaker', 496, 740, 1.1)
    jury_table(d, '#FFC23D')


def merchants_rug(d):
    """What did not fit on the wagon lies before it."""
    d.path('M90 770H470L520 880H40Z', vert('#D9679B'), '#FFD98A', 5)
    d.path('M108 782H452L492 868H68Z', 'none', '#FFE9B8', 2)
    for x in range(130, 440, 60):
        d.path(f'M{x} 809l20 16l-20 16l-20 -16Z', '#FFE9B8', op=0.55)
    for x, y, size, colour in ((330, 822, 46, SKY), (446, 850, 58, LEMON), (384, 858, 38, MINT)):
        d.rect(x - size / 2, y - size * 0.8, size, size * 0.8, vert(colour), 4, line(colour), 1.5)
        d.rect(x - size / 2 - 3, y - size * 0.9, size + 6, size * 0.24, light(colour), 3, line(colour), 1.5)
        d.rect(x - 4, y - size * 0.9, 8, size * 0.9, '#FF6FAD')
    d.part('teddy', 266, 852, 0.7)


@place('RandomShop/back', 'travelling merchant: a wagon under coloured lamps', floor='merchant left, soles y -250')
def _(d):
    sky(d, 'dusk', 640, stars=30, sun=(440, 160, 24), seed=44)
    skyline(d, 600, 0, W, 40, 130, ('#A394E4', '#E6C3EC'), 4, '#FFF2C4')
    floor(d, 600, 'grass', 'v #8DBFA8 #B9DDBA')
    for x in (14, 530):
        d.part('tree', x, 630, 1.2, a='#7FB8A4')
    d.ell(280, 790, 300, 110, 'r #FFF3C0@.8 #FFF3C0@0')
    merchants_rug(d)
    d.ell(290, 742, 220, 20, '#3C2A66@.2')
    d.path('M90 700V420Q90 330 290 330Q490 330 490 420V700Z', vert('#C98BE0'), line(LILAC), 3)
    d.path('M70 430Q80 300 290 300Q500 300 510 430Z', vert('#FF8DBB'), line(PINK), 3)
    d.path(' '.join(f'M{290 + a*.28} 302L{290 + a} 430h42L{290 + a*.28 + 14} 302Z' for a in (-190, -106, -22, 62, 146)), '#FFFFFF', op=0.7)
    d.rect(150, 470, 280, 130, 'v #5B4A9A #8F78D0', 14, '#FFE3A6', 5)
    [d.rect(170 + i * 50, 560, 32, 34, vert(c), 5, line(c), 1.5) for i, c in enumerate(CANDY[:5])]
    [d.part('pendant', x, 500, 0.5, a=c) for x, c in ((200, MINT), (290, LEMON), (380, SKY))]
    d.rect(136, 600, 308, 20, vert('#FFD98A'), 9, line(LEMON), 2)
    [
        (
            d.dot(x, 706, 44, vert('#E9B36B'), '#A9713F', 4),
            d.lines([(x - 40, 706, x + 40, 706), (x, 666, x, 746), (x - 28, 678, x + 28, 734), (x + 28, 678, x - 28, 734)], '#A9713F', 4),
            d.dot(x, 706, 10, '#FFD98A', '#A9713F', 2),
        )
        for x in (150, 430)
    ]
    fairy(d, 180, sag=30, bulbs=12, colours=('#FFFBE0', '#FF9EA4', '#9BE7CB'))


# ---- joint concert ------------------------------------------------------------------------------------------------
J = 'concert/joint_'
JW = 1080


def jointbowl(d):
    """The terraces rise towards the edges, and every seat holds a light."""
    r = random.Random(5)
    rise = lambda x: 150 * ((x - 540) / 540) ** 2
    lit = {c: [] for c in ('#FF9CC8', '#B9A4FF', '#8FD0FF', '#7FE6BE', '#FFDD85', '#FFFFFF')}
    for tier in range(4):
        top = 395 + tier * 64
        edge = f'M0 {top - 150}Q540 {top + 150} {JW} {top - 150}'
        d.path(f'{edge}V660H0Z', ('#3A2A8C', '#33247E', '#2C1E70', '#251962')[tier])
        d.path(edge, 'none', ('#FF8DBB', '#8FD0FF')[tier % 2], 9, 0.25)
        d.path(edge, 'none', ('#FFC3DA', '#C9E9FF')[tier % 2], 2.5)
        for row in range(4 if tier < 3 else 14):
            for x in range(row % 2 * 6, JW, 12):
                y = top + 14 + row * 12 - rise(x) + r.uniform(-3, 3)
                if y < 640 and abs(x - 540) > 205:
                    block = list(lit)[5 if r.random() < 0.2 else (x // 72 + tier * 2) % 5]
                    lit[block].append((x + r.uniform(-3, 3), y))
    for colour, seats in lit.items():
        d.dots([(x, y, 5) for x, y in seats], colour, op=0.22)
        d.dots([(x, y, 2.2) for x, y in seats], colour)


def jointportal(d):
    d.rect(330, 292, 420, 330, 'v #2A1A6E #4A2FB0')
    screen(d, 356, 322, 368, 250, 'stars', a='#7B5BE8', b='#FF7FBF', r=16)
    d.ell(540, 500, 190, 110, 'r #FFFFFF@.55 #FFFFFF@0')
    for x in (306, 750):
        truss(d, x, 280, 350, 24, '#B9A8F5', True)
    d.path('M296 296Q540 196 784 296V276Q540 170 296 276Z', 'v #FFE9A8 #F5B54C', '#FFFFFF', 2)
    truss(d, 300, 276, 480, 22, '#B9A8F5')
    lights(d, 312, [365 + i * 70 for i in range(6)], aims=[24, 14, 5, -5, -14, -24], length=300, op=0.3)


def joint(d):
    sky(d, 'v #1B1450 #35247F:.4 #8A52C8:.75', 640, 0, 0, JW, stars=130, seed=51, sun=(950, 90, 24))
    for x, lean, c in ((200, -120, PINK), (300, 60, SKY), (780, -60, LEMON), (880, 120, MINT)):
        d.path(f'M{x - 5} 420L{x + lean - 46} 0h92L{x + 5} 420Z', f'v {c}@0 {c}@.4')
    for x, y, q, c, k in ((130, 140, 66, '#FFB3D2', 1), (830, 170, 52, '#D8B8FF', 4)):
        rocket(d, x, y, q, c, k)
    jointbowl(d)
    for x, show in ((84, 'hearts'), (826, 'waves')):
        screen(d, x, 420, 170, 110, show, a='#B07CF5', b='#6FB8FF')
    jointportal(d)
    d.rect(0, 626, JW, 108, 'v #5B43B8 #9F86E2')
    d.ell(540, 690, 330, 58, 'r #FFF3FA #F3DDFF@.8:.55 #F3DDFF@0')
    d.poly([(346, 578), (734, 578), (752, 612), (328, 612)], 'v #C6B4F5 #F3ECFF')
    platform(d, 612, 20, 328, 424, '#F3ECFF', '#7B5BD8', 2, inset=2)
    platform(d, 732, 30, 0, JW, '#E6D8FD', '#5B3FC0', 2, inset=0)
    d.rect(0, 762, JW, H - 762, 'v #3A2488 #1C1148:.3')


def jointback(d):
    d.ground = '#1C1148'
    with d.g((-270, 0)):
        joint(d)


add(
    J + 'back',
    jointback,
    'joint concert: stadium at night, twice as wide as the canvas for the zoom',
    (-270, 0, JW, H),
    'front line soles y -356, back line y -52; the parade of the encore walks from edge to edge',
)


add(
    J + 'curtain',
    lambda d: (stagecurtain(d, 0, 0, W, 700, '#8B6CE0', 5), valance(d, -10, -6, 560, 80, '#FF8DBB', 7)),
    'curtain between the stages',
    (0, 0, W, 724),
    'opening_panel',
)
add(J + 'flower', lambda d: ITEMS['dressroom/flowers']['draw'](d), 'flower arch of the encore', (0, 250, W, 620), 'flower, behind the figures')


def propv(i):
    return [lambda d: d.part('micstand', 40, 196, 1), lambda d: d.part('guitar', 40, 196, 1.05), lambda d: d.part('keyboard', 90, 196, 1)][i]


for i in range(3):
    add(
        f'{J}vocal_{i + 1}',
        propv(i),
        'vocal stage: ' + ('standing microphone', 'guitar', 'keyboard')[i],
        (0, 0, 180 if i == 2 else 80, 202),
        'stands on its lower edge',
    )


def boom(d):
    d.rect(4, 34, 132, 66, vert('#FF8DBB'), 12, line(PINK), 2.4)
    d.path('M36 34Q36 8 70 8Q104 8 104 34', 'none', line(PINK), 7)
    [(d.dot(x, 68, 24, '#5B5190', '#FFFFFF', 3), d.dot(x, 68, 9, '#FFD56B')) for x in (36, 104)]
    d.rect(60, 44, 20, 12, '#FFFFFF', 3)


def decks(d):
    table(d, 100, 110, 184, 70, '#5B5190', '#FF8DBB', 16, False)
    [(d.dot(x, 26, 21, '#453C78', '#FFFFFF', 2.5), d.dot(x, 26, 6, '#FFD56B')) for x in (52, 148)]
    d.rect(84, 14, 32, 22, '#9FE7FF', 4)


def wallart(d):
    wall(d, 120, 'v #C9C3E6 #E3DFF3', 'bricks', 0.6, x=4, w=212, y=4)
    d.path('M30 96Q40 30 76 40T128 44T186 30', 'none', '#FF8DBB', 15)
    d.path('M34 106Q70 66 110 86T190 66', 'none', '#8FD3FF', 11)
    d.poly(star(166, 86, 20), '#FFD56B', '#FFFFFF', 3)


for i, (f, b, w) in enumerate(
    (
        (boom, (0, 0, 140, 106), 'boom box'),
        (decks, (0, 0, 200, 118), 'turntables'),
        (wallart, (0, 0, 220, 128), 'painted wall'),
        (lambda d: d.part('speaker', 42, 132, 1), (0, 0, 84, 138), 'loudspeaker'),
    )
):
    add(f'{J}hiphop_{i + 1}', f, 'hip-hop stage: ' + w, b, 'stands on its lower edge')
for i, (f, b, w) in enumerate(
    (
        (lambda d: d.part('sofa', 122, 140, 1), (0, 0, 244, 146), 'sofa'),
        (lambda d: d.part('armchair', 62, 130, 1), (0, 0, 124, 136), 'armchair'),
        (lambda d: d.part('floorlamp', 66, 276, 1), (0, 0, 132, 280), 'lamp'),
        (lambda d: table(d, 80, 70, 144, 48, '#FFFFFF', PINK, 14), (0, 0, 160, 78), 'low table'),
    )
):
    add(f'{J}talk_{i + 1}', f, 'talk stage: ' + w, b, 'stands on its lower edge')


@place(
    'concert/joint_street', 'opening street of the joint concert: posters, box office and waiting fans', floor='four passers-by on the pavement, soles y -330'
)
def _(d):
    from .town import highstreet

    highstreet(d)
    screen(d, 150, 190, 240, 130, 'hearts', a='#FFB3D6', b='#B9B6FF', soft=0.2)
    d.lines([(190, 328, 190, 390), (350, 328, 350, 390)], '#8F86C4', 8)


# ---- the draw show and extras of the animated dorm sets ------------------------------------------------------------
@place('Gacha/back', 'draw show: a pedestal in a ring of bulbs', floor='box at the middle')
def _(d):
    d.rect(0, 0, W, H, 'v #6B54C8 #B58BE6:.5 #F3B9DC')
    stagecurtain(d, 0, 0, W, 760, '#8F6FE0', 11, hem=False)
    d.rect(0, 0, W, 760, 'v #2A1B5E@.55 #2A1B5E@0')
    floor(d, 740, 'stage', 'v #B79BEF #F3C9E8', h=H - 740)
    lights(d, 96, [50, 170, 370, 490], length=760, spread=7, op=0.55, aims=[19, 9, -9, -19])
    valance(d, 0, 0, W, 96, '#E4557F', 5)
    d.dot(270, 584, 230, 'none', '#FFFFFF', 14, 0.6)
    d.dots([(270 + 230 * math.cos(t), 584 + 230 * math.sin(t), 8) for t in [i * math.tau / 26 for i in range(26)]], '#FFF6CF', '#FFC94A', 2)
    d.dot(270, 584, 216, 'r #FFFFFF@.75 #FFFFFF@.2')
    round_stage(d, 748, 240, 58)
    round_stage(d, 712, 184, 38, side='#E4679A')
    d.rect(0, 900, W, H - 900, 'v #3A2A7A@0 #3A2A7A:.8')
    crowd(d, 1050, 44, 3, tone='#5B46A8', sticks=0.8, seed=3)


@place('Gacha/burst', 'rays of light behind the prize', box=(-80, 234, 700, 700), floor='turns slowly')
def _(d):
    d.path(
        ' '.join(
            f'M270 584L{n(270 + 345*math.cos(t))} {n(584 + 345*math.sin(t))}L{n(270 + 345*math.cos(t+.16))} {n(584 + 345*math.sin(t+.16))}Z'
            for t in [i * math.tau / 20 for i in range(20)]
        ),
        'r #FFF3C0 #FFE9A8@.7:.5 #FFE9A8@0',
    )


@place('Gacha/curtain', 'curtain that opens before the draw', box=(0, 0, W, H), floor='over the back')
def _(d):
    stagecurtain(d, 0, 0, W, H - 14, '#E4608C', 12)
    valance(d, -10, -6, 560, 110, '#E4608C', 6)


def box_(o):
    def f(d):
        d.ell(110, 206, 100, 12, '#3C2A66@.2')
        d.rect(14, 90, 192, 114, vert('#FF8DBB'), 16, line(PINK), 3)
        d.rect(92, 90, 36, 114, vert('#FFD98A'), 0, line(LEMON), 2)
        if o:
            d.path('M14 96H206V84Q206 78 200 78H20Q14 78 14 84Z', '#7A3D6A@.5')
            d.path('M20 70L-2 34L180 -8L206 22Z', vert('#FFB3D2'), line(PINK), 3)
            d.path('M60 88Q110 -10 160 88Z', 'v #FFF6CF@0 #FFF3C0')
        else:
            d.rect(4, 66, 212, 38, vert('#FFB3D2'), 13, line(PINK), 3)
            d.rect(92, 66, 36, 38, vert('#FFE3A6'), 0, line(LEMON), 2)
            d.path('M110 64Q70 20 50 40Q44 62 110 64Q150 20 170 40Q176 62 110 64Z', vert('#FFD98A'), line(LEMON), 3)
            d.dot(110, 62, 10, '#FFF3C0', line(LEMON), 2)

    return f


add('Gacha/box', box_(0), 'closed gift box of the draw', (-4, -14, 228, 236), 'at the middle')
add('Gacha/box_open', box_(1), 'open gift box with light', (-4, -14, 228, 236), 'at the middle')


def robot(d):
    d.ell(40, 104, 30, 5, '#3C2A66@.2')
    d.rect(12, 44, 56, 50, vert('#C9B9FF'), 18, line(LILAC), 2.2)
    d.rect(18, 10, 44, 36, vert('#E6DDFF'), 15, line(LILAC), 2.2)
    d.rect(24, 18, 32, 18, '#5B5190', 8)
    d.dots([(33, 27, 3), (47, 27, 3)], '#9FF0E4')
    d.path('M40 10V2', 'none', line(LILAC), 3)
    d.dot(40, 1, 4, '#FF8DBB')
    d.path(heart(40, 68, 18), '#FF8DBB')
    d.path('M12 60q-12 4 -8 18M68 60q14 -2 12 -20', 'none', '#9F8CE0', 6)
    d.ell(80, 36, 12, 4, '#FFFFFF', line(WHITE), 1.5)


add('Home/Kitchen_23_ect', robot, 'kitchen helper robot of the space set', (-2, -6, 98, 118), 'template of the same name, beside the stove')


for n_, p in PAL.items():

    def battle(d, p=p, n_=n_):
        night = mix(p['deep'], '#2A1B5E', 0.78)
        d.rect(0, 0, W, H, f"v {dark(night)} {night}:.3 {mix(p['deep'], night, .45)}:.62 {dark(night)}")
        d.dot(270, 520, 340, f"r {p['a']}@.75 {p['a']}@0")
        screen(d, 62, 372, 416, 270, 'rays', a=p['a'], b=p['b'], soft=0.1, r=18)
        emblem(d, 270, 452, 58, p)
        for x in (8, 512):
            truss(d, x, 330, 390, 20, p['b'], upright=True)
            d.dots([(x + 10, 366 + i * 52, 13) for i in range(7)], '#FFF3C0', op=0.3)
            d.dots([(x + 10, 366 + i * 52, 6) for i in range(7)], '#FFFBE6')
        truss(d, -10, 326, 560, 20, p['b'])
        platform(d, 760, 40, -30, W + 60, p['wood'], p['a'], 108, True, 40)
        riser(d, 270, 690, 440, 44, 24, p['wood'], p['b'])
        d.ell(270, 728, 215, 22, '#FFFFFF', op=0.55)
        d.rect(0, 800, W, H, f"v {mix(p['deep'], night, .6)} {dark(night)}")

    add(f'{Q}battle_{n_}', battle, f"{p['n']} stage of the battles, at night", floor='soles at y -460, on the riser at y -210; the audience from y -690 down')


# ---- winter -------------------------------------------------------------------------------------------------------
in_winter('Concert_sell/street', 'Concert_sell/street_snow', 'street of the ticket and goods sale in winter')
in_winter('Album_sell/street', 'Album_sell/street_snow', 'street of the album shop in winter')
in_winter('RandomShop/back', 'RandomShop/back_snow', 'travelling merchant in winter')
