"""All effects, mono. Each function returns audio; TABLE gives its loudness (the ear's: loudest 125 ms, K-weighted, both speakers)."""
import sys
from concurrent.futures import ProcessPoolExecutor
from score import *


def T(d):
    return np.arange(int(d * SR)) / SR


def noise(d, s=1):
    return np.random.default_rng(s).standard_normal(int(d * SR))


def fade(x, a=0.001, b=0.02):
    t = np.arange(len(x)) / SR
    g = np.minimum(1, (t + 1 / SR) / a) * np.clip((len(x) / SR - t) / b, 0, 1)
    return x * g


def put(buf, x, sec, g=1.0):
    i = int(sec * SR)
    buf[i : i + len(x)] += x[: max(0, len(buf) - i)] * g
    return buf


def mono(x):
    return x.mean(1) if x.ndim == 2 else x


def room(x, rt=0.8, wet=0.2, size=0.6, seed=9):
    h = ir(rt, 0.006, size, 1.0, seed)[:, 0]
    y = fftconvolve(filt(x, hp(250)), h)[: len(x)]
    return x + wet * y


def glide(f, d):
    return 2 * np.pi * np.cumsum(np.broadcast_to(f, (int(d * SR),))) / SR


def ear(x):
    y = sosfilt(_K, np.concatenate([np.zeros(SR // 10), x, np.zeros(SR // 8)])) ** 2
    c = np.cumsum(np.concatenate([[0], y]))
    w = SR // 8
    return -0.691 + 10 * np.log10(2 * (c[w:] - c[:-w]).max() / w + 1e-12)


from engine import _K


# ---- buttons: a water-drop blip, no hiss and nothing above 4 kHz to tire the ear
def blip(f1, f2, d, dec, tick=0.05, body=0.25):
    t = T(d)
    f = f1 + (f2 - f1) * (1 - np.exp(-t / 0.011))
    x = np.sin(glide(f, d)) * np.exp(-t / dec) + body * np.sin(glide(f * 0.5, d)) * np.exp(-t / (dec * 0.8))
    x += tick * filt(noise(d, 2), bp(1500, 3800)) * np.exp(-t / 0.0018)
    return fade(x * (1 - np.exp(-t / 0.0012)), 0.0005, 0.012)


def btn_1():
    return blip(560, 830, 0.072, 0.0135, 0.1)


def btn_2():
    x = np.zeros(int(0.13 * SR))
    put(x, blip(640, 900, 0.07, 0.013), 0, 0.75)
    put(x, blip(860, 1240, 0.07, 0.015), 0.052, 0.8)
    return x


def btn_3():
    t = T(0.095)
    x = (np.sin(glide(430 + 90 * np.exp(-t / 0.006), 0.095)) + 0.35 * np.sin(glide(1130, 0.095)) * np.exp(-t / 0.008)) * np.exp(-t / 0.017)
    return fade(x * (1 - np.exp(-t / 0.0009)) + 0.06 * filt(noise(0.095, 5), bp(1200, 4000)) * np.exp(-t / 0.003), 0.0005, 0.015)


# ---- money
def ping(d, parts, hard=0.2, seed=1):
    t = T(d)
    x = sum(a * np.sin(2 * np.pi * f * t + i) * np.exp(-t / q) for i, (f, a, q) in enumerate(parts))
    return fade(x * (1 - np.exp(-t / 0.0004)) + hard * filt(noise(d, seed), bp(3000, 11000)) * np.exp(-t / 0.002), 0.0003, 0.04)


def acoin(k=1.0, q=1.0):
    return ping(
        0.5 * q, [(3150 * k, 1, 0.10 * q), (3182 * k, 0.6, 0.12 * q), (5480 * k, 0.7, 0.07 * q), (8260 * k, 0.4, 0.045 * q), (11400 * k, 0.2, 0.03 * q)], 0.25
    )


def coin():
    x = np.zeros(int(0.55 * SR))
    put(x, acoin(0.94, 0.5), 0, 0.55)
    put(x, acoin(1.06, 1.05), 0.062, 1)
    return fade(room(x, 0.4, 0.06), 0.0003, 0.08)


def Chaching():
    d = 0.82
    x = np.zeros(int(d * SR))
    t = T(0.1)
    lever = filt(noise(0.1, 3), bp(900, 5200, 1)) * (np.exp(-t / 0.009) + 0.7 * np.exp(-np.abs(t - 0.034) / 0.006)) + 0.6 * np.sin(
        2 * np.pi * 210 * t
    ) * np.exp(-t / 0.018)
    put(x, fade(lever, 0.0005, 0.02), 0, 0.55)
    bell = ping(0.72, [(2093, 1, 0.2), (2101, 0.6, 0.22), (4240, 0.5, 0.13), (5870, 0.45, 0.1), (8720, 0.25, 0.06)], 0.3, 4)
    put(x, bell, 0.082, 0.9)
    r = np.random.default_rng(6)
    for i in range(7):
        put(x, acoin(r.uniform(0.85, 1.35), 0.45), 0.11 + 0.05 * i + r.random() * 0.02, 0.28 * 0.86**i)
    return fade(room(x, 0.5, 0.07), 0.0004, 0.12)


# ---- voices
def crowd(d, n, f0lo, f0hi, syl, seed, rise=3, late=0.12, dec=0.25, breath=0.25):
    """Many throats, each with its own size, pitch, timing and effort."""
    r = np.random.default_rng(seed)
    out = np.zeros(int((d + 0.25) * SR))
    for k in range(n):
        L = d * r.uniform(0.75, 1.05)
        t = T(L)
        f = np.exp(r.uniform(np.log(f0lo), np.log(f0hi)))
        u = t / L
        f0 = f * 2 ** (
            (rise * np.sin(np.pi * np.clip(u * 1.25, 0, 1) ** 0.7) - 4 * np.clip(u - 0.6, 0, 1) + r.normal(0, 0.25) * np.sin(2 * np.pi * r.uniform(3, 7) * t))
            / 12
        )
        size = (1.0 if f > 210 else 0.86) * r.normal(1, 0.05)
        pos = np.clip(u / 0.24 + 0.15, 0, 1)
        seq = [VOW[c] for c in syl]
        m = len(seq) - 1
        F = [np.interp(pos * m, range(m + 1), [s[j] for s in seq]) * size for j in range(5)]
        F[0] = np.maximum(F[0], f0 * 1.02)
        A = np.clip(t / 0.03, 0, 1) * (1 + 0.9 * np.exp(-t / 0.07)) * np.exp(-np.clip(u - 0.55, 0, 1) / dec) * np.clip((L - t) / 0.08, 0, 1)
        y = voice(f0, A, breath * r.uniform(0.4, 2), F, (110, 130, 170, 260, 340), seed=k + seed * 101, tilt=r.uniform(6000, 14000))
        y = np.tanh(2.2 * y / (np.abs(y).max() + 1e-9))
        put(out, y, abs(r.normal(0, late)) * 0.42, r.uniform(0.4, 1))
    return filt(out, hp(260), peak(1700, 3, 0.7), shelf(2400, 3)) / n**0.5


def yeah():
    d = 1.15
    x = np.zeros(int(d * SR))
    put(x, crowd(0.92, 46, 230, 430, 'yea', 3), 0, 1)
    put(x, crowd(0.95, 22, 115, 200, 'yea', 4), 0, 0.8)
    r = np.random.default_rng(8)
    cl = np.zeros(len(x))
    for i in range(70):
        put(cl, mono(drum('clap_tight', i % 9)) * 0.5, 0.12 + 0.85 * r.random() ** 0.9, r.uniform(0.1, 0.4))
    t = T(0.42)
    w = np.sin(glide(1750 + 900 * np.sin(np.pi * t / 0.42) ** 1.2, 0.42)) * np.sin(np.pi * t / 0.42) ** 0.8 + 0.1 * filt(noise(0.42, 9), bp(1500, 4000))
    put(x, w, 0.4, 0.09)
    e = np.clip((d - T(d)) / 0.38, 0, 1)
    x = x / np.abs(x).max() + 0.22 * cl / np.abs(cl).max()
    return fade(room(x, 1.0, 0.16, 1.0) * e[: len(x)], 0.004, 0.05)


def Cat():
    d = 0.78
    t = T(d)
    u = t / d
    f0 = np.interp(u, [0, 0.12, 0.35, 0.6, 0.85, 1], [470, 590, 720, 690, 540, 430]) * (1 + 0.012 * np.sin(2 * np.pi * 7.5 * t) * np.clip(u * 3 - 0.6, 0, 1))
    F1 = np.interp(u, [0, 0.1, 0.3, 0.55, 0.85, 1], [560, 680, 1050, 1350, 900, 620])
    F2 = np.interp(u, [0, 0.1, 0.28, 0.55, 0.85, 1], [2100, 3000, 3100, 2150, 1500, 1250])
    F3 = np.interp(u, [0, 0.3, 0.6, 1], [3900, 4300, 4000, 3500])
    A = np.interp(u, [0, 0.04, 0.12, 0.35, 0.6, 0.85, 1], [0, 0.22, 0.6, 1, 0.85, 0.35, 0])
    x = voice(
        f0,
        A,
        0.07 + 0.1 * u,
        [F1, F2, F3, np.full(len(t), 5600.0), np.full(len(t), 7400.0), np.full(len(t), 9300.0), np.full(len(t), 11300.0)],
        [130, 190, 260, 380, 500, 600, 700],
        seed=5,
        tilt=5500,
    )
    hum = np.sin(glide(f0, d)) * np.exp(-u / 0.09) * 0.12 * np.abs(x).max()
    return fade(room(filt(x + hum, hp(300), shelf(3200, 5)), 0.35, 0.05), 0.012, 0.05)


def Woop():
    d = 0.46
    t = T(d)
    u = np.clip(t / 0.33, 0, 1)
    f = 270 * 2 ** (2.05 * u**1.6) * (1 + 0.02 * np.sin(2 * np.pi * 13 * t) * u)
    A = np.clip(t / 0.018, 0, 1) * np.interp(t, [0, 0.3, 0.345, 0.375, 0.46], [0.75, 1, 0.9, 0, 0])
    x = np.sin(glide(f, d)) + 0.32 * np.sin(2 * glide(f, d)) + 0.12 * np.sin(3 * glide(f, d))
    x = x * A
    put(x, blip(900, 1500, 0.09, 0.02, 0.2), 0.352, 0.75)
    return fade(room(x, 0.5, 0.1), 0.003, 0.05)


def bird():
    """Three calls of a small gold bird: quick falling whistles, then a trill."""
    d = 1.05
    x = np.zeros(int(d * SR))

    def chirp(at_, L, f, g=1.0, trill=0):
        t = T(L)
        u = t / L
        fr = np.interp(u, [0, 0.15, 0.5, 1], f) * (1 + (trill and 0.05 * np.sin(2 * np.pi * trill * t)))
        a = np.sin(np.pi * np.clip(u, 0, 1) ** 0.7) ** 1.1 * (1 if not trill else 0.65 + 0.35 * np.sin(2 * np.pi * trill * t + 1))
        ph = glide(fr, L)
        put(x, (np.sin(ph) + 0.12 * np.sin(2 * ph)) * a, at_, g)

    chirp(0, 0.095, (2900, 4350, 3700, 2750))
    chirp(0.135, 0.095, (3100, 4600, 3900, 2950), 0.95)
    chirp(0.29, 0.07, (3600, 4000, 4700, 5200), 0.6)
    chirp(0.4, 0.4, (4200, 4050, 3700, 3150), 0.9, 27)
    return fade(room(x, 1.1, 0.14, 1.2), 0.002, 0.12)


# ---- things
def door_bell():
    d = 1.75
    x = np.zeros(int(d * SR))
    for at_, f, g in ((0, 659.3, 1), (0.42, 523.3, 1)):
        put(x, ping(d - at_, [(f, 1, 0.42), (f * 2.003, 0.3, 0.3), (f * 3.01, 0.34, 0.2), (f * 5.4, 0.12, 0.07), (f * 0.5, 0.12, 0.3)], 0.05), at_, g)
    return fade(room(x, 1.0, 0.12), 0.001, 0.35)


def heartbeat():
    """Two thumps. Their overtones and a soft knock carry them through small speakers."""
    x = np.zeros(int(0.55 * SR))
    t = T(0.24)
    for at_, f, g in ((0, 58, 1), (0.2, 70, 0.75)):
        thump = np.sin(glide(f + 90 * np.exp(-t / 0.022), 0.24)) * np.exp(-t / 0.055)
        knock = np.sin(glide(5 * f + 120 * np.exp(-t / 0.01), 0.24)) * np.exp(-t / 0.035)
        put(x, fade(np.tanh(2.6 * thump) + 0.45 * knock, 0.004, 0.05), at_, g)
    return fade(x, 0.001, 0.05)


def eatting():
    """Four good bites: a crisp crack, crumbling grains, soft chewing. Then a gulp, before the game ends the meal after 2.5 seconds."""
    d = 2.5
    x = np.zeros(int(d * SR))
    r = np.random.default_rng(12)
    for b, at_ in enumerate((0.0, 0.56, 1.12, 1.68)):
        crisp = 1 - 0.13 * b
        for i in range(46):
            s = abs(r.normal(0, 0.05)) if i < 26 else r.uniform(0.05, 0.19)
            L = r.uniform(0.003, 0.012)
            f = r.uniform(900, 2600 + 3800 * crisp)
            g = filt(noise(L * 5, 1000 * b + i), bp(f * 0.7, min(f * 1.5, 15000), 1)) * np.exp(-T(L * 5) / L)
            put(x, g, at_ + s, r.uniform(0.15, 0.8) * (1 if i < 26 else 0.8 * crisp))
        t = T(0.11)
        put(x, np.sin(glide(150 - 50 * t / 0.11, 0.11)) * np.sin(np.pi * t / 0.11) ** 2, at_ + 0.005, 0.5)
        for k in (0.25, 0.4):
            t = T(0.1)
            y = svf(noise(0.1, 50 + b), 500 + 900 * np.sin(np.pi * t / 0.1), 2.5, 'band') * np.sin(np.pi * t / 0.1) ** 1.5
            put(x, y / np.abs(y).max(), at_ + k, 0.42)
    t = T(0.2)
    g = np.sin(glide(np.interp(t, [0, 0.07, 0.1, 0.2], [330, 150, 210, 480]), 0.2)) * np.interp(t, [0, 0.02, 0.08, 0.1, 0.14, 0.2], [0, 1, 0.5, 0.35, 0.8, 0])
    put(x, g, 2.26, 0.4)  # gulp
    return fade(filt(x, hp(90), lp(9000, 1)), 0.0005, 0.05)


def shoot():
    """String snap, flying hiss, hit: reads as an arrow and as a toy starting shot."""
    d = 0.62
    x = np.zeros(int(d * SR))
    t = T(0.16)
    put(
        x,
        filt(noise(0.16, 3), hp(500)) * (np.exp(-t / 0.0045) + 0.22 * np.exp(-t / 0.03))
        + 0.9 * np.sin(glide(190 * np.exp(-t / 0.09) + 60, 0.16)) * np.exp(-t / 0.03),
        0,
        0.8,
    )
    t = T(0.3)
    put(x, svf(noise(0.3, 4), 3800 * np.exp(-t / 0.2) + 700, 1.8, 'band') * np.sin(np.pi * np.clip(t / 0.3, 0, 1) ** 0.5) ** 1.3, 0.02, 0.38)
    t = T(0.22)
    put(
        x,
        np.sin(glide(130 + 120 * np.exp(-t / 0.012), 0.22)) * np.exp(-t / 0.045)
        + 0.5 * filt(noise(0.22, 5), bp(400, 3000)) * np.exp(-t / 0.009)
        + 0.25 * np.sin(2 * np.pi * 410 * t) * np.exp(-t / 0.05),
        0.27,
        0.7,
    )
    return fade(room(x, 0.45, 0.09), 0.0004, 0.08)


def notifi():
    x = np.zeros(int(0.62 * SR))
    for at_, p, v in ((0, 77, 0.75), (0.115, 72, 0.8)):
        put(x, mono(MUSICBOX(p, 0.4, v, 1)), at_, 1)
        put(x, mono(MARIMBA(p - 12, 0.4, v, 1)), at_, 0.5)
    return fade(room(filt(x, lp(5000, 1)), 0.6, 0.07), 0.001, 0.15)


def shepard(scale, order, step, base, q, seed):
    """An endlessly rising bell: every tone sounds in five octaves under a fixed hill of loudness, so the climb never leaves its place
    and the loop's end is its start. The swell sinks at the ends, so one pass alone also closes softly."""
    n = int(round(len(order) * step * SR))
    x = np.zeros(n)
    for i, deg in enumerate(order):
        semi = 12 * (deg // len(scale)) + scale[deg % len(scale)]
        L = q * 7
        t = T(L)
        y = np.zeros(len(t))
        for o in range(-4, 5):
            f = base * 2 ** ((semi % 12) / 12 + o)
            if 300 < f < 9000:
                g = np.exp(-0.5 * (np.log2(f / 1250) / 0.8) ** 2)
                y += g * (
                    np.sin(2 * np.pi * f * t) * np.exp(-t / (q * (1250 / f) ** 0.3))
                    + 0.22 * np.sin(2 * np.pi * f * 2.76 * t) * np.exp(-t / (q * 0.35)) * (f * 2.76 < 12000)
                )
        y = fade(y * (1 - np.exp(-t / 0.0006)), 0.0005, 0.05)
        v = 0.42 + 0.58 * np.sin(np.pi * (i + 0.6) / (len(order) + 0.2)) ** 0.7
        v *= 1 if i % 2 == 0 else 0.8
        j, k = int(i * step * SR), 0
        while k < len(y):
            m = min(n - j, len(y) - k)
            x[j : j + m] += y[k : k + m] * v
            k += m
            j = 0
    return x


def Increase_bell_1():
    return shepard((0, 2, 4, 7, 9), [0, 1, 2, 1, 2, 3, 2, 3, 4, 3, 4, 5, 4, 5, 6, 5, 6, 7, 6, 7, 8, 7, 8, 9], 0.125, 523.25, 0.085, 1)


def Increase_bell_2():
    return shepard((0, 4, 7, 11), [0, 1, 2, 3, 2, 3, 4, 5, 4, 5, 6, 7, 6, 7, 8, 9], 0.15, 587.33, 0.13, 2)


# ---- jingles: the songs' own band, cut to length
def close(S, sec, tail=0.35, target=-16, **k):
    x = np.roll(mono(S.m.master(match=False, target=target, **k)), int(0.025 * SR))[: int(sec * SR)]
    return fade(x, 0.0005, tail)


def levelup():
    S = Song('levelup', 150, 4, rev=(0.9, 0.01, 0.7, 1.2))
    up = mel('D5:1 F#5:1 A5:1 B5:1 D6:1 F#6:1 A6:4 -:6 | -:16 | -:16 | -:16', 0, 0.25, 0.85)
    ch = [(0.0, 0.5, 74), (0.5, 0.5, 78), (1.0, 0.5, 81), (1.5, 1.2, 83)]
    S.synth('run', up, GLOCK, -20, rev=-14)
    S.synth('sq', up, dict(SQUARE, pw=0.3, s=0.3, d=0.15), -21, rev=-16)
    S.synth('chord', [(1.5, 1.1, p, 0.8) for p in (62, 66, 69, 74, 76)], dict(STAB, r=0.4), -23, rev=-12)
    S.kit('fx', {'triangle': [(1.5, 0.8)], 'shaker': [(0, 0.8), (0.5, 0.8), (1, 1)]}, {'triangle': -6, 'shaker': -4}, -30, rev=-14)
    return close(S, 1.35, 0.4)


def success():
    S = Song('success', 140, 4, rev=(1.2, 0.012, 0.8, 1.0))
    c = [(0, 0.3, (57, 62, 65, 69)), (0.5, 0.3, (58, 62, 65, 70)), (1, 0.3, (60, 64, 67, 72)), (1.5, 1.5, (60, 65, 69, 72, 77))]
    ns = [(b, l, p, 0.95) for b, l, ps in c for p in ps]
    top = [(0, 0.4, 77, 0.8), (0.5, 0.4, 79, 0.85), (1, 0.4, 76, 0.9), (1.5, 1.4, 81, 1)]
    run = [(1.5 + 0.125 * i, 0.2, p, 0.8) for i, p in enumerate((77, 81, 84, 89, 93))]
    S.sf('brass', ns, 61, -19, rev=-13, eq=[hp(180)])
    S.synth('lead', top, LEAD, -21, rev=-14)
    S.synth('bell', run + top, GLOCK, -24, rev=-12)
    S.synth('bass', [(b, l, p, 0.9) for b, l, p in ((0, 0.3, 38), (0.5, 0.3, 34), (1, 0.3, 36), (1.5, 1.2, 41))], BASS, -22)
    S.kit(
        'dr',
        {'snare': [(0, 0.6), (0.5, 0.7), (1, 0.8), (1.25, 0.6), (1.5, 1)], 'kick': [(0, 0.8), (1.5, 1)], 'crash': [(1.5, 0.9)]},
        {'snare': -3, 'kick': 0, 'crash': -5},
        -23,
        rev=-14,
    )
    return close(S, 1.75, 0.5)


def fail():
    """Two sinking sighs of a muted trumpet over a bassoon, then a soft bump."""
    S = Song('fail', 120, 4, rev=(0.9, 0.012, 0.7, 0.8))
    n = [(0, 0.42, 67, 0.85), (0.55, 0.42, 66, 0.8), (1.1, 1.35, 63, 0.85)]
    fall = dict(
        saw=0.7,
        pulse=0.4,
        pw=0.22,
        uni=1,
        a=0.02,
        d=0.6,
        s=0.8,
        r=0.12,
        cut=900,
        key=0.2,
        fenv=1.5,
        fa=0.09,
        fd=0.3,
        fs=0.3,
        res=0.45,
        vib=45,
        vibr=6.2,
        vibd=0.16,
        hpf=260,
        penv=0.8,
        penvd=0.12,
    )
    S.synth('wah', n, fall, -20, rev=-14)
    S.sf('bassoon', [(b, l, p - 24, v) for b, l, p, v in n], 70, -23, rev=-16)
    S.sf('pizz', [(0, 0.3, 55, 0.8), (0.55, 0.3, 54, 0.8), (1.1, 0.5, 51, 0.9), (1.1, 0.5, 39, 0.9), (2.5, 0.4, 39, 0.8)], 45, -23, rev=-14)
    S.kit('bump', {'kick_soft': [(2.5, 1)], 'block_l': [(2.5, 0.4)]}, {'kick_soft': 0, 'block_l': -8}, -27, rev=-15)
    return close(S, 1.7, 0.3)


def ceremony(S, mel_, ch, low, lv=0):
    S.sf('tpt', mel_ + harmony(mel_, ch, 'D'), 56, -19.5 + lv, rev=-12, eq=[hp(200)])
    S.sf('section', mel_, 61, -22 + lv, rev=-12, eq=[hp(200)])
    S.sf('horns', [(b, l, p - 12, v) for b, l, p, v in harmony(mel_, ch, 'D')], 60, -23 + lv, rev=-11)
    S.sf('low', low, 57, -23.5 + lv, rev=-13)


def award():
    """Ceremony music in B flat, which loops under the hosts' talk: the brass calls once, then strings and horns stroll on."""
    S = Song('award', 108, 8, rev=(2.0, 0.02, 1.3, 1.0))
    ch = prog('Bb | Eb F | Gm | Eb | Cm | F | Bb Gm | Eb F')
    m = mel(
        '''Bb4:2 F4:1 Bb4:1 D5:2 Bb4:1 D5:1 | G5:3 Eb5:1 F5:4 | D5:3 C5:1 Bb4:4 | G4:3 Bb4:1 Eb5:4 | Eb5:3 D5:1 C5:4 | A4:2 C5:2 F5:4 |
               D5:3 C5:1 Bb4:4 | G4:2 Bb4:2 A4:2 C5:2''',
        0,
        0.5,
        0.7,
        art=0.92,
    )
    lint('award', m, ch)
    call, stroll = cut(m, 0, 8), cut(m, 8, 32)
    S.sf('tpt', call + harmony(call, ch, 'D'), 56, -24, rev=-10, eq=[hp(200), lp(5000)])
    S.sf('horns', oct_(call, -12) + stroll, 60, -24, rev=-10, eq=[hp(150)])
    S.sf('strings', pad(ch, 55, 77, 4, 0.6), 48, -24, rev=-10, eq=[hp(200)])
    S.sf('harp', arp(ch, '0 1 2 3 4 3 2 1', 2, 6, step=0.5, lo=58, hi=80, vel=0.55), 46, -28, rev=-10)
    S.sf('low', bassline(ch, 'R-------5-------', 0, 8, lo=40), 42, -26, rev=-13)
    S.sf('timp', [(0, 1, 46, 0.7), (2, 0.5, 46, 0.5), (2.5, 0.5, 46, 0.5), (4, 1, 39, 0.6), (6, 1, 41, 0.6)], 47, -27, rev=-12)
    S.kit('dr', drums({'snare_soft': 'o...o.o.o...o.oo'}, 0, 8), {'snare_soft': -9}, -33, rev=-13)
    return mono(S.m.master(match=False, arc=[(0, 0), (8, -3)]))


def award_drum():
    """Snare and kettledrum roll that swells for six seconds, dips, rushes and ends in one hit."""
    d = 7.0
    hit = 5.85
    x = np.zeros(int(d * SR))
    r = np.random.default_rng(21)
    t = 0.0
    i = 0
    while t < hit - 0.05:
        u = t / hit
        g = 0.36 + 0.56 * u**1.4 + 0.05 * np.sin(2 * np.pi * 1.1 * t)
        g = g if u < 0.8 else g * (0.72 + 1.4 * (u - 0.8))
        s = mono(drum('snare', i % 24))
        v = g * r.uniform(0.85, 1.1) * (1 if i % 2 else 0.92)
        put(x, s, t, 0.8 * v)
        put(x, mono(drum('snare_soft', i % 24)), t, 0.2 * v)
        t += 0.047 - 0.007 * u + r.normal(0, 0.0012)
        i += 1
    tp = mono(soundfont([(0.085 * k, 0.3, 38, 0.4 + 0.45 * (k * 0.085 / hit) ** 1.4) for k in range(int((hit - 0.06) / 0.085))], 1.0, 47, length=d))
    put(x, tp / np.abs(tp).max(), 0, 0.5)
    for n_, g in (('crash', 0.9), ('boom', 1.0), ('kick', 1.0), ('snare_big', 0.7)):
        put(x, mono(drum(n_, 1)), hit, g * 0.46)
    b = mono(soundfont([(0, 0.5, p, 1.0) for p in (46, 53, 58, 62, 65, 70)], 1.0, 61, length=1.2))
    put(x, b / np.abs(b).max(), hit, 0.4)
    return fade(room(x, 1.5, 0.13, 1.2), 0.002, 0.5)


def award_3():
    """The winner's music: the title song's hook as a procession. Played a tenth faster, like all music after the title, it ends with the speeches."""
    S = Song('award_3', 105, 16, rev=(2.1, 0.022, 1.3, 1.0))
    ch = prog('G | A | F#m7 | Bm7 | Em7 | A7 | D | D7 | G | A | Bb C | D | D | D | D | D')
    m = mel(
        '''D5:2 B4:1 D5:2 G5:2 F#5:1 | ^:1 E5:2 C#5:1 E5:3 A4:1 | C#5:2 A4:1 C#5:2 F#5:2 E5:1 | ^:1 D5:2 B4:1 D5:3 D5:1 | E5:2 D5:1 E5:2 G5:2 A5:1 | ^:1 G5:2 E5:1 G5:2 F#5:1 E5:1 |
               F#5:3 E5:1 D5:4 | F#5:2 A5:2 C6:2 A5:2 | B5:3 A5:1 G5:2 D5:2 | E5:2 A5:2 C#6:2 A5:2 | D6:2 Bb5:2 E5:2 G5:2 | A5:8 | -:8 | -:8 | -:8 | -:8''',
        0,
        0.5,
        0.86,
        art=0.93,
    )
    lint('award_3', m, ch)
    low = bassline(ch, 'R---5-R-R---5-a-', 0, 11, lo=38) + [(44, 5, 38, 1), (44, 5, 50, 0.9)]
    end = [(44, 5.2, p, 0.9) for p in (57, 62, 66, 69, 74, 78)]
    m2 = cut(m, 0, 44)
    ceremony(S, cut(m, 16, 52), ch, low)
    S.sf('violins', m + oct_(cut(m, 0, 16), -12, 0.8), 48, -20, expr='swell', rev=-12, eq=[hp(220)])
    S.synth('lead', cut(m, 16, 48), LEAD, -24, rev=-14)
    S.sf('str', pad(cut(ch, 0, 44), 55, 76, 4, 0.7) + end, 49, -24.5, rev=-11, eq=[hp(200)])
    S.sing('choir', oct_(cut(m, 16, 48), -12), 'a o a a', -23.5, voices=6, rev=-9)
    S.synth('glock', oct_(m2, 12), GLOCK, -29, rev=-11)
    S.sf('bass', low, 33, -23)
    S.sf(
        'timp',
        [(b, 1, 38 + (pc_ - 38) % 12, 0.85) for b, l, pc_, v in low if b % 4 == 0] + [(42 + 0.125 * i, 0.2, 45, 0.45 + 0.03 * i) for i in range(16)],
        47,
        -24,
        rev=-12,
    )
    S.sf('harp', arp(ch, '0 1 2 3 4 5 6 7', 0, 4, lo=57, hi=74, vel=0.6), 46, -25, rev=-11)
    P = 'x..ox.x.x..ox.xo'
    dr = merge(
        drums({'snare': P, 'kick': 'x.......x.......'}, 4, 6),
        drums({'snare': 'x..ox.x.x.o.x.o. ooooxxxxxxxxXXXX'.replace('.', '.')}, 10, 1),
        drums({'tamb': '..x...x...x...x.', 'clap': '....x.......x...'}, 4, 7),
        drums({'snare_soft': 'o..go.o.o..go.og'}, 0, 4),
    )
    dr['crash'] = [(0, 0.6), (16, 1), (32, 0.7), (44, 1)]
    dr['boom'] = [(16, 0.7), (44, 1)]
    dr['kick'].append((44, 1))
    dr['rev'] = [(16, 0.7), (44, 0.8)]
    S.kit('dr', dr, {'snare': -5, 'snare_soft': -9, 'kick': -1, 'tamb': -12, 'clap': -5, 'crash': -4, 'boom': -3, 'rev': -9}, -23, rev=-14)
    return close(S, 29.9, 1.6)


def bbangbba():
    """A herald's 'ta-ta-taa!' with cymbal."""
    S = Song('bbangbba', 144, 4, rev=(1.4, 0.014, 1.0, 1.0))
    c = [(0, 0.22, (62, 67, 71, 74)), (0.333, 0.22, (62, 67, 71, 74)), (0.667, 0.22, (62, 67, 71, 74)), (1, 0.8, (64, 67, 72, 76)), (2, 2.0, (62, 67, 71, 79))]
    ns = [(b, l, p, 1.0) for b, l, ps in c for p in ps]
    S.sf('tpt', ns, 56, -19, rev=-13)
    S.sf('sec', ns, 61, -20, rev=-13)
    S.sf('low', [(b, l, p, 1.0) for b, l, p in ((0, 0.2, 43), (0.333, 0.2, 43), (0.667, 0.2, 43), (1, 0.8, 48), (2, 2, 43), (2, 2, 55))], 57, -23, rev=-14)
    S.kit(
        'dr',
        {
            'snare': [(0, 0.7), (0.333, 0.7), (0.667, 0.8), (1, 0.9), (1.667, 0.5), (1.833, 0.6), (2, 1)],
            'kick': [(0, 0.7), (1, 0.8), (2, 1)],
            'crash': [(2, 1)],
        },
        {'snare': -4, 'kick': 0, 'crash': -3},
        -23,
        rev=-14,
    )
    return close(S, 2.25, 0.6)


# name: loudness of the loudest 125 ms. Music at -16 LUFS reaches about -12 on the same scale.
TABLE = dict(
    btn_1=-20.5,
    btn_2=-19.5,
    btn_3=-19.5,
    coin=-17,
    Chaching=-15.5,
    levelup=-14,
    success=-13,
    fail=-14.5,
    yeah=-13.5,
    notifi=-17,
    Woop=-15,
    Cat=-15,
    bird=-17.5,
    door_bell=-15.5,
    heartbeat=-14,
    eatting=-16.5,
    shoot=-14,
    Increase_bell_1=-17,
    Increase_bell_2=-17,
    award=-16,
    award_drum=-12,
    award_3=-12,
    bbangbba=-12.5,
)


# their end leads into their beginning
LOOPS = ('Increase_bell_1', 'Increase_bell_2', 'award')


def make(name):
    import io, contextlib

    o = io.StringIO()
    with contextlib.redirect_stdout(o):
        x = mono(globals()[name]())
    loop = name in LOOPS
    if not loop:
        a = np.argmax(np.abs(x) > np.abs(x).max() * 0.004)
        x = x[max(0, a - 20) :]
        x = fade(x, 0.0004, 0.004)
    x = x * db(TABLE[name] - ear(x))
    st = np.repeat(x[:, None], 2, 1)
    if np.abs(x).max() > 0.82:
        x = limit(np.concatenate([st, st]) if loop else st, 0.82, 0.05)[-len(x) :, 0] if not loop else limit(np.concatenate([st, st]), 0.82, 0.05)[len(x) :, 0]
    np.save(f'{TMP}/fx-{name}.npy', x)
    y = ogg(f'{BGM}/effect/{name}.ogg', x, name)[:, 0]
    s = np.argmax(np.abs(y) > 0.01 * np.abs(y).max()) / SR * 1000
    X = np.abs(np.fft.rfft(y)) ** 2
    f = np.fft.rfftfreq(len(y), 1 / SR)
    return (
        f'{name:16} {len(y) / SR:6.3f} s  ear {ear(y):6.1f}  integrated {lufs(y):6.1f} LUFS  peak {20 * np.log10(np.abs(y).max()):6.1f} dB  starts {s:4.1f} ms  centre {(f * X).sum() / X.sum():5.0f} Hz  '
        + ' '.join(l.strip() for l in o.getvalue().splitlines() if 'CHECK' in l)
    )


if __name__ == '__main__':
    with ProcessPoolExecutor(8) as ex:
        for r in ex.map(make, sys.argv[1:] or list(TABLE)):
            print(r, flush=True)
