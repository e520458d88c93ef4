"""New Year Twice, at midnight: the front of the lion went left and the back went right. It was agreed to begin the year again."""
from tiled import Segment
from b16 import snow, winter

ICE = "#C4CCF0"
PINK = "#FFB8D0"  # for what was drawn for a blue night


def feast(s, *pieces):
    s.stand(*pieces, folder="capital-road")


def street():
    """Lions hang over the street in halves. Dancers come in twos: when the front one lands, the back one jumps. Then three."""
    s = Segment("b18-1-street", 162, 30, ICE)
    s.ground((0, 5), (48, 5), (52, 6.4), (86, 6.4), (86, 8), (162, 8))
    s.put("people/lantern-seller", 16.6, 5)
    s.put("sights/writing", 18, 6.2, layer="Scenery", words="half price", size=0.36)
    s.put("checkpoint", 27, 5)
    s.foe("tumbler", 39, 5)
    s.foe("tumbler", 44, 5)
    s.area("plank", 34, 8.4, 4, 0.5)
    s.area("plank", 45, 8.4, 4, 0.5)
    s.put("gem", 47, 10)
    s.arc("coin", 38.4, 44.6, 10, 1, 5)
    s.foe("bat", 36, 10.4, hpThayDoi=0.6)
    s.foe("bat", 69, 15, hpThayDoi=0.6)
    s.foe("archer", 100, 8, hpThayDoi=0.6, holdsPlace=True)  # two sleep in the garlands
    s.foe("tumbler", 64, 6.4)
    s.foe("old-tumbler", 69, 6.4)
    s.foe("tumbler", 74, 6.4)
    s.area("plank", 60, 9.8, 4, 0.5)
    s.area("plank", 72, 9.8, 4, 0.5)
    s.area("plank", 66, 13, 4, 0.5)
    s.put("big-coin", 68, 14.6)
    s.put("pickups/relic", 91, 8, relic="atf009")
    s.put("jar", 94, 8)
    s.put("jar", 95.1, 8)
    s.put("jar", 96.2, 8)
    s.put("pickups/health", 104, 9.4)
    s.put("breakables/crate", 112, 8)
    s.put("checkpoint", 116, 8)
    s.passage("doors/gate", 123, 8)
    s.fight(126, 8, 28, "tumbler+plain bat+plain", "archer+plain tumbler+plain bone-swordsman+plain", "bone-swordsman+plain tumbler+plain")
    s.area("plank", 129, 11.4, 4, 0.5)
    s.area("plank", 142.4, 11.4, 4, 0.5)
    s.put("pickups/health", 144.4, 13)
    s.passage("doors/slab", 152.2, 8)
    s.trail(5, 6.4, 4)
    s.trail(54, 7.8, 3)
    s.trail(106, 9.4, 3)
    s.lantern(3, 5)
    s.lantern(24.6, 5)
    s.lantern(50, 5.6, mirrored=True)
    s.lantern(84, 6.4)
    s.lantern(119, 8)
    s.lantern(160, 8, mirrored=True)
    s.stand(("lion-front", 32, 5.6), ("lion-back", 57, 7), ("lion-back", 88.6, 8.6), ("lion-front", 93.4, 8.6), folder="frost")
    feast(s, ("garland", 38, 5), ("umbrellas", 78.6, 6.4), ("garland", 69, 6.4))
    snow(
        s,
        ("flags", 8, 5),
        ("drift-1", 21, 5),
        ("drift-2", 55, 6.4),
        ("drift-1", 82, 6.4),
        ("cedar-2", 1.2, 5),
        ("cedar-1", 24, 5),
        ("cedar-3", 51, 6),
        ("cedar-2", 80.6, 6.4),
        ("cedar-1", 109, 8),
    )
    winter(s, ("calendars", 18, 5), ("house-2", 19.6, 5), ("house-1", 60, 6.4), ("year-lamps", 45, 5), ("house-2", 99, 8), ("house-1", 112, 8), Colour=PINK)
    s.grass(181)
    return s


