"""The 24 icons: folded paper. Every form has a lit side and a shaded side, light from the upper left,
one hue per icon, no outline; a soft ink sheet lies under each."""
import math, os
from geo import *

INK = "#1B1636"
STEEL = ["#FDF8EC", "#DCD3E6", "#A99BC4", "#7A6AA3"]
GOLD = ["#FFE3A0", "#FFC861", "#E8923F", "#A9502F"]
RED = ["#FF8268", "#E8433A", "#B92A3F", "#7E1D3F"]
JADE = ["#A6EBCB", "#3FB59B", "#23817C", "#17545F"]
VIO = ["#CDB0FF", "#8A4BFF", "#5E2BC4", "#3A1C82"]
FIRE = ["#FFE08A", "#FFA947", "#FF6A34", "#C62F35"]
ICE = ["#F1FBFF", "#A9DEFF", "#6BB0EA", "#3D72BE"]
POIS = ["#E3F58F", "#9BD64A", "#5CA544", "#2F6B45"]
VOLT = ["#FFF8C9", "#FFE45C", "#F5B02E", "#C2701F"]
WOOD = ["#E2A06A", "#B86A45", "#83423A", "#55283A"]
COPPER = ["#FFC49A", "#E07F4C", "#AE4E35", "#6E2B33"]
CREAM = ["#FFF8E8", "#FFE9C4", "#DDBFA6", "#A98A8E"]


def tone(pal, ang):
    """Palette step for a facet whose outward side points to ang (degrees, y down)."""
    d = math.cos(math.radians(ang + 125))  # light from the upper left
    return pal[0] if d > 0.55 else pal[1] if d > -0.05 else pal[2] if d > -0.72 else pal[3]


def star(cx, cy, R, r, rotn=0, pal=STEEL, blades=4, sweep=13, hole=None):
    """A throwing star with hooked, folded blades: one dark silhouette, then the lit facets."""
    st = 360 / blades
    c = (cx, cy)
    sil = ""
    lit = []
    for i in range(blades):
        a = rotn + i * st
        tip = pol(R, a + sweep, c)
        v0 = pol(r, a - st / 2, c)
        v1 = pol(r, a + st / 2, c)
        q0 = pol(R * 0.74, a - st * 0.17, c)
        q1 = pol(R * 0.5, a + st * 0.25, c)
        sil += ("M" + P(v0) if not sil else "") + f"Q{P(q0, tip)}Q{P(q1, v1)}"
        for ang, d in ((a - 78, f"M{P(c)}L{P(v0)}Q{P(q0, tip)}Z"), (a + 100, f"M{P(c)}L{P(tip)}Q{P(q1, v1)}Z")):
            t = tone(pal, ang)
            if t != pal[2]:
                lit.append((t, d))
    h = hole if hole is not None else R * 0.17
    return [(pal[2], sil + "Z")] + lit + ([(INK, circle(cx, cy, h))] if h else [])


def kunai(cx, cy, L, a, pal=STEEL, grip="#E8433A"):
    """A throwing knife pointing along a; (cx, cy) is its middle."""

    def T(x, y):
        return rot((cx + x * L, cy + y * L), a, (cx, cy))

    w = 0.155
    f = 1 if math.cos(math.radians(a + 35)) > 0 else -1
    blade = [T(0.5, 0), T(0.02, -w), T(-0.14, -0.05), T(-0.14, 0.05), T(0.02, w)]
    lit = [T(0.5, 0), T(0.02, -w), T(-0.14, -0.05), T(-0.14, 0)]
    g = [T(-0.1, -0.05), T(-0.34, -0.05), T(-0.34, 0.05), T(-0.1, 0.05)]
    return [(grip, poly(g)), (pal[1], ring(*T(-0.41, 0), L * 0.095, L * 0.042)), (pal[2], poly(blade)), (pal[0], poly(lit))]


def shift(d, dx, dy):
    """Moves an absolute path made of M L C H V Z."""
    import re

    out = ""
    for cmd, arg in re.findall(r"([A-Za-z])([^A-Za-z]*)", d):
        v = [float(x) for x in re.findall(r"-?[\d.]+", arg)]
        if cmd == "H":
            v = [x + dx for x in v]
        elif cmd == "V":
            v = [x + dy for x in v]
        else:
            v = [x + (dy if i % 2 else dx) for i, x in enumerate(v)]
        out += cmd + " ".join(n(x) for x in v)
    return out


