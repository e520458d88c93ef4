"""What stands, lies and hangs by the road through the ember gorge, by stage: pieces for art/gorge-road. Draw it again with python3 gorge_road.py; frame.py --road gorge-road shows it."""
from burnt import *
from gorge import face, king, ghost, put_d, loop_d, loopbox, under_

CREAM, INK_, ASH_ = "#E8C9B0", "#1C1634", "#5C4458"
LAKE = "#161029"
D = lambda *p: cut(list(p))


def near_(*kids):
    return G(None, *kids)


def part(d, fill, dx=-2.2, dy=1.4):
    return lit_(d, fill, dx, dy)


def planks(w, h, k, gap=2, x=0):
    return "".join(box(x - w / 2 + w * i / k + gap / 2, -h, x - w / 2 + w * (i + 1) / k - gap / 2, 1) for i in range(k))


def feet(*xs, h=40, w=4):
    return "".join(limb([(x, 2, w * 1.2), (x, -h, w)]) for x in xs)


# ---- 46 ----
def fallen_gate(a):
    """Half a gate, on its side: a post to sit on, and a piece of the roof."""
    post_ = D((-190, 2, 1), (-196, -44, 1), (120, -50, 1), (140, -34, 1), (118, -24, 1), (144, -6, 1), (126, 2, 1))
    roof_ = D((-150, -46, 1), (-176, -150, 1), (-150, -140), (-112, -80), (-60, -48, 1))
    beam = D((40, -48, 1), (60, -128, 1), (82, -124, 1), (74, -96, 1), (92, -90, 1), (66, -46, 1))
    return near_(
        soft(a, post_),
        part(roof_, C.deep),
        part(beam, C.face),
        part(post_, C.body),
        P(box(-150, -46, -138, 0) + box(-20, -48, -8, 0) + box(80, -48, 90, 0), C.deep),
        scorch(138, -20, 0.5, 1),
    )


def soot(a):
    """How far the mouth reaches, drawn on the ground in soot: dark where it begins, with a last lick at the end."""
    return near_(
        P(D((0, 1.5, 1), (0, -16, 1), (40, -12), (90, -13), (140, -8), (180, -8), (231, 1.5, 1)), CHAR),
        P("".join(D((x, 1.5, 1), (x + 8, -h, 1), (x + 22, 1.5, 1)) for x, h in ((14, 26), (52, 20), (96, 22), (138, 15), (176, 13), (204, 9))), CHAR),
        P("".join(disc(x, y, r) for x, y, r in ((30, -7, 2.4), (76, -5, 2), (120, -6, 2.4), (168, -4, 1.8))), C.fire2),
    )


def bucket(a):
    b = D((-28, -44, 1), (28, -44, 1), (22, 1.5, 1), (-22, 1.5, 1))
    return near_(
        P(loop_d(0, -46, 30, 26), C.iron),
        part(b, C.face),
        P(D((-28, -44, 1), (-14, -56), (6, -60), (28, -44, 1)), "#D9A878"),
        P(box(-27, -36, 27, -32) + box(-24, -14, 24, -10), C.deep),
        P(D((-8, -26, 1), (0, -32), (8, -26, 1), (5, -18), (-5, -18)), "#D9A878"),
    )


def half_boat_(a):
    hull = D((-190, -150, 1), (-170, -70), (-90, -16), (40, -2, 1), (60, -24, 1), (44, -44, 1), (70, -66, 1), (52, -88, 1), (-60, -92), (-140, -118))
    ribs = "".join(limb([(x, -90 - (x < -80) * 16, 3), (x - 4, -24, 3)]) for x in (-110, -60, -10, 30))
    return near_(
        soft(a, hull),
        part(limb([(-70, -88, 5), (-96, -270, 3.4)]), C.deep),
        P(D((-92, -262, 1), (-10, -226), (10, -150, 1), (-30, -160, 1), (-46, -140), (-82, -150, 1)), C.cloth),
        part(hull, C.body),
        P(ribs, C.deep),
        P(limb([(-178, -112, 3), (-100, -76, 3), (54, -64, 3)]), C.face),
    )


def fallen_moon(a):
    """A moon that has done its evening, sunk into the ash."""
    r = 190
    m = f"M{-r} 4A{r} {r} 0 1 1 {r} 4Z".replace("0 1 1", "0 0 1")
    top = f"M-190 -20A190 190 0 1 1 190 -20L176 4H-176Z"
    return near_(
        soft(a, top),
        P(top, "#FFE7C2"),
        P(top, "#DDB49C", transform="translate(-3 3)"),
        P(disc(-70, -150, 34) + disc(60, -90, 44) + disc(-90, -50, 20), "#CB9C8A"),
        P(D((40, -206, 1), (70, -150, 1), (46, -130, 1), (84, -96, 1), (90, -110, 1), (64, -134, 1), (90, -152, 1), (62, -206, 1)), C.deep),
        scorch(-150, -140, 0.8, 1),
        part(D((-220, 2, 1), (-160, -24), (-60, -16), (60, -26), (170, -18), (226, 2, 1)), ASH_),
    )


def paper_wood(a):
    out = []
    for x, h, r, c in ((-110, 300, 62, C.body), (100, 270, 58, C.body), (0, 380, 78, C.face)):
        out += [
            part(limb([(x, 4, 8), (x + 4, -h + r, 6)]), C.deep),
            part(
                D(
                    (x - r, -h + r * 0.7, 1),
                    (x - r * 1.06, -h),
                    (x - r * 0.5, -h - r * 0.8),
                    (x + r * 0.5, -h - r * 0.8),
                    (x + r * 1.08, -h),
                    (x + r, -h + r * 0.7, 1),
                    (x + r * 0.3, -h + r * 1.02),
                    (x - r * 0.4, -h + r * 0.98),
                ),
                c,
            ),
            P(D((x + r * 0.1, -h - r * 0.7), (x + r * 0.86, -h - r * 0.1), (x + r * 0.8, -h + r * 0.6, 1), (x + r * 0.4, -h + r * 0.2)), C.light, opacity=0.35),
        ]
    return near_(*out)


# ---- 47 ----
def bowl_(x, y, s):
    return D((x - 17 * s, y - 22 * s, 1), (x + 17 * s, y - 22 * s, 1), (x + 13 * s, y - 7 * s), (x + 7 * s, y, 1), (x - 7 * s, y, 1), (x - 13 * s, y - 7 * s))


GLAZE = "#6F9A8C"


def cups(a):
    """Nine cups on a board, each for somebody. One has a crack."""
    return near_(
        part(box(-150, -16, 150, -8), C.face),
        part(feet(-130, 130, h=10), C.deep),
        *[part(bowl_(-132 + i * 33, -16, 0.92), GLAZE if i % 3 else "#A87868", -1.4, 1) for i in range(9)],
        P(limb([(30, -36, 1.4), (35, -28, 1.4), (31, -22, 1)]), C.deep),
    )


def cup_pile(a, k, seed):
    r = random.Random(seed)
    return near_(*[part(bowl_(r.uniform(-5, 5), -i * 23, 2.1), (GLAZE, "#A87868", "#8C6A78")[r.choice([0, 0, 1, 2])], -2, 1.4) for i in range(k - 1, -1, -1)])


