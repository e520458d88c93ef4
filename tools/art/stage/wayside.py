"""What the places of the bamboo hills have in their own way: earth, lamp, gate, jar, shrine and gatehouse, and what is buried there. One folder a place, or for two
that are kin: shore, crag, fields, shaft, tents, playhouse, wax. Sizes, anchors and codes are the first chapter's: light hangs at (-51, -172), jade shows the way on,
whatever breaks is round, of clay, and sealed with the crescent."""
import sys
from kits import *
from props import *
import buried as B
from indoors import boards, timber, butt, ceiling_under, deck, deck_end

R = lambda T, d, c="wood", dx=-2.2, dy=1.2: lit(d, T.get(c, c), T["rim"], dx, dy)
RS = lambda T, d, c="stone2": lit(d, T[c], mix(T["stone"], T["rim"], 0.4), -1.8, 1.8)


def earth(name, moss, soil, **more):
    """A palette by its moss and its soil; moss and soil are (light, dark)."""
    s, d = soil
    return dict(
        DUSK,
        name=name,
        moss=moss[0],
        moss2=moss[1],
        soil=s,
        soil2=mix(s, d, 0.45),
        body=mix(s, d, 0.8),
        deep=mix(d, "#0A0A18", 0.45),
        stone=mix(s, "#C9B6C4", 0.36),
        stone2=mix(s, d, 0.3),
        **more,
    )


SHORE = earth("shore", ("#8DB062", "#3F6F55"), ("#2F5A64", "#122A37"), wood="#27404A", wood2="#3D5E62", wood3="#1A2E38")
CRAG = earth("crag", ("#B9A95C", "#6F6A45"), ("#6E3C56", "#2E1830"), wood="#3E2442", wood2="#5C3A56", wood3="#2A1730")
FIELDS = earth("fields", ("#A9B7A4", "#55708A"), ("#36467A", "#151C3C"), wood="#26305A", wood2="#41507E", wood3="#1A2246")
SHAFT = earth("shaft", ("#5FA88C", "#2A6664"), ("#2E5563", "#102532"), wood="#213C4A", wood2="#385A66", wood3="#152A36")
TENTS = earth("tents", ("#C29A58", "#735A3C"), ("#5C3442", "#231320"), wood="#3A2030", wood2="#5A3840", wood3="#271524")
PLAY = earth(
    "playhouse",
    ("#8C7A9A", "#5B4A6E"),
    ("#56384A", "#21142A"),
    wood="#3B2438",
    wood2="#5E3F4E",
    wood3="#28172A",
    plank=["#8A5F5C", "#74504F", "#5E4046"],
    cloth="#B0707E",
    cloth2="#7E4A66",
)
WAX = earth("wax", ("#E0A84E", "#9A6236"), ("#6A4038", "#2B1822"), wood="#4A2A30", wood2="#70463C", wood3="#331C26")


# ---- lamps ----------------------------------------------------------------------------------------------------------
def hung(T, x=-52, y=-232):
    return P(f"M{x-.7} {y}h1.4v28h-1.4z", T["rope"])


def ball(a, T, x, y, r, ribs=3):
    """A round paper lamp."""
    g = a.rad("ball", [(0, "#FFFBEF"), (0.36, "#FFE39A"), (0.7, T["gold"]), (1, T["gold2"])], x + r * 0.1, y, r * 1.1)
    return P(disc(x, y, r), g) + P(
        "".join(
            f"M{n(x-w)} {n(y+q)}Q{n(x)} {n(y+q+4)} {n(x+w)} {n(y+q)}Q{n(x)} {n(y+q+5.6)} {n(x-w)} {n(y+q)}Z"
            for q in [r * (k + 1) * 2 / (ribs + 1) - r for k in range(ribs)]
            for w in [math.sqrt(r * r - q * q) * 0.97]
        ),
        T["gold2"],
        opacity=0.6,
    )


def rod_lamp(a, T):
    """A fishing rod, and what it has caught: a light in a net."""
    rod = limb([(10, 2, 6), (14, -90, 5), (6, -190, 4), (-20, -262, 3), (-52, -270, 2)])
    stay = limb([(44, 2, 4), (30, -60, 3.4), (10, -130, 3)])
    net = "".join(limb([(-52 + x, -206, 1), (-52 + x * 2.1, -172, 1), (-52 + x, -136, 1)]) for x in (-12, 0, 12))
    return G(
        None,
        shadow(a, rod),
        P(f"M-52.7 -270h1.4v64h-1.4z", T["rope"]),
        R(T, rod),
        R(T, stay, "wood2"),
        P(box(6, -134, 18, -124), T["rope"]),
        ball(a, T, -52, -172, 31),
        P(net, T["wood3"], opacity=0.8),
        P(cut([(-58, -140, 1), (-46, -140, 1), (-50, -112, 1), (-55, -118, 1)]), T["gold2"]),
        RS(T, cut([(-12, 2, 1), (-6, -12), (14, -14, 1), (30, -8), (54, 2, 1)])),
    )


def stone_lamp(a, T):
    """A stone lantern, older than the road."""
    base = cut([(-92, 3, 1), (-86, -14, 1), (-18, -15, 1), (-10, 3, 1)])
    post = cut([(-68, -13, 1), (-62, -120, 1), (-42, -120, 1), (-36, -13, 1)])
    dish = cut([(-92, -136, 1), (-12, -138, 1), (-28, -118, 1), (-76, -118, 1)])
    house = box(-80, -196, -24, -137)
    roof_ = cut(
        [
            (-108, -196, 1),
            (-84, -204),
            (-64, -222),
            (-58, -238, 1),
            (-46, -238, 1),
            (-40, -222),
            (-20, -204),
            (4, -197, 1),
            (-20, -190),
            (-52, -193),
            (-84, -189),
        ]
    )
    ball_ = cut([(-60, -238, 1), (-52, -262, 1), (-44, -238, 1)])
    g = a.rad("fire", [(0, "#FFFBEF"), (0.5, T["gold"]), (1, T["gold2"])], -52, -166, 34)
    moss = moss_d(-100, 70, 12, 4, 5)
    return G(
        None,
        shadow(a, post + house + roof_),
        RS(T, post, "stone"),
        RS(T, base),
        RS(T, dish),
        RS(T, house, "stone"),
        P(cut([(-72, -142, 1), (-72, -176), (-52, -190), (-32, -176), (-32, -142, 1)]), g),
        P(box(-53.4, -188, -50.6, -142), T["stone2"]),
        RS(T, roof_ + ball_),
        f'<g transform="translate(0 -198)">{P(moss, T["moss2"])}</g>',
    )


