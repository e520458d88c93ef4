"""Office Hours, at nine: he receives from nine to five past. Forty chairs, three doors with numbers, and behind them a terrace of rice with one large chair."""
from tiled import Segment, Ref

SKY, DAY, ROOM = "sky-road", "daylight-road", "indoors-road"
WALL = "#C9BBD6"


def sky(s, *pieces, **fields):
    s.stand(*pieces, folder=SKY, **fields)


def day(s, *pieces, **fields):
    s.stand(*pieces, folder=DAY, **fields)


def room(s, *pieces, **fields):
    s.stand(*pieces, folder=ROOM, **fields)


def number(s, x, y, words, size=1.3):
    s.put("sights/writing", x, y, layer="Scenery", words=words, size=size, ink="#FFE3A0")


def called(s, x, floor, words, delay, side=-2.4):
    """A door that opens for two seconds when its number is called, and the wall over it."""
    s.block(x - 1.1, floor + 3.1, 2.2, 0.9)
    s.put("daylight/called-door", x, floor, delay=delay)
    number(s, x + side, floor + 2.6, words)


def clerk(s, x, floor, comes, **fields):
    """Binh has announced the hero, or he hasn't."""
    pen = s.foe("spearman", x, floor, **fields)
    s.put("errands/change", x, floor + 4, objectId="b36-clerks", target=Ref(pen), defaultActive=True)
    bows = s.hidden("people/clerk-bows", x + comes, floor)
    s.put("errands/change", x, floor + 5, objectId="b36-clerks-bow", target=Ref(bows), defaultActive=False)


def waiting():
    """Forty chairs, and a slip of paper with one's number. The clerks bow, or they have pens as long as spears. Three doors are called by turns, and one of them is meant."""
    s = Segment("b36-1-waiting", 134, 36)
    s.ground((0, 8), (107, 8), (107, 13), (134, 13))
    s.area("frost/house-room", 14, 8, 66, 8, tint=WALL)
    s.block(12, 16, 68, 3)
    s.posts(8, 16, 14.2)
    s.area("frost/house-room", 80, 8, 54, 15, tint=WALL)
    s.block(80, 17.5, 16, 8.5)
    s.block(96, 23, 38, 3)
    day(s, *(("waiting-chairs", 17 + 5 * i, 8) for i in range(8)))
    for i, (who, x) in enumerate((("passenger", 22), ("waits-1-asleep", 33), ("salt-merchant", 41.4), ("waits-2-asleep", 50))):
        s.put(f"people/{who}", x, 8.3)
    s.put("pickups/relic", 55, 8, relic="atf017")
    day(s, ("number-sign", 60, 8))
    number(s, 60, 13, "14")
    s.put("jar", 46, 8)
    s.put("jar", 47.1, 8)
    for x in (27, 39, 52):
        s.put("coin", x, 9.4)
    s.put("checkpoint", 63, 8)
    for x, comes in ((70, 0), (74, 1), (85, 0), (89, 1)):
        clerk(s, x, 8, comes)
    s.put("pickups/health", 80, 9.4)
    room(s, ("cabinets", 67, 8), ("desk", 79, 8), ("shelves", 91.6, 8))
    day(s, *(("carpet", 66 + 3 * i, 8) for i in range(9)))
    s.stand(
        ("pictures", 19, 11.6),
        ("pale-marks", 36, 11.6),
        ("pictures", 47, 11.6),
        ("pictures", 55.4, 11.6),
        ("pale-marks", 74, 11.6),
        ("pictures", 86, 10.1),
        folder="winter-road",
        Colour="#D8CCE8",
    )
    # three doors
    s.foe("toad", 103, 8, hpThayDoi=0.6)
    s.put("sign", 97.6, 8, key="!", words="remember your number")
    s.block(80, 12.5, 16, 1)
    s.block(80, 13.5, 1.4, 4)
    s.block(107, 17, 19, 1)
    s.block(107, 22, 27, 1)
    s.block(124, 18, 10, 4)
    s.area("plank", 101.6, 15, 3, 0.5)
    called(s, 94, 13.5, "41", 0.0, 2.4)
    called(s, 111, 13, "14", 3.0)
    called(s, 111, 18, "44", 6.0)
    s.foe("toad", 86, 13.5, spawnDistance=8.0)
    s.foe("toad", 89, 13.5, spawnDistance=8.0)
    s.put("jar", 91, 13.5)
    s.put("gem", 117, 19.4)
    s.put("gem", 118.4, 19.4)
    for x, floor in ((83, 13.5), (122, 18)):
        s.put("pads/pair", x, floor, end=Ref(s._add("Things", name="end", point=True, **s._at(36.4, 8))))
    s.way((103.6, 9.2), (109, 14.2), (116, 14.2), (130, 14.2))
    s.trail(115, 14.4, 4)
    s.lantern(8, 8)
    s.lantern(30, 8)
    s.lantern(64.6, 8)
    s.lantern(93.4, 8, mirrored=True)
    s.lantern(128, 13)
    sky(s, ("weather-office", 4, 8))
    s.grass(361)
    s.lookout(96, 13.5)
    return s


