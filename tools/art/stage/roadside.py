"""What frames the road and can't be touched: bamboo, trees, houses, fences and the sawmill's yard. One SVG a piece into art/roadside, and its kit.json.
Darker than the far sheets, calmer than what the hero meets: a thin rim, no gold, no vermilion."""
import os
from kits import mouth, write_notes
from frame1 import *

OUT = ART + "roadside/"
T = DUSK
MAN = {}
BODY, FACE, DEEP, LIGHT = "#3B2859", "#4D3469", "#2B1C46", "#6A4A7E"
RIM = mix(T["rim"], FACE, 0.45)
CLOTH, CLOTH2, LAMP, LAMP2 = "#A0557E", "#C97283", "#F2B06C", "#D9805E"
GREEN, GREEN2 = mix(T["moss2"], BODY, 0.45), mix(T["moss"], BODY, 0.5)


def put(name, w, h, ax, ay, fn, *args, **join):
    a = Art()
    os.makedirs(OUT, exist_ok=True)
    open(OUT + name + ".svg", "w").write(svg(w, h, a.defs, f'<g transform="translate({n(ax)} {n(ay)})">\n{fn(a, *args)}\n</g>'))
    MAN[name] = dict(ax=ax, ay=ay, **join)


def soft(a, d, o=0.3, dx=-9, dy=7):
    return P(d, "#1B1636", opacity=o, filter=a.blur("soft7", 7, -700, -900, 1400, 1000), transform=f"translate({dx} {dy})")


# ---- what grows ---------------------------------------------------------------------------------
def bamboo(a, stalks, seed):
    """A clump: stalks of unequal height that lean apart, leaves towards the wind. stalks = [(x, height, width, lean)]"""
    r = random.Random(seed)
    stems = leaves = ""
    for i, (x, h, w, lean) in enumerate(stalks):
        c, nodes = culm(x, 8, -h, w, lean, lean * 0.3, 62 + w, seed * 10 + i)
        stems += c
        for q in [q for q in nodes if q[1] < -h * 0.5][:: 1 if h < 500 else 2]:
            side = r.choice([-1, -1, 1])
            ex, ey = q[0] + side * r.uniform(20, 48), q[1] - r.uniform(4, 24)
            leaves += limb([(q[0], q[1], 1.8), ((q[0] + ex) / 2, ey - 2, 1.3), (ex, ey, 0.7)]) + spray(ex, ey, w + 40, r.randint(0, 9999), -1)
    far, foot = mix(T["grove2"][0], T["grove"][0], 0.4), mix(T["grove2"][1], T["grove"][1], 0.45)
    g = a.lin("stalk", [(0, far), (0.5, mix(far, foot, 0.3)), (1, foot)], -760, 0)
    return G(
        None,
        soft(a, stems + leaves, 0.22),
        lit(stems, g, mix(RIM, far, 0.55), -1.6, 0),
        P(leaves, far),
        P(tuft(-8, 4, 40, seed, 7) + tuft(30, 4, 26, seed + 1, 5), GREEN),
    )


def banyan(a):
    """An old tree that roofs the road; roots hang from its boughs."""
    trunk = limb([(-8, 10, 74), (-14, -70, 40), (2, -190, 32), (-12, -300, 40), (-70, -390, 26), (-170, -440, 10)]) + limb(
        [(0, -250, 28), (50, -340, 24), (140, -400, 14), (210, -430, 6)]
    )
    roots = "".join(
        limb([(x, 10, w * 2.4), (x + 6, -60, w), (x + d * 0.6, -210, w * 0.8), (x + d, -350, w)])
        for x, d, w in ((-92, 40, 6), (74, -20, 7), (128, 0, 4), (-150, 10, 3.4))
    )
    crown = cut(
        [
            (-330, -392, 1),
            (-318, -450),
            (-258, -478),
            (-226, -534),
            (-140, -546),
            (-92, -604),
            (10, -616),
            (70, -570),
            (150, -580),
            (206, -524),
            (282, -506),
            (312, -446),
            (330, -396, 1),
            (268, -398),
            (236, -374, 1),
            (186, -402),
            (120, -372, 1),
            (60, -402),
            (-20, -382, 1),
            (-90, -410),
            (-170, -372, 1),
            (-236, -400),
            (-286, -378, 1),
        ]
    )
    light = cut(
        [
            (-60, -574, 1),
            (10, -616),
            (70, -570),
            (150, -580),
            (206, -524),
            (282, -506),
            (312, -446, 1),
            (262, -462),
            (216, -452, 1),
            (186, -490),
            (120, -494, 1),
            (88, -526),
            (30, -530, 1),
            (0, -562),
        ]
    )
    gaps = "".join(
        leaf(x, y, 46, 13, an, 5) for x, y, an in ((-210, -440, 20), (-120, -470, 200), (-30, -450, 10), (70, -450, 190), (170, -430, 14), (-60, -520, 185))
    )
    hang = "".join(
        limb([(x, -386, 1.8), (x - 5, -386 + L * 0.5, 1.3), (x - 12, -386 + L, 0.3)])
        for x, L in ((-262, 120), (-240, 70), (-196, 150), (180, 110), (226, 170), (244, 90))
    )
    return G(
        None,
        soft(a, trunk + crown, 0.3, -12, 10),
        P(hang, BODY),
        lit(trunk + roots, BODY, RIM, -3, 0),
        lit(crown, mix(GREEN, BODY, 0.45), RIM, -3, 2.6),
        P(light, mix(GREEN, FACE, 0.25)),
        P(gaps, DEEP),
    )


def bush(a, seed, s):
    """Broad leaves from one root."""
    r = random.Random(seed)
    back = front = ribs = ""
    for i, an in enumerate((-164, -142, -118, -92, -64, -40, -16)):
        blade, rib = torn_leaf(0, 4, s * r.uniform(0.75, 1.15), an, 0.3, 0.22 if abs(an) < 90 else -0.22, seed + i)
        if i % 2:
            front += blade
            ribs += rib
        else:
            back += blade
    return G(None, soft(a, back + front, 0.25), P(back, mix(GREEN, BODY, 0.5)), lit(front, GREEN, GREEN2, -1.6, 1.6), P(ribs, mix(GREEN, BODY, 0.5)))


