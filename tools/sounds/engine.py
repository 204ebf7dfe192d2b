"""Sound engine: loads the C core, renders synth voices, drums and soundfont stems, mixes in a circle (so that every
tail wraps into the loop's start) and masters to a loudness. All times are seconds, all audio float64 at 44.1 kHz."""
import ctypes, hashlib, os, struct, subprocess, wave
import numpy as np
from scipy.signal import butter, sosfilt, lfilter, fftconvolve

SR = 44100
HERE = os.path.dirname(os.path.abspath(__file__))
BGM = os.path.join(HERE, '..', '..', 'resources', 'BGM')
TMP = os.environ.get('SOUND_TMP', '/tmp/sound-work')
SF = '/usr/share/sounds/sf2/MuseScore_General_Full.sf2'
os.makedirs(TMP, exist_ok=True)


# ---------------------------------------------------------------- C core
def _lib():
    src = os.path.join(HERE, 'dsp.c')
    tag = hashlib.md5(open(src, 'rb').read()).hexdigest()[:10]
    so = f'{TMP}/dsp-{tag}.so'
    if not os.path.exists(so):
        part = f'{so}.{os.getpid()}'
        subprocess.check_call(['gcc', '-O3', '-ffast-math', '-shared', '-fPIC', '-o', part, src, '-lm'])
        os.replace(part, so)
    return ctypes.CDLL(so)


C = _lib()
_d = ctypes.c_double


def _p(a):
    return a.ctypes.data_as(ctypes.POINTER(_d)) if a is not None else None


KEYS = (
    'f0 gate a d s r saw pulse pw pwmd pwmr sub noise uni det spread cut key fenv fa fd fs fr res poles '
    'vib vibr vibd penv penvd gfrom gtime drive vel seed tri sine hpf sqsub'
).split()
BASE = dict(a=0.005, d=0.3, s=0.7, r=0.15, pw=0.5, uni=1, cut=8000, fa=0.002, fd=0.3, fs=0.4, fr=0.2, poles=2, vibr=5.5, vel=1)


def hz(p):
    return 440.0 * 2 ** ((p - 69) / 12)


def synth(pitch, gate, **kw):
    """One subtractive note, stereo."""
    q = dict(BASE)
    q.update(kw)
    q['f0'] = hz(pitch)
    q['gate'] = gate
    arr = np.array([float(q.get(k, 0)) for k in KEYS])
    n = int((gate + q['r'] * 1.26) * SR) + 8
    out = np.zeros(n * 2)
    C.synth(_p(out), n, _p(arr))
    return out.reshape(-1, 2)


def svf(x, fc, q=0.707, mode='low'):
    x = np.ascontiguousarray(x, float).copy()
    fc = np.ascontiguousarray(np.broadcast_to(np.asarray(fc, float), x.shape)).copy()
    C.svf(_p(x), len(x), _p(fc), _d(q), {'low': 0, 'band': 1, 'high': 2}[mode])
    return x


def voice(f0, amp, breath, F, B, ctl=64, tilt=6000.0, seed=1):
    """Vocal tract. F, B: lists of per-sample or scalar formant frequencies and widths."""
    n = len(f0)
    idx = np.arange(0, n, ctl)
    if len(F) == 5:
        k = np.asarray(F[4], float) / 4950
        F = list(F) + [5900 * k, 6900 * k, 7950 * k]
        B = list(B) + [320, 420, 520]  # the upper resonances give a voice its presence
    g = lambda v: np.broadcast_to(np.asarray(v, float), (n,))[idx]
    F = np.ascontiguousarray([g(f) for f in F])
    B = np.ascontiguousarray([g(b) for b in B])
    out = np.zeros(n)
    f0, amp, breath = [np.ascontiguousarray(np.broadcast_to(np.asarray(v, float), (n,))).copy() for v in (f0, amp, breath)]
    C.voice(_p(out), n, _p(f0), _p(amp), _p(breath), _p(F), _p(B), len(F), ctl, _d(tilt), ctypes.c_uint(seed))
    return out


def comp(x, thr, ratio, att=0.01, rel=0.15, key=None, knee=6):
    x = np.ascontiguousarray(x).copy()
    C.comp(_p(x), _p(np.ascontiguousarray(key)) if key is not None else None, len(x), _d(thr), _d(ratio), _d(att), _d(rel), _d(knee))
    return x


def limit(x, ceil=0.84, rel=0.08):
    x = np.ascontiguousarray(x).copy()
    C.limit(_p(x), len(x), _d(ceil), _d(rel))
    return x