I = {}


def icon(name, shapes, shadow=None):
    """shapes: (fill, path) or (fill, path, opacity); shadow: paths for the ink sheet (default: all)."""
    I[name] = (shapes, shadow)


# --- weapons and shots -------------------------------------------------------------------------
icon("shuriken", star(32, 32, 30, 12.5, -103))

s = kunai(36, 28, 62, -45)
a = kunai(18.5, 25.5, 43, -74)
b = kunai(38.5, 45.5, 43, -16)
icon("triple-shot", [a[0]] + a[2:] + [b[0]] + b[2:] + s)

icon(
    "bounce",
    [
        (JADE[2], "M3 49L61 43L60 53L4 60Z"),
        (JADE[1], "M3 49L61 43L60.500 47.500L3.500 53.500Z"),
        (FIRE[2], "M3 7C8 26 17 41 28 47C36 43 42 34 46 24L40 20C36 28 33 33 28 36C19 31 10 21 3 7Z"),
        (FIRE[1], "M28 47C36 43 42 34 46 24L40 20C36 28 33 33 28 36Z"),
    ]
    + star(46, 18, 17, 7, -70),
)

icon(
    "pierce",
    [
        (RED[2], "M29 5C42 5 47 18 47 32S42 59 29 59C40 51 40 13 29 5Z"),
        (RED[1], "M29 5C16 5 12 18 12 32S16 59 29 59S41 46 41 32S41 5 29 5Z"),
        (CREAM[1], "M28 14C20 14 18 23 18 32S20 50 28 50S36 41 36 32S36 14 28 14Z"),
        (RED[1], "M27.500 23C23.500 23 22.500 27.500 22.500 32S23.500 41 27.500 41S32 36.500 32 32S32 23 27.500 23Z"),
        (INK, "M25 27.500L33 24.500L30.500 30L36 32L30.500 34.500L33 39.500L25 36.500Z"),
    ]
    + [(STEEL[2], "M3 30.500H27V33.500H3Z")]
    + [(STEEL[0], "M26 32L36 24.500L61 32Z"), (STEEL[2], "M26 32L36 39.500L61 32Z")],
)

# --- elements ----------------------------------------------------------------------------------
icon(
    "fire",
    [
        (FIRE[3], "M35 3C37 13 50 20 52 36C53.500 50 44 60 32 60C19 60 10 51 11 38C11.500 31 16 27 17 20C21 22 23 25 24 29C30 22 36 14 35 3Z"),
        (FIRE[2], "M35 3C37 13 45 21 46 35C47 50 40 60 32 60C19 60 10 51 11 38C11.500 31 16 27 17 20C21 22 23 25 24 29C30 22 36 14 35 3Z"),
        (
            FIRE[1],
            "M33 24C35 32 43 36 42 46C41.500 55 37 60 31 60C23 60 17.500 54 18.500 46C19 41 22 39 22.500 35C25 36 26.500 38 27 40C30.500 36 33.500 31 33 24Z",
        ),
        (FIRE[0], "M31 41C32.500 46 36 48 35.500 53C35 57.500 33.500 60 30.500 60C26.500 60 24 57 24.500 53C25 49 29.500 47 31 41Z"),
    ],
    1,
)

icon(
    "ice",
    [
        (ICE[2], "M10 30L20 25L24 47L15 55Z"),
        (ICE[1], "M10 30L15 55L6 45Z"),
        (ICE[3], "M47 24L58 33L55 49L45 55Z"),
        (ICE[2], "M47 24L45 55L38 44Z"),
        (ICE[1], "M31 3L20 17L18 46L29 60Z"),
        (ICE[0], "M31 3L20 17L26.500 22L29 60L31 22Z"),
        (ICE[2], "M31 3L44 18L42 47L29 60L31 22Z"),
        (ICE[3], "M44 18L42 47L29 60L36 23Z"),
    ],
)

