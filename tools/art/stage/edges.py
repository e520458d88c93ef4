"""What hangs before the viewer's eyes at the upper edge, one kind for each family of places; the middle of the view stays free,
and nothing comes lower than five units. Below, the earth has its own things to look at."""
from kits import *


def near(a, T, back, front, *more):
    """Two shades of what hangs. more = further paths with their colour."""
    f = a.blur("soft1", 1.2)
    return tiled("near", P(back, T["near2"], filter=f), P(front, T["near"], filter=f), *(P(d, c, filter=f) for d, c in more))


def rope(*pts, w=2.4):
    return limb([(x, y, w) for x, y in pts])


def slack(x0, x1, y, sag, k=8):
    return [(x0 + (x1 - x0) * i / k, y + sag * (1 - (2 * i / k - 1) ** 2)) for i in range(k + 1)]


def willow(a, T):
    """Willow over water: long withes that sway apart."""

    def withe(x, L, seed):
        r = random.Random(seed)
        d = limb([(x, -20, 3), (x - L * 0.05, L * 0.5, 2), (x - L * 0.18, L, 0.6)])
        for i in range(int(L / 15)):
            t = (i + 1) / (L / 15)
            d += leaf(x - L * 0.18 * t * t, L * t, r.uniform(30, 44), 7, 98 + (22 if i % 2 else -18), 3)
        return d

    return near(
        a,
        T,
        "".join(withe(x, L, x) for x, L in ((30, 210), (110, 160), (270, 120), (1660, 90), (1900, 170))),
        "".join(withe(x, L, x) for x, L in ((-4, 290), (70, 240), (170, 200), (220, 96), (330, 70), (1800, 120), (1860, 210))),
    )


def fronds(a, T):
    """Palm fronds: a bow, and fingers on both sides of it."""

    def frond(x, y, L, an, bend, w=1):
        p = []
        d = ""
        for i in range(15):
            u = i / 14
            q = math.radians(an + bend * u)
            p.append((x, y, (7 - 6 * u) * w))
            x += math.cos(q) * L / 14
            y += math.sin(q) * L / 14
        for i in range(2, 15):
            u = i / 14
            q = an + bend * u
            l = L * 0.4 * math.sin(math.pi * (u * 0.8 + 0.14))
            for s in (-1, 1):
                d += leaf(p[i][0], p[i][1], l, l * 0.1, q + s * (58 - 26 * u) + 6, l * 0.12)
        return limb(p) + d

    return near(
        a,
        T,
        frond(-60, 40, 340, 6, 46) + frond(1990, 0, 260, 166, -40),
        frond(-30, -50, 420, 22, 62) + frond(-70, 110, 230, 30, 50) + frond(1960, -70, 280, 140, -34),
    )


def herbs(a, T):
    """Herbs hung up to dry, in bundles, on a cord from rock to rock."""
    c, e = slack(-60, 560, 14, 60, 9), slack(1560, 2000, 10, 44, 6)

    def bundle(x, y, L, seed):
        r = random.Random(seed)
        return (
            box(x - 1.5, y, x + 1.5, y + 22)
            + cut([(x - 7, y + 20, 1), (x + 7, y + 20, 1), (x + 5, y + 34), (x - 5, y + 34)])
            + "".join(leaf(x, y + 30, L * r.uniform(0.6, 1), L * 0.14, 90 + q, 0) for q in (-30, -19, -9, 2, 12, 22, 33))
            + "".join(disc(x + q, y + 34 + L * r.uniform(0.5, 0.9), 5) for q in (-20, -4, 14))
        )

    return near(
        a,
        T,
        bundle(e[2][0], e[2][1], 90, 8) + bundle(c[6][0], c[6][1], 84, 4),
        rope(*c)
        + rope(*e)
        + bundle(c[1][0], c[1][1], 190, 1)
        + bundle(c[2][0] + 16, c[2][1], 128, 2)
        + bundle(c[4][0], c[4][1], 150, 3)
        + bundle(e[4][0], e[4][1], 150, 5),
    )


