"""The Rope Loft, near dusk: this is where heaven is kept. It hangs on hooks, and what goes up needs something that comes down."""
from tiled import Segment, Ref

DUST = "#D8D0F8"
BEAM = 14  # the floor that one comes in on; there is room below it


def loft(s, *pieces):
    s.stand(*pieces, folder="gorge-road", Colour=DUST)


def weight(s, edge, floor, plate, below, door):
    """A weight at an edge, and at the foot of the drop a plate as wide as its hollow, out of which nobody pushes it. Somewhere a door goes up. A beam hangs over the weight as far as the edge, so low that nobody gets past it, or pushes it back from the other side."""
    s.put("doors/block", edge - 2, floor + 0.7)
    up = s.height - floor - 2.7
    s.block(edge - 3, floor + 2.7, 3, up)
    s.area("water/wet-wall", edge - 3.4, floor + 2.7, 0.4, up)
    s.side("sling", edge - 1.5, floor + 2.7, size=1.1)
    s.put("doors/plate", plate, below, cua=door, Scale="4, 1, 1")


def gallery():
    """Three stage hands, who never look down, and Uncle Ba, who is pleased. Ropes and perches over a net, in which somebody has stopped trying."""
    s = Segment("b57-1-gallery", 134, 40, DUST)
    s.ground((0, BEAM), (40, BEAM), (40, BEAM - 4), (64, BEAM - 4), (64, BEAM), (134, BEAM))
    s.put("people/ba", 16, BEAM, QId=405, actorId="UncleBa")
    for x, who in ((23, "moon"), (27, "rope"), (31, "weight")):
        s.put(f"people/stage-hand-{who}", x, BEAM, QId=455, actorId="StageHand")
    for x in (43.2, 49, 55, 60.8):
        s.put("platforms/net", x, BEAM - 2.6)
    s.put("hooks/rope", 38.6, BEAM)
    s.put("hooks/perches", 57.6, BEAM + 6.4)
    s.put("hooks/perch-sign", 36.4, BEAM)
    s.arc("coin", 41, 50, BEAM + 3.4, -1, 5)
    s.put("big-coin", 57.6, BEAM + 8.4)
    s.foe("soldier", 50, BEAM - 2.4, hpThayDoi=0.6)
    s.put("pickups/relic", 61.4, BEAM - 4, relic="atf018")
    s.foe("archer", 70, BEAM, hpThayDoi=0.6)
    s.put("checkpoint", 75.4, BEAM)
    s.passage("doors/gate", 78, BEAM)
    s.fight(80, BEAM, 30, "soldier soldier archer+plain", "knifer+plain soldier archer+plain")
    s.passage("doors/slab", 108.2, BEAM)
    s.area("plank", 86, BEAM + 4, 5, 0.5)
    s.area("plank", 99, BEAM + 4, 5, 0.5)
    s.put("pickups/health", 101.5, BEAM + 6)
    s.put("jar", 115, BEAM)
    s.put("jar", 116.1, BEAM)
    s.foe("soldier", 121, BEAM, hpThayDoi=0.6)
    s.put("checkpoint", 129, BEAM)
    s.trail(6, BEAM + 1.4, 3)
    s.lantern(3, BEAM)
    s.lantern(20, BEAM)
    s.lantern(34, BEAM, mirrored=True)
    s.lantern(67, BEAM)
    s.lantern(82, BEAM)
    s.lantern(106, BEAM, mirrored=True)
    s.lantern(125, BEAM)
    loft(s, ("hung-cloud", 53, BEAM + 8), ("hung-rain", 73.4, BEAM + 3), ("hung-rain", 94, BEAM + 3))
    s.stand(("weights", 12, BEAM + 12), ("winch", 112, BEAM), ("bales", 10, BEAM), folder="indoors-road", Colour=DUST)
    s.grass(571)
    s.lookout(40, BEAM, 5)
    return s


