"""Start screens, cafeteria, city quarter, atrium and downtown street."""
from .things import *
from .book import place, add, Stage
from . import office as O


@place('logo/BG_1', 'splash: morning sky over the city, hearts of cloud', floor='the maker logo stands in the middle, y 440 to 720')
def _(d):
    sky(d, 'v #A9CBFF #D8DCFF:.35 #FFDDEB:.65 #FFF1E4', H, sun=(270, 560, 150), clouds=0)
    d.dot(270, 560, 260, '#FFFFFF@.35')
    for x, y, s in ((60, 160, 1.5), (430, 120, 1.9), (250, 250, 1), (500, 330, 1.2), (20, 400, 1.4)):
        d.part('cloud', x, y, s, op=0.9)
    d.path(heart(150, 330, 60), '#FFFFFF', op=0.7)
    d.path(heart(410, 410, 40), '#FFFFFF', op=0.7)
    skyline(d, 1000, 0, W, 120, 330, ('#C9BDF8', '#F3DDF6'), 4)
    skyline(d, 1020, 0, W, 60, 210, ('#A9BBF6', '#E3E0FC'), 9)
    skyline(d, 1050, 0, W, 30, 130, ('#F6B6D2', '#FFE3EC'), 15)
    d.path('M0 1040Q140 990 280 1030T540 1010V1168H0Z', 'v #BEE9C8 #DDF5D5')
    [d.part('tree', x, y, 0.7, a=a) for x, y, a in ((40, 1080, '#F7A8C4'), (140, 1100, '#8FD6A0'), (410, 1090, '#F7A8C4'), (510, 1110, '#8FD6A0'))]


@place('logo/BG_2', 'splash: stage lights before the show', floor='as BG_1')
def _(d):
    d.rect(0, 0, W, H, 'v #8F84DC #C3A9F0:.35 #F3C9EC:.7 #FFE3E6')
    d.dot(270, 580, 300, 'r #FFFFFF@.75 #FFFFFF@.3:.5 #FFFFFF@0')
    d.path(
        ' '.join(
            f'M270 580L{n(270 + 900*math.cos(t))} {n(580 + 900*math.sin(t))}L{n(270 + 900*math.cos(t+.1))} {n(580 + 900*math.sin(t+.1))}Z'
            for t in [i * math.tau / 28 for i in range(28)]
        ),
        '#FFFFFF',
        op=0.14,
    )
    truss(d, -10, 96, 560, 26, '#7F74C8')
    lights(d, 140, [36, 114, 192, 348, 426, 504], length=640, op=0.38, s=1.15)
    for _, (x, y, r) in enumerate(((70, 420, 20), (470, 380, 26), (120, 760, 16), (440, 800, 20), (60, 620, 12), (490, 600, 13))):
        d.poly(star(x, y, r, -80 + x % 30), '#FFF3C0', '#FFFFFF', 2)
    crowd(d, 1010, 24, 4, tone='#7466BE', sticks=0.7, seed=3)


@place('logo/BG_3', 'splash: confetti, ribbons and light sticks on pink', floor='as BG_1')
def _(d):
    d.rect(0, 0, W, H, 'v #FFC3DC #FFDDE9:.45 #FFF0E8')
    d.dots([(i * 45 + (22 if j % 2 else 0), 20 + j * 42, 6) for j in range(28) for i in range(13)], '#FFFFFF', op=0.4)
    d.dot(270, 580, 250, '#FFFFFF@.6')
    d.dot(270, 580, 220, 'none', '#FF9EC4', 4, 0.5)
    for y, c, s in ((170, '#FF8DBB', 1), (940, '#B79CF2', -1)):
        d.path(f'M-20 {y}Q130 {y-90*s} 270 {y}T560 {y-30*s}', 'none', c, 26, 0.55)
        d.path(f'M-20 {y+40}Q130 {y-50*s} 270 {y+40}T560 {y+10*s}', 'none', '#FFFFFF', 12, 0.8)
    confetti(d, 0, 60, W, 1040, 130, CANDY, 4, 13)
    for x, y, r in ((90, 330, 26), (450, 300, 30), (470, 820, 26), (80, 840, 30)):
        d.path(heart(x, y, r * 2), vert(PINK), '#FFFFFF', 4)


title = Stage(-330, 0, 1.25, 1.4)


