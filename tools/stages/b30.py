"""Way Out, at four: an old man with a lamp sees people to the door. Nobody has been here for years, so he does it thoroughly."""
from tiled import Segment, Ref

FLOOR, ROOF = 7, 18
STAGE = 9.4


def house(s, *pieces):
    s.stand(*pieces, folder="winter-road")


def room(s, *pieces):
    s.stand(*pieces, folder="indoors-road")


def corridor():
    """Way out to the left, way out to the right. The last of the audience are leaving, and do not mean you; the carpet has slits. Then it is closing time."""
    s = Segment("b30-1-corridor", 158, 30)
    line = [(0, FLOOR)]
    for x in (29, 48):
        line += [(x, FLOOR), (x, FLOOR - 2.4), (x + 3, FLOOR - 2.4), (x + 3, FLOOR)]  # for coats, and for whoever lets somebody by
    s.ground(*line, (158, FLOOR))
    s.block(0, ROOF, 158, 12)
    for x in (29, 48):
        s.put("jar", x + 1.5, FLOOR - 2.4)
    s.put("big-coin", 1.6, 11)
    s.foe("ghost", 40, FLOOR, hpThayDoi=0.6)
    s.foe("ghost", 60, FLOOR, hpThayDoi=0.6)
    s.foe("bone-swordsman", 66, FLOOR, hpThayDoi=0.6)
    s.put("pickups/health", 69, FLOOR + 1.4)
    s.put("checkpoint", 72, FLOOR)
    for i in range(8):
        s.put("traps/floor-spikes", 77 + 2.5 * i, FLOOR)
    s.arc("coin", 78, 94, FLOOR + 2.4, 0.4, 7)
    s.foe("bat", 98, 13, hpThayDoi=0.6)
    s.foe("bat", 101, 14, hpThayDoi=0.6)
    s.put("pickups/health", 105, FLOOR + 1.4)
    # the foyer
    s.put("checkpoint", 109, FLOOR)
    s.fight(114, FLOOR, 30, "bone-swordsman+plain bone-swordsman+plain", "ghost+plain bat+plain", "archer+plain ghost+plain")
    s.area("plank", 119, FLOOR + 3.4, 4, 0.5)
    s.area("plank", 133, FLOOR + 3.4, 4, 0.5)
    s.put("pickups/health", 135, FLOOR + 5)
    # closing time: with each wave he puts out a lamp
    lamps = [Ref(s.put("scenery/lantern", x, FLOOR, layer="Scenery")) for x in (118, 129, 139)]
    s.area("sights/nightfall", 106, 0, 46, 30, night=0.8, dusk=0.0, edge=6.0, withWaves=True, **{f"lamps[{i}]": lamp for i, lamp in enumerate(lamps)})
    s.door("doors/slab", 142.2, FLOOR, ROOF)
    s.put("jar", 148, FLOOR)
    s.put("jar", 149.1, FLOOR)
    s.trail(7, FLOOR + 1.4, 4)
    s.trail(152, FLOOR + 1.4, 3)
    for x in (3, 25, 45, 74.4, 107, 146):
        s.lantern(x, FLOOR)
    house(s, ("coat-hooks", 35, FLOOR), ("coat-hooks", 55, FLOOR), *(("carpet", 77 + 3 * i, FLOOR) for i in range(7)))
    room(s, ("portrait", 10, FLOOR + 3), ("portrait", 63, FLOOR + 3), ("folding-screen", 103, FLOOR), ("bench", 117, FLOOR), ("bench", 138, FLOOR))
    return s


def cloakroom():
    """The hook for tonight is free. Behind it green clouds come up between the rows, and none on them."""
    s = Segment("b30-2-cloakroom", 112, 32)
    s.ground((0, FLOOR), (112, FLOOR))
    s.block(0, ROOF, 40, 14)
    s.block(40, 24, 72, 8)
    s.put("people/trader", 22, FLOOR)
    s.put("people/farmer-umbrella", 15.6, FLOOR, QId=260, actorId="UmbrellaGuest")
    s.put("checkpoint", 27, FLOOR)
    s.put("pickups/shield", 36, FLOOR + 1.4)
    s.foe("bat", 46, 14, hpThayDoi=0.6)
    s.put("sign", 32.4, FLOOR, key="!", words="choose a seat in time")
    for i, x in enumerate((47, 60, 73)):
        s.put("frost/seat-bank", x, FLOOR)
        s.put("coin", x, FLOOR + 4.4)
    for i, x in enumerate((41, 53.5, 66.5, 79.5)):
        s.put("traps/poison", x, FLOOR, Delay=round(0.8 * i, 1))
    s.foe("sleeper", 60, FLOOR + 3, spawnDistance=8.0, hpThayDoi=0.5)
    s.foe("ghost", 90, FLOOR, hpThayDoi=0.6)
    s.put("jar", 95, FLOOR)
    s.put("jar", 96.1, FLOOR)
    s.put("ability-checkpoint", 104, FLOOR)
    s.put("pickups/health", 100, FLOOR + 1.4)
    s.trail(5, FLOOR + 1.4, 4)
    for x in (3, 36.6, 84, 108):
        s.lantern(x, FLOOR)
    s.put("frost/great-lamp", 60, 24, layer="Scenery")
    house(s, ("cloakroom", 10, FLOOR))
    room(s, ("seats-coats", 88, FLOOR), ("folding-screen", 99, FLOOR))
    return s


def stalls():
    """Nothing to stand on: where one has stood, he rises."""
    s = Segment("b30-3-stalls", 90, 36)
    s.ground((0, FLOOR), (4, FLOOR), (8, STAGE), (90, STAGE))
    s.boss("last-usher", 12, STAGE, width=30, gate=16)
    s.area("views/stalls", 13.3, STAGE, 30, 14)
    s.stand(("seats-coats", 22, STAGE), ("seats", 36, STAGE), folder="indoors-road")
    s.put("jar", 68, STAGE)
    s.put("jar", 69.1, STAGE)
    s.arc("coin", 49, 56, STAGE + 1.4, 1.4, 6)
    s.put("big-coin", 73, STAGE + 1.4)
    s.lantern(9, STAGE)
    s.lantern(47, STAGE)
    s.lantern(65, STAGE, mirrored=True)
    house(s, ("way-out-right", 54, 22), ("carpet", 50, STAGE), ("carpet", 53, STAGE), ("carpet", 56, STAGE))
    room(s, ("stairs", 80, STAGE))
    return s


if __name__ == "__main__":
    for segment in (corridor(), cloakroom(), stalls()):
        segment.save()
