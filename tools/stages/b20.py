"""Downhill, at one: the post road runs downhill for as long as anybody can remember. Then it runs up."""
from tiled import Segment, Ref
from b16 import snow, winter, fire

ICE = "#A9B8E6"
TOP = 96  # how high the maps are


def hill(name, width, lift=0):
    return Segment(name, width, TOP, ICE, lift)


def edge():
    """Uncle Ba has rolled a snowball to the edge; move three is in it. A wire and a log for whoever stops; then a hollow, and somebody who goes over in it."""
    s = hill("b20-1-edge", 150, 26)
    s.ground(
        (0, 44), (34, 44), (38, 42), (54, 42), (60, 39), (72, 39), (76, 36.6), (98, 36.6), (102, 38.6), (112, 38.6), (116, 36), (140, 36), (144, 38), (150, 38)
    )
    s.put("people/ba", 20, 44, QId=206, actorId="UncleBa")
    s.put("snow-road/snowball", 17.4, 44, layer="Scenery")
    fire(s, 6.6, 44)
    s.put("sign", 27, 44, key="!", words="keep running")
    # a small one shows what is to come, and hurts nobody
    s.line("traps/snowball", (22.6, 44), (34, 44), (38, 42), (54, 42), (60, 39), (71, 39), lead=7.0, speed=8.4, isHarmless=True, Scale="0.3, 0.3, 1")
    s.put("traps/log", 47, 42)
    s.arc("coin", 42, 53, 43.4, 0.4, 7)
    s.put("traps/log", 66, 39)
    s.put("checkpoint", 58, 40)
    fire(s, 55, 41.6)
    s.put("sign", 69.5, 39, key="A A", words="jump over the wheel")
    s.foe("wheel", 90, 36.6, hpThayDoi=0.7)
    s.area("plank", 79, 40.2, 4, 0.5)
    s.area("plank", 92, 40.2, 4, 0.5)
    s.put("gem", 94, 42)
    fire(s, 107, 38.6)
    s.put("jar", 104, 38.6)
    s.put("jar", 109.6, 38.6)
    s.foe("wheel", 121, 36, hpThayDoi=0.8)
    s.foe("wheel", 137, 36, hpThayDoi=0.8)
    s.put("pickups/health", 111, 40)
    s.area("plank", 119, 39.6, 4, 0.5)
    s.area("plank", 134, 39.6, 4, 0.5)
    s.put("pickups/health", 136, 41)
    s.trail(29.4, 45.4, 3)
    s.arc("coin", 83.6, 91.4, 42, 1, 5)
    s.put("big-coin", 128, 43)
    s.lantern(2.4, 44)
    s.lantern(32, 44)
    s.lantern(63.9, 39)
    s.lantern(101, 38, mirrored=True)
    s.lantern(111, 38.6)
    s.lantern(147, 38, mirrored=True)
    snow(
        s,
        ("steps", 24, 44),
        ("sled", 45, 42),
        ("fence", 40, 42),
        ("fence", 50, 42),
        ("banner", 62, 39),
        ("flags", 87, 36.6),
        ("statues", 106, 38.6),
        ("drift-1", 122, 36),
        ("drift-2", 78, 36.6),
        ("drift-2", 139, 36),
    )
    snow(
        s,
        ("cedar-1", 1, 44),
        ("cedar-2", 35.4, 42.2),
        ("cedar-3", 56.6, 39.8),
        ("cedar-1", 75, 36.4),
        ("cedar-3", 99.4, 36.4),
        ("cedar-2", 114, 36),
        ("cedar-1", 142, 35.8),
    )
    winter(s, ("two-ways", 30, 44), ("logs", 6.6, 44), ("logs", 107, 38.6))
    s.grass(201)
    return s


