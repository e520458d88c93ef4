"""Places of the ember gorge with a view of their own, one for each stage: python3 gorge.py [ash ...]. From afternoon to dusk; what was thrown away after the
play lies, hangs and leans everywhere, and is as large as hills."""
import sys
from ember import *
from hours import mist_sheets, rain_sheets


def hour(name, top, low, deep, light, **more):
    """A palette from four colours: the sky above and at the horizon, the ink of what is near, and the light on its edges."""
    q = lambda t: mix(low, deep, t)
    T = dict(
        EMBER,
        name=name,
        moon=(-900, -900, 10),
        discslits="",
        stars=[],
        tale=None,
        sheetfn=mist_sheets,
        disc=mix(light, "#FFFFFF", 0.3),
        halo=light,
        rimfar=light,
        foldo=(0.4, 0.3),
        sky=[(0, top), (0.2, mix(top, low, 0.26)), (0.4, mix(top, low, 0.62)), (0.6, low), (1, low)],
        sheets=[mix(top, deep, 0.66), mix(top, deep, 0.42), mix(top, deep, 0.2)],
        mist=[q(0.3), mix(low, light, 0.4)],
        far=[q(0.34), q(0.12)],
        far2=[q(0.5), q(0.24)],
        mid=[q(0.68), q(0.42)],
        grove=[q(0.74), q(0.5)],
        grove2=[q(0.87), q(0.62)],
        house=q(0.84),
        roof=q(0.92),
        water=light,
        window="#FFD27A",
        haze=mix(low, light, 0.25),
        haze2=q(0.4),
        near=mix(deep, "#07040F", 0.66),
        near2=mix(deep, "#07040F", 0.3),
        near3=mix(deep, low, 0.12),
    )
    return dict(T, **more)


def ridges(a, T, back=EM_BACK, front=EM_FRONT, lift=0, o=0.55):
    up = lambda pts: [(x, y + lift) + tuple(c) for x, y, *c in pts]
    return far_mountains(a, T, up(back), up(front), " ", " ", (340, 520)) + haze(a, T, "haze1", 480 + lift, 720 + lift, T["haze"], o)


def land(a, T, id, pts, cols, y1, y2, *on, sh=0.2):
    """A sheet of ground from edge to edge, and what stands on it."""
    return (
        tiled(id + "-on", *on)
        + P(wrap(pts), "#1B1636", opacity=sh, filter=a.blur("soft9", 9), transform="translate(-4 -7)")
        + P(wrap(pts), a.lin(id, [(0, cols[0]), (1, cols[1])], y1, y2))
    )


def put(d, x, y, s=1, turn=0, sx=None):
    return f'<g transform="translate({n(x)} {n(y)}) rotate({turn}) scale({n(sx or s, 3)} {n(s, 3)})">{d}</g>'


def body(a, id, cols, y1, y2):
    return a.lin(id, [(0, cols[0]), (1, cols[1])], y1, y2)


def fringe(a, T, hang, low="", back=""):
    """Before everything: what hangs in from above and lies below; the middle stays free. The sheets of chapter 1 have bamboo there."""
    f = a.blur("soft1", 1.2)
    return tiled("near-all", P(back, T["near2"], filter=f), P(hang, T["near"], filter=f), P(low, T["near"], filter=f))


def on_strings(spec, thing, w=1.5):
    """spec = [(x, length, size)]: things on strings at the upper edge."""
    return "".join(limb([(x, -20, w), (x, L, w)]) + thing(x, L, s) for x, L, s in spec)


# ---- earth, lamps and grass of a place: what it doesn't have looks as in the rest of the gorge ----------------------------------------
def soil(lip, top, body, stone, grass, **more):
    """Colours of a place's earth: the walking line, what lies below it, its stones and what grows."""
    dark = mix(body, "#0A0614", 0.5)
    return dict(
        EMBER,
        lip=lip,
        soil=top,
        soil2=mix(top, body, 0.55),
        body=body,
        deep=dark,
        stone=stone,
        stone2=mix(stone, body, 0.6),
        root=mix(body, dark, 0.5),
        moss=mix(grass, stone, 0.3),
        moss2=mix(grass, body, 0.5),
        jade=grass,
        wood=mix(body, top, 0.3),
        wood2=mix(top, stone, 0.3),
        wood3=mix(body, dark, 0.3),
        **more,
    )


def own_ground(k, T, post_, blades):
    """The whole kit of the ground, with the place's lamp; gate and shrine keep their shapes. Gatehouses are in gatehouses.py."""
    plain = dict(T, gold=mix(T["stone"], T["lip"], 0.4))  # no embers in this earth
    ground_kit(k, plain, rock_wing, teeth, 11)
    skins(k, T, lambda a, T: lamp_on(a, T, *post_(a, T)), mine_gate)
    for i, s in enumerate((14, 21, 30), 1):
        k.put(f"grass-{i}", 60, 44, 34, 40, lambda a, s=s, i=i: blades(T, s, i))
    k.put("leaves", 170, 200, 140, 10, root, T)
    from snow import cave

    wall = [mix(T["soil"], T["stone"], t) for t in (0.5, 0.34, 0.66)]
    k.put("cave", 640, 384, 0, 0, cave, *wall, tiles=True)
    k.put("cave-mouth", 96, 384, 0, 0, mouth, wall[0], wall[2], tiles=True)


def lamp_on(a, T, post_, *more):
    """Whatever holds it, the lamp hangs where all lamps hang."""
    return G(
        "lantern-post",
        shadow(a, post_),
        lit(post_, T["wood"], T["rim"], -2.2, 1),
        *more,
        P("M-55 -232h2v28h-2z", T["stone"]),
        lantern_body(a, T, -54, -204, 0.95),
    )


def lath_post(a, T):
    return limb([(4, 2, 9), (-2, -120, 7), (6, -262, 6)]) + limb([(10, -214, 4), (-30, -238, 4), (-72, -230, 3)]) + limb([(-34, 2, 5), (2, -110, 4)]), P(
        disc(2, -222, 3) + disc(0, -108, 3), T["rim"]
    )


def cup_post(a, T):
    return "".join(cut([(-9, 2 - i * 27, 1), (-17, -24 - i * 27, 1), (17, -24 - i * 27, 1), (9, 2 - i * 27, 1)]) for i in range(9)) + limb(
        [(0, -236, 5), (-30, -246, 5), (-74, -234, 3)]
    ), P("".join(box(-16, -25 - i * 27, 16, -22 - i * 27) for i in range(9)), "#7FA597")


def brush_post(a, T):
    return cut([(-8, 2, 1), (-7, -214, 1), (7, -214, 1), (8, 2, 1)]) + cut(
        [(-11, -212, 1), (-15, -240), (-7, -262), (3, -292, 1), (9, -262), (15, -240), (11, -212, 1)]
    ) + limb([(0, -200, 4), (-30, -236, 4), (-66, -234, 3)]), P(box(-11, -216, 11, -206) + box(-8, -130, 8, -127) + box(-8, -66, 8, -63), T["stone"])


def picket_post(a, T):
    return cut([(-20, 2, 1), (-18, -236, 1), (-8, -252, 1), (2, -236, 1), (2, 2, 1)]) + cut(
        [(6, 2, 1), (5, -150, 1), (14, -164, 1), (24, -150, 1), (25, 2, 1)]
    ) + box(-26, -120, 34, -111) + box(-26, -40, 34, -31) + limb([(-8, -222, 5), (-40, -238, 4), (-74, -234, 3)]), ring(-54, -226, 8, 5, T["stone"])


def swan_post(a, T):
    return limb([(0, 2, 8), (0, -120, 5), (2, -236, 4), (-12, -270, 4), (-38, -272, 4), (-54, -252, 3), (-54, -230, 2)]) + cut(
        [(-20, 2, 1), (-12, -22, 1), (12, -22, 1), (20, 2, 1)]
    ) + box(-26, -190, 26, -184), P(disc(-26, -187, 4) + disc(26, -187, 4), T["stone"])


def dry(T, s, i):
    r = random.Random(i)
    return G(
        None,
        P(
            "".join(leaf(x, 2, s * r.uniform(0.7, 1.2), 3.4, an, s * 0.2) for x, an in ((-9, -112), (-4, -98), (1, -84), (6, -70), (10, -58))[: 3 + i % 3]),
            T["jade"],
        ),
        P(cut([(-20, 2, 1), (-6, -4), (10, -3), (20, 2, 1)]), T["moss2"]),
    )


def shards(T, s, i):
    return G(
        None,
        *[
            P(cut([(x - h * 0.3, 2, 1), (x - h * 0.46, -h * 0.6, 1), (x + h * 0.5, -h * 0.7, 1), (x + h * 0.3, 2, 1)]), c)
            for x, h, c in ((-12, s * 0.6, T["jade"]), (4, s * 0.9, mix(T["jade"], T["stone"], 0.5)), (16, s * 0.5, T["jade"]))[: 1 + i]
        ],
    )


def strokes(T, s, i):
    return G(
        None,
        P(
            "".join(
                limb([(x, 2, 2.6), (x + q * 0.4, -h * 0.6, 2), (x + q, -h, 0.5)])
                for x, h, q in ((-10, s * 0.7, -7), (-3, s * 1.1, -4), (4, s, 6), (11, s * 0.6, 10))[: 2 + i]
            ),
            T["jade"],
        ),
    )


# ---- 46: painted moons lie in the gorge ----------------------------------------------------------------------------
ASHROAD = hour("ember-ash", "#8F6076", "#F3CDA6", "#43284A", "#FFEBCB", moon=(1500, 214, 70), mist=["#C79A92", "#F8DDB8"], sheetfn=mist_sheets)


def painted_moon(a, T, id, r, cols, paint, bite=0):
    """A moon as high as a hill: a board with craters, laths behind its torn edge."""
    m = disc(0, 0, r)
    hare = cut(
        [
            (-0.5 * r, 0.1 * r),
            (-0.46 * r, -0.2 * r),
            (-0.24 * r, -0.34 * r),
            (0.02 * r, -0.3 * r),
            (0.1 * r, -0.5 * r, 1),
            (0.17 * r, -0.28 * r),
            (0.3 * r, -0.16 * r),
            (0.26 * r, 0.04 * r),
            (0.06 * r, 0.16 * r),
            (-0.2 * r, 0.24 * r),
        ]
    )
    hole = (
        cut(
            [
                (r * 0.62, -r * 0.98, 1),
                (r * 0.44, -r * 0.74),
                (r * 0.54, -r * 0.52, 1),
                (r * 0.7, -r * 0.5),
                (r * 0.78, -r * 0.28, 1),
                (r * 1.1, -r * 0.3, 1),
                (r * 1.1, -r * 0.98, 1),
            ]
        )
        if bite
        else ""
    )
    g = a.lin(id, [(0, cols[0]), (1, cols[1])], -r, r)
    c = a.clip(id + "c", m)
    laths = "".join(limb([(r * 0.3, -r * q, r * 0.014), (r * 0.98, -r * (q + 0.1), r * 0.014)]) for q in (0.42, 0.6, 0.78))
    return (
        P(m, "#1B1636", opacity=0.2, filter=a.blur("soft12m", 12, -600, -600, 1200, 1200), transform="translate(-12 8)")
        + P(m, T["halo"])
        + P(m, g, transform=f"translate({n(-r*.012)} {n(r*.012)})")
        + f'<g clip-path="{c}">'
        + P(
            hare
            + disc(0.46 * r, 0.42 * r, 0.16 * r)
            + disc(-0.56 * r, -0.5 * r, 0.11 * r)
            + disc(0.5 * r, -0.1 * r, 0.07 * r)
            + disc(-0.3 * r, 0.66 * r, 0.2 * r),
            paint,
        )
        + (
            P(hole, mix(cols[1], T["near"], 0.45), transform=f"translate({n(-r*.03)} {n(r*.03)})")
            + P(hole, mix(T["sky"][0][1], T["sky"][3][1], 0.5))
            + P(laths, mix(cols[1], T["near"], 0.45))
            if bite
            else ""
        )
        + "</g>"
    )


def paper_tree(x, y, s, lean=0):
    """A tree as children cut it: a stem and a round of paper."""
    return limb([(x, y + 8, 7 * s), (x + lean, y - 120 * s, 5 * s)]) + cut(
        [
            (x + lean - 66 * s, y - 118 * s, 1),
            (x + lean - 74 * s, y - 190 * s),
            (x + lean - 30 * s, y - 262 * s),
            (x + lean + 32 * s, y - 256 * s),
            (x + lean + 72 * s, y - 186 * s),
            (x + lean + 62 * s, y - 116 * s, 1),
            (x + lean + 20 * s, y - 106 * s),
            (x + lean - 22 * s, y - 104 * s),
        ]
    )


def half_boat(x, y, s):
    return put_d([(-150, -10, 1), (-176, -128, 1), (-120, -92), (-20, -78), (64, -86, 1), (52, -60), (70, -34, 1), (48, -10, 1)], x, y, s)


def put_d(pts, x, y, s, f=1):
    return cut([(x + f * p[0] * s, y + p[1] * s) + tuple(p[2:]) for p in pts])


