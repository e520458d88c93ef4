#!/usr/bin/env bash
# Cuts the pieces of the stage again, and draws the three chapters' frames and a test of the pieces into preview/.
set -euo pipefail
cd "$(dirname "$0")"; mkdir -p preview
python3 frame1.py; python3 chapters.py; python3 kit.py; python3 compose.py
for f in bamboo-dusk snow-shrine ember-cave kit-test; do ../render.sh "preview/$f.svg" "preview/$f.png" 1920; done
