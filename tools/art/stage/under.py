"""Two places under the bamboo hills: the shaft of a well (art/well), and a nest that chewed tales were built into (art/nest)."""
import sys
from kits import *
from indoors import writing

# ---- down a well: courses of stone, the moon in its mouth, and candles where somebody lives ----------------------------
WELL = dict(
    DUSK,
    name="well",
    moon=(1240, 300, 74),
    halo="#E6F4D4",
    disc="#F8F8E0",
    stone="#2E6673",
    far=["#5C9A98", "#A5CDB6"],
    mid=["#2F6571", "#83B3A8"],
    grove=["#255663", "#6C9F9A"],
    grove2=["#1B4251", "#548688"],
    haze="#BEDCC0",
    haze2="#86B5AA",
    window="#FFCB6B",
    near="#07131F",
    near2="#10283A",
    near3="#1C4152",
)


def courses(seed):
    """Stones of a round wall: each course sags in the middle, as one sees it from inside."""
    r = random.Random(seed)
    d = ""
    sag_ = lambda x, y: y + (1 - ((x - 960) / 960) ** 2) * (y - 300) * 0.12
    for i in range(13):
        y = 20 + i * 86
        d += limb([(x, sag_(x, y), 1.6) for x in range(-80, 2081, 180)])
        x = r.uniform(-60, 60)
        while x < W + 60:
            d += limb([(x, sag_(x, y) + 3, 1.4), (x + r.uniform(-4, 4), sag_(x, y + 86) - 3, 1.4)])
            x += r.choice([130, 170, 210, 260])
    return d


def shaft(a, T):
    x, y, r = T["moon"]
    R = 205
    g = a.lin("wall", [(0, "#24596A"), (0.4, "#5F9C9A"), (0.75, "#A9D0B6"), (1, "#A9D0B6")])
    night = a.lin("night", [(0, "#1C2A63"), (1, "#5A74A8")], y - R, y + R)
    beam = a.lin("beam", [(0, T["halo"], 0.5), (1, T["halo"], 0)], y, 1040)
    glow = a.rad("glow", [(0, T["halo"], 0.6), (1, T["halo"], 0)], x, y, 520)
    stones = "".join(
        cut([(x + math.cos(t) * q, y + math.sin(t) * q, 1) for t, q in ((u, R - 4), (u + 0.27, R - 4), (u + 0.27, R + 44), (u, R + 44))], d=0)
        for u in (i * math.tau / 21 for i in range(21))
    )
    rope = (
        box(x - 92, y - R, x - 89, y + 250)
        + cut([(x - 126, y + 250, 1), (x - 54, y + 250, 1), (x - 62, y + 322, 1), (x - 118, y + 322, 1)])
        + limb([(x - 126, y + 252, 2.4), (x - 90, y + 204, 2.4), (x - 54, y + 252, 2.4)])
    )
    return (
        f'<rect width="{W}" height="{H}" fill="{g}"/>'
        + P(courses(3), T["stone"], opacity=0.3)
        + f'<circle cx="{x}" cy="{y}" r="520" fill="{glow}"/>'
        + P(poly((x - R, y), (x + R, y), (x + 430, 1080), (x - 560, 1080)), beam)
        + P(disc(x, y, R + 46), T["stone"])
        + P(stones, "#79AFA5")
        + P(disc(x, y, R), night)
        + P(star(x - 60, y - 110, 6) + star(x + 108, y - 70, 5) + star(x + 60, y + 124, 4), T["disc"])
        + P(disc(x + 34, y - 8, r), T["disc"])
        + P(rope, "#143244")
    )


def roots(spec, seed):
    """What grows down through a ceiling. spec = [(x, length, half width)]"""
    r = random.Random(seed)
    d = ""
    for x, L, w in spec:
        b = r.uniform(-40, 40)
        d += limb([(x, -30, w), (x + b * 0.4, L * 0.34, w * 0.7), (x - b * 0.5, L * 0.7, w * 0.4), (x + b, L, w * 0.1)])
        for _ in range(4):
            t = r.uniform(0.2, 0.7)
            s = r.choice((-1, 1))
            d += limb(
                [
                    (x + b * 0.2, L * t, w * 0.34),
                    (x + s * r.uniform(20, 50), L * (t + 0.1), w * 0.22),
                    (x + s * r.uniform(26, 80), L * (t + r.uniform(0.2, 0.34)), w * 0.05),
                ]
            )
    return d


