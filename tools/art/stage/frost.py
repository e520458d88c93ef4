"""What is used on the road through the snow, into art/frost: ice that gives way, boards of ice, lids of graves, turf, a ferry, a grater, a door to knock at, rows to
stand on, a hut, stones that stop arrows, a grille, a heap that sits up, and the room under the ice. Places and sizes are those of the pieces in art/doors."""
from winter_things import *
from props import DUSK as D, shadow

LINE, ICE, ICE2, ICE3 = D["lip"] and "#FFFFFF", "#8FC3E4", "#5F9CCB", "#C4E6F4"
white = lambda x0, x1: P(f"M{x0} 0H{x1}V3.2H{x0}Z", LINE)
gold = lambda d, fill, dx=-2.2, dy=1.2: lit(d, fill, D["rim"], dx, dy)


def floe(a):
    """Four units of thin ice. It is clear, and has a crack already."""
    o = cut([(-128, 0, 1), (128, 0, 1), (120, 24), (84, 36, 1), (50, 30), (16, 48, 1), (-26, 38), (-60, 52, 1), (-92, 32), (-122, 26)])
    li = cut([(-30, 4, 1), (60, 4, 1), (30, 34, 1), (-10, 38, 1)]) + cut([(84, 4, 1), (110, 4, 1), (96, 26, 1), (74, 28, 1)])
    cr = (
        limb([(-92, 2, 2.4), (-70, 14, 1.8), (-76, 26, 1.4), (-52, 40, 0.5)])
        + limb([(-70, 14, 1.4), (-48, 18, 0.5)])
        + limb([(20, 2, 2), (8, 14, 1.6), (18, 28, 0.5)])
    )
    ic = "".join(cut([(x - 6, y, 1), (x + 6, y, 1), (x, y + L, 1)]) for x, y, L in ((-84, 34, 26), (-64, 46, 34), (-20, 38, 18), (22, 44, 30), (78, 34, 22)))
    return G(None, shadow(a, o, 0.3, -8, 8), P(ic, ICE3), lit(o, ICE, "#FFFFFF", -2, 1), P(li, ICE3, opacity=0.6), P(cr, "#3F74A8"), white(-128, 128))


def ice_wall(a, cracked=False):
    """A passage that has frozen over: 1.4 units wide, 3 high."""
    o = cut([(-46, 4, 1), (-43, -80), (-48, -150), (-42, -196, 1), (44, -198, 1), (48, -140), (42, -70), (47, 4, 1)])
    li = cut([(-30, -190, 1), (6, -192, 1), (-14, -70, 1), (-38, -20, 1), (-40, -90)]) + cut([(20, -190, 1), (36, -190, 1), (26, -120, 1), (14, -96, 1)])
    lines = limb([(10, -180, 1), (2, -110, 3), (16, -40, 1)]) + limb([(32, -90, 1), (26, -40, 2.4), (34, -6, 1)])
    cr = (
        "".join(
            limb([(0, -96, 3.4), (x * 0.5, (y - 96) * 0.5 - 6, 2.6), (x, y, 0.6)])
            for x, y in ((-40, -170), (34, -176), (42, -86), (22, -16), (-30, -22), (-44, -94))
        )
        + ring(0, -96, 17, 13, "#3F74A8").split(' d="')[1][:-3]
        if cracked
        else ""
    )
    return G(
        None,
        shadow(a, o, 0.35, -6, 4),
        lit(o, ICE2, "#FFFFFF", -2.4, 1),
        P(li, ICE3, opacity=0.7),
        P(lines, "#4B86B8"),
        P(cr, "#2C5A92") if cr else P(disc(4, -96, 15), ICE3, opacity=0.9) + P(crest_d(4, -96, 9), ICE2),
        cap_([(-44, -197), (46, -199)], 11),
    )


def grave_lid(a):
    """The lid of a grave, 2 units wide. It lies on nothing."""
    o = cut([(-62, 0, 1), (62, 0, 1), (60, 20, 1), (-60, 22, 1)])
    return G(
        None,
        shadow(a, o, 0.35, -7, 6),
        lit(o, STONE, D["rim"], -2, 1),
        P(box(-50, 9, 50, 12), DARK, opacity=0.5),
        P(crest_d(0, 11, 6), "#9DACCB"),
        P(limb([(22, 3, 2.4), (16, 12, 2), (26, 21, 0.6)]), DARK),
        white(-62, 62),
    )


