"""What stands by the road of the third chapter, stage for stage, into art/daylight-road; and the things with which one plays there, into art/daylight: they have the plum wood and the
vermilion of the first chapter, as everything that can be used and everything that hurts. The views behind them: daylight.py."""
from sky_road import *
import doors as D
from daylight import storm, rays, ninja_d, robe, prop_bolt, chain_d, spool, scissors_d, envelope, drum_face, q_, limb_, chair, washing, post_tower, ring_d, DAWN

CREAM, INK, RED, RED2, PALE = "#F6EBCB", "#241C46", "#E8433A", "#8E2336", "#FFD9C2"
WOOD, WOOD2, WOOD3, RIM = "#4A3350", "#70506A", "#35233F", "#FFC861"


def W_(d, fill=WOOD, dx=-2, dy=1.4):
    return lit(d, fill, RIM, dx, dy)


def legs(*spec, h=60, w=4):
    return "".join(limb([(x, 6, w), (x, -h, w * 0.8)]) for x in spec)


def lamps(*spec):
    return "".join(
        P(box(x - 0.9, y - L, x + 0.9, y), C.deep)
        + P(lamp_d(x, y, s), C.lamp)
        + P(box(x - 8 * s, y - 3 * s, x + 8 * s, y + 2 * s) + box(x - 8 * s, y + 34 * s, x + 8 * s, y + 38 * s), C.deep)
        for x, y, L, s in spec
    )


def box_d(x, y, w, h):
    return cut([(x - w / 2, y, 1), (x + w / 2, y, 1), (x + w / 2 - 2, y - h, 1), (x - w / 2 + 2, y - h - 1, 1)])


def roof_of(w, y, h, q=0.45, x=0):
    return L_(cut(swept(w, y, h, q, x, eave=w * 0.07)), C.deep, -2.8, 2.4) + P(tiles_d(w, y, h, q, x, 32), C.body)


# ---- 31 to 34: clouds, post, dancers, light ---------------------------------------------------------------------------
def ladder(a):
    """By which the guests came. It goes further down than that."""
    return G(
        None,
        soft(a, limb([(-30, 0, 5), (-26, -512, 5)]), 0.16),
        L_(limb([(-34, 8, 6), (-30, -520, 5)]) + limb([(34, 8, 6), (30, -520, 5)]), C.body, -1.8, 0),
        P("".join(limb([(-34, y, 3.6), (34, y - 3, 3.6)]) for y in range(-20, -510, -34)), C.face),
        P(limb([(-30, -470, 3), (-52, -430, 2), (-44, -380, 1)]), C.cloth),
    )


def present(x, y, w, h, c, r):
    return L_(box_d(x, y, w, h), c, -1.8, 1.4) + P(
        box(x - w * 0.08, y - h, x + w * 0.08, y)
        + cut([(x, y - h, 1), (x - w * 0.26, y - h - 16), (x - w * 0.3, y - h - 4, 1)])
        + cut([(x, y - h, 1), (x + w * 0.26, y - h - 16), (x + w * 0.3, y - h - 4, 1)]),
        r,
    )


def presents(a):
    return G(
        None,
        present(-96, 0, 110, 76, C.cloth, C.cloth2),
        present(24, 0, 120, 58, C.face, C.cloth),
        present(118, 0, 62, 84, C.cloth2, C.deep),
        present(-60, -78, 70, 46, C.cloth3, C.cloth),
        present(36, -59, 66, 54, C.cloth2, C.deep),
        drum_side(-150, 0, 44, 40),
    )


def wedding_gate(a):
    """Nobody rides past it alone."""
    ps = limb([(-190, 8, 10), (-182, -330, 8)]) + limb([(190, 8, 10), (182, -330, 8)])
    cl = cut([(-210, -330, 1), (0, -360), (210, -330, 1), (200, -290), (120, -246, 1), (60, -290), (0, -262, 1), (-60, -290), (-120, -246, 1), (-200, -290)])
    fall = cut([(-206, -320, 1), (-176, -318, 1), (-168, -180), (-186, -40, 1), (-214, -60, 1), (-198, -180)]) + cut(
        [(206, -320, 1), (176, -318, 1), (168, -180), (186, -40, 1), (214, -60, 1), (198, -180)]
    )
    return G(
        None,
        soft(a, cl + ps, 0.18),
        L_(ps, C.body, -2, 0),
        P(fall, C.cloth),
        L_(cl, C.cloth2, -2, 2),
        P("".join(dot(x, -300 + abs(x) * 0.05, 9) for x in (-150, -90, 0, 90, 150)), C.cloth),
        lamps((-120, -236, 12, 1.2), (120, -236, 12, 1.2), (0, -254, 8, 1.4)),
        puffs((-190, 26, True), (190, 30, False)),
    )


def village_below(a):
    """Through a hole in the clouds: a village, and ten lanterns. Hangs by its upper edge, and below it is nothing but cloud."""
    c = a.clip("hole", box(-290, 0, 290, 190))
    hs = li = ""
    for x, y, s in (
        (-190, 84, 0.8),
        (-132, 62, 0.66),
        (-84, 100, 1),
        (-22, 66, 0.7),
        (34, 92, 0.96),
        (84, 58, 0.64),
        (140, 86, 0.86),
        (200, 66, 0.7),
        (-20, 126, 1),
        (110, 128, 1),
    ):
        hs += box(x - 19 * s, y - 18 * s, x + 19 * s, y + 4) + cut(swept(31 * s, y - 14 * s, 18 * s, 0.4, x, eave=5 * s))
        li += f'<circle cx="{n(x+25*s)}" cy="{y}" r="20" fill="#FFE08C" opacity=".4"/>' + P(dot(x + 25 * s, y, 4.4), "#FFF1B8")
    g = a.lin("deep", [(0, "#7FB3B4", 0), (0.2, "#5C9AA2", 0.8), (1, "#2C6470")], 0, 190)
    f = cut([(-290, 90, 1), (-150, 56), (-20, 64), (120, 46), (290, 60, 1), (290, 190, 1), (-290, 190, 1)])
    return (
        f'<g clip-path="{c}">'
        + P(box(-290, 0, 290, 190), g)
        + P(f, "#3E7A74")
        + P(limb([(-260, 180, 12), (-60, 140, 7), (70, 110, 5), (170, 104, 4), (250, 64, 2)]), "#A9CFA4")
        + P(hs, "#1C4456")
        + li
        + "</g>"
        + P(box(-318, 172, 318, 700), a.lin("below", [(0, "#F4F2E4"), (0.5, "#F4F2E4"), (1, "#F4F2E4", 0)], 172, 700))
        + P(
            "".join(
                disc(x, y, s)
                for x, y, s in (
                    (-276, 30, 34),
                    (-262, 84, 40),
                    (-280, 150, 44),
                    (276, 26, 32),
                    (262, 80, 38),
                    (284, 150, 46),
                    (-214, 176, 34),
                    (-160, 194, 30),
                    (-104, 184, 36),
                    (-44, 196, 28),
                    (8, 188, 34),
                    (64, 196, 28),
                    (118, 186, 36),
                    (174, 196, 28),
                    (220, 180, 36),
                )
            ),
            "#F4F2E4",
        )
    )


def snow_door(a):
    """The door by which one left the snow. Its mat is still white."""
    return G(
        None,
        soft(a, box(-66, -190, 66, 0), 0.2),
        L_(box(-72, -196, 72, 4), C.deep),
        P(box(-54, -180, 54, 0), C.body),
        P(box(-50, -176, -3, -4) + box(3, -176, 50, -4), C.face),
        P(disc(-12, -88, 5) + disc(12, -88, 5), C.lamp),
        P(snow_d([(-82, -194), (-30, -202), (30, -201), (84, -194)], 15, 3), "#EAF2F4"),
        P(cut([(-92, 4, 1), (-60, -8), (0, -12), (66, -7), (96, 4, 1)]), "#EAF2F4"),
    )


def cord(a):
    """A cord with flags, four units long: put several in a row, and a watchman shoots along it."""
    f = ["", ""]
    for i in range(8):
        x = 16 + i * 32
        f[i % 2] += cut([(x - 8, 1, 1), (x + 8, 1, 1), (x - 2, 24, 1)])
    return P(box(0, -1.6, 256, 1.6), C.deep) + P(f[0], C.cloth) + P(f[1], CREAM)


def sorting_office(a):
    """A shed of pigeon-holes. Somebody knows where everybody lives."""
    w = box(-270, -230, 270, -40)
    holes = "".join(box(-258 + i * 47, -222 + j * 44, -218 + i * 47, -186 + j * 44) for i in range(11) for j in range(4))
    r = random.Random(3)
    let = "".join(
        poly((x, y), (x + 26, y - 5), (x + 28, y + 14), (x + 2, y + 18))
        for x, y in ((-252 + i * 47, -208 + j * 44) for i in range(11) for j in range(4) if r.random() < 0.42)
    )
    t = cut([(-300, -46, 1), (300, -48, 1), (296, -30, 1), (-296, -28, 1)])
    return G(
        None,
        soft(a, w, 0.22),
        L_(legs(-280, 280, h=240, w=8), C.body, -2, 0),
        P(w, C.body),
        P(holes, C.deep),
        P(let, CREAM),
        L_(t, C.light, -1.6, 1.4),
        L_(legs(-250, -90, 90, 250, h=34, w=6), C.deep),
        roof_of(340, -236, 84),
        P(envelope(0, -262, 62, 4)[0], CREAM) + P(envelope(0, -262, 62, 4)[1], C.cloth2) + P(envelope(0, -262, 62, 4)[2], C.cloth),
    )


