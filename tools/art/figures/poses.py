"""Writes poses.json. Here angles are as seen on the screen, which is easier to think in:
limbs: 0 hangs, 90 points forward, 180 up, -90 back. Lean: forward. Scarf: degrees above the horizontal, streaming back.
blade: 0 points forward, 90 up. poses.json then holds turns relative to the parent limb, positive = clockwise."""
import json, os, sys
sys.path.insert(0, os.path.dirname(__file__))
import pose as puppet

REST = dict(scarf=(-5.8, -30.7, -50))
out = {}


def pose(name, lean=0, head=0, hips=0, lf=None, lb=None, af=None, ab=None, sc=None, blade=None, drawn=None, at=None, air=None, spin=0, **more):
    q = {}
    t = lean
    q['hips'] = hips + spin if not at else [hips + spin, *at]
    q['torso'] = t - hips
    q['head'] = head - t
    for s, l in (('f', lf), ('b', lb)):
        if l:
            w = [-v for v in l] + [0] * (3 - len(l))
            q['thigh_' + s], q['shin_' + s], q['foot_' + s] = w[0] - hips, w[1] - w[0], w[2] - w[1]
    for s, l in (('f', af), ('b', ab)):
        if l:
            w = [-v for v in l]
            if len(w) == 2: w.append(w[1])
            q['arm_' + s], q['forearm_' + s], q['hand_' + s] = w[0] - t, w[1] - w[0], w[2] - w[1]
            if s == 'f' and blade is not None:
                q['blade'] = -blade - w[2]
    if sc:
        w = [a - r for a, r in zip(sc, REST['scarf'])]
        q['scarf1'], q['scarf2'], q['scarf3'] = w[0] - t, w[1] - w[0], w[2] - w[1]
    if drawn:
        q['show'], q['hide'] = 'blade', 'hilt'
    if air is not None:
        q['air'] = air
    q.update(more)
    def tidy(v):
        if isinstance(v, (int, float)):
            return int(v) if v == int(v) else round(v, 1)
        return [tidy(x) for x in v] if isinstance(v, list) else v
    out[name] = {k: tidy(v) for k, v in q.items() if v != 0 or k == 'air'}


def plant(name, svg, leg, ref, span=36):
    """Swings the thigh, shin kept as it points, until this foot stands as low as the other one."""
    q = out[name]
    thigh, shin, foot = leg
    t0, s0 = q.get(thigh, 0), q.get(shin, 0)
    best = None
    for i in range(-2 * span, 2 * span + 1):
        q[thigh], q[shin] = t0 + i / 2, s0 - i / 2
        y = puppet.apply(svg, q)[2]
        low = lambda k: max(p[1] for p in y[k])
        e = abs(low(foot) - low(ref[2])) + abs(i) * .05
        if best is None or e < best[0]:
            best = e, i / 2
    q[thigh], q[shin] = round(t0 + best[1], 1), round(s0 - best[1], 1)


def reach(name, svg, chain, dx, dy, turn=0):
    """Puts a paw dx, dy away from where it stands at rest, turned by `turn`, by bending the two limbs above it."""
    q, (u, l, f) = out[name], chain
    tip = f or l
    goal = puppet.apply(svg, {})[2][tip][0]
    goal = goal[0] + dx, goal[1] + dy
    path = {'arm': ('hips', 'torso'), 'thi': ('hips',), 'leg': ('hips',)}[u[:3]]
    def at(a, b):
        q[u], q[l] = a, b
        if f:
            q[f] = turn - a - b - sum(q.get(k, 0) for k in path)
        return puppet.apply(svg, q)[2][tip][0]
    a, b = q.get(u, 0), q.get(l, 0)
    for _ in range(14):
        p = at(a, b); ex, ey = goal[0] - p[0], goal[1] - p[1]
        pa, pb = at(a + 1, b), at(a, b + 1)
        A, B, C, D = pa[0] - p[0], pb[0] - p[0], pa[1] - p[1], pb[1] - p[1]
        det = A * D - B * C
        if abs(det) < .02 or abs(ex) + abs(ey) < .4:
            break
        lim = lambda v: max(-12, min(12, v))
        a += lim((ex * D - B * ey) / det); b += lim((A * ey - C * ex) / det)
    at(a, b)
    for k in chain:
        if k: q[k] = round(q[k], 1)


