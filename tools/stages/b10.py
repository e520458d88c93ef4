"""The Broken Kite, in the afterglow: a valley that has no road, only wind. It lifts whoever steps into it, and kites carry him from one to the next."""
from tiled import Segment, Ref

FOG = '#C6DCD2'


def mai():
    """Mai holds a string that ends in the air. Rising air over grass, with a plank to get off at; then two more over the valley."""
    s = Segment('b10-1-mai', 112, 42, FOG)
    s.ground((0, 6), (9, 6), (12, 7.4), (17, 7.4), (20, 6), (45, 6), (45, 16), (63, 16)); s.ground((87, 18), (112, 18))
    s.put('people/mai', 14.6, 7.4, QId=105, actorId='Mai'); s.put('pets/bird', 16, 11); s.put('sights/kites', 14, 6); s.put('sights/leaves', 24, 11)
    s.area('wind/updraft', 30, 6, 3.4, 11); s.row('coin', [(31.7, 8.4 + i * 2) for i in range(5)]); s.area('plank', 36, 16, 5, 0.5); s.arc('coin', 33.6, 37, 18, 0.8, 3)
    s.put('jar', 40, 6); s.put('jar', 41.1, 6); s.put('gem', 43, 7.4)
    s.put('checkpoint', 53, 16); s.put('jar', 48, 16); s.put('breakables/crate', 49.4, 16); s.foe('soldier', 58.4, 16, hpThayDoi=0.6)
    s.area('abyss', 63, -5, 24, 4); s.side('needle-1', 71.6, 16.6, size=0.8); s.side('needle-2', 82.4, 13.4, mirrored=True, size=0.6)
    s.area('wind/updraft', 66, 2, 3.4, 15); s.area('wind/updraft', 75, 2, 3.4, 19)
    s.row('coin', [(67.7, 13 + i * 1.8) for i in range(3)]); s.arc('coin', 69.6, 74.8, 18.4, 0.8, 4); s.row('coin', [(76.7, 15.4 + i * 1.8) for i in range(3)])
    s.area('plank', 80.6, 25.4, 3.4, 0.5); s.put('scroll', 82.3, 26.9)
    s.put('jar', 92, 18); s.put('jar', 93.1, 18); s.foe('soldier', 101, 18); s.trail(95, 19.4, 5)
    s.lantern(2.6, 6); s.lantern(26.4, 6, mirrored=True); s.lantern(60, 16); s.lantern(89.6, 18); s.lantern(109, 18)
    s.side('house', 6, 6); s.side('kites', 21.4, 6); s.side('fence', 36, 6); s.side('banyan', 56.6, 16); s.side('scaffold', 104, 18)
    s.sides(['bamboo-1', 'bamboo-2', 'bamboo-3'], [(1.4, 6), (28.6, 6), (42.6, 6), (46.6, 16), (95.4, 18), (111, 18)])
    s.side('bush-1', 10, 6.4); s.side('rocks-1', 28, 6); s.side('bush-2', 50.6, 16); s.side('rocks-2', 106.6, 18)
    s.grass(101)
    return s


