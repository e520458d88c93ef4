"""A gatehouse for each stage, and the door, grille and frame below it: what bars the road tells which road it is. They lie in the folder of the stage's view. All have
the first chapter's sizes: posts 94 to either side, 211 of headroom, solid up to 742. Whatever is shut has the jade crescent. The screen's counters hide what is higher
than 600 while the hero stands close, so the sign of the stage hangs below that."""
import sys
from kits import *
from props import crest_d

LOW, TOP = -212, -668
BODY = cut([(-104, LOW, 1), (-98, TOP, 1), (98, TOP, 1), (104, LOW, 1)])
SILL = cut([(-122, LOW + 4, 1), (-116, LOW - 18, 1), (116, LOW - 20, 1), (122, LOW + 2, 1)])
LEGS = limb([(-94, 8, 13), (-92, LOW - 30, 11)]) + limb([(94, 8, 13), (92, LOW - 30, 11)])
SNOW = "#BFCDEA"


def tones(wall, trim, cloth, lamp="#F2B06C", snow=None):
    """A stage's colours: walls, beams, what is hung out, and the light in its windows."""
    return Look(
        face=wall,
        body=trim,
        deep=mix(trim, "#120A26", 0.3),
        light=mix(wall, "#FFFFFF", 0.22),
        dim=mix(wall, trim, 0.5),
        cloth=cloth,
        cloth2=mix(cloth, trim, 0.4),
        lamp=lamp,
        lamp2=mix(lamp, "#B4543E", 0.4),
        snow=snow,
    )


def lt(C, d, c, dx=-2.4, dy=1.6):
    return lit(d, getattr(C, c, c), C.rim, dx, dy)


def many(fn, at):
    return "".join(fn(*q) for q in at)


def capped(C, *lines):
    return P("".join(snow_d(list(l), 11, i + 3) for i, l in enumerate(lines)), C.snow) if C.snow else ""


def eaves(C, w=178, y=TOP + 26, h=104, ridge=0.42):
    return lt(C, cut(swept(w, y, h, ridge, eave=12)), "deep", -3, 2.4) + P(tiles_d(w, y, h, ridge, 0, 30), C.dim) + capped(C, *roof_line(w, y, h, ridge, 0, 12))


def gable(C, w=150, y=TOP + 22, h=112):
    return (
        lt(C, cut([(-w, y, 1), (0, y - h, 1), (w, y, 1), (w - 16, y + 14, 1), (0, y - h + 36, 1), (16 - w, y + 14, 1)]), "deep", -3, 2.4)
        + P(cut([(-98, y + 2, 1), (0, y - h + 38, 1), (98, y + 2, 1)]), C.dim)
        + capped(C, [(-w, y - 2), (-w / 2, y - h / 2), (0, y - h - 2)], [(0, y - h - 2), (w / 2, y - h / 2), (w, y - 2)])
    )


def flat(C, w=128, y=TOP):
    return lt(C, box(-w, y - 22, w, y + 4) + box(-w + 22, y - 40, w - 22, y - 20), "deep") + capped(C, [(-w, y - 23), (0, y - 40), (w, y - 23)])


def on_legs(a, C, *what, solid=BODY):
    return G(
        None, soft(a, solid, 0.34, -13, 9), lt(C, LEGS, "body", -2.4, 0), *what, lt(C, SILL, "deep", -2, 2), capped(C, [(-118, LOW - 18), (118, LOW - 20)])
    )


def lights(a, C, *at):
    return "".join(window(a, C, x, y, w, h) for x, y, w, h in at)


def bricks(C, seed=3, hs=(30, 38), ws=(44, 58, 70), x=94):
    r = random.Random(seed)
    d, y = "", LOW - 20
    while y > TOP + 26:
        h = r.choice(hs)
        d += box(-x, y - h, x, y - h + 2.6)
        u = -x + r.uniform(16, 44)
        while u < x - 12:
            d += box(u, y - h, u + 2.6, y)
            u += r.choice(ws)
        y -= h
    return P(d, C.dim)


def floors(k, top=TOP):
    return [(LOW - (LOW - top) * i / k, LOW - (LOW - top) * (i + 1) / k) for i in range(k)]  # lower and upper edge, from below


# ---- the hills ------------------------------------------------------------------------------------------------------
def cakes(a, C):
    """Baked for the moon. It has not come down for them yet, but somebody has sent arrows."""
    arrow = (
        lambda x, y, t: f'<g transform="translate({x} {y}) rotate({t})">{P(limb([(0, 0, 2.4), (0, -74, 2.4)]), C.light)}{P(cut([(-9, -84, 1), (0, -72, 1), (9, -84, 1), (9, -56, 1), (0, -46, 1), (-9, -56, 1)]), C.cloth)}</g>'
    )
    one = (
        lambda l, u, c: lt(
            C, cut([(-92, l - 2, 1), (-108, l - 14), (-108, u + 18), (-92, u + 6, 1), (92, u + 6, 1), (108, u + 18), (108, l - 14), (92, l - 2, 1)]), c
        )
        + P("".join(limb([(x, l - 8, 2.4), (x, u + 12, 2.4)]) for x in range(-88, 96, 22)), C.body, opacity=0.3)
        + lt(C, disc(0, (l + u) / 2, 37), c, -2, 2)
        + P(crest_d(0, (l + u) / 2, 24), C.body, opacity=0.7)
    )
    tones_ = mix(C.cloth, C.body, 0.3), mix(C.cloth, C.face, 0.5)
    return on_legs(
        a,
        C,
        arrow(-88, -300, -52),
        arrow(92, -392, 48),
        arrow(-94, -520, -38),
        arrow(94, -566, 60),
        *[one(l, u, tones_[i % 2]) for i, (l, u) in enumerate(floors(4))],
        arrow(60, -470, 26),
        arrow(-56, -262, -20),
        gable(C),
    )


def torn_kite(a, C):
    """Mended twice. After the third time it was hung up."""
    tear = [(10, -552, 1), (-10, -500, 1), (12, -452, 1), (-9, -394, 1), (7, -340, 1)]
    half = lambda s: cut([(0, -600, 1), (s * 88, -474, 1), (0, -280, 1), *reversed(tear)])
    stitches = "".join(limb([(x - 13, y + 5, 1.8), (x + 13, y - 5, 1.8)]) for x, y in ((4, -570), (2, -524), (2, -476), (3, -422), (0, -366), (5, -316)))
    tail = limb([(0, -282, 2), (30, -262, 2), (8, -242, 2), (34, -222, 1)])
    bows = "".join(
        cut([(x, y, 1), (x - 15, y - 9, 1), (x - 15, y + 9, 1)]) + cut([(x, y, 1), (x + 15, y - 9, 1), (x + 15, y + 9, 1)]) for x, y in ((26, -264), (12, -240))
    )
    return on_legs(
        a,
        C,
        lt(C, BODY, "face", -2.6, 0),
        P("".join(box(x, TOP, x + 3, LOW) for x in range(-84, 96, 21)) + "".join(box(-102, y, 102, y + 9) for y in (-626, -252)), C.dim),
        soft(a, half(-1) + half(1), 0.3, -5, 6),
        lt(C, half(-1), "cloth"),
        f'<g transform="translate(5 7) rotate(3)">{lt(C, half(1), "lamp")}</g>',
        P(limb([(-80, -474, 3), (84, -468, 3)]), C.deep),
        P(stitches, C.deep),
        P(tail, C.deep),
        P(bows, C.cloth),
        eaves(C),
    )


def loom(a, C):
    """Whoever waits may weave a row."""
    warp = "".join(box(x, -640, x + 2.6, -420) for x in range(-76, 80, 9))
    rows_ = "".join(box(-78, y, 78, y + 9) for y in range(-404, -222, 27))
    gems = "".join(
        cut([(x, y - 13, 1), (x + 13, y, 1), (x, y + 13, 1), (x - 13, y, 1)]) for j, y in enumerate((-386, -332, -278)) for x in range(-52 + j % 2 * 26, 60, 52)
    )
    return on_legs(
        a,
        C,
        P(box(-92, TOP, 92, LOW), C.deep),
        P(warp, C.lamp, opacity=0.8),
        lt(C, cut([(-80, -424, 1), (0, -418), (80, -424, 1), (80, LOW - 8, 1), (-80, LOW - 8, 1)]), "cloth"),
        P(rows_, C.cloth2),
        P(gems, C.lamp),
        lt(C, box(-104, -440, 104, -420) + box(-104, -560, 104, -548), "light"),
        lt(C, cut([(-46, -470, 1), (-20, -484), (20, -484), (46, -470, 1), (20, -458), (-20, -458)]), "lamp"),
        lt(C, box(-106, TOP, -86, LOW) + box(86, TOP, 106, LOW), "body"),
        lt(C, cut([(-118, -660, 1), (-118, -626, 1), (118, -626, 1), (118, -660, 1)]), "face"),
        eaves(C, y=TOP + 14),
    )


def pine(a, C):
    """It stood here before the gate, and the gate has been built round it."""
    pad = lambda x, y, w, c: lt(
        C,
        cut(
            [
                (x - w, y, 1),
                (x - w * 0.84, y - w * 0.26),
                (x - w * 0.36, y - w * 0.36),
                (x, y - w * 0.52),
                (x + w * 0.42, y - w * 0.36),
                (x + w * 0.86, y - w * 0.24),
                (x + w, y, 1),
                (x + w * 0.4, y + 8),
                (x - w * 0.4, y + 7),
            ]
        ),
        c,
        -3,
        2.4,
    )
    trunk = (
        limb([(-26, LOW, 25), (-52, -310, 20), (-8, -410, 17), (44, -500, 13), (4, -610, 10), (-6, -700, 7)])
        + limb([(-50, -320, 9), (-104, -372, 5)])
        + limb([(40, -490, 8), (100, -540, 5)])
        + limb([(0, -420, 8), (84, -398, 5)])
    )
    return on_legs(
        a,
        C,
        lt(C, BODY, "face", -2.6, 0),
        bricks(C, 7),
        lt(C, trunk, "deep"),
        pad(-100, -370, 72, "cloth2"),
        pad(96, -396, 66, "cloth"),
        pad(104, -536, 74, "cloth2"),
        pad(-54, -580, 84, "cloth"),
        pad(0, -690, 118, "cloth2"),
        pad(-16, -724, 74, "cloth"),
    )


