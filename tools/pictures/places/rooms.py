"""Office/Kit: walls, floors, halls and furniture, and the table that makes the 320 room templates out of them."""
import os
from .things import *
from .book import add
from .office import *

K = 'Office/Kit/'
ROOM = ['Prac', 'Reco', 'Vera', 'act', 'write', 'comp']
TINT = dict(Prac='#FFC7DB', Reco='#C9BDF7', Vera='#FFD9A3', act='#B9E3D6', write='#C3DBFB', comp='#F6BFD0', Off='#F6D9EE')
ACC = dict(Prac='#FF8DBB', Reco='#8B6CFF', Vera='#FFAE4A', act='#3FBFA0', write='#5B9BF0', comp='#E4698F', Off='#B58CF5')


def wallpaper(style, c, w=RW, h=WALL):
    """Ten walls from bare plaster to gold mouldings."""

    def f(d):
        a, b = pale(c, 0.35), pale(c, 0.72)
        if style == 0:
            d.rect(0, 0, w, h, f'v {mix(a, "#D9D3E2", .55)} {mix(b, "#E9E4EE", .5)}')
            d.path(f'M{w*.14} 0l5 16l-7 12l6 14M{w*.8} {h}l-6 -18l7 -10', 'none', '#B9AFC8', 1.8)
            d.path(f'M{w*.6} 14h34v10h-34ZM{w*.66} 26h34v10h-34Z', '#E3B9A6', '#CDA08C', 1.2, 0.8)
        if style in (1, 2, 3, 4):
            wall(d, h, f'v {a} {b}', (None, 'thin', 'dots', 'stripes')[style - 1], 0.42, w=w)
        if style == 5:
            wall(d, h, f'v {a} {b}', 'hearts', 0.5, w=w)
        if style >= 6:
            d.rect(0, 0, w, h, f'v {a} {b}')
        if style in (6, 7):
            d.rect(0, h * 0.6, w, h * 0.4, 'v #FFFFFF #F3E9F8')
            d.boxes([(8 + i * (w - 10) / 6, h * 0.66, (w - 10) / 6 - 6, h * 0.25) for i in range(6)], 'none', dark(WHITE), 2)
            d.rect(0, h * 0.58, w, 6, '#FFFFFF', 3)
            if style == 7:
                d.path(' '.join(f'M{n(14 + i*w/7)} {n(12 + (i % 2)*16)}l6 8l-6 8l-6 -8Z' for i in range(7)), '#FFFFFF', op=0.6)
        if style >= 8:
            for i in range(4):
                x = 7 + i * (w - 10) / 4
                d.rect(x, 12, (w - 10) / 4 - 8, h - 34, '#FFFFFF@.4', 7, '#F2C968' if style == 9 else '#FFFFFF', 2.4)
            d.rect(0, 0, w, 7, 'd #FFF0B5 #FFCB57 #E99A35' if style == 9 else '#FFFFFF')
            d.dots([(12 + i * (w - 24) / 11, 10, 2.4) for i in range(12)], '#FFF6CF', op=0.95 if style == 9 else 0) if style == 9 else None
        d.rect(0, 0, w, 12, '#6A4A8A@.14')
        d.rect(0, 0, 5, h, '#6A4A8A@.07')
        d.rect(w - 5, 0, 5, h, '#6A4A8A@.07')
        d.rect(0, h - 9, w, 9, '#FFFFFF' if style else '#D9D0E2')
        d.rect(0, h - 2.5, w, 2.5, dark(WHITE, 1.4))

    return f


def flooring(style):
    def f(d):
        boards(d, style, 0, 0, RW, RH - WALL)
        d.rect(0, 0, RW, 9, '#6A4A8A@.1')

    return f


# ---- furniture of the six studios: four grades each, standing against the wall; the middle of the floor stays free --
F0 = WALL  # the line where wall and floor meet


def led(d, x, y, w, c):
    d.rect(x, y, w, 4, c, 2)
    d.rect(x, y - 3, w, 10, f'v {c}@0 {c}@.4 {c}@0')


