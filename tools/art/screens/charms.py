"""The icons of cards that have no other use. Same paper, same light as in icons.py. Cards of an element carry its sign, so that a
burning sword and a burning dash are both read as fire."""
from icons import *

SETS = {"fire": FIRE, "poison": POIS, "lightning": VOLT, "dark": VIO, "ice": ICE}
C = {}


def charm(name, *parts):
    """parts: lists of shapes, or (icon, x, y, size) for one that is there already."""
    o = []
    for i, part in enumerate(parts):
        if isinstance(part, tuple):
            sign, x, y, size = part
            o.append(f'<g transform="translate({n(x)} {n(y)}) scale({n(size / 64, 3)})">\n{body(sign)}\n</g>')
        else:
            key = f"{name}-{i}"
            I[key] = (part, None)
            o.append(body(key).replace('id="sheet"', f'id="sheet-{i}"'))
            del I[key]
    C[name] = "\n".join(o)


def recolour(shapes, pal):
    """Steel and cool paper take on an element's colours, from light to dark."""
    steps = {c: pal[i] for p in (STEEL, ICE) for i, c in enumerate(p)}
    return [(steps.get(s[0], s[0]),) + tuple(s[1:]) for s in shapes]


def strokes(*lines, pal=CREAM):
    """Tapered lines of speed: each from its thin end to its blunt one."""
    o = []
    for x, y, X, Y, w in lines:
        a = math.atan2(Y - y, X - x)
        dx, dy = -math.sin(a) * w, math.cos(a) * w
        o += [(pal[2], poly([(x, y), (X + dx, Y + dy), (X - dx, Y - dy)])), (pal[0], poly([(x, y), (X, Y), (X - dx, Y - dy)]))]
    return o


# --- throws ------------------------------------------------------------------------------------
charm("double-shot", kunai(23, 27, 58, -45) + kunai(41, 40, 58, -45))


def foe(x, y, r):
    """A horned mask."""
    m = lambda *p: poly([(x + u * r, y + v * r) for u, v in p])
    return [
        (CREAM[2], m((-0.95, -1.5), (-0.2, -0.6), (-0.9, -0.2))),
        (CREAM[1], m((0.95, -1.5), (0.9, -0.2), (0.2, -0.6))),
        (RED[2], m((-1, -0.5), (0, -0.8), (1, -0.5), (0.95, 0.35), (0.4, 1.1), (-0.4, 1.1), (-0.95, 0.35))),
        (RED[1], m((-1, -0.5), (0, -0.8), (0.25, -0.72), (0, 0.2), (0.05, 1.1), (-0.4, 1.1), (-0.95, 0.35))),
        (GOLD[0], m((-0.75, -0.3), (-0.1, 0.08), (-0.6, 0.22))),
        (GOLD[0], m((0.75, -0.3), (0.1, 0.08), (0.6, 0.22))),
        (INK, m((-0.5, 0.5), (0.5, 0.5), (0.25, 0.82), (-0.25, 0.82))),
    ]


charm(
    "ricochet",
    foe(16, 47, 13)
    + foe(48, 47, 13)
    + [
        (ICE[2], "M1 2C4 14 8 24 14 33L17 32C22 15 38 14 44 32L47 33C51 24 55 17 60 11L56 8C52 12 48 18 45.500 23C38 8 22 8 15.500 23C11 16 6 9 1 2Z"),
        (ICE[0], "M1 2C4 14 8 24 14 33C11 22 6 11 1 2ZM17 32C22 15 38 14 44 32C39 11 21 11 17 32Z"),
    ]
    + star(53, 13, 12, 5, -70),
)

charm("quick", strokes((1, 16, 30, 17, 3), (5, 32, 27, 32, 3.5), (1, 48, 30, 47, 3), pal=ICE) + star(41, 32, 22, 9, -95))

charm(
    "gong",
    [
        (WOOD[2], "M5 5H59V12H5Z"),
        (WOOD[1], "M5 5H59V8H5Z"),
        (RED[1], "M17 10H21V22H17ZM43 10H47V22H43Z"),
        (GOLD[3], circle(33, 38.5, 24)),
        (GOLD[2], circle(32, 37, 24)),
        (GOLD[1], "M32 13A24 24 0 0 0 16 55C26 45 38 32 49 20A24 24 0 0 0 32 13Z"),
        (GOLD[3], ring(32, 37, 17.5, 15.5)),
        (GOLD[0], circle(32, 37, 8)),
        (GOLD[1], "M32 29A8 8 0 0 1 32 45C35 41 35 33 32 29Z"),
    ],
)

