"""The third chapter from dawn to noon: a view for each of its fifteen stages, with one thing in it to remember. A folder of art each, named as in VIEWS at the end;
six of them have the sheet of a last fight, too. What is walked on is the sky's and the rooms' own. What stands by the road: daylight_road.py."""
import re, sys
from sky import *
import indoors as I, sky_road as R
from hours import mist_sheets, rain_sheets


# ---- light ---------------------------------------------------------------------------------------------------
def hour(name, sun, sky_, air, dark, cloth, cloth2, field="#B7C87C", light="#FFF6D8", sheets=None, sheetfn=dawn_sheets, **more):
    """A whole palette from the colour of the air and the darkest paper: each layer is one clear step darker towards the viewer."""
    c = lambda t: mix(air, dark, t)
    up = lambda t: mix(air, light, t)
    s = sheets or [mix(sky_[0], dark, 0.34), mix(sky_[1], dark, 0.16), mix(sky_[2], light, 0.12)]
    T = dict(
        DAWN,
        name=name,
        sheetfn=sheetfn,
        sun=sun,
        cranes=[],
        sky=list(zip((0, 0.2, 0.38, 0.54, 0.66, 1), sky_ + [sky_[-1]] * (6 - len(sky_)))),
        sheets=s,
        mist=[mix(sky_[-1], air, 0.4), light],
        disc=mix(light, "#FFFFFF", 0.5),
        halo=light,
        tale=mix(light, sky_[-1], 0.7),
        far=[c(0.2), up(0.5)],
        far2=[c(0.32), up(0.2)],
        rimfar=light,
        cloud=[mix(light, "#FFFFFF", 0.3), up(0.5), c(0.1)],
        cloud2=[up(0.6), up(0.22), c(0.16)],
        mid=[c(0.46), c(0.14)],
        water=up(0.75),
        house=c(0.66),
        roof=c(0.76),
        window="#FFE3A0",
        cloth=cloth,
        cloth2=cloth2,
        field=field,
        grove=[c(0.54), c(0.16)],
        grove2=[c(0.74), c(0.3)],
        haze=up(0.5),
        haze2=air,
        near=mix(dark, "#0B1020", 0.55),
        near2=mix(dark, "#0B1020", 0.25),
        near3=mix(air, dark, 0.86),
    )
    return dict(T, **more)


def look(T, k=0):
    """Pieces from beside the road, drawn in the colours of a sheet; k dulls them towards the air."""
    c = lambda x: mix(x, T["haze2"], k)
    L = Look(
        body=c(T["house"]),
        face=c(mix(T["house"], T["haze2"], 0.3)),
        deep=c(T["roof"]),
        light=c(T["cloud2"][0]),
        lamp=c(T["window"]),
        lamp2=c(mix(T["window"], T["cloth"], 0.5)),
        cloth=c(T["cloth"]),
        cloth2=c(T["cloth2"]),
        cloth3=c(mix(T["mid"][1], T["disc"], 0.3)),
        leaf=c(mix(T["house"], T["field"], 0.3)),
        leaf2=c(mix(T["house"], T["field"], 0.6)),
        straw=c(mix(T["cloth2"], T["house"], 0.14)),
        straw2=c(mix(T["cloth2"], T["house"], 0.4)),
        cloud=c(T["cloud2"][0]),
        cloud2=c(T["cloud2"][1]),
    )
    L.rim = mix(T["halo"], L.face, 0.3)
    return L


def piece(a, T, fn, x, y, s, k=0, f=1):
    old, R.C = R.C, look(T, k)
    d = fn(a)
    R.C = old
    return f'<g transform="translate({n(x)} {n(y)}) scale({n(f*s,2)} {n(s,2)})">{d}</g>'


def rays(x, y, r0, r1, k, turn=0, wide=0.42):
    """Slits of light round a middle."""
    t = 2 * math.pi / k
    return "".join(poly(*(rot(q, 0, turn + i * t + e * t * wide * 0.5, x, y) for q, e in ((r0, -1), (r1, -1), (r1, 1), (r0, 1)))) for i in range(k))


def smooth(*y, x0=-80, x1=2000):
    """A calm edge from left to right, closed below."""
    return cut(
        [(x0, H + 20, 1), (x0, y[0], 1)] + [(x0 + (x1 - x0) * (i + 1) / len(y), v) for i, v in enumerate(y[1:-1])] + [(x1, y[-1], 1), (x1, H + 20, 1)], d=0
    )


# ---- somebody in the distance ------------------------------------------------------------------------------------
def q_(x, y, s, f=1):
    return lambda *p: [(x + f * u[0] * s, y + u[1] * s) + tuple(u[2:]) for u in p]


def limb_(x, y, s, f, *p):
    return limb([(x + f * u * s, y + v * s, w * s) for u, v, w in p])


def robe(x, y, s=1, f=1, hat=1, arm=None):
    """A person of paper: robe, head, hat; arm = where a hand points."""
    q = q_(x, y, s, f)
    d = cut(q((-15, 0, 1), (-11, -28), (-8, -50, 1), (7, -51, 1), (10, -28), (15, 0, 1), (0, -3))) + dot(x + f * s, y - 59 * s, 8 * s)
    if hat == 1:
        d += cut(q((-17, -61, 1), (1, -76, 1), (19, -60, 1)))
    if hat == 2:
        d += dot(x - f * 6 * s, y - 68 * s, 5 * s)
    return d + (limb_(x, y, s, f, (4, -45, 4), (arm[0] * 0.6, (arm[1] - 45) * 0.5 - 6, 3), (arm[0], arm[1], 1.6)) if arm else "")


def pony(x, y, s=1, f=1, step=0):
    q = q_(x, y, s, f)
    L = lambda *p: limb_(x, y, s, f, *p)
    return (
        cut(q((-34, -44), (-20, -54), (4, -50), (26, -54), (36, -42), (28, -28), (0, -25), (-26, -28)))
        + cut(q((16, -48, 1), (28, -72), (38, -88, 1), (44, -80), (60, -66), (60, -58, 1), (46, -60), (42, -48), (32, -32, 1)))
        + L((-32, -48, 4), (-48, -44, 6), (-52, -14, 1))
        + L((-26, -36, 6), (-30 - step, -16, 3), (-26 - step, 0, 3))
        + L((-16, -32, 6), (-12 + step, -14, 3), (-16 + step, 0, 3))
        + L((18, -32, 6), (18 - step, -14, 3), (14 - step, 0, 3))
        + L((28, -38, 6), (34 + step, -18, 3), (32 + step, 0, 3))
    )


def parasol_d(x, y, R_, stick=0, an=0):
    """Its cloth, and its stick, as cuts; upside down with a negative radius."""
    t = math.radians(an)
    r = lambda u, v, *c: rot(u, v, t, x, y) + c
    h = abs(R_) * 0.42 * (1 if R_ > 0 else -1)
    e = abs(R_)
    return cut(
        [r(0, -h, 1), r(e * 0.62, -h * 0.74), r(e, 0, 1), r(e * 0.5, -h * 0.1), r(0, 0, 1), r(-e * 0.5, -h * 0.1), r(-e, 0, 1), r(-e * 0.62, -h * 0.74)]
    ), limb([r(0, -h - h * 0.16, e * 0.012 + 1), r(0, (stick or e) * (1 if R_ > 0 else -1), e * 0.016 + 1)])


def kite_(a, T, x, y, s, an=0):
    w, f, t = kite_d(x, y, s, an)
    return P(t, T["cloth2"]) + P(w, T["cloth"]) + P(f, T["house"])


def envelope(x, y, w, an=0):
    """A letter that flies: its sheet, the flap, the seal."""
    t = math.radians(an)
    r = lambda u, v, *c: rot(u * w, v * w, t, x, y) + c
    return (
        cut([r(-0.5, -0.32, 1), r(0.5, -0.34, 1), r(0.48, 0.33, 1), r(-0.49, 0.34, 1)]),
        cut([r(-0.5, -0.32, 1), r(0.5, -0.34, 1), r(0.02, 0.07, 1)]),
        dot(*r(0.02, 0.04), w * 0.07),
    )


def drum(x, y, w, h):
    """A barrel drum from the side: belly, skin, studs."""
    return (
        cut(
            [
                (x - w * 0.42, y - h, 1),
                (x + w * 0.42, y - h, 1),
                (x + w * 0.5, y - h * 0.5),
                (x + w * 0.42, y, 1),
                (x - w * 0.42, y, 1),
                (x - w * 0.5, y - h * 0.5),
            ]
        ),
        cut([(x - w * 0.44, y - h, 1), (x, y - h - h * 0.16), (x + w * 0.44, y - h, 1), (x, y - h + h * 0.12)]),
        "".join(dot(x + u * w * 0.42, y - v * h, w * 0.022 + 1) for v in (0.12, 0.88) for u in (-0.75, -0.38, 0, 0.38, 0.75)),
    )


def drum_face(x, y, r, c, turn=0):
    """A drum from the front, with its three commas. c = rim, skin, sign"""
    comma = "M-2 -4C-20 -15 -22 -42 1 -53C27 -54 42 -37 46 -20C35 -37 17 -41 7 -31C0 -23 4 -11 -2 -4Z"
    return (
        P(dot(x, y, r), c[0])
        + P(dot(x + r * 0.01, y - r * 0.01, r * 0.84), c[1])
        + f'<g fill="{c[2]}" transform="translate({n(x)} {n(y)}) scale({n(r*.0105,2)}) rotate({turn})">'
        + "".join(f'<path transform="rotate({j*120})" d="{comma}"/>' for j in range(3))
        + "</g>"
        + P("".join(dot(*rot(r * 0.92, 0, j * math.pi / 12, x, y), r * 0.028) for j in range(24)), c[1])
    )


def chair(x, y, s, f=1):
    """A plain chair that looks to the right."""
    L = lambda *p: limb_(x, y, s, f, *p)
    return (
        L((-13, 0, 2.4), (-12, -26, 2.4), (-15, -62, 2.2))
        + L((14, 0, 2.4), (13, -26, 2.4))
        + cut(q_(x, y, s, f)((-15, -30, 1), (16, -31, 1), (16, -25, 1), (-14, -24, 1)))
        + cut(q_(x, y, s, f)((-18, -66, 1), (-12, -66, 1), (-9, -40, 1), (-14, -40, 1)))
    )


def near_(a, T, top=(), low=()):
    """Right before the viewer's eyes: what sags in from above, what stands below; the middle is free."""
    f = a.blur("soft1", 1.2, -700, -200, 3300, 1500)
    return G(
        "near", *[x for i, d in enumerate(list(low)[::-1] + list(top)[::-1]) if d for x in around(f"near-{i}", d, (T["near2"], T["near"])[i % 2], filter=f)]
    )


def fringe(x0=-330, x1=560):
    """The edge of a parasol right over one's head."""
    m = (x1 - x0) / 9
    y = lambda x: 86 - 110 * ((x - x0) / (x1 - x0) * 2 - 1) ** 2
    up = cut([(x0, -60, 1), (x1, -60, 1), (x1, y(x1), 1), ((x0 + x1) / 2, y((x0 + x1) / 2)), (x0, y(x0), 1)])
    return up, "".join(
        cut([(x0 + i * m, y(x0 + i * m) - 6, 1), (x0 + (i + 0.94) * m, y(x0 + (i + 0.94) * m) - 6, 1), (x0 + (i + 0.36) * m, y(x0 + i * m + m / 2) + 40, 1)])
        for i in range(9)
    )


def rice(seed=0):
    return ear(470 + seed, 1146, 150, 70, 1.6) + ear(560 + seed, 1146, 104, 56, 1.3) + ear(1500 + seed, 1146, 124, 62, 1.4), blades(
        520 + seed, 1146, 130, 7, 4, 1.6
    ) + blades(1460 + seed, 1146, 100, 8, 3, 1.5)


def heap(*spec):
    return "".join(disc(x + u * s, 1108 + v * s, r * s) for x, s in spec for u, v, r in PUFF)


def line_of(x0, y0, x1, y1, sag, s, kind, seed):
    q = (x0, y0, x1, y1, sag)
    h = hung(*q, seed, s, kind)
    return line_d(*q, 2.6) + h[0] + h[2], h[1]


def clouds(a, T, id, y, spec, k=2):
    c = T["cloud" if k == 1 else "cloud2"]
    return bank(a, T, id, y, spec, c, mix(c[0], "#FFFFFF", 0.5))


def twice(a, fn):
    """A sheet of two halves, so that what one remembers isn't on every screen. What crosses a seam must be the same in both. fn takes whether it is the first."""
    first, second = fn(True), fn(False)
    for id in re.findall(r' id="([^"]+)"', second):
        second = second.replace(f'id="{id}"', f'id="{id}-b"').replace(f'"#{id}"', f'"#{id}-b"')
    half = a.clip("half", box(0, 0, W, H))
    return f'<g clip-path="{half}">{first}</g><g transform="translate({W} 0)"><g clip-path="{half}">{second}</g></g>'


def wide_sheet(k, fn):
    k.put("layer-2", 2 * W, H, 0, 0, lambda a: twice(a, lambda first: fn(a, first)), tiles=True, scroll=0.2)


def sheets(k, T, far_, middle_, back, front, near, fog=(0.45, 0.78, 0.5, 0.4), low=1, halves=False):
    """Sky, four sheets and what is near; each sheet ends in the air of the hour. With halves, the middle one is twice as wide."""
    if halves:
        wide_sheet(k, lambda a, first: middle_(a, T, first) + haze(a, T, "haze2", 560, 830, T["haze2"], fog[1]))
    k.sheet("sky-late", lambda a: T.get("skyfn", day_sky)(a, later(T)))
    layers(
        k,
        lambda a: T.get("skyfn", day_sky)(a, T),
        lambda a: far_(a, T) + haze(a, T, "haze1", 620, 860, T["haze2"], fog[0]),
        None if halves else lambda a: middle_(a, T) + haze(a, T, "haze2", 560, 830, T["haze2"], fog[1]),
        lambda a: back(a, T) + haze(a, T, "haze3", 580, 860, T["haze2"], fog[2]),
        lambda a: front(a, T) + haze(a, T, "haze4", 620, 880, T["haze2"], fog[3]) + (below(a, T, low) if low else ""),
        lambda a: near(a, T),
    )


def later(T):
    """The same sky at the end of the stage, in the same cut: the light of the next one rises from the horizon. It comes over the first one where a theme's sky can give way."""
    N = {
        "wedding": KITES,
        "kites": DANCE,
        "parasols": LIGHT,
        "light-rain": CHAIR,
        "great-chair": STAIR,
        "drum-stair": LET,
        "let-fields": FEAST,
        "pillows": THUNDER,
        "thunder": CLEAR,
        "clear-sky": RIDGE,
        "whole-road": NOON_,
        "highest-roof": DANCE,
    }[T["name"]]
    up = (0, 0.1, 0.26, 0.46, 0.64, 0.64)
    return dict(
        T,
        sky=[(t, mix(c, d, k)) for (t, c), (_, d), k in zip(T["sky"], N["sky"], up)],
        sheets=[mix(c, d, k) for c, d, k in zip(T["sheets"], N["sheets"], up)],
        mist=[mix(c, d, 0.5) for c, d in zip(T["mist"], N["mist"])],
    )


def arena(k, T, fn, low=1):
    k.sheet("arena", lambda a: fn(a, T) + haze(a, T, "haze2", 590, 850, T["haze2"], 0.76) + (below(a, T, low) if low else ""), 0.15)