# ---- the snow -------------------------------------------------------------------------------------------------------
def beacon(a, C):
    """Its fire is seen from the next one."""
    g = a.rad("fire", [(0, "#FFF3D0"), (0.4, C.lamp), (1, C.lamp2)], 0, -690, 80)
    f = cut([(-44, -676, 1), (-56, -712), (-34, -744, 1), (-26, -722), (-4, -782, 1), (18, -728), (32, -752, 1), (52, -710), (42, -676, 1)])
    return on_legs(
        a,
        C,
        lt(C, BODY, "face", -2.6, 0),
        bricks(C),
        lt(C, cut([(-66, -440, 1), (-66, -540), (0, -602), (66, -540), (66, -440, 1)]), "deep"),
        f'<g transform="translate(0 232)">{P(f, g)}</g>',
        lt(C, box(-76, -446, 76, -430), "deep"),
        P(f, g),
        lt(
            C,
            cut([(-66, -690, 1), (66, -690, 1), (52, -650), (-52, -650)])
            + box(-126, -654, 126, -632)
            + "".join(box(x, -676, x + 30, -650) for x in (-126, -78, 48, 96)),
            "deep",
        ),
        capped(C, [(-126, -676), (-96, -677)], [(96, -676), (126, -677)]),
    )


def pagoda(a, C):
    """Five stone floors, a lamp in each."""
    w = lambda i: 94 - i * 5
    fl = floors(4, TOP - 20)
    g = a.lin("lamps", [(0, C.lamp2), (1, C.lamp)], -700, -212)
    return on_legs(
        a,
        C,
        *[
            lt(C, box(-w(i), u, w(i), l), "face", -2.6, 0)
            + P(box(-w(i), u + 12, w(i), u + 34), C.dim)
            + P(disc(0, (u + l) / 2 + 8, 17), g)
            + P(box(-58, u + 44, -50, l - 12) + box(50, u + 44, 58, l - 12), C.dim)
            for i, (l, u) in enumerate(fl)
        ],
        *[
            lt(C, cut(swept(w(i) + 50, u + 20, 32, 0.7, eave=13)), "deep", -2.4, 2) + capped(C, roof_line(w(i) + 50, u + 20, 32, 0.7, 0, 13)[1])
            for i, (l, u) in enumerate(fl)
        ],
        lt(C, cut([(-12, -716, 1), (-5, -782, 1), (5, -782, 1), (12, -716, 1)]) + disc(0, -744, 12), "deep"),
    )


def paper_lanterns(a, C):
    """Three lanterns, one on the other: the old year pays for the light."""
    one = lambda y, h: cut(
        [(-80, y, 1), (-108, y - h * 0.25), (-108, y - h * 0.75), (-80, y - h, 1), (80, y - h, 1), (108, y - h * 0.75), (108, y - h * 0.25), (80, y, 1)]
    )
    fl = floors(3)
    ribs = lambda y, h: "".join(cut([(-104, y - h * q), (0, y - h * q + 9), (104, y - h * q), (0, y - h * q + 12.6)]) for q in (0.2, 0.36, 0.52, 0.68, 0.84))
    return on_legs(
        a,
        C,
        *[
            lt(C, one(l - 8, l - u - 10), ("cloth", "cloth2", "cloth")[i])
            + P(ribs(l - 8, l - u - 10), C.deep, opacity=0.36)
            + P(crest_d(0, (l + u) / 2, 30), C.lamp)
            + lt(C, box(-86, u - 6, 86, u + 8), "deep")
            for i, (l, u) in enumerate(fl)
        ],
        lt(C, cut([(-70, -676, 1), (-62, -722), (0, -762), (62, -722), (70, -676, 1)]), C.lamp),
        capped(C, [(-86, -676), (86, -676)]),
    )


def parcels(a, C):
    """Whatever the post could not deliver uphill."""
    r = random.Random(4)
    out = []
    for l, u in floors(4):
        x = -86
        while x < 66:
            w, h = r.choice((34, 46, 60)), r.uniform(44, 84)
            w = min(w, 88 - x)
            out += [
                P(box(x, l - 8 - h, x + w, l - 8), r.choice((C.cloth, C.cloth2, C.light, C.dim))),
                P(box(x + w * 0.44, l - 8 - h, x + w * 0.56, l - 8) + box(x, l - 12 - h * 0.5, x + w, l - 7 - h * 0.5), C.body),
            ]
            x += w + 5
    return on_legs(
        a,
        C,
        lt(C, BODY, "deep", -2.6, 0),
        *out,
        lt(C, "".join(box(-104, u - 5, 104, u + 6) for l, u in floors(4)) + box(-104, TOP, -92, LOW) + box(92, TOP, 104, LOW), "face"),
        lt(C, cut([(-142, -640, 1), (-120, -664, 1), (150, -744, 1), (158, -722, 1)]), "deep", -3, 2.4),
        capped(C, [(-120, -665), (20, -705), (150, -745)]),
        lt(C, limb([(116, -736, 4), (116, -786, 3)]), "body") + P(cut([(113, -786, 1), (60, -776), (72, -764), (58, -752, 1), (113, -756, 1)]), C.cloth),
    )


def herb_loft(a, C):
    """Bundles hang before the boards until somebody is ill."""
    b = (
        lambda x, y, s, k: P(limb([(x, y - 34 * s, 1.4), (x, y, 2)]), C.light)
        + P("".join(leaf(x, y, 66 * s, 13, an, d=0) for an in (58, 74, 90, 106, 122)), (C.cloth, C.cloth2, C.light)[k % 3])
        + P(box(x - 9 * s, y, x + 9 * s, y + 8 * s), C.lamp2)
    )
    return on_legs(
        a,
        C,
        lt(C, BODY, "face", -2.6, 0),
        P("".join(box(x, TOP, x + 3, LOW) for x in range(-78, 90, 26)), C.dim),
        lights(a, C, (-22, -640, 44, 48)),
        lt(C, box(-110, -562, 110, -550) + box(-110, -392, 110, -380), "body"),
        *[
            b(x, y, s, i)
            for i, (x, y, s) in enumerate(
                [(-70, -540, 1.2), (-24, -534, 1), (24, -542, 1.3), (70, -534, 1), (-66, -368, 1), (-16, -360, 1.2), (34, -368, 1), (76, -362, 1.1)]
            )
        ],
        lt(
            C,
            cut(
                [
                    (-176, -630, 1),
                    (-130, -694),
                    (-60, -756),
                    (0, -772),
                    (62, -756),
                    (132, -694),
                    (178, -632, 1),
                    (120, -644, 1),
                    (60, -630, 1),
                    (0, -644, 1),
                    (-62, -630, 1),
                    (-120, -644, 1),
                ]
            ),
            "deep",
            -3,
            2.4,
        ),
        capped(C, [(-160, -652), (-66, -752), (0, -772), (66, -752), (160, -652)]),
    )


def ice_house(a, C):
    """Blocks that were sawn out of the lake, and a light frozen in with them."""
    r = random.Random(8)
    out = []
    for i, (l, u) in enumerate(floors(6)):
        x = -100
        ws = (92, 108) if i % 2 else (60, 84, 56)
        for w in ws:
            out += [
                P(box(x + 2, u + 2, x + w - 2, l - 2), r.choice((C.face, C.light, mix(C.face, C.light, 0.5))))
                + P(cut([(x + 8, l - 10, 1), (x + 8, u + 16, 1), (x + 26, u + 8, 1)]), C.light, opacity=0.6)
            ]
            x += w
    ice = "".join(
        cut([(x - 8, LOW, 1), (x + 8, LOW, 1), (x + 3, LOW + h * 0.5), (x, LOW + h, 1), (x - 4, LOW + h * 0.5)])
        for x, h in ((-112, 50), (-96, 28), (104, 44), (116, 26))
    )
    g = a.rad("in", [(0, C.lamp), (0.5, C.lamp, 0.6), (1, C.lamp, 0)], 0, -440, 90)
    return on_legs(
        a,
        C,
        lt(C, BODY, "deep", -2.6, 0),
        *out,
        f'<circle cy="-440" r="90" fill="{g}"/>',
        P(ice, C.light),
        flat(C, 122),
        lt(C, limb([(-60, -700, 5), (10, -760, 4), (120, -784, 2)]), "body")
        + P(limb([(120, -784, 1), (132, -700, 1), (128, -640, 1)]), C.light)
        + P(leaf(128, -640, 30, 8, 80), C.cloth),
    )


def tablets(a, C):
    """Gates within a gate: who climbs nine hundred steps has read all the names."""
    one = lambda x, y, w, h: lt(C, cut([(x - w, y, 1), (x - w, y - h), (x, y - h - 16, 1), (x + w, y - h), (x + w, y, 1)]), "face") + P(
        "".join(box(x - w * 0.3, y - h + 12 + i * 22, x + w * 0.3, y - h + 22 + i * 22) for i in range(int(h / 26))), C.dim
    )
    return on_legs(
        a,
        C,
        lt(C, BODY, "body", -2.6, 0),
        *[one(x, y, 25, 104) for y in (-238, -388, -538) for x in (-64, 0, 64)],
        lt(C, box(-136, -378, 136, -362) + box(-136, -528, 136, -512), "deep"),
        lt(
            C,
            cut([(-188, -712, 1), (-100, -688), (0, -682), (100, -688), (190, -713, 1), (180, -668, 1), (0, -648), (-178, -667, 1)]) + box(-14, -686, 14, -640),
            "deep",
            -3,
            2.4,
        ),
        capped(C, [(-188, -713), (-100, -690), (0, -684), (100, -690), (190, -714)]),
    )


