"""What lies in the earth below the road: "buried-1" and so on in a chapter's or a place's folder. The game lays them far apart into deep ground.
Quiet: tones between the soil and its stones, no clean rim, no light but a dull ember of it. None is wider than four units or higher than two. Origin in the middle."""
from kits import *


def tones(T):
    """Main, lit edge, hollow, root, a light that has almost gone out."""
    b = T["body"]
    return mix(b, T["stone"], 0.34), mix(b, T["stone"], 0.66), mix(b, T["deep"], 0.8), mix(T["soil"], T["stone"], 0.3), mix(T["gold"], b, 0.5)


def old(T, d, q=0, dx=-1.6, dy=1.4):
    m, e, *_ = tones(T)
    return lit(d, mix(m, T["body"], q), mix(e, T["body"], q), dx, dy)


def eyes(T, x, y, s=1):
    return P(disc(x - 8 * s, y, 3.4 * s) + disc(x + 8 * s, y, 3.4 * s), tones(T)[4]) + P(disc(x - 7 * s, y, 1.5 * s) + disc(x + 9 * s, y, 1.5 * s), T["deep"])


def ember_(a, T, x, y, r, o=0.34):
    return f'<circle cx="{n(x)}" cy="{n(y)}" r="{r}" fill="{a.rad(f"old{n(x)}{n(y)}".replace("-", "m").replace(".", "_"), [(0, T["gold"], o), (1, T["gold"], 0)], x, y, r)}"/>'


def mask(a, T):
    """A mask that roots have grown round."""
    f = cut([(-44, -44, 1), (0, -56), (44, -44, 1), (47, -4), (28, 36), (0, 58, 1), (-28, 36), (-47, -4)])
    e = cut([(-32, -10, 1), (-20, -20), (-6, -8, 1), (-20, -4)]) + cut([(32, -10, 1), (20, -20), (6, -8, 1), (20, -4)])
    m = cut([(-18, 26, 1), (0, 18), (18, 26, 1), (0, 34)])
    crack = limb([(14, -52, 2.4), (8, -30, 1.6), (20, -22, 1)])
    r = (
        limb([(-66, -64, 7), (-50, -30, 5), (-58, 10, 4), (-30, 44, 3), (-36, 62, 0.8)])
        + limb([(30, -64, 6), (52, -40, 5), (38, -12, 3.4), (58, 22, 2.4), (50, 58, 0.8)])
        + limb([(-52, -26, 3), (-16, -38, 3), (14, -32, 2), (40, -14, 0.8)])
    )
    return P(r, tones(T)[3]) + old(T, f) + P(e + m + crack, tones(T)[2]) + P(limb([(-52, -26, 3), (-16, -38, 3), (14, -32, 2), (40, -14, 0.8)]), tones(T)[3])


def lantern(a, T):
    """Somebody's lantern, which has not quite gone out."""
    b = cut([(-40, -20, 1), (-30, -34), (0, -40), (30, -34), (42, -18, 1), (42, 14, 1), (30, 30), (0, 36), (-30, 30), (-40, 16, 1)])
    ribs = "".join(limb([(x, -36 + abs(x) * 0.1, 1.2), (x + 4, 0, 1.6), (x, 34 - abs(x) * 0.1, 1.2)]) for x in (-26, -10, 8, 26))
    caps = box(-50, -17, -40, 13) + box(42, -15, 52, 11)
    tear = cut([(-8, -12, 1), (4, -20), (16, -6, 1), (8, 12), (-4, 8, 1)])
    return f'<g transform="rotate(-24)">{ember_(a, T, 2, -2, 66, .42)}{old(T, b + caps)}{P(ribs, tones(T)[2], opacity=.6)}{P(tear, tones(T)[4])}</g>' + P(
        limb([(-58, 34, 5), (-70, 50, 3), (-96, 54, 0.8)]), tones(T)[3]
    )