def turf(a):
    """Five units of the path. It breathes."""
    o = cut([(-160, 0, 1), (160, 0, 1), (154, 26), (120, 46, 1), (80, 40), (50, 66, 1), (0, 58), (-44, 76, 1), (-84, 48), (-124, 50, 1), (-154, 24)])
    roots_ = (
        limb([(-50, 60, 4), (-56, 92, 2.4), (-46, 116, 0.6)])
        + limb([(40, 56, 3.4), (50, 84, 2), (42, 104, 0.6)])
        + limb([(104, 40, 2.6), (110, 60, 1.4), (104, 76, 0.5)])
    )
    sn = snow_d([(-158, 4), (158, 4)], 15, 5)
    return G(
        None,
        shadow(a, o, 0.35, -8, 8),
        P(roots_, SNOW["root"]),
        lit(o, SNOW["soil"], D["rim"], -2, 1),
        P(cut([(-148, 20, 1), (148, 18, 1), (120, 46, 1), (80, 40), (50, 66, 1), (0, 58), (-44, 76, 1), (-84, 48), (-124, 50, 1)]), SNOW["soil2"]),
        P("".join(disc(x, y, q) for x, y, q in ((-90, 30, 7), (20, 34, 9), (96, 26, 6))), SNOW["stone2"]),
        P(sn, SNOW["moss"]),
        white(-160, 160),
    )


def ferry(a):
    """Six units of deck on a flat hull, and a lamp at its end."""
    deck = box(-192, 0, 192, 15)
    hull = cut([(-188, 14, 1), (188, 14, 1), (170, 44), (130, 60, 1), (-130, 60, 1), (-170, 44)])
    ribs = "".join(box(x, 16, x + 4, 56) for x in range(-120, 130, 40))
    rail = limb([(-176, 4, 4), (-176, -66, 3.4)]) + limb([(176, 4, 4), (176, -100, 3.4)]) + limb([(176, -96, 3), (150, -102, 2)])
    return G(
        None,
        shadow(a, hull + deck, 0.35, -8, 8),
        gold(rail, SNOW["wood2"], -1.6, 0),
        glow(a, "fl", 150, -78, 90, 0.6),
        P(lamp_d(150, -98, 1), C.lamp),
        P(limb([(-176, -60, 1.4), (-90, -40, 1.2), (0, -36, 1), (90, -44, 1.2), (176, -64, 1.4)]), D["rope2"]),
        gold(hull, SNOW["wood3"]),
        P(ribs, SNOW["wood2"]),
        gold(deck, SNOW["wood2"], -1, 2),
        P("".join(box(x, 4, x + 2, 15) for x in range(-160, 180, 32)), SNOW["wood3"]),
        white(-192, 192),
    )


def grater(a):
    """A wheel for roots: holes and teeth."""
    th = "".join(
        f'<g transform="rotate({an})">{P(cut([(-10, -44, 1), (6, -66, 1), (12, -44, 1)]), D["danger"])}{P(poly((6, -66), (12, -44), (6, -48)), "#FFD9C0")}</g>'
        for an in range(0, 360, 36)
    )
    bumps = "".join(
        cut([(x - 6, y + 3, 1), (x, y - 6), (x + 6, y + 3, 1)])
        for x, y in ((r * math.cos(t), r * math.sin(t)) for r, k in ((19, 6), (34, 11)) for t in (i * math.tau / k for i in range(k)))
    )
    return G(
        None,
        shadow(a, disc(0, 0, 50), 0.35, -7, 7),
        th,
        lit(disc(0, 0, 47), "#7F93B8", "#E4EDF8", -2, 1.4),
        P(bumps, "#33426E"),
        P(disc(0, 0, 9), "#5A2140"),
        ring(0, 0, 9, 6, D["rope"]),
    )


def knock_door(a):
    """A door of paper with light behind it, and a ring to knock with."""
    o = box(-40, -184, 40, 0)
    lat = "".join(box(x, -178, x + 2.4, -60) for x in (-15, 12)) + "".join(box(-34, y, 34, y + 2.4) for y in (-150, -120, -90))
    return G(
        None,
        shadow(a, o, 0.4, -6, 4),
        gold(o, SNOW["wood2"]),
        P(box(-33, -178, 33, -60), a.lin("door", [(0, "#FFE3AE"), (1, "#F0A86C")], -178, -60)),
        P(cut([(-20, -60, 1), (-24, -92), (-10, -110, 1), (8, -110, 1), (20, -90), (18, -60, 1)]) + disc(-1, -122, 12), "#C98560", opacity=0.5),
        P(lat, SNOW["wood"]),
        P(box(-33, -52, 33, -8), SNOW["wood3"]),
        ring(24, -84, 10, 6, D["gold"]),
        P(disc(24, -95, 4), D["gold2"]),
    )


