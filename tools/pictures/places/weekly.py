"""The weekly performance scenes. Paths: schedule/scene/SCENE/PIECE."""
from .things import *
from .book import place, in_season, in_winter, Stage

S = 'schedule/scene/'


def rows(front, back=(), shift=(0, 0), shift2=(0, 0)):
    """Seats after their rows have been moved, the back row first."""
    return [(x + shift2[0], y + shift2[1]) for x, y in back] + [(x + shift[0], y + shift[1]) for x, y in reversed(front)]


# ---- live broadcast -----------------------------------------------------------------------------------------------
live = Stage(-400)


@place(
    S + 'live_broadcast/back',
    'live broadcast: a cosy streaming room with a lit sign, shelves and ring lights',
    floor=live.note('floor line of the front row y -231'),
)
def _(d):
    wall(d, 560, 'v #E9D6FA #FBDDEE:.55 #FFEDE6')
    fairy(d, 118, sag=18, bulbs=10)
    for x in (64, 476):
        d.part('pendant', x, 214, 1.1, a='#FFC3DA')
    # the set behind the table
    d.path('M96 560V322Q96 206 270 206Q444 206 444 322V560Z', '#FFFFFF@.45')
    d.path('M112 560V326Q112 222 270 222Q428 222 428 326V560Z', 'v #FFD9E9 #FFF3F6:.7 #FFFFFF', '#FFFFFF', 5)
    d.path('M126 552V330Q126 236 270 236Q414 236 414 330V552', 'none', '#FF9EC4', 9, 0.25)
    d.path('M126 552V330Q126 236 270 236Q414 236 414 330V552', 'none', '#FFC3DA', 3.5)
    d.rect(196, 262, 148, 56, '#FFFFFF@.75', 28)
    d.rect(196, 262, 148, 56, 'none', 28, '#FF8DBB', 4)
    d.dot(220, 290, 7, '#FF5C8A')
    for x, y, s, c in ((150, 392, 26, '#FFB3D2'), (392, 386, 30, '#D8C2FB'), (172, 340, 16, '#D8C2FB'), (372, 336, 16, '#FFB3D2')):
        d.path(heart(x, y, s), c)
    # shelves left and right
    for x in (10, 454):
        for y in (300, 392, 484):
            shelf(d, x, y, 76)
    d.part('books', 46, 300, 0.95)
    d.part('cactus', 34, 392, 0.9)
    d.part('record', 74, 360, 0.5, a='#FFCB57')
    d.part('teddy', 48, 484, 0.62)
    d.part('plant', 486, 300, 0.5, c='#C9B0F5')
    d.part('headphones', 482, 392, 1, a='#8B6CFF')
    d.part('cup', 514, 392, 0.9)
    d.part('vase', 476, 484, 0.62, a='#FFB98F')
    d.part('books', 512, 484, 0.62, a='#FFC95A', b='#7FD8C4')
    skirting(d, 578)
    floor(d, 578)
    beam(d, 168, 372, 580, 60, 480, 790, 0.45)
    rug(d, 270, 726, 250, 76, '#F3DCF8')
    d.part('ringlight', 34, 716, 1.1)
    d.part('ringlight', 506, 716, 1.1)
    # near the viewer: the low table of the crew with its monitors
    d.path('M-10 1168V1010Q-10 990 14 990H526Q550 990 550 1010V1168Z', 'v #C9B0F5 #A98BE0', '#8B6CC9', 2.5)
    d.rect(-10, 990, 560, 12, '#E9DCFF', 6)
    for x, a, b in ((66, '#BFA8FF', '#FFB8DA'), (474, '#9FD6FF', '#C9B0F5')):
        d.path(f'M{x-14} 992L{x-10} 966H{x+10}L{x+14} 992Z', '#C9CDE3')
        d.rect(x - 56, 892, 112, 76, '#5B5190', 11)
        d.rect(x - 50, 898, 100, 64, f'd {a} {b}', 7)
    d.path(heart(66, 930, 34), '#FFFFFF', op=0.85)
    d.path('M464 914L492 930L464 946Z', '#FFFFFF', '#FFFFFF', 5, 0.85)
    d.part('headphones', 166, 992, 1.1)
    d.part('cup', 374, 992, 1.2, a='#FFB98F')
    d.part('clapper', 270, 992, 0.9)


@place(
    S + 'live_broadcast/table',
    'long table before the front row; the food stands on it',
    box=(10, 564, 520, 172),
    floor='stands before the figures; its top is y 25 at the front, food at (0, 20)',
)
def _(d):
    table(d, 270, 722, 480, 104, '#FFFFFF', '#FFB3D2', 28, emblem=True)


BACK = [(-11, 290), (-197, 290), (175, 290), (-383, 290), (361, 290)]


# ---- stages in the open air ---------------------------------------------------------------------------------------


fest = Stage(-400)


@place(
    S + 'festival_s/back',
    'small festival: a wooden stage with a striped roof between the tents of a village fair',
    floor=fest.note('stage edge y -470; fans hang from the middle of their heads'),
)
def _(d):
    sky(d, 'day', 620, clouds=5, sun=(446, 178, 26), seed=4)
    d.path('M0 470Q90 400 210 446Q330 380 450 436Q510 420 540 440V640H0Z', 'v #BDE6C9 #D7F2D2')
    d.path('M0 520Q130 452 300 506Q430 460 540 500V640H0Z', 'v #A4DDB2 #C4ECC0')
    for x, y, s in ((18, 566, 0.95), (522, 572, 1.05), (90, 550, 0.62), (456, 550, 0.66)):
        d.part('tree', x, y, s, a='#7ACB93' if x % 4 else '#8FD6A0')
    floor(d, 600, 'grass')
    tent(d, 52, 668, 96, 128, '#FFB3C9')
    tent(d, 492, 672, 96, 128, '#9CCBFF')
    # the stage
    for x in (106, 434):
        d.rect(x - 5, 330, 10, 340, 'h #E9C79F #F9E3C6 #D8AE80', 4, '#B98A62', 1.5)
    d.rect(112, 372, 316, 250, 'v #FFE3EE #FFF6F1:.6 #FFFFFF', 6, '#EFC3D6', 2)
    d.boxes([(112 + i * 45.14, 372, 22.57, 250) for i in range(7)], '#FFFFFF', op=0.55)
    d.path(heart(270, 470, 74), '#FFC3DA', op=0.8)
    d.path(heart(198, 440, 30), '#CDE3FF', op=0.9)
    d.path(heart(344, 438, 34), '#E1D0FB', op=0.9)
    d.path('M84 352L270 262L456 352Z', 'v #FF9EC0 #FFC0D6', '#D86C96', 2)
    d.path('M270 262L214 352H326ZM134 328L84 352H142ZM406 328L456 352H398Z', '#FFFFFF', op=0.75)
    awning(d, 270, 350, 372, 16, '#FF9EC0', 17)
    d.poly(star(270, 262, 17), '#FFD56B', '#FFFFFF', 3)
    fairy(d, 392, 112, 316, 12, 8)
    platform(d, 716, 34, 56, 428, '#F0D0A8', '#D9A874', 114, True, 46)
    d.lines([(56 + 46 + i * 42 * 0.8, 602, 56 + i * 42.8, 716) for i in range(1, 10)], '#D6AC7C', 1.6, 0.7)
    d.part('speaker', 70, 700, 0.92, a='#7C6FB0')
    d.part('speaker', 470, 700, 0.92, a='#7C6FB0')
    d.part('balloons', 34, 780, 0.9)
    d.part('balloons', 510, 786, 0.9, a='#9CD3FF', b='#FFDF8A', c='#C9B0F5')
    bunting(d, 132, 0, 300, 34, 9)
    bunting(d, 150, 250, 290, 30, 9, CANDY[2:] + CANDY[:2])
    for x, y in ((60, 880), (180, 940), (402, 872), (486, 1000), (300, 1060), (96, 1090)):
        d.dots([(x, y - 5, 4), (x + 5, y, 4), (x, y + 5, 4), (x - 5, y, 4)], '#FFFFFF')
        d.dot(x, y, 3, '#FFD56B')


def bigstage(d, y, x0, x1, top, show, a, b, soft, tone='#8F86C4', colours=(PINK, SKY, '#FFF0B8', LILAC), lamp=None):
    """Towers, a girder with lamps, a wide screen: the middle of every larger stage."""
    for x in (x0, x1 - 22):
        truss(d, x, top, y - top, 22, tone, True)
    screen(d, x0 + 40, top + 64, x1 - x0 - 80, y - top - 112, show, a=a, b=b, soft=soft)
    truss(d, x0 - 14, top, x1 - x0 + 28, 24, tone)
    k = (x1 - x0 - 60) / 6
    lights(d, top + 40, [x0 + 30 + k * i for i in range(7)], colours, length=y - top - 30, op=0.34, lamp=lamp or '#6A6194')


@place(S + 'festival_m/back', 'city festival: a stage with a lit screen on a square at sunset', floor=fest.note('stage edge y -470'))
def _(d):
    sky(d, 'dusk', 640, clouds=4, seed=9)
    skyline(d, 600, 0, W, 90, 250, ('#B7A6EC', '#E9CBEF'), 5, '#FFF2C4')
    skyline(d, 610, 0, W, 40, 150, ('#A192E0', '#DDBDEB'), 12, '#FFF2C4')
    floor(d, 600, 'tiles', 'v #BBA6E6 #DCCBF2', '#A58FDA')
    pools(d, 770, 1050, (PINK, SKY, LEMON, PINK))
    bigstage(d, 640, 62, 478, 288, 'hearts', '#FFB3D6', '#B9B6FF', 0.5)
    platform(d, 724, 40, 26, 488, '#D6C4FA', '#9C84DE', 118, True, 60)
    d.part('speaker', 52, 706, 1.15)
    d.part('speaker', 488, 706, 1.15)
    d.part('speaker', 52, 570, 0.92)
    d.part('speaker', 488, 570, 0.92)
    for x in (150, 390):
        d.part('wedge', x, 722, 0.8)
    d.part('balloons', 24, 800, 1)
    d.part('balloons', 516, 800, 1, a='#9CD3FF', b='#FFDF8A', c='#C9B0F5')
    bunting(d, 140, 0, W, 46, 16)
    d.path('M0 1168V1100Q270 1060 540 1100V1168Z', '#BFAEE6', op=0.35)


