"""What the places of the snow road share: a palette from three colours, snowfields, firs, bare trees, fires, lamps and people who sit. The places themselves
stand in winter_road.py (outside), winter_rooms.py (under a roof) and winter_things.py (what stands by the road and what is used)."""
from kits import *
from snow import night_sheets, bell_d
from hours import rain_sheets, mist_sheets
from chapters import snow_sheets, SNOW, SN_BACK, SN_FRONT, snowcap, pagoda, small_gate
from places import wide, rise, flame


def winter(name, deep, mid, pale, moon, sheets=night_sheets, **more):
    """A night by its darkest sheet, its air and its horizon. Snow takes the horizon's colour, so that only the walking line is white."""
    m, up, low = lambda t: mix(deep, mid, t), lambda t: mix(mid, pale, t), mix(deep, "#04060F", 0.5)
    return dict(
        SNOW,
        **dict(
            dict(
                name=name,
                sheetfn=sheets,
                moon=moon,
                tale=None,
                stars=[(420, 170, 5), (560, 240, 4), (1180, 150, 6), (1420, 220, 4), (1660, 120, 5)],
                sky=[(0, m(0.2)), (0.2, m(0.5)), (0.38, m(0.94)), (0.52, up(0.45)), (0.64, pale), (1, pale)],
                sheets=[deep, m(0.2), m(0.46)],
                mist=[up(0.3), up(0.85)],
                disc=mix(pale, "#FFFDF2", 0.78),
                halo=mix(pale, "#FFFFFF", 0.35),
                far=[up(0.06), up(0.72)],
                far2=[m(0.72), up(0.46)],
                rimfar=mix(pale, "#FFFFFF", 0.5),
                foldo=(0.7, 0.6),
                mid=[m(0.42), up(0.24)],
                water=mix(pale, "#FFFFFF", 0.32),
                house=m(0.14),
                roof=m(0.06),
                window="#FFC768",
                grove=[m(0.4), up(0.2)],
                grove2=[m(0.2), m(0.92)],
                haze=up(0.8),
                haze2=up(0.36),
                near=mix(low, deep, 0.3),
                near2=mix(low, deep, 0.8),
                near3=m(0.24),
            ),
            **more,
        ),
    )


# ---- the snow, and what grows in it --------------------------------------------------------------------------
def snowfield(a, T, id, line, col=None, o=0.8, joins=True):
    """A hill of snow: pale along its back, and lost in the haze below. It begins and ends at one height, where the sheet meets itself, unless another hill joins it there."""

    def at_(x):
        if x <= line[0][0] or x >= line[-1][0]:
            return line[0 if x <= line[0][0] else -1][1]
        i = max(i for i, p in enumerate(line[:-1]) if p[0] <= x)
        (x0, y0), (x1, y1) = line[i][:2], line[i + 1][:2]
        return y0 + (y1 - y0) * (x - x0) / (x1 - x0)

    e0, e1 = at_(0), at_(W)
    e0, e1 = ((e0 + e1) / 2,) * 2 if joins else (e0, e1)
    y = min(p[1] for p in line)
    c = col or T["mid"][0]
    top = [(0, e0, 1)] + [p for p in line if 0 < p[0] < W] + [(W, e1, 1)]
    earth = lambda pts: cut([(pts[0][0], H + 20, 1)] + pts + [(pts[-1][0], H + 20, 1)], d=0)
    d = earth(top)
    # its shade goes on over the seam, but none falls on the next sheet's hill
    shade = earth([(top[-2][0] - W, top[-2][1], 1)] + top + [(top[1][0] + W, top[1][1], 1)])
    return (
        P(shade, "#1B1636", opacity=0.14, filter=a.blur("soft12-here", 12, 0, -200, W, 1480), transform="translate(0 -7)")
        + P(d, mix(c, T["water"], 0.8), opacity=n(o, 2))
        + P(
            d,
            a.lin(id, [(0, mix(c, T["water"], 0.42)), (0.3, mix(c, T["water"], 0.16)), (1, mix(c, T["haze2"], 0.5))], y, y + 330),
            transform="translate(0 3.6)",
        )
    )


