"""The Loud Camp, at nine: soldiers who have lost their war, but not their songs. Whoever carries a light must not see you; between the lights it is dark enough."""
from tiled import Segment, Ref

EVENING = "#B8A8D8"


def singer(s, number, x, y):
    """One of the three who keep Ren awake; he sits by his fire until somebody comes."""
    s.put("errands/soldier", x, y, objectiveId=f"KillSoldier0{number}", targetId=f"Q103_Soldier0{number}")


# Under a crown one arrow is deadly, too: who walks with a light on the hero's own ground carries a blade, which he can keep away from.
def watch(s, kind, x, y, **fields):
    s.foe(kind, x, y, observerType="Thuong", **fields)


def barrier():
    """Ren stands at the barrier, with his back to the camp. Behind a fence somebody walks with a light; then one without a fence, and three carts to stand behind."""
    s = Segment("b7-1-barrier", 104, 28, EVENING)
    s.ground((0, 6), (104, 6))
    s.block(31, 10, 15, 0.8)
    s.put("people/ren", 16, 6, QId=103, actorId="Ren")
    s.put("sign", 25, 6, key="!", words="stay out of the light")
    watch(s, "soldier", 38, 10.8, holdsPlace=True, hpThayDoi=0.7)
    s.put("gem", 44, 12.2)
    s.row("coin", [(33 + i * 1.8, 7.4) for i in range(6)])
    s.put("jar", 35, 6)
    s.put("jar", 41, 6)
    s.put("checkpoint", 52, 6)
    s.put("breakables/rock", 60, 6)
    watch(s, "soldier", 73, 6)
    s.area("plank", 65, 9.4, 3, 0.5)
    s.area("plank", 71, 12, 3, 0.5)
    s.area("plank", 77, 9.4, 3, 0.5)
    s.put("gem", 72.5, 13.6)
    s.put("pickups/relic", 87.4, 6, relic="atf004")
    s.put("jar", 84, 6)
    s.put("jar", 98, 6)
    s.put("jar", 99.1, 6)
    s.trail(53.4, 7.4, 4)
    s.arc("coin", 66, 78.6, 11.6, 2.4, 7)
    s.trail(89.4, 7.4, 5)
    s.lantern(4, 6)
    s.lantern(20.4, 6, mirrored=True)
    s.lantern(49, 6)
    s.lantern(101, 6)
    s.side("house", 8, 6)
    s.side("banner", 27.6, 6)
    s.side("cart", 58, 6)
    s.side("cart", 68.6, 6, mirrored=True)
    s.side("cart", 86, 6)
    s.side("scaffold", 38.4, 6)
    s.side("tent", 93, 6)
    for x in (11, 14, 17):
        s.side("fence", x, 6)
    s.sides(["bamboo-1", "bamboo-3", "bamboo-2"], [(2, 6), (23, 6), (47.6, 6), (63, 6), (80, 6), (102.6, 6)])
    s.side("bush-1", 55.4, 6)
    s.side("rocks-1", 76, 6)
    s.side("bush-2", 82, 6)
    s.side("fence", 79.4, 6)
    s.foe("recruit", 81.4, 6, hpThayDoi=0.6)
    s.behind("knifer", 86, 6)  # the third cart has hidden somebody else
    s.grass(71)
    return s


