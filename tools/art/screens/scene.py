"""Dusk scenery for the mock-ups: stacked paper, mist bands, bamboo, lanterns."""
import random, re
from ui import *


def grad(i, stops, x1=0, y1=0, x2=0, y2=1):
    s = "".join(f'<stop offset="{o}" stop-color="{c}"' + (f' stop-opacity="{a[0]}"' if a else "") + "/>" for o, c, *a in stops)
    return f'<linearGradient id="{i}" x1="{x1}" y1="{y1}" x2="{x2}" y2="{y2}">{s}</linearGradient>'


def glow(i, c, a=1, mid=0.4):
    return (
        f'<radialGradient id="{i}"><stop offset="0" stop-color="{c}" stop-opacity="{a}"/>'
        f'<stop offset="{mid}" stop-color="{c}" stop-opacity="{n(a*.36,2)}"/><stop offset="1" stop-color="{c}" stop-opacity="0"/></radialGradient>'
    )


def mist(x, y, w, h, col, op, seed=1):
    """Mist bands with round ends, as painted screens have them."""
    q = random.Random(seed)
    o = []
    yy = y
    for i in range(q.choice([2, 3])):
        ww = w * q.uniform(0.45, 1)
        xx = x + (w - ww) * q.random()
        o.append(f"M{P((xx, yy))}h{n(ww)}a{n(h/2)} {n(h/2)} 0 0 1 0 {n(h)}h{n(-ww)}a{n(h/2)} {n(h/2)} 0 0 1 0 {n(-h)}Z")
        yy += h * 0.98
    return path("".join(o), col, op)


def leaf(x, y, L, a, w=0.2, bend=0.12):
    T = lambda u, v: rot((x + u * L, y + v * L), a, (x, y))
    return f"M{P((x, y))}Q{P(T(.35, -w + bend), T(1, bend * .4))}Q{P(T(.4, w * .55 + bend), (x, y))}Z"


def spray(x, y, L, a, q, k=5):
    """A fan of bamboo leaves."""
    return "".join(
        leaf(x, y, L * q.uniform(0.6, 1.05), a + (i - (k - 1) / 2) * q.uniform(20, 30) + q.uniform(-6, 6), 0.1 + 0.03 * q.random()) for i in range(k)
    )


def bamboo(x, y0, y1, w, lean, col, seed, leaves=True, gap=3):
    """A stalk from y1 (foot) to y0 (top), cut into joints."""
    q = random.Random(seed)
    d = ""
    l = ""
    y = y1
    L = y1 - y0
    while y > y0:
        s = w * q.uniform(4.2, 6.5)
        t = max(y - s, y0 - 20)
        X = lambda yy: x + lean * ((y1 - yy) / L) ** 1.4
        wa, wb = w * 0.5, w * 0.46
        d += f"M{P((X(y)-wa, y))}L{P((X(t)-wb, t+gap))}L{P((X(t)+wb, t+gap))}L{P((X(y)+wa, y))}Z"
        if leaves and q.random() < 0.5 and y < y1 - L * 0.25:
            side = q.choice([-1, 1])
            bx, by = X(t) + side * w * 0.4, t + gap
            ex, ey = bx + side * w * q.uniform(1.2, 2.4), by - w * q.uniform(0.6, 2)
            d += f"M{P((bx, by-1.5))}L{P((ex, ey))}L{P((bx, by+2))}Z"
            l += spray(ex, ey, w * q.uniform(2.8, 4.2), 90 - side * q.uniform(20, 50), q, q.choice([3, 4, 5]))
        y = t
    return path(d + l, col)


def lantern(x, y, s, on=True, cord=20, cap=None, rim=None):
    """A ribbed paper lantern hanging from (x, y - cord); with a rim it stands out from any sky."""
    a, b, c, e = ("#FF9A4A", "#FFD98A", "#DD5F35", "#E8433A") if on else ("#54406F", "#665080", "#3F2E5C", "#54406F")
    w, h = s * 0.5, s * 0.5
    side = lambda k: f"C{P((x+w*1.12*k, y+h*.3), (x+w*1.12*k, y+h*1.4), (x+w*.46*k, y+h*1.7))}"
    body = f"M{P((x-w*.46, y))}{side(-1)}H{n(x+w*.46)}C{P((x+w*1.12, y+h*1.4), (x+w*1.12, y+h*.3), (x+w*.46, y))}Z"
    shade = f"M{P((x+w*.2, y))}C{P((x+w*.66, y+h*.5), (x+w*.66, y+h*1.2), (x+w*.2, y+h*1.7))}H{n(x+w*.46)}C{P((x+w*1.12, y+h*1.4), (x+w*1.12, y+h*.3), (x+w*.46, y))}Z"
    light = f"M{P((x-w*.3, y))}C{P((x-w*.82, y+h*.5), (x-w*.82, y+h*1.2), (x-w*.3, y+h*1.7))}H{n(x+w*.04)}C{P((x-w*.22, y+h*1.2), (x-w*.22, y+h*.5), (x+w*.04, y))}Z"
    ribs = "".join(
        f"M{P((x-w*k, y+h*v))}Q{P((x, y+h*(v+.13)), (x+w*k, y+h*v))}V{n(y+h*v+s*.028)}Q{P((x, y+h*(v+.13)+s*.028), (x-w*k, y+h*v+s*.028))}Z"
        for k, v in ((0.84, 0.42), (0.93, 0.84), (0.84, 1.26))
    )
    cap = cap or ("#2E1F4F" if on else "#2A1D4A")
    o = [path(f"M{P((x-1, y-cord))}h2v{n(cord)}h-2Z", "#1B1636")] if cord else []
    tassel = f"M{P((x-w*.07, y+h*1.8))}h{n(w*.14)}L{P((x+w*.16, y+h*2.3))}h{n(-w*.32)}Z"
    top, low = cut(x - w * 0.58, y - h * 0.16, w * 1.16, h * 0.24, 2, 2, 0, 0), cut(x - w * 0.5, y + h * 1.64, w, h * 0.2, 0, 0, 2, 2)
    if rim:
        o.append(path(tassel + body + top + low, rim, extra=f'stroke="{rim}" stroke-width="{n(s*.12)}" stroke-linejoin="round"'))
    o += [path(tassel, e), path(body, a), path(shade, c, 0.75), path(light, b), path(ribs, c, 0.8), path(top, cap), path(low, cap)]
    return "\n".join(o)


