"""Furniture of the dorm: one function a room, driven by a table of twenty grades and four themes."""
from .things import *
from .book import add
from .home import BATH, bw, bh

#        frame, cloth, trim, grade 0 to 4
GRADES = [
    ('#CDB79C', '#D9D3E2', '#B9A48C', 0),
    ('#CDB79C', '#C9D6E8', '#B9A48C', 0),
    ('#D9BC94', '#BFDCF2', '#C99A62', 1),
    ('#D9BC94', '#C9E8D6', '#C99A62', 1),
    ('#E3BE8F', '#FFC9D8', '#C98F5C', 1),
    ('#FFFFFF', '#BFE0FA', '#9CC5F0', 2),
    ('#FFFFFF', '#C6EBDA', '#8FD3B4', 2),
    ('#FFFFFF', '#FFD0DF', '#FF9EC0', 2),
    ('#FFFFFF', '#FFE3A6', '#F5BF5C', 2),
    ('#F3D9BC', '#DCCBFA', '#B89BEA', 2),
    ('#F6DFEA', '#FF9EC0', '#E4709A', 3),
    ('#E3DAFB', '#B79CF2', '#8B6CE0', 3),
    ('#D9EAFD', '#8FB8F5', '#5B8BE0', 3),
    ('#D6F1E6', '#7FD0B0', '#3FA887', 3),
    ('#FFE9D6', '#FFA98F', '#E8775C', 3),
    ('#FFFDF6', '#F48DB0', '#F0BE5A', 4),
    ('#FFFDF6', '#A98FEA', '#F0BE5A', 4),
    ('#FFFDF6', '#7FA3EE', '#F0BE5A', 4),
    ('#FFFDF6', '#E4608C', '#F0BE5A', 4),
    ('#FFFDF6', '#8B6CE8', '#FFC94F', 4),
    ('#FFE6F0', '#FF9EC4', '#FF6FA6', 'candy'),
    ('#D9B383', '#8FCF9A', '#A9713F', 'forest'),
    ('#FFFFFF', '#7FD3EA', '#F7B78F', 'sea'),
    ('#8577D6', '#C9B9FF', '#9FF0E4', 'space'),
]
WORDS = [
    'crates and boxes',
    'second-hand',
    'plain wood',
    'plain wood, mint',
    'plain wood, pink',
    'painted, sky',
    'painted, mint',
    'painted, pink',
    'painted, lemon',
    'painted, lilac',
    'rose suite',
    'violet suite',
    'blue suite',
    'green suite',
    'coral suite',
    'gilded rose',
    'gilded lilac',
    'gilded blue',
    'gilded ruby',
    'gilded star',
    'candy set',
    'forest set',
    'seaside set',
    'space set',
]


def rank(g):
    return g if isinstance(g, int) else 4


def emblem(d, g, x, y, s, c='#FFFFFF'):
    if g == 'candy':
        d.dot(x, y, s * 0.5, c)
        d.path(f'M{x} {y}m{-s*.28} 0a{s*.28} {s*.28} 0 0 1 {s*.56} 0a{s*.18} {s*.18} 0 0 1 {-s*.36} 0', 'none', PINK, s * 0.1)
    elif g == 'forest':
        d.path(f'M{x} {y+s*.5}q{-s*.6} {-s*.5} 0 {-s}q{s*.6} {s*.5} 0 {s}Z', '#6FBF84', line('#6FBF84'), 1.2)
    elif g == 'sea':
        d.path(f'M{x} {y+s*.45}L{x-s*.5} {y-s*.1}Q{x-s*.4} {y-s*.5} {x} {y-s*.5}Q{x+s*.4} {y-s*.5} {x+s*.5} {y-s*.1}Z', '#FFD9C2', line(CORAL), 1.3)
        d.lines([(x, y + s * 0.4, x + k * s, y - s * 0.3) for k in (-0.28, 0, 0.28)], line(CORAL), 1)
    elif g == 'space' or g == 4:
        d.poly(star(x, y, s * 0.55), c if g == 4 else '#9FF0E4', '#FFFFFF', 1)
    elif g >= 2:
        d.path(heart(x, y, s), c)


# ---- bedroom: two beds; picture middle between them --------------------------------------------------------------
RW_, RH_ = 540 / U, 545 / U


