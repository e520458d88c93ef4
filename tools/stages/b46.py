"""The Ash Road: it is covered with what is left of other roads, and still warm. Mouths of fire breathe by turns, and one of them has a cough."""
from tiled import Segment

ROAD, DEEP = 8, 10


def things(s, *pieces, **fields):
    s.stand(*pieces, folder="gorge-road", **fields)


def column(s, x, y, **fields):
    s.put("traps/fire", x, y + 0.2, turned=270, **fields)


def road():
    """A mouth breathes over a ditch, and soot shows how far. Then three columns in a passage, and an archer for those who don't run."""
    s = Segment("b46-1-road", 112, 52, lift=26)
    s.ground((0, ROAD), (36, ROAD), (36, 6), (43, 6), (43, ROAD), (112, ROAD))
    things(s, ("fallen-gate", 20, ROAD), ("soot", 40.6, 6))
    s.put("people/gensai-sits", 19.6, ROAD + 1.1, QId=451, actorId="Gensai")
    s.put("sign", 30.6, ROAD, key="!", words="wait until the fire stops")
    s.put("traps/fire", 42.8, 6.9, turned=180)
    s.foe("soldier", 37, 6, hpThayDoi=0.6, holdsPlace=True)
    s.put("pickups/relic", 39.4, 6, relic="atf013")
    s.foe("soldier", 53, ROAD, hpThayDoi=0.6)
    s.area("plank", 57, 11.2, 4, 0.5)
    s.foe("archer", 59.6, 11.7, hpThayDoi=0.6, holdsPlace=True)
    s.put("gem", 58, 13.4)
    s.put("jar", 48, ROAD)
    s.put("jar", 49.1, ROAD)
    s.put("breakables/crate", 64, ROAD)
    s.put("checkpoint", 69, ROAD)
    s.roof(26, (76, 12), (95, 12), leans=True)
    s.area("roadside/cave", 77.2, ROAD, 16.6, 4, isOpenLeft=True, isOpenRight=True)
    for i in range(3):
        column(s, 80.5 + 5 * i, ROAD, delay=0.7 * i)
    s.trail(77, 9.4, 3)
    s.trail(87, 9.4, 3)
    s.foe("archer", 101, ROAD, hpThayDoi=0.6, holdsPlace=True)
    s.foe("bat", 106, 14)
    s.put("pickups/health", 108, 9.4)
    s.arc("coin", 35.6, 43.4, 9.6, 1.6, 6)
    s.lantern(5, ROAD)
    s.lantern(27, ROAD)
    s.lantern(46, ROAD, mirrored=True)
    s.lantern(73, ROAD)
    s.lantern(98, ROAD, mirrored=True)
    things(s, ("half-boat", 66, ROAD), ("paper-wood", 10, ROAD))
    s.side("rocks-1", 33.6, ROAD)
    s.side("rocks-2", 104, ROAD)
    s.grass(461)
    return s


def jars():
    """A field of jars, and somebody who hugs a bomb: he stops beside whoever is there, and goes off. The next one comes with friends, and doesn't mind."""
    s = Segment("b46-2-jars", 112, 52, lift=26)
    s.ground((0, ROAD), (26, ROAD), (26, 4.6), (29, 4.6), (29, ROAD), (70, ROAD), (70, 10), (112, 10))
    s.area("roadside/cave", 26, 4.6, 3, 3)
    s.put("doors/boards", 26, ROAD - 0.7, turned=90)
    s.put("gem", 27.5, 6)
    s.put("jar", 26.9, 4.6)
    s.put("jar", 28.1, 4.6)
    s.put("jar", 30, ROAD)
    s.put("jar", 32, ROAD)
    for x in (15, 17, 19, 21, 23, 34, 36, 38):
        s.put("jar", x, ROAD)
    s.put("sign", 8, ROAD, key="S", words="throw before he is near")
    s.foe("old-bomb-hugger", 37, ROAD)
    s.put("checkpoint", 46, ROAD)
    s.foe("soldier", 58, ROAD, hpThayDoi=0.6)
    s.foe("soldier", 61, ROAD, hpThayDoi=0.6)
    s.foe("bomb-hugger", 65, ROAD)
    s.area("plank", 55, 11.4, 4, 0.5)
    s.trail(55.8, 12.8, 3)
    s.passage("doors/gate", 73, 10)
    s.fight(76, 10, 28, "soldier bat soldier", "bomb-hugger archer+plain")
    s.passage("doors/slab", 102.2, 10)
    s.area("plank", 82, 13.4, 4, 0.5)
    s.area("plank", 93, 13.4, 4, 0.5)
    s.put("pickups/health", 95, 15)
    s.put("jar", 108, 10)
    s.lantern(4, ROAD)
    s.lantern(42, ROAD)
    s.lantern(68, ROAD, mirrored=True)
    s.lantern(106, 10)
    things(s, ("fallen-moon", 52, ROAD))
    s.side("rocks-2", 12, ROAD)
    s.grass(462)
    return s


