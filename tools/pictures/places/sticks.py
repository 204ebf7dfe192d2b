"""Light sticks: six ready-made designs in ten colours, and the parts of the designer (one frame, laid over one another)."""
from .things import *
from .book import add

COLOUR = ['#FF8DBB', '#F4516C', '#FF9A4D', '#FFD23F', '#6FD07F', '#5FDCC0', '#74C4FF', '#5B7BF2', '#A67BF0', '#F4F2FF', '#F0B94A', '#5B5278']  # colour 1 to 12
NAME = ['pink', 'red', 'orange', 'yellow', 'green', 'mint', 'sky', 'blue', 'violet', 'white', 'gold', 'night']
LIGHT = ['globe', 'heart', 'star', 'diamond', 'moon', 'flower', 'cat', 'crown', 'bunny', 'drop', 'cloud', 'cube', 'microphone', 'butterfly', 'planet', 'clover']
STICK = ['round handle', 'handle with rings', 'slim wand']
DECO = ['ribbon', 'wings', 'little crown', 'hand strap', 'star and charm']
BOX = (0, -2, 72, 138)
CX, CY, R = 36, 40, 24  # the middle of the light, its size


def glow(d, c, r=34):
    d.dot(CX, CY, r, f'r {light(c)}@.85 {c}@.35:.55 {c}@0')


def glass(c):
    return f'd {mix(light(c), "#FFFFFF", .6)} {light(c)}:.4 {c} {dark(c, .8)}'


def shine(d):
    d.path(f'M{CX-12} {CY-2}Q{CX-12} {CY-12} {CX-3} {CY-14}', 'none', '#FFFFFF', 4, 0.85)


