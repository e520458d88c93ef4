"""Pickups, breakables, plants, birds and people of a stage: one SVG a piece into art/things, and its kit.json. 64 drawing units to a unit."""
import os
from kits import write_notes
from props import *

OUT = ART + "things/"
T = DUSK
MAN = {}
RIMSTONE = mix(T["stone"], T["rim"], 0.55)
CLAY, CLAY2, CLAY3 = "#A8523F", "#C9705C", "#6A2F4E"
DARK, BLOOD, PALE = "#2B1230", "#5A2140", "#FFD9C0"
GREEN, GREEN2, GREEN3 = "#3E8A5A", "#265A44", "#A9E08A"


def put(name, w, h, ax, ay, fn, *args, **join):
    a = Art()
    os.makedirs(OUT, exist_ok=True)
    open(OUT + name + ".svg", "w").write(svg(w, h, a.defs, f'<g transform="translate({n(ax)} {n(ay)})">\n{fn(a, *args)}\n</g>'))
    MAN[name] = dict(ax=ax, ay=ay, **join)


def thorn(x, y, h, w, an):
    """Vermilion with a pale tip, as all danger has it."""
    return f'<g transform="translate({n(x)} {n(y)}) rotate({n(an)})">{P(poly((-w, 2), (0, -h), (w, 2)), T["danger"])}{P(poly((0, -h), (w * .5, -h * .48), (-w * .2, -h * .6)), PALE)}</g>'


def charm(x, y, s=1, colour=CLAY):
    """The paper seal on what breaks."""
    return f'<g transform="translate({n(x)} {n(y)}) scale({n(s, 2)}) rotate(-4)">{P(poly((-10, -16), (10, -17), (12, 16), (0, 12), (-9, 17)), T["paper"])}{P(crest_d(.6, -2, 6), colour)}</g>'


# ---- what breaks ------------------------------------------------------------------------
def crate(a):
    o = cut([(-31, 0, 1), (-32, -58, 1), (31, -60, 1), (32, 0, 1)])
    slats = "".join(poly((-29, y), (29, y - 1), (29, y + 1.6), (-29, y + 2.6)) for y in (-46, -31, -16))
    frame = poly((-32, -58), (-23, -58), (-22, 0), (-31, 0)) + poly((23, -60), (31, -60), (32, 0), (24, 0))
    brace = poly((-23, -8), (-23, -17), (23, -53), (23, -43))
    rope = "M-32 -36Q0 -29 32 -37V-31Q0 -23 -32 -30Z"
    return G(
        None,
        shadow(a, o, 0.4, -6, 3),
        lit(o, CLAY, T["rim"], -2.2, 1),
        P(slats, CLAY3),
        P(brace, CLAY2),
        lit(frame, "#8A4038", T["rim"], -1.4, 0.4),
        P(rope, T["rope"]),
        charm(0, -31, 0.8),
    )


def rock(a, cracked):
    """A boulder that fills a passage: 2 units wide, 3 high."""
    o = cut([(-62, 0, 1), (-68, -40), (-60, -96), (-44, -150), (-12, -190), (26, -184), (52, -146), (64, -90), (70, -36), (62, 0, 1)])
    shade = cut([(-62, 0, 1), (-68, -40), (-60, -96), (-44, -150), (-12, -190, 1), (-24, -140), (-34, -84, 1), (-16, -50), (-26, 0, 1)])
    face = cut([(30, -180, 1), (52, -146), (64, -90, 1), (40, -104), (22, -140, 1)])
    rope = "M-66 -84Q0 -66 66 -88V-76Q0 -54 -66 -72Z"
    twist = "".join(f"M{x} {n(-77 + 7 * math.cos(x / 42))}l6 1l-4 11l-6 -1z" for x in range(-56, 62, 15))
    tags = "".join(f"M{x} {y}h8v9h5v9h5l-2 11h-8v-10h-5v-10h-3z" for x, y in ((-44, -66), (30, -68)))
    parts = [shadow(a, o, 0.45, -8, 3), lit(o, CLAY, T["rim"], -2.6, 1.2), P(shade, "#7E3A42"), P(face, CLAY2)]
    if cracked:
        cr = (
            limb([(-64, -118, 5), (-38, -126, 4), (-20, -104, 4.6), (6, -122, 4), (26, -96, 3.4), (66, -108, 5)])
            + limb([(6, -122, 4), (0, -154, 3), (14, -186, 2)])
            + limb([(-20, -104, 4), (-26, -58, 3.4), (-8, -30, 3), (-16, 0, 3)])
            + limb([(26, -96, 3), (36, -50, 2.6), (28, 0, 2)])
        )
        chips = cut([(-66, -60, 1), (-46, -66, 1), (-50, -40, 1), (-68, -34, 1)]) + cut([(44, -160, 1), (30, -150, 1), (38, -136, 1), (55, -140, 1)])
        parts.append(P(cr + chips, DARK))
    return G(None, *parts, P(rope, T["rope"]), P(twist, T["rope2"]), P(tags, T["paper"]), charm(0, -64, 1.25))


