"""Doors, levers, platforms, hooks and traps: one SVG a piece into art/doors, and its kit.json. Lengths in drawing units, 64 to a unit."""
import os
from kits import write_notes
from props import *

OUT = ART + "doors/"
T = DUSK
MAN = {}
RIMSTONE = mix(T["stone"], T["rim"], 0.55)
DARK, BLOOD, PALE = "#2B1230", "#5A2140", "#FFD9C0"


def put(name, w, h, ax, ay, fn, **join):
    a = Art()
    os.makedirs(OUT, exist_ok=True)
    open(OUT + name + ".svg", "w").write(svg(w, h, a.defs, f'<g transform="translate({n(ax)} {n(ay)})">\n{fn(a)}\n</g>'))
    MAN[name] = dict(ax=ax, ay=ay, **join)


def stake(x, y, h, w, ang=0):
    """A cut stake as every danger has it: dark shaft, vermilion face, pale tip. It grows upwards from (x, y)."""
    body = poly((-w, 0), (-w, -h * 0.62), (w, -h * 0.5), (w, 0))
    face = f"M{n(-w)} {n(-h*.6)}Q{n(-w*.6)} {n(-h*.85)} {n(-w*.1)} {n(-h)}Q{n(w*.6)} {n(-h*.76)} {n(w)} {n(-h*.46)}Q0 {n(-h*.4)} {n(-w)} {n(-h*.6)}Z"
    tip = f"M{n(-w*.1)} {n(-h)}Q{n(w*.6)} {n(-h*.76)} {n(w)} {n(-h*.46)}L{n(w*.35)} {n(-h*.56)}Z"
    return f'<g transform="translate({n(x)} {n(y)}) rotate({n(ang)})">{P(body, BLOOD)}{P(face, T["danger"])}{P(tip, PALE)}</g>'


# ---- a doorway that fits under a wall: 3 units wide, 3.4 high ----------------------------------
def doorway(a):
    light = a.lin("inside", [(0, "#2A1A48"), (0.6, "#5B3A6C"), (1, "#B56A6E")], -210, -4)
    postL = limb([(-62, 2, 10), (-59, -100, 8), (-57, -206, 8.5)])
    postR = limb([(62, 2, 10), (59, -100, 8), (57, -206, 8.5)])
    beam = cut([(-88, -196, 1), (-84, -211, 1), (84, -212, 1), (89, -196, 1), (78, -193, 1), (-78, -192, 1)])
    feet = cut([(-78, 3, 1), (-74, -12, 1), (-47, -13, 1), (-44, 3, 1)]) + cut([(44, 3, 1), (47, -12, 1), (74, -12, 1), (79, 3, 1)])
    rope = limb([(-54, -193, 1.6), (-26, -185, 3.4), (0, -183, 4), (26, -185, 3.4), (54, -193, 1.6)])
    zig = "".join(f"M{x} -187h6v6h3.4v7h3.4v8l-1.4 8h-6v-8h-3.4v-7h-3.4z" for x in (-37, 20))
    return G(
        None,
        shadow(a, postL + postR + beam, 0.4, -7, 5),
        P(box(-54, -196, 54, 0), light),
        lit(postL + postR, T["wood"], T["rim"], -2.4, 0.4),
        lit(feet, T["stone2"], RIMSTONE, -1.6, 2),
        lit(beam, T["wood3"], T["rim"], -2, 2),
        P(rope, T["rope"]),
        P(zig, T["paper"]),
    )


def pillar(a):
    """The wall over a doorway: planks between two beams. It is repeated upwards."""
    return (
        P(box(0, 0, 166, 256), T["wood3"])
        + P("".join(box(x, 0, x + 3, 256) for x in (41, 68, 95, 122)), T["wood2"])
        + P(box(0, 100, 166, 114) + box(0, 228, 166, 242), T["wood2"])
        + lit(box(0, 0, 15, 256) + box(151, 0, 166, 256), T["wood"], T["rim"], -2, 0)
    )


def leaf_door(a):
    """Planks with iron bands; the hinge is at its left."""
    o = box(0, -186, 106, 0)
    planks = "".join(box(x, -184, x + 2, -2) for x in (25, 52, 79))
    grain = "".join(
        limb([(x, y, 0.4), (x + 1.5, y - 22, 1.4), (x, y - 44, 0.4)]) for x, y in ((13, -20), (40, -96), (66, -40), (92, -110), (14, -120), (67, -132))
    )
    bands = poly((0, -158), (98, -156), (104, -150), (98, -144), (0, -146)) + poly((0, -40), (98, -40), (104, -34), (98, -28), (0, -28))
    nails = "".join(disc(x, y, 2.2) for y in (-151, -34) for x in (12, 38, 65, 90))
    return G(
        None,
        shadow(a, o, 0.35, -5, 3),
        lit(o, T["wood2"], T["rim"], -2.2, 0.8),
        P(planks, T["wood3"]),
        P(grain, T["wood"]),
        P(bands, T["root"]),
        P(nails, T["rope"]),
        ring(88, -96, 8, 5, T["rope"]),
    )


def padlock(a, colour, dark):
    bow = "M-11 -13V-22A11 12 0 0 1 11 -22V-13H6V-22A6 7 0 0 0 -6 -22V-13Z"
    body = cut([(-17, -14, 1), (17, -14, 1), (19, 2), (13, 16), (0, 20), (-13, 16), (-19, 2)])
    hole = disc(0, -1, 4.4) + poly((-2, 0), (2, 0), (3.6, 11), (-3.6, 11))
    return G(
        None,
        shadow(a, body, 0.4, -4, 3),
        lit(bow, T["rope2"], T["rope"], -1.4, 0.4),
        lit(body, colour, T["paper"], -2, 1),
        P(cut([(-18, 4, 1), (19, -1, 1), (13, 16), (0, 20), (-13, 16)]), dark, transform="translate(-1 0)"),
        P(hole, T["root"]),
    )


def slab(a):
    """Carved stone that slides: 1.3 units wide, 3 high."""
    o = cut([(-42, 0, 1), (-44, -60, 1), (-41, -122, 1), (-43, -190, 1), (-34, -196, 1), (36, -195, 1), (43, -187, 1), (41, -110, 1), (44, -50, 1), (42, 0, 1)])
    inner = cut([(-30, -14, 1), (-31, -90, 1), (-29, -182, 1), (29, -181, 1), (30, -90, 1), (30, -14, 1)])
    waves = "".join(
        f"M{x} {y}q6 -9 12 0q6 -9 12 0q6 -9 12 0q6 -9 12 0v3q-6 -7 -12 0q-6 -7 -12 0q-6 -7 -12 0q-6 -7 -12 0z"
        for x, y in ((-24, -28), (-24, -40), (-24, -160), (-24, -172))
    )
    crack = limb([(34, -150, 1.6), (24, -140, 1.2), (28, -126, 0.8), (20, -118, 0.3)])
    return G(
        None,
        shadow(a, o, 0.4, -6, 4),
        lit(o, T["stone"], T["rim"], -2.4, 1),
        P(inner, T["stone2"]),
        P(waves, T["stone"]),
        P(disc(0, -98, 23), T["wood3"]),
        P(crest_d(0, -98, 15), T["jade"]),
        P(crack, T["stone2"]),
    )


def keyhole(a):
    """On a slab that wants a key."""
    o = cut([(-13, -16, 1), (13, -16, 1), (16, 0), (11, 15), (0, 20, 1), (-11, 15), (-16, 0)])
    return G(None, lit(o, T["gold2"], T["gold"], -1.6, 1), P(disc(0, -3, 5) + poly((-2.4, -2), (2.4, -2), (4.6, 12), (-4.6, 12)), T["root"]))


