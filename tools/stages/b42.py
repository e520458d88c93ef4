"""Thunder Practice: the thunder rehearses until noon, and comes in too early. It only strikes downwards, so the driest place is on top of the cloud."""
from tiled import Segment, Ref

SKY, DAY = "sky-road", "daylight-road"
FLOOR = 8
TOP = FLOOR + 8.1  # of a cloud over the road


def cloud(s, x, **fields):
    s.put("daylight/cloud", x, FLOOR, **fields)


def stand(s, *pieces):
    s.stand(*pieces, folder=SKY)


def table():
    """Phuc sits under a table while a cloud strikes it. Then a gate of lightning, and a ditch that leads round it."""
    s = Segment("b42-1-table", 92, 32)
    s.ground((0, FLOOR), (41, FLOOR), (41, 5), (55, 5), (55, FLOOR), (92, FLOOR))
    s.area("roadside/cave", 40.6, 4.6, 14.8, 2.75)
    s.pit(40.8, 55.2, FLOOR)
    s.put("daylight/table", 20, FLOOR)
    s.put("people/phuc-table", 20, FLOOR, QId=356, actorId="PhucUnderTable")
    cloud(s, 20)
    s.foe("soldier", 29, FLOOR, hpThayDoi=0.6)
    s.put("sign", 37, FLOOR, key="!", words="go once it has struck")
    s.area("plank", 43, FLOOR - 0.5, 9.6, 0.5)
    s.put("traps/lightning-gate", 46.6, FLOOR)
    s.trail(45, 6.4, 3)
    s.foe("archer", 60, 11.5, hpThayDoi=0.6, holdsPlace=True)
    s.area("plank", 58, 11, 4, 0.5)
    s.foe("soldier", 66, FLOOR, hpThayDoi=0.6)
    s.foe("bat", 78, 15)
    s.put("jar", 32.6, FLOOR)
    s.put("jar", 33.7, FLOOR)
    s.put("jar", 71, FLOOR)
    s.put("jar", 72.1, FLOOR)
    s.put("gem", 60, 13.4)
    s.put("checkpoint", 86, FLOOR)
    s.lantern(5, FLOOR)
    s.lantern(26, FLOOR)
    s.lantern(56, FLOOR, mirrored=True)
    s.lantern(82, FLOOR)
    stand(s, ("stones-1", 11, FLOOR), ("plumes", 64, FLOOR), ("great-drum", 79.4, FLOOR), ("stones-2", 90, FLOOR))
    s.stand(("score", 75, FLOOR), ("bolt-rack", 8, FLOOR), folder=DAY)
    s.grass(421)
    return s


def gates():
    """Three gates with a cloud between each two. One cloud is still asleep. Who waits between them has waited for company."""
    s = Segment("b42-2-gates", 112, 34)
    s.ground((0, FLOOR), (112, FLOOR))
    for i, x in enumerate((8, 26, 44)):
        s.put("traps/lightning-gate", x, FLOOR, delay=0.7 * i)
    cloud(s, 19)
    cloud(s, 37, delay=1.0)
    s.put("daylight/quiet-cloud", 29, 15)
    s.put("gem", 29, 17.4)
    s.put("jar", 28, 15)
    s.area("plank", 21.4, 11.2, 3, 0.5)
    s.area("plank", 24.6, 13.6, 2.4, 0.5)
    s.put("scroll", 30.5, 12.2)
    s.foe("soldier", 15.4, FLOOR, hpThayDoi=0.6)
    s.foe("soldier", 33, FLOOR, hpThayDoi=0.6)
    s.foe("knifer", 52, FLOOR, hpThayDoi=0.6)
    s.put("pickups/health", 55, 9.4)
    s.put("checkpoint", 58, FLOOR)
    s.passage("doors/gate", 63, FLOOR)
    s.fight(66, FLOOR, 30, "soldier knifer soldier", "archer+plain axe-dancer+plain")
    s.passage("doors/slab", 94.2, FLOOR)
    s.area("plank", 73, 11.4, 4, 0.5)
    s.area("plank", 84, 11.4, 4, 0.5)
    s.put("jar", 101, FLOOR)
    s.put("jar", 102.1, FLOOR)
    s.put("breakables/crate", 106, FLOOR)
    s.lantern(4, FLOOR)
    s.lantern(41, FLOOR)
    s.lantern(60, FLOOR, mirrored=True)
    s.lantern(98, FLOOR)
    stand(s, ("stones-2", 22, FLOOR), ("windsock", 50, FLOOR), ("water-wheel", 105, FLOOR))
    s.stand(("bolt-rack", 40, FLOOR), folder=DAY)  # what makes the rain
    s.grass(422)
    return s


