"""Cockcrow Ridge, near noon: from here one sees the whole road, as far as a house with its door open. It looks short. Shafts and kites lead up to the cock, who looks the other way."""
from math import dist
from tiled import Segment, Ref

SKY, DAY = "sky-road", "daylight-road"


def stand(s, *pieces, **fields):
    s.stand(*pieces, folder=SKY, **fields)


def fly(s, *points, kite="hooks/kite"):
    """Twelve units a second."""
    way = sum(dist(a, b) for a, b in zip(points, points[1:]))
    return s.line(kite, *points, flyTime=round(way / 12, 2))


def string(s, *points):
    """Mai's string, from lamp post to lamp post."""
    for a, b in zip(points, points[1:]):
        start, end = (s._add("Things", name=name, point=True, **s._at(*at)) for name, at in (("start", a), ("end", b)))
        s.put("hooks/line", *a, startPoint=Ref(start), endPoint=Ref(end))


def lamp(s, who, x, y):
    """Of somebody who was helped."""
    shown = s.hidden(f"people/lamp-{who}", x, y, Scale="2.4, 2.4, 1")
    s.put("errands/change", x, y, objectId=f"light-{who}", target=Ref(shown), defaultActive=False)


def rock():
    """Mai sits on a rock and holds a string, and below lies everything. Rising air and a kite, side by side, lead to the same meadow, where Binh is on holiday and two soldiers want a form."""
    s = Segment("b44-1-rock", 136, 50)
    s.ground((0, 16), (46, 16), (46, 26), (104, 26), (104, 24), (136, 24))
    mai = s.put("people/mai-rock", 18, 16, QId=304, actorId="Mai")
    s.put("errands/change", 18, 20, objectId="b44-mai-near", target=Ref(mai), defaultActive=True)
    knot = s.hidden("sky-road/stones-1", 19.3, 16)  # the string is tied to it when she has gone
    s.put("errands/change", 18, 21, objectId="b44-string-tied", target=Ref(knot), defaultActive=False)
    s.put("pets/bird", 20, 20)
    s.stand(("lookout", 13, 16), folder=DAY)
    string(s, (18.45, 17.3), (29, 19.4), (49, 29.4), (73.4, 29.4), (112, 54))  # on it goes, high over the next valleys
    post = fly(s, (24, 18.6), (30, 27), (44, 35), (58, 36), (67.4, 35.4), kite="daylight/post-kite")
    s.hide()
    s.put("errands/change", 24, 22, objectId="b44-post-kite", target=Ref(post), defaultActive=False)
    s.block(63, 33, 8, 0.9)
    s.put("gem", 69.4, 35.2)
    s.put("gem", 68, 35.2)
    s.put("jar", 64.4, 33.9)
    s.area("wind/updraft", 41, 16, 3.4, 13.4)
    s.row("coin", [(42.7, 19 + i * 2) for i in range(5)])
    fly(s, (33, 18.2), (34, 24), (40, 30.4), (47, 30), (51.4, 27.6))
    s.arc("coin", 36, 46, 28.6, 0.8, 4)
    s.put("people/binh-holiday", 60, 26, QId=357, actorId="BinhOnHoliday")
    s.stand(("deck-chair", 57, 26), folder=DAY)
    s.foe("soldier", 66, 26, hpThayDoi=0.7)
    s.foe("soldier", 70, 26, hpThayDoi=0.7)
    s.put("jar", 76, 26)
    s.put("jar", 77.1, 26)
    s.foe("archer", 86, 26)
    s.put("pickups/health", 91, 27.4)
    # one with a bow, and a ledge above him
    s.put("checkpoint", 97, 26)
    s.area("plank", 109, 27.4, 5, 0.5)
    s.put("gem", 111.5, 29)
    s.foe("centaur-archer", 118, 24, hpThayDoi=0.6)
    s.put("jar", 128, 24)
    s.put("breakables/crate", 130, 24)
    s.trail(5, 17.4, 4)
    s.trail(79, 27.4, 4)
    s.trail(122, 25.4, 3)
    s.lantern(3, 16)
    s.lantern(29, 16)
    s.lantern(49, 26)
    s.lantern(73.4, 26, mirrored=True)
    s.lantern(101, 26, mirrored=True)
    s.lantern(133, 24, mirrored=True)
    stand(
        s,
        ("plumes", 9, 16),
        ("stones-1", 31, 16),
        ("stones-2", 50, 26),
        ("plumes", 54, 26),
        ("pine", 81, 26),
        ("stones-1", 76.4, 26),
        ("stones-2", 103, 26),
        ("fence", 93, 26),
        ("sheaves", 125, 24),
    )
    s.grass(441)
    return s