def moon_lamp(a, T):
    """A crook, and the moon on it."""
    rod = limb([(4, 2, 8), (0, -110, 5.6), (6, -200, 5), (-6, -264, 4.4), (-40, -276, 3.6), (-58, -252, 3)])
    sheaf = cut([(-14, 2, 1), (-10, -22), (-22, -46, 1), (0, -38), (26, -48, 1), (14, -22), (18, 2, 1)])
    return G(
        None,
        shadow(a, rod),
        hung(T, -55, -250),
        R(T, rod),
        ball(a, T, -52, -176, 40, 0),
        P(cut([(-52, -214, 1), (-30, -206), (-14, -180), (-20, -152), (-40, -138, 1), (-32, -160), (-32, -190)]), "#FFFBEF", opacity=0.55),
        P(moon_d(-52, -176, 36), T["gold2"], opacity=0.42),
        R(T, sheaf, mix(T["rope"], T["soil"], 0.3)),
        P(box(-13, -27, 17, -20), T["wood3"]),
    )


def moon_d(x, y, r):
    return cut(
        [(x - r * 0.5, y - r * 0.2), (x - r * 0.1, y - r * 0.5), (x + r * 0.3, y - r * 0.2), (x + r * 0.1, y + r * 0.1), (x - r * 0.3, y + r * 0.1)]
    ) + limb([(x - r * 0.06, y + r * 0.06, r * 0.07), (x - r * 0.04, y + r * 0.6, r * 0.1)])


def candles(a, T):
    """A dish on an iron stalk, and the wax of many nights."""
    legs = (
        limb([(-52, -26, 4), (-78, -10, 4), (-88, 2, 3)])
        + limb([(-52, -26, 4), (-28, -10, 4), (-16, 2, 3)])
        + limb([(-52, -6, 4), (-54, -70, 3.4), (-50, -136, 5)])
        + limb([(-54, -62, 2.6), (-36, -74, 2.6), (-34, -92, 2.4), (-44, -94, 1.4)])
    )
    dish = cut([(-100, -148, 1), (-4, -148, 1), (-20, -130), (-52, -124), (-84, -130)])
    g = a.rad("wick", [(0, "#FFFBEF"), (0.5, T["gold"]), (1, T["gold2"])], 0, -8, 16)
    out = []
    for x, h, w in ((-82, 14, 7), (-62, 40, 9), (-40, 24, 8), (-20, 9, 7)):
        out += [
            P(cut([(x - w, -146, 1), (x - w * 0.8, -148 - h, 1), (x + w * 0.8, -147 - h, 1), (x + w, -146, 1)]), "#F6DDB4"),
            f'<g transform="translate({x} {-148-h})">{P(cut([(-5, -3, 1), (-7, -12), (1, -32, 1), (7, -13), (5, -3, 1), (0, 0)]), g)}</g>',
        ]
    drips = "".join(cut([(x - 5, -147, 1), (x - 3, -130), (x, -124 + d), (x + 4, -130), (x + 6, -147, 1)]) for x, d in ((-70, 12), (-34, 4), (-52, 22)))
    return G(None, shadow(a, legs + dish), R(T, legs, "wood2"), *out, R(T, dish, "wood3"), P(drips, "#E9CFA6"))


def fire_basket(a, T):
    """Three spears, and a basket of fire between them."""
    legs = limb([(-104, 2, 4), (-60, -136, 4), (-34, -222, 3.4)]) + limb([(0, 2, 4), (-44, -136, 4), (-70, -218, 3.4)]) + limb([(-50, 2, 4), (-52, -236, 3.4)])
    tips = "".join(cut([(x - 6, y, 1), (x + dx, y - 26, 1), (x + 7, y + 1, 1)]) for x, y, dx in ((-34, -220, 9), (-70, -216, -9), (-52, -234, 1)))
    bowl = cut([(-90, -160, 1), (-14, -160, 1), (-24, -128), (-52, -118), (-80, -128)])
    fire = cut([(-82, -158, 1), (-88, -184), (-74, -204, 1), (-68, -190), (-56, -232, 1), (-42, -200), (-32, -212, 1), (-18, -182), (-22, -158, 1)])
    heart = cut([(-70, -158, 1), (-70, -176), (-54, -206, 1), (-38, -178), (-36, -158, 1)])
    return G(
        None,
        shadow(a, legs + bowl),
        R(T, legs, "wood2"),
        P(tips, T["stone"]),
        P(fire, T["gold2"]),
        P(heart, "#FFE9B0"),
        R(T, bowl, "wood3"),
        P("".join(box(x, -156, x + 3, -126) for x in (-76, -62, -46, -30)), T["gold2"], opacity=0.6),
        P(box(-84, -104, -18, -99), T["rope"]),
    )


def stage_lamp(a, T):
    """A shade that throws its light on whoever passes, and a face that watches."""
    post = limb([(8, 2, 7), (8, -262, 5)])
    arm = limb([(8, -236, 4), (-30, -246, 4), (-52, -230, 3)])
    foot = cut([(-22, 3, 1), (-16, -9, 1), (32, -9, 1), (40, 3, 1)])
    g = a.rad("beam", [(0, "#FFFBEF"), (0.45, "#FFE39A"), (1, T["gold"])], -52, -172, 40)
    shade = cut([(-62, -232, 1), (-42, -232, 1), (-36, -214), (-6, -184, 1), (-98, -184, 1), (-68, -214)])
    m = cut([(-4, -178, 1), (9, -184), (23, -178, 1), (22, -158), (9, -140, 1), (-3, -158)])
    return G(
        None,
        shadow(a, post + shade),
        R(T, post),
        R(T, arm),
        P(cut([(-94, -186, 1), (-10, -186, 1), (-26, -152), (-52, -142), (-78, -152)]), g),
        R(T, shade, T["cloth2"]),
        P("".join(cut([(x, -185, 1), (x + 13, -185, 1), (x + 6.5, -174, 1)]) for x in range(-98, -8, 13)), T["rope"]),
        P(m, T["paper"]),
        P(disc(4, -166, 2.4) + disc(15, -166, 2.4) + limb([(3, -154, 0.6), (9, -150, 1.8), (16, -154, 0.6)]), T["wood3"]),
        RS(T, foot),
    )


