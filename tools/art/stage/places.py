"""Places of the bamboo hills with a view of their own: the herb cliff (art/cliff), the loud camp (art/camp), the field under the cake moon (art/moonfield), the flooded steps
where herons stand (art/steps) and the hill with a single lantern (art/hill)."""
import sys
from kits import *
import edges
from hours import rain_sheets, mist_sheets


def wide(pts, lift=0):
    return [(x, y + lift) + tuple(c) for x, y, *c in pts]


# ---- a cliff with gardens on its ledges, and the valley far below ---------------------------------------------------
CLIFF = dict(
    DUSK,
    name="cliff",
    sheetfn=mist_sheets,
    moon=(1330, 300, 96),
    tale=None,
    stars=[(500, 130, 5)],
    sky=[(0, "#8F4C80"), (0.2, "#C4697E"), (0.4, "#EE9C7A"), (0.6, "#FCCB8E"), (0.8, "#FFE0AE"), (1, "#FFE0AE")],
    sheets=["#4B2B68", "#84457A", "#B86380"],
    far=["#C77A92", "#F6B995"],
    far2=["#A45D88", "#DB9090"],
    haze="#FBC79E",
    haze2="#E59E94",
)


def pillar(x, w, top, seed):
    """A column of rock that widens downwards, with a facet to the light; gardens hang from some of its ledges, and trees stand on top."""
    r = random.Random(seed)
    L, R, y = [(x - w * 0.32, top, 1)], [(x + w * 0.3, top + 6, 1)], top
    while y < H + 60:
        y += r.uniform(70, 170)
        out = 0.38 + 0.2 * min(1, (y - top) / 700)
        for side, line in ((-1, L), (1, R)):
            q = x + side * w * (out + r.uniform(-0.05, 0.07))
            line += [(q, y, 1), (q + side * r.uniform(6, 26), y + r.uniform(10, 30), 1)]
    body = cut([*R, *L[::-1]])
    light = cut([(x + w * 0.04, top + 4, 1), *R, (x + w * 0.34, H + 60, 1), (x + w * 0.1, top + 420, 1), (x + w * 0.2, top + 190, 1)])
    green = hang = ""
    for line, side in ((L, -1), (R, 1)):
        for px, py, _ in line[2::2]:
            if r.random() < 0.66:
                continue
            m = r.uniform(26, 62)
            green += cut(
                [
                    (px - side * m, py - 2, 1),
                    (px - side * m * 0.6, py - m * 0.34),
                    (px - side * m * 0.1, py - m * 0.24),
                    (px + side * m * 0.3, py - m * 0.4),
                    (px + side * m * 0.62, py + 4, 1),
                    (px, py + 9),
                ]
            )
            for i in range(r.randint(2, 5)):
                q = px + side * (m * 0.5 - i * 9)
                hang += limb([(q, py + 2, 2.2), (q + side * 4, py + r.uniform(20, 60), 1.7), (q - side * 3, py + r.uniform(50, 120), 0.4)])
    for i in range(3):
        q, s = x + w * (-0.22 + i * 0.2), r.uniform(0.5, 1.1)
        hang += limb([(q, top + 12, 5 * s), (q + 8 * s, top - 34 * s, 3.4 * s), (q + 2, top - 70 * s, 2 * s)])
        for dx, dy, m in ((-16, -58, 34), (20, -74, 30), (2, -98, 24)):
            green += cut(
                [
                    (q + (dx - m) * s, top + dy * s, 1),
                    (q + (dx - m * 0.4) * s, top + (dy - m * 0.5) * s),
                    (q + (dx + m * 0.4) * s, top + (dy - m * 0.46) * s),
                    (q + (dx + m) * s, top + dy * s, 1),
                    (q + dx * s, top + (dy + 5) * s),
                ]
            )
    return body, light, green, hang