@place(
    'logo/title',
    'title screen: an open-air stage at dusk under a wide empty sky for the game logo',
    floor=title.note('front row y -120, back row y +20; fans hang from the middle of their heads; logo area y 900 to 1600'),
)
def _(d):
    d.ground = '#9A87D6'
    sky(d, 'v #8E9BF2 #C3B5F6:.3 #F6C4E4:.55 #FFE0D2:.75', 660, stars=30, clouds=4, seed=12)
    d.dot(270, 470, 230, 'r #FFFFFF@.7 #FFFFFF@.25:.5 #FFFFFF@0')
    skyline(d, 610, 0, W, 60, 190, ('#A99BEA', '#F0CDE9'), 21, '#FFF2C4')
    d.path('M40 640Q44 420 270 412Q496 420 500 640', 'none', '#FFFFFF', 20, 0.8)
    d.path('M40 640Q44 420 270 412Q496 420 500 640', 'none', '#FF9EC4', 9)
    d.dots([(270 + 229 * math.cos(t), 640 + 226 * math.sin(t), 5) for t in [math.pi + i * math.pi / 22 for i in range(1, 22)]], '#FFF8DC', '#FFC94A', 1.2)
    floor(d, 586, 'stage', h=174)
    d.ell(270, 690, 240, 44, '#FFFFFF@.55')
    platform(d, 752, 44, 0, W, '#E6D8FD', '#9F86E2', 6, True, 0)
    floor(d, 796, 'asphalt', 'v #9A87D6 #B9A6E8')
    for x, f in ((24, 0), (516, 1)):
        d.part('speaker', x, 600, 1.1)
    for x, y, s in ((88, 330, 18), (452, 300, 24), (60, 230, 12), (492, 210, 13)):
        sparkle(d, x, y, s, '#FFFFFF')


for i, (x, a, c) in enumerate(((70, 26, PINK), (470, -26, SKY))):
    add(
        f'logo/title_light_{i}',
        (lambda x, a, c: lambda d: spot(d, x, 420, a, c, 420, 11, op=0.6, s=1.3))(x, a, c),
        'stage light ' + 'left right'.split()[i] + ' that flashes on the title',
        (0, 360, 540, 560),
        'over the stage, behind the figures',
    )

# ---- cafeteria: same frame as the office --------------------------------------------------------------------------
TABLES = [(-760, 90), (-60, 90), (-760, -340), (-60, -340), (-760, -770), (-60, -770)]
X, Y = O.X, O.Y