def boarded(a, C):
    """Closed until further notice. The notice has blown away."""
    pl = (
        lambda x, y, w, t: f'<g transform="translate({x} {y}) rotate({t})">{lt(C, box(-w, -8, w, 8), "light", -1.6, 1.4)}{P(disc(-w + 8, 0, 2.4) + disc(w - 8, 0, 2.4), C.deep)}</g>'
    )
    return on_legs(
        a,
        C,
        lt(C, BODY, "face", -2.6, 0),
        P("".join(box(x - 4, TOP, x + 4, LOW) for x in (-60, 60)) + box(-102, -446, 102, -434), C.body),
        P(box(-42, -610, 42, -500) + box(-42, -400, 42, -280), C.deep),
        pl(0, -582, 62, 12),
        pl(0, -530, 60, -9),
        pl(0, -370, 64, -14),
        pl(0, -336, 58, 4),
        pl(0, -300, 62, 11),
        P(cut([(-15, -574, 1), (17, -576, 1), (14, -522, 1), (-12, -520, 1)]), "#E6D6C8") + P(crest_d(1, -548, 8), C.cloth),
        lt(C, cut(swept(172, -640, 62, 0.62, eave=14)), "deep", -3, 2.4),
        lt(C, box(-78, -722, 78, -696), "face"),
        lt(C, cut(swept(110, -712, 60, 0.4, eave=12)), "deep"),
        capped(C, roof_line(172, -640, 62, 0.62, 0, 14)[0], roof_line(172, -640, 62, 0.62, 0, 14)[2], roof_line(110, -712, 60, 0.4, 0, 12)[1]),
    )


def lodger(a, C):
    """Somebody lives here, and has put his blanket out to air."""
    pipe = limb([(62, -690, 9), (62, -764, 9)]) + box(46, -776, 78, -762)
    quilt = cut([(-92, -452, 1), (34, -456, 1), (30, -372), (36, -296, 1), (-20, -306), (-90, -294, 1)])
    return on_legs(
        a,
        C,
        lt(C, pipe, "deep"),
        P(limb([(62, -778, 2), (48, -786, 7), (30, -784, 3)]), C.light, opacity=0.7),
        lt(C, BODY, "face", -2.6, 0),
        P("".join(box(-100, y, 100, y + 3) for y in range(-640, -230, 27)), C.dim),
        lights(a, C, (-70, -600, 58, 76), (20, -600, 58, 76)),
        P(cut([(-70, -600, 1), (-44, -600, 1), (-58, -560), (-70, -524, 1)]) + cut([(78, -600, 1), (52, -600, 1), (66, -560), (78, -524, 1)]), C.cloth),
        lt(C, quilt, "cloth")
        + P(
            "".join(box(x, y, x + 26, y + 26) for x, y in ((-82, -444), (-24, -444), (-53, -414), (5, -414), (-82, -384), (-24, -384), (-53, -354), (5, -354))),
            C.cloth2,
        ),
        lt(C, limb([(-104, -456, 4), (46, -460, 4)]), "deep"),
        gable(C),
    )


def shields(a, C):
    """Nobody has come for them."""
    sh = (
        lambda x, y, r, k: lt(C, disc(x, y, r), ("cloth", "light", "cloth2")[k % 3])
        + P(disc(x, y, r * 0.3), C.body)
        + P(
            "".join(limb([(x, y, 1), (x + r * 0.86 * math.cos(t), y + r * 0.86 * math.sin(t), 2)]) for t in (0.3, 1.35, 2.4, 3.44, 4.5, 5.5)),
            C.body,
            opacity=0.55,
        )
    )
    spears = "".join(
        limb([(x, -600, 4), (x + d, -752, 3)]) + cut([(x + d - 8, -750, 1), (x + d, -784, 1), (x + d + 8, -750, 1)])
        for x, d in ((-84, -14), (-40, -4), (6, 6), (50, 4), (86, 16))
    )
    return on_legs(
        a,
        C,
        lt(C, spears, "body"),
        lt(C, BODY, "deep", -2.6, 0),
        P("".join(box(x, TOP, x + 4, LOW) for x in range(-80, 90, 32)), C.dim),
        *[
            sh(x, y, r, i)
            for i, (x, y, r) in enumerate(
                [(-52, -272, 48), (50, -284, 52), (-2, -366, 46), (-58, -444, 50), (54, -452, 46), (0, -536, 50), (-60, -618, 42), (60, -612, 44)]
            )
        ],
        capped(C, [(-102, -664), (-40, -674), (30, -670), (102, -664)]),
    )


def chairs(a, C):
    """More guests were expected."""
    ch = (
        lambda x, y, f, k: f'<g transform="translate({x} {y}) scale({f} 1)">'
        + lt(
            C,
            box(-34, -52, 34, -42)
            + limb([(-30, 0, 4), (-30, -50, 4)])
            + limb([(30, 0, 4), (30, -50, 4)])
            + limb([(-30, -50, 5), (-36, -112, 4)])
            + limb([(-8, -50, 3), (-12, -108, 3)])
            + cut([(-44, -116, 1), (-4, -110, 1), (-4, -96, 1), (-42, -100, 1)])
            + box(-30, -24, 30, -19),
            ("light", "face")[k % 2],
            -1.8,
            1.4,
        )
        + "</g>"
    )
    return on_legs(
        a,
        C,
        lt(C, cut([(-104, LOW, 1), (-110, -440), (-92, -650), (-30, -700, 1), (40, -694), (96, -640), (108, -430), (104, LOW, 1)]), "deep", -2.6, 0),
        *[
            ch(x, y, f, i)
            for i, (x, y, f) in enumerate(
                [(-56, -232, 1), (52, -232, -1), (-50, -344, -1), (56, -344, 1), (-56, -458, 1), (48, -458, 1), (-48, -570, 1), (54, -570, -1), (2, -664, 1)]
            )
        ],
        capped(C, [(-40, -783), (0, -776)], [(-96, -686), (-50, -684)], [(50, -684), (96, -686)]),
    )


# ---- over the clouds ------------------------------------------------------------------------------------------------
def presents(a, C):
    """The couple is still looking for the owner of the smallest."""
    bx = [(100, 0), (92, -4), (84, 6), (70, -2)]
    fl = floors(4, TOP - 8)
    bow = cut([(0, -676, 1), (-58, -738), (-72, -694), (-44, -672)]) + cut([(0, -676, 1), (58, -742), (74, -696), (44, -672)]) + disc(0, -682, 13)
    return on_legs(
        a,
        C,
        *[
            lt(C, box(x - w, u + 2, x + w, l), ("face", "cloth", "light", "cloth2")[i])
            + P(box(x - 12, u + 2, x + 12, l), (C.cloth, C.lamp, C.cloth2, C.light)[i])
            + lt(C, box(x - w - 7, u, x + w + 7, u + 20), ("dim", "cloth2", "face", "cloth")[i])
            for (w, x), (i, (l, u)) in zip(bx, enumerate(fl))
        ],
        lt(C, bow, "lamp"),
    )


def pigeonholes(a, C):
    """A hole for each village. One is always empty."""
    r = random.Random(6)
    hole, post = "", ""
    for j in range(7):
        for i in range(4):
            x, y = -88 + i * 45, -644 + j * 58
            hole += box(x, y, x + 39, y + 46)
            if r.random() < 0.72:
                t = r.uniform(-5, 5)
                post += poly((x + 4, y + 40 + t), (x + 4, y + 16), (x + 34, y + 16 + t), (x + 35, y + 41))
    k = cut([(0, -566, 1), (74, -490, 1), (0, -366, 1), (-74, -490, 1)])
    return on_legs(
        a,
        C,
        lt(C, BODY, "face", -2.6, 0),
        P(hole, C.deep),
        P(post, "#F4E6CC"),
        gable(C),
        soft(a, k, 0.3, -5, 6),
        lt(C, k, "cloth")
        + P(cut([(0, -566, 1), (74, -490, 1), (0, -490, 1)]) + cut([(0, -490, 1), (0, -366, 1), (-74, -490, 1)]), C.lamp)
        + P(limb([(0, -366, 2), (-20, -330, 2.4), (10, -296, 2.4), (-12, -252, 1)]), C.cloth),
    )


def parasol_tiers(a, C):
    """Every dance has left one behind."""

    def par(y, w, h):
        k = 8
        e = [(-w + 2 * w * i / k, y + (0 if i in (0, k) else 8 * math.sin(math.pi * i / k))) for i in range(k + 1)]
        return lt(
            C,
            cut(
                [
                    (0, y - h, 1),
                    (-w * 0.62, y - h * 0.66),
                    (-w, y, 1),
                    *[p for q in zip(e[1:], [((e[i][0] + e[i + 1][0]) / 2, e[i][1] - 7) for i in range(1, k)] + [e[k]]) for p in ((*q[0], 1), q[1])][:-2],
                    (w, y, 1),
                    (w * 0.62, y - h * 0.66),
                ]
            ),
            "cloth",
            -3,
            2.4,
        ) + P(
            "".join(
                cut([(0, y - h, 1), (e[i][0] * 0.72, y - h * 0.52), (*e[i], 1), (*e[i + 1], 1), (e[i + 1][0] * 0.72, y - h * 0.52)]) for i in range(1, k, 2)
            ),
            C.lamp,
        )

    return on_legs(
        a,
        C,
        lt(C, BODY, "face", -2.6, 0),
        P("".join(box(x, TOP, x + 4, LOW) for x in (-70, -24, 22, 68)), C.dim),
        lights(a, C, (-54, -300, 36, 54), (18, -300, 36, 54), (-18, -456, 36, 52)),
        par(-356, 132, 62),
        par(-506, 146, 70),
        par(-656, 168, 112),
        P(disc(0, -770, 7), C.deep),
    )


