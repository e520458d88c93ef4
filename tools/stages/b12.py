"""The Pulp Nest, inside the mill's wall: somebody chews old tales into paper. Bees come from the end that one looks at; and their queen hangs in three rooms, each with less to stand on."""
from tiled import Segment, Ref

ROOM, TINT = 'indoors-road', '#F0C89C'


def writing(s, *lines):
    """The beginnings of tales, each as (words, x, y)."""
    for words, x, y in lines: s.put('sights/writing', x, y, layer='Scenery', words=words)


def walls():
    """Grey corridors, in which lines can still be read. Bees come singly, then in a pair; soldiers who have lost their way are glad to see anybody."""
    s = Segment('b12-1-walls', 112, 32, TINT)
    s.ground((0, 8), (28, 8), (31, 9.4), (70, 9.4), (70, 8), (112, 8))
    s.roof(26, (0, 18), (18, 18), (18, 14), (38, 14), (38, 20), (56, 20), (56, 14.6), (84, 14.6), (84, 19), (112, 19))
    writing(s, ('There was a crane who owed', 9, 12), ('Once, when the moon was', 28, 11.6), ('The goat could not read, so', 46.4, 16.8), ('"Whose boots are these?" said', 70, 12), ('A long time ago, on a Tuesday,', 96, 15.6))
    s.foe('soldier', 24, 8, hpThayDoi=0.8); s.put('enemies/bee', 42, 11); s.foe('soldier', 52, 9.4)
    s.put('checkpoint', 60, 9.4)
    s.put('enemies/bee', 76, 9.6); s.put('enemies/bee', 80, 11); s.foe('soldier', 92, 8)
    s.put('pickups/relic', 36, 9.4, relic='atf006')
    s.put('jar', 14, 8); s.put('jar', 15.1, 8); s.put('jar', 47, 9.4); s.put('jar', 86, 8); s.put('jar', 87.1, 8); s.put('pickups/health', 104, 9.4)
    s.area('plank', 44, 13, 5, 0.5); s.put('gem', 46.5, 14.6); s.area('plank', 96, 11.6, 5, 0.5); s.put('big-coin', 98.5, 13.2)
    s.trail(5, 9.4, 4); s.trail(62, 10.8, 4); s.arc('coin', 67, 73, 10.8, 0.8, 4)
    s.lantern(3, 8); s.lantern(20, 8); s.lantern(40, 9.4, mirrored=True); s.lantern(66, 9.4); s.lantern(89.6, 8); s.lantern(109, 8, mirrored=True)
    s.stand(('pages', 11, 8), ('comb', 47, 9.4), ('pages', 64, 9.4), ('comb', 99, 8), ('pages', 81, 8), folder=ROOM, Colour=TINT)
    for x, y in ((8, 18), (41, 20), (88, 19), (106, 19)): s.stand(('paper-nest', x, y), folder=ROOM, Colour=TINT)
    s.grass(121)
    return s


def nest():
    """A great bee has got stuck in the floor, asleep: jump on its back, and it throws you up. Now you know."""
    s = Segment('b12-2-nest', 100, 36, TINT)
    s.ground((0, 8), (54, 8), (54, 14), (100, 14))
    s.roof(32, (0, 19), (12, 19), (12, 14), (24, 14), (24, 26), (100, 26))
    writing(s, ('and nobody ever asked the', 18, 11.4), ('It was the third brother who', 44, 17.4), ('They say that the well', 76, 18.6))
    s.foe('soldier', 17, 8); s.put('enemies/bee', 27, 11)
    s.put('sign', 29, 8, key='A', words='land on her back'); s.put('enemies/great-bee', 35.5, 8)
    s.area('plank', 38.4, 11.9, 5, 0.5); s.put('scenery/lantern', 46, 8, layer='Scenery'); s.row('coin', [(35, 10.6), (35.6, 12.4), (37, 13.8)]); s.put('gem', 41, 13.6)
    s.foe('knifer', 66, 14); s.put('enemies/bee', 76, 17); s.put('enemies/bee', 79, 15); s.foe('hammerer', 86, 14)
    s.put('jar', 6, 8); s.put('jar', 7.1, 8); s.put('jar', 60, 14); s.put('jar', 61.1, 14); s.put('pickups/health', 93, 15.4)
    s.trail(46, 15.8, 4); s.trail(69, 15.4, 4); s.put('big-coin', 50, 9.4)
    s.lantern(3, 8); s.lantern(56.6, 14); s.lantern(72.6, 14, mirrored=True); s.lantern(97, 14)
    s.stand(('comb', 49, 8), ('pages', 21, 8), ('comb', 91, 14), ('pages', 69, 14), folder=ROOM, Colour=TINT)
    for x, y in ((5, 19), (30, 26), (63, 26), (82, 26)): s.stand(('paper-nest', x, y), folder=ROOM, Colour=TINT)
    s.grass(122)
    return s


