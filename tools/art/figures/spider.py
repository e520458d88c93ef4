from paper import *

NEAR, FAR, DARK = "#3F2147", "#2B1636", "#21112B"
RIM, COPPER = "#F2A35C", "#9A5B52"
G, G2, G3 = "#9BD64A", "#4E8F4A", "#E9F7A0"

root = Node("spider")
B = root.g("hips", (10, -112))


def leg(i, s, root_, knee, tip, w, c, rim):
    a = B.g(f"leg{i}_{s}", root_)
    b = a.g(f"shank{i}_{s}", knee, data_touch=f"{tip[0]},{tip[1]}")
    out = 1 if tip[0] > root_[0] else -1
    p = leaf(*knee, *tip, w * 1.25, 10 * out * -1, 0.22, 0.8)
    b.cut(p, c, (rim, 2.05, 3.9, 2.8) if out > 0 else (rim, 0.1, 1.9, 2.8))
    k = 0.78
    b.p(path(leaf(knee[0] + (tip[0] - knee[0]) * k, knee[1] + (tip[1] - knee[1]) * k, *tip, w * 0.62, 1.5 * -out, 0.2, 0.8)), RED if s == "f" else "#9C3540")
    p = bone(*root_, *knee, w * 1.1, w * 0.62, w * 0.6, -7 * out)
    a.cut(p, c, (rim, 5.5, 9.5, 3) if out > 0 else (rim, 0.3, 3.8, 3))


for i, r, k, t in (
    (1, (44, -112), (152, -176), (226, -8)),
    (2, (34, -114), (96, -176), (120, -8)),
    (3, (2, -112), (-14, -182), (-12, -8)),
    (4, (-12, -110), (-104, -176), (-132, -8)),
):
    leg(i, "b", r, k, t, 18, FAR, COPPER)
# the lantern it carries
ab = B.g("abdomen", (-14, -128))
ab.add('<circle cx="-76" cy="-226" r="160" fill="url(#spider-glow)"/>')
ab.cut(pts("-26,-160 2,-146 8,-120 -14,-106 -36,-118 -46,-144"), NEAR)
X, Y = -76, -226
p = pts("0,-90 56,-74 88,-28 84,24 52,68 0,84 -54,70 -88,26 -88,-30 -56,-74", X, Y)
ab.cut(p, "url(#spider-lamp)", (G2, 5.2, 9.6, 20))
for k in (-0.62, -0.22, 0.2, 0.6):
    r = 86 * (1 - k * k) ** 0.5
    ab.line(f"M{X-r*.97:.0f},{Y+k*84:.0f}Q{X},{Y+k*84+15:.0f} {X+r*.98:.0f},{Y+k*84:.0f}", G2, 3, opacity=".75")
# one painted eye
ab.p(path(pts("-66,10! -34,-24 8,-32 52,-14 74,10! 44,26 4,34 -36,28", X, Y)), DARK)
ab.p(path(pts("-50,9! -24,-12 8,-19 42,-6 60,10! 36,18 4,22 -28,19", X, Y)), G3)
ab.p(path(pts("12,-19! 24,2 14,22! 2,4", X, Y)), RED)
ab.p(path(pts("-62,-20! -30,-48 10,-56 54,-44! 10,-46 -28,-36", X, Y)), DARK)
ab.p(path(pts("-34,-98! 34,-98! 42,-78! -42,-78!", X, Y)), NEAR)
ab.p(path(pts("-30,76! 30,76! 24,94! -24,94!", X, Y)), NEAR)
ab.line(f"M{X-12},{Y-98}C{X-14},{Y-118} {X+14},{Y-118} {X+12},{Y-98}", COPPER, 5)
ab.p(path(pts("-10,92! 10,92! 16,126! 5,116! 0,130! -6,116! -15,126!", X, Y)), "#B8503F")
th = B
p = pts("8,-142 40,-138 58,-116 50,-90 20,-78 -14,-84 -28,-106 -18,-132")
th.cut(p, NEAR, (DARK, 3.6, 7, 12), (RIM, 0.2, 2.6, 3.2))
hd = B.g("head", (50, -104))
fg = hd.g("jaw", (92, -84))
fg.cut(pts("78,-92! 106,-88! 114,-64 100,-34! 96,-60 80,-72!"), RED, ("#FFB08A", 1.1, 2.9, 5))
hd.cut(pts("70,-132 102,-124 118,-102 110,-80 82,-70 52,-78 40,-102 50,-124"), NEAR, (DARK, 3.6, 6, 9), (RIM, 0.2, 2.4, 3))
for x, y, r in ((97, -104, 8.5), (79, -113, 6), (108, -92, 5), (82, -97, 4.5)):
    hd.add(f'<circle cx="{x}" cy="{y}" r="{r}" fill="{G3}"/>')
for i, r, k, t in (
    (4, (-14, -100), (-140, -178), (-214, 0)),
    (3, (2, -98), (-48, -170), (-72, 0)),
    (2, (20, -98), (36, -168), (44, 0)),
    (1, (34, -112), (128, -196), (176, 0)),
):
    leg(i, "f", r, k, t, 21, NEAR, RIM)
D = f"""<radialGradient id="spider-lamp" cx=".55" cy=".5" r=".6"><stop offset="0" stop-color="{G3}"/><stop offset=".55" stop-color="{G}"/><stop offset="1" stop-color="#6FB048"/></radialGradient>
<radialGradient id="spider-glow"><stop offset=".4" stop-color="{G}" stop-opacity=".4"/><stop offset="1" stop-color="{G}" stop-opacity="0"/></radialGradient>"""
save("spider", root, (-270, -400, 530, 420), D)
