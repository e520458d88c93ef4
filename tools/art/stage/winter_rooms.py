"""Rooms of the snow road, a folder of art for each: the inn, the hall of those who are silent, the theatre and the way out of it: python3 winter_rooms.py."""
import sys
from winter import *
from arenas import seat_row
import indoors as I


def room(name, wall, far, mid, near, light, **more):
    """A room by the colours of its wall, from the ceiling to the floor, and of the three sheets before it."""
    return dict(SNOW, name=name, wall=wall, far=far, mid=mid, near=near, light=light, haze=wall[2], house=near, water=mix(wall[2], "#FFFFFF", 0.4), **more)


def back(a, T, *holes):
    g = a.lin("wall", [(0, T["wall"][0]), (0.42, T["wall"][1]), (0.74, T["wall"][2]), (1, T["wall"][2])])
    return f'<rect width="{W}" height="{H}" fill="{g}"/>' + "".join(holes)


def night(a, x0, y0, x1, y1, seed, slope=0):
    """The sky over a roof that is open, and snow in it."""
    r = random.Random(seed)
    d = poly((x0, y0), (x1, y0), (x1 - slope, y1), (x0 + slope, y1))
    return P(d, a.lin(f"night{seed}", [(0, "#16234F"), (1, "#4A669C")], y0, y1)) + P(
        "".join(disc(r.uniform(x0 + slope + 8, x1 - slope - 8), r.uniform(y0, y1 - 6), r.choice((2, 3, 4))) for _ in range(46)), "#E6EEFA", opacity=0.85
    )


def steam(a, spec, o=0.5):
    """spec = [(x, y, height, width)]"""
    return "".join(
        P(
            limb(
                [
                    (x, y, w * 0.5),
                    (x + w * 0.5, y - h * 0.2, w),
                    (x - w * 0.4, y - h * 0.46, w * 1.15),
                    (x + w * 0.6, y - h * 0.72, w * 0.8),
                    (x - w * 0.1, y - h, 2),
                ]
            ),
            a.lin(f"steam{i}", [(0, "#FFF4E2", 0.1), (0.6, "#FFF4E2", o), (1, "#FFF4E2", o * 0.5)], y - h, y),
        )
        for i, (x, y, h, w) in enumerate(spec)
    )


# ---- 19: eleven rooms round a hot spring --------------------------------------------------------------------------------
BATH = room("bath", ["#54304E", "#A8625A", "#E5A56E"], ["#8A4C55", "#C98160"], ["#6C3B50", "#B0705C"], "#4A2844", "#FFD99C")


def guests(k):
    """What one sees of them through the paper: tea, a book, sleep, a game, a coat."""
    return [
        sitter(0, 0, 1.3) + limb([(18, -22, 4), (34, -30, 3)]) + box(30, -42, 42, -30),
        sitter(-26, 0, 1.2) + sitter(32, 0, 1.2, -1) + box(-8, -14, 12, 0),
        cut([(-60, 0, 1), (-52, -16), (-10, -26), (40, -20), (62, 0, 1)]) + disc(-58, -16, 12),
        cut([(-18, 0, 1), (-22, -60), (-12, -88, 1), (14, -88, 1), (22, -58), (20, 0, 1)])
        + disc(2, -100, 13)
        + cut([(-22, -104, 1), (2, -126, 1), (28, -102, 1)]),
        "",
    ][k % 5]


def galleries(a, T):
    """Three storeys of paper rooms. Whoever sits before his lamp has a shadow, and room eleven has no door."""
    out = []
    rail = posts = ""
    for j, (y, h) in enumerate(((318, 138), (514, 146), (722, 154))):
        for i in range(6):
            x = 40 + i * 320 + (j % 2) * 90
            w = (236, 200, 250)[(i + j) % 3]
            k = i * 2 + j * 3
            dark = (i + j * 2) % 5 == 3
            out.append(
                P(
                    box(x, y - h, x + w, y),
                    a.lin(
                        f"paper{j}{dark}",
                        [(0, mix(T["wall"][0], "#FFD58E", 0.16 if dark else 0.6)), (1, mix(T["wall"][1], "#FFE9B8", 0.1 if dark else 0.8))],
                        y - h,
                        y,
                    ),
                )
            )
            if not dark:
                out.append(f'<g transform="translate({x+w*.5} {y-3})">{P(guests(k), T["far"][0], opacity=.62)}</g>')
            rail += "".join(box(x + w * q / 4 - 1.3, y - h, x + w * q / 4 + 1.3, y) for q in range(5)) + box(x, y - h * 0.52, x + w, y - h * 0.52 + 2.4)
            posts += box(x - 16, y - h - 26, x - 4, y + 18)
        posts += (
            box(-80, y, W + 80, y + 15)
            + box(-80, y - h - 18, W + 80, y - h - 6)
            + box(-80, y - 40, W + 80, y - 35)
            + "".join(box(10 + i * 38.4, y - 36, 14 + i * 38.4, y) for i in range(50))
        )
    doors = "".join(box(x, 752, x + w, 900) for x, w in ((60, 150), (330, 110), (690, 170), (1120, 120), (1400, 160), (1720, 110)))
    cloths = "".join(noren(x, 750, w, 62, 4, x) for x, w in ((60, 150), (690, 170), (1400, 160)))
    return tiled("galleries", *out, P(rail, T["far"][0], opacity=0.7), P(doors, T["far"][0], opacity=0.75), P(cloths, "#B4645E"), P(posts, T["far"][0]))