def bed(d, x, y, i, w=43, s=1):
    """Seen from its foot: y is the lower edge of the blanket, the pillow lies at the back."""
    f, c, t, g = GRADES[i]
    r = rank(g)
    e = line(t if r < 4 else '#D9A24A')
    hh = 84
    d.ell(x, y + 2, w * 0.56, 5, '#7A3D6A@.16')
    if g == 4 or g in ('candy', 'space'):  # canopy
        d.path(f'M{x-w/2-3} {y-hh+8}V{y-hh-44}M{x+w/2+3} {y-hh+8}V{y-hh-44}', 'none', t, 3)
        d.path(f'M{x-w/2-6} {y-hh-40}Q{x} {y-hh-66} {x+w/2+6} {y-hh-40}Z', vert(c), e, 1.5)
        d.path(f'M{x-w/2-3} {y-hh-40}q4 26 -2 44h9q6 -24 6 -44ZM{x+w/2+3} {y-hh-40}q-4 26 2 44h-9q-6 -24 -6 -44Z', light(c), op=0.85)
    if r == 0:
        d.path(f'M{x-w/2} {y}v{-hh+14}h{w}v{hh-14}Z', vert('#EFE6DA'), e, 1.6)
    else:
        top = (0, 10, 16, 20, 24)[r]
        if r == 1:
            d.rect(x - w / 2 - 2, y - hh - 4, w + 4, 26, vert(f), 4, e, 1.6)
            d.lines([(x + k, y - hh, x + k, y - hh + 16) for k in (-12, 0, 12)], e, 1.4, 0.5)
        else:
            d.path(
                f'M{x-w/2-3} {y-hh+22}V{y-hh+2}Q{x-w/2} {y-hh-top} {x} {y-hh-top}Q{x+w/2} {y-hh-top} {x+w/2+3} {y-hh+2}V{y-hh+22}Z',
                vert(f if r < 4 else c),
                e,
                1.8,
            )
            emblem(d, g, x, y - hh - 2, 12, t if r < 4 else '#FFF3C0')
        d.rect(x - w / 2 - 2, y - hh + 12, w + 4, hh - 10, vert(f), 5, e, 1.6)
    d.rect(x - w / 2 + 2, y - hh + 14, w - 4, 24, '#FFFFFF', 4)
    d.rect(x - w / 2 + 6, y - hh + 16, w - 12, 16, 'v #FFFFFF #F1E8FA', 7, line(WHITE), 1.3)
    d.path(
        f'M{x-w/2+1} {y-hh+38}Q{x} {y-hh+32} {x+w/2-1} {y-hh+38}V{y-6}Q{x+w/2-1} {y-2} {x+w/2-6} {y-2}H{x-w/2+6}Q{x-w/2+1} {y-2} {x-w/2+1} {y-6}Z',
        vert(c),
        line(c),
        1.6,
    )
    d.path(f'M{x-w/2+2} {y-hh+40}Q{x} {y-hh+34} {x+w/2-2} {y-hh+40}V{y-hh+49}Q{x} {y-hh+43} {x-w/2+2} {y-hh+49}Z', '#FFFFFF', op=0.8)
    if r == 0:
        d.rect(x - 10, y - 26, 12, 12, dark(c, 1.4), 1)
        d.path(f'M{x-12} {y-20}h-3M{x+4} {y-20}h3', 'none', '#FFFFFF', 1.4)
    else:
        emblem(d, 2 if g == 1 else g, x, y - 20, 13, '#FFFFFF')
    if r >= 3:
        d.path(f'M{x-w/2+3} {y-5}' + ''.join(f'q{(w-6)/12} 4 {(w-6)/6} 0' for _ in range(6)), 'none', '#FFF3C0' if r == 4 else '#FFFFFF', 2)


def bedroom(i):
    f, c, t, g = GRADES[i]
    r = rank(g)

    def draw(d):
        d.spills = True
        m = RW_ / 2
        fl = RH_ - 225 / U
        y = RH_ - 14
        if r:
            rug(d, m, y - 8, 70, 15, pale(c, 0.3)) if r > 1 else d.ell(m, y - 8, 54, 11, pale(c, 0.4))
        # between and beside the beds
        if r == 0:
            d.path(f'M{m-8} {y-44}h16v16h-16Z', vert('#D9B98F'), line('#D9B98F'), 1.4)
        if r > 2:
            window(d, m - 19, 16, 38, 40, cross=(2, 1), r=5, sill=False, sun=False, seed=i)
            drapes(d, m - 26, 10, 52, 58, c)
        elif r == 2:
            picture(d, m, 36, 30, 34, ('hearts', 'star', 'note')[i % 3], back=t)
        elif r == 1:
            d.rect(m - 12, 24, 24, 28, '#FFFFFF', 2, line(WHITE), 1.4)
            d.path(heart(m, 38, 12), t)
        for s in (-1, 1):
            bed(d, m + s * 76.5 / U, y - 6, i, 43)
        if r > 0:
            for s in (-1, 1):
                x = m + s * 69
                hh = 20 + 3 * r
                d.rect(x - 9, fl + 14 - hh + 8, 18, hh, vert(f), 3, line(t), 1.5)
                d.dot(x, fl + 24 - hh / 2, 1.7, t)
                thing = {'forest': ('plant', 0.22), 'candy': ('balloons', 0.28)}.get(g)
                if s < 0 and thing:
                    d.part(thing[0], x, fl + 23 - hh, thing[1])
                elif r > 1:
                    d.path(f'M{x-7} {fl+22-hh}l3 -13h8l3 13Z' if s < 0 else f'M{x-4} {fl+22-hh}v-12h8v12Z', '#FFF0B8' if s < 0 else vert(PINK), line(t), 1.2)
        if g == 'space':
            d.dots([(18, 20, 9), (RW_ - 20, 28, 6)], vert('#FFB3D6'), '#FFFFFF', 1.5)
            d.ell(18, 20, 15, 4, 'none', '#9FF0E4', 2)
        if g == 'sea':
            d.path(f'M8 {fl+6}q8 -12 16 0Z', '#FFD9C2', line(CORAL), 1.3)

    return draw