def kick_door(a):
    """A light door of bamboo, nailed shut; its foot is the middle below."""
    o = cut([(-36, 0, 1), (-38, -182, 1), (36, -184, 1), (38, 0, 1)])
    canes = "".join(
        lit(
            limb([(x, -2, 6.4), (x + (i % 2) * 1.4 - 0.7, -90, 6), (x, -180, 6.2)]),
            T["wood2"] if i % 2 else T["wood"],
            T["rim"] if i == 4 else T["wood2"],
            -1.4,
            0,
        )
        for i, x in enumerate((-29, -14.5, 0, 14.5, 29))
    )
    knots = "".join(
        f"M{x-6.6} {y}q6.6 3 13.2 0v2.2q-6.6 3 -13.2 0z"
        for x, y in ((-29, -60), (-14.5, -118), (0, -44), (14.5, -100), (29, -66), (-29, -140), (0, -146), (14.5, -22))
    )
    bars = poly((-42, -146), (42, -152), (42, -138), (-42, -132)) + poly((-42, -52), (42, -46), (42, -32), (-42, -38))
    brace = poly((-40, -56), (-30, -54), (40, -132), (30, -136))
    tie = "".join(f"M{x-4} {y-9}l8 1l-1 18l-8 -1z" for x, y in ((-29, -140), (29, -145), (-29, -45), (29, -40)))
    foot = disc(0, -92, 14)
    return G(
        None,
        shadow(a, o, 0.4, -6, 4),
        canes,
        P(knots, T["wood3"]),
        lit(brace, T["rope2"], T["rope"], -1.2, 1),
        lit(bars, "#8A5A4E", T["rope"], -1.4, 1.6),
        P(tie, T["paper"], opacity=0.85),
    )


# ---- levers and what they move ------------------------------------------------------
def lever_base(a):
    o = cut([(-30, 3, 1), (-26, -14, 1), (-14, -22), (14, -23), (26, -14, 1), (31, 3, 1)])
    slot = cut([(-13, -13, 1), (-9, -18), (9, -18), (13, -13, 1), (0, -10)])
    return G(None, shadow(a, o, 0.4, -5, 3), lit(o, T["stone"], T["rim"], -2, 1.6), P(slot, T["root"]), P("M-27 -5H28L29 -2H-28Z", T["stone2"]))


def lever_arm(a):
    """Stands upright; it turns about its lower end."""
    arm = limb([(0, 0, 4), (1, -34, 3.4), (0, -62, 3.2)])
    cloth = cut([(1, -58, 1), (20, -52, 1), (15, -42, 1), (21, -32, 1), (2, -38, 1)])
    return G(
        None,
        P(cloth, T["jade2"], transform="scale(-1 1)"),
        lit(arm, T["rope2"], T["rope"], -1.4, 0),
        lit(disc(0, -68, 9.5), T["gold2"], T["gold"], -1.6, 1.6),
        P(crest_d(-1, -67, 5), T["paper"]),
    )


def bars_gate(a, w=76, h=200):
    """A grille of poles that is drawn up into the rock."""
    poles = "".join(
        lit(limb([(x, 0, 4.6), (x, -h * 0.5, 4.2), (x, -h, 4.6)]), T["wood"], T["rim"] if x > 20 else T["wood2"], -1.6, 0) for x in (-30, -10, 10, 30)
    )
    feet = "".join(cut([(x - 5, -6, 1), (x + 5, -6, 1), (x, 10, 1)]) for x in (-30, -10, 10, 30))
    cross = "".join(poly((-39, y), (39, y + 1), (39, y + 11), (-39, y + 10)) for y in (-176, -118, -60))
    lash = "".join(f"M{x-6} {y-2}l4 0l8 14l-4 0zM{x+6} {y-2}l-4 0l-8 14l4 0z" for x in (-30, -10, 10, 30) for y in (-177, -119, -61))
    return G(None, shadow(a, box(-38, -h, 38, 0), 0.28, -7, 4), P(feet, T["root"]), poles, lit(cross, T["wood2"], T["rim"], -1.4, 1.4), P(lash, T["rope"]))


def bridge(a):
    """Four units of planks on ropes; the walking line is its top."""
    pl = "".join(
        lit(poly((x, 0), (x + 28, 0), (x + 27, 13), (x + 1, 13)), T["wood2"] if i % 3 else T["wood"], T["rim"], -1, 1.4)
        for i, x in enumerate(range(1, 256, 32))
    )
    rope = limb([(0, 15, 2), (64, 21, 3), (128, 23, 3), (192, 21, 3), (256, 15, 2)])
    return G(None, shadow(a, box(2, 0, 254, 15), 0.35, -7, 8), P(rope, T["rope"]), pl, P("M0 0H256V3.2H0Z", T["lip"]))


def plate(a, low, colours=("jade2", "jade", "jade3")):
    """Pressed by blocks; in the colours of danger it sets off a trap."""
    y = 3 if low else 11
    top = cut([(-36, -y + 8, 1), (-33, -y, 1), (33, -y, 1), (36, -y + 8, 1)])
    base = cut([(-46, 4, 1), (-42, -4, 1), (42, -4, 1), (46, 4, 1)])
    return G(None, lit(top, T[colours[0 if low else 1]], T[colours[2]], -1.4, 1.8), lit(base, T["stone2"], RIMSTONE, -1.4, 1.8))


def tripwire(a):
    """A thread between two pegs, and a slip of paper that trembles: something hangs above."""
    pegs = limb([(-40, 2, 3.4), (-41, -26, 2.6)]) + limb([(40, 2, 3.4), (41, -26, 2.6)])
    thread = "M-40 -22Q0 -12 40 -22V-19.4Q0 -9.4 -40 -19.4Z"
    tag = cut([(-6, -15, 1), (6, -15, 1), (5, 4, 1), (0, 0, 1), (-5, 4, 1)])
    return G(
        None,
        lit(pegs, BLOOD, T["danger"], -1, 0.6),
        P(thread, T["danger"]),
        lit(tag, T["paper"], T["danger"], -1, 0),
        P("M-2 -11H2V-4H-2ZM-2 -2.4H2V.4H-2Z", T["danger"]),
    )


def push_block(a):
    """A cube of stone with a rope round it: 1.4 units."""
    o = cut([(-44, 0, 1), (-45, -44, 1), (-43, -88, 1), (-36, -91, 1), (38, -90, 1), (44, -84, 1), (45, -40, 1), (44, 0, 1)])
    inner = cut([(-31, -14, 1), (-32, -75, 1), (31, -76, 1), (31, -14, 1)])
    rope = "M-45 -50Q0 -43 45 -50V-42Q0 -35 -45 -42Z"
    twist = "".join(f"M{x} -47l5 .6l-3 7.4l-5 -.6z" for x in range(-38, 42, 13))
    arrows = "M-24 -24l12 -8v5h24v-5l12 8l-12 8v-5h-24v5z"
    return G(
        None,
        shadow(a, o, 0.45, -6, 3),
        lit(o, T["stone"], T["rim"], -2.4, 1.4),
        P(inner, T["stone2"]),
        P(arrows, T["stone"]),
        P(rope, T["rope"]),
        P(twist, T["rope2"]),
        P("M-9 -64L9 -66L10 -34L-8 -32Z", T["paper"]),
        P(crest_d(0.4, -52, 5), "#A8523F"),
    )


