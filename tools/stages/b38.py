"""The Falling Terrace, at ten: up here fields are let by the hour, and the hour is over. Whoever runs is as quick as they fall."""
from tiled import Segment

SKY, DAY = "sky-road", "daylight-road"
TOP = 58  # how high the maps are


def stand(s, *pieces, **fields):
    s.stand(*pieces, folder=SKY, **fields)


def field(s, x, y, pieces, rise=0.0, deep=14.0):
    """Pieces 8 wide, which sink from the left as soon as he is on them."""
    s.put("daylight/let-field", x, y, pieces=pieces, rise=rise, deep=deep)


def ba():
    """Uncle Ba sits at the edge of a field with half a board. Four pieces over soft grass: the left side falls first."""
    s = Segment("b38-1-ba", 118, TOP)
    s.ground((0, 24), (32, 24), (32, 22), (64.4, 22), (64.4, 24), (94, 24), (94, 26), (118, 26))
    s.area("roadside/cave", 31.6, 21.6, 33.2, 1.75)
    s.pit(31.8, 64.6, 24)
    s.put("people/ba", 17, 24, QId=305, actorId="UncleBa")
    s.stand(("bench", 13.4, 24), ("let-sign", 23, 24), folder=DAY)
    s.put("sign", 27.4, 24, key="!", words="the left side falls first")
    field(s, 32.2, 24, 4, deep=1.9)
    s.arc("coin", 39.6, 42.4, 26, 0.8, 3)
    s.arc("coin", 47.6, 50.4, 26, 0.8, 3)
    s.arc("coin", 55.6, 58.4, 26, 0.8, 3)
    s.foe("soldier", 52, 24, hpThayDoi=0.3)
    s.foe("soldier", 74, 24, hpThayDoi=0.6)
    s.foe("twin-sword", 85, 24, hpThayDoi=0.6)
    s.foe("archer", 100, 26, hpThayDoi=0.6)
    s.area("plank", 77, 27.4, 4, 0.5)
    s.put("gem", 79, 29)
    s.put("jar", 89, 24)
    s.put("jar", 90.1, 24)
    s.put("pickups/health", 104, 27.4)
    s.put("breakables/crate", 107, 26)
    s.trail(68, 25.4, 3)
    s.lantern(3, 24)
    s.lantern(31, 24, mirrored=True)
    s.lantern(69, 24)
    s.lantern(97, 26)
    s.lantern(115, 26)
    stand(s, ("plumes", 9, 24), ("fence", 20, 24), ("sheaves", 71.4, 24), ("stilt-field", 90, 24), ("plumes", 82, 24), ("windsock", 111, 26))
    s.grass(381)
    return s


