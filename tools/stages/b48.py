"""Burnt Scenery: the first evening, taken apart and leaning on itself. Somebody knocks over a lamp, and the fire remembers the way, too."""
from tiled import Segment, Ref

SOOT = "#E8B4A0"


def flats(s, *pieces, **fields):
    s.stand(*pieces, folder="ember-road", **fields)


def numbered(s, *pieces):
    """Flats from behind. Each has its number, and these go on along the road."""
    for number, piece, x, y in pieces:
        flats(s, (piece, x, y))
        s.put(
            "sights/writing",
            x,
            y + (3.9 if piece == "flat-gate-back" else 1.9),
            layer="Scenery",
            words=str(number),
            size=0.8 if piece == "flat-gate-back" else 1.1,
        )


def river(s, first, last, y):
    """Water painted on boards, three units each."""
    for i in range(int((last - first) / 3)):
        s.put("ember-road/flat-waves", first + 3 * i, y, layer="Scenery")


def village():
    """The village from behind, on the very ground of the first evening: the same sign, the same soldier under the same tree, and his archer."""
    s = Segment("b48-1-village", 158, 28, SOOT)
    s.ground(
        (0, 5), (27, 5), (33, 6.5), (41, 6.5), (41, 8.3), (47, 8.3), (47, 6.5), (73, 6.5), (73, 8.4), (78, 8.4), (78, 10.6), (84, 10.6), (87, 9.5), (158, 9.5)
    )
    s.put("sign", 14.4, 5, key="←  →", words="run")
    s.put("scripts/hut", 22, 5)
    s.put("gem", 20.8, 6.3)
    s.put("errands/office-chair", 23.2, 5, layer="Scenery", reportOnPlayerEnter=False)
    s.put("ember-road/flat-house-boy", 21.6, 5, layer="Scenery", Scale="0.5, 0.5, 1")
    s.foe("soldier", 70, 6.5)
    s.put("jar", 61.4, 6.5)
    s.put("jar", 62.5, 6.5)
    s.area("plank", 63.6, 13.6, 3, 0.5)
    s.put("big-coin", 65.1, 15.2)
    s.foe("archer", 106, 9.5)
    s.put("jar", 92, 9.5)
    s.put("breakables/crate", 45.6, 8.3)
    s.put("sign", 49.6, 6.5, key="S", words="cut it, it's paper")
    s.put("platforms/paper-moon", 58.4, 6.5, Scale="0.42, 0.42, 1")
    s.foe("soldier", 33.6, 6.5, hpThayDoi=0.6)
    s.passage("doors/gate", 111, 9.5)
    s.fight(113, 9.5, 30, "soldier soldier", "archer+plain soldier soldier", "knifer+plain soldier+plain archer+plain")
    s.passage("doors/slab", 141.2, 9.5)
    s.area("plank", 120, 13.5, 4, 0.5)
    s.area("plank", 131, 13.5, 4, 0.5)
    s.put("pickups/health", 133, 15.4)
    s.put("checkpoint", 152, 9.5)
    s.row("coin", [(27.5 + i * 1.5, 6.4 + i * 0.36) for i in range(4)])
    s.arc("coin", 39.6, 43, 9.1, 1.4, 4)
    s.trail(95, 10.9, 4)
    s.trail(55, 7.9, 5)
    s.lantern(31, 6)
    s.lantern(75.4, 8.4, mirrored=True)
    s.lantern(89.2, 9.5)
    numbered(s, (1, "flat-gate-back", 8, 5), (2, "flat-house-back", 36.6, 6.5), (3, "flat-house-back", 99, 9.5))
    flats(
        s,
        ("flat-bamboo", 1.6, 5),
        ("flat-bamboo", 27.6, 5),
        ("flat-bamboo", 66.4, 6.5),
        ("flat", 80.6, 10.6),
        ("flat-house", 127, 9.5),
        ("flat-bamboo", 147.6, 9.5),
        ("flat-bamboo", 155.6, 9.5),
        ("rocks-2", 72, 6.5),
        ("flat-bamboo", 87.6, 9.5),
    )
    s.lantern(115, 9.5)
    s.lantern(139, 9.5, mirrored=True)
    s.lantern(149.6, 9.5)
    s.stand(("stool", 53.4, 6.5), folder="gorge-road")
    s.grass(481)
    return s