# ---------------------------------------------------------------- measures and filters
def db(v):
    return 10 ** (v / 20)


def shelf(f, g, q=0.707, kind='high'):
    A = 10 ** (g / 40)
    w = 2 * np.pi * f / SR
    al = np.sin(w) / (2 * q)
    c = np.cos(w)
    s = 1 if kind == 'high' else -1
    b = [A * ((A + 1) + s * (A - 1) * c + 2 * A**0.5 * al), -2 * s * A * ((A - 1) + s * (A + 1) * c), A * ((A + 1) + s * (A - 1) * c - 2 * A**0.5 * al)]
    a = [(A + 1) - s * (A - 1) * c + 2 * A**0.5 * al, 2 * s * ((A - 1) - s * (A + 1) * c), (A + 1) - s * (A - 1) * c - 2 * A**0.5 * al]
    return np.array([b + a]) / a[0]


def peak(f, g, q=1.0):
    A = 10 ** (g / 40)
    w = 2 * np.pi * f / SR
    al = np.sin(w) / (2 * q)
    c = np.cos(w)
    a0 = 1 + al / A
    return np.array([[1 + al * A, -2 * c, 1 - al * A, a0, -2 * c, 1 - al / A]]) / a0


def hp(f, o=2):
    return butter(o, f, 'high', fs=SR, output='sos')


def lp(f, o=2):
    return butter(o, f, 'low', fs=SR, output='sos')


def bp(a, b, o=2):
    return butter(o, [a, b], 'band', fs=SR, output='sos')


def filt(x, *sos):
    for s in sos:
        x = sosfilt(s, x, axis=0)
    return x


def ring(x, *sos):
    """Filter in a circle: run the loop twice, keep the second pass."""
    n = len(x)
    return filt(np.concatenate([x, x]), *sos)[n:]


def _khp(f=38.135, q=0.5003):
    w = 2 * np.pi * f / SR
    al = np.sin(w) / (2 * q)
    c = np.cos(w)
    return np.array([[1, -2, 1, 1, -2 * c / (1 + al), (1 - al) / (1 + al)]])


_K = np.vstack([shelf(1681.97, 4.0, 0.7072), _khp()])  # ITU-R BS.1770, agrees with ffmpeg's ebur128
_KM = np.vstack([shelf(1681.97, 4.0, 0.7072), butter(2, 38.1, 'high', fs=SR, output='sos')])  # hears the bass a little more: for the balance of stems


def blocks(x, K=_K):
    """K-weighted 400 ms momentary loudness every 100 ms. A mono signal counts as both speakers playing it."""
    if x.ndim == 1:
        x = np.stack([x, x], 1)
    if len(x) < int(0.4 * SR):
        x = np.concatenate([x, np.zeros((int(0.4 * SR) - len(x) + 1, 2))])
    e = np.cumsum(np.concatenate([[0], (sosfilt(K, x, axis=0) ** 2).sum(1)]))
    w, h = int(0.4 * SR), int(0.1 * SR)
    i = np.arange(0, len(x) - w + 1, h)
    return -0.691 + 10 * np.log10((e[i + w] - e[i]) / w + 1e-12)


def lufs(x, K=_K):
    m = blocks(x, K)
    m = m[m > -70]
    if not len(m):
        return -70.0
    p = lambda v: 10 ** (v / 10)
    g = 10 * np.log10(p(m).mean()) - 10
    m = m[m > g]
    return 10 * np.log10(p(m).mean())


def momentary(x):
    return blocks(np.concatenate([np.zeros((int(0.3 * SR),) + x.shape[1:]), x, np.zeros((int(0.4 * SR),) + x.shape[1:])])).max()


# ---------------------------------------------------------------- room
_ir = {}


def ir(rt=1.6, pre=0.018, size=1.0, bright=1.0, seed=5):
    """Room response: sparse early reflections, then noise whose high bands die sooner."""
    k = (rt, pre, size, bright, seed)
    if k in _ir:
        return _ir[k]
    r = np.random.default_rng(seed)
    n = int((rt * 1.15 + pre) * SR)
    t = np.arange(n) / SR
    out = np.zeros((n, 2))
    for lo, hi, m, g in (
        (120, 300, 1.05, 0.8),
        (300, 900, 1.05, 1),
        (900, 2500, 1.0, 0.95),
        (2500, 6000, 0.72 * bright, 0.8),
        (6000, 13000, 0.45 * bright, 0.55),
    ):
        b = filt(r.standard_normal((n, 2)), bp(lo, hi, 2))
        b /= np.sqrt((b**2).mean())
        out += b * g * (10 ** (-3 * t / (rt * m)))[:, None] * (hi / lo) ** 0.5
    out *= np.minimum(1, t / (0.03 * size))[:, None]
    out /= np.sqrt((out**2).sum(0)).mean()
    for i in range(9):
        d = int((0.004 + 0.045 * r.random()) * size * SR)
        out[d, i % 2] += 0.16 * (1 - 0.07 * i) * (1 if r.random() > 0.5 else -1)
    out = np.concatenate([np.zeros((int(pre * SR), 2)), out])[:n]
    _ir[k] = out
    return out