# ---- the boss's gate: two leaves with half a mask each ------------------------------------
def mask_leaf(a):
    """The left half; the right one is its mirror. The middle of the gate is at x = 0."""
    o = cut([(0, 0, 1), (-86, 0, 1), (-88, -120, 1), (-84, -226, 1), (0, -232, 1)])
    frame = cut([(-6, -10, 1), (-76, -10, 1), (-77, -214, 1), (-6, -219, 1)])
    face = cut([(0, -58, 1), (-22, -62), (-44, -82), (-54, -114), (-50, -142), (-58, -170, 1), (-40, -158), (-20, -166), (0, -168, 1)])
    horn = cut([(-34, -156, 1), (-52, -172), (-56, -204, 1), (-40, -186), (-18, -166, 1)])
    brow = cut([(0, -134, 1), (-18, -138), (-44, -152, 1), (-42, -138), (-20, -126), (0, -122, 1)])
    eye = cut([(-12, -120, 1), (-28, -128), (-40, -126, 1), (-32, -114), (-18, -112, 1)])
    mouth = cut([(0, -92, 1), (-24, -92), (-38, -100, 1), (-32, -82), (-14, -74), (0, -74, 1)])
    teeth = poly((-8, -92), (-16, -92), (-12, -82)) + poly((-20, -92.4), (-28, -94.6), (-25, -78)) + poly((-2, -74), (-10, -74.5), (-6, -84))
    rings = ring(-13, -44, 9, 6, T["gold2"])
    return G(
        None,
        shadow(a, o, 0.4, -5, 4),
        lit(o, T["wood"], T["rim"], -2.2, 1.4),
        P(frame, T["wood3"]),
        lit(horn, T["paper"], PALE, -1, 1),
        lit(face, T["danger2"], T["danger"], -2, 1.4),
        P(brow, T["root"]),
        P(eye, T["gold"]),
        P(disc(-25, -120, 3.4), T["root"]),
        P(mouth, T["root"]),
        P(teeth, T["paper"]),
        rings,
    )


# ---- doors that break: round, terracotta, a paper seal ------------------------------------
CLAY, CLAY2, CLAY3 = "#A8523F", "#C9705C", "#6A2F4E"


def clay_wall(a, cracked=False):
    """A plug of clay, 1.5 units wide and 3.1 high."""
    o = cut([(-44, 0, 1), (-50, -50), (-50, -140), (-38, -188), (0, -200), (38, -188), (50, -140), (50, -50), (44, 0, 1)])
    glaze = cut(
        [
            (-50, -120, 1),
            (-49, -150),
            (-38, -188),
            (0, -200),
            (38, -188),
            (49, -150),
            (50, -116, 1),
            (38, -104),
            (27, -122, 1),
            (12, -128),
            (2, -106),
            (-10, -124, 1),
            (-26, -128),
            (-38, -110),
        ]
    )
    bits = [shadow(a, o, 0.4, -6, 4), lit(o, CLAY, T["rim"], -2.4, 1), lit(glaze, CLAY3, CLAY2, -2.2, 1.2)]
    if cracked:
        cr = (
            limb([(-50, -78, 5), (-30, -90, 4), (-14, -70, 4), (4, -92, 5), (24, -64, 3.4), (50, -80, 4)])
            + limb([(4, -92, 4), (-4, -128, 3), (10, -158, 2), (2, -196, 1)])
            + limb([(-14, -70, 4), (-22, -36, 3), (-12, -2, 2)])
            + limb([(24, -64, 3), (34, -34, 2), (26, -4, 1.4)])
        )
        chips = cut([(-50, -40, 1), (-34, -50, 1), (-38, -24, 1), (-47, -20, 1)]) + cut([(50, -150, 1), (34, -160, 1), (30, -138, 1), (50, -128, 1)])
        bits += [P(cr + chips, T["root"])]
    return G(None, *bits)


def seal(a, colour, sign):
    """Its sign tells when to strike, also to whoever can't tell the colours apart."""
    g = a.rad("sealglow", [(0, colour, 0.85), (0.45, colour, 0.3), (1, colour, 0)], 0, 0, 58)
    tag = cut([(-19, -27, 1), (20, -28, 1), (18, 28, 1), (0, 23, 1), (-18, 29, 1)])
    return G(None, f'<circle r="58" fill="{g}"/>', P(tag, T["paper"]), P(sign, colour), P(box(-9, 12, 9, 14.4), colour))


def boards(a, cracked=False):
    """A passage nailed up with boards: 1.4 units wide, 3 high."""
    r = random.Random(4)
    out = [
        shadow(a, box(-42, -192, 42, 0), 0.35, -6, 4),
        lit(limb([(-32, 2, 6), (-31, -100, 5), (-32, -196, 6)]) + limb([(32, 2, 6), (31, -100, 5), (32, -196, 6)]), T["wood3"], T["rim"], -2, 0),
    ]
    for i, y in enumerate((-8, -40, -72, -104, -136, -168)):
        sl = r.uniform(-7, 7)
        if cracked and i in (2, 3):
            out.append(
                lit(
                    cut([(-46, y + sl, 1), (-16, y + 2, 1), (-8, y - 8, 1), (-20, y - 14, 1), (-12, y - 22, 1), (-46, y - 24 + sl, 1)])
                    + cut([(47, y - sl, 1), (20, y - 2, 1), (10, y - 12, 1), (22, y - 26, 1), (47, y - 24 - sl, 1)]),
                    "#8A5A4E",
                    T["rope"],
                    -1.6,
                    1.2,
                )
            )
        else:
            out.append(lit(poly((-46, y + sl), (47, y - sl), (46, y - 25 - sl), (-45, y - 24 + sl)), ("#8A5A4E", "#75484F")[i % 2], T["rope"], -1.6, 1.2))
        out.append(P(disc(-32, y - 12 + sl * 0.7, 2.4) + disc(32, y - 12 - sl * 0.7, 2.4), T["root"]))
    if not cracked:
        out.append(P("M-12 -118L11 -121L13 -76L-10 -73Z", T["paper"]) + P(crest_d(0.6, -101, 7), CLAY))
    return G(None, *out)


# ---- platforms ----------------------------------------------------------------
def mat(a):
    """A woven mat, three units: a dash falls through it. Its top is the walking line."""
    o = "M2 0H190L192 9H0Z"
    weave = "".join(f"M{x} 3.4h7l-2 5.6h-7z" for x in range(8, 186, 14))
    fringe = "".join(f"M{x} 9l3.4 0l-{1+i%2} {8+(i*5)%7}l-1.6 0z" for i, x in enumerate(range(4, 186, 8)))
    ends = "".join(f"M{x} -2Q{x+3} 6 {x} 13h4.4Q{x+7} 6 {x+4} -2Z" for x in (20, 164))
    chev = "".join(f"M{x} 13l8 7l8 -7v5l-8 7l-8 -7z" for x in (72, 100))
    return G(
        None,
        shadow(a, o, 0.35, -6, 8),
        P(fringe, T["rope2"]),
        lit(o, T["rope2"], T["rope"], -1, 2),
        P(weave, T["wood2"]),
        P(chev, T["jade3"]),
        P("M0 0H192V3.2H0Z", T["lip"]),
        P(ends, T["jade"]),
    )


def blind(a):
    """The same weave, hung in a passage: three units high, and a dash slips through."""
    o = poly((-17, -194), (18, -196), (16, -4), (-15, 0))
    weave = "".join(poly((-13, y), (13, y - 1.5), (13, y + 3.5), (-13, y + 5)) for y in range(-182, -8, 13))
    fringe = "".join(limb([(x, -4, 1.6), (x + (i % 2) * 2, 6 + (i * 3) % 6, 0.6)]) for i, x in enumerate(range(-13, 16, 5)))
    chev = "".join(f"M{x} {y}l9 9l-9 9h6l9 -9l-9 -9z" for y in (-150, -104, -58) for x in (-11, 0))
    roll = cut([(-26, -190, 1), (-25, -204, 1), (26, -205, 1), (27, -191, 1)])
    return G(
        None,
        shadow(a, o, 0.35, -6, 4),
        P(fringe, T["rope2"]),
        lit(o, T["rope2"], T["rope"], -1.6, 1),
        P(weave, T["wood2"]),
        P(chev, T["jade3"]),
        lit(roll, T["wood2"], T["rim"], -1.6, 1.4),
        P(disc(-19, -198, 3) + disc(20, -198, 3), T["rope"]),
    )


