"""The dorm: nine house pictures, wallpapers, and furniture in twenty grades and four themes.

Picture frame: x -1400..1400, y -1650..1800. Rooms (canvas units, x0 y0 x1 y1) are the same in every skin. Idols
are drawn 0.8 with their point at the hips, soles 170 below."""
from .things import *
from .book import add

HX0, HY0, HX1, HY1 = -1400, -1650, 1400, 1800
HW, HH = (HX1 - HX0) / U, (HY1 - HY0) / U


def hx(v):
    return (v - HX0) / U


def hy(v):
    return (HY1 - v) / U


LIV = (-680, -800, 800, 1403)
BATH = (-1290, 240, -400, 850)
BED = [(-1290, -315, -700, 230), (820, 260, 1360, 805), (820, -340, 1360, 205), (820, 860, 1360, 1405), (-1290, 858, -700, 1403)]


def hbox(r):
    return hx(r[0]), hy(r[3]), (r[2] - r[0]) / U, (r[3] - r[1]) / U


OPEN = [1, 2, 3, 4, 5]  # bedrooms by skin 0 to 4

SKIN = [
    ('a cosy little house', '#FFF1DD', '#F2A07F', 'day', 'grass'),
    ('a pink family house', '#FFEAF1', '#F48DB0', 'day', 'grass'),
    ('a lilac house with a terrace', '#F3EBFF', '#A98FEA', 'day', 'grass'),
    ('a blue town villa', '#EAF3FF', '#7FA3EE', 'dawn', 'pave'),
    ('a white dream villa with gold', '#FFFFFF', '#F0BE5A', 'pink', 'pave'),
    ('candy house (bought)', '#FFE3EE', '#FF8DBB', 'pink', 'candy'),
    ('forest house (bought)', '#F6E8D2', '#6FB98A', 'day', 'forest'),
    ('beach house (bought)', '#FFFFFF', '#4FC0D8', 'day', 'beach'),
    ('winter lodge (bought)', '#FBF0E4', '#D9607A', 'night', 'snow'),
]


def rooms_of(i):
    return [LIV, BATH] + BED[: OPEN[i] if i < 5 else 5]


