"""cute_song: bubblegum pop in C with swung eighths, 138 bpm, 40 bars: chorus 8, verse 8, climb 8, chorus 8, chorus in D 8."""
from score import *


def make():
    H = 'C | E7/B | Am7 | C7/G | F | C/E | Dm7 G7 | C'
    ch = (
        prog(H)
        + prog('F | G | Em7 | Am7 | F | G | C | C7', 8)
        + prog('F | Fm6 | Em7 | A7 | Dm7 | Fm6 | G7sus4 | G7', 16)
        + prog(H.rsplit('|', 1)[0] + '| C A7', 24)
        + prog('D | F#7/C# | Bm7 | D7/A | G | D/F# | Em7 A7 | D G7', 32)
    )
    h = '''G5:1 G5:1 E5:1 G5:1 C6:2 G5:2 | G#5:1 G#5:1 E5:1 G#5:1 B5:2 G#5:2 | A5:1 A5:1 E5:1 A5:1 C6:2 A5:2 | Bb5:1 A5:1 G5:1 A5:1 G5:2 E5:2 |
           A5:2 F5:1 A5:2 C6:1 A5:2 | G5:2 E5:1 G5:2 C6:1 G5:2 | F5:1 E5:1 D5:1 F5:1 G5:1 A5:1 B5:2 |'''
    h1 = mel(h + 'C6:2 -:6', 0, vel=0.84, art=0.82)
    h2 = mel(h + 'C6:2 G5:1 E5:1 C#5:1 E5:1 G5:1 -:1', 24, vel=0.86, art=0.82)
    h3 = mel(h + 'C6:2 G5:1 E5:1 F5:1 A5:1 C6:2', 32, vel=0.9, up=2, art=0.82)
    v = mel(
        '''C5:1 C5:1 -:1 A4:1 C5:1 D5:1 C5:2 | D5:1 D5:1 -:1 B4:1 D5:1 E5:1 D5:2 | E5:1 E5:1 -:1 B4:1 E5:1 G5:1 E5:2 | A4:1 C5:1 E5:2 C5:2 -:2 |
               A5:1 G5:1 F5:1 E5:1 F5:2 C5:2 | G5:1 F5:1 E5:1 D5:1 G5:2 D5:2 | E5:3 D5:1 C5:2 G4:2 | E5:1 G5:1 Bb5:2 -:4''',
        8,
        vel=0.76,
        art=0.75,
    )
    p = mel(
        '''C5:2 F5:2 A5:4 | C5:2 F5:2 Ab5:4 | B4:2 E5:2 G5:4 | C#5:2 E5:2 G5:3 E5:1 | F5:2 A5:2 C6:3 A5:1 | Ab5:2 F5:2 D5:4 |
               G5:1 G5:1 -:1 G5:1 G5:1 -:1 G5:2 | A5:1 A5:1 -:1 B5:1 B5:1 -:1 D6:2''',
        16,
        vel=0.78,
    )
    lint('lead', h1 + v + p + h2 + h3, ch)
    ans = mel('-:8 | -:8 | -:8 | -:8 | -:8 | -:8 | -:8 | -:2 E6:1 G6:1 -:1 E6:1 G6:2', 0, vel=0.8) + mel(
        '-:6 A5:1 C6:1 | -:6 B5:1 D6:1 | -:6 G5:1 B5:1 | -:6 C6:1 A5:1 | -:6 A5:1 C6:1 | -:6 B5:1 G5:1 | -:6 E5:1 G5:1 | -:4 C6:1 Bb5:1 G5:1 E5:1', 8, vel=0.7
    )
    cnt = mel('E5:4 C5:4 | D5:4 E5:4 | C5:4 E5:4 | E5:4 C5:4 | C5:4 F5:4 | C5:4 E5:4 | D5:4 F5:4 | E5:4 C#5:4', 24, vel=0.7) + mel(
        'F#5:4 A5:4 | A#5:4 F#5:4 | F#5:4 B5:4 | A5:4 F#5:4 | B5:4 G5:4 | A5:4 F#5:4 | G5:4 A5:4 | F#5:4 F5:4', 32, vel=0.75
    )
    C2 = '....x.......x...'
    CC = '....x.x.....x...'
    kick = merge(
        drums({'kick': 'x.......x.x..... x.......x.......'}, 0, 8),
        drums({'kick': 'x.......x.......'}, 8, 8),
        drums({'kick': 'x...x...x...x...'}, 16, 6),
        drums({'kick': 'x.x...x.x...x...'}, 22, 2),
        drums({'kick': 'x...x...x.x.x... x...x...x...x...'}, 24, 16),
    )
    back = merge(
        drums({'clap': f'{C2} {CC} {C2} {CC} {C2} {CC} {C2} ....x.x.....x.x.', 'snare_tight': C2}, 0, 8),
        drums({'snap': C2, 'clap_tight': f'{"." * 16} {"." * 16} {"." * 16} ............x.x.'}, 8, 8),
        drums({'clap': C2}, 16, 6),
        drums({'clap': 'x.x...x.x...x... x.x...x.x...x...', 'snare_tight': 'x.x...x.x...x... x.x...x.x...x.xx'}, 22, 2),
        drums(
            {'clap': f'{C2} {CC} {C2} {CC} {C2} {CC} {C2} ....x.x.x.x.x.x.', 'snare_tight': f'{C2} {C2} {C2} ....x.....o.x.o. {C2} {C2} {C2} ....x...x.x.x.xx'},
            24,
            16,
        ),
    )
    tops = merge(
        drums({'tamb': 'x.o.x.o.x.o.x.o.', 'hat': 'x.x.x.x.x.x.x.x.'}, 0, 8),
        drums({'hat_soft': 'x.o.x.o.x.o.x.o.', 'block_h': '......x.......x.', 'block_l': '..............o.'}, 8, 8),
        drums({'hat': 'x.o.x.o.x.o.x.o.', 'tamb': '....x.......x...'}, 16, 8),
        drums({'tamb': 'x.o.x.o.x.o.x.o.', 'ohat': '..x...x...x...x.', 'hat': 'x...x...x...x...'}, 24, 16),
    )
    fx = {'crash': [(0, 0.9), (96, 1), (128, 1), (64, 0.5)], 'triangle': [(32, 0.6), (48, 0.5), (127, 0.8)], 'rev': [(96, 0.7), (0, 0.6)]}
    S = Song('cute_song', 138, 40, swing=0.62, grid=0.5, kicks=kick['kick'], rev=(1.1, 0.012, 0.8, 1.2))
    S.kit('kick', kick, {'kick': 0}, -21.5, eq=[peak(350, -3, 1)])
    S.kit('back', back, {'clap': 0, 'clap_tight': -1, 'snap': -2, 'snare_tight': -5}, -21.5, rev=-15, eq=[hp(180)])
    S.kit(
        'tops',
        tops,
        {'hat': -8, 'hat_soft': -8, 'ohat': -7, 'tamb': -7, 'block_h': -3, 'block_l': -3},
        -29,
        pans={'tamb': 0.4, 'hat': -0.3, 'block_h': 0.5, 'block_l': -0.5},
        rev=-20,
        eq=[hp(500), shelf(11000, -4)],
    )
    S.kit('fx', fx, {'crash': 0, 'triangle': -8, 'rev': -6}, -28, rev=-14)
    S.synth(
        'bass',
        bassline(ch, 'R...5...R...5.a.', 0, 8, art=1.6)
        + bassline(ch, 'R...5...O...5...', 8, 8, art=1.5)
        + bassline(ch, 'R-..R-..R-..R-a-', 16, 8)
        + bassline(ch, 'R-O-5-O-R-O-5-a-', 24, 16),
        dict(ROUND, saw=0.3, cut=900),
        -19,
        eq=[hp(42), peak(160, 4, 0.7), peak(1000, 1, 1)],
        duck=0.25,
        drel=0.12,
    )
    S.synth(
        'lead', h1 + h2 + h3, dict(SQUARE, pw=0.3, saw=0.25, uni=3, det=9, spread=0.5, cut=5200), -19.7, rev=-17, dly=-20, eq=[hp(280), peak(3000, 1.5, 0.8)]
    )
    S.sing('na', oct_(h1 + h2 + h3, -12), 'na na na na la la', -24.5, voices=5, scale=1.05, rev=-13, eq=[peak(700, -2, 1), shelf(2500, 3)])
    S.sing('na2', harmony(oct_(h3, -12), ch, 'D', below=False), 'na na na na la la', -25.5, voices=4, seed=5, scale=1.05, rev=-12, eq=[hp(250), shelf(2500, 3)])
    S.synth('glock', h1 + h2 + h3 + oct_(cut(p, 88, 96), 0), GLOCK, -24.5, rev=-13, dly=-22, eq=[hp(500)])
    S.synth('verse', v, dict(SQUARE, pw=0.25, a=0.002, d=0.18, s=0.35), -20.5, rev=-16, dly=-18, eq=[hp(250)])
    S.sf('xylo', v, 13, -27, rev=-15, pan=-0.2)
    S.sing('climb', oct_(p, -12), 'u a', -25, voices=5, scale=1.05, rev=-11)
    S.synth('climbs', p, dict(LEAD, cut=2600), -20, glide=0.03, rev=-13)
    S.synth('answer', ans, GLOCK, -25, rev=-12, dly=-17, pan=0.35)
    S.sf('piano', compin(ch, '..x...x...x...x.', 0, 40, 57, 77, 4, 0.72, art=0.7), 1, -24, rev=-18, eq=[hp(170)], pan=-0.2)
    S.sf(
        'pizz',
        arp(ch, '0 2 1 3', 8, 8, step=0.5, lo=60, hi=79, vel=0.7) + arp(ch, '0 2 1 3 2 4 3 1', 24, 16, step=0.5, lo=60, hi=81, vel=0.7),
        45,
        -27,
        rev=-13,
        pan=0.3,
    )
    S.synth('pad', pad(cut(ch, 64, 160), 57, 76, 4, 0.55), SAWPAD, -30, duck=0.4, rev=-14, eq=[hp(260), peak(380, -3, 1)])
    S.sf('brass', compin(ch, 'x.......x.x..... ................', 24, 16, 58, 77, 4, 0.8, art=0.8), 61, -27, rev=-14, eq=[hp(250)])
    S.sf('strings', cnt, 48, -27, expr='swell', rev=-12, eq=[hp(300), shelf(5000, 2)])
    S.shout(
        'hey',
        [(30, 1), (31, 1), (45, 0.8), (94, 1), (126, 0.9), (127, 1), (158, 1), (159, 1)] + [(b, 0.6) for b in (5, 13, 101, 109, 133, 141)],
        -24.5,
        base=360,
        rev=-14,
    )
    return S.done(delay=0.5, fb=0.25, arc=[(0, 0.9), (32, -1), (64, -0.8), (96, 0.2), (128, 0.6)])
