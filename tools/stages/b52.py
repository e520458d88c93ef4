"""Three Barks, at four: nobody has ever stayed long enough to be greeted by all three. It begins at a run, with two hounds behind."""
from tiled import Segment, Ref

FLOOR = 8
HOLLOW = 2.6  # whoever stands down there has the pack leap over his head
RUST = "#F0C0B0"


def things(s, *pieces):
    s.stand(*pieces, folder="gorge-road", Colour=RUST)


def road(s, *pieces):
    s.stand(*pieces, folder="ember-road", Colour=RUST)


def post(s, x, height=5):
    """Something to cling to: hounds forget whoever hangs there."""
    s.block(x - 0.6, FLOOR, 1.2, height)
    s.lookout(x + 0.6, FLOOR + height, 1.2)


def chase():
    """No quiet beginning: the pack is behind him. At the end of the road stands "Come in", three times, in three hands. Then somebody who only sees his trough."""
    s = Segment("b52-1-chase", 156, 30, RUST)
    s.ground((0, FLOOR), (42, FLOOR), (42, FLOOR - HOLLOW), (49, FLOOR - HOLLOW), (49, FLOOR), (156, FLOOR))
    s.line("traps/pack", (3, FLOOR), (88, FLOOR), lead=5.0)
    post(s, 30)
    s.put("people/cat", 30, FLOOR + 5)
    post(s, 66)
    s.put("gem", 66, FLOOR + 6.6)
    s.foe("soldier", 24, FLOOR, hpThayDoi=0.3)
    s.foe("soldier", 57, FLOOR, hpThayDoi=0.3)
    s.foe("knifer", 80, FLOOR, hpThayDoi=0.3)
    s.trail(14, FLOOR + 1.4, 7, 1.8)
    s.arc("coin", 41.4, 49.6, FLOOR + 1.8, 1.4, 6)
    s.trail(70, FLOOR + 1.4, 5, 1.8)
    s.passage("doors/gate", 93, FLOOR)
    s.put("checkpoint", 100, FLOOR)
    s.put("pickups/health", 104, FLOOR + 1.4)
    # behind the gate they sit at their troughs
    s.foe("hound", 115, FLOOR, hpThayDoi=0.6, tamNhinRange=3.0)
    s.put("pickups/relic", 112.4, FLOOR, relic="atf007")
    s.foe("hound", 131, FLOOR, hpThayDoi=0.6, tamNhinRange=3.0)
    s.foe("cracker-dog", 138, FLOOR, hpThayDoi=0.6, tamNhinRange=3.0)
    s.behind("hound", 127, FLOOR, 8)  # in his kennel somebody has finished
    s.area("plank", 123, FLOOR + 3.6, 5, 0.5)
    s.put("jar", 124.4, FLOOR + 4.1)
    s.put("jar", 125.6, FLOOR + 4.1)
    s.put("breakables/crate", 145, FLOOR)
    s.put("checkpoint", 150, FLOOR)
    s.put("pickups/health", 121, FLOOR + 1.4)
    s.lantern(9, FLOOR)
    s.lantern(52, FLOOR)
    s.lantern(76, FLOOR, mirrored=True)
    s.lantern(107, FLOOR)
    s.lantern(142, FLOOR, mirrored=True)
    things(
        s,
        ("kennel-gate", 87, FLOOR),
        ("bones", 20, FLOOR),
        ("trough", 113, FLOOR),
        ("trough", 133, FLOOR),
        ("bones", 119, FLOOR),
        ("bones", 148, FLOOR),
        ("run-fence", 59.2, FLOOR),
        ("run-fence", 62.2, FLOOR),
    )
    road(s, ("kennel", 24, FLOOR), ("basalt-1", 54, FLOOR), ("kennel", 73, FLOOR), ("basalt-2", 109, FLOOR), ("kennel", 127, FLOOR), ("fungus-1", 141, FLOOR))
    s.grass(521)
    return s