def honey_lamp(a, T):
    """A stalk of wax with a drop that never falls."""
    stalk = cut(
        [
            (-24, 2, 1),
            (-6, -40),
            (-4, -130),
            (-12, -214),
            (-36, -250),
            (-66, -252, 1),
            (-60, -238, 1),
            (-40, -228),
            (-28, -200),
            (-16, -130),
            (-22, -60),
            (-44, 2, 1),
        ]
    ) + cut([(-16, 2, 1), (6, -26), (34, 2, 1)])
    g = a.rad("honey", [(0, "#FFFBEF"), (0.4, "#FFDF8A"), (1, T["gold2"])], -48, -164, 46)
    drop = cut([(-60, -246, 1), (-54, -214), (-82, -182), (-82, -150), (-52, -132), (-22, -150), (-24, -184), (-48, -214), (-50, -246, 1)])
    cells = "".join(
        poly(*((x + 8 * math.sin(t), y + 8 * math.cos(t)) for t in (i * math.tau / 6 for i in range(6)))) for x, y in ((-12, -20), (2, -12), (-16, -46))
    )
    return G(
        None,
        shadow(a, stalk),
        R(T, stalk, "wood2"),
        P(cells, T["gold2"], opacity=0.7),
        P(drop, g),
        P(cut([(-70, -176, 1), (-74, -160), (-64, -146, 1), (-66, -162)]), "#FFFFFF", opacity=0.7),
    )


# ---- gates ----------------------------------------------------------------------------------------------------------
def posts_(w0=80, w1=74, h=206, q=9):
    return limb([(-w0, -8, q + 2), (-w1, -h, q)]) + limb([(w0, -8, q + 2), (w1, -h, q)])


BEAM = cut([(-104, -176, 1), (-99, -189, 1), (99, -189, 1), (105, -175, 1), (96, -171, 1), (-95, -171, 1)])


def reed_gate(a, T):
    """Reeds over the landing, like a boat turned over."""
    roof_ = cut(
        [
            (-148, -170, 1),
            (-128, -214),
            (-76, -256),
            (0, -274),
            (76, -258),
            (130, -214),
            (150, -172, 1),
            (126, -184),
            (104, -170, 1),
            (80, -186),
            (50, -176, 1),
            (20, -188),
            (-14, -178, 1),
            (-46, -188),
            (-78, -176, 1),
            (-108, -186),
        ]
    )
    reeds = "".join(limb([(x * 0.4, -262 + abs(x) * 0.12, 1), (x * 0.8, -224, 2), (x, -184, 0.8)]) for x in range(-130, 140, 26))
    oar = limb([(104, 2, 3), (124, -150, 3)]) + cut([(114, -140, 1), (116, -196), (130, -214), (140, -194), (134, -140, 1)])
    return G(
        "gate",
        shadow(a, roof_, 0.4, -9, 6, 7),
        doorway(
            a, T, R(T, posts_()), R(T, BEAM), R(T, oar, "wood2"), R(T, roof_, mix(T["moss2"], T["wood"], 0.35), -2.4, 2), P(reeds, T["wood3"], opacity=0.6)
        ),
    )


def rock_gate(a, T):
    """Two stones that lean on a third, and a pine that found a crack."""
    l = cut([(-140, 4, 1), (-132, -90), (-118, -170), (-104, -212, 1), (-66, -208, 1), (-66, -110), (-70, 4, 1)])
    r = cut([(142, 4, 1), (136, -70), (124, -150), (112, -214, 1), (66, -206, 1), (68, -100), (70, 4, 1)])
    top = cut(
        [(-148, -214, 1), (-134, -244, 1), (-60, -254), (20, -248, 1), (120, -256, 1), (146, -224, 1), (130, -200, 1), (40, -196), (-60, -200), (-136, -196, 1)]
    )
    cr = (
        limb([(-116, -150, 1), (-98, -120, 2.4), (-104, -80, 1)])
        + limb([(112, -180, 1), (96, -140, 2.4), (104, -96, 1)])
        + limb([(30, -246, 1), (22, -226, 2.2), (34, -202, 0.8)])
    )
    pine = limb([(-78, -250, 5), (-62, -270, 3.6), (-84, -284, 2)])
    pads = cut([(-124, -276, 1), (-104, -290), (-70, -288), (-52, -274, 1), (-84, -270)]) + cut(
        [(-70, -262, 1), (-52, -274), (-26, -272), (-14, -260, 1), (-44, -256)]
    )
    return G(
        "gate",
        shadow(a, l + r + top, 0.4, -9, 6, 7),
        doorway(
            a,
            T,
            RS(T, l, "stone") + RS(T, r, "stone"),
            P(cr, T["stone2"]),
            R(T, pine),
            RS(T, top),
            P(pads, T["moss2"]),
            P(limb([(-96, -190, 2), (-40, -182, 4.6), (0, -180, 5.4), (40, -182, 4.6), (96, -190, 2)]), T["rope"]),
            P(
                "".join(
                    cut([(x - 5, -184, 1), (x + 6, -184, 1), (x + 9, -164, 1), (x + 1, -160, 1), (x + 4, -150, 1), (x - 8, -166, 1)]) for x in (-60, 0, 60)
                ),
                T["paper"],
            ),
        ),
    )