def reeds(a):
    d = "".join(limb([(x, 6, 2.4), (x - 3, -h * 0.5, 2), (x - 12, -h, 1)]) for x, h in ((-40, 96), (-26, 140), (-8, 118), (10, 152), (30, 88), (44, 120)))
    heads = "".join(limb([(x - 9, -h * 0.82, 2), (x - 12, -h * 0.95, 5), (x - 17, -h - 14, 2)]) for x, h in ((-26, 140), (10, 152), (44, 120)))
    return G(None, P(tuft(0, 4, 90, 4, 9), GREEN), P(d, GREEN), P(heads, FACE))


def rocks(a, seed, sizes):
    """Boulders leaning on each other, moss on their shoulders. sizes = [(x, width, height)]"""
    out = []
    for i, (x, w, h) in enumerate(sizes):
        o = cut(
            [(x - w * 0.5, 6, 1), (x - w * 0.46, -h * 0.5), (x - w * 0.2, -h * 0.94, 1), (x + w * 0.12, -h), (x + w * 0.4, -h * 0.66, 1), (x + w * 0.52, 6, 1)]
        )
        face = cut([(x + w * 0.12, -h, 1), (x + w * 0.4, -h * 0.66, 1), (x + w * 0.52, 6, 1), (x + w * 0.2, 6, 1), (x + w * 0.14, -h * 0.5, 1)])
        out += [
            soft(a, o, 0.3, -7, 5),
            lit(o, BODY, RIM, -2, 1.6),
            P(face, FACE),
            f'<g transform="translate({n(x-w*.2)} {n(-h*.97)}) rotate(4)">{P(moss_d(0, w * .34, 9, seed + i, 5), GREEN2)}</g>',
        ]
    return G(None, *out)


def cave(a, w=640, h=384):
    """The wall behind a cave; tiles both ways. Light enough for a hero in ink."""
    r = random.Random(12)
    wall, dark, light = "#5A4076", "#513869", "#664A82"
    stones = ["", ""]
    for i, (x, y, s) in enumerate(
        ((90, 70, 1), (250, 150, 0.7), (420, 60, 0.8), (560, 190, 1.1), (140, 260, 0.9), (350, 290, 1.2), (500, 340, 0.6), (30, 350, 0.7))
    ):
        for ox in (-w, 0, w):
            for oy in (-h, 0, h):
                stones[i % 2] += stone_d(x + ox, y + oy, 120 * s, 64 * s, i + 3)
    return G(None, f'<g clip-path="{a.clip("tile", box(0, 0, w, h))}">{P(box(0, 0, w, h), wall)}{P(stones[0], dark)}{P(stones[1], light)}</g>')


# ---- what people have built ------------------------------------------------------------------------
def window(x, y, w, h, a):
    g = a.lin("inside", [(0, LAMP2), (1, LAMP)], -240, -90)
    bars = "".join(box(x + w * k - 1, y, x + w * k + 1, y + h) for k in (0.33, 0.66)) + box(x, y + h * 0.5 - 1, x + w, y + h * 0.5 + 1)
    return P(box(x, y, x + w, y + h), g) + P(bars, BODY)


def house(a, small=False):
    """A stilt house beside the road. Steep thatch, a lamp within, washing on the line."""
    stilts = "".join(limb([(x, 8, 7), (x + 3, -70, 6)]) for x in (-150, -70, 20, 104, 150)) + limb([(-150, -8, 3), (20, -66, 3)])
    floor = cut([(-178, -66, 1), (184, -68, 1), (180, -82, 1), (-174, -80, 1)])
    wall = box(-146, -190, 146, -78)
    slats = "".join(box(x, -188, x + 2.2, -80) for x in (-118, -62, -8, 46, 120))
    roof = cut(
        [
            (-206, -170, 1),
            (-150, -208),
            (-112, -276),
            (-92, -330, 1),
            (-112, -350, 1),
            (-76, -340),
            (0, -332),
            (80, -342),
            (118, -354, 1),
            (98, -330, 1),
            (122, -270),
            (164, -204),
            (214, -172, 1),
            (190, -158, 1),
            (150, -170),
            (100, -158, 1),
            (40, -170),
            (-20, -158, 1),
            (-84, -170),
            (-130, -156, 1),
            (-176, -164),
        ]
    )
    straw = "".join(
        limb([(x0, -326, 0.6), ((x0 + x1) / 2 - 3, -250, 1.6), (x1, -182, 0.6)]) for x0, x1 in ((-60, -122), (-30, -66), (2, -4), (34, 64), (66, 126))
    )
    stairs = (
        "".join(box(156 + i * 12, -62 + i * 13, 186 + i * 12, -57 + i * 13) for i in range(5))
        + limb([(158, -70, 3), (222, 8, 3)])
        + limb([(184, -70, 3), (250, 8, 3)])
    )
    cloth = cut([(58, -188, 1), (92, -188, 1), (88, -150), (82, -118, 1), (70, -122), (56, -116, 1), (60, -150)])
    return G(
        None,
        soft(a, roof + wall, 0.3, -12, 8),
        P(stairs, BODY),
        lit(stilts, BODY, RIM, -2, 0),
        P(wall, BODY),
        P(slats, DEEP),
        window(-100, -158, 34, 44, a),
        window(-30, -158, 34, 44, a),
        P(box(54, -186, 96, -80), LAMP2),
        P(cloth, CLOTH),
        lit(floor, FACE, RIM, -1.4, 1.6),
        lit(roof, DEEP, RIM, -2.8, 2.4),
        P(straw, FACE),
    )


