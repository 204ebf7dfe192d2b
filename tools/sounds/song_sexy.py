"""sexy_song: slow latin R&B in G minor, 88 bpm, 28 bars: sax theme 8, electric-piano verse 8, guitar break 4, theme with voices 8."""
from score import *


def make():
    A = 'Gm9 | Gm9/F | Ebmaj7 | D7b9 | Gm9 | Cm9 | Ebmaj7 | D7b9'
    ch = prog(A) + prog('Cm9 | Dm7 | Ebmaj7 | F9sus4 | Cm9 | Dm7 | Ebmaj7 | D7sus4 D7', 8) + prog('Gm9 | Cm9 | Ebmaj7 | D7b9', 16) + prog(A, 20)
    a = '''-:2 D4:2 G4:2 A4:2 Bb4:5 A4:1 G4:2 | A4:3 G4:3 D4:6 -:4 | -:2 Bb4:2 D5:2 C5:2 Bb4:5 G4:1 D4:2 | Eb4:3 F#4:3 A4:4 C5:2 Bb4:2 A4:2 |
           Bb4:3 A4:1 G4:2 D4:2 F4:2 G4:6 | Eb5:3 D5:3 C5:2 Bb4:2 G4:4 -:2 | G4:3 Bb4:3 D5:4 C5:2 Bb4:4 |'''
    a1, a2 = mel(a + 'A4:3 Bb4:3 A4:2 F#4:4 -:4', 0, 0.25, 0.8), mel(a + 'A4:3 C5:3 Bb4:2 A4:4 F#4:2 -:2', 20, 0.25, 0.86)
    b = mel(
        '''-:4 G4:2 Bb4:2 D5:6 C5:2 | -:4 F4:2 A4:2 C5:6 A4:2 | -:4 G4:2 Bb4:2 D5:4 G5:4 | Eb5:4 C5:4 Bb4:6 -:2 |
               -:4 G4:2 Bb4:2 Eb5:6 D5:2 | -:4 A4:2 C5:2 F5:6 D5:2 | G5:6 F5:2 D5:4 Bb4:4 | G4:4 A4:4 F#4:4 A4:4''',
        8,
        0.25,
        0.76,
    )
    c = mel(
        '''D5:2 Bb4:1 A4:1 G4:2 Bb4:2 D5:3 G5:3 F5:2 | Eb5:2 D5:1 C5:1 G4:2 C5:2 Eb5:3 G5:3 Eb5:2 | D5:2 C5:1 Bb4:1 G4:2 Bb4:2 D5:3 Eb5:3 D5:2 | C5:2 Bb4:1 A4:1 F#4:2 A4:2 C5:3 A4:3 F#4:2''',
        16,
        0.25,
        0.78,
    )
    lint('lead', a1 + b + c + a2, ch)
    ans = mel('-:16 | -:10 D5:2 F5:2 A5:2 | -:16 | -:16 | -:16 | -:12 G5:2 D5:2 | -:16 | -:10 A4:2 C5:2 Eb5:2', 0, 0.25, 0.55) + mel(
        '-:16 | -:10 D5:2 F5:2 A5:2 | -:16 | -:16 | -:16 | -:12 G5:2 D5:2 | -:16 | -:16', 20, 0.25, 0.6
    )
    D = 'x...x...x...x...'
    kick = merge(
        drums({'kick_808': 'x.......x....... x.......x..x....'}, 0, 8),
        drums({'kick_808': D}, 8, 8),
        drums({'kick_808': 'x...............'}, 16, 4),
        drums({'kick_808': f'{D} {D} {D} x...x...x...x.x.'}, 20, 8),
    )
    back = merge(
        drums({'snap': '....x.......x...', 'rim': '...o..o....o..o.'}, 0, 8),
        drums({'snare_soft': '...x..x....x..x.', 'rim': '...x..x....x..x.'}, 8, 8),
        drums({'snap': '....x.......x...', 'clap_tight': f'{"." * 16} {"." * 16} {"." * 16} ......x...x.x.x.'}, 16, 4),
        drums({'snare_soft': '...x..x....x..x. ...x..x....x..x. ...x..x....x..x. ...x..x....x.xxx', 'snap': '....x.......x...'}, 20, 8),
    )
    tops = merge(
        drums({'shaker': 'xgogxgogxgogxgog', 'conga_l': '......o.......xx', 'conga_h': '..o.......o.....', 'conga_s': '....o.......o...'}, 0, 28),
        drums({'hat_soft': 'x.x.x.x.x.x.x.xx'}, 8, 8),
        drums({'hat_soft': 'x.x.x.x.x.x.x.xx', 'cowbell': 'o...........o...'}, 20, 8),
    )
    S = Song('sexy_song', 88, 28, swing=0.53, grid=0.25, kicks=kick['kick_808'], rev=(1.7, 0.022, 1.0, 0.85))
    S.kit('kick', kick, {'kick_808': 0}, -22.5, eq=[hp(46), peak(95, 3, 0.9)])
    S.kit('back', back, {'snap': 0, 'rim': -4, 'snare_soft': -3, 'clap_tight': -3}, -24, rev=-14, eq=[hp(220)])
    S.kit(
        'tops',
        tops,
        {'shaker': -12, 'conga_l': -4, 'conga_h': -4, 'conga_s': -5, 'hat_soft': -13, 'cowbell': -14},
        -27.5,
        pans={'shaker': 0.4, 'conga_l': -0.35, 'conga_h': -0.15, 'conga_s': -0.25, 'hat_soft': 0.25, 'cowbell': 0.5},
        rev=-16,
        eq=[hp(160), shelf(4000, 3)],
    )
    S.kit('fx', {'crash': [(32, 0.6), (80, 0.8)], 'rev': [(32, 0.5), (80, 0.8), (0, 0.5)]}, {'crash': 0, 'rev': -5}, -31, rev=-12)
    S.synth(
        'bass',
        bassline(ch, 'R-----R-..5-O--- R-----R-....5-.a', 0, 8)
        + bassline(ch, 'R--R--R-..5-7-.a', 8, 8)
        + bassline(ch, 'R-----------5-.a', 16, 4)
        + bassline(ch, 'R--R--R-..5-O-.a', 20, 8),
        dict(ROUND, s=0.7, sine=0.9, cut=600),
        -19.5,
        duck=0.3,
        drel=0.15,
        eq=[hp(42), peak(130, 3, 0.8), peak(700, 2, 0.9)],
        glide=0.03,
    )
    S.synth(
        'ep',
        compin(ch, 'x-------..x-x--- x-----..x-----..', 0, 28, 53, 72, 5, 0.62, roll=0.02, drop=True),
        epiano,
        -24,
        rev=-15,
        chorus=0.4,
        eq=[hp(180), peak(330, -2.5, 1), peak(1800, 1.5, 0.8)],
    )
    S.sf('sax', a1 + a2, 65, -19.5, expr='swell', vib=60, scoop=range(0, 60, 4), rev=-13, dly=-15, eq=[hp(180), peak(3200, -2, 1.5), shelf(7000, -1.5)])
    S.synth('vlead', b, epiano, -21.5, rev=-13, dly=-15, chorus=0.4, eq=[peak(1500, 2, 0.8)])
    S.sing('breathy', b, 'a o', -24.5, voices=3, breath=0.5, rev=-11, dly=-18, scale=0.98)
    S.sf('nylon', c + [(q, l, p, v * 0.8) for q, l, p, v in harmony(c, ch, 'Bb')], 24, -21, rev=-13, dly=-17, eq=[hp(180)])
    S.sf(
        'nylcomp',
        compin(ch, '..x-..x-..x-..xx', 8, 8, 55, 74, 4, 0.6, roll=0.015) + compin(ch, '..x-..x-..x-..xx', 20, 8, 55, 74, 4, 0.6, roll=0.015),
        24,
        -27,
        pan=-0.4,
        rev=-16,
        eq=[hp(230)],
    )
    S.synth('answer', ans, VIBES, -25, rev=-12, dly=-14, pan=0.3)
    S.sing('back_aah', harmony(a2, ch, 'Bb'), 'u a', -25.5, voices=5, rev=-10)
    S.sf('strings', pad(cut(ch, 32, 200), 58, 77, 4, 0.55), 49, -28, rev=-11, eq=[hp(260), peak(380, -2, 1)], width=1.3)
    S.synth('pad', pad(ch, 53, 72, 4, 0.5, drop=True), WARM, -30, duck=0.25, rev=-12, eq=[hp(220), peak(350, -3, 1)])
    return S.done(delay=0.75, fb=0.35, glue=(-20, 1.6))
