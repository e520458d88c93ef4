"""The Toad's Vault, where Heaven's Uncle counts his taxes at night: arches one in the other, heaps of gold, and cash on strings. Its floor and lamps are a chapter's."""
from winter_rooms import *

VAULT = room(
    "vault", ["#33265A", "#74548A", "#C29AAE"], ["#6A4A7A", "#B48AA0"], ["#553C70", "#A07C98"], "#2E2048", "#FFE2BC"
)  # as cool as a cellar: only what pays is golden


def arch(x, w, y, h):
    return f"M{n(x-w)} 1100V{n(y)}C{n(x-w)} {n(y-h)} {n(x+w)} {n(y-h)} {n(x+w)} {n(y)}V1100Z"


def coin(x, y, r):
    return f"M{n(x-r)} {n(y)}a{n(r)} {n(r*.46)} 0 1 0 {n(2*r)} 0a{n(r)} {n(r*.46)} 0 1 0 {n(-2*r)} 0Z"


def arches(a, T):
    """One in the other, as deep as his pockets, and the last one is lit."""
    g = a.rad("last", [(0, "#FFE9CC", 0.8), (0.35, "#F6CFC0", 0.46), (1, "#F6CFC0", 0)], 960, 620, 620)
    c = ["#45336E", "#5B427E", "#74558E", "#906C9A", "#AE88A6", "#CBA7B2"]
    return (
        back(a, T)
        + "".join(
            P(arch(960, 940 - i * 128, 430 + i * 26, 470 - i * 52), q)
            + P("".join(box(960 + s * (940 - i * 128) - 7, 430 + i * 26, 960 + s * (940 - i * 128) + 7, 1100) for s in (-1, 1)), mix(q, "#2A1636", 0.22))
            for i, q in enumerate(c)
        )
        + f'<circle cx="960" cy="620" r="620" fill="{g}"/>'
    )


def heap(x, y, w, h, seed, low, high):
    """Coins to a height that nobody has counted yet."""
    r = random.Random(seed)
    top = lambda u: h * (1 - abs(u) ** 1.5) * (0.86 + 0.14 * math.cos(u * 7 + seed))
    mound = cut([(x - w, y + 12, 1)] + [(x + w * u, y - top(u)) for u in (-0.8, -0.5, -0.2, 0.1, 0.4, 0.7)] + [(x + w, y + 12, 1)])
    a_ = b_ = c_ = ""
    for _ in range(int(w * h / 300)):
        u = r.uniform(-0.94, 0.94)
        v = top(u) * r.random() ** 0.6
        q = r.uniform(10, 15)
        k = r.random()
        if k < 0.5:
            a_ += coin(x + w * u, y - v, q)
        elif k < 0.72:
            b_ += coin(x + w * u, y - v, q)
            c_ += cut([(x + w * u - 3, y - v, 1), (x + w * u, y - v - 1.8, 1), (x + w * u + 3, y - v, 1), (x + w * u, y - v + 1.8, 1)])
    return P(mound, low) + P(a_, mix(low, high, 0.42)) + P(b_, high) + P(c_, low)


def floor(y, seed, low, high):
    """What has rolled off them."""
    r = random.Random(seed)
    d = "".join(coin(r.uniform(16, W - 16), y + 10 + 240 * r.random() ** 1.4, r.uniform(10, 16)) for _ in range(150))
    return P(box(-20, y + 6, W + 20, 1100), low) + P(d, mix(low, high, 0.42))


def cash(x, y, k, r=15):
    """So many on a string, from the ceiling down."""
    return box(x - 1.4, -20, x + 1.4, y) + "".join(
        f"M{n(x-r)} {n(y+i*r*1.5)}a{r} {r} 0 1 0 {2*r} 0a{r} {r} 0 1 0 {-2*r} 0ZM{n(x-r*.3)} {n(y+i*r*1.5-r*.3)}h{n(r*.6)}v{n(r*.6)}h{n(-r*.6)}Z"
        for i in range(k)
    )


def pillars(a, id, cols, *xs):
    """Each with a ring on which he has tied something, so that he finds it again."""
    d = "".join(I.post(x, w) + box(x - w * 0.9, 250, x + w * 0.9, 274) + box(x - w * 0.9, 560, x + w * 0.9, 584) for x, w in xs)
    return I.under(d, a, 0.2) + P(d, a.lin(id, [(0, cols[0]), (1, cols[1])], 80, 900))


def scales(x, y, s, tip):
    return (
        limb([(x, -20, 2), (x, y, 2)])
        + limb([(x - 130 * s, y + tip, 4), (x, y, 7), (x + 130 * s, y - tip, 4)])
        + "".join(
            limb([(x + q * 130 * s, y - q * tip, 1.6), (x + q * 130 * s - 52 * s, y - q * tip + 120 * s, 1.6)])
            + limb([(x + q * 130 * s, y - q * tip, 1.6), (x + q * 130 * s + 52 * s, y - q * tip + 120 * s, 1.6)])
            + cut(
                [
                    (x + q * 130 * s - 62 * s, y - q * tip + 118 * s, 1),
                    (x + q * 130 * s, y - q * tip + 126 * s),
                    (x + q * 130 * s + 62 * s, y - q * tip + 118 * s, 1),
                    (x + q * 130 * s, y - q * tip + 154 * s),
                ]
            )
            for q in (-1, 1)
        )
    )


def vault():
    k = Kit("vault")
    T = VAULT
    layers(
        k,
        lambda a: arches(a, T),
        lambda a: tiled(
            "heaps-far",
            floor(800, 3, "#A585A0", "#F2DCC0"),
            *[heap(x, 800, w, h, s, "#A585A0", "#F2DCC0") for x, w, h, s in ((180, 260, 120, 1), (640, 210, 90, 2), (1240, 240, 130, 3), (1700, 260, 96, 4))],
        )
        + haze(a, T, "haze1", 640, 900, T["haze"], 0.5),
        lambda a: tiled("scales", P(scales(520, 250, 1, 24) + scales(1420, 200, 0.8, -16), "#5E4478"))
        + tiled(
            "heaps",
            floor(850, 5, "#8A6A90", "#EED0B0"),
            *[heap(x, 850, w, h, s, "#8A6A90", "#EED0B0") for x, w, h, s in ((20, 250, 150, 5), (930, 330, 120, 6), (1560, 260, 170, 7))],
        )
        + haze(a, T, "haze2", 660, 920, T["haze"], 0.4),
        lambda a: tiled("pillars", pillars(a, "pillar", T["mid"], (330, 34), (1250, 34))) + haze(a, T, "haze3", 660, 920, T["haze"], 0.35),
        None,
        lambda a: near_(
            a,
            dict(T, near="#1E1230", near3="#33203F"),
            box(-80, -30, W + 80, 14)
            + "".join(cash(x, y, c, 17) for x, y, c in ((60, 20, 9), (118, 20, 6), (176, 20, 10), (1560, 20, 5), (1640, 20, 8), (1700, 20, 4), (1850, 20, 7))),
            [(0, 1, 0, 0.5)],
        ),
    )
    k.save()


if __name__ == "__main__":
    vault()
