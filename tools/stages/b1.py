"""The Bamboo Road: running, jumping, the slash, the throw and walls. Each is met in safety, then needed, then turned round; a fight, and then a rest."""
from tiled import Segment


def village():
    """Out of the village, where jars show what the blade does, and down to a lone soldier who falls quickly. In the crown of the banyan lies a gem. The last house is a gatehouse, and three more hold the key to it."""
    s = Segment("b1-1-village", 118, 28)
    s.ground(
        (0, 5), (27, 5), (33, 6.5), (41, 6.5), (41, 8.3), (47, 8.3), (47, 6.5), (73, 6.5), (73, 8.4), (78, 8.4), (78, 10.6), (84, 10.6), (87, 9.5), (118, 9.5)
    )
    s.put("guides/first-levels", 2, 5)
    s.put("sign", 15.6, 5, key="←  →", words="run")
    s.put("sign", 37, 6.5, key="A", words="jump")
    s.row("coin", [(27.5 + i * 1.5, 6.4 + i * 0.36) for i in range(4)])
    s.arc("coin", 39.6, 43, 9.1, 1.4, 4)
    s.put("sights/kites", 8, 5)
    s.row("coin", [(18.8 + i * 1.4, 6.3) for i in range(4)])
    s.put("breakables/crate", 45.6, 8.3)
    s.put("sign", 52, 6.5, key="S", words="strike")
    s.put("jar", 61.4, 6.5)
    s.put("jar", 62.5, 6.5)
    s.foe("soldier", 70, 6.5, hpThayDoi=0.6)
    s.area("plank", 63.6, 13.6, 3, 0.5)
    s.put("gem", 65.1, 15.2)
    s.arc("coin", 67.8, 70.4, 12, 1, 3)
    s.put("checkpoint", 80.4, 10.6)
    s.fight(92, 9.5, 22, "soldier", "soldier soldier")
    s.put("sign", 108, 9.5, key="S", words="opens doors with a key")
    s.passage("doors/slab", 112, 9.5)
    s.lantern(5.6, 5)
    s.lantern(31, 6)
    s.lantern(75.4, 8.4, mirrored=True)
    s.lantern(89.2, 9.5)
    s.lantern(103, 9.5, mirrored=True)
    s.side("house", 8.5, 5)
    s.side("garland", 17.6, 5)
    s.side("stall", 20, 5)
    s.side("garland", 26.2, 5, mirrored=True)
    s.side("fence", 0.4, 5)
    s.side("fence", 24.8, 5)
    s.side("cart", 35.4, 6.5, mirrored=True)
    s.side("banyan", 65.2, 6.5)
    s.sides(["bamboo-1", "bamboo-3", "bamboo-2"], [(1.5, 5), (28.5, 5.2), (48.6, 6.5), (76.8, 8.4), (115.4, 9.5)])
    s.side("rocks-2", 72, 6.5)
    s.side("bush-2", 46.4, 8.3)
    s.side("fence", 68.4, 6.5)
    s.side("rocks-1", 88, 9.5)
    s.side("garland", 97, 9.5)
    s.grass(1)
    return s


def gorge():
    """Thorns in the thick of the bamboo, a guard beyond it, and a gorge without a floor; beyond it an archer to throw at across a hollow. One scroll hangs above the planks; a ledge hides below the cliff."""
    s = Segment("b1-2-gorge", 114, 28)
    s.ground(
        (0, 9.5), (10, 9.5), (10, 8), (14, 8), (14, 9.5), (21, 9.5), (21, 7.8), (26, 7.8), (26, 9.5), (36, 9.5), (36, 7.8), (45, 7.8), (45, 9.5), (61, 9.5)
    )
    s.ground((85, 10), (97, 10), (97, 8.4), (103, 8.4), (103, 10), (110, 10), (113, 8.5), (114, 8.5))
    s.arc("coin", 9.6, 14.4, 10.6, 2, 5)
    s.area("thorns", 21, 7.8, 5, 0.7)
    s.arc("coin", 20.4, 26.6, 10.8, 2.2, 5)
    s.put("sign", 31, 9.5, key="A A", words="jump twice")
    s.area("thorns", 36, 7.8, 9, 0.7)
    s.arc("coin", 36, 45, 11.2, 3.6, 7)
    s.foe("soldier", 56, 9.5)
    s.put("jar", 59.2, 9.5)
    s.area("plank", 64.5, 10.4, 4, 0.5)
    s.area("plank", 72, 12.4, 4, 0.5)
    s.area("plank", 79, 10.8, 4, 0.5)
    s.put("coin", 66.5, 12.2)
    s.put("coin", 74, 14.2)
    s.put("coin", 81, 12.6)
    s.area("plank", 66, 17, 3, 0.5)
    s.put("scroll", 67.5, 18.6)
    s.block(62.6, 3.4, 5, 1.2)
    s.put("gem", 66.2, 5.9)
    s.put("jar", 64.6, 4.6)
    s.put("coin", 61.8, 7.6)
    s.area("abyss", 61, -5, 24, 4)
    s.put("sign", 92.6, 10, key="S", words="throw from a distance")
    s.foe("archer", 107, 10)
    s.put("checkpoint", 6.6, 9.5)
    s.put("checkpoint", 47.6, 9.5)
    s.put("checkpoint", 88, 10)
    s.lantern(27, 9.5)
    s.lantern(51.4, 9.5)
    s.lantern(96, 10, mirrored=True)
    s.sides(["bamboo-2", "bamboo-1", "bamboo-3"], [(3 + i * 3.1, 7.7) for i in range(14)])
    s.sides(["bamboo-1", "bamboo-3"], [(86.8, 10), (100, 8.4)])
    s.side("bush-1", 7, 9.5)
    s.side("rocks-1", 18.8, 9.5)
    s.side("fence", 46, 9.5)
    s.side("banner", 58, 9.5)
    s.side("bush-2", 101.6, 8.4)
    s.side("fence", 85.6, 10)
    s.side("banner", 108.6, 10)
    s.grass(2)
    return s


