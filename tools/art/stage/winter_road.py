"""Views of the snow road between ten at night and four in the morning, a folder of art for each: python3 winter_road.py draws them all."""
import sys
from winter import *
from snow import arena as bell_court, far_bell


def hills(a, T, lift=0, turn=False, o=0.6):
    f = flip if turn else list
    caps = lambda *s: "".join(snowcap(W - x if turn else x, y + lift, w, h, i) for i, (x, y, w, h) in enumerate(s))
    return far_mountains(
        a,
        T,
        wide(f(SN_BACK), lift),
        wide(f(SN_FRONT), lift),
        caps((262, 301, 150, 150), (1534, 239, 180, 190), (628, 449, 90, 76)),
        caps((600, 507, 110, 70), (1752, 501, 120, 86)),
        (240 + lift, 500 + lift),
    ) + haze(a, T, "haze1", 520 + lift, 720 + lift, T["haze"], o)


# ---- 16: a fire at every bend of a white road ------------------------------------------------------------------------
FIRES = winter("fires", "#251A4C", "#5A4A8C", "#C9A9C6", (1500, 250, 62), mist_sheets, window="#FFC768")


def bends(a, T):
    """The road comes out of a pass and goes from fire to fire."""
    road = [
        (1236, 500, 2),
        (1190, 520, 4),
        (1300, 548, 7),
        (1140, 584, 10),
        (880, 610, 14),
        (800, 652, 19),
        (1100, 690, 25),
        (1420, 742, 32),
        (1250, 830, 50),
        (700, 940, 70),
    ]
    at_ = [
        (1190, 516, 0.3, ()),
        (1330, 548, 0.5, ((-46, 0),)),
        (985, 590, 0.72, ((-50, 0), (46, 1))),
        (742, 650, 1, ((50, 0), (92, 1))),
        (1270, 700, 1.3, ((-56, 1), (52, 0), (96, 0))),
    ]
    return tiled(
        "bends",
        snowfield(a, T, "plain", [(-80, 590), (260, 556), (620, 574), (960, 544), (1236, 498), (1500, 540), (1760, 592), (2000, 590)]),
        P(limb(road), T["water"], opacity=0.62),
        house_(a, T, 440, 572, 0.7),
    ) + "".join(hearth(a, T, f"fire{i}", x, y, s, p) for i, (x, y, s, p) in enumerate(at_))


def fires():
    k = Kit("fires")
    T = FIRES
    hang = boughs([(-30, 30, 520, 1), (1950, -10, 440, -1), (640, -30, 300, 1)], 4)
    layers(
        k,
        lambda a: sky(a, T),
        lambda a: hills(a, T, 20),
        lambda a: bends(a, T) + haze(a, T, "haze2", 660, 900, T["haze2"], 0.5),
        lambda a: firs(a, T, "firs-back", [(150, 330, 190), (1640, 240, 210), (1760, 430, 150)], T["grove"])
        + hearth(a, T, "fire", 480, 800, 1.7, ((-58, 1), (-104, 0), (56, 0)))
        + haze(a, T, "haze3", 640, 920, T["haze2"], 0.4),
        lambda a: firs(a, T, "firs-front", [(1000, 40, 300)], T["grove2"]) + haze(a, T, "haze4", 680, 940, T["haze2"], 0.35),
        lambda a: near_(a, T, *hang[:1], snow=hang[1]),
        late=lambda a: sky(a, later(T)),
    )
    k.save()


# ---- 17: a hill of graves, with a lamp on each ------------------------------------------------------------------------
WATCH = winter("graves", "#0C2437", "#2C6272", "#A5C9C2", (780, 300, 92), night_sheets, stars=[(700, 150, 5), (420, 220, 4), (1130, 120, 6), (1560, 180, 5)])

STONES = (15, 48), (12, 60), (18, 34)


def stone(x, y, s, k=0):
    """Three kinds of gravestones: round, pointed, and one that has sunk."""
    w, h = STONES[k]
    q = lambda u, v, *c: (x + u * s, y + v * s) + c
    return cut(
        [
            q(-w, 5, 1),
            q(-w, -h * 0.72),
            q(-w * 0.6, -h, 1) if k else q(0, -h),
            q(w * 0.6, -h, 1) if k == 2 else q(w * 0.72, -h * 0.92),
            q(w, -h * 0.7),
            q(w, 5, 1),
        ]
    )


def cap(x, y, s, k=0):
    w, h = STONES[k]
    return cut(
        [
            (x - w * s, y - h * 0.74 * s, 1),
            (x - w * 0.6 * s, y - (h + 4) * s),
            (x + w * 0.7 * s, y - (h + 2) * s),
            (x + w * s, y - h * 0.7 * s, 1),
            (x + w * 0.2 * s, y - h * 0.82 * s),
        ]
    )


def rows(a, T, spec, seed):
    """Rows of graves with uneven gaps, most with a light. Each kind is drawn once. spec = [(x0, x1, y, size)]"""
    r = random.Random(seed)
    out = []
    for k in range(3):
        a._add(f"stone{k}", f'<g id="stone{k}">{P(stone(0, 0, 1, k), mix(T["house"], T["mid"][0], .3))}{P(cap(0, 0, 1, k), T["water"], opacity=.8)}</g>')
    a._add(
        "light",
        f'<g id="light"><circle cy="-9" r="52" fill="{a.rad("light-g", [(0, "#FFD08A", .8), (.35, "#FFC069", .26), (1, "#FFC069", 0)], 0, -9, 52)}"/>{P(cut([(-5, 3, 1), (-4, -8), (0, -15, 1), (4, -8), (5, 3, 1)]), "#FFE2A6")}</g>',
    )
    for x0, x1, y, s in spec:
        x = 0
        st = li = ""
        while x * s < x1 - x0:
            st += f'<use href="#stone{r.randrange(3)}" x="{n(x, 0)}"/>'
            if r.random() < 0.8:
                li += f'<use href="#light" x="{n(x+24, 0)}"/>'
            x += r.choice((46, 56, 60, 104))
        out.append(f'<g transform="translate({n(x0)} {n(y)}) scale({n(s, 2)})">{st}{li}</g>')
    return "".join(out)


def graves():
    k = Kit("graves")
    T = WATCH
    steps_ = [(1150 - 190 - 92 * i, 1150 + 160 + 84 * i, 476 + 48 * i, 0.4 + 0.085 * i) for i in range(7)]

    def hill(a):
        out = "".join(
            snowfield(
                a,
                T,
                f"row{i}",
                [(x0 - 260 - 40 * i, y + 190), (x0 - 50, y + 14), ((x0 + x1) / 2, y - 4), (x1 + 50, y + 14), (x1 + 260 + 40 * i, y + 190)],
                o=0.6,
            )
            + rows(a, T, [(x0, x1, y + 16, s)], i)
            for i, (x0, x1, y, s) in enumerate(steps_)
        )
        return tiled("hill", house_(a, T, 1130, 482, 0.8), out)

    hang = boughs([(1960, 20, 560, -1), (-40, -20, 380, 1)], 9)
    layers(
        k,
        lambda a: sky(a, T),
        lambda a: hills(a, T, 30, True),
        lambda a: hill(a) + haze(a, T, "haze2", 640, 900, T["haze2"], 0.55),
        lambda a: tiled(
            "back",
            P(bare(300, 1000, 760, 3, 0.06), T["grove"][0]),
            snowfield(a, T, "rise-back", [(-80, 830), (300, 800), (620, 842), (1240, 860), (1640, 826), (2000, 830)], T["grove"][0], 0.5),
            rows(a, T, [(180, 560, 826, 1.5), (1480, 1800, 850, 1.5)], 21),
        )
        + haze(a, T, "haze3", 660, 940, T["haze2"], 0.45),
        lambda a: tiled(
            "front",
            P(bare(1700, 1100, 1120, 8, -0.08), a.lin("tree", [(0, T["grove2"][0]), (1, T["grove2"][1])], 200, 900)),
            P(stone(820, 1000, 4.2, 1), T["grove2"][1]),
            P(cap(820, 1000, 4.2, 1), T["water"], opacity=0.4),
        )
        + haze(a, T, "haze4", 700, 960, T["haze2"], 0.35),
        lambda a: near_(a, T, *hang[:1], snow=hang[1]),
        late=lambda a: sky(a, later(T)),
    )
    k.save()