def cafe(d):
    sky(d, 'day', Y(500), 0, 0, O.PW, clouds=5, seed=31)
    skyline(d, Y(420), 0, O.PW, 80, 260, seed=6)
    d.rect(0, Y(430), O.PW, O.PH, 'v #D9D0F2 #E9E2FA')
    s = Y(-1180)
    d.rect(0, s - 22, O.PW, 26, 'v #F3EAF8 #DCCFEB')
    d.rect(0, s, O.PW, O.PH - s, 'v #BDB4DC #CFC7E8')
    d.boxes([(20 + i * 90, s + 78, 46, 7) for i in range(10)], '#FFFFFF', op=0.85)
    x, y, w, h = X(-1290), Y(1330), 2580 / U, (1330 + 1010) / U
    fl = Y(760)
    d.rect(x - 9, y - 9, w + 18, h + 40, '#FFFFFF', 8, line(CORAL), 2.5)
    d.rect(x - 16, y - 18, w + 32, 16, vert(CORAL), 8, line(CORAL), 2)
    with d.g(clip=f'M{x} {y}h{w}v{h}h{-w}Z'):
        wall(d, fl - y, 'v #FFE3CF #FFF0E2', 'stripes', 0.5, x=x, w=w, y=y)
        for i, q in enumerate((470, 590, 710)):
            window(d, q - 48, y + 34, 84, 92, cross=(2, 1), r=10, sun=i == 1, seed=i + 4)
            drapes(d, q - 62, y + 26, 112, 116, '#FFC3A8')
        bunting(d, y + 8, x, w, 14, 26, size=15)
        # buffet under its sunblind
        bx, bw_ = X(-1240), 300
        awning(d, bx + bw_ / 2, y + 36, bw_, 26, CORAL, 17)
        d.rect(bx + 6, y + 66, bw_ - 12, 66, 'v #FFFFFF #FFF3E9', 8, line(CORAL), 1.8)
        for j in range(6):
            d.rect(bx + 18 + j * 46, y + 76, 36, 44, vert(CANDY[j]), 7, line(CANDY[j]), 1.3)
            d.dot(bx + 36 + j * 46, y + 92, 9, '#FFFFFF')
            d.dot(bx + 36 + j * 46, y + 92, 5, ('#FF9A5C', '#7BD39A', '#FF6F7E', '#FFD56B', '#B58CF5', '#8FD3FF')[j])
        O_floor(d, x, fl, w, y + h - fl)
        by = Y(640)
        d.ell(bx + bw_ / 2, by + 30, bw_ * 0.52, 8, '#7A3D6A@.16')
        d.rect(bx, by - 22, bw_, 50, vert('#FFFFFF'), 8, line(CORAL), 2)
        d.boxes([(bx + 10 + j * 48, by - 8, 40, 28) for j in range(6)], '#FFE3D6', line(CORAL), 1.2)
        d.rect(bx - 5, by - 30, bw_ + 10, 13, vert('#FFD9C2'), 6, line(CORAL), 1.6)
        for j in range(6):
            c = ('#FF9A5C', '#7BD39A', '#FFD56B', '#FF8DBB', '#8FD3FF', '#B58CF5')[j]
            q = bx + 28 + j * 48
            d.ell(q, by - 32, 17, 5, '#E8E4F4', '#B9B2D6', 1.3)
            d.path(f'M{q-13} {by-33}q13 -17 26 0Z', vert(c), line(c), 1.3)
        d.part('monstera', x + w - 30, fl + 40, 0.7)
        d.part('plant', x + 330, fl + 24, 0.6, c=CORAL)
        d.part('trolley', x + w - 60, Y(-880), 0.7)
        d.part('balloons', x + w - 30, Y(-700), 0.6)
        rug(d, X(700), Y(-560), 112, 60, '#FFE0C9')
        d.part('sofa', X(700), Y(-330), 0.58, a=CORAL)
    fy = y + h
    d.rect(x - 9, fy, w + 18, 32, 'v #FFF3EA #F3D9CC', 4, line(CORAL), 2)
    d.rect(x - 13, fy - 4, w + 26, 8, vert(CORAL), 4, line(CORAL), 1.4)
    m = X(0)
    d.rect(m - 40, fy - 14, 80, 48, '#FFFFFF', 5, line(CORAL), 2)
    d.rect(m - 34, fy - 8, 33, 40, 'v #BFE3FF #EAF6FF', 2)
    d.rect(m + 1, fy - 8, 33, 40, 'v #BFE3FF #EAF6FF', 2)
    awning(d, m, fy - 26, 110, 14, CORAL, 9, drop=5)
    for i in range(15):
        q = x + 14 + i * 53
        if abs(q + 15 - m) > 74:
            d.rect(q, fy + 8, 30, 16, 'v #BFE3FF #EAF6FF', 3, '#FFFFFF', 3)


def O_floor(d, x, y, w, h):
    d.rect(x, y, w, h, 'v #F3D3B8 #FBE7D6:.4 #FFF1E6')
    k = 46
    d.path(
        ' '.join(f'M{n(x + i*k)} {n(y + j*34)}h{k}v34h{-k}Z' for j in range(int(h / 34) + 1) for i in range(int(w / k) + 1) if (i + j) % 2), '#F7C9B4', op=0.4
    )
    d.rect(x, y, w, 9, '#6A4A8A@.1')


add(
    'Office/Images/cafeteria',
    cafe,
    'cafeteria: buffet, windows and a chequered hall',
    (0, 0, O.PW, O.PH),
    'same frame as office_bg, shown at 1.3; buffet at (-835, 682), tables at ' + ', '.join(map(str, TABLES)),
)
add(
    'Office/Images/cafeteria_table',
    lambda d: (table(d, 90, 70, 168, 46, '#FFFFFF', CORAL, 16), d.part('vase', 90, 22, 0.3)),
    'one of the six tables',
    (0, -8, 180, 86),
    'seats 0 to 2 behind it at x -170, 0, 170, y +150 from its middle, seats 3 to 5 before it at y -60; drawn between them',
)
add(
    'Office/Images/cafeteria_snow',
    lambda d: (
        d.path(
            f'M{n(X(-1290) - 18)} {n(Y(1330) - 20)}q0 -14 14 -14H{n(X(1290) + 4)}q14 0 14 14'
            + ''.join(f'q{-20} {9 + i * 7 % 13} {-40} 0' for i in range(21))
            + 'Z',
            'v #FFFFFF #EAF1FF',
            '#C9D6F2',
            1.5,
        ),
        d.rect(0, Y(-1180) - 24, O.PW, 30, '#FFFFFF', 8, op=0.95),
    ),
    'snow on the cafeteria (weather_img)',
    (0, 0, O.PW, O.PH),
    'over the cafeteria',
)