def prac(g):
    def f(d):
        k = (70, 108, 150, 186)[g]
        x = RW / 2 - k / 2
        d.rect(x - 4, 22, k + 8, F0 - 36, 'd #FFF0B5 #FFCB57 #E99A35' if g == 3 else vert('#FFFFFF'), 5, line(WHITE), 1.4)
        d.rect(x, 26, k, F0 - 44, 'd #DDF1FF #BFE0F8:.5 #E9F7FF', 3)
        d.path(
            f'M{x + k*.16} {F0-18}L{x + k*.36} 26h{k*.1}L{x + k*.26} {F0-18}ZM{x + k*.54} {F0-18}L{x + k*.74} 26h{k*.05}L{x + k*.59} {F0-18}Z',
            '#FFFFFF',
            op=0.6,
        )
        d.lines([(x + k * i / (g + 1), 26, x + k * i / (g + 1), F0 - 18) for i in range(1, g + 1)], '#FFFFFF', 2.4)
        if g:
            d.path(f'M{x - 8} 96H{x + k + 8}' + ''.join(f'M{x + k*i/(g+1)} 96v6' for i in range(g + 2)), 'none', '#C98F5C', 4)
            d.path(f'M{x - 8} 95H{x + k + 8}', 'none', '#F2C89A', 2)
        d.part('speaker', 18, F0 + 18, 0.3 + 0.06 * g, a='#7C6FB0')
        if g > 1:
            d.part('speaker', RW - 18, F0 + 18, 0.3 + 0.06 * g, a='#7C6FB0')
        if g > 0:
            d.rect(RW - 60, F0 + 27, 46, 9, vert('#8FD3FF'), 4, line(SKY), 1.2)
            d.dot(RW - 14, F0 + 31, 6, vert('#8FD3FF'), line(SKY), 1.2)
        else:
            d.path(f'M20 {F0 + 28}h26l4 10h-34Z', '#D9B38C', line('#D9B38C'), 1.4)
        if g == 3:
            led(d, 8, 14, RW - 16, '#FF8DBB')
            d.dots([(22 + i * 29, 15, 3) for i in range(7)], '#FFF6CF')

    return f


def reco(g):
    def f(d):
        c = '#8B6CFF'
        if g:
            wall(d, 0, '#FFFFFF@0', None)
            [
                d.path(' '.join(f'M{8+i*16+o} {20+j*16}h15l-7.500 8Z' for i in range(2 + (g > 1)) for j in range(5)), '#A893E4', op=0.5)
                for o in (0, RW - 20 - 16 * (2 + (g > 1)))
            ]
        w = (80, 92, 104, 112)[g]
        x = RW / 2 - w / 2
        d.rect(x - 5, 26, w + 10, 66, vert('#FFFFFF'), 8, line(WHITE), 1.5)
        d.rect(x, 31, w, 56, 'v #B9A8F0 #DCCFF9', 5)
        d.boxes(
            [(x + 8 + i * (w - 12) / 6, 78 - (i * 13 % 22) - 8, 6, (i * 13 % 22) + 6) for i in range(6)],
            ('#FFFFFF', '#FFE2A8', '#FFB8DA', '#9FE7FF')[g],
            op=0.9,
        )
        d.path(f'M{x+8} 87L{x+30} 31h14L{x+22} 87Z', '#FFFFFF', op=0.25)
        d.part('micstand', 34, F0 + 30, 0.52, a=c)
        d.rect(30, F0 - 62, 9, 0.1, c)
        d.path(f'M{RW-74} {F0+34}L{RW-66} {F0-2}H{RW-12}L{RW-8} {F0+34}Z', vert('#7567B8' if g else '#A39BB8'), line('#6A5FA6'), 1.5)
        d.lines([(RW - 62 + i * 10, F0 + 4, RW - 65 + i * 10.6, F0 + 24) for i in range(5)], '#B9ADE8', 2)
        d.dots([(RW - 63 + i * 10.4, F0 + 9 + (i * 7) % 12, 2.8) for i in range(5)], '#FFD56B')
        if g:
            screen(d, RW - 62, F0 - 40, 40, 26, 'bars', r=3)
        if g > 1:
            d.part('headphones', 78, F0 + 2, 0.4)
            d.rect(RW / 2 - 26, 9, 52, 14, vert('#FF7DA6'), 6)
            d.rect(RW / 2 - 22, 12, 44, 8, '#FFF3F7', 3)
        if g == 3:
            led(d, 8, 6, RW - 16, '#9C8CFF')
            d.part('guitar', 58, F0 + 22, 0.42)

    return f