# --- attack ------------------------------------------------------------------------------------
charm(
    "drum",
    [
        (WOOD[1], "M6 3L10 1L37 25L34 29Z"),
        (WOOD[2], "M58 3L54 1L27 25L30 29Z"),
        (CREAM[0], circle(8, 4, 4.5)),
        (CREAM[1], circle(56, 4, 4.5)),
        (RED[2], "M8 30C4 40 5 49 10 56C20 62 44 62 54 56C59 49 60 40 56 30Z"),
        (RED[1], "M8 30C4 40 5 49 10 56C17 60 27 61 36 60.500C30 50 29 40 31 30Z"),
        (GOLD[1], "M5.500 40C18 48 46 48 58.500 40L58.500 45C46 53 18 53 5.500 45Z"),
        (GOLD[2], "M32 46C44 46 53 43.500 58.500 40V45C53 48.500 44 51 32 51Z"),
        (CREAM[2], "M8 29C8 20 56 20 56 29S8 38 8 29Z"),
        (CREAM[0], "M11 28C11 21.500 53 21.500 53 28S11 35 11 28Z"),
    ],
)

charm(
    "whetstone",
    [
        (STEEL[3], "M4 44L46 38L60 46L59 56L17 62L4 53Z"),
        (STEEL[2], "M4 44L46 38L60 46L18 52Z"),
        (VIO[3], "M18 52L60 46L59 56L17 62Z"),
        (STEEL[0], "M2 16L54 30C52 37 46 40 40 39.500L6 29Z"),
        (STEEL[1], "M3.500 21L52.500 34.500C49 38.700 44.500 40 40 39.500L6 29Z"),
        (GOLD[1], "M50 2L52.500 11L61 8L55.500 15.500L63 21L53.500 20.500L51 29L47.500 20.500L39 21L46 15L41 8L49 11Z"),
        (GOLD[0], "M50 2L51 15.500L61 8L55.500 15.500L51 15.500L47 20.500L46 15L41 8L49 11Z"),
    ],
)

charm(
    "tooth",
    [
        (RED[2], "M4 3C10 18 18 24 26 24L27 20C20 20 13 14 8 2Z"),
        (RED[1], "M60 3C54 18 47 24 39 24L38 20C44 20 51 14 56 2Z"),
        (CREAM[2], "M21 27H44C48 42 42 55 25 62C31 52 24 40 21 27Z"),
        (CREAM[0], "M21 27H34C38 40 35 52 25 62C31 52 24 40 21 27Z"),
        (GOLD[2], "M18 18L47 18L46 31C38 34 27 34 19 31Z"),
        (GOLD[1], "M18 18H34V33.200C28 33.200 23 32.500 19 31Z"),
        (JADE[1], circle(32.5, 25.500, 4)),
    ],
)

charm(
    "eye",
    [
        (WOOD[2], "M2 22C14 8 34 4 62 12C50 14 44 17 40 21C28 16 14 17 2 22Z"),
        (WOOD[1], "M2 22C14 8 34 4 62 12C40 10 20 14 2 22Z"),
        (CREAM[2], "M3 36C14 23 46 19 61 33C49 51 17 54 3 36Z"),
        (CREAM[0], "M3 36C14 23 46 19 61 33C45 27 20 28 3 36Z"),
        (GOLD[2], circle(33, 36, 13)),
        (GOLD[1], "M33 23A13 13 0 0 0 24 45.400C30 41 39 33 42.500 27A13 13 0 0 0 33 23Z"),
        (INK, circle(33, 36, 6.5)),
        (GOLD[0], circle(30, 32.5, 2.6)),
    ],
)

charm(
    "harvest",
    [
        (WOOD[2], "M8 62L20 44L26 48L15 63Z"),
        (WOOD[1], "M8 62L20 44L23 46L11 63Z"),
        (STEEL[2], "M18 46C6 20 28 0 61 10C38 10 24 24 28 49Z"),
        (STEEL[0], "M18 46C6 20 28 0 61 10C34 5 17 20 23 47.500Z"),
        (GOLD[1], "M16 43L30 46L28 52L15 48Z"),
    ],
    ("heart", 31, 24, 32),
)