def axes():
    """A dancer with an axe under a cloud that means only the hero. On top it is dry. Then four gates, each a second later than the last: be as quick as they are."""
    s = Segment("b42-3-axes", 124, 34)
    s.ground((0, FLOOR), (124, FLOOR))
    s.put("checkpoint", 6, FLOOR)
    s.area("plank", 15, 11.2, 3, 0.5)
    s.area("plank", 18.4, 14, 2.4, 0.5)
    cloud(s, 24)
    s.area("plank", 22.2, TOP - 0.5, 3.6, 0.5)
    s.put("big-coin", 24, TOP + 1.4)
    s.foe("axe-dancer", 31, FLOOR, hpThayDoi=0.8)
    s.foe("axe-dancer", 51, FLOOR, hpThayDoi=0.6)
    s.foe("bat", 47, 15)
    s.put("jar", 40, FLOOR)
    s.put("jar", 41.1, FLOOR)
    s.put("pickups/health", 57, 9.4)
    s.put("checkpoint", 61, FLOOR)
    for i in range(4):
        s.put("traps/lightning-gate", 68 + 7.5 * i, FLOOR, delay=float(i), nghiTime=2.1)
        s.put("coin", 70.2 + 7.5 * i, 9.4)
    s.put("pickups/relic", 99.4, FLOOR, relic="atf011")
    s.foe("archer", 106, FLOOR, hpThayDoi=0.6, holdsPlace=True)
    s.foe("soldier", 115, FLOOR, hpThayDoi=0.6)
    s.lantern(3, FLOOR)
    s.lantern(37, FLOOR)
    s.lantern(64.6, FLOOR)
    s.lantern(102, FLOOR)
    s.lantern(120, FLOOR, mirrored=True)
    stand(s, ("stones-1", 12, FLOOR), ("plumes", 44, FLOOR), ("sails", 111, FLOOR))
    s.stand(("score", 55, FLOOR), ("waiting-chairs", 46, FLOOR), ("waiting-chairs", 51, FLOOR), folder=DAY)
    s.grass(423)
    return s


def parasol():
    """A whirler opens his parasol: he is the only one who came prepared. Three clouds in a row, and a way over their tops. From a covered bridge one hears how loud it was."""
    s = Segment("b42-4-parasol", 106, 34)
    s.ground((0, FLOOR), (79, FLOOR), (79, 4.4), (89.6, 4.4), (89.6, FLOOR), (106, FLOOR))
    s.area("roadside/cave", 78.6, 4, 11.4, 3.8)
    s.foe("whirler", 18, FLOOR, hpThayDoi=0.8)
    s.put("jar", 10, FLOOR)
    s.put("jar", 11.1, FLOOR)
    s.put("jar", 27, FLOOR)
    s.area("plank", 32, 11.2, 3, 0.5)
    s.area("plank", 35.6, 14, 2.4, 0.5)
    for i, x in enumerate((42, 50, 58)):
        cloud(s, x, delay=0.8 * i)
        s.area("plank", x - 1.8, TOP - 0.5, 3.6, 0.5)
    s.put("pickups/shield", 50, TOP + 1.4)
    s.arc("coin", 43, 49, TOP + 2, 0.8, 3)
    s.arc("coin", 51, 57, TOP + 2, 0.8, 3)
    s.foe("whirler", 50, FLOOR, hpThayDoi=0.7)
    s.foe("archer", 64, FLOOR, hpThayDoi=0.6, holdsPlace=True)
    s.foe("archer", 68, FLOOR, hpThayDoi=0.6, holdsPlace=True)
    s.area("plank", 79, FLOOR - 0.5, 8, 0.5)
    s.put("scroll", 83, 5.6)
    s.put("jar", 80.6, 4.4)
    s.put("jar", 85.4, 4.4)
    s.put("pickups/health", 91, 9.4)
    s.foe("soldier", 96, FLOOR, hpThayDoi=0.6)
    s.put("checkpoint", 102, FLOOR)
    s.lantern(5, FLOOR)
    s.lantern(30, FLOOR)
    s.lantern(73, FLOOR, mirrored=True)
    s.lantern(99, FLOOR)
    stand(s, ("mill", 13, FLOOR), ("plumes", 75, FLOOR))
    s.stand(("covered-bridge", 83, FLOOR), ("weather-jars", 24, FLOOR), folder=DAY)
    s.grass(424)
    return s


def rehearsal():
    """One cloud glides over the whole stage of the rehearsal, and one may ride on it. Far off it thunders, in the right place."""
    s = Segment("b42-5-rehearsal", 96, 34)
    s.ground((0, FLOOR), (96, FLOOR))
    s.passage("doors/gate", 6, FLOOR)
    s.fight(9, FLOOR, 34, "axe-dancer+plain", "whirler+plain axe-dancer+plain")
    s.passage("doors/slab", 41.2, FLOOR)
    raft = s.shuttle("platforms/shuttle", 16, TOP - 0.3, (20, 0), speed=3.0)
    s.put("daylight/riding-cloud", 16, TOP - 0.3, target=Ref(raft))
    s.area("plank", 9.4, 11.2, 3, 0.5)
    s.area("plank", 10.4, 14, 2.4, 0.5)
    s.area("plank", 29, 11.2, 4, 0.5)
    s.put("pickups/health", 31, 12.8)
    s.put("jar", 48, FLOOR)
    s.put("jar", 49.1, FLOOR)
    s.foe("soldier", 55, FLOOR, hpThayDoi=0.6, holdsPlace=True)
    s.put("gate", 72, FLOOR)
    s.arc("coin", 60, 68, 9.4, 1.4, 6)
    s.lantern(3, FLOOR)
    s.lantern(46, FLOOR)
    s.lantern(65, FLOOR)
    s.lantern(82, FLOOR, mirrored=True)
    stand(s, ("hut", 59, FLOOR), ("stones-1", 78, FLOOR), ("plumes", 88, FLOOR))
    s.stand(("score", 52, FLOOR), ("musicians", 66, FLOOR), folder=DAY)
    s.grass(425)
    return s


if __name__ == "__main__":
    for segment in (table(), gates(), axes(), parasol(), rehearsal()):
        segment.save()
