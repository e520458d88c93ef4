"""The Court Below, at five: here one is tried for missing an exit. Nobody has been acquitted yet, as nobody has asked."""
from tiled import Segment, Ref

FLOOR = 8
SLATE = "#C8D4F8"


def things(s, *pieces):
    s.stand(*pieces, folder="gorge-road", Colour=SLATE)


def room(s, *pieces):
    s.stand(*pieces, folder="indoors-road", Colour=SLATE)


def books(s, x, count, floor=FLOOR):
    things(s, *(("law-books", x + 3 * i, floor) for i in range(count)))


def sentence(s, wire, falls, floor=FLOOR):
    """A wire across the aisle, and the cage with a spear that hangs on it: whoever looks up sees where it will fall."""
    cage = s.hidden("traps/spear-cage", falls, floor)
    s.put("traps/release", wire, floor, mainTrap=Ref(cage))
    s.area("scripts/hide", wire - 0.3, floor, 0.6, 5, AnOBJ=Ref(s.put("traps/hung-cage", falls, floor)))


def powder(s, x, floor=FLOOR):
    """Nobody has checked whether it is still good. It is: two seconds after the jar breaks it bursts, and breaks the next one."""
    jar = s.put("jar", x, floor)
    bomb = s.hidden("traps/bomb", x, floor + 0.8)
    s.put("scripts/when-broken", x, floor + 2, thing=Ref(jar), HienOBJ=Ref(bomb))


def bench():
    """Binh sits on the bench for witnesses: he was not there. Old papers whirl over a ditch, and hold whoever comes; then there is no bottom below them."""
    s = Segment("b53-1-bench", 126, 30, SLATE)
    s.ground((0, FLOOR), (24, FLOOR), (24, 5), (34, 5), (34, FLOOR), (70, FLOOR))
    s.ground((99, FLOOR - 1), (126, FLOOR - 1))
    s.put("people/binh-witness", 14, FLOOR, QId=453, actorId="BinhTheWitness")
    s.put("sign", 20.8, FLOOR, key="→", words="come to rest, then walk out")
    s.put("traps/whirl", 29, FLOOR + 3.2)
    s.put("gem", 29, 6.4)
    s.foe("spearman", 40, FLOOR, hpThayDoi=0.6)
    s.foe("spearman", 52, FLOOR, hpThayDoi=0.6)
    s.foe("spearman", 56, FLOOR, hpThayDoi=0.6)
    s.area("plank", 46, FLOOR + 3.6, 5, 0.5)
    s.put("jar", 47.6, FLOOR + 4.1)
    s.put("jar", 48.8, FLOOR + 4.1)
    s.put("checkpoint", 64, FLOOR)
    s.area("abyss", 70, -5, 29, 4)
    for x in (75, 85, 95):
        s.put("traps/whirl", x, FLOOR + 2.4)
        s.put("coin", x, FLOOR + 1)
    s.block(70, 2.6, 3.4, 0.8)
    s.put("scroll", 72.2, 4.6)  # one sees it from inside the first whirl
    s.foe("bat", 85, 16, hpThayDoi=0.6)
    s.foe("bat", 112, 13, hpThayDoi=0.6)
    s.foe("spearman", 119, FLOOR - 1, hpThayDoi=0.6, spawnDistance=14.0)
    s.put("pickups/health", 110, FLOOR + 0.4)
    s.put("checkpoint", 105, FLOOR - 1)
    s.lantern(3, FLOOR)
    s.lantern(17.6, FLOOR)
    s.lantern(37, FLOOR, mirrored=True)
    s.lantern(61, FLOOR)
    s.lantern(103, FLOOR - 1)
    s.lantern(118, FLOOR - 1, mirrored=True)
    books(s, 5, 2)
    books(s, 43, 2)
    books(s, 54, 2)
    things(s, ("waiting-bench", 14, FLOOR), ("acquittals", 59.4, FLOOR))
    room(s, ("desk", 39, FLOOR), ("cabinets", 108, FLOOR - 1), ("desk", 113, FLOOR - 1))
    s.trail(6, FLOOR + 1.4, 3)
    s.grass(531)
    return s


def wires():
    """A bull in a locked court: his horns reach further than they look. Then wires across the aisle; whoever is in a hurry is where the sentence falls."""
    s = Segment("b53-2-wires", 132, 30, SLATE)
    floor = FLOOR - 1
    s.ground((0, floor), (132, floor))
    s.passage("doors/gate", 8, floor)
    s.fight(10, floor, 32, "spearman+plain spearman+plain", "bull+plain")
    s.passage("doors/slab", 40.2, floor)
    s.area("plank", 15, floor + 3.6, 5, 0.5)
    s.area("plank", 31, floor + 3.6, 5, 0.5)
    s.put("pickups/health", 33.5, floor + 5.4)
    s.put("pickups/health", 17.5, floor + 5.4)
    s.put("checkpoint", 48, floor)
    s.put("sign", 53, floor, key="!", words="stop at the wire")
    sentence(s, 58, 60.4, floor)
    s.trail(63, floor + 1.4, 3)
    s.foe("spearman", 71, floor, hpThayDoi=0.6)
    sentence(s, 82, 82, floor)
    s.put("traps/cage", 88, floor)
    s.foe("spearman", 94, floor, hpThayDoi=0.6, tamNhinRange=9.0)
    s.put("scroll", 88, floor + 4.6)
    s.put("pickups/health", 101, floor + 1.4)
    sentence(s, 107, 109.4, floor)
    s.foe("old-gun-guard", 118, floor, hpThayDoi=0.6)
    s.area("plank", 111, floor + 3.6, 4, 0.5)
    s.put("jar", 124, floor)
    s.put("jar", 125.1, floor)
    s.put("checkpoint", 128, floor)
    s.lantern(4, floor)
    s.lantern(45, floor)
    s.lantern(66, floor, mirrored=True)
    s.lantern(78, floor)
    s.lantern(98, floor)
    s.lantern(121.6, floor, mirrored=True)
    books(s, 18, 3, floor)
    books(s, 67, 2, floor)
    books(s, 90, 2, floor)
    books(s, 112, 2, floor)
    room(s, ("desk", 74.6, floor), ("cabinets", 104, floor), ("desk", 36, floor))
    things(s, ("acquittals", 50.6, floor))
    s.grass(532)
    return s


