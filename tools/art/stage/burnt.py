"""What is left of the first evening, in the ember gorge: stage flats from before and from behind, scorched at their edges. Pieces for art/ember-road."""
from ember import *

CHAR, PAPER, LATH, NIGHT = "#23142B", "#A87C80", "#C39A8C", "#6A5288"


def scorch(x, y, s, up=-1):
    """A bite that the fire has taken, with a rim that still glows."""
    d = lambda k: cut(
        [
            (x - 46 * s * k, y, 1),
            (x - 30 * s * k, y + 16 * s * k * up),
            (x - 12 * s * k, y + 30 * s * k * up, 1),
            (x + 6 * s * k, y + 18 * s * k * up),
            (x + 22 * s * k, y + 34 * s * k * up, 1),
            (x + 46 * s * k, y, 1),
        ]
    )
    return P(d(1.24), C.fire2) + P(d(1.1), CHAR)


def stand(a, board, w, h, face, *paint, back=False):
    """A board on its foot. From behind one sees laths, a prop, and nails."""
    laths = "".join(box(x - 4, -h * 0.93, x + 4, -8) for x in (-w * 0.34, 0, w * 0.34)) + "".join(
        box(-w * 0.42, -h * q, w * 0.42, -h * q + 7) for q in (0.24, 0.52, 0.8)
    )
    prop = limb([(w * 0.1, -h * 0.7, 5), (w * 0.52, 4, 6)]) + limb([(-w * 0.1, -h * 0.56, 4), (-w * 0.5, 4, 5)])
    nails = "".join(disc(x, -h * q + 3.5, 2.6) for x in (-w * 0.34, 0, w * 0.34) for q in (0.24, 0.52, 0.8))
    inner = f'<g clip-path="{a.clip("board", board)}">\n' + "".join((P(laths, LATH), P(nails, C.deep)) if back else paint) + "\n</g>"
    return G(
        None,
        soft(a, board),
        "" if back else P(prop, C.deep),
        lit_(board, face),
        inner,
        *(paint if back else ()),
        P(prop, C.body) if back else "",
        lit_(box(-w * 0.54, -12, w * 0.54, 1), C.deep),
    )


HOUSE = cut(
    [
        (-146, -4, 1),
        (-146, -168, 1),
        (-206, -170, 1),
        (-150, -208),
        (-112, -276),
        (-92, -330, 1),
        (0, -326),
        (98, -330, 1),
        (122, -270),
        (164, -204),
        (214, -172, 1),
        (146, -168, 1),
        (146, -4, 1),
    ]
)


def house(a):
    roof_ = cut([(-220, -166, 1), (-150, -208), (-112, -276), (-92, -340, 1), (98, -340, 1), (122, -270), (164, -204), (224, -168, 1)])
    return stand(
        a,
        HOUSE,
        300,
        320,
        NIGHT,
        P(roof_, "#4B3A66"),
        P(box(-100, -128, -58, -78) + box(-34, -128, 8, -78), "#D9A878"),
        P(box(-81, -128, -77, -78) + box(-15, -128, -11, -78) + box(-100, -105, 8, -101), C.deep),
        P(box(52, -136, 98, -8), "#83608A"),
        scorch(-150, -4, 1.5),
        scorch(120, -330, 1.3, 1),
        scorch(176, -166, 0.9, 1),
    )


def house_boy(a):
    """What somebody has painted there: a small boy with a scarf, in the window."""
    boy = P(disc(-79, -100, 11) + cut([(-92, -78, 1), (-90, -92), (-68, -92), (-66, -78, 1)]), C.deep) + P(
        cut([(-90, -92, 1), (-68, -94, 1), (-68, -87, 1), (-90, -86, 1)]) + cut([(-88, -90, 1), (-104, -96), (-116, -90, 1), (-104, -86), (-88, -85, 1)]),
        "#FFE7D2",
    )
    return house(a) + boy


def house_back(a):
    return stand(a, HOUSE, 300, 320, PAPER, scorch(130, -4, 1.2), scorch(-90, -330, 1.2, 1), back=True)


def gate_back(a):
    """The village gate as nobody is meant to see it."""
    g = cut(
        [
            (-150, -2, 1),
            (-150, -262, 1),
            (-214, -262, 1),
            (-196, -300),
            (-120, -318),
            (0, -322),
            (120, -318),
            (196, -300),
            (214, -262, 1),
            (150, -262, 1),
            (150, -2, 1),
            (112, -2, 1),
            (112, -222, 1),
            (-112, -222, 1),
            (-112, -2, 1),
        ]
    )
    laths = "".join(box(x - 4, -262, x + 4, -2) for x in (-131, 131)) + box(-190, -284, 190, -276) + box(-140, -246, 140, -239)
    nails = "".join(disc(x, y, 2.8) for x in (-131, 0, 131) for y in (-280, -243))
    return G(
        None,
        soft(a, g),
        lit_(limb([(131, -200, 5), (214, 4, 6)]) + limb([(-131, -200, 5), (-214, 4, 6)]), C.body),
        lit_(g, PAPER),
        P(laths, LATH),
        P(nails, C.deep),
        scorch(180, -264, 0.8),
    )