icon(
    "poison",
    [
        (POIS[2], "M33 4C37 16 53 26 52 42C51 54 42 60 32 60C21 60 12 53 12 42C12 27 30 18 33 4Z"),
        (POIS[1], "M33 4C35 17 44 27 43 42C42 54 37 60 32 60C21 60 12 53 12 42C12 27 30 18 33 4Z"),
        (INK, "M22 40C22 33 27 30 32 30S42 33 42 40C42 43.500 40.500 45 38.500 46L38 51H26L25.500 46C23.500 45 22 43.500 22 40Z"),
        (POIS[0], "M25 39.500C25 36.500 30.500 37 30.500 40.500C30.500 43.500 25 43.500 25 39.500Z"),
        (POIS[0], "M34 40.500C34 37 39 36.500 39 39.500C39 43.500 34 43.500 34 40.500Z"),
        (POIS[0], "M18 34C18.500 28 23 24 26 20C24 26 20 29 18 34Z"),
        (POIS[1], circle(52.5, 15, 4.5)),
        (POIS[0], circle(51.5, 14, 2)),
        (POIS[1], circle(45, 7, 2.5)),
    ],
    2,
)

icon(
    "lightning",
    [
        (VOLT[2], "M40 3L12 35H28L20 61L53 25H36L46 3Z"),
        (VOLT[1], "M40 3L12 35H28L36 25L46 3Z"),
        (VOLT[0], "M40 3L12 35H19L42 3Z"),
        (VOLT[3], "M28 35L20 61L33 39Z"),
    ],
    1,
)

icon(
    "dark",
    [
        (VIO[2], "M32 4C47 4 60 16 60 32S48 60 32 60S4 48 4 32C4 26 6 20 10 15C9 24 12 31 17 35C14 20 22 8 32 4Z"),
        (VIO[1], "M32 4C45 6 55 17 55 31C55 46 45 56 31 56C17 56 7 46 4.500 34C4 26 6 20 10 15C9 24 12 31 17 35C14 20 22 8 32 4Z"),
        (INK, circle(35, 33, 16.5)),
        (VIO[0], "M22.500 23C17 33 21 46 33 50C22 51 14 43 15 33C15.500 28.500 18.500 25 22.500 23Z"),
        (VIO[0], "M38 24L40 31L47 33L40 35L38 42L36 35L29 33L36 31Z"),
    ],
    1,
)


# --- body --------------------------------------------------------------------------------------
def katana():
    c = (32, 32)
    T = lambda x, y: rot((32 + x, 32 + y), -45, c)
    p = lambda *a: P(*[T(x, y) for x, y in a])
    return (
        [
            (STEEL[2], f"M{p((-9,-3.2))}C{p((8,-3.4),(24,-5),(39,-9.5))}L{p((34,-1.5))}C{p((20,3),(6,4.2),(-9,3.6))}Z"),
            (STEEL[0], f"M{p((-9,-.6))}C{p((8,-.6),(22,-2.6),(37.5,-7))}L{p((34,-1.5))}C{p((20,3),(6,4.2),(-9,3.6))}Z"),
            (VIO[3], f"M{p((-12,-3.4))}L{p((-38,-2.6),(-39,3.6),(-12,3.8))}Z"),
        ]
        + [(CREAM[1], f"M{p((x,-3))}L{p((x+3.2,.3),(x,3.6),(x-3.2,.3))}Z") for x in (-17, -24.5, -32)]
        + [
            (GOLD[2], f"M{p((-37,-3.6))}L{p((-41,-3.2),(-41.5,4.2),(-37,4.4))}Z"),
            (GOLD[2], f"M{p((-13,-9))}C{p((-8,-10),(-8,10),(-13,9.5))}C{p((-16,9),(-16,-9),(-13,-9))}Z"),
            (GOLD[1], f"M{p((-13.5,-9))}C{p((-10,-9),(-10,9),(-13.5,9.5))}C{p((-16,9),(-16,-9),(-13.5,-9))}Z"),
        ]
    )


icon("sword", katana())

icon(
    "shield",
    [
        (JADE[2], "M4 4C11 12 22 14 32 9C42 14 53 12 60 4C63 30 53 50 32 61C11 50 1 30 4 4Z"),
        (JADE[1], "M4 4C11 12 22 14 32 9V61C11 50 1 30 4 4Z"),
        (JADE[0], "M4 4C11 12 22 14 32 9V13C23 17 14 16 7.500 11C7.500 22 11 34 18 43C7 33 2 20 4 4Z"),
        (GOLD[2], "M32 52C24 46 15 38 15 27C21 27 26 29 28.500 33C27.500 26 29 21 32 17C35 21 36.500 26 35.500 33C38 29 43 27 49 27C49 38 40 46 32 52Z"),
        (GOLD[1], "M32 52C24 46 15 38 15 27C21 27 26 29 28.500 33C27.500 26 29 21 32 17Z"),
        (JADE[3], "M32 47C29 42 28 38 28.500 33C30 35 31.300 38 32 41C32.700 38 34 35 35.500 33C36 38 35 42 32 47Z"),
    ],
    1,
)

