from frame1 import *


# =============================================================== snow shrine
def snow_sheets():
    A = (
        "M-80 -20H2000V24H-80Z"
        + bars("L", 14, [(640, 44, 12, 300), (420, 18, 0, 0)])
        + bars("R", 14, [(330, 26, 14, 180), (460, 18, 14, 160), (240, 40, 0, 0)])
    )
    B = (
        "M-80 -20H2000V48H-80Z"
        + bars("L", 40, [(900, 22, 14, 520), (700, 66, 12, 360), (820, 18, 16, 250), (400, 42, 0, 0)])
        + bars("R", 40, [(520, 48, 12, 360), (420, 20, 14, 220), (300, 54, 0, 0)])
    )
    C = bars("L", 226, [(560, 24, 14, 380), (660, 62, 14, 260), (420, 20, 0, 0)]) + bars("R", 232, [(380, 46, 14, 240), (520, 18, 14, 180), (260, 40, 0, 0)])
    return A, B, C


SNOW = dict(
    DUSK,
    name="snow-shrine",
    sheetfn=snow_sheets,
    moon=(1290, 262, 92),
    lipkind="snow",
    bits="snow",
    bits2="#FFFFFF",
    cap=True,
    sky=[(0, "#6076AC"), (0.2, "#8698C3"), (0.36, "#B4BCD9"), (0.5, "#E4CBD1"), (0.6, "#FCE3CF"), (1, "#FCE3CF")],
    sheets=["#1F2A57", "#384C84", "#6179AC"],
    mist=["#A9B7D6", "#F6E0DA"],
    disc="#FDF8EC",
    halo="#FFF4E4",
    tale="#E3E4EE",
    far=["#8093C4", "#D2CBDD"],
    far2=["#566BA3", "#A3ACCF"],
    rimfar="#FDF8EC",
    foldo=(1, 0.95),
    mid=["#3B4C84", "#6377AB"],
    water="#F1F3FA",
    house="#2B3868",
    roof="#222C58",
    window="#FFD27A",
    grove=["#34457C", "#5F74A8"],
    grove2=["#263362", "#4A5D93"],
    haze="#DCD3E2",
    haze2="#8E9DC6",
    near="#0E1430",
    near2="#1A2449",
    near3="#2E3B6C",
    lip="#FFFFFF",
    moss="#DDE6F5",
    moss2="#94A9D6",
    tuft="#6A5A78",
    soil="#3A4678",
    soil2="#2A3560",
    body="#1D264C",
    deep="#10162F",
    stone="#66769F",
    stone2="#303B66",
    root="#141A36",
    wood="#2B2850",
    wood2="#44406E",
    wood3="#1E1D40",
)

SN_BACK = [
    (0, 566),
    (70, 540),
    (150, 470),
    (226, 352),
    (262, 300, 1),
    (300, 356, 1),
    (330, 372),
    (392, 470),
    (470, 540),
    (560, 520),
    (628, 448, 1),
    (662, 480, 1),
    (720, 552),
    (840, 590),
    (960, 596),
    (1080, 570),
    (1180, 500),
    (1236, 446, 1),
    (1270, 478, 1),
    (1330, 512),
    (1410, 440),
    (1490, 316),
    (1534, 238, 1),
    (1568, 296, 1),
    (1600, 310),
    (1640, 392, 1),
    (1660, 396),
    (1720, 488),
    (1800, 546),
    (1860, 560),
    (1920, 566),
]
SN_FRONT = [
    (0, 640),
    (90, 610),
    (170, 560, 1),
    (230, 596),
    (330, 632),
    (470, 612),
    (560, 540),
    (600, 506, 1),
    (640, 548),
    (720, 612),
    (860, 648),
    (1040, 654),
    (1180, 632),
    (1290, 570),
    (1330, 548, 1),
    (1372, 590),
    (1460, 640),
    (1600, 620),
    (1700, 552),
    (1752, 500, 1),
    (1790, 540),
    (1850, 610),
    (1920, 640),
]