def lamp(d, k, c):
    e, g = line(c), glass(c)
    x, y, r = CX, CY, R
    glow(d, c)
    if k == 0:
        d.dot(x, y, r * 0.9, g, e, 2)
    if k == 1:
        d.path(heart(x, y + 1, 46), g, e, 2)
    if k == 2:
        d.poly(star(x, y + 2, r * 1.08), g, e, 2)
    if k == 3:
        d.poly([(x, y - r), (x + r * 0.82, y - 4), (x, y + r), (x - r * 0.82, y - 4)], g, e, 2)
        d.lines(
            [(x - r * 0.8, y - 4, x + r * 0.8, y - 4), (x, y - r, x - 7, y - 4), (x, y - r, x + 7, y - 4), (x - 7, y - 4, x, y + r), (x + 7, y - 4, x, y + r)],
            '#FFFFFF',
            1.4,
            0.7,
        )
    if k == 4:
        d.path(f'M{x+6} {y-r}A{r} {r} 0 1 0 {x+20} {y+14}A{r*.86} {r*.86} 0 0 1 {x+6} {y-r}Z', g, e, 2)
        d.poly(star(x + 11, y - 6, 7), '#FFFFFF', e, 1)
    if k == 5:
        d.dots([(x + 13 * math.cos(t), y + 13 * math.sin(t), 10.5) for t in [i * math.tau / 5 - 1.57 for i in range(5)]], g, e, 2)
        d.dot(x, y, 8, '#FFFFFF', e, 1.4)
    if k == 6:
        d.path(f'M{x-20} {y+4}L{x-21} {y-23}L{x-8} {y-14}H{x+8}L{x+21} {y-23}L{x+20} {y+4}Q{x+18} {y+20} {x} {y+20}Q{x-18} {y+20} {x-20} {y+4}Z', g, e, 2)
        d.dots([(x - 8, y, 2.6), (x + 8, y, 2.6)], e)
        d.path(f'M{x-3} {y+6}q3 3 6 0', 'none', e, 2)
    if k == 7:
        d.path(f'M{x-21} {y+17}L{x-24} {y-13}L{x-10} {y}L{x} {y-21}L{x+10} {y}L{x+24} {y-13}L{x+21} {y+17}Z', g, e, 2)
        d.dots([(x - 24, y - 14, 3), (x, y - 22, 3.4), (x + 24, y - 14, 3)], '#FFFFFF', e, 1.2)
        d.rect(x - 20, y + 10, 40, 5, '#FFFFFF', 2, op=0.8)
    if k == 8:
        d.path(f'M{x-8} {y-8}Q{x-20} {y-34} {x-10} {y-36}Q{x-1} {y-36} {x-2} {y-12}H{x+2}Q{x+1} {y-36} {x+10} {y-36}Q{x+20} {y-34} {x+8} {y-8}', g, e, 2)
        d.ell(x, y + 5, 20, 17, g, e, 2)
        d.dots([(x - 7, y + 3, 2.5), (x + 7, y + 3, 2.5)], e)
        d.path(f'M{x-3} {y+9}q3 3 6 0', 'none', e, 2)
    if k == 9:
        d.path(f'M{x} {y-r-3}Q{x+4} {y-10} {x+16} {y+2}Q{x+22} {y+22} {x} {y+23}Q{x-22} {y+22} {x-16} {y+2}Q{x-4} {y-10} {x} {y-r-3}Z', g, e, 2)
    if k == 10:
        d.path(f'M{x-18} {y+16}A12 12 0 0 1 {x-17} {y-6}A16 16 0 0 1 {x+12} {y-11}A13 13 0 0 1 {x+18} {y+16}Z', g, e, 2)
    if k == 11:
        d.path(f'M{x} {y-22}L{x+19} {y-12}V{y+11}L{x} {y+22}L{x-19} {y+11}V{y-12}Z', g, e, 2)
        d.path(f'M{x-19} {y-12}L{x} {y-2}L{x+19} {y-12}M{x} {y-2}V{y+22}', 'none', '#FFFFFF', 1.8, 0.8)
    if k == 12:
        d.rect(x - 15, y - 24, 30, 46, g, 15, e, 2)
        d.lines([(x - 13, y - 8, x + 13, y - 8), (x - 14, y, x + 14, y), (x - 13, y + 8, x + 13, y + 8)], '#FFFFFF', 2, 0.75)
    if k == 13:
        d.path(
            f'M{x} {y+2}Q{x-8} {y-24} {x-23} {y-18}Q{x-28} {y-2} {x-8} {y+4}Q{x-22} {y+10} {x-14} {y+20}Q{x-4} {y+20} {x} {y+6}Q{x+4} {y+20} {x+14} {y+20}Q{x+22} {y+10} {x+8} {y+4}Q{x+28} {y-2} {x+23} {y-18}Q{x+8} {y-24} {x} {y+2}Z',
            g,
            e,
            2,
        )
        d.path(f'M{x} {y-8}V{y+14}', 'none', '#FFFFFF', 3.4)
    if k == 14:
        d.dot(x, y, r * 0.72, g, e, 2)
        d.path(f'M{x-24} {y+9}Q{x-4} {y+12} {x+25} {y-11}', 'none', e, 6)
        d.path(f'M{x-24} {y+9}Q{x-4} {y+12} {x+25} {y-11}', 'none', '#FFFFFF', 3.2)
    if k == 15:
        [d.path(heart(x + a, y + b, 22), g, e, 1.8) for a, b in ((0, -12), (-12, 1), (12, 1), (0, 12))]
    shine(d)


def handle(d, k, c):
    e = line(c)
    x = CX
    t = CY + R - 2
    if k == 0:
        d.rect(x - 8, t, 16, 62, f'h {light(c)} #FFFFFF:.3 {c} {dark(c)}', 8, e, 2)
        d.rect(x - 12, t - 5, 24, 10, vert(c), 5, e, 1.8)
        d.dot(x, t + 20, 4, '#FFFFFF', e, 1.3)
    if k == 1:
        d.rect(x - 8, t, 16, 64, 'h #FFFFFF #F4F0FC:.4 #D5CBE8', 7, line(WHITE), 1.8)
        [d.rect(x - 9.5, t + q, 19, 6, vert(c), 3, e, 1.4) for q in (8, 28, 52)]
        d.path(f'M{x-13} {t+4}L{x-9} {t-7}H{x+9}L{x+13} {t+4}Z', vert(c), e, 1.8)
    if k == 2:
        d.rect(x - 4.5, t, 9, 60, f'h {light(c)} #FFFFFF:.3 {c} {dark(c)}', 4.5, e, 1.8)
        d.dot(x, t + 64, 7, vert(c), e, 1.8)
        d.dot(x, t, 7, vert(c), e, 1.8)


