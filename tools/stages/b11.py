"""The Paper Mill, at ten: hammers pound rags to pulp all night, for the miller has left and the mill has not noticed. Each beat is a door that opens and shuts."""
from tiled import Segment

ROOM = "indoors-road"


def stampers(s, y, *places, beat=0.0):
    """Hammers in a row, each so many seconds behind the last."""
    for i, x in enumerate(places):
        s.put("traps/hammer", x, y, delay=round(beat * i, 2))


def shelves():
    """O-Toki counts empty shelves. A stamper has flattened somebody's coins; then three of them, one after the other."""
    s = Segment("b11-1-shelves", 106, 30)
    s.ground((0, 6), (30, 6), (33, 7.4), (106, 7.4))
    s.put("people/otoki", 16, 6, QId=204, actorId="OToki")
    s.put("sign", 37, 7.4, key="!", words="wait for the hammer")
    stampers(s, 7.4, 45)
    s.trail(43.6, 7.9, 3)
    s.put("jar", 24, 6)
    s.put("jar", 25.1, 6)
    s.put("jar", 53, 7.4)
    s.foe("soldier", 62, 7.4, hpThayDoi=0.8)
    s.area("plank", 56, 11, 5, 0.5)
    s.put("gem", 58.5, 12.6)
    s.arc("coin", 61.6, 66, 12.4, 0.8, 4)
    s.put("checkpoint", 74, 7.4)
    stampers(s, 7.4, 81, 86, 91, beat=0.5)
    s.row("coin", [(83.5, 8.8), (88.5, 8.8)])
    s.put("pickups/health", 98, 8.8)
    s.put("jar", 101, 7.4)
    s.put("jar", 102.1, 7.4)
    s.trail(5, 7.4, 3)
    s.trail(66, 8.8, 4)
    s.put("big-coin", 94.6, 8.8)
    s.lantern(3, 6)
    s.lantern(28, 6, mirrored=True)
    s.lantern(49, 7.4)
    s.lantern(71, 7.4)
    s.lantern(95.6, 7.4)
    s.stand(("shelves", 10, 6), ("shelves", 18.4, 6), ("bales", 54, 7.4), ("loom", 66.6, 7.4), ("bales", 98.6, 7.4), folder=ROOM)
    s.foe("soldier", 50, 7.4, hpThayDoi=0.6)
    s.foe("archer", 57.2, 11.5, hpThayDoi=0.6, holdsPlace=True)
    s.foe("soldier", 97, 7.4, hpThayDoi=0.6)
    s.grass(111)
    return s


def vats():
    """Sheets over a vat, and stampers that fall on them. The dyer throws red flasks: one on the flat, one on the rim of a vat, under which it is dry."""
    s = Segment("b11-2-vats", 106, 32)
    s.ground((0, 7.4), (12, 7.4), (12, 3), (38, 3), (38, 7.4), (106, 7.4))
    s.area("water/pond", 12, 3, 26, 3.6, openSides=True, tint="#FFD0B8")
    for x in (14.4, 23, 31.4):
        s.area("plank", x, 6.9, 5.4, 0.5)
    stampers(s, 7.4, 17.8, 34.8, beat=0.9)
    s.arc("coin", 19.8, 23, 9.4, 0.6, 3)
    s.put("gem", 25.7, 9)
    s.arc("coin", 28.4, 31.4, 9.4, 0.6, 3)
    s.put("jar", 42, 7.4)
    s.put("jar", 43.1, 7.4)
    s.foe("poisoner", 56, 7.4, hpThayDoi=0.7)
    s.put("breakables/crate", 48, 7.4)
    s.area("plank", 50.6, 11, 4, 0.5)
    s.block(72, 10.8, 12, 1.4)
    s.foe("poisoner", 78, 12.2)
    s.put("scroll", 79, 8.8)
    s.area("roadside/cave", 72, 7, 12, 4.4)
    s.area("plank", 66, 10.6, 3, 0.5)
    s.put("gem", 82.6, 13.8)
    s.put("pickups/health", 92, 8.8)
    s.put("jar", 96, 7.4)
    s.put("jar", 97.1, 7.4)
    s.trail(60, 8.8, 4)
    s.trail(86, 8.8, 4)
    s.put("big-coin", 52.6, 12.6)
    s.lantern(3, 7.4)
    s.lantern(40, 7.4)
    s.lantern(62.6, 7.4, mirrored=True)
    s.lantern(88, 7.4)
    s.lantern(103, 7.4, mirrored=True)
    s.stand(("vat", 46, 7.4), ("drying", 67, 7.4), ("vat", 94, 7.4), folder=ROOM)
    s.foe("soldier", 45.6, 7.4, hpThayDoi=0.6)
    s.foe("soldier", 89.6, 7.4, hpThayDoi=0.6)
    s.foe("knifer", 100, 7.4, hpThayDoi=0.6)
    s.grass(112)
    s.lookout(84, 12.2)
    return s