def braziers():
    """Braziers along the parade breathe to both sides at once, and two dance between them. Behind a lit window somebody fries cakes for both years."""
    s = Segment("b18-2-braziers", 112, 32, ICE)
    s.ground((0, 8), (60, 8), (64, 9.4), (112, 9.4))
    for x in (13, 24, 35, 46):
        s.put("traps/brazier", x, 8)
    s.put("checkpoint", 4.6, 8)
    s.put("checkpoint", 63, 9)
    s.foe("tumbler", 29.6, 8, hpThayDoi=0.6)
    s.foe("old-tumbler", 40.6, 8, hpThayDoi=0.6)
    s.put("pickups/health", 7, 9.4)
    s.put("pickups/health", 40.5, 13)
    s.foe("archer", 60, 8, hpThayDoi=0.6, holdsPlace=True)
    s.foe("bat", 70, 16, hpThayDoi=0.6)
    s.foe("tumbler", 93, 9.4, hpThayDoi=0.6)
    for x in (17, 28, 39):
        s.area("plank", x, 11.4, 3, 0.5)
    s.put("coin", 18.5, 13)
    s.put("coin", 29.5, 13)
    s.put("gem", 29.5, 14.6)
    s.put("jar", 52, 8)
    s.put("jar", 53.1, 8)
    s.put("pickups/health", 57, 9.4)
    s.put("people/trader", 82, 9.4)
    s.put("people/noodle-cook", 75.4, 9.4)
    s.put("ability-checkpoint", 101, 9.4)
    s.put("pickups/health", 106, 10.8)
    s.put("pickups/relic", 75.4, 13.8, relic="atf019")
    s.area("plank", 66, 12.8, 3, 0.5)
    s.put("jar", 90, 9.4)
    s.put("jar", 91.1, 9.4)
    s.trail(4, 9.4, 3)
    s.trail(64.6, 10.8, 3)
    s.trail(84.6, 10.8, 3)
    s.put("big-coin", 96, 14)
    s.lantern(2.4, 8)
    s.lantern(55, 8, mirrored=True)
    s.lantern(79, 9.4)
    s.lantern(98, 9.4)
    s.lantern(109, 9.4)
    snow(
        s,
        ("flags", 18.6, 8),
        ("flags", 40.6, 8),
        ("drift-1", 49.4, 8),
        ("drift-2", 87, 9.4),
        ("cedar-1", 6, 8),
        ("cedar-3", 50, 8),
        ("cedar-2", 59, 8),
        ("cedar-1", 104.4, 9.4),
    )
    s.stand(("lion-back", 93, 10), folder="frost")
    feast(s, ("drum", 88, 9.4))
    winter(s, ("cakes", 75.4, 9.4), ("house-1", 68, 9.4), ("year-lamps", 88, 9.4), Colour=PINK)
    s.grass(182)
    return s


def lion():
    """The end of the street: a plank five high at either side, so that none is in the way of a leap. First it is the front's turn."""
    s = Segment("b18-3-lion", 90, 36, ICE)
    s.ground((0, 9.4), (90, 9.4))
    s.boss("lion-cousins", 12, 9.4, width=32, gate=14)
    s.area("views/new-year", 13.3, 9.4, 32, 14)
    s.area("plank", 14, 14.4, 4, 0.5)
    s.area("plank", 40.6, 14.4, 4, 0.5)
    s.put("jar", 66, 9.4)
    s.put("jar", 67.1, 9.4)
    s.arc("coin", 48, 56, 10.8, 1.6, 7)
    s.put("big-coin", 72, 11)
    s.lantern(3, 9.4)
    s.lantern(50, 9.4)
    s.lantern(64, 9.4, mirrored=True)
    s.stand(("lion-front", 70, 10), folder="frost")
    snow(s, ("steps", 80, 9.4), ("cedar-2", 1, 9.4), ("cedar-1", 54, 9.4), ("drift-1", 7, 9.4))
    feast(s, ("garland", 61, 9.4))
    s.grass(183)
    return s


if __name__ == "__main__":
    for segment in (street(), braziers(), lion()):
        segment.save()