NEAR, FAR = ('thigh_f', 'shin_f', 'foot_f'), ('thigh_b', 'shin_b', 'foot_b')
HERO = puppet.load('hero.svg')

pose('rest')
pose('idle', 9, 2, lf=(6, -30), lb=(34, 4), af=(-28, 30, 20), ab=(18, 75, 70), sc=(-14, -34, -52), hair=-6, charm=-4)
pose('idle2', 12, 4, lf=(10, -32), lb=(38, 5), af=(-25, 34, 24), ab=(21, 78, 72), sc=(-10, -26, -44), hair=-3, charm=4)

plant('idle', HERO, FAR, NEAR); plant('idle2', HERO, FAR, NEAR)

pose('run1', 26, 6, lf=(76, 4, 12), lb=(-38, -54, -78), af=(-70, -54, -50), ab=(52, 126, 134), sc=(14, 2, -10), hair=-22, charm=40)
pose('run2', 31, 9, lf=(32, -14, 0), lb=(10, -100, -124), af=(-52, -34, -28), ab=(30, 108, 116), sc=(4, 12, 6), hair=-34, charm=30)
pose('run3', 26, 6, lf=(-38, -54, -78), lb=(76, 4, 12), af=(-34, -4, 4), ab=(14, 96, 104), sc=(14, 2, -10), hair=-22, charm=14)
pose('run4', 31, 9, lf=(10, -100, -124), lb=(32, -14, 0), af=(-54, -32, -26), ab=(34, 112, 120), sc=(4, 12, 6), hair=-34, charm=26)

pose('jump', 10, -16, lf=(-16, -30, -72), lb=(94, -14, -44), af=(-44, -22), ab=(154, 172), sc=(-52, -70, -80), hair=-54, charm=-20, air=70)
pose('fall', 12, 24, lf=(26, -54, -40), lb=(72, 16, 4), af=(-124, -150), ab=(108, 140), sc=(48, 68, 84), hair=44, charm=70, air=70)
pose('tuck', 34, 72, hips=10, spin=18, lf=(102, -34, -60), lb=(112, -24, -50), af=(44, 22), ab=(56, 34), sc=(30, -14, -62), hair=-6, charm=50, air=60)
pose('land', 52, 16, lf=(26, -84, -52), lb=(104, -8, 0), af=(32, 12, 50), ab=(-104, -128), sc=(44, 66, 76), hair=36, charm=10)
plant('land', HERO, FAR, NEAR)
pose('wallslide', -12, -10, lf=(48, -14, 66), lb=(12, 6, 62), af=(122, 142, 150), ab=(52, 24, 40), sc=(54, 78, 88), hair=40, charm=40, air=80)
pose('dash', 68, 42, hips=34, lf=(-70, -80, -118), lb=(54, -46, -64), af=(-92, -84), ab=(-70, -60), sc=(3, -3, 2), hair=-18, charm=66, air=34)

pose('slash1', -14, -2, lf=(4, -36), lb=(46, 14), af=(200, 262, 250), ab=(74, 100), blade=196, drawn=1, sc=(-22, -38, -46), hair=10, charm=-10)
pose('slash2', 32, 12, lf=(-40, -54, -22), lb=(72, -4), af=(94, 88, 90), ab=(-70, -50), blade=2, drawn=1, sc=(12, 4, -8), hair=-26, charm=36)
pose('slash3', 42, 16, lf=(-38, -58, -26), lb=(78, -8), af=(26, -14, -12), ab=(-88, -68), blade=-150, drawn=1, sc=(30, 22, 4), hair=-4, charm=10)
pose('throw1', -12, 0, lf=(4, -38), lb=(58, -8, 16), af=(78, 176, 186), ab=(86, 94), sc=(-24, -36, -42), hair=6, charm=-8)
pose('throw2', 30, 10, lf=(-36, -52, -20), lb=(66, -4), af=(96, 88, 60), ab=(-62, -34), sc=(16, 6, -10), hair=-22, charm=30)
for q in ('slash1', 'slash2', 'slash3', 'throw2'):
    plant(q, HERO, FAR, NEAR)

