"""Cake Moon Field, at full moon: arrows stick in everything, and all have come from above. A hare shoots at the moon, since he wants to go home."""
from tiled import Segment

EVENING = "#A8C0EC"


def field():
    """Scarecrows with hats full of arrows. Then a road on which they fall, with the roofs of stalls to run from one to the next."""
    s = Segment("b9-1-field", 112, 30, EVENING)
    s.ground((0, 5), (26, 5), (30, 6.4), (88, 6.4), (92, 8), (112, 8))
    for x in (14.6, 19, 23.4):
        s.put("sights/scarecrow", x, 5)
    s.put("jar", 17, 5)
    s.put("jar", 25, 5)
    s.put("checkpoint", 32, 6.4)
    s.put("sign", 36, 6.4, key="!", words="stay under a roof")
    s.put("pickups/shield", 40.6, 7.8)
    for i, x in enumerate((43, 52, 61, 70, 79)):
        s.area("plank", x, 10, 4, 0.5)
        s.put("traps/arrow-rain", x + 6.5, 6.4, width=4.4, delay=0.8 * i)
        s.arc("coin", x + 4.4, x + 8.6, 7.8, 0.6, 3)
    s.put("gem", 63, 12)
    s.put("jar", 54, 6.4)
    s.put("jar", 72, 6.4)
    s.put("breakables/crate", 81, 6.4)
    s.put("pickups/health", 96, 9.4)
    s.put("jar", 101, 8)
    s.put("jar", 102.1, 8)
    s.trail(5, 6.4, 3)
    s.trail(92.4, 9.6, 3)
    s.put("big-coin", 81, 12)
    s.lantern(4, 5)
    s.lantern(39.6, 6.4, mirrored=True)
    s.lantern(90, 7.2)
    s.lantern(109, 8)
    for x in (45, 63, 81):
        s.side("stall", x, 6.4)
    for x, y in ((10, 5), (21, 5), (40.4, 6.4), (49.4, 6.4), (58.6, 6.4), (67.4, 6.4), (76.6, 6.4), (86, 6.4), (99, 8)):
        s.side("arrows", x, y)
    s.side("hay", 8, 5)
    s.side("hay", 105, 8, size=1.2)
    s.side("cart", 95, 8)
    s.sides(["bamboo-1", "bamboo-2"], [(1.4, 5), (29, 6), (111, 8)])
    s.side("bush-1", 12.4, 5)
    s.side("fence", 0.4, 5)
    s.grass(91, each=2)
    return s


def cakes():
    """Knifers who collect the arrows and would like to keep them. Then a table of moon cakes. They tick."""
    s = Segment("b9-2-cakes", 96, 32, EVENING)
    s.ground((0, 8), (30, 8), (33, 9.4), (60, 9.4), (60, 12), (96, 12))
    s.foe("knifer", 16, 8)
    s.foe("knifer", 22, 8)
    s.area("plank", 17, 11.4, 4, 0.5)
    s.put("gem", 19, 13)
    s.put("sights/scarecrow", 27, 8)
    s.put("traps/arrow-rain", 41, 9.4, width=5.0)
    s.foe("knifer", 46, 9.4)
    s.foe("knifer", 50, 9.4)
    s.foe("knifer", 55, 9.4)
    s.area("plank", 36, 12.8, 3, 0.5)
    s.area("plank", 47, 12.8, 5, 0.5)
    s.arc("coin", 37.4, 48, 14.6, 1.2, 5)
    s.put("sights/scarecrow", 64, 12)
    s.area("plank", 62.6, 15.6, 3, 0.5)
    s.put("pickups/relic", 64.1, 16.1, relic="atf005")
    s.put("people/trader", 81, 12)
    s.put("checkpoint", 91, 12)
    s.put("pickups/relic", 75.6, 12, relic="atf015")
    s.put("jar", 68, 12)
    s.put("jar", 86, 12)
    s.put("jar", 87.1, 12)
    s.trail(5, 9.4, 4)
    s.trail(65.4, 13.4, 4)
    s.put("big-coin", 49.5, 14.6)
    s.lantern(3, 8)
    s.lantern(31, 8.6)
    s.lantern(58.4, 9.4, mirrored=True)
    s.lantern(77.6, 12)
    s.lantern(94, 12)
    s.side("hay", 11, 8)
    s.side("hay", 51, 9.4, size=1.3)
    s.side("cakes", 72, 12)
    s.side("stall", 82.4, 12)
    s.side("hay", 36, 9.4)
    for x, y in ((6, 8), (24.6, 8), (39, 9.4), (43.4, 9.4), (66.4, 12)):
        s.side("arrows", x, y)
    s.sides(["bamboo-3", "bamboo-1"], [(1.4, 8), (61.4, 12), (90, 12)])
    s.side("bush-2", 29, 8)
    s.side("fence", 84, 12)
    s.grass(92, each=2)
    return s


def hare():
    """The field: three planks, which keep off arrows but no cakes."""
    s = Segment("b9-3-hare", 84, 36, EVENING)
    s.ground((0, 12), (84, 12))
    s.boss("moon-hare", 12, 12, width=34, gate=9)
    s.area("plank", 19, 15.4, 4, 0.5)
    s.area("plank", 29, 17, 4, 0.5)
    s.area("plank", 39, 15.4, 4, 0.5)
    s.put("jar", 70, 12)
    s.put("jar", 71.1, 12)
    s.arc("coin", 54, 60.4, 13.4, 1.4, 6)
    s.put("big-coin", 72.6, 13.4)
    s.lantern(5, 12)
    s.lantern(50, 12)
    s.lantern(67, 12, mirrored=True)
    s.side("hay", 75, 12, size=1.2)
    s.side("arrows", 8, 12)
    s.side("arrows", 25, 12)
    s.side("arrows", 36, 12)
    s.sides(["bamboo-2", "bamboo-3"], [(2, 12), (80, 12)])
    s.grass(93, each=2)
    return s


if __name__ == "__main__":
    for segment in (field(), cakes(), hare()):
        segment.save()