def cconv(x, h):
    """Circular convolution: the room's tail wraps round the loop."""
    n = len(x)
    hh = np.zeros((n, 2))
    for i in range(0, len(h), n):
        s = h[i : i + n]
        hh[: len(s)] += s
    return np.fft.irfft(np.fft.rfft(x, axis=0) * np.fft.rfft(hh, axis=0), n, axis=0)


# ---------------------------------------------------------------- soundfont stems
def _var(v):
    o = [v & 127]
    v >>= 7
    while v:
        o.append(v & 127 | 128)
        v >>= 7
    return bytes(o[::-1])


def soundfont(notes, sec_per_beat, prog, bank=0, drum=False, length=None, expr=None, vib=0, scoop=(), sf=SF):
    """Renders notes (beat, length, pitch, velocity 0-1) dry. expr 'swell' shapes each long note; scoop: indexes bent up into."""
    T = 480
    ch = 9 if drum else 0
    ev = []
    bpm = 60 / sec_per_beat
    for i, (b, l, p, v) in enumerate(notes):
        on = max(0, int(round(b * T)))
        off = max(on + 20, int(round((b + l) * T)))
        ev.append((on, 2, bytes([0x90 | ch, int(p), max(1, min(127, int(v * 127)))])))
        ev.append((off, 0, bytes([0x80 | ch, int(p), 0])))
        if expr == 'swell':
            s = max(1, int((off - on) / (T / 8)))
            for j in range(s + 1):
                x = j / s
                e = 96 + 31 * np.sin(np.pi * min(1, x * 0.9 + 0.08)) if s > 3 else 116
                ev.append((on + int((off - on) * x * 0.98), 1, bytes([0xB0 | ch, 11, int(e)])))
        if vib and l * sec_per_beat > 0.35:
            for j in range(6):
                ev.append((on + int((0.18 + 0.06 * j) / sec_per_beat * T), 1, bytes([0xB0 | ch, 1, int(vib * j / 5)])))
            ev.append((max(off - 2, on + 1), 1, bytes([0xB0 | ch, 1, 0])))
        if i in scoop:
            for j in range(9):
                ev.append(
                    (
                        on + int(0.012 * j / sec_per_beat * T),
                        1,
                        struct.pack('BBB', 0xE0 | ch, *(lambda w: (w & 127, w >> 7))(int(8192 - 3600 * (1 - j / 8) ** 1.5))),
                    )
                )
    ev.sort(key=lambda e: (e[0], e[1]))
    head = [
        (0, bytes([0xB0 | ch, 0, bank])),
        (0, bytes([0xC0 | ch, prog])),
        (0, bytes([0xB0 | ch, 7, 110])),
        (0, bytes([0xB0 | ch, 91, 0])),
        (0, bytes([0xB0 | ch, 93, 0])),
    ]
    if drum:
        head = head[1:]
    end = int((length + 3) / sec_per_beat * T)
    trk = b'\0\xff\x51\x03' + struct.pack('>I', int(sec_per_beat * 1e6))[1:]
    last = 0
    for t, m in head + [(e[0], e[2]) for e in ev] + [(end, bytes([0xB0 | ch, 7, 110]))]:
        trk += _var(max(0, t - last)) + m
        last = max(last, t)
    trk += b'\0\xff\x2f\0'
    mid = b'MThd' + struct.pack('>IHHH', 6, 0, 1, T) + b'MTrk' + struct.pack('>I', len(trk)) + trk
    tag = hashlib.md5(mid + sf.encode()).hexdigest()[:16]
    f = f'{TMP}/sf-{tag}'
    if not os.path.exists(f + '.npy'):
        u = f'{f}.{os.getpid()}'
        open(u + '.mid', 'wb').write(mid)
        subprocess.run(
            [
                'fluidsynth',
                '-ni',
                '-q',
                '-R',
                '0',
                '-C',
                '0',
                '-g',
                '0.35',
                '-r',
                str(SR),
                '-o',
                'synth.dynamic-sample-loading=1',
                '-o',
                'synth.polyphony=256',
                '-T',
                'raw',
                '-O',
                'float',
                '-F',
                u + '.raw',
                sf,
                u + '.mid',
            ],
            check=True,
            stdout=subprocess.DEVNULL,
            stderr=subprocess.DEVNULL,
        )
        x = np.fromfile(u + '.raw', dtype='<f4').reshape(-1, 2)
        np.save(u + '.part.npy', x)
        os.replace(u + '.part.npy', f + '.npy')
        os.remove(u + '.raw')
        os.remove(u + '.mid')
    return np.load(f + '.npy').astype(float)


