"""Above the Clouds, at dawn: the road ends at the edge of a cloud, and air rises beyond it. A wedding has ridden on, and takes whoever follows for somebody who is chasing it."""
from tiled import Segment, Ref

SKY, DAY = "sky-road", "daylight-road"


def stand(s, *pieces, **fields):
    s.stand(*pieces, folder=SKY, **fields)


def shaft(s, x, foot, top, coins=3):
    """Rising air, with coins where one leaves it."""
    s.area("wind/updraft", x, foot, 3.4, top - foot)
    if coins:
        s.row("coin", [(x + 1.7, top - 0.4 - i * 1.8) for i in range(coins)])


def edge():
    """The bride looks back. Her guests come up a ladder, from the door by which one has left the snow. A first shaft beside the bank, and one that ends at a terrace."""
    s = Segment("b31-1-edge", 136, 44)
    s.ground(
        (0, 16),
        (6, 16),
        (6, 2),
        (22, 2),
        (22, 16),
        (58, 16),
        (60, 12),
        (65.4, 12),
        (65.4, 20),
        (88, 20),
        (89, 16),
        (94, 16),
        (94, 28),
        (120, 28),
        (120, 24),
        (126, 24),
        (126, 20),
        (136, 20),
    )
    s.block(11, 8, 11, 8)
    s.area("roadside/cave", 5.6, 1.6, 16.8, 13.75)
    s.pit(5.8, 11.2, 16)
    s.stand(("snow-door", 17, 2), folder=DAY)
    s.put("gem", 17, 3.4)
    s.put("jar", 13, 2)
    s.put("jar", 20.4, 2)
    s.put("scenery/lantern", 14.8, 2, layer="Scenery")
    s.put("people/wedding-guest", 24.6, 16, QId=303, actorId="WeddingGuest", triggerCooldown=3.0)
    s.put("people/wedding-guest", 9.2, 11.6, layer="Scenery")
    s.put("people/wedding-horn", 9.2, 7, layer="Scenery")
    s.stand(("ladder", 9.2, 2), folder=DAY)
    near = s.put("people/bride-rides", 42, 16, QId=303, actorId="Bride", triggerCooldown=3.0)
    s.put("errands/change", 42, 18, objectId="b31-bride-near", target=Ref(near), defaultActive=True)
    s.put("errands/change", 42, 19, objectId="b31-bride-rides-on", target=Ref(s.hidden("daylight/bride-rides-on", 42, 16)), defaultActive=False)
    s.put("errands/second-try", 29, 16, questId=303)
    s.put("sign", 54, 16, key="→", words="ride up, then run")
    shaft(s, 61.6, 12, 24)
    s.arc("coin", 66.6, 71, 23, 0.4, 4)
    shaft(s, 90, 16, 29, 4)
    s.put("jar", 76, 20)
    s.put("jar", 77.1, 20)
    s.put("breakables/crate", 84, 20)
    s.foe("soldier", 80.4, 20, hpThayDoi=0.6)
    s.foe("soldier", 103, 28)
    s.area("plank", 82, 25, 4, 0.5)
    s.put("gem", 83.4, 26.6)
    s.put("jar", 112, 28)
    s.put("jar", 113.1, 28)
    s.put("pickups/health", 128, 21.4)
    s.put("big-coin", 123, 25.6)
    s.foe("archer", 115, 28)
    s.foe("knifer", 131, 20)
    s.foe("kite", 124, 38)
    cart = s.shuttle("daylight/cart", 100, 33, (33, 0), speed=4.0)
    s.area("scripts/act", 97, 28, 1, 9, Target=Ref(cart), type="SendMessage", message="DiChuyen")  # some of them are late, and whoever jumps aboard rides along
    s.put("gem", 133, 30.4)
    s.row("coin", [(119 + i * 2.4, 36) for i in range(5)])
    s.trail(29, 17.4, 4)
    s.trail(99, 29.4, 5)
    s.lantern(28, 16)
    s.lantern(50, 16, mirrored=True)
    s.lantern(72, 20)
    s.lantern(98, 28)
    s.lantern(117, 28)
    s.lantern(133, 20)
    stand(
        s,
        ("kite-mast", 36, 16),
        ("fence", 46, 16),
        ("plumes", 31.4, 16),
        ("sheaves", 52, 16),
        ("flags", 80, 20),
        ("plumes", 87, 20),
        ("windmill", 106, 28),
        ("stones-1", 101, 28),
        ("fence", 110, 28),
        ("post-line", 131, 20),
        ("stones-2", 23.6, 16),
    )
    s.grass(311)
    s.stand(("ladder", 9.2, 8.33), folder=DAY)  # the upper half of theirs
    s.lookout(120, 28, below=20)
    return s


