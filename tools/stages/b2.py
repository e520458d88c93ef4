"""The Sawmill, later that evening: rafts that come and go, blades to pass in time, levers, the hook, the dash, and a fight behind a gate that falls shut."""
from tiled import Segment, Ref

EVENING = "#B4C4FF"


def river():
    """A raft over a pond, into which one may fall; then one over the falls, into which one may not."""
    s = Segment("b2-1-river", 98, 26, EVENING)
    s.ground((0, 5), (20, 5), (20, 1.6), (35, 1.6), (35, 5), (46, 5), (46, 6.5), (52, 6.5))
    s.ground((72, 6.5), (82, 6.5), (82, 9), (89, 9), (92, 7.5), (98, 7.5))
    s.put("sign", 15, 5, key="!", words="wait for the raft")
    s.area("water/pond", 20, 1.6, 15, 3)
    raft = s.shuttle("platforms/shuttle", 22.4, 5.2, (10, 0))
    s.put("platforms/lamp", 22.4, 5.2, target=Ref(raft))
    s.arc("coin", 23, 32, 7.6, 0.8, 5)
    s.put("checkpoint", 44.6, 5)
    s.put("jar", 38.8, 5)
    s.put("jar", 39.8, 5)
    raft = s.shuttle("platforms/shuttle", 54.4, 6.2, (6, 0))
    s.put("platforms/lamp", 54.4, 6.2, target=Ref(raft))
    raft = s.shuttle("platforms/shuttle", 69.6, 6.2, (-6, 0), speed=2.4)
    s.put("platforms/lamp", 69.6, 6.2, target=Ref(raft))
    s.row("coin", [(57.5, 8.6), (62, 9.4), (66.5, 8.6)])
    s.area("plank", 74, 11, 3, 0.5)
    s.put("gem", 75.5, 12.6)
    s.area("abyss", 52, -5, 20, 4)
    s.foe("soldier", 43, 5, hpThayDoi=0.6)
    s.foe("soldier", 77, 6.5)
    s.foe("archer", 86, 9)
    s.lantern(4.8, 5)
    s.lantern(37.4, 5, mirrored=True)
    s.lantern(50, 6.5)
    s.lantern(74, 6.5, mirrored=True)
    s.side("wheel", 33.6, 3.4, size=1.1)
    s.side("house", 9.6, 5)
    s.side("fence", 0.4, 5)
    s.side("fence", 16.6, 5)
    s.side("reeds", 19, 5)
    s.side("reeds", 36.2, 5, mirrored=True)
    s.side("woodpile", 41.8, 5)
    s.sides(["bamboo-1", "bamboo-3", "bamboo-2"], [(1.6, 5), (18, 5), (39.6, 5), (79, 6.5), (94.6, 7.5)])
    s.side("rocks-1", 47.6, 6.5)
    s.side("bush-2", 81, 6.5)
    s.side("rocks-2", 83.4, 9)
    s.side("bush-1", 96, 7.5)
    s.grass(11)
    return s