def steps():
    """Down the steps, with a log over every second one and somebody between. A bend with a fire; two shoot from above, and two go over."""
    s = hill("b20-2-steps", 140, 26)
    line = [
        (0, 38),
        (12, 38),
        (12, 36),
        (21, 36),
        (21, 35.2),
        (16, 35.2),
        (16, 31),
        (24.4, 31),
        (24.4, 34),
        (30, 34),
    ]  # under the first step somebody has hidden something
    for i in range(2, 6):
        line += [(12 + 9 * i, 36 - 2 * i), (21 + 9 * i, 36 - 2 * i)]
    s.area("roadside/cave", 15.8, 30.8, 3.8, 4.6, isOpenRight=True)
    s.put("scroll", 17.6, 32.4)
    s.put("jar", 19.4, 31)
    s.ground(*line, (66, 24), (140, 24))
    s.put("checkpoint", 8, 38)
    fire(s, 4.6, 38)
    for i in (1, 3, 5):
        s.put("traps/log", 19.6 + 9 * i, 36 - 2 * i)
    for i in (0, 2, 4):
        s.foe("bone-swordsman", 17.4 + 9 * i, 36 - 2 * i)
    for i in range(6):
        s.arc("coin", 20 + 9 * i, 23 + 9 * i, 37.6 - 2 * i, 0.6, 3)
    s.put("pickups/health", 22.8, 36.6)
    s.put("pickups/health", 69, 25.4)
    s.put("checkpoint", 73, 24)
    fire(s, 76, 24)
    s.passage("doors/gate", 81, 24)
    s.fight(84, 24, 30, "wheel+plain archer+plain", "archer+plain bone-swordsman+plain wheel+plain")
    fire(s, 99, 24, 1.2)
    s.area("plank", 87, 28, 5, 0.5)
    s.area("plank", 101.6, 28, 5, 0.5)
    s.put("gem", 99, 31)
    s.arc("coin", 94, 104, 29, 1, 5)
    s.put("pickups/health", 104, 29.6)
    s.passage("doors/slab", 112.2, 24)
    s.put("pickups/health", 121, 25.4)
    s.foe("bone-swordsman", 133, 24, hpThayDoi=0.6)
    s.put("jar", 124, 24)
    s.put("jar", 125.1, 24)
    s.put("breakables/crate", 127, 24)
    s.put("big-coin", 130, 29)
    s.lantern(2, 38)
    s.lantern(69.4, 24)
    s.lantern(119.4, 24, mirrored=True)
    s.lantern(137, 24, mirrored=True)
    snow(s, ("tablets", 70.4, 24), ("arch", 132, 24), ("drift-1", 86, 24), ("drift-2", 112, 24))
    snow(
        s,
        ("cedar-2", 10.6, 38),
        ("cedar-3", 19, 36),
        ("cedar-3", 37, 32),
        ("cedar-3", 55, 28),
        ("banner", 26.6, 34),
        ("banner", 44.6, 30),
        ("stone-lamp", 35, 32),
        ("stone-lamp", 62.4, 26),
        ("cedar-1", 78, 24),
        ("cedar-2", 122.6, 24),
        ("cedar-1", 135, 24),
    )
    s.grass(202)
    s.lookout(21, 36)
    return s


def notches(x0, y0, x1, y1, *pits):
    """A straight slope with pits, each as (from, how wide, how deep), and with steps where that is less than nothing; gives back its points, and its height anywhere."""
    at = lambda x: round(y0 + (y1 - y0) * (x - x0) / (x1 - x0), 2)
    line = [(x0, y0)]
    for x, width, deep in pits:
        floor = min(at(x), at(x + width)) - deep if deep > 0 else at(x) - deep
        line += [(x, at(x)), (x, floor), (x + width, floor), (x + width, at(x + width))]
    return line + [(x1, y1)], at


def ball():
    """Something is coming: as high as the road, and nearly as quick as you. Over pits, blocks of ice and a log; half-way there is a hole for whoever would rather duck."""
    s = hill("b20-3-ball", 232, 0)
    pits = ((58, 4, 2), (71, 2, -1.5), (84, 4.6, 2), (112, 3.4, 3), (126, 2, -1.5), (138, 5, 2), (154, 2, -1.5), (168, 5, 2))
    line, at = notches(34, 50, 192, 20, *pits)
    s.ground((0, 50), *line, (193, 12), (201, 12), (201, 20), (232, 20))
    s.put("checkpoint", 8, 50)
    fire(s, 4.4, 50)
    s.put("sign", 24, 50, key="!", words="don't look round")
    s.block(8, 57, 13, 1)
    s.put("people/ba", 11.4, 58)
    s.put("people/far-voice", 12, 50, QId=206, actorId="UncleBa", speaker=Ref(s.put("scripts/waypoint", 15.6, 58.4)))
    s.line("traps/snowball", (18, 58), (22.4, 58), (24, 50), (34, 50), (192, 20), (197, 13), lead=5.5, speed=7.6)
    for x, width, deep in pits:
        if deep == 2:
            s.area("thorns", x, min(at(x), at(x + width)) - deep, width, 0.7)
        if deep > 0:
            s.arc("coin", x - 0.6, x + width + 1.4, at(x + width) + 2.8, 1, 4)
    s.put("pickups/soul", 113.7, at(115.4) - 2)
    s.put("places/ember", 120, at(120))
    snow(s, ("stone-lamp", 120, at(120) - 0.1))
    s.put("jar", 112.8, at(115.4) - 3)
    s.put("traps/log", 100, at(100))
    s.put("traps/log", 181, at(181))
    for x in (49, 121, 162):
        s.foe("bone-swordsman", x, at(x), hpThayDoi=0.3)  # nobody has told them what is coming
    for x in (46, 76, 94, 131, 150, 160):
        s.put("coin", x, at(x) + 1.4)
    for x in (66, 104, 146, 178):
        fire(s, x, at(x), 1.7)  # who runs past them warms his hands
    s.foe("bone-swordsman", 219, 20, hpThayDoi=0.6)
    s.foe("bat", 226, 27, hpThayDoi=0.6)
    s.put("checkpoint", 208, 20)
    fire(s, 212, 20)
    s.put("jar", 217, 20)
    s.put("jar", 218.1, 20)
    s.put("pickups/health", 222, 21.4)
    s.put("gem", 197, 16)
    s.lantern(2, 50)
    s.lantern(31, 50)
    s.lantern(205, 20, mirrored=True)
    s.lantern(228, 20)
    for i, x in enumerate((42, 66, 92, 120, 133, 162, 176)):
        snow(s, (f"cedar-{i % 3 + 1}", x, at(x) - 0.4))
    snow(
        s,
        ("banner", 27, 50),
        ("banner", 38, at(38)),
        ("old-pine", 106, at(106) - 0.6),
        ("icefall", 145, at(145) - 0.8),
        ("hut", 225, 20),
        ("cedar-2", 215, 20),
        ("drift-1", 220, 20),
    )
    s.grass(203)
    return s