# ---------------------------------------------------------------- drums: synthesised, with the soundfont's recordings layered into what is hard to synthesise
def _t(d):
    return np.arange(int(d * SR)) / SR


def _n(d, seed):
    return np.random.default_rng(seed).standard_normal(int(d * SR))


_hit = {}


def drum(name, var=0):
    k = (name, var)
    if k not in _hit:
        x = DR[name](var)
        _hit[k] = x if x.ndim == 2 else np.stack([x, x], 1)
        m = np.abs(_hit[k]).max()
        _hit[k] = _hit[k] / m
    return _hit[k]


def _kick(f1=48, f0=190, dec=0.32, drop=0.028, click=0.25, drive=1.5, d=0.5):
    def f(v):
        t = _t(d)
        ph = 2 * np.pi * np.cumsum(f1 + (f0 - f1) * np.exp(-t / drop) + 260 * np.exp(-t / 0.004)) / SR
        x = np.tanh(drive * np.sin(ph) * np.exp(-t / dec * 1.6)) / np.tanh(drive)
        c = filt(_n(d, 3 + v), bp(1800, 7000)) * np.exp(-t / 0.004) * click
        e = np.minimum(1, t / 0.0008) * np.minimum(1, (d - t) / 0.05)
        return (x + c) * e

    return f


def _snare(f=195, tone=0.6, dec=0.13, lo=1400, hi=9500, snap=0.5, d=0.4):
    def g(v):
        t = _t(d)
        b = np.sin(2 * np.pi * np.cumsum(f * (1 + 0.5 * np.exp(-t / 0.012))) / SR) * np.exp(-t / 0.07) + 0.5 * np.sin(2 * np.pi * 1.58 * f * t) * np.exp(
            -t / 0.045
        )
        z = np.stack([filt(_n(d, 20 + v), bp(lo, hi, 1)), filt(_n(d, 40 + v), bp(lo, hi, 1))], 1)
        z = z * (np.exp(-t / dec) * 0.8 + snap * np.exp(-t / 0.012))[:, None]
        return (tone * b[:, None] + z * 0.7) * np.minimum(1, t / 0.0006)[:, None] * np.minimum(1, (d - t) / 0.06)[:, None]

    return g


def _clap(v, d=0.38, f=(900, 4200), tail=0.09):
    t = _t(d)
    out = np.zeros((len(t), 2))
    r = np.random.default_rng(60 + v)
    for c in (0, 1):
        e = np.zeros(len(t))
        for i, s in enumerate((0, 0.0095, 0.0195, 0.029)):
            s += r.random() * 0.003
            u = t - s
            e += np.where(u > 0, np.exp(-np.clip(u, 0, 9) / (0.0035 if i < 3 else tail)) * (1 if i < 3 else 0.75), 0)
        out[:, c] = filt(_n(d, 70 + v * 2 + c), bp(*f, 1), peak(1500, 5, 1.2)) * e
    return out * np.minimum(1, (d - t) / 0.05)[:, None]


def _metal(d, fs, seed):
    t = _t(d)
    r = np.random.default_rng(seed)
    x = np.zeros(len(t))
    for f in fs:
        x += np.sign(np.sin(2 * np.pi * f * t + r.random() * 6))
    return x / len(fs)


def _hat(dec, d, h=6500, air=1.0):
    def f(v):
        """Noise with a shimmer of many close partials, so that no single tone whistles through."""
        t = _t(d)
        r = np.random.default_rng(300 + v)
        out = np.zeros((len(t), 2))
        m = sum(np.sin(2 * np.pi * q * t + r.random() * 6) * r.uniform(0.5, 1) for q in np.geomspace(5200, 15500, 34) * r.uniform(0.97, 1.03, 34)) / 6
        for c in (0, 1):
            out[:, c] = filt(air * _n(d, 90 + 2 * v + c) * 0.55 + 0.45 * m, hp(h, 3), peak(9500, 2, 0.8))
        return out * (np.exp(-t / dec) * np.minimum(1, t / 0.0007) * np.minimum(1, (d - t) / 0.02))[:, None]

    return f