def niche(a, T, x, y, s, i, col):
    """A hole in the wall with a shelf, a candle and what somebody owns."""
    q = lambda d: f'<g transform="translate({n(x)} {n(y)}) scale({n(s, 2)})">{d}</g>'
    light = a.rad(f"candle{i}", [(0, "#FFD583", 0.75), (0.4, "#FFC069", 0.24), (1, "#FFC069", 0)], 10, -50, 190)
    hole = cut([(-92, 0, 1), (-96, -70), (-58, -122), (0, -136), (60, -120), (96, -68), (92, 0, 1)])
    goods = [
        cut([(-64, 0, 1), (-70, -30), (-54, -48, 1), (-36, -48, 1), (-22, -28), (-28, 0, 1)]),
        box(-74, -30, -24, -26) + box(-70, -28, -65, 0) + box(-33, -28, -28, 0) + box(-74, -64, -69, -28),
        box(-76, -8, -22, 0) + box(-70, -16, -26, -9) + box(-74, -24, -30, -17),
    ][i % 3]
    return q(
        P(hole, mix(col, "#0B2030", 0.45))
        + P(goods + box(4, -24, 16, 0), mix(col, "#08131F", 0.65))
        + P(cut([(5, -25, 1), (3, -36), (10, -54, 1), (17, -36), (15, -25, 1)]), "#FFF0C0")
        + f'<circle cx="10" cy="-50" r="190" fill="{light}"/>'
        + P(box(-104, 0, 104, 12), mix(col, "#BEDCC0", 0.25))
    )


def well():
    k = Kit("well")
    T = WELL

    def wall(a, id, spec, cols, hang):
        g = a.lin(id + "-g", [(0, cols[0]), (1, cols[1])], 60, 900)
        d = "".join(
            cut(
                [
                    (x - w * 0.62, -40, 1),
                    (x - w * 0.44, 240),
                    (x - w * 0.5, 520),
                    (x - w * 0.38, 800),
                    (x - w * 0.6, 1110, 1),
                    (x + w * 0.64, 1110, 1),
                    (x + w * 0.42, 760),
                    (x + w * 0.52, 480),
                    (x + w * 0.4, 210),
                    (x + w * 0.66, -40, 1),
                ]
            )
            for x, w in spec
        )
        return P(d, "#0E2436", opacity=0.16, filter=a.blur("soft12", 12), transform="translate(-12 9)"), P(d, g), P(roots(hang, len(id)), g)

    layers(
        k,
        lambda a: shaft(a, T),
        lambda a: tiled("far", *wall(a, "far", [(240, 230), (1690, 260)], T["far"], [(520, 260, 8), (1480, 330, 9)]))
        + haze(a, T, "haze1", 560, 900, T["haze"], 0.6),
        lambda a: tiled(
            "mid",
            *wall(a, "mid", [(760, 250), (1850, 170)], T["mid"], [(300, 380, 12), (1180, 250, 9)]),
            niche(a, T, 752, 520, 0.8, 0, T["mid"][0]),
            niche(a, T, 1850, 640, 0.56, 1, T["mid"][0]),
        )
        + haze(a, T, "haze2", 600, 920, T["haze2"], 0.5),
        lambda a: tiled(
            "back", *wall(a, "back", [(180, 330)], T["grove"], [(900, 420, 15), (1010, 250, 9), (1560, 350, 13)]), niche(a, T, 176, 600, 1.15, 2, T["grove"][0])
        )
        + haze(a, T, "haze3", 640, 940, T["haze2"], 0.4),
        lambda a: tiled("front", *wall(a, "front", [(1640, 210)], T["grove2"], [(470, 470, 19), (600, 280, 11)]))
        + haze(a, T, "haze4", 680, 960, T["haze2"], 0.35),
        lambda a: tiled(
            "near",
            P(roots([(150, 260, 22), (330, 170, 15), (1540, 200, 18), (1790, 300, 24)], 5), T["near2"], transform="translate(3 2)"),
            P(roots([(150, 260, 22), (330, 170, 15), (1540, 200, 18), (1790, 300, 24)], 5), T["near"]),
        ),
    )
    k.save()


# ---- a nest of chewed tales ---------------------------------------------------------------------------------------------
NEST = dict(
    DUSK,
    name="nest",
    far=["#C98F55", "#F3CE8E"],
    mid=["#8F5A4A", "#D9A46C"],
    grove=["#6B3F4A", "#B97F5F"],
    grove2=["#4E2D44", "#95604F"],
    haze="#FFE0A0",
    haze2="#E0AC74",
    glow="#FFC758",
    near="#170C18",
    near2="#2E1826",
    near3="#4C2B34",
)


