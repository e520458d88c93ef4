"""The Warm Inn, at midnight: eleven rooms round a hot spring. Guests pay by the night, and it has been a long one."""
from tiled import Segment, Ref

ROOM = "indoors-road"
ICE = "#C9B4B0"
LOW, HIGH, TOP = 6, 14, 26  # the floors


def inn(s, *pieces, **fields):
    s.stand(*pieces, folder="winter-road", **fields)


def room(s, *pieces, **fields):
    s.stand(*pieces, folder=ROOM, **fields)


def guest(s, who, x, y, actor):
    return s.put(f"people/{who}", x, y, QId=202, actorId=actor, triggerCooldown=3.0)


def steam(s, x, floor, height):
    """White steam over its grate: it lifts whoever steps in."""
    s.area("wind/updraft", x - 1.7, floor, 3.4, height)
    inn(s, ("grate", x, floor))


def lift(s, x, floor, top, rise=3.2):
    """Steam over a grate that lies on a plank: whoever runs below it stays on the ground."""
    s.area("plank", x - 2, floor + rise, 4, 0.5)
    steam(s, x, floor + rise + 0.5, top - floor - rise - 0.5)


def desk():
    """Hoa behind her bills; one hook is empty. Steam comes up through the floor, and the guests use it as a stair. Room eleven has no door."""
    s = Segment("b19-1-desk", 112, 40, ICE)
    s.ground((0, LOW), (54, LOW), (54, HIGH), (112, HIGH))
    s.block(0, HIGH - 1, 42, 1)
    s.block(0, HIGH, 2, 10)
    s.block(0, 22, 42, 1.4)
    s.doorway(25, HIGH, 22)
    guest(s, "hoa", 18, LOW, "Hoa")
    s.put("people/cat", 22.4, LOW)
    s.foe("bone-swordsman", 33, LOW, hpThayDoi=0.6)
    guest(s, "surveyor", 43.6, LOW, "MapGuest")
    s.put("jar", 38, LOW)
    s.put("jar", 39.1, LOW)
    steam(s, 49.6, LOW, 13)
    s.row("coin", [(49.6, 8.6 + 1.9 * i) for i in range(5)])
    # room eleven
    s.foe("sleeper", 33, HIGH, hpThayDoi=0.6, spawnDistance=9.0)
    s.foe("soldier", 12, HIGH, hpThayDoi=0.6, spawnDistance=13.0)
    s.put("gem", 6, 15.4)
    s.put("gem", 7.4, 15.4)
    s.put("scroll", 16, 15.4)
    s.put("jar", 20, HIGH)
    s.trail(36, 15.4, 3)
    # the landing, and who waits there for a free room
    s.foe("toad", 61, HIGH, hpThayDoi=0.6)
    s.put("jar", 57, HIGH)
    s.put("checkpoint", 67, HIGH)
    s.block(75, 24.4, 30, 1)
    s.door("doors/gate", 74, HIGH, 40)
    s.fight(77, HIGH, 28, "toad+plain bat+plain", "sleeper+plain toad+plain")
    lift(s, 96, HIGH, 22)
    s.area("plank", 82, 17.6, 4, 0.5)
    s.put("pickups/health", 84, 19.2)
    s.put("gem", 96, 23)
    s.door("doors/slab", 103.4, HIGH, 40)
    s.trail(24, 7.4, 4)
    s.put("big-coin", 52, 20)
    s.lantern(4, LOW)
    s.lantern(30, LOW)
    s.lantern(56, HIGH)
    s.lantern(70, HIGH, mirrored=True)
    s.lantern(110, HIGH)
    inn(s, ("coat-hooks", 9, LOW), ("bills", 15, LOW), ("coat-hooks", 101.4, HIGH))
    room(
        s,
        ("folding-screen", 28, LOW),
        ("stairs", 37, LOW),
        ("folding-screen", 8.4, HIGH),
        ("portrait", 38.6, LOW),
        ("folding-screen", 65, HIGH),
        ("ceiling", 8, HIGH - 1),
        ("ceiling", 18, HIGH - 1),
        ("ceiling", 28, HIGH - 1),
    )
    s.grass(191)
    return s


