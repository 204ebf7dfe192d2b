"""Banners with rays, glows and gleams; the head of a screen."""
from .draw import *
from .book import add


def banner(name, top, bottom, glow, what, w=1643, h=1000, cy=0.46, k=22):
    """Rays out of a glow, stars between them."""
    x, y, r = w / 2, h * cy, max(w, h) * 1.2
    stars = ''.join(
        spark(w * ((i * 0.7549 + 0.13) % 1), h * ((i * 0.5698 + 0.21) % 1), 14 + i * 37 % 5 * 8, '#FFFFFF', (0.55, 0.8, 0.4)[i % 3]) for i in range(18)
    )
    light = rect(0, h * (cy - 0.5), w, h, 0, f'o {glow}@.95 {glow}@0')
    add(f'ui/{name}', w, h, rect(0, 0, w, h, 0, f'v {top} {bottom}') + rays(x, y, r, k, '#FFFFFF', 0.17, math.pi / 2 * (1 + 1 / k)) + light + stars, what)


banner('feature_gold', '#FFB04A', '#FF8A5C', '#FFF3C4', 'ground for people and offers, gold')
banner('feature_pink', '#FF9CC8', '#F57DB4', '#FFF1F8', 'ground for people and offers, pink')
banner('feature_lilac', '#A991FF', '#8B6CFF', '#EFE6FF', 'ground for people and offers, lilac')
banner('feature_sky', '#86C8FF', '#5AA9F2', '#EAF7FF', 'ground for people and offers, sky')
banner('glow_gold', '#4A3570', '#33224F', '#FFC877', 'dark screen with golden rays: rewards', 1733, 3750, 0.4, 26)
banner('glow_pink', '#5A3A86', '#3B2763', '#FF9FD0', 'dark screen with pink rays: endings', 1733, 3750, 0.4, 26)

# the stars lie in the corners, which do not stretch
stars = ((250, 62, 26, 0.3), (318, 118, 16, 0.22), (196, 128, 13, 0.22), (650, 58, 20, 0.26), (584, 122, 24, 0.24), (706, 124, 12, 0.22))
add(
    'ui/header',
    900,
    180,
    path('M0 180V84Q0 0 84 0H816Q900 0 900 84V180Z', 'v #B7A3FF #8A6AFF')
    + path('M4 90Q4 4 84 4H816Q896 4 896 90', 'none', 'v #FFFFFF@.75 #FFFFFF@0:.5', 7)
    + ''.join(spark(x, y, r, '#FFFFFF', op) for x, y, r, op in stars)
    + path('M0 171H900V180H0Z', '#5A2EA8@.2'),
    'head of a screen',
    nine=(380, 100, 140, 50),
)
add('ui/page', 10, 10, rect(0, 0, 10, 10, 0, '#F1EAFF'), 'page of a screen behind its cards')
add('ui/arrow_more', 48, 48, path('M17 9L32 24L17 39', 'none', '#B9A6DB', 9), 'a row that opens more')
add('ui/calendar', 160, 160, icon('calendar', 80, 80, 160), 'calendar')

# light that moves over cards
add(
    'ui/gleam',
    120,
    400,
    rect(0, 0, 120, 400, 0, 'h #FFFFFF@0 #FFFFFF@.55:.45 #FFFFFF@.85:.6 #FFFFFF@.2:.66 #FFFFFF@.3:.8 #FFFFFF@0'),
    'light that runs over a card',
)
add('ui/glow', 200, 200, dot(100, 100, 100, 'o #FFFFFF@.85 #FFFFFF@.4:.45 #FFFFFF@0'), 'soft light')
soft = 'o #FFFFFF@0:.08 #FFFFFF@.9:.3 #FFFFFF@.55:.62 #FFFFFF@0'
wide, narrow = (rays(200, 200, 200, 7, soft, turn=math.pi * turn, part=part) for turn, part in ((1 / 2, 0.255), (1 / 2 + 1 / 7, 0.163)))
add('ui/rays', 400, 400, wide + narrow, 'turning rays behind a reward')
