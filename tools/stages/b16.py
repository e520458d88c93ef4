"""First Snow, at ten: the road goes on, only white. Now and then somebody has lit a fire, and whoever sits there moves up a little."""
from tiled import Segment, Ref

ICE = "#A9B8E6"


def snow(s, *pieces, **fields):
    s.stand(*pieces, folder="snow-road", **fields)


def winter(s, *pieces, **fields):
    s.stand(*pieces, folder="winter-road", **fields)


def fire(s, x, y, size=1):
    """Warms 6 by 4 for each unit of its size."""
    s.put("places/fire", x, y, **({"Scale": f"{size}, {size}, 1"} if size != 1 else {}))


def fires():
    """Gensai asks where the cold begins. The next fire burns in plain sight, and then one behind each of three hollows; the third has gone out. The fourth is taken."""
    s = Segment("b16-1-fires", 176, 28, ICE)
    s.ground(
        (0, 5),
        (27, 5),
        (31, 6.6),
        (41, 6.6),
        (45, 5),
        (67, 5),
        (67, 2.2),
        (72, 2.2),
        (72, 5),
        (87, 5),
        (87, 2.2),
        (94, 2.2),
        (94, 6.4),
        (109, 6.4),
        (109, 2.2),
        (118, 2.2),
        (118, 6.4),
        (176, 6.4),
    )
    fire(s, 13.4, 5)
    s.put("people/gensai-sits", 16, 5, QId=251, actorId="Gensai")
    lesson = s.put("guides/scroll", 21.4, 5, words="Out here the cold takes your lanterns. Every fire warms you up again.")
    sign = s.hidden("sign", 21.4, 5, key="!", words="warm up at the fires")
    # once is enough; and whoever has found the next fire has understood it, also if he leaves the paper open
    s.area("guides/passed", 61, 5, 2, 10, saveString="first-fires", AnOBJ=Ref(lesson), HienOBJ=Ref(sign))
    s.foe("bone-swordsman", 40, 6.6, hpThayDoi=0.6)
    s.foe("bone-swordsman", 58.6, 5, hpThayDoi=0.6)
    s.foe("bat", 90.5, 12.4, hpThayDoi=0.6)
    s.foe("bat", 113.5, 13, hpThayDoi=0.6)
    s.passage("doors/gate", 137, 6.4)
    s.fight(140, 6.4, 28, "bone-swordsman+plain bat+plain", "bat+plain bone-swordsman+plain archer+plain")
    fire(s, 154, 6.4)
    s.area("plank", 144, 9.8, 4, 0.5)
    s.area("plank", 156, 9.8, 4, 0.5)
    s.put("pickups/health", 158, 11.4)
    s.passage("doors/slab", 166.2, 6.4)
    s.put("jar", 33, 6.6)
    s.put("jar", 34.1, 6.6)
    s.area("plank", 36.6, 10, 3.4, 0.5)
    s.put("gem", 38.3, 11.6)
    s.put("birds/crows", 47, 5)
    s.put("jar", 50, 5)
    fire(s, 56, 5)
    s.put("checkpoint", 61, 5)
    for x, y, width in ((67, 2.2, 5), (87, 2.2, 7), (109, 2.2, 9)):
        s.area("thorns", x, y, width, 0.7)
    s.arc("coin", 67.4, 71.6, 7.4, 1, 4)
    fire(s, 77, 5)
    s.arc("coin", 87.4, 93.4, 8.4, 1.2, 5)
    fire(s, 100, 6.4)
    s.arc("coin", 109.6, 117.4, 9.8, 1.6, 6)
    s.put("places/ashes", 123, 6.4)
    s.put("pickups/relic", 123, 6.4, relic="atf012")
    s.put("jar", 81, 5)
    s.put("jar", 82.1, 5)
    s.put("breakables/crate", 104.6, 6.4)
    s.put("pickups/health", 127, 7.8)
    s.put("checkpoint", 130, 6.4)
    s.trail(23.4, 6.4, 3)
    s.trail(42.6, 7.4, 4)
    s.put("big-coin", 90.6, 12.4)
    s.lantern(3, 5)
    s.lantern(25.4, 5)
    s.lantern(64.4, 5)
    s.lantern(85, 5, mirrored=True)
    s.lantern(106.6, 6.4)
    snow(
        s,
        ("hut", 8, 5),
        ("statues", 39.4, 6.6),
        ("sled", 52, 5),
        ("arch", 44, 5.4),
        ("old-pine", 81, 5),
        ("drift-1", 36, 6.6),
        ("drift-2", 59, 5),
        ("statues", 97, 6.4),
        ("drift-2", 126, 6.4),
    )
    snow(
        s,
        ("cedar-2", 1.4, 5),
        ("cedar-1", 24, 5),
        ("cedar-3", 39.6, 6.6),
        ("cedar-2", 65, 5),
        ("cedar-3", 74.6, 5),
        ("cedar-1", 103, 6.4),
        ("cedar-2", 133, 6.4),
        ("cedar-1", 173.4, 6.4),
    )
    winter(s, ("logs", 13.4, 5), ("logs", 56, 5), ("logs", 77, 5), ("logs", 154, 6.4))
    s.grass(161)
    return s


