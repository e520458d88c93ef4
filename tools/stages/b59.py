"""One Light: a dark road, and beside it everybody who was helped, each with a light. Where somebody is missing, it is dark for a while."""
from tiled import Segment, Ref

DUSK = "#B0CCF4"
NIGHT = 0.78


def road(s, *pieces):
    s.stand(*pieces, folder="gorge-road")


class Road(Segment):
    """A stretch that is dark but for the lights of those who stand there."""

    def __init__(self, name, width, height=30):
        super().__init__(name, width, height, DUSK)
        self.lamps = []

    def light(self, who, x, y, actor, changed=None):
        """Somebody who is there only if he was helped."""
        person = Ref(self.hidden(f"people/{who}-light", x, y, QId=406, actorId=actor, triggerCooldown=3.0))
        self.put("errands/change", x, y + 6, objectId=f"light-{changed or who}", target=person, defaultActive=False)
        self.lamps.append(person)

    def save(self):
        self.area(
            "sights/nightfall",
            0,
            -12,
            self.width,
            self.height + 30,
            night=NIGHT,
            dusk=NIGHT,
            greet=True,
            **{f"lamps[{i}]": lamp for i, lamp in enumerate(self.lamps)},
        )
        super().save()


def sparks(s, *places):
    """One lights the next, and the last one the first again."""
    first = s.next
    for i, (x, y) in enumerate(places):
        s.put("scripts/wisp", x, y, TimeToHide=0.8, NextObj=Ref(first + (i + 1) % len(places)))
    for thing in s.layers["Things"][1 - len(places) :]:
        thing["visible"] = False


def hills():
    """Those from the hills. A small lantern comes along: whoever helped nobody has this one light."""
    s = Road("b59-1-hills", 116)
    s.ground((0, 8), (28, 8), (32, 9), (60, 9), (64, 8), (92, 8), (96, 9), (116, 9))
    s.area("plank", 17, 12.4, 3, 0.5)
    s.put("scroll", 18.5, 14)  # behind the first of them, where nobody looks back
    for x, y, who, actor in ((24, 8, "gensai", "Gensai"), (40, 9, "ren", "Ren"), (55, 9, "suzu", "Suzu"), (71, 8, "mai", "Mai"), (87, 8, "otoki", "OToki")):
        s.light(who, x, y, actor)
    s.foe("soldier", 104, 9, hpThayDoi=0.6)  # he would like to come along, and does not know how one asks
    s.row("pickups/wisp", [(32, 10.6), (47.6, 10.6), (63, 10), (79, 9.6), (95.6, 10.4)])
    s.put("jar", 48.6, 9)
    s.put("jar", 79.6, 8)
    s.sides(["bamboo-2", "bush-1"], [(18, 8), (34, 9), (63.6, 8), (93, 8.2), (112, 9)])
    s.side("fence", 46, 9)
    s.side("fence", 78, 8)
    s.grass(591)
    return s


def ditches():
    """Sparks lead past two ditches, a little slowly. In one of them somebody is waiting for a light. Then those from the snow."""
    s = Road("b59-2-sparks", 132)
    s.ground((0, 9), (16, 9), (16, 6), (23, 6), (23, 9), (38, 9), (38, 5.6), (46, 5.6), (46, 9), (132, 9))
    lines = Ref(s.put("guides/lines", 6, 12))
    s.area("scripts/act", 5, 9, 1, 7, Target=lines, type="SendMessage", message="ReadTextInventory")
    s.area("scripts/act", 48, 9, 1, 7, Target=lines, type="SendMessage", message="SetNextTextFinger")
    s.area("scripts/hide", 60, 9, 1, 7, AnOBJ=lines)
    sparks(s, (12, 10.6), (16, 12), (19.5, 12.8), (23, 12), (27, 10.6), (31.6, 10.4), (36, 11), (39, 12.6), (42, 13.2), (45, 12.6), (49, 10.8))
    s.put("gem", 19.5, 7.4)
    s.area("thorns", 38, 5.6, 8, 0.7)
    s.foe("soldier", 30, 9, hpThayDoi=0.6)
    for x, who, actor in ((58, "tam", "Tam"), (73, "hoa", "Hoa"), (88, "lanh", "Lanh"), (104, "captain", "CaptainNghia")):
        s.light(who, x, 9, actor)
    s.put("checkpoint", 118, 9)
    s.row("pickups/wisp", [(66, 10.6), (81, 10.6), (96, 10.6), (112, 10.6)])
    s.put("jar", 80, 9)
    s.put("jar", 97.4, 9)
    s.sides(["bush-2", "bamboo-1"], [(3, 9), (52, 9), (66, 9), (111, 9), (127, 9)])
    s.side("fence", 95, 9)
    s.grass(592)
    return s


