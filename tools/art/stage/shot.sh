#!/usr/bin/env bash
# shot.sh IN.svg OUT.png [X Y W H] [WIDTH]: draws a whole file, or a part of it enlarged.
set -euo pipefail
render=$(cd "$(dirname "${BASH_SOURCE[0]}")/.." && pwd)/render.sh
in=$1; out=$2
if [ $# -ge 6 ]; then
  part=$(mktemp --suffix=.svg); trap 'rm -f "$part"' EXIT
  sed -E "0,/viewBox=\"[^\"]*\"/s//viewBox=\"$3 $4 $5 $6\"/; 0,/width=\"[^\"]*\" height=\"[^\"]*\"/s//width=\"$5\" height=\"$6\"/" "$in" > "$part"
  "$render" "$part" "$out" "${7:-1440}"
else
  "$render" "$in" "$out" "${3:-1440}"
fi
