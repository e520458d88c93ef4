import sys, os

sys.path.insert(0, os.path.dirname(__file__))
from paper import *

NEAR, FAR, DARK = "#3FB59B", "#1F7A74", "#165C63"
BELLY, BELLY2 = "#FFF1D6", "#E0B79F"
BEAK, BEAK2 = "#FFC861", "#E8923F"

root = Node("bird")
B = root.g("hips", (0, -62))


def wing(s, dx, dy, c, c2, tip, bar):
    """Drawn upright; a flap squeezes it to nothing and opens it again below."""
    w = B.g("wing_" + s, (6 + dx, -78 + dy))
    p = pts("24,-76! 34,-112 26,-164 -8,-216 -48,-252! -50,-226! -66,-222! -60,-196! -74,-186! -60,-160! -66,-146! -48,-124 -26,-88 -10,-70", dx, dy)
    w.cut(p, c, (c2, 9.2, 13, 9), (bar, 0.4, 3.4, 4))
    w.p(path(pts("-48,-252! -50,-226! -66,-222! -60,-196! -74,-186! -60,-160! -40,-190 -30,-222!", dx, dy)), tip)
    w.line(f"M{n(2+dx)},{n(-92+dy)}Q{n(4+dx)},{n(-150+dy)} {n(-32+dx)},{n(-208+dy)}", c2, 4)


wing("b", 12, 2, FAR, DARK, "#A88F98", "#8FA48C")
t = B.g("tail", (-40, -62))
for a, b, c in ((-132, -74, FAR), (-136, -54, NEAR), (-126, -36, BELLY)):
    t.cut(leaf(-36, -62, a, b, 22, 0, 0.7), c)
B.g("foot_b", (10, -30)).line("M10,-34L14,-6M14,-6l12,4M14,-6l-9,4", BEAK2, 5)
B.g("foot_f", (-4, -30)).line("M-4,-34L-2,-4M-2,-4l13,4M-2,-4l-10,4", BEAK, 5.5)
p = pts("34,-106 52,-88 48,-60 26,-34 -8,-28 -40,-46 -52,-62! -36,-78 -8,-98 14,-108")
B.cut(p, NEAR, (DARK, 5.2, 7.4, 8), (GOLD, 7.2, 9.6, 3))
B.cut(pts("52,-92 54,-64 32,-36 -4,-30 -24,-40! 4,-52 26,-76!"), BELLY, (BELLY2, 1.4, 3.8, 9))
h = B.g("head", (36, -92))
h.cut(pts("20,-116! 2,-140 -16,-146! -2,-128! -14,-124! 12,-104!"), GOLD)
p = pts("40,-132 60,-124 70,-108 66,-90 48,-78 26,-84 16,-102 22,-124")
h.cut(p, NEAR, (GOLD, 7.4, 9.4, 3.4))
h.cut(pts("70,-112 68,-90 50,-78 30,-82! 44,-94 54,-108"), BELLY, (BELLY2, 1, 3, 5))
h.cut(pts("66,-114! 96,-102! 88,-92 68,-94!"), BEAK, (BEAK2, 1.2, 2.9, 5))
h.p(path(pts("46,-116 56,-116 58,-106 50,-102 44,-107")), "#1B1636")
h.p(path(pts("51,-114 55,-113 54,-109 50,-110")), MOON)
wing("f", -4, 0, NEAR, FAR, BELLY, GOLD)
save(os.path.join(os.path.dirname(__file__), "../../../src/Content/art/figures/bird.svg"), root, (-170, -270, 300, 290))