def house_(i, snows=False):
    name, c, t, sk, land = SKIN[i]
    g = 9
    white = snows or land == 'snow'

    def f(d):
        hor = hy(150)
        sky(d, sk, hor + 40, 0, 0, HW, clouds=6, sun=(HW - 120, 60, 24), stars=40 if sk == 'night' else 0, seed=i + 2)
        if land in ('grass', 'pave'):
            skyline(d, hor + 10, 0, HW, 30, 120, seed=i + 4)
            d.path(f'M0 {hor}Q{HW*.25} {hor-50} {HW*.5} {hor}T{HW} {hor-10}V{hor+60}H0Z', 'v #DDE6F8 #EDF2FF' if snows else 'v #B6E3C4 #CFF0CB')
        if land in ('forest', 'snow'):
            [d.part('pine', 20 + j * 62, hor + 34 + (j * 37) % 24, 1.1 + (j % 3) * 0.2, a='#8FB5C9' if white else '#5DBE9A') for j in range(15)]
        if land == 'beach':
            d.rect(0, hor - 46, HW, 110, 'v #7FD3F0 #B9ECF7')
            d.path(' '.join(f'M{j*90+10} {hor - 20 + j % 3 * 14}q12 -8 24 0t24 0' for j in range(10)), 'none', '#FFFFFF', 3, 0.8)
        if land == 'candy':
            d.path(f'M0 {hor}Q{HW*.2} {hor-90} {HW*.4} {hor-10}Q{HW*.7} {hor-100} {HW} {hor-20}V{hor+60}H0Z', 'v #FFD0E6 #FFE6F1')
        ground = {
            'grass': 'v #A6DDA4 #C3ECB4:.5 #CDF1BD',
            'pave': 'v #B5E2B8 #CDEFC4',
            'candy': 'v #FBC9DF #FFE3EE',
            'forest': 'v #8FCF9A #B4E3AE',
            'beach': 'v #FFE6B5 #FFF3D6',
            'snow': 'v #E6EEFF #FFFFFF',
        }[land]
        if snows:
            ground = 'v #E6EEFF #F3F6FF:.5 #FFFFFF'
        d.rect(0, hor + 20, HW, HH - hor, ground)
        s = hy(-1180)
        if land != 'beach':
            d.rect(0, s - 20, HW, 24, 'v #F6EEFA #E2D5EE')
            d.rect(0, s, HW, HH - s, 'v #C9D3EC #E3EAF8' if white else 'v #BDB4DC #CFC7E8')
            d.boxes([(20 + j * 90, s + 70, 46, 7) for j in range(10)], '#FFFFFF', op=0.85)
        else:
            d.rect(0, s + 40, HW, HH, 'v #9BE3F2 #6FCDE8')
            d.path(f'M0 {s+40}' + ''.join(f'q{HW/20} {-14 if j % 2 else 10} {HW/10} 0' for j in range(10)) + f'V{s+54}H0Z', '#FFFFFF', op=0.9)
        bs = [hbox(r) for r in rooms_of(i)]
        # plain walls that fill the corners of the house
        x0 = min(x for x, *_ in bs)
        x1 = max(x + w for x, _, w, _ in bs)
        fill = []
        if i >= 4:
            fill = [(hx(-1290), hy(-315), hx(-690) - hx(-1290), hy(-800) - hy(-315)), (hx(810), hy(-340), hx(1360) - hx(810), hy(-800) - hy(-340))]
        elif i >= 2:
            fill = [(hx(-1290), hy(-315), hx(-690) - hx(-1290), hy(-800) - hy(-315)), (hx(810), hy(-340), hx(1360) - hx(810), hy(-800) - hy(-340))]
        elif i == 1:
            fill = [(hx(-1290), hy(-315), hx(-690) - hx(-1290), hy(-800) - hy(-315)), (hx(810), hy(250), hx(1360) - hx(810), hy(-800) - hy(250))]
        else:
            fill = [(hx(-1290), hy(-315), hx(-690) - hx(-1290), hy(-800) - hy(-315))]
        al = bs + fill
        d.path(' '.join(f'M{n(x - g + 8)} {n(y - g + 10)}h{n(w + 2*g)}v{n(h + 2*g)}h{n(-w - 2*g)}Z' for x, y, w, h in al), '#6A4A8A', op=0.13)
        for x, y, w, h in al:
            d.rect(x - g, y - g, w + 2 * g, h + 2 * g, light(c), 6, line(t), 2)
        d.path(' '.join(f'M{n(x - g + .3)} {n(y - g + .3)}h{n(w + 2*g - .6)}v{n(h + 2*g - .6)}h{n(-w - 2*g + .6)}Z' for x, y, w, h in al), light(c))
        for x, y, w, h in fill:
            m, k = max(1, round(w / 62)), max(1, round(h / 84))
            q = [(x + w / m * (a + 0.5) - 16, y + h / k * (b + 0.5) - 24, 32, 46) for a in range(m) for b in range(k)]
            d.boxes(q, '#FFFFFF', dark(c, 1.6), 6)
            d.boxes(q, '#FFFFFF', '#FFFFFF', 4)
            d.boxes(q, 'v #B5DBFF #EAF6FF' if sk != 'night' else 'v #FFE9A8 #FFF6DC')
            d.boxes([(a - 4, b + e + 2, 40, 7) for a, b, _, e in q], vert(t), line(t), 1.2)
            d.dots([(a + 3 + j * 8.5, b + e, 4) for a, b, _, e in q for j in range(4)], '#FFFFFF' if snows else '#7BD39A')
            if not snows:
                d.dots([(a + 3 + j * 8.5, b + e - 2, 2.3) for a, b, _, e in q for j in range(4)], '#FF9EC4')
        # roofs: over each highest room
        tops = [(x, y, w) for x, y, w, h in bs if not any(abs(y2 + h2 - y) < 30 and x2 < x + w - 20 and x2 + w2 > x + 20 for x2, y2, w2, h2 in al)]
        for x, y, w in tops:
            a, b, k = x - g - 10, y - g + 3, w + 2 * g + 20
            if w > 300 or i == 7 and w > 300:
                hh = 86
                d.path(f'M{a} {b}L{a + 46} {b - hh}H{a + k - 46}L{a + k} {b}Z', vert(t), line(t), 2.5)
                for j in range(3):
                    d.path(
                        f'M{a + 14 + j*14} {b - 20 - j*24}' + ''.join(f'q{(k - 28 - j*28)/28} 9 {(k - 28 - j*28)/14} 0' for _ in range(14)),
                        'none',
                        light(t, 1.6),
                        2.4,
                        0.8,
                    )
                for q in (0.3, 0.7):
                    X_ = a + k * q
                    d.path(f'M{X_-28} {b-12}V{b-50}L{X_} {b-78}L{X_+28} {b-50}V{b-12}Z', vert(c), line(t), 2)
                    d.rect(X_ - 13, b - 46, 26, 28, 'v #BFE3FF #EAF6FF' if sk != 'night' else '#FFE9A8', 5, '#FFFFFF', 4)
            else:
                d.path(f'M{a - 6} {b}L{a + k/2} {b - 66}L{a + k + 6} {b}Z', vert(t), line(t), 2.5)
                d.dot(a + k / 2, b - 24, 11, 'v #BFE3FF #EAF6FF', '#FFFFFF', 4)
        # entrance
        fy = hy(-800) + g
        fx, fw = min(x for x, y, w, h in al if y + h > fy - 30) - g, 0
        fw = max(x + w for x, y, w, h in al if y + h > fy - 30) + g - fx
        d.rect(fx, fy - 2, fw, 26, f'v {dark(c, .6)} {dark(c, 1.2)}', 3, line(t), 2)
        d.rect(fx - 4, fy - 5, fw + 8, 8, vert(t), 4, line(t), 1.4)
        mid = hx(60)
        d.poly(
            [(mid - 40, fy + 24), (mid + 40, fy + 24), (mid + 64, s - 16), (mid - 64, s - 16)],
            'v #EADCF2 #F9F1FC' if land != 'beach' else 'v #E9C79A #F5DDB8',
            '#D9C3E8',
            1.5,
        )
        d.rect(mid - 34, fy - 14, 68, 40, vert(t), 6, line(t), 2)
        d.rect(mid - 26, fy - 8, 52, 34, vert(c), 4, line(t), 1.5)
        d.dot(mid + 17, fy + 10, 2.6, '#FFC65C')
        for q in (-1, 1):
            d.part('plant', mid + q * 58, fy + 36, 0.42, c=t)
        spots = [(40, fy - 30), (HW - 30, fy + 20), (HW - 150, fy + 90) if i != 3 else (30, fy + 80)]
        for j, (x, y) in enumerate(spots):
            if land in ('grass', 'pave'):
                d.part('tree', x, y + 26, 0.9, a='#E3EEFB' if snows else ('#7BD39A', '#F7A8C4', '#8FD6A0', '#9BDDB0', '#F7A8C4')[i])
            if land == 'candy':
                d.path(f'M{x} {y+30}V{y-50}', 'none', '#FFFFFF', 8)
                d.dot(x, y - 74, 32, vert((PINK, SKY, LEMON)[j]), line(PINK), 2)
                d.path(f'M{x} {y-74}m-18 0a18 18 0 0 1 36 0a12 12 0 0 1 -24 0a6 6 0 0 1 12 0', 'none', '#FFFFFF', 5)
            if land == 'forest':
                d.path(f'M{x-7} {y+30}q3 -20 0 -34h14q-3 14 0 34Z', '#FFF3DF', '#C9A27C', 1.6)
                d.path(f'M{x-26} {y-2}q0 -28 26 -28t26 28Z', vert('#F2705C'), line('#F2705C'), 2)
                d.dots([(x - 10, y - 12, 4.5), (x + 8, y - 18, 3.6), (x + 13, y - 7, 3)], '#FFFFFF')
            if land == 'beach':
                d.path(f'M{x} {y+30}Q{x-10} {y-30} {x+10} {y-80}', 'none', '#C99A62', 10)
                d.path(
                    ' '.join(f'M{x+10} {y-80}q{a} {b} {a*2} {b+26}q{-a} -6 {-a*2} {-b-26}Z' for a, b in ((-26, -22), (-30, -2), (24, -24), (30, -4), (4, -30))),
                    vert('#5FCB94'),
                    line('#5FCB94'),
                    2,
                )
            if land == 'snow':
                d.part('pine', x, y + 30, 0.95, a='#A9CBD6')
        if white:
            for x, y, w in tops:
                a, b, k = x - g - 12, y - g + 3, w + 2 * g + 24
                top_ = f'M{a + 44} {b - 86}H{a + k - 44}' if w > 300 else f'M{a + k*.28} {b - 34}L{a + k/2} {b - 68}L{a + k*.72} {b - 34}'
                d.path(top_, 'none', '#FFFFFF', 13)
                if snows:  # it also lies along the eaves
                    m = max(3, round(k / 70))
                    d.path(f'M{n(a)} {n(b - 9)}H{n(a + k)}' + ''.join(f'q{n(-k / m / 2)} {14 + j * 5 % 9} {n(-k / m)} 0' for j in range(m)) + 'Z', '#FFFFFF', '#C9D6F2', 1.5)
        if land == 'snow':
            fairy(d, hy(1403) - 4, hx(-680), 1480 / U, 10, 18, colours=('#FFFBE0', '#FF9EA4', '#9BE7CB'))

    return f


