"""The Puppet Pond, at night: a theatre that stands in the water. Tonight: The Lamplighter. The set is moved while one stands on it, and the audience gets up."""
from tiled import Segment, Ref

NIGHT = "#A8BCDC"


def prop(s, *pieces):
    """What belongs to the theatre, each as (name, x, y)."""
    s.stand(*pieces, folder="indoors-road", Colour=NIGHT)


def floors(s, y, *ways):
    """Floors on poles that somebody pushes to and fro, each with its lamp: (from, way)."""
    for x, way in ways:
        s.put("platforms/lamp", x, y, target=Ref(s.shuttle("platforms/shuttle", x, y, (way, 0))))


def bench():
    """Whoever sits down sees what has happened in the village. Then floors that somebody pushes to and fro, over water. On the other bank the audience has seen enough."""
    s = Segment("b13-1-bench", 118, 30, NIGHT)
    s.ground((0, 5), (26, 5), (26, 0.5), (64, 0.5), (64, 5), (88, 5), (91, 6.6), (118, 6.6))
    s.put("people/puppeteer", 15.8, 5, QId=158, actorId="PuppetMaster")
    s.put("hooks/seat", 21.4, 7.5)
    s.area("sights/still-view", 19.4, 6.6, 4, 3)
    play = s.put("sights/puppet-play", 33, 5.4)
    s.area("scripts/act", 18.4, 5, 6, 6, Target=Ref(play), type="PlayAnimation")
    s.area("water/pond", 26, 0.5, 38, 3, openSides=True)
    floors(s, 5.2, (29, 7), (41, 7), (54, 7))
    s.put("people/pond-hand", 46.4, 2.9)
    s.put("people/frog", 58, 3.1)
    s.foe("soldier", 79, 5)
    s.foe("soldier", 84, 5)
    s.foe("archer", 106, 6.6)
    s.foe("soldier", 115, 6.6, hpThayDoi=0.6)
    s.area("plank", 73, 8.4, 4, 0.5)
    s.area("plank", 81, 11.4, 5, 0.5)
    s.put("gem", 83.5, 13)
    s.area("plank", 97, 10, 4, 0.5)
    s.put("jar", 68, 5)
    s.put("jar", 69.1, 5)
    s.put("jar", 94, 6.6)
    s.put("breakables/crate", 112, 6.6)
    s.put("jar", 113.4, 6.6)
    s.arc("coin", 42, 50, 7.6, 0.8, 6)
    s.arc("coin", 55, 62, 7.6, 0.8, 5)
    s.trail(6, 6.4, 3)
    s.trail(73.4, 10, 2)
    s.put("big-coin", 99, 11.6)
    s.put("coin", 40, 2.2)
    s.put("coin", 52, 2.2)
    s.lantern(3, 5)
    s.lantern(24.6, 5)
    s.lantern(66.4, 5, mirrored=True)
    s.lantern(92.6, 6.6)
    s.lantern(116, 6.6, mirrored=True)
    s.stand(("booth", 8, 5), ("puppets", 103, 6.6), folder="show-road")
    prop(s, *[("seats", x, 5) for x in (71, 74, 77, 80, 83)])
    s.sides(["bamboo-1", "bamboo-3"], [(1.2, 5), (16.4, 5), (87.4, 5), (110, 6.6)])
    s.side("reeds", 25.4, 5)
    s.side("reeds", 64.8, 5, mirrored=True)
    s.side("bush-1", 18, 5)
    s.side("rocks-1", 96, 6.6)
    s.grass(131)
    return s


