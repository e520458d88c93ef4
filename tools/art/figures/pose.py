#!/usr/bin/env python3
"""Poses paper puppets and renders a sheet.

  python3 pose.py hero.svg OUT.png [-p idle,run1,...] [-H 150] [-c 8] [-b '#5B3F7A']
  python3 pose.py hero.svg OUT.svg -p slash2        one posed puppet as a drawing

-H is the height in pixels of 2.3 units (the hero), so every puppet keeps its size beside the others.
poses.json: {"pose": {"limb": angle | [angle, dx, dy, sx, sy], "air": 0, "show": "a b", "hide": "c"}}
-p walk1+carry lays the limbs of one pose over another.
"""
import argparse, copy, json, math, os, pathlib, re, subprocess, tempfile
import xml.etree.ElementTree as ET

HERE = os.path.join(os.path.dirname(os.path.abspath(__file__)), "../../../src/Content/art/figures")
NS = "{http://www.w3.org/2000/svg}"
ET.register_namespace("", NS[1:-1])
HERO = 460  # drawing units of 2.3 world units


# the renderer draws no text, so labels are strokes over a grid of 3 by 5 points
GLYPHS = dict(
    zip(
        "abcdefghijklmnopqrstuvwxyz0123456789",
        """0401102124/0222 00041423221202/0010211202 201001031424 00041423211000
20000424/0212 200004/0212 2010010314242212 0004/2024/0222 1014 20231403 0004/200224 000424 0400122024 04002420 10010314232110
040010211202 10010314232110/1324 040010211202/1224 20100112231404 0020/1014 0003142320 001420 0004122420 0024/2004 001220/1214
00200424 10010314232110 011014 0110210424 00102112231404 100323/2024 20000212231404 20100103142312 002014 1001122314031221 2210010212222314""".split(),
    )
)


def label(text, x, y, h):
    u, d = h / 4, ""
    x -= len(text) * 3 * u / 2
    for c in text.lower():
        for s in GLYPHS.get(c, "").split("/"):
            d += "".join(f'{"L" if i else "M"}{x + int(s[i]) * u:.1f},{y + int(s[i + 1]) * u:.1f}' for i in range(0, len(s), 2))
        x += 3 * u
    return f'<path d="{d}" fill="none" stroke="#FFF1D6" stroke-opacity=".75" stroke-width="{h / 7:.1f}"/>'


def load(name):
    return ET.parse(name if os.path.exists(name) else os.path.join(HERE, name)).getroot()


def poses(file="poses.json"):
    return json.load(open(os.path.join(HERE, file)))


def mul(m, o):
    a, b, c, d, e, f = m
    A, B, C, D, E, F = o
    return (a * A + c * B, b * A + d * B, a * C + c * D, b * C + d * D, a * E + c * F + e, b * E + d * F + f)


def at(m, x, y):
    return m[0] * x + m[2] * y + m[4], m[1] * x + m[3] * y + m[5]


def limb(v):
    v = list(v) if isinstance(v, (list, tuple)) else [v]
    return (v + [0, 0, 0, 1, 1][len(v) :]) if len(v) != 4 else v + [v[3]]


def turn(pose, name, pivot):
    """What a pose does to a limb, about its joint."""
    (px, py), (a, dx, dy, sx, sy) = pivot, limb(pose.get(name, 0))
    c, s = math.cos(math.radians(a)), math.sin(math.radians(a))
    return mul(mul((1, 0, 0, 1, px + dx, py + dy), (c, s, -s, c, 0, 0)), mul((sx, 0, 0, sy, 0, 0), (1, 0, 0, 1, -px, -py)))


def mix(a, b, t):
    """The pose between a and b: what a game does every frame."""
    out = {}
    for k in {**a, **b}:
        if k in ("show", "hide"):
            out[k] = (a if t < 0.5 else b).get(k, "")
        elif k == "air":
            if k in a and k in b:
                out[k] = a[k] * (1 - t) + b[k] * t
            elif k in (a if t < 0.5 else b):
                out[k] = (a if t < 0.5 else b)[k]
        else:
            p, q = limb(a.get(k, 0)), limb(b.get(k, 0))
            out[k] = [x * (1 - t) + y * t for x, y in zip(p, q)]
    return out


def apply(svg, pose):
    """A copy of the puppet's top group with the pose written on it, feet on the ground unless `air` is set."""
    fig = copy.deepcopy(next(g for g in svg if g.tag == NS + "g"))
    show, hide = pose.get("show", "").split(), pose.get("hide", "").split()
    soles = {}

    def walk(g, m):
        name = g.get("data-limb")
        if name:
            if name in show and "display" in g.attrib:
                del g.attrib["display"]
            if name in hide:
                g.set("display", "none")
            a, dx, dy, sx, sy = limb(pose.get(name, 0))
            px, py = map(float, g.get("data-pivot").split(","))
            m = mul(m, turn(pose, name, (px, py)))
            w = []
            if dx or dy:
                w.append(f"translate({dx:g} {dy:g})")
            if a:
                w.append(f"rotate({a:g} {px:g} {py:g})")
            if sx != 1 or sy != 1:
                w.append(f"translate({px:g} {py:g}) scale({sx:g} {sy:g}) translate({-px:g} {-py:g})")
            if w:
                g.set("transform", " ".join(w))
        for q in g.get("data-touch", "").split():
            x, y = map(float, q.split(","))
            soles.setdefault(name, []).append(at(m, x, y))
        for k in g:
            if k.tag == NS + "g":
                walk(k, m)

    walk(fig, (1, 0, 0, 1, 0, 0))
    y = -pose["air"] if "air" in pose else -max((p[1] for v in soles.values() for p in v), default=0)
    for e in fig.iter():
        e.attrib.pop("id", None)
    return fig, y, soles


