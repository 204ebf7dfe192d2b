"""Gifts of the fans, prizes, gift boxes, flowers and other things that stand or are held."""
from .draw import *
from .book import add
from .marks import B, record, sparks, lovegem, emerald, gem


def vg(c, a=0.3, b=0.2):
    return f'v {light(c, a)} {c}:.5 {dark(c, b)}'


def hg(c, a=0.45, b=0.25):
    return f'h {dark(c, .08)} {light(c, a)}:.25 {c}:.6 {dark(c, b)}'


def stand(path, w, h, body, what, floor=None):
    add(path, w, h, shadow(0, -2, floor or w * 0.4, 6) + body, what, (-w / 2, -h + 10, w, h))


def keys(x, y, w, h, m):
    return (
        rect(x, y, w, h, 2, '#FFFFFF')
        + path(' '.join(f'M{n(x + i * w / m)} {n(y)}v{n(h)}' for i in range(1, m)), 'none', '#CFC3E3', 1.6)
        + path(
            ' '.join(f'M{n(x + (i + .7) * w / m)} {n(y)}h{n(w / m * .6)}v{n(h * .58)}h{n(-w / m * .6)}Z' for i in range(m - 1) if i % 7 not in (2, 6)),
            '#4B3F73',
        )
    )


# ---- support items: they stand in the bedrooms, the floor is y 0 -----------------------------------------------------
stand(
    'support/sup_co_0',
    260,
    200,
    rect(-70, -26, 140, 24, 8, vg('#8B7BD0'))
    + rect(-60, -34, 120, 12, 5, light('#8B7BD0', 0.5))
    + path('M-16 -34H16L20 -24H-20Z', '#4B3F73')
    + rect(-66, -124, 132, 92, 12, vg('#5A4C8C'))
    + rect(-57, -116, 114, 74, 7, 'd #7BE0FF #6C8CF5:.5 #B06CF0')
    + path('M-57 -56Q-30 -72 -6 -58T57 -60V-49Q57 -42 50 -42H-50Q-57 -42 -57 -49Z', '#57D68C')
    + dot(-24, -74, 9, '#FFD35E')
    + dot(20, -76, 9, '#FF8DBB')
    + star(0, -98, 9)
    + icon('video-game~', -88, -14, 52, -8)
    + icon('video-game~', 88, -14, 52, 8, to='#FF5C8A'),
    'COOL 0: game console for two',
)
stand('support/sup_co_1', 200, 200, icon('skateboard', 0, -70, 146), 'COOL 1: skateboard')


def players(y, c, xs):
    return line(f'M-98 {y}H98', '#DCE3F5', 4) + ''.join(rect(x - 5, y - 13, 10, 26, 4, c) + dot(x, y - 15, 5, light(c, 0.5)) for x in xs)


stand(
    'support/sup_co_2',
    280,
    170,
    path('M-84 -50L-96 0H-84L-70 -50ZM84 -50L96 0H84L70 -50Z', vg('#7A5A9E'))
    + rect(-104, -84, 208, 44, 10, vg('#F08A4B'))
    + path('M-96 -84L-80 -118H80L96 -84Z', 'v #7FE0A0 #3DB874')
    + path('M-88 -101H88M0 -118V-84', 'none', '#FFFFFF@.7', 2.5)
    + path('M-104 -82L-86 -122H86L104 -82', 'none', '#C9643A', 7)
    + players(-106, '#F4516C', (-48, 0, 48))
    + players(-92, '#4DA8F5', (-26, 28))
    + ''.join(dot(s * 106, y, 6, '#4B3F73') for s in (-1, 1) for y in (-106, -92)),
    'COOL 2: table football for two',
)
stand(
    'support/sup_co_3',
    200,
    230,
    rect(-54, -12, 108, 12, 6, vg('#6C6F98'))
    + path('M44 -10V-196Q44 -206 34 -206H-2', 'none', '#6C6F98', 10)
    + line('M-2 -206V-182', '#B5BBDA', 5)
    + rect(-30, -184, 56, 132, 22, hg('#F4516C'))
    + rect(-30, -160, 56, 12, 0, '#FFFFFF@.85')
    + rect(-30, -82, 56, 12, 0, '#FFFFFF@.85')
    + star(-2, -115, 19)
    + icon('boxing-glove~', -56, -40, 50, 12),
    'COOL 3: punching bag',
)
stand(
    'support/sup_co_4',
    280,
    190,
    path('M-116 -92H116L106 0H-106Z', 'v #5B4E99 #352C66')
    + path('M-104 -78H104L97 -12H-97Z', 'v #44397D #2C2457')
    + ''.join(
        rect(-84 + i * 19, -30 - h, 12, h, 4, ('#FF6FAD', '#FFC23D', '#3FCFB2', '#4DA8F5')[i % 4]) for i, h in enumerate((14, 28, 20, 38, 24, 38, 20, 28, 14))
    )
    + rect(-124, -106, 248, 18, 8, 'v #8B7BD8 #6352B5')
    + oval(-74, -112, 40, 13, 'd #6B5F96 #3A3060')
    + oval(-74, -113, 14, 5, PINK)
    + oval(74, -112, 40, 13, 'd #6B5F96 #3A3060')
    + oval(74, -113, 14, 5, SKY)
    + rect(-24, -124, 48, 18, 5, '#FFFFFF')
    + ''.join(dot(-14 + i * 14, -115, 4, c) for i, c in enumerate((PINK, LEMON, MINT)))
    + icon('headphone~', 0, -142, 56),
    'COOL 4: double DJ desk',
)


def drum(x, y, w, h, c):
    return (
        rect(x - w / 2, y, w, h, 5, hg(c))
        + oval(x, y, w / 2, w * 0.14, 'v #FFFFFF #EDE4F7', '#C9CFE6', 3)
        + rect(x - w / 2 - 1, y + h - 5, w + 2, 6, 3, '#D5DCF0')
    )


def cymbal(x, y, r, a=0):
    return line(f'M{x} {y}L{x * .82} -4', '#B5BBDA', 4) + g(oval(0, 0, r, r * 0.22, f'd {GOLD[0]} {GOLD[1]} {GOLD[2]}') + dot(0, -2, 5, GOLD[2]), x, y, r=a)


