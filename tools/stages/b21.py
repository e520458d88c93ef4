"""Granny's Herb Stall, at one: roots, leaves and advice. Nobody has ever come back to complain."""
from tiled import Segment, Ref
from b16 import snow

ICE = "#B4D8A8"
GREEN = "#C4F0B0"  # for what was drawn for a bluer night
YARD, CELLAR = 20, 11.6  # the floors


def herbs(s, *pieces, **fields):
    s.stand(*pieces, folder="winter-road", Colour=GREEN, **fields)


def bed(s, x, grows, picture=False, y=YARD):
    """A herb bed, and what comes out of it under whoever steps there."""
    herbs(s, (f"bed-{grows}" if picture else "bed", x, y))
    if grows == "leaf":
        leaf = Ref(s.shuttle("frost/leaf", x, y, (0, 5), speed=4.0))
        s.hide()
        s.area("scripts/show", x - 1, y, 2, 3, HienOBJ=leaf)
        s.put("scenery/grass-2", x - 0.8, y + 0.3, layer="Scenery")
        s.put("scenery/grass-1", x + 0.5, y + 0.3, layer="Scenery")
    elif grows == "thorns":
        s.put("traps/floor-spikes", x, y + 0.3)
    elif picture:
        s.foe("toad", x, y, hpThayDoi=0.6, spawnDistance=8.0)
    else:
        frog, toad = Ref(s.put("people/frog", x, y + 0.3)), Ref(s.foe("toad", x, y, hpThayDoi=0.6, holdsPlace=True))
        s.hide()
        s.area("sights/exchange", x - 4, y, 1, 4, AnObj=frog, HienObj=toad)


def yard():
    """Gensai waits outside. Three beds have a picture on a stick; then there are seven, and no pictures."""
    s = Segment("b21-1-yard", 148, 44, ICE)
    s.ground((0, YARD), (52, YARD), (52, YARD - 3), (62, YARD - 3), (62, YARD), (148, YARD))
    s.put("people/gensai", 13, YARD, QId=252, actorId="Gensai")
    s.put("sign", 22.4, YARD, key="!", words="look before you step")
    bed(s, 27, "thorns", True)
    bed(s, 36, "toad", True)
    bed(s, 46.6, "leaf", True)
    for x, way in ((54.4, 5), (59.6, -5)):
        s.shuttle("frost/grater", x, YARD - 2.2, (way, 0), speed=2.6)
    s.arc("coin", 50, 63, 26.6, 1.4, 7)
    s.put("gem", 46.6, 29.4)
    s.put("checkpoint", 68, YARD)
    s.foe("bat", 72, 28, hpThayDoi=0.6)
    s.foe("bat", 100, 27, hpThayDoi=0.6)
    for i, grows in enumerate(("leaf", "thorns", "toad", "thorns", "leaf", "toad", "thorns")):
        bed(s, 76 + 7 * i, grows)
    s.area("plank", 80, 26.4, 5, 0.5)
    s.put("jar", 81.4, 26.9)
    s.put("jar", 82.6, 26.9)
    s.area("plank", 107.6, 26.4, 5, 0.5)
    s.put("gem", 110, 28)
    s.put("big-coin", 96.5, 27)
    s.foe("bone-swordsman", 126, YARD, hpThayDoi=0.6)
    s.put("pickups/health", 131, YARD + 1.4)
    s.put("jar", 134, YARD)
    s.put("jar", 135.1, YARD)
    s.put("breakables/crate", 140, YARD)
    s.trail(5, YARD + 1.4, 3)
    s.trail(64, YARD + 1.4, 2)
    s.trail(122, YARD + 1.4, 4)
    s.lantern(3, YARD)
    s.lantern(26.4, YARD)
    s.lantern(41.4, YARD, mirrored=True)
    s.lantern(65.4, YARD)
    s.lantern(121, YARD, mirrored=True)
    s.lantern(145, YARD)
    herbs(s, ("herb-rack", 31.6, YARD), ("herb-rack", 129, YARD))
    snow(
        s,
        ("hut", 8, YARD),
        ("fence", 23.6, YARD),
        ("old-pine", 70.4, YARD),
        ("fence", 65, YARD),
        ("stone-lamp", 16.6, YARD),
        ("fence", 120, YARD),
        ("fence", 123, YARD),
        ("drift-1", 41, YARD),
        ("drift-2", 137, YARD),
    )
    snow(s, ("cedar-2", 1.2, YARD), ("cedar-1", 22, YARD), ("cedar-3", 64.2, YARD), ("cedar-1", 93, YARD), ("cedar-2", 117, YARD), ("cedar-3", 143, YARD))
    s.grass(211)
    return s


