"""The Drum Stair, at ten: a drum gives the time, and everything on the stair keeps it. So does breakfast."""
from tiled import Segment, Ref

SKY, DAY = "sky-road", "daylight-road"
BEAT = 2.6  # seconds, as the hammers have it
STRIKE = 1.1  # and so long after its beginning they fall


def stand(s, *pieces, **fields):
    s.stand(*pieces, folder=SKY, **fields)


def hammer(s, x, y, later=0.0):
    return s.put("traps/hammer", x, y, delay=later)


def axe(s, x, y):
    return s.put("traps/axe", x, y, speedAnimtion=1.5 / BEAT, delay=0.45)  # lowest on the beat


def spout(s, x, y):
    return s.put("traps/fire", x, y, turned=270, phunTime=1.0, nghiTime=BEAT - 1, delay=STRIKE - 0.25)


def darts(s, x, y):
    return s.put("traps/darts", x, y, turned=180, delay=STRIKE, timeCycle=BEAT)


def drum(s, x, y):
    """A drum, and apart from it the mallet, which can be put down."""
    s.stand(("beat-drum", x, y), folder=DAY)
    return s.put("daylight/mallet", x, y)


def table():
    """Drummers at a long table; a trail of bowls leads to where they come from. Then all that keeps time, on a terrace overhead, where one only watches, or climbs."""
    s = Segment("b37-1-table", 120, 36)
    s.ground((0, 8), (32, 8), (32, 7), (20, 7), (20, 2.6), (36, 2.6), (36, 8), (88, 8), (88, 10), (120, 10))
    s.area("roadside/cave", 19.6, 2.2, 16.8, 5.15)
    s.pit(31.8, 36.2, 8)
    s.put("people/drummer-bowl", 15.6, 8, QId=355, actorId="BreakfastDrummer")
    s.stand(("breakfast-table", 19, 8), ("bowls", 24.4, 8), ("bowls", 29, 8), ("bowls", 33.4, 2.6), ("kitchen", 26, 2.6), folder=DAY)
    s.put("pickups/relic", 24.6, 2.6, relic="atf009")
    s.put("gem", 21.4, 4)
    s.put("jar", 29.6, 2.6)
    s.put("jar", 30.7, 2.6)
    s.put("sign", 46, 8, key="!", words="go with the drum")
    s.block(48, 13, 26, 1)
    drum(s, 39.7, 8)
    drum(s, 103, 10)
    axe(s, 54, 14)
    hammer(s, 61, 14)
    spout(s, 67.4, 14)
    darts(s, 48.2, 13.5)
    s.put("scroll", 71.4, 15.4)
    s.arc("coin", 50, 52, 15.4, 0.4, 2)
    s.put("coin", 57.6, 15.4)
    s.put("coin", 64.4, 15.4)
    s.area("plank", 75.4, 10.9, 3, 0.5)
    s.foe("soldier", 56, 8, hpThayDoi=0.6)
    s.foe("soldier", 63, 8, hpThayDoi=0.6)
    s.foe("hammerer", 82, 8, hpThayDoi=0.6)
    s.foe("soldier", 104, 10, hpThayDoi=0.6)
    s.put("jar", 79, 8)
    s.put("jar", 92, 10)
    s.put("jar", 93.1, 10)
    s.put("breakables/crate", 98, 10)
    s.put("checkpoint", 112, 10)
    s.put("pickups/health", 108, 11.4)
    s.trail(5, 9.4, 4)
    s.trail(50, 9.4, 4)
    s.arc("coin", 85, 91, 11.4, 1.4, 5)
    s.lantern(3, 8)
    s.lantern(49.8, 8, mirrored=True)
    s.lantern(76.6, 8)
    s.lantern(95, 10)
    s.lantern(117, 10)
    stand(
        s,
        ("banner", 10, 8),
        ("plumes", 7.6, 8),
        ("flags", 82, 8),
        ("sheaves", 52, 8),
        ("fence", 59.4, 8),
        ("stones-1", 70, 8),
        ("plumes", 106, 10),
        ("stones-2", 90.4, 10),
    )
    s.grass(371)
    s.lookout(74, 14)
    return s


def flight(x, y, *widths):
    """Steps, each 2 higher than the last, by their widths."""
    line = []
    for width in widths:
        y += 2
        line += [(x, y), (x + width, y)]
        x += width
    return line