def yard():
    """One axe, then two; spikes that answer a step; a lever beside its gate, and one that must be looked for."""
    s = Segment("b2-2-yard", 112, 28, EVENING)
    s.ground((0, 7.5), (50, 7.5), (50, 7.5), (72, 7.5), (72, 10), (80, 10), (80, 12.4), (85, 12.4), (85, 7.5), (104, 7.5), (107, 6.5), (112, 6.5))
    s.put("sign", 8, 7.5, key="!", words="watch first, then go")
    s.put("traps/axe", 15, 7.95, speedAnimtion=0.4)
    s.put("jar", 20, 7.5)
    s.put("jar", 21.1, 7.5)
    s.put("traps/axe", 26, 7.95, speedAnimtion=0.4)
    s.put("traps/axe", 34, 7.95, delay=0.9, speedAnimtion=0.4)
    s.row("coin", [(30 + i * 1.2, 9) for i in range(-1, 2)])
    s.put("checkpoint", 39.4, 7.5)
    s.put("traps/floor-spikes", 43.6, 7.5)
    s.put("traps/floor-spikes", 46.6, 7.5)
    s.put("sign", 51, 7.5, key="→", words="run into the lever")
    bars = s.passage("doors/bars", 60, 7.5, "log-tower")
    s.put("doors/lever", 56.4, 7.5, MovingDoor=Ref(bars))
    s.put("traps/floor-spikes", 58.5, 7.5)  # nobody leans on a shut gate for long
    s.foe("soldier", 40.6, 7.5, hpThayDoi=0.6)
    s.foe("soldier", 67, 7.5)
    s.foe("archer", 77, 10)
    s.foe("soldier", 102.6, 7.5)
    bars = s.passage("doors/bars", 96, 7.5, "log-tower")
    s.put("doors/lever", 82.6, 12.4, MovingDoor=Ref(bars))
    s.put("traps/floor-spikes", 94.5, 7.5)
    s.area("plank", 74, 15, 3, 0.5)
    s.put("scroll", 75.5, 16.6)
    s.put("jar", 88, 7.5)
    s.put("jar", 89.1, 7.5)
    s.put("breakables/crate", 90.6, 7.5)
    s.lantern(4, 7.5)
    s.lantern(36.8, 7.5)
    s.lantern(64, 7.5, mirrored=True)
    s.lantern(92, 7.5)
    s.lantern(101, 7.5)
    s.side("sawmill", 22, 7.5)
    s.side("crane", 40, 7.5)
    s.side("woodpile", 50.4, 7.5)
    s.side("stump", 11.4, 7.5)
    s.side("cart", 68.6, 7.5, mirrored=True)
    s.side("scaffold", 79, 10)
    s.side("woodpile", 88.6, 7.5)
    s.sides(["bamboo-2", "bamboo-1", "bamboo-3"], [(1.4, 7.5), (34, 7.5), (53.6, 7.5), (73.6, 10), (93, 7.5), (108, 6.5)])
    s.side("fence", 4.8, 7.5)
    s.side("rocks-2", 47, 7.5)
    s.side("bush-1", 103, 7.5)
    s.side("rocks-1", 63, 7.5)
    s.grass(12)
    return s


def hook():
    """The chain, over a gap with a floor, and past a knife in the shade of an old tree; then over one without, and down to whoever looks below the far cliff. A blind lets only a dash through."""
    s = Segment("b2-3-hook", 106, 30, EVENING)
    s.ground((0, 6.5), (13, 6.5), (13, 4), (22, 4), (22, 6.5), (40, 6.5), (40, 9), (46, 9))
    s.ground((57, 9), (66, 9), (66, 14.6), (74, 14.6), (74, 11), (80, 11), (84, 9), (106, 9))
    s.put("sign", 7.4, 6.5, key="S", words="throw the hook")
    s.put("hooks/rope", 11.6, 6.5)
    s.area("thorns", 13, 4, 9, 0.7)
    s.arc("coin", 14, 22, 8, -1, 5)
    s.put("jar", 28, 6.5)
    s.put("jar", 29.1, 6.5)
    s.put("checkpoint", 38, 6.5)
    s.foe("knifer", 33, 6.5)
    s.put("hooks/rope", 44.8, 9)
    s.arc("coin", 47, 56, 10.6, -1, 5)
    s.area("abyss", 46, -5, 11, 4)
    s.block(52.4, 2.6, 4.6, 1.2)
    s.put("scroll", 55.4, 5)
    s.put("coin", 56.2, 7)
    s.foe("soldier", 63.6, 9, hpThayDoi=0.6)
    s.foe("archer", 71, 14.6)
    s.foe("soldier", 87, 9)
    s.put("sign", 91.4, 9, key="D", words="dash through")
    s.passage("platforms/blind", 98, 9, "log-tower")
    s.put("jar", 77, 11)
    s.put("pickups/health", 63, 10.2)
    s.put("jar", 101.6, 9)
    s.put("jar", 102.7, 9)
    s.lantern(3.4, 6.5)
    s.lantern(26, 6.5)
    s.lantern(42, 9)
    s.lantern(59.4, 9, mirrored=True)
    s.lantern(81.6, 10.2)
    s.side("banyan", 33, 6.5)
    s.side("crane", 59, 9, mirrored=True)
    s.side("scaffold", 63.4, 9)
    s.side("banner", 72.6, 14.6)
    s.side("stump", 26, 6.5)
    s.sides(["bamboo-3", "bamboo-2", "bamboo-1"], [(2, 6.5), (24, 6.5), (61, 9), (69, 14.6), (78, 11), (88, 9), (103.4, 9)])
    s.side("rocks-1", 36, 6.5)
    s.side("bush-2", 23.4, 6.5)
    s.side("bush-1", 64.6, 9)
    s.side("rocks-2", 85, 9)
    s.grass(13)
    s.lookout(74, 14.6)
    return s


