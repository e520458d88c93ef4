"""The dungeons: a court with galleries, and ten pieces of road that fit together in any order."""
from tiled import Segment


def court():
    s = Segment("gold-court", 56, 24)
    s.ground((0, 4), (56, 4))
    s.area("plank", 12, 8.4, 10, 0.5)
    s.area("plank", 34, 8.4, 10, 0.5)
    s.area("plank", 23.5, 12.6, 9, 0.5)
    for x in (7, 49):
        s.lantern(x, 4, mirrored=x > 30)
    s.stand(("toad", 28, 4), ("heap", 13.4, 4), ("heap", 41.6, 4), folder="show-road")
    for x in (3.2, 4.1, 52, 53):
        s.put("jar", x, 4)
    s.grass(11)
    return s


FLOOR = 6


def piece(name, *ground, width=60, lamp=57):
    s = Segment(name, width, 22)
    for part in ground:
        s.ground(*part)
    if lamp:
        s.put("run-checkpoint", lamp, FLOOR)
    s.area("places/mark", 1, 0, 1, 20)
    return s


def flat(x0, x1, y=FLOOR):
    return (x0, y), (x1, y)


def run():
    """He runs by himself: every piece asks one thing, shows it early, and asks it again a little harder."""
    pieces = []

    s = piece("run-1", flat(0, 14), flat(17.5, 32), flat(36.5, 60))  # gaps
    s.arc("coin", 13, 18.5, 7.4, 2.2, 5)
    s.arc("coin", 31, 37.5, 7.4, 2.4, 6)
    pieces.append(s)

    s = piece("run-2", flat(0, 60))  # thorns
    for x, w in ((14, 2), (27, 3), (41, 4)):
        s.area("thorns", x, FLOOR, w, 0.7)
        s.arc("coin", x - 1, x + w + 1, 7.4, 2, 5)
    pieces.append(s)

    s = piece("run-3", ((0, 6), (12, 6), (12, 8), (22, 8), (22, 10), (32, 10), (32, 12), (40, 12), (40, 6), (60, 6)))  # steps up, a leap down
    s.row("coin", [(15 + i * 1.2, 9.2) for i in range(4)])
    s.row("coin", [(41 + i * 0.9, 13 - i * 1.1) for i in range(5)])
    pieces.append(s)

    s = piece("run-4", flat(0, 12), flat(46, 60))  # planks over nothing
    for x, y in ((15, 6.2), (23, 7.2), (31, 8), (39, 6.8)):
        s.area("plank", x, y, 5, 0.5)
        s.row("coin", [(x + 1.4 + i, y + 1.5) for i in range(3)])
    pieces.append(s)

    s = piece("run-5", flat(0, 60))  # soldiers in the way
    for x in (18, 32, 45):
        s.foe("soldier", x, FLOOR)
        s.row("coin", [(x + 2 + i, 7.2) for i in range(3)])
    pieces.append(s)

    s = piece("run-6", ((0, 6), (10, 6), (17, 9), (24, 9), (31, 5), (38, 5), (45, 8), (50, 6), (60, 6)))  # hills
    s.area("thorns", 34, 5, 2, 0.7)
    s.row("coin", [(11 + i * 1.2, 7.8 + i * 0.5) for i in range(5)])
    s.arc("coin", 33, 37, 6.6, 2, 4)
    pieces.append(s)

    s = piece("run-7", flat(0, 18), flat(23, 29), flat(34, 60))  # a stone between two gaps
    s.area("thorns", 42, FLOOR, 3, 0.7)
    s.arc("coin", 17, 24, 7.4, 2.4, 6)
    s.arc("coin", 28, 35, 7.4, 2.4, 6)
    pieces.append(s)

    s = piece("run-8", flat(0, 60))  # low or high: the high way pays, and whoever falls from it falls between the thorns
    s.area("plank", 14, 9, 6, 0.5)
    s.area("plank", 24, 11.8, 6, 0.5)
    s.area("plank", 34, 11.8, 6, 0.5)
    s.put("gem", 27, 13.4)
    s.area("thorns", 26, FLOOR, 2, 0.7)
    s.area("thorns", 37, FLOOR, 2, 0.7)
    s.row("coin", [(15.5 + i, 10.6) for i in range(4)])
    s.row("coin", [(35.5 + i, 13.4) for i in range(4)])
    pieces.append(s)

    s = piece("run-9", ((0, 6), (20, 6), (20, 4.5), (26, 4.5), (26, 6), (38, 6), (38, 4.5), (46, 4.5), (46, 6), (60, 6)))  # beds of thorns
    s.area("thorns", 20, 4.5, 6, 0.7)
    s.area("thorns", 38, 4.5, 8, 0.7)
    s.area("plank", 40.5, 6.6, 3, 0.5)
    s.arc("coin", 19, 27, 7.2, 2.4, 6)
    s.arc("coin", 37, 41, 7.4, 2, 4)
    pieces.append(s)

    s = piece("run-10", flat(0, 25), flat(30, 60))  # an archer behind a gap
    s.foe("archer", 40, FLOOR)
    s.foe("soldier", 15, FLOOR)
    s.arc("coin", 24, 31, 7.4, 2.4, 6)
    pieces.append(s)

    for i, s in enumerate(pieces):
        if i in (0, 3, 6, 9):
            s.area("abyss", 0, -5, 60, 4)
        s.lantern(6, FLOOR)
        s.grass(20 + i)

    s = Segment("run-start", 36, 22)
    s.ground(*flat(0, 36))
    s.lantern(9, FLOOR)
    s.put("sign", 20, FLOOR, key="A", words="jump")
    s.row("coin", [(24 + i * 1.4, 7.2) for i in range(5)])
    s.grass(31)
    pieces.append(s)
    s = Segment("run-goal", 36, 22)
    s.ground(*flat(0, 36))
    s.lantern(6, FLOOR)
    s.put("gate", 18, FLOOR)
    s.lantern(24, FLOOR, mirrored=True)
    s.grass(32)
    return pieces + [s]


for segment in (court(), *run()):
    segment.save()