def dock():
    """Their shots go through all that stands on their floor, so be on another. The dock itself is a whirl: it holds him, and two have time to aim."""
    s = Segment("b53-3-dock", 128, 32, SLATE)
    floor = FLOOR - 1
    cellar = floor - 4.8
    s.ground((0, floor), (65, floor), (65, floor - 3), (75, floor - 3), (75, floor), (88, floor), (88, cellar), (96, cellar), (96, floor), (128, floor))
    s.put("pickups/health", 9, floor + 1.4)
    s.area("plank", 12, floor + 3.4, 7, 0.5)
    s.foe("gun-guard", 22, floor, hpThayDoi=0.6)
    s.area("plank", 27, floor + 3.4, 7, 0.5)
    s.foe("spearman", 31, floor, hpThayDoi=0.6)
    s.area("plank", 39, floor + 6, 5, 0.5)
    s.put("enemies/gunner", 45, floor)  # his line is the road: the planks lead over it
    s.foe("gun-guard", 41, floor, hpThayDoi=0.6)
    s.put("pickups/health", 36, floor + 1.4)
    s.foe("spearman", 48, floor, hpThayDoi=0.6)
    s.put("gem", 15.6, floor + 5.4)
    s.put("pickups/health", 54, floor + 1.4)
    s.put("checkpoint", 57, floor)
    # the dock
    s.put("pickups/shield", 61, floor + 1.4)
    things(s, ("dock", 70, floor - 3))
    s.put("traps/whirl", 70, floor + 3.2)
    s.put("pickups/relic", 70, floor - 3, relic="atf016")
    s.foe("powder-guard", 79.8, floor, hpThayDoi=0.5, holdsPlace=True)
    s.foe("gun-guard", 82.4, floor, hpThayDoi=0.5, holdsPlace=True)  # the first carries the powder of both
    # acquittals, ready to be signed
    s.area("roadside/cave", 88, cellar, 8, 4.4, tint="#A0A8C8")
    s.put("breakables/file-tower", 86.6, floor)
    s.put("doors/boards", 88, floor - 0.7, turned=90)
    s.block(90.7, floor - 0.8, 5.3, 0.8)  # who falls in has opened the way out
    things(s, ("acquittals", 92, cellar))
    s.put("gem", 92, cellar + 2.6)
    s.put("jar", 94.6, cellar)
    s.foe("spearman", 106, floor, hpThayDoi=0.6)
    s.foe("bat", 112, floor + 8, hpThayDoi=0.6)
    s.put("pickups/health", 115, floor + 1.4)
    s.put("checkpoint", 121, floor)
    s.lantern(4, floor)
    s.lantern(25, floor)
    s.lantern(51, floor, mirrored=True)
    s.lantern(63.4, floor)
    s.lantern(100, floor)
    s.lantern(118, floor, mirrored=True)
    books(s, 7, 2, floor)
    books(s, 34, 2, floor)
    books(s, 76, 2, floor)
    books(s, 102, 3, floor)
    room(s, ("desk", 18, floor), ("cabinets", 45, floor), ("desk", 111, floor))
    s.grass(533)
    return s


def charges():
    """Three charges are read out. Below the planks stand the exhibits: five jars of powder. Behind a door one hears a brush."""
    s = Segment("b53-4-charges", 84, 32, SLATE)
    floor = FLOOR - 1
    s.ground((0, floor), (84, floor))
    s.passage("doors/gate", 10, floor)
    s.fight(12, floor, 32, "soldier+plain gun-guard+plain", "bull+plain", "gun-guard+plain bull+plain")
    s.passage("doors/slab", 42.2, floor)
    for x in (17, 32):
        s.area("plank", x, floor + 3, 6, 0.5)
    for i in range(5):
        powder(s, 22.6 + 2.5 * i, floor)
    s.put("pickups/health", 20, floor + 5)
    s.put("pickups/health", 35, floor + 5)
    s.put("people/clerk", 60, floor)
    s.put("gate", 70, floor)
    s.arc("coin", 62, 68, floor + 1.4, 1.2, 5)
    s.put("jar", 50, floor)
    s.put("jar", 51.1, floor)
    s.lantern(4, floor)
    s.lantern(47, floor)
    s.lantern(64, floor, mirrored=True)
    s.lantern(79, floor)
    books(s, 24, 3, floor)
    books(s, 54, 2, floor)
    room(s, ("desk", 58, floor), ("cabinets", 75, floor))
    things(s, ("open-book", 52.6, floor), ("acquittals", 7, floor))
    s.grass(534)
    return s


if __name__ == "__main__":
    for segment in (bench(), wires(), dock(), charges()):
        segment.save()