def parcels(a):
    out = []
    for x, y, w, h, c in ((-70, 0, 90, 56, C.straw), (30, 0, 84, 72, C.straw2), (-50, -57, 62, 42, C.cloth2), (104, 0, 54, 40, C.straw)):
        out += [
            L_(box_d(x, y, w, h), c, -1.8, 1.4),
            P(box(x - 1.6, y - h, x + 1.6, y) + box(x - w / 2, y - h * 0.5 - 1.6, x + w / 2, y - h * 0.5 + 1.6), C.deep),
            P(box(x + w * 0.14, y - h * 0.86, x + w * 0.38, y - h * 0.62), CREAM),
        ]
    return G(
        None,
        *out,
        P(cut([(-164, 4, 1), (-170, -50), (-150, -78, 1), (-134, -78, 1), (-112, -50), (-118, 4, 1)]), C.face) + P(envelope(-142, -84, 30, -30)[0], CREAM),
    )


def letter_door(a):
    """The address of the last letter: a door, a letter box, and no cloud."""
    return G(
        None,
        soft(a, box(-60, -190, 60, 0), 0.2),
        L_(box(-66, -200, 66, 0), C.deep),
        P(box(-52, -186, 52, -4), C.cloth),
        P(box(-40, -174, 40, -104) + box(-40, -92, 40, -16), mix(C.cloth, C.deep, 0.18)),
        P(dot(40, -96, 5), C.lamp),
        P(box(-22, -100, 22, -94), C.deep),
        L_(cut([(-110, 14, 1), (104, 14, 1), (110, 0, 1), (-104, 0, 1)]), C.light, -1, 1.4),
        P(cut([(-96, 14, 1), (96, 14, 1), (60, 26), (20, 40, 1), (-10, 24), (-50, 34, 1)]), C.body),
        L_(limb([(96, 0, 4), (96, -96, 3.4)]), C.body),
        L_(box(72, -138, 122, -94) + cut([(66, -136, 1), (97, -158, 1), (128, -137, 1)]), C.face),
        P(box(82, -124, 112, -119), C.deep),
        P(pennon(124, -120, 26, 14, 2), C.cloth2),
        P(f"M{-14} -206a14 14 0 1 1 28 0Z", C.lamp),
    )


def post_mast(a):
    """Here the post changes kites."""
    m = (
        limb([(0, 8, 11), (2, -330, 8), (0, -560, 5)])
        + limb([(-110, -470, 4), (0, -482, 5), (116, -474, 4)])
        + limb([(-70, -350, 3.4), (74, -356, 3.4)])
        + limb([(-74, 8, 6), (0, -220, 4)])
        + limb([(74, 8, 6), (0, -220, 4)])
    )
    fl = "".join(pennon(x, y, L, 18, i) for i, (x, y, L) in enumerate(((0, -556, 100), (-108, -466, 46), (114, -470, 46))))
    e = envelope(0, -404, 58, 0)
    return G(
        None,
        soft(a, m, 0.16),
        P(fl, C.cloth2),
        L_(m, C.body, -2, 0),
        P("".join(box(-11, y, 13, y + 4) for y in range(-320, -10, 30)), C.face),
        P(e[0], CREAM),
        P(e[1], C.cloth2),
        P(e[2], C.cloth),
        P(ring(-110, -452, 13, 9, C.deep)[6:] and "", C.deep),
        puffs((-60, 26, True), (64, 30, False)),
    )


def watch_post(a):
    """Whoever sits up here sees one line and nothing else."""
    b, h, r = post_tower(0, 8, 420, 1.1)
    return G(
        None,
        soft(a, b, 0.2),
        L_(b, C.body, -2, 0),
        P(box(-58, -430, 58, -352), C.body),
        P(box(-50, -420, 50, -384), C.deep),
        P(box(-44, -406, 44, -400), C.lamp),
        L_(r, C.deep, -2.4, 2),
        P(pennon(0, -476, 70, 18, 3), C.cloth),
        puffs((-50, 24, True), (52, 28, False)),
    )


def gallery(a):
    """Three units of railing under the dancers' lamps; put several in a row."""
    return G(
        None,
        L_(
            "".join(limb([(x, 4, 4), (x, -74, 3.4)]) + dot(x, -80, 6) for x in (4, 96, 188))
            + limb([(-2, -70, 4), (96, -72, 4), (194, -70, 4)])
            + limb([(-2, -22, 3), (194, -22, 3)]),
            C.body,
            -1.8,
            1,
        ),
        P("".join(cut([(x, -64, 1), (x + 22, -30, 1), (x, -26, 1), (x - 22, -30, 1)]) for x in (50, 142)), C.cloth2),
        P("".join(cut([(x, -64, 1), (x + 22, -30, 1), (x, -26, 1)]) for x in (50, 142)), C.cloth),
    )


def musicians(a):
    """Three seats and what the musicians have put down."""
    ch = "".join(chair(x, 2, 1.15, f) for x, f in ((-130, 1), (0, 1), (124, -1)))
    lute = cut([(-30, -12, 1), (-44, -40), (-24, -66), (2, -50), (4, -20)])
    return G(
        None,
        L_(ch, C.body, -1.6, 1),
        L_(f"<!---->" and lute, C.straw, -1.8, 1.4),
        P(limb([(-12, -58, 4), (30, -130, 3)]) + dot(32, -134, 7), C.deep),
        P(dot(-20, -38, 7), C.deep),
        drum_side(-74, 2, 54, 44),
        L_(limb([(150, -36, 3), (206, -74, 4)]) + cut([(200, -84, 1), (234, -108, 1), (238, -72, 1), (212, -64, 1)]), C.lamp),
        P(limb([(70, 2, 3), (66, -96, 3)]) + cut([(40, -96, 1), (92, -100, 1), (96, -134, 1), (44, -130, 1)]), C.deep),
        P("".join(limb([(50, y, 1.2), (88, y - 3, 1.2)]) for y in (-106, -113, -120)), CREAM),
    )


def upturned(a):
    """An umbrella as one holds it here."""
    c = parasol(a, 0, 0, 110, 0)
    return G(
        None,
        L_(limb([(0, 8, 5), (2, -160, 4), (0, -206, 3)]), C.body),
        f'<g transform="translate(0 -196) scale(1 -1)">{c}</g>',
        P(
            "".join(limb([(x, y, 0.4), (x - 2, y + 16, 2), (x - 2, y + 34, 0.4)]) for x, y in ((-60, -130), (-22, -112), (30, -118), (66, -138), (4, -90))),
            "#FFFBE0",
        ),
        P(tuft(-10, 4, 30, 3, 6), C.leaf2),
    )


def umbrella_stand(a):
    return G(
        None,
        "".join(
            f'<g transform="translate({x} -40) rotate({an})">'
            + P(limb([(0, 30, 2.4), (0, -100, 2.4), (10, -112, 2.4), (18, -100, 2)]), C.deep)
            + P(cut([(-5, 20, 1), (-17, -70), (0, -84, 1), (17, -70), (5, 20, 1)]), c)
            + "</g>"
            for x, an, c in ((-26, -14, C.cloth), (0, -2, C.cloth2), (24, 11, C.cloth3))
        ),
        L_(cut([(-44, 4, 1), (-50, -60, 1), (50, -61, 1), (44, 4, 1)]), C.body),
        P("M-49 -46H49L48 -38H-48Z", C.face),
    )


# ---- 35 and 36: offices --------------------------------------------------------------------------------------------------
def fish_pond(a):
    """The fish have been waiting longest."""
    return G(
        None,
        P(cut([(-176, -44, 1), (0, -60), (176, -44, 1), (0, -30)]), "#6FB6B4"),
        P(
            "".join(
                cut([(x - 20 * f, y, 1), (x, y - 8), (x + 16 * f, y), (x + 30 * f, y - 9, 1), (x + 26 * f, y + 8, 1), (x, y + 6)])
                for x, y, f in ((-70, -46, 1), (46, -42, -1))
            ),
            C.cloth,
        ),
        P(cut([(-20, -50, 1), (0, -56), (22, -49, 1), (0, -44)]) + cut([(96, -46, 1), (110, -51), (128, -45, 1), (110, -41)]), C.leaf),
        L_(cut([(-196, 4, 1), (-190, -40, 1), (0, -26), (190, -40, 1), (196, 4, 1)]), C.light, -2, 2),
        P("".join(box(x, -28, x + 2.4, 4) for x in (-130, -40, 70, 150)), C.face),
        P(plume(150, -40), C.leaf2),
    )


def plume(x, y):
    return "".join(limb([(x, y, 2), (x + u * 0.3, y - 40, 1.6), (x + u, y - 80 - abs(u), 0.6)]) for u in (-26, -8, 12, 30))


