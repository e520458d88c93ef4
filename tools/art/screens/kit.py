"""Exports the kit: each piece at its smallest size, with the outset its shadow needs, and a JSON with the margins."""
import json, glyphs, items
from ui import *
from ui import _blade
from scene import lantern, figure

K = os.path.join(HERE, "../../../src/Content/art/screens")
META = json.load(open(f"{K}/kit.json"))  # pieces that are drawn elsewhere stay as they are


def out(name, w, h, pad, slices, draw):
    """slices: margins l, t, r, b measured on the image (None: fixed size)."""
    BLURS.clear()
    b = draw(pad, pad)
    W, H = w + 2 * pad, h + 2 * pad
    open(f"{K}/{name}.svg", "w").write(doc(W, H, b).replace("<defs></defs>\n", ""))
    META[name] = {"size": [W, H], "outset": pad} | ({"slice": list(slices)} if slices else {})


out("panel", 216, 216, 60, (164, 164, 164, 164), lambda x, y: panel(x, y, 216, 216))
out("panel-lit", 216, 216, 60, (164, 164, 164, 164), lambda x, y: lit(x, y, 216, 216, under=ROSE))
out("panel-inner", 64, 64, 4, (20, 20, 20, 20), lambda x, y: recess(x, y, 64, 64, "panel-inner"))
for k in ("ember", "gold", "jade", "red", "quiet"):
    for st in ("normal", "pressed"):
        out(f"button-{k}" + ("" if st == "normal" else "-pressed"), 120, 88, 36, (86, 72, 86, 72), lambda x, y: button(x, y, 120, 88, k, st))
out("button-disabled", 120, 88, 36, (86, 72, 86, 72), lambda x, y: button(x, y, 120, 88, "ember", "disabled"))
out("tab", 120, 96, 28, (82, 66, 82, 66), lambda x, y: tab(x, y, 120, 96 + 28))
out("tab-active", 120, 96, 28, (82, 66, 82, 66), lambda x, y: tab(x, y, 120, 96 + 28, True))
out("chip", 48, 48, 4, (18, 18, 18, 18), lambda x, y: chip(x, y, 48, 48))
for r in RARITY:
    out(f"card-{r}", 216, 216, 56, (152, 152, 152, 152), lambda x, y: card(x, y, 216, 216, r))
    out(f"item-{r}", 120, 120, 20, (62, 62, 62, 62), lambda x, y: item(x, y, 120, r))
    out(f"rose-{r}", 280, 280, 12, None, lambda x, y: rose(x + 140, y + 140, 136, r))


# The back of a card is night paper; on its middle lies a lantern moon in a wreath.
def back(x, y, w, h):
    d = eave(x, y, w, h, 12, 72, 12, 12)
    return g(
        "card-back",
        soft(d, 16, 0, 16, 0.6),
        path(d, "#1F153D", extra='transform="translate(3 8)"'),
        sheet(d, "#4B3370", "#C98272", None, 0, 1.8, 2.6),
        path(cut(x + 12, y + 22, w - 24, h - 34, 34, 34, 34, 34), "#C98272"),
        path(cut(x + 14, y + 24.500, w - 28, h - 38, 33, 33, 33, 33), PLUM),
        path(cut(x + 24, y + 34, w - 48, h - 58, 28, 28, 28, 28), "#5B3F7A"),
        path(cut(x + 26, y + 36, w - 52, h - 62, 27, 27, 27, 27), "#281A48"),
    )


def crest(cx, cy):
    rays = "".join(f"M{P(pol(64, a - 5, (cx, cy)))}L{P(pol(128, a, (cx, cy)))}L{P(pol(64, a + 5, (cx, cy)))}Z" for a in range(0, 360, 30))
    return g(
        "crest",
        path(rays, "#3D2962"),
        petals(cx, cy, 66, 92, 16, ["#B07BD0", "#7B4F9E", "#5B3F7A", "#43305F"], 11.25),
        sheet(circle(cx, cy, 68), "#C98272", "#FFC9A0", "#7E3F58", 4, 1, 1.6),
        path(circle(cx, cy, 61), "#1B1236"),
        path(circle(cx - 4, cy + 2, 44), GOLD),
        path(circle(cx - 8, cy - 1, 39), "#FFE3A0"),
        path(circle(cx + 18, cy - 12, 38), "#1B1236"),
    )