def burrow(a, T):
    """A way down, a chamber, and who lives there."""
    d = cut(
        [
            (-128, -58, 1),
            (-100, -62, 1),
            (-92, -26),
            (-62, 2),
            (-30, -6),
            (0, -24),
            (44, -26),
            (78, -4),
            (80, 32),
            (48, 52),
            (-6, 50),
            (-40, 40),
            (-84, 30),
            (-118, -10),
        ]
    )
    straw = "".join(limb([(x, 50, 1.8), (x + dx, 38, 1.4), (x + dx * 2, 34, 0.5)]) for x, dx in ((-16, -12), (6, 10), (28, -9), (46, 12), (60, -8)))
    return P(d, tones(T)[1], opacity=0.5) + P(d, tones(T)[2], transform="translate(-1.6 1.8)") + P(straw, tones(T)[0]) + eyes(T, 34, 16)


def bell(a, T):
    """A bell that fell before anybody's time."""
    b = cut([(-34, 46, 1), (-30, 6), (-24, -30), (0, -46), (24, -30), (30, 6), (36, 46, 1), (0, 52)])
    rings = "".join(f"M{-w} {y}Q0 {y+6} {w} {y}V{y+3}Q0 {y+9} {-w} {y+3}Z" for y, w in ((-16, 25), (14, 30), (32, 32)))
    crack = limb([(10, 50, 3), (4, 30, 2), (12, 16, 1.4), (6, 2, 0.5)])
    return f'<g transform="rotate(31)">{old(T, b + disc(0, -50, 9))}{P(rings + disc(0, -50, 4) + crack, tones(T)[2], opacity=.8)}</g>'


def jars(a, T):
    """Three jars that were hidden well, and one that was not found in time."""
    j = (
        lambda x, y, s, q: f'<g transform="translate({x} {y}) rotate({q}) scale({s})">{old(T, cut([(-17, 36, 1), (-30, 6), (-26, -16), (-12, -26, 1), (12, -26, 1), (26, -16), (30, 6), (17, 36, 1)]) + box(-15, -36, 15, -26))}{P(cut([(-29, -4, 1), (0, 3), (29, -5, 1), (30, 3, 1), (0, 10), (-30, 4, 1)]), tones(T)[2], opacity=.55)}</g>'
    )
    return (
        j(-58, 8, 1, -8)
        + j(6, -8, 1.16, 5)
        + j(68, 16, 0.8, 62)
        + P("".join(stone_d(x, y, 7, 5, i) for i, (x, y) in enumerate(((98, 24), (108, 30), (104, 38), (116, 36)))), tones(T)[0])
    )


def bones(a, T):
    """Something large lay down here."""
    ribs = "".join(limb([(x, -16 - i % 2 * 3, 4), (x + 20, 6, 3.6), (x + 8, 40 - abs(i - 2) * 5, 1.6)]) for i, x in enumerate(range(-58, 66, 24)))
    back = "".join(stone_d(x, -20 + (x / 60) ** 2 * 5, 19, 14, x) for x in range(-76, 100, 19))
    skull = cut([(-84, -14, 1), (-94, -36), (-120, -40), (-150, -18), (-166, 4, 1), (-150, 12), (-120, 10), (-98, 8, 1)])
    horn = limb([(-104, -36, 6), (-112, -56, 4), (-134, -62, 1)])
    return G(None, old(T, ribs + back + horn, 0.1), old(T, skull), P(disc(-122, -16, 7) + disc(-152, 0, 3), tones(T)[2]), transform="translate(20 0)")


def pipes(a, T):
    """Clay pipes, one of which drips."""
    p = box(-140, -12, 34, 12) + box(26, -44, 50, 58) + box(50, 26, 130, 48)
    c = box(-96, -17, -82, 17) + box(-20, -17, -6, 17) + box(20, -20, 56, -6) + box(20, 18, 56, 30) + box(92, 21, 104, 53)
    drop = cut([(-52, 18, 1), (-47, 30), (-52, 36), (-57, 30)]) + cut([(-52, 44, 1), (-48.6, 52), (-52, 56), (-55.4, 52)])
    return old(T, p, 0.2) + old(T, c) + P(limb([(-62, 10, 1), (-52, 13, 3), (-42, 10, 1)]), tones(T)[2]) + P(drop, mix(T["jade3"], T["body"], 0.6))