def lamps(a, T):
    """Lanterns on a line, all of them out."""
    c, e = slack(-80, 600, 6, 76, 10), slack(1580, 2010, 0, 56, 6)
    l = lambda p, s: box(p[0] - 1.4, p[1], p[0] + 1.4, p[1] + 18 * s) + lamp_d(p[0], p[1] + 14 * s, s) + box(p[0] - 2, p[1] + 50 * s, p[0] + 2, p[1] + 76 * s)
    return near(a, T, l(c[3], 1.7) + l(c[7], 1.2) + l(e[2], 1.3), rope(*c) + rope(*e) + l(c[1], 3.1) + l(c[5], 2) + l(e[3], 2.6))


def awning(a, T):
    """The edge of a tent, its ropes, and pennants that have seen rain."""
    sc = lambda x0, x1, y, n_, h: cut(
        [(x0 + 36, -30, 1), (x1 - 36, -30, 1), (x1, y, 1)]
        + [q for i in range(n_) for q in ((x1 - (x1 - x0) * (i + 0.5) / n_, y + h), (x1 - (x1 - x0) * (i + 1) / n_, y + (i + 1) * 6, 1))]
    )
    c = slack(330, 800, 24, 50, 7)
    fl = "".join(cut([(x - 16, y, 1), (x + 16, y, 1), (x + 2, y + 58, 1)]) for x, y in c[1:6:2])
    st = "".join(cut([(x, -30, 1), (x + 34, -30, 1), (x + 34, 80 + x * 0.05, 1), (x + 17, 118, 1), (x, 80 + x * 0.05, 1)]) for x in (10, 120, 230))
    return near(
        a,
        T,
        sc(-40, 400, 108, 6, 42) + fl + sc(1700, 1990, 40, 4, 36),
        sc(-80, 330, 66, 5, 50)
        + rope(*c)
        + rope((60, 60), (96, 190), (92, 300), w=3)
        + cut([(80, 292, 1), (104, 292, 1), (110, 318, 1), (92, 312), (74, 319, 1)])
        + sc(1760, 1990, 40, 4, 40)
        + rope((1800, 20), (1776, 130), (1780, 190), w=2.6),
    )


def sheaves(a, T):
    """Rice hung up by its feet, and a straw rope between."""

    def sheaf(x, y, L, seed):
        r = random.Random(seed)
        d = cut([(x - 13, y - 10, 1), (x + 13, y - 10, 1), (x + 9, y + 30), (x - 9, y + 30)])
        for i in range(13):
            q = (i - 6) * 7
            l = L * r.uniform(0.7, 1)
            ex, ey = x + q * 1.2, y + l
            d += (
                limb([(x + q * 0.12, y + 10, 2), (x + q * 0.7, y + l * 0.6, 1.6), (ex, ey, 0.7)])
                + leaf(ex, ey - 30, 40, 10, 84 - q * 0.6, 2)
                + leaf(ex, ey - 14, 30, 9, 100 - q * 0.6, -2)
            )
        return d

    c, e = slack(-60, 620, 8, 50, 8), slack(1600, 2000, 6, 36, 5)
    tw = "".join(limb([(x, y - 3, 2), (x + 6, y + 34, 1.6), (x + 2, y + 52, 0.6)]) for x, y in c[4:8])
    return near(
        a,
        T,
        sheaf(c[3][0], c[3][1], 120, 3) + sheaf(e[2][0], e[2][1], 110, 5),
        rope(*c, w=5) + rope(*e, w=4) + tw + sheaf(c[1][0] - 20, c[1][1], 220, 1) + sheaf(c[2][0] - 6, c[2][1], 150, 2) + sheaf(e[4][0] - 10, e[4][1], 170, 4),
    )