def rocket(d, x, y, r, c, seed=1):
    """Fireworks."""
    q = random.Random(seed)
    ls, ds = [], []
    for i in range(14):
        t = math.tau * i / 14 + q.uniform(-0.08, 0.08)
        k = r * q.uniform(0.82, 1.05)
        ls.append((x + r * 0.34 * math.cos(t), y + r * 0.34 * math.sin(t), x + k * 0.84 * math.cos(t), y + k * 0.84 * math.sin(t)))
        ds.append((x + k * math.cos(t), y + k * math.sin(t), r * 0.045))
    d.dot(x, y, r * 1.1, f'r {c}@.5 {c}@0')
    d.lines(ls, light(c), r * 0.04, 0.9)
    d.dots(ds, '#FFFFFF')


@place(S + 'festival_l/back', 'grand festival: a great arched stage with side screens, fireworks over a harbour town', floor=fest.note('stage edge y -470'))
def _(d):
    sky(d, 'v #7F78D6 #B79BEA:.45 #F0B9E0:.8 #FFD9D6', 660, stars=44, seed=3)
    for x, y, r, c, k in (
        (88, 150, 60, '#FFB3D2', 1),
        (446, 128, 70, '#9FE0FF', 2),
        (268, 104, 46, '#FFE28A', 3),
        (500, 268, 34, '#D8B8FF', 4),
        (30, 290, 36, '#FFE28A', 5),
    ):
        rocket(d, x, y, r, c, k)
    skyline(d, 610, 0, W, 40, 130, ('#A08BE0', '#E3B6E6'), 15, '#FFF2C4')
    floor(d, 600, 'tiles', 'v #8772CE #B49DE6', '#7560C0')
    pools(d, 770, 1050, (SKY, PINK, PINK, LEMON), seed=2)
    # arch
    for k, c in ((0, '#8271C9'), (16, '#FFB3D2'), (26, '#C3B4F7')):
        d.path(f'M{30 + k} 640V{452 + k*.2}Q{30 + k} {246 + k} 270 {246 + k}Q{510 - k} {246 + k} {510 - k} {452 + k*.2}V640Z', c if k != 16 else '#FFD3E5')
    with d.g(clip='M68 640V462Q68 284 270 284Q472 284 472 462V640Z'):
        d.rect(60, 270, 420, 380, 'v #E7D5FF #FFE1EF:.55 #FFF5FA')
        d.path(
            ' '.join(
                f'M270 560L{n(270 + 700*math.cos(t))} {n(560 + 700*math.sin(t))}L{n(270 + 700*math.cos(t + .09))} {n(560 + 700*math.sin(t + .09))}Z'
                for t in [math.pi + i * 0.18 for i in range(18)]
            ),
            '#FFFFFF',
            op=0.5,
        )
        for k in range(7):
            d.poly(star(110 + k * 53, 350 + (k % 3) * 46, 13 + k % 2 * 8, k * 13), '#FFFFFF', op=0.85)
    d.dots([(270 + 221 * math.cos(t), 470 + 205 * math.sin(t), 4.5) for t in [math.pi + i * math.pi / 20 for i in range(21)]], '#FFF6D2')
    for x, f in ((6, 0), (452, 1)):
        screen(d, x, 470, 82, 122, 'stars' if f else 'hearts', a='#FFA9D0', b='#A7B6FF', soft=0.25)
    truss(d, 70, 330, 400, 20, '#9B8FD2')
    lights(d, 366, [96, 154, 212, 270, 328, 386, 444], length=280, op=0.3)
    platform(d, 724, 42, 0, W, '#DCCBFC', '#9880DE', 122, True, 50)
    platform(d, 668, 18, 96, 348, '#EADFFE', '#B49CEC', 44, False, 24)
    for x in (22, 518):
        d.part('speaker', x, 712, 1.1)
    for x in (130, 410):
        d.part('wedge', x, 722, 0.8)
    d.path('M0 1168V1100Q270 1060 540 1100V1168Z', '#9F8CD8', op=0.35)


@place(S + 'university/back', 'university festival: a stage before the old brick hall with its clock tower', floor=fest.note('stage edge y -470'))
def _(d):
    sky(d, 'dawn', 640, clouds=5, seed=11)
    wallc = '#F2B7A6'
    d.rect(34, 330, 472, 280, vert(wallc, 0.7), 4, line(wallc), 2)
    d.path('M22 336L70 282H470L518 336Z', vert('#B98AC9'), line('#B98AC9'), 2)
    d.rect(212, 196, 116, 300, vert('#F6C3B2', 0.7), 4, line(wallc), 2)
    d.path('M202 200L270 118L338 200Z', vert('#B98AC9'), line('#B98AC9'), 2)
    d.path('M270 118V84', 'none', line('#B98AC9'), 3)
    d.path('M270 86L300 94L270 104Z', '#FF9EC4', line(PINK), 1.5)
    d.part('clock', 270, 246, 1.5, a='#FFD08A')
    w = [(50 + i * 40, 356 + j * 74, 22, 44) for i in (0, 1, 2, 3, 7.7, 8.7, 9.7, 10.7) for j in (0, 1)]
    d.boxes(w, '#FFFFFF', '#FFFFFF', 5)
    d.boxes(w, 'v #B9DCFF #EAF6FF')
    for x in (6, 534):
        d.part('tree', x, 636, 1.25, a='#F7A8C4')
    for x in (86, 454):
        d.part('bush', x, 612, 0.9, a='#8FD6A0')
    floor(d, 606, 'grass')
    # stage
    for x in (92, 448):
        d.rect(x - 6, 350, 12, 300, 'h #CDBDF5 #F1EAFF #B39CEA', 4, line(LILAC), 1.5)
    d.rect(98, 374, 344, 252, 'v #E6E3FF #F9F4FF:.6 #FFFFFF', 4, '#C9BCEE', 2)
    for i, c in enumerate(('#FFB9D2', '#FFE0A0', '#AEE8D2', '#B4D6FF')):
        d.path(f'M{98} {470 + i * 18}Q270 {380 + i * 20} 442 {470 + i * 18}', 'none', c, 12, 0.75)
    d.poly(star(270, 470, 34), '#FFFFFF', '#FFD56B', 5)
    valance(d, 82, 344, 376, 44, '#8FA6F5', 7)
    fairy(d, 398, 98, 344, 12, 8)
    platform(d, 722, 36, 46, 448, '#DCD3FC', '#8E9CEB', 116, True, 50)
    d.part('speaker', 62, 706, 1)
    d.part('speaker', 478, 706, 1)
    bunting(d, 148, 0, 280, 34, 8, ['#8FA6F5', '#FFFFFF', '#FFB3C9'])
    bunting(d, 160, 262, 278, 30, 8, ['#FFB3C9', '#FFFFFF', '#8FA6F5'])


# ---- fan meeting --------------------------------------------------------------------------------------------------
meet = Stage(-460)


@place(
    S + 'fan_meeting/back',
    'fan meeting: a small hall with a heart-shaped set and a two-step stage',
    floor=meet.note('front step y -270, upper step y +70, stage edge y -400'),
)
def _(d):
    d.ground = '#D8CBE9'
    wall(d, 700, 'v #E3CFFA #F8D9F0:.5 #FFE9EC', 'thin', 0.35)
    d.path('M0 0H540V96Q270 150 0 96Z', 'v #CDB2F2 #E1CBFA')
    for x, s in ((0, 1), (470, -1)):
        stagecurtain(d, x, 70, 70, 600, '#F08DB4', 4, s)
    d.path(heart(270, 350, 370), '#FFFFFF@.4')
    d.path(heart(270, 350, 338), 'v #FFC9DE #FFEAF2:.7 #FFFFFF', '#FFFFFF', 6)
    d.dots([(x, y, 5) for x, y in heartpoints(270, 350, 300, 9)], '#FFF8DC', '#FFC94A', 1.5)
    valance(d, -10, 64, 560, 62, '#F08DB4', 8)
    lights(d, 126, [70, 170, 370, 470], length=330, op=0.35)
    d.part('balloons', 96, 560, 1.1)
    d.part('balloons', 444, 560, 1.1, a='#C9B0F5', b='#FFDF8A', c='#9CD3FF')
    d.poly([(34, 560), (506, 560), (540, 724), (0, 724)], 'v #D9C5F7 #F0E6FF')
    riser(d, 270, 640, 440, 30, 34, '#F6EAFF', '#D7A9E6')
    platform(d, 732, 44, 0, W, '#EBDCFD', '#C48BD9', 10, True, 0, '#FFF3C0')
    d.part('flowerstand', 34, 716, 0.85)
    d.part('flowerstand', 506, 716, 0.85, a='#C9B0F5', c='#8B6CFF')
    floor(d, 776, 'carpet', 'v #D2A8E4 #E9CDF2', '#C8A6E0')
    pools(d, 780, 1050, (PINK, PINK, WHITE, WHITE), seed=3)


# ---- countdown music show -----------------------------------------------------------------------------------------
count = Stage(-420)


