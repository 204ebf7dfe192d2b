"""The agency's building in its six stages, and the kit its rooms are made of.

A stage is a picture 2,840 x 4,200 (Office/Images/office_bg_K). Rooms are boxes 700 x 720 laid on it. rooms.tsv says which
layers of Office/Kit make which room template. Here one picture unit is again U canvas units; the origin of the office is
at OX, OY on the picture."""
from .things import *
from .book import add

X0, Y0, X1, Y1 = -1420, -1650, 1420, 1700
PW, PH = (X1 - X0) / U, (Y1 - Y0) / U

ABOVE, BELOW = 400 / U, 450 / U  # sky and street go on beneath the bars of the main screen; the middle is then the origin
WHOLE = (0, -ABOVE, PW, PH + ABOVE + BELOW)


def X(v):
    return (v - X0) / U


def Y(v):
    return (Y1 - v) / U


RW, RH, WALL = 700 / U, 720 / U, 420 / U  # a room and the height of its wall

# stage: hall floors (x0, y0, x1, y1), the wall behind the hall (x0, x1, y floor, y top), rooms in the order of the game
HALL = {
    0: [(-880, -560, 200, 400)],
    1: [(60, 380, 470, 730), (-640, -290, 470, 400), (20, -1030, 470, -290)],
    2: [(-340, -390, 470, 860)],
    3: [(-430, -1000, 430, 1000)],
    4: [(-660, -900, 640, 110)],
    5: [(-660, -900, 640, 110), (-370, 110, 370, 440)],
}
BACK = {0: (-880, 200, 400, 910), 1: (60, 470, 730, 1140), 2: (-340, 470, 860, 1270), 3: (-430, 430, 1000, 1410), 4: None, 5: (-370, 370, 440, 850)}
ROOMS = {
    0: dict(Prac=(230, 190), Reco=(230, -560)),
    1: dict(Prac=(-660, 420), Reco=(-700, -1030), Vera=(490, 420)),
    2: dict(Prac=(-1060, 550), Reco=(-1060, -190), Vera=(490, 550), act=(490, -190)),
    3: dict(Prac=(-1150, 690), Reco=(-1150, -50), Vera=(450, 690), act=(450, -50), write=(-1150, -790)),
    4: dict(Prac=(-1090, 130), Reco=(-350, 130), Vera=(390, 130), act=(-1090, 870), write=(-350, 870), comp=(390, 870)),
    5: dict(Prac=(-1090, 130), Reco=(390, 130), Vera=(-1090, 870), act=(-350, 870), write=(390, 870), comp=(-1390, -760)),
}
FACADE = {
    0: [],
    1: [(490, -1030, 1190, 400)],
    2: [(-1060, -390, -360, -210), (490, -390, 1190, -210)],
    3: [(450, -1000, 1150, -70), (-1150, -1000, -450, -810)],
    4: [(-1090, -900, -680, 110), (660, -900, 1090, 110)],
    5: [(-1090, -20, -680, 110), (660, -20, 1090, 110), (-1390, -900, -680, -780), (660, -900, 1360, -780)],
}
FIG, HIP = 0.9, 190  # idols of office, dorm and cafeteria: size, and how far the soles lie below their own point (the hips)


def box(r):
    return X(r[0]), Y(r[3]), (r[2] - r[0]) / U, (r[3] - r[1]) / U


# ---- the house around the rooms -----------------------------------------------------------------------------------
def outline(k):
    """Everything that is house, as boxes."""
    out = [box(r) for r in HALL[k] + FACADE[k]] + [(X(a), Y(b) - RH, RW, RH) for a, b in ROOMS[k].values()]
    if BACK[k]:
        a, b, c, e = BACK[k]
        out.append((X(a), Y(e), (b - a) / U, (e - c) / U))
    if k == 0:
        out.append((X(-880), Y(910), 1080 / U, 350 / U))
    if k == 5:
        out.append((X(680), Y(-40), RW, RH))
    return out


FRAME = {0: '#FFF3E4', 1: '#FFE9F1', 2: '#F4EDFF', 3: '#E9F1FF', 4: '#F3ECFF', 5: '#FFFFFF'}
TRIM = {0: '#F2A58E', 1: '#F48DB0', 2: '#B79CF0', 3: '#8FAAF2', 4: '#A893EC', 5: '#F2BF5C'}


