"""Things that vary by size and number: windows, curtains, floors, trusses, lights, screens, crowds, buildings.
Each takes the drawing first and then its place in picture units."""
import math, random
from .draw import *

PINK, LILAC, SKY, MINT, LEMON, CORAL, GRAPE, WHITE = '#FF9EC4', '#C9B0F5', '#9CD3FF', '#9BE7CB', '#FFDF8A', '#FFAE9B', '#8B6CFF', '#FFFFFF'
CANDY = [PINK, SKY, LEMON, LILAC, MINT, CORAL]


# ---- rooms --------------------------------------------------------------------------------------------------------
def wall(d, h, paint='v #F3DDF8 #FFE6F0:.55 #FFEFEA', pattern='stripes', op=0.28, tint='#FFFFFF', x=0, w=W, y=0):
    d.rect(x, y, w, h, paint)
    if pattern == 'stripes':
        d.boxes([(x + i, y, 30, h) for i in range(0, int(w), 60)], tint, op=op)
    if pattern == 'thin':
        d.boxes([(x + i, y, 4, h) for i in range(12, int(w), 36)], tint, op=op)
    if pattern == 'dots':
        d.dots([(x + i * 36 + (18 if j % 2 else 0), y + 20 + j * 32, 4.5) for j in range(int(h / 32)) for i in range(int(w / 36) + 1)], tint, op=op)
    if pattern == 'diamonds':
        d.path(
            ' '.join(f'M{x + i * 54 + (27 if j % 2 else 0)} {y + j * 40 + 6}l9 14l-9 14l-9 -14Z' for j in range(int(h / 40)) for i in range(int(w / 54) + 2)),
            tint,
            op=op,
        )
    if pattern == 'hearts':
        d.path(
            ' '.join(
                f'M{x + i * 60 + (30 if j % 2 else 0)} {y + j * 46 + 30}c-9 -7 -11 -11 -11 -15c0 -7 8 -8 11 -2c3 -6 11 -5 11 2c0 4 -2 8 -11 15Z'
                for j in range(int(h / 46))
                for i in range(int(w / 60) + 2)
            ),
            tint,
            op=op,
        )
    if pattern == 'panels':
        k = w / round(w / 108)
        for i in range(round(w / 108)):
            d.rect(x + i * k + 9, y + h * 0.08, k - 18, h * 0.86, 'none', 10, tint, 3, op)
    if pattern == 'planks':
        d.lines([(x + i, y, x + i, y + h) for i in range(0, int(w) + 1, 45)], tint, 3, op)
    if pattern == 'bricks':
        d.path(
            ' '.join(f'M{x} {y + j * 20}h{w}' for j in range(1, int(h / 20) + 1))
            + ' '
            + ' '.join(f'M{x + i * 44 + (22 if j % 2 else 0)} {y + j * 20}v20' for j in range(int(h / 20)) for i in range(int(w / 44) + 1)),
            'none',
            tint,
            2.5,
            op,
        )
    if pattern == 'tiles':
        d.lines([(x + i, y, x + i, y + h) for i in range(0, int(w) + 1, 36)] + [(x, y + j, x + w, y + j) for j in range(0, int(h) + 1, 36)], tint, 2.5, op)
    if pattern == 'foam':
        c = 36
        cells = [(x + i * c, y + j * c) for j in range(int(h / c)) for i in range(int(w / c))]
        d.path(' '.join(f'M{n(a)} {n(b)}h{c}l{-c/2} {c/2}Z' for a, b in cells), '#FFFFFF', op=0.4 * op)
        d.path(' '.join(f'M{n(a)} {n(b + c)}h{c}l{-c/2} {-c/2}Z' for a, b in cells), tint, op=0.5 * op)
        d.path(' '.join(f'M{n(a + c)} {n(b)}v{c}l{-c/2} {-c/2}Z' for a, b in cells), tint, op=0.25 * op)


def skirting(d, y, colour=WHITE, h=22, x=0, w=W):
    d.rect(x, y - h, w, h, light(colour))
    d.rect(x, y - 4, w, 5, dark(colour))


def floor(d, y, kind='wood', paint=None, mark=None, h=None, op=0.55, vx=270, x=0, w=W, spread=1.0):
    """A floor that runs towards the viewer; vx is where its lines meet."""
    h = h or H - y
    paint = (
        paint
        or {
            'wood': 'v #F2CDB4 #F9DCC5:.3 #FBE6D4',
            'stage': 'v #B9A4EC #D3C2F8:.4 #E4D8FC',
            'tiles': 'v #E8DCF6 #F6EFFC:.4 #FBF6FF',
            'check': 'v #F3E6FA #FBF3FF',
            'carpet': 'v #F6B3CC #FBC9DB',
            'asphalt': 'v #CFCBE4 #DEDAEE',
            'grass': 'v #A9E3A6 #C2EEB6:.4 #CFF2BF',
        }[kind]
    )
    mark = (
        mark
        or {'wood': '#E6B896', 'stage': '#9C84DA', 'tiles': '#D5C2EA', 'check': '#E9CFF3', 'carpet': '#EE9CBB', 'asphalt': '#BDB7D8', 'grass': '#8FD394'}[kind]
    )
    d.rect(x, y, w, h, paint)
    if kind in ('wood', 'stage', 'tiles', 'check'):
        rows, k = [0], 26 if kind != 'tiles' else 34
        while rows[-1] < h:
            rows.append(rows[-1] + k)
            k *= 1.29
        cols = range(-9, 10)
        step = 58

        def at(i, t):
            return vx + i * step * (1 + t / 370 * 1.55 * spread)

        if kind == 'check':
            sq = []
            for r in range(len(rows) - 1):
                for i in cols:
                    if (r + i) % 2:
                        a, b = rows[r], min(rows[r + 1], h)
                        if at(i + 1, b) < x or at(i, b) > x + w:
                            continue
                        sq.append(f'M{n(at(i, a))} {n(y + a)}L{n(at(i + 1, a))} {n(y + a)}L{n(at(i + 1, b))} {n(y + b)}L{n(at(i, b))} {n(y + b)}Z')
            d.path(' '.join(sq), mark, op=op)
        else:
            ls = [(at(i, 0), y, at(i, h), y + h) for i in cols if x - 600 < at(i, h) < x + w + 600] + [(x, y + r, x + w, y + r) for r in rows[1:] if r < h]
            with d.g(clip=f'M{x} {y}h{w}v{h}h{-w}Z') if x > 0 or w < W else _none(d):
                d.lines(ls, mark, 1.6, op)
    if kind == 'grass':
        r = random.Random(5)
        d.path(
            ' '.join(f'M{n(r.uniform(x, x + w))} {n(y + 12 + (h - 20) * r.random() ** 1.4)}l3 -8l3 8M'.rstrip('M') for _ in range(60)), 'none', mark, 2.2, 0.7
        )
    if kind == 'carpet':
        d.dots([(x + 20 + i * 50 + (25 if j % 2 else 0), y + 16 + j * 30, 3) for j in range(int(h / 30)) for i in range(int(w / 50))], mark, op=0.5)