def cogs(a, T):
    """Wheels of a machine that nobody has asked for lately."""
    m, e, d, *_ = tones(T)
    return (
        lit_cog(cog(-40, 0, 46, 13, 0.16), mix(m, T["body"], 0.2), e, -1.6, 1.4)
        + lit_cog(cog(34, 20, 30, 9, 0.2, turn=0.2), m, e, -1.6, 1.4)
        + lit_cog(cog(66, -26, 20, 7, 0.22, spokes=4), mix(m, T["body"], 0.3), e, -1.4, 1.2)
        + P(disc(-40, 0, 5) + disc(34, 20, 4), d)
    )


def fish(a, T):
    """A fish, as far as it goes, and shells."""
    spine = limb([(-70, 0, 2.4), (0, -6, 3), (64, 0, 3)])
    ribs = "".join(
        limb([(x, -4, 2), (x - 9, -26 + abs(x - 10) * 0.2, 1), (x - 14, -30 + abs(x - 10) * 0.24, 0.5)])
        + limb([(x, -2, 2), (x - 9, 18 - abs(x - 10) * 0.2, 1), (x - 14, 22 - abs(x - 10) * 0.24, 0.5)])
        for x in range(-48, 56, 15)
    )
    head = cut([(58, -18, 1), (86, -14), (108, 2, 1), (86, 14), (60, 16, 1)])
    tail = cut([(-68, 0, 1), (-104, -26, 1), (-94, 0, 1), (-106, 22, 1)])
    shell = (
        lambda x, y, s: f'<g transform="translate({x} {y}) scale({s})">{old(T, cut([(-20, 10, 1), (-24, -6), (0, -20), (24, -6), (20, 10, 1), (0, 14)]), .2)}{P("".join(limb([(x_ * .3, 11, .8), (x_, -12 + abs(x_) * .3, 1.4)]) for x_ in (-15, -5, 5, 15)), tones(T)[2])}</g>'
    )
    return old(T, spine + ribs + tail, 0.1) + old(T, head) + P(disc(88, -4, 3.6), tones(T)[2]) + shell(-84, 46, 0.9) + shell(-40, 52, 0.62)


def arms(a, T):
    """A helmet and two swords: the camp is not the first one here."""
    s = (
        lambda x, q: f'<g transform="translate({x} 10) rotate({q})">{old(T, cut([(-3.4, -58, 1), (0, -72, 1), (4, -58, 1), (4.4, 34, 1), (-4, 34, 1)]) + box(-8, 32, 8, 37) + box(-3.4, 37, 3.4, 62), .15)}</g>'
    )
    h = cut([(-46, 30, 1), (-44, -6), (-22, -32), (0, -38), (22, -32), (44, -6), (46, 30, 1), (30, 24), (0, 18), (-30, 24)])
    horns = limb([(-16, -28, 6), (-46, -46, 5), (-54, -74, 0.8)]) + limb([(16, -28, 6), (46, -46, 5), (54, -74, 0.8)])
    return (
        s(-74, 58)
        + s(88, -38)
        + old(T, horns, 0.1)
        + old(T, h)
        + P("".join(f"M{-w} {y}Q0 {y-10} {w} {y}V{y+2.4}Q0 {y-7.6} {-w} {y+2.4}Z" for y, w in ((-12, 36), (2, 43), (16, 45))), tones(T)[2], opacity=0.7)
    )


def hare(a, T):
    """A hare asleep in her form."""
    d = cut([(-100, 10), (-60, -44), (10, -54), (76, -36), (104, 8), (70, 46), (0, 52), (-66, 46)])
    b = cut([(-54, 36, 1), (-58, 6), (-30, -18), (10, -20), (34, -8), (60, -8), (74, 10), (64, 28), (30, 38)])
    ears = cut([(42, -4, 1), (22, -26), (-14, -30, 1), (12, -12), (38, 8, 1)])
    leg = cut([(-44, 36, 1), (-36, 10), (-8, 8), (6, 26), (2, 38, 1)])
    return (
        P(d, tones(T)[2])
        + old(T, b)
        + old(T, ears, -0.1)
        + P(limb([(-40, 30, 0.6), (-30, 12, 1.8), (-8, 10, 1.4), (4, 26, 0.6)]), tones(T)[2])
        + P(limb([(54, 6, 0.6), (60, 9, 1.6), (66, 6, 0.6)]), tones(T)[2])
        + old(T, disc(-58, 24, 9), -0.1)
    )