def ash():
    k = Kit("ember-ash")
    T = ASHROAD
    m1, m2 = mix(T["mid"][0], T["halo"], 0.5), mix(T["mid"][1], T["halo"], 0.34)
    trees = lambda spec: "".join(paper_tree(*q) for q in spec)
    layers(
        k,
        lambda a: sky(a, T),
        lambda a: ridges(a, T),
        lambda a: tiled(
            "moon-1",
            put(painted_moon(a, T, "m1", 250, ["#F7DDB6", "#D6A594"], "#DDB39A", 1), 720, 560, 1, -16),
            put(painted_moon(a, T, "m2", 110, ["#E4BCA0", "#C0907F"], "#CDA08D"), 1600, 640, 1, 24),
        )
        + land(
            a,
            T,
            "dune-1",
            [(0, 668), (260, 700), (540, 650), (800, 690), (1100, 640), (1400, 700), (1690, 676), (1920, 668)],
            [T["far2"][0], T["far2"][1]],
            640,
            900,
            P(trees([(1180, 664, 0.5, 4), (1240, 668, 0.62, -8), (1310, 680, 0.44, 6), (340, 690, 0.4, -6)]), T["far2"][0]),
        )
        + haze(a, T, "haze2", 600, 900, T["haze2"], 0.45),
        lambda a: land(
            a,
            T,
            "dune-2",
            [(0, 800), (300, 770), (640, 806), (980, 760), (1300, 800), (1640, 780), (1920, 800)],
            T["mid"],
            760,
            1000,
            P(half_boat(1120, 778, 1.5), T["mid"][0]),
            P(trees([(420, 800, 0.86, 10), (520, 806, 1.1, -12)]), T["mid"][0]),
            P(gate_left(1640, 792, 1.05), T["mid"][0]),
        )
        + haze(a, T, "haze3", 660, 920, T["haze2"], 0.45),
        lambda a: tiled(
            "beams",
            P(
                limb([(250, 1100, 17), (330, 330, 13)])
                + limb([(226, 620, 9), (470, 470, 7)])
                + limb([(1690, 1100, 20), (1610, 210, 15)])
                + limb([(1500, 420, 8), (1760, 500, 9)])
                + cut([(1616, 300, 1), (1500, 330), (1420, 420, 1), (1452, 400), (1470, 450, 1), (1500, 410), (1560, 480, 1), (1632, 440, 1)]),
                body(a, "beam", T["grove2"], 100, 900),
            ),
        )
        + haze(a, T, "haze4", 680, 900, T["haze2"], 0.4),
        lambda a: near(a, T),
    )
    own_ground(k, soil("#FFF0DC", "#6A5262", "#33223A", "#8E7684", "#B08E86"), lath_post, dry)
    k.save()


def gate_left(x, y, s):
    """Half a gate: the other half has gone."""
    return (
        put_d([(-150, 10, 1), (-142, -236, 1), (-118, -236, 1), (-112, 10, 1)], x, y, s)
        + put_d([(-216, -226, 1), (-206, -262), (-120, -274), (20, -282, 1), (-2, -262, 1), (26, -250, 1), (4, -230, 1)], x, y, s)
        + put_d([(-176, -196, 1), (-176, -182, 1), (-20, -182, 1), (-34, -190, 1), (-14, -196, 1)], x, y, s)
    )


# ---- 47: the kiln climbs the hill like a dragon ------------------------------------------------------------------------
KILN = hour(
    "ember-kiln",
    "#5E8A84",
    "#EBD9A6",
    "#4A2238",
    "#FFEFC2",
    moon=(430, 236, 78),
    mist=["#A9B79A", "#F3E4B8"],
    far=["#8FA590", "#DAD2A6"],
    far2=["#7B8C80", "#C3BE9A"],
    mid=["#7E3B42", "#B57A62"],
    grove=["#6B3040", "#A8705F"],
    grove2=["#522338", "#8C5650"],
    haze="#F0DCAA",
    haze2="#C09A7C",
    house="#6E3040",
    roof="#5A2638",
    sheets=["#2C4A52", "#44696A", "#6A918A"],
)


def chamber(x, y, w, h):
    return cut(
        [
            (x - w, y + 300, 1),
            (x - w, y, 1),
            (x - w * 0.94, y - h * 0.52),
            (x - w * 0.5, y - h * 0.94),
            (x, y - h),
            (x + w * 0.5, y - h * 0.94),
            (x + w * 0.94, y - h * 0.52),
            (x + w, y, 1),
            (x + w, y + 300, 1),
        ]
    )


def dragon(a, T):
    """Nine chambers, each higher than the one before, each with an eye of fire; at the top its chimney breathes."""
    out, eyes, ribs = [], "", ""
    g = body(a, "brick", T["mid"], 240, 860)
    n_ = 9
    for i in range(n_ - 1, -1, -1):
        x, y, w, h = 470 + i * 124, 780 - i * 50 + (i % 2) * 4, 96 - i * 3.4, 176 - i * 7
        out.append(lit(chamber(x, y, w, h), g, mix(T["mid"][1], T["halo"], 0.55), -3, 2))
        eyes += chamber_eye(x - 8, y - h * 0.34, 1 - i * 0.05)
        ribs += limb([(x - w * 0.9, y - h * 0.3, 2), (x - w * 0.48, y - h * 0.8, 2.6), (x, y - h * 0.86, 2), (x + w * 0.4, y - h * 0.8, 1.6)])
    x, y = 470 + n_ * 124, 780 - n_ * 50
    stack_ = cut([(x - 66, y + 300, 1), (x - 40, y - 250, 1), (x + 34, y - 254, 1), (x + 62, y + 300, 1)])
    smoke = limb([(x - 4, y - 252, 26), (x - 30, y - 300, 44), (x + 20, y - 360, 56), (x - 60, y - 430, 50), (x - 190, y - 470, 30), (x - 330, y - 480, 6)])
    slope = cut(
        [
            (250, 1100, 1),
            (330, 830),
            (470, 806),
            (790, 690),
            (1180, 530),
            (1500, 396),
            (1600, 362),
            (1680, 372),
            (1760, 470),
            (1850, 640),
            (1990, 790),
            (2120, 1100, 1),
        ]
    )
    path = limb([(470, 812, 5), (700, 748, 4), (900, 700, 4), (860, 640, 3), (1100, 590, 3), (1300, 540, 3), (1290, 490, 2), (1500, 420, 2)])
    ground = a.lin("slope", [(0, mix(T["mid"][0], T["mid"][1], 0.3)), (1, mix(T["mid"][1], T["haze2"], 0.5))], 380, 860)
    return tiled(
        "dragon",
        P(smoke, T["halo"], opacity=0.5),
        lit(stack_, g, mix(T["mid"][1], T["halo"], 0.55), -3, 2),
        P(box(x - 52, y - 226, x + 46, y - 206) + box(x - 54, y - 176, x + 48, y - 168), T["mid"][0]),
        *out,
        P(ribs, T["mid"][0], opacity=0.5),
        P(eyes, "#FFD58A"),
        under_(a, slope, 0.14),
        P(slope, ground),
        P(path, T["halo"], opacity=0.3),
    )


def chamber_eye(x, y, s):
    return cut([(x - 17 * s, y + 22 * s, 1), (x - 17 * s, y), (x, y - 17 * s), (x + 17 * s, y), (x + 17 * s, y + 22 * s, 1)])


def cup_tower(x, y, w, k, seed):
    """Cups in each other, as high as trees: nobody has come for them."""
    r = random.Random(seed)
    d = ""
    h = w * 0.62
    for i in range(k):
        q = x + r.uniform(-0.05, 0.05) * w + math.sin(i * 0.7 + seed) * w * 0.07
        t = y - i * h
        d += cut(
            [
                (q - w * 0.34, t + 2, 1),
                (q - w * 0.5, t - h * 0.5),
                (q - w * 0.56, t - h * 1.1, 1),
                (q + w * 0.56, t - h * 1.1, 1),
                (q + w * 0.5, t - h * 0.5),
                (q + w * 0.34, t + 2, 1),
            ]
        )
    return d


def cup(x, y, s):
    return cut(
        [
            (x - 24 * s, y + 2, 1),
            (x + 24 * s, y + 2, 1),
            (x + 21 * s, y + 24 * s),
            (x + 10 * s, y + 42 * s, 1),
            (x - 10 * s, y + 42 * s, 1),
            (x - 21 * s, y + 24 * s),
        ]
    )


def kiln_place():
    k = Kit("ember-kiln")
    T = KILN
    towers = lambda a, id, cols, spec: tiled(
        id,
        P("".join(cup_tower(*q) for q in spec), "#1B1636", opacity=0.16, filter=a.blur("soft6", 6), transform="translate(-9 6)"),
        P("".join(cup_tower(*q) for q in spec), body(a, id + "-g", cols, 200, 900)),
    )
    layers(
        k,
        lambda a: sky(a, T),
        lambda a: ridges(a, T, flip(EM_BACK), flip(EM_FRONT)),
        lambda a: dragon(a, T)
        + land(
            a,
            T,
            "yard",
            [(0, 760), (300, 800), (640, 812), (1100, 780), (1500, 740), (1920, 760)],
            [T["mid"][1], mix(T["mid"][1], T["haze2"], 0.5)],
            740,
            1000,
            sh=0.1,
        )
        + haze(a, T, "haze2", 620, 900, T["haze2"], 0.45),
        lambda a: towers(a, "cups-back", T["grove"], [(250, 1000, 56, 15, 1), (330, 1000, 46, 9, 2), (1560, 1000, 54, 19, 3)])
        + haze(a, T, "haze3", 620, 900, T["haze2"], 0.4),
        lambda a: towers(a, "cups-front", T["grove2"], [(80, 1090, 96, 15, 4), (1720, 1090, 92, 10, 6), (1826, 1090, 80, 17, 7)])
        + haze(a, T, "haze4", 660, 920, T["haze2"], 0.35),
        lambda a: fringe(
            a,
            T,
            on_strings(
                [
                    (70, 210, 1.5),
                    (160, 120, 1.2),
                    (236, 250, 1.1),
                    (330, 90, 1.3),
                    (430, 50, 1),
                    (1560, 60, 1.1),
                    (1640, 150, 1.3),
                    (1740, 90, 1.2),
                    (1840, 230, 1.5),
                ],
                cup,
            )
            + box(-80, -20, W + 80, 14),
        ),
    )
    own_ground(k, soil("#FFE6BE", "#7E4044", "#3C1A2A", "#A4685E", "#7FA597"), cup_post, shards)
    k.save()


# ---- 48: the first evening from behind ------------------------------------------------------------------------------------------
BACKS = hour(
    "ember-backs",
    "#33365A",
    "#F0A37C",
    "#241634",
    "#FFD3A0",
    sheetfn=rain_sheets,
    mist=["#7A5468", "#F0B088"],
    mid=["#6A4456", "#B98672"],
    grove=["#4E3350", "#8E6268"],
    grove2=["#35223F", "#714C5A"],
    haze="#E8A384",
    haze2="#9A6670",
)


def back_of(a, T, id, shape, w, h, cols, no="", turn=0):
    """A board as nobody is meant to see it: laths, a prop, nails, and the number of the evening."""
    g = a.lin(id, [(0, cols[0]), (1, cols[1])], -h, 0)
    lath = mix(cols[0], T["halo"], 0.42)
    dark = mix(cols[0], T["near"], 0.45)
    c = a.clip(id + "-c", shape)
    laths = "".join(box(q * w - 7, -h - 40, q * w + 7, 0) for q in (-0.34, 0, 0.34)) + "".join(
        box(-w * 0.6, -h * q, w * 0.6, -h * q + 13) for q in (0.2, 0.48, 0.76)
    )
    nails_ = "".join(disc(q * w, -h * v + 6, 4.4) for q in (-0.34, 0, 0.34) for v in (0.2, 0.48, 0.76))
    return (
        under_(a, shape, 0.26)
        + P(shape, T["halo"])
        + P(shape, g, transform="translate(-3 3)")
        + f'<g clip-path="{c}">{P(laths, lath, opacity=.7)}{P(nails_, dark)}</g>'
        + P(limb([(w * 0.08, -h * 0.72, 10), (w * 0.62, 20, 13)]) + limb([(-w * 0.1, -h * 0.6, 8), (-w * 0.56, 20, 11)]), dark, opacity=0.85)
        + (P(one_(0, -h * 0.26, h / 190), dark) if no else "")
    )


def backs():
    k = Kit("ember-backs")
    T = BACKS
    house_ = cut(
        [
            (-250, 20, 1),
            (-250, -290, 1),
            (-360, -292, 1),
            (-262, -360),
            (-196, -480),
            (-160, -580, 1),
            (0, -572),
            (170, -582, 1),
            (214, -470),
            (286, -350),
            (374, -296, 1),
            (252, -290, 1),
            (252, 20, 1),
        ]
    )
    hills_ = cut([(-330, 20, 1), (-318, -130), (-230, -300), (-130, -330), (-50, -210), (30, -240), (110, -420), (210, -440), (300, -250), (336, 20, 1)])
    moon_ = disc(0, -200, 200)
    gate_ = cut(
        [
            (-170, 20, 1),
            (-170, -300, 1),
            (-250, -300, 1),
            (-226, -352),
            (0, -372),
            (226, -352),
            (250, -300, 1),
            (170, -300, 1),
            (170, 20, 1),
            (124, 20, 1),
            (124, -256, 1),
            (-124, -256, 1),
            (-124, 20, 1),
        ]
    )

    def fire(a):
        return (
            sky(a, T)
            + f'<ellipse cx="500" cy="640" rx="760" ry="300" fill="{a.rad("far-fire", [(0, "#FFC478", .75), (.4, "#F78F54", .34), (1, "#F78F54", 0)], 500, 640, 760)}"/>'
        )

    pole = lambda x, w, ln: limb([(x, 1100, w), (x + ln, -20, w * 0.8)]) + limb([(x + ln * 0.5 - 120, 470, w * 0.45), (x + ln * 0.5 + 150, 360, w * 0.45)])
    smoke = lambda a: P(
        "".join(limb([(x, 700, 10), (x + 30, 560, 30), (x - 40, 420, 44), (x + 60, 260, 52), (x - 20, 120, 40), (x + 90, -20, 26)]) for x in (260, 640, 1540)),
        T["sheets"][1],
        opacity=0.5,
    )
    layers(
        k,
        fire,
        lambda a: tiled("smoke", smoke(a)) + ridges(a, T, EM_FRONT, flip(EM_FRONT), 30, 0.7),
        lambda a: tiled(
            "flats",
            put(back_of(a, T, "moon", moon_, 330, 400, [mix(T["mid"][0], T["mid"][1], 0.5), T["mid"][1]]), 1130, 790, 1, 12),
            put(back_of(a, T, "hills", hills_, 560, 420, [mix(T["mid"][0], T["mid"][1], 0.3), T["mid"][1]]), 1600, 800, 1, -3),
            put(back_of(a, T, "house", house_, 500, 540, T["mid"], "1"), 620, 800, 1.05, -2),
        )
        + land(
            a, T, "floor", [(0, 780), (480, 784), (960, 780), (1440, 786), (1920, 780)], [mix(T["mid"][1], T["grove"][1], 0.5), T["haze2"]], 780, 1000, sh=0.1
        )
        + haze(a, T, "haze2", 640, 900, T["haze2"], 0.4),
        lambda a: tiled(
            "gate",
            put(back_of(a, T, "gate-b", gate_, 420, 330, T["grove"], ""), 210, 900, 1.1, 5),
            put(back_of(a, T, "hills-b", hills_, 560, 420, T["grove"], "1"), 1290, 960, 0.62, -7),
        )
        + haze(a, T, "haze3", 680, 920, T["haze2"], 0.45),
        lambda a: tiled(
            "poles", under_(a, pole(420, 15, 14) + pole(1500, 18, -16)), P(pole(420, 15, 14) + pole(1500, 18, -16), body(a, "pole", T["grove2"], 100, 900))
        )
        + haze(a, T, "haze4", 680, 920, T["haze2"], 0.35),
        lambda a: fringe(
            a,
            T,
            "".join(
                limb([(x, -20, 4), (x, L, 4)]) + box(x - w, L, x + w, L + 15) for x, L, w in ((80, 200, 120), (290, 96, 90), (1590, 80, 80), (1790, 190, 130))
            )
            + box(-80, -20, W + 80, 16)
            + limb([(180, 200, 3), (186, 300, 3)])
            + limb([(1700, 190, 3), (1694, 270, 3)]),
        ),
    )
    k.save()