# --- body --------------------------------------------------------------------------------------
charm(
    "hat",
    [
        (RED[2], "M13 44C14 56 24 61 32 61S50 56 51 44L47 45C46 53 39 57 32 57S18 53 17 45Z"),
        (GOLD[3], "M2 42C12 53 52 53 62 42L59 39H5Z"),
        (CREAM[2], "M32 4L62 42C50 50 14 50 2 42Z"),
        (CREAM[0], "M32 4L2 42C10 47 21 48.200 32 48L36 26Z"),
        (CREAM[1], "M32 4L36 26L32 48C35 48 38 48 41 47.600Z"),
        (GOLD[2], "M24.500 13.500C29 16 35 16 39.500 13.500L41 15.500C35 18.500 29 18.500 23 15.500Z"),
        (GOLD[2], "M15 25.500C25 30.500 39 30.500 49 25.500L50.600 27.500C39 33 25 33 13.400 27.500Z"),
    ],
)

charm(
    "tiger",
    [
        (FIRE[3], "M7 7C15 5 21 9 24 13H40C43 9 49 5 57 7C60 15 57 22 55 26C60 38 53 55 32 61C11 55 4 38 9 26C7 22 4 15 7 7Z"),
        (FIRE[1], "M7 7C15 5 21 9 24 13H40C43 9 49 5 57 7C56 16 52 24 48 30C46 45 40 55 32 61C11 55 4 38 9 26C7 22 4 15 7 7Z"),
        (RED[2], "M11 11C15 11 18 13 19 15L12 21C10.500 18 10.500 14 11 11ZM53 11C49 11 46 13 45 15L52 21C53.500 18 53.500 14 53 11Z"),
        (CREAM[0], "M32 34C23 34 13 38 12 44C16 53 24 58 32 61C40 58 48 53 52 44C51 38 41 34 32 34Z"),
        (INK, "M30 12H34L32 23ZM22 14L28 24L24 23ZM42 14L36 24L40 23ZM7 32L16 35L8 37ZM57 32L48 35L56 37Z"),
        (GOLD[0], "M14 27L28 33C25 38 16 36 14 27ZM50 27L36 33C39 38 48 36 50 27Z"),
        (INK, circle(23, 32.5, 2.2)),
        (INK, circle(41, 32.5, 2.2)),
        (RED[1], "M27 38H37L32 43Z"),
        (INK, "M19 46C27 49 37 49 45 46C43 55 37 57 32 57S21 55 19 46Z"),
        (CREAM[0], "M22 47L28 48L25.500 54ZM42 47L36 48L38.500 54Z"),
    ],
)

charm(
    "monkey",
    [
        (WOOD[2], circle(9, 33, 8)),
        (WOOD[2], circle(55, 33, 8)),
        (CREAM[2], circle(9, 33, 4.5)),
        (CREAM[2], circle(55, 33, 4.5)),
        (WOOD[2], "M32 4C48 4 56 16 56 32C56 50 46 61 32 61S8 50 8 32C8 16 16 4 32 4Z"),
        (WOOD[1], "M32 4C48 4 52 16 50 30C48 48 42 61 32 61S8 50 8 32C8 16 16 4 32 4Z"),
        (CREAM[2], "M32 25C36 21 49 21 49 33C49 38 46 40 45 43C47 53 40 58 32 58S17 53 19 43C18 40 15 38 15 33C15 21 28 21 32 25Z"),
        (CREAM[0], "M32 25C36 21 45 21 45 33C45 38 42 40 41 43C43 53 38 58 32 58S17 53 19 43C18 40 15 38 15 33C15 21 28 21 32 25Z"),
        (INK, circle(24, 34, 3)),
        (INK, circle(40, 34, 3)),
        (RED[2], "M23 47C28 50 36 50 41 47C39 54 25 54 23 47Z"),
        (WOOD[3], "M29 40H31V43H29ZM33 40H35V43H33Z"),
        (GOLD[2], "M8.500 22C22 14 42 14 55.500 22L56 28C42 20 22 20 8 28Z"),
        (GOLD[1], "M8.500 22C22 14 42 14 55.500 22L55.600 24.500C42 16.500 22 16.500 8.300 24.500Z"),
        (GOLD[0], "M32 8L38 16L32 24L26 16Z"),
        (RED[1], "M32 12L35 16L32 20L29 16Z"),
    ],
)

