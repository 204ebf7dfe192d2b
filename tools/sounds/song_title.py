"""Title_song: joyful synth-pop in D, 128 bpm, 40 bars: hook 8, verse 8, climb 8, double chorus 16."""
from score import *


def make():
    H = 'G | A | F#m7 | Bm7 | Em7 | A7 | D | D7'
    ch = (
        prog(H)
        + prog('D | A/C# | Bm7 | G | D | A/C# | Em7 | A', 8)
        + prog('Em7 | F#m7 | G | A | Em7 | F#m7 | G | A7sus4 A7', 16)
        + prog(H, 24)
        + prog('G | A | F#7 | Bm7 | Em7 | A7 | Bb C | D D7', 32)
    )
    hookA = '''D5:2 B4:1 D5:2 G5:2 F#5:1 | ^:1 E5:2 C#5:1 E5:2 -:1 A4:1 | C#5:2 A4:1 C#5:2 F#5:2 E5:1 | ^:1 D5:2 B4:1 D5:2 -:1 D5:1 |
               E5:2 D5:1 E5:2 G5:2 A5:1 | ^:1 G5:2 E5:1 G5:2 F#5:1 E5:1 |'''
    hook1 = hookA + 'F#5:3 E5:1 D5:3 -:1 | -:8'
    hook2 = hookA + 'F#5:3 E5:1 D5:3 -:1 | -:4 -:2 A4:1 B4:1'
    hook3 = '''D5:2 B4:1 D5:2 G5:2 F#5:1 | ^:1 E5:2 C#5:1 E5:2 -:1 A4:1 | C#5:2 A#4:1 C#5:2 F#5:2 E5:1 | ^:1 D5:2 B4:1 D5:2 -:1 F#5:1 |
               G5:2 F#5:1 G5:2 B5:2 A5:1 | ^:1 G5:2 E5:1 A5:2 G5:1 E5:1 | F5:2 D5:1 F5:1 G5:2 E5:1 G5:1 | A5:4 -:2 A4:1 B4:1'''
    verse = '''-:1 F#4:1 A4:1 A4:1 B4:2 A4:2 | -:1 E4:1 A4:1 A4:1 C#5:1 B4:1 A4:2 | -:1 F#4:1 B4:1 C#5:1 D5:2 C#5:1 B4:1 | B4:3 A4:1 G4:2 -:2 |
               -:1 F#4:1 A4:1 A4:1 D5:2 C#5:1 A4:1 | -:1 E4:1 A4:1 C#5:1 E5:2 C#5:1 A4:1 | B4:2 D5:1 E5:2 D5:2 B4:1 | C#5:3 D5:1 E5:2 -:2'''
    climb = '''B4:3 D5:3 E5:2 | C#5:3 E5:3 C#5:2 | D5:3 B4:1 D5:2 G5:2 | E5:6 -:2 | G5:2 F#5:1 E5:3 D5:2 | A5:2 F#5:1 E5:3 C#5:2 | B5:3 A5:1 G5:2 D5:2 | E5:2 A5:4 A4:1 B4:1'''
    h1, v, p, h2, h3 = mel(hook1, 0), mel(verse, 8, vel=0.74), mel(climb, 16, vel=0.78), mel(hook2, 24, vel=0.86), mel(hook3, 32, vel=0.9)
    lint('lead', h1 + v + p + h2 + h3, ch)
    # answers in the gaps, and the counter-melody under the last chorus
    tag = '-:8 | -:8 | -:8 | -:8 | -:8 | -:8 | -:4 -:1 F#5:1 A5:1 B5:1 | A5:1 -:1 F#5:1 A5:1 -:1 B5:1 A5:2'
    vans = '-:8 | -:8 | -:8 | -:4 B5:1 A5:1 G5:1 D5:1 | -:8 | -:8 | -:8 | -:4 A5:1 G5:1 E5:1 C#5:1'
    counter = '''B4:8 | C#5:4 A4:4 | A4:8 | F#4:4 A4:4 | G4:4 B4:4 | C#5:4 E5:4 | D5:8 | C5:8 |
                 B4:4 D5:4 | C#5:4 E5:4 | E5:4 C#5:4 | D5:4 F#5:4 | E5:4 G5:4 | G5:4 E5:4 | D5:4 E5:4 | F#5:8'''
    F = 'x...x...x...x...'
    kick = merge(
        drums({'kick': f'{F} {F} {F} {F} {F} {F} {F} x...x...x.....x.'}, 0, 8),
        drums({'kick': 'x.....x.x....... x.....x.x.....x.'}, 8, 8),
        drums({'kick': F}, 16, 6),
        drums({'kick': 'x...x...x...x... x...............'}, 22, 2),
        drums({'kick': f'{F} {F} {F} x...x...x..x..x.'}, 24, 16),
    )
    C2 = '....x.......x...'
    back = merge(
        drums({'clap': f'{C2} {C2} {C2} ....x.......x..o', 'snare': f'{C2} {C2} {C2} {C2} {C2} {C2} {C2} ....x..o.oxoxxXX'}, 0, 8),
        drums({'clap_tight': C2, 'snare_tight': f'{C2} {C2} {C2} ....x.......x.oo'}, 8, 8),
        drums({'clap': C2}, 16, 4),
        drums({'snare': 'x...x...x...x... x...x...x...x... x.x.x.x.x.x.x.x. xxxxxxxxX.......'}, 20, 4),
        drums({'clap': C2, 'snare': f'{C2} {C2} {C2} ....x..o....x.oo {C2} {C2} {C2} ....x..oo.xoxxXX'}, 24, 16),
    )
    tops = merge(
        drums({'ohat': '..x...x...x...x.', 'hat': 'o.gox.goo.gox.go', 'tamb': '....o.......o...'}, 0, 8),
        drums({'hat': 'x.o.x.o.x.o.x.oo', 'shaker': 'ogogogogogogogog'}, 8, 8),
        drums({'hat': 'x.x.x.x.x.x.x.x.', 'shaker': 'ogxgogxgogxgogxg'}, 16, 7),
        drums({'ohat': '..x...x...x...x.', 'hat': 'o.gox.goo.gox.go', 'shaker': 'ogxgogxgogxgogxg', 'tamb': '..o.x.o...o.x.o.'}, 24, 16),
    )
    fx = {
        'crash': [(0, 1), (32, 0.7), (64, 0.5), (96, 1), (128, 0.9)],
        'sweep': [(96, 0.8)],
        'rev': [(0, 0.8), (32, 0.5), (64, 0.6), (128, 0.7)],
        'boom': [(0, 0.5), (96, 0.8)],
        'tom_h': [(30.5, 0.6)],
        'tom_m': [(31, 0.7)],
        'tom_l': [(31.5, 0.8)],
    }
    S = Song('Title_song', 128, 40, kicks=kick['kick'], rev=(1.5, 0.02, 1.0, 1.1))
    S.kit('kick', kick, {'kick': 0}, -21, eq=[hp(42), peak(300, -3, 1), peak(95, 2, 1)])
    S.kit('back', back, {'clap': 0, 'clap_tight': -2, 'snare': -2, 'snare_tight': -2}, -22, rev=-15, eq=[hp(150)])
    S.kit(
        'tops',
        tops,
        {'hat': -7, 'ohat': -5, 'shaker': -10, 'tamb': -9},
        -29,
        pans={'hat': 0.25, 'shaker': -0.4, 'tamb': 0.45},
        rev=-24,
        eq=[hp(2500), shelf(11000, -4)],
    )
    S.kit('fx', fx, {'crash': 0, 'sweep': -9, 'rev': -7, 'boom': -5, 'tom_h': -4, 'tom_m': -4, 'tom_l': -4}, -27, pans={'tom_h': -0.4, 'tom_l': 0.4}, rev=-14)
    bs = (
        bassline(ch, 'R-R-O-R-R-O-R-a-', 0, 8)
        + bassline(ch, 'R--R..O-R-..5-a- R--R..O-R-.O5-a-', 8, 8)
        + bassline(ch, 'R-R-R-R-R-R-R-R-', 16, 7)
        + bassline(ch, 'R---------------', 23, 1)
        + bassline(ch, 'R-R-O-R-R-O-R-a- R-R-O-RrR-O-5-a-', 24, 16)
    )
    S.synth('bass', bs, BASS, -20.5, duck=0.45, drel=0.16, eq=[hp(38), peak(170, 3, 0.8), peak(900, 2, 0.8)])
    S.synth('sub', [(b, l, p + (12 if p < 31 else 0), v) for b, l, p, v in bs], SUBB, -27, duck=0.6, drel=0.18, eq=[lp(160)])
    S.synth('lead', h1 + h2 + h3, LEAD, -19.5, glide=0.03, rev=-17, dly=-16, eq=[hp(220), peak(2600, 2, 0.8)])
    S.synth('lead8', oct_(h1 + h2 + h3, -12), dict(LEAD, cut=2200, fenv=0.6), -28, rev=-20, eq=[hp(200)])
    S.synth('glock', oct_(h1 + h2 + h3), GLOCK, -31, rev=-13, dly=-20, eq=[hp(600)])
    S.sing('la', oct_(h1 + h2 + h3, -12), 'la la na la a la na a', -25, voices=5, rev=-12, dly=-20, eq=[peak(650, -3, 0.9), shelf(2500, 3)])
    S.synth('verse', v, SQUARE, -20.5, rev=-18, dly=-15, eq=[hp(220)])
    S.synth('versepl', oct_(v), PLUCK, -27, rev=-14, dly=-16, eq=[hp(400)])
    S.synth('climb', p, SOFT, -20, glide=0.04, rev=-14, dly=-15)
    S.sing('la2', harmony(oct_(h3, -12), ch, 'D', below=False), 'la la na la a la na a', -26, voices=4, seed=5, rev=-11, eq=[hp(250), shelf(2500, 3)])
    S.sing('climbla', oct_(p, -12), 'a o a a', -24, voices=5, rev=-11)
    S.synth('answer', mel(tag, 0, vel=0.8) + mel(vans, 8, vel=0.7) + mel(tag, 24), MUSICBOX, -25, rev=-12, dly=-12, pan=0.25)
    S.sf('strings', mel(counter, 24, vel=0.75, art=1.0), 48, -26, expr='swell', rev=-12, pan=-0.2, eq=[hp(250), shelf(5000, 3)])
    S.synth(
        'pad', pad(ch, 52, 74, 4), SAWPAD, -27.5, duck=0.55, rev=-14, eq=[hp(170, 2), peak(600, -3, 0.9)], auto=[(0, 0), (32, -4), (64, 0), (92, 2), (96, 0)]
    )
    S.synth(
        'stab',
        compin(ch, 'x--x--x-..x-x-..', 0, 7) + compin(ch, 'x--x--x-x-x-X-X-', 7, 1) + compin(ch, 'x--x--x-..x-x-.. x--x--x-..x-x-x-', 24, 16),
        STAB,
        -25.5,
        duck=0.35,
        rev=-18,
        eq=[hp(250, 2), peak(400, -2, 1)],
    )
    S.synth(
        'arp',
        arp(ch, '0 2 1 3 2 4 3 5', 8, 16, lo=60, hi=79) + arp(ch, '0 2 1 3 2 4 3 5', 24, 16, lo=64, hi=83),
        PLUCK,
        -28.5,
        duck=0.3,
        rev=-16,
        dly=-18,
        eq=[hp(400)],
        auto=[(0, 0), (32, -3), (64, 0), (80, 2), (96, 0)],
    )
    S.shout('hey', [(28, 0.9), (29, 0.9), (30, 0.9), (92, 0.8), (124, 0.9), (125, 0.9), (126, 1), (158, 1)], -25, rev=-13)
    return S.done(arc=[(0, 0), (32, -1.6), (64, -1.2), (80, -0.4), (92, -0.6), (96, 0.4), (128, 0.9)])
