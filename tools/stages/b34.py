"""Upside-down Rain, in the morning: here it rains light, and from below. Whatever stands in it throws a shadow to walk in, and an umbrella rises with it."""
from tiled import Segment, Ref

SKY, DAY = "sky-road", "daylight-road"


def stand(s, *pieces, **fields):
    s.stand(*pieces, folder=SKY, **fields)


def rain(s, floor, *places):
    """Light rises, as far as the first board."""
    for x in places:
        s.put("daylight/ray", x, floor)


def board(s, x, y, width, way, **fields):
    """A board that glides to and fro, by its left end and its upper side."""
    end = s._add("Things", name="end", point=True, **s._at(x + width / 2 + way, y - 0.25))
    s.area("platforms/shuttle", x, y - 0.5, width, 0.5, MovePosition=Ref(end), **fields)


def lamps(s, y, *places):
    """Light that rises from small shelves: whoever falls between them walks out below."""
    for x in places:
        s.area("plank", x - 0.7, y - 0.5, 1.4, 0.5)
    rain(s, y, *places)


def field():
    """Farmers, and Gensai, who is here by mistake and feels well. The first light rises over their heads; then it ends under one's feet."""
    s = Segment("b34-1-field", 132, 44)
    s.ground((0, 16), (50, 16), (50, 12), (61, 12), (61, 16), (80, 16), (80, 11), (94, 11), (94, 16), (132, 16))
    s.put("people/farmer-umbrella", 17, 16, QId=351, actorId="UmbrellaFarmer")
    s.put("people/gensai", 24, 16, QId=352, actorId="GensaiAbove")
    s.block(30, 20.2, 8, 1.2)
    rain(s, 21.4, 34)
    s.area("plank", 32, 33, 4, 0.5)
    s.put("gem", 34, 34.6)
    stand(s, ("fence", 31.6, 21.4), ("fence", 36.4, 21.4))
    for x, y in ((40, 22.6), (44, 26), (39, 29.6)):
        s.area("plank", x, y, 3, 0.5)
    s.foe("soldier", 39, 16, hpThayDoi=0.6)
    s.put("sign", 46.4, 16, key="!", words="planks stop the light")
    s.area("roadside/cave", 49.6, 11.6, 11.8, 3.75)
    s.pit(49.8, 61.2, 16)
    s.area("plank", 50, 15.5, 11, 0.5)
    rain(s, 12, 52, 54.3, 56.7, 59)
    s.foe("soldier", 77.4, 16)
    s.put("jar", 64, 16)
    s.put("jar", 65.1, 16)
    s.put("checkpoint", 75, 16)
    s.area("roadside/cave", 79.6, 10.6, 14.8, 4.75)
    s.pit(79.8, 94.2, 16)
    board(s, 80.2, 16, 4.6, 9)
    lamps(s, 14.2, 82.8, 85.6, 88.4, 91.2)
    s.row("coin", [(83 + i * 2, 18) for i in range(5)])
    s.foe("soldier", 104, 16)
    s.foe("archer", 113, 16)
    s.put("breakables/crate", 99, 16)
    s.foe("soldier", 121, 16, hpThayDoi=0.6)
    s.put("pickups/health", 120, 17.4)
    s.put("jar", 124, 16)
    s.put("jar", 125.1, 16)
    s.trail(8, 17.4, 4)
    s.trail(106, 17.4, 3)
    s.lantern(3, 16)
    s.lantern(28, 16)
    s.lantern(42, 16)
    s.lantern(67, 16)
    s.lantern(96.6, 16)
    s.lantern(128, 16, mirrored=True)
    stand(s, ("sheaves", 12, 16), ("plumes", 21, 16), ("stilt-field", 107.6, 16), ("bamboo", 117, 16), ("stones-1", 73, 16))
    s.stand(("upturned-umbrella", 20.4, 16), ("upturned-umbrella", 63, 16), folder=DAY)
    s.grass(341)
    s.lookout(38, 21.4)
    return s


