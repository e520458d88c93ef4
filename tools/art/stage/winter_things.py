"""What stands by the road through the snow, stage by stage, into art/winter-road: python3 winter_things.py. Foot at y 0, 64 to a unit; a hero is 147 high."""
import re
from winter import *
from snow import C, lit_, drift_, heap
from winter_road import stone, cap, chair, bunch
from winter_rooms import coat_d, noren

candle = lambda x, y, s: cut([(x - 5 * s, y, 1), (x - 4 * s, y - 11 * s), (x, y - 18 * s, 1), (x + 4 * s, y - 11 * s), (x + 5 * s, y, 1)])
STONE, STONE2, DARK = "#5B6C9E", "#43548A", "#1F2A58"
cap_ = lambda line, th, seed=3: P(snow_d(line, th, seed), C.snow)
glow = lambda a, id, x, y, r, o=0.5: f'<circle cx="{n(x)}" cy="{n(y)}" r="{n(r)}" fill="{a.rad(id, [(0, C.lamp, o), (1, C.lamp, 0)], x, y, r)}"/>'
pot = lambda x, y, w, h: cut(
    [
        (x - w * 0.3, y, 1),
        (x - w * 0.5, y - h * 0.5),
        (x - w * 0.3, y - h * 0.9, 1),
        (x - w * 0.36, y - h, 1),
        (x + w * 0.36, y - h, 1),
        (x + w * 0.3, y - h * 0.9, 1),
        (x + w * 0.5, y - h * 0.5),
        (x + w * 0.3, y, 1),
    ]
)
bowl = lambda x, y, w: cut(
    [(x - w, y - w * 0.7, 1), (x + w, y - w * 0.7, 1), (x + w * 0.7, y - w * 0.14), (x + w * 0.4, y, 1), (x - w * 0.4, y, 1), (x - w * 0.7, y - w * 0.14)]
)
steam = lambda x, y, h: P(
    limb([(x, y, 1.4), (x - h * 0.1, y - h * 0.3, h * 0.05), (x + h * 0.09, y - h * 0.64, h * 0.06), (x - h * 0.06, y - h, 0.6)]), C.snow, opacity=0.45
)


def indoors(draw):
    """The same under a roof, where no snow lies on it."""
    return lambda a: re.sub(f'<path fill="{C.snow}"[^>]*/>', "", draw(a))


def trestle(x0, x1, y, h, top=7):
    return box(x0 - 8, y - h, x1 + 8, y - h + top) + "".join(limb([(x + s * 9, y, 3.4), (x, y - h + 2, 3)]) for x in (x0 + 8, x1 - 8) for s in (-1, 1))


# ---- 16 First Snow --------------------------------------------------------------------------------------------
def logs(a):
    """Two logs to sit on by a fire, and a blanket that somebody has left for the next one."""
    log = lambda x, w: box(x, -27, x + w, -3) + disc(x, -15, 12)
    ends = disc(-112, -15, 12) + disc(34, -15, 12)
    return G(
        None,
        soft(a, log(-112, 84) + log(34, 84)),
        lit_(log(-112, 84) + log(34, 84), C.face),
        P(ends, "#8A7490") + P(ring_d(-112, -15, 7, 5) + ring_d(34, -15, 7, 5), C.deep),
        P(cut([(62, -31, 1), (108, -32, 1), (114, -8), (108, 1, 1), (96, -4), (84, 1, 1), (70, -3), (60, 1, 1)]), C.cloth),
        P(box(62, -24, 110, -20) + box(62, -14, 110, -11), C.cloth2),
        cap_([(-110, -27), (-34, -27)], 8),
    )


def ring_d(x, y, r, s):
    return disc(x, y, r) + f"M{n(x-s)} {n(y)}a{n(s)} {n(s)} 0 1 1 {n(2*s)} 0a{n(s)} {n(s)} 0 1 1 {n(-2*s)} 0Z"


# ---- 17 The Late Watch ----------------------------------------------------------------------------------------
def grave(a, k, s, lamp_=True, extra=""):
    d = stone(0, 0, s, k)
    slit = "".join(limb([(-7 * s + i * 7 * s, -30 * s, 0.9 * s), (-7 * s + i * 7 * s, -14 * s, 0.9 * s)]) for i in range(3))
    light = glow(a, "gl", 27 * s, -9 * s, 32 * s, 0.7) + P(candle(27 * s, 2, s * 1.1), "#FFE2A6") if lamp_ else ""
    return G(None, soft(a, d), lit_(d, STONE2), P(slit, DARK, opacity=0.5), P(cap(0, 0, s, k), C.snow), extra, light, drift_(a, [(-10 * s, 40 * s, 7 * s)]))


def row_gate(a):
    """The gate of the graveyard: two posts, a narrow roof, and a fence that begins."""
    posts = limb([(-74, 8, 9), (-70, -196, 7)]) + limb([(74, 8, 9), (70, -196, 7)])
    side = "".join(limb([(f * x, 8, 4), (f * x, -62, 3.4)]) for f in (-1, 1) for x in (104, 132)) + box(-148, -50, -70, -44) + box(70, -50, 148, -44)
    return G(
        None,
        soft(a, posts),
        lit_(side, C.face, -1.6, 1),
        lit_(posts, C.body),
        roof(a, C, 122, -186, 58, 0.62, seed=4, eave=8),
        lamp(a, C, -40, -180, 0.9),
        lamp(a, C, 40, -180, 0.9),
        drift_(a, [(-80, 70, 16), (92, 90, 20)]),
    )


def open_grave(a):
    """One grave is open, and light comes out of it."""
    slab = cut([(44, 0, 1), (92, -96, 1), (116, -90, 1), (70, 2, 1)])
    frame_ = cut([(-66, 2, 1), (-60, -12, 1), (54, -12, 1), (60, 2, 1)])
    beam = a.lin("beam", [(0, "#FFD58A", 0), (1, "#FFD58A", 0.8)], -190, 0)
    return G(
        None,
        glow(a, "og", -4, -16, 150, 0.5),
        P(cut([(-52, -8, 1), (48, -8, 1), (86, -190, 1), (-92, -190, 1)]), beam),
        lit_(slab, STONE),
        cap_([(92, -97), (116, -91)], 7),
        P(box(-50, -11, 46, -3), "#FFE9B4"),
        lit_(frame_, STONE2, -1.6, 1.6),
        f'<g transform="translate(-86 0)">{P(stone(0, 0, 1.5, 1), STONE2)}{P(cap(0, 0, 1.5, 1), C.snow)}</g>',
    )


def laid_table(a):
    """A long low table, laid for the whole row."""
    top = box(-186, -40, 186, -31) + "".join(box(x, -32, x + 9, 1) for x in (-170, -60, 50, 160))
    cloth = cut([(-120, -42, 1), (120, -42, 1), (118, -14, 1), (80, -20), (40, -12, 1), (0, -19), (-40, -12, 1), (-80, -20), (-118, -13, 1)])
    set_ = "".join(bowl(x, -41, 11) for x in (-160, -104, -48, 8, 64, 120, 166))
    cups = "".join(box(x, -54, x + 8, -41) for x in (-138, -82, -26, 30, 86, 142))
    return G(
        None,
        soft(a, top),
        lit_(top, C.body),
        P(cloth, C.cloth),
        P(set_, "#C9C4DC"),
        P(cups, C.light),
        glow(a, "lt", 8, -60, 90, 0.4),
        P(candle(-10, -41, 1.2), "#FFE2A6"),
    )


def soup(a):
    """The watchman's stove: soup for twelve, and twelve bowls."""
    stove = cut([(-62, 1, 1), (-58, -62, 1), (58, -62, 1), (62, 1, 1)])
    fire = cut([(-20, -6, 1), (-20, -30), (0, -40), (20, -30), (20, -6, 1)])
    kettle = cut([(-46, -104, 1), (46, -104, 1), (42, -76), (26, -62, 1), (-26, -62, 1), (-42, -76)])
    shelf = box(70, -120, 76, 1) + box(152, -120, 158, 1) + box(64, -92, 164, -86) + box(64, -46, 164, -40)
    return G(
        None,
        soft(a, stove + kettle),
        glow(a, "st", 0, -24, 120, 0.5),
        lit_(stove, STONE2),
        P(fire, "#FFC768"),
        P(flame(0, -6, 1.1), "#FFF0C4"),
        lit_(kettle, DARK),
        P(box(-50, -108, 50, -102), C.light),
        steam(-12, -112, 90),
        steam(18, -112, 66),
        lit_(shelf, C.body, -1.4, 1),
        P("".join(bowl(86 + i % 4 * 20, y, 9) for y in (-92, -99, -46) for i in range(4)), "#C9C4DC"),
    )


