from figures import *


def twig(pts, seed, L, side=0, k=9, droop=1):
    """An arching twig with leaves in a rhythm: long in the middle, short at the tip."""
    r = random.Random(seed)
    d = limb([(x, y, w) for x, y, w in pts])
    # sample the twig
    P_ = []
    for i in range(len(pts) - 1):
        for t in range(8):
            P_.append((pts[i][0] + (pts[i + 1][0] - pts[i][0]) * t / 8, pts[i][1] + (pts[i + 1][1] - pts[i][1]) * t / 8))
    P_.append(pts[-1][:2])
    for i in range(k):
        u = (i + 1) / k
        x, y = P_[min(len(P_) - 1, int(u * (len(P_) - 1)))]
        q = P_[max(0, int(u * (len(P_) - 1)) - 2)]
        an = math.degrees(math.atan2(y - q[1], x - q[0]))
        s = -1 if i % 2 else 1
        a_ = an + s * r.uniform(26, 52)
        a_ = a_ + (100 - a_) * 0.42 * droop
        ln = L * (0.55 + 0.6 * math.sin(math.pi * (u * 0.8 + 0.12))) * r.uniform(0.8, 1.15)
        d += leaf(x, y, ln, ln * r.uniform(0.13, 0.18), a_, r.uniform(-0.05, 0.12) * ln * (1 if a_ > 90 else -1))
    return d


def torn_leaf(x, y, L, an, w=0.28, bend=0.2, seed=1):
    """Big banana leaf, torn along its veins; returns blade and midrib."""
    r = random.Random(seed)
    A = math.radians(an)
    mid = lambda u: (L * u, L * bend * u * u)
    hw = lambda u: L * w * 0.5 * math.sin(math.pi * min(1, u * 0.94 + 0.03) ** 0.72) ** 0.8

    def side(s):
        pts = [(0, 0, 1)]
        u = 0.07
        while u < 0.93:
            m = mid(u)
            pts.append((m[0], m[1] + s * hw(u)))
            st = r.choice([0.07, 0.11, 0.16])
            if r.random() < 0.5 and 0.15 < u < 0.8:
                v = u + st * 0.55
                m = mid(v)
                pts.append((m[0], m[1] + s * hw(v), 1))
                m2 = mid(v - 0.05)
                pts.append((m2[0], m2[1] + s * hw(v) * r.uniform(0.3, 0.55), 1))
                m = mid(v + 0.012)
                pts.append((m[0], m[1] + s * hw(v) * 0.96, 1))
            u += st
        return pts

    tip = mid(1.02)
    pts = side(-1) + [(tip[0], tip[1], 1)] + side(1)[:0:-1]
    R = lambda p: rot(p[0], p[1], A, x, y) + tuple(p[2:])
    rib = limb([rot(*mid(u), A, x, y) + (L * 0.006 * (1 - u) + 0.4,) for u in (0.02, 0.3, 0.6, 0.9)])
    return cut([R(p) for p in pts]), rib


def near_bamboo(a, T):
    """Near layer, tiles at 1920: twigs hang at the top, broad leaves stand at the bottom, the middle stays free."""
    f1 = a.blur("soft1", 1.2)
    B = [
        twig([(-20, 60, 4), (120, 20, 3), (280, 60, 2), (400, 130, 1)], 3, 120, k=10),
        twig([(1940, 40, 4), (1800, 30, 3), (1680, 80, 2), (1600, 150, 1)], 6, 116, k=9),
    ]
    F = [
        twig([(-20, 10, 6), (110, 40, 4.5), (220, 130, 3), (280, 250, 1.2)], 13, 150, k=10),
        twig([(1940, -10, 6), (1850, 40, 4), (1780, 120, 1.6)], 15, 104, k=6),
    ]
    # low enough not to hide what lies on the road
    L1 = [torn_leaf(-30, 1110, 190, -50, 0.34, 0.24, 1), torn_leaf(-20, 1120, 310, -24, 0.24, 0.2, 2), torn_leaf(110, 1130, 150, -66, 0.34, 0.2, 3)]
    L2 = [torn_leaf(1950, 1110, 270, -154, 0.26, -0.22, 4), torn_leaf(1950, 1110, 170, -122, 0.32, -0.2, 5)]
    low = "".join(q[0] for q in L1[:2] + L2[:1])
    low2 = L1[2][0] + L2[1][0]
    ribs = "".join(q[1] for q in L1 + L2)
    out = []
    for id, d, c in (("near-back", "".join(B) + low2, T["near2"]), ("near-front", "".join(F) + low, T["near"]), ("near-ribs", ribs, T["near3"])):
        out += [G(id, P(d, c, filter=f1)), f'<use href="#{id}" x="-1920"/><use href="#{id}" x="1920"/>']
    return G("near", *out)