def stems(a):
    """Bamboo, cut out of one board; one stem has burnt off."""
    out = ""
    for x, h, w in ((-76, 520, 22), (-22, 610, 26), (40, 300, 24), (92, 470, 20)):
        out += cut([(x - w / 2, -4, 1), (x - w * 0.42, -h, 1), (x + w * 0.42, -h - 8, 1), (x + w / 2, -4, 1)])
    knots = "".join(
        box(x - w / 2 - 2, -y, x + w / 2 + 2, -y + 5)
        for x, h, w in ((-76, 520, 22), (-22, 610, 26), (40, 300, 24), (92, 470, 20))
        for y in range(70, h - 20, 84)
    )
    leaves = "".join(
        leaf(x, y, 74, 15, an, 5) for x, y, an in ((-76, -500, 30), (-76, -430, 160), (-22, -590, 24), (-22, -520, 150), (92, -450, 20), (92, -380, 165))
    )
    return G(
        None,
        soft(a, out),
        lit_(leaves, "#54406E"),
        lit_(out, NIGHT),
        P(knots, C.deep),
        scorch(40, -300, 0.5, 1),
        scorch(-96, -4, 0.6),
        lit_(box(-112, -14, 120, 1), C.body),
    )


def waves(a):
    """Three units of a river, painted on boards."""
    crest = lambda y, q: cut(
        [(-10, 1.5, 1), (-10, y, 1)] + [(x + q, y - (12 if i % 2 else -4)) for i, x in enumerate(range(0, 193, 24))] + [(202, y, 1), (202, 1.5, 1)]
    )
    return G(
        None,
        P(box(-1, -26, 193, 1.5), "#4E4A86"),
        P(box(-1, -34, 193, -28), "#8FA2C8"),
        P(
            "".join(cut([(x, -18, 1), (x + 14, -25), (x + 30, -18, 1), (x + 14, -21)]) for x in (8, 72, 136))
            + "".join(cut([(x, -7, 1), (x + 14, -13), (x + 30, -7, 1), (x + 14, -10)]) for x in (40, 104, 160)),
            "#8FA2C8",
        ),
        P("".join(disc(x, -31, 2) for x in (6, 98, 186)), C.deep),
    )


def moon(a, hole=False):
    """A paper moon as high as a house, on its nail."""
    r = 236
    m = disc(0, -r, r)
    h = cut([(-60, -90, 1), (-104, -170), (-70, -262, 1), (-10, -300), (60, -276, 1), (98, -190), (64, -96, 1), (8, -70)])
    face = P(m, "#FFE7B8") + P(disc(-70, -r - 60, 34) + disc(64, -r + 20, 46) + disc(-30, -r + 110, 26), "#F0CE9C")
    return G(
        None,
        f'<circle r="330" transform="translate(0 {-r})" fill="{a.rad("halo", [(0, "#FFE7B8", .5), (1, "#FFE7B8", 0)], 0, 0, 330)}"/>',
        soft(a, m),
        face,
        P(box(-2, -r * 2 - 60, 2, -r * 2 + 4), C.deep),
        P(disc(0, -r * 2 - 60, 7), C.iron),
        *([P(h, C.fire2), P(h, CHAR, transform="translate(0 -12) scale(.94)")] if hole else []),
    )


def sheet_(a):
    """The last page, as large as a sail, and nothing on it."""
    d = cut([(-250, -40, 1), (-256, -470, 1), (0, -456), (256, -474, 1), (248, -36, 1), (0, -30)])
    return G(
        None,
        P(box(-240, -900, -238, -460) + box(238, -900, 240, -460), C.deep),
        soft(a, d, 0.4),
        lit_(d, "#FFF6E6"),
        P(cut([(248, -36, 1), (180, -34, 1), (214, -70), (250, -92, 1)]), "#E6CFC4"),
    )


def bowl(a):
    """A dog's bowl with a name on it."""
    return G(
        None,
        soft(a, box(-30, -20, 30, 1)),
        P(cut([(-30, -22, 1), (0, -34), (30, -22, 1)]), C.fire2),
        lit_(cut([(-34, -24, 1), (34, -24, 1), (27, 1.5, 1), (-27, 1.5, 1)]), "#8E5A6A"),
        P(box(-16, -17, 16, -6), "#E8C9B0"),
        P(box(-12, -13, 8, -10), C.deep),
    )


def kennel(a):
    """A hut with a round door, as high as a dog; a bone over it."""
    wall = cut([(-92, 2, 1), (-92, -106, 1), (0, -170, 1), (92, -106, 1), (92, 2, 1)])
    hole = f"M-40 2V-54A40 40 0 0 1 40 -54V2Z"
    bone = limb([(-26, -122, 5), (26, -122, 5)]) + "".join(disc(x, y, 7) for x in (-28, 28) for y in (-127, -117))
    return G(
        None,
        soft(a, wall),
        lit_(wall, C.face),
        P("".join(box(x, -106, x + 3, 2) for x in (-62, -20, 24, 62)), C.body),
        lit_(limb([(-112, -96, 9), (0, -176, 9)]) + limb([(0, -176, 9), (112, -96, 9)]), C.deep),
        P(hole, CHAR),
        P(bone, "#E8C9B0"),
    )


if __name__ == "__main__":
    k = Kit("ember-road")
    k.man = json.load(open(k.out + "kit.json"))
    k.put("flat-house", 470, 360, 226, 346, house)
    k.put("flat-house-boy", 470, 360, 226, 346, house_boy)
    k.put("flat-house-back", 470, 360, 226, 346, house_back)
    k.put("flat-gate-back", 470, 350, 232, 336, gate_back)
    k.put("flat-bamboo", 320, 650, 156, 636, stems)
    k.put("flat-waves", 192, 36, 0, 34, waves, low=True, joins=True)
    k.put("paper-moon", 680, 700, 340, 600, moon)
    k.put("paper-moon-hole", 680, 700, 340, 600, moon, True)
    k.put("bowl", 80, 50, 40, 40, bowl, low=True)
    k.put("kennel", 250, 210, 125, 196, kennel)
    k.put("last-page", 560, 920, 280, 900, sheet_)
    k.save()