def clay_wall(a, nailed=False):
    """Leans over the road. It falls to the right, four units long."""
    w = D((-34, 2, 1), (-30, -120), (-38, -236, 1), (-8, -246, 1), (2, -238, 1), (34, -244, 1), (40, -130), (34, 2, 1))
    br = "".join(box(x, y, x + 26, y + 3) for i, y in enumerate(range(-224, -6, 20)) for x in ((-30, 4) if i % 2 else (-14, 12)))
    boards_ = (
        ""
        if not nailed
        else part(limb([(-60, -60, 8), (64, -96, 8)]), C.deep)
        + part(limb([(-58, -176, 8), (62, -142, 8)]), C.deep)
        + P("".join(disc(x, y, 3.4) for x, y in ((-46, -64), (-14, -74), (24, -85), (52, -92), (-44, -172), (-10, -162), (26, -152), (50, -146))), C.rim)
    )
    return near_(
        under_(a, w),
        part(w, "#A4645A"),
        P(br, "#7C4450", opacity=0.8),
        P(D((8, -243, 1), (2, -190, 1), (12, -160, 1), (4, -120, 1), (10, -118, 1), (18, -162, 1), (9, -192, 1), (16, -243, 1)), "#5A2F42")
        if not nailed
        else "",
        boards_,
    )


def clay_head(a):
    """A stamping head that looks up to its flat hat, on which there is room for somebody."""
    h = D((-56, -2, 1), (-63, -56), (-54, -104, 1), (54, -106, 1), (63, -56), (56, -2, 1))
    eye = lambda x: P(disc(x, -72, 13), CREAM) + P(disc(x + 2, -79, 5.4), CHAR)
    return near_(
        P("".join(poly((x - 10, -5), (x + 10, -5), (x, 16)) for x in (-44, -22, 0, 22, 44)), "#E8433A"),
        part(h, "#A4645A"),
        eye(-25),
        eye(25),
        P(box(-34, -36, 34, -22), "#5A2F42"),
        P("".join(box(x, -36, x + 10, -29) for x in (-30, -16, -2, 12)), CREAM),
        part(box(-92, -121, 92, -106), GLAZE),
        P(box(-40, -106, 40, -101), "#5A2F42"),
    )


def pots(a):
    """Three units of the drying loft: pots in the order in which they cracked."""
    r = random.Random(4)
    out = [part(box(-4, -174, 196, -168) + box(-4, -92, 196, -86) + box(-4, -8, 196, 0), C.deep, -1, 1)]
    for y, xs in ((-174, (24, 68, 120, 166)), (-92, (30, 80, 126, 168)), (-8, (26, 74, 120, 168))):
        for x in xs:
            w, h = r.choice([15, 18, 20]), r.choice([34, 42, 50])
            out += [
                part(
                    D(
                        (x - w * 0.6, y, 1),
                        (x - w, y - h * 0.5),
                        (x - w * 0.6, y - h * 0.9),
                        (x - w * 0.7, y - h, 1),
                        (x + w * 0.7, y - h, 1),
                        (x + w * 0.6, y - h * 0.9),
                        (x + w, y - h * 0.5),
                        (x + w * 0.6, y, 1),
                    ),
                    r.choice(["#8E5A5C", "#A4685C", "#7A5468"]),
                    -1.4,
                    1,
                ),
                P(limb([(x + 3, y - h, 1), (x - 2, y - h * 0.7, 1.2), (x + 5, y - h * 0.46, 1)]), C.deep),
            ]
    return near_(*out)


def leeks(a):
    """Somebody has planted leeks in the first one."""
    pot = D((-26, 1.5, 1), (-38, -24), (-30, -52, 1), (30, -52, 1), (38, -24), (26, 1.5, 1))
    return near_(
        part(
            "".join(leaf(x, -50, L, 9, an, 4) for x, L, an in ((-16, 60, -110), (-10, 74, -84), (0, 66, -96), (8, 78, -72), (16, 58, -58), (-20, 46, -134))),
            "#4F9A86",
            -1.4,
            1,
        ),
        part(pot, "#A4685C"),
        P(limb([(6, -52, 1.4), (0, -36, 1.6), (9, -20, 1.2)]), C.deep),
    )


def coal(a):
    return near_(
        part(D((-130, 1.5, 1), (-96, -34), (-50, -60), (0, -82, 1), (44, -58), (100, -36), (134, 1.5, 1)), "#2E2138"),
        *[
            part(poly((x - s, y), (x - s * 0.5, y - s), (x + s * 0.6, y - s * 0.8), (x + s, y)), c, -1, 1)
            for x, y, s, c in (
                (-60, -20, 17, "#3E2E48"),
                (-10, -44, 18, "#4A3654"),
                (40, -22, 20, "#3E2E48"),
                (86, -8, 14, "#4A3654"),
                (-96, -4, 13, "#3E2E48"),
                (8, -8, 15, "#4A3654"),
            )
        ],
    )


def first_kiln(a):
    """The first of all kilns, as high as a child, and a child's cup in it."""
    k_ = D((-110, 2, 1), (-112, -50), (-84, -112), (-30, -140), (-24, -176, 1), (22, -178, 1), (28, -140), (82, -112), (110, -50), (108, 2, 1))
    mouth = "M-40 2V-44A40 42 0 0 1 40 -44V2Z"
    return near_(
        soft(a, k_),
        part(k_, "#8E5558"),
        P(limb([(-100, -60, 2), (0, -48, 2.4), (100, -60, 2)]) + limb([(-70, -116, 2), (0, -106, 2), (70, -116, 2)]), C.deep),
        P(mouth, CHAR),
        part(box(-30, -12, 30, 0), C.iron),
        part(bowl_(0, -12, 1), GLAZE),
    )


# ---- 48 ----
def stool(a):
    """The painter's stool, a pot, and a brush that has dried."""
    return near_(
        part(feet(-30, 30, h=52), C.deep),
        part(box(-42, -62, 42, -50), C.face),
        part(D((-14, -62, 1), (-18, -92, 1), (18, -92, 1), (14, -62, 1)), C.iron),
        part(limb([(4, -90, 2.6), (24, -146, 2)]), CREAM),
        P(D((20, -140, 1), (26, -166), (34, -142, 1)), C.deep),
        P(box(-18, -86, 18, -80), "#6FA0B8"),
    )


def wood_tree(a):
    """A tree out of one board, which leans, and falls."""
    t = D((-16, 2, 1), (-13, -120, 1), (13, -120, 1), (17, 2, 1))
    c = D((-56, -104, 1), (-66, -166), (-40, -196), (-44, -232), (0, -246), (42, -230), (40, -196), (66, -160), (56, -104, 1), (20, -96), (-20, -96))
    return near_(
        under_(a, c + t),
        part(t, "#5A3A52"),
        part(c, "#5F7C86"),
        P(
            "".join(D((x - 12, y, 1), (x, y - 9), (x + 12, y, 1), (x, y - 3)) for x, y in ((-28, -150), (12, -200), (26, -140), (-12, -118), (-20, -196))),
            "#47606E",
        ),
        scorch(50, -110, 0.4, -1),
    )


# ---- 49 ----
def digit(k, x, y, s):
    """Strokes that read as numbers from afar."""
    q = lambda *p: limb([(x + u * s, y + v * s, 1.6 * s) for u, v in p])
    shapes = {
        1: q((0, -9), (0, 9)),
        2: q((-5, -7), (4, -8), (5, -2), (-5, 9), (6, 9)),
        3: q((-5, -8), (5, -7), (0, -1), (5, 5), (-5, 9)),
        4: q((3, 9), (3, -9), (-6, 3), (7, 3)),
        5: q((5, -9), (-4, -9), (-4, -1), (5, 2), (-5, 9)),
        6: q((4, -9), (-5, 2), (0, 9), (5, 4), (-4, 2)),
        7: q((-5, -9), (5, -9), (-2, 9)),
        8: q((0, -1), (-4, -6), (4, -6), (-5, 6), (5, 6), (0, -1)),
        0: q((0, -9), (-5, 0), (0, 9), (5, 0), (0, -9)),
    }
    return shapes[k]


