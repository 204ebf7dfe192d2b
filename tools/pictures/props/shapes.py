"""Panels, buttons, tabs, bars, bubbles, cards and frames. Most stretch: nine.tsv says which part."""
from .draw import *
from .book import add
from .marks import B, RANK, gem, lovegem, emerald
from .gifts import vg

COLOURS = dict(pink=PINK, lilac=LILAC, sky=SKY, mint=MINT, lemon=LEMON, coral=CORAL, grey=GREY, white='#FFFFFF')


def deep(c):
    return dark(c, 0.3) if c != '#FFFFFF' else '#D9C8EE'


def face(c):
    return f'v {light(c, .32)} {c}:.7' if c != '#FFFFFF' else 'v #FFFFFF #F6EFFD'


# ---- panels: white, very round, a lilac edge below -------------------------------------------------------------------
def panel(path, c, edge, what, r=84, s=280, lip=10):
    add(path, s, s, rect(0, 0, s, s, r, edge) + rect(4, 4, s - 8, s - 8 - lip, r - 4, c), what, nine=(r + 6, r + 6, s - 2 * r - 12, s - 2 * r - 12))


panel('ui/panel', 'v #FFFFFF #FDF8FF', '#E3D3F5', 'white panel: windows, popups')
for k, c in (('lilac', LILAC), ('lemon', LEMON)):
    panel(f'ui/panel_{k}', f'v {pale(c, .93)} {pale(c, .82)}', pale(c, 0.55), f'{k} panel: page of a chosen tab, info box')
panel('ui/card', 'v #FFFFFF #FBF5FF', '#E3D3F5', 'white card: list cells, offers, small boxes', 44, 170, 8)
panel('ui/card_on', 'v #FFF5FA #FFE0EE', PINK, 'chosen card', 44, 170, 8)
panel('ui/card_off', 'v #F1ECF6 #E6DEEF', '#D3C7E2', 'card that is locked or used up', 44, 170, 8)
add(
    'ui/sheet',
    280,
    200,
    path('M0 200V84Q0 0 84 0H196Q280 0 280 84V200Z', '#E3D3F5') + path('M0 200V92Q0 7 84 7H196Q280 7 280 92V200Z', 'v #FFFFFF #FDF6FF'),
    'sheet that stands on the lower edge of the screen: button bar, sale bars',
    nine=(92, 100, 96, 90),
)
add(
    'ui/topbar',
    300,
    200,
    rect(0, 0, 300, 200, 100, '#E3D3F5') + rect(0, 0, 300, 190, 95, 'v #FFFFFF #FCF5FF'),
    'bar with level and money at the top',
    nine=(105, 98, 90, 4),
)
add(
    'ui/title',
    320,
    150,
    path('M0 150V84Q0 0 84 0H236Q320 0 320 84V150Z', f'v {light(LILAC, .3)} {LILAC}')
    + path('M3 92Q3 6 84 6H236Q317 6 317 92', 'none', '#FFFFFF@.4', 5)
    + path('M0 142H320V150H0Z', '#5A2EA8@.18'),
    'title bar on top of a window, white words',
    nine=(92, 90, 136, 46),
)
add(
    'ui/title_pill',
    320,
    130,
    rect(0, 0, 320, 130, 65, '#5B3BB8') + rect(0, 0, 320, 120, 60, f'v {light(LILAC, .3)} {LILAC}') + rect(6, 6, 308, 108, 54, 'none', '#FFFFFF@.45', 5),
    'title ribbon over a window',
    nine=(72, 60, 176, 8),
)
add(
    'ui/ribbon',
    460,
    130,
    path('M0 34H74V126H0L30 80ZM460 34H386V126H460L430 80Z', vg('#E0407F'))
    + path('M46 106H74V126ZM414 106H386V126Z', '#8E1F5E')
    + rect(46, 4, 368, 102, 18, f'v {light(PINK, .3)} {PINK}:.6 #EE5597')
    + rect(56, 13, 348, 84, 11, 'none', '#FFFFFF@.5', 4),
    'ribbon for headlines and rewards',
    nine=(120, 40, 220, 40),
)
add('ui/counter', 140, 90, rect(0, 0, 140, 90, 45, '#E0D0F3') + rect(0, 4, 140, 86, 43, '#F6F0FD'), 'pill behind an amount', nine=(48, 40, 44, 10))
add(
    'ui/input',
    200,
    130,
    rect(0, 0, 200, 130, 46, LILAC) + rect(6, 6, 188, 118, 40, '#FFFFFF') + rect(6, 6, 188, 14, 7, '#EDE3FA@.0'),
    'text field',
    nine=(60, 60, 80, 10),
)
add(
    'ui/lock_cover',
    170,
    170,
    rect(0, 0, 170, 170, 44, '#4A3570@.72') + rect(5, 5, 160, 160, 40, 'none', '#FFFFFF@.25', 4),
    'cover of a locked button or row; ui/lock in its middle',
    nine=(55, 55, 60, 60),
)
add(
    'ui/toast',
    200,
    110,
    rect(0, 0, 200, 110, 55, '#43305F@.9') + rect(6, 6, 188, 98, 49, 'none', '#FFFFFF@.18', 4),
    'short notice: not enough money',
    nine=(60, 50, 80, 10),
)


