"""Takes the first frame apart: one SVG per piece, and kit.json with sizes and anchors."""
import json
from kits import *
import buried

OUT = ART + "stage/"
T = DUSK
MAN = json.load(open(OUT + "kit.json"))  # pieces that are drawn elsewhere stay as they are


def put(name, w, h, ax, ay, fn, note, scroll=None):
    a = Art()
    body = fn(a)
    if "tiles" in note and name != "ground-body":  # nothing may leak over the seam
        body = f'<g clip-path="{a.clip("edge", f"M{n(-ax)} {n(-ay)}H{n(w-ax)}V{n(h-ay)}H{n(-ax)}Z")}">\n{body}\n</g>'
    if ax or ay:
        body = f'<g transform="translate({n(ax)} {n(ay)})">\n{body}\n</g>'
    open(OUT + name + ".svg", "w").write(svg(w, h, a.defs, body))
    join = (
        "tiles"
        if "tiles" in note or "platform-mid" in name
        else "joins"
        if name in ("sky", "sky-late", "wing", "pit-floor", "platform-left", "platform-right")
        else None
    )
    MAN[name] = dict(w=w, h=h, ax=ax, ay=ay, **({"scroll": scroll} if scroll else {}), **({join: True} if join else {}), note=note)


def twig_piece(a):
    """Hanging bamboo spray: long leaves in the middle, short ones at both ends, two of them lit."""
    stem = limb([(0, 0, 2.6), (-10, 34, 2.2), (-34, 68, 1.6), (-72, 92, 0.7)])
    L = [
        (-3, 14, 52, 62, 5, 0),
        (-8, 30, 66, 128, -6, 1),
        (-15, 42, 84, 74, 9, 0),
        (-27, 59, 88, 116, -5, 1),
        (-42, 74, 72, 88, 6, 0),
        (-52, 81, 62, 158, -8, 1),
        (-66, 89, 54, 112, 4, 0),
        (-72, 92, 42, 150, -3, 1),
    ]
    dk = "".join(leaf(x, y, l, l * 0.2, an, b) for x, y, l, an, b, k in L if not k)
    lt = "".join(leaf(x, y, l, l * 0.2, an, b) for x, y, l, an, b, k in L if k)
    return G("leaves", P(dk, T["moss2"]), P(stem, T["wood"]), P(lt, mix(T["moss"], T["moss2"], 0.3)))


def grass(a, s, seed, k):
    return G("grass", P(tuft(4, 1, s * 1.1, seed + 1, max(3, k - 2)), T["moss2"]), P(tuft(-3, 1, s, seed, k), T["moss"]))


def rope_ring(a):
    """What a rope is tied to that holds a piece of earth: an iron clamp over its edge, and the knot."""
    clamp = cut([(-19, -4, 1), (-14, -11, 1), (14, -11, 1), (19, -4, 1), (16, 10, 1), (10, 3, 1), (-10, 3, 1), (-16, 10, 1)])
    knot = cut([(-7, -10, 1), (-10, -20), (-5, -29), (5, -29), (10, -20), (7, -10, 1)])
    return G("rope-ring", lit(clamp, T["wood"], T["rim"], -1.6, 1.2), lit(knot, T["rope"], T["paper"], -1, 0.8), P(box(-9, -21, 9, -18), T["rope2"]))