# ---- 31: a wedding rides on the clouds --------------------------------------------------------------------------------
WEDDING = hour(
    "wedding",
    (1290, 486, 196),
    ["#8C86C0", "#B79CC8", "#E3B0C2", "#F9CBB4", "#FFE2BE"],
    "#E2B4C0",
    "#5A4A86",
    "#F0A09A",
    "#FFE0B0",
    light="#FFF2E0",
    sheetfn=mist_sheets,
)


def litter(x, y, s):
    """The bride's chair on its poles, with four who carry it."""
    q = q_(x, y, s)
    rf = cut(q((-46, -96, 1), (-30, -112), (0, -128, 1), (30, -112), (46, -96, 1), (36, -90, 1), (-36, -90, 1)))
    bx = cut(q((-32, -92, 1), (32, -92, 1), (29, -34, 1), (-29, -34, 1)))
    pl = limb_(x, y, s, 1, (-92, -42, 2.4), (0, -38, 3), (92, -42, 2.4))
    return rf + bx + pl + "".join(robe(x + u * s, y, s * 0.9, 1, 1) for u in (-84, -60, 60, 84)), cut(
        q((-24, -86, 1), (-4, -86, 1), (-12, -60), (-22, -42, 1))
    ) + cut(q((24, -86, 1), (4, -86, 1), (12, -60), (22, -42, 1)))


def wedding(a, T):
    """Small and high on their cloud: nobody on the road is taken for one of them."""
    way = lambda x: 498 - 96 * math.sin((x - 130) / 1660 * math.pi) ** 1.2 if 130 < x < 1790 else 498
    body = lamps = red = gold = ""
    s = 0.8
    for x, what in (
        (230, "lamp"),
        (322, "horn"),
        (456, "pony"),
        (604, "lamp"),
        (700, "man"),
        (900, "litter"),
        (1086, "lamp"),
        (1206, "bride"),
        (1352, "man"),
        (1440, "chest"),
        (1580, "pony"),
        (1712, "lamp"),
    ):
        y = way(x) + 8
        if what == "litter":
            d, cu = litter(x, y, s)
            body += d
            red += cu
        elif what == "lamp":
            body += robe(x, y, s) + limb([(x + 8, y - 16, 1.4), (x + 12, y - 80, 1.2), (x + 24, y - 82, 1)])
            lamps += lamp_d(x + 24, y - 81, 0.5)
        elif what == "horn":
            body += robe(x, y, s, 1, 2, (21, -38)) + cut([(x + 23, y - 49, 1), (x + 37, y - 62, 1), (x + 40, y - 51, 1)])
        elif what == "chest":
            body += robe(x - 13, y, s) + robe(x + 23, y, s) + limb([(x - 18, y - 32, 1.2), (x + 30, y - 32, 1.2)])
            gold += cut([(x - 5, y - 29, 1), (x + 16, y - 29, 1), (x + 14, y - 14, 1), (x - 4, y - 14, 1)])
        elif what == "man":
            body += robe(x, y, s, 1, 1) + limb([(x - 10, y, 1.3), (x - 12, y - 90, 1)])
            red += pennon(x - 12, y - 89, 40, 12, int(x))
        else:
            body += pony(x, y, s, 1, 5) + robe(x - 2, y - 30, s * 0.86, 1, 0 if what == "bride" else 1)
            if what == "bride":
                c, st = parasol_d(x + 2, y - 80, 28, 22, -6)
                red += c
                body += st
    hill_ = smooth(520, 506, 424, 410, 416, 486, 520)
    g = a.lin("way", [(0, T["cloud"][0]), (0.35, T["cloud"][1]), (1, T["cloud2"][2])], 520, 900)
    return (
        tiled(
            "wedding",
            P(hill_, "#2E1F4F", opacity=0.1, filter=a.blur("soft12", 12), transform="translate(-8 -10)"),
            P(body + red, T["halo"], opacity=0.8, transform="translate(2 -1.4)"),
            P(body, T["roof"]),
            P(red, T["cloth"]),
            P(gold, T["cloth2"]),
            P(lamps, T["window"]),
        )
        + P(hill_, g)
        + clouds(a, T, "bank-mid", 712, [(160, 90, False), (560, 50, True), (980, 110, False), (1400, 60, True), (1740, 96, True)])
    )


def v_wedding():
    k = Kit("wedding")
    T = WEDDING
    sheets(
        k,
        T,
        lambda a, T: tiled(
            "far",
            isle(a, T, 330, 430, 260, 160, 3, 3, (T["far"][0], T["far"][1], T["far"][1]))[0],
            isle(a, T, 1740, 380, 150, 96, 9, 2, (T["far"][0], T["far"][1], T["far"][1]), -1)[0],
        )
        + clouds(a, T, "bank-far", 596, [(120, 70, False), (470, 110, True), (900, 50, False), (1240, 84, False), (1640, 124, True)], 1),
        wedding,
        lambda a, T: masts(a, T, "back", [(420, 210, 14, -8, 170), (1500, 150, 15, 8, 200)], T["grove"], [(420, 330, 1496, 290, 110)], 3, 24),
        lambda a, T: masts(a, T, "front", [(1000, 40, 25, 12, 260)], T["grove2"], [(1006, 170, 1900, -40, 110), (40, -40, 1004, 190, 110)], 8, 30),
        lambda a, T: near_(a, T, line_of(-560, -70, 560, -50, 120, 60, "flag", 4), rice(-30)),
        fog=(0.3, 0.5, 0.35, 0.3),
    )
    k.save()


# ---- 32: the post flies ---------------------------------------------------------------------------------------------------
KITES = hour(
    "kites",
    (330, 470, 92),
    ["#3F9AA8", "#6DBDB8", "#A6D8C0", "#DCEBBE", "#FBF3C8"],
    "#BFDFC8",
    "#1F6272",
    "#F0A27C",
    "#FFE39A",
    light="#FFFBE2",
    sheetfn=morning_sheets,
)


def post_tower(x, y, h, s=1):
    """A mast with a nest of pigeon-holes, and arms for the kites."""
    d = (
        limb([(x - 34 * s, y, 8 * s), (x - 6 * s, y - h, 4 * s)])
        + limb([(x + 34 * s, y, 8 * s), (x + 6 * s, y - h, 4 * s)])
        + "".join(
            limb([(x - 30 * s * (1 - t), y - h * t, 2.6 * s), (x + 30 * s * (1 - t - 0.13), y - h * (t + 0.13), 2.6 * s)])
            + limb([(x + 30 * s * (1 - t), y - h * t, 2.6 * s), (x - 30 * s * (1 - t - 0.13), y - h * (t + 0.13), 2.6 * s)])
            for t in (0.08, 0.22, 0.36, 0.5, 0.64)
        )
    )
    b = box(x - 52 * s, y - h - 12 * s, x + 52 * s, y - h + 74 * s)
    holes = "".join(
        box(x - 46 * s + i * 24 * s, y - h + (4 + j * 24) * s, x - 28 * s + i * 24 * s, y - h + (22 + j * 24) * s) for i in range(4) for j in range(3)
    )
    rf = cut(swept(78 * s, y - h - 8 * s, 44 * s, 0.4, x, eave=10 * s))
    arm = limb([(x - 96 * s, y - h + 100 * s, 3 * s), (x, y - h + 92 * s, 4 * s), (x + 104 * s, y - h + 96 * s, 3 * s)])
    return d + b + arm, holes, rf


def great_letter(a, T, x, y, w, an, end, tail=7):
    """The post kite: a letter as large as a house, with a tail of letters. It lies deep in the haze, since the kites to hold on to are letters, too."""
    s_, fl, se = envelope(x, y, w, an)
    T = {**T, **{part: mix(T[part], T["haze2"], 0.5) for part in ("disc", "cloth", "cloth2")}}
    r = random.Random(5)
    st = limb([(x, y + w * 0.1, 1.4), ((x + end[0]) / 2 - 40, (y + end[1]) / 2 + 50, 1.4), (*end, 1.4)])
    tl = ""
    q = ""
    u, v = rot(-0.42 * w, 0.34 * w, math.radians(an), x, y)
    pts = [(u, v, 1.6)]
    for i in range(tail):
        u -= w * 0.2
        v += w * (0.11 + 0.1 * math.sin(i * 1.5))
        pts.append((u, v, 1.3))
        e = envelope(u, v + 12, w * (0.17 - i * 0.008), r.uniform(-24, 24))
        tl += e[0]
        q += e[1]
    return (
        P(s_, "#2E1F4F", opacity=0.13, filter=a.blur("soft12", 12), transform="translate(-12 12)")
        + P(st + limb(pts), T["halo"], opacity=0.9)
        + P(tl, T["cloth2"])
        + P(q, T["cloth"])
        + lit(s_, mix(T["disc"], T["cloth2"], 0.3), T["disc"], -3, 2)
        + P(fl, mix(T["cloth2"], T["cloth"], 0.25))
        + P(
            limb([(*rot(-0.49 * w, 0.33 * w, math.radians(an), x, y), 1.6), (*rot(-0.1 * w, -0.02 * w, math.radians(an), x, y), 1)])
            + limb([(*rot(0.48 * w, 0.32 * w, math.radians(an), x, y), 1.6), (*rot(0.13 * w, -0.02 * w, math.radians(an), x, y), 1)]),
            T["cloth2"],
        )
        + P(se, T["cloth"])
    )


LATE_POST = [(1010, 300, 108, -12), (1190, 410, 84, 9), (1340, 250, 132, -7), (1480, 440, 74, 14), (880, 470, 66, 10)]  # for the half without the great letter


def v_kites():
    k = Kit("kites")
    T = KITES
    tw = lambda a, T, q, c: (
        lambda d: P(d[0], "#2E1F4F", opacity=0.12, filter=a.blur("soft6", 6), transform="translate(-9 6)")
        + P(d[0], c)
        + P(d[1], T["cloud2"][1])
        + lit(d[2], T["roof"], T["halo"], -2, 2)
    )(post_tower(*q))
    small = lambda T, spec: "".join(
        P(limb([(x, y, 0.9), ((x + 560) / 2, (y + 700) / 2 + 30, 0.9), (560, 700, 0.9)]), T["halo"], opacity=0.7)
        + P(e[0], T["disc"])
        + P(e[1], T["cloth2"])
        + P(e[2], T["cloth"])
        for x, y, w, an in spec
        for e in (envelope(x, y, w, an),)
    )
    sheets(
        k,
        T,
        lambda a, T: tiled("far", small(T, [(180, 250, 60, -14), (700, 300, 46, 10), (820, 210, 70, -8), (430, 180, 40, 12), (980, 380, 34, -12)]))
        + clouds(a, T, "bank-far", 616, [(110, 60, True), (420, 96, False), (860, 50, True), (1330, 100, False), (1760, 74, True)], 1),
        lambda a, T, first: tiled(
            "post",
            tw(a, T, (690, 840, 420, 1), T["house"]),
            great_letter(a, T, 1290, 350, 400, -13, (690, 540)) if first else small(T, LATE_POST),
            tw(a, T, (1740, 840, 300, 0.74), mix(T["house"], T["haze2"], 0.3)),
        )
        + clouds(a, T, "bank-mid", 752, [(220, 100, False), (620, 60, True), (1060, 90, False), (1520, 110, True), (1840, 50, False)]),
        lambda a, T: masts(
            a, T, "back", [(120, 170, 15, -8, 0), (1080, 330, 13, 8, 0)], T["grove"], [(124, 270, 1076, 420, 70), (1076, 420, 2044, 270, 90)], 3, 25, "post"
        ),
        lambda a, T: masts(
            a,
            T,
            "front",
            [(1560, 30, 26, -14, 0)],
            T["grove2"],
            [(1000, -40, 1550, 140, 50), (1550, 140, 1990, -40, 50)],
            6,
            36,
            "post",
        ),
        lambda a, T: near_(a, T, line_of(1280, -60, 2360, -60, 120, 66, "post", 6), rice()),
        halves=True,
    )
    k.save()


# ---- 33: nine kites hold up a dance floor ------------------------------------------------------------------------------------
DANCE = hour(
    "parasols",
    (960, 560, 230),
    ["#C2586E", "#E67C68", "#F8A366", "#FFC878", "#FFE3A0"],
    "#F9BC84",
    "#7C3358",
    "#A9486C",
    "#FFF0C4",
    light="#FFF3CC",
    sheetfn=rain_sheets,
)


def couple(x, y, s, f, R_=44):
    c, st = parasol_d(x + f * 4 * s, y - 92 * s, R_ * s, 40 * s, f * 10)
    return robe(x - 15 * s, y, s, 1, 2, (26, -58)) + robe(x + 16 * s, y - 2 * s, s, -1, 2, (20, -66)) + st, c


def floor(a, T, x=960, y=616, w=640, s=1.62):
    ks = [(x + w * u, v) for u, v in ((-1.26, 330), (-0.98, 210), (-0.68, 300), (-0.36, 178), (0, 250), (0.34, 168), (0.66, 286), (0.98, 196), (1.26, 320))]
    st = "".join(
        limb([(u, v + 14, 1.2), ((u + x + w * 0.9 * (i - 4) / 4) / 2, (v + y) / 2 + 16, 1.2), (x + w * 0.9 * (i - 4) / 4, y, 1.2)])
        for i, (u, v) in enumerate(ks)
    )
    top = cut([(x - w, y, 1), (x, y - 15), (x + w, y, 1), (x + w * 0.96, y + 20, 1), (x, y + 44), (x - w * 0.96, y + 20, 1)])
    lip = cut([(x - w, y, 1), (x, y - 15), (x + w, y, 1), (x, y + 15)])
    fr = "".join(
        cut([(x + w * u - 17, y + 24 + 16 * (1 - u * u), 1), (x + w * u + 17, y + 24 + 16 * (1 - u * u), 1), (x + w * u, y + 54 + 16 * (1 - u * u), 1)])
        for u in [(i - 13) / 14 for i in range(27)]
    )
    la = "".join(lamp_d(x + w * u, y + 62 + 16 * (1 - u * u), 0.9) for u in (-0.8, -0.5, -0.16, 0.2, 0.56, 0.84))
    bd = cl = ""
    for u, f, r, k in ((-0.78, 1, 42, 0.9), (-0.6, -1, 40, 1.04), (-0.16, 1, 56, 1.12), (0.1, -1, 38, 0.92), (0.56, 1, 50, 1.04), (0.74, 1, 36, 0.86)):
        d, c = couple(x + w * u, y - 8, s * k, f, r)
        bd += d
        cl += c
    return (
        P(st, T["halo"], opacity=0.85)
        + "".join(kite_(a, T, u, v, 0.62 + 0.12 * (i % 3), (i - 4) * 3) for i, (u, v) in enumerate(ks))
        + P(top, "#2E1F4F", opacity=0.16, filter=a.blur("soft12", 12), transform="translate(-12 16)")
        + P(la, T["window"])
        + P(fr, T["cloth"])
        + P(top, T["house"])
        + P(lip, mix(T["house"], T["cloth2"], 0.5))
        + P(bd + cl, T["halo"], opacity=0.9, transform="translate(2.4 -1.6)")
        + P(bd, T["house"])
        + P(cl, T["cloth"])
    )