def fir(x, y0, h, w, seed=1, lean=0):
    """A fir in one cut, whose boughs droop, and the snow on them."""
    r = random.Random(seed)
    L, R, s, t = [], [], "", min(0.3, 150 / h)
    cx = lambda t: x + lean * t * t
    while t < 0.97:
        b = w * (0.52 * (1 - t) ** 0.8 + 0.05)
        e = b * (0.56 if h > 240 else 0.9)
        y = y0 - h * t
        l, q = b * r.uniform(0.8, 1.16), b * r.uniform(0.8, 1.16)
        c = cx(t)
        L += [(c - l * 0.44, y + e * 0.16, 1), (c - l, y + e * 0.5, 1), (c - l * 0.58, y - e * 0.24)]
        R += [(c + q * 0.44, y + e * 0.16, 1), (c + q, y + e * 0.5, 1), (c + q * 0.58, y - e * 0.24)]
        s += cut(
            [
                (c - l * 0.1, y - e * 0.72, 1),
                (c + q * 0.3, y - e * 0.56),
                (c + q, y + e * 0.5, 1),
                (c + q * 0.54, y + e * 0.02),
                (c + q * 0.14, y - e * 0.2, 1),
            ],
            d=0,
        ) + cut([(c - l * 0.26, y - e * 0.54, 1), (c - l, y + e * 0.5, 1), (c - l * 0.56, y + e * 0.04), (c - l * 0.3, y - e * 0.2, 1)], d=0)
        t += e * r.uniform(0.86, 1.1) / h
    return cut(L + [(cx(1), y0 - h, 1)] + R[::-1], d=0) + limb([(x, y0 + 6, w * 0.06), (cx(0.4), y0 - h * 0.4, w * 0.035)]), s


def firs(a, T, id, spec, cols, snow=0.55, y0=1100):
    """spec = [(x, top, width)]"""
    both = [fir(x, y0, y0 - top, w, i * 5 + len(id)) for i, (x, top, w) in enumerate(spec)]
    body, s = ("".join(b[i] for b in both) for i in (0, 1))
    return tiled(
        id,
        P(body, "#1B1636", opacity=0.16, filter=a.blur("soft6", 6), transform="translate(-9 6)"),
        P(body, a.lin(id + "-g", [(0, cols[0]), (1, cols[1])], 120, 880)),
        P(s, T["water"], opacity=snow),
    )


def bare(x, y, h, seed=1, lean=0, w=None):
    """A tree without leaves: a trunk that forks, and forks again."""
    r = random.Random(seed)
    out = []

    def arm(x, y, L, an, w, k):
        x1, y1 = x + math.cos(an) * L, y + math.sin(an) * L
        b = r.uniform(-0.14, 0.14) * L
        xm, ym = (x + x1) / 2 - math.sin(an) * b, (y + y1) / 2 + math.cos(an) * b
        out.append(limb([(x, y, w), (xm, ym, w * 0.8), (x1, y1, w * 0.58 if k else 0.6)]))
        if k:
            for s in (-1, 1):
                arm(x1, y1, L * r.uniform(0.56, 0.8), an + s * r.uniform(0.26, 0.62), w * 0.56, k - 1)
            if r.random() < 0.5:
                arm(xm, ym, L * 0.5, an + r.choice((-1, 1)) * r.uniform(0.5, 0.9), w * 0.4, max(0, k - 2))

    arm(x, y, h * 0.42, -math.pi / 2 + lean, w or h * 0.035, 3)
    return "".join(out)


# ---- lights and people ----------------------------------------------------------------------------------------
def shine(a, id, x, y, r, o=0.6, c="#FFB95E"):
    return f'<circle cx="{n(x)}" cy="{n(y)}" r="{n(r)}" fill="{a.rad(id, [(0, c, o), (.34, c, o * .34), (1, c, 0)], x, y, r)}"/>'


def sitter(x, y, s, f=1, hat=False):
    """Somebody who sits and looks at the fire."""
    q = lambda *pts: [(x + f * p[0] * s, y + p[1] * s) + tuple(p[2:]) for p in pts]
    return (
        cut(q((-17, 3, 1), (-19, -16), (-10, -36), (4, -38, 1), (10, -22), (24, -14), (25, 3, 1)))
        + disc(x + f * 2 * s, y - 46 * s, 10 * s)
        + (cut(q((-15, -48, 1), (3, -66, 1), (21, -46, 1))) if hat else "")
    )


