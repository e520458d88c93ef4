"""Heron Steps, in the last sun: flooded fields like a staircase, and stones that sink under whoever stands about. One spearman throws too short, one guards his terrace, and two guard the last stones together."""
from tiled import Segment


def steps(s, top, *places, rise=0, **fields):
    """Sinking stones, by the middle of their tops; on each a heron that knows."""
    for i, x in enumerate(places):
        y = top + i * rise
        s.put('platforms/sinking-stone', x, y - 1, **fields)
        s.put('birds/lone-heron', x, y)


def flooded(s, x, y):
    """The corners of a field that stands under water, eight wide."""
    s.put('water/shallows', x + 4, y - 0.5)
    return (x, y), (x + 1.2, y - 0.5), (x + 6.8, y - 0.5), (x + 8, y)


def fields():
    """Uncle Ba has a chair too many, and somebody far off throws too short. Three stones over a pond, into which one may fall; then he who threw, alone."""
    s = Segment('b3-1-fields', 96, 26, '#BFE0D8')
    s.ground((0, 5), (27, 5), (27, 0.5), (39, 0.5), (39, 5), (49, 5), (49, 7), *flooded(s, 61, 7), (71, 7), (71, 9), *flooded(s, 76, 9), (96, 9))
    s.put('people/ba', 16.8, 5, QId=101, actorId='UncleBa')
    s.put('hooks/seat', 15.4, 7.5); s.put('gem', 17.2, 14.8)
    s.put('sign', 22.6, 5, key='A', words='jump on at once')
    s.area('water/pond', 27, 0.5, 12, 3, openSides=True); steps(s, 5, 29.2, 33, 36.8)
    s.arc('coin', 30, 32.2, 7.2, 0.7, 3); s.arc('coin', 33.8, 36, 7.2, 0.7, 3)
    s.foe('spearman', 43.6, 5, tamNhinRange=22.0, hpThayDoi=0.7, holdsPlace=True); s.area('plank', 40.2, 5.72, 1.8, 0.5)       # the rail before him catches all that he throws
    s.put('jar', 56.4, 7); s.put('jar', 57.5, 7); s.put('jar', 73, 9); s.put('breakables/crate', 93, 9)
    s.row('coin', [(62.8 + i * 1.5, 8.4) for i in range(4)])
    s.area('plank', 66.5, 12.6, 3, 0.5); s.put('gem', 68, 14.2); s.arc('coin', 71.4, 74, 13, 1, 3)
    s.lantern(5, 5); s.lantern(26.2, 5, mirrored=True); s.lantern(50.6, 7, mirrored=True); s.lantern(74.6, 9); s.lantern(90, 9)
    s.side('banyan', 16, 5, size=1.25); s.side('fence', 0.4, 5); s.side('reeds', 26.2, 5); s.side('reeds', 39.8, 5, mirrored=True); s.side('reeds', 60, 7); s.side('reeds', 75, 9, mirrored=True); s.side('reeds', 85, 9)
    s.side('house', 54.6, 7); s.side('wheel', 82.6, 8.6); s.side('cart', 91.4, 9)
    s.sides(['bamboo-2', 'bamboo-1', 'bamboo-3'], [(2, 5), (21, 5), (47.6, 5), (59.8, 7), (72, 9), (94, 9)])
    s.side('rocks-1', 12, 5); s.side('bush-1', 19.6, 5); s.side('rocks-2', 51.8, 7); s.side('bush-2', 87.6, 9)
    s.foe('soldier', 58.9, 7, hpThayDoi=0.6); s.foe('archer', 67.6, 13.1, hpThayDoi=0.6, holdsPlace=True); s.foe('soldier', 88, 9, hpThayDoi=0.6)
    s.grass(21)
    return s