def basket(a):
    """It gives way a little when somebody leans on it."""
    o = cut([(-24, 0, 1), (-33, -20), (-34, -44), (-28, -52, 1), (28, -53, 1), (34, -44), (33, -20), (24, 0, 1)])
    weave = "".join(
        cut([(x - 6, y, 1), (x, y - 3.4), (x + 6, y, 1), (x, y + 3)]) for r, y in enumerate((-42, -32, -22, -12)) for x in range(-21 + (r % 2) * 7, 26, 14)
    )
    lid = cut([(-32, -50, 1), (-22, -62), (0, -68), (22, -62), (32, -51, 1), (0, -47)])
    return G(
        None,
        shadow(a, o, 0.4, -6, 3),
        lit(o, T["rope2"], T["rim"], -2.2, 1),
        P(weave, T["rope"]),
        lit(lid, T["wood2"], T["rim"], -1.8, 1.4),
        P(disc(0, -68, 5), T["rope"]),
        P("M-31 -48H31V-44H-31Z", "#6A4450"),
    )


# ---- plants: two halves of a bud that turn about its stalk -----------------------------------
def rosette(a):
    back = "".join(leaf(0, 0, L, 17, an, b) for L, an, b in ((72, -152, 16), (76, -28, -16), (50, -118, 8), (54, -62, -8)))
    front = "".join(leaf(0, 3, L, 20, an, b) for L, an, b in ((60, -170, 12), (64, -10, -12), (40, -134, 6), (38, -46, -6)))
    stalk = limb([(0, 4, 11), (0, -18, 9), (0, -36, 11)])
    veins = "".join(leaf(4 * (1 if abs(an) < 90 else -1), 1, L, 2.4, an, b) for L, an, b in ((54, -10, -10), (50, -170, 10)))
    return G(
        None,
        shadow(a, front, 0.4, -5, 4),
        lit(back, GREEN2, GREEN, -1.6, 1),
        lit(stalk, GREEN2, GREEN3, -2, 0),
        lit(front, GREEN, GREEN3, -2, 1.4),
        P(veins, GREEN2),
    )


def bud(a):
    """The right half; the stalk's end is the origin."""
    o = cut([(0, 8, 1), (22, -2), (36, -28), (32, -58), (14, -82), (-4, -94, 1), (-2, -60), (-6, -28)])
    inner = cut([(0, 4, 1), (4, -30), (5, -60), (-4, -94, 1), (-6, -60), (-8, -28)])
    teeth = "".join(thorn(x, y, h, 4, an) for x, y, h, an in ((2, -74, 16, -74), (4, -56, 20, -82), (3, -37, 18, -90), (1, -20, 13, -98)))
    spots = disc(20, -36, 5) + disc(16, -58, 3.6) + disc(14, -16, 3)
    return G(None, teeth, shadow(a, o, 0.3, -4, 4), P(inner, BLOOD), lit(o, "#7A2D52", T["rim"], -2.2, 1), P(spots, T["danger"]))


def throat(a):
    """Seen between the open halves."""
    o = cut([(-20, 4, 1), (-24, -18), (0, -34), (24, -18), (20, 4, 1)])
    return G(None, P(o, BLOOD), P(cut([(-13, 0, 1), (-15, -14), (0, -24), (15, -14), (13, 0, 1)]), T["danger"]), P(disc(0, -12, 5), PALE))


def vine(a):
    """Grows out of a wall at its left; the bud sits at the right end, 1.1 units out."""
    stem = limb([(-4, 26, 13), (18, 22, 10), (44, 8, 8), (70, -4, 8)])
    roots = limb([(-4, 30, 6), (2, 64, 4), (-2, 96, 1)]) + limb([(-4, 14, 6), (6, -30, 4), (-1, -66, 1)]) + limb([(6, -16, 3), (20, -34, 2), (16, -50, 0.6)])
    leaves = "".join(
        leaf(x, y, L, 17, an, b)
        for x, y, L, an, b in ((14, 18, 56, 74, 10), (34, 12, 46, 104, -6), (22, 18, 44, -104, 8), (2, 62, 32, 30, 6), (4, -36, 34, -20, -6))
    )
    return G(None, shadow(a, stem, 0.4, -6, 6), P(roots, GREEN2), lit(stem, GREEN2, GREEN3, -1.6, 2), lit(leaves, GREEN, GREEN3, -2, 1.4))


def seed(a):
    th = "".join(thorn(9 * math.sin(math.radians(an)), -9 * math.cos(math.radians(an)), 9, 3.4, an) for an in range(0, 360, 60))
    return G(None, th, lit(disc(0, 0, 10), BLOOD, T["danger"], -1.2, 0.8), P(disc(2, -2, 3), T["gold2"]))


def bomb(a):
    o = cut([(0, -25, 1), (18, -18), (25, 2), (14, 21), (0, 25, 1), (-15, 21), (-25, 2), (-18, -18)])
    th = "".join(thorn(21 * math.sin(math.radians(an)), -21 * math.cos(math.radians(an)), 14, 5, an) for an in (40, 80, 130, 180, 230, 280, 320))
    return G(
        None,
        th,
        lit(o, GREEN, GREEN3, -2, 1.2),
        P(cut([(-24, 4, 1), (0, 10), (25, 3, 1), (14, 21), (0, 25, 1), (-15, 21)]), GREEN2),
        P("M-8 -6h5v6h-5zM4 -6h5v6h-5z", T["paper"]),
        P(leaf(0, -24, 22, 9, -40, 3), T["danger"]),
    )


# ---- crows, bats, a kite ---------------------------------------------------------------------
INKB, INKR = "#17112E", "#6A5490"