def wing(a, T):
    """Banyan wing that closes the stage at the end of a level; stands at x = 0."""
    f1 = a.blur("soft1", 1.2)
    roots = (
        limb([(-14, -20, 34), (-6, 260, 22), (-16, 560, 20), (-4, 800, 34), (-20, 1100, 70)])
        + limb([(36, -20, 9), (28, 200, 6), (38, 420, 4.5), (22, 640, 3.5), (30, 830, 8), (10, 1100, 18)])
        + limb([(62, -20, 5), (70, 130, 3.4), (58, 300, 2.4), (64, 430, 0.6)])
    )
    return G("wing", P(roots, T["near"], filter=f1))


def bits(T, seed=2, k=16, keep=()):
    """Loose paper in the wind: petals, snow or sparks. keep = boxes to leave free."""
    r = random.Random(seed)
    A = B = ""
    while k:
        x, y, s = r.uniform(120, 1840), r.uniform(160, 800), r.choice([5, 7, 7, 10, 14])
        if any(x0 < x < x1 and y0 < y < y1 for x0, y0, x1, y1 in keep):
            continue
        k -= 1
        if T["bits"] == "snow":
            q = s * 0.42
            o = r.uniform(0, 1)
            d = cut([(x + q * math.cos(o + i * math.pi / 3), y + q * math.sin(o + i * math.pi / 3), 1) for i in range(6)])
        elif T["bits"] == "spark":
            d = leaf(x, y, s * 1.1, s * 0.42, r.uniform(-130, -80), s * 0.2)
        else:
            d = leaf(x, y, s * 1.5, s * 0.8, r.uniform(150, 215), s * 0.3)
        if k % 3:
            A += d
        else:
            B += d
    return G("bits", P(A, T["halo"], opacity=0.85), P(B, T.get("bits2", T["gold2"]), opacity=0.9))


def lip_light(a, T, x, y, r, left=None, right=None):
    """A lantern turns the walking line gold."""
    g = a.lin("liplight", [(0, "#FFE9B0", 0), (0.5, "#FFE9B0"), (1, "#FFE9B0", 0)], 0, 0, -r, r)
    return f'<path transform="translate({n(x)} {n(y)})" fill="{g}" d="M{-(left or r)} 0H{right or r}V3.4H{-(left or r)}Z"/>'


def at(x, y, g, s=1, sx=None):
    sc = f" scale({n(sx if sx else s,2)} {n(s,2)})" if s != 1 or sx else ""
    return f'<g transform="translate({n(x)} {n(y)}){sc}">{g}</g>'


def build(T=DUSK):
    a = Art()
    runs = [(-10, 960, 832), (960, 1152, 896), (1152, 1408, 832), (1408, 1930, 768)]
    b = backdrop(a, T)
    coins = [(986, 742), (1024, 706), (1072, 692), (1120, 706), (396, 592), (444, 592), (492, 592)]
    b += [
        G(
            "play",
            at(1056, 470, hook(a, T, 490)),
            at(1704, 768, gate(a, T)),
            *[at(960 + 64 * i, 900, spikes(a, T, i % 2)) for i in range(3)],
            lantern_glow(a, T, 849, 660),
            ground(a, T, runs),
            lip_light(a, T, 849, 832, 190, None, 104),
            platform(a, T, 320, 640, 4),
            platform(a, T, 1344, 576, 3),
            at(262, 832, jar(a, T)),
            at(1520, 768, jar(a, T), 0.9),
            at(900, 832, lantern_post(a, T)),
            at(1290, 832, soldier(a, T), 1, -1),
            at(690, 832, hero(a, T)),
            G("coins", *[at(x, y, pickup_glow(a, T) + coin(a, T)) for x, y in coins]),
        )
    ]
    b.append(
        bits(
            T,
            keep=[
                (560, 620, 800, 840),
                (1560, 480, 1850, 800),
                (1180, 640, 1420, 840),
                (1100, 230, 1370, 510),
                (1010, 380, 1110, 560),
                (1440, 660, 1580, 780),
                (380, 540, 520, 640),
            ],
        )
    )
    b += [wing(a, T), near_bamboo(a, T)]
    return svg(W, H, a.defs, *b)


if __name__ == "__main__":
    preview("bamboo-dusk", build())
