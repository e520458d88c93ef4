from paper import *

NEAR, FAR, DARK = "#322C62", "#231D49", "#1B1636"
SKIN, SKIN2 = "#F5B88E", "#AE7468"
WRAP, WRAP2 = "#EBD3B6", "#A57C86"
SC, SC2 = "#FFF1D6", "#D8A398"
STRAW, STRAW2 = "#E6AE55", "#8F5A45"
COPPER = "#B0765A"
U, K = -14, 0.93  # the trunk sits U higher than its points say, the head is K as large

T = lambda s: pts(s, 0, U)
H = lambda s: pts(s, 0, -322 * (1 - K) + U, K)
root = Node("hero")
hips = root.g("hips", (0, -220), data_touch="-46,-200 42,-200")


def leg(parent, side, dx, dy, base, rim, wrap, wrap2):
    th = parent.g("thigh_" + side, (-8 + dx, -218 + dy), data_touch=f"{n(15+dx)},{n(-102+dy)} {n(-22+dx)},{n(-98+dy)}")
    sh = th.g("shin_" + side, (-4 + dx, -118 + dy))
    ft = sh.g("foot_" + side, (-14 + dx, -26 + dy), data_touch=f"{n(-30+dx)},{n(dy)} {n(40+dx)},{n(dy)}")
    p = pts("-27,-42 -33,-16 -30,0! 38,0! 48,-12 34,-19 12,-27 3,-44", dx, dy)
    ft.cut(p, base, (rim, 4, 6.8, 3))
    ft.p(path(pts("-32,-6! -30,1! 39,1! 47,-9!", dx, dy)), STRAW if side == "f" else "#7A5350")
    p = pts("-4,-134 11,-126 14,-106 6,-70 -3,-28 -14,-16 -26,-28 -36,-64 -33,-98 -20,-127", dx, dy)
    sh.cut(p, wrap, (wrap2, 5.5, 9, 12))
    for x0, y0, x1, y1 in ((6.5, -84, -33, -75), (3, -64, -31, -55), (-1, -45, -27, -38)):
        sh.line(f"M{n(x0+dx)},{n(y0+dy)}L{n(x1+dx)},{n(y1+dy)}", wrap2, 2.6)
    p = pts("-10,-250 17,-238 32,-202 30,-158 15,-102! -22,-98! -45,-136 -48,-186 -36,-234", dx, dy)
    th.cut(p, base, (DARK, 5.1, 8.6, 15), (rim, 1.3, 3, 3.4, 0.6))


def arm(parent, side, dx, dy, base, rim, wrap, wrap2, skin, skin2):
    dy += U
    up = parent.g("arm_" + side, (-14 + dx, -292 + dy))
    lo = up.g("forearm_" + side, (-15 + dx, -236 + dy))
    ha = lo.g("hand_" + side, (-8 + dx, -182 + dy))
    if side == "f":
        bl = ha.g("blade", (-3 + dx, -164 + dy), display="none")
        bl.p(path(pts("12,-171! 60,-175 132,-186! 116,-167 62,-158 12,-156!", dx, dy)), MOON)
        bl.p(path(pts("12,-156! 62,-158 116,-167! 62,-163 12,-162!", dx, dy)), "#8FA8C8")
        bl.p(path(pts("7,-179! 15,-179! 17,-150! 10,-150!", dx, dy)), GOLD)
        bl.p(path(pts("-36,-168! 10,-170! 10,-159! -36,-157!", dx, dy)), JADE)
    p = pts("-19,-192 -1,-193 9,-184 15,-173! 10,-165! 12,-152! 2,-145 -13,-147! -20,-158 -22,-176", dx, dy)
    ha.cut(p, skin, (skin2, 6.1, 8.9, 6))
    ha.line(f"M{n(10+dx)},{n(-166+dy)}C{n(4+dx)},{n(-163+dy)} {n(-2+dx)},{n(-163+dy)} {n(-6+dx)},{n(-167+dy)}", skin2, 2.4)
    p = pts("-15,-252 -1,-246 4,-228 3,-204 1,-184 -7,-176 -18,-180 -25,-202 -31,-226 -28,-245", dx, dy)
    lo.cut(p, wrap, (wrap2, 6.2, 9.2, 8))
    for x0, y0, x1, y1 in ((1, -218, -27, -211), (0, -201, -23, -195)):
        lo.line(f"M{n(x0+dx)},{n(y0+dy)}L{n(x1+dx)},{n(y1+dy)}", wrap2, 2.4)
    p = pts("-16,-314 2,-307 11,-288 11,-262 19,-233! -8,-224 -40,-229! -40,-262 -37,-292 -30,-309", dx, dy)
    up.cut(p, base, (DARK, 6, 9.2, 11), (rim, 0.6, 3.9, 3.2))


# far layer: blade on the back, scarf, far arm
tb = hips.g("torso-far", (0, -212 + U), limb="torso")
sh = tb.g("sheath", (-16, -230 + U))
hi = sh.g("hilt", (-42, -244 + U))
hi.p(path(T("-42,-250! -94,-276! -99,-265! -46,-239!")), JADE)
hi.p(path(T("-94,-278! -103,-279! -106,-265! -99,-262!")), GOLD)
sh.p(path(T("-40,-252! 50,-202! 45,-190! -47,-238!")), DARK)
sh.p(path(T("-45,-262! -38,-259! -51,-231! -57,-235!")), GOLD)

