"""Rebuilds every sound whose recipe, score or tool changed:  python3 tools/sound/build.py"""
import sys

sys.dont_write_bytecode = True
import hashlib
import json
import os
import shutil
import subprocess
import wave
from concurrent.futures import ProcessPoolExecutor, as_completed
from pathlib import Path

import render
import score
import synth

HERE = Path(__file__).resolve().parent  # the recipes, scores and tools
ROOT = HERE.parent.parent / "src" / "Content" / "sound"  # what they become
INDEX = ROOT / "sounds.json"  # what the game reads: family, takes, seconds, loop
LONG = 20  # seconds; a loop as long as that is streamed like music, and takes a tenth of the room
BAND = ("ffmpeg", "fluidsynth", "musescore-general-soundfont-small")  # Debian's packages that play the scores


def expect(*packages):
    """Raises unless these are here: the programs of that name, or what has none."""
    has = lambda package: shutil.which(package) or shutil.which("dpkg") and not subprocess.run(["dpkg", "-s", package], capture_output=True).returncode
    if missing := " ".join(package for package in packages if not has(package)):
        raise ValueError(f"Missing here: {missing}. On Debian and Ubuntu, this installs it: tools/install {missing}")


def families():
    return {name: float(level) for name, level, *_ in (text.split() for _, text in score.lines(HERE / "families.txt"))}


def mark(*sources):
    """Changes when any of the texts or files does."""
    return hashlib.sha1(b"".join(s.read_bytes() if isinstance(s, Path) else s.encode() for s in sources)).hexdigest()[:12]


def effect(line, name, info, target):
    files, seconds = [], 0
    for take in range(1, info["takes"] + 1):
        data = synth.render(line, take, target)
        file = ROOT / "effects" / (f"{name}-{take}.wav" if info["takes"] > 1 else f"{name}.wav")
        with wave.open(str(file), "wb") as out:
            out.setparams((1, 2, synth.RATE, 0, "NONE", ""))
            out.writeframes(data.tobytes())
        seconds = max(seconds, len(data) / synth.RATE)
        if info["loop"] and seconds > LONG:
            expect("ffmpeg")
            wav, file = file, file.with_suffix(".ogg")
            render.ffmpeg("-i", wav, "-c:a", "libvorbis", "-q:a", "3", "-map_metadata", "-1", file)
            wav.unlink()
        files.append(f"effects/{file.name}")
    return {"family": info["family"], "seconds": round(seconds, 3), "loop": info["loop"], "files": files}


def music(path, layer, name, family, target):
    piece, seconds, data = render.track(path, score.instruments(HERE / "instruments.txt"), layer, target)
    file = ROOT / "music" / f"{name}.ogg"
    file.write_bytes(data)
    loop = piece.head["loop"] == "yes"
    return {"family": family, "seconds": round(seconds, 3), "loop": loop, "bar": round(piece.seconds_a_beat(0) * piece.bar, 4), "files": [f"music/{file.name}"]}


def jobs():
    """Name, mark of its sources, function and arguments of every sound there should be."""
    levels = families()
    for path in sorted((HERE / "scores").glob("*.txt")):
        head = score.Piece(path, score.instruments(HERE / "instruments.txt")).head
        made = mark(path, HERE / "instruments.txt", *(HERE / f"{n}.py" for n in ("synth", "score", "perform", "render")))
        family = "music" if head["loop"] == "yes" else "sting"
        yield path.stem, made + str(levels[family]), music, (path, "", path.stem, family, levels[family])
        if layer := head.get("also"):
            name = f"{path.stem}-{layer}"
            yield name, made + str(levels[layer]), music, (path, layer, name, layer, levels[layer])
    for _, line in score.lines(HERE / "effects.txt"):
        name, info, _ = synth.parse(line)
        if info["family"] not in levels:
            raise SystemExit(f'effects.txt, {name}: there is no family "{info["family"]}"; families.txt has {", ".join(levels)}')
        level = levels[info["family"]]
        yield name, mark(line, HERE / "synth.py") + str(level), effect, (line, name, info, level)


def main():
    old = json.loads(INDEX.read_text()) if INDEX.exists() else {}
    new, wanted = {}, list(jobs())
    for folder in ("music", "effects"):
        (ROOT / folder).mkdir(exist_ok=True)
    is_done = lambda name, made: old.get(name, {}).get("made") == made and all((ROOT / f).exists() for f in old[name]["files"])
    if any(make is music and not is_done(name, made) for name, made, make, _ in wanted):
        expect(*BAND)
    with ProcessPoolExecutor(os.cpu_count()) as pool:
        running = {}
        for name, made, make, arguments in wanted:
            if is_done(name, made):
                new[name] = old[name]
            else:
                running[pool.submit(make, *arguments)] = name, made
        for done in as_completed(running):
            name, made = running[done]
            new[name] = {**done.result(), "made": made}
            print("built", name)
    INDEX.write_text("{\n" + ",\n".join(f'"{n}": {json.dumps(new[n])}' for n, *_ in wanted) + "\n}\n")
    kept = {f for entry in new.values() for f in entry["files"]}
    for file in [*(ROOT / "music").iterdir(), *(ROOT / "effects").iterdir()]:
        if f"{file.parent.name}/{file.name}" not in kept:
            file.unlink()
            print("removed", file.name)
    print(f"{len(running)} built, {len(wanted) - len(running)} were up to date")


if __name__ == "__main__":
    try:
        main()
    except (score.ScoreError, ValueError) as problem:
        sys.exit(str(problem))