def pond():
    """A kite waits on its post and carries whoever touches it over a pond; the first scrap hangs on its way. Another flies back, to a ledge that nobody sees. Then one that means it."""
    s = Segment('b10-2-pond', 104, 44, FOG)
    s.ground((0, 18), (22, 18), (22, 13), (44, 13), (44, 18), (72, 18), (72, 20), (104, 20))
    s.put('sign', 13, 18, key='S', words='strike the kite')
    s.area('water/pond', 22, 13, 22, 4.4)
    s.side('kite-post', 18.8, 18); s.line('hooks/kite', (20, 20.2), (27, 24), (37, 25), (47, 20.4), flyTime=3.2); s.put('errands/kite-scrap-1', 32, 23.4); s.arc('coin', 23, 29.4, 24, 0.6, 4); s.arc('coin', 35, 42, 24.6, 0.4, 4)
    s.area('plank', 2, 28.3, 7, 0.5); s.line('hooks/kite', (51.4, 25), (42, 28), (22, 32), (6.4, 30.2), flyTime=4.0); s.area('plank', 49, 22, 3, 0.5); s.side('kite-post', 50.4, 22.5); s.put('gem', 4, 30.2); s.put('big-coin', 5.6, 30.2)
    s.put('jar', 7, 18); s.put('jar', 8.1, 18)
    s.foe('kite', 60, 24.6); s.area('plank', 57, 21.4, 4, 0.5); s.area('plank', 65, 24, 4, 0.5); s.put('breakables/crate', 70, 18)
    s.put('pickups/health', 80, 21.4); s.put('jar', 84, 20); s.put('jar', 85.1, 20); s.put('checkpoint', 97, 20)
    s.trail(73.4, 21.4, 4); s.trail(87, 21.4, 5)
    s.lantern(4, 18); s.lantern(48, 18, mirrored=True); s.lantern(76, 20); s.lantern(100, 20)
    s.side('reeds', 21, 18); s.side('reeds', 44.8, 18, mirrored=True); s.side('cart', 80, 20); s.side('crane', 91, 20)
    s.sides(['bamboo-3', 'bamboo-1', 'bamboo-2'], [(1, 18), (10.4, 18), (54.6, 18), (68, 18), (87, 20), (103, 20)])
    s.side('bush-1', 16, 18); s.side('rocks-1', 51.4, 18); s.side('bush-2', 74, 20)
    s.foe('soldier', 64, 18, hpThayDoi=0.6); s.foe('archer', 91, 20, hpThayDoi=0.6, holdsPlace=True)
    s.grass(102)
    return s


def valley():
    """Shaft, kite, shaft, and no floor under any of them. The second scrap dances on the last one."""
    s = Segment('b10-3-valley', 104, 48, FOG)
    s.ground((0, 20), (14, 20)); s.ground((66, 22), (104, 22))
    s.area('abyss', 14, -5, 52, 4)
    for kind, x, y, size in (('needle-2', 24.4, 17.4, 0.6), ('needle-1', 35, 20.6, 0.9), ('needle-2', 43.4, 17, 0.7), ('needle-1', 58, 19.6, 0.65)): s.side(kind, x, y, mirrored=x > 40, size=size)
    s.area('wind/updraft', 18, 5, 3.4, 18); s.line('hooks/kite', (27.4, 25.2), (34, 28), (44, 28), (52.7, 22.6), flyTime=3.2)
    s.area('wind/updraft', 51, 5, 3.4, 21); s.area('wind/updraft', 62, 5, 3.4, 22); s.put('errands/kite-scrap-2', 63.7, 27.6)
    s.row('coin', [(19.7, 17 + i * 1.8) for i in range(4)]); s.arc('coin', 31, 48, 28.4, 0.8, 8); s.arc('coin', 55, 61, 27, 0.8, 4)
    s.foe('soldier', 12.2, 20, hpThayDoi=0.6, holdsPlace=True); s.put('jar', 77, 22); s.put('jar', 78.1, 22); s.foe('archer', 89, 22); s.foe('soldier', 73, 22, hpThayDoi=0.6); s.put('checkpoint', 97, 22)
    s.trail(81, 23.4, 4)
    s.lantern(11.6, 20); s.lantern(76, 22, mirrored=True); s.lantern(100, 22)
    s.side('banner', 7, 20); s.side('stall', 85, 22)
    s.sides(['bamboo-2', 'bamboo-3', 'bamboo-1'], [(2, 20), (82, 22), (91, 22)])
    s.side('bush-2', 4.6, 20); s.side('rocks-1', 98, 22)
    s.grass(103)
    return s


