"""Lantern Hill, at eight: one lantern burns up there. Past those that are out, and soldiers who march, to a tiger who stands beside it as if he owned it."""
from tiled import Segment

EVENING = "#8FB0FF"


def march():
    """Dark lanterns by the road, and one of them is a jar. Two soldiers in step, the second under a crown; then three who are not in step."""
    s = Segment("b5-1-march", 100, 30, EVENING)
    s.ground((0, 5), (24, 5), (28, 7), (44, 7), (48, 9), (68, 9), (72, 11), (82, 11), (82, 13.4), (100, 13.4))
    s.put("jar", 12.4, 5, gold=20)
    s.put("gem", 12.4, 7.6)
    s.put("sign", 20, 5, key="!", words="dodge anyone in a crown")
    s.foe("soldier", 34, 7)
    s.foe("soldier", 38.4, 7, crownMode="LuonLuon")
    s.area("plank", 31, 10.4, 3, 0.5)
    s.area("plank", 37.6, 10.4, 3, 0.5)
    s.arc("coin", 32.4, 39.2, 12, 1, 5)
    s.put("checkpoint", 51, 9)
    s.foe("soldier", 60, 9)
    s.foe("soldier", 64, 9)
    s.foe("archer", 78, 11)
    s.foe("soldier", 93, 13.4, hpThayDoi=0.6)
    s.area("plank", 56.4, 12.4, 3, 0.5)
    s.put("gem", 57.9, 14)
    s.put("jar", 46, 8)
    s.put("jar", 67, 9)
    s.put("jar", 80, 11)
    s.put("pickups/health", 90, 14.8)
    s.row("coin", [(84 + i * 1.4, 14.8) for i in range(3)])
    for x, y in ((6, 5), (16.4, 5), (42.4, 7), (54.4, 9), (74, 11), (97, 13.4)):
        s.side("dark-lantern", x, y)
    s.trail(8, 6.4, 3)
    s.trail(51.6, 10.4, 4)
    s.trail(73.4, 12.4, 3)
    s.put("big-coin", 65.4, 14.4)
    s.area("plank", 64, 12.8, 3, 0.5)
    s.lantern(98.4, 13.4)
    s.lantern(3, 5)
    s.side("house", 24, 4.6, size=0.9)
    s.side("banner", 30, 7)
    s.side("banner", 43, 7, mirrored=True)
    s.side("crane", 63, 9)
    s.side("woodpile", 86.4, 13.4)
    s.sides(["bamboo-1", "bamboo-2", "bamboo-3"], [(1.6, 5), (18, 5), (49.6, 9), (69.6, 9.3), (83.4, 13.4), (94, 13.4)])
    s.side("fence", 8, 5)
    s.side("bush-1", 14, 5)
    s.side("bush-2", 53, 9)
    s.side("rocks-1", 76, 11)
    s.grass(41)
    return s


def fence():
    """A trader, and half the village at a fence, at a good distance. Below it somebody has lost a relic."""
    s = Segment("b5-2-fence", 80, 36, EVENING)
    s.ground((0, 13.4), (8, 13.4), (8, 11), (16, 11), (16, 13.4), (34, 13.4), (38, 15.6), (80, 15.6))
    s.put("pickups/relic", 12, 11, relic="atf003")
    s.put("scripts/relic-places", 12, 11)
    s.put("jar", 14.6, 11)
    s.put("people/trader", 26, 13.4)
    s.put("checkpoint", 66, 15.6)
    s.area("plank", 17.8, 19.6, 3, 0.5)
    s.put("pickups/relic", 19.3, 20.1, relic="atf013")
    s.row("coin", [(22.4, 17.4), (21.6, 19)])
    for who, x in (("child", 43), ("farmer-hoe", 45.6), ("cat", 48), ("salt-merchant", 50.6), ("noodle-cook", 54)):
        s.put(f"people/{who}", x, 15.6)
    for x in (42, 45, 48, 51, 54):
        s.side("fence", x, 15.6)
    s.foe("soldier", 64, 15.6, hpThayDoi=0.6)  # late, and not in step
    s.put("jar", 31, 13.4)
    s.put("jar", 32.1, 13.4)
    s.put("jar", 61, 15.6)
    s.put("breakables/crate", 62.4, 15.6)
    s.put("pickups/health", 70, 17)
    s.trail(43, 17, 9)
    s.put("big-coin", 12, 14.6)
    s.arc("coin", 8.6, 15.4, 14.4, 1.4, 5)
    s.trail(61, 17, 4)
    s.lantern(4, 13.4)
    s.lantern(29, 13.4, mirrored=True)
    s.lantern(40, 15.6)
    s.lantern(58, 15.6, mirrored=True)
    s.lantern(74, 15.6)
    s.side("banyan", 21, 13.4, size=1.1)
    s.side("stall", 27.4, 13.4)
    s.side("cart", 71.4, 15.6)
    s.sides(["bamboo-3", "bamboo-1", "bamboo-2"], [(2, 13.4), (33, 13.4), (60, 15.6), (78, 15.6)])
    s.side("rocks-2", 37.4, 15.2)
    s.side("bush-1", 64, 15.6)
    s.grass(42)
    return s


def ring():
    """The hilltop, walled in by lanterns: two planks, a tiger, and one light that is real."""
    s = Segment("b5-3-ring", 84, 38, EVENING)
    s.ground((0, 15.6), (8, 15.6), (12, 17), (84, 17))
    s.boss("tiger-captain", 18, 17, width=30, gate=9)
    s.area("plank", 25.6, 20, 4, 0.5)
    s.area("plank", 37.6, 20, 4, 0.5)
    for x in (21.6, 24.4, 43.6, 46.4):
        s.lantern(x, 17, mirrored=x > 34)
    s.put("jar", 70, 17)
    s.put("jar", 71.1, 17)
    s.trail(3, 17, 3)
    s.arc("coin", 53.6, 60, 18.4, 1.4, 6)
    s.put("big-coin", 77, 18.6)
    s.lantern(6, 15.6)
    s.lantern(53.6, 17)
    s.lantern(66, 17, mirrored=True)
    s.side("bamboo-1", 3, 15.6)
    s.side("bamboo-2", 72.4, 17)
    s.side("house", 76, 17)
    s.side("banner", 13.6, 17)
    s.side("garland", 62.6, 17)
    s.side("rocks-1", 14.4, 17)
    s.side("bush-2", 68, 17)
    s.side("fence", 79, 17)
    s.grass(43)
    return s


if __name__ == "__main__":
    for segment in (march(), fence(), ring()):
        segment.save()
