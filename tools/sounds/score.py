"""Score language. A note is (beat, length, pitch, velocity). Melodies: 'F#5:2 -:1 ^:1 |' = name:units, - rest, ^ tie, | bar line
(checked). Chords: 'G | A/C# Em7'. Rhythms: 16 signs a bar, x hit, X accent, o soft, - hold, . rest, n hit with the next chord."""
import itertools
import numpy as np
from scipy.ndimage import uniform_filter1d
from engine import *

PC = dict(C=0, D=2, E=4, F=5, G=7, A=9, B=11)


def pc(s):
    return (PC[s[0]] + s.count('#') - s[1:].count('b')) % 12


def pitch(s):
    return PC[s[0]] + s.count('#') - s[1:].count('b') + 12 * (int(s[-1]) + 1)


Q = {
    '': (0, 4, 7),
    'm': (0, 3, 7),
    '7': (0, 4, 7, 10),
    'maj7': (0, 4, 7, 11),
    'm7': (0, 3, 7, 10),
    '9': (0, 4, 7, 10, 2),
    'm9': (0, 3, 7, 10, 2),
    'maj9': (0, 4, 7, 11, 2),
    '6': (0, 4, 7, 9),
    '69': (0, 4, 7, 9, 2),
    'm6': (0, 3, 7, 9),
    'sus4': (0, 5, 7),
    'sus2': (0, 2, 7),
    '7sus4': (0, 5, 7, 10),
    '9sus4': (0, 5, 7, 10, 2),
    'dim': (0, 3, 6),
    'dim7': (0, 3, 6, 9),
    'm7b5': (0, 3, 6, 10),
    'aug': (0, 4, 8),
    '7#5': (0, 4, 8, 10),
    'add9': (0, 4, 7, 2),
    'madd9': (0, 3, 7, 2),
    '7b9': (0, 4, 7, 10, 1),
    '13': (0, 4, 10, 2, 9),
    'm11': (0, 3, 7, 10, 5),
    'mmaj7': (0, 3, 7, 11),
    '5': (0, 7),
}


def prog(text, bar0=0, beats=4):
    """-> [(beat, length, root pc, chord pcs, bass pc, name)]"""
    out = []
    for i, bar in enumerate(b for b in text.split('|')):
        cs = bar.split()
        w = beats / len(cs)
        for j, c in enumerate(cs):
            if c == '%':
                l = out[-1]
                out.append(((bar0 + i) * beats + j * w, w) + l[2:])
                continue
            body, _, sl = c.partition('/')
            k = 2 if len(body) > 1 and body[1] in '#b' else 1
            r = pc(body[:k])
            out.append(((bar0 + i) * beats + j * w, w, r, tuple((r + x) % 12 for x in Q[body[k:]]), pc(sl) if sl else r, c))
    return out


def at(ch, beat):
    for c in ch:
        if c[0] - 1e-6 <= beat < c[0] + c[1] - 1e-6:
            return c
    return ch[0] if beat >= ch[-1][0] + ch[-1][1] - 1e-6 else ch[-1]


def mel(text, bar0=0, unit=0.5, vel=0.8, beats=4, up=0, art=0.94):
    out = []
    t = bar0 * beats
    bars = [b for b in text.split('|') if b.strip()]
    for i, bar in enumerate(bars):
        t0 = t
        for k in bar.split():
            n, _, l = k.partition(':')
            l = float(l or 1) * unit
            v = vel
            if n.endswith('!'):
                n, v = n[:-1], min(1, vel * 1.18)
            if n.endswith('?'):
                n, v = n[:-1], vel * 0.72
            if n == '^':
                b = out[-1]
                out[-1] = (b[0], b[1] + l, b[2], b[3])
            elif n != '-':
                out.append((t, l, pitch(n) + up, v))
            t += l
        assert abs(t - t0 - beats) < 1e-6, f'bar {i + 1} lasts {t - t0} beats: {bar}'
    return [(b, l * art if l <= 1 else l - 0.06, p, v) for b, l, p, v in out]