def spring(a, T):
    """The bath: stones round warm water, and a head with a towel on it."""
    r = random.Random(3)
    st = li = ""
    for i in range(15):
        x, w, h = 560 + i * 62 + r.uniform(-10, 10), r.uniform(60, 104), r.uniform(34, 74)
        y = 790 + 26 * math.sin(i / 14 * math.pi)
        d = cut([(x - w * 0.5, y + 20, 1), (x - w * 0.46, y - h * 0.5), (x - w * 0.1, y - h), (x + w * 0.34, y - h * 0.74), (x + w * 0.52, y + 20, 1)])
        st += d
        li += cut([(x - w * 0.1, y - h), (x + w * 0.34, y - h * 0.74), (x + w * 0.48, y - h * 0.1, 1), (x + w * 0.16, y - h * 0.6)])
    head = disc(1010, 738, 22) + cut([(964, 796, 1), (972, 766), (1000, 758), (1024, 758), (1050, 768), (1058, 796, 1)])
    towel = cut([(986, 726, 1), (990, 712), (1012, 706), (1034, 714), (1036, 726, 1)])
    wood = box(1296, 640, 1310, 800) + box(1470, 640, 1484, 800) + cut(swept(140, 642, 60, 0.4, 1390, eave=8))
    return (
        f'<g transform="translate(-250 -190) scale(1.26)">'
        + tiled(
            "spring",
            steam(a, [(760, 760, 520, 70), (1130, 750, 620, 84), (930, 770, 400, 46)], 0.42),
            P(wood, T["mid"][0]),
            P(head, T["mid"][0]),
            P(towel, "#FFE7C4"),
            P(
                cut([(560, 790), (800, 766), (1180, 764), (1440, 790), (1440, 860, 1), (560, 860, 1)]),
                a.lin("water", [(0, "#FFE3B4"), (1, "#D98F78")], 760, 850),
                opacity=0.85,
            ),
            P(st, "#1B1636", opacity=0.14, transform="translate(-7 5)"),
            P(st, a.lin("stones", [(0, T["mid"][0]), (1, T["mid"][1])], 720, 860)),
            P(li, T["light"], opacity=0.3),
        )
        + "</g>"
    )


def noren(x, y, w, h, k, seed):
    """Split curtains in a doorway."""
    r = random.Random(seed)
    s = w / k
    return "".join(
        cut(
            [
                (x + i * s + 2, y, 1),
                (x + (i + 1) * s - 2, y, 1),
                (x + (i + 1) * s - 4 + r.uniform(-5, 5), y + h * 0.6),
                (x + (i + 1) * s - 5, y + h * r.uniform(0.92, 1.06), 1),
                (x + i * s + 5, y + h * r.uniform(0.92, 1.06), 1),
                (x + i * s + 4 + r.uniform(-5, 5), y + h * 0.5),
            ]
        )
        for i in range(k)
    )


