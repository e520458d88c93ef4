"""The Dry Well: down a shaft, past seals that break on green, up on the water that the last one held back, and out again with a bucket."""
from tiled import Segment, Ref

TINT, DARK = "#B4DCD4", "#6C9CA8"
SKY, ROAD, DEEP, SHELF = 46, 32, 8, 10  # how high the maps are, the road above ground, and the galleries' floors
WAIT = 5.2  # so far behind a traveller the way is closed


def lintel(x, floor, ceiling):
    return (x - 1.2, ceiling), (x - 1.2, floor + 3.1), (x + 1.2, floor + 3.1), (x + 1.2, ceiling)


def challenge(s, x, then, **fields):
    """A traveller counts down to what stands in his place then; nobody gets by before."""
    s.put("sights/challenge", x, SHELF, HienObj=Ref(then), AnObj=Ref(s.put("doors/bars", x + WAIT, SHELF)), **fields)


def mouth(s, x, size):
    """The well itself: its stones line the top of the shaft, and its roof stands over it."""
    s.put("indoors-road/well", x, ROAD - size, layer="Scenery", Scale=f"{size}, {size}, 1")


def well():
    """Down, past a gallery behind bars; the lever is at the bottom, and the bucket goes back up to it. Then a seal, and all the time in the world."""
    s = Segment("b6-1-well", 84, SKY, TINT)
    s.ground((0, ROAD), (12, ROAD), (12, 20), (26, 20), (26, DEEP), (84, DEEP))
    s.roof(ROAD, (21, 26), (34, 26), (34, 22.1), (48, 22.1), (48, 17), *lintel(68, DEEP, 17), (84, 17))
    s.block(34, 17, 14, 2)
    s.area("roadside/open-air", 0, ROAD - 1, 46, 17)
    s.area("roadside/cave", 34, 18, 15, 6, tint=DARK)
    s.put("tower", 22.6, ROAD, Colour=TINT)
    s.put("doors/bars", 21.6, ROAD)  # the road is closed
    s.volley(20, ROAD, (12, 20, 9, 8))
    s.area("plank", 12.8, 28.7, 3, 0.5)
    s.area("plank", 17.2, 25.3, 3, 0.5)
    s.row("coin", [(14.3, 30.4), (16.6, 28.2), (18.7, 27), (20, 23.4)])
    bars = s.put("doors/bars", 34.8, 19)
    s.put("doors/lever", 46, DEEP, MovingDoor=Ref(bars))
    s.put("scroll", 44, 20)
    s.put("jar", 46, 19)
    s.put("jar", 41, 19)
    s.shuttle("platforms/shuttle", 32.4, DEEP + 0.3, (0, 10.7), speed=2.4)
    s.row("coin", [(32.4, 11 + i * 1.8) for i in range(4)])
    s.way((16, 21.2), (38, 9.2), (32.4, 9.6), (32.6, 19.6), (42, 20.2), (31, 9.2), (50, 9.2))
    s.put("jar", 37.6, DEEP)
    s.put("jar", 38.7, DEEP)
    s.put("gem", 56, 12.4)
    s.area("plank", 54.5, 11, 3, 0.5)
    s.put("sign", 61, DEEP, key="S", words="strike when it's green")
    s.put("doors/clay", 68, DEEP, loaicua="DoTruoc")
    s.put("jar", 74, DEEP)
    s.put("jar", 75.1, DEEP)
    s.lantern(8.6, ROAD)
    s.lantern(24.4, 20)
    s.lantern(42, DEEP)
    s.lantern(64.8, DEEP, mirrored=True)
    s.lantern(80.6, DEEP)
    mouth(s, 16.5, 2.5)
    s.side("house", 3.4, ROAD)
    s.side("bamboo-2", 9.6, ROAD)
    s.side("bamboo-1", 29, ROAD)
    s.side("bamboo-3", 35, ROAD)
    s.put("indoors-road/winch", 49.6, DEEP, layer="Scenery", Colour=TINT)
    s.put("indoors-road/bales", 56, DEEP, layer="Scenery", Colour=TINT)
    s.put("indoors-road/shelves", 77.4, DEEP, layer="Scenery", Colour=TINT)
    s.foe("soldier", 22.4, 20, hpThayDoi=0.6)
    s.foe("bat", 30.4, 20)
    s.foe("soldier", 53, 8, hpThayDoi=0.6)
    s.foe("soldier", 79, 8, hpThayDoi=0.6)
    s.foe("soldier", 42.4, 19, hpThayDoi=0.5)
    s.area("sights/nightfall", 33.6, 18, 14.6, 5, night=0.72, dusk=0.72, edge=2.0)
    s.put("pets/lost-lantern", 39, 19.5, damage=8)  # it comes along
    s.foe("soldier", 60, 8, hpThayDoi=0.6, holdsPlace=True)
    s.foe("bat", 44, 14)
    s.put("birds/bats", 57, DEEP + 3)
    heard = s.foe("knifer", 29, DEEP, hpThayDoi=0.6)
    s.hide()
    back = s.area("scripts/show", 42, DEEP, 2, 5, HienOBJ=Ref(heard))
    s.hide()
    s.area("scripts/show", 46.4, DEEP, 2, 6, HienOBJ=Ref(back))  # somebody has heard the lever, and waits where the bucket is
    s.grass(61)
    return s