def ground(k, d):
    """Sky, neighbours, garden and street."""
    hor = Y((520, 560, 700, 800, 900, 900)[k])
    sky(d, ('day', 'day', 'day', 'dawn', 'day', 'pink')[k], hor + 30 + ABOVE, -ABOVE, 0, PW, clouds=7, sun=(PW - 90, 80, 26), seed=k + 3)
    if k == 0:
        d.path(f'M0 {hor}Q{PW*.2} {hor-70} {PW*.45} {hor-10}Q{PW*.7} {hor-80} {PW} {hor-20}V{hor+40}H0Z', 'v #B9E4C6 #D3F0CF')
        [house(d, x, hor + 24, 96, h, c, roof='gable', cols=2, floors=2, seed=x) for x, h, c in ((60, 90, '#F9D0C0'), (PW - 54, 104, '#CFE0FB'))]
    else:
        skyline(d, hor + 30, 0, PW, 40 + k * 14, 120 + k * 36, ('#C3C0F6', '#E9E0FC'), k + 2)
        skyline(d, hor + 30, 0, PW, 20 + k * 8, 70 + k * 22, ('#AFC3F6', '#E0E9FF'), k + 9)
    grass = k < 4
    d.rect(0, hor + 20, PW, PH - hor, 'v #A6DDA4 #C3ECB4:.5 #CDF1BD' if grass else 'v #D9D0F2 #E9E2FA')
    if not grass:
        d.lines(
            [(i * 44, hor + 20, i * 44, PH) for i in range(1, 21)] + [(0, hor + 60 + i * 44, PW, hor + 60 + i * 44) for i in range(16)], '#C9BCEA', 1.6, 0.6
        )
    s = Y(-1180)
    d.rect(0, s - 22, PW, 26, 'v #F3EAF8 #DCCFEB')
    d.rect(0, s, PW, PH - s, 'v #BDB4DC #CFC7E8')
    d.boxes([(20 + i * 90, s + 78, 46, 7) for i in range(10)], '#FFFFFF', op=0.85)
    d.rect(0, PH - 4, PW, BELOW + 4, 'v #A6DDA4 #C3ECB4' if grass else 'v #D9D0F2 #E9E2FA')
    d.rect(0, PH - 12, PW, 26, 'v #F3EAF8 #DCCFEB')
    green = ('#7BD39A', '#7BD39A', '#8FD6A0', '#7BD39A', '#8FD6A0', '#9BDDB0')[k]
    for i in range(9):
        x = 20 + i * 106
        d.part('bush', x, hor + 46, 0.8, a=green)
    for x, y in TREES[k]:
        d.part('tree', x, y, 0.95, a=green)