pose('hurt', -36, -26, hips=-16, lf=(34, -10, 10), lb=(62, 30, 50), af=(74, 112), ab=(98, 138), sc=(96, 134, 160), hair=84, charm=-50, air=26)
pose('kneel', 30, 54, lf=(4, -80, -40), lb=(88, -2), af=(20, 6), ab=(72, 34), sc=(-46, -62, -36), hair=-16, charm=-6)
plant('kneel', HERO, FAR, NEAR)
pose('death', -86, -74, hips=-84, lf=(112, 64, 84), lb=(94, 88, 100), af=(-104, -100), ab=(96, 60), blade=178, sc=(42, -20, -14), hair=36, charm=-12, hide='sheath')

pose('walk1', 5, 2, lf=(26, 8, 14), lb=(-20, -34, -20), af=(-22, -8), ab=(22, 36), sc=(-16, -34, -50))
pose('walk2', 7, 3, lf=(6, -4), lb=(16, -46, -40), af=(-4, 12), ab=(4, 20), sc=(-10, -28, -48))
pose('walk3', 5, 2, lf=(-20, -34, -20), lb=(26, 8, 14), af=(22, 36), ab=(-22, -8), sc=(-16, -34, -50))
pose('walk4', 7, 3, lf=(16, -46, -40), lb=(6, -4), af=(4, 20), ab=(-4, 12), sc=(-10, -28, -48))

# people of the enemy: spear, bow, hammer, beam and bell
pose('guard', 2, 4, lf=(2, -12), lb=(16, -4), af=(34, 84, 84), ab=(12, 40), blade=84, hair=-4)
pose('thrust1', -8, -4, lf=(2, -34), lb=(44, 6), af=(-72, 40, 40), ab=(48, 84), blade=4, hair=6)
pose('thrust2', 30, 14, lf=(-38, -54, -20), lb=(68, -4), af=(84, 90), ab=(66, 92), blade=-2, hair=-20)
pose('bow_idle', 4, 4, lf=(4, -14), lb=(18, -4), af=(-14, 58), ab=(34, 62, 10), blade=-6, hair=-4)
pose('bow1', -6, -2, lf=(-16, -26), lb=(28, 6), af=(-66, 102), ab=(90, 92, 0), blade=0, hair=6, string1=[30, 0, 0, 1, 1.15], string2=[-47, 0, 0, 1, 1.46])
pose('bow2', -2, 2, lf=(-16, -26), lb=(28, 6), af=(-92, 20), ab=(92, 94, -4), hair=-8, hide='blade')
pose('heavy', 8, 4, lf=(4, -16), lb=(20, -6), af=(-26, 2), ab=(14, 50), blade=198)
pose('smash1', -14, -4, lf=(6, -20), lb=(30, 4), af=(176, 214, 214), ab=(130, 172), blade=150)
pose('smash2', 40, 18, lf=(-26, -48, -14), lb=(62, 2), af=(60, 50, 46), ab=(48, 62), blade=-32)
for q in ('guard', 'thrust1', 'thrust2', 'bow_idle', 'bow1', 'bow2', 'heavy', 'smash1', 'smash2'):
    plant(q, HERO, FAR, NEAR)
out['carry'] = {k: v for k, v in out['guard'].items() if k.split('_')[0] in ('arm', 'forearm', 'hand', 'blade') and not k.endswith('_b')}
out['drag'] = {k: v for k, v in out['heavy'].items() if k.split('_')[0] in ('arm', 'forearm', 'hand', 'blade') and not k.endswith('_b')}

def bell(p, swing=0):           # the bell hangs straight, whatever the beam does
    q = out[p]
    a = lambda k: (q.get(k, 0) if not isinstance(q.get(k, 0), list) else q[k][0])
    q['bell'] = round(swing - sum(a(k) for k in ('hips', 'torso', 'arm_f', 'forearm_f', 'hand_f', 'blade')), 1)

pose('boss_idle', 8, 6, lf=(2, -14), lb=(16, -4), af=(14, 96, 96), ab=(8, 40), blade=156, scarf1=-6); bell('boss_idle', 4)
pose('boss_walk1', 10, 6, lf=(24, 4, 10), lb=(-16, -30, -16), af=(12, 94, 94), ab=(26, 52), blade=154, scarf1=6); bell('boss_walk1', -10)
pose('boss_attack1', -12, -2, lf=(4, -18), lb=(32, 6), af=(168, 196, 196), ab=(140, 168), blade=128, scarf1=-10); bell('boss_attack1', 24)
pose('boss_attack2', 34, 12, lf=(-24, -46, -12), lb=(58, 0), af=(54, 60, 60), ab=(40, 64), blade=-14, scarf1=30); bell('boss_attack2', -4)
boss = puppet.load('boss.svg')
for q in ('boss_idle', 'boss_attack1', 'boss_attack2'):
    plant(q, boss, FAR, NEAR)