def hearth(a, T, id, x, y, s, people=()):
    """A fire on the snow, and who sits round it: (steps from it, has a hat)."""
    folk = "".join(sitter(x + q * s, y + 4 * s, s * (0.92 if i % 2 else 1.05), 1 if q < 0 else -1, hat) for i, (q, hat) in enumerate(people))
    smoke = limb([(x, y - 30 * s, 2 * s), (x + 7 * s, y - 90 * s, 5 * s), (x - 8 * s, y - 170 * s, 7 * s), (x + 10 * s, y - 270 * s, 1)])
    return (
        P(smoke, T["haze"], opacity=0.3)
        + shine(a, id, x, y - 14 * s, 150 * s, 0.8)
        + P(cut([(x - 70 * s, y + 4 * s), (x, y - 3 * s), (x + 74 * s, y + 4 * s), (x, y + 14 * s)]), "#FFD9A0", opacity=0.5)
        + P(folk, T["house"])
        + P(flame(x, y + 2, s * 1.25), "#FFE9B8")
        + P(limb([(x - 16 * s, y + 2 * s, 2.6 * s), (x + 16 * s, y + 5 * s, 2.6 * s)]), T["house"])
    )


def house_(a, T, x, y, s, f=1, lit_=True, id="one-window"):
    """The one warm window of the stage: a low roof under snow, smoke, and its light on the drifts."""
    wall = box(-58, -56, 58, 4)
    r = cut(swept(88, -48, 62, 0.42, eave=7))
    caps = "".join(snow_d(l, t, i) for i, (l, t) in enumerate(zip(roof_line(88, -48, 62, 0.42, 0, 7), (6, 9, 7))))
    return (
        (shine(a, id, x + 18 * s * f, y - 26 * s, 130 * s, 0.66) if lit_ else "")
        + f'<g transform="translate({n(x)} {n(y)}) scale({n(s*f, 2)} {n(s, 2)})">'
        + P(box(26, -128, 40, -90) + wall, T["house"])
        + (P(box(6, -42, 34, -14), T["window"]) if lit_ else "")
        + P(box(19, -42, 21, -14) + box(6, -29, 34, -27), T["house"])
        + P(r, T["roof"])
        + P(caps, T["water"])
        + "</g>"
    )


def near_(a, T, hang="", low=(), snow=""):
    """Before everything: something hangs from above, drifts lie below; the middle stays free."""
    f = a.blur("soft1", 1.2)
    d = heaps(*(low or ((-200, 420, 80, 0.4), (1380, 1700, 40, 0.6), (1560, 1880, 66, 0.62))))
    return G(
        "near",
        *(around("near-hang", hang, T["near"], filter=f) if hang else []),
        *(around("near-snow", snow, mix(T["near3"], T["water"], 0.3), filter=f) if snow else []),
        *around("near-rim", d, mix(T["near3"], T["water"], 0.14), filter=f),
        *around("near-drift", d, T["near"], transform="translate(-5 8)"),
    )


def boughs(spec, seed=1):
    """Bare twigs that hang into the picture, and the snow on them. spec = [(x, y, length, way)]"""
    r = random.Random(seed)
    d = s = ""
    for x, y, L, f in spec:
        pts = [(x, y, L * 0.026), (x + f * L * 0.34, y + L * 0.06, L * 0.018), (x + f * L * 0.68, y + L * 0.2, L * 0.011), (x + f * L, y + L * 0.26, 0.8)]
        d += limb(pts)
        s += snow_d(sorted((p[0], p[1] - p[2]) for p in pts[:3]), L * 0.024, seed)
        for i in range(9):
            t = 0.14 + i * 0.1
            q, z = x + f * L * t, y + L * (0.3 * t * t + 0.02)
            m = L * r.uniform(0.1, 0.26) * (1.1 - t * 0.5)
            e = r.choice((-1, 1, 1))
            d += limb([(q, z, L * 0.009), (q + f * m * 0.6, z + e * m * 0.5, L * 0.006), (q + f * m * 1.2, z + e * m * 0.74, 0.5)])
    return d, s