def snowcap(x, y, w, h, seed):
    """Snow on a summit: zigzag hem, longer on the lit side."""
    r = random.Random(seed)
    return cut(
        [
            (x, y, 1),
            (x + w * 0.3, y + h * 0.42),
            (x + w * 0.56, y + h * 0.72, 1),
            (x + w * 0.34, y + h * 0.66, 1),
            (x + w * 0.22, y + h * 0.98, 1),
            (x + w * 0.06, y + h * 0.62, 1),
            (x - w * 0.1, y + h * 0.86, 1),
            (x - w * 0.2, y + h * 0.56, 1),
            (x - w * 0.34, y + h * 0.66, 1),
            (x - w * 0.2, y + h * 0.34),
        ],
        d=0,
    )


SN_FOLDS = snowcap(262, 301, 150, 150, 1) + snowcap(1534, 239, 180, 190, 2) + snowcap(628, 449, 90, 76, 3) + snowcap(1236, 447, 84, 66, 4)
SN_FOLDS2 = snowcap(600, 507, 110, 70, 5) + snowcap(1752, 501, 120, 86, 6) + snowcap(1330, 549, 90, 54, 7) + snowcap(170, 561, 100, 50, 8)

SN_PLATES = [
    (330, 560, 556),
    (1500, 1700, 636),
    (210, 660, 590),
    (1400, 1800, 664),
    (90, 770, 628),
    (-60, 880, 672),
    (1270, 1890, 698),
    (-200, 1010, 722),
    (1090, 1980, 742),
    (-260, 1320, 782),
    (1000, 2120, 790),
    (-300, 2300, 838),
]


def pagoda(x, y, s, T):
    """Three roofs, each narrower; snow lies on the lit eaves."""
    roof = walls = snow = slit = ""
    yy = 0
    for w, h in ((66, 40), (52, 34), (39, 30)):
        b = yy - h * 0.62
        walls += f"M{-w*.6:.0f} {yy:.0f}V{b-2:.0f}H{w*.6:.0f}V{yy:.0f}Z"
        if w > 45:
            slit += "".join(f"M{q:.0f} {yy-4:.0f}v{-h*.36:.0f}h5v{h*.36:.0f}z" for q in (-w * 0.34, -w * 0.14, w * 0.12))
        e = [
            (-w - 8, b - 2, 1),
            (-w * 0.7, b - 7),
            (-w * 0.4, b - h * 0.62, 1),
            (w * 0.4, b - h * 0.62, 1),
            (w * 0.7, b - 7),
            (w + 8, b - 3, 1),
            (w * 0.8, b + 5, 1),
            (0, b + 2),
            (-w * 0.8, b + 5, 1),
        ]
        roof += cut(e)
        snow += cut(
            [
                (-w - 7, b - 3, 1),
                (-w * 0.7, b - 9),
                (-w * 0.4, b - h * 0.62 - 3, 1),
                (w * 0.4, b - h * 0.62 - 3, 1),
                (w * 0.7, b - 9),
                (w + 8, b - 4, 1),
                (w * 0.66, b - 4, 1),
                (w * 0.42, b - h * 0.32),
                (w * 0.1, b - h * 0.42, 1),
                (-w * 0.16, b - h * 0.3),
                (-w * 0.44, b - h * 0.36, 1),
                (-w * 0.72, b - 4),
            ]
        )
        yy = b - h * 0.58
    spire = f"M-2 {yy+2:.0f}L-1 {yy-34:.0f}H1L2 {yy+2:.0f}ZM-7 {yy-8:.0f}H7V{yy-5:.0f}H-7ZM-5 {yy-16:.0f}H5V{yy-13:.0f}H-5ZM-4 {yy-24:.0f}H4V{yy-21:.0f}H-4Z"
    return G(
        None,
        P(walls + spire + "M-48 0H48V8H-48Z", T["house"]),
        P(slit, T["window"]),
        P(roof, T["roof"]),
        P(snow, T["water"]),
        transform=f"translate({n(x)} {n(y)}) scale({n(s,2)})",
    )