def moon_gate(a, T):
    """The moon comes up behind it, each evening and at any time."""
    g = a.rad("moon", [(0, "#FFFBEF"), (0.8, "#FFEFC6"), (1, "#F1DCAE")], 20, -150, 140)
    ears_ = lambda x, f: "".join(
        limb([(x, 2, 2), (x + f * q * 0.6, -90, 1.6), (x + f * q, -150 - q, 1)]) + leaf(x + f * q, -150 - q, 26, 9, -60 if f > 0 else -120, 3)
        for q in (4, 16, 28)
    )
    roof_ = cut(
        [
            (-132, -196, 1),
            (-88, -216),
            (-46, -250),
            (0, -264, 1),
            (48, -250),
            (90, -216),
            (134, -196, 1),
            (100, -190, 1),
            (60, -198),
            (0, -192, 1),
            (-60, -198),
            (-104, -190, 1),
        ]
    )
    st = "".join(limb([(x * 0.3, -254 + abs(x) * 0.1, 0.8), (x * 0.7, -226, 1.8), (x, -198, 0.6)]) for x in range(-108, 116, 24))
    return G(
        "gate",
        P(disc(0, -142, 142), g),
        P(moon_d(-44, -160, 90), "#E9D3A2", opacity=0.6),
        doorway(
            a,
            T,
            P(ears_(-104, -1) + ears_(104, 1), mix(T["moss"], T["wood"], 0.2)),
            R(T, posts_()),
            R(T, BEAM),
            R(T, roof_, mix(T["rope"], T["wood"], 0.45), -2.4, 2),
            P(st, T["wood3"], opacity=0.5),
        ),
    )


def round_gate(a, T):
    """A hole in a wall, as round as a well that lies down."""
    o, h = (0, -104), 118
    ring_ = f"{disc(0, -112, 134)}M-70 -10H70V-170Q0 -214 -70 -170Z"
    st = "".join(
        limb([(o[0] + math.cos(u) * 92, -112 + math.sin(u) * 92, 1.6), (math.cos(u) * 131, -112 + math.sin(u) * 131, 2)])
        for u in (math.pi + i * math.pi / 9 for i in range(-2, 12))
    )
    top = ring(0, -112, 104, 101, T["stone2"])
    roots_ = limb([(-70, -268, 6), (-50, -226, 4), (-64, -190, 3), (-56, -166, 0.8)]) + limb([(40, -270, 5), (52, -230, 4), (40, -204, 2), (48, -184, 0.6)])
    return G(
        "gate",
        shadow(a, disc(0, -112, 134), 0.4, -9, 6, 7),
        doorway(
            a,
            T,
            f'<path fill="{mix(T["stone"], T["rim"], .4)}" fill-rule="evenodd" d="{ring_}"/><path fill="{T["stone"]}" fill-rule="evenodd" d="{ring_}" transform="translate(-2.2 1.8)"/>',
            P(st, T["stone2"]),
            P(roots_, T["wood3"]),
            R(T, limb([(-66, -176, 4), (0, -190, 5), (66, -176, 4)]), "wood2"),
        ),
    )


def tent_gate(a, T):
    """The captain's own tent: one goes in without knocking."""
    l = cut([(-8, -276, 1), (-40, -200), (-92, -110), (-150, 2, 1), (-84, 2, 1), (-66, -60), (-60, -130), (-30, -176, 1), (0, -190, 1)])
    r = cut([(8, -276, 1), (40, -200), (94, -110), (152, 2, 1), (86, 2, 1), (68, -60), (60, -130), (30, -176, 1), (0, -190, 1)])
    st = cut([(-10, -266, 1), (-52, -176), (-122, -30), (-132, -14, 1), (-112, -14, 1), (-92, -70), (-52, -150), (-14, -220, 1)]) + cut(
        [(20, -250, 1), (52, -176), (100, -80), (130, -14, 1), (110, -14, 1), (84, -80), (44, -154), (10, -214, 1)]
    )
    pole = limb([(0, -180, 4), (0, -286, 3)])
    flag = cut([(2, -286, 1), (40, -282), (70, -286, 1), (52, -272, 1), (68, -258, 1), (36, -262), (2, -258, 1)])
    ropes = limb([(-120, -60, 1.2), (-154, 2, 1.2)]) + limb([(122, -60, 1.2), (152, 2, 1.2)])
    return G(
        "gate",
        shadow(a, l + r, 0.4, -9, 6, 7),
        doorway(
            a,
            T,
            R(T, pole),
            P(flag, T["jade"]),
            P(ropes, T["rope"]),
            R(T, l, "#7A4452", -2.4, 1.6),
            R(T, r, "#8A5058", -2.4, 1.6),
            P(st, "#C08A6A", opacity=0.75),
            R(
                T,
                cut([(-70, -128, 1), (-58, -128, 1), (-52, -150, 1), (-46, -176, 1), (-66, -150, 1)])
                + cut([(70, -128, 1), (58, -128, 1), (52, -150, 1), (46, -176, 1), (66, -150, 1)]),
                T["rope"],
            ),
        ),
    )


def show_gate(a, T):
    """A stage in front of the way on: drawn curtains, and two faces that can't agree."""
    cl = lambda f: cut(
        [(f * 134, -200, 1), (f * 60, -200, 1), (f * 62, -140), (f * 82, -90, 1), (f * 94, -40), (f * 92, 2, 1), (f * 138, 2, 1), (f * 128, -90)]
    )
    folds = "".join(limb([(f * x, -196, 2), (f * (x - 2), -110, 3), (f * (x + 8), 0, 2)]) for f in (-1, 1) for x in (92, 110, 124))
    ped = cut([(-150, -198, 1), (-142, -224, 1), (-70, -230), (-40, -262), (0, -274), (40, -262), (70, -230), (142, -224, 1), (150, -198, 1)])
    val = "".join(cut([(x, -200, 1), (x + 34, -200, 1), (x + 30, -182), (x + 17, -172), (x + 4, -182)]) for x in range(-136, 130, 34))
    m = (
        lambda x, y, up: P(cut([(x - 19, y - 18, 1), (x, y - 23), (x + 19, y - 18, 1), (x + 18, y + 4), (x, y + 24, 1), (x - 18, y + 4)]), T["paper"])
        + P(
            limb([(x - 13, y - 5, 0.8), (x - 7, y - 8 + up * 3, 2.6), (x - 2, y - 4, 0.8)])
            + limb([(x + 13, y - 5, 0.8), (x + 7, y - 8 + up * 3, 2.6), (x + 2, y - 4, 0.8)])
            + (disc(x, y + 9, 3) if up else limb([(x - 7, y + 9, 0.8), (x, y + 8, 2), (x + 7, y + 10, 0.8)])),
            T["wood3"],
        )
        + P(disc(x - 13, y + 2, 3.4) + disc(x + 13, y + 2, 3.4), mix(T["paper"], T["cloth"], 0.5))
    )
    return G(
        "gate",
        shadow(a, ped + cl(1) + cl(-1), 0.4, -9, 6, 7),
        doorway(
            a,
            T,
            R(T, cl(-1) + cl(1), T["cloth2"]),
            P(folds, mix(T["cloth2"], T["wood3"], 0.5)),
            P(box(-98, -96, -80, -88) + box(80, -96, 98, -88), T["rope"]),
            P(val, T["cloth"]),
            R(T, ped, "wood2", -2.4, 2),
            m(-18, -238, 1),
            m(24, -234, 0),
        ),
    )


