"""Main_song: cosy office pop in B flat, 92 bpm with a light 16th swing, 32 bars. The game plays it at pitch 1.1 (101 bpm, B)."""
from score import *


def make():
    A = 'Bbmaj7 | Dm7 Dbdim7 | Cm7 | F9sus4 F7 | Ebmaj7 | Dm7 Gm7 | Cm7 F7 | Bb6'
    ch = (
        prog(A)
        + prog('Ebmaj7 | F7 | Dm7 | Gm7 | Ebmaj7 | F7 | Bbmaj7 | Bb7', 8)
        + prog('Ebmaj7 | Ebm6 | Bb/D | G7 | Cm7 | F7 | Bbmaj7 | F9sus4', 16)
        + prog(A.replace('Bb6', 'Bb6 F9sus4'), 24)
    )
    a = '''F4:1 Bb4:1 D5:3 C5:1 Bb4:2 | A4:2 C5:2 Bb4:3 G4:1 | G4:1 C5:1 Eb5:3 D5:1 C5:2 | Bb4:2 C5:2 A4:3 -:1 |
           G4:1 Bb4:1 D5:3 C5:1 D5:2 | F5:2 D5:2 Bb4:3 D5:1 | C5:2 Eb5:1 D5:1 C5:1 A4:1 G4:1 A4:1 |'''
    a1, a2 = mel(a + 'Bb4:5 -:3', 0, vel=0.72), mel(a + 'Bb4:4 -:2 C5:1 D5:1', 24, vel=0.78)
    b = mel(
        '''Bb4:2 D5:2 G5:3 F5:1 | Eb5:2 C5:2 A4:3 C5:1 | F5:2 D5:2 A4:3 C5:1 | D5:3 C5:1 Bb4:3 -:1 |
               Bb4:2 D5:2 G5:2 F5:2 | A5:3 G5:1 F5:2 Eb5:2 | D5:3 F5:1 A5:3 F5:1 | Ab5:2 F5:2 D5:3 -:1''',
        8,
        vel=0.72,
    )
    c = mel(
        '''-:2 G4:1 Bb4:1 D5:2 Bb4:2 | -:2 Gb4:1 Bb4:1 C5:2 Bb4:2 | -:2 F4:1 Bb4:1 D5:2 F5:2 | -:2 F5:1 D5:1 B4:2 D5:2 |
               Eb5:3 D5:1 C5:2 G4:2 | A4:3 C5:1 Eb5:2 C5:2 | D5:4 A4:2 F4:2 | G4:2 Bb4:2 C5:2 -:2''',
        16,
        vel=0.66,
    )
    lint('lead', a1 + b + c + a2, ch)
    ans = mel('-:8 | -:8 | -:8 | -:5 F5:1 G5:1 A5:1 | -:8 | -:8 | -:8 | -:3 F5:1 G5:1 Bb5:1 D6:2', 0, vel=0.5) + mel(
        '-:8 | -:4 -:1 F5:1 G5:1 A5:1 | -:8 | -:5 F5:1 G5:1 Bb5:1 | -:8 | -:8 | -:8 | -:5 Bb5:1 F5:1 D5:1', 8, vel=0.5
    )
    cnt = mel('D4:4 F4:4 | F4:4 E4:4 | Eb4:4 G4:4 | G4:4 F4:4 | G4:4 Bb4:4 | A4:4 G4:4 | G4:4 Eb4:4 | D4:4 F4:4', 24, vel=0.6)
    cnt2 = mel('G4:8 | A4:4 C5:4 | F4:8 | D4:4 F4:4 | G4:8 | C5:4 A4:4 | F4:8 | Ab4:8', 8, vel=0.55)
    K = 'x.....x...x.....'
    kick = merge(
        drums({'kick_soft': f'{K} {K} {K} x.....x...x..o..'}, 0, 16),
        drums({'kick_soft': 'x.........x.....'}, 16, 8),
        drums({'kick_soft': f'{K} {K} {K} x.....x...x..o..'}, 24, 8),
    )
    top = merge(
        drums({'rim': '....x.......x... ....x.......x..o', 'shaker': 'ogxgogxgogxgogxg', 'hat_soft': 'x...o...x...o.o.'}, 0, 8),
        drums({'snare_soft': '....x.......x... ....x..g....x..g', 'shaker': 'ogxgogxgogxgogxg', 'hat_soft': 'x.o.x.o.x.o.x.oo'}, 8, 8),
        drums({'snap': '....x.......x...', 'shaker': 'o.x.o.x.o.x.o.xg'}, 16, 7),
        drums({'snap': '....x.......x...', 'snare_soft': '........o..o.oxx'}, 23, 1),
        drums(
            {
                'snare_soft': '....x.......x... ....x..g....x..g ....x.......x... ....x..g.o..x.go',
                'shaker': 'ogxgogxgogxgogxg',
                'hat_soft': 'x.o.x.o.x.o.x.oo',
                'triangle': 'x............... ................',
            },
            24,
            8,
        ),
    )
    S = Song('Main_song', 92, 32, swing=0.565, grid=0.25, kicks=kick['kick_soft'], rev=(1.3, 0.012, 0.8, 0.9))
    S.kit('kick', kick, {'kick_soft': 0}, -24, eq=[lp(5000, 1)])
    S.kit(
        'top',
        top,
        {'rim': -5, 'snare_soft': -4, 'snap': -4, 'shaker': -11, 'hat_soft': -12, 'triangle': -16},
        -27,
        pans={'shaker': 0.4, 'hat_soft': -0.3, 'rim': 0.1, 'triangle': 0.5},
        rev=-17,
        eq=[hp(300), shelf(9000, -2)],
    )
    S.sf(
        'bass',
        bassline(ch, 'R-----5-O---5-.a R-----5-R---3-.a', 0, 16, art=0.88)
        + bassline(ch, 'R---------5---.a', 16, 8)
        + bassline(ch, 'R-----5-O---5-.a R-----5-R---3-.a', 24, 8, art=0.88),
        33,
        -22.5,
        eq=[hp(38), peak(90, 2, 0.9), lp(3500, 1)],
    )
    S.synth(
        'ep',
        compin(ch, 'x-----x--x-.x--. x-----x---o-x--.', 0, 16, 53, 72, 4, 0.6)
        + compin(ch, 'x-----------x---', 16, 8, 53, 72, 4, 0.55)
        + compin(ch, 'x-----x--x-.x--. x-----x---o-x--.', 24, 8, 53, 72, 4, 0.62),
        epiano,
        -25,
        rev=-17,
        chorus=0.35,
        eq=[hp(150), peak(450, -3, 0.8), shelf(2200, 4)],
    )
    S.sf(
        'guitar',
        arp(ch, '0 . 2 1 . 3 2 .', 8, 8, lo=55, hi=74, vel=0.5) + arp(ch, '0 . 2 1 . 3 2 . 0 . 2 3 . 1 2 1', 24, 8, lo=55, hi=74, vel=0.5),
        24,
        -26.5,
        pan=-0.45,
        rev=-16,
        eq=[hp(220), shelf(2500, 4)],
    )
    S.synth('whistle', a1, SOFT, -22, glide=0.04, rev=-13, dly=-19, eq=[hp(250), peak(600, -2, 0.9), shelf(2000, 3)])
    S.synth('marimba', a1 + a2, MARIMBA, -26, rev=-14, pan=0.1)
    S.sf('flute', b, 73, -21.5, expr='swell', vib=40, rev=-12, dly=-21, eq=[hp(250)])
    S.synth('box', oct_(c, 12, 0.9), MUSICBOX, -24, rev=-10, dly=-14)
    S.sf('piano', c, 0, -23.5, rev=-14, eq=[hp(180)])
    S.synth('whistle2', a2, SOFT, -22.5, glide=0.04, rev=-13, dly=-19)
    S.sing('ooh', harmony(a2, ch, 'Bb'), 'u o u u', -27, voices=4, rev=-11, scale=0.98)
    S.synth('answer', ans + cut(oct_(ans, 0), 0, 32), VIBES, -27.5, rev=-12, dly=-15, pan=0.35)
    S.sf('strings', cnt2 + cnt, 49, -28.5, expr='swell', rev=-12, eq=[hp(220), peak(500, -3, 0.8), shelf(3000, 3)], width=1.2)
    S.synth('pad', pad(ch, 53, 72, 4, 0.5), WARM, -30, rev=-13, eq=[hp(230), peak(350, -3, 1)], auto=[(0, -1), (64, 2), (96, -1)])
    return S.done(delay=0.75, fb=0.3, glue=(-20, 1.5))