def small_gate(x, y, s, T):
    d = "M-20 0L-17 -44H-12L-14 0ZM14 0L12 -44H17L20 0ZM-24 -36H24V-31H-24Z" + cut(
        [(-32, -52, 1), (-16, -48), (16, -48), (32, -52, 1), (29, -43, 1), (-29, -43, 1)]
    )
    return G(
        None,
        P(d, T["house"]),
        P(cut([(-32, -53, 1), (-16, -50), (16, -50), (32, -53, 1), (30, -49, 1), (8, -46), (-10, -47), (-30, -49, 1)]), T["water"]),
        transform=f"translate({n(x)} {n(y)}) scale({n(s,2)})",
    )


def shrine(a, T):
    return G("shrine", pagoda(436, 552, 1.05, T), small_gate(566, 588, 0.8, T), small_gate(640, 624, 0.95, T), small_gate(1610, 634, 0.7, T))


def pine(x, y0, top, w, lean, seed, s=1):
    """Old pine: bent trunk, flat pads of needles in families of big, medium, small."""
    r = random.Random(seed)
    cx = lambda t: x + lean * t * t + math.sin(t * 4.4 + seed * 2) * w * 1.1 * t
    trunk = limb([(cx(t), y0 + (top - y0) * t, w * (1 - 0.8 * t) / 2) for t in (0, 0.2, 0.4, 0.6, 0.8, 0.97)])
    pads = []

    def pad(px, py, L):
        h = L * r.uniform(0.24, 0.3)
        k = max(3, round(L / 46))
        up = [(px - L / 2 + L * (j + 0.55) / k, py - h * (0.35 + 0.75 * math.sin(math.pi * (j + 0.75) / (k + 0.5))) * r.uniform(0.9, 1.1)) for j in range(k)]
        lo = [(px + L * 0.3, py + h * 0.2), (px + L * 0.12, py + h * 0.02, 1), (px - L * 0.1, py + h * 0.26), (px - L * 0.26, py + h * 0.06, 1)]
        pads.append(cut([(px - L / 2, py, 1)] + up + [(px + L / 2, py + 2, 1)] + lo, d=0))

    sd = r.choice([-1, 1])
    for t, L, q in ((0.52, 190, 0.62), (0.60, 110, -0.5), (0.70, 160, -0.55), (0.80, 130, 0.5), (0.88, 84, -0.45), (0.985, 120, 0.06)):
        L *= s * r.uniform(0.9, 1.12)
        px = cx(t) + sd * q * L
        py = y0 + (top - y0) * t
        if abs(q) > 0.3:
            trunk += limb([(cx(t - 0.035), py + 22 * s, w * 0.17), ((px + cx(t)) / 2, py + 8, w * 0.12), (px, py - 2, w * 0.05)])
        pad(px, py, L)
    return trunk, "".join(pads)


def pines(a, T, spec, id, cols, y0=1100):
    g = a.lin(id + "-g", [(0, cols[0]), (0.55, mix(cols[0], cols[1], 0.35)), (1, cols[1])], 0, 860)
    tr = pd = ""
    for i, (x, top, w, lean, s) in enumerate(spec):
        reach = abs(lean) + 240 * s  # of its widest pad
        for ox in (-W, 0, W):
            if -reach < x + ox < W + reach:
                t, p = pine(x + ox, y0, top, w, lean, i + 2, s)
                tr += t
                pd += p
    return G(
        id,
        G(None, P(tr, "#1B1636"), P(pd, "#1B1636"), opacity=0.18, filter=a.blur("soft6", 6), transform="translate(-9 6)"),
        P(tr, g),
        P(pd, T["water"], opacity=0.92),
        P(pd, g, transform="translate(-3 8)"),
    )