def uphill():
    """The same hill, upwards, under roofs that keep off the snow. Behind a ball that goes up you are safe; at the end of its way there is a hole."""
    s = hill("b20-4-uphill", 100, 0)
    line, x, y = [(0, 20), (10, 20)], 10, 20
    for i in range(2):
        line += [(x + 20, y + 5), (x + 23, y + 5), (x + 23, y + 2.2), (x + 26.4, y + 2.2), (x + 26.4, y + 5), (x + 40, y + 5)]
        s.roof(y + 11.8, (x + 3, y + 6.1), (x + 20, y + 10.2), (x + 33, y + 10.2))
        s.area("water/wet-wall", x + 2.6, y + 6.1, 0.4, 5.7)  # nobody goes over the roofs
        s.line("traps/snowball", (x + 2, y + 0.5), (x + 20, y + 5), (x + 31.4, y + 5), rollsBack=True, speed=5.0, Scale="0.55, 0.55, 1")
        s.put("gem" if i != 1 else "scroll", x + 24.7, y + (3.6 if i != 1 else 8.6))
        s.row("coin", [(x + 5 + 3.5 * i, round(y + 2.85 + 0.875 * i, 2)) for i in range(5)])
        fire(s, x + 37, y + 5, 0.8)
        s.put("pickups/health", x + 33, y + 6.4)
        s.put("pickups/health", x + 28, y + 6.4)
        s.put("checkpoint", x + 35, y + 5)
        s.foe("bone-swordsman", x + 37.6, y + 5, hpThayDoi=0.3, holdsPlace=True, tamNhinRange=5.0)  # he warms his hands
        s.lantern(x + 39.4, y + 5)
        x, y = x + 40, y + 5
    s.ground(*line, (100, 30))
    s.put("pickups/relic", 62, 36.8, relic="atf020")
    s.trail(68, 38.2, 3)  # but whoever looks back may
    s.foe("bat", 66, 32.6, hpThayDoi=0.6)
    s.foe("sleeper", 74.7, 27.2, hpThayDoi=0.5, spawnDistance=9.0)  # the second hole is taken
    s.foe("bone-swordsman", 8, 20, hpThayDoi=0.5)
    s.put("pickups/health", 5.6, 21.4)
    s.lantern(4, 20)
    snow(s, ("drift-1", 7, 20), ("cedar-2", 1.6, 20), ("cedar-3", 94, 30), ("sled", 96, 30))
    s.grass(204)
    return s


def top():
    """Uncle Tu has the other half of the board on his knees. Something large arrives behind you, slowly."""
    s = hill("b20-5-top", 96, -5)
    s.ground((0, 35), (16, 35), (22, 38), (96, 38))
    s.put("people/tu", 40, 38, QId=206, actorId="UncleTu")
    fire(s, 44, 38)
    s.line("traps/snowball", (7, 35), (16, 35), (22, 38), (36.2, 38), lead=16.5, speed=10.5, arrives=True)
    s.put("jar", 51, 38)
    s.put("jar", 52.1, 38)
    s.put("gate", 70, 38)
    s.arc("coin", 58, 66, 39.4, 1.6, 7)
    s.trail(46.4, 39.4, 3)
    s.trail(24, 39.4, 4)
    s.lantern(20, 37)
    s.lantern(48.6, 38)
    s.lantern(66, 38)
    s.lantern(78, 38, mirrored=True)
    s.area("roadside/clearing", 26, 38, 26, 14)
    snow(s, ("bell-house", 87, 38), ("tablets", 56, 38), ("fence", 59, 38), ("drift-2", 74, 38), ("cedar-1", 12, 35), ("cedar-2", 75, 38), ("cedar-3", 62, 38))
    winter(s, ("snowball", 80, 38))
    s.grass(205)
    return s


if __name__ == "__main__":
    for segment in (edge(), steps(), ball(), uphill(), top()):
        segment.save()
