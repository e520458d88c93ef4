"""The Silent Hall, at three: a hall for a hundred monks. They keep so quiet that nobody knows how many are left."""
from tiled import Segment, Ref
from b19 import room

ICE = "#9C8CB8"
HALL, TOP = 8, 30  # the floor, and how high the walls go


def hall(s, *pieces):
    s.stand(*pieces, folder="winter-road")


def light(s, x, y=HALL):
    s.put("scenery/lantern", x, y, layer="Scenery", Scale="0.5, 0.5, 1")


def jar(s, x, y=HALL, wakes=None):
    """An empty jar with a small lamp; whoever breaks it wakes the monk beside it."""
    pot = s.put("jar", x, y, loai=2)
    light(s, x + 0.8, y)
    if wakes:
        monk, ghost = Ref(s.put("people/monk-asleep", x + 1.9, y)), Ref(s.foe(wakes, x + 1.9, y, hpThayDoi=0.5))
        s.hide()
        s.put("scripts/when-broken", x, y + 3, thing=Ref(pot), HienOBJ=ghost, AnOBJ=monk)


def hush():
    """Tam whispers, so that one hears it in the whole hall. All evening one has broken every jar; here each stands beside somebody who sleeps."""
    s = Segment("b25-1-hush", 134, 34, ICE)
    s.ground((0, HALL), (134, HALL))
    for objectId, shown, tam in (
        ("b25-tam-whispers", True, s.put("people/tam", 12, HALL, QId=258, actorId="TamWhispering")),
        ("b25-tam-points", False, s.hidden("people/tam-silent", 12, HALL, QId=201, actorId="Tam")),
    ):
        s.put("errands/change", 12, HALL + 3, objectId=objectId, target=Ref(tam), defaultActive=shown)
    s.put("sign", 20, HALL, key="!", words="break no jars")
    jar(s, 29, wakes="ghost")
    s.foe("bone-swordsman", 39, HALL, hpThayDoi=0.5)
    # the passage
    s.put("checkpoint", 44, HALL)
    s.block(50, HALL + 5, 38, 1)
    for i in range(9):
        jar(s, 52 + 4 * i, wakes="ghost" if i in (2, 5, 7) else None)
    s.arc("coin", 53, 57, HALL + 2.6, 0.8, 3)
    s.arc("coin", 69, 73, HALL + 2.6, 0.8, 3)
    s.foe("bat", 79, HALL + 3.6, hpThayDoi=0.5)
    s.area("plank", 66, HALL + 9.4, 5, 0.5)
    s.put("scroll", 68.5, HALL + 11)
    s.trail(56, HALL + 7.4, 4)
    s.put("gem", 84, HALL + 7.4)
    # who is awake already
    s.put("checkpoint", 93, HALL)
    s.foe("ghost", 111, HALL, hpThayDoi=0.7)
    s.foe("bone-swordsman", 122, HALL, hpThayDoi=0.6)
    s.put("pickups/health", 127, HALL + 1.4)
    s.trail(5, HALL + 1.4, 3)
    s.trail(97, HALL + 1.4, 3)
    s.put("big-coin", 116, HALL + 5)
    for x in (3, 16, 36, 47, 90, 104, 118, 131):
        s.lantern(x, HALL)
    hall(s, ("cushions", 24, HALL), ("cushions", 33, HALL), ("cushions", 99, HALL), ("cushions", 107, HALL), ("cushions", 113, HALL))
    room(s, ("folding-screen", 8, HALL), ("bell", 41, HALL), ("folding-screen", 101, HALL), ("bench", 124.6, HALL))
    s.grass(251)
    return s