def near_snow(a, T):
    f1 = a.blur("soft1", 1.2)

    def bough(pts, seed, L, k):
        """Pine bough: twig with tufts of needles."""
        r = random.Random(seed)
        d = limb(pts)
        m = len(pts) - 1
        for i in range(k):
            u = (i + 0.8) / k * m
            q = min(int(u), m - 1)
            t = u - q
            x, y = pts[q][0] + (pts[q + 1][0] - pts[q][0]) * t, pts[q][1] + (pts[q + 1][1] - pts[q][1]) * t
            an = math.degrees(math.atan2(pts[q + 1][1] - pts[q][1], pts[q + 1][0] - pts[q][0]))
            for j in range(9):
                ll = L * r.uniform(0.6, 1)
                d += leaf(x, y, ll, ll * 0.05 + 1.5, an + (j - 4) * 17 + r.uniform(-5, 5), 0, 0)
        return d

    back = bough([(-20, 150, 5), (110, 140, 4), (230, 190, 2), (300, 250, 1)], 3, 62, 6) + bough([(1940, 120, 5), (1830, 130, 4), (1740, 200, 2)], 5, 62, 5)
    front = bough([(-20, 30, 9), (140, 40, 7), (300, 100, 4), (430, 96, 1.5)], 1, 84, 7) + bough(
        [(1940, 10, 9), (1800, 40, 7), (1660, 50, 4), (1560, 110, 1.5)], 2, 84, 7
    )
    snow = (
        cut([(-20, 18, 1), (60, 12), (140, 20), (180, 34, 1), (150, 36), (70, 30), (-20, 32, 1)])
        + cut([(200, 44, 1), (260, 56), (320, 88, 1), (270, 76), (204, 58, 1)])
        + cut([(1940, -2, 1), (1840, 14), (1760, 26, 1), (1780, 34), (1860, 26), (1940, 12, 1)])
        + cut([(1720, 28, 1), (1660, 32), (1610, 62, 1), (1660, 50), (1716, 42, 1)])
    )

    def drift(dx, dy):
        return cut([(-40, 1000 + dy, 1), (50 + dx, 986 + dy), (150 + dx, 1014 + dy), (290 + dx, 1050 + dy), (400 + dx, 1100, 1), (-40, 1100, 1)], d=0) + cut(
            [(1960, 960 + dy, 1), (1870 + dx, 976 + dy), (1760 + dx, 1030 + dy), (1600 + dx, 1062 + dy), (1500 + dx, 1100, 1), (1960, 1100, 1)], d=0
        )

    return G(
        "near",
        P(back, T["near2"], filter=f1),
        P(front, T["near"], filter=f1),
        P(snow, "#7F93C6", filter=f1),
        P(drift(0, 0), "#3A4C86", filter=f1),
        P(drift(-4, 6), T["near"], filter=f1),
    )


def back_snow(a, T):
    return [
        sky(a, T),
        far_mountains(a, T, SN_BACK, SN_FRONT, SN_FOLDS, SN_FOLDS2, (240, 500)),
        haze(a, T, "haze1", 520, 700, T["haze"], 0.5),
        terraces(a, T, SN_PLATES),
        shrine(a, T),
        haze(a, T, "haze2", 640, 880, T["haze2"], 0.6),
        pines(a, T, [(860, 250, 22, 40, 0.7), (1430, 120, 24, -30, 0.8), (120, 190, 22, 30, 0.8)], "pines-back", T["grove"]),
        haze(a, T, "haze3", 560, 860, T["haze2"], 0.4),
        pines(a, T, [(40, 60, 44, 50, 1.15), (1840, 90, 46, -60, 1.2)], "pines-front", T["grove2"]),
        haze(a, T, "haze4", 640, 880, T["haze2"], 0.35),
    ]