def _shaker(v, d=0.12):
    t = _t(d)
    e = np.sin(np.pi * np.clip(t / 0.085, 0, 1)) ** 1.6 * np.exp(-t / 0.05)
    return filt(_n(d, 110 + v), bp(4500, 11000, 2)) * e


def _tamb(v, d=0.3):
    t = _t(d)
    x = filt(_metal(d, (6100, 7350, 8240, 9700, 11050), v + 5) + 0.7 * _n(d, 120 + v), hp(5500, 2))
    g = np.exp(-t / 0.06) + 0.5 * np.exp(-np.abs(t - 0.022) / 0.008)
    return x * g * np.minimum(1, t / 0.001) * np.minimum(1, (d - t) / 0.03)


def _crash(v, d=2.6):
    t = _t(d)
    out = np.zeros((len(t), 2))
    r = np.random.default_rng(130 + v)
    for c in (0, 1):
        x = _n(d, 131 + c + v * 3)
        m = sum(np.sin(2 * np.pi * f * t + r.random() * 6) for f in r.uniform(900, 9500, 60)) / 9
        out[:, c] = filt(x, bp(3000, 13000, 1)) * (np.exp(-t / 0.55) + 0.6 * np.exp(-t / 0.05)) + filt(m, hp(900)) * np.exp(-t / 0.75) * 0.55
    return out * np.minimum(1, t / 0.0015)[:, None] * np.minimum(1, (d - t) / 0.4)[:, None]


def _tom(f):
    def g(v):
        t = _t(0.5)
        x = np.sin(2 * np.pi * np.cumsum(f * (1 + 0.6 * np.exp(-t / 0.03))) / SR) * np.exp(-t / 0.14)
        return (x + 0.12 * filt(_n(0.5, 140 + v), bp(500, 5000)) * np.exp(-t / 0.02)) * np.minimum(1, t / 0.001) * np.minimum(1, (0.5 - t) / 0.05)

    return g


def _rim(v):
    t = _t(0.09)
    return (
        (np.sin(2 * np.pi * 1720 * t) * 0.7 + np.sin(2 * np.pi * 510 * t) * 0.8 + filt(_n(0.09, 150 + v), bp(1500, 8000)) * 0.5)
        * np.exp(-t / 0.011)
        * np.minimum(1, t / 0.0004)
    )


def _snap(v):
    t = _t(0.16)
    x = np.zeros(len(t))
    for s, g in ((0, 0.5), (0.011, 1)):
        u = t - s
        x += np.where(u > 0, np.exp(-np.clip(u, 0, 1) / 0.014), 0) * g
    return filt(_n(0.16, 160 + v), bp(1700, 4200, 2), peak(2500, 7, 2)) * x + 0.15 * filt(_n(0.16, 165 + v), hp(3000)) * np.exp(-t / 0.03)


def _block(f, q=0.018):
    def g(v):
        t = _t(0.14)
        return (np.sin(2 * np.pi * f * t) + 0.4 * np.sin(2 * np.pi * f * 2.42 * t) * np.exp(-t / 0.006)) * np.exp(-t / q) * np.minimum(1, t / 0.0005)

    return g


def _conga(f, slap=0):
    def g(v):
        t = _t(0.35)
        x = np.sin(2 * np.pi * np.cumsum(f * (1 + 0.12 * np.exp(-t / 0.02))) / SR) * np.exp(-t / (0.05 if slap else 0.1)) + 0.35 * np.sin(
            2 * np.pi * f * 1.62 * t
        ) * np.exp(-t / 0.03)
        return (
            (x + (0.9 if slap else 0.2) * filt(_n(0.35, 170 + v), bp(900, 5000)) * np.exp(-t / (0.012 if slap else 0.006)))
            * np.minimum(1, t / 0.0008)
            * np.minimum(1, (0.35 - t) / 0.05)
        )

    return g


def _rev(v, d=1.2):
    return _crash(v, d * 1.3)[: int(d * SR)][::-1] * (_t(d)[:, None] / d) ** 1.2 * np.minimum(1, (d - _t(d)) / 0.01)[:, None]


def _sweep(v, d=3.2):
    t = _t(d)
    f = 300 * 2 ** (5 * t / d)
    x = np.stack([svf(_n(d, 180 + c), f, 1.6, 'band') for c in (0, 1)], 1)
    return x * (t / d)[:, None] ** 1.5 * np.minimum(1, (d - t) / 0.02)[:, None]