def rocks_(a, T, id, spec, col, leaves):
    parts = [pillar(x, w, top, seed) for x, w, top, seed in spec]
    g = a.lin(id + "-g", [(0, col[0]), (1, col[1])], 60, 980)
    body, light, green, hang = ("".join(p[i] for p in parts) for i in range(4))
    return tiled(
        id,
        P(body, "#1B1636", opacity=0.16, filter=a.blur("soft12", 12), transform="translate(-12 9)"),
        P(body, g),
        P(light, T["rimfar"], opacity=0.16),
        P(hang, leaves, opacity=0.9),
        P(green, leaves),
    )


def cliff():
    k = Kit("cliff")
    T = CLIFF
    leaf1, leaf2 = mix(T["moss2"], "#C57489", 0.52), mix(T["moss2"], "#6A3A74", 0.42)
    layers(
        k,
        lambda a: sky(a, T),
        lambda a: far_mountains(a, T, wide(RIDGE_BACK, 130), wide(RIDGE_FRONT, 200), " ", " ") + haze(a, T, "haze1", 560, 860, T["haze"], 0.8),
        lambda a: rocks_(a, T, "far-rocks", [(210, 130, 250, 3), (640, 100, 420, 5), (1560, 170, 190, 9), (1840, 90, 470, 12)], ["#8E5382", "#E29A92"], leaf1)
        + haze(a, T, "haze2", 560, 900, T["haze"], 0.8),
        lambda a: rocks_(a, T, "back-rocks", [(430, 190, 330, 21), (1180, 150, 480, 23)], ["#70417A", "#C97F8C"], leaf2)
        + haze(a, T, "haze3", 600, 960, T["haze2"], 0.6),
        lambda a: rocks_(a, T, "front-rocks", [(60, 230, -60, 31), (1450, 180, 90, 37)], ["#54326E", "#9D5F84"], mix(leaf2, "#41305E", 0.3))
        + haze(a, T, "haze4", 640, 940, T["haze2"], 0.45),
        lambda a: edges.herbs(a, T),
        late=lambda a: sky(a, later(T)),
    )
    k.save()


# ---- a hundred fires ------------------------------------------------------------------------------------------------
CAMP = dict(
    DUSK,
    name="camp",
    sheetfn=rain_sheets,
    moon=(1480, 230, 64),
    tale=None,
    stars=[(420, 150, 6), (640, 96, 4), (900, 170, 5), (1120, 110, 6), (1700, 150, 4)],
    sky=[(0, "#1E2350"), (0.2, "#2F2F66"), (0.38, "#54407A"), (0.52, "#935678"), (0.64, "#E08A62"), (1, "#E08A62")],
    sheets=["#12143A", "#20214F", "#3A3268"],
    mist=["#6E4F80", "#C4766F"],
    halo="#FFD9A0",
    far=["#43396F", "#B46E74"],
    far2=["#332C5E", "#8A5370"],
    rimfar="#F7B077",
    mid=["#2A2450", "#6A4266"],
    water="#F0A36C",
    house="#1C1840",
    roof="#171338",
    window="#FFC45E",
    grove=["#2B2752", "#6A4568"],
    grove2=["#201D42", "#4F365A"],
    haze="#D9825F",
    haze2="#8A5468",
    near="#080920",
    near2="#131433",
    near3="#25234A",
)


def camp_tent(x, y, s):
    return cut([(x - 46 * s, y, 1), (x - 24 * s, y - 26 * s), (x, y - 46 * s, 1), (x + 25 * s, y - 25 * s), (x + 46 * s, y, 1)])


def flame(x, y, s):
    return cut([(x - 7 * s, y, 1), (x - 8 * s, y - 9 * s), (x - 1 * s, y - 24 * s, 1), (x + 7 * s, y - 11 * s), (x + 7 * s, y, 1)])