def v_parasols():
    k = Kit("parasols")
    T = DANCE
    um = lambda a, T, spec, b: tiled(
        "umbrellas" + b[1:], *[canopy(x, y, r, T, (mix(T["cloth"], b, 0.3), mix(T["cloth2"], b, 0.3), mix(T["cloth2"], b, 0.4)), b, an) for x, y, r, an in spec]
    )
    sheets(
        k,
        T,
        lambda a, T: clouds(a, T, "bank-far", 640, [(180, 100, False), (620, 60, True), (1260, 70, False), (1690, 110, True)], 1),
        lambda a, T, first: tiled(
            "floor",
            floor(a, T)
            if first
            else "".join(
                kite_(a, T, x, y, z, an)
                for x, y, z, an in ((300, 300, 0.9, -6), (620, 200, 0.7, 5), (860, 420, 1.2, -9), (1180, 250, 0.8, 7), (1460, 390, 1, -4), (1700, 230, 0.66, 8))
            ),
        )
        + clouds(a, T, "bank-mid", 770, [(90, 80, False), (500, 110, True), (930, 56, False), (1380, 100, False), (1780, 64, True)]),
        lambda a, T: um(a, T, [(240, 430, 170, -5)], T["grove"][0]),
        lambda a, T: um(a, T, [(1580, 300, 250, 6)], T["grove2"][0]),
        lambda a, T: near_(a, T, fringe(), rice()),
        fog=(0.4, 0.62, 0.5, 0.4),
        halves=True,
    )
    arena(k, T, arena_parasols)
    k.save()


def arena_parasols(a, T):
    """One parasol as wide as the floor. Her dancers look on from both sides."""
    b = T["grove2"][0]
    c = (mix(T["cloth"], T["haze2"], 0.1), T["cloth2"], mix(T["cloth2"], T["haze2"], 0.1))
    rail = ""
    bd = cl = ""
    for x in (110, 250, 400, 1500, 1640, 1800):
        d, q = couple(x, 690, 1.5, 1 if x < 960 else -1, 46)
        bd += d
        cl += q
    ks = "".join(kite_(a, T, x, y, s, an) for x, y, s, an in ((170, 270, 0.9, -8), (360, 170, 0.7, 6), (1590, 180, 0.8, -5), (1790, 290, 1, 9)))
    fl = cut([(-80, 690, 1), (960, 664), (2000, 690, 1), (2000, 730, 1), (960, 716), (-80, 730, 1)])
    return (
        tiled(
            "arena",
            ks,
            canopy(960, 470, 560, T, c, b, -1, 420),
            P(bd + cl, T["halo"], opacity=0.8, transform="translate(2 -1.6)"),
            P(bd, T["house"]),
            P(cl, T["cloth"]),
        )
        + P(box(-80, 700, 2000, 1100), mix(T["house"], T["haze2"], 0.45))
        + P(fl, mix(T["house"], T["haze2"], 0.2))
        + haze(a, T, "h0", 500, 740, T["haze2"], 0.4)
    )


# ---- 34: it rains light, and from below ---------------------------------------------------------------------------------------
LIGHT = hour(
    "light-rain",
    (1500, 240, 84),
    ["#2E7F72", "#4EA184", "#86C294", "#BCDCA4", "#E8F0BC"],
    "#A9D3A0",
    "#154F54",
    "#F3B27C",
    "#FFF0A8",
    field="#8CC46A",
    light="#FBFFD8",
    sheetfn=rain_sheets,
)


def shower(a, T, id, spec, o=0.8):
    """Light that rises from the clouds, as far as the first umbrella. spec = [(x, half a width, where it ends)]"""
    g = a.lin(id, [(0, T["halo"], o), (0.55, T["halo"], o * 0.6), (1, T["halo"], o * 0.34)], 860, 200)
    d = "".join(poly((x - w, y), (x + w, y), (x + w * 0.86, 960), (x - w * 0.86, 960)) for x, w, y in spec)
    core = "".join(poly((x - w * 0.3, y), (x + w * 0.16, y), (x + w * 0.14, 960), (x - w * 0.26, 960)) for x, w, y in spec if w > 20)
    return P(d, g) + P(core, g)


def brolly(a, T, x, y, r, c1, c2):
    return f'<g transform="translate({x} {y}) scale(1 -1)">{canopy(0, 0, r, dict(T, cloth=c1), (c1, c2, c2), T["house"], 0, r * .5)}</g>'


def umbrellas(a, T):
    out = []
    for x, y, w, h, s, st, f, r in ((560, 420, 400, 60, 3, 3, 1, 250), (1330, 330, 300, 50, 5, 3, -1, 190), (1000, 560, 190, 40, 7, 2, 1, 126)):
        out += [
            brolly(a, T, x, y + 74, r, T["cloth"] if s != 5 else T["cloth2"], T["disc"]),
            isle(a, T, x, y, w, h, s, st, (T["mid"][0], mix(T["mid"][1], T["haze2"], 0.5), T["mid"][1]), f)[0],
        ]
    folk = robe(470, 386, 0.9, 1, 0, (14, -20)) + robe(1360, 292, 0.8, -1, 0, (14, -20)) + robe(640, 390, 0.9, -1)
    return tiled(
        "umbrellas",
        shower(a, T, "up", [(560, 130, 500), (1330, 100, 400), (1000, 60, 620), (250, 34, -20), (820, 22, -20), (1650, 46, -20), (1790, 16, -20)], 0.72),
        *out,
        far_house(640, 376, 0.8, T),
        P(folk, T["house"]),
    )


def v_light():
    k = Kit("light-rain")
    T = LIGHT
    um = lambda a, T, x, y, r, c, c2: G(None, brolly(a, T, x, y, r, c, c2))
    sheets(
        k,
        T,
        lambda a, T: tiled(
            "far",
            shower(a, T, "far-up", [(120, 16, -20), (400, 30, -20), (760, 12, -20), (1120, 36, -20), (1240, 12, -20), (1560, 24, -20), (1860, 14, -20)], 0.5),
            isle(a, T, 1700, 420, 220, 110, 9, 2, (T["far"][0], T["far"][1], T["far"][1]))[0],
            isle(a, T, 200, 520, 180, 90, 4, 2, (T["far"][0], T["far"][1], T["far"][1]))[0],
        )
        + clouds(a, T, "bank-far", 640, [(140, 60, True), (560, 100, False), (1000, 50, True), (1420, 84, False), (1800, 60, False)], 1),
        lambda a, T: umbrellas(a, T) + clouds(a, T, "bank-mid", 780, [(220, 100, False), (720, 60, True), (1160, 96, True), (1620, 80, False)]),
        lambda a, T: stilts(a, T, "back", [(1040, 420, 300)], T["grove"], 4) + rain(a, T, "r2", 9, 40, 160, 760, 90, 1.7, 0.6),
        lambda a, T: stilts(a, T, "front", [(230, 180, 430)], T["grove2"], 7)
        + tiled("front-up", shower(a, T, "front-up", [(1240, 30, -20), (1560, 16, -20)], 0.4)),
        lambda a, T: near_(
            a,
            T,
            (
                "",
                "".join(
                    cut([(x - r, -30, 1), (x - r * 0.6, r * 0.3), (x, r * 0.46, 1), (x + r * 0.6, r * 0.3), (x + r, -30, 1)])
                    + limb([(x, r * 0.4, 4), (x, r * 0.66, 3)])
                    for x, r in ((190, 210), (1560, 160))
                ),
            ),
            rice(40),
        ),
        fog=(0.35, 0.5, 0.4, 0.3),
    )
    k.save()


# ---- the highest roof: one sees it from everywhere, each time from nearer ------------------------------------------------------
def cock_roof(a, T, x, y, s, k=0.3):
    """The cock looks west, and lately he has been looking at somebody."""
    c = mix(T["far"][0], T["house"], k)
    b, t, cm, wg = cock(1.1)
    up = mix(c, T["halo"], 0.2)
    return (
        f'<g transform="translate({x} {y}) scale({s})">'
        + P(cut(swept(250, 0, 96, 0.36, eave=34)) + box(-150, -6, 150, 900) + box(-84, -150, 84, -70), c)
        + P(cut(swept(150, -142, 74, 0.4, eave=22)), up)
        + P(limb([(0, -200, 6), (0, -270, 3.4)]) + limb([(-62, -240, 2.6), (66, -242, 2.6)]) + cut([(-84, -240, 1), (-58, -252, 1), (-58, -228, 1)]), c)
        + f'<g transform="translate(0 -262)">{P(t + b + cm, c)}</g></g>'
    )


def far_(T, a, roof, puffs, isles=(), y=620):
    out = [isle(a, T, *q[:6], (T["far"][0], mix(T["far"][0], T["far"][1], 0.75), T["far"][1]), *q[6:])[0] for q in isles]
    # Between two heaps its walls would end on the water of the clouds as if they were cut off.
    return tiled("far", *out, cock_roof(a, T, *roof)) + clouds(a, T, "bank-far", y, [*puffs, (roof[0], 90 * roof[2], False)], 1)


# ---- 36: one large chair ---------------------------------------------------------------------------------------------------------
CHAIR = hour(
    "great-chair",
    (1420, 250, 90),
    ["#4E9CC4", "#86C2CF", "#C0DFC4", "#E9EEB0", "#FBF5BE"],
    "#D5E0A0",
    "#3C5E34",
    "#E48F6C",
    "#F9D873",
    field="#A6CC5C",
    light="#FFFCDC",
    sheetfn=morning_sheets,
)


def great_chair(a, T, x, y, s, umb=1):
    """He who sits in it is late. Paper waits on both sides."""
    q = q_(x, y, s)
    c = T["house"]
    back = cut(q((-62, -70, 1), (-70, -250, 1), (-52, -278), (0, -296, 1), (52, -278), (70, -250, 1), (62, -70, 1)))
    pad = cut(q((-44, -92, 1), (-50, -232, 1), (0, -256), (50, -232, 1), (44, -92, 1)))
    seat = cut(q((-84, -98, 1), (84, -98, 1), (88, -70, 1), (-88, -70, 1)))
    legs = limb_(x, y, s, 1, (-74, -74, 9), (-84, 4, 6)) + limb_(x, y, s, 1, (74, -74, 9), (84, 4, 6))
    arms = limb_(x, y, s, 1, (-66, -136, 6), (-96, -140, 8), (-98, -96, 6)) + limb_(x, y, s, 1, (66, -136, 6), (96, -140, 8), (98, -96, 6))
    pap = "".join(
        cut(q((u - 26, v, 1), (u + 26, v - 1, 1), (u + 25, v - 9, 1), (u - 25, v - 8, 1)))
        for u, n_ in ((-140, 9), (146, 15), (204, 6))
        for v in range(0, -10 * n_, -10)
    )
    return (
        (canopy(x + 6 * s, y - 330 * s, 170 * s, T, (T["cloth"], T["cloth2"], T["cloth2"]), c, 3, 300 * s) if umb else "")
        + P(back + legs, "#2E1F4F", opacity=0.13, transform="translate(-9 9)")
        + P(pap, T["disc"])
        + lit(back + legs, c, T["halo"], -2.4, 1.6)
        + P(pad, T["cloth"])
        + P(crest_d(x, y - 180 * s, 26 * s), T["cloth2"])
        + lit(seat + arms, T["roof"], T["halo"], -2, 1.6)
    )


def office_steps(a, T, first):
    """Forty chairs on steps of rice, and one at the top; on the next hill there is none yet, but people queue for it."""
    st = [(960 - w, 960 + w * 1.04, y) for w, y in ((150, 520), (300, 556), (470, 594), (660, 636), (860, 682), (1080, 734))]
    ch = ""
    r = random.Random(4)
    for (L, R_, y), k in zip(st[1:], (0.54, 0.6, 0.68, 0.78, 0.9)):
        for side in (0, 1):
            x = L + 40 if not side else R_ - 40 - 5 * 44 * k
            for i in range(4 if k < 0.75 else 5):
                ch += chair(x + i * 46 * k, y - 12, k, 1 if not side else -1) + (
                    robe(x + i * 46 * k + 2, y - 12 - 14 * k, k * 0.66, 1 if not side else -1, r.choice([0, 1, 2])) if r.random() < 0.5 else ""
                )
    return tiled(
        "steps",
        terraces(a, T, st),
        P(ch, T["house"]),
        great_chair(a, T, 966, 512, 0.94)
        if first
        else P("".join(robe(x, 514, 0.9, 1, i % 3, (14, -22) if i % 2 else None) for i, x in enumerate(range(852, 1090, 39))), T["house"]),
    ) + clouds(a, T, "bank-mid", 800, [(160, 80, True), (560, 56, False), (1360, 64, True), (1800, 96, False)])


def v_chair():
    k = Kit("great-chair")
    T = CHAIR
    sheets(
        k,
        T,
        lambda a, T: far_(T, a, (330, 560, 0.34), [(140, 90, False), (500, 60, True), (1240, 90, False), (1700, 120, True)], [(1650, 460, 260, 150, 7, 3, -1)]),
        office_steps,
        lambda a, T: masts(a, T, "back", [(300, 240, 14, -8, 0), (1640, 200, 15, 8, 0)], T["grove"], [(1644, 300, 2216, 330, 70)], 3, 24, "post"),
        lambda a, T: masts(a, T, "front", [(60, 60, 26, 12, 250)], T["grove2"], [(1400, -40, 1986, 190, 60), (66, 190, 700, -40, 60)], 8, 30),
        lambda a, T: near_(a, T, line_of(1180, -70, 2260, -50, 110, 60, "flag", 5), rice(20)),
        fog=(0.4, 0.5, 0.45, 0.35),
        halves=True,
    )
    arena(k, T, arena_chair)
    k.save()


def arena_chair(a, T):
    """The terrace with the chair, as he sees it who has been called."""
    cl = "".join(robe(x, 700, 1.5, 1 if x < 960 else -1, 1, (22, -16)) for x in (90, 210, 330, 1590, 1710, 1830))
    return tiled(
        "arena",
        terraces(a, T, [(620, 1300, 640), (400, 1530, 676), (-200, 2120, 716)]),
        P(cl, mix(T["house"], T["haze2"], 0.2)),
        great_chair(a, T, 960, 644, 1.24),
    )


# ---- 37: a stair of drums -----------------------------------------------------------------------------------------------------------
STAIR = hour(
    "drum-stair",
    (420, 300, 88),
    ["#B9764E", "#D39C64", "#E8C088", "#F5DDAC", "#FCEFCC"],
    "#E8CD9C",
    "#6A3434",
    "#A9624A",
    "#FBE7B4",
    field="#B9B060",
    light="#FFF6DC",
    sheetfn=noon_sheets,
)