# ---- bathroom: same frame as its wallpaper -----------------------------------------------------------------------
def bathroom(i):
    f, c, t, g = GRADES[i]
    r = rank(g)
    e = line(t)

    def draw(d):
        d.spills = True
        fl = bh - 330 / U
        wx = (-1158 - BATH[0]) / U
        tx = (-504 - BATH[0]) / U
        bx = (-1077 - BATH[0]) / U
        low = 14 if i == 0 else 0
        china = '#F3EFE4' if r == 0 else '#FFFFFF'
        # basin with mirror
        if r == 0:
            d.rect(wx - 14, 34, 28, 30, 'd #DDF1FF #BFE0F8', 2, line(f), 1.6)
        elif r < 3:
            d.rect(wx - 20, 20, 40, 46, 'd #E9F7FF #BFE0F8', 12, f, 5)
            d.rect(wx - 22.5, 17.5, 45, 51, 'none', 14, e, 1.3)
        else:
            d.ell(wx, 40, 26, 31, 'd #E9F7FF #BFE0F8', t, 5)
            d.ell(wx, 40, 29, 34, 'none', e, 1.3)
            emblem(d, g, wx, 7, 13, t)
        y = fl + 10 + low
        if r < 2:
            d.path(f'M{wx-5} {y+14}V{y-18}h10v32Z', vert(china), line(WHITE), 1.6)
        else:
            d.rect(wx - 24, y - 22, 48, 40, vert(f), 5, e, 1.8)
            d.lines([(wx, y - 14, wx, y + 14)], e, 1.4)
            d.dots([(wx - 5, y - 2, 1.8), (wx + 5, y - 2, 1.8)], t)
        d.path(f'M{wx-26} {y-30}H{wx+26}Q{wx+22} {y-14} {wx+8} {y-14}H{wx-8}Q{wx-22} {y-14} {wx-26} {y-30}Z', vert(china), line(WHITE), 1.8)
        d.path(f'M{wx} {y-30}v-9q0 -5 8 -4', 'none', t if r > 3 else '#AFA9C8', 3.4)
        if r > 1:
            d.rect(wx + 14, y - 40, 7, 10, vert(c), 2, line(c), 1)
        # toilet
        y = fl + 18
        d.rect(tx - 17, y - 52, 34, 26, vert(china), 5, line(WHITE), 1.8)
        d.path(f'M{tx-20} {y-28}H{tx+20}Q{tx+20} {y-8} {tx+10} {y-4}V{y+6}H{tx-10}V{y-4}Q{tx-20} {y-8} {tx-20} {y-28}Z', vert(china), line(WHITE), 1.8)
        d.ell(tx, y - 27, 21, 6, vert(c if r else '#D9D3E2'), line(c), 1.6)
        d.dot(tx + 11, y - 44, 2.2, t)
        d.path(f'M{tx+28} {y-34}v-8h12', 'none', '#AFA9C8', 2.4)
        d.rect(tx + 29, y - 40, 12, 13, '#FFFFFF', 3, line(WHITE), 1.3)
        # tub from number 4 on
        mx = bw / 2 + 8
        if r:
            d.ell(mx + 6, fl + 58, 40, 13, pale(c, 0.2), '#FFFFFF', 3)
        if i >= 4:
            y = bh - 8
            w = 58 + r * 2
            d.ell(bx, y + 1, w * 1.02, 5, '#7A3D6A@.16')
            if r > 2:
                d.path(f'M{bx-w+14} {y-4}q-7 6 -3 8M{bx+w-14} {y-4}q7 6 3 8', 'none', t, 5)
            d.path(f'M{bx-w} {y-34}H{bx+w}Q{bx+w-2} {y-2} {bx+w-22} {y-2}H{bx-w+22}Q{bx-w+2} {y-2} {bx-w} {y-34}Z', vert(china if r < 3 else f), e, 2)
            d.ell(bx, y - 34, w, 8, vert('#BFE9FA'), line(WHITE), 2.5)
            d.ell(bx, y - 34, w, 8, 'none', '#FFFFFF', 3)
            d.dots([(bx - w + 16 + k * 13, y - 36 - (k * 5) % 7, 5 + k % 3) for k in range(int(w / 7))], '#FFFFFF', '#D5ECF8', 1)
            emblem(d, max(2, r) if isinstance(g, int) else g, bx, y - 16, 13, c)
            d.path(f'M{bx+w-6} {y-34}v-22q0 -7 -10 -5', 'none', t if r > 3 else '#AFA9C8', 3.6)
            if r > 1:
                d.path(f'M{bx-w+10} {y-40}q4 -9 10 -4l6 -1l-5 5q-4 5 -11 0Z', '#FFD56B', '#D9A24A', 1.2)
        else:
            d.path(f'M{bx-20} {bh-8}L{bx-24} {bh-34}H{bx+24}L{bx+20} {bh-8}Z', vert(c), line(c), 1.8)
            d.path(f'M{bx-22} {bh-36}Q{bx} {bh-62} {bx+22} {bh-36}', 'none', '#AFA9C8', 2)
        if r > 1:
            shelf(d, mx - 26, 52, 52, t)
            d.rect(mx - 20, 36, 13, 16, vert(c), 3, line(c), 1.1)
            d.rect(mx - 4, 40, 9, 12, vert(PINK), 2, line(PINK), 1.1)
            d.part('cactus' if r < 3 else 'vase', mx + 15, 52, 0.34)
        if r > 2:
            d.path(f'M{mx-20} 66H{mx+20}', 'none', t, 3)
            d.path(f'M{mx-14} 67h28v26h-28Z', vert(c), line(c), 1.4)
            d.path(f'M{mx-14} 86h28', 'none', '#FFFFFF', 3)
        if g == 4:
            d.part('plant', bw - 28, bh - 8, 0.38, c=t)

    return draw