def bath():
    k = Kit("bath")
    T = BATH
    layers(
        k,
        lambda a: back(
            a,
            T,
            night(a, 330, -10, 1590, 150, 4, 90),
            P(poly((240, -10), (330, -10), (420, 150), (1500, 150), (1590, -10), (1680, -10), (1530, 176), (390, 176)), T["far"][0]),
        ),
        lambda a: galleries(a, T) + haze(a, T, "haze1", 620, 900, T["haze"], 0.6),
        lambda a: spring(a, T) + haze(a, T, "haze2", 660, 920, T["haze"], 0.45),
        lambda a: tiled(
            "posts",
            I.under(I.post(360, 34) + I.post(1660, 30), a, 0.2),
            P(I.post(360, 34) + I.post(1660, 30) + box(-80, 100, W + 80, 124), a.lin("post", [(0, T["mid"][0]), (1, T["mid"][1])], 80, 860)),
            P(noren(400, 124, 250, 150, 4, 5), "#B4645E"),
            garland_(a, T, 720, 1620, 122),
        )
        + haze(a, T, "haze3", 660, 920, T["haze"], 0.35),
        lambda a: tiled("corner", I.under(I.post(1180, 62), a, 0.2), P(I.post(1180, 62), a.lin("corner-g", [(0, T["near"]), (1, "#8C5358")], 60, 900)))
        + haze(a, T, "haze4", 700, 940, T["haze"], 0.3),
        lambda a: near_(
            a,
            dict(T, near="#1E1230", near3="#33203F"),
            box(-80, -30, W + 80, 16) + noren(80, 14, 420, 150, 5, 8) + noren(1420, 14, 380, 130, 4, 2),
            [(0, 1, 0, 0.5)],
        ),
    )
    k.save()


def garland_(a, T, x0, x1, y):
    g = a.rad("paper-lamp", [(0, "#FFD58E", 0.6), (1, "#FFD58E", 0)], 0, 0, 60)
    xs = [x0 + (x1 - x0) * t for t in (0.06, 0.3, 0.5, 0.76, 0.96)]
    hs = (60, 120, 34, 90, 50)
    return (
        P("".join(box(x - 1, y, x + 1, y + h) for x, h in zip(xs, hs)), T["mid"][0])
        + "".join(f'<circle r="60" fill="{g}" transform="translate({n(x)} {n(y+h+26)}) scale(2)"/>' for x, h in zip(xs, hs))
        + P("".join(lamp_d(x, y + h, 1.6) for x, h in zip(xs, hs)), "#FFD08A")
    )


# ---- 25: they keep so quiet that nobody knows how many are left -----------------------------------------------------------
HUSH = room("hush", ["#0F2530", "#2F5560", "#7FA39C"], ["#28505C", "#6C948F"], ["#1C3F4C", "#4F7A7B"], "#122F3B", "#CFE6D6")


def quiet_one(a, T):
    """He is of stone, as high as the hall, and asks for quiet with one finger."""
    x = 960
    m, d = T["far"][0], mix(T["far"][0], "#0B1D27", 0.4)
    pale = mix(T["far"][1], T["light"], 0.3)
    head = cut(
        [
            (x - 128, 330),
            (x - 134, 236),
            (x - 104, 150),
            (x - 30, 112),
            (x + 46, 114),
            (x + 112, 156),
            (x + 134, 240),
            (x + 126, 336),
            (x + 84, 410),
            (x + 14, 444),
            (x - 30, 444),
            (x - 92, 404),
        ]
    )
    ears = cut([(x - 124, 250, 1), (x - 156, 244), (x - 158, 320), (x - 140, 386), (x - 120, 350, 1)]) + cut(
        [(x + 126, 250, 1), (x + 156, 244), (x + 160, 320), (x + 142, 386), (x + 122, 350, 1)]
    )
    body = cut(
        [
            (x - 60, 420, 1),
            (x + 60, 420, 1),
            (x + 84, 470),
            (x + 230, 520),
            (x + 330, 640),
            (x + 380, 860),
            (x + 470, 1100, 1),
            (x - 470, 1100, 1),
            (x - 380, 860),
            (x - 320, 640),
            (x - 224, 520),
            (x - 84, 470),
        ]
    )
    eyes = limb([(x - 92, 272, 1), (x - 62, 290, 5), (x - 28, 280, 1)]) + limb([(x + 30, 280, 1), (x + 62, 290, 5), (x + 94, 272, 1)])
    brows = limb([(x - 100, 236, 1), (x - 62, 222, 4), (x - 20, 236, 3), (x - 12, 320, 2)]) + limb([(x + 22, 236, 2), (x + 62, 222, 4), (x + 102, 236, 1)])
    mouth = limb([(x - 40, 380, 1), (x + 2, 374, 5), (x + 44, 380, 1)])
    hand = cut(
        [
            (x + 84, 640, 1),
            (x + 50, 560),
            (x + 34, 500, 1),
            (x - 10, 494),
            (x - 12, 470, 1),
            (x - 14, 400),
            (x - 6, 352),
            (x + 10, 350),
            (x + 20, 372),
            (x + 24, 450, 1),
            (x + 56, 452),
            (x + 88, 480),
            (x + 116, 560),
            (x + 190, 700, 1),
        ]
    )
    arm = cut([(x + 96, 600, 1), (x + 150, 560), (x + 250, 700), (x + 300, 900), (x + 180, 960, 1), (x + 110, 760)])
    slits = (
        limb([(x + 36, 474, 1), (x + 74, 482, 3), (x + 92, 506, 1)])
        + limb([(x + 42, 502, 1), (x + 78, 510, 3), (x + 98, 534, 1)])
        + limb([(x + 50, 530, 1), (x + 84, 538, 3), (x + 104, 560, 1)])
    )
    folds = "".join(limb([(x + f * 60, 480, 1), (x + f * q, 700, 6), (x + f * (q + 60), 1000, 2)]) for f, q in ((-1, 60), (-1, 140), (-1, 230), (1, 250)))
    return tiled(
        "quiet",
        shine(a, "altar", x, 700, 620, 0.3, "#FFCF8A"),
        P(body + head + ears, "#0B1D27", opacity=0.25, filter=a.blur("soft12", 12), transform="translate(-14 8)"),
        lit(body, a.lin("stone", [(0, m), (1, T["far"][1])], 420, 960), pale, -4, 2),
        P(folds, d, opacity=0.4),
        lit(ears, m, pale, -3, 1),
        lit(head, m, pale, -5, 2),
        P(eyes + brows + mouth, d),
        lit(arm, m, pale, -3, 2),
        lit(hand, mix(m, pale, 0.2), T["light"], -3, 2),
        P(slits, d, opacity=0.7),
    )


