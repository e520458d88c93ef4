"""The theatre's drapes and curtain, and the places on the road: into art/screens."""
import os
from menu import *

ART = os.path.join(HERE, "../../../src/Content/art")
CLOTH = ("#3A2560", "#2E1D50", "#412A69", "#2A1A49", "#38245C")


def keep(name, w, h, *kids, extra=""):
    os.makedirs(os.path.dirname(f"{ART}/{name}"), exist_ok=True)
    open(f"{ART}/{name}.svg", "w").write(doc(w, h, *kids, extra=extra))
    BLURS.clear()
    CLIPS.clear()


def drape(X, ty, left):
    """One drape, gathered towards its side of the stage; the first strip is the widest."""
    o = []
    W = X[-1] + 20
    f = (lambda v: v) if left else (lambda v: W - v)
    for i in range(len(X) - 1, -1, -1):
        x = X[i]
        tie = 22 + i * 17
        p = (
            f"M{P((f(-40), -20))}H{n(f(x))}C{P((f(x*.96), ty*.45), (f(tie+x*.25), ty*.78), (f(tie), ty))}"
            f"C{P((f(tie+10+i*3), ty+120), (f(tie+16+i*9), ty+330), (f(tie+12+i*11), 1000))}V1100H{n(f(-40))}Z"
        )
        o.append(path(p, SHADOW, 0.28, extra=f'transform="translate({6 if left else -6} 5)"'))
        o.append(path(p, "#E08B6E", 0.9 if i == len(X) - 1 else 0.45))
        o.append(path(p, CLOTH[i % 5], extra=f'transform="translate({-2.2 if left else 2.2} 0)"'))
    return W, o


def curtain_half():
    """Closed cloth, from the side to the middle of the stage. The lit hem is its right edge."""
    q = random.Random(11)
    o = [path("M0 0H990V1080H0Z", CLOTH[1])]
    x = 990
    while x > 0:
        w = q.uniform(52, 104)
        a, b = q.uniform(-9, 9), q.uniform(-9, 9)
        p = f"M-20 -10H{n(x)}C{P((x+a, 300), (x+b, 760), (x, 1090))}H-20Z"
        o += [
            path(p, SHADOW, 0.3, extra='transform="translate(7 0)"'),
            path(p, "#E08B6E", 0.95 if x == 990 else 0.38),
            path(p, CLOTH[q.randrange(5)], extra='transform="translate(-2.4 0)"'),
        ]
        x -= w
    return o


def node(won):
    r = 34
    d = f"M{P((48-r*1.2, 36))}L{P((48, 36-r*.62))}L{P((48+r*1.2, 36))}L{P((48, 36+r*.62))}Z"
    return [
        path(d, SHADOW, 0.4, extra=f'transform="translate(2 {n(r*.34)})"'),
        sheet(d, GOLD if won else "#6B4A86", "#FFF4D0" if won else "#A98ABF", "#B5632F" if won else "#32205A", r * 0.2, 1, 1.4),
    ]


if __name__ == "__main__":
    for name, X, ty, left in (("left", [66, 126, 190, 256, 330], 400, True), ("right", [60, 120, 180, 262], 330, False)):
        w, o = drape(X, ty, left)
        keep(f"screens/drape-{name}", w, 1080, *o)
    keep("screens/curtain", 1000, 1080, *curtain_half())
    keep("screens/stage-open", 96, 72, *node(True))
    keep("screens/stage-closed", 96, 72, *node(False))
