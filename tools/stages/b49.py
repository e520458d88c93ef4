"""The Burnt Act, at three: scene nine was cut on the first night and burnt with the rest. It went on. Whoever falls in scene eight gets up in scene ten, and means it."""
from tiled import Segment, Ref

FLOOR = 8
RED = "#E8B4A8"


def props(s, *pieces, **fields):
    s.stand(*pieces, folder="gorge-road", **fields)


def room(s, *pieces):
    s.stand(*pieces, folder="indoors-road")


def footlights(s, x, count):
    """Columns of fire, each a third of a second after the one before it: as for somebody who comes in from the left."""
    for i in range(count):
        s.put("traps/fire", x + 2.5 * i, FLOOR, turned=270, phunTime=0.5, nghiTime=3.5, delay=0.4 + i / 3)
    props(s, *(("footlights", x - 1 + 3 * i, FLOOR) for i in range(int(2.5 * count / 3))))


def order():
    """The order of the scenes hangs on the wall; eight and ten have moved closer together. Two spearmen fall very well. One of them opens an eye."""
    s = Segment("b49-1-order", 140, 30, RED)
    s.ground((0, FLOOR), (72, FLOOR), (72, FLOOR + 2), (96, FLOOR + 2), (96, FLOOR), (140, FLOOR))
    props(s, ("scene-order", 15, FLOOR))
    for x in (31, 35.4):
        s.foe("spearman", x, FLOOR, hpThayDoi=0.05)
    again = [s.foe("spearman", x, FLOOR, hpThayDoi=0.7) for x in (39, 42)]
    for thing in s.layers["Things"][-2:]:
        thing["visible"] = False
    s.area("scripts/show", 43.4, FLOOR, 1, 9, HienOBJ=Ref(again[0]), **{"HienOBJ[1]": Ref(again[1])})
    s.foe("spearman", 60, FLOOR, hpThayDoi=0.6)
    s.foe("spearman", 65, FLOOR, hpThayDoi=0.6)
    s.put("pickups/health", 68, FLOOR + 1.4)
    s.put("jar", 63, FLOOR)
    s.put("jar", 64.1, FLOOR)
    s.foe("skull-tower", 84, FLOOR + 2, hpThayDoi=0.7)
    s.foe("skull-tower", 112, FLOOR, hpThayDoi=0.7)
    s.foe("skull-tower", 121, FLOOR, hpThayDoi=0.7)
    s.area("plank", 98, FLOOR + 4.6, 4, 0.5)
    s.put("pickups/relic", 100, FLOOR + 5.1, relic="atf006")
    s.put("gem", 84, FLOOR + 6)
    s.put("checkpoint", 132, FLOOR)
    s.trail(20, FLOOR + 1.4, 4)
    s.trail(88, FLOOR + 3.4, 4)
    s.put("breakables/crate", 127, FLOOR)
    room(
        s,
        ("costumes", 26, FLOOR),
        ("seats", 50, FLOOR),
        ("costumes", 79, FLOOR + 2),
        ("costumes", 91, FLOOR + 2),
        ("dummies", 105, FLOOR),
        ("costumes", 116.6, FLOOR),
        ("winch", 69, FLOOR),
    )
    s.lantern(3, FLOOR)
    s.lantern(22.4, FLOOR)
    s.lantern(47.6, FLOOR)
    s.lantern(74, FLOOR + 2)
    s.lantern(94.4, FLOOR + 2, mirrored=True)
    s.lantern(125, FLOOR)
    s.lantern(137, FLOOR, mirrored=True)
    s.grass(491)
    return s