def _boom(v, d=1.8):
    t = _t(d)
    return np.sin(2 * np.pi * np.cumsum(38 + 60 * np.exp(-t / 0.12)) / SR) * np.exp(-t / 0.5) * np.minimum(1, t / 0.002) * np.minimum(1, (d - t) / 0.3)


def _brush(v, d=0.22):
    t = _t(d)
    return (
        filt(_n(d, 190 + v), bp(1500, 9000, 1))
        * (np.exp(-t / 0.045) * 0.8 + 0.3 * np.sin(np.pi * np.clip(t / 0.2, 0, 1)))
        * np.minimum(1, t / 0.004)
        * np.minimum(1, (d - t) / 0.03)
    )


def _triangle(v, d=1.1):
    t = _t(d)
    return (
        sum(g * np.sin(2 * np.pi * f * t) * np.exp(-t / q) for f, g, q in ((4120, 1, 0.35), (6780, 0.7, 0.28), (9950, 0.5, 0.2), (5230, 0.4, 0.3)))
        * np.minimum(1, t / 0.001)
        * np.minimum(1, (d - t) / 0.1)
    )


def _real(note, kitno, d, syn=None, g=0.5, hi=0):
    """A recorded hit, cut to length, with some of the synthesised one on top."""

    def f(v):
        x = soundfont([(0, 0.5, note, 0.8 + 0.08 * (v % 3))], 1.0, kitno, drum=True, length=3.0)
        a = max(0, np.argmax(np.abs(x).max(1) > np.abs(x).max() * 0.04) - 30)
        x = x[a : a + int(d * SR)]
        t = np.arange(len(x)) / SR
        x = x * (np.minimum(1, t / 0.0005) * np.clip((len(x) / SR - t) / (d * 0.4), 0, 1))[:, None]
        if hi:
            x = filt(x, hp(hi))
        x = x / np.abs(x).max()
        if syn:
            y = syn(v)
            y = y if y.ndim == 2 else np.stack([y, y], 1)
            y = y / np.abs(y).max() * g
            n = max(len(x), len(y))
            z = np.zeros((n, 2))
            z[: len(x)] += x
            z[: len(y)] += y
            x = z
        return x

    return f


DR = dict(
    kick=_kick(48, 190, 0.2, 0.028, 0.25, 1.5, 0.42),
    kick_soft=_real(36, 0, 0.3, _kick(54, 120, 0.12, 0.03, 0.1, 1.1, 0.34), 1.2),
    kick_deep=_kick(43, 210, 0.27, 0.032, 0.3, 2.2, 0.5),
    kick_808=_kick(41, 120, 0.9, 0.04, 0.12, 1.6, 1.3),
    snare=_snare(),
    snare_tight=_snare(225, 0.5, 0.085, 1800, 10500, 0.6, 0.3),
    snare_big=_snare(180, 0.6, 0.2, 1100, 9000, 0.5, 0.55),
    snare_soft=_real(38, 0, 0.3, _snare(205, 0.4, 0.09, 1500, 7500, 0.15, 0.3), 0.7),
    clap=_clap,
    clap_tight=lambda v: _clap(v, 0.26, (1100, 5200), 0.05),
    hat=_real(42, 0, 0.11, _hat(0.022, 0.12), 0.9, 4000),
    hat_soft=_real(42, 32, 0.09, _hat(0.017, 0.1, 7400, 1.2), 0.8, 4500),
    ohat=_real(46, 0, 0.4, _hat(0.13, 0.42), 0.8, 3500),
    shaker=_shaker,
    tamb=lambda v: filt(_real(54, 0, 0.3, _tamb, 0.6)(v), peak(11500, -11, 2.2)),
    crash=_real(49, 0, 2.6, _crash, 0.5, 400),
    tom_h=_tom(190),
    tom_m=_tom(140),
    tom_l=_tom(98),
    rim=_real(37, 0, 0.12, _rim, 0.6),
    snap=_snap,
    block_h=_block(1180),
    block_l=_block(790),
    tick=_block(2350, 0.006),
    tock=_block(1750, 0.008),
    clave=_block(2480, 0.03),
    conga_h=_real(63, 0, 0.35, _conga(290), 0.4),
    conga_l=_real(64, 0, 0.35, _conga(222), 0.5),
    conga_s=_real(62, 0, 0.25, _conga(330, 1), 0.35),
    rev=_rev,
    sweep=_sweep,
    boom=_boom,
    brush=_real(40, 40, 0.3, _brush, 0.5),
    triangle=_triangle,
    cowbell=lambda v: (
        lambda t: filt(np.sign(np.sin(2 * np.pi * 562 * t)) + np.sign(np.sin(2 * np.pi * 845 * t)), bp(500, 4500))
        * (np.exp(-t / 0.05) + 0.3 * np.exp(-t / 0.15))
        * np.minimum(1, (0.3 - t) / 0.03)
    )(_t(0.3)),
)