def thorns():
    """Two floors that meet and part, with thorns below. On the stage behind them somebody rolls over the blade, and strikes when he lands."""
    s = Segment("b13-2-thorns", 128, 34, NIGHT)
    s.ground((0, 6.6), (14, 6.6), (14, 3), (50, 3), (50, 6.6), (62, 6.6), (62, 8.6), (128, 8.6))
    s.put("checkpoint", 5, 6.6)
    s.foe("soldier", 11, 6.6, hpThayDoi=0.6)
    s.area("thorns", 14, 3, 36, 0.7)
    floors(s, 6.8, (16.6, 13.4), (46.4, -13))
    s.area("plank", 30, 11.4, 3, 0.5)
    s.put("gem", 31.5, 13)
    s.arc("coin", 18, 30, 9, 1, 6)
    s.arc("coin", 34, 46, 9, 1, 6)
    scene = s.put("sights/turning-set", 39, 3, Scale="1.35, 1.35, 1")
    s.area("scripts/play", 25, 6, 3, 7, DoOBJ=Ref(scene))  # while one crosses
    s.put("jar", 55, 6.6)
    s.put("jar", 56.1, 6.6)
    s.put("pickups/health", 59, 8)
    s.foe("soldier", 60, 6.6, hpThayDoi=0.6)
    s.passage("doors/gate", 68, 8.6)
    s.fight(73, 8.6, 37.8, "tumbler", "soldier+plain tumbler archer+plain")
    s.area("plank", 76, 11.8, 4, 0.5)
    s.area("plank", 94, 11.8, 4, 0.5)
    s.passage("doors/slab", 109, 8.6)
    s.area("plank", 117, 12, 3, 0.5)
    s.put("scroll", 121.2, 15)
    s.put("jar", 114, 8.6)
    s.foe("knifer", 123, 8.6, hpThayDoi=0.6)
    s.trail(112.4, 10, 3)
    s.lantern(11.6, 6.6)
    s.lantern(52.4, 6.6, mirrored=True)
    s.lantern(64.4, 8.6)
    s.lantern(112.6, 8.6, mirrored=True)
    s.stand(*[("footlights", x, 8.6) for x in range(75, 102, 3)], ("puppets", 122.4, 8.6), folder="show-road", Scale="1.5, 1.5, 1")
    prop(s, ("flat-waves", 57, 6.6), ("flat-hills", 87, 8.6))
    s.sides(["bamboo-2", "bamboo-1"], [(1.6, 6.6), (9, 6.6), (126, 8.6)])
    s.side("bush-2", 7.6, 6.6)
    s.grass(132)
    return s


def behind():
    """Behind the stage: costumes, a list of who is who, and men up to their chests in water. The set bars the way until he who moves it has been woken."""
    s = Segment("b13-3-behind", 112, 34, NIGHT)
    s.ground((0, 8.6), (22, 8.6), (22, 2), (50, 2), (50, 8.6), (72, 8.6), (76, 10.6), (112, 10.6))
    s.put("checkpoint", 5, 8.6)
    s.area("water/pond", 22, 2, 28, 4.4, openSides=True)
    floors(s, 8.8, (25, 7), (46.6, -7))
    for x in (30, 38.6, 44):
        s.put("people/pond-hand", x, 5.8)
    bars = s.passage("doors/bars", 60, 8.6)
    s.put("doors/lever", 17.6, 8.6, MovingDoor=Ref(bars))
    s.put("people/waits-2-asleep", 15, 8.6)
    s.put("scroll", 36, 4.9)
    s.put("coin", 30, 5)
    s.put("coin", 33, 5)
    s.put("coin", 39, 5)
    s.put("coin", 42, 5)
    s.area("plank", 50.6, 12.2, 4, 0.5)
    s.area("plank", 53.4, 15.8, 3.4, 0.5)
    s.put("pickups/relic", 55, 16.3, relic="atf025")
    s.foe("archer", 84, 10.6)
    s.foe("spearman", 95, 10.6)
    s.put("pickups/health", 70, 10)
    s.put("jar", 66, 8.6)
    s.put("jar", 67.1, 8.6)
    s.put("jar", 104, 10.6)
    s.put("breakables/crate", 105.4, 10.6)
    s.area("plank", 88, 14, 4, 0.5)
    s.put("gem", 90, 15.6)
    s.arc("coin", 27, 47, 11, 1, 9)
    s.trail(77.6, 12, 3)
    s.lantern(2.4, 8.6)
    s.lantern(56, 8.6, mirrored=True)
    s.lantern(74, 9.6)
    s.lantern(109, 10.6, mirrored=True)
    prop(s, ("costumes", 10.6, 8.6), ("flat-hills", 80, 10.6), ("costumes", 99.6, 10.6), ("bench", 70, 8.6))
    s.sides(["bamboo-3", "bamboo-1"], [(1, 8.6), (64, 8.6), (110.6, 10.6)])
    s.side("reeds", 21.2, 8.6)
    s.side("rocks-2", 88, 10.6)
    s.foe("bat", 37, 14)
    s.foe("soldier", 56, 8.6, hpThayDoi=0.6)
    s.grass(133)
    return s


