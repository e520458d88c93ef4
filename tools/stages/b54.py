"""The Ink Lake, at five: all that was ever written was in here before, and not yet in order. Whoever swims has no hand free."""
from tiled import Segment, Ref

FLOOR = 8
GREY = "#D8D8EC"
HIGH = 9.6  # the last island


def things(s, *pieces):
    s.stand(*pieces, folder="gorge-road", Colour=GREY)


def road(s, *pieces):
    s.stand(*pieces, folder="ember-road", Colour=GREY)


def ink(s, x, width, bottom=4.0, depth=3.6, **fields):
    return s.area("water/ink", x, bottom, width, depth, **fields)


def pool():
    """A man draws ink with a ladle. On the far bank somebody waits until one is in it; then three gourds hang over a wider one, and two archers have the same thought."""
    s = Segment("b54-1-pool", 132, 30, GREY)
    s.ground((0, FLOOR), (28, FLOOR), (28, 4), (40, 4), (40, FLOOR), (68, FLOOR), (68, 4), (98, 4), (98, FLOOR), (132, FLOOR))
    s.put("people/ink-drawer", 15, FLOOR, QId=454, actorId="InkDrawer")
    s.put("sign", 23, FLOOR, key="!", words="throw first, then swim")
    ink(s, 28, 12)
    s.put("pickups/relic", 29.4, 7.4, relic="atf008")
    s.foe("soldier", 43, FLOOR, hpThayDoi=0.6, holdsPlace=True)
    s.foe("soldier", 53, FLOOR, hpThayDoi=0.6)
    s.foe("archer", 58, FLOOR, hpThayDoi=0.6)
    s.area("plank", 49, FLOOR + 3.6, 5, 0.5)
    s.put("gem", 51.5, FLOOR + 5.4)
    s.put("checkpoint", 63, FLOOR)
    ink(s, 68, 30)
    for x in (74, 83, 92):
        s.put("traps/poison-mine", x, FLOOR + 1.3)
    s.put("traps/mine", 78.5, FLOOR + 5)
    s.put("traps/mine", 87.5, FLOOR + 5)
    s.trail(70, FLOOR, 3, 2)
    s.trail(79, FLOOR, 3, 2)
    s.foe("archer", 101, FLOOR, hpThayDoi=0.6, holdsPlace=True)
    s.foe("archer", 105, FLOOR, hpThayDoi=0.6, holdsPlace=True)
    s.put("pickups/health", 112, FLOOR + 1.4)
    s.put("jar", 116, FLOOR)
    s.put("jar", 117.1, FLOOR)
    s.put("checkpoint", 126, FLOOR)
    s.lantern(3, FLOOR)
    s.lantern(18.6, FLOOR)
    s.lantern(46, FLOOR)
    s.lantern(66, FLOOR, mirrored=True)
    s.lantern(109, FLOOR)
    s.lantern(129, FLOOR, mirrored=True)
    things(s, ("brush-tree", 9, FLOOR), ("brush-tree", 120, FLOOR))
    road(s, ("rocks-1", 56, FLOOR), ("basalt-1", 61, FLOOR), ("rocks-2", 26, FLOOR))
    s.grass(541)
    return s


def nest():
    """A nest on a rock breeds for as long as it sees him. Then the lake goes under the rock, and gourds drift through it, to and fro."""
    s = Segment("b54-2-nest", 138, 32, GREY)
    s.ground((0, FLOOR), (14, FLOOR), (14, FLOOR + 1.6), (19, FLOOR + 1.6), (19, FLOOR), (70, FLOOR), (70, 4), (98, 4), (98, FLOOR), (138, FLOOR))
    s.foe("spider-nest", 16.5, FLOOR + 1.6, hpThayDoi=0.6)
    s.passage("doors/gate", 28, FLOOR)
    s.fight(30, FLOOR, 30, "soldier archer+plain soldier", "leaping-spider archer+plain soldier leaping-spider")
    s.foe("spider-nest", 45, FLOOR, hpThayDoi=0.6)
    s.passage("doors/slab", 58.2, FLOOR)
    for x in (35, 48):
        s.area("plank", x, FLOOR + 3.6, 5, 0.5)
    s.put("pickups/health", 50.5, FLOOR + 5.4)
    s.put("checkpoint", 65, FLOOR)
    # under the rock
    ink(s, 70, 28)
    s.roof(32, (75, FLOOR + 4.4), (93, FLOOR + 4.4), leans=True)
    s.area("roadside/cave", 76.4, 4, 15.2, 8.6, isOpenLeft=True, isOpenRight=True)
    s.area("plank", 69, FLOOR + 5, 5, 0.5)
    s.put("scroll", 73, FLOOR + 7)
    for x, way in ((76, 6), (89, -5)):
        s.shuttle("traps/drifting-gourd", x, FLOOR + 2.4, (way, 0), speed=1.2)
    s.trail(78, FLOOR, 5, 2.6)
    s.put("pickups/health", 101, FLOOR + 1.4)
    s.foe("leaping-spider", 107, FLOOR, hpThayDoi=0.6)
    s.foe("leaping-spider", 110, FLOOR, hpThayDoi=0.6)
    s.foe("soldier", 119, FLOOR, hpThayDoi=0.6)
    s.put("gem", 124, FLOOR + 1.4)
    s.put("checkpoint", 132, FLOOR)
    s.lantern(4, FLOOR)
    s.lantern(24, FLOOR)
    s.lantern(62.4, FLOOR, mirrored=True)
    s.lantern(104, FLOOR)
    s.lantern(128, FLOOR, mirrored=True)
    things(s, ("brush-tree", 9, FLOOR), ("brush-tree", 115, FLOOR))
    road(s, ("rocks-2", 21, FLOOR), ("basalt-2", 44, FLOOR), ("rocks-1", 125, FLOOR))
    s.grass(542)
    return s