def find(P, name):
    """'walk1+carry': later poses replace the limbs they name; '+torso' in a pose turns the torso further."""
    out = {}
    for q in name.split("+"):
        for k, v in P.get(q, {}).items():
            if k[0] == "+":
                k, (a, b) = k[1:], (limb(out.get(k[1:], 0)), limb(v))
                v = [a[0] + b[0], a[1] + b[1], a[2] + b[2], a[3] * b[3], a[4] * b[4]]
            out[k] = v
    return out


def draw(svg, pose, x=0, y=0, k=1, flip=False, rim=0):
    """rim: lantern light, the whole figure once more behind itself in one colour, `rim` pixels forward and up."""
    fig, dy, _ = apply(svg, pose)
    t = ET.tostring(fig, encoding="unicode").replace(f' xmlns="{NS[1:-1]}"', "")
    at = lambda x, y, t: f'<g transform="translate({x:.1f} {y + dy * k:.1f}) scale({-k if flip else k:.4f} {k:.4f})">{t}</g>'
    if not rim:
        return at(x, y, t)
    flat = re.sub(r"<(circle|ellipse)[^>]*-glow[^>]*>", "", t)
    flat = re.sub(r'(fill|stroke)(="|:)(#\w+|url\([^)]*\))', r"\1\2#F08A4B", flat)
    return at(x + (-rim if flip else rim), y - rim * 0.7, flat) + at(x, y, t)


def defs(svg):
    return "".join(ET.tostring(c, encoding="unicode").replace(f' xmlns="{NS[1:-1]}"', "") for d in svg if d.tag == NS + "defs" for c in d)


def render(body, w, h, out, d="", bg="#5B3F7A", scale=1):
    s = f'<svg xmlns="http://www.w3.org/2000/svg" width="{w:.0f}" height="{h:.0f}" viewBox="0 0 {w:.0f} {h:.0f}"><defs>{d}</defs><rect width="100%" height="100%" fill="{bg}"/>{body}</svg>'
    if out.endswith(".svg"):
        return open(out, "w").write(s)
    with tempfile.NamedTemporaryFile("w", suffix=".svg", delete=False) as f:
        f.write(s)
    subprocess.run([str(pathlib.Path(__file__).resolve().parent.parent / "render.sh"), f.name, out, str(int(w * scale))], check=True, stdout=subprocess.DEVNULL)
    os.unlink(f.name)


def sheet(cells, out, H=150, cols=8, bg="#6B4A80", cw=1.45, ch=1.5, ground=True, foot=0.16):
    """cells: [(svg, pose, label)]"""
    k = H / HERO
    cw, ch = H * cw, H * ch
    rows = -(-len(cells) // cols)
    body, seen = [], {}
    for i, (svg, pose, label_) in enumerate(cells):
        seen[id(svg)] = defs(svg)
        x, y = (i % cols + 0.5) * cw, (i // cols + 1 - foot) * ch
        if ground:
            body.append(f'<path d="M{x - cw * .46:.0f},{y:.1f}h{cw * .92:.0f}" stroke="#1B1636" stroke-opacity=".5" stroke-width="1.2"/>')
        if label_.startswith("wall"):
            body.append(
                f'<path d="M{x + 70 * k:.1f},{y - ch * .8:.1f}h{cw * .46 - 70 * k:.1f}V{y:.1f}h{-cw * .46 + 70 * k:.1f}Z" fill="#1B1636" fill-opacity=".5"/>'
            )
        body.append(draw(svg, pose, x, y, k))
        if label_:
            body.append(label(label_, x, y + ch * foot * 0.35, max(7, H * 0.045)))
    render("".join(body), cw * min(cols, len(cells)), ch * rows, out, "".join(seen.values()), bg)


if __name__ == "__main__":
    a = argparse.ArgumentParser(description=__doc__, formatter_class=argparse.RawDescriptionHelpFormatter)
    a.add_argument("svg")
    a.add_argument("out")
    a.add_argument("-p", "--poses", default="")
    a.add_argument("-H", "--height", type=float, default=150)
    a.add_argument("-c", "--cols", type=int, default=8)
    a.add_argument("-b", "--bg", default="#6B4A80")
    a.add_argument("-W", "--cell", default="1.45,1.5")
    o = a.parse_args()
    P, svg = poses(), load(o.svg)
    names = o.poses.split(",") if o.poses else [k for k in P if not k.startswith("_")]
    cw, ch = map(float, o.cell.split(","))
    sheet([(svg, find(P, q), q) for q in names], o.out, o.height, min(o.cols, len(names)), o.bg, cw, ch)