# ---- the city quarter ---------------------------------------------------------------------------------------------
CITY_STREETS = (545, 815, 1085)


def citystreet(d, y):
    d.rect(0, y - 40, W, 18, 'v #F3EDFA #E6DDF3')
    d.rect(0, y - 23, W, 50, 'v #CFC6EA #DDD5F2')
    d.rect(0, y - 25, W, 4, '#FFFFFF')
    d.rect(0, y + 25, W, 5, '#FFFFFF')
    d.boxes([(14 + i * 54, y, 28, 4) for i in range(10)], '#FFFFFF', op=0.9)
    d.boxes([(250 + i * 11, y - 18, 6, 40) for i in range(4)], '#FFFFFF')


def flowerbed(d, x, y, w, seed):
    r = random.Random(seed)
    for colour in ('#FFFFFF', '#FFB3CF', '#FFE08A'):
        d.dots([(x + r.uniform(0, w), y + r.uniform(0, 26), 2.4) for _ in range(int(w / 22))], colour)


def cityback(d, snows=False):
    sky(d, 'day', 400, clouds=5, sun=(470, 225, 24), seed=17)
    skyline(d, 400, 0, W, 70, 170, ('#C3C0F6', '#E9E0FC'), seed=8)
    d.path('M0 390Q120 340 250 382Q400 330 540 380V440H0Z', 'v #DDE6F8 #EDF2FF' if snows else 'v #A9DDC0 #C5EBC6')
    d.rect(0, 410, W, H, 'v #E6EEFF #F7F9FF' if snows else 'v #B6E3AE #CDF0BF')
    river = 'M540 575Q440 600 452 680Q462 750 420 815Q380 880 430 960Q480 1040 440 1168'
    d.path(river + 'H540Z', 'v #8FD3F5 #BCE8FB')
    d.path(river, 'none', '#FFF6E3', 9)
    d.path(' '.join(f'M{x} {y}q7 -5 14 0t14 0' for x, y in ((492, 640), (476, 740), (452, 890), (500, 1010), (484, 1140))), 'none', '#FFFFFF', 2.5, 0.8)
    # the fountain's square
    d.ell(338, 742, 98, 34, '#FFF6EC', '#EBD9C6', 2)
    for x, y, s, a in (
        (18, 498, 0.55, '#7BCF93'),
        (250, 470, 0.5, '#B4DC8C'),
        (284, 498, 0.42, '#7BCF93'),
        (520, 498, 0.55, '#B4DC8C'),
        (14, 700, 0.5, '#B4DC8C'),
        (246, 680, 0.5, '#7BCF93'),
        (420, 668, 0.45, '#B4DC8C'),
        (16, 1038, 0.5, '#7BCF93'),
        (262, 950, 0.5, '#B4DC8C'),
        (372, 930, 0.4, '#7BCF93'),
    ):
        d.part('tree', x, y, s, a='#E3EEFB' if snows else a)
    for i, y in enumerate(CITY_STREETS):
        citystreet(d, y)
        if snows:  # swept to the side
            d.path(f'M0 {y + 36}V{y + 26}' + ''.join(f'q{15 + j % 3 * 4} {-7 - j * 5 % 6} {30 + j % 3 * 8} 0' for j in range(15)) + f'V{y + 36}Z', '#FFFFFF', '#C9D6F2', 1.2)
        else:
            flowerbed(d, 10, y + 42, 390, i)
    # two bridges
    for y, x in ((CITY_STREETS[1], 404), (CITY_STREETS[2], 440)):
        d.lines([(x + i * 14, y + 34, x + i * 14, y + 20) for i in range(11)] + [(x, y + 20, W, y + 20)], '#C9A9E2', 3.5)
        d.lines([(x + i * 14, y - 40, x + i * 14, y - 54) for i in range(11)] + [(x, y - 54, W, y - 54)], '#C9A9E2', 3.5)
    for x in (40, 200, 350):
        d.part('bush', x, 1166, 0.6, **({'a': '#EAF1FF'} if snows else {}))


CITY_FLOOR = 'houses stand at y +250, -610 and -1480; walkers on the pavement 50 lower; the square is at x 220'