def vera(g):
    def f(d):
        s = ('#E9A98F', '#FF9E8F', '#FF8DAA', '#E4608C')[g]
        stagecurtain(d, 4, 8, 46, F0 - 10, s, 4, 1)
        stagecurtain(d, RW - 50, 8, 46, F0 - 10, s, 4, -1)
        valance(d, 2, 6, RW - 4, 22, s, 5)
        if g:
            d.dot(RW / 2, 58, 24 + 4 * g, '#FFFFFF@.6')
            d.poly(star(RW / 2, 59, 18 + 4 * g), vert('#FFD35C'), '#FFFFFF', 3)
        else:
            d.path(heart(RW / 2, 58, 30), '#FFFFFF', op=0.8)
        podium(d, 36, F0 + 34, 38, 34, ('#D9B38C', SKY, LILAC, '#FFC65C')[g], None)
        d.path(f'M28 {F0-8}q0 -9 9 -9q9 0 9 9Z', vert('#FF5C7E'), line('#FF5C7E'), 1.3)
        if g:
            podium(d, RW - 36, F0 + 34, 38, 34, (SKY, SKY, LILAC, '#FFC65C')[g], None)
            d.path(f'M{RW-45} {F0-8}q0 -9 9 -9q9 0 9 9Z', vert('#5B9BF0'), line('#5B9BF0'), 1.3)
        if g > 1:
            lights(d, 30, [60, RW - 60], length=90, s=0.55, op=0.45)
        if g == 3:
            d.dots([(20 + i * 25.5, 34, 2.8) for i in range(8)], '#FFF6CF')

    return f


def act(g):
    def f(d):
        d.rect(RW / 2 - 62, 18, 124, F0 - 26, ('#E6DDF0', 'v #BFE3FF #EAF6FF', 'v #C9B5F7 #FFD9D0', 'v #7F78D6 #F0B9E0')[g], 4, '#C99A62', 3)
        if g < 2:
            d.path(f'M{RW/2-60} {F0-10}v-24q30 -20 60 -4q30 -18 60 2v26Z', '#A9DDA8' if g else '#CFC6DA')
            d.part('cloud', RW / 2 - 20, 52, 0.5)
        else:
            skyline(d, F0 - 10, RW / 2 - 60, 120, 14, 50, ('#A893EC', '#E3C6F0'), g, '#FFF2C4', 0.9, (14, 24))
            d.dot(RW / 2 + 36, 38, 9, '#FFF6CF')
        d.path(f'M{RW/2-66} {F0+16}V{F0-38}M{RW/2+66} {F0+16}V{F0-38}', 'none', '#C99A62', 3.5)
        for i, (x, c) in enumerate(((20, '#FFE2A8'), (RW - 22, '#BFE3FF'))[: 1 + (g > 0)]):  # masks
            d.path(f'M{x-11} 40q11 -7 22 0q1 20 -11 26q-12 -6 -11 -26Z', vert(c), line(c), 1.5)
            d.path(f'M{x-6} 48q2 -3 5 0M{x+1} 48q2 -3 5 0' + (f'M{x-5} 55q5 5 10 0' if i == 0 else f'M{x-5} 59q5 -5 10 0'), 'none', line(c), 1.6)
        d.part('directorchair', 30, F0 + 44, 0.44, a='#3FBFA0')
        if g:
            d.part('clapper', RW - 30, F0 + 40, 0.44)
        if g > 1:
            d.part('softbox', RW - 20, F0 + 30, 0.46, flip=True)
        if g == 3:
            d.part('camera', 64, F0 + 62, 0.36)

    return f