def drum_steps(a, T, first):
    """Each is a note higher. The last one gives the time; behind it they lead down again."""
    body = skin = dots = post_ = folk = ""
    n_ = 9
    for i in range(n_):
        step = i if first else n_ - 1 - i
        x, y, w = (90 if first else 140) + i * 168, 742 - step * 52, 118 + step * 8
        b, s_, d = drum(x, y, w, w * 0.62)
        body += b
        skin += s_
        dots += d
        post_ += (
            limb([(x - w * 0.3, y, 6), (x - w * 0.34, 1090, 7)])
            + limb([(x + w * 0.3, y, 6), (x + w * 0.34, 1090, 7)])
            + limb([(x - w * 0.3, y + 60, 3.4), (x + w * 0.32, y + 150, 3.4)])
        )
        if i in (1, 4, 6):
            folk += robe(x - 8, y - w * 0.66, 0.96 + step * 0.04, 1, 1 if i != 4 else 2, (26, -84) if i == 4 else None)
    x, y, r = 1668, 330, 150
    fr = limb([(x - 150, 1090, 15), (x - 130, y - 200, 11)]) + limb([(x + 150, 1090, 15), (x + 130, y - 200, 11)]) + box(x - 150, y + 150, x + 150, y + 170)
    rf = cut(swept(220, y - 196, 66, 0.46, x, eave=18))
    wave = "".join(
        f"M{n(x-q)} {n(y+110)}A{q} {q} 0 0 1 {n(x-q)} {n(y-110)}L{n(x-q-7)} {n(y-114)}A{q+9} {q+9} 0 0 0 {n(x-q-7)} {n(y+114)}Z" for q in (196, 236, 282, 336)
    )
    ml = limb([(x - 250, y + 76, 6), (x - 120, y + 6, 5)]) + dot(x - 112, y + 2, 18)
    great = (
        (
            P(fr, T["house"]),
            drum_face(x, y, r, (T["cloth"], T["cloth2"], T["house"]), 20),
            P(ml, T["roof"]),
            lit(rf, T["roof"], T["halo"], -2.4, 2),
            P(tiles_d(220, y - 196, 66, 0.46, x, 34), T["house"]),
        )
        if first
        else ()
    )
    return tiled(
        "steps",
        *((P(wave, T["halo"], opacity=0.75),) if first else ()),
        P(body + (rf if first else ""), "#2E1F4F", opacity=0.13, filter=a.blur("soft12", 12), transform="translate(-12 10)"),
        P(post_, mix(T["house"], T["haze2"], 0.2)),
        P(folk, T["house"]),
        lit(body, T["cloth"], T["halo"], -2.4, 1.4),
        P(dots, T["cloth2"]),
        P(skin, T["cloth2"]),
        *great,
    ) + clouds(a, T, "bank-mid", 790, [(120, 64, True), (430, 96, False), (860, 60, True), (1260, 100, False), (1700, 80, True)])


def v_stair():
    k = Kit("drum-stair")
    T = STAIR
    sheets(
        k,
        T,
        lambda a, T: far_(
            T,
            a,
            (880, 560, 0.38),
            [(240, 110, False), (640, 60, True), (1100, 90, False), (1500, 60, True), (1800, 90, False)],
            [(150, 470, 200, 130, 3, 2, 1)],
        ),
        drum_steps,
        lambda a, T: stilts(a, T, "back", [(560, 300, 300)], T["grove"], 5),
        lambda a, T: masts(a, T, "front", [(1280, 30, 26, -12, 260)], T["grove2"], [(700, -40, 1270, 170, 60), (1270, 170, 1990, -40, 70)], 4, 30),
        lambda a, T: near_(
            a,
            T,
            (
                "".join(limb([(x, -20, 3), (x, 60, 3)]) + drum(x, 124, 116, 74)[0] for x in (180, 420)),
                drum(300, 84, 96, 66)[0] + limb([(300, -20, 3), (300, 24, 3)]),
            ),
            rice(-10),
        ),
        fog=(0.4, 0.56, 0.5, 0.4),
        halves=True,
    )
    k.save()


# ---- 38: fields, let by the hour -------------------------------------------------------------------------------------------------------
LET = hour(
    "let-fields",
    (960, 300, 150),
    ["#3550A8", "#5478C6", "#88A8DC", "#BCD2E8", "#EAF0E0"],
    "#B6CDE6",
    "#27407E",
    "#F2A074",
    "#FFE08C",
    field="#9CCB5C",
    light="#FFFBE4",
    sheetfn=dawn_sheets,
    tale="#FFFDF1",
)


def clock_sky(a, T):
    """Here the sun is a clock, and somebody watches it."""
    x, y, r = T["sun"]
    t = "".join(
        limb([(*rot(r * (0.8 if i % 3 else 0.72), 0, i * math.pi / 6, x, y), 2 if i % 3 else 4), (*rot(r * 0.9, 0, i * math.pi / 6, x, y), 2 if i % 3 else 4)])
        for i in range(12)
    )
    h = limb([(x, y, 6), (*rot(r * 0.5, 0, math.radians(212), x, y), 3)]) + limb([(x, y, 5), (*rot(r * 0.72, 0, math.radians(-84), x, y), 2)]) + dot(x, y, 10)
    return day_sky(a, T) + ring(x, y, r * 0.97, r * 0.94, mix(T["sky"][2][1], T["halo"], 0.3)) + P(t + h, T["sky"][1][1])


def tag(x, y, s, T, an):
    return (
        f'<g transform="translate({n(x)} {n(y)}) rotate({an}) scale({s})">'
        + P(box(-1, -44, 1, 2), T["halo"])
        + P(cut([(-24, 0, 1), (-10, -12, 1), (10, -12, 1), (24, 0, 1), (24, 56, 1), (-24, 56, 1)]), T["disc"])
        + P(ring_d(0, 24, 15, 12) + limb([(0, 24, 1.8), (0, 14, 1.4)]) + limb([(0, 24, 1.8), (8, 28, 1.4)]) + box(-14, 45, 14, 48), T["house"])
        + "</g>"
    )


def ring_d(x, y, r, s):
    return disc(x, y, r) + dot(x, y, s)


def fields(a, T, first):
    """Five fields on threads. The one whose hour is over goes down; the five beside them have time."""
    out = []
    c = (T["mid"][0], mix(T["mid"][1], T["haze2"], 0.4), T["mid"][1])
    places = (
        (250, 330, 330, 170, 3, 1, 0),
        (640, 430, 300, 150, 5, -1, 0),
        (1010, 548, 310, 150, 7, 1, 0),
        (1390, 668, 300, 140, 11, -1, -9),
        (1720, 300, 290, 160, 13, -1, 0),
    )
    if not first:
        places = (
            (230, 600, 300, 150, 17, -1, 0),
            (600, 300, 330, 160, 19, 1, 0),
            (1020, 400, 260, 140, 23, -1, 0),
            (1360, 560, 330, 160, 29, 1, 0),
            (1730, 440, 270, 140, 31, -1, 0),
        )
    for i, (x, y, w, h, s, f, an) in enumerate(places):
        d, _ = isle(a, T, x, y, w, h, s, 3, c, f, an == 0)
        snap = (
            ""
            if an == 0
            else P(
                limb([(x - 96, y - 10, 1.2), (x - 120, y - 70, 1.2), (x - 84, y - 120, 0.5)])
                + limb([(x + 100, y - 20, 1.2), (x + 130, y - 60, 1.2), (x + 96, y - 104, 0.5)]),
                T["halo"],
            )
        )
        out.append((f'<g transform="rotate({an} {x} {y})">{d}</g>' if an else d) + snap + tag(x + f * w * 0.3, y + 44, 0.9, T, 4 * f))
    folk = robe(236, 296, 0.9, 1) + limb([(262, 296, 2), (270, 226, 1.6)]) + robe(640, 388, 0.8, -1) + robe(1712, 258, 0.9, -1, 1, (22, -70))
    wind_ = "".join(limb([(x, y, 0.6), (x + 4, y - 50, 2.4), (x, y - 100, 0.6)]) for x, y in ((1290, 620), (1336, 590), (1440, 600), (1500, 626)))
    if not first:
        folk = robe(590, 258, 0.9, 1, 1, (22, -70)) + robe(650, 258, 0.8, -1) + robe(1370, 518, 0.9, -1) + limb([(1344, 518, 2), (1336, 448, 1.6)])
    return tiled(
        "fields", *out, *((far_house(1020, 506, 0.8, T, -1), P(folk, T["house"]), P(wind_, T["halo"], opacity=0.8)) if first else (P(folk, T["house"]),))
    ) + clouds(a, T, "bank-mid", 760, [(120, 90, False), (560, 60, True), (930, 76, False), (1390, 120, True), (1780, 70, False)])


def v_let():
    k = Kit("let-fields")
    T = dict(LET, skyfn=clock_sky)
    sheets(
        k,
        T,
        lambda a, T: far_(T, a, (1500, 540, 0.44), [(160, 100, True), (640, 60, False), (1120, 100, False), (1640, 110, True)], [(430, 560, 170, 100, 9, 2)]),
        fields,
        lambda a, T: masts(a, T, "back", [(820, 240, 14, -6, 150)], T["grove"], [], 3, 24),
        lambda a, T: masts(a, T, "front", [(1560, 30, 24, -12, 240)], T["grove2"], [], 4, 30),
        lambda a, T: near_(
            a,
            T,
            (
                "".join(
                    limb([(x, -20, 1.8), (x + 3, y, 1.8)])
                    + cut([(x - 34, y + 16, 1), (x - 14, y, 1), (x + 18, y, 1), (x + 38, y + 18, 1), (x + 36, y + 88, 1), (x - 32, y + 86, 1)])
                    for x, y in ((210, 40), (1610, 26))
                ),
                "",
            ),
            rice(10),
        ),
        fog=(0.4, 0.55, 0.45, 0.35),
        halves=True,
    )
    k.save()


# ---- 39: the festival drum, before it wakes anybody --------------------------------------------------------------------------------------
FEAST = hour(
    "pillows",
    (470, 300, 96),
    ["#8E3A86", "#B9569A", "#DD86AA", "#F4B4B8", "#FCDCC8"],
    "#EDB6C4",
    "#5C2668",
    "#E86F8E",
    "#FFE0A0",
    field="#C8A86C",
    light="#FFF4E4",
    sheetfn=morning_sheets,
)


def sleeper(a, T, x, y, w, h, k, seed, rf=0.3):
    """A house with a pillow in each of its windows."""
    r = random.Random(seed)
    b = mix(T["house"], T["haze2"], k)
    d_ = mix(T["roof"], T["haze2"], k)
    out = [P(box(x - w, y - h, x + w, 1100), b)]
    wn = pl = ""
    m = max(2, int(w * 2 / 84))
    e = 2 * w / m
    for j in range(int(h / 92) + 2):
        for i in range(m):
            u, v = x - w + e * (i + 0.5), y - h + 40 + j * 96
            if r.random() < 0.16:
                continue
            wn += box(u - 24, v, u + 24, v + 44)
            pl += cut(
                [
                    (u - 30, v + 26, 1),
                    (u - 12, v + 22),
                    (u + 12, v + 22),
                    (u + 30, v + 27, 1),
                    (u + 27, v + 46),
                    (u + 31, v + 68, 1),
                    (u, v + 64),
                    (u - 31, v + 69, 1),
                    (u - 27, v + 46),
                ]
            )
    roof_ = cut(swept(w * 1.24, y - h + 6, h * rf + 30, 0.5, x, eave=18))
    return G(
        None,
        *out,
        P(wn, mix(T["roof"], T["haze2"], k * 0.6)),
        P(pl, mix(T["disc"], T["haze2"], k * 0.5)),
        P(roof_, "#2E1F4F", opacity=0.12, transform="translate(-9 9)"),
        lit(roof_, d_, T["halo"], -2.4, 2),
        P(tiles_d(w * 1.24, y - h + 6, h * rf + 30, 0.5, x, 36), b),
    )


def street(a, T):
    x, y, r = 1130, 400, 190
    fr = limb([(x - 210, 1090, 20), (x - 176, y - 230, 14)]) + limb([(x + 210, 1090, 20), (x + 176, y - 230, 14)]) + box(x - 230, y + 196, x + 230, y + 222)
    rf = cut(swept(290, y - 226, 84, 0.46, x, eave=22))
    f = ["", "", ""]
    ln = ""
    for i, q in enumerate(((340, 420, x - 176, y - 200, 70), (x + 176, y - 200, 1800, 400, 70))):
        ln += line_d(*q, 1.4)
        for j, d in enumerate(hung(*q, i + 4, 28)):
            f[j] += d
    return tiled(
        "street",
        sleeper(a, T, 620, 800, 150, 230, 0.3, 5),
        sleeper(a, T, 1560, 800, 130, 260, 0.3, 9),
        P(ln, T["house"]),
        P(f[0], T["cloth2"]),
        P(f[1], T["cloth"]),
        P(f[2], T["disc"]),
        P(fr, T["house"]),
        P(dot(x - 10, y + 12, r), "#2E1F4F", opacity=0.14, filter=a.blur("soft12", 12)),
        drum_face(x, y, r, (T["cloth"], T["cloth2"], T["house"]), 8),
        lit(rf, T["roof"], T["halo"], -2.6, 2.2),
        P(tiles_d(290, y - 226, 84, 0.46, x, 36), T["house"]),
        sleeper(a, T, 330, 830, 170, 330, 0.06, 3),
        sleeper(a, T, 1860, 830, 160, 350, 0.06, 7),
    )


def v_feast():
    k = Kit("pillows")
    T = FEAST
    sheets(
        k,
        T,
        lambda a, T: far_(T, a, (760, 520, 0.5), [(200, 100, False), (600, 70, True), (1100, 90, False), (1500, 70, True), (1840, 80, False)]),
        street,
        lambda a, T: masts(
            a, T, "back", [(820, 250, 14, -6, 0), (1780, 270, 14, 6, 0)], T["grove"], [(-136, 340, 816, 330, 100), (816, 330, 1784, 340, 110)], 3, 30
        ),
        lambda a, T: masts(a, T, "front", [(40, 40, 26, 12, 250)], T["grove2"], [(46, 170, 900, -40, 80)], 8, 34),
        lambda a, T: near_(a, T, line_of(1150, -70, 2260, -50, 130, 74, "flag", 5), rice(30)),
        fog=(0.35, 0.66, 0.5, 0.4),
    )
    arena(k, T, arena_feast)
    k.save()


def arena_feast(a, T):
    x, y, r = 960, 420, 270
    cr = (
        limb([(x - 330, 760, 26), (x - 250, 600, 22), (x - 270, 420, 16), (x - 330, 330, 5)])
        + limb([(x + 330, 760, 26), (x + 250, 600, 22), (x + 270, 420, 16), (x + 330, 328, 5)])
        + box(x - 350, 690, x + 350, 740)
        + box(x - 300, 730, x - 256, 1100)
        + box(x + 256, 730, x + 300, 1100)
    )
    f = ["", "", ""]
    ln = ""
    for i, q in enumerate(((0, 330, x - 300, 300, 80), (x + 300, 300, 1920, 330, 80))):
        ln += line_d(*q, 1.6)
        for j, d in enumerate(hung(*q, i + 4, 34)):
            f[j] += d
    return tiled(
        "arena",
        P(thread(0, 330, T), T["halo"]),
        sleeper(a, T, 200, 800, 168, 400, 0.22, 3),
        sleeper(a, T, 1724, 800, 168, 430, 0.22, 7),
        sleeper(a, T, 470, 800, 110, 230, 0.4, 5),
        sleeper(a, T, 1440, 800, 110, 250, 0.4, 9),
        P(ln, T["house"]),
        P(f[0], T["cloth2"]),
        P(f[1], T["cloth"]),
        P(f[2], T["disc"]),
        P(dot(x - 12, y + 14, r), "#2E1F4F", opacity=0.16, filter=a.blur("soft12", 12)),
        drum_face(x, y, r, (T["cloth"], T["cloth2"], mix(T["house"], T["haze2"], 0.2)), 8),
        lit(cr, mix(T["house"], T["haze2"], 0.12), T["halo"], -3, 2),
    )


# ---- 42: the thunder rehearses ---------------------------------------------------------------------------------------------------------
THUNDER = hour(
    "thunder",
    (1560, 250, 70),
    ["#1C2A4C", "#2F4268", "#4E6484", "#82949C", "#D6D49A"],
    "#A9B6B6",
    "#16223F",
    "#F2CF57",
    "#FFF0B0",
    field="#8C9C5C",
    light="#FFF8CE",
    sheets=["#0F1833", "#1C2A4C", "#34486C"],
    sheetfn=noon_sheets,
)
ZIG = [(10, 0), (-34, 92), (-4, 84), (-30, 176), (4, 166), (-16, 262), (52, 132), (20, 140), (44, 66), (16, 74), (40, 0)]