def missing():
    """The next doors are for 13, 15 and 16. On the empty counter stands a bell, and the wall behind it opens. His nephews have lunch on the stairs, and defend it."""
    s = Segment("b36-2-missing", 128, 44)
    s.ground((0, 13), (58, 13), (58, 15.4), (64, 15.4), (64, 17.8), (70, 17.8), (70, 20.2), (92, 20.2), (92, 22.6), (128, 22.6))
    s.area("frost/house-room", 0, 13, 48, 8, tint=WALL)
    s.block(0, 21, 48, 4)
    for x, words in ((9, "13"), (17, "15"), (25, "16")):
        room(s, ("paper-wall", x, 13))
        number(s, x, 18.4, words)
    s.foe("spearman", 20, 13, hpThayDoi=0.7)
    s.foe("spearman", 28, 13, hpThayDoi=0.7)
    day(s, ("counter", 35, 13))
    room(s, ("bell", 39.4, 13))
    s.block(43.4, 16.1, 4.6, 4.9)
    s.posts(13, 16.1, 47.2)
    s.area("water/wet-wall", 43.2, 16.1, 0.4, 4.9)
    wall = s.put("doors/bars", 45, 13)
    s.put("doors/lever-many", 43.9, 13, MovingObject=Ref(wall))
    number(s, 46.05, 17.6, "14, please", 0.66)
    s.put("jar", 32, 13)
    s.put("jar", 33.1, 13)
    s.put("people/clerk-tall", 13, 13)
    s.put("people/tax-man", 5, 13)
    # the stairs
    s.put("checkpoint", 52, 13)
    s.foe("toad", 67, 17.8)
    s.foe("toad", 75, 20.2)
    s.put("pickups/health", 80, 21.6)
    s.foe("toad", 86, 20.2)
    s.foe("toad", 97, 22.6)
    day(s, ("bowls", 78, 20.2), ("bowls", 89, 20.2))
    s.put("jar", 83, 20.2)
    s.put("breakables/crate", 103, 22.6)
    s.put("pickups/health", 106, 24)
    s.put("people/trader", 112, 22.6)
    s.put("ability-checkpoint", 119, 22.6)
    s.trail(60, 17, 2)
    s.trail(99, 24, 3)
    s.put("big-coin", 82, 25)
    s.lantern(3, 13)
    s.lantern(22, 13)
    s.lantern(50, 13)
    s.lantern(72.4, 20.2)
    s.lantern(94, 22.6)
    s.lantern(115.4, 22.6)
    s.lantern(125, 22.6, mirrored=True)
    sky(s, ("plumes", 55, 13), ("stilt-field", 81, 20.2), ("sheaves", 101, 22.6), ("fence", 108.6, 22.6))
    s.grass(362)
    return s


def terrace():
    """Beside the large chair sits Number 13. He has been received, and would rather stand. Run towards Heaven's Uncle, and under him."""
    s = Segment("b36-3-terrace", 94, 44)
    s.ground((0, 22.6), (94, 22.6))
    s.put("people/surveyor", 7, 22.6)
    s.boss("toad-uncle", 14, 22.6, width=30, gate=14, objectId="b36-uncle-dry", **{"skillList": "Combo2", "skillList[1]": "Combo3", "skillList[2]": "Combo4"})
    s.area("views/rice-terrace", 15.3, 22.6, 30, 14)
    day(s, ("large-chair", 66, 22.6))
    s.area("roadside/clearing", 50, 22.6, 44, 10, slowest=0.15)  # it is the one large chair: that on the hills goes
    s.put("jar", 76, 22.6)
    s.put("jar", 77.1, 22.6)
    s.arc("coin", 50, 56, 24, 1.4, 6)
    s.put("big-coin", 80, 24)
    s.lantern(4, 22.6)
    s.lantern(49, 22.6)
    s.lantern(73, 22.6, mirrored=True)
    sky(s, ("plumes", 10, 22.6), ("sheaves", 83, 22.6), ("fence", 88, 22.6))
    s.grass(363)
    return s


if __name__ == "__main__":
    for segment in (waiting(), missing(), terrace()):
        segment.save()