# ---- kitchen and dining table: 1360 x 880, middle at (0, 960) -----------------------------------------------------
KW, KH = 1360 / U, 880 / U


def kx(v):
    return v / U + KW / 2


def ky(v):
    return (960 - v) / U + KH / 2


def kitchen(i):
    f, c, t, g = GRADES[i]
    r = rank(g)
    e = line(t)
    cook = -443 if i < 10 else -308 if i < 18 else -245 if i == 18 else -277

    def draw(d):
        fl = ky(955)
        x = kx(cook)
        ch = 52
        w0, w1 = x - (44, 58, 70, 84, 92)[r], min(kx(cook) + (44, 62, 84, 110, 122)[r], kx(270))
        top = fl + 12 - ch
        if r:  # wall cupboards and hood
            d.rect(w0, 10, w1 - w0, 30, vert(f), 5, e, 1.8)
            m = max(2, round((w1 - w0) / 40))
            k = (w1 - w0) / m
            d.lines([(w0 + k * j, 12, w0 + k * j, 38) for j in range(1, m)], e, 1.4)
            d.dots([(w0 + k * j + k / 2, 33, 2) for j in range(m)], t)
            if r > 1:
                d.path(f'M{x-22} 40L{x-14} 58H{x+14}L{x+22} 40Z' if r < 4 else f'M{x-26} 40L{x-16} 60H{x+16}L{x+26} 40Z', 'v #F4F2FA #C9C5E0', '#A09ABF', 1.6)
        if r == 0:
            d.rect(x - 34, top + 12, 30, ch - 12, vert('#D9B98F'), 2, line('#D9B98F'), 1.6)
            d.rect(x + 4, top + 12, 30, ch - 12, vert('#D9B98F'), 2, line('#D9B98F'), 1.6)
            d.lines([(x - 34, top + 30, x - 4, top + 30), (x + 4, top + 30, x + 34, top + 30)], line('#D9B98F'), 1.3)
            d.rect(x - 14, top + 2, 28, 10, vert('#A9A3BF'), 3, '#7F789C', 1.5)
            d.dot(x, top + 1, 5, '#FF9A5C')
        else:
            d.rect(w0, top, w1 - w0, ch, vert(f), 5, e, 1.8)
            m = max(2, round((w1 - w0) / 38))
            k = (w1 - w0) / m
            d.lines([(w0 + k * j, top + 10, w0 + k * j, top + ch) for j in range(1, m)], e, 1.4)
            d.dots([(w0 + k * j + k / 2, top + 20, 2) for j in range(m)], t)
            d.rect(w0 - 4, top - 5, w1 - w0 + 8, 10, 'v #FFFFFF #EADFF4' if r < 4 else 'd #FFFFFF #F3E9FA:.4 #FFF3D0', 5, e, 1.6)
            d.rect(x - 19, top + 10, 38, 32, 'v #F4F2FA #C9C5E0', 4, '#A09ABF', 1.5)
            d.rect(x - 13, top + 18, 26, 17, 'v #6A5FA6 #8F7FD0', 3)
            d.ell(x - 9, top - 3, 7, 2.5, '#5B5482')
            d.ell(x + 9, top - 3, 7, 2.5, '#5B5482')
            d.path(f'M{x-17} {top-4}v-11h16v11Z', vert(t if r < 4 else c), line(t), 1.4)
            d.path(f'M{x-18} {top-15}h18', 'none', line(t), 2.4)
            if r > 1:
                sx = w0 + (w1 - w0) * 0.78
                d.rect(sx - 15, top - 3, 30, 5, '#B9D6EA', 2)
                d.path(f'M{sx} {top-4}v-10q0 -5 8 -4', 'none', '#AFA9C8', 3)
            if r > 2:
                d.part('vase', w0 + 14, top - 5, 0.38)
                d.rect(w1 - 26, top - 20, 18, 16, vert(c), 4, line(c), 1.3)
        if r > 0:  # fridge
            q = w1 + 22 if w1 + 44 < kx(290) else w0 - 24
            fh = 74 + r * 6
            d.rect(q - 17, fl + 12 - fh, 34, fh, vert(c if r > 1 else '#FFFFFF'), 7, line(c), 1.8)
            d.lines([(q - 17, fl + 12 - fh * 0.62, q + 17, fl + 12 - fh * 0.62)], line(c), 1.4)
            d.path(f'M{q+10} {fl+12-fh*.56}v12M{q+10} {fl+12-fh*.76}v8', 'none', '#FFFFFF', 3)
            emblem(d, g if not isinstance(g, int) else max(2, r), q - 3, fl + 12 - fh * 0.82, 10, '#FFFFFF')
        # dining table
        a, b = (539, 539) if i == 0 else (493, 493) if i == 1 else (399, 563) if i < 10 else (340, 552) if i < 17 else (352, 563) if i < 20 else (346, 557)
        m = kx((a + b) / 2)
        w = (b - a) / U + (56 if a == b else 62)
        y = ky(905)
        ly = ky(745)
        d.ell(m, ly, w * 0.52, 7, '#7A3D6A@.16')
        for s in {a, b}:  # chairs behind the table
            cx = kx(s)
            d.rect(cx - 15, y - 40, 30, 40, vert(c if r > 1 else f), 9, line(c if r > 1 else t), 1.7)
            emblem(d, max(2, r) if isinstance(g, int) else g, cx, y - 26, 10, '#FFFFFF') if r > 1 else None
        if r == 0:
            w0, w1 = kx(360), kx(a + 88)  # the dish stands beside the only seat
            d.rect(w0 + 6, y + 6, w1 - w0 - 12, ly - y - 8, vert('#D9B98F'), 2, line('#D9B98F'), 1.7)
            d.lines([(w0 + 6, (y + ly) / 2, w1 - 6, (y + ly) / 2)], line('#D9B98F'), 1.3)
            d.path(f'M{w0} {y+8}L{w0+9} {y-15}H{w1-9}L{w1} {y+8}Z', vert('#E3C9A3'), line('#D9B98F'), 1.6)
        else:
            d.path(f'M{m-w/2+12} {y+6}L{m-w/2+7} {ly}M{m+w/2-12} {y+6}L{m+w/2-7} {ly}', 'none', e, 8)
            d.path(f'M{m-w/2+12} {y+6}L{m-w/2+7} {ly}M{m+w/2-12} {y+6}L{m+w/2-7} {ly}', 'none', f, 4.4)
            d.path(
                f'M{m-w/2+3} {y+4}H{m+w/2-3}L{m+w/2-9} {y+19}' + ''.join(f'q{-(w-18)/12} 6 {-(w-18)/6} 0' for _ in range(6)) + 'Z', vert(c), line(c), 1.5
            ) if r > 1 else None
            d.path(f'M{m-w/2} {y+8}L{m-w/2+9} {y-12}H{m+w/2-9}L{m+w/2} {y+8}Z', f'v {dark(f, .5)} {light(f)}', e, 1.8)
        if r > 1:
            d.part('pendant', m, 34, 0.5, a=c)

    return draw