# ---------------------------------------------------------------- circular mixer
class Mix:
    """Stems are levelled by measured loudness (LUFS while they play), so the balance is set by numbers."""

    def __init__(s, bpm, beats, rev=(1.6, 0.018, 1.0, 1.0), kicks=()):
        s.spb = 60 / bpm
        s.n = int(round(beats * s.spb * SR))
        s.beats = beats
        s.bus = np.zeros((s.n, 2))
        s.wet = np.zeros((s.n, 2))
        s.echo = np.zeros((s.n, 2))
        s.rev = rev
        s.kicks = kicks
        s.report = []

    def fold(s, x, at=0):
        out = np.zeros((s.n, 2))
        i = at % s.n
        j = 0
        while j < len(x):
            k = min(s.n - i, len(x) - j)
            out[i : i + k] += x[j : j + k]
            j += k
            i = 0
        return out

    def put(s, buf, x, sec, g=1.0):
        i = int(round(sec * SR)) % s.n
        j = 0
        while j < len(x):
            k = min(s.n - i, len(x) - j)
            buf[i : i + k] += x[j : j + k] * g
            j += k
            i = 0

    def duckenv(s, depth, rel):
        g = np.ones(s.n)
        t = np.arange(int(rel * 1.6 * SR)) / SR
        e = 1 - depth * np.clip(1 - t / rel, 0, 1) ** 1.3 * np.minimum(1, t / 0.004 + 0.3)
        for k in s.kicks:
            i = int(round(k * s.spb * SR)) % s.n
            m = min(len(e), s.n - i)
            g[i : i + m] = np.minimum(g[i : i + m], e[:m])
            if m < len(e):
                g[: len(e) - m] = np.minimum(g[: len(e) - m], e[m:])
        return g

    def add(s, name, x, level, pan=0.0, width=1.0, eq=(), rev=-60, dly=-60, duck=0.0, drel=0.22, cmp=None, auto=None, sat=0.0, chorus=0.0, early=0.0):
        """early: seconds by which a slow-speaking instrument is moved forward. level: LUFS of the stem while playing. rev, dly: send in dB. auto: [(beat, dB)...] steps with short ramps."""
        if len(x) != s.n:
            x = s.fold(x)
        if early:
            x = np.roll(x, -int(early * SR), axis=0)
        if eq:
            x = ring(x, *eq)
        g = db(level - lufs(x, _KM))
        x = x * g
        if cmp:
            x = comp(np.concatenate([x, x]), *cmp)[s.n :]
            x *= db(level - lufs(x, _KM))
        if sat:
            x = np.tanh(x * sat * 3) / (sat * 3)
            x *= db(level - lufs(x, _KM))
        if chorus:
            t = np.arange(s.n)
            k = max(1, round(s.n / SR * 0.7))
            y = x.copy()
            for c, ph in ((0, 0), (1, np.pi / 2)):
                d = (0.011 + 0.003 * np.sin(2 * np.pi * k * t / s.n + ph)) * SR
                i = t - d
                a = np.floor(i).astype(int)
                f = i - a
                y[:, c] = x[:, c] + chorus * ((1 - f) * x[a % s.n, c] + f * x[(a + 1) % s.n, c])
            x = y * db(level - lufs(y, _KM))
        m, d = (x[:, 0] + x[:, 1]) / 2, (x[:, 0] - x[:, 1]) / 2 * width
        x = np.stack([m + d, m - d], 1)
        if pan:
            x = np.stack([x[:, 0] * np.cos((pan + 1) * np.pi / 4), x[:, 1] * np.sin((pan + 1) * np.pi / 4)], 1) * 2**0.5
        if auto:
            pts = np.array([0.0])
            b = np.array([a[0] for a in auto]) * s.spb * SR
            v = np.array([a[1] for a in auto], float)
            t = np.arange(s.n)
            lev = v[np.clip(np.searchsorted(b, t, 'right') - 1, 0, None)]
            w = int(0.03 * SR)
            k = np.ones(w) / w
            lev = np.convolve(np.concatenate([lev[-w:], lev, lev[:w]]), k, 'same')[w:-w]
            x = x * db(lev)[:, None]
        if duck:
            x = x * s.duckenv(duck, drel)[:, None]
        s.bus += x
        s.wet += x * db(rev)
        s.echo += x * db(dly)
        s.report.append((name, lufs(x, _KM)))

    def master(s, target=-16.0, delay=0.75, fb=0.36, tone=(), glue=(-22, 1.8), ceil=0.76, match=True, arc=None):
        # ping-pong echo in time, built in a circle
        d = int(round(delay * s.spb * SR))
        e = ring(s.echo, hp(350), lp(5200))
        w = np.zeros_like(e)
        m = e.mean(1)
        for i in range(1, 9):
            w[:, i % 2] += np.roll(m, d * i) * fb ** (i - 1) * 0.8
            w[:, 1 - i % 2] += np.roll(m, d * i) * fb ** (i - 1) * 0.25
        s.wet += w * 0.3
        r = cconv(ring(s.wet, hp(180)), ir(*s.rev))
        x = s.bus + w + r
        if arc:  # [(beat, dB)...]: verses step back, choruses lift
            t = np.arange(s.n)
            b = np.array([a[0] for a in arc]) * s.spb * SR
            v = np.array([a[1] for a in arc], float)[np.clip(np.searchsorted(b, t, 'right') - 1, 0, None)]
            k = int(0.05 * SR)
            x = x * db(np.convolve(np.concatenate([v[-k:], v, v[:k]]), np.ones(k) / k, 'same')[k:-k])[:, None]
        x = ring(x, hp(28, 2), shelf(11500, -2.5), *tone)
        x = x * db(target - lufs(x))
        y = comp(np.concatenate([x, x]), glue[0] + 6, glue[1], 0.025, 0.22)
        x = y[s.n :]
        if match:
            x = balance(x)
        for _ in range(3):
            x = x * db(target - lufs(x))
            x = limit(np.concatenate([x, x, x]), ceil, 0.09)[s.n : 2 * s.n]
        return x