def lights():
    """Along the footlights a flame runs from left to right, as quick as he is. In the wings somebody waits for his entrance."""
    s = Segment("b49-2-lights", 124, 30, RED)
    s.ground((0, FLOOR), (74, FLOOR), (74, FLOOR + 2.4), (90, FLOOR + 2.4), (90, FLOOR), (124, FLOOR))
    s.put("sign", 7, FLOOR, key="→", words="go with the lights")
    footlights(s, 15, 5)
    s.foe("spearman", 35, FLOOR, hpThayDoi=0.6)
    footlights(s, 43, 7)
    s.foe("spearman", 70, FLOOR, hpThayDoi=0.6)
    s.foe("skull-tower", 80, FLOOR + 2.4, hpThayDoi=0.7)
    s.trail(15, FLOOR + 1.4, 7, 1.7)
    s.trail(43, FLOOR + 1.4, 9, 1.7)
    s.put("pickups/health", 64, FLOOR + 1.4)
    room(s, ("prompter", 86, FLOOR + 2.4), ("seats", 31, FLOOR), ("folding-screen", 77, FLOOR + 2.4), ("flat-hills", 112, FLOOR))
    s.put("pickups/relic", 86, FLOOR + 2.4, relic="atf023")
    s.put("people/trader", 94, FLOOR)
    props(s, ("rest-of-text", 100, FLOOR))
    s.put("pickups/soul", 102.6, FLOOR + 1.4)
    s.put("checkpoint", 106, FLOOR)
    s.foe("spearman", 118, FLOOR, hpThayDoi=0.6)
    s.put("jar", 116, FLOOR)
    s.put("jar", 117.1, FLOOR)
    s.lantern(3, FLOOR)
    s.lantern(12, FLOOR)
    s.lantern(39, FLOOR, mirrored=True)
    s.lantern(62, FLOOR)
    s.lantern(91.4, FLOOR)
    s.grass(492)
    return s


def stage():
    """Behind a mask that shuts behind him lies the stage, with two planks that don't burn. Afterwards there is a seat in the front row, and scene nine is played. It is quite short."""
    s = Segment("b49-3-stage", 110, 34, RED)
    s.ground((0, FLOOR), (110, FLOOR))
    mask = s.put("doors/boss-gate", 8, FLOOR)
    s.block(6.6, FLOOR + 3.7, 2.8, 11.4)  # its top is out of sight from below
    s.area("scripts/activate", 12, FLOOR, 1, 6, activeOBJ=Ref(mask))
    s.boss("burnt-act", 20, FLOOR, width=32, gate=28)
    left = 21.3
    s.area("views/burnt-act", left, FLOOR, 32, 14)
    s.put("pickups/health", left + 8.3, FLOOR + 7.6)
    s.put("pickups/health", left + 23.7, FLOOR + 7.6)
    s.put("pickups/health", left + 29.6, FLOOR + 1.4)
    s.area("plank", left + 6, FLOOR + 5.6, 4.6, 0.5)
    s.area("plank", left + 21.4, FLOOR + 5.6, 4.6, 0.5)
    play = s.put("sights/scene-nine", left + 47, FLOOR)
    s.put("hooks/seat", left + 38, FLOOR + 1.9)
    s.area("scripts/act", left + 37, FLOOR + 1, 2, 3, Target=Ref(play), type="PlayAnimation")
    light = s.hidden("sights/light-home", left + 47, FLOOR + 2)
    s.area("scripts/show", left + 37, FLOOR + 1, 2, 3, HienOBJ=Ref(light), Delay=4.0)
    room(s, ("seats", left + 40, FLOOR), ("flat-waves", 15.6, FLOOR))
    s.trail(left + 53, FLOOR + 1.4, 4)
    s.put("pickups/shield", 17.8, FLOOR + 1.4)
    s.put("pickups/health", left + 16, FLOOR + 1.4)
    s.lantern(3, FLOOR)
    s.lantern(17, FLOOR)
    s.lantern(left + 35, FLOOR)
    s.lantern(left + 54, FLOOR, mirrored=True)
    s.lantern(104, FLOOR)
    s.grass(493)
    return s


if __name__ == "__main__":
    for segment in (order(), lights(), stage()):
        segment.save()