# ---- TV corner: 820 x 720, middle at (390, -430) ------------------------------------------------------------------
TW, TH = 820 / U, 720 / U
TV = {
    **{i: ((88, 176), 'A', 1) for i in (0,)},
    1: ((76, 212), 'B', 0.9),
    2: ((76, 212), 'B', 1),
    3: ((87, 212), 'B', 1),
    **{i: ((82, 235), 'C', 1) for i in list(range(4, 20)) + [22]},
    20: ((82, 194), 'D', 1),
    21: ((82, 212), 'E', 1),
    23: ((82, 235), 'F', 1),
}
SIZE = dict(A=(150, 110), B=(210, 130), C=(310, 175), D=(250, 160), E=(270, 160), F=(330, 185))


def tvcorner(i, glow=False):
    f, c, t, g = GRADES[i]
    r = rank(g)
    e = line(t)

    def draw(d):
        d.spills = True
        (px, py), kind, k = TV[i]
        x, y = TW / 2 + px / U, TH / 2 - py / U
        w, h = SIZE[kind][0] * k / U, SIZE[kind][1] * k / U
        m = TW / 2 + 82 / U
        base = TH / 2 - 100 / U
        if r:
            rug(d, m, TH - 70, 95, 42 + r * 3, pale(c, 0.25))
        else:
            d.path(f'M{m-70} {TH-104}h140l12 56h-164Z', '#E6DCCB', '#C9BBA3', 1.5)
        cw = w + (16, 30, 44, 70, 84)[r]
        d.ell(m, base + 2, cw * 0.54, 5, '#7A3D6A@.16')
        if r == 0:
            d.rect(m - 26, y + h / 2 + 4, 52, base - y - h / 2 - 4, vert('#D9B98F'), 2, line('#D9B98F'), 1.7)
        else:
            d.rect(m - cw / 2, base - 24, cw, 24, vert(f), 6, e, 1.8)
            mm = max(2, round(cw / 44))
            d.lines([(m - cw / 2 + cw * j / mm, base - 18, m - cw / 2 + cw * j / mm, base - 4) for j in range(1, mm)], e, 1.3)
            d.dots([(m - cw / 2 + cw * (j + 0.5) / mm, base - 12, 1.9) for j in range(mm)], t)
            d.path(f'M{x-10} {base-24}L{x-6} {y+h/2+4}h12L{x+10} {base-24}Z', '#C9CDE3')
        if kind == 'A':
            d.lines([(x, y - h / 2 - 4, x - 12, y - h / 2 - 18), (x, y - h / 2 - 4, x + 12, y - h / 2 - 18)], '#7F789C', 2)
        fr = '#8A7F9C' if r == 0 else {'candy': '#FF8DBB', 'forest': '#B98A5C', 'sea': '#5FC3D8', 'space': '#6A5FD0'}.get(g, '#5B5190')
        if glow:
            for k, op in ((12, 0.25), (6, 0.5)):
                d.rect(x - w / 2 - 5 - k, y - h / 2 - 5 - k, w + 10 + 2 * k, h + 10 + 2 * k, f'#9FF0E4@{op}', 7 + k)
            d.rect(m - cw / 2 + 4, base, cw - 8, 5, '#9FF0E4@.8', 2.5)
        d.rect(x - w / 2 - 5, y - h / 2 - 5, w + 10, h + 10, vert(fr), 7, line(fr), 1.8)
        d.rect(x - w / 2, y - h / 2, w, h, 'd #4A4270 #6A5FA6', 4)
        d.path(f'M{x-w/2+4} {y+h/2-3}L{x-w*.1} {y-h/2}h{w*.14}L{x-w/2+w*.3} {y+h/2-3}Z', '#FFFFFF', op=0.12)
        if r > 1:
            d.part('speaker', m - cw / 2 + 9, base - 24, 0.24 + 0.03 * r)
            d.part('speaker', m + cw / 2 - 9, base - 24, 0.24 + 0.03 * r)
        if r > 2:
            d.part('floorlamp' if i % 2 else 'monstera', 22, base + 18, 0.42)
        # low seat for three: they sit with their backs to us
        sy = TH / 2 + 150 / U
        sx = TW / 2 + 86 / U
        sw = 330 / U
        if r == 0:
            [d.ell(TW / 2 + q / U, sy - 6, 17, 8, vert(('#D9D3E2', '#CFC0B0', '#C9D6E8')[j]), '#A99FB5', 1.5) for j, q in enumerate((192, 75, -19))]
        else:
            d.ell(sx, sy + 10, sw * 0.54, 6, '#7A3D6A@.16')
            d.rect(sx - sw / 2, sy - 14, sw, 24, vert(c), 11, line(c), 2)
            d.rect(sx - sw / 2 + 4, sy - 17, sw - 8, 13, light(c), 6.5, line(c), 1.5)
            d.lines([(sx - sw / 6, sy - 15, sx - sw / 6, sy + 8), (sx + sw / 6, sy - 15, sx + sw / 6, sy + 8)], line(c), 1.3, 0.6)
            d.path(f'M{sx-sw/2+12} {sy+10}v6M{sx+sw/2-12} {sy+10}v6', 'none', t, 5)
        if r > 1:
            d.ell(26, sy + 10, 17, 5, '#7A3D6A@.14')
            d.rect(10, sy - 14, 32, 7, vert(f), 3.5, e, 1.5)
            d.path(f'M16 {sy-7}v18M36 {sy-7}v18', 'none', e, 3)
            d.part('cup', 26, sy - 14, 0.5, a=c)

    return draw