# more of the hero's life
pose('crouch', 34, 10, lf=(84, -66, -34), lb=(104, -34, 0), af=(34, 12), ab=(62, 96), sc=(-18, -34, -48), hair=-2, charm=8)
pose('hang', 4, 14, lf=(6, -12, -46), lb=(18, -22, -58), af=(172, 180, 180), ab=(170, 182, 182), sc=(-58, -72, -80), hair=-10, charm=-6, air=46)
pose('hang2', -4, 8, lf=(-4, -26, -58), lb=(8, -8, -44), af=(178, 184, 184), ab=(176, 186, 186), sc=(-64, -78, -86), hair=-14, charm=6, air=46)
pose('swim1', 76, 52, hips=72, lf=(-84, -88, -122), lb=(-92, -84, -118), af=(104, 96), ab=(98, 88), sc=(2, -6, 2), hair=-20, charm=60, air=-60)
pose('swim2', 66, 36, hips=64, lf=(-32, -112, -138), lb=(-48, -124, -150), af=(10, 60), ab=(26, 78), sc=(12, 6, -6), hair=-30, charm=40, air=-52)
pose('swim3', 70, 44, hips=68, lf=(-66, -70, -104), lb=(-104, -112, -146), af=(62, 130), ab=(56, 124), sc=(8, 2, -4), hair=-24, charm=54, air=-56)
pose('pray1', 6, 22, lf=(3, -8), lb=(10, -4), af=(8, 116, 138), ab=(22, 112, 136), sc=(-30, -48, -62), hair=4)
pose('pray2', 24, 50, lf=(4, -12), lb=(12, -8), af=(14, 112, 130), ab=(28, 108, 128), sc=(-36, -52, -64), hair=16)
pose('fly1', 4, -8, lf=(-18, -48, -76), lb=(24, -30, -60), af=(160, 172, 172), ab=(150, 176, 176), sc=(40, 26, 10), hair=20, charm=30, air=20)
pose('fly2', 10, -2, lf=(-30, -64, -90), lb=(10, -46, -74), af=(156, 170, 170), ab=(146, 174, 174), sc=(26, 44, 30), hair=28, charm=44, air=34)
pose('swing1', 30, 0, lf=(-34, -58, -88), lb=(22, -44, -70), af=(146, 152, 152), ab=(140, 156, 156), sc=(14, 4, -6), hair=-16, charm=40, air=40)
pose('swing2', -16, -22, lf=(40, 12, -10), lb=(62, 20, 0), af=(158, 166, 166), ab=(150, 168, 168), sc=(-30, -50, -62), hair=10, charm=-20, air=40)
pose('push1', 38, 20, lf=(52, -6, 4), lb=(-44, -58, -34), af=(86, 96, 30), ab=(78, 100, 40), sc=(-20, -36, -50), hair=-4, charm=30)
pose('push2', 42, 24, lf=(12, -20, -6), lb=(16, -64, -50), af=(84, 92, 26), ab=(76, 96, 36), sc=(-16, -32, -46), hair=-8, charm=36)
pose('push3', 38, 20, lf=(-44, -58, -34), lb=(52, -6, 4), af=(86, 96, 30), ab=(78, 100, 40), sc=(-20, -36, -50), hair=-4, charm=30)
pose('push4', 42, 24, lf=(16, -64, -50), lb=(12, -20, -6), af=(84, 92, 26), ab=(76, 96, 36), sc=(-16, -32, -46), hair=-8, charm=36)
pose('kick1', -8, 4, lf=(98, -20, 10), lb=(4, -10), af=(-20, 50), ab=(60, 120), sc=(-20, -38, -52), hair=6, charm=-10)
pose('kick2', -30, -6, lf=(92, 90, 82), lb=(-8, -20, -4), af=(-50, -20), ab=(40, 110), sc=(10, -10, -30), hair=20, charm=-30)
pose('cast1', 16, 22, lf=(4, -34), lb=(40, -6), af=(10, 100, 110), ab=(26, 104, 116), sc=(-16, -34, -50), hair=4, charm=6)
pose('cast2', -8, -8, lf=(-22, -36, -10), lb=(44, 4), af=(128, 146, 128), ab=(108, 130, 112), sc=(-6, 4, -14), hair=-20, charm=-8)
pose('block', 10, 4, lf=(-28, -46, -14), lb=(56, -4), af=(54, 116, 108), ab=(76, 124, 116), blade=78, drawn=1, sc=(-8, -20, -36), hair=-6, charm=10)
pose('block2', -12, -4, lf=(-8, -30, -2), lb=(58, 12), af=(40, 128, 120), ab=(62, 132, 124), blade=104, drawn=1, sc=(-30, -44, -52), hair=14, charm=-14)
pose('rise1', 40, 14, lf=(-8, -62, -30), lb=(84, -10), af=(-52, -34, -30), ab=(66, 108), blade=-158, drawn=1, sc=(-10, -28, -44), hair=-2, charm=12)
pose('rise2', -10, -16, lf=(-30, -42, -12), lb=(42, 2), af=(146, 152, 148), ab=(-30, 10), blade=70, drawn=1, sc=(-40, -56, -62), hair=-30, charm=-12)
pose('rise3', -16, -8, lf=(-24, -40, -10), lb=(46, 6), af=(192, 214, 206), ab=(-40, -8), blade=168, drawn=1, sc=(-48, -62, -60), hair=-12, charm=-18)
pose('plunge1', 4, 14, lf=(70, -40, -60), lb=(96, -30, -50), af=(176, 214, 208), ab=(168, 206, 200), blade=150, drawn=1, sc=(60, 72, 80), hair=46, charm=50, air=90)
pose('plunge2', 58, 30, lf=(-6, -82, -50), lb=(104, -4), af=(70, 40, 36), ab=(64, 36, 32), blade=-62, drawn=1, sc=(60, 54, 46), hair=40, charm=10)
pose('daze1', 22, 54, lf=(8, -26), lb=(18, -14), af=(20, 30), ab=(30, 40), sc=(-44, -58, -70), hair=28, charm=8)
pose('daze2', 4, 30, lf=(2, -14), lb=(14, -8), af=(0, 14), ab=(14, 26), sc=(-36, -52, -66), hair=14, charm=-6)
pose('sprawl', -80, -64, hips=-78, lf=(124, 60, 84), lb=(100, 84, 96), af=(-112, -98), ab=(60, 20), blade=176, sc=(42, -20, -14), hair=36, charm=-12, hide='sheath')
pose('blown', -64, -40, hips=-58, lf=(96, 74, 60), lb=(122, 88, 70), af=(60, 92), ab=(100, 120), sc=(150, 164, 170), hair=90, charm=-60, air=50)
pose('prone', 88, 74, hips=86, lf=(-90, -92, -122), lb=(-84, -96, -126), af=(112, 94), ab=(70, 96), blade=4, sc=(10, -8, -4), hair=-20, charm=80)
pose('topple', 66, 60, hips=44, lf=(-20, -84, -110), lb=(-6, -78, -104), af=(30, 44), ab=(54, 70), sc=(40, 52, 60), hair=30, charm=50)
pose('knees', 10, 44, lf=(10, -92, -100), lb=(4, -90, -98), af=(2, 10), ab=(12, 22), sc=(-50, -62, -70), hair=20, charm=4)
for q in ('crouch', 'cast1', 'cast2', 'block', 'block2', 'rise1', 'rise2', 'rise3', 'plunge2', 'daze1'):
    plant(q, HERO, FAR, NEAR)