def door(s, x, floor, queen):
    """In a wall between two of her rooms: it gives way when she has burst."""
    bars = s.put('doors/bars', x, floor); puff = s.hidden('sights/puff', x, floor + 1.5)
    s.put('scripts/when-broken', x, floor + 2, thing=Ref(queen), AnOBJ=Ref(bars), HienOBJ=Ref(puff))


def lintel(x, floor, ceiling): return (x - 1.4, ceiling), (x - 1.4, floor + 3.1), (x + 1.4, floor + 3.1), (x + 1.4, ceiling)


def queen():
    """Three rooms. In the first she has planks about her; the second has a hole with rising air; in the third a stone sinks in the pulp."""
    s = Segment('b12-3-queen', 142, 40, TINT)
    floor, ceiling = 14, 29
    s.ground((0, floor), (66, floor), (66, 9), (74, 9), (74, floor), (104, floor), (104, 10), (124, 10), (124, floor), (142, floor))
    s.roof(40, (0, 20), (10, 20), (10, ceiling), *lintel(42, floor, ceiling), (50, ceiling), *lintel(88, floor, ceiling), (142, ceiling))
    s.put('checkpoint', 5, floor); s.put('queen-entrance', 12.6, floor)
    first = s.put('enemies/paper-queen', 31, floor + 1)
    for x, y in ((13.4, 18.4), (18, 22.4), (29, 22.4), (35, 18.4)): s.area('plank', x, y, 3.4, 0.5)
    door(s, 42, floor, first)
    s.put('checkpoint', 47, floor); s.put('jar', 51, floor); s.put('jar', 52.1, floor); s.put('pickups/relic', 55, floor, relic='atf016')
    second = s.put('enemies/paper-queen', 73, floor + 5)
    s.area('wind/updraft', 68.3, 9, 3.4, 12); s.area('plank', 58, 18.4, 3.4, 0.5); s.area('plank', 81, 18.4, 3.4, 0.5)
    door(s, 88, floor, second)
    s.put('checkpoint', 93, floor); s.put('jar', 96, floor); s.put('pickups/health', 98, floor + 1.4)
    s.area('water/pond', 104, 10, 20, 3.5, openSides=True, tint='#FFC8A8'); s.put('platforms/sinking-stone', 113.4, floor - 0.6)
    s.put('enemies/paper-queen', 117, floor + 2)
    writing(s, ('and so she said to the', 21, 25.4), ('but the river had already', 62, 25), ('The end', 114, 24.6))
    s.stand(('comb', 24, floor), ('pages', 35, floor), ('comb', 82, floor), ('pages', 57, floor), ('comb', 132, floor), folder=ROOM, Colour=TINT)
    for x in (17, 37, 54, 79, 99, 121): s.stand(('paper-nest', x, ceiling), folder=ROOM, Colour=TINT)
    s.lantern(8, floor); s.lantern(49.6, floor); s.lantern(91, floor); s.lantern(128, floor, mirrored=True)
    s.grass(123)
    return s


if __name__ == '__main__':
    for segment in (walls(), nest(), queen()): segment.save()