def wax_gate(a, T):
    """The largest cell of all, and nobody has sealed it."""
    hx = lambda x, y, r, q=0: poly(*((x + r * math.sin(t), y + r * math.cos(t)) for t in (i * math.tau / 6 + q for i in range(6))))
    out = "".join(
        hx(x, y, 36)
        for x, y in ((-108, -30), (-108, -94), (-108, -158), (-56, -196), (0, -228), (56, -196), (108, -158), (108, -94), (108, -30), (-112, -214), (112, -214))
    )
    ins = "".join(hx(x, y, 22) for x, y in ((-108, -30), (-108, -158), (-56, -196), (56, -196), (108, -94), (112, -214)))
    lt_ = "".join(hx(x, y, 22) for x, y in ((-108, -94), (0, -228), (108, -158), (108, -30), (-112, -214)))
    drip = "".join(cut([(x - 7, -176, 1), (x - 5, -150), (x, -146 + d), (x + 5, -150), (x + 7, -176, 1)]) for x, d in ((-46, 16), (-20, 4), (34, 22)))
    return G("gate", shadow(a, out, 0.4, -9, 6, 7), doorway(a, T, R(T, out, "wood2", -2.4, 1.8), P(ins, T["wood3"]), P(lt_, T["gold2"]), P(drip, T["gold"])))


# ---- what breaks ----------------------------------------------------------------------------------------------------
CLAY_, CLAY_D, CLAY_L = "#A8523F", "#6A2F4E", "#C9705C"


def seal(T, x=2, y=-30):
    return P(cut([(x - 9, y - 13, 1), (x + 7, y - 14, 1), (x + 9, y + 13, 1), (x - 7, y + 15, 1)]), T["paper"]) + P(crest_d(x, y, 5.4), CLAY_)


def pot(T, a, body, *more):
    return G("jar", shadow(a, body, 0.4, -6, 3), lit(body, CLAY_, T["rim"], -2.4, 0.8), *more, seal(T))


def gourd(a, T):
    b = cut([(-18, 0, 1), (-30, -18), (-26, -36), (-12, -44), (-15, -54), (-8, -64, 1), (8, -64, 1), (15, -54), (12, -44), (26, -36), (30, -18), (18, 0, 1)])
    return pot(T, a, b, P(box(-9, -72, 9, -63), "#D9A27C"), P("M-14 -46Q0 -40 14 -46V-41Q0 -35 -14 -41Z", T["rope"]))


def crock(a, T):
    b = cut([(-20, 0, 1), (-28, -18), (-27, -42), (-20, -50, 1), (20, -50, 1), (27, -42), (28, -18), (20, 0, 1)])
    return pot(
        T,
        a,
        b,
        lit(cut([(-26, -50, 1), (26, -50, 1), (18, -58), (0, -60), (-18, -58)]), CLAY_D, CLAY_L, -2, 1),
        RS(T, cut([(-12, -59, 1), (-8, -70), (6, -72, 1), (14, -60, 1)]), "stone"),
    )


def melon(a, T):
    b = cut([(-12, 0, 1), (-32, -14), (-33, -38), (-14, -54), (0, -50, 1), (14, -54), (33, -38), (32, -14), (12, 0, 1)])
    return pot(
        T,
        a,
        b,
        P(limb([(-8, -50, 0.8), (-22, -26, 2), (-10, -1, 0.8)]) + limb([(10, -50, 0.8), (23, -26, 2), (11, -1, 0.8)]), CLAY_D),
        P(limb([(0, -50, 4), (2, -62, 3), (10, -68, 2)]), T["moss2"]),
    )


def pail(a, T):
    b = cut([(-18, 0, 1), (-28, -48, 1), (28, -48, 1), (18, 0, 1)])
    return pot(
        T,
        a,
        b,
        P("M-27 -40L27 -40L26 -34L-26 -34ZM-21 -10L21 -10L20 -5L-20 -5Z", CLAY_D),
        P(cut([(-28, -48, 1), (0, -43), (28, -48, 1), (0, -53)]), CLAY_D),
        P(limb([(-26, -48, 2), (-18, -68, 2.4), (0, -75, 2.6), (18, -68, 2.4), (26, -48, 2)]), T["rope"]),
    )


def jug(a, T):
    b = cut([(-16, 0, 1), (-30, -22), (-24, -42), (-10, -50, 1), (-10, -62, 1), (10, -62, 1), (10, -50, 1), (24, -42), (30, -22), (16, 0, 1)])
    ears_ = f'<g fill="none" stroke="{CLAY_D}" stroke-width="5"><path d="M-11 -58C-30 -60 -32 -44 -22 -38"/><path d="M11 -58C30 -60 32 -44 22 -38"/></g>'
    return pot(T, a, b, ears_, P(box(-13, -69, 13, -61), CLAY_D), P(box(-6, -75, 6, -68), "#D9A27C"))


def drum_(a, T):
    b = cut([(-20, 0, 1), (-31, -28), (-20, -56, 1), (20, -56, 1), (31, -28), (20, 0, 1)])
    laces = "".join(
        poly((x, -52), (x + 2, -52), (x + 9, -6), (x + 7, -6)) + poly((x + 9, -52), (x + 11, -52), (x + 2, -6), (x, -6)) for x in (-24, -13, 10, 19)
    )
    return pot(
        T,
        a,
        b,
        P(laces, T["rope"]),
        P(cut([(-21, -55, 1), (0, -50), (21, -55, 1), (0, -62)]), "#F6DDB4"),
        P("M-21 -55Q0 -48 21 -55V-51Q0 -44 -21 -51ZM-22 -6Q0 -1 22 -6V-1Q0 4 -21 -1Z", CLAY_D),
    )


