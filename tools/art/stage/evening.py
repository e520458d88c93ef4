"""The bamboo hills two hours later: the same sheets in blue, with the moon high over the river. Into art/evening; the ground's pieces stay those of art/stage."""
import os
from kits import later, write_notes
from frame1 import *
import edges

OUT = ART + "evening/"
MAN = {}


def evening_sheets():
    A = (
        "M-80 -20H2000V20H-80Z"
        + bars("L", 10, [(540, 40, 12, 300), (760, 18, 14, 210), (260, 40, 0, 0)])
        + bars("R", 10, [(700, 20, 14, 420), (360, 52, 10, 200), (210, 18, 0, 0)])
    )
    B = (
        "M-80 -20H2000V44H-80Z"
        + bars("L", 40, [(840, 20, 14, 520), (620, 64, 12, 380), (720, 20, 16, 300), (330, 40, 0, 0)])
        + bars("R", 40, [(500, 60, 12, 360), (780, 18, 16, 300), (430, 48, 0, 0)])
    )
    C = bars("L", 226, [(540, 20, 16, 330), (680, 54, 14, 260), (360, 20, 0, 0)]) + bars("R", 246, [(420, 52, 14, 260), (640, 20, 14, 240), (300, 40, 0, 0)])
    return A, B, C


NIGHT = dict(
    DUSK,
    name="bamboo-evening",
    sheetfn=evening_sheets,
    moon=(610, 300, 150),
    stars=[(980, 150, 7), (1086, 92, 5), (1250, 176, 8), (1420, 110, 5), (880, 210, 4), (1560, 190, 6), (300, 150, 5)],
    sky=[(0, "#3D3A78"), (0.2, "#554A8E"), (0.36, "#7C62A0"), (0.5, "#B283AC"), (0.62, "#E8B1AC"), (1, "#E8B1AC")],
    sheets=["#1D1A48", "#332E68", "#4C4585"],
    mist=["#8A76AE", "#D9A9B4"],
    halo="#FFE9CC",
    tale="#EFDDC4",
    far=["#6C5C9C", "#C594B0"],
    far2=["#514585", "#9A7AA6"],
    rimfar="#F3C4B6",
    mid=["#453A78", "#77609A"],
    water="#E9B6B4",
    house="#2A2358",
    roof="#221C4C",
    window="#FFCE78",
    grove=["#3A3168", "#7A6499"],
    grove2=["#2C2554", "#5F5088"],
    haze="#C998B4",
    haze2="#8B73A6",
    near="#0D0C26",
    near2="#1B1840",
    near3="#2E2A5C",
)

BACK = [(240, 20, 18, 30, -10, 4), (300, 140, 12, -16, 8, 3), (1040, -20, 22, -24, 12, 4), (1100, 70, 14, 20, -8, 4), (1620, -20, 20, 18, -10, 4)]
FRONT = [(70, -20, 36, -26, 14, 5), (1340, -20, 30, 28, -14, 5), (1420, 60, 18, -14, 8, 4), (1850, -20, 26, -24, 12, 5)]


def mill(a, T):
    """The sawmill on its terrace, seen from far: a long roof, a wheel, two lit windows, smoke."""
    x, y = 1548, 676
    smoke = limb([(x + 64, y - 92, 1.5), (x + 56, y - 116, 4), (x + 68, y - 142, 6), (x + 44, y - 170, 7), (x + 10, y - 186, 5), (x - 10, y - 206, 1)])
    roof = cut(
        [
            (x - 104, y - 42, 1),
            (x - 70, y - 62),
            (x - 52, y - 92, 1),
            (x + 58, y - 94, 1),
            (x + 76, y - 62),
            (x + 110, y - 42, 1),
            (x + 60, y - 38, 1),
            (x - 56, y - 38, 1),
        ]
    )
    wheel = f"M{x-132} {y-24}a34 34 0 1 0 68 0a34 34 0 1 0 -68 0ZM{x-124} {y-24}a26 26 0 1 1 52 0a26 26 0 1 1 -52 0Z"
    spokes = "".join(f"M{x-98} {y-24}L{n(x-98+30*math.cos(k*math.pi/4))} {n(y-24+30*math.sin(k*math.pi/4))}l2 2z" for k in range(8))
    return G(
        "mill",
        P(smoke, T["water"], opacity=0.3),
        P(f"M{x-80} {y-42}H{x+84}V{y+2}H{x-80}Z" + spokes, T["house"]),
        f'<path fill="{T["house"]}" fill-rule="evenodd" d="{wheel}"/>',
        P(f"M{x-40} {y-32}h12v16h-12zM{x-22} {y-32}h12v16h-12zM{x+40} {y-32}h14v18h-14z", T["window"]),
        lit(roof, T["roof"], mix(T["roof"], T["rimfar"], 0.7), -1.8, 1.6),
        stilt_house(x + 190, y + 20, 0.6, T),
        areca(x + 150, y + 10, 84, T, 3, -8),
        areca(252, 560, 84, T, 4, 8),
        stilt_house(330, 562, 0.6, T, -1),
    )


def put(name, fn, **kind):
    a = Art()
    body = fn(a, NIGHT)
    if "tiles" in kind:
        body = f'<g clip-path="{a.clip("edge", f"M0 0H{W}V{H}H0Z")}">\n{body}\n</g>'
    os.makedirs(OUT, exist_ok=True)
    open(OUT + name + ".svg", "w").write(svg(W, H, a.defs, body))
    MAN[name] = dict(ax=0, ay=0, **kind)


def main():
    put("sky", sky, joins=True)
    put("sky-late", lambda a, T: sky(a, later(T)), joins=True)
    put("layer-1-mountains", lambda a, T: far_mountains(a, T) + haze(a, T, "haze1", 520, 700, T["haze"], 0.5), tiles=True, scroll=0.08)
    put("layer-2-terraces", lambda a, T: terraces(a, T) + mill(a, T) + haze(a, T, "haze2", 640, 880, T["haze2"], 0.6), tiles=True, scroll=0.2)
    put(
        "layer-3-bamboo-back",
        lambda a, T: grove(a, T, BACK, "grove-back", T["grove"], 7) + haze(a, T, "haze3", 560, 860, T["haze2"], 0.4),
        tiles=True,
        scroll=0.35,
    )
    put(
        "layer-4-bamboo-front",
        lambda a, T: grove(a, T, FRONT, "grove-front", T["grove2"], 9) + haze(a, T, "haze4", 640, 880, T["haze2"], 0.35),
        tiles=True,
        scroll=0.55,
    )
    put("layer-5-near", edges.willow, tiles=True, scroll=1.25)
    write_notes(OUT, MAN)


if __name__ == "__main__":
    main()
