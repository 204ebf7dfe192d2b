"""cool_song: dark electronic in F minor, 124 bpm, 40 bars: drop 8, verse 8, build 8, double drop 16. Harmonic minor, half-step bite."""
from score import *


def make():
    ch = (
        prog('Fm | Fm | Db | C7 | Fm | Ab | Db | C7')
        + prog('Fm | Fm | Bbm | C7 | Fm | Ab | Db | C7', 8)
        + prog('Db | Eb | Fm | Ab/C | Db | Eb | C7sus4 | C7', 16)
        + prog('Fm | Fm | Db | C7 | Fm | Ab | Db | C7', 24)
        + prog('Fm | Fm | Db | C7 | Fm | Ab | Db | C7', 32)
    )
    h = '''F5:1 -:1 F5:1 Eb5:1 C5:1 Eb5:1 -:1 C5:1 | Ab4:1 Bb4:1 C5:3 -:1 C5:1 Eb5:1 | F5:1 -:1 F5:1 Ab5:1 F5:1 Eb5:1 -:1 Db5:1 | C5:1 Db5:1 E5:3 Db5:1 C5:2 |
           F5:1 -:1 F5:1 Eb5:1 C5:1 Eb5:1 -:1 F5:1 | Ab5:1 G5:1 Eb5:3 -:1 C5:1 Eb5:1 | F5:2 Ab5:1 F5:2 Db5:1 F5:2 |'''
    h1 = mel(h + 'E5:2 G5:1 E5:2 Db5:1 C5:2', 0, vel=0.86, art=0.8)
    h2 = mel(h + 'E5:2 G5:1 Bb5:2 G5:1 E5:2', 24, vel=0.88, art=0.8)
    h3 = mel(h + 'E5:2 G5:1 E5:2 Db5:1 C5:2', 32, vel=0.92, art=0.8)
    v = mel(
        '''-:1 F4:1 Ab4:1 F4:1 C5:1 Ab4:1 F4:2 | -:1 F4:1 Ab4:1 Bb4:1 C5:1 Bb4:1 Ab4:2 | -:1 F4:1 Bb4:1 F4:1 Db5:1 Bb4:1 F4:2 | -:1 G4:1 Bb4:1 C5:1 E5:2 C5:2 |
               -:1 F4:1 Ab4:1 F4:1 C5:1 Ab4:1 F4:2 | Eb5:1 C5:1 Ab4:2 Eb5:1 C5:1 Ab4:2 | F5:3 Eb5:1 Db5:2 Ab4:2 | G4:2 Bb4:2 C5:2 E5:2''',
        8,
        vel=0.78,
        art=0.85,
    )
    p = mel(
        '''Ab4:2 Db5:2 F5:4 | G4:2 Bb4:2 Eb5:3 G5:1 | C5:2 F5:2 Ab5:4 | G5:2 Eb5:2 C5:4 | F5:2 Ab5:2 Bb5:2 Ab5:2 | G5:3 F5:1 G5:2 Bb5:2 | C6:4 Bb5:2 G5:2 | E5:2 G5:2 -:4''',
        16,
        vel=0.78,
    )
    lint('lead', h1 + v + p + h2 + h3, ch)
    cnt = mel('C5:4 F5:4 | Eb5:4 C5:4 | Db5:4 F5:4 | E5:4 G5:4 | F5:4 Ab5:4 | Ab5:4 Eb5:4 | F5:4 Db5:4 | C5:4 E5:4', 32, vel=0.8)
    F = 'x...x...x...x...'
    B = '....x.......x...'
    kick = merge(
        drums({'kick_deep': f'{F} {F} {F} x...x...x.x...x.'}, 0, 8),
        drums({'kick_deep': 'x.....x...x..... x.....x...x...x.'}, 8, 8),
        drums({'kick_deep': 'x...............'}, 16, 4),
        drums({'kick_deep': 'x.......x.......'}, 20, 3),
        drums({'kick_deep': f'{F} {F} {F} x...x...x.x...x.'}, 24, 16),
    )
    back = merge(
        drums({'clap': B, 'snare_big': f'{B} {B} {B} ....x.......x..x'}, 0, 8),
        drums({'snap': B, 'snare_tight': f'{"." * 16} {"." * 16} {"." * 16} ............x.xx'}, 8, 8),
        drums({'snare_big': '........x.......'}, 16, 4),
        drums({'snare_tight': 'x...x...x...x... x.x.x.x.x.x.x.x. xxxxxxxxxxxxXXXX X...............'}, 20, 4),
        drums({'clap': B, 'snare_big': f'{B} {B} {B} ....x.......x..x {B} {B} {B} ....x..x..x.xxxx'}, 24, 16),
    )
    tops = merge(
        drums({'hat': 'x.xgx.xgx.xgx.xx', 'ohat': '..x...x...x...x.'}, 0, 8),
        drums({'hat': 'x.xxx.x.x.xxx.xx x.x.x.xxx.x.xxxx'}, 8, 8),
        drums({'hat_soft': '..x...x...x...x.', 'tick': 'x..x..x...x..x..'}, 16, 7),
        drums({'hat': 'x.xgx.xgx.xgx.xx x.xgx.xgx.xxxxxx', 'ohat': '..x...x...x...x.', 'shaker': 'ogxgogxgogxgogxg'}, 24, 16),
    )
    fx = {
        'crash': [(0, 1), (64, 0.6), (96, 1), (128, 1)],
        'sweep': [(92, 1), (96, 0.5)],
        'rev': [(32, 0.6), (64, 0.8), (128, 0.8), (0, 0.9)],
        'boom': [(0, 0.8), (32, 0.6), (64, 1), (96, 1), (128, 0.8)],
        'tom_l': [(31, 0.8), (31.5, 0.6), (31.75, 0.9)],
    }
    S = Song('cool_song', 124, 40, kicks=kick['kick_deep'], rev=(1.9, 0.02, 1.2, 0.8))
    S.kit('kick', kick, {'kick_deep': 0}, -20, eq=[hp(40), peak(280, -3, 1), peak(90, 2, 1)])
    S.kit('back', back, {'clap': 0, 'snap': 0, 'snare_big': -2, 'snare_tight': -3}, -22, rev=-16, eq=[hp(150)])
    S.kit(
        'tops',
        tops,
        {'hat': -6, 'ohat': -8, 'hat_soft': -8, 'tick': -3, 'shaker': -11},
        -29,
        pans={'hat': 0.3, 'shaker': -0.4, 'tick': -0.5},
        rev=-24,
        eq=[hp(2000), shelf(11000, -4)],
    )
    S.kit('fx', fx, {'crash': 0, 'sweep': -6, 'rev': -6, 'boom': -1, 'tom_l': -2}, -26, rev=-14)
    D = 'R--R--R-..R-O-7-'
    D2 = 'R--R--R-.rO-R-a-'
    bs = (
        bassline(ch, f'{D} {D2}', 0, 8)
        + bassline(ch, 'R--r..R-....O-7- R--r..R-..5-7-a-', 8, 8)
        + bassline(ch, 'R---------------', 16, 4)
        + bassline(ch, 'R-R-R-R-R-R-R-R-', 20, 3)
        + bassline(ch, f'{D} {D2}', 24, 16)
    )
    S.synth('bass', bs, REESE, -19.5, duck=0.5, drel=0.15, eq=[hp(90), peak(800, 2, 0.8), peak(260, -2, 1)])
    S.synth('sub', [(b, l, p + (12 if p < 29 else 0), v) for b, l, p, v in bs], SUBB, -23.5, duck=0.65, drel=0.17, eq=[lp(140)])
    S.synth(
        'acid',
        arp(ch, '0 0 2 0 1 0 3 2 0 0 2 0 1 3 2 4', 0, 8, lo=48, hi=64, vel=0.75)
        + arp(ch, '0 . 2 0 . 0 3 .', 8, 8, lo=48, hi=64, vel=0.7)
        + arp(ch, '0 0 2 0 1 0 3 2 0 0 2 0 1 3 2 4', 24, 16, lo=48, hi=64, vel=0.75),
        dict(PLUCK, saw=1, uni=2, cut=500, fenv=3.4, res=0.55, d=0.2, drive=1.5),
        -26.5,
        duck=0.5,
        dly=-20,
        eq=[hp(220), peak(350, -2, 1)],
        width=1.3,
    )
    hook = h1 + h2 + h3
    S.synth(
        'lead',
        hook,
        dict(LEAD, saw=0.9, pulse=0.5, uni=6, det=17, cut=3600, res=0.25, fenv=1.5, drive=1.2, vib=8),
        -20,
        glide=0.035,
        rev=-19,
        dly=-15,
        eq=[hp(250), peak(2200, 2, 0.8)],
    )
    S.synth('lead8', oct_(hook, -12), dict(LEAD, cut=1600, drive=1.6), -25.5, glide=0.035, rev=-22, eq=[hp(180)])
    S.synth('verse', v, dict(PLUCK, cut=1500, d=0.35, s=0.2, res=0.3), -20.5, rev=-15, dly=-13, eq=[hp(220)])
    S.sing('whisper', v, 'a', -27, voices=3, breath=1.2, scale=0.97, rev=-14, eq=[hp(500)])
    S.synth('build', p, dict(LEAD, a=0.02, cut=2600), -20.5, glide=0.05, rev=-12, dly=-14, eq=[hp(250)])
    S.sing('choir', oct_(p + h3, -12), 'a o', -24, voices=5, scale=0.97, rev=-9, auto=[(0, 0), (128, -3)])
    S.sf('strings', cnt + oct_(cnt, -12, 0.8), 48, -25.5, expr='swell', rev=-12, eq=[hp(240), shelf(4500, 3)])
    S.synth(
        'pad', pad(ch, 51, 70, 4), dict(SAWPAD, cut=800), -28, duck=0.6, rev=-12, eq=[hp(200, 2), peak(320, -3, 1)], auto=[(0, -2), (32, -4), (64, 3), (96, -1)]
    )
    S.synth(
        'stab',
        compin(ch, '..........x-.x-. ................', 0, 8, 55, 74) + compin(ch, 'x-.............. ..........x-x-..', 24, 16, 55, 74, vel=0.85),
        dict(STAB, cut=1800, res=0.2),
        -25.5,
        duck=0.3,
        rev=-13,
        dly=-18,
        eq=[hp(250)],
    )
    S.shout(
        'ho',
        [(b, 0.9) for b in (14, 30, 110, 126, 142, 158)] + [(b + 0.5, 0.7) for b in (14, 110, 142)],
        -25.5,
        syl='hey',
        base=175,
        voices=8,
        rev=-12,
        eq=[hp(200)],
    )
    return S.done(delay=0.75, fb=0.38, glue=(-21, 2.0), arc=[(0, 0), (32, -1.6), (64, -1.8), (80, -1), (92, -1.2), (96, 0.4), (128, 0.9)])
