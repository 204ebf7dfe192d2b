"""Drawing by text: shapes, paints, icons and letters. Every function gives back a piece of SVG.

Paint: a colour, or a gradient in words: 'v #FFF #F00' runs down, 'h' to the right, 'd' to the lower right, 'r' out from
the upper left. A colour may carry its opacity (#FFF@.5) and its place (#FFF@.5:.3). 'u 10 90 #FFF #F00' runs down from
y 10 to y 90 of the drawing itself, for strokes and letters.
"""
import colorsys, math, random, re, zlib
from pathlib import Path

HERE = Path(__file__).parent
RESOURCES = HERE.parents[2] / 'resources'

# interface colours
INK, QUIET = '#43305F', '#75628F'
PINK, LILAC, SKY, MINT, LEMON, CORAL, GREY = '#FF6FAD', '#8B6CFF', '#4DA8F5', '#27C08A', '#FFC23D', '#F4516C', '#B3A9C9'
COOL, CUTE, PRETTY, SEXY = '#5B6BF0', '#FF7DB0', '#B58CF5', '#D8315F'
EDGE, SHADE = '#EADDF7', '#9C7FC4'
GOLD, SILVER, BRONZE = ('#FFF3B8', '#FFCB45', '#F08B24', '#B9582A'), ('#FFFFFF', '#D5DCF0', '#9FA6CC', '#6C6FA3'), ('#FFE0C2', '#E8A06A', '#BC6743', '#7F3D3A')
RANK = dict(f='#9AA6DC', d='#4FC79A', c='#45B4F2', b='#8B6CFF', a='#FF6FAD', s='#FFB62E', ss='#FF7C4D', p='#C77BFF', pp='#5ECBE8')


# ---- colours -----------------------------------------------------------------------------------------------------
def rgb(c):
    c = c.lstrip('#')
    c = ''.join(q * 2 for q in c) if len(c) == 3 else c
    return tuple(int(c[i : i + 2], 16) for i in (0, 2, 4))


def hexa(t):
    return '#%02X%02X%02X' % tuple(max(0, min(255, round(v))) for v in t)


def mix(a, b, t):
    p, q = rgb(a), rgb(b)
    return hexa(p[i] + (q[i] - p[i]) * t for i in range(3))


def light(c, t=0.35):
    return mix(c, '#FFFFFF', t)


def dark(c, t=0.25):
    return mix(c, '#5A1E6E', t)  # shadows lean to plum, never to grey


def pale(c, t=0.8):
    return mix(c, '#FFFFFF', t)


def tone(c, hue=None, sat=1, lum=1, to=None):
    """One colour turned by `hue` degrees, or brought to the hue of `to`."""
    h, l, s = colorsys.rgb_to_hls(*[v / 255 for v in rgb(c)])
    if to:
        th, tl, ts = colorsys.rgb_to_hls(*[v / 255 for v in rgb(to)])
        h = th
        s = s * (0.35 + ts * 0.65) if s > 0.08 else s
    if hue:
        h = (h + hue / 360) % 1
    return hexa(v * 255 for v in colorsys.hls_to_rgb(h, max(0, min(1, l ** (1 / lum) if lum != 1 else l)), max(0, min(1, s * sat))))


def retone(svg, **k):
    return re.sub(r'#[0-9A-Fa-f]{6}\b|#[0-9A-Fa-f]{3}\b', lambda m: tone(m.group(0), **k), svg) if k else svg


# ---- shapes ------------------------------------------------------------------------------------------------------
def n(v):
    s = ('%.2f' % v).rstrip('0').rstrip('.')
    return '0' if s in ('-0', '') else s[1:] if s.startswith('0.') else '-' + s[2:] if s.startswith('-0.') else s