def building(k, d):
    c, t = FRAME[k], TRIM[k]
    bs = outline(k)
    g = 9
    # soft shadow, roof caps, then the thick walls
    d.path(' '.join(f'M{n(x - g + 8)} {n(y - g + 10)}h{n(w + 2*g)}v{n(h + 2*g)}h{n(-w - 2*g)}Z' for x, y, w, h in bs), '#6A4A8A', op=0.13)
    for x, y, w, h in bs:
        d.rect(x - g, y - g, w + 2 * g, h + 2 * g, light(c), 6, line(t), 2)
    d.path(' '.join(f'M{n(x - g + 1)} {n(y - g + 1)}h{n(w + 2*g - 2)}v{n(h + 2*g - 2)}h{n(-w - 2*g + 2)}Z' for x, y, w, h in bs), light(c))
    top = [(X(a), Y(b) - RH, RW) for a, b in ROOMS[k].values()] + ([(X(BACK[k][0]), Y(BACK[k][3]), (BACK[k][1] - BACK[k][0]) / U)] if BACK[k] else [])
    high = min(y for _, y, _ in top)
    for x, y, w in top:
        if y < high + 20 and not (k == 0 and x < X(0)):
            d.rect(x - g - 6, y - g - 7, w + 2 * g + 12, 13, vert(t), 6, line(t), 1.6)
    x0, y0, w0, h0 = X(-880), Y(910), 1080 / U, 0
    if k == 0:
        d.path(f'M{x0 - 24} {y0 - 2}L{x0 + w0*.5} {y0 - 104}L{x0 + w0 + 20} {y0 - 2}Z', vert(t), line(t), 2.5)
        d.lines([(x0 + 10 + i * 22, y0 - 14 - i * 10.4 * (1 if i < 8 else 0), x0 + w0 - 14 - i * 22, y0 - 14 - i * 10.4) for i in range(7)], light(t), 2.5, 0.7)
        d.dot(x0 + w0 * 0.5, y0 - 44, 17, 'v #BFE3FF #EAF6FF', '#FFFFFF', 5)
        d.rect(x0 + w0 * 0.74, y0 - 98, 26, 50, vert(c), 3, line(t), 2)
    # front: door, windows, steps below the hall
    hx, hy, hw, hh = [box(r) for r in HALL[k]][0 if k != 1 else 2]
    fy = max(y + h for x, y, w, h in bs if abs(y + h - (hy + hh)) < 30) + g
    depth = 30
    fx = min(x for x, y, w, h in bs if y + h + g > fy - 30) - g
    fw = max(x + w for x, y, w, h in bs if y + h + g > fy - 30) + g - fx
    d.rect(fx, fy - 2, fw, depth, f'v {dark(c, .6)} {dark(c, 1.2)}', 3, line(t), 2)
    d.rect(fx - 4, fy - 5, fw + 8, 8, vert(t), 4, line(t), 1.4)
    mid = hx + hw / 2
    d.poly([(mid - 44, fy + depth), (mid + 44, fy + depth), (mid + 66, Y(-1160)), (mid - 66, Y(-1160))], 'v #EADCF2 #F9F1FC', '#D9C3E8', 1.5)
    d.rect(mid - 36, fy - 12, 72, depth + 14, 'v #FFFFFF #F0E6FA', 5, line(t), 2)
    d.rect(mid - 30, fy - 6, 29, depth + 6, 'v #BFE3FF #EAF6FF', 2)
    d.rect(mid + 1, fy - 6, 29, depth + 6, 'v #BFE3FF #EAF6FF', 2)
    awning(d, mid, fy - 9, 96, 13, t, 7, drop=5)
    for i in range(int(fw / 46)):
        x = fx + 16 + i * 46
        if abs(x + 13 - mid) > 70 and x + 26 < fx + fw - 8:
            d.rect(x, fy + 6, 26, 15, 'v #BFE3FF #EAF6FF', 3, '#FFFFFF', 3)
    for s in (-1, 1):
        d.part('plant', mid + s * 62, fy + depth + 12, 0.3, c=t)


def front(d, k, x, y, w, h):
    """A closed piece of the house: windows and flower boxes."""
    c, t = FRAME[k], TRIM[k]
    d.rect(x - 3, y - 3, w + 6, h + 6, f'v {light(c)} {dark(c, .8)}', 4)
    rows = max(1, round(h / 78))
    cols = max(1, round(w / 58))
    a, b = w / cols, h / rows
    hh = min(44, b - 14)
    q = [(x + a * (i + 0.5) - 15, y + b * (j + 0.5) - hh / 2 - 3, 30, hh) for i in range(cols) for j in range(rows)]
    d.boxes(q, '#FFFFFF', dark(c, 1.6), 6)
    d.boxes(q, '#FFFFFF', '#FFFFFF', 4)
    d.boxes(q, 'v #B5DBFF #EAF6FF')
    d.path(' '.join(f'M{n(a + 6)} {n(b + e)}L{n(a + 18)} {n(b)}h6L{n(a + 12)} {n(b + e)}Z' for a, b, _, e in q), '#FFFFFF', op=0.5)
    if hh > 30:
        d.boxes([(a - 4, b + e + 2, 38, 7) for a, b, _, e in q], vert(t), line(t), 1.2)
        d.dots([(a + 3 + i * 8, b + e + 1, 4.2) for a, b, _, e in q for i in range(4)], '#7BD39A')
        d.dots([(a + 3 + i * 8, b + e - 1, 2.4) for a, b, _, e in q for i in range(4)], '#FF9EC4')


TREES = {
    0: [(70, 560), (110, 800), (830, 780)],
    1: [(60, 700), (850, 800)],
    2: [(40, 720), (850, 720), (170, 840), (720, 840)],
    3: [(40, 820), (845, 800)],
    4: [(50, 760), (840, 760)],
    5: [],
}


