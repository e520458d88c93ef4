"""Two more places of the bamboo hills with a view of their own: the theatre in the pond (art/pond) and the bridge that is woven every day (art/weave). Also the
puppet theatre that plays (art/puppet-play), and what stands by the road in both (art/show-road)."""
import sys
from kits import *
import edges
from hours import rain_sheets
from places import wide
from daylight import wide_sheet

# ---- a stage that stands in the water, and an audience in boats ------------------------------------------------------
POND = dict(
    DUSK,
    name="pond",
    sheetfn=rain_sheets,
    moon=(780, 300, 58),
    tale=None,
    stars=[],
    sky=[(0, "#10263F"), (0.2, "#173A55"), (0.38, "#25566C"), (0.52, "#42788A"), (0.64, "#7FA7A6"), (1, "#7FA7A6")],
    sheets=["#0B1A30", "#122B46", "#1D435E"],
    mist=["#3F7386", "#7FA7A6"],
    disc="#E2EBDD",
    halo="#9CC4BE",
    far=["#2C566F", "#6E9AA0"],
    far2=["#20445E", "#4E7D8C"],
    rimfar="#A9CFC6",
    mid=["#1A3A54", "#3E6C7E"],
    water="#8FBFB9",
    house="#12263F",
    roof="#0E1F36",
    window="#FFCE78",
    grove=["#173450", "#3F6B7C"],
    grove2=["#10263F", "#2C536A"],
    haze="#7FA9A8",
    haze2="#4B7B8B",
    near="#050D1C",
    near2="#0D1B30",
    near3="#1C3650",
)


def drape(x, w, h, side):
    """A curtain that is drawn aside: it falls from its rail and is caught up at the post."""
    f = lambda u, v: (x + side * u * w, v * h)
    return cut(
        [
            f(0, 0) + (1,),
            f(1, 0) + (1,),
            f(0.72, 0.22),
            f(0.4, 0.42),
            f(
                0.16,
                0.56,
            )
            + (1,),
            f(0.2, 0.72),
            f(0.24, 1) + (1,),
            f(0, 1) + (1,),
        ]
    )


def player(x, y, s, lean=0):
    """A puppet, hung from its thread: round head, wide sleeves, no feet."""
    return (
        limb([(x + lean, y - 190 * s, 0.8), (x, y - 96 * s, 0.8)])
        + disc(x, y - 84 * s, 13 * s)
        + cut(
            [
                (x - 10 * s, y - 72 * s, 1),
                (x + 10 * s, y - 72 * s, 1),
                (x + 34 * s, y - 40 * s, 1),
                (x + 18 * s, y - 38 * s),
                (x + 26 * s, y, 1),
                (x - 26 * s, y, 1),
                (x - 18 * s, y - 38 * s),
                (x - 34 * s, y - 34 * s, 1),
            ]
        )
    )


def theatre(a, T):
    """Origin in the middle of its floor: the light comes from inside, as from a lantern."""
    w, h = 236, 206
    C = Look(face="#1B3550", deep="#132740", body="#0E1D33", lamp="#F6B765", lamp2="#FFE2A0")
    inside = a.lin("inside-t", [(0, "#8A4A5E"), (0.55, "#E08F62"), (1, "#FFD68F")], -h, 0)
    stilts = "".join(limb([(q, 0, 6), (q + (4 if q > 0 else -4), 74, 5)]) for q in (-216, -130, -44, 44, 130, 216)) + box(-226, 30, 226, 36)
    deck = cut([(-w - 26, -4, 1), (w + 26, -4, 1), (w + 20, 14, 1), (-w - 20, 14, 1)])
    hills = cut([(-w, -30, 1), (-160, -70), (-90, -44), (-20, -92), (60, -50), (140, -84), (w, -40, 1), (w, -4, 1), (-w, -4, 1)])
    lamps_ = "".join(lamp_d(q, -h + 30, 0.62) + limb([(q, -h, 0.8), (q, -h + 32, 0.8)]) for q in (-96, -34, 40, 104))
    posts = "".join(box(q - 9, -h - 8, q + 9, 0) for q in (-w + 4, w - 4))
    curtain = "#9C4360"
    return G(
        "theatre",
        f'<circle r="560" fill="{a.rad("stage-glow", [(0, "#FFC978", .5), (.34, "#FFC978", .16), (1, "#FFC978", 0)], 0, 0, 560)}" transform="translate(0 -90)"/>',
        P(stilts, C.body),
        P(box(-w, -h, w, 0), inside),
        P(hills, "#B5665E", opacity=0.8),
        P(lamps_, "#5A3350"),
        P(player(-92, -4, 1.02, 6) + player(66, -4, 1.16, -8) + limb([(100, -74, 3), (118, -96, 2)]) + disc(120, -104, 12), "#3A2140"),
        G("left", P(drape(-w + 12, 150, h - 2, 1), curtain), transform=f"translate(0 {-h})"),
        G("right", P(drape(w - 12, 130, h - 2, -1), curtain), transform=f"translate(0 {-h})"),
        P(
            cut(
                [(-w, -h, 1), (w, -h, 1), (w, -h + 26, 1)]
                + [(w - (i + 0.5) * w * 2 / 9, -h + (44 if i % 2 == 0 else 26)) + ((1,) if i % 2 else ()) for i in range(9)]
                + [(-w, -h + 26, 1)]
            ),
            mix(curtain, "#3A1F40", 0.25),
        ),
        P(posts, C.deep),
        lit(deck, C.deep, "#FFD08A", -1, 3),
        roof(a, C, w + 58, -h, 92, 0.4),
        P(cut([(-30, -h - 84, 1), (30, -h - 84, 1), (24, -h - 120), (0, -h - 132, 1), (-24, -h - 120)]), C.deep),
        lamp(a, C, -w - 34, -h + 4, 1.3),
        lamp(a, C, w + 34, -h + 4, 1.3),
    )