def nothing():
    """The same without a net: rope, bar, seat, rope, and a cloud that can be stood on. Somebody does. Then a weight on an edge, and a door that waits for it."""
    s = Segment("b57-2-nothing", 140, 44, DUST)
    up, low = BEAM + 6, BEAM - 4
    s.ground((0, BEAM), (14, BEAM))
    s.ground(
        (57, BEAM),
        (66, BEAM),
        (66, BEAM + 3),
        (72, BEAM + 3),
        (72, up),
        (84, up),
        (84, low - 0.7),
        (88, low - 0.7),
        (88, low),
        (118, low),
        (118, low + 2),
        (124, low + 2),
        (124, BEAM),
        (140, BEAM),
    )
    s.area("abyss", 14, -5, 43, 4)
    s.put("hooks/rope", 12.6, BEAM)
    s.put("platforms/cloud", 27, BEAM)
    s.put("hooks/bar", 33, BEAM + 2.6)
    s.put("hooks/seat", 38, BEAM + 2)
    s.put("platforms/cloud", 43.4, BEAM + 0.4)
    s.foe("archer", 43.6, BEAM + 0.4, hpThayDoi=0.5, holdsPlace=True)
    s.put("scroll", 42.4, BEAM + 4.4)
    s.put("hooks/rope", 44.6, BEAM + 0.4)
    s.area("plank", 53, BEAM - 0.5, 4, 0.5)  # for whoever turns round as it lets go
    s.arc("coin", 16, 24, BEAM + 3.4, -1, 4)
    s.arc("coin", 47, 55, BEAM + 3.8, -1, 4)
    s.put("pickups/health", 62, BEAM + 1.4)
    s.foe("soldier", 69, BEAM + 3, hpThayDoi=0.6)
    s.put("sign", 75, up, key="→", words="push")
    door = Ref(s.passage("doors/plate-door", 101, low))
    weight(s, 84, up, 86, low - 0.7, door)
    s.foe("soldier", 92, low, hpThayDoi=0.6)
    s.foe("soldier", 96, low, hpThayDoi=0.6)
    s.put("jar", 107, low)
    s.put("jar", 108.1, low)
    s.put("checkpoint", 134, BEAM)
    s.trail(111, low + 1.4, 3)
    s.lantern(4, BEAM)
    s.lantern(59.6, BEAM)
    s.lantern(67.4, BEAM + 3)
    s.lantern(90.4, low)
    s.lantern(114, low, mirrored=True)
    s.lantern(128, BEAM)
    loft(s, ("hung-cloud", 35, BEAM + 8), ("hung-rain", 50.4, BEAM + 4.4), ("hung-rain", 20, BEAM + 5))
    s.stand(("winch", 63.4, BEAM), ("bales", 93, low), folder="indoors-road", Colour=DUST)
    s.grass(572)
    s.lookout(84, up, 3)
    return s


def beams():
    """A samurai who kicks from one end of his beam to the other, and then needs a rest. Then one with two whose arrows burst. The way up is shut, and begins a floor below."""
    s = Segment("b57-3-beams", 158, 44, DUST)
    ledge, floor = BEAM - 5, BEAM - 11
    s.ground(
        (0, BEAM),
        (10, BEAM),
        (10, BEAM - 1),
        (36, BEAM - 1),
        (36, BEAM),
        (96, BEAM),
        (96, ledge),
        (103, ledge),
        (103, floor - 0.7),
        (107, floor - 0.7),
        (107, floor),
        (115, floor),
        (115, BEAM),
        (158, BEAM),
    )
    s.foe("charging-samurai", 30, BEAM - 1, hpThayDoi=0.7)
    s.put("hooks/rope", 13, BEAM - 1)
    s.area("plank", 20, BEAM + 3, 5, 0.5)
    s.put("pickups/health", 40, BEAM + 1.4)
    s.foe("fire-archer", 58, BEAM, hpThayDoi=0.6)
    s.foe("charging-samurai", 66, BEAM, hpThayDoi=0.7)
    s.area("plank", 48, BEAM + 4, 5, 0.5)
    s.area("plank", 68, BEAM + 4, 5, 0.5)
    s.foe("fire-archer", 70.5, BEAM + 4.5, hpThayDoi=0.6)
    s.put("checkpoint", 84, BEAM)
    s.put("pickups/health", 80, BEAM + 1.4)
    # a floor below
    door = Ref(s.passage("doors/plate-door", 122.6, BEAM))
    weight(s, 103, ledge, 105, floor - 0.7, door)
    s.area("plank", 110, floor + 3.4, 3, 0.5)
    s.area("plank", 106, floor + 6.8, 3, 0.5)
    s.put("scroll", 97.2, ledge + 1.6)
    s.put("gem", 113, floor + 1.4)
    s.foe("bat", 120, BEAM + 6, hpThayDoi=0.6)
    s.foe("archer", 118, BEAM, hpThayDoi=0.6)
    s.foe("archer", 133, BEAM, hpThayDoi=0.6)
    s.foe("bat", 130, BEAM + 6, hpThayDoi=0.6)
    s.put("checkpoint", 146, BEAM)
    s.put("jar", 150, BEAM)
    s.put("jar", 151.1, BEAM)
    s.trail(42, BEAM + 1.4, 3)
    s.trail(87, BEAM + 1.4, 4)
    s.trail(139, BEAM + 1.4, 3)
    s.lantern(4, BEAM)
    s.lantern(38, BEAM)
    s.lantern(54, BEAM)
    s.lantern(76, BEAM, mirrored=True)
    s.lantern(93, BEAM)
    s.lantern(127, BEAM)
    s.lantern(142.6, BEAM)
    loft(s, ("hung-rain", 24, BEAM + 4), ("hung-cloud", 62, BEAM + 9), ("hung-rain", 110, BEAM + 2))
    s.stand(("winch", 90, BEAM), folder="indoors-road", Colour=DUST)
    s.grass(573)
    s.lookout(96, BEAM, 5)
    s.lookout(103, ledge, 3)
    return s