def boards():
    """Six columns, and two boards that meet in the middle. Behind them somebody throws two bolts at once, one level, one rising."""
    s = Segment("b34-2-boards", 128, 44)
    s.ground((0, 16), (12, 16), (12, 11), (26, 11), (26, 16), (29, 16), (29, 11), (43, 11), (43, 16), (128, 16))
    s.put("checkpoint", 5, 16)
    s.foe("soldier", 9.4, 16, hpThayDoi=0.6, holdsPlace=True)
    s.area("roadside/cave", 11.6, 10.6, 31.8, 4.75)
    s.pit(11.8, 26.2, 16)
    s.pit(28.8, 43.2, 16)
    lamps(s, 14.2, 17.6, 20.4, 23.2, 34.6, 37.4, 40.2)
    board(s, 12.2, 16, 4.6, 9)
    board(s, 38.2, 16, 4.6, -9)
    s.put("scroll", 27.5, 17.4)
    s.foe("archer", 49, 16)
    s.foe("soldier", 56, 16)
    s.put("pickups/health", 45.4, 17.4)
    s.put("jar", 62, 16)
    s.put("jar", 63.1, 16)
    s.foe("mage", 80, 16, hpThayDoi=0.7)
    s.area("plank", 70, 19.6, 4, 0.5)
    s.put("gem", 72, 21.2)
    s.foe("soldier", 97, 16)
    s.foe("mage", 104, 16)
    s.foe("soldier", 107, 16)
    s.area("plank", 92, 19.6, 4, 0.5)
    s.put("pickups/health", 114, 17.4)
    s.put("jar", 118, 16)
    s.put("breakables/crate", 121, 16)
    s.trail(64, 17.4, 3)
    s.trail(84, 17.4, 4)
    s.trail(110, 17.4, 2)
    s.lantern(2.4, 16)
    s.lantern(44, 16)
    s.lantern(66.6, 16)
    s.lantern(90, 16, mirrored=True)
    s.lantern(125, 16)
    stand(s, ("water-wheel", 52.6, 16), ("sheaves", 60, 16), ("hut", 77, 16), ("plumes", 83, 16), ("pine", 100, 16), ("fence", 116, 16))
    s.grass(342)
    return s


def slits():
    """The road lies on ledges, and light comes up through three slits. A board glides below, and its shade reaches up: walk where it is. Then a hut on whose floor the rain drums."""
    s = Segment("b34-3-slits", 106, 44)
    s.ground((0, 16), (16, 16), (16, 18.6), (19, 18.6), (19, 22), (24, 22), (24, 16), (54, 16), (54, 22), (60, 22), (64, 19), (68, 16), (106, 16))
    s.put("checkpoint", 6, 16)
    s.put("checkpoint", 71.4, 16)
    s.foe("soldier", 13, 16, hpThayDoi=0.6)
    s.foe("soldier", 76, 16, hpThayDoi=0.6)
    for x, width in ((24, 6), (31.2, 7.2), (39.6, 6.8), (47.6, 6.4)):
        s.block(x, 20.8, width, 1.2)
    rain(s, 16, 30.6, 39, 47)
    board(s, 26, 19, 10, 16, speed=3.4)
    s.put("scroll", 34.6, 17.4)
    s.area("roadside/cave", 23.6, 15.6, 30.8, 5.75)
    s.pit(24, 54, 22)
    s.foe("bat", 37, 29, hpThayDoi=0.6)
    s.foe("archer", 57, 22)
    s.arc("coin", 27, 52, 23.6, 0, 8)
    s.put("daylight/hut", 84, 16)
    s.put("pickups/relic", 78, 16, relic="atf016")
    s.put("people/farmer-hoe", 91, 16)
    s.put("jar", 83, 16)
    s.put("jar", 85.4, 16)
    s.put("pickups/health", 86.6, 17.4)
    s.foe("soldier", 98, 16)
    s.trail(72, 17.4, 3)
    s.lantern(3, 16)
    s.lantern(21, 22)
    s.lantern(69.6, 16, mirrored=True)
    s.lantern(94, 16)
    stand(s, ("stones-2", 11, 16), ("plumes", 13.6, 16), ("fence", 73.6, 16), ("windsock", 101, 16))
    s.stand(("umbrella-stand", 79.6, 16), folder=DAY)
    s.grass(343)
    return s