icon(
    "heart",
    [
        (RED[2], "M32 17C37 4 60 2 60 23C60 40 43 50 32 61C21 50 4 40 4 23C4 2 27 4 32 17Z"),
        (RED[1], "M32 17C27 4 4 2 4 23C4 40 21 50 32 61C35 58 38 55.300 41 52.500C49 43 53 32 52 20C51 13 49 9 45.500 6.500C39 6.500 34.500 10.500 32 17Z"),
        (RED[0], "M32 17C27 4 4 2 4 23C4 27 5 30.500 6.800 34C7 21 14 12 32 17Z"),
    ],
    1,
)

icon(
    "crit",
    [
        (FIRE[3], "M33 6L39 21L56 13L46 29L61 36L45 40L50 57L35 46L24 61L23 44L5 46L18 34L6 20L24 23Z"),
        (FIRE[2], "M33 6L36 24L56 13L42 30L61 36L42 38L50 57L34 43L24 61L24 42L5 46L21 33L6 20L25 24Z"),
        (STEEL[0], "M60 3C49 22 33 40 5 60C25 36 41 19 60 3Z"),
        (GOLD[0], "M60 3C49 22 33 40 5 60C27 41 43 24 60 3Z"),
    ],
)

icon(
    "dash",
    [  # a swallow: the fastest fold in the village
        (ICE[2], "M2 24L19 27L17 30Z"),
        (ICE[2], "M4 40L19 34L18 31.500Z"),
        (STEEL[2], "M49 33C41 38 35 48 17 61C19 48 24 38 34 30Z"),
        (STEEL[0], "M50 28C40 25 33 14 11 3C15 18 23 28 35 34Z"),
        (ICE[2], "M62 31C54 24 44 24 33 27L15 28.500L22 31.500L15 35L33 35C44 38 54 37 62 31Z"),
        (ICE[1], "M62 31C54 24 44 24 33 27L15 28.500L22 31.500Z"),
        (RED[1], "M62 31C58 28 54 26.500 50 26C50 30 51 33.500 53 35.500C56.500 34.700 59.500 33.300 62 31Z"),
        (INK, circle(53.5, 29.3, 1.5)),
    ],
    5,
)


def bust(dx, dy, hood, hl, face, eye, scarf, sl, coat, band):
    """A masked head from the front."""
    m = lambda d: shift(d, dx, dy)
    return [
        (coat, m("M8 49C3 52 0 56 0 62H44C44 56 41 52 36 49Z")),
        (band, m("M17 7L14 1L22 3L30 1L27 7Z")),
        (hood, m("M22 4C34 4 41 13 41 25C41 33 38 39 34 42H10C6 39 3 33 3 25C3 13 10 4 22 4Z")),
        (hl, m("M22 4C10 4 3 13 3 25C3 33 6 39 10 42H18C13 30 13 14 22 4Z")),
        (face, m("M4.5 21C14 25 30 25 39.5 21C41 27 40 31 38 34C30 37 14 37 6 34C4 31 3 27 4.5 21Z")),
        (eye, m("M9 26L19 29.5C17 33.500 10 33 9 26Z")),
        (eye, m("M35 26L25 29.5C27 33.500 34 33 35 26Z")),
        (scarf, m("M6 37C16 42 28 42 38 37C42 42 41 48 36 51C27 55 17 55 8 51C3 48 2 42 6 37Z")),
        (sl, m("M4 44C14 50 30 50 40 44C40 47 39 49.500 36 51C27 55 17 55 8 51C5 49.500 4 47 4 44Z")),
    ]


icon(
    "clone",
    bust(20, -1, VIO[2], VIO[1], VIO[0], VIO[3], VIO[1], VIO[2], VIO[2], VIO[0])
    + bust(0, 1, "#3D3488", "#5A4FB0", "#F5B58A", INK, CREAM[0], "#DDA79C", "#4B409C", GOLD[1]),
    4,
)