stand(
    'support/sup_co_5',
    260,
    200,
    cymbal(-88, -130, 36, 10)
    + cymbal(90, -142, 36, -10)
    + drum(-70, -66, 62, 50, CORAL)
    + drum(72, -70, 62, 54, CORAL)
    + drum(-28, -120, 48, 34, CORAL)
    + drum(28, -120, 48, 34, CORAL)
    + dot(0, -46, 46, vg(CORAL))
    + dot(0, -46, 38, 'd #FFFFFF #EEE3F8')
    + star(0, -45, 23),
    'COOL 5: drum kit',
)
stand(
    'support/sup_cu_0',
    200,
    190,
    path('M-34 -104Q-56 -176 -30 -178Q-8 -176 -10 -108ZM34 -104Q56 -176 30 -178Q8 -176 10 -108Z', 'd #FFFFFF #FFD3E5')
    + path('M-30 -112Q-40 -160 -29 -163Q-18 -160 -18 -112ZM30 -112Q40 -160 29 -163Q18 -160 18 -112Z', '#FF9EC4')
    + path(
        'M-74 -92Q-84 -122 -50 -116Q0 -126 50 -116Q84 -122 74 -92Q84 -52 74 -24Q80 2 50 -4Q0 4 -50 -4Q-80 2 -74 -24Q-84 -52 -74 -92Z',
        'd #FFFFFF #FFE6F0:.5 #FFB9D4',
    )
    + dot(-26, -64, 7, INK)
    + dot(26, -64, 7, INK)
    + dot(-24, -66, 2.5, '#FFFFFF')
    + dot(28, -66, 2.5, '#FFFFFF')
    + oval(-44, -48, 12, 7, '#FF8DBB@.55')
    + oval(44, -48, 12, 7, '#FF8DBB@.55')
    + path('M-7 -52H7L0 -45Z', '#FF6FAD', '#FF6FAD', 3)
    + line('M0 -44V-40M0 -40Q-7 -32 -13 -38M0 -40Q7 -32 13 -38', '#C95C8F', 3),
    'CUTE 0: bunny cushion',
)
stand(
    'support/sup_cu_1',
    200,
    210,
    ''.join(
        dot(x, y, r, 'r #FFFFFF@.95 #CDEBFF@.45:.45 #D9B8FF@.55:.8 #FF9ECF@.75', '#FFFFFF', 2) + dot(x - r * 0.35, y - r * 0.38, r * 0.18, '#FFFFFF')
        for x, y, r in ((-46, -168, 20), (2, -150, 27), (48, -176, 16), (60, -132, 14), (-30, -122, 12), (26, -108, 9))
    )
    + rect(-52, -70, 104, 64, 22, vg('#5FD3C4'))
    + rect(-46, -66, 92, 22, 14, '#FFFFFF@.3')
    + path('M-18 -70L-30 -96H30L18 -70Z', vg('#FF8DBB'))
    + oval(0, -96, 30, 8, '#FFD3E5')
    + heart(0, -32, 34, '#FFFFFF')
    + ''.join(rect(x, -10, 18, 10, 4, '#3A9E9A') for x in (-42, 24)),
    'CUTE 1: bubble machine',
)
stand(
    'support/sup_cu_2',
    200,
    180,
    path('M-72 -40H-58V0H-72ZM58 -40H72V0H58Z', vg('#F0709F'))
    + rect(-82, -136, 164, 96, 16, vg('#FF9EC4'))
    + rect(-72, -126, 144, 40, 10, '#FFD3E5')
    + heart(0, -105, 26)
    + icon('musical-note~', -46, -106, 26)
    + icon('musical-note~', 46, -106, 26)
    + rect(-90, -76, 180, 14, 6, light('#FF9EC4', 0.35))
    + keys(-78, -66, 156, 26, 11)
    + rect(-90, -44, 180, 10, 5, '#F0709F'),
    'CUTE 2: toy piano',
)
stand('support/sup_cu_3', 200, 200, icon('teddy-bear', 0, -76, 162), 'CUTE 3: plush bear')
stand(
    'support/sup_cu_4',
    280,
    290,
    icon('teddy-bear^', 0, -122, 260, to='#FFB8D2', lum=1.5) + icon('ribbon', 0, -128, 74, to='#8B6CFF', lum=1.4),
    'CUTE 4: giant plush bear',
)
stand('support/sup_cu_5', 220, 250, icon('carousel-horse^', 0, -112, 236), 'CUTE 5: carousel horse')
stand(
    'support/sup_pt_0',
    220,
    246,
    path('M-76 -70L-70 0H-60L-56 -70ZM76 -70L70 0H60L56 -70Z', vg('#E9B95B'))
    + oval(0, -152, 62, 70, f'd {GOLD[0]} {GOLD[1]} {GOLD[2]}')
    + oval(0, -152, 52, 60, 'd #E9F7FF #BFE0FA:.5 #E6D3FA')
    + path('M-32 -130L8 -198L24 -190L-20 -112Z', '#FFFFFF@.6')
    + ''.join(dot(math.sin(a) * 57, -152 - math.cos(a) * 65, 5.5, '#FFFBE0', '#FFD35E', 2) for a in [i * math.pi / 6 - 2.6 for i in range(11)])
    + rect(-92, -86, 184, 46, 12, 'v #FFFFFF #F3E3F7')
    + rect(-98, -92, 196, 14, 7, vg('#FFD3E0'))
    + rect(-38, -70, 76, 22, 7, '#FFE6EE', '#F0A8C0', 2.5)
    + dot(0, -59, 4.5, '#E9B95B')
    + icon('lotion-bottle~', 64, -108, 38)
    + icon('lipstick~', -66, -106, 32),
    'PRETTY 0: dressing mirror',
)
stand(
    'support/sup_pt_1',
    280,
    190,
    path('M-12 -70H12L20 -8H-20Z', vg('#E9B95B'))
    + oval(0, -4, 44, 9, vg('#E9B95B'))
    + path(
        'M-100 -92Q-104 -56 -88 -44Q-74 -34 -60 -46Q-44 -32 -30 -45Q-14 -30 0 -45Q14 -30 30 -45Q44 -32 60 -46Q74 -34 88 -44Q104 -56 100 -92Z',
        'v #FFFFFF #E6D5F7',
    )
    + oval(0, -92, 100, 22, 'v #FFFFFF #F6ECFD', '#D9C6F7', 3)
    + icon('teapot~', 0, -122, 68, to='#F49BBB')
    + icon('teacup-without-handle~', -62, -106, 44)
    + icon('teacup-without-handle~', 62, -106, 44)
    + flower(-28, -90, 8, '#FF9EC4')
    + flower(30, -88, 8, '#B58CF5'),
    'PRETTY 1: tea table for two',
)


def blooms(pts, cols):
    return ''.join(flower(x, y, r, cols[i % len(cols)], '#FFE08A', 5, i) for i, (x, y, r) in enumerate(pts))