def applause():
    """Third scene, and the set turns round. Then there is applause, from the frogs; Ba and Tu have made their second move; and whoever sits down once more sees somebody bow."""
    s = Segment("b13-4-applause", 136, 34, NIGHT)
    s.ground((0, 10.6), (8, 10.6), (11, 8.6), (78, 8.6), (78, 4), (96, 4), (96, 8.6), (136, 8.6))
    s.put("checkpoint", 4.6, 10.6)
    s.passage("doors/gate", 24, 8.6)
    s.fight(29, 8.6, 34.8, "tumbler archer+plain", "tumbler tumbler")
    s.area("plank", 32, 11.8, 4, 0.5)
    s.area("plank", 46, 11.8, 4, 0.5)
    s.area("plank", 36.4, 15, 4, 0.5)
    s.put("pickups/health", 38.4, 16.6)
    s.passage("doors/slab", 62, 8.6)
    s.put("people/ba", 69, 8.6, QId=159, actorId="UncleBa")
    s.put("people/tu", 101, 8.6, QId=160, actorId="UncleTu")
    s.area("water/pond", 78, 4, 18, 3.1, openSides=True)
    floors(s, 8.8, (80.6, 12.6))
    for x in (80, 90.4, 94.4):
        s.put("people/frog", x, 6.7)
    bow = s.put("sights/puppet-bow", 87, 9.2)
    s.put("hooks/seat", 75, 11.1)
    s.area("scripts/act", 74, 10.8, 2, 3, Target=Ref(bow), type="PlayAnimation")
    gem = s.hidden("gem", 86.4, 11.2)
    s.area(
        "scripts/show", 74, 10.8, 2, 3, Delay=3.4, **{"HienOBJ": Ref(gem), "HienOBJ[1]": Ref(s.hidden("sights/flash", 86.4, 11.6))}
    )  # it falls out of his sleeve
    s.put("jar", 65.4, 8.6)
    s.put("jar", 106, 8.6)
    s.put("jar", 107.1, 8.6)
    s.put("gate", 118, 8.6)
    s.arc("coin", 109, 115, 10, 1.4, 6)
    s.trail(16, 10, 3)
    s.put("coin", 84, 5.4)
    s.put("coin", 90, 5.4)
    s.lantern(2, 10.6)
    s.lantern(14.6, 8.6)
    s.lantern(72.4, 8.6)
    s.lantern(98.4, 8.6, mirrored=True)
    s.lantern(112.6, 8.6)
    s.lantern(128, 8.6, mirrored=True)
    s.stand(*[("footlights", x, 8.6) for x in range(30, 55, 3)], ("booth", 124, 8.6), folder="show-road")
    s.sides(["bamboo-2", "bamboo-3", "bamboo-1"], [(7, 10.6), (66.6, 8.6), (109.6, 8.6), (133, 8.6)])
    s.side("reeds", 77.2, 8.6)
    s.side("reeds", 96.8, 8.6, mirrored=True)
    s.side("bush-1", 104, 8.6)
    s.grass(134)
    return s


if __name__ == "__main__":
    for segment in (bench(), thorns(), behind(), applause()):
        segment.save()