# ---- 18: the year began twice, and its lantern came apart ------------------------------------------------------------
HALVES = winter("halves", "#34163F", "#7E3F70", "#E0A3A8", (890, 214, 44), snow_sheets, window="#FFCB6E", stars=[(700, 110, 5), (1060, 150, 4), (1300, 100, 6)])


def half(a, T, x, y, r, side, tilt):
    """One half of a round paper lantern, as high as a house; its light shows at the cut."""
    arc = lambda q, s=1: f"M0 {n(-r)}A{n(abs(q))} {n(r)} 0 0 {1 if q > 0 else 0} 0 {n(r)}"
    body = arc(r * side) + "Z"
    ribs = "".join(
        arc(r * side * t) + f"L{n(-side*2.4)} {n(r)}A{n(abs(r*t-2.4))} {n(r)} 0 0 {0 if side > 0 else 1} {n(-side*2.4)} {n(-r)}Z" for t in (0.36, 0.7)
    )
    g = a.lin(f"half{side}", [(0, "#FFE6B0"), (0.5, "#FFC46C"), (1, "#E4805A")], 0, 0, 0, side * r)
    ends = box(*sorted((0, side * r * 0.42))[:1], -r - 14, sorted((0, side * r * 0.42))[1], -r + 6) + box(
        sorted((0, side * r * 0.42))[0], r - 6, sorted((0, side * r * 0.42))[1], r + 14
    )
    torn = cut([(0, -r, 1)] + [(side * -7 * (i % 2), -r + 2 * r * (i + 0.5) / 11, 1) for i in range(11)] + [(0, r, 1), (side * 16, r, 1), (side * 16, -r, 1)])
    return (
        shine(a, f"glow{side}", x, y, r * 2.5, 0.62, "#FFB45E")
        + f'<g transform="translate({n(x)} {n(y)}) rotate({tilt})">'
        + P(box(side * r * 0.2 - 1.2, -900, side * r * 0.2 + 1.2, -r), T["house"])
        + P(body, g)
        + P(ribs, "#B9583F", opacity=0.45)
        + P(torn, "#FFF3CC")
        + P(ends, T["house"])
        + "</g>"
    )


def town(a, T, id, spec, col, seed):
    """A street of narrow houses with snow on their eaves. spec = [(x, foot, width, floors)]"""
    r = random.Random(seed)
    out = []
    for i, (x, y, w, f) in enumerate(spec):
        h = w * 0.62
        top = y - h * f
        wins = eaves = ""
        for j in range(f):
            z = y - h * j
            wins += "".join(
                box(x + w * (u - 0.5), z - h * 0.66, x + w * (u - 0.5) + w * 0.15, z - h * 0.2) for u in (0.12, 0.32, 0.54, 0.74) if r.random() < 0.66
            )
            if j:
                eaves += cut(swept(w * 0.62, z + h * 0.06, h * 0.3, 0.74, x, eave=w * 0.05))
        last = cut(swept(w * 0.7, top + h * 0.06, h * 0.76, 0.4, x, eave=w * 0.07))
        caps = "".join(
            snow_d(l, t * w / 90, seed + j) for j, (l, t) in enumerate(zip(roof_line(w * 0.7, top + h * 0.06, h * 0.76, 0.4, x, w * 0.07), (5, 8, 6)))
        ) + "".join(snow_d([(x - w * 0.6, y - h * j + h * 0.02), (x + w * 0.6, y - h * j + h * 0.02)], w * 0.05, j) for j in range(1, f))
        out += [
            P(box(x - w * 0.5, top, x + w * 0.5, y + 400), col),
            P(wins, T["window"], opacity=0.9),
            P(eaves + last, mix(col, T["house"], 0.5)),
            P(caps, T["water"], opacity=0.85),
        ]
    return tiled(id, *out)


def garland(a, T, id, line, s, col):
    """Paper lamps on a sagging rope. line = [(x, y)] of its posts"""
    rope = lamps_ = ""
    glow = []
    for (x0, y0), (x1, y1) in zip(line, line[1:]):
        sag = abs(x1 - x0) * 0.13
        f = lambda t: (x0 + (x1 - x0) * t, y0 + (y1 - y0) * t + sag * 4 * t * (1 - t))
        rope += limb([(*f(t / 6), 1.3 * s) for t in range(7)])
        for t in (0.16, 0.33, 0.5, 0.68, 0.85):
            x, y = f(t)
            lamps_ += lamp_d(x, y, 0.8 * s)
            glow.append((x, y + 14 * s))
    g = a.rad(id + "g", [(0, "#FFC978", 0.55), (1, "#FFC978", 0)], 0, 0, 50)
    return P(rope, col) + "".join(f'<circle r="50" fill="{g}" transform="translate({n(x)} {n(y)}) scale({n(s, 2)})"/>' for x, y in glow) + P(lamps_, "#F4B070")


def halves():
    k = Kit("halves")
    T = HALVES
    C = T["mid"][0]
    street = lambda a: town(
        a,
        T,
        "far-houses",
        [
            (90, 690, 130, 2),
            (230, 690, 100, 1),
            (560, 690, 110, 2),
            (820, 690, 90, 1),
            (960, 690, 130, 1),
            (1420, 690, 110, 2),
            (1560, 690, 130, 1),
            (1790, 690, 120, 3),
        ],
        mix(C, T["haze"], 0.3),
        4,
    )
    lamp_ = lambda a: half(a, T, 640, 300, 128, -1, -13) + half(a, T, 1130, 390, 128, 1, 15)
    layers(
        k,
        lambda a: sky(a, T),
        lambda a: hills(a, T, 10) + street(a) + haze(a, T, "haze1b", 560, 760, T["haze"], 0.4),
        lambda a: tiled("lantern", lamp_(a))
        + town(a, T, "houses", [(330, 830, 200, 2), (780, 830, 170, 1), (1000, 830, 150, 1), (1330, 830, 190, 1), (1700, 830, 210, 2)], C, 8)
        + haze(a, T, "haze2", 620, 900, T["haze2"], 0.6),
        lambda a: tiled(
            "posts",
            P(limb([(500, 1100, 9), (500, 350, 6)]) + limb([(1300, 1100, 9), (1302, 400, 6)]), T["grove"][0]),
            garland(a, T, "gar", [(500, 360), (1301, 410), (2420, 360)], 1.5, T["grove"][0]),
        )
        + haze(a, T, "haze3", 640, 920, T["haze2"], 0.4),
        lambda a: town(a, T, "corner", [(110, 1100, 330, 2)], T["grove2"][0], 3) + haze(a, T, "haze4", 680, 940, T["haze2"], 0.35),
        lambda a: near_(
            a,
            T,
            "".join(
                limb([(x0 + (x1 - x0) * t / 8, -14 + 420 * t / 8 * (1 - t / 8) * 0.7, 2) for t in range(9)])
                + "".join(
                    cut(
                        [
                            (x0 + (x1 - x0) * t - 24, -14 + 294 * t * (1 - t) - 2, 1),
                            (x0 + (x1 - x0) * t + 24, -14 + 294 * t * (1 - t) - 2, 1),
                            (x0 + (x1 - x0) * t - 8, 50 + 294 * t * (1 - t), 1),
                        ]
                    )
                    for t in (0.12, 0.26, 0.4, 0.54, 0.68, 0.82)
                )
                for x0, x1 in ((-80, 560), (1340, 1940))
            ),
        ),
    )
    k.sheet(
        "arena",
        lambda a: town(a, T, "end", [(110, 800, 250, 2), (430, 800, 150, 1), (1500, 800, 170, 1), (1790, 800, 250, 2)], C, 12)
        + tiled("lantern", half(a, T, 690, 330, 176, -1, -10) + half(a, T, 1240, 420, 176, 1, 12))
        + haze(a, T, "haze2", 560, 880, T["haze2"], 0.7),
        0.15,
    )
    k.save()


# ---- 20: a road like a ribbon: down, and up again ---------------------------------------------------------------------
RIBBON = winter(
    "ribbon",
    "#10205E",
    "#2F62AE",
    "#B4DCEA",
    (1010, 250, 84),
    rain_sheets,
    stars=[(430, 160, 6), (620, 230, 4), (1330, 130, 5), (1600, 200, 6), (1730, 110, 4)],
)


