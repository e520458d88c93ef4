"""What the pages of key poses are written with. Here angles are as seen on the screen, which is easier to think in:
limbs: 0 hangs, 90 points forward, 180 up, -90 back. Lean: forward. Scarf: degrees above the horizontal, streaming back.
blade: 0 points forward, 90 up. The poses themselves hold turns relative to the parent limb, positive = clockwise."""
import functools
import pose as puppet

NEAR, FAR = ("thigh_f", "shin_f", "foot_f"), ("thigh_b", "shin_b", "foot_b")
FORE, FAR_FORE = ("arm_f", "forearm_f", "hand_f"), ("arm_b", "forearm_b", "hand_b")
LEGS = NEAR + FAR
ARMS = (*FORE, *FAR_FORE, "blade")
REST = dict(scarf=(-5.8, -30.7, -50))

out = {}  # all poses by their names


class Bones:
    """A figure without its paper: posing it is quick."""

    def __init__(self, figure):
        self.ways, self.soles = {}, {}  # by limb: the joints from the hips to it, and its points that may touch the ground

        def walk(g, way):
            limb = g.get("data-limb")
            if limb:
                way = (*way, (limb, tuple(map(float, g.get("data-pivot").split(",")))))
                self.ways.setdefault(limb, way)
            for point in g.get("data-touch", "").split():
                self.soles.setdefault(limb, []).append(tuple(map(float, point.split(","))))
            for k in g:
                if k.tag == puppet.NS + "g":
                    walk(k, way)

        walk(next(g for g in puppet.load(figure + ".svg") if g.tag == puppet.NS + "g"), ())

    def pivot(self, limb):
        return self.ways[limb][-1][1]

    def frame(self, q, limb, own=False):
        """What the limb turns in; with its own turn, what is drawn on it."""
        m = (1, 0, 0, 1, 0, 0)
        for joint, pivot in self.ways[limb] if own else self.ways[limb][:-1]:
            m = puppet.mul(m, puppet.turn(q, joint, pivot))
        return m

    def at(self, q, limb, x, y):
        """Where a point of a limb is in this pose, before the feet are set down."""
        return puppet.at(self.frame(q, limb, own=True), x, y)

    def low(self, q, *limbs):
        """How low these limbs reach, or all."""
        return max(self.at(q, limb, *sole)[1] for limb in limbs or self.soles for sole in self.soles[limb])


bones = functools.cache(Bones)


def angle(q, limb):
    """How far this limb is turned in a pose."""
    return puppet.limb(q.get(limb, 0))[0]


def pose(name, lean=0, head=0, hips=0, lf=None, lb=None, af=None, ab=None, sc=None, blade=None, drawn=None, at=None, air=None, spin=0, **more):
    q = {}
    t = lean
    q["hips"] = hips + spin if not at else [hips + spin, *at]
    q["torso"] = t - hips
    q["head"] = head - t
    for s, l in (("f", lf), ("b", lb)):
        if l:
            w = [-v for v in l] + [0] * (3 - len(l))
            q["thigh_" + s], q["shin_" + s], q["foot_" + s] = w[0] - hips, w[1] - w[0], w[2] - w[1]
    for s, l in (("f", af), ("b", ab)):
        if l:
            w = [-v for v in l]
            if len(w) == 2:
                w.append(w[1])
            q["arm_" + s], q["forearm_" + s], q["hand_" + s] = w[0] - t, w[1] - w[0], w[2] - w[1]
            if s == "f" and blade is not None:
                q["blade"] = -blade - w[2]
    if sc:
        w = [a - r for a, r in zip(sc, REST["scarf"])]
        q["scarf1"], q["scarf2"], q["scarf3"] = w[0] - t, w[1] - w[0], w[2] - w[1]
    if drawn:
        q["show"], q["hide"] = "blade", "hilt"
    if air is not None:
        q["air"] = air
    q.update(more)

    def tidy(v):
        if isinstance(v, (int, float)):
            return int(v) if v == int(v) else round(v, 1)
        return [tidy(x) for x in v] if isinstance(v, list) else v

    out[name] = {k: tidy(v) for k, v in q.items() if v != 0 or k == "air"}


def raw(name, **limbs):
    """A pose in plain turns."""
    out[name] = limbs


def like(name, base, *more, **limbs):
    """A pose with some limbs turned otherwise, or as in further poses."""
    out[name] = {**out[base], **limbs}
    for m in more:
        out[name].update(out[m])


def part(name, base, *limbs):
    """Only these limbs of a pose, to lay over others."""
    out[name] = {k: v for k, v in out[base].items() if k in limbs}


def plant(name, figure, leg, ref, span=36):
    """Swings the thigh, shin kept as it points, until this foot stands as low as the other one."""
    q = out[name]
    thigh, shin, foot = leg
    t0, s0 = q.get(thigh, 0), q.get(shin, 0)
    ground = figure.low(q, ref[2])
    best = None
    for i in range(-2 * span, 2 * span + 1):
        q[thigh], q[shin] = t0 + i / 2, s0 - i / 2
        e = abs(figure.low(q, foot) - ground) + abs(i) * 0.05
        if best is None or e < best[0]:
            best = e, i / 2
    q[thigh], q[shin] = round(t0 + best[1], 1), round(s0 - best[1], 1)


def reach(name, figure, chain, dx, dy, turn=0):
    """Puts a paw dx, dy away from where it stands at rest, turned by `turn`, by bending the two limbs above it."""
    q, (u, l, f) = out[name], chain
    tip = f or l
    sole = figure.soles[tip][0]
    x, y = figure.at({}, tip, *sole)
    goal = x + dx, y + dy
    path = {"arm": ("hips", "torso"), "thi": ("hips",), "leg": ("hips",)}[u[:3]]
    turned = sum(angle(q, k) for k in path)

    def at(a, b):
        q[u], q[l] = a, b
        if f:
            q[f] = turn - a - b - turned
        return figure.at(q, tip, *sole)

    a, b = q.get(u, 0), q.get(l, 0)
    for _ in range(14):
        p = at(a, b)
        ex, ey = goal[0] - p[0], goal[1] - p[1]
        pa, pb = at(a + 1, b), at(a, b + 1)
        A, B, C, D = pa[0] - p[0], pb[0] - p[0], pa[1] - p[1], pb[1] - p[1]
        det = A * D - B * C
        if abs(det) < 0.02 or abs(ex) + abs(ey) < 0.4:
            break
        lim = lambda v: max(-12, min(12, v))
        a += lim((ex * D - B * ey) / det)
        b += lim((A * ey - C * ex) / det)
    at(a, b)
    for k in chain:
        if k:
            q[k] = round(q[k], 1)


def paws(name, figure, near_fore, far_fore, near_hind, far_hind):
    """Where each of four feet goes, from where it stands at rest, and how far it is turned."""
    for leg, way in ((FORE, near_fore), (FAR_FORE, far_fore), (NEAR, near_hind), (FAR, far_hind)):
        if way:
            reach(name, figure, leg, *way)


def bell(name, swing=0):
    """The bell hangs straight, whatever the beam does."""
    q = out[name]
    q["bell"] = round(swing - sum(angle(q, k) for k in ("hips", "torso", "arm_f", "forearm_f", "hand_f", "blade")), 1)
