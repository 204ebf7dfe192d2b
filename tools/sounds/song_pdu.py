"""pdu_song: planning and audition in D minor, 116 bpm, 32 bars: sneaky theme 8, contest 8, ticking suspense 8, theme with full beat 8."""
from score import *


def make():
    A = 'Dm | A7/C# | Dm7/C | G7/B | Bb7 | A7 | Dm | A7'
    ch = prog(A) + prog('Bb | C | Dm | Dm | Bb | C | A7sus4 | A7', 8) + prog('Gm | Gm | Dm | Dm | Eb | Eb | A7 | A7', 16) + prog(A, 24)
    a = '''D5:1 -:1 A4:1 -:1 F5:1 E5:1 D5:1 -:1 | C#5:1 -:1 A4:1 -:1 G5:1 F5:1 E5:1 -:1 | F5:1 -:1 D5:1 -:1 A5:1 G5:1 F5:1 -:1 | F5:1 E5:1 D5:1 B4:1 D5:2 -:2 |
           D5:1 -:1 F5:1 -:1 Ab5:1 G5:1 F5:1 D5:1 | C#5:1 E5:1 G5:1 E5:1 C#5:1 E5:1 A4:2 | D5:1 F5:1 A5:1 F5:1 D5:2 -:2 |'''
    a1, a2 = mel(a + '-:2 A4:1 Bb4:1 A4:1 G#4:1 A4:2', 0, vel=0.78, art=0.7), mel(a + 'A5:1 -:1 A4:1 Bb4:1 A4:1 G#4:1 A4:1 C#5:1', 24, vel=0.84, art=0.7)
    b = mel(
        '''F5:3 D5:1 F5:2 Bb5:2 | G5:3 E5:1 G5:2 C6:2 | A5:3 F5:1 D5:4 | -:2 D5:1 E5:1 F5:1 G5:1 A5:2 | Bb5:3 A5:1 F5:2 D5:2 | C6:3 Bb5:1 G5:2 E5:2 | A5:2 A5:1 G5:2 A5:1 D6:2 | C#6:4 -:4''',
        8,
        vel=0.82,
    )
    c = mel(
        '''G4:1 Bb4:1 D5:1 -:5 | -:4 D5:1 Bb4:1 G4:1 -:1 | F4:1 A4:1 D5:1 -:5 | -:4 D5:1 A4:1 F4:1 -:1 | G4:1 Bb4:1 Eb5:1 -:1 G5:1 Eb5:1 Bb4:1 -:1 | Bb4:1 Eb5:1 G5:1 -:1 Bb5:1 G5:1 Eb5:1 -:1 |
               A4:1 C#5:1 E5:1 G5:1 E5:1 C#5:1 E5:1 G5:1 | A5:2 -:2 A5:1 G5:1 E5:1 C#5:1''',
        16,
        vel=0.74,
        art=0.7,
    )
    lint('lead', a1 + b + c + a2, ch)
    cnt = mel('A4:4 D5:4 | C#5:4 E5:4 | D5:4 C5:4 | B4:4 G4:4 | F4:4 Ab4:4 | G4:4 C#5:4 | D5:4 F5:4 | E5:4 C#5:4', 24, vel=0.7)
    ans = mel('-:8 | -:8 | -:8 | -:4 -:1 B5:1 A5:1 G5:1 | -:8 | -:8 | -:4 A5:1 F5:1 D5:1 A5:1 | -:8', 0, vel=0.6, art=0.6) + mel(
        '-:4 G5:1 F#5:1 G5:1 -:1 | -:8 | -:4 F5:1 E5:1 F5:1 -:1 | -:8 | -:8 | -:8 | -:8 | -:8', 16, vel=0.55, art=0.6
    )
    B = '....x.......x...'
    kick = merge(
        drums({'kick': 'x.......x.x.....'}, 0, 8),
        drums({'kick': 'x...x...x...x... x...x...x...x... x...x...x...x... x...x...x.x...x.'}, 8, 8),
        drums({'kick': 'x...............'}, 16, 6),
        drums({'kick': 'x...x...x...x... x.......x.x.x.x.'}, 22, 2),
        drums({'kick': 'x...x...x.x.x... x...x...x...x.x.'}, 24, 8),
    )
    back = merge(
        drums({'snap': B}, 0, 8),
        drums({'clap': B, 'snare': f'{B} {B} {B} ....x.......x.oo {B} {B} {B} x.x.x.x.xxxxXXXX'}, 8, 8),
        drums({'snap': '............x...'}, 16, 6),
        drums({'snare_tight': 'o...o...o...o... o.o.o.o.xxxxxxXX'}, 22, 2),
        drums({'clap': B, 'snare': f'{B} {B} {B} ....x..o....x.oo {B} {B} {B} ....x...x..xx.xx'}, 24, 8),
    )
    T = 'x...o...x...o...'
    tops = merge(
        drums({'tick': 'x.......x.......', 'tock': '....x.......x...', 'shaker': '..o...o...o...o.'}, 0, 8),
        drums({'hat': 'x.o.x.o.x.o.x.oo', 'ohat': '..x...x...x...x.'}, 8, 8),
        drums({'tick': 'x...x...x...x...', 'tock': '..x...x...x...x.'}, 16, 8),
        drums({'hat': 'x.o.x.o.x.o.x.oo', 'tick': 'x.......x.......', 'tock': '....x.......x...', 'tamb': '....o.......o...'}, 24, 8),
    )
    S = Song('pdu_song', 116, 32, kicks=kick['kick'], rev=(1.4, 0.015, 1.0, 1.0))
    S.kit('kick', kick, {'kick': 0}, -22, eq=[peak(300, -3, 1)])
    S.kit('back', back, {'snap': 0, 'clap': -1, 'snare': -3, 'snare_tight': -3}, -23.5, rev=-15, eq=[hp(180)])
    S.kit(
        'tops',
        tops,
        {'tick': -2, 'tock': -2, 'shaker': -11, 'hat': -9, 'ohat': -10, 'tamb': -10},
        -28.5,
        pans={'tick': -0.35, 'tock': 0.35, 'hat': 0.25},
        rev=-18,
        eq=[hp(900)],
    )
    S.kit(
        'fx',
        {'crash': [(32, 0.8), (96, 1), (60, 0.6)], 'rev': [(32, 0.6), (96, 0.9), (0, 0.5)], 'boom': [(64, 1), (72, 0.6), (80, 0.9), (32, 0.6), (96, 0.7)]},
        {'crash': 0, 'rev': -5, 'boom': -2},
        -28,
        rev=-13,
    )
    S.synth(
        'bass',
        bassline(ch, 'R...5...R...5.a.', 0, 8, art=1.3)
        + bassline(ch, 'R-R-O-R-R-R-O-a-', 8, 8)
        + bassline(ch, 'R-......R-......', 16, 6, art=1.0)
        + bassline(ch, 'R-R-R-R-R-R-R-R-', 22, 2)
        + bassline(ch, 'R-.R..O-R-.R5-a-', 24, 8),
        dict(BASS, saw=0.5),
        -20,
        duck=0.3,
        drel=0.14,
        eq=[hp(40), peak(160, 3, 0.8), peak(800, 1, 0.9)],
    )
    S.sf('pizz', a1 + oct_(a1, -12, 0.8) + a2 + oct_(a2, -12, 0.8) + c, 45, -20.5, rev=-15, eq=[hp(180), peak(2500, 2, 0.8)])
    S.sf('clarinet', a1 + a2, 71, -24, rev=-15, pan=0.15, eq=[hp(200)])
    S.sf('bassoon', [(q, l, p - 24, v) for q, l, p, v in a1 + a2], 70, -24.5, rev=-16, pan=-0.25, eq=[hp(90)])
    S.synth('contest', b, dict(LEAD, cut=3200), -20.5, glide=0.03, rev=-16, dly=-18, eq=[hp(240)])
    S.sf('brass', b + compin(ch, 'x--x--x-........ ................', 8, 8, 55, 74, 3, 0.85, art=0.8), 61, -23, rev=-14, eq=[hp(220)])
    S.synth('xylo', c + oct_(cut(a2, 96, 128), 12, 0.7), MARIMBA, -23.5, rev=-14, dly=-18, pan=-0.2)
    S.synth('answer', ans, GLOCK, -27.5, rev=-12, dly=-17, pan=0.4)
    S.sf(
        'spicc',
        compin(ch, 'x.xxx.xxx.xxx.xx', 8, 8, 55, 72, 3, 0.7, art=0.6) + compin(ch, 'x.xxx.xxx.xxx.xx', 24, 8, 55, 72, 3, 0.6, art=0.6),
        48,
        -27.5,
        rev=-16,
        eq=[hp(260), shelf(4000, 3)],
    )
    S.sf('tremolo', pad(cut(ch, 64, 96), 57, 74, 4, 0.55), 44, -26, rev=-12, eq=[hp(240)], auto=[(0, -3), (80, 0), (88, 2), (96, 0)])
    S.sf('strings', cnt, 48, -25.5, expr='swell', rev=-13, pan=-0.15, eq=[hp(240), shelf(5000, 2)])
    S.synth('pad', pad(cut(ch, 32, 64) + cut(ch, 96, 128), 55, 74, 4), SAWPAD, -29.5, duck=0.45, rev=-14, eq=[hp(230), peak(350, -3, 1)])
    S.shout('hey', [(59, 0.8), (60, 1), (92, 1), (126, 0.9)], -26, rev=-13)
    return S.done(delay=0.75, fb=0.3)