def deco(d, k, c):
    e = line(c)
    x = CX
    t = CY + R + 2
    if k == 0:
        d.path(f'M{x} {t}L{x-17} {t-10}V{t+9}ZM{x} {t}L{x+17} {t-10}V{t+9}Z', vert(c), e, 1.8)
        d.path(f'M{x-3} {t+3}L{x-12} {t+22}l7 -2l3 5l6 -22l6 22l3 -5l7 2L{x+3} {t+3}Z', vert(c), e, 1.6)
        d.dot(x, t, 4.5, light(c), e, 1.5)
    if k == 1:
        [
            d.path(
                f'M{x+s*7} {t+5}Q{x+s*14} {t-16} {x+s*33} {t-14}Q{x+s*34} {t-4} {x+s*27} {t-1}Q{x+s*27} {t+6} {x+s*20} {t+7}Q{x+s*15} {t+12} {x+s*7} {t+5}Z',
                f'v #FFFFFF {light(c)}',
                e,
                1.7,
            )
            for s in (-1, 1)
        ]
    if k == 2:
        y = CY - R - 4
        d.path(f'M{x-12} {y+7}L{x-14} {y-7}L{x-5} {y-1}L{x} {y-11}L{x+5} {y-1}L{x+14} {y-7}L{x+12} {y+7}Z', vert(c), e, 1.7)
        d.dots([(x - 14, y - 7, 2), (x, y - 11, 2.2), (x + 14, y - 7, 2)], '#FFFFFF', e, 1)
    if k == 3:
        d.path(f'M{x} {t+56}q-26 2 -24 -16t20 -10', 'none', e, 5)
        d.path(f'M{x} {t+56}q-26 2 -24 -16t20 -10', 'none', c, 2.6)
        d.path(heart(x - 24, t + 38, 12), vert(c), e, 1.4)
    if k == 4:
        d.path(f'M{x+7} {t+4}q14 2 14 16', 'none', e, 2)
        d.poly(star(x + 21, t + 28, 10), vert(c), e, 1.6)
        d.dot(x - 8, t + 6, 4, '#FFFFFF', e, 1.3)


def stock(s, c):
    def f(d):
        k = COLOUR[c - 1]
        e = line(k)
        hand = (0, 1, 2, 1, 0, 2)[s]
        white_ = '#FFFFFF'
        handle(d, hand, k if s not in (1, 4) else white_)
        if s == 3:
            glow(d, k, 34)
            d.rect(CX - 11, 8, 22, 62, glass(k), 11, e, 2)
            d.path(f'M{CX-4} 18V54', 'none', '#FFFFFF', 4, 0.85)
        else:
            lamp(d, (0, 1, 2, 0, 7, 5)[s], k)
        if s == 0:
            d.poly(star(CX, CY + 1, 11), '#FFFFFF', op=0.9)
        if s == 4:
            deco(d, 0, k)

    return f


DESIGN = ['globe with a star', 'heart', 'star wand', 'glow bar', 'crown with ribbon', 'flower wand']
for s in range(6):
    for c in range(1, 11):
        add(
            f'Light_Stick/lightstick_{s}_{c}', stock(s, c), f'light stick: {DESIGN[s]}, {NAME[c - 1]}', BOX, 'held at its handle, 30 units above the lower edge'
        )
for k in range(16):
    for c in range(12):
        add(
            f'Light_Stick/light_{k}_{c}',
            (lambda k, c: lambda d: lamp(d, k, COLOUR[c]))(k, c),
            f'designer light: {LIGHT[k]}, {NAME[c]}',
            BOX,
            'upper layer; all parts share one frame',
        )
for k in range(3):
    for c in range(12):
        add(f'Light_Stick/stick_{k}_{c}', (lambda k, c: lambda d: handle(d, k, COLOUR[c]))(k, c), f'designer stick: {STICK[k]}, {NAME[c]}', BOX, 'lower layer')
for k in range(5):
    for c in range(12):
        add(f'Light_Stick/deco_{k}_{c}', (lambda k, c: lambda d: deco(d, k, COLOUR[c]))(k, c), f'designer decoration: {DECO[k]}, {NAME[c]}', BOX, 'top layer')