def sinking_stone(a):
    """A stone that stands in the pit: 2 units wide, its top is the walking line."""
    o = cut([(-62, 0, 1), (62, 0, 1), (58, 26), (50, 44, 1), (46, 90), (30, 150, 1), (6, 168), (-20, 150, 1), (-42, 96), (-50, 44, 1), (-60, 24)])
    shade = cut([(-62, 0, 1), (-10, 0, 1), (-18, 40), (-8, 90), (-20, 150, 1), (-42, 96), (-50, 44, 1), (-60, 24)])
    cr = limb([(10, 6, 3), (2, 26, 2), (14, 48, 2.4), (6, 76, 0.6)])
    arrow = "M24 24l9 9l9 -9v6l-9 9l-9 -9zM24 36l9 9l9 -9v6l-9 9l-9 -9z"
    return G(
        None,
        shadow(a, o, 0.3, -7, 4),
        lit(o, T["stone"], T["rim"], -2.4, 1),
        P(shade, T["stone2"], transform="translate(0 1.6)"),
        P(cr, T["root"]),
        P(arrow, T["lip"], opacity=0.55),
        P("M-62 0H62L61 3.4H-61Z", T["lip"]),
    )


def sliding_ground(a):
    """Four units of turf that have come loose."""
    o = cut([(-128, 0, 1), (128, 0, 1), (122, 26), (96, 40, 1), (66, 36), (40, 62, 1), (4, 54), (-30, 70, 1), (-66, 42), (-100, 44, 1), (-124, 22)])
    roots = (
        limb([(-40, 56, 4), (-46, 82, 2.4), (-38, 104, 0.6)])
        + limb([(30, 50, 3.4), (38, 78, 2), (32, 96, 0.6)])
        + limb([(78, 34, 2.6), (84, 52, 1.4), (80, 66, 0.5)])
    )
    moss = moss_d(-126, 252, 12, 5, 8)
    return G(
        None,
        shadow(a, o, 0.35, -8, 8),
        P(roots, T["root"]),
        lit(o, T["soil"], T["rim"], -2, 1),
        P(cut([(-118, 18, 1), (118, 16, 1), (96, 40, 1), (66, 36), (40, 62, 1), (4, 54), (-30, 70, 1), (-66, 42), (-100, 44, 1)]), T["soil2"]),
        P(moss, T["moss"]),
        P("M-128 0H128V3.2H-128Z", T["lip"]),
    )


def woven_ground(a):
    """Four units of a bridge that was woven yesterday, with its threads out at both ends."""
    o = cut([(-128, 0, 1), (128, 0, 1), (126, 20, 1), (60, 24), (0, 22), (-64, 25), (-127, 19, 1)])
    weft = "".join(f"M{x} 6h11l-3 10h-11z" for x in range(-116, 112, 20))
    eyes = "".join(poly((x, 13), (x + 7, 7), (x + 14, 13), (x + 7, 19)) for x in (-72, -7, 58))
    hem = "".join(
        limb([(x, 20, 1.8), (x - 3, 32 + (i * 7) % 15, 1), (x - 7 + (i % 3) * 4, 44 + (i * 11) % 26, 0.5)]) for i, x in enumerate(range(-120, 124, 11))
    )
    ends = "".join(limb([(s * 126, y, 1.6), (s * 136, y + 5, 0.6)]) for s in (-1, 1) for y in (5, 10, 15))
    return G(
        None,
        shadow(a, o, 0.35, -8, 8),
        P(hem + ends, T["rope"]),
        lit(o, "#7C4262", T["rope"], -1, 2),
        P(weft, "#96435C"),
        P(eyes, T["rope"]),
        P("M-128 0H128V3.2H-128Z", T["lip"]),
    )


# ---- hooks and perches -----------------------------------------------------------------
def hook_post(a):
    """Where a rope may be thrown: a post with an arrow of cloth."""
    post = limb([(0, 3, 7), (2, -50, 5.4), (-1, -112, 5)])
    base = cut([(-22, 3, 1), (-18, -10, 1), (0, -13), (17, -9, 1), (22, 3, 1)])
    flag = cut([(2, -110, 1), (42, -104, 1), (34, -94, 1), (44, -80, 1), (2, -78, 1)])
    hookd = "M14 -98h3v7a5 5 0 1 1 -9 2l3 -1a2.4 2.4 0 1 0 3 -1z"
    return G(
        None,
        shadow(a, post, 0.4, -5, 4),
        P(flag, T["jade"]),
        P(cut([(2, -78, 1), (44, -80, 1), (38, -88, 1), (2, -86, 1)]), T["jade2"]),
        P(hookd, T["paper"]),
        lit(post, T["wood"], T["rim"], -2, 0.4),
        lit(base, T["stone2"], RIMSTONE, -1.6, 1.8),
        P(disc(-1, -116, 6), T["gold"]),
    )


def kite(a):
    """A crane of folded paper that carries whoever holds its hook."""
    wingL = cut([(-6, -6, 1), (-46, -46), (-104, -54, 1), (-74, -30), (-58, -10, 1), (-40, -8), (-8, 10, 1)])
    wingR = cut([(6, -6, 1), (40, -50), (92, -66, 1), (70, -38), (56, -14, 1), (38, -10), (8, 10, 1)])
    body = cut([(0, -18, 1), (12, -2), (6, 22, 1), (0, 30), (-8, 20, 1), (-12, -2)])
    neck = cut([(4, -14, 1), (22, -30), (46, -34, 1), (58, -28, 1), (44, -26), (26, -20), (10, -2, 1)])
    tail = cut([(-6, 6, 1), (-40, 10), (-66, 26, 1), (-40, 24), (-6, 18, 1)])
    iron = "M-2 28h4v10q13 4 12 16a13 13 0 0 1 -26 2l-5 4l3 -17l9 10l-4 1a8 8 0 0 0 17 -1q-1 -7 -10 -10z"
    return G(
        None,
        shadow(a, wingL + wingR + body, 0.3, -10, 12),
        P(tail, "#E8D5BC"),
        P(wingL, T["paper"]),
        P(cut([(-8, 10, 1), (-40, -8), (-58, -10, 1), (-30, -16), (-6, -4, 1)]), "#D9B9A4"),
        P(wingR, "#FFF8E6"),
        P(cut([(8, 10, 1), (38, -10), (56, -14, 1), (28, -18), (6, -4, 1)]), "#E8CDB4"),
        P(neck, T["paper"]),
        P(poly((46, -34), (58, -28), (44, -26)), CLAY),
        P(body, "#F6E2C4"),
        lit(iron, T["root"], T["rim"], -1.8, 1),
    )


def swing(a):
    """A seat on two ropes: its top is where he sits."""
    seat = cut([(-42, 0, 1), (42, 0, 1), (40, 12, 1), (-40, 12, 1)])
    ropes = box(-35, -150, -31.6, 0) + box(31.6, -150, 35, 0)
    cloth = cut([(-18, 2, 1), (18, 2, 1), (15, 26, 1), (0, 20, 1), (-15, 27, 1)])
    return G(
        None,
        P(ropes, T["rope"]),
        shadow(a, seat, 0.35, -6, 7),
        P(cloth, T["jade"]),
        P(crest_d(0, 11, 5), T["paper"]),
        lit(seat, T["wood2"], T["rim"], -1.8, 1.8),
        P("M-42 0H42V3H-42Z", T["lip"]),
        P("".join(f"M{x-5} -4h10v18h-10z" for x in (-33.3, 33.3)), T["rope2"]),
    )