def shade():
    """A nest on the far bank sees whoever runs over the boards, and nobody who swims below them. Somebody who has left his ice sits here with his boat, and has time. On the near side, where no light falls, stands the first word."""
    s = Segment("b54-3-shade", 112, 32, GREY)
    s.ground((0, FLOOR), (22, FLOOR), (22, 1), (58, 1), (58, 4.8), (63, 4.8), (63, FLOOR), (112, FLOOR))
    s.block(22, FLOOR - 0.8, 7, 0.8)
    ink(s, 22, 36, 1, 3.4, openSides=True)
    s.area("roadside/cave", 22, 1, 5.2, 6.6, isOpenRight=True)
    things(s, ("boathouse", 12, FLOOR), ("first-word", 24.4, 4))
    s.put("gem", 23.6, 5.4)
    s.put("pickups/relic", 12, FLOOR + 4.7, relic="atf025")
    boat = s.shuttle("platforms/ferry", 32, 4.6, (22, 0), speed=3.0)
    s.hide()
    s.put("errands/change", 32, 14, objectId="b54-lanh-boat", target=Ref(boat), defaultActive=False)
    lanh = s.hidden("people/lanh", 18, FLOOR)
    s.put("errands/change", 18, 14, objectId="b54-lanh-boat", target=Ref(lanh), defaultActive=False)
    for x in (32, 40.5, 49.5):
        s.area("plank", x, FLOOR - 0.5, 4.6, 0.5)
    s.put("sign", 26, FLOOR, key="!", words="swim below the boards")
    s.put("scroll", 57, 5.6)
    s.trail(34, 5.4, 4, 2)
    s.foe("spider-nest", 66, FLOOR, hpThayDoi=0.4)
    s.foe("archer", 73, FLOOR, hpThayDoi=0.6, holdsPlace=True)
    s.foe("soldier", 7, FLOOR, hpThayDoi=0.6)
    s.put("jar", 60.4, 4.8)
    s.put("pickups/health", 79, FLOOR + 1.4)
    s.foe("soldier", 87, FLOOR, hpThayDoi=0.6)
    s.put("checkpoint", 106, FLOOR)
    s.trail(91, FLOOR + 1.4, 4)
    s.lantern(3, FLOOR)
    s.lantern(20, FLOOR)
    s.lantern(70, FLOOR)
    s.lantern(103, FLOOR)
    things(s, ("brush-tree", 96, FLOOR))
    road(s, ("rocks-1", 83, FLOOR), ("rocks-2", 109, FLOOR))
    s.grass(543)
    return s


def blot():
    """The last island is a blot, and its nest sees all of it. Gourds drift over it, and the ink comes up as high as an ankle. On the far shore stands a basin, with soap. Somebody has tried."""
    s = Segment("b54-4-blot", 88, 32, GREY)
    s.ground((0, FLOOR), (4, FLOOR), (6, HIGH), (88, HIGH))
    s.passage("doors/gate", 9.4, HIGH)
    s.fight(12, HIGH, 32, "soldier archer+plain soldier", "soldier leaping-spider soldier leaping-spider")
    s.foe("spider-nest", 28, HIGH, hpThayDoi=0.4)
    s.passage("doors/slab", 43.4, HIGH)
    rising = s.put("sights/ink-rises", 14, HIGH)
    s.area("scripts/act", 13, HIGH, 1, 8, Target=Ref(rising), type="PlayAnimation")
    for x, way in ((15, 8), (40, -8)):
        s.shuttle("traps/drifting-gourd", x, HIGH + 3.4, (way, 0), speed=1.2)
    s.area("plank", 25, HIGH + 3.6, 6, 0.5)
    s.put("pickups/health", 26.6, HIGH + 5.4)
    s.put("pickups/health", 29.4, HIGH + 5.4)
    s.put("gate", 72, HIGH)
    s.arc("coin", 62, 69, HIGH + 1.4, 1.4, 5)
    s.put("jar", 51, HIGH)
    s.put("jar", 52.1, HIGH)
    s.lantern(2.4, FLOOR)
    s.lantern(47.4, HIGH)
    s.lantern(66, HIGH)
    s.lantern(82, HIGH, mirrored=True)
    things(s, ("basin", 58, HIGH), ("brush-tree", 78, HIGH))
    road(s, ("rocks-2", 55, HIGH))
    s.grass(544)
    return s


if __name__ == "__main__":
    for segment in (pool(), nest(), shade(), blot()):
        segment.save()
