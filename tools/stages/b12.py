"""The Pulp Nest, inside the mill's wall: somebody chews old tales into paper. Bees come from the end that one looks at; and their queen hangs in three rooms, each with less to stand on."""
from tiled import Segment, Ref

ROOM, TINT = 'indoors-road', '#C8BEDC'


def writing(s, *lines):
    """The beginnings of tales, each as (words, x, y)."""
    for words, x, y in lines: s.put('sights/writing', x, y, layer='Scenery', words=words)


def walls():
    """Grey corridors, in which lines can still be read. Bees come singly, then in a pair; soldiers who have lost their way are glad to see anybody."""
    s = Segment('b12-1-walls', 112, 32, TINT)
    s.ground((0, 8), (28, 8), (31, 9.4), (70, 9.4), (70, 8), (112, 8))
    s.roof(26, (0, 18), (18, 18), (18, 14), (38, 14), (38, 20), (56, 20), (56, 14.6), (84, 14.6), (84, 19), (112, 19))
    s.area('roadside/cave', 18, 7, 20, 8); s.area('roadside/cave', 56, 7, 28, 8.6)
    writing(s, ('There was a crane who owed', 9, 12), ('Once, when the moon was', 28, 11.6), ('The goat could not read, so', 47, 14), ('"Whose boots are these?" said', 70, 12), ('A long time ago, on a Tuesday,', 97, 12.6))
    s.foe('soldier', 24, 8, hpThayDoi=0.8); s.put('enemies/bee', 42, 11); s.foe('soldier', 52, 9.4)
    s.put('checkpoint', 60, 9.4)
    s.put('enemies/bee', 76, 9.6); s.put('enemies/bee', 80, 11); s.foe('soldier', 92, 8)
    s.put('pickups/relic', 36, 9.4, relic='atf006')
    s.put('jar', 14, 8); s.put('jar', 15.1, 8); s.put('jar', 47, 9.4); s.put('jar', 86, 8); s.put('jar', 87.1, 8); s.put('pickups/health', 104, 9.4)
    s.area('plank', 44, 13, 5, 0.5); s.put('gem', 46.5, 14.6); s.area('plank', 96, 11.6, 5, 0.5); s.put('big-coin', 98.5, 13.2)
    s.trail(5, 9.4, 4); s.trail(62, 10.8, 4); s.arc('coin', 67, 73, 10.8, 0.8, 4)
    s.lantern(3, 8); s.lantern(20, 8); s.lantern(40, 9.4, mirrored=True); s.lantern(66, 9.4); s.lantern(89.6, 8); s.lantern(109, 8, mirrored=True)
    s.grass(121)
    return s


def nest():
    """A great bee has got stuck in the floor, asleep: jump on its back, and it throws you up. Now you know."""
    s = Segment('b12-2-nest', 100, 36, TINT)
    s.ground((0, 8), (34, 8), (34, 5.6), (37, 5.6), (37, 8), (54, 8), (54, 14), (100, 14))
    s.roof(32, (0, 19), (12, 19), (12, 14), (24, 14), (24, 26), (100, 26))
    s.area('roadside/cave', 12, 7, 12, 8)
    writing(s, ('and nobody ever asked the', 18, 11.4), ('It was the third brother who', 45, 12), ('They say that the well', 76, 18.6))
    s.foe('soldier', 17, 8); s.put('enemies/bee', 27, 11)
    s.put('sign', 29, 8, key='A', words='land on her'); s.put('enemies/great-bee', 35.5, 8)
    s.area('plank', 38, 14.6, 5, 0.5); s.put('scenery/lantern', 46, 8, layer='Scenery'); s.arc('coin', 35.5, 40, 12, 2, 4); s.put('gem', 41, 16.2)
    s.foe('soldier', 66, 14); s.put('enemies/bee', 76, 17); s.put('enemies/bee', 79, 15); s.foe('soldier', 86, 14)
    s.put('jar', 6, 8); s.put('jar', 7.1, 8); s.put('jar', 60, 14); s.put('jar', 61.1, 14); s.put('pickups/health', 93, 15.4)
    s.trail(46, 15.8, 4); s.trail(69, 15.4, 4); s.put('big-coin', 50, 9.4)
    s.lantern(3, 8); s.lantern(56.6, 14); s.lantern(72.6, 14, mirrored=True); s.lantern(97, 14)
    s.grass(122)
    return s


def room(s, x, floor, width, *fields):
    """One of her rooms: its far door gives way when she has burst."""
    queen = s.put('enemies/paper-queen', x + width * 0.62, floor)
    s.put('tower', x + width, floor, Colour=TINT)
    bars = s.put('doors/bars', x + width, floor)
    s.put('scripts/when-broken', x + width, floor + 2, thing=Ref(queen), AnOBJ=Ref(bars))


def queen():
    """Three rooms. In the first she has planks about her, in the second rising air, in the third one stone that sinks."""
    s = Segment('b12-3-queen', 138, 44, TINT)
    s.ground((0, 14), (138, 14))
    writing(s, ('and so she said to the', 22, 24), ('but the river had already', 62, 24), ('The end', 112, 25))
    s.put('checkpoint', 5, 14)
    room(s, 10, 14, 28)
    for x, y in ((14, 17.2), (21, 19.8), (27, 17.2), (32, 22.4)): s.area('plank', x, y, 4, 0.5)
    s.put('checkpoint', 45, 14); s.put('jar', 42, 14); s.put('pickups/relic', 48, 14, relic='atf016')
    room(s, 50, 14, 30)
    s.area('plank', 55, 17.2, 4, 0.5); s.area('plank', 71, 17.2, 4, 0.5); s.area('wind/updraft', 63.4, 14, 3.4, 8)
    s.put('checkpoint', 87, 14); s.put('jar', 84, 14); s.put('pickups/health', 90, 15.4)
    s.put('enemies/paper-queen', 112, 14); s.put('platforms/sinking-stone', 104, 16.4)
    s.lantern(8, 14); s.lantern(47, 14); s.lantern(82.4, 14); s.lantern(124, 14, mirrored=True)
    s.grass(123)
    return s


if __name__ == '__main__':
    for segment in (walls(), nest(), queen()): segment.save()