def camp_rows(a, T, spec, seed):
    """Rows of tents with a fire to every few of them, and the smoke that goes straight up. spec = [(x0, x1, y, size)]"""
    r = random.Random(seed)
    tents = doors = fires = smoke = ""
    glows = []
    for x0, x1, y, s in spec:
        x = x0
        while x < x1:
            if r.random() < 0.62:
                tents += camp_tent(x, y, s)
                doors += cut([(x - 9 * s, y, 1), (x, y - 30 * s, 1), (x + 9 * s, y, 1)]) if r.random() < 0.6 else ""
            else:
                fires += flame(x, y + 2, s)
                glows.append((x, y - 8 * s, 90 * s))
                smoke += limb([(x, y - 28 * s, 1.5), (x + 8 * s, y - 80 * s, 4 * s), (x - 6 * s, y - 150 * s, 6 * s), (x + 12 * s, y - 250 * s, 1)])
            x += r.uniform(70, 116) * s
    light = [
        f'<circle cx="{n(x)}" cy="{n(y)}" r="{n(q)}" fill="{a.rad(f"fire{seed}-{i}", [(0, T["glow"], .62), (.35, T["glow"], .2), (1, T["glow"], 0)], x, y, q)}"/>'
        for i, (x, y, q) in enumerate(glows)
    ]
    return tiled(f"camp{seed}", P(smoke, T["haze"], opacity=0.18), P(tents, T["house"]), P(doors, T["window"], opacity=0.85), *light, P(fires, T["halo"]))


def camp():
    k = Kit("camp")
    T = CAMP
    layers(
        k,
        lambda a: sky(a, T),
        lambda a: far_mountains(a, T, flip(RIDGE_BACK), flip(RIDGE_FRONT), " ", " ") + haze(a, T, "haze1", 520, 700, T["haze"], 0.6),
        lambda a: terraces(a, T)
        + camp_rows(
            a, T, [(150, 560, 592, 0.5), (1540, 1740, 634, 0.5), (60, 660, 628, 0.6), (1320, 1870, 696, 0.8), (-60, 900, 718, 0.9), (1010, 1900, 792, 1.15)], 5
        )
        + haze(a, T, "haze2", 660, 880, T["haze2"], 0.5),
        lambda a: grove(a, T, [(330, -20, 20, 26, -12, 4), (1240, 40, 16, -18, 8, 3)], "grove-back", T["grove"], 27)
        + camp_rows(a, T, [(500, 1150, 842, 1.6), (1380, 1900, 850, 1.5)], 8)
        + haze(a, T, "haze3", 620, 900, T["haze2"], 0.4),
        lambda a: grove(a, T, [(120, -20, 32, -26, 14, 5), (1660, -20, 30, 28, -14, 5)], "grove-front", T["grove2"], 29)
        + haze(a, T, "haze4", 660, 900, T["haze2"], 0.35),
        lambda a: edges.awning(a, T),
        late=lambda a: sky(a, later(T, "dawn")),
    )
    k.save()


# ---- the moon, as near as it comes ----------------------------------------------------------------------------------
FIELD = dict(
    DUSK,
    name="moonfield",
    sheetfn=mist_sheets,
    moon=(1010, 430, 330),
    stars=[(300, 160, 7), (420, 96, 4), (520, 220, 5), (1500, 130, 6), (1640, 210, 4), (1740, 110, 7)],
    sky=[(0, "#26366B"), (0.2, "#3A5288"), (0.38, "#5F7BA6"), (0.52, "#93A6BE"), (0.64, "#D3CFC8"), (1, "#D3CFC8")],
    sheets=["#16204A", "#24366A", "#3D5488"],
    mist=["#8FA3BE", "#DAD3C6"],
    disc="#FFF3D2",
    halo="#FFEFC6",
    tale="#F1DCAE",
    far=["#5B7399", "#B4BCC4"],
    far2=["#465D87", "#8C9DB2"],
    rimfar="#FFF0CC",
    mid=["#33476F", "#6D82A0"],
    water="#E9E2CE",
    house="#1F2D55",
    roof="#182447",
    window="#FFD27A",
    grove=["#33466E", "#72859F"],
    grove2=["#253659", "#566B8B"],
    haze="#D5D3CA",
    haze2="#8899B0",
    near="#080E26",
    near2="#131D3D",
    near3="#253457",
)


