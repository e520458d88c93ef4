"""The Tailor's Attic, at eleven: everybody up here was cut from one sheet. What was left of it hangs in the attic, and stands in for something else."""
from tiled import Segment, Ref

ROOM, DAY = "indoors-road", "daylight-road"
FLOOR, TOP = 8, 20


def room(s, *pieces, **fields):
    s.stand(*pieces, folder=ROOM, **fields)


def tailor(s, *pieces, **fields):
    s.stand(*pieces, folder=DAY, **fields)


def ceiling(s, first, last, top=TOP):
    """What hangs over the attic, with its beams."""
    s.block(first, top, last - first, 10)
    room(s, *(("ceiling", x, top) for x in range(first + 5, last - 4, 9)))


def stands_in(s, x, floor, seen, meant, away=4.0):
    """One comes near, and it is something else."""
    s.area("sights/exchange", x - away, floor, 1, 6, AnObj=Ref(seen), HienObj=Ref(meant))


def scissors(s, x, floor, way, **fields):
    """They run along their groove, and look where they go."""
    for i in range(round(way / 3)):
        s.put("daylight/groove", x + i * 3, floor, layer="Scenery")
    s.shuttle("daylight/scissors", x, floor + 0.65, (way, 0), **fields)


def hanging():
    """People of paper hang between the beams, and one comes near, and it is a jar. The last of them has one's own size, and no face. Then scissors, on a table."""
    s = Segment("b40-1-hanging", 124, 30)
    s.ground((0, FLOOR), (124, FLOOR))
    ceiling(s, 0, 124)
    for x, who in ((15, "man"), (22, "lady"), (29, "child"), (36, "self")):
        figure = s.put(f"{DAY}/paper-{who}", x, FLOOR + 0.7)
        if who != "self":
            stands_in(s, x, FLOOR, figure, s.hidden("jar", x, FLOOR))
    s.foe("soldier", 46, FLOOR, hpThayDoi=0.6)
    # Over the third of them a window is drawn on a wall: only who looks back sees it
    s.block(26, 12.6, 13, 0.8)
    s.block(26, 13.4, 1, 6.6)
    s.area("water/wet-wall", 25.7, 12.6, 0.4, 7.4)
    s.put("daylight/drawn-window", 36, 13.4)
    s.block(35, 16.7, 2, 3.3)
    s.put("gem", 28.4, 14.8)
    s.put("gem", 29.8, 14.8)
    s.foe("soldier", 32, 13.4, hpThayDoi=0.4, spawnDistance=7.0)
    s.area("plank", 41, 10.8, 3, 0.5)
    # The table
    s.put("checkpoint", 51, FLOOR)
    s.block(58, FLOOR, 20, 1.6)
    scissors(s, 59.4, FLOOR + 1.6, 17, speed=4.0)
    s.area("plank", 60, 13, 5, 0.5)
    s.area("plank", 68, 13, 5, 0.5)
    s.arc("coin", 61, 72, 14.8, 0.4, 6)
    s.foe("soldier", 83, FLOOR, hpThayDoi=0.6)
    s.foe("thruster", 97, FLOOR, hpThayDoi=0.6)
    s.put("jar", 89, FLOOR)
    s.put("jar", 90.1, FLOOR)
    s.put("pickups/health", 106, FLOOR + 1.4)
    s.foe("knifer", 111, FLOOR, hpThayDoi=0.6)
    s.put("breakables/crate", 103, FLOOR)
    s.trail(5, FLOOR + 1.4, 4)
    s.trail(92, FLOOR + 1.4, 3)
    s.lantern(3, FLOOR)
    s.lantern(42, FLOOR)
    s.lantern(54, FLOOR, mirrored=True)
    s.lantern(80, FLOOR)
    s.lantern(116, FLOOR)
    tailor(s, ("pincushion", 93.4, FLOOR), ("paper-chain", 108, FLOOR + 6))
    room(s, ("dummies", 49, FLOOR), ("shelves", 87, FLOOR), ("bales", 100, FLOOR), ("costumes", 121, FLOOR), ("loom", 11, FLOOR))
    s.grass(401)
    s.lookout(39, 13.4)
    return s


def paper(s, x, floor, deep, mats, pins=0):
    """A floor of paper over pins."""
    for i in range(mats):
        s.put("daylight/paper-floor", x + 1.5 + 3 * i, floor - 0.15)