def gorge():
    """Its pits and its gorge, in the same order, with a fire behind. The first scroll of all lies where it lay. An iron curtain ends it."""
    s = Segment("b48-2-gorge", 118, 28, SOOT)
    s.ground(
        (0, 9.5), (10, 9.5), (10, 8), (14, 8), (14, 9.5), (21, 9.5), (21, 7.8), (26, 7.8), (26, 9.5), (36, 9.5), (36, 7.8), (45, 7.8), (45, 9.5), (61, 9.5)
    )
    s.ground((85, 10), (118, 10))
    s.line("traps/running-fire", (-6, 9.5), (61, 9.5))  # the gorge stops it: there is enough to do
    s.area("thorns", 21, 7.8, 5, 0.7)
    s.area("thorns", 36, 7.8, 9, 0.7)
    s.area("abyss", 61, -5, 24, 4)
    s.arc("coin", 9.6, 14.4, 10.6, 2, 5)
    s.arc("coin", 20.4, 26.6, 10.8, 2.2, 5)
    s.arc("coin", 36, 45, 11.2, 3.6, 7)
    s.area("plank", 64.5, 10.4, 4, 0.5)
    s.area("plank", 72, 12.4, 4, 0.5)
    s.area("plank", 79, 10.8, 4, 0.5)
    s.put("coin", 66.5, 12.2)
    s.put("coin", 74, 14.2)
    s.put("coin", 81, 12.6)
    s.area("plank", 66, 17, 3, 0.5)
    s.put("scroll", 67.5, 18.6)
    s.foe("soldier", 93, 10, hpThayDoi=0.6)
    s.foe("soldier", 31, 9.5, hpThayDoi=0.3)
    s.foe("soldier", 56, 9.5, hpThayDoi=0.3)
    s.put("places/ember", 50, 9.5)
    s.passage("doors/gate", 99, 10)
    s.put("pickups/health", 106, 11.4)
    s.put("jar", 109, 10)
    s.put("jar", 110.1, 10)
    s.put("checkpoint", 114, 10)
    s.put("sights/lamp-falls", 4.4, 9.5)
    s.lantern(103, 10)
    flats(
        s,
        ("flat-bamboo", 7, 9.5),
        ("flat-bamboo", 17.6, 9.5),
        ("flat-house", 31, 9.5),
        ("flat-bamboo", 48, 9.5),
        ("flat-bamboo", 59, 9.5),
        ("flat-bamboo", 87.4, 10),
        ("flat-house", 93, 10),
        ("flat", 108.6, 10),
    )
    numbered(s, (4, "flat-house-back", 54, 9.5))
    s.grass(482)
    return s


def painted():
    """The Sawmill's river. The water is painted on boards, and holds. The rafts are real, and sink: one of them to where something lies."""
    s = Segment("b48-3-river", 100, 28, SOOT)
    s.ground((0, 10), (16, 10), (16, 5.4), (35, 5.4), (35, 10), (48, 10))
    s.ground((76, 10), (100, 10))
    s.block(16, 9.3, 12, 0.7)
    river(s, 16, 28, 10)
    s.put("platforms/sinking-stone", 31.4, 9)
    s.put("scroll", 20, 6.8)
    s.put("jar", 23, 5.4)
    s.put("jar", 24.1, 5.4)
    s.trail(18, 11.4, 6)
    s.area("abyss", 48, -5, 28, 4)
    s.put("platforms/sinking-stone", 50.4, 9)
    s.block(53, 9.3, 6, 0.7)
    river(s, 53, 59, 10)
    s.put("platforms/sinking-stone", 61.4, 9)
    s.put("platforms/sinking-stone", 65.4, 9)
    s.block(68, 9.3, 6, 0.7)
    river(s, 68, 74, 10)
    s.block(59.6, 4.6, 3.8, 1.2)
    s.put("pickups/relic", 61.4, 5.8, relic="atf014")
    s.put("checkpoint", 42, 10)
    s.arc("coin", 49, 54, 11.6, 1, 4)
    s.arc("coin", 60, 67, 11.6, 1, 5)
    s.put("checkpoint", 98, 10)
    s.foe("soldier", 10, 10, hpThayDoi=0.6)
    s.foe("soldier", 39, 10, hpThayDoi=0.5)
    s.foe("soldier", 87, 10, hpThayDoi=0.6)
    s.foe("archer", 94, 10, hpThayDoi=0.6, holdsPlace=True)
    s.stand(("sand-bucket", 7.6, 10), ("sand-bucket", 85.4, 10), folder="gorge-road")
    s.put("jar", 83, 10)
    s.put("jar", 81.9, 10)
    s.put("breakables/crate", 76.8, 10)
    s.lantern(4, 10)
    s.lantern(39, 10, mirrored=True)
    s.lantern(79, 10)
    flats(s, ("flat-bamboo", 8, 10), ("flat-bamboo", 36.6, 10), ("flat", 12, 10), ("flat-bamboo", 45.6, 10), ("flat-bamboo", 97, 10), ("cogs", 81, 10))
    numbered(s, (5, "flat-house-back", 91, 10))
    s.grass(483)
    return s