def flowers(k, d):
    r = random.Random(k)
    p = []
    while len(p) < 26:
        x, y = r.uniform(8, PW - 8), r.uniform(Y(300), Y(-1120))
        if all(not (a - 22 < x < a + w + 22 and b - 22 < y < b + h + 60) for a, b, w, h in outline(k)):
            p.append((x, y))
    d.dots([(x + a, y + b, 3) for x, y in p for a, b in ((0, -4), (4, 0), (0, 4), (-4, 0))], '#FFFFFF')
    d.dots([(x, y, 2.3) for x, y in p], '#FFD56B')


def wing(d):
    """The cafeteria wing of the head office."""
    x, y = X(680), Y(-40)
    d.rect(x - 9, y - 9, RW + 18, RH + 18, '#FFFFFF', 6, line(TRIM[5]), 2)
    d.rect(x, y, RW, RH, 'v #FFE9D6 #FFF6EC')
    window(d, x + 24, y + 26, 70, 70, cross=(2, 1), sill=False, sun=False)
    window(d, x + 124, y + 26, 70, 70, cross=(2, 1), sill=False, seed=9, sun=False)
    floor(d, y + WALL, 'check', h=RH - WALL, x=x, w=RW, vx=x + RW / 2)
    table(d, x + 62, y + 200, 84, 36, '#FFFFFF', CORAL, 8, False)
    table(d, x + 160, y + 200, 84, 36, '#FFFFFF', CORAL, 8, False)
    d.part('cup', x + 62, y + 158, 0.7, a=CORAL)
    d.part('vase', x + 160, y + 158, 0.4)
    awning(d, x + RW / 2, y + 4, RW, 16, CORAL, 13)


def stage(k):
    def f(d):
        ground(k, d)
        if k < 4:
            flowers(k, d)
        building(k, d)
        for r in HALL[k]:
            x, y, w, h = box(r)
            d.rect(x, y, w, h, 'v #F1DCC8 #F8EADC')
        if BACK[k]:
            a, b, c, e = BACK[k]
            d.rect(X(a), Y(e), (b - a) / U, (e - c) / U, 'v #F6E6F6 #FFF1F1')
        for r in FACADE[k]:
            front(d, k, *box(r))

    return f


SNOW = '#F1F5FF'