def thorns():
    """The stones again, over thorns. Then a spearman on his terrace, with two soldiers at its foot, and a plank from which to come down on him. Behind the next field the watch is called, and somebody has shut the road."""
    s = Segment('b3-2-thorns', 124, 28, '#BFE0D8')
    s.ground((0, 9), (16, 9), (16, 7), (37.4, 7), (37.4, 9), (58, 9), (58, 12), (69, 12), (69, 10), *flooded(s, 77, 10), (124, 10))
    s.put('checkpoint', 6, 9)
    s.area('thorns', 16, 7, 21.4, 0.7); steps(s, 9, 19, 23.9, 28.8, 33.7)
    for x in (19, 23.9, 28.8): s.arc('coin', x + 0.9, x + 4, 11, 0.8, 3)
    s.foe('soldier', 47, 9); s.foe('soldier', 53, 9); s.foe('spearman', 64, 12)
    s.area('plank', 50.6, 12.6, 3.4, 0.5); s.put('gem', 52.3, 14.4); s.arc('coin', 54.6, 58.6, 14.6, 1, 4)
    s.put('jar', 41, 9); s.put('jar', 42.1, 9); s.put('jar', 67.6, 12); s.put('pickups/health', 74, 11.4); s.put('jar', 117, 10); s.put('jar', 118.1, 10)
    s.row('coin', [(79 + i * 1.5, 11.4) for i in range(4)])
    s.lantern(3, 9); s.lantern(13.6, 9); s.lantern(39, 9, mirrored=True); s.lantern(60.4, 12); s.lantern(73, 10, mirrored=True); s.lantern(88, 10); s.lantern(106.4, 10); s.lantern(121, 10)
    s.side('scaffold', 44, 9); s.side('crane', 62, 12); s.side('house', 118, 10); s.side('woodpile', 56, 9)
    s.side('reeds', 15, 9); s.side('reeds', 38.4, 9, mirrored=True); s.side('reeds', 76.2, 10); s.side('reeds', 85.8, 10, mirrored=True)
    s.sides(['bamboo-1', 'bamboo-3', 'bamboo-2'], [(1.4, 9), (10, 9), (49, 9), (67.4, 12), (71, 10), (87.4, 10), (122.6, 10)])
    s.side('bush-1', 8.6, 9); s.side('rocks-1', 55, 9); s.side('bush-2', 71.8, 10); s.side('fence', 114, 10)
    s.foe('bat', 26.4, 15); s.foe('archer', 44.6, 9, hpThayDoi=0.6, holdsPlace=True); s.foe('soldier', 74.4, 10, hpThayDoi=0.6)
    s.put('checkpoint', 86, 10); s.fight(89, 10, 24, 'soldier archer', 'hammerer knifer soldier'); s.area('plank', 97.6, 13.2, 4.4, 0.5); s.put('pickups/health', 99.8, 14.8)
    s.passage('doors/slab', 111.2, 10, 'log-tower')
    s.grass(22)
    return s


def shaft():
    """Below one stone something glitters: whoever stands about is let through, and climbs out by the walls. Then a terrace with all the valley, and a stall where one may pay."""
    s = Segment('b3-3-shaft', 96, 32, '#BFE0D8')
    s.ground((0, 10), (20, 10), (20, 5.6), (22.6, 5.6), (22.6, 10), (33, 10), (33, 12.5), (41, 12.5), (41, 15), (80, 15), (80, 12.5), (87, 12.5), (90, 10), (96, 10))
    s.put('checkpoint', 5, 10)
    s.put('platforms/sinking-stone', 21.3, 9, staysDown=True); s.put('birds/lone-heron', 21.3, 10)       # nobody is shut in
    s.area('roadside/cave', 19.6, 5.2, 3.4, 4.8, tint='#3E6E70')
    s.put('gem', 20.7, 6.6); s.put('scroll', 21.8, 6.8)
    s.put('jar', 12, 10); s.put('jar', 13.1, 10); s.put('breakables/crate', 30, 10); s.arc('coin', 33.6, 36, 14.4, 1, 3); s.put('jar', 39, 12.5)
    s.put('sights/kites', 40, 15)
    for x, y in ((50, 23), (58.6, 25), (66, 22.4), (74, 24.4)): s.put('platforms/vane', x, y)
    s.put('pickups/relic', 47.6, 15, relic='atf002')
    s.put('pickups/purse', 58.4, 16.7); s.row('coin', [(56.4, 16.6), (57.2, 16.6)])
    for x in (52, 53.1, 64, 65.1, 66.2): s.put('jar', x, 15)
    s.put('pickups/health', 71, 16.4); s.row('coin', [(74 + i * 1.4, 16.4) for i in range(4)])
    s.put('big-coin', 61.8, 16.6)
    s.lantern(3, 10); s.lantern(17.4, 10); s.lantern(31.6, 10, mirrored=True); s.lantern(44, 15); s.lantern(61.4, 15, mirrored=True); s.lantern(78, 15)
    s.side('stall', 57.4, 15); s.side('fence', 49.4, 15); s.side('fence', 68.4, 15); s.side('fence', 71, 15); s.side('sawmill', 9.4, 10, size=0.9); s.side('cart', 27.4, 10)
    s.sides(['bamboo-3', 'bamboo-2', 'bamboo-1'], [(1.4, 10), (16, 10), (25, 10), (37, 12.5), (42.6, 15), (84, 12.5), (94, 10)])
    s.side('rocks-1', 24.6, 10); s.side('bush-1', 35.4, 12.5); s.side('bush-2', 76.6, 15); s.side('reeds', 18.8, 10)
    s.foe('soldier', 28, 10, hpThayDoi=0.6); s.foe('archer', 36.6, 12.5, hpThayDoi=0.6, holdsPlace=True); s.foe('soldier', 84, 12.5, hpThayDoi=0.6)
    s.grass(23)
    return s