def tower(a, logs):
    """A gatehouse on the posts of a doorway: 3.3 units of headroom, 12 high. Plastered in the village, of trunks at the mill."""
    low, top = -212, -668
    posts = limb([(-94, 8, 13), (-92, low - 30, 11)]) + limb([(94, 8, 13), (92, low - 30, 11)])
    body = cut([(-104, low, 1), (-98, top, 1), (98, top, 1), (104, low, 1)])
    sill = cut([(-122, low + 4, 1), (-116, low - 18, 1), (116, low - 20, 1), (122, low + 2, 1)])
    belt = cut([(-112, -430, 1), (-110, -446, 1), (110, -448, 1), (112, -432, 1)])
    roof = cut(
        [
            (-178, top + 26, 1),
            (-132, top - 4),
            (-88, top - 62),
            (-66, top - 96, 1),
            (-84, top - 112, 1),
            (0, top - 102),
            (84, top - 114, 1),
            (66, top - 96, 1),
            (92, top - 60),
            (136, top - 4),
            (182, top + 24, 1),
            (120, top + 18, 1),
            (0, top + 24),
            (-120, top + 16, 1),
        ]
    )
    tiles = "".join(limb([(x * 0.42, top - 92, 0.8), (x * 0.7, top - 36, 1.6), (x, top + 14, 0.8)]) for x in range(-140, 150, 35))
    if logs:
        face = "".join(cut([(x - 13, low, 1), (x - 12, top, 1), (x + 12, top, 1), (x + 13, low, 1)]) for x in range(-84, 90, 28))
        marks = "".join(
            limb([(x, y, 0.6), (x + 2, y - 26, 2), (x, y - 52, 0.6)])
            for x, y in ((-84, -250), (-28, -330), (28, -270), (84, -360), (-56, -500), (0, -560), (56, -520))
        )
        wall = lit(body, DEEP, RIM, -2.6, 0) + P(face, "#443060") + P(marks, DEEP)
    else:
        frame = "".join(box(x - 4, top, x + 4, low) for x in (-52, 52)) + limb([(-94, -236, 4), (-56, -426, 4)]) + limb([(94, -236, 4), (56, -426, 4)])
        wall = (
            lit(body, "#4A3364", RIM, -2.6, 0)
            + P(cut([(-100, low - 20, 1), (-60, low - 44), (-20, low - 30), (40, low - 52), (102, low - 20, 1)]), BODY)
            + P(frame, DEEP)
        )
    windows = window(-26, -396, 52, 60, a) + window(-78, -574, 40, 56, a) + window(38, -574, 40, 56, a)
    return G(
        None,
        soft(a, body + roof, 0.34, -13, 9),
        lit(posts, BODY, RIM, -2.4, 0),
        wall,
        windows,
        lit(belt, DEEP, RIM, -1.6, 1.6),
        lit(sill, DEEP, RIM, -2, 2),
        lit(roof, DEEP, RIM, -3, 2.6),
        P(tiles, FACE),
    )


def stall(a):
    """A tea stall: an awning of striped cloth, bowls and a steaming pot."""
    posts = limb([(-104, 8, 6), (-100, -182, 5)]) + limb([(100, 8, 6), (98, -190, 5)])
    table = cut([(-118, -62, 1), (120, -64, 1), (116, -50, 1), (-114, -48, 1)]) + box(-92, -52, -84, 6) + box(82, -52, 90, 6)
    front = box(-90, -50, 88, -10)
    awning = [
        cut([(x, -202 - (x + 130) * 0.03, 1), (x + 44, -203 - (x + 130) * 0.03, 1), (x + 34, -150, 1), (x + 12, -138), (x - 10, -150, 1)])
        for x in range(-130, 120, 44)
    ]
    pot = cut([(-46, -64, 1), (-54, -84), (-40, -98, 1), (-14, -98, 1), (0, -84), (-8, -64, 1)]) + limb([(-2, -86, 5), (12, -92, 3), (18, -100, 2)])
    bowls = "".join(cut([(x - 11, -78, 1), (x + 11, -78, 1), (x + 6, -64, 1), (x - 6, -64, 1)]) for x in (34, 60, 84))
    steam = limb([(-26, -104, 1), (-32, -120, 4), (-22, -138, 5), (-38, -158, 0.5)])
    return G(
        None,
        soft(a, front + "".join(awning)),
        lit(posts, BODY, RIM, -2, 0),
        P(steam, T["halo"], opacity=0.3),
        P(front, DEEP),
        P("".join(box(x, -50, x + 2, -10) for x in range(-74, 88, 22)), BODY),
        lit(pot, DEEP, RIM, -1.8, 1),
        P(bowls, "#E3B7A0"),
        lit(table, FACE, RIM, -1.6, 1.4),
        *[P(d, CLOTH if i % 2 else "#5E3A72") for i, d in enumerate(awning)],
    )


def fence(a):
    """Three units of bamboo fence; put several in a row."""
    r = random.Random(3)
    posts = ""
    for i in range(8):
        x, h = 8 + i * 25, r.uniform(62, 84)
        posts += f"M{n(x-5)} 6L{n(x-4)} {n(-h)}L{n(x+5)} {n(-h-7)}L{n(x+5)} 6Z"
    rails = limb([(-2, -28, 3.4), (96, -24, 3.4), (194, -28, 3.4)]) + limb([(-2, -56, 3.4), (96, -52, 3.4), (194, -55, 3.4)])
    ties = "".join(f"M{x} {-62+k}l9 3v12l-9 -3z" for x in (29, 104, 179) for k in (0, 28))
    return G(None, lit(posts, BODY, RIM, -1.8, 1), P(rails, FACE), P(ties, LIGHT))


def garland(a):
    """Paper flags on a line between two poles, eight units apart."""
    poles = limb([(-256, 8, 6), (-250, -236, 4)]) + limb([(256, 8, 6), (250, -262, 4)])
    y = lambda x: -228 - 13 * (x + 250) / 250 + 62 * (1 - (x / 250) ** 2)
    line = limb([(x, y(x), 1.3) for x in range(-250, 251, 50)])
    flags = ["", "", ""]
    for i, x in enumerate(range(-226, 240, 32)):
        flags[i % 3] += cut([(x - 11, y(x - 11), 1), (x + 11, y(x + 11), 1), (x + 7, y(x) + 22), (x - 4, y(x) + 40, 1), (x - 12, y(x) + 20)])
    return G(None, lit(poles, BODY, RIM, -1.8, 0), P(line, BODY), P(flags[0], CLOTH), P(flags[1], "#E39A7E"), P(flags[2], "#66417C"))


def banner(a):
    """A tall cloth on a bent pole."""
    pole = limb([(0, 8, 7), (2, -160, 5.4), (-4, -330, 4), (-24, -352, 2)])
    cloth = cut(
        [(-6, -322, 1), (-58, -330, 1), (-62, -250), (-54, -170), (-66, -92, 1), (-46, -104), (-32, -78, 1), (-14, -92), (-2, -84, 1), (2, -170), (-6, -250)]
    )
    shade = cut([(-6, -322, 1), (-20, -324, 1), (-18, -230), (-10, -150), (-14, -92, 1), (-2, -84, 1), (2, -170), (-6, -250)])
    moon = f"M-50 -262a20 20 0 1 0 36 12a16 16 0 1 1 -36 -12Z"
    return G(
        None,
        soft(a, cloth),
        lit(pole, BODY, RIM, -1.8, 0),
        P(cloth, CLOTH),
        P(shade, "#7E4272"),
        P(moon, "#F3C9B0"),
        P(box(-62, -333, 4, -326), FACE),
        rocks(a, 2, [(4, 44, 20)]),
    )


