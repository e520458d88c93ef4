"""The Late Watch, at eleven: the shrine buries its people where the view is best. Some of them get up for it."""
from tiled import Segment, Ref
from b16 import snow, fire

ICE = "#A9D2CC"
JADE = "#C0F0E4"  # for what was drawn for a bluer night


def yard(s, *pieces):
    s.stand(*pieces, folder="winter-road", Colour=JADE)


def tam(s, x, y, **fields):
    s.put("people/tam", x, y, QId=201, actorId="Tam", **fields)


def sleeper(s, x, y, wakes=11.0, **fields):
    """Gets up when the hero comes so near."""
    return s.foe("sleeper", x, y, spawnDistance=wakes, **fields)


def grave(x, y, deep=4, wide=2.1):
    """The corners of an open grave in a line of ground."""
    return [(x, y), (x, y - deep), (x + wide, y - deep), (x + wide, y)]


def lid(s, x, y, **fields):
    s.put("frost/grave-lid", x + 1.05, y - 1, **fields)


def gate():
    """Tam stands at the gate and talks; he goes on talking along the fence. Behind him somebody sits up. A lid gives way over a soft grave; then they lie in rows."""
    s = Segment("b17-1-gate", 128, 30, ICE)
    s.ground((0, 8), *grave(49, 8), (70, 8), (74, 9.4), (108, 9.4), (112, 8), (128, 8))
    tam(s, 19.4, 8)
    fire(s, 9, 8)
    sleeper(s, 30, 8, 13.0, hpThayDoi=0.6)
    s.put("jar", 34, 8)
    s.put("jar", 35.1, 8)
    s.put("sign", 43, 8, key="!", words="the lids give way")
    lid(s, 49, 8)
    s.put("gem", 50.05, 5.2)
    s.arc("coin", 47.6, 52.6, 9.6, 1, 4)
    sleeper(s, 59.6, 8, 9.0, hpThayDoi=0.6)
    s.foe("bat", 64, 15.4, hpThayDoi=0.6)
    s.put("checkpoint", 68, 8)
    fire(s, 65, 8)
    for x in (80, 86, 92):
        sleeper(s, x, 9.4, 9.0, hpThayDoi=0.6)
    s.area("plank", 83.4, 13, 4, 0.5)
    s.put("gem", 85.4, 14.6)
    s.put("pickups/health", 99, 10.8)
    s.put("jar", 102, 9.4)
    s.put("jar", 103.1, 9.4)
    sleeper(s, 106.4, 9.4, 9.0, hpThayDoi=0.5)
    s.behind("sleeper", 98.6, 9.4, 6.4)  # one before him, and one at his back
    s.foe("bat", 109, 16, hpThayDoi=0.6)
    s.put("breakables/crate", 121, 8)
    s.foe("bone-swordsman", 124, 8, hpThayDoi=0.5)
    s.trail(21.6, 9.4, 4)
    s.trail(75, 10.8, 3)
    s.trail(114, 9.4, 4)
    s.put("big-coin", 96, 14)
    tam(s, 55.4, 8)
    tam(s, 117, 8)
    s.lantern(2.4, 8)
    s.lantern(39.6, 8)
    s.lantern(72, 8.7, mirrored=True)
    s.lantern(105, 9.4)
    s.lantern(125, 8)
    yard(
        s,
        ("graveyard-gate", 24, 8),
        ("grave-1", 28, 8),
        ("grave-3", 30.6, 8),
        ("grave-2", 37, 8),
        ("grave-2", 59.6, 8),
        ("grave-1", 62, 8),
        ("grave-1", 80, 9.4),
        ("grave-2", 86, 9.4),
        ("grave-3", 92, 9.4),
        ("grave-2", 99.4, 9.4),
    )
    snow(
        s,
        ("fence", 54, 8),
        ("fence", 57, 8),
        ("fence", 115.6, 8),
        ("fence", 118.6, 8),
        ("tablets", 45.8, 8),
        ("stone-lamp", 14, 8),
        ("drift-1", 34.6, 8),
        ("drift-2", 77, 9.4),
        ("drift-1", 107, 9.4),
    )
    snow(s, ("cedar-2", 0.8, 8), ("cedar-1", 41, 8), ("cedar-3", 66.6, 8), ("cedar-2", 97, 9.4), ("cedar-1", 123, 8))
    s.grass(171)
    return s