def monks(a, T, xs, y, s, col, gone=()):
    """Seen from behind: a round head, a round back, and cushions on which nobody sits."""
    d = c = ""
    for i, x in enumerate(xs):
        c += cut([(x - 34 * s, y + 6 * s, 1), (x - 36 * s, y - 8 * s), (x, y - 13 * s), (x + 36 * s, y - 8 * s), (x + 34 * s, y + 6 * s, 1)])
        if i not in gone:
            d += cut(
                [
                    (x - 31 * s, y - 6 * s, 1),
                    (x - 32 * s, y - 34 * s),
                    (x - 14 * s, y - 62 * s),
                    (x + 14 * s, y - 62 * s),
                    (x + 32 * s, y - 34 * s),
                    (x + 31 * s, y - 6 * s, 1),
                ]
            ) + disc(x, y - 76 * s, 15 * s)
    return P(d, col) + P(c, mix(col, T["wall"][2], 0.3))


def lamps_on(a, T, y, xs, s, col):
    """A beam with lamps on it, of which most are out."""
    out = [
        P(box(-80, y, W + 80, y + 11 * s), col),
        P("".join(box(x - 1, y, x + 1, y + 50 * s) + lamp_d(x, y + 48 * s, s) for x in xs[1:]), col),
        shine(a, f"lamp{y}", xs[0], y + 66 * s, 190 * s, 0.6),
        P(box(xs[0] - 1, y, xs[0] + 1, y + 50 * s), col),
        P(lamp_d(xs[0], y + 48 * s, s), "#FFD795"),
    ]
    return "".join(out)