def mirrored(a, T, x, y, w, h, seed):
    """What the water gives back of a light: bars that grow wider and rarer towards the viewer."""
    r = random.Random(seed)
    d = ""
    q = 8
    while q < h:
        t = q / h
        k = w * (1 - 0.3 * t) * r.uniform(0.5, 1)
        dx = r.uniform(-0.16, 0.16) * w
        b = 4 + 7 * t
        d += f"M{n(x+dx-k)} {n(y+q)}h{n(2*k)}a{n(b/2)} {n(b/2)} 0 0 1 0 {n(b)}h{n(-2*k)}a{n(b/2)} {n(b/2)} 0 0 1 0 {n(-b)}Z"
        q += b + r.uniform(6, 16)
    return P(d, a.lin(f"mirror{seed}", [(0, "#FFCF88", 0.75), (1, "#E98F66", 0.12)], y, y + h))


def water_(a, T, id, y, top, low):
    return P(box(-80, y, W + 80, H + 20), a.lin(id, [(0, top), (1, low)], y, y + 300))


def spectators(x, y, s, k, seed):
    """A boat with its back to us: heads under umbrellas and wide hats."""
    r = random.Random(seed)
    w = 34 * k * s
    d = cut(
        [
            (x - w - 40 * s, y - 22 * s, 1),
            (x - w, y - 4 * s),
            (x + w, y - 4 * s),
            (x + w + 44 * s, y - 26 * s, 1),
            (x + w + 10 * s, y + 18 * s),
            (x - w - 6 * s, y + 18 * s),
        ]
    )
    tops = ""
    for i in range(k):
        q = x - w + (i + 0.5) * 2 * w / k
        m = r.uniform(0.86, 1.2) * s
        d += cut([(q - 20 * m, y, 1), (q - 17 * m, y - 40 * m), (q, y - 52 * m), (q + 17 * m, y - 40 * m), (q + 20 * m, y, 1)]) + disc(q, y - 58 * m, 12 * m)
        if r.random() < 0.55:
            u = y - 112 * m
            d += limb([(q + 12 * m, y - 20 * m, 1.6 * m), (q + 8 * m, u, 1.4 * m)])
            tops += cut(
                [
                    (q - 52 * m, u + 20 * m, 1),
                    (q - 26 * m, u - 8 * m),
                    (q + 8 * m, u - 20 * m, 1),
                    (q + 42 * m, u - 6 * m),
                    (q + 66 * m, u + 22 * m, 1),
                    (q + 30 * m, u + 14 * m),
                    (q + 4 * m, u + 20 * m),
                    (q - 24 * m, u + 14 * m),
                ]
            )
        else:
            tops += cut([(q - 28 * m, y - 58 * m, 1), (q, y - 80 * m, 1), (q + 28 * m, y - 56 * m, 1), (q, y - 60 * m)])
    return d, tops


def audience(a, T, id, spec, col, rim, y):
    D = U = ""
    for i, (x, yy, s, k) in enumerate(spec):
        d, u = spectators(x, yy, s, k, i * 7 + int(y))
        D += d
        U += u
    return tiled(
        id,
        P(D, "#06111F", opacity=0.25, filter=a.blur("soft6", 6), transform="translate(-8 6)"),
        P(D, a.lin(id + "-g", [(0, col), (1, mix(col, T["haze2"], 0.4))], y - 120, y + 60)),
        lit(U, mix(col, "#2C4A66", 0.45), rim, -1.6, 2),
    )


def lotus(x0, x1, y, seed, s):
    r = random.Random(seed)
    d = ""
    x = x0
    while x < x1:
        w = r.uniform(26, 64) * s
        d += cut(
            [
                (x - w, y, 1),
                (x - w * 0.4, y - w * 0.16),
                (x + w * 0.5, y - w * 0.14),
                (x + w, y + 2, 1),
                (x + w * 0.3, y + w * 0.15),
                (x - w * 0.5, y + w * 0.14),
            ]
        )
        if r.random() < 0.3:
            d += limb([(x, y, 2 * s), (x + 5 * s, y - 46 * s, 1.6 * s)]) + cut(
                [
                    (x - 8 * s, y - 44 * s),
                    (x - 14 * s, y - 66 * s, 1),
                    (x, y - 58 * s),
                    (x + 6 * s, y - 76 * s, 1),
                    (x + 12 * s, y - 58 * s),
                    (x + 24 * s, y - 64 * s, 1),
                    (x + 16 * s, y - 44 * s),
                    (x + 4 * s, y - 40 * s),
                ]
            )
        x += w * r.uniform(1.7, 4.6)
    return d