def counter(a):
    """With a note on it."""
    return G(
        None,
        soft(a, box(-130, -96, 130, 0), 0.2),
        L_(legs(-136, 136, h=230, w=6), C.body, -1.8, 0),
        P(box(-140, -236, 140, -222), C.deep),
        L_(box(-128, -84, 128, 4), C.face),
        P("".join(box(x, -74, x + 52, -8) for x in (-118, -58, 2, 62)), C.body),
        L_(cut([(-150, -98, 1), (150, -100, 1), (146, -82, 1), (-146, -80, 1)]), C.light, -1.4, 1.4),
        P(cut([(-44, -102, 1), (-40, -168, 1), (44, -170, 1), (42, -101, 1)]), CREAM),
        P(
            "".join(limb([(-28, y, 1.6), (u, y - 2, 1.6)]) for y, u in ((-152, 28), (-140, 20), (-128, 4)))
            + limb([(6, -114, 1), (18, -120, 2), (32, -112, 1)]),
            C.deep,
        ),
        L_(dot(104, -108, 11) + box(92, -104, 116, -98), C.lamp),
        lamps((-96, -216, 6, 0.9), (96, -216, 6, 0.9)),
    )


def shutter(a):
    """Closed. One can still hear somebody stamp."""
    return G(
        None,
        soft(a, box(-70, -200, 70, 0), 0.2),
        L_(box(-80, -210, 80, 4), C.deep),
        P(box(-66, -196, 66, 0), C.face),
        P("".join(box(-66, y, 66, y + 3) for y in range(-184, 0, 14)), C.body),
        L_(cut([(-40, -128, 1), (42, -132, 1), (44, -88, 1), (-38, -84, 1)]), CREAM),
        P(box(-26, -118, 30, -114) + box(-24, -104, 16, -100), C.cloth),
    )


def number_sign(a):
    return G(
        None,
        L_(limb([(0, 6, 5), (0, -150, 4)]), C.deep),
        L_(cut([(-66, -236, 1), (66, -238, 1), (64, -146, 1), (-64, -144, 1)]), C.body),
        P(box(-50, -224, 50, -160), CREAM),
        P("".join(box(-36 + i * 22, -214, -30 + i * 22, -170) for i in range(4)) + limb([(-44, -176, 3), (44, -208, 3)]), C.deep),
        P(dot(0, -250, 10), C.lamp),
    )


def jars(a):
    """Samples of last year."""
    out = []
    for i, (x, w) in enumerate(((-92, 0), (-30, 1), (32, 2), (94, 3))):
        out += [
            P(
                cut([(x - 22, -96, 1), (x - 26, -140), (x - 16, -164, 1), (x + 16, -164, 1), (x + 26, -140), (x + 22, -96, 1)]),
                mix(CREAM, C.cloth3, 0.5),
                opacity=0.8,
            ),
            (
                P(storm(x, -122, 9), "#FFFFFF"),
                P(dot(x, -126, 9) + rays(x, -126, 11, 18, 9), C.lamp),
                P(prop_bolt(x, -152, 0.17), C.lamp),
                P("".join(disc(x + u, -112 - v, 2.4) for u, v in ((-9, 0), (4, 8), (10, -4), (-3, 22), (8, 28))), "#FFFFFF"),
            )[w],
            P(box(x - 18, -172, x + 18, -162), C.cloth),
        ]
    return G(
        None,
        L_(legs(-116, 116, h=92, w=5) + box(-132, -97, 132, -88) + box(-122, -40, 122, -34), C.body),
        *out,
        P(box(-80, -74, -20, -41) + box(-10, -66, 40, -41) + box(60, -80, 90, -41), C.face),
    )


def waiting(a):
    """Five chairs of forty; put several in a row."""
    d = "".join(chair(28 + i * 62, 2, 1.2) for i in range(5))
    return G(None, soft(a, d, 0.14), L_(d, C.body, -1.6, 1), P("".join(box(11 + i * 62, -70, 18 + i * 62, -56) for i in range(5)), C.cloth))


def carpet(a):
    return P(box(0, -4, 192, 4), "#8C4A5E") + P(box(0, -4, 192, -1.6), "#D99A86") + P("".join(box(x, -0.6, x + 10, 2) for x in range(6, 190, 24)), "#D9B07A")


def large_chair(a):
    """For somebody who is late. Stands on a step of rice."""
    q = q_(0, -34, 1)
    back = cut(q((-62, -70, 1), (-70, -250, 1), (-52, -278), (0, -296, 1), (52, -278), (70, -250, 1), (62, -70, 1)))
    st = cut([(-210, 6, 1), (-196, -34, 1), (196, -36, 1), (214, 6, 1)])
    arms = limb_(0, -34, 1, 1, (-66, -136, 6), (-96, -140, 8), (-98, -96, 6)) + limb_(0, -34, 1, 1, (66, -136, 6), (96, -140, 8), (98, -96, 6))
    lg = limb([(-74, -108, 9), (-84, -30, 6)]) + limb([(74, -108, 9), (84, -30, 6)])
    return G(
        None,
        soft(a, back, 0.2),
        L_(back + lg, C.body, -2.6, 1.6),
        P(cut(q((-44, -92, 1), (-50, -232, 1), (0, -256), (50, -232, 1), (44, -92, 1))), C.cloth),
        P(crest_d(0, -214, 26), C.lamp),
        L_(cut(q((-84, -98, 1), (84, -98, 1), (88, -70, 1), (-88, -70, 1))) + arms, C.deep, -2, 1.6),
        P("".join(tuft(x, -34, 24, x + 300, 6) for x in range(-186, 190, 22)), C.leaf2),
        P(st, C.body),
        P(moss_d(-200, 400, 12, 3, 9), C.leaf),
    )


# ---- 37 to 39: breakfast, fields, pillows ------------------------------------------------------------------------------------
def bowl(x, y, s=1, full=0):
    return cut([(x - 17 * s, y - 15 * s, 1), (x + 17 * s, y - 15 * s, 1), (x + 9 * s, y, 1), (x - 9 * s, y, 1)]) + (
        f"M{n(x-14*s)} {n(y-15*s)}a{n(14*s)} {n(9*s)} 0 0 1 {n(28*s)} 0Z" if full else ""
    )


def breakfast(a):
    """The drummers' table. The beat keeps going between two spoonfuls."""
    t = cut([(-260, -70, 1), (260, -72, 1), (256, -56, 1), (-256, -54, 1)])
    bw = "".join(bowl(x, -71, 1.1, i % 3 == 0) for i, x in enumerate((-220, -160, -112, -30, 24, 120, 176, 226)))
    pot = cut([(58, -72, 1), (48, -104), (60, -126, 1), (96, -126, 1), (108, -104), (98, -72, 1)])
    return G(
        None,
        soft(a, t, 0.2),
        L_(legs(-230, 230, -80, 80, h=56, w=6), C.deep),
        P(cut([(-256, -56, 1), (256, -57, 1), (250, -36), (180, -30, 1), (120, -40), (40, -32, 1), (-60, -42), (-150, -30, 1), (-250, -40)]), C.cloth2),
        L_(t, C.light, -1.4, 1.4),
        L_(bw, C.cloth, -1.4, 1),
        L_(pot, C.body),
        P("".join(limb([(x, -138, 0.6), (x + 8, -160, 3), (x - 4, -190, 0.6)]) for x in (66, 86)), CREAM, opacity=0.7),
        P("".join(limb([(x, -74, 1.6), (x + 30, -82, 1.4)]) for x in (-80, 60, 190)), C.straw),
    )


def bowls(a):
    return G(
        None,
        L_(bowl(-76, 2, 1.2) + bowl(-10, 2, 1) + bowl(52, 2, 1.2), C.cloth, -1.4, 1),
        L_(cut([(92, -6, 1), (84, -26, 1), (118, -34, 1), (124, -10, 1)]), C.cloth2, -1.4, 1),
        P(limb([(-46, 1, 1.4), (-30, -2, 1.4)]), C.straw),
    )


def kitchen(a):
    """Whoever follows the bowls finds the cook's stove."""
    st = cut([(-150, 6, 1), (-142, -92, 1), (142, -94, 1), (150, 6, 1)])
    pots = cut([(-112, -94, 1), (-124, -130), (-108, -152, 1), (-38, -152, 1), (-22, -130), (-34, -94, 1)]) + cut(
        [(30, -94, 1), (24, -116, 1), (112, -118, 1), (106, -94, 1)]
    )
    return G(
        None,
        soft(a, st, 0.2),
        L_(box(84, -330, 118, -90), C.deep),
        L_(st, C.face),
        P(I_arch(-72, 0, 84, 66) + I_arch(66, 0, 84, 66), C.deep),
        P(cut([(-96, 0, 1), (-90, -24), (-72, -46, 1), (-56, -22), (-50, 0, 1)]) + cut([(46, 0, 1), (52, -20), (66, -36, 1), (80, -18), (84, 0, 1)]), C.lamp),
        L_(pots, C.body),
        P("".join(limb([(x, -160, 0.6), (x + 10, -190, 4), (x - 6, -226, 0.6)]) for x in (-90, -62)), CREAM, opacity=0.65),
        L_(limb([(-200, -250, 4), (70, -256, 4)]), C.deep),
        P("".join(limb([(x, -250, 1.4), (x, -222, 1.4)]) + dot(x, -208, r) for x, r in ((-170, 15), (-120, 19), (-20, 13), (30, 17))), C.straw),
    )


def I_arch(x, y, w, h):
    r = w / 2
    return f"M{n(x-r)} {n(y)}V{n(y-h+r*.8)}A{n(r)} {n(r*.8)} 0 0 1 {n(x+r)} {n(y-h+r*.8)}V{n(y)}Z"


