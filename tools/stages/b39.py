"""The Festival Drum, at half past ten: the festival begins at noon, and he is warming up. Whatever has a skin in this street jumps with him."""
from tiled import Segment, Ref

SKY, DAY = "sky-road", "daylight-road"


def stand(s, *pieces, **fields):
    s.stand(*pieces, folder=SKY, **fields)


def drums(s, floor, *places):
    """Skins up: on his beat they throw whoever stands on one."""
    for x in places:
        s.put("daylight/drum", x, floor)


def street():
    """Drums lie in the street, and when he strikes behind the houses they all jump. Drummers stand between them. The street ends at a house without a door; one drum has been mended with a pillow case, and lets one through."""
    s = Segment("b39-1-street", 142, 42)
    s.ground((0, 8), (92, 8), (92, 7), (89, 7), (89, 3), (130, 3), (130, 17), (142, 17))
    s.block(95, 7, 15, 1)
    s.block(110, 7, 17, 10)
    s.area("water/wet-wall", 109.7, 8, 0.4, 8.6)
    s.area("roadside/cave", 88.6, 2.6, 41.6, 4.75)
    s.pit(91.8, 95.2, 8)
    s.area("roadside/cave", 126.8, 7, 3.4, 9.35)
    s.pit(126.8, 130.2, 17)
    for x in (24, 60, 98, 128):
        s.put("daylight/his-beat", x, 8)
    s.put("sign", 19, 8, key="!", words="wait for his beat")
    drums(s, 8, 27, 36)
    s.area("plank", 30, 13.4, 3.4, 0.5)
    s.put("gem", 31.7, 15)
    s.row("coin", [(27, 11 + i * 1.5) for i in range(3)])
    s.row("coin", [(36, 11 + i * 1.5) for i in range(3)])
    s.foe("soldier", 34, 8, hpThayDoi=0.6)
    s.put("checkpoint", 42, 8)
    s.passage("doors/gate", 47, 8)
    s.fight(50, 8, 28, "hammerer", "hammerer archer+plain")
    drums(s, 8, 57, 70)
    s.area("plank", 61.6, 13, 4, 0.5)
    s.put("pickups/health", 63.6, 14.6)
    s.passage("doors/slab", 76.2, 8)
    s.put("jar", 81, 8)
    s.put("jar", 82.1, 8)
    s.put("pickups/health", 85, 9.4)
    s.foe("soldier", 87, 8, hpThayDoi=0.6)
    s.put("daylight/drum-mended", 93.5, 7.9)
    drums(s, 8, 108.1)
    s.area("plank", 101, 12.4, 3.4, 0.5)
    s.row("coin", [(108.1, 11 + i * 1.6) for i in range(4)])
    # The bedroom
    s.foe("hammerer", 105, 3, hpThayDoi=0.4)
    s.foe("hammerer", 117, 3, hpThayDoi=0.4)
    s.foe("bat", 111, 5, hpThayDoi=0.6)
    s.put("gem", 99, 4.4)
    s.put("gem", 100.4, 4.4)
    s.put("pickups/health", 124, 4.4)
    s.put("jar", 90.4, 3)
    s.row("coin", [(128.5, 5 + i * 1.8) for i in range(6)])
    s.stand(("feast-asleep", 101, 3), folder="people")
    # The first roof
    s.foe("archer", 122, 17, hpThayDoi=0.6, holdsPlace=True)
    s.put("jar", 118, 17)
    s.put("jar", 119.1, 17)
    s.trail(5, 9.4, 4)
    s.trail(112, 18.4, 3)
    s.lantern(3, 8)
    s.lantern(23.6, 8, mirrored=True)
    s.lantern(44.6, 8, mirrored=True)
    s.lantern(79, 8)
    s.lantern(96.4, 8)
    s.lantern(134, 17)
    s.lantern(96, 3)
    s.lantern(121, 3, mirrored=True)
    s.stand(("pillow-house", 12, 8), ("pillow-house", 88, 8), ("chimney", 115, 17), ("chimney", 138, 17), folder=DAY)
    stand(s, ("flags", 40, 8), ("banner", 7, 8), ("plumes", 32.4, 8), ("plumes", 84, 8))
    s.grass(391)
    return s