# ---- buttons -------------------------------------------------------------------------------------------------------
def pill(w, h, c, r=None, lip=12, gloss=True):
    r = h / 2 if r is None else r
    return (
        rect(0, 0, w, h, r, deep(c))
        + rect(0, 0, w, h - lip, min(r, (h - lip) / 2), face(c))
        + (rect(h * 0.22, h * 0.07, w - h * 0.44, h * 0.2, h * 0.1, 'v #FFFFFF@.34 #FFFFFF@0') if gloss and c != '#FFFFFF' else '')
    )


def button(path, c, what, w=320, h=150, r=None, mark=''):
    q = h / 2 + 6 if r is None else r + 6
    add(path, w, h, pill(w, h, c, r) + mark, what, nine=(q, q if r else h / 2 - 2, w - 2 * q, h - 2 * q if r else 4))


for k, c in COLOURS.items():
    button(f'ui/btn_{k}', c, f'{k} button' + {'pink': ': the one main button of a screen', 'grey': ': cannot be used', 'white': ': plain choice'}.get(k, ''))
for k in ('pink', 'lilac', 'sky'):
    button(f'ui/box_{k}', COLOURS[k], f'{k} small square button', 130, 130, 42)
for k in ('pink', 'mint', 'lemon', 'grey', 'white'):
    c = COLOURS[k]
    add(
        f'ui/round_{k}',
        230,
        230,
        dot(115, 121, 107, '#C7AEE8@.55')
        + dot(115, 112, 108, '#FFFFFF')
        + dot(115, 112, 97, f'd {light(c, .5)} {c}' if c != '#FFFFFF' else 'd #FFFFFF #EFE4FB')
        + path('M40 78Q62 34 115 30', 'none', '#FFFFFF@.5', 8),
        f'{k} round button with white ring',
    )
for name, what in (('ui/btn_soft', 'quiet button'), ('blue_btn_s_gray', 'new group: kind not chosen')):
    ring = rect(4, 4, 312, 131, 65.5, 'none', '#FFFFFF@.8', 5)
    add(name, 320, 150, rect(0, 0, 320, 150, 75, '#C6B3EA') + rect(0, 0, 320, 139, 69.5, 'v #F4EEFF #E6DBFB') + ring, what, nine=(81, 73, 158, 4))