def bar(a):
    """A pole to hang from; its middle is the grip."""
    pole = limb([(-48, 0, 5.4), (0, 1, 4.8), (48, 0, 5.4)])
    ropes = poly((-36, 0), (-33, 0), (-1, -70), (-3, -71)) + poly((33, 0), (36, 0), (3, -71), (1, -70)) + box(-1.8, -150, 1.8, -66)
    wrap = "".join(f"M{x} -6l4 0l-2 12l-4 0z" for x in range(-14, 14, 6))
    return G(None, P(ropes, T["rope"]), ring(0, -70, 7, 3.4, T["gold"]), lit(pole, T["wood2"], T["rim"], -1.6, 1.6), P(wrap, T["jade3"]))


# ---- water ------------------------------------------------------------------------------
def water_top(a):
    """One wave of 128; its line of light is the surface."""
    wave = "M0 6Q32 -4 64 6T128 6V40H0Z"
    g = a.lin("wavefill", [(0, "#6FB7C9", 0.85), (1, "#3F6FA0", 0.62)], 0, 40)
    return G(None, P(wave, g), P("M0 6Q32 -4 64 6T128 6V9Q96 19 64 9T0 9Z", "#D9F3EC"))


def water_bank(a):
    """Where shallow water ends on a bank at its left; it joins the wave at its right."""
    g = a.lin("bankfill", [(0, "#6FB7C9", 0.85), (1, "#3F6FA0", 0.68)], -30, 2)
    return G(None, P("M0 -26Q-26 -23 -55 -26L0 1Z", g), P("M0 -26Q-26 -23 -55 -26Q-26 -20 0 -23Z", "#D9F3EC"))


def water_body(a):
    g = a.lin("waterfill", [(0, "#3F6FA0", 0.62), (1, "#2A2F6E", 0.86)], 0, 128)
    return P(box(0, 0, 128, 128), g)


def wet_wall(a):
    """Water that runs down a wall at its right: dark where it soaks in, pale where it runs. It takes the earth's own colour. Its middle is stretched."""
    soaked = [(15, 7, 30, 426), (26, 7, 8, 392), (37, 7, 54, 444), (46.6, 5.4, 24, 334), (55, 4, 120, 404)]
    runs = [(10, 2.8, 16, 238), (10.4, 3, 180, 412), (22, 2.4, 40, 190), (20.6, 2.6, 216, 376), (34, 2.2, 70, 330), (36.4, 2.4, 350, 434), (46, 1.8, 46, 214)]

    def trickle(x, w, top, low):
        """It begins thin, and ends in a drop."""
        return limb(
            [(x, top, 0.4), (x - 0.8, top + 26, w * 0.7), (x + 0.8, (top + low) / 2, w * 0.8), (x, low - 12, w), (x, low - 4, w * 0.9), (x, low, w * 0.3)]
        )

    return G(
        None,
        P("".join(trickle(*s) for s in soaked), "#1B1238", opacity=0.3),
        P("".join(trickle(*r) for r in runs[:2]), "#EAF8F2", opacity=0.8),
        P("".join(trickle(*r) for r in runs[2:]), "#DDF3F0", opacity=0.42),
    )


# ---- blocks, walkers --------------------------------------------------------------------
def orb_block(a, colour, dark, sign):
    o = cut([(-26, -2, 1), (-28, -26), (-26, -50, 1), (0, -53), (26, -50, 1), (28, -26), (26, -2, 1), (0, 0)])
    return G(
        None,
        shadow(a, o, 0.4, -5, 3),
        lit(o, T["wood2"], T["rim"], -2, 1.4),
        P(disc(0, -26, 19), T["wood3"]),
        P(disc(0, -26, 15), colour),
        P("M-15 -26A15 15 0 0 0 15 -26A18 12 0 0 1 -15 -26Z", dark),
        P(sign, T["paper"]),
    )


HEART = "M0 -17C-12 -25 -8 -36 0 -30C8 -36 12 -25 0 -17Z"
STAR = star(0, -26, 10)


def tortoise(a):
    """Walks to the right; harmless."""
    shell = cut([(-30, -10, 1), (-26, -26), (-8, -38), (12, -36), (28, -22), (31, -10, 1)])
    legs = cut([(-24, 0, 1), (-22, -12, 1), (-12, -12, 1), (-13, 0, 1)]) + cut([(12, 0, 1), (13, -12, 1), (24, -12, 1), (25, 0, 1)])
    head = cut([(26, -14, 1), (34, -24), (46, -28), (53, -21), (48, -14), (36, -11, 1)])
    plates = cut([(-12, -30, 1), (2, -33, 1), (8, -20, 1), (-4, -13, 1), (-16, -20, 1)]) + cut([(12, -30, 1), (22, -22, 1), (24, -13, 1), (12, -18, 1)])
    lamp = cut([(-8, -38, 1), (8, -39, 1), (6, -56), (0, -62), (-7, -55)])
    return G(
        None,
        shadow(a, shell, 0.35, -5, 3),
        P(lamp, T["gold"]),
        P(disc(0, -47, 4.4), T["paper"]),
        P(legs + head, T["jade2"]),
        lit(shell, T["moss2"], T["jade3"], -2, 1.4),
        P(plates, T["jade"]),
        P(disc(47, -22, 1.8), T["root"]),
    )


# ---- traps: vermilion and points --------------------------------------------------------
def mine(a):
    """A seed pod full of thorns, hung from nothing."""
    th = "".join(stake(28 * math.sin(math.radians(an)), -28 * math.cos(math.radians(an)), 20, 5.4, an) for an in range(0, 360, 45))
    return G(
        None,
        shadow(a, disc(0, 0, 32), 0.35, -7, 7),
        th,
        lit(disc(0, 0, 30), BLOOD, T["danger"], -2.4, 1.6),
        P(disc(-2, 0, 16), DARK),
        P(cut([(-2, 11, 1), (-10, 2), (-7, -7), (-1, -13, 1), (6, -5), (7, 4)]), T["gold2"]),
        P(disc(-2, 4, 4), T["gold"]),
    )


def poison_mine(a):
    o = cut(
        [(0, -40, 1), (8, -34), (12, -24), (9, -16), (22, -4), (27, 12), (18, 30), (0, 35), (-18, 30), (-27, 12), (-22, -4), (-9, -16), (-12, -24), (-8, -34)]
    )
    th = "".join(stake(x, y, 17, 4.8, an) for x, y, an in ((-23, 10, -80), (23, 10, 80), (-14, 30, -140), (14, 30, 140), (0, 33, 180)))
    band = "M-10 -17Q0 -12 10 -17V-11Q0 -6 -10 -11Z"
    return G(
        None,
        shadow(a, o, 0.35, -6, 6),
        th,
        lit(o, "#3E7A4A", "#C9F08A", -2.4, 1.2),
        P(cut([(-25, 8, 1), (0, 14), (26, 7, 1), (18, 30), (0, 35), (-18, 30)]), "#265A44"),
        P(band, T["danger"]),
        P("M-5 -2h4v6h-4zM3 -2h4v6h-4zM-3 8h8v2.4h-8z", T["paper"]),
        P(disc(0, -42, 4), T["danger"]),
    )


def whirl(a):
    """A whirl of ink that draws in: turned by the game."""
    g = a.rad("pull", [(0, "#100819", 0.9), (0.5, "#3A1A52", 0.55), (1, "#3A1A52", 0)], 0, 0, 92)
    arms = ""
    for k in range(3):
        b = k * 120
        arms += limb(
            [
                (rot(r, 0, math.radians(b + r * 2.1))[0], rot(r, 0, math.radians(b + r * 2.1))[1], 1 + 8 * math.sin(math.pi * i / 11))
                for i, r in enumerate(range(8, 92, 7))
            ]
        )
    return G(
        None,
        f'<circle r="92" fill="{g}"/>',
        P(arms, T["danger2"]),
        P(arms, T["danger"], transform="rotate(16) scale(.8)", opacity=0.8),
        P(disc(0, 0, 17), T["root"]),
        ring(0, 0, 19, 16, T["danger"]),
    )


