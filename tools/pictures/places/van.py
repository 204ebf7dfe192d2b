"""Ten vans, each finer than the last; all face right. And the fruit tree of the yard."""
from .things import *
from .book import add

#     name, length, height, colour, second colour, kind
VANS = [
    ('a rusty little van with a taped door', 118, 62, '#C9B49A', '#B88A66', 'van'),
    ('the same van, freshly painted', 122, 64, '#F2C7A0', '#FFFFFF', 'van'),
    ('a mint van with a stripe', 132, 68, '#9BDCC4', '#FFFFFF', 'van'),
    ('a sky-blue family van', 142, 70, '#8FC5F5', '#FFFFFF', 'mini'),
    ('a pink van with a heart', 152, 74, '#FF9EC0', '#FFFFFF', 'mini'),
    ('a tall lilac tour van', 162, 86, '#BCA4F2', '#FFF3C0', 'high'),
    ('a white limousine van', 182, 80, '#FFFFFF', '#FF8DBB', 'high'),
    ('a small coach in coral', 200, 96, '#FF9E8F', '#FFF1DC', 'bus'),
    ('a violet tour coach', 224, 106, '#8B7BE8', '#FFD56B', 'bus'),
    ('a golden star coach with two decks', 236, 132, '#FFFFFF', '#FFC94F', 'deck'),
]


def wheel(d, x, y, r, rim='#E8E4F4'):
    d.dot(x, y, r, '#544B78', '#3C3560', 2)
    d.dot(x, y, r * 0.58, rim, '#9C94BE', 1.8)
    d.dot(x, y, r * 0.2, '#9C94BE')


def van(i):
    _, L, H_, c, c2, kind = VANS[i]
    e = line(c)

    def f(d):
        r = 12 + i * 0.55
        y = -r * 0.9
        b = -L / 2
        d.ell(0, -1, L * 0.53, 6, '#4A3A74@.2')
        T = -H_
        if kind in ('van', 'mini', 'high'):
            nose = L * (0.3 if kind == 'mini' else 0.22)
            body = f'M{b} {y}V{T+16}Q{b} {T} {b+14} {T}H{b+L-nose}Q{b+L-nose+10} {T} {b+L-nose+16} {T+12}L{b+L-8} {T*.52}Q{b+L} {T*.5} {b+L} {T*.4}V{y}Z'
        else:
            nose = 0
            body = f'M{b} {y}V{T+12}Q{b} {T} {b+12} {T}H{b+L-20}Q{b+L-8} {T} {b+L-5} {T+14}L{b+L} {T*.4}V{y}Z'
        d.path(body, vert(c), e, 2.4)
        d.path(f'M{b+1.2} {T*.34}H{b+L-1.2}V{y-1}H{b+1.2}Z', c2 if i else '#B99F82', op=0.95 if i > 1 else 0.35)
        # windows
        wy, wh = T + (13 if kind != 'deck' else 60), H_ * (0.32 if kind != 'deck' else 0.26)
        w0, w1 = b + 10, b + L - nose - (6 if nose else 40)
        m = max(2, round((w1 - w0) / 34))
        k = (w1 - w0) / m
        d.path(
            ' '.join(
                f'M{n(w0 + j*k + 3)} {n(wy)}h{n(k - 6)}q3 0 3 3v{n(wh - 6)}q0 3 -3 3h{n(-(k - 6))}q-3 0 -3 -3v{n(-(wh - 6))}q0 -3 3 -3Z' for j in range(m)
            ),
            'v #8FB8E8 #D5EDFF',
            e,
            1.6,
        )
        if kind == 'deck':
            d.path(' '.join(f'M{n(w0 + j*k + 3)} {n(T + 14)}h{n(k - 6)}v30h{n(-(k - 6))}Z' for j in range(m + 1)), 'v #8FB8E8 #D5EDFF', e, 1.6)
        if nose:
            d.path(f'M{b+L-nose+2} {wy}H{b+L-nose+9}L{b+L-nose*.42} {wy+wh}H{b+L-nose+2}Z', 'v #8FB8E8 #D5EDFF', e, 1.6)
        else:
            d.path(f'M{b+L-34} {wy}H{b+L-9}L{b+L-4} {wy+wh+6}H{b+L-34}Z', 'v #8FB8E8 #D5EDFF', e, 1.6)
        d.path(' '.join(f'M{n(w0 + j*k + 7)} {n(wy + wh - 4)}l8 {n(-wh + 8)}h5l-8 {n(wh - 8)}Z' for j in range(m)), '#FFFFFF', op=0.5)
        # door, lamps, bumper
        dx = b + L * (0.6 if nose else 0.78)
        d.path(f'M{dx} {T*.38}V{y-3}M{dx-L*.16} {T*.38}V{y-3}', 'none', e, 1.5, 0.6)
        d.rect(dx - 12, T * 0.32, 8, 3, e, 1.5)
        d.ell(b + L - 5, T * 0.3, 4, 6, '#FFF6CF', e, 1.3)
        d.rect(b, T * 0.32, 5, 10, '#FF6F7E', 2, e, 1.2)
        d.rect(b - 2, y - 4, L + 4, 6, 'v #F2F0FA #B9B2D6', 3, '#8F86B4', 1.2)
        for x in (b + L * 0.21, b + L * 0.8):
            wheel(d, x, -r, r, '#FFD56B' if i > 7 else '#E8E4F4')
        if i == 0:
            d.path(f'M{b+12} {T*.26}q8 -8 16 -2q8 4 4 10q-10 6 -20 -8ZM{b+L*.5} {T*.2}q8 -5 14 0q-2 8 -14 0Z', '#B5794F', op=0.75)
            d.rect(b + L * 0.36, T * 0.42, 26, 5, '#E8E4EE', 1, '#B9AFC8', 1)
            d.path(f'M{b+4} {y-2}q-12 -2 -14 -10', 'none', '#9C94A8', 4)
            d.dots([(b - 16, y - 16, 5), (b - 24, y - 24, 7)], '#CFC8DA', op=0.7)
        if i in (2, 3):
            d.rect(b + 2, T * 0.42, L - 4, 4, c2, 2)
        if i == 4:
            d.path(heart(b + L * 0.46, T * 0.36, 22), '#FF5C8A')
        if i == 5:
            d.poly(star(b + L * 0.46, T * 0.34, 12), '#8B6CFF')
            d.rect(b + 14, T - 7, L * 0.5, 8, '#FFF3C0', 3, e, 1.4)
        if i == 6:
            note(d, b + L * 0.46, T * 0.33, 21, '#FFFFFF')
            d.rect(b + 16, T - 5, L * 0.56, 6, '#FF8DBB', 3)
        if i == 7:
            [d.path(heart(b + L * t, T * 0.28, 15), '#FF6F8E') for t in (0.36, 0.46, 0.56)]
        if i == 8:
            d.path(f'M{b+4} {T*.3}Q{b+L*.3} {T*.5} {b+L*.5} {T*.36}T{b+L-6} {T*.4}', 'none', '#FFD56B', 5)
            [d.poly(star(b + L * t, T * 0.24, 8), '#FFFFFF') for t in (0.36, 0.5, 0.64)]
            d.rect(b + 20, T - 8, L * 0.62, 9, vert('#6A5FA6'), 4, e, 1.4)
        if i == 9:
            d.rect(b + 1, T * 0.45, L - 2, 5, '#FFC94F', 2)
            d.rect(b + 10, T - 6, L - 44, 7, 'd #FFF0B5 #FFCB57 #E99A35', 3.5, '#C98A2E', 1.2)
            [d.poly(star(b + L * t, T * 0.19, 12 if t == 0.5 else 8), '#FFFFFF', '#E9A94A', 1.5) for t in (0.36, 0.5, 0.64)]
            d.dots([(b + 18 + j * 15, T + 52, 2) for j in range(14)], '#FFE9A8')

    return f


