"""A small pencil: shapes by function, paints by short words, tidy SVG out.

All places are drawn in picture units: 540 wide and 1168.5 high is the whole canvas (1,733 x 3,750).

Paint words   "#FF9EC4"  "#FF9EC4@.5" (half seen through)  "none"
              "v #A #B #C"  colours from top to bottom; "h" left to right, "d" diagonal, "r" from the middle out;
              "#A:.3" puts a colour at 30 %.
"""
import math, re
from contextlib import contextmanager
from pathlib import Path

W, H, U = 540, 1168.5, 1733 / 540  # U: canvas units in one picture unit


# ---- colour -------------------------------------------------------------------------------------------------------
def _lin(v):
    return v / 12.92 if v <= 0.04045 else ((v + 0.055) / 1.055) ** 2.4


def _gam(u):
    return 12.92 * u if u <= 0.0031308 else 1.055 * u ** (1 / 2.4) - 0.055


def lch(c):
    r, g, b = (_lin(int(c[i : i + 2], 16) / 255) for i in (1, 3, 5))
    l, m, s = (
        max(0, x) ** (1 / 3) for x in (0.41222 * r + 0.53633 * g + 0.05145 * b, 0.2119 * r + 0.6807 * g + 0.1074 * b, 0.08830 * r + 0.28172 * g + 0.62998 * b)
    )
    x, y = 1.978 * l - 2.42859 * m + 0.45059 * s, 0.0259 * l + 0.78277 * m - 0.80868 * s
    return 0.21045 * l + 0.79362 * m - 0.00407 * s, math.hypot(x, y), math.degrees(math.atan2(y, x)) % 360


def rgb(L, C, h):
    while True:
        a, b = C * math.cos(math.radians(h)), C * math.sin(math.radians(h))
        l, m, s = (L + 0.3963378 * a + 0.2158038 * b) ** 3, (L - 0.1055613 * a - 0.0638542 * b) ** 3, (L - 0.0894842 * a - 1.2914855 * b) ** 3
        v = (4.0767417 * l - 3.3077116 * m + 0.2309699 * s, -1.268438 * l + 2.6097574 * m - 0.3413194 * s, -0.0041961 * l - 0.7034186 * m + 1.7076147 * s)
        if C < 0.002 or all(-0.002 <= u <= 1.002 for u in v):
            return '#' + ''.join('%02X' % round(_gam(min(1, max(0, u))) * 255) for u in v)
        C *= 0.95


def _toward(h, goal, most):
    return h + max(-most, min(most, (goal - h + 540) % 360 - 180))


def white(c):
    l, ch, h = lch(c)
    return l > 0.965 and ch < 0.02  # white shades towards lilac


def light(c, k=1.0):
    l, ch, h = lch(c)
    return '#FFFFFF' if white(c) else rgb(min(l + 0.085 * k * (1 if l < 0.85 else 0.6), 0.99), ch * (0.9 if l > 0.45 else 1.1), _toward(h, 75, 8))


def dark(c, k=1.0):
    l, ch, h = lch(c)
    return '#E6D9F2' if white(c) else rgb(max(0.1, l - 0.085 * k), min(ch * 1.05 + 0.004, 0.3), _toward(h, 300, 8))


def line(c):
    l, ch, h = lch(c)
    return '#C8B2DC' if white(c) else rgb(max(l * (0.66 if l < 0.85 else 0.72), 0.24), min(ch * 0.85 + 0.03, 0.14), _toward(h, 310, 14))


def mix(a, b, t=0.5):
    return '#' + ''.join('%02X' % round(int(a[i : i + 2], 16) * (1 - t) + int(b[i : i + 2], 16) * t) for i in (1, 3, 5))


def pale(c, t=0.6):
    return mix(c, '#FFFFFF', t)


def vert(c, k=1.0):
    return f'v {light(c, k)} {dark(c, k * .8)}'


# ---- numbers ------------------------------------------------------------------------------------------------------
def n(v):
    s = ('%.2f' % v).rstrip('0').rstrip('.')
    return '0' if s in ('-0', '') else re.sub(r'^(-?)0\.', r'\1.', s)


_num = re.compile(r'-?\d*\.\d+(?:e-?\d+)?')


def tidy(text):
    return _num.sub(lambda m: n(float(m.group())), text)