def headlong(a, C):
    """It rains upwards here, so the roof is where it is needed."""
    r = cut([(x, -y - 892 + 2, *q) for x, y, *q in swept(166, TOP + 26, 84, 0.5, eave=12)])
    return G(
        None,
        soft(a, BODY, 0.34, -13, 9),
        lt(C, LEGS, "body", -2.4, 0),
        lt(C, BODY, "face", -2.6, 0),
        P(
            "".join(box(x - 4, TOP, x + 4, LOW - 60) for x in (-52, 52))
            + limb([(-94, TOP + 10, 4), (-56, -470, 4)])
            + limb([(94, TOP + 10, 4), (56, -470, 4)]),
            C.dim,
        ),
        lights(a, C, (-78, -400, 40, 56), (38, -400, 40, 56), (-26, -570, 52, 60)),
        lt(C, r, "deep", -3, 2.4),
        P("".join(limb([(x * 0.5, LOW, 1), (x * 0.76, LOW - 34, 2), (x, LOW - 76, 1)]) for x in range(-120, 130, 30)), C.dim),
        lt(C, box(-112, -450, 112, -436) + box(-124, TOP - 22, 124, TOP), "deep"),
        lt(
            C,
            limb([(0, TOP - 20, 4), (0, -770, 4)])
            + cut([(-84, -772, 1), (-56, -728), (0, -708, 1), (56, -728), (84, -772, 1), (42, -758), (0, -770, 1), (-42, -758)]),
            "cloth",
        ),
    )


def drawers(a, C):
    """Filed under: ways out."""
    d = [
        lt(C, box(x + 3, y + 3, x + w - 3, y + h - 3), ("face", "light")[(i * 2 + j) % 3 == 0])
        + P(box(x + w / 2 - 16, y + 13, x + w / 2 + 16, y + 27), "#F0E2CC")
        + P(disc(x + w / 2, y + h - 17, 5), C.lamp)
        for j, (y, h) in enumerate((-660 + 74 * q, 74) for q in range(6))
        for i, (x, w) in enumerate(((-96, 64), (-32, 64), (32, 64)) if j % 2 else ((-96, 96), (0, 96)))
    ]
    return on_legs(
        a,
        C,
        lt(C, BODY, "deep", -2.6, 0),
        *d,
        lt(C, cut([(-132, -664, 1), (-118, -686), (0, -694), (118, -686), (134, -664, 1)]), "deep"),
        lt(C, cut([(-30, -692, 1), (-26, -724), (0, -742), (26, -724), (30, -692, 1)]) + disc(0, -746, 6), "lamp"),
    )


def drums(a, C):
    """The stair goes on upwards, for whoever is large enough."""
    one = (
        lambda l, u: lt(C, cut([(-88, l, 1), (-106, (l + u) / 2), (-88, u, 1), (88, u, 1), (106, (l + u) / 2), (88, l, 1)]), "cloth")
        + P(
            "".join(limb([(x, l - 12, 2), (x + 18, u + 12, 2)]) + limb([(x + 18, l - 12, 2), (x, u + 12, 2)]) for x in range(-84, 80, 30)), C.lamp, opacity=0.75
        )
        + lt(C, box(-96, u, 96, u + 16) + box(-96, l - 16, 96, l), "light")
        + P("".join(disc(x, u + 8, 3) + disc(x, l - 8, 3) for x in range(-84, 90, 24)), C.deep)
    )
    return on_legs(
        a,
        C,
        *[one(l - 4, u + 4) for l, u in floors(3)],
        lt(C, limb([(-100, -676, 7), (80, -744, 5)]) + disc(86, -746, 15) + limb([(100, -676, 7), (-80, -744, 5)]) + disc(-86, -746, 15), "deep"),
    )


def granary(a, C):
    """Rice that was let with the field."""
    d = cut([(-96, LOW, 1), (-108, -340), (-104, -560), (-90, TOP, 1), (90, TOP, 1), (104, -560), (108, -340), (96, LOW, 1)])
    return on_legs(
        a,
        C,
        lt(C, d, "lamp", -2.6, 0),
        P("".join(limb([(x * 1.02, LOW, 1), (x * 1.1, -440, 1.6), (x * 0.94, TOP, 1)]) for x in range(-84, 90, 14)), C.lamp2, opacity=0.5),
        lt(C, "".join(cut([(-109, y, 1), (0, y + 12), (109, y, 1), (109, y + 12, 1), (0, y + 25), (-109, y + 12, 1)]) for y in (-600, -450, -300)), "face"),
        P(cut([(-30, -500, 1), (-30, -554), (0, -574), (30, -554), (30, -500, 1)]), C.deep),
        lt(
            C,
            limb([(58, -226, 4), (66, -640, 4)]) + limb([(88, -226, 4), (92, -640, 4)]) + "".join(box(60, y, 92, y + 5) for y in range(-620, -240, 34)),
            "deep",
        ),
        lt(
            C,
            cut(
                [
                    (-168, -622, 1),
                    (-110, -690),
                    (-40, -756),
                    (0, -784, 1),
                    (40, -756),
                    (112, -690),
                    (170, -624, 1),
                    (112, -634),
                    (56, -622, 1),
                    (0, -636),
                    (-56, -622, 1),
                    (-112, -634),
                ]
            ),
            "deep",
            -3,
            2.4,
        ),
    )


def pillows(a, C):
    """Who sleeps under the drum needs several."""
    pl = lambda x, y, w, h: cut(
        [
            (x - w, y - 4, 1),
            (x - w + 8, y - h / 2),
            (x - w, y - h + 4, 1),
            (x - w * 0.4, y - h - 3),
            (x + w * 0.4, y - h - 3),
            (x + w, y - h + 4, 1),
            (x + w - 8, y - h / 2),
            (x + w, y - 4, 1),
            (x + w * 0.4, y + 3),
            (x - w * 0.4, y + 3),
        ]
    )
    return on_legs(
        a,
        C,
        lt(C, box(-88, TOP, 88, LOW), "deep"),
        *[
            lt(C, pl(x, -236 - i * 62, w, 62), ("light", "cloth", "face", "lamp")[i % 4])
            + P(
                "".join(
                    cut([(x - w + 14, -252 - i * 62 - q), (x, -246 - i * 62 - q), (x + w - 14, -252 - i * 62 - q), (x, -243 - i * 62 - q)])
                    for q in ((0, 12, 24) if i % 2 else ())
                ),
                C.cloth2,
            )
            for i, (x, w) in enumerate([(0, 112), (-6, 104), (5, 108), (-3, 100), (8, 104), (-4, 98), (2, 92)])
        ],
        lt(C, cut([(-44, -668, 1), (-30, -716), (30, -726), (66, -690, 1), (92, -700), (100, -676), (80, -662), (60, -668, 1)]), "cloth2"),
    )


def coil(a, C):
    """Wound by hand, in case it thunders by itself."""
    rings = "".join(cut([(-92, y, 1), (-100, y - 9), (-92, y - 18, 1), (92, y - 26, 1), (100, y - 17), (92, y - 8, 1)]) for y in range(-250, -620, -27))
    cl = disc(-70, -672, 34) + disc(-24, -694, 44) + disc(36, -688, 40) + disc(82, -668, 28) + box(-82, -680, 92, -640)
    return on_legs(
        a,
        C,
        lt(C, box(-78, TOP, 78, LOW), "deep"),
        lt(C, rings, "lamp", -1.6, 2),
        P(box(-6, -630, 6, LOW), C.deep, opacity=0.35),
        lt(C, limb([(0, -680, 6), (0, -776, 4)]) + disc(0, -778, 11), "body"),
        f'<g transform="translate(-3 140)">'
        + lt(C, cl, "light")
        + P(cut([(10, -646, 1), (-22, -590, 1), (0, -592, 1), (-14, -544, 1), (32, -606, 1), (10, -604, 1), (28, -646, 1)]), "#FFF0B8")
        + "</g>",
    )


def halved(a, C):
    """One stroke, with best regards from the summit."""
    l = cut([(-104, LOW, 1), (-98, TOP, 1), (40, TOP, 1), (-48, LOW, 1)])
    r = cut([(-30, LOW, 1), (58, TOP, 1), (98, TOP, 1), (104, LOW, 1)])
    rl = cut([(-176, -640, 1), (-120, -676), (-66, -764, 1), (66, -764, 1), (38, -654, 1)])
    rr = cut([(56, -642, 1), (84, -752, 1), (130, -664), (186, -630, 1)])
    return on_legs(
        a,
        C,
        lt(C, l, "face", -2.6, 0),
        f'<g transform="translate(4 12)">{lt(C, r, "light", -2.6, 0)}</g>',
        lights(a, C, (-74, -570, 44, 60), (-80, -390, 40, 60)),
        P(box(-102, -450, -2, -438), C.dim),
        lt(C, rl, "deep", -3, 2.4),
        f'<g transform="translate(6 10)">{lt(C, rr, "deep", -3, 2.4)}</g>',
        solid=l + r,
    )


def weathercock(a, C):
    """From here one sees the whole road, and is seen from it."""
    x = "".join(limb([(-90, l, 5), (90, u, 5)]) + limb([(90, l, 5), (-90, u, 5)]) for l, u in floors(4, -640))
    cock = cut(
        [(-44, -728), (-66, -766, 1), (-30, -752), (0, -742), (22, -776, 1), (34, -784, 1), (42, -768), (52, -760, 1), (40, -752), (28, -716), (-10, -706)]
    )
    return on_legs(
        a,
        C,
        P(box(-92, -640, 92, LOW), C.dim),
        lt(C, x, "face", -2, 1.4),
        lt(C, limb([(-98, LOW, 9), (-92, -650, 8)]) + limb([(98, LOW, 9), (92, -650, 8)]), "body"),
        *[lt(C, box(-106, u - 6, 106, u + 7), "deep") for l, u in floors(4, -640)],
        lt(C, cut([(-134, -636, 1), (-126, -662, 1), (126, -664, 1), (134, -638, 1)]), "deep"),
        lt(C, disc(0, -430, 84), "deep") + P(disc(0, -430, 74), C.lamp),
        f'<g transform="translate(6 -424) scale(1.16) translate(0 742)">'
        + P(limb([(0, -700, 3), (0, -684, 3)]) + limb([(-46, -690, 3), (40, -690, 3)]) + cut([(38, -699, 1), (56, -690, 1), (38, -681, 1)]), C.deep)
        + P(cock, C.cloth)
        + "</g>",
    )