for i, v in enumerate(VANS):
    add(
        f'Ven/vancar_{i + 1}',
        van(i),
        'agency van ' + str(i + 1) + ': ' + v[0],
        (-v[1] / 2 - 30 * (i == 0) - 4, -v[2] - 12, v[1] + 8 + 30 * (i == 0), v[2] + 18),
        'shown at native size, faces right; wheels at the lower edge',
    )

TB = (-66, -176, 132, 186)
add('Office/Images/appletree', lambda d: d.part('tree', 0, 0), 'the tree in the yard', TB, 'Prefab/appletree; stands on its lower edge')
SPOT = [(-40, -112), (-8, -138), (30, -132), (44, -100), (2, -98), (-28, -84)]
add(
    'Office/Images/appletree_apples',
    lambda d: [
        (
            d.dot(x, y, 8, 'r #FF9EA4 #F4516C:.7 #D6304F', line('#F4516C'), 1.5),
            d.path(f'M{x} {y-7}q1 -5 5 -6', 'none', '#7A5A3C', 2),
            d.dot(x - 3, y - 3, 2, '#FFFFFF'),
        )
        for x, y in SPOT
    ],
    'ripe apples, laid over the tree',
    TB,
    'same frame as the tree',
)
add(
    'Office/Images/appletree_emeralds',
    lambda d: [
        (
            d.path(f'M{x-8} {y-4}l4 -5h8l4 5l-8 12Z', 'd #B5F7DC #2FC08F:.6 #12906A', '#0F7A5C', 1.5),
            d.path(f'M{x-8} {y-4}h16M{x-3} {y-4}l3 11l3 -11', 'none', '#FFFFFF', 1, 0.7),
        )
        for x, y in SPOT
    ],
    'ripe emeralds, laid over the tree',
    TB,
    'same frame as the tree',
)