def build_snow(T=SNOW):
    a = Art()
    runs = [(-10, 448, 768), (448, 1216, 832), (1216, 1408, 896), (1408, 1930, 832)]
    b = back_snow(a, T)
    b += [
        G(
            "play",
            lantern_glow(a, T, 1517, 660),
            at(1704, 832, gate(a, T)),
            *[at(1216 + 64 * i, 900, spikes(a, T, i % 2)) for i in range(3)],
            ground(a, T, runs),
            lip_light(a, T, 1517, 832, 180, 109),
            platform(a, T, 704, 640, 3),
            platform(a, T, 1024, 512, 4),
            at(250, 768, checkpoint(a, T)),
            at(560, 832, jar(a, T), 0.86),
            at(622, 832, jar(a, T), 1.06),
            at(1466, 832, lantern_post(a, T), 1, -1),
            at(1190, 512, soldier(a, T), 1, -1),
            at(1040, 832, hero(a, T)),
            *[
                at(x, y, pickup_glow(a, T) + f(a, T))
                for x, y, f in [
                    (836, 588, gem),
                    (1240, 726, coin),
                    (1290, 700, coin),
                    (1342, 706, coin),
                    (1386, 738, coin),
                    (768, 590, scroll),
                    (1060, 466, key),
                ]
            ],
        )
    ]
    b += [bits(T, 4, 46, [(920, 660, 1150, 840)]), near_snow(a, T)]
    return svg(W, H, a.defs, *b)


# =============================================================== ember cave
def stalactites(spec, base, seed, lean=0, rise=130):
    """Ceiling sheet: a vault that rises towards the light, with long tapering cuts. spec = [(x, width, length)]"""
    r = random.Random(seed)
    vault = lambda x: base + rise * min(1.6, ((x - 1100) / 950) ** 2)
    xs = range(-80, 2001, 130)
    d = cut([(-80, -60, 1), (2000, -60, 1)] + [(x, vault(x)) + ((1,) if x in (-80, xs[-1]) else ()) for x in reversed(xs)], d=0)
    for x, w, L in spec:
        k = lean + r.uniform(-6, 6)
        b = vault(x)
        w *= 1.15
        d += cut(
            [
                (x - w * 0.8, vault(x - w * 0.8) - 8, 1),
                (x + w * 0.8, vault(x + w * 0.8) - 8, 1),
                (x + w * 0.36, b + L * 0.14),
                (x + w * 0.18 + k * 0.3, b + L * 0.4),
                (x + w * 0.1 + k * 0.7, b + L * 0.66, 1),
                (x + k, b + L, 1),
                (x - w * 0.06 + k * 0.7, b + L * 0.62),
                (x - w * 0.16 + k * 0.3, b + L * 0.36),
                (x - w * 0.36, b + L * 0.12),
            ],
            d=0,
        )
    return d


def ember_sheets():
    A = stalactites(
        [
            (40, 190, 250),
            (150, 120, 150),
            (262, 90, 96),
            (380, 150, 170),
            (520, 80, 60),
            (660, 110, 84),
            (900, 150, 50),
            (1180, 90, 34),
            (1400, 130, 90),
            (1510, 70, 60),
            (1640, 170, 190),
            (1770, 110, 120),
            (1880, 200, 290),
        ],
        22,
        1,
    )
    B = stalactites(
        [
            (100, 260, 330),
            (250, 130, 190),
            (450, 210, 240),
            (590, 100, 120),
            (740, 160, 130),
            (880, 80, 60),
            (1320, 120, 96),
            (1480, 220, 240),
            (1600, 110, 140),
            (1730, 200, 320),
            (1880, 170, 210),
        ],
        56,
        2,
    )
    C = stalactites(
        [
            (30, 240, 330),
            (330, 250, 380),
            (500, 120, 200),
            (650, 190, 210),
            (800, 110, 110),
            (1420, 170, 220),
            (1560, 240, 400),
            (1700, 130, 210),
            (1840, 220, 300),
        ],
        96,
        3,
    )
    return A, B, C


def slits(x, y, r):
    """Furnace sun: the disc is cut through with waves that grow towards the bottom."""
    d = ""
    for i, (u, h) in enumerate([(-0.12, 3), (0.12, 5), (0.34, 8), (0.56, 11), (0.77, 15)]):
        w = math.sqrt(max(0, 1 - u * u)) * r * 0.94
        yy = y + u * r
        d += cut(
            [
                (x - w, yy, 1),
                (x - w * 0.4, yy - h * 0.9),
                (x + w * 0.2, yy + h * 0.5),
                (x + w, yy - h * 0.3, 1),
                (x + w * 0.24, yy + h * 1.3),
                (x - w * 0.4, yy + h * 0.3),
            ],
            d=0,
        )
    return d


