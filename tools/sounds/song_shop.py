"""shop_song: cheerful bossa in F, 136 bpm, 40 bars: theme 8, theme 8, bridge 8, vibraphone chorus 8, theme 8."""
from score import *


def make():
    A = 'Fmaj7 | Fmaj7 | Gm7 | C7 | Am7 | D7b9 | Gm7 C7 | F69'
    ch = (
        prog(A.replace('F69', 'F69 C9'))
        + prog(A.replace('F69', 'Cm7 F7'), 8)
        + prog('Bbmaj7 | Bbm6 | Am7 | D7b9 | G9 | G9 | Gm7 | C7', 16)
        + prog('Fmaj7 | Dm7 | Gm7 | C9 | Fmaj7 | Dm7 | Gm7 | C9', 24)
        + prog(A.replace('F69', 'F69 C9'), 32)
    )
    a = '''A4:1 C5:2 E5:3 D5:1 C5:1 | A4:5 -:1 C5:1 D5:1 | F5:3 D5:1 Bb4:2 D5:2 | E5:3 D5:1 Bb4:2 -:2 | C5:1 E5:2 G5:3 E5:1 C5:1 | Eb5:2 D5:1 C5:2 A4:1 F#4:2 | G4:1 Bb4:1 D5:2 E5:2 G5:1 E5:1 |'''
    a1, a2, a3 = mel(a + 'F5:2 D5:1 C5:3 -:2', 0, vel=0.75), mel(a + 'Eb5:2 G5:2 A5:2 F5:1 Eb5:1', 8, vel=0.78), mel(a + 'F5:2 A5:1 C6:3 -:1 G4:1', 32, vel=0.8)
    b = mel(
        '''D5:2 F5:2 A5:4 | G5:3 F5:1 Db5:4 | C5:2 E5:2 G5:4 | F#5:3 Eb5:1 C5:4 | B4:2 D5:2 F5:3 E5:1 | D5:3 B4:1 A4:2 B4:2 | Bb4:2 D5:2 F5:2 D5:2 | E5:4 G5:2 -:2''',
        16,
        vel=0.74,
    )
    c = mel(
        '''C5:1 A4:1 C5:1 E5:2 G5:1 E5:2 | F5:1 D5:1 A4:1 C5:2 D5:1 F5:2 | -:1 Bb4:1 D5:1 F5:1 A5:1 G5:1 F5:1 D5:1 | E5:2 Bb4:1 D5:2 C5:1 G4:2 | A4:1 C5:1 E5:1 G5:2 A5:1 G5:1 E5:1 | D5:1 F5:1 A5:2 C6:1 A5:1 F5:2 |
               Bb5:1 A5:1 G5:1 F5:1 D5:1 Bb4:1 D5:2 | E5:1 G5:1 Bb5:1 D6:2 C6:1 G5:2''',
        24,
        vel=0.74,
    )
    lint('lead', a1 + a2 + b + c + a3, ch)
    ans = (
        mel('-:8 | -:2 E5:1 G5:1 A5:2 -:2 | -:8 | -:6 G5:1 Bb5:1 | -:8 | -:8 | -:8 | -:5 A5:1 G5:1 E5:1', 0, vel=0.55)
        + mel('-:8 | -:2 E5:1 G5:1 A5:2 -:2 | -:8 | -:6 G5:1 Bb5:1 | -:8 | -:8 | -:8 | -:8', 8, vel=0.55)
        + mel('-:8 | -:2 E5:1 G5:1 C6:2 -:2 | -:8 | -:6 G5:1 Bb5:1 | -:8 | -:8 | -:8 | -:8', 32, vel=0.58)
    )
    cnt = mel('F4:8 | F4:8 | E4:8 | F#4:8 | F4:8 | F4:4 G4:4 | F4:8 | E4:8', 16, vel=0.55) + mel(
        'C5:8 | A4:8 | Bb4:8 | Bb4:4 C5:4 | C5:8 | C5:8 | Bb4:4 Bb4:4 | A4:4 Bb4:4', 32, vel=0.58
    )
    cl = 'x.....x.....x... ....x.....x.....'
    kick = drums({'kick_soft': 'x.....x.x.....x.'}, 0, 40)
    top = merge(
        drums({'rim': cl, 'hat_soft': 'x.o.x.o.x.o.x.o.', 'shaker': 'xgogxgogxgogxgog'}, 0, 16),
        drums({'brush': '....x.......x...', 'hat_soft': 'x.o.x.o.x.o.x.o.', 'shaker': 'xgogxgogxgogxgog'}, 16, 7),
        drums({'snare_soft': '....x...x.o.xxox', 'shaker': 'xgogxgogxgogxgog'}, 23, 1),
        drums({'rim': cl, 'hat_soft': 'x.o.x.o.x.o.x.o.', 'shaker': 'xgogxgogxgogxgog', 'brush': '....o.......o...'}, 24, 15),
        drums({'rim': 'x.....x.....x...', 'snare_soft': '..........o.x.xo', 'shaker': 'xgogxgogxgogxgog'}, 39, 1),
    )
    S = Song('shop_song', 136, 40, swing=0.515, grid=0.5, kicks=kick['kick_soft'], rev=(1.2, 0.012, 0.8, 0.95))
    S.kit('kick', kick, {'kick_soft': 0}, -26.5)
    S.kit(
        'top',
        top,
        {'rim': -4, 'hat_soft': -12, 'shaker': -12, 'brush': -9, 'snare_soft': -7},
        -26.5,
        pans={'rim': 0.15, 'shaker': -0.4, 'hat_soft': 0.35},
        rev=-17,
        eq=[hp(300)],
    )
    S.kit(
        'fx',
        {
            'triangle': [(64, 0.7), (96, 0.8), (128, 0.8)],
            'conga_h': [(b + o, v) for b in range(96, 160, 8) for o, v in ((2.5, 0.6), (3, 0.8), (6.5, 0.5), (7, 0.7), (7.5, 0.9))],
            'conga_l': [(b + o, 0.7) for b in range(96, 160, 8) for o in (1.5, 5.5)],
        },
        {'triangle': -10, 'conga_h': -1, 'conga_l': -1},
        -29,
        rev=-15,
        pan=-0.3,
    )
    S.sf('bass', bassline(ch, 'R-----d-d-----R- R-----d-d-----a-', 0, 40, art=0.9), 32, -20.5, eq=[hp(42), peak(150, 3, 0.8), peak(900, 1, 0.8)])
    S.sf(
        'guitar',
        compin(ch, 'x-.x-.x-..x-.x-. x-.x-..x-..x-.x-', 0, 40, 53, 72, 4, 0.66, roll=0.012, drop=True),
        24,
        -23,
        pan=-0.2,
        rev=-17,
        eq=[hp(110), peak(650, -2, 1), shelf(3000, 4)],
    )
    S.sf('flute', a1 + a2 + a3, 73, -19.7, expr='swell', vib=45, rev=-13, dly=-20, eq=[hp(250)])
    S.synth('vibdouble', a2 + a3, VIBES, -27, rev=-13, pan=0.2)
    S.sing('bada', oct_(b, -12), 'a u a u', -25, voices=4, rev=-12, scale=1.0)
    S.sf('clar', b, 71, -21.5, expr='swell', rev=-13, eq=[hp(220)])
    S.synth('vibes', c, VIBES, -20.5, rev=-13, dly=-19, pan=0.1)
    S.synth('answer', ans, VIBES, -26.5, rev=-12, pan=0.35)
    S.sf('piano', compin(ch, '......x.......x. ..x.......x.....', 8, 32, 58, 77, 4, 0.6, art=1.2, drop=True), 0, -27, rev=-15, pan=0.3, eq=[hp(250)])
    S.sf('strings', cnt + oct_(cnt, 12, 0.8), 49, -28.5, expr='swell', rev=-11, eq=[hp(260)], width=1.3)
    return S.done(delay=0.5, fb=0.25, glue=(-20, 1.5))