def scene_order(a):
    """The order of the scenes. Eight and ten have been moved closer together; a nail is left over."""
    b = box(-170, -250, 170, -96)
    cells = [(x, y) for y in (-216, -130) for x in range(-135, 140, 54)]
    out = []
    nums = [1, 2, 3, 4, 5, 6, 7, 8, 10, 11]
    xs = [-135, -81, -27, 27, 81, 135]
    spots = [(xs[i], -212) for i in range(6)] + [(-135, -136), (-76, -132), (-30, -138), (81, -134)]
    for k_, (x, y) in zip(nums, spots):
        out += [
            part(box(x - 21, y - 24, x + 21, y + 24), CREAM, -1.4, 1),
            P(digit(k_, x, y, 1.3) if k_ < 10 else digit(1, x - 8, y, 1.1) + digit(k_ - 10, x + 6, y, 1.1), C.deep),
        ]
    return near_(
        soft(a, b),
        part(feet(-140, 140, h=250, w=5), C.deep),
        part(b, C.cloth),
        *out,
        P(disc(27, -152, 3) + disc(135, -152, 3), C.deep),
        P(D((16, -146, 1), (24, -130), (34, -146, 1)), "#6A3C5C"),
    )


def footlights(a):
    """Three units of the stage's edge: shells with a wick each."""
    return near_(
        part(box(0, -8, 192, 1.5), C.body, -1, 1),
        *[
            part(D((x - 26, -6, 1), (x - 24, -26), (x, -38), (x + 24, -26), (x + 26, -6, 1)), "#B98078", -1.6, 1)
            + P("".join(limb([(x, -8, 1), (x + q, -31 + abs(q) * 0.3, 1)]) for q in (-15, -5, 6, 16)), C.cloth)
            for x in (32, 96, 160)
        ],
    )


def rest_of_text(a):
    """What is left of the text: two words, and ash."""
    pg = D((-80, -40, 1), (-84, -190, 1), (70, -196, 1), (78, -130), (50, -118, 1), (62, -92), (20, -84, 1), (10, -50), (-30, -62, 1), (-50, -34))
    line = lambda x, y, w: limb([(x, y, 2), (x + w, y, 2)])
    return near_(
        part(feet(-60, 50, h=60, w=4) + box(-90, -40, 84, -32), C.deep),
        P(pg, C.fire2, transform="translate(3 3)"),
        P(pg, CHAR, transform="translate(2 2)"),
        P(D((-78, -56, 1), (-80, -186, 1), (64, -192, 1), (70, -136), (42, -126, 1), (50, -100), (12, -94, 1), (0, -64), (-32, -76, 1), (-52, -50)), CREAM),
        P(
            line(-60, -168, 26)
            + line(-26, -168, 34)
            + line(-60, -148, 12)
            + limb([(-38, -154, 2), (-32, -158, 2), (-28, -150, 2), (-34, -144, 2)])
            + disc(-34, -137, 2.4),
            C.deep,
        ),
    )


def burnt_one(a):
    """The one whose scene was cut: singed, with one arm, and glad to be on."""
    b = D((-30, 0, 1), (-24, -60), (-16, -84, 1), (16, -84, 1), (26, -60), (34, 0, 1))
    return near_(
        part(b, C.cloth),
        P(D((-30, 0, 1), (-18, -14), (-8, -4, 1), (4, -18), (16, -5, 1), (24, -15), (34, 0, 1)), CHAR),
        part(limb([(14, -74, 6), (44, -104, 5), (50, -128, 4)]), C.cloth),
        part(disc(0, -104, 21), CREAM),
        P(D((-22, -106, 1), (-18, -130), (4, -134), (24, -112, 1), (4, -118)), C.deep)
        + P(disc(-7, -103, 2.6) + disc(8, -103, 2.6) + limb([(-6, -94, 1.4), (1, -91, 1.6), (8, -94, 1.2)]), C.deep),
    )


# ---- 50 ----
def looks(a, mood, to):
    """A mask that looks somewhere: its eyes are as large as a fist. to: -1 left, 1 right, 0 asleep"""
    h, holes, _, brows, nose = face(mood)
    s = 0.62
    eyes = "".join(put_d([(-32, 0, 1), (0, -24), (32, 0, 1), (0, 20)], f * 48, -44, 1) for f in (-1, 1))
    pupils = "".join(disc(f * 48 + to * 13, -45, 11) for f in (-1, 1))
    shut = "".join(limb([(f * 48 - 30, -46, 2), (f * 48, -36, 4), (f * 48 + 30, -46, 2)]) for f in (-1, 1))
    mouth_ = holes.split("M")[-1]
    return near_(
        P(box(-1.6, -190, 1.6, -178 * s - 60), C.deep),
        f'<g transform="translate(0 -110) scale({s})">'
        + soft(a, h)
        + part(h, "#B39A8C", -4, 3)
        + P(nose, "#C9B09C")
        + P(brows, C.deep)
        + (P(eyes, "#FFF1D6") + P(pupils, C.deep) if to else P(shut, C.deep))
        + P("M" + mouth_, C.deep)
        + P(disc(-70, 40, 17) + disc(70, 40, 17), "#A8685E", opacity=0.6)
        + "</g>",
    )


def mask_post(a):
    h, holes, *_ = face(1)
    return near_(
        part(limb([(0, 4, 7), (2, -150, 5)]), C.deep),
        part(box(-24, -8, 24, 1), C.body),
        f'<g transform="translate(0 -176) scale(.34)">{part(h, "#B39A8C", -6, 4)}{P(holes, C.deep)}</g>',
    )


def mirror(a):
    """It shows everything but you. It is painted on boards."""
    fr = D((-104, 2, 1), (-104, -196), (-70, -252), (0, -274), (70, -252), (104, -196), (104, 2, 1))
    gl = D((-84, -20, 1), (-84, -192), (-56, -236), (0, -254), (56, -236), (84, -192), (84, -20, 1))
    return near_(
        soft(a, fr),
        part(fr, C.face),
        P(gl, "#7FA5A4"),
        f'<g clip-path="{a.clip("glass", gl)}">'
        + P(box(-84, -78, 84, -20), "#5C8086")
        + P(box(-84, -80, 84, -77), "#B9D2C4")
        + P(box(-60, -170, -12, -78) + box(20, -200, 60, -78), "#688E90")
        + P(disc(-36, -140, 12) + disc(40, -160, 12) + disc(40, -120, 12), "#9CBDB2")
        + P(poly((-90, -30), (20, -270), (50, -270), (-60, -30)), "#FFFFFF", opacity=0.16)
        + "</g>",
        P("".join(box(-84, y, 84, y + 1.6) for y in (-196, -138, -58)), C.deep, opacity=0.4),
    )


def small_faces(a):
    """The faces for children, on a string."""
    out = [
        P(limb([(-150, -150, 2), (-70, -128, 2), (0, -122, 2), (70, -128, 2), (150, -150, 2)]), C.deep),
        part(limb([(-152, 4, 5), (-150, -158, 4)]) + limb([(152, 4, 5), (150, -158, 4)]), C.deep),
    ]
    for i, (x, y) in enumerate(((-110, -136), (-56, -124), (0, -120), (56, -124), (110, -136))):
        h, holes, *_ = face((1, 1, -1, 1, 0)[i])
        out.append(
            f'<g transform="translate({x} {y+26}) scale(.17)">{part(h, ("#C08A74", "#8FB0A0", "#B39A8C", "#C9A87C", "#9C7C98")[i], -8, 6)}{P(holes, C.deep)}</g>'
        )
    return near_(*out)