def cart(a):
    """A handcart full of rice straw."""
    straw = cut([(-94, -70, 1), (-86, -112), (-46, -146), (10, -150), (62, -128), (92, -72, 1)])
    q = random.Random(5)
    ends = "".join(
        limb([(x, -78 - q.uniform(0, 10), 0.6), (x + q.uniform(-8, 8), -96, 1.6), (x * 0.72, -112 - (1 - abs(x) / 90) * q.uniform(6, 26), 0.6)])
        for x in range(-76, 84, 14)
    )
    bed = cut([(-108, -74, 1), (104, -76, 1), (94, -50, 1), (-98, -48, 1)]) + limb([(88, -60, 5), (160, -34, 4), (196, -36, 3)])
    spokes = "".join(f'<path transform="translate(-10 -38) rotate({k*45})" fill="{FACE}" d="M-3 0L-2 -40H2L3 0Z"/>' for k in range(8))
    return G(
        None,
        soft(a, straw + bed),
        lit(straw, "#7E5468", "#C08470", -2.4, 2),
        P(ends, "#A06C6C"),
        lit(bed, BODY, RIM, -2, 1.4),
        spokes,
        ring(-10, -38, 46, 37, DEEP),
        ring(-10, -38, 46, 43, RIM),
        P(disc(-10, -38, 9), DEEP),
        P(limb([(150, -36, 3), (156, 6, 4)]), BODY),
    )


# ---- the sawmill's yard ---------------------------------------------------------------------------
def log_end(x, y, r, seed):
    q = random.Random(seed)
    dx = q.uniform(-3, 3)
    return (
        P(disc(x, y, r), DEEP)
        + P(disc(x + 1, y - 1, r - 3), "#9A6670")
        + ring(x + dx, y, r * 0.66, r * 0.56, "#7A4C64")
        + ring(x + dx, y, r * 0.36, r * 0.24, "#7A4C64")
        + P(limb([(x, y, 1.6), (x + r * 0.8, y - r * 0.3, 0.4)]), "#7A4C64")
    )


def woodpile(a):
    rows = [
        (-96, -24, 25),
        (-44, -26, 27),
        (8, -23, 24),
        (58, -25, 26),
        (106, -22, 23),
        (-70, -68, 23),
        (-20, -71, 25),
        (32, -68, 23),
        (80, -66, 22),
        (-44, -110, 22),
        (6, -113, 24),
        (54, -108, 21),
        (-16, -152, 20),
        (28, -150, 20),
    ]
    stakes = limb([(-132, 8, 6), (-126, -96, 5)]) + limb([(138, 8, 6), (132, -90, 5)])
    return G(
        None,
        soft(a, cut([(-124, 0, 1), (-100, -60), (-10, -174), (60, -140), (130, 0, 1)])),
        *[log_end(x, y, r, i) for i, (x, y, r) in enumerate(rows)],
        lit(stakes, BODY, RIM, -2, 0),
    )


def sawmill(a):
    """An open shed, twelve units wide, with the great saw that gave the place its name."""
    posts = (
        "".join(limb([(x, 8, 10), (x + 2, -280, 8)]) for x in (-330, -120, 110, 330))
        + limb([(-326, -190, 5), (-250, -276, 5)])
        + limb([(326, -190, 5), (250, -276, 5)])
    )
    back = box(-326, -280, 326, -8)
    teeth = "".join(f"M{pt(*rot(0, -142, k*math.pi/12))}L{pt(*rot(20, -120, k*math.pi/12))}L{pt(*rot(-14, -118, k*math.pi/12))}Z" for k in range(24))
    saw = G(
        None,
        P(disc(0, 0, 124) + teeth, "#7C6692"),
        P(disc(4, -4, 104), "#68547F"),
        ring(0, 0, 60, 56, "#8E78A4"),
        P(disc(0, 0, 22), DEEP),
        transform="translate(20 -96)",
    )
    bench = cut([(-300, -84, 1), (306, -88, 1), (302, -62, 1), (-296, -58, 1)]) + "".join(box(x, -64, x + 14, 6) for x in (-270, -90, 120, 262))
    trunk = cut([(-290, -84, 1), (-292, -132, 1), (-60, -136, 1), (-56, -86, 1)])
    bark = "".join(limb([(x, y, 0.6), (x + 34, y - 1, 2), (x + 70, y, 0.6)]) for x, y in ((-262, -116), (-180, -102), (-130, -122)))
    roof = cut(
        [
            (-392, -262, 1),
            (-330, -300),
            (-270, -372),
            (-250, -392, 1),
            (-120, -386),
            (60, -388),
            (250, -396, 1),
            (276, -372),
            (336, -300),
            (396, -264, 1),
            (330, -258, 1),
            (0, -266),
            (-330, -256, 1),
        ]
    )
    boards = "".join(limb([(x * 0.68, -384, 0.8), (x, -268, 1.8)]) for x in range(-340, 350, 62))
    lamp = (
        P(box(-222, -262, -220.6, -214), LIGHT)
        + P(disc(-221, -200, 40), LAMP, opacity=0.2)
        + P(cut([(-234, -214, 1), (-208, -214, 1), (-204, -198), (-210, -182, 1), (-232, -182, 1), (-238, -198)]), LAMP)
    )
    return G(
        None,
        soft(a, roof + back, 0.32, -14, 10),
        P(back, a.lin("shed", [(0, "#2E1E4A"), (0.7, "#5A3A64"), (1, "#7A4C6C")], -280, 0)),
        saw,
        lit(trunk, "#5E4068", RIM, -2, 1.6),
        P(bark, DEEP),
        log_end(-58, -111, 25, 4),
        lit(bench, BODY, RIM, -2, 1.6),
        lamp,
        lit(posts, BODY, RIM, -2.4, 0),
        lit(roof, DEEP, RIM, -3, 2.6),
        P(boards, FACE),
    )


def wheel(a):
    """Turns about its middle."""
    spokes = "".join(f'<path transform="rotate({k*30})" fill="{FACE}" d="M-5 0L-4 -150H4L5 0Z"/>' for k in range(12))
    paddles = "".join(f'<path transform="rotate({k*30+8})" fill="{BODY}" d="M-20 -128L-24 -172H14L10 -128Z"/>' for k in range(12))
    return G(
        None,
        paddles,
        spokes,
        ring(0, 0, 156, 142, BODY),
        ring(0, 0, 156, 153, RIM),
        ring(0, 0, 92, 84, BODY),
        P(disc(0, 0, 20), DEEP),
        ring(0, 0, 20, 16, LIGHT),
    )