def curtain(a, T):
    """A curtain that is never quite up, its tassels, and hands that hold threads."""
    sw = lambda x0, x1, y, h: cut([(x0, -30, 1), (x1, -30, 1), (x1, y, 1), ((x0 + x1) / 2 + 20, y + h), (x0, y + 16, 1)])
    fo = lambda x0, x1, y, h: "".join(
        limb([(x0 + (x1 - x0) * u, -20, 2), (x0 + (x1 - x0) * (u * 0.8 + 0.1), y * 0.6, 3.4), (x0 + (x1 - x0) * (u * 0.6 + 0.2), y + h * 0.6, 1)])
        for u in (0.2, 0.4, 0.6, 0.8)
    )
    tas = (
        lambda x, y, s: box(x - 2, y - 20, x + 2, y)
        + disc(x, y + 4 * s, 9 * s)
        + cut([(x - 7 * s, y + 10 * s, 1), (x + 7 * s, y + 10 * s, 1), (x + 13 * s, y + 62 * s, 1), (x, y + 56 * s), (x - 13 * s, y + 62 * s, 1)])
    )
    cross = (
        limb([(560, -6, 5), (700, 22, 5)])
        + limb([(620, -20, 5), (634, 40, 5)])
        + "".join(box(x - 0.9, y, x + 0.9, y + h) for x, y, h in ((566, -2, 130), (632, 38, 160), (694, 22, 104)))
    )
    return near(
        a,
        T,
        sw(60, 520, -20, 154) + sw(1640, 1990, -46, 136),  # they rise out of the picture
        sw(-60, 330, 40, 84) + sw(1790, 1990, 40, 78) + tas(326, 56, 1.2) + tas(1792, 56, 1.1) + cross,
        (fo(-60, 330, 40, 84) + fo(1790, 1990, 40, 78), T["near3"]),
    )


def skeins(a, T):
    """Dyed thread on a pole, wet from the vat."""

    def skein(x, L, w):
        o = cut([(x - w, -10, 1), (x + w, -10, 1), (x + w * 0.7, L * 0.4), (x + w * 1.1, L * 0.86), (x, L), (x - w * 1.1, L * 0.86), (x - w * 0.7, L * 0.4)])
        return o + limb([(x, L - 6, 3), (x + 4, L + 24, 0.8)]) + limb([(x + w * 0.5, L - 10, 2), (x + w * 0.7, L + 12, 0.6)])

    def cuts(x, L, w):
        return "".join(limb([(x + u * w, -10, 1), (x + u * w * 0.7, L * 0.4, 1.8), (x + u * w * 1.04, L * 0.8, 1)]) for u in (-0.5, 0, 0.5)) + cut(
            [(x - w * 0.8, L * 0.38, 1), (x + w * 0.8, L * 0.36, 1), (x + w * 0.8, L * 0.44, 1), (x - w * 0.8, L * 0.46, 1)]
        )

    A, B = ((40, 290, 40), (160, 200, 34), (300, 130, 28), (1880, 220, 38)), ((100, 250, 34), (232, 168, 30), (410, 84, 24), (1780, 130, 30))
    pole = limb([(-60, 10, 8), (520, -14, 7)]) + limb([(1690, -12, 7), (1990, 14, 8)])
    return near(a, T, "".join(skein(*q) for q in B), pole + "".join(skein(*q) for q in A), ("".join(cuts(*q) for q in A), T["near3"]))


def pines(a, T):
    """An old pine's boughs, with needles in cushions."""
    pad = lambda x, y, w, h, s: cut(
        [
            (x - w, y + h * 0.3, 1),
            (x - w * 0.7, y - h * 0.4),
            (x - w * 0.2, y - h * 0.8),
            (x + w * 0.3, y - h * 0.6),
            (x + w * 0.8, y - h * 0.3),
            (x + w, y + h * 0.34, 1),
        ]
        + [(x + w - 2 * w * (i + 0.5) / 7, y + h * (0.5 if i % 2 else 0.26), 1) for i in range(7)]
    ) + "".join(leaf(x - w + 2 * w * i / 11, y + h * 0.2, 22, 4, 84 + (i % 3 - 1) * 20, 0) for i in range(12))
    return near(
        a,
        T,
        pad(380, 50, 130, 44, 2) + pad(60, 190, 110, 44, 3) + pad(1700, 40, 120, 40, 4),
        limb([(-60, -20, 16), (60, 60, 11), (170, 96, 8), (290, 90, 4)])
        + limb([(30, 40, 9), (40, 130, 6), (90, 210, 3)])
        + limb([(1990, -20, 14), (1900, 50, 9), (1800, 80, 4)])
        + pad(250, 76, 136, 52, 1)
        + pad(100, 236, 96, 44, 5)
        + pad(60, 40, 120, 50, 6)
        + pad(1840, 92, 120, 50, 7),
    )