def let_sign(a):
    """To let, by the hour."""
    return G(
        None,
        soft(a, box(-60, -200, 60, -110), 0.18),
        L_(limb([(0, 8, 6), (2, -216, 4)]), C.body),
        L_(cut([(-70, -204, 1), (66, -208, 1), (88, -160, 1), (66, -112, 1), (-70, -110, 1)]), CREAM),
        P(ring_d(-24, -158, 32, 27) + limb([(-24, -158, 3), (-24, -180, 2)]) + limb([(-24, -158, 3), (-8, -150, 2)]), C.deep),
        P(box(22, -176, 60, -171) + box(22, -160, 66, -155) + box(22, -144, 50, -139), C.cloth),
        P(tuft(-8, 4, 30, 4, 6), C.leaf2),
    )


def bench(a):
    """It looks at the sky where the field was."""
    return G(
        None,
        soft(a, box(-100, -96, 100, -40), 0.16),
        L_(
            limb([(-96, -88, 5), (96, -90, 5)]) + limb([(-94, -68, 4), (94, -70, 4)]) + limb([(-80, -100, 4), (-74, 4, 5)]) + limb([(80, -102, 4), (74, 4, 5)]),
            C.body,
        ),
        L_(cut([(-108, -48, 1), (108, -49, 1), (104, -36, 1), (-104, -35, 1)]), C.face),
        P(tuft(-110, 4, 26, 3, 5) + tuft(112, 4, 22, 5, 5), C.leaf2),
    )


def pillow_d(x, y, s):
    return cut(
        [
            (x - 32 * s, y - 16 * s, 1),
            (x - 12 * s, y - 20 * s),
            (x + 12 * s, y - 20 * s),
            (x + 32 * s, y - 15 * s, 1),
            (x + 27 * s, y),
            (x + 33 * s, y + 21 * s, 1),
            (x, y + 16 * s),
            (x - 33 * s, y + 22 * s, 1),
            (x - 27 * s, y),
        ]
    )


def pillow_house(a):
    """Everybody sleeps until noon. The pillows are being aired."""
    w = box(-170, -400, 170, 6)
    wn = pl = ""
    for j, y in enumerate((-352, -236, -120)):
        for i, x in enumerate((-106, 0, 106)):
            if (i, j) == (1, 2):
                continue
            wn += box(x - 30, y, x + 30, y + 56)
            pl += pillow_d(x, y + 52, 1.1)
    return G(
        None,
        soft(a, w, 0.22),
        L_(w, C.body),
        P(wn, C.deep),
        P("".join(box(-170, y, 170, y + 5) for y in (-260, -144)), C.face),
        L_(pl, CREAM, -1.6, 1.4),
        P(box(-28, -96, 28, 4), C.deep),
        P(cut([(-28, -96, 1), (28, -96, 1), (20, -50), (0, -56, 1), (-18, -46)]), C.cloth),
        roof_of(226, -394, 100),
        lamps((-52, -92, 10, 0.9), (52, -92, 10, 0.9)),
    )


def offerings(a):
    """For whoever doesn't drum."""
    return G(
        None,
        L_(cut([(-100, -52, 1), (100, -53, 1), (94, -40, 1), (-94, -39, 1)]) + legs(-80, 80, h=42, w=6), C.cloth, -1.6, 1.4),
        L_("".join(dot(x, y, 13) for x, y in ((-60, -66), (-34, -66), (-47, -88))), C.straw),
        L_(pillow_d(18, -70, 0.8), CREAM),
        L_(cut([(56, -53, 1), (52, -84), (60, -100, 1), (74, -100, 1), (82, -84), (78, -53, 1)]), C.cloth3),
        P("".join(limb([(x, -100, 1.4), (x + u, -140, 1.2)]) for x, u in ((62, -6), (67, 2), (72, 8))), C.deep),
        P("".join(dot(x, -142, 3) for x in (56, 69, 80)), C.lamp),
    )


def beat_drum(a):
    """The great drum, without its hammer."""
    return G(
        None,
        soft(a, dot(0, -190, 140), 0.22),
        L_(limb([(-176, 8, 15), (-130, -90, 12), (-150, -200, 6)]) + limb([(176, 8, 15), (130, -90, 12), (150, -200, 6)]) + box(-186, -26, 186, 6), C.deep),
        drum_face(0, -190, 140, (C.cloth, "#F1DDB0", C.body), 8),
    )


def mallet(a):
    return G(
        None, L_(limb([(0, 0, 7), (-190, -20, 5)]), C.straw), L_(cut([(-176, -50, 1), (-232, -52, 1), (-240, -20), (-232, 14, 1), (-176, 14, 1)]), C.cloth)
    )


# ---- 40 and 41: paper, cloth -------------------------------------------------------------------------------------------------
PAPER, PAPER2 = "#EFE0C0", "#CDB79A"


def hung_doll(d, y=0):
    return P(box(-1, -260, 1, y), "#8E8AA6") + P(d, PAPER2, transform="translate(3 2)") + P(d, PAPER)


def paper_self(a):
    """It has your size, and no face."""
    d = ninja_d(0, 0, 1.55)
    return hung_doll(d, -140) + P(limb([(-16, -22, 1), (14, -24, 1)]), PAPER2)


def drawn_door(a):
    """A drawing of a door, life-size."""
    return (
        L_(cut([(-66, 2, 1), (-64, -206, 1), (66, -208, 1), (64, 3, 1)]), PAPER, -1.6, 1.4)
        + f'<path d="M-46 0V-184H46V0M-40 -178V-4M0 -184V0M-30 -166H-12V-96H-30ZM12 -166H30V-96H12Z" fill="none" stroke="#4C4468" stroke-width="3.4"/>'
        + P(dot(-8, -84, 4) + dot(9, -84, 4), "#4C4468")
        + P(box(-72, -212, -52, -196) + box(52, -214, 72, -198), "#C9A07C")
    )


def measures(a):
    """A table with somebody's measurements; the scarf has been begun."""
    return G(
        None,
        soft(a, box(-150, -90, 150, -60), 0.2),
        L_(legs(-130, 130, h=66, w=6) + cut([(-160, -84, 1), (160, -86, 1), (154, -68, 1), (-154, -66, 1)]), "#5A5480"),
        P(cut([(-110, -88, 1), (20, -90, 1), (40, -70, 1), (30, -20, 1), (8, -64, 1), (-104, -62, 1)]), PAPER),
        P(ninja_d(-40, -64, 0.3, 0), "#B49C8C"),
        P("".join(limb([(-96 + i * 11, -86, 0.9), (-96 + i * 11, -78 if i % 3 else -74, 0.9)]) for i in range(11)), "#4C4468"),
        L_(spool(100, -86, 40, 46)[1], "#EADFC8") + P(spool(100, -86, 40, 46)[0], "#5A5480"),
        P(limb([(84, -100, 8), (60, -90, 9), (54, -60, 9), (64, -20, 8)]), "#FFF1D6"),
    )


def mirror(a):
    """Somebody has put a sheet over it."""
    return G(
        None,
        soft(a, box(-56, -230, 56, 0), 0.2),
        L_(limb([(-64, 8, 6), (-52, -220, 5)]) + limb([(64, 8, 6), (52, -220, 5)]) + dot(0, -226, 20), C.straw2),
        P(cut([(-58, -210, 1), (0, -236), (58, -210, 1), (66, -120), (74, -14, 1), (40, -26), (10, -8, 1), (-26, -28), (-70, -12, 1), (-64, -120)]), CREAM),
        P(
            limb([(-30, -210, 2), (-40, -110, 4), (-38, -30, 1)])
            + limb([(16, -216, 2), (22, -110, 4), (14, -24, 1)])
            + limb([(46, -200, 1), (52, -100, 3), (56, -24, 1)]),
            "#D8C9A8",
        ),
    )


def buttons(a):
    """One of these drawers has more than buttons in it."""
    dr = [(x, y) for y in (-196, -148, -100, -52) for x in (-96, -32, 32, 96)]
    return G(
        None,
        soft(a, box(-136, -214, 136, 0), 0.2),
        L_(box(-138, -216, 138, 4), C.deep),
        P("".join(box(x - 28, y, x + 28, y + 40) for x, y in dr), C.face),
        P("".join(dot(x, y + 20, 9) for x, y in dr), C.cloth2),
        P("".join(dot(x + u, y + 20 + v, 1.7) for x, y in dr for u, v in ((-3, -3), (3, -3), (-3, 3), (3, 3))), C.deep),
        L_(cut([(2, -104, 1), (62, -104, 1), (70, -86, 1), (70, -54, 1), (-6, -54, 1), (-6, -86, 1)]), C.light),
        P("".join(dot(x, y, r) for x, y, r in ((10, -108, 7), (28, -112, 9), (48, -108, 7), (80, 0, 6), (-60, 0, 5))), C.cloth),
    )


def bill(a):
    """It goes on."""
    return G(
        None,
        P(dot(0, -206, 5), C.deep),
        L_(cut([(-34, -200, 1), (34, -202, 1), (32, -60), (36, -14, 1), (60, -2), (76, 3, 1), (20, 3, 1), (-30, -6), (-36, -40)]), CREAM),
        P("".join(limb([(-24, y, 1.6), (2 + (y * 7) % 12, y - 1, 1.6)]) + box(16, y - 2, 26, y + 1) for y in range(-184, -20, 13)), C.deep),
        P(box(-26, -22, 26, -18), C.cloth),
    )


