#!/bin/bash
# Makes every song and effect of resources/BGM anew and checks them. Debian 12, about 4 minutes on 8 cores.
set -e
cd "$(dirname "$0")"
need=(fluidsynth musescore-general-soundfont-lossless vorbis-tools gcc libc6-dev python3-numpy python3-scipy)
missing=(); for p in "${need[@]}"; do dpkg -s "$p" >/dev/null 2>&1 || missing+=("$p"); done
if [ ${#missing[@]} -gt 0 ]; then apt-get update -q; DEBIAN_FRONTEND=noninteractive apt-get install -y -q --no-install-recommends "${missing[@]}"; fi
if [ -z "$SOUND_TMP" ]; then SOUND_TMP=$(mktemp -d); trap 'rm -rf "$SOUND_TMP"' EXIT; fi # 1.6 GB while it runs
export SOUND_TMP PYTHONDONTWRITEBYTECODE=1 OPENBLAS_NUM_THREADS=1
mkdir -p "$SOUND_TMP"
/usr/bin/python3 songs.py
/usr/bin/python3 effects.py
/usr/bin/python3 check.py