def spout(a, colour, light):
    """A stone mouth that sprays to the right; its opening is the origin."""
    o = cut([(6, -26, 1), (-16, -36), (-44, -34, 1), (-50, -8), (-46, 30, 1), (-18, 32), (4, 24, 1), (-8, 10), (-8, -10)])
    jaw = cut([(10, -20, 1), (-10, -24), (-22, -10), (-22, 12), (-10, 22), (9, 18, 1), (0, 8), (-4, -2), (0, -10)])
    horn = cut([(-36, -32, 1), (-54, -42), (-62, -60, 1), (-42, -52), (-20, -36, 1)])
    teeth = poly((2, -21), (9, -19), (3, -8)) + poly((2, 19), (9, 17), (3, 6))
    return G(
        None,
        shadow(a, o, 0.4, -6, 4),
        lit(horn, T["stone2"], RIMSTONE, -1.6, 1),
        lit(o, T["stone"], T["rim"], -2.4, 1.2),
        P(jaw, T["root"]),
        P(disc(-14, -1, 7), colour),
        P(disc(-14, -1, 3), light),
        P(teeth, T["danger"]),
        P(cut([(-32, -22, 1), (-16, -26, 1), (-20, -17, 1), (-30, -14, 1)]), colour),
        P("M-46 8H-28V11H-46ZM-45 17H-30V20H-45Z", T["stone2"]),
    )


def drip_pipe(a):
    """A bamboo pipe; what runs out falls from the origin."""
    o = limb([(-110, -16, 12), (-60, -14, 11), (2, -10, 11.4)])
    return G(
        None,
        shadow(a, o, 0.35, -5, 5),
        lit(o, T["wood2"], T["rim"], -1.6, 2),
        P("M-66 -26q4 12 0 24h4q4 -12 0 -24zM-100 -28q4 12 0 24h4q4 -12 0 -24z", T["wood3"]),
        P(cut([(-2, -22, 1), (6, -21), (8, -10), (4, 2, 1), (-3, 1, 1), (1, -10)]), "#5FC46B"),
    )


def rod(a):
    """Throws lightning along its upper side; the horns stand round the origin."""
    base = cut([(-26, 40, 1), (-30, 16), (-20, 4, 1), (20, 4, 1), (30, 16), (26, 40, 1)])
    hornL = cut([(-12, 8, 1), (-26, -4), (-24, -28, 1), (-16, -12), (-4, -2, 1)])
    hornR = cut([(12, 8, 1), (26, -4), (25, -28, 1), (16, -12), (4, -2, 1)])
    return G(
        None,
        shadow(a, base, 0.4, -5, 4),
        lit(base, T["stone"], T["rim"], -2.2, 1.4),
        P(box(-27, 22, 27, 26), T["stone2"]),
        P(hornL + hornR, T["danger"]),
        P(cut([(25, -28, 1), (16, -12), (20, -8, 1)]) + cut([(-24, -28, 1), (-16, -12), (-12, -8, 1)]), PALE),
        P(disc(0, 2, 9), T["gold"]),
        P(disc(-1, 1, 5), "#FFFBEF"),
    )


def axe(a):
    """Hangs from the origin and swings: 4.4 units long."""
    shaft = limb([(0, 0, 4), (0, -0.1 + 130, 3.6), (0, 236, 5)])
    blade = cut([(-6, 214, 1), (-38, 208), (-64, 190, 1), (-70, 232), (-52, 268), (0, 286), (52, 268), (70, 232), (64, 190, 1), (38, 208), (6, 214, 1)])
    edge = cut([(-64, 190, 1), (-70, 232), (-52, 268), (0, 286), (52, 268), (70, 232), (64, 190, 1), (58, 228), (42, 254), (0, 270), (-42, 254), (-58, 228)])
    lash = "".join(f"M-6 {y}L6 {y-5}V{y+1}L-6 {y+6}Z" for y in range(150, 206, 9))
    return G(
        None,
        shadow(a, blade, 0.35, -8, 8),
        lit(shaft, T["wood"], T["rim"], -1.8, 0),
        P(lash, T["rope"]),
        lit(blade, BLOOD, T["rim"], -2, 1),
        P(edge, T["danger"]),
        P(cut([(70, 232), (64, 190, 1), (58, 228), (52, 242, 1)]) + cut([(-64, 190, 1), (-70, 232), (-62, 238, 1), (-58, 228)]), PALE),
        P(disc(0, 0, 9), T["root"]),
        ring(0, 0, 9, 5, T["rope"]),
    )


def jaw(a):
    """Half of a bear trap, open to the left; it turns about the origin."""
    arc = cut([(0, 3, 1), (-2, -5, 1), (-22, -9), (-42, -6, 1), (-42, 0, 1), (-22, 0)])
    th = "".join(stake(x, -5, h, 4, an) for x, h, an in ((-38, 17, -4), (-28, 20, 2), (-18, 20, 4), (-8, 15, 8)))
    return G(None, th, lit(arc, T["root"], T["rim"], -1.2, 1.4))


def jaw_base(a):
    o = cut([(-22, 3, 1), (-18, -5, 1), (18, -5, 1), (22, 3, 1)])
    return G(
        None, lit(o, T["stone2"], RIMSTONE, -1.2, 1.4), P(disc(0, -4, 5), T["gold2"]), P("M20 0q8 -3 14 1q6 3 12 0v3q-6 3 -12 0q-6 -4 -14 -1z", T["rope2"])
    )


def log(a):
    """A trunk with stakes, 3 units long, that hangs and falls."""
    o = limb([(-90, 0, 19), (0, 2, 20), (90, 0, 19)])
    th = "".join(stake(x, 17, h, 6, 180 + s) for x, h, s in ((-76, 30, 6), (-48, 38, -3), (-18, 30, 4), (10, 40, -4), (40, 32, 5), (70, 38, -5)))
    rings = "".join(f"M{x} -20q5 20 0 40h6q5 -20 0 -40z" for x in (-58, 52))
    return G(
        None,
        shadow(a, o, 0.35, -8, 8),
        th,
        lit(o, T["wood"], T["rim"], -2, 2.2),
        P(cut([(-90, 4, 1), (0, 8), (90, 4, 1), (90, 17, 1), (0, 21), (-90, 17, 1)]), T["wood3"]),
        P(rings, T["rope"]),
        P(disc(90, 0, 14), T["wood2"]),
        ring(90, 0, 9, 6, T["wood3"]),
    )


def floor_spikes(a):
    """They shoot out of the floor: 2 units wide."""
    return G(None, *[stake(x, 4, h, 6.4, an) for x, h, an in ((-52, 56, -5), (-34, 72, 3), (-14, 60, -4), (6, 78, 4), (26, 62, -3), (48, 70, 6))])


def floor_slits(a):
    o = cut([(-68, 4, 1), (-64, -5, 1), (64, -5, 1), (68, 4, 1)])
    return G(None, lit(o, T["stone2"], RIMSTONE, -1.4, 1.6), P("".join(f"M{x-7} -3.4h14l2 2.8h-18z" for x in (-52, -34, -14, 6, 26, 48)), T["danger2"]))


def saw(a):
    """A wheel of teeth."""
    th = "".join(
        f'<g transform="rotate({an})">{P(cut([(-12, -40, 1), (8, -66, 1), (14, -40, 1)]), T["danger"])}{P(poly((8, -66), (14, -40), (7, -46)), PALE)}</g>'
        for an in range(0, 360, 30)
    )
    return G(
        None,
        shadow(a, disc(0, 0, 50), 0.35, -7, 7),
        th,
        lit(disc(0, 0, 45), BLOOD, T["danger"], -2, 1.4),
        ring(0, 0, 32, 28, DARK),
        P("".join(f"M-3 {-27}h6v10h-6z" if k == 0 else "" for k in range(1)), DARK),
        P(disc(0, 0, 12), T["root"]),
        ring(0, 0, 12, 8, T["rope"]),
        P(disc(20, -8, 4) + disc(-17, 13, 4) + disc(-4, -21, 4), DARK),
    )