def seat_bank(a):
    """Rows of seats, six units wide and three high: one stands on the last."""
    out = []
    for j, y in enumerate((-128, -64, 0)):
        w = 192
        out.append(P(box(-w, y - 64 if j else y - 54, w, y), mix(PLUM3, PLUM, j * 0.3)))
        s = "".join(cut([(x + 4, y, 1), (x + 3, y - 38), (x + 11, y - 52, 1), (x + 53, y - 52, 1), (x + 61, y - 38), (x + 60, y, 1)]) for x in range(-w, w, 64))
        out.append(in_(s, ("#7C4666", "#6E3E5E", "#613656")[j], -1.6, 1.2))
        out += [
            in_(
                cut([(x - 17, y - 58, 1), (x + 17, y - 58, 1), (x + 24, y - 20), (x + 14, y - 14, 1), (x, y - 22), (x - 15, y - 12, 1), (x - 24, y - 20)]),
                c,
                -1.4,
                1,
            )
            for x, c in (((-96, "#526A84"), (96, "#8F7C8E")), ((32, "#5E4C70"),), ((-160, "#8F7C8E"), (160, "#526A84")))[j]
        ]
    top = box(-192, -192, 192, -180)
    return G(None, shadow(a, box(-192, -190, 192, 0), 0.3, -7, 4), *out, in_(top, PLUM2, 0, 2), P(box(-192, -192, 192, -188.8), "#F4DCC0"))


def leaf(a):
    """Four units of a leaf that carries somebody. Its stalk is as long as it has to be."""
    o = cut([(-128, 0, 1), (-70, -1, 1), (128, 0, 1), (100, 20), (40, 34), (-40, 32), (-100, 18)])
    stalk = limb([(0, 26, 9), (-8, 130, 8), (6, 260, 8), (-4, 400, 9)])
    ribs = "".join(limb([(x, 3, 2.4), (x * 0.6, 26, 1)]) for x in (-96, -60, -24, 24, 60, 96))
    return G(None, shadow(a, o, 0.35, -8, 8), gold(stalk, "#3F7A58"), gold(o, "#5FA56C"), P(ribs, "#3F7A58"), white(-128, 128))


def gong(a, cracked=False):
    """A gong in its frame, which fills a door."""
    fr = box(-46, -198, -36, 2) + box(36, -198, 46, 2) + box(-46, -200, 46, -186)
    cords = limb([(-20, -188, 1.6), (-16, -146, 1.6)]) + limb([(20, -188, 1.6), (16, -146, 1.6)])
    y = -106
    dent = "".join(limb([(4, y, 3), (X * 0.5, y + Y * 0.6, 2.2), (X, y + Y, 0.6)]) for X, Y in ((-30, -20), (28, -26), (24, 24), (-18, 30))) if cracked else ""
    return G(
        None,
        shadow(a, fr, 0.35, -6, 4),
        P(box(-36, -186, 36, 1), DARK, opacity=0.7),
        gold(fr, SNOW["wood2"]),
        P(cords, D["rope2"]),
        gold(disc(0, y, 35), "#D79A48", -2.4, 1),
        ring(0, y, 29, 26, "#9A5F34"),
        P(disc(0, y, 11), "#F2C878"),
        P(dent, "#5A2F28"),
        P(box(-36, -34, 36, -28), SNOW["wood"]),
    )


def yard_bell(a, cracked=False):
    """The bell of a yard, in the frame of its gate: nobody gets in without ringing."""
    fr = box(-46, -198, -37, 2) + box(37, -198, 46, 2) + box(-46, -200, 46, -188)
    b = cut([(-33, -34, 1), (-27, -58), (-26, -120), (-14, -146), (14, -146), (26, -120), (27, -58), (33, -34, 1)])
    li = cut([(6, -145, 1), (14, -146), (26, -120), (27, -58), (33, -34, 1), (14, -34, 1), (12, -110)])
    knobs = "".join(disc(x, y, 3) for y in (-124, -112) for x in (-16, -5, 6, 17))
    dent = (
        "".join(limb([(0, -76, 3), (x * 0.5, -76 + y * 0.6, 2.2), (x, -76 + y, 0.6)]) for x, y in ((-24, -22), (22, -26), (20, 26), (-18, 28)))
        if cracked
        else ""
    )
    return G(
        None,
        shadow(a, fr, 0.35, -6, 4),
        P(box(-37, -188, 37, 1), DARK, opacity=0.55),
        gold(fr, SNOW["wood2"]),
        P(limb([(0, -190, 4), (0, -144, 4)]), D["rope2"]),
        gold(b, "#6E8C84", -2.2, 1),
        P(li, "#577268"),
        P(knobs, "#A9C4B0"),
        P(box(-29, -58, 29, -53), "#A9C4B0", opacity=0.7),
        P(dent, "#22363A") if dent else "",
        P(limb([(0, -34, 3), (0, -16, 5)]), SNOW["wood3"]),
    )


# ---- a hut that one sees into: the pieces of art/things, for the snow ----------------------------------------------------------
def hut_front(a):
    wall = box(-196, -186, 196, 0)
    logs_ = "".join(box(-196, y, 196, y + 3) for y in range(-164, 0, 24))
    posts = limb([(-52, 2, 7), (-52, -190, 7)]) + limb([(62, 2, 7), (62, -190, 7)])
    win = box(-24, -116, 34, -66)
    return G(
        None,
        P(wall, SNOW["wood2"]),
        P(logs_, SNOW["wood3"]),
        P(win, D["gold"]),
        P("".join(box(x, -116, x + 2.4, -66) for x in (-10, 4, 18)) + box(-24, -92, 34, -89.6), SNOW["wood3"]),
        P(snow_d([(-26, -64), (36, -64)], 8, 3), SNOW["moss"]),
        gold(posts, SNOW["wood"], -2.2, 0),
    )