EMBER = dict(
    DUSK,
    name="ember-cave",
    sheetfn=ember_sheets,
    moon=(1180, 392, 150),
    lipkind="ash",
    bits="spark",
    bits2="#FF9A4C",
    stars=[(1000, 150, 6), (896, 150, 5), (1392, 190, 6), (1330, 120, 4)],
    sky=[(0, "#7A3450"), (0.16, "#A64B4E"), (0.32, "#DB7F4B"), (0.46, "#F7B25E"), (0.6, "#FFD98E"), (1, "#FFD98E")],
    sheets=["#2A1533", "#4C2345", "#7B3A50"],
    mist=["#99505A", "#F9BE6C"],
    disc="#FFF0C4",
    halo="#FFDE9A",
    tale=None,
    far=["#A9524F", "#EDA763"],
    far2=["#7E3B50", "#C5704F"],
    rimfar="#FFCF86",
    mid=["#54294A", "#7A3E54"],
    water="#FFC768",
    house="#3D1D3C",
    roof="#32163A",
    window="#FFE08A",
    grove=["#4B2446", "#774055"],
    grove2=["#371A3A", "#613250"],
    haze="#F2AC62",
    haze2="#9E5A64",
    near="#100819",
    near2="#241029",
    near3="#4A2440",
    lip="#FFE3B4",
    moss="#A9808C",
    moss2="#6E4A62",
    soil="#54304C",
    soil2="#3D2240",
    body="#28152F",
    deep="#12091B",
    stone="#7A5168",
    stone2="#432848",
    root="#190C20",
    wood="#33193A",
    wood2="#5A3350",
    wood3="#240F2C",
)

EM_BACK = [
    (0, 560),
    (80, 540),
    (130, 470, 1),
    (190, 440, 1),
    (230, 360, 1),
    (300, 346, 1),
    (330, 420, 1),
    (352, 520),
    (440, 560),
    (540, 540),
    (580, 450, 1),
    (640, 438, 1),
    (662, 520),
    (760, 580),
    (980, 600),
    (1200, 596),
    (1380, 570),
    (1420, 470, 1),
    (1446, 380, 1),
    (1520, 360, 1),
    (1544, 430, 1),
    (1590, 444, 1),
    (1610, 530),
    (1700, 560),
    (1760, 480, 1),
    (1830, 470, 1),
    (1856, 540),
    (1920, 560),
]
EM_FRONT = [
    (0, 640),
    (110, 610),
    (150, 560, 1),
    (210, 552, 1),
    (236, 610),
    (400, 640),
    (640, 620),
    (700, 570, 1),
    (760, 562, 1),
    (786, 620),
    (980, 652),
    (1260, 640),
    (1330, 600, 1),
    (1390, 592, 1),
    (1420, 630),
    (1640, 620),
    (1690, 540, 1),
    (1764, 528, 1),
    (1790, 600),
    (1860, 630),
    (1920, 640),
]
EM_FOLDS = (
    cut([(268, 350, 1), (300, 346, 1), (330, 420, 1), (352, 520, 1), (300, 520, 1), (290, 430, 1)], d=0)
    + cut([(1490, 368, 1), (1520, 360, 1), (1544, 430, 1), (1590, 444, 1), (1610, 530, 1), (1530, 530, 1), (1512, 450, 1)], d=0)
    + cut([(616, 442, 1), (640, 438, 1), (662, 520, 1), (630, 524, 1)], d=0)
)
EM_FOLDS2 = (
    cut([(190, 554, 1), (210, 552, 1), (236, 610, 1), (204, 612, 1)], d=0)
    + cut([(1736, 532, 1), (1764, 528, 1), (1790, 600, 1), (1748, 604, 1)], d=0)
    + cut([(740, 565, 1), (760, 562, 1), (786, 620, 1), (750, 620, 1)], d=0)
)