# ---- 49: the curtain has burnt, and the afternoon looks through ------------------------------------------------------------
ACT = hour(
    "ember-act",
    "#E2A25C",
    "#FFE7AE",
    "#4A1836",
    "#FFF3D0",
    moon=(960, 330, 120),
    mid=["#7A2C4C", "#B4606A"],
    haze2="#B4646A",
    haze="#FFDFA0",
    sheets=["#7A3A48", "#A85C54", "#CE8A5E"],
)


def burnt_hole(x, y, rx, ry, seed):
    """A hole with a charred, uneven rim."""
    r = random.Random(seed)
    m = 17
    return [
        (x + math.cos(t) * rx * q, y + math.sin(t) * ry * q, *((1,) if i % 3 == 0 else ()))
        for i in range(m)
        for t in [i * 2 * math.pi / m]
        for q in [r.uniform(0.8, 1.1)]
    ]


def act_arena(a, T):
    m = T["mid"]
    holes = [
        (960, 400, 330, 210, 3),
        (520, 250, 110, 130, 4),
        (1420, 270, 130, 90, 5),
        (300, 520, 70, 100, 6),
        (1640, 500, 90, 130, 7),
        (1270, 610, 60, 50, 8),
        (640, 620, 54, 40, 9),
        (1500, 660, 40, 40, 2),
    ]
    grow = lambda k: "".join(cut([(h[0] + (p[0] - h[0]) * k, h[1] + (p[1] - h[1]) * k) + tuple(p[2:]) for p in burnt_hole(*h)]) for h in holes)
    hem = [(-20, 1110, 1), (-20, -20, 1), (W + 20, -20, 1), (W + 20, 1110, 1)]
    g = body(a, "cloth", m, 40, 800)
    folds = "".join(
        cut([(x, -20, 1), (x + w, -20, 1), (x + w * 0.9 + 6, 500), (x + w * 1.3, 1100, 1), (x - w * 0.2, 1100, 1), (x + 4, 520)])
        for x, w in ((60, 26), (180, 40), (360, 22), (600, 34), (760, 20), (1130, 30), (1300, 24), (1540, 36), (1720, 24), (1830, 30))
    )
    # The cloth is one even-odd cut, so that all folds stop at its holes.
    mask = f'<mask id="left" maskUnits="userSpaceOnUse" x="-20" y="-20" width="1960" height="1140"><path fill="#FFFFFF" d="{box(-20, -20, W + 20, 1110)}"/><path fill="#000000" d="{grow(1)}"/></mask>'
    a.defs.append(mask)
    frame_ = box(-20, -20, W + 20, 74) + "".join(cut([(x, 74, 1), (x + 240, 74, 1), (x + 214, 120), (x + 120, 150), (x + 26, 120)]) for x in range(0, W, 240))
    posts = "".join(box(x - 34, -20, x + 34, 1100) + box(x - 46, 720, x + 46, 744) + box(x - 46, 150, x + 46, 170) for x in (0, W))
    rags = "".join(
        limb([(x, y, 3), (x + 5, y + L * 0.5, 4), (x - 4, y + L, 0.6)])
        for x, y, L in ((800, 262, 90), (900, 214, 130), (1050, 212, 70), (1150, 268, 110), (500, 150, 80), (1440, 200, 70), (1620, 400, 90))
    )
    rows = "".join(
        cut([(x - 17, 1100, 1), (x - 17, y, 1), (x - 12, y - 17), (x + 12, y - 17), (x + 17, y, 1), (x + 17, 1100, 1)])
        for y, o in ((716, 0), (752, 24))
        for x in range(72 + o, W - 50, 48)
    )
    return G(
        "arena",
        f'<g mask="url(#left)">{P(grow(1.13), "#F39A54")}{P(box(-20, -20, W + 20, 1110), g)}{P(folds, m[0], opacity=.42)}{P(grow(1.12), "#F2A055")}{P(grow(1.08), "#3A1430")}</g>',
        P(rags, "#4A1A38"),
        P(frame_, "#1B1636", opacity=0.25, filter=a.blur("soft9", 9), transform="translate(-6 10)"),
        lit(frame_, mix(m[0], T["near"], 0.3), "#D08A5E", -2, -2.4),
        lit(posts, mix(m[0], T["near"], 0.3), "#C07A5E", -3, 0),
    ) + haze(a, T, "haze2", 560, 860, T["haze2"], 0.85)


def act():
    k = Kit("ember-act")
    T = ACT
    k.sheet("sky", lambda a: sky(a, T))
    k.sheet("layer-1", lambda a: ridges(a, T, lift=-60), 0.08)
    k.sheet("arena", lambda a: act_arena(a, T), 0.15)
    k.sheet(
        "layer-5-near",
        lambda a: fringe(
            a,
            T,
            "".join(
                cut(
                    [
                        (x, -20, 1),
                        (x + w, -20, 1),
                        (x + w * 0.9, L * 0.5),
                        (x + w * 0.8, L * 0.8, 1),
                        (x + w * 0.6, L * 0.66),
                        (x + w * 0.42, L, 1),
                        (x + w * 0.3, L * 0.7),
                        (x + w * 0.1, L * 0.84, 1),
                        (x + 4, L * 0.4),
                    ]
                )
                for x, w, L in ((-30, 150, 300), (110, 120, 170), (240, 160, 110), (430, 90, 60), (1500, 120, 70), (1610, 150, 150), (1750, 190, 290))
            ),
        ),
        1.25,
    )
    k.save()


# ---- 50: the faces of all who ever played here, by mood --------------------------------------------------------------------
MASKS = hour(
    "ember-masks",
    "#17363E",
    "#8DB09A",
    "#122330",
    "#F4E3B0",
    far=["#2E5C5E", "#6B9A8C"],
    mid=["#1C4048", "#5F8C80"],
    grove=["#17343E", "#4E7A74"],
    grove2=["#122833", "#426A68"],
    haze="#8DB09A",
    haze2="#5E8C82",
)


def face(mood, s=1):
    """A mask as high as a house: brow, eyes and mouth are holes. mood: 1 glad, -1 sad, 0 angry."""
    head = [(-96, -150, 1), (-60, -176), (0, -186), (60, -176), (96, -150, 1), (108, -60), (92, 50), (50, 134), (0, 164), (-50, 134), (-92, 50), (-108, -60)]
    if mood == 0:
        head = [
            (-150, -236, 1),
            (-112, -190),
            (-60, -168),
            (0, -176),
            (60, -168),
            (112, -190),
            (150, -236, 1),
            (128, -130),
            (112, -40),
            (96, 60),
            (50, 128),
            (0, 150),
            (-50, 128),
            (-96, 60),
            (-112, -40),
            (-128, -130),
        ]
    eye = lambda f: {
        1: [(f * 22, -44), (f * 46, -66), (f * 74, -44, 1), (f * 48, -52)],
        -1: [(f * 20, -56, 1), (f * 50, -50), (f * 78, -26, 1), (f * 46, -30)],
        0: [(f * 18, -28, 1), (f * 46, -54), (f * 84, -76, 1), (f * 66, -34)],
    }[mood]
    mouth_ = {
        1: [(-56, 36, 1), (0, 58), (56, 36, 1), (34, 88), (0, 100), (-34, 88)],
        -1: [(-44, 98, 1), (-26, 66), (0, 56), (26, 66), (44, 98, 1), (0, 80)],
        0: [(-58, 46, 1), (-30, 58), (0, 50), (30, 58), (58, 46, 1), (44, 92, 1), (20, 78), (0, 92, 1), (-20, 78), (-44, 92, 1)],
    }[mood]
    nose = [(-7, -40), (7, -40), (15, 14), (0, 26), (-15, 14)]
    brows = "".join(limb([(f * 16, -84 - mood * -8, 4), (f * 48, -98 - mood * 6, 8), (f * 86, -84 + (-24 if mood == 0 else 8 * mood), 2)]) for f in (-1, 1))
    z = lambda p: cut([(x * s, y * s) + tuple(c) for x, y, *c in p])
    return z(head), z(eye(-1)) + z(eye(1)) + z(mouth_), f'<g transform="scale({s})">{{}}</g>', brows, z(nose)


def mask_(a, T, id, mood, x, y, s, cols, eyes, turn=0, look=0):
    h, holes, wrap_, brows, nose = face(mood)
    g = a.lin(id, [(0, cols[0]), (1, cols[1])], -190, 170)
    glints = "".join(disc(f * 48 + look * 12, -46, 7) for f in (-1, 1)) if look else ""
    return put(
        P(box(-1.6, -700, 1.6, -150), mix(cols[0], T["near"], 0.4))
        + P(h, "#0C1A22", opacity=0.26, transform="translate(-10 9)")
        + P(h, mix(cols[0], T["halo"], 0.5))
        + P(h, g, transform="translate(-3 2)")
        + P(nose, mix(cols[0], T["halo"], 0.2))
        + P(brows, mix(cols[1], T["near"], 0.35))
        + P(holes, eyes)
        + P(glints, "#FFD58A"),
        x,
        y,
        s,
        turn,
    )


def shelf_of(a, T, id, y, h, cols, moods, s, seed, x0=40):
    """A shelf from wall to wall, full of faces of one mood. After the last one comes the first again."""
    r = random.Random(seed)
    faces = []
    x = 0
    while x < W:
        faces.append((x, r.uniform(0.84, 1.04), r.uniform(-5, 5)))
        x += r.choice([230, 250, 330]) * s
    dark = mix(cols[1], T["near"], 0.62)
    out = [mask_(a, T, f"{id}-m", moods, x0 + q * W / x + 60 * s, y - 148 * s, s * size, cols, dark, turn) for q, size, turn in faces]
    return tiled(id, *out) + P(box(-20, y, W + 20, y + h), mix(cols[0], T["near"], 0.3)) + P(box(-20, y, W + 20, y + 3), mix(cols[0], T["halo"], 0.35))


def masks():
    k = Kit("ember-masks")
    T = MASKS

    def wall(a):
        g = a.lin("wall", [(0, T["far"][0]), (0.6, T["far"][1]), (1, T["far"][1])], 0, 760)
        beam = a.lin("beam", [(0, T["halo"], 0.42), (1, T["halo"], 0)], 0, 900)
        cols = [mix(T["far"][0], T["far"][1], 0.34), mix(T["far"][0], T["far"][1], 0.74)]
        rows = [(206, 1, 0.62, 3), (400, -1, 0.62, 5), (596, 0, 0.62, 7)]
        return (
            P(box(-20, -20, W + 20, H + 20), g)
            + "".join(f'<g opacity=".8">{shelf_of(a, T, f"row{i}", y, 12, cols, m, s, sd, 30 + i * 40)}</g>' for i, (y, m, s, sd) in enumerate(rows))
            + P(poly((560, -20), (820, -20), (1330, 1100), (760, 1100)) + poly((1240, -20), (1330, -20), (1780, 1100), (1560, 1100)), beam)
            + haze(a, T, "haze1", 480, 800, T["haze"], 0.6)
        )

    def big(a):
        c = [mix(T["mid"][1], T["halo"], 0.38), T["mid"][1]]
        dark = mix(T["mid"][0], T["near"], 0.3)
        return tiled(
            "great",
            mask_(a, T, "glad", 1, 540, 420, 1.62, c, dark, -3),
            mask_(a, T, "wild", 0, 1190, 470, 1.3, [mix(c[0], T["mid"][0], 0.3), c[1]], dark, 4, 1),
            mask_(a, T, "sad", -1, 1660, 360, 1.1, c, dark, -2),
        ) + haze(a, T, "haze2", 560, 860, T["haze2"], 0.6)

    def racks(a):
        g = body(a, "rack", T["grove"], 100, 860)
        d = "".join(box(x, -20, x + 18, 1100) + "".join(box(x - 66, y, x + 84, y + 9) for y in range(150, 1000, 150)) for x in (250, 980, 1490))
        small = "".join(
            put_d([(-22, -30, 1), (0, -38), (22, -30, 1), (24, 4), (0, 34), (-24, 4)], x + q, y + 40, s)
            for x, y, q, s in (
                (250, 159, -40, 0.9),
                (250, 309, 60, 1),
                (250, 459, -44, 1.1),
                (980, 159, 62, 0.8),
                (980, 459, -42, 1),
                (1490, 309, -40, 1),
                (1490, 159, 62, 0.9),
            )
        )
        return tiled("racks", under_(a, d), P(d + small, g)) + haze(a, T, "haze3", 620, 880, T["haze2"], 0.4)

    k.sheet("layer-1", wall, 0.08)
    k.sheet("layer-2", big, 0.2)
    k.sheet("layer-3", racks, 0.35)
    ribbon = lambda x, L, s: limb([(x, -20, 2), (x - 4, L * 0.6, 2), (x, L, 2)]) + put_d(
        [(-34, -2, 1), (0, -12), (34, -2, 1), (38, 40), (16, 74), (0, 82), (-16, 74), (-38, 40)], x, L, s
    )
    k.sheet(
        "layer-5-near",
        lambda a: fringe(
            a, T, box(-80, -20, W + 80, 16) + "".join(ribbon(*q) for q in ((70, 120, 1.2), (180, 50, 0.9), (300, 90, 0.7), (1700, 40, 0.8), (1810, 90, 1.1)))
        ),
        1.25,
    )
    k.save()