def prop_bolt(x, y, s, f=1):
    return poly(*[(x + f * u * s, y + v * s) for u, v in ZIG])


def storm(x, y, s, f=1):
    return "".join(disc(x + f * u * s, y + v * s, r * s) for u, v, r in PUFF) + rbox(x - 1.8 * s, y - 0.06 * s, x + 1.8 * s, y + 0.49 * s)


def drums_of_thunder(a, T):
    """Behind the lightning hangs the thunder: five drums on their ropes, each for another distance."""
    out = []
    for x, y, r in ((250, 330, 62), (520, 250, 88), (860, 340, 120), (1190, 260, 80), (1440, 370, 58)):
        rope = box(x - r * 0.5, -20, x - r * 0.5 + 3, y) + box(x + r * 0.5, -20, x + r * 0.5 + 3, y)
        out += [
            P(rope, T["halo"], opacity=0.7),
            P(dot(x, y, r), "#0B1226", opacity=0.22, filter=a.blur("soft12", 12), transform="translate(-12 14)"),
            drum_face(x, y, r, (T["house"], mix(T["cloth2"], T["haze2"], 0.3), mix(T["house"], T["haze2"], 0.24)), x),
        ]
    return tiled("thunder", *out) + clouds(a, T, "bank-mid", 812, BANK)


BANK = [(180, 110, False), (620, 60, True), (1000, 80, True), (1480, 110, False), (1820, 60, True)]


def rehearsal(a, T, first):
    """Clouds on ropes, lightning on hooks, and somebody with a list."""
    if not first:
        return drums_of_thunder(a, T)
    c, d_ = T["roof"], T["house"]
    rope = "".join(box(x - 1.6, -20, x + 1.6, y) for x, y in ((520, 250), (760, 250), (1150, 330), (1310, 330), (164, 360), (294, 360)))
    cl = ((640, 300, 150, 1), (1230, 372, 104, -1), (230, 400, 84, 1))
    big = "".join(storm(*q) for q in cl)
    bar = limb([(470, 396, 5), (860, 396, 5)]) + limb([(1120, 448, 4), (1350, 448, 4)])
    hooks = bolts = ""
    for x, y, s, f in (
        (520, 414, 0.66, 1),
        (598, 414, 0.86, -1),
        (690, 414, 0.74, 1),
        (790, 414, 0.92, 1),
        (1160, 464, 0.6, -1),
        (1236, 464, 0.72, 1),
        (1318, 464, 0.58, 1),
    ):
        hooks += limb([(x + 24 * s * f, y - 18, 2), (x + 24 * s * f, y + 6, 2)])
        bolts += prop_bolt(x, y, s, f)
    st = (
        cut([(360, 742, 1), (1480, 736, 1), (1500, 764, 1), (340, 768, 1)])
        + "".join(limb([(x, 760, 9), (x - 6, 1090, 9)]) for x in (420, 640, 900, 1160, 1420))
        + "".join(limb([(x, 790, 4), (x + 220, 930, 4)]) for x in (420, 640, 900, 1160))
    )
    folk = (
        robe(980, 738, 1.3, -1, 2, (34, -76))
        + robe(560, 738, 1.2, 1, 1, (24, -92))
        + robe(1280, 738, 1.2, -1, 1, (18, -90))
        + limb([(1030, 738, 3), (1030, 670, 2.4)])
        + cut([(1004, 676, 1), (1050, 648, 1), (1062, 664, 1), (1016, 694, 1)])
    )
    real = (
        P(prop_bolt(1650, 330, 1.3), T["halo"])
        + f'<circle cx="1660" cy="470" r="250" fill="{a.rad("flash", [(0, T["halo"], .5), (1, T["halo"], 0)], 1660, 470, 250)}"/>'
    )
    return tiled(
        "rehearsal",
        real,
        P(rope, T["halo"], opacity=0.75),
        P(bolts, T["halo"], transform="translate(2 -1.4)"),
        P(bolts, mix(T["cloth"], T["haze2"], 0.26)),
        P(hooks + bar, d_),
        P(big, "#0B1226", opacity=0.22, filter=a.blur("soft12", 12), transform="translate(-12 14)"),
        P(big, mix(c, T["halo"], 0.4), transform="translate(2.6 -2)"),
        P(big, c),
        P("".join(storm(x - 6, y + 26, s * 0.78, f) for x, y, s, f in cl), d_),
        P(st, d_),
        P(folk, d_),
    ) + clouds(a, T, "bank-mid", 812, BANK)


def v_thunder():
    k = Kit("thunder")
    T = THUNDER
    T["cloud"] = ["#D9DCBC", "#AEBAB2", "#8395A0"]
    T["cloud2"] = ["#C3CBB8", "#A4B1B0", "#8B9CA4"]
    sheets(
        k,
        T,
        lambda a, T: far_(T, a, (930, 540, 0.62), [(160, 110, True), (560, 70, False), (1120, 100, False), (1600, 120, True)]),
        rehearsal,
        lambda a, T: masts(a, T, "back", [(360, 220, 14, -6, 0)], T["grove"], [], 3, 26) + rain(a, T, "r2", 9, 50, 160, 760, 90, 1.5, 0.4),
        lambda a, T: masts(a, T, "front", [(1120, 30, 26, -12, 240)], T["grove2"], [(500, -40, 1110, 170, 60)], 8, 32),
        lambda a, T: near_(a, T, (storm(300, 10, 120) + storm(1640, -6, 90, -1), ""), rice(-20)),
        fog=(0.35, 0.62, 0.5, 0.35),
        halves=True,
    )
    k.save()


# ---- 43: a mountain in two halves, and nothing else ---------------------------------------------------------------------------------------
CLEAR = hour(
    "clear-sky",
    (960, 196, 70),
    ["#2E86CF", "#5CA9E2", "#93CBEF", "#C8E6F4", "#F1F8F2"],
    "#CFE5EE",
    "#3C6390",
    "#F2A586",
    "#FFE6A0",
    field="#8FC08A",
    light="#FFFFFF",
    sheetfn=dawn_sheets,
    sheets=["#4C9BDA", "#7DBCE8", "#B4DCF2"],
)


def halves(a, T, x=960, gap=56, top=190, w=640, rock=None, edge=9):
    """Somebody has practised on it. The cut is as straight as a letter's edge."""
    c1, c2, c3 = rock or (mix(T["disc"], T["haze2"], 0.35), mix(T["house"], T["haze2"], 0.52), mix(T["house"], T["haze2"], 0.3))
    out = []
    for f, sh in ((-1, 0), (1, 46)):
        q = lambda *p: [(x + f * (gap + u * w), top + sh + v) + tuple(e) for u, v, *e in p]
        body = cut(
            q(
                (0, 0, 1),
                (0.1, 36),
                (0.2, 130, 1),
                (0.3, 150),
                (0.42, 262, 1),
                (0.5, 270),
                (0.66, 402, 1),
                (0.78, 430),
                (1.06, 640, 1),
                (1.3, 900, 1),
                (0, 900, 1),
            )
        )
        lit_ = (
            cut(q((0, 0, 1), (0.1, 36), (0.2, 130, 1), (0.16, 210), (0.24, 300, 1), (0.17, 380), (0.26, 520, 1), (0.2, 640), (0.3, 900, 1), (0, 900, 1)))
            if f > 0
            else cut(
                q(
                    (0.1, 36, 1),
                    (0.2, 130, 1),
                    (0.3, 150),
                    (0.42, 262, 1),
                    (0.5, 270),
                    (0.66, 402, 1),
                    (0.78, 430),
                    (1.06, 640, 1),
                    (1.3, 900, 1),
                    (0.9, 900, 1),
                    (0.7, 640),
                    (0.56, 470, 1),
                    (0.44, 420),
                    (0.33, 300, 1),
                    (0.24, 240),
                )
            )
        )
        gr = "".join(
            moss_d(0, 1, 1, 1, 1) if 0 else cut(q((u, v, 1), (u + 0.05, v - 12), (u + 0.12, v - 8), (u + 0.16, v + 4, 1), (u + 0.08, v + 12)))
            for u, v in ((0.18, 132), (0.4, 264), (0.64, 404))
        )
        out += [
            P(body, "#2E4E7A", opacity=0.14, filter=a.blur("soft12", 12), transform="translate(-12 9)"),
            P(body, a.lin(f"half{f+1}", [(0, c3 if f > 0 else c2), (1, mix(c2, T["haze2"], 0.5))], top, 860)),
            P(lit_, c1 if f > 0 else mix(c1, c2, 0.3), opacity=0.6 if f > 0 else 0.34),
            P(gr, mix(T["field"], T["house"], 0.2)),
        ]
        face = poly((x + f * gap, top + sh), (x + f * (gap + edge), top + sh + 4), (x + f * (gap + edge), 900), (x + f * gap, 900))
        out.append(P(face, T["disc"] if f < 0 else c3))
    return "".join(out)


def half_cloud(a, T, x, y, s, gap):
    """The last cloud, cut with the same stroke."""
    d = storm(x, y, s)
    i = f"cl{int(x)}{int(y)}"
    return "".join(
        f'<g clip-path="{a.clip(i + str(f+1), box(*((x - 400, 0, x, H) if f < 0 else (x, 0, x + 400, H))))}" transform="translate({f*gap} {f*7+7})">{P(d, T["haze2"])}{P(d, T["disc"], transform="translate(-2 -3)")}</g>'
        for f in (-1, 1)
    )


def washing(x0, y0, x1, y1, sag, T, s=1, seed=3):
    """Shirts, trousers and a sheet."""
    r = random.Random(seed)
    q = (x0, y0, x1, y1, sag)
    ln = line_d(*q, 1.6)
    f = ["", "", ""]
    t = 0.07
    i = 0
    while t < 0.93:
        x, y = on_line(*q, t)
        w = s * r.choice([26, 32])
        k = i % 4
        if k in (0, 2):
            d = cut(
                [
                    (x - w * 0.5, y, 1),
                    (x + w * 0.5, y, 1),
                    (x + w * 0.95, y + w * 0.5, 1),
                    (x + w * 0.72, y + w * 0.72, 1),
                    (x + w * 0.44, y + w * 0.46, 1),
                    (x + w * 0.4, y + w * 1.5, 1),
                    (x - w * 0.5, y + w * 1.5, 1),
                    (x - w * 0.46, y + w * 0.46, 1),
                    (x - w * 0.8, y + w * 0.74, 1),
                    (x - w, y + w * 0.5, 1),
                ]
            )
        elif k == 1:
            d = cut(
                [
                    (x - w * 0.44, y, 1),
                    (x + w * 0.44, y, 1),
                    (x + w * 0.5, y + w * 1.7, 1),
                    (x + w * 0.12, y + w * 1.7, 1),
                    (x, y + w * 0.6, 1),
                    (x - w * 0.16, y + w * 1.7, 1),
                    (x - w * 0.54, y + w * 1.7, 1),
                ]
            )
        else:
            d = cut(
                [
                    (x - w * 0.9, y, 1),
                    (x + w * 0.9, y, 1),
                    (x + w * 0.84, y + w * 0.8),
                    (x + w * 0.94, y + w * 1.4, 1),
                    (x, y + w * 1.34),
                    (x - w * 0.98, y + w * 1.42, 1),
                    (x - w * 0.88, y + w * 0.7),
                ]
            )
        f[i % 3] += d
        t += w * 2.3 / (x1 - x0)
        i += 1
    return P(ln, T["house"]) + P(f[0], T["disc"]) + P(f[1], T["cloth"]) + P(f[2], T["cloth2"])


def v_clear():
    k = Kit("clear-sky")
    T = CLEAR
    sheets(
        k,
        T,
        lambda a, T: far_(T, a, (1560, 520, 0.7), [(200, 40, True), (700, 30, False), (1300, 46, False), (1700, 110, True)], y=700),
        lambda a, T: tiled("halves", halves(a, T), half_cloud(a, T, 960, 322, 56, 86), washing(700, 470, 1240, 452, 46, T, 1.05))
        + clouds(a, T, "bank-mid", 812, [(240, 44, False), (900, 34, True), (1500, 50, True)]),
        lambda a, T: "",
        lambda a, T: masts(a, T, "front", [(240, 60, 24, 10, 240)], T["grove2"], [], 8, 30),
        lambda a, T: near_(a, T, ("", ""), rice(0)),
        fog=(0.3, 0.5, 0.1, 0.35),
    )
    arena(k, T, arena_clear)
    k.save()


def arena_clear(a, T):
    """From the summit: the cloud he stood on, and the cut that goes on through the next hill."""
    return tiled(
        "arena",
        half_cloud(a, T, 960, 400, 150, 74),
        halves(a, T, 960, 26, 560, 300, None, 3),
        washing(180, 470, 640, 520, 40, T, 1.25, 5),
        P(limb([(180, 470, 5), (172, 900, 7)]) + limb([(640, 520, 5), (650, 900, 7)]), mix(T["house"], T["haze2"], 0.3)),
    ) + clouds(a, T, "bank-arena", 760, [(200, 60, False), (640, 40, True), (1260, 46, False), (1720, 70, True)])


# ---- 44: the whole road, as far as a house with its door open ------------------------------------------------------------------------------
RIDGE = hour(
    "whole-road",
    (520, 300, 88),
    ["#3E9DB0", "#7CC3B2", "#BFE0AC", "#F4E7A2", "#FFF3C8"],
    "#DDE0A0",
    "#2C6258",
    "#EB9A6C",
    "#FFE08C",
    field="#8FBE4E",
    light="#FFFBE0",
    sheetfn=dawn_sheets,
)