def musicshow(d, host=False):
    d.rect(0, 0, W, 800, 'v #8F84DC #B9A0EE:.35 #E2C6F6:.75 #F7E0F4')
    d.dots([(20 + (i * 97) % 500, 20 + (i * 53) % 300, 1.8) for i in range(40)], '#FFFFFF', op=0.7)
    for k, c in enumerate(('#A58DE8', '#C4A9F4', '#FFC4DE')):
        d.dot(270, 400, 300 - k * 36, 'none', c, 14, 0.75)
    screen(d, 96, 196, 348, 270, 'rays', a='#B6A2FF', b='#FFB3D8', soft=0.45, r=18)
    for i, (x, h) in enumerate(((18, 330), (52, 250), (462, 250), (496, 330))):
        d.rect(x, 560 - h, 26, h, f"v {['#FFB3D6', '#B9C6FF', '#FFDFA0', '#C9B0F5'][i]} #FFFFFF@.6", 8)
        d.rect(x + 6, 566 - h, 5, h - 14, '#FFFFFF', 2.5, op=0.6)
    truss(d, -10, 112, 560, 24, '#8A7ED0')
    lights(d, 152, [40, 117, 194, 346, 423, 500], (SKY, PINK, '#FFF0B8'), length=360, op=0.34)
    # upper stage, steps, lower stage
    d.poly([(40, 520), (500, 520), (540, 600), (0, 600)], 'v #CDB9F8 #EFE5FF')
    d.rect(0, 600, W, 44, vert('#A78FE8'))
    d.rect(0, 600, W, 6, '#F6EFFF')
    d.dots([(15 + i * 30, 624, 9) for i in range(18)], '#FFF3C0', op=0.3)
    d.dots([(15 + i * 30, 624, 4.5) for i in range(18)], '#FFFBE6')
    if not host:
        stairs(d, 270, 648, 190, 3, 15, '#F2E9FF', '#B9A3EE')
    d.rect(0, 644, W, 100, 'v #C7B3F4 #E6DAFE')
    d.ell(270, 700, 236, 34, 'r #FFFFFF@.8 #FFFFFF@0')
    platform(d, 744, 42, 0, W, '#E6DAFE', '#9079DC', 4, True, 0)
    floor(d, 786, 'stage', 'v #7C66C8 #AE9AE6', '#6A55B8')
    pools(d, 790, 1050, (SKY, PINK, PINK, SKY), seed=4)


@place(
    S + 'countdown/back',
    'countdown music show: a two-level studio stage before a great round screen',
    floor=count.note('upper level y -30, lower level y -380, stage edge y -500'),
)
def _(d):
    musicshow(d)


host = Stage(-330, 0, 1, 1.25)


@place(
    S + 'countdown_host/back',
    'countdown show hosted by one idol: the same studio with a wide upper stage for the nominees',
    floor=host.note('upper level y -30 carries y 244, lower level the host at (-490, -129) and the winner at (-3, -75)'),
)
def _(d):
    musicshow(d, True)
    d.ell(270, 700, 92, 24, '#FFFFFF@.85', '#FFD56B', 4)


@place(S + 'countdown_host/desk', "host's desk with a star", box=(50, 640, 110, 110), floor='before the host')
def _(d):
    podium(d, 105, 742, 96, 84, '#FF9EC4')


# ---- audition show ------------------------------------------------------------------------------------------------
audi = Stage(-400, -10, 1.15, 1.35)


@place(
    S + 'audition_show/back',
    'audition show: a round stage with a star, a rear terrace and the seats of the jury',
    floor=audi.note('terrace y +80, front floor y -350'),
)
def _(d):
    d.ground = '#B7A2E8'
    wall(d, 640, 'v #D4C4FA #F1D5F4:.55 #FFE5EA', None)
    d.path(
        ' '.join(
            f'M270 330L{n(270 + 700*math.cos(t))} {n(330 + 700*math.sin(t))}L{n(270 + 700*math.cos(t + .13))} {n(330 + 700*math.sin(t + .13))}Z'
            for t in [i * math.tau / 24 for i in range(24)]
        ),
        '#FFFFFF',
        op=0.3,
    )
    d.dot(270, 330, 176, '#FFFFFF@.55')
    d.poly(star(270, 336, 168), 'v #FFE3A3 #FFF3D4:.6 #FFFFFF', '#FFFFFF', 9)
    d.dots([(px, py, 5) for px, py in star(270, 336, 140)], '#FFFFFF')
    for x, s in ((0, 1), (462, -1)):
        stagecurtain(d, x, 90, 78, 480, '#8F7BE8', 4, s)
    valance(d, -10, 84, 560, 56, '#8F7BE8', 8)
    lights(d, 142, [60, 165, 375, 480], length=330, op=0.34)
    d.rect(0, 560, W, 240, 'v #CDBAF6 #ECE1FF')
    riser(d, 270, 640, 500, 46, 44, '#F4ECFF', '#B39BEC')
    d.dots([(40 + i * 27.1, 617, 4.5) for i in range(18)], '#FFF3C0')
    d.ell(270, 716, 250, 62, '#8F7BD6@.35')
    d.ell(270, 708, 250, 62, 'r #FFFFFF #F4EBFF:.7 #E0D0FC', '#FFFFFF', 5)
    d.poly([(x, 708 + (y - 708) * 0.3) for x, y in star(270, 708, 150)], '#FFE9B5', op=0.7)
    floor(d, 800, 'carpet', 'v #B7A2E8 #D5C6F6', '#A78FDF')


@place(S + 'audition_show/jury', 'desk and chairs of the jury seen from behind', box=(0, 900, 540, 268.5), floor='nearest layer, over the lower edge')
def _(d):
    d.spills = True
    d.path('M-10 1010V948Q270 900 550 948V1010Z', 'v #FFFFFF #E9DCF8', line(WHITE), 2.5)
    d.path('M-10 952Q270 904 550 952', 'none', '#FFB3D2', 6)
    for i, c in enumerate((PINK, '#9CCBFF', '#FFD98A')):
        x = 108 + i * 162
        y = 934 - (14 if i == 1 else 0)
        d.ell(x + 62, y + 2, 19, 7, '#8F7BD6')
        d.path(f'M{x+48} {y}Q{x+48} {y-16} {x+62} {y-16}Q{x+76} {y-16} {x+76} {y}Z', vert('#FF5C8A'), line('#FF5C8A'), 1.5)
        d.path(f'M{x-66} 1168V1092Q{x-66} 1070 {x-52} 1070H{x+52}Q{x+66} 1070 {x+66} 1092V1168Z', vert(dark(c)), line(c), 2.5)
        d.path(f'M{x-50} 1130Q{x-62} 990 {x-34} 980Q{x} 970 {x+34} 980Q{x+62} 990 {x+50} 1130Z', vert(c), line(c), 2.5)
        d.path(f'M{x-38} 1040Q{x-42} 1000 {x-22} 992', 'none', '#FFFFFF', 6, 0.55)
        d.poly(star(x, 1050, 20), '#FFFFFF', op=0.9)


# ---- autograph session --------------------------------------------------------------------------------------------
sign = Stage(-560, 0, 1.05, 1.25)
A = S + 'autograph/'


@place(
    A + 'back',
    'autograph session: a bright hall with a gallery above and a photo wall',
    floor=sign.note('"Up_fan" at (0, 1250): the gallery floor; "Idol_folder_2" at (-608, -30); wreath stands at x -760 and 760'),
)
def _(d):
    d.rect(0, 0, W, 620, 'v #FFE3EC #FFF0F0:.6 #FFF7F2')
    window(d, 36, 132, 130, 150, cross=(2, 1), sill=False, sun=False)
    window(d, 205, 132, 130, 150, cross=(2, 1), sill=False, seed=8)
    window(d, 374, 132, 130, 150, cross=(2, 1), sill=False, seed=12, sun=False)
    d.rect(0, 318, W, 30, 'v #FFFFFF #F1E2F6')
    d.rect(0, 344, W, 8, '#E2CBEE')
    d.rect(0, 352, W, 268, 'v #F6E2FA #FFEDF3:.5 #FFF8F6')
    d.rect(0, 352, W, 22, 'v #C9A9E2@.35 #C9A9E2@0')
    for x in (22, 518):
        d.rect(x - 15, 340, 30, 280, 'h #F0DDF6 #FFFFFF #E6CFF0', 3, '#DCC3E8', 1.5)
        d.rect(x - 21, 340, 42, 14, '#FFFFFF', 5, '#DCC3E8', 1.5)
    d.rect(74, 392, 392, 196, 'v #FFD0E2 #FFE9F1', 14, '#FFFFFF', 6)
    for j in range(4):
        for i in range(8):
            x, y = 104 + i * 47.5, 418 + j * 46
            if (i + j) % 2:
                d.path(heart(x, y, 20), '#FFFFFF', op=0.85)
            else:
                d.poly(star(x, y, 11), '#FFFFFF', op=0.85)
    skirting(d, 624)
    floor(d, 624, 'tiles', 'v #F0E0F6 #F9F1FC:.4 #FFF9FF', '#E3CDEE')
    d.poly([(176, 760), (364, 760), (430, H), (110, H)], 'v #FF9EC0 #FFBBD3')
    d.lines([(184, 760, 122, H), (356, 760, 418, H)], '#FFE3A6', 4)
    for x, a in ((20, '#8FD6A0'), (520, '#8FD6A0')):
        d.part('monstera', x, 668, 0.8, a=a)


@place(A + 'rail', 'glass rail of the gallery', box=(0, 262, 540, 92), floor='before the walkers')
def _(d):
    d.spills = True
    d.rect(0, 280, W, 44, 'v #D9EEFF@.55 #FFFFFF@.5')
    d.boxes([(i * 67.5 - 3, 272, 6, 52) for i in range(9)], '#FFFFFF', '#DCC3E8', 1.2)
    d.rect(-4, 268, 548, 11, 'v #FFFFFF #EBD9F4', 5, '#DCC3E8', 1.5)
    d.rect(0, 322, W, 28, 'v #FFFFFF #F1E2F6')
    d.rect(0, 345, W, 7, '#E2CBEE')
    bunting(d, 330, 0, 270, 14, 9, [PINK, WHITE, LILAC], 16)
    bunting(d, 330, 270, 270, 14, 9, [LILAC, WHITE, PINK], 16)