def hush():
    k = Kit("hush")
    T = HUSH
    pil = (
        lambda x, w: box(x - w / 2, -20, x + w / 2, 1100)
        + box(x - w * 0.8, 60, x + w * 0.8, 82)
        + cut([(x - w * 1.5, 0, 1), (x + w * 1.5, 0, 1), (x + w * 0.8, 62, 1), (x - w * 0.8, 62, 1)])
    )
    candles = (
        lambda a: "".join(shine(a, f"c{i}", x, 704, 70, 0.7) for i, x in enumerate((560, 700, 1220, 1330)))
        + P("".join(box(x - 5, 706, x + 5, 760) for x in (540, 560, 584, 700, 1220, 1246, 1330)), "#E8E4CC")
        + P("".join(flame(x, 706, 0.8) for x in (560, 700, 1220, 1330)), "#FFE9B8")
    )
    slots = lambda a: "".join(
        P(box(x, 120, x + 46, 400), "#9DBFD0")
        + P(
            poly((x, 400), (x, 150), (x + 46, 150), (x + 46, 400), (x - 130, 1000), (x - 280, 1000)),
            a.lin("shaft", [(0, "#D8ECEC", 0.3), (1, "#D8ECEC", 0)], 160, 940),
        )
        for x in (190, 300, 1560, 1670)
    )
    layers(
        k,
        lambda a: back(a, T, slots(a)),
        lambda a: quiet_one(a, T) + haze(a, T, "haze1", 620, 900, T["haze"], 0.6),
        lambda a: tiled(
            "first-row",
            monks(a, T, [90, 200, 310, 420, 530, 640, 820, 930, 1040, 1150, 1380, 1490, 1600, 1710, 1820], 806, 0.95, T["far"][0], (1, 4, 7, 8, 12)),
            candles(a),
        )
        + haze(a, T, "haze2", 680, 920, T["haze"], 0.45),
        lambda a: tiled(
            "pillars",
            I.under(pil(260, 60) + pil(1500, 60), a, 0.2),
            P(pil(260, 60) + pil(1500, 60), a.lin("pil", [(0, T["mid"][0]), (1, T["mid"][1])], 60, 900)),
            lamps_on(a, T, 214, (560, 700, 980, 1210, 1760), 1.2, T["mid"][0]),
        )
        + haze(a, T, "haze3", 680, 940, T["haze"], 0.35),
        lambda a: tiled("grille", P(pil(1100, 96), a.lin("near-pil", [(0, T["near"]), (1, "#3C6468")], 60, 900)))
        + haze(a, T, "haze4", 720, 960, T["haze"], 0.3),
        lambda a: near_(
            a,
            dict(T, near="#06121B", near3="#14303B"),
            box(-80, -30, W + 80, 22)
            + "".join(
                cut([(x, 20, 1), (x + w, 20, 1), (x + w - 6, h, 1), (x + w * 0.5, h - 18), (x + 6, h, 1)])
                for x, w, h in ((60, 90, 180), (190, 60, 110), (1540, 80, 150), (1700, 110, 220))
            ),
            [(0, 1, 0, 0.5)],
        ),
    )
    k.save()


# ---- 29: nine hundred seats, and a coat on each ----------------------------------------------------------------------------
ROWS = room("rows", ["#2B1233", "#6B2F55", "#C48087"], ["#5A2A4E", "#A86874"], ["#441F45", "#8A4E63"], "#2C1436", "#FFD99C")


def coat_d(x, y, s, k=0):
    """A coat on a hook."""
    return cut(
        [
            (x, y, 1),
            (x + 10 * s, y + 7 * s),
            (x + 24 * s, y + 16 * s, 1),
            (x + 30 * s, y + 62 * s),
            (x + 22 * s, y + 66 * s, 1),
            (x + 17 * s, y + 36 * s, 1),
            (x + 19 * s, y + (96 + k * 9) * s, 1),
            (x, y + (92 + k * 9) * s),
            (x - 19 * s, y + (97 + k * 9) * s, 1),
            (x - 17 * s, y + 36 * s, 1),
            (x - 22 * s, y + 66 * s, 1),
            (x - 30 * s, y + 61 * s),
            (x - 24 * s, y + 16 * s, 1),
            (x - 10 * s, y + 7 * s),
        ]
    )


def boxes(a, T):
    """Three tiers of boxes. Over each rail hangs a coat; in one there is light."""
    out = []
    for j, (y, h) in enumerate(((320, 130), (500, 140), (690, 150))):
        arch = cur = rail = coats = ""
        lit_ = ""
        for i in range(8):
            x = 30 + i * 240 + (j % 2) * 60
            w = 176
            d = cut(
                [
                    (x, y, 1),
                    (x, y - h * 0.62),
                    (x + w * 0.2, y - h * 0.94),
                    (x + w * 0.5, y - h * 1.02),
                    (x + w * 0.8, y - h * 0.94),
                    (x + w, y - h * 0.62),
                    (x + w, y, 1),
                ]
            )
            if (i, j) == (5, 0):
                lit_ = d
            else:
                arch += d
            cur += cut(
                [
                    (x, y, 1),
                    (x, y - h * 0.62),
                    (x + w * 0.2, y - h * 0.94),
                    (x + w * 0.44, y - h * 1.01, 1),
                    (x + w * 0.3, y - h * 0.6),
                    (x + w * 0.1, y - h * 0.4, 1),
                    (x + w * 0.14, y, 1),
                ]
            ) + cut(
                [
                    (x + w, y, 1),
                    (x + w, y - h * 0.62),
                    (x + w * 0.8, y - h * 0.94),
                    (x + w * 0.56, y - h * 1.01, 1),
                    (x + w * 0.7, y - h * 0.6),
                    (x + w * 0.9, y - h * 0.4, 1),
                    (x + w * 0.86, y, 1),
                ]
            )
            for q in ((0.3, 0.62), (0.46,), (0.34, 0.7))[(i + j) % 3]:
                coats += cut(
                    [
                        (x + w * q - 18, y - 26, 1),
                        (x + w * q + 18, y - 26, 1),
                        (x + w * q + 22, y + 18),
                        (x + w * q + 16, y + 44, 1),
                        (x + w * q, y + 36),
                        (x + w * q - 17, y + 46, 1),
                        (x + w * q - 22, y + 16),
                    ]
                )
        rail = box(-80, y - 8, W + 80, y + 6) + box(-80, y + 6, W + 80, y + 50)
        out += [
            tiled(
                f"boxes{j}",
                P(arch, mix(T["wall"][0], T["far"][0], 0.3)),
                P(lit_, "#FFC978") if lit_ else "",
                P(cur, mix(T["far"][0], "#A03A58", 0.3)),
            ),
            P(rail, T["far"][0]),
            P(box(-80, y - 8, W + 80, y - 3), T["far"][1], opacity=0.6),
            P(coats, mix(T["far"][1], T["wall"][0], 0.25 + j * 0.1)),
            P("".join(disc(x, y + 28, 6) for x in range(16, W, 120)), T["far"][1], opacity=0.7),
        ]
    return "".join(out)


