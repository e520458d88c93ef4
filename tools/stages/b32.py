"""The Post Kites, at dawn: the post flies, and the watch shoots at whatever is not a cloud. A watchman sees one line and nothing else, and a parcel ends it."""
from math import dist
from tiled import Segment, Ref

SKY, DAY = "sky-road", "daylight-road"
MUZZLE = 1.95  # so high over his feet a watchman shoots; a cord with flags hangs there


def stand(s, *pieces, **fields):
    s.stand(*pieces, folder=SKY, **fields)


def watchman(s, x, floor, cords=6):
    """He looks to the left, as far as his cord leads."""
    s.put("enemies/sniper", x, floor)
    s.stand(*((f"cord", round(x - 1 - 4 * (i + 1), 2), floor + MUZZLE) for i in range(cords)), folder=DAY)


def fly(s, *points):
    """A post kite, twelve units a second."""
    way = sum(dist(a, b) for a, b in zip(points, points[1:]))
    s.line("daylight/post-kite", *points, flyTime=round(way / 12, 2))


def line():
    """Phuc hangs over the road. Behind him somebody sees one line, and beside the road runs a ditch into which he can't look."""
    s = Segment("b32-1-line", 130, 40)
    s.ground((0, 16), (44, 16), (44, 12.4), (62, 12.4), (62, 16), (82, 16), (84, 18), (102, 18), (104, 16), (130, 16))
    phuc = s.put("people/phuc-hangs", 17, 17.8, QId=301, actorId="Phuc")
    s.put("errands/change", 17, 22, objectId="b32-phuc-near", target=Ref(phuc), defaultActive=True)
    s.foe("soldier", 31, 16, hpThayDoi=0.6)
    s.put("sign", 41, 16, key="!", words="go while he reloads")
    s.area("roadside/cave", 43.6, 12, 18.8, 3.35)
    s.pit(43.8, 62.2, 16)
    s.area("plank", 46.4, 15.5, 13.2, 0.5)
    watchman(s, 70, 16)
    s.put("scroll", 53, 14)
    s.row("coin", [(48.6 + i * 1.5, 13.7) for i in range(2)])
    s.row("coin", [(56 + i * 1.5, 13.7) for i in range(2)])
    s.put("jar", 59.4, 12.4)
    s.put("jar", 74.4, 16)
    s.put("jar", 75.5, 16)
    s.put("checkpoint", 79, 16)
    s.foe("archer", 97, 18)
    s.area("plank", 88, 21.4, 4, 0.5)
    s.put("gem", 90, 23)
    s.foe("soldier", 112, 16)
    s.foe("knifer", 121, 16)
    s.put("breakables/crate", 126.6, 16)
    s.trail(22, 17.4, 4)
    s.arc("coin", 84.6, 88, 20.4, 0.6, 3)
    s.trail(105, 17.4, 3)
    s.lantern(3, 16)
    s.lantern(37, 16)
    s.lantern(65, 16, mirrored=True)
    s.lantern(86, 18)
    s.lantern(107.6, 16)
    s.lantern(127.6, 16, mirrored=True)
    stand(s, ("post-line", 10, 16), ("plumes", 24, 16), ("fence", 34, 16), ("stones-2", 39, 16), ("flags", 92, 18), ("sheaves", 101, 18), ("hut", 116, 16))
    s.stand(("watch-post", 72.6, 16), ("post-mast", 28, 16), folder=DAY)
    s.grass(321)
    return s


def parcel():
    """The same line, and no ditch: but a parcel that was too heavy for the kites. Half-way two soldiers come up behind and want the postage."""
    s = Segment("b32-2-parcel", 84, 40)
    s.ground((0, 16), (60, 16), (60, 18.4), (84, 18.4))
    s.put("checkpoint", 6, 16)
    s.put("daylight/parcel", 17, 17.2)
    watchman(s, 45, 16, 6)
    behind = [s.hidden("foe", x, 17.3, name="soldier", prfabPool="enemies/soldier", hpThayDoi=0.7) for x in (9, 12)]
    s.area("scripts/show", 29, 16, 1, 7, **{"HienOBJ": Ref(behind[0]), "HienOBJ[1]": Ref(behind[1])})
    s.put("jar", 49, 16)
    s.put("jar", 50.1, 16)
    s.put("pickups/health", 56, 17.4)
    s.foe("archer", 74, 18.4)
    s.put("big-coin", 64, 20)
    s.trail(22, 17.4, 6, 2.4)
    s.trail(66, 19.8, 3)
    s.lantern(3, 16)
    s.lantern(52.6, 16, mirrored=True)
    s.lantern(80, 18.4)
    stand(s, ("fence", 10, 16), ("plumes", 13.4, 16), ("stones-1", 57, 16), ("windsock", 68, 18.4))
    s.stand(("watch-post", 47.4, 16), ("parcels", 13, 16), folder=DAY)
    s.grass(322)
    return s