add(
    'ui/btn_big',
    480,
    225,
    rect(0, 0, 480, 225, 112, deep(PINK))
    + rect(0, 0, 480, 207, 103.5, face(PINK))
    + rect(5, 5, 470, 197, 98.5, 'none', '#FFFFFF@.35', 5)
    + rect(66, 18, 348, 48, 24, 'v #FFFFFF@.42 #FFFFFF@0'),
    'the one main button of a screen, large',
    nine=(120, 110, 240, 4),
)
button('icon_37_1', '#D6D0E4', 'upgrade button that cannot be used; pale, so that code can tint it')
button('_22_4', PINK, 'get button, lit', 260, 130)
button('_22_6', '#BFB5D2', 'get button, dark', 260, 130)
button('btn_16', '#FFFFFF', 'trainee tab: selection button at rest', 300, 130)
button('btn_16_Red', CORAL, 'trainee tab: release mode', 300, 130)
button('btn_16_Blue', SKY, 'trainee tab: transfer mode', 300, 130)
button('blue_btn_s', LILAC, 'new group: kind chosen')
button('yelbtn_0', LEMON, 'girls and boys selector: chosen', 260, 120)
button('bluebtn_1', '#A9C9F2', 'girls and boys selector: not chosen', 260, 120)
button('btn_12', LILAC, 'album: chosen concept button', 300, 140)
button('btn_12_1', '#FFFFFF', 'album: other concept button', 300, 140)
button('btn_12_', LILAC, 'wardrobe: chosen concept tab', 220, 132)
button('btn_12_1_', '#FFFFFF', 'wardrobe: other concept tab', 220, 132)
for k, (w, f) in enumerate((('gems', gem), ('love gems', lovegem), ('emeralds', emerald))):
    add(
        f'delete/btn_{k+3}',
        360,
        160,
        pill(360, 160, LEMON) + dot(80, 74, 52, '#FFFFFF') + g(f(), 80, 74, 0.8),
        f'joint concert offer: {w}, picked',
        nine=(150, 70, 120, 10),
    )
    add(
        f'delete/btn_{k+6}',
        360,
        160,
        pill(360, 160, '#FFFFFF') + dot(80, 74, 52, '#F3EAFD') + g(f(), 80, 74, 0.8),
        f'joint concert offer: {w}, not picked',
        nine=(150, 70, 120, 10),
    )


# ---- tabs: the chosen one is taller and bright -------------------------------------------------------------------------
def tab(name, c, on, what, w=330, h=130, r=46):
    m = c if on else pale(c, 0.62)
    b = f'M0 {h}V{r}Q0 0 {r} 0H{w-r}Q{w} 0 {w} {r}V{h}Z' if on else f'M0 {h}V{r+12}Q0 12 {r} 12H{w-r}Q{w} 12 {w} {r+12}V{h}Z'
    add(
        name,
        w,
        h,
        path(b, f'v {light(m, .3)} {m}:.7')
        + (
            path(f'M{r*.5} {r*.62}Q{r*.62} 9 {r+8} 9H{w-r-8}Q{w-r*.62} 9 {w-r*.5} {r*.62}', 'none', '#FFFFFF@.6', 5)
            if on
            else path(f'M0 {h-8}H{w}V{h}H0Z', f'{dark(c, .2)}@.14')
        ),
        what,
        nine=(r + 10, r + 16, w - 2 * r - 20, h - r - 30),
    )


# Tabs look alike on every screen: the chosen one is pink like the line beneath it, the others are pale lilac.
for on, off, what, w, h in (
    ('_60', '_61', 'page tab', 420, 130),
    ('_60_short', '_61_short', 'short page tab', 300, 130),
    ('_60_blue_short_', '_61_blue_short', 'tab of the special items', 300, 130),
    ('_75', '_75_1', 'tab of the quest window', 420, 130),
    ('_34_1', '_35_5_u', 'tab of the seasonal shop', 360, 130),
    ('_10', '_12', 'tab of the shop', 260, 130),
    ('_75_s', '_75_1_s', 'manage panel: idol tab', 320, 140),
    ('_75_s_0', '_75_s_1', 'manage panel: other tabs', 320, 140),
):
    tab(on, PINK, True, what + ', chosen', w, h)
    tab(off, LILAC, False, what + ', other', w, h)
tab('ui/tab_off', LILAC, False, 'tab of any window, other')
button('_34', PINK, 'package shop: list button, chosen', 300, 120, 40)
button('_35_5', '#FFD3E4', 'package shop: list button, other', 300, 120, 40)
button('_27', LILAC, 'item book: style tab, chosen', 260, 110, 40)
button('_30_1', '#E3D6F7', 'item book: style tab, other', 260, 110, 40)