def nothing():
    """Three shafts over nothing, five apart, and nobody has to jump. Then somebody from the wedding, on a field between two walls: on a wall he loses you."""
    s = Segment("b31-2-nothing", 142, 44)
    s.ground((0, 20), (14, 20))
    s.ground((42, 21), (51, 21), (51, 26), (54, 26), (54, 21), (84, 21), (84, 26), (87, 26), (87, 21), (117, 21), (117, 26), (120, 26), (120, 21), (142, 21))
    s.area("abyss", 14, -5, 28, 4)
    s.put("checkpoint", 8, 20)
    for x in (15, 23.4, 31.8):
        shaft(s, x, 11, 25)
        s.arc("coin", x + 4.4, x + 7.4, 24, 0.2, 2)
    s.foe("soldier", 50, 21)
    s.put("enemies/centaur", 70, 22.3, isLinhCuoiNgua=True)
    s.put("jar", 45, 21)
    s.put("jar", 46.1, 21)
    s.put("gem", 52.5, 27.6)
    s.put("jar", 85.5, 26)
    s.foe("centaur", 102, 21)
    s.area("plank", 99, 26, 6, 0.5)
    s.foe("archer", 102, 26.5, holdsPlace=True)
    s.put("gem", 118.5, 27.6)
    s.put("pickups/health", 125, 22.4)
    s.foe("soldier", 132, 21)
    s.put("jar", 129, 21)
    s.put("jar", 130.1, 21)
    s.trail(61, 22.4, 4)
    s.trail(93, 22.4, 4)
    s.trail(133, 22.4, 3)
    s.lantern(4, 20)
    s.lantern(48.6, 21)
    s.lantern(56.6, 21, mirrored=True)
    s.lantern(89.6, 21)
    s.lantern(122.6, 21)
    s.lantern(138, 21, mirrored=True)
    stand(
        s,
        ("banner", 11.4, 20),
        ("plumes", 2, 20),
        ("sheaves", 43.4, 21),
        ("hut", 76, 21),
        ("bamboo", 81, 21),
        ("plumes", 66, 21),
        ("bamboo", 93.4, 21),
        ("sheaves", 110, 21),
        ("stones-1", 114, 21),
        ("pine", 134.6, 21),
        ("fence", 127.4, 21),
    )
    s.grass(312)
    s.lookout(120, 26, 3)
    return s


def thorns():
    """A shaft sixteen high ends in thorns, and the road leaves it half-way. Then a terrace with a hole in the clouds, through which one sees a village and ten lanterns."""
    s = Segment("b31-4-thorns", 118, 52)
    s.ground((0, 21), (27, 21), (27, 29.4), (54, 29.4))
    s.ground((62, 29.4), (92, 29.4), (92, 25), (98, 25), (98, 21), (118, 21))
    s.put("checkpoint", 6, 21)
    shaft(s, 22, 21, 35, 0)
    s.row("coin", [(23.7, 24 + i * 1.6) for i in range(4)])
    s.trail(28, 30.8, 3)
    s.area("thorns", 21, 38.4, 5.4, 0.7)
    s.block(21, 39.1, 5.4, 1.4)
    s.foe("kite", 31, 37)
    s.foe("soldier", 41, 29.4)
    s.foe("archer", 50, 29.4)
    s.foe("soldier", 86, 29.4)
    s.foe("knifer", 104, 21)
    s.block(11, 25.4, 6, 1.2)
    s.put("scroll", 12.6, 28)
    s.put("jar", 36, 29.4)
    s.put("jar", 37.1, 29.4)
    s.put("breakables/crate", 47, 29.4)
    s.area("plank", 54, 28.9, 8, 0.5)
    s.stand(("village-below", 58, 29.4), folder=DAY, Scale="0.86, 0.86, 1")
    kite = s.line("hooks/kite", (74, 34.6), (70, 38), (52, 43), (37, 45), flyTime=4.0)
    s.hide()
    s.put("errands/change", 74, 33, objectId="b31-mai-kite", target=Ref(kite), defaultActive=False)
    s.block(29, 41.4, 9, 1.4)
    s.put("gem", 31, 44.2)
    s.put("gem", 33, 44.2)
    s.put("big-coin", 35, 44.2)
    s.put("jar", 80, 29.4)
    s.put("jar", 81.1, 29.4)
    s.put("pickups/health", 88, 30.8)
    s.put("big-coin", 95, 26.6)
    s.put("checkpoint", 110, 21)
    s.trail(53, 30.8, 8)
    s.trail(101, 22.4, 4)
    s.lantern(3, 21)
    s.lantern(19, 21, mirrored=True)
    s.lantern(33, 29.4)
    s.lantern(69, 29.4)
    s.lantern(90, 29.4, mirrored=True)
    s.lantern(106, 21)
    stand(
        s,
        ("windsock", 10, 21),
        ("plumes", 14, 21),
        ("stilt-field", 42, 29.4),
        ("fence", 72, 29.4),
        ("water-wheel", 84, 29.4),
        ("plumes", 77, 29.4),
        ("stones-1", 95, 25),
        ("sheaves", 114, 21),
    )
    s.grass(313)
    s.lookout(92, 29.4, below=21)
    return s