def camp():
    """A camp bars the road, and its gate is shut. The wind leads over it, to the lever behind the soldiers' backs. The third scrap hangs on the flagpole."""
    s = Segment('b10-4-camp', 116, 46, FOG)
    s.ground((0, 22), (24, 22), (24, 20), (76, 20), (76, 22), (116, 22))
    s.area('wind/updraft', 14, 22, 3.4, 11); s.row('coin', [(15.7, 24.4 + i * 2) for i in range(4)])
    s.put('tower', 22, 22, Colour=FOG); s.put('doors/bars', 21, 22); s.volley(19.8, 22, (14, 31, 3.4, 6))
    s.line('hooks/kite', (20.6, 35.6), (32, 38), (56, 37), (71.4, 22.4), flyTime=4.4)
    s.put('errands/kite-scrap-3', 50, 36.2); s.arc('coin', 27, 46, 38, 0.4, 7); s.row('coin', [(58 + i * 2, 35.4 - i * 2) for i in range(6)])
    for kind, x in (('soldier', 36), ('soldier', 44), ('archer', 52), ('soldier', 58), ('soldier', 62)): s.foe(kind, x, 20)
    s.put('places/fire', 48, 20); s.put('scroll', 40, 21.4); s.put('jar', 31, 20); s.put('jar', 32.1, 20); s.put('jar', 56, 20); s.put('jar', 57.1, 20)
    bars = s.put('doors/bars', 79.4, 22); s.put('tower', 78.4, 22, Colour=FOG); s.put('doors/lever', 74.4, 20, MovingDoor=Ref(bars))
    s.put('pickups/health', 92, 23.4); s.put('jar', 98, 22); s.put('checkpoint', 106, 22)
    s.trail(94, 23.4, 3)
    s.lantern(6, 22); s.lantern(28, 20); s.lantern(68, 20, mirrored=True); s.lantern(89.6, 22); s.lantern(112, 22)
    s.side('tent', 36, 20); s.side('captains-tent', 50, 20); s.side('tent', 64, 20, mirrored=True); s.side('banner', 10, 22); s.side('woodpile', 70, 20)
    s.sides(['bamboo-3', 'bamboo-2', 'bamboo-1'], [(2, 22), (95.6, 22), (102, 22), (115, 22)])
    s.side('bush-1', 8, 22); s.side('rocks-2', 100, 22)
    s.grass(104)
    return s


def ledge():
    """Two more kites guard the last ledge, with friends on the ground; the wind takes whoever wants it above them. Mai ties three scraps together."""
    s = Segment('b10-5-ledge', 138, 46, FOG)
    s.ground((0, 22), (16, 22)); s.ground((40, 20), (84, 20), (88, 18), (138, 18))
    s.area('abyss', 16, -5, 24, 4); s.side('needle-1', 26.4, 20.4, mirrored=True, size=0.85); s.side('needle-2', 36.6, 17, size=0.6)
    s.area('wind/updraft', 20, 5, 3.4, 21); s.area('wind/updraft', 30, 5, 3.4, 21); s.row('coin', [(31.7, 20 + i * 1.8) for i in range(4)]); s.arc('coin', 34, 40, 27, 0.4, 4)
    s.foe('soldier', 8, 22, hpThayDoi=0.6)
    s.put('checkpoint', 43, 20); s.passage('doors/gate', 48, 20)
    s.fight(51, 20, 30.8, 'soldier+plain kite+plain soldier+plain', 'archer+plain kite+plain soldier')
    s.area('wind/updraft', 62, 20, 3.4, 8); s.area('plank', 53.4, 23.8, 4, 0.5); s.area('plank', 70, 23.8, 4, 0.5); s.put('pickups/health', 72, 25.2)
    s.passage('doors/slab', 80, 20)
    s.put('people/mai', 102, 18, QId=105, actorId='Mai')
    s.put('gate', 118, 18); s.arc('coin', 108, 115, 19.4, 1.4, 6); s.put('jar', 92, 18); s.put('jar', 93.1, 18); s.put('gem', 95, 19.4)
    s.lantern(5, 22); s.lantern(45.4, 20); s.lantern(83, 20); s.lantern(98, 18); s.lantern(115, 18); s.lantern(125, 18, mirrored=True)
    s.side('kites', 106.6, 18); s.side('garland', 111, 18); s.side('house', 130, 18)
    s.sides(['bamboo-1', 'bamboo-2', 'bamboo-3'], [(2, 22), (9, 22), (41, 20), (90, 18), (122, 18), (136, 18)])
    s.side('bush-2', 12, 22); s.side('rocks-1', 96.6, 18); s.side('fence', 100, 18)
    s.grass(105)
    return s


if __name__ == '__main__':
    for segment in (mai(), pond(), valley(), camp(), ledge()): segment.save()