def all_tiles(a, C):
    """On the highest roof even the walls are roofs."""
    t = "".join(
        cut([(x - 17, y, 1), (x - 15, y + 17), (x, y + 27), (x + 15, y + 17), (x + 17, y, 1)])
        for j, y in enumerate(range(-250, -670, -23))
        for x in range(-84 + (j % 2) * 17, 92 - (j % 2) * 17, 34)
    )
    t2 = "".join(
        cut([(x - 17, y, 1), (x - 15, y + 17), (x, y + 27), (x + 15, y + 17), (x + 17, y, 1)])
        for j, y in enumerate(range(-250, -670, -23))
        if j % 3 == 0
        for x in range(-84 + (j % 2) * 17, 92 - (j % 2) * 17, 34)
    )
    return on_legs(
        a,
        C,
        lt(C, BODY, "deep", -2.6, 0),
        P(t, C.face),
        P(t2, C.dim),
        lt(C, disc(0, -470, 46), "deep") + P(disc(0, -470, 36), C.lamp) + P(box(-2, -506, 2, -434) + box(-36, -472, 36, -468), C.deep),
        lt(
            C,
            cut([(-186, -704, 1), (-150, -672), (-90, -690), (0, -704), (90, -690), (150, -672), (186, -706, 1), (160, -632, 1), (0, -650), (-160, -632, 1)]),
            "deep",
            -3,
            2.4,
        ),
        lt(C, cut([(-60, -698, 1), (-40, -740), (0, -768, 1), (40, -740), (60, -698, 1)]), "lamp"),
    )


# ---- the gorge ------------------------------------------------------------------------------------------------------
def flat_moon(a, C):
    """Scenery that has burnt at its upper edge."""
    d = cut(
        [
            (-106, LOW, 1),
            (-110, -690, 1),
            (-82, -668, 1),
            (-64, -728, 1),
            (-34, -690, 1),
            (-8, -764, 1),
            (16, -712, 1),
            (46, -742, 1),
            (60, -676, 1),
            (88, -706, 1),
            (108, -640, 1),
            (104, LOW, 1),
        ]
    )
    return on_legs(
        a,
        C,
        lt(C, d, "face", -2.6, 0),
        P(box(-104, -452, 104, -447), C.dim),
        P(disc(-8, -540, 62), C.lamp, opacity=0.85) + P(disc(20, -556, 54), C.face),
        P(many(star, ((58, -600, 15), (-70, -620, 10), (66, -500, 9), (-62, -400, 14), (20, -370, 10), (64, -330, 15), (-30, -290, 9))), C.lamp, opacity=0.8),
        P(
            cut(
                [
                    (-108, -660, 1),
                    (-82, -644, 1),
                    (-62, -700, 1),
                    (-34, -664, 1),
                    (-8, -736, 1),
                    (16, -688, 1),
                    (46, -716, 1),
                    (60, -652, 1),
                    (88, -682, 1),
                    (108, -640, 1),
                    (88, -706, 1),
                    (60, -676, 1),
                    (46, -742, 1),
                    (16, -712, 1),
                    (-8, -764, 1),
                    (-34, -690, 1),
                    (-64, -728, 1),
                    (-82, -668, 1),
                    (-110, -690, 1),
                ]
            ),
            C.deep,
        ),
        solid=d,
    )


def chimney(a, C):
    """The draught whistles in it; cups rattle in time."""
    d = cut([(-106, LOW, 1), (-104, -380), (-76, -560), (-70, -740, 1), (70, -740, 1), (76, -560), (104, -380), (106, LOW, 1)])
    g = a.rad("mouth", [(0, "#FFE9B0"), (0.5, C.lamp), (1, C.lamp2)], 0, -300, 70)
    return on_legs(
        a,
        C,
        lt(C, d, "face", -2.6, 0),
        f'<g clip-path="{a.clip("chimney", d)}">{bricks(C, 5, (24, 30), (36, 44, 52), 106)}{P("".join(box(-80, y, 80, y + 3) for y in (-664, -690, -716)), C.dim)}</g>',
        lt(C, cut([(-58, -246, 1), (-58, -318), (0, -372), (58, -318), (58, -246, 1)]), "deep")
        + P(cut([(-42, -246, 1), (-42, -312), (0, -350), (42, -312), (42, -246, 1)]), g),
        lt(C, box(-88, -612, 88, -592) + box(-84, -758, 84, -734), "deep"),
        P(limb([(0, -760, 8), (-16, -776, 12), (-50, -784, 4)]), C.light, opacity=0.6),
        solid=d,
    )


def from_behind(a, C):
    """The first evening's tower, as those saw it who carried it in."""
    fr = (
        box(-104, TOP, -90, LOW)
        + box(90, TOP, 104, LOW)
        + box(-6, TOP, 6, LOW)
        + "".join(box(-104, y, 104, y + 13) for y in (TOP, -520, -372))
        + limb([(-92, -230, 5), (-4, -368, 5)])
        + limb([(92, -230, 5), (4, -368, 5)])
        + limb([(-92, -516, 5), (-8, -650, 5)])
        + limb([(92, -516, 5), (8, -650, 5)])
    )
    return on_legs(
        a,
        C,
        P(cut(swept(176, TOP + 26, 104, 0.42, eave=12)), C.light) + P(BODY, C.light),
        P(box(-78, -574, -38, -530) + box(38, -574, 78, -530) + box(-26, -358, 26, -300), C.lamp, opacity=0.75),
        lt(C, fr, "body", -2, 1.4),
        lt(C, limb([(-150, TOP + 10, 4), (0, -756, 4), (152, TOP + 8, 4)]) + limb([(0, -756, 4), (0, TOP, 4)]), "body"),
        P(cut([(-74, -476, 1), (-26, -480, 1), (-28, -436, 1), (-72, -434, 1)]), "#E6D0B8") + P(box(-64, -466, -36, -463) + box(-64, -456, -42, -453), C.deep),
        lt(C, limb([(100, -400, 3), (150, -200, 3), (176, 8, 4)]), "body"),
    )


def stone_dog(a, C):
    """He looks at the road. The road looks back."""
    d = cut(
        [
            (-104, LOW, 1),
            (-98, -330),
            (-96, -420),
            (-84, -500),
            (-100, -640, 1),
            (-96, -742, 1),
            (-52, -690),
            (0, -700),
            (52, -690),
            (96, -742, 1),
            (100, -640, 1),
            (84, -500),
            (96, -420),
            (98, -330),
            (104, LOW, 1),
        ]
    )
    ears = cut([(-84, -716, 1), (-58, -676), (-84, -640)]) + cut([(84, -716, 1), (58, -676), (84, -640)])
    muzzle = cut([(-44, -506), (0, -556), (44, -506), (38, -456), (0, -434), (-38, -456)])
    collar = cut([(-97, -408, 1), (0, -380), (97, -408, 1), (98, -386, 1), (0, -356), (-98, -386, 1)])
    return on_legs(
        a,
        C,
        lt(C, d, "face", -2.6, 0),
        P(ears + muzzle + collar + limb([(-52, LOW, 3), (-44, -280, 5), (-58, -340, 1)]) + limb([(52, LOW, 3), (44, -280, 5), (58, -340, 1)]), C.dim),
        P(cut([(-70, -574), (-50, -592), (-26, -568), (-50, -560)]) + cut([(70, -574), (50, -592), (26, -568), (50, -560)]), C.lamp),
        P(
            cut([(-19, -524), (0, -531), (19, -524), (0, -502)]) + limb([(0, -506, 2), (0, -474, 2), (-24, -462, 1)]) + limb([(0, -474, 2), (24, -462, 1)]),
            C.deep,
        ),
        lt(C, disc(0, -348, 19), "lamp") + P(crest_d(0, -348, 10), C.deep),
        solid=d,
    )


def kennels(a, C):
    """Three names are cut over the doors. All are the same."""

    def one(l, u, k):
        m = (l + u) / 2
        return (
            lt(C, box(-92, u + 44, 92, l), "face", -2.6, 0)
            + P("".join(box(x, u + 44, x + 3, l) for x in (-62, -32, 30, 60)), C.dim)
            + P(cut([(-36, l, 1), (-36, m + 16), (0, m - 16), (36, m + 16), (36, l, 1)]), C.deep)
            + (
                P(cut([(-22, m + 28), (-12, m + 20), (-3, m + 29), (-12, m + 34)]) + cut([(22, m + 28), (12, m + 20), (3, m + 29), (12, m + 34)]), C.lamp)
                if k
                else ""
            )
            + lt(C, cut([(-126, u + 52, 1), (0, u - 4, 1), (126, u + 52, 1), (116, u + 66, 1), (0, u + 18, 1), (-116, u + 66, 1)]), "deep", -2.6, 2.2)
            + P(cut([(-84, u + 52, 1), (0, u + 18, 1), (84, u + 52, 1)]), C.dim)
            + P(disc(0, u + 40, 6), C.lamp)
        )

    return on_legs(a, C, *[one(l, u, i != 1) for i, (l, u) in enumerate(floors(3, -742))])


