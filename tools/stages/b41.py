"""Cut to Size, at eleven: sheets hang across the road, and a lamp behind each. The largest shadow is the farthest away. One has your size."""
from tiled import Segment, Ref
from b40 import room, tailor, ceiling

FLOOR, TOP = 8, 20


def sheet(s, x, who=""):
    """Nobody sees through it, nothing that is thrown gets through, but a dash does. A lamp behind it shows whoever stands there."""
    s.door("platforms/blind", x, FLOOR, TOP)
    if who:
        tailor(s, (f"shadow-{who}", x - 4.2, FLOOR))


def doll(s, x, wakes, *more):
    """One of his dolls looks at him for a breath, runs straight, once, and folds up. More come one after the other."""
    for i, place in enumerate((x, *more)):
        one = s.hidden("traps/double", place, FLOOR)
        s.area("scripts/show", wakes, FLOOR, 1, 6, HienOBJ=Ref(one), Delay=1.6 * i)


def hurry(s, x):
    """Whoever stands before the sheet for long sees how it is done: dolls run through it, and through him. Then somebody has lost his pins."""
    behind = (x + 1, FLOOR, 2, 6)
    for i in range(6):
        s.lingers(x - 0.5, FLOOR, 15.0 + 4 * i, s.hidden("traps/double", x - 7, FLOOR), behind)
    s.lingers(x - 0.5, FLOOR, 45.0, s.hidden("traps/floor-spikes", x - 1, FLOOR), behind)


def sheets():
    """On the first sheet stands something with claws, as high as the house: it is the cat. Behind the second somebody stands who is hardly larger than his shadow. The third shadow has one's own size."""
    s = Segment("b41-1-sheets", 132, 30)
    s.ground((0, FLOOR), (132, FLOOR))
    ceiling(s, 0, 132)
    s.put("sign", 12, FLOOR, key="D", words="through the sheet")
    s.put("sign", 36.5, FLOOR, key="D  D", words="there and back")
    sheet(s, 22, "cat")
    hurry(s, 22)
    s.put("people/cat", 27, FLOOR)
    s.put("jar", 30, FLOOR)
    s.put("jar", 31.1, FLOOR)
    s.put("checkpoint", 32.8, FLOOR)
    sheet(s, 45, "needle")
    s.foe("thruster", 48.6, FLOOR, hpThayDoi=0.6)
    s.put("gem", 51, FLOOR + 1.4)
    s.foe("soldier", 58, FLOOR, hpThayDoi=0.6)
    s.put("pickups/health", 63, FLOOR + 1.4)
    sheet(s, 76, "self")
    doll(s, 79, 68.4)
    s.arc("coin", 70, 74, FLOOR + 3.4, 0.8, 3)
    doll(s, 92, 81, 95)
    s.arc("coin", 83, 88, FLOOR + 3.4, 0.8, 4)
    s.put("pickups/health", 97, FLOOR + 1.4)
    s.foe("knifer", 103, FLOOR, hpThayDoi=0.6)
    s.foe("soldier", 112, FLOOR, hpThayDoi=0.6)
    s.put("jar", 106, FLOOR)
    s.put("jar", 107.1, FLOOR)
    s.put("breakables/crate", 109.4, FLOOR)
    s.put("pickups/relic", 118, FLOOR, relic="atf002")
    s.put("checkpoint", 126, FLOOR)
    s.put("pickups/health", 122, FLOOR + 1.4)
    s.trail(5, FLOOR + 1.4, 4)
    s.trail(53, FLOOR + 1.4, 3)
    s.lantern(3, FLOOR)
    s.lantern(25, FLOOR)
    s.lantern(55, FLOOR)
    s.lantern(79.4, FLOOR)
    s.lantern(98, FLOOR)
    s.lantern(129.4, FLOOR)
    room(s, ("dummies", 9, FLOOR), ("loom", 66, FLOOR), ("shelves", 88, FLOOR), ("costumes", 113, FLOOR))
    tailor(s, ("pincushion", 60.6, FLOOR), ("button-drawers", 118, FLOOR))
    s.grass(411)
    return s


def workroom():
    """Three sheets and one lamp: one knows where they stand, and they don't know where one comes through. Then some who have blown out the lamp, and what he has cut out of himself, half his size. A chair, and a mirror with a sheet over it."""
    s = Segment("b41-2-workroom", 134, 30)
    s.ground((0, FLOOR), (134, FLOOR))
    ceiling(s, 0, 134)
    sheet(s, 12, "needle")
    s.foe("thruster", 16, FLOOR, hpThayDoi=0.6)
    s.foe("soldier", 19, FLOOR, hpThayDoi=0.6)
    sheet(s, 27, "needle")
    s.foe("thruster", 34, FLOOR, hpThayDoi=0.6)
    sheet(s, 42, "cat")
    s.put("gem", 45, FLOOR + 1.4)
    s.put("pickups/health", 47, FLOOR + 1.4)
    s.put("checkpoint", 50, FLOOR)
    s.door("doors/gate", 57, FLOOR, TOP)
    s.fight(60, FLOOR, 28, "soldier soldier knifer+plain", "snip-copy")
    s.area("sights/nightfall", 55, 0, 34, 30, night=0.72, dusk=0.6, edge=4.0)
    s.area("plank", 70, 11.4, 5, 0.5)
    s.put("gem", 72.5, 13)
    s.door("doors/slab", 86.2, FLOOR, TOP)
    s.put("jar", 92, FLOOR)
    s.put("jar", 93.1, FLOOR)
    s.foe("soldier", 99, FLOOR, hpThayDoi=0.6)
    s.put("people/trader", 111, FLOOR)
    s.put("pickups/relic", 119.4, FLOOR, relic="atf019")
    s.put("checkpoint", 127, FLOOR)
    s.put("pickups/health", 123, FLOOR + 1.4)
    s.trail(102, FLOOR + 1.4, 4)
    s.lantern(4, FLOOR)
    s.lantern(30, FLOOR)
    s.lantern(53, FLOOR)
    s.lantern(90, FLOOR)
    s.lantern(114.6, FLOOR)
    s.lantern(131, FLOOR)
    room(s, ("loom", 17.4, FLOOR), ("dummies", 31.6, FLOOR), ("shelves", 96, FLOOR))
    tailor(s, ("covered-mirror", 106, FLOOR), ("bill", 119.4, FLOOR), ("pincushion", 101, FLOOR), ("measurements", 65, FLOOR))
    s.grass(412)
    return s


def table():
    """The cutting table: no planks. Four acts, always in this order, and in the last of them one meets the dolls again."""
    s = Segment("b41-3-table", 92, 36)
    s.ground((0, FLOOR), (92, FLOOR))
    s.boss("paper-tailor", 12, FLOOR, width=32, gate=14)
    s.area("views/cutting-table", 13.3, FLOOR, 32, 14)
    s.put("jar", 68, FLOOR)
    s.put("jar", 69.1, FLOOR)
    s.arc("coin", 49, 56, FLOOR + 1.4, 1.4, 6)
    s.put("big-coin", 74, FLOOR + 1.4)
    s.lantern(4, FLOOR)
    s.lantern(49, FLOOR)
    s.lantern(66, FLOOR, mirrored=True)
    tailor(s, ("cutting-table", 79, FLOOR), ("paper-self", 73, FLOOR))
    room(s, ("costumes", 87, FLOOR))
    s.grass(413)
    return s


if __name__ == "__main__":
    for segment in (sheets(), workroom(), table()):
        segment.save()