def snow(k):
    def f(d):
        r = random.Random(k + 40)
        bs = outline(k)
        g = 9
        hor = Y((520, 560, 700, 800, 900, 900)[k]) + 20
        s = Y(-1180)

        def drift(y, h, w):
            return ''.join(f'q{n(w/2)} {n(-h * r.uniform(.5, 1))} {n(w)} 0' for _ in range(int(PW / w) + 1))

        bx = min(x for x, *_ in bs) - g, max(x + w for x, _, w, _ in bs) + g, max(y + h for _, y, _, h in bs) + g + 28
        # snow on the ground left and right of the house, along its steps
        ys = sorted({hor, s - 22} | {q for _, y, _, h in bs for q in (y - g, y + h + g) if hor < q < s - 22})
        for side, end in ((min, 0), (max, PW)):
            p = []
            for y0, y1 in zip(ys, ys[1:]):
                near = [x - g if side is min else x + w + g for x, y, w, h in bs if y - g < (y0 + y1) / 2 < y + h + g]
                p += [f'L{n(q)} {n(y0)}L{n(q)} {n(y1)}' for q in [side(near) if near else (bx[0] if side is min else bx[1])]]
            q = float(p[0][1:].split()[0]) - end
            d.path(f'M{end} {n(hor + 8)}q{n(q*.25)} -16 {n(q*.5)} -4T{n(end + q)} {n(hor)}' + ''.join(p) + f'H{end}Z', SNOW)
        hx, hy, hw, hh = box(HALL[k][0 if k != 1 else 2])
        door, foot = hx + hw / 2, max(y + h for _, y, _, h in bs) + g + 28
        if foot < s - 22:  # the yard, with a path that somebody has swept
            d.rect(0, foot, PW, s - 20 - foot, SNOW)
            d.poly([(door - 40, foot), (door + 40, foot), (door + 60, s - 20), (door - 60, s - 20)], 'v #DCE3F7 #E9E6F8', '#C9D6F2', 1.5)
        for _ in range(26):  # soft hollows, so that it does not look like paper
            x, y = r.uniform(0, PW), r.uniform(hor + 50, s - 34)
            if abs(x - door) > 100 and all(not (a - 50 < x < a + w + 50 and b - 20 < y < b + h + 56) for a, b, w, h in bs):
                d.path(f'M{n(x - 30)} {n(y)}q16 -12 32 -3q14 -8 28 3', 'none', '#CFDBF5', 2.4)
        d.path(f'M0 {n(s - 20)}' + drift(s, 9, 60) + f'V{n(s + 10)}H0Z', '#FFFFFF')
        d.path(f'M0 {n(PH + BELOW)}V{n(PH - 8)}' + drift(0, 14, 90) + f'V{n(PH + BELOW)}Z', 'v #FFFFFF #DCE6FB')
        tops = [(X(a), Y(b) - RH, RW) for a, b in ROOMS[k].values()] + (
            [(X(BACK[k][0]), Y(BACK[k][3]), (BACK[k][1] - BACK[k][0]) / U)] if BACK[k] and k else []
        )
        high = min(y for _, y, _ in tops)
        for x, y, w in tops:
            if y < high + 20:
                a = x - g - 8
                m = 7
                q = (w + 2 * g + 16) / m
                d.path(
                    f'M{n(a)} {n(y - g - 4)}q0 -15 14 -15H{n(a + m*q - 14)}q14 0 14 15'
                    + ''.join(f'q{n(-q/2)} {n(r.uniform(8, 22))} {n(-q)} 0' for _ in range(m))
                    + 'Z',
                    'v #FFFFFF #EAF1FF',
                    '#C9D6F2',
                    1.5,
                )
        if k == 0:
            x0, y0, w0 = X(-880), Y(910), 1080 / U
            d.path(
                f'M{n(x0 - 26)} {n(y0 - 4)}L{n(x0 + w0*.5)} {n(y0 - 112)}L{n(x0 + w0 + 22)} {n(y0 - 4)}q-14 16 -26 -6L{n(x0 + w0*.68)} {n(y0 - 52)}q-16 16 -26 -8q-18 14 -30 -4q-18 16 -30 4q-12 14 -24 8L{n(x0 + 2)} {n(y0 - 8)}q-14 18 -28 4Z',
                'v #FFFFFF #EAF1FF',
                '#C9D6F2',
                1.5,
            )
        for i in range(9):
            if not any(x - 50 < 20 + i * 106 < x + w + 50 and y < hor + 26 < y + h + 50 for x, y, w, h in bs):
                d.part('bush', 20 + i * 106, hor + 26, 0.8, a='#EAF1FF')
        for x, y in TREES[k]:
            d.part('tree', x, y, 0.95, a='#E3EEFB', w='#B9A48F')
        x, y = bx[0] + 60, s - 34  # a snowman by the path
        d.ell(x, y + 6, 30, 6, '#9FB0DA@.3')
        d.dot(x, y - 12, 22, 'r #FFFFFF #FFFFFF:.6 #DCE6FB', '#C9D6F2', 1.5)
        d.dot(x, y - 44, 15, 'r #FFFFFF #FFFFFF:.6 #DCE6FB', '#C9D6F2', 1.5)
        d.dots([(x - 5, y - 47, 1.8), (x + 5, y - 47, 1.8), (x, y - 18, 2), (x, y - 8, 2)], '#4A4270')
        d.path(f'M{x} {y-43}l13 3l-13 2Z', '#FF9A5C')
        d.path(f'M{x-14} {y-33}q14 8 28 0v7q-14 8 -28 0Z', PINK, line(PINK), 1.2)

    return f


STAGES = [
    'a little house with a roof garden',
    'a bigger house with a yard',
    'a studio house with a long hall',
    'a music house with five studios',
    'a tower of six studios over its lobby',
    'the head office with reception and cafeteria wing',
]
for k in range(6):
    room = ', '.join(f'{r} ({a + 350}, {b + 360})' for r, (a, b) in ROOMS[k].items())
    add(
        f'Office/Images/office_bg_{k}',
        stage(k),
        f'office stage {k}: {STAGES[k]}',
        WHOLE,
        f'shown at 1; the middle of the picture is the origin; room middles: {room}; figures {FIG}, their points are the hips, soles {HIP} below',
    )
    add(f'Office/Images/office_bg_{k}_snow', snow(k), f'snow on stage {k}: roofs, garden and a snowman', WHOLE, 'over office_bg, under the rooms')