def honey_pot(a, T):
    b = cut([(-17, 0, 1), (-30, -16), (-30, -36), (-16, -52, 1), (16, -52, 1), (30, -36), (30, -16), (17, 0, 1)])
    return pot(
        T,
        a,
        b,
        P(cut([(-18, -52, 1), (-10, -62), (10, -62), (18, -52, 1), (22, -40), (16, -30, 1), (10, -42), (0, -44), (-8, -34, 1), (-16, -44)]), T["gold2"]),
        P(limb([(4, -60, 2), (14, -74, 2.4)]), T["wood2"]),
    )


# ---- where he comes back to ------------------------------------------------------------------------------------------
def shrine(stand, house, hole=(0, -108)):
    """Asleep or awake with a jade flame in the house: the stand and the house are the place's own."""

    def draw(a, T, awake):
        x, y = hole
        mouth = cut([(x - 13, y + 13, 1), (x - 13, y - 6), (x, y - 20), (x + 13, y - 6), (x + 13, y + 13, 1)])
        flame = cut([(x, y + 12, 1), (x - 8, y + 8), (x - 8, y - 1), (x - 1, y - 8), (x + 1, y - 18, 1), (x + 8, y - 5), (x + 9, y + 5)])
        pen = (
            cut([(30, -90, 1), (44, -92, 1), (44, -70), (36, -48), (42, -24, 1), (33, -30, 1), (25, -22, 1), (25, -48), (31, -70)])
            if awake
            else cut([(30, -90, 1), (40, -91, 1), (40, -76), (36, -68, 1), (31, -76)])
        )
        glow = (
            f'<circle cx="{x}" cy="{y}" r="120" fill="{a.rad("jadeglow", [(0, T["jade3"], .75), (.3, T["jade3"], .28), (1, T["jade3"], 0)], x, y, 120)}"/>'
            if awake
            else ""
        )
        s, h = stand(T), house(T)
        return G(
            "checkpoint",
            glow,
            s,
            P("M20 -92H44V-89H20Z", T["rope"]),
            P(pen, T["jade"] if awake else "#6C7A86"),
            h,
            P(mouth, "#DDFBE9" if awake else T["wood3"]),
            P(flame, T["jade"]) if awake else P(box(x - 3, y + 4, x + 3, y + 13), T["rope2"]),
        )

    return draw


pole_ = lambda T: R(T, limb([(0, 2, 8), (2, -40, 6.4), (0, -88, 7)])) + RS(T, cut([(-30, 3, 1), (-26, -10, 1), (-4, -13), (24, -10, 1), (30, 3, 1)]))
pile = lambda T: "".join(
    RS(T, cut([(-w, y, 1), (-w * 0.9, y - h), (w * 0.86, y - h - 1), (w, y, 1)]), c)
    for w, y, h, c in ((34, 3, 26, "stone2"), (27, -22, 22, "stone"), (31, -43, 20, "stone2"), (24, -62, 24, "stone"))
)
spears = lambda T: R(
    T, limb([(-26, 2, 4), (0, -66, 4), (14, -92, 3)]) + limb([(26, 2, 4), (0, -66, 4), (-14, -92, 3)]) + limb([(0, 2, 4), (0, -90, 4)]), "wood2"
)
SHRINES = dict(
    shore=shrine(
        lambda T: R(T, limb([(-18, 2, 5), (-14, -88, 4)]) + limb([(18, 2, 5), (14, -88, 4)]), "wood2"),
        lambda T: R(T, cut([(-52, -100, 1), (-36, -84), (0, -78), (36, -84), (54, -102, 1), (26, -98), (-26, -97)]), "wood2")
        + R(T, cut([(-28, -96, 1), (-30, -122), (0, -148), (30, -122), (28, -96, 1)]), mix(T["moss2"], T["wood"], 0.4)),
    ),
    crag=shrine(
        pile,
        lambda T: RS(T, cut([(-26, -86, 1), (-24, -134, 1), (24, -134, 1), (27, -86, 1)]), "stone")
        + RS(T, cut([(-46, -132, 1), (-16, -150), (0, -172, 1), (16, -150), (47, -133, 1), (0, -126)])),
    ),
    fields=shrine(
        pole_,
        lambda T: R(T, cut([(-24, -88, 1), (-24, -132, 1), (24, -132, 1), (24, -88, 1)]), "wood2")
        + R(
            T,
            cut([(-54, -122, 1), (-24, -144), (0, -172, 1), (24, -144), (55, -123, 1), (28, -120), (12, -126, 1), (0, -120), (-14, -126, 1), (-30, -120)]),
            mix(T["rope"], T["wood"], 0.4),
        ),
    ),
    shaft=shrine(
        lambda T: RS(T, box(-34, -30, 34, 3), "stone2") + RS(T, box(-28, -60, 28, -30), "stone") + RS(T, box(-34, -88, 34, -60), "stone2"),
        lambda T: RS(T, cut([(-34, -88, 1), (-34, -122), (0, -156), (34, -122), (34, -88, 1)]), "stone")
        + P(limb([(-30, -126, 5), (0, -150, 5), (30, -126, 5)]), T["moss2"]),
    ),
    tents=shrine(
        spears,
        lambda T: R(T, cut([(-30, -86, 1), (-34, -118), (0, -146), (34, -118), (30, -86, 1)]), "wood2")
        + R(T, cut([(-44, -112, 1), (-22, -140), (0, -150), (22, -140), (45, -112, 1), (20, -124), (0, -127), (-20, -124)]), "wood3")
        + P(limb([(-20, -138, 4), (-40, -156, 3), (-38, -174, 0.8)]) + limb([(20, -138, 4), (40, -156, 3), (38, -174, 0.8)]), T["gold2"]),
    ),
    playhouse=shrine(
        pole_,
        lambda T: R(T, cut([(-34, -86, 1), (-30, -134, 1), (30, -134, 1), (34, -86, 1)]), T["cloth2"])
        + P("".join(cut([(x, -134, 1), (x + 15, -134, 1), (x + 7.5, -122, 1)]) for x in (-30, -15, 0, 15)), T["rope"])
        + R(T, cut([(-42, -132, 1), (-32, -152), (0, -166), (32, -152), (43, -133, 1)]), "wood2"),
    ),
    wax=shrine(
        pole_,
        lambda T: R(T, poly(*((42 * math.sin(t), -110 + 42 * math.cos(t)) for t in (i * math.tau / 6 for i in range(6)))), "wood2")
        + P(cut([(-30, -140, 1), (0, -156, 1), (30, -140, 1), (24, -126), (16, -138, 1), (2, -130), (-12, -140, 1), (-22, -128)]), T["gold2"]),
    ),
)