stand(
    'support/sup_pt_2',
    290,
    284,
    path('M-112 0V-180Q-112 -246 0 -246Q112 -246 112 -180V0', 'none', '#E9DDF5', 13)
    + path('M-115 0V-180Q-115 -250 0 -250', 'none', '#FFFFFF', 4)
    + line('M-62 -226V-62M62 -226V-62', '#D9B25F', 5)
    + rect(-80, -112, 160, 46, 14, 'v #FFFFFF #EBDDF9')
    + path('M-56 -108V-70M-28 -108V-70M0 -108V-70M28 -108V-70M56 -108V-70', 'none', '#D9C6F0', 4)
    + rect(-86, -72, 172, 20, 10, vg('#F6B9C4'))
    + path('M-114 -150Q-120 -236 -30 -248M114 -150Q120 -236 30 -248', 'none', '#7CC58A', 8)
    + blooms(
        [
            (-114, -150, 13),
            (-112, -186, 15),
            (-96, -214, 13),
            (-66, -238, 16),
            (-30, -248, 12),
            (114, -150, 13),
            (112, -186, 15),
            (96, -214, 13),
            (66, -238, 16),
            (30, -248, 12),
            (0, -250, 15),
        ],
        ['#FF9EC4', '#FFFFFF', '#D9B8FA'],
    ),
    'PRETTY 2: flower swing for two',
)
stand(
    'support/sup_pt_3',
    190,
    250,
    path('M-8 -120L-40 0H-30L0 -96L30 0H40L8 -120Z', vg('#E9B95B'))
    + line('M-24 -44H24', '#D59230', 6)
    + path('M-34 -142H34L24 -98H-24Z', 'v #FFFFFF #E3D0F7')
    + rect(-40, -148, 80, 13, 6, '#FFFFFF', '#D9C6F7', 2)
    + ''.join(path(f'M0 -140Q{x} {y} {x*1.5} {y-6}Q{x*.9} {y+24} 0 -140Z', '#6FBF84') for x, y in ((-44, -160), (44, -160), (-30, -200), (30, -200)))
    + blooms([(-40, -164, 19), (40, -164, 19), (-22, -196, 20), (24, -194, 20), (0, -168, 22), (0, -220, 17)], ['#FF9EC4', '#C9A3F7', '#FFFFFF', '#FFB8A0']),
    'PRETTY 3: flower stand',
)


def pillar(x):
    t = min((i / 200 for i in range(201)), key=lambda t: abs((1 - t) ** 2 * 68 + 2 * t * (1 - t) * 64 - t * t * 36 - x))
    return -((1 - t) ** 2) * 208 - 2 * t * (1 - t) * 100 - t * t * 14


stand(
    'support/sup_pt_4',
    200,
    260,
    line(' '.join(f'M{x} -212V{n(pillar(x))}' for x in range(-38, 62, 12)), '#C9A9E8', 2.4)
    + path('M-50 -12Q-64 -120 -54 -214Q-50 -236 -30 -228Q-4 -204 20 -214Q48 -226 66 -206', 'none', GOLD[3], 17)
    + path('M-50 -12Q-64 -120 -54 -214Q-50 -236 -30 -228Q-4 -204 20 -214Q48 -226 66 -206', 'none', f'v {GOLD[0]} {GOLD[1]} {GOLD[2]}', 12)
    + path('M68 -208Q64 -100 -36 -14', 'none', GOLD[3], 22)
    + path('M68 -208Q64 -100 -36 -14', 'none', f'd {GOLD[1]} {GOLD[2]}', 17)
    + rect(-74, -20, 70, 19, 9, f'v {GOLD[1]} {GOLD[2]}')
    + dot(-52, -224, 14, f'd {GOLD[0]} {GOLD[2]}')
    + blooms([(62, -214, 15), (46, -224, 11)], ['#FF9EC4', '#FFFFFF']),
    'PRETTY 4: harp',
)
stand(
    'support/sup_pt_5',
    300,
    240,
    path('M-96 -64H-84L-88 0H-96ZM60 -64H74L70 0H62ZM112 -64H124L120 0H112Z', vg('#E6D8F5'))
    + path('M-118 -104L-90 -212Q-40 -226 0 -190Q40 -160 116 -166L126 -106Z', 'd #FFFFFF #F1E6FB:.6 #D6C3F0')
    + path('M-100 -106L-76 -196Q-36 -206 0 -172Q40 -144 104 -150L110 -106Z', 'd #FFF0C4 #F0C468')
    + line('M40 -110L64 -160', '#C9B4E4', 5)
    + path('M-128 -108H130Q136 -60 120 -58H-118Q-132 -60 -128 -108Z', 'v #FFFFFF #E3D3F5')
    + rect(-134, -90, 150, 13, 5, '#FFFFFF')
    + keys(-126, -82, 134, 18, 12)
    + rect(-134, -66, 152, 8, 4, '#D6C3F0')
    + star(84, -84, 12),
    'PRETTY 5: white grand piano',
)
stand(
    'support/sup_s_0',
    290,
    180,
    ''.join(rect(x, -16, 14, 16, 4, '#E9B95B') for x in (-104, 90))
    + path('M-112 -70Q-112 -150 0 -154Q112 -150 112 -70V-30H-112Z', 'v #D8456B #A01746')
    + path('M-50 -142V-70M0 -148V-70M50 -142V-70', 'none', '#8A1040', 4)
    + ''.join(dot(x, y, 4.5, '#F2C464') for x, y in ((-50, -112), (0, -116), (50, -112)))
    + rect(-90, -76, 88, 34, 14, 'v #F0648A #C22A58')
    + rect(2, -76, 88, 34, 14, 'v #F0648A #C22A58')
    + rect(-104, -46, 208, 32, 10, 'v #B51F4B #8A1040')
    + ''.join(rect(x, -98, 40, 82, 18, 'v #E8557C #A8184A') + dot(x + 20, -80, 12, '#F0789A') for x in (-126, 86)),
    'SEXY 0: velvet sofa for two',
)


def flacon(x, y, c, k, s=1):
    return g(
        rect(-5, -48, 10, 12, 2, '#FFE08A')
        + rect(-9, -60, 18, 14, 5, vg('#E9B95B'))
        + path(('M-18 -38H18L22 0H-22Z', 'M0 -40Q28 -34 24 -14Q20 0 0 0Q-20 0 -24 -14Q-28 -34 0 -40Z', 'M-16 -40H16V0H-16Z')[k], hg(c))
        + line('M-10 -30L-12 -10', '#FFFFFF@.8', 4),
        x,
        y,
        s,
    )