def floors():
    """Paper floors over pins, and scissors along each: who dashes falls through. Then three soldiers bar the way, and two of them are pictures; then five, and two of them breathe."""
    s = Segment("b40-2-floors", 132, 30)
    s.ground((0, FLOOR), (12, FLOOR), (12, 5), (49, 5), (49, FLOOR), (132, FLOOR))
    ceiling(s, 0, 132)
    s.put("checkpoint", 4, FLOOR)
    s.put("sign", 8.4, FLOOR, key="A", words="over the scissors")
    s.area("daylight/pins", 25, 5, 24, 1)  # none below the first one
    for i, x in enumerate((12, 25, 38)):
        paper(s, x, FLOOR, 3, 3 if i < 2 else 4)
        s.shuttle("daylight/scissors", x + 1.6, FLOOR + 0.65, (6 if i < 2 else 8, 0), speed=3.0)
        s.arc("coin", x + 3, x + 7, FLOOR + 4, 0.6, 3)
    s.foe("bat", 35, 14, hpThayDoi=0.6)
    s.area("plank", 40, 13.4, 4, 0.5)
    s.put("scroll", 42, 15)
    s.put("pickups/health", 52, FLOOR + 1.4)
    for row, breathes in (((62, 65, 68), (68,)), ((84, 87, 90, 93, 96), (87, 96))):
        for x in row:
            if x in breathes:
                s.foe("soldier", x, FLOOR, hpThayDoi=0.6, holdsPlace=True)
            else:
                stands_in(s, x, FLOOR, s.put("daylight/paper-soldier", x, FLOOR), s.hidden("daylight/paper-soldier-folded", x, FLOOR), 3.0)
    s.put("jar", 74, FLOOR)
    s.put("jar", 75.1, FLOOR)
    s.put("breakables/crate", 79, FLOOR)
    s.foe("archer", 104, FLOOR, hpThayDoi=0.6)
    s.put("jar", 110, FLOOR)
    s.put("pickups/health", 114, FLOOR + 1.4)
    s.put("checkpoint", 125, FLOOR)
    s.trail(69.6, FLOOR + 1.4, 3)
    s.trail(99, FLOOR + 1.4, 3)
    s.trail(116, FLOOR + 1.4, 3)
    s.lantern(1.6, FLOOR)
    s.lantern(56, FLOOR)
    s.lantern(81.4, FLOOR)
    s.lantern(107, FLOOR)
    s.lantern(129, FLOOR)
    room(s, ("cabinets", 58.6, FLOOR), ("dummies", 72, FLOOR), ("masks", 77, FLOOR), ("shelves", 101, FLOOR), ("drying", 119, FLOOR))
    tailor(s, ("paper-chain", 64, FLOOR + 6), ("paper-chain", 89, FLOOR + 6), ("pincushion", 112, FLOOR))
    s.grass(402)
    return s


def drawn():
    """A tailor: three stitches, a pause, and a long one. Then two. At the end of the corridor is a door, and it is a drawing; beside it hangs a drawing of a door, and a dash goes through it."""
    s = Segment("b40-3-drawn", 116, 30)
    s.ground((0, FLOOR), (116, FLOOR))
    ceiling(s, 0, 116)
    s.door("doors/gate", 8, FLOOR, TOP)
    s.fight(11, FLOOR, 28, "thruster+plain", "thruster+plain thruster+plain soldier")
    s.area("plank", 17, 11.4, 4, 0.5)
    s.area("plank", 29, 11.4, 4, 0.5)
    s.put("pickups/health", 31, 13)
    s.door("doors/slab", 37.2, FLOOR, TOP)
    s.put("traps/floor-spikes", 73, FLOOR)  # nobody leans on a drawing for long
    s.put("jar", 43, FLOOR)
    s.put("jar", 44.1, FLOOR)
    s.foe("soldier", 52, FLOOR, hpThayDoi=0.6)
    s.put("sign", 64, FLOOR, key="D", words="through the drawing")
    tailor(s, ("drawn-door", 69, FLOOR))
    s.door("daylight/drawn-blind", 74, FLOOR, TOP)
    s.area("plank", 57, 11.4, 3, 0.5)
    s.block(64.4, 14.2, 8.5, 0.8)
    s.put("daylight/paper-moon", 65, 15)
    s.block(64.4, 18.2, 2, 1.8)
    s.put("scroll", 69, 16.4)
    s.foe("knifer", 84, FLOOR, hpThayDoi=0.6)
    s.foe("soldier", 94, FLOOR, hpThayDoi=0.6)
    s.put("breakables/crate", 80, FLOOR)
    s.put("jar", 99, FLOOR)
    s.put("pickups/health", 102, FLOOR + 1.4)
    s.put("checkpoint", 109, FLOOR)
    s.trail(46, FLOOR + 1.4, 3)
    s.trail(86, FLOOR + 1.4, 3)
    s.lantern(3, FLOOR)
    s.lantern(40.6, FLOOR)
    s.lantern(60.4, FLOOR, mirrored=True)
    s.lantern(77.4, FLOOR)
    s.lantern(105, FLOOR)
    room(s, ("loom", 48, FLOOR), ("costumes", 55.6, FLOOR), ("shelves", 89.4, FLOOR), ("portrait", 97, FLOOR), ("dummies", 113, FLOOR))
    tailor(s, ("paper-chain", 24, FLOOR + 7), ("pincushion", 91, FLOOR))
    s.grass(403)
    return s


