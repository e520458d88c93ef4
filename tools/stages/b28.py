"""The Late Funeral, half past three: chairs stand in the snow, and a speech lies on the desk. Everybody has come but one, and it is his."""
from tiled import Segment, Ref
from b16 import snow, winter
from b35 import change

ASH = "#C2CAE0"


def chairs():
    """Forty chairs, and somebody has waited in two of them. Then four carry a coffin up the road, and all the way somebody shoots at the sky: keep below it."""
    s = Segment("b28-1-chairs", 154, 30, ASH)
    s.ground((0, 6), (34, 6), (38, 7), (154, 7))
    for x in (22, 30):
        s.foe("sleeper", x, 6, spawnDistance=9.0, hpThayDoi=0.6)
    s.put("checkpoint", 40, 7)
    # from 46 to 100 it rains arrows, until the order has been carried round
    coffin = s.put("frost/coffin", 49, 7)
    s.area("scripts/act", 45.4, 7, 1, 6, type="SendMessage", Target=Ref(coffin), message="DiChuyen")
    for i in range(7):
        change(s, "b28-archers", True, s.put("traps/arrow-rain", 55 + 7 * i, 7, every=2.2, delay=round(0.6 * (i % 3), 1), width=7.0, count=7))
    for x in (62, 78, 94):
        s.area("plank", x, 11.4, 3, 0.5)
        s.put("coin", x + 1.5, 12.9)
    s.foe("bone-swordsman", 64, 7, hpThayDoi=0.6)
    s.foe("bone-axeman", 78, 7, hpThayDoi=0.6)
    s.foe("bone-swordsman", 92, 7, hpThayDoi=0.6)
    s.put("pickups/health", 86, 8.4)
    # they put it down, take off the lid, and look into it
    open_ = s.hidden("winter-road/coffin", 118, 7)
    s.area("scripts/hide", 108, 7, 1, 8, AnOBJ=Ref(coffin))
    s.area("scripts/show", 108, 7, 1, 8, HienOBJ=Ref(open_))
    s.area("scripts/stop", 112, 7, 1, 6)
    s.fight(110, 7, 30, "bone-swordsman bone-swordsman", "bone-swordsman+plain archer+plain bone-swordsman+plain")
    s.area("plank", 114, 10.6, 4, 0.5)
    s.area("plank", 128, 10.6, 4, 0.5)
    s.put("pickups/health", 130, 12.2)
    s.passage("doors/slab", 138.2, 7)
    for x in (104, 106.4):
        change(s, "b28-archers", True, s.foe("bone-archer", x, 7, hpThayDoi=0.6))
    change(s, "b28-bows", False, s.hidden("winter-road/bows", 105, 7))
    s.trail(9, 7.4, 3)
    s.trail(32.6, 7.6, 3)
    s.put("jar", 144, 7)
    s.put("jar", 145.1, 7)
    s.put("big-coin", 120, 14)
    s.lantern(2.4, 6)
    s.lantern(36, 6.6)
    s.lantern(101, 7, mirrored=True)
    s.lantern(142, 7)
    s.lantern(151, 7, mirrored=True)
    winter(
        s,
        ("guest-book", 7, 6),
        ("chairs-1", 15, 6),
        ("chairs-2", 18, 6),
        ("chairs-1", 22, 6),
        ("chairs-2", 26, 6),
        ("chairs-1", 30, 6),
        ("chairs-2", 42.4, 7),
        ("chairs-1", 124, 7),
        ("chairs-2", 133, 7),
    )
    snow(
        s,
        ("cedar-2", 12, 6),
        ("cedar-1", 37, 6.7),
        ("drift-1", 28, 6),
        ("stone-lamp", 57, 7),
        ("drift-2", 70, 7),
        ("tablets", 84, 7),
        ("drift-1", 98, 7),
        ("cedar-3", 147, 7),
    )
    s.grass(281)
    return s


def speech():
    """A lamp in the speaker's tent. The speech begins: he would have. It has been crossed out."""
    s = Segment("b28-2-speech", 78, 32, ASH)
    s.ground((0, 7), (14, 7), (18, 8.4), (44, 8.4), (48, 10), (78, 10))
    s.foe("sleeper", 26, 8.4, spawnDistance=9.0, hpThayDoi=0.6)
    s.behind("sleeper", 33, 8.4, 8)
    s.behind("bone-swordsman", 31, 8.4, 13)  # whoever reads the speech has an audience
    s.put("people/trader", 58, 10)
    s.put("pickups/relic", 41, 8.4, relic="atf005")
    s.put("ability-checkpoint", 71, 10)
    s.trail(5, 8.4, 4)
    s.trail(50, 11.4, 4)
    s.put("jar", 63, 10)
    s.put("jar", 64.1, 10)
    s.lantern(2.4, 7)
    s.lantern(32, 8.4)
    s.lantern(55, 10)
    s.lantern(75, 10)
    winter(s, ("speakers-tent", 37, 8.4), ("speech", 41, 8.4), ("chairs-2", 24, 8.4), ("chairs-1", 20, 8.4), ("chairs-1", 67, 10))
    snow(s, ("cedar-1", 10, 7), ("drift-2", 29, 8.4), ("cedar-3", 52, 10), ("old-pine", 62, 10), ("drift-1", 49.8, 10))
    s.grass(282)
    return s


def hill():
    """The hill where he keeps watch: a plank four high at either side. From afar he does what you do."""
    s = Segment("b28-3-hill", 88, 36, ASH)
    s.ground((0, 10), (88, 10))
    s.boss("hollow-general", 12, 10, width=30, gate=14)
    s.area("views/forty-chairs", 13.3, 10, 30, 14)
    s.area("plank", 14, 14, 4, 0.5)
    s.area("plank", 38.6, 14, 4, 0.5)
    s.put("jar", 68, 10)
    s.put("jar", 69.1, 10)
    s.arc("coin", 48, 55, 11.4, 1.4, 6)
    s.put("big-coin", 73, 11.4)
    s.lantern(5, 10)
    s.lantern(47, 10)
    s.lantern(64, 10, mirrored=True)
    winter(s, ("bows", 8.6, 10))
    snow(s, ("cedar-2", 2, 10), ("cedar-1", 52, 10), ("drift-1", 71, 10), ("stone-lamp", 78, 10), ("cedar-3", 82, 10))
    s.grass(283)
    return s


if __name__ == "__main__":
    for segment in (chairs(), speech(), hill()):
        segment.save()
