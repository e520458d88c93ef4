"""The Dogs' Road: the way out for all who were chased off the stage. The dogs still know it, and they are faster."""
from tiled import Segment, Ref

DEEP = '#A8A0D0'


def stand(s, *pieces, **fields): s.stand(*pieces, folder='ember-road', **fields)


def post(s, x, floor, height=5):
    """Something to cling to: hounds forget whoever hangs there."""
    s.block(x - 0.6, floor, 1.2, height)


def bowls():
    """Nine bowls, and a lamp for whoever comes home late. Then a hound in his run below the road: past you, and back, and past you."""
    s = Segment('b51-1-bowls', 106, 30, DEEP)
    s.ground((0, 8), (48, 8), (48, 3.6), (84, 3.6), (84, 8), (106, 8))
    for i in range(9): s.put('ember-road/bowl', 12 + i * 2.2, 8, layer='Scenery')
    s.lantern(31.6, 8); s.put('jar', 36, 8); s.put('jar', 37.1, 8); s.put('gem', 43.4, 9.4)
    s.block(48, 7.3, 30, 0.7); s.put('enemies/ram-hound', 62, 4.6, speed=8.0, patrolRank=15.0)
    s.put('pickups/relic', 82.6, 3.6, relic='atf015'); s.arc('coin', 78.4, 83.6, 9.6, 1.4, 4)
    s.put('checkpoint', 99, 8); s.trail(12.8, 9.4, 9, 2.2); s.trail(52, 9.4, 6, 3); s.put('breakables/crate', 91, 8)
    s.lantern(3, 8); s.lantern(46, 8, mirrored=True); s.lantern(88, 8)
    stand(s, ('basalt-2', 7, 8), ('kennel', 43, 8), ('fungus-1', 39, 8), ('kennel', 94, 8), ('fungus-2', 103, 8), ('crystals-1', 25, 8), ('rocks-2', 34, 8))
    s.stand(*(('run-fence', x, 3.6) for x in range(48, 84, 3)), ('dog-flap', 45, 8), ('bones', 80, 3.6), folder='gorge-road')
    s.grass(511)
    return s


def first():
    """One hound, a post in the middle, and all the time in the world."""
    s = Segment('b51-2-post', 84, 30, DEEP)
    s.ground((0, 8), (12, 8), (12, 6), (62, 6), (62, 8), (84, 8))
    s.put('sign', 7, 8, key='!', words='climb, and hounds forget you')
    post(s, 34, 6); s.area('plank', 32.4, 14.4, 3.2, 0.5); s.put('scroll', 34, 16); s.foe('ram-hound', 46, 6)
    s.row('coin', [(32.6, 7.6 + i * 1.5) for i in range(3)]); s.trail(18, 7.4, 4); s.trail(50, 7.4, 4)
    s.put('pickups/health', 68, 9.4); s.put('jar', 73, 8); s.put('jar', 74.1, 8)
    s.lantern(3, 8); s.lantern(14, 6); s.lantern(60, 6, mirrored=True); s.lantern(78, 8)
    stand(s, ('basalt-1', 24, 6), ('kennel', 55, 6), ('fungus-1', 66, 8), ('rocks-1', 42, 6), ('bowl', 52, 6))
    s.grass(512)
    return s


def traps():
    """Traps that bite only people, and cages that hold for two seconds; somebody up there has time for that."""
    s = Segment('b51-3-traps', 92, 30, DEEP)
    s.ground((0, 8), (56, 8), (56, 10), (92, 10))
    for i in range(8): s.put('traps/cage' if i in (3, 6) else 'traps/bear', 14 + i * 3, 8)
    s.foe('archer', 46, 8); s.foe('archer', 62, 10); s.area('plank', 22, 11.4, 4, 0.5); s.put('gem', 24, 13)
    s.arc('coin', 14.6, 16.4, 9.6, 1, 3); s.arc('coin', 29.6, 31.4, 9.6, 1, 3)
    s.put('jar', 68, 10); s.put('jar', 69.1, 10); s.put('breakables/crate', 73, 10); s.put('checkpoint', 85, 10); s.trail(74.6, 11.4, 4)
    s.lantern(4, 8); s.lantern(51, 8); s.lantern(80, 10)
    stand(s, ('fungus-2', 9, 8), ('pit-frame', 28, 8), ('basalt-3', 42, 8), ('lift', 70, 10), ('crystals-2', 53, 8), ('fungus-1', 89, 10))
    s.grass(513)
    return s