def cliff():
    """A wall too high to jump, a shaft to climb from side to side, a shrine with a view. Who looks back after the way down finds the cave. Bats hang in the old tree, and somebody guards the hut."""
    s = Segment("b1-3-cliff", 92, 38)
    s.ground((0, 8.5), (13, 8.5), (13, 14), (25, 14), (25, 23.5), (34, 23.5), (34, 15), (65, 15), (65, 12.5), (73, 12.5), (77, 10.5), (92, 10.5))
    s.block(18.5, 17.5, 2.5, 9)
    s.block(34, 19.5, 14, 4)
    s.area("roadside/cave", 33.8, 14.8, 12.7, 5, isOpenRight=True)
    s.put("guides/lesson", 3.6, 8.5, G="lesson-walls", words="Push against the wall to hold on. Jump to climb.")
    s.put("sign", 8, 8.5, key="A", words="climbs walls")
    s.row("coin", [(12.2, 10.5), (12.2, 12), (12.2, 13.5)])
    s.row("coin", [(23, 16.5 + 1.6 * i) for i in range(5)])
    s.put("gem", 19.7, 27.9)
    s.put("people/shrine", 33, 23.5)
    s.row("coin", [(49 + i * 0.5, 23 - i * 1.5) for i in range(5)])
    s.put("scroll", 37, 16.6)
    s.put("jar", 39.4, 15)
    s.put("jar", 40.5, 15)
    s.put("coin", 45.5, 16.2)
    s.put("coin", 43.6, 16.2)
    s.put("pickups/relic", 35, 15, relic="atf001")
    s.foe("soldier", 55, 15, hpThayDoi=0.6)
    s.foe("bat", 58.6, 18.6)
    s.foe("bat", 61.4, 19.2)
    s.put("jar", 69, 12.5)
    s.put("breakables/crate", 70.4, 12.5)
    s.foe("soldier", 85, 10.5)
    s.lantern(27.4, 23.5)
    s.lantern(46, 23.5, mirrored=True)
    s.lantern(36, 15)
    s.lantern(80, 10.5)
    s.side("scaffold", 10.6, 8.5)
    s.side("scaffold", 22.8, 14)
    s.posts(14, 17.5, 19.75)
    s.area("roadside/clearing", 24, 23, 28, 8)
    s.sides(["bamboo-3", "bamboo-2"], [(3, 8.5), (74.6, 11.5)])
    s.side("banner", 38.6, 23.5)
    s.side("fence", 43.4, 23.5)
    s.side("bush-1", 66.4, 12.5)
    s.side("bush-2", 46.4, 15)
    s.side("rocks-2", 63, 15)
    s.side("banyan", 60, 15)
    s.side("house", 84, 10.5)
    s.side("fence", 87, 10.5)
    s.grass(3)
    s.lookout(48, 23.5)
    return s


