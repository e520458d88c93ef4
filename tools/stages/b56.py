"""Under the Stage, at six: kings, trees and ghosts stand below the floor and wait for their sign. Above, the first evening is being played, to nobody."""
from tiled import Segment, Ref

DUST = "#D0E4BC"
BELOW, BOARDS, STAGE = 8, 15, 17  # the floor down there, the underside of the stage, and the stage


def cast(s, *pieces):
    s.stand(*pieces, folder="gorge-road", Colour=DUST)


def flats(s, *pieces):
    s.stand(*pieces, folder="ember-road")


def vinh(s, x, floor, actor="Vinh"):
    s.put("people/vinh", x, floor, QId=404, actorId=actor, triggerCooldown=3.0)


def trapdoor(s, x, floor, to, there):
    """A door in the floor; it works both ways."""
    s.put("pads/pair-both-ways", x, floor, end=Ref(s.put("scripts/waypoint", to, there)))


def pillar(s, x):
    """Nobody climbs it: whoever leaps at it comes down on the door before it."""
    s.block(x, BELOW, 2, BOARDS - BELOW)
    s.area("doors/pillar", x - 0.3, BELOW, 2.6, BOARDS - BELOW)


def wing(s, x):
    """The stage ends at a wall that nobody climbs."""
    s.block(x, STAGE, 2, 14)
    s.area("doors/pillar", x - 0.3, STAGE, 2.6, 14)


def box():
    """Vinh in his box, with a lamp for your next line. Two doors in the floor: up to the stage, where somebody wonders where everybody comes from, and down again."""
    s = Segment("b56-1-box", 126, 44, DUST)
    s.ground((0, BELOW), (126, BELOW))
    s.block(0, BOARDS, 126, STAGE - BOARDS)
    vinh(s, 16, BELOW)
    trapdoor(s, 31.2, BELOW, 35, STAGE)
    pillar(s, 32)
    s.foe("soldier", 40, STAGE, hpThayDoi=0.6)
    puppet = Ref(s.shuttle("sights/runner", 22, STAGE, (24, 0), speed=7.5))
    hat = Ref(s.hidden("gorge-road/boys-hat", 14, STAGE))
    s.area("sights/exchange", 15, STAGE, 1.6, 5, AnObj=puppet, HienObj=hat)
    s.put("gem", 9, STAGE + 1.4)
    s.put("scroll", 6, STAGE + 1.4)
    wing(s, 0)
    s.passage("doors/gate", 50, STAGE)
    s.fight(52, STAGE, 30, "soldier soldier spearman+plain", "spearman+plain archer+plain soldier")
    s.passage("doors/slab", 80.2, STAGE)
    s.area("plank", 58, STAGE + 4, 5, 0.5)
    s.area("plank", 71, STAGE + 4, 5, 0.5)
    s.put("pickups/health", 73.5, STAGE + 6)
    trapdoor(s, 93.2, STAGE, 97, BELOW)
    wing(s, 94)
    pillar(s, 92)
    s.foe("soldier", 106, BELOW, hpThayDoi=0.6)
    s.put("checkpoint", 117, BELOW)
    s.trail(100, BELOW + 1.4, 3)
    s.trail(20, BELOW + 1.4, 4)
    s.put("jar", 111, BELOW)
    s.put("jar", 112.1, BELOW)
    cast(s, ("king", 23.4, BELOW), ("ghost", 122, BELOW), ("thunder", 9, BELOW))
    flats(s, ("flat-house", 10, STAGE), ("flat-bamboo", 36, STAGE), ("flat-house", 45, STAGE), ("flat-bamboo", 66, STAGE), ("flat-house", 87, STAGE))
    s.lantern(3, BELOW)
    s.lantern(27, BELOW)
    s.lantern(38, STAGE)
    s.lantern(54, STAGE)
    s.lantern(78, STAGE, mirrored=True)
    s.lantern(103, BELOW)
    s.grass(561)
    return s


def dark():
    """Light falls through the gaps of the stage, and below each there is one in your floor, too. When the steps above stop, the puppet is jumping. Then somebody runs to and fro in a passage, shield first."""
    s = Segment("b56-2-dark", 148, 44, DUST)
    gaps = (22, 38, 60, 76)
    line = [(0, BELOW)]
    for x in gaps:
        line += [(x, BELOW), (x, BELOW - 2.6), (x + 5, BELOW - 2.6), (x + 5, BELOW)]
    s.ground(*line, (148, BELOW))
    s.block(0, BOARDS, 148, STAGE - BOARDS)
    shafts = [Ref(s.put("gorge-road/light-shaft", x + 2.5, BOARDS, layer="Scenery")) for x in gaps]
    for x in gaps[1:]:
        s.area("thorns", x, BELOW - 2.6, 5, 0.7)
    for x in gaps:
        s.arc("coin", x, x + 5, BELOW + 1.6, 1.2, 4)
    s.shuttle("sights/runner", 16, STAGE, (70, 0), speed=7.5)
    s.put("pickups/relic", 10, BELOW, relic="atf009")
    cast(s, ("broken-swords", 10, BELOW))
    s.foe("soldier", 32, BELOW, hpThayDoi=0.6)
    s.foe("cricket", 55, BELOW, hpThayDoi=0.6)
    s.foe("bat", 70, BOARDS - 1.6, hpThayDoi=0.6)
    s.foe("soldier", 87, BELOW, hpThayDoi=0.6)
    vinh(s, 50, BELOW, "VinhInTheDark")
    s.area("sights/nightfall", 0, -16, 100, BOARDS + 16, night=0.76, dusk=0.76, edge=8.0, **{f"lamps[{i}]": shaft for i, shaft in enumerate(shafts)})
    s.put("checkpoint", 96, BELOW)
    s.put("pickups/health", 92, BELOW + 1.4)
    s.put("enemies/spike-shield", 116, BELOW + 1.3, patrolRank=7.0)
    trapdoor(s, 105, BELOW, 129, BELOW)
    s.foe("jumping-bones", 137, BELOW, hpThayDoi=0.6)
    s.trail(131, BELOW + 1.4, 3)
    cast(s, ("ghost", 66, BELOW), ("king", 112, BELOW), ("ghost", 142, BELOW))
    s.lantern(102, BELOW)
    s.lantern(125, BELOW)
    s.lantern(145, BELOW, mirrored=True)
    s.grass(562)
    return s


