"""The Last Kiln: the theatre's cups were made here. Nobody has come for them in years, but one does not let a kiln go out. What hangs and leans here comes down when somebody comes by, and one of the heads has kept its hat on."""
from tiled import Segment, Ref

CLAY = "#FFE0C0"
STEP = 7.3  # from one ledge of the shaft to the next
TOP = 27  # the road
COAL = TOP - 3 * STEP  # the bottom of the shaft


def kiln(s, *pieces, **fields):
    s.stand(*pieces, folder="gorge-road", **fields)


def hat(s, x, floor):
    """A head with a flat hat in a pit: it lies flush with the road, and rises five and a half."""
    s.put("breakables/clay-head", x, floor - 1.9)


def later(s, x, floor, delay):
    """A head that begins so much later than the first one."""
    head = s.hidden("breakables/stone-head", x, floor)
    s.put("scripts/later", x, floor + 3, obj=Ref(head), delay=delay)


def yard():
    """Dao counts cups. A head stamps on a shelf over the road, where it only costs jars; a wall leans, and waits for company."""
    s = Segment("b47-1-yard", 132, 44, CLAY)
    s.ground((0, TOP), (78, TOP), (78, TOP + 2), (100, TOP + 2), (100, TOP), (132, TOP))
    near = s.put("people/dao", 16, TOP, QId=401, actorId="Dao")
    s.put("errands/change", 16, TOP + 4, objectId="b47-dao-near", target=Ref(near), defaultActive=True)
    kiln(s, ("cups", 20, TOP), ("cup-pile-1", 11.4, TOP), ("cup-pile-2", 24.4, TOP))
    s.put("sign", 29, TOP, key="!", words="it shakes before it falls")
    s.block(33, TOP + 5.2, 12, 0.8)
    s.put("breakables/stone-head", 39, TOP + 6)
    for x in (34.4, 35.5, 42.6, 43.7):
        s.put("jar", x, TOP + 6)
    s.foe("soldier", 41, TOP, hpThayDoi=0.6, holdsPlace=True)
    s.put("gem", 39, TOP + 7.4)
    s.put("breakables/stone-head", 53, TOP)
    s.foe("archer", 60, TOP, hpThayDoi=0.6, holdsPlace=True)
    s.trail(55, TOP + 1.4, 3)
    s.put("breakables/clay-wall", 68, TOP)
    for x in (70, 71.1, 72.2):
        s.put("jar", x, TOP)
    s.foe("spearman", 84, TOP + 2, hpThayDoi=0.6)
    s.area("plank", 86, TOP + 5.4, 5, 0.5)
    s.foe("knifer", 89, TOP + 5.9, hpThayDoi=0.6, holdsPlace=True)
    s.put("big-coin", 95, TOP + 7)
    s.foe("soldier", 108, TOP, hpThayDoi=0.6)
    s.foe("soldier", 112, TOP, hpThayDoi=0.6)
    s.put("breakables/crate", 118, TOP)
    s.put("checkpoint", 125, TOP)
    s.trail(5, TOP + 1.4, 4)
    s.trail(101, TOP + 1.4, 3)
    s.lantern(3, TOP)
    s.lantern(33.6, TOP)
    s.lantern(48, TOP, mirrored=True)
    s.lantern(76, TOP)
    s.lantern(99, TOP + 2, mirrored=True)
    s.lantern(121, TOP)
    kiln(s, ("cup-pile-2", 47, TOP), ("cup-pile-1", 64.6, TOP), ("cup-pile-2", 92.6, TOP + 2), ("coal", 115, TOP), ("cup-pile-1", 129.6, TOP))
    s.stand(("kilns", 56.6, TOP), ("bellows", 104, TOP), folder="ember-road")
    s.grass(471)
    return s


