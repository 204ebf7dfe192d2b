"""The backgrounds of the event popup, 436 x 280."""
from .things import *
from .book import add, ITEMS
from .endings import FL, town

VW, VH = 436, 280


def crop(path, x, y, w):  # a piece of a big scene, shown in the popup's size
    src = ITEMS[path]['draw']
    k = VW / w

    def f(d):
        with d.g(s=k):
            with d.g((-x, -y)):
                src(d)

    return f


def office(d):
    wall(d, 190, 'v #F3DDF8 #FFE9EE', 'stripes', 0.3, w=VW)
    window(d, 150, 26, 136, 110, seed=3)
    picture(d, 70, 80, 56, 68, 'star', back=LILAC)
    d.part('record', 366, 82, 0.9)
    floor(d, 190, h=90, w=VW, vx=218)
    table(d, 218, 274, 300, 52, '#FFFFFF', LILAC, 18)
    d.part('cup', 150, 218, 0.8)
    d.part('plant', 404, 222, 0.6)
    d.part('plant', 30, 222, 0.6)


def press(d):
    d.rect(0, 0, VW, VH, 'v #F3E3FA #FFF1F6')
    [
        d.poly(star(30 + i * 54, 30 + j * 50, 11), '#DCC6F3') if (i + j) % 2 else d.path(heart(30 + i * 54, 30 + j * 50, 21), '#FFC9DC')
        for i in range(8)
        for j in range(5)
    ]
    d.rect(0, 232, VW, 48, 'v #F0567F #FF8FAA')


def oldphoto(d):
    d.rect(0, 0, VW, VH, 'v #E9D3B4 #F6E6CF')
    d.rect(48, 20, 340, 236, '#FFFDF6', 6, '#D9BF9A', 2)
    d.rect(64, 36, 308, 176, 'v #EBD9BF #F6EBD9', 3)
    d.rect(100, 84, 236, 110, vert('#DDBFA0'), 2, '#B9946E', 1.6)
    d.path('M90 88L130 58H306L346 88Z', vert('#C9A27C'), '#B9946E', 1.6)
    d.boxes([(116 + i * 35, 104 + j * 42, 20, 26) for i in range(6) for j in range(2)], '#F9EFE0', '#B9946E', 1.2)
    d.rect(64, 190, 308, 22, '#CFB998')
    [d.path(p, '#FFFFFF', op=0.6) for p in ('M40 40l40 -30l16 14l-42 32Z', 'M396 40l-40 -30l-16 14l42 32Z')]


def post(kind, c, icon):
    def f(d):
        d.rect(0, 0, VW, VH, f'd {pale(c, .5)} {pale(c, .78)}')
        d.rect(66, 12, 304, 256, '#FFFFFF', 20, line(c), 2)
        d.dot(92, 38, 14, vert(c), '#FFFFFF', 3)
        d.rect(114, 28, 90, 8, '#B9A3D8', 4)
        d.rect(114, 42, 60, 6, '#DCCDEE', 3)
        d.rect(80, 60, 276, 156, f'd {pale(c, .45)} {pale(c, .75)}', 12 if kind else 2)
        d.path(heart(96, 240, 20), '#FF6F9C')
        d.path('M124 232h20q4 0 4 4v8q0 4 -4 4h-12l-6 5v-5q-4 0 -4 -4v-8q0 -4 2 -4Z', 'none', '#B9A3D8', 2.6)
        icon(d)

    return f


def rain(d):
    town_(d, 'v #A9B3D9 #CDD3EC')
    r = random.Random(4)
    d.lines([(x, y, x - 6, y + 20) for x, y in ((r.uniform(0, VW), r.uniform(0, 250)) for _ in range(60))], '#FFFFFF', 2.4, 0.7)
    d.ell(120, 250, 60, 9, '#DCE6FA', '#FFFFFF', 2)
    d.ell(330, 264, 46, 7, '#DCE6FA', '#FFFFFF', 2)