def cutting_table(a):
    return G(
        None,
        soft(a, box(-230, -90, 230, -60), 0.2),
        L_(legs(-200, 200, -60, 70, h=66, w=7) + cut([(-240, -84, 1), (240, -86, 1), (234, -66, 1), (-234, -64, 1)]), C.body),
        P(cut([(-180, -88, 1), (90, -89, 1), (110, -70), (100, -12, 1), (60, -24), (10, -10, 1), (-50, -28), (-120, -14, 1), (-190, -66)]), C.cloth),
        P("".join(limb([(x, -80, 1.4), (x + 12, -80, 1.4)]) for x in range(-160, 80, 26)), CREAM),
        f'<g transform="translate(160 -96) rotate(72) scale(.2)">{P(scissors_d(0, 0, 1, 40, 90)[0], "#DCE8DC")}{P(scissors_d(0, 0, 1, 40, 90)[1], C.cloth2)}</g>',
        L_("".join(spool(x, -86, 34, 44)[1] for x in (-216,)), C.cloth2),
    )


def pins_cushion(a):
    return G(
        None,
        soft(a, dot(0, -40, 60), 0.18),
        P("".join(limb([(x, -50, 1.6), (x * 1.5, -118 - (i % 3) * 14, 1.4)]) for i, x in enumerate((-44, -26, -8, 12, 30, 48))), C.deep),
        P("".join(dot(x * 1.5, -122 - (i % 3) * 14, 7) for i, x in enumerate((-44, -26, -8, 12, 30, 48))), C.cloth2),
        L_(cut([(-84, 4, 1), (-90, -36), (-50, -76), (0, -84), (50, -76), (90, -36), (84, 4, 1)]), C.cloth, -2, 2),
        P(
            limb([(0, -82, 2), (-8, -40, 3), (0, 4, 2)])
            + limb([(-50, -74, 1.6), (-60, -30, 3), (-50, 4, 1.6)])
            + limb([(50, -74, 1.6), (58, -30, 3), (50, 4, 1.6)]),
            mix(C.cloth, C.deep, 0.3),
        ),
    )


# ---- 42 to 45: thunder, washing, roofs -----------------------------------------------------------------------------------------
def shadow(a, who):
    """A sheet across the road, with a lamp behind it. The larger a shadow, the nearer its owner is to the lamp."""
    sheet = cut([(-150, -566, 1), (150, -566, 1), (156, -300), (148, -4, 1), (80, 4), (10, -6), (-60, 4), (-148, -4, 1), (-156, -300)])
    r = a.rad(f"lamp-{who}", [(0, "#FFF3C4"), (0.5, "#FFD98E"), (1, "#D98F78")], 0, -190, 380)
    c = a.clip(f"sheet-{who}", sheet)
    if who == "cat":
        d = (
            cut(
                [
                    (-96, 0, 1),
                    (-112, -150),
                    (-70, -290),
                    (-84, -420),
                    (-60, -520, 1),
                    (-18, -462),
                    (30, -462),
                    (74, -524, 1),
                    (92, -420),
                    (74, -300),
                    (116, -150),
                    (100, 0, 1),
                ]
            )
            + limb([(96, -20, 20), (140, -120, 16), (120, -230, 9)])
            + "".join(
                limb([(x, -250, 17), (x * 1.35, -380, 13)]) + "".join(limb([(x * 1.35 + u, -380, 5), (x * 1.45 + u * 1.6, -424, 0.6)]) for u in (-12, 0, 12))
                for x in (-78, 86)
            )
        )
    elif who == "needle":
        d = robe(0, 0, 2.3, -1, 1, None) + limb([(-16, -106, 8), (-78, -132, 6)]) + limb([(-80, -50, 1), (-80, -236, 4.4)])
    else:
        d = ninja_d(0, 0, 1.55)
    return (
        P(box(-160, -572, 160, -560), WOOD)
        + L_(sheet, r, -2, 2)
        + f'<g clip-path="{c}">'
        + P(d, "#3A2350", opacity=0.84)
        + "</g>"
        + P("".join(limb([(x, -556, 1), (x + 6, -300, 2), (x - 2, -16, 1)]) for x in (-104, -40, 52, 112)), "#B9705E", opacity=0.3)
    )


def covered_bridge(a):
    """Only here one hears how loud it was. Eight units; stand it on the ground."""
    ps = "".join(limb([(x, 8, 9), (x, -250, 8)]) for x in (-240, -80, 80, 240))
    rail = (
        limb([(-250, -70, 4), (250, -72, 4)])
        + limb([(-250, -30, 3), (250, -31, 3)])
        + "".join(limb([(x, -70, 2.4), (x, 0, 2.4)]) for x in range(-220, 230, 40))
    )
    return G(
        None,
        soft(a, cut(swept(300, -246, 90, 0.7)), 0.24),
        L_(ps, C.body, -2.2, 0),
        P(rail, C.face),
        P(box(-256, -262, 256, -246), C.body),
        roof_of(310, -250, 92, 0.7),
        lamps((-160, -236, 12, 1), (0, -236, 12, 1.1), (160, -236, 12, 1)),
    )


def bolt_rack(a):
    """Lightning, in order of appearance."""
    return G(
        None,
        soft(a, box(-130, -230, 130, -200), 0.16),
        L_(limb([(-140, 8, 6), (-130, -236, 5)]) + limb([(140, 8, 6), (130, -236, 5)]) + limb([(-150, -226, 5), (150, -230, 5)]), C.body),
        "".join(
            P(limb([(x + 8, -226, 1.6), (x + 8, -206, 1.6)]), C.deep) + L_(prop_bolt(x, -208, s), c, -1.6, 1)
            for x, s, c in ((-100, 0.62, C.lamp), (-44, 0.5, C.lamp), (6, 0.68, C.lamp2), (66, 0.54, C.lamp))
        ),
        P(cut([(92, -206, 1), (130, -207, 1), (128, -160, 1), (94, -159, 1)]), CREAM)
        + P("".join(box(99, y, 122, y + 3) for y in (-198, -188, -178, -168)), C.deep),
    )


def score(a):
    return G(
        None,
        L_(limb([(-26, 6, 3.4), (0, -40, 3)]) + limb([(26, 6, 3.4), (0, -40, 3)]) + limb([(0, -36, 3), (0, -110, 3)]), C.deep),
        L_(cut([(-58, -104, 1), (56, -112, 1), (50, -176, 1), (-50, -168, 1)]), C.body),
        P(cut([(-44, -112, 1), (0, -106, 1), (44, -118, 1), (42, -166, 1), (0, -156, 1), (-42, -160, 1)]), CREAM),
        P(
            "".join(limb([(-36, y, 1), (-6, y + 2, 1)]) + limb([(6, y + 1, 1), (38, y - 4, 1)]) for y in (-148, -139, -130, -121))
            + prop_bolt(-24, -152, 0.1)
            + prop_bolt(22, -152, 0.1),
            C.deep,
        ),
    )


def washing_line(a):
    """Between two halves of a mountain, twelve units. Hangs by its left end."""
    T = dict(DAWN, house=C.deep, disc=CREAM, cloth=C.cloth, cloth2=C.cloth2)
    return washing(0, 0, 768, 0, 56, T, 1.5, 5)


def washing_pole(a):
    """Holds an end of the line in its fork, by which it is placed. So long that its foot is always in the earth or below the clouds."""
    return L_(limb([(-9, 1520, 8), (0, 14, 4.6)]) + limb([(0, 18, 4), (-12, -9, 2.6)]) + limb([(0, 18, 4), (13, -7, 2.6)]), C.body)


def deck_chair(a):
    return G(
        None,
        L_(limb([(-86, 4, 4), (60, -112, 4)]) + limb([(40, 4, 4), (-50, -60, 4)]) + limb([(76, 4, 4), (20, -80, 3.4)]), C.body),
        P(cut([(-66, -30, 1), (-30, -26), (10, -50), (54, -112, 1), (64, -104, 1), (24, -38), (-24, -12), (-70, -20, 1)]), C.cloth2),
        P(cut([(-66, -27, 1), (-30, -22), (12, -46), (58, -109, 1), (61, -106, 1), (18, -42), (-26, -16), (-68, -23, 1)]), C.cloth),
        parasol(a, 96, -190, 84, 8),
        P(limb([(84, -180, 3), (70, 6, 3.4)]), C.deep),
    )


def lookout(a):
    """From here one sees a house with its door open."""
    tube = limb([(-70, -92, 9), (10, -112, 11), (66, -126, 14)])
    return G(
        None,
        L_(limb([(-34, 8, 4), (0, -104, 3.4)]) + limb([(40, 8, 4), (0, -104, 3.4)]) + limb([(4, 10, 4), (0, -104, 3)]), C.body),
        L_(tube, C.lamp2),
        P(limb([(56, -124, 15), (68, -127, 16)]) + limb([(-72, -91, 10), (-62, -94, 10)]), C.deep),
        L_(cut([(90, 4, 1), (86, -40, 1), (150, -44, 1), (156, 4, 1)]), C.face),
        P("".join(box(98, y, 142, y + 3) for y in (-34, -24, -14)), C.deep),
    )


