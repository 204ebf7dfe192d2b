#!/usr/bin/env bash
# Makes docs/lumora.png: each numbered play here takes one picture of the game, and they are laid side by side.
# Needs ImageMagick.
set -euo pipefail

here=$(cd "$(dirname "$0")" && pwd)
root=$(cd "$here/../.." && pwd)
width=310
height=670
corner=22
gap=5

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
        -compose Over -bordercolor none -border "${gap}x0" "$shot"
done

# A palette keeps the file small.
convert ./*.png +append +repage -dither FloydSteinberg -colors 255 -strip "PNG8:$root/docs/lumora.png"