def fire():
    """The first singer finishes his verse. Then two lights that cross, and a dark way over the tents, where two bats live."""
    s = Segment("b7-2-fire", 100, 34, EVENING)
    s.ground((0, 6), (82, 6), (86, 8), (90, 8), (94, 10), (100, 10))
    s.put("places/fire", 15, 6)
    singer(s, 1, 18.4, 6)
    s.put("jar", 24, 6)
    s.put("jar", 25.1, 6)
    s.put("checkpoint", 32, 6)
    watch(s, "soldier", 52, 6)
    watch(s, "soldier", 66, 6)
    s.behind("soldier", 48, 6, 10)
    s.behind("knifer", 59.4, 6, 12)  # whoever walks past the tents is seen from inside; the way over them is quiet
    s.area("plank", 41, 9.4, 3, 0.5)
    s.area("plank", 46.4, 12.6, 5, 0.5)
    s.area("plank", 56, 14, 6, 0.5)
    s.area("plank", 66.4, 12.6, 5, 0.5)
    s.area("plank", 75.6, 9.4, 3, 0.5)
    s.foe("bat", 54, 18.6)
    s.foe("bat", 67, 18.6)
    s.put("scroll", 59, 15.8)
    s.arc("coin", 43, 47, 13.6, 1, 3)
    s.arc("coin", 72.4, 76, 12.6, 1, 3)
    s.put("pickups/health", 88, 9.4)
    s.put("jar", 95.4, 10)
    s.put("jar", 96.5, 10)
    s.trail(5, 7.4, 4)
    s.trail(47, 14.4, 3)
    s.trail(67, 14.4, 3)
    s.put("big-coin", 61.4, 16)
    s.lantern(3, 6)
    s.lantern(34, 6)
    s.lantern(98.6, 10, mirrored=True)
    for x, kind in ((9, "tent"), (48, "tent"), (59, "captains-tent"), (70, "tent")):
        s.side(kind, x, 6)
    s.side("woodpile", 27.6, 6)
    s.side("stump", 21.4, 6)
    s.sides(["bamboo-2", "bamboo-1", "bamboo-3"], [(1, 6), (30, 6), (39, 6), (80, 6), (96, 10)])
    s.side("rocks-2", 12, 6)
    s.side("bush-2", 78, 6)
    s.grass(72)
    return s


def second():
    """The second singer, and an archer who sings the second voice. One hears them from afar, and meets them at a table."""
    s = Segment("b7-3-second", 84, 34, EVENING)
    s.ground((0, 10), (20, 10), (24, 12), (62, 12), (62, 9), (84, 9))
    singer(s, 2, 36, 12)
    s.foe("archer", 48, 12)
    s.put("places/fire", 41, 12)
    s.behind("soldier", 32, 12, 10)
    s.behind("knifer", 52, 12)  # in the tents are those who can't sing
    s.area("plank", 30, 15.4, 3, 0.5)
    s.area("plank", 47, 15.4, 3, 0.5)
    s.put("gem", 48.5, 17)
    s.put("jar", 13, 10)
    s.put("jar", 14.1, 10)
    s.put("jar", 56, 12)
    s.put("breakables/crate", 57.4, 12)
    s.arc("coin", 61, 66, 13, 1, 5)
    s.put("checkpoint", 78, 9)
    s.trail(6, 11.4, 4)
    s.trail(52.4, 13.4, 4)
    s.put("big-coin", 31.5, 17)
    s.lantern(5, 10)
    s.lantern(27, 12)
    s.lantern(59.4, 12, mirrored=True)
    s.lantern(73, 9)
    s.side("tea", 42, 12)
    s.side("tent", 32, 12)
    s.side("tent", 52, 12, mirrored=True)
    s.side("crane", 68, 9)
    s.sides(["bamboo-3", "bamboo-2", "bamboo-1"], [(2, 10), (17, 10), (46, 12), (64, 9), (82, 9)])
    s.side("bush-1", 9, 10)
    s.side("rocks-1", 36.8, 12)
    s.side("bush-2", 76, 9)
    s.grass(73)
    return s