def shaft():
    """The coal shaft: down past three heads, each a beat later. The walls up again are glazed, but there the heads wear hats."""
    s = Segment("b47-2-shaft", 112, 46, CLAY)
    rises = [50, 60, 70]
    line = [(14, TOP), (14, COAL)]
    for i, x in enumerate(rises):
        y = COAL + i * STEP
        line += [(x, y), (x, y - 1.9), (x + 3, y - 1.9), (x + 3, y + STEP)]
        s.area("thorns", x, y - 1.9, 3, 0.5)
        hat(s, x + 1.5, y)
        s.area("water/wet-wall", x + 2.8, y + 0.2, 0.4, STEP - 0.4)
    s.ground((0, TOP), *line, (112, TOP))
    s.block(42, COAL + 5, 3, TOP - COAL - 5)
    s.area("water/wet-wall", 41.8, COAL + 5, 0.4, TOP - COAL - 5)
    s.area("roadside/cave", 13, COAL - 2, 61, TOP - COAL + 2.7, tint="#C89078", isOpenAbove=True)
    s.block(14, 20.6, 11, 1)
    s.block(28, 15, 10.4, 1)
    s.block(14, 9.6, 11, 1)
    s.put("breakables/stone-head", 21, 21.6)
    later(s, 33, 16, 0.7)
    later(s, 21, 10.6, 1.4)
    s.foe("knifer", 39, COAL, hpThayDoi=0.6)
    s.put("pickups/health", 16, 23)
    s.foe("spearman", 10, TOP, hpThayDoi=0.6)
    s.foe("bat", 34, 23.6, hpThayDoi=0.6)
    s.foe("bat", 27, 13, hpThayDoi=0.6)
    s.put("scroll", 36.4, 17.4)
    s.put("errands/coal", 20, COAL)
    kiln(s, ("coal", 24, COAL), ("coal", 17.6, COAL))
    s.put("pickups/relic", 15.4, COAL, relic="atf022")
    s.foe("soldier", 33, COAL, hpThayDoi=0.6)
    s.put("checkpoint", 43, COAL)
    s.put("pickups/health", 45, COAL + 1.4)
    s.put("jar", 28.4, COAL)
    s.put("jar", 29.5, COAL)
    s.way((51.5, 11.4), (57, 13.5), (61.5, 18.7), (67, 20.8), (71.5, 26), (78, 28))
    for i, x in enumerate(rises):
        s.row("coin", [(x + 1.5, COAL + i * STEP + 3 + 1.5 * k) for k in range(3)])
    s.foe("archer", 57.6, COAL + STEP, hpThayDoi=0.6, holdsPlace=True)
    s.foe("bat", 55, COAL + STEP + 6, hpThayDoi=0.6)
    s.foe("bat", 66, COAL + 2 * STEP + 5, hpThayDoi=0.6)
    s.foe("soldier", 79, TOP, hpThayDoi=0.6)
    s.foe("spearman", 90, TOP, hpThayDoi=0.6)
    s.foe("soldier", 109.6, TOP, hpThayDoi=0.5)
    s.put("jar", 95, TOP)
    s.put("jar", 96.1, TOP)
    s.put("checkpoint", 105, TOP)
    s.trail(97.6, TOP + 1.4, 4)
    s.lantern(4, TOP)
    s.lantern(11, TOP)
    s.lantern(15.4, 21.6)
    s.lantern(30, 16)
    s.lantern(15.4, 10.6)
    s.lantern(36, COAL)
    s.lantern(47.6, COAL)
    s.lantern(55, COAL + STEP)
    s.lantern(65, COAL + 2 * STEP)
    s.lantern(80, TOP)
    s.lantern(101, TOP, mirrored=True)
    s.stand(("ore-cart", 30.6, COAL), ("rails", 36, COAL), ("pit-frame", 34, 16), ("lift", 46.6, COAL), folder="ember-road")
    kiln(s, ("coal", 28, TOP), ("cup-pile-2", 35, TOP), ("coal", 49, TOP), ("cup-pile-1", 58, TOP), Colour="#C89078")  # on the far edge
    kiln(s, ("cup-pile-1", 8, TOP), ("cup-pile-2", 84, TOP), ("cup-pile-1", 92.6, TOP))
    s.grass(472)
    s.lookout(14, TOP, 5)
    s.lookout(25, 10.6)
    return s


def hollows():
    """A golem, and another with company. Then those whom one had better not touch, each below a wall that leans; one wall has been nailed down."""
    s = Segment("b47-3-hollows", 148, 44, CLAY)
    dips = [66, 88, 106]
    line = [(0, TOP)]
    for x in dips:
        line += [(x, TOP), (x, TOP - 2), (x + 5.6, TOP - 2), (x + 5.6, TOP)]
    s.ground(*line, (148, TOP))
    s.passage("doors/gate", 10, TOP)
    s.fight(12, TOP, 32, "golem", "spearman soldier")
    s.passage("doors/slab", 42.2, TOP)
    s.area("plank", 18, TOP + 4, 5, 0.5)
    s.area("plank", 32, TOP + 4, 5, 0.5)
    s.put("pickups/health", 34.5, TOP + 6)
    s.put("checkpoint", 50, TOP)
    s.put("jar", 55, TOP)
    s.put("jar", 56.1, TOP)
    s.put("pickups/health", 58, TOP + 1.4)
    for x, wall in zip(dips, ("clay-wall", "nailed-wall", "clay-wall")):
        s.put(f"breakables/{wall}", x - 0.7, TOP)
        s.put("enemies/bone-lancer", x + 1.8, TOP - 0.7, patrolRank=1.2)
        s.arc("coin", x - 0.4, x + 6, TOP + 4.4, 1.2, 5)
    s.put("scroll", 87.3, TOP + 5.2)
    s.foe("archer", 79, TOP, hpThayDoi=0.6, holdsPlace=True)
    s.foe("archer", 99, TOP, hpThayDoi=0.6, holdsPlace=True)
    s.foe("soldier", 120, TOP, hpThayDoi=0.6)
    s.foe("knifer", 126, TOP, hpThayDoi=0.6)
    s.put("pickups/health", 114, TOP + 1.4)
    s.put("checkpoint", 141, TOP)
    s.put("breakables/crate", 135, TOP)
    s.trail(112.6, TOP + 1.4, 4)
    s.lantern(3, TOP)
    s.lantern(14, TOP)
    s.lantern(40, TOP, mirrored=True)
    s.lantern(59, TOP)
    s.lantern(83, TOP)
    s.lantern(103, TOP, mirrored=True)
    s.lantern(123, TOP)
    s.lantern(145, TOP, mirrored=True)
    kiln(s, ("cup-pile-1", 6, TOP), ("cup-pile-2", 53, TOP), ("cup-pile-1", 76, TOP), ("cup-pile-2", 115, TOP), ("coal", 129, TOP))
    s.stand(("kiln", 62.6, TOP), ("bellows", 95, TOP), folder="ember-road")
    s.grass(473)
    return s