@place(
    A + 'table',
    'long signing table; its top carries the papers',
    box=(8, 620, 524, 130),
    floor='before the figures; "table_folder" at (0, 240): a paper at y 52.9 lies on the top',
)
def _(d):
    d.spills = True
    table(d, 270, 744, 500, 82, '#FFFFFF', '#C9B0F5', 24)


@place(A + 'paper', 'a sheet of autograph paper with a pen', box=(0, 0, 34, 18), floor='template schedule/prefab/paper')
def _(d):
    d.path('M5 2H29L32 15H2Z', 'v #FFFFFF #F4ECFB', line(WHITE), 1.2)
    d.path('M9 11q3 -7 5 -2t5 -2t5 0', 'none', '#8B6CFF', 1.5)
    d.path('M23 12L31 4', 'none', '#FF7DB0', 2.4)


@place(A + 'stand', 'foot of a wreath stand with its ribbon', box=(0, 0, 84, 70), floor='the wreaths stack on it in steps of 60, the first at y -99')
def _(d):
    d.ell(42, 64, 38, 5, '#7A3D6A@.16')
    d.path('M14 64L22 8M70 64L62 8', 'none', '#C9A27C', 6)
    d.rect(8, 10, 68, 30, 'v #FFFFFF #F1E4FA', 8, line(LILAC), 2)
    d.path(heart(42, 26, 20), PINK)


@place(A + 'wreath', 'one wreath of a congratulation stand, 60 units high', box=(0, 0, 76, 22), floor='template schedule/prefab/rice')
def _(d):
    d.rect(4, 5, 68, 15, 'v #7ED3A0 #4DB688', 7.5, '#2F8A66', 1.5)
    d.dots([(10 + i * 14, 11 - i % 2 * 3, 7) for i in range(5)], f'v {light(PINK)} {dark(PINK)}', line(PINK), 1.3)
    d.dots([(17 + i * 14, 10 + i % 2 * 2, 5) for i in range(4)], '#FFFFFF', line(WHITE), 1.2)
    d.dots([(10 + i * 14, 11 - i % 2 * 3, 2.4) for i in range(5)], '#FFE08A')


# ---- radio --------------------------------------------------------------------------------------------------------
radio = Stage(-330, 0, 1.1, 1.3)


def booth(d, glass):
    wall(d, 600, 'v #D9CBF8 #EFDDF8:.6 #FBEAF2', None)
    d.boxes([(i * 60, 0, 30, 600) for i in range(9)], '#FFFFFF', op=0.16)
    for x in (0, 468):
        wall(d, 510, 'v #CDBCF3 #DCCEF8', 'foam', 1, '#A993E4', x, 72, 68)
    d.rect(170, 406, 200, 62, vert('#FF7DA6'), 18, line('#FF7DA6'), 2.5)
    d.rect(177, 413, 186, 48, '#FFF3F7', 13)
    d.dot(270, 437, 120, 'r #FFB0C8@.35 #FFB0C8@0')


def radio_desk(d, colour):
    """Near the viewer: the producer's desk with its faders, the listeners' letters and the next records."""
    d.path('M-10 1168V984Q270 944 550 984V1168Z', 'v #FFFFFF #EFE2F8', line(WHITE), 2.5)
    d.path('M-10 992Q270 952 550 992', 'none', colour, 6)
    d.path('M166 1024L186 944H354L374 1024Z', vert('#6A5FA6'), line('#6A5FA6'), 2)
    for i in range(8):
        d.lines([(200 + i * 20, 956, 189 + i * 23.2, 1012)], '#A89BE0', 3)
        d.rect(187 + i * 21.6, 964 + i * 17 % 34, 15, 9, CANDY[i % 6], 3)
    for x, turn, seal in ((64, -12, PINK), (112, 9, GRAPE)):
        with d.g((x, 994), turn=turn):
            d.rect(-34, -22, 68, 44, '#FFF6E6', 5, line(LEMON), 1.5)
            d.path('M-32 -20L0 4L32 -20', 'none', line(LEMON), 1.5)
            d.path(heart(0, 3, 16), seal)
    d.part('record', 432, 980, 1, a='#FFCB57')
    d.part('record', 484, 992, 1, a='#D5DAEC')


@place(
    S + 'radio/back',
    'radio studio: sound foam, the lit sign and the window to the control room',
    floor=radio.note('"Idol_folder_2" at (230, 150), "Idol_folder_1" (seen from behind) at (50, 240); the radio host sits at x 610'),
)
def _(d):
    booth(d, True)
    d.rect(88, 196, 364, 200, '#FFFFFF', 22, line(LILAC), 2)
    d.rect(100, 208, 340, 176, 'v #B7A4EE #DCCDF9', 13)
    with d.g(clip='M100 221q0 -13 13 -13h314q13 0 13 13v150q0 13 -13 13h-314q-13 0 -13 -13Z'):
        for x, a, b in ((120, '#9FD6FF', '#C9B0F5'), (214, '#FFB8DA', '#FFE2A8'), (308, '#AEE8D2', '#9FD6FF')):
            screen(d, x, 232, 76, 46, 'bars', a=a, b=b, r=5)
        d.path('M100 384V330Q270 306 440 330V384Z', 'v #8F7FD0 #A897E2')
        d.dots([(126 + i * 24, 344 + (i % 2) * 8 - 10 * math.sin(i / 12 * math.pi), 3.6) for i in range(13)], '#FFE9A8')
        d.path('M176 208h70L170 384h-70ZM268 208h26L218 384h-26Z', '#FFFFFF', op=0.2)
    d.part('pendant', 60, 430, 1, a='#FFC3DA')
    d.part('pendant', 480, 430, 1, a='#FFC3DA')
    d.part('plant', 40, 640, 0.8)
    d.part('guitar', 506, 640, 0.95)
    skirting(d, 600)
    floor(d, 600)
    rug(d, 270, 800, 262, 122, '#E5D3FA')
    radio_desk(d, LILAC)


@place(S + 'radio/table', 'large round table with microphones', box=(20, 584, 500, 230), floor='between the two rows of figures')
def _(d):
    with d.g((0, -56)):
        d.ell(270, 842, 214, 22, '#7A3D6A@.18')
        d.path('M190 760H350L366 842Q270 862 174 842Z', vert('#C9B0F5'), line(LILAC), 2)
        d.ell(270, 752, 240, 62, dark('#FFFFFF', 1))
        d.ell(270, 740, 240, 62, 'v #FFFFFF #F3E7FA', line(WHITE), 2.5)
        d.ell(270, 740, 196, 44, 'none', '#FFC3DA', 4)
        for i, x in enumerate((90, 166, 246, 326)):
            d.part('deskmic', x, 722 - (0 if i in (0, 3) else 10), 0.86, a=CANDY[i])
        d.part('cup', 126, 752, 0.9, a=PINK)
        d.part('cup', 298, 748, 0.9, a=MINT)
        d.part('headphones', 212, 776, 0.8, a=SKY)
        d.path('M372 748L388 706H484L496 732Q470 758 420 766Z', vert('#6A5FA6'), line('#6A5FA6'), 2)
        d.lines([(400 + i * 14, 716, 396 + i * 15, 746) for i in range(6)], '#A89BE0', 2.5)
        d.dots([(399 + i * 14.4, 724 + (i * 7) % 16, 4) for i in range(6)], '#FFE08A')


vis = Stage(-240, 0, 1.1, 1.3)


@place(
    S + 'filmed_radio/back',
    'filmed radio: an open studio with a wide window; the listeners stand outside',
    floor=vis.note('the seven listener rows "Down_fan" ... hang at (0, 330); the back row of listeners shows above the window sill'),
)
def _(d):
    d.rect(0, 0, W, 640, 'v #FFDDE8 #FFEDEA')
    d.boxes([(i * 60, 0, 30, 640) for i in range(9)], '#FFFFFF', op=0.25)
    d.rect(14, 196, 512, 380, '#FFFFFF', 28, line(PINK), 2)
    with d.g(clip='M26 224q0 -16 16 -16h456q16 0 16 16v324q0 16 -16 16h-456q-16 0 -16 -16Z'):
        sky(d, 'day', 230, 208, clouds=3, seed=6)
        skyline(d, 430, 20, 500, 60, 150, seed=7)
        skyline(d, 440, 20, 500, 30, 90, ('#9FB9F4', '#DDE6FF'), 3)
        for x in (60, 480):
            d.part('tree', x, 470, 0.8, a='#F7A8C4')
        d.rect(20, 440, 500, 130, 'v #D8D0EE #E8E1F7')
    fairy(d, 178, sag=8, bulbs=12)
    skirting(d, 640)
    floor(d, 640, 'wood')
    rug(d, 270, 830, 262, 116, '#FAD7E4')
    radio_desk(d, PINK)


@place(S + 'filmed_radio/glass', 'light on the window pane and its bars', box=(14, 196, 512, 392), floor='before the listeners, behind the idols')
def _(d):
    d.path('M120 208h90L90 564h-64v-74ZM240 208h34L154 564h-34ZM470 208h44v40L400 564h-48Z', '#FFFFFF', op=0.2)
    d.lines([(188, 208, 188, 564), (352, 208, 352, 564)], '#FFFFFF', 8)
    d.rect(14, 562, 512, 20, '#FFFFFF', 8, line(PINK), 1.5)
    d.rect(16, 576, 508, 7, '#F3D5E2', 3)
    d.rect(150, 232, 240, 66, vert('#8B8CF0'), 20, line('#8B8CF0'), 2.5)
    d.rect(157, 239, 226, 52, '#F4F3FF', 15)