def roots(a):
    """What grows down into the passage under the graves, by its upper edge."""
    r = random.Random(6)
    d = ""
    for x, L, w in ((-74, 120, 8), (-30, 180, 11), (16, 90, 7), (58, 150, 9)):
        d += limb([(x, -10, w), (x + 8, L * 0.4, w * 0.6), (x - 10, L * 0.74, w * 0.34), (x + 6, L, 0.6)]) + "".join(
            limb([(x + 3, L * u, w * 0.36), (x + f * 22, L * (u + 0.14), w * 0.2), (x + f * 30, L * (u + 0.34), 0.5)]) for f, u in ((1, 0.28), (-1, 0.42))
        )
    return G(None, soft(a, d, 0.24), lit_(d, C.face))


def niche_lamp(a):
    """A niche with a lamp, and a name under it."""
    h = cut([(-34, 0, 1), (-34, -52), (0, -84), (34, -52), (34, 0, 1)])
    return G(
        None,
        glow(a, "nl", 0, -26, 82, 0.55),
        P(h, DARK),
        lit_(box(-42, -4, 42, 6), STONE),
        P(candle(0, -4, 1.6), "#FFE2A6"),
        P(box(-24, 14, 24, 17) + box(-16, 22, 16, 25), C.snow, opacity=0.6),
    )