def shore(T):
    return P(
        "".join(lamp_d(x, y - 10, 0.36) for x, y in ((120, 640), (236, 646), (700, 642), (772, 640), (1580, 642), (1690, 640), (1822, 644))),
        T["window"],
        opacity=0.8,
    )


def pond():
    k = Kit("pond")
    T = POND
    stage = lambda a: mirrored(a, T, 1440, 776, 190, 200, 3) + G(None, theatre(a, T), transform="translate(1440 706)")
    wide_sheet(
        k, lambda a, first: water_(a, T, "far-water", 690, "#6FA3A4", "#1E4560") + (stage(a) if first else "") + haze(a, T, "haze2", 740, 960, T["haze2"], 0.35)
    )
    layers(
        k,
        lambda a: sky(a, T),
        lambda a: far_mountains(a, T, wide(RIDGE_BACK, 60), wide(flip(RIDGE_FRONT), 46), " ", " ")
        + stilt_house(180, 668, 0.5, T)
        + stilt_house(1640, 666, 0.56, T, -1)
        + stilt_house(740, 668, 0.42, T)
        + shore(T)
        + haze(a, T, "haze1", 560, 720, T["haze"], 0.45),
        None,
        lambda a: audience(a, T, "boats-far", [(880, 800, 0.82, 4), (1760, 806, 0.9, 3)], T["grove"][0], "#E9B27C", 800)
        + tiled(
            "lotus-far", P(lotus(20, 400, 808, 5, 0.8) + lotus(800, 1240, 812, 6, 0.8) + lotus(1640, 1900, 806, 8, 0.8), mix(T["grove"][0], "#2E7A78", 0.4))
        )
        + haze(a, T, "haze3", 760, 980, T["haze2"], 0.35),
        lambda a: audience(a, T, "boats-near", [(560, 888, 1.35, 3), (1120, 892, 1.3, 4)], T["grove2"][0], "#C98F70", 888)
        + tiled("lotus-near", P(lotus(1360, 1880, 896, 9, 1.3) + lotus(60, 380, 896, 4, 1.3), mix(T["grove2"][0], "#23605F", 0.4)))
        + haze(a, T, "haze4", 820, 1000, T["haze2"], 0.3),
        lambda a: edges.curtain(a, T),
        late=lambda a: sky(a, later(T, "dawn")),
    )
    k.save()


# ---- a bridge that is woven anew every day ----------------------------------------------------------------------------
WEAVE = dict(
    DUSK,
    name="weave",
    moon=(330, 560, 118),
    stars=[(900, 120, 6), (1040, 190, 4), (1500, 110, 6)],
    sky=[(0, "#3B1B4E"), (0.2, "#7A2A54"), (0.36, "#B8424F"), (0.5, "#E8714E"), (0.62, "#FFB36B"), (1, "#FFB36B")],
    sheets=["#20103A", "#42194E", "#72284F"],
    mist=["#C05556", "#FFAE72"],
    disc="#FFE3B0",
    halo="#FFC98A",
    tale="#F4C489",
    far=["#8E3557", "#E87F5E"],
    far2=["#64284F", "#B95056"],
    rimfar="#FFC084",
    mid=["#4B2149", "#84394F"],
    water="#FFB878",
    house="#33163E",
    roof="#2A1238",
    grove=["#3E1D45", "#7C3A52"],
    grove2=["#2C1638", "#5F2C4A"],
    haze="#F08F66",
    haze2="#A94A58",
    near="#0E0718",
    near2="#21102C",
    near3="#3C1B3E",
)


def sag(x, x0, x1, y0, y1, dip):
    t = (x - x0) / (x1 - x0)
    return y0 + (y1 - y0) * t + dip * 4 * t * (1 - t)


def woven(a, T, id, x0, x1, y0, y1, dip, thick, col, done=1.0, top=-20):
    """A bridge hangs like cloth on a loom: each of its threads runs up out of the picture. Where it isn't done yet they hang loose."""
    end = x0 + (x1 - x0) * done
    f = lambda x: sag(x, x0, x1, y0, y1, dip)
    m = 40
    xs = [x0 + (end - x0) * i / m for i in range(m + 1)]
    cloth = cut(
        [(x, f(x)) + ((1,) if i in (0, m) else ()) for i, x in enumerate(xs)]
        + [(x, f(x) + thick * (1 + 0.1 * math.sin(i * 1.7))) + ((1,) if i in (0, m) else ()) for i, x in reversed(list(enumerate(xs)))]
    )
    r = random.Random(int(x1 + y0))
    warp = loose = weft = hem = ""
    x = x0 + 14
    while x < x1 - 8:
        if x < end:
            warp += f"M{n(x-.8)} {top}h1.6V{n(f(x))}h-1.6z"
            weft += f"M{n(x)} {n(f(x)+3)}h{n(r.uniform(8, 20))}v{n(thick*.16)}h-14z"
        else:
            loose += limb([(x, top, 0.8), (x + r.uniform(-8, 8), f(x) * 0.5, 0.8), (x + r.uniform(-30, 30), f(x) + r.uniform(-60, 70), 0.4)])
        x += r.choice([15, 22, 22, 34])
    x = x0 + 10
    while x < end - 6:
        hem += limb([(x, f(x) + thick * 0.9, 1.6), (x - 5, f(x) + thick + r.uniform(14, 40), 0.5)])
        x += r.uniform(9, 20)
    return tiled(
        id,
        P(warp, T["halo"], opacity=0.34),
        P(loose, T["halo"], opacity=0.5),
        P(hem, col),
        P(cloth, "#1B1636", opacity=0.2, filter=a.blur("soft6", 6), transform="translate(-8 8)"),
        lit(cloth, col, T["rimfar"], 0, 3),
        P(weft, T["rimfar"], opacity=0.3),
    )