for i, s in enumerate(SKIN):
    add(
        f'Home/home_{i}',
        house_(i),
        f'dorm, skin {i}: {s[0]}',
        (0, 0, HW, HH),
        'middle of the picture at (0, 75); free places: living room (60, 302), bathroom (-845, 545), bedrooms see Home/room_0; idols 0.8, their point is the hips, soles 170 below',
    )
    if s[4] != 'snow':
        add(f'Home/home_{i}_snow', house_(i, snows=True), f'dorm, skin {i}, in winter', (0, 0, HW, HH), 'in place of the same skin without snow')


def fir(d):
    d.part('pine', 60, 168, 1, a='#4FB48A')
    d.dots([(44, 120, 5), (74, 132, 5), (60, 84, 5)], '#FF6F8E')
    d.dots([(78, 104, 5), (42, 142, 5), (66, 56, 4)], '#FFD56B')
    d.poly(star(60, 4 + 8, 12), '#FFD56B', '#FFFFFF', 2)
    d.rect(28, 152, 22, 18, vert(PINK), 3, line(PINK), 1.5)
    d.rect(72, 150, 20, 20, vert(SKY), 3, line(SKY), 1.5)


add('Home/home_8_tree', fir, 'decorated fir of the winter lodge', (0, 0, 120, 176), 'template Home/home_8_tree_prefs, in the garden left of the door')