def ribbon(a, T, id, line, w, col):
    """The road lies along the back of a hill, with a post at every bend. line = [(x, y)], w = half its width"""
    posts = ""
    for (x0, y0), (x1, y1) in zip(line, line[1:]):
        for t in (0, 0.34, 0.67):
            x, y = x0 + (x1 - x0) * t, y0 + (y1 - y0) * t
            posts += limb([(x, y + w * 0.4, w * 0.13), (x, y - w * 1.5, w * 0.1)])
    return P(limb([(x, y + w * 1.2, w) for x, y in line]), T["water"], opacity=0.9) + P(limb([(x, y + w * 2.3, w * 0.24) for x, y in line]), col, opacity=0.5)


def downhill():
    k = Kit("ribbon")
    T = RIBBON
    hang = boughs([(-30, -20, 460, 1), (1500, -40, 380, 1)], 14)
    wave = lambda x0, y, h, m=24: [(x, y - h * math.cos((x - x0) / 960 * math.pi)) for x in range(-160, 2081, m * 5)]

    def hill(a, id, x0, y, h, w, col):
        l = wave(x0, y, h)
        return snowfield(a, T, id, l, col, 0.5) + ribbon(a, T, id, l, w, mix(col, T["water"], 0.3))

    ball = lambda a, x, y, r: P(disc(x, y, r), mix(T["mid"][0], T["water"], 0.5)) + P(
        cut([(x - r * 0.2, y - r * 0.98), (x + r * 0.7, y - r * 0.7), (x + r * 0.98, y + r * 0.2), (x + r * 0.5, y + r * 0.1), (x + r * 0.2, y - r * 0.5)]),
        T["water"],
    )
    layers(
        k,
        lambda a: sky(a, T),
        lambda a: hills(a, T, 60, True),
        lambda a: hill(a, "far-road", 1380, 590, 150, 10, T["mid"][0])
        + house_(a, T, 1404, 444, 0.7)
        + ball(a, 1290, 432, 24)
        + haze(a, T, "haze2", 600, 900, T["haze2"], 0.5),
        lambda a: hill(a, "road", 330, 760, 150, 17, T["grove"][0])
        + firs(a, T, "firs", [(120, 380, 170), (1790, 440, 150)], T["grove"])
        + haze(a, T, "haze3", 640, 940, T["haze2"], 0.45),
        lambda a: firs(a, T, "firs-front", [(1180, 20, 300), (1330, 330, 200)], T["grove2"]) + haze(a, T, "haze4", 680, 940, T["haze2"], 0.35),
        lambda a: near_(a, T, *hang[:1], snow=hang[1]),
        late=lambda a: sky(a, later(T)),
    )
    k.save()


# ---- 21: roots, leaves and advice --------------------------------------------------------------------------------------
HERBS = winter("herbs", "#12302B", "#47795A", "#C6DDA4", (1440, 230, 70), snow_sheets, window="#FFD27A", stars=[(400, 150, 5), (620, 210, 4), (1120, 130, 5)])


def bunch(x, y, L, s, k=0):
    """Herbs and roots, hung up to dry."""
    b = y + L
    d = limb([(x, y, 1.2 * s), (x, b + 4 * s, 1.2 * s)])
    if k % 2:
        return (
            d
            + limb([(x, b, 5 * s), (x - 3 * s, b + 24 * s, 8 * s), (x + 4 * s, b + 52 * s, 4 * s), (x - 2 * s, b + 78 * s, 0.5)])
            + limb([(x, b + 26 * s, 4 * s), (x - 14 * s, b + 48 * s, 2.4 * s), (x - 12 * s, b + 66 * s, 0.5)])
            + limb([(x + 2 * s, b + 30 * s, 4 * s), (x + 17 * s, b + 44 * s, 2 * s), (x + 20 * s, b + 62 * s, 0.5)])
        )
    return d + cut(
        [
            (x - 3 * s, b, 1),
            (x - 15 * s, b + 26 * s),
            (x - 17 * s, b + 54 * s, 1),
            (x - 8 * s, b + 42 * s),
            (x - 4 * s, b + 64 * s, 1),
            (x + 3 * s, b + 44 * s),
            (x + 10 * s, b + 58 * s, 1),
            (x + 16 * s, b + 24 * s),
            (x + 3 * s, b, 1),
        ]
    )


def stall(a, T):
    """A house that grew like a mushroom, storey on storey, under the tree that grows through it."""
    floors = [(0, 0, 190, 120, 0), (18, -118, 150, 104, -3), (-12, -222, 118, 92, 4), (22, -314, 84, 74, -5)]
    out = []
    trunk = (
        limb([(150, 30, 60), (120, -160, 36), (170, -330, 30), (110, -470, 22), (140, -560, 12)])
        + limb([(160, -320, 22), (290, -420, 14), (430, -430, 6)])
        + limb([(120, -460, 16), (-20, -560, 11), (-190, -560, 5)])
        + limb([(134, -520, 10), (230, -620, 6), (330, -640, 2)])
        + limb([(130, -190, 18), (260, -240, 10), (350, -220, 4)])
    )
    hang = "".join(
        bunch(x, y, L, s, i)
        for i, (x, y, L, s) in enumerate(
            (
                (-170, -560, 40, 1.2),
                (-110, -566, 80, 1.3),
                (-50, -552, 30, 1.1),
                (290, -424, 36, 1.3),
                (345, -432, 70, 1.4),
                (405, -432, 26, 1.1),
                (300, -238, 24, 1.1),
                (345, -226, 44, 1),
            )
        )
    )
    for i, (x, y, w, h, r) in enumerate(floors):
        caps = "".join(snow_d(l, t, i + j) for j, (l, t) in enumerate(zip(roof_line(w * 0.68, -h + 8, h * 0.52, 0.46, 0, 12), (9, 13, 10))))
        wins = "".join(box(u * w - 13, -h * 0.66, u * w + 13, -h * 0.24) for u in ((-0.26, 0.24), (-0.2,), (0.16,), (0,))[i])
        out.append(
            f'<g transform="translate({x} {y}) rotate({r})">'
            + P(box(-w / 2, -h, w / 2, 30), mix(T["house"], T["mid"][0], 0.3))
            + P(wins, T["window"] if i < 2 else "#D7EE9A")
            + P(cut(swept(w * 0.68, -h + 8, h * 0.52, 0.46, eave=12)), T["house"])
            + P(caps, T["water"], opacity=0.85)
            + "</g>"
        )
    smoke = limb([(46, -440, 7), (20, -500, 16), (70, -560, 22), (20, -640, 26), (-60, -690, 20), (-150, -700, 2)])
    return G(
        "stall",
        P(smoke, "#D7EE9A", opacity=0.34),
        P(trunk, "#1B1636", opacity=0.2, filter=a.blur("soft7", 7, -900, -1000, 1800, 1100), transform="translate(-9 7)"),
        P(trunk, T["mid"][0]),
        *out,
        P(hang, mix(T["mid"][0], T["house"], 0.5)),
        shine(a, "waiting", 40, -50, 250, 0.5),
        transform="translate(960 800)",
    )


def rack(x, y, w, h, s, seed):
    """A frame under a narrow roof, full of what dries."""
    r = random.Random(seed)
    d = (
        limb([(x, y, 6 * s), (x + 8 * s, y - h, 5 * s)])
        + limb([(x + w, y, 6 * s), (x + w - 8 * s, y - h, 5 * s)])
        + box(x - 26 * s, y - h - 6 * s, x + w + 26 * s, y - h + 5 * s)
        + box(x, y - h * 0.52, x + w, y - h * 0.52 + 5 * s)
    )
    q = x + 30 * s
    while q < x + w - 20 * s:
        d += bunch(q, y - h, r.uniform(6, 26) * s, s * r.uniform(0.9, 1.3), r.randrange(2))
        q += r.choice((34, 40, 62)) * s
    return d