def hut_top(a):
    posts = limb([(-192, 3, 9), (-190, -100, 8), (-192, -192, 8)]) + limb([(192, 3, 9), (190, -100, 8), (192, -192, 8)])
    r = cut(swept(236, -184, 104, 0.5, eave=10))
    caps = "".join(snow_d(l, t, i) for i, (l, t) in enumerate(zip(roof_line(236, -184, 104, 0.5, 0, 10), (16, 24, 18))))
    return G(
        None,
        shadow(a, r, 0.35, -9, 8),
        gold(posts, SNOW["wood"], -2.2, 0),
        gold(r, "#34407A", -2.6, 2),
        P(tiles_d(236, -184, 104, 0.5, 0, 34), "#4A5A96"),
        P(caps, SNOW["moss"]),
    )


def hut_inside(a):
    g = a.rad("hutlight", [(0, "#D98C6C"), (0.5, "#6E5488"), (1, "#283264")], 0, -110, 230)
    shelf = box(-180, -140, 180, -134)
    things_ = "".join(pot(x, -140, w, h) for x, w, h in ((-150, 24, 28), (-122, 18, 20), (60, 22, 30), (90, 26, 20), (150, 20, 26)))
    return G(
        None,
        P(box(-192, -188, 192, 0), g),
        P("".join(box(x, -186, x + 7, 0) for x in (-120, 0, 116)), "#1E2756", opacity=0.6),
        P(shelf + things_, "#28336A", opacity=0.8),
        P(box(-0.8, -188, 0.8, -150), D["rope"]),
        glow(a, "hl", 0, -130, 90, 0.7),
        P(lamp_d(0, -152, 1), "#FFD58E"),
    )


def name_stone(a):
    """A stone as high as a man. It keeps off arrows; who comes on foot goes by."""
    d = cut([(-40, 4, 1), (-42, -96), (-30, -136, 1), (28, -140, 1), (42, -98), (42, 4, 1)])
    ln = "".join(limb([(x, -112 + q * 7, 1.8), (x, -48 - q * 10, 1.8)]) for q, x in enumerate((-16, 0, 16)))
    hit = "".join(limb([(x, y, 2.4), (x + 9, y - 5, 0.6)]) + limb([(x, y, 2), (x + 6, y + 7, 0.5)]) for x, y in ((-40, -84), (-38, -46)))
    return G(
        None,
        shadow(a, d, 0.3, -7, 4),
        lit(d, STONE, D["rim"], -2.2, 1),
        P(ln + hit, DARK, opacity=0.6),
        cap_([(-42, -104), (-30, -137), (28, -141), (42, -106)], 15),
        drift_(a, [(-28, 70, 14), (36, 60, 12)]),
    )


def grille(a):
    """Three units of lattice, 4.5 high, behind which somebody walks. It hangs before him."""
    bars_ = "".join(box(x, -286, x + 7, 1) for x in range(10, 192, 29))
    rows_ = box(0, -288, 192, -276) + box(0, -12, 192, 1.5) + "".join(box(0, y, 192, y + 5) for y in (-216, -150, -84))
    return G(None, in_(bars_, PLUM3, -1.2, 0), in_(rows_, PLUM, 0, 1.4))


def sleeper_heap(a):
    """A heap of snow with an axe in it, large enough for somebody who sits."""
    o = cut([(-82, 6, 1), (-62, -44), (-22, -92), (18, -98), (54, -58), (84, 6, 1)])
    li = cut([(18, -98), (54, -58), (84, 6, 1), (40, 6, 1), (30, -50)])
    ax = limb([(-18, -80, 3.6), (-54, -158, 3.4)]) + cut([(-66, -162, 1), (-40, -172, 1), (-18, -190), (-10, -160), (-30, -142, 1), (-52, -146, 1)])
    return G(
        None,
        shadow(a, o, 0.3, -7, 4),
        gold(ax, "#5E6F9C", -1.6, 0.6),
        lit(o, SNOW["moss"], "#FFFFFF", -2, 1),
        P(li, SNOW["moss2"], opacity=0.8),
        P(cut([(10, -76, 1), (24, -80, 1), (28, -70, 1), (14, -66, 1)]), DARK, opacity=0.5),
    )


# ---- what people carry, by the joint of their backs --------------------------------------------------------------------------
def load_trunk(a):
    """A trunk on a strap."""
    b = box(-66, -92, -10, -20)
    return G(
        None,
        shadow(a, b, 0.3, -6, 4),
        gold(b, C.cloth),
        P(box(-54, -92, -48, -20) + box(-28, -92, -22, -20), "#C9A27C"),
        gold(cut([(-62, -106, 1), (-14, -104, 1), (-12, -92, 1), (-64, -92, 1)]), "#A98A7C", -1.4, 1),
        P(limb([(-12, -84, 2.4), (10, -60, 2.2), (12, -20, 2), (-10, -24, 2)]), D["rope2"]),
    )