def at(fill=None, line=None, lw=None, op=None, more=''):
    a = ''
    if fill:
        a += f' fill="{fill}"'
    if line:
        a += f' stroke="{line}" stroke-width="{n(lw or 2)}"' + ('' if 'linecap' in more else ' stroke-linecap="round" stroke-linejoin="round"')
    if op is not None:
        a += f' opacity="{n(op)}"'
    return a + (' ' + more if more else '')


def rect(x, y, w, h, r=0, fill=None, line=None, lw=None, op=None, more=''):
    return f'<rect x="{n(x)}" y="{n(y)}" width="{n(w)}" height="{n(h)}"' + (f' rx="{n(r)}"' if r else '') + at(fill, line, lw, op, more) + '/>'


def dot(x, y, r, fill=None, line=None, lw=None, op=None, more=''):
    return f'<circle cx="{n(x)}" cy="{n(y)}" r="{n(r)}"' + at(fill, line, lw, op, more) + '/>'


def oval(x, y, rx, ry, fill=None, line=None, lw=None, op=None, more=''):
    return f'<ellipse cx="{n(x)}" cy="{n(y)}" rx="{n(rx)}" ry="{n(ry)}"' + at(fill, line, lw, op, more) + '/>'


def path(d, fill='none', line=None, lw=None, op=None, more=''):
    return f'<path d="{d}"' + at(fill, line, lw, op, more) + '/>'


def line(d, c, w, op=None, more=''):
    return path(d, 'none', c, w, op, more)


def g(inner, x=0, y=0, s=1, r=0, flip=False, op=None, sy=None, clip=None):
    t = []
    if x or y:
        t.append(f'translate({n(x)} {n(y)})')
    if r:
        t.append(f'rotate({n(r)})')
    if s != 1 or flip or sy:
        t.append(f'scale({n(-s if flip else s)}' + (f' {n(sy or s)})' if flip or sy else ')'))
    a = (f' transform="{" ".join(t)}"' if t else '') + (f' opacity="{n(op)}"' if op is not None else '') + (f' clip-path="{clip}"' if clip else '')
    return f'<g{a}>{inner}</g>' if a else inner


def clip(shape, inner):
    return f'<clip>{shape}</clip><g clip-path="url(#CLIP)">{inner}</g>'  # build() numbers it


def poly(pts, rnd=0):
    """A closed polygon with rounded corners."""
    m = len(pts)
    d = ''
    for i in range(m):
        p, q, r = pts[i - 1], pts[i], pts[(i + 1) % m]

        def near(a):
            l = math.hypot(a[0] - q[0], a[1] - q[1]) or 1
            t = min(rnd / l, 0.5)
            return q[0] + (a[0] - q[0]) * t, q[1] + (a[1] - q[1]) * t

        a, b = near(p), near(r)
        d += ('L' if i else 'M') + f'{n(a[0])} {n(a[1])}' + (f'Q{n(q[0])} {n(q[1])} {n(b[0])} {n(b[1])}' if rnd else '')
    return d + 'Z'


def starp(x, y, r, inner=0.52, k=5, rnd=0.16, turn=0):
    return poly(
        [
            (x + math.sin(turn + math.pi * i / k) * r * (inner if i % 2 else 1), y - math.cos(turn + math.pi * i / k) * r * (inner if i % 2 else 1))
            for i in range(2 * k)
        ],
        r * rnd,
    )


def heartp(x, y, s):
    """A heart around (x, y), s wide."""
    q = lambda a, b: f'{n(x + a * s)} {n(y + b * s)}'
    return f'M{q(0,-.25)}C{q(-.1,-.46)} {q(-.26,-.46)} {q(-.33,-.43)}C{q(-.5,-.37)} {q(-.55,-.16)} {q(-.45,.02)}C{q(-.36,.2)} {q(-.16,.33)} {q(-.05,.43)}Q{q(0,.47)} {q(.05,.43)}C{q(.16,.33)} {q(.36,.2)} {q(.45,.02)}C{q(.55,-.16)} {q(.5,-.37)} {q(.33,-.43)}C{q(.26,-.46)} {q(.1,-.46)} {q(0,-.25)}Z'