def bows():
    """Two with bows, and a ledge for each. Beside the road is a hole, and it hums: at the bottom are gnats, and a drum with thorns that throws whoever lands on its skin up to a find."""
    s = Segment("b44-2-bows", 138, 50)
    s.ground((0, 24), (62, 24), (62, 6), (88, 6), (88, 24), (138, 24))
    s.block(67, 13, 14.6, 11)
    s.block(81.6, 22, 6.4, 2)
    s.block(81.6, 16.6, 2.4, 0.8)
    s.area("roadside/cave", 61.6, 5.6, 26.8, 17.75)
    s.pit(61.8, 67.2, 24)
    s.passage("doors/gate", 7, 24)
    s.fight(10, 24, 32, "centaur-archer+plain", "archer+plain soldier+plain soldier+plain")
    s.put("pickups/health", 3.6, 25.4)
    s.area("plank", 16, 27.4, 5, 0.5)
    s.area("plank", 30, 27.4, 5, 0.5)
    s.put("pickups/health", 32.5, 29)
    s.passage("doors/slab", 40.2, 24)
    s.put("jar", 48, 24)
    s.put("jar", 49.1, 24)
    s.put("checkpoint", 54, 24)
    s.arc("coin", 61, 68, 25.6, 1.2, 5)
    s.row("coin", [(64.5, 21 - i * 2.4) for i in range(5)])
    for x, y in ((76, 8), (78.4, 9.6), (79.6, 7.6)):
        s.put("enemies/gnat", x, y)
    s.put("enemies/thorn-drum", 86, 6.4)
    s.put("pickups/relic", 82.8, 17.4, relic="atf012")
    s.row("coin", [(86, 12), (86, 14), (85.4, 16)])
    s.put("jar", 72, 6)
    s.put("jar", 82, 6)
    s.put("pickups/health", 69.6, 7.4)
    s.foe("knifer", 80, 24, hpThayDoi=0.7)
    s.foe("soldier", 88, 24, hpThayDoi=0.7)
    s.stand(("breakfast-table", 108, 24), folder=DAY)
    s.stand(("feast-asleep", 101, 24), ("feast-asleep", 113.6, 24), folder="people")
    bride = s.hidden("people/bride", 117.6, 24, QId=358, actorId="BrideAtTable")
    food = s.hidden("pickups/health", 108, 26.6)
    for thing in (bride, food):
        s.put("errands/change", 110, 29, objectId="b44-wedding", target=Ref(thing), defaultActive=False)
    s.put("pickups/health", 122, 25.4)
    s.put("checkpoint", 130, 24)
    s.trail(91, 25.4, 4)
    s.trail(124, 25.4, 3)
    s.lantern(3, 24)
    s.lantern(45, 24)
    s.lantern(58.6, 24, mirrored=True)
    s.lantern(69.4, 6)
    s.lantern(94, 24)
    s.lantern(134, 24)
    stand(s, ("plumes", 51, 24), ("stones-1", 73, 24), ("plumes", 84, 24), ("parasols", 104, 24), ("flags", 98, 24), ("plumes", 126.4, 24))
    s.grass(442)
    return s