def load_chair(a):
    """An armchair, upside down on his back."""
    d = cut([(-78, -20, 1), (-82, -60), (-72, -74), (-74, -116, 1), (-56, -122), (-10, -118, 1), (-6, -76), (2, -62), (-2, -22, 1), (-14, -12), (-64, -10)])
    legs = "".join(limb([(x, -116, 3.4), (x, -138, 2.4)]) for x in (-68, -16))
    return G(
        None,
        shadow(a, d, 0.3, -6, 4),
        gold(legs, SNOW["wood2"], -1, 0),
        gold(d, C.cloth),
        P(box(-66, -108, -16, -88), C.cloth2),
        P("".join(disc(x, -44, 3) for x in (-58, -40, -22)), C.deep, opacity=0.6),
    )


def load_broom(a):
    """A broom, carried over the shoulder."""
    return G(
        None,
        f'<g transform="rotate(-38)">{gold(limb([(0, 44, 2.6), (0, -92, 2.4)]), "#A98A7C", -1.2, 0)}{gold(cut([(-6, -84, 1), (6, -84, 1), (19, -146, 1), (8, -140), (0, -150, 1), (-9, -141), (-17, -147, 1)]), "#C9A27C", -1.4, 1)}{P(box(-8, -94, 8, -86), C.cloth)}</g>',
    )


def under_ice(a, w=640, h=384):
    """The wall of the room under the ice; tiles both ways. Light enough for a hero in ink."""
    r = random.Random(4)
    d = ["", ""]
    for i, (x, y, s) in enumerate(((90, 60, 1), (260, 150, 0.8), (430, 70, 1.1), (570, 200, 0.9), (150, 250, 1.2), (360, 300, 0.8), (520, 340, 1))):
        for ox in (-w, 0, w):
            for oy in (-h, 0, h):
                X, Y = x + ox, y + oy
                d[i % 2] += cut(
                    [
                        (X - 70 * s, Y + 20 * s, 1),
                        (X - 30 * s, Y - 44 * s, 1),
                        (X + 40 * s, Y - 34 * s, 1),
                        (X + 74 * s, Y + 12 * s, 1),
                        (X + 10 * s, Y + 48 * s, 1),
                    ]
                )
    return P(box(0, 0, w, h), "#4F9CC6") + P(d[0], "#5AA8D0") + P(d[1], "#4690BC")


def ice_ceiling(a, w=640):
    """What hangs from the ceiling; tiles sideways, and hangs by its upper edge."""
    r = random.Random(9)
    o = cut([(-20, 0, 1), (w + 20, 0, 1), (w + 20, 22, 1)] + [(w - i * 80, 22 + (10 if i % 2 else -4)) for i in range(0, 9)] + [(-20, 22, 1)])
    ic = li = ""
    x = 20
    while x < w - 40:
        for _ in range(r.choice((1, 2, 3))):
            L, b = r.choice((26, 44, 70, 110)), r.uniform(7, 13)
            ic += cut([(x - b, 16, 1), (x + b, 16, 1), (x + b * 0.4, 18 + L * 0.5), (x, 20 + L, 1), (x - b * 0.5, 18 + L * 0.45)])
            li += cut([(x + b * 0.1, 16, 1), (x + b, 16, 1), (x + b * 0.4, 18 + L * 0.5), (x, 20 + L, 1)])
            x += b * 2
        x += r.choice((24, 60, 110))
    return P(ic, "#A9DDEE") + P(li, "#DDF6FA", opacity=0.7) + P(o, "#C4ECF4")