def first():
    """The first flight: a hammer, an axe and a spout, and each lets one by at its own moment of the beat. Between them somebody waits for his. On the landing one strikes with both hands."""
    s = Segment("b37-2-first", 144, 48)
    s.ground((0, 10), (20, 10), *flight(20, 10, 9, 9, 17, 9, 89))
    drum(s, 34.4, 14)
    drum(s, 98, 20)
    hammer(s, 24.6, 12)
    axe(s, 46.6, 16)
    spout(s, 69, 20)
    s.foe("soldier", 34, 14, hpThayDoi=0.6)
    s.foe("soldier", 60, 18, hpThayDoi=0.6)
    s.put("coin", 24.6, 15.4)
    s.put("coin", 69, 24.8)
    s.arc("coin", 28, 30.6, 16.4, 0.6, 3)
    s.arc("coin", 54, 56.6, 20.4, 0.6, 3)
    s.put("pickups/health", 75, 21.4)
    s.put("jar", 77.4, 20)
    s.put("jar", 78.5, 20)
    s.put("checkpoint", 81, 20)
    s.passage("doors/gate", 86, 20)
    s.fight(89, 20, 28, "soldier soldier", "twin-sword")
    s.area("plank", 98, 23.4, 5, 0.5)
    s.put("gem", 100.5, 25)
    s.passage("doors/slab", 115.2, 20)
    s.put("jar", 121, 20)
    s.put("jar", 122.1, 20)
    s.put("breakables/crate", 126, 20)
    s.put("pickups/health", 130, 21.4)
    s.put("checkpoint", 137, 20)
    s.trail(123.4, 21.4, 3)
    s.lantern(4, 10)
    s.lantern(17.6, 10, mirrored=True)
    s.lantern(73, 20)
    s.lantern(83.4, 20, mirrored=True)
    s.lantern(119, 20)
    s.lantern(141, 20)
    stand(
        s, ("banner", 13, 10), ("plumes", 15, 10), ("stones-1", 61.4, 18), ("fence", 75, 20), ("windsock", 128, 20), ("sheaves", 133.6, 20), ("plumes", 110, 20)
    )
    s.grass(372)
    return s


def second():
    """Four hammers, by turns on the beat and half a beat later. Then a landing with a hammer of its own, which means everybody."""
    s = Segment("b37-3-second", 130, 56)
    s.ground((0, 20), (12, 20), *flight(12, 20, 9, 9, 9, 91))
    for i in range(4):
        hammer(s, 16.6 + 9 * i, 22 + 2 * i, i % 2 * BEAT / 2)
        s.arc("coin", 11.4 + 9 * i, 13.8 + 9 * i, 24.4 + 2 * i, 0.6, 3)
    s.foe("bat", 25.6, 29.6, hpThayDoi=0.6)
    s.foe("bat", 43.6, 33.6, hpThayDoi=0.6)
    s.foe("soldier", 55, 28, hpThayDoi=0.6)
    s.area("plank", 33, 31.6, 3.4, 0.5)
    s.put("scroll", 34.7, 33.4)
    drum(s, 4, 20)
    drum(s, 57, 28)
    drum(s, 108, 28)
    s.foe("soldier", 10, 20, hpThayDoi=0.6)
    s.put("pickups/health", 57, 29.4)
    s.put("checkpoint", 61, 28)
    s.passage("doors/gate", 66, 28)
    s.fight(69, 28, 30, "soldier archer+plain", "hammerer twin-sword+plain")
    hammer(s, 84, 28)
    s.area("plank", 73, 31.4, 4, 0.5)
    s.area("plank", 90, 31.4, 4, 0.5)
    s.put("pickups/health", 92, 33)
    s.passage("doors/slab", 97.2, 28)
    s.put("jar", 103, 28)
    s.put("jar", 104.1, 28)
    s.put("jar", 105.2, 28)
    s.foe("soldier", 115, 28, hpThayDoi=0.6)
    s.put("big-coin", 109, 32)
    s.trail(107, 29.4, 3)
    s.put("checkpoint", 123, 28)
    s.lantern(9.6, 20)
    s.lantern(55, 28)
    s.lantern(63.4, 28, mirrored=True)
    s.lantern(101, 28)
    s.lantern(127, 28)
    stand(s, ("flags", 7, 20), ("sheaves", 119, 28), ("plumes", 93, 28))
    s.grass(373)
    return s