def under_(a, d, o=0.2):
    return P(d, "#120B20", opacity=o, filter=a.blur("soft7", 7), transform="translate(-9 8)")


# ---- 51: stone dogs sit by the road, and look who comes -----------------------------------------------------------------------
DOGS = hour(
    "ember-dogs",
    "#69705A",
    "#F2DA98",
    "#2C2438",
    "#FFF0BC",
    moon=(1130, 470, 118),
    mist=["#B9AE82", "#F8E6AE"],
    sheetfn=rain_sheets,
    grove=["#4A4250", "#8C8068"],
    grove2=["#362F44", "#756A5E"],
)


def stone_dog(x, y, s, f=1):
    """The village dog of stone: upright, ears pricked, a bell at his collar."""
    q = lambda *p: put_d(p, x, y, s, f)
    return (
        q(
            (-70, 0, 1),
            (-78, -60),
            (-58, -150),
            (-30, -214),
            (-34, -262),
            (-40, -330, 1),
            (-8, -296),
            (20, -292),
            (46, -322, 1),
            (52, -280),
            (84, -252),
            (108, -238, 1),
            (104, -214),
            (66, -206),
            (44, -196),
            (48, -120),
            (52, -40),
            (74, -14),
            (76, 0, 1),
        )
        + q((-66, 0, 1), (-104, -12), (-126, -56), (-112, -104, 1), (-100, -62), (-64, -44))
        + q((-104, 0, 1), (-98, -26, 1), (96, -26, 1), (104, 0, 1), (112, 60, 1), (-112, 60, 1)),
        q((44, -196, 1), (48, -120), (52, -40), (74, -14), (76, 0, 1), (42, 0, 1), (24, -90), (16, -180))
        + q((52, -280), (84, -252), (108, -238, 1), (104, -214), (66, -206), (60, -244)),
        limb([(x - f * 32 * s, y - 206 * s, 6 * s), (x + f * 8 * s, y - 190 * s, 7 * s), (x + f * 46 * s, y - 196 * s, 5 * s)])
        + disc(x + f * 22 * s, y - 172 * s, 14 * s),
        disc(x + f * 42 * s, y - 262 * s, 6 * s),
    )


def dogs_row(a, T, id, spec, cols, y1, y2):
    D = [stone_dog(*q) for q in spec]
    J_ = lambda i: "".join(d[i] for d in D)
    g = body(a, id, cols, y1, y2)
    return tiled(
        id + "-dogs",
        under_(a, J_(0), 0.18),
        lit(J_(0), g, mix(cols[0], T["halo"], 0.6), -3, 2),
        P(J_(1), T["halo"], opacity=0.14),
        P(J_(2), mix(cols[0], T["near"], 0.4)),
        P(J_(3), mix(cols[0], T["near"], 0.5)),
    )


def pickets(x0, x1, y, h, step, seed, w=0.62):
    """A fence that nobody has kept straight; some of its boards are gone."""
    r = random.Random(seed)
    d = ""
    x = x0
    while x < x1:
        t = y - h * r.uniform(0.88, 1.06)
        ln = r.uniform(-5, 5)
        if r.random() < 0.86:
            d += cut(
                [
                    (x, y + 300, 1),
                    (x + ln, t + step * 0.3, 1),
                    (x + ln + step * w * 0.5, t, 1),
                    (x + ln + step * w, t + step * 0.3, 1),
                    (x + step * w, y + 300, 1),
                ]
            )
        x += step
    return d + box(x0 - 10, y - h * 0.72, x1 + 10, y - h * 0.72 + step * 0.22) + box(x0 - 10, y - h * 0.26, x1 + 10, y - h * 0.26 + step * 0.22)


def dogs():
    k = Kit("ember-dogs")
    T = DOGS
    layers(
        k,
        lambda a: sky(a, T),
        lambda a: ridges(a, T, flip(EM_BACK), EM_FRONT, 30),
        lambda a: dogs_row(
            a,
            T,
            "dogs-far",
            [(520, 690, 1.34, 1), (1500, 700, 1.16, -1), (900, 700, 0.62, 1), (1130, 702, 0.62, -1)],
            [T["far2"][0], mix(T["mid"][1], T["haze"], 0.2)],
            240,
            760,
        )
        + land(
            a, T, "hill-1", [(0, 720), (300, 690), (620, 706), (1000, 724), (1400, 700), (1700, 724), (1920, 720)], [T["mid"][1], T["haze2"]], 690, 900, sh=0.1
        )
        + haze(a, T, "haze2", 640, 900, T["haze2"], 0.4),
        lambda a: tiled("fence-back", P(pickets(260, 1150, 830, 150, 40, 4) + pickets(1420, 1800, 830, 140, 40, 5), body(a, "fence-1", T["grove"], 640, 880)))
        + haze(a, T, "haze3", 640, 880, T["haze2"], 0.45),
        lambda a: tiled(
            "posts",
            under_(a, limb([(330, 1100, 22), (322, 380, 18)])),
            P(
                limb([(330, 1100, 22), (322, 380, 18)])
                + box(290, 372, 356, 392)
                + limb([(1560, 1100, 16), (1572, 520, 14)])
                + box(1548, 512, 1596, 528)
                + limb([(326, 470, 3), (500, 640, 3), (760, 708, 3), (1100, 700, 3), (1400, 630, 3), (1570, 560, 3)])
                + "".join(
                    cut([(x - 26, y, 1), (x + 26, y, 1), (x + 20, y + 50), (x, y + 60), (x - 20, y + 50)]) for x, y in ((520, 650), (900, 712), (1330, 654))
                ),
                body(a, "post", T["grove2"], 300, 900),
            ),
        )
        + haze(a, T, "haze4", 680, 920, T["haze2"], 0.35),
        lambda a: fringe(
            a,
            T,
            "".join(
                cut([(x, -20, 1), (x + 44, -20, 1), (x + 44 + t, L, 1), (x + 20 + t, L + 24, 1), (x + t, L - 6, 1)])
                for x, L, t in (
                    (42, 250, -6),
                    (96, 130, -4),
                    (150, 176, 2),
                    (206, 84, 0),
                    (300, 60, 4),
                    (356, 110, 6),
                    (1500, 50, 0),
                    (1556, 96, 4),
                    (1650, 130, 2),
                    (1704, 70, 0),
                    (1760, 210, 6),
                    (1818, 150, 4),
                    (1874, 236, 8),
                )
            )
            + box(-80, -20, W + 80, 22),
            pickets(-40, 330, 1110, 120, 46, 8) + pickets(1640, 1870, 1110, 130, 46, 9),
        ),
    )
    own_ground(k, soil("#FFF0B8", "#5E5448", "#2A2430", "#857A62", "#A89C5E"), picket_post, dry)
    k.save()


# ---- 52: a kennel with three heads ----------------------------------------------------------------------------------------------
KENNEL = hour("ember-kennel", "#8C4468", "#F9B98E", "#33153A", "#FFE2AE", moon=(960, 250, 170), mist=["#C47A7C", "#FBCFA0"], sheetfn=rain_sheets)


def kennel_arena(a, T):
    """One house with three gables. Each has ears, two windows that look, and a door like a mouth; one laughs, one weeps, one would like to begin."""
    m = T["mid"]
    g = body(a, "house", [mix(m[0], T["near"], 0.1), mix(m[1], T["haze2"], 0.2)], 180, 860)
    dark = mix(m[0], T["near"], 0.55)
    edge = mix(m[1], T["halo"], 0.5)
    out = []

    def head(x, y, s, f, door):
        q = lambda *p: put_d(p, x, y, s, f)
        shell = q(
            (-190, 700, 1),
            (-190, 20, 1),
            (-216, 30, 1),
            (-170, -60, 1),
            (-196, -210, 1),
            (-92, -148, 1),
            (0, -186, 1),
            (92, -148, 1),
            (196, -210, 1),
            (170, -60, 1),
            (216, 30, 1),
            (190, 20, 1),
            (190, 700, 1),
        )
        ears_ = q((-178, -176, 1), (-112, -136, 1), (-156, -84, 1)) + q((178, -176, 1), (112, -136, 1), (156, -84, 1))
        wins = "".join(
            cut(
                [
                    (x + f * p * 78 * s - 34 * s, y - 12 * s, 1),
                    (x + f * p * 78 * s - 26 * s, y - 50 * s),
                    (x + f * p * 78 * s + 10 * s, y - 58 * s),
                    (x + f * p * 78 * s + 34 * s, y - 20 * s, 1),
                ]
            )
            for p in (-1, 1)
        )
        nose = q((-30, 30, 1), (30, 30, 1), (18, 62), (0, 70), (-18, 62))
        boards = "".join(box(x + p * s, y - 30 * s, x + (p + 3) * s, y + 700 * s) for p in (-150, -100, 104, 150))
        return [
            lit(shell, g, edge, -4, 3),
            P(ears_, dark, opacity=0.5),
            P(boards, dark, opacity=0.3),
            P(wins, "#FFC777"),
            P("".join(disc(x + f * (p * 78 + 6) * s, y - 30 * s, 9 * s) for p in (-1, 1)), dark),
            P(nose, dark),
            P(door(x, y, s), dark),
            P(door(x, y, s), mix("#E08A52", dark, 0.45), transform=f"translate({n(x*.1)} {n((y+500*s)*.1)}) scale(.9)"),
        ]

    laugh = lambda x, y, s: put_d(
        [(-120, 110, 1), (-50, 130), (0, 134), (50, 130), (120, 110, 1), (112, 260), (96, 700, 1), (-96, 700, 1), (-112, 260)], x, y, s
    )
    weep = lambda x, y, s: put_d([(-104, 700, 1), (-108, 220), (-70, 150), (0, 112), (70, 150), (108, 220), (104, 700, 1)], x, y, s)
    begin = lambda x, y, s: put_d(
        [(-100, 700, 1), (-104, 120, 1), (-66, 150, 1), (-30, 118, 1), (0, 150, 1), (30, 118, 1), (66, 150, 1), (104, 120, 1), (100, 700, 1)], x, y, s
    )
    chains = "".join(
        limb([(x0 + (x1 - x0) * u / 8, y0 + (y1 - y0) * u / 8 + 90 * (1 - (u / 4 - 1) ** 2), 3.4) for u in range(9)])
        for x0, y0, x1, y1 in ((0, 300, 300, 330), (1620, 330, 1920, 300))
    ) + "".join(box(x - 13, 240, x + 13, 1100) + disc(x, 236, 24) for x in (0, W))
    return tiled(
        "arena",
        under_(
            a,
            "".join(put_d([(-190, 700, 1), (-190, -150, 1), (190, -150, 1), (190, 700, 1)], *q) for q in ((470, 430, 1), (1450, 430, 1), (960, 340, 1.25))),
            0.24,
        ),
        *head(470, 430, 1, 1, weep),
        *head(1450, 430, 1, -1, begin),
        *head(960, 350, 1.22, 1, laugh),
        P(chains, mix(m[0], T["near"], 0.2)),
    ) + haze(a, T, "haze2", 560, 880, T["haze2"], 0.82)


def kennel():
    k = Kit("ember-kennel")
    T = KENNEL
    k.sheet("sky", lambda a: sky(a, T))
    k.sheet("layer-1", lambda a: ridges(a, T, flip(EM_FRONT), flip(EM_BACK), 40), 0.08)
    k.sheet("arena", lambda a: kennel_arena(a, T), 0.15)
    swag = lambda x0, x1, h: "".join(
        loop_d(x0 + (x1 - x0) * u / m, -14 + h * (1 - (2 * u / m - 1) ** 2), 15, 9) for m in [round((x1 - x0) / 21)] for u in range(m + 1)
    )
    k.sheet(
        "layer-5-near",
        lambda a: fringe(
            a,
            T,
            swag(-160, 330, 240)
            + swag(250, 560, 100)
            + swag(1460, 1700, 90)
            + swag(1640, 2090, 230)
            + limb([(84, 200, 3), (84, 250, 3)])
            + put_d([(-30, 0, 1), (30, 0, 1), (38, 44), (48, 58, 1), (-48, 58, 1), (-38, 44)], 84, 250, 1),
        ),
        1.25,
    )
    k.save()


# ---- 53: a drop between two walls of files; a seal hangs over it ------------------------------------------------------------------
COURT = hour(
    "ember-court",
    "#26395C",
    "#C9BFAE",
    "#1B1D3E",
    "#FFF0CF",
    far=["#42506F", "#8F93A4"],
    haze="#A6A4AE",
    haze2="#767B98",
    mid=["#39456C", "#8289A4"],
    grove=["#303A60", "#727A98"],
    grove2=["#242C50", "#5E668A"],
)


def loop_d(x, y, r, w):
    """A ring as one path that fits any fill: the hole runs the other way round."""
    return disc(x, y, r) + f"M{n(x-w)} {n(y)}a{n(w)} {n(w)} 0 1 1 {n(2*w)} 0a{n(w)} {n(w)} 0 1 1 {n(-2*w)} 0Z"