def chimney(a):
    """A seat for somebody who thinks."""
    return G(
        None,
        soft(a, box(-56, -130, 56, 0), 0.2),
        L_(box(-50, -120, 50, 6), C.face),
        P("".join(box(-50 + (i % 2) * 20 + j * 40, -112 + i * 20, -16 + (i % 2) * 20 + j * 40, -97 + i * 20) for i in range(5) for j in range(2)), C.body),
        L_(box(-64, -136, 64, -116), C.deep),
        P("".join(limb([(x, -144, 1), (x + 14, -176, 7), (x - 8, -220, 9), (x + 16, -262, 1)]) for x in (-10,)), CREAM, opacity=0.5),
    )


def dormer(a):
    return G(
        None,
        soft(a, box(-80, -150, 80, 0), 0.2),
        L_(box(-70, -120, 70, 6), C.body),
        window(a, C, -44, -104, 88, 74, 2),
        L_(box(-56, -30, 56, -20), C.light, -1, 1),
        roof_of(112, -116, 66, 0.3),
    )


def gutter(a):
    """Three units of the last gutter; put several in a row."""
    return L_(cut([(0, -26, 1), (192, -26, 1), (192, -6), (186, 4, 1), (6, 4, 1), (0, -6)]), C.lamp2, 0, 2) + P(
        "".join(box(x, -26, x + 5, 4) for x in (20, 94, 168)), C.body
    )


def scenery():
    k = Kit("daylight-road")
    p = k.put
    p("ladder", 130, 560, 65, 540, ladder)
    p("presents", 400, 190, 190, 172, presents)
    p("wedding-gate", 520, 410, 258, 386, wedding_gate)
    p("village-below", 668, 720, 330, 10, village_below)
    p("snow-door", 220, 240, 110, 226, snow_door)
    p("cord", 256, 32, 0, 4, cord, joins=True)
    p("sorting-office", 720, 360, 360, 336, sorting_office)
    p("parcels", 340, 150, 190, 132, parcels, low=True)
    p("letter-door", 290, 290, 130, 232, letter_door)
    p("post-mast", 312, 620, 162, 596, post_mast)
    p("watch-post", 300, 530, 150, 506, watch_post)
    p("gallery", 208, 104, 12, 90, gallery, low=True)
    p("musicians", 440, 160, 180, 144, musicians, low=True)
    p("upturned-umbrella", 260, 280, 130, 264, upturned)
    p("umbrella-stand", 140, 180, 70, 166, umbrella_stand, low=True)
    p("fish-pond", 420, 150, 210, 134, fish_pond, low=True)
    p("counter", 330, 260, 165, 244, counter)
    p("shutter", 190, 240, 95, 226, shutter)
    p("number-sign", 160, 280, 80, 266, number_sign)
    p("weather-jars", 300, 200, 150, 186, jars)
    p("waiting-chairs", 320, 100, 8, 88, waiting, low=True)
    p("carpet", 192, 8, 0, 4, carpet, joins=True)
    p("large-chair", 470, 360, 235, 342, large_chair, low=True)
    p("breakfast-table", 560, 220, 280, 204, breakfast)
    p("bowls", 240, 60, 110, 46, bowls, low=True)
    p("kitchen", 440, 360, 220, 342, kitchen)
    p("let-sign", 200, 240, 90, 226, let_sign)
    p("bench", 260, 130, 130, 114, bench, low=True)
    p("pillow-house", 500, 540, 250, 516, pillow_house)
    p("offerings", 230, 170, 115, 154, offerings, low=True)
    p("beat-drum", 410, 360, 205, 342, beat_drum)
    p("mallet", 260, 90, 246, 60, mallet)
    for name, d, w in (
        ("paper-man", robe(0, 0, 1.8, 1, 1), 90),
        ("paper-lady", robe(0, 0, 1.7, -1, 2, (30, -60)), 130),
        ("paper-child", robe(0, 0, 1.1, 1, 0), 70),
    ):
        p(name, w, 420, w / 2, 396, lambda a, d=d: hung_doll(d, -100))
    p("paper-self", 228, 420, 138, 396, paper_self)
    p("paper-chain", 300, 330, 40, 200, lambda a: P("".join(box(x - 1, -190, x + 1, 8) for x in (0, 220)), "#8E8AA6") + P(chain_d(0, -10, 1.1, 5), PAPER))
    p("drawn-door", 170, 240, 85, 226, drawn_door)
    p("measurements", 350, 160, 175, 144, measures)
    for who in ("cat", "needle", "self"):
        p(f"shadow-{who}", 330, 590, 165, 578, lambda a: shadow(a, who))
    p("covered-mirror", 190, 270, 95, 252, mirror)
    p("button-drawers", 300, 240, 150, 226, buttons)
    p("bill", 130, 230, 46, 216, bill)
    p("cutting-table", 510, 170, 250, 154, cutting_table)
    p("pincushion", 200, 180, 100, 164, pins_cushion, low=True)
    p("covered-bridge", 680, 400, 340, 376, covered_bridge)
    p("bolt-rack", 340, 270, 170, 252, bolt_rack)
    p("score", 140, 200, 70, 186, score)
    p("washing", 790, 170, 8, 12, washing_line)
    p("washing-pole", 70, 1550, 35, 24, washing_pole)
    p("deck-chair", 300, 260, 110, 244, deck_chair)
    p("lookout", 260, 170, 90, 154, lookout, low=True)
    p("chimney", 150, 300, 75, 284, chimney)
    p("dormer", 260, 230, 130, 212, dormer)
    p("gutter", 192, 32, 0, 28, gutter, joins=True)
    k.save()


# ---- what one plays with --------------------------------------------------------------------------------------------------------
def field_piece(a, w=256, tiles=0):
    """A piece of a field that lets go: grass above, torn earth below. Four units."""
    T = DAWN
    r = random.Random(4)
    under_ = cut(
        [
            (-128, 0, 1),
            (128, 0, 1),
            (126, 40),
            (96, 52, 1),
            (70, 46),
            (44, 78),
            (20, 96, 1),
            (2, 70),
            (-30, 62, 1),
            (-50, 84),
            (-76, 56, 1),
            (-100, 58),
            (-126, 38),
        ]
    )
    up = "".join(tuft(x, 1, r.choice([15, 20, 26]), r.randint(0, 999), 5) for x in range(-112, 120, 18))
    return G(
        None,
        P(up, T["tuft"]),
        lit(under_, T["soil2"], T["stone"], -2, 2),
        P(cut([(-128, 0, 1), (128, 0, 1), (126, 18), (60, 26), (0, 20), (-64, 28), (-126, 18)]), T["soil"]),
        P(moss_d(-126, 252, 14, 5, 11), T["moss2"]),
        P(moss_d(-120, 120, 9, 8, 9) + moss_d(30, 90, 8, 9, 9), T["moss"]),
        P(box(-128, 0, 128, 3.4), T["lip"]),
    )


def roof_piece(a):
    """Tiles that let go. Four units."""
    e = cut([(-128, 0, 1), (128, 0, 1), (124, 34, 1), (-120, 34, 1)])
    return G(
        None,
        lit(e, WOOD, WOOD2, -1, 2),
        P("".join(f"M{x} 6h26v20a13 10 0 0 1 -26 0Z" for x in range(-122, 118, 30)), WOOD2),
        P("".join(f"M{x} 6h6v22q-4 -1 -6 -4Z" for x in range(-122, 118, 30)), mix(WOOD2, RIM, 0.2)),
        P(box(-128, 0, 128, 3.4), "#FFFCE6"),
    )


def eave(a):
    """The corner of a roof, to climb by. Four units."""
    d = cut([(-150, -16, 1), (-124, 0, 1), (128, 0, 1), (128, 30, 1), (-96, 30, 1), (-134, 12)])
    return G(
        None,
        lit(d, WOOD, RIM, -1.6, 2),
        P("".join(f"M{x} 7h22v16a11 9 0 0 1 -22 0Z" for x in range(-104, 116, 27)), WOOD2),
        P("".join(box(x, 30, x + 10, 44) for x in (-84, -20, 44, 104)), WOOD3),
        P(box(-124, 0, 128, 3.4), "#FFFCE6"),
        P(box(-131, 14, -129, 34), WOOD3) + P(cut([(-138, 32, 1), (-122, 32, 1), (-118, 52, 1), (-142, 52, 1)]), "#E3C777"),
    )


def cart(a):
    """The wedding's cart: eight units of deck, four wheels in the clouds, lamps and presents."""
    deck = cut([(-256, 0, 1), (256, 0, 1), (246, 30, 1), (-246, 30, 1)])
    wh = "".join(
        ring(x, 62, 44, 36, WOOD3) + P("".join(limb([(x, 62, 3), rot(40, 0, k * math.pi / 4, x, 62) + (3,)]) for k in range(8)) + dot(x, 62, 10), WOOD2)
        for x in (-176, 176)
    )
    cl = "".join(cut([(x - 32, 28, 1), (x + 32, 28, 1), (x + 24, 50), (x, 62, 1), (x - 24, 50)]) for x in range(-96, 100, 64))
    ps = limb([(-236, 4, 5), (-232, -230, 4)]) + limb([(236, 4, 5), (232, -230, 4)])
    return G(
        None,
        W_(ps),
        P(line_d(-232, -226, 232, -226, 30, 1.4), WOOD3),
        "".join(P(flags, c) for flags, c in zip(hung(-232, -226, 232, -226, 30, 4, 24), ("#E8A27C", CREAM, "#E3C777"))),
        wh,
        P(cl, "#E8A27C"),
        W_(deck),
        P(box(-252, 12, 252, 17), WOOD2),
        P(box(-256, 0, 256, 3.4), "#FFFCE6"),
    )


