"""The House on the Hill, at three: to let, one house, fine view. The hill has not been asked."""
from tiled import Segment
from b16 import snow

ROSE = "#CDB4C6"
BLUSH = "#FFCCD0"  # for what was drawn for a bluer night


def winter(s, *pieces):
    s.stand(*pieces, folder="winter-road", Colour=BLUSH)


def breath(s, x, y, delay=0):
    """A piece of the path that rises and sinks with whatever breathes below."""
    s.shuttle("frost/turf", x, y - delay, (0, 2.2), speed=1.3)


def path():
    """The tenant sits on his luggage. Behind him the path breathes, and two men carry his furniture over it: the one in front can't see, the one behind can."""
    s = Segment("b26-1-path", 142, 30, ROSE)
    s.ground((0, 6), (29, 6), (29, 3), (48, 3), (48, 7), (76, 7), (76, 4), (94.4, 4), (94.4, 8), (142, 8))
    s.put("people/tenant", 14.6, 6, QId=255, actorId="Tenant")
    s.foe("mover-chair", 23.4, 6, hpThayDoi=0.6)
    for i, x in enumerate((32.4, 38.5, 44.6)):
        breath(s, x, 6 + 0.3 * i)
        s.put("coin", x, 9.6)
    s.put("gem", 38.5, 4.4)
    s.put("jar", 35.4, 3)
    s.put("jar", 41.6, 3)
    s.foe("mover-trunk", 58, 7, hpThayDoi=0.7)
    s.foe("mover-chair", 63.4, 7, hpThayDoi=0.7)
    s.area("plank", 66, 10.6, 4, 0.5)
    s.put("pickups/health", 68, 12)
    s.foe("bat", 72, 14, hpThayDoi=0.6)
    s.area("thorns", 76, 4, 18.4, 0.7)
    for i, x in enumerate((79.2, 85.2, 91.2)):
        breath(s, x, 7 + 0.3 * i)
        s.put("coin", x, 10.8)
    s.put("checkpoint", 97.6, 8)
    s.passage("doors/gate", 102, 8)
    s.fight(105, 8, 28, "mover-trunk mover-chair", "archer+plain mover-chair archer+plain")
    s.area("plank", 111, 11.6, 4, 0.5)
    s.area("plank", 122, 11.6, 4, 0.5)
    s.put("pickups/health", 124, 13.2)
    s.passage("doors/slab", 131.4, 8)
    s.trail(17.4, 7.4, 3)
    s.trail(50, 8.4, 4)
    s.trail(135, 9.4, 3)
    s.put("big-coin", 85.2, 13.4)
    s.lantern(2.4, 6)
    s.lantern(26.4, 6)
    s.lantern(50, 7, mirrored=True)
    s.lantern(74, 7)
    s.lantern(99.6, 8, mirrored=True)
    s.lantern(139, 8)
    winter(s, ("to-let", 9, 6), ("luggage", 13, 6), ("armchair", 54, 7), ("wardrobe", 118, 8))
    snow(
        s,
        ("cedar-2", 5, 6),
        ("cedar-1", 24, 6),
        ("cedar-3", 52, 7),
        ("cedar-1", 71.4, 7),
        ("cedar-2", 96, 8),
        ("drift-1", 18.6, 6),
        ("fence", 60.6, 7),
        ("drift-2", 69, 7),
        ("drift-2", 128, 8),
        ("cedar-3", 137, 8),
    )
    s.grass(261)
    return s


LOW, MIDDLE, HIGH = 8, 15, 22
LEFT, RIGHT = 46, 86  # the house
LIFT = 42.6


