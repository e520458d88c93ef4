"""The Weather Office, at nine: one hall, one counter, and the way out behind it. The offices form a ring: a lever opens the next room and shuts the last, so there is always one way, and it leads on."""
from tiled import Segment, Ref

ROOM, DAY = "indoors-road", "daylight-road"
LOW, HIGH = 6, 17  # the floors of the two storeys
UNDER, TOP = 15.4, 27  # and what hangs over them


def stand(s, *pieces, **fields):
    s.stand(*pieces, folder=ROOM, **fields)


def shut(s, x, floor, ceiling):
    """A grille that a lever draws up."""
    s.doorway(x, floor, ceiling)
    return Ref(s.put("doors/bars", x, floor))


def ajar(s, x, floor, ceiling):
    """A grille that a lever lets down."""
    s.doorway(x, floor, ceiling)
    return Ref(s.shuttle("doors/bars", x, floor + 3.15, (0, -3.15)))


def lever(s, x, floor, *grilles):
    s.put("doors/lever-many", x, floor, **{f"MovingObject[{i}]" if i else "MovingObject": grille for i, grille in enumerate(grilles)})


def change(s, objectId, shown, thing):
    """A quest shows it or hides it."""
    s.put("errands/change", 100, 12, objectId=objectId, target=Ref(thing), defaultActive=shown)


def counter(s, x, floor, actor):
    """A note stands on it, and while somebody collects forms, Binh stands behind it: there is no other clerk."""
    change(s, "b35-counters", False, s.hidden("people/binh", x + 0.2, floor))
    s.put("people/back-soon", x, floor)
    s.put("people/far-voice", x, floor, QId=302, actorId=actor)


def ring():
    """In at the hall, to the left through the lower offices, up, and back through the upper ones to where one saw the way out."""
    s = Segment("b35-1-ring", 150, 36)
    s.ground((0, LOW), (111, LOW), (111, 3.4), (115.4, 3.4), (115.4, LOW), (150, LOW))
    s.block(0, LOW, 2, 30)
    s.block(10, UNDER, 119, HIGH - UNDER)  # between the storeys; open at both ends
    s.block(0, TOP, 150, 9)
    s.block(140, LOW + 3.1, 10, TOP - LOW - 3.1)
    s.doorway(148.9, LOW, TOP)

    # The hall: a queue, one counter, and behind its grille the lever for the way out.
    desk, out = shut(s, 127, LOW, UNDER), shut(s, 141.1, LOW, UNDER)
    change(s, "b35-binh", True, s.put("people/binh-counter", 120.8, LOW, QId=302, actorId="Binh"))
    change(s, "b35-shutter", False, s.hidden("daylight-road/shutter", 120.8, LOW))
    s.stand(("queue", 108, LOW), folder="sky-road")
    s.area("water/pond", 111, 3.4, 4.4, 2.2, openSides=True)
    s.area("plank", 113, LOW - 0.5, 2.4, 0.5)
    s.put("pickups/relic", 112.6, 3.6, relic="atf008")
    s.put("people/farmer-umbrella", 110, LOW, QId=353, actorId="QueueFirst")
    s.put("people/clerk-tall", 105.6, LOW, QId=354, actorId="QueueLast")
    s.put("sign", 100.4, LOW, key="→", words="lever by the counter")
    s.trail(103.4, LOW + 1.4, 9, 1.8)  # from the lever back to the first office
    lever(s, 138.6, LOW, desk, out)

    next_one = s.foe("spearman", 117.4, LOW, hpThayDoi=0.6)
    s.hide()
    s.area("scripts/show", 124.6, LOW, 1.2, 4, HienOBJ=Ref(next_one), Delay=0.8)  # he has a number, too

    s.lingers(126.8, LOW, 25.0, s.hidden("daylight/cloud", 125.8, LOW, Scale="0.4, 0.4, 1"), (91, LOW, 2, 6))  # who stays at a shut counter gets weather

    # One lever, three grilles.
    told = Ref(s.put("doors/notice", 122.2, UNDER + 0.8, key="←", words="the first office is open"))
    lever(s, 125.9, LOW, shut(s, 97, LOW, UNDER), told)  # behind the counter, so that nobody misses Binh
    home = ajar(s, 94.6, LOW, UNDER)
    s.block(95.6, LOW + 3.1, 0.4, UNDER - LOW - 3.1)
    closet = shut(s, 85, LOW, UNDER)
    on = shut(s, 79, LOW, UNDER)
    s.put("sign", 88.5, LOW, key="!", words="the lever moves all three")
    s.put("checkpoint", 92.7, LOW)  # whoever falls behind a lever wakes before no shut grille
    lever(s, 88, LOW, closet, on, home)
    s.put("gem", 82, LOW + 1.4)
    s.put("jar", 83.2, LOW)

    # The guard who paces, and a shelf that leads over him.
    s.put("checkpoint", 76, LOW)
    s.foe("walking-guard", 61, LOW, observerType="Thuong")
    s.foe("spearman", 52.6, LOW)
    for x, width in ((68, 3), (60, 5), (52, 3)):
        s.area("plank", x, LOW + 2.8, width, 0.5)
    s.put("scroll", 62.5, LOW + 4.8)
    s.trail(52.6, LOW + 4.6, 2)
    s.put("checkpoint", 50.8, LOW)
    last, up = ajar(s, 73, LOW, UNDER), shut(s, 45, LOW, UNDER)
    lever(s, 48.6, LOW, up, last)
    counter(s, 56, LOW, "CounterOne")
    s.put("checkpoint", 41, LOW)
    s.foe("walking-guard", 27, LOW, observerType="Thuong")
    s.foe("spearman", 14.6, LOW)
    s.area("plank", 27, LOW + 2.8, 6, 0.5)
    s.arc("coin", 27.6, 32.4, LOW + 4.6, 0.6, 4)
    counter(s, 18, LOW, "CounterTwo")
    s.put("jar", 13, LOW)
    s.put("jar", 14.1, LOW)
    s.area("wind/updraft", 4, LOW, 3.4, 13)
    s.row("coin", [(5.7, 9 + i * 2) for i in range(5)])
    s.trail(7.4, LOW + 1.4, 4)  # the post goes up here, too

    # A guard whom nobody can stand near for two seconds; then one with a clerk.
    s.put("checkpoint", 13, HIGH)
    s.foe("field-guard", 25, HIGH)
    s.foe("field-guard", 38, HIGH)
    s.foe("spearman", 42, HIGH)
    s.area("plank", 29, HIGH + 3.2, 5, 0.5)
    s.put("pickups/health", 31.5, HIGH + 4.8)
    archive = shut(s, 50, HIGH, TOP)
    lever(s, 46.6, HIGH, archive)

    # The archive.
    s.put("checkpoint", 53.4, HIGH)
    s.foe("charging-guard", 70, HIGH)
    s.put("scroll", 83, HIGH + 1.4)
    s.block(66, HIGH + 4.4, 9, 1)
    s.put("daylight/drawer", 68, HIGH + 5.4)
    s.block(66.9, HIGH + 8.5, 2.2, 1.5)
    s.put("gem", 72.6, HIGH + 6.8)
    s.block(74, HIGH + 5.4, 1, 4.6)
    s.area("plank", 60.4, HIGH + 3, 4, 0.5)
    counter(s, 80, HIGH, "CounterThree")
    corridor = shut(s, 90, HIGH, TOP)
    lever(s, 86.6, HIGH, corridor)

    # A corridor that fills with people who want to know where one is going.
    s.put("checkpoint", 92.6, HIGH)
    s.fight(94, HIGH, 29.8, "field-guard spearman", "spearman+plain field-guard+plain spearman+plain")
    s.passage("doors/slab", 122, HIGH)
    s.row("coin", [(133, 18 - i * 1.8) for i in range(5)])

    s.way((124.6, 7.2), (76, 7.2), (47, 7.2), (20, 7.2), (5.7, 7.2), (5.7, 18), (13, 18.2), (133, 7.2))
    for x in (24, 54.4, 70, 82, 104.3, 123.4):
        s.lantern(x, LOW)
    for x in (17, 35, 57, 77, 97, 117):
        s.lantern(x, HIGH)
    stand(
        s,
        ("cabinets", 103, LOW),
        ("paper-wall", 130, LOW),
        ("desk", 66, LOW),
        ("shelves", 36, LOW),
        ("cabinets", 22, LOW),
        ("desk", 20.6, HIGH),
        ("paper-wall", 43.6, HIGH),
        ("shelves", 58.6, HIGH),
        ("cabinets", 64, HIGH),
        ("shelves", 75, HIGH),
        ("cabinets", 83.4, HIGH),
    )
    s.stand(("number-sign", 118, LOW), ("weather-jars", 106, LOW), ("weather-jars", 31, HIGH), folder=DAY)
    return s