def loom_tower(x, y, s, T):
    """A loom as high as a house: two posts, a beam with its roll of cloth, a crank."""
    b = (
        limb([(-70, 0, 9), (-52, -330, 6)])
        + limb([(70, 0, 9), (52, -330, 6)])
        + limb([(-110, 0, 7), (-58, -180, 4)])
        + limb([(110, 0, 7), (58, -180, 4)])
        + box(-86, -336, 86, -322)
        + box(-66, -150, 66, -140)
    )
    roll = cut([(-60, -322, 1), (60, -322, 1), (64, -306), (60, -290, 1), (-60, -290, 1), (-64, -306)])
    cloth = cut([(-48, -290, 1), (48, -290, 1), (44, -200), (50, -96, 1), (20, -104), (-14, -92), (-50, -100, 1), (-44, -200)])
    return G(
        None,
        P(b, T["house"]),
        lit(roll, mix(T["house"], T["mid"][1], 0.5), T["rimfar"], -1, 2.4),
        P(cloth, mix(T["mid"][1], "#C7606A", 0.5)),
        P("".join(box(-46, -280 + i * 24, 46, -274 + i * 24) for i in range(8)), T["house"], opacity=0.3),
        transform=f"translate({n(x)} {n(y)}) scale({n(s,2)})",
    )


def bluff(a, T, id, spec, cols):
    """Cliffs between which the bridges hang. spec = [(left, right, top)]"""
    g = a.lin(id + "-g", [(0, cols[0]), (1, cols[1])], 500, 1000)
    r = random.Random(len(id))
    d = ""
    for x0, x1, y in spec:
        L = [(x0 + r.uniform(0, 34), yy, 1) for i, yy in enumerate(range(int(y) + 30, H + 60, 90))]
        R = [(x1 - r.uniform(0, 34), yy, 1) for i, yy in enumerate(range(int(y) + 40, H + 60, 80))]
        d += cut([(x0 + 12, y, 1), ((x0 + x1) / 2, y - 12), (x1 - 10, y + 4, 1), *R, *L[::-1]])
    return tiled(id, P(d, "#1B1636", opacity=0.2, filter=a.blur("soft12", 12), transform="translate(-12 9)"), P(d, g))


def weave():
    k = Kit("weave")
    T = WEAVE
    layers(
        k,
        lambda a: sky(a, T),
        lambda a: far_mountains(a, T, wide(flip(RIDGE_BACK), 110), wide(RIDGE_FRONT, 130), " ", " ") + haze(a, T, "haze1", 600, 860, T["haze"], 0.7),
        lambda a: woven(a, T, "bridge-far", 590, 1560, 520, 560, 84, 15, mix(T["mid"][0], T["mid"][1], 0.5))
        + bluff(a, T, "bluffs-far", [(330, 610, 514), (1540, 1830, 552)], [T["mid"][0], mix(T["mid"][1], T["haze2"], 0.5)])
        + loom_tower(470, 514, 0.42, T)
        + loom_tower(1690, 552, 0.5, T)
        + haze(a, T, "haze2", 600, 940, T["haze2"], 0.75),
        lambda a: woven(a, T, "bridge-back", 180, 1330, 560, 470, 120, 24, T["grove"][0], 0.72)
        + bluff(a, T, "bluffs-back", [(-90, 200, 552), (1310, 1500, 462)], [T["grove"][0], T["grove"][1]])
        + loom_tower(60, 552, 0.8, T)
        + haze(a, T, "haze3", 640, 960, T["haze2"], 0.6),
        lambda a: grove(a, T, [(980, -20, 26, 24, -12, 4), (1620, -20, 30, -26, 14, 5), (1700, 60, 16, 12, -8, 3)], "grove-front", T["grove2"], 33)
        + haze(a, T, "haze4", 660, 920, T["haze2"], 0.4),
        lambda a: edges.skeins(a, T),
        late=lambda a: sky(a, later(T)),
    )
    k.save()


# ---- a puppet theatre that plays: its parts -----------------------------------------------------------------------------
S = Look(face="#3A4F74", deep="#1D2B4A", body="#2A3B60", lamp="#E8A066", lamp2="#F4CE92", cloth="#8E3F5E", cloth2="#A8627A", paper="#C9B2B4", straw="#8C7390")
lt = lambda d, fill, dx=-2.2, dy=1.4: lit(d, fill, S.rim, dx, dy)
PW, PH, DEEP = 290, 250, 150  # half its width, its height, and how far its stilts reach down