charm(
    "buffalo",
    [
        (CREAM[2], "M24 19C12 20 5 13 8 2C-3 14 1 32 22 31Z"),
        (CREAM[0], "M24 19C12 20 5 13 8 2C2 14 7 24 23 25Z"),
        (CREAM[2], "M40 19C52 20 59 13 56 2C67 14 63 32 42 31Z"),
        (CREAM[1], "M40 19C52 20 59 13 56 2C62 14 57 24 41 25Z"),
        (VIO[3], "M18 17H46L51 30L43 38L43 54L37 62H27L21 54L21 38L13 30Z"),
        ("#5A4FB0", "M18 17H34L31 40L33 62H27L21 54L21 38L13 30Z"),
        ("#3D3488", "M34 17H46L51 30L43 38L43 54L37 62H33L31 40Z"),
        (RED[0], "M20 33L28 36L21 39ZM44 33L36 36L43 39Z"),
        (INK, "M26 49L30 51L27 54ZM38 49L34 51L37 54Z"),
        (GOLD[1], ring(32, 57, 5.5, 3.2)),
    ],
)

# --- blasts ------------------------------------------------------------------------------------
charm(
    "candle",
    [
        (WOOD[2], "M12 52H52L46 61H18Z"),
        (GOLD[1], "M10 49H54L52 54H12Z"),
        (CREAM[2], "M22 37L42 31V51H22Z"),
        (CREAM[0], "M22 37L34 33.400V51H22Z"),
        (CREAM[2], "M26 23H46V27L26 33Z"),
        (CREAM[0], "M26 23H38V29.400L26 33Z"),
        (FIRE[2], "M38 1C45 9 45 21 36 22C27 21 28 12 33 8C34 10 35 11 35.500 11.500C37 8 38 5 38 1Z"),
        (FIRE[0], "M36.500 13C39.500 17 39 21 36 21.500C33 21 33 17 36.500 13Z"),
        (STEEL[0], "M2 42L62 20L58 26L6 45Z"),
        (STEEL[2], "M6 45L58 26L54 30L10 45Z"),
    ],
)

charm(
    "frost-jar",
    spark(32, 26, 29, 14, 9, ICE, -90)
    + [
        (WOOD[2], "M10 38L20 33L26 39L33 32L40 40L47 34L55 38C57 48 52 57 45 61H20C13 57 8 48 10 38Z"),
        (WOOD[1], "M10 38L20 33L26 39L33 32L36 36C34 46 34 54 37 61H20C13 57 8 48 10 38Z"),
        (ICE[0], "M12.500 46C24 50 41 50 52.500 46L51.800 50C41 54 24 54 13.500 50Z"),
    ],
)


def tube(x, y, a):
    T = lambda u, v: rot((x + u, y + v), a, (x, y))
    q = lambda *p: poly([T(*i) for i in p])
    return [
        (RED[2], q((-7, -15), (7, -15), (7, 15), (-7, 15))),
        (RED[1], q((-7, -15), (1, -15), (1, 15), (-7, 15))),
        (GOLD[1], q((-7, -12), (7, -12), (7, -7), (-7, -7))),
        (GOLD[1], q((-7, 8), (7, 8), (7, 12), (-7, 12))),
    ]


charm(
    "cracker",
    [(CREAM[2], "M30 40C34 28 38 22 47 17L49 20C42 24 38 30 34 41Z")]
    + tube(15, 40, 28)
    + tube(49, 44, -24)
    + tube(32, 46, 3)
    + spark(47, 15, 16, 7, 8, FIRE, 10)
    + [(GOLD[0], circle(47, 15, 4))],
)

# --- blades of an element ------------------------------------------------------------------------
for element in ("fire", "poison", "ice"):
    charm("dash-" + element, recolour(I["dash"][0], SETS[element]), (element, 36, 33, 30))
for element, pal in SETS.items():
    charm("sword-" + element, recolour(katana(), pal), (element, 2, 2, 33))
    charm("great-" + element, spark(32, 32, 32, 25.5, 14, [GOLD[0], GOLD[1], GOLD[2], GOLD[3]], -90) + [(INK, circle(32, 32, 21.5))], (element, 14, 13, 36))

if __name__ == "__main__":
    for k in C:
        write(k, C[k])
    print(len(C), "charms")