# ---- gatehouses -------------------------------------------------------------------------------------------------------
def gatehouse(wall, win, roof_):
    """As high and as broad as the first chapter's, over the same doorway: nobody gets by but through."""

    def draw(a, T):
        low, top = -212, -668
        body = cut([(-104, low, 1), (-98, top, 1), (98, top, 1), (104, low, 1)])
        g = a.lin("inside", [(0, "#D9805E"), (1, "#F2B06C")], -600, -300)
        sill = cut([(-122, low + 4, 1), (-116, low - 18, 1), (116, low - 20, 1), (122, low + 2, 1)])
        return G(
            None,
            shadow(a, body, 0.34, -13, 9, 7),
            R(T, limb([(-94, 8, 13), (-92, low - 30, 11)]) + limb([(94, 8, 13), (92, low - 30, 11)])),
            wall(a, T, body, low, top),
            P(win, g),
            R(T, sill, "wood3", -2, 2),
            roof_(a, T, top),
        )

    return draw


def courses_(T, body, low, top, seed=5):
    r = random.Random(seed)
    d = ""
    y = low
    while y > top + 20:
        h = r.choice((34, 42, 52))
        d += limb([(-100, y - h, 1.4), (0, y - h + 3, 1.8), (100, y - h, 1.4)])
        x = -98 + r.uniform(20, 50)
        while x < 84:
            d += limb([(x, y - 2, 1.4), (x + 2, y - h + 3, 1.4)])
            x += r.choice((44, 58, 74))
        y -= h
    return RS(T, body, "stone") + P(d, T["stone2"])


arch_w = lambda x, y, w, h: cut([(x - w, y, 1), (x - w, y - h * 0.6), (x, y - h), (x + w, y - h * 0.6), (x + w, y, 1)])


def stone_roof(a, T, top):
    low_, up_ = cut(swept(168, top + 28, 64, 0.62, eave=14)), cut(swept(104, top - 46, 56, 0.4, eave=12))
    return (
        RS(T, box(-82, top - 54, 82, top - 30), "stone")
        + R(T, low_, "wood3", -3, 2.4)
        + P(tiles_d(168, top + 28, 64, 0.62, 0, 28), T["wood2"])
        + R(T, up_, "wood3", -2.6, 2.2)
        + P(tiles_d(104, top - 46, 56, 0.4, 0, 26), T["wood2"])
    )


thatch = lambda c: lambda a, T, top: R(
    T,
    cut(
        [
            (-176, top + 34, 1),
            (-140, top - 24),
            (-70, top - 90),
            (0, top - 112),
            (70, top - 90),
            (142, top - 24),
            (178, top + 34, 1),
            (140, top + 20),
            (110, top + 36, 1),
            (70, top + 18),
            (20, top + 34, 1),
            (-30, top + 18),
            (-76, top + 36, 1),
            (-120, top + 18),
        ]
    ),
    mix(T[c], T["wood"], 0.5),
    -3,
    2.6,
) + P("".join(limb([(x * 0.3, top - 96 + abs(x) * 0.1, 1), (x * 0.7, top - 40, 2.4), (x, top + 16, 1)]) for x in range(-144, 160, 32)), T["wood3"], opacity=0.5)


def weave_wall(a, T, body, low, top):
    return R(T, body, "wood2", -2.6, 0) + P(
        "".join(
            box(-96 + (i + j) % 2 * 24 + j * 48, low - 24 - i * 24, -76 + (i + j) % 2 * 24 + j * 48, low - 4 - i * 24) for i in range(18) for j in range(4)
        ),
        T["wood"],
    )


def plaster(a, T, body, low, top):
    return R(T, body, mix(T["wood2"], T["stone"], 0.2), -2.6, 0) + P(
        "".join(box(x - 4, top, x + 4, low) for x in (-52, 52)) + box(-100, -446, 100, -436), T["wood3"]
    )


def hides(a, T, body, low, top):
    return (
        R(T, body, "#6A3C48", -2.6, 0)
        + P(
            "".join(
                cut([(x, y, 1), (x + w, y - 6, 1), (x + w - 6, y - h, 1), (x + 4, y - h + 5, 1)])
                for x, y, w, h in ((-94, -240, 70, 110), (-10, -230, 84, 90), (-88, -400, 90, 120), (20, -360, 66, 130), (-60, -560, 110, 80))
            ),
            "#7E4A50",
        )
        + P("".join(limb([(x, low, 5), (x * 0.95, top, 4)]) for x in (-88, 0, 88)), T["wood3"])
        + P(cut([(-26, -640, 1), (26, -640, 1), (22, -560), (28, -470, 1), (0, -486, 1), (-27, -468, 1), (-22, -560)]), "#C08A6A")
        + P(disc(0, -580, 17), T["wood3"])
    )


def tent_roof(a, T, top):
    d = cut([(-150, top + 34, 1), (-60, top - 30), (0, top - 112, 1), (60, top - 30), (152, top + 32, 1), (100, top + 20), (0, top + 30), (-100, top + 22)])
    return R(T, d, "#8A5058", -3, 2.6) + P(
        cut([(-4, top - 100, 1), (-40, top - 20), (-90, top + 22, 1), (-50, top + 25, 1), (-14, top - 20)])
        + cut([(4, top - 100, 1), (30, top - 20), (50, top + 26, 1), (88, top + 22, 1), (44, top - 20)]),
        "#C08A6A",
        opacity=0.75,
    )