@place(S + 'filmed_radio/table', 'curved table with microphones and little cameras', box=(20, 604, 500, 220), floor='between the two rows of figures')
def _(d):
    with d.g((0, -50)):
        d.ell(270, 850, 210, 22, '#7A3D6A@.18')
        d.path('M180 772H360L374 850Q270 868 166 850Z', vert('#FFB3CE'), line(PINK), 2)
        d.ell(270, 766, 242, 60, dark(WHITE))
        d.ell(270, 754, 242, 60, 'v #FFFFFF #FBEAF2', line(WHITE), 2.5)
        d.ell(270, 754, 198, 42, 'none', '#C9C4FF', 4)
        for i, x in enumerate((84, 160, 242, 324, 406)):
            d.part('deskmic', x, 738 - (0 if i in (0, 4) else 9), 0.86, a=CANDY[i])
        d.part('cup', 200, 780, 0.9, a=SKY)
        d.part('cup', 356, 778, 0.9, a=LEMON)
        d.part('headphones', 276, 792, 0.8, a=PINK)


# ---- commercials --------------------------------------------------------------------------------------------------
cf = Stage(-60, 0, 1.6, 1.4)
B = S + 'drink_ad/'


def studio(d, top='#E4DAFB', y=600):
    """The dark edge of a film studio around the bright set."""
    d.rect(0, 0, W, 640, f'v {dark(top)} {top}:.5 {light(top)}')
    truss(d, -10, 96, 560, 22, '#9B8FD2')
    truss(d, -10, 150, 560, 18, '#B1A6DF')
    floor(d, y, 'asphalt', 'v #CFC3EE #E2D9F8:.4 #EAE3FB')


@place(
    B + 'back',
    'drink commercial: a giant fruit-and-ice set on a sweep of sky-blue paper',
    floor=cf.note('"Idol_folder" stands at (0, 60) with six or more members'),
)
def _(d):
    studio(d)
    d.path('M52 196H488V560Q488 668 540 760H0Q52 668 52 560Z', 'v #A9DEFF #CFEFFF:.5 #F1FBFF:.8 #FFFFFF', '#FFFFFF', 4)
    d.rect(40, 186, 460, 18, vert('#B9A6EC'), 9, line(LILAC), 1.5)
    d.dot(270, 390, 150, '#FFFFFF@.5')
    for x, y, r, c in ((112, 300, 44, '#FFB347'), (430, 270, 38, '#FFD84F'), (446, 452, 30, '#9BDD6E'), (92, 466, 32, '#FF9AA8')):  # slices of fruit
        d.dot(x, y, r, c, dark(c), 2)
        d.dot(x, y, r * 0.84, '#FFFBEA')
        d.path(
            ' '.join(
                f'M{n(x + r*.1*math.cos(t+.39))} {n(y + r*.1*math.sin(t+.39))}L{n(x + r*.74*math.cos(t+.08))} {n(y + r*.74*math.sin(t+.08))}A{n(r*.76)} {n(r*.76)} 0 0 1 {n(x + r*.74*math.cos(t+.7))} {n(y + r*.74*math.sin(t+.7))}Z'
                for t in [i * math.tau / 8 for i in range(8)]
            ),
            light(c),
        )
    d.path('M0 640Q60 600 110 634Q170 590 230 630Q290 596 340 632Q400 594 452 634Q500 604 540 640V720H0Z', '#FFFFFF', op=0.75)
    for x, y, s in ((34, 700, 46), (500, 706, 52), (456, 728, 34), (80, 728, 34)):
        d.path(f'M{x-s/2} {y}V{y-s*.8}L{x-s*.2} {y-s*1.05}H{x+s*.7}V{y-s*.25}L{x+s/2} {y}Z', 'd #FFFFFF #BFE9FF', '#8CCBEE', 2)
        d.path(f'M{x-s/2} {y-s*.8}H{x+s*.45}L{x+s*.7} {y-s*1.05}M{x+s*.45} {y-s*.8}V{y}', 'none', '#FFFFFF', 3)
    d.part('softbox', 30, 880, 1.2)
    d.part('softbox', 510, 880, 1.2, flip=True)
    d.part('directorchair', 84, 1090, 1.25, a='#4FB4F0')
    d.part('camera', 452, 1100, 1.3, flip=True)
    d.part('clapper', 270, 1096, 1.1)


@place(
    B + 'back_light',
    'the set light that goes out at the end: a warm glow and its two lamps',
    box=(0, 60, 540, 660),
    floor='over the backdrop, behind the figures',
)
def _(d):
    lights(d, 178, [110, 190, 350, 430], ('#FFF6D0',), length=520, op=0.55, spread=14)
    d.ell(270, 690, 250, 50, 'r #FFFFFF@.9 #FFFFFF@0')


@place(B + 'success_1', 'great success: a bubbling fountain of drink behind the set', box=(150, 190, 240, 300), floor='behind the figures')
def _(d):
    d.path('M226 480L214 330H326L314 480Z', 'v #FFFFFF@.8 #D7F3FF', '#8CCBEE', 3)
    d.path('M222 430L217 366Q246 352 270 366T323 366L318 430Q296 440 270 432T222 430Z', 'v #FF9EC0 #FFC65C')
    d.path(
        'M230 330C206 262 188 262 180 286M262 330C256 250 246 216 226 210M282 330C290 246 304 214 322 222M312 330C330 268 352 262 362 290',
        'none',
        '#8FD8FF',
        11,
    )
    d.dots(
        [(180, 302, 8), (222, 200 + 4, 8), (328, 222, 7), (366, 304, 8), (256, 238, 6), (290, 260, 7), (204, 330, 5), (344, 330, 6)], '#BFEBFF', '#6DBCE8', 1.5
    )
    d.part('balloons', 0, 0, 0.01)


@place(B + 'success_2', 'great success: sweets and flowers from the fans on a little wagon', box=(10, 700, 130, 150), floor='before the figures, left')
def _(d):
    d.part('trolley', 76, 840, 1.05)
    d.part('vase', 96, 764, 0.6)


M = S + 'rice_bowl_ad/'
bowl = Stage(-460, 0, 1.35, 1.4)


@place(M + 'back', 'rice-bowl commercial: a moonlit kitchen set with a giant steaming bowl', floor=bowl.note('"Idol_folder" moves to (0, 440)'))
def _(d):
    studio(d, '#F1DDF0')
    d.path('M48 190H492V600Q492 690 540 770H0Q48 690 48 600Z', 'v #FFE0B8 #FFF0D9:.5 #FFFAF2:.8 #FFFFFF', '#FFFFFF', 4)
    d.rect(36, 180, 468, 18, vert('#F0A988'), 9, line(CORAL), 1.5)
    d.dot(270, 330, 124, '#FFFFFF@.65')
    d.dot(270, 330, 104, 'r #FFFDF2 #FFF1C4:.8 #FFE7A6')
    d.dots([(234, 300, 14), (316, 350, 19), (300, 286, 9)], '#FBE2A6')
    for x in (186, 228, 312, 354):
        d.path(f'M{x} 372q-16 -20 0 -40t0 -40', 'none', '#FFFFFF', 8, 0.8)
    d.path('M130 400H410Q404 520 330 548H210Q136 520 130 400Z', 'v #FF9A86 #F26F7E', line(CORAL), 3)
    d.path('M136 440Q270 470 404 440L400 462Q270 492 140 462Z', '#FFFFFF', op=0.85)
    d.rect(214, 544, 112, 16, vert('#F26F7E'), 7, line(CORAL), 2)
    d.path('M138 402Q160 350 214 362Q250 322 300 356Q360 340 402 402Z', '#FFFFFF', line(WHITE), 2)
    d.ell(270, 402, 140, 17, '#FFFFFF', line(WHITE), 2)
    for x, c in ((196, '#F58F5B'), (236, '#6FCB86'), (276, '#FFD35C'), (322, '#D98A5B'), (356, '#F4706F')):
        d.ell(x, 394 - abs(270 - x) * 0.05, 21, 10, vert(c), line(c), 1.5)
    d.part('softbox', 30, 900, 1.2)
    d.part('softbox', 510, 900, 1.2, flip=True)
    d.part('directorchair', 84, 1096, 1.25, a='#F58F5B')
    d.part('camera', 452, 1104, 1.3, flip=True)


@place(
    M + 'label',
    'hanging sign for one of the four dishes',
    box=(0, 0, 120, 54),
    floor='four of them, the product labels 0 to 3, at (-480, 560), (-170, 610), (170, 610), (480, 560)',
)
def _(d):
    d.lines([(30, 0, 30, 12), (90, 0, 90, 12)], '#C9A27C', 3)
    d.rect(4, 10, 112, 40, 'v #FFFFFF #FFF3E0', 14, '#E9A27C', 2.5)


# ---- photo studio (phone commercial) ------------------------------------------------------------------------------
photo = Stage(-400)
Ph = S + 'photo_shoot/'


def phone_apps(d):
    """The icons that the advertised phone is full of."""
    for x, y, turn, colour, sign in (
        (150, 420, -14, '#FF6FAD', 'heart'),
        (184, 312, -8, '#5FC4FF', 'note'),
        (270, 272, 0, '#FFC23D', 'star'),
        (356, 312, 8, '#5FDCB0', 'heart'),
        (390, 420, 14, GRAPE, 'note'),
    ):
        with d.g((x, y), turn=turn):
            d.rect(-30, -26, 60, 60, '#5A3D8A@.2', 18)
            d.rect(-30, -30, 60, 60, vert(colour), 18, WHITE, 3)
            if sign == 'heart':
                d.path(heart(0, 0, 32), WHITE)
            elif sign == 'star':
                d.poly(star(0, 1, 19), WHITE)
            else:
                note(d, 0, 0, 30, WHITE)
    for x, y, size in ((130, 262, 11), (410, 256, 13), (270, 372, 16), (222, 404, 8), (322, 410, 9)):
        sparkle(d, x, y, size)