def rise(pts):
    return cut([(-80, H + 20, 1), (-80, pts[0][1], 1)] + pts + [(W + 80, pts[-1][1], 1), (W + 80, H + 20, 1)], d=0)


def stack(x, y, s):
    return cut(
        [
            (x - 52 * s, y + 4, 1),
            (x - 50 * s, y - 40 * s),
            (x - 20 * s, y - 86 * s),
            (x, y - 98 * s, 1),
            (x + 22 * s, y - 84 * s),
            (x + 50 * s, y - 38 * s),
            (x + 52 * s, y + 4, 1),
        ]
    ) + limb([(x, y - 90 * s, 3 * s), (x + 2, y - 120 * s, 1.6 * s)])


def crow_man(x, y, s, lean=0):
    """A scarecrow, with arrows in his hat."""
    return (
        limb([(x, y + 6, 4 * s), (x + lean, y - 120 * s, 3 * s)])
        + limb([(x - 52 * s + lean, y - 92 * s, 3 * s), (x + 52 * s + lean, y - 86 * s, 3 * s)])
        + cut(
            [
                (x - 40 * s + lean, y - 92 * s, 1),
                (x + 40 * s + lean, y - 88 * s, 1),
                (x + 30 * s, y - 40 * s, 1),
                (x + 8 * s, y - 50 * s),
                (x - 26 * s, y - 38 * s, 1),
            ]
        )
        + cut([(x - 34 * s + lean, y - 116 * s, 1), (x + lean, y - 142 * s, 1), (x + 36 * s + lean, y - 114 * s, 1)])
        + cut([(x + lean - 14 * s, y - 108 * s), (x + lean, y - 122 * s), (x + lean + 14 * s, y - 108 * s), (x + lean, y - 92 * s)])
        + "".join(limb([(x + lean + q * s, y - 128 * s, 1.4 * s), (x + lean + q * 1.8 * s, y - 176 * s, 1.2 * s)]) for q in (-14, 2, 15))
    )


def ears(x0, x1, y, seed, h):
    r = random.Random(seed)
    d = ""
    x = x0
    while x < x1:
        d += limb([(x, y + 8, 2), (x + r.uniform(-4, 6), y - h * r.uniform(0.5, 1), 1.2), (x + r.uniform(6, 16), y - h * r.uniform(0.6, 1.06), 0.4)])
        x += r.uniform(9, 22)
    return d


def field(a, T, id, line, y, col, things, seed, h):
    g = a.lin(id + "-g", [(0, col), (1, mix(col, T["haze2"], 0.5))], y - 60, y + 240)
    return tiled(id, P(things + ears(0, W, y, seed, h), col)) + P(rise(line), g)


def moonfield():
    k = Kit("moonfield")
    T = FIELD
    flat = lambda y, b: [(0, y), (480, y - b), (960, y), (1440, y + b * 0.6), (1920, y)]
    layers(
        k,
        lambda a: sky(a, T),
        lambda a: far_mountains(a, T, wide(flip(RIDGE_BACK), 130), wide(flip(RIDGE_FRONT), 120), " ", " ") + haze(a, T, "haze1", 640, 800, T["haze"], 0.6),
        lambda a: terraces(a, T, [(-300, 2300, 746)])
        + P(areca(1560, 740, 110, T, 3, -8) + areca(360, 742, 90, T, 5, 7), T["house"])
        + stilt_house(1640, 744, 0.8, T)
        + stilt_house(250, 746, 0.6, T, -1)
        + haze(a, T, "haze2", 700, 900, T["haze2"], 0.5),
        lambda a: field(
            a,
            T,
            "field-back",
            flat(800, 14),
            800,
            T["grove"][0],
            stack(300, 800, 1) + stack(1500, 806, 1.2) + crow_man(760, 800, 0.9, 5) + crow_man(1160, 802, 0.8, -5),
            4,
            22,
        )
        + haze(a, T, "haze3", 720, 920, T["haze2"], 0.4),
        lambda a: field(
            a,
            T,
            "field-front",
            flat(880, 18),
            880,
            T["grove2"][0],
            stack(120, 880, 1.7) + crow_man(560, 876, 1.6, -9) + stack(1730, 884, 1.5) + crow_man(1330, 884, 1.4, 8),
            9,
            40,
        )
        + haze(a, T, "haze4", 800, 980, T["haze2"], 0.35),
        lambda a: edges.sheaves(a, T),
        late=lambda a: sky(a, later(T)),
    )
    k.save()