def rooms():
    """One key, and four rooms with a padlock; one sees what is in them. Whoever saves it may leave the next fight when he likes. Behind the passage green steam stings by turns, and then both kinds share a shaft."""
    s = Segment("b19-2-rooms", 128, 46, ICE)
    s.ground((0, HIGH), (101, HIGH), (101, TOP), (128, TOP))
    s.put("checkpoint", 6, HIGH)
    # the rooms, with steam between them
    lift(s, 36, HIGH, 27.4, 2.7)
    s.row("coin", [(36, 18.6 + 2 * i) for i in range(4)])
    for x in (15, 55):
        s.block(x, 19, 2, 13)
    for y in (19, 25):
        s.block(17, y, 13, 1)
        s.block(42, y, 13, 1)
    s.block(15, 31, 42, 1)
    s.area("water/wet-wall", 14.8, 19, 0.4, 13)
    for colour, x, y in (("green", 26, 20), ("red", 46, 20), ("purple", 26, 26), ("yellow", 46, 26)):
        s.door(f"doors/{colour}", x, y, y + 5)
    s.row("gem", [(19, 21.4), (20.4, 21.4), (21.8, 21.4)])
    s.put("people/waits-1-asleep", 22.6, 20)
    s.put("pickups/purse", 53, 21.4)
    s.put("pickups/purse", 51.6, 21.4)
    s.foe("toad", 50.6, 20, hpThayDoi=0.6)
    s.put("traps/poison-turns-old", 54.3, 20, turned=270)  # its pipe leaks
    s.put("pickups/power", 19.4, 27.4)
    s.put("pickups/health", 21.4, 27.4)
    s.put("people/waits-2-asleep", 22.8, 26)
    s.put("people/feast-asleep", 71, 19.6)
    for i in range(4):
        s.put("jar", 49.6 + 1.2 * i, 26)
    s.put("key", 32, 15.4)
    s.foe("bone-swordsman", 43, HIGH, hpThayDoi=0.7)
    s.foe("sleeper", 22, HIGH, hpThayDoi=0.6, spawnDistance=10.0)
    s.put("jar", 52, HIGH)
    # the passage, and somebody who has looked for his room since supper
    s.foe("soldier", 60, HIGH, hpThayDoi=0.6)
    s.block(57, 18.6, 36, 1)
    s.block(92, 19.6, 1, 16.4)
    s.block(92, 36, 36, 1)
    s.block(62.9, 17.1, 2.2, 1.5)
    s.put("doors/plain", 64, HIGH)
    s.put("sign", 68.6, HIGH, key="!", words="green steam stings")
    s.put("traps/poison-turns-old", 74, HIGH, turned=270)
    s.put("traps/poison-turns-old", 80, HIGH, turned=270, PhunSau=True)
    guest(s, "card-lady", 85.6, HIGH, "CardGuest")
    s.put("people/card-reading", 87.2, HIGH)
    s.trail(75.6, 15.4, 3)
    # the shaft
    steam(s, 97.4, HIGH, 14)
    s.put("traps/poison-turns", 93, 18.8)
    s.put("traps/poison-turns", 101, 22.8, turned=180, PhunSau=True)
    s.area("plank", 93, 20.6, 2.4, 0.5)
    s.put("pickups/relic", 94.2, 21.1, relic="atf001")
    s.foe("toad", 108, TOP, hpThayDoi=0.7)
    s.put("jar", 113, TOP)
    s.put("jar", 114.1, TOP)
    s.put("pickups/health", 119, 27.4)
    s.trail(9, 15.4, 3)
    s.put("big-coin", 97.4, 29.4)
    s.lantern(3, HIGH)
    s.lantern(12, HIGH)
    s.lantern(58, HIGH, mirrored=True)
    s.lantern(73.2, HIGH)
    s.lantern(90, HIGH)
    s.lantern(104, TOP)
    s.lantern(124, TOP)
    room(s, ("folding-screen", 88.6, HIGH), ("bench", 30, HIGH), ("folding-screen", 117, TOP), ("tub", 9.6, HIGH))
    inn(s, ("coat-hooks", 110.6, TOP), ("coat-hooks", 78, 19.6))
    s.grass(192)
    return s


