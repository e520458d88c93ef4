"""The Old Battlefield, half past three: a war was fought over this field. Nobody came to collect it."""
from tiled import Segment, Ref
from b16 import snow, fire
from b17 import grave, lid

BONE = "#C8C4A8"
DUST = "#F0ECB8"  # for what was drawn for a bluer night


def field(s, *pieces):
    s.stand(*pieces, folder="winter-road", Colour=DUST)


def trench(s, x, y, wide=5, deep=3, jars=4):
    """The army's pay stands in it, and somebody counts it."""
    for i in range(jars):
        s.put("jar", round(x + 0.7 + i * 1.1, 2), y - deep)
    return [(x, y), (x, y - deep), (x + wide, y - deep), (x + wide, y)]


def samurai(s, x, y, leaves):
    """He waits unseen until an altar calls him."""
    return Ref(s.put("enemies/altar-samurai", x, y + 1.3, RoiType=leaves, summoner=Ref(s.next)))


def camp():
    """The captain sits at a fire with forty places. Somebody has sat in the snow for so long that he is a heap. In the trenches stands the army's pay."""
    s = Segment("b27-1-camp", 148, 30, BONE)
    line = [(0, 8), *grave(24, 8, 3), (52, 8), (56, 9), (64, 9)]
    line += trench(s, 64, 9) + trench(s, 76, 9, jars=5, wide=6.4) + [(90, 9), (94, 8), (104, 8), (104, 4.4), (106.4, 4.4), (106.4, 8)]
    s.ground(*line, (148, 8))
    s.put("people/captain", 12.6, 8, QId=205, actorId="CaptainNghia")
    fire(s, 9, 8, 1.4)
    lid(s, 24, 8)
    s.put("gem", 25.05, 6)  # one place has been kept free of snow
    heap = s.put("frost/heap", 37, 8)
    s.area("scripts/hide", 28.6, 8, 1.6, 5, AnOBJ=Ref(heap), Delay=0.6)
    s.foe("bone-axeman", 37, 8, spawnDistance=8.0, hpThayDoi=0.7)
    s.foe("bone-soldier", 48, 8, hpThayDoi=0.6)
    s.put("pickups/health", 53, 10)
    fire(s, 60, 9, 1.7)
    s.put("checkpoint", 57, 8.9)
    s.foe("bone-swordsman", 67, 6, hpThayDoi=0.6)
    s.foe("bone-swordsman", 79.4, 6, hpThayDoi=0.6)
    s.foe("archer", 88, 9, hpThayDoi=0.6)
    s.arc("coin", 63.4, 69.6, 11, 1, 5)
    s.area("plank", 71.4, 12.4, 3.4, 0.5)
    s.put("big-coin", 73, 14.2)
    # the first post, and the well
    fire(s, 98, 8, 1.4)
    s.put("people/sentry", 101.4, 8, QId=205, actorId="Sentry")
    s.put("pickups/relic", 105.2, 4.4, relic="atf013")
    s.passage("doors/gate", 110, 8)
    s.fight(113, 8, 28, "bone-swordsman archer+plain", "bone-swordsman bat+plain bone-swordsman")
    fire(s, 127, 8, 1.4)
    s.area("plank", 118, 11.6, 4, 0.5)
    s.area("plank", 132, 11.6, 4, 0.5)
    s.put("pickups/health", 134, 13.2)
    s.passage("doors/slab", 139.4, 8)
    s.trail(29.4, 9.4, 4)
    s.trail(42, 9.4, 3)
    s.lantern(2.4, 8)
    s.lantern(33, 8)
    s.lantern(62.4, 9, mirrored=True)
    s.lantern(95.6, 8)
    s.lantern(145, 8, mirrored=True)
    field(
        s, ("places", 18, 8), ("war-banner", 30.6, 8), ("spears", 44, 8), ("spears", 73.4, 9), ("war-banner", 86, 9), ("spears", 123, 8), ("war-drum", 130, 8)
    )
    snow(s, ("drift-1", 40.6, 8), ("drift-2", 92, 8.6), ("drift-1", 115, 8), ("cedar-3", 51, 8), ("cedar-2", 103, 8), ("cedar-1", 143, 8))
    s.grass(271)
    return s


