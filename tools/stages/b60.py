"""How It Ends: the village of the first evening, built by somebody who had only seen it through a window, and the man who lit the lamps."""
from tiled import Segment, Ref

LAMPS = ["gensai", "ren", "suzu", "mai", "otoki", "tam", "hoa", "lanh", "captain", "bride", "phuc", "binh", "dao", "vinh", "ba-and-tu"]


def flats(s, *pieces, **fields):
    s.stand(*pieces, folder="ember-road", **fields)


def street():
    """The same street, out of boards. A bell rings, and two come who are out of breath; it rings again before one has got it back."""
    s = Segment("b60-1-street", 112, 30)
    s.ground((0, 5), (27, 5), (33, 6.5), (41, 6.5), (41, 8.3), (47, 8.3), (47, 6.5), (112, 6.5))
    s.put("sign", 14.4, 5, key="←  →", words="run")
    s.put("jar", 30, 5.7)
    s.put("jar", 43, 8.3)
    s.put("jar", 44.1, 8.3)
    s.put("checkpoint", 53, 6.5)
    s.passage("doors/gate", 62, 6.5)
    s.fight(67, 6.5, 36.8, "soldier+plain bone-swordsman+plain", "spearman+plain centaur+plain", "soldier+plain golem+plain")
    s.area("plank", 71, 9.7, 4, 0.5)
    s.area("plank", 87, 9.7, 4, 0.5)
    s.put("pickups/health", 89, 11.2)
    s.put("indoors-road/bell", 81, 6.5, layer="Scenery")
    flats(s, ("flat-bamboo", 69, 6.5), ("flat-bamboo", 94.6, 6.5))
    s.passage("doors/slab", 102, 6.5)
    s.trail(17, 6.3, 4)
    s.arc("coin", 39.6, 43, 9.1, 1.4, 4)
    s.trail(105, 7.9, 3)
    s.put("pickups/health", 104, 7.9)
    s.put("pickups/health", 73, 11.2)
    s.put("pickups/health", 78, 7.9)
    s.lantern(5.6, 5)
    s.lantern(31, 6)
    s.lantern(50, 6.5, mirrored=True)
    s.lantern(65.4, 6.5)
    s.lantern(97, 6.5, mirrored=True)
    flats(s, ("flat-house", 10, 5), ("flat-house", 21, 5), ("flat-house", 37, 6.5), ("flat-house", 54, 6.5))
    flats(s, ("flat-bamboo", 1.5, 5), ("flat-bamboo", 28.5, 5.2), ("flat-bamboo", 48.6, 6.5), ("flat-house-back", 107.4, 6.5))
    s.side("fence", 15, 5)
    s.side("fence", 25, 5)
    s.stand(("hook-window", 44, 8.3), ("painted-door", 25, 5), ("hook-window", 59, 6.5), ("as-day", 109, 6.5), folder="gorge-road")
    s.grass(601)
    return s


def house():
    """The last house is hers. It has been built with particular care, and there is light in it."""
    s = Segment("b60-2-house", 84, 32)
    s.ground((0, 6.5), (12, 6.5), (16, 8), (84, 8))
    s.put("pickups/health", 18, 9.4)
    s.put("people/trader", 24, 8)
    s.put("jar", 33, 8)
    s.put("jar", 34.1, 8)
    s.put("breakables/crate", 36, 8)
    s.foe("soldier", 12, 6.5, hpThayDoi=0.5)
    s.foe("spearman", 50, 8, hpThayDoi=0.5)  # they come too late for the bell
    s.put("people/lamplighter-bench", 45, 8, layer="Scenery")
    s.put(
        "errands/change",
        70,
        13,
        objectId="b60-vinh",
        target=Ref(s.hidden("people/vinh", 70, 8, QId=456, actorId="VinhAtTheEnd", triggerCooldown=3.0)),
        defaultActive=False,
    )  # if he has had his pause
    s.put("checkpoint", 18.4, 8)
    s.put("pickups/health", 34.6, 9.4)
    s.put("checkpoint", 78, 8)
    s.trail(49, 9.4, 5)
    s.trail(5, 7.9, 4)
    s.put("big-coin", 56, 13.8)
    s.area("plank", 54.4, 12, 3, 0.5)
    for x in (20, 30, 40, 62, 72):
        s.lantern(x, 8, mirrored=x > 50)
    s.side("house", 54, 8, size=1.3)
    s.side("garland", 36, 8)
    s.side("garland", 68, 8)
    s.side("stall", 25.4, 8)
    s.sides(["bamboo-2", "bamboo-1"], [(3, 6.5), (17.6, 8), (48, 8), (81, 8)])
    s.side("bush-1", 59.6, 8)
    s.side("fence", 46.6, 8)
    s.side("fence", 63, 8)
    s.grass(602)
    return s


def lord():
    """He sits before a white sheet. Along the street burn the lamps of those who came along; after a while he calls them, from the far end on."""
    s = Segment("b60-3-lord", 76, 34)
    s.ground((0, 8), (76, 8))
    s.boss("boss", 12, 8, width=34, gate=9)
    left = 13.3
    s.area("plank", left + 6.4, 11, 5, 0.5)
    s.put("sights/home-flame", left + 8.4, 10.4)
    s.side("house", left + 9, 8, size=1.2)
    flats(s, ("last-page", left + 21, 8.4))
    lamps = [s.put("scenery/lantern", left + x, 8) for x in (2, 17, 32.6)]
    end = s._add("Things", name="end", point=True, **s._at(left + 32.6, 12.2))
    s.put("hooks/line", left - 0.6, 13, endPoint=Ref(end))  # they hang on one string, from the gatehouse to the last lantern
    for i, who in enumerate(LAMPS):
        lamp = s.hidden(f'people/lamp-{who.split("-")[0]}', round(left + 3.2 + i * 2, 2), round(12.9 - i * 0.05, 2), Scale="1.6, 1.6, 1")
        lamps.append(lamp)
        s.put("errands/change", left + 3, 12, objectId=f"light-{who}", target=Ref(lamp), defaultActive=False)
    s.area("sights/nightfall", left - 32, -8, 130, 60, edge=16.0, **{f"lamps[{i}]": Ref(lamp) for i, lamp in enumerate(lamps)})
    s.put("pickups/health", left + 6, 9.4)
    s.put("pickups/health", left + 17, 9.4)
    s.put("pickups/health", left + 29, 9.4)
    s.lantern(3, 8)
    s.side("bamboo-2", 6, 8)
    s.side("fence", 8, 8)
    s.side("bamboo-1", 60, 8)
    s.lantern(66, 8)
    s.area("roadside/clearing", left, 8, 34, 14)
    s.grass(603)
    return s


if __name__ == "__main__":
    for segment in (street(), house(), lord()):
        segment.save()