def spark(x, y, r, c='#FFFFFF', op=None):
    q = r * 0.16
    return path(
        f'M{n(x)} {n(y-r)}Q{n(x+q)} {n(y-q)} {n(x+r)} {n(y)}Q{n(x+q)} {n(y+q)} {n(x)} {n(y+r)}Q{n(x-q)} {n(y+q)} {n(x-r)} {n(y)}Q{n(x-q)} {n(y-q)} {n(x)} {n(y-r)}Z',
        c,
        op=op,
    )


def flower(x, y, r, c, mid='#FFD85E', k=5, turn=0):
    return ''.join(
        dot(x + math.sin(turn + i * 2 * math.pi / k) * r * 0.58, y - math.cos(turn + i * 2 * math.pi / k) * r * 0.58, r * 0.44, c) for i in range(k)
    ) + dot(x, y, r * 0.3, mid)


def rays(x, y, r, k, c, op=None, turn=0, part=0.5):
    w = math.pi / k * part
    return path(
        ''.join(
            f'M{n(x)} {n(y)}L{n(x + math.sin(turn + 2*math.pi*i/k - w) * r)} {n(y - math.cos(turn + 2*math.pi*i/k - w) * r)}L{n(x + math.sin(turn + 2*math.pi*i/k + w) * r)} {n(y - math.cos(turn + 2*math.pi*i/k + w) * r)}Z'
            for i in range(k)
        ),
        c,
        op=op,
    )


def star(x, y, r, c=LEMON, turn=0):
    return path(starp(x, y, r, turn=turn), f'v {light(c, .55)} {c}:.55 {mix(c, "#F0762A", .45)}') + path(
        starp(x, y - r * 0.04, r * 0.66, turn=turn), f'v #FFFFFF@.55 {light(c, .3)}@0'
    )


def heart(x, y, s, c=PINK):
    return path(heartp(x, y, s), f'v {light(c, .3)} {c}:.5 {dark(c, .22)}') + oval(
        x - s * 0.24, y - s * 0.2, s * 0.1, s * 0.065, '#FFFFFF@.75', more=f'transform="rotate(-35 {n(x - s * .24)} {n(y - s * .2)})"'
    )


def tone_(x, y, s, c, two=False):
    """A note, or two joined ones, s high."""
    h = lambda a, b: oval(a, b, 15, 11.5, f'd {light(c, .45)} {c}:.6 {dark(c, .2)}', more=f'transform="rotate(-20 {a} {b})"')
    k = dark(c, 0.08)
    o = (
        path('M-20 26V-34L30 -44V16', 'none', k, 9) + path('M-20 -34L30 -44V-26L-20 -16Z', f'v {light(c, .35)} {k}', k, 6) + h(-31, 28) + h(19, 18)
        if two
        else path('M6 26V-42', 'none', k, 9) + path('M6 -44Q8 -22 28 -16Q36 -10 28 6Q28 -8 6 -12Z', f'v {light(c, .35)} {k}', k, 5) + h(-6, 28)
    )
    return g(o, x, y, s / 92)


def shadow(x, y, rx, ry=None, op=0.18):
    return oval(x, y, rx, ry or rx * 0.16, f'{SHADE}@{n(op)}')


# ---- parts and icons ---------------------------------------------------------------------------------------------
_read = {}


def read(name):
    if name not in _read:
        _read[name] = (HERE / 'icons' / (name + '.svg')).read_text(encoding='utf-8').strip()
    return _read[name]


def icon(name, x=0, y=0, size=32, r=0, flip=False, op=None, **k):
    """An icon of the set with its middle at (x, y); name~ is the same with fewer details, name~~ with fewer still, name^ with a little less."""
    s = size / 32
    turn = f' rotate({n(r)})' if r else ''
    scale = f'{num4(-s)} {num4(s)}' if flip else num4(s)
    place = f'transform="translate({n(x)} {n(y)}){turn} scale({scale}) translate(-16 -16)"' + (f' opacity="{n(op)}"' if op is not None else '')
    return stamp(name, str(sorted(k.items())), place, retone(read(name), **k))


