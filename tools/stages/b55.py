"""The Verdict, at six: it has been written. It only has to dry, and to be countersigned at the other end of the building."""
from tiled import Segment

FLOOR = 8
ROSE = "#F0C4BC"


def things(s, *pieces):
    s.stand(*pieces, folder="gorge-road", Colour=ROSE)


def room(s, *pieces):
    s.stand(*pieces, folder="indoors-road")


def books(s, x, count):
    things(s, *(("law-books", x + 3 * i, FLOOR) for i in range(count)))


def guarded(s, x):
    """He lifts his gun as soon as he sees the hero. The files have begun a little earlier."""
    s.put("breakables/file-tower", x, FLOOR)
    s.foe("gun-guard", x + 3, FLOOR - 2, hpThayDoi=0.6, holdsPlace=True, tamNhinRange=6.0)


def door():
    """The road ends in the dock, and the verdict has his name in it. The door isn't locked; two guns stand there, and over each leans a tower of files, his own."""
    s = Segment("b55-1-door", 146, 30, ROSE)
    line = [(0, FLOOR)]
    for x in (34.7, 48.7):
        line += [(x, FLOOR), (x, FLOOR - 2), (x + 5.6, FLOOR - 2), (x + 5.6, FLOOR)]
    s.ground(*line, (146, FLOOR))
    things(s, ("dock", 9, FLOOR), ("open-book", 18, FLOOR), ("verdict", 15.4, FLOOR + 4.2))
    s.put("people/clerk-tall", 20.6, FLOOR)
    for i, words in enumerate(("guilty: Minh", "of missing", "the exit")):
        s.put("sights/writing", 15.4, FLOOR + 6.2 - 0.74 * i, layer="Scenery", words=words, size=0.62, ink="#4a1430")
    s.put("checkpoint", 28, FLOOR)
    guarded(s, 34)
    guarded(s, 48)
    s.trail(42, FLOOR + 1.4, 3)
    s.put("pickups/health", 60, FLOOR + 1.4)
    # five who read on until one stands at their desk; the shelves above them are a way, too
    for i, x in enumerate((70, 82, 94, 106, 118)):
        s.foe("spearman", x, FLOOR, hpThayDoi=0.6, holdsPlace=True, tamNhinRange=3.0)
        room(s, ("desk", x - 1, FLOOR))
        books(s, x + 2.4, 2)
        if i < 4:
            s.area("plank", x + 3, FLOOR + 4.4, 5.4, 0.5)
            s.put("coin", x + 5, FLOOR + 6)
            s.put("coin", x + 6.4, FLOOR + 6)
    s.put("gem", 111.6, FLOOR + 8)
    s.foe("bat", 100, FLOOR + 10, hpThayDoi=0.6)
    things(s, ("open-book", 129, FLOOR))
    s.put("pickups/relic", 129, FLOOR + 1.6, relic="atf017")
    s.put("sights/writing", 129, FLOOR + 4, layer="Scenery", words="Minh", size=0.7, ink="#d04a1430")
    s.put("jar", 135, FLOOR)
    s.put("jar", 136.1, FLOOR)
    s.put("pickups/health", 139, FLOOR + 1.4)
    s.lantern(4, FLOOR)
    s.lantern(25, FLOOR)
    s.lantern(44, FLOOR)
    s.lantern(65, FLOOR)
    s.lantern(90, FLOOR, mirrored=True)
    s.lantern(114, FLOOR)
    s.lantern(142, FLOOR, mirrored=True)
    s.grass(551)
    return s


def wait():
    """A bench on which somebody has waited very long. At its other end two of the guard sleep, and need not be woken. Behind the gate a brush is still wet."""
    s = Segment("b55-2-court", 132, 36, ROSE)
    s.ground((0, FLOOR), (132, FLOOR))
    s.put("people/trader", 10, FLOOR)
    things(s, ("waiting-bench", 20, FLOOR), ("acquittals", 34, FLOOR))
    for x in (24.6, 27):
        s.foe("soldier", x, FLOOR, hpThayDoi=0.6, holdsPlace=True, tamNhinRange=1.4)
    s.put("pickups/soul", 35, FLOOR + 1.4)
    s.put("checkpoint", 38, FLOOR)
    s.put("pickups/health", 41, FLOOR + 1.4)
    at = 46
    left = at + 1.3
    s.boss("night-magistrate", at, FLOOR, width=34, gate=20)
    s.area("views/night-court", left, FLOOR, 34, 14)
    s.cheers(left + 2, FLOOR, left + 11, left + 24, left + 17)
    s.put("jar", 92, FLOOR)
    s.put("jar", 93.1, FLOOR)
    s.trail(86, FLOOR + 1.4, 4)
    s.put("big-coin", 112, FLOOR + 1.4)
    s.lantern(4, FLOOR)
    s.lantern(15, FLOOR)
    s.lantern(43, FLOOR)
    s.lantern(84.6, FLOOR)
    s.lantern(106, FLOOR, mirrored=True)
    s.lantern(124, FLOOR)
    books(s, 29, 1)
    books(s, 108, 2)
    things(s, ("open-book", 89.6, FLOOR), ("dock", 116, FLOOR))
    room(s, ("desk", 33, FLOOR))
    s.grass(552)
    return s


if __name__ == "__main__":
    for segment in (door(), wait()):
        segment.save()