def cellar(a, T):
    """Below the stall: shelves, a kettle as large as a hut, and the roots of what grows above."""
    r = random.Random(5)
    g = a.lin("earth", [(0, "#10291F"), (0.34, "#2C5A41"), (0.68, "#7FA66F"), (1, "#7FA66F")])
    stones_ = jars = glow = lids = ""
    c = "#1E4432"
    for j in range(8):
        x = r.uniform(-60, 0)
        while x < W:
            w = r.choice((110, 150, 190))
            stones_ += limb([(x, 92 + j * 94, 1.6), (x + w, 92 + j * 94 + r.uniform(-4, 4), 1.6)]) + limb(
                [(x, 92 + j * 94, 1.4), (x + r.uniform(-5, 5), 186 + j * 94, 1.4)]
            )
            x += w
    shelf = ""
    for x0, x1, ys in ((60, 560, (330, 470, 610)), (1330, 1860, (300, 440, 580))):
        shelf += box(x0 - 12, 230, x0, 1100) + box(x1, 230, x1 + 12, 1100)
        for y in ys:
            shelf += box(x0 - 26, y, x1 + 26, y + 11)
            x = x0 + 26
            while x < x1 - 20:
                w, h = r.choice(((30, 52), (44, 44), (26, 74), (52, 66)))
                d = cut(
                    [
                        (x - w * 0.4, y, 1),
                        (x - w * 0.5, y - h * 0.5),
                        (x - w * 0.3, y - h * 0.86, 1),
                        (x + w * 0.3, y - h * 0.86, 1),
                        (x + w * 0.5, y - h * 0.5),
                        (x + w * 0.4, y, 1),
                    ]
                )
                if r.random() < 0.3:
                    glow += d
                else:
                    jars += d
                lids += box(x - w * 0.36, y - h, x + w * 0.36, y - h * 0.84)
                x += w + r.choice((8, 14, 40))
    x, y = 930, 760
    pot = cut(
        [
            (x - 172, y - 210, 1),
            (x + 172, y - 210, 1),
            (x + 160, y - 186),
            (x + 196, y - 90),
            (x + 120, y + 10),
            (x, y + 34),
            (x - 120, y + 10),
            (x - 196, y - 90),
            (x - 160, y - 186),
        ]
    )
    soup = cut([(x - 158, y - 208), (x, y - 232), (x + 158, y - 208), (x, y - 192)])
    hang_ = limb([(x - 170, y - 200, 4), (x, y - 420, 6), (x + 170, y - 200, 4)]) + box(x - 4, -20, x + 4, y - 414)
    vapour = limb([(x + 10, y - 220, 20), (x - 50, y - 300, 34), (x + 40, y - 400, 40), (x - 60, y - 520, 34), (x + 30, y - 640, 3)])
    roots_ = ""
    for q, L, w in ((240, 250, 22), (690, 190, 14), (1180, 300, 26), (1290, 170, 12), (1700, 190, 18)):
        roots_ += limb([(q, -30, w), (q + 14, L * 0.4, w * 0.6), (q - 18, L * 0.74, w * 0.34), (q + 10, L, 0.6)]) + "".join(
            limb([(q + 6, L * u, w * 0.34), (q + f * 44, L * (u + 0.16), w * 0.2), (q + f * 60, L * (u + 0.36), 0.5)]) for f, u in ((1, 0.26), (-1, 0.4))
        )
    herbs_ = "".join(bunch(q, 70, L, s, i) for i, (q, L, s) in enumerate(((420, 30, 1.5), (500, 70, 1.3), (1440, 50, 1.5), (1530, 16, 1.3), (1600, 80, 1.4))))
    return (
        f'<rect width="{W}" height="{H}" fill="{g}"/>'
        + P(stones_, "#0E2A1E", opacity=0.24)
        + tiled("cellar", P(shelf, c), P(jars, mix(c, "#7FA66F", 0.3)), P(glow, "#CFE98C", opacity=0.85), P(lids, "#17382A"))
        + shine(a, "brew", x, y - 220, 430, 0.6, "#CBEF8A")
        + P(vapour, "#DDF5A8", opacity=0.3)
        + P(hang_, c)
        + shine(a, "coals", x, y + 60, 260, 0.6)
        + lit(pot, "#183A2B", "#A9D27A", -4, 2)
        + P(soup, "#DDF5A0")
        + tiled("roots", P(box(-80, -20, W + 80, 58) + roots_ + herbs_, "#10291F"))
        + haze(a, T, "haze2", 600, 900, "#7FA66F", 0.6)
    )


def herbs():
    k = Kit("herbs")
    T = HERBS
    G1 = T["grove"]
    layers(
        k,
        lambda a: sky(a, T),
        lambda a: hills(a, T, 30, True),
        lambda a: tiled("yard", snowfield(a, T, "yard-hill", [(-80, 760), (400, 730), (960, 700), (1500, 740), (2000, 760)]), stall(a, T))
        + haze(a, T, "haze2", 640, 900, T["haze2"], 0.55),
        lambda a: tiled(
            "racks",
            P(rack(90, 1000, 420, 470, 1.5, 3) + rack(1420, 1000, 330, 430, 1.4, 6), a.lin("rack", [(0, G1[0]), (1, G1[1])], 480, 900)),
            P(snow_d([(52, 522), (550, 522)], 13, 4) + snow_d([(1384, 562), (1786, 562)], 13, 6), T["water"], opacity=0.6),
        )
        + haze(a, T, "haze3", 660, 940, T["haze2"], 0.45),
        lambda a: tiled(
            "old-root",
            P(
                limb([(1180, 1120, 90), (1230, 900, 40), (1190, 740, 26), (1260, 590, 16), (1350, 560, 9), (1390, 610, 3)])
                + limb([(1210, 800, 22), (1120, 690, 14), (1130, 590, 8), (1070, 560, 2)]),
                a.lin("root-g", [(0, T["grove2"][0]), (1, T["grove2"][1])], 500, 900),
            ),
        )
        + haze(a, T, "haze4", 700, 960, T["haze2"], 0.35),
        lambda a: near_(
            a,
            T,
            box(-80, -30, 660, 12)
            + box(1320, -30, 2000, 10)
            + "".join(
                bunch(x, 0, L, s, i)
                for i, (x, L, s) in enumerate(
                    (
                        (60, 30, 2.2),
                        (150, 90, 2.6),
                        (250, 20, 2),
                        (360, 60, 2.3),
                        (560, 16, 1.8),
                        (1420, 20, 2),
                        (1560, 70, 2.4),
                        (1680, 24, 2.1),
                        (1800, 100, 2.7),
                    )
                )
            ),
        ),
    )
    k.sheet("arena", lambda a: cellar(a, T), 0.15)
    k.save()


# ---- 22: the lake has a ceiling ------------------------------------------------------------------------------------------
LAKE = winter("lake", "#0B2450", "#2C7CA8", "#BDEBEA", (1300, 170, 60), mist_sheets, stars=[(420, 120, 5), (700, 70, 4), (980, 130, 5), (1640, 90, 6)])
ICE = 410


def ceiling(a, T, id, y, th, seed, top, low, o=1):
    """Ice across the whole sheet, seen from the side: snow above, and what hangs from it below."""
    r = random.Random(seed)
    d = ""
    x = -40
    while x < W + 40:
        for _ in range(r.choice((1, 2, 3, 4))):
            L, b = r.choice((20, 34, 60, 96, 150)) * th / 30, r.uniform(7, 15) * th / 30
            d += cut(
                [(x - b, y + th * 0.6, 1), (x + b, y + th * 0.6, 1), (x + b * 0.4, y + th + L * 0.5), (x, y + th + L, 1), (x - b * 0.5, y + th + L * 0.45)],
                d=0,
            )
            x += b * 2
        x += r.choice((30, 70, 140, 230))
    lower = cut(
        [(-80, y, 1), (W + 80, y, 1), (W + 80, y + th, 1)] + [(W - i * 160, y + th * (1 + 0.3 * (i % 3 - 1))) for i in range(0, 13)] + [(-80, y + th, 1)]
    )
    return (
        tiled(id, P(d, a.lin(id + "-i", [(0, top), (1, low)], y + th, y + th * 6), opacity=o))
        + P(lower, top)
        + P(
            cut([(-80, y - 3, 1)] + [(i * 120, y - 5 - 7 * (i % 2)) for i in range(17)] + [(W + 80, y - 3, 1), (W + 80, y + 7, 1), (-80, y + 7, 1)]), T["water"]
        )
    )