def write(g):
    def f(d):
        h = (2, 3, 3, 3)[g]
        wd = (52, 58, 64, 66)[g]
        c = ('#D9B38C', '#E9C199', '#FFFFFF', '#F3DDB8')[g]
        for x in (8,) if g == 0 else (8, RW - 8 - wd):
            d.rect(x, F0 - 20 - h * 30, wd, h * 30 + 26, vert(c), 4, line(c), 1.8)
            for j in range(h):
                y = F0 - 16 - (j + 1) * 30 + 2
                d.rect(x + 4, y, wd - 8, 24, dark(c, 1.4), 2)
                r = random.Random(j + int(x))
                q = x + 6
                while q < x + wd - 12:
                    b = r.uniform(4, 8)
                    e = r.uniform(14, 21)
                    cc = r.choice(CANDY + ['#8B6CFF'])
                    d.rect(q, y + 24 - e, b, e, cc, 1)
                    q += b + 1
        x = RW / 2 + (14 if g == 0 else 0)
        d.rect(x - 34, 24, 68, 44, '#FFFFFF', 4, line('#C99A62'), 2.5)
        d.lines([(x - 26, 34 + i * 9, x + 24 - i * 7, 34 + i * 9) for i in range(4)], ACC['write'], 2.4, 0.7)
        note(d, x + 20, 56, 15, '#FF8DBB')
        c2 = ('#D9B38C', '#E9C199', '#FFFFFF', '#FFFFFF')[g]
        d.path(f'M{x-36} {F0+26}V{F0-6}M{x+36} {F0+26}V{F0-6}', 'none', line(c2), 5)
        d.rect(x - 42, F0 - 12, 84, 9, vert(c2), 4, line(c2), 1.5)
        d.path(f'M{x-20} {F0-12}l3 -8h18l3 8Z', '#FFFFFF', line(WHITE), 1.2)
        d.part('cup', x + 26, F0 - 12, 0.5, a=CORAL)
        d.path(f'M{x-32} {F0-12}v-14l8 -8', 'none', '#8F86C4', 2.4)
        d.path(f'M{x-30} {F0-36}l10 -4l4 9l-10 4Z', '#FFD56B', line('#FFD56B'), 1.2)
        if g > 1:
            d.part('plant', RW - 24, F0 + 36, 0.42)
        if g == 3:
            d.part('armchair', 30, F0 + 38, 0.46, a='#9CC5F7')

    return f


def comp(g):
    def f(d):
        x = 66
        if g < 2:
            d.part('keyboard', x, F0 + 30, 0.62, a='#FFFFFF', b=('#9C94B4', '#8B6CFF')[g])
        else:  # a grand piano
            c = '#FFFFFF' if g == 2 else '#5B5190'
            d.path(
                f'M{x-44} {F0-14}Q{x-46} {F0-44} {x-10} {F0-46}Q{x+10} {F0-48} {x+16} {F0-36}Q{x+24} {F0-24} {x+48} {F0-22}V{F0-10}H{x-44}Z',
                vert(c),
                line(c),
                1.8,
            )
            d.path(f'M{x-40} {F0-40}L{x-30} {F0-78}Q{x+14} {F0-84} {x+46} {F0-30}', vert(c), line(c), 1.8)
            d.rect(x - 46, F0 - 12, 96, 11, vert(c), 4, line(c), 1.5)
            d.rect(x - 40, F0 - 9, 84, 5, '#FFFFFF', 1)
            d.boxes([(x - 34 + i * 12, F0 - 9, 4, 3) for i in range(7)], '#4A4270')
            d.path(f'M{x-36} {F0}v30M{x+38} {F0}v30', 'none', line(c), 4.5)
        d.part('stool', x, F0 + 48, 0.42, a=('#D9B38C', PINK, '#FFC65C', '#FFC65C')[g])
        X_ = RW - 46
        d.path(f'M{X_-34} {F0+28}V{F0-4}M{X_+34} {F0+28}V{F0-4}', 'none', '#A89BC8', 4)
        d.rect(X_ - 40, F0 - 10, 80, 8, '#FFFFFF', 4, line(WHITE), 1.4)
        screen(d, X_ - 24, F0 - 44, 48, 28, 'bars' if g else 'waves', r=3)
        if g:
            d.part('speaker', X_ - 34, F0 - 10, 0.24)
            d.part('speaker', X_ + 34, F0 - 10, 0.24)
        d.rect(RW / 2 - 22, 22, 44, 34, '#FFFFFF', 3, line(WHITE), 1.6)
        d.path(' '.join(f'M{RW/2-17} {30+i*5}h34' for i in range(4)), 'none', '#CDB6DF', 1.2)
        note(d, RW / 2 - 6, 38, 12, '#FF8DBB')
        note(d, RW / 2 + 9, 36, 10, '#8B6CFF')
        if g > 1:
            d.part('guitar', 18, F0 + 36, 0.4)
            d.part('record', RW - 74, 40, 0.44)
            d.part('record', RW - 40, 40, 0.44, a='#D5DAEC')
        if g == 3:
            led(d, 8, 8, RW - 16, '#FF9ED2')

    return f