def lancers():
    """Somebody paces across you with a lance, and forgets whoever is in the trench. Then a chest that takes three thousand copper for one duel."""
    s = Segment("b27-2-lancers", 136, 30, BONE)
    line = [(0, 8), (26, 8)] + trench(s, 26, 8, wide=6, jars=5) + [(50, 8)] + trench(s, 50, 8, wide=5, jars=4) + trench(s, 60, 8, wide=6, deep=3.6, jars=5)
    s.ground(*line, (136, 8))
    s.put("checkpoint", 6, 8)
    fire(s, 9.4, 8, 1.7)
    s.foe("bone-lancer", 21, 8, hpThayDoi=0.7)
    s.foe("bone-lancer", 40, 8, hpThayDoi=0.7)
    s.put("pickups/health", 36, 9.4)
    fire(s, 45.4, 8, 1.7)
    s.put("checkpoint", 42.4, 8)
    s.foe("bone-axeman", 57.4, 8, spawnDistance=9.0, hpThayDoi=0.7)
    s.area("plank", 54, 12, 4, 0.5)
    s.foe("archer", 56, 12.5, hpThayDoi=0.6, holdsPlace=True)
    s.area("plank", 64, 12, 4, 0.5)
    s.foe("archer", 66.4, 12.5, hpThayDoi=0.6, holdsPlace=True)
    s.put("scroll", 60.7, 5.6)
    fire(s, 74, 8, 1.7)
    s.put("checkpoint", 78, 8)
    s.put("pickups/health", 81, 9.4)
    # the duel
    s.put("sign", 85, 8, key="!", words="3000 copper for one duel")
    s.put("altars/samurai", 92, 8, Linh=samurai(s, 101, 8, "RoiBonus"))
    fire(s, 106, 8, 1.4)
    s.foe("bone-soldier", 97, 8, hpThayDoi=0.6)  # he would have liked to be paid, too
    s.foe("bone-pusher", 117, 8, hpThayDoi=0.7)
    s.put("jar", 123, 8)
    s.put("jar", 124.1, 8)
    s.put("jar", 125.2, 8)
    s.foe("bat", 128, 15, hpThayDoi=0.6)
    s.trail(12.6, 9.4, 4)
    s.arc("coin", 25.4, 32.6, 10, 1, 5)
    s.trail(110, 9.4, 3)
    s.put("big-coin", 60, 15)
    s.lantern(2.4, 8)
    s.lantern(34.4, 8)
    s.lantern(71, 8, mirrored=True)
    s.lantern(103, 8)
    s.lantern(133, 8, mirrored=True)
    field(
        s,
        ("spears", 15, 8),
        ("war-banner", 38, 8),
        ("spears", 47.8, 8),
        ("war-banner", 69, 8),
        ("war-banner", 89, 8),
        ("war-banner", 95, 8),
        ("spears", 113, 8),
    )
    snow(s, ("drift-2", 18, 8), ("drift-1", 42.6, 8), ("drift-1", 98, 8), ("drift-2", 120, 8), ("cedar-2", 4, 8), ("cedar-3", 110, 8), ("cedar-1", 130, 8))
    s.grass(272)
    return s


def crater():
    """A hot spring in a crater, and a drum full of snow. Another chest is broken: he comes without being paid, with a scroll on his back, and others have waited for your pockets."""
    s = Segment("b27-3-crater", 132, 30, BONE)
    bath = ((28.4, 5.3), (30, 4.6), (40, 4.6), (41.6, 5.3))
    s.ground((0, 8), (18, 8), (21, 9.4), (24, 9.4), *bath, (46, 9.4), (49, 9.4), (52, 8), *trench(s, 112, 8, wide=6, jars=5), (132, 8))
    s.foe("sleeper", 22.4, 9.4, spawnDistance=8.0, hpThayDoi=0.6)
    s.foe("sleeper", 47.6, 9.4, spawnDistance=8.0, hpThayDoi=0.6)
    s.put("water/shallows", 35, 4.6, width=10.0)
    s.area("places/warm", 27, 5, 16, 4.4)
    s.put("gem", 35, 7)
    s.put("errands/change", 35, 12, objectId="b27-bath-paid", target=Ref(s.hidden("pickups/purse", 43.6, 7.8)), defaultActive=False)
    s.put("people/drummer-snow", 56, 8, QId=205, actorId="Drummer")
    fire(s, 61, 8, 1.4)
    s.put("checkpoint", 65, 8)
    s.put("pickups/health", 68, 9.4)
    # the broken one
    s.put("frost/broken-altar", 80, 8)
    s.area("altars/broken", 79, 8, 2, 5, Linh=samurai(s, 87, 8, "RoiSao"))
    s.put("pickups/relic", 83, 8, relic="atf023")
    for x in (90, 93.4, 96.8):
        s.put("frost/name-stone", x, 8)
        s.foe("knifer", x + 1.4, 8, spawnDistance=17.0, hpThayDoi=0.5)
    fire(s, 104, 8, 1.7)
    s.foe("bone-swordsman", 114.6, 5, hpThayDoi=0.6)
    s.foe("bone-axeman", 124, 8, spawnDistance=9.0, hpThayDoi=0.7)
    s.put("pickups/health", 107.4, 9.4)
    s.trail(5, 9.4, 4)
    s.trail(70, 9.4, 4)
    s.arc("coin", 111.4, 118.6, 10, 1, 5)
    s.lantern(2.4, 8)
    s.lantern(53.4, 8)
    s.lantern(76.4, 8)
    s.lantern(101, 8, mirrored=True)
    s.lantern(129.6, 8, mirrored=True)
    field(s, ("war-drum", 58, 8), ("bath-rocks", 33, 4.6), ("spears", 12, 8), ("war-banner", 72, 8), ("spears", 99.4, 8), ("war-banner", 121, 8))
    snow(s, ("drift-1", 15, 8), ("drift-2", 50.6, 8.4), ("drift-2", 110, 8), ("cedar-1", 8, 8), ("cedar-3", 74, 8), ("cedar-2", 126.4, 8))
    s.grass(273)
    return s


