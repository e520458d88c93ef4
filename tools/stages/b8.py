"""Night Market, at nine: a street of shops with the lanterns out, and two minutes without an enemy. Then it turns out who sits behind some of the stalls."""
from tiled import Segment, Ref

OUT = dict(Colour="#8C9CC4")  # the lanterns of garlands are not lit tonight


def street():
    """Suzu under her silent bell, and neighbours who act as if nothing had happened. The jars between the stalls belong to somebody."""
    s = Segment("b8-1-street", 112, 32)
    s.ground((0, 6), (112, 6))
    s.put("people/suzu", 16, 6, QId=104, actorId="Suzu")
    for who, quest, actor, x in (
        ("melon-seller", 151, "MelonSeller", 31),
        ("noodle-cook", 152, "NoodleCook", 47),
        ("lantern-seller", 153, "LanternSeller", 62),
        ("mask-seller", 154, "MaskSeller", 78.6),
    ):
        s.put(f"people/{who}", x, 6, QId=quest, actorId=actor)
    s.put("people/tax-man", 95, 6, QId=155, actorId="TaxMan")
    s.put("jar", 96.2, 6)
    s.put("people/cat", 54, 6)
    s.put("people/porter", 36.6, 6)
    for x in (26, 27.1, 57, 58.1, 70, 84.4, 85.5, 102, 103.1):
        s.put("jar", x, 6)
    s.put("breakables/basket", 33.4, 6)
    s.put("breakables/basket", 34.4, 6)
    s.put("scroll", 38.8, 7.4)
    for x, y, w in ((44, 9.6, 4), (50.4, 13, 4), (58, 15.6, 6), (68, 13, 4), (75, 9.8, 4)):
        s.area("plank", x, y, w, 0.5)
    s.row("coin", [(46, 11.6), (49, 13.4), (52.4, 15), (57, 17), (61, 17.6), (65, 17), (70, 15), (77, 11.8)])
    s.put("people/child", 62, 16.1, QId=156, actorId="Child")
    s.put("gem", 59.4, 17.6)
    s.trail(22, 7.4, 3)
    s.trail(50, 7.4, 4)
    s.trail(72, 7.4, 4)
    s.trail(89.4, 7.4, 4)
    s.put("big-coin", 75, 15)
    s.stand(
        ("tall-house", 8, 6),
        ("shop", 30, 6),
        ("noodles", 48.6, 6),
        ("tall-house", 61, 6),
        ("masks", 80, 6),
        ("shop", 93, 6),
        ("umbrellas", 71, 6),
        ("signs", 40, 6),
        ("willow", 105, 6),
        ("casks", 66.4, 6),
        ("signs", 87.6, 6),
    )
    s.put("indoors-road/bell", 20, 6, layer="Scenery")
    s.stand(("garland", 39, 6), ("garland", 85, 6), **OUT)
    s.grass(81, each=6)
    return s


def curtain():
    """A canal, a bridge, and a stall that sells nothing and has boots under its table. Coins lead over the roofs."""
    s = Segment("b8-2-curtain", 96, 36)
    s.ground((0, 6), (20, 6), (20, 2.6), (36, 2.6), (36, 6), (70, 6), (70, 8), (96, 8))
    s.area("water/pond", 20, 2.6, 16, 2.8, openSides=True)
    s.area("plank", 22.6, 7, 4, 0.5)
    s.area("plank", 29.4, 7, 4, 0.5)
    s.arc("coin", 21, 35, 9.4, 1.2, 6)
    s.put("checkpoint", 40, 6)
    s.foe("soldier", 10, 6, hpThayDoi=0.6, holdsPlace=True)
    s.foe("soldier", 54, 6, hpThayDoi=0.8)
    s.foe("soldier", 57, 6, hpThayDoi=0.8)
    s.put("breakables/crate", 51, 6)
    s.area("plank", 45, 9.6, 4, 0.5)
    s.area("plank", 51.6, 13, 5, 0.5)
    s.area("plank", 60, 15.6, 5, 0.5)
    s.put("scroll", 62.5, 17.2)
    s.put("coin", 47, 11.4)
    s.put("coin", 54, 14.8)
    s.put("pickups/health", 76, 9.4)
    s.put("jar", 82, 8)
    s.put("jar", 83.1, 8)
    s.trail(7, 7.4, 4)
    s.trail(60.6, 7.4, 4)
    s.trail(85, 9.4, 4)
    s.put("big-coin", 28, 4.2)
    s.stand(
        ("tall-house", 11, 6),
        ("boat", 28, 5.4),
        ("shop", 55, 6),
        ("willow", 41.6, 6),
        ("willow", 17, 6),
        ("tall-house", 80, 8),
        ("signs", 66, 6),
        ("drum", 90, 8),
    )
    for x in (37.4, 40.6):
        s.stand(("railing", x, 6))
    s.stand(("garland", 64, 6), **OUT)
    s.lantern(72.4, 8)
    s.foe("knifer", 45.6, 10.1, hpThayDoi=0.6)
    s.foe("archer", 55.8, 13.5, hpThayDoi=0.6, holdsPlace=True)
    s.foe("bat", 78, 15)
    s.foe("soldier", 88, 8, hpThayDoi=0.6)
    s.grass(82, each=6)
    return s


