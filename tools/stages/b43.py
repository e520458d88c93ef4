"""A Clear Sky, at half past eleven: a mountain in two halves, and somebody's washing between them. He has been ordered to split the last cloud, and is standing on it."""
from tiled import Segment

SKY, DAY = "sky-road", "daylight-road"


def stand(s, *pieces, **fields):
    s.stand(*pieces, folder=SKY, **fields)


def line(s, x, y, pegs):
    """Pegs to hang from, and behind each a sheet that stops arrows and looks."""
    for i in range(pegs):
        s.put("hooks/bar", x + 5.5 * i, y)
        s.put("daylight/sheet", x + 5.5 * i + 1.6, y + 2.8)


def halves():
    """Air rises all the way through the first cleft, and whoever sinks is carried up again. The second one has no wind, but a washing line: behind a sheet two archers see nothing."""
    s = Segment("b43-1-halves", 134, 44)
    s.ground((0, 12), (30, 12))
    s.ground((42, 14), (78, 14))
    s.ground((102, 14), (134, 14))
    s.block(30, 8.2, 2.6, 0.8)
    s.put("pickups/relic", 31.2, 9, relic="atf003")
    s.area("wind/updraft", 33.4, 2, 8.4, 15)
    s.area("abyss", 30, -5, 12, 4)
    s.area("abyss", 78, -5, 24, 4)
    s.foe("soldier", 21, 12, hpThayDoi=0.6)
    s.arc("coin", 34, 41, 15.4, 1, 5)
    s.foe("archer", 52, 14, hpThayDoi=0.6)
    s.foe("soldier", 61, 14, hpThayDoi=0.6)
    s.foe("bat", 56, 21, hpThayDoi=0.6)
    s.area("plank", 55, 17.4, 4, 0.5)
    s.put("gem", 57, 19)
    s.put("jar", 66, 14)
    s.put("jar", 67.1, 14)
    s.put("checkpoint", 72, 14)
    line(s, 82, 14.9, 4)
    s.put("pickups/relic", 90, 16.6, relic="atf020")
    s.stand(*(("washing-pole", x, 18.4) for x in (77.9, 90, 102.1)), ("washing", 78, 18.4), ("washing", 90, 18.4), folder=DAY)
    s.foe("archer", 108, 14, hpThayDoi=0.6, holdsPlace=True)
    s.foe("archer", 113, 14, hpThayDoi=0.6, holdsPlace=True)
    s.put("jar", 119, 14)
    s.put("jar", 120.1, 14)
    s.put("pickups/health", 124, 15.4)
    s.put("scroll", 116.6, 19)
    s.area("plank", 114.6, 17.2, 4, 0.5)
    s.trail(5, 13.4, 4)
    s.trail(126, 15.4, 3)
    s.lantern(3, 12)
    s.lantern(27.6, 12, mirrored=True)
    s.lantern(45, 14)
    s.lantern(75.6, 14, mirrored=True)
    s.lantern(104.4, 14)
    s.lantern(131, 14, mirrored=True)
    stand(
        s,
        ("banner", 9, 12),
        ("stones-1", 15, 12),
        ("plumes", 24, 12),
        ("windsock", 48, 14),
        ("sheaves", 64, 14),
        ("plumes", 69.4, 14),
        ("hut", 122.4, 14),
        ("plumes", 111, 14),
    )
    s.grass(431)
    return s


def ledge():
    """A hollow with a dancer at each end, and both begin to spin: hang above, and they pass each other below. Then one with somebody under a parasol. The farmer whose washing it is asks whether it will stay dry."""
    s = Segment("b43-2-ledge", 132, 44)
    s.ground((0, 14), (8, 14), (8, 16), (16, 16), (16, 13.6), (30, 13.6), (30, 16), (132, 16))
    s.put("checkpoint", 4, 14)
    s.put("hooks/bar", 23, 16.4)
    s.row("coin", [(21.4, 17.6), (23, 18), (24.6, 17.6)])
    s.stand(("washing-pole", 17, 19.6), ("washing-pole", 29, 19.6), ("washing", 17, 19.6), folder=DAY)
    s.foe("axe-dancer", 18.4, 13.6, hpThayDoi=0.6)
    s.foe("axe-dancer", 27.6, 13.6, hpThayDoi=0.6)
    s.put("jar", 35, 16)
    s.put("jar", 36.1, 16)
    s.put("pickups/health", 39, 17.4)
    s.passage("doors/gate", 44, 16)
    s.fight(47, 16, 28, "axe-dancer+plain archer", "whirler+plain bat archer+plain")
    s.area("plank", 55, 19.4, 4, 0.5)
    s.area("plank", 65, 19.4, 4, 0.5)
    s.put("pickups/health", 67, 21)
    s.passage("doors/slab", 73.2, 16)
    s.put("jar", 81, 16)
    s.put("jar", 82.1, 16)
    s.put("breakables/crate", 85, 16)
    s.foe("soldier", 88.4, 16, hpThayDoi=0.6)
    s.put("people/farmer-hoe", 94, 16)
    s.stand(("washing", 96, 20.4), folder=DAY)
    s.put("people/trader", 111, 16)
    s.put("pickups/health", 117, 17.4)
    s.put("ability-checkpoint", 122, 16)
    s.trail(32, 17.4, 2)
    s.trail(87, 17.4, 3)
    s.trail(98, 17.4, 5)
    s.lantern(11, 16)
    s.lantern(33, 16)
    s.lantern(41.6, 16, mirrored=True)
    s.lantern(78, 16)
    s.lantern(108.6, 16)
    s.lantern(129, 16, mirrored=True)
    stand(
        s,
        ("stones-2", 13.4, 16),
        ("plumes", 38, 16),
        ("plumes", 51, 16),
        ("pine", 90, 16),
        ("fence", 115, 16),
        ("banner", 126, 16),
        ("kite-mast", 96.4, 16),
        ("kite-mast", 108, 16),
    )
    s.grass(432)
    return s


def summit():
    """The summit: from afar he comes with three blows or a leap, and then he needs four seconds. Stay on the ground: his wheels turn where the planks are."""
    s = Segment("b43-3-summit", 88, 46)
    s.ground((0, 16), (88, 16))
    s.boss("cloud-splitter", 12, 16, width=32, gate=11)
    s.area("views/summit", 13.3, 16, 32, 14)
    s.put("pickups/health", 29.3, 19.2)
    s.put("jar", 66, 16)
    s.put("jar", 67.1, 16)
    s.arc("coin", 47, 54, 17.4, 1.4, 6)
    s.put("big-coin", 71, 17.4)
    s.lantern(8.6, 16, mirrored=True)
    s.lantern(49, 16)
    s.lantern(64, 16, mirrored=True)
    stand(s, ("stones-1", 4, 16), ("plumes", 74, 16), ("windsock", 80, 16))
    s.grass(433)
    return s


if __name__ == "__main__":
    for segment in (halves(), ledge(), summit()):
        segment.save()