def tent():
    """The camp: the fire in its middle is for one. Then snow falls off a tree, and somebody comes who carries his own. A covered trench leads round them for whoever has a key."""
    s = Segment("b27-4-tent", 160, 34, BONE)
    s.ground((0, 8), (10, 8), (10, 3), (94, 3), (94, 8), (160, 8))
    s.block(13.4, 7, 77.6, 1)
    s.area("roadside/cave", 10, 2.8, 84, 5.2, tint="#A8A488", isOpenAbove=True)
    s.area("frost/indoors", 13.4, 3, 77.6, 4.9)
    s.door("doors/slab", 18, 3, 7)
    s.area("water/wet-wall", 16.4, 6.1, 0.4, 0.9)
    fire(s, 12.4, 3)  # whoever has no key is warm at least
    for i in range(9):
        s.put("jar", 28 + i * 4.2, 3)
    s.put("gem", 70, 4.4)
    fire(s, 24, 3, 0.7)
    fire(s, 48, 3, 0.7)
    fire(s, 76, 3, 0.7)
    # the camp above
    fire(s, 6, 8, 1.4)
    s.put("checkpoint", 3.4, 8)
    s.passage("doors/gate", 20, 8)
    s.fight(22, 8, 30, "bone-swordsman bone-swordsman", "archer+plain bone-swordsman archer+plain")
    fire(s, 37, 8)
    s.area("plank", 28, 11.6, 4, 0.5)
    s.area("plank", 42, 11.6, 4, 0.5)
    s.put("pickups/health", 44, 13.2)
    s.passage("doors/slab", 50.2, 8)
    out = s.put("places/fire", 66, 8)
    s.area("scripts/hide", 55, 8, 1, 6, AnOBJ=Ref(out), Delay=0.4)
    s.area("scripts/show", 55, 8, 1, 6, HienOBJ=Ref(s.hidden("places/ashes", 66, 8)), Delay=0.4)
    s.fight(56, 8, 30, "brazier-samurai+plain bone-swordsman+plain")
    s.passage("doors/slab", 84.2, 8)
    # the third post
    fire(s, 98, 8, 1.7)
    s.put("checkpoint", 102, 8)
    s.foe("bone-soldier", 110, 8, hpThayDoi=0.6)
    s.put("errands/generals-table", 122, 8)
    s.put("gem", 121, 15)
    s.area("plank", 116, 12, 3, 0.5)
    s.put("jar", 127, 8)
    s.put("jar", 128.1, 8)
    s.put("people/captain", 136, 8, QId=205, actorId="CaptainNghia", triggerCooldown=3.0)
    fire(s, 133, 8, 1.4)
    s.put("gate", 146, 8)
    s.arc("coin", 138, 144, 9.4, 1.4, 5)
    s.trail(104, 9.4, 3)
    s.lantern(8.6, 8)
    s.lantern(54, 8)
    s.lantern(96, 8)
    s.lantern(114, 8)
    s.lantern(142, 8)
    s.lantern(154, 8, mirrored=True)
    field(
        s,
        ("generals-tent", 122, 8),
        ("spears", 33, 8),
        ("war-banner", 46.6, 8),
        ("war-drum", 60, 8),
        ("war-banner", 74, 8),
        ("spears", 79, 8),
        ("war-banner", 107, 8),
        ("spears", 131, 8),
    )
    snow(s, ("cedar-1", 70, 8), ("drift-1", 100, 8), ("cedar-2", 105, 8), ("cedar-3", 150, 8), ("drift-2", 130, 8))
    s.grass(274)
    return s


if __name__ == "__main__":
    for segment in (camp(), lancers(), crater(), tent()):
        segment.save()