def house_wall(a, w=640, h=384):
    """The inside of a house: striped paper with moons and leaves, and a post each five units; tiles both ways."""
    moon = lambda x, y: cut([(x + 5, y - 15, 1), (x - 9, y - 11), (x - 15, y + 2), (x - 6, y + 14), (x + 9, y + 13, 1), (x - 2, y + 6), (x - 4, y - 5)])
    leaf = lambda x, y: cut([(x, y - 12, 1), (x + 6, y), (x, y + 12, 1), (x - 6, y)])
    at_ = [(x, y, (x // 40 + y // 64) % 2) for y in range(32, h, 64) for x in range(60 + 40 * (y // 64 % 2), w, 80)]
    return (
        P(box(0, 0, w, h), "#8C7FA6")
        + P("".join(box(x, 0, x + 40, h) for x in range(0, w, 80)), "#8477A0")
        + P("".join((moon if k else leaf)(x, y) for x, y, k in at_ if min(abs(x - q) for q in (0, 320, 640)) > 26), "#A79ABD")
        + P("".join(box(x, 0, x + 16, h) for x in (0, 320)), "#6A5E8C")
        + P("".join(box(x, 0, x + 2.4, h) for x in (0, 320)), "#A79ABD")
    )


def house_foot(a, w=640):
    """Panels of wood along the floor; tiles sideways."""
    return (
        P(box(0, 0, w, 92), "#6A5E8C")
        + P(box(0, 0, w, 9), "#574C7A")
        + P(box(0, 0, w, 2.4), "#B3A6C6")
        + P("".join(box(x + 12, 22, x + 68, 78) for x in range(0, w, 80)), "#776B98")
        + P("".join(box(x + 12, 22, x + 68, 25) + box(x + 12, 22, x + 15, 78) for x in range(0, w, 80)), "#574C7A")
        + P(box(0, 84, w, 92), "#574C7A")
    )


def house_ceiling(a, w=640):
    """Its beams; tiles sideways, and hangs by its upper edge."""
    return P(box(0, 0, w, 22), "#3A3568") + P(box(0, 22, w, 26), "#5A5488") + P("".join(box(x, 22, x + 26, 40) for x in range(20, w, 80)), "#3A3568")


# ---- what moves by itself ------------------------------------------------------------------------------------------------------
def lift(a):
    """The tenant's wardrobe on its rope, four units wide: one half is open, the other has its door."""
    deck, head = box(-128, 0, 128, 16), box(-136, -212, 136, -196)
    posts = box(-126, -198, -114, 2) + box(114, -198, 126, 2)
    shut_ = box(2, -196, 114, 0)
    door = box(-5, -196, 7, 0)
    rod = box(-114, -168, 2, -164)
    coats = "".join(cut([(x - 6, -166, 1), (x + 6, -166, 1), (x + 17, -150), (x + 20, -86, 1), (x - 20, -84, 1), (x - 17, -150)]) for x in (-94, -64))
    ropes = limb([(-120, -210, 2.4), (0, -300, 2)]) + limb([(120, -210, 2.4), (0, -300, 2)])
    return G(
        None,
        shadow(a, head + deck, 0.35, -8, 8),
        P(ropes, D["rope2"]),
        P(box(-114, -196, 4, 0), "#2A2450", opacity=0.55),
        P(shut_, "#4C3E6C"),
        P(box(14, -184, 102, -104) + box(14, -92, 102, -12), "#5C4C7E"),
        P(disc(18, -98, 4), D["gold"]),
        P(coats, C.cloth),
        P(rod, D["rope"]),
        gold(posts, SNOW["wood"], -2, 0),
        gold(door, "#8A7AA8", -1.6, 0),
        gold(head, SNOW["wood2"]),
        cap_([(-134, -213), (134, -213)], 9),
        gold(deck, SNOW["wood2"], -1, 2),
        white(-128, 128),
    )


def hill_head(a):
    """A hill that has sat up: moss for hair, a tree and a house in it, and a nose."""
    o = cut([(-330, 40, 1), (-318, -120), (-262, -270), (-140, -362), (10, -388), (160, -356), (268, -262), (322, -110), (336, 40, 1)])
    nose = cut([(-34, -214, 1), (20, -206), (56, -120), (44, -74), (0, -60), (-46, -76), (-56, -116)])
    brow = limb([(-190, -236, 6), (-120, -262, 15), (-46, -236, 7)]) + limb([(50, -236, 7), (124, -262, 15), (196, -232, 6)])
    mouth = limb([(-120, -18, 2), (-40, -6, 7), (60, -6, 7), (136, -22, 2)])
    moss = cut(
        [
            (-300, -190),
            (-262, -272),
            (-140, -364),
            (10, -390),
            (160, -358),
            (268, -264),
            (300, -190),
            (252, -206, 1),
            (214, -268),
            (168, -246, 1),
            (120, -306),
            (60, -282, 1),
            (6, -322),
            (-52, -286, 1),
            (-110, -316),
            (-166, -250, 1),
            (-214, -268),
            (-250, -200, 1),
        ]
    )
    tree = limb([(-150, -344, 7), (-136, -400, 5), (-150, -440, 3)]) + limb([(-138, -396, 4), (-110, -420, 2)])
    leaves = "".join(
        cut([(x - w, y, 1), (x - w * 0.7, y - 16), (x, y - 24), (x + w * 0.7, y - 15), (x + w, y, 1)]) for x, y, w in ((-160, -426, 50), (-104, -408, 36))
    )
    house = box(56, -424, 112, -372)
    roof_ = cut([(38, -420, 1), (62, -446), (84, -458, 1), (106, -446), (130, -420, 1)])
    holes = "".join(cut([(x - 54, -176, 1), (x - 30, -214), (x + 26, -216), (x + 54, -178, 1), (x + 22, -148), (x - 30, -148)]) for x in (-120, 122))
    return G(
        None,
        P(tree, "#5A3A30"),
        lit(leaves, "#4F8F5C", "#9BD08A", -2, 1),
        P(house, "#5A2C40"),
        P(box(76, -404, 92, -384), "#FFC861"),
        lit(roof_, "#A83E4C", "#F08A7B", -2, 1),
        lit(o, "#4F4468", "#E7A06A", -3, 2),
        P(moss, "#4F8F5C"),
        P(brow, "#3A2F52"),
        P(holes, "#231B3A"),
        lit(nose, "#5C4D78", "#A88FB0", -2.4, 1.6),
        P(mouth, "#352A4E"),
    )


def hill_eyes(a):
    """Two lamps that were not there before."""
    return G(
        None,
        *(
            glow(a, f"he{i}", x, 0, 92, 0.6) + P(disc(x, 0, 25), "#F6A33C") + P(disc(x, 0, 13), "#FFE6A8") + P(disc(x + 3, 2, 6), "#3A1E30")
            for i, x in enumerate((-120, 122))
        ),
    )


def boards(a, loose=False):
    """The floor of a house, four units of it on its beams. Where the furniture didn't stand, it has cracks."""
    o = box(-128, -5, 128, 38)
    beams = "".join(box(x, 36, x + 22, 62) for x in (-118, -40, 38, 96)) + box(-128, 36, 128, 48)
    gaps = "".join(box(x, 0, x + 2, 36) for x in (-92, -46, -6, 44, 88)) + box(-128, 18, 128, 20)
    cracks = (
        limb([(-70, -4, 3), (-56, 14, 2.4), (-66, 30, 2), (-52, 38, 0.6)])
        + limb([(30, -4, 2.6), (20, 12, 2.4), (34, 26, 1.8), (26, 38, 0.6)])
        + limb([(92, -4, 2), (100, 20, 2), (90, 38, 0.6)])
    )
    return G(
        None, P("" if loose else beams, "#3A3568"), in_(o, "#A97F72" if loose else "#8A6470", 0, 2), P(gaps, "#5A3F5C"), P(cracks if loose else "", "#2C2148")
    )


def coffin_high(a):
    """A coffin on two poles, five units long, as four carry it. It is light."""
    o = cut([(-148, -2, 1), (-152, 44, 1), (152, 44, 1), (148, -2, 1)])
    poles = limb([(-196, 40, 4), (196, 40, 4)])
    lid = box(-160, 0, 160, 11)
    return G(
        None,
        shadow(a, o, 0.35, -8, 8),
        gold(poles, SNOW["wood"], -1, 1.4),
        gold(o, "#4A5A96"),
        P(disc(0, 27, 10), "#8C9CCB") + P(crest_d(0, 27, 7), "#4A5A96"),
        gold(lid, "#5C6CA8", -1, 2),
        white(-160, 160),
    )


def broken_altar(a):
    """Somebody has called without paying, and somebody has come through the lid."""
    slab = f'<g transform="translate(-14 -6) rotate(-17)">{P(box(-74, -96, 74, 6), "#361A33")}{P(box(-60, -84, -6, -4) + box(8, -84, 60, -4), "#51263F")}{P(disc(0, -44, 19), "#F0B94E")}{P(disc(5, -48, 15), "#51263F")}{P(cut([(-94, -112, 1), (-6, -110, 1), (2, -96, 1), (16, -112, 1), (94, -110, 1), (84, -92, 1), (-84, -92, 1)]), "#A9653F")}</g>'
    post = limb([(-104, 6, 10), (-100, -120, 8), (-92, -134, 2)]) + limb([(112, 6, 10), (116, -44, 8), (106, -60, 2)])
    return G(
        None,
        shadow(a, box(-80, -96, 70, 0), 0.35, -8, 6),
        gold(post, "#51263F", -2, 1),
        slab,
        P(limb([(-30, -98, 2.6), (-14, -60, 3.6), (-34, -34, 2.6), (-20, 2, 0.6)]), "#160B1E"),
        cap_([(-104, -102), (-24, -124)], 12),
        drift_(a, [(-40, 110, 22), (70, 90, 16)]),
    )


def load_brazier(a):
    """A brazier, carried on the back, and not put out."""
    pan = cut([(-70, -86, 1), (-6, -86, 1), (-14, -56), (-26, -44, 1), (-50, -44, 1), (-62, -56)])
    legs = limb([(-50, -46, 3), (-44, -16, 3)]) + limb([(-26, -46, 3), (-20, -16, 3)])
    return G(
        None,
        glow(a, "br", -38, -100, 110, 0.7),
        P(flame(-38, -82, 1.9), "#F08A4B"),
        P(flame(-36, -82, 1.2), "#FFE2A6"),
        gold(legs, "#39406E", -1, 0),
        gold(pan, "#4A4F7E", -1.8, 1.2),
        P(limb([(-20, -60, 2.4), (8, -52, 2.2), (12, -18, 2), (-10, -20, 2)]), D["rope2"]),
    )


def empty_coat(a):
    """A coat in its seat, without sleeves: they have something to do."""
    seat = cut([(-44, 4, 1), (-46, -62), (-36, -84, 1), (36, -84, 1), (46, -62), (44, 4, 1)])
    coat = cut([(-13, -96, 1), (13, -96, 1), (30, -82), (34, -8, 1), (12, -14), (-12, -6, 1), (-34, -10, 1), (-30, -82)])
    return G(
        None,
        shadow(a, seat, 0.3, -5, 3),
        in_(seat, PLUM2, -1.6, 1.2),
        in_(coat, "#A8707C", -1.8, 1.2),
        P(cut([(-12, -95, 1), (12, -95, 1), (0, -66, 1)]), "#3A2440"),
        P("".join(disc(0, y, 2.6) for y in (-52, -36)), "#3A2440"),
    )


def curtain(a):
    """A curtain that somebody forgot half-way down: fourteen units of velvet on a pole."""
    folds = [(-58, 30), (-30, 34), (2, 30), (30, 30)]
    cloth = "".join(
        P(
            cut([(x, -890, 1), (x + w, -890, 1), (x + w + 4, -400), (x + w - 2, -6, 1), (x + w * 0.5, 4), (x - 2, -4, 1), (x - 4, -420)]),
            ("#8E3450", "#7A2B48")[i % 2],
        )
        for i, (x, w) in enumerate(folds)
    )
    hem = cut([(-62, -34, 1), (62, -34, 1), (61, -22, 1), (-61, -22, 1)])
    pole = box(-86, -902, 86, -888) + disc(-88, -895, 10) + disc(88, -895, 10)
    return G(
        None,
        shadow(a, box(-60, -890, 60, 0), 0.3, -8, 6),
        cloth,
        P("".join(limb([(x, -884, 1), (x + 3, -400, 3), (x, -14, 1)]) for x in (-30, 3, 31)), "#5A1E3A"),
        P(hem, "#E0A05C"),
        gold(pole, "#A9653F", -1, 2),
    )


def sleeve(a):
    """One empty sleeve with a lining of light silk, by its shoulder; it points to the right."""
    return G(
        None,
        in_(cut([(-8, -9, 1), (20, -11), (50, -16, 1), (53, 14, 1), (20, 10), (-8, 9, 1)]), "#C98F8C", -1.6, 1.2),
        P(cut([(42, -15, 1), (51, -16, 1), (54, 14, 1), (45, 13, 1)]), "#FFE9C8"),
    )


def main():
    k = Kit("frost")
    p = k.put
    p("floe", 284, 110, 146, 8, floe)
    p("ice-wall", 124, 222, 62, 212, ice_wall)
    p("ice-wall-cracked", 124, 222, 62, 212, ice_wall, True)
    p("grave-lid", 150, 40, 78, 6, grave_lid)
    p("turf", 350, 140, 178, 8, turf)
    p("ferry", 460, 240, 206, 172, ferry)
    p("leaf", 290, 420, 145, 8, leaf)
    p("yard-bell", 124, 222, 62, 212, yard_bell)
    p("yard-bell-cracked", 124, 222, 62, 212, yard_bell, True)
    p("gong", 124, 222, 62, 212, gong)
    p("gong-cracked", 124, 222, 62, 212, gong, True)
    p("grater", 156, 156, 78, 78, grater)
    p("knock-door", 110, 206, 56, 196, knock_door)
    p("seat-bank", 400, 210, 200, 200, seat_bank)
    p("hut", 400, 200, 200, 194, hut_front)
    p("hut-roof", 500, 316, 250, 304, hut_top)
    p("hut-back", 392, 196, 196, 192, hut_inside)
    p("name-stone", 146, 170, 72, 156, name_stone)
    p("grille", 192, 294, 0, 290, grille, joins=True)
    p("heap", 190, 210, 94, 196, sleeper_heap)
    p("load-trunk", 130, 140, 86, 118, load_trunk)
    p("load-chair", 130, 160, 100, 148, load_chair)
    p("load-broom", 190, 190, 130, 140, load_broom)
    p("ice", 640, 384, 0, 0, under_ice, tiles=True)
    p("ice-top", 640, 170, 0, 0, ice_ceiling, tiles=True)
    p("wardrobe", 300, 340, 150, 312, lift)
    p("waking-hill", 700, 520, 350, 470, hill_head)
    p("hill-eyes", 440, 200, 220, 100, hill_eyes)
    p("coffin-high", 410, 70, 205, 10, coffin_high)
    p("load-brazier", 260, 240, 168, 214, load_brazier)
    p("broken-altar", 300, 200, 150, 170, broken_altar)
    p("curtain", 220, 940, 110, 920, curtain)
    p("boards", 256, 68, 128, 5, boards, joins=True)
    p("loose-boards", 256, 44, 128, 5, boards, True, joins=True)
    p("coat", 110, 120, 55, 106, empty_coat)
    p("sleeve", 74, 46, 14, 23, sleeve)
    p("house", 640, 384, 0, 0, house_wall, tiles=True)
    p("house-top", 640, 42, 0, 0, house_ceiling, tiles=True)
    p("house-foot", 640, 92, 0, 0, house_foot, tiles=True)
    k.save()


if __name__ == "__main__":
    main()