def stair():
    """All of heaven in order, and among the weights a chess board with a good deal of room. Then three floors like a stair, with somebody on each. Uncle Tu sits in two blankets."""
    s = Segment("b57-4-stair", 176, 56, DUST)
    two, three = BEAM + 7, BEAM + 14
    s.ground((0, BEAM), (70, BEAM), (70, two), (106, two), (106, three), (176, three))
    s.put("errands/chess-board", 19, BEAM)
    s.put("hooks/bar", 28, BEAM + 4.4)
    star = s.put("sights/low-star", 28, BEAM + 7)
    gem = Ref(s.hidden("gem", 28, BEAM + 6.6))
    s.area("scripts/act", 27, BEAM + 2.4, 2, 3, Target=Ref(star), type="PlayAnimation")
    s.area("scripts/show", 27, BEAM + 2.4, 2, 3, HienOBJ=gem, Delay=2.4)
    s.put("checkpoint", 35, BEAM)
    for x, floor, *waves in (
        (40, BEAM, "archer+plain charging-samurai+plain"),
        (76, two, "fire-archer+plain samurai+plain soldier"),
        (112, three, "charging-samurai+plain archer+plain", "fire-archer+plain soldier"),
    ):
        s.fight(x, floor, 26, *waves)
        s.passage("doors/slab", x + 24.2, floor)
        s.area("plank", x + 9, floor + 4, 5, 0.5)
        s.put("pickups/health", x + 11.5, floor + 6)
        s.lantern(x - 2, floor)
        s.lantern(x + 21, floor, mirrored=True)
    s.put("checkpoint", 107.8, three)
    s.put("people/tu", 152, three, QId=405, actorId="UncleTu")
    s.put("people/stage-hand-moon", 146, three, QId=455, actorId="StageHand")
    s.put("gate", 163, three)
    s.arc("coin", 154, 160, three + 1.4, 1.4, 5)
    s.trail(6, BEAM + 1.4, 4)
    s.put("jar", 143, three)
    s.put("jar", 144.1, three)
    s.lantern(3, BEAM)
    s.lantern(149, three)
    s.lantern(171, three, mirrored=True)
    loft(
        s,
        ("hung-moon", 10, BEAM + 4),
        ("hung-cloud", 15, BEAM + 5),
        ("hung-cloud", 23, BEAM + 6.4),
        ("hung-rain", 33, BEAM + 4),
        ("hung-cloud", 89, two + 8),
        ("hung-rain", 124, three + 4),
        ("hung-cloud", 158, three + 6),
    )
    s.grass(574)
    return s


if __name__ == "__main__":
    for segment in (gallery(), nothing(), beams(), stair()):
        segment.save()