# ---- a staircase of water, and whoever stands in it ------------------------------------------------------------------
STEPS = dict(
    DUSK,
    name="steps",
    sheetfn=mist_sheets,
    moon=(1180, 560, 190),
    tale=None,
    stars=[(420, 120, 5), (560, 176, 4), (1660, 130, 5)],
    sky=[(0, "#2E6476"), (0.18, "#5B8F8C"), (0.34, "#A9BC92"), (0.48, "#F6D58C"), (0.62, "#FFB765"), (1, "#FFB765")],
    sheets=["#1D3F5A", "#356577", "#6B958C"],
    mist=["#E9B877", "#FFD793"],
    disc="#FFF3C4",
    halo="#FFE79C",
    far=["#7F9C8C", "#F0C583"],
    far2=["#55807F", "#CDB583"],
    rimfar="#FFE7A6",
    mid=["#2F5E6C", "#6B8C7E"],
    water="#FFDD8C",
    house="#234659",
    roof="#1B394C",
    window="#FFE08A",
    grove=["#2F6068", "#8AA282"],
    grove2=["#1F4655", "#5C8278"],
    haze="#FBCD84",
    haze2="#A9B589",
    near="#081E28",
    near2="#12323F",
    near3="#245360",
)


def wader(x, y, s, f=1, look=0):
    """A heron on one leg, up to the ankle in water."""
    q = lambda *pts: [(x + f * p[0] * s, y + p[1] * s) + tuple(p[2:]) for p in pts]
    w = lambda *pts: limb([(x + f * p[0] * s, y + p[1] * s, p[2] * s) for p in pts])
    body = cut(q((-58, -92, 1), (-30, -122), (4, -138), (34, -134), (44, -118), (30, -98), (0, -88), (-34, -84)))
    neck = w((30, -124, 11), (50, -150, 8), (40, -182, 6), (34, -206 - look, 6), (46, -226 - look, 7))
    bill = cut(q((42, -236 - look, 1), (60, -232 - look), (104, -216 - look, 1), (58, -218 - look), (42, -220 - look)))
    return (
        body
        + neck
        + bill
        + w((44, -234 - look, 3), (20, -238 - look, 2), (2, -228 - look, 0.6))
        + w((4, -92, 4), (8, -46, 2.6), (4, 6, 2.6))
        + w((-8, -92, 4), (-26, -62, 2.6), (-4, -44, 2))
        + w((-44, -94, 6), (-70, -80, 3), (-84, -70, 0.8))
    )


def shore(a, T, id, plates, col, waders, seed):
    """Steps of water with a bank each, and those who stand in them."""
    out = [
        plate(L + ox, R + ox, y, seed + i, a.lin(f"{id}{i}", [(0, mix(col, T["water"], 0.12)), (1, mix(col, T["haze2"], 0.3))], y, y + 130), T["water"], 0.75)
        for i, (L, R, y) in enumerate(plates)
        for ox in (-W, 0, W)
        if R + ox > -60 and L + ox < W + 60
    ]
    birds = "".join(wader(*w) for w in waders)
    rims = P(birds, T["disc"], opacity=0.5, transform="translate(1.6 -1.6)")
    return "".join(out) + tiled(id, rims, P(birds, mix(col, T["near"], 0.35)))


