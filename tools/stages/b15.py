"""The First Gate, at ten: all that the hills have taught, a few steps each, and then half a gate across the whole road."""
from tiled import Segment, Ref

RED = "#F0C4BC"


def road():
    """The hermit of the first evening sits at his shrine. Then once more what the hills have taught: stones, a beam, a green seal, hammers, a kite."""
    s = Segment("b15-1-road", 146, 34, RED)
    s.ground((0, 5), (28, 5), (28, 1), (46, 1), (46, 5), (88, 5), (92, 7), (104, 7))
    s.ground((124, 8), (146, 8))
    s.put("people/shrine", 14, 5, words="Have a rest. The road won't run off.")
    s.put("checkpoint", 23, 5)
    s.area("thorns", 28, 1, 18, 0.7)
    s.put("platforms/sinking-stone", 31, 4)
    s.put("platforms/sinking-stone", 35.6, 4)
    s.put("birds/lone-heron", 31, 5)
    s.put("hooks/bar", 41.4, 6.4)
    s.arc("coin", 32, 34.8, 7, 0.8, 3)
    s.arc("coin", 37, 45, 9.4, 0.6, 5)
    s.foe("archer", 58, 5)
    s.foe("knifer", 62, 5)
    s.area("plank", 53, 8.4, 4, 0.5)
    s.put("gem", 55, 10)
    s.passage("doors/clay", 70, 5)
    s.put("traps/hammer", 77, 5)
    s.put("traps/hammer", 82.4, 5)
    s.trail(75.6, 6.4, 2)
    s.trail(81, 6.4, 2)
    s.area("abyss", 104, -5, 20, 4)
    s.line("hooks/kite", (105.4, 9.6), (109.4, 11.1), (114.4, 12), (121, 11.6), (126.4, 10), flyTime=2.5)
    s.arc("coin", 108, 121, 12, 1, 7)
    s.put("jar", 49, 5)
    s.put("jar", 50.1, 5)
    s.put("jar", 95, 7)
    s.put("jar", 128, 8)
    s.put("jar", 129.1, 8)
    s.put("pickups/health", 136, 9.4)
    s.put("breakables/crate", 141, 8)
    s.foe("soldier", 138, 8, hpThayDoi=0.6)
    s.trail(5, 6.4, 3)
    s.trail(131, 9.4, 3)
    s.put("big-coin", 114, 15.4)
    s.lantern(3, 5)
    s.lantern(26, 5)
    s.lantern(48, 5, mirrored=True)
    s.lantern(66, 5)
    s.lantern(101, 7)
    s.lantern(126, 8, mirrored=True)
    s.lantern(143, 8)
    s.side("house", 8, 5)
    s.side("banner", 18.6, 5)
    s.side("scaffold", 63.6, 5)
    s.side("garland", 59, 5)
    s.side("crane", 97, 7)
    s.side("stall", 134, 8)
    s.sides(["bamboo-1", "bamboo-3", "bamboo-2"], [(1.2, 5), (20.6, 5), (52, 5), (86.6, 5), (139.6, 8)])
    s.side("fence", 5.4, 5)
    s.side("bush-1", 25, 5)
    s.side("rocks-1", 74, 5)
    s.side("bush-2", 93.4, 7)
    s.grass(151)
    return s


def stair():
    """The gate's swordsman, alone on a wide stair: three cuts, and the third throws one down. Then nearly everybody whom one has met."""
    s = Segment("b15-2-stair", 148, 36, RED)
    s.ground((0, 8), (10, 8), (10, 9.4), (20, 9.4), (20, 10.8), (46, 10.8), (46, 12.2), (148, 12.2))
    s.put("checkpoint", 5, 8)
    s.put("jar", 13, 9.4)
    s.put("jar", 14.1, 9.4)
    s.foe("swordsman", 36, 10.8)
    s.area("plank", 28, 14.2, 4, 0.5)
    s.put("gem", 30, 15.8)
    s.put("pickups/health", 50, 13.6)
    s.put("checkpoint", 56, 12.2)
    s.passage("doors/gate", 66, 12.2)
    s.fight(78, 12.2, 35.8, "soldier spearman+plain shield-bearer", "goat+plain poisoner+plain", "tumbler+plain mender")
    s.area("plank", 75, 15.4, 4, 0.5)
    s.area("plank", 96, 15.4, 4, 0.5)
    s.area("plank", 85.6, 18.4, 4, 0.5)
    s.put("pickups/health", 87.6, 20)
    s.passage("doors/slab", 112, 12.2)
    s.put("jar", 117, 12.2)
    s.put("jar", 118.1, 12.2)
    s.put("people/trader", 128, 12.2)
    for x in (134.4, 137.4, 140.4):
        s.put("people/light", x, 13, Scale="1.7, 1.7, 1")  # three have gone home already
    s.trail(22, 12.2, 4)
    s.trail(120, 13.6, 4)
    s.put("big-coin", 137.4, 16)
    s.lantern(2, 8)
    s.lantern(22, 10.8)
    s.lantern(48, 12.2)
    s.lantern(63, 12.2)
    s.lantern(115, 12.2, mirrored=True)
    s.lantern(145, 12.2)
    for x, y in ((8.6, 8), (18.6, 9.4), (44.6, 10.8)):
        s.side("banner", x, y)
    s.side("garland", 36, 10.8)
    s.side("stall", 129.4, 12.2)
    s.side("house", 122, 12.2)
    for x in (133, 136, 139):
        s.side("fence", x, 12.2)
    s.sides(["bamboo-2", "bamboo-1", "bamboo-3"], [(1.2, 8), (25, 10.8), (53, 12.2), (60, 12.2), (147, 12.2)])
    s.side("rocks-2", 16.4, 9.4)
    s.side("bush-1", 58.6, 12.2)
    s.grass(152)
    return s


def leaf():
    """Half a gate, which lets nobody by. It would send a greeting to the other half, if anybody got there."""
    s = Segment("b15-3-leaf", 84, 36, RED)
    s.ground((0, 12.2), (84, 12.2))
    s.put("pickups/health", 3, 13.6)
    s.put("checkpoint", 6, 12.2)
    s.put("sign", 9.6, 12.2, key="!", words="strike him from behind")
    s.boss("gate-left", 16, 12.2, width=28, gate=9)
    voice = s.put("people/far-voice", 20.4, 12.2, QId=191, actorId="LeftLeaf", speaker=Ref(s.put("scripts/waypoint", 35.3, 18)))
    s.area("scripts/hide", 22.6, 12.2, 1, 8, AnOBJ=Ref(voice))  # he has no more to say
    s.area("plank", 21, 17.2, 4, 0.5)
    s.area("plank", 37.6, 17.2, 4, 0.5)
    s.put("pickups/health", 23, 18.8)
    s.put("pickups/health", 43.4, 13.6)
    s.put("roadside/first-gate", 30, 12.2, layer="Scenery")
    s.area("roadside/clearing", 17.3, 12.2, 28, 14)
    s.lantern(3, 12.2)
    s.lantern(59, 12.2, mirrored=True)
    s.side("bamboo-2", 1, 12.2)
    s.side("banner", 11.4, 12.2)
    s.side("rocks-1", 8, 12.2)
    s.grass(153)
    return s


if __name__ == "__main__":
    for segment in (road(), stair(), leaf()):
        segment.save()