stand(
    'support/sup_s_1',
    210,
    210,
    path('M-10 -70H10L16 -10H-16Z', vg('#E9B95B'))
    + oval(0, -7, 42, 9, vg('#E9B95B'))
    + oval(0, -72, 84, 16, 'v #8A3A78 #4A1A4C')
    + oval(0, -78, 84, 16, 'd #E9C8F2 #B36BB5', '#E9B95B', 4)
    + flacon(-52, -78, '#FF8DBB', 0)
    + flacon(0, -74, '#B51F4B', 1, 1.35)
    + flacon(52, -78, '#8C7BE8', 2, 1.1)
    + sparks((-24, -168, 9), (34, -160, 12)),
    'SEXY 1: perfume stand',
)
stand(
    'support/sup_s_2',
    180,
    292,
    path('M-46 -40L-66 0H-52L-32 -40ZM46 -40L66 0H52L32 -40Z', vg('#C98A2E'))
    + rect(-62, -262, 124, 236, 62, f'd {GOLD[0]} {GOLD[1]} {GOLD[2]}')
    + rect(-50, -250, 100, 212, 50, 'd #E9F7FF #BFE0FA:.4 #D6B8F5')
    + path('M-38 -110L20 -240L36 -226L-34 -70Z', '#FFFFFF@.55')
    + dot(0, -264, 13, vg('#D8315F'))
    + sparks((30, -70, 10)),
    'SEXY 2: tall mirror',
)
stand(
    'support/sup_s_3',
    200,
    260,
    path('M-78 -4V-160Q-78 -244 0 -244Q78 -244 78 -160V-4Z', 'v #B5235A #6E1450')
    + path('M-66 -10V-158Q-66 -232 0 -232Q66 -232 66 -158V-10', 'none', 'v #FFE27A #FF7DB0:.5 #7CC7FF', 12)
    + path('M-48 -120V-156Q-48 -210 0 -210Q48 -210 48 -156V-120Z', 'd #4A2E7A #2E1C55')
    + record(0, -160, 36, '#FFC23D')
    + rect(-48, -110, 96, 22, 7, '#FFF3D6')
    + ''.join(rect(-42 + i * 18, -105, 12, 12, 3, c) for i, c in enumerate((PINK, LEMON, MINT, SKY, LILAC)))
    + rect(-44, -78, 88, 58, 9, 'v #E9B95B #A8611E')
    + path('M-30 -70V-28M-15 -70V-28M0 -70V-28M15 -70V-28M30 -70V-28', 'none', '#7A3A1A', 4),
    'SEXY 3: jukebox',
)


def tiles():
    o = ''
    for r in range(4):
        y0, y1 = -92 + r * 22, -70 + r * 22
        k0, k1 = 0.62 + r * 0.095, 0.715 + r * 0.095
        for c in range(6):
            x0, x1 = -132 + c * 44, -88 + c * 44
            o += path(
                f'M{n(x0*k0)} {y0}H{n(x1*k0)}L{n(x1*k1)} {y1}H{n(x0*k1)}Z',
                ('#FF7DB0', '#8B6CFF', '#4DC8F5', '#FFC23D')[(r + c * 3) % 4] if (r + c) % 2 else ('#FFD3E5', '#D9CCFF', '#CDEEFF', '#FFEDB8')[(r + c) % 4],
                '#FFFFFF',
                2.5,
            )
    return o


stand(
    'support/sup_s_4',
    300,
    248,
    path('M-134 -4L-82 -94H82L134 -4V6H-134Z', '#5B3A8F')
    + tiles()
    + path('M0 -196L-110 -60H110Z', 'v #FFF3C0@.6 #FFFFFF@0')
    + line('M0 -232V-214', '#9B8CC6', 4)
    + icon('mirror-ball^', 0, -186, 74),
    'SEXY 4: dance floor for two',
    134,
)
stand(
    'support/sup_s_5',
    220,
    260,
    path('M-6 -196L-104 -40Q-60 -14 -6 -30Z', 'd #FFF6C8@.95 #FFE38A@.15')
    + line('M40 -4L44 -176M44 -90L12 -2M44 -90L74 -2', '#6C6F98', 8)
    + g(
        path('M-30 -26H18Q34 -26 34 0Q34 26 18 26H-30Z', 'v #7A6CC0 #453A80')
        + oval(-30, 0, 11, 28, 'r #FFFFFF #FFE27A #FFB62E')
        + rect(14, -36, 12, 72, 5, '#B5BBDA'),
        28,
        -196,
        1.1,
        -38,
    ),
    'SEXY 5: spotlight',
)


# ---- gifts of the highest fan tier ---------------------------------------------------------------------------------
def wheel(x, r=15):
    return dot(x, -r, r, '#4B3F73') + dot(x, -r, r * 0.5, '#E9E2F5')


def awning(x, y, w, k, c, h=20):
    s = w / k
    return ''.join(path(f'M{n(x+i*s)} {n(y)}h{n(s)}v{n(h)}a{n(s/2)} {n(s*.42)} 0 0 1 {n(-s)} 0Z', (c, '#FFFFFF')[i % 2]) for i in range(k))