# --- wealth ------------------------------------------------------------------------------------
icon(
    "gold",
    [
        (GOLD[3], "M33 6C48 6 60 17 60 33S48 61 33 61S6 49 6 34S18 6 33 6Z"),
        (GOLD[2], circle(32, 31, 28)),
        (GOLD[1], circle(31, 30, 26.5)),
        (GOLD[0], "M11 29C11 18 19 10 31 10C21 13 15 20 15 31C15 41 20 47 27 50C17 48 11 40 11 29Z"),
        (GOLD[2], "M22 21L40 21L40 39L22 39Z"),
        (INK, "M24.500 23.500H40V39H24.500Z"),
    ],
    1,
)


# What the older house takes: coins on a string, and a small boat of silver.
def cash(x, y, r):
    h = r * 0.32
    return [
        (COPPER[3], circle(x + 0.7, y + 1.6, r)),
        (COPPER[2], circle(x, y, r)),
        (COPPER[1], circle(x - 0.7, y - 0.8, r - 1.6)),
        (
            COPPER[0],
            f"M{n(x-r*.72)} {n(y)}C{n(x-r*.72)} {n(y-r*.5)} {n(x-r*.4)} {n(y-r*.8)} {n(x)} {n(y-r*.8)}C{n(x-r*.3)} {n(y-r*.55)} {n(x-r*.5)} {n(y-r*.3)} {n(x-r*.5)} {n(y+r*.2)}Z",
        ),
        (INK, f"M{n(x-h)} {n(y-h)}H{n(x+h)}V{n(y+h)}H{n(x-h)}Z"),
    ]


icon("copper", [(RED[2], "M31 1H35L37 20L29 20Z"), (RED[1], "M31 1H33L33 20L29 20Z")] + cash(18, 25, 15.5) + cash(46, 25, 15.5) + cash(32, 45, 15.5))

icon(
    "silver",
    [
        (STEEL[3], "M2 18C4 42 14 54 22 54L42 54C50 54 60 42 62 18C56 26 50 30 46 31L18 31C14 30 8 26 2 18Z"),
        (STEEL[2], "M2 18C4 40 14 51 22 51L42 51C50 51 60 40 62 18C56 26 50 30 46 31L18 31C14 30 8 26 2 18Z"),
        (STEEL[1], "M2 18C4 40 14 51 22 51L34 51L34 31L18 31C14 30 8 26 2 18Z"),
        (STEEL[0], "M6 26C9 38 16 46 23 47C17 42 14 36 13 30C10 29 8 28 6 26Z"),
        (STEEL[3], "M2 18C12 22 20 24 32 24C44 24 52 22 62 18C56 27 48 34 32 34C16 34 8 27 2 18Z"),
        (STEEL[1], "M17 28C17 18 24 12 32 12C40 12 47 18 47 28C43 31 38 32 32 32C26 32 21 31 17 28Z"),
        (STEEL[0], "M20 27C20 19 25 14 32 14C27 18 25 23 25 29.500C23 29 21 28 20 27Z"),
        (STEEL[2], "M38 14C44 16 47 21 47 28C45 29.500 42 30.600 39 31.200C42 26 42 19 38 14Z"),
    ],
    4,
)

icon(
    "gem",
    [
        (JADE[1], "M14 10L50 10L60 26L32 60L4 26Z"),
        (JADE[0], "M14 10L24 26H4Z"),
        ("#D9FBE8", "M14 10H32L24 26Z"),
        (JADE[0], "M32 10L24 26H41Z"),
        (JADE[1], "M32 10H50L41 26Z"),
        (JADE[2], "M50 10L60 26H41Z"),
        (JADE[1], "M4 26H24L32 60Z"),
        ("#6FD3B3", "M24 26H41L32 60Z"),
        (JADE[3], "M41 26H60L32 60Z"),
    ],
    1,
)

