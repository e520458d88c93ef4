"""The Weavers' Bridge, in the last red: woven anew every day, from the far end. Whoever dashes falls through its floors, and behind him it comes apart."""
from tiled import Segment, Ref

RED = "#F0BCC4"


def mats(s, y, *places):
    """Woven floors, by their middle and the height at which one stands on them."""
    for x in places:
        s.put("platforms/mat", x, y - 0.15)


def weavers(s, *pieces):
    s.stand(*pieces, folder="show-road")


def looms():
    """Mats over hay, then mats over thorns, then one in a wall: a dash goes through all of them."""
    s = Segment("b14-1-looms", 120, 30, RED)
    # The hay's hollow is longer than its mats: whoever has fallen through climbs out at the end.
    s.ground((0, 5), (30, 5), (30, 1.6), (44, 1.6), (44, 5), (62, 5), (62, 2), (82, 2), (82, 5), (120, 5))
    s.put("people/weaver", 16.4, 5, QId=157, actorId="Weaver")
    s.put("sign", 25.4, 5, key="D", words="breaks the mats")
    mats(s, 5, 31.5, 34.5, 37.5, 40.5)
    s.put("gem", 40.4, 2.8)
    s.put("jar", 33, 1.6)
    s.put("jar", 34.1, 1.6)
    s.foe("soldier", 50, 5)
    s.foe("archer", 56, 5)
    s.area("plank", 47, 8.4, 4, 0.5)
    s.put("jar", 48.2, 8.9)
    s.put("jar", 49.3, 8.9)
    s.area("thorns", 62, 2, 20, 0.7)
    mats(s, 5, 64.5, 69, 73.5, 78)
    for x in (64.5, 69, 73.5):
        s.arc("coin", x + 0.9, x + 3.6, 7, 0.8, 3)
    s.put("checkpoint", 86, 5)
    s.passage("platforms/blind", 97, 5)
    s.put("traps/floor-spikes", 96, 5)  # only a dash gets over them in time
    s.put("jar", 102, 5)
    s.put("jar", 103.1, 5)
    s.put("pickups/health", 111, 6.4)
    s.put("big-coin", 37.4, 2.8)
    s.trail(5, 6.4, 4)
    s.trail(43.4, 6.4, 3)
    s.trail(104.6, 6.4, 4)
    s.lantern(3, 5)
    s.lantern(29.4, 5, mirrored=True)
    s.lantern(60, 5, mirrored=True)
    s.lantern(90, 5)
    s.lantern(116, 5)
    weavers(s, ("loom", 18.6, 5), ("spools", 8.6, 5), ("cloths", 53, 5), ("loom", 108, 5))
    s.side("hay", 36, 1.6, size=0.8)
    s.side("hay", 40, 1.6, size=0.6)
    s.sides(["bamboo-2", "bamboo-1"], [(1.2, 5), (45, 5), (93, 5), (118, 5)])
    s.side("bush-1", 23, 5)
    s.side("rocks-1", 58, 5)
    s.foe("soldier", 107, 5, hpThayDoi=0.6)
    s.foe("knifer", 114, 5, hpThayDoi=0.6)
    s.foe("bat", 92, 13)
    s.grass(141)
    return s


def lever():
    """A lever plays a bridge in from below. Behind it somebody mends the others as fast as one strikes."""
    s = Segment("b14-2-lever", 110, 32, RED)
    s.ground((0, 5), (20, 5))
    s.ground((36, 5), (70, 5), (74, 7), (110, 7))
    s.area("abyss", 20, -5, 16, 4)
    near = s.put("doors/bridge", 23, 1)
    far = s.put("doors/bridge", 29, 1)
    s.put("doors/lever-play", 13.6, 5, **{"Target": Ref(near), "Target[1]": Ref(far)})
    s.put("checkpoint", 41, 5)
    s.foe("soldier", 54, 5)
    s.foe("soldier", 59, 5)
    s.foe("mender", 67, 5)
    s.put("hooks/bar", 51, 7.4)
    s.put("hooks/bar", 56, 8.4)
    s.put("hooks/bar", 61, 8)
    s.put("gem", 58.6, 12.4)
    s.arc("coin", 52, 60, 10.6, 0.8, 5)
    s.put("pickups/health", 82, 8.4)
    s.put("jar", 88, 7)
    s.put("jar", 89.1, 7)
    s.put("breakables/crate", 100, 7)
    third = 94.6
    weavers(s, ("peg", 17, 5), ("peg", 38, 5), ("cloths", 80, 7), ("loom", third, 7), ("spools", 103, 7))
    s.area("plank", 85.6, 10.4, 3, 0.5)
    s.area("plank", third - 1.5, 13.6, 3, 0.5)
    s.put("pickups/relic", third, 14.1, relic="atf007")
    s.trail(5, 6.4, 4)
    s.arc("coin", 23, 33, 7, 0.8, 6)
    s.trail(75.6, 8.4, 3)
    s.lantern(3, 5)
    s.lantern(44.6, 5)
    s.lantern(77, 7)
    s.lantern(107, 7)
    s.sides(["bamboo-3", "bamboo-2"], [(8, 5), (47.4, 5), (71.6, 5), (106, 7)])
    s.side("rocks-2", 10.6, 5)
    s.side("bush-2", 49, 5)
    s.foe("archer", 86.6, 10.9, hpThayDoi=0.6, holdsPlace=True)
    s.foe("soldier", 92, 7, hpThayDoi=0.6)
    s.grass(142)
    return s