@place('City/back', 'city quarter from above: three streets, a square and the river', floor=CITY_FLOOR)
def _(d):
    cityback(d)


@place('City/back_snow', 'the same in winter', floor=CITY_FLOOR)
def _(d):
    cityback(d, snows=True)


def fountain(flows):
    def f(d):
        stone, water = ('#F3E9FF', '#8FD8F5') if flows else ('#DAD3E3', '#C3B9CE')
        d.ell(70, 132, 66, 11, '#5A3D6A@.16')
        d.path('M8 108V122Q70 146 132 122V108Z', vert(stone), line(LILAC), 2)
        d.ell(70, 108, 62, 17, '#FFFFFF' if flows else stone, line(LILAC), 2)
        d.ell(70, 108, 53, 12, vert(water))
        d.path('M61 108L65 74H75L79 108Q70 113 61 108Z', vert(stone), line(LILAC), 1.8)
        d.path('M38 66Q70 92 102 66Z', vert(stone), line(LILAC), 1.8)
        d.ell(70, 66, 32, 8, '#FFFFFF' if flows else stone, line(LILAC), 1.8)
        d.ell(70, 66, 26, 5, water)
        if flows:
            d.path('M70 62V24M70 36Q54 14 42 60M70 36Q86 14 98 60M40 70Q28 80 28 104M100 70Q112 80 112 104', 'none', '#C9EEFF', 5)
            d.path('M70 60V26M68 34Q55 20 45 52M72 34Q85 20 95 52', 'none', '#FFFFFF', 1.8)
            d.dots([(34, 40, 2.4), (108, 44, 2.4), (70, 15, 3), (20, 84, 2), (121, 86, 2)], '#FFFFFF')
            [d.path(heart(x, y, 9), '#FF9EC4') for x, y in ((30, 123), (70, 129), (110, 123))]
        else:
            d.path('M96 128l-4 -7l5 -5M44 72l6 4l-2 4', 'none', '#A79DB8', 1.6)
            [d.path(f'M{x} 138v-26', 'none', '#FFB35C', 4) for x in (8, 50, 90, 132)]
            d.rect(4, 117, 132, 6, '#FFD56B', 3, '#C98F30', 1)

    return f


add('City/fountain_0', fountain(False), 'gem fountain, dry and fenced in', (0, 0, 140, 146), 'stands on the square')
add('City/fountain_1', fountain(True), 'gem fountain, flowing', (0, 0, 140, 146), 'stands on the square')


def officestep(k):
    def f(d):
        d.ell(60, 178, 56, 8, '#5A3D6A@.16')
        if k == 0:
            d.path('M6 178L18 146H102L114 178Z', 'v #E6CFA9 #F3E2C6', '#C9A27C', 2)
            [d.path(f'M{x} 178v-22', 'none', '#FFB35C', 4) for x in (10, 36, 62, 88, 110)]
            d.rect(6, 158, 108, 6, '#FFD56B', 3, '#C98F30', 1)
            d.path('M44 146l10 -12h14l10 12Z', '#D9B383', '#A9713F', 1.5)
        if 0 < k < 4:
            h = 40 * k
            d.rect(18, 178 - h, 84, h, vert('#F0E6FA'), 3, line(LILAC), 2)
            d.boxes([(27 + i * 25, 178 - h + 9 + j * 40, 17, 22) for i in range(3) for j in range(k)], '#C9BEE0')
            d.lines(
                [(18 + i * 28, 178 - h - 16, 18 + i * 28, 178) for i in range(4)] + [(12, 178 - j * 40, 108, 178 - j * 40) for j in range(1, k + 1)],
                '#FFB35C',
                3,
            )
            d.path(f'M108 178V{178 - h - 46}H30M108 {178-h-46}l-16 12M40 {178-h-46}v22', 'none', '#F5A93B', 4)
            d.rect(33, 178 - h - 26, 15, 9, '#C98F5C', 2)
        if k == 4:
            d.rect(12, 40, 96, 138, vert('#FFFFFF'), 5, line('#F2BF5C'), 2.2)
            q = [(20 + i * 22, 54 + j * 26, 15, 18) for i in range(4) for j in range(4)]
            d.boxes(q, 'v #A9D2FF #E6F3FF')
            d.rect(8, 34, 104, 10, vert('#F2BF5C'), 5, line('#F2BF5C'), 1.6)
            d.poly(star(60, 20, 15), vert('#FFD35C'), '#FFFFFF', 2.5)
            shopfront(d, 60, 178, 80, 30, '#F2BF5C', goods=False)
            d.dots([(18 + i * 14, 39, 2) for i in range(7)], '#FFFBE0')

    return f