def play_house(a):
    """What stands behind the puppets: the lit wall with a painted evening."""
    inside = a.lin("inside", [(0, "#8A4A5E"), (0.55, "#DE8D62"), (1, "#FFD28A")], -PH, 0)
    hills = cut([(-PW, -50, 1), (-190, -100), (-100, -60), (-20, -124), (70, -70), (170, -112), (PW, -56, 1), (PW, 0, 1), (-PW, 0, 1)])
    window_ = box(-214, -176, -120, -70)
    return G(
        None,
        f'<circle cy="-110" r="316" fill="{a.rad("shine", [(0, "#FFC978", .34), (1, "#FFC978", 0)], 0, -110, 316)}"/>',
        P(box(-PW, -PH, PW, 0), inside),
        P(hills, "#B5665E", opacity=0.7),
        P(window_, "#5B3458"),
        P(box(-206, -168, -170, -78) + box(-164, -168, -128, -78), "#3D5C80"),
        P(disc(-146, -142, 12), "#FFE2B0"),
    )


def play_front(a):
    """What stands before them: posts, the roof with its fringe, the floor and its stilts."""
    stilts = "".join(limb([(q, 0, 8), (q + (5 if q > 0 else -5), DEEP, 7)]) for q in (-270, -160, -54, 54, 160, 270)) + box(-284, 46, 284, 54)
    posts = "".join(box(q - 11, -PH - 8, q + 11, 0) for q in (-PW + 4, PW - 4))
    deck = cut([(-PW - 30, -5, 1), (PW + 30, -5, 1), (PW + 22, 20, 1), (-PW - 22, 20, 1)])
    fringe = cut(
        [(-PW, -PH, 1), (PW, -PH, 1), (PW, -PH + 30, 1)]
        + [(PW - (i + 0.5) * PW * 2 / 11, -PH + (52 if i % 2 == 0 else 30)) + ((1,) if i % 2 else ()) for i in range(11)]
        + [(-PW, -PH + 30, 1)]
    )
    return G(
        None,
        P(stilts, S.deep),
        P(fringe, mix(S.cloth, "#2A1F40", 0.3)),
        lt(posts, S.deep, -2, 0),
        lit(deck, S.deep, "#FFD08A", -1, 3),
        roof(a, S, PW + 64, -PH, 108, 0.4),
        P(cut([(-34, -PH - 100, 1), (34, -PH - 100, 1), (26, -PH - 138), (0, -PH - 152, 1), (-26, -PH - 138)]), S.deep),
        lamp(a, S, -PW - 40, -PH + 6, 1.5),
        lamp(a, S, PW + 40, -PH + 6, 1.5),
    )


def play_curtain(a):
    """One half, drawn; its upper outer corner is where it hangs from."""
    folds = "".join(limb([(x, 0, 2), (x + 5, PH * 0.5, 4), (x - 2, PH - 14, 2)]) for x in (30, 74, 112, 160, 214, 250))
    return G(
        None,
        P(
            cut([(0, 0, 1), (PW, 0, 1), (PW + 4, PH * 0.5), (PW, PH - 8, 1), (PW * 0.75, PH - 14), (PW * 0.5, PH - 7), (PW * 0.25, PH - 14), (0, PH - 8, 1)]),
            S.cloth,
        ),
        P(folds, mix(S.cloth, "#2A1F40", 0.35)),
    )


def play_woman(a):
    """Grandmother, who tells: hung by her middle thread, with a bun and a fan."""
    d = "#3A2140"
    body = cut([(-12, -78, 1), (12, -78, 1), (40, -40, 1), (22, -38), (32, 0, 1), (-32, 0, 1), (-22, -38), (-38, -30, 1)])
    return G(
        None,
        P(limb([(0, -240, 0.9), (0, -96, 0.9)]), d, opacity=0.7),
        P(limb([(36, -42, 3), (46, -64, 2)]) + "M44 -62L30 -92A30 30 0 0 1 70 -84Z", "#7A4058"),
        P(body, d),
        P(disc(0, -92, 17) + disc(-13, -108, 9), d),
        P(disc(5, -93, 9), "#E8B58E"),
        P(cut([(-20, -40, 1), (20, -40, 1), (22, -32, 1), (-22, -32, 1)]), "#A8627A"),
    )


def play_man(a):
    """The man who stands outside: a wide hat, and a bell on a pole."""
    d = "#241A3C"
    body = cut([(-13, -100, 1), (13, -100, 1), (42, -50, 1), (22, -50), (30, 0, 1), (-30, 0, 1), (-20, -50), (-42, -44, 1)])
    return G(
        None,
        P(limb([(0, -240, 0.9), (0, -120, 0.9)]), d, opacity=0.7),
        P(limb([(-40, -8, 2.4), (-44, -158, 2)]), d),
        P(cut([(-58, -120, 1), (-56, -140), (-44, -152, 1), (-32, -140), (-30, -120, 1)]), "#C58A52"),
        P(body, d),
        P(disc(0, -112, 16), d),
        P(disc(-5, -112, 8), "#E8B58E"),
        P(cut([(-36, -116, 1), (0, -144, 1), (36, -116, 1), (0, -122)]), d),
    )