icon(
    "energy",
    [  # a rice ball in a leaf: food is strength
        (CREAM[2], "M32 4C40 4 43 12 49 24C55 36 62 45 58 53C55 60 44 60 32 60S9 60 6 53C2 45 9 36 15 24C21 12 24 4 32 4Z"),
        (CREAM[0], "M32 4C37 4 39 12 44 24C49 36 55 45 52 53C49 60 40 60 32 60S9 60 6 53C2 45 9 36 15 24C21 12 24 4 32 4Z"),
        (CREAM[1], "M32 4C37 4 39 12 44 24L51 38L36 47C38 32 38 17 32 4Z"),
        (JADE[2], "M54 33C57 38 62 46 58 53C55 60 44 60 32 60C26 60 20 60 15 59Z"),
        (JADE[1], "M10 33C7 38 2 46 6 53C9 60 20 60 32 60C38 60 43 60 48 59.300Z"),
        (JADE[0], "M10 33L48 59.300L43 59.700L8 36.500Z"),
        (RED[1], "M27 47L33 43L38 49L32 54Z"),
        (RED[2], "M33 43L38 49L32 54L32.500 48.500Z"),
    ],
    1,
)

icon(
    "key",
    [
        (GOLD[2], ring(20, 21, 16, 7.5)),
        (GOLD[1], "M4 21A16 16 0 0 1 33 12L26.500 17A7.500 7.500 0 1 0 14 26L8 32A16 16 0 0 1 4 21Z"),
        (GOLD[1], "M28 34L33 29L58 54L53 59Z"),
        (GOLD[2], "M28 34L30.500 31.500L55.500 56.500L53 59Z"),
        (GOLD[1], "M45 46L51 40L56 45L50 51Z"),
        (GOLD[2], "M51 52L56.500 46.500L61 51L55.500 56.500Z"),
    ],
)


def spark(cx, cy, R, r, k, pal, a0=0):
    """A folded star with k points."""
    c = (cx, cy)
    st = 360 / k
    pts = [pol(R if i % 2 == 0 else r, a0 + i * st / 2, c) for i in range(2 * k)]
    o = [(pal[2], poly(pts))]
    for i in range(2 * k):
        t = tone(pal, a0 + (i + 0.5) * st / 2 + (-60 if i % 2 else 60) * (-1 if i % 2 == 0 else 1) * 0 + (90 if i % 2 == 0 else -90))
        if t != pal[2]:
            o.append((t, poly([c, pts[i], pts[(i + 1) % (2 * k)]])))
    return o


icon(
    "rare-key",
    [
        (VIO[0], "M28 35L35 28L60 53L53 60Z"),
        (VIO[2], "M28 35L31.500 31.500L56.500 56.500L53 60Z"),
        (GOLD[1], "M41 42L50 33L55 38L50 43L53 46L57 42L62 47L54 55Z"),
        (GOLD[2], "M50 43L53 46L57 42L62 47L54 55L46 47Z"),
    ]
    + spark(22, 22, 21, 14, 8, VIO, 22)
    + [(GOLD[2], "M22 10L32 22L22 34L12 22Z"), (GOLD[0], "M22 10L12 22L22 34Z"), (GOLD[1], "M22 10L32 22H22Z")],
)

icon(
    "scroll",
    [
        (CREAM[1], "M15 14L49 10L52 50L18 54Z"),
        (CREAM[2], "M40 11L49 10L52 50L43 51Z"),
        (CREAM[3], "M23 24L42 22L42.300 25L23.300 27Z"),
        (CREAM[3], "M24 32L40 30.300L40.300 33.300L24.300 35Z"),
        (RED[1], "M33 38.500L42 37.500L43 46.500L34 47.500Z"),
        (WOOD[2], "M6 12L58 5L59 12.500L7 19.500Z"),
        (WOOD[1], "M6 12L58 5L58.400 8L6.400 15Z"),
        (GOLD[1], "M4 11L10 10.200L11 20L5 20.800Z"),
        (GOLD[2], "M54 4.500L60 3.700L61 13.500L55 14.300Z"),
        (WOOD[2], "M8 51L60 44L61 51.500L9 58.500Z"),
        (WOOD[1], "M8 51L60 44L60.400 47L8.400 54Z"),
        (GOLD[1], "M6 50L12 49.200L13 59L7 59.800Z"),
        (GOLD[2], "M56 43.500L62 42.700L62.500 52L57 53Z"),
    ],
)