def steps(a, T):
    """A stair that goes on below."""
    s = cut(
        [(-120, -44), (-98, -56, 1)]
        + [q for i in range(6) for q in ((-62 + i * 28, -56 + i * 19, 1), (-62 + i * 28, -37 + i * 19, 1))]
        + [(78, 60, 1), (-40, 58), (-112, 30)]
    )
    arch = box(82, -8, 92, 58) + box(122, -8, 132, 58) + cut([(68, -20, 1), (107, -14), (146, -20, 1), (142, -6, 1), (107, -2), (72, -6, 1)])
    return (
        P(cut([(-66, -60, 1), (20, -62), (110, -50), (150, -6), (146, 44), (124, 60, 1), (70, 60, 1)]), tones(T)[2], opacity=0.7)
        + old(T, s)
        + old(T, arch, 0.1)
        + ember_(a, T, 108, 30, 38, 0.44)
    )


def shell(a, T):
    """It swam here once: a shell as large as a wheel."""
    sp = []
    m = 34
    for i in range(m):
        t = i / (m - 1)
        an = t * 4.1 * math.pi
        q = 8 + 46 * t**1.25
        sp.append((math.cos(an) * q, math.sin(an) * q, 3 + 8 * t))
    ribs = "".join(
        limb([(math.cos(u) * 36, math.sin(u) * 36, 0.8), (math.cos(u + 0.12) * 58, math.sin(u + 0.12) * 58, 2)]) for u in (i * math.tau / 17 for i in range(17))
    )
    return old(T, disc(0, 0, 62), 0.4) + P(ribs, tones(T)[2], opacity=0.6) + P(limb(sp), tones(T)[1], opacity=0.55)


def puppets(a, T):
    """Below a stage: beams, wires, and those who are not on tonight."""
    b = box(-150, -62, 150, -50) + box(-104, -50, -94, 62) + box(112, -50, 122, 62)
    w = "".join(box(x - 0.8, -50, x + 0.8, y) for x, y in ((-44, -20), (-24, -26), (34, -4), (54, -10)))
    p = lambda x, y, f: old(
        T,
        disc(x, y, 11)
        + cut([(x - 5, y + 10, 1), (x + 5, y + 10, 1), (x + 20, y + 46, 1), (x + 4, y + 42), (x - 16, y + 48, 1)])
        + limb([(x - 4, y + 16, 3), (x - f * 20, y + 4, 2.4), (x - f * 14, y - 12, 1.6)])
        + limb([(x + 4, y + 16, 3), (x + f * 18, y + 28, 2.4), (x + f * 26, y + 18, 1.6)]),
    )
    return (
        old(T, b, 0.2)
        + P(w, tones(T)[1], opacity=0.7)
        + p(-34, -14, 1)
        + p(44, 4, -1)
        + P(disc(-38, -15, 1.8) + disc(-30, -15, 1.8) + disc(40, 3, 1.8) + disc(48, 3, 1.8), tones(T)[2])
    )


def spools(a, T):
    """Thread that was let down and never pulled up."""
    s = (
        lambda x, y, q: f'<g transform="translate({x} {y}) rotate({q})">{old(T, box(-22, -20, 22, 20) + box(-28, -30, 28, -20) + box(-28, 20, 28, 30))}{P("".join(box(-22, k, 22, k + 1.8) for k in (-13, -5, 3, 11)), tones(T)[2], opacity=.7)}</g>'
    )
    return (
        P(limb([(-20, -62, 1.4), (-48, -20, 1.4), (-14, 6, 1.4), (22, -26, 1.4), (60, -6, 1.4), (110, 34, 1.4), (140, 20, 0.6)]), tones(T)[1], opacity=0.7)
        + s(-54, 20, -14)
        + s(36, 26, 78)
    )