def lake():
    k = Kit("lake")
    T = LAKE
    room = [(0, "#7AD3E2"), (0.3, "#4AA3C6"), (0.7, "#2B72A4"), (1, "#2B72A4")]

    def far_(a):
        hills_ = [(160, 350), (360, 330), (560, 366), (800, 384), (1040, 372), (1260, 340), (1480, 322), (1700, 356)]
        # It goes on over both edges as it begins, so that the sheet repeats without a step.
        line = [(x - W, y) for x, y in hills_[-3:]] + hills_ + [(x + W, y) for x, y in hills_[:3]]
        shore = cut([(line[0][0], ICE + 20, 1), *line, (line[-1][0], ICE + 20, 1)])
        x = T["moon"][0]
        rays = "".join(
            poly((x + q, ICE + 20), (x + q + w, ICE + 20), (x + q * 2.4 + w * 2.2 - 120, 1000), (x + q * 2.4 - 120, 1000))
            for q, w in ((-150, 60), (-50, 110), (100, 44))
        )
        return (
            P(shore, a.lin("shore", [(0, T["far"][0]), (1, T["far"][1])], 320, 420))
            + "".join(
                firs(a, dict(T), f"far-firs{i}", [(x, t, w)], T["far2"], 0.4, 400)
                for i, (x, t, w) in enumerate(((250, 270, 40), (300, 300, 32), (1420, 262, 42), (1560, 286, 36)))
            )
            + P(box(-80, ICE, W + 80, H + 20), a.lin("room", room, ICE, 1000))
            + P(rays, a.lin("rays", [(0, "#E4FFFA", 0.5), (1, "#E4FFFA", 0)], ICE, 960))
            + ceiling(a, T, "far-ice", ICE, 24, 5, "#A9E4EA", "#62B6D0", 0.8)
        )

    def kitchen(a):
        hull = lambda x, s, keel: cut(
            [
                (x - 150 * s, ICE - 26 * s, 1),
                (x + 150 * s, ICE - 30 * s, 1),
                (x + 112 * s, ICE + keel - 12),
                (x + 96 * s, ICE + keel, 1),
                (x - 88 * s, ICE + keel, 1),
                (x - 108 * s, ICE + keel - 14),
            ]
        ) + limb([(x + 10 * s, ICE - 20 * s, 6 * s), (x + 4 * s, ICE - 190 * s, 3 * s)])
        x, y = 800, 716
        pipe = box(x + 32, ICE - 74, x + 48, y - 60) + box(x + 26, ICE - 80, x + 54, ICE - 72)
        rock = cut([(x - 210, 1100, 1), (x - 170, y + 60), (x - 120, y + 8, 1), (x + 130, y + 4, 1), (x + 170, y + 50), (x + 220, 1100, 1)])
        smoke = limb([(x + 40, ICE - 84, 5), (x + 22, ICE - 130, 10), (x + 52, ICE - 180, 13), (x + 20, ICE - 250, 2)])
        return (
            tiled(
                "kitchen",
                P(smoke, T["water"], opacity=0.4),
                P(hull(1480, 1, 104) + hull(150, 0.6, 20), T["house"]),
                P(pipe, T["house"]),
                P(rock, a.lin("rock", [(0, "#1F4F7C"), (1, "#3A86B0")], 700, 1000)),
                shine(a, "stove", x + 20, y - 30, 330, 0.7),
                house_(a, T, x, y, 1.5),
            )
            + ceiling(a, T, "ice", ICE + 6, 32, 8, "#BFEFEF", "#7CCBDC")
            + haze(a, T, "haze2", 720, 960, "#4A9AC0", 0.5)
        )

    pillar_ = lambda x, w: cut(
        [
            (x - w * 1.7, ICE + 30, 1),
            (x + w * 1.6, ICE + 30, 1),
            (x + w * 0.7, ICE + 90),
            (x + w * 0.42, 640),
            (x + w * 0.6, 860),
            (x + w * 1.3, 1100, 1),
            (x - w * 1.2, 1100, 1),
            (x - w * 0.5, 850),
            (x - w * 0.5, 620),
            (x - w * 0.8, ICE + 80),
        ]
    )

    def columns_(a, id, spec, c, lit_o):
        d = "".join(pillar_(x, w) for x, w in spec)
        l = "".join(
            cut(
                [
                    (x + w * 0.3, ICE + 30, 1),
                    (x + w * 1.2, ICE + 30, 1),
                    (x + w * 0.6, ICE + 100),
                    (x + w * 0.36, 640),
                    (x + w * 0.5, 860),
                    (x + w, 1090, 1),
                    (x + w * 0.3, 1090, 1),
                    (x + w * 0.1, 640),
                ]
            )
            for x, w in spec
        )
        return tiled(
            id,
            P(d, "#0E2C50", opacity=0.16, filter=a.blur("soft12", 12), transform="translate(-12 9)"),
            P(d, a.lin(id + "-g", [(0, c[0]), (1, c[1])], ICE, 960), opacity=0.55),
            P(l, "#DFFBF8", opacity=lit_o),
        )

    layers(
        k,
        lambda a: sky(a, T),
        far_,
        kitchen,
        lambda a: columns_(a, "columns", [(400, 60), (1180, 44)], ["#8FD8E2", "#3F8FB8"], 0.3)
        + ceiling(a, T, "near-ice", ICE + 14, 40, 11, "#CFF5F2", "#8AD3DF")
        + haze(a, T, "haze3", 720, 980, "#3F8DB6", 0.45),
        lambda a: columns_(a, "front", [(1740, 90)], ["#5FB3CC", "#2A6E9C"], 0.2)
        + ceiling(a, T, "front-ice", ICE + 20, 44, 3, "#CFF5F2", "#7CCBDC")
        + haze(a, T, "haze4", 760, 980, "#3A86B0", 0.35),
        lambda a: near_(
            a,
            T,
            "".join(
                cut([(x - b, -30, 1), (x + b, -30, 1), (x + b * 0.4, L * 0.5), (x, L, 1), (x - b * 0.5, L * 0.45)])
                for x, b, L in (
                    (40, 30, 210),
                    (110, 20, 120),
                    (170, 26, 260),
                    (240, 14, 90),
                    (420, 18, 130),
                    (470, 12, 70),
                    (1460, 14, 90),
                    (1640, 26, 200),
                    (1700, 18, 110),
                    (1790, 32, 270),
                    (1870, 20, 150),
                )
            ),
        ),
        late=lambda a: sky(a, later(T)),
    )
    k.save()


# ---- 23: nine hundred steps, and a lamp at every hundredth -----------------------------------------------------------------
STAIR = winter("stair", "#2B2F62", "#7278B4", "#DCD8EC", (500, 250, 112), snow_sheets, stars=[(820, 130, 6), (960, 210, 4), (1140, 100, 5), (1330, 170, 4)])


def stairway(a, T):
    """The mountain is the stair. Nine flights, each smaller with its distance."""
    pts, treads, lamps_, gates, glow = [(-60, 860, 1)], "", "", [], []
    x, y = 40, 800
    for i in range(9):
        s = 1 - i * 0.062
        k = 6
        for j in range(k):
            dx, dy = 15 * s, 9.4 * s
            pts += [(x, y, 1), (x, y - dy, 1)]
            treads += box(x - 1, y - dy, x + dx + 1, y - dy + 2.6 * s)
            x += dx
            y -= dy
        L = 66 * s
        treads += box(x, y, x + L, y + 3 * s)
        lamps_ += (
            limb([(x + L * 0.5, y + 2, 2.6 * s), (x + L * 0.5, y - 34 * s, 2 * s)])
            + box(x + L * 0.5 - 9 * s, y - 52 * s, x + L * 0.5 + 9 * s, y - 34 * s)
            + cut([(x + L * 0.5 - 15 * s, y - 51 * s, 1), (x + L * 0.5, y - 64 * s, 1), (x + L * 0.5 + 15 * s, y - 51 * s, 1)])
        )
        glow.append((x + L * 0.5, y - 43 * s, s))
        x += L
    top = (x, y)
    pts += [
        (x, y, 1),
        (x + 170, y, 1),
        (x + 190, y + 60),
        (x + 176, y + 150, 1),
        (x + 230, y + 230),
        (x + 222, y + 330, 1),
        (x + 300, y + 470),
        (x + 330, 1100, 1),
        (-60, 1100, 1),
    ]
    body = cut(pts)
    crack = "".join(
        limb([(q, z, 1), (q + 26, z + 60, 5), (q + 10, z + 150, 4), (q + 40, z + 230, 0.6)])
        for q, z in ((420, 680), (690, 560), (930, 470), (1130, 380), (1240, 560))
    )
    g = a.rad("step-lamp", [(0, "#FFD08A", 0.85), (0.35, "#FFC069", 0.28), (1, "#FFC069", 0)], 0, 0, 50)
    return (
        tiled(
            "stairway",
            P(body, "#1B1636", opacity=0.2, filter=a.blur("soft12", 12), transform="translate(-12 9)"),
            P(body, a.lin("mount", [(0, mix(T["mid"][0], T["house"], 0.8)), (0.6, mix(*T["mid"], 0.4)), (1, T["haze2"])], 230, 900)),
            P(crack, mix(T["mid"][0], T["water"], 0.3), opacity=0.4),
            P(treads, T["water"], opacity=0.9),
            pagoda(top[0] + 90, top[1] - 4, 1.5, T),
            P(lamps_, T["house"]),
        )
        + "".join(f'<circle r="50" fill="{g}" transform="translate({n(u)} {n(v)}) scale({n(s*1.5, 2)})"/>' for u, v, s in glow)
        + P("".join(box(u - 5 * s, v - 6 * s, u + 5 * s, v + 7 * s) for u, v, s in glow), "#FFE9B8")
    )


