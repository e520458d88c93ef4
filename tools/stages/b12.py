"""The Pulp Nest, inside the mill's wall: somebody chews old tales into paper. Bees come from the end that one looks at; and their queen hangs in three rooms, each with less to stand on."""
from tiled import Segment, Ref, mirror

ROOM, TINT = "indoors-road", "#F0C89C"


def writing(s, *lines):
    """The beginnings of tales, each as (words, x, y)."""
    for words, x, y in lines:
        s.put("sights/writing", x, y, layer="Scenery", words=words)


def walls():
    """Grey corridors, in which lines can still be read. Bees come singly, then in a pair; soldiers who have lost their way are glad to see anybody."""
    s = Segment("b12-1-walls", 112, 32, TINT)
    s.ground((0, 8), (28, 8), (31, 9.4), (70, 9.4), (70, 8), (112, 8))
    s.roof(26, (0, 18), (18, 18), (18, 14), (38, 14), (38, 20), (56, 20), (56, 14.6), (84, 14.6), (84, 19), (112, 19))
    writing(
        s,
        ("There was a crane who owed", 9, 12),
        ("Once, when the moon was", 28, 11.6),
        ("The goat could not read, so", 58, 11.8),
        ('"Whose boots are these?" said', 71.8, 12),
        ("A long time ago, on a Tuesday,", 96, 14.6),
    )
    s.foe("soldier", 24, 8, hpThayDoi=0.8)
    s.put("enemies/bee", 42, 11)
    s.foe("soldier", 52, 9.4)
    s.put("checkpoint", 60, 9.4)
    s.put("enemies/bee", 76, 9.6)
    s.put("enemies/bee", 80, 11)
    s.foe("soldier", 92, 8)
    s.put("pickups/relic", 36, 9.4, relic="atf006")
    s.put("jar", 14, 8)
    s.put("jar", 15.1, 8)
    s.put("jar", 47, 9.4)
    s.put("jar", 86, 8)
    s.put("jar", 87.1, 8)
    s.put("pickups/health", 104, 9.4)
    s.area("plank", 44, 13, 5, 0.5)
    s.put("gem", 46.5, 14.6)
    s.area("plank", 96, 11.6, 5, 0.5)
    s.put("big-coin", 98.5, 13.2)
    s.trail(5, 9.4, 4)
    s.trail(62, 10.8, 4)
    s.arc("coin", 67, 73, 10.8, 0.8, 4)
    s.lantern(3, 8)
    s.lantern(20, 8)
    s.lantern(40, 9.4, mirrored=True)
    s.lantern(66, 9.4)
    s.lantern(89.6, 8)
    s.lantern(109, 8, mirrored=True)
    s.stand(("pages", 11, 8), ("comb", 47, 9.4), ("pages", 64, 9.4), ("comb", 99, 8), ("pages", 81, 8), folder=ROOM, Colour=TINT)
    for x, y in ((8, 18), (41, 20), (88, 19), (106, 19)):
        s.stand(("paper-nest", x, y), folder=ROOM, Colour=TINT)
    s.grass(121)
    writing(s, ('The secret word was "lampblack".', 83.6, 12))  # in data/secret-words.json
    return s


def nest():
    """A great bee has got stuck in the floor, asleep: jump on its back, and it throws you up. Now you know."""
    s = Segment("b12-2-nest", 100, 36, TINT)
    s.ground((0, 8), (54, 8), (54, 14), (100, 14))
    s.roof(32, (0, 19), (12, 19), (12, 14), (24, 14), (24, 26), (100, 26))
    writing(s, ("and nobody ever asked the", 18, 11.4), ("It was the third brother who", 45.4, 16.6), ("They say that the well", 76, 18.6))
    s.foe("soldier", 17, 8)
    s.put("enemies/bee", 27, 11)
    s.put("sign", 29, 8, key="A", words="land on her back")
    s.put("enemies/great-bee", 35.5, 8)
    s.area("plank", 38.4, 11.9, 5, 0.5)
    s.put("scenery/lantern", 46, 8, layer="Scenery")
    s.row("coin", [(35, 10.6), (35.6, 12.4), (37, 13.8)])
    s.put("gem", 41, 13.6)
    s.put("checkpoint", 58.4, 14)
    s.foe("knifer", 66, 14)
    s.put("enemies/bee", 76, 17)
    s.put("enemies/bee", 79, 15)
    s.foe("hammerer", 86, 14)
    s.area("water/wet-wall", 99.6, 18.4, 0.4, 7.6)  # nobody hangs over the way out
    s.put("jar", 6, 8)
    s.put("jar", 7.1, 8)
    s.put("jar", 60, 14)
    s.put("jar", 61.1, 14)
    s.put("pickups/health", 93, 15.4)
    s.trail(46, 15.8, 4)
    s.trail(69, 15.4, 4)
    s.put("big-coin", 50, 9.4)
    s.lantern(3, 8)
    s.lantern(56.6, 14)
    s.lantern(72.6, 14, mirrored=True)
    s.lantern(97, 14)
    s.stand(("comb", 49, 8), ("pages", 21, 8), ("comb", 91, 14), ("pages", 69, 14), folder=ROOM, Colour=TINT)
    for x, y in ((5, 19), (30, 26), (63, 26), (82, 26)):
        s.stand(("paper-nest", x, y), folder=ROOM, Colour=TINT)
    s.grass(122)
    return s