def chest(a):
    """A chest as high as a wall; some drawers have been left open."""
    b = box(-140, -330, 140, 2)
    out = []
    for r_ in range(6):
        for c in range(3):
            x, y = -130 + c * 88, -320 + r_ * 53
            o = (r_ * 3 + c) % 7 == 2
            out += [part(box(x, y, x + 84, y + 46), C.light if o else C.face, -3 if o else -1.4, 3 if o else 1), P(box(x + 30, y + 20, x + 54, y + 26), C.deep)]
    return near_(soft(a, b), part(b, C.body), *out)


def drawer(a):
    """A drawer that comes out of the wall, three units long: one can stand on it."""
    return near_(
        P(box(-96, 0, 96, 34), C.deep),
        part(box(-96, 0, 96, 30), C.face),
        P(box(-96, -3, 96, 2), "#FFE3B4"),
        part(box(70, 4, 96, 34), C.body),
        P(disc(83, 18, 5), C.rim),
        P("".join(box(x, 8, x + 2, 28) for x in (-60, -20, 20)), C.deep),
    )


# ---- 51, 52 ----
def run_fence(a):
    """Three units of a fence, for a dog who runs behind it."""
    return near_(
        part(
            "".join(
                D((x, 2, 1), (x, -78 - h, 1), (x + 11, -90 - h, 1), (x + 22, -78 - h, 1), (x + 22, 2, 1)) for x, h in ((3, 0), (51, 6), (99, -4), (147, 3))
            ),
            C.face,
            -1.6,
            1,
        ),
        part(box(0, -64, 192, -56) + box(0, -22, 192, -14), C.body, -1, 1),
    )


def flap(a):
    """A door as high as a dog, in a fence as high as a man."""
    f = "".join(D((x, 2, 1), (x, -136, 1), (x + 14, -150, 1), (x + 28, -136, 1), (x + 28, 2, 1)) for x in range(-92, 90, 31))
    fl = "M-40 2V-50A40 40 0 0 1 40 -50V2Z"
    return near_(
        soft(a, f),
        part(f, C.face),
        part(box(-96, -120, 96, -110), C.body),
        P(fl, C.deep),
        part("M-34 2V-48A34 34 0 0 1 34 -48V2Z", C.cloth),
        P(disc(0, -40, 5) + "".join(disc(x, -52, 3.4) for x in (-9, 0, 9)), C.deep),
    )


def bone(x, y, L, t, an):
    c = [rot(u, v, math.radians(an), x, y) for u, v in ((0, 0), (L, 0), (-3, -t * 1.2), (-3, t * 1.2), (L + 3, -t * 1.2), (L + 3, t * 1.2))]
    return limb([(*c[0], t), (*c[1], t)]) + "".join(disc(*q, t * 1.35) for q in c[2:])


def bones(a):
    return near_(
        *[
            part(bone(*q), "#D9BCA8", -1.2, 1)
            for q in ((-80, -10, 60, 5, 4), (-10, -9, 70, 5, -3), (-56, -26, 70, 5, -14), (-30, -30, 66, 5, 20), (-16, -52, 46, 5, -6))
        ]
    )


def trough(a):
    return near_(
        part(D((-110, -40, 1), (110, -44, 1), (92, -8, 1), (-94, -6, 1)), C.face),
        part(feet(-76, 74, h=10, w=7), C.deep),
        P(D((-104, -40, 1), (104, -43, 1), (96, -34), (-96, -31)), "#8A6A78"),
        P(bone(-40, -44, 50, 5, -16), "#D9BCA8"),
    )


def stick(a):
    """As long as a man, and well chewed."""
    return near_(
        part(limb([(-80, -6, 6), (-20, -9, 7), (40, -7, 6), (84, -12, 5)]) + limb([(20, -10, 4), (38, -26, 3)]), "#A87868", -1.4, 1),
        P("".join(D((x, -13, 1), (x + 4, -6), (x + 9, -12, 1)) for x in (-70, -56, -36, 6, 54, 68)), CREAM),
    )


def kennel_gate(a):
    """Come in, three times, in three hands."""
    p = limb([(-140, 4, 12), (-132, -280, 10)]) + limb([(140, 4, 12), (134, -280, 10)])
    beam = D((-186, -270, 1), (-170, -304, 1), (0, -318), (170, -304, 1), (186, -270, 1))
    words = (
        lambda x, y, s, f: limb([(x, y, s), (x + 13, y - f * 4, s), (x + 24, y + f * 2, s)])
        + limb([(x + 34, y, s), (x + 46, y + f * 3, s)])
        + limb([(x + 56, y - f, s), (x + 70, y + f * 2, s)])
    )
    sign = (
        lambda x, y, t, c, s, f: f'<g transform="translate({x} {y}) rotate({t})">'
        + part(box(-50, -22, 50, 20), c, -1.6, 1)
        + P(words(-35, 0, s, f), C.deep)
        + "</g>"
    )
    return near_(
        soft(a, p + beam),
        part(p, C.body),
        part(beam, C.deep),
        P("".join(box(x, -272, x + 1.6, -212) for x in (-98, -40, 0, 46, 92)), C.iron),
        sign(-72, -206, -5, CREAM, 2.4, 1),
        sign(24, -226, 3, "#D9A878", 3.4, 3),
        sign(80, -176, 9, "#C9A0A0", 1.8, -4),
        part("".join(D((x - 16, -300, 1), (x - 20, -340, 1), (x, -320), (x + 20, -340, 1), (x + 16, -300, 1)) for x in (-70, 0, 70)), C.body),
    )


# ---- 53, 55 ----
def dock(a):
    """Whoever stands in it has missed an exit."""
    b = box(-110, -100, 110, -88) + box(-112, -10, 112, 1)
    bars_ = "".join(
        D(
            (x - 6, -88, 1),
            (x + 6, -88, 1),
            (x + 4, -60),
            (x + 8, -44),
            (x + 4, -26),
            (x + 6, -10, 1),
            (x - 6, -10, 1),
            (x - 4, -26),
            (x - 8, -44),
            (x - 4, -60),
        )
        for x in range(-84, 100, 28)
    )
    return near_(part(bars_, C.face, -1.4, 1), part(b + box(-116, -112, -100, 1) + box(100, -112, 116, 1), C.body))


def file_tower(a):
    """Files up to the roof. It leans, and falls to the right."""
    r = random.Random(3)
    out = []
    y = 2
    while y > -232:
        h = r.choice([12, 16, 20])
        w = r.uniform(28, 38)
        x = r.uniform(-5, 5)
        out += [
            part(box(x - w, y - h, x + w, y - 1.4), r.choice(["#8A7A98", "#A08C98", "#6F6488", "#B9A49C"]), -1.6, 1),
            P(box(x - w + 10, y - h + 3, x - w + 22, y - 4), C.deep, opacity=0.5),
        ]
        y -= h
    return near_(under_(a, box(-36, -234, 36, 0)), *out)


def acquittals(a):
    """All of them ready to be signed."""
    r = random.Random(8)
    return near_(
        *[
            part(f"M{n(x-w)} {n(y)}l{n(r.uniform(-3,3))} -7h{n(2*w)}l{n(r.uniform(-3,3))} 7z", CREAM if i % 3 else "#C9A89C", -1, 1)
            for i, (x, y, w) in enumerate(
                [(-60 + r.uniform(-6, 6), -8 * j, 30) for j in range(9)]
                + [(8 + r.uniform(-5, 5), -8 * j, 32) for j in range(14)]
                + [(74 + r.uniform(-7, 7), -8 * j, 28) for j in range(6)]
            )
        ],
        P(disc(8, -117, 7), "#A4645A"),
    )