def meadow():
    """A meadow with a ledge at each end. Then a kite flies backwards, over all that one has just come through, to a ledge that cannot be seen from the road; another flies forwards again."""
    s = Segment("b44-3-meadow", 142, 54)
    s.ground((0, 24), (142, 24))
    s.passage("doors/gate", 8, 24)
    s.fight(11, 24, 32, "centaur+plain", "archer+plain archer+plain", "soldier+plain knifer+plain")
    s.area("plank", 14, 27.4, 5, 0.5)
    s.area("plank", 33, 27.4, 5, 0.5)
    s.put("pickups/health", 16.5, 29)
    s.put("pickups/health", 35.5, 29)
    s.passage("doors/slab", 41.2, 24)
    s.block(14, 41, 16, 0.9)
    s.block(14, 41.9, 1.6, 2.6)  # stops whoever still runs as he did in the air
    s.put("scroll", 22, 43.4)
    s.put("gem", 24, 43.2)
    s.put("jar", 26, 41.9)
    s.put("pickups/health", 48, 25.4)
    s.put("jar", 52, 24)
    s.put("jar", 53.1, 24)
    s.foe("soldier", 64, 24, hpThayDoi=0.7)
    s.foe("bat", 70, 31, hpThayDoi=0.7)
    s.foe("archer", 80, 24, hpThayDoi=0.7)
    s.put("breakables/crate", 90, 24)
    s.foe("soldier", 97, 24, hpThayDoi=0.7)
    s.area("plank", 106, 27.4, 4, 0.5)
    s.area("plank", 111, 30.6, 4, 0.5)
    fly(s, (113, 33.2), (104, 38), (78, 43), (50, 48), (32, 49), (23, 45))
    fly(s, (29.2, 44), (50, 47), (80, 47), (110, 42), (122, 26.2))
    s.stand(("post-mast", 110.6, 24), folder=DAY)
    s.row("coin", [(96 - i * 6, 40.6 + i * 0.8) for i in range(8)])
    s.row("coin", [(56 + i * 6, 48.6 - i * 0.5) for i in range(7)])
    s.foe("soldier", 126, 24, hpThayDoi=0.7)
    s.put("checkpoint", 130, 24)
    s.trail(56, 25.4, 4)
    s.trail(116, 25.4, 5)
    s.lantern(4, 24)
    s.lantern(46, 24)
    s.lantern(75, 24)
    s.lantern(102, 24, mirrored=True)
    s.lantern(125, 24)
    s.lantern(139, 24, mirrored=True)
    stand(s, ("plumes", 27, 24), ("hut", 59, 24), ("fence", 69, 24), ("sheaves", 86, 24), ("windsock", 93, 24), ("plumes", 121, 24), ("stones-2", 135, 24))
    s.grass(443)
    return s


def flight():
    """The flight to the ridge: wind, kite, wind, kite, wind, and no floor. Two ways cross in the air: on the upper one hang coins, along the lower one the lamps of those who were helped. Mai was quicker."""
    s = Segment("b44-4-flight", 196, 58)
    s.ground((0, 24), (14, 24))
    s.ground((114, 32), (196, 32))
    s.area("abyss", 14, -5, 100, 4)
    s.put("checkpoint", 5, 24)
    s.foe("archer", 11.4, 24, hpThayDoi=0.6, holdsPlace=True)
    for x, top in ((18, 35), (57, 35), (97, 38)):
        s.area("wind/updraft", x, 14, 4, top - 14)
    # each kite lets go over the next shaft; the upper way of the first is the lower one of the second
    fly(s, (26, 35), (34, 39.4), (46, 39.6), (58.6, 35.6))
    fly(s, (25, 27), (34, 27.6), (46, 26.6), (58.6, 29.4))
    fly(s, (65, 35), (74, 40), (86, 41), (98.6, 37))
    fly(s, (64, 27), (74, 28.4), (86, 27.4), (98.6, 31))
    s.arc("coin", 31, 53, 39, 0.6, 9)
    s.arc("coin", 71, 90.2, 40.4, 0.6, 9)
    s.foe("kite", 42, 42.6)
    s.foe("kite", 80, 43.6)
    for i, who in enumerate(("gensai", "ren", "suzu", "mai", "otoki", "tam")):
        lamp(s, who, 30 + i * 4.4, 27.4)
    for i, who in enumerate(("hoa", "lanh", "captain", "bride", "phuc", "binh")):
        lamp(s, who, 69 + i * 4.4, 28.2)
    s.put("scroll", 93, 42.6)
    s.area("plank", 91, 40, 3.6, 0.5)
    s.put("pickups/health", 118, 33.4)
    s.foe("archer", 128, 32, hpThayDoi=0.7)
    s.foe("soldier", 136, 32, hpThayDoi=0.7)
    s.foe("centaur-archer", 146, 32, hpThayDoi=0.6)
    s.put("jar", 152, 32)
    s.put("jar", 153.1, 32)
    string(s, (70, 71), (140, 35.4), (162, 38))
    s.put("errands/string-end", 160, 32)
    s.put("people/mai", 168, 32, QId=304, actorId="Mai", triggerCooldown=3.0)
    s.put("gate", 178, 32)
    s.arc("coin", 171, 176, 33.4, 1.4, 5)
    s.lantern(2.4, 24)
    s.lantern(11.6, 24, mirrored=True)
    s.lantern(116, 32)
    s.lantern(140, 32)
    s.lantern(164.4, 32)
    s.lantern(188, 32, mirrored=True)
    stand(
        s, ("plumes", 8, 24), ("stones-1", 122, 32), ("plumes", 131, 32), ("stones-2", 157, 32), ("cock-roof", 161, 32), ("plumes", 184, 32), ("fence", 192, 32)
    )
    s.grass(444)
    return s


if __name__ == "__main__":
    for segment in (rock(), bows(), meadow(), flight()):
        segment.save()
