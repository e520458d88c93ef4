"""Nine Hundred Steps, at two: pilgrims count the steps aloud. If somebody greets them, they start again."""
from tiled import Segment, Ref
from b16 import snow, winter

ICE = "#B4BCE6"


def steps(x, y, count, wide=8, rise=1.6):
    """Steps as corners of the ground; a rise below nothing leads down."""
    return [corner for i in range(count) for corner in ((x + wide * i, y + rise * i), (x + wide * i, round(y + rise * (i + 1), 2)))] + [
        (x + wide * count, round(y + rise * count, 2))
    ]


def foot():
    """One pilgrim counts. On the third step somebody with a shield walks to and fro, so one sees where he has none. The next one looks at you, under a plank."""
    s = Segment("b23-1-foot", 132, 44, ICE)
    s.ground((0, 5), *steps(22, 5, 4), (54, 13), (72, 13), *steps(72, 13, 3, 6), (132, 17.8))
    s.put("people/pilgrim-counts", 13, 5, QId=253, actorId="PilgrimWhoCounts")
    s.put("people/pilgrim-waits", 26, 6.6, QId=254, actorId="PilgrimWhoWaits")
    s.foe("old-shield-guard", 43, 9.8, hpThayDoi=0.6)
    s.foe("bone-swordsman", 51, 11.4, hpThayDoi=0.6)
    s.put("checkpoint", 57, 13)
    s.foe("shield-guard", 66, 13, hpThayDoi=0.8)
    s.area("plank", 62, 16.4, 5, 0.5)
    s.area("plank", 71, 19, 3.4, 0.5)
    s.put("scroll", 72.7, 20.6)
    s.foe("archer", 75, 14.6, hpThayDoi=0.6)
    s.passage("doors/gate", 86, 17.8)
    s.fight(89, 17.8, 28, "bone-swordsman+plain bone-swordsman+plain", "archer+plain shield-guard+plain archer+plain")
    s.area("plank", 93, 21, 4, 0.5)
    s.area("plank", 108, 21, 4, 0.5)
    s.area("plank", 100.6, 24, 4, 0.5)
    s.put("pickups/health", 102.6, 25.6)
    s.passage("doors/slab", 115.2, 17.8)
    s.put("jar", 120, 17.8)
    s.put("jar", 121.1, 17.8)
    s.put("jar", 33, 8.2)
    s.put("jar", 59.6, 13)
    s.trail(5, 6.4, 3)
    s.arc("coin", 28, 39, 10.6, 0.8, 6)
    s.trail(123.6, 19.2, 4)
    s.put("big-coin", 47, 16)
    s.lantern(3, 5)
    s.lantern(20, 5)
    s.lantern(36, 8.2)
    s.lantern(54.8, 13)
    s.lantern(82.6, 16.2, mirrored=True)
    s.lantern(118, 17.8)
    s.lantern(129.6, 17.8)
    winter(s, ("count-3", 31.4, 8.2), ("count-6", 79.4, 16.2))
    snow(
        s,
        ("steps", 8.4, 5),
        ("stone-lamp", 24, 6.6),
        ("stone-lamp", 40, 9.8),
        ("stone-lamp", 69.6, 13),
        ("flags", 17, 5),
        ("drift-1", 48, 11.4),
        ("drift-2", 126, 17.8),
    )
    snow(s, ("cedar-2", 1.2, 5), ("cedar-1", 29, 6.6), ("cedar-3", 47.2, 11.4), ("cedar-2", 76.6, 14.6), ("cedar-1", 124, 17.8))
    s.grass(231)
    return s