def curtains(a, T, body, low, top):
    m = lambda x, y: P(
        cut([(x - 30, y - 30, 1), (x, y - 38), (x + 30, y - 30, 1), (x + 28, y + 8), (x, y + 40, 1), (x - 28, y + 8)]), mix(T["paper"], T["wood2"], 0.3)
    ) + P(
        limb([(x - 20, y - 8, 1), (x - 11, y - 11, 3.4), (x - 4, y - 5, 0.8)])
        + limb([(x + 20, y - 8, 1), (x + 11, y - 11, 3.4), (x + 4, y - 5, 0.8)])
        + disc(x, y + 17, 4)
        + limb([(x - 18, y - 22, 1), (x - 9, y - 26, 2), (x - 3, y - 20, 0.8)]),
        T["wood3"],
    )
    return (
        R(T, body, "wood2", -2.6, 0)
        + P("".join(box(-92, y, 92, y + 112) for y in (-640, -500, -350)), T["wood3"])
        + "".join(
            P(cut([(f * 92, y, 1), (f * 20, y, 1), (f * 34, y + 60), (f * 74, y + 112, 1), (f * 92, y + 112, 1)]), T["cloth2"])
            for y in (-640, -350)
            for f in (-1, 1)
        )
        + m(0, -440)
    )


def comb_wall(a, T, body, low, top):
    hx = lambda x, y, r: poly(*((x + r * math.sin(t), y + r * math.cos(t)) for t in (i * math.tau / 6 for i in range(6))))
    return R(T, body, "wood2", -2.6, 0) + P(
        "".join(hx(-84 + i * 42 + (j % 2) * 21, low - 32 - j * 37, 17) for j in range(12) for i in range(5 - j % 2)), T["wood"]
    )


PLACES = dict(
    shore=(
        SHORE,
        rod_lamp,
        reed_gate,
        gourd,
        gatehouse(weave_wall, arch_w(-40, -330, 18, 60) + arch_w(40, -520, 18, 60), thatch("moss2")),
        (B.fish, B.jars, B.mask, B.burrow, B.shell),
    ),
    crag=(
        CRAG,
        stone_lamp,
        rock_gate,
        crock,
        gatehouse(lambda a, T, b, l, t: courses_(T, b, l, t), arch_w(0, -340, 22, 70) + arch_w(-44, -540, 15, 50) + arch_w(44, -540, 15, 50), stone_roof),
        (B.shell, B.steps, B.guardian, B.bell, B.lantern),
    ),
    fields=(FIELDS, moon_lamp, moon_gate, melon, gatehouse(plaster, disc(0, -560, 44), thatch("rope")), (B.hare, B.lantern, B.jars, B.mask, B.burrow)),
    shaft=(
        SHAFT,
        candles,
        round_gate,
        pail,
        gatehouse(lambda a, T, b, l, t: courses_(T, b, l, t, 9), arch_w(0, -520, 26, 84), stone_roof),
        (B.pipes, B.drain, B.lantern, B.jars, B.steps),
    ),
    tents=(
        TENTS,
        fire_basket,
        tent_gate,
        jug,
        gatehouse(hides, arch_w(-56, -300, 12, 40) + arch_w(60, -300, 12, 40), tent_roof),
        (B.arms, B.burrow, B.bones, B.lantern, B.bell),
    ),
    playhouse=(
        PLAY,
        stage_lamp,
        show_gate,
        drum_,
        gatehouse(curtains, "".join(box(x, -606, x + 26, -540) for x in (-13,)), thatch("cloth2")),
        (B.puppets, B.cogs, B.lantern, B.spools),
    ),
    wax=(
        WAX,
        honey_lamp,
        wax_gate,
        honey_pot,
        gatehouse(comb_wall, poly(*((40 * math.sin(t), -440 + 40 * math.cos(t)) for t in (i * math.tau / 6 for i in range(6)))), thatch("moss")),
        (B.cells, B.burrow, B.cells, B.spools, B.jars),
    ),
)


def masonry(a, T, w=960, h=512):
    """The wall of a well, from its side: courses of stone. Quiet, tiles both ways."""
    r = random.Random(7)
    st, jt = ["", "", ""], ""
    rows = [64, 52, 72, 60, 48, 76, 68, 72]
    y = 0
    for b in rows:
        x = 0
        for q in spread(w, [90, 130, 170], y + 3):
            st[r.choice((0, 1, 1, 2))] += box(x + 2, y + 2, x + q - 2, y + b - 2)
            x += q
        y += b
    return G(
        "ground-body",
        f'<rect width="{w}" height="{h}" fill="{mix(T["body"], T["deep"], .4)}"/>',
        *(P(d, mix(T["body"], T["stone2"], q)) for d, q in zip(st, (0.1, 0.24, 0.4))),
        clip_path=a.clip("tile", f"M0 0H{w}V{h}H0Z"),
    )


def tuft_(a, T, s, seed, k):
    return G("grass", P(tuft(4, 1, s * 1.1, seed + 1, max(3, k - 2)), T["moss2"]), P(tuft(-3, 1, s, seed, k), T["moss"]))


def place(name):
    k = Kit(name)
    T, lamp_, door, jar_, tower_, finds = PLACES[name]
    if name == "playhouse":
        ground_kit(k, T, wing, ceiling_under, 11, boards, butt)
        k.put("ground-body", 960, 512, 0, 0, lambda a: timber(a, T), tiles=True)
        for q, f, how in (
            ("left", lambda a: deck_end(a, T, -1), "joins"),
            ("mid", lambda a: deck(a, T, 0), "tiles"),
            ("mid-2", lambda a: deck(a, T, 1), "tiles"),
            ("right", lambda a: deck_end(a, T, 1), "joins"),
        ):
            k.put("platform-" + q, 64, 58, 0, 4, f, **{how: True})
    else:
        ground_kit(k, T, wing, lambda a, _: ground_under(a, T), dict(shore=21, crag=33, fields=45, shaft=57, tents=69, wax=81)[name])
    if name == "shaft":
        k.put("ground-body", 960, 512, 0, 0, lambda a: masonry(a, T), tiles=True)
    skins(k, T, lamp_, door, SHRINES[name], room=20)
    k.put("jar", 84, 90, 44, 78, jar_, T)
    k.put("tower", 400, 810, 200, 792, tower_, T)
    if name in ("shore", "tents"):
        k.put("log-tower", 400, 810, 200, 792, tower_, T)  # their maps were drawn for a mill's
    for i, (s, q) in enumerate(((14, 4), (22, 6), (32, 7)), 1):
        k.put(f"grass-{i}", 60, 44, 34, 40, lambda a, s=s, q=q, i=i: tuft_(a, T, s, i * 7, q))
    B.bury(k, T, *finds)
    k.save()


if __name__ == "__main__":
    for name in sys.argv[1:] or PLACES:
        place(name)
