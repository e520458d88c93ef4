"""The Dogs' Road: the way out for all who were chased off the stage. The dogs still know it, and they are faster."""
from tiled import Segment, Ref

DEEP = "#A8A0D0"


def stand(s, *pieces, **fields):
    s.stand(*pieces, folder="ember-road", **fields)


def post(s, x, floor, height=5):
    """Something to cling to: hounds forget whoever hangs there."""
    s.block(x - 0.6, floor, 1.2, height)
    s.lookout(x + 0.6, floor + height, 1.2)


def chased(s, kind, x, y, **fields):
    """He looks over his shoulder, and not where he runs: one blow."""
    s.foe(kind, x, y, hpThayDoi=0.3, **fields)


def bowls():
    """Nine bowls with names, and a lamp for whoever comes home late. One has no name: a flap opens there, as high as a dog. Then a hound in his run below the road: past you, and back, and past you."""
    s = Segment("b51-1-bowls", 116, 30, DEEP)
    s.ground((0, 8), (48, 8), (48, 3.6), (84, 3.6), (84, 8), (116, 8))
    for i, name in enumerate(("Rice", "Thunder", "Mops", "No", "Also No", "Button", "Captain", "", "Late")):
        s.put("ember-road/bowl", 12 + i * 2.6, 8, layer="Scenery")
        s.put("sights/writing", 12 + i * 2.6, 9, layer="Scenery", words=name or "…", size=0.5, ink="#e04a2a4a")
    s.lantern(35, 8)
    s.put("jar", 38, 8)
    s.put("jar", 39.1, 8)
    flap = s.put("gorge-road/dog-flap", 43.4, 8, layer="Scenery")
    behind = s.hidden("gem", 43.4, 9.2)
    s.area("sights/exchange", 29.4, 8, 1.6, 5, AnObj=Ref(flap), HienObj=Ref(behind))
    s.stand(("bones", 43.4, 8), folder="gorge-road")
    s.block(48, 7.3, 30, 0.7)
    s.put("enemies/ram-hound", 62, 4.6, speed=8.0, patrolRank=15.0)
    s.put("pickups/relic", 82.6, 3.6, relic="atf015")
    s.arc("coin", 78.4, 83.6, 9.6, 1.4, 4)
    chased(s, "soldier", 56, 8)
    chased(s, "soldier", 71, 8)
    s.foe("knifer", 96, 8, hpThayDoi=0.6)
    s.behind("hound", 86.4, 8, 8)
    s.put("breakables/crate", 91, 8)
    # the one without a bowl
    s.put("checkpoint", 109, 8)
    s.trail(52, 9.4, 3, 3)
    s.lantern(3, 8)
    s.lantern(46, 8, mirrored=True)
    s.lantern(88, 8)
    s.lantern(113, 8)
    stand(s, ("basalt-2", 7, 8), ("kennel", 94, 8), ("fungus-2", 103, 8), ("rocks-2", 40.6, 8))
    s.stand(*(("run-fence", x, 3.6) for x in range(48, 84, 3)), ("bones", 80, 3.6), folder="gorge-road")
    s.grass(511)
    return s


def first():
    """One hound, a post in the middle, and all the time in the world. Then the same behind a locked door, with bars to hang from, and an archer."""
    s = Segment("b51-2-post", 124, 30, DEEP)
    s.ground((0, 8), (12, 8), (12, 6), (58, 6), (58, 8), (124, 8))
    s.put("sign", 7, 8, key="!", words="climb, and hounds forget you")
    post(s, 34, 6)
    s.area("plank", 32.4, 14.4, 3.2, 0.5)
    s.put("scroll", 34, 16)
    s.foe("ram-hound", 46, 6)
    s.row("coin", [(32.6, 7.6 + i * 1.5) for i in range(3)])
    s.trail(18, 7.4, 4)
    s.put("pickups/health", 62, 9.4)
    s.put("checkpoint", 66, 8)
    s.passage("doors/gate", 74, 8)
    s.fight(76, 8, 32, "soldier soldier knifer+plain", "hound+plain archer+plain hound+plain", "knifer+plain hound+plain soldier")
    s.passage("doors/slab", 106.2, 8)
    s.put("hooks/bar", 84, 11.6)
    s.put("hooks/bar", 92, 11.6)
    s.put("hooks/bar", 100, 11.6)
    s.put("pickups/health", 92, 15)
    s.put("jar", 113, 8)
    s.put("jar", 114.1, 8)
    chased(s, "soldier", 119, 8)
    s.lantern(3, 8)
    s.lantern(14, 6)
    s.lantern(56, 6, mirrored=True)
    s.lantern(70, 8)
    s.lantern(111, 8)
    s.lantern(121, 8, mirrored=True)
    stand(s, ("basalt-1", 24, 6), ("kennel", 51, 6), ("fungus-1", 64, 8), ("rocks-1", 42, 6), ("kennel", 117.4, 8))
    s.grass(512)
    return s