def logs():
    """A wire before each high step, and a log over it. Touch it, step back, let it fall. Then somebody comes down behind his shield, and cannot stop."""
    s = Segment("b23-2-logs", 150, 50, ICE)
    s.ground((0, 17.8), (20.6, 17.8), (20.6, 20.8), (38.6, 20.8), (38.6, 23.8), (62.6, 23.8), (62.6, 26.8), (110, 26.8), (110, 30), (150, 30))
    s.put("checkpoint", 4.6, 17.8)
    s.put("sign", 10.4, 17.8, key="!", words="touch the wire, step back")
    for x, y in ((18.4, 17.8), (36.4, 20.8), (60.4, 23.8)):
        s.put("traps/log", x, y)
    s.foe("bone-swordsman", 46, 23.8, hpThayDoi=0.6)
    s.foe("bone-swordsman", 52, 23.8, hpThayDoi=0.6)
    s.foe("bat", 69, 34, hpThayDoi=0.6)
    s.put("pickups/relic", 65.4, 26.8, relic="atf011")
    s.put("jar", 26, 20.8)
    s.put("jar", 27.1, 20.8)
    s.area("plank", 29, 24.4, 4, 0.5)
    s.put("gem", 31, 26)
    s.put("pickups/health", 74, 28.2)
    s.put("checkpoint", 79, 26.8)
    s.foe("shield-runner", 101, 26.8, hpThayDoi=0.8)
    s.area("plank", 88, 30.2, 5, 0.5)
    s.area("plank", 99, 30.2, 5, 0.5)
    s.put("gem", 101.5, 31.8)
    s.arc("coin", 90.5, 101.5, 33, 1, 5)
    s.foe("archer", 119, 30, hpThayDoi=0.6)
    s.foe("bone-swordsman", 127, 30, hpThayDoi=0.6)
    s.put("jar", 134, 30)
    s.put("jar", 135.1, 30)
    s.put("breakables/crate", 141, 30)
    s.trail(22.6, 22.2, 2)
    s.trail(40.6, 25.2, 2)
    s.trail(112, 31.4, 3)
    s.trail(143, 31.4, 3)
    s.put("big-coin", 110, 34.6)
    s.lantern(2, 17.8)
    s.lantern(23.6, 20.8)
    s.lantern(42, 23.8)
    s.lantern(67.6, 26.8)
    s.lantern(84.6, 26.8, mirrored=True)
    s.lantern(107.6, 26.8)
    s.lantern(131, 30)
    s.lantern(147.6, 30)
    winter(s, ("count-9", 72, 26.8))
    snow(
        s,
        ("tablets", 14.6, 17.8),
        ("stone-lamp", 33, 20.8),
        ("stone-lamp", 56, 23.8),
        ("statues", 95, 26.8),
        ("bell", 138, 30),
        ("drift-1", 49, 23.8),
        ("drift-2", 91, 26.8),
        ("drift-1", 123, 30),
    )
    snow(s, ("cedar-1", 8, 17.8), ("cedar-3", 30, 20.8), ("cedar-2", 58.6, 23.8), ("cedar-1", 82, 26.8), ("cedar-3", 116, 30), ("cedar-2", 145, 30))
    s.grass(232)
    return s