def icefall():
    """At the edge of the light stands somebody whose blows have no order. Then two, on the steps of a frozen fall; it is boards of ice, and behind it the water is warm."""
    s = Segment("b16-2-icefall", 112, 36, ICE)
    s.ground((0, 6.4), (34, 6.4), (34, 8.8), (46, 8.8), (46, 11.2), (63.2, 11.2), (64.4, 10.7), (70.4, 10.7), (71.6, 11.2), (72, 11.2), (72, 16), (112, 16))
    s.block(58.6, 14.6, 9, 1.4)  # whoever steps into the gap behind it lands in the warm
    fire(s, 6.6, 6.4)
    s.put("checkpoint", 10.4, 6.4)
    s.foe("bone-swordsman", 21, 6.4)
    s.foe("bone-swordsman", 41, 8.8)
    s.foe("bone-swordsman", 53, 11.2)
    s.foe("archer", 97, 16, hpThayDoi=0.6, holdsPlace=True)
    s.foe("bat", 80, 23, hpThayDoi=0.6)
    s.area("plank", 23, 9.8, 4, 0.5)
    s.put("jar", 24.4, 10.3)
    s.put("gem", 25.8, 11.8)
    s.area("plank", 49.6, 14.8, 4, 0.5)
    s.arc("coin", 47, 53, 16.4, 1, 5)
    s.area("roadside/cave", 60.1, 10.6, 6, 4.8, isOpenLeft=True, isOpenRight=True)
    s.put("frost/ice-wall", 59.8, 11.2)
    s.put("water/shallows", 67.4, 10.7)
    s.area("places/warm", 63, 11.2, 8.6, 3)
    s.put("gem", 69.8, 12.6)
    s.put("pickups/purse", 67, 12.4)
    s.put("jar", 76, 16)
    s.put("jar", 77.1, 16)
    s.put("pickups/health", 84, 17.4)
    fire(s, 90, 16)
    s.trail(13, 7.8, 3)
    s.trail(28, 7.8, 3)
    s.put("big-coin", 70, 18.4)
    s.trail(78.6, 17.4, 3)
    s.lantern(3, 6.4)
    s.lantern(31.6, 6.4)
    s.lantern(74.4, 16, mirrored=True)
    s.lantern(104, 16)
    snow(
        s,
        ("icefall", 57, 11.2),
        ("flags", 18, 6.4),
        ("tablets", 97, 16),
        ("drift-1", 28, 6.4),
        ("drift-2", 43.6, 8.8),
        ("drift-1", 82, 16),
        ("fence", 107, 16),
        ("fence", 110, 16),
    )
    snow(s, ("cedar-1", 14.6, 6.4), ("cedar-3", 32, 6.4), ("cedar-2", 37.4, 8.8), ("cedar-3", 48.4, 11.2), ("cedar-1", 79.6, 16), ("cedar-2", 101, 16))
    s.grass(162)
    return s