def inkstick(a, C):
    """Enough for one verdict, or for all the letters that nobody wrote."""
    br = (
        lambda x, y, t: f'<g transform="translate({x} {y}) rotate({t})">{lt(C, limb([(0, 120, 5), (0, 0, 5)]), "light")}{lt(C, cut([(-8, 0, 1), (-13, -26), (0, -66, 1), (13, -26), (8, 0, 1)]), "deep")}</g>'
    )
    return on_legs(
        a,
        C,
        br(-58, -706, -12),
        br(4, -722, 2),
        br(60, -700, 14),
        lt(C, cut([(-104, LOW, 1), (-104, -650), (-90, -680), (90, -680), (104, -650), (104, LOW, 1)]), "deep", -2.6, 0),
        P(box(-84, -650, -80, -234) + box(80, -650, 84, -234) + box(-84, -652, 84, -648) + box(-84, -236, 84, -232), C.lamp, opacity=0.7),
        P(crest_d(0, -548, 52), C.lamp, opacity=0.9),
        P(cut([(-70, -262, 1), (-40, -350), (-14, -300, 1), (20, -400), (72, -262, 1)]), C.dim)
        + P("".join(limb([(-60, y, 1), (0, y - 6, 3), (60, y, 1)]) for y in (-446, -430)), C.dim),
    )


def half_gate(a, C):
    """The other half stands in the hills, and looks the other way."""
    st = "".join(disc(x, y, 7) for x in (-70, -35, 0, 35, 70) for y in range(-640, -230, 56))
    return on_legs(
        a,
        C,
        lt(C, BODY, "face", -2.6, 0),
        P(box(-88, TOP + 10, 88, LOW - 24), C.dim),
        lt(C, st, "lamp", -1.4, 1.4),
        lt(C, disc(0, -440, 48), "deep") + P(crest_d(0, -440, 32), C.lamp),
        lt(C, cut([(-150, -742, 1), (-104, -700), (110, -700, 1), (110, -646, 1), (-140, -646, 1)]), "deep", -3, 2.4) + P(box(-100, -684, 104, -664), C.dim),
        lt(C, cut([(64, -742, 1), (72, -704, 1), (90, -716, 1), (110, -700, 1), (110, -646, 1), (60, -646, 1)]), "deep"),
    )


# ---- rooms: up to the beams ------------------------------------------------------------------------------------------
def hall(a, C, *what):
    return G(
        None,
        soft(a, box(-112, -742, 112, LOW), 0.34, -13, 9),
        lt(C, box(-112, -742, -84, 4) + box(84, -742, 112, 4), "body", -2.6, 0),
        P(box(-86, -738, 86, LOW), C.deep),
        *what,
        lt(C, box(-132, -230, 132, -208), "body", -2, 1.8),
        lt(C, box(-150, -762, 150, -736) + box(-130, -782, 130, -762), "body", -2, 1.8),
    )


def swag(a, C):
    f = lambda s: cut([(s * 86, -736, 1), (s * 2, -736, 1), (s * 16, -560), (s * 66, -420, 1), (s * 70, -300), (s * 86, -230, 1)])
    return hall(
        a,
        C,
        P(cut([(-50, -232, 1), (-50, -470), (0, -560), (50, -470), (50, -232, 1)]), C.lamp, opacity=0.55),
        lt(C, f(-1), "cloth"),
        lt(C, f(1), "cloth"),
        P("".join(limb([(s * x, -730, 2), (s * (x + 10), -560, 4), (s * 74, -430, 1)]) for s in (-1, 1) for x in (22, 42, 62)), C.cloth2),
        lt(
            C,
            "".join(cut([(s * 58, -430, 1), (s * 86, -436, 1), (s * 86, -418, 1), (s * 60, -412, 1)]) for s in (-1, 1))
            + "".join(cut([(x, -738, 1), (x + 43, -738, 1), (x + 34, -694), (x + 21, -684), (x + 8, -694)]) for x in (-86, -43, 0, 43)),
            "lamp",
        ),
    )


def coats(a, C):
    one = lambda x, y, c: lt(
        C,
        cut(
            [
                (x - 8, y, 1),
                (x + 8, y, 1),
                (x + 30, y + 18),
                (x + 34, y + 92, 1),
                (x + 20, y + 96, 1),
                (x + 22, y + 188, 1),
                (x - 24, y + 184, 1),
                (x - 20, y + 94, 1),
                (x - 34, y + 90, 1),
                (x - 30, y + 18),
            ]
        ),
        c,
    ) + P(limb([(x, y + 12, 1.4), (x + 1, y + 180, 1.4)]), C.deep)
    return hall(
        a,
        C,
        lt(C, box(-86, -700, 86, -690) + box(-86, -470, 86, -460), "light"),
        one(-44, -684, "cloth"),
        one(38, -680, "face"),
        one(-2, -686, "cloth2"),
        one(-40, -452, "face"),
        one(42, -448, "cloth"),
        one(2, -456, "light"),
    )


def cabinet(a, C):
    return hall(
        a,
        C,
        *[
            lt(C, box(x + 3, y + 3, x + w - 3, y + 67), ("face", "light")[(i + j) % 3 == 0])
            + P(box(x + w / 2 - 14, y + 13, x + w / 2 + 14, y + 26), "#F0E2CC")
            + P(box(x + w / 2 - 9, y + 42, x + w / 2 + 9, y + 48), C.lamp)
            for j, y in enumerate(range(-736, -240, 71))
            for i, (x, w) in enumerate(((-86, 86), (0, 86)) if j % 2 else ((-86, 57), (-29, 58), (29, 57)))
        ],
    )


def spools(a, C):
    one = (
        lambda l, u, c: lt(C, cut([(-64, l - 16, 1), (-70, (l + u) / 2), (-64, u + 16, 1), (64, u + 16, 1), (70, (l + u) / 2), (64, l - 16, 1)]), c)
        + P("".join(cut([(-68, y, 1), (68, y - 7, 1), (68, y - 4, 1), (-68, y + 3, 1)]) for y in range(int(u) + 30, int(l) - 16, 13)), C.deep, opacity=0.3)
        + lt(C, box(-82, l - 18, 82, l - 2) + box(-82, u + 2, 82, u + 18), "light")
    )
    return hall(a, C, *[one(l, u, ("cloth", "lamp", "face", "cloth2")[i]) for i, (l, u) in enumerate(floors(4, -738))])


def faces(a, C):
    def one(y, k):
        e = lambda s: cut([(s * 14, y - 14), (s * 34, y - 24), (s * 52, y - 12), (s * 32, y - 6)])
        m = (
            cut([(-40, y + 26, 1), (0, y + 42), (40, y + 26, 1), (0, y + 66)]),
            cut([(-36, y + 58, 1), (0, y + 32), (36, y + 58, 1), (0, y + 44)]),
            disc(0, y + 46, 15),
        )[k]
        return (
            lt(
                C,
                cut([(-70, y - 62, 1), (0, y - 78), (70, y - 62, 1), (74, y + 10), (40, y + 70), (0, y + 84), (-40, y + 70), (-74, y + 10)]),
                ("light", "face", "cloth")[k],
            )
            + P(e(-1) + e(1) + m, C.deep)
            + P(limb([(0, y - 20, 2), (5, y + 14, 5), (-4, y + 20, 1)]), C.dim)
        )

    return hall(a, C, one(-654, 0), one(-486, 1), one(-318, 2))


def files(a, C):
    r = random.Random(9)
    out = []
    for l, u in floors(5, -738):
        x = -82
        while x < 74:
            w, h = r.choice((11, 15, 20, 26)), r.uniform(62, 88)
            out.append(
                P(box(x, l - 8 - h, min(x + w, 84), l - 8), r.choice((C.face, C.light, C.cloth, C.cloth2, C.dim)))
                + P(box(x + 2, l - h + 8, min(x + w, 84) - 2, l - h + 13), C.lamp, opacity=0.7)
            )
            x += w + 2
    return hall(a, C, *out, lt(C, "".join(box(-86, l - 8, 86, l) for l, u in floors(5, -738)), "body"))


def clockwork(a, C):
    return hall(
        a,
        C,
        *[
            lit_cog(cog(x, y, r, k, 0.16, 0.22, 5, t), getattr(C, c), C.rim)
            for x, y, r, k, t, c in (
                (-34, -640, 58, 13, 0, "face"),
                (40, -548, 44, 10, 0.3, "light"),
                (-30, -442, 62, 14, 0.1, "cloth"),
                (44, -344, 40, 9, 0.2, "face"),
                (-36, -290, 36, 9, 0, "light"),
            )
        ],
        lt(C, limb([(74, -736, 3), (74, -590, 3)]) + limb([(-76, -600, 3), (-78, -240, 3)]), "lamp"),
    )


def sandbags(a, C):
    one = (
        lambda x, y, s, c: P(limb([(x, -738, 1.6), (x, y - 60 * s, 1.6)]), C.lamp)
        + lt(
            C,
            cut(
                [
                    (x - 9 * s, y - 62 * s, 1),
                    (x + 9 * s, y - 62 * s, 1),
                    (x + 30 * s, y - 20 * s),
                    (x + 26 * s, y + 26 * s),
                    (x, y + 32 * s),
                    (x - 26 * s, y + 26 * s),
                    (x - 30 * s, y - 20 * s),
                ]
            ),
            c,
        )
        + P(box(x - 11 * s, y - 58 * s, x + 11 * s, y - 50 * s), C.lamp)
    )
    return hall(
        a,
        C,
        P(box(-86, -740, 86, LOW), C.dim),
        *[
            one(*q)
            for q in (
                (-52, -610, 1, "face"),
                (4, -560, 1.1, "cloth"),
                (54, -630, 0.9, "light"),
                (-46, -440, 1.1, "light"),
                (50, -460, 1.1, "face"),
                (2, -380, 1, "cloth2"),
                (-50, -290, 1, "face"),
                (50, -290, 1.05, "cloth"),
            )
        ],
    )


