"""The Mask Store, at three: the faces of all who ever played here, kept by mood. Some of them are still in use."""
from tiled import Segment, Ref

LOW, HIGH = 8, 22  # the floors before and behind the drawers
MINT = "#C0ECDC"


def store(s, *pieces):
    s.stand(*pieces, folder="gorge-road", Colour=MINT)


def post(s, x, floor, mask=None, behind=4.0):
    """A mask on a post. Some are not, and show it when somebody steps up to them."""
    thing = s.put("gorge-road/mask-post", x, floor, Colour=MINT)
    if mask:
        s.put(*mask) if mask[0] != "foe" else s.foe(mask[1], x, floor, hpThayDoi=0.6)
        s.hide()
        hidden = s.next - 1
        s.area("sights/exchange", x - behind, floor, 1, 5, AnObj=Ref(thing), HienObj=Ref(hidden))


def covers(s, x, floor, hers, **fields):
    """A witch, and those whom nothing hurts while she stands."""
    s.put("enemies/witch", x, floor + 1.3, **{f"BvTarget[{i}]": Ref(one) for i, one in enumerate(hers)}, **fields)


def posts():
    """Rin sells masks. Twelve hang along the way, and most of them are masks."""
    s = Segment("b50-1-posts", 132, 30, MINT)
    s.ground((0, LOW), (50, LOW), (50, LOW + 2), (64, LOW + 2), (64, LOW), (132, LOW))
    s.put("people/rin", 16, LOW, QId=452, actorId="Rin")
    store(s, ("small-faces", 20, LOW))
    post(s, 27, LOW, ("birds/bats", 28, LOW + 3))
    post(s, 32, LOW)
    post(s, 37, LOW)
    post(s, 43, LOW, ("foe", "soldier"))
    post(s, 54, LOW + 2)
    post(s, 59, LOW + 2, ("gem", 59, LOW + 3.4), 1.5)
    s.put("checkpoint", 69, LOW)
    s.passage("doors/gate", 72, LOW)
    s.fight(74, LOW, 32, "soldier soldier", "soldier mage+plain soldier", "hammerer+plain soldier")
    s.passage("doors/slab", 104.2, LOW)
    s.area("plank", 80, LOW + 4, 5, 0.5)
    s.area("plank", 94, LOW + 4, 5, 0.5)
    s.put("pickups/health", 96.5, LOW + 6)
    s.foe("mage", 118, LOW, hpThayDoi=0.6)
    post(s, 111, LOW)
    post(s, 114, LOW, ("foe", "knifer"), -4.0)
    s.put("checkpoint", 125, LOW)
    s.trail(22, LOW + 1.4, 3)
    s.trail(64.8, LOW + 1.4, 2)
    s.put("jar", 121, LOW)
    s.put("jar", 122.1, LOW)
    store(s, ("chest", 47, LOW), ("mask-looks-right", 88, LOW + 1), ("chest", 129, LOW), ("mask-asleep", 66.6, LOW + 1))
    s.lantern(3, LOW)
    s.lantern(24.4, LOW)
    s.lantern(40, LOW, mirrored=True)
    s.lantern(62, LOW + 2)
    s.lantern(76, LOW)
    s.lantern(100.4, LOW, mirrored=True)
    s.lantern(109, LOW)
    s.grass(501)
    return s


def galleries():
    """Nothing hurts the clerk, until a wall of clay has met somebody. The next one walks up on her gallery; the way there leads past two of hers. Then drawers come out of the wall, and go in again."""
    s = Segment("b50-2-galleries", 142, 44, MINT)
    up = LOW + 6
    s.ground((0, LOW), (20, LOW), (20, LOW - 2), (25.6, LOW - 2), (25.6, LOW), (70, LOW), (70, up), (92, up))
    s.ground((118, HIGH), (142, HIGH))
    s.put("sign", 10, LOW, key="!", words="find the witch first")
    clerk = s.put("enemies/sword-clerk", 34, LOW + 1.3)
    s.put("breakables/clay-wall", 19.3, LOW)
    covers(s, 21.8, LOW - 2, [clerk], patrolRank=1.2)
    s.put("pickups/health", 43, LOW + 1.4)
    s.put("checkpoint", 46, LOW)
    hers = [s.put("enemies/dash-clerk", x, LOW + 1.3) for x in (57, 64)]
    covers(s, 80, up, hers, patrolRank=5.0)
    s.foe("knifer", 72, up, hpThayDoi=0.6, holdsPlace=True)
    s.put("jar", 85, up)
    s.put("jar", 86.1, up)
    s.put("checkpoint", 89, up)
    s.area("abyss", 92, -5, 26, 4)
    for i, x in enumerate((93.6, 99, 104.4, 109.8)):
        s.shuttle("platforms/drawer", x + 1, up + 0.6 + 2 * i, (3, 0), speed=1.6)
        s.put("coin", x + 2.5, up + 3 + 2 * i)
    s.area("plank", 115.2, up + 2, 2.8, 0.5)
    s.put("scroll", 116.4, up + 3.6)
    s.foe("knifer", 121, HIGH, hpThayDoi=0.6, holdsPlace=True)
    s.foe("knifer", 127, HIGH, hpThayDoi=0.6)
    s.put("checkpoint", 136, HIGH)
    s.put("pickups/health", 132, HIGH + 1.4)
    post(s, 134, HIGH, ("foe", "soldier"))
    s.trail(48, LOW + 1.4, 3)
    s.trail(28, LOW + 1.4, 3)
    store(
        s,
        ("chest", 6, LOW),
        ("mask-looks-left", 40, LOW + 1),
        ("chest", 52, LOW),
        ("mask-wild", 76, up + 1),
        ("mask-asleep", 124, HIGH + 1),
    )
    s.lantern(3, LOW)
    s.lantern(16.6, LOW)
    s.lantern(38, LOW)
    s.lantern(67.4, LOW)
    s.lantern(83, up, mirrored=True)
    s.lantern(119.4, HIGH)
    s.lantern(139, HIGH)
    s.grass(502)
    store(
        s, *(("chest", 96 + 5.4 * i, up - 2 + 2 * i + 5.1 * row) for i in range(4) for row in range(-3, 5))
    )  # the wall that the drawers come out of goes down into the dark and up out of sight: nobody thinks that he can stand on it
    return s