@contextmanager
def _none(d):
    yield d


def beam(d, x0, x1, y, a=84, b=456, y2=800, op=0.5):
    """Light that falls through a window onto the floor."""
    d.poly([(x0, y), (x1, y), (b, y2), (a, y2)], f'v #FFFFFF@{op} #FFFFFF@0')


def rug(d, x, y, rx, ry, colour='#F1DAF9', edge=WHITE):
    d.ell(x, y + 6, rx, ry, dark(colour, 1.6), op=0.45)
    d.ell(x, y, rx, ry, f'r {pale(colour, .7)} {colour}:.75 {dark(colour, .8)}', edge, 5)
    d.ell(x, y, rx * 0.88, ry * 0.85, 'none', dark(colour), 3, extra=' stroke-dasharray="2 12" stroke-linecap="round"')


def pools(d, y0, y1, colours=(PINK, SKY, LEMON, WHITE), seed=1):
    """What the lamps of a stage throw on the floor before it: pools of colour, and stars that grow towards the viewer."""
    r = random.Random(seed)
    depth = y1 - y0
    for (x, far), colour in zip(((90, 0.25), (450, 0.3), (170, 0.72), (400, 0.78)), colours):
        d.ell(x, y0 + depth * far, 110 + 70 * far, 34 + 34 * far, f'r {colour}@.75 {colour}@.4:.55 {colour}@0')
    for row in range(4):
        far = (row + 0.6) / 4
        for x in range(30 + row % 2 * 55, W, 110):
            with d.g((x + r.uniform(-18, 18), y0 + depth * far + r.uniform(-12, 12)), sy=0.5):
                d.poly(star(0, 0, 11 + 13 * far, r.uniform(0, 72)), WHITE, op=0.4)


SKIES = {
    'day': 'v #8CCBFF #CFEBFF:.6 #FFE9F2',
    'dusk': 'v #A79BF0 #E5B5F0:.5 #FFD3C6:.85 #FFE7C9',
    'night': 'v #5A55A8 #8B7BD0:.55 #D9A9E6',
    'dawn': 'v #B4C6FF #E8D8FF:.5 #FFE3DA',
    'pink': 'v #F6C6F0 #FFDDE9:.6 #FFF0E4',
    'space': 'v #3B3478 #6A56B5:.6 #A77DD8',
}