def door(s, x, floor, queen, **also):
    """In a wall between two of her rooms: it gives way when she has burst. Nobody hangs over it."""
    bars = s.put("doors/bars", x, floor)
    s.area("water/wet-wall", x - 1.6, floor + 3.1, 0.4, 1.3)
    puff = s.hidden("sights/puff", x, floor + 1.5)
    s.put("scripts/when-broken", x, floor + 2, thing=Ref(queen), AnOBJ=Ref(bars), HienOBJ=Ref(puff), **also)


def behind(s, x, floor):
    """The way back to a room where one knows how it is done falls shut, but only behind the shrine at x + 5: whoever fell before that would wake outside."""
    bars = s.hidden("doors/bars", x, floor)
    s.put("scripts/show", x + 6.6, floor, HienOBJ=Ref(bars))


def lintel(x, floor, ceiling):
    return (x - 1.4, ceiling), (x - 1.4, floor + 3.1), (x + 1.4, floor + 3.1), (x + 1.4, ceiling)


def queen():
    """She flies straight at him, whatever is between, and low roofs keep him from getting over her: so he chooses where she arrives. In the first room that is below a hole, in the second in rising air; in the third only stones bear him, and they sink."""
    s = Segment("b12-3-queen", 172, 40, TINT)
    floor, cellar, pit, top = 14, 8.6, 9, 32
    low = floor + 4.4
    s.ground(
        (0, floor),
        (15, floor),
        (15, cellar),
        (51, cellar),
        (51, floor),
        (68, floor),
        (68, pit),
        (83, pit),
        (83, floor),
        (122, floor),
        (122, 10),
        (148, 10),
        (148, floor),
        (172, floor),
    )
    s.roof(
        40,
        (0, low),
        (11, low),
        (11, 23),
        (24, 23),
        (24, low),
        *lintel(54, floor, low),
        (67, low),
        (67, top),
        (84, top),
        (84, low),
        *lintel(106, floor, low),
        (124, low),
        (124, top),
        (149, top),
        (149, low),
        (172, low)
    )

    # She is under the floor, and the lever that opens it at the other end.
    s.put("checkpoint", 5, floor)
    s.put("queen-entrance", 12.6, floor)
    s.block(18.1, floor - 1.4, 29.8, 1.4)
    lid = s.put("doors/bars", 18.1, floor - 0.6, turned=270)
    s.put("doors/lever", 45, floor, MovingDoor=Ref(lid))
    way_out = s.put("doors/bars", 51, floor - 0.6, turned=270)
    first = s.put("enemies/paper-queen", 43, cellar - 1.8)
    # The view hangs lower here, so that one sees her.
    s.area("sights/still-view", 17, floor, 33, 9)
    s.trail(22, floor + 1.2, 4)
    s.put("jar", 27.4, floor)
    s.put("jar", 28.5, floor)
    s.trail(35, floor + 1.2, 4)
    s.put("jar", 41, floor)
    s.foe("soldier", 32, floor, hpThayDoi=0.6)
    door(s, 54, floor, first, **{"AnOBJ[1]": Ref(way_out)})
    s.put("traps/floor-spikes", 52.4, floor)

    # Only the air lifts him above her; it dies down with her.
    behind(s, 54, floor)
    s.put("checkpoint", 59, floor)
    s.foe("soldier", 65, floor, hpThayDoi=0.6)
    s.put("jar", 62, floor)
    s.put("jar", 63.1, floor)
    air = s.area("wind/updraft", 73.3, pit, 3.4, 11.5)
    s.put("pickups/relic", 75, floor + 3, relic="atf016")
    for x in (66.8, 83.8):
        s.area("water/wet-wall", x, low, 0.4, top - low, **mirror(x < 75))
    second = s.put("enemies/paper-queen", 94, floor - 1.8)
    door(s, 106, floor, second, **{"AnOBJ[1]": Ref(air)})

    # Stones that sink in the pulp.
    behind(s, 106, floor)
    s.put("checkpoint", 111, floor)
    s.foe("soldier", 118, floor, hpThayDoi=0.6)
    s.put("jar", 114, floor)
    s.put("pickups/health", 116, floor + 1.4)
    s.area("water/pond", 122, 10, 26, 3.5, openSides=True, tint="#FFC8A8")
    for x in (126.4, 131.6, 136.8, 142):
        s.put("platforms/sinking-stone", x, floor - 0.6, TimeToFall=1.6)
    s.put("enemies/paper-queen", 146.6, floor - 1.6)

    writing(s, ("and so she said to the", 24.6, 16.4), ("but the river had already", 75, 20.7), ("The end", 136, 24.6))
    s.stand(("comb", 32, cellar), ("pages", 46, cellar), ("comb", 90, floor), ("pages", 65, floor), ("comb", 160, floor), folder=ROOM, Colour=TINT)
    for x, y in ((30, floor - 1.4), (17.5, 23), (70.6, top), (81, top), (95, low), (118, low), (128, top), (145, top)):
        s.stand(("paper-nest", x, y), folder=ROOM, Colour=TINT)
    s.lantern(8, floor)
    s.lantern(32, floor)
    s.lantern(61.6, floor)
    s.lantern(88, floor, mirrored=True)
    s.lantern(109, floor)
    s.lantern(154, floor, mirrored=True)
    s.grass(123)
    return s


if __name__ == "__main__":
    for segment in (walls(), nest(), queen()):
        segment.save()