for k in range(5):
    add(
        f'City/office_{k}',
        officestep(k),
        'new office building, step ' + str(k) + ': ' + ['cleared lot', 'first floor', 'second floor', 'third floor', 'finished with a star'][k],
        (0, 0, 120, 186),
        'stands on its lower edge on the office lot',
    )


def atrium(k):
    def f(d):
        d.ell(70, 160, 66, 9, '#5A3D6A@.16')
        if k == 0:
            d.path('M4 160L18 130H122L136 160Z', 'v #E6CFA9 #F3E2C6', '#C9A27C', 2)
            [d.path(f'M{x} 160v-22', 'none', '#FFB35C', 4) for x in (8, 40, 72, 104, 132)]
            d.rect(4, 142, 132, 6, '#FFD56B', 3, '#C98F30', 1)
        else:
            h = 34 + 22 * min(k, 3)
            d.path(
                f'M12 160V{160-h}Q70 {160-h-(60 if k > 2 else 0)} 128 {160-h}V160Z', 'v #BFE6F7@.95 #EAF9FF' if k > 2 else 'v #E6DDF0 #F6F0FB', line(SKY), 2.2
            )
            d.lines([(12 + i * 19.3, 160 - h, 12 + i * 19.3, 160) for i in range(1, 6)], '#FFFFFF' if k > 2 else '#C9BEE0', 3)
            d.path(f'M12 {160-h*.5}H128', 'none', '#FFFFFF' if k > 2 else '#C9BEE0', 3)
            if k < 4:
                d.path(f'M6 160V{150-h}M134 160V{150-h}M2 {160-h*.5}H138', 'none', '#FFB35C', 3.5)
            if k > 2:
                [d.part('tree', x, 158, s, a=a) for x, s, a in ((38, 0.3, '#7BCF93'), (100, 0.34, '#B4DC8C'))]
            if k == 4:
                d.rect(4, 154, 132, 9, vert('#FFFFFF'), 4, line(SKY), 1.5)
                d.path(heart(70, 42, 24), vert(PINK), '#FFFFFF', 2.5)
                d.dots([(20 + i * 20, 158, 2.4) for i in range(6)], '#FFD56B')

    return f


for k in range(5):
    add(
        f'City/atrium_{k}',
        atrium(k),
        'atrium, step ' + str(k) + ': ' + ['cleared lot', 'frame', 'walls', 'glass roof', 'finished winter garden'][k],
        (0, 0, 140, 170),
        'stands on its lower edge on the atrium lot',
    )


def b_broad(d):
    house(d, 70, 170, 112, 104, '#C9C0F7', floors=3, cols=4, shop=LILAC, seed=3)
    d.path('M70 60V14M58 34H82M62 24H78', 'none', '#8F86C4', 4)
    d.dot(70, 12, 6, '#FF6F8E', '#FFFFFF', 2)
    d.path('M44 20Q34 12 44 4M96 20Q106 12 96 4', 'none', '#FF9EC4', 3)
    d.rect(40, 72, 60, 26, '#FFFFFF', 8, line(LILAC), 1.6)
    d.path('M62 78L78 85L62 92Z', '#FF6F8E')


add('City/broadcast', b_broad, 'broadcasting house with its mast', (0, -4, 140, 180), 'on its lot')


def b_gate(d):
    [d.rect(x, 40, 14, 120, vert(PINK), 5, line(PINK), 2) for x in (14, 112)]
    d.path('M4 48Q70 -6 136 48V70Q70 18 4 70Z', vert('#FF8DBB'), line(PINK), 2.2)
    d.dots([(18 + i * 17.3, 50 - 22 * math.sin(i / 6 * math.pi), 3.6) for i in range(7)], '#FFF6CF')
    d.path(heart(70, 40, 22), '#FFFFFF')
    house(d, 50, 160, 34, 60, '#FFE3A6', roof='gable', cols=1, floors=1)
    house(d, 90, 160, 34, 72, '#BFE3FF', roof='flat', cols=1, floors=2)


add('City/downtown', b_gate, 'gate to the downtown street', (0, 0, 140, 168), 'on its lot')