def seals():
    """Two seals in a row, with spikes for whoever waits too long between them. Then somebody with a shield in a low passage, and two more where there is room."""
    s = Segment("b6-2-seals", 100, SKY, TINT)
    s.ground((0, DEEP), (43, DEEP), (43, 7), (60, 7), (60, DEEP), (100, DEEP))
    s.roof(
        ROAD,
        (0, 17),
        (8, 17),
        (8, 12.4),
        *lintel(16, DEEP, 12.4),
        *lintel(28, DEEP, 12.4),
        (36, 12.4),
        (36, 17),
        (43, 17),
        (43, 11),
        (60, 11),
        (60, 24),
        (96, 24),
        (96, 13),
        (100, 13),
    )
    s.area("roadside/cave", 43, 6, 17, 7, tint=DARK)
    s.area("sights/nightfall", 42, 6, 19, 6, night=0.6, dusk=0.6, edge=4.0)
    s.put("checkpoint", 5, DEEP)
    s.put("doors/clay", 16, DEEP)
    s.put("doors/clay", 28, DEEP, loaicua="DoTruoc")
    for x in (22, 24.2, 26.4):  # they answer to time, not to a step
        spikes = s.put("traps/floor-spikes", x, DEEP, BoxCollider__Running=False)
        s.area("scripts/act", 21, DEEP, 6.3, 3, Target=Ref(spikes), type="PlayAnimation", Delay=2.2, autoKill=False)
    s.put("gem", 32.4, 9.6)
    s.put("checkpoint", 39, DEEP)
    s.foe("shield-bearer", 54, 7, hpThayDoi=0.5)
    s.foe("shield-bearer", 76, DEEP, hpThayDoi=0.5)
    s.foe("soldier", 72, DEEP)
    s.foe("shield-bearer", 91, DEEP, hpThayDoi=0.5)
    s.foe("soldier", 87, DEEP)
    s.behind("knifer", 77, DEEP)  # a shield before him, and a knife at his back
    s.area("plank", 66, 11.2, 4, 0.5)
    s.area("plank", 79, 11.2, 4, 0.5)
    s.area("plank", 72.4, 14.4, 4, 0.5)
    s.put("gem", 74.4, 16)
    s.put("jar", 63.6, DEEP)
    s.put("jar", 64.7, DEEP)
    s.put("jar", 95, DEEP)
    s.trail(3, DEEP + 1.4, 3)
    s.trail(45.4, 8.4, 4)
    s.arc("coin", 67, 82, 12.6, 2.9, 8)
    s.put("big-coin", 81, 12.8)
    s.lantern(2, DEEP)
    s.lantern(11, DEEP)
    s.lantern(34, DEEP, mirrored=True)
    s.lantern(47, 7)
    s.lantern(61.8, DEEP)
    s.lantern(83.6, DEEP, mirrored=True)
    s.lantern(97, DEEP)
    s.put("indoors-road/flat-waves", 70.4, DEEP, layer="Scenery", Colour=TINT)
    s.put("indoors-road/flat-hills", 87, DEEP, layer="Scenery", Colour=TINT)
    s.foe("soldier", 11, DEEP, hpThayDoi=0.6)
    s.foe("bat", 39.8, 15.4)
    s.foe("knifer", 82, 11.7, hpThayDoi=0.6)
    s.grass(62)
    return s