def play_lamp(a):
    return G(
        None,
        P(limb([(0, -40, 0.9), (0, 0, 0.9)]), "#5A3350"),
        f'<circle cy="22" r="52" fill="{a.rad("small", [(0, "#FFE0A0", .7), (1, "#FFE0A0", 0)], 0, 22, 52)}"/>',
        P(lamp_d(0, 0, 1.1), "#FFE9BE"),
        P(box(-9, -3, 9, 2) + box(-9, 37, 9, 42), "#5A3350"),
    )


def play_dark(a):
    return P(box(-PW, -PH, PW, 0), "#101632")


def puppet_play():
    k = Kit("puppet-play")
    k.put("house", 640, 640, 320, 430, play_house)
    k.put("front", 860, 600, 430, 430, play_front)
    k.put("curtain", PW + 6, PH, 0, 0, play_curtain)
    k.put("woman", 120, 250, 50, 245, play_woman)
    k.put("man", 130, 250, 66, 245, play_man)
    k.put("lamp", 110, 120, 55, 42, play_lamp)
    k.put("dark", PW * 2, PH, PW, PH, play_dark)
    k.save()


# ---- by the road ------------------------------------------------------------------------------------------------------
def puppets(a):
    """Those who are not on tonight hang from their beam."""
    fr = limb([(-190, 8, 8), (-176, -232, 6)]) + limb([(190, 8, 8), (176, -232, 6)]) + limb([(-206, -226, 6), (206, -234, 6)])
    out = []
    for x, s, c, lean in ((-126, 0.9, S.cloth, 5), (-66, 1.16, S.straw, -4), (4, 1, "#4F7790", 3), (66, 0.84, S.cloth2, -7), (124, 1.1, "#5F6A94", 4)):
        y = -56 - (x % 7) * 3
        d = cut([(-10, -74, 1), (10, -74, 1), (36, -36, 1), (20, -36), (28, 0, 1), (8, -7), (-8, 2, 1), (-28, -3, 1), (-20, -36), (-36, -28, 1)])
        out.append(
            f'<g transform="translate({x} {y}) rotate({lean}) scale({s})">{P(limb([(0, -170 / s, .9), (0, -90, .9)]) + limb([(-22, -160 / s, .7), (-34, -30, .7)]) + limb([(22, -160 / s, .7), (34, -38, .7)]), S.paper, opacity=.6)}{lt(d, c, -1.6, 1.2)}{lt(disc(0, -87, 15), S.paper, -1.4, 1)}{P("M-8 -90h5v3h-5zM3 -90h5v3h-5z" + disc(0, -79, 2.4), S.deep)}{P(cut([(-16, -92, 1), (-12, -106), (0, -110), (13, -105), (16, -90, 1), (0, -98)]), S.deep)}</g>'
        )
    return G(None, soft(a, fr), *out, lt(fr, S.body, -2, 1))


def booth(a):
    """Where one pays: a hatch with a light, a bowl, and a picture of what is on."""
    cab = box(-84, -190, 84, 4)
    hatch = box(-56, -150, 30, -84)
    bill = cut([(44, -170, 1), (78, -172, 1), (77, -96, 1), (60, -101), (45, -95, 1)])
    return G(
        None,
        soft(a, cab),
        lt(cab, S.body),
        P(hatch, a.lin("hatch", [(0, S.lamp2), (1, S.lamp)], -150, -84)),
        P(cut([(-34, -84, 1), (-30, -116), (-14, -122), (2, -114), (6, -84, 1)]) + disc(-14, -130, 12), S.deep),
        P(bill, S.paper),
        P(disc(61, -146, 9) + cut([(50, -106, 1), (54, -128), (61, -134), (70, -126), (73, -107, 1)]), S.cloth),
        lt(box(-70, -86, 44, -76), S.face, -1, 2),
        P("".join(box(x, -66, x + 3, 4) for x in (-52, -20, 12, 46)), S.deep),
        roof(a, S, 124, -186, 66, 0.5),
        lamp(a, S, -104, -180, 1.1),
    )


def footlights(a):
    """Three units of lamps along the edge of a stage; put several in a row."""
    d = "".join(cut([(x - 18, 1.5, 1), (x - 20, -14), (x - 9, -28), (x + 9, -28), (x + 20, -14), (x + 18, 1.5, 1)]) for x in (32, 96, 160))
    l = "".join(cut([(x - 8, -8, 1), (x - 6, -20), (x, -33, 1), (x + 7, -20), (x + 8, -8, 1)]) for x in (32, 96, 160))
    return G(
        None,
        *[f'<circle cx="{x}" cy="-20" r="32" fill="{a.rad(f"f{x}", [(0, S.lamp2, .5), (1, S.lamp, 0)], x, -20, 32)}"/>' for x in (32, 96, 160)],
        P(l, S.lamp2),
        lt(d, S.body, -1, 1.4),
        P(box(0, -5, 192, 1.5), S.deep),
    )


