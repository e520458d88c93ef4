#!/bin/bash
# Remakes every SVG here. Needs python3 with fontTools (Debian: python3-fonttools).
# The kit, icons and glyphs go to the game's art, whole screens to preview/.
set -e; cd "$(dirname "$0")"; P=${PY:-python3}
$P icons.py; $P charms.py; $P kit.py
for s in hud cards menu inventory; do $P $s.py; LANG_UI=vi $P $s.py; done