def steps():
    k = Kit("steps")
    T = STEPS
    stair = [(-120 + 118 * i, 520 + 150 * i, 592 + 30 * i) for i in range(7)] + [(1330 - 40 * i, 1990 + 30 * i, 610 + 42 * i) for i in range(5)]
    layers(
        k,
        lambda a: sky(a, T),
        lambda a: far_mountains(a, T, wide(flip(RIDGE_FRONT), -20), wide(RIDGE_BACK, 150), " ", " ") + haze(a, T, "haze1", 520, 720, T["haze"], 0.6),
        lambda a: terraces(a, T, sorted(stair, key=lambda p: p[2]) + [(-300, 2300, 836)])
        + stilt_house(210, 594, 0.7, T)
        + stilt_house(1700, 612, 0.6, T, -1)
        + P(areca(1610, 614, 92, T, 3, -8) + areca(300, 596, 76, T, 5, 6), T["house"])
        + G(None, heron(760, 330, 0.9), heron(850, 296, 0.7, 0.8), heron(690, 290, 0.54), heron(930, 350, 0.46, 0.9), fill=T["disc"])
        + haze(a, T, "haze2", 680, 880, T["haze2"], 0.4),
        lambda a: shore(a, T, "far-shore", [(60, 900, 730), (980, 1860, 756)], T["grove"][0], [(560, 742, 0.74), (1240, 766, 0.86, -1, 8)], 31)
        + haze(a, T, "haze3", 700, 920, T["haze2"], 0.4),
        lambda a: grove(a, T, [(1490, -20, 28, 26, -12, 5), (1560, 90, 16, -12, 8, 4)], "grove-front", T["grove2"], 33)
        + shore(a, T, "near-shore", [(-240, 700, 822), (740, 1640, 850)], T["grove2"][0], [(250, 838, 1.4, 1, 10), (1100, 864, 1.2, -1)], 35)
        + haze(a, T, "haze4", 780, 980, T["haze2"], 0.35),
        lambda a: edges.fronds(a, T),
        late=lambda a: sky(a, later(T, "dawn")),
    )
    k.save()


# ---- one light on a hill, and many that are out ----------------------------------------------------------------------
HILL = dict(
    DUSK,
    name="hill",
    sheetfn=rain_sheets,
    moon=(1490, 330, 54),
    tale=None,
    stars=[(430, 240, 6), (560, 300, 4), (760, 210, 5), (1180, 230, 7), (1290, 290, 4), (1700, 240, 5)],
    sky=[(0, "#141B5C"), (0.2, "#20348A"), (0.38, "#3563AE"), (0.52, "#66A0C6"), (0.64, "#B5D8CC"), (1, "#B5D8CC")],
    sheets=["#0E1245", "#182468", "#274389"],
    mist=["#5E93BE", "#A5CFCB"],
    disc="#F4F6DC",
    halo="#D6ECD8",
    far=["#3E6DAA", "#93C3C8"],
    far2=["#2C5494", "#6FA5BC"],
    rimfar="#D2EAD8",
    mid=["#203C7C", "#4B7CA4"],
    water="#BFE0D2",
    house="#15265F",
    roof="#101D50",
    window="#2A4A86",
    grove=["#213E7E", "#5A8CAE"],
    grove2=["#172C66", "#3F6C99"],
    haze="#A3CDCB",
    haze2="#5B8DB0",
    near="#060A2A",
    near2="#0F1746",
    near3="#1C2C66",
)


def post(x, y, s, f=1):
    """A lantern on its post, put out."""
    return (
        limb([(x, y + 6, 5 * s), (x, y - 96 * s, 4 * s), (x + f * 2 * s, y - 150 * s, 3 * s)])
        + limb([(x - f * 8 * s, y - 138 * s, 3 * s), (x + f * 22 * s, y - 146 * s, 3 * s), (x + f * 44 * s, y - 138 * s, 2 * s)])
        + lamp_d(x + f * 36 * s, y - 130 * s, 0.95 * s)
    )