def crow_sit(a):
    body = cut([(-26, -34, 1), (-18, -44), (-6, -42), (6, -30), (22, -14), (40, 4, 1), (16, -2), (0, -4), (-12, -12), (-16, -26)])
    wing = cut([(-4, -28, 1), (12, -20), (34, 0, 1), (10, -6), (-6, -14)])
    beak = poly((-24, -38), (-36, -32), (-23, -31))
    return G(
        None,
        P(limb([(-2, -6, 1.6), (-3, 2, 1.2)]) + limb([(4, -6, 1.6), (4, 2, 1.2)]), INKB),
        P(beak, "#8A5A4E"),
        lit(body, INKB, INKR, -1.6, 1),
        P(wing, "#2B2150"),
        P(disc(-18, -38, 1.9), T["gold"]),
    )


def crow_fly(a, up):
    s = 1 if up else -0.7
    body = cut([(-26, -4, 1), (-16, -9), (0, -8), (20, -2), (40, 3, 1), (18, 5), (-2, 5), (-16, 2)])
    wing = cut([(-8, -4, 1), (-6, -24 * s), (8, -44 * s), (30, -52 * s, 1), (24, -36 * s), (28, -30 * s, 1), (18, -18 * s), (20, -12 * s, 1), (12, -2, 1)])
    far = cut([(-10, -5, 1), (-16, -24 * s), (-10, -42 * s, 1), (-2, -22 * s), (4, -4, 1)])
    return G(
        None,
        P(far, "#2B2150"),
        P(poly((-25, -6), (-38, -1), (-24, 0)), "#8A5A4E"),
        lit(body, INKB, INKR, -1.4, 0.8),
        lit(wing, INKB, INKR, -1.6, 1),
        P(disc(-19, -4, 1.8), T["gold"]),
    )


def bat(a):
    return P(
        cut(
            [
                (0, 4, 1),
                (-4, -4),
                (-6, -10, 1),
                (-2, -7),
                (2, -7),
                (6, -10, 1),
                (5, -4),
                (14, -12),
                (30, -10, 1),
                (26, 0),
                (20, -2, 1),
                (14, 4),
                (9, 0, 1),
                (3, 8),
            ]
        )
        + cut([(0, 4, 1), (-14, -12), (-30, -10, 1), (-26, 0), (-20, -2, 1), (-14, 4), (-9, 0, 1), (-3, 8)]),
        "#FFFFFF",
    )


def far_kite(a):
    """White, because the distance tints it: four sails with slits between them, and a tail with bows."""
    sails = (
        poly((-1, -2), (-1, -34), (-26, -3)) + poly((1.4, -2), (1.4, -34), (24, -3)) + poly((-1, 1), (-26, 0), (-1, 34)) + poly((1.4, 1), (24, 0), (1.4, 34))
    )
    tail = limb([(0, 33, 1), (9, 48, 0.9), (-3, 64, 0.8), (8, 80, 0.6)])
    bows = "".join(poly((x - 7, y - 4), (x, y), (x - 7, y + 4)) + poly((x + 7, y - 5), (x, y), (x + 7, y + 3)) for x, y in ((8, 47), (-2, 63), (8, 80)))
    return P(sails + tail + bows, "#FFFFFF")


def dragon(a):
    """A paper kite that has come alive; it flies to the left, its claws hold the origin."""
    body = limb([(-72, -44, 15), (-38, -62, 17), (0, -46, 16), (40, -58, 13), (78, -46, 9), (112, -58, 5), (138, -50, 1)])
    plates = "".join(
        cut([(x - 9, y + 9, 1), (x, y - 4, 1), (x + 9, y + 9, 1), (x, y + 14)]) for x, y in ((-44, -60), (-22, -55), (0, -46), (22, -50), (44, -57), (64, -52))
    )
    fins = "".join(poly((x, y), (x + 12, y - 20), (x + 20, y + 1)) for x, y in ((-46, -76), (-22, -72), (2, -61), (26, -66), (50, -67), (74, -55)))
    head = cut([(-70, -62, 1), (-96, -70), (-124, -56, 1), (-134, -42), (-118, -36, 1), (-104, -36), (-90, -26, 1), (-70, -30)])
    mane = "".join(leaf(-74, -52, L, 12, an, b) for L, an, b in ((38, -70, 4), (34, -40, 4), (36, 60, -4), (30, 84, -4)))
    horn = limb([(-84, -66, 4), (-74, -84, 3), (-54, -92, 0.6)])
    wish = limb([(-122, -46, 2), (-142, -58, 1.6), (-150, -76, 0.5)])
    claws = limb([(-24, -40, 5), (-16, -22, 3.4), (-8, -10, 2)]) + limb([(16, -40, 5), (12, -22, 3.4), (8, -10, 2)])
    tail = leaf(134, -50, 34, 16, -30, 4) + leaf(134, -50, 30, 14, 24, -4)
    return G(
        None,
        shadow(a, body + head, 0.3, -10, 14),
        P(claws, CLAY),
        P(fins + tail, T["gold2"]),
        lit(body, T["jade2"], T["jade3"], -2, 2),
        P(plates, T["jade"]),
        P(mane, T["gold2"]),
        P(horn, T["paper"]),
        P(wish, T["gold"]),
        lit(head, T["jade"], T["jade3"], -2, 1.4),
        P(disc(-102, -56, 4.6), T["paper"]) + P(disc(-103, -56, 2.2), T["root"]),
        P(poly((-128, -40), (-104, -42), (-92, -34), (-110, -37)), T["root"]),
    )