def stalls(T):
    """Five rows of seats. Each goes on evenly over the seam, and hides the one behind it there, too."""
    r = random.Random(6)
    out = ""
    for i, (y, seats, q) in enumerate(((724, 29, 0.1), (772, 23, 0.45), (840, 19, 0.7), (926, 15, 0.85), (1030, 12, 1))):
        s, x = W / seats / 57, -60 - i * 20  # a seat of size 1 takes 57, with the gap beside it
        out += tiled(f"row{i}", seat_row(i, x, x + W - 1, y, s, r, 0.8, (-1, -1), mix(T["mid"][1], T["mid"][0], q), mix(T["far"][1], T["mid"][0], q)))
    return out


def great_lamp(a, T, x, y, s):
    """A lamp like a wheel, with two rings of lights. In the middle hangs a key."""
    ring_ = lambda w, h, q: cut(
        [
            (-w, q, 1),
            (-w * 0.7, q + h),
            (0, q + h * 1.5),
            (w * 0.7, q + h),
            (w, q, 1),
            (w * 0.96, q + 20),
            (w * 0.66, q + h + 20),
            (0, q + h * 1.5 + 20),
            (-w * 0.66, q + h + 20),
            (-w * 0.96, q + 20),
        ]
    )
    frame_ = (
        box(-3, -700, 3, -96)
        + disc(0, -96, 16)
        + "".join(limb([(0, -90, 3), (f * 150, -10, 2.4), (f * 262, 60, 2.4)]) for f in (-1, 1))
        + "".join(limb([(0, -90, 2), (f * 70, 40, 1.6), (f * 100, 130, 1.6)]) for f in (-1, 1))
        + ring_(270, 42, 50)
        + ring_(150, 30, 120)
        + limb([(0, 160, 5), (0, 214, 3)])
    )
    pts = [(q, 50 + 42 * 1.5 * (1 - (q / 270) ** 2)) for q in (-250, -180, -100, -20, 60, 140, 214)] + [
        (q, 122 + 44 * (1 - (q / 150) ** 2)) for q in (-124, -60, 10, 76, 130)
    ]
    cand = "".join(box(q - 5, z - 26, q + 5, z + 4) for q, z in pts)
    fl = "".join(flame(q, z - 26, 0.95) for i, (q, z) in enumerate(pts) if i % 4 != 2)
    drops = "".join(cut([(q, z + 24, 1), (q + 7, z + 40), (q, z + 52, 1), (q - 7, z + 40)]) for q, z in pts)
    return (
        shine(a, "great", x, y + 60 * s, 520 * s, 0.6, "#FFC87E")
        + f'<g transform="translate({x} {y}) scale({s})">{lit(frame_, T["mid"][0], "#E9A76C", -2, -2)}{P(drops, "#F2C3A0", opacity=.8)}{P(cand, "#F6E3CB")}{P(fl, "#FFF0C4")}</g>'
    )