SETS = dict(Prac=prac, Reco=reco, Vera=vera, act=act, write=write, comp=comp)


# small things that tell one look from the next
def extra_(i):
    def f(d):
        [
            lambda: d.part('cactus', 20, 46, 0.7),
            lambda: picture(d, 20, 23, 34, 40, 'star', back=SKY),
            lambda: picture(d, 20, 23, 34, 40, 'hearts', back=PINK),
            lambda: d.part('clock', 20, 23, 0.8),
            lambda: d.part('plant', 20, 46, 0.32),
            lambda: d.part('record', 20, 23, 0.55),
            lambda: d.part('vase', 20, 46, 0.45),
            lambda: d.part('teddy', 20, 46, 0.53),
            lambda: d.part('balloons', 20, 46, 0.24),
            lambda: d.part('record', 20, 23, 0.55, a='#D5DAEC'),
        ][i]()

    return f


HANGING, STANDING = (1, 2, 3, 5, 9), (0, 4, 6, 7, 8)
EXTRA = ['cactus', 'star picture', 'heart picture', 'clock', 'little plant', 'gold record', 'flowers', 'teddy', 'balloons', 'silver record']

for s in range(10):
    for r in ROOM:
        add(f'{K}wall_{r}_{s}', wallpaper(s, TINT[r]), f'wall {s + 1} of 10 in the colour of the {r} room', (0, 0, RW, WALL), 'upper part of a room')
    add(f'{K}floor_{s}', flooring(s), f'floor {s + 1} of 10', (0, 0, RW, RH - WALL), 'lower part of a room')
    add(f'{K}extra_{s}', extra_(s), 'small thing: ' + EXTRA[s], (0, 0, 40, 48), 'on the wall or the floor')
for r in ROOM:
    for g in range(4):
        add(
            f'{K}set_{r}_{g}',
            SETS[r](g),
            f'furniture of the {r} room, grade {g + 1} of 4',
            (0, 0, RW, RH),
            'whole room; teacher at (-90, -250), idol at (90, -250) from its middle',
        )


# ---- the hall: floor, wall with windows, and furniture grades ------------------------------------------------------
# stage: where people sit on the floor between two lessons
NOOKS = {
    0: [(-110, -420)],
    1: [(-420, -200)],
    2: [],
    3: [(170, -300), (-210, -880)],
    4: [(-450, -560)],
    5: [(-440, -780)],
}


def lobby_rug(d, x, y, rx, ry, colour):
    """The agency's star is woven into it."""
    rug(d, x, y, rx, ry, colour)
    with d.g((x, y), rx / 100, sy=ry / 100):
        d.dot(0, 0, 58, WHITE, op=0.5)
        d.poly(star(0, 3, 46), '#FFD98A', WHITE, 4)
        for i in range(10):
            turn = math.tau * i / 10
            d.path(heart(72 * math.cos(turn), 72 * math.sin(turn), 13), CANDY[i % 2], op=0.9)


def nook(d, x, y, g):
    """A low table with two drinks between two cushions."""
    d.ell(x, y + 2, 66, 21, '#FFF6EC', pale(PINK, 0.3), 2, 0.85)
    for side, colour in ((-1, PINK), (1, (SKY, MINT, LILAC, LEMON)[g])):
        d.rect(x + side * 42 - 16, y - 9, 32, 18, vert(colour), 8, line(colour), 1.3)
        d.dot(x + side * 42, y - 1, 1.8, line(colour))
    top = ('#E9C199', WHITE, WHITE, '#FFD98A')[g]
    d.lines([(x - 14, y - 8, x - 16, y + 8), (x + 14, y - 8, x + 16, y + 8)], line(top), 3)
    d.ell(x, y - 9, 24, 9, vert(top), line(top), 1.4)
    d.part('cup', x - 9, y - 7, 0.42, a=CORAL)
    d.part('cup', x + 9, y - 9, 0.42, a=MINT)