def bridge():
    """A guard with a light walks on a bridge, and nobody looks down: below it hang beams over the gorge."""
    s = Segment("b7-4-bridge", 88, 38, EVENING)
    s.ground((0, 9), (12, 9), (12, 11), (20, 11))
    s.ground((60, 11), (70, 11), (70, 10), (88, 10))
    s.area("abyss", 20, -5, 40, 4)
    s.area("plank", 20, 17.5, 40, 0.5)
    watch(s, "archer", 40, 18, crownMode="LuonLuon")
    s.block(15, 17.2, 5, 0.8)
    s.block(60, 17.2, 6, 0.8)
    s.put("hooks/bar", 25, 10.6)
    s.put("hooks/bar", 29.6, 9.8)
    s.area("plank", 32.6, 7, 3, 0.5)
    s.put("scroll", 34.1, 8.4)
    s.put("hooks/bar", 39, 10)
    s.put("hooks/bar", 44.2, 9.8)
    s.area("plank", 48, 9, 3, 0.5)
    s.put("hooks/bar", 54.6, 10.6)
    s.arc("coin", 25.6, 28.8, 12.4, 0.8, 3)
    s.arc("coin", 40, 43.4, 12.4, 0.8, 3)
    s.put("pickups/relic", 63.6, 18, relic="atf014")
    s.put("jar", 74, 10)
    s.put("jar", 75.1, 10)
    s.arc("coin", 45.6, 54, 12.6, 0.8, 5)
    s.put("big-coin", 62, 19.4)
    s.trail(76.6, 11.4, 4)
    s.lantern(3, 9)
    s.lantern(67.6, 11, mirrored=True)
    s.lantern(80, 10)
    s.sides(["bamboo-1", "bamboo-3"], [(6, 9), (72, 10), (84, 10)])
    s.side("rocks-1", 9.4, 9)
    s.side("bush-1", 78, 10)
    s.foe("soldier", 9.6, 9, hpThayDoi=0.6)
    s.foe("knifer", 71.6, 10, hpThayDoi=0.6)
    s.grass(74)
    s.lookout(66, 18, 6, below=10)
    return s


def tent():
    """The captain's tent. Whoever was not seen meets no crowns. Behind it somebody has boarded up the pay, and the third singer sings to himself."""
    s = Segment("b7-5-tent", 124, 32, EVENING)
    s.ground((0, 10), (10, 10), (14, 8), (124, 8))
    s.put("checkpoint", 5, 10)
    s.passage("doors/gate", 20, 8, "log-tower")
    s.fight(36, 8, 29.8, "soldier+watch archer+plain", "soldier+watch knifer archer+plain")
    s.area("plank", 30, 11.2, 4, 0.5)
    s.area("plank", 48, 11.2, 4, 0.5)
    s.put("pickups/health", 50, 12.6)
    s.passage("doors/slab", 64, 8, "log-tower")
    singer(s, 3, 85.4, 8)  # so far before Ren that he has fallen by the time one gets there
    s.block(72, 11.4, 12, 1.4)
    s.area("roadside/cave", 73.5, 7.8, 9, 3.8, isOpenLeft=True, isOpenRight=True)
    s.put("doors/boards", 73.4, 8)
    s.put("pickups/purse", 78, 9)
    s.put("pickups/purse", 79.4, 9)
    s.put("gem", 81.4, 9.4)
    s.put("people/ren", 98, 8, QId=103, actorId="Ren", triggerCooldown=3.0)
    captain = s.hidden("people/captain", 101, 8, QId=259, actorId="CaptainAtTheBarrier")
    s.put("errands/change", 101, 8, objectId="b7-captain", target=Ref(captain), defaultActive=False)
    s.put("gate", 108, 8)
    s.arc("coin", 102.6, 107, 9.4, 1.4, 6)
    s.lantern(3, 10)
    s.lantern(17, 8)
    s.lantern(60, 8, mirrored=True)
    s.lantern(69, 8)
    s.lantern(90, 8)
    s.lantern(104, 8)
    s.lantern(114, 8, mirrored=True)
    s.side("captains-tent", 41, 8, size=1.25)
    s.side("tent", 29, 8)
    s.side("tent", 53.4, 8, mirrored=True)
    s.side("banner", 23.4, 8)
    s.side("house", 118, 8)
    for x in (93, 96, 99):
        s.side("fence", x, 8)
    s.sides(["bamboo-2", "bamboo-1", "bamboo-3"], [(1, 10), (12, 8.5), (67, 8), (88, 8), (111, 8)])
    s.side("rocks-2", 8, 10)
    s.side("bush-2", 86, 8)
    s.grass(75)
    return s


if __name__ == "__main__":
    for segment in (barrier(), fire(), second(), bridge(), tent()):
        segment.save()