def stair():
    k = Kit("stair")
    T = STAIR
    hang = boughs([(1950, 10, 480, -1)], 5)
    # From high steps one sees how far down its posts go.
    great_gate = arch_d(420, 640, 26) + "".join(limb([(f * 210, 0, 30), (f * 215, 110, 31)]) for f in (-1, 1))
    layers(
        k,
        lambda a: sky(a, T),
        lambda a: hills(a, T, 90, True),
        lambda a: stairway(a, T) + haze(a, T, "haze2", 600, 900, T["haze2"], 0.5),
        lambda a: firs(a, T, "firs", [(210, 470, 170), (1560, 330, 200), (1680, 500, 150)], T["grove"]) + haze(a, T, "haze3", 640, 940, T["haze2"], 0.4),
        lambda a: tiled(
            "gate",
            f'<g transform="translate(880 1010)">{P(great_gate, a.lin("arch", [(0, T["grove2"][0]), (1, T["grove2"][1])], -640, -60))}{P(snow_d([(-310, -700), (-168, -669), (0, -661), (168, -669), (310, -700)], 22, 4), T["water"], opacity=.6)}</g>',
        )
        + haze(a, T, "haze4", 680, 960, T["haze2"], 0.35),
        lambda a: near_(a, T, *hang[:1], snow=hang[1]),
        late=lambda a: sky(a, later(T)),
    )
    k.save()


# ---- 24: the shrine is closed, and so is the abbot -----------------------------------------------------------------------
BELL = winter(
    "closed",
    "#1C1838",
    "#66506C",
    "#EAC596",
    (1010, 400, 190),
    night_sheets,
    window="#FFD27A",
    stars=[(460, 170, 5), (640, 110, 6), (1400, 130, 4), (1620, 190, 6)],
)


def wall_(a, T, id, spec, col):
    """Halls behind a wall, all their shutters down. spec = [(x, foot, half width, height)]"""
    out = []
    for i, (x, y, w, h) in enumerate(spec):
        shut = "".join(box(x - w * 0.7 + j * w * 0.24, y - h * 0.42, x - w * 0.7 + j * w * 0.24 + w * 0.17, y) for j in range(6))
        top = y - h * 0.46
        out += [
            P(box(x - w * 0.76, top, x + w * 0.76, 1100), a.lin(f"{id}{i}", [(0, col), (1, mix(col, T["haze2"], 0.6))], top, y + 200)),
            P(shut, mix(col, T["house"], 0.45)),
            P(cut(swept(w, top + h * 0.06, h * 0.56, 0.46, x, eave=h * 0.08)), mix(T["roof"], col, 0.35)),
            P(tiles_d(w, top + h * 0.06, h * 0.56, 0.46, x, 34), mix(col, T["haze2"], 0.25)),
            P(
                "".join(snow_d(l, q * h / 200, i + j) for j, (l, q) in enumerate(zip(roof_line(w, top + h * 0.06, h * 0.56, 0.46, x, h * 0.08), (9, 14, 11)))),
                T["water"],
                opacity=0.85,
            ),
        ]
    return tiled(id, *out)


def closed():
    k = Kit("closed")
    T = BELL
    C = T["mid"][0]
    hang = boughs([(-40, -10, 460, 1), (1960, 30, 400, -1)], 22)
    layers(
        k,
        lambda a: sky(a, T),
        lambda a: hills(a, T, 110),
        lambda a: tiled(
            "ridge",
            snowfield(a, T, "ridge-hill", [(-80, 720), (400, 670), (800, 610), (1010, 598), (1240, 620), (1640, 690), (2000, 720)]),
            far_bell(1010, 604, 3.5, T),
        )
        + haze(a, T, "haze2", 640, 900, T["haze2"], 0.5),
        lambda a: wall_(a, T, "halls", [(300, 830, 330, 300), (1500, 850, 250, 230)], T["grove"][0])
        + shine(a, "lit", 168, 760, 170, 0.6)
        + P(box(150, 720, 190, 790), T["window"])
        + P(box(168.6, 720, 171, 790) + box(150, 753, 190, 756), T["house"])
        + haze(a, T, "haze3", 660, 940, T["haze2"], 0.4),
        lambda a: firs(a, T, "firs", [(840, 60, 270), (1790, 230, 220)], T["grove2"]) + haze(a, T, "haze4", 700, 960, T["haze2"], 0.35),
        lambda a: near_(a, T, *hang[:1], snow=hang[1]),
    )
    k.sheet("arena", lambda a: bell_court(a, T), 0.15)
    k.save()


# ---- 26: a hill that has not been asked -----------------------------------------------------------------------------------
TENANT = winter(
    "tenant",
    "#30203C",
    "#7A5F7C",
    "#EBCFC4",
    (470, 240, 66),
    mist_sheets,
    window="#FFD27A",
    stars=[(620, 130, 5), (900, 190, 4), (1320, 120, 6), (1600, 210, 5)],
)


def sleeper(a, T):
    """He lies on his back. The fir wood is his beard, and somebody has built on his forehead."""
    face = [
        (-80, 772),
        (120, 760),
        (260, 690),
        (400, 668),
        (520, 690, 1),
        (560, 640),
        (620, 612),
        (672, 622, 1),
        (690, 604),
        (720, 604),
        (738, 622, 1),
        (752, 598),
        (782, 594),
        (800, 610, 1),
        (812, 560),
        (842, 470),
        (880, 432),
        (920, 440),
        (946, 500),
        (990, 560, 1),
        (1030, 546),
        (1080, 500),
        (1180, 462),
        (1320, 470),
        (1440, 530),
        (1520, 640),
        (1640, 730),
        (1800, 764),
        (2000, 772),
    ]
    lid = limb([(968, 600, 1), (1004, 628, 5), (1052, 634, 6), (1100, 616, 1)]) + "".join(
        limb([(q, z, 2.4), (q - 4, z + 22, 0.6)]) for q, z in ((992, 622), (1020, 634), (1048, 638), (1076, 630))
    )
    brow = limb([(1010, 548, 3), (1060, 528, 15), (1130, 520, 16), (1176, 534, 2)])
    nose = limb([(872, 560, 2), (900, 588, 7), (934, 580, 2)])
    lips = limb([(738, 622, 3), (790, 640, 4), (840, 634, 1)])
    wood = [
        fir(x, y + 30, h, h * 0.42, i)
        for i, (x, y, h) in enumerate(
            (
                (455, 690, 90),
                (500, 700, 120),
                (545, 690, 104),
                (585, 660, 130),
                (625, 650, 96),
                (655, 660, 74),
                (415, 690, 70),
                (1460, 590, 90),
                (1500, 640, 110),
                (1545, 690, 84),
            )
        )
    ]
    c = mix(T["mid"][0], T["house"], 0.3)
    breath = mist(640, 330, [(60, 230), (90, 200), (0, 190), (40, 120), (30, 110)], 20, 12)
    return tiled(
        "giant",
        P(breath, T["water"], opacity=0.5),
        P("".join(f[0] for f in wood), c),
        P("".join(f[1] for f in wood), T["water"], opacity=0.5),
        snowfield(a, T, "face", face),
        P(lid + brow + nose + lips, mix(c, T["house"], 0.5), opacity=0.8),
        house_(a, T, 1260, 466, 1.12),
    )