def hall():
    """Twelve masks and five soldiers, whom nothing hurts. Eleven masks look at the door. One looks at the soldiers, and stands quite still."""
    s = Segment("b50-3-hall", 116, 44, MINT)
    s.ground((0, HIGH), (84, HIGH), (84, HIGH + 4.8), (94, HIGH + 4.8), (94, HIGH + 3.6), (87, HIGH + 3.6), (87, HIGH), (116, HIGH))
    soldiers = [s.put("enemies/sword-clerk", x, HIGH + 1.3) for x in (24, 33, 42, 58, 66)]
    s.block(47, HIGH, 5, 2.4)
    covers(s, 49.5, HIGH + 2.4, soldiers, speed=0.0, speedCharge=0.0, patrolRank=0.5)
    for i, x in enumerate((18, 23, 28, 33, 38, 43, 55, 60, 65, 70, 75)):
        store(s, (("mask-looks-left", "mask-asleep", "mask-looks-left", "mask-wild")[i % 4], x, HIGH + 3.6 + i % 2))
    s.foe("bat", 38, HIGH + 9, hpThayDoi=0.6)
    s.foe("bat", 70, HIGH + 9, hpThayDoi=0.6)
    s.area("plank", 73, HIGH + 6.2, 4, 0.5)
    s.put("scroll", 75, HIGH + 7.8)
    s.put("doors/boards", 93.4, HIGH)
    store(s, ("mirror", 96.4, HIGH), ("small-faces", 89.6, HIGH))
    s.put("gem", 88.4, HIGH + 1.4)
    s.area("roadside/cave", 86.8, HIGH - 0.2, 7, 4)
    s.put("pickups/health", 80, HIGH + 1.4)
    s.put("jar", 78, HIGH)
    s.put("checkpoint", 109, HIGH)
    s.put("pickups/health", 112, HIGH + 1.4)
    s.trail(97, HIGH + 1.4, 5)
    s.foe("soldier", 103, HIGH)
    s.behind("knifer", 60, HIGH)
    s.foe("knifer", 106, HIGH, hpThayDoi=0.6)
    s.lantern(3, HIGH)
    s.lantern(14, HIGH)
    s.lantern(46, HIGH)
    s.lantern(81.6, HIGH, mirrored=True)
    s.lantern(99, HIGH)
    s.lantern(113, HIGH)
    store(s, ("chest", 8, HIGH))
    s.grass(503)
    s.lookout(94, HIGH + 4.8, 10)
    return s


def workshop():
    """Everybody here wears a mask, and a lamp is held up to every face that has none. Afterwards Rin has sold one."""
    s = Segment("b50-4-workshop", 104, 44, MINT)
    s.ground((0, HIGH), (104, HIGH))
    s.put("sign", 8, HIGH, key="W", words="transform to hide")
    s.put("pickups/power", 14, HIGH + 1.4)
    s.passage("doors/gate", 19, HIGH)
    s.fight(21, HIGH, 32, "soldier+alarm soldier+plain mage+plain", "hammerer+alarm mage+plain soldier+plain", "soldier+alarm hammerer+plain")
    s.passage("doors/slab", 51.2, HIGH)
    s.area("plank", 27, HIGH + 4, 5, 0.5)
    s.area("plank", 41, HIGH + 4, 5, 0.5)
    s.put("pickups/health", 43.5, HIGH + 6)
    s.put("people/rin", 74, HIGH, QId=452, actorId="Rin")
    store(s, ("small-faces", 78, HIGH), ("mirror", 36, HIGH), ("mask-wild", 62, HIGH + 1), ("chest", 67, HIGH))
    s.stand(("dummies", 30, HIGH), ("desk", 46, HIGH), folder="indoors-road")
    s.put("gate", 92, HIGH)
    s.trail(58, HIGH + 1.4, 4)
    s.arc("coin", 82, 89, HIGH + 1.4, 1.4, 5)
    s.put("jar", 69.6, HIGH)
    s.put("jar", 70.7, HIGH)
    s.lantern(3, HIGH)
    s.lantern(16, HIGH)
    s.lantern(23, HIGH)
    s.lantern(49, HIGH, mirrored=True)
    s.lantern(56, HIGH)
    s.lantern(86, HIGH, mirrored=True)
    s.grass(504)
    return s


if __name__ == "__main__":
    for segment in (posts(), galleries(), hall(), workshop()):
        segment.save()