def masts():
    """A kite over nothing, between two with needles. Then a mast with two: one crosses three lines, the other flies along one. The cords show which."""
    s = Segment("b32-3-masts", 148, 46)
    s.ground((0, 18.4), (14, 18.4))
    s.ground((52, 18.4), (86, 18.4))
    s.ground((108, 18.4), (108, 21), (110.4, 21), (110.4, 24.6), (112.8, 24.6), (112.8, 28.2), (119, 28.2), (119, 18.4), (148, 18.4))
    s.area("abyss", 14, -5, 38, 4)
    s.area("abyss", 86, -5, 22, 4)
    s.put("checkpoint", 3.9, 18.4)
    s.put("checkpoint", 56, 18.4)
    s.put("checkpoint", 125, 18.4)
    fly(s, (11.6, 20.6), (17, 24), (34, 25.4), (48, 23.4), (54, 20.4))
    s.foe("kite", 27, 28.6)
    s.foe("kite", 42, 28.4, spawnDistance=40.0)
    s.foe("archer", 63, 18.4)
    s.put("sign", 7.4, 18.4, key="S", words="throw to stay up")
    # the mast
    s.foe("soldier", 75, 18.4)
    s.area("plank", 73.4, 21.8, 3, 0.5)
    s.area("plank", 77.4, 25.2, 4, 0.5)
    s.area("plank", 73.4, 28.2, 3, 0.5)
    for x, y in ((109.2, 21), (111.6, 24.6), (116, 28.2)):
        watchman(s, x, y, 5)
    fly(s, (83.6, 20.6), (88, 23), (92, 30.15), (108, 30.15), (114, 30.4))  # along the third line, to his tower
    fly(s, (80, 27.6), (86, 33.4), (100, 34), (114, 32.4), (122.4, 21))  # across all three
    s.put("gem", 117.6, 29.6)
    s.put("gem", 113.9, 29.6)
    s.put("jar", 59, 18.4)
    s.put("jar", 60.1, 18.4)
    s.put("pickups/health", 58, 19.8)
    s.put("pickups/health", 68, 19.8)
    s.put("jar", 130, 18.4)
    s.put("jar", 131.1, 18.4)
    s.foe("soldier", 139, 18.4, hpThayDoi=0.7)
    s.put("pickups/health", 134, 19.8)
    s.arc("coin", 20, 46, 24.6, 0.8, 8)
    s.arc("coin", 88, 118, 33.4, 0.6, 7)
    s.trail(143, 19.8, 3)
    s.lantern(1.7, 18.4)
    s.lantern(53.6, 18.4)
    s.lantern(82, 18.4, mirrored=True)
    s.lantern(121.4, 18.4)
    s.lantern(145.4, 18.4, mirrored=True)
    stand(s, ("sheaves", 65.6, 18.4), ("pine", 135.6, 18.4), ("fence", 127.6, 18.4))
    s.stand(("post-mast", 11.8, 18.4), ("post-mast", 79, 18.4), ("watch-post", 116, 28.2), folder=DAY)
    s.grass(323)
    return s


def office():
    """The sorting office has a line straight through it: fight above it, or reach its end. Behind it air rises to the address of the last letter: a door, a letter box, and no cloud."""
    s = Segment("b32-4-office", 104, 48)
    s.ground((0, 18.4), (104, 18.4))
    s.put("pickups/health", 5.4, 19.8)
    s.passage("doors/gate", 9, 18.4)
    s.fight(11, 18.4, 32, "soldier+plain archer+plain soldier+plain", "knifer+plain soldier+plain")
    watchman(s, 38.2, 18.4, 6)
    s.area("plank", 17, 22, 4, 0.5)
    s.area("plank", 29, 22, 4, 0.5)
    s.put("pickups/health", 31, 23.6)
    s.passage("doors/slab", 41.2, 18.4)
    s.put("pickups/relic", 51.4, 18.4, relic="atf015")
    s.put("pickups/health", 55, 19.8)
    s.put("checkpoint", 57, 18.4)
    s.block(47.7, 18.4, 1.1, 2.4)
    s.put("traps/letters", 48.8, 19.9, delay=0.6, timeCycle=1.7)  # it looks worse than it is
    s.area("wind/updraft", 60, 18.4, 3.4, 14.6)
    s.row("coin", [(61.7, 21 + i * 2) for i in range(6)])
    s.block(65, 30, 9, 1)
    s.put("errands/letter-box", 71.6, 31)
    s.put("scroll", 67, 32.4)
    s.area("plank", 76.4, 25.4, 4, 0.5)
    s.lookout(80.4, 25.9, length=4)
    s.put("coin", 78.4, 27.3)
    s.put("coin", 81.6, 23.4)  # and down again
    s.foe("bat", 69, 36, hpThayDoi=0.6)
    s.foe("soldier", 73, 18.4)
    s.foe("soldier", 84, 18.4, hpThayDoi=0.6)
    s.foe("knifer", 97, 18.4, hpThayDoi=0.6)
    s.put("jar", 68, 18.4)
    s.put("jar", 69.1, 18.4)
    s.put("jar", 90, 18.4)
    s.put("breakables/crate", 92, 18.4)
    s.trail(79, 19.8, 3)
    s.lantern(4, 18.4)
    s.lantern(46, 18.4)
    s.lantern(73, 18.4, mirrored=True)
    s.lantern(98, 18.4)
    stand(s, ("plumes", 6.4, 18.4), ("fence", 87, 18.4), ("post-line", 95, 18.4))
    s.stand(("sorting-office", 25, 18.4), ("parcels", 52, 18.4), ("letter-door", 70, 31), folder=DAY)
    s.grass(324)
    return s