def sled(d):
    d.ell(64, 62, 56, 6, '#5A7AAA@.2')
    d.path('M8 60H108Q122 60 120 44', 'none', '#C98F5C', 5)
    d.path('M26 60V40M90 60V40', 'none', '#C98F5C', 4)
    d.rect(12, 32, 96, 11, vert('#F0708E'), 5, line('#F0708E'), 2)
    d.rect(26, 12, 30, 21, vert(MINT), 4, line(MINT), 1.5)
    d.rect(60, 8, 28, 25, vert(LEMON), 4, line(LEMON), 1.5)
    d.path('M41 12v21M74 8v25', 'none', '#FFFFFF', 4)


add('Home/home_8_lessle', sled, 'sled with presents', (0, 0, 128, 70), 'template of the same name, before the house')

# ---- wallpapers ---------------------------------------------------------------------------------------------------
PAPER = [
    ('plain cream', '#FFF0DC', None, 1),
    ('pink stripes', '#FFD6E4', 'stripes', 2),
    ('sky dots', '#D3E8FF', 'dots', 3),
    ('mint panels', '#CFEFE2', 'panels', 3),
    ('lilac hearts', '#E2D3FB', 'hearts', 5),
    ('peach diamonds', '#FFDCC8', 'diamonds', 4),
    ('white brick', '#F6F1FA', 'bricks', 2),
    ('lemon thin stripes', '#FFF0BF', 'thin', 1),
    ('rose garden', '#FFDCE6', 'flowers', 7),
    ('ocean waves', '#C9E9F7', 'waves', 6),
    ('forest leaves', '#D5EBCF', 'leaves', 4),
    ('starry evening', '#B9AEF0', 'stars', 8),
    ('gold and ivory', '#FFF6E6', 'gold', 9),
    ('glowing night sky', '#8C7FDC', 'stars', 8),
]