stand(
    'support/sup_0',
    260,
    200,
    rect(-110, -132, 150, 112, 14, 'v #FFF3E6 #F5CDA8')
    + path('M38 -98H74Q90 -98 94 -80L106 -58V-20H38Z', vg('#FF9E8F'))
    + path('M48 -88H72Q80 -88 84 -76L90 -60H48Z', 'v #DDF1FF #9FD0F5')
    + rect(-110, -34, 216, 18, 6, vg('#B5704A'))
    + rect(-94, -104, 116, 48, 7, '#7A4A3A')
    + icon('hot-beverage~', -62, -78, 40)
    + icon('cup-with-straw~', -10, -80, 42)
    + rect(-100, -60, 128, 9, 4, '#FFFFFF')
    + awning(-98, -122, 124, 7, CORAL)
    + wheel(-70, 17)
    + wheel(66, 17)
    + heart(-36, -150, 34),
    'fan gift: coffee truck',
)
stand(
    'support/sup_1',
    280,
    200,
    rect(-126, -182, 252, 184, 10, 'v #D9D0EC #BFB3DB')
    + path('M-126 -34H126M-126 -10H126M-84 -34V-10M-42 -34V-10M0 -34V-10M42 -34V-10M84 -34V-10', 'none', '#A89AC9', 2.5)
    + rect(-108, -164, 216, 118, 10, '#FFFFFF')
    + rect(-101, -157, 202, 104, 6, 'd #FFC0DA #D0A8FF:.5 #9FD4FF')
    + star(-52, -106, 34)
    + path(heartp(36, -108, 58), '#FFFFFF')
    + path(heartp(36, -108, 44), PINK)
    + sparks((-82, -136, 9), (82, -76, 10), (0, -72, 7))
    + ''.join(path(f'M{x} -182h22l4 12h-30Z', '#FFF6C8') for x in (-74, -11, 52)),
    'fan gift: subway billboard',
    120,
)
stand(
    'support/sup_7',
    260,
    220,
    rect(-106, -140, 212, 138, 8, 'v #FFF6FB #F7DCEB')
    + rect(-90, -92, 100, 66, 7, 'd #DDF4FF #A9D8F7')
    + rect(28, -96, 54, 94, 8, vg('#B58CF5'))
    + dot(40, -46, 4, '#FFE08A')
    + rect(36, -86, 38, 34, 5, '#E9F4FF')
    + icon('shortcake~', -62, -52, 40)
    + icon('hot-beverage~', -18, -54, 40)
    + awning(-114, -140, 228, 11, PINK, 22)
    + rect(-66, -194, 132, 46, 16, vg('#8B6CFF'))
    + icon('hot-beverage~', -30, -173, 36)
    + heart(10, -171, 30)
    + star(42, -171, 13),
    'fan gift: pop-up café',
    110,
)
stand(
    'support/sup_2',
    290,
    180,
    rect(-126, -142, 252, 122, 18, 'v #FFFFFF #E3D6F7')
    + ''.join(rect(-114 + i * 46, -130, 40, 36, 7, 'v #BFE3FF #8FC0F0') for i in range(5))
    + rect(-114, -88, 196, 54, 8, 'd #FFA3C8 #C39BFA:.5 #86C8FF')
    + star(-82, -61, 21)
    + path(heartp(-18, -62, 40), '#FFFFFF')
    + star(44, -61, 21, '#FFFFFF')
    + rect(88, -90, 32, 58, 6, 'v #BFE3FF #8FC0F0')
    + rect(-128, -32, 256, 13, 6, vg(LILAC))
    + wheel(-78, 18)
    + wheel(76, 18),
    'fan gift: photo bus',
)
stand(
    'support/sup_3',
    230,
    200,
    rect(-100, -166, 200, 156, 12, f'd {GOLD[1]} {GOLD[2]}')
    + rect(-89, -155, 178, 134, 6, 'v #3B3380 #6A55B8')
    + ''.join(dot(x, y, r, '#FFFFFF@.85') for x, y, r in ((-70, -136, 2), (-44, -60, 2.4), (66, -130, 2.4), (50, -96, 1.8), (-76, -92, 1.8), (14, -142, 2)))
    + line('M-56 -116L-20 -84L20 -102L58 -70', '#FFFFFF@.6', 2.5)
    + star(-8, -88, 34)
    + rect(-56, -46, 112, 9, 4, '#FFFFFF@.9')
    + dot(66, -38, 18, vg(CORAL))
    + star(66, -38, 10),
    'fan gift: star certificate',
    96,
)


def tree(x, s, c):
    return g(
        rect(-6, -40, 12, 40, 4, '#A8694B')
        + dot(-18, -58, 22, f'd {light(c, .35)} {c}')
        + dot(18, -58, 22, f'd {c} {dark(c, .15)}')
        + dot(0, -80, 26, f'd {light(c, .5)} {c}'),
        x,
        -12,
        s,
    )


stand(
    'support/sup_5',
    270,
    210,
    path('M-124 -14Q-100 -44 -40 -36Q20 -54 70 -36Q112 -40 124 -14Q118 4 0 4Q-118 4 -124 -14Z', 'v #A8E38F #5DBB6E')
    + tree(-76, 1.05, '#5CC082')
    + tree(74, 1, '#7CD07A')
    + tree(0, 1.45, '#45B57C')
    + line('M36 -8V-44', '#B5703F', 6)
    + rect(10, -72, 54, 32, 7, 'v #FFE9C8 #F0C48A')
    + heart(37, -56, 20)
    + blooms([(-40, -12, 8), (-98, -8, 7), (92, -8, 8)], ['#FF9EC4', '#FFFFFF', '#FFC23D']),
    'fan gift: little forest',
    110,
)
add(
    'support/sup_6',
    300,
    170,
    icon('small-airplane', 98, -4, 96, 38)
    + line('M64 0L38 4', '#9B8CC6', 3)
    + path('M-140 -26Q-110 -40 -80 -26T-20 -26T38 -24V32Q8 44 -20 30T-80 30T-140 30L-126 2Z', f'v #FFFFFF {pale(PINK, .6)}', PINK, 4)
    + heart(-86, 3, 30)
    + star(-44, 3, 17)
    + heart(-4, 3, 30)
    + icon('cloud~', -74, 62, 54)
    + icon('cloud~', 50, -58, 50),
    'fan gift: banner plane',
    (-150, -85, 300, 170),
)
add(
    'support/2',
    110,
    120,
    path('M-46 -40Q0 -28 46 -40L50 56Q0 70 -50 56Z', 'h #E3D3F7 #FFFFFF:.3 #F7EEFD:.6 #D6C0EE')
    + path('M-47 -24Q0 -12 47 -24M-49 40Q0 54 49 40', 'none', PINK, 5, 0.7)
    + path('M-44 -42Q0 -30 44 -42', 'none', '#FFFFFF', 6)
    + path('M18 -32L26 62', 'none', '#CDB8E8', 3),
    'bath towel worn in the bathroom joke',
    (-55, -52, 110, 120),
)


# ---- gift boxes ------------------------------------------------------------------------------------------------------
def bow(x, y, s, c):
    return g(
        path('M0 0Q-14 -30 -36 -26Q-48 -12 -34 2Q-16 10 0 0Q16 10 34 2Q48 -12 36 -26Q14 -30 0 0Z', vg(c, 0.35, 0.2))
        + path('M-8 -4Q-22 -18 -34 -16M8 -4Q22 -18 34 -16', 'none', dark(c, 0.28), 3)
        + path('M-2 2L-18 24L-10 26L0 8L10 26L18 24L2 2Z', vg(c, 0.1, 0.25))
        + rect(-9, -11, 18, 17, 7, vg(light(c, 0.2))),
        x,
        y,
        s,
    )