def above():
    """The office above is a roof with a desk, a chair, and the sky. Then Binh is at his counter again."""
    s = Segment("b35-2-above", 110, 44)
    s.ground((0, LOW), (16, LOW), (16, 9), (20, 9), (20, 12), (24, 12), (24, 15), (28, 15), (28, 18), (66, 18), (66, 12), (72, 12), (72, LOW), (110, LOW))
    s.block(0, 20, 12, 24)
    for x in (10.9, 77.1):
        s.doorway(x, LOW, 20)
    s.block(76, 20, 34, 24)
    s.area("water/wet-wall", 75.8, LOW + 3.1, 0.4, 40.9 - LOW)  # out of the house, and in again
    s.area("roadside/open-air", 10, 5, 68, 39, hour="great-chair")
    s.foe("spearman", 14, LOW)
    s.put("daylight/forms", 46, 24)
    s.foe("bat", 36, 26, hpThayDoi=0.6)
    s.foe("bat", 62, 26, hpThayDoi=0.6)
    s.foe("spearman", 56, 18, hpThayDoi=0.6)
    s.put("errands/office-chair", 50, 18)
    s.stand(("desk", 46, 18), folder=ROOM)
    s.put("gem", 61, 19.4)
    change(s, "b35-binh", True, s.put("people/binh-counter", 88, LOW, QId=302, actorId="Binh", triggerCooldown=3.0))
    change(s, "b35-shutter", False, s.hidden("daylight-road/shutter", 88, LOW))
    s.put("gate", 101, LOW)
    s.put("jar", 80, LOW)
    s.put("jar", 81.1, LOW)
    s.trail(32, 19.4, 5)
    s.lantern(7, LOW)
    s.lantern(30, 18)
    s.lantern(64, 18, mirrored=True)
    s.lantern(74, LOW)
    s.lantern(95, LOW)
    stand(s, ("cabinets", 84, LOW), ("shelves", 107, LOW))
    s.stand(("weather-jars", 80.4, LOW), folder=DAY)
    s.stand(("windsock", 36, 18), ("flags", 56, 18), folder="sky-road")
    return s


if __name__ == "__main__":
    for segment in (ring(), above()):
        segment.save()