def files(x0, x1, y0, y1, seed, h=64):
    """Shelves of files: backs of unequal height, some pulled out, some leaning."""
    r = random.Random(seed)
    d = shelf_ = ""
    y = y0
    while y < y1:
        x = x0 + 6
        shelf_ += box(x0, y, x1, y + 7)
        while x < x1 - 12:
            w = r.choice([9, 12, 16, 22])
            t = h * r.uniform(0.56, 0.86)
            q = r.choice([0, 0, 0, 0, 9, -7])
            if x + w + abs(q) > x1 - 4:
                break
            if r.random() < 0.88:
                d += poly((x + q, y - t), (x + w + q, y - t), (x + w, y), (x, y))
            x += w + r.choice([1.5, 1.5, 3, 14]) + max(0, q)
        y += h
    return d, shelf_


def seal(x, y, s):
    """The great seal on its chain: a grip, a foot, and the crescent that it prints."""
    return "".join(loop_d(x, y - 330 * s - i * 30 * s, 17 * s, 9 * s) for i in range(16)) + put_d(
        [
            (-30, -310, 1),
            (30, -310, 1),
            (44, -270),
            (34, -226),
            (26, -190),
            (40, -150),
            (116, -118),
            (126, -96, 1),
            (126, -20, 1),
            (-126, -20, 1),
            (-126, -96, 1),
            (-116, -118),
            (-40, -150),
            (-26, -190),
            (-34, -226),
            (-44, -270),
        ],
        x,
        y,
        s,
    ), put_d([(-134, -22, 1), (134, -22, 1), (122, 12, 1), (-122, 12, 1)], x, y, s)


def flying(seed, k, cx, cy, rx, ry, s):
    """Papers in a whirl: they lie on a spiral and are larger outside."""
    r = random.Random(seed)
    d = ""
    for i in range(k):
        u = i / k
        t = u * 15
        q = 0.2 + 0.8 * u
        x, y = cx + math.cos(t) * rx * q + r.uniform(-20, 20), cy + (u - 0.5) * ry + math.sin(t) * 40 * q
        m = s * (0.6 + 0.7 * u) * r.uniform(0.7, 1.2)
        b = r.uniform(-0.9, 0.9)
        d += poly(*[rot(p * m, v * m, b, x, y) for p, v in ((-13, -9), (12, -11), (14, 8), (-10, 11))])
    return d


def court():
    k = Kit("ember-court")
    T = COURT

    def wall(a):
        d, sh = files(-20, W + 20, 70, 1000, 3, 74)
        g = a.lin("wall", [(0, T["far"][0]), (0.62, T["far"][1]), (1, T["far"][1])], 0, 800)
        glow = a.rad("day", [(0, T["halo"], 0.9), (0.4, T["halo"], 0.34), (1, T["halo"], 0)], 930, 470, 620)
        return (
            P(box(-20, -20, W + 20, H + 20), g)
            + P(sh, T["far"][0], opacity=0.5)
            + P(d, T["far"][0], opacity=0.34)
            + f'<circle cx="930" cy="470" r="620" fill="{glow}"/>'
            + haze(a, T, "haze1", 480, 860, T["haze"], 0.6)
        )

    def dock(a):
        c, foot = seal(930, 560, 1.22)
        g = body(a, "seal", [T["mid"][0], mix(T["mid"][1], T["mid"][0], 0.4)], 0, 600)
        d, sh = files(1290, 1640, 214, 1000, 8, 84)
        d2, sh2 = files(230, 540, 334, 1000, 9, 84)
        col = box(1276, 130, 1654, 1100) + box(1256, 118, 1674, 136) + box(216, 250, 554, 1100) + box(196, 238, 574, 256)
        desk = cut([(1330, 118, 1), (1346, 40, 1), (1580, 40, 1), (1600, 118, 1)]) + cut(
            [(1400, 40, 1), (1394, -150, 1), (1462, -190), (1534, -150, 1), (1528, 40, 1)]
        )  # the judge's seat, where nobody reaches it
        return tiled(
            "files",
            P(flying(5, 46, 930, 640, 330, 420, 1.3), T["halo"], opacity=0.8),
            under_(a, col + c),
            P(col + desk, body(a, "case", T["mid"], 60, 860)),
            P(sh + sh2, mix(T["mid"][0], T["near"], 0.3)),
            P(d + d2, mix(T["mid"][1], T["halo"], 0.3), opacity=0.55),
            lit(c, g, mix(T["mid"][1], T["halo"], 0.7), -3, 2),
            P(foot, mix(T["mid"][0], "#A8644E", 0.62)),
            P(cut([(920, 380), (892, 408), (900, 448), (936, 462), (968, 446), (940, 446), (914, 424)]), mix(T["mid"][1], T["halo"], 0.4)),
        ) + haze(a, T, "haze2", 560, 900, T["haze2"], 0.6)

    def ladder(a):
        g = body(a, "ladder", T["grove"], 100, 860)
        d = (
            limb([(620, 1100, 8), (700, -20, 7)])
            + limb([(690, 1100, 8), (764, -20, 7)])
            + "".join(limb([(620 + 80 * (1100 - y) / 1120, y, 5), (690 + 74 * (1100 - y) / 1120, y - 2, 5)]) for y in range(20, 1100, 62))
        )
        heap = lambda x, k_, w, sd: "".join(
            box(x + random.Random(sd + i).uniform(-9, 9), 1100 - i * 19, x + w + random.Random(sd + i * 3).uniform(-12, 12), 1116 - i * 19) for i in range(k_)
        )
        return tiled("ladder", P(d + heap(1180, 22, 130, 4) + heap(1330, 15, 150, 5) + heap(100, 18, 140, 6), g)) + haze(
            a, T, "haze3", 640, 900, T["haze2"], 0.42
        )

    k.sheet("layer-1", wall, 0.08)
    k.sheet("layer-2", dock, 0.2)
    k.sheet("layer-3", ladder, 0.4)
    slip = lambda x, y, s: put_d([(-26, 0, 1), (26, 0, 1), (23, 60), (28, 118, 1), (4, 110, 1), (-20, 122, 1), (-29, 60)], x, y, s)
    k.sheet(
        "layer-5-near",
        lambda a: fringe(
            a,
            T,
            box(-80, -20, W + 80, 18) + on_strings([(60, 90, 1.3), (150, 30, 1.1), (250, 60, 0.9), (1660, 40, 0.9), (1760, 70, 1.2), (1860, 30, 1.3)], slip),
        ),
        1.25,
    )
    k.save()


# ---- 55: the verdict hangs up to dry, sheet after sheet ------------------------------------------------------------------------------
VERDICT = hour(
    "ember-verdict",
    "#4A1F44",
    "#C98A88",
    "#2C1233",
    "#FBE3C4",
    haze="#CF979A",
    haze2="#93526C",
    mid=["#4E2248", "#94566C"],
    grove=["#3E1A3E", "#7E4460"],
    grove2=["#2C1233", "#6A3852"],
)


def sheet_(x, y, w, h, seed):
    """A sheet on a line: the paper, its rows of writing, the seal at its end."""
    r = random.Random(seed)
    q = r.uniform(-7, 7)
    paper = cut(
        [
            (x - w / 2, y, 1),
            (x + w / 2, y + 2, 1),
            (x + w / 2 - 4 + q, y + h * 0.5),
            (x + w / 2 + q, y + h, 1),
            (x + q, y + h - 9),
            (x - w / 2 + q, y + h + 3, 1),
            (x - w / 2 + 4, y + h * 0.5),
        ]
    )
    rows = ""
    u = x + w / 2 - 19
    while u > x - w / 2 + 12:
        v = y + 26
        while v < y + h - 70:
            L = r.uniform(16, 58)
            rows += box(u - 3.4, v, u + 3.4, min(v + L, y + h - 62))
            v += L + 9
        u -= 17
    return (
        paper,
        rows,
        box(x - w / 2 + 14 + q * 0.6, y + h - 48, x - w / 2 + 42 + q * 0.6, y + h - 20),
        box(x - w * 0.34 - 5, y - 13, x - w * 0.34 + 5, y + 13) + box(x + w * 0.34 - 5, y - 11, x + w * 0.34 + 5, y + 15),
    )


def lines_(a, T, id, spec, paper, ink_):
    """spec = [(x0, x1, y, sag, [(place from 0 to 1, width, length)])]: lines from wall to wall, and what hangs on them."""
    D, cord = [], ""
    for i, (x0, x1, y, sag, hung_) in enumerate(spec):
        cord += limb([(x0, y, 2), ((x0 + x1) / 2, y + sag, 2), (x1, y, 2)])
        D += [sheet_(x0 + (x1 - x0) * t, y + sag * (1 - (2 * t - 1) ** 2), w, h, i * 10 + j) for j, (t, w, h) in enumerate(hung_)]
    J_ = lambda i: "".join(d[i] for d in D)
    return tiled(
        id,
        P(cord, ink_),
        under_(a, J_(0), 0.24),
        P(J_(0), a.lin(id + "-g", [(0, paper), (1, mix(paper, T["haze2"], 0.42))], 140, 660)),
        P(J_(1), ink_, opacity=0.42),
        P(J_(2), mix("#A8404E", paper, 0.2)),
        P(J_(3), ink_),
    )


def verdict():
    k = Kit("ember-verdict")
    T = VERDICT

    def wall(a):
        """Panels, and a round window; the moon outside has been sealed already."""
        g = a.lin("wall", [(0, T["sky"][0][1]), (0.42, mix(T["sky"][0][1], T["haze2"], 0.72)), (0.78, T["haze"]), (1, T["haze"])], 0, 840)
        x, y, r = 1190, 330, 196
        night = a.lin("night", [(0, "#54628F"), (1, "#D9A2A4")], y - r, y + r)
        pan = "".join(loopbox(q, 60, q + 200, 470, 7) + loopbox(q, 500, q + 200, 1100, 7) for q in range(20, 1900, 240) if not 850 < q < 1350) + "".join(
            loopbox(q, 590, q + 200, 1100, 7) for q in (980, 1220)
        )
        lat = "".join(box(x + q - 3, y - h, x + q + 3, y + h) for q in (-98, 0, 98) for h in (math.sqrt(r * r - q * q),)) + "".join(
            box(x - w, y + q - 3, x + w, y + q + 3) for q in (-98, 98) for w in (math.sqrt(r * r - q * q),)
        )
        return (
            P(box(-20, -20, W + 20, H + 20), g)
            + P(pan, T["mid"][0], opacity=0.22)
            + P(disc(x, y, r + 20), T["mid"][0], opacity=0.8)
            + P(disc(x, y, r), night)
            + P(disc(x + 14, y + 10, 104), T["halo"])
            + P(crest_d(x + 14, y + 10, 62), "#E3B7A4")
            + P(lat, T["mid"][0], opacity=0.8)
            + haze(a, T, "haze1", 480, 860, T["haze"], 0.6)
        )

    def far_(a):
        return lines_(
            a,
            T,
            "lines-far",
            [
                (-60, 560, 92, 50, [(0.2, 92, 250), (0.42, 92, 330), (0.66, 92, 220), (0.86, 92, 290)]),
                (560, 1000, 110, 30, [(0.24, 84, 300), (0.56, 84, 210)]),
                (1400, 1860, 96, 44, [(0.2, 92, 280), (0.5, 92, 350), (0.8, 92, 230)]),
            ],
            "#D9A79C",
            T["mid"][0],
        ) + haze(a, T, "haze2", 520, 880, T["haze2"], 0.5)

    def press(a):
        """What countersigns: a press as high as the hall, with the crescent below its screw."""
        x = 760
        g = body(a, "press", T["grove"], 0, 860)
        fr = (
            box(x - 210, 96, x - 168, 1100)
            + box(x + 168, 96, x + 210, 1100)
            + cut([(x - 250, 60, 1), (x + 250, 60, 1), (x + 226, 124, 1), (x - 226, 124, 1)])
            + box(x - 210, 700, x + 210, 1100)
        )
        screw = box(x - 22, -20, x + 22, 400)
        th = "".join(poly((x - 27, y + 9), (x + 27, y), (x + 27, y + 6), (x - 27, y + 15)) for y in range(130, 392, 19))
        foot = cut([(x - 60, 396, 1), (x + 60, 396, 1), (x + 132, 452, 1), (x + 132, 504, 1), (x - 132, 504, 1), (x - 132, 452, 1)])
        arm = limb([(x - 178, 220, 8), (x + 178, 206, 8)]) + disc(x - 182, 220, 19) + disc(x + 182, 206, 19)
        posts_ = "".join(box(q - 34, -20, q + 34, 1100) + box(q - 52, 44, q + 52, 74) + box(q - 44, 600, q + 44, 616) for q in (60, 1490))
        return tiled(
            "press",
            under_(a, fr + foot + posts_),
            P(screw + fr + posts_, g),
            P(th, mix(T["grove"][1], T["halo"], 0.2), opacity=0.6),
            lit(foot + arm, g, mix(T["grove"][1], T["halo"], 0.45), -3, 2),
            P(crest_d(x, 456, 30), mix(T["grove"][1], T["halo"], 0.55)),
        ) + haze(a, T, "haze3", 620, 900, T["haze2"], 0.42)

    k.sheet("layer-1", wall, 0.08)
    k.sheet("layer-2", far_, 0.2)
    k.sheet("layer-3", press, 0.4)
    slip = lambda x, y, s: put_d([(-30, 0, 1), (30, 0, 1), (26, 70), (31, 150, 1), (-1, 143), (-32, 152, 1), (-27, 70)], x, y, s) + disc(
        x + 9 * s, y + 178 * s, 5 * s
    )
    k.sheet(
        "layer-5-near",
        lambda a: fringe(
            a,
            T,
            limb([(-80, 26, 3), (200, 64, 3), (480, 20, 3)])
            + limb([(1440, 20, 3), (1720, 66, 3), (2000, 26, 3)])
            + on_strings([(70, 44, 1), (170, 58, 0.8), (290, 54, 1.05), (1580, 46, 0.9), (1700, 62, 1.1), (1810, 54, 0.8)], slip),
        ),
        1.25,
    )
    k.save()