def stair():
    """Up to where the elder monks sleep, jar by jar, and down again. Whoever shoots up there has no jar in his way; you have three. It is darkest at the foot."""
    s = Segment("b25-2-stair", 152, 40, ICE)
    s.ground((0, HALL), (20, HALL), (20, 11), (34, 11), (34, 14), (56, 14), (56, 17), (86, 17), (86, 12.4), (106, 12.4), (106, HALL), (152, HALL))
    s.put("checkpoint", 6, HALL)
    s.foe("novice", 15, HALL, hpThayDoi=0.6, holdsPlace=True, tamNhinRange=4.0)
    jar(s, 24, 11, wakes="ghost")
    jar(s, 29, 11)
    jar(s, 38, 14)
    s.foe("bone-swordsman", 46, 14, hpThayDoi=0.6)
    jar(s, 51, 14, wakes="ghost")
    jar(s, 60, 17)
    jar(s, 64, 17, wakes="ghost")
    jar(s, 69, 17)
    s.foe("archer", 79, 17, hpThayDoi=0.6)
    s.foe("bat", 66, 25, hpThayDoi=0.5)
    s.area("plank", 42, 17.4, 4, 0.5)
    s.put("gem", 44, 19)
    s.area("plank", 72, 20.4, 4, 0.5)
    s.put("jar", 73.4, 20.9)
    s.put("jar", 74.6, 20.9)
    s.foe("ghost", 100, 12.4, hpThayDoi=0.7)
    s.put("pickups/health", 90, 13.8)
    s.put("checkpoint", 111, HALL)
    s.foe("toad", 124, HALL, hpThayDoi=0.7)
    jar(s, 130, wakes="ghost")
    s.foe("bone-swordsman", 139, HALL, hpThayDoi=0.6)
    s.put("jar", 146, HALL)
    s.put("gem", 115.6, HALL + 4.6)
    s.area("plank", 114, HALL + 3, 3.4, 0.5)
    s.arc("coin", 23, 27, 13.8, 0.8, 3)
    s.arc("coin", 63, 67, 19.8, 0.8, 3)
    s.row("coin", [(87.6, 16), (107.6, 12), (107.6, 10.4)])
    s.put("big-coin", 96, 17.4)
    for x, y in ((3, HALL), (12, HALL), (33, 11), (44, 14), (57.6, 17), (83.6, 17), (95, 12.4), (109, HALL), (149, HALL)):
        s.lantern(x, y)
    hall(s, ("cushions", 90, 12.4), ("cushions", 73, 17), ("cushions", 117, HALL))
    room(s, ("folding-screen", 9, HALL), ("bell", 76, 17), ("bench", 103, 12.4), ("folding-screen", 134, HALL), ("portrait", 121, HALL))
    s.grass(254)
    return s