def trestle(a):
    """What the wheel hangs in; its axle, a trunk, is 2.7 units up. The legs reach the bottom of a pond, and are in the earth elsewhere."""
    d = limb([(-126, 130, 10), (0, -190, 7)]) + limb([(126, 130, 10), (0, -190, 7)]) + limb([(-50, -62, 5), (50, -62, 5)])
    return G(None, lit(d, DEEP, RIM, -2, 0.6), log_end(0, -172, 24, 5))


def crane(a):
    """A gallows of bamboo with a trunk in its ropes."""
    frame = (
        limb([(-20, 8, 11), (-10, -300, 8), (0, -420, 7)])
        + limb([(-14, -392, 6), (120, -420, 6), (250, -404, 4)])
        + limb([(-8, -300, 5), (100, -412, 4)])
        + limb([(-90, 8, 6), (-14, -260, 5)])
    )
    ropes = box(150, -416, 152.4, -204) + box(226, -406, 228.4, -206) + poly((188, -414), (190.4, -414), (153, -206), (150.6, -206))
    trunk = cut([(98, -204, 1), (272, -212, 1), (276, -166, 1), (102, -156, 1)])
    return G(
        None,
        soft(a, frame + trunk),
        P(ropes, LIGHT),
        lit(trunk, "#5E4068", RIM, -2, 1.6),
        P(limb([(130, -184, 0.6), (180, -190, 2), (230, -188, 0.6)]), DEEP),
        log_end(102, -180, 24, 2),
        lit(frame, BODY, RIM, -2.2, 0.6),
    )


def stump(a):
    """A stump with an axe that somebody has left."""
    o = cut([(-46, 8, 1), (-34, -12), (-32, -44, 1), (32, -46, 1), (34, -14), (50, 8, 1)])
    top = cut([(-33, -44), (0, -54), (33, -46), (0, -37)])
    haft = limb([(10, -52, 4), (46, -104, 3.4), (74, -134, 3)])
    head = cut([(-6, -50, 1), (0, -78, 1), (24, -72, 1), (26, -58, 1), (14, -42, 1)])
    return G(
        None,
        soft(a, o),
        lit(o, BODY, RIM, -2, 1),
        P(top, "#9A6670"),
        P(limb([(-16, -46, 0.6), (0, -48, 1.6), (18, -46, 0.6)]), "#7A4C64"),
        lit(haft, LIGHT, RIM, -1.2, 0.6),
        P(head, "#8E78A4"),
    )


def scaffold(a):
    """Bamboo poles lashed to a cliff, four units wide and eight high."""
    poles = "".join(limb([(x, 8, 6), (x + q, -516, 4.6)]) for x, q in ((-120, 6), (-10, -4), (118, 2)))
    beams = (
        "".join(limb([(-140, y, 4.4), (140, y - 6, 4.4)]) for y in (-110, -236, -362, -488))
        + limb([(-118, -4, 3.6), (112, -236, 3.6)])
        + limb([(114, -240, 3.6), (-112, -486, 3.6)])
    )
    boards = "".join(cut([(-132, y - 10, 1), (134, y - 16, 1), (132, y - 8, 1), (-130, y - 2, 1)]) for y in (-236, -488))
    ties = "".join(f"M{x-6} {y-9}l12 4v12l-12 -4z" for x in (-117, -12, 119) for y in (-112, -238, -364, -490))
    return G(None, lit(poles, BODY, RIM, -2, 0), P(beams, FACE), lit(boards, LIGHT, RIM, -1, 1.4), P(ties, LIGHT))


def sling(a):
    """A beam under the foot of what is heavier than any rope could lift by its top. Its ropes run up 1.55 units from the middle."""
    beam = cut([(-116, 0, 1), (114, -2, 1), (118, 20, 1), (-112, 23, 1)])
    wraps = "".join(cut([(x - 11, -7, 1), (x + 11, -9, 1), (x + 13, 27, 1), (x - 9, 29, 1)]) for x in (-99, 99))
    turns = "".join(limb([(x - 10, y, 1), (x + 12, y - 4, 1)]) for x in (-99, 99) for y in (2, 11, 20))
    return G(None, soft(a, beam), lit(beam, BODY, RIM, -2, 1.6), lit(wraps, "#D9A066", "#FFF1D6", -1, 1), P(turns, "#8A5A5E"))


# ---- a camp, a garden, a field --------------------------------------------------------------------


def tent(a, captain=False):
    """Cloth over a ridge pole, with a lamp inside; the captain's has two masts and a pennant."""
    w, h, mast = (236, 250, 300) if captain else (172, 170, 196)
    roof = cut([(-w, 4, 1), (-w * 0.5, -h * 0.62), (-w * 0.06, -h, 1), (w * 0.06, -h, 1), (w * 0.56, -h * 0.58), (w, 4, 1)])
    folds = "".join(limb([(x * 0.1, -h * 0.95, 0.5), (x * 0.52, -h * 0.5, 1.6), (x, 2, 3)]) for x in (-w * 0.78, -w * 0.52, w * 0.54, w * 0.8))
    door = cut([(-w * 0.34, 4, 1), (-w * 0.13, -h * 0.42), (0, -h * 0.78, 1), (w * 0.13, -h * 0.42), (w * 0.34, 4, 1)])
    flap = cut([(-w * 0.34, 4, 1), (-w * 0.13, -h * 0.42), (0, -h * 0.78, 1), (-w * 0.07, -h * 0.4), (-w * 0.12, 4, 1)])
    glow = a.lin("tentglow", [(0, LAMP2), (0.5, LAMP), (1, "#FFE3B5")], -h * 0.8, 0)
    poles = (
        limb([(0, 4, 5), (0, -mast, 4)])
        + limb([(0, -h * 0.9, 1.4), (-w - 46, 6, 1.4)])
        + limb([(0, -h * 0.9, 1.4), (w + 46, 6, 1.4)])
        + box(-w - 50, -16, -w - 42, 6)
        + box(w + 42, -16, w + 50, 6)
    )
    flag = cut([(3, -mast + 4, 1), (70, -mast + 20), (116, -mast + 12, 1), (74, -mast + 40), (3, -mast + 44, 1)])
    lamp = disc(0, -h * 0.5, 11) + box(-1, -h * 0.76, 1, -h * 0.5)
    sitter = cut([(-w * 0.1, 2, 1), (-w * 0.13, -34), (-w * 0.05, -58), (w * 0.02, -62), (w * 0.09, -50), (w * 0.13, -22), (w * 0.14, 2, 1)]) + disc(
        w * 0.01, -74, 15
    )
    hem = cut([(-w, 4, 1), (-w * 0.94, -16, 1), (w * 0.94, -16, 1), (w, 4, 1)])
    return G(
        None,
        soft(a, roof),
        lit(poles, BODY, RIM, -1.8, 0),
        P(flag, CLOTH if captain else "#66417C"),
        lit(roof, "#5E3A72" if captain else FACE, RIM, -2.2, 2),
        P(folds, BODY),
        P(hem, CLOTH if captain else BODY, opacity=0.7),
        P(door, glow),
        P(sitter, DEEP) if captain else "",
        P(lamp, "#FFF1D6"),
        P(flap, BODY),
    )