def lids():
    """The family plot, behind a wall: its stones stop arrows. Then a row of six lids, and an archer at its end. Snow lies on those that hold."""
    s = Segment("b17-2-lids", 122, 30, ICE)
    row = [64 + 3.6 * i for i in range(6)]
    loose = [row[i] for i in (0, 2, 4, 5)]
    line = [(0, 8)]
    for x in loose:
        line += grave(x, 8)
    s.ground(*line, (98, 8), (98, 10.4), (104, 10.4), (104, 8), (122, 8))
    fire(s, 5, 8)
    s.put("checkpoint", 8, 8)
    s.passage("doors/gate", 14, 8)
    s.fight(17, 8, 30, "sleeper+plain sleeper+plain", "archer+plain sleeper+plain archer+plain")
    for x in (24, 40):
        s.put("frost/name-stone", x, 8)
    s.area("plank", 26, 11.4, 4, 0.5)
    s.area("plank", 35, 11.4, 4, 0.5)
    s.put("pickups/health", 37, 13)
    s.passage("doors/slab", 45.2, 8)
    fire(s, 55, 8)
    s.put("checkpoint", 58, 8)
    for i, x in enumerate(row):
        lid(s, x, 8, TimeToFall=0.3 if x in loose else 9999.0)
    for x in loose[:3]:
        s.area("traps/spikes", x + 0.05, 4, 2, 1)
    s.put("scroll", loose[1] + 1.05, 6.6)
    sleeper(s, loose[3] + 1.05, 4, 7.0, hpThayDoi=0.5)
    s.arc("coin", 63.4, 68, 9.6, 1, 4)
    s.arc("coin", 70.4, 75.4, 9.6, 1, 4)
    s.foe("bone-archer", 101, 10.4, tamNhinRange=22.0, hpThayDoi=0.6)
    s.put("jar", 108, 8)
    s.put("jar", 109.1, 8)
    s.put("jar", 110.2, 8)
    s.put("pickups/health", 113, 9.4)
    sleeper(s, 116, 8, 10.0, hpThayDoi=0.6)
    s.behind("bone-swordsman", 106, 8)
    s.trail(88, 9.4, 4)
    s.put("big-coin", 101, 14.4)
    tam(s, 91, 8)
    s.lantern(2.4, 8)
    s.lantern(11, 8)
    s.lantern(61.4, 8, mirrored=True)
    s.lantern(95, 8)
    s.lantern(119.6, 8, mirrored=True)
    yard(s, ("grave-3", 21, 8), ("grave-1", 44.4, 8), ("grave-2", 106, 8), ("grave-1", 116, 8))
    snow(
        s,
        ("fence", 89.6, 8),
        ("fence", 92.6, 8),
        ("drift-2", row[1] + 1.05, 8),
        ("drift-2", row[3] + 1.05, 8),
        ("stone-lamp", 98.8, 10.4),
        ("statues", 112, 8),
        ("drift-1", 6, 8),
    )
    snow(s, ("cedar-1", 3.6, 8), ("cedar-3", 53, 8), ("cedar-2", 96.4, 8), ("cedar-1", 114, 8))
    s.grass(172)
    return s


