"""Builds kit-test.svg from the files in kit/ alone, the way the game would: tiles, anchors, parallax."""
import json, re
from paper import ART, preview

KIT = ART + "stage/"
MAN = json.load(open(KIT + "kit.json"))
U, W, H = 64, 1920, 1080
used = {}


def load(name):
    s = open(f"{KIT}{name}.svg").read()
    d = re.search(r"<defs>\n(.*?)</defs>\n", s, re.S)
    body = s[(d.end() if d else s.index(">") + 2) : s.rindex("</svg>")]
    t = (d.group(1) if d else "", body)
    pre = name + "_"
    fix = lambda x: re.sub(r"url\(#", f"url(#{pre}", re.sub(r'href="#', f'href="#{pre}', re.sub(r' id="', f' id="{pre}', x)))
    return fix(t[0]) + f'<g id="{name}">\n{fix(t[1])}</g>\n'


def put(name, x=0, y=0, flip=False, s=1):
    """Place a piece by its anchor."""
    used.setdefault(name, load(name))
    m = MAN[name]
    sc = f" scale({-s if flip else s} {s})" if flip or s != 1 else ""
    return f'<use href="#{name}" transform="translate({x} {y}){sc} translate({-m["ax"]:g} {-m["ay"]:g})"/>'


def layer(name, cam):
    o = -(cam * MAN[name]["scroll"]) % W
    return "".join(put(name, round(o) + k * W, 0) for k in (-1, 0))


def top(runs, i, x0, x1, y):
    """Clip of the top strip: straight at a drop, curved up where a wall rises."""
    L, R = i and runs[i - 1][2] > runs[i][2], i + 1 < len(runs) and runs[i + 1][2] > runs[i][2]
    return (
        f"M{x0} {y-44}H{x1}"
        + (f"V{y+16}C{x1-14} {y+50} {x1-60} {y+64} {x1-110} {y+126}" if R else f"V{y+126}")
        + (f"H{x0+110}C{x0+60} {y+64} {x0+14} {y+50} {x0} {y+16}Z" if L else f"H{x0}Z")
    )


def ground(runs, cam):
    """runs = [(first unit, last unit, height in units)]"""
    out, clips = [], []
    for i, (a, b, h) in enumerate(runs):
        x0, x1, y = a * U - cam, b * U - cam, H - h * U
        clips.append(
            f'<clipPath id="body{i}"><path d="M{x0} {y}H{x1}V{H}H{x0}Z"/></clipPath><clipPath id="top{i}"><path d="{top(runs, i, x0, x1, y)}"/></clipPath>'
        )
        o = -cam % 960 - 960
        out.append(
            f'<g clip-path="url(#body{i})">'
            + "".join(put("ground-body", o + k * 960, 600 + 512 * j) for k in range(4) for j in (0,))
            + f'<path fill="url(#depth)" d="M0 {H-230}H{W}V{H}H0Z"/></g>'
        )
    for i, (a, b, h) in enumerate(runs):
        y = H - h * U
        if 0 < i < len(runs) - 1 and runs[i - 1][2] > h < runs[i + 1][2]:
            out.append(f'<g transform="translate({a*U-cam} {y}) scale({(b-a)/3:g} 1)">{put("pit-floor")}</g>')
            continue
        out.append(f'<g clip-path="url(#top{i})">' + "".join(put("ground-top", -cam % W - W + k * W, y) for k in (0, 1)) + "</g>")
    for i, (a, b, h) in enumerate(runs):
        if i + 1 < len(runs) and runs[i + 1][2] < h:
            out.append(put("ground-corner-right", b * U - cam, H - h * U))
        if i and runs[i - 1][2] < h:
            out.append(put("ground-corner-left", a * U - cam, H - h * U))
    return "\n".join(out), "".join(clips)


def platform(u, h, k, cam):
    x, y = u * U - cam, H - h * U
    t = f'<path fill="#FFF1D6" opacity=".5" d="M{x+21} 0h1.8V{y}h-1.8zM{x+k*U-23} 0h1.8V{y}h-1.8z"/>'
    return t + "".join(
        put("platform-left" if i == 0 else "platform-right" if i == k - 1 else ("platform-mid", "platform-mid-2")[i % 2], x + i * U, y) for i in range(k)
    )


def main():
    cam = 2368  # here the seam of every layer is in view
    X = lambda u: u * U - cam
    Y = lambda h: H - h * U
    runs = [(36, 44, 3), (44, 47, 2), (47, 56, 3), (56, 62, 5), (62, 68, 4)]
    back = (
        put("sky") + layer("layer-1-mountains", cam) + layer("layer-2-terraces", cam) + layer("layer-3-bamboo-back", cam) + layer("layer-4-bamboo-front", cam)
    )
    g, clips = ground(runs, cam)
    p = [
        put("lantern-glow", X(53.9) - 51, Y(3) - 172),
        put("lantern-glow", X(60.4) + 51, Y(5) - 172, s=0.8),
        *[put(("spikes", "spikes-2")[i % 2], X(44 + i), Y(2)) for i in range(3)],
        g,
        platform(39, 6, 4, cam),
        platform(49, 7, 3, cam),
        put("checkpoint-lit", X(38.6), Y(3)),
        put("jar", X(42.2), Y(3)),
        put("jar", X(43), Y(3), s=0.8),
        put("lantern", X(53.9), Y(3)),
        put("gate", X(58.4), Y(5)),
        put("lantern", X(60.8), Y(5), True),
        put("checkpoint", X(64), Y(4)),
        put("jar", X(48), Y(3)),
        *[put("rope", X(45.5), 330 - 60 * i) for i in range(6)],
        put("hook", X(45.5), 330),
        put("leaves", X(55.9), 0),
        *[
            put(q, X(u), Y(h))
            for q, u, h in (("grass-2", 40.2, 3), ("grass-1", 48.2, 3), ("grass-3", 50.4, 3), ("grass-2", 62.8, 4), ("grass-1", 41.2, 6), ("grass-2", 50, 7))
        ],
        *[
            put("pickup-glow", X(u), Y(h)) + put(q, X(u), Y(h))
            for q, u, h in (
                ("coin", 44.2, 4.6),
                ("coin", 45, 5.2),
                ("coin", 46, 5.2),
                ("coin", 46.8, 4.6),
                ("scroll", 41, 7),
                ("gem", 50.5, 8),
                ("key", 54.8, 4.4),
            )
        ],
        *[put("petal", x, y, s=s) for x, y, s in ((300, 420, 1), (760, 300, 0.7), (1010, 560, 1.2), (1500, 380, 0.8))],
    ]
    near = layer("layer-5-near", cam)
    depth = '<linearGradient id="depth" gradientUnits="userSpaceOnUse" x1="0" y1="850" x2="0" y2="1080"><stop offset="0" stop-color="#150F2C" stop-opacity="0"/><stop offset="1" stop-color="#150F2C" stop-opacity=".9"/></linearGradient>'
    body = f'<g id="back">{back}</g>\n<g id="play">' + "\n".join(p) + f'</g>\n<g id="front">{near}</g>'
    preview(
        "kit-test",
        f'<svg xmlns="http://www.w3.org/2000/svg" width="{W}" height="{H}" viewBox="0 0 {W} {H}">\n<defs>\n{depth}{clips}\n{"".join(used.values())}</defs>\n{body}\n</svg>\n',
    )
    print("unused pieces:", sorted(set(MAN) - set(used)))


main()