PROG = ['cartoon', 'concert', 'weather']


def telly(j, kind):
    w, h = SIZE[kind][0] / U, SIZE[kind][1] / U

    def f(d):
        if j == 0:
            d.rect(0, 0, w, h, 'v #A9DEFF #E9F7FF')
            d.path(f'M0 {h}V{h*.72}Q{w*.3} {h*.5} {w*.6} {h*.72}T{w} {h*.68}V{h}Z', '#9BDDA0')
            d.dot(w * 0.5, h * 0.56, h * 0.2, '#FFD98A', line('#FFD98A'), 1.2)
            d.dots([(w * 0.46, h * 0.53, 1.6), (w * 0.54, h * 0.53, 1.6)], '#5A3A3E')
            d.path(f'M{w*.46} {h*.6}q{w*.04} {h*.08} {w*.08} 0', 'none', '#5A3A3E', 1.4)
            d.dots([(w * 0.43, h * 0.4, h * 0.07), (w * 0.57, h * 0.4, h * 0.07)], '#FFD98A', line('#FFD98A'), 1.2)
        if j == 1:
            d.rect(0, 0, w, h, 'v #7F6FE0 #FF9ED2')
            d.path(' '.join(f'M{w*q} 0L{w*q-h*.3} {h}h{h*.6}Z' for q in (0.2, 0.5, 0.8)), '#FFFFFF', op=0.22)
            d.path(f'M{w*.42} {h}q0 {-h*.34} {w*.08} {-h*.36}q{w*.08} {h*.02} {w*.08} {h*.36}Z', '#FFFFFF')
            d.dot(w * 0.5, h * 0.5, h * 0.12, '#FFFFFF')
            crowd(d, h * 0.92, h * 0.1, 1, 0, w, '#5B4FB0', 0.4, seed=3)
        if j == 2:
            d.rect(0, 0, w, h, 'd #FFF3C9 #FFD9E6')
            d.dot(w * 0.32, h * 0.46, h * 0.2, '#FFC65C')
            d.part('cloud', w * 0.5, h * 0.66, h / 90)
            d.path(heart(w * 0.78, h * 0.4, h * 0.26), '#FF8DBB')
            d.rect(w * 0.1, h * 0.82, w * 0.8, h * 0.09, '#FFFFFF', 2, op=0.9)

    return f