def pattern(d, kind, x, y, w, h, seed=1, glow=0):
    r = random.Random(seed)
    if kind == 'flowers':
        p = [
            (x + 30 + i * 74 + (j % 2) * 37, y + 26 + j * 46) for j in range(int(h / 46)) for i in range(int(w / 74) + 1) if 30 + i * 74 + (j % 2) * 37 < w - 10
        ]
        d.dots([(a + 7 * math.cos(t), b + 7 * math.sin(t), 5) for a, b in p for t in (0, 1.26, 2.51, 3.77, 5.03)], '#FF9EC4', op=0.6)
        d.dots([(a, b, 4) for a, b in p], '#FFF3C0')
    if kind == 'waves':
        d.path(' '.join(f'M{x} {y + 22 + j*26}' + 'q12 -12 24 0t24 0' * math.ceil(w / 48) for j in range(int(h / 26) - 1)), 'none', '#FFFFFF', 4, 0.6)
    if kind == 'leaves':
        d.path(
            ' '.join(
                f'M{x + 24 + i*52 + (j%2)*26} {y + 34 + j*40}q-14 -14 0 -28q14 14 0 28Z'
                for j in range(int(h / 40))
                for i in range(int(w / 52) + 1)
                if 24 + i * 52 + (j % 2) * 26 < w - 8
            ),
            '#7CC590',
            op=0.55,
        )
    if kind == 'stars':
        d.dots([(r.uniform(x + 4, x + w - 4), r.uniform(y + 4, y + h - 20), r.choice([1.3, 2])) for _ in range(int(w * h / 900))], '#FFFFFF', op=0.8)
        r = random.Random(glow) if glow else r
        for _ in range(max(3, int(w * h / 7000))):
            sparkle(d, r.uniform(x + 12, x + w - 12), r.uniform(y + 12, y + h - 30), r.uniform(6, 11), '#FFF3C0')
    if kind == 'gold':
        m = max(2, round(w / 74))
        k = (w - 8) / m
        d.boxes([(x + 8 + i * k, y + 14, k - 8, h - 40) for i in range(m)], 'none', '#F0C566', 2.4)
        d.path(' '.join(heart(x + 8 + i * k + k / 2 - 4, y + h / 2, 20) for i in range(m)), '#F5D58C', op=0.8)