def guard():
    """The rear guard of the wedding. Air rises in the middle, breath by breath: the riders pass below, and one comes down on their backs."""
    s = Segment("b31-3-guard", 82, 44)
    s.ground((0, 21), (82, 21))
    s.passage("doors/gate", 9, 21)
    s.fight(11, 21, 36, "centaur", "archer+plain centaur+plain archer+plain")
    s.area("wind/updraft", 27.3, 21, 3.4, 7.4, blows=4.0, rests=2.4)
    s.row("coin", [(29, 28 - i * 1.8) for i in range(3)])
    s.area("plank", 17, 24.6, 4, 0.5)
    s.area("plank", 37, 24.6, 4, 0.5)
    s.put("pickups/health", 19, 26.2)
    s.put("pickups/health", 39, 26.2)
    s.passage("doors/slab", 45.2, 21)
    s.put("jar", 52, 21)
    s.put("jar", 53.1, 21)
    s.put("pickups/health", 56, 22.4)
    s.foe("soldier", 66, 21)
    s.put("checkpoint", 76, 21)
    s.trail(58, 22.4, 3)
    s.lantern(3, 21)
    s.lantern(50, 21)
    s.lantern(79, 21)
    stand(s, ("banner", 5, 21), ("post-line", 61, 21), ("plumes", 71, 21))
    s.grass(314)
    return s


def race():
    """The wedding's cart goes along the upper edge, and below it the road has two shafts and three fields. Something waits at the finish for fifteen seconds."""
    s = Segment("b31-5-race", 150, 44)
    s.ground((0, 21), (26, 21))
    s.ground((38, 20), (52, 20))
    s.ground((64, 21), (96, 21), (96, 27), (150, 27))
    s.block(88, 25.2, 5.6, 1.8)
    s.area("abyss", 26, -5, 12, 4)
    s.area("abyss", 52, -5, 12, 4)
    s.put("sign", 7, 21, key="→", words="beat the cart")
    s.foe("soldier", 11, 21, hpThayDoi=0.5)  # before the race begins
    cart = s.shuttle("daylight/cart", 22, 27, (64, 0), speed=4.0)
    lights = s.hidden("guides/lives", 22, 30)
    s.area("scripts/show", 14, 21, 1, 8, HienOBJ=Ref(lights))
    s.put("errands/race", 85.5, 27, questId=303, stageId="CatchUp", rival=Ref(cart), lives=Ref(lights))
    gem = s.put("gem", 98, 28.4)
    s.area("scripts/act", 14, 21, 1, 8, Target=Ref(cart), type="SendMessage", message="DiChuyen")
    s.area("scripts/act", 14, 21, 1, 8, Target=Ref(gem), type="BienMat", Delay=17.0)
    shaft(s, 28, 11, 24.6)
    shaft(s, 54, 11, 32)
    s.arc("coin", 32, 39, 23.4, 0.4, 4)
    s.arc("coin", 58, 65, 31, 0.4, 4)
    s.put("jar", 44, 20)
    s.put("breakables/crate", 48, 20)
    s.put("jar", 73, 21)
    s.foe("soldier", 79, 21, hpThayDoi=0.5)
    s.area("roadside/cave", 89.6, 21, 6.8, 5.35, isOpenLeft=True)
    s.pit(93.4, 96.2, 27)
    s.put("scroll", 92.4, 22.4)
    s.put("jar", 91, 21)
    s.area("plank", 80, 23.6, 3, 0.5)
    present = s.hidden("pickups/relic", 84, 27, relic="atf006")
    s.area("scripts/show", 14, 21, 1, 8, HienOBJ=Ref(present), Delay=16.2)  # among those on the cart
    s.put("people/bride", 112, 27, QId=303, actorId="Bride")
    s.put("people/pony", 115, 27)
    s.put("people/groom", 109, 27)
    s.put("gate", 130, 27)
    s.arc("coin", 119, 126, 28.4, 1.4, 6)
    s.put("jar", 102, 27)
    s.put("jar", 103.1, 27)
    s.lantern(4, 21)
    s.lantern(24, 21, mirrored=True)
    s.lantern(41, 20)
    s.lantern(67, 21)
    s.lantern(93, 27)
    s.lantern(122, 27)
    s.lantern(141, 27, mirrored=True)
    stand(
        s,
        ("flags", 10, 21),
        ("sheaves", 18, 21),
        ("plumes", 50, 20),
        ("hut", 74, 21),
        ("plumes", 86.6, 21),
        ("fence", 117, 27),
        ("pine", 137, 27),
        ("stones-1", 147, 27),
    )
    s.stand(("presents", 106, 27), ("wedding-gate", 112, 27), folder=DAY)
    s.grass(315)
    return s


if __name__ == "__main__":
    for segment in (edge(), nothing(), guard(), thorns(), race()):
        segment.save()