# ---- bars ------------------------------------------------------------------------------------------------------------
add('ui/bar', 160, 44, rect(0, 0, 160, 44, 22, '#D3C0EA') + rect(0, 3, 160, 41, 20, '#EFE6FA'), 'bar, empty', nine=(24, 20, 112, 4))
for k, c in list(COLOURS.items())[:6]:
    add(
        f'ui/bar_{k}',
        160,
        44,
        rect(4, 4, 152, 36, 18, f'v {light(c, .45)} {c}:.55 {dark(c, .08)}') + rect(14, 8, 132, 11, 5.5, 'v #FFFFFF@.65 #FFFFFF@.1'),
        f'{k} filling of a bar'
        + {
            'mint': ': HP, lessons',
            'pink': ': passion, votes',
            'sky': ': experience, loading',
            'lemon': ': quests, bingo',
            'coral': ': low HP',
            'lilac': ': friendship, album',
        }[k],
        nine=(26, 20, 108, 4),
    )


add('ui/gauge_heart', 110, 110, path(heartp(0, 3, 94), '#FFFFFF', '#E3D3F5', 6), 'heart gauge, empty', B)
add('ui/gauge_heart_full', 110, 110, heart(0, 3, 88), 'heart gauge, full: fill from below', B)


def switch(on):
    c = MINT if on else GREY
    return (
        rect(0, 0, 170, 90, 45, dark(c, 0.2))
        + rect(0, 4, 170, 86, 43, f'v {c} {light(c, .25)}')
        + dot(126 if on else 44, 48, 36, dark(c, 0.3))
        + dot(126 if on else 44, 45, 36, 'v #FFFFFF #F3EAFD')
    )


add('ui/switch_on', 170, 90, switch(1), 'switch, on')
add('ui/switch_off', 170, 90, switch(0), 'switch, off')


# ---- speech ------------------------------------------------------------------------------------------------------------
def bubble(path_, tail, what, c='#FFFFFF', edge='#D9C6F0', w=300, h=190, r=64):
    """Tail: where it points to. The tail lies outside the stretching part."""
    t = 40
    x0, y0, x1, y1 = (
        (t if tail == 'left' else 3),
        (t if tail == 'up' else 3),
        (w - t if tail == 'right' else w - 3),
        (h - t if tail.startswith('down') else h - 3),
    )
    d = (
        f'M{x0+r} {y0}'
        + (f'H{w/2-20}Q{w/2-4} {y0-10} {w/2-8} 6Q{w/2+16} {y0-16} {w/2+26} {y0}' if tail == 'up' else '')
        + f'H{x1-r}Q{x1} {y0} {x1} {y0+r}'
        + (f'V{h/2-14}Q{x1+14} {h/2} {w-5} {h/2+4}Q{x1+16} {h/2+20} {x1} {h/2+22}' if tail == 'right' else '')
        + f'V{y1-r}Q{x1} {y1} {x1-r} {y1}'
        + {
            'down': f'H{w/2+24}Q{w/2+14} {y1+18} {w/2-8} {h-5}Q{w/2-2} {y1+12} {w/2-20} {y1}',
            'downleft': f'H{x0+r+44}Q{x0+r+22} {y1+20} {x0+r-12} {h-5}Q{x0+r+4} {y1+16} {x0+r} {y1}',
            'downright': f'H{x1-r}Q{x1-r-4} {y1+16} {x1-r+12} {h-5}Q{x1-r-22} {y1+20} {x1-r-44} {y1}',
        }.get(tail, '')
        + f'H{x0+r}Q{x0} {y1} {x0} {y1-r}'
        + (f'V{h/2+22}Q{x0-16} {h/2+20} 5 {h/2+4}Q{x0-14} {h/2} {x0} {h/2-14}' if tail == 'left' else '')
        + f'V{y0+r}Q{x0} {y0} {x0+r} {y0}Z'
    )
    horiz = tail in ('up', 'down')
    L = x0 + r + 4
    nine = {
        'up': (L, y0 + r, 20, y1 - y0 - 2 * r),
        'down': (L, y0 + r, 20, y1 - y0 - 2 * r),
        'left': (x0 + r, y0 + r * 0.6, x1 - x0 - 2 * r, 6),
        'right': (x0 + r, y0 + r * 0.6, x1 - x0 - 2 * r, 6),
        'downleft': (x0 + r + 50, y0 + r, x1 - x0 - 2 * r - 54, y1 - y0 - 2 * r),
        'downright': (x0 + r + 4, y0 + r, x1 - x0 - 2 * r - 54, y1 - y0 - 2 * r),
        'none': (x0 + r, y0 + r, x1 - x0 - 2 * r, y1 - y0 - 2 * r),
    }[tail]
    add(path_, w, h, path(d, c, edge, 6), what, nine=tuple(round(v, 1) for v in nine))


