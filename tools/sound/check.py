"""Prints loudness, peak and length of every sound, and what is wrong:  python3 tools/sound/check.py [-q: only what is wrong]"""
import sys

sys.dont_write_bytecode = True
import json
from concurrent.futures import ThreadPoolExecutor

import render
import score
from build import HERE, INDEX, ROOT, expect, families

OFF = 1.5  # LU that a sound may lie beside its family
PEAK = -0.8  # dB true peak


def main():
    expect("ffmpeg")
    sounds, levels = json.loads(INDEX.read_text()), families()
    files = [f for s in sounds.values() for f in s["files"]]
    with ThreadPoolExecutor() as pool:
        measured = dict(zip(files, pool.map(lambda f: render.measure(ROOT / f), files)))
    wrong = 0
    print(f"{'':18}{'LUFS':>13}{'aim':>6}{'peak dB':>9}{'seconds':>9}{'takes':>6}")
    for family in levels:
        for name, sound in sounds.items():
            if sound["family"] != family:
                continue
            whole = sound["files"][0].startswith("music")
            loud = [measured[f][0 if whole else 1] for f in sound["files"]]
            peak = max(measured[f][2] for f in sound["files"])
            notes = []
            if max(abs(v - levels[family]) for v in loud) > OFF:
                notes.append(f"not as loud as the family {family}")
            if peak > PEAK:
                notes.append("peaks too high")
            if sum((ROOT / f).stat().st_size for f in sound["files"]) > render.BIGGEST:
                notes.append("file too big")
            if name.endswith("-fight") and sound["seconds"] != sounds[name[:-6]]["seconds"]:
                notes.append("not as long as its calm version")
            wrong += bool(notes)
            if notes or "-q" not in sys.argv:
                span = f"{min(loud):.1f}" + (f"..{max(loud):.1f}" if len(loud) > 1 else "")
                print(f"{name:18}{span:>13}{levels[family]:6.0f}{peak:9.1f}{sound['seconds']:9.2f}{len(loud):6}  {', '.join(notes)}")
    for path in sorted((HERE / "scores").glob("*.txt")):
        for text in score.advice(score.Piece(path, score.instruments(HERE / "instruments.txt"))):
            print(f"scores/{path.name} {text}")
            wrong += 1
    size = sum((ROOT / f).stat().st_size for f in files)
    print(f"{len(sounds)} sounds, {len(files)} files, {size / 1e6:.1f} MB, {wrong} warnings")
    return wrong > 0


if __name__ == "__main__":
    try:
        sys.exit(main())
    except (score.ScoreError, ValueError) as problem:
        sys.exit(str(problem))
