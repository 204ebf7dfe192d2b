#!/usr/bin/env bash
# Makes docs/lumora.png: each numbered play here takes one picture of the game, and they are laid side by side.
# Needs ImageMagick.
set -euo pipefail

here=$(cd "$(dirname "$0")" && pwd)
root=$(cd "$here/../.." && pwd)
width=308
height=666
corner=22
gap=5
ground='#43305F'

shots=$(mktemp -d)
trap 'rm -r "$shots"' EXIT

dotnet build "$root/desktop" --verbosity quiet --nologo
cd "$shots"
for play in "$here"/[1-9]-*.play; do
    dotnet run --no-build --project "$root/desktop" -- play "$play"
done

for shot in *.png; do
    convert "$shot" -resize "${width}x${height}!" \
        \( -size "${width}x${height}" xc:none -draw "roundrectangle 0,0 $((width - 1)),$((height - 1)) $corner,$corner" \) \
        -alpha set -compose DstIn -composite \
        -compose Over -background "$ground" -alpha remove -bordercolor "$ground" -border "$gap" "$shot"
done

# A palette keeps the file small.
convert ./*.png +append +repage -alpha off -bordercolor "$ground" -border "$gap" -dither FloydSteinberg -colors 256 -strip \
    "PNG8:$root/docs/lumora.png"