def library():
    """Two soldiers among eight jars: strike them, and only them. An archer watches a lever from a gallery. Then the library; one monk sleeps there, and he is the only one whom you can hear."""
    s = Segment("b25-3-library", 156, 34, ICE)
    s.ground((0, HALL), (156, HALL))
    s.put("checkpoint", 5, HALL)
    s.door("doors/gate", 11, HALL, TOP)
    s.fight(14, HALL, 28, "bone-swordsman+plain bone-swordsman+plain", "archer+plain ghost+plain")
    for i in range(8):
        jar(s, 16.6 + 3 * i, wakes="ghost" if i in (1, 6) else None)
    s.area("plank", 20, HALL + 3.6, 4, 0.5)
    s.area("plank", 33, HALL + 3.6, 4, 0.5)
    s.put("pickups/health", 35, HALL + 5.2)
    s.door("doors/slab", 40.4, HALL, TOP)
    # the gallery
    s.put("checkpoint", 46, HALL)
    s.block(60, HALL + 5.4, 12, 1)
    s.foe("archer-guard", 69, HALL + 6.4, tamNhinRange=16.0, hpThayDoi=0.6)
    s.put("pickups/relic", 71, HALL + 6.4, relic="atf022")
    bars = s.door("doors/bars", 74, HALL, TOP)
    s.put("doors/lever", 62, HALL, MovingDoor=Ref(bars))
    s.volley(72.9, HALL, (58, HALL, 8, 5))  # and over the gate, too
    jar(s, 52)
    jar(s, 55.4, wakes="ghost")
    jar(s, 66)
    # the library
    s.foe("bone-swordsman", 84, HALL, hpThayDoi=0.6)
    s.put("people/monk-asleep", 104, HALL)
    s.area("plank", 101, HALL + 4, 6, 0.5)
    s.put("pickups/relic", 104, HALL + 4.5, relic="atf012")
    s.foe("bat", 97, HALL + 9, hpThayDoi=0.5)
    s.foe("bat", 111, HALL + 9, hpThayDoi=0.5)
    s.put("people/cat", 93, HALL)
    # behind the last shelf
    s.area("plank", 112, HALL + 6.6, 4, 0.5)
    s.block(119, HALL + 6, 17, 1)
    s.block(119, HALL + 11, 17, 1)
    s.put("doors/boards", 120.6, HALL + 7)
    s.put("doors/boards", 135.2, HALL + 7)
    for who, x in (("monk-asleep", 124), ("waits-2-asleep", 126.4), ("monk-asleep", 131.4), ("hien-asleep", 133.4)):
        s.put(f"people/{who}", x, HALL + 7)
    s.put("gem", 129, HALL + 8.4)
    s.put("gem", 130.2, HALL + 8.4)
    s.foe("bone-swordsman", 128, HALL, hpThayDoi=0.6)
    s.foe("archer", 141, HALL, hpThayDoi=0.6)
    s.put("pickups/health", 147, HALL + 1.4)
    s.trail(77.6, HALL + 1.4, 3)
    s.trail(115, HALL + 1.4, 4)
    s.put("big-coin", 66, HALL + 10)
    for x in (2.6, 8, 43.6, 58, 77, 90, 100, 110, 124, 138, 152):
        s.lantern(x, HALL)
    room(
        s,
        ("shelves", 87, HALL),
        ("shelves", 95.6, HALL),
        ("shelves", 106.6, HALL),
        ("shelves", 114, HALL),
        ("desk", 99, HALL),
        ("shelves", 118, HALL),
        ("folding-screen", 144, HALL),
    )
    hall(s, ("cushions", 48, HALL), ("cushions", 132, HALL))
    s.grass(252)
    s.lookout(136, 15)
    return s


def gong():
    """The last door has no handle, only a doorkeeper, and he sleeps, too. You have been quiet for five minutes. In the doorway hangs a gong."""
    s = Segment("b25-4-gong", 112, 34, ICE)
    s.ground((0, HALL), (112, HALL))
    s.put("people/monk-asleep", 12.6, HALL)
    s.put("checkpoint", 7, HALL)
    s.door("frost/gong", 17, HALL, TOP)
    s.put("scroll", 20.4, HALL + 1.6)
    s.fight(23, HALL, 30, "novice+plain novice+plain", "ghost+plain", "bone-swordsman archer+plain bone-swordsman+plain")
    s.area("plank", 27, HALL + 3.6, 4, 0.5)
    s.area("plank", 45, HALL + 3.6, 4, 0.5)
    s.area("plank", 36, HALL + 6.6, 4, 0.5)
    s.put("pickups/health", 38, HALL + 8.2)
    s.put("pickups/health", 47, HALL + 5.2)
    s.door("doors/slab", 51.2, HALL, TOP)
    s.put("jar", 58, HALL)
    s.put("jar", 59.1, HALL)
    s.put("jar", 60.2, HALL)
    s.put("people/monk-asleep", 70, HALL, QId=261, actorId="Doorkeeper")
    s.put("gate", 85, HALL)
    s.arc("coin", 73, 81, HALL + 1.4, 1.6, 7)
    s.put("big-coin", 38, HALL + 11)
    for x in (3, 10, 26, 32, 38, 44, 49, 55, 66, 80, 98):
        s.lantern(x, HALL)
    hall(s, ("cushions", 28, HALL), ("cushions", 33.4, HALL), ("cushions", 39.4, HALL), ("cushions", 45, HALL), ("cushions", 73, HALL))
    room(s, ("folding-screen", 63, HALL), ("bell", 94, HALL), ("folding-screen", 104, HALL))
    s.grass(253)
    return s


if __name__ == "__main__":
    for segment in (hush(), stair(), library(), gong()):
        segment.save()