def gift(w, h, c, r, deco='', lid=True, open_=False):
    """A present, its foot at (0, 0)."""
    lh = min(h * 0.3, 26)
    o = rect(-w / 2, -h, w, h, 7, hg(c, 0.35, 0.22)) + deco + rect(-w * 0.1, -h, w * 0.2, h, 0, hg(r, 0.4, 0.2))
    if open_:
        return (
            path(f'M{n(-w/2)} {n(-h+4)}L{n(-w*.62)} {n(-h-h*.3)}H{n(w*.62)}L{n(w/2)} {n(-h+4)}Z', f'v #FFF8D6@.9 #FFE27A@.2')
            + oval(0, -h + 2, w / 2, 8, dark(c, 0.35))
            + o
        )
    return (
        o
        + rect(-w / 2 - 6, -h - lh * 0.55, w + 12, lh, 6, hg(light(c, 0.18), 0.45, 0.15))
        + rect(-w * 0.1, -h - lh * 0.55, w * 0.2, lh, 0, hg(light(r, 0.15), 0.5, 0.1))
        + bow(0, -h - lh * 0.5, w / 110 + 0.25, r)
    )


def dots(c, w, h):
    return ''.join(dot(x, y, 5, c) for x in (-w * 0.35, w * 0.35) for y in (-h * 0.25, -h * 0.6))


for k in range(1, 6):
    w, h = 60 + k * 16, 42 + k * 16
    c, r = (('#9FD4FF', '#FF8DBB'), ('#B9F0D8', '#8B6CFF'), ('#FFD98A', '#F4516C'), ('#FFA8CC', '#8B6CFF'), ('#B79BFA', '#FFC23D'))[k - 1]
    stand(
        f'schedule/gift_box_{k}',
        190,
        200,
        gift(w, h, c, r, dots('#FFFFFF@.7', w, h) if k > 2 else '')
        + (
            star(-w * 0.34, -h * 0.5, 11) + star(w * 0.34, -h * 0.5, 11) + sparks((-w * 0.56, -h * 0.9, 10), (w * 0.58, -h * 0.6, 8), (w * 0.5, -h * 1.35, 9))
            if k == 5
            else ''
        ),
        f'gift box of the autograph session, stage {k} of 5',
    )
for k, (c, r) in enumerate((('#FF9EC4', '#FFFFFF'), ('#8FD0FF', '#FFC23D'), ('#B79BFA', '#FF8DBB'))):
    stand(f'event_{k+1}', 170, 170, gift(92, 72, c, r, dots('#FFFFFF@.6', 92, 72)), 'closed gift on the main screen')
    stand(
        f'event_{k+1}_1',
        170,
        170,
        g(gift(92, 26, c, r), 54, -8, 0.46, 22)
        + gift(92, 66, c, r, dots('#FFFFFF@.6', 92, 66), open_=True)
        + gem(0, -86, 0.46)
        + sparks((-34, -108, 10), (34, -112, 8)),
        'the same gift, opened',
    )


def ghost(x, y, s, **k):
    return icon('ghost^', x, y, s, **k)


stand(
    'event_x_mas_0',
    190,
    190,
    ghost(0, -84, 104) + gift(104, 62, '#F4516C', '#FFFFFF', dots('#FFFFFF@.6', 104, 62), open_=True),
    'lucky ghost peeping out of a gift',
)
stand(
    'event_x_mas_1',
    190,
    190,
    ghost(0, -72, 138)
    + path('M-34 -118Q-20 -166 22 -160Q48 -156 52 -132Q40 -146 30 -136L36 -118Z', vg('#F4516C'))
    + rect(-42, -126, 84, 17, 8, '#FFFFFF')
    + dot(53, -130, 10, '#FFFFFF'),
    'lucky ghost in a winter cap',
)
stand('event_x_mas_2', 190, 190, ghost(0, -72, 138, to='#FF9EC4') + bow(0, -128, 0.95, '#8B6CFF'), 'lucky ghost with a bow')
stand('schedule/ball_1_2', 180, 180, gift(104, 80, '#FFB0CC', '#FFFFFF', heart(-32, -40, 24) + heart(32, -40, 24)), 'event 39: wrapped present from a fan')


def opened(inner, c, r):
    return gift(112, 26, c, r, open_=True) + inner + rect(-60, -52, 120, 52, 8, hg(c)) + rect(-12, -52, 24, 52, 0, hg(r)) + bow(0, -50, 0.7, r)


stand('schedule/ball_1_2_1', 180, 180, opened(icon('teddy-bear^', 0, -84, 96), '#9FD4FF', '#FFC23D'), 'event 58: teddy bear in a box')
stand('schedule/ball_1_2_2', 180, 180, opened(icon('scarf', 0, -82, 100), '#B9F0D8', '#8B6CFF'), 'event 59: knitted scarf in a box')
stand(
    'schedule/ball_1_2_3',
    180,
    180,
    opened(rays(0, -94, 62, 10, 'o #FFF3B0 #FFE27A@0') + star(0, -88, 44) + sparks((-44, -120, 9), (44, -116, 11)), '#8B7BD8', '#FFC23D'),
    'event 60: a star of their own in a box',
)


# ---- prizes ----------------------------------------------------------------------------------------------------------
def metal(m):
    return f'h {m[2]} {m[0]}:.28 {m[1]}:.55 {m[3]}'


def base(m, c='#5B4A8F', w=52):
    return (
        rect(-w * 0.4, -30, w * 0.8, 12, 3, metal(m))
        + path(f'M{n(-w/2)} 0L{n(-w/2+6)} -22H{n(w/2-6)}L{n(w/2)} 0Z', hg(c, 0.3, 0.25))
        + rect(-13, -15, 26, 9, 3, f'd {m[0]} {m[1]} {m[2]}')
    )


def cup(m):
    return (
        path('M-26 -112Q-52 -112 -48 -88Q-44 -70 -18 -68M26 -112Q52 -112 48 -88Q44 -70 18 -68', 'none', m[2], 7)
        + path('M-30 -122H30Q32 -62 0 -58Q-32 -62 -30 -122Z', metal(m))
        + oval(0, -122, 30, 6, f'v {m[0]} {m[2]}')
        + path('M-5 -60H5L9 -28H-9Z', metal(m))
    )