def paper(i, w, h, floor_h, tile=None, glow=0):
    name, c, kind, fl = PAPER[i]

    def f(d):
        wh = h - floor_h
        dark_ = i in (11, 13)
        a = c if dark_ else pale(c, 0.15)
        if kind in ('flowers', 'waves', 'leaves', 'stars', 'gold'):
            d.rect(0, 0, w, wh, f'v {a} {light(c, 1.4) if dark_ else pale(c, .55)}')
            pattern(d, kind, 0, 0, w, wh, i, glow)
        else:
            wall(d, wh, f'v {a} {pale(c, .6)}', kind, 0.55, w=w)
        if tile:
            d.rect(0, wh * 0.48, w, wh * 0.52, '#FFFFFF@.75')
            d.lines(
                [(j * 24, wh * 0.48, j * 24, wh) for j in range(1, int(w / 24) + 1)]
                + [(0, wh * 0.48 + j * 20, w, wh * 0.48 + j * 20) for j in range(0, int(wh * 0.52 / 20) + 1)],
                mix(c, '#B9A3D0', 0.3),
                1.4,
                0.6,
            )
            d.rect(0, wh * 0.48 - 3, w, 6, dark(c, 1.2) if not dark_ else '#FFF3C0', 3)
        d.rect(0, 0, w, 10, '#6A4A8A@.12')
        d.rect(0, wh - 10, w, 10, '#FFFFFF')
        d.rect(0, wh - 2.5, w, 2.5, dark(WHITE, 1.3))
        planks = fl if not tile else (5, 5, 6, 6, 7, 5, 5, 5, 7, 6, 6, 6, 5, 6)[i]
        d.ground = dark(FLOORS[planks])
        boards(d, planks, 0, wh, w, floor_h)
        d.rect(0, wh, w, 9, '#6A4A8A@.09')
        if tile:
            d.path(f'M3 3H{n(w-3)}V{n(h-3)}H3Z', 'none', '#FFFFFF', 7)
            d.path(f'M{n(w-7)} 7V{n(h-7)}H7', 'none', '#6A4A8A', 1.5, 0.18)

    return f


lw, lh = (LIV[2] - LIV[0]) / U, (LIV[3] - LIV[1]) / U
bw, bh = (BATH[2] - BATH[0]) / U, (BATH[3] - BATH[1]) / U
rw, rh = 590 / U, 545 / U


def living_room(i, glow):
    """The largest floor of the house needs more than boards, also before there is furniture."""
    floor_h = 1760 / U
    colour = mix(PAPER[i][1], CANDY[i % len(CANDY)], 0.55)

    def f(d):
        paper(i, lw, lh, floor_h, glow=glow)(d)
        window(d, 318, 24, 108, 66, seed=i)
        beam(d, 318, 426, lh - floor_h, 150, 400, 430, 0.4)
        rug(d, 262, 345, 158, 84, pale(colour, 0.35))
        rug(d, 104, 585, 68, 36, pale(CANDY[(i + 2) % len(CANDY)], 0.5))
        d.part('plant', 36, 470, 0.62, c=colour)
        d.part('plant', 430, 300, 0.55, c=colour)

    return f


for i, (name, *_) in enumerate(PAPER):
    # the last one glows: its animation changes between two pictures
    for glow in (0, 40) if i == 13 else (0,):
        more = '_2' if glow else ''
        add(
            f'Home/living_{i}{more or "_1"}',
            living_room(i, glow),
            f'living-room wallpaper {i}: {name}',
            (0, 0, lw, lh),
            'middle at (60, 302); the bathroom lies over its left edge',
        )
        add(
            f'Home/toilet_{i}{more}',
            paper(i, bw, bh, 330 / U, True, glow),
            f'bathroom wallpaper {i}: {name} over tiles',
            (0, 0, bw, bh),
            'middle at (-845, 545)',
        )
        add(
            f'Home/room_{i}{more}',
            paper(i, rw, rh, 225 / U, glow=glow),
            f'bedroom wallpaper {i}: {name}',
            (0, 0, rw, rh),
            'middle at (-995, -42), (1090, 533), (1090, -67), (1090, 1133), (-995, 1131); the right rooms show 540 of its 590',
        )