EM_PLATES = [
    (560, 800, 570),
    (470, 880, 602),
    (1500, 1760, 622),
    (360, 960, 638),
    (1400, 1850, 654),
    (200, 1040, 680),
    (1290, 1900, 694),
    (-100, 1110, 728),
    (1180, 1990, 740),
    (-260, 1340, 784),
    (1020, 2120, 792),
    (-300, 2300, 840),
]


def kiln(x, y, s, T):
    """Bottle kiln: a glowing mouth, a bent chimney, smoke."""
    b = cut([(-50, 0, 1), (-52, -34), (-38, -62), (-20, -82), (-15, -118, 1), (12, -120, 1), (17, -84), (38, -62), (52, -32), (48, 0, 1)])
    bands = "M-51 -30Q0 -22 51.4 -30V-26.6Q0 -18.6 -51.4 -26.6ZM-34 -67Q0 -60 34 -67V-64Q0 -57 -36 -64ZM-19 -112Q0 -108 16 -113V-109Q0 -104 -18.6 -108Z"
    mouth = "M-17 0V-20Q0 -40 17 -20V0Z"
    sm = limb([(-2, -122, 8), (-8, -150, 12), (6, -180, 14), (-20, -214, 13), (-60, -236, 8), (-96, -262, 1)])
    return G(
        None,
        P(sm, T["roof"], opacity=0.34),
        lit(b, T["house"], mix(T["roof"], T["rimfar"], 0.75), -2.2, 0.8),
        P(bands, T["roof"]),
        P(mouth, T["window"]),
        P("M-31 -44l8 -1v6l-8 1zM21 -45l8 1v6l-8 -1z", T["window"]),
        transform=f"translate({n(x)} {n(y)}) scale({n(s,2)})",
    )


def columns(a, T, spec, id, cols, seed=1):
    """Basalt: bundles of straight pillars with broken tops, or hanging from the roof; the lit facet is lighter."""
    r = random.Random(seed)
    g = a.lin(id + "-g", [(0, cols[0]), (0.55, mix(cols[0], cols[1], 0.35)), (1, cols[1])], 0, 860)
    A = F = ""
    for x, w, top, k in spec:
        for ox in (-W, 0, W):
            if not -200 < x + ox < W + 200:
                continue
            rr = random.Random(seed * 77 + int(x))
            px = x + ox
            for i in range(k):
                ww = w * rr.uniform(0.55, 1.05)
                t = top + abs(i - (k - 1) * 0.4) * rr.uniform(60, 130)
                y = 1100
                while y > t:
                    h = rr.choice([90, 140, 210])
                    y2 = max(t, y - h)
                    tp = rr.uniform(4, 9) if y2 == t else 0
                    A += f"M{px:.0f} {y:.0f}V{y2+3+tp:.0f}L{px+ww*.6:.0f} {y2+3:.0f}L{px+ww:.0f} {y2+3+tp*1.4:.0f}V{y:.0f}Z"
                    F += f"M{px+ww*.6:.0f} {y:.0f}V{y2+3:.0f}L{px+ww:.0f} {y2+3+tp*1.4:.0f}V{y:.0f}Z"
                    y = y2
                px += ww + 2
    return G(id, G(None, P(A, "#1B1636"), opacity=0.2, filter=a.blur("soft6", 6), transform="translate(-9 6)"), P(A, g), P(F, T["rimfar"], opacity=0.10))


