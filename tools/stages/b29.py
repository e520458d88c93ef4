"""The Empty Rows, near four: a theatre in the snow with nine hundred seats, and a coat on each. The play has been over for years."""
from tiled import Segment, Ref
from b35 import change

FLOOR, BOX, TOP = 8, 22, 40
ROW = 66  # row four, between two towers' sights


def house(s, *pieces):
    s.stand(*pieces, folder="winter-road")


def room(s, *pieces):
    s.stand(*pieces, folder="indoors-road")


def moon(s, x, y, to, floor):
    """Two gates: in here, out there."""
    s.put("pads/pair", x, y, end=Ref(s.put("scripts/waypoint", to, floor)))


def foyer():
    """In here, out there. Somebody below the floor knows what you will say, and a few of the coats are not empty."""
    s = Segment("b29-1-foyer", 112, 44)
    s.ground((0, FLOOR), (51, FLOOR), (51, 5.6), (53, 5.6), (53, FLOOR), (112, FLOOR))
    s.block(29, FLOOR, 2, TOP - FLOOR)
    s.block(0, TOP, 112, 4)
    s.put("sign", 18, FLOOR, key="→", words="step through")
    moon(s, 25, FLOOR, 35, FLOOR)
    s.foe("ghost", 42, FLOOR, spawnDistance=7.0)
    s.put("people/far-voice", 48, FLOOR, QId=256, actorId="VinhBelow", speaker=Ref(s.put("scripts/waypoint", 48, FLOOR - 2.4)))
    loose = s.area("plank", 51, FLOOR - 0.5, 2, 0.5)
    s.area("scripts/hide", 51.4, FLOOR, 1.2, 1.6, AnOBJ=Ref(loose), Delay=0.25)
    s.put("gem", 52, 6.8)
    s.put("checkpoint", 59, FLOOR)
    s.foe("skull-tower", 78, FLOOR, hpThayDoi=0.6)
    s.area("plank", 70, FLOOR + 3.4, 4, 0.5)
    s.put("pickups/health", 72, FLOOR + 5)
    s.behind("sleeper", 81, FLOOR)
    s.foe("jumping-bones", 90, FLOOR)
    s.foe("ghost", 102, FLOOR, spawnDistance=8.0)
    s.put("jar", 84, FLOOR)
    s.put("jar", 85.1, FLOOR)
    s.trail(7, 9.4, 4)
    s.trail(62, 9.4, 4)
    s.trail(94, 9.4, 3)
    s.put("big-coin", 78, 14)
    for x in (3, 38, 56, 87, 108):
        s.lantern(x, FLOOR)
    house(
        s,
        ("coat-hooks", 12, FLOOR),
        ("carpet", 20, FLOOR),
        ("carpet", 23, FLOOR),
        ("carpet", 38, FLOOR),
        ("carpet", 41, FLOOR),
        ("carpet", 44, FLOOR),
        ("cloakroom", 67, FLOOR),
    )
    room(s, ("portrait", 75, FLOOR), ("seats-coats", 81, FLOOR), ("seats", 90, FLOOR), ("seats-coats", 98, FLOOR), ("folding-screen", 105, FLOOR))
    return s


