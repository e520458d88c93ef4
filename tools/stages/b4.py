"""The Herb Cliff, in the last sun: a garden on a wall of rock. One hangs from beams, sits on swings, and lets seeds fly by; then down again, on the other side."""
from tiled import Segment, Ref

FOOT, GARDEN, CLIFF = 92, 96, 84          # how wide the segments before the last one are


def foot():
    """Gensai needs seven flowers, and the first grows behind him. A beam and a swing over grass, then over the first drop."""
    s = Segment('b4-1-foot', FOOT, 32)
    s.ground((0, 5), (29, 5), (29, 3.4), (44, 3.4), (44, 5), (55, 5), (55, 1.4), (73, 1.4), (73, 6.5), (92, 6.5))
    s.put('people/gensai', 15, 5, QId=102, actorId='Gensai'); s.put('errands/komakusa', 25.4, 5); s.put('sights/leaves', 20, 10)
    s.put('sign', 22, 5, key='A', words='hang on, then jump')
    s.put('hooks/bar', 33, 6.2); s.put('hooks/seat', 39, 6.2); s.arc('coin', 34, 38.4, 8.2, 1, 3); s.arc('coin', 40, 44, 8.2, 1, 3)
    s.put('jar', 47.6, 5); s.put('jar', 48.7, 5); s.put('checkpoint', 51.4, 5)
    s.area('thorns', 55, 1.4, 18, 0.7)
    s.put('hooks/bar', 59.4, 7.4); s.put('hooks/seat', 64.2, 8.2); s.put('errands/balloon-flower', 64.2, 8.6); s.put('hooks/bar', 69, 7.8)
    for x in (55.8, 60.4, 65.4): s.arc('coin', x, x + 3, 10.2, 0.8, 3)
    s.put('jar', 78, 6.5); s.put('pickups/health', 82, 7.8); s.put('gem', 89.4, 13.6); s.area('plank', 88, 12, 3, 0.5)
    s.lantern(5, 5); s.lantern(27.4, 5); s.lantern(45.4, 5, mirrored=True); s.lantern(75, 6.5, mirrored=True); s.lantern(90.4, 6.5)
    s.side('herbs', 9, 5); s.side('banyan', 82.6, 6.5, size=1.1); s.side('fence', 0.4, 5); s.side('fence', 16, 5); s.side('rocks-1', 17.8, 5)
    s.sides(['bamboo-1', 'bamboo-3', 'bamboo-2'], [(2, 5), (25, 5), (36, 3.4), (49.6, 5), (76.4, 6.5)])
    s.side('bush-1', 30.6, 3.4); s.side('bush-2', 42, 3.4); s.side('bush-1', 86, 6.5); s.side('rocks-2', 7, 5)
    s.foe('soldier', 36.4, 3.4, hpThayDoi=0.6); s.foe('bat', 64, 13); s.foe('soldier', 79.8, 6.5, hpThayDoi=0.6)
    s.foe('archer', 86, 6.5, hpThayDoi=0.6, holdsPlace=True)
    s.grass(31, each=2.4)
    return s


def garden():
    """A plant that spits, alone; one with two soldiers before it; and two on a wall, past which one hangs from beam to beam."""
    s = Segment('b4-2-garden', GARDEN, 40)
    s.ground((0, 6.5), (22, 6.5), (22, 8.4), (43, 8.4), (43, 11), (54, 11), (54, 7), (72, 7), (72, 18), (96, 18))
    s.put('sign', 5, 6.5, key='!', words='wait for the seeds')
    s.put('plants/ground', 14.6, 6.5); s.put('jar', 10, 6.5); s.put('jar', 19, 6.5); s.put('breakables/crate', 20.2, 6.5)
    s.foe('soldier', 30, 8.4); s.foe('soldier', 34, 8.4); s.put('plants/ground', 40.4, 8.4)
    s.area('plank', 27, 12, 3.4, 0.5); s.area('plank', 35, 13.6, 3.4, 0.5); s.put('gem', 36.7, 15.2)
    s.put('checkpoint', 47, 11)
    s.put('hooks/bar', 57.6, 12.4); s.put('hooks/bar', 62.4, 14.2); s.put('hooks/bar', 67, 16.4)
    s.put('plants/wall-left', 72, 10.4); s.put('plants/wall-left', 72, 14.6)
    s.put('errands/skullcap', 62.4, 14.8); s.put('errands/honeysuckle', 58.4, 7)
    s.area('plank', 63.6, 20.6, 2.6, 0.5); s.put('scroll', 64.9, 22); s.row('coin', [(67, 19.4), (66.4, 20.8)])
    s.put('jar', 56, 7); s.put('jar', 78, 18); s.put('jar', 79.1, 18); s.row('coin', [(83 + i * 1.4, 19.4) for i in range(4)])
    s.lantern(1.2, 6.5); s.lantern(24, 8.4); s.lantern(50.6, 11); s.lantern(74, 18, mirrored=True); s.lantern(92, 18)
    s.side('herbs', 84, 18); s.side('woodpile', 28, 8.4)
    s.sides(['bamboo-2', 'bamboo-1', 'bamboo-3'], [(1, 6.5), (12.4, 6.5), (32, 8.4), (60, 7), (66, 7), (76, 18), (94, 18)])
    s.side('bush-2', 8, 6.5); s.side('bush-1', 17, 6.5); s.side('bush-2', 37.4, 8.4); s.side('bush-1', 62.8, 7); s.side('bush-2', 69, 7); s.side('rocks-1', 88, 18); s.side('rocks-2', 45, 11)
    s.put('pickups/health', 69, 8.4)
    s.foe('knifer', 49, 11, hpThayDoi=0.6); s.foe('soldier', 64.6, 7, hpThayDoi=0.6); s.foe('soldier', 86.4, 18, hpThayDoi=0.6)
    s.foe('archer', 91, 18, hpThayDoi=0.6, holdsPlace=True)
    s.grass(32, each=2)
    return s