def scissors_trap(a):
    """Runs along a table, and back; the points look ahead."""
    bl, hd, rv = scissors_d(-12, 0, 0.22, 44, 180)
    return G(None, P(bl, RED2, transform="translate(-3 4)"), P(bl, RED), "", lit(hd, WOOD, RIM, -1.4, 1), P(rv, RIM))


def doll_trap(a):
    """It wears your scarf, and runs along its groove."""
    d = ninja_d(0, 44, 1.02, 0)
    sc = cut([(-8, -20, 1), (-34, -28), (-62, -16), (-80, -22, 1), (-70, -4), (-44, -2), (-22, -12), (-6, -10, 1)])
    return G(
        None,
        P(d, RED2, transform="translate(-3 3)"),
        P(d, "#EADBC4"),
        P(sc, RED),
        P(poly((-80, -22), (-70, -4), (-62, -14)), PALE),
        P(
            limb([(-7, -36, 1.6), (0, -30, 1.6)])
            + limb([(0, -36, 1.6), (-7, -30, 1.6)])
            + limb([(5, -36, 1.6), (12, -30, 1.6)])
            + limb([(12, -36, 1.6), (5, -30, 1.6)]),
            INK,
        ),
        P("".join(poly((x - 5, 44), (x + 5, 44), (x, 58)) for x in (-10, 0, 10)), RED),
        P(limb([(0, -4, 1), (1, 24, 1)]) + "".join(limb([(-4, y, 0.9), (5, y, 0.9)]) for y in (0, 8, 16)), RED2),
    )


def groove(a):
    return P(box(0, -3, 192, 5), WOOD3) + P(box(0, -3, 192, 0), INK) + P("".join(box(x, 1, x + 8, 3) for x in range(8, 188, 26)), RED)


def stamp(a):
    """It approves whoever stands under it. Its foot is the origin."""
    head = cut([(-54, 0, 1), (-56, -30, 1), (56, -30, 1), (54, 0, 1)])
    body = cut([(-44, -30, 1), (-40, -62), (-16, -78, 1), (16, -78, 1), (40, -62), (44, -30, 1)])
    knob = limb([(0, -74, 11), (0, -150, 9), (0, -330, 9)]) + dot(0, -120, 24)
    return G(
        None,
        W_(knob, WOOD, -2, 0),
        lit(body, WOOD2, RIM, -2, 1.4),
        lit(head, "#8E2336", RED, -2, 1.4),
        P("".join(poly((x - 8, -4), (x + 8, -4), (x, 11)) for x in (-42, -21, 0, 21, 42)), RED),
        P(crest_d(0, -54, 11), RIM),
    )


def step_drum(a):
    """Lies in the street with its skin up. It throws whoever steps on it to the roofs."""
    d = cut([(-86, -40, 1), (86, -40, 1), (98, -18), (84, 6, 1), (-84, 6, 1), (-98, -18)])
    return G(
        None,
        lit(d, "#7A3F52", RIM, -2, 1.4),
        P("".join(dot(x, -28, 3.4) + dot(x, -4, 3.4) for x in range(-72, 80, 24)), RIM),
        P(cut([(-88, -40, 1), (0, -56), (88, -40, 1), (0, -26)]), CREAM),
        P(ring_d(0, -41, 1, 0.9) + "".join(limb([(x, -37, 0.6), (x + 13, -46, 3), (x + 2, -44, 0.6)]) for x in (-20, 8)), "#C09A74"),
    )


def mended_drum(a):
    """Somebody has put a pillow case in place of its skin. It holds nobody."""
    return G(
        None,
        step_drum(a),
        P(cut([(-70, -40, 1), (-30, -50), (30, -51), (72, -41, 1), (30, -30), (-28, -29)]), "#F0B4B8"),
        P("".join(limb([(x, -32, 2), (x + 8, -48, 2)]) for x in range(-44, 50, 22)), "#FFF6DC"),
        P("".join(poly((x, -42), (x + 4, -48), (x + 6, -41)) for x in (-72, 66)), "#6C5386"),
    )


def pin(a, k=0):
    """One unit of pins with round heads below and points above."""
    return "".join(
        P(limb([(x, 0, 2.6), (x + u, -h, 1.2)]), "#B9C4D6")
        + P(poly((x + u - 3, -h + 12), (x + u + 1, -h - 12), (x + u + 4, -h + 12)), RED)
        + P(dot(x, -4, 6.4), c)
        for x, h, u, c in (
            ((8, 50, 2, RED2), (24, 62, -3, "#C0405A"), (41, 46, 3, RED2), (56, 58, 0, "#C0405A")),
            ((10, 58, -2, "#C0405A"), (27, 44, 3, RED2), (44, 64, -2, "#C0405A"), (57, 48, 2, RED2)),
        )[k]
    )


def paper_floor(a):
    return (
        P(box(0, 2, 192, 14), PAPER2)
        + P(cut([(-4, 0, 1), (196, 0, 1), (192, 12), (150, 16, 1), (100, 12), (50, 17, 1), (0, 12)]), PAPER)
        + P("".join(limb([(x, 7, 1), (x + 12, 7, 1)]) for x in range(10, 180, 24)), "#8E7A92")
        + P(box(-4, 0, 196, 3.4), "#FFFCE6")
    )


def drawn_blind(a):
    """A drawing of a door. A dash goes through it."""
    return (
        W_(limb([(-30, -206, 4), (30, -208, 4)]))
        + P(cut([(-27, -204, 1), (27, -205, 1), (25, -100), (28, 3, 1), (-26, 4, 1), (-24, -100)]), PAPER)
        + '<path d="M-18 -4V-176H18V-4M0 -176V-4" fill="none" stroke="#4C4468" stroke-width="3"/>'
        + P(dot(-5, -84, 3) + dot(6, -84, 3), "#4C4468")
    )


def moon_blind(a):
    """A paper moon as high as a door. A dash goes through it."""
    return (
        P(box(-1, -214, 1, -180), CREAM)
        + P(disc(0, -92, 92), PAPER2, transform="translate(-4 3)")
        + P(disc(0, -92, 92), "#FFF3CC")
        + P("".join(disc(x, y, r) for x, y, r in ((-34, -120, 17), (28, -74, 22), (-20, -46, 10), (38, -130, 8))), "#EFDDAE")
        + P(limb([(-30, -92, 1), (-16, -86, 3), (-4, -92, 1)]) + limb([(12, -92, 1), (26, -86, 3), (38, -92, 1)]), "#B79C7C")
    )


def drawn_window(a, cracked=0):
    """A window, drawn on the wall. It opens."""
    return (
        P(cut([(-50, 2, 1), (-52, -198, 1), (52, -200, 1), (50, 3, 1)]), PAPER)
        + '<path d="M-34 -60V-160H34V-60ZM0 -160V-60M-34 -110H34" fill="none" stroke="#4C4468" stroke-width="4"/>'
        + P(dot(16, -136, 8), "#E8A27C")
        + (
            P(
                cut(
                    [
                        (-50, -120, 1),
                        (-10, -104, 1),
                        (-24, -84, 1),
                        (20, -70, 1),
                        (6, -50, 1),
                        (50, -30, 1),
                        (16, -44, 1),
                        (24, -62, 1),
                        (-18, -76, 1),
                        (-6, -98, 1),
                    ]
                ),
                INK,
            )
            if cracked
            else ""
        )
    )


def drawer_wall(a, cracked=0):
    """A cabinet whose drawer has tomorrow's date."""
    dr = [(x, y) for y in (-190, -142, -94, -46) for x in (-27, 27)]
    return (
        W_(box(-58, -204, 58, 4), WOOD)
        + P("".join(box(x - 23, y, x + 23, y + 38) for x, y in dr), WOOD2)
        + P("".join(box(x - 12, y + 8, x + 12, y + 16) for x, y in dr), CREAM)
        + P("".join(dot(x, y + 27, 3.4) for x, y in dr), RIM)
        + P(box(2, -94, 52, -54), "#2FA98C")
        + P(box(14, -88, 40, -76), "#FFFFFF")
        + P(dot(27, -64, 4), RIM)
        + (
            P(
                cut(
                    [
                        (-58, -150, 1),
                        (-10, -120, 1),
                        (-26, -100, 1),
                        (30, -70, 1),
                        (10, -50, 1),
                        (58, -20, 1),
                        (20, -44, 1),
                        (36, -64, 1),
                        (-16, -94, 1),
                        (-2, -116, 1),
                    ]
                ),
                INK,
            )
            if cracked
            else ""
        )
    )


def sheet(a):
    """Somebody's bed sheet, on the line. Hangs by its pegs."""
    d = cut([(-56, 0, 1), (0, 3), (56, -1, 1), (52, 80), (58, 168, 1), (22, 176), (-14, 168), (-58, 178, 1), (-53, 90)])
    return (
        P(d, PAPER2, transform="translate(5 3)")
        + P(d, PAPER)
        + P("".join(limb([(x, 6, 1), (x + u, 90, 2.4), (x - u, 164, 1)]) for x, u in ((-28, 3), (6, -3), (32, 2))), "#E3D3B8")
        + P(box(-57, 150, 57, 156), "#D98C7E")
        + W_("".join(box(x - 3, -12, x + 3, 10) for x in (-44, 0, 44)))
    )