for q in ('push1', 'push3'):
    plant(q, HERO, *((FAR, NEAR) if q == 'push1' else (NEAR, FAR)))
out['drawn'] = dict(show='blade', hide='hilt')
for q in ('hang', 'hang2', 'fly1', 'fly2', 'swing1', 'swing2'):       # shoulders rise when the arms carry the body
    for limb in ('arm_f', 'arm_b'):
        out[q][limb] = [out[q][limb], 0, -14, 1, 1.14]

def like(name, base, **k):
    """A pose with some limbs turned otherwise."""
    out[name] = {**out[base], **k}

like('stand', 'idle')

# the beam and the bell
BEAM = {k: v for k, v in out['boss_idle'].items() if k.split('_')[0] in ('arm', 'forearm', 'hand', 'blade')}
for i, swing in ((2, 2), (3, 12), (4, -2)):
    like(f'boss_walk{i}', f'walk{i}', **BEAM, torso=10, head=-4, scarf1=6 if i % 2 else -4); bell(f'boss_walk{i}', swing)
like('boss_hurt', 'boss_idle', torso=-10, head=-12, scarf1=24); bell('boss_hurt', -22)
like('boss_knees', 'boss_idle', torso=30, head=20, thigh_f=-10, shin_f=88, foot_f=-30, thigh_b=-80, shin_b=84, foot_b=-4, scarf1=-20); bell('boss_knees', 10)
pose('boss_fallen', 86, 78, hips=76, lf=(-60, -86, -100), lb=(-30, -88, -110), af=(84, 96, 96), ab=(40, 70), blade=4, scarf1=30); bell('boss_fallen', -84)
pose('boss_roar', -16, -30, lf=(-14, -26, -6), lb=(38, 4), af=(60, 100, 100), ab=(110, 150), blade=170, scarf1=20); bell('boss_roar', 16)