def sky(d, kind='day', h=H, y=0, x=0, w=W, sun=None, clouds=0, stars=0, seed=1):
    d.rect(x, y, w, h, SKIES.get(kind, kind))
    r = random.Random(seed)
    if stars:
        d.dots([(r.uniform(x, x + w), r.uniform(y, y + h * 0.8), r.choice([1, 1.4, 2])) for _ in range(stars)], '#FFFFFF', op=0.75)
        for _ in range(stars // 12):
            sparkle(d, r.uniform(x + 10, x + w - 10), r.uniform(y + 10, y + h * 0.6), r.uniform(4, 8), '#FFF6D8')
    if sun:
        sx, sy, sr = sun
        c = '#FFF6CF' if kind in ('day', 'dawn', 'pink', 'dusk') else '#FFF3D6'
        d.dot(sx, sy, sr * 2.3, f'r {c}@.6 {c}@0')
        d.dot(sx, sy, sr, c)
        if kind in ('night', 'space'):
            d.dots(
                [(sx - sr * 0.3, sy - sr * 0.2, sr * 0.18), (sx + sr * 0.25, sy + sr * 0.3, sr * 0.24), (sx + sr * 0.3, sy - sr * 0.4, sr * 0.12)], '#F1D9B8'
            )
    for i in range(clouds):
        k = r.uniform(0.7, 1.5)
        d.part(
            'cloud',
            x + w * (i + r.uniform(0.2, 0.8)) / clouds,
            y + h * r.uniform(0.08, 0.5),
            k,
            a='#FFFFFF' if kind != 'night' else '#B9A6E8',
            op=0.9 if kind != 'night' else 0.6,
        )


def sparkle(d, x, y, r, colour='#FFFFFF', op=None):
    d.path(
        f'M{x} {y - r}Q{x + r * .12} {y - r * .12} {x + r} {y}Q{x + r * .12} {y + r * .12} {x} {y + r}Q{x - r * .12} {y + r * .12} {x - r} {y}Q{x - r * .12} {y - r * .12} {x} {y - r}Z',
        colour,
        op=op,
    )


def star(x, y, r, turn=-90):
    p = []
    for i in range(10):
        a = math.radians(turn + i * 36)
        k = r if i % 2 == 0 else r * 0.48
        p.append((x + k * math.cos(a), y + k * math.sin(a)))
    return p


def heart(x, y, s):
    """Path of a heart, s high, middle at x, y."""
    k = s / 22
    return f'M{n(x)} {n(y + 11 * k)}c{n(-9*k)} {n(-7*k)} {n(-11*k)} {n(-11*k)} {n(-11*k)} {n(-15*k)}c0 {n(-7*k)} {n(8*k)} {n(-8*k)} {n(11*k)} {n(-2*k)}c{n(3*k)} {n(-6*k)} {n(11*k)} {n(-5*k)} {n(11*k)} {n(2*k)}c0 {n(4*k)} {n(-2*k)} {n(8*k)} {n(-11*k)} {n(15*k)}Z'


def heartpoints(x, y, s, each=8):
    """Points along a heart, for bulbs."""
    k = s / 22
    cur = (0, 11)
    out = []
    for c in ((-9, 4, -11, 0, -11, -4), (-11, -11, -3, -12, 0, -6), (3, -12, 11, -11, 11, -4), (11, 0, 9, 4, 0, 11)):
        for i in range(each):
            t = (i + 0.5) / each
            u = 1 - t
            out.append(tuple((x, y)[j] + k * (u**3 * cur[j] + 3 * u * u * t * c[j] + 3 * u * t * t * c[2 + j] + t**3 * c[4 + j]) for j in (0, 1)))
        cur = c[4:]
    return out


def note(d, x, y, s, colour):
    d.path(f'M{x - s * .25} {y + s * .4}V{y - s * .45}L{x + s * .45} {y - s * .6}V{y + s * .25}', 'none', colour, s * 0.13)
    d.ell(x - s * 0.39, y + s * 0.42, s * 0.18, s * 0.14, colour)
    d.ell(x + s * 0.31, y + s * 0.27, s * 0.18, s * 0.14, colour)


def skyline(d, base, x=0, w=W, low=60, high=200, tones=('#B9B6F5', '#E4D8FB'), seed=2, lit='#FFFFFF', op=0.75, step=(34, 58)):
    """A far row of houses that stands on the line base."""
    r = random.Random(seed)
    cx = x - 6
    body, win = [], []
    while cx < x + w:
        bw, bh = r.uniform(*step), r.uniform(low, high)
        top = r.choice(['flat', 'flat', 'step', 'roof', 'mast'])
        if top == 'roof':
            body.append(f'M{n(cx)} {n(base)}v{n(-bh)}l{n(bw/2)} {n(-bw*.35)}l{n(bw/2)} {n(bw*.35)}v{n(bh)}Z')
        elif top == 'step':
            body.append(f'M{n(cx)} {n(base)}v{n(-bh)}h{n(bw*.55)}v{n(-bh*.14)}h{n(bw*.45)}v{n(bh*1.14)}Z')
        elif top == 'mast':
            body.append(f'M{n(cx)} {n(base)}v{n(-bh)}h{n(bw*.45)}v-18h3v18H{n(cx+bw)}v{n(bh)}Z')
        else:
            body.append(f'M{n(cx)} {n(base)}v{n(-bh)}h{n(bw)}v{n(bh)}Z')
        for j in range(int(bh / 16) - 1):
            for i in range(int(bw / 13)):
                if r.random() < 0.55:
                    win.append((cx + 6 + i * 13, base - bh + 10 + j * 16, 5, 7))
        cx += bw + r.choice([0, 0, 4])
    d.path(' '.join(body), f'v {tones[0]} {tones[1]}')
    d.boxes(win, lit, op=op)


def window(d, x, y, w, h, view='day', cross=(2, 2), frame=WHITE, r=15, sill=True, seed=3, sun=True):
    """A window: x, y is the upper left corner of the glass."""
    d.rect(x - 12, y - 12, w + 24, h + 24, light(frame), r + 9, dark(frame), 2)
    with d.g(clip=f'M{x + r} {y}h{w - 2*r}q{r} 0 {r} {r}v{h - 2*r}q0 {r} {-r} {r}h{-(w - 2*r)}q{-r} 0 {-r} {-r}v{-(h - 2*r)}q0 {-r} {r} {-r}Z'):
        night = view in ('night', 'space')
        d.rect(x, y, w, h, SKIES.get(view, SKIES['day']))
        if night:
            sky(d, view, h, y, x, w, stars=14, seed=seed)
        if sun:
            d.dot(x + w * 0.77, y + h * 0.2, w * 0.13, '#FFF6CF@.35')
            d.dot(x + w * 0.77, y + h * 0.2, w * 0.085, '#FFF6CF')
        if not night:
            d.part('cloud', x + w * 0.26, y + h * 0.36, w / 240, op=0.92)
            d.part('cloud', x + w * 0.62, y + h * 0.52, w / 300, op=0.92)
        tones = [('#7F78CC', '#B7A2E6'), ('#6C6CC4', '#A596DE')] if night else [('#B9B6F5', '#E4D8FB'), ('#9FB9F4', '#DDE6FF')]
        skyline(d, y + h, x, w, h * 0.2, h * 0.46, tones[0], seed, '#FFF2B8' if night else '#FFFFFF', 0.8, (w * 0.12, w * 0.2))
        skyline(d, y + h, x, w, h * 0.1, h * 0.3, tones[1], seed + 7, '#FFF2B8' if night else '#FFFFFF', 0.8, (w * 0.12, w * 0.2))
        d.path(f'M{x + w*.2} {y}h{w*.21}L{x + w*.1} {y+h}h{-w*.21}ZM{x + w*.46} {y}h{w*.08}L{x + w*.23} {y+h}h{-w*.08}Z', '#FFFFFF', op=0.2)
    cx, cy = cross
    d.lines(
        [(x + w * i / cx, y, x + w * i / cx, y + h) for i in range(1, cx)] + [(x, y + h * j / cy, x + w, y + h * j / cy) for j in range(1, cy)], light(frame), 8
    )
    if sill:
        d.rect(x - 22, y + h + 4, w + 44, 16, light(frame), 8)
        d.rect(x - 22, y + h + 14, w + 44, 6, dark(frame), 3)


def drapes(d, x, y, w, h, colour=LILAC, rod=True, part=0.2):
    """Curtains at both sides of a window that is w wide."""
    f = f'h {dark(colour)} {light(colour)}:.25 {colour}:.5 {light(colour)}:.75 {dark(colour)}'
    a = w * part
    for s in (1, -1):
        X = x if s == 1 else x + w
        d.path(
            f'M{X} {y}h{s*a}C{X + s*a} {y + h*.25} {X + s*a*.75} {y + h*.5} {X + s*a*.28} {y + h*.64}C{X + s*a*.3} {y + h*.78} {X + s*a*.36} {y + h*.9} {X + s*a*.44} {y + h}H{X - s*a*.2}C{X - s*a*.28} {y + h*.66} {X - s*a*.22} {y + h*.3} {X} {y}Z',
            f,
        )
        d.path(f'M{X + s*a*.02} {y + h*.62}q{s*10} 8 {s*18} 2', 'none', '#FFC95A', 5)
    if rod:
        d.rect(x - 14, y - 8, w + 28, 10, 'd #FFF0B5 #FFCB57 #E99A35', 5)
        d.dots([(x - 14, y - 3, 8), (x + w + 14, y - 3, 8)], 'd #FFF0B5 #FFCB57 #E99A35')


def stagecurtain(d, x, y, w, h, colour='#E4557F', folds=6, side=0, hem=True):
    """A hanging cloth; side 1 gathers it to the left, -1 to the right. Where it moves, more than three folds a second would flicker."""
    stops = ' '.join(f'{light(colour) if i % 2 else dark(colour)}:{i / (folds * 2):.3f}' for i in range(folds * 2 + 1))
    if side:
        X = x if side == 1 else x + w
        d.path(
            f'M{X} {y}h{side*w}C{X + side*w*.98} {y + h*.3} {X + side*w*.7} {y + h*.55} {X + side*w*.36} {y + h*.66}C{X + side*w*.5} {y + h*.8} {X + side*w*.56} {y + h*.92} {X + side*w*.58} {y + h}H{X}Z',
            'h ' + stops,
        )
        d.path(f'M{X} {y + h*.665}q{side*w*.2} {h*.03} {side*w*.38} -2', 'none', '#FFD56B', 8)
    else:
        d.path(f'M{x} {y}h{w}v{h}' + ''.join(f'q{-w/folds/2} {10} {-w/folds} 0' for _ in range(folds)) + 'Z', 'h ' + stops)
        if hem:
            d.path(f'M{x} {y + h - 8}' + ''.join(f'q{w/folds/2} 10 {w/folds} 0' for _ in range(folds)), 'none', '#FFD56B', 4, 0.9)


def valance(d, x, y, w, h, colour='#E4557F', n_=6, gold='#FFD56B'):
    k = w / n_
    for i in range(n_):
        X = x + i * k
        d.path(f'M{X} {y}h{k}v{h*.45}Q{X + k/2} {y + h*1.25} {X} {y + h*.45}Z', f'v {dark(colour)} {light(colour)}', dark(colour, 1.5), 1.5)
        d.path(f'M{X + 3} {y + h*.5}Q{X + k/2} {y + h*1.22} {X + k - 3} {y + h*.5}', 'none', gold, 3.5)


def fairy(d, y, x=0, w=W, sag=16, bulbs=9, cord='#C9A9E2', colours=('#FFFBE0',), seed=0):
    """A string of little lights."""
    spans = 4
    k = w / spans
    pts = []
    d.path(f'M{x} {y}' + ''.join(f'Q{x + k*(i+.5)} {y + sag*2} {x + k*(i+1)} {y}' for i in range(spans)), 'none', cord, 2)
    for i in range(bulbs):
        u = (i + 0.5) / bulbs * spans
        t = u % 1
        pts.append((x + u * k, y + 4 * sag * t * (1 - t)))
    for X, Y in pts:
        d.dot(X, Y + 3, 14, 'r #FFF3B8 #FFE38A@.8:.35 #FFE38A@0')
    for i, c in enumerate(colours):
        p = [q for j, q in enumerate(pts) if j % len(colours) == i]
        d.dots([(X, Y + 3, 4.5) for X, Y in p], c, '#FFC94A' if c == '#FFFBE0' else '#FFFFFF', 2)


def bunting(d, y, x=0, w=W, sag=24, flags=12, colours=CANDY, size=20, cord='#C9A9E2'):
    def p(t):
        return x + w * t, y + 4 * sag * t * (1 - t)

    d.path(f'M{x} {y}Q{x + w/2} {y + 2*sag} {x + w} {y}', 'none', cord, 2.5)
    for i, c in enumerate(colours):
        f = []
        for j in range(i, flags, len(colours)):
            a, b = p((j + 0.14) / flags), p((j + 0.86) / flags)
            m = ((a[0] + b[0]) / 2, (a[1] + b[1]) / 2 + size)
            f.append(f'M{n(a[0])} {n(a[1])}L{n(b[0])} {n(b[1])}L{n(m[0])} {n(m[1])}Z')
        if f:
            d.path(' '.join(f), c, dark(c), 1.5)


def shelf(d, x, y, w, colour=WHITE):
    d.rect(x, y, w, 11, light(colour), 5.5)
    d.rect(x, y + 7, w, 4, dark(colour), 2)


def picture(d, x, y, w, h, scene='hearts', frame=WHITE, back=PINK):
    """A framed poster; x, y is its middle."""
    d.rect(x - w / 2 + 3, y - h / 2 + 5, w, h, '#7A3D6A@.12', 9)
    d.rect(x - w / 2, y - h / 2, w, h, light(frame), 9, line(frame), 2)
    a, b, k, v = x - w / 2 + 6, y - h / 2 + 6, w - 12, h - 12
    d.rect(a, b, k, v, f'd {light(back)} {dark(back)}', 5)
    m = min(k, v)
    if scene == 'hearts':
        d.path(heart(x, y, m * 0.55), '#FFFFFF', op=0.9)
    if scene == 'star':
        d.poly(star(x, y, m * 0.36), '#FFF3C0')
    if scene == 'note':
        note(d, x, y, m * 0.5, '#FFFFFF')
    if scene == 'mic':
        d.path(f'M{x - m*.05} {y}L{x - m*.16} {y + m*.34}', 'none', '#FFFFFF', m * 0.1)
        d.dot(x + m * 0.06, y - m * 0.16, m * 0.17, '#FFFFFF')
    if scene == 'idol':  # a figure against the light
        d.dot(x, y - v * 0.08, m * 0.36, '#FFFFFF@.35')
        d.path(f'M{x - m*.3} {b + v}q0 {-v*.3} {m*.3} {-v*.32}q{m*.3} {v*.02} {m*.3} {v*.32}Z', '#FFFFFF@.9')
        d.dot(x, y - v * 0.04, m * 0.19, '#FFFFFF@.9')
    if scene == 'stripes':
        d.path(f'M{a} {b + v*.7}L{a + k*.7} {b}h{k*.3}L{a} {b + v}Z', '#FFFFFF', op=0.5)


# ---- stages -------------------------------------------------------------------------------------------------------
def truss(d, x, y, w, h=20, colour='#A79FD0', upright=False):
    """A lattice girder."""
    if upright:
        with d.g((x, y), turn=90):
            truss(d, 0, -h, w, h, colour)
        return
    k = w / max(2, round(w / h / 1.1))
    m = round(w / k)
    d.path(f'M{x} {y + h}' + ''.join(f'L{x + k*(i + .5)} {y}L{x + k*(i+1)} {y + h}' for i in range(m)), 'none', light(colour), 2.5)
    d.rect(x, y - 2.5, w, 5, colour, 2.5)
    d.rect(x, y + h - 2.5, w, 5, dark(colour), 2.5)


def spot(d, x, y, aim=0, colour='#FFF0B8', length=260, spread=13, lamp='#6A6194', op=0.5, s=1):
    """A hanging light; aim in degrees, 0 straight down, + to the right."""
    with d.g((x, y), s, turn=-aim):
        t = math.tan(math.radians(spread))
        d.path(f'M-8 14L{n(-8 - length*t)} {length}H{n(8 + length*t)}L8 14Z', f'v {colour}@{op} {colour}@0')
        d.path('M-4 -14V-4M-13 -4V6M13 -4V6M-13 -4H13', 'none', dark(lamp), 3)
        d.path('M-9 -6H9L12 14H-12Z', f'h {light(lamp)} {lamp} {dark(lamp)}', line(lamp), 1.5)
        d.ell(0, 14, 12, 4, light(colour))


def lights(d, y, xs, colours=(PINK, SKY, '#FFF0B8', LILAC), aims=None, length=300, spread=12, op=0.42, s=1, lamp='#6A6194'):
    for i, x in enumerate(xs):
        spot(d, x, y, aims[i] if aims else (270 - x) / 9, colours[i % len(colours)], length, spread, lamp, op, s)


def screen(d, x, y, w, h, show='waves', frame='#5B5190', a='#9C8CFF', b='#FF9ED2', r=10, seed=4, bars='#FFFFFF', soft=0):
    """A big lit screen; soft 0..1 makes the picture paler, so that figures before it stand out."""
    a, b = pale(a, soft), pale(b, soft)
    d.rect(x - 7, y - 7, w + 14, h + 14, vert(frame), r + 6, dark(frame, 1.5), 2)
    q = random.Random(seed)
    with d.g(clip=f'M{x + r} {y}h{w-2*r}q{r} 0 {r} {r}v{h-2*r}q0 {r} {-r} {r}h{-(w-2*r)}q{-r} 0 {-r} {-r}v{-(h-2*r)}q0 {-r} {r} {-r}Z'):
        d.rect(x, y, w, h, f'd {a} {mix(a, b)} {b}')
        if show == 'waves':
            for i in range(4):
                Y = y + h * (0.35 + i * 0.17)
                d.path(f'M{x} {Y}' + ''.join(f'q{w/16} {(-1)**j * h*.13} {w/8} 0' for j in range(8)) + f'V{y+h}H{x}Z', '#FFFFFF', op=0.16)
        if show == 'bars':
            m = int(w / 20)
            d.boxes([(x + 8 + i * (w - 10) / m, y + h * 0.8 - (k := h * q.uniform(0.12, 0.55)), 9, k) for i in range(m)], bars, op=0.75)
            d.rect(x + 8, y + h * 0.84, w - 16, 4, bars, 2, op=0.6)
        if show == 'hearts':
            d.path(' '.join(heart(x + w * q.random(), y + h * q.random(), q.uniform(0.1, 0.28) * h) for _ in range(9)), '#FFFFFF', op=0.38)
        if show == 'stars':
            for _ in range(10):
                d.poly(star(x + w * q.random(), y + h * q.random(), q.uniform(0.05, 0.14) * h, q.uniform(0, 72)), '#FFFFFF', op=0.42)
        if show == 'rays':
            d.path(
                ' '.join(
                    f'M{n(x+w/2)} {n(y+h*.62)}L{n(x+w/2 + 900*math.cos(t))} {n(y+h*.62 + 900*math.sin(t))}L{n(x+w/2 + 900*math.cos(t+.13))} {n(y+h*.62 + 900*math.sin(t+.13))}Z'
                    for t in [i * math.tau / 24 for i in range(24)]
                ),
                '#FFFFFF',
                op=0.22,
            )
        if show == 'rings':
            for k in (0.2, 0.42, 0.66, 0.95):
                d.dot(x + w / 2, y + h * 0.6, w * k * 0.6, 'none', '#FFFFFF', 9, 0.3)
        d.path(f'M{x} {y}h{w*.5}L{x + w*.1} {y + h}h{-w*.1}Z', '#FFFFFF', op=0.1)


def platform(d, y, h=40, x=0, w=W, top='#CDBBF7', side='#8F7BD6', depth=30, bulbs=True, inset=26, glow='#FFF3C0'):
    """A stage: its floor from y - depth to y, its front from y to y + h."""
    d.poly([(x + inset, y - depth), (x + w - inset, y - depth), (x + w, y), (x, y)], f'v {dark(top, .5)} {light(top)}')
    d.rect(x, y, w, h, vert(side))
    d.rect(x, y, w, 6, light(top))
    d.rect(x, y + h - 5, w, 5, dark(side, 1.5), op=0.6)
    if bulbs:
        k = w / round(w / 30)
        p = [(x + k * (i + 0.5), y + h * 0.55, 4.5) for i in range(round(w / 30))]
        d.dots([(a, b, 9) for a, b, _ in p], glow, op=0.3)
        d.dots(p, light(glow))


def riser(d, x, y, w, h, depth=16, top='#E7DCFD', side='#A892E8', trim='#FFFFFF'):
    """A box to stand on: middle of its front lower edge at x, y."""
    d.ell(x, y, w * 0.54, 8, '#3C2A66@.18')
    d.path(f'M{x - w/2} {y - h}l{depth*.7} {-depth}h{w - depth*1.4}l{depth*.7} {depth}Z', f'v {dark(top, .5)} {light(top)}', line(top), 1.5)
    d.rect(x - w / 2, y - h, w, h, vert(side), 3, line(side), 1.5)
    d.rect(x - w / 2 + 4, y - h + 4, w - 8, 4, trim, 2, op=0.75)


def stairs(d, x, y, w, steps=4, rise=14, top='#E7DCFD', side='#A892E8', narrow=10):
    """Steps that lead up and away; x, y is the middle of the lowest front edge."""
    for i in range(steps):
        k = w - narrow * i
        Y = y - rise * i
        d.rect(x - k / 2, Y - rise, k, rise, vert(side))
        d.rect(x - k / 2, Y - rise, k, 4.5, light(top))


def crowd(d, y, size=15, rows=1, x=0, w=W, tone='#8E7CC8', sticks=0.5, colours=(PINK, SKY, LEMON, MINT), seed=6, op=None, gap=1.75, up=1.0):
    """Far people from behind: heads, shoulders and light sticks. y is the line of their heads."""
    r = random.Random(seed)
    for row in range(rows):
        s = size * (1 + 0.16 * row)
        Y = y + row * size * 1.35
        heads, bodies, arms, glow, tips = [], [], [], {}, {}
        m = int(w / (s * gap)) + 2
        for i in range(m):
            X = x + (i + (row % 2) * 0.5) * s * gap - s * 0.5 + r.uniform(-0.2, 0.2) * s
            Z = Y + r.uniform(-0.25, 0.25) * s
            heads.append((X, Z, s * 0.52))
            bodies.append(
                f'M{n(X - s*.85)} {n(Z + s*1.9)}Q{n(X - s*.8)} {n(Z + s*.55)} {n(X)} {n(Z + s*.5)}Q{n(X + s*.8)} {n(Z + s*.55)} {n(X + s*.85)} {n(Z + s*1.9)}Z'
            )
            if r.random() < sticks:
                c = r.choice(colours)
                a = r.uniform(-0.5, 0.5)
                hx, hy = X + s * 0.75, Z - s * 0.35 * up
                arms.append((X + s * 0.5, Z + s * 0.9, hx, hy))
                tx, ty = hx + a * s * 0.6, hy - s * 0.95
                arms.append((hx, hy, tx, ty))
                glow.setdefault(c, []).append((tx, ty, s * 0.62))
                tips.setdefault(c, []).append((tx, ty, s * 0.24))
        t = tone if rows == 1 else mix(tone, dark(tone, 1.3), row / (rows - 1))
        d.lines(arms, t, s * 0.22, op)
        for c in glow:
            d.dots(glow[c], f'{c}@.4')
            d.dots(tips[c], light(c))
        d.path(' '.join(bodies), t, op=op)
        d.dots(heads, t, op=op)


def confetti(d, x=0, y=0, w=W, h=400, count=50, colours=CANDY, seed=8, size=7):
    r = random.Random(seed)
    for i, c in enumerate(colours):
        d.path(
            ' '.join(
                f'M{n(r.uniform(x, x+w))} {n(r.uniform(y, y+h))}l{n(r.uniform(.5, 1) * size)} {n(r.uniform(-.5, .5) * size)}l{n(r.uniform(-.4, .4) * size)} {n(r.uniform(.5, 1) * size)}l{n(-r.uniform(.5, 1) * size)} {n(r.uniform(-.3, .3) * size)}Z'
                for _ in range(count // len(colours))
            ),
            c,
            op=0.9,
        )


GLYPH = {
    'A': 'M0 10L4 0L8 10M1.6 6.4H6.4',
    'B': 'M0 0V10H4Q8 10 8 7.400Q8 5 4 5H0M4 5Q7.400 5 7.400 2.500Q7.400 0 4 0H0',
    'C': 'M8 1.600Q6.600 0 4.400 0Q0 0 0 5Q0 10 4.400 10Q6.600 10 8 8.400',
    'D': 'M0 0V10H3.400Q8 10 8 5Q8 0 3.400 0Z',
    'E': 'M7 0H0V10H7M0 5H6',
    'F': 'M7 0H0V10M0 5H6',
    'G': 'M8 1.600Q6.600 0 4.400 0Q0 0 0 5Q0 10 4.400 10Q8 10 8 5.600H4.600',
    'H': 'M0 0V10M8 0V10M0 5H8',
    'I': 'M0 0V10',
    'J': 'M6 0V7Q6 10 3 10Q0 10 0 7.400',
    'K': 'M0 0V10M7.400 0L0 6M2.600 4.200L7.600 10',
    'L': 'M0 0V10H6.600',
    'M': 'M0 10V0L4.500 6L9 0V10',
    'N': 'M0 10V0L8 10V0',
    'O': 'M4.500 0Q9 0 9 5Q9 10 4.500 10Q0 10 0 5Q0 0 4.500 0Z',
    'P': 'M0 10V0H4Q8 0 8 3Q8 6 4 6H0',
    'Q': 'M4.500 0Q9 0 9 5Q9 10 4.500 10Q0 10 0 5Q0 0 4.500 0ZM5.800 7L9 10.400',
    'R': 'M0 10V0H4Q8 0 8 2.800Q8 5.600 4 5.600H0M4 5.600L8 10',
    'S': 'M7.400 1.600Q6 0 3.800 0Q.4 0 .4 2.600Q.4 4.600 4 5Q8 5.400 8 7.500Q8 10 4 10Q1.400 10 0 8.200',
    'T': 'M0 0H8M4 0V10',
    'U': 'M0 0V6Q0 10 4 10Q8 10 8 6V0',
    'V': 'M0 0L4 10L8 0',
    'W': 'M0 0L2.800 10L5.600 1.600L8.400 10L11.200 0',
    'X': 'M0 0L8 10M8 0L0 10',
    'Y': 'M0 0L4 5L8 0M4 5V10',
    'Z': 'M0 0H8L0 10H8',
    '1': 'M0 2L3 0V10',
    '2': 'M0 2.600Q.4 0 3.800 0Q7.400 0 7.400 2.800Q7.400 5 0 10H7.800',
    '3': 'M0 1.400Q1.400 0 3.800 0Q7 0 7 2.500Q7 4.800 3.400 4.800Q7.600 4.800 7.600 7.400Q7.600 10 3.800 10Q1.200 10 0 8.400',
    '0': 'M4 0Q8 0 8 5Q8 10 4 10Q0 10 0 5Q0 0 4 0Z',
    '!': 'M0 0V6.500M0 9.800V10',
    '-': 'M0 5H5',
    ' ': '',
}


def _wide(ch):
    return {'I': 0, 'M': 9, 'W': 11.2, 'O': 9, 'Q': 9, 'G': 8, 'E': 7, 'F': 7, 'L': 6.6, 'J': 6, '1': 3, '!': 0, ' ': 4, '-': 5}.get(ch, 8)


def word(d, text, x, y, h, colour=WHITE, glow=None, bold=0.19, centre=True):
    """Capital letters drawn as round lines, for a sign that every language shares."""
    k = h / 10
    gap = 3.6
    total = sum(_wide(c) + gap for c in text) - gap
    X = x - total * k / 2 if centre else x
    path = ''
    for ch in text:
        path += ' ' + re.sub(r'([A-Z])([^A-Z]*)', lambda m: _move(m, X, y, k), GLYPH[ch])
        X += (_wide(ch) + gap) * k
    if glow:
        d.path(path, 'none', glow, h * bold * 2.6, 0.35)
    d.path(path, 'none', colour, h * bold)


def _move(m, X, Y, k):
    c, v = m.group(1), [float(t) for t in m.group(2).split()]
    if c == 'H':
        return f'H{n(X + v[0]*k)}'
    if c == 'V':
        return f'V{n(Y + v[0]*k)}'
    return c + ' '.join(n((X if i % 2 == 0 else Y) + t * k) for i, t in enumerate(v))


# ---- outside ------------------------------------------------------------------------------------------------------
def house(d, x, y, w, h, colour='#F7C9DC', floors=None, cols=None, roof='flat', shop=None, lit=0.25, seed=1, trim=WHITE, glass='#BFE3FF', awning=None, op=None):
    """A house front: x is its middle, y the ground."""
    r = random.Random(seed)
    X = x - w / 2
    e = line(colour)
    if roof == 'gable':
        d.path(f'M{X - 8} {y - h}L{x} {y - h - w*.32}L{X + w + 8} {y - h}Z', vert('#E58AA8' if colour != '#E58AA8' else '#B58CF5'), e, 2)
    if roof == 'dome':
        d.path(f'M{X + w*.1} {y - h}q0 {-w*.4} {w*.4} {-w*.4}q{w*.4} 0 {w*.4} {w*.4}Z', vert('#9CC5F7'), e, 2)
    d.rect(X, y - h, w, h, vert(colour, 0.7), 4 if roof != 'gable' else 0, e, 2)
    if roof == 'flat':
        d.rect(X - 6, y - h - 6, w + 12, 14, light(trim), 5, e, 2)
    if roof == 'round':
        d.path(f'M{X} {y - h + 8}v-8q0 {-w*.2} {w/2} {-w*.2}q{w/2} 0 {w/2} {w*.2}v8Z', vert(colour), e, 2)
    base = h * 0.0 if not shop else min(86, h * 0.42)
    floors = floors or max(1, round((h - base - 16) / 46))
    cols = cols or max(1, round(w / 42))
    fh = (h - base - 14) / floors
    cw = w / cols
    a, b, c = [], [], []
    for j in range(floors):
        for i in range(cols):
            q = (X + cw * i + cw * 0.22, y - h + 14 + fh * j + fh * 0.14, cw * 0.56, fh * 0.64)
            (b if r.random() < lit else a).append(q)
    d.boxes(a + b, light(trim), light(trim), 5)
    if a:
        d.boxes(a, f'v {dark(glass, .5)} {light(glass)}')
    if b:
        d.boxes(b, 'v #FFE9A8 #FFF6D6')
    d.path(
        ' '.join(f'M{n(q[0] + q[2]*.2)} {n(q[1] + q[3])}L{n(q[0] + q[2]*.62)} {n(q[1])}h{n(q[2]*.22)}L{n(q[0] + q[2]*.42)} {n(q[1] + q[3])}Z' for q in a + b),
        '#FFFFFF',
        op=0.35,
    )
    if shop:
        shopfront(d, x, y, w * 0.92, base * 0.92, awning or shop)


def awning(d, x, y, w, h=20, colour=PINK, stripes=None, drop=8):
    """A striped sunblind; x is its middle, y its upper edge."""
    m = stripes or max(3, round(w / 18) | 1)
    k = w / m
    X = x - w / 2
    e = line(colour)

    def band(i):
        return f'M{n(X + k*i + 3 * (1 - 2*i/m))} {n(y)}L{n(X + k*i)} {n(y + h)}q{n(k/2)} {drop*2} {n(k)} 0L{n(X + k*(i+1) + 3 * (1 - 2*(i+1)/m))} {n(y)}Z'

    d.path(' '.join(band(i) for i in range(0, m, 2)), vert(colour), e, 1.5)
    d.path(' '.join(band(i) for i in range(1, m, 2)), 'v #FFFFFF #F0E6F8', e, 1.5)


def shopfront(d, x, y, w, h, colour=PINK, glass='v #CDEBFF #F1FAFF', door=True, goods=True):
    X = x - w / 2
    d.rect(X, y - h, w, h, 'v #FFFFFF #F3E7F8', 5, line(colour), 2)
    dw = w * 0.28 if door else 0
    d.rect(X + 7, y - h + 22, w - 14 - dw, h - 34, glass, 4, line(WHITE), 2)
    if goods:
        r = random.Random(int(w))
        k = 15
        m = int((w - 20 - dw) / k)
        for i in range(m):
            c = r.choice(CANDY)
            hh = r.uniform(10, 20)
            d.rect(X + 12 + i * k, y - 13 - hh, 11, hh, vert(c), 3)
    if door:
        d.rect(X + w - dw - 2, y - h + 24, dw - 6, h - 24, 'v #CDEBFF #F1FAFF', 4, line(colour), 2)
        d.dot(X + w - dw + 5, y - h * 0.38, 2.6, '#FFC65C')
    awning(d, x, y - h, w + 10, 20, colour)


def tent(d, x, y, w, h, colour=PINK, counter=True):
    """A market tent; x is its middle, y the ground."""
    d.ell(x, y, w * 0.56, 8, '#5A3D6A@.15')
    d.lines([(x - w / 2 + 6, y - h * 0.62, x - w / 2 + 6, y), (x + w / 2 - 6, y - h * 0.62, x + w / 2 - 6, y)], '#D9C3EC', 5)
    if counter:
        d.rect(x - w / 2 + 2, y - h * 0.32, w - 4, h * 0.32, vert(colour), 5, line(colour), 2)
        d.rect(x - w / 2 - 3, y - h * 0.36, w + 6, 10, '#FFFFFF', 5, line(WHITE), 2)
    d.path(f'M{x - w/2 - 6} {y - h*.62}L{x} {y - h}L{x + w/2 + 6} {y - h*.62}Z', vert(colour), line(colour), 2)
    d.path(f'M{x - w*.18} {y - h*.62}L{x} {y - h}L{x + w*.18} {y - h*.62}Z', '#FFFFFF', op=0.8)
    awning(d, x, y - h * 0.64, w + 12, 8, colour, drop=6)


def podium(d, x, y, w=90, h=84, colour='#B79DF2', emblem='star'):
    """A speaker's desk."""
    d.ell(x, y, w * 0.6, 8, '#3C2A66@.18')
    d.path(f'M{x - w*.42} {y - h}H{x + w*.42}L{x + w*.34} {y}H{x - w*.34}Z', vert(colour), line(colour), 2)
    d.rect(x - w / 2, y - h - 9, w, 13, vert(light(colour)), 6, line(colour), 2)
    if emblem == 'star':
        d.poly(star(x, y - h * 0.5, 16), '#FFE08A', '#FFFFFF', 2)
    if emblem == 'heart':
        d.path(heart(x, y - h * 0.5, 28), '#FFFFFF')
    if emblem == 'note':
        note(d, x, y - h * 0.5, 30, '#FFFFFF')


def table(d, x, y, w, h, cloth='#FFFFFF', trim=PINK, top=16, folds=True, emblem=None):
    """A long table with a cloth to the ground: middle of its lower front edge at x, y."""
    d.ell(x, y, w * 0.53, 10, '#7A3D6A@.16')
    X = x - w / 2
    d.path(
        f'M{X + 4} {y - h}H{X + w - 4}L{X + w} {y - 4}' + ''.join(f'q{-w/m/2} 7 {-w/m} 0' for m in [max(4, round(w / 38))] for _ in range(m)) + 'Z',
        vert(cloth),
        line(cloth),
        2,
    )
    if folds and w > 150:
        d.path(' '.join(f'M{n(X + w*(i + .5)/12)} {n(y - h + 26)}q{3 if i % 2 else -3} {n(h*.3)} 0 {n(h*.6)}' for i in range(12)), 'none', dark(cloth), 3, 0.7)
    if trim:
        d.path(
            f'M{X} {y - h + 4}H{X + w}v12' + ''.join(f'q{-w/m/2} 14 {-w/m} 0' for m in [max(4, round(w / 22))] for _ in range(m)) + 'Z',
            vert(trim),
            line(trim),
            1.5,
        )
    d.path(
        f'M{X - 4} {y - h + 5}L{X + 10} {y - h - top}H{X + w - 10}L{X + w + 4} {y - h + 5}Q{X + w + 4} {y - h + 10} {X + w - 2} {y - h + 10}H{X + 2}Q{X - 4} {y - h + 10} {X - 4} {y - h + 5}Z',
        f'v {dark(cloth, .6)} {light(cloth)}',
        line(cloth),
        2,
    )
    if emblem:
        d.path(heart(x, y - h * 0.42, 30), trim or PINK)


# ---- floors seen from above ------------------------------------------------------------------------------------------
FLOORS = ['#D6CFDF', '#E9C6A2', '#F2CDAE', '#F7D9BD', '#E6B98F', '#F3E3F3', '#CFE3F6', '#F8DCE4', '#F4E8FB', '#FFF1DA']


def boards(d, style, x, y, w, h):
    """A floor in plan view, so that halls of any length fit."""
    c = FLOORS[style]
    d.rect(x, y, w, h, f'v {dark(c, .7)} {c}:.25 {light(c)}')
    if style in (1, 2, 3, 4):
        d.path(
            ' '.join(f'M{n(x)} {n(y + j*19)}h{n(w)}' for j in range(1, int(h / 19) + 1))
            + ' '
            + ' '.join(
                f'M{n(x + i*62 + (31 if j % 2 else 8))} {n(y + j*19)}v{n(min(19, h - j*19))}'
                for j in range(int(h / 19) + 1)
                for i in range(int(w / 62) + 1)
                if x + i * 62 + 31 < x + w and h - j * 19 > 3
            ),
            'none',
            dark(c, 1.5),
            1.5,
            0.55,
        )
    if style in (0, 5, 6, 7):
        d.lines(
            [(x + i * 31, y, x + i * 31, y + h) for i in range(1, int(w / 31) + 1) if i * 31 < w]
            + [(x, y + j * 24, x + w, y + j * 24) for j in range(1, int(h / 24) + 1) if j * 24 < h],
            dark(c, 1.4),
            1.5,
            0.5,
        )
    if style >= 8:
        k, q = 34, 22
        tiles = [(x + i * k, y + j * q) for j in range(math.ceil(h / q) + 1) for i in range(math.ceil(w / k))]
        with d.g(clip=f'M{x} {y}h{w}v{h}h{-w}Z'):
            d.path(' '.join(f'M{n(a)} {n(b)}l17 -11l17 11l-17 11Z' for a, b in tiles), dark(c, 0.6) if style == 8 else '#FFE2A8', op=0.6)