def one_light(a, T):
    """A hill with a road round it, a dark lantern at each bend, and at the top the one that somebody has lit."""
    hill = cut(
        [
            (330, 900),
            (470, 770),
            (640, 690),
            (760, 590),
            (860, 470),
            (930, 418),
            (1010, 408),
            (1080, 430),
            (1150, 510),
            (1230, 600),
            (1370, 680),
            (1520, 770),
            (1680, 900),
            (1700, 1100, 1),
            (310, 1100, 1),
        ],
        d=0,
    )
    road = limb(
        [
            (1010, 408, 3),
            (1060, 452, 5),
            (980, 492, 6),
            (890, 524, 7),
            (1000, 566, 9),
            (1150, 596, 10),
            (1040, 644, 11),
            (800, 672, 13),
            (900, 726, 16),
            (1220, 760, 18),
            (1100, 860, 26),
        ]
    )
    posts = "".join(
        post(x, y, s, f)
        for x, y, s, f in ((905, 506, 0.34, 1), (1140, 578, 0.42, -1), (812, 652, 0.5, 1), (1236, 736, 0.62, -1), (640, 700, 0.5, 1), (1400, 706, 0.5, -1))
    )
    x, y = 1002, 306
    far_, near_ = (
        a.rad(f"light{i}", [(0, "#FFD583", o), (0.35, "#FFB95E", o * 0.42), (1, "#FFB95E", 0)], x, y, r) for i, (r, o) in enumerate(((380, 0.62), (120, 0.95)))
    )
    lantern_ = limb([(984, 412, 4), (984, 300, 3.4), (986, 278, 2.4)]) + limb([(976, 286, 2.6), (1002, 280, 2.6), (1018, 286, 1.6)])
    return tiled(
        "one-light",
        P(hill, a.lin("hill-g", [(0, T["mid"][0]), (1, T["mid"][1])], 420, 860)),
        P(road, T["water"], opacity=0.4),
        P(posts, T["house"]),
        f'<circle cx="{x}" cy="{y}" r="380" fill="{far_}"/>',
        P(lantern_, T["house"]),
        f'<circle cx="{x}" cy="{y}" r="120" fill="{near_}"/>',
        P(lamp_d(x, y - 20, 1.1), "#FFE9B0"),
    )


def hill():
    k = Kit("hill")
    T = HILL
    layers(
        k,
        lambda a: sky(a, T),
        lambda a: far_mountains(a, T, wide(flip(RIDGE_BACK), 60), wide(flip(RIDGE_FRONT), 60), " ", " ") + haze(a, T, "haze1", 520, 740, T["haze"], 0.6),
        lambda a: terraces(a, T, PLATES[6:]) + one_light(a, T) + haze(a, T, "haze2", 640, 880, T["haze2"], 0.5),
        lambda a: tiled("posts-back", P(post(300, 900, 1.7) + post(1520, 900, 1.6, -1), T["grove"][0]))
        + grove(a, T, [(60, 40, 16, 18, -8, 4)], "grove-back", T["grove"], 41)
        + haze(a, T, "haze3", 640, 920, T["haze2"], 0.4),
        lambda a: grove(a, T, [(1700, -20, 30, -28, 14, 5), (1776, 70, 17, 16, -8, 4)], "grove-front", T["grove2"], 43)
        + tiled("posts-front", P(post(560, 1000, 2.9, -1), T["grove2"][0]))
        + haze(a, T, "haze4", 680, 940, T["haze2"], 0.35),
        lambda a: edges.lamps(a, T),
        late=lambda a: sky(a, later(T, "dawn")),
    )
    k.save()


if __name__ == "__main__":
    for part in sys.argv[1:] or ("cliff", "camp", "moonfield", "steps", "hill"):
        globals()[part]()