def verdict(a, C):
    """It is very long, and ends with a place for another seal."""
    return hall(
        a,
        C,
        lt(C, cut([(-62, -716, 1), (62, -716, 1), (60, -480), (64, -262, 1), (0, -270), (-63, -260, 1)]), "#E2C8B4"),
        P(
            "".join(box(x, y, x + 9, y + h) for x in (-44, -22, 0, 22, 42) for y, h in ((-690, 42), (-640, 70), (-560, 34), (-516, 62), (-444, 48))),
            C.deep,
            opacity=0.72,
        ),
        P(box(-30, -368, 30, -308), C.cloth) + P(crest_d(0, -338, 19), "#F2DCC8"),
        lt(
            C, cut([(-78, -728, 1), (78, -728, 1), (78, -708, 1), (-78, -708, 1)]) + cut([(-78, -268, 1), (78, -268, 1), (78, -248, 1), (-78, -248, 1)]), "lamp"
        ),
    )


# ---- rooms without a gatehouse: the wall over a door, as wide as it and four units high, again and again up to the ceiling -----------------------
def wall(a, C, *what):
    return G(None, P(box(0, 0, 166, 256), C.deep), *what, lt(C, box(0, 0, 15, 256) + box(151, 0, 166, 256), "body", -2, 0))


def paper_wall(a, C):
    """Somebody is still up behind every second screen."""
    pane = (
        lambda y, c: P(box(17, y + 6, 149, y + 96), c)
        + P("".join(box(x, y + 6, x + 3, y + 96) for x in (48, 81, 114)) + box(17, y + 36, 149, y + 39) + box(17, y + 66, 149, y + 69), C.body)
        + P(box(21, y + 103, 145, y + 123), C.face)
    )
    return wall(
        a, C, pane(0, mix(C.lamp, C.face, 0.3)), pane(128, mix(C.lamp, C.face, 0.72)), lt(C, box(0, 0, 166, 7) + box(0, 128, 166, 135), "body", -1, 1.6)
    )


def plank_wall(a, C):
    return wall(
        a,
        C,
        P("".join(box(x, 0, x + 24, 256) for x in (17, 44, 71, 98, 125)), C.face),
        P("".join(disc(x, y, 2.6) for x in (29, 56, 83, 110, 137) for y in (20, 236)), C.deep),
    )


def shelf_wall(a, C):
    """Scrolls below, books above, and a ladder's length away from any of them."""
    r = random.Random(12)
    out = []
    for i, y in enumerate((64, 128, 192, 256)):
        x = 18
        while x < 138:
            if i % 2:
                out.append(P(disc(x + 12, y - 20, 11), r.choice((C.cloth, C.light, C.face))) + P(disc(x + 12, y - 20, 4), C.deep))
                x += 25
            else:
                w, h = r.choice((10, 14, 18)), r.uniform(34, 50)
                out.append(
                    P(box(x, y - 8 - h, min(x + w, 148), y - 8), r.choice((C.face, C.light, C.cloth, C.cloth2)))
                    + P(box(x + 2, y - h, min(x + w, 148) - 2, y - h + 4), C.lamp, opacity=0.6)
                )
                x += w + 2
    return wall(a, C, *out, lt(C, "".join(box(0, y - 8, 166, y) for y in (64, 128, 192, 256)), "body", -1, 1.6))


def bolt_wall(a, C):
    """Cloth for all that there should have been."""
    one = (
        lambda y, x, c: lt(C, cut([(x, y + 6, 1), (x + 112, y + 6, 1), (x + 112, y + 46, 1), (x, y + 46, 1)]), c, -1.4, 1.8)
        + P(box(x, y + 18, x + 112, y + 21) + box(x, y + 33, x + 112, y + 35), C.deep, opacity=0.3)
        + P(disc(x + 112, y + 26, 20), C.light)
        + P(disc(x + 112, y + 26, 13), c if c[0] == "#" else getattr(C, c))
        + P(disc(x + 112, y + 26, 6), C.deep)
    )
    return wall(a, C, *[one(y, x, c) for y, x, c in ((0, 18, "cloth"), (51, 14, "face"), (102, 19, "lamp2"), (153, 15, "cloth2"), (204, 18, "light"))])


def curtain_wall(a, C):
    """Velvet, for seats that are as good as sold."""
    f = lambda x, c: lt(C, cut([(x, 0, 1), (x + 26, 0, 1), (x + 27, 128), (x + 26, 256, 1), (x, 256, 1), (x - 1, 128)]), c, -1.6, 0)
    return wall(
        a,
        C,
        *[f(17 + i * 26.6, ("cloth", "cloth2", "face")[i % 3]) for i in range(5)],
        lt(C, box(15, 196, 151, 210), "lamp", -1, 1.6)
        + P("".join(cut([(x, 210, 1), (x + 11, 210, 1), (x + 5.5, 232, 1)]) for x in range(17, 146, 12)), C.lamp2),
    )


def coat_wall(a, C):
    """What is left in the cloakroom. Somebody has hung it up to the ceiling."""
    one = lambda x, y, c: lt(
        C,
        cut(
            [
                (x - 7, y, 1),
                (x + 7, y, 1),
                (x + 25, y + 14),
                (x + 28, y + 62, 1),
                (x + 18, y + 64, 1),
                (x + 19, y + 104, 1),
                (x - 20, y + 102, 1),
                (x - 18, y + 64, 1),
                (x - 28, y + 61, 1),
                (x - 24, y + 14),
            ]
        ),
        c,
    ) + P(limb([(x, y + 8, 1.2), (x + 1, y + 100, 1.2)]), C.deep)
    return wall(
        a,
        C,
        *[
            lt(C, box(15, y, 151, y + 8), "light", -1, 1.4) + one(48, y + 12, p) + one(116, y + 14, q) + one(82, y + 10, r)
            for y, p, q, r in ((0, "cloth", "face", "cloth2"), (128, "face", "cloth2", "cloth"))
        ],
    )


def spool_wall(a, C):
    """Thread in all colours, and none of them is the one that is missing."""
    one = (
        lambda x, y, c: lt(
            C, cut([(x - 25, y + 12, 1), (x - 28, y + 31), (x - 25, y + 50, 1), (x + 25, y + 50, 1), (x + 28, y + 31), (x + 25, y + 12, 1)]), c, -1.4, 1.4
        )
        + P("".join(box(x - 26, q, x + 26, q + 2) for q in range(y + 18, y + 48, 7)), C.deep, opacity=0.3)
        + P(box(x - 31, y + 5, x + 31, y + 13) + box(x - 31, y + 49, x + 31, y + 57), C.light)
    )
    return wall(
        a,
        C,
        *[one(x, y, ("cloth", "lamp2", "face", "cloth2")[(i + j * 3) % 4]) for j, y in enumerate((0, 64, 128, 192)) for i, x in enumerate((49, 117))],
        lt(C, "".join(box(15, y - 5, 151, y + 1) for y in (64, 128, 192, 256)), "body", -1, 1.4),
    )


def drawer_wall(a, C):
    return wall(
        a,
        C,
        *[
            lt(C, box(x + 2, y + 3, x + w - 2, y + 61), ("face", "light")[(i + j) % 3 == 0], -1.4, 1.6)
            + P(box(x + w / 2 - 14, y + 12, x + w / 2 + 14, y + 24), "#F0E2CC")
            + P(box(x + w / 2 - 9, y + 40, x + w / 2 + 9, y + 46), C.lamp)
            for j, y in enumerate((0, 64, 128, 192))
            for i, (x, w) in enumerate(((15, 68), (83, 68)) if j % 2 else ((15, 45), (60, 46), (106, 45)))
        ],
    )


# ---- what is below them: a frame, a door that slides, a grille that falls ---------------------------------------------------
def frame(a, C, lattice_=False):
    g = a.lin("inside", [(0, mix(C.deep, "#2A1A48", 0.4)), (0.6, mix(C.dim, "#5B3A6C", 0.4)), (1, mix(C.lamp2, C.dim, 0.45))], -210, -4)
    o = limb([(-62, 2, 10), (-59, -100, 8), (-57, -206, 8.5)]) + limb([(62, 2, 10), (59, -100, 8), (57, -206, 8.5)])
    b = cut([(-88, -196, 1), (-84, -211, 1), (84, -212, 1), (89, -196, 1), (78, -193, 1), (-78, -192, 1)])
    hung = "".join(
        cut([(x, -193, 1), (x + 25, -193, 1), (x + 23, -168), (x + 25, -158 - (i % 2) * 5, 1), (x + 12, -163), (x + 1, -157, 1)])
        for i, x in enumerate((-52, -26, 1, 27))
    )
    return G(
        None,
        shadow(a, o + b, 0.4, -7, 5),
        P(box(-54, -196, 54, 0), g),
        P(hung, C.cloth),
        lit(o, C.deep, "#FFC861", -2.4, 0.4),
        lit(cut([(-78, 3, 1), (-74, -12, 1), (-47, -13, 1), (-44, 3, 1)]) + cut([(44, 3, 1), (47, -12, 1), (74, -12, 1), (79, 3, 1)]), C.body, C.rim, -1.6, 2),
        lit(b, C.deep, "#FFC861", -2, 2),
        P(snow_d([(-84, -211), (84, -212)], 8, 4), C.snow) if C.snow else "",
    )


SHUT = cut([(-42, 0, 1), (-43, -190, 1), (-34, -196, 1), (36, -195, 1), (43, -187, 1), (42, 0, 1)])


def crest(C):
    return P(disc(0, -98, 23), mix(C.deep, "#120A26", 0.3)) + P(crest_d(0, -98, 15), "#3FB59B")


def shut(a, C, *what):
    return G(None, shadow(a, SHUT, 0.4, -6, 4), lit(SHUT, C.body, "#FFC861", -2.4, 1), *what, crest(C))