def search():
    """The lever stands on the stage, its gate below. Five are on, in the middle of their scene. Then six doors lead up, and one of them out: boots stand over three, one pair of boots is empty, and where light falls the dust has been walked on."""
    s = Segment("b56-3-search", 152, 44, DUST)
    s.ground((0, BELOW), (152, BELOW))
    s.block(0, BOARDS, 152, STAGE - BOARDS)
    s.put("checkpoint", 5, BELOW)
    trapdoor(s, 17.2, BELOW, 21, STAGE)
    pillar(s, 18)
    wing(s, 10)
    for x in (30, 35, 41, 47, 51):
        s.foe("spearman", x, STAGE, hpThayDoi=0.3, holdsPlace=True)
    s.put("pickups/health", 44, STAGE + 1.4)
    bars = s.put("doors/bars", 66, BELOW)
    s.doorway(66, BELOW, BOARDS)
    s.put("doors/lever", 54, STAGE, MovingDoor=Ref(bars))
    trapdoor(s, 58.8, STAGE, 61, BELOW)
    wing(s, 59.6)
    pillar(s, 56)
    s.lingers(64.9, BELOW, 15.0, s.hidden("traps/floor-spikes", 64, BELOW), (67, BELOW, 2, 6))  # the swords of the last act are kept below
    s.foe("jumping-bones", 72, BELOW, hpThayDoi=0.6)
    s.foe("jumping-bones", 77, BELOW, hpThayDoi=0.6)
    s.put("checkpoint", 82, BELOW)
    # the search: whoever only runs on goes up and down, and gets there, too
    for x, up in ((90, 86), (97, 94.5), (104, 101), (111, 112.4)):
        trapdoor(s, x, BELOW, up, STAGE)
        s.put("sights/soles", x, BOARDS - 0.6)
    for x in (90.6, 98.6, 108):
        s.foe("soldier", x, STAGE, hpThayDoi=0.6)
    s.put("gem", 104, STAGE + 1.4)
    wing(s, 113.2)
    out = 118
    trapdoor(s, out, BELOW, 123, STAGE)
    cast(s, ("light-shaft", out, BOARDS))
    trapdoor(s, 125.2, BELOW, 66, STAGE)
    pillar(s, 126)
    s.put("jar", 70, STAGE)
    s.put("jar", 71.1, STAGE)
    s.put("big-coin", 75, STAGE + 1.4)
    vinh(s, 132, STAGE, "VinhAtTheThunder")
    cast(s, ("thunder", 136, STAGE))
    s.put("scroll", 138, STAGE + 1.4)
    s.put("pickups/health", 84.6, BELOW + 1.4)
    s.trail(125, STAGE + 1.4, 3)
    s.put("checkpoint", 144, STAGE)
    cast(s, ("king", 79.6, BELOW), ("ghost", 100.6, BELOW), ("ghost", 122, BELOW))
    flats(
        s,
        ("flat-house", 27, STAGE),
        ("flat-bamboo", 44, STAGE),
        ("flat-house", 53, STAGE),
        ("flat-bamboo", 80, STAGE),
        ("flat-house", 94, STAGE),
        ("flat-house", 148, STAGE),
    )
    s.lantern(12, BELOW)
    s.lantern(24, STAGE)
    s.lantern(54.6, STAGE, mirrored=True)
    s.lantern(69, BELOW)
    s.lantern(107.6, BELOW)
    s.lantern(128, STAGE)
    s.grass(563)
    return s


def stairs():
    """Vinh at the foot of the stairs, and a gate that is only painted: the way past it goes below the floor, as everything here does."""
    s = Segment("b56-4-stairs", 84, 44, DUST)
    s.ground((0, STAGE), (84, STAGE))
    s.foe("soldier", 12, STAGE, hpThayDoi=0.6)
    s.foe("spearman", 19, STAGE, hpThayDoi=0.6)
    vinh(s, 34, STAGE, "VinhAtTheStairs")
    s.stand(("stairs", 40, STAGE), folder="indoors-road", Colour=DUST)
    s.put("places/old-gate", 52, STAGE, Finish__Running=False)
    s.block(54, STAGE, 2, 5.2)
    s.block(51.5, STAGE + 5.2, 4.5, 9)
    s.area("water/wet-wall", 51.3, STAGE + 5.2, 0.4, 9)
    trapdoor(s, 47.6, STAGE, 58, STAGE)
    s.put("gate", 68, STAGE)
    s.arc("coin", 38, 44, STAGE + 1.4, 1.4, 5)
    s.put("jar", 25, STAGE)
    s.put("jar", 26.1, STAGE)
    s.lantern(4, STAGE)
    s.lantern(30, STAGE)
    s.lantern(62, STAGE)
    s.lantern(77, STAGE, mirrored=True)
    flats(s, ("flat-bamboo", 8, STAGE), ("flat-house", 22, STAGE), ("flat-bamboo", 47, STAGE))
    s.grass(564)
    return s


if __name__ == "__main__":
    for segment in (box(), dark(), search(), stairs()):
        segment.save()