def near_ember(a, T):
    f1 = a.blur("soft1", 1.2)
    top2 = stalactites([(160, 120, 210), (320, 90, 130), (480, 70, 80), (1610, 80, 120), (1760, 120, 190)], 8, 9)
    top = stalactites(
        [(-10, 190, 420), (90, 110, 240), (230, 120, 130), (390, 90, 70), (1520, 70, 50), (1680, 110, 110), (1820, 130, 230), (1925, 170, 400)], -4, 8
    )
    roots = (
        limb([(60, -10, 8), (84, 170, 5), (66, 330, 4), (88, 470, 2.4), (78, 590, 0.5)])
        + limb([(120, -10, 5), (112, 150, 3.4), (134, 300, 2), (128, 390, 0.5)])
        + limb([(1850, -10, 7), (1836, 200, 4.4), (1858, 380, 2.6), (1846, 480, 0.5)])
    )

    def shard(x, w, h, ln):
        return cut(
            [
                (x - w / 2, 1100, 1),
                (x - w * 0.42 + ln * 0.6, 1100 - h * 0.66, 1),
                (x + ln, 1100 - h, 1),
                (x + w * 0.4 + ln * 0.7, 1100 - h * 0.74, 1),
                (x + w / 2, 1100, 1),
            ],
            d=0,
        )

    def facet(x, w, h, ln):
        return cut(
            [
                (x + w * 0.12, 1100, 1),
                (x + w * 0.08 + ln * 0.8, 1100 - h * 0.7, 1),
                (x + ln, 1100 - h, 1),
                (x + w * 0.4 + ln * 0.7, 1100 - h * 0.74, 1),
                (x + w / 2, 1100, 1),
            ],
            d=0,
        )

    sp = [(20, 90, 250, -20), (96, 70, 170, 16), (170, 60, 110, 30), (1900, 100, 270, 10), (1816, 70, 160, -26), (1740, 50, 90, -30)]
    return G(
        "near",
        P(top2, T["near2"], filter=f1),
        P(top + roots, T["near"], filter=f1),
        P("".join(shard(*q) for q in sp), T["near"], filter=f1),
        P("".join(facet(*q) for q in sp), T["near2"], filter=f1),
    )


def back_ember(a, T):
    m = T["moon"]
    return [
        sky(a, T),
        far_mountains(a, T, EM_BACK, EM_FRONT, EM_FOLDS, EM_FOLDS2, (340, 520)),
        haze(a, T, "haze1", 520, 700, T["haze"], 0.5),
        terraces(a, T, EM_PLATES),
        G("kilns", kiln(640, 566, 1, T), kiln(790, 600, 0.62, T), kiln(1640, 618, 0.7, T)),
        haze(a, T, "haze2", 620, 880, T["haze2"], 0.65),
        columns(a, T, [(196, 40, 330, 2), (1480, 36, 300, 3)], "columns-back", T["grove"], 2),
        haze(a, T, "haze3", 560, 860, T["haze2"], 0.4),
        columns(a, T, [(20, 70, 190, 4), (1700, 66, 170, 4)], "columns-front", T["grove2"], 4),
        haze(a, T, "haze4", 640, 880, T["haze2"], 0.35),
    ]


def build_ember(T=EMBER):
    T = dict(T, discslits=slits(*T["moon"]))
    a = Art()
    runs = [(-10, 704, 832), (704, 896, 896), (896, 1280, 832), (1280, 1600, 768), (1600, 1930, 704)]
    b = back_ember(a, T)
    b += [
        G(
            "play",
            at(800, 380, hook(a, T, 400)),
            lantern_glow(a, T, 1389, 596),
            at(1750, 704, gate(a, T)),
            *[at(704 + 64 * i, 900, spikes(a, T, i % 2)) for i in range(3)],
            ground(a, T, runs),
            lip_light(a, T, 1389, 768, 100, None, 180),
            platform(a, T, 256, 640, 4),
            platform(a, T, 896, 576, 3),
            at(1440, 768, lantern_post(a, T)),
            at(1206, 832, jar(a, T), 0.9),
            at(130, 832, checkpoint(a, T, False)),
            at(420, 640, soldier(a, T), 1, -1),
            at(1010, 832, hero(a, T)),
            *[
                at(x, y, pickup_glow(a, T) + f(a, T))
                for x, y, f in [(700, 748, coin), (744, 700, coin), (800, 682, coin), (856, 700, coin), (992, 526, gem), (1530, 712, scroll)]
            ],
        )
    ]
    b += [bits(T, 5, 30, [(900, 640, 1110, 840)]), near_ember(a, T)]
    return svg(W, H, a.defs, *b)


if __name__ == "__main__":
    preview("snow-shrine", build_snow())
    preview("ember-cave", build_ember())