def whole_road(a, T):
    """It looks short from here. Fifteen lamps stand along it."""
    way = [
        (1600, 1110, 56),
        (1420, 872, 36),
        (1010, 800, 28),
        (520, 774, 23),
        (330, 738, 19),
        (560, 700, 15),
        (1060, 682, 13),
        (1290, 652, 11),
        (1130, 624, 9),
        (760, 610, 8),
        (620, 590, 6.6),
        (740, 570, 5.4),
        (930, 562, 4.6),
        (1012, 546, 4),
    ]
    hills_ = [
        (smooth(*y, x0=0, x1=1920), t)  # they end at the seam, at one height: what reaches over it is drawn twice
        for y, t in (
            ((562, 548, 530, 520, 548, 562), 0.2),
            ((615, 592, 576, 574, 590, 615), 0.32),
            ((695, 676, 640, 630, 664, 695), 0.44),
            ((777, 764, 730, 736, 760, 777), 0.56),
        )
    ]
    c = lambda t: mix(T["haze2"], mix(T["house"], T["field"], 0.6), t * 1.3)
    lamps_ = ""
    glow = ""
    pts = [(w[0], w[1], w[2]) for w in way]
    L = []
    for (x0, y0, w0), (x1, y1, w1) in zip(pts[1:], pts[2:]):
        L += [(x0, y0, w0), ((x0 + x1) / 2, (y0 + y1) / 2, (w0 + w1) / 2)]
    for i, (x, y, w) in enumerate(L[:: max(1, len(L) // 15)][:15]):
        h = 16 + w * 3.6
        lamps_ += limb([(x + w * 1.3, y, 0.8 + w * 0.06), (x + w * 1.3, y - h, 0.7 + w * 0.05)])
        glow += dot(x + w * 1.3, y - h, 3.2 + w * 0.3)
    hx, hy = 1016, 540
    house_ = box(hx - 62, hy - 74, hx + 62, hy + 4) + cut(swept(104, hy - 66, 66, 0.42, hx, eave=15))
    gr = a.rad("home", [(0, "#FFF6CC", 1), (0.3, "#FFE792", 0.6), (1, "#FFE792", 0)], hx, hy - 20, 290)
    g = lambda i, t: a.lin(f"hill{i}", [(0, c(t)), (1, c(t * 0.5))], 520 + i * 60, 760 + i * 70)
    trees = "".join(
        disc(x + u * s, y - 10 * s + v * s, r_ * s)
        for x, y, s in ((420, 640, 15), (1440, 656, 17), (250, 704, 22), (1660, 720, 26), (820, 742, 20), (1230, 776, 24))
        for u, v, r_ in PUFF[1:5]
    )
    return tiled(
        "road",
        "".join(P(d, g(i, t)) for i, (d, t) in enumerate(hills_)),
        P(trees, c(0.66)),
        P(limb(way), T["house"], opacity=0.16, transform="translate(0 5)"),
        P(limb(way), mix(T["disc"], T["cloth2"], 0.14)),
        f'<circle cx="{hx}" cy="{hy-20}" r="290" fill="{gr}"/>',
        lit(house_, T["roof"], T["halo"], -2, 1.6),
        P(tiles_d(104, hy - 66, 66, 0.42, hx, 24), T["house"]),
        P(box(hx - 20, hy - 50, hx + 20, hy + 4) + cut([(hx - 20, hy + 4, 1), (hx + 20, hy + 4, 1), (hx + 60, hy + 42, 1), (hx - 24, hy + 42, 1)]), "#FFFBE2"),
        P(lamps_, T["house"]),
        P(glow, "#FFF3B4"),
    )


def comb(x, y, w, h, seed=1):
    """A ridge like a cock's comb."""
    r = random.Random(seed)
    p = [(x - w * 0.5, 1100, 1), (x - w * 0.46, y + h * 0.8)]
    for i in range(5):
        u = -0.4 + i * 0.19
        k = math.sin((i + 0.8) / 5.4 * math.pi)
        p += [
            (x + u * w, y + h * (1 - k) * 0.8 + h * 0.24, 1),
            (x + (u + 0.05) * w, y + h * (1 - k)),
            (x + (u + 0.11) * w, y + h * (1 - k) + h * 0.02),
            (x + (u + 0.15) * w, y + h * (1 - k) + h * 0.16),
        ]
    return cut(p + [(x + w * 0.52, y + h, 1), (x + w * 0.6, 1100, 1)])


def v_ridge():
    k = Kit("whole-road")
    T = RIDGE
    sheets(
        k,
        T,
        lambda a, T: far_(
            T, a, (1560, 470, 0.84), [(160, 90, True), (620, 60, False), (1180, 80, False), (1700, 120, True)], [(240, 470, 200, 130, 9, 2)], 560
        ),
        whole_road,
        lambda a, T: tiled(
            "comb",
            P(comb(250, 560, 360, 170), "#2E1F4F", opacity=0.12, filter=a.blur("soft12", 12), transform="translate(-12 9)"),
            lit(comb(250, 560, 360, 170), a.lin("comb-g", [(0, T["grove"][0]), (1, T["grove"][1])], 560, 900), T["halo"], -2.6, 2),
            piece(a, T, R.pine, 160, 640, 0.4, 0.2),
        ),
        lambda a, T: masts(a, T, "front", [(1700, 40, 25, -10, 260)], T["grove2"], [(1100, -40, 1690, 170, 60), (1690, 170, 2210, -40, 50)], 8, 30),
        lambda a, T: near_(a, T, line_of(1200, -70, 2260, -50, 110, 60, "flag", 9), rice(30)),
        fog=(0.3, 0.06, 0.5, 0.35),
    )
    k.save()


# ---- 45: noon, and he who gave the order ----------------------------------------------------------------------------------------------------
NOON_ = hour(
    "highest-roof",
    (960, 330, 170),
    ["#E99A34", "#F3B13E", "#FAC95A", "#FEDF86", "#FFF0BE"],
    "#F6D382",
    "#234C5C",
    "#E58A62",
    "#FFF0B8",
    field="#C8B85C",
    light="#FFFAD8",
    sheetfn=dawn_sheets,
    sheets=["#D57F2E", "#ECA03C", "#F8C25A"],
    tale="#FFFFFF",
)


def noon_sky(a, T):
    x, y, r = T["sun"]
    return day_sky(a, T).replace(
        '<g id="sun">',
        G("rays", P(rays(x, y, r * 1.3, 1500, 22, 0.07, 0.46), a.rad("ray", [(0, T["halo"], 0.62), (0.5, T["halo"], 0.3), (1, T["halo"], 0.06)], x, y, 1300)))
        + '<g id="sun">',
        1,
    )


def he(a, T, x, y, s, f=1):
    """The cock himself: he stands with his back to whoever comes."""
    b, t, c, w_ = cock(s)
    d_ = T["roof"]
    st = mix(T["cloth2"], d_, 0.46)
    return (
        f'<g transform="translate({x} {y}) scale({f} 1)">'
        + P(t + b, "#2E1F4F", opacity=0.15, filter=a.blur("soft12", 12, -500, -500, 1000, 1000), transform="translate(-10 10)")
        + lit(t, mix(st, d_, 0.34), T["halo"], -2, 1.6)
        + P(c, T["cloth"])
        + lit(b, mix(st, d_, 0.08), "#FFFFFF", -3, 2)
        + P(w_, mix(st, d_, 0.34))
        + P(
            dot(-54 * s, -130 * s, 3.4 * s)
            + limb([(-8 * s, -30 * s, 4 * s), (-4 * s, 4 * s, 3 * s)])
            + limb([(14 * s, -32 * s, 4 * s), (8 * s, 4 * s, 3 * s)]),
            d_,
        )
        + "</g>"
    )


def vane(x, y, s):
    """Four winds, an arrow, and nobody on it."""
    b = lambda u, v: (x + u * s, y + v * s)
    L = lambda *p: limb([(x + u * s, y + v * s, w * s) for u, v, w in p])
    q = lambda *p: cut([b(*u[:2]) + tuple(u[2:]) for u in p])
    return (
        L((0, 0, 9), (0, -150, 6), (0, -262, 4))
        + dot(*b(0, -6), 17 * s)
        + dot(*b(0, -262), 9 * s)
        + L((-128, -96, 3.4), (128, -96, 3.4))
        + "".join(dot(*b(u, -96), 8 * s) for u in (-128, 128))
        + L((-170, -196, 4), (150, -200, 4))
        + q((-226, -196, 1), (-160, -222, 1), (-172, -196, 1), (-160, -170, 1))
        + q((120, -202, 1), (150, -232, 1), (206, -238, 1), (180, -202, 1), (206, -164, 1), (150, -170, 1))
        + L((-34, -196, 4), (-28, -222, 3), (0, -232, 3), (28, -222, 3), (34, -198, 4))
    )


def tier(a, T, x, y, w, h, k, q=0.42):
    d_, m = mix(T["roof"], T["haze2"], k), mix(T["house"], T["haze2"], k + 0.12)
    d = cut(swept(w, y, h, q, x, eave=w * 0.075))
    return (
        P(box(x - w * 0.74, y - 8, x + w * 0.74, y + 120), m)
        + P("".join(box(x - w * 0.7 + i * w * 0.2, y + 22, x - w * 0.7 + i * w * 0.2 + w * 0.1, y + 74) for i in range(8)), mix(T["window"], m, 0.35))
        + P(d, "#2E1F4F", opacity=0.14, filter=a.blur("soft12", 12), transform="translate(-10 12)")
        + lit(d, d_, T["halo"], -3, 2.6)
        + P(tiles_d(w, y, h, q, x, 42), m)
    )


def highest(a, T, first):
    """The highest roof, and he on it; then the lower ones, whose vane has nobody."""
    x = 960
    rod = (
        limb([(x, 400, 7), (x, 318, 4.4)])
        + limb([(x - 110, 356, 3), (x + 110, 352, 3)])
        + cut([(x - 150, 356, 1), (x - 106, 340, 1), (x - 106, 374, 1)])
        + dot(x, 398, 14)
    )
    f = ["", "", ""]
    ln = ""
    for i, q in enumerate(((x - 20, 400, 120, 610, 50), (x + 20, 400, 1800, 600, 50))):
        ln += line_d(*q, 1.4)
        for j, s_ in enumerate(hung(*q, i * 3 + 2, 28)):
            f[j] += s_
    flags = (P(ln, T["house"]), P(f[0], T["disc"]), P(f[1], T["cloth"]), P(f[2], mix(T["house"], T["disc"], 0.5))) if first else ()
    return tiled(
        "highest",
        tier(a, T, 240, 690, 260, 100, 0.34),
        tier(a, T, 1680, 676, 290, 110, 0.34),
        *flags,
        *(
            (
                tier(a, T, x, 740, 620, 120, 0.1, 0.52),
                tier(a, T, x, 600, 430, 110, 0.06),
                tier(a, T, x, 468, 240, 80, 0.02),
                P(rod, T["roof"]),
                he(a, T, x, 322, 1.12),
            )
            if first
            else (tier(a, T, x - 10, 746, 460, 110, 0.26), tier(a, T, x + 90, 636, 230, 96, 0.16), P(vane(x + 90, 546, 0.62), T["roof"]))
        ),
    ) + clouds(a, T, "bank-mid", 800, [(110, 90, True), (500, 60, False), (1380, 70, True), (1780, 100, False)])


def v_noon():
    k = Kit("highest-roof")
    T = dict(NOON_, skyfn=noon_sky)
    sheets(
        k,
        T,
        lambda a, T: clouds(a, T, "bank-far", 640, [(200, 100, True), (560, 60, False), (1300, 80, False), (1700, 110, True)], 1),
        highest,
        lambda a, T: tiled("eaves", tier(a, T, 300, 560, 250, 90, 0.2)),
        lambda a, T: masts(a, T, "front", [(1500, 40, 24, -12, 240)], T["grove2"], [], 8, 30),
        lambda a, T: near_(
            a,
            T,
            (
                cut([(-80, -30, 1), (340, -30, 1), (400, 30), (470, 52, 1), (330, 74), (130, 60), (-70, 74), (-210, 52, 1), (-140, 30)]),
                "".join(box(x, 60, x + 16, 84) for x in range(-40, 330, 46)),
            ),
            rice(0),
        ),
        fog=(0.35, 0.5, 0.45, 0.35),
        halves=True,
    )
    arena(k, T, arena_noon)
    k.save()


def arena_noon(a, T):
    """The ridge of the roof, and the vane from which he has come down."""
    x = 960
    f = ["", "", ""]
    ln = ""
    for i, q in enumerate(((0, 430, x - 330, 560, 60), (x + 330, 560, 1920, 430, 60))):
        ln += line_d(*q, 1.4)
        for j, s_ in enumerate(hung(*q, i * 3 + 2, 30)):
            f[j] += s_
    orn = "".join(
        cut([(x + f_ * u, 640, 1), (x + f_ * (u + 10), 590), (x + f_ * (u + 44), 560, 1), (x + f_ * (u + 34), 600), (x + f_ * (u + 60), 640, 1)])
        for f_ in (-1, 1)
        for u in (560,)
    )
    return tiled(
        "arena",
        P(thread(0, 430, T), T["halo"]),
        P(ln, T["house"]),
        P(f[0], T["disc"]),
        P(f[1], T["cloth"]),
        P(f[2], mix(T["house"], T["disc"], 0.5)),
        P(orn, T["roof"]),
        tier(a, T, x, 770, 900, 140, 0.16, 0.68),
        lit(vane(x, 640, 1.5), T["roof"], T["halo"], -3, 2),
        P(cut([(x + 40, 250, 1), (x + 66, 226), (x + 104, 222, 1), (x + 84, 246), (x + 56, 258)]) + limb([(x + 30, 262, 1), (x + 90, 230, 1.6)]), T["disc"]),
    )


# ---- rooms ----------------------------------------------------------------------------------------------------------------------------------
def room(k, T, wall, mid, fore, near, out):
    """Windows are holes, behind which the sky of the hour stands."""
    k.sheet("sky", lambda a: day_sky(a, out))
    k.sheet("layer-1", lambda a: clouds(a, out, "bank-far", 560, [(200, 90, False), (640, 60, True), (1100, 100, False), (1600, 80, True)], 1), 0.08)
    for name, scroll, fn in zip(UP[1:], SCROLL[1:], (wall, mid, fore, near)):
        if fn:
            k.sheet(name, lambda a, fn=fn: fn(a, T), scroll)


def many(id, d, fill, at_):
    return f'<g fill="{fill}"><path id="{id}" d="{d}"/>' + "".join(f'<use href="#{id}" x="{n(x)}" y="{n(y)}"/>' for x, y in at_[1:]) + "</g>"


# ---- 35: a drawer for each kind of weather -----------------------------------------------------------------------------------------------------
OFFICE = dict(
    I.BASE,
    roof=["#3E7470", "#5B9085"],
    wall=["#8FBBA4", "#C6DDBC"],
    shoji=["#FFF6D6", "#E6E8C2"],
    beam="#3A6C69",
    beam2="#568A80",
    slat="#7FAC98",
    mid=["#437874", "#8EB9A4"],
    fore=["#2C5C60", "#7BAB9A"],
    haze="#CBE0C0",
    light="#FFF8DC",
    near="#0E2A30",
    near2="#1C4046",
    near3="#356062",
    cloth="#E7A57E",
    cloth2="#F3D488",
    disc="#FFFDF0",
    haze2="#CBE0C0",
    house="#3A6C69",
)


def weather(T, x, y, what):
    """What looks out of a drawer that somebody has left open."""
    if what == "cloud":
        return P(storm(x, y - 10, 24), T["disc"])
    if what == "sun":
        return P(rays(x, y, 24, 50, 11, 0.2, 0.5), T["cloth2"]) + P(f"M{x-20} {y}A20 20 0 0 1 {x+20} {y}Z", T["cloth2"])
    if what == "rain":
        return P(
            "".join(
                limb([(x + u, y - v, 0.4), (x + u - 3, y - v - 22, 1.8), (x + u - 5, y - v - 40, 0.4)])
                for u, v in ((-22, 4), (-10, 22), (2, 2), (12, 30), (22, 8), (-16, 52), (6, 56))
            ),
            T["disc"],
        )
    if what == "bow":
        return "".join(ring_half(x + 60, y, r, r - 8, c) for r, c in ((76, T["cloth"]), (67, T["cloth2"]), (58, T["disc"])))
    if what == "snow":
        return P("".join(disc(x + u, y - v, q) for u, v, q in ((-20, 10, 4), (-4, 26, 5), (14, 12, 3.4), (20, 38, 4.4), (-16, 46, 3.4), (4, 58, 3))), T["disc"])
    return P(prop_bolt(x + 6, y - 62, 0.32), T["cloth2"])


def ring_half(x, y, r, s, c):
    return P(f"M{n(x-r)} {n(y)}A{r} {r} 0 0 1 {n(x+r)} {n(y)}H{n(x+s)}A{s} {s} 0 0 0 {n(x-s)} {n(y)}Z", c)


def drawers(a, T):
    win = (1330, 200, 1640, 470)
    cells = [
        (30 + i * 68, 176 + j * 56)
        for i in range(28)
        for j in range(8)
        if not (win[0] - 50 < 30 + i * 68 + 30 < win[2] + 40) and not (700 < 30 + i * 68 + 30 < 1130 and j < 7)
    ]
    x0, y0 = cells[0]
    fr = box(x0, y0, x0 + 60, y0 + 48)
    knob = dot(x0 + 30, y0 + 30, 4.4) + box(x0 + 18, y0 + 10, x0 + 42, y0 + 18)
    rel = [(x - x0, y - y0) for x, y in cells]
    op = (
        (98, 344, "cloud"),
        (302, 232, "sun"),
        (506, 456, "rain"),
        (234, 512, "bow"),
        (1186, 288, "snow"),
        (1254, 512, "bolt"),
        (1730, 400, "cloud"),
        (1798, 232, "rain"),
        (574, 288, "bolt"),
    )
    o1 = "".join(cut([(x - 4, y, 1), (x + 64, y, 1), (x + 70, y + 16, 1), (x - 10, y + 16, 1)]) for x, y, _ in op)
    o2 = "".join(box(x - 10, y + 16, x + 70, y + 58) for x, y, _ in op)
    o3 = "".join(dot(x + 30, y + 42, 5) + box(x + 16, y + 22, x + 44, y + 31) for x, y, _ in op)
    cx, cy, r = 915, 350, 158
    ticks = "".join(
        limb([(*rot(r * 0.82, 0, math.radians(150 + i * 24), cx, cy), 2.4), (*rot(r * 0.92, 0, math.radians(150 + i * 24), cx, cy), 2.4)]) for i in range(11)
    )
    hand = limb([(*rot(-34, 0, math.radians(292), cx, cy), 7), (cx, cy, 6), (*rot(r * 0.74, 0, math.radians(292), cx, cy), 1)]) + dot(cx, cy, 13)
    ic = (
        P(storm(cx - 84, cy + 14, 17), T["beam2"])
        + P(rays(cx + 84, cy + 8, 15, 25, 9, 0, 0.5) + dot(cx + 84, cy + 8, 12), T["cloth"])
        + P(prop_bolt(cx - 4, cy + 46, 0.26), T["cloth2"])
    )
    rail_ = box(-20, 150, W + 20, 164) + box(-20, 624, W + 20, 642)
    posts = "".join(I.post(x, 24, 100) for x in (15, 690, 1140, 1296, 1672))
    panel = "".join(box(x, 664, x + 3, 1100) for x in range(40, W, 96))
    return (
        I.wall_with(a, T, "wall", box(*win))
        + P(box(700, 164, 1130, 624), T["wall"][0])
        + many("drawer", fr, mix(T["wall"][0], T["beam2"], 0.24), [(0, 0)] + rel[1:])
        + many("knob", knob, T["shoji"][0], [(0, 0)] + rel[1:])
        + P(o1, T["roof"][0])
        + "".join(weather(T, x + 30, y + 4, w) for x, y, w in op)
        + P(o2, mix(T["wall"][1], T["beam2"], 0.18))
        + P(o3, T["beam"])
        + P(dot(cx - 10, cy + 12, r + 16), "#1B3A3A", opacity=0.2, filter=a.blur("soft9", 9))
        + P(dot(cx, cy, r + 18), T["beam"])
        + P(dot(cx, cy, r + 8), T["cloth2"])
        + P(dot(cx, cy, r - 4), T["disc"])
        + ic
        + P(ticks, T["beam"])
        + P(hand, T["cloth"])
        + P(cut([(cx - 90, cy + r + 34, 1), (cx + 90, cy + r + 34, 1), (cx + 82, cy + r + 76, 1), (cx - 82, cy + r + 76, 1)]), T["cloth2"])
        + P(box(cx - 60, cy + r + 50, cx + 60, cy + r + 56), T["beam"])
        + I.sill(a, T, *win, 2, 1)
        + P(rail_, T["beam2"])
        + P(posts, T["beam2"])
        + P(panel, T["beam2"], opacity=0.3)
        + P(box(-20, -20, W + 20, 120), T["roof"][0])
        + P(box(-20, 120, W + 20, 150), T["beam"])
        + haze(a, T, "haze2", 500, 840, T["haze"], 0.8)
    )


def office_mid(a, T):
    """A ladder on a rail, and pipes through which the weather goes out."""
    g = I.ramp(a, "mid-g", T["mid"])
    lad = (
        limb([(520, 96, 5), (440, 1100, 7)])
        + limb([(596, 96, 5), (536, 1100, 7)])
        + "".join(limb([(514 - i * 7.4, 160 + i * 62, 3.4), (592 - i * 5.4, 160 + i * 62, 3.4)]) for i in range(11))
    )
    pipe = (
        limb([(-80, 60, 15), (1180, 60, 15), (1250, 84, 15), (1270, 150, 15), (1270, 250, 15)])
        + cut([(1240, 246, 1), (1300, 246, 1), (1330, 300, 1), (1210, 300, 1)])
        + "".join(box(x, 38, x + 12, 82) for x in (120, 460, 800, 1100))
    )
    man = robe(478, 392, 1.3, 1, 2, (40, -88)) + limb([(1310, 60, 15), (1990, 60, 15)])
    return tiled("mid", I.under(lad + pipe, a), P(man, g), P(lad + pipe, g)) + haze(a, T, "haze3", 540, 860, T["haze"], 0.45)


def office_fore(a, T):
    g = I.ramp(a, "fore-g", T["fore"])
    solid = I.post(980, 50) + I.bracket(980, 40, 50, 1.2) + box(-20, -20, W + 20, 40)
    la = "".join(
        box(x - 1.6, 40, x + 1.6, y) + cut([(x - 50, y + 34, 1), (x - 14, y, 1), (x + 14, y, 1), (x + 50, y + 34, 1)])
        for x, y in ((300, 150), (620, 190), (1480, 160))
    )
    gl = "".join(f"M{x-26} {y+34}A26 20 0 0 0 {x+26} {y+34}Z" for x, y in ((300, 150), (620, 190), (1480, 160)))
    return tiled("fore", I.under(solid, a, 0.2), P(gl, T["cloth2"]), P(la, g), P(solid, g)) + haze(a, T, "haze4", 600, 880, T["haze"], 0.3)


def v_office():
    k = Kit("office")
    T = OFFICE
    room(k, T, drawers, office_mid, office_fore, lambda a, T: I.near(a, T, [I.pulley_d(430, 34, 150, 16, 1, 3), ""], ["", ""]), CHAIR)
    k.save()


# ---- 40: the sheet from which everybody was cut ---------------------------------------------------------------------------------------------------
ATTIC = dict(
    I.BASE,
    roof=["#171B44", "#262C60"],
    wall=["#343D78", "#7480B4"],
    shoji=["#FFEFC2", "#E8C890"],
    beam="#1F2552",
    beam2="#2E3668",
    slat="#4C578E",
    mid=["#1F2554", "#5D6AA0"],
    fore=["#161B42", "#4C588E"],
    haze="#8793C0",
    light="#FFEDB8",
    near="#090C26",
    near2="#12163A",
    near3="#242A58",
    cloth="#E7A58C",
    cloth2="#F0DDB4",
    disc="#FFF8E6",
    haze2="#8793C0",
    house="#1F2552",
)


def ninja_d(x, y, s, scarf=1):
    """Somebody of one's own size."""
    q = q_(x, y, s)
    d = (
        cut(q((-13, 0, 1), (-12, -26), (-17, -48, 1), (-8, -62), (8, -62), (17, -48, 1), (12, -26), (14, 0, 1), (4, 0, 1), (1, -22, 1), (-3, 0, 1)))
        + dot(x, y - 76 * s, 14 * s)
        + limb_(x, y, s, 1, (-16, -56, 4), (-27, -38, 4), (-22, -22, 2.6))
        + limb_(x, y, s, 1, (16, -56, 4), (27, -38, 4), (22, -22, 2.6))
    )
    return d + (cut(q((-8, -64, 1), (-34, -70), (-62, -60), (-84, -66, 1), (-76, -48), (-50, -46), (-26, -54), (-6, -54, 1))) if scarf else "")


def first_tries(a, T):
    """Smaller sheets, each with one who has gone."""
    out = []
    lg = a.lin("fall", [(0, T["light"], 0), (0.26, T["light"], 0.42), (0.6, T["light"], 0.2), (1, T["light"], 0)], 400, 900)
    for x, y, w, h, hole in (
        (250, 200, 220, 330, robe(360, 490, 2.2, 1, 2)),
        (660, 230, 300, 250, pony(800, 452, 1.7)),
        (1130, 190, 190, 300, kite_d(1226, 320, 0.9, -8)[0]),
    ):
        sh = cut(
            [
                (x, y, 1),
                (x + w, y + 5, 1),
                (x + w + 9, y + h * 0.5),
                (x + w - 4, y + h, 1),
                (x + w * 0.5, y + h - 9),
                (x + 5, y + h + 6, 1),
                (x - 8, y + h * 0.5),
            ]
        )
        m = x + w * 0.5
        out += [
            P(sh, "#0C1030", opacity=0.3, filter=a.blur("soft12", 12), transform="translate(-14 16)"),
            P(sh, mix(T["cloth2"], T["haze"], 0.16)),
            P(hole, mix(T["wall"][0], T["beam"], 0.5), transform="translate(-4 4)"),
            P(hole, "#FFFFFF"),
            P(poly((m - 40, y + h * 0.5), (m + 40, y + h * 0.5), (m - 150, 1000), (m - 330, 1000)), lg),
            P(box(x + 16, y - 16, x + 28, y + 18) + box(x + w - 28, y - 14, x + w - 16, y + 20), T["beam"]),
        ]
    return out


def one_sheet(a, T, first):
    """Light comes through where they have gone. The next one is drawn already."""
    x0, x1, y0, y1 = 300, 1500, 168, 560
    sh = cut(
        [
            (x0, y0, 1),
            (x1, y0 + 6, 1),
            (x1 + 16, y0 + 150),
            (x1 - 4, y1 - 40),
            (x1 + 22, y1 + 8, 1),
            (x1 - 120, y1 - 8),
            (1080, y1 + 12),
            (760, y1 - 6),
            (480, y1 + 10),
            (x0 + 60, y1 - 10),
            (x0 - 26, y1 + 16, 1),
            (x0 + 6, y1 - 70),
            (x0 - 10, y0 + 160),
        ]
    )
    holes = (
        robe(384, 520, 2.3, 1, 1)
        + robe(492, 520, 1.9, -1, 2)
        + robe(578, 520, 1.3, 1, 0)
        + pony(722, 520, 2)
        + robe(1162, 520, 2.3, -1, 1, (30, -70))
        + robe(1268, 520, 1.7, 1, 1)
        + cut([(1320, 520, 1), (1318, 476), (1330, 452, 1), (1338, 466), (1356, 466), (1364, 452, 1), (1376, 476), (1372, 520, 1)])
        + robe(1436, 520, 2.1, 1, 2)
    )
    kt = kite_d(1290, 260, 0.9, -8)
    holes += kt[0] + poly(*[(u, v) for u, v in ((560, 250), (620, 236), (640, 280), (580, 296))]) + dot(430, 262, 30) + envelope(800, 250, 80, 10)[0]
    me = ninja_d(1016, 522, 2)
    fall = "".join(
        poly((x - w, 330), (x + w, 330), (x + w * 1.5 - 210, 1000), (x - w * 1.9 - 250, 1000))
        for x, w in ((384, 34), (492, 28), (722, 84), (1162, 36), (1268, 26), (1436, 32))
    )
    lg = a.lin("fall", [(0, T["light"], 0), (0.26, T["light"], 0.42), (0.6, T["light"], 0.2), (1, T["light"], 0)], 400, 900)
    pegs = "".join(box(x, y0 - 16, x + 12, y0 + 20) for x in (330, 620, 930, 1210, 1470))
    raf = "".join(poly((x, 108), (x + 22, 108), (x + 170, -20), (x + 148, -20)) for x in range(-160, W, 190))
    planks = "".join(box(-20, y, W + 20, y + 2.4) for y in (230, 320, 410, 500, 590, 680, 770))
    rx, ry, rr = 1700, 330, 92
    scr = many(
        "scrap",
        cut([(-14, 0, 1), (4, -9, 1), (16, 2, 1), (0, 8, 1)]),
        T["cloth2"],
        [(0, 0), (380, 640), (520, 668), (700, 650), (1010, 676), (1190, 640), (1330, 664)],
    )
    return (
        I.wall_with(a, T, "wall", disc(rx, ry, rr))
        + P(planks, T["beam2"], opacity=0.4)
        + ring(rx, ry, rr + 12, rr, T["beam"])
        + P(box(rx - 3, ry - rr, rx + 3, ry + rr) + box(rx - rr, ry - 3, rx + rr, ry + 3), T["beam"])
        + tiled(
            "light-through",
            *(
                [
                    P(sh, "#0C1030", opacity=0.3, filter=a.blur("soft12", 12), transform="translate(-14 16)"),
                    P(sh, T["cloth2"]),
                    P(cut([(x0, y0, 1), (x1, y0 + 6, 1), (x1, y0 + 26, 1), (x0, y0 + 20, 1)]), mix(T["cloth2"], T["haze"], 0.3)),
                    P(holes, mix(T["wall"][0], T["beam"], 0.5), transform="translate(-4 4)"),
                    P(holes, "#FFFFFF"),
                    f'<path d="{me}" fill="none" stroke="{T["beam"]}" stroke-width="9" stroke-dasharray="13 9"/>' + P(me, mix(T["cloth2"], T["haze"], 0.2)),
                    P(fall, lg),
                    P(pegs, T["beam"]),
                ]
                if first
                else first_tries(a, T)
            ),
        )
        + P(box(-20, 128, W + 20, 156), T["beam"])
        + P(box(-20, -20, W + 20, 108), T["roof"][0])
        + P(raf, T["beam2"])
        + P(box(-20, 104, W + 20, 130), T["beam2"])
        + haze(a, T, "haze2", 540, 850, T["haze"], 0.7)
    )


def chain_d(x, y, s, k):
    """Paper people who hold hands."""
    return "".join(
        cut(
            [
                (x + i * 50 * s - 15 * s, y + 96 * s, 1),
                (x + i * 50 * s - 9 * s, y + 46 * s),
                (x + i * 50 * s - 25 * s, y + 54 * s, 1),
                (x + i * 50 * s - 25 * s, y + 42 * s, 1),
                (x + i * 50 * s - 7 * s, y + 32 * s),
                (x + i * 50 * s + 7 * s, y + 32 * s),
                (x + i * 50 * s + 25 * s, y + 42 * s, 1),
                (x + i * 50 * s + 25 * s, y + 54 * s, 1),
                (x + i * 50 * s + 9 * s, y + 46 * s),
                (x + i * 50 * s + 15 * s, y + 96 * s, 1),
            ]
        )
        + dot(x + i * 50 * s, y + 20 * s, 12 * s)
        for i in range(k)
    )


def attic_mid(a, T):
    g = I.ramp(a, "mid-g", T["mid"])
    solid = box(-20, 70, W + 20, 96) + I.post(240, 30) + I.post(1620, 30) + I.bracket(240, 96, 30) + I.bracket(1620, 96, 30)
    ch = chain_d(700, 150, 1.3, 5) + chain_d(1180, 130, 1, 4)
    th = "".join(box(x - 1, 90, x + 1, y) for x, y in ((700, 166), (960, 166), (1180, 146), (1330, 146)))
    return tiled("mid", I.under(solid + ch, a), P(th, T["slat"]), P(ch, mix(T["cloth2"], T["haze"], 0.4)), P(solid, g)) + haze(
        a, T, "haze3", 540, 860, T["haze"], 0.4
    )


def attic_fore(a, T):
    g = I.ramp(a, "fore-g", T["fore"])
    solid = I.post(1560, 46) + box(-20, -20, W + 20, 34) + limb([(1560, 300, 13), (1720, 30, 13)]) + limb([(1560, 300, 13), (1400, 30, 13)])
    moon = cut([(380, 90, 1), (330, 130), (320, 190), (350, 250), (410, 276, 1), (372, 230), (360, 180), (368, 126)])
    return tiled("fore", I.under(solid, a, 0.2), P(box(378, 20, 380, 96), T["slat"]), P(moon, mix(T["cloth2"], T["haze"], 0.3)), P(solid, g)) + haze(
        a, T, "haze4", 600, 880, T["haze"], 0.3
    )


def v_attic():
    k = Kit("attic")
    T = ATTIC
    wide_sheet(k, lambda a, first: one_sheet(a, T, first))
    room(k, T, None, attic_mid, attic_fore, lambda a, T: I.near(a, T, [chain_d(340, 20, 1.3, 3), chain_d(1340, 14, 1, 3)], ["", ""]), CLEAR)
    k.save()


# ---- 41: scissors as large as a house -----------------------------------------------------------------------------------------------------------------
SNIP = dict(
    I.BASE,
    roof=["#0C3A3C", "#17504E"],
    wall=["#256459", "#6FA389"],
    shoji=["#FFE9B4", "#E7BC84"],
    beam="#123F40",
    beam2="#1F5551",
    slat="#3D7A6C",
    mid=["#154A49", "#5B9480"],
    fore=["#0E3437", "#498272"],
    haze="#8AB698",
    light="#FFEFC0",
    near="#061E22",
    near2="#0E3034",
    near3="#1F4C4C",
    cloth="#E2956E",
    cloth2="#F1D68E",
    disc="#FFF8E6",
    haze2="#8AB698",
    house="#123F40",
)


def scissors_d(x, y, s, open_=24, an=180):
    """Two blades and their rings. (x, y) is the rivet; an = where they point."""
    bl = hd = ""
    for f in (-1, 1):
        t = math.radians(an + f * open_ / 2 - 90)
        r = lambda u, v, *c: rot(u * s, v * s, t, x, y) + c
        bl += cut([r(-18 * f, -6, 1), r(-34 * f, -140), r(-20 * f, -350), r(4 * f, -430, 1), r(10 * f, -200), r(18 * f, 0, 1)])
        q = lambda u, v, *c: r(-f * u, v, *c)
        c = r(-70 * f, 176)
        hd += (
            cut([q(-18, -6, 1), q(18, -6, 1), q(30, 60), q(62, 122, 1), q(34, 132, 1), q(2, 76)])
            + f"M{n(c[0]-62*s)} {n(c[1])}a{n(62*s)} {n(62*s)} 0 1 0 {n(124*s)} 0a{n(62*s)} {n(62*s)} 0 1 0 {n(-124*s)} 0ZM{n(c[0]-38*s)} {n(c[1])}a{n(38*s)} {n(38*s)} 0 1 1 {n(76*s)} 0a{n(38*s)} {n(38*s)} 0 1 1 {n(-76*s)} 0Z"
        )
    return bl, hd, dot(x, y, 13 * s)


def tape(T, pts, w=15):
    """A measuring tape that hangs in loops."""
    L = []
    for (x0, y0), (x1, y1) in zip(pts, pts[1:]):
        L += [(x0 + (x1 - x0) * t, y0 + (y1 - y0) * t + 4 * 90 * t * (1 - t)) for t in (0, 0.12, 0.25, 0.37, 0.5, 0.63, 0.75, 0.88)]
    L.append(pts[-1])
    tick = "".join(limb([(x, y - w + 1, 1), (x, y - w + (13 if i % 4 else 20), 1)]) for i, (x, y) in enumerate(L))
    return P(limb([(x, y, w) for x, y in L]), T["cloth2"]) + P(tick, T["beam"])


def rolls(x0, x1, y, seed, T, s=1):
    """Cloth on a shelf, seen from its ends."""
    r = random.Random(seed)
    f = ["", "", "", ""]
    c = ""
    x = x0 + 24
    while x < x1 - 30:
        q = r.choice([24, 30, 36]) * s
        f[r.randrange(4)] += dot(x + q * 0.4, y - q, q)
        c += dot(x + q * 0.4, y - q, q * 0.3) + ring_d(x + q * 0.4, y - q, q * 0.68, q * 0.62)
        x += q * 2.04 + r.choice([0, 0, 22])
    return "".join(
        P(d, col)
        for d, col in zip(f, (mix(T["cloth"], T["wall"][0], 0.34), mix(T["cloth2"], T["wall"][0], 0.4), mix(T["disc"], T["wall"][0], 0.44), T["slat"]))
    ) + P(c, T["beam2"])


def workshop(a, T):
    sh = "".join(box(x0, y, x1, y + 12) for x0, x1 in ((40, 560), (1330, 1880)) for y in (290, 410, 530, 640))
    win = (640, 200, 800, 470), (1130, 200, 1280, 470)
    bl, hd, rv = scissors_d(962, 330, 0.95, 30, 270)
    posts = "".join(I.post(x, 28, 100) for x in (24, 580, 1310, 1890))
    return (
        I.wall_with(a, T, "wall", "".join(box(*w) for w in win))
        + "".join(I.sill(a, T, *w, 1, 3) for w in win)
        + "".join(rolls(x0, x1, y, int(x0 + y), T) for x0, x1 in ((40, 560), (1330, 1880)) for y in (290, 410, 530, 640))
        + P(sh, T["beam"])
        + P(posts, T["beam"])
        + P("".join(box(x, 700, x + 3, 1100) for x in range(60, W, 104)), T["beam2"], opacity=0.4)
        + P(box(-20, 676, W + 20, 696), T["beam2"])
        + P(box(-20, -20, W + 20, 96), T["roof"][0])
        + P(box(-20, 96, W + 20, 124), T["beam"])
        + f'<circle cx="962" cy="420" r="430" fill="{a.rad("shine", [(0, T["light"], .5), (.5, T["light"], .16), (1, T["light"], 0)], 962, 420, 430)}"/>'
        + tape(T, [(0, 176), (300, 150), (640, 168), (960, 124), (1300, 168), (1640, 150), (1920, 176)])
        + P(hd, "#0A2A2C", opacity=0.24, transform="translate(-14 16)")
        + P(bl, "#0A2A2C", opacity=0.24, transform="translate(-14 16)")
        + P(box(905, 100, 911, 180) + box(1013, 100, 1019, 180), T["beam"])
        + lit(bl, mix(T["disc"], T["haze"], 0.3), "#FFFFFF", -3, 2)
        + lit(hd, mix(T["cloth"], T["beam"], 0.1), T["light"], -2.4, 1.8)
        + P(rv, T["cloth2"])
        + haze(a, T, "haze2", 560, 850, T["haze"], 0.72)
    )


def figure_d(x, y, s):
    """A dummy on its stand, and the scarf that is already there."""
    q = q_(x, y, s)
    return cut(q((-30, -96, 1), (-36, -150), (-30, -196, 1), (-10, -214), (10, -214), (30, -196, 1), (36, -150), (30, -96, 1), (0, -90))) + dot(
        x, y - 224 * s, 9 * s
    ) + limb_(x, y, s, 1, (0, -96, 4), (0, 0, 4)) + limb_(x, y, s, 1, (-30, 4, 4), (0, -14, 4), (30, 4, 4)), cut(
        q((-18, -214, 1), (0, -206), (18, -214, 1), (22, -200), (0, -192), (-18, -198), (-60, -176), (-104, -190, 1), (-86, -164), (-52, -158), (-16, -186, 1))
    )


def snip_mid(a, T):
    g = I.ramp(a, "mid-g", T["mid"])
    solid = box(-20, 66, W + 20, 92) + I.post(470, 30) + I.post(1480, 30) + I.bracket(470, 92, 30) + I.bracket(1480, 92, 30)
    d = sc = ""
    for x, y, s in ((760, 880, 1.5), (1130, 880, 1.3), (1260, 880, 1.5)):
        u, v = figure_d(x, y, s)
        d += u
        sc += v
    return tiled("mid", I.under(solid + d, a), P(d, mix(T["mid"][0], T["haze"], 0.2)), P(sc, mix(T["disc"], T["haze"], 0.3)), P(solid, g)) + haze(
        a, T, "haze3", 540, 860, T["haze"], 0.42
    )


def spool(x, y, w, h):
    return (
        box(x - w * 0.5, y - h, x + w * 0.5, y - h + h * 0.1) + box(x - w * 0.5, y - h * 0.1, x + w * 0.5, y),
        cut(
            [
                (x - w * 0.38, y - h * 0.9, 1),
                (x + w * 0.38, y - h * 0.9, 1),
                (x + w * 0.44, y - h * 0.5),
                (x + w * 0.38, y - h * 0.1, 1),
                (x - w * 0.38, y - h * 0.1, 1),
                (x - w * 0.44, y - h * 0.5),
            ]
        ),
        "".join(limb([(x - w * 0.41, y - h * t, 1.6), (x + w * 0.41, y - h * (t + 0.05), 1.6)]) for t in (0.2, 0.32, 0.44, 0.56, 0.68, 0.8)),
    )


def snip_fore(a, T):
    g = I.ramp(a, "fore-g", T["fore"])
    solid = I.post(330, 50) + box(-20, -20, W + 20, 36) + I.bracket(330, 36, 50, 1.2)
    sp = [spool(x, y, 90, 110) for x, y in ((900, 240), (1040, 200), (1420, 230))]
    th = "".join(box(x - 1.4, 30, x + 1.4, y) for x, y in ((900, 134), (1040, 94), (1420, 124)))
    return tiled(
        "fore",
        I.under(solid, a, 0.2),
        P(th, g),
        P("".join(q[1] for q in sp), mix(T["cloth"], T["fore"][0], 0.4)),
        P("".join(q[0] + q[2] for q in sp), g),
        P(solid, g),
    ) + haze(a, T, "haze4", 600, 880, T["haze"], 0.3)


def arena_snip(a, T):
    """On the cutting table: scissors like a gate, towers of thread, and a pattern with somebody's measurements."""
    g = a.lin("dusk", [(0, T["roof"][0]), (0.4, T["wall"][0]), (0.8, T["haze"]), (1, T["haze"])], 0, 860)
    bl, hd, rv = scissors_d(960, 320, 1.2, 44, 270)
    out = ""
    for x, w, h, c in ((180, 250, 470, T["cloth"]), (470, 150, 250, T["cloth2"]), (1720, 260, 400, T["cloth2"]), (1440, 160, 290, T["slat"])):
        u, v, t = spool(x, 760, w, h)
        out += (
            P(v, "#0A2A2C", opacity=0.2, transform="translate(-14 10)")
            + P(v, mix(c, T["haze"], 0.2))
            + P(t, mix(c, T["beam"], 0.3))
            + P(u, mix(T["beam"], T["haze"], 0.24))
        )
    pat = cut([(560, 720, 1), (1366, 716, 1), (1450, 800, 1), (470, 804, 1)])
    return (
        f'<rect width="{W}" height="{H}" fill="{g}"/><circle cx="960" cy="420" r="620" fill="{a.rad("shine", [(0, T["light"], .66), (.5, T["light"], .2), (1, T["light"], 0)], 960, 420, 620)}"/>'
        + tiled(
            "arena",
            tape(T, [(0, 130), (330, 90), (700, 150), (1220, 150), (1580, 90), (1920, 130)], 17),
            out,
            P(bl, "#0A2A2C", opacity=0.2, transform="translate(-16 16)"),
            lit(bl, mix(T["disc"], T["haze"], 0.24), "#FFFFFF", -3.4, 2),
            lit(hd, mix(T["cloth"], T["beam"], 0.1), T["light"], -2.4, 1.8),
            P(rv, T["cloth2"]),
            P(pat, mix(T["disc"], T["haze"], 0.2)),
            P(limb([(640, 762, 2), (1290, 760, 2)]) + "".join(limb([(x, 752, 2), (x, 770, 2)]) for x in range(660, 1290, 48)), T["slat"]),
        )
        + haze(a, T, "haze2", 560, 850, T["haze"], 0.7)
    )


def v_snip():
    k = Kit("scissors")
    T = SNIP
    room(k, T, workshop, snip_mid, snip_fore, lambda a, T: I.near(a, T, [spool(400, 130, 90, 90)[1] + spool(400, 130, 90, 90)[0], ""], ["", ""]), CLEAR)
    k.sheet("arena", lambda a: arena_snip(a, T), 0.15)
    k.save()


# ---- three more earths: what is walked on is cut as in the sky, and has the colour of the hour --------------------------------------------------------
EARTHS = {
    "sky-rose": dict(
        soil="#7E4763",
        soil2="#683A58",
        body="#4A2946",
        deep="#28162E",
        stone="#BE8FA0",
        stone2="#744466",
        root="#351D3A",
        moss="#F2C99A",
        moss2="#C07F7C",
        tuft="#E0A08A",
        lip="#FFF8EC",
    ),
    "sky-clay": dict(
        soil="#85593F",
        soil2="#6C4636",
        body="#4B2F2D",
        deep="#2A1A20",
        stone="#C8A078",
        stone2="#7C5642",
        root="#382224",
        moss="#F0D27C",
        moss2="#9C8C48",
        tuft="#BDB45C",
        lip="#FFFBE4",
    ),
    "sky-slate": dict(
        soil="#4A5F88",
        soil2="#3A4D74",
        body="#28365C",
        deep="#141C3A",
        stone="#93A6C8",
        stone2="#4A5E86",
        root="#1E2A4C",
        moss="#DCDCA0",
        moss2="#6C928C",
        tuft="#93B794",
        lip="#FFFFF0",
    ),
}


def earths():
    for name, c in EARTHS.items():
        k = Kit(name)
        T = dict(DAWN, **c)
        pieces(k, T)
        wall, dark, light = (mix(c["soil"], c["stone"], t) for t in (0.3, 0.16, 0.44))
        cv = {"#5F9694": wall, "#568B8B": dark, "#6CA39E": light}

        def cave(a):
            d = R.cave(a)
            for old, new in cv.items():
                d = d.replace(old, new)
            return d

        k.put("cave", 640, 384, 0, 0, cave, tiles=True)
        k.put("cave-mouth", 96, 384, 0, 0, mouth, wall, light, tiles=True)
        k.put(
            "tower",
            400,
            810,
            200,
            792,
            lambda a: piece(a, dict(T, house=mix(c["soil"], c["stone"], 0.16), roof=c["soil2"], haze2=c["stone"], cloud2=[c["stone"]] * 3), R.tower, 0, 0, 1),
        )
        for q in ("chaff", "feather", "letter", "drop"):
            k.man.pop(q)
            os.remove(f"{k.out}{q}.svg")  # what drifts is the sky's own
        k.save()


VIEWS = dict(
    wedding=v_wedding,
    kites=v_kites,
    parasols=v_parasols,
    light=v_light,
    office=v_office,
    chair=v_chair,
    stair=v_stair,
    let=v_let,
    pillows=v_feast,
    attic=v_attic,
    scissors=v_snip,
    thunder=v_thunder,
    clear=v_clear,
    road=v_ridge,
    roof=v_noon,
    earths=earths,
)
if __name__ == "__main__":
    for part in sys.argv[1:] or VIEWS:
        VIEWS[part]()
