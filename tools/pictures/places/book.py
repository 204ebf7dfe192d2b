"""What is drawn: every picture registers itself here with its place on the canvas and a line for docs/places.tsv."""
from .draw import *

ITEMS = {}


def place(path, what, box=None, floor=''):
    """The function below draws the picture `path`. box: the part of the canvas it covers, in picture units."""

    def keep(f):
        add(path, f, what, box, floor)
        return f

    return keep


def add(path, f, what, box=None, floor='', scale=U, crop=False):
    assert path not in ITEMS, path
    ITEMS[path] = dict(path=path, draw=f, what=what, box=box or (0, 0, W, H), floor=floor, scale=scale, crop=crop)


class Season:
    """Draws for somebody who knows one season only: the colours of the land are exchanged, and trees change theirs."""

    def __init__(self, d, colours, leaves):
        self.__dict__.update(_d=d, _colours=colours, _leaves=leaves)

    def __setattr__(self, name, value):
        setattr(self._d, name, value)

    def __getattr__(self, name):
        found = getattr(self._d, name)
        return (lambda *a, **k: found(*map(self._turn, a), **{q: self._turn(v) for q, v in k.items()})) if callable(found) else found

    def _turn(self, value):
        if isinstance(value, str):
            for colour, other in self._colours.items():
                value = value.replace(colour, other)
        return value

    def part(self, name, *a, **colours):
        if name in ('tree', 'bush'):
            colours['a'] = self._leaves
        self._d.part(name, *a, **colours)


# The greens of the land, and what lies on them in winter.
SNOWY = {
    '#BDE6C9': '#DDE6F8', '#D7F2D2': '#EDF2FF', '#A4DDB2': '#D3DFF6', '#C4ECC0': '#E8EFFE',
    '#B6E3C4': '#DDE6F8', '#D3F1CE': '#EDF2FF', '#98D8AA': '#D3DFF6', '#BCE9BA': '#E8EFFE',
    '#A9E3A6': '#DCE6FB', '#C2EEB6': '#EDF2FF', '#CFF2BF': '#FBFCFF', '#8FD394': '#C9D6F2',
    '#8DBFA8': '#BFCBEA', '#B9DDBA': '#E3E9FB', '#E6DDF3': '#E3EAFA', '#F8F3FC': '#FFFFFF',
}


def in_season(path, other, what, colours, leaves):
    """The place of the first path in another season."""
    it = ITEMS[path]
    add(other, lambda d: it['draw'](Season(d, colours, leaves)), what, it['box'], it['floor'], crop=it['crop'])


def in_winter(path, other, what):
    in_season(path, other, what, SNOWY, '#E3EEFB')


def build(item):
    x, y, w, h = item['box']
    d = Draw(w, h, x, y, item['scale'])
    if item['crop']:
        with d.g(clip=f'M{x} {y}h{w}v{h}h{-w}Z'):
            item['draw'](d)
    else:
        item['draw'](d)
    return d.svg()


def table():
    """All places: how large they are, where they lie on the canvas, what they show, where figures stand."""
    rows = ['path\tsize\tat\twhat\tfloor']
    for it in sorted(ITEMS.values(), key=lambda i: i['path']):
        x, y, w, h = it['box']
        at = f'{round((x + w / 2 - W / 2) * U)}, {round((H / 2 - y - h / 2) * U)}' if x or y or (w, round(h)) == (W, round(H)) else ''
        rows.append('\t'.join((it['path'], f"{round(w * it['scale'])} x {round(h * it['scale'])}", at, it['what'], it['floor'])))
    return '\n'.join(rows) + '\n'


class Stage:
    """
    Where a scene's own points (canvas units, y up) lie on the picture. All figures of a scene hang in one group at (gx, gy)
    with scale k; a seat is the middle of the soles.
    """

    def __init__(self, gy, gx=0, k=1.25, figure=1.4):
        self.gx, self.gy, self.k, self.figure = gx, gy, k, figure

    def x(self, v):
        return W / 2 + (self.gx + v * self.k) / U

    def y(self, v):
        return H / 2 - (self.gy + v * self.k) / U

    def p(self, x, y):
        return self.x(x), self.y(y)

    def note(self, more=''):
        return f'figures {round(537 * self.figure)} high, in a group at ({self.gx}, {self.gy}) with scale {self.k}; seats are the soles' + (
            f'; {more}' if more else ''
        )