def rows_():
    k = Kit("rows")
    T = ROWS
    leg = cut([(-150, -20, 1), (150, -20, 1), (126, 260), (80, 500), (66, 600, 1), (96, 1100, 1), (-96, 1100, 1), (-66, 600, 1), (-80, 500), (-126, 260)])
    folds = "".join(limb([(q, -20, 4), (q * 0.8, 300, 4), (q * 0.5, 596, 2)]) + limb([(q * 0.5, 616, 2), (q * 0.66, 1100, 4)]) for q in (-110, -56, 0, 56, 110))
    layers(
        k,
        lambda a: back(
            a,
            T,
            night(a, 560, -10, 1420, 190, 9, 120),
            P(poly((500, -10), (560, -10), (680, 190), (1300, 190), (1420, -10), (1480, -10), (1330, 212), (650, 212)), T["far"][0]),
        ),
        lambda a: boxes(a, T) + haze(a, T, "haze1", 640, 900, T["haze"], 0.55),
        lambda a: tiled("lamp", great_lamp(a, T, 900, 250, 1)) + haze(a, T, "haze2", 660, 900, T["haze"], 0.35),
        lambda a: stalls(T) + haze(a, T, "haze3", 700, 940, T["haze"], 0.35),
        lambda a: tiled(
            "leg",
            f'<g transform="translate(1560 0)">{I.under(leg, a, .3, -10, 8)}{P(leg, "#7A2B4C")}{P(folds, "#561D3C")}{P(box(-70, 594, 70, 614), "#E3A06C")}</g>',
        )
        + haze(a, T, "haze4", 740, 960, T["haze"], 0.3),
        lambda a: near_(
            a,
            dict(T, near="#14081C", near3="#321538"),
            "".join(cut([(q, -20, 1), (q + 240, -20, 1), (q + 236, 40), (q + 120, 110), (q + 4, 40)]) for q in range(0, 1920, 240)),
            [(0, 1, 0, 0.5)],
        ),
    )
    k.save()


# ---- 30: an old man sees people to the door --------------------------------------------------------------------------------
OUT = room("out", ["#0E2A2A", "#2D5C50", "#9DB98F"], ["#25524A", "#6F9A7E"], ["#183C39", "#4C7A67"], "#102C2C", "#FFE2A6")


def corridor(a, T):
    """Frame in frame, and at the end a door with light in it."""
    x, y = 1060, 470
    out = []
    r = [(1120, 640), (820, 470), (600, 344), (430, 250), (300, 178), (200, 122), (126, 80)]
    for i, (w, h) in enumerate(r):
        t = i / (len(r) - 1)
        c = mix(T["wall"][0], T["wall"][2], 0.12 + 0.74 * t)
        out.append(
            P(box(x - w, y - h, x + w, y + h * 0.9), c)
            + P(
                box(x - w, y - h, x - w * 0.93, y + h * 0.9) + box(x + w * 0.93, y - h, x + w, y + h * 0.9) + box(x - w, y - h, x + w, y - h * 0.94),
                mix(c, T["wall"][0], 0.4),
            )
        )
        if i in (1, 2, 3):
            out.append(
                P(
                    "".join(
                        cut(
                            [
                                (x + f * w * 0.9, y + h * 0.9, 1),
                                (x + f * w * 0.9, y - h * 0.36, 1),
                                (x + f * w * 0.78, y - h * 0.28, 1),
                                (x + f * w * 0.78, y + h * 0.76, 1),
                            ]
                        )
                        for f in (-1, 1)
                    ),
                    mix(c, T["wall"][0], 0.5),
                )
            )
    carpet = cut([(x - 40, y + 72, 1), (x + 40, y + 72, 1), (x + 420, 1100, 1), (x - 420, 1100, 1)])
    return (
        "".join(out)
        + P(carpet, "#8A4E52", opacity=0.6)
        + shine(a, "door", x, y + 10, 470, 0.85, "#FFDFA0")
        + P(cut([(x - 44, y + 72, 1), (x - 44, y - 26), (x, y - 62), (x + 44, y - 26), (x + 44, y + 72, 1)]), "#FFF3CF")
    )


def hooks(x0, x1, y, s, seed, full=0.7):
    """A rail with numbered hooks, and the coats that are still there."""
    r = random.Random(seed)
    rail = box(x0, y - 6 * s, x1, y + 5 * s)
    c = ["", ""]
    tags = ""
    x = x0 + 40 * s
    while x < x1 - 20 * s:
        rail += limb([(x, y, 2.4 * s), (x + 2 * s, y + 15 * s, 2.2 * s), (x + 10 * s, y + 12 * s, 1 * s)])
        tags += box(x - 8 * s, y - 28 * s, x + 8 * s, y - 14 * s)
        if r.random() < full:
            c[r.randrange(2)] += coat_d(x, y + 8 * s, s * r.uniform(0.92, 1.1), r.randrange(3))
        x += 66 * s
    return rail, c, tags