def falls(a):
    """Water over an edge, before whoever stands behind it."""
    r = random.Random(7)
    body = cut([(-284, 8, 1), (0, 6, 1), (4, 300), (-4, 700), (6, 1186, 1), (-300, 1186, 1), (-288, 700), (-296, 300)])
    blue = a.lin("falls", [(0, "#6FB7C9"), (0.5, "#4C86AF"), (1, "#33518C", 0.75)], 0, 1190)
    streak = lambda x, y, l, w: cut([(x - w, y), (x, y - 12, 1), (x + w, y), (x + w * 0.4, y + l), (x, y + l + 14, 1), (x - w * 0.4, y + l)])
    lines = ["", "", ""]
    for i, x in enumerate(range(-270, -10, 16)):
        lines[i % 3] += streak(x + r.uniform(-5, 5), r.uniform(30, 210), r.uniform(280, 860), r.uniform(3, 7.5))
    lip = cut([(-296, 10, 1), (-240, -6), (-120, -4), (0, -6), (10, 6, 1), (-60, 14), (-130, 8), (-210, 16)])
    foam = "".join(disc(x, 1176 + r.uniform(-10, 8), r.uniform(24, 40)) for x in range(-290, 10, 42))
    return G(
        None,
        P(body, blue, opacity=0.66),
        P(lines[0], "#9AD3DA", opacity=0.6),
        P(lines[1], "#2F5C94", opacity=0.5),
        P(lines[2], "#D9F3EC", opacity=0.4),
        P(lip, "#D9F3EC"),
        P(foam, "#D9F3EC", opacity=0.5),
    )


def bowls(y, places):
    return "".join(cut([(x - 13, y - 15, 1), (x + 13, y - 15, 1), (x + 7, y, 1), (x - 7, y, 1)]) for x in places)


def tea(a):
    """A low table, two cups, and a bench on either side."""
    table = cut([(-84, -54, 1), (86, -56, 1), (82, -44, 1), (-80, -42, 1)]) + box(-66, -46, -58, 6) + box(60, -46, 68, 6)
    benches = "".join(
        cut([(x - 40, -32, 1), (x + 40, -33, 1), (x + 38, -23, 1), (x - 38, -22, 1)]) + box(x - 30, -26, x - 23, 6) + box(x + 23, -26, x + 30, 6)
        for x in (-146, 148)
    )
    pot = (
        cut([(-22, -56, 1), (-30, -74), (-14, -92, 1), (14, -92, 1), (28, -74), (20, -56, 1)])
        + limb([(24, -74, 5), (40, -84, 3), (46, -92, 2)])
        + disc(0, -96, 5)
    )
    steam = limb([(44, -100, 1), (36, -116, 4), (48, -134, 5), (34, -156, 0.5)])
    return G(
        None,
        soft(a, table + benches),
        P(steam, T["halo"], opacity=0.3),
        lit(benches, BODY, RIM, -1.8, 1.4),
        lit(table, FACE, RIM, -1.8, 1.4),
        lit(pot, DEEP, RIM, -1.8, 1),
        P(bowls(-55, (-54, 62)), "#E3B7A0"),
    )


def herbs(a):
    """Bunches of herbs, hung up to dry under a strip of roof."""
    r = random.Random(12)
    posts = (
        limb([(-150, 8, 6), (-146, -224, 4)])
        + limb([(150, 8, 6), (148, -232, 4)])
        + limb([(-172, -190, 3.4), (0, -184, 3.4), (172, -196, 3.4)])
        + limb([(-152, -112, 2.6), (152, -116, 2.6)])
    )
    roof = cut([(-196, -216, 1), (-160, -250, 1), (166, -260, 1), (200, -224, 1), (0, -212)])
    back, front = "", ""
    for i, x in enumerate(range(-126, 140, 28)):
        y, size = (-188, 54) if i % 2 else (-114, 46)
        bunch = "".join(leaf(x, y + 6, size * r.uniform(0.8, 1.15), 11, 90 + k, 0) for k in (-26, -9, 8, 25))
        if i % 2:
            back += bunch
        else:
            front += bunch
    ties = "".join(box(x - 3, -190 if i % 2 else -116, x + 3, -178 if i % 2 else -104) for i, x in enumerate(range(-126, 140, 28)))
    return G(None, soft(a, roof), lit(posts, BODY, RIM, -1.8, 0), P(back, GREEN), P(front, GREEN2), P(ties, CLOTH2), lit(roof, FACE, RIM, -2, 1.8))


def arrow(x, y, an, L=74):
    """It has come down from the sky: the feathers point up."""
    A = math.radians(an)
    at = lambda u, v=0: (x + math.sin(A) * u + math.cos(A) * v, y - math.cos(A) * u + math.sin(A) * v)
    shaft = limb([at(0) + (1.6,), at(L) + (1.4,)])
    return shaft, cut([at(L - 18) + (1,), at(L - 8, -5) + (1,), at(L + 8, -5) + (1,), at(L, 0) + (1,), at(L + 8, 5) + (1,), at(L - 8, 5) + (1,)])


def volley(places):
    shafts, feathers = zip(*[arrow(*p) for p in places])
    return P("".join(shafts), DEEP) + P("".join(feathers), "#E3B7A0")


def hay(a):
    """A stack of rice straw about its pole, full of arrows."""
    r = random.Random(5)
    stack = cut([(-104, 6, 1), (-116, -48), (-88, -118), (-36, -176), (0, -196, 1), (38, -174), (92, -112), (116, -44), (104, 6, 1)])
    ends = "".join(
        limb([(x * 0.3, -176 + abs(x) * 0.3, 0.5), (x * 0.8, -100 + r.uniform(-14, 14), 1.7), (x, -14 - r.uniform(0, 16), 0.5)]) for x in range(-96, 104, 16)
    )
    pole = limb([(0, -170, 5), (3, -238, 3)])
    return G(
        None,
        soft(a, stack),
        lit(pole, BODY, RIM, -1.6, 0),
        volley([(-58, -122, -14), (-20, -156, 6), (40, -140, -5), (78, -92, 12)]),
        lit(stack, "#7E5468", "#C08470", -2.4, 2),
        P(ends, "#A06C6C"),
        volley([(-82, -52, -8), (-34, -84, 9), (22, -66, -12), (62, -38, 4)]),
    )