def figure(m, k):
    """Eight grand prizes, and four others."""
    s = lambda y, r: path(starp(0, y, r), f'd {m[0]} {m[1]}:.5 {m[2]}', m[3], 2)
    neck = path('M-6 -70H6L10 -28H-10Z', metal(m))
    return {
        2: cup(m) + s(-94, 16),
        3: neck + s(-100, 42),
        4: path('M-10 -28L-4 -78H4L10 -28Z', metal(m)) + path(heartp(0, -100, 70), f'd {m[0]} {m[1]}:.5 {m[2]}', m[3], 2) + spark(-12, -110, 9),
        5: path('M-9 -28L-15 -84H15L9 -28Z', metal(m))
        + dot(0, -112, 30, f'r {m[0]} {m[1]} {m[2]}')
        + path('M-28 -112H28M-22 -130H22M-22 -94H22M0 -141V-84M-15 -138Q-22 -112 -15 -86M15 -138Q22 -112 15 -86', 'none', f'{m[3]}@.45', 2.5)
        + rect(-25, -94, 50, 13, 6, f'h {m[2]} {m[0]}:.3 {m[1]} {m[3]}'),
        6: path('M-14 -28L-24 -128L0 -142L24 -128L14 -28Z', 'd #FFFFFF@.95 #CFE6FF@.9:.5 #B9A3F2@.9')
        + path('M-24 -128L0 -116L24 -128M0 -116V-28', 'none', '#FFFFFF', 2.5)
        + s(-82, 17),
        7: path('M-8 -28L-14 -66H14L8 -28Z', metal(m))
        + path(
            'M0 -70Q-60 -86 -46 -138Q-30 -124 -22 -104Q-16 -130 0 -144Q16 -130 22 -104Q30 -124 46 -138Q60 -86 0 -70Z', f'd {m[0]} {m[1]}:.5 {m[2]}', m[3], 2
        ),
        8: neck
        + dot(0, -100, 36, metal(m))
        + dot(0, -100, 28, f'd {m[1]} {m[2]}')
        + path('M-8 -86V-114L16 -120V-92', 'none', m[0], 5)
        + oval(-13, -86, 7, 5.5, m[0])
        + oval(11, -92, 7, 5.5, m[0]),
        9: cup(m)
        + path('M-30 -122L-34 -146L-16 -132L0 -154L16 -132L34 -146L30 -122Z', f'v {m[0]} {m[1]} {m[2]}')
        + ''.join(dot(x, y, 4.5, c) for x, y, c in ((-34, -148, PINK), (0, -156, SKY), (34, -148, PINK)))
        + lovegem(0, -94, 0.34),
        10: path('M-6 -28V-60H6V-28Z', metal(m))
        + path('M0 -148L-20 -118H-12L-30 -92H-20L-38 -60H38L20 -92H30L12 -118H20Z', 'v #8CEBB5 #2CB584 #15805F')
        + s(-146, 13),
        11: path('M-14 -28L-30 -66H30L14 -28Z', metal(m)) + g(emerald(0, 0, 0.82), 0, -100, r=8) + sparks((-38, -128, 9), (40, -84, 8)),
        12: path('M-5 -28Q-8 -60 0 -88Q8 -60 5 -28Z', metal(m))
        + path('M0 -84Q-46 -78 -44 -120Q-8 -124 0 -84ZM0 -92Q6 -138 46 -132Q48 -94 0 -92Z', 'd #C8F7A8 #5CC86F #2C9A62')
        + s(-140, 14),
        13: path('M-12 -28L-20 -54H20L12 -28Z', metal(m)) + record(0, -96, 42, '#FF6FAD') + s(-96, 13),
    }[k]


PRIZE = {
    2: 'cup with a star',
    3: 'great star',
    4: 'heart',
    5: 'microphone',
    6: 'crystal',
    7: 'flame of wings',
    8: 'golden note',
    9: 'royal cup with a crown',
    10: 'Evergreen: a golden fir',
    11: 'Hidden Gem',
    12: 'Rookie: a sprout',
    13: 'Hot Album: a record',
}
for k, w in PRIZE.items():
    add(f'Light_Stick/trophy_{k}', 110, 165, base(GOLD) + figure(GOLD, k), f'award: {w}' + (', grand prize' if k < 10 else ''), (-54, -160, 108, 162))
    if k < 10:
        add(f'Light_Stick/trophy_{k}_1', 110, 165, base(SILVER, '#7A7FB0') + figure(SILVER, k), f'award: {w} in silver, main award', (-54, -160, 108, 162))
for i, m, c, t in (('', GOLD, CORAL, '1'), ('_1', SILVER, '#4DA8F5', '2'), ('_2', BRONZE, '#27C08A', '3')):
    add(
        'AhyukDae/4' + i,
        110,
        130,
        path('M-30 -62L-8 -62L14 -6L-8 4ZM30 -62L8 -62L-14 -6L8 4Z', vg(c))
        + path('M-22 -62L2 -2M22 -62L-2 -2', 'none', '#FFFFFF@.7', 4)
        + dot(0, 29, 37, m[3])
        + dot(0, 26, 37, f'd {m[0]} {m[1]}:.45 {m[2]}')
        + dot(0, 26, 28, f'd {m[2]} {m[1]}')
        + dot(0, 26, 28, 'none', f'{m[0]}@.85', 2.5)
        + word(t, 0, 26.5, 32, '#FFFFFF', m[3], 22, ew=7),
        f'{("gold", "silver", "bronze")[int(t)-1]} medal of the sports day',
        (-52, -64, 104, 132),
    )
add('_7', 200, 200, record(0, 0, 46) + sparks((-34, -32, 9), (36, 30, 7)), 'album button while the album is on sale: a record', B)


def tiara(m, c):
    return (
        path('M-58 26Q0 44 58 26L62 -16L38 4L24 -26L10 0L0 -42L-10 0L-24 -26L-38 4L-62 -16Z', f'v {m[0]} {m[1]}:.5 {m[2]}', m[3], 2.5)
        + path('M-56 22Q0 39 56 22', 'none', m[0], 5)
        + ''.join(dot(x, y, r, f'r #FFFFFF {c}') for x, y, r in ((-62, -20, 6), (-24, -30, 6), (0, -46, 8), (24, -30, 6), (62, -20, 6)))
        + g(lovegem(0, 0, 0.3) if c == PINK else gem(0, 0, 0.3), 0, 10)
        + dot(-30, 16, 5, f'r #FFFFFF {c}')
        + dot(30, 16, 5, f'r #FFFFFF {c}')
    )


add('pdu_tiara_f', 160, 110, tiara(GOLD, PINK), 'crown of the first place, girls', (-72, -56, 144, 99))
add('pdu_tiara_m', 160, 110, tiara(SILVER, SKY), 'crown of the first place, boys', (-72, -56, 144, 99))