def yard():
    """Ropes over a yard with two ram hounds in it. On the planks between them live three who came in last week. Then, at last, somebody who sells things."""
    s = Segment("b52-2-yard", 112, 30, RUST)
    s.ground((0, FLOOR), (14, FLOOR), (14, 4), (66, 4), (66, FLOOR), (112, FLOOR))
    for x in (12, 29, 46):
        s.put("hooks/rope", x, FLOOR)
    for i, x in enumerate((24, 41, 58)):
        s.area("plank", x, FLOOR - 0.5, 6, 0.5)
        s.lookout(x + 6, FLOOR, 7)
        s.foe("soldier" if i != 1 else "knifer", x + 3, FLOOR, hpThayDoi=0.5, holdsPlace=True)
        s.arc("coin", x - 9, x - 2, FLOOR + 2, -0.8, 4)
    for x in (28, 50):
        s.put("enemies/ram-hound", x, 5, speed=7.0, patrolRank=12.0)
    s.put("pickups/health", 40, 5.4)
    s.put("jar", 62, 4)
    s.put("jar", 63.1, 4)
    s.put("gem", 35.4, 5.4)
    s.put("people/trader", 78, FLOOR)
    s.put("ability-checkpoint", 101, FLOOR)
    for x in (81, 96, 104.4, 107):  # nobody meets three of them half alive
        s.put("pickups/health", x, FLOOR + 1.4)
    s.put("jar", 84.6, FLOOR)
    s.put("jar", 85.7, FLOOR)
    s.foe("soldier", 95, FLOOR, hpThayDoi=0.4)
    s.behind("cracker-dog", 88, FLOOR, 8)  # the stick is his
    s.lantern(3, FLOOR)
    s.lantern(9, FLOOR)
    s.lantern(69, FLOOR, mirrored=True)
    s.lantern(92, FLOOR)
    s.lantern(108, FLOOR)
    things(s, ("stick", 88, FLOOR), *(("run-fence", x, 4) for x in (16, 19, 22, 36, 52, 55)), ("bones", 33, 4), ("trough", 44, 4), ("bones", 106, FLOOR))
    road(s, ("kennel", 73, FLOOR), ("basalt-3", 104, FLOOR), ("kennel", 58.6, 4))
    s.trail(92.6, FLOOR + 1.4, 3)
    s.grass(522)
    s.lookout(14, 8)
    return s


def court():
    """At the threshold one may talk to them: one laughs, one weeps, and one would like to begin. Afterwards lies a stick on the grass, and all three bring it back."""
    s = Segment("b52-3-court", 96, 36, RUST)
    s.ground((0, FLOOR), (96, FLOOR))
    at = 12
    left = at + 1.3
    s.boss("three-barks", at, FLOOR, width=34, gate=22, talk="We were told to wait. We have.|Good dog.|Which of us?")
    s.area("views/kennel", left, FLOOR, 34, 14)
    voice = s.put("people/far-voice", at + 4.4, FLOOR, QId=491, actorId="ThreeBarks", speaker=Ref(s.put("scripts/waypoint", left + 17, FLOOR + 6)))
    s.area("scripts/hide", at + 6.6, FLOOR, 1, 8, AnOBJ=Ref(voice))  # now they are busy
    for x in (left + 6.4, left + 22.6):
        s.area("plank", x, FLOOR + 5, 5, 0.5)
    s.put("pickups/health", left + 8.9, FLOOR + 7)
    s.put("pickups/health", left + 25, FLOOR + 7)
    s.put("pickups/relic", 58.6, FLOOR, relic="atf024")
    s.put("jar", 62, FLOOR)
    s.put("jar", 63.1, FLOOR)
    s.trail(51, FLOOR + 1.4, 4)
    s.lantern(3, FLOOR)
    s.lantern(9, FLOOR)
    s.lantern(50, FLOOR)
    s.lantern(75, FLOOR, mirrored=True)
    s.lantern(88, FLOOR)
    things(s, ("stick", 60.6, FLOOR), ("bones", 67, FLOOR))
    road(s, ("kennel", 55, FLOOR), ("basalt-1", 80, FLOOR), ("bowl", 52.6, FLOOR))
    s.grass(523)
    return s


if __name__ == "__main__":
    for segment in (chase(), yard(), court()):
        segment.save()