for t, w in (
    ('down', 'speaker below'),
    ('downleft', 'speaker below left'),
    ('downright', 'speaker below right'),
    ('up', 'speaker above'),
    ('left', 'speaker at the left'),
    ('right', 'speaker at the right'),
):
    bubble(f'ui/bubble_{t}', t, f'speech bubble, {w}', 'v #FFFFFF #FCF6FF')
bubble('ui/bubble_dark', 'downleft', 'bubble for bad moods', 'v #8F84B5 #6B5F96', '#574A80')
bubble('ui/chat', 'none', 'chat line without tail', 'v #FFFFFF@.95 #FBF3FF@.95', '#E3D3F5', 220, 110, 50)
add('ui/name', 170, 76, rect(0, 0, 170, 76, 38, '#D9C6F0') + rect(0, 0, 170, 70, 35, '#FFFFFF'), 'name tag below a figure', nine=(42, 34, 86, 4))


# ---- rank backgrounds --------------------------------------------------------------------------------------------------
def glow(k, w, h, r, big=False):
    """Pale colours of the rank, brighter around the head; more light with every rank."""
    c = RANK[k]
    lv = 'f d c b a s ss p'.split().index(k)
    R = random.Random(lv * 7)
    cx, cy = w / 2, h * 0.42
    top, bot = pale(c, 0.72 if lv < 5 else 0.5), pale(c, 0.35 if lv < 5 else 0.1)
    o = rect(0, 0, w, h, r, f'v {top} {bot}')
    o += clip(
        rect(0, 0, w, h, r),
        (rays(cx, cy, w + h, 10 + lv, '#FFFFFF', 0.1 + lv * 0.035, lv * 0.2) if lv else '')
        + oval(cx, cy, w * 0.62, h * 0.42, 'o #FFFFFF@.9 #FFFFFF@0')
        + ''.join(
            (
                star(R.uniform(0, w), R.uniform(0, h), R.uniform(9, 18), '#FFFFFF')
                if lv < 5
                else spark(R.uniform(0, w), R.uniform(0, h), R.uniform(14, 30), '#FFFFFF', 0.9)
            )
            if lv > 2
            else dot(R.uniform(0, w), R.uniform(0, h), R.uniform(8, 22), '#FFFFFF@.35')
            for _ in range(3 + lv * 2)
        )
        + (path(f'M0 {h}V{n(h*.86)}Q{n(w*.25)} {n(h*.78)} {n(w/2)} {n(h*.86)}T{w} {n(h*.86)}V{h}Z', '#FFFFFF@.28')),
    )
    return o


def cardback(k, w, h, r, lw=9):
    lv = 'f d c b a s ss p'.split().index(k)
    c = RANK[k]
    f = {5: 'd #FFF3B8 #FFC63D:.5 #F08B24', 6: 'd #FFE27A #FF7C4D:.5 #F0437A', 7: 'd #9FF0FF #C79BFF:.5 #FF8DCB'}.get(lv, f'v {light(c, .35)} {c}')
    return (
        glow(k, w, h, r)
        + rect(lw / 2, lw / 2, w - lw, h - lw, r - lw / 2, 'none', f, lw)
        + rect(lw * 1.4, lw * 1.4, w - lw * 2.8, h - lw * 2.8, r - lw * 1.4, 'none', '#FFFFFF@.75', 4)
    )


