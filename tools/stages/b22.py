"""The Frozen Ferry, at two: the lake froze in autumn and then sank a little. Between the ice and the water there is a room with a blue ceiling."""
from tiled import Segment, Ref
from b16 import snow, winter, fire

ICE = "#A9C4E6"
LAKE, BED = 18, 13.2  # the ice, and the floor below it


def floe(s, *places, **fields):
    """Thin ice, by its middle: it goes down with whoever stands there, and comes up again."""
    for x in places:
        s.put("frost/floe", x, LAKE, **fields)


def ice(s, x0, x1):
    """Firm ice over the room."""
    s.block(x0, LAKE - 1, x1 - x0, 1)


def below(s, x0, x1):
    s.area("frost/ice-room", x0, BED, x1 - x0, LAKE - BED - 0.6)


def stair(x):
    """The way up out of the room, as corners of the ground."""
    return [(x, BED), (x, BED + 2.4), (x + 3, BED + 2.4), (x + 3, LAKE)]


def landing():
    """Lành sits by his fire beside the ferry. Thin ice goes down with you, and below it is quiet. A hound keeps to his own piece of ice, and three have a jetty."""
    s = Segment("b22-1-landing", 160, 40, ICE)
    s.ground(
        (0, LAKE),
        (36, LAKE),
        (36, BED),
        *stair(58),
        (82, LAKE),
        (82, LAKE - 2.6),
        (86, LAKE - 2.6),
        (86, LAKE),
        (108, LAKE),
        (108, LAKE - 2.6),
        (112, LAKE - 2.6),
        (112, LAKE),
        (160, LAKE)
    )
    fire(s, 12, LAKE)
    near = s.put("people/lanh", 15, LAKE, QId=203, actorId="Lanh")
    s.put("errands/change", 15, LAKE + 2, objectId="b22-lanh-near", target=Ref(near), defaultActive=True)
    s.put("sign", 29, LAKE, key="!", words="thin ice sinks")
    # the first room: nothing but coins
    below(s, 36, 61)
    floe(s, 38)
    ice(s, 40, 47)
    floe(s, 49)
    ice(s, 51, 55)
    s.trail(41, BED + 1.2, 5)
    s.put("gem", 53, BED + 1.4)
    s.put("jar", 51, BED)
    s.arc("coin", 45, 53, LAKE + 1.6, 0.6, 5)
    s.foe("bone-swordsman", 68, LAKE, hpThayDoi=0.6)
    s.put("checkpoint", 75, LAKE)
    fire(s, 78.6, LAKE)
    s.area("thorns", 82, LAKE - 2.6, 4, 0.6)
    s.area("thorns", 108, LAKE - 2.6, 4, 0.6)
    s.foe("hound", 99, LAKE, hpThayDoi=0.7)
    s.area("plank", 90, LAKE + 3.4, 4, 0.5)
    s.put("gem", 92, LAKE + 5)
    # the jetty
    s.passage("doors/gate", 118, LAKE)
    s.fight(121, LAKE, 28, "knifer+plain knifer+plain", "bone-swordsman bat+plain knifer+plain")
    s.passage("doors/slab", 147.4, LAKE)
    fire(s, 135, LAKE, 0.8)
    s.area("plank", 125, LAKE + 3.2, 4, 0.5)
    s.area("plank", 139, LAKE + 3.2, 4, 0.5)
    s.put("pickups/health", 141, LAKE + 4.8)
    s.put("jar", 152, LAKE)
    s.put("jar", 153.1, LAKE)
    s.put("big-coin", 110, LAKE + 5)
    s.trail(5, LAKE + 1.4, 3)
    s.trail(62.6, LAKE + 1.4, 3)
    s.lantern(3, LAKE)
    s.lantern(32.6, LAKE)
    s.lantern(64, LAKE, mirrored=True)
    s.lantern(88, LAKE)
    s.lantern(114.6, LAKE)
    s.lantern(150.6, LAKE, mirrored=True)
    winter(s, ("landing", 22, LAKE), ("logs", 12, LAKE), ("ice-boat", 71, LAKE))
    snow(s, ("hut", 7.4, LAKE), ("drift-1", 33.6, LAKE), ("stone-lamp", 104.6, LAKE), ("flags", 95, LAKE), ("drift-2", 115, LAKE))
    snow(s, ("cedar-2", 1.2, LAKE), ("cedar-1", 33.8, LAKE), ("cedar-3", 80.4, LAKE), ("cedar-1", 105.4, LAKE), ("cedar-2", 156.6, LAKE))
    s.grass(221)
    return s