def race():
    """The millrace, with logs that thunder down it; the wheel's hub, for whoever rides a paddle; a cellar under water. And one bee behind boards, which one knife stops."""
    s = Segment("b11-3-race", 116, 34)
    s.ground(
        (0, 7.4),
        (10, 7.4),
        (11.4, 6.9),
        (17.4, 6.9),
        (18.4, 6.9),
        (24.4, 6.9),
        (25.4, 6.9),
        (31.4, 6.9),
        (33, 7.4),
        (50, 7.4),
        (50, 2),
        (58, 2),
        (58, 7.4),
        (116, 7.4),
    )
    for x in (14.4, 21.4, 28.4):
        s.put("water/shallows", x, 6.9, isOpenLeft=x > 15, isOpenRight=x < 28)
    for x in (14.4, 21.4, 28.4):
        s.put("traps/log", x, 6.9)
    s.arc("coin", 12, 31, 8.6, 0.8, 9)
    s.shuttle("platforms/shuttle", 38.6, 8, (0, 8), speed=2.0)
    s.put("roadside/wheel", 43, 7.4, layer="Scenery", Scale="2.6, 2.6, 1")
    s.area("plank", 41.4, 15.4, 3.4, 0.5)
    s.put("scroll", 43.1, 17)
    s.row("coin", [(38.6, 10.4 + i * 1.8) for i in range(3)])
    s.area("water/pond", 50, 2, 8, 2.6, openSides=True)
    s.put("pickups/relic", 54, 4.4, relic="atf024")
    s.put("checkpoint", 65, 7.4)
    s.put("sign", 70, 7.4, key="S", words="bees kill, so throw first")
    s.put("doors/boards", 77, 7.4)
    s.block(75.4, 11, 3.2, 23)
    s.put("enemies/bee", 91, 7.6)
    s.put("jar", 96, 7.4)
    s.put("jar", 97.1, 7.4)
    s.put("pickups/health", 102, 8.8)
    s.put("gem", 107, 8.8)
    s.trail(60, 8.8, 2)
    s.trail(80, 8.8, 5)
    s.put("big-coin", 54, 9)
    s.lantern(4, 7.4)
    s.lantern(35, 7.4)
    s.lantern(61.4, 7.4, mirrored=True)
    s.lantern(84, 7.4)
    s.lantern(111, 7.4)
    s.stand(("paper-wall", 86, 7.4), ("paper-wall", 89, 7.4), ("paper-wall", 92, 7.4), ("desk", 104, 7.4), folder=ROOM)
    s.foe("soldier", 47, 7.4, hpThayDoi=0.6)
    s.foe("soldier", 110, 7.4, hpThayDoi=0.6)
    s.grass(113)
    return s


def beat():
    """Two stampers, one beat apart: whoever goes with the first is too early. Behind them stands the ink."""
    s = Segment("b11-4-beat", 92, 32)
    s.ground((0, 7.4), (30, 7.4), (30, 9.4), (92, 9.4))
    s.put("checkpoint", 8, 7.4)
    stampers(s, 7.4, 17.4, 21, beat=1.3)
    s.put("errands/ink", 25, 7.4)
    s.put("gem", 27.4, 8.8)
    s.foe("archer", 44, 9.4)
    s.area("plank", 36, 12.8, 4, 0.5)
    s.area("plank", 45, 13, 4, 0.5)
    s.put("jar", 50, 9.4)
    s.put("jar", 51.1, 9.4)
    stampers(s, 9.4, 60, 64, 68, 72, beat=0.65)
    s.row("coin", [(62, 10.8), (66, 10.8), (70, 10.8)])
    s.put("enemies/bee", 84, 12)
    s.put("jar", 80, 9.4)
    s.trail(11, 8.8, 3)
    s.trail(52.6, 10.8, 4)
    s.put("big-coin", 47, 14.6)
    s.lantern(4, 7.4)
    s.lantern(28.6, 7.4)
    s.lantern(56, 9.4)
    s.lantern(77, 9.4, mirrored=True)
    s.lantern(90, 9.4)
    s.stand(("vat", 25, 7.4), ("drying", 40, 9.4), ("bales", 52, 9.4), ("cabinets", 85, 9.4), folder=ROOM)
    s.foe("soldier", 37, 9.4, hpThayDoi=0.6)
    s.foe("knifer", 54.4, 9.4, hpThayDoi=0.6)
    s.foe("soldier", 78, 9.4, hpThayDoi=0.6)
    s.grass(114)
    return s


def loft():
    """A fight between two stampers that keep working. The paper lies on the drying loft, before the moon. Somebody hums in the wall."""
    s = Segment("b11-5-loft", 122, 36)
    s.ground((0, 9.4), (122, 9.4))
    s.put("checkpoint", 6, 9.4)
    s.passage("doors/gate", 14, 9.4)
    s.fight(18, 9.4, 39.8, "soldier poisoner+plain knifer+plain", "poisoner+plain archer+plain hammerer+plain")
    stampers(s, 9.4, 26, 42, beat=1.3)
    s.area("plank", 30, 12.8, 8, 0.5)
    s.area("plank", 21, 15.4, 4, 0.5)
    s.area("plank", 43, 15.4, 4, 0.5)
    s.put("pickups/health", 34, 14.4)
    s.passage("doors/slab", 56, 9.4)
    s.area("plank", 62, 12.8, 4, 0.5)
    s.area("plank", 67, 16, 10, 0.5)
    s.put("errands/paper", 72, 16.5)
    s.arc("coin", 64, 69, 14.4, 1.2, 4)
    s.put("people/otoki", 86, 9.4, QId=204, actorId="OToki", triggerCooldown=3.0)
    s.put("gate", 104, 9.4)
    s.arc("coin", 92, 100, 10.8, 1.4, 6)
    s.put("jar", 80, 9.4)
    s.put("jar", 81.1, 9.4)
    s.lantern(10, 9.4)
    s.lantern(60, 9.4)
    s.lantern(90, 9.4)
    s.lantern(112, 9.4, mirrored=True)
    s.stand(("stairs", 72, 9.4), ("portrait", 75.4, 16.5), ("shelves", 94.6, 9.4), ("bales", 116, 9.4), folder=ROOM)
    s.foe("soldier", 76, 9.4, hpThayDoi=0.6)
    s.grass(115)
    return s


if __name__ == "__main__":
    for segment in (shelves(), vats(), race(), beat(), loft()):
        segment.save()