def tubs():
    """Three guests in their tubs. One of them is a guest. A stone from the bath plugs a pipe, and is a step after that."""
    s = Segment("b19-3-tubs", 124, 46, ICE)
    s.ground((0, TOP), (48.2, TOP), (48.2, TOP + 0.5), (51.4, TOP + 0.5), (51.4, TOP), (124, TOP))  # the step stops the block in the stream
    s.block(0, 36, 124, 1)
    s.put("checkpoint", 5, TOP)
    guest(s, "salt-merchant", 17, TOP, "BathGuest")
    for x in (23, 29):
        bather = Ref(s.put("people/salt-merchant", x, TOP, layer="Things"))
        toad = Ref(s.foe("toad", x, TOP, hpThayDoi=0.8))
        s.hide()
        s.area("sights/exchange", x - 3.4, TOP, 1, 4, AnObj=bather, HienObj=toad)
    for x in (22, 27.6):
        s.put("hooks/bar", x, 30.6)
    s.put("gem", 32.6, 31)
    s.put("jar", 35, TOP)
    s.put("jar", 36.1, TOP)
    # the pipe
    s.put("doors/block", 41, TOP + 0.7)
    s.put("traps/stream", 47, TOP)
    # the sill holds the stone below the pipe
    s.block(45.4, 31, 3.2, 5)
    s.area("doors/pillar", 45.7, 31, 2.6, 5)
    s.area("plank", 55.4, 32.7, 4, 0.5)
    s.put("scroll", 57.4, 34.4)
    s.foe("soldier", 61, TOP, hpThayDoi=0.6, spawnDistance=11.0)
    s.put("pickups/health", 63, 27.4)
    s.put("checkpoint", 67, TOP)
    s.door("doors/gate", 74, TOP, 36)
    s.fight(77, TOP, 30, "toad+plain toad+plain toad+plain", "bone-swordsman toad+plain bone-swordsman+plain")
    s.put("traps/poison-turns-old", 89.9, TOP, turned=270)  # the middle is no place to stay
    lift(s, 81.4, TOP, 34)
    lift(s, 98.4, TOP, 34)
    s.area("plank", 86.6, 30.6, 6.6, 0.5)
    s.put("pickups/health", 89.9, 32.2)
    s.row("coin", [(86, 34), (91.5, 35), (97, 34)])
    s.door("doors/slab", 105.4, TOP, 36)
    s.foe("soldier", 115, TOP, hpThayDoi=0.6)
    s.trail(8, 27.4, 4)
    s.trail(49.6, 27.4, 3)
    s.trail(112, 27.4, 4)
    s.put("big-coin", 61, 33)
    s.lantern(2.4, TOP)
    s.lantern(12, TOP)
    s.lantern(38.6, TOP)
    s.lantern(52, TOP, mirrored=True)
    s.lantern(70, TOP)
    s.lantern(112.6, TOP)
    room(
        s,
        ("folding-screen", 13.6, TOP),
        ("tub", 60.6, TOP),
        ("folding-screen", 33, TOP),
        ("ceiling", 10, 36),
        ("ceiling", 20, 36),
        ("ceiling", 30, 36),
        ("ceiling", 56, 36),
    )
    inn(s, ("bath-rocks", 118.6, TOP))
    s.grass(193)
    return s


def bath():
    """A pond under the open sky, and a seat in it. One star falls. Beside the back door is a tea room; there sits the last guest."""
    s = Segment("b19-4-bath", 122, 54, ICE)
    s.ground((0, TOP), (15, TOP), (15, TOP - 1), (45, TOP - 1), (45, TOP), (122, TOP))
    s.area("roadside/open-air", 8, TOP - 15, 48, 38, hour="snow-night")
    s.put("sights/falling-star", 40, 39)
    for x in (8, 56):
        s.doorway(x, TOP, 54)
    s.block(0, 36, 6.9, 1)
    s.block(57.1, 34, 64.9, 1)
    for x, width in ((17, 1.0), (21, 5.0), (27, 5.0), (33, 5.0), (39, 5.0), (43, 1.0)):  # it is dry where one leaps out
        s.put("water/shallows", x, TOP - 1, width=width, isOpenLeft=x > 17, isOpenRight=x < 43)
    s.put("hooks/seat", 30, 28.2)
    s.put("people/frog", 35.4, TOP - 1)
    s.put("gem", 30, 31.6)
    s.arc("coin", 25, 35, 29.4, 1.6, 5)
    s.put("people/trader", 61, TOP)
    s.foe("soldier", 49.4, TOP, hpThayDoi=0.6, spawnDistance=13.0)
    # he is counted when he has ended, and then she wants to know the number: so far apart that nobody runs by her before
    s.put("errands/change", 68, 29, objectId="b19-tea-guest", target=Ref(guest(s, "khoan", 68.4, TOP, "TeaGuest")), defaultActive=True)
    guest(s, "hoa", 103, TOP, "Hoa")
    s.put("gate", 110, TOP)
    s.arc("coin", 97, 106, 27.4, 1.4, 6)
    s.trail(3, 27.4, 3)
    s.put("jar", 48, TOP)
    s.lantern(5, TOP)
    s.lantern(47, TOP)
    s.lantern(64, TOP)
    s.lantern(86, TOP, mirrored=True)
    s.lantern(117, TOP, mirrored=True)
    inn(s, ("bath-rocks", 17, TOP - 1), ("bath-rocks", 37.4, TOP - 1), ("bills", 100, TOP), ("coat-hooks", 82, TOP))
    room(s, ("folding-screen", 72.6, TOP), ("portrait", 77.4, TOP), ("ceiling", 70, 34), ("ceiling", 84, 34), ("ceiling", 98, 34), ("folding-screen", 114, TOP))
    s.stand(("cedar-1", 11.6, TOP), ("cedar-3", 53, TOP), ("drift-1", 13, TOP), ("stone-lamp", 46, TOP), folder="snow-road")
    s.grass(194)
    return s


if __name__ == "__main__":
    for segment in (desk(), rooms(), tubs(), bath()):
        segment.save()