def hexes(spec, r):
    """Cells of a comb: those of a grid that lie in any of the ovals. spec = [(x, y, half width, half height)]"""
    out = []
    dx, dy = r * 1.74, r * 1.5
    for x0, y0, w, h in spec:
        for j in range(-int(h / dy), int(h / dy) + 1):
            for i in range(-int(w / dx) - 1, int(w / dx) + 2):
                x, y = x0 + (i + (j % 2) * 0.5) * dx, y0 + j * dy
                if ((x - x0) / w) ** 2 + ((y - y0) / h) ** 2 < 1:
                    out.append((x, y))
    return out


def cell(x, y, r):
    return poly(*((x + r * math.sin(t), y + r * math.cos(t)) for t in (i * math.tau / 6 for i in range(6))))


def comb(a, T, id, spec, r, col, seed):
    """A comb, some of whose cells glow."""
    q = random.Random(seed)
    cells = hexes(spec, r)
    body = "".join(cell(x, y, r * 1.16) for x, y in cells)
    dark = "".join(cell(x, y, r * 0.74) for x, y in cells)
    lit_ = "".join(cell(x, y, r * 0.74) for x, y in cells if q.random() < 0.22)
    return tiled(
        id,
        P(body, "#2A1226", opacity=0.2, filter=a.blur("soft12", 12), transform="translate(-12 9)"),
        P(body, a.lin(id + "-g", [(0, col[0]), (1, col[1])], 60, 900)),
        P(dark, mix(col[0], "#3A1A30", 0.4), opacity=0.8),
        P(lit_, T["glow"], opacity=0.8),
    )


def shells(a, T):
    """Sheets of paper round a light, one in the other, with what was written on them."""
    x, y = 1020, 430
    out = [f'<rect width="{W}" height="{H}" fill="#A56A4C"/>']
    r = random.Random(8)
    tones = ["#A9704F", "#B98156", "#C89460", "#D6A76D", "#E4BB7D", "#F0CE90", "#FADFA8", "#FFF0CB"]
    for i, tone in enumerate(tones):
        R = 1130 - i * 138
        k = 22 - i * 2
        ring = [
            (x + math.cos(t) * (R + (18 if j % 2 else -10)) * 1.06, y + math.sin(t) * (R + (18 if j % 2 else -10)) * 0.78)
            for j, t in enumerate(u * math.tau / (2 * k) for u in range(2 * k))
        ]
        d = cut([(px + r.uniform(-6, 6), py + r.uniform(-6, 6)) for px, py in ring])
        out += [P(d, "#4A2230", opacity=0.2, filter=a.blur("soft12", 12), transform="translate(-6 10)"), P(d, tone)]
    old = "".join(writing(px, py, 120, 190, s) for s, (px, py) in enumerate(((130, 130), (420, 560), (1500, 170), (1660, 560), (640, 120), (1310, 640))))
    return "".join(out) + P(old, "#7C4A44", opacity=0.26)


def nest():
    k = Kit("nest")
    T = NEST
    stalk = lambda *q: "".join(limb([(x, -30, w), (x + 4, y * 0.5, w * 0.5), (x, y, w * 0.9)]) for x, y, w in q)
    layers(
        k,
        lambda a: shells(a, T),
        lambda a: comb(a, T, "comb-far", [(330, 190, 210, 130), (1560, 250, 170, 170)], 21, T["far"], 2) + haze(a, T, "haze1", 620, 940, T["haze"], 0.6),
        lambda a: tiled("stalks", P(stalk((860, 190, 22), (1800, 120, 18)), T["mid"][0]))
        + comb(a, T, "comb-mid", [(860, 260, 250, 100), (1800, 190, 150, 110)], 27, T["mid"], 4)
        + haze(a, T, "haze2", 640, 960, T["haze2"], 0.5),
        lambda a: tiled(
            "stalks",
            P(
                stalk(
                    (190, 250, 28),
                ),
                T["grove"][0],
            ),
        )
        + comb(a, T, "comb-back", [(190, 340, 210, 130), (1340, 60, 280, 110)], 36, T["grove"], 6)
        + haze(a, T, "haze3", 660, 960, T["haze2"], 0.4),
        lambda a: comb(a, T, "comb-front", [(620, 20, 330, 130), (1700, 40, 230, 170)], 47, T["grove2"], 9) + haze(a, T, "haze4", 680, 980, T["haze2"], 0.35),
        lambda a: tiled(  # two combs that meet at the seam, cell on cell
            "near",
            P("".join(cell(x, y, 62) for x, y in hexes([(60, 0, 300, 120), (1875.6, 0, 330, 150)], 60)), T["near2"]),
            P("".join(cell(x, y, 44) for x, y in hexes([(60, 0, 300, 120), (1875.6, 0, 330, 150)], 60)), T["near"]),
        ),
    )
    k.save()


if __name__ == "__main__":
    for part in sys.argv[1:] or ("well", "nest"):
        globals()[part]()