def shop():
    """Four stand in a queue and read the price list. In the waiting room all benches are full, and everybody is asleep."""
    s = Segment("b21-2-shop", 116, 44, ICE)
    s.ground((0, YARD), (116, YARD))
    s.put("checkpoint", 7, YARD)
    # the shop
    s.area("frost/house-room", 14, YARD, 42, 8, tint="#FFE0A8")
    s.block(13, 28, 44, 0.8)
    for i, who in enumerate(("bone-swordsman", "toad", "bone-swordsman", "toad")):
        s.foe(who, 29 + 3.4 * i, YARD, holdsPlace=True, tamNhinRange=3.0, hpThayDoi=0.8)
    for i, words in enumerate(("roots 30", "leaves 20", "advice, free", "listening, 90")):
        s.put("sights/writing", 26, 26 - 0.9 * i, layer="Scenery", words=words, size=0.7, ink="#e05a2840")
    s.area("frost/room-shelf", 33, 24, 5, 0.5)
    s.put("gem", 35.5, 25.6)
    s.put("jar", 49.6, YARD)
    s.put("jar", 50.7, YARD)
    s.put("jar", 51.8, YARD)
    s.put("pickups/health", 54, YARD + 1.4)
    herbs(s, ("herb-counter-indoors", 45, YARD), ("herb-rack-indoors", 18, YARD), ("herb-shelf", 50.6, YARD + 3.6), ("roots", 42, 27.6), ("roots", 54, 27.6))
    s.stand(("herb-charts", 31, YARD + 5), ("herb-charts", 76.2, YARD + 5.2), ("pictures", 64.4, YARD + 4.6), folder="winter-road", Colour="#E4D0B0")
    # the waiting room
    s.area("frost/house-room", 62, YARD, 34, 8, tint="#FFD0A0")
    s.block(61, 28, 36, 0.8)
    for who, x in (("waits-1-asleep", 66), ("waits-2-asleep", 68.4), ("feast-asleep", 71), ("hien-asleep", 73.6), ("monk-asleep", 76)):
        s.put(f"people/{who}", x, YARD)
    s.area("frost/room-shelf", 66, 24.2, 7, 0.5)
    s.put("pickups/relic", 69.5, 24.7, relic="atf010")
    s.put("jar", 67.2, 24.7)
    s.put("jar", 72, 24.7)
    s.put("people/trader", 86, YARD)
    s.put("pickups/soul", 101, YARD + 1.4)
    s.put("checkpoint", 104, YARD)
    s.stand(("bench", 67, YARD), ("bench", 72.4, YARD), ("shelves", 91.4, YARD), folder="indoors-road")
    herbs(s, ("window", 80, 24), ("herb-shelf", 87, YARD + 4.8))
    s.trail(9.4, YARD + 1.4, 3)
    s.trail(57.6, YARD + 1.4, 3)
    s.trail(98, YARD + 1.4, 3)
    s.put("big-coin", 59.4, 30.6)
    s.lantern(3, YARD)
    for x in (15, 40, 83):
        s.put("frost/room-lantern", x, YARD, layer="Scenery")
    s.lantern(59, YARD, mirrored=True)
    s.lantern(100, YARD)
    s.lantern(113, YARD)
    snow(s, ("drift-1", 10.4, YARD), ("drift-2", 99, YARD), ("cedar-1", 5, YARD), ("cedar-3", 59.6, YARD), ("cedar-2", 108, YARD))
    s.grass(212)
    s.put("sights/writing", 26, 22.5, layer="Scenery", words="secret word: mugwort", size=0.54, ink="#e05a2840")  # in data/secret-words.json
    return s


def cellar():
    """Down the stairs, among dried herbs. Granny Hundredfoot begins with worms, one from each side, and watches. Of her remedies three do cure: each comes to light in its time."""
    s = Segment("b21-3-cellar", 116, 40, ICE)
    s.ground((0, YARD), (10, YARD), (10, YARD - 2.8), (18, YARD - 2.8), (18, YARD - 5.6), (26, YARD - 5.6), (26, CELLAR), (116, CELLAR))
    s.area("roadside/cave", 10.5, CELLAR, 28.9, 27 - CELLAR, tint="#7FA078", isOpenLeft=True, isOpenRight=True)
    for x, floor, width in ((10, YARD - 2.8, 8), (18, YARD - 5.6, 8), (26, CELLAR, 90)):
        s.area("frost/indoors", x, floor, width, 39 - floor)  # with the earth overhead: no snow is seen before that either
    s.roof(40, (9, 27), (37, 25.6), (37, 27), (75, 27), (75, 24.4), (116, 24.4), leans=True)
    for x, y in ((16, 24), (23.4, 22), (30, 20.6)):
        s.foe("bat", x, y, hpThayDoi=0.6)
    s.foe("toad", 33, CELLAR, hpThayDoi=0.7)
    s.put("jar", 14, YARD - 2.8)
    s.put("jar", 22, YARD - 5.6)
    s.put("pickups/health", 36.4, CELLAR + 1.4)
    s.boss("hundredfoot", 41, CELLAR, width=32, gate=15)
    s.put("pickups/health", 72, CELLAR + 1.4)
    s.area("views/herb-cellar", 27.3, CELLAR, 89.7, 14)  # from the stairs on no sky is seen
    s.cheers(44, CELLAR, 51, 66, 58)
    s.put("jar", 82, CELLAR)
    s.put("jar", 83.1, CELLAR)
    s.arc("coin", 78, 87, CELLAR + 1.4, 1.4, 7)
    s.put("big-coin", 98, CELLAR + 1.6)
    s.lantern(5, YARD)
    for x in (28, 38.4, 78, 94):
        s.put("frost/room-lantern", x, CELLAR, layer="Scenery")
    herbs(s, ("roots", 12, 26.8), ("roots", 19, 26.4), ("roots", 26, 26), ("roots", 33, 25.7), ("herb-rack-indoors", 85, CELLAR))
    s.stand(("shelves", 30.6, CELLAR), folder="indoors-road")
    snow(s, ("cedar-1", 2, YARD))
    s.grass(213)
    return s


if __name__ == "__main__":
    for segment in (yard(), shop(), cellar()):
        segment.save()