@place(Ph + 'back', 'photo shoot for a phone: rolled paper printed with its icons, lamps and umbrellas', floor=photo.note())
def _(d):
    wall(d, 620, 'v #E7DDFB #F6E8FB:.6 #FFF1F2', 'bricks', 0.5)
    window(d, 22, 150, 84, 150, cross=(2, 2), sill=False)
    window(d, 434, 150, 84, 150, cross=(2, 2), sill=False, seed=9, sun=False)
    floor(d, 600, 'wood')
    d.lines([(88, 158, 88, 640), (452, 158, 452, 640)], '#8F86C4', 7)
    paper = 'M100 176H440V600Q440 700 500 800H40Q100 700 100 600Z'
    d.path(paper, 'v #A98BF5 #FF9ECB:.45 #FFD9C9:.7 #FFF6FA', '#FFFFFF', 3)
    with d.g(clip=paper):
        for radius, strength in ((250, 0.12), (190, 0.16), (130, 0.22)):
            d.dot(270, 470, radius, WHITE, op=strength)
        phone_apps(d)
    d.rect(76, 160, 388, 22, vert('#B9A6EC'), 11, line(LILAC), 2)
    d.ell(270, 700, 190, 26, '#FFFFFF@.7')
    d.part('umbrella', 500, 700, 1.25)
    d.part('softbox', 38, 700, 1.2)
    d.part('camera', 120, 1080, 1.35)
    d.part('directorchair', 440, 1090, 1.2)
    d.part('ringlight', 496, 980, 1.1)


@place(Ph + 'phone', 'giant phone that rises behind the group on a great success (field jogong)', box=(170, 190, 200, 360), floor='behind the figures')
def _(d):
    d.rect(182, 200, 176, 346, vert('#6A5FA6'), 30, line('#6A5FA6'), 3)
    d.rect(192, 212, 156, 322, 'd #B9A6FF #FFB3D6:.6 #FFE0A8', 21)
    d.rect(240, 219, 60, 12, '#4A4270', 6)
    d.path(heart(270, 350, 96), '#FFFFFF', op=0.92)
    d.dots([(222, 478, 15), (270, 478, 15), (318, 478, 15)], '#FFFFFF', op=0.75)
    d.path('M206 260L300 214H330L206 300Z', '#FFFFFF', op=0.25)


@place(Ph + 'balloons', 'balloon arch of a great success (field jogong)', box=(0, 150, 540, 560), floor='behind the figures')
def _(d):
    r = random.Random(4)
    for i in range(36):
        t = math.pi * (1.02 + 0.98 * i / 35 * 0.98)
        x, y = 270 + 236 * math.cos(t), 640 + 440 * math.sin(t) if 0 else 600 + 400 * math.sin(t)
        c = CANDY[i % 6]
        k = r.uniform(17, 25)
        d.ell(x + r.uniform(-9, 9), y + r.uniform(-7, 7), k, k * 1.12, vert(c), line(c), 1.5)


# ---- film and drama -----------------------------------------------------------------------------------------------
film = Stage(-330, -170, 1.05, 1.2)
C = S + 'film/'


@place(
    C + 'back',
    'film set: an old town square at sunset, with the cobbled street as a stage',
    floor=film.note('ten marks from the middle of the street to the steps; "Idol_folder" at (0, 0)'),
)
def _(d):
    sky(d, 'dusk', 620, sun=(270, 300, 34), clouds=4, seed=8)
    skyline(d, 540, 150, 240, 30, 110, ('#C9A6E6', '#F3CFDC'), 6, '#FFF2C4')
    house(d, 52, 596, 132, 340, '#F9C6A8', shop=PINK, roof='gable', cols=2, floors=3, seed=4)
    house(d, 488, 596, 132, 372, '#C9C0F2', shop=MINT, roof='round', cols=2, floors=4, seed=5)
    house(d, 148, 580, 70, 232, '#FFDF9F', roof='gable', cols=1, floors=3, seed=6)
    house(d, 394, 580, 72, 214, '#F7B8C9', roof='flat', cols=1, floors=3, seed=7)
    d.path('M196 580V470Q196 420 270 420Q344 420 344 470V580H318V478Q318 446 270 446Q222 446 222 478V580Z', vert('#E9D3C0'), line('#E0B79C'), 2)
    d.part('clock', 270, 412, 0.9, a='#FFD08A')
    floor(d, 576, 'asphalt', 'v #E3C6CF #F0DBDD:.4 #F7E8E6')
    r = random.Random(3)
    d.path(
        ' '.join(
            f'M{n(x)} {n(y)}q{n(k*.5)} {n(-k*.24)} {n(k)} 0'
            for y, k in [(600 + i * i * 3.2 + i * 16, 20 + i * 5) for i in range(12)]
            for x in [j * k * 1.35 + (k * 0.6 if int(y) % 2 else 0) for j in range(int(540 / k / 1.35) + 1)]
        ),
        'none',
        '#CFA6B4',
        2.2,
        0.5,
    )
    d.part('streetlamp', 118, 700, 0.95)
    d.part('streetlamp', 424, 690, 0.95)
    fairy(d, 372, 96, 352, 20, 12)
    d.part('camera', 86, 1056, 1.45)
    d.part('softbox', 26, 860, 1.1)
    d.part('directorchair', 454, 1090, 1.25, a='#FF7DB0')
    d.part('clapper', 330, 1100, 1)


@place(C + 'success', 'great success: paper petals and doves over the square', box=(0, 130, 540, 560), floor='over the backdrop')
def _(d):
    confetti(d, 0, 150, W, 500, 70, ['#FFC3DA', '#FF9EC4', '#FFFFFF'], 5, 9)
    for x, y, s in ((120, 240, 1), (210, 190, 0.8), (380, 230, -1), (450, 300, -0.8)):
        d.path(
            f'M{x} {y}q{12*s} -20 {34*s} -18q{-10*s} 6 {-14*s} 16q{14*s} -4 {24*s} 4q{-18*s} 14 {-44*s} 8q{-12*s} 0 {-18*s} -4q{8*s} -6 {18*s} -6Z',
            '#FFFFFF',
            line(WHITE),
            1.5,
        )


play = Stage(-420, 0, 1.25, 1.4)
D = S + 'drama/'


@place(
    D + 'back',
    'drama set: a living room with open front, ceiling lamps and the studio around it',
    floor=play.note('three depths: y -340, -92, +105; "Idol_folder_2" at (12, 201), "Idol_folder_3" at (205, 201)'),
)
def _(d):
    studio(d, '#D9CFF6', 640)
    lights(d, 176, [70, 170, 270, 370, 470], ('#FFF6D0', PINK), length=300, op=0.3)
    with d.g(clip='M40 236H500V620H40Z'):
        wall(d, 384, 'v #CFE9E4 #E6F5EE:.6 #F7FBF3', 'panels', 0.7, x=40, w=460, y=236)
    d.path('M28 224H512V240H28Z', 'v #FFFFFF #E6D9F2', line(WHITE), 1.5)
    d.rect(28, 224, 14, 420, 'h #F9DDB8 #E9BE8D', 3, '#C28F5C', 1.5)
    d.rect(498, 224, 14, 420, 'h #F9DDB8 #E9BE8D', 3, '#C28F5C', 1.5)
    window(d, 188, 286, 164, 170, 'dusk', seed=14)
    drapes(d, 168, 272, 204, 236, '#FFC7A8')
    picture(d, 100, 330, 62, 76, 'idol', back='#8FC8F0')
    picture(d, 440, 320, 58, 66, 'hearts', back=CORAL)
    shelf(d, 410, 400, 64)
    d.part('cactus', 428, 400, 0.75)
    d.part('books', 454, 400, 0.75)
    skirting(d, 606, '#FFFFFF', 18, 42, 456)
    floor(d, 606, 'wood', x=0)
    d.poly([(0, 606), (42, 606), (0, 690)], '#CFC3EE')
    d.poly([(540, 606), (498, 606), (540, 690)], '#CFC3EE')
    rug(d, 270, 760, 250, 100, '#CDEBE2')
    d.part('floorlamp', 76, 640, 1)
    d.part('monstera', 468, 650, 0.9)
    d.part('sofa', 270, 648, 1.15, a='#FFB08F', b='#FFFFFF')
    d.part('camera', 80, 1070, 1.45)
    d.part('directorchair', 462, 1080, 1.25, a='#4CC3AA')
    d.part('clapper', 300, 1086, 1)


@place(D + 'success', 'great success: flower stands and a garland from the fans', box=(0, 236, 540, 560), floor='behind the figures')
def _(d):
    d.part('flowerstand', 36, 780, 1.05)
    d.part('flowerstand', 504, 780, 1.05, a=SKY, c='#5B8BF0')
    bunting(d, 252, 40, 460, 26, 12, [PINK, WHITE, LEMON, SKY])


# ---- talk show ----------------------------------------------------------------------------------------------------
talk = Stage(-400, -70, 1.3, 1.3)
K = S + 'talk_show/'