# ---- 54: a lake of ink, and brushes that stand in it like trees --------------------------------------------------------------------
INK = hour(
    "ember-ink",
    "#C6B394",
    "#F6E7C2",
    "#191830",
    "#FFF6DC",
    moon=(1270, 300, 104),
    disc="#D98F66",
    halo="#FFF0CE",
    mist=["#DCCBA6", "#F6E7C2"],
    sheets=["#8F8378", "#AB9D88", "#BDAE92"],
    far=["#8C8A92", "#E4D6B8"],
    far2=["#66677C", "#C2B8A8"],
    mid=["#2E2F50", "#6E7088"],
    grove=["#2A2A48", "#6A6B82"],
    grove2=["#1E1E3A", "#575A76"],
    haze="#E9DABA",
    haze2="#7F8094",
    water="#B9B6BC",
)


def brushed(a, T, id, strokes, col, o=1):
    """Hills painted with one stroke each: full where the brush was set down, dry where it left."""
    wet = dry = ""
    for x, y, w, h, sd in strokes:
        r = random.Random(sd)
        wet += cut(
            [
                (x - w, y, 1),
                (x - w * 0.7, y - h * 0.52),
                (x - w * 0.3, y - h * 0.96),
                (x + w * 0.02, y - h),
                (x + w * 0.34, y - h * 0.7),
                (x + w * 0.66, y - h * 0.34),
                (x + w, y, 1),
            ]
        )
        for i in range(9):
            u = r.uniform(0.1, 0.9)
            q = x + w * (0.02 + u * 0.86)
            t = y - h * (1 - u) * 0.9
            L = r.uniform(50, 190) * (h / 300)
            dry += limb([(q, t, 0.6), (q + L * 0.5, t + L * 0.54, r.uniform(1.5, 4.5)), (q + L * 0.94, t + L * 0.98, 0.5)])
    g = a.lin(id, [(0, col), (0.5, col), (1, col, 0.0)], min(y - h for _, y, _, h, _ in strokes), max(y for _, y, *_ in strokes))
    return tiled(id + "-hills", P(wet, g, opacity=o), P(dry, T["halo"], opacity=0.5))


def brush(x, y, s, lean=0):
    """A brush on its tip: bamboo, a ferrule, hair that still holds ink."""
    R = lambda pts: cut([rot(p * s, v * s, math.radians(lean), x, y) + tuple(c) for p, v, *c in pts])
    return (
        R([(0, 0, 1), (-14, -40), (-30, -96), (-27, -140, 1), (27, -140, 1), (30, -96), (15, -44)]),
        R([(-22, -138, 1), (-20, -700, 1), (20, -702, 1), (22, -138, 1)]) + R([(-15, -700, 1), (-13, -730), (0, -740), (13, -730), (15, -700, 1)]),
        R([(-25, -168, 1), (-25, -140, 1), (25, -140, 1), (25, -168, 1)])
        + R([(-22, -330, 1), (-22, -324, 1), (22, -324, 1), (22, -330, 1)])
        + R([(-22, -520, 1), (-22, -514, 1), (22, -514, 1), (22, -520, 1)]),
    )


def lake(a, T, id, y, col, seed, k_=16):
    """Ink to the edge; it reflects nothing but one light that does not flicker."""
    r = random.Random(seed)
    g = a.lin(id, [(0, mix(col, T["halo"], 0.24)), (0.3, col), (1, mix(col, T["haze2"], 0.5))], y, y + 260)
    d = "".join(
        limb([(x, y + q, 0.5), (x + w * 0.5, y + q, 1.8), (x + w, y + q, 0.5)])
        for x, q, w in [(r.uniform(0, W - 260), r.uniform(14, 200), r.uniform(70, 260)) for _ in range(k_)]
    )
    return P(box(-20, y, W + 20, H + 20), g) + P(d, T["halo"], opacity=0.24)


def ink():
    k = Kit("ember-ink")
    T = INK

    def brushes(a, id, cols, spec, y=860):
        D = [brush(*q) for q in spec]
        J_ = lambda i: "".join(d[i] for d in D)
        g = body(a, id, cols, 100, 880)
        return tiled(
            id + "-all",
            under_(a, J_(0) + J_(1), 0.16),
            lit(J_(1), g, mix(cols[1], T["halo"], 0.5), -2, 0),
            P(J_(2), cols[0]),
            P(J_(0), mix(cols[0], T["near"], 0.3)),
        )

    glim = (
        lambda a: f'<ellipse cx="880" cy="712" rx="170" ry="150" fill="{a.rad("glim", [(0, "#FFD88E", .8), (.3, "#FFC46E", .3), (1, "#FFC46E", 0)], 880, 712, 170)}"/>'
        + P(
            "".join(limb([(880 - w, 690 + i * 14, 0.5), (880, 690 + i * 14, 3), (880 + w, 690 + i * 14, 0.5)]) for i, w in enumerate((16, 44, 30, 56, 34, 20))),
            "#FFE3A6",
        )
    )
    layers(
        k,
        lambda a: sky(a, T),
        lambda a: brushed(a, T, "hills-1", [(360, 676, 330, 320, 2), (1560, 676, 380, 400, 3), (980, 676, 260, 180, 4)], "#8F8D9A", 0.8)
        + haze(a, T, "haze1", 480, 720, T["haze"], 0.7),
        lambda a: brushed(a, T, "hills-2", [(640, 684, 300, 250, 6), (1180, 684, 200, 120, 7), (90, 684, 210, 190, 8)], "#55566F", 0.9)
        + lake(a, T, "ink-1", 676, mix(T["mid"][0], T["mid"][1], 0.62), 3)
        + glim(a)
        + haze(a, T, "haze2", 680, 900, T["haze2"], 0.4),
        lambda a: brushes(a, "brush-1", T["grove"], [(1090, 772, 0.92, 6), (1210, 786, 0.72, -9), (300, 776, 0.82, -5)])
        + haze(a, T, "haze3", 680, 900, T["haze2"], 0.45),
        lambda a: brushes(a, "brush-2", T["grove2"], [(1640, 960, 1.5, 7), (130, 970, 1.3, -8)]) + haze(a, T, "haze4", 700, 920, T["haze2"], 0.4),
        lambda a: fringe(
            a,
            T,
            "".join(
                cut(
                    [
                        (x, -20, 1),
                        (x + w, -20, 1),
                        (x + w * 0.94, L * 0.3),
                        (x + w * 0.7, L * 0.5),
                        (x + w * 0.62, L * 0.86),
                        (x + w * 0.5, L),
                        (x + w * 0.38, L * 0.86),
                        (x + w * 0.32, L * 0.5),
                        (x + w * 0.08, L * 0.3),
                    ]
                )
                for x, w, L in (
                    (-40, 130, 250),
                    (70, 90, 130),
                    (170, 120, 190),
                    (300, 70, 80),
                    (390, 90, 120),
                    (1520, 80, 90),
                    (1610, 110, 170),
                    (1720, 80, 100),
                    (1800, 140, 260),
                )
            )
            + box(-80, -20, W + 80, 18),
        ),
    )
    own_ground(k, soil("#FFF6DE", "#45466A", "#1B1A36", "#74759A", "#2B2B4A"), brush_post, strokes)
    k.save()


# ---- 56: below the stage, kings, trees and ghosts wait for their sign ---------------------------------------------------------------
BELOW = hour(
    "ember-below",
    "#2A2E2C",
    "#8E9070",
    "#171A22",
    "#FFE2A0",
    far=["#363C38", "#7E8268"],
    mid=["#2B3234", "#6C735E"],
    grove=["#232A2E", "#5C6555"],
    grove2=["#1A2026", "#4E584D"],
    haze="#8A8C6C",
    haze2="#666E5C",
)


def king(x, y, s):
    """A puppet king on his rods, hands on his knees."""
    q = lambda *p: put_d(p, x, y, s)
    return q((-150, 300, 1), (-128, 60), (-92, -50), (-40, -78, 1), (40, -78, 1), (92, -50), (128, 60), (150, 300, 1)) + q(
        (-40, -70, 1), (-56, -150), (-48, -214, 1), (48, -214, 1), (56, -150), (40, -70, 1)
    ) + q((-62, -206, 1), (-78, -300, 1), (-38, -256, 1), (0, -322, 1), (38, -256, 1), (78, -300, 1), (62, -206, 1)) + q(
        (-46, -110, 1), (-22, -60), (0, 20, 1), (22, -60), (46, -110, 1)
    ), q(
        (-34, -168, 1), (-10, -160, 1), (-12, -150, 1), (-34, -156, 1)
    ) + q(
        (34, -168, 1), (10, -160, 1), (12, -150, 1), (34, -156, 1)
    ) + q(
        (-30, -112, 1), (0, -120), (30, -112, 1), (0, -106)
    ) + q(
        (-150, 120, 1), (-40, 96, 1), (40, 96, 1), (150, 120, 1), (150, 128, 1), (40, 106, 1), (-40, 106, 1), (-150, 128, 1)
    )


def ghost(x, y, s):
    """Long hair, long sleeves, no feet."""
    q = lambda *p: put_d(p, x, y, s)
    return q(
        (-30, -230),
        (0, -252),
        (34, -228),
        (50, -120),
        (66, 40),
        (54, 180, 1),
        (34, 90),
        (26, 240, 1),
        (4, 120),
        (-14, 270, 1),
        (-30, 110),
        (-52, 190, 1),
        (-64, 30),
        (-48, -120),
    ) + q((-40, -110, 1), (-120, -150), (-190, -140, 1), (-196, -60), (-176, 10, 1), (-150, -70), (-60, -40, 1)) + q(
        (40, -110, 1), (120, -130), (178, -100, 1), (190, -20), (170, 50, 1), (146, -40), (60, -40, 1)
    ), q(
        (-20, -196, 1), (-4, -192), (-8, -180)
    ) + q(
        (22, -196, 1), (6, -192), (10, -180)
    ) + q(
        (-8, -160), (2, -166), (10, -158), (2, -142)
    )


def board_tree(x, y, s):
    q = lambda *p: put_d(p, x, y, s)
    return q((-24, 300, 1), (-18, 20, 1), (18, 20, 1), (24, 300, 1)) + q(
        (-150, 40, 1), (-176, -60), (-130, -110), (-140, -190), (-60, -220), (-10, -290), (60, -236), (130, -210), (120, -130), (172, -70), (150, 40, 1)
    ), "".join(q((u - 16, v, 1), (u, v - 12), (u + 16, v, 1), (u, v - 5)) for u, v in ((-80, -100), (-20, -180), (60, -140), (10, -70), (90, -40), (-70, -20)))


def below():
    k = Kit("ember-below")
    T = BELOW
    gaps = [(150, 60), (520, 90), (900, 44), (1240, 100), (1620, 56)]

    def wall(a):
        g = a.lin("wall", [(0, T["far"][0]), (0.66, T["far"][1]), (1, T["far"][1])], 0, 820)
        d = "".join(box(x, -20, x + 2.6, 1100) for x in range(30, W, 84))
        props = "".join(
            cut([(x, 700, 1), (x + w * 0.1, 700 - h, 1), (x + w * 0.9, 700 - h * 0.94, 1), (x + w, 700, 1)])
            for x, w, h in ((90, 90, 130), (420, 40, 220), (700, 130, 90), (1050, 60, 180), (1390, 150, 120), (1760, 70, 200))
        )
        return (
            P(box(-20, -20, W + 20, H + 20), g)
            + P(d, T["near"], opacity=0.16)
            + P(props, T["far"][0], opacity=0.5)
            + P(box(-20, 700, W + 20, 708), T["far"][0], opacity=0.6)
            + haze(a, T, "haze1", 440, 780, T["haze"], 0.5)
        )

    def crowd(a):
        c = [mix(T["mid"][0], T["mid"][1], 0.3), T["mid"][1]]
        g = a.lin("cast", [(0, c[0]), (1, c[1])], 300, 880)
        D = [king(700, 560, 1.26), ghost(1110, 480, 1.1), board_tree(330, 560, 1.1), board_tree(1660, 600, 0.9), king(1430, 640, 0.72)]
        strings = "".join(
            box(x, -20, x + 2, y)
            for x, y in ((640, 300), (760, 300), (910, 320), (1100, 210), (1300, 370), (1400, 440), (1460, 440), (270, 300), (390, 330), (1640, 350))
        )
        beams = a.lin("shaft", [(0, T["halo"], 0.66), (0.5, T["halo"], 0.24), (1, T["halo"], 0)], 40, 940)
        return tiled(
            "cast-all",
            P(strings, T["halo"], opacity=0.35),
            under_(a, "".join(d[0] for d in D), 0.3),
            *[lit(d[0], g, mix(c[0], T["halo"], 0.6), -3, 3) + P(d[1], mix(c[0], T["near"], 0.5)) for d in D],
            P("".join(poly((x, 56), (x + w, 56), (x + w - 150, 1000), (x - 260, 1000)) for x, w in gaps), beams),
        ) + haze(a, T, "haze2", 560, 880, T["haze2"], 0.5)

    def floor(a):
        g = body(a, "beam", T["grove2"], 0, 900)
        deck = "".join(box(x0, -20, x1, 56) for x0, x1 in zip([-20] + [x + w for x, w in gaps], [x for x, _ in gaps] + [W + 20]))
        posts = "".join(
            box(x - 15, 50, x + 15, 1100) + limb([(x, 250, 9), (x + 130, 60, 9)]) + limb([(x, 250, 9), (x - 130, 60, 9)]) for x in (380, 1100, 1790)
        )
        steps_ = "".join(cut([(x, 4, 1), (x + 2, -16), (x + 30, -18), (x + 44, 4, 1)]) for x in (560, 640))
        return tiled(
            "floor",
            under_(a, deck + posts),
            P(posts, g),
            P(deck, T["grove2"][0]),
            P("".join(box(x - 2, 50, x + w + 2, 58) for x, w in gaps), T["halo"], opacity=0.85),
            P(steps_, T["near"]),
        ) + haze(a, T, "haze3", 660, 900, T["haze2"], 0.35)

    k.sheet("layer-1", wall, 0.08)
    k.sheet("layer-2", crowd, 0.2)
    k.sheet("layer-3", floor, 0.35)
    cross = (
        lambda x, y, s: limb([(x - 66 * s, y + 8 * s, 6 * s), (x + 66 * s, y - 8 * s, 6 * s)])
        + limb([(x - 8 * s, y - 34 * s, 6 * s), (x + 8 * s, y + 40 * s, 6 * s)])
        + "".join(box(x + q * s, y + 4, x + q * s + 2, y + L * s) for q, L in ((-60, 70), (60, 54), (4, 90)))
    )
    k.sheet(
        "layer-5-near",
        lambda a: fringe(
            a,
            T,
            box(-80, -20, W + 80, 24)
            + on_strings([(90, 130, 1.5), (250, 70, 1.1), (1640, 60, 1.1), (1810, 140, 1.5)], cross, 2)
            + limb([(380, -20, 3), (372, 90, 3), (384, 170, 0.8)])
            + limb([(1540, -20, 3), (1546, 70, 3), (1536, 130, 0.8)]),
        ),
        1.25,
    )
    k.save()