def dead_tree(a):
    """Crows sit on its three branches, 2.4 to 3.6 units up."""
    o = (
        limb([(0, 4, 15), (-4, -60, 10), (6, -130, 8), (-2, -190, 6), (10, -238, 2)])
        + limb([(2, -120, 6), (44, -150, 4.4), (96, -156, 3)])
        + limb([(0, -160, 5), (-38, -196, 3.8), (-84, -200, 2.6)])
        + limb([(2, -196, 4), (34, -226, 3), (70, -230, 2)])
        + limb([(60, -153, 2.4), (78, -176, 1.4), (80, -192, 0.4)])
        + limb([(-50, -199, 2), (-62, -222, 1), (-60, -236, 0.4)])
    )
    roots = limb([(-8, 0, 8), (-30, 2, 4), (-46, 5, 1)]) + limb([(8, 0, 8), (28, 2, 4), (42, 5, 1)])
    hollow = cut([(-4, -74, 1), (-9, -88), (-2, -102, 1), (5, -88)])
    return G(
        None,
        shadow(a, o, 0.35, -8, 5),
        lit(o + roots, T["wood"], T["rim"], -2, 0.8),
        P(hollow, T["root"]),
        P(box(42, -146, 43.6, -120) + poly((37, -120), (49, -121), (48, -98), (38, -97)), T["paper"]),
    )


# ---- people, drawn for the shadow stage: they stand and speak ----------------------------------
def wanderer(a, coat, coat2):
    robe = cut([(-12, -92, 1), (12, -92, 1), (24, -60), (30, -22), (38, 0, 1), (-34, 0, 1), (-28, -24), (-24, -60)])
    fold = cut([(-4, -88, 1), (6, -60), (4, -28), (12, 0, 1), (-12, 0, 1), (-8, -40)])
    sash = "M-25 -58Q0 -50 26 -58V-49Q0 -41 -26 -49Z"
    scarf = cut([(-16, -94, 1), (16, -95, 1), (20, -84), (0, -78), (-19, -84)]) + cut([(-14, -88, 1), (-36, -80), (-52, -62, 1), (-34, -66), (-12, -78, 1)])
    face = cut([(-13, -96, 1), (-14, -112), (0, -120), (14, -112), (12, -96, 1), (0, -90)])
    hat = cut([(-42, -106, 1), (-22, -118), (0, -136, 1), (22, -118), (42, -107, 1), (0, -112)])
    band = cut([(-24, -115, 1), (0, -120), (24, -116, 1), (20, -120), (0, -126), (-20, -119)])
    eyes = "M-8 -106h5v3h-5zM3 -106h5v3h-5z"
    pack = cut([(14, -96, 1), (40, -90), (42, -54), (34, -46, 1), (18, -50, 1)])
    return G(
        None,
        shadow(a, robe + hat, 0.4, -7, 3),
        lit(pack, T["wood2"], T["rim"], -2, 1) + P(poly((20, -84), (41, -80), (41, -75), (20, -78)), T["rope"]),
        lit(robe, coat, T["rim"], -2.4, 0.6),
        P(fold, coat2),
        P(sash, T["rope"]),
        P(face, T["paper"]),
        P(eyes, T["root"]),
        P(cut([(-5, -98, 1), (0, -95), (5, -98, 1), (0, -93)]), CLAY),
        P(scarf, coat2),
        lit(hat, T["rope2"], T["rope"], -2, 1.6),
        P(band, T["wood3"]),
    )


def bubble(a):
    """Something is being said."""
    o = cut([(-50, -56, 1), (52, -58, 1), (56, -22, 1), (4, -20, 1), (-10, -2, 1), (-12, -20, 1), (-52, -20, 1)])
    lines = box(-38, -48, 34, -44.6) + box(-38, -39, 40, -35.6) + box(-38, -30, 12, -26.6)
    return G(None, shadow(a, o, 0.3, -5, 5), P(o, T["paper"]), P(lines, "#A8523F", opacity=0.7))


