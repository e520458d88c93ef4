"""The Bamboo Road: running, jumping, walls, the slash and the throw. Each is met in safety, then needed, then turned round."""
from tiled import Segment, Ref


def road():
    """Run; hop over steps. Nothing here can hurt."""
    s = Segment('b1-1-road', 66, 24)
    s.ground((0, 4), (19, 4), (24, 5.5), (31, 5.5), (34, 4.5), (42, 4.5), (42, 6), (49, 6), (49, 8.5), (56, 8.5), (56, 6), (66, 6))
    s.lantern(8, 4); s.lantern(60, 6, mirrored=True)
    s.put('sign', 12.5, 4, key='< >', words='run')
    s.put('sign', 38.5, 4.5, key='A', words='jump')
    s.row('coin', [(25 + i * 1.5, 6.6) for i in range(4)])
    s.arc('coin', 40.6, 44, 6.3, 1.8, 4)
    s.arc('coin', 47.4, 50.4, 8.6, 2, 4)
    s.put('jar', 62.5, 6); s.put('jar', 63.6, 6)
    s.grass(1)
    return s


def gaps():
    """A gap with a floor, one with thorns, one without end. Over the last plank hangs a scroll for those who look up."""
    s = Segment('b1-2-gaps', 78, 24)
    s.ground((0, 6), (9, 6), (9, 4.5), (13, 4.5), (13, 6), (22, 6), (22, 4.5), (26.5, 4.5), (26.5, 6), (35, 6))
    s.ground((54, 6), (64, 6), (67, 7.5), (78, 7.5))
    s.arc('coin', 8.6, 13.4, 7, 2, 5)
    s.put('sign', 17.5, 6, key='A A', words='jump twice')
    s.area('thorns', 22, 4.5, 4.5, 0.7)
    s.arc('coin', 21.6, 27, 7.2, 2.4, 5)
    s.area('plank', 39, 7, 4, 0.5); s.area('plank', 46.5, 8.5, 4, 0.5); s.area('plank', 39.5, 13, 3, 0.5)
    s.put('scroll', 41, 14.5); s.put('coin', 48.5, 10.2); s.put('coin', 41, 8.7)
    s.area('abyss', 35, -5, 19, 4)
    s.put('checkpoint', 59, 6)
    s.lantern(32, 6); s.lantern(73, 7.5, mirrored=True)
    s.put('jar', 74.8, 7.5); s.put('jar', 30, 6)
    s.grass(2)
    return s


def walls():
    """A wall too high to jump, a shaft to climb from side to side, and a view. Behind the shaft's head a gem."""
    s = Segment('b1-3-walls', 74, 34)
    s.ground((0, 7.5), (14, 7.5), (14, 13), (26, 13), (26, 22.5), (41, 22.5), (46, 20), (55, 20), (55, 15.5), (63, 15.5), (63, 11), (74, 11))
    s.block(19.5, 16.5, 2.5, 9)
    s.put('sign', 8.5, 7.5, key='A', words='at a wall: climb')
    s.row('coin', [(13.2, 9.5), (13.2, 11), (13.2, 12.5)])
    s.row('coin', [(24, 15.5 + 1.6 * i) for i in range(5)])
    s.put('gem', 20.7, 26.9)
    s.lantern(31, 22.5); s.put('jar', 36, 22.5); s.put('jar', 37.2, 22.5)
    s.row('coin', [(54 + i * 0.9, 20.4 - i * 1.1) for i in range(4)])
    s.put('jar', 60, 15.5)
    s.lantern(69, 11, mirrored=True)
    s.grass(3)
    return s


def fights():
    """A lone soldier to slash, an archer to hit from afar, then both."""
    s = Segment('b1-4-fights', 92, 28)
    s.ground((0, 11), (30, 11), (30, 6), (37, 6), (37, 11.5), (47, 11.5), (52, 9), (76, 9), (80, 7), (92, 7))
    s.put('checkpoint', 5, 11)
    s.put('sign', 11, 11, key='S', words='close: slash')
    s.put('sign', 26, 11, key='S', words='far: throw')
    s.area('thorns', 30, 6, 7, 0.7)
    s.lantern(18, 11); s.lantern(45, 11.5, mirrored=True); s.lantern(86, 7)
    for x, y in ((20, 11), (57, 9), (58.2, 9), (74, 9), (88.6, 7)): s.put('jar', x, y)
    s.area('plank', 60, 12.5, 5, 0.5); s.arc('coin', 60.7, 64.3, 13.6, 0.6, 4)
    s.foe('soldier', 17, 11); s.foe('archer', 42, 11.5); s.foe('soldier', 62, 9); s.foe('archer', 72, 9); s.foe('soldier', 87, 7)
    s.grass(4)
    return s


def gate():
    """The key lies high over thorns; the gate stands at the end of the road."""
    s = Segment('b1-5-gate', 80, 28)
    s.ground((0, 7), (16, 7), (16, 5.5), (30, 5.5), (30, 7), (44, 7), (44, 10), (54, 10), (58, 8), (80, 8))
    s.put('checkpoint', 6, 7)
    s.area('thorns', 16, 5.5, 14, 0.7)
    s.area('plank', 19, 8.5, 3, 0.5); s.area('plank', 25, 10, 3, 0.5); s.area('plank', 18.5, 14, 3, 0.5); s.area('plank', 25.5, 17.5, 4, 0.5)
    s.put('scroll', 27.5, 19)
    s.lantern(12, 7); s.lantern(67.5, 8); s.lantern(76.5, 8, mirrored=True)
    s.row('coin', [(47 + i * 1.2, 11.3) for i in range(5)])
    s.put('gate', 72, 8)
    s.foe('soldier', 36, 7); s.foe('archer', 50, 10); s.foe('hammerer', 64, 8)
    s.grass(5)
    return s


for segment in (road(), gaps(), walls(), fights(), gate()): segment.save()