# ---- 57: heaven hangs on hooks ----------------------------------------------------------------------------------------------------------
LOFT = hour(
    "ember-loft",
    "#34306A",
    "#C695A8",
    "#1C1840",
    "#FFE9C6",
    far=["#4A4480", "#A786A4"],
    mid=["#37346C", "#80709C"],
    grove=["#2E2C5E", "#73658F"],
    grove2=["#221F4A", "#62567F"],
    haze="#B98DA4",
    haze2="#83709A",
)


def cloud_(x, y, w, rows=3):
    """A cloud of boards: bars with round ends, as all clouds here."""
    return mist(
        x, y, [q for i in range(rows) for q in ((-w * (0.9, 0.62, 0.76)[i % 3], w * (0.7, 1, 0.5)[i % 3]), (-w * 0.4, w * 0.34))][: rows * 2 - 1], 30, 12
    )


def loft():
    k = Kit("ember-loft")
    T = LOFT
    rope = lambda x, y: box(x - 1.6, -20, x + 1.6, y)

    def wall(a):
        g = a.lin("wall", [(0, T["far"][0]), (0.66, T["far"][1]), (1, T["far"][1])], 0, 800)
        slots = "".join(box(x, 300, x + 26, 560) for x in (150, 210, 270, 1330, 1390, 1450))
        fire = a.lin("out", [(0, "#F6C08C"), (1, "#EE9A78")], 300, 560)
        rails = "".join(box(-20, y, W + 20, y + 10) for y in (118, 244, 640)) + "".join(box(x, 118, x + 5, 250) for x in range(20, W, 66))
        return P(box(-20, -20, W + 20, H + 20), g) + P(slots, fire) + P(rails, T["far"][0], opacity=0.6) + haze(a, T, "haze1", 480, 820, T["haze"], 0.6)

    def sky_(a):
        c = mix(T["mid"][1], T["halo"], 0.62)
        mx, my, r = 860, 390, 190
        m = painted_moon(a, T, "moon", r, ["#FFEBC8", "#E9C0B0"], "#EBC9B0")
        clouds = [(330, 300, 190, 3), (1330, 470, 210, 3), (1690, 250, 150, 2), (560, 600, 130, 2)]
        stars = [(1120, 210, 20), (1180, 300, 13), (1060, 130, 12), (1500, 190, 17), (1570, 330, 12), (90, 420, 18), (150, 250, 12), (640, 190, 13)]
        rain = "".join(
            rope(x, 520 + (x * 7) % 130)
            + "".join(cut([(x, y - 13, 1), (x + 5, y), (x, y + 8), (x - 5, y)]) for y in range(150 + (x * 13) % 70, 520 + (x * 7) % 130, 74))
            for x in range(1780, 1910, 21)
        )
        ropes = (
            rope(mx - 90, my - 160)
            + rope(mx + 96, my - 158)
            + "".join(rope(x - w * 0.4, y + 4) + rope(x + w * 0.4, y + 4) for x, y, w, _ in clouds)
            + "".join(rope(x, y - s * 0.6) for x, y, s in stars)
        )
        cl = "".join(cloud_(*q) for q in clouds)
        g = a.lin("cloud", [(0, mix(T["mid"][1], T["halo"], 0.5)), (1, mix(T["mid"][1], T["halo"], 0.16))], 240, 700)
        return tiled(
            "heaven", P(ropes + rain, T["halo"], opacity=0.5), put(m, mx, my), under_(a, cl, 0.24), P(cl, g), P("".join(star(*q) for q in stars), "#FFF0CF")
        ) + haze(a, T, "haze2", 580, 880, T["haze2"], 0.6)

    def grid(a):
        g = body(a, "grid", T["grove2"], 0, 860)
        d = (
            box(-20, 40, W + 20, 64)
            + "".join(pulley(x, 62, y, s) for x, y, s in ((240, 260, 1), (470, 190, 0.9), (1090, 330, 1.1), (1240, 180, 0.8), (1600, 290, 1)))
            + box(690, -20, 726, 1100)
            + box(1836, -20, 1872, 1100)
        )
        return tiled("grid", under_(a, d), P(d, g)) + haze(a, T, "haze3", 640, 900, T["haze2"], 0.4)

    k.sheet("layer-1", wall, 0.08)
    k.sheet("layer-2", sky_, 0.2)
    k.sheet("layer-3", grid, 0.4)
    k.sheet(
        "layer-5-near",
        lambda a: fringe(
            a,
            T,
            box(-80, -20, W + 80, 20)
            + "".join(
                limb([(x, -20, 5), (x, L, 5)])
                + limb([(x, L, 6), (x + 26 * s, L + 22 * s, 7), (x + 14 * s, L + 58 * s, 7), (x - 20 * s, L + 52 * s, 6), (x - 26 * s, L + 30 * s, 1)])
                for x, L, s in ((60, 190, 1.5), (190, 90, 1.1), (310, 40, 0.9), (1600, 60, 1), (1730, 150, 1.4), (1880, 90, 1.1))
            ),
        ),
        1.25,
    )
    k.save()


def pulley(x, y0, y, s):
    return (
        box(x - 2, y0, x + 2, y)
        + loop_d(x, y0 + 26 * s, 20 * s, 7 * s)
        + put_d([(-16, 0, 1), (16, 0, 1), (30, 34), (32, 96, 1), (-32, 96, 1), (-30, 34)], x, y, s)
    )


# ---- 58: half a gate, and a house without walls ----------------------------------------------------------------------------------------------
GATE = hour(
    "ember-gate", "#4E2C70", "#FFAA74", "#27123F", "#FFD9A0", moon=(700, 470, 150), disc="#FFF0CC", mist=["#C06E78", "#FFC08A"], mid=["#55305F", "#A5616E"]
)


def gate_arena(a, T):
    """The right half of the great gate; where the left one stood, there is evening. Behind it the lamplighter's rooms: all but the walls."""
    m = T["mid"]
    dark = mix(T["house"], m[0], 0.3)
    g = body(a, "gate", [dark, mix(m[1], T["haze2"], 0.3)], 120, 900)
    edge = mix(T["rimfar"], m[0], 0.35)
    x0 = 1110
    q = lambda *p: put_d(p, x0, 1090, 1)
    half = (
        q((270, 20, 1), (246, -880, 1), (326, -880, 1), (366, 20, 1))
        + q((-36, -700, 1), (-4, -652, 1), (-46, -630, 1), (380, -630, 1), (376, -700, 1))
        + q((-110, -900, 1), (-60, -868, 1), (-96, -842, 1), (-34, -812, 1), (240, -822), (420, -868), (556, -930, 1), (590, -990, 1), (420, -934), (200, -906))
        + q((60, -830, 1), (60, -690, 1), (110, -690, 1), (110, -830, 1))
    )
    splint = q((-46, -630, 1), (-90, -652, 1), (-36, -668, 1), (-120, -684, 1), (-36, -700, 1)) + q(
        (-110, -900, 1), (-170, -880, 1), (-70, -872, 1), (-150, -852, 1), (-96, -842, 1)
    )
    stump = cut([(560, 1100, 1), (566, 800, 1), (588, 830, 1), (604, 770, 1), (622, 822, 1), (644, 786, 1), (656, 1100, 1)])
    tree = (
        limb([(1770, 1100, 150), (1740, 900, 92), (1730, 700, 66), (1770, 500, 52), (1720, 300, 36), (1640, 130, 14)])
        + limb([(1750, 560, 40), (1850, 420, 28), (1930, 360, 12)])
        + cut(
            [
                (1470, 190, 1),
                (1500, 90),
                (1610, 50),
                (1680, -30),
                (2010, -40, 1),
                (2050, 90),
                (2100, 190, 1),
                (2040, 290),
                (1960, 320, 1),
                (1870, 370),
                (1800, 300, 1),
                (1740, 330),
                (1680, 250, 1),
                (1590, 280),
                (1530, 230, 1),
            ]
        )
    )
    # A bed, a table with one cup, a window and a door, each where it would be if there were walls.
    b = box
    h = mix(dark, m[1], 0.3)
    yy = 716
    room = (
        b(60, yy, 480, yy + 12)
        + b(84, yy, 98, 1100)
        + b(262, yy, 274, 1100)
        + b(442, yy, 456, 1100)
        + b(90, yy - 46, 250, yy - 30)
        + b(90, yy - 90, 102, yy)
        + b(240, yy - 60, 250, yy)
        + cut([(104, yy - 46, 1), (110, yy - 62), (150, yy - 60), (240, yy - 50), (240, yy - 44, 1)])
        + b(320, yy - 74, 430, yy - 66)
        + b(332, yy - 70, 340, yy)
        + b(410, yy - 70, 418, yy)
        + cut([(366, yy - 92, 1), (386, yy - 92, 1), (382, yy - 74, 1), (370, yy - 74, 1)])
    )
    window_ = loopbox(170, 380, 320, 520, 10) + b(241, 380, 249, 520) + b(170, 446, 320, 453) + box(154, 520, 336, 532)
    door_ = loopbox(392, 420, 474, yy, 9)
    nails = b(120, 584, 470, 590) + "".join(box(x, 590, x + 3, 604) for x in range(130, 466, 17))
    ladder_ = (
        limb([(700, 1100, 7), (820, 250, 6)])
        + limb([(764, 1100, 7), (876, 250, 6)])
        + "".join(limb([(700 + 120 * u / 17, 1100 - 50 * u, 4.4), (764 + 112 * u / 17, 1100 - 50 * u, 4.4)]) for u in range(1, 17))
    )
    lamps_ = "".join(lamp_d(x, y, s) + box(x - 1, -20, x + 1, y) for x, y, s in ((920, 250, 1.5),))
    glow = a.rad("window", [(0, "#FFD896", 0.8), (1, "#FFD896", 0)], 245, 450, 210)
    return tiled(
        "half",
        f'<circle cx="245" cy="450" r="210" fill="{glow}"/>',
        P(lamp_d(245, 458, 1.1), "#FFE3A8"),
        P(room + window_ + door_ + nails, h),
        under_(a, half + tree + stump, 0.24),
        P(tree, g),
        lit(stump, g, edge, -3, 2),
        lit(half, g, edge, -4, 3),
        P(splint, mix(T["halo"], m[1], 0.45)),
        P(ladder_ + lamps_, mix(dark, m[1], 0.2)),
    ) + haze(a, T, "haze2", 600, 890, T["haze2"], 0.78)


def loopbox(x0, y0, x1, y1, t):
    return box(x0, y0, x0 + t, y1) + box(x1 - t, y0, x1, y1) + box(x0 + t, y0, x1 - t, y0 + t) + box(x0 + t, y1 - t, x1 - t, y1)


def gate_place():
    k = Kit("ember-gate")
    T = GATE
    k.sheet("sky", lambda a: sky(a, T))
    k.sheet("layer-1", lambda a: ridges(a, T, flip(EM_BACK), flip(EM_FRONT), 50), 0.08)
    k.sheet("arena", lambda a: gate_arena(a, T), 0.15)
    k.sheet(
        "layer-5-near",
        lambda a: fringe(
            a,
            T,
            twig([(-20, 10, 7), (120, 40, 5), (230, 120, 3.4), (300, 240, 1.4)], 13, 84, k=12)
            + twig([(1940, -10, 7), (1840, 60, 5), (1780, 150, 3), (1730, 270, 1.2)], 15, 84, k=12)
            + twig([(130, -30, 5), (320, 4, 3.5), (500, 70, 1)], 21, 76, k=8)
            + on_strings([(430, 90, 1.5), (1600, 110, 1.7)], lamp_d),
        ),
        1.25,
    )
    own_ground(k, soil("#FFDDB0", "#553068", "#261440", "#80568A", "#A0607E"), swan_post, dry)
    k.save()


# ---- 59: whoever has a light stands by the road ----------------------------------------------------------------------------------------------
LIGHT = hour(
    "ember-light",
    "#101C48",
    "#5E8FA2",
    "#0B0F2C",
    "#CFE6D8",
    moon=(-900, -900, 10),
    stars=[(300, 150, 6), (470, 90, 4), (820, 180, 5), (1180, 110, 6), (1420, 200, 4), (1650, 130, 6), (1780, 240, 4)],
    sheetfn=rain_sheets,
)


