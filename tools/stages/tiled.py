"""Maps of the Tiled editor from a few lines each. Places are in units from a segment's lower left corner, y up; a unit is 64 pixels."""
import json, os, random

HERE = os.path.dirname(os.path.abspath(__file__))
OUT = os.path.join(HERE, "../../src/Content/stages")
UNIT = 64
SCAFFOLD = 8.1  # how high it stands
SEEN_BELOW = 6  # so far below his feet one still sees who waits there, when the view stays low
# doors that bring their frame
FRAMED = ("doors/gate", "doors/slab", "doors/kick", "doors/plain", "doors/green", "doors/red", "doors/purple", "doors/yellow", "frost/gong")


class Segment:
    def __init__(self, name, width, height, tint=None, lift=0):
        """The tint is that of the hour, for what stands by the road. Everything lies so much higher than it is written: for the hills that a stage comes down from."""
        self.name, self.width, self.height, self.tint, self.lift = name, width, height, tint, lift
        self.layers = {"Ground": [], "Scenery": [], "Things": []}
        self.tops = []  # level floors, for grass
        self.roofs = []  # what lies over some of them
        self.taken = []  # where something stands already
        self.next = 1

    def _add(self, layer, **what):
        what = {"id": self.next, "name": "", "type": "", "rotation": 0, "visible": True, "width": 0, "height": 0} | what
        self.next += 1
        self.layers[layer].append(what)
        return what["id"]

    def _at(self, x, y):
        return {"x": round(x * UNIT, 2), "y": round((self.height - self.lift - y) * UNIT, 2)}

    def _corners(self, points):
        (x0, y0) = points[0]
        return [{"x": round((x - x0) * UNIT, 2), "y": round((y0 - y) * UNIT, 2)} for x, y in points]

    # ---- ground ----

    def ground(self, *surface):
        """Earth from the bottom of the map up to a line of points, left to right."""
        line = list(surface)
        self._floors(line)
        points = [(line[0][0], -self.lift), *line, (line[-1][0], -self.lift)]
        return self._add("Ground", **self._at(*points[0]), polygon=self._corners(points))

    def roof(self, top, *underside, leans=False):
        """Earth from a line of points, left to right, up to a height. In open land it leans: its sides, or only its "right" one, are rock over which nobody gets."""
        left = self._side(underside[0], -1, top) if leans is True else [(underside[0][0], top)]
        right = self._side(underside[-1], 1, top) if leans else [(underside[-1][0], top)]
        points = [left[-1], *reversed(right), *reversed(underside), *left[:-1]]
        self._floors([left[-1], right[-1]])
        self.roofs += [(a[0], b[0], a[1], top) for a, b in zip(underside, underside[1:])]
        return self._add("Ground", **self._at(*points[0]), polygon=self._corners(points))

    @staticmethod
    def _side(end, way, top):
        """Up from the end of an underside, further and further out, with a dent here and there."""
        x, y = end
        out = (0.5, 0.3, 0.9, 1.3, 1, 1.6, 1.4, 2, 1.8, 2.4)[way > 0 :]
        side = [(x + way * lean, y + 1.9 * i) for i, lean in enumerate(out, 1) if y + 1.9 * i < top]
        return [*side, (side[-1][0] if side else x, top)]

    def block(self, x, y, width, height):
        """A piece of earth in the air, by its lower left corner."""
        self._floors([(x, y + height), (x + width, y + height)])
        self.roofs.append((x, x + width, y, y + height))
        return self._add("Ground", **self._at(x, y + height), width=width * UNIT, height=height * UNIT)

    def _floors(self, line):
        self.tops += [(a[0], b[0], a[1]) for a, b in zip(line, line[1:]) if a[1] == b[1] and b[0] - a[0] > 1.5]

    # ---- things ----

    def put(self, kind, x, y, name="", layer="Things", turned=0, **fields):
        """A thing by its foot, turned clockwise. Numbers, texts and switches become its fields; Ref(id) points to another thing."""
        if not kind.startswith("roadside/"):
            self.taken.append((x, y))
        return self._add(layer, type=kind, name=name, point=True, rotation=turned, **self._at(x, y), **properties(fields))

    def hide(self):
        """The last thing is not there until something shows it."""
        self.layers["Things"][-1]["visible"] = False

    def hidden(self, kind, x, y, **fields):
        thing = self.put(kind, x, y, **fields)
        self.hide()
        return thing

    def foe(self, kind, x, y, **fields):
        return self.put("foe", x, y + 1.3, name=kind, prfabPool=f"enemies/{kind}", **fields)

    def area(self, kind, x, y, width, height, name="", **fields):
        """A thing that fills a rectangle, by its lower left corner."""
        self.taken += [(x + i + 0.5, y) for i in range(int(width))]
        return self._add("Things", type=kind, name=name, **self._at(x, y + height), width=width * UNIT, height=height * UNIT, **properties(fields))

    def lookout(self, edge, y, length=8, below=None):
        """Whoever steps up to the edge of a floor sees those who wait below: over its last units the view stays low, and the lower, the deeper they are."""
        below = below or max((floor for left, right, floor in self.tops if floor < y - 1 and left < edge + 8 and right > edge + 1), default=y)
        deeper = round(float(min(4, y - below - SEEN_BELOW)), 1)
        lower = {"lower": deeper} if deeper >= 0.5 else {}
        self._add("Things", type="sights/still-view", **self._at(edge - length, y + 5), width=(length + 1) * UNIT, height=5 * UNIT, **properties(lower))

    def volley(self, x, floor, calm, turned=0):
        """Whoever goes on leaning on a shut way hears a whistle, and arrows come down at that place until he has gone where it is calm: (x, y, width, height). Turned, they also come below eaves."""
        rain = Ref(self.hidden("traps/arrow-rain", x, floor, turned=turned, width=2.0, count=4, every=1.3, delay=1.8))
        self.area("scripts/show", x - 1, floor, 2, 12, HienOBJ=rain)
        self.area("scripts/hide", *calm, AnOBJ=rain)

    def lingers(self, x, floor, seconds, thing, gone):
        """Whoever is still before a shut way after so many seconds meets a hidden thing, until somebody has come where it is forgotten: (x, y, width, height)."""
        wait = self.area("scripts/show", x - 2, floor, 2, 6, HienOBJ=Ref(thing), Delay=seconds)
        self.area("scripts/act", *gone, Target=Ref(wait), type="BienMat")

    def behind(self, kind, x, y, ahead=7, **fields):
        """Gets up at the back of whoever is so far past him."""
        return self.foe(
            kind,
            x,
            y,
            **{"hpThayDoi": 0.6, "spawnDistance": 2.5, "DungTrigger": True, "trigger": Ref(self.put("scripts/waypoint", x + ahead, y + 1.3))} | fields,
        )

    def line(self, kind, *points, **fields):
        """A thing that follows a line of points, where it also stands."""
        return self._add("Things", type=kind, **self._at(*points[0]), polyline=self._corners(points), **properties(fields))

    def way(self, *places):
        """For the pilot, where the stage does not lead to the right: places for the hero's middle, one after the other."""
        for x, y in places:
            self._add("Things", type="places/waymark", point=True, **self._at(x, y))

    def row(self, kind, points):
        for x, y in points:
            self.put(kind, x, y)

    def trail(self, x, y, count, step=1.4):
        """Coins in a row."""
        self.row("coin", [(round(x + i * step, 2), y) for i in range(count)])

    def arc(self, kind, x0, x1, y, rise, count):
        """Things along a jump."""
        for i in range(count):
            t = i / (count - 1)
            self.put(kind, round(x0 + (x1 - x0) * t, 2), round(y + rise * 4 * t * (1 - t), 2))

    def shuttle(self, kind, x, y, way, **fields):
        """Something that shuttles: from its place by a way (right, up) and back."""
        end = self._add("Things", name="end", point=True, **self._at(x + way[0], y + way[1]))
        return self.put(kind, x, y, MovePosition=Ref(end), **fields)

    def passage(self, door, x, floor, tower="tower", **fields):
        """A door under a gatehouse: nobody gets by but through it."""
        self.put(tower, x, floor, **({"Colour": self.tint} if self.tint else {}))
        return self.put(door, x, floor, **fields)

    def doorway(self, x, floor, ceiling, frame=True):
        """What is left of a wall over a way through it, and the frame that carries it; nobody climbs that."""
        self.block(x - 1.1, floor + 3.1, 2.2, ceiling - floor - 3.1)
        self.area("doors/pillar", x - 1.3, floor + 3.1, 2.6, ceiling - floor - 3.1)
        if frame:
            self.put("doors/frame", x, floor)

    def door(self, kind, x, floor, ceiling, **fields):
        """A door in a wall that goes up to the ceiling."""
        self.doorway(x, floor, ceiling, frame=kind not in FRAMED)
        return self.put(kind, x, floor, **fields)

    def fight(self, x, floor, width, *waves):
        """A stretch that fills with enemies, wave after wave; the last one leaves a key."""
        return self.area("arena", x, floor, width, 8, waves=" | ".join(waves))

    def boss(self, figure, x, floor, width=32, tower="tower", gate=3, **fields):
        """A boss's hall behind a gate that falls shut; the way out appears so far behind it when he has fallen."""
        self.passage("doors/gate", x, floor, tower)
        way = self.put("gate", x + 1.3 + width + gate, floor)
        return self.area("boss", x + 1.3, floor, width, 14, boss=figure, gate=Ref(way), **fields)

    def cheers(self, x, floor, *places):
        """Those who look on at a long fight throw whoever has gone past x a heart every half minute."""
        for i, place in enumerate(places):
            self.area("scripts/show", x, floor, 1, 14, HienOBJ=Ref(self.hidden("pickups/health", place, floor + 1.4)), Delay=30.0 * (i + 1))

    # ---- scenery ----

    def lantern(self, x, y, mirrored=False):
        self.put("scenery/lantern", x, y, layer="Scenery", **mirror(mirrored))

    def side(self, kind, x, y, mirrored=False, size=None):
        """A piece that frames the road."""
        self.put(
            f"roadside/{kind}",
            x,
            y,
            layer="Scenery",
            **mirror(mirrored),
            **({"Scale": f"{size}, {size}, 1"} if size else {}),
            **({"Colour": self.tint} if self.tint else {}),
        )

    def posts(self, floor, under, *places):
        """Scaffolds that carry what would hang in the air."""
        for x in places:
            self.side("scaffold", x, floor, size=round((under - floor) / SCAFFOLD, 2))

    def pit(self, left, right, top):
        """The earth behind a pit ends in a torn edge below the sky, which is at "top". The cave behind it reaches up to 0.65 below that."""
        self.area("roadside/cave", left, round(top - 1.4, 2), round(right - left, 2), 1.7, isOpenAbove=True)

    def stand(self, *pieces, folder="capital-road", **fields):
        """Pieces of a later chapter by the road, each as (name, x, y)."""
        for name, x, y in pieces:
            self.put(f"{folder}/{name}", x, y, layer="Scenery", **fields)

    def sides(self, kinds, places):
        """Several in turn, each at (x, y)."""
        for i, (x, y) in enumerate(places):
            self.side(kinds[i % len(kinds)], x, y, mirrored=i % 3 == 1)

    def grass(self, seed, each=3.4):
        """Tufts on level ground, in twos and threes, and none in the way of things."""
        chance = random.Random(seed)
        for left, right, y in self.tops:
            x = left + chance.uniform(0.8, each)
            while x < right - 0.7:
                if all(abs(x - tx) > 0.9 or abs(y - ty) > 1 for tx, ty in self.taken):
                    kind = f"scenery/grass-{chance.randint(1, 3)}"
                    if not any(a < x < b and low <= y < high for a, b, low, high in self.roofs):
                        self.put(kind, round(x, 2), y, layer="Scenery")
                x += chance.choice((0.7, 0.9, each, each * 1.6, each * 2.2)) * chance.uniform(0.8, 1.2)

    def save(self):
        head = {
            "type": "map",
            "version": "1.10",
            "tiledversion": "1.10.2",
            "orientation": "orthogonal",
            "renderorder": "right-down",
            "infinite": False,
            "width": self.width,
            "height": self.height,
            "tilewidth": UNIT,
            "tileheight": UNIT,
            "tilesets": [],
            "compressionlevel": -1,
            "backgroundcolor": "#553677",
            "nextlayerid": len(self.layers) + 1,
            "nextobjectid": self.next,
        }
        layers = []
        for i, (name, things) in enumerate(self.layers.items()):
            layer = {"id": i + 1, "name": name, "type": "objectgroup", "draworder": "index", "opacity": 1, "visible": True, "x": 0, "y": 0}
            layers.append(listed(layer, "objects", [json.dumps(thing) for thing in things]))
        with open(f"{OUT}/{self.name}.tmj", "w") as file:
            file.write(listed(head, "layers", layers, end="\n") + "\n")


def listed(head, name, rows, end=""):
    """One thing a line: changes of a map stay readable."""
    return json.dumps(head)[:-1] + f', "{name}": [\n' + ",\n".join(rows) + end + "]}"


class Ref(int):
    """The number of another thing of the same map."""


def mirror(mirrored):
    return {"MirrorX": True} if mirrored else {}


def properties(fields):
    def one(name, value):
        kind = (
            "object"
            if isinstance(value, Ref)
            else "bool"
            if isinstance(value, bool)
            else "int"
            if isinstance(value, int)
            else "float"
            if isinstance(value, float)
            else "string"
        )
        return {"name": name.replace("__", "."), "type": kind, "value": int(value) if isinstance(value, Ref) else value}

    return {"properties": [one(name, value) for name, value in fields.items()]} if fields else {}