def town_(d, sk='day', seed=1):
    with d.g(s=VW / 540, sy=VH / 350):
        (
            town(d, sk if sk in SKIES else 'day', seed=seed)
            if sk in SKIES
            else (
                d.rect(0, 0, W, 210, sk),
                [
                    house(d, x, FL + 6, 104, h, c, roof='flat', cols=3, floors=2, shop=LILAC, lit=0.5, seed=i)
                    for i, (x, h, c) in enumerate(
                        ((54, 158, '#D3C9E8'), (166, 128, '#C9D3EC'), (274, 168, '#D9CBE8'), (380, 134, '#C9D9E8'), (488, 160, '#D3CCEE'))
                    )
                ],
            )
        )
        d.rect(0, FL, W, 200, 'v #C9BEE6 #E3DAF3' if sk != 'night' else 'v #9B8CD6 #BBAEE8')


def cat(d, x, y, s, c, flip=False):
    with d.g((x, y), s, flip):
        d.path('M-20 0Q-26 -30 -6 -34Q14 -34 16 0Z', vert(c), line(c), 2)
        d.path('M-18 -34L-20 -56L-8 -48H6L18 -56L16 -34Q12 -22 -1 -22Q-14 -22 -18 -34Z', vert(c), line(c), 2)
        d.dots([(-8, -38, 2.2), (6, -38, 2.2)], '#4A2E3E')
        d.path('M-3 -32q2 3 4 0', 'none', '#4A2E3E', 1.6)
        d.path('M16 -2q20 -4 14 -24', 'none', line(c), 8)
        d.path('M16 -2q20 -4 14 -24', 'none', c, 4.5)


def alley(d):
    d.rect(0, 0, VW, VH, 'v #B9A9E0 #E3D3F0')
    [wall(d, 210, vert(c), 'bricks', 0.35, x=x, w=w) for x, w, c in ((0, 130, '#E9B3A9'), (306, 130, '#D9B9D3'))]
    sky(d, 'dusk', 200, 0, 130, 176, sun=(218, 60, 16))
    d.rect(0, 206, VW, 74, 'v #C9BCE0 #E3DAF0')
    d.part('streetlamp', 118, 226, 0.7)
    d.rect(320, 176, 56, 46, vert('#8FA6C9'), 5, line(SKY), 2)
    d.rect(314, 168, 68, 11, vert('#A9BCD9'), 5, line(SKY), 1.6)
    cat(d, 90, 252, 1, '#FFB97F')
    cat(d, 150, 262, 0.8, '#FFFFFF', True)
    cat(d, 348, 168, 0.8, '#8F86A9')
    cat(d, 280, 258, 0.9, '#F3DDB8', True)


def bedroom(d):
    wall(d, 180, 'v #DCD3FA #F3E6F8', 'dots', 0.5, w=VW)
    window(d, 170, 22, 110, 100, 'night', seed=5)
    drapes(d, 152, 14, 146, 140, LILAC)
    floor(d, 180, h=100, w=VW, vx=218)
    wood = '#F3DDB8'
    d.ell(130, 250, 122, 8, '#7A3D6A@.16')
    d.rect(14, 116, 18, 134, vert(wood), 9, line(wood), 2)
    d.rect(222, 176, 16, 74, vert(wood), 8, line(wood), 2)
    d.rect(26, 208, 202, 26, vert(wood), 4, line(wood), 2)
    d.rect(28, 184, 198, 30, 'v #FFFFFF #EFE6FA', 10, line(WHITE), 2)
    d.rect(34, 160, 72, 34, 'v #FFFFFF #F1E8FA', 15, line(WHITE), 2)
    d.path('M92 190Q96 172 122 176H206Q226 178 226 196V226Q210 234 194 226T162 226T130 226T98 226Q88 214 92 190Z', vert('#C9B0F5'), line(LILAC), 2)
    d.path('M92 190Q96 172 122 176Q112 196 118 232Q108 234 98 226Q88 214 92 190Z', '#FFFFFF', op=0.7)
    d.dots([(150, 200, 4), (176, 212, 4), (202, 198, 4)], '#FFFFFF', op=0.8)
    d.part('floorlamp', 380, 236, 0.7)
    d.part('teddy', 306, 244, 0.7)