def voicings(ch, lo, hi, n=4, prev=None, drop=False):
    """Smoothest chord positions: least movement between chords, no mud, no clusters on the bottom."""
    out = []
    prev = prev or np.linspace(lo + 3, hi - 3, n)
    for c in ch:
        ps = list(c[3])
        if len(ps) > n:
            ps = [p for p in ps if p != (c[2] + 7) % 12]
        if len(ps) > n or (drop and len(ps) >= n and len(ps) > 3):
            ps = [p for p in ps if p != c[2]]
        need = ps[:n] if len(ps) > n else ps
        opts = [[q for q in range(lo, hi + 1) if q % 12 == p] for p in need]
        extra = n - len(need)
        best = None
        pool = [q for q in range(lo, hi + 1) if q % 12 in c[3]]
        for combo in itertools.product(*opts):
            for ex in itertools.combinations(pool, extra) if extra > 0 else ((),):
                v = sorted(set(combo + tuple(ex)))
                if len(v) < n:
                    continue
                cost = (
                    sum(abs(a - b) for a, b in zip(v, prev))
                    + sum(4 for a, b in zip(v, v[1:]) if b - a < 2)
                    + sum(3 for a, b in zip(v, v[1:]) if b - a < 3 and a < 57)
                    + 0.35 * (v[-1] - v[0] > 16) * (v[-1] - v[0] - 16)
                    + 0.15 * abs(np.mean(v) - (lo + hi) / 2)
                )
                if best is None or cost < best[0]:
                    best = (cost, v)
        prev = best[1]
        out.append(best[1])
    return out


def steps(pattern, bars, bar0=0, beats=4, res=4):
    """Expands a pattern (bars separated by spaces) over bars -> (beat, sign, length)"""
    pt = pattern.split()
    out = []
    for b in range(bars):
        s = pt[b % len(pt)]
        assert len(s) == beats * res, (s, len(s))
        i = 0
        while i < len(s):
            j = i + 1
            if s[i] not in '.-':
                while j < len(s) and s[j] == '-':
                    j += 1
                out.append(((bar0 + b) * beats + i / res, s[i], (j - i) / res))
            i = j
    return out


VEL = {'X': 1.0, 'x': 0.82, 'o': 0.55, 'n': 0.85, 'g': 0.33, 'N': 1.0}


def compin(ch, pattern, bar0, bars, lo=55, hi=76, n=4, vel=0.7, art=0.9, roll=0.0, beats=4, drop=False):
    vo = voicings(ch, lo, hi, n, drop=drop)
    out = []
    for b, s, l in steps(pattern, bars, bar0, beats):
        i = next((i for i, c in enumerate(ch) if c[0] - 1e-6 <= b < c[0] + c[1] - 1e-6), 0)
        if s in 'nN':
            i = (i + 1) % len(ch)
        for k, p in enumerate(vo[i]):
            out.append((b + k * roll, l * art - k * roll, p, vel * VEL[s] * (1 if k in (0, len(vo[i]) - 1) else 0.9)))
    return out


def pad(ch, lo=52, hi=74, n=4, vel=0.6, drop=False):
    return [(c[0], c[1] - 0.03, p, vel) for c, v in zip(ch, voicings(ch, lo, hi, n, drop=drop)) for p in v]