def b_store(d):
    house(d, 64, 150, 104, 84, '#FFD0DF', shop=PINK, floors=1, cols=3)
    d.dot(64, 40, 26, '#5B5190', '#FFFFFF', 3)
    d.dot(64, 40, 16, 'none', '#8F82C8', 2)
    d.dot(64, 40, 9, '#FFD56B')


add('City/store', b_store, 'music store', (0, 8, 128, 148), 'on its lot')


def b_stad(d):
    d.ell(80, 92, 76, 34, vert('#C9D9FF'), line(SKY), 2.2)
    d.ell(80, 84, 76, 34, 'v #EAF1FF #FFFFFF', line(SKY), 2.2)
    d.ell(80, 82, 54, 20, 'v #8FD39A #B9E8AE', line('#8FD39A'), 2)
    [d.path(f'M{x} 84V{30}', 'none', '#A8B4E8', 4) for x in (14, 146)]
    [d.rect(x - 13, 14, 26, 18, '#FFF9DC', 4, line(SKY), 1.6) for x in (14, 146)]


add('City/stadium', b_stad, 'stadium', (-4, 8, 168, 124), 'on its lot')


def b_port(d):
    d.path('M14 60H126L112 84H30Z', vert('#FFFFFF'), line(SKY), 2.2)
    d.rect(40, 36, 60, 24, vert('#FFD0DF'), 4, line(PINK), 1.8)
    d.boxes([(47 + i * 13, 42, 8, 9) for i in range(4)], '#BFE3FF')
    d.path('M70 36V8L96 28H70', '#FF9EC4', line(PINK), 2)
    d.path('M6 88q10 -8 20 0t20 0t20 0t20 0t20 0t20 0', 'none', '#FFFFFF', 4)


add('City/boat', b_port, 'party boat in the harbour', (0, 0, 140, 96), 'on the river')


garden = Stage(-420, 0, 1.25, 1.4)


@place(
    'City/atrium_inside',
    'inside the atrium: winter garden with a fountain under a glass roof',
    floor=garden.note('three workers on the round square, at x -560, 0, 560'),
)
def _(d):
    d.rect(0, 0, W, 640, 'v #9FD6FF #D3F0FF:.6 #F1FBFF')
    [d.part('cloud', x, y, s) for x, y, s in ((90, 190, 1.3), (420, 150, 1.6), (300, 270, 0.9))]
    skyline(d, 600, 0, W, 60, 170, seed=4)
    d.path('M-10 640V300Q-10 100 270 100Q550 100 550 300V640', 'none', '#FFFFFF', 16)
    d.path(' '.join(f'M270 100Q{270 + q*.6} 240 {270 + q} 640' for q in (-250, -160, -80, 0, 80, 160, 250)), 'none', '#FFFFFF', 8)
    d.path('M-10 330Q270 250 550 330M-10 470Q270 410 550 470', 'none', '#FFFFFF', 7)
    for x, s, a in ((30, 1.3, '#7BCF93'), (510, 1.3, '#7BCF93'), (110, 0.95, '#B4DC8C'), (430, 0.95, '#B4DC8C')):
        d.part('tree', x, 650, s, a=a)
    floor(d, 628, 'tiles', 'v #E6F3E9 #F4FBF4:.4 #FFFFFF', '#CFE6D6')
    d.ell(270, 760, 250, 96, '#FFFFFF', line(MINT), 2)
    d.ell(270, 756, 236, 88, 'r #F6FFFA #E3F7EC:.8 #CFEFDD')
    d.ell(270, 640, 92, 20, vert('#D9EFF9'), line(SKY), 2)
    d.ell(270, 634, 80, 15, '#9ADCF5')
    d.path('M270 630V566', 'none', '#FFFFFF', 12)
    d.ell(270, 570, 36, 8, vert('#FFFFFF'), line(SKY), 2)
    d.path('M270 566Q250 520 226 560M270 566Q290 520 314 560M270 566V520', 'none', '#BFEBFF', 7)
    for x in (20, 520):
        d.part('bush', x, 700, 1)


def workbench(d):
    [d.rect(x, 22, 11, 50, vert('#D9A873'), 3, line('#D9A873'), 1.6) for x in (14, 125)]
    d.rect(12, 20, 126, 38, vert('#F2CDA0'), 4, line('#D9A873'), 1.6)
    [d.rect(x, 29, 52, 21, '#FBE3C2', 4, '#D9A873', 1.4) for x in (19, 79)]
    d.dots([(45, 39.5, 3), (105, 39.5, 3)], '#B9824C')
    d.path('M14 2H136L148 16H2Z', vert('#FBE3C2'), line('#D9A873'), 1.6)
    d.rect(2, 15, 146, 8, vert('#E9BC88'), 3, line('#D9A873'), 1.6)