@place(
    K + 'back',
    'talk show: a sunny studio flat with a quiz wall, stools and a city behind the window',
    floor=talk.note('seat 0 y -445, the row behind y -54; hosts at the left and right edge'),
)
def _(d):
    wall(d, 580, 'v #FFE0B5 #FFECCB:.5 #FFF6E6', 'dots', 0.5)
    window(d, 30, 150, 150, 190, cross=(2, 2), seed=5)
    drapes(d, 10, 136, 190, 240, '#FFAE8F')
    d.rect(214, 140, 296, 230, vert('#8B7BE8'), 26, line('#8B7BE8'), 3)
    d.rect(226, 152, 272, 206, 'v #F4EFFF #FFFFFF', 18)
    for i, c in enumerate((PINK, SKY, LEMON, MINT, LILAC, CORAL)):
        x, y = 240 + i % 3 * 84, 166 + i // 3 * 92
        d.rect(x, y, 76, 82, vert(c), 14, line(c), 2)
        if i % 2 == 0:
            d.path(f'M{x+26} {y+30}q0 -14 13 -14t13 13q0 9 -13 15v7', 'none', '#FFFFFF', 8)
            d.dot(x + 39, y + 65, 5, '#FFFFFF')
        elif i == 3:
            note(d, x + 38, y + 42, 38, '#FFFFFF')
        else:
            d.poly(star(x + 38, y + 42, 24), '#FFFFFF')
    d.dots([(222 + i * 40, 146, 4) for i in range(8)] + [(222 + i * 40, 364, 4) for i in range(8)], '#FFF3C0')
    shelf(d, 214, 444, 110)
    shelf(d, 400, 444, 110)
    d.part('vase', 240, 444, 0.62)
    d.part('books', 290, 444, 0.85)
    d.part('teddy', 430, 444, 0.6)
    d.part('plant', 484, 444, 0.48)
    skirting(d, 584)
    floor(d, 584)
    rug(d, 270, 740, 256, 92, '#FFD9C2')
    riser(d, 270, 640, 540, 16, 30, '#FFF3DF', '#F0B98E')
    d.part('floorlamp', 22, 650, 1, a='#FFD0DE')
    d.part('monstera', 520, 650, 0.8)
    for x, c in ((70, PINK), (470, SKY)):
        d.part('stool', x, 800, 1.1, a=c)
    d.part('camera', 76, 1080, 1.4)
    d.part('camera', 464, 1080, 1.4, flip=True)


@place(K + 'success', 'great success: golden stars and streamers over the quiz wall', box=(0, 110, 540, 420), floor='over the backdrop')
def _(d):
    confetti(d, 0, 120, W, 380, 60, CANDY, 9, 9)
    for x, y, r in ((60, 200, 22), (190, 140, 18), (360, 130, 26), (500, 220, 20)):
        d.poly(star(x, y, r), vert('#FFD35C'), '#FFFFFF', 3)


# ---- running show -------------------------------------------------------------------------------------------------
run = Stage(-390, 20, 1.08, 1.28)
R = S + 'running_show/'


@place(
    R + 'back',
    'running show: a race track in a park with a start arch, hurdles and balloons',
    floor=run.note('line-up y -395, front spot y -700; captions lie up to y +360'),
)
def _(d):
    sky(d, 'day', 620, clouds=5, sun=(84, 150, 26), seed=14)
    d.path('M0 500Q120 420 260 480Q400 410 540 490V640H0Z', 'v #B6E3C4 #D3F1CE')
    d.path('M0 560Q160 500 300 548Q430 506 540 556V640H0Z', 'v #98D8AA #BCE9BA')
    for x, y, s in ((14, 606, 1.05), (530, 606, 1.1), (92, 590, 0.62), (440, 588, 0.66)):
        d.part('tree', x, y, s)
    floor(d, 600, 'grass')
    d.path('M172 600H368L560 1168H-20Z', 'v #F59A86 #FBB5A2:.4 #FFC9B8')
    d.lines([(172 + i * 49, 600, -20 + i * 145, 1168) for i in range(5)], '#FFFFFF', 5)
    for x in (96, 432):
        d.rect(x, 330, 14, 320, vert('#7C8CF5'), 6, line('#7C8CF5'), 2)
        d.rect(x - 12, 636, 38, 16, vert('#7C8CF5'), 6, line('#7C8CF5'), 2)
    d.rect(80, 304, 382, 66, vert('#7C8CF5'), 22, line('#7C8CF5'), 2.5)
    d.boxes([(100 + i * 22 + (0 if j else 0), 318 + j * 19, 19, 19) for j in range(2) for i in range(16) if (i + j) % 2], '#FFFFFF')
    d.dot(271, 337, 36, '#FFE08A', '#FFFFFF', 5)
    d.poly(star(271, 337, 21), '#FF7DA6')
    d.part('balloons', 74, 356, 0.95)
    d.part('balloons', 468, 356, 0.95, a=SKY, b=LEMON, c=PINK)
    for x, y, s in ((60, 900, 1), (486, 960, 1.1)):
        d.path(f'M{x-34*s} {y}V{y-46*s}H{x+34*s}V{y}', 'none', '#FFFFFF', 8)
        d.rect(x - 40 * s, y - 56 * s, 80 * s, 18 * s, vert('#FFCF5C'), 6, line('#FFCF5C'), 2)
    for x, y in ((150, 1010), (404, 860), (30, 1080), (516, 1100)):
        d.path(f'M{x-20} {y}L{x-5} {y-44}H{x+5}L{x+20} {y}Z', vert('#FF9A5C'), line('#FF9A5C'), 2)
        d.path(f'M{x-13} {y-18}L{x-9} {y-30}H{x+9}L{x+13} {y-18}Z', '#FFFFFF')


@place(R + 'table', 'mission table of a solo week with a bell and envelopes', box=(140, 780, 260, 130), floor='before the line-up, hidden in a group week')
def _(d):
    table(d, 270, 896, 210, 70, '#FFFFFF', '#7C8CF5', 18)
    d.path('M250 826Q250 802 270 802Q290 802 290 826Z', vert('#FFCF5C'), line('#FFCF5C'), 2)
    d.dot(270, 799, 4, '#FFCF5C', line('#FFCF5C'), 1.5)
    for x in (200, 326):
        d.rect(x, 812, 40, 22, '#FFF3DF', 3, '#D9A25C', 1.5)
        d.path(f'M{x} {812}L{x+20} {826}L{x+40} 812', 'none', '#D9A25C', 1.5)


@place(R + 'success', 'great success: a winner\'s arch of balloons', box=(0, 200, 540, 470), floor='behind the figures')
def _(d):
    for i in range(34):
        t = math.pi * (1 + (i + 0.5) / 34)
        c = CANDY[i % 6]
        k = 19 + i % 3 * 3
        d.ell(270 + 236 * math.cos(t), 650 + 400 * math.sin(t), k, k * 1.12, vert(c), line(c), 1.5)
    confetti(d, 30, 260, 480, 380, 50)


# ---- first pitch --------------------------------------------------------------------------------------------------
park = Stage(0, 0, 1.12, 1.3)
F = S + 'first_pitch/'


def stands(d, y0, y1, rows_=7, x=0, w=W, colours=('#9CC5F7', '#B9D6FB'), curve=24):
    """Terraces that curve gently; one strip a row."""
    k = (y1 - y0) / rows_
    for i in range(rows_):
        y = y0 + i * k
        d.path(
            f'M{x} {y + curve}Q{x + w/2} {y - curve} {x + w} {y + curve}V{y + k + curve + 4}Q{x + w/2} {y + k - curve + 4} {x} {y + k + curve + 4}Z',
            f'v {light(colours[i % 2])} {dark(colours[i % 2])}',
        )
        d.path(f'M{x} {y + curve + 2}Q{x + w/2} {y - curve + 2} {x + w} {y + curve + 2}', 'none', '#FFFFFF', 2.5, 0.55)


def bow(x, curve=24):
    """How far below its middle a terrace lies at x."""
    return curve * ((x - W / 2) / (W / 2)) ** 2


def spectators(d, y, size, seed):
    """One terrace of people who came for the game. They are pale, so that the group's own fans stand out."""
    r = random.Random(seed)
    seats = [x + r.uniform(-2, 2) for x in range(seed % 2 * size, W + size, round(size * 2.3)) if r.random() < 0.9]
    for x in seats:
        top = y + bow(x) + r.uniform(-1.5, 1.5)
        d.rect(x - size, top + size * 0.6, size * 2, size * 1.7, pale(r.choice(CANDY + [WHITE]), 0.1), size * 0.7)
        d.dot(x, top - 1, size * 0.85, r.choice(('#8A7BB8', '#A88CA8', '#D9A98F', '#F29BB8', '#7F9BE8')))
        d.ell(x, top + 1.5, size * 0.68, size * 0.58, r.choice(('#FFE6D6', '#F6CFB4', '#D9AE94')))


def ballpark(d, mound):
    sky(d, 'day', 420, clouds=5, seed=21)
    for x in (66, 474):
        d.rect(x - 6, 270, 12, 120, vert('#A8B4E8'), 4, line(SKY), 1.5)
        d.dot(x, 262, 76, 'r #FFFBE0@.9 #FFFBE0@0')
        d.rect(x - 42, 238, 84, 48, vert('#8E9BE0'), 9, line(SKY), 2)
        d.dots([(x - 29 + i * 19.5, 252 + j * 20, 7) for i in range(4) for j in range(2)], '#FFF9DC')
    d.rect(160, 232, 220, 96, vert('#5B5190'), 12, WHITE, 3)
    word(d, 'PLAY BALL!', 270, 248, 19, LEMON, '#FFB347')
    d.boxes([(176 + i * 21.4, 280, 16, 16) for i in range(9)], '#A89BE0')
    stands(d, 310, 548)
    for row in range(7):
        spectators(d, 322 + row * 34, 8, row)
    d.path('M0 560Q270 512 540 560V596Q270 548 0 596Z', vert('#6F86E8'), line('#6F86E8'), 2)
    for i, c in enumerate((PINK, LEMON, CORAL, MINT, PINK)):
        x = 54 + i * 108
        with d.g((x, 551 + bow(x)), turn=(x - 270) / 27):
            d.rect(-42, -10, 84, 20, c, 5, WHITE, 1.5)
            d.path(' '.join(heart(k, 0, 12) for k in (-22, 0, 22)), WHITE)
    d.path('M0 588Q270 540 540 588V1168H0Z', 'v #7FD08A #9FE09A:.35 #BDEDAE')
    for i in range(5):
        d.path(f'M{-60 + i*150} 1168L{130 + i*62} 570h31L{15 + i*150} 1168Z', '#FFFFFF', op=0.13)
    infield = 'M270 1010L-50 770Q270 500 590 770Z'
    d.path(infield, 'none', '#F3CFA6', 44)
    d.path(infield, 'none', WHITE, 4, 0.9)
    d.path('M246 1004L270 990L294 1004L286 1020H254Z', WHITE, line(WHITE), 2)
    if mound:
        d.ell(270, 772, 170, 52, '#D9A874')
        d.ell(270, 766, 170, 52, 'v #F0C79A #F8DDBB')
        d.rect(242, 746, 56, 9, '#FFFFFF', 3)