def roads():
    """Two roads: on the ice they bite, below it there is no fire. Each floe leads from one to the other, also in the middle of a fight."""
    s = Segment("b22-2-roads", 142, 40, ICE)
    s.ground((0, LAKE), (16, LAKE), (16, BED), *stair(108), (142, LAKE))
    fire(s, 6, LAKE)
    s.put("checkpoint", 10, LAKE)
    below(s, 16, 111)
    spots = (20, 46, 70, 94)
    floe(s, *spots)
    for x0, x1 in zip((16, *[x + 2 for x in spots]), (*[x - 2 for x in spots], 105)):
        ice(s, x0, x1)
    # above
    s.foe("hound", 36, LAKE, hpThayDoi=0.7)
    s.foe("bone-swordsman", 55, LAKE, hpThayDoi=0.7)
    s.foe("bone-swordsman", 63, LAKE, hpThayDoi=0.7)
    s.foe("archer", 88, LAKE, hpThayDoi=0.7)
    s.foe("bone-swordsman", 101, LAKE, hpThayDoi=0.6)
    s.behind("hound", 74, LAKE)
    fire(s, 58.6, LAKE, 0.8)
    s.area("plank", 78, LAKE + 3.4, 4, 0.5)
    s.put("gem", 80, LAKE + 5)
    s.put("pickups/health", 75, LAKE + 1.4)
    # below
    s.foe("bat", 34, 15.4, hpThayDoi=0.6)
    s.foe("bat", 80, 15.4, hpThayDoi=0.6)
    s.trail(24, BED + 1.2, 6)
    s.trail(50, BED + 1.2, 6)
    s.put("gem", 60, BED + 1.4)
    s.put("jar", 64, BED)
    s.put("jar", 65.1, BED)
    s.put("jar", 66.2, BED)
    s.put("pickups/purse", 86, BED + 1.4)
    s.trail(74, BED + 1.2, 4)
    s.put("scroll", 100, BED + 1.6)
    fire(s, 118, LAKE, 1.2)
    s.put("checkpoint", 122, LAKE)
    s.put("jar", 127, LAKE)
    s.put("jar", 128.1, LAKE)
    s.put("people/pilgrim-waits", 115.4, LAKE)
    s.foe("bone-swordsman", 134, LAKE, hpThayDoi=0.6)
    s.put("big-coin", 46, LAKE + 5)
    s.trail(130, LAKE + 1.4, 4)
    s.lantern(3, LAKE)
    s.lantern(27, LAKE)
    s.lantern(52, LAKE, mirrored=True)
    s.lantern(76, LAKE)
    s.lantern(113, LAKE)
    s.lantern(138, LAKE)
    winter(s, ("ice-boat", 84, LAKE), ("logs", 118, LAKE))
    snow(
        s,
        ("flags", 31, LAKE),
        ("sled", 61, LAKE),
        ("drift-1", 40, LAKE),
        ("drift-2", 74, LAKE),
        ("arch", 134, LAKE),
        ("fence", 99, LAKE),
        ("drift-1", 125, LAKE),
    )
    snow(s, ("cedar-1", 1.4, LAKE), ("cedar-3", 13.4, LAKE), ("cedar-2", 112.4, LAKE), ("cedar-1", 140, LAKE))
    s.grass(222)
    return s