def stamp(name, how, a, inner):
    """A part that may come several times in a drawing: build() writes it once."""
    return f'<use-part key="{zlib.crc32((name + how).encode())}" {a}>{inner}</use-part>'


def num4(v):
    return ('%.3f' % v).rstrip('0').rstrip('.') if abs(v) < 0.1 else n(v)


def van(k, x, y, w):
    """The agency's van as places/van.py draws it, w wide, standing on y."""
    t = (RESOURCES / 'Ven' / f'vancar_{k}.svg').read_text(encoding='utf-8')
    vx, vy, vw, vh = map(float, re.search(r'viewBox="([^"]+)"', t).group(1).split())
    a = f'transform="translate({n(x)} {n(y)}) scale({n(w / vw)}) translate({n(-vx - vw / 2)} {n(-vy - vh)})"'
    return stamp(f'van-{k}', '', a, re.sub(r'</?svg[^>]*>', '', t).strip())


# ---- letters -----------------------------------------------------------------------------------------------------
ABC = {
    'A': (76, 'M8 92L38 8L68 92M20 64H56'),
    'B': (70, 'M10 8V92H37Q62 92 62 70Q62 49 38 49H10M38 49Q58 48 58 28Q58 8 34 8H10'),
    'C': (74, 'M66 27Q56 8 39 8Q9 8 9 50Q9 92 39 92Q56 92 66 73'),
    'D': (74, 'M10 8V92H28Q66 92 66 50Q66 8 28 8Z'),
    'E': (64, 'M56 8H10V92H56M10 49H48'),
    'F': (62, 'M10 92V8H55M10 50H47'),
    'G': (76, 'M66 26Q56 8 39 8Q9 8 9 50Q9 92 39 92Q68 92 68 56H44'),
    'H': (72, 'M10 8V92M62 8V92M10 50H62'),
    'I': (20, 'M10 8V92'),
    'K': (68, 'M10 8V92M58 8L12 56M28 42L60 92'),
    'L': (58, 'M10 8V92H52'),
    'M': (88, 'M10 92V8L44 66L78 8V92'),
    'N': (74, 'M10 92V8L64 92V8'),
    'O': (80, 'M40 8Q9 8 9 50Q9 92 40 92Q71 92 71 50Q71 8 40 8Z'),
    'P': (68, 'M10 92V8H36Q60 8 60 32Q60 56 36 56H10'),
    'R': (70, 'M10 92V8H36Q60 8 60 31Q60 54 36 54H10M36 54L62 92'),
    'S': (68, 'M58 24Q50 8 34 8Q11 8 11 28Q11 46 35 50Q60 55 60 73Q60 92 35 92Q15 92 8 74'),
    'T': (68, 'M8 8H60M34 8V92'),
    'U': (72, 'M10 8V60Q10 92 36 92Q62 92 62 60V8'),
    'V': (74, 'M8 8L37 92L66 8'),
    'W': (100, 'M8 8L29 92L50 26L71 92L92 8'),
    'X': (70, 'M9 8L61 92M61 8L9 92'),
    'Y': (70, 'M8 8L35 50L62 8M35 50V92'),
    '+': (64, 'M32 22V78M4 50H60'),
    '-': (60, 'M4 50H56'),
    '!': (20, 'M10 8V62M10 90V91'),
    '?': (62, 'M10 26Q14 8 31 8Q53 8 53 28Q53 46 31 54V62M31 90V91'),
    '%': (84, 'M18 10A13 15 0 1 0 18.1 10ZM66 60A13 15 0 1 0 66.1 60ZM64 12L20 88'),
    '0': (72, 'M36 8Q10 8 10 50Q10 92 36 92Q62 92 62 50Q62 8 36 8Z'),
    '1': (42, 'M8 26L30 10V92'),
    '2': (66, 'M10 28Q13 8 33 8Q55 8 55 30Q55 46 12 92H57'),
    '3': (66, 'M11 22Q18 8 33 8Q54 8 54 27Q54 47 30 48Q57 49 57 70Q57 92 33 92Q15 92 9 76'),
    '4': (72, 'M50 92V8L8 66H64'),
    '5': (66, 'M54 8H17L13 46Q22 39 34 39Q57 40 57 65Q57 92 32 92Q16 92 9 79'),
    '6': (68, 'M52 14Q44 8 36 8Q10 10 10 56Q10 92 35 92Q59 92 59 66Q59 42 36 42Q16 42 11 62'),
    '7': (64, 'M8 8H56L26 92'),
    '8': (68, 'M34 48Q13 46 13 28Q13 8 34 8Q55 8 55 28Q55 46 34 48Q9 50 9 70Q9 92 34 92Q59 92 59 70Q59 50 34 48Z'),
    '9': (68, 'M16 86Q24 92 32 92Q58 90 58 44Q58 8 33 8Q9 8 9 34Q9 58 32 58Q52 58 57 38'),
    ' ': (30, ''),
}