class Draw:
    def __init__(self, w=W, h=H, x=0, y=0, scale=U):
        """A picture that shows the box x, y, w, h of the canvas (picture units)."""
        self.box, self.scale, self.out, self.defs, self.ids = (x, y, w, h), scale, [], [], {}
        self.ground = None  # a colour beneath everything, where pieces do not quite meet
        self.spills = False  # it may reach beyond its box

    # -- paints
    def id(self, text):
        """The id of a definition; equal ones are written once. {id} stands for the id in the text."""
        if text not in self.ids:
            self.ids[text] = k = 'abcdefghijklmnopqrstuvwxyz'[len(self.ids) % 26] + (str(len(self.ids) // 26) if len(self.ids) > 25 else '')
            self.defs.append(text.replace('{id}', k))
        return self.ids[text]

    def ref(self, p):
        kind, *stops = p.split()
        stops = [s.split(':') for s in stops]
        out = ''
        for i, s in enumerate(stops):
            c, _, a = s[0].partition('@')
            at = float(s[1]) if len(s) > 1 else i / max(1, len(stops) - 1)
            out += f'<stop offset="{n(at)}" stop-color="{c}"' + (f' stop-opacity="{n(float(a))}"' if a else '') + '/>'
        head = {
            'v': 'linearGradient id="{id}" x2="0" y2="1"',
            'h': 'linearGradient id="{id}" x2="1"',
            'd': 'linearGradient id="{id}" x2="1" y2="1"',
            'u': 'linearGradient id="{id}" x2="1" y1="1" y2="0"',
            'r': 'radialGradient id="{id}"',
        }[kind]
        return f'url(#{self.id(f"<{head}>{out}</{head.split()[0]}>")})'

    def paint(self, p, what='fill'):
        if p is None or p == 'none':
            return ' fill="none"' if what == 'fill' else ''
        if p[0] == '#':
            c, _, a = p.partition('@')
            return f' {what}="{c}"' + (f' {what}-opacity="{n(float(a))}"' if a else '')
        return f' {what}="{p if p.startswith("url") else self.ref(p)}"'

    def style(self, fill, edge=None, w=2, op=None, extra=''):
        return (
            self.paint(fill)
            + ((self.paint(edge, 'stroke') + f' stroke-width="{n(w)}"') if edge else '')
            + (f' opacity="{n(op)}"' if op is not None else '')
            + extra
        )

    # -- shapes
    def raw(self, text):
        self.out.append(text)

    def rect(self, x, y, w, h, fill, r=0, edge=None, lw=2, op=None, extra=''):
        self.raw(f'<rect x="{n(x)}" y="{n(y)}" width="{n(w)}" height="{n(h)}"' + (f' rx="{n(r)}"' if r else '') + self.style(fill, edge, lw, op, extra) + '/>')

    def ell(self, x, y, rx, ry, fill, edge=None, lw=2, op=None, extra=''):
        self.raw(
            (f'<circle cx="{n(x)}" cy="{n(y)}" r="{n(rx)}"' if rx == ry else f'<ellipse cx="{n(x)}" cy="{n(y)}" rx="{n(rx)}" ry="{n(ry)}"')
            + self.style(fill, edge, lw, op, extra)
            + '/>'
        )

    def dot(self, x, y, r, fill, edge=None, lw=2, op=None):
        self.ell(x, y, r, r, fill, edge, lw, op)

    def path(self, d, fill='none', edge=None, lw=2, op=None, extra=''):
        self.raw(f'<path d="{tidy(d)}"' + self.style(fill, edge, lw, op, (' stroke-linejoin="round" stroke-linecap="round"' if edge else '') + extra) + '/>')

    def poly(self, pts, fill='none', edge=None, lw=2, op=None, close=True):
        self.path('M' + ' L'.join(f'{n(x)} {n(y)}' for x, y in pts) + (' Z' if close else ''), fill, edge, lw, op)

    def boxes(self, boxes, fill, edge=None, lw=2, op=None):
        """Many rectangles as one path: (x, y, w, h)."""
        self.path(' '.join(f'M{n(x)} {n(y)}h{n(w)}v{n(h)}h{n(-w)}Z' for x, y, w, h in boxes), fill, edge, lw, op)

    def dots(self, dots, fill, edge=None, lw=2, op=None):
        """Many circles as one path: (x, y, r)."""
        self.path(' '.join(f'M{n(x - r)} {n(y)}a{n(r)} {n(r)} 0 1 0 {n(2 * r)} 0a{n(r)} {n(r)} 0 1 0 {n(-2 * r)} 0Z' for x, y, r in dots), fill, edge, lw, op)

    def lines(self, lines, edge, lw=2, op=None, fill='none'):
        """Many straight lines as one path: (x1, y1, x2, y2)."""
        self.path(' '.join(f'M{n(a)} {n(b)}L{n(c)} {n(e)}' for a, b, c, e in lines), fill, edge, lw, op)

    @contextmanager
    def g(self, at=None, s=1, flip=False, turn=0, op=None, clip=None, sy=None, extra=''):
        """A group: at (x, y), size s, mirrored, turned, seen through, cut to a path."""
        t = (f'translate({n(at[0])} {n(at[1])})' if at else '') + (f' rotate({n(turn)})' if turn else '')
        sx = -s if flip else s
        sy = s if sy is None else sy
        if sx != 1 or sy != 1:
            t += f' scale({n(sx)}' + (f' {n(sy)})' if sx != sy else ')')
        a = (f' transform="{t.strip()}"' if t else '') + (f' opacity="{n(op)}"' if op is not None else '') + extra
        if clip:
            a += ' clip-path="url(#%s)"' % self.id('<clipPath id="{id}"><path d="' + tidy(clip) + '"/></clipPath>')
        mark = len(self.out)
        self.raw(f'<g{a}>')
        yield self
        if len(self.out) == mark + 1:
            self.out.pop()
        else:
            self.raw('</g>')

    # -- hand-drawn parts
    def part(self, name, x=0, y=0, s=1, flip=False, turn=0, op=None, sy=None, **colours):
        """parts/NAME.svg at (x, y). {a} is a colour, {a+} lighter, {a-} darker, {a=} its line, {a|} from light to dark."""
        text, default = load(name)
        c = {'glow': 'r #FFF3B8@.8 #FFE9A0@.35:.4 #FFE38A@0', 'glow2': 'r #FFFFFF@.85 #FFFFFF@.35:.45 #FFFFFF@0', **default, **colours}

        def sub(m):
            k, mark = m.group(1), m.group(2)
            if k not in c:
                raise KeyError(f'{name}: no colour {k}')
            v = c[k]
            if v[0] != '#':
                return self.ref(v)
            return (
                v
                if not mark
                else light(v)
                if mark == '+'
                else dark(v)
                if mark == '-'
                else line(v)
                if mark == '='
                else pale(v)
                if mark == '~'
                else self.ref(vert(v))
            )

        with self.g((x, y), s, flip, turn, op, sy=sy):
            self.raw(re.sub(r'\{(\w+)([-+=|~]?)\}', sub, text))

    # -- out
    def svg(self):
        x, y, w, h = self.box
        body = (f'<rect x="{n(x)}" y="{n(y)}" width="{n(w)}" height="{n(h)}" fill="{self.ground}"/>' if self.ground else '') + ''.join(self.out)
        spills = ' overflow="visible"' if self.spills else ''
        defs = f'<defs>{"".join(self.defs)}</defs>' if self.defs else ''
        return (
            f'<svg xmlns="http://www.w3.org/2000/svg" width="{round(w * self.scale)}" height="{round(h * self.scale)}"{spills} '
            f'viewBox="{n(x)} {n(y)} {n(w)} {n(h)}">\n{defs}\n' + re.sub(r'(</g>|/>)(?=<g[ >])', r'\1\n', body) + '\n</svg>\n'
        )


_parts = {}


def load(name):
    if name not in _parts:
        text = (Path(__file__).parent / 'parts' / (name + '.svg')).read_text(encoding='utf-8')
        m = re.search(r'data-colours="([^"]*)"', text)
        colours = dict(p.split('=', 1) for p in m.group(1).split(';') if p) if m else {}
        inner = re.search(r'<svg[^>]*>(.*)</svg>', text, re.S).group(1)
        inner = re.sub(r'<!--.*?-->', '', inner, flags=re.S)
        _parts[name] = tidy(re.sub(r'\s*\n\s*', '', inner).strip()), colours
    return _parts[name]