def arrows(a):
    """A handful in the ground."""
    return G(None, volley([(-52, 8, -12, 84), (-24, 8, 5, 92), (6, 8, -4, 78), (30, 8, 14, 88), (58, 8, -8, 80)]))


def cakes(a):
    """A table of moon cakes in a pile, each with a wick."""
    table = cut([(-112, -66, 1), (114, -68, 1), (110, -54, 1), (-108, -52, 1)]) + box(-92, -56, -84, 6) + box(84, -56, 92, 6)
    cloth = cut([(-98, -54, 1), (98, -56, 1), (92, -22), (70, -12, 1), (44, -24), (18, -12, 1), (-8, -24), (-34, -12, 1), (-60, -24), (-86, -12, 1)])
    places = [(x, -68) for x in (-66, -22, 22, 66)] + [(x, -98) for x in (-44, 0, 44)] + [(x, -128) for x in (-22, 22)] + [(0, -158)]
    cake = lambda x, y: cut([(x - 21, y, 1), (x - 23, y - 14), (x - 19, y - 28, 1), (x + 19, y - 28, 1), (x + 23, y - 14), (x + 21, y, 1)])
    wicks = "".join(limb([(x, y - 27, 1.6), (x + 4, y - 36, 1.2), (x + 1, y - 44, 0.8)]) for x, y in places[-1:] + places[:1] + places[3:5] + places[6:7])
    crests = "".join(f"M{x-7} {y-14}a7 7 0 1 0 12 -5a6 6 0 1 1 -12 5Z" for x, y in places)
    return G(
        None,
        soft(a, table + cloth),
        P(cloth, "#5E3A72"),
        lit(table, FACE, RIM, -1.8, 1.4),
        P(wicks, "#E39A7E"),
        *[lit(cake(x, y), "#B37A62", "#F3C9B0", -1.6, 1.6) for x, y in places],
        P(crests, "#7E5468"),
    )


def dark_lantern(a):
    """Its flame has been carried off."""
    post = limb([(0, 8, 7), (2, -150, 5), (-2, -262, 4)]) + limb([(0, -238, 4), (34, -250, 3.4), (62, -242, 2.4)])
    roof = cut([(24, -212, 1), (58, -238, 1), (64, -238, 1), (98, -212, 1), (60, -216)])
    lamp = cut([(38, -212, 1), (84, -212, 1), (90, -186), (82, -158, 1), (40, -158, 1), (32, -186)])
    ribs = "".join(box(34 + k, y, 88 - k, y + 1.6) for k, y in ((0, -190), (1, -178), (4, -168), (2, -202)))
    return G(None, lit(post, BODY, RIM, -1.8, 0), lit(lamp, DEEP, BODY, -1.6, 1), P(ribs, BODY), lit(roof, FACE, RIM, -1.6, 1.4))


def kite_d(kind, s):
    """A sheet on its sticks, nose up: a lozenge, a swallow, or a fish."""
    if kind == 0:
        return cut([(0, -1.2 * s, 1), (0.86 * s, -0.1 * s, 1), (0, 1.1 * s, 1), (-0.86 * s, -0.1 * s, 1)])
    if kind == 1:
        return cut(
            [
                (0, -0.8 * s, 1),
                (0.5 * s, -0.5 * s),
                (1.4 * s, -0.7 * s, 1),
                (1 * s, 0),
                (0.3 * s, 0.2 * s, 1),
                (0.5 * s, 1.1 * s, 1),
                (0, 0.5 * s, 1),
                (-0.5 * s, 1.1 * s, 1),
                (-0.3 * s, 0.2 * s, 1),
                (-1 * s, 0),
                (-1.4 * s, -0.7 * s, 1),
                (-0.5 * s, -0.5 * s),
            ]
        )
    return cut(
        [
            (0, -1.2 * s, 1),
            (0.5 * s, -0.7 * s),
            (0.46 * s, 0.2 * s),
            (0.16 * s, 0.7 * s, 1),
            (0.6 * s, 1.2 * s, 1),
            (0, 1.02 * s),
            (-0.6 * s, 1.2 * s, 1),
            (-0.16 * s, 0.7 * s, 1),
            (-0.46 * s, 0.2 * s),
            (-0.5 * s, -0.7 * s),
        ]
    )


def kites(a):
    """Mai's stock: what hangs on two leaning poles and pulls at its strings."""
    poles = (
        limb([(-150, 8, 8), (-128, -220, 6), (-92, -440, 4)])
        + limb([(146, 8, 8), (138, -190, 6), (126, -396, 4)])
        + limb([(-124, -330, 3), (0, -312, 3), (136, -338, 3)])
        + limb([(-140, -176, 3), (0, -160, 3), (142, -180, 3)])
    )
    hung = [
        (-84, -262, 52, 0, -14, CLOTH2),
        (12, -236, 46, 1, 8, "#E3B7A0"),
        (92, -272, 50, 2, -6, CLOTH),
        (-74, -96, 44, 1, -10, "#7E9CA0"),
        (26, -92, 50, 0, 12, CLOTH),
        (104, -108, 38, 0, -8, "#E3B7A0"),
        (-150, -470, 60, 2, -38, CLOTH2),
    ]
    out = []
    for i, (x, y, s, kind, turn, fill) in enumerate(hung):
        tail = limb([(0, s, 1.6), (-18, s + 26, 3), (-4, s + 46, 2.4), (-26, s + 70, 0.5)])
        string = "" if i == 6 else limb([(0, -s, 1), (2, -s - 34, 1)])
        ribs = limb([(0, -s, 1.4), (0, s * 0.9, 1.4)]) + limb([(-s * 0.7, -s * 0.1, 1.2), (s * 0.7, -s * 0.1, 1.2)])
        out.append(
            f'<g transform="translate({x} {y}) rotate({turn})">{P(string, DEEP)}{P(tail, fill, opacity=.8)}{lit(kite_d(kind, s), fill, "#F3C9B0", -1.6, 1.4)}{P(ribs, DEEP, opacity=.45)}</g>'
        )
    return G(None, soft(a, poles), lit(poles, BODY, RIM, -1.8, 0), P(limb([(-92, -438, 1), (-124, -452, 1), (-150, -420, 1)]), DEEP), *out)