def falls():
    """Each stone two higher than the last, and no floor below. The heron on the last step stays, for it is a plank. Behind the falls lies a ledge."""
    s = Segment('b3-4-falls', 94, 38, '#BFE0D8')
    s.ground((0, 10), (18, 10))
    s.ground((42, 18.5), (49, 18.5), (50.2, 19), (62, 19), (62, 16), (71, 16), (71, 13), (81, 13), (84, 10), (94, 10))
    s.put('checkpoint', 8, 10)
    steps(s, 12, 21.4, 26, 30.6, rise=2); s.area('plank', 33.4, 17.5, 3.6, 0.5); s.put('birds/heron', 35.8, 18)
    for x, y in ((19.6, 13.4), (23.8, 15.6), (28.4, 17.6), (32.6, 19.6)): s.put('coin', x, y)
    s.area('abyss', 18, -5, 24, 4); s.block(37.2, 9.2, 4.8, 1.2); s.put('scroll', 40.6, 11.8); s.put('roadside/falls', 42, 18.5)
    s.put('water/shallows', 45.3, 18.5)
    s.put('jar', 53, 19); s.put('jar', 54.1, 19); s.arc('coin', 61.6, 65, 19.6, 1, 4); s.arc('coin', 70.6, 74, 16.6, 1, 4)
    s.area('plank', 66, 21.4, 3, 0.5); s.put('gem', 67.5, 23); s.put('jar', 77, 13); s.put('breakables/crate', 78.4, 13)
    s.put('big-coin', 38.4, 11.8)
    s.lantern(4, 10); s.lantern(15.6, 10); s.lantern(51.4, 19); s.lantern(69, 16, mirrored=True); s.lantern(88, 10)
    s.side('banyan', 57, 19); s.side('stump', 11, 10); s.side('woodpile', 6, 10); s.side('scaffold', 75, 13)
    s.side('reeds', 16.8, 10); s.side('reeds', 49.6, 18.8, mirrored=True); s.side('reeds', 63, 16)
    s.sides(['bamboo-2', 'bamboo-1', 'bamboo-3'], [(2, 10), (13, 10), (60.4, 19), (64.6, 16), (73, 13), (86, 10), (92, 10)])
    s.side('rocks-2', 55.6, 19); s.side('bush-1', 79.6, 13); s.side('rocks-1', 90, 10)
    s.foe('soldier', 57, 19, hpThayDoi=0.6); s.foe('soldier', 66.6, 16, hpThayDoi=0.6); s.foe('archer', 74.6, 13, hpThayDoi=0.6, holdsPlace=True)
    s.foe('knifer', 89, 10, hpThayDoi=0.6)
    s.grass(24)
    return s


def duel():
    """Three stones between two spearmen, who see whoever stands on them; below the first one's terrace a way leads past him. Uncle Tu sits at his half of the board."""
    s = Segment('b3-5-duel', 112, 28, '#BFE0D8')
    s.ground((0, 10), (12, 10), (15, 7.4), (33, 7.4), (33, 9.2), (36, 9.2), (36, 6.4), (53.6, 6.4), (53.6, 11), (66, 11), (70, 9), (112, 9))
    s.put('checkpoint', 5, 10); s.put('sign', 9, 10, key='W', words='wear the mask, walk past')
    s.block(18.6, 10.3, 11.4, 0.7); s.foe('spearman', 26, 11, tamNhinRange=20.0, holdsPlace=True); s.foe('soldier', 27, 7.4)
    s.area('thorns', 36, 6.4, 17.6, 0.7); steps(s, 11, 39, 44, 49, TimeToFall=1.5, TimeToUp=4.5)          # so long that whoever stops is met
    for x in (39, 44): s.arc('coin', x + 1, x + 4, 13, 0.8, 3)
    s.foe('spearman', 57, 11, tamNhinRange=20.0, holdsPlace=True); s.foe('hammerer', 63, 11, crownMode='KhongBaoGio')
    s.arc('coin', 12.6, 18, 12.6, 1.4, 7); s.put('jar', 21, 11); s.put('jar', 22.1, 11); s.put('jar', 31, 7.4); s.put('jar', 65, 11)
    s.put('people/tu', 78, 9, QId=101, actorId='UncleTu')
    s.put('pickups/relic', 73, 9, relic='atf008'); s.put('gate', 92, 9)
    s.arc('coin', 83, 90, 10.4, 1.4, 6)
    s.lantern(3, 10); s.lantern(13, 9.2, mirrored=True); s.lantern(34.6, 9.2); s.lantern(55, 11, mirrored=True); s.lantern(75.4, 9); s.lantern(89.6, 9); s.lantern(99, 9, mirrored=True)
    s.side('house', 84.6, 9); s.side('garland', 95, 9); s.side('banner', 71, 9); s.side('stall', 103, 9); s.side('banner', 97, 9)
    s.side('reeds', 35.4, 9.2); s.side('reeds', 54.4, 11, mirrored=True)
    s.sides(['bamboo-3', 'bamboo-1', 'bamboo-2'], [(1.6, 10), (17, 7.4), (32, 7.4), (61, 11), (68.4, 9.8), (86.6, 9), (109, 9)])
    s.side('rocks-1', 8, 10); s.side('bush-2', 24, 7.4); s.side('bush-1', 59.6, 11); s.side('fence', 106, 9)
    s.grass(25)
    return s


if __name__ == '__main__':
    for segment in (fields(), thorns(), shaft(), falls(), duel()): segment.save()