def arp(ch, seq, bar0, bars, step=0.25, lo=60, hi=84, n=4, vel=0.6, art=0.9, beats=4, accent=(1, 0.75, 0.85, 0.75)):
    """seq: voicing indexes, '.' rest; past the top they go up an octave."""
    vo = voicings(ch, lo, hi, n)
    sq = seq.split()
    out = []
    for k in range(int(round(bars * beats / step))):
        b = bar0 * beats + k * step
        s = sq[k % len(sq)]
        if s == '.':
            continue
        i = next((i for i, c in enumerate(ch) if c[0] - 1e-6 <= b < c[0] + c[1] - 1e-6), 0)
        v = vo[i]
        j = int(s)
        out.append((b, min(step * art, ch[i][0] + ch[i][1] - b), v[j % len(v)] + 12 * (j // len(v)), vel * accent[k % len(accent)]))
    return out


def bassline(ch, pattern, bar0, bars, lo=28, vel=0.85, art=0.92, beats=4):
    """Signs: R root, O octave, 5 fifth, 3 third, 7 seventh, 6 sixth, a half step under the next root, b step over it, r soft root, n next root."""
    out = []
    pt = pattern.split()
    for b, s, l in steps(pattern, bars, bar0, beats):
        i = next((i for i, c in enumerate(ch) if c[0] - 1e-6 <= b < c[0] + c[1] - 1e-6), 0)
        c = ch[i]
        nx = ch[(i + 1) % len(ch)]
        low = lambda q: lo + (q - lo) % 12
        r = low(c[4])
        third = next((x for x in c[3] if (x - c[2]) % 12 in (3, 4, 5, 2)), c[2])
        sev = next((x for x in c[3] if (x - c[2]) % 12 in (10, 11, 9)), (c[2] + 10) % 12)
        fif = next((x for x in c[3] if (x - c[2]) % 12 in (6, 7, 8)), (c[2] + 7) % 12)
        up = lambda x: r + (x - r) % 12
        p = {
            'R': r,
            'r': r,
            'O': r + 12,
            'o': r + 12,
            '5': up(fif),
            '3': up(third),
            '7': up(sev),
            '6': up((c[2] + 9) % 12),
            'a': low(nx[4]) - 1,
            'b': low(nx[4]) + 2,
            'n': low(nx[4]),
            'd': up(fif) - 12,
        }[s]
        out.append((b, l * art, p, vel * (0.7 if s in 'ro' else 1)))
    return out


def drums(pats, bar0, bars, beats=4, res=4):
    """{'kick': 'x...x...', ...} -> {'kick': [(beat, velocity)]}"""
    return {k: [(b, VEL[s]) for b, s, l in steps(p, bars, bar0, beats, res)] for k, p in pats.items()}


def merge(*ds):
    out = {}
    for d in ds:
        for k, v in d.items():
            out.setdefault(k, []).extend(v)
    return out


def cut(notes, a, b):
    return [n for n in notes if a <= n[0] < b]


def oct_(notes, k=12, v=1.0):
    return [(b, l, p + k, x * v) for b, l, p, x in notes]


def harmony(notes, ch, key, below=True):
    """A second voice in thirds or sixths that stays on chord and scale tones."""
    sc = [pc(key) + x for x in (0, 2, 4, 5, 7, 9, 11)]
    out = []
    for b, l, p, v in notes:
        c = at(ch, b)
        best = None
        for d in (3, 4, 5, 8, 9):
            q = p - d if below else p + d
            if q % 12 in c[3]:
                best = q
                break
        if best is None:
            best = next(q for q in ((p - 3, p - 4) if below else (p + 3, p + 4)) if q % 12 in [s % 12 for s in sc] or q == (p - 4 if below else p + 4))
        out.append((b, l, best, v * 0.85))
    return out


def warp(r=0.5, grid=0.5):
    def f(b):
        w = 2 * grid
        k = np.floor(b / w + 1e-9)
        x = b / w - k
        return (k + (x * 2 * r if x < 0.5 else r + (x - 0.5) * 2 * (1 - r))) * w

    return f


def lint(name, melody, ch):
    """Long or strong melody notes that grind a half step over a chord tone, and leaps over an octave."""
    bad = []
    for i, (b, l, p, v) in enumerate(melody):
        c = at(ch, b)
        strong = l >= 0.9 or b % 2 == 0
        if p % 12 not in c[3] and strong and any((p - q) % 12 == 1 for q in c[3]):
            nxt = melody[i + 1][2] - p if i + 1 < len(melody) else 99
            if l >= 0.9 or abs(nxt) > 2:
                bad.append(f'{int(b // 4) + 1}.{b % 4 + 1:g}:{"C C# D Eb E F F# G Ab A Bb B".split()[p % 12]}/{c[5]}')
        if i and abs(p - melody[i - 1][2]) > 12:
            bad.append(f'{int(b // 4) + 1}.{b % 4 + 1:g} leap')
    on = sum(1 for b, l, p, v in melody if p % 12 in at(ch, b)[3]) / max(1, len(melody))
    ps = [n[2] for n in melody]
    print(f'  {name}: {len(melody)} notes, range {min(ps)}-{max(ps)}, chord tones {on:.0%}', 'CHECK ' + ' '.join(bad) if bad else 'clean')


# ---------------------------------------------------------------- players
def play(notes, spb, patch, w=lambda b: b, hum=0.004, seed=1, mono=False, glide=0.0):
    """Synth notes into one buffer (folds later). patch: dict, or function(pitch, seconds, velocity, seed) -> audio"""
    r = np.random.default_rng(seed)
    end = max((w(b + l) for b, l, *_ in notes)) * spb + 6
    buf = np.zeros((int(end * SR), 2))
    last = None
    for i, (b, l, p, v) in enumerate(sorted(notes)):
        t = w(b) * spb
        g = max(0.03, w(b + l) * spb - t)
        j = 0 if b % 4 == 0 else abs(r.normal(0, hum))
        v2 = v * (1 + r.normal(0, 0.03))
        if callable(patch):
            x = patch(p, g, v2, i)
        else:
            k = dict(patch)
            k['vel'] = v2**1.2
            k['seed'] = i % 97 + 1
            k['cut'] = k.get('cut', 8000) * (0.55 + 0.55 * v2)
            if glide and last and abs(last[0] - t) < 0.06 and last[1] != p:
                k['gfrom'] = hz(last[1])
                k['gtime'] = glide
            x = synth(p, g, **k)
        last = (t + g, p)
        i0 = int((t + j) * SR)
        buf[i0 : i0 + len(x)] += x[: len(buf) - i0]
    return buf


def sf(notes, spb, prog, length, w=lambda b: b, hum=0.006, seed=1, **k):
    r = np.random.default_rng(seed)
    q = []
    for b, l, p, v in sorted(notes):
        t = w(b)
        q.append((t + (0 if b % 4 == 0 else abs(r.normal(0, hum)) / spb), max(0.05, w(b + l) - t), p, float(np.clip(v * (1 + r.normal(0, 0.05)), 0.05, 1))))
    return soundfont(q, spb, prog, length=length, **k)


def kit(hits, spb, n, gains, w=lambda b: b, hum=0.003, seed=3, pans={}):
    """hits: {'kick': [(beat, vel)]}. Small changes from hit to hit, as from a hand."""
    buf = np.zeros((n + 6 * SR, 2))
    r = np.random.default_rng(seed)
    for k, h in hits.items():
        if k not in gains:
            continue
        for i, (b, v) in enumerate(h):
            x = drum(k, i % 3)
            j = 0 if k.startswith('kick') or b % 1 == 0 else abs(r.normal(0, hum))
            at_ = w(b) * spb + j
            if k in ('rev', 'sweep'):
                at_ = w(b) * spb - len(x) / SR  # ends on its beat
            i0 = int(round(at_ * SR))
            g = db(gains[k]) * v**1.4 * (1 + r.normal(0, 0.04))
            p = pans.get(k, 0)
            x = x * g * np.array([np.cos((p + 1) * np.pi / 4), np.sin((p + 1) * np.pi / 4)]) * 2**0.5
            if i0 < 0:
                i0 += n
            buf[i0 : i0 + len(x)] += x[: len(buf) - i0]
    return buf


# ---------------------------------------------------------------- patches
LEAD = dict(
    saw=0.6,
    pulse=0.35,
    pw=0.32,
    uni=5,
    det=13,
    spread=0.5,
    a=0.004,
    d=0.5,
    s=0.75,
    r=0.14,
    cut=4200,
    key=0.5,
    fenv=1.1,
    fd=0.25,
    fs=0.35,
    res=0.12,
    vib=14,
    vibr=5.6,
    vibd=0.28,
    poles=2,
)
SOFT = dict(
    tri=0.9,
    sine=0.3,
    pulse=0.12,
    pw=0.25,
    uni=2,
    det=5,
    spread=0.3,
    a=0.012,
    d=0.5,
    s=0.8,
    r=0.16,
    cut=3400,
    key=0.5,
    fenv=0.5,
    vib=16,
    vibr=5.2,
    vibd=0.25,
    poles=2,
)
SQUARE = dict(pulse=0.7, pw=0.5, uni=2, det=6, spread=0.3, a=0.003, d=0.35, s=0.6, r=0.1, cut=4500, key=0.4, fenv=0.8, fd=0.2, fs=0.3, vib=10, vibd=0.25)
PLUCK = dict(
    saw=0.8,
    pulse=0.3,
    pw=0.3,
    uni=4,
    det=11,
    spread=0.8,
    a=0.002,
    d=0.28,
    s=0,
    r=0.14,
    cut=900,
    key=0.5,
    fenv=3.2,
    fa=0.001,
    fd=0.16,
    fs=0,
    fr=0.1,
    res=0.2,
    poles=4,
)
SAWPAD = dict(saw=1, uni=7, det=18, spread=1, a=0.12, d=1, s=0.85, r=0.45, cut=1500, key=0.3, fenv=0.8, fa=0.5, fd=1.5, fs=0.6, poles=2, hpf=160)
STAB = dict(saw=1, uni=9, det=22, spread=1, a=0.003, d=0.5, s=0.65, r=0.12, cut=2600, key=0.3, fenv=1.6, fd=0.22, fs=0.3, poles=2, hpf=180)
WARM = dict(saw=0.5, tri=0.6, uni=5, det=12, spread=0.9, a=0.25, d=1, s=0.9, r=0.7, cut=900, key=0.3, fenv=0.6, fa=0.6, fd=2, fs=0.7, poles=2, hpf=140)
BASS = dict(
    saw=0.7, sine=0.7, sqsub=0, uni=1, a=0.003, d=0.35, s=0.65, r=0.06, cut=420, key=0.3, fenv=2.2, fa=0.001, fd=0.13, fs=0.15, res=0.2, poles=4, drive=1.2
)
REESE = dict(
    saw=1, uni=4, det=16, spread=0.35, sub=0.0, a=0.003, d=0.6, s=0.8, r=0.06, cut=330, key=0.2, fenv=2.4, fd=0.22, fs=0.25, res=0.35, poles=4, drive=1.8
)
SUBB = dict(sine=1, tri=0.25, a=0.004, d=0.6, s=0.85, r=0.06, cut=500, poles=2)
ROUND = dict(tri=0.9, sine=0.6, saw=0.12, a=0.004, d=0.7, s=0.5, r=0.08, cut=700, key=0.3, fenv=1.4, fd=0.15, fs=0.2, poles=2)


def modal(parts, att=0.0008, hard=0.12, damp=None):
    """Struck bars and bells: (ratio, level, decay at C5) per partial, softer hits are darker."""

    def f(p, g, v, i):
        fr = hz(p)
        sc = (523 / fr) ** 0.35
        n = int(min(4.0, max(q for _, _, q in parts) * 5 * sc) * SR)
        t = np.arange(n) / SR
        x = np.zeros(n)
        for k, (m, a, q) in enumerate(parts):
            if fr * m < 17000:
                x += a * (0.5 + 0.5 * v) ** k * np.sin(2 * np.pi * fr * m * t + k) * np.exp(-t / (q * sc))
        x += hard * v * filt(np.random.default_rng(i).standard_normal(n), bp(2500, 9000)) * np.exp(-t / 0.0025)
        if damp:
            x *= np.where(t > g, np.exp(-(t - g) / damp), 1)
        x *= np.minimum(1, t / att) * np.minimum(1, (n / SR - t) / 0.05) * v**1.3
        pan = ((p * 7) % 12 - 5.5) / 18
        return np.stack([x * np.cos((pan + 1) * np.pi / 4), x * np.sin((pan + 1) * np.pi / 4)], 1)

    return f


GLOCK = modal([(1, 1, 0.42), (2.76, 0.42, 0.2), (5.4, 0.2, 0.09), (8.93, 0.08, 0.04)])
MUSICBOX = modal([(1, 1, 0.35), (2.01, 0.25, 0.3), (3.02, 0.12, 0.15), (6.1, 0.12, 0.05)], hard=0.05)
MARIMBA = modal([(1, 1, 0.16), (3.93, 0.28, 0.05), (9.6, 0.08, 0.02)], hard=0.06)
VIBES = modal([(1, 1, 0.9), (3.98, 0.22, 0.3), (9.9, 0.05, 0.08)], hard=0.03, damp=0.25)


def epiano(p, g, v, i):
    """Two FM pairs: warm body and a short tine."""
    fr = hz(p)
    d = min(3.2, 1.5 * (262 / fr) ** 0.4)
    n = int((g + 0.35) * SR)
    t = np.arange(n) / SR
    body = np.sin(2 * np.pi * fr * t + (0.35 + 1.5 * v**2) * np.exp(-t / (d * 0.35)) * np.sin(2 * np.pi * fr * t)) * np.exp(-t / d)
    tine = np.sin(2 * np.pi * fr * t + 0.9 * v * np.exp(-t / 0.12) * np.sin(2 * np.pi * fr * (14 if fr < 500 else 7) * t)) * np.exp(-t / (d * 0.5))
    x = (0.75 * body + 0.3 * tine) * v**1.2 * np.minimum(1, t / 0.0015) * np.where(t > g, np.exp(-(t - g) / 0.06), 1) * np.minimum(1, (n / SR - t) / 0.02)
    tr = 0.18 * np.sin(2 * np.pi * 4.6 * t)
    return np.stack([x * (1 + tr), x * (1 - tr)], 1)


VOW = dict(
    E=(720, 1950, 2900, 3950, 4950),
    a=(860, 1350, 2850, 3950, 4950),
    o=(520, 930, 2750, 3800, 4900),
    u=(390, 850, 2700, 3800, 4900),
    i=(330, 2600, 3300, 4100, 5000),
    e=(600, 2150, 2950, 4000, 4950),
    l=(380, 1250, 2900, 3700, 4800),
    n=(300, 1150, 2300, 3700, 4800),
    y=(300, 2400, 3200, 4000, 4950),
)


def sing(notes, spb, text, n, w=lambda b: b, voices=4, seed=1, spread=0.7, scale=1.0, breath=0.05, vib=0.28, port=0.045):
    """A small vocal group on syllables such as 'la', 'na', 'yu', 'a' (consonant + vowel, one per note, repeating)."""
    out = np.zeros((n + 3 * SR, 2))
    r = np.random.default_rng(seed)
    sy = text.split()
    N = len(out)
    notes = sorted(notes)
    for vce in range(voices):
        f0 = np.full(N, 300.0)
        amp = np.zeros(N)
        F = [np.full(N, float(VOW['a'][k])) for k in range(5)]
        late = r.normal(0, 0.009)
        cents = r.normal(0, 7)
        sz = scale * (1 + r.normal(0, 0.03))
        prev = None
        on = [int(max(0, w(b) * spb + late + abs(r.normal(0, 0.006))) * SR) for b, l, p, v in notes] + [N * 2]
        for i, (b, l, p, v) in enumerate(notes):
            a = on[i]
            e = int((w(b + l) * spb + late) * SR)
            into = on[i + 1] - e < 0.09 * SR  # the next syllable follows: keep the voice on
            if into:
                e = on[i + 1]
            e = min(e, N - 4000)
            m = e - a
            if m < 200:
                continue
            t = np.arange(m) / SR
            s = sy[i % len(sy)]
            con, vow = (s[0], s[1]) if len(s) > 1 else ('', s[0])
            fr = hz(p + cents / 100)
            tied = prev and a - prev[1] < 60
            low = 0.38 if con else 0.8
            st = prev[0] if tied else fr * 2 ** (-0.7 / 12)
            sem = 12 * np.log2(st / fr) * np.exp(-t / (port if tied else 0.03))
            vb = vib * np.clip((t - 0.22) / 0.25, 0, 1) * np.sin(2 * np.pi * (5.4 + 0.15 * vce) * t + vce)
            f0[a:e] = fr * 2 ** ((sem + vb + 0.04 * np.sin(2 * np.pi * 1.3 * t + vce)) / 12)
            f0[e : e + 3000] = fr
            A = (
                v
                * np.clip((low if tied else 0) + t / (0.055 if con else 0.035), 0, 1)
                * np.clip((low if into else 0) + (m / SR - t) / 0.05, 0, 1)
                * (0.88 + 0.12 * np.sin(np.pi * t * SR / m))
            )
            x = np.clip((t - 0.015) / 0.05, 0, 1) if con else np.ones(m)
            x = x * x * (3 - 2 * x)
            for k in range(5):
                c = VOW[con][k] if con else VOW[vow][k]
                F[k][a:e] = (c + (VOW[vow][k] - c) * x) * sz
            F[0][a:e] = np.maximum(F[0][a:e], f0[a:e] * 1.03)
            amp[a:e] = A
            prev = (fr, e)
        F = [np.maximum(uniform_filter1d(f, int(0.03 * SR)), 200) for f in F]
        amp = uniform_filter1d(amp, int(0.006 * SR))
        B = (85, 100, 130, 180, 240)
        x = voice(f0, amp, breath, F, B, seed=vce + seed * 13, tilt=9000)
        x = filt(x, hp(180), shelf(2300, 7), lp(13000, 1))
        pn = spread * (2 * vce / max(1, voices - 1) - 1) if voices > 1 else 0
        out += np.stack([x * np.cos((pn + 1) * np.pi / 4), x * np.sin((pn + 1) * np.pi / 4)], 1)
    return comp(out / np.abs(out).max(), -20, 3, 0.005, 0.12)


def shout(n, spb, beats, w=lambda b: b, syl='hey', voices=9, seed=4, base=310):
    """The crowd's call on given (beat, velocity): many voices, one falling syllable."""
    out = np.zeros((n + 3 * SR, 2))
    r = np.random.default_rng(seed)
    L = int(0.34 * SR)
    t = np.arange(L) / SR
    one = np.zeros((L + 2000, 2))
    tgt = {'hey': ('E', 'i'), 'ho': ('o', 'u'), 'yeah': ('y', 'a')}[syl]
    for k in range(voices):
        f = base * 2 ** (r.normal(0, 3) / 12)
        f0 = f * 2 ** ((2.5 * np.exp(-(((t - 0.08) / 0.09) ** 2)) - 3.5 * t / 0.34) / 12)
        x = np.clip(t / 0.26, 0, 1) ** 1.5
        sz = 1 + r.normal(0, 0.05)
        F = [(VOW[tgt[0]][j] + (VOW[tgt[1]][j] - VOW[tgt[0]][j]) * x * 0.7) * sz for j in range(5)]
        F[0] = np.maximum(F[0], f0)
        A = np.minimum(1, t / 0.02) * np.exp(-np.clip(t - 0.14, 0, 1) / 0.06) * np.minimum(1, (L / SR - t) / 0.03)
        br = 0.08 + 0.9 * np.exp(-t / 0.02)
        y = voice(f0, A, br, F, (120, 140, 180, 250, 320), seed=k + 9 * seed, tilt=12000)
        y = filt(y, hp(260), shelf(2300, 5))
        pn = 1.6 * k / voices - 0.8
        o = int(r.random() * 0.022 * SR)
        one[o : o + L] += np.stack([y * np.cos((pn + 1) * np.pi / 4), y * np.sin((pn + 1) * np.pi / 4)], 1)
    one /= np.abs(one).max()
    for b, v in beats:
        i = int(w(b) * spb * SR)
        out[i : i + len(one)] += one * v
    return out


# how late the samples of each programme speak (measured: between the first sound and half loudness), s
LAG = {
    24: 0.006,
    32: 0.012,
    33: 0.015,
    40: 0.06,
    44: 0.06,
    45: 0.022,
    48: 0.055,
    49: 0.12,
    56: 0.011,
    57: 0.035,
    60: 0.04,
    61: 0.02,
    65: 0.017,
    66: 0.017,
    70: 0.015,
    71: 0.02,
    73: 0.04,
}


class Song:
    """One looping piece: players on top of the circular mixer."""

    def __init__(s, name, bpm, bars, swing=0.5, grid=0.5, rev=(1.6, 0.018, 1.0, 1.0), kicks=(), beats=4):
        s.name, s.bpm, s.spb, s.bars = name, bpm, 60 / bpm, bars
        s.w = warp(swing, grid)
        s.m = Mix(bpm, bars * beats, rev, [s.w(b) for b, v in kicks])
        s.n = s.m.n
        s.len = s.n / SR

    def synth(s, name, notes, patch, level, seed=1, glide=0.0, hum=0.004, **k):
        s.m.add(name, play(notes, s.spb, patch, s.w, hum, seed, glide=glide), level, **k)

    def sf(s, name, notes, prog, level, seed=1, hum=0.006, bank=0, expr=None, vib=0, scoop=(), drum=False, **k):
        s.m.add(name, sf(notes, s.spb, prog, s.len, s.w, hum, seed, bank=bank, expr=expr, vib=vib, scoop=scoop, drum=drum), level, early=LAG.get(prog, 0), **k)

    def kit(s, name, hits, gains, level, pans={}, seed=3, hum=0.003, **k):
        s.m.add(name, kit(hits, s.spb, s.n, gains, s.w, hum, seed, pans), level, **k)

    def sing(s, name, notes, text, level, **k):
        q = {x: k.pop(x) for x in ('voices', 'seed', 'spread', 'scale', 'breath', 'vib', 'port') if x in k}
        s.m.add(name, sing(notes, s.spb, text, s.n, s.w, **q), level, early=0.025, **k)

    def shout(s, name, hits, level, syl='hey', voices=9, seed=4, base=310, **k):
        s.m.add(name, shout(s.n, s.spb, hits, s.w, syl, voices, seed, base), level, **k)

    def done(s, **k):
        return s.m.master(**k), s