def cliff():
    """Down, from ledge to ledge. Over each of them a mouth breathes out of the wall, by turns; from the other side two archers look on."""
    s = Segment("b46-3-cliff", 100, 52)
    top = 36
    s.ground((0, top), (14, top), (14, DEEP), (21, DEEP), (21, 8.4), (28, 8.4), (28, DEEP), (100, DEEP))
    s.put("checkpoint", 5, top)
    s.put("pickups/health", 10.4, top + 1.4)
    s.put("jar", 7.6, top)
    s.put("jar", 8.7, top)
    s.foe("soldier", 11.4, top, hpThayDoi=0.6, holdsPlace=True)
    for i, (x, y) in enumerate(((14, 30), (24, 23.6), (14, 17.2))):
        s.block(x, y - 0.8, 6.6, 0.8)
        s.put("coin", x + 5, y + 1.4)
        s.put("coin", x + 1.6, y + 1.4)
        s.put("traps/fire", 30.4 if i == 1 else 14.2, y + 0.9, turned=180 if i == 1 else 0, delay=1.3 * i)
    s.block(30.6, 22.8, 1.4, 3.4)
    s.area("thorns", 21, 8.4, 7, 0.7)
    for x, y in ((36, 29), (33, 18.6)):
        s.area("plank", x, y - 0.5, 4, 0.5)
        s.foe("archer", x + 2, y, hpThayDoi=0.6, holdsPlace=True)
    s.area("plank", 43, 21.1, 3, 0.5)
    s.put("coin", 44.5, 23)
    s.put("coin", 47.6, 18.6)  # down from the upper one
    s.put("scroll", 15.4, 14.6)
    s.area("plank", 14.2, 13, 2.6, 0.5)
    s.foe("bat", 27, 33)
    s.foe("bat", 26, 19, hpThayDoi=0.6)
    s.foe("bat", 20, 15, hpThayDoi=0.6)
    s.foe("soldier", 18.6, 17.2, hpThayDoi=0.5, holdsPlace=True)
    s.foe("soldier", 40, DEEP, hpThayDoi=0.6)
    s.foe("knifer", 52, DEEP, hpThayDoi=0.6)
    s.foe("bomb-hugger", 66, DEEP)
    s.foe("archer", 82, DEEP, hpThayDoi=0.6, holdsPlace=True)
    s.put("jar", 44, DEEP)
    s.put("jar", 45.1, DEEP)
    s.put("jar", 60, DEEP)
    s.put("jar", 61.1, DEEP)
    s.put("breakables/crate", 74, DEEP)
    s.put("pickups/health", 88, 11.4)
    s.area("plank", 54, 13.4, 4, 0.5)
    s.put("big-coin", 56, 15)
    s.trail(68, 11.4, 4)
    s.lantern(2.6, top)
    s.lantern(30, DEEP)
    s.lantern(57.4, DEEP)
    s.lantern(78, DEEP, mirrored=True)
    s.lantern(97, DEEP)
    things(s, ("fallen-moon", 48, DEEP), ("half-boat", 70, DEEP), ("paper-wood", 91, DEEP))
    s.side("rocks-1", 37, DEEP)
    s.side("rocks-2", 85, DEEP)
    s.grass(463)
    s.lookout(32, 26.2, 1.4, below=18)
    s.lookout(14, top, 5)
    s.lookout(30.6, 23.6, 5)
    return s