def stilt(x, y, s, wall, roof, win="#FFD98A", rim=None):
    """A stilt house; (x, y) is the middle of its foot, s its width."""
    X = lambda u: x + u * s
    Y = lambda v: y - v * s
    o = [
        path(
            "".join(f"M{P((X(u)-s*.014, Y(.3)))}h{n(s*.028)}L{P((X(u*1.04)+s*.014, y))}h{n(-s*.028)}Z" for u in (-0.32, -0.1, 0.12, 0.33))
            + f"M{P((X(.3), Y(.28)), )}L{P((X(.5), y))}L{P((X(.54), y))}L{P((X(.34), Y(.28)))}Z",
            wall,
        ),
        path(f"M{P((X(-.38), Y(.27)))}H{n(X(.38))}V{n(Y(.32))}H{n(X(-.38))}Z" + f"M{P((X(-.31), Y(.3)))}H{n(X(.31))}V{n(Y(.56))}H{n(X(-.31))}Z", wall),
        path(f"M{P((X(-.2), Y(.36)))}h{n(s*.12)}v{n(-s*.13)}h{n(-s*.12)}ZM{P((X(.05), Y(.36)))}h{n(s*.12)}v{n(-s*.13)}h{n(-s*.12)}Z", win),
    ]
    r = f"M{P((X(-.56), Y(.56)))}C{P((X(-.42), Y(.56)), (X(-.33), Y(.66)), (X(-.27), Y(.92)))}C{P((X(-.1), Y(.85)), (X(.1), Y(.85)), (X(.27), Y(.92)))}C{P((X(.33), Y(.66)), (X(.42), Y(.56)), (X(.56), Y(.56)))}C{P((X(.3), Y(.47)), (X(-.3), Y(.47)), (X(-.56), Y(.56)))}Z"
    if rim:
        o.append(path(r, rim))
    o.append(path(r, roof, extra='transform="translate(1.5 2)"' if rim else ""))
    return "\n".join(o)


def gate(x, y, s, col, rim):
    """A shrine gate with eaves."""
    X = lambda u: x + u * s
    Y = lambda v: y - v * s
    top = f"M{P((X(-.62), Y(1.02)))}C{P((X(-.3), Y(.9)), (X(.3), Y(.9)), (X(.62), Y(1.02)))}L{P((X(.56), Y(.88)))}C{P((X(.3), Y(.79)), (X(-.3), Y(.79)), (X(-.56), Y(.88)))}Z"
    legs = f"M{P((X(-.36), Y(.84)))}h{n(s*.09)}L{P((X(-.3), y))}h{n(-s*.11)}ZM{P((X(.27), Y(.84)))}h{n(s*.09)}L{P((X(.41), y))}h{n(-s*.11)}Z"
    bar_ = f"M{P((X(-.48), Y(.66)))}H{n(X(.48))}V{n(Y(.58))}H{n(X(-.48))}Z"
    return path(top + legs + bar_, rim) + path(top + legs + bar_, col, extra='transform="translate(1.2 1.8)"')


def petals(k, box, cols, seed, s=(5, 11)):
    q = random.Random(seed)
    o = {}
    for _ in range(k):
        x, y = q.uniform(box[0], box[2]), q.uniform(box[1], box[3])
        L = q.uniform(*s)
        o.setdefault(q.choice(cols), []).append(leaf(x, y, L, q.uniform(0, 180), 0.42, 0))
    return "\n".join(path("".join(v), c, 0.85) for c, v in o.items())


def figure(x, y, s, src="../../../src/Content/art/figures/hero.svg", flip=False, only=None):
    """The project's own hero feet at x, y."""
    t = open(os.path.join(HERE, src)).read()
    b = re.search(r"<svg[^>]*>(.*)</svg>", t, re.S).group(1)
    b = re.sub(r' (id|data-[a-z-]+)="[^"]*"', "", b)
    b = re.sub(r"\n\s+", "\n", b)
    return g("hero", b, t=f"translate({n(x)} {n(y)}) scale({n(-s if flip else s,3)} {n(s,3)})")