def fire():
    """The drying loft, with forty pots in the order in which they cracked. Then the kiln itself, and Dao at its far door, with a moon that nobody needs any more."""
    s = Segment("b47-4-kiln", 162, 44, CLAY)
    s.ground((0, TOP), (60, TOP), (60, TOP + 5.2), (62, TOP + 5.2), (62, TOP + 2.6), (66, TOP + 2.6), (66, TOP), (162, TOP))
    # the loft, and below its end the first kiln, with a chimney to climb out by
    s.block(44, TOP + 3.8, 13.2, 1.4)
    kiln(s, *(("pots", x, TOP) for x in (8, 11.4, 14.8, 20, 23.4, 26.8)), ("leeks", 6.4, TOP))
    s.put("pickups/relic", 26, TOP + 5.2, relic="atf005")
    s.area("plank", 23.6, TOP + 4.7, 5, 0.5)
    s.foe("bat", 21, TOP + 9, hpThayDoi=0.6)
    s.foe("soldier", 33, TOP, hpThayDoi=0.6)
    s.put("breakables/clay-wall", 39.8, TOP)
    s.put("doors/boards", 44.6, TOP)
    s.area("roadside/cave", 45.4, TOP - 0.2, 11.8, 4.2, tint="#C89078", isOpenLeft=True)
    s.area("roadside/cave", 57.2, TOP - 0.2, 3.6, 4.2, tint="#C89078", isOpenAbove=True)  # open to the sky
    kiln(s, ("first-kiln", 54.6, TOP))
    s.put("gem", 54.6, TOP + 1.3)
    s.foe("soldier", 50.6, TOP, hpThayDoi=0.6, holdsPlace=True, spawnDistance=9.0)
    s.lantern(48.6, TOP)
    s.put("pickups/health", 64, TOP + 4)
    s.put("checkpoint", 68.4, TOP)
    s.put("pickups/health", 70.4, TOP + 1.4)
    s.trail(47, TOP + 6.6, 6)
    # the kiln
    s.passage("doors/gate", 72, TOP)
    s.fight(74, TOP, 34, "golem", "golem soldier")
    s.passage("doors/slab", 106.2, TOP)
    for x in (79, 101):
        s.put("breakables/clay-head", x, TOP)
    s.put("pickups/health", 101, TOP + 10)
    s.put("big-coin", 79, TOP + 10)
    s.area("roadside/cave", 73, TOP - 0.2, 33, 13.2, tint="#C07860")
    s.block(73, TOP + 13, 33, 1.2)
    s.put("people/dao", 128, TOP, QId=401, actorId="Dao")
    moon = s.put("gorge-road/fallen-moon", 136, TOP)
    s.put("errands/change", 136, TOP + 6, objectId="b48-moon", target=Ref(moon), defaultActive=True)  # if it goes into the fire, it is gone
    kiln(s, ("cups", 124, TOP), ("cup-pile-1", 143, TOP))
    s.foe("soldier", 122, TOP, hpThayDoi=0.6)
    s.put("gate", 152, TOP)
    s.trail(114, TOP + 1.4, 5)
    s.put("jar", 119, TOP)
    s.put("jar", 120.1, TOP)
    s.arc("coin", 143, 149, TOP + 1.4, 1.4, 5)
    s.lantern(3, TOP)
    s.lantern(18.4, TOP)
    s.lantern(36, TOP)
    s.lantern(46, TOP + 5.2)
    s.lantern(76, TOP)
    s.lantern(91, TOP)
    s.lantern(111, TOP)
    s.lantern(146, TOP, mirrored=True)
    s.stand(("kilns", 90, TOP), ("kiln", 30, TOP), folder="ember-road")
    s.grass(474)
    return s


if __name__ == "__main__":
    for segment in (yard(), shaft(), hollows(), fire()):
        segment.save()