def ten():
    """Ten pieces over nothing. Two who have paid until eleven stand on them. The rock behind holds, and somebody on it throws bombs at whoever is below him. Whoever sits still on one of the last pieces is let down where all fallen fields lie; people live there."""
    s = Segment("b38-2-ten", 148, TOP)
    low, edge = 11.9, 66  # where the pieces come to rest, and from where on
    s.ground((0, 26), (12, 26))
    s.ground((edge, low), (92.4, low), (92.4, 28), (136, 28), (136, 26), (148, 26))
    s.area("abyss", 12, -5, edge - 12, 4)
    s.put("checkpoint", 5, 26)
    field(s, 12.2, 26, 10)
    s.area("sights/still-view", edge, low + 1.6, 26.4, 12)  # whoever is let down sees where to
    s.put("sign", 69, low, key="!", words="fallen fields are free")
    s.put("people/farmer-umbrella", 75, low)
    s.put("people/farmer-hoe", 81, low)
    s.put("people/cat", 77.4, low)
    s.stand(("breakfast-table", 76.6, low), ("deck-chair", 79, low), ("washing-pole", 80, low + 4.4), ("washing", 80, low + 4.4), folder=DAY)
    s.lantern(73, low)
    s.lantern(86.6, low, mirrored=True)
    s.put("big-coin", 83, low + 1.6)
    s.put("gem", 84.6, low + 1.4)
    s.put("gem", 85.8, low + 1.4)
    s.put("pickups/health", 78.6, low + 1.4)
    s.area("wind/updraft", 88.8, low, 3.4, 18.6)
    s.row("coin", [(90.5, low + 2 + 2.6 * i) for i in range(6)])
    s.foe("soldier", 41, 26, hpThayDoi=0.3)
    s.foe("soldier", 73, 26, hpThayDoi=0.3)
    for i in range(1, 10, 2):
        s.put("coin", 17 + 8 * i, 29.6)
        s.put("coin", 18.4 + 8 * i, 29.6)
    s.put("scroll", 25, 24.6)
    s.foe("kite", 57, 27.6)  # the field has sunk far by the time he comes below it
    s.foe("kite", 81, 33)
    s.put("checkpoint", 98, 28)
    s.passage("doors/gate", 102, 28)
    s.fight(105, 28, 26, "soldier+plain soldier archer+plain", "twin-sword+plain knifer+plain archer+plain")
    s.put("pickups/health", 123, 32.8)
    s.block(113, 34, 6, 1)
    s.area("plank", 121, 31.2, 4, 0.5)
    s.put("foe", 118, 36.3, name="bomb-thrower", prfabPool="enemies/bomb-thrower-right", hpThayDoi=0.6)  # from the edge he sees who comes to the door
    s.put("gem", 115, 36.6)
    s.passage("doors/slab", 129.2, 28)
    s.put("pickups/health", 139, 27.4)
    s.put("jar", 142, 26)
    s.put("jar", 143.1, 26)
    s.put("jar", 144.2, 26)
    s.foe("soldier", 141, 26, hpThayDoi=0.6)
    s.lantern(2, 26)
    s.lantern(9.6, 26, mirrored=True)
    s.lantern(99.8, 28)
    s.lantern(133.4, 28)
    s.lantern(146, 26)
    stand(s, ("banner", 7.6, 26), ("stones-2", 96, 28), ("plumes", 110, 28), ("plumes", 126, 28), ("stones-1", 138.8, 26))
    s.grass(382)
    return s


def uphill():
    """A hut, and a bench that looks at the sky where the field was. Then eight pieces, each laid higher than the last: one runs up what falls down."""
    s = Segment("b38-3-uphill", 136, TOP)
    s.ground((0, 26), (34, 26))
    s.ground((98.2, 24.4), (106, 24.4), (106, 35), (136, 35))
    s.block(98.2, 29, 4.8, 6)  # under its edge is a hollow, with a way up
    s.put("daylight/hut", 12, 26)
    s.put("pickups/soul", 12.4, 27.4)
    s.put("pickups/relic", 10.6, 26, relic="atf001")
    s.stand(("bench", 21, 26), folder=DAY)
    s.put("checkpoint", 28, 26)
    s.area("abyss", 34, -5, 64.2, 4)
    field(s, 34.2, 26, 8, rise=1.0)
    for i in range(1, 8):
        s.arc("coin", 33.8 + 8 * i, 36.2 + 8 * i, 28 + i, 0.6, 2)
    s.foe("soldier", 47, 27, hpThayDoi=0.3)
    s.foe("soldier", 79, 31, hpThayDoi=0.3)
    s.foe("kite", 64, 37)
    s.foe("knifer", 109, 35)
    s.row("coin", [(104.5, 33.6 - i * 1.6) for i in range(4)])
    s.put("gem", 100, 25.8)
    s.put("gem", 101.4, 25.8)
    s.put("jar", 102.8, 24.4)
    s.area("roadside/cave", 99.8, 24, 6.4, 5.2, isOpenLeft=True)
    s.area("roadside/cave", 102.8, 29, 3.4, 5.35)
    s.pit(102.8, 106.2, 35)
    s.foe("soldier", 116, 35)
    s.foe("archer", 123, 35)
    s.put("jar", 113.2, 35)
    s.put("jar", 112.1, 35)
    s.put("pickups/health", 122, 36.4)
    s.put("checkpoint", 130, 35)
    s.trail(124, 36.4, 3)
    s.lantern(3, 26)
    s.lantern(17, 26)
    s.lantern(31.4, 26, mirrored=True)
    s.lantern(108, 35)
    s.lantern(133, 35)
    stand(s, ("plumes", 6.6, 26), ("sheaves", 24.6, 26), ("fence", 25.4, 26), ("stones-1", 119, 35), ("windsock", 127, 35))
    s.grass(383)
    return s