def law_books(a):
    """Three units of books in their case; in each, all names are crossed out. The hero fights before them, so they are as pale as the wall, and one like the next."""
    r = random.Random(12)
    out = [P(box(0, -368, 192, 0), "#8C7C92"), P(box(0, -368, 7, 0) + box(185, -368, 192, 0) + box(0, -368, 192, -363), "#7C6A84")]
    out += [part(box(-4, -286, 196, -280) + box(-4, -194, 196, -188) + box(-4, -100, 196, -94) + box(-4, -6, 196, 1), "#7C6A84", -1, 1)]
    for y in (-286, -194, -100, -6):
        x = 8
        while x < 174:
            w, h = r.choice([14, 18, 24]), r.uniform(54, 80)
            if x + w > 186:
                break
            out += [
                part(box(x, y - h, x + w - 1.6, y), r.choice(["#A08C9E", "#A8929C", "#988498", "#AE989E"]), -1, 1),
                P(box(x + 3, y - h + 12, x + w - 5, y - h + 15) + limb([(x + 3, y - h + 26, 1), (x + w - 5, y - h + 22, 1)]), C.deep, opacity=0.22),
            ]
            x += w
    return near_(*out)


def open_book(a):
    """The last one lies open, and has one name left."""
    desk = D((-60, -110, 1), (64, -128, 1), (70, -116, 1), (-54, -98, 1))
    L = D((-56, -112, 1), (-30, -126), (4, -120, 1), (4, -126), (34, -138), (60, -130, 1), (62, -138, 1), (34, -148), (2, -132), (-30, -138), (-60, -122, 1))
    return near_(
        part(limb([(0, -4, 7), (2, -112, 6)]) + box(-36, -8, 36, 1), C.deep),
        part(desk, C.face),
        part(L, CREAM, -1, 1),
        P("".join(limb([(x, y, 1.2), (x + 20, y - 3, 1.2)]) for x, y in ((-48, -124), (-46, -119), (-20, -127), (12, -134))), "#A87C80"),
        P(limb([(34, -142, 1.8), (54, -139, 1.8)]), C.deep),
    )


def waiting_bench(a):
    """Somebody has waited here very long. He has carved a small boat."""
    return near_(
        part(feet(-110, 112, h=40, w=6), C.deep),
        part(box(-140, -50, 140, -38), C.face),
        part(box(-136, -112, 136, -84) + box(-126, -90, -116, -40) + box(116, -90, 126, -40), C.body),
        P(D((20, -100, 1), (58, -100, 1), (50, -90), (28, -90)) + box(38, -109, 40, -100) + D((40, -109, 1), (52, -102, 1), (40, -102, 1)), C.light),
        P("".join(disc(x, -51, 2.4) for x in (16, 24, 34, 52, 60)), CREAM),
    )


# ---- 55 ----
def verdict(a):
    """A sheet on a nail, wide enough for a sentence. What it says is written on the map."""
    sheet = D((-134, -196, 1), (134, -198, 1), (130, -60), (132, -2, 1), (-130, -1, 1), (-132, -90))
    return near_(
        soft(a, sheet),
        P(limb([(-112, -198, 2), (0, -236, 2), (112, -198, 2)]), C.deep),
        P(disc(0, -237, 5), C.deep),
        part(sheet, CREAM),
        part(box(-146, -206, 146, -194) + box(-142, -8, 142, 4), C.deep),
        P(box(96, -44, 118, -22), "#C0504C"),
    )


# ---- 54 ----
def boathouse(a):
    w = planks(260, 190, 9)
    roof_ = swept(176, -176, 110, 0.4)
    return near_(
        soft(a, cut(roof_)),
        part(feet(-120, 0, 120, h=40, w=8), C.deep),
        part(w, C.face),
        P("M-60 1V-96A60 50 0 0 1 60 -96V1Z", C.deep),
        part(D((-50, -20, 1), (-36, -4), (36, -4), (54, -24, 1), (40, -18), (-36, -16)), C.light),
        part(cut(roof_), C.deep),
        P(tiles_d(176, -176, 110, 0.4), C.face),
    )


def brush_tree(a):
    """The only tree of the island, drawn with a broad brush; in places it was dry."""
    t = (
        limb([(0, 6, 30), (-16, -90, 19), (10, -190, 15), (-6, -280, 8)])
        + limb([(-4, -150, 13), (-70, -220, 9), (-150, -240, 3)])
        + limb([(6, -210, 11), (80, -276, 8), (160, -280, 2)])
    )
    c = "".join(
        limb([(x, y, h * 0.2), (x + w * 0.3, y - h * 0.3, h), (x + w * 0.7, y - h * 0.1, h * 0.8), (x + w, y + h * 0.3, 0.7)])
        for x, y, w, h in ((-230, -236, 190, 24), (-130, -310, 250, 32), (40, -290, 200, 26), (-60, -366, 180, 24))
    )
    dry = "".join(
        limb([(x, y, 0.5), (x + w * 0.5, y + 3, 2), (x + w, y + 9, 0.5)])
        for x, y, w in ((-120, -250, 80), (0, -326, 110), (130, -300, 90), (30, -380, 80), (-60, -312, 60))
    ) + limb([(4, -20, 1), (-6, -90, 2.4), (12, -170, 1)])
    return near_(P(t + c, INK_), P(dry, "#D8C8B0", opacity=0.8))


def basin(a):
    return near_(
        part(feet(-24, 26, h=56, w=4), C.deep),
        part(D((-52, -80, 1), (52, -80, 1), (34, -52), (-34, -52)), CREAM),
        P(D((-46, -80, 1), (46, -80, 1), (40, -74), (-40, -74)), INK_),
        part(box(56, -66, 86, -56), C.face),
        part(D((60, -66, 1), (62, -78), (80, -78), (82, -66, 1)), "#B9CDB4"),
        P(D((-20, -68, 1), (-17, -50), (-14, -34, 1), (-10, -50), (-8, -68, 1)), INK_),
    )


def first_word(a):
    """In the rock stands the first word that anybody wrote: one stroke, and where it ends there is a place for something round."""
    rock_ = D((-150, 4, 1), (-140, -120), (-90, -214, 1), (10, -236), (96, -190, 1), (140, -90), (152, 4, 1))
    return near_(
        soft(a, rock_),
        part(rock_, "#54506E"),
        P(D((10, -236, 1), (96, -190, 1), (140, -90), (152, 4, 1), (70, 4, 1), (60, -110)), "#7A7590", opacity=0.45),
        P(limb([(-70, -150, 3), (-20, -164, 12), (40, -150, 9), (10, -108, 7), (-36, -76, 10), (30, -64, 5), (62, -76, 1)]), "#E9DABA"),
        P(loop_d(88, -60, 14, 11), "#E9DABA", opacity=0.6),
    )


def ferry(a):
    """A boat out of one stroke: it can be stood on."""
    h = D((-118, -12, 1), (-96, 0, 1), (96, 0, 1), (124, -18, 1), (104, 22), (60, 34), (-60, 34), (-98, 20))
    return near_(
        part(h, C.body),
        P(box(-96, -3, 96, 2), "#FFE3B4"),
        P(limb([(-98, 14, 2), (0, 20, 3), (104, 10, 2)]), C.face),
        part(limb([(104, -12, 4), (112, -70, 3), (92, -84, 2)]), C.deep),
        lamp(a, C, 90, -82, 0.6),
    )


def ink_body(a):
    return P(box(0, 0, 64, 64), LAKE, opacity=0.7)  # one finds a swimmer in it


def ink_top(a):
    """The surface of ink: flat, with a thin light."""
    wave = lambda y: [(0, y), (34, y - 4), (80, y + 2), (128, y - 3), (192, y)]
    return near_(
        P(cut([(0, 36, 1), (0, 0, 1)] + wave(0)[1:-1] + [(192, 0, 1), (192, 36, 1)]), LAKE, opacity=0.7),
        P(cut([(0, 0, 1)] + wave(0)[1:-1] + [(192, 0, 1), (192, 4, 1)] + [(x, y + 4) for x, y in wave(0)[1:-1]][::-1] + [(0, 4, 1)]), "#9A92B4"),
        P(limb([(30, 16, 0.5), (60, 16, 1.6), (92, 16, 0.5)]) + limb([(120, 24, 0.5), (146, 24, 1.3), (170, 24, 0.5)]), "#6A6488"),
    )