out("card-back", 216, 216, 56, (152, 152, 152, 152), lambda x, y: back(x, y, 216, 216))
out("crest", 264, 264, 4, None, lambda x, y: crest(x + 132, y + 132))
out("bar-back", 64, 42, 4, (12, 4, 28, 4), lambda x, y: bar_back(x, y, 64, 42))
for k, c in (("health", RED), ("energy", GOLD)):
    out(f"bar-fill-{k}", 48, 32, 0, (4, 0, 18, 0), lambda x, y: bar_fill(x, y, 48, 32, c))
out("bar-plain", 48, 18, 0, (4, 0, 10, 0), lambda x, y: path(_blade(x, y, 48, 18, 18 * 0.45), "#FFFFFF"))
out("bar-window", 60, 60, 2, (20, 20, 20, 20), lambda x, y: path(cut(x, y, 60, 60, 12, 5, 12, 5), "#FFFFFF"))
out("bar-lost", 48, 32, 0, (4, 0, 18, 0), lambda x, y: path(_blade(x, y, 48, 32, 32 * 0.45), CREAM, 0.85))
for nme, a in (("control", {}), ("control-pressed", {"state": "pressed"}), ("control-cooling", {"state": "disabled"})):
    out(nme, 160, 160, 28, None, lambda x, y: control(x + 80, y + 80, 80, None, **a))
# The rest after a skill, and the time that is left in another shape.
out("control-fan", 160, 160, 28, None, lambda x, y: fan(x + 81, y + 82, 70.4, 1))
out("control-time", 160, 160, 28, None, lambda x, y: fan(x + 81, y + 82, 70.4, 1, "#2F8577", "#276F68"))
out("select", 96, 96, 12, (40, 40, 40, 40), lambda x, y: select(x, y, 96, 96, "#FFFFFF"))
# With an edge of ink, so that it's seen on lit paper, too.
out(
    "focus",
    96,
    96,
    12,
    (40, 40, 40, 40),
    lambda x, y: select(x, y, 96, 96, INK, "edge").replace("<path ", f'<path stroke="{INK}" stroke-width="4" stroke-linejoin="round" ')
    + select(x, y, 96, 96, "#FFFFFF", "focus"),
)
out("badge", 32, 32, 6, None, lambda x, y: badge(x + 16, y + 16, 13))
out("badge-number", 40, 40, 6, None, lambda x, y: badge(x + 20, y + 20, 17))
out("life", 64, 72, 4, None, lambda x, y: lantern(x + 32, y + 8, 50, True, 0, GOLD, "#1B1636"))
out("life-lost", 64, 72, 4, None, lambda x, y: lantern(x + 32, y + 8, 50, False, 0, "#6B5585"))
out("scroll-found", 72, 72, 4, None, lambda x, y: mark(x + 36, y + 36, 66))
out("scroll-missing", 72, 72, 4, None, lambda x, y: mark(x + 36, y + 36, 66, False))
out("scroll-missing-lit", 72, 72, 4, None, lambda x, y: mark(x + 36, y + 36, 66, False, "lit"))
for k, c in (("ember", EMBER), ("jade", JADE), ("gold", GOLD)):
    out(f"panel-lit-{k}", 216, 216, 60, (164, 164, 164, 164), lambda x, y: lit(x, y, 216, 216, under=c))
for r in RARITY:
    b, l, dp, _ = RARITY[r]
    out(f"tag-{r}", 48, 42, 6, (20, 20, 20, 20), lambda x, y: sheet(cut(x, y, 48, 42, 9, 4, 9, 4), b, l, dp, 4, 1, 1.5))
out("price", 40, 40, 2, (14, 14, 14, 14), lambda x, y: path(cut(x, y, 40, 40, 8, 4, 8, 4), INK, 0.92))
out(
    "square",
    96,
    96,
    20,
    (44, 44, 44, 44),
    lambda x, y: soft(cut(x, y, 96, 96, 14, 6, 14, 6), 6, 0, 7, 0.4) + sheet(cut(x, y, 96, 96, 14, 6, 14, 6), "#4B3370", "#C98272", "#1F153D", 5),
)
out("square-pressed", 96, 96, 20, (44, 44, 44, 44), lambda x, y: sheet(cut(x, y + 5, 96, 96, 14, 6, 14, 6), "#3F2B60", "#A8707A", "#1F153D", 1))
out("plus-sheet", 42, 44, 2, None, lambda x, y: path(cut(x, y, 42, 44, 6, 3, 6, 3), "#4B3370"))
out("pip", 22, 18, 2, None, lambda x, y: path(poly([(x, y + 9), (x + 11, y), (x + 22, y + 9), (x + 11, y + 18)]), "#FFFFFF"))
out("arrow", 18, 18, 2, None, lambda x, y: path(f"M{P((x, y))}L{P((x+18, y+9))}L{P((x, y+18))}Z", "#FFFFFF"))
out("slot-empty", 120, 120, 4, (24, 24, 24, 24), lambda x, y: recess(x, y, 120, 120, "free", "#20163F", "#4A3470", 12))
SIGN = "M0 -10H396V66L378 84C278 76 118 76 18 84L0 66Z"
out(
    "sign",
    396,
    84,
    20,
    None,
    lambda x, y: g(None, soft(SIGN, 8, 0, 6, 0.4), path(SIGN, "#C98272", 0.9, 'transform="translate(0 2)"'), path(SIGN, "#231746", 0.96), t=at(x, y)),
)
LEVEL = cut(0, 0, 62, 38, 8, 4, 8, 4)
out("level", 62, 38, 6, (20, 16, 20, 16), lambda x, y: g(None, sheet(LEVEL, GOLD, "#FFF4D0", "#A9502F", 3, 1, 1.4), t=at(x, y)))