# other bodies: plain turns
raw = lambda name, **k: out.__setitem__(name, k)
hound = puppet.load('hound.svg')
FN, FF = (('arm_' + s, 'forearm_' + s, 'hand_' + s) for s in 'fb')
def paws(name, fn, ff, hn, hf):
    for leg, p in ((FN, fn), (FF, ff), (NEAR, hn), (FAR, hf)):
        reach(name, hound, leg, *p)
raw('hound_idle', torso=-2, neck=8, head=-4, tail1=-8, tail2=-12, jaw=-8)
paws('hound_idle', (-4, -8), (14, -8), (-16, -8), (8, -8))
raw('hound_walk1', torso=2, neck=14, head=-8, tail1=10, tail2=14, jaw=-8, forearm_f=4, forearm_b=4)
paws('hound_walk1', (56, -10, -8), (-62, -10, 22), (-50, -10, 24), (54, -10, -6))
raw('hound_walk2', torso=-2, neck=8, head=-4, tail1=0, tail2=-10, jaw=-8, forearm_b=30, shin_f=20)
paws('hound_walk2', (2, -2), (0, -44, 50), (10, -40, 40), (0, -2))
raw('hound_walk3', torso=2, neck=14, head=-8, tail1=10, tail2=14, jaw=-8, forearm_f=4, forearm_b=4)
paws('hound_walk3', (-62, -10, 22), (56, -10, -8), (54, -10, -6), (-50, -10, 24))
raw('hound_walk4', torso=-2, neck=8, head=-4, tail1=0, tail2=-10, jaw=-8, forearm_f=30, shin_b=20)
paws('hound_walk4', (0, -44, 50), (2, -2), (0, -2), (10, -40, 40))
raw('hound_attack1', hips=12, torso=4, neck=20, head=-42, jaw=12, tail1=30, tail2=24, arm_f=-30, forearm_f=40, arm_b=-30, forearm_b=40)
paws('hound_attack1', (46, -52, 0), (62, -52, 0), (-26, -52, 0), (-6, -52, 0))
raw('hound_attack2', hips=-20, torso=-4, neck=22, head=-10, jaw=24, arm_f=-62, forearm_f=-12, hand_f=-10, arm_b=-84, forearm_b=4, hand_b=-10, thigh_f=66, shin_f=-36, foot_f=44, thigh_b=50, shin_b=-30, foot_b=40, tail1=-30, tail2=-26, air=50)
raw('hound_run1', hips=-8, torso=8, neck=20, head=-10, jaw=-4, tail1=-16, tail2=-20, air=4)          # gathered
paws('hound_run1', (-70, -34, 60), (-44, -46, 70), (96, -30, -20), (70, -18, -10))
raw('hound_run2', hips=10, torso=0, neck=10, head=-4, jaw=-2, tail1=8, tail2=10)                       # hind legs push
paws('hound_run2', (40, -70, 40), (70, -56, 30), (20, -4, 10), (-10, -8, 20))
raw('hound_run3', hips=-6, torso=-4, neck=26, head=-14, jaw=8, tail1=-6, tail2=-12, air=18)           # stretched
paws('hound_run3', (84, -44, -30), (104, -30, -20), (-84, -44, 66), (-60, -52, 60))
raw('hound_run4', hips=-14, torso=4, neck=16, head=-6, jaw=2, tail1=-20, tail2=-16)                   # front legs land
paws('hound_run4', (30, -2, -6), (6, -6, 6), (-40, -56, 60), (-8, -60, 50))
raw('hound_land', hips=-10, torso=10, neck=24, head=-24, jaw=16, tail1=20, tail2=24)
paws('hound_land', (34, -20, 0), (52, -14, 0), (18, -10, 10), (38, -6, 4))
raw('hound_howl', torso=-10, neck=-28, head=-34, jaw=22, tail1=20, tail2=16)
paws('hound_howl', (0, -4), (16, -6), (-12, -8), (10, -6))
raw('hound_hurt', hips=-6, torso=-10, neck=-12, head=22, jaw=18, tail1=44, tail2=30)
paws('hound_hurt', (40, -36, -20), (64, -20, -20), (10, -20, 0), (30, -12, 0))
raw('hound_fallen', hips=0, torso=2, neck=62, head=-44, jaw=6, tail1=-40, tail2=-30, air=-110)
paws('hound_fallen', (92, -116, 0), (108, -112, 0), (52, -116, 0), (70, -112, 0))
raw('bat_rest', hips=180, wing1_f=-58, wing2_f=-96, wing1_b=58, wing2_b=96, head=-10, air=24)
raw('bat_glide', hips=14, wing1_f=6, wing2_f=4, wing1_b=-6, wing2_b=-4, head=-10, foot_f=-40, foot_b=-50, air=100)
raw('bat_hurt', hips=-24, wing1_f=52, wing2_f=44, wing1_b=-52, wing2_b=-44, head=20, foot_f=30, foot_b=10, air=104)
raw('bat_fallen', hips=84, wing1_f=-10, wing2_f=-40, wing1_b=-72, wing2_b=-10, head=-34, foot_f=-14, foot_b=20, air=-46)
raw('bat_spit', hips=-8, head=-20, wing1_f=14, wing2_f=-10, wing1_b=-14, wing2_b=10, foot_f=10, foot_b=10, air=100)
raw('bat_up', wing1_f=34, wing2_f=22, wing1_b=-34, wing2_b=-22, head=6, air=90)
raw('bat_down', wing1_f=-36, wing2_f=-34, wing1_b=36, wing2_b=34, head=-4, foot_f=20, foot_b=20, air=112)
raw('bat_attack', hips=34, head=-24, wing1_f=40, wing2_f=24, wing1_b=-84, wing2_b=-16, foot_f=-80, foot_b=-96, air=70)
spider = puppet.load('spider.svg')
def steps(name, near, far):
    for s, l in (('f', near), ('b', far)):
        for i, p in enumerate(l, 1):
            reach(name, spider, (f'leg{i}_{s}', f'shank{i}_{s}', None), *p)