def hall(k, g):
    def f(d):
        st = (1, 3, 5, 8)[g] if k else (1, 2, 3, 7)[g]
        c = TRIM[k]
        for r in HALL[k]:
            x, y, w, h = box(r)
            boards(d, st, x, y, w, h)
        if k == 5:
            wing(d)
        b = BACK[k]
        if b:
            x, y, w, h = X(b[0]), Y(b[3]), (b[1] - b[0]) / U, (b[3] - b[2]) / U
            with d.g((x, y)):
                wallpaper((1, 4, 6, 9)[g], pale(c, 0.25), w, h)(d)
                m = max(1, round(w / 150))
                ww = 74 if w > 160 else 60
                for i in range(m):
                    wx = w * (i + 0.5) / m - ww / 2
                    window(d, wx, 28, ww, h - 66, cross=(2, 2), seed=k * 3 + i, r=8, sill=False, sun=i == 0, view='day' if k != 5 else 'pink')
                    if g:
                        drapes(d, wx - 12, 22, ww + 24, h - 42, ('', PINK, LILAC, '#F2BF5C')[g])
                if g > 1:
                    fairy(d, 12, 0, w, 5, 7)
                else:
                    bunting(d, 11, 0, w, 9, max(5, round(w / 24)), size=12)
        elif g:
            x, y, w, h = box(HALL[k][0])
            d.rect(x, y, w, 10, '#6A4A8A@.12')
        for x, y, a, e in {
            0: [(-340, 30, 430, 170)],
            1: [(-120, 20, 300, 110), (260, -560, 170, 110)],
            2: [(60, 230, 300, 330)],
            3: [(0, 330, 310, 350)],
            4: [(-10, -330, 480, 230)],
            5: [(-10, -330, 480, 230)],
        }[k]:
            lobby_rug(d, X(x), Y(y), a / U, e / U, ('#D9C6F6', '#FAC3DA', '#CDB8FA', '#FFE3AE')[g])
        for x, y in NOOKS[k]:
            nook(d, X(x), Y(y), g)

    return f


# stage: the shelf's board; BuildingPlan.cs has the middle of the trophies, 80 above it
SHELF = {0: (-340, 600), 1: (265, 880), 2: (65, 1030), 3: (0, 1170), 4: (-10, -790), 5: (0, 620)}
# stage: where a small thing stands on the floor
CORNER = {0: (-620, 440), 1: (410, 770), 2: (410, 900), 3: (370, 1040), 4: (360, -65), 5: (310, 480)}


def hallset(k, g):
    """Furniture along the edges; the floor slots of the idols stay free."""
    P = {
        0: dict(desk=(-690, -440), sofa=(-40, 300)),
        1: dict(desk=(-450, 140), sofa=(245, -960)),
        2: dict(desk=(-160, -310), sofa=(250, -320)),
        3: dict(desk=(-220, -600), sofa=(215, -760)),
        4: dict(desk=(-440, -860), sofa=(425, -860)),
        5: dict(desk=(-10, 330), sofa=(425, -860)),
    }[k]
    c = TRIM[k]

    def f(d):
        x, y = X(P['sofa'][0]), Y(P['sofa'][1])
        if g == 3:
            d.part('floorlamp', x + 40, y - 6, 0.46)
        d.part('sofa', x, y, (0.5, 0.52, 0.55, 0.58)[g], a=('#D3C3B0', PINK, LILAC, '#E4608C')[g], b=('#FFFFFF', '#FFF3C9', '#FFF3C9', '#FFE3A6')[g])
        x, y = X(P['desk'][0]), Y(P['desk'][1])
        w = (64, 80, 96, 110)[g]
        d.ell(x, y, w * 0.56, 6, '#7A3D6A@.16')
        d.rect(x - w / 2, y - 34, w, 34, vert(('#D9B38C', '#FFFFFF', '#FFFFFF', '#FFF6E2')[g]), 7, line(c), 1.8)
        d.rect(x - w / 2 - 4, y - 39, w + 8, 9, vert(c), 4.5, line(c), 1.4)
        d.path(heart(x, y - 15, 15), c)
        if g:
            screen(d, x - 12, y - 64, 26, 17, 'hearts', r=3)
            d.path(f'M{x-4} {y-39}v-6h9v6Z', '#C9CDE3')
        if g > 1:
            d.part('vase', x + w * 0.36, y - 39, 0.36, a=PINK)
        # trophy shelf; where the hall has no wall it is a low cabinet
        x, y = X(SHELF[k][0]), Y(SHELF[k][1])
        w = 122 if k != 1 else 108
        w = 116 if k == 4 else w
        cc = ('#D9B38C', '#FFFFFF', '#FFFFFF', '#FFD98A')[g]
        if k == 4:
            d.ell(x, y + 30, w * 0.54, 5, '#7A3D6A@.16')
            d.rect(x - w / 2 + 4, y, w - 8, 30, vert(cc), 5, line(c), 1.6)
            d.lines([(x, y + 4, x, y + 26)], line(c), 1.3)
        else:
            d.path(f'M{x-w/2+14} {y+1}v8h8M{x+w/2-14} {y+1}v8h-8', 'none', line(c), 2.5)
        d.rect(x - w / 2, y - 8, w, 9, vert(cc), 4, line(c), 1.5)
        b = BACK[k]
        if b and k != 5:
            x0, x1, y0 = X(b[0]), X(b[1]), Y(b[2])
            d.part('plant', x0 + 30, y0 + 20, 0.5, c=c)

        if g and k in (4, 5):
            d.part('monstera', X(-550), Y(-130), 0.35)
            d.part('monstera', X(530), Y(-130), 0.35)

    return f