def flight():
    """The next kite hangs in a line, and an archer on the mast has noticed, too. Then three kites, three apart, and whoever drops between them lands where somebody shoots low."""
    s = Segment("b32-5-flight", 158, 48)
    s.ground((0, 18.4), (24, 18.4))
    s.ground((42, 16), (51, 16), (51, 21), (54, 21))
    s.ground((72, 16), (81, 16), (81, 21), (84, 21))
    s.ground((102, 18.4), (158, 18.4))
    for x, width in ((24, 18), (54, 18), (84, 18)):
        s.area("abyss", x, -5, width, 4)
    s.put("checkpoint", 5, 18.4)
    s.area("plank", 9, 21.8, 4, 0.5)
    s.area("plank", 14, 25.2, 4, 0.5)
    s.area("plank", 9, 28.6, 4, 0.5)
    s.foe("archer", 16, 25.7, holdsPlace=True)
    s.put("pickups/relic", 11, 29.1, relic="atf025")
    fly(s, (23.2, 21.6), (27, 26), (36, 25.4), (44, 18.6))
    watchman(s, 52.6, 21, 6)
    s.put("enemies/tower-archer", 49.6, 16)
    fly(s, (45.4, 18.6), (48, 25), (62, 26), (74, 18.6))
    watchman(s, 82.6, 21, 6)
    s.put("enemies/tower-archer", 79.6, 16)
    fly(s, (75.4, 18.6), (78, 25), (92, 26), (105, 20.6))
    watchman(s, 112, 18.4, 2)
    s.foe("kite", 62, 30, spawnDistance=40.0)
    s.foe("kite", 92, 30)
    s.put("pickups/health", 43.4, 17.4)
    s.put("pickups/health", 73.4, 17.4)
    s.arc("coin", 27, 36, 26, 0.8, 4)
    s.arc("coin", 56, 66, 25.8, 0.6, 4)
    s.arc("coin", 86, 96, 25.8, 0.6, 4)
    s.put("jar", 114.6, 18.4)
    s.put("jar", 115.7, 18.4)
    s.foe("soldier", 117.4, 18.4, hpThayDoi=0.6)
    flies = s.put("people/phuc-hangs", 124, 20.2, QId=301, actorId="Phuc")
    s.put("errands/change", 124, 24, objectId="b32-phuc-flies", target=Ref(flies), defaultActive=True)
    landed = s.hidden("people/phuc", 124, 18.4, QId=301, actorId="Phuc")
    s.put("errands/change", 126, 24, objectId="b32-phuc-landed", target=Ref(landed), defaultActive=False)
    s.put("gate", 138, 18.4)
    s.arc("coin", 128, 135, 19.8, 1.4, 6)
    s.lantern(2.4, 18.4)
    s.lantern(22, 18.4)
    s.lantern(107, 18.4)
    s.lantern(119, 18.4, mirrored=True)
    s.lantern(132, 18.4)
    s.lantern(149, 18.4, mirrored=True)
    stand(s, ("plumes", 7, 18.4), ("sheaves", 109, 18.4), ("pine", 145, 18.4), ("stones-1", 154, 18.4), ("fence", 121, 18.4))
    s.stand(("post-mast", 15, 18.4), ("post-mast", 46, 16), ("post-mast", 76, 16), folder=DAY)
    s.grass(325)
    return s


if __name__ == "__main__":
    for segment in (line(), parcel(), masts(), office(), flight()):
        segment.save()