def traps():
    """Traps that bite only people, and cages that hold for two seconds; somebody up there has time for that."""
    s = Segment("b51-3-traps", 92, 30, DEEP)
    s.ground((0, 8), (56, 8), (56, 10), (92, 10))
    for i in range(8):
        s.put("traps/cage" if i in (3, 6) else "traps/bear-old" if i % 2 else "traps/bear", 14 + i * 3, 8)
    s.foe("archer", 46, 8)
    s.foe("archer", 62, 10)
    s.area("plank", 22, 11.4, 4, 0.5)
    s.put("gem", 24, 13)
    chased(s, "soldier", 11.4, 8, holdsPlace=True)
    s.put("places/ember", 6.4, 8)
    chased(s, "soldier", 41, 8, holdsPlace=True)
    chased(s, "soldier", 74, 10)
    s.behind("hound", 62, 10, 9)
    s.arc("coin", 14.6, 16.4, 9.6, 1, 3)
    s.arc("coin", 29.6, 31.4, 9.6, 1, 3)
    s.put("jar", 66, 10)
    s.put("jar", 67.1, 10)
    s.put("pickups/health", 79, 11.4)
    s.put("checkpoint", 85, 10)
    s.lantern(4, 8)
    s.lantern(51, 8)
    s.lantern(81, 10)
    stand(s, ("fungus-2", 9, 8), ("pit-frame", 28, 8), ("basalt-3", 42, 8), ("lift", 70, 10), ("crystals-2", 53, 8), ("fungus-1", 89, 10))
    s.grass(513)
    return s


def road():
    """A long road, two hounds behind, and a post every thirty: one has a bell, on one sleeps a cat, on one somebody left a light, on one lies a bone. Whoever ducks in a hollow is leapt over. He isn't the only one who is chased."""
    s = Segment("b51-4-road", 144, 32, DEEP)
    s.ground((0, 10), (22, 10), (22, 7.4), (28, 7.4), (28, 10), (46, 10), (46, 12), (66, 12), (66, 9.4), (72, 9.4), (72, 12), (112, 12), (112, 14), (144, 14))
    s.line("traps/pack", (2, 10), (44, 10), (46, 12), (110, 12))
    for x, y in ((36, 10), (63, 12), (90, 12), (122, 14)):
        post(s, x, y)
    s.stand(("bell", 36, 15), folder="indoors-road", Scale="0.36, 0.36, 1")
    s.put("people/cat", 63, 17)
    s.put("pickups/soul", 90, 18.4)
    s.stand(("bones", 122, 19), folder="gorge-road", Scale="0.6, 0.6, 1")
    s.put("gem", 122, 20.4)
    s.put("scroll", 93.4, 13.4)
    s.put("places/ember", 50, 12)
    s.put("places/ember", 76, 12)
    for kind, x, y in (("soldier", 15, 10), ("soldier", 42, 10), ("soldier", 56, 12), ("knifer", 80, 12), ("soldier", 117, 14)):
        chased(s, kind, x, y)
    s.behind("hound", 126, 14, 6)
    s.arc("coin", 22, 28, 11.6, 1, 5)
    s.arc("coin", 66, 72, 13.6, 1, 5)
    s.arc("coin", 96, 101, 13.4, 2, 5)
    s.trail(50, 13.4, 3, 2)
    s.trail(104, 13.4, 2, 2)
    s.put("checkpoint", 137, 14)
    s.put("pickups/health", 130, 15.4)
    s.put("pickups/health", 86, 13.4)
    s.put("pickups/health", 69, 13.4)
    s.lantern(18, 10)
    s.lantern(54, 12)
    s.lantern(80, 12, mirrored=True)
    s.lantern(108, 12)
    s.lantern(134, 14)
    stand(
        s,
        ("basalt-1", 30, 10),
        ("fungus-1", 42, 10),
        ("kiln", 58, 12),
        ("basalt-2", 76, 12),
        ("fungus-2", 85, 12),
        ("pit-frame", 105, 12),
        ("basalt-3", 117, 14),
        ("ore-cart", 127, 14),
    )
    s.grass(514)
    return s


def tunnel():
    """In the tunnel it is night, and a slab comes down at its end. Behind it they all sit down: they only wanted to bring you somewhere."""
    s = Segment("b51-5-tunnel", 116, 32, DEEP)
    s.ground((0, 14), (116, 14))
    s.roof(32, (12, 20), (50, 20), (54, 18.4), (64, 18.4), leans=True)
    s.area("roadside/cave", 13.4, 14, 49.2, 6.2, isOpenLeft=True, isOpenRight=True)
    s.put("traps/bear", 26, 14)
    s.put("traps/bear", 38, 14)
    s.put("places/ember", 31, 14)
    chased(s, "soldier", 55, 14, holdsPlace=True)
    chased(s, "soldier", 20, 14)
    s.line("traps/pack", (2, 14), (51, 14))  # who waits before the slab is safe from them
    s.put("doors/late-slab", 60, 14)
    s.area(
        "sights/nightfall",
        11,
        12,
        54,
        10,
        night=0.95,
        dusk=0.3,
        edge=5.0,
        **{f"lamps[{i}]": Ref(s.put("scenery/lantern", x, 14, layer="Scenery")) for i, x in enumerate((15, 32, 50))},
    )
    for x in (76, 80.4, 88, 92):
        s.put("people/figure", x, 14, figure="temple-dog", does="sit", Scale="-1, 1, 1" if x > 86 else "1, 1, 1")
    s.put("jar", 70, 14)
    s.put("jar", 71.1, 14)
    s.put("gate", 102, 14)
    s.arc("coin", 95, 100, 15.4, 1.4, 5)
    s.arc("coin", 24.6, 27.4, 15.6, 1.2, 4)
    s.arc("coin", 36.6, 39.4, 15.6, 1.2, 4)
    s.lantern(4, 14)
    s.lantern(67, 14)
    s.lantern(108, 14, mirrored=True)
    stand(s, ("kennel", 84, 14), ("bowl", 78, 14), ("bowl", 90, 14), ("fungus-1", 73, 14), ("basalt-2", 112, 14))
    s.grass(515)
    return s


if __name__ == "__main__":
    for segment in (bowls(), first(), traps(), road(), tunnel()):
        segment.save()