def yard():
    """Two who hug a bomb and one who is full of crackers: lead them past him. A cardboard tree leans over somebody who whirls his arms."""
    s = Segment("b48-4-yard", 120, 28, SOOT)
    s.ground(
        (0, 10),
        (5, 10),
        (5, 13),
        (11, 13),
        (11, 10),
        (46, 10),
        (46, 12),
        (65, 12),
        (65, 9.8),
        (76, 9.8),
        (76, 12),
        (82, 12),
        (82, 14),
        (90, 14),
        (90, 12),
        (120, 12),
    )
    s.area("plank", 11, 12.5, 11, 0.5)
    s.put("enemies/powder-man", 17.6, 10)  # one comes down beyond him, so that he is at one's back
    for x in (32, 41):
        s.foe("bone-hugger", x, 10)
    s.foe("soldier", 36.6, 10, hpThayDoi=0.5)
    s.foe("soldier", 52, 12)
    s.foe("soldier", 57, 12)
    s.area("plank", 52, 15.4, 4, 0.5)
    s.put("gem", 54, 17)
    # In his hollow he sees nobody on the road, and stays under the tree. Nobody lives in his ring, but at either end one is out of its reach, and can throw.
    ends = [Ref(s.put("", x, 9.8)) for x in (67.6, 71.2)]
    s.put("breakables/wood-tree", 66.4, 9.8)
    s.put("enemies/arm-swinger", 68.8, 11.1, patrolRank=1.2, boderOutL=ends[0], boderOutR=ends[1])
    s.foe("archer", 86, 14)
    s.foe("archer", 104, 12)
    s.put("pickups/health", 98, 13.4)
    s.put("pickups/health", 43.6, 11.4)
    s.put("pickups/health", 25, 11.4)
    s.put("jar", 80.6, 12)
    s.put("jar", 7.4, 13)
    s.put("jar", 8.5, 13)
    s.put("checkpoint", 113, 12)
    s.trail(12.4, 14.4, 6)
    s.trail(70, 11.2, 3)
    s.trail(91.6, 13.4, 4)
    s.lantern(13.4, 10)
    s.lantern(48, 12)
    s.lantern(79, 12, mirrored=True)
    s.lantern(110, 12)
    flats(
        s,
        ("flat-bamboo", 2, 10),
        ("flat-bamboo", 42.6, 10),
        ("flat-bamboo", 60.6, 12),
        ("flat-house", 72.4, 9.8),
        ("flat-bamboo", 107, 12),
        ("ore-cart", 84.4, 14),
    )
    numbered(s, (6, "flat-house-back", 33, 10), (7, "flat-gate-back", 96, 12))
    s.grass(484)
    return s


def moon():
    """The fire once more, over steps and ditches and through a passage. At the end hangs the moon. It is paper."""
    s = Segment("b48-5-moon", 142, 34, SOOT)
    s.ground(
        (0, 12),
        (16, 12),
        (16, 14),
        (24, 14),
        (24, 16),
        (36, 16),
        (36, 14.6),
        (41, 14.6),
        (41, 16),
        (53, 16),
        (53, 13.4),
        (60, 13.4),
        (60, 16),
        (84, 16),
        (84, 18),
        (142, 18),
    )
    s.line("traps/running-fire", (2, 12), (15.9, 12), (16, 14), (23.9, 14), (24, 16), (83.9, 16), (84, 18), (99, 18), speed=6.0, lead=9.0)
    s.area("thorns", 53, 13.4, 7, 0.7)
    s.put("pickups/health", 50, 17.4)
    s.put("pickups/health", 63.6, 17.4)
    s.roof(34, (66, 18.7), (79, 18.7), leans=True)
    s.area("roadside/cave", 67.2, 16, 10.6, 3, isOpenLeft=True, isOpenRight=True)
    s.put("pickups/health", 81, 17.4)
    for x, y in ((31, 16), (46, 16), (92, 18)):
        s.foe("soldier", x, y, hpThayDoi=0.3)
    s.put("places/ember", 62.6, 16)
    s.arc("coin", 36, 41, 17.4, 1.6, 5)
    s.arc("coin", 53, 60, 17.6, 2.6, 6)
    s.trail(67, 17.2, 8)
    moon_ = s.put("platforms/paper-moon", 101, 18)
    s.put("errands/change", 99, 22, objectId="b48-moon", target=Ref(moon_), defaultActive=True)
    hole = s.hidden("ember-road/paper-moon-hole", 101, 17.4)
    s.put("errands/change", 99, 23, objectId="b48-moon-hole", target=Ref(hole), defaultActive=False)
    lamps = [s.put("scenery/lantern", x, 18) for x in (106, 137)]
    dark = s.area("sights/nightfall", 96, 0, 52, 40, edge=6.0, **{f"lamps[{i}]": Ref(lamp) for i, lamp in enumerate(lamps)})
    s.hide()
    s.put("errands/change", 99, 24, objectId="b48-moon-hole", target=Ref(dark), defaultActive=False)
    s.put("gate", 130, 18)
    s.trail(97, 19.6, 6)
    s.arc("coin", 120, 127, 19.4, 1.4, 6)
    s.put("jar", 108, 18)
    s.put("jar", 109.1, 18)
    s.lantern(3.4, 12)
    flats(
        s, ("flat-bamboo", 10, 12), ("flat-house", 30, 16), ("flat-bamboo", 44, 16), ("flat-bamboo", 63.6, 16), ("flat-bamboo", 82, 16), ("flat-house", 90, 18)
    )
    s.stand(("paper-moon", 122, 14.4), folder="ember-road", Colour="#FFB070")  # the sun, rather low
    numbered(s, (8, "flat-house-back", 48.6, 16), (9, "flat-gate-back", 112.6, 18))
    s.grass(485)
    return s


if __name__ == "__main__":
    for segment in (village(), gorge(), painted(), yard(), moon()):
        segment.save()