def butcher():
    """The butcher's axe flies out and comes home, so there is a counter to duck behind. Then a lane with jars on both sides, and the same axe."""
    s = Segment("b8-3-butcher", 92, 34)
    s.ground((0, 8), (10, 8), (10, 6), (66, 6), (66, 8), (92, 8))
    s.put("sign", 6, 8, key="!", words="the axe comes back")
    s.put("checkpoint", 14, 6)
    s.put("breakables/rock", 22, 6)
    s.foe("goat", 33, 6, hpThayDoi=0.7)
    s.area("plank", 24.4, 9.4, 4, 0.5)
    s.put("gem", 26.4, 11)
    for x in (46, 47.1, 49, 56, 57.1, 59, 60.1):
        s.put("jar", x, 6)
    s.foe("goat", 58, 6)
    s.area("plank", 50, 9.8, 5, 0.5)
    s.arc("coin", 48, 57, 11.4, 1.2, 5)
    s.put("errands/bell-tongue", 74, 8)
    s.put("pickups/health", 79, 9.4)
    s.put("people/trader", 86, 8)
    s.trail(37, 7.4, 4)
    s.put("big-coin", 54.4, 11.4)
    s.stand(("shop", 32, 6), ("tall-house", 52, 6), ("casks", 42, 6), ("signs", 18, 6), ("noodles", 86.4, 8), ("willow", 80, 8), ("umbrellas", 62.6, 6))
    s.put("indoors-road/bench", 74, 8, layer="Scenery")
    s.stand(("garland", 23, 6), **OUT)
    s.lantern(69, 8)
    s.foe("soldier", 43.6, 6, hpThayDoi=0.6)
    s.foe("knifer", 53.8, 10.3, hpThayDoi=0.6)
    s.foe("soldier", 63.6, 6, hpThayDoi=0.6)
    s.grass(83, each=6)
    return s


def brawl():
    """Forty jars, and who would break them. At the end of the market Suzu has fallen asleep."""
    s = Segment("b8-4-brawl", 136, 36)
    s.ground((0, 8), (8, 8), (12, 6), (136, 6))
    s.put("checkpoint", 5, 8)
    s.passage("doors/gate", 18, 6)
    s.fight(22, 6, 39.8, "soldier soldier", "goat+plain soldier bat")
    s.area("plank", 26, 9.2, 5, 0.5)
    s.area("plank", 45, 9.2, 5, 0.5)
    s.area("plank", 35, 12.4, 6, 0.5)
    s.put("pickups/health", 38, 14)
    for x in range(24, 53, 2):
        s.put("jar", x + 0.3 * (x % 3), 6)
    for x, y in ((27, 9.7), (28.2, 9.7), (29.4, 9.7), (46, 9.7), (47.2, 9.7), (48.4, 9.7), (36.2, 12.9), (39.8, 12.9)):
        s.put("jar", x, y)
    s.passage("doors/slab", 60, 6)
    s.put("people/trader-rare", 74, 6)
    s.put("people/suzu", 92, 6, QId=104, actorId="Suzu")
    s.put("gate", 110, 6)
    s.area("plank", 100, 14.4, 4, 0.5)
    s.area("plank", 94, 10.6, 4, 0.5)
    s.put("pickups/relic", 102, 14.9, relic="atf023")
    s.row("coin", [(96, 12.4), (99, 14)])
    s.trail(77, 7.4, 5)
    s.trail(112.6, 7.4, 3)
    s.stand(("shop", 72, 6), ("tall-house", 83, 6), ("city-gate", 121, 6), ("willow", 66, 6), ("signs", 88, 6), ("masks", 98, 6), ("drum", 78, 6))
    s.stand(("garland", 90, 6), **OUT)
    s.put("sights/exchange", 98, 6, HienObj=Ref(s.hidden("gem", 98.6, 8.4)))  # one of the masks looks back
    s.lantern(14.6, 6)
    s.lantern(63.4, 6)
    s.lantern(105, 6)
    s.grass(84, each=6)
    return s


if __name__ == "__main__":
    for segment in (street(), curtain(), butcher(), brawl()):
        segment.save()
