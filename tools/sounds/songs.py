"""Builds songs: songs.py title cute ... (all without arguments). Prints a measure of every stem and section."""
import contextlib, importlib, io, sys
from concurrent.futures import ProcessPoolExecutor
from score import *

SONGS = dict(title='Title_song', main='Main_song', cool='cool_song', cute='cute_song', pretty='pretty_song', sexy='sexy_song', pdu='pdu_song', shop='shop_song')


def one(k):
    o = io.StringIO()
    with contextlib.redirect_stdout(o):
        x, S = importlib.import_module('song_' + k).make()
        name = SONGS[k]
        y = ogg(f'{BGM}/song/{name}.ogg', x, name.replace('_', ' '))
        m = blocks(x)
        k4 = int(round(S.spb * 16 / 0.1))
        print(
            f'{name}: {len(x) / SR:.2f} s, {lufs(y):.1f} LUFS, peak {20 * np.log10(np.abs(y).max()):.1f} dB, crest {20 * np.log10(np.abs(x).max() / np.sqrt((x ** 2).mean())):.1f}'
        )
        print('  every 4 bars:', *[f'{10 * np.log10((10 ** (m[i:i + k4] / 10)).mean()):.1f}' for i in range(0, len(m) - k4 // 2, k4)])
        v = bands(x)
        v -= v[3:11].mean() - GOAL[3:11].mean()
        print('  off the goal:', *[f'{int(b)}:{a:+.0f}' for b, a in zip(BANDS, v - GOAL)])
        raw = S.m.bus
        v = bands(raw)
        v -= v[3:11].mean() - GOAL[3:11].mean()
        print('  before mastering:', *[f'{int(b)}:{a:+.0f}' for b, a in zip(BANDS, v - GOAL)])
        c = np.corrcoef(x[:, 0], x[:, 1])[0, 1]
        print(f'  stereo correlation {c:.2f}, mono loss {lufs(x) - lufs(np.repeat(x.mean(1)[:, None], 2, 1)):.1f} dB')
    return o.getvalue()


if __name__ == '__main__':
    with ProcessPoolExecutor(8) as ex:
        for r in ex.map(one, sys.argv[1:] or list(SONGS)):
            print(r, end='', flush=True)