def cliff():
    """Four bats that spit hang under an overhang, with walls to climb beside them. Above it there is tea for two, and all the road so far."""
    s = Segment('b4-3-cliff', CLIFF, 60)
    s.ground((0, 18), (26, 18), (26, 36), (84, 36))
    s.put('checkpoint', 5, 18)
    s.block(9, 23, 4.6, 9); s.area('plank', 21.6, 25, 2.4, 0.5); s.area('plank', 14.8, 29.4, 2.4, 0.5)
    s.foe('spitting-bat', 18, 27); s.foe('spitting-bat', 20, 33); s.foe('spitting-bat', 6.4, 29); s.foe('spitting-bat', 16, 37); s.foe('soldier', 77.6, 36, hpThayDoi=0.6)
    s.row('coin', [(24.6, 20 + i * 2) for i in range(7)])
    s.put('gem', 11.3, 33.6); s.put('jar', 19, 18); s.put('jar', 20.1, 18)
    s.put('pickups/relic', 68.4, 36, relic='atf021'); s.put('errands/wormwood', 47.6, 36); s.put('hooks/seat', 52, 38.5)
    s.put('pickups/health', 42, 37.4); s.put('jar', 62, 36); s.put('jar', 63.1, 36); s.put('jar', 64.2, 36); s.put('sights/kites', 44, 36)
    s.row('coin', [(72 + i * 1.4, 37.4) for i in range(5)])
    s.put('big-coin', 15.9, 31); s.put('big-coin', 81.4, 37.4)
    s.lantern(2.4, 18); s.lantern(15, 18, mirrored=True); s.lantern(30, 36); s.lantern(58, 36, mirrored=True); s.lantern(80, 36)
    s.posts(18, 23, 11.3); s.side('banyan', 52, 36, size=1.25); s.side('cart', 70.4, 36); s.side('tea', 44, 36)
    s.sides(['bamboo-3', 'bamboo-2'], [(8, 18), (22, 18), (33, 36), (66, 36)])
    s.side('fence', 73, 36); s.side('fence', 76, 36); s.side('bush-1', 28.4, 36); s.side('bush-2', 60, 36); s.side('rocks-1', 12, 18); s.side('bush-1', 11.4, 32)
    s.grass(33, each=2.4)
    return s


def descent():
    """Down on the other side: one flower lies beneath a beam, for whoever lets go there, and the last behind a plant that looks the other way. Gensai knows a short way."""
    s = Segment('b4-4-descent', 124, 60)
    s.ground((0, 36), (16, 36), (16, 24), (36, 24), (36, 16), (49, 16), (49, 10), (124, 10)); s.block(49, 14, 9, 2)
    s.put('checkpoint', 5, 36)
    s.put('hooks/bar', 20.4, 36.6); s.block(24, 28.4, 5, 1); s.put('hooks/bar', 26.5, 34); s.put('errands/ginger-lily', 26.5, 29.4); s.row('coin', [(20.4, 35), (23.4, 36.4), (26.5, 32.4)])
    s.put('jar', 31, 24); s.put('jar', 32.1, 24); s.arc('coin', 35.6, 40, 25, 1, 4)
    s.area('roadside/cave', 49, 9.6, 9, 4.8); s.put('jar', 40, 16)
    s.put('plants/ground', 50, 16); s.put('errands/self-heal', 55.4, 16); s.area('plank', 42.6, 20, 3, 0.5); s.put('gem', 44.1, 21.6)
    s.put('scroll', 51, 11.4); s.put('jar', 66, 10); s.put('breakables/crate', 67.4, 10)
    s.put('people/gensai', 84, 10, QId=102, actorId='Gensai')
    end = s.put('', 24 - FOOT - GARDEN - CLIFF, 5, name='end')
    way = s.hidden('pads/pair', 89, 14, end=Ref(end)); s.area('plank', 87.4, 13.5, 3.2, 0.5); s.put('errands/change', 89, 10, objectId='b4-short-way', target=Ref(way), defaultActive=False)
    s.put('gate', 103, 10); s.arc('coin', 92.6, 99.6, 11.4, 1.4, 6)
    s.put('big-coin', 54, 11.2); s.trail(70, 11.4, 4)
    s.lantern(12, 36); s.lantern(18, 24); s.lantern(38, 16, mirrored=True); s.lantern(63.6, 10, mirrored=True); s.lantern(80, 10); s.lantern(100, 10); s.lantern(108, 10, mirrored=True)
    s.posts(24, 28.4, 26.5); s.side('house', 75, 10); s.side('crane', 47, 16); s.side('garland', 95, 10); s.side('stall', 113, 10)
    s.sides(['bamboo-1', 'bamboo-3', 'bamboo-2'], [(2, 36), (14, 36), (21.4, 24), (33.6, 24), (41, 16), (53, 16), (70, 10), (91, 10), (117, 10)])
    s.side('bush-2', 8.6, 36); s.side('bush-1', 23, 24); s.side('bush-2', 56.6, 16); s.side('rocks-2', 60, 10); s.side('fence', 87, 10); s.side('rocks-1', 106, 10); s.side('bush-1', 119, 10)
    s.foe('soldier', 34.4, 24, hpThayDoi=0.6); s.foe('archer', 46, 16, hpThayDoi=0.6, holdsPlace=True); s.foe('soldier', 72, 10, hpThayDoi=0.6)
    s.foe('knifer', 77, 10, hpThayDoi=0.6)
    s.grass(34, each=2.4)
    return s


if __name__ == '__main__':
    for segment in (foot(), garden(), cliff(), descent()): segment.save()