# ---- the golden bird, the cat's drone ----------------------------------------------------------------------------------
add(
    'GoldenBird_0',
    170,
    150,
    shadow(4, 58, 40, 5)
    + line('M-6 46V58M10 46V58', '#C9741C', 5)
    + path('M-60 12Q-78 24 -74 40Q-52 40 -36 26Z', f'd {GOLD[1]} {GOLD[2]}')
    + path('M-44 14Q-46 -22 -8 -24Q0 -56 32 -54Q58 -50 56 -24Q54 10 34 32Q14 52 -14 48Q-40 42 -44 14Z', f'd {GOLD[0]} {GOLD[1]}:.5 {GOLD[2]}')
    + path('M56 -30L76 -20L55 -13Z', '#FF8A4D')
    + path('M-34 6Q-40 -14 -8 -10Q14 -6 16 14Q6 32 -16 28Q-32 24 -34 6Z', f'd {GOLD[1]} {GOLD[2]} {GOLD[3]}')
    + path('M-26 8Q-10 20 8 12M-22 0Q-8 8 8 2', 'none', '#FFF3B8@.8', 3)
    + dot(38, -30, 6, INK)
    + dot(40, -32, 2.2, '#FFFFFF')
    + oval(30, -17, 7, 4, '#FF8DBB@.6')
    + path('M26 -54Q22 -70 32 -72Q32 -64 36 -66Q44 -72 46 -62Q40 -60 40 -52Z', f'v {GOLD[0]} {GOLD[2]}')
    + sparks((-50, -30, 12), (66, 26, 9)),
    'the golden bird at rest, facing right',
    (-82, -76, 164, 145),
)


def rotor(x):
    return line(f'M{x} -18V-26', '#7A74A8', 5) + oval(x, -28, 26, 4.5, '#C9DDF5@.85') + oval(x, -28, 10, 2.5, '#FFFFFF') + dot(x, -28, 4, '#7A74A8')


add(
    'icon_162_2',
    190,
    120,
    rotor(-58)
    + rotor(58)
    + line('M-58 -16L-22 -4M58 -16L22 -4', '#A9A2D6', 9)
    + path('M-34 -10Q-34 -26 0 -26Q34 -26 34 -10V6Q34 22 0 22Q-34 22 -34 6Z', 'd #FFFFFF #EADFFB:.6 #B9A3EC')
    + path('M-20 -8Q-20 -14 0 -14Q20 -14 20 -8V2Q20 10 0 10Q-20 10 -20 2Z', '#4B3F86')
    + line('M-10 -4Q-7 -8 -4 -4M4 -4Q7 -8 10 -4', '#7BE8FF', 3.5)
    + path('M-22 -22L-18 -36L-8 -25ZM22 -22L18 -36L8 -25Z', '#EADFFB')
    + line('M-18 20L-24 34M18 20L24 34', '#A9A2D6', 5)
    + dot(0, 16, 3.5, PINK),
    "the cat's drone at rest",
    (-88, -46, 176, 90),
)

# ---- flowers, cheering sticks, stage props ------------------------------------------------------------------------------
STICK = [
    ('white', '#F4F0FF'),
    ('pink', '#FF8DBB'),
    ('red', '#F4516C'),
    ('orange', '#FF9A4D'),
    ('yellow', '#FFD23F'),
    ('green', '#6FD07F'),
    ('mint', '#5FDCC0'),
    ('sky', '#74C4FF'),
    ('blue', '#5B7BF2'),
    ('violet', '#A67BF0'),
    ('white', '#F4F2FF'),
    ('gold', '#F0B94A'),
    ('night', '#5B5278'),
]


def bouquet(c):
    mid = '#FFD85E' if c not in ('#FFD23F', '#F0B94A') else '#FF9A4D'
    fl = lambda x, y, r, q, t=0: dot(x, y, r * 1.12, f'{dark(c, .35)}@.28') + flower(x, y, r * 1.06, q, mid, 5, t)
    return (
        path('M-34 -14Q-52 -34 -40 -44M34 -14Q52 -34 40 -44M0 -20V-60', 'none', '#6FBF84', 7)
        + ''.join(
            oval(x, y, 13, 6, '#7CCB8E', more=f'transform="rotate({a} {x} {y})"')
            for x, y, a in ((-44, -26, 40), (44, -26, -40), (-20, -52, 60), (22, -52, -60))
        )
        + path('M-40 -14Q0 -30 40 -14L12 46Q0 52 -12 46Z', f'h {pale(c, .75)} #FFFFFF:.35 {pale(c, .55)}')
        + path('M-40 -14L-4 48M40 -14L6 48', 'none', f'{dark(c, .1)}@.35', 2)
        + fl(-26, -22, 17, light(c, 0.15))
        + fl(26, -22, 17, light(c, 0.15), 0.5)
        + fl(0, -14, 17, light(c, 0.4), 0.3)
        + fl(-12, -40, 17, light(c, 0.45), 0.2)
        + fl(14, -40, 17, c if c != '#F4F0FF' else '#FFFFFF', 0.7)
        + bow(0, 16, 0.55, c if c not in ('#F4F0FF', '#F4F2FF') else '#D9C6F7')
    )


for k, (w, c) in enumerate(STICK):
    add(
        'icon_165_' + (str(k) if k else ''),
        120,
        130,
        bouquet(c),
        f'bouquet in {w}' + (f', light stick colour {k}' if k else ', for a group without a light stick'),
        (-58, -66, 116, 126),
    )


def held(c, top):
    return rect(-5, 10, 10, 58, 5, hg('#F3ECFD', 0.5, 0.25)) + rect(-8, 4, 16, 12, 5, hg(c)) + top


add(
    'icon_152_1',
    40,
    110,
    rect(-11, -60, 22, 108, 11, 'h #DCD3EE #FFFFFF:.3 #F3EDFB:.6 #CBBDE3')
    + rect(-11, -34, 22, 6, 0, '#D9CBF0')
    + rect(-11, 16, 22, 6, 0, '#D9CBF0')
    + rect(-5, 46, 10, 22, 5, '#BFB0DC'),
    'plain cheering stick, white so that it can be tinted',
    (-23, -64, 46, 134),
)
add(
    'icon_152_2', 46, 110, dot(0, -26, 30, 'o #FFB0D2@.8 #FF8DBB@0') + held(PINK, heart(0, -20, 44, '#FF7DB0')), 'light stick with a heart', (-28, -60, 56, 132)
)
add('icon_152_3', 46, 110, dot(0, -26, 30, 'o #A9DAFF@.8 #74C4FF@0') + held(SKY, star(0, -18, 25, '#5BB8FF')), 'light stick with a star', (-28, -60, 56, 132))
add('delete/item_3', 110, 110, icon('basketball', 0, 0, 86), 'game prop: ball', B)
add(
    'delete/item_4',
    110,
    110,
    dot(0, 2, 34, 'none', '#A01F4A', 15)
    + dot(0, 0, 34, 'none', CORAL, 13)
    + path('M0 -34A34 34 0 0 1 34 0M0 34A34 34 0 0 1 -34 0', 'none', '#FFE3EC', 13, more='stroke-linecap="butt"'),
    'game prop: hoop',
    B,
)
add('delete/item_5', 110, 110, icon('water-pistol', 0, 0, 90), 'game prop: water pistol', B)