def shrine(a):
    """A wayside shrine, 2.6 units wide: light from inside, and incense."""
    base = cut([(-78, 3, 1), (-72, -14, 1), (72, -14, 1), (79, 3, 1)])
    step = cut([(-58, -13, 1), (-56, -26, 1), (56, -26, 1), (59, -13, 1)])
    light = a.lin("shrinelight", [(0, T["gold2"]), (0.5, T["gold"]), (1, "#FFF1D6")], -112, -26)
    posts = poly((-50, -26), (-41, -26), (-40, -116), (-48, -116)) + poly((41, -26), (50, -26), (48, -116), (40, -116))
    idol = cut([(-14, -26, 1), (-18, -46), (-8, -62), (-9, -76), (0, -84), (9, -76), (8, -62), (18, -46), (14, -26, 1)])
    roof = cut(
        [
            (-88, -116, 1),
            (-58, -122),
            (-30, -146),
            (-16, -170, 1),
            (-26, -178, 1),
            (0, -172),
            (27, -179, 1),
            (16, -170, 1),
            (30, -146),
            (60, -122),
            (90, -117, 1),
            (62, -108),
            (0, -110),
            (-60, -108),
        ]
    )
    cloth = cut([(-42, -110, 1), (-12, -110, 1), (-16, -84), (-44, -88, 1)]) + cut([(12, -110, 1), (42, -110, 1), (45, -88), (17, -84, 1)])
    sticks = "".join(box(x, -52, x + 1.8, -30) for x in (-33, -28, 28, 33))
    tips = "".join(disc(x + 0.9, -53, 2) for x in (-33, -28, 28, 33))
    bowls = cut([(-38, -33, 1), (-22, -33, 1), (-25, -25, 1), (-35, -25, 1)]) + cut([(23, -33, 1), (39, -33, 1), (36, -25, 1), (26, -25, 1)])
    return G(
        None,
        shadow(a, roof + base, 0.4, -8, 5),
        P(box(-44, -112, 44, -26), light),
        P(idol, "#A8523F"),
        P(crest_d(0, -48, 8), T["gold"]),
        P(sticks, T["wood2"]),
        P(tips, T["danger2"] if False else T["gold2"]),
        P(bowls, T["wood2"]),
        P(cloth, T["jade"]),
        lit(posts, T["wood"], T["rim"], -1.8, 0),
        lit(roof, T["wood3"], T["rim"], -2.2, 2),
        P("M-44 -113Q0 -100 44 -113V-107Q0 -94 -44 -107Z", T["rope"]),
        lit(step, T["stone"], RIMSTONE, -1, 2),
        lit(base, T["stone2"], RIMSTONE, -1, 2.2),
    )


def stele(a):
    """A stone that tells something to whoever passes."""
    o = cut([(-25, 0, 1), (-27, -60), (-22, -92), (0, -104), (22, -92), (27, -60), (25, 0, 1)])
    base = cut([(-36, 3, 1), (-32, -11, 1), (32, -11, 1), (37, 3, 1)])
    sheetd = poly((-15, -84), (15, -86), (17, -28), (-14, -26))
    text = "".join(box(x, y, x + 3, y + h) for x, y, h in ((-9, -78, 42), (-1.5, -78, 34), (6, -78, 44)))
    g = a.rad("steleglow", [(0, T["halo"], 0.55), (1, T["halo"], 0)], 0, -58, 62)
    return G(
        None,
        f'<circle cy="-58" r="62" fill="{g}"/>',
        shadow(a, o, 0.4, -6, 4),
        lit(o, T["stone"], T["rim"], -2.2, 1),
        P(sheetd, T["paper"]),
        P(text, CLAY),
        lit(base, T["stone2"], RIMSTONE, -1.4, 2),
    )


# ---- scenery that moves ------------------------------------------------------------------------
HUT_ROOF = [
    (-238, -166, 1),
    (-200, -196),
    (-160, -246),
    (-142, -282, 1),
    (-158, -294, 1),
    (-120, -290),
    (0, -284),
    (120, -290),
    (158, -295, 1),
    (142, -282, 1),
    (162, -246),
    (202, -196),
    (240, -167, 1),
    (212, -172),
    (190, -164, 1),
    (160, -172),
    (124, -162, 1),
    (90, -171),
    (50, -162, 1),
    (10, -171),
    (-30, -162, 1),
    (-74, -171),
    (-110, -162, 1),
    (-150, -172),
    (-186, -163, 1),
    (-210, -172),
]


def hut(a):
    """The front of a hut, 6 units wide, that fades when somebody is inside. Its roof stays."""
    wall = box(-196, -186, 196, 0)
    canes = "".join(poly((x, -184), (x + 3, -184), (x + 3, -2), (x, -2)) for x in range(-184, 196, 15))
    rails = poly((-198, -132), (198, -134), (198, -124), (-198, -122)) + poly((-198, -50), (198, -52), (198, -42), (-198, -40))
    posts = limb([(-52, 2, 7), (-52, -190, 7)]) + limb([(62, 2, 7), (62, -190, 7)])
    win = box(-24, -116, 34, -66)
    lat = "".join(box(x, -116, x + 2.4, -66) for x in (-10, 4, 18)) + box(-24, -92, 34, -89.6)
    return G(
        None,
        P(wall, T["wood2"]),
        P(canes, T["wood"]),
        P(win, T["gold"]),
        P(lat, T["wood3"]),
        lit(rails, T["wood"], T["rim"], -1.4, 1.6),
        lit(posts, T["wood"], T["rim"], -2.2, 0),
    )


def hut_roof(a):
    posts = limb([(-192, 3, 9), (-190, -100, 8), (-192, -192, 8)]) + limb([(192, 3, 9), (190, -100, 8), (192, -192, 8)])
    roof = cut(HUT_ROOF)
    thatch = "".join(limb([(x * 0.72, -272 + (i % 3) * 7, 0.6), (x * 0.86, -232, 2), (x, -186 + (i % 2) * 8, 0.6)]) for i, x in enumerate(range(-196, 200, 28)))
    return G(None, shadow(a, roof, 0.35, -9, 8), lit(posts, T["wood"], T["rim"], -2.2, 0), lit(roof, "#5A3A62", T["rim"], -2.6, 2), P(thatch, T["wood2"]))