def brazier(a):
    """Two mouths, left and right, that breathe fire."""
    o = cut(
        [
            (-40, 4, 1),
            (-34, -14, 1),
            (-22, -20, 1),
            (-26, -44),
            (-48, -50, 1),
            (-46, -76, 1),
            (-20, -82),
            (0, -96, 1),
            (20, -82),
            (46, -76, 1),
            (48, -50, 1),
            (26, -44),
            (22, -20, 1),
            (34, -14, 1),
            (40, 4, 1),
        ]
    )
    mouths = cut([(-50, -52, 1), (-36, -58), (-36, -68), (-49, -75, 1)]) + cut([(50, -52, 1), (36, -58), (36, -68), (49, -75, 1)])
    return G(
        None,
        shadow(a, o, 0.4, -6, 4),
        lit(o, T["stone"], T["rim"], -2.4, 1.4),
        P(mouths, T["danger"]),
        P(cut([(-12, -44, 1), (0, -72, 1), (12, -44, 1), (0, -36)]), T["root"]),
        P(cut([(-6, -45, 1), (0, -62, 1), (6, -45, 1), (0, -40)]), T["gold2"]),
        P("M-36 -10H36L37 -6H-37Z", T["stone2"]),
    )


def hammer(a):
    """A ram that falls: its foot is the origin."""
    head = cut([(-50, 0, 1), (-54, -40, 1), (-46, -76, 1), (46, -76, 1), (54, -40, 1), (50, 0, 1)])
    foot = "".join(poly((x - 9, -4), (x + 9, -4), (x, 12)) for x in (-40, -20, 0, 20, 40))
    shaft = limb([(0, -74, 10), (0, -200, 9), (0, -330, 9)])
    return G(
        None,
        shadow(a, head, 0.35, -8, 8),
        lit(shaft, T["wood"], T["rim"], -2, 0),
        P(foot, T["danger"]),
        lit(head, BLOOD, T["danger"], -2.4, 1.4),
        P("M-53 -34H53L52 -26H-52Z", DARK),
        P(disc(-34, -56, 4) + disc(34, -56, 4), T["rope"]),
        P(crest_d(0, -54, 10), T["danger"]),
    )


def cage(a):
    """Falls over the hero: 2 units wide, 3 high, open below."""
    bars_ = "".join(limb([(x, 0, 2.6), (x * 1.06, -100, 2.6), (x * 0.9, -168, 2.4), (0, -192, 2)]) for x in (-58, -30, 0, 30, 58))
    hoops = "M-62 -8Q0 2 62 -8V0Q0 10 -62 0ZM-65 -92Q0 -82 65 -92V-85Q0 -75 -65 -85Z"
    return G(
        None,
        lit(bars_, T["root"], T["rim"], -1.4, 0),
        lit(hoops, T["wood3"], T["rim"], -1, 1.6),
        ring(0, -200, 9, 5, T["gold"]),
        P("".join(poly((x - 5, 0), (x + 5, 0), (x, 11)) for x in (-56, -28, 0, 28, 56)), T["danger"]),
    )


def spear(a):
    """Its point is the origin; it comes from above."""
    return G(
        None,
        lit(limb([(0, -30, 3.4), (0, -120, 3), (0, -220, 3.4)]), T["wood2"], T["rim"], -1.4, 0),
        P(cut([(0, 0, 1), (-9, -24), (-5, -40, 1), (5, -40, 1), (9, -24)]), T["danger"]),
        P(cut([(0, 0, 1), (9, -24), (5, -40, 1), (2, -24)]), PALE),
        P("M-6 -46h12v6h-12z", T["rope"]),
    )


def cloud(a):
    o = mist(0, -46, [(-60, 40), (-40, 30), (-84, 84), (-50, 60), (-56, 46)], 20, 6)
    eye = cut([(-26, -14, 1), (-12, -20), (-6, -12, 1), (-16, -7)]) + cut([(26, -14, 1), (12, -20), (6, -12, 1), (16, -7)])
    return G(
        None, shadow(a, o, 0.35, -8, 9), lit(o, "#3A2763", "#8E4880", -2, 2), P(eye, T["danger"]), P(cut([(-12, 6, 1), (0, 0), (12, 6, 1), (0, 12)]), T["root"])
    )


def pylon(a):
    """The end of a gate of lightning; the bolt leaves its ball."""
    post = limb([(0, 3, 11), (0, -40, 8), (0, -84, 7)])
    base = cut([(-28, 3, 1), (-24, -14, 1), (24, -14, 1), (28, 3, 1)])
    claws = cut([(-8, -82, 1), (-24, -92), (-24, -116, 1), (-15, -100), (-2, -90, 1)]) + cut([(8, -82, 1), (24, -92), (25, -116, 1), (15, -100), (2, -90, 1)])
    return G(
        None,
        shadow(a, post, 0.4, -6, 4),
        lit(post, T["stone"], T["rim"], -2.2, 0.6),
        P("M-9 -34H9V-29H-9ZM-8 -56H8V-51H-8Z", T["danger2"]),
        lit(base, T["stone2"], RIMSTONE, -1.6, 2),
        P(claws, T["danger"]),
        P(disc(0, -104, 11), "#8FC7E8"),
        P(disc(-1, -105, 6), "#FFFBEF"),
    )


# ---- teleport pads ------------------------------------------------------------------------
def pad(a):
    """A moon gate of stone: step in here, step out there."""
    base = cut([(-70, 4, 1), (-64, -10, 1), (64, -10, 1), (70, 4, 1)])
    g = a.rad("padglow", [(0, T["jade3"], 0.95), (0.55, T["jade"], 0.6), (1, T["jade2"], 0.25)], 0, -92, 74)
    swirl = limb(
        [
            (rot(r, 0, math.radians(r * 5))[0], -92 + rot(r, 0, math.radians(r * 5))[1], 1 + 4 * math.sin(math.pi * i / 12))
            for i, r in enumerate(range(6, 64, 4))
        ]
    )
    outer, inner = disc(0, -92, 88), disc(0, -92, 69)
    posts = cut([(-92, 0, 1), (-88, -30, 1), (-62, -30, 1), (-58, 0, 1)]) + cut([(58, 0, 1), (62, -30, 1), (88, -30, 1), (92, 0, 1)])
    ringp = f'<path fill="{T["rim"]}" fill-rule="evenodd" d="{outer}{inner}"/><path fill="{T["stone"]}" fill-rule="evenodd" transform="translate(-2.4 1.4)" d="{outer}{inner}"/>'
    marks = "".join(
        f'<g transform="translate(0 -92) rotate({an})">{P(poly((-4, -84), (4, -84), (2.6, -75), (-2.6, -75)), T["jade3"])}</g>' for an in range(0, 360, 30)
    )
    return G(
        None,
        shadow(a, outer, 0.3, -8, 5),
        f'<circle cy="-92" r="72" fill="{g}"/>',
        P(swirl, T["paper"], opacity=0.75),
        P(swirl, T["jade3"], transform="rotate(180 0 -92)", opacity=0.8),
        ringp,
        marks,
        lit(posts, T["stone2"], RIMSTONE, -1.8, 1.4),
        lit(base, T["stone2"], RIMSTONE, -1.4, 2),
    )


def sign(a):
    """A wooden board with room for a word."""
    post = limb([(0, 3, 5), (1, -40, 4.4), (0, -76, 4)])
    b = cut([(-70, -50, 1), (-74, -88, 1), (70, -92, 1), (80, -72, 1), (70, -52, 1)])
    return G(
        None,
        shadow(a, b, 0.35, -6, 4),
        lit(post, T["wood"], T["rim"], -1.8, 0),
        lit(b, T["wood2"], T["rim"], -2, 1.6),
        P(disc(-64, -70, 2.4) + disc(66, -72, 2.4), T["rope"]),
    )