def under():
    """The lever stands on the wrong side of its bridge. Under the mats hangs a way to it."""
    s = Segment("b14-3-under", 104, 38, RED)
    s.ground((0, 7), (6, 7), (10, 11), (16, 11))
    s.ground((60, 14), (104, 14))
    s.area("abyss", 16, -5, 44, 4, darkHeight=7)
    s.put("checkpoint", 12, 11)
    mats(s, 11, 17.5, 20.5, 23.5, 26.5)
    s.area("plank", 16.4, 5.4, 17, 0.5)
    s.put("scroll", 17.6, 7)
    s.roof(38, (28.4, 9.2), (31, 9.2))
    s.area("water/wet-wall", 28, 9.2, 0.4, 28)  # nobody gets over it
    s.side("sling", 29.7, 9.2)
    s.put("hooks/bar", 38, 6.6)
    s.put("hooks/bar", 43.2, 6.6)
    s.block(47.6, 3, 12.4, 2.4)
    s.area("water/wet-wall", 59.6, 5.4, 0.4, 8.5)
    floor = [s.put("doors/bridge", x, 5.4) for x in (47.6, 51.6, 55.6)]  # all of it rises, so that nobody is left below
    s.put("doors/lever-play", 55, 5.4, **{f"Target[{i}]" if i else "Target": Ref(piece) for i, piece in enumerate(floor)})
    s.way((24, 6.6))
    s.foe("spearman", 80, 14)
    s.foe("knifer", 92, 14)
    s.put("jar", 69, 14)
    s.put("jar", 70.1, 14)
    s.area("plank", 84, 17.4, 4, 0.5)
    s.put("gem", 86, 19)
    s.arc("coin", 38.6, 46, 9.8, 0.8, 5)
    s.row("coin", [(57.6, 10.8 + i * 1.6) for i in range(3)])
    s.trail(72, 15.4, 3)
    s.lantern(3, 7)
    s.lantern(14.4, 11)
    s.lantern(63, 14)
    s.lantern(100, 14)
    weavers(s, ("cloths", 75, 14), ("peg", 65, 14))
    s.side("house", 96, 14)
    s.sides(["bamboo-1", "bamboo-3"], [(8, 7.9), (66.6, 14), (89, 14)])
    s.side("bush-1", 78.6, 14)
    s.side("rocks-1", 5, 7)
    s.foe("soldier", 74, 14, hpThayDoi=0.6)
    s.foe("soldier", 26, 5.9, hpThayDoi=0.4)
    s.grass(143)
    s.lookout(16, 11, 6)
    return s


def changes(s, objectId, shown, *things):
    """What a quest has changed here: these are there, or not, until it says otherwise."""
    for thing in things:
        s.put("errands/change", 50, 10, objectId=objectId, target=Ref(thing), defaultActive=shown)


def roads():
    """What the bell of the Night Market has done: if it rings, the weavers are awake and have let down a way to the upper road; if it is quiet, the watchers of the lower one sleep."""
    s = Segment("b14-4-roads", 112, 40, RED)
    s.ground((0, 14), (16, 14), (20, 10), (92, 10), (92, 12), (112, 12))
    s.put("checkpoint", 5, 14)
    s.block(32, 19.4, 38, 1.2)
    s.put("gem", 50, 22)
    s.put("gem", 53, 22.8)
    s.put("gem", 56, 22)
    s.put("big-coin", 66, 22)
    s.trail(38, 22, 6)
    changes(s, "b14-upper-bridge", False, s.hidden("doors/bridge", 16.6, 16.6), s.hidden("doors/bridge", 24, 18.8))
    changes(s, "b14-weavers-awake", False, s.hidden("people/weaver", 35, 20.6), s.hidden("people/weaver", 46, 20.6))
    watchers = [s.foe("soldier", x, 10, observerType="Thuong") for x in (42, 60)]
    changes(s, "b14-watchers", True, *watchers)
    changes(s, "b14-watchers-asleep", False, s.hidden("people/waits-1-asleep", 49.4, 10), s.hidden("people/waits-2-asleep", 57, 10))
    s.put("places/fire", 53, 10)
    s.put("scroll", 54.6, 11.4)
    s.area("plank", 36, 13.4, 3, 0.5)
    s.area("plank", 66, 13.4, 3, 0.5)
    s.put("breakables/rock", 31, 10)
    s.put("jar", 76, 10)
    s.put("jar", 77.1, 10)
    s.put("breakables/crate", 84, 10)
    s.put("pickups/health", 98, 13.4)
    s.trail(21.6, 11.4, 4)
    s.trail(78.6, 11.4, 3)
    s.lantern(8.6, 14)
    s.lantern(28, 10)
    s.lantern(73, 10, mirrored=True)
    s.lantern(90, 10)
    s.lantern(108, 12)
    weavers(s, ("spools", 12, 14), ("loom", 80.6, 10))
    s.posts(10, 19.4, 35, 51, 67)
    s.side("tent", 46, 10)
    s.side("cart", 64, 10)
    s.side("woodpile", 102, 12)
    s.sides(["bamboo-2", "bamboo-1", "bamboo-3"], [(2, 14), (24, 10), (70, 10), (95, 12)])
    s.side("rocks-2", 26, 10)
    s.side("bush-2", 87, 10)
    s.foe("soldier", 88, 10, hpThayDoi=0.6)
    s.foe("archer", 103, 12, hpThayDoi=0.6, holdsPlace=True)
    s.grass(144)
    return s