def ambush():
    """A paper dragon with a peach to shoot down, two soldiers in a hollow, an archer across the thorns, and then blade and bow at once before a gatehouse."""
    s = Segment("b1-4-ambush", 108, 28)
    s.ground(
        (0, 10.5), (23, 10.5), (23, 8.5), (35, 8.5), (35, 10.5), (45, 10.5), (45, 7), (52, 7), (52, 11.5), (61, 11.5), (66, 9), (94, 9), (98, 7.5), (108, 7.5)
    )
    s.put("checkpoint", 4, 10.5)
    s.put("birds/dragon", 7, 10.5)
    for x, y in ((13.2, 10.5), (14.4, 10.5), (15.6, 10.5), (54.4, 11.5), (95, 8.6), (104, 7.5)):
        s.put("jar", x, y)
    s.area("thorns", 45, 7, 7, 0.7)
    s.arc("coin", 45, 52.4, 12.4, 2.6, 5)
    s.area("plank", 74.5, 12.2, 5, 0.5)
    s.arc("coin", 75.2, 78.8, 13.3, 0.6, 4)
    s.put("pickups/health", 77, 16)
    s.foe("soldier", 27, 8.5)
    s.foe("soldier", 32.6, 8.5)
    s.foe("archer", 56, 11.5)
    s.put("checkpoint", 59.6, 11.5)
    s.fight(67, 9, 26.2, "soldier soldier", "archer")
    s.passage("doors/slab", 91.4, 9)
    s.foe("soldier", 101, 7.5)
    s.lantern(20, 10.5)
    s.lantern(43, 10.5, mirrored=True)
    s.lantern(67.4, 9)
    s.lantern(97, 7.5)
    s.side("banyan", 104, 7.5)
    s.side("stump", 18, 10.5)
    s.side("woodpile", 7, 10.5)
    s.side("banner", 58, 11.5)
    s.side("cart", 97.6, 7.5)
    s.sides(["bamboo-1", "bamboo-2", "bamboo-3"], [(1.5, 10.5), (19, 10.5), (39.6, 10.5), (64, 9.6)])
    s.side("bush-1", 34, 8.5)
    s.side("bush-2", 24.6, 8.5)
    s.side("rocks-1", 89, 9)
    s.side("rocks-2", 103, 7.5)
    s.side("fence", 0.4, 10.5)
    s.grass(4)
    return s


def gate():
    """The key lies on the way, the door that wants it bars the road. It leads through the Tea House under the Hill; behind that the watch of the gate is lit for a feast."""
    s = Segment("b1-5-gate", 126, 30)
    s.ground(
        (0, 7.5),
        (13, 7.5),
        (13, 10),
        (18, 10),
        (18, 12.6),
        (29, 12.6),
        (29, 6.5),
        (60, 6.5),
        (60, 8.6),
        (67, 8.6),
        (67, 6.8),
        (73, 6.8),
        (73, 8.6),
        (82, 8.6),
        (86, 7),
        (126, 7),
    )
    s.put("key", 26.6, 14)
    s.foe("soldier", 25, 12.6)
    s.arc("coin", 28.6, 32, 13.4, 1, 4)
    s.area("plank", 20, 17, 3, 0.5)
    s.put("gem", 21.5, 18.6)
    s.passage("doors/slab", 43, 6.5)
    s.roof(22, (44.5, 11), (59.5, 11), leans="right")
    s.put("checkpoint", 47, 6.5)
    for i in range(5):
        s.put("indoors-road/paper-wall", 44.5 + i * 3, 6.5, layer="Scenery")
    s.area("roadside/cave", 44.5, 10.2, 15, 1.2)
    s.area("thorns", 67, 6.8, 6, 0.7)
    s.arc("coin", 66.4, 73.6, 10, 2.4, 5)
    s.put("scripts/hut", 36.4, 6.5)
    s.put("coin", 38, 8)
    for x, y in ((10, 7.5), (35, 6.5), (36.2, 6.5), (62, 8.6), (80.4, 8.6), (118.6, 7), (119.8, 7)):
        s.put("jar", x, y)
    s.foe("soldier", 56, 6.5)
    s.foe("archer", 78, 8.6)
    s.put("checkpoint", 82, 8.6)
    s.fight(87.4, 7, 21.8, "soldier archer", "hammerer")
    s.passage("doors/slab", 107.4, 7)
    s.put("gate", 116, 7)
    s.lantern(3, 7.5)
    s.lantern(31.4, 6.5)
    s.lantern(88, 7)
    s.lantern(103, 7, mirrored=True)
    s.lantern(112, 7)
    s.lantern(121, 7, mirrored=True)
    s.side("garland", 92, 7)
    s.side("garland", 100.4, 7, mirrored=True)
    s.side("banner", 86.6, 7)
    s.side("banner", 123, 7)
    s.side("house", 122, 7, mirrored=True)
    s.side("tea", 51.6, 6.5)
    s.sides(["bamboo-2", "bamboo-3", "bamboo-1"], [(6, 7.5), (21, 12.6), (64, 8.6)])
    s.side("rocks-1", 11, 7.5)
    s.side("bush-2", 30.6, 6.5)
    s.side("rocks-2", 40.4, 6.5)
    s.side("bush-1", 58.6, 6.5)
    s.side("fence", 78.4, 8.6)
    s.grass(5)
    return s


if __name__ == "__main__":
    for segment in (village(), gorge(), cliff(), ambush(), gate()):
        segment.save()