# ---- 56 ----
def shaft_(a):
    """Light through a gap of the stage; it hangs from its upper edge."""
    g = a.lin("shaft", [(0, "#FFE2A0", 0.62), (0.6, "#FFE2A0", 0.2), (1, "#FFE2A0", 0)], 0, 600)
    return near_(P(poly((-110, 0), (110, 0), (30, 600), (-250, 600)), g), P(box(-112, -3, 112, 3), "#FFE9B8"))


def hat(a):
    return near_(
        part(D((-46, 1.5, 1), (-40, -7), (40, -7), (46, 1.5, 1)), "#A87C5E"),
        part(D((-26, -6, 1), (-22, -32), (0, -42), (22, -32), (26, -6, 1)), "#BE9068"),
        P(box(-25, -13, 25, -7), "#7E3F52"),
    )


def thunder(a):
    """Thunder is a sheet of tin. Whoever stands behind it is very quiet."""
    fr = loopbox(-112, -300, 112, -4, 10)
    s_ = D((-84, -280, 1), (84, -280, 1), (76, -220), (90, -160), (74, -100), (86, -36, 1), (-80, -36, 1), (-90, -100), (-74, -160), (-88, -220))
    return near_(
        soft(a, s_),
        part(fr, C.deep),
        part(s_, "#77748C"),
        P("".join(limb([(-76, y, 2), (-20, y + 9, 4), (40, y - 5, 4), (78, y + 4, 1)]) for y in (-236, -180, -120, -66)), "#9C9AB0", opacity=0.7),
        P("".join(box(x, -292, x + 3, -278) for x in (-60, 0, 60)), C.rim),
    )


def swords(a):
    """The box for broken swords."""
    return near_(
        *[
            part(limb([(x, -40, 5), (x + q, -40 - L, 3.4)]), "#9C94AC", -1, 1)
            + P(limb([(x + q * 0.5 - 9, -40 - L * 0.5, 2.6), (x + q * 0.5 + 9, -42 - L * 0.5, 2.6)]), C.rim)
            for x, q, L in ((-40, -16, 70), (-16, 6, 92), (10, -4, 60), (34, 18, 84))
        ],
        part(box(-66, -56, 66, 1), C.face),
        P(box(-66, -40, 66, -36) + box(-66, -18, 66, -14), C.deep),
        P(limb([(-30, -28, 2), (28, -26, 2)]), C.light),
    )


def cast(a, who, s, col):
    d, holes = who(0, -300 * s if who is not ghost else -280 * s, s)
    return near_(soft(a, d), part(d, col, -3, 2), P(holes, C.deep))


def runner(a):
    """A puppet with a scarf, on a board: it runs as you do, and never stops to look."""
    b = box(-56, -6, 56, 6)
    leg = limb([(-4, -56, 8), (18, -34, 6), (8, -6, 5)]) + limb([(-6, -56, 8), (-30, -40, 6), (-46, -22, 4)])
    torso = D((-16, -54, 1), (-14, -96, 1), (14, -100, 1), (14, -54, 1))
    sc = D((-8, -104, 1), (-56, -116), (-100, -100, 1), (-62, -98), (-70, -84, 1), (-34, -92), (4, -92, 1))
    return near_(
        part(b, C.face),
        P(disc(-40, 8, 7) + disc(40, 8, 7), C.deep),
        part(leg, "#3A2C54"),
        part(torso, "#463763"),
        part(limb([(8, -90, 5), (30, -76, 4), (40, -90, 3)]), "#463763"),
        part(disc(4, -118, 17), "#463763"),
        P(box(2, -124, 20, -116), CREAM),
        part(sc, "#E3CDBB", -1.6, 1),
        P(disc(4, -118, 2.6) + disc(0, -76, 2.6) + box(-1, -220, 1, -134), C.rim),
    )


def soles(a):
    """Somebody walks on the stage above: one sees him through the gaps."""
    return near_(
        P(
            D((-44, 0, 1), (-42, -14), (-24, -16), (-12, -8), (-6, 0, 1)) + D((8, 0, 1), (12, -22, 1), (28, -26), (46, -10), (48, -2, 1)),
            "#1B1636",
            opacity=0.75,
        ),
        P(box(-50, 0, 52, 5), "#1B1636", opacity=0.5),
    )


# ---- 57 ----
def strings(*xs, y=-20, top=-420):
    return P("".join(box(x - 1.2, top, x + 1.2, y) for x in xs), "#E8D0C0", opacity=0.6)


def hung_cloud(a):
    """Only to look at: round and dull where the one that can be stood on is flat and bright."""
    d = D(
        (-118, 20), (-100, 2), (-74, 0), (-52, -24), (-14, -38), (24, -28), (44, -6), (78, -12), (106, 4), (118, 22), (92, 34), (40, 38), (-40, 40), (-92, 34)
    )
    return near_(strings(-80, 84, y=2, top=-60), part(d, "#A48CA8"), P(limb([(-60, 20, 2), (-10, 12, 3), (40, 20, 1)]), "#947C9C"))


def cloud_deck(a):
    d = D((-118, 4, 1), (-112, 0, 1), (112, 0, 1), (120, 6), (104, 26), (60, 24, 1), (56, 40), (-40, 42), (-52, 26, 1), (-96, 26), (-118, 12))
    return near_(
        strings(-80, 84, y=2, top=-60), part(d, "#C4AEBC"), P(box(-112, -3, 112, 2), "#FFF1DC"), P(limb([(-60, 14, 2), (0, 17, 3), (40, 13, 1)]), "#A890AC")
    )


def hung_moon(a):
    return near_(
        strings(-60, 64, y=-250, top=-330),
        P(disc(0, -150, 146), "#FFE9C6"),
        P(disc(0, -150, 146), "#E2BFA8", transform="translate(-3 3)"),
        P(disc(-50, -200, 28) + disc(46, -110, 38) + disc(-60, -90, 18), "#D2A898"),
        P(box(-6, -300, 6, -284), C.deep),
    )


def hung_rain(a):
    r = random.Random(2)
    return near_(
        part(box(-90, -420, 90, -410), C.deep),
        *[
            P(box(x - 0.8, -410, x + 0.8, -40 - q), "#E8D0C0", opacity=0.5)
            + P("".join(D((x, y - 13, 1), (x + 5, y), (x, y + 8), (x - 5, y)) for y in range(-380 + q, -50 - q, 58)), "#A9C4D2")
            for x in range(-80, 90, 23)
            for q in [r.randint(0, 50)]
        ],
    )


def net(a):
    """Six units of a net, soft in the middle."""
    sag = lambda x: 40 * (1 - (x / 192) ** 2)
    line = lambda o: limb([(x, sag(x) + o * (1 - (x / 192) ** 2 * 0.7), 1.8) for x in range(-192, 193, 48)])
    mesh = "".join(
        limb([(x, sag(x), 1.2), (x + 30, sag(min(192, x + 30)) + 26 * (1 - (x / 192) ** 2 * 0.7), 1.2)])
        + limb([(x + 30, sag(min(192, x + 30)), 1.2), (x, sag(x) + 26 * (1 - (x / 192) ** 2 * 0.7), 1.2)])
        for x in range(-186, 180, 24)
    )
    return near_(P(mesh + line(26), "#C4A08C"), P(line(0), "#FFE3C4"), part(disc(-192, 0, 8) + disc(192, 0, 8), C.iron))