def pieces(s, first, last, *gaps, floor=12):
    """The long bridge from one end to another, in pieces four wide; behind some of them one has to jump."""
    x, i = first, 0
    while x < last:
        s.put("platforms/woven-ground", x + 2, floor)
        s.put("coin", x + 2, floor + 1.4)
        i += 1
        if i in gaps:
            s.arc("coin", x + 4.6, x + 8.4, floor + 3, 0.8, 3)
        x += 9 if i in gaps else 4


def bridge():
    """Somewhere a thread is pulled, and the bridge comes apart behind whoever runs. Below it lies a ledge, for those who fall at the right moment."""
    s = Segment("b14-5-bridge", 152, 34, RED)
    s.ground((0, 12), (14, 12))
    s.area("abyss", 14, -5, 138, 4)
    s.put("checkpoint", 6, 12)
    s.put("pickups/soul", 7.5, 13.4)
    s.put("sign", 10.6, 12, key="!", words="don't stop")
    pieces(s, 14, 148, 6, 12, 19, 25)
    s.block(67.1, 6, 4.8, 1.4)
    s.put("pickups/relic", 69.5, 7.4, relic="atf017")
    s.lantern(3, 12)
    weavers(s, ("peg", 12.6, 12))
    s.side("house", 6, 12)
    s.side("needle-1", 69.5, 6.4, size=0.8)
    s.foe("soldier", 57, 12, hpThayDoi=0.3)
    s.foe("soldier", 86, 12, hpThayDoi=0.3)
    s.foe("soldier", 119, 12, hpThayDoi=0.3)
    s.foe("soldier", 140, 12, hpThayDoi=0.3)
    s.grass(145)
    return s


def last():
    """On its last whole piece they fight in pairs, and somebody mends them. Then the master weaver looks at the hole, and begins."""
    s = Segment("b14-6-last", 150, 34, RED)
    s.ground((48, 12), (150, 12))
    s.area("abyss", 0, -5, 48, 4)
    pieces(s, 0, 44, 4, 8)
    s.passage("platforms/blind", 53, 12)
    s.put("checkpoint", 59, 12)
    s.passage("doors/gate", 66, 12)
    s.fight(71, 12, 38.8, "goat+plain soldier mender", "tumbler knifer+plain mender")
    s.area("plank", 75, 15.2, 4, 0.5)
    s.area("plank", 92, 15.2, 4, 0.5)
    s.put("pickups/health", 94, 16.8)
    s.passage("doors/slab", 108, 12)
    s.put("people/master-weaver", 121, 12)
    s.put("jar", 113, 12)
    s.put("jar", 114.1, 12)
    s.put("gate", 133, 12)
    s.arc("coin", 124, 130, 13.4, 1.4, 6)
    s.lantern(50, 12)
    s.lantern(63, 12)
    s.lantern(104, 12, mirrored=True)
    s.lantern(111, 12)
    s.lantern(128, 12)
    s.lantern(142, 12, mirrored=True)
    weavers(s, ("loom", 117, 12), ("spools", 124.4, 12), ("cloths", 138.6, 12))
    s.sides(["bamboo-1", "bamboo-2"], [(56, 12), (147, 12)])
    s.side("rocks-1", 61.4, 12)
    s.side("bush-1", 146, 12)
    s.foe("soldier", 56.4, 12, hpThayDoi=0.6)
    s.foe("archer", 49.6, 12, tamNhinRange=15.0, hpThayDoi=0.4, holdsPlace=True)  # he shoots along the last pieces
    s.foe("bat", 26, 18)
    s.grass(146)
    return s


if __name__ == "__main__":
    for segment in (looms(), lever(), under(), roads(), bridge(), last()):
        segment.save()