def quiet():
    """The drummer gets a second bowl, and the drum stops. The traps go on: the first flight backwards, and one has to count."""
    s = Segment("b37-4-quiet", 132, 66)
    s.ground((0, 28), (32, 28), *flight(32, 28, 9, 9, 17, 9, 56))
    mallet = drum(s, 20, 28)
    spout(s, 36.6, 30)
    axe(s, 58.6, 34)
    hammer(s, 81, 38)
    darts(s, 75.8, 37.2)
    busy = s.put("people/drummer-back", 25.4, 28)
    eats = s.hidden("people/drummer-bowl", 25.4, 28)
    s.area("scripts/act", 21, 28, 1, 12, Target=Ref(mallet), type="BienMat")
    s.area("scripts/hide", 21, 28, 1, 12, AnOBJ=Ref(busy))
    s.area("scripts/show", 21, 28, 1, 12, HienOBJ=Ref(eats))
    s.put("sign", 28.9, 28, key="!", words="count for yourself")
    s.foe("soldier", 12, 28, hpThayDoi=0.6)
    s.foe("soldier", 46, 32, hpThayDoi=0.6)
    s.foe("knifer", 93, 38, hpThayDoi=0.6)
    s.foe("archer", 100, 38, hpThayDoi=0.6)
    s.put("pickups/health", 71.6, 37.4)
    s.put("coin", 36.6, 34.8)
    s.put("coin", 81, 41.4)
    s.arc("coin", 40, 42.6, 34.4, 0.6, 3)
    s.arc("coin", 66, 68.6, 38.4, 0.6, 3)
    s.put("pickups/health", 87, 39.4)
    s.put("pickups/health", 106, 39.4)
    s.put("jar", 102, 38)
    s.put("jar", 103.1, 38)
    s.put("breakables/crate", 109, 38)
    s.foe("hammerer", 115, 38, hpThayDoi=0.6)
    s.put("checkpoint", 125, 38)
    s.trail(105, 39.4, 3)
    s.lantern(4, 28)
    s.lantern(16, 28)
    s.lantern(86, 38)
    s.lantern(121, 38, mirrored=True)
    s.stand(("bowls", 27.4, 28), folder=DAY)
    stand(s, ("plumes", 8, 28), ("banner", 13.4, 28), ("plumes", 43, 32), ("windsock", 95, 38), ("fence", 100, 38), ("plumes", 111, 38), ("stones-1", 129, 38))
    s.grass(374)
    return s


def top():
    """The last landing. It is still quiet, and two hammers work at its ends, half a beat apart. Then the bowl is empty, and the drum begins again."""
    s = Segment("b37-5-top", 112, 66)
    s.ground((0, 38), (48, 38), (48, 40), (112, 40))
    s.passage("doors/gate", 8, 38)
    s.fight(11, 38, 32, "soldier soldier", "twin-sword", "hammerer+plain twin-sword+plain")
    hammer(s, 13.6, 38)
    hammer(s, 38.6, 38, BEAT / 2)
    s.area("plank", 24, 41.4, 5, 0.5)
    s.put("pickups/health", 25.4, 43)
    s.put("pickups/health", 27.6, 43)
    s.passage("doors/slab", 41.2, 38)
    again = drum(s, 62, 40)
    s.hide()
    s.area("scripts/show", 46, 38, 1, 12, HienOBJ=Ref(again))
    s.put("people/drummer-back", 67.4, 40)
    s.stand(("breakfast-table", 74, 40), folder=DAY)
    s.put("jar", 52, 40)
    s.put("jar", 53.1, 40)
    s.put("jar", 54.2, 40)
    s.put("gate", 92, 40)
    s.arc("coin", 80, 88, 41.4, 1.6, 7)
    s.lantern(3, 38)
    s.lantern(45, 38)
    s.lantern(50, 40)
    s.lantern(84, 40)
    s.lantern(110, 40, mirrored=True)
    stand(s, ("plumes", 79, 40), ("great-drum", 101, 40))
    s.grass(375)
    return s


if __name__ == "__main__":
    for segment in (table(), first(), second(), quiet(), top()):
        segment.save()