def keeper(x, y, s, f=1, kind=0):
    """Somebody who holds up a lamp; kinds differ by hat and height."""
    q = lambda *p: put_d(p, x, y, s, f)
    tall = (1, 0.8, 1.12)[kind]
    h = 100 * tall
    hat = [
        q((-26, -h + 2, 1), (0, -h - 20, 1), (26, -h + 2, 1)),
        q((-11, -h + 2), (0, -h - 9), (11, -h + 2), (0, -h + 12)),
        q((-14, -h, 1), (-12, -h - 20, 1), (12, -h - 20, 1), (14, -h, 1)) + q((-22, -h, 1), (22, -h, 1), (22, -h + 4, 1), (-22, -h + 4, 1)),
    ][kind]
    return q((-24, 4, 1), (-17, -h * 0.5), (-13, -h * 0.8), (13, -h * 0.8), (18, -h * 0.5), (25, 4, 1)) + q(
        (-11, -h * 0.86), (0, -h - 2), (11, -h * 0.86), (0, -h * 0.74)
    ) + hat + limb([(x + f * 10 * s, y - h * 0.7 * s, 4 * s), (x + f * 42 * s, y - h * 0.92 * s, 3 * s)]) + box(
        x + f * 42 * s - s, y - h * 0.96 * s, x + f * 42 * s + s, y - h * 0.8 * s
    ), (
        x + f * 42 * s,
        y - h * 0.8 * s,
        s,
    )


def keepers(a, T, id, spec, col, r=150):
    D = [keeper(*q) for q in spec]
    L = [d[1] for d in D]
    return tiled(
        id,
        *[
            f'<circle cx="{n(x)}" cy="{n(y+12*s)}" r="{n(r*s)}" fill="{a.rad(f"{id}{i}", [(0, "#FFD07A", .8), (.25, "#FFB85E", .34), (1, "#FFB85E", 0)], x, y + 12 * s, r * s)}"/>'
            for i, (x, y, s) in enumerate(L)
        ],
        P("".join(d[0] for d in D), col),
        P("".join(lamp_d(x, y, 0.62 * s) for x, y, s in L), "#FFE2A0"),
    )


def light():
    k = Kit("ember-light")
    T = LIGHT

    def road_(a):
        hill = cut([(700, 700, 1), (850, 630), (950, 550), (1040, 470), (1120, 424), (1190, 416), (1270, 446), (1360, 536), (1470, 620), (1640, 700, 1)])
        way = [
            (1180, 418),
            (1216, 460),
            (1130, 496),
            (1240, 530),
            (1110, 562),
            (1010, 596),
            (1180, 622),
            (1000, 648),
            (700, 664),
            (460, 688),
            (760, 716),
            (1180, 744),
            (900, 800),
        ]
        W_ = lambda i: 2 + i * 1.9 + max(0, i - 8) * 3
        pts = []
        for i, (p, q) in enumerate(zip(way, way[1:])):
            pts += [(p[0] + (q[0] - p[0]) * u, p[1] + (q[1] - p[1]) * u, i + u) for u in (0.2, 0.6)]
        house_ = cut([(1150, 420, 1), (1150, 382, 1), (1136, 384, 1), (1166, 356), (1186, 348), (1208, 356), (1238, 384, 1), (1224, 382, 1), (1224, 420, 1)])
        glow = a.rad("one", [(0, "#FFDf9c", 0.95), (0.2, "#FFC56E", 0.4), (1, "#FFC56E", 0)], 1188, 398, 300)
        lamps_ = "".join(disc(x, y - 8 - i * 0.8, 1.6 + i * 0.32) for x, y, i in pts)
        posts = "".join(box(x - 0.6, y - 8 - i * 0.8, x + 0.6 + i * 0.08, y + 4) for x, y, i in pts)
        halo = "".join(disc(x, y - 8 - i * 0.8, 7 + i * 1.7) for x, y, i in pts)
        return (
            tiled(
                "one-window",
                P(hill, a.lin("hill", [(0, T["mid"][0]), (1, T["mid"][1])], 420, 760)),
                f'<circle cx="1188" cy="398" r="300" fill="{glow}"/>',
                P(house_, T["house"]),
                P(box(1178, 388, 1198, 406), "#FFE7AE"),
            )
            + land(
                a,
                T,
                "plain",
                [(0, 668), (400, 650), (800, 662), (1200, 644), (1600, 662), (1920, 668)],
                [mix(T["mid"][0], T["mid"][1], 0.5), T["haze2"]],
                640,
                900,
                sh=0.1,
            )
            + tiled(
                "way",
                P(limb([(x, y, W_(i)) for i, (x, y) in enumerate(way)]), T["halo"], opacity=0.2),
                P(posts, T["house"]),
                P(halo, "#FFC56E", opacity=0.3),
                P(lamps_, "#FFE2A0"),
            )
            + haze(a, T, "haze2", 660, 920, T["haze2"], 0.35)
        )

    layers(
        k,
        lambda a: sky(a, T),
        lambda a: ridges(a, T, EM_FRONT, flip(EM_FRONT), 10),
        road_,
        lambda a: keepers(
            a, T, "far-folk", [(330, 752, 0.98, 1, 0), (600, 758, 0.9, -1, 1), (1440, 750, 0.96, 1, 2), (1740, 758, 0.9, -1, 0)], T["grove"][0], 130
        )
        + haze(a, T, "haze3", 700, 900, T["haze2"], 0.4),
        lambda a: tiled(
            "poles",
            under_(a, limb([(150, 1100, 17), (142, 190, 12)])),
            P(
                limb([(150, 1100, 17), (142, 190, 12)])
                + limb([(142, 230, 8), (210, 206, 8), (262, 222, 5)])
                + lamp_d(258, 232, 2)
                + limb([(1250, 1100, 15), (1256, 300, 11)])
                + limb([(1256, 330, 7), (1196, 308, 7), (1150, 322, 4)])
                + lamp_d(1154, 330, 1.8),
                body(a, "pole", T["grove2"], 200, 900),
            ),
        )
        + haze(a, T, "haze4", 700, 940, T["haze2"], 0.35),
        lambda a: fringe(
            a,
            T,
            "".join(
                limb([(x, -20, 4), (x - L * 0.1, L * 0.4, 3), (x - L * 0.24, L * 0.8, 2), (x - L * 0.3, L, 0.6)])
                + "".join(leaf(x - L * 0.3 * u * u, L * u, 46, 9, 118 + 18 * (-1) ** i, 4) for i, u in enumerate((0.2, 0.3, 0.42, 0.54, 0.64, 0.76, 0.88)))
                for x, L in (
                    (20, 260),
                    (90, 330),
                    (150, 200),
                    (230, 270),
                    (330, 150),
                    (420, 90),
                    (1560, 110),
                    (1660, 210),
                    (1750, 160),
                    (1830, 320),
                    (1910, 250),
                )
            )
            + box(-80, -20, W + 80, 10),
        ),
    )
    earth = soil("#D6EEE0", "#2A4068", "#0F1738", "#54749A", "#3E7A8C")
    own_ground(k, earth, swan_post, dry)
    from snow import gatehouse

    look = Look(body=mix(earth["body"], earth["soil"], 0.5), face=earth["soil"], deep=earth["body"], light=earth["stone"], lamp="#F2B06C", lamp2="#D9805E")
    k.put("tower", 400, 810, 200, 792, gatehouse, look, mix(earth["soil"], earth["body"], 0.3))
    k.save()


# ---- 60: the first evening, painted by somebody who had only seen it through a window -----------------------------------------------------------
COPY = dict(DUSK, name="ember-copy", tale=None)


def boards(a, T, id, top, seams, *painted):
    """A picture on boards that don't quite meet: behind them it is as bright as day. seams = [(x, how wide, lean)], and top is where they can be seen from"""
    xs = [-40] + [v for x, w, ln in seams for v in (x, x + w)] + [W + 40]
    lean = [0] + [v for _, _, ln in seams for v in (ln, ln)] + [0]
    keep = edges = ""
    for i in range(0, len(xs), 2):
        keep += poly((xs[i] + lean[i], -20), (xs[i + 1] + lean[i + 1], -20), (xs[i + 1] - lean[i + 1], 1100), (xs[i] - lean[i], 1100))
    at_ = lambda x, ln, y: x + ln * (1 - (y + 20) / 560)
    edges = "".join(poly((at_(x, ln, top) - 3, top), (at_(x, ln, top) + 1, top), (x - ln + 1, 1100), (x - ln - 3, 1100)) for x, _, ln in seams)
    return f'<g clip-path="{a.clip(id, keep)}">' + "".join(painted) + P(edges, "#FFE9C6", opacity=0.8) + "</g>"


def slats(x, y0, y1, w, seed):
    """Bamboo out of a board: dead straight, its joints painted on, a few leaves nailed to it."""
    r = random.Random(seed)
    d = box(x - w / 2, y1, x + w / 2, y0)
    cuts = "".join(box(x - w / 2 - 1, y, x + w / 2 + 1, y + 3) for y in range(int(y1) + 60, int(y0), int(60 + w * 1.6)))
    lv = ""
    for i in range(3):
        y = max(y1, 0) + 60 + (60 + w * 1.6) * (i + r.choice([0, 1]))
        f = r.choice([-1, 1])
        L = 70 + w * 1.5
        for an in (16, 40, 66):
            p = rot(L, 0, math.radians(an))
            q = rot(L * 0.3, L * 0.075, math.radians(an))
            v = rot(L * 0.3, -L * 0.075, math.radians(an))
            lv += poly((x + f * w * 0.4, y), (x + f * (w * 0.4 + q[0]), y + q[1]), (x + f * (w * 0.4 + p[0]), y + p[1]), (x + f * (w * 0.4 + v[0]), y + v[1]))
    return d, cuts, lv


def grove_of_boards(a, T, id, spec, cols):
    D = [slats(*q) for q in spec]
    J_ = lambda i: "".join(d[i] for d in D)
    g = body(a, id, cols, 0, 860)
    nails_ = "".join(disc(x, y1 + 44, 3) for x, _, y1, *_ in spec)
    return tiled(id + "-all", under_(a, J_(0) + J_(2), 0.2), P(J_(0) + J_(2), g), P(J_(1), mix(cols[0], T["near"], 0.3), opacity=0.7), P(nails_, T["halo"]))


def copy():
    k = Kit("ember-copy")
    T = COPY
    bar = mix(T["sky"][1][1], T["near"], 0.34)

    def pane(a):
        """The sky is a cloth, the moon a paper lamp."""
        x, y, r = T["moon"]
        folds = "".join(
            cut([(q, -20, 1), (q + w, -20, 1), (q + w * 0.7, 560), (q + w * 1.2, 1100, 1), (q - w * 0.1, 1100, 1), (q + w * 0.2, 520)])
            for q, w in ((120, 26), (330, 18), (560, 30), (1010, 20), (1420, 28), (1660, 18), (1830, 24))
        )
        ribs = "".join(
            limb([(x - math.sqrt(max(0, r * r - q * q)), y + q, 1), (x, y + q + 9, 1.8), (x + math.sqrt(max(0, r * r - q * q)), y + q, 1)])
            for q in range(-96, 112, 32)
        )
        return sky(a, T) + P(ribs, T["tale"] or "#EFC99E") + P(folds, "#2E1F4F", opacity=0.07)

    def bars_(a):
        """He has painted the bars of the window, too."""
        frame_ = loopbox(400, 70, 1490, 700, 34) + box(930, 104, 956, 666) + box(434, 372, 930, 396) + box(956, 372, 1456, 396) + box(360, 700, 1530, 730)
        return tiled("window", P(frame_, "#FFF3DC", opacity=0.35, transform="translate(4 -3)"), P(frame_, bar, opacity=0.7))

    layers(
        k,
        pane,
        lambda a: boards(a, T, "set-1", 640, [(700, 12, 3), (1240, 9, -2), (1800, 14, 4)], far_mountains(a, T))
        + bars_(a)
        + haze(a, T, "haze1", 520, 700, T["haze"], 0.5),
        lambda a: boards(
            a,
            T,
            "set-2",
            720,
            [(440, 16, -4), (1000, 12, 3), (1476, 18, 5)],
            terraces(a, T),
            village(a, T),
            P("".join(one_(x, y, s) for x, y, s in ((300, 800, 1), (760, 820, 0.9), (1300, 830, 0.9), (1720, 800, 1))), T["halo"], opacity=0.4),
        )
        + haze(a, T, "haze2", 640, 880, T["haze2"], 0.6),
        lambda a: grove_of_boards(
            a,
            T,
            "boards-back",
            [
                (110, 1100, 60, 20, 1),
                (170, 1100, 190, 14, 2),
                (650, 1100, 90, 18, 3),
                (716, 1100, -20, 22, 4),
                (1440, 1100, 40, 20, 5),
                (1800, 1100, 130, 18, 6),
            ],
            T["grove"],
        )
        + haze(a, T, "haze3", 560, 860, T["haze2"], 0.4),
        lambda a: grove_of_boards(
            a, T, "boards-front", [(60, 1100, -20, 34, 7), (220, 1100, 120, 26, 8), (1690, 1100, 50, 30, 9), (1850, 1100, -20, 36, 10)], T["grove2"]
        )
        + haze(a, T, "haze4", 640, 880, T["haze2"], 0.35),
        lambda a: near_bamboo(a, T),
    )
    k.save()


def one_(x, y, s):
    return cut(
        [
            (x - 14 * s, y - 42 * s, 1),
            (x + 3 * s, y - 60 * s, 1),
            (x + 11 * s, y - 60 * s, 1),
            (x + 11 * s, y, 1),
            (x - 1 * s, y, 1),
            (x - 1 * s, y - 43 * s, 1),
            (x - 11 * s, y - 34 * s, 1),
        ]
    )


if __name__ == "__main__":
    for part in sys.argv[1:] or (
        "ash",
        "kiln_place",
        "backs",
        "act",
        "masks",
        "dogs",
        "kennel",
        "court",
        "verdict",
        "ink",
        "below",
        "loft",
        "gate_place",
        "light",
        "copy",
    ):
        globals()[part]()