def practice(d):
    wall(d, 190, 'v #FFD6E4 #FFEDF2', 'stripes', 0.4, w=VW)
    d.rect(50, 22, 336, 140, 'd #DDF1FF #BFE0F8:.5 #E9F7FF', 5, '#FFFFFF', 5)
    d.path('M80 162L140 22h40L120 162ZM270 162L330 22h16L286 162Z', '#FFFFFF', op=0.5)
    d.path('M30 120H406', 'none', '#D9A36C', 6)
    floor(d, 190, h=90, w=VW, vx=218)
    d.part('speaker', 30, 224, 0.7)
    d.part('speaker', 406, 224, 0.7)


def idolplace(d, x, y, w, h, c=PINK, r=10):
    d.rect(x, y, w, h, f'd {pale(c, .3)} {pale(c, .7)}', r, '#FFFFFF', 4)
    d.path(heart(x + 22, y + 22, 18), '#FFFFFF')
    d.path(heart(x + w - 22, y + h - 22, 18), '#FFFFFF')


def busstop(d):
    town_(d)
    d.rect(110, 40, 8, 200, vert('#A8B4E8'), 3)
    d.rect(340, 40, 8, 200, vert('#A8B4E8'), 3)
    d.rect(92, 30, 274, 16, vert('#8E9BE0'), 7, line(SKY), 2)
    idolplace(d, 156, 62, 160, 164)
    d.rect(126, 214, 24, 8, CORAL, 3)


def subway(d):
    wall(d, 220, 'v #EAF1FF #F6F9FF', 'tiles', 0.5, '#C9D9F2', w=VW)
    idolplace(d, 20, 50, 396, 130, SKY)
    d.rect(0, 216, VW, 64, 'v #D3CCE6 #E9E4F5')
    d.rect(0, 216, VW, 8, '#FFD56B')
    d.rect(0, 12, VW, 16, vert('#8FB8F5'))


def bus(d):
    town_(d, seed=6)
    d.ell(218, 258, 210, 10, '#4A3A74@.2')
    d.path('M14 250V92Q14 70 36 70H396Q418 70 422 96V250Z', vert('#8FC5F5'), line(SKY), 3)
    d.boxes([(34 + i * 62, 86, 50, 42) for i in range(6)], 'v #D5EDFF #FFFFFF', line(SKY), 2)
    idolplace(d, 60, 142, 300, 84)
    [(d.dot(x, 250, 22, '#544B78', '#3C3560', 2), d.dot(x, 250, 12, '#E8E4F4')) for x in (92, 344)]


def bigscreen(d):
    town_(d, 'dusk', 4)
    d.rect(90, 24, 256, 176, vert('#5B5190'), 14, line('#5B5190'), 2)
    idolplace(d, 102, 36, 232, 152, LILAC)
    d.lines([(150, 200, 150, 250), (286, 200, 286, 250)], '#8F86C4', 10)


def tower(d):
    sky(d, 'night', VH, stars=40, sun=(380, 50, 18), w=VW)
    skyline(d, VH, 0, VW, 60, 160, ('#7F78CC', '#B7A2E6'), 5, '#FFF2B8')
    d.rect(118, 10, 200, 270, vert('#A79BE6'), 6, line(LILAC), 2)
    d.boxes([(128 + i * 23, 20 + j * 20, 13, 12) for i in range(8) for j in range(13)], '#FFF2B8', op=0.7)
    idolplace(d, 136, 60, 164, 150, PINK, 4)


def moonad(d):
    d.rect(0, 0, VW, VH, 'v #4F4796 #7C69C4')
    r = random.Random(2)
    d.dots([(r.uniform(0, VW), r.uniform(0, VH), r.choice([1, 1.6])) for _ in range(70)], '#FFFFFF')
    d.dot(230, 140, 126, 'r #FFFDF2 #FFF1C4:.8 #F3DDA6')
    d.dots([(150, 90, 13), (320, 190, 20), (300, 60, 10), (180, 220, 12)], '#F3DDA6')
    d.dot(230, 140, 78, '#FFFFFF@.55')