def tenant():
    k = Kit("tenant")
    T = TENANT
    hang = boughs([(-30, 0, 420, 1)], 31)
    gate = (
        lambda x, y, s: limb([(x, y, 6 * s), (x, y - 92 * s, 5 * s)])
        + limb([(x + 84 * s, y, 6 * s), (x + 84 * s, y - 88 * s, 5 * s)])
        + box(x - 16 * s, y - 98 * s, x + 100 * s, y - 86 * s)
        + "".join(limb([(x + q * s, y, 3 * s), (x + q * s, y - 40 * s, 2.4 * s)]) for q in (-150, -120, -90, -60, -30, 114, 144, 174))
        + box(x - 156 * s, y - 32 * s, x, y - 26 * s)
        + box(x + 84 * s, y - 32 * s, x + 180 * s, y - 26 * s)
    )
    layers(
        k,
        lambda a: sky(a, T),
        lambda a: hills(a, T, 50, True),
        lambda a: sleeper(a, T) + haze(a, T, "haze2", 640, 900, T["haze2"], 0.5),
        lambda a: tiled(
            "lot",
            snowfield(a, T, "lot-hill", [(-80, 800), (260, 780), (560, 812), (1100, 850), (1560, 822), (2000, 800)], T["grove"][0], 0.5),
            P(gate(230, 790, 1.5), T["grove"][0]),
        )
        + firs(a, T, "firs", [(60, 430, 180)], T["grove"])
        + haze(a, T, "haze3", 680, 940, T["haze2"], 0.4),
        lambda a: firs(a, T, "firs-front", [(1800, 150, 260)], T["grove2"]) + haze(a, T, "haze4", 700, 960, T["haze2"], 0.35),
        lambda a: near_(a, T, *hang[:1], snow=hang[1]),
    )

    def valley(a):
        wood = [
            fir(x, y + 16, h, h * 0.4, i)
            for i, (x, y, h) in enumerate(
                ((70, 500, 200), (150, 540, 150), (420, 690, 130), (1500, 690, 140), (1600, 620, 190), (1770, 510, 160), (1850, 470, 220))
            )
        ]
        hole = cut([(560, 752), (680, 690), (860, 664), (1080, 662), (1260, 692), (1370, 750), (1240, 796), (960, 808), (700, 798)])
        return tiled(
            "valley",
            snowfield(
                a,
                T,
                "slopes",
                [(-80, 430), (140, 510), (330, 636), (520, 736), (700, 772), (960, 780), (1200, 772), (1390, 730), (1600, 600), (1800, 470), (2000, 430)],
            ),
            P(hole, mix(T["mid"][0], T["haze2"], 0.3), opacity=0.5),
            P("".join(f[0] for f in wood), a.lin("wood", [(0, T["grove"][0]), (1, T["grove"][1])], 300, 800)),
            P("".join(f[1] for f in wood), T["water"], opacity=0.5),
            f'<g transform="rotate(24 300 620)">{house_(a, T, 300, 624, 1.3)}</g>',
        ) + haze(a, T, "haze2", 600, 880, T["haze2"], 0.65)

    k.sheet("arena", valley, 0.15)
    k.save()


# ---- 27: nobody came to collect it ----------------------------------------------------------------------------------------
FIELD = winter(
    "uncollected",
    "#1B242C",
    "#58696E",
    "#E2D3A6",
    (1330, 450, 158),
    rain_sheets,
    window="#FFC768",
    stars=[(440, 170, 5), (700, 120, 4), (980, 210, 5), (1700, 150, 4)],
)


def helmet(a, T, x, y, s, tilt):
    """A general's helmet, as large as a hill. Somebody has lit a fire in it."""
    m, d = mix(*T["mid"], 0.45), mix(T["mid"][0], T["house"], 0.5)
    dome = cut([(-206, 60, 1), (-214, -60), (-176, -196), (-70, -276), (60, -278), (170, -200), (212, -64), (214, 60, 1)])
    ribs = "".join(limb([(q * 0.34, -272, 1.6), (q * 0.8, -170, 4), (q, -40, 4)]) for q in (-176, -116, -56, 4, 66, 126, 180))
    crest = cut(
        [
            (-186, -430, 1),
            (-166, -270),
            (-84, -150),
            (0, -118),
            (84, -150),
            (166, -270),
            (186, -430, 1),
            (118, -290),
            (56, -214),
            (0, -196),
            (-56, -214),
            (-118, -290),
        ]
    )
    brow = cut([(-236, -44, 1), (-120, -92), (0, -108), (120, -92), (238, -42, 1), (226, -6, 1), (110, -48), (0, -62), (-110, -48), (-226, -8, 1)])
    mouth = cut([(-108, 80, 1), (-104, 4), (-50, -34), (54, -34), (106, 6), (110, 80, 1)])
    guard = "".join(
        cut([(f * 206, -20 + i * 44, 1), (f * (262 + i * 26), 6 + i * 46), (f * (286 + i * 28), 44 + i * 48, 1), (f * 196, 34 + i * 46, 1)])
        for f in (-1, 1)
        for i in range(3)
    )
    snow_ = snow_d([(-196, -150), (-120, -246), (-30, -280), (60, -278), (140, -230)], 26, 4) + snow_d([(-236, -48), (-120, -96), (-10, -110)], 12, 6)
    return (
        f'<g transform="translate({x} {y}) rotate({tilt}) scale({s})">'
        + P(dome + crest + guard, "#1B1636", opacity=0.2, filter=a.blur("soft7", 7, -900, -1000, 1800, 1100), transform="translate(-10 8)")
        + P(guard, mix(m, d, 0.4))
        + lit(dome, m, T["rimfar"], -4, 2)
        + P(ribs, d, opacity=0.45)
        + lit(crest, mix(T["mid"][1], "#E8C46A", 0.5), T["disc"], -3, 2)
        + lit(brow, d, T["rimfar"], -2, 2)
        + P(mouth, mix(d, "#3A2418", 0.5))
        + shine(a, "fire", 0, 40, 250, 0.75)
        + P(flame(-12, 46, 3) + flame(16, 46, 2.1), "#FFE3A8")
        + P(snow_, T["water"], opacity=0.85)
        + "</g>"
    )


def spears(a, T, id, spec, col, seed):
    """Spears and torn banners, left as they stood. spec = [(x, foot, height, lean)]"""
    r = random.Random(seed)
    d = c = ""
    for i, (x, y, h, l) in enumerate(spec):
        w = h * 0.011
        X = x + l
        d += limb([(x, y, w * 1.2), (X, y - h, w)]) + cut([(X - w * 3, y - h, 1), (X + l * 0.03, y - h * 1.13, 1), (X + w * 3.4, y - h, 1)])
        if i % 3 == 0:
            b, f = h * r.uniform(0.16, 0.26), r.choice((1, 1, -1))
            q = lambda u, v: (X - l * v + f * u * b, y - h * (0.97 - v))
            c += cut(
                [
                    (*q(0, 0), 1),
                    (*q(1, 0.04), 1),
                    (*q(0.86, 0.16), 1),
                    (*q(1.02, 0.24), 1),
                    (*q(0.7, 0.3), 1),
                    (*q(0.74, 0.42), 1),
                    (*q(0.4, 0.36), 1),
                    (*q(0.3, 0.5), 1),
                    (*q(0, 0.42), 1),
                ]
            )
    return tiled(id, P(c, mix(col, T["haze"], 0.22)), P(d, col))