def soldiers():
    """Three soldiers of the first evening, one at a time, between those from the clouds."""
    s = Road("b59-3-soldiers", 104)
    s.ground((0, 9), (30, 9), (34, 8), (66, 8), (70, 9), (104, 9))
    for x, y in ((14, 9), (45, 8), (77, 9)):
        s.foe("soldier", x, y, hpThayDoi=0.7)
    for x, y, who, actor in ((27, 9, "bride", "Bride"), (59, 8, "phuc", "Phuc"), (90, 9, "binh", "Binh")):
        s.light(who, x, y, actor)
    s.put("pickups/health", 51, 9.4)
    s.put("jar", 38, 8)
    s.put("jar", 39.1, 8)
    s.put("checkpoint", 99, 9)
    s.row("pickups/wisp", [(35, 9.4), (67.6, 10)])
    s.sides(["bamboo-2", "bush-1"], [(6, 9), (37, 8), (71, 9), (85, 9)])
    s.grass(593)
    return s


def giant():
    """A sleeping giant fills a passage. The other way goes over the roof, which rises and falls as he breathes. He may be left to sleep; another one gets up by himself."""
    s = Road("b59-4-giant", 128, 34)
    s.ground((0, 9), (128, 9))
    s.block(24, 13, 8, 3)
    s.block(44, 13, 10, 3)
    for x, width, opened in ((25.4, 6.6, "Left"), (32, 12, "Above"), (44, 8.6, "Right")):
        s.area("roadside/cave", x, 9, width, 4.2, tint="#6C7CA8", **{f"isOpen{opened}": True})
    for x in (32, 36, 40):
        s.shuttle("platforms/shuttle", x + 2, 15.6, (0, 1), speed=0.5)
    s.put("enemies/sleeping-giant", 38, 10.8)
    s.put("pickups/relic", 43, 9, relic="atf019")
    s.put("scroll", 38, 18.6)
    s.row("coin", [(27 + i * 2, 17.6) for i in range(3)])
    road(s, ("fish-lantern", 51, 13))
    s.put("gem", 51, 10.4)  # somebody at the Night Market has asked for it
    s.area("plank", 17.4, 12, 3.4, 0.5)
    other = s.hidden("enemies/sleeping-giant", 65, 10.8, NgoiLuon=True, healthBase=30.0)
    s.area("scripts/show", 46, 9, 1, 12, HienOBJ=Ref(other))  # he gets up by himself
    s.foe("soldier", 87, 9, hpThayDoi=0.7)
    for x, who, actor in ((78, "dao", "Dao"), (94, "vinh", "Vinh")):
        s.light(who, x, 9, actor)
    s.light("ba", 109, 9, "UncleBa", "ba-and-tu")
    s.light("tu", 114, 9, "UncleTu", "ba-and-tu")
    s.put("checkpoint", 123, 9)
    s.row("pickups/wisp", [(72, 10.6), (86, 10.6), (101.6, 10.6)])
    s.put("jar", 86, 9)
    s.put("jar", 102, 9)
    s.sides(["bush-2", "bamboo-1"], [(6, 9), (14, 9), (60, 9), (71, 9), (119, 9)])
    s.side("fence", 87, 9)
    s.grass(594)
    s.lookout(32, 16)
    return s


def home():
    """Those who were beaten sit on a wall, in the order of the evening. Then thirty units of level road with nothing on them, and a hill that rises behind. At the end a lamp-post is out."""
    s = Road("b59-5-home", 134)
    s.ground((0, 9), (134, 9))
    for i in range(15):
        s.put("gorge-road/long-wall", 8 + 3 * i, 9, layer="Scenery")
    for i, (figure, actor, height) in enumerate(
        (
            ("tiger-captain", "CaptainStripes", 4.6),
            ("moon-hare", "MoonHare", 5.4),
            ("hollow-general", "HollowGeneral", 5.6),
            ("last-usher", "LastUsher", 6.1),
            ("weathercock", "Weathercock", 5.1),
            ("night-magistrate", "NightMagistrate", 5.0),
        )
    ):
        x = 12 + 7.4 * i
        s.put("people/figure", x, 9.5, figure=figure, does="idle", Scale="0.62, 0.62, 1")
        s.put("people/far-voice", x, 9, QId=406, actorId=actor, speaker=Ref(s.put("scripts/waypoint", x, 9 + height)))
    for x in (8, 30.5, 53):
        s.lamps.append(Ref(s.put("scenery/lantern", x, 9)))  # they share three lamps
    s.area("scripts/music", 6, 9, 1, 8, themeStyle="Clip", **{"AudioClipR[0]": "stage-bamboo"})  # the tune of the first evening; it stops when the hill comes
    s.area("sights/lamp-hill", 68, 9, 34, 12)
    road(s, ("lamp-ladder", 107, 9))
    s.put("errands/lamp-glass", 110.6, 9)
    s.lamps.append(Ref(s.put("gorge-road/open-door", 117, 9, layer="Scenery")))
    s.put("gate", 123, 9)
    s.side("bush-1", 4, 9)
    s.side("bamboo-2", 57, 9)
    s.grass(595)
    return s


if __name__ == "__main__":
    for segment in (hills(), ditches(), soldiers(), giant(), home()):
        segment.save()