add('City/workbench', workbench, 'workbench of the atrium', (0, 0, 150, 74), 'before a worker')


walk = Stage(-520, 0, 1.25, 1.4)


def street(
    d, skyk='day', seeds=(1, 2, 3, 4, 5), lamp=True, colours=('#FFD0DF', '#FFE3A6', '#C9E3FF', '#D9CBF9', '#C9EFDD'), shops=(PINK, '#FFB35C', SKY, LILAC, MINT)
):
    d.ground = '#C9C0E6'
    night = skyk in ('night', 'dusk')
    sky(d, skyk, 640, clouds=4, stars=30 if skyk == 'night' else 0, sun=(440, 150, 26), seed=seeds[0])
    skyline(d, 560, 0, W, 120, 280, ('#8F86D8', '#C9B0EC') if night else ('#C3C0F6', '#E9E0FC'), seeds[1], '#FFF2B8' if night else '#FFFFFF')
    xs = (56, 168, 276, 382, 488)
    for i, x in enumerate(xs):
        house(
            d,
            x,
            628,
            106 if i % 2 == 0 else 100,
            (300, 250, 330, 262, 310)[i],
            colours[i],
            roof=('flat', 'gable', 'flat', 'round', 'flat')[i],
            shop=shops[i],
            lit=0.75 if night else 0.12,
            seed=seeds[i],
            cols=2,
            floors=3,
        )
    d.rect(0, 624, W, 60, 'v #E6DDF3 #F3EDFA' if not night else 'v #B9A9E2 #CFC0EE')
    d.rect(0, 680, W, 12, 'v #FFFFFF #D9CCEA')
    d.rect(0, 692, W, H - 692, 'v #C9C0E6 #DAD2F0' if not night else 'v #9F90D6 #B9ABE6')
    d.boxes([(20 + i * 92, 900, 50, 9) for i in range(6)], '#FFFFFF', op=0.8)
    if lamp:
        for x in (110, 438):
            d.part('streetlamp', x, 690, 1)


def highstreet(d):
    street(d)
    d.part('bench', 270, 690, 0.8)
    bunting(d, 330, 0, W, 30, 16)


def walkway(d, snows=False):
    street(d)
    # closed to traffic: paving instead of the road
    floor(d, 692, 'tiles', 'v #F6E3EE #FBEFF3:.5 #FFF7F1', '#E6C9DD')
    # a star is laid into the middle of the square
    for radius, paint in ((250, '#EBD9FA'), (226, '#FFF7F1'), (196, '#FFD9E8'), (150, '#FFF7F1')):
        d.ell(270, 905, radius, radius * 0.46, paint, '#E0C3E4', 1.5)
    d.poly([(x, 905 + (y - 905) * 0.46) for x, y in star(270, 905, 132)], '#FFE7A8', '#F5CD7A', 2)
    d.dots([(270 + 211 * math.cos(i * math.tau / 28), 905 + 97 * math.sin(i * math.tau / 28), 4) for i in range(28)], '#C9B2F2')
    d.part('bench', 270, 680, 0.8)
    bunting(d, 330, 0, W, 30, 16)
    for x, s in ((30, 1.5), (190, 1.1), (360, 1.2), (520, 1.5)):
        d.part('bush', x, 1176, s, **({'a': '#EAF1FF'} if snows else {}))
    if snows:
        for y in (628, 1138):
            d.path(f'M0 {y + 12}V{y}' + ''.join(f'q{15 + j % 3 * 4} {-7 - j * 5 % 6} {30 + j % 3 * 8} 0' for j in range(15)) + f'V{y + 12}Z', '#FFFFFF', '#C9D6F2', 1.2)
    else:
        flowerbed(d, 0, 1136, W, 5)


WALK_FLOOR = walk.note('walkers on the pavement, soles y -300 to -420, and on the road')


@place('Downtown/street', 'downtown: a row of shops with sunblinds and lamps', floor=WALK_FLOOR)
def _(d):
    walkway(d)


@place('Downtown/street_snow', 'the same in winter', floor=WALK_FLOOR)
def _(d):
    walkway(d, snows=True)
