"""pretty_song: strings and piano in A flat, 96 bpm, 32 bars: theme 8, lift 8, quiet middle 8, theme with everyone 8."""
from score import *


def make():
    A = 'Ab | Cm7/G | Fm7 | Ebm7 Ab7 | Dbmaj7 | Dbm6 | Ab/C | Bbm7 Eb7'
    ch = (
        prog(A)
        + prog('Fm7 | Cm7 | Dbmaj7 | Ab | Fm7 | Cm7 | Dbmaj7 | Eb', 8)
        + prog('Dbmaj7 | Eb7 | Cm7 | F7 | Bbm7 | Eb7 | Ab | Eb7sus4 Eb7', 16)
        + prog(A, 24)
    )
    a = '''Eb5:3 C5:1 Eb5:2 Ab5:2 | G5:3 Eb5:1 C5:3 -:1 | Ab4:2 C5:2 F5:3 Eb5:1 | Db5:2 Eb5:2 C5:3 -:1 | F5:3 Eb5:1 F5:2 Ab5:2 | Bb5:3 Ab5:1 E5:4 | Eb5:2 Ab5:2 C6:3 Bb5:1 |'''
    a1, a2 = mel(a + 'Ab5:2 F5:2 G5:3 -:1', 0, vel=0.78, art=0.99), mel(a + 'Ab5:2 Bb5:2 G5:2 Bb4:1 Db5:1', 24, vel=0.86, art=0.99)
    b = mel(
        '''C5:1 F5:1 G5:1 Ab5:3 G5:1 F5:1 | G5:2 Eb5:2 C5:3 Eb5:1 | F5:1 Ab5:1 Db6:1 C6:3 Bb5:1 Ab5:1 | C6:2 Ab5:2 Eb5:3 -:1 |
               C5:1 F5:1 G5:1 Ab5:3 C6:2 | Bb5:2 G5:2 Eb5:3 G5:1 | F5:2 Ab5:2 Db6:2 C6:2 | Bb5:6 -:2''',
        8,
        vel=0.8,
        art=0.99,
    )
    c = mel(
        '''Ab4:2 C5:2 F5:4 | G4:2 Bb4:2 Eb5:4 | G5:3 F5:1 Eb5:2 Bb4:2 | A4:2 C5:2 Eb5:4 | Db5:2 F5:2 Ab5:4 | G5:3 F5:1 Db5:2 Bb4:2 | C5:4 Eb5:4 | Ab5:4 G5:3 -:1''',
        16,
        vel=0.68,
        art=0.99,
    )
    lint('lead', a1 + b + c + a2, ch)
    cello = (
        mel('Ab3:4 C4:4 | Bb3:4 Eb4:4 | C4:4 Ab3:4 | Gb3:4 Gb3:4 | F3:4 Ab3:4 | E3:4 Ab3:4 | Eb4:4 C4:4 | Db4:4 Db4:4', 0, vel=0.62)
        + mel('F4:4 C4:4 | Eb4:4 G3:4 | Ab3:4 F4:4 | Eb4:4 C4:4 | F4:4 C4:4 | Eb4:4 G3:4 | F3:4 Ab3:4 | G3:4 Bb3:4', 8, vel=0.68)
        + mel('F4:8 | Db4:8 | Bb3:8 | Eb4:4 C4:4 | Db4:8 | Bb3:8 | Ab3:4 C4:4 | Db4:8', 16, vel=0.6)
        + mel('Ab3:4 C4:4 | Bb3:4 Eb4:4 | C4:4 Ab3:4 | Gb3:4 Gb3:4 | F3:4 Ab3:4 | E3:4 Ab3:4 | Eb4:4 C4:4 | Db4:4 Db4:4', 24, vel=0.7)
    )
    cnt = mel('''C6:4 Bb5:2 Ab5:2 | Bb5:4 G5:4 | Ab5:4 C6:4 | Bb5:4 Gb5:4 | Ab5:2 F5:2 C6:4 | Ab5:4 Bb5:4 | Ab5:4 Eb5:4 | F5:4 Eb5:4''', 24, vel=0.62, up=0)
    fl = mel('-:8 | -:4 -:1 C6:1 Bb5:1 G5:1 | -:8 | -:4 Gb5:1 Ab5:1 C6:1 Eb6:1 | -:8 | -:4 -:1 Ab5:1 Bb5:1 Db6:1 | -:8 | -:8', 0, vel=0.55) + mel(
        '-:4 -:1 Ab5:1 C6:1 Eb6:1 | -:4 -:1 G5:1 Bb5:1 Db6:1 | -:8 | -:4 -:1 F5:1 A5:1 C6:1 | -:4 -:1 F5:1 Ab5:1 Db6:1 | -:8 | Eb6:2 C6:2 Ab5:4 | -:8',
        16,
        vel=0.5,
    )
    K = 'x.....x.x.......'
    kick = merge(
        drums({'kick_soft': f'{K} {K} {K} x.....x.x.....o.'}, 0, 8),
        drums({'kick_soft': 'x.....x.x...o...'}, 8, 8),
        drums({'kick_soft': 'x...............'}, 16, 8),
        drums({'kick_soft': 'x.....x.x.....o.'}, 24, 8),
    )
    back = merge(
        drums({'rim': '....x.......x...'}, 0, 8),
        drums({'snare_soft': '....x.......x..g', 'clap_tight': '....o.......o...'}, 8, 7),
        drums({'snare_soft': '....x.....o.xoxx'}, 15, 1),
        drums({'snare_soft': '............oooo'}, 23, 1),
        drums({'snare_soft': '....x.......x..g', 'clap_tight': '....o.......o...'}, 24, 7),
        drums({'snare_soft': '....x.......x.oo'}, 31, 1),
    )
    tops = merge(
        drums({'shaker': 'ogxgogxgogxgogxg', 'hat_soft': 'x...x...x...x...'}, 0, 8),
        drums({'hat_soft': 'x.o.x.o.x.o.x.o.', 'shaker': 'ogxgogxgogxgogxg', 'tamb': '....o.......o...'}, 8, 8),
        drums({'triangle': 'x............... ................', 'shaker': '..o...o...o...o.'}, 16, 8),
        drums({'hat_soft': 'x.o.x.o.x.o.x.o.', 'shaker': 'ogxgogxgogxgogxg', 'tamb': '....o.......o...'}, 24, 8),
    )
    S = Song('pretty_song', 96, 32, kicks=kick['kick_soft'], rev=(2.2, 0.025, 1.3, 1.0))
    S.kit('kick', kick, {'kick_soft': 0}, -23)
    S.kit('back', back, {'rim': -5, 'snare_soft': -3, 'clap_tight': -7}, -27, rev=-13, eq=[hp(220)])
    S.kit(
        'tops',
        tops,
        {'shaker': -10, 'hat_soft': -11, 'tamb': -11, 'triangle': -14},
        -32,
        pans={'shaker': 0.35, 'hat_soft': -0.35, 'triangle': 0.5},
        rev=-16,
        eq=[hp(1500)],
    )
    S.kit('fx', {'crash': [(32, 0.7), (96, 0.9)], 'rev': [(32, 0.5), (96, 0.7)]}, {'crash': 0, 'rev': -5}, -31, rev=-12)
    S.sf(
        'bass',
        bassline(ch, 'R-----5-R-----5-', 0, 16) + bassline(ch, 'R---------------', 16, 8) + bassline(ch, 'R-----5-R-----5-', 24, 8),
        33,
        -21.5,
        eq=[hp(38), peak(110, 2, 0.8), lp(2500, 1)],
    )
    S.sf(
        'piano',
        arp(ch, '0 1 2 3 4 3 2 1', 0, 8, lo=53, hi=72, vel=0.6, art=1.8)
        + arp(ch, '0 2 1 3 2 4 3 5', 8, 8, lo=53, hi=72, vel=0.68, art=1.8)
        + arp(ch, '0 1 2 3 4 3 2 1', 16, 8, step=0.5, lo=55, hi=74, vel=0.55, art=2.5)
        + arp(ch, '0 2 1 3 2 4 3 5', 24, 8, lo=53, hi=74, vel=0.7, art=1.8),
        0,
        -24,
        rev=-15,
        eq=[hp(100), peak(650, -2, 0.9)],
    )
    S.sf('pianomel', b + oct_(b, 12, 0.55) + c + oct_(cut(a2, 96, 128), 0, 0.8), 0, -20.5, rev=-14, eq=[hp(200), peak(2500, 1.5, 0.8)])
    S.sf('violins', a1 + oct_(cut(b, 48, 64), 0, 0.7) + a2, 48, -19.5, expr='swell', rev=-12, eq=[hp(250), peak(650, -2, 0.9), peak(3200, 2, 0.8)])
    S.sf('solo', a1 + a2, 40, -26, expr='swell', vib=50, rev=-11, pan=-0.15, eq=[hp(300)])
    S.sf('cello', cello, 48, -24, expr='swell', rev=-13, pan=0.2, eq=[hp(90)])
    S.sf('counter', cnt, 49, -27, expr='swell', rev=-11, pan=0.3, eq=[hp(400)])
    S.sf('harp', [(b, l * 2, p, v) for b, l, p, v in fl], 46, -26, rev=-10, dly=-17, pan=-0.35)
    S.synth('bells', oct_(cut(b, 32, 64), 12, 0.7) + oct_(a2, 12, 0.7), MUSICBOX, -31, rev=-10)
    S.sing('aah', harmony(cut(b, 32, 64), ch, 'Ab') + harmony(a2, ch, 'Ab'), 'a u', -26.5, voices=5, rev=-9)
    S.sf('strpad', pad(ch, 55, 75, 4, 0.55), 49, -27, rev=-12, eq=[hp(230), peak(350, -3, 1)], auto=[(0, 0), (64, 1), (96, 0)], width=1.2)
    return S.done(delay=0.75, fb=0.3, glue=(-20, 1.5))