def hut_back(a):
    """Its inside: dark, with a hanging lamp's light."""
    g = a.rad("hutlight", [(0, "#B56A6E"), (0.5, "#5B3A6C"), (1, "#2A1A48")], 0, -120, 220)
    beam = "".join(poly((x, -186), (x + 7, -186), (x + 7, 0), (x, 0)) for x in (-120, 0, 116))
    return G(
        None,
        P(box(-192, -188, 192, 0), g),
        P(beam, T["wood3"], opacity=0.7),
        P(box(-192, -140, 192, -134), T["wood3"], opacity=0.7),
        P(box(-0.8, -188, 0.8, -150), T["rope"]),
        lantern_body(a, T, 0, -152, 0.7),
    )


def pillar(a):
    """An old pillar, 4 units high, that stands on its last leg: it falls to the right about the origin."""
    o = cut([(-24, 0, 1), (-20, -30), (-22, -226, 1), (22, -228, 1), (20, -34), (14, 0, 1)])
    head = cut([(-34, -224, 1), (-30, -238, 1), (-36, -250, 1), (36, -252, 1), (30, -238, 1), (35, -225, 1)])
    flutes = box(-12, -220, -9, -40) + box(0, -222, 3, -36) + box(11, -220, 14, -44)
    crack = limb([(-22, -52, 4), (-6, -44, 3), (4, -58, 3), (19, -46, 3)]) + cut([(-24, 0, 1), (-21, -22, 1), (-8, -12, 1), (-10, 0, 1)])
    moss = moss_d(-35, 70, 9, 3, 4)
    return G(
        None,
        shadow(a, o, 0.4, -7, 4),
        lit(o, T["stone"], T["rim"], -2.4, 0.6),
        P(flutes, T["stone2"]),
        P(crack, T["root"]),
        lit(head, T["stone2"], T["rim"], -2, 1.6),
        P(moss, T["moss"], transform="translate(0 -251)"),
        charm(0, -150, 1.1),
    )


def stone_head(a):
    """A block that comes down from above: its teeth are its lower side."""
    o = cut([(-58, -4, 1), (-64, -60), (-54, -108, 1), (54, -110, 1), (64, -60), (58, -4, 1)])
    teeth = "".join(poly((x - 10, -6), (x + 10, -6), (x, 18)) for x in (-46, -23, 0, 23, 46))
    tips = "".join(poly((x - 4, 8), (x + 4, 8), (x, 18)) for x in (-46, -23, 0, 23, 46))
    brow = cut([(-50, -84, 1), (-28, -80), (-6, -64, 1), (-28, -68), (-52, -70, 1)]) + cut([(50, -84, 1), (28, -80), (6, -64, 1), (28, -68), (52, -70, 1)])
    eyes = cut([(-40, -58, 1), (-26, -62), (-12, -52, 1), (-28, -46)]) + cut([(40, -58, 1), (26, -62), (12, -52, 1), (28, -46)])
    return G(
        None,
        shadow(a, o, 0.4, -8, 8),
        P(teeth, T["danger"]),
        P(tips, PALE),
        lit(o, T["stone"], T["rim"], -2.6, 1.4),
        P(brow, T["root"]),
        P(eyes, T["danger"]),
        P(disc(-26, -54, 3) + disc(26, -54, 3), PALE),
        P(box(-44, -32, 44, -16), T["root"]),
        P("".join(poly((x, -32), (x + 12, -32), (x + 6, -19)) for x in range(-42, 42, 14)), T["paper"]),
        ring(0, -118, 9, 5, T["rope"]),
    )


# ---- pickups: cream border, under one unit --------------------------------------------------------
def purse(a):
    o = cut([(-6, -20, 1), (-14, -8), (-20, 6), (-13, 19), (0, 22), (13, 19), (20, 6), (14, -8), (6, -20, 1), (12, -27, 1), (0, -24), (-12, -27, 1)])
    return G(
        None,
        sticker(o, T, 3),
        P(o, CLAY),
        P(cut([(6, -20, 1), (14, -8), (20, 6), (13, 19, 1), (8, 6), (2, -18, 1)]), CLAY2),
        P("M-8 -20H8V-15H-8Z", T["gold"]),
        P(disc(0, 4, 8), T["gold"]),
        P(box(-2.4, 1.6, 2.4, 6.4), CLAY3),
    )


def life(a):
    """A soul: a jade flame."""
    o = cut([(2, -28, 1), (14, -10), (18, 6), (11, 19), (0, 23), (-12, 19), (-18, 6), (-12, -6), (-8, -14, 1), (-2, -12)])
    return G(
        None,
        sticker(o, T, 3),
        P(o, T["jade"]),
        P(cut([(1, -10, 1), (9, 4), (8, 14), (0, 19), (-8, 14), (-8, 4)]), T["jade3"]),
        P("M-6 4h3.6v6h-3.6zM3 4h3.6v6h-3.6z", T["root"]),
    )


def guard(a):
    o = cut([(0, -24, 1), (10, -18), (20, -17, 1), (19, 2), (10, 16), (0, 24, 1), (-10, 16), (-19, 2), (-20, -17, 1), (-10, -18)])
    return G(
        None,
        sticker(o, T, 3),
        P(o, "#5B8FC4"),
        P(cut([(0, -24, 1), (10, -18), (20, -17, 1), (19, 2), (10, 16), (0, 24, 1)]), "#8FC7E8"),
        P(crest_d(0, 0, 8.4), T["paper"]),
    )