def cough():
    """Five ways lead on, one above the other, and before each stands a column that never rests. One of them has a cough."""
    s = Segment("b46-4-cough", 90, 52)
    floors = [DEEP + 4.6 * i for i in range(5)]
    s.ground((0, DEEP), (90, DEEP))
    s.put("checkpoint", 7, DEEP)
    s.put("pickups/health", 10, DEEP + 1.4)
    s.put("sign", 13, DEEP, key="!", words="one fire pauses")
    s.roof(52, (27, floors[-1] + 3.8), (48, floors[-1] + 3.8), leans=True)
    s.area("roadside/cave", 32, DEEP, 14.5, floors[-1] - DEEP + 3.8, isOpenLeft=True, isOpenRight=True)
    for i, floor in enumerate(floors):
        if i:
            s.block(27, floor - 0.8, 20, 0.8)
        if i > 2:
            s.area("plank", 20.4, floor - 2.6, 3, 0.5)
            s.put("coin", 21.9, floor - 1)
        coughs = i == 2
        column(s, 33, floor, phunTime=3.6 if coughs else 60.0, nghiTime=0.9 if coughs else 0.05, delay=0.4 * i)
    s.trail(28, floors[2] + 1.4, 3)
    s.put("scroll", 42, floors[2] + 1.2)
    s.foe("soldier", 45, floors[2], hpThayDoi=0.6, holdsPlace=True)
    s.put("jar", 38, floors[2])
    s.put("jar", 39.1, floors[2])
    s.put("gem", 43, floors[4] + 1.4)
    s.put("jar", 42, floors[0])
    s.put("jar", 43.1, floors[0])
    s.trail(38, floors[3] + 1.4, 4)
    s.shuttle("platforms/shuttle", 25, DEEP + 0.3, (0, floors[2] - DEEP), speed=3.6)  # it shows each of them on the way up
    s.row("coin", [(25, DEEP + 2.6 + 2.2 * i) for i in range(4)])
    s.foe("soldier", 30, floors[1], hpThayDoi=0.6, holdsPlace=True)
    s.way((25, DEEP + 1.4), (25, floors[2] + 1.4), (30, floors[2] + 1.2))
    s.foe("soldier", 18, DEEP, hpThayDoi=0.6)
    s.foe("knifer", 58, DEEP, hpThayDoi=0.6)
    s.foe("soldier", 66, DEEP, hpThayDoi=0.6)
    s.foe("bat", 72, 16)
    s.foe("bat", 23, DEEP + 12, hpThayDoi=0.6)
    s.put("pickups/health", 76, 11.4)
    s.put("breakables/crate", 62, DEEP)
    s.trail(64, 11.4, 4)
    s.lantern(4, DEEP)
    s.put("checkpoint", 50, DEEP)
    s.put("pickups/health", 51.6, 11.4)
    s.lantern(53.4, DEEP)
    s.lantern(79, DEEP, mirrored=True)
    things(s, ("fallen-moon", 70, DEEP), ("paper-wood", 10, DEEP))
    s.side("rocks-1", 56, DEEP)
    s.side("rocks-2", 86, DEEP)
    s.grass(464)
    s.lookout(47, 14.6)
    return s


def boards():
    """A floor of burnt boards over another one. Each bomb takes a piece of it along, and whoever stands there. Then the edge of the gorge, and a bucket of sand, in case of fire."""
    s = Segment("b46-5-boards", 118, 28)
    s.ground((0, DEEP), (20, DEEP), (20, DEEP - 0.25), (50, DEEP - 0.25), (50, DEEP), (118, DEEP))
    s.put("checkpoint", 6, DEEP)
    s.passage("doors/gate", 12, DEEP)
    for i in range(10):
        s.put("doors/boards", 20 + 3 * i, DEEP - 0.7, turned=90)  # the holes are so shallow that those who come later walk on through them
    s.fight(17, DEEP, 36, "soldier+plain soldier bomb-hugger", "bomb-hugger bomb-hugger archer+plain")
    s.area("plank", 26, 13.4, 4, 0.5)
    s.area("plank", 40, 13.4, 4, 0.5)
    s.put("pickups/health", 42, 15)
    s.passage("doors/slab", 53.4, DEEP)
    s.foe("soldier", 76, DEEP, hpThayDoi=0.6, holdsPlace=True)
    s.put("jar", 60, DEEP)
    s.put("jar", 61.1, DEEP)
    s.put("jar", 62.2, DEEP)
    s.put("gate", 88, DEEP)
    s.arc("coin", 76, 85, 11.4, 1.4, 6)
    s.lantern(3, DEEP)
    s.lantern(58, DEEP)
    s.lantern(82, DEEP)
    s.lantern(100, DEEP, mirrored=True)
    things(s, ("paper-wood", 66, DEEP), ("half-boat", 74, DEEP), ("sand-bucket", 85, DEEP), ("fallen-moon", 106, DEEP))
    s.side("rocks-1", 71, DEEP)
    s.side("rocks-2", 113, DEEP)
    s.grass(465)
    return s


if __name__ == "__main__":
    for segment in (road(), jars(), cliff(), cough(), boards()):
        segment.save()