def low_star(a):
    return near_(
        P(box(-0.8, -900, 0.8, -30), "#E8D0C0", opacity=0.6), P(star(0, 0, 40), "#FFE9C6"), P(star(0, 0, 40), "#F4CF9C", transform="translate(-2 2) scale(.9)")
    )


# ---- 58, 59, 60 ----
def bed(a):
    return near_(
        part(box(-120, -90, -108, 1) + box(112, -60, 122, 1), C.deep),
        part(box(-112, -38, 116, -26), C.face),
        part(D((-110, -38, 1), (-104, -58), (-60, -60), (0, -54), (112, -48, 1), (112, -30, 1), (-110, -30, 1)), C.cloth),
        part(D((-106, -44, 1), (-102, -66), (-60, -66), (-56, -46, 1)), CREAM),
    )


def table(a):
    return near_(part(feet(-54, 54, h=68, w=5), C.deep), part(box(-72, -78, 72, -68), C.face), part(bowl_(14, -78, 0.8), CREAM))


def wicks(a):
    """Three units of a rail on a post, and on each of its nails a burnt wick. It is thinner than what one can stand on."""
    r = random.Random(6)
    return near_(
        part(box(92, -108, 100, 0) + box(82, -6, 110, 0), C.face, -1, 1),
        part(box(-4, -112, 196, -103), C.face, -1, 1),
        *[
            P(box(x, -104, x + 3, -94), C.rim)
            + P(limb([(x + 1.5, -96, 2), (x + r.uniform(-5, 6), -82, 1.8), (x + r.uniform(-3, 5), -72, 1)]), CHAR if r.random() < 0.8 else CREAM)
            for x in range(9, 190, 19)
        ],
    )


def clean_lamp(a):
    """A lamp in the window, unlit, with a clean glass."""
    fr = loopbox(-76, -220, 76, -70, 9)
    return near_(
        part(feet(-60, 60, h=74, w=5), C.deep),
        P(box(-67, -211, 67, -79), "#FFD8A8", opacity=0.3),
        part(fr + box(-4, -220, 4, -150), C.body),
        part(box(-92, -72, 92, -60), C.face),
        P(D((-13, -78, 1), (-21, -100), (-15, -124), (-9, -138, 1), (9, -138, 1), (15, -124), (21, -100), (13, -78, 1)), "#CFE2D8", opacity=0.75),
        part(box(-15, -80, 15, -72) + box(-9, -143, 9, -137), C.iron),
        P(limb([(8, -128, 1), (13, -106, 2), (9, -90, 1)]), "#FFFFFF"),
    )


def ladder(a, h=384):
    return near_(
        part(limb([(-24, 3, 5), (-18, -h, 4.4)]) + limb([(26, 3, 5), (20, -h, 4.4)]), C.body, -1.6, 1),
        part("".join(box(-22 + y * 0.012, -y - 3, 23 - y * 0.012, -y + 3) for y in range(24, h, 32)), C.face, -1, 1),
    )


def lamp_ladder(a):
    """A lamp-post that is out, and the ladder that he leant on it every evening."""
    return near_(
        part(limb([(0, 3, 9), (2, -330, 6)]) + limb([(2, -300, 5), (-34, -318, 4), (-64, -308, 3)]) + box(-22, -12, 22, 1), C.deep),
        P(limb([(-60, -306, 1.4), (-60, -288, 1.4)]), C.iron),
        part(lamp_d(-60, -288, 1.15), "#6E6680"),
        part(limb([(56, 3, 5), (6, -262, 4.4)]) + limb([(96, 3, 5), (40, -266, 4.4)]), C.face, -1.4, 1),
        part("".join(limb([(56 - 50 * u, -262 * u, 3), (96 - 56 * u, -266 * u, 3)]) for u in (0.1, 0.22, 0.34, 0.46, 0.58, 0.7, 0.82, 0.94)), C.face, -1, 1),
    )


def long_wall(a):
    """Three units of a wall: whoever sits behind it leans on it."""
    r = random.Random(5)
    st = "".join(box(x + (6 if i % 2 else 0), y, x + 30, y + 14) for i, y in enumerate((-50, -34, -18)) for x in range(2, 180, 38))
    return near_(part(box(-4, -56, 196, 2), "#574B66", -1, 1), P(st, "#6A5D78"), part(box(-4, -68, 196, -56), "#83758C", -1, 1))


def fish_lantern(a):
    """An unlit lantern with a fish on it; it hangs from its upper edge."""
    return near_(
        P(box(-1.2, 0, 1.2, 30), C.iron),
        part(D((-26, 30, 1), (26, 30, 1), (40, 58), (40, 92), (26, 118, 1), (-26, 118, 1), (-40, 92), (-40, 58)), "#9C8C98"),
        P(D((-24, 74), (-4, 60), (16, 70), (28, 60, 1), (26, 88, 1), (16, 78), (-4, 88)), "#5A4A68") + P(disc(-12, 72, 2.4), CREAM),
        part(box(-20, 24, 20, 32) + box(-20, 116, 20, 123), C.deep),
        P("".join(limb([(x, 123, 1.4), (x - 2, 146, 1)]) for x in (-6, 0, 6)), C.cloth),
    )


def lamp_unlit(a):
    """A bowl of oil on a foot, and a wick."""
    return near_(
        part(D((-16, -20, 1), (16, -20, 1), (10, -8), (4, -4), (12, 1.5, 1), (-12, 1.5, 1), (-4, -4), (-10, -8)), C.iron),
        P(limb([(0, -20, 2), (2, -28, 1.4)]), CREAM),
    )


def lamp_hill(a):
    """The hill that one comes from, with its road, and a house on top. Its lights are lit by the game."""
    hill = D((-440, 3, 1), (-360, -52), (-250, -120), (-170, -220), (-96, -300), (-20, -344), (60, -340), (130, -280), (210, -180), (310, -84), (440, 3, 1))
    house_ = D((-34, -340, 1), (-34, -386, 1), (-54, -382, 1), (-14, -414), (10, -424), (36, -414), (74, -382, 1), (54, -386, 1), (54, -340, 1))
    way = [
        (-330, -40),
        (-200, -58),
        (-8, -78),
        (110, -98),
        (190, -122),
        (150, -148),
        (50, -168),
        (-110, -190),
        (-166, -222),
        (-120, -250),
        (-26, -268),
        (50, -290),
        (70, -318),
        (20, -342),
    ]
    return near_(
        part(house_, "#1B2148"),
        P(hill, a.lin("hill", [(0, "#4C5684"), (1, "#333A66")], -340, 0)),
        P(limb([(x, y, 7 - i * 0.36) for i, (x, y) in enumerate(way)]), "#7C88AC", opacity=0.35),
        P(box(-4, -392, 18, -370), "#FFE7AE"),
    )


def open_door(a):
    """A door that stands open, and the light from it on the road."""
    g = a.lin("inside", [(0, "#FFE7B4"), (1, "#F6BE78")], -230, 0)
    return near_(
        P(poly((-52, -230), (-160, 1.5), (190, 1.5), (52, -230)), a.lin("lie", [(0, "#FFD48C", 0), (1, "#FFD48C", 0.42)], -140, 0)),
        P(box(-52, -230, 52, 1), g),
        part(loopbox(-64, -242, 64, 3, 12), C.body),
        part(poly((52, -230), (104, -246), (104, 12), (52, 1)), C.face),
        P(disc(94, -112, 4.4), C.rim),
        part(box(-74, -6, 74, 1.5), C.deep, -1, 1),
    )


