"""Who Gave the Order, at noon: on the highest roof stands a cock, and last night he crowed, once. All who serve the sky look on, for it looks like fun."""
from tiled import Segment, Ref
from b34 import board, lamps

SKY, DAY = "sky-road", "daylight-road"
CHIMNEY = 64  # on which the king sits when all is over


def stand(s, *pieces, **fields):
    s.stand(*pieces, folder=SKY, **fields)


def looks_on(s, x, floor, figure, does="idle"):
    """Somebody leans out of his dormer, and applauds whoever has won and goes on."""
    who = s.put("people/figure", x, floor + 0.66, figure=figure, does=does, Scale="0.5, 0.5, 1")
    s.stand(("dormer", x, floor), folder=DAY)
    s.area("scripts/act", 121.4, floor, 1, 8, Target=Ref(who), type="SendMessage", message="Applaud", Delay=round((121 - x) / 80, 2))


def gutters(s, x, floor, count):
    s.stand(*(("gutter", x + 3 * i, floor - 0.3) for i in range(count)), folder=DAY)


def eaves():
    """From eave to eave, past two who mend the gutter. If Mai has let down her string, it swings one past them. On the first roof two wait, and all the others look on."""
    s = Segment("b45-1-eaves", 142, 62)
    s.ground((0, 12), (22, 12), (22, 16), (31, 16), (31, 20), (44, 20), (44, 24), (53, 24), (53, 28), (66, 28), (66, 32), (142, 32))
    for x, y in ((34, 25.6), (56.4, 33.4)):
        s.put("daylight/eave", x, y)
        s.put("gem", x, y + 1.6)
    s.row("coin", [(x - 0.7, y - 0.6) for x, y in ((22, 16), (31, 20), (44, 24), (53, 28), (66, 32))])
    for x, y, wide in ((31, 20, 4), (53, 28, 4)):
        gutters(s, x + 0.4, y, wide)
        s.foe("soldier", x + 7, y, hpThayDoi=0.7)
        s.put("jar", x + 11, y)
    rope = s.line("hooks/rope", (14, 12.4), (24, 19), (38, 28), (56, 35), (70, 35.4), flyTime=2.6)
    s.hide()
    s.put("errands/change", 14, 17, objectId="b45-string", target=Ref(rope), defaultActive=False)
    s.put("checkpoint", 72, 32)
    for x, figure in ((81, "parasol"), (91, "mage"), (101, "tailor"), (111, "turner"), (121, "guard-twin")):
        looks_on(s, x, 32, figure)
    s.foe("field-guard", 90, 32, hpThayDoi=0.8)
    s.foe("spearman", 97, 32, hpThayDoi=0.8)
    s.foe("spearman", 118, 32, hpThayDoi=0.8)
    s.put("jar", 106, 32)
    s.put("jar", 107.1, 32)
    s.put("pickups/health", 126, 33.4)
    s.foe("soldier", 131, 32, hpThayDoi=0.7)
    s.put("checkpoint", 135, 32)
    s.trail(5, 13.4, 4)
    s.trail(76, 33.4, 3)
    s.trail(123, 33.4, 2)
    s.lantern(3, 12)
    s.lantern(19.4, 12, mirrored=True)
    s.lantern(50.4, 24, mirrored=True)
    s.lantern(69, 32)
    s.lantern(86, 32, mirrored=True)
    s.lantern(115.6, 32)
    s.lantern(138.6, 32, mirrored=True)
    stand(s, ("plumes", 8, 12), ("banner", 11, 12))
    s.stand(("chimney", 28, 16), ("dormer", 47.4, 24), ("chimney", 76, 32), ("chimney", 128, 32), folder=DAY)
    s.grass(451)
    return s


def weather():
    """The weather of the whole road, two kinds at a time: tiles that let go between two gates of lightning, then a board that glides over four columns of light and past a cloud. Two bats have come with the rain."""
    s = Segment("b45-2-weather", 122, 50)
    s.ground((0, 32), (14, 32))
    s.ground((39, 32), (62, 32), (62, 27), (81, 27), (81, 32), (122, 32))
    s.area("abyss", 14, -5, 25, 4)
    s.put("traps/lightning-gate", 7, 32)
    s.put("traps/lightning-gate", 41.6, 32, delay=1.2)
    for x in (18, 23.2, 28.4, 33.6):
        s.put("daylight/tiles", x + 0.4, 32)
    s.arc("coin", 17, 35, 33.8, 0.6, 6)
    s.foe("archer", 53, 32, hpThayDoi=0.7, holdsPlace=True)
    s.put("pickups/health", 49, 33.4)
    s.put("checkpoint", 58, 32)
    s.area("roadside/cave", 61.6, 26.6, 19.8, 4.75)
    s.pit(61.8, 81.2, 32)
    board(s, 62.2, 32, 5, 13.6, speed=3.4)
    lamps(s, 30.2, 65.2, 69.2, 73.8, 77.8)
    s.put("daylight/cloud", 71.5, 32, delay=2.0)
    s.row("coin", [(67.2, 34), (75.8, 34)])
    s.put("jar", 64, 27)
    s.put("jar", 79, 27)
    s.put("big-coin", 71.5, 28.4)
    s.foe("bat", 88, 38, hpThayDoi=0.7)
    s.foe("bat", 92, 39, hpThayDoi=0.7)
    s.foe("soldier", 97, 32, hpThayDoi=0.7)
    s.put("jar", 103, 32)
    s.put("jar", 104.1, 32)
    s.put("pickups/health", 109, 33.4)
    s.put("checkpoint", 115, 32)
    s.trail(84, 33.4, 4)
    s.lantern(3, 32)
    s.lantern(46.4, 32)
    s.lantern(83, 32)
    s.lantern(112, 32, mirrored=True)
    s.stand(("chimney", 55.4, 32), ("dormer", 92, 32), ("chimney", 106.4, 32), folder=DAY)
    stand(s, ("windsock", 100, 32), ("banner", 11.4, 32))
    s.grass(452)
    return s