# long-term balance of bright pop mixes in octave bands, dB
BANDS = np.array([40, 63, 100, 160, 250, 400, 630, 1000, 1600, 2500, 4000, 6300, 10000, 14000])
GOAL = np.array([-7, -1.5, 0, -1.5, -3.5, -5, -6, -7, -8, -9.5, -11.5, -14, -18, -23.0])


def bands(x):
    X = np.abs(np.fft.rfft(x.mean(1) if x.ndim == 2 else x)) ** 2
    f = np.fft.rfftfreq(len(x), 1 / SR)
    return np.array([10 * np.log10(X[(f > b / 2 ** (1 / 3)) & (f < b * 2 ** (1 / 3))].sum() + 1e-9) for b in BANDS])


def balance(x, amount=0.65, most=4.0):
    """Gentle mastering equaliser towards GOAL, in a circle and without phase shift; never more than `most` dB."""
    v = bands(x)
    v -= np.mean(v[3:11]) - np.mean(GOAL[3:11])
    g = np.clip((GOAL - v) * amount, -most, most)
    f = np.fft.rfftfreq(len(x), 1 / SR)
    c = np.interp(np.log2(np.maximum(f, 10)), np.log2(BANDS), g)
    return np.fft.irfft(np.fft.rfft(x, axis=0) * db(c)[:, None], len(x), axis=0)


def wav(path, x):
    x = np.atleast_2d(x.T).T
    r = np.random.default_rng(1)
    y = np.clip(np.round(x * 32767 + r.uniform(-0.5, 0.5, x.shape) + r.uniform(-0.5, 0.5, x.shape)), -32768, 32767).astype('<i2')
    with wave.open(path, 'wb') as w:
        w.setnchannels(x.shape[1])
        w.setsampwidth(2)
        w.setframerate(SR)
        w.writeframes(y.tobytes())


def ogg(path, x, title):
    """Encodes, decodes again and lowers the level if the coder pushed a peak over -1 dBFS."""
    t = f'{TMP}/{os.path.basename(path)}'
    for _ in range(4):
        wav(t + '.wav', x)
        subprocess.check_call(['oggenc', '-Q', '-q', '4', '-s', '1', '-t', title, '-o', path, t + '.wav'])
        subprocess.check_call(['oggdec', '-Q', '-o', t + '.dec.wav', path])
        with wave.open(t + '.dec.wav') as w:
            y = np.frombuffer(w.readframes(w.getnframes()), '<i2').reshape(-1, w.getnchannels()) / 32768
        p = np.abs(y).max()
        if p < db(-1.1):
            break
        x = x * db(-1.25) / p
    return y