B = Look(face="#7C4262", deep="#33163E", body="#54284F", lamp="#E8A066", lamp2="#F4CE92", cloth="#96435C", cloth2="#B86A6E", paper="#D0A796", straw="#A87A78")
lb = lambda d, fill, dx=-2.2, dy=1.4: lit(d, fill, B.rim, dx, dy)


def pattern(x0, x1, y0, y1, c, kind):
    """What the weavers know: waves, steps and eyes."""
    d = ""
    step = 18
    for i, y in enumerate(range(int(y0) + 12, int(y1) - 8, step)):
        if kind == 0:
            d += box(x0, y, x1, y + (3, 8, 3)[i % 3])
        elif kind == 1:
            d += "".join(poly((x, y), (x + 8, y - 8), (x + 16, y), (x + 8, y + 8)) for x in range(int(x0) + 5, int(x1) - 14, 20))
        else:
            d += "".join(box(x, y + (j % 2) * 7, x + 9, y + 5 + (j % 2) * 7) for j, x in enumerate(range(int(x0) + 3, int(x1) - 8, 11)))
    return P(d, c)


def loom(a):
    """A loom as high as a house. Its threads run up out of the picture, and nobody has asked where to."""
    fr = (
        limb([(-128, 8, 14), (-104, -400, 10)])
        + limb([(128, 8, 14), (104, -400, 10)])
        + limb([(-196, 8, 9), (-116, -210, 6)])
        + limb([(196, 8, 9), (116, -210, 6)])
    )
    beam = box(-150, -412, 150, -394)
    roll = cut([(-96, -60, 1), (96, -60, 1), (104, -42), (98, -22, 1), (-98, -22, 1), (-104, -42)])
    y = -232
    warp = "".join(box(x, -560, x + 1.6, y) for x in range(-84, 88, 11))
    cloth = box(-90, y, 90, -54)
    comb = box(-100, y - 26, 100, y - 16) + "".join(box(x, y - 20, x + 2.4, y + 4) for x in range(-90, 92, 9))
    shuttle = cut([(-20, y + 2, 1), (14, y - 5), (44, y + 3, 1), (12, y + 10)])
    return G(
        None,
        soft(a, fr + beam),
        P(warp, B.paper, opacity=0.6),
        lb(cloth, B.cloth),
        pattern(-84, 84, y, -60, B.cloth2, 1),
        lb(roll, B.cloth2),
        P(comb, B.deep),
        lb(fr, B.body, -2.6, 0),
        lb(beam, B.deep),
        lb(shuttle, B.paper, -1, 1),
        P(box(-150, -12, 150, 1), B.deep),
    )


def cloths(a):
    """Four lengths of yesterday's bridge, hung up to dry."""
    poles = limb([(-230, 8, 7), (-222, -214, 5)]) + limb([(230, 8, 7), (224, -226, 5)])
    y = lambda x: -206 - 8 * (x + 220) / 440 + 22 * (1 - (x / 224) ** 2)
    out = []
    for i, (x, w, h, c, c2) in enumerate(
        ((-196, 86, 132, B.cloth, B.cloth2), (-98, 64, 104, B.straw, B.paper), (-20, 100, 146, "#5E4C70", "#857092"), (98, 82, 118, B.cloth2, B.paper))
    ):
        d = cut(
            [
                (x, y(x), 1),
                (x + w / 2, y(x + w / 2)),
                (x + w, y(x + w), 1),
                (x + w - 4, y(x) + h * 0.6),
                (x + w + 3, y(x) + h, 1),
                (x + w * 0.5, y(x) + h - 7),
                (x - 4, y(x) + h + 2, 1),
                (x + 5, y(x) + h * 0.5),
            ]
        )
        out.append(lb(d, c, -1.8, 1.2) + pattern(x + 6, x + w - 6, y(x) + 12, y(x) + h - 12, c2, i % 3))
    return G(None, lb(poles, B.body, -1.8, 0), P(limb([(x, y(x), 1.6) for x in range(-224, 226, 56)]), B.deep), *out)


def spools(a):
    """Thread on its rolls: more than one would think, for a bridge."""
    out = []
    for x, y, s, c in ((-72, 1, 1, B.cloth), (0, 1, 1.1, B.straw), (74, 1, 0.94, B.cloth2), (-34, -62, 0.96, B.paper), (40, -66, 1, "#5E4C70")):
        out.append(
            f'<g transform="translate({x} {y}) scale({s})">{lb(cut([(-26, -6, 1), (-30, -32), (-26, -56, 1), (26, -56, 1), (30, -32), (26, -6, 1)]), c, -1.6, 1.2)}{P("".join(f"M-28 {q}Q0 {q+5} 28 {q}V{q+2}Q0 {q+7} -28 {q+2}Z" for q in (-50, -41, -32, -23, -14)), B.deep, opacity=.4)}{lb(box(-33, -8, 33, 0) + box(-33, -62, 33, -55), B.body, -1, 1)}</g>'
        )
    return G(None, *out)