def boxes():
    """A ledge between boxes. Out of each leaps a doll on a spring, once. Behind the last one stand two who laugh about it."""
    s = Segment("b40-4-boxes", 112, 32)
    s.ground((0, FLOOR), (14, FLOOR), (14, 10), (66, 10), (66, FLOOR), (112, FLOOR))
    ceiling(s, 0, 112, 22)
    for x in (24, 36, 48, 58):
        s.put("daylight/doll-box", x, 10, layer="Scenery")
        s.foe("jumping-doll", x, 10, hpThayDoi=0.6)
    s.put("platforms/health-block", 30, 13.2)
    s.put("platforms/power-block", 42, 13.2)
    s.area("scripts/show", 40.8, 14, 2.4, 2.6, HienOBJ=Ref(s.hidden("weapons/wheel", 42, 14.7)))  # who takes what is in it has a wheel of blades, too
    s.arc("coin", 50, 56, 13, 0.8, 4)
    s.foe("knifer", 72, FLOOR, hpThayDoi=0.6)
    s.foe("knifer", 75, FLOOR, hpThayDoi=0.6)
    s.foe("hammerer", 90, FLOOR, hpThayDoi=0.6)
    s.put("jar", 81, FLOOR)
    s.put("jar", 82.1, FLOOR)
    s.put("jar", 83.2, FLOOR)
    s.put("pickups/health", 96, FLOOR + 1.4)
    s.put("checkpoint", 104, FLOOR)
    s.trail(5, FLOOR + 1.4, 4)
    s.trail(85, FLOOR + 1.4, 3)
    s.lantern(3, FLOOR)
    s.lantern(18, 10)
    s.lantern(63, 10, mirrored=True)
    s.lantern(86, FLOOR)
    s.lantern(108, FLOOR)
    room(s, ("scissors", 10, FLOOR), ("shelves", 78, FLOOR), ("cabinets", 94, FLOOR), ("masks", 100, FLOOR))
    tailor(s, ("paper-chain", 33, 17), ("paper-chain", 53, 17), ("button-drawers", 21, 10))
    s.grass(404)
    return s


def cutting():
    """The cutting room: its floor is paper, and three below it is another. Who dashes falls through, and comes up behind them. Then a table with one's measurements, and somebody has begun the scarf."""
    s = Segment("b40-5-cutting", 104, 30)
    # At both ends the lower floor is longer than the paper: there one climbs out.
    # The paper is so long that both ends of a wave come on it: nobody gets away from a step.
    s.ground((0, FLOOR), (11, FLOOR), (11, 6.4), (12.4, 6.4), (12.4, 4.8), (39.6, 4.8), (39.6, 6.4), (41, 6.4), (41, FLOOR), (104, FLOOR))
    ceiling(s, 0, 104)
    s.door("doors/gate", 7, FLOOR, TOP)
    for i in range(8):
        s.put("daylight/paper-floor", 15.5 + 3 * i, FLOOR - 0.15)
    s.fight(10, FLOOR, 32, "thruster+plain thruster+plain", "knifer+plain soldier+plain thruster+plain")
    s.put("pickups/health", 26, 6.2)
    s.area("plank", 23, 11.6, 5, 0.5)
    s.door("doors/slab", 43, FLOOR, TOP)
    tailor(s, ("measurements", 56, FLOOR), ("paper-self", 61, FLOOR), ("pincushion", 49, FLOOR), ("covered-mirror", 69, FLOOR))
    room(s, ("bales", 52, FLOOR), ("loom", 75, FLOOR), ("costumes", 97, FLOOR))
    s.put("jar", 64.4, FLOOR)
    s.put("jar", 65.5, FLOOR)
    s.put("gate", 85, FLOOR)
    s.arc("coin", 76, 82, FLOOR + 1.4, 1.4, 6)
    s.trail(48, FLOOR + 1.4, 3)
    s.lantern(3, FLOOR)
    s.lantern(46, FLOOR)
    s.lantern(72, FLOOR)
    s.lantern(94, FLOOR, mirrored=True)
    s.grass(405)
    return s


if __name__ == "__main__":
    for segment in (hanging(), floors(), drawn(), boxes(), cutting()):
        segment.save()