def word(t, x, y, h, c='#FFFFFF', edge=None, w=20, gap=8, ew=13, two=None, mid=True, turn=0, shine=True):
    """Round letters, h high, with their middle at (x, y)."""
    s = h / (84 + w)
    wide = sum(ABC[q][0] + w * 0.35 + gap for q in t) - gap
    d = ''
    px = -wide / 2 if mid else 0
    for q in t:
        d += g(path(ABC[q][1]), px + w * 0.17, -50) if ABC[q][1] else ''
        px += ABC[q][0] + w * 0.35 + gap
    grp = lambda a: f'<g {a} fill="none" stroke-linecap="round" stroke-linejoin="round">' + d.replace(' fill="none"', '') + '</g>'
    out = (grp(f'stroke="{edge}" stroke-width="{n(w + ew * 2)}"') if edge else '') + grp(f'stroke="{two or c}" stroke-width="{n(w)}"')
    return g(out, x, y, s, turn)


# ---- the file ----------------------------------------------------------------------------------------------------
def build(body, w, h, box=None):
    """Turns a drawing into a tidy file: paints, clips and repeated parts go into one <defs>."""
    defs, ids = [], {}

    def new(key, text):
        if key not in ids:
            i = len(ids)
            ids[key] = 'abcdefghijklmnopqrstuvwxyz'[i % 26] + (str(i // 26) if i > 25 else '')
            defs.append(text.replace('ID', ids[key], 1))
        return ids[key]

    # repeated parts
    parts = re.findall(r'<use-part key="(\d+)"', body)
    twice = {k for k in parts if parts.count(k) > 1}

    def own(inner, key):  # ids of a part get its own letters
        for i in set(re.findall(r'id="([^"]+)"', inner)):
            inner = re.sub(r'(id="|url\(#|href="#)' + re.escape(i) + r'(["\)])', lambda m: f'{m[1]}{i}_{key}{m[2]}', inner)
        return inner

    while '<use-part' in body:

        def f(m):
            key, a, inner = m.groups()
            inner = own(inner, key)
            if key in twice:
                i = new('p' + key, '<g id="ID">' + inner + '</g>')
                return f'<use xlink:href="#{i}"{a}/>'
            return f'<g{a}>{inner}</g>'

        body = re.sub(r'<use-part key="(\d+)"([^>]*)>((?:(?!<use-part).)*?)</use-part>', f, body, flags=re.S)

    def cl(m):
        k = new('c' + m.group(1), f'<clipPath id="ID">{m.group(1)}</clipPath>')
        return f'<!{k}!>'

    body = re.sub(r'<clip>(.*?)</clip>', cl, body, flags=re.S)
    body = re.sub(r'<!(\w+)!>(<g[^>]*)url\(#CLIP\)', r'\2url(#\1)', body)
    text = '\x00'.join(defs) + '\x01' + body
    defs = []

    # paints
    def paint(m):
        a, k, rest = m.groups()

        def stops(t):
            q = t.split()
            o = ''
            for i, s in enumerate(q):
                c, _, p = s.partition(':')
                c, _, al = c.partition('@')
                off = p or (n(i / (len(q) - 1)) if i else '')
                o += '<stop' + (f' offset="{off}"' if off and off != '0' else '') + f' stop-color="{c}"' + (f' stop-opacity="{al}"' if al else '') + '/>'
            return o

        if k == 'u':
            y0, y1, rest = rest.split(' ', 2)
            e = f'<linearGradient id="ID" gradientUnits="userSpaceOnUse" x1="0" y1="{y0}" x2="0" y2="{y1}">{stops(rest)}</linearGradient>'
        elif k == 'r':
            e = f'<radialGradient id="ID" cx=".36" cy=".3" r=".75">{stops(rest)}</radialGradient>'
        elif k == 'o':
            e = f'<radialGradient id="ID">{stops(rest)}</radialGradient>'
        else:
            e = f'<linearGradient id="ID"{dict(v=" x2=%s0%s y2=%s1%s", h="", d=" x2=%s1%s y2=%s1%s")[k].replace("%s", chr(34))}>{stops(rest)}</linearGradient>'
        return f'{a}="url(#{new(k + rest, e)})"'

    text = re.sub(r'(fill|stroke)="([vhdruo]) ([^"]+)"', paint, text)
    text = re.sub(r'(fill|stroke)="(#\w+)@([\d.]+)"', r'\1="\2" \1-opacity="\3"', text)
    first, body = text.split('\x01')
    defs = defs + [q for q in first.split('\x00') if q]
    # gradients that came with the icons
    for d in re.findall(r'<defs>(.*?)</defs>', body, flags=re.S):
        defs.append(d)
    body = re.sub(r'<defs>.*?</defs>', '', body, flags=re.S)
    defs = [re.sub(r'</?defs>', '', d) for d in defs]
    text = (f'<defs>{"".join(defs)}</defs>' if defs else '') + body
    text = same(text)
    # short names in order of appearance
    for i, old in enumerate(dict.fromkeys(re.findall(r' id="([^"]+)"', text))):
        text = re.sub(r'( id="|url\(#|href="#)' + re.escape(old) + r'(["\)])', lambda m: f'{m[1]}~{i}{m[2]}', text)
    text = re.sub(r'~(\d+)', lambda m: 'abcdefghijklmnopqrstuvwxyz'[int(m[1]) % 26] + (str(int(m[1]) // 26) if int(m[1]) > 25 else ''), text)
    text = re.sub(r'<g>((?:(?!<g[ >]).)*?)</g>', r'\1', text, flags=re.S)
    text = re.sub(r'\s+/>', '/>', text)
    x = ' xmlns:xlink="http://www.w3.org/1999/xlink"' if 'xlink:' in text else ''
    bx = box or (0, 0, w, h)
    return f'<svg xmlns="http://www.w3.org/2000/svg"{x} width="{n(w)}" height="{n(h)}" viewBox="{" ".join(n(v) for v in bx)}">{text}</svg>\n'


def same(t):
    """One gradient for all that look alike."""
    while True:
        seen, swap = {}, {}
        for m in re.finditer(r'<(linearGradient|radialGradient) id="([^"]+)"(.*?)</\1>', t, flags=re.S):
            k = m.group(1) + m.group(3)
            if k in seen:
                swap[m.group(2)] = (seen[k], m.group(0))
            else:
                seen[k] = m.group(2)
        if not swap:
            return t
        for old, (new, whole) in swap.items():
            t = t.replace(whole, '', 1).replace(f'url(#{old})', f'url(#{new})')
