"""The Evening Bell, at half past two: the shrine is closed for the evening, and so is the abbot."""
from tiled import Segment, Ref
from b16 import snow

ICE = "#D8B8C8"
AMBER = "#FFD4B4"  # for what was drawn for a bluer night
COURT = 12


def court(s, *pieces, **fields):
    s.stand(*pieces, folder="winter-road", Colour=AMBER, **fields)


def verandas(s, x, count, y=COURT):
    court(s, *(("veranda", x + 3 + 6 * i, y) for i in range(count)))


def changes(s, objectId, shown, *things):
    """What Tam's vow has changed here."""
    for thing in things:
        s.put("errands/change", 20, COURT + 4, objectId=objectId, target=Ref(thing), defaultActive=shown)


def novice(s, x, **fields):
    """One who is not there yet."""
    foe = s.foe("novice", x, COURT, hpThayDoi=0.6, **fields)
    s.hide()
    return foe


def bell():
    """Nobody gets into the yard without ringing. Then everybody comes to see who that was, two at a time. Whom Tam lets in, finds them at their sweeping."""
    s = Segment("b24-1-bell", 134, 40, ICE)
    s.ground((0, COURT), (134, COURT))
    changes(s, "b24-yard-shut", True, s.put("people/tam", 15, COURT, QId=257, actorId="TamAtTheDoor"))
    changes(s, "b24-yard-open", False, s.hidden("people/tam-silent", 15, COURT, QId=201, actorId="Tam"))
    s.put("checkpoint", 20, COURT)
    rings = s.passage("frost/yard-bell", 27, COURT)
    # who comes out, and the key, which falls off the roof
    places = (37, 44, 51, 40, 48, 55)
    come = [novice(s, x) for x in places]
    shown = {"HienOBJ": Ref(s.hidden("key", 46, COURT + 1.4)), "HienOBJ[1]": Ref(come[0]), "HienOBJ[2]": Ref(come[1])}
    for i, foe in enumerate(come[2:]):
        shown[f"HienOBJ[{i + 3}]"] = Ref(s.hidden("scripts/later", 40, COURT + 6, obj=Ref(foe), delay=5.0 + 5 * (i // 2)))
    changes(s, "b24-yard-shut", True, s.put("scripts/when-broken", 30, COURT + 2, thing=Ref(rings), **shown), s.passage("doors/slab", 64, COURT))
    changes(s, "b24-yard-open", False, *(novice(s, x, holdsPlace=True, tamNhinRange=3.0) for x in places))
    s.area("plank", 43, COURT + 3.8, 6, 0.5)
    s.put("gem", 46, COURT + 5.6)
    verandas(s, 34, 4)
    # the yard: four throw from the roofs, and stone lamps stop it
    for x in (78, 86, 94, 102):
        s.put("frost/name-stone", x, COURT)
    for x in (83, 98):
        s.area("plank", x - 2, COURT + 4.4, 4, 0.5)
        s.foe("novice", x, COURT + 4.9, hpThayDoi=0.6, holdsPlace=True, tamNhinRange=14.0)
    for x in (90, 107):
        s.foe("novice", x, COURT, hpThayDoi=0.6, holdsPlace=True, tamNhinRange=14.0)
    s.put("gem", 92, COURT + 6)
    s.put("jar", 112, COURT)
    s.put("jar", 113.1, COURT)
    s.put("pickups/health", 117, COURT + 1.4)
    s.put("breakables/crate", 122, COURT)
    s.foe("bone-swordsman", 120, COURT, hpThayDoi=0.6)
    s.trail(5, COURT + 1.4, 3)
    s.trail(68.6, COURT + 1.4, 4)
    s.trail(125, COURT + 1.4, 3)
    s.put("big-coin", 46, COURT + 9)
    s.lantern(3, COURT)
    s.lantern(23, COURT)
    s.lantern(31, COURT)
    s.lantern(60, COURT, mirrored=True)
    s.lantern(74, COURT)
    s.lantern(110, COURT, mirrored=True)
    s.lantern(130, COURT)
    verandas(s, 80, 4)
    court(s, ("brooms", 33, COURT), ("brooms", 72, COURT), ("brooms", 116, COURT))
    snow(
        s,
        ("steps", 9, COURT),
        ("fence", 18, COURT),
        ("drift-1", 58, COURT),
        ("drift-2", 120, COURT),
        ("cedar-2", 1, COURT),
        ("cedar-1", 22, COURT),
        ("cedar-3", 68, COURT),
        ("cedar-1", 125, COURT),
    )
    s.grass(241)
    return s


def tea():
    """Tea for whoever knocks. Then a bell rolls through the lane, grows on its way, and rings once more where it lies. He rings, too, when somebody crosses his threshold."""
    s = Segment("b24-2-tea", 118, 40, ICE)
    s.ground((0, COURT), (118, COURT))
    s.put("checkpoint", 6, COURT)
    # the house
    s.area("frost/house-room", 14, COURT, 16, 5, tint="#FFD8A8")
    s.block(14, COURT + 5, 17, 0.8)
    s.block(14, COURT + 3.1, 1, 1.9)
    s.put("frost/knock-door", 14.4, COURT)
    s.area("water/wet-wall", 13.8, COURT + 3.1, 0.4, 1.9)
    s.block(28.8, COURT + 3.1, 1.2, 1.9)
    s.area("water/wet-wall", 28.6, COURT + 3.1, 0.4, 1.9)
    s.put("people/khoan", 22, COURT)
    s.put("pickups/health", 25.4, COURT + 1.4)
    s.put("jar", 27, COURT)
    s.put("pickups/relic", 24, COURT + 5.8, relic="atf003")
    s.put("jar", 17, COURT + 5.8)
    s.put("jar", 18.1, COURT + 5.8)
    s.stand(("tub", 18.6, COURT), folder="indoors-road")
    s.area("plank", 8.4, COURT + 2.8, 4, 0.5)
    s.put("coin", 10.4, COURT + 4.6)  # over the roof, for whoever will not knock
    # the lane
    s.foe("bone-swordsman", 50, COURT, hpThayDoi=0.5)
    for x, comes in ((44, 78), (66, 86)):
        s.area("scripts/show", x, COURT, 2, 8, HienOBJ=Ref(s.hidden("frost/runaway-bell", comes, COURT)))  # the first one stops before him
    s.foe("novice", 72, COURT, hpThayDoi=0.6)
    s.area("plank", 50, COURT + 3.4, 4, 0.5)
    s.put("gem", 52, COURT + 5)
    s.area("plank", 68, COURT + 3.4, 4, 0.5)
    s.put("jar", 69.4, COURT + 3.9)
    s.put("people/trader", 90, COURT)
    s.put("pickups/health", 94.6, COURT + 1.4)
    s.put("checkpoint", 98, COURT)
    # his threshold
    doorstep, stroke = Ref(s.hidden("snow-road/stone-lamp", 112, COURT)), Ref(s.hidden("frost/stroke", 110, COURT + 6))
    s.put("places/threshold", 108, COURT, bossPlatform=doorstep, mauBoss=stroke)
    s.trail(33, COURT + 1.4, 4)
    s.trail(72, COURT + 1.4, 5)
    s.trail(101, COURT + 1.4, 3)
    s.put("big-coin", 60, COURT + 5)
    s.lantern(3, COURT)
    s.lantern(33, COURT)
    s.lantern(48, COURT)
    s.lantern(76, COURT, mirrored=True)
    s.lantern(94, COURT)
    s.lantern(115, COURT)
    verandas(s, 50, 6)
    court(s, ("brooms", 37, COURT))
    snow(
        s,
        ("stone-lamp", 106, COURT),
        ("flags", 101.4, COURT),
        ("drift-1", 10, COURT),
        ("drift-2", 88, COURT),
        ("cedar-1", 9.6, COURT),
        ("cedar-3", 39.6, COURT),
        ("cedar-2", 72, COURT),
        ("cedar-1", 103.6, COURT),
    )
    s.grass(242)
    return s


def belfry():
    """The Bronze Abbot always keeps to five acts. Minh knocks; that is how it ends."""
    s = Segment("b24-3-belfry", 92, 40, ICE)
    s.ground((0, COURT), (92, COURT))
    s.boss("bell-abbot", 12, COURT, width=32, gate=14)
    s.area("views/great-bell", 13.3, COURT, 32, 14)
    s.put("pickups/health", 17, COURT + 1.4)
    s.put("pickups/health", 41.6, COURT + 1.4)
    s.put("jar", 66, COURT)
    s.put("jar", 67.1, COURT)
    s.arc("coin", 49, 57, COURT + 1.4, 1.6, 7)
    s.put("big-coin", 72, COURT + 1.6)
    s.lantern(3, COURT)
    s.lantern(9, COURT)
    s.lantern(50, COURT)
    s.lantern(64, COURT, mirrored=True)
    court(s, ("veranda", 75, COURT), ("veranda", 81, COURT))
    snow(s, ("cedar-2", 1, COURT), ("cedar-1", 54, COURT), ("drift-1", 6, COURT))
    s.grass(243)
    return s


if __name__ == "__main__":
    for segment in (bell(), tea(), belfry()):
        segment.save()