for k, kind in enumerate('ABCDEF'):
    for j in range(3):
        add(
            f'Home/furniture/tv_{k * 3 + j}',
            telly(j, kind),
            f'TV programme: {PROG[j]}, screen size {k + 1}',
            (0, 0, SIZE[kind][0] / U, SIZE[kind][1] / U),
            'on the screen of the TV corner',
        )

for i in range(24):
    w = WORDS[i]
    seats = 'middle at (390, -430); the TV and three seats have fixed places'
    add(f'Home/furniture/liv_{i}', tvcorner(i), f'TV corner {i}: {w}', (0, 0, TW, TH), seats)
    if i == 23:  # its animation changes between two pictures
        add(f'Home/furniture/liv_{i}_2', tvcorner(i, True), f'TV corner {i} with its lights on', (0, 0, TW, TH), seats)
    add(
        f'Home/furniture/ki_{i}_1',
        kitchen(i),
        f'kitchen and dining table {i}: {w}',
        (0, 0, KW, KH),
        'middle at (0, 960); stove, seats and dish have fixed places',
    )
    add(f'Home/furniture/bath_{i}', bathroom(i), f'bathroom {i}: {w}' + ('' if i > 3 else ', no bath yet'), (0, 0, bw, bh), 'middle at (-845, 545)')
    add(
        f'Home/furniture/room_{i}',
        bedroom(i),
        f'bedroom with two beds {i}: {w}',
        (0, 0, RW_, RH_),
        'middle at (-975, -42), (1093, 533), (1093, -67), (1093, 1133), (-976, 1131)',
    )