def ferry():
    """The ferry takes its time, and two on the far bank have time, too. Half-way a window shines below a floe: the ferryman's kitchen."""
    s = Segment("b22-3-ferry", 150, 42, ICE)
    deep, bottom = 12, 16.2  # of the kitchen and of the water
    s.ground(
        (0, LAKE),
        (14, LAKE),
        (14, bottom),
        (20, bottom),
        (20, deep),
        (51.6, deep),
        (51.6, LAKE),
        (60, LAKE),
        (60, LAKE + 1.6),
        (72, LAKE + 1.6),
        (76, LAKE),
        (93.8, LAKE),
        (95, LAKE - 0.5),
        (101, LAKE - 0.5),
        (102.2, LAKE),
        (150, LAKE),
    )
    s.block(20, bottom - 0.6, 7, 0.6)
    s.block(27, bottom - 0.6, 1, 2.2)
    s.block(32, bottom - 0.6, 1, 2.2)
    s.block(33, bottom - 0.6, 13, 0.6)
    s.block(46, bottom - 0.6, 2.2, LAKE - bottom + 0.6)
    s.put("checkpoint", 6, LAKE)
    fire(s, 9.6, LAKE)
    s.area("water/pond", 14, bottom, 13, 1.6, openSides=True)
    s.area("water/pond", 33, bottom, 13, 1.6, openSides=True)
    s.shuttle("frost/ferry", 17, LAKE + 0.4, (26, 0), speed=2.4)
    floe(s, 30)
    s.put("scroll", 30, LAKE + 7.4)
    s.arc("coin", 25, 35, LAKE + 3.4, 1.6, 5)
    s.foe("archer", 63, LAKE + 1.6, holdsPlace=True, tamNhinRange=26.0, hpThayDoi=0.6)
    s.foe("archer", 67, LAKE + 1.6, holdsPlace=True, tamNhinRange=26.0, hpThayDoi=0.6)
    s.foe("bat", 26, LAKE + 6, hpThayDoi=0.6)
    s.foe("bat", 36, LAKE + 7, hpThayDoi=0.6)
    s.foe("bat", 44, LAKE + 8, hpThayDoi=0.6)
    # the kitchen
    s.area("frost/house-room", 20, deep, 28.2, 3.6, tint="#FFD0A0")
    s.area("frost/ice-room", 48.2, deep, 3.4, LAKE - deep)  # the steam has melted a way out
    winter(s, ("stove", 37, deep))
    s.put("errands/oar", 37, deep + 3.2)
    s.area("places/warm", 26, deep, 22, 3.6)
    s.put("pickups/relic", 41, deep, relic="atf002")
    s.put("jar", 22, deep)
    s.put("jar", 23.1, deep)
    s.put("jar", 24.2, deep)
    s.put("pickups/health", 44, deep + 1.4)
    s.put("people/cat", 33.6, deep)
    s.put("gem", 21.4, deep + 1.4)
    s.area("wind/updraft", 48.4, deep, 3, LAKE + 0.8 - deep)
    s.row("coin", [(49.9, 13.6 + 1.7 * i) for i in range(3)])
    # the island
    s.put("checkpoint", 84, LAKE)
    fire(s, 80.6, LAKE)
    s.put("water/shallows", 98, LAKE - 0.5)
    s.area("places/warm", 92, LAKE, 12, 3.4)
    s.put("errands/plum-blossom", 107, LAKE + 3.4)
    bather = Ref(s.put("people/pilgrim-waits", 90, LAKE))
    other = Ref(s.foe("toad", 90, LAKE, hpThayDoi=0.6))
    s.hide()
    s.area(
        "sights/exchange", 85, LAKE, 1, 4, AnObj=bather, HienObj=other
    )  # not everybody who wants to bathe is a pilgrim; in the water nobody could strike him
    paid = Ref(s.hidden("pickups/purse", 103, LAKE + 1.2))
    s.put("errands/change", 103, LAKE + 3, objectId="b22-bath-paid", target=paid, defaultActive=False)
    s.put("people/passenger", 114, LAKE, QId=203, actorId="Passenger")
    s.foe("bone-swordsman", 126, LAKE, hpThayDoi=0.6)
    s.foe("knifer", 132, LAKE, hpThayDoi=0.6)
    s.put("jar", 138, LAKE)
    s.put("jar", 139.1, LAKE)
    s.trail(87, LAKE + 1.4, 3)
    s.trail(117, LAKE + 1.4, 4)
    s.put("big-coin", 98, LAKE + 5)
    s.lantern(2.6, LAKE)
    s.lantern(57, LAKE, mirrored=True)
    s.lantern(78, LAKE)
    s.lantern(110.6, LAKE)
    s.lantern(122, LAKE)
    s.lantern(147, LAKE)
    winter(s, ("plum", 106, LAKE), ("bath-rocks", 98, LAKE), ("landing", 116, LAKE))
    s.stand(("shelves", 28.4, deep), folder="indoors-road")
    snow(
        s,
        ("drift-1", 55, LAKE),
        ("stone-lamp", 71, LAKE + 1.6),
        ("drift-2", 89, LAKE),
        ("fence", 135, LAKE),
        ("flags", 143, LAKE),
        ("cedar-2", 1, LAKE),
        ("cedar-3", 74.6, LAKE + 0.5),
        ("cedar-1", 88, LAKE),
        ("cedar-2", 129, LAKE),
    )
    s.grass(223)
    return s