def hook_window(a):
    """The house as he has seen it: a window, and behind it a hook with nothing on it."""
    w = planks(230, 250, 7)
    return near_(
        soft(a, w),
        part(limb([(90, -200, 5), (150, 3, 6)]), C.deep),
        part(w, NIGHT),
        P(box(-56, -186, 56, -76), "#F3C48A"),
        P(box(-1.4, -186, 1.4, -146) + limb([(0, -148, 2.6), (10, -138, 3), (4, -124, 3), (-8, -128, 2)]), C.deep),
        part(loopbox(-64, -194, 64, -68, 8), "#83608A"),
        part(box(-78, -70, 78, -60), "#83608A"),
        part(box(-126, -262, 126, -248), C.deep),
    )


def painted_door(a):
    w = planks(120, 190, 4)
    return near_(
        part(w, NIGHT),
        P(loopbox(-44, -160, 44, -6, 5) + disc(28, -80, 5), "#A78FB4"),
        P(box(-30, -146, -4, -96) + box(6, -146, 30, -96), "#83608A"),
        part(limb([(40, -140, 4), (84, 3, 5)]), C.deep),
        P(limb([(-42, -4, 3), (-20, -2, 6), (0, -5, 4), (20, -1, 2)]), "#A78FB4"),
    )


def as_day(a):
    """At the end of the street it is as bright as day."""
    return near_(
        f'<ellipse cx="0" cy="-230" rx="300" ry="330" fill="{a.rad("day", [(0, "#FFF6DC", .95), (.4, "#FFE9BC", .5), (1, "#FFE2A8", 0)], 0, -230, 320)}"/>'
    )


LOW = dict(low=True)
PIECES = [
    ("fallen-gate", 376, 170, 200, 156, fallen_gate, {}),
    ("soot", 239, 32, 8, 30, soot, LOW),
    ("sand-bucket", 72, 88, 36, 80, bucket, LOW),
    ("half-boat", 290, 290, 200, 278, half_boat_, {}),
    ("fallen-moon", 460, 250, 230, 236, fallen_moon, {}),
    ("paper-wood", 390, 480, 190, 466, paper_wood, {}),
    ("cups", 310, 50, 155, 42, cups, LOW),
    ("cup-pile-1", 90, 342, 45, 332, lambda a: cup_pile(a, 13, 2), {}),
    ("cup-pile-2", 90, 204, 45, 194, lambda a: cup_pile(a, 7, 5), {}),
    ("clay-wall", 110, 262, 54, 252, clay_wall, {}),
    ("clay-head", 196, 150, 98, 126, clay_head, {}),
    ("clay-wall-nailed", 140, 262, 68, 252, lambda a: clay_wall(a, True), {}),
    ("pots", 192, 230, 0, 226, pots, dict(joins=True)),
    ("leeks", 130, 140, 64, 134, leeks, LOW),
    ("coal", 270, 92, 134, 86, coal, LOW),
    ("first-kiln", 242, 192, 126, 182, first_kiln, {}),
    ("stool", 96, 176, 46, 170, stool, {}),
    ("wood-tree", 150, 262, 74, 252, wood_tree, {}),
    ("scene-order", 350, 264, 176, 256, scene_order, {}),
    ("footlights", 192, 42, 0, 40, footlights, dict(low=True, joins=True)),
    ("rest-of-text", 190, 208, 96, 200, rest_of_text, {}),
    ("burnt-one", 110, 148, 40, 140, burnt_one, {}),
    *[
        (f"mask-{k}", 198, 274, 103, 262, lambda a, m=m, t=t: looks(a, m, t), {})
        for k, m, t in (("looks-left", 1, -1), ("looks-right", -1, 1), ("asleep", 1, 0), ("wild", 0, -1))
    ],
    ("mask-post", 84, 246, 42, 240, mask_post, {}),
    ("mirror", 230, 288, 118, 278, mirror, {}),
    ("small-faces", 320, 170, 160, 162, small_faces, {}),
    ("chest", 296, 344, 148, 336, chest, {}),
    ("drawer", 204, 44, 102, 6, drawer, {}),
    ("run-fence", 192, 104, 0, 100, run_fence, dict(joins=True)),
    ("dog-flap", 208, 162, 106, 154, flap, {}),
    ("bones", 190, 74, 96, 66, bones, LOW),
    ("trough", 230, 66, 114, 60, trough, LOW),
    ("stick", 180, 36, 88, 32, stick, LOW),
    ("kennel-gate", 390, 356, 194, 346, kennel_gate, {}),
    ("dock", 240, 120, 120, 116, dock, LOW),
    ("file-tower", 90, 262, 44, 252, file_tower, {}),
    ("acquittals", 220, 132, 108, 126, acquittals, LOW),
    ("law-books", 192, 372, 0, 368, law_books, dict(joins=True)),
    ("open-book", 150, 160, 70, 152, open_book, {}),
    ("waiting-bench", 290, 124, 144, 118, waiting_bench, {}),
    ("verdict", 310, 262, 154, 248, verdict, {}),
    ("boathouse", 370, 310, 184, 298, boathouse, {}),
    ("brush-tree", 500, 420, 240, 408, brush_tree, {}),
    ("basin", 156, 92, 58, 86, basin, {}),
    ("first-word", 320, 250, 158, 242, first_word, {}),
    ("ferry", 260, 150, 124, 110, ferry, {}),
    ("ink-body", 64, 64, 0, 0, ink_body, dict(tiles=True)),
    ("ink-top", 192, 40, 0, 6, ink_top, dict(tiles=True)),
    ("light-shaft", 380, 610, 256, 6, shaft_, {}),
    ("boys-hat", 100, 52, 50, 46, hat, LOW),
    ("thunder", 236, 312, 118, 304, thunder, {}),
    ("broken-swords", 150, 150, 74, 144, swords, {}),
    ("king", 330, 502, 165, 494, lambda a: cast(a, king, 0.78, C.face), {}),
    ("ghost", 328, 450, 168, 440, lambda a: cast(a, ghost, 0.8, "#8C7C94"), {}),
    ("runner", 170, 240, 106, 222, runner, {}),
    ("soles", 110, 36, 54, 28, soles, {}),
    ("hung-cloud", 250, 110, 124, 62, hung_cloud, {}),
    ("cloud-deck", 250, 110, 124, 62, cloud_deck, {}),
    ("hung-moon", 310, 350, 155, 334, hung_moon, {}),
    ("hung-rain", 200, 430, 100, 424, hung_rain, {}),
    ("net", 410, 92, 205, 12, net, {}),
    ("low-star", 90, 950, 45, 902, low_star, {}),
    ("bed", 256, 100, 126, 94, bed, LOW),
    ("table", 156, 106, 78, 100, table, {}),
    ("wicks", 192, 120, 0, 118, wicks, dict(joins=True)),
    ("clean-lamp", 196, 232, 98, 224, clean_lamp, {}),
    ("ladder", 70, 394, 35, 388, ladder, {}),
    ("lamp-ladder", 200, 346, 90, 338, lamp_ladder, {}),
    ("long-wall", 192, 72, 0, 70, long_wall, dict(joins=True)),
    ("fish-lantern", 96, 156, 48, 2, fish_lantern, {}),
    ("lamp-unlit", 44, 40, 22, 34, lamp_unlit, LOW),
    ("lamp-hill", 900, 440, 450, 434, lamp_hill, {}),
    ("open-door", 360, 262, 164, 250, open_door, {}),
    ("hook-window", 290, 276, 130, 266, hook_window, {}),
    ("painted-door", 160, 204, 66, 194, painted_door, {}),
    ("as-day", 620, 580, 310, 570, as_day, {}),
]

if __name__ == "__main__":
    k = Kit("gorge-road")
    for name, w, h, ax, ay, fn, how in PIECES:
        k.put(name, w, h, ax, ay, fn, **dict(how))
    k.save()