icon(
    "chest",
    [
        (GOLD[0], "M10 31L54 27L50 19L16 20Z"),
        (WOOD[2], "M8 30C6 17 12 9 20 8L50 5C57 6 60 14 58 25L54 24C52 18 48 17 45 17L20 19C14 19 12 24 12 30Z"),
        (WOOD[1], "M8 30C6 17 12 9 20 8L50 5C42 8 41 12 41 17.300L20 19C14 19 12 24 12 30Z"),
        (GOLD[1], "M26 7.500L33 6.800L32 18L25 18.600Z"),
        (WOOD[1], "M7 32H57V57L52 60H12L7 57Z"),
        (WOOD[2], "M41 32H57V57L52 60H41Z"),
        (WOOD[3], "M7 32H57V36H7Z"),
        (GOLD[1], "M24 32H40V46L32 51L24 46Z"),
        (GOLD[2], "M32 32H40V46L32 51Z"),
        (INK, "M30 37H34V44H30Z"),
    ],
)


# --- tools -------------------------------------------------------------------------------------
def cog():
    c = (32, 32)
    lit = []
    for i in range(8):
        a = i * 45 + 4
        p = [
            pol(20.5, a - 22.5, c),
            pol(21.5, a - 14.5, c),
            pol(29, a - 10.5, c),
            pol(29.5, a, c),
            pol(29, a + 10.5, c),
            pol(21.5, a + 14.5, c),
            pol(20.5, a + 22.5, c),
        ]
        for g, t in (([(32, 32)] + p[:4], tone(STEEL, a - 50)), ([(32, 32)] + p[3:], tone(STEEL, a + 50))):
            if t != STEEL[2]:
                lit.append((t, poly(g)))
    return (
        [
            (
                STEEL[2],
                poly(
                    [
                        q
                        for i in range(8)
                        for q in (
                            pol(20.5, i * 45 + 4 - 22.5, c),
                            pol(21.5, i * 45 + 4 - 14.5, c),
                            pol(29, i * 45 + 4 - 10.5, c),
                            pol(29.5, i * 45 + 4, c),
                            pol(29, i * 45 + 4 + 10.5, c),
                            pol(21.5, i * 45 + 4 + 14.5, c),
                        )
                    ]
                ),
            )
        ]
        + lit
        + [
            (INK, circle(32, 32, 14.5)),
            (GOLD[1], ring(32, 32, 13.5, 8)),
            (GOLD[2], "M41.500 22.500A13.500 13.500 0 0 1 22.500 41.500L26.300 37.700A8 8 0 0 0 37.700 26.300Z"),
        ]
    )


icon("settings", cog())

icon(
    "quest",
    [
        (RED[1], "M30 2H34V14H30Z"),
        (WOOD[2], "M32 7L61 19L58 26L32 15L6 26L3 19Z"),
        (WOOD[1], "M32 7V15L6 26L3 19Z"),
        (CREAM[1], "M10 27L32 18L54 27V59H10Z"),
        (CREAM[2], "M32 18L54 27V59H41Z"),
        (RED[1], "M28.500 28H36L34.500 44H30Z"),
        (RED[1], circle(32.3, 50.5, 3.8)),
    ],
)


def svg(name, pad=0):
    shapes, sh = I[name]
    src = shapes[:sh] if isinstance(sh, int) else shapes
    under = "".join(s[1] for s in src if len(s) < 3 or s[2] > 0.9)
    g = [f'<path id="sheet" fill="{INK}" fill-opacity=".45" transform="translate(1.2 2.4)" d="{under}"/>'] if sh != 0 else []
    # merge neighbours of the same colour
    m = []
    for s in shapes:
        key = (s[0], s[2] if len(s) > 2 else 1)
        m.append([key, s[1]])
    for (f, o), d in m:
        g.append(f'<path fill="{f}"' + (f' fill-opacity="{o}"' if o != 1 else "") + f' d="{d}"/>')
    return g


def clean(d):
    import re

    return re.sub(r"(\.\d*?[1-9])0+(?=\D|$)|\.0+(?=\D|$)", r"\1", d)


def body(name):
    return clean("\n".join(svg(name)))


def write(name, drawing):
    out = os.path.join(os.path.dirname(os.path.abspath(__file__)), "../../../src/Content/art/icons")
    os.makedirs(out, exist_ok=True)
    open(f"{out}/{name}.svg", "w").write(
        f'<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64" width="64" height="64">\n<g id="{name}">\n{drawing}\n</g>\n</svg>\n'
    )


if __name__ == "__main__":
    for k in I:
        write(k, body(k))
    print(len(I), "icons")