# ---- 18 New Year Twice ----------------------------------------------------------------------------------------
def calendars(a):
    """Calendars for both years, at half the price."""
    w = trestle(-118, 118, 8, 76) + limb([(-126, 8, 6), (-124, -206, 5)]) + limb([(126, 8, 6), (124, -206, 5)]) + box(-130, -160, 130, -154)
    out = []
    for i, (x, h) in enumerate(((-96, 70), (-44, 58), (10, 74), (64, 62))):
        c = ("#D9CBD6", "#C7B3C8")[i % 2]
        out += [
            P(cut([(x, -156, 1), (x + 38, -156, 1), (x + 36, -156 + h, 1), (x + 24, -150 + h), (x + 1, -157 + h, 1)]), c),
            P(box(x + 6, -148, x + 32, -134), C.cloth),
            P(
                "".join(box(x + 6 + q * 7, -128 + r * 8, x + 10 + q * 7, -124 + r * 8) for q in range(4) for r in range(int((h - 34) // 8))),
                C.deep,
                opacity=0.6,
            ),
        ]
    strike = limb([(14, -86, 2), (48, -150, 2)])
    return G(
        None,
        soft(a, w),
        lit_(w, C.body),
        *out,
        P(strike, "#A8506A"),
        P("".join(box(x, -76 - h, x + 30, -68) for x, h in ((-100, 10), (-62, 16), (20, 7), (70, 13))), "#C7B3C8"),
        roof(a, C, 168, -196, 66, 0.6, seed=6, eave=6),
        lamp(a, C, 104, -190, 0.9),
        drift_(a, [(-120, 80, 18), (130, 90, 22)]),
    )


def town_house(a, w, floors, seed):
    """A narrow house of the street: a shop below, lit rooms above."""
    r = random.Random(seed)
    out = [soft(a, box(-w, -112 * floors, w, 0))]
    for j in range(floors):
        y = -j * 112
        out.append(P(box(-w + j * 5, y - 112, w - j * 5, y + (6 if not j else 0)), (C.body, C.deep)[j % 2]))
        k = 3 if w > 90 else 2
        for i in range(k):
            x = -w + 16 + i * (2 * w - 32) / k
            out.append(
                window(a, C, x + 4, y - 88, (2 * w - 32) / k - 12, 58, 2)
                if j or i
                else P(box(x, y - 96, x + 52, y), C.lamp2) + P(noren(x, y - 98, 54, 44, 3, seed), C.cloth)
            )
        if j < floors - 1:
            out.append(P(cut(swept(w + 22, y - 104, 26, 0.8, eave=6)), C.deep) + cap_([(-w - 20, y - 112), (w + 20, y - 112)], 9, seed))
    return G(
        None, *out, roof(a, C, w + 30, -112 * floors + 8, 78, 0.46, seed=seed, eave=12), lamp(a, C, w - 14, -104, 1), drift_(a, [(-w, 80, 18), (w + 8, 96, 22)])
    )


def year_lamps(a):
    """Paper lamps over the street, eight units from post to post. Two are halves."""
    poles = limb([(-256, 8, 7), (-252, -286, 5)]) + limb([(256, 8, 7), (252, -286, 5)])
    y = lambda x: -282 + 64 * (1 - (x / 252) ** 2)
    out = ""
    for i, x in enumerate((-212, -160, -104, -44, 44, 104, 160, 212)):
        out += (
            lamp(a, C, x, y(x), 1.25)
            if i not in (3, 4)
            else P(
                cut(
                    [(x, y(x), 1), (x, y(x) + 48, 1)]
                    + (
                        [(x - 16, y(x) + 40), (x - 22, y(x) + 24), (x - 16, y(x) + 8)]
                        if i == 3
                        else [(x + 16, y(x) + 40), (x + 22, y(x) + 24), (x + 16, y(x) + 8)]
                    )
                ),
                C.lamp,
            )
        )
    return G(
        None, lit_(poles, C.body, -1.8, 0), P(limb([(x, y(x), 1.5) for x in range(-252, 253, 42)]), C.body), out, drift_(a, [(-256, 70, 16), (258, 84, 20)])
    )


def cakes(a):
    """The lit window of a kitchen that fries cakes for both years."""
    wall = box(-170, -176, 170, 4)
    counter = box(-112, -66, 112, -56)
    pan = cut([(-72, -70, 1), (-8, -70, 1), (-14, -58), (-66, -58)]) + box(-8, -69, 26, -64)
    cakes_ = "".join(disc(x, -72 - (i % 2) * 9, 9) for i, x in enumerate((44, 54, 64, 74, 84)))
    return G(
        None,
        soft(a, wall),
        P(wall, C.body),
        P(box(-118, -150, 118, -60), a.lin("kitchen", [(0, C.lamp2), (1, "#FFD68E")], -150, -60)),
        P(cut([(-30, -60, 1), (-34, -98), (-22, -116, 1), (10, -116, 1), (22, -96), (18, -60, 1)]) + disc(-6, -128, 14), C.cloth, opacity=0.8),
        P("".join(box(x, -150, x + 3, -60) for x in (-64, -2, 60)), C.deep, opacity=0.7),
        lit_(counter, C.face),
        P(pan, DARK),
        P(cakes_, "#F0C48A"),
        steam(-44, -74, 80),
        roof(a, C, 218, -164, 120, 0.44, seed=9, eave=18),
        lamp(a, C, -146, -156, 1),
        lamp(a, C, 146, -156, 1),
        drift_(a, [(-180, 110, 26), (176, 120, 28)]),
    )


# ---- 19 The Warm Inn ------------------------------------------------------------------------------------------
PLUM, PLUM2, PLUM3, PAPER = "#46375C", "#5E4C70", "#33274A", "#B39E9E"
in_ = lambda d, fill, dx=-2, dy=1.4: lit(d, fill, mix("#FFC861", PLUM2, 0.4), dx, dy)


def coat_hooks(a, n_=5, empty=3, tags=False):
    """Coats on a rail; one hook is empty."""
    w = 52 * n_
    rail = limb([(-w / 2 - 12, 2, 5), (-w / 2 - 8, -188, 4)]) + limb([(w / 2 + 12, 2, 5), (w / 2 + 8, -188, 4)]) + box(-w / 2 - 18, -184, w / 2 + 18, -175)
    out = []
    cols = ("#7C4666", "#526A84", "#8F7C8E", "#9C6E80", "#5E4C70")
    for i in range(n_):
        x = -w / 2 + 26 + i * 52
        out.append(P(limb([(x, -178, 2.4), (x + 1, -166, 2.2), (x + 8, -168, 1)]), PLUM3))
        if i != empty:
            out.append(in_(coat_d(x, -170, 1.14, i % 3), cols[i % 5], -1.6, 1))
        if tags:
            out.append(P(box(x - 8, -196, x + 8, -185), "#D9C8B8"))
    return G(None, soft(a, rail, 0.2), in_(rail, PLUM), *out)


def bills(a):
    """Hoa's desk: bills on a spike, a bell, an abacus, and a key for each room but one."""
    desk = cut([(-104, 1.5, 1), (-108, -82, 1), (108, -82, 1), (104, 1.5, 1)])
    top = box(-118, -92, 118, -81)
    pile = "".join(cut([(-86 + i % 2 * 3, -94 - i * 5, 1), (-46 + i % 2 * 4, -95 - i * 5, 1), (-46, -91 - i * 5, 1), (-88, -90 - i * 5, 1)]) for i in range(7))
    keys = "".join(
        disc(x, -60 + (i > 5) * 26, 4) + box(x - 1.2, -56 + (i > 5) * 26, x + 1.2, -44 + (i > 5) * 26)
        for i, x in enumerate((-80, -52, -24, 4, 32, 60, -80, -52, -24, 4))
    )
    return G(
        None,
        soft(a, desk, 0.24),
        in_(desk, PLUM),
        P(keys, "#C9A27C"),
        in_(top, PLUM2),
        P(pile, PAPER),
        P(box(-67, -146, -65, -92), PLUM3),
        P(cut([(14, -93, 1), (16, -104), (28, -112), (40, -104), (42, -93, 1)]) + disc(28, -114, 3.4), "#C98F5C"),
        in_(box(56, -112, 104, -93), PLUM3),
        P("".join(disc(62 + i % 5 * 9, -107 + i // 5 * 8, 3) for i in range(10)), "#C98F5C"),
    )


def bath_rocks(a):
    """Stones round hot water, a towel on one of them."""
    r = random.Random(2)
    d = li = ""
    for x, w, h in ((-196, 70, 44), (-138, 84, 30), (-60, 70, 24), (10, 90, 28), (90, 76, 22), (150, 84, 40), (204, 60, 56)):
        d += cut([(x - w * 0.5, 8, 1), (x - w * 0.44, -h * 0.5), (x - w * 0.1, -h), (x + w * 0.34, -h * 0.76), (x + w * 0.52, 8, 1)])
        li += cut([(x - w * 0.1, -h), (x + w * 0.34, -h * 0.76), (x + w * 0.46, -h * 0.2, 1), (x + w * 0.1, -h * 0.7)])
    return G(
        None,
        steam(-90, -30, 130),
        steam(40, -30, 160),
        steam(120, -26, 110),
        soft(a, d),
        lit_(d, STONE2),
        P(li, STONE),
        P(cut([(184, -58, 1), (226, -54, 1), (228, -34, 1), (206, -40), (184, -36, 1)]), "#C9C4DC"),
        P(box(190, -50, 222, -47), C.cloth),
    )


def grate(a):
    """An iron grille in the floor, where steam comes up."""
    return G(
        None,
        steam(-62, -8, 90),
        steam(10, -8, 120),
        steam(70, -8, 80),
        in_(cut([(-112, 1.5, 1), (-106, -10, 1), (106, -10, 1), (112, 1.5, 1)]), PLUM2),
        P("".join(box(x, -7, x + 10, -2) for x in range(-98, 96, 18)), "#F0D8C4"),
    )


def lit_window(a):
    """A window in the wall of a room, with somebody behind the paper."""
    fr = box(-62, -112, 62, 4)
    return G(
        None,
        glow(a, "lw", 0, -54, 118, 0.5),
        soft(a, fr, 0.2),
        lit_(fr, C.body),
        P(box(-52, -102, 52, -8), a.lin("lwp", [(0, C.lamp2), (1, "#FFDA98")], -102, -8)),
        P(sitter(-4, -8, 1.1), C.cloth, opacity=0.7),
        P("".join(box(x, -102, x + 3, -8) for x in (-19, 16)) + box(-52, -56, 52, -53), C.body),
    )


# ---- 20 Downhill ------------------------------------------------------------------------------------------------
def two_ways(a):
    """A post with two boards: down, and up."""
    post_ = limb([(0, 8, 7), (3, -120, 6), (0, -214, 5)])
    arrow_ = (
        lambda y, f, t: f'<g transform="translate(0 {y}) rotate({t}) scale({f} 1)">'
        + lit_(cut([(-18, -17, 1), (66, -17, 1), (88, 0, 1), (66, 17, 1), (-18, 17, 1)]), C.face)
        + P("".join(limb([(x, -9, 1.6), (x + 12, 0, 1.6), (x, 9, 1.6)]) for x in (10, 30, 50)), C.snow)
        + cap_([(-18, -18), (66, -18)], 7)
        + "</g>"
    )
    return G(None, soft(a, post_), lit_(post_, C.body), arrow_(-176, 1, 16), arrow_(-122, 1, -16), cap_([(-7, -214), (7, -214)], 9), drift_(a, [(6, 80, 18)]))


def snow_track(a):
    """A ball of snow that has stopped, as high as a hut, and the hat of somebody who was quicker."""
    d = disc(0, -128, 134)
    face = cut([(20, -262, 1), (100, -226), (134, -128), (96, -36), (30, 4, 1), (60, -60), (70, -140), (50, -210)])
    lines = limb([(-96, -190, 1), (-60, -120, 5), (-80, -50, 1)]) + limb([(-30, -236, 1), (0, -150, 5), (-20, -40, 1)])
    return G(
        None,
        soft(a, d, 0.26, -12, 8),
        P(d, "#7F95C8"),
        P(face, "#A6B8DE"),
        P(lines, "#6C82B8"),
        P(cut([(-60, -236), (0, -262), (60, -240), (20, -226), (-20, -222)]), C.snow),
        P(cut([(86, -62, 1), (112, -96, 1), (142, -64, 1), (112, -56)]), C.cloth),
        drift_(a, [(-110, 120, 36), (120, 130, 40)]),
    )


# ---- 21 Granny's Herb Stall ---------------------------------------------------------------------------------------
def herb_counter(a):
    """Roots, leaves, scales and advice."""
    w = trestle(-150, 150, 8, 84, 9) + limb([(-156, 8, 6), (-152, -230, 5)]) + limb([(156, 8, 6), (152, -230, 5)]) + box(-158, -190, 158, -184)
    front = cut([(-150, -74, 1), (150, -74, 1), (146, 2, 1), (-146, 2, 1)])
    hang = "".join(
        bunch(x, -188, L, s, i) for i, (x, L, s) in enumerate(((-118, 4, 0.9), (-74, 12, 0.8), (-30, 2, 0.95), (20, 10, 0.8), (70, 4, 0.9), (116, 8, 0.84)))
    )
    jars = "".join(pot(x, -76, w_, h) for x, w_, h in ((-128, 30, 36), (-96, 24, 26), (104, 34, 40), (134, 22, 28)))
    sc = (
        box(-2, -150, 2, -76)
        + limb([(-44, -140, 1.6), (44, -150, 1.6)])
        + limb([(-44, -140, 0.8), (-44, -106, 0.8)])
        + limb([(44, -150, 0.8), (44, -116, 0.8)])
        + bowl(-44, -96, 16)
        + bowl(44, -106, 16)
        + box(-16, -80, 16, -76)
    )
    return G(
        None,
        soft(a, w + front),
        P(front, C.deep),
        lit_(w, C.body),
        P(hang, "#3F6B5C"),
        P(jars, "#7C93B0"),
        P(sc, "#C9A27C"),
        P(pot(8, -2, 54, 54), "#3F6B5C"),
        roof(a, C, 196, -220, 70, 0.62, seed=8, eave=8),
        lamp(a, C, 140, -214, 1),
        drift_(a, [(-160, 90, 20), (164, 100, 24)]),
    )


def herb_rack(a):
    """Herbs hung up under a narrow roof."""
    fr = limb([(-136, 8, 7), (-128, -244, 5)]) + limb([(136, 8, 7), (128, -244, 5)]) + box(-132, -226, 132, -219) + box(-128, -120, 128, -114)
    return G(
        None,
        soft(a, fr),
        lit_(fr, C.body),
        P(
            "".join(
                bunch(x, y, L, s, i)
                for i, (x, y, L, s) in enumerate(
                    (
                        (-104, -222, 6, 1.1),
                        (-60, -222, 18, 1),
                        (-12, -222, 4, 1.2),
                        (40, -222, 14, 1),
                        (92, -222, 6, 1.15),
                        (-84, -118, 4, 0.9),
                        (-20, -118, 10, 1),
                        (60, -118, 4, 0.95),
                    )
                )
            ),
            "#3F6B5C",
        ),
        roof(a, C, 170, -236, 50, 0.7, seed=5, eave=5),
        drift_(a, [(-130, 80, 16), (138, 90, 20)]),
    )


def herb_shelf(a):
    """A board on the wall: bottles above, bundles below."""
    b = box(-150, -8, 150, 0) + cut([(-120, 0, 1), (-112, 0, 1), (-112, 20, 1)]) + cut([(112, 0, 1), (120, 0, 1), (112, 20, 1)])
    pots = "".join(pot(x, -8, w, h) for x, w, h in ((-128, 30, 40), (-88, 24, 52), (-18, 34, 34), (22, 22, 46), (96, 32, 44), (132, 22, 30)))
    books = "".join(box(x, -8 - h, x + 9, -8) for x, h in ((-66, 36), (-55, 40), (-44, 33), (48, 38), (59, 31)))
    return G(
        None,
        soft(a, b + pots + books, 0.24),
        P("".join(bunch(x, 2, 4 + i % 3 * 5, 0.9, i) for i, x in enumerate((-90, -44, 4, 50, 92))), "#3F6B5C"),
        lit_(pots, "#8F8CB4", -1.4, 1.4),
        P("".join(box(x - 8, -28, x + 8, -18) for x in (-128, -18, 96)), "#E6D9C4"),
        P(books, C.cloth),
        lit_(b, C.body, -1, 1.6),
    )


def herb_charts(a):
    """Two plants, with everything that can go wrong: scrolls by their upper edge."""
    out = []
    for x, w, h, k in ((-52, 76, 128, 0), (46, 62, 104, 1)):
        sheet_ = box(x - w / 2, 0, x + w / 2, h)
        rods = box(x - w / 2 - 7, -6, x + w / 2 + 7, 2) + box(x - w / 2 - 7, h - 2, x + w / 2 + 7, h + 6)
        stem = limb([(x, h - 30, 2.6), (x - 3, h * 0.5, 2), (x + 2, 22, 1)])
        leaves = "".join(
            cut([(x, y, 1), (x + f * 14, y - 12), (x + f * 26, y - 10, 1), (x + f * 16, y + 2)])
            for i, y in enumerate(range(34, int(h) - 34, 15))
            for f in ((-1, 1) if k else (1 - i % 2 * 2,))
        )
        out += [
            soft(a, sheet_, 0.24),
            P(sheet_, "#E0D2C2"),
            P(stem + leaves, "#3F6B5C"),
            P("".join(limb([(x, h - 30, 2), (x + u, h - 14, 0.6)]) for u in (-12, -3, 9)), "#A8506A"),
            P("".join(box(x + w / 2 - 14, y, x + w / 2 - 7, y + 3) for y in range(14, 42, 7)), C.deep, opacity=0.6),
            lit_(rods, C.body, -1, 1),
        ]
    return G(None, *out)


def bed(a, kind):
    """A herb bed, three units wide, and on a stick a picture of what grows in it."""
    box_ = cut([(-96, 2, 1), (-96, -20, 1), (96, -20, 1), (96, 2, 1)])
    soil = cut([(-90, -18, 1), (-60, -28), (-20, -24), (30, -29), (70, -23), (90, -18, 1)])
    out = []
    if kind:
        stick = limb([(58, -14, 4), (60, -150, 3.4)])
        card = cut([(22, -150, 1), (24, -214, 1), (100, -218, 1), (98, -146, 1)])
        red = "#B0464F"
        picture = {
            "leaf": P(cut([(32, -176), (56, -200, 1), (92, -198, 1), (84, -176), (60, -164)]), "#4F8A5C")
            + P(limb([(92, -198, 1), (58, -180, 2.6), (44, -158, 2)]), "#2F5C48"),
            "thorns": P("".join(cut([(x - 7, -158, 1), (x, -206 + abs(x - 61) * 0.5, 1), (x + 7, -158, 1)]) for x in (36, 49, 62, 75, 88)), red),
            "toad": P(cut([(34, -160, 1), (32, -180), (42, -196), (80, -196), (92, -180), (90, -160, 1)]) + disc(46, -196, 9) + disc(76, -196, 9), "#5E7F4E")
            + P(disc(46, -197, 5) + disc(76, -197, 5), "#F4E6C0")
            + P(disc(47, -197, 2.4) + disc(77, -197, 2.4) + limb([(42, -174, 1.4), (62, -169, 2), (82, -174, 1.4)]), C.deep),
        }[kind]
        out = [lit_(stick, C.body, -1.4, 0), soft(a, card), lit_(card, "#EBDFC4"), picture]
    return G(
        None,
        soft(a, box_),
        *out,
        P(soil, "#33394E"),
        lit_(box_, "#7A6488"),
        P("".join(box(x, -20, x + 3, 2) for x in (-60, 0, 58)), C.deep, opacity=0.5),
        cap_([(-96, -20), (-40, -20)], 7),
        cap_([(52, -20), (96, -20)], 6, 5),
    )


# ---- 22 The Frozen Ferry --------------------------------------------------------------------------------------------
def landing(a):
    """A landing on stilts, its bell, and a bench for who waits."""
    deck = box(-180, -22, 180, -12)
    st = "".join(limb([(x, 8, 6), (x, -14, 5)]) for x in (-160, -90, -20, 50, 120, 168))
    post_ = limb([(150, -20, 6), (148, -170, 5)]) + limb([(148, -166, 4), (100, -176, 3)])
    bench = (
        box(-120, -62, -20, -54)
        + box(-110, -56, -102, -20)
        + box(-40, -56, -32, -20)
        + box(-120, -98, -20, -88)
        + box(-116, -96, -110, -56)
        + box(-32, -96, -26, -56)
    )
    return G(
        None,
        soft(a, deck + bench),
        P(st, C.deep),
        lit_(bench, C.body),
        lit_(post_, C.body),
        f'<g transform="translate(104 -172)">{lit_(bell_d(40, 46), "#4C5F96")}{P(box(-1, 44, 1, 78), C.light)}</g>',
        lit_(deck, C.face, -1.8, 2),
        P(snow_d([(-178, -22), (178, -22)], 8, 4), C.snow),
        cap_([(-118, -98), (-22, -98)], 8),
        P("".join(cut([(x - 4, -12, 1), (x + 4, -12, 1), (x, -12 + L, 1)]) for x, L in ((-130, 14), (-60, 20), (10, 12), (84, 18))), C.snow),
    )


def plum(a):
    """A plum tree in flower, in the snow."""
    t = bare(0, 8, 430, 11, 0.1, 22)
    r = random.Random(3)
    fl = ["", "", ""]
    for i in range(120):
        u = r.random()
        an = r.uniform(-2.9, -0.2)
        R = 190 * math.sqrt(r.uniform(0.1, 1))
        x, y = 18 + R * math.cos(an) * 1.05, -222 + R * math.sin(an) * 0.92
        q = r.choice((5, 7, 9))
        fl[i % 3] += cut([(x - q, y), (x - q * 0.3, y - q), (x + q * 0.7, y - q * 0.7), (x + q, y + q * 0.3), (x, y + q)], d=0)
    return G(None, soft(a, t), lit_(t, C.body), P(fl[0], "#B57F97"), P(fl[1], "#DDA7B4"), P(fl[2], "#F0D0D4"), drift_(a, [(-30, 120, 22), (50, 100, 18)]))


def stove(a):
    """The ferryman's stove. Over it are two hooks as long as an oar."""
    body = cut([(-66, 1, 1), (-62, -92, 1), (62, -92, 1), (66, 1, 1)])
    pipe = box(20, -300, 36, -90) + box(14, -170, 42, -162)
    fire = cut([(-26, -14, 1), (-26, -44), (0, -58), (26, -44), (26, -14, 1)])
    kettle = (
        cut([(-46, -94, 1), (-50, -112), (-38, -126, 1), (-10, -126, 1), (0, -112), (-4, -94, 1)])
        + limb([(-2, -112, 4), (14, -124, 2)])
        + limb([(-46, -126, 1.6), (-24, -146, 1.6), (-2, -126, 1.6)])
    )
    hooks_ = "".join(limb([(x, -214, 3), (x, -200, 3), (x + 10, -198, 2), (x + 12, -208, 1)]) for x in (-96, 84)) + box(-112, -222, 112, -214)
    return G(
        None,
        soft(a, body),
        glow(a, "fs", 0, -34, 170, 0.6),
        P(pipe, DARK),
        lit_(body, STONE2),
        P(fire, "#FFC768"),
        P(flame(0, -14, 1.4), "#FFF0C4"),
        lit_(kettle, C.cloth),
        steam(12, -128, 70),
        lit_(hooks_, C.body, -1.4, 1),
    )


def ice_boat(a):
    """A boat that the ice has kept since autumn."""
    hull = cut([(-150, -84, 1), (-120, -40), (-90, 8, 1), (110, 8, 1), (134, -30), (150, -70, 1), (90, -50), (0, -44), (-90, -58)])
    ribs = "".join(limb([(x, -50, 2), (x + 8, -20, 2.4), (x + 4, 6, 1)]) for x in (-80, -30, 20, 70))
    mast = limb([(10, -44, 5), (34, -214, 3)]) + limb([(32, -190, 2), (-60, -150, 1.6)])
    ice = cut([(-184, 8, 1), (-150, -18, 1), (-112, -10), (-60, -22, 1), (-10, -8), (50, -20, 1), (110, -6), (160, -24, 1), (190, 8, 1)])
    return G(
        None,
        soft(a, hull),
        lit_(mast, C.body),
        lit_(hull, C.face),
        P(ribs, C.deep),
        cap_([(-146, -86), (-90, -62), (0, -48), (90, -54), (146, -72)], 11),
        P(ice, "#8FB4DA"),
        P(cut([(-150, -18, 1), (-112, -10), (-60, -22, 1), (-90, 2, 1)]) + cut([(110, -6), (160, -24, 1), (150, 2, 1)]), "#BBD6EE"),
    )


def bones(a):
    """What the hounds have buried."""
    bone = (
        lambda x, y, L, t: f'<g transform="translate({x} {y}) rotate({t})">{lit_(box(-L, -4, L, 4) + disc(-L, -5, 6) + disc(-L, 5, 6) + disc(L, -5, 6) + disc(L, 5, 6), "#B9C2DE", -1.4, 1)}</g>'
    )
    return G(None, drift_(a, [(-20, 130, 26)]), bone(-30, -26, 30, -28), bone(26, -16, 24, 20), bone(2, -34, 20, 74), drift_(a, [(-46, 60, 14), (40, 70, 12)]))


# ---- 23 Nine Hundred Steps ------------------------------------------------------------------------------------------
def count_stone(a, k):
    """A stone with a notch for every hundred steps."""
    d = cut([(-30, 8, 1), (-28, -100), (-14, -118, 1), (16, -116, 1), (30, -98), (32, 8, 1)])
    marks = "".join(limb([(-18 + i % 5 * 9, -86 + i // 5 * 34, 2.2), (-18 + i % 5 * 9, -62 + i // 5 * 34, 1.6)]) for i in range(k))
    across = limb([(-24, -66, 2), (24, -84, 2)]) if k > 4 else ""
    return G(
        None,
        soft(a, d),
        lit_(d, STONE2),
        P(marks, C.snow),
        P(across, C.snow),
        cap_([(-28, -104), (-14, -119), (16, -117), (30, -102)], 11),
        drift_(a, [(0, 90, 16)]),
    )


def tea_house(a):
    """A tea house on the stair: a long lit window, and a bench before it."""
    wall = box(-220, -170, 220, 4)
    post_ = "".join(limb([(x, 8, 8), (x, -176, 7)]) for x in (-226, -70, 84, 226))
    bench = trestle(-196, -96, 8, 40, 8)
    rail = box(-226, -46, 226, -40)
    return G(
        None,
        soft(a, wall),
        P(wall, C.deep),
        window(a, C, -206, -146, 124, 96, 4),
        window(a, C, -58, -146, 130, 140, 3),
        window(a, C, 96, -146, 120, 96, 4),
        P(noren(-58, -150, 130, 52, 4, 3), C.cloth),
        P(
            cut([(126, -50, 1), (122, -88), (134, -104, 1), (160, -104, 1), (172, -86), (168, -50, 1)])
            + disc(147, -116, 12)
            + cut([(-176, -50, 1), (-180, -80), (-168, -96, 1), (-146, -96, 1), (-136, -80), (-140, -50, 1)])
            + disc(-157, -108, 12),
            C.cloth,
            opacity=0.75,
        ),
        lit_(post_, C.body),
        lit_(bench, C.face),
        roof(a, C, 288, -166, 132, 0.46, seed=11, eave=22),
        lamp(a, C, -246, -150, 1.1),
        lamp(a, C, 246, -150, 1.1),
        steam(60, -300, 90),
        drift_(a, [(-230, 130, 28), (240, 140, 30)]),
    )


# ---- 24 The Evening Bell --------------------------------------------------------------------------------------------
def veranda(a):
    """Six units of a hall with its shutters down; put several in a row."""
    deck = box(-192, -38, 192, -28) + "".join(limb([(x, 8, 6), (x, -30, 6)]) for x in (-176, -62, 62, 176))
    wall = box(-192, -210, 192, -38)
    shut = "".join(box(x, -196, x + 56, -42) for x in range(-184, 180, 62))
    slats = "".join(box(x + 4, y, x + 52, y + 2.4) for x in range(-184, 180, 62) for y in range(-186, -46, 14))
    posts = "".join(limb([(x, -30, 7), (x, -222, 6)]) for x in (-188, 0, 188))
    eave = cut([(-200, -246, 1), (200, -246, 1), (212, -206, 1), (-212, -206, 1)])
    return G(
        None,
        soft(a, wall),
        P(wall, C.deep),
        P(shut, C.body),
        P(slats, C.deep),
        lit_(posts, C.face),
        lit_(deck, C.face, -1.8, 2),
        lit_(eave, C.deep),
        P("".join(limb([(x, -246, 1), (x * 1.04, -208, 2)]) for x in range(-184, 190, 26)), C.face),
        cap_([(-200, -247), (200, -247)], 13, 5),
        P(snow_d([(-192, -38), (-120, -38)], 8, 3) + snow_d([(90, -38), (192, -38)], 8, 6), C.snow),
    )


def brooms(a):
    """Brooms, and the snow that they have swept to a neat heap."""
    b = (
        lambda x, t: f'<g transform="translate({x} 4) rotate({t})">'
        + lit_(limb([(0, -50, 3), (0, -168, 2.6)]), C.light, -1.2, 0)
        + P(cut([(-6, -62, 1), (6, -62, 1), (18, 0, 1), (8, -4), (0, 2, 1), (-9, -4), (-17, 0, 1)]), "#A98A7C")
        + P(box(-8, -60, 8, -54), C.cloth)
        + "</g>"
    )
    return G(
        None,
        b(-34, 12),
        b(4, 17),
        b(-70, 6),
        lit_(cut([(20, 8, 1), (50, -40), (84, -58), (118, -36), (150, 8, 1)]), C.snow),
        P(cut([(84, -58), (118, -36), (150, 8, 1), (104, 8, 1)]), mix(C.snow, C.light, 0.3)),
    )


# ---- 25 The Silent Hall ----------------------------------------------------------------------------------------------
def cushions(a):
    """Three places to sit, three units; put several in a row."""
    return G(
        None,
        in_("".join(cut([(x - 27, 1.5, 1), (x - 28, -10), (x - 16, -19), (x + 16, -19), (x + 28, -10), (x + 27, 1.5, 1)]) for x in (32, 96, 160)), "#526A84"),
        P("".join(box(x - 26, -10, x + 26, -7.6) for x in (32, 96, 160)), PLUM3, opacity=0.5),
    )


# ---- 26 The House on the Hill -----------------------------------------------------------------------------------------
FRAMES = ((-104, -92, 76, 64, 0), (-8, -112, 62, 84, 1), (88, -88, 84, 58, 2))  # middle, upper edge, width, height, and what is on it


def pictures(a):
    """The tenant's family: a hill, a hat, and a house on a hill."""
    out = []
    for x, y, w, h, k in FRAMES:
        fr = box(x - w / 2, y, x + w / 2, y + h)
        m = 8
        x0, x1, y0, y1 = x - w / 2 + m, x + w / 2 - m, y + m, y + h - m
        hill = cut([(x0, y1, 1), (x0, y1 - 12, 1), (x - 4, y0 + 16), (x1, y1 - 8, 1), (x1, y1, 1)])
        what = (
            P(hill, C.face) + P(disc(x1 - 12, y0 + 11, 6), "#FFF0D0"),
            P(cut([(x - 17, y1, 1), (x - 14, y1 - 20), (x, y1 - 25), (x + 14, y1 - 20), (x + 17, y1, 1)]), C.deep)
            + P(disc(x, y1 - 34, 11), "#D9B8A4")
            + P(cut([(x - 21, y1 - 38, 1), (x, y1 - 56, 1), (x + 21, y1 - 38, 1)]), C.cloth),
            P(hill, C.face) + P(box(x - 10, y0 + 4, x + 8, y0 + 17) + cut([(x - 16, y0 + 6, 1), (x - 1, y0 - 5, 1), (x + 14, y0 + 6, 1)]), C.deep),
        )[k]
        out += [
            soft(a, fr, 0.28),
            P(limb([(x - 14, y, 1), (x, y - 15, 1), (x + 14, y, 1)]), C.deep),
            lit_(fr, C.body, -1.6, 1.6),
            P(box(x0, y0, x1, y1), "#C7B3C8"),
            what,
        ]
    return G(None, *out)


def pale_marks(a):
    """Where pictures have hung for forty years; one has been forgotten."""
    pale = "".join(box(x - w / 2, y, x + w / 2, y + h) for x, y, w, h, _ in FRAMES[:2])
    x, y, w, h, _ = FRAMES[2]
    r = lambda u, v: rot(u, v, math.radians(13), x, y) + (1,)
    fr = cut([r(-w / 2, 0), r(w / 2, 0), r(w / 2, h), r(-w / 2, h)])
    inner = cut([r(9 - w / 2, 9), r(w / 2 - 9, 9), r(w / 2 - 9, h - 9), r(9 - w / 2, h - 9)])
    return G(
        None,
        P(pale, "#C3B8D4", opacity=0.7),
        P("".join(disc(x, y - 9, 3.4) for x, y, *_ in FRAMES), C.deep),
        soft(a, fr, 0.28),
        lit_(fr, C.body, -1.6, 1.6),
        P(inner, "#C7B3C8"),
        P(cut([r(9 - w / 2, h - 9), r(-6, 20), r(w / 2 - 9, h - 9)]), C.face),
    )


def to_let(a):
    """A board with a house on it, and two keys."""
    post_ = limb([(0, 8, 7), (2, -196, 5)])
    board = cut([(-60, -188, 1), (60, -192, 1), (62, -104, 1), (-58, -102, 1)])
    ho = cut([(-34, -142, 1), (0, -174, 1), (36, -143, 1)]) + box(-24, -143, 26, -114)
    return G(
        None,
        soft(a, board),
        lit_(post_, C.body),
        lit_(board, "#8F8CB4"),
        P(ho, C.deep),
        P(box(-6, -132, 8, -114), C.lamp),
        P("".join(ring_d(x, -94, 6, 3) + box(x - 1.2, -89, x + 1.2, -70) + box(x, -74, x + 7, -71) for x in (-12, 10)), "#C9A27C"),
        cap_([(-62, -189), (62, -193)], 9),
        drift_(a, [(4, 80, 18)]),
    )


def luggage(a):
    """Trunks, a rolled mat, a birdcage: all that was in the house."""
    t1, t2 = box(-92, -52, 20, 4), box(-74, -92, 4, -52)
    mat_ = limb([(-66, -104, 12), (2, -102, 12)])
    cage = cut([(40, 4, 1), (40, -58), (66, -84), (92, -58), (92, 4, 1)])
    bars_ = "".join(limb([(x, 0, 1.2), (x, -56, 1.2), (66 + (x - 66) * 0.3, -80, 1)]) for x in (48, 57, 66, 75, 84))
    return G(
        None,
        soft(a, t1 + t2 + cage),
        lit_(t1, C.cloth),
        lit_(t2, C.face),
        P(box(-70, -52, -62, 4) + box(-10, -52, -2, 4) + box(-60, -92, -54, -52) + box(-18, -92, -12, -52), "#C9A27C"),
        lit_(mat_, "#A98A7C"),
        P(disc(-66, -104, 7), C.deep),
        P(cage, C.deep, opacity=0.5),
        lit_(bars_ + box(38, -2, 94, 4) + box(63, -96, 69, -82), C.light, -1, 1),
        P(disc(66, -26, 9) + cut([(58, -26, 1), (42, -16, 1), (58, -20, 1)]), C.lamp),
        cap_([(-74, -93), (4, -93)], 7),
        drift_(a, [(-40, 120, 12)]),
    )


def wardrobe(a):
    """It has been carried down one floor, and put down."""
    b = box(-52, -180, 52, 0)
    return f'<g transform="rotate(4 50 0)">{soft(a, b)}{lit_(b, C.face)}{P(box(-46, -170, -3, -16) + box(3, -170, 46, -16), C.body)}{P(disc(-8, -90, 3) + disc(8, -90, 3), "#C9A27C")}{lit_(box(-60, -190, 60, -180), C.deep)}{P(cut([(8, -16, 1), (40, -16, 1), (36, 2), (22, -6), (10, 4, 1)]), C.cloth2)}{cap_([(-60, -190), (60, -190)], 9)}</g>'


def armchair(a):
    d = cut([(-44, 1, 1), (-48, -44), (-38, -58), (-34, -108), (-10, -122), (24, -120), (40, -104), (42, -56), (52, -44), (48, 1, 1)])
    seat = cut([(-30, -44, 1), (34, -44, 1), (36, -26, 1), (-32, -26, 1)])
    return G(
        None,
        soft(a, d),
        lit_(d, C.cloth),
        P(seat, C.cloth2),
        P("".join(disc(x, -86, 3) for x in (-16, 4, 24)), C.deep, opacity=0.6),
        cap_([(-30, -112), (-8, -123), (24, -121), (38, -108)], 9),
        P(snow_d([(-30, -45), (34, -45)], 7, 4), C.snow),
    )


def chimney(a):
    """It smokes, since the tenant has not been told."""
    b = box(-34, -110, 34, 8)
    top = box(-42, -122, 42, -108)
    return G(
        None,
        steam(-6, -124, 120),
        steam(10, -124, 80),
        soft(a, b),
        lit_(b, STONE2),
        P("".join(box(x, y, x + 22, y + 2) for x, y in ((-30, -84), (4, -62), (-24, -40), (8, -20))), DARK, opacity=0.5),
        lit_(top, STONE),
        cap_([(-42, -122), (42, -122)], 11),
    )


def balcony(a):
    """Six units of railing with a lamp; put several in a row."""
    r = box(-192, -78, 192, -69) + box(-192, -20, 192, -14) + "".join(box(x, -70, x + 6, 1.5) for x in range(-188, 190, 29))
    return G(None, lit_(r, C.face, -1.6, 1.2), P(snow_d([(-192, -78), (192, -78)], 8, 4), C.snow))


# ---- 27 The Old Battlefield -------------------------------------------------------------------------------------------
def left_spears(a):
    """Spears and shields, left as they stood."""
    sp = ""
    tips = ""
    for x, h, l in ((-60, 230, -24), (-24, 250, 10), (16, 210, 40), (56, 236, -10)):
        sp += limb([(x, 8, 4), (x + l, -h, 3)])
        tips += cut([(x + l - 8, -h, 1), (x + l * 1.12, -h - 34, 1), (x + l + 8, -h, 1)])
    sh = lambda x, r, c: lit_(disc(x, -r * 0.8, r), c) + P(ring_d(x, -r * 0.8, r * 0.72, r * 0.62) + disc(x, -r * 0.8, r * 0.2), C.light)
    return G(
        None,
        soft(a, sp),
        lit_(sp, C.body, -1.6, 0),
        lit_(tips, "#9DACCB"),
        sh(-44, 38, C.face),
        sh(38, 34, C.cloth),
        drift_(a, [(-60, 110, 26), (50, 120, 22)]),
    )


def war_banner(a):
    """A general's banner, which has lost its lower half."""
    pole = limb([(0, 8, 8), (4, -200, 6), (0, -400, 4)]) + box(-96, -384, 8, -377)
    cl = cut([(-8, -376, 1), (-90, -378, 1), (-92, -250), (-84, -180, 1), (-66, -204, 1), (-58, -150, 1), (-40, -196), (-30, -166, 1), (-8, -210, 1)])
    return G(
        None,
        soft(a, cl),
        lit_(pole, C.body, -1.8, 0),
        lit_(cl, "#7D6E94"),
        P(crest_d(-50, -310, 25), "#C9C0D4"),
        P(box(-74, -262, -24, -254) + box(-70, -244, -30, -238), "#C9C0D4", opacity=0.6),
        cap_([(-96, -385), (6, -385)], 9),
        heap(a, 4, [(4, 70, 30)]),
    )


def war_drum(a):
    """A drum as high as a door. Snow lies on it, and nobody beats it."""
    d = disc(0, -110, 92)
    st = limb([(-90, 8, 8), (-50, -60, 7)]) + limb([(90, 8, 8), (50, -60, 7)]) + box(-84, -16, 84, -8)
    nails = "".join(disc(82 * math.cos(i * math.tau / 18), -110 + 82 * math.sin(i * math.tau / 18), 4) for i in range(18))
    return G(
        None,
        soft(a, d),
        lit_(st, C.body),
        lit_(d, C.cloth, -4, 2),
        P(disc(0, -110, 74), "#A7A2BE"),
        P(crest_d(0, -110, 34), C.cloth),
        P(nails, "#C9A27C"),
        cap_([(-66, -172), (-30, -196), (20, -200), (66, -174)], 16),
        drift_(a, [(-90, 100, 24), (84, 90, 20)]),
    )


def tent(a, w, h, c1, c2, seed):
    """A tent with light in it; nobody is at home."""
    o = cut([(-w, 8, 1), (-w * 0.74, -h * 0.46), (-10, -h, 1), (10, -h, 1), (w * 0.76, -h * 0.45), (w, 8, 1)])
    side = cut([(10, -h, 1), (w * 0.76, -h * 0.45), (w, 8, 1), (w * 0.5, 8, 1), (w * 0.34, -h * 0.4)])
    door = cut([(-w * 0.26, 8, 1), (-4, -h * 0.66, 1), (w * 0.24, 8, 1)])
    flap = cut([(-w * 0.26, 8, 1), (-4, -h * 0.66, 1), (-w * 0.32, -h * 0.2), (-w * 0.42, 8, 1)])
    return G(
        None,
        glow(a, "tent", 0, -h * 0.2, w * 1.3, 0.45),
        soft(a, o),
        lit_(o, c1),
        P(side, c2),
        P(door, a.lin("in", [(0, C.lamp2), (1, "#FFD995")], -h * 0.6, 0)),
        P(flap, c2),
        P(limb([(0, -h + 4, 4), (2, -h - 46, 3)]) + cut([(3, -h - 44, 1), (50, -h - 38), (38, -h - 26, 1), (52, -h - 12), (3, -h - 16, 1)]), C.cloth),
        cap_([(-w * 0.74, -h * 0.47), (-12, -h - 2), (12, -h - 2), (w * 0.76, -h * 0.46)], 15, seed),
        drift_(a, [(-w * 0.9, w * 0.6, 26), (w * 0.9, w * 0.64, 30)]),
    )


def places_(a):
    """Bowls in a row in the snow, and one place that has been kept free of it."""
    b = "".join(bowl(x, 0, 12) for x in (-176, -130, -84, 8, 54, 100, 146))
    sn = "".join(cut([(x - 13, -8, 1), (x - 5, -18), (x + 6, -17), (x + 13, -8, 1)]) for x in (-176, -130, -84, 8, 54, 100, 146))
    return G(None, lit_(b, STONE, -1.2, 1), P(sn, C.snow), lit_(bowl(-38, 0, 13), C.lamp2, -1.2, 1), P(box(-60, -2.4, -16, 1.5), C.cloth))


# ---- 28 The Late Funeral ------------------------------------------------------------------------------------------------
def chairs(a, fallen=False):
    """Three chairs, three units; put several in a row. They look away from us."""
    d = s = ""
    for i, x in enumerate((32, 96, 160)):
        if fallen and i == 1:
            continue
        q = chair(x, 0, 1.26)
        d += q[0]
        s += q[1]
    gone = f'<g transform="translate(80 -14) rotate(-86)">{lit_(chair(0, 0, 1.2)[0], C.body)}</g>' if fallen else ""
    return G(None, gone, lit_(d, C.body, -1.6, 1), P(s, C.snow))


def speech(a):
    """A desk in the snow, with a speech on it."""
    d = cut([(-46, 1, 1), (-36, -104, 1), (36, -104, 1), (46, 1, 1)])
    top = cut([(-56, -104, 1), (-50, -118, 1), (52, -132, 1), (56, -110, 1)])
    paper_ = cut([(-30, -118, 1), (26, -126, 1), (30, -114, 1), (-28, -108, 1)])
    return G(
        None,
        soft(a, d),
        lit_(d, C.face),
        P(crest_d(0, -58, 17), C.light),
        lit_(top, C.body),
        P(paper_, "#E4DDE4"),
        P("".join(limb([(-22, -113 + i * 3.4 - 1, 0.8), (22 - i * 12, -119 + i * 3.4, 0.8)]) for i in range(3)), C.deep),
        drift_(a, [(-30, 70, 12), (36, 80, 14)]),
    )


def guest_book(a):
    """It has one line left."""
    t = trestle(-56, 56, 8, 76, 8)
    book = cut([(-40, -76, 1), (-36, -86), (-2, -82, 1), (32, -88), (38, -76, 1)])
    return G(
        None,
        soft(a, t),
        lit_(t, C.body),
        P(cut([(-58, -70, 1), (58, -70, 1), (54, -44, 1), (20, -50), (-16, -42, 1), (-54, -48, 1)]), "#6F7394"),
        P(book, "#E4DDE4"),
        P("".join(limb([(x, -83 + q, 0.7), (x + 24, -83 + q, 0.7)]) for x in (-32, 6) for q in (0, 3) if (x, q) != (6, 3)), C.deep),
        P(limb([(44, -76, 1.6), (60, -112, 1)]), C.cloth),
        P(pot(48, -74, 15, 13), C.deep),
        drift_(a, [(0, 90, 10)]),
    )


def coffin(a):
    """It is empty. They have put it down for you."""
    o = cut([(-128, -34, 1), (-118, -78, 1), (116, -78, 1), (130, -36, 1), (118, -32, 1), (-118, -30, 1)])
    lid = cut([(-136, -78, 1), (-118, -94, 1), (118, -94, 1), (136, -78, 1)])
    tr = "".join(limb([(x + s * 16, 8, 4), (x, -32, 3.4)]) for x in (-84, 84) for s in (-1, 1)) + "".join(
        limb([(s * 96, -60, 4), (s * 176, -64, 3.4)]) for s in (-1, 1)
    )
    return G(
        None,
        soft(a, o),
        lit_(tr, C.body),
        lit_(o, C.face),
        P(box(-112, -62, 112, -59), C.deep),
        lit_(lid, C.body),
        P(crest_d(0, -56, 14), C.light),
        cap_([(-118, -95), (118, -95)], 10),
        drift_(a, [(-80, 70, 12), (90, 80, 14)]),
    )


def bows(a):
    """Two bows lean on a stone. Somebody has gone home."""
    bow = (
        lambda x, t: f'<g transform="translate({x} 4) rotate({t})">'
        + P(limb([(0, 0, 0.8), (0, -150, 0.8)]), C.snow)
        + lit_(limb([(0, 0, 1.4), (20, -34, 3.4), (15, -76, 4), (20, -116, 3.4), (0, -150, 1.4)]), C.cloth2, -1.2, 0)
        + "</g>"
    )
    d = stone(0, 0, 2, 0)
    return G(None, soft(a, d), lit_(d, STONE2), P(cap(0, 0, 2, 0), C.snow), bow(34, -14), bow(50, -22), drift_(a, [(-10, 80, 14), (46, 50, 10)]))


# ---- 29 The Empty Rows ------------------------------------------------------------------------------------------------
def great_lamp_(a):
    """A great lamp, hung by its upper end. In its middle is room for a key."""
    ring_ = lambda w, y, h: cut(
        [
            (-w, y, 1),
            (-w * 0.7, y + h),
            (0, y + h * 1.5),
            (w * 0.7, y + h),
            (w, y, 1),
            (w * 0.96, y + 13),
            (w * 0.66, y + h + 14),
            (0, y + h * 1.5 + 14),
            (-w * 0.66, y + h + 14),
            (-w * 0.96, y + 13),
        ]
    )
    fr = (
        box(-2, 0, 2, 90)
        + disc(0, 92, 11)
        + "".join(limb([(0, 94, 2.4), (f * 90, 150, 2), (f * 164, 214, 2)]) for f in (-1, 1))
        + ring_(170, 208, 24)
        + ring_(96, 256, 18)
    )
    pts = [(q, 208 + 35 * (1 - (q / 170) ** 2)) for q in (-150, -100, -48, 50, 102, 150)] + [(q, 258 + 26 * (1 - (q / 96) ** 2)) for q in (-74, 0, 74)]
    return G(
        None,
        glow(a, "gr", 0, 220, 230, 0.5),
        in_(fr, PLUM),
        P("".join(box(q - 4, z - 20, q + 4, z + 2) for q, z in pts), "#EADCD0"),
        P("".join(flame(q, z - 20, 0.76) for q, z in pts), "#FFE9B4"),
        P("".join(cut([(q, z + 14, 1), (q + 5, z + 26), (q, z + 34, 1), (q - 5, z + 26)]) for q, z in pts), "#D9B0A4"),
    )


def box_rail(a):
    """Three units of a box, with a coat over its rail; put several in a row."""
    b = box(0, -76, 192, 1.5)
    co = lambda x, c: in_(cut([(x - 17, -92, 1), (x + 17, -92, 1), (x + 22, -50), (x + 16, -22, 1), (x, -30), (x - 17, -20, 1), (x - 22, -50)]), c, -1.4, 1)
    return G(
        None,
        P(b, "#7C4666"),
        P("".join(box(x, -64, x + 52, -14) for x in (8, 70, 132)), "#693A5A"),
        in_(box(0, -86, 192, -74), PLUM2, 0, 2),
        P("".join(disc(x, -38, 6) for x in (34, 96, 158)), "#C9A27C"),
        co(62, "#526A84"),
        co(150, "#8F7C8E"),
    )


# ---- 30 Way Out ---------------------------------------------------------------------------------------------------------
def way_out(a, f):
    """A lamp in the shape of an arrow, hung by its upper end."""
    q = lambda *p: [(f * u, 96 + v, 1) for u, v in p]
    d = cut(q((-80, -25), (22, -25), (22, -48), (84, 0), (22, 48), (22, 25), (-80, 25)))
    return G(
        None,
        glow(a, "wo", 0, 96, 130, 0.5),
        P(box(-f * 50 - 1, 0, -f * 50 + 1, 74) + box(f * 8 - 1, 0, f * 8 + 1, 74), PLUM3),
        P(d, PLUM3, transform="translate(-3 4)"),
        P(d, a.lin("arrow", [(0, "#F4D9A4"), (1, "#DE9A68")], 50, 146)),
        P("".join(box(x - 1.2, 72, x + 1.2, 120) for x in (-f * 46, -f * 12, f * 20)), "#A86A54", opacity=0.7),
    )


def carpet(a):
    """Three units of a long red carpet, plum by now; put several in a row."""
    return G(
        None,
        P(box(0, -5, 192, 1.5), "#7C4666"),
        P(box(0, -5, 192, -3.2), "#B57F97"),
        P("".join(cut([(x, -1, 1), (x + 8, -3, 1), (x + 16, -1, 1), (x + 8, 1, 1)]) for x in range(8, 190, 32)), "#C9A27C"),
    )


def cloakroom(a):
    """A counter, and behind it a hook for everybody. The one for tonight is free."""
    desk = box(-186, -82, 186, 1.5)
    back_ = box(-180, -244, 180, -80)
    out = []
    for i, x in enumerate(range(-150, 160, 50)):
        out += [P(box(x - 8, -236, x + 8, -225), "#D9C8B8"), P(limb([(x, -216, 2.4), (x + 1, -204, 2.2), (x + 8, -206, 1)]), PLUM3)] + (
            [in_(coat_d(x, -208, 1.16, i % 3), ("#7C4666", "#526A84", "#8F7C8E", "#9C6E80")[i % 4], -1.4, 1)] if i != 4 else []
        )
    return G(
        None,
        soft(a, back_, 0.2),
        P(back_, PLUM3),
        P(box(-180, -222, 180, -215), PLUM2),
        *out,
        in_(desk, PLUM),
        P("".join(box(x, -70, x + 82, -12) for x in (-176, -84, 8, 96)), PLUM3, opacity=0.6),
        in_(box(-196, -92, 196, -80), PLUM2, 0, 2),
        glow(a, "cl", 120, -118, 110, 0.5),
        P(lamp_d(120, -128, 1), C.lamp),
        P(box(112, -94, 128, -91), PLUM3),
    )


def main():
    k = Kit("winter-road")
    p = k.put
    low = dict(low=True)
    p("logs", 260, 60, 130, 46, logs, **low)
    p("grave-1", 160, 110, 50, 96, lambda a: grave(a, 0, 1.7), **low)
    p("grave-2", 156, 130, 46, 116, lambda a: grave(a, 1, 1.7), **low)
    p("grave-3", 110, 90, 50, 76, lambda a: grave(a, 2, 1.6, False), **low)
    p("graveyard-gate", 320, 290, 160, 268, row_gate)
    p("open-grave", 300, 220, 140, 206, open_grave, **low)
    p("laid-table", 400, 170, 200, 152, laid_table, **low)
    p("soup", 330, 240, 140, 226, soup, **low)
    p("roots", 220, 210, 110, 14, roots)
    p("niche", 180, 130, 90, 100, niche_lamp)
    p("window", 250, 180, 125, 166, lit_window)
    p("calendars", 360, 300, 180, 278, calendars)
    p("house-1", 294, 360, 138, 338, lambda a: town_house(a, 92, 2, 4))
    p("house-2", 256, 470, 118, 448, lambda a: town_house(a, 74, 3, 7))
    p("year-lamps", 608, 330, 300, 308, year_lamps)
    p("cakes", 486, 320, 244, 298, cakes)
    p("coat-hooks", 330, 210, 165, 200, coat_hooks, **low)
    p("bills", 250, 160, 125, 150, bills, **low)
    p("bath-rocks", 480, 220, 240, 202, bath_rocks, **low)
    p("grate", 240, 150, 120, 140, grate, **low)
    p("two-ways", 240, 260, 110, 238, two_ways)
    p("snowball", 372, 300, 179, 278, snow_track)
    p("herb-counter", 426, 330, 205, 308, herb_counter)
    p("herb-counter-indoors", 426, 330, 205, 308, indoors(herb_counter))
    p("herb-rack", 366, 326, 175, 306, herb_rack)
    p("herb-rack-indoors", 366, 326, 175, 306, indoors(herb_rack))
    p("herb-shelf", 330, 120, 165, 70, herb_shelf)
    p("herb-charts", 220, 160, 110, 14, herb_charts)
    p("bed", 220, 60, 110, 50, bed, None, **low)
    for it in ("leaf", "thorns", "toad"):
        p(f"bed-{it}", 220, 250, 110, 236, bed, it, **low)
    p("landing", 380, 210, 190, 190, landing)
    p("plum", 440, 480, 210, 460, plum)
    p("stove", 360, 320, 170, 306, stove)
    p("ice-boat", 400, 240, 200, 222, ice_boat)
    p("bones", 180, 80, 90, 64, bones, **low)
    for i in (3, 6, 9):
        p(f"count-{i}", 110, 150, 54, 130, count_stone, i, **low)
    p("tea-house", 616, 410, 300, 388, tea_house)
    p("veranda", 384, 280, 192, 262, veranda, joins=True)
    p("brooms", 270, 200, 110, 182, brooms, **low)
    p("cushions", 192, 26, 0, 22, cushions, **low)
    p("pictures", 294, 150, 154, 136, pictures)
    p("pale-marks", 312, 150, 152, 136, pale_marks)
    p("to-let", 150, 230, 74, 208, to_let)
    p("luggage", 230, 140, 112, 122, luggage, **low)
    p("wardrobe", 170, 220, 80, 206, wardrobe)
    p("wardrobe-indoors", 170, 220, 80, 206, indoors(wardrobe))
    p("armchair", 120, 150, 58, 138, armchair, **low)
    p("armchair-indoors", 120, 150, 58, 138, indoors(armchair), **low)
    p("chimney", 110, 260, 52, 246, chimney)
    p("balcony", 384, 100, 192, 92, balcony, joins=True, **low)
    p("spears", 240, 310, 120, 290, left_spears)
    p("war-banner", 190, 430, 124, 410, war_banner)
    p("war-drum", 284, 240, 148, 222, war_drum)
    p("generals-tent", 460, 360, 230, 338, lambda a: tent(a, 180, 262, C.body, C.deep, 5))
    p("places", 400, 40, 200, 30, places_, **low)
    p("chairs-1", 192, 110, 0, 102, chairs, **low)
    p("chairs-2", 200, 110, 8, 102, chairs, True, **low)
    p("speech", 140, 160, 70, 144, speech, **low)
    p("guest-book", 150, 140, 72, 124, guest_book, **low)
    p("speakers-tent", 360, 300, 180, 278, lambda a: tent(a, 136, 200, "#6C7BAA", C.face, 8))
    p("coffin", 370, 130, 185, 114, coffin, **low)
    p("bows", 190, 190, 80, 172, bows, **low)
    p("great-lamp", 480, 460, 240, 6, great_lamp_)
    p("box-rail", 192, 110, 0, 102, box_rail, joins=True, **low)
    p("way-out-left", 270, 230, 135, 4, way_out, -1)
    p("way-out-right", 270, 230, 135, 4, way_out, 1)
    p("carpet", 192, 10, 0, 7, carpet, joins=True)
    p("cloakroom", 420, 270, 210, 256, cloakroom)
    k.save()


if __name__ == "__main__":
    main()