def cells(a, T):
    """Cells with a lid, cells without, and one who sleeps late."""
    r = 25
    c = [(x * r * 1.74 + (y % 2) * r * 0.87, y * r * 1.5) for y in (-1, 0, 1) for x in (-2, -1, 0, 1, 2)]
    c = c[:2] + c[3:14]
    hx = lambda x, y, q: poly(*((x + q * math.sin(t), y + q * math.cos(t)) for t in (i * math.tau / 6 for i in range(6))))
    return (
        old(T, "".join(hx(x, y, r * 1.08) for x, y in c), 0.25)
        + P("".join(hx(x, y, r * 0.72) for i, (x, y) in enumerate(c) if i % 3), tones(T)[2])
        + P(hx(*c[6], r * 0.72), tones(T)[4], opacity=0.7)
        + old(T, limb([(c[4][0] - 12, c[4][1] + 4, 6), (c[4][0], c[4][1] - 4, 9), (c[4][0] + 12, c[4][1] + 5, 6)]), -0.2)
    )


def drain(a, T):
    """A brick arch under the street, with a grating; something looks out."""
    o = cut([(-78, 56, 1), (-78, -8), (-48, -50), (0, -62), (48, -50), (78, -8), (78, 56, 1)])
    i = cut([(-54, 56, 1), (-54, -2), (-34, -32), (0, -42), (34, -32), (54, -2), (54, 56, 1)])
    joints = "".join(
        limb([(math.cos(u) * 55, 2 - math.sin(u) * 45, 1.2), (math.cos(u) * 80, 0 - math.sin(u) * 64, 1.2)]) for u in (k * math.pi / 9 for k in range(1, 9))
    )
    return (
        old(T, o, 0.2)
        + P(joints + i, tones(T)[2])
        + eyes(T, 8, 14, 0.9)
        + old(T, "".join(box(x, -34 + abs(x) * 0.5, x + 5, 56) for x in (-38, -14, 10, 34)), 0.1)
        + P(box(-54, 42, 54, 56), mix(T["jade3"], T["body"], 0.8))
    )


def crystals(a, T):
    """They have grown since yesterday, by less than one sees."""
    c = [
        cut([(x - w, 50, 1), (x - w * 0.8 + d, 50 - h * 0.8, 1), (x + d, 50 - h, 1), (x + w * 0.9 + d, 50 - h * 0.74, 1), (x + w, 50, 1)])
        for x, w, h, d in ((-52, 12, 52, -18), (-24, 15, 92, -8), (10, 17, 110, 8), (42, 12, 70, 16), (66, 8, 38, 18))
    ]
    return ember_(a, T, 4, 4, 66, 0.3) + "".join(old(T, d, q) for d, q in zip(c, (0.3, 0.1, 0, 0.2, 0.3)))


def guardian(a, T):
    """A stone fox that has guarded this place, and still does."""
    b = cut([(-40, 56, 1), (-44, 20), (-26, -8), (-20, -30), (-30, -60, 1), (-8, -46), (6, -62, 1), (14, -38), (38, -22, 1), (16, -10), (22, 20), (20, 56, 1)])
    t = cut([(-40, 54, 1), (-78, 40), (-80, 0), (-62, -24, 1), (-56, 8), (-36, 26, 1)])
    base = box(-66, 54, 46, 64)
    return (
        f'<g transform="rotate(-9)">{old(T, t, .15)}{old(T, b)}{old(T, base, .2)}{P(limb([(4, -30, .6), (12, -32, 2), (20, -28, .6)]) + limb([(-14, 6, .8), (-8, 30, 2), (-12, 54, .8)]), tones(T)[2])}</g>'
        + P(limb([(-90, -60, 5), (-70, -36, 4), (-50, -40, 3), (-30, -20, 2), (-34, 6, 0.6)]), tones(T)[3])
    )


def bury(k, T, *finds):
    for i, f in enumerate(finds, 1):
        k.put(f"buried-{i}", 310, 140, 155, 70, f, T)