def planks(a, C):
    return shut(
        a,
        C,
        P("".join(box(x, -188, x + 18, -6) for x in (-38, -18, 2, 22)), C.dim),
        lt(C, "".join(box(-44, y, 44, y + 13) for y in (-172, -44)), "light", -1.4, 1.4)
        + P("".join(disc(x, y, 2.4) for x in (-32, -11, 11, 32) for y in (-165.5, -37.5)), C.deep),
        P(snow_d([(-40, -2), (0, -8), (40, -2)], 9, 2), C.snow) if C.snow else "",
    )


def blind(a, C):
    return shut(
        a,
        C,
        P("".join(cut([(-37, y, 1), (37, y - 2, 1), (37, y + 9, 1), (-37, y + 11, 1)]) for y in range(-188, -10, 15)), C.light),
        P(box(-25, -190, -21, -6) + box(21, -190, 25, -6), C.cloth),
    )


def iron(a, C):
    return shut(
        a,
        C,
        P("".join(poly((-35, y), (35, y), (35, y + 52), (-35, y + 52)) for y in (-186, -126, -66)), C.dim),
        P("".join(disc(x, y, 3.2) for x in (-28, 28) for y in (-179, -141, -119, -81, -59, -21)), C.lamp, opacity=0.8),
        P("".join(box(-26, y, 26, y + 4) for y in (-170, -160, -42, -32)), C.deep),
    )


def screen(a, C):
    return shut(
        a,
        C,
        P(box(-34, -188, 34, -46), mix(C.lamp, C.dim, 0.35)),
        P("".join(box(x, -188, x + 3, -46) for x in (-14, 11)) + "".join(box(-34, y, 34, y + 3) for y in (-164, -140, -116, -92, -68)), C.body),
        P(box(-34, -38, 34, -8), C.dim),
    )


def grille(a, C, kind):
    o = box(-38, -200, 38, 0)
    feet = "".join(cut([(x - 5, -6, 1), (x + 5, -6, 1), (x, 10, 1)]) for x in (-30, -10, 10, 30))
    poles = "".join(lit(limb([(x, 0, 4.6), (x, -100, 4.2), (x, -200, 4.6)]), C.body, "#FFC861" if x > 20 else C.light, -1.6, 0) for x in (-30, -10, 10, 30))
    if kind is iron:
        more = "".join(lit(disc(x, y, 8.5), C.light, "#FFC861", -1.2, 1.2) + P(disc(x, y, 3.6), C.deep) for y in (-170, -112, -54) for x in (-20, 0, 20))
        bands = ""
    elif kind is blind:
        bands = "".join(limb([(-36, y, 4), (36, y - 52, 4)]) + limb([(36, y, 4), (-36, y - 52, 4)]) for y in (-16, -76, -136))
        more = ""
    elif kind is screen:
        bands = "".join(box(-39, y, 39, y + 7) for y in range(-192, -10, 30))
        more = ""
    else:
        bands = "".join(poly((-39, y), (39, y + 1), (39, y + 12), (-39, y + 11)) for y in (-176, -118, -60))
        more = P("".join(disc(x, y + 6, 2.6) for x in (-30, -10, 10, 30) for y in (-176, -118, -60)), C.lamp)
    return G(None, shadow(a, o, 0.28, -7, 4), P(feet, C.deep), poles, lit(bands, C.light, "#FFC861", -1.4, 1.4) if bands else "", more)


N, D = "#F2B06C", "#FFE2A6"
STAGES = dict(
    moonfield=(cakes, planks, tones("#6070A4", "#3C4A80", "#C0A07E")),
    mist=(torn_kite, blind, tones("#6E9A80", "#3E6A64", "#B8A878")),
    weave=(loom, blind, tones("#A0604E", "#5A3044", "#D8925E")),
    first_gate=(pine, planks, tones("#8A5A62", "#4E3048", "#7C5A8C")),
    fires=(beacon, planks, tones("#5C5590", "#37326A", "#A8648A", N, SNOW)),
    graves=(pagoda, planks, tones("#3F6F78", "#24485A", "#7E8A9A", N, SNOW)),
    halves=(paper_lanterns, planks, tones("#6E4478", "#45295C", "#B4627E", "#F4C07A", SNOW)),
    ribbon=(parcels, planks, tones("#4A6CA8", "#2A3F7C", "#B08A86", N, SNOW)),
    herbs=(herb_loft, planks, tones("#4B7062", "#2A4848", "#6E9A5E")),
    lake=(ice_house, planks, tones("#5C9ABE", "#2B4C84", "#C08A8E", "#FFD79A", SNOW)),
    stair=(tablets, planks, tones("#7676A8", "#454680", "#A87C9A", N, SNOW)),
    closed=(boarded, planks, tones("#6A5468", "#43344E", "#A8604E", N, SNOW)),
    tenant=(lodger, planks, tones("#7A6280", "#4C3C60", "#9A6E86", N, SNOW)),
    uncollected=(shields, planks, tones("#6A6A66", "#3E4150", "#8E6A58", N, SNOW)),
    chairs=(chairs, planks, tones("#7E8AA6", "#465270", "#A0A8BC", N, SNOW)),
    wedding=(presents, blind, tones("#9A6E9A", "#644468", "#D88A96", D)),
    kites=(pigeonholes, blind, tones("#5A9A92", "#386A70", "#DE9F7C", D)),
    parasols=(parasol_tiers, blind, tones("#A8705E", "#74404E", "#B4526A", D)),
    great_chair=(drawers, blind, tones("#7E9A66", "#4E6A56", "#C08A5E", D)),
    drum_stair=(drums, blind, tones("#A07850", "#6A4640", "#B06A50", D)),
    let_fields=(granary, blind, tones("#6A86B0", "#445A86", "#C8A070", "#E4C684")),
    light_rain=(headlong, blind, tones("#5C9A80", "#366A66", "#DCA07E", D)),
    pillows=(pillows, blind, tones("#A46A96", "#6C3E70", "#D8879A", D)),
    thunder=(coil, blind, tones("#76828E", "#47505E", "#A89A7A", "#D8B27A")),
    clear_sky=(halved, blind, tones("#6E8EB0", "#46648E", "#D0A890", D)),
    whole_road=(weathercock, blind, tones("#8AA070", "#566E58", "#C8785E", D)),
    highest_roof=(all_tiles, blind, tones("#B07E48", "#744A3C", "#B4603E", D)),
    ember_ash=(flat_moon, iron, tones("#7C5A6A", "#4E3850", "#A8707A", "#F0CE9A")),
    ember_kiln=(chimney, iron, tones("#8A5048", "#55303C", "#A8624E")),
    ember_backs=(from_behind, iron, tones("#8A6068", "#4C2E48", "#A8707A", "#F0CE9A")),
    ember_dogs=(stone_dog, iron, tones("#777058", "#4A4640", "#9A7A5E", "#F0CE8A")),
    ember_kennel=(kennels, iron, tones("#8A4E5E", "#552C48", "#B06A5E")),
    ember_ink=(inkstick, iron, tones("#565A76", "#34364E", "#9A7A76", "#E0C090")),
    ember_gate=(half_gate, iron, tones("#7A4A78", "#482A5C", "#B46A72")),
    rows=(swag, screen, tones("#9A5A70", "#4C2E4E", "#A8485E")),
    out=(coats, screen, tones("#4E7A72", "#26443F", "#7E5A70")),
    office=(cabinet, screen, tones("#6A8A80", "#3E4E5A", "#B08A6A", D)),
    scissors=(spools, screen, tones("#7A6A9A", "#453A60", "#B05E70", "#D8AE6E")),
    ember_masks=(faces, screen, tones("#5E8A80", "#25424C", "#A8605E")),
    ember_court=(files, screen, tones("#62667E", "#363A50", "#7A5264")),
    ember_below=(clockwork, screen, tones("#74765E", "#3E4034", "#8A6A4E")),
    ember_loft=(sandbags, screen, tones("#8A76A0", "#4A3C64", "#A8707E")),
    ember_verdict=(verdict, screen, tones("#7E5068", "#3C2444", "#A8484A")),
)

# Where the place has a gatehouse already, or none: the door alone.
DOORS = dict(
    evening=(planks, tones("#5A4070", "#3A2858", "#A86E8A")),
    steps=(blind, tones("#5E8A72", "#2F5A5A", "#C8A06E")),
    hill=(planks, tones("#4A5C94", "#2C3A70", "#8E86B0")),
    cliff=(planks, tones("#7A5468", "#4C3048", "#B48A5E")),
    camp=(planks, tones("#7E4C50", "#4A2A3A", "#C08A6A")),
    pond=(screen, tones("#6E5A70", "#3B2A44", "#B0707E")),
    capital=(screen, tones("#54709A", "#31456C", "#8E4A76")),
    indoors=(screen, tones("#7A5A62", "#46304A", "#B0707E")),
    bath=(screen, tones("#8A6650", "#543A3E", "#C08E6A")),
    hush=(screen, tones("#4E7480", "#223E4C", "#6E8A8E")),
    attic=(screen, tones("#6476A4", "#34406C", "#A07A90")),
    indoors_red=(screen, tones("#8A4E5E", "#4A2440", "#B05A50")),
)

WALLS = dict(
    uncollected=plank_wall,
    bath=paper_wall,
    hush=shelf_wall,
    attic=bolt_wall,
    office=drawer_wall,
    rows=curtain_wall,
    out=coat_wall,
    scissors=spool_wall,
    ember_below=plank_wall,
)


def cut_all(name):
    tower_, door, C = STAGES[name] if name in STAGES else (None, *DOORS[name])
    k = Kit(name.replace("_", "-"))
    if tower_:
        k.put("tower", 400, 810, 200, 792, tower_, C)
    if name in WALLS:
        k.put("pillar", 166, 256, 0, 0, WALLS[name], C, tiles=True)
    k.put("doorway", 200, 232, 100, 222, frame, C)
    k.put("slab", 112, 214, 56, 206, door, C)
    k.put("bars", 110, 232, 56, 212, grille, C, door)
    k.save()


if __name__ == "__main__":
    for name in sys.argv[1:] or (*STAGES, *DOORS):
        cut_all(name)