def doll_box(a):
    return (
        W_(box(-46, -60, 46, 4), WOOD2)
        + P(box(-46, -34, 46, -28), RED2)
        + P(crest_d(0, -12, 9), RIM)
        + W_(cut([(-50, -60, 1), (-64, -110, 1), (-56, -114, 1), (-40, -60, 1)]), WOOD)
    )


def paper_soldier(a, folded=0):
    if folded:
        return P(cut([(-44, 4, 1), (-30, -20, 1), (4, -8, 1), (30, -24, 1), (50, 4, 1)]), PAPER) + P(
            cut([(-30, -20, 1), (4, -8, 1), (0, 4, 1), (-20, 4, 1)]), PAPER2
        )
    d = robe(0, 0, 1.9, -1, 1)
    return (
        P(d, PAPER2, transform="translate(4 0)")
        + P(d, PAPER)
        + P(limb([(-40, 4, 3), (-30, -190, 3)]) + poly((-36, -188), (-28, -222), (-22, -188)), PAPER2)
        + P(limb([(-10, -112, 1.6), (-4, -112, 1.6)]) + limb([(6, -112, 1.6), (12, -112, 1.6)]), "#4C4468")
        + P(cut([(-30, 4, 1), (30, 4, 1), (24, -6, 1), (-24, -6, 1)]), PAPER2)
    )


def table(a):
    """As good as a roof."""
    return (
        W_(legs(-100, 100, h=84, w=7) + limb([(-100, -30, 4), (100, -32, 4)]), WOOD)
        + W_(cut([(-132, -96, 1), (132, -96, 1), (126, -76, 1), (-126, -76, 1)]), WOOD2)
        + P(box(-132, -96, 132, -92.6), "#FFFCE6")
    )


def quiet_cloud(a):
    """It has never come in at all. Somebody has laid a board on it."""
    d = storm(0, 34, 48)
    return (
        P(d, "#2E1F4F", opacity=0.2, transform="translate(-7 8)")
        + lit(d, "#8FA4B4", "#FFFFFF", -2, 2.4)
        + P(limb([(-28, 26, 2), (-18, 32, 2.6), (-8, 26, 2)]) + limb([(12, 26, 2), (22, 32, 2.6), (32, 26, 2)]), INK)
        + W_(box(-96, 0, 96, 13), WOOD2)
        + P(box(-96, 0, 96, 3.4), "#FFFCE6")
    )


def slit(a):
    """Where the light comes out of the ground."""
    return (
        P(cut([(-40, 4, 1), (-34, -7, 1), (34, -7, 1), (40, 4, 1)]), "#35666A")
        + P(box(-20, -7, 20, -3), "#FFF3E4")
        + P(cut([(-30, -7, 1), (-20, -13, 1), (-20, -3, 1)]) + cut([(30, -7, 1), (20, -13, 1), (20, -3, 1)]), RED)
    )


def post_kite(a):
    """A letter that carries whoever holds on to it."""
    s_, fl, se = envelope(0, 0, 170, -8)
    return (
        P(limb([(0, 30, 2), (-6, 62, 2)]) + limb([(-26, 64, 3.4), (16, 62, 3.4)]), WOOD)
        + P("".join(limb([(x, 40, 1.4), (x - 30, 62, 2), (x - 22, 86, 1)]) for x in (-70,)), "#E8A27C")
        + lit(s_, CREAM, RIM, -2.4, 2)
        + P(fl, "#E8C793")
        + P(se, "#C0405A")
    )


def parcel(a):
    """Too heavy for the kites, and as high as a man. Its middle is the origin."""
    b = box(-66, -70, 66, 70)
    return (
        lit(b, "#B98A5A", RIM, -2, 1.4)
        + P(box(-66, 40, 66, 70), "#A07448")
        + P(box(-7, -70, 7, 70) + box(-66, -8, 66, 4), "#7A3F52")
        + P(cut([(0, -70, 1), (-30, -92), (-36, -76, 1)]) + cut([(0, -70, 1), (30, -94), (37, -77, 1)]), "#7A3F52")
        + P(box(18, -56, 54, -22), CREAM)
        + P(box(44, -53, 51, -45) + box(22, -40, 42, -37) + box(22, -32, 46, -29), "#7A3F52")
    )


def umbrella(a):
    """Stands open in the field, upside down, and rises with whoever steps in. Its brim is the origin's height."""
    bowl_ = cut([(-92, 0, 1), (92, 0, 1), (74, 44), (34, 74), (0, 82, 1), (-34, 74), (-74, 44)])
    return (
        P(limb([(0, 60, 4), (0, -58, 4)]) + limb([(0, -56, 4), (12, -70, 4), (22, -58, 4)]), WOOD)
        + lit(bowl_, WOOD2, RIM, -2, 1.4)
        + P("".join(cut([(x, 3, 1), (x + 30, 3, 1), (x * 0.5 + 15, 66, 1)]) for x in (-76, -15, 46)), WOOD)
        + P(box(-92, 0, 92, 4), "#FFFCE6")
    )


def hut_front(a):
    """The farmer's hut: its front, which fades while somebody is inside."""
    w = box(-176, -186, 176, 4)
    return (
        P(w, WOOD)
        + P("".join(box(x, -186, x + 3, 4) for x in range(-150, 170, 38)), WOOD3)
        + P(box(-60, -140, 60, -60), "#F6D692")
        + P("".join(box(x, -140, x + 3, -60) for x in (-30, 0, 28)) + box(-60, -102, 60, -99), WOOD)
        + W_(limb([(-180, 4, 7), (-178, -190, 6)]) + limb([(180, 4, 7), (178, -190, 6)]))
    )


def hut_back(a):
    return (
        P(box(-176, -186, 176, 0), "#2A2038")
        + P("".join(box(x, -186, x + 2.4, 0) for x in range(-150, 170, 50)), "#3A2C4A")
        + P(box(-120, -120, -40, -114) + box(40, -90, 130, -84), WOOD2)
        + P(bowl(-100, -120, 0.8) + bowl(-66, -120, 0.8), "#E8A27C")
        + P("".join(limb([(x, -8, 0.6), (x - 2, -30, 2), (x - 3, -52, 0.6)]) for x in (-80, -20, 30, 96)), "#FFFBE0", opacity=0.8)
        + f'<g transform="translate(90 -30) scale(1 -1)">{parasol(a, 0, 0, 44, 8, ("#E8A27C", CREAM))}</g>'
    )


def hut_roof(a):
    d = cut(
        [
            (-228, -176, 1),
            (-170, -210),
            (-110, -276),
            (-106, -300, 1),
            (0, -292),
            (106, -302, 1),
            (110, -276),
            (170, -210),
            (230, -178, 1),
            (206, -152, 1),
            (150, -168),
            (100, -150, 1),
            (40, -166),
            (-20, -150, 1),
            (-80, -168),
            (-140, -150, 1),
            (-200, -152, 1),
        ]
    )
    return lit(d, "#A98A55", RIM, -2.6, 2.2) + P(
        "".join(limb([(x * 0.5, -288, 0.6), (x * 0.76, -230, 2), (x, -170, 0.7)]) for x in (-180, -120, -60, 0, 56, 116, 176)), "#E3C777"
    )


def things():
    k = Kit("daylight")
    p = k.put
    p("field", 284, 150, 146, 30, field_piece)
    p("tiles", 276, 60, 138, 8, roof_piece)
    p("eave", 310, 90, 160, 24, eave)
    p("cart", 540, 370, 270, 250, cart)
    p("slit", 88, 24, 44, 16, slit)
    p("post-kite", 230, 190, 116, 88, post_kite)
    p("scissors", 200, 120, 92, 60, scissors_trap)
    p("doll", 130, 130, 86, 64, doll_trap)
    p("groove", 192, 10, 0, 4, groove, joins=True)
    p("stamp", 136, 360, 70, 338, stamp)
    p("pins", 64, 84, 0, 78, pin)
    p("pins-2", 64, 84, 0, 78, pin, 1)
    p("drum", 220, 76, 110, 62, step_drum)
    p("drum-mended", 220, 76, 110, 62, mended_drum)
    p("paper-floor", 212, 40, 10, 8, paper_floor)
    p("sheet", 140, 210, 68, 18, sheet)
    p("drawn-blind", 84, 232, 42, 216, drawn_blind)
    p("paper-moon", 196, 232, 98, 216, moon_blind)
    for name, fn in (("drawn-window", drawn_window), ("drawer", drawer_wall)):
        p(name, 124, 222, 62, 212, fn)
        p(name + "-cracked", 124, 222, 62, 212, fn, 1)
    p("doll-box", 140, 130, 74, 118, doll_box)
    p("paper-soldier", 150, 240, 80, 228, paper_soldier)
    p("paper-soldier-folded", 120, 40, 56, 30, paper_soldier, 1)
    p("table", 280, 116, 140, 100, table)
    p("quiet-cloud", 242, 120, 126, 42, quiet_cloud)
    p("parcel", 144, 176, 72, 100, parcel)
    p("umbrella", 196, 170, 98, 80, umbrella)
    p("hut", 380, 210, 190, 196, hut_front)
    p("hut-back", 380, 210, 190, 196, hut_back)
    p("hut-roof", 480, 180, 240, 310, hut_roof)
    k.save()


if __name__ == "__main__":
    scenery()
    things()