for k in 'f d c b a s ss p'.split():
    u = k.upper()
    own = k in 'fdcba'
    add(
        f'_70_{k}' if own else f'ui/member_{k}',
        300,
        420,
        cardback(k, 300, 420, 40),
        f'member card, fan rank {u}' + ('' if own else ': still picture for Animation/Manage_member_backImg_' + u),
    )
    add(
        f'_59_{k}' if own else f'ui/portrait_{k}',
        560,
        620,
        cardback(k, 560, 620, 70, 12),
        f'back of the portrait on the group page, fan rank {u}' + ('' if own else ': still picture for Animation/MnGrp_thumnail_backImg_' + u),
    )
    add(
        f'_76_{k}' if own else f'ui/group_{k}',
        600,
        420,
        cardback(k, 600, 420, 56, 11),
        f'group card, fan rank {u}' + ('' if own else ': still picture for Animation/Idol_Group_backImg_' + u),
    )
    add(
        f'delete/_{k}',
        600,
        330,
        cardback(k, 600, 330, 50, 9),
        f'joint concert: group card and unit row, fan rank {u}' + ('' if own else ': still picture for Animation/delete/_' + k),
    )


# ---- frames ------------------------------------------------------------------------------------------------------------
def frame(path, c, what, w=9):
    add(
        path,
        170,
        170,
        rect(w / 2 + 2, w / 2 + 2, 166 - w, 166 - w, 42, 'none', '#FFFFFF', w + 4) + rect(w / 2 + 2, w / 2 + 2, 166 - w, 166 - w, 42, 'none', c, w),
        what,
        nine=(55, 55, 60, 60),
    )


frame('ui/frame_red', '#FF4F86', 'frame of a chosen card (RedLine)', 11)
frame('ui/frame_yellow', LEMON, 'frame of the current group (YellowLine)', 13)
frame('ui/frame_lilac', LILAC, 'frame of a chosen item', 11)
add(
    'ui/frame_delete',
    170,
    170,
    rect(0, 0, 170, 170, 44, '#F4516C@.3') + rect(7, 7, 156, 156, 38, 'none', CORAL, 11),
    'card marked for release (DeleteLine)',
    nine=(80, 80, 10, 10),
)
add(
    'ui/highlight',
    240,
    240,
    rect(8, 8, 224, 224, 70, 'none', '#FFE27A@.55', 16) + rect(8, 8, 224, 224, 70, 'none', '#FFFFFF', 7),
    'bright frame of the tutorial over a button',
    nine=(86, 86, 68, 68),
)
add(
    'ui/empty',
    300,
    420,
    rect(5, 5, 290, 410, 38, '#F8F2FF@.85', '#C9B3E8', 8, more='stroke-dasharray="26 20"')
    + dot(150, 210, 50, f'v {light(LILAC)} {LILAC}')
    + word('+', 150, 210, 44, '#FFFFFF', None, 30),
    'empty member slot',
)
add(
    'ui/empty_group',
    600,
    420,
    rect(5, 5, 590, 410, 54, '#F8F2FF@.85', '#C9B3E8', 8, more='stroke-dasharray="26 20"')
    + dot(300, 190, 62, f'v {light(PINK)} {PINK}')
    + word('+', 300, 190, 54, '#FFFFFF', None, 30),
    'new-group card',
)
add(
    'ui/plus_slot',
    300,
    420,
    rect(5, 5, 290, 410, 38, 'v #FFF8DC #FFE9B0', LEMON, 8)
    + dot(150, 180, 54, f'v #FFE08A {LEMON}')
    + word('+', 150, 180, 48, '#FFFFFF', '#D98A1E', 30, ew=6)
    + gem(150, 320, 0.8),
    'card that sells one more slot',
)
add(
    'ui/plus_group',
    600,
    420,
    rect(5, 5, 590, 410, 54, 'v #FFF8DC #FFE9B0', LEMON, 8)
    + dot(300, 170, 62, f'v #FFE08A {LEMON}')
    + word('+', 300, 170, 54, '#FFFFFF', '#D98A1E', 30, ew=6)
    + gem(300, 320, 0.9),
    'card that sells one more group',
)