O = (0, 0)
raw('spider_idle', abdomen=3, head=3)
steps('spider_idle', [(0, -8)] * 4, [(0, -8)] * 4)
raw('spider_walk1', abdomen=-4, head=-2)
steps('spider_walk1', [(26, -2), (-22, -2), (24, -34), (-20, -2)], [(-20, -2), (20, -36), (-18, -2), (14, -30)])
raw('spider_walk2', abdomen=5, head=3)
steps('spider_walk2', [(-22, -2), (22, -34), (-20, -2), (16, -34)], [(22, -36), (-20, -2), (18, -30), (-14, -2)])
raw('spider_attack', hips=-16, abdomen=-12, head=14, jaw=-26, leg1_f=-40, shank1_f=-74, leg1_b=-36, shank1_b=-58)
for s in 'fb':
    for i, x in ((2, 26), (3, 4), (4, -12)):
        reach('spider_attack', spider, (f'leg{i}_{s}', f'shank{i}_{s}', None), x, -4)
raw('spider_walk3', abdomen=-4, head=-2)
steps('spider_walk3', [(-20, -2), (20, -36), (-18, -2), (14, -30)], [(26, -2), (-22, -2), (24, -34), (-20, -2)])
raw('spider_crouch', hips=[0, 0, 22], abdomen=10, head=-6)
steps('spider_crouch', [(14, -24), (8, -24), (-8, -24), (-14, -24)], [(10, -24), (6, -24), (-6, -24), (-10, -24)])
raw('spider_leap', hips=-20, abdomen=14, head=6, jaw=-20, leg1_f=-34, shank1_f=-30, leg1_b=-40, shank1_b=-26, leg2_f=-10, shank2_f=-40, leg2_b=-14, shank2_b=-34,
    leg3_f=24, shank3_f=40, leg3_b=20, shank3_b=44, leg4_f=18, shank4_f=36, leg4_b=14, shank4_b=30, air=40)