for k in range(6):
    for g in range(4):
        add(
            f'{K}hall_{k}_{g}', hall(k, g), f'floor, back wall and rugs of the hall of stage {k}, grade {g + 1} of 4', (0, 0, PW, PH), 'its middle lies at (0, 25) of office_bg'
        )
        add(
            f'{K}hallset_{k}_{g}',
            hallset(k, g),
            f'reception desk, seats, trophy shelf and plants of stage {k}, grade {g + 1} of 4',
            (0, 0, PW, PH),
            'same frame; the shelf is the child "trophy"',
        )


def layers(stage, room, v):
    """The layers of one template: path, x, y of the middle in office units."""
    if room == 'Off':
        g = (0, 0, 1, 1, 1, 2, 2, 2, 3, 3)[v - 1]
        out = [(f'{K}hall_{stage}_{g}', 0, 25), (f'{K}hallset_{stage}_{g}', 0, 25)]
        # one more thing on the floor tells each look from the one before, and one on the wall where there is room
        if stage in (0, 2, 3):
            x, y = SHELF[stage]
            out.append((f'{K}extra_{HANGING[v % 5]}', x, y - 100))
        out.append((f'{K}extra_{STANDING[(v + stage) % 5]}', *CORNER[stage]))
        return out
    a, b = ROOMS[stage][room]
    first = {'Prac': 0, 'Reco': 0, 'Vera': 1, 'act': 2, 'write': 3, 'comp': 4}[room]
    rank = (stage - first) * 10 + v - 1
    most = (5 - first) * 10 + 9
    wall_ = v - 1 if stage == first else max(min(9, 2 + (v - 1) * 8 // 10), 1)
    fl = min(9, (rank * 10) // (most + 1) + (v > 5))
    g = min(3, rank * 4 // (most + 1) + (v > 7) + (v > 3 and stage == first))
    cx, cy = a + 350, b + 360
    out = [(f'{K}wall_{room}_{wall_}', cx, b + 720 - 210), (f'{K}floor_{fl}', cx, b + 150), (f'{K}set_{room}_{g}', cx, cy)]
    # one small thing tells each look from the one before
    side = 1 if v % 2 else -1
    which = (v + stage + len(room)) % 5
    if (v // 2 + stage) % 2 and side in free_wall(room, g):
        return out + [(f'{K}extra_{HANGING[which]}', cx + side * 270, b + 560)]
    return out + [(f'{K}extra_{STANDING[which]}', cx + side * 285, b + 97)]


def free_wall(room, g):
    """The sides, -1 and 1, on which the furniture of this grade leaves room for a picture."""
    if room in ('Prac', 'comp') and g < 2:
        return (-1, 1)
    return (1,) if room == 'Reco' or room == 'write' and g == 0 else ()


def table():
    """rooms.tsv"""
    rows = ['template\tlayer\tx\ty']
    for k in range(6):
        for r in ['Off'] + list(ROOMS[k]):
            for v in range(1, 11):
                for p, x, y in layers(k, r, v):
                    rows.append(f'Office/Prefab/p_room{k}/{r}_{k}_{v}\t{p}\t{round(x)}\t{round(y)}')
    return '\n'.join(rows) + '\n'


def scene(k, v):
    """The whole office of one stage with idols, for the boards: lines in picture units."""
    out = [(f'Office/Images/office_bg_{k}', 0, 25)]
    for r in ['Off'] + list(ROOMS[k]):
        out += layers(k, r, v)
    return out