def queue():
    """For once the stair leads down, and six come up it, one to a step. New Year was celebrated twice tonight: what is left of it stands at the edge of every step."""
    s = Segment("b23-3-queue", 158, 56, ICE)
    top = 30
    s.ground((0, top), *steps(22, top, 6, 8, -1.6), (84, 20.4), *steps(84, 20.4, 6, 5, 2.6), (158, 36))
    s.put("checkpoint", 6, top)
    jars = [s.put("jar", 20.6, top)]
    for i in range(6):
        x, y = 22 + 8 * i, round(top - 1.6 * (i + 1), 2)
        s.foe("bone-swordsman", x + 3.4, y, holdsPlace=True, tamNhinRange=3.0, hpThayDoi=0.3)
        jars.append(s.put("jar", x + 6.8, y))
        s.put("scripts/when-broken", x, y + 1, thing=Ref(jars[-2]), HienOBJ=Ref(s.hidden("traps/bomb", x + 4.4, y + 2.4)))
    s.put("people/pilgrim-counts", 15, top)
    s.put("gem", 76, 22)
    s.put("jar", 73, 20.4)
    s.foe("bat", 92, 33, hpThayDoi=0.6)
    s.foe("old-shield-guard", 80, 20.4, hpThayDoi=0.6)
    s.foe("bone-swordsman", 107, 33.4, hpThayDoi=0.6)
    # the tea house
    s.put("checkpoint", 119, 36)
    s.put("people/trader", 139, 36)
    s.put("people/tax-man", 127.6, 36)
    s.put("people/cat", 133.6, 36)
    s.put("scroll", 134.4, 39.4)
    s.put("pickups/health", 123, 37.4)
    s.trail(8.6, 31.4, 3)
    s.row("coin", [(86.6 + 5 * i, 24.8 + 2.6 * i) for i in range(5)])
    s.trail(143, 37.4, 4)
    s.put("big-coin", 70, 27)
    s.lantern(2.4, top)
    s.lantern(18, top)
    s.lantern(70.8, 20.4)
    s.lantern(116.4, 36)
    s.lantern(143, 36, mirrored=True)
    s.lantern(155, 36)
    winter(s, ("tea-house", 130, 36), ("count-9", 12, top))
    s.area("roadside/clearing", 114, 36, 40, 14)
    snow(
        s,
        ("flags", 77, 20.4),
        ("fence", 147, 36),
        ("fence", 150, 36),
        ("drift-1", 9.6, top),
        ("drift-2", 74, 20.4),
        ("cedar-2", 1, top),
        ("cedar-1", 82, 20.4),
        ("cedar-3", 100.6, 30.8),
        ("cedar-2", 153, 36),
    )
    s.grass(233)
    return s


def shrine():
    """The landing before the shrine, with three planks like a stair: from above one lands behind every shield. The pilgrims arrive. There was one step too many."""
    s = Segment("b23-4-shrine", 120, 56, ICE)
    y, x = 36, 60
    s.ground((0, y), (x + 13.4, y), (x + 13.4, y + 4.8), (120, y + 4.8))
    s.block(x, y + 3.4, 9, 1.4)
    s.put("checkpoint", 4.6, y)
    s.passage("doors/gate", 12, y)
    s.fight(15, y, 32, "shield-guard+plain archer+plain", "shield-runner+plain", "bone-swordsman bone-swordsman+plain shield-guard+plain")
    for i in range(3):
        s.area("plank", 20 + 7 * i, y + 2.4 + 2.4 * i, 5, 0.5)
    s.put("pickups/relic", 36.5, y + 7.7, relic="atf021")
    s.put("pickups/health", 22.5, y + 4.4)
    s.passage("doors/slab", 45.2, y)
    s.put("jar", 50, y)
    s.put("jar", 51.1, y)
    s.foe("bone-swordsman", 56, y, hpThayDoi=0.6)
    s.area("roadside/cave", x + 1.5, y - 0.2, 6, 4.2, isOpenLeft=True, isOpenRight=True)
    s.put("frost/ice-wall", x + 1.2, y)
    s.put("gem", x + 6, y + 1.4)
    s.put("gem", x + 7.4, y + 1.4)
    s.put("pickups/purse", x + 11, y + 1.4)
    s.put("people/pilgrim-counts", 82, y + 4.8)
    s.put("people/pilgrim-waits", 84.4, y + 4.8)
    s.put("gate", 101, y + 4.8)
    s.arc("coin", 88, 97, y + 6.2, 1.6, 7)
    s.put("big-coin", x + 11, y + 9)
    s.lantern(2, y)
    s.lantern(48, y)
    s.lantern(77, y + 4.8)
    s.lantern(93, y + 4.8, mirrored=True)
    s.lantern(111, y + 4.8, mirrored=True)
    winter(s, ("count-9", 79, y + 4.8))
    snow(
        s,
        ("bell-house", 90, y + 4.8),
        ("drift-1", 8, y),
        ("drift-2", 53.4, y),
        ("stone-lamp", 74.8, y + 4.8),
        ("steps", 112, y + 4.8),
        ("cedar-1", 9.4, y),
        ("cedar-2", 54.6, y),
        ("cedar-3", 96, y + 4.8),
        ("cedar-1", 116, y + 4.8),
    )
    s.grass(234)
    return s


if __name__ == "__main__":
    for segment in (foot(), logs(), queue(), shrine()):
        segment.save()
