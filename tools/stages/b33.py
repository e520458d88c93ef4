"""The Parasol Dance, at sunrise: nine kites hold up a dance floor, and the first dance began last night. What she throws comes home to her: so do the parasols on the road."""
from tiled import Segment

SKY, DAY = "sky-road", "daylight-road"


def stand(s, *pieces, **fields):
    s.stand(*pieces, folder=SKY, **fields)


def parasol(s, x, floor, way, **fields):
    return s.shuttle("traps/parasol", x, floor + 0.8, (way, 0), **fields)


def gallery():
    """Over the road a parasol glides along its ledge, turns, and glides home; then one does so below a gallery. Then three, with gaps in the floor between them."""
    s = Segment("b33-1-gallery", 124, 34)
    s.ground((0, 8), (26, 8), (26, 5), (40, 5), (40, 8), (58, 8))
    s.area("roadside/cave", 25.6, 4.6, 14.8, 2.75)
    s.pit(25.8, 40.2, 8)
    s.ground((62, 8), (74, 8))
    s.ground((78, 8), (90, 8))
    s.ground((94, 8), (124, 8))
    s.put("sign", 21.6, 8, key="!", words="wait until it turns")
    s.block(8, 12.6, 11, 1)
    parasol(s, 9.4, 13.6, 8.2, speed=3.4)
    s.stand(("gallery", 8.2, 13.6), ("gallery", 12, 13.6), ("gallery", 15.8, 13.6), folder=DAY)
    parasol(s, 28, 5, 10, speed=4.0)
    s.area("plank", 27, 8.9, 5, 0.5)
    s.area("plank", 34.4, 8.9, 5, 0.5)
    s.arc("coin", 31, 35.4, 10.8, 0.8, 3)
    s.put("gem", 33, 6.4)
    for x in (58, 74, 90):
        s.area("abyss", x, -5, 4, 4)
    for x, way, end in ((49.4, 7, 58), (67, 4, 74), (83, 4, 90)):
        parasol(s, x, 8, way, speed=3.0)
        s.arc("coin", end + 0.4, end + 3.6, 10.4, 0.6, 3)  # room to land before each
    s.put("jar", 43.4, 8)
    s.put("checkpoint", 45.4, 8)
    s.put("checkpoint", 98, 8)
    s.put("pickups/health", 95, 9.4)
    s.put("pickups/health", 76, 11.4)
    s.foe("soldier", 101, 8, hpThayDoi=0.7)
    s.foe("ghost", 112, 8, hpThayDoi=0.6)
    s.put("jar", 103, 8)
    s.put("jar", 104.1, 8)
    s.area("plank", 106, 11.6, 4, 0.5)
    s.put("gem", 108, 13.2)
    s.trail(6, 9.4, 4)
    s.trail(114, 9.4, 4)
    s.lantern(3, 8)
    s.lantern(18.2, 8)
    s.lantern(42, 8)
    s.lantern(96, 8)
    s.lantern(121, 8)
    stand(s, ("banner", 6, 8), ("flags", 69, 8), ("plumes", 56, 8), ("parasols", 100.4, 8), ("fence", 116, 8), ("plumes", 9, 8))
    s.stand(("gallery", 28, 9.4), ("gallery", 35.4, 9.4), folder=DAY)
    s.grass(331)
    return s


def card():
    """Dancers without feet: a pair, then three. On the dance card stands the same name nine times."""
    s = Segment("b33-2-card", 118, 34)
    s.ground((0, 8), (14, 8), (14, 10), (44, 10), (44, 12), (118, 12))
    s.foe("ghost", 24, 10, hpThayDoi=0.6)
    s.foe("ghost", 32, 10, hpThayDoi=0.6)
    s.area("plank", 26, 13.6, 4, 0.5)
    s.put("pickups/health", 28, 15)
    s.foe("ghost", 54, 12, hpThayDoi=0.6)
    s.foe("ghost", 60, 12, hpThayDoi=0.6)
    s.foe("ghost", 66, 12, hpThayDoi=0.6)
    s.area("plank", 50, 15.4, 4, 0.5)
    s.area("plank", 62, 15.4, 4, 0.5)
    s.put("gem", 64, 17)
    s.foe("soldier", 38, 10)
    s.foe("archer", 76, 12)
    s.foe("soldier", 88, 12)  # they hold parasols for others, and would rather dance
    s.put("jar", 6, 8)
    s.put("jar", 7.1, 8)
    s.put("breakables/crate", 41, 10)
    s.put("jar", 75, 12)
    s.put("jar", 76.1, 12)
    s.put("pickups/relic", 80.4, 12, relic="atf007")
    stand(s, ("dance-card", 96, 12))  # nine dances
    for i in range(9):
        s.put("sights/writing", 96, round(17.2 - i * 0.5, 2), layer="Scenery", words="Whirligig", Scale="0.7, 0.7, 1")
    s.put("people/trader", 104, 12)
    s.put("pickups/soul", 108, 13.4)
    s.put("ability-checkpoint", 111, 12)
    s.trail(16, 11.4, 4)
    s.trail(46, 13.4, 3)
    s.trail(70, 13.4, 3)
    s.put("big-coin", 52, 17)
    s.put("pickups/health", 42, 11.4)
    s.put("pickups/health", 74, 13.4)
    s.put("pickups/health", 89, 13.4)
    s.lantern(3, 8)
    s.lantern(38, 10)
    s.lantern(71.6, 12)
    s.lantern(99, 12)
    s.lantern(115, 12)
    stand(s, ("flags", 10, 8), ("hut", 36, 10), ("plumes", 47, 12), ("dance-floor", 66, 12), ("banner", 101.4, 12), ("parasols", 107.4, 12))
    s.stand(("musicians", 79, 12), folder=DAY)
    s.grass(332)
    return s


def floor():
    """The floor: no planks. Be behind her when her parasol comes home."""
    s = Segment("b33-3-floor", 84, 36)
    s.ground((0, 12), (84, 12))
    s.boss("whirligig", 12, 12, width=30, gate=12)
    s.area("views/dance-floor", 13.3, 12, 30, 14)
    s.put("jar", 68, 12)
    s.put("jar", 69.1, 12)
    s.arc("coin", 48, 54, 13.4, 1.4, 6)
    s.put("big-coin", 72, 13.4)
    s.lantern(5, 12)
    s.lantern(47, 12)
    s.lantern(64, 12, mirrored=True)
    stand(s, ("banner", 8, 12), ("plumes", 75, 12), ("fence", 79, 12))
    s.grass(333)
    return s


if __name__ == "__main__":
    for segment in (gallery(), card(), floor()):
        segment.save()