def karaoke(d):
    wall(d, 190, 'v #8F7BE0 #C9A3EC', 'stars' if 0 else 'diamonds', 0.25, w=VW)
    screen(d, 120, 24, 196, 116, 'hearts', a='#FF9ED2', b='#9CD3FF', soft=0.2)
    d.dot(218, 6, 16, 'd #FFFFFF #B9C6F0', line(SKY), 1.5)
    [d.dot(x, y, 9, c + '@.5') for x, y, c in ((40, 60, PINK), (90, 130, SKY), (360, 50, LEMON), (400, 120, MINT), (60, 160, LILAC))]
    floor(d, 190, 'carpet', 'v #A98FE4 #CDBAF3', '#9A7FD8', h=90, w=VW)
    d.part('sofa', 80, 262, 0.8, a='#FF8DBB')
    d.part('micstand', 340, 264, 0.8)


def scores(d):
    d.rect(0, 0, VW, VH, 'v #F9E0C3 #FCEEDD')
    d.lines([(0, 60 + i * 60, VW, 70 + i * 60) for i in range(4)], '#EBCDA6', 2)
    [
        (
            d.path(f'M{x} {y}l120 {a}l-14 150l-120 {-a}Z', '#FFFFFF', line(WHITE), 2),
            [d.path(f'M{x+8} {y+24+i*26}l100 {a*.85}', 'none', '#CDB6DF', 1.8) for i in range(4)],
            note(d, x + 46, y + 60, 26, '#8B6CFF'),
            note(d, x + 84, y + 104, 22, '#FF8DBB'),
        )
        for x, y, a in ((60, 50, 10), (230, 60, -12))
    ]
    d.part('cup', 390, 250, 1.6, a=CORAL)
    d.path('M40 240L120 210', 'none', '#FFC23D', 9)
    d.path('M120 210l10 -4', 'none', '#5B5190', 5)


S_ = 'schedule/scene/'
EV = {
    0: (office, 'agency meeting room'),
    1: (lambda d: town_(d, 'night', 3), 'street at night'),
    2: (press, 'press wall'),
    4: (lambda d: (crop(S_ + 'festival_m/back', 20, 330, 500)(d), crowd(d, 222, 19, 2, 0, VW, '#7466BE', 0.7, seed=6)), 'festival stage with crowd'),
    5: (oldphoto, 'old campus photo'),
    6: (post(0, PINK, lambda d: d.dot(340, 38, 8, 'none', PINK, 4)), 'photo post'),
    7: (post(1, SKY, lambda d: d.path('M332 30h16v16h-16Z', 'none', SKY, 4)), 'friends post'),
    8: (post(1, MINT, lambda d: d.path('M334 46l14 -14', 'none', MINT, 5)), 'short-message post'),
    9: (crop(S_ + 'radio/back', 40, 184, 460), 'radio studio'),
    10: (crop(S_ + 'countdown/back', 50, 250, 440), 'television studio'),
    11: (lambda d: town_(d, 'day', 7), 'street by day'),
    12: (rain, 'rainy street'),
    13: (alley, 'alley with cats'),
    14: (bedroom, 'bedroom'),
    15: (practice, 'dance practice room'),
    16: (busstop, 'birthday poster at a bus stop'),
    17: (subway, 'birthday wall in the subway'),
    18: (bus, 'birthday bus'),
    19: (bigscreen, 'birthday screen on a square'),
    20: (tower, 'birthday lights on a tower'),
    21: (moonad, 'birthday picture on the moon'),
    22: (karaoke, 'singing booth'),
    23: (crop(S_ + 'talk_show/back', 20, 250, 500), 'talk-show set'),
    24: (crop(S_ + 'film/back', 40, 330, 460), 'film set'),
    25: (scores, 'desk with score sheets'),
    26: (crop(S_ + 'first_pitch/back', 20, 480, 500), 'baseball field'),
}
for k, (f, w) in EV.items():
    add(
        '_127' + (f'_{k}' if k else ''),
        f,
        f'event popup: {w}',
        (0, 0, VW, VH),
        'soles of the figure at the lower edge' + ('; the idol picture lies on the light field' if 15 < k < 22 else ''),
        crop=True,
    )