def peg(a):
    """Where the bridge is tied to the hill: threads as thick as an arm run from it into the sky."""
    post = cut([(-34, 8, 1), (-28, -150, 1), (-40, -176, 1), (40, -180, 1), (28, -150, 1), (36, 8, 1)])
    ropes = "".join(limb([(x * 0.1, -96 - i * 9, 3.4), (x, -330, 2), (x * 1.6, -690, 1.2)]) for i, x in enumerate((-40, 16, 66, 118, 176)))
    wraps = "".join(f"M-32 {q}Q0 {q+9} 32 {q-2}V{q+7}Q0 {q+18} -32 {q+9}Z" for q in (-138, -122, -106, -90, -74))
    return G(None, soft(a, post), P(ropes, B.paper, opacity=0.7), lb(post, B.body), lb(wraps, B.paper, -1, 1.6))


V = Look(face="#6E8A78", deep="#22303E", body="#46655F", lamp="#E8A066", lamp2="#F0C88C", gold="#C08A52", gold2="#A06C4C")


def coins_d(x, y, w, h, seed):
    """A heap of coins: its outline, and some that lie on it."""
    r = random.Random(seed)
    heap = cut([(x - w, y, 1), (x - w * 0.66, y - h * 0.5), (x - w * 0.2, y - h), (x + w * 0.24, y - h * 0.86), (x + w * 0.7, y - h * 0.44), (x + w, y, 1)])
    d = ""
    for i in range(int(w / 7)):
        u = r.uniform(-0.86, 0.86)
        q = y - r.uniform(0.06, 0.82) * h * (1 - abs(u)) - 4
        d += f"M{n(x+u*w-9)} {n(q)}a9 4 0 1 0 18 0a9 4 0 1 0 -18 0Z"
    return heap, d


def heap(a):
    """What he has counted already."""
    (h1, c1), (h2, c2) = coins_d(-40, 1.5, 110, 74, 3), coins_d(76, 1.5, 74, 44, 8)
    return G(None, soft(a, h1), lit(h1, V.gold2, V.lamp, -1.6, 1.6), P(c1, V.gold), lit(h2, V.gold2, V.lamp, -1.6, 1.6), P(c2, V.gold))


def toad(a):
    """He who counts: as high as a house, with a coin in his mouth. Duller than what one may take."""
    lt_ = lambda d, f, dx=-3, dy=2: lit(d, f, V.lamp, dx, dy)
    body = cut([(-190, 4, 1), (-206, -90), (-170, -190), (-100, -262), (0, -284), (100, -262), (170, -190), (206, -90), (190, 4, 1)])
    belly = cut([(-120, 2, 1), (-132, -80), (-96, -160), (0, -186), (96, -160), (132, -80), (120, 2, 1)])
    head = cut([(-150, -236), (-128, -300), (-60, -330), (0, -322), (60, -330), (128, -300), (150, -236), (110, -196), (0, -180), (-110, -196)])
    eyes = disc(-84, -326, 38) + disc(84, -326, 38)
    mouth = cut([(-120, -232, 1), (-50, -212), (0, -208), (50, -212), (120, -232, 1), (60, -198), (0, -192), (-60, -198)])
    arms = "".join(cut([(s * 150, -120, 1), (s * 196, -60), (s * 176, 4, 1), (s * 96, 4, 1), (s * 100, -18), (s * 140, -30)]) for s in (-1, 1))
    feet = "".join(cut([(s * 210, 4, 1), (s * 214, -26), (s * 170, -44), (s * 120, -22), (s * 112, 4, 1)]) for s in (-1, 1))
    h1, c1 = coins_d(0, 4, 240, 70, 5)
    coin = disc(0, -186, 46)
    hole = box(-14, -200, 14, -172)
    warts = "".join(disc(x, y, r_) for x, y, r_ in ((-150, -170, 9), (-164, -130, 6), (146, -176, 8), (162, -140, 6), (-30, -304, 6), (22, -308, 5)))
    return G(
        None,
        soft(a, body),
        lt_(body, V.body),
        P(belly, mix(V.body, V.face, 0.5)),
        lt_(eyes, V.body),
        P(disc(-84, -326, 24) + disc(84, -326, 24), V.lamp2),
        P(box(-104, -330, -64, -321) + box(64, -330, 104, -321), V.deep),
        lt_(head, V.body),
        P(warts, V.face),
        P(mouth, V.deep),
        lt_(coin, V.gold, -2, 2),
        P(hole, V.deep),
        lt_(arms + feet, mix(V.body, V.deep, 0.25)),
        lt_(h1, V.gold2),
        P(c1, V.gold),
    )


def road():
    k = Kit("show-road")
    k.put("heap", 330, 100, 165, 90, heap, low=True)
    k.put("toad", 520, 400, 260, 388, toad, low=True)
    k.put("puppets", 430, 260, 215, 246, puppets)
    k.put("booth", 350, 290, 176, 278, booth)
    k.put("footlights", 192, 80, 0, 72, footlights, joins=True, low=True)
    k.put("loom", 422, 580, 217, 566, loom)
    k.put("cloths", 480, 250, 240, 238, cloths)
    k.put("spools", 230, 150, 115, 140, spools)
    k.put("peg", 400, 710, 90, 696, peg)
    k.save()


if __name__ == "__main__":
    for part in sys.argv[1:] or ("pond", "weave", "puppet_play", "road"):
        globals()[part]()
