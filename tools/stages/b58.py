"""The Second Gate, near dusk: the road comes from behind, through the house of the man who lit the lamps. It has everything but walls. Before it stands half a gate."""
from tiled import Segment, Ref

EMBER = "#F0C0A8"
FLOOR, RISE = 8, 24


def home(s, *pieces):
    s.stand(*pieces, folder="gorge-road")


def house():
    """A bed, a table with one cup, forty nails and on each a burnt wick. Two stand in the kitchen and are not sure whether they are inside; the rest use the door."""
    s = Segment("b58-1-house", 132, 32, EMBER)
    s.ground((0, FLOOR), (132, FLOOR))
    home(s, ("bed", 17, FLOOR), *(("wicks", 30 + 3 * i, FLOOR) for i in range(5)), ("table", 52, FLOOR), ("clean-lamp", 70, FLOOR), ("open-door", 86, FLOOR))
    s.foe("soldier", 25, FLOOR, hpThayDoi=0.6)
    s.put("pickups/relic", 54.6, FLOOR, relic="atf010")
    s.foe("swordsman", 62, FLOOR, hpThayDoi=0.7)
    s.foe("swordsman", 70.6, FLOOR, hpThayDoi=0.7, holdsPlace=True)
    s.area("plank", 57, FLOOR + 4, 4, 0.5)
    s.put("gem", 59, FLOOR + 5.6)
    s.put("checkpoint", 75, FLOOR)
    s.put("pickups/health", 72, FLOOR + 1.4)
    s.passage("doors/gate", 78, FLOOR)
    s.fight(80, FLOOR, 30, "bull+plain", "gun-guard+plain soldier+plain", "soldier+plain knifer+plain soldier")
    s.passage("doors/slab", 108.2, FLOOR)
    s.area("plank", 92, FLOOR + 4, 5, 0.5)
    s.put("pickups/health", 94.5, FLOOR + 6)
    s.put("pickups/health", 86, FLOOR + 1.4)
    s.foe("soldier", 127, FLOOR, hpThayDoi=0.5)
    s.put("jar", 114, FLOOR)
    s.put("jar", 115.1, FLOOR)
    s.put("pickups/health", 122.4, FLOOR + 1.4)
    s.put("checkpoint", 111.4, FLOOR)
    s.trail(32, FLOOR + 1.4, 5, 2.4)
    s.trail(117.4, FLOOR + 1.4, 3)
    s.lantern(3, FLOOR)
    s.lantern(48, FLOOR)
    s.lantern(82, FLOOR)
    s.lantern(105, FLOOR, mirrored=True)
    s.lantern(128.6, FLOOR)
    s.grass(581)
    return s


def ladder():
    """It leans on nothing. There is one rung, and a lamp on it; in its light hangs the next. So it goes up. He did this every evening."""
    s = Segment("b58-2-ladder", 74, 56, EMBER)
    top = FLOOR + RISE
    s.ground((0, FLOOR), (12, FLOOR), (12, 10.6), (18.4, 10.6), (18.4, 13), (21.6, 13), (21.6, FLOOR), (46, FLOOR), (46, top), (74, top))
    s.area("water/wet-wall", 45.7, FLOOR, 0.4, RISE - 1)
    rungs = [(20, 13), (24, 15.9), (28, 18.8), (32, 21.7), (35.8, 24.5), (39.4, 27.3), (42.6, 30)]  # always up and on, as a ladder leans
    home(s, ("ladder", 16.8, 10.6))
    # From the last one down: each lamp knows the rung above it.
    above = []
    for i, (x, y) in reversed(list(enumerate(rungs))):
        lamp = Ref(s.put("sights/lamp-to-light", x, y, **{f"next[{k}]": one for k, one in enumerate(above)}))
        if i:
            s.hide()
            above = [lamp, Ref(s.area("plank", x - 1.6, y - 0.5, 3.2, 0.5))]
            s.hide()
    s.foe("bat", 54, top + 7, hpThayDoi=0.6)
    s.foe("bat", 62, top + 7, hpThayDoi=0.6)
    s.foe("archer", 57, top, hpThayDoi=0.6)
    s.foe("archer", 64, top, hpThayDoi=0.6)
    s.area("sights/nightfall", -2, -10, 66, 80, night=0.8, dusk=0.8, edge=9.0)
    s.row("coin", [(x, y + 3) for x, y in rungs[1::2]])
    s.put("pickups/health", 66, top + 1.4)
    s.lantern(70, top)
    s.grass(582)
    return s


def leaf():
    """One lamp stands in the window, unlit, with a clean glass. Then somebody whom one knows, with half as much room. Whoever brings his brother's greeting is spared most of the fire: he ploughs as his brother does, and rests after it."""
    s = Segment("b58-3-leaf", 100, 40, EMBER, lift=RISE)
    s.ground((0, FLOOR), (100, FLOOR))
    s.put("people/trader", 16, FLOOR)
    s.put("jar", 24, FLOOR)
    s.put("jar", 25.1, FLOOR)
    home(s, ("clean-lamp", 32, FLOOR), ("table", 21, FLOOR))
    s.put("pickups/health", 39.4, FLOOR + 1.4)
    s.put("checkpoint", 42, FLOOR)
    s.put("sign", 46, FLOOR, key="!", words="strike him from behind")
    s.boss("gate-right", 54, FLOOR, width=20, gate=9, objectId="b58-leaf-greeted", boKhienDelay=3.0, LenKhienCooldown=11.0)
    s.cheers(58, FLOOR, 61, 70)
    voice = s.hidden("people/far-voice", 57.6, FLOOR, QId=191, actorId="RightLeaf", speaker=Ref(s.put("scripts/waypoint", 69, FLOOR + 6)))
    s.put("errands/change", 57, FLOOR + 8, objectId="b58-listens", target=Ref(voice), defaultActive=False)
    s.area("scripts/hide", 60, FLOOR, 1, 8, AnOBJ=Ref(voice))
    s.put("pickups/health", 73.6, FLOOR + 1.4)
    s.area("roadside/clearing", 55.3, FLOOR, 20, 14)
    s.trail(5, FLOOR + 1.4, 4)
    s.trail(35, FLOOR + 1.4, 3)
    s.lantern(3, FLOOR)
    s.lantern(28, FLOOR)
    s.lantern(50.6, FLOOR)
    s.lantern(89, FLOOR, mirrored=True)
    s.grass(583)
    return s


if __name__ == "__main__":
    for segment in (house(), ladder(), leaf()):
        segment.save()