# The hero's window beside the health bar; the ring round it is the game's.
out(
    "portrait",
    150,
    150,
    16,
    None,
    lambda x, y: g(
        None,
        soft(circle(75, 75, 75), 8, 0, 6, 0.4),
        path(circle(75, 75, 75), "#1B1236", 0.95),
        f'<clipPath id="face"><path d="{circle(75, 75, 58)}"/></clipPath>',
        path(circle(75, 75, 58), "#B35A7A"),
        path(circle(92.4, 69.2, 36), "#F0A077"),
        g(None, figure(61, 327, 0.7), extra='clip-path="url(#face)"'),
        t=at(x, y),
    ),
)
# What cards hang on.
ROPE = [(0, 25), (282, 59), (694, 71), (1106, 53), (1420, 0)]
out(
    "rope",
    1420,
    80,
    2,
    None,
    lambda x, y: g(
        None,
        path(smooth(ROPE) + "L" + P((1420, 4)) + smooth([(a, b + 5) for a, b in ROPE][::-1], first=False) + "Z", "#E08B6E"),
        path(smooth([(a, b + 2.5) for a, b in ROPE]) + "L" + P((1420, 5)) + smooth([(a, b + 5) for a, b in ROPE][::-1], first=False) + "Z", "#8E4458"),
        t=at(x, y),
    ),
)
out(
    "cord",
    28,
    96,
    2,
    None,
    lambda x, y: g(None, path("M1 0L13 84h3L27 0h-4L14.5 76L5 0Z", "#E8433A"), path(circle(14, 86, 8), "#B92A3F"), path(circle(13, 85, 6), RED), t=at(x, y)),
)


def strip(name, h, d, *layers):
    """A strip of paper as wide as the screen."""
    BLURS.clear()
    b = "".join(layer(d) for layer in layers)
    open(f"{K}/{name}.svg", "w").write(doc(1920, h, b))


strip(
    "strip-top",
    140,
    "M0 0H1920V92C1500 104 420 104 0 92Z",
    lambda d: soft(d, 10, 0, 8, 0.5),
    lambda d: path(d, "#E08B6E", extra='transform="translate(0 2.5)"'),
    lambda d: path(d, "#231746"),
)
strip(
    "strip-bottom",
    146,
    "M0 24C420 14 1500 14 1920 24V146H0Z",
    lambda d: soft(d, 12, 0, -6, 0.5),
    lambda d: path(d, "#E08B6E"),
    lambda d: path(d, "#1D1339", extra='transform="translate(0 2.5)"'),
)
open(f"{K}/kit.json", "w").write(listed(META))
G = os.path.join(HERE, "../../../src/Content/art/glyphs")
os.makedirs(G, exist_ok=True)
for k in glyphs.G:
    open(f"{G}/{k}.svg", "w").write(
        f'<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64" width="64" height="64">\n<g id="{k}">\n'
        + glyphs.body(k).replace("/><", "/>\n<")
        + "\n</g>\n</svg>\n"
    )
os.makedirs(f"{G}/ink", exist_ok=True)  # the same for lit paper
for k in glyphs.G:
    open(f"{G}/ink/{k}.svg", "w").write(
        f'<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64" width="64" height="64">\n<g id="{k}">\n'
        + glyphs.body(k, INK, "#4B3370", CREAM).replace("/><", "/>\n<")
        + "\n</g>\n</svg>\n"
    )
print(len(META), "kit pieces,", len(glyphs.G), "glyphs")