def water():
    """A straw man who is good to strike, and a hiding-place over his head. Then a basin with a shelf that no jump reaches, and the seal that holds the water back."""
    s = Segment("b6-3-water", 92, SKY, TINT)
    s.ground((0, DEEP), (42, DEEP), (42, 2), (64, 2), (64, SHELF), (92, SHELF))
    s.roof(ROAD, (0, 18.1), (12, 18.1), (12, 20), *lintel(84 + WAIT, SHELF, 20), (92, 20))
    s.block(0, 13, 12, 2)
    s.area("roadside/cave", 0, 14, 12, 6, tint=DARK)
    s.area("plank", 14.4, 11.2, 3, 0.5)
    s.put("doors/boards", 8.6, 15)
    s.put("pickups/purse", 5.4, 16)
    s.put("gem", 3.6, 17.2)
    s.put("enemies/straw-man", 22, DEEP + 1.1, isBuNhinHutMau=True, timer=1000000.0)
    s.put("scenery/grass-2", 20.4, DEEP, layer="Scenery")
    s.put("pickups/relic", 26.6, DEEP, relic="atf022")
    s.put("jar", 33, DEEP)
    s.put("jar", 34.1, DEEP)
    s.put("checkpoint", 38, DEEP)
    seal = s.put("doors/clay", 62.9, 2)
    s.area("water/wet-wall", 63.6, 2, 0.4, 7.6)
    pond = s.area("water/pond", 42, 2, 22, 5.9, rises=True)
    s.hide()
    s.put("scripts/when-broken", 62.9, 4, thing=Ref(seal), HienOBJ=Ref(pond))
    s.row("coin", [(46 + i * 3, 3.4) for i in range(5)])
    s.put("scroll", 68, 11.6)
    s.put("jar", 74, SHELF)
    s.put("jar", 75.1, SHELF)
    challenge(s, 84, s.hidden("jar", 84, SHELF), words="Or not!")
    s.put("big-coin", 53, 3.4)
    s.trail(76.6, SHELF + 1.4, 4)
    s.lantern(7, 15, mirrored=True)
    s.lantern(18.9, DEEP)
    s.lantern(36, DEEP)
    s.lantern(71, SHELF)
    s.lantern(86.6, SHELF)
    s.put("indoors-road/desk", 2.4, 15, layer="Scenery", Colour=TINT)
    s.put("indoors-road/shelves", 30, DEEP, layer="Scenery", Colour=TINT)
    s.put("indoors-road/vat", 79, SHELF, layer="Scenery", Colour=TINT)
    s.foe("soldier", 30, 8, hpThayDoi=0.6)
    s.foe("bat", 72, 16)
    s.foe("soldier", 78, 10, hpThayDoi=0.6)
    s.grass(63)
    s.lookout(12, 15)
    return s


def traveller():
    """The traveller counts to three again, and once more. Then the bucket goes up, and the moon has moved."""
    s = Segment("b6-4-traveller", 130, SKY, TINT)
    s.ground((0, SHELF), (12, SHELF), (12, 12), (20, 12), (20, SHELF), (48, SHELF), (48, 8.4), (58, 8.4), (58, SHELF), (92, SHELF), (92, ROAD), (130, ROAD))
    s.roof(ROAD, (0, 20), *lintel(32 + WAIT, SHELF, 20), (73, 20), (73, 13.1), (75.4, 13.1), (75.4, 15), (82, 15))
    # Their seam is behind the tower, and only the right one's moon is ever seen.
    s.area("roadside/open-air", 80.4, ROAD - 1, 50, 19)
    s.area("roadside/open-air", 5.4, ROAD - 1, 75, 19, Scale="-1, 1, 1")
    s.put("checkpoint", 4, SHELF)
    s.put("gem", 16, 16.6)
    s.area("plank", 14.5, 15, 3, 0.5)
    challenge(s, 32, s.hidden("foe", 32, SHELF + 1.3, prfabPool="enemies/soldier"))
    s.put("jar", 40, SHELF)
    s.put("jar", 41.1, SHELF)
    s.area("thorns", 50, 8.4, 6, 0.7)
    s.arc("coin", 48, 58, 11.2, 1.6, 5)
    challenge(s, 69, s.hidden("people/trader", 69, SHELF), words="Or not!")
    s.shuttle("platforms/shuttle", 87, SHELF + 0.3, (0, 21.4), speed=3.6)
    s.row("coin", [(87, 14 + i * 2.4) for i in range(7)])
    s.put("tower", 80.4, ROAD, Colour=TINT)
    s.put("doors/bars", 81.4, ROAD)
    s.put("gate", 111, ROAD)
    s.arc("coin", 97, 105, 33.4, 1.6, 7)
    s.put("jar", 116, ROAD)
    s.put("jar", 117, ROAD)
    s.trail(22.4, SHELF + 1.4, 4)
    s.put("big-coin", 124, 33.6)
    s.lantern(8, SHELF)
    s.lantern(34.6, SHELF)
    s.lantern(61, SHELF, mirrored=True)
    s.lantern(78, SHELF)
    s.lantern(95, ROAD)
    s.lantern(107, ROAD)
    s.lantern(119, ROAD, mirrored=True)
    mouth(s, 87, 2.7)
    s.side("bamboo-2", 68, ROAD)
    s.side("bamboo-3", 75, ROAD)
    s.side("bamboo-1", 98, ROAD)
    s.side("house", 101.6, ROAD)
    s.side("bamboo-3", 121, ROAD)
    s.side("fence", 123, ROAD)
    s.put("indoors-road/flat-hills", 25.6, SHELF, layer="Scenery", Colour=TINT)
    s.put("indoors-road/costumes", 44, SHELF, layer="Scenery", Colour=TINT)
    s.put("indoors-road/dummies", 65, SHELF, layer="Scenery", Colour=TINT)
    s.foe("shield-bearer", 27.6, 10, hpThayDoi=0.5)
    s.foe("knifer", 63.4, 10, hpThayDoi=0.6)
    s.foe("soldier", 104, ROAD, hpThayDoi=0.6)
    s.grass(64)
    return s


if __name__ == "__main__":
    for segment in (well(), seals(), water(), traveller()):
        segment.save()
