"""A grim paper kite with an eye: the flying turret. It has the bat's limbs, its wings are fins and its feet are tails."""
from paper import *

DARK, RIM = "#26132C", "#F2A35C"
P, P2, P3, F, F2 = "#8A4F6E", "#5A2F55", "#C98A9A", "#5E3557", "#3F2143"

root = Node("kite")
B = root.g("hips", (0, -110))


def fin(s, sx, ox, c, c2):
    m = lambda t: [(x * sx + ox, y, k) for x, y, k in pts(t)]
    w1 = B.g("wing1_" + s, (40 * sx + ox, -150))
    w2 = w1.g("wing2_" + s, (104 * sx + ox, -166))
    w2.cut(m("94,-184! 168,-196! 146,-156 164,-118! 96,-138!"), c, (c2, 2, 4, 8))
    w2.p(path(m("150,-196! 176,-204! 164,-180!")), RED)
    w1.cut(m("24,-190! 108,-186! 106,-136! 26,-96!"), c, (c2, 2, 3.4, 8))
    w1.line(f"M{30*sx+ox},-150L{160*sx+ox},-158", "#E0A24C" if s == "f" else "#9A5B52", 5)


fin("b", 1, 4, F, F2)
for s, x, c in (("b", 14, F), ("f", -10, P)):
    t = B.g("foot_" + s, (x, -44))
    t.line(f"M{x},-46C{x+12},-20 {x-14},0 {x+2},28", "#E0A24C", 4)
    for y, k in ((-20, 1), (4, -1), (26, 1)):
        t.p(path(pts(f"{x-14},{y-8}! {x+2},{y}! {x-14},{y+8}!")), RED if k > 0 else c)
        t.p(path(pts(f"{x+18},{y-8}! {x+2},{y}! {x+18},{y+8}!")), RED if k > 0 else c)
B.cut(pts("0,-232! 66,-148! 4,-36! -62,-148!"), P, (P2, 2, 4, 18), (RIM, 0, 1, 5))
B.p(path(pts("0,-232! 4,-36! -62,-148!")), P2, opacity=".45")
B.line("M0,-230L4,-38M-60,-148L64,-148", "#E0A24C", 5)
hd = B.g("head", (4, -146))
hd.cut(pts("4,-188 38,-176 52,-146 38,-116 4,-104 -30,-116 -42,-146 -30,-176"), "#23122C", (RIM, 0.4, 2.6, 4))
hd.p(path(pts("-34,-146! -8,-168 20,-168 46,-146! 20,-126 -8,-126")), CREAM)
hd.p(path(pts("12,-166 28,-158 32,-146 28,-134 12,-126 -2,-134 -6,-146 -2,-158")), RED)
hd.p(path(pts("14,-158 20,-146 14,-134 8,-146")), "#23122C")
hd.cut(pts("-42,-152! -10,-180 26,-180 54,-152! 22,-166 -12,-166"), P, (P2, 3, 5, 4))
fin("f", -1, 0, P, P2)
save("kite", root, (-220, -280, 440, 330))