# ---- entry icons of the estate tab: the main piece on a round tile ------------------------------------------------
def tile(i, draw):
    def f(d):
        t = GRADES[i][2]
        d.rect(3, 3, 74, 74, f'v #FFFFFF {pale(t, .72)}', 20, pale(t, 0.35), 2.5)
        with d.g(clip='M8 22Q8 8 22 8H58Q72 8 72 22V58Q72 72 58 72H22Q8 72 8 58Z'):
            draw(d)

    return f


def ic(kind, i):
    f, c, t, g = GRADES[i]
    r = rank(g)

    def bed_(d):
        size, wide = (0.62, 54) if r < 2 else (0.53, 72) if r < 4 else (0.4, 100)  # the best ones are the highest
        with d.g((40, 67), size):
            bed(d, 0, 0, i, wide)

    def liv_(d):
        d.part('sofa' if r else 'armchair', 40, 62, 0.29 if r else 0.42, a=c if r else '#CFC0B0', b='#FFFFFF' if r < 4 else '#FFE3A6')

    def ki_(d):
        d.rect(14, 30, 52, 36, vert(f), 5, line(t), 2)
        d.rect(11, 25, 58, 9, vert(WHITE), 4, line(t), 1.6)
        d.rect(28, 40, 24, 18, 'v #6A5FA6 #8F7FD0', 3, '#A09ABF', 1.5)
        d.path('M24 25v-11h22v11Z', vert(c), line(c), 1.8)
        d.path('M22 14h26', 'none', line(c), 3)
        d.dots([(20 + j * 8, 37, 1.8) for j in range(6)], t)

    def bath_(d):
        if r:
            d.path('M12 36H68Q66 62 54 62H26Q14 62 12 36Z', vert(f), line(t), 2)
            d.ell(40, 36, 28, 6, '#BFE9FA', '#FFFFFF', 3)
            d.dots([(24 + j * 8, 33 - j % 2 * 4, 5.5) for j in range(5)], '#FFFFFF', '#D5ECF8', 1)
            emblem(d, max(2, r) if isinstance(g, int) else g, 40, 50, 13, c)
        else:
            d.path('M22 64L18 34H62L58 64Z', vert(c), line(c), 2)
            d.path('M20 34Q40 4 60 34', 'none', '#AFA9C8', 2.5)

    return tile(i, dict(liv=liv_, ki=ki_, bath=bath_, bed=bed_)[kind])


for kind, nm in (('liv', 'sofa'), ('ki', 'kitchen'), ('bath', 'bath'), ('bed', 'bed')):
    for i in range(20):
        add(f'Home/furniture/icon_{kind}_{i}', ic(kind, i), f'estate tab: {nm} {i}, {WORDS[i]}', (0, 0, 80, 80))
from .home import SKIN


def hicon(i):
    _, c, t, *_r = SKIN[i]

    def f(d):
        d.rect(3, 3, 74, 74, f'v #E3F2FF {pale(t, .6)}', 20, pale(t, 0.3), 2.5)
        w, h, y = 38, (20, 23, 25, 28, 31)[i], 65
        x = 40 - w / 2
        if i > 1:
            d.rect(x - 8, y - h * 0.66, 10, h * 0.66, vert(c), 1, line(t), 1.6)
            d.rect(x + w - 2, y - h * 0.66, 10, h * 0.66, vert(c), 1, line(t), 1.6)
            d.path(f'M{x-11} {y-h*.66}l8 -8l8 8ZM{x+w-5} {y-h*.66}l8 -8l8 8Z', vert(t), line(t), 1.5)
        d.rect(x + w - 12, y - h - 15, 7, 14, vert(t), 1, line(t), 1.6)
        d.rect(x, y - h, w, h, vert(c), 2, line(t), 2)
        d.path(f'M{x-5} {y-h}L40 {y-h-17}L{x+w+5} {y-h}Z', vert(t), line(t), 2)
        d.path(f'M35 {y}v-9q0 -5 5 -5t5 5v9Z', t)
        d.boxes(
            [(x + 5, y - 14, 6, 7), (x + w - 11, y - 14, 6, 7)]
            + ([(x + 5, y - h + 5, 6, 6), (37, y - h + 5, 6, 6), (x + w - 11, y - h + 5, 6, 6)] if i > 1 else []),
            '#BFE3FF',
            '#FFFFFF',
            1.6,
        )
        if i == 4:
            d.poly(star(40, 28, 5.5), '#FFF3C0', '#FFFFFF', 1.5)

    return f


for i in range(5):
    add(f'Home/furniture/icon_home_{i}', hicon(i), f'estate tab: house from level {(1, 25, 50, 75, 100)[i]}', (0, 0, 80, 80))