def house():
    """Three floors, and no stairs: they have been carried out. Past the windows the tenant's wardrobe goes up and down. Where the furniture stood the boards are sound."""
    s = Segment("b26-2-house", 112, 48, ROSE)
    s.ground((0, LOW), (RIGHT - 1, LOW), (RIGHT - 1, HIGH), (112, HIGH))
    s.put("breakables/rock-alive", 12, LOW)
    s.put("checkpoint", 18, LOW)
    s.foe("mover-trunk", 34, LOW, hpThayDoi=0.6)
    # the lift, and two who aim at it
    s.area("plank", 26, 15.4, 7, 0.5)
    s.foe("archer", 28, 15.9, tamNhinRange=16.0)
    s.foe("archer", 31, 15.9, tamNhinRange=16.0)
    s.shuttle("frost/wardrobe", LIFT, LOW + 0.5, (0, HIGH - LOW - 0.5), speed=3.0)
    # the house: walls with a window to each floor
    for floor, height in ((LOW, 7), (MIDDLE, 7), (HIGH, 4.5)):
        s.area("frost/house-room", LEFT, floor, 36, height)
    s.area("frost/house-room", LEFT + 36, LOW, 3, 26.5 - LOW)
    for floor in (LOW, MIDDLE):
        s.block(LEFT, floor + 3.4, 1, 2.6)
    s.block(LEFT, 25.4, 1, 1.1)
    s.block(LEFT, 26.5, RIGHT - LEFT, 1)
    s.area("water/wet-wall", LEFT - 0.4, LOW + 3.4, 0.4, 2.6)
    s.area("water/wet-wall", LEFT - 0.4, MIDDLE + 3.4, 0.4, 2.6)
    for floor in (MIDDLE, HIGH):
        for x, width in ((LEFT, 10), (60, 8), (72, 10)):  # behind them a flue, for whoever has fallen through
            s.block(x, floor - 1, width, 1)
            for i in range(0, width - 3, 4):
                s.put("frost/boards", x + 2 + i, floor)
            if width % 4:
                s.put("frost/boards", x + width - 2, floor)
        for x in (58, 70):
            s.put("frost/loose-boards", x, floor, speed=4.0)
    # who moves out, floor by floor
    s.put("doors/kick", LEFT + 0.5, LOW)
    s.foe("mover-chair", 62, LOW, hpThayDoi=0.6)
    s.put("jar", 78, LOW)
    s.put("jar", 79.1, LOW)
    s.put("gem", 81, LOW + 1.4)
    s.foe("mover-trunk", 52, MIDDLE, hpThayDoi=0.6)
    s.foe("mover-chair", 66, MIDDLE, hpThayDoi=0.6)
    s.put("jar", 79, MIDDLE)
    s.put("jar", 80.1, MIDDLE)
    s.put("pickups/health", 73.4, MIDDLE + 1.4)
    s.foe("mover-chair", 54, HIGH, hpThayDoi=0.6)
    s.foe("bat", 64, 25, hpThayDoi=0.6)
    s.foe("bat", 76, 25, hpThayDoi=0.6)
    s.put("pickups/relic", 74, 27.5, relic="atf004")
    s.trail(64, 28.9, 4)
    s.way((38, 9.2), (LIFT, 9.8), (LIFT, 23.4))
    # the balcony's side
    s.trail(90, HIGH + 1.4, 4)
    s.put("jar", 96, HIGH)
    s.put("jar", 97.1, HIGH)
    s.lantern(2.4, LOW)
    s.lantern(23, LOW)
    s.lantern(88, HIGH)
    s.lantern(108, HIGH)
    winter(s, ("armchair-indoors", 65, LOW), ("chimney", 74, 27.5), ("armchair-indoors", 76, HIGH), ("wardrobe-indoors", 76, MIDDLE), ("luggage", 36, LOW))
    winter(
        s,
        ("pale-marks", 61, LOW + 3),
        ("pictures", 77.4, LOW + 3),
        ("pale-marks", 52, MIDDLE + 3),
        ("pictures", 59.6, MIDDLE + 3),
        ("pale-marks", 72, MIDDLE + 3.2),
        ("pictures", 50.6, HIGH + 2),
        ("pale-marks", 67.4, HIGH + 2),
    )
    winter(s, *(("window", x, floor + 1.3) for x, floor in ((53, LOW), (70, LOW), (66, MIDDLE), (56, HIGH), (80, HIGH))))
    snow(s, ("cedar-2", 7, LOW), ("cedar-1", 21, LOW), ("cedar-3", 34, LOW), ("drift-1", 15, LOW), ("cedar-1", 102, HIGH), ("drift-2", 100, HIGH))
    s.grass(262)
    return s


def valley():
    """The balcony: a valley, and two lamps in it that were not there before. They blink."""
    s = Segment("b26-3-valley", 140, 44, ROSE)
    s.ground((0, 22), (34, 22), (34, 18.6), (38, 18.6), (38, 15), (42, 15), (42, 11.6), (46, 11.6), (46, 8), (140, 8))
    s.put("frost/waking-hill", 22, 22, Scale="1.2, 1.2, 1")
    s.put("people/trader", 10, 22)
    s.put("ability-checkpoint", 28, 22)
    s.foe("mover-trunk", 32, 22, hpThayDoi=0.5)  # the last of the furniture
    s.foe("mover-chair", 52.6, 8, hpThayDoi=0.5)
    s.trail(15, 23.4, 4)
    s.row("coin", [(40, 17), (44, 13.6), (48, 10)])
    s.boss("mount-grumble", 60, 8, width=34, gate=22)
    s.area("views/valley", 61.3, 8, 34, 14)
    s.put("people/tenant", 107, 8, QId=255, actorId="Tenant")
    s.put("jar", 112, 8)
    s.put("jar", 113.1, 8)
    s.arc("coin", 99, 105, 9.4, 1.4, 6)
    s.lantern(2.4, 22)
    s.lantern(31.6, 22)
    s.lantern(51, 8)
    s.lantern(98, 8)
    s.lantern(122, 8, mirrored=True)
    winter(s, ("balcony", 17, 22), ("balcony", 23, 22), ("balcony", 29, 22), ("luggage", 109, 8))
    snow(s, ("cedar-2", 5, 22), ("cedar-1", 54, 8), ("drift-1", 56, 8), ("cedar-3", 102, 8), ("cedar-1", 130, 8), ("drift-2", 104, 8))
    s.grass(263)
    s.lookout(42, 15, 4)
    return s


if __name__ == "__main__":
    for segment in (path(), house(), valley()):
        segment.save()