# ---- what bars the end of a boss's hall: strips of pasted paper between ropes, pale, for the air of the place to tint them ----
DRAPE = [(-29, 28, 130, "#77629B", "#7B67A0"), (30, 27, 50, "#836EA8", "#7E6AA3")]  # middle, half width, first seam, sheets
SHEET = 160


def strips(a, ends=(999, 999)):
    """They hang down from 0. Each sheet lies over the next, a little askew; two of them fill a tile. At its end a strip is cut to two points."""
    out = []
    for (x, w, seam, *colours), end in zip(DRAPE, ends):
        for k in (2, 1, 0, -1):
            y, r = seam + k * SHEET, random.Random(x + k % 2)
            l, m, e = (r.uniform(-1.2, 1.2) for _ in range(3))
            foot = [(x + w + m, y + SHEET + 3 + e), (x - w + m, y + SHEET + 3)]
            if y + SHEET > end - 25:
                foot = [(x + w + m, end), (x + m, end - 20), (x - w + m, end)]
            if y < end - 40:
                out.append((poly((x - w + l, y), (x + w + l, y + e), *foot), colours[k % 2]))
    return P("".join(d for d, _ in out), "#2E1F4F", opacity=0.3, filter=a.blur("soft6", 6, -100, -200, 200, 800), transform="translate(-7 5)") + "".join(
        P(d, "#3C2A66", opacity=0.45, transform="translate(-1 3)") + lit(d, colour, "#D8C2D0", -1.8, 0) for d, colour in out
    )


def tied(y):
    """The rope that ties the strips together, with a tag of folded paper on each."""
    rope = limb([(-68, y - 6, 3), (-30, y + 1, 4.6), (0, y + 3, 5.2), (32, y, 4.4), (68, y - 7, 3)])
    twist = "".join(poly((x, y - 4), (x + 3, y - 4), (x - 2, y + 8), (x - 5, y + 8)) for x in range(-50, 60, 13))
    tags = "".join(f"M{x} {y+4}h13v12h7v13h7l-2 18h-13v-15h-7v-13h-7z" for x in (-53, -11, 31))
    return P(tags, "#3C2A66", opacity=0.45, transform="translate(-4 3)") + P(tags, "#E6DAE0") + lit(rope, "#BFA5A8", "#E2CEC8", -1, 1) + P(twist, "#86708C")


def drape(a):
    """Repeated upwards."""
    return strips(a) + P(crest_d(29, 160, 16), "#B7A2DA") + tied(50)


def drape_hem(a):
    """Its points end right over the ground."""
    return strips(a, (189, 183)) + tied(50)


def main():
    put("doorway", 200, 232, 100, 222, doorway)
    put("pillar", 166, 256, 0, 0, pillar, tiles=True)
    put("leaf", 128, 204, 14, 194, leaf_door)
    for name, c, d in (("green", "#5FC46B", "#2F7F5A"), ("red", "#D9604F", "#8E3B45"), ("purple", "#9A6BC0", "#5F3C8C"), ("yellow", "#FFC861", "#D98A3E")):
        put("padlock-" + name, 60, 72, 32, 42, lambda a: padlock(a, c, d))
    put("slab", 112, 214, 56, 206, slab)
    put("keyhole", 44, 48, 22, 24, keyhole)
    put("kick-door", 110, 206, 56, 196, kick_door)
    put("lever-base", 80, 40, 42, 32, lever_base)
    put("lever-arm", 60, 92, 30, 82, lever_arm)
    put("bars", 110, 232, 56, 212, bars_gate)
    put("bridge", 280, 52, 14, 8, bridge)
    put("plate", 108, 28, 54, 18, lambda a: plate(a, False))
    put("plate-pressed", 108, 28, 54, 18, lambda a: plate(a, True))
    put("plate-trap", 108, 28, 54, 18, lambda a: plate(a, False, ("danger2", "danger2", "danger")))
    put("tripwire", 104, 44, 52, 34, tripwire)
    put("block", 116, 112, 58, 102, push_block)
    put("mask-leaf", 110, 254, 102, 244, mask_leaf)
    put("clay", 128, 222, 64, 212, clay_wall)
    put("clay-cracked", 128, 222, 64, 212, lambda a: clay_wall(a, True))
    put("seal-green", 120, 120, 60, 60, lambda a: seal(a, "#3FB55F", crest_d(0, -5, 12)))
    put("seal-red", 120, 120, 60, 60, lambda a: seal(a, "#E8433A", limb([(-10, -15, 2.6), (10, 5, 2.6)]) + limb([(10, -15, 2.6), (-10, 5, 2.6)])))
    put("boards", 124, 222, 62, 212, boards)
    put("boards-cracked", 124, 222, 62, 212, lambda a: boards(a, True))
    put("mat", 212, 48, 12, 8, mat)
    put("blind", 84, 232, 42, 212, blind)
    put("sinking-stone", 150, 190, 78, 6, sinking_stone)
    put("sliding-ground", 284, 130, 146, 8, sliding_ground)
    put("woven-ground", 284, 90, 146, 8, woven_ground)
    put("hook-post", 84, 140, 32, 128, hook_post)
    put("kite", 224, 160, 118, 78, kite)
    put("swing", 112, 200, 56, 154, swing)
    put("bar", 120, 176, 60, 154, bar)
    put("water-top", 128, 40, 0, 6, water_top, tiles=True)
    put("water-bank", 55, 32, 55, 30, water_bank)
    put("water-body", 128, 128, 0, 0, water_body, joins=True)
    put("wet-wall", 64, 448, 0, 0, wet_wall, slice=[0, 96, 0, 96])
    put("block-health", 76, 72, 38, 62, lambda a: orb_block(a, "#D9604F", "#8E3B45", HEART))
    put("block-power", 76, 72, 38, 62, lambda a: orb_block(a, T["jade"], T["jade2"], STAR))
    put("tortoise", 104, 84, 46, 74, tortoise)
    put("mine", 120, 124, 62, 58, mine)
    put("poison-mine", 100, 122, 50, 62, poison_mine)
    put("whirl", 190, 190, 95, 95, whirl)
    put("spout-poison", 96, 116, 78, 70, lambda a: spout(a, "#5FC46B", "#E6FBC0"))
    put("spout-fire", 96, 116, 78, 70, lambda a: spout(a, T["gold2"], "#FFF6DC"))
    put("spout-dart", 96, 116, 78, 70, lambda a: spout(a, "#E8433A", "#FFE3B5"))
    put("pipe", 140, 52, 120, 36, drip_pipe)
    put("rod", 84, 90, 44, 38, rod)
    put("axe", 176, 320, 90, 14, axe)
    put("jaw", 60, 46, 50, 34, jaw)
    put("jaw-base", 76, 24, 28, 14, jaw_base)
    put("log", 240, 110, 118, 34, log)
    put("floor-spikes", 144, 100, 72, 90, floor_spikes)
    put("floor-slits", 150, 22, 75, 12, floor_slits)
    put("saw", 156, 156, 78, 78, saw)
    put("brazier", 116, 120, 60, 108, brazier)
    put("hammer", 136, 360, 70, 338, hammer)
    put("cage", 152, 238, 76, 216, cage)
    put("spear", 32, 232, 16, 226, spear)
    put("cloud", 204, 110, 104, 56, cloud)
    put("pylon", 80, 140, 42, 128, pylon)
    put("pad", 212, 204, 108, 190, pad)
    put("sign", 176, 112, 86, 102, sign)
    put("drape", 152, 2 * SHEET, 80, 0, drape, tiles=True)
    put("drape-hem", 152, 192, 80, 0, drape_hem, joins=True)
    write_notes(OUT, MAN)


if __name__ == "__main__":
    main()