def banks():
    """No ground at all: two banks with a fire, thin ice between them, and hounds that keep to their side. Lành sits at the other landing. He walked."""
    s = Segment("b22-4-banks", 116, 40, ICE)
    a, left, right = 17, 25, 38.6  # where the fight begins, and the edges of the banks
    s.ground((0, LAKE), (left, LAKE), (left, BED), (right, BED), (right, LAKE), (116, LAKE))
    s.put("checkpoint", 5, LAKE)
    fire(s, 8.6, LAKE)
    s.passage("doors/gate", 13, LAKE)
    s.fight(a, LAKE, 30, "hound+plain hound+plain", "archer+post bat+plain archer+post")
    below(s, left, right)
    floe(s, *[left + 2.7 + 4.1 * i for i in range(3)])
    fire(s, 21, LAKE, 0.7)
    fire(s, right + 1, LAKE, 0.6)
    s.area("plank", left + 4.8, LAKE + 3.4, 4, 0.5)
    s.put("pickups/health", left + 6.8, LAKE + 5.2)
    winter(s, ("bones", left + 11, BED))
    s.put("gem", left + 10.4, BED + 1.4)
    s.put("gem", left + 11.8, BED + 1.4)
    s.passage("doors/slab", a + 28.2, LAKE)
    s.put("jar", 54, LAKE)
    s.put("jar", 55.1, LAKE)
    s.put("jar", 56.2, LAKE)
    s.foe("bone-swordsman", 66, LAKE, hpThayDoi=0.6)
    s.behind("hound", 62.6, LAKE)
    fire(s, 74, LAKE)
    s.put("people/lanh", 77, LAKE, QId=203, actorId="Lanh")
    s.put("gate", 97, LAKE)
    s.arc("coin", 86, 94, LAKE + 1.4, 1.6, 7)
    s.lantern(2.6, LAKE)
    s.lantern(51, LAKE)
    s.lantern(70, LAKE, mirrored=True)
    s.lantern(90, LAKE)
    s.lantern(108, LAKE, mirrored=True)
    winter(s, ("landing", 83, LAKE), ("logs", 74, LAKE))
    snow(s, ("drift-1", 62.6, LAKE), ("sled", 104, LAKE), ("cedar-1", 1, LAKE), ("cedar-3", 68, LAKE), ("cedar-2", 91.6, LAKE), ("cedar-1", 112, LAKE))
    s.grass(224)
    return s


if __name__ == "__main__":
    for segment in (landing(), roads(), ferry(), banks()):
        segment.save()