def gutter():
    """The last gutter: they have climbed down, in pairs, and the dormers are empty now. Those who had the order sit on the roof below, have brought chairs, and look up."""
    s = Segment("b45-3-gutter", 122, 50)
    s.ground((0, 32), (60, 32), (60, 28.6), (80, 28.6), (80, 32), (122, 32))
    s.area("roadside/cave", 59.6, 28.2, 20.8, 3.6)
    s.passage("doors/gate", 7, 32)
    s.fight(10, 32, 28, "thruster+plain field-guard+plain", "twin-sword+plain mage+plain", "whirler+plain axe-dancer+plain")
    gutters(s, 10, 32, 9)
    s.area("plank", 16, 35.4, 4, 0.5)
    s.area("plank", 28, 35.4, 4, 0.5)
    s.put("pickups/health", 30, 37)
    s.put("pickups/health", 18, 37)
    s.stand(("dormer", 14, 32), ("dormer", 23.6, 32), ("dormer", 33.2, 32), folder=DAY)
    s.passage("doors/slab", 36.2, 32)
    s.put("pickups/relic", 44, 32, relic="atf004")
    gutters(s, 42.6, 32, 1)
    s.put("jar", 49, 32)
    s.put("jar", 50.1, 32)
    s.foe("soldier", 55, 32, hpThayDoi=0.7)
    s.foe("soldier", 84, 32, hpThayDoi=0.7)
    s.area("plank", 60, 31.5, 20, 0.5)
    s.put("daylight/those-who-had-the-order", 70, 28.6)
    s.put("people/trader", 90, 32)
    s.put("pickups/health", 96, 33.4)
    s.put("ability-checkpoint", 102, 32)
    s.put("guides/pause", 111, 32, words="He stands up there. Take a breath.")
    s.trail(53, 33.4, 4)
    s.trail(62, 33.4, 5, 3.4)
    s.lantern(3, 32)
    s.lantern(41, 32)
    s.lantern(57, 32)
    s.lantern(83, 32)
    s.lantern(106, 32, mirrored=True)
    s.lantern(119, 32)
    s.stand(("chimney", 54, 32), ("chimney", 86, 32), folder=DAY)
    stand(s, ("banner", 99, 32), ("windsock", 115, 32))
    s.grass(453)
    return s


def ridge():
    """The ridge of the roof: from far off he runs, lance first. He sheds his feathers at what should be the last blow, and is whole again, with other weather. Behind the last door he sits on a chimney."""
    s = Segment("b45-4-ridge", 104, 52)
    s.ground((0, 32), (104, 32))
    s.boss("weathercock", 12, 32, width=34, gate=24)
    s.area("views/roof-ridge", 13.3, 32, 34, 14)
    s.cheers(15, 32, 23, 29)
    s.put("pickups/relic", 55, 32, relic="atf021")
    s.stand(("dormer", 55, 32), ("chimney", CHIMNEY, 32), ("dormer", 82, 32), ("chimney", 5, 32), folder=DAY)
    cock = s.hidden("people/figure", CHIMNEY, 32 + 2.1, figure="weathercock", Scale="-0.4, 0.4, 1")
    s.area("scripts/show", 48.4, 32, 1, 10, HienOBJ=Ref(cock))
    s.put("people/far-voice", CHIMNEY - 2.4, 32, QId=393, actorId="Weathercock", speaker=Ref(s.put("scripts/waypoint", CHIMNEY, 37)))
    s.put("jar", 78, 32)
    s.put("jar", 79.1, 32)
    s.arc("coin", 49, 53, 33.4, 1, 4)
    s.lantern(8.6, 32, mirrored=True)
    s.lantern(52, 32)
    s.lantern(76, 32, mirrored=True)
    stand(s, ("banner", 92, 32))
    s.grass(454)
    return s


if __name__ == "__main__":
    for segment in (eaves(), weather(), gutter(), ridge()):
        segment.save()
