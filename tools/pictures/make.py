#!/usr/bin/env python3
"""Draws the pictures of resources/ anew, with nine.tsv and rooms.tsv there and docs/places.tsv.

    make.py              all of them
    make.py WORD ...     only pictures whose path or meaning holds one of the words
    make.py --check      changes nothing and tells which files are not as they would be drawn
"""
import sys
from pathlib import Path

sys.dont_write_bytecode = True
import places, props

ROOT = Path(__file__).parents[2]
RESOURCES = ROOT / 'resources'

# These were drawn by hand: the file in resources/ is its own source.
BY_HAND = {
    'City/blossom',
    'Home/foam',
    'Home/tissue',
    'Office/Kit/armchair',
    'Office/Kit/console',
    'Office/Kit/stool',
    'broadcasting/studio_1',
    'broadcasting/studio_2',
    'concert/far_fan',
    'concert/far_fan_standing',
    'concert/far_light',
    'dressroom/swatch',
    'schedule/tripod_camera',
    'schedule/tripod_camera_back',
}


def file_of(path):
    """Pictures without a folder of their own are icons."""
    return RESOURCES / ('' if '/' in path else 'icons') / (path + '.svg')


def main(words):
    check = words == ['--check']
    files = {}
    for part in places, props:  # props show vans, which are places
        for path, (what, draw) in part.pictures().items():
            if check or not words or any(w in path or w in what for w in words):
                files[file_of(path)] = draw()
    if check or not words:
        files |= {RESOURCES / 'nine.tsv': props.nine(), RESOURCES / 'rooms.tsv': places.rooms.table(), ROOT / 'docs' / 'places.tsv': places.book.table()}
    changed = [f for f, text in files.items() if not f.exists() or f.read_text(encoding='utf-8') != text]
    for f in changed:
        print(f.relative_to(ROOT))
        if not check:
            f.parent.mkdir(parents=True, exist_ok=True)
            f.write_text(files[f], encoding='utf-8')
    known = files.keys() | {file_of(path) for path in BY_HAND}
    alone = [f for f in RESOURCES.rglob('*.svg') if f not in known and 'people' not in f.parts] if check else []
    for f in alone:
        print('nobody draws', f.relative_to(ROOT))
    print(len(files), 'files,', len(changed), 'would change' if check else 'changed')
    return bool(check and (changed or alone))


if __name__ == '__main__':
    sys.exit(main(sys.argv[1:]))