def bell_ringers():
    """Somebody shoots from a wall, over five stones. Behind three of them others have had the same idea. On top one grave is open, and light comes out of it."""
    s = Segment("b17-3-stairs", 150, 34, ICE)
    s.ground((0, 8), (50, 8), (50, 14), (70, 14), (70, 12.8), (59.6, 12.8), (59.6, 8), (126, 8), (126, 14), (150, 14))
    s.block(73, 12.4, 50, 1.6)
    fire(s, 4.6, 8)
    s.put("checkpoint", 7.6, 8)
    for x in (14, 21, 28, 35, 42):
        s.put("frost/name-stone", x, 8)
    fire(s, 33, 8, 1.3)
    for x in (23, 30, 44):
        sleeper(s, x, 8, 8.0, hpThayDoi=0.6)
    s.foe("bone-archer", 53, 14, tamNhinRange=26.0, hpThayDoi=0.6)
    s.put("scroll", 50.6, 19)
    s.area("plank", 46, 17, 3, 0.5)
    fire(s, 60, 14)
    s.put("checkpoint", 64, 14)
    # below
    s.area("roadside/cave", 59.4, 7.8, 67, 6.2, tint="#7FA890", isOpenAbove=True)
    for x, width in ((59.6, 10.4), (73, 50)):
        s.area("frost/indoors", x, 8, width, 5.9)
    s.put("doors/boards-old", 69.2, 8)
    s.put("gem", 65.4, 9.8)
    s.put("pickups/purse", 61.4, 9.4)
    s.foe("bat", 88, 9.6, hpThayDoi=0.6)
    s.foe("bat", 108, 9.6, hpThayDoi=0.6)
    s.put("errands/prayer-beads", 99, 8)
    s.put("pickups/relic", 78, 8, relic="atf011")
    s.trail(83, 9.4, 4)
    s.trail(112, 9.4, 4)
    s.put("jar", 118, 8)
    s.put("jar", 119.1, 8)
    fire(s, 92, 8, 0.6)
    fire(s, 110.4, 8, 0.6)
    for x in (75, 121.4):
        s.put("frost/room-lantern", x, 8, layer="Scenery")
    # above
    s.put("frost/name-stone", 95, 14)
    s.put("frost/name-stone", 102, 14)
    s.behind("bone-swordsman", 98.6, 14)
    s.foe("bone-archer", 111, 14, tamNhinRange=14.0, hpThayDoi=0.6)
    s.foe("bone-archer", 120, 14, tamNhinRange=14.0, hpThayDoi=0.6)
    s.put("pickups/health", 106, 15.4)
    s.trail(76, 15.4, 3)
    s.put("jar", 90, 14)
    s.put("jar", 91.1, 14)
    s.put("pickups/health", 131, 15.4)
    s.put("jar", 134, 14)
    s.put("jar", 135.1, 14)
    sleeper(s, 141, 14, 10.0, hpThayDoi=0.6)
    s.put("big-coin", 71.5, 10)
    s.lantern(2, 8)
    s.lantern(47, 8)
    s.lantern(67, 14)
    s.lantern(128, 14, mirrored=True)
    s.lantern(147, 14)
    yard(
        s,
        ("open-grave", 71.5, 14),
        ("laid-table", 64.4, 8),
        ("grave-2", 82, 14),
        ("grave-1", 98.6, 14),
        ("grave-3", 106, 14),
        ("grave-1", 141, 14),
        ("niche", 81, 8),
        ("niche", 96, 8),
        ("niche", 102, 8),
        ("niche", 115, 8),
        ("roots", 86, 12.4),
        ("roots", 105, 12.4),
    )
    snow(
        s,
        ("drift-1", 11, 8),
        ("drift-2", 57, 14),
        ("drift-1", 116, 14),
        ("tablets", 137.6, 14),
        ("cedar-1", 9.6, 8),
        ("cedar-3", 55.4, 14),
        ("cedar-2", 129, 14),
        ("cedar-1", 144.6, 14),
    )
    s.grass(173)
    return s