def rows():
    """Whoever works here keeps below his field, and so does his quarrel."""
    s = Segment("b34-4-rows", 68, 44)
    s.ground((0, 16), (68, 16))
    s.passage("doors/gate", 9, 16)
    s.fight(11, 16, 34, "soldier soldier", "mage+plain soldier mage+plain")
    s.area("plank", 17, 19.4, 6, 0.5)
    s.area("plank", 33, 19.4, 6, 0.5)
    s.put("pickups/health", 28, 17.4)
    s.passage("doors/slab", 43.2, 16)
    s.put("checkpoint", 50, 16)
    s.put("jar", 54, 16)
    s.put("jar", 55.1, 16)
    s.put("pickups/health", 59, 17.4)
    s.foe("soldier", 65, 16, hpThayDoi=0.6)
    s.lantern(3, 16)
    s.lantern(47.6, 16)
    s.lantern(64, 16, mirrored=True)
    stand(s, ("banner", 5.6, 16), ("plumes", 57, 16), ("stones-1", 61.6, 16))
    s.grass(344)
    return s


def cliff():
    """A cliff that no wall leads up. But umbrellas stand open in the field, upside down. On the ridge it rains from above."""
    s = Segment("b34-5-cliff", 118, 64)
    s.ground((0, 16), (28.2, 16), (28.2, 12.6), (31.8, 12.6), (31.8, 16), (44, 16), (44, 37), (118, 37))
    s.area("water/wet-wall", 43.8, 17, 0.4, 14)
    s.foe("soldier", 21, 16, hpThayDoi=0.6)
    s.put("pickups/health", 24, 17.4)
    s.put("pickups/health", 50, 38.4)
    s.put("pickups/relic", 11, 16, relic="atf020")
    for x, y, way, floor in ((30, 16, 7.4, 12.6), (35, 30.4, -7.4, 19.6), (40, 30.4, 7.4, 19.6)):  # each one comes down while the one before it rises
        s.shuttle("daylight/umbrella", x, y, (0, way), speed=3.0)
        lamps(s, floor, x)
        s.row("coin", [(x, min(y, y + way) + 2.4 + i * 2) for i in range(3)])
    s.foe("bat", 33, 33, hpThayDoi=0.6)
    s.foe("bat", 50, 42, hpThayDoi=0.6)
    s.foe("soldier", 38, 16, hpThayDoi=0.6)
    s.area("plank", 22, 27, 4, 0.5)
    s.foe("archer", 24, 27.5, hpThayDoi=0.7, holdsPlace=True)
    s.area("roadside/cave", 27.8, 12.2, 4.4, 3.15)
    s.pit(28, 32, 16)
    s.way((30, 17.4), (30, 24.2), (35, 31.2), (40, 38.2), (47, 38.2))
    s.volley(43.2, 16, (28, 12, 6, 10))  # they see from the ridge who doesn't take an umbrella
    s.foe("soldier", 55, 37)
    s.foe("mage", 67, 37)
    s.put("jar", 52, 37)
    s.put("jar", 53.1, 37)
    s.put("people/farmer-umbrella", 79, 37)
    s.put("gate", 92, 37)
    s.arc("coin", 82, 89, 38.4, 1.4, 6)
    s.block(99, 53, 16, 3)
    s.put("daylight/ray", 102, 53, turned=180)
    s.put("daylight/ray", 107, 53, turned=180)
    s.put("daylight/ray", 112, 53, turned=180)
    s.lantern(3, 16)
    s.lantern(25.6, 16, mirrored=True)
    s.lantern(49, 37)
    s.lantern(74, 37)
    s.lantern(97, 37, mirrored=True)
    stand(s, ("sheaves", 6.6, 16), ("stilt-field", 18, 16), ("hut", 62, 37), ("plumes", 56, 37), ("fence", 71, 37), ("pine", 84.6, 37))
    s.stand(("upturned-umbrella", 11, 16), folder=DAY)
    s.grass(345)
    return s


if __name__ == "__main__":
    for segment in (field(), boards(), slits(), rows(), cliff()):
        segment.save()