def uncollected():
    k = Kit("uncollected")
    T = FIELD
    r = random.Random(4)
    row = lambda x0, x1, y, h, gap: [
        (x + r.uniform(-14, 14), y + r.uniform(-8, 12), h * r.uniform(0.6, 1.15), h * r.uniform(-0.3, 0.34)) for x in range(x0, x1, gap)
    ]
    wheel = lambda x, y, q, c: cut_out(cog(x, y, q, 20, 0.02, 0.16, 8, 0.2), c)

    def dune(a, id, *stands):
        return (
            tiled(id, *stands, snowfield(a, T, f"{id}-hill", [(-80, 740), (300, 716), (560, 738), (800, 762), (1060, 726), (1500, 712), (2000, 740)]))
            + spears(a, T, f"{id}-spears", row(1120, 1560, 750, 190, 62) + row(120, 420, 744, 170, 80), T["mid"][0], 7)
            + haze(a, T, f"{id}-haze", 660, 900, T["haze2"], 0.5)
        )

    def field(a):
        """Two sheets wide, so that the helmet is not on every screen: beside it a wheel has sunk in."""
        half = a.clip("half", box(0, 0, W, H))
        return "".join(
            f'<g transform="translate({x} 0)"><g clip-path="{half}">{dune(a, id, thing)}</g></g>'
            for x, id, thing in ((0, "first", helmet(a, T, 760, 690, 1.12, -11)), (W, "second", wheel(900, 700, 210, mix(*T["mid"], 0.3))))
        )

    layers(
        k,
        lambda a: sky(a, T),
        lambda a: hills(a, T, 130)
        + spears(a, T, "far-spears", row(20, 1900, 690, 74, 42), mix(T["far2"][0], T["far2"][1], 0.2), 2)
        + haze(a, T, "haze1b", 640, 800, T["haze"], 0.4),
        None,
        lambda a: tiled(
            "wheel",
            wheel(1640, 760, 150, T["grove"][0]),
            snowfield(a, T, "drift", [(-80, 830), (400, 842), (1000, 850), (1560, 812), (2000, 830)], T["grove"][0], 0.5),
        )
        + spears(a, T, "spears-2", row(60, 360, 850, 300, 110), T["grove"][0], 9)
        + haze(a, T, "haze3", 680, 940, T["haze2"], 0.4),
        lambda a: spears(a, T, "spears-3", [(1190, 1000, 10, 0), (1250, 1010, 700, 90), (1330, 1000, 560, 150)], T["grove2"][0], 3)
        + haze(a, T, "haze4", 700, 960, T["haze2"], 0.35),
        lambda a: near_(
            a,
            T,
            limb([(90, -40, 9), (330, 150, 7)])
            + cut([(318, 150, 1), (342, 138, 1), (372, 196, 1)])
            + limb([(1800, -40, 8), (1640, 120, 7)])
            + cut([(1630, 112, 1), (1652, 128, 1), (1600, 168, 1)])
            + limb([(1880, -40, 8), (1820, 190, 6)])
            + cut([(1808, 188, 1), (1832, 194, 1), (1806, 244, 1)]),
        ),
        late=lambda a: sky(a, later(T, "dawn", 0.4)),
    )
    k.put("layer-2", 2 * W, H, 0, 0, field, tiles=True, scroll=0.2)
    k.save()


# ---- 28: everybody has come but one -----------------------------------------------------------------------------------------
CHAIRS = dict(
    winter(
        "chairs",
        "#4C5878",
        "#8994B2",
        "#EDF0F4",
        (1230, 220, 74),
        mist_sheets,
        window="#FFD27A",
        house="#333D5C",
        roof="#2B3452",
        grove=["#57638A", "#97A3BD"],
        grove2=["#414C70", "#7D89A8"],
        haze2="#A3AEC6",
        stars=[(460, 140, 5), (760, 190, 4), (1560, 120, 5)],
    ),
    mid=["#6C7898", "#AEB8CC"],
)


def chair(x, y, s, back=True, lean=0):
    """From behind, or from before: then one sees the seat, and snow on it. Posts run the same way round as boards, or they would cut holes."""
    X = lambda v, h=0: x + (v + lean * h) * s
    d = (
        "".join(
            poly((X(v - 2.4, 0.1), y - h * s), (X(v + 2.4, 0.1), y - h * s), (X(v + 2.6), y + 4 * s), (X(v - 2.6), y + 4 * s)) for v, h in ((-15, 66), (15, 66))
        )
        + box(X(-16), y - 64 * s, X(16), y - 52 * s)
        + box(X(-15), y - 44 * s, X(15), y - 37 * s)
        + box(X(-17), y - 28 * s, X(17), y - (20 if back else 14) * s)
    )
    return d, cut([(X(-19), y - 63 * s, 1), (X(-10), y - 73 * s), (X(8), y - 71 * s), (X(19), y - 63 * s, 1)]) + (
        "" if back else cut([(X(-17), y - 27 * s, 1), (X(-8), y - 35 * s), (X(9), y - 34 * s), (X(17), y - 27 * s, 1)])
    )


def seats(a, T, id, xs, y, s, col, back=True, o=0.9):
    r = random.Random(len(xs) + int(y))
    both = [chair(x, y + r.uniform(-3, 3) * s, s, back) for x in xs]
    return tiled(id, P("".join(b[0] for b in both), col), P("".join(b[1] for b in both), T["water"], opacity=o))


def watch_hill(a, T):
    """The hill that they face, and he who has kept watch on it since."""
    line = [(-80, 770), (300, 760), (560, 700), (780, 560), (900, 480), (1000, 462), (1110, 484), (1260, 590), (1450, 710), (1660, 758), (2000, 770)]
    x, y = 1004, 468
    man = (
        cut([(x - 26, y + 4, 1), (x - 22, y - 50), (x - 14, y - 86, 1), (x + 16, y - 86, 1), (x + 24, y - 48), (x + 28, y + 4, 1)])
        + disc(x + 1, y - 98, 12)
        + cut([(x - 22, y - 98, 1), (x, y - 122, 1), (x + 24, y - 97, 1)])
        + limb([(x + 34, y + 4, 2.6), (x + 32, y - 176, 2.2)])
        + cut([(x + 27, y - 174, 1), (x + 32, y - 204, 1), (x + 38, y - 174, 1)])
    )
    flag = cut(
        [(x + 31, y - 164, 1), (x - 30, y - 156), (x - 78, y - 168, 1), (x - 60, y - 140, 1), (x - 82, y - 114, 1), (x - 30, y - 118), (x + 31, y - 112, 1)]
    )
    return tiled(
        "watch",
        snowfield(a, T, "watch-hill", line, o=1),
        shine(a, "lamp", x - 52, y - 14, 130, 0.8),
        P(flag, T["mid"][0]),
        P(man, T["house"]),
        P(lamp_d(x - 52, y - 32, 0.9), "#FFD794"),
    )


def chairs():
    k = Kit("chairs")
    T = CHAIRS
    hang = boughs([(-30, 0, 380, 1), (1960, -10, 520, -1)], 44)
    layers(
        k,
        lambda a: sky(a, T),
        lambda a: hills(a, T, 70, True, 0.8),
        lambda a: watch_hill(a, T)
        + seats(a, T, "far-row", [x for x in range(300, 1600, 66) if x not in (894, 960)], 750, 0.9, T["grove"][0])
        + haze(a, T, "haze2", 680, 900, T["haze2"], 0.35),
        lambda a: seats(a, T, "row", [150, 246, 344, 440, 634, 732, 830, 1120, 1218, 1314, 1410, 1506, 1700], 816, 1.7, T["grove2"][0])
        + haze(a, T, "haze3", 700, 940, T["haze2"], 0.35),
        lambda a: tiled("tree", P(bare(1640, 1080, 1000, 12, -0.1), a.lin("tree-g", [(0, T["grove2"][0]), (1, T["grove2"][1])], 200, 900)))
        + seats(a, T, "near-row", [390, 560, 900], 910, 2.8, T["house"])
        + haze(a, T, "haze4", 760, 980, T["haze2"], 0.35),
        lambda a: near_(a, T, *hang[:1], snow=hang[1]),
    )

    def from_hill(a):
        rows_ = "".join(
            seats(
                a,
                T,
                f"row{i}",
                [930 + (j - 6 + (i % 2) * 0.5) * (92 + i * 22) for j in range(13) if (i, j) != (1, 7)],
                640 + i * 62,
                0.95 + i * 0.28,
                mix(T["mid"][0], T["grove2"][0], 0.2 + i * 0.3),
                False,
            )
            for i in range(3)
        )
        tent = f'<g transform="translate(1560 620)">{shine(a, "tent", 0, -50, 240, .6)}{P(cut([(-130, 10, 1), (-96, -84), (-10, -190, 1), (10, -190, 1), (100, -82), (134, 10, 1)]), T["mid"][0])}{P(cut([(-36, 10, 1), (-4, -120, 1), (40, 10, 1)]), T["window"])}{P(snow_d([(-100, -88), (-12, -192), (10, -192), (102, -84)], 16, 3), T["water"])}</g>'
        return (
            tiled(
                "below",
                snowfield(a, T, "basin", [(-80, 500), (240, 560), (700, 590), (1200, 588), (1660, 556), (2000, 500)], o=0.9),
                tent,
                P(bare(250, 640, 420, 6, 0.1), T["mid"][0]),
            )
            + rows_
            + haze(a, T, "haze2", 640, 900, T["haze2"], 0.5)
        )

    k.sheet("arena", from_hill, 0.15)
    k.save()


if __name__ == "__main__":
    for part in sys.argv[1:] or ("fires", "graves", "halves", "downhill", "herbs", "lake", "stair", "closed", "tenant", "uncollected", "chairs"):
        globals()[part]()