def row():
    """A house with soup for twelve, and nobody home. The last row is a dead end, and nobody stirs until the key is taken: then it strikes twelve."""
    s = Segment("b17-4-row", 168, 38, ICE)
    s.ground((0, 14), (42, 14), (42, 5), (86, 5), (86, 14), (168, 14))
    s.block(45, 13, 41, 1)
    s.put("frost/hut", 13, 14)
    s.foe("bone-swordsman", 19.4, 14, hpThayDoi=0.5)
    s.put("jar", 11.4, 14)
    s.put("jar", 14.8, 14)
    fire(s, 24, 14)
    s.put("checkpoint", 28, 14)
    s.put("pickups/soul", 32, 15.4)
    s.foe("bat", 20, 20.4, hpThayDoi=0.6)
    sleeper(s, 36, 14, 10.0, hpThayDoi=0.5)
    s.foe("bat", 44, 20, hpThayDoi=0.6)
    # the bridge, and its door
    s.passage("doors/slab-self", 52, 14, loaiCua="up")
    s.put("sign", 38.6, 14, key="!", words="the key lies below")
    s.behind("bone-swordsman", 47.4, 14, 3)
    s.volley(50.5, 14, (43, 5, 43, 8), turned=330)  # the door wakes whoever lies by it, and somebody with a bow
    s.trail(43, 12.4, 1)
    s.row("coin", [(44, 11.4), (44, 9.6), (44, 7.8)])
    # the row
    fire(s, 48.6, 5, 1.4)
    fire(s, 82.6, 5, 1.4)
    s.area("roadside/cave", 41.8, 4.8, 44.4, 9.2, tint="#7FA890", isOpenAbove=True)
    s.area("frost/indoors", 45, 5, 41, 8.9)
    s.area("places/warm", 44, 5, 42, 6)  # no wind comes down here
    places = [51, 55.4, 59.8, 64.2, 68.6, 73, 77.4]
    s.put("key", 80, 6.4)
    for i, x in enumerate((64.2, 73, 68.6, 77.4, 59.8, 55.4, 51)):  # the last ones bar the way out
        riser = sleeper(s, x, 5, 60.0, hpThayDoi=0.5)
        s.hide()
        s.area("scripts/show", 79, 5, 2, 4, **{"HienOBJ": Ref(riser), "HienOBJ[1]": Ref(s.hidden("frost/stroke", x, 8))}, Delay=round(0.5 + 1.4 * i, 1))
    # and one who has heard it further up
    late = sleeper(s, 37, 14, 20.0, hpThayDoi=0.5)
    s.hide()
    s.area("scripts/show", 79, 5, 2, 4, HienOBJ=Ref(late), Delay=4.0)
    watch = s.foe("bone-archer", 33, 14, tamNhinRange=16.0, hpThayDoi=0.6, holdsPlace=True)
    s.hide()
    s.area("scripts/show", 79, 5, 2, 4, HienOBJ=Ref(watch), Delay=4.0)
    s.behind("sleeper", 92, 14)
    s.way((44, 6.4), (80, 6.2), (43.6, 6.2), (38, 15.2), (56, 15.2))
    s.put("pickups/health", 84.4, 6.4)
    s.put("pickups/health", 66.4, 8)
    s.put("pickups/health", 55.4, 8)
    s.put("jar", 46, 5)
    # over their heads
    s.foe("bat", 62, 18, hpThayDoi=0.6)
    sleeper(s, 69, 14, 9.0, hpThayDoi=0.5)
    s.foe("bone-archer", 84, 14, tamNhinRange=18.0)
    sleeper(s, 99, 14, 10.0, hpThayDoi=0.5)
    s.trail(62, 15.4, 5)
    s.put("big-coin", 78, 17.4)
    s.put("checkpoint", 88, 14)
    fire(s, 96, 14)
    tam(s, 112, 14)
    s.put("jar", 101, 14)
    s.put("jar", 102.1, 14)
    s.put("jar", 103.2, 14)
    s.put("gate", 134, 14)
    s.arc("coin", 118, 128, 15.4, 1.6, 7)
    s.lantern(2.4, 14)
    s.lantern(31.6, 14)
    s.lantern(90, 14, mirrored=True)
    s.lantern(124, 14)
    s.lantern(146, 14, mirrored=True)
    yard(
        s,
        ("soup", 18.4, 14),
        *((f"grave-{i % 3 + 1}", x, 5) for i, x in enumerate(places)),
        ("grave-2", 80, 5),
        ("graveyard-gate", 107, 14),
        ("grave-1", 92, 14),
    )
    snow(
        s,
        ("fence", 115, 14),
        ("fence", 118, 14),
        ("drift-1", 21, 14),
        ("drift-2", 104.6, 14),
        ("drift-1", 140, 14),
        ("bell-house", 154, 14),
        ("cedar-1", 5, 14),
        ("cedar-2", 34.4, 14),
        ("cedar-3", 99, 14),
        ("cedar-1", 130, 14),
    )
    s.grass(174)
    return s


if __name__ == "__main__":
    for segment in (gate(), lids(), bell_ringers(), row()):
        segment.save()