def rows():
    """From a box one sees the stalls, and a key in the great lamp. Below, two look along the seats, and neither sees row four. The gates make a ring: stalls, cloakroom, lamp, box."""
    s = Segment("b29-2-rows", 136, 44)
    s.ground((0, FLOOR), (ROW - 3, FLOOR), (ROW - 3, FLOOR + 3), (ROW + 3, FLOOR + 3), (ROW + 3, FLOOR), (136, FLOOR))
    s.block(0, TOP, 136, 4)
    s.block(16, FLOOR, 2, TOP - FLOOR)
    moon(s, 11, FLOOR, 22, BOX)
    s.area("water/wet-wall", 15.8, FLOOR, 0.4, TOP - FLOOR)
    s.put("traps/floor-spikes", 14.9, FLOOR)
    s.behind("ghost", 4.6, FLOOR, 10, hpThayDoi=1.0)  # for whoever runs past the gate

    # the box, fourteen over the stalls, which no wall reaches
    s.block(18, BOX - 1, 17, 1)
    s.foe("ghost", 31, BOX, spawnDistance=7.0)
    s.put("checkpoint", 25, BOX)
    s.put("pickups/relic", 19.4, BOX, relic="atf014")

    # the stalls: two who call, and one row between
    s.put("checkpoint", 39, FLOOR)
    s.put("scroll", ROW - 1, FLOOR + 6)
    s.foe("skull-tower", ROW - 14, FLOOR)
    s.foe("skull-tower", ROW + 14, FLOOR)
    s.put("frost/seat-bank", ROW, FLOOR)
    s.put("pickups/health", 88, FLOOR + 1.4)
    change(s, "b29-row-four", False, s.hidden("key", ROW - 2.4, FLOOR + 4.4))
    s.foe("bone-swordsman", 59, FLOOR)
    s.foe("jumping-bones", 81.6, FLOOR)
    moon(s, ROW + 1.8, FLOOR + 3, 108, BOX)

    # the cloakroom, and over three beams to the lamp
    s.block(88, BOX - 1, 24, 1)
    s.block(111, BOX, 1, 8)
    s.foe("ghost", 98, BOX, spawnDistance=8.0)
    s.foe("ghost", 91, BOX, spawnDistance=8.0)
    s.put("pickups/relic", 104, BOX, relic="atf024")
    s.put("jar", 94.6, BOX)
    s.put("jar", 95.7, BOX)
    s.put("checkpoint", 101, BOX)
    for x, y in ((84, 0), (79.6, 0.8), (75.2, 0)):
        s.area("plank", x, BOX - 0.5 + y, 4, 0.5)
    s.put("key", 77, BOX + 1.2)
    s.put("scroll", 74.4, BOX + 3.6)
    s.foe("bat", 48, 28, hpThayDoi=0.6)
    s.foe("bat", 80, 28, hpThayDoi=0.6)

    s.put("frost/curtain", 71.6, FLOOR + 3.8)  # whoever comes down from the lamp comes down behind it

    # the stage door
    s.door("doors/slab", 115, FLOOR, TOP)
    s.foe("bone-lancer", 94, FLOOR)
    s.behind("ghost", 82, FLOOR)
    s.foe("ghost", 104, FLOOR, spawnDistance=8.0)
    s.put("jar", 121, FLOOR)
    s.put("jar", 122.1, FLOOR)
    s.put("checkpoint", 126, FLOOR)
    s.way((103, BOX + 1.2), (77, 23.2), (74.4, 9.2), (115, 9.2))
    s.trail(46, 9.4, 2)
    s.trail(102, 9.4, 4)
    for x, y in ((2.4, FLOOR), (34, BOX), (90, BOX), (109.6, BOX), (42, FLOOR), (74, FLOOR), (106, FLOOR), (118, FLOOR)):
        s.lantern(x, y)
    s.put("frost/great-lamp", 77, BOX + 6.8, layer="Scenery")
    house(s, ("box-rail", 28, BOX), ("box-rail", 31, BOX), ("cloakroom", 97, BOX), ("coat-hooks", 93, BOX))
    room(s, ("seats-coats", 50, FLOOR), ("seats", 57, FLOOR), ("seats-coats", 82, FLOOR), ("stairs", 130, FLOOR))
    return s


def applause():
    """The stage, and nine hundred coats look on. Whoever has been that good is clapped off it, with empty sleeves; somebody has swept, and in the prompter's box there is light."""
    s = Segment("b29-3-applause", 116, 36)
    s.ground((0, 8), (10, 8), (10, 9.2), (92, 9.2), (92, 8), (116, 8))
    s.fight(14, 9.2, 30, "bone-swordsman+plain bat+plain", "skull-tower+plain ghost+plain bone-swordsman+plain")
    s.area("plank", 20, 12.8, 4, 0.5)
    s.area("plank", 33, 12.8, 4, 0.5)
    s.put("pickups/health", 35, 14.4)
    s.passage("doors/slab", 42.2, 9.2)
    for i in range(20):
        s.put("frost/coat", round(48 + 2.05 * i, 2), 9.2, Scale="1.2, 1.2, 1")
    s.put("gate", 102, 8)
    s.arc("coin", 94, 99, 9.4, 1.2, 4)
    s.put("big-coin", 69, 14)
    s.lantern(3, 8)
    s.lantern(12, 9.2)
    s.lantern(90.4, 9.2, mirrored=True)
    s.lantern(109, 8, mirrored=True)
    room(s, ("prompter", 95.4, 8), ("flat-hills", 28, 9.2))
    s.put("frost/great-lamp", 69, 22, layer="Scenery")
    house(s, ("brooms", 45.6, 9.2))
    return s


if __name__ == "__main__":
    for segment in (foyer(), rows(), applause()):
        segment.save()
