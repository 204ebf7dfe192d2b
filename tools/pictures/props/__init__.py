"""Icons, food, presents, badges, buttons, panel shapes, effects."""
from . import marks, food, gifts, shapes, plan, screens, scenes, stories, topics, light
from .book import ITEMS
from .draw import build


def pictures():
    """Path: what it shows, and what draws it."""
    return {path: (i['what'], lambda i=i: build(i['body'], i['w'], i['h'], i['box'])) for path, i in ITEMS.items()}


def nine():
    """The part of a picture that stretches, in its own units."""
    number = lambda v: ('%.1f' % v).rstrip('0').rstrip('.')
    return 'path\tx\ty\twidth\theight\n' + ''.join('\t'.join([path, *map(number, i['nine'])]) + '\n' for path, i in ITEMS.items() if i['nine'])