def health(a):
    """A peach: it heals."""
    o = cut([(0, -16, 1), (12, -20), (21, -8), (18, 8), (6, 19), (0, 23, 1), (-7, 19), (-18, 8), (-21, -8), (-12, -20)])
    return G(
        None,
        sticker(o + leaf(0, -16, 20, 9, -30, 2), T, 2.8),
        P(o, "#E87A6E"),
        P(cut([(0, -16, 1), (12, -20), (21, -8), (18, 8), (6, 19), (0, 23, 1), (6, 4)]), "#FFB49A"),
        P(leaf(0, -16, 20, 9, -30, 2), T["jade"]),
    )


def orb(a):
    """Power in a glass ball, bound with cord."""
    s = star(0, 0, 13)
    return G(None, sticker(disc(0, 0, 19), T, 3), P(disc(0, 0, 19), "#5F3C8C"), P(disc(2, -2, 15), "#9A6BC0"), P(s, T["gold"]), P(star(0, 0, 6), "#FFFBEF"))


def relic(a):
    """A mask of jade and gold."""
    o = cut([(-22, -22, 1), (0, -28), (22, -22, 1), (23, 0), (13, 20), (0, 29, 1), (-13, 20), (-23, 0)])
    eyes = cut([(-16, -4, 1), (-9, -9), (-3, -3, 1), (-10, -1)]) + cut([(16, -4, 1), (9, -9), (3, -3, 1), (10, -1)])
    return G(
        None,
        sticker(o, T, 3.4),
        P(o, T["jade2"]),
        P(cut([(0, -28, 1), (22, -22, 1), (23, 0), (13, 20), (0, 29, 1)]), T["jade"]),
        P(eyes, T["root"]),
        P(cut([(-8, 12, 1), (0, 9), (8, 12, 1), (0, 17)]), T["root"]),
        P(poly((0, -24), (5, -15), (0, -7), (-5, -15)), T["gold"]),
        P("M-22 -22Q0 -31 22 -22V-17Q0 -26 -22 -17Z", T["gold"]),
    )


def altar(a):
    """What a relic lies on."""
    top = cut([(-38, -42, 1), (38, -43, 1), (33, -33, 1), (-33, -33, 1)])
    leg = cut([(-20, -33, 1), (20, -33, 1), (16, -16), (24, 0, 1), (-24, 0, 1), (-16, -16)])
    base = cut([(-34, 3, 1), (-31, -8, 1), (31, -8, 1), (35, 3, 1)])
    cloth = cut([(-14, -40, 1), (14, -40, 1), (12, -18, 1), (0, -12, 1), (-12, -18, 1)])
    return G(
        None,
        shadow(a, top + leg, 0.4, -6, 4),
        lit(leg, T["stone"], T["rim"], -2, 0.6),
        lit(top, T["stone2"], RIMSTONE, -1.6, 1.8),
        P(cloth, T["jade"]),
        P(crest_d(0, -28, 5), T["paper"]),
        lit(base, T["stone2"], RIMSTONE, -1.4, 2),
    )


def scarecrow(a):
    """An old jacket on two poles; its head is a piece of its own."""
    pole = limb([(0, 0, 5), (1, -70, 4.4), (0, -116, 4)])
    arms = limb([(-58, -88, 3), (0, -94, 4.4), (58, -90, 3)])
    coat = cut(
        [
            (-52, -98, 1),
            (-20, -104),
            (0, -108),
            (20, -104),
            (52, -99, 1),
            (50, -78, 1),
            (22, -80, 1),
            (26, -38, 1),
            (14, -44, 1),
            (6, -34, 1),
            (-6, -43, 1),
            (-16, -35, 1),
            (-26, -42, 1),
            (-20, -80, 1),
            (-50, -77, 1),
        ]
    )
    straw = "".join(limb([(x, -90, 2.4), (x + way * 12, -90 + dy, 1)]) for x, way in ((-50, -1), (50, 1)) for dy in (-7, 0, 7))
    return G(
        None,
        shadow(a, coat, 0.4, -6, 3),
        P(pole + arms, T["wood2"]),
        P(straw, T["gold"]),
        lit(coat, "#4A6A9A", T["rim"], -2.2, 1),
        P(poly((-6, -106), (7, -106), (3, -40), (-3, -42)), "#2A3F6E"),
        P(poly((10, -66), (21, -68), (22, -56), (11, -55)), CLAY2),
    )


def straw_head(a):
    hat = cut([(-34, -14, 1), (-12, -30), (0, -38, 1), (12, -30), (34, -15, 1), (0, -11)])
    face = cut([(-15, -14, 1), (15, -14, 1), (14, 6), (0, 14), (-14, 6)])
    return G(
        None,
        shadow(a, hat + face, 0.35, -5, 3),
        lit(face, T["rope"], T["rim"], -1.8, 0.8),
        P(disc(-6, -3, 2.2) + disc(6, -3, 2.2), DARK),
        P(limb([(-6, 5, 0.6), (0, 7, 1.6), (6, 5, 0.6)]), DARK),
        lit(hat, T["gold"], "#FFF0C8", -1.6, 1.2),
    )