def dell():
    """A hut with a lit window, and the shrine on its mountain. The largest fire of the road burns in a dell, and three have it; whoever would rather freeze goes round them on a ledge."""
    s = Segment("b16-3-dell", 156, 38, ICE)
    s.ground((0, 16), (48, 16), (48, 12.6), (54, 12.6), (54, 9.4), (128, 9.4), (128, 16), (156, 16))
    s.put("frost/hut", 17, 16)
    s.put("jar", 15.4, 16)
    s.put("jar", 16.5, 16)
    s.put("jar", 17.6, 16)
    fire(s, 19.4, 16, 0.5)
    s.area("plank", 8.6, 19.4, 3, 0.5)
    s.put("pickups/relic", 17, 21, relic="atf018")
    s.put("checkpoint", 38, 16)
    fire(s, 34, 16)
    s.put("people/pilgrim-waits", 31.6, 16)
    for x, width in ((56, 20), (82, 18), (106, 18)):
        s.block(x, 16, width, 0.8)
    s.put("coin", 78.9, 19.6)
    s.put("coin", 103, 19.6)
    s.arc("coin", 76.6, 81.4, 18.6, 1, 3)
    s.arc("coin", 100.6, 105.4, 18.6, 1, 3)
    s.put("jar", 92, 16.8)
    s.put("jar", 68, 16.8)
    s.area("plank", 117, 20.4, 3.4, 0.5)
    s.put("scroll", 118.7, 22)
    s.foe("archer", 96, 16.8, hpThayDoi=0.6, holdsPlace=True)
    s.foe("bat", 79, 20, hpThayDoi=0.6)
    s.foe("archer", 43, 16, hpThayDoi=0.6, holdsPlace=True)
    s.foe("bone-swordsman", 142, 16, hpThayDoi=0.6)
    fire(s, 90, 9.4, 1.9)
    s.foe("bone-swordsman", 79, 9.4)
    s.foe("bone-swordsman", 86, 9.4)
    s.foe("bone-swordsman", 97, 9.4)
    s.put("gem", 90, 14)
    s.put("jar", 72, 9.4)
    s.put("jar", 108, 9.4)
    s.put("jar", 109.1, 9.4)
    s.put("jar", 110.2, 9.4)
    s.put("pickups/health", 115, 10.8)
    s.put("breakables/crate", 121, 9.4)
    s.trail(58, 10.8, 5)
    s.trail(100, 10.8, 4)
    s.trail(41, 17.4, 3)
    s.trail(134, 17.4, 4)
    s.put("big-coin", 126.4, 13.4)
    s.lantern(3, 16)
    s.lantern(44.6, 16)
    s.lantern(65, 9.4)
    s.lantern(124, 9.4, mirrored=True)
    s.lantern(131, 16)
    s.lantern(153, 16, mirrored=True)
    s.area("roadside/clearing", 22, 16, 24, 14)
    s.posts(9.4, 16, 58.6, 73.4, 84.4, 97.6, 108.4, 121.4)
    snow(
        s,
        ("fence", 24, 16),
        ("fence", 27, 16),
        ("fence", 42, 16),
        ("sled", 104, 9.4),
        ("statues", 143, 16),
        ("drift-1", 60, 9.4),
        ("drift-2", 84, 9.4),
        ("drift-1", 119, 9.4),
        ("arch", 147, 16),
    )
    fire(s, 139, 16)
    snow(
        s,
        ("cedar-2", 1.2, 16),
        ("cedar-1", 11, 16),
        ("cedar-3", 63, 9.4),
        ("cedar-3", 75, 9.4),
        ("cedar-3", 113, 9.4),
        ("cedar-2", 136, 16),
        ("cedar-1", 151, 16),
    )
    s.grass(163)
    s.lookout(76, 16.8)
    return s