def arrow(a, T, x, y, s, f):
    """A paper lamp in the shape of an arrow."""
    q = lambda *p: [(x + f * u * s, y + v * s, 1) for u, v in p]
    d = cut(q((-74, -26), (26, -26), (26, -50), (82, 0), (26, 50), (26, 26), (-74, 26)))
    return (
        shine(a, f"arrow{x}", x, y, 190 * s, 0.6)
        + P(box(x - 50 * s - 1, -40, x - 50 * s + 1, y) + box(x + 20 * s - 1, -40, x + 20 * s + 1, y), T["mid"][0])
        + P(d, T["mid"][0], transform=f"translate({-3*s:.1f} {4*s:.1f})")
        + P(d, a.lin(f"arrow-g{x}", [(0, "#FFEDBE"), (1, "#F3B56C")], y - 40 * s, y + 40 * s))
        + P("".join(box(x + (u - 1.2) * s, y - 26 * s, x + (u + 1.2) * s, y + 26 * s) for u in (-40, -8, 24)), "#C98548", opacity=0.6)
    )


def out_():
    k = Kit("out")
    T = OUT

    def wall_(a):
        d = box(-80, -20, 620, 1100) + box(1500, -20, 2000, 1100)
        rail, c, tags = hooks(60, 590, 400, 1.7, 5)
        g = a.lin("panel", [(0, T["far"][0]), (1, T["far"][1])], 60, 880)
        door = cut([(1600, 1100, 1), (1600, 420), (1690, 350), (1780, 420), (1780, 1100, 1)])
        return G(
            "wall",
            P(box(560, -20, 620, 1100) + box(1500, -20, 1560, 1100), "#0B1D1F", opacity=0.25, filter=a.blur("soft12", 12), transform="translate(10 0)"),
            P(box(0, -20, 620, 1100) + box(1500, -20, W, 1100), g),
            P(
                box(0, 690, 620, 704)
                + box(1500, 690, W, 704)
                + box(604, -20, 620, 1100)
                + box(1500, -20, 1516, 1100)
                + box(0, 176, 620, 190)
                + box(1500, 176, W, 190),
                T["mid"][0],
            ),
            P(door, mix(T["mid"][0], T["far"][0], 0.3)),
            P(circle_(1690, 470, 40), "#FFDFA0", opacity=0.8),
            P(rail, T["mid"][0]),
            P(tags, "#E9DDB8", opacity=0.8),
            P(c[0], mix(T["mid"][0], "#5A3A50", 0.4)),
            P(c[1], mix(T["mid"][1], "#B08A7C", 0.3)),
        )

    circle_ = disc
    layers(
        k,
        lambda a: corridor(a, T),
        lambda a: tiled(
            "frame",
            P(
                box(380, -20, 424, 1100) + box(1660, -20, 1704, 1100) + box(-80, 92, W + 80, 112),
                a.lin("fr", [(0, mix(*T["far"], 0.1)), (1, T["far"][1])], 60, 880),
                opacity=0.8,
            ),
        )
        + haze(a, T, "haze1", 640, 900, T["haze"], 0.5),
        lambda a: wall_(a) + haze(a, T, "haze2", 660, 920, T["haze"], 0.5),
        lambda a: tiled("arrows", arrow(a, T, 760, 270, 1.25, -1), arrow(a, T, 1240, 270, 1.25, 1)) + haze(a, T, "haze3", 680, 940, T["haze"], 0.35),
        lambda a: tiled(
            "pillar",
            I.under(I.post(320, 76), a, 0.2),
            P(I.post(320, 76) + box(260, 90, 380, 108) + box(260, 640, 380, 656), a.lin("pl", [(0, T["near"]), (1, "#3E6A58")], 60, 900)),
        )
        + haze(a, T, "haze4", 720, 960, T["haze"], 0.3),
        lambda a: near_(
            a,
            dict(T, near="#061414", near3="#173330"),
            box(-80, -30, W + 80, 18) + "".join(coat_d(x, 6, s, i) for i, (x, s) in enumerate(((90, 2.1), (230, 1.8), (1690, 2), (1830, 2.3)))),
            [(0, 1, 0, 0.5)],
        ),
    )
    k.save()


if __name__ == "__main__":
    for part in sys.argv[1:] or ("bath", "hush", "rows_", "out_"):
        globals()[part]()