def road():
    """A long road, two hounds behind, and a post every thirty. One of them stands in a bed of something that spits."""
    s = Segment('b51-4-road', 144, 32, DEEP)
    s.ground((0, 10), (22, 10), (22, 8.4), (28, 8.4), (28, 10), (46, 10), (46, 12), (66, 12), (66, 10.4), (72, 10.4), (72, 12), (96, 12), (96, 10.4), (101, 10.4), (101, 12), (112, 12), (112, 14), (144, 14))
    s.line('traps/pack', (2, 10), (44, 10), (46, 12), (110, 12), (112, 14), (127, 14))
    for x, y in ((36, 10), (63, 12), (90, 12), (122, 14)): post(s, x, y)
    s.put('plants/wall-left', 89.4, 16.4); s.put('scroll', 93.4, 13.4)
    s.arc('coin', 22, 28, 11.6, 1, 5); s.arc('coin', 66, 72, 13.6, 1, 5); s.arc('coin', 96, 101, 13.6, 1, 5); s.trail(50, 13.4, 5, 2); s.trail(76, 13.4, 4, 2); s.trail(104, 13.4, 3, 2)
    s.put('checkpoint', 137, 14); s.put('pickups/health', 130, 15.4)
    s.lantern(18, 10); s.lantern(54, 12); s.lantern(80, 12, mirrored=True); s.lantern(108, 12); s.lantern(134, 14)
    stand(s, ('basalt-1', 30, 10), ('fungus-1', 42, 10), ('kiln', 58, 12), ('basalt-2', 76, 12), ('fungus-2', 85, 12), ('pit-frame', 105, 12), ('basalt-3', 117, 14), ('ore-cart', 127, 14))
    s.grass(514)
    return s


def tunnel():
    """A slab comes down at the end of a tunnel. Behind it they all sit down: they only wanted to bring you somewhere."""
    s = Segment('b51-5-tunnel', 116, 32, DEEP)
    s.ground((0, 14), (116, 14))
    s.roof(32, (12, 20), (50, 20), (54, 18.4), (64, 18.4)); s.area('roadside/cave', 12, 14, 52, 6.2)
    s.put('pickups/health', 6.4, 15.4); s.put('traps/bear', 44, 14)
    s.line('traps/pack', (2, 14), (56, 14))
    s.put('doors/late-slab', 60, 14)
    s.put('jar', 74, 14); s.put('jar', 75.1, 14); s.put('gate', 100, 14); s.arc('coin', 90, 97, 15.4, 1.4, 6); s.arc('coin', 28.6, 31.4, 15.6, 1.2, 4); s.arc('coin', 42.6, 45.4, 15.6, 1.2, 4)
    s.lantern(4, 14); s.lantern(68, 14); s.lantern(106, 14, mirrored=True); s.lantern(18, 14); s.lantern(44, 14)
    stand(s, ('kennel', 80, 14), ('bowl', 83.6, 14), ('bowl', 85.4, 14), ('kennel', 89, 14), ('fungus-1', 72, 14), ('basalt-2', 111, 14), ('rails', 28, 14), ('rails', 31, 14), ('rails', 34, 14))
    s.grass(515)
    return s


if __name__ == '__main__':
    for segment in (bowls(), first(), traps(), road(), tunnel()): segment.save()