def needle(a, seed, hut):
    """A pillar of rock that stands in the valley, with a crooked tree on top, and somebody's hut. Nobody knows how he gets home."""
    r = random.Random(seed)
    w, fog = 92, "#9AB0A8"
    rock = cut(
        [
            (-w, 0, 1),
            (-w * 0.5, -16, 1),
            (w * 0.3, -12, 1),
            (w, 4, 1),
            (w * 0.8, 130),
            (w * 1.1, 210, 1),
            (w * 0.7, 380),
            (w * 0.95, 560),
            (w * 0.6, 760),
            (w * 0.75, 1000, 1),
            (-w * 0.7, 1000, 1),
            (-w * 0.55, 720),
            (-w * 0.9, 560, 1),
            (-w * 0.6, 400),
            (-w * 0.85, 240),
            (-w * 0.7, 110),
        ]
    )
    ledges = "".join(
        cut([(x, y, 1), (x + b * 0.5, y - 7), (x + b, y + 2, 1), (x + b * 0.6, y + 9)])
        for x, y, b in [(r.uniform(-60, 10), 60 + i * 88 + r.uniform(-14, 14), r.uniform(34, 76)) for i in range(6)]
    )
    g = a.lin("needle", [(0, mix(BODY, fog, 0.55)), (0.4, mix(BODY, fog, 0.75)), (1, fog, 0)], 0, 900)
    trunk = limb([(34, 0, 10), (28, -60, 8), (54, -118, 6), (30, -164, 4)]) + limb([(50, -104, 5), (92, -134, 3)]) + limb([(32, -74, 5), (-8, -104, 3)])
    crown = "".join(
        cut([(x - s, y, 1), (x - s * 0.6, y - s * 0.34), (x, y - s * 0.5), (x + s * 0.7, y - s * 0.3), (x + s, y + 2, 1), (x, y - 6)])
        for x, y, s in ((32, -158, 62), (96, -130, 44), (-14, -100, 40))
    )
    out = [P(rock, g), P(ledges, FACE, opacity=0.3), P(trunk, mix(DEEP, fog, 0.5)), P(crown, mix(GREEN, fog, 0.45))]
    if hut:
        wall = box(-74, -52, -20, -8)
        legs = box(-68, -10, -64, 10) + box(-30, -10, -26, 8)
        out += [
            P(legs, mix(DEEP, fog, 0.5)),
            P(wall, mix(FACE, fog, 0.4)),
            P(box(-56, -40, -38, -22), LAMP),
            P(cut([(-92, -46, 1), (-66, -62), (-48, -88, 1), (-30, -62), (-4, -46, 1), (-48, -54)]), mix(DEEP, fog, 0.45)),
        ]
    return G(None, *out)


def kite_post(a):
    """Where a kite is tied until somebody wants to fly."""
    post = limb([(0, 8, 7), (2, -70, 5.4), (-2, -120, 4.6)]) + box(-16, -112, 14, -104)
    return G(
        None,
        lit(post, FACE, RIM, -1.8, 0.6),
        P(limb([(-2, -112, 3.4), (6, -104, 3), (-4, -96, 2.6), (6, -88, 2)]), CLOTH2),
        P(limb([(0, -114, 1.1), (10, -150, 1), (24, -196, 0.8)]), "#E3B7A0"),
    )


def main():
    put("bamboo-1", 404, 800, 194, 780, bamboo, [(-70, 560, 17, -40), (-26, 740, 24, -16), (22, 640, 20, 26), (66, 420, 13, 44)], 3)
    put("bamboo-2", 340, 640, 170, 620, bamboo, [(-34, 470, 18, -34), (10, 590, 22, 10), (44, 380, 13, 30)], 8)
    put("bamboo-3", 440, 900, 220, 880, bamboo, [(-84, 700, 22, -30), (-36, 840, 28, 8), (12, 520, 15, -20), (50, 780, 24, 30), (92, 600, 17, 46)], 5)
    put("banyan", 720, 680, 356, 652, banyan)
    put("bush-1", 300, 170, 150, 150, bush, 3, 120)
    put("bush-2", 220, 130, 110, 112, bush, 9, 84)
    put("reeds", 140, 190, 70, 176, reeds)
    put("rocks-1", 220, 130, 108, 112, rocks, 4, [(-36, 96, 84), (42, 78, 52), (80, 40, 26)])
    put("rocks-2", 150, 80, 72, 64, rocks, 9, [(-18, 62, 44), (30, 46, 30)])
    put("house", 500, 400, 220, 378, house)
    put("stall", 290, 240, 144, 222, stall)
    put("tower", 400, 810, 200, 792, tower, False)
    put("log-tower", 400, 810, 200, 792, tower, True)
    put("fence", 206, 110, 4, 98, fence)
    put("garland", 540, 300, 270, 284, garland)
    put("cave", 640, 384, 0, 0, cave, tiles=True)
    put("cave-mouth", 96, 384, 0, 0, mouth, "#5A4076", "#664A82", tiles=True)
    put("banner", 120, 390, 80, 372, banner)
    put("cart", 330, 190, 122, 174, cart)
    put("woodpile", 300, 200, 148, 186, woodpile)
    put("sawmill", 830, 440, 416, 416, sawmill)
    put("wheel", 360, 360, 180, 180, wheel)
    put("trestle", 290, 356, 145, 206, trestle)
    put("crane", 410, 460, 108, 442, crane)
    put("stump", 160, 170, 64, 152, stump)
    put("scaffold", 300, 560, 150, 542, scaffold)
    put("sling", 280, 80, 140, 24, sling)
    put("falls", 326, 1220, 306, 16, falls)
    put("tent", 480, 220, 240, 206, tent)
    put("captains-tent", 600, 330, 300, 312, tent, True)
    put("tea", 400, 180, 200, 164, tea)
    put("herbs", 420, 290, 210, 272, herbs)
    put("hay", 270, 330, 135, 312, hay)
    put("arrows", 190, 130, 95, 112, arrows)
    put("cakes", 260, 230, 130, 212, cakes)
    put("dark-lantern", 130, 300, 24, 282, dark_lantern)
    put("kites", 460, 590, 250, 572, kites)
    put("kite-post", 70, 220, 30, 202, kite_post)
    put("needle-1", 260, 1200, 120, 230, needle, 3, True)
    put("needle-2", 260, 1200, 120, 230, needle, 11, False)
    write_notes(OUT, MAN)


if __name__ == "__main__":
    main()