def pumpkin(a):
    """It wears a head like the hero's when he has chosen that shape."""
    o = cut([(0, -22, 1), (16, -26), (28, -12), (24, 8), (10, 15), (0, 13, 1), (-10, 15), (-24, 8), (-28, -12), (-16, -26)])
    ribs = limb([(-8, -21, 1), (-14, -5, 2), (-8, 12, 0.8)]) + limb([(8, -21, 1), (14, -5, 2), (8, 12, 0.8)])
    eyes = poly((-16, -4), (-10, -14), (-5, -4)) + poly((16, -4), (10, -14), (5, -4)) + cut([(-14, 2, 1), (-4, 5), (4, 5), (14, 2, 1), (0, 11)])
    return G(
        None,
        shadow(a, o, 0.35, -5, 3),
        lit(o, "#D9703A", T["rim"], -2, 1),
        P(ribs, CLAY),
        P(eyes, "#FFE08A"),
        P(limb([(0, -22, 3), (3, -32, 2.4), (9, -35, 1.4)]), GREEN2),
    )


def campfire(a):
    """Logs in a ring of stones; the game lights it."""
    logs = limb([(-30, -4, 5), (22, -26, 4)]) + limb([(30, -4, 5), (-22, -27, 4)]) + limb([(0, -2, 5), (2, -32, 3.4)])
    ends = disc(-30, -4, 4.4) + disc(30, -4, 4.4)
    stones = [
        cut([(x - w, 3, 1), (x - w * 0.8, -h * 0.7), (x, -h), (x + w * 0.8, -h * 0.6), (x + w, 3, 1)])
        for x, w, h in ((-38, 11, 12), (-18, 12, 10), (4, 12, 9), (25, 12, 11), (42, 9, 10))
    ]
    return G(
        None,
        shadow(a, "".join(stones), 0.4, -6, 3),
        lit(logs, T["wood2"], T["rim"], -2, 0.8),
        P(ends, T["rope"]),
        *(lit(s, T["stone"], RIMSTONE, -1.6, 1.2) for s in stones),
    )


def finger(a):
    """A hand whose forefinger points at what a hint is about; its tip is the origin."""
    hand = cut(
        [
            (-7, 2, 1),
            (0, -5),
            (8, 2, 1),
            (9, 34),
            (16, 28),
            (25, 31),
            (28, 36),
            (36, 36),
            (41, 44),
            (48, 46),
            (52, 56),
            (50, 76),
            (42, 92, 1),
            (6, 92, 1),
            (-4, 78),
            (-18, 62),
            (-24, 50),
            (-17, 45),
            (-8, 52),
        ]
    )
    folds = (
        limb([(25, 33, 1), (26, 48, 1.6), (25, 56, 0.5)])
        + limb([(39, 42, 1), (40, 54, 1.6), (39, 62, 0.5)])
        + limb([(10, 36, 0.6), (10, 50, 1.4), (8, 58, 0.4)])
    )
    cuff = cut([(1, 90, 1), (46, 90, 1), (48, 108, 1), (-1, 108, 1)])
    return G(None, sticker(hand + cuff, T, 2.6), P(hand, "#E8B48E"), P(folds, "#A8523F"), P(cuff, T["jade"]))


def main():
    put("crate", 84, 84, 44, 74, crate)
    put("rock", 172, 220, 90, 208, rock, False)
    put("rock-cracked", 172, 220, 90, 208, rock, True)
    put("basket", 92, 92, 48, 82, basket)
    put("rosette", 184, 100, 92, 82, rosette)
    put("bud", 84, 124, 32, 108, bud)
    put("throat", 56, 48, 28, 40, throat)
    put("vine", 116, 186, 22, 82, vine)
    put("seed", 44, 44, 22, 22, seed)
    put("bomb", 84, 84, 42, 42, bomb)
    put("crow-sit", 88, 56, 40, 50, crow_sit)
    put("crow-up", 88, 76, 42, 62, crow_fly, True)
    put("crow-down", 88, 66, 42, 20, crow_fly, False)
    put("bat", 68, 28, 34, 16, bat)
    put("far-kite", 60, 126, 30, 38, far_kite)
    put("dragon", 340, 130, 162, 106, dragon)
    put("dead-tree", 212, 262, 102, 248, dead_tree)
    put("traveller", 124, 154, 64, 144, wanderer, "#3A2A4E", "#1B1636")
    put("bubble", 128, 76, 62, 66, bubble)
    put("shrine", 196, 200, 100, 190, shrine)
    put("stele", 128, 132, 64, 122, stele)
    put("hut", 400, 200, 200, 194, hut)
    put("hut-roof", 500, 316, 250, 304, hut_roof)
    put("hut-back", 392, 196, 196, 192, hut_back)
    put("pillar", 92, 276, 50, 266, pillar)
    put("stone-head", 152, 164, 80, 134, stone_head)
    put("purse", 52, 62, 26, 34, purse)
    put("life", 50, 64, 25, 34, life)
    put("guard", 54, 60, 27, 30, guard)
    put("health", 58, 58, 29, 28, health)
    put("orb", 50, 50, 25, 25, orb)
    put("relic", 62, 70, 31, 35, relic)
    put("altar", 92, 64, 48, 52, altar)
    put("finger", 92, 124, 30, 10, finger)
    put("scarecrow", 152, 130, 76, 122, scarecrow)
    put("straw-head", 84, 68, 42, 44, straw_head)
    put("pumpkin", 72, 68, 36, 42, pumpkin)
    put("campfire", 116, 56, 58, 44, campfire)
    write_notes(OUT, MAN)


if __name__ == "__main__":
    main()