def mill():
    """Inside the mill's works: saws along the floor, and a lift that runs past a ledge with somebody on it. A trader waits before the end."""
    s = Segment("b2-4-mill", 100, 32, EVENING)
    s.ground(
        (0, 9),
        (12, 9),
        (12, 7.5),
        (24, 7.5),
        (24, 9),
        (34, 9),
        (34, 7.5),
        (40, 7.5),
        (40, 17),
        (52, 17),
        (52, 13),
        (65, 13),
        (69, 10.5),
        (76, 10.5),
        (79, 9),
        (100, 9),
    )
    s.put("checkpoint", 4, 9)
    s.shuttle("traps/saw", 15, 7.5, (6, 0))
    s.arc("coin", 13, 23, 10.4, 1.4, 6)
    s.put("jar", 28, 9)
    s.put("jar", 29.1, 9)
    s.shuttle("platforms/shuttle", 36.6, 7.8, (0, 9), speed=2.6)
    s.row("coin", [(36.6, 11 + i * 1.7) for i in range(4)])
    s.area("plank", 29, 17, 4, 0.5)
    s.put("gem", 31, 18.6)
    s.foe("archer", 49, 17)
    s.foe("knifer", 71.5, 10.5)
    s.foe("soldier", 76, 10.5)
    s.shuttle("traps/saw", 58, 13, (4, 0), speed=2)
    s.put("people/trader", 89, 9)
    s.put("jar", 95, 9)
    s.put("jar", 96, 9)
    s.lantern(8, 9)
    s.lantern(31, 9, mirrored=True)
    s.lantern(43, 17)
    s.lantern(54, 13)
    s.lantern(85.6, 9)
    s.side("sawmill", 19, 7.5, size=0.95)
    s.side("crane", 44, 17)
    s.side("woodpile", 60, 13)
    s.side("stall", 90.4, 9)
    s.side("cart", 74, 10.5)
    s.side("house", 81.6, 9, mirrored=True)
    s.sides(["bamboo-1", "bamboo-2", "bamboo-3"], [(2, 9), (27, 9), (50, 17), (66.6, 12), (77, 10), (97.4, 9)])
    s.side("rocks-2", 10.6, 9)
    s.side("stump", 32, 9)
    s.side("bush-2", 64, 13)
    s.side("rocks-1", 70, 10.5)
    s.side("fence", 94, 9)
    s.grass(14)
    return s


def arena():
    """The gate falls shut. Three waves, the last one under a crown, and the key to the way home."""
    s = Segment("b2-5-arena", 112, 30, EVENING)
    s.ground((0, 9), (6, 9), (8, 8), (112, 8))
    s.put("checkpoint", 4, 9)
    s.put("sign", 9.8, 8, key="!", words="dodge anyone in a crown")  # one blow of a crowned foe is deadly
    s.passage("doors/gate", 16, 8, "log-tower")
    s.fight(24, 8, 39.8, "soldier bat", "hammerer", "soldier soldier+crown")
    s.area("plank", 28, 11.2, 4, 0.5)
    s.area("plank", 46, 11.2, 4, 0.5)
    s.area("plank", 37, 14.2, 4, 0.5)
    s.put("pickups/health", 39, 15.8)
    s.passage("doors/slab", 62, 8, "log-tower")
    for x in (20.4, 21.5, 57, 72, 73.1, 93, 94.1, 95.2):
        s.put("jar", x, 8)
    s.arc("coin", 76, 84, 9.4, 1.6, 7)
    s.put("gate", 90, 8)
    s.lantern(1.4, 9)
    s.lantern(24.6, 8)
    s.lantern(54, 8, mirrored=True)
    s.lantern(68, 8)
    s.lantern(86, 8)
    s.lantern(97.6, 8, mirrored=True)
    s.side("sawmill", 39, 8, size=1.15)
    s.side("woodpile", 27, 8)
    s.side("woodpile", 51.4, 8, mirrored=True)
    s.side("banner", 21.6, 8)
    s.side("banner", 56.4, 8)
    s.side("garland", 73, 8)
    s.side("garland", 81.4, 8, mirrored=True)
    s.side("house", 76, 8)
    s.side("stall", 101, 8)
    s.side("garland", 103, 8)
    s.side("banner", 84, 8)
    s.sides(["bamboo-3", "bamboo-1", "bamboo-2"], [(2, 9), (12.6, 8), (66, 8), (95, 8), (109, 8)])
    s.side("rocks-1", 9.4, 8)
    s.side("bush-1", 99, 8)
    s.side("rocks-2", 70, 8)
    s.side("fence", 104, 8)
    s.side("fence", 107, 8)
    s.grass(15)
    return s


if __name__ == "__main__":
    for segment in (river(), yard(), hook(), mill(), arena()):
        segment.save()