def main():
    L = "tiles at 1920, bottom edge at the bottom of the view"

    put("sky", W, H, 0, 0, lambda a: sky(a, T), "fixed to the screen")
    put("sky-late", W, H, 0, 0, lambda a: sky(a, later(T)), "comes over the sky towards the end of a stage")
    put("layer-1-mountains", W, H, 0, 0, lambda a: far_mountains(a, T) + haze(a, T, "haze1", 520, 700, T["haze"], 0.5), L, 0.08)
    put("layer-2-terraces", W, H, 0, 0, lambda a: terraces(a, T) + village(a, T) + haze(a, T, "haze2", 640, 880, T["haze2"], 0.6), L, 0.2)
    put(
        "layer-3-bamboo-back",
        W,
        H,
        0,
        0,
        lambda a: grove(a, T, GROVE_BACK, "grove-back", T["grove"], 3) + haze(a, T, "haze3", 560, 860, T["haze2"], 0.4),
        L,
        0.35,
    )
    put(
        "layer-4-bamboo-front",
        W,
        H,
        0,
        0,
        lambda a: grove(a, T, GROVE_FRONT, "grove-front", T["grove2"], 5) + haze(a, T, "haze4", 640, 880, T["haze2"], 0.35),
        L,
        0.55,
    )
    put("layer-5-near", W, H, 0, 0, lambda a: near_bamboo(a, T), L + "; in front of everything", 1.25)
    put("wing", 120, H, 0, 0, lambda a: wing(a, T), "closes the stage at the left end of a level; mirror it for the right end")
    put("ground-top", W, 170, 0, 44, lambda a: ground_top(a, T, W, 11), "tiles at 1920; walking line at ay")
    put("pit-floor", 192, 48, 0, 2, lambda a: ground_top(a, T, 192, 1, True), "bare floor under spikes, 3 units; stretch it to the pit")
    put("ground-body", 960, 512, 0, 0, lambda a: ground_body(a, T), "tiles both ways")
    put("ground-under", 960, 68, 0, 60, lambda a: ground_under(a, T), "tiles at 960, below overhangs, upside down; edge at ay")
    put("ground-corner-right", 84, 116, 72, 4, lambda a: ground_end(a, T, 1), "anchor = corner where the ground ends on its right")
    put("ground-corner-left", 84, 116, 12, 4, lambda a: ground_end(a, T, -1), "anchor = corner where the ground ends on its left")
    for k, f in (
        ("left", lambda a: plat_end(a, T, -1)),
        ("mid", lambda a: plat_mid(a, T, 0)),
        ("mid-2", lambda a: plat_mid(a, T, 1)),
        ("right", lambda a: plat_end(a, T, 1)),
    ):
        put(
            "platform-" + k,
            64,
            58,
            0,
            4,
            f,
            "one unit of deck; walking line at ay" + ("; thread at x 22" if k == "left" else "; thread at x 42" if k == "right" else ""),
        )
    B = "stands on the ground; anchor = middle of the foot"
    put("lantern", 170, 306, 100, 292, lambda a: lantern_post(a, T), B + "; glow at (-51, -172)")
    put("lantern-glow", 600, 600, 300, 300, lambda a: lantern_glow(a, T, 0, 0), "behind the ground; anchor = middle")
    put("gate", 312, 300, 160, 288, lambda a: gate(a, T), B)
    put("spikes", 64, 76, 0, 72, lambda a: spikes(a, T, 0), "one unit; anchor = left foot")
    put("spikes-2", 64, 76, 0, 72, lambda a: spikes(a, T, 1), "variant")
    put("jar", 84, 90, 44, 78, lambda a: jar(a, T), B)
    put("hook", 72, 108, 36, 30, lambda a: hook(a, T, 30), "anchor = end of the rope")
    put("rope", 12, 60, 6, 60, lambda a: P(rope_d(60), T["rope"]) + P("M-2.2 -60h1.6V0h-1.6z", T["rope2"], opacity=0.7), "tiles upwards at 60")
    put("rope-ring", 44, 48, 22, 34, rope_ring, "ties a rope to the earth that it holds; anchor = upper edge of that")
    for k, f, w, h in (("coin", coin, 36, 36), ("gem", gem, 48, 50), ("scroll", scroll, 68, 52), ("key", key, 62, 56)):
        put(k, w, h, w / 2, h / 2, lambda a, f=f: f(a, T), "floats; anchor = middle")
    put("pickup-glow", 68, 68, 34, 34, lambda a: pickup_glow(a, T), "behind every pickup")
    put("checkpoint", 130, 200, 60, 186, lambda a: checkpoint(a, T, False), B)
    put("checkpoint-lit", 260, 260, 130, 238, lambda a: checkpoint(a, T, True), B)
    for i, (s, k) in enumerate(((14, 4), (22, 6), (32, 7)), 1):
        put(f"grass-{i}", 60, 44, 34, 40, lambda a, s=s, k=k, i=i: grass(a, s, i * 7, k), B)
    put("leaves", 170, 200, 140, 10, twig_piece, "hangs; anchor = stem")
    for i, f in enumerate((buried.mask, buried.lantern, buried.burrow, buried.jars, buried.bell), 1):
        put(f"buried-{i}", 310, 140, 155, 70, lambda a, f=f: f(a, T), "lies in the earth; anchor = middle")
    put("petal", 24, 16, 18, 6, lambda a: P(leaf(0, 0, 15, 8, 180, 3), T["halo"]), "drifts to the left")
    open(OUT + "kit.json", "w").write("{\n" + ",\n".join(f'  "{k}": {json.dumps(v)}' for k, v in MAN.items()) + "\n}\n")


if __name__ == "__main__":
    main()