@place(
    F + 'back',
    'first pitch: baseball ground with seven rows of stands, the group on the mound',
    floor=park.note('"Idol_folder" rows end at y -390; the seven fan rows hang at (0, 120)'),
)
def _(d):
    ballpark(d, True)


@place(F + 'ball', 'the baseball', box=(0, 0, 26, 26), floor='field ball')
def _(d):
    d.dot(13, 13, 11, 'r #FFFFFF #F6F0F8:.7 #E1D3EA', line(WHITE), 1.5)
    d.path('M6 5Q11 13 6 21M20 5Q15 13 20 21', 'none', '#FF6F8E', 2)


# ---- year-end award ceremony --------------------------------------------------------------------------------------
W_ = S + 'award/'
carpet = Stage(-430, 0, 1.5, 1.4)


@place(
    W_ + 'panel_0',
    'award night: red carpet, sponsor wall with stars and the ceremony house',
    floor=carpet.note('the van stands at (-480, -40); front crowd "fan_front" at y 597 and 458 behind the wall rope, "fan_back" nearest'),
)
def _(d):
    sky(d, 'night', 620, stars=46, sun=(452, 132, 24), seed=6)
    skyline(d, 520, 0, W, 80, 240, ('#7F78CC', '#B7A2E6'), 9, '#FFF2B8')
    # the house
    d.path('M70 560V300Q70 196 270 196Q470 196 470 300V560Z', 'v #D9C0F6 #F3DDF6', line(LILAC), 2.5)
    d.path('M70 300Q70 196 270 196Q470 196 470 300V316H70Z', 'v #FFE3A3 #FFF3D0', '#D9A24A', 2)
    for i in range(6):
        x = 96 + i * 69.6
        d.rect(x - 11, 322, 22, 238, 'h #E6D3FA #FFFFFF #CDB4F0', 4, line(LILAC), 1.5)
        d.rect(x - 16, 314, 32, 11, '#FFFFFF', 4, line(LILAC), 1.2)
    for i in (0, 1, 3, 4):
        x = 120 + i * 69.6
        d.rect(x - 4, 352, 30, 150, 'v #FFE9A8 #FFF6DC', 14)
    d.path('M236 560V392Q236 352 270 352Q304 352 304 392V560Z', 'v #FFF3C0 #FFFFFF', '#E9B95B', 3)
    d.poly(star(270, 246, 34), vert('#FFCF5C'), '#FFFFFF', 4)
    d.dots([(100 + i * 34, 300, 4.5) for i in range(11)], '#FFFFFF')
    for x, a in ((30, 16), (510, -16)):
        d.path(f'M{x} 560L{x + a*14 - 40} 0h110Z', 'v #FFF0B8@0 #FFF0B8@.35')
    floor(d, 556, 'asphalt', 'v #BBA8E6 #D6C8F4')
    d.path('M214 556H326L540 1010V1168H0V1010Z', 'v #F0567F #F77C9B:.5 #FF9DB4')
    d.lines([(220, 556, 14, 1010), (320, 556, 526, 1010)], '#FFD98A', 5)
    for s in (-1, 1):
        p = [(270 + s * (86 + i * 44), 604 + i * 44) for i in range(5)]
        for i in range(4):
            (a, b), (e, f) = p[i], p[i + 1]
            d.path(f'M{a} {b - 44 - i*4}Q{(a+e)/2} {(b+f)/2 - 12 - i*4} {e} {f - 48 - i*4}', 'none', '#FF8FB0', 5 + i)
        for i, (a, b) in enumerate(p):
            d.path(
                f'M{a} {b}V{b - 46 - i*4}',
                'none',
                'url(#%s)'
                % d.id(
                    '<linearGradient id="{id}" gradientUnits="userSpaceOnUse" x1="0" x2="0" y1="560" y2="800"><stop stop-color="#FFE9A8"/><stop offset="1" stop-color="#E9A94A"/></linearGradient>'
                ),
                5 + i * 0.8,
            )
            d.dot(a, b - 48 - i * 4, 5 + i * 0.8, '#FFE08A', '#D9A24A', 1.2)


hall = Stage(-330, 60, 2.4, 1.3)


@place(
    W_ + 'panel_1',
    'award hall: golden arches, a stair and a wide stage',
    floor=hall.note('candidate stage and prize stage use this group; the masters of ceremonies stand at x -700 and 700, y -480'),
)
def _(d):
    d.ground = '#E9DDFC'
    d.rect(0, 0, W, 700, 'v #B9A0EC #DCC3F6:.5 #F7E0F0')
    for i, k in enumerate((0, 44, 88)):
        d.path(
            f'M{k} 660V{330 + k}Q{k} {130 + k} 270 {130 + k}Q{540 - k} {130 + k} {540 - k} {330 + k}V660Z',
            ('v #CBB1F3 #E8D5FA', 'v #DEC9F8 #F1E2FB', 'v #F3E6FD #FFF6F8')[i],
            '#FFE3A3',
            5,
        )
        d.dots(
            [(270 + (262 - k) * math.cos(t), 330 + k + (196 - k * 0.2) * math.sin(t), 4) for t in [math.pi + j * math.pi / 16 for j in range(17)]], '#FFF6D6'
        )
    d.dot(270, 380, 120, 'r #FFF3C0@.9 #FFF3C0@0')
    d.poly(star(270, 350, 74), vert('#FFD35C'), '#FFFFFF', 6)
    lights(d, 150, [66, 150, 390, 474], ('#FFF0B8', PINK), length=420, op=0.36)
    d.poly([(60, 600), (480, 600), (540, 770), (0, 770)], 'v #CDB7F5 #EFE4FF')
    stairs(d, 270, 640, 330, 4, 13, '#FFFFFF', '#C9B0F5', 22)
    d.ell(270, 706, 210, 36, '#FFFFFF@.6')
    platform(d, 770, 42, 0, W, '#E9DCFE', '#A387E0', 4, True, 0)
    floor(d, 812, 'carpet', 'v #9F86DA #C1ACEE', '#8F76CE')


@place(W_ + 'curtain', 'closed curtain of the hall', box=(0, 90, 540, 560), floor='behind the masters of ceremonies')
def _(d):
    stagecurtain(d, 0, 110, W, 520, '#E4608C', 6)
    valance(d, -10, 96, 560, 70, '#E4608C', 7)


@place(W_ + 'curtain_open', 'curtain drawn to both sides', box=(0, 90, 540, 560), floor='as curtain')
def _(d):
    stagecurtain(d, 0, 110, 130, 520, '#E4608C', 5, 1)
    stagecurtain(d, 410, 110, 130, 520, '#E4608C', 5, -1)
    valance(d, -10, 96, 560, 70, '#E4608C', 7)


@place(W_ + 'curtain_close', 'curtain closed for the winners, with a golden star', box=(0, 90, 540, 560), floor='as curtain')
def _(d):
    stagecurtain(d, 0, 110, W, 520, '#F08DB4', 6)
    valance(d, -10, 96, 560, 70, '#E4608C', 7)
    d.dot(270, 350, 170, 'r #FFF3C0@.8 #FFF3C0@0')
    d.poly(star(270, 352, 92), vert('#FFD35C'), '#FFFFFF', 7)


@place(W_ + 'light', 'the search lights of the drum roll', box=(0, 130, 540, 660), floor='over the stage, behind the figures')
def _(d):
    lights(d, 150, [30, 110, 430, 510], ('#FFF6CF',), aims=[34, 20, -20, -34], length=620, op=0.6, spread=8)
    d.ell(270, 706, 120, 26, '#FFFFFF@.8')


@place(W_ + 'ending_effect', 'golden rain and fireworks of the last prize', box=(0, 90, 540, 700), floor='over everything on the stage')
def _(d):
    confetti(d, 0, 100, W, 640, 90, ['#FFD35C', '#FFE9A8', '#FFC3DA', '#FFFFFF', '#C9B0F5'], 12, 9)
    for x, y, r, c, k in ((90, 220, 56, '#FFB3D2', 1), (450, 200, 62, '#FFE28A', 2), (270, 170, 44, '#B9A6FF', 3)):
        rocket(d, x, y, r, c, k)


@place(W_ + 'desk', "speaker's desk of the masters of ceremonies", box=(0, 0, 110, 104), floor='before each of them')
def _(d):
    podium(d, 55, 98, 96, 84, '#FFD98A')


# ---- other seasons ------------------------------------------------------------------------------------------------
AUTUMNAL = {'#A9E3A6': '#D9DB93', '#C2EEB6': '#E9E5AC', '#CFF2BF': '#F3ECC2', '#8FD394': '#D9A25C'}

in_winter(S + 'festival_s/back', S + 'festival_s_winter/back', 'small festival in winter')
in_winter(S + 'running_show/back', S + 'running_show_winter/back', 'running show in winter')
in_season(S + 'university/back', S + 'university_autumn/back', 'university festival in autumn', AUTUMNAL, '#F2A15C')
