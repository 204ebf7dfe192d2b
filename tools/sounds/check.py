"""Decodes the finished files and checks the rules: names, format, length, peak, loudness, start, loop joint, total size."""
import subprocess, sys, wave
from engine import *
from effects import LOOPS

SONG = 'Main_song Title_song cool_song cute_song pretty_song sexy_song pdu_song shop_song'.split()
FX = 'btn_1 btn_2 btn_3 coin Chaching levelup success fail yeah notifi Woop Cat bird door_bell heartbeat eatting shoot Increase_bell_1 Increase_bell_2 award award_drum award_3 bbangbba'.split()


def load(f):
    t = f'{TMP}/check.wav'
    subprocess.check_call(['oggdec', '-Q', '-o', t, f])
    with wave.open(t) as w:
        assert w.getframerate() == 44100
        return np.frombuffer(w.readframes(w.getnframes()), '<i2').reshape(-1, w.getnchannels()) / 32768


def joint(x):
    """How far the joint stands out: high-band energy of the 6 ms round the seam against the loudest like it within the loop (dB), and the jump against the steepest step nearby."""
    y = np.concatenate([x[-SR:], x[:SR]]).mean(1)
    h = filt(y, hp(6000, 4)) ** 2
    w = int(0.006 * SR)
    e = np.convolve(h, np.ones(w) / w, 'same')
    rest = np.concatenate([e[SR // 4 : SR - 2 * w], e[SR + 2 * w : -SR // 4]])
    d = np.abs(np.diff(y))
    return 10 * np.log10(e[SR] / rest.max()), d[SR - 1] / d[SR - 4000 : SR + 4000].max()


bad = []
size = 0
for k, names, ch in (('song', SONG, 2), ('effect', FX, 1)):
    have = sorted(os.listdir(f'{BGM}/{k}'))
    if have != sorted(n + '.ogg' for n in names):
        bad.append(f'{k}: names differ: {set(have) ^ set(n + ".ogg" for n in names)}')
    for n in names:
        f = f'{BGM}/{k}/{n}.ogg'
        x = load(f)
        size += os.path.getsize(f)
        L = len(x) / SR
        p = 20 * np.log10(np.abs(x).max())
        l = lufs(x[:, 0] if ch == 1 else x)
        a = np.argmax(np.abs(x).max(1) > db(-50)) / SR
        if x.shape[1] != ch:
            bad.append(n + ' channels')
        if p > -1:
            bad.append(f'{n} peak {p:.2f}')
        if a > 0.05:
            bad.append(f'{n} silent start {a * 1000:.0f} ms')
        s = ''
        if k == 'song' or n in LOOPS:
            j, st = joint(x)
            s = f'  joint {j:+.1f} dB, step {st:.2f}'
            if j > 0 or st > 1:
                bad.append(n + ' joint')
        if k == 'song':
            if not 44 <= L <= 90:
                bad.append(n + ' length')
            if abs(l + 16) > 0.5:
                bad.append(f'{n} loudness {l:.1f}')
        print(f'{n:16}{L:7.3f} s {len(x):8d} samples  peak {p:6.2f} dBFS  {l:6.1f} LUFS  {os.path.getsize(f) / 1024:6.0f} KB{s}')
if size > 12e6:
    bad.append('size')
if len(load(f'{BGM}/effect/btn_1.ogg')) / SR >= 0.08:
    bad.append('btn_1 too long')
print(f'{size / 1e6:.2f} MB in all.', 'FAULTS: ' + '; '.join(bad) if bad else 'All checks passed.')
sys.exit(bool(bad))