J = [(-20, -324 + U), (-100, -316 + U), (-176, -274 + U), (-240, -202 + U)]
W = [34, 40, 42, 40]
s1 = tb.g("scarf1", J[0])
s2 = s1.g("scarf2", J[1])
s3 = s2.g("scarf3", J[2])
s3.cut(ribbon(J, W, 2, 1, T("-286,-200! -252,-190! -244,-154!")), SC, (SC2, 6, 9, 10))
for t in (0.62, 0.8):  # two jade stripes near the end
    x, y = J[2][0] + (J[3][0] - J[2][0]) * t - 2, J[2][1] + (J[3][1] - J[2][1]) * t - 2
    s3.line(f"M{n(x-14)},{n(y-13)}Q{n(x+2)},{n(y-1)} {n(x+15)},{n(y+14)}", JADE, 5.5, stroke_linecap="butt")
s2.cut(ribbon(J, W, 1), SC, (SC2, 4, 6, 10))
s1.cut(T("-26,-312! -52,-290 -74,-264 -104,-248! -86,-238 -78,-214! -48,-244 -20,-296!"), SC2)
s1.cut(ribbon(J, W, 0), SC, (SC2, 4, 6, 9))
arm(tb, "b", 28, 2, FAR, COPPER, "#B39797", "#7B607C", SKIN2, "#84545E")

leg(hips, "b", 22, -3, FAR, COPPER, "#8D7590", "#5F4A74")

# the body
tm = hips.g("torso", (0, -212 + U), data_touch=f"-44,{-290 + U} 40,{-290 + U}")
p = T("16,-322 36,-306 46,-280 36,-250 25,-222 22,-202 2,-194 -20,-202 -24,-224 -42,-262 -44,-288 -30,-310 -14,-322")
tm.cut(p, NEAR, (DARK, 7, 10.5, 18), (GOLD, 1, 3.8, 3.6))
tm.p(path(T("14,-318! 27,-312! 16,-262 -4,-214! -14,-216! 2,-268")), WRAP2)
hd = tm.g("head", (0, -322 + U), data_touch="-42,-386 44,-384")
tk = hd.g("hair", (-28, -436 + U + 30))
p = H("-18,-404 -24,-428 -52,-454 -86,-460 -126,-440! -94,-434 -74,-414 -48,-396")
tk.cut(p, DARK, (GOLD, 1, 4, 3.6))
p = H("4,-426 36,-418 52,-402 55,-388 65,-370! 57,-360 52,-336 24,-318 -10,-320 -34,-340 -44,-374 -32,-410")
hd.cut(p, SKIN)
p = H("-14,-356 16,-354 42,-359 60,-367! 58,-350 50,-330 26,-314 -10,-316 -30,-334")
hd.cut(p, SC, (SC2, 3.3, 7, 12))
hd.p(path(H("33,-382! 46,-381 55,-375! 50,-366 38,-367!")), MOON)
hd.p(path(H("41,-382 50,-382 52,-372 47,-364 41,-368")), DARK)
hd.p(path(H("27,-387! 42,-387 59,-377! 44,-379 33,-378!")), DARK)
p = H("2,-430 34,-424 64,-404! 46,-404 42,-391! 30,-402 20,-386 17,-356! 5,-372! 0,-352 -8,-336! -30,-336 -46,-362 -46,-394 -28,-420")
hd.cut(p, DARK, (GOLD, 15.1, 16.85, 4, 0.75))
hd.p(path(H("-42,-404! -22,-430! -11,-422! -31,-394!")), STRAW)
p = T("-16,-345 14,-341 42,-344 58,-346 62,-330 46,-309 16,-297 -22,-299 -42,-313 -40,-336")
tm.cut(p, SC, (SC2, 4.3, 7.8, 13))
tm.p(sliver(T("-16,-345 14,-341 42,-344 58,-346 62,-330 46,-309 16,-297 -22,-299 -42,-313 -40,-336"), 0.1, 3, -4), SC2)
tm.line(f"M-24,{-327+U}C4,{-318+U} 28,{-319+U} 46,{-326+U}", SC2, 3)

leg(hips, "f", 0, 0, NEAR, GOLD, "#C7ACA4", "#8A6B82")
# straw rope and paper charm
hips.rope(-33, -219 + U, 31, -222 + U, 9, 23, STRAW, STRAW2, 6)
ch = hips.g("charm", (24, -212 + U))
ch.p(path(T("12,-206! 27,-204! 24,-160! 10,-163!")), SC2)
ch.p(path(T("20,-210! 39,-208! 40,-176 44,-146! 24,-148! 23,-178")), MOON)
ch.line(f"M26,{-196+U}L35,{-195+U}M30,{-196+U}C29,{-184+U} 32,{-178+U} 33,{-164+U}M27,{-182+U}L37,{-180+U}", JADE, 3.2)
tf = hips.g("torso-near", (0, -212 + U), limb="torso")
arm(tf, "f", 0, 0, NEAR, GOLD, WRAP, WRAP2, SKIN, "#C98470")
save("hero", root, (-290, -480, 490, 500))