def rock():
    """The second rock: one with two swords and one with a staff, and an archer on either side. Along its side a piece of field sinks and comes up again: who gets on comes up behind them."""
    s = Segment("b38-4-rock", 112, TOP)
    s.ground((0, 35), (20, 35))
    s.ground((28, 35), (40, 35), (40, 39), (72, 39), (72, 35), (112, 35))
    s.area("abyss", 20, -5, 8, 4)
    s.shuttle("platforms/shuttle", 24, 34.8, (0, -6), speed=1.7)
    s.foe("archer", 34, 35)
    s.foe("twin-sword", 49, 39)
    s.foe("mage", 60, 39)
    s.foe("archer", 69, 39)
    s.area("plank", 51, 42.4, 5, 0.5)
    s.put("scroll", 53.5, 44)
    s.put("pickups/relic", 74, 35, relic="atf018")
    s.put("pickups/health", 78, 36.4)
    s.put("jar", 83, 35)
    s.put("jar", 84.1, 35)
    s.put("breakables/crate", 88, 35)
    s.foe("soldier", 93, 35, hpThayDoi=0.6)
    s.put("checkpoint", 104, 35)
    s.trail(96, 36.4, 3)
    s.arc("coin", 20.6, 27.4, 37, 1, 4)
    s.lantern(3, 35)
    s.lantern(17.6, 35, mirrored=True)
    s.lantern(43, 39)
    s.lantern(76, 35)
    s.lantern(108, 35)
    s.stand(("let-sign", 12, 35), folder=DAY)
    stand(s, ("plumes", 8, 35), ("banner", 65, 39), ("hut", 99, 35), ("stones-1", 80, 35), ("sheaves", 56, 39))
    s.grass(384)
    return s


def kite():
    """The last field has three pieces. Where the fourth should be hangs a kite, and where it lands sits Uncle Tu with the other half of the board."""
    s = Segment("b38-5-kite", 140, TOP)
    s.ground((0, 35), (12, 35))
    s.ground((76, 32), (140, 32))
    s.area("abyss", 12, -5, 64, 4)
    field(s, 12.2, 35, 3, deep=3.5)
    s.arc("coin", 19.6, 22.4, 37, 0.8, 3)
    s.arc("coin", 27.6, 30.4, 37, 0.8, 3)
    s.foe("kite", 27, 42)
    s.foe("soldier", 24, 35, hpThayDoi=0.3)
    s.line("hooks/kite", (41, 35.4), (46, 38), (58, 39), (70, 37), (80, 34.4), flyTime=3.6)
    for x, y in ((48, 39.4), (53, 40), (58, 40.4), (63, 39.8), (68, 38.8)):
        s.put("coin", x, y)
    s.foe("soldier", 87, 32, hpThayDoi=0.6)
    s.foe("twin-sword", 94, 32, hpThayDoi=0.6, maxRange=8.0)
    s.put("people/tu", 108, 32, QId=305, actorId="UncleTu")
    s.stand(("bench", 111.4, 32), folder=DAY)
    s.put("jar", 115, 32)
    s.put("jar", 116.1, 32)
    s.put("gate", 126, 32)
    s.arc("coin", 118, 124, 33.4, 1.4, 6)
    s.put("pickups/health", 83, 33.4)
    s.lantern(3, 35)
    s.lantern(9.6, 35, mirrored=True)
    s.lantern(79, 32)
    s.lantern(104, 32)
    s.lantern(134, 32, mirrored=True)
    stand(s, ("plumes", 6, 35), ("stilt-field", 91, 32), ("plumes", 101, 32), ("fence", 113, 32), ("pine", 137, 32))
    s.grass(385)
    return s


if __name__ == "__main__":
    for segment in (ba(), ten(), uphill(), rock(), kite()):
        segment.save()