def niche():
    """A cliff in the wind, from wall to wall, with two bats. Half-way up embers glow in a niche for one."""
    s = Segment("b16-4-niche", 84, 56, ICE)
    s.ground((0, 16), (32, 16), (32, 31), (60, 31), (64, 29), (84, 29))
    s.block(20, 20, 5.4, 3)
    s.block(20, 23, 1.8, 3.4)
    s.block(20, 26.4, 5.4, 6.2)
    fire(s, 6, 16)
    s.put("checkpoint", 10, 16)
    s.put("breakables/rock", 15.4, 16)
    fire(s, 23.7, 23, 0.55)
    s.put("scroll", 31, 25)
    s.foe("bat", 28.6, 29)
    s.foe("bat", 29, 36.4)
    s.row("coin", [(28.7, 18 + i * 1.9) for i in range(6)])
    s.put("gem", 23, 34.2)
    s.foe("archer", 52, 31, hpThayDoi=0.6)
    s.foe("bone-swordsman", 70, 29, hpThayDoi=0.6)
    s.put("jar", 40, 31)
    s.put("jar", 41.1, 31)
    s.put("pickups/health", 48, 32.4)
    s.put("breakables/crate", 55, 31)
    s.arc("coin", 59, 65, 32.4, 1, 5)
    s.trail(12.4, 17.4, 2)
    s.trail(43.4, 32.4, 3)
    s.put("big-coin", 37.6, 36)
    s.lantern(2.6, 16)
    s.lantern(18, 16)
    s.lantern(38, 31, mirrored=True)
    s.lantern(68, 29)
    fire(s, 76, 29)
    s.posts(16, 20, 22.7)
    snow(s, ("bell", 50, 31), ("drift-1", 13, 16), ("drift-2", 45, 31), ("drift-2", 70, 29), ("flags", 72, 29))
    snow(s, ("cedar-1", 4, 16), ("cedar-2", 43, 31), ("cedar-3", 58, 31), ("cedar-1", 81, 29))
    s.grass(164)
    return s


def pass_():
    """Thirty steps of pass, and a fire that warms six of them. The last one is full of people. They move up."""
    s = Segment("b16-5-pass", 132, 48, ICE)
    s.ground((0, 29), (132, 29))
    s.put("checkpoint", 5, 29)
    s.passage("doors/gate", 14, 29)
    s.fight(19, 29, 30, "bone-swordsman bone-swordsman bat+plain", "archer+plain bone-swordsman bone-swordsman+plain archer+plain")
    fire(s, 34, 29)
    s.area("plank", 22, 32.2, 4, 0.5)
    s.area("plank", 39, 32.2, 4, 0.5)
    s.put("pickups/health", 41, 33.8)
    s.passage("doors/slab", 47.2, 29)
    s.foe("bat", 57, 36, hpThayDoi=0.6)
    s.put("jar", 62, 29)
    s.put("jar", 63.1, 29)
    s.put("jar", 64.2, 29)
    fire(s, 82, 29, 1.3)
    for who, x in (
        ("traveller", 74),
        ("salt-merchant", 76.4),
        ("child", 78.4),
        ("pilgrim-counts", 86),
        ("waits-1-asleep", 88.4),
        ("farmer-hoe", 90.6),
        ("cat", 84.2),
    ):
        s.put(f"people/{who}", x, 29)
    s.put("gate", 108, 29)
    s.arc("coin", 97, 104, 30.4, 1.6, 7)
    s.trail(65.6, 30.4, 4)
    s.lantern(2.6, 29)
    s.lantern(11, 29)
    s.lantern(56, 29, mirrored=True)
    s.lantern(94, 29)
    s.lantern(118, 29, mirrored=True)
    snow(s, ("hut", 70, 29), ("sled", 100, 29), ("steps", 124, 29), ("drift-1", 8, 29), ("drift-2", 96.6, 29), ("fence", 113, 29))
    snow(s, ("cedar-2", 1, 29), ("cedar-1", 60.6, 29), ("cedar-3", 92.4, 29), ("cedar-2", 115, 29))
    winter(s, ("logs", 82, 29))
    s.grass(165)
    return s


if __name__ == "__main__":
    for segment in (fires(), icefall(), dell(), niche(), pass_()):
        segment.save()