raw('spider_hurt', hips=-10, abdomen=16, head=-14, jaw=14)
steps('spider_hurt', [(34, -40), (18, -20), (-10, -4), (-24, -4)], [(30, -48), (10, -24), (-8, -4), (-16, -4)])
raw('spider_fallen', hips=176, abdomen=8, head=10, leg1_f=-30, shank1_f=96, leg1_b=-24, shank1_b=84, leg2_f=-16, shank2_f=70, leg2_b=-10, shank2_b=60,
    leg3_f=16, shank3_f=-66, leg3_b=10, shank3_b=-74, leg4_f=30, shank4_f=-92, leg4_b=24, shank4_b=-84, air=74)
raw('spider_throw', hips=10, abdomen=-40, head=-8)
steps('spider_throw', [(6, -14), (0, -14), (0, -14), (-6, -14)], [(4, -14), (0, -14), (0, -14), (-4, -14)])

# a small bird: its wings are squeezed on their way down, as paper seen from its edge
raw('bird_up', wing_f=[-6, 0, 0, 1, 1], wing_b=[16, 0, 0, 1, .95], tail=6, foot_f=60, foot_b=50)
raw('bird_down', hips=-6, wing_f=[14, 0, 0, 1, -.8], wing_b=[-10, 0, 0, 1, -.7], tail=-8, foot_f=50, foot_b=60, air=12)
raw('bird_glide', hips=4, wing_f=[-30, 0, 0, 1, .5], wing_b=[10, 0, 0, 1, .5], tail=2, foot_f=70, foot_b=70)
raw('bird_dive', hips=38, wing_f=[-74, 0, 0, .9, .8], wing_b=[-56, 0, 0, .9, .8], head=-14, tail=-6, foot_f=80, foot_b=80)
raw('bird_rest', hips=-16, wing_f=[-98, 0, 4, .62, .62], wing_b=[-92, 0, 4, .5, .5], head=12, tail=-6, foot_f=16, foot_b=16)
raw('bird_look', hips=-16, wing_f=[-98, 0, 4, .62, .62], wing_b=[-92, 0, 4, .5, .5], head=-8, tail=4, foot_f=16, foot_b=16)

# parts to lay over whole poses; a limb with + is turned further than it was
raw('turned', **{'+hips': 360})
raw('bounced', **{'+hips': [0, 0, -9]})
raw('breath', **{'+torso': 3, '+head': -2, '+arm_f': -3, '+arm_b': -3, '+thigh_f': -2, '+shin_f': 4, '+foot_f': -2, '+thigh_b': -2, '+shin_b': 4, '+foot_b': -2})
raw('hound_breath', **{'+torso': 1.5, '+neck': 4, '+head': -3, '+jaw': 5, '+tail1': 10})
raw('bat_breath', **{'+head': 6, '+wing2_f': 5, '+wing2_b': -5})
raw('spider_breath', **{'+abdomen': -5, '+head': 3, '+jaw': -6})
part = lambda name, base, *limbs: out.__setitem__(name, {k: v for k, v in out[base].items() if k in limbs})
LEGS = NEAR + FAR
ARMS = ('arm_f', 'forearm_f', 'hand_f', 'arm_b', 'forearm_b', 'hand_b', 'blade')
part('aloft', 'fall', *LEGS)
part('praying', 'pray1', 'torso', 'head', *ARMS)
part('bowed', 'bow_idle', *ARMS)
pose('spear', 28, 8, af=(-44, 30, 30), ab=(10, 64), blade=6)
part('level', 'spear', *ARMS)
pose('aching', 36, 34, af=(-6, 74), ab=(10, 30))

with open(os.path.join(os.path.dirname(__file__), '../../../src/Content/art/figures/poses.json'), 'w') as f:
    f.write('{\n' + ',\n'.join(f' {json.dumps(k)}: {json.dumps(v)}' for k, v in out.items()) + '\n}\n')