def roofs():
    """From chimney to chimney, and over a gap with a drum on a rope. Then pillows in all windows, and somebody who has tied two of them round his head."""
    s = Segment("b39-2-roofs", 128, 46)
    s.ground((0, 17), (18, 17), (18, 19), (34, 19))
    s.ground((48, 19), (66, 19), (66, 16), (76, 16), (76, 12), (128, 12))
    s.area("abyss", 34, -5, 14, 4)
    for x in (16, 52, 88):
        s.put("daylight/his-beat", x, 17)
    s.put("checkpoint", 5, 17)
    s.foe("hammerer", 14, 17, hpThayDoi=0.6)
    s.foe("archer", 28, 19, hpThayDoi=0.6, holdsPlace=True)
    s.foe("kite", 41, 27)
    drum = s.put("daylight/drum-hauled", 41, 16.4)
    s.area("scripts/act-again", 40, 17, 2, 2, Target=Ref(drum), type="PlayTweenPath", Delay=0.4, DelayRestart=3.0, TimeToWork=0.5)
    s.arc("coin", 35, 40, 20.4, 0.8, 4)
    s.row("coin", [(41, 19 + i * 1.5) for i in range(3)])
    s.foe("soldier", 57, 19, hpThayDoi=0.6)
    s.foe("hammerer", 71, 16, hpThayDoi=0.6)
    s.put("jar", 52, 19)
    s.put("jar", 62, 19)
    s.put("jar", 63.1, 19)
    s.put("pickups/health", 73.4, 17.4)
    drums(s, 12, 82)
    s.area("plank", 85, 17.4, 3.4, 0.5)
    s.put("big-coin", 86.7, 19)
    s.foe("archer", 93, 12, hpThayDoi=0.6)
    s.put("people/drummer-bowl", 103, 12)
    s.put("people/trader", 110, 12)
    s.put("ability-checkpoint", 120, 12)
    s.put("pickups/health", 116, 13.4)
    s.trail(97, 13.4, 3)
    s.lantern(3, 17)
    s.lantern(21, 19)
    s.lantern(31.6, 19, mirrored=True)
    s.lantern(50.4, 19)
    s.lantern(79, 12)
    s.lantern(113, 12)
    s.lantern(125, 12)
    s.stand(("chimney", 10, 17), ("chimney", 24, 19), ("chimney", 60, 19), ("pillow-house", 98, 12), folder=DAY)
    stand(s, ("flags", 54.6, 19), ("plumes", 90, 12), ("banner", 106.6, 12))
    s.grass(392)
    return s


def square():
    """The square: no planks. Far from him it rains drums, near him he drums."""
    s = Segment("b39-3-square", 92, 42)
    s.ground((0, 12), (92, 12))
    s.put("pickups/relic", 6.4, 12, relic="atf010")
    s.stand(("offerings", 5, 12), folder=DAY)
    s.put("pickups/health", 3.6, 13.4)
    s.put("pickups/health", 8, 13.4)
    s.put("pickups/health", 10.2, 13.4)
    s.boss("drum-ogre", 12, 12, width=34, gate=14)
    s.area("views/festival-square", 13.3, 12, 34, 14)
    s.cheers(15, 12, 24, 37)
    s.put("jar", 70, 12)
    s.put("jar", 71.1, 12)
    s.arc("coin", 50, 57, 13.4, 1.4, 6)
    s.put("big-coin", 76, 13.4)
    s.lantern(9, 12)
    s.lantern(51, 12)
    s.lantern(68, 12, mirrored=True)
    s.stand(("breakfast-table", 79, 12), folder=DAY)
    stand(s, ("banner", 2, 12), ("plumes", 74, 12), ("flags", 86, 12))
    s.grass(393)
    return s


if __name__ == "__main__":
    for segment in (street(), roofs(), square()):
        segment.save()
