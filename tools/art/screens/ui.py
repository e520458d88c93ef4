"""Paper sheets, frames and text. The screens draw with these functions at full size; kit.py exports the same
functions at their smallest size, so a nine-sliced kit piece looks just like the picture."""
import itertools, json, os
from geo import *
from textpath import Face
import icons

HERE = os.path.dirname(os.path.abspath(__file__))
F = lambda f: Face(os.path.join(HERE, "../../../src/Content/art/fonts", f))
DISPLAY, TEXT, BOLD = F("Alegreya-Black.ttf"), F("BeVietnamPro-Medium.ttf"), F("BeVietnamPro-Bold.ttf")

INK, PLUM, HAZE, ROSE = "#1B1636", "#2E1F4F", "#5B3F7A", "#B35A7A"
EMBER, GOLD, CREAM, MOON = "#F08A4B", "#FFC861", "#FFF1D6", "#FDF8EC"
JADE, RED = "#3FB59B", "#E8433A"
NIGHT = "#231944"  # recess in night paper
MIST = "#C6B3D9"  # second text on night paper
DUSKTEXT = "#6A4668"  # second text on lit paper
SHADOW = "#0E0A22"

RARITY = {  # base, light, deep, window
    "common": ("#9A8FB5", "#CFC6DF", "#5F5580", "#3A2F5C"),
    "uncommon": ("#3FB59B", "#A6EBCB", "#1F7470", "#1D4A59"),
    "rare": ("#4C93E6", "#B5DCFF", "#2B58A8", "#26397A"),
    "epic": ("#A45CF0", "#DCBBFF", "#6430B4", "#43228A"),
    "legendary": ("#FFC861", "#FFF0C2", "#D9772F", "#7A3A3E"),
    "unique": ("#E8433A", "#FFA48A", "#A0253F", "#5E1A40"),
}
RANK = list(RARITY)

_id = itertools.count(1)


def listed(pieces):
    """One a line, so that changes stay readable."""
    return "{\n" + ",\n".join(f'  "{k}": {json.dumps(v)}' for k, v in pieces.items()) + "\n}\n"


def uid(p="i"):
    return f"{p}{next(_id)}"


def path(d, fill, op=None, extra=""):
    return f'<path fill="{fill}"' + (f' fill-opacity="{n(op,2)}"' if op is not None else "") + (f" {extra}" if extra else "") + f' d="{d}"/>'


def g(name, *kids, t=None, op=None, extra=""):
    a = (f' id="{name}"' if name else "") + (f' transform="{t}"' if t else "") + (f' opacity="{op}"' if op is not None else "") + (f" {extra}" if extra else "")
    return f"<g{a}>\n" + "\n".join(k for k in kids if k) + "\n</g>"


def at(x, y, s=1):
    return f"translate({n(x)} {n(y)})" + (f" scale({n(s,3)})" if s != 1 else "")


def text(face, s, x, y, size, fill, anchor="start", track=0, op=None):
    return path(face.path(s, x, y, size, anchor, track), fill, op)


def icon(name, x, y, size):
    """An icon centred on x, y."""
    return g(None, icons.body(name), t=at(x - size / 2, y - size / 2, size / 64))


BLURS = {}


def blur(r):
    """The id of a Gaussian blur filter of that radius (the document collects them)."""
    BLURS.setdefault(r, f'blur{str(r).replace(".", "_")}')
    return f"url(#{BLURS[r]})"


def defs(extra=""):
    f = "".join(f'<filter id="{i}" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="{r}"/></filter>' for r, i in BLURS.items())
    return f"<defs>{f}{extra}</defs>"


def soft(d, r=14, dx=0, dy=12, op=0.5, col=SHADOW):
    return f'<path fill="{col}" fill-opacity="{op}" filter="{blur(r)}" transform="translate({n(dx)} {n(dy)})" d="{d}"/>'


# --- shapes --------------------------------------------------------------------------------------
def eave(x, y, w, h, lift=12, run=72, c=10, c2=None):
    """A sheet whose upper corners rise like the eaves of a village hall; lower corners knife-cut."""
    c2 = c if c2 is None else c2
    r, b = x + w, y + h
    return (
        f"M{P((x, y))}C{P((x+run*.3, y+lift*.82), (x+run*.62, y+lift), (x+run, y+lift))}"
        f"H{n(r-run)}C{P((r-run*.62, y+lift), (r-run*.3, y+lift*.82), (r, y))}"
        f"V{n(b-c2)}L{P((r-c2, b))}H{n(x+c)}L{P((x, b-c))}Z"
    )


def cut(x, y, w, h, tl=8, tr=8, br=8, bl=8):
    """A rectangle with knife-cut corners."""
    r, b = x + w, y + h
    return f"M{P((x+tl, y))}H{n(r-tr)}L{P((r, y+tr))}V{n(b-br)}L{P((r-br, b))}H{n(x+bl)}L{P((x, b-bl))}V{n(y+tl)}Z"


def disc(cx, cy, r, seed=3, k=15):
    """A disc cut by hand: short curves, a few flat snips."""
    import random

    q = random.Random(seed)
    pts = []
    a = q.random() * 20
    cuts = [q.uniform(0.86, 1.14) for _ in range(k)]
    t = sum(cuts)
    for c in cuts:
        pts.append(pol(r * (1 + q.uniform(-0.006, 0.007)), a, (cx, cy)))
        a += 360 * c / t
    return smooth(pts, True, 0.5)


# --- sheets --------------------------------------------------------------------------------------
def sheet(d, fill, rim, deep=None, thick=4, rx=1.6, ry=2.2, rop=None):
    """One cut sheet: dark thickness below right, thin warm rim on the lantern's side, then the face."""
    o = []
    if deep:
        o.append(path(d, deep, extra=f'transform="translate({n(thick*.5)} {n(thick)})"'))
    o.append(path(d, rim, rop))
    o.append(path(d, fill, extra=f'transform="translate({rx} {ry})"'))
    return "\n".join(o)


def panel(x, y, w, h, name="panel", shadow=True):
    d = eave(x, y, w, h, 14, 84, 10, 26)
    u = eave(x + 7, y + 9, w, h, 14, 84, 10, 26)
    return g(
        name, soft(u, 18, 0, 14, 0.55) if shadow else "", sheet(u, "#4B3370", "#6B4A86"), soft(d, 4, 2, 4, 0.4) if shadow else "", sheet(d, PLUM, "#C98272")
    )


def lit(x, y, w, h, name="lit-panel", under=ROSE, shadow=True):
    d = eave(x, y, w, h, 14, 84, 10, 26)
    u = eave(x + 7, y + 9, w, h, 14, 84, 10, 26)
    return g(
        name,
        soft(u, 18, 0, 14, 0.55) if shadow else "",
        sheet(u, under, mix(under, "#FFFFFF", 0.25)),
        soft(d, 4, 2, 4, 0.35, "#5A1F3A") if shadow else "",
        sheet(d, CREAM, "#FFFFFF"),
    )


def recess(x, y, w, h, name="recess", fill=NIGHT, lip="#4A3470", c=10):
    """A window cut out of the sheet: shadow under the upper left edge, a lit lip below right."""
    d = cut(x, y, w, h, c, c, c, c)
    return g(
        name,
        path(d, lip, extra='transform="translate(1.5 2)"'),
        path(d, mix(fill, "#0A0720", 0.45)),
        path(cut(x + 3, y + 4, w - 3, h - 4, c - 1, c - 2, c, c - 1), fill),
    )


BTN = {  # face, rim, deep, text
    "ember": (EMBER, "#FFD49A", "#A8452F", INK),
    "jade": (JADE, "#B9F0D3", "#1C6A68", INK),
    "gold": (GOLD, "#FFF4D0", "#C26A2C", INK),
    "red": (RED, "#FFAA90", "#8E2140", MOON),
    "quiet": ("#4B3370", "#9A78AE", "#1F153D", CREAM),
    "off": ("#3A2C5C", "#4E3D72", None, "#8F80AC"),
}


def button(x, y, w, h, kind="ember", state="normal", name="button"):
    f, rim, deep, _ = BTN["off" if state == "disabled" else kind]
    lift, run, c = 9, 46, 8
    T = 9  # the stack of paper under the button
    if state == "pressed":
        d = eave(x, y + T - 3, w, h - T, lift, run, c)
        return g(name, sheet(d, mix(f, INK, 0.14), mix(rim, f, 0.55), deep, 3))
    if state == "disabled":
        return g(name, sheet(eave(x, y + T - 3, w, h - T, lift, run, c), f, rim))
    d = eave(x, y, w, h - T, lift, run, c)
    mid = mix(f, deep, 0.5)
    return g(
        name,
        soft(d, 7, 0, T + 7, 0.45),
        path(d, deep, extra=f'transform="translate(0 {T})"'),
        path(d, mid, extra=f'transform="translate(0 {n(T*.5)})"'),
        path(d, deep, 0.5, extra='transform="translate(0 2)"'),
        sheet(d, f, rim, None, 0, 1.4, 2.4),
    )


def tab(x, y, w, h, on=False, name="tab"):
    d = eave(x, y, w, h, 10, 52, 0)
    if on:
        return g(name, soft(d, 10, 0, -2, 0.5), sheet(d, CREAM, "#FFFFFF"))
    return g(name, sheet(d, "#3B2861", "#7A5590"))


def chip(x, y, w, h, name="chip", op=1):
    d = cut(x, y, w, h, 10, 4, 10, 4)
    return g(name, path(d, "#7A5590", 0.8 * op), path(d, NIGHT, op, extra='transform="translate(1.2 1.8)"'))


def item(x, y, s, rarity, name=None, h=None):
    """An item frame; the corner folds grow with the rarity, so it reads without colour too."""
    h = h or s
    b, l, dp, win = RARITY[rarity]
    k = RANK.index(rarity)
    c = [6, 8, 8, 10, 10, 10][k]
    m = 6
    outer = eave(x, y - 6, s, h + 6, 6, 30, c) if k >= 4 else cut(x, y, s, h, c, c, c, c)
    o = [
        soft(outer, 5, 0, 6, 0.45),
        sheet(eave(x - 4, y - 13, s + 8, h + 13, 6, 30, c), GOLD, "#FFF0C2", "#C26A2C", 4) if k == 5 else "",
        sheet(outer, b, l, dp, 4, 1.4, 1.8),
    ]
    q = 15
    cs = [q if k >= need else c for need in (1, 2, 3, 3)]
    o += [
        path(cut(x + m, y + m, s - 2 * m, h - 2 * m, *cs), mix(win, "#0A0720", 0.5)),
        path(cut(x + m + 2, y + m + 3, s - 2 * m - 2, h - 2 * m - 3, *[v - 1 for v in cs]), win),
    ]
    X, Y, R, B = x + m, y + m, x + s - m, y + h - m  # folded corners
    folds = {
        "tl": ((X, Y), (X + q, Y), (X, Y + q)),
        "br": ((R, B), (R - q, B), (R, B - q)),
        "tr": ((R, Y), (R - q, Y), (R, Y + q)),
        "bl": ((X, B), (X + q, B), (X, B - q)),
    }
    for key in [(), ("tl",), ("tl", "tr"), ("tl", "br", "tr", "bl"), ("tl", "br", "tr", "bl"), ("tl", "br", "tr", "bl")][k]:
        a, p, r = folds[key]
        o.append(path(poly([a, p, r]), b))
        o.append(path(poly([p, r, lerp(a, lerp(p, r, 0.5), 1.55)]), l if key in ("tl", "bl") else mix(b, dp, 0.5)))
    return g(name or f"item-{rarity}", *o)


def select(x, y, w, h, col="#7BE0BC", name="select"):
    """Corner brackets round whatever has the focus."""
    a, e, q = 9, 5, 34
    X, Y, R, B = x - a, y - a, x + w + a, y + h + a
    return g(
        name,
        path(
            "".join(
                poly(p)
                for p in (
                    [(X, Y), (X + q, Y), (X + q - e, Y + e), (X + e, Y + e), (X + e, Y + q - e), (X, Y + q)],
                    [(R, Y), (R, Y + q), (R - e, Y + q - e), (R - e, Y + e), (R - q + e, Y + e), (R - q, Y)],
                    [(R, B), (R - q, B), (R - q + e, B - e), (R - e, B - e), (R - e, B - q + e), (R, B - q)],
                    [(X, B), (X, B - q), (X + e, B - q + e), (X + e, B - e), (X + q - e, B - e), (X + q, B)],
                )
            ),
            col,
        ),
    )


def petals(cx, cy, r0, r1, k, pal, a0=0):
    """A ring of folded lotus petals."""
    st = 360 / k
    c = (cx, cy)
    T, U = {}, ""
    for i in range(k):
        a = a0 + i * st
        tip = pol(r1, a, c)
        m = pol(r0 * 0.9, a, c)
        for sgn in (-1, 1):
            d = f"M{P(m)}L{P(pol(r0*.94, a+sgn*st*.5, c))}C{P(pol(r0+(r1-r0)*.55, a+sgn*st*.56, c), pol(r1*.97, a+sgn*st*.16, c), tip)}Z"
            T[icons.tone(pal, a + sgn * 90)] = T.get(icons.tone(pal, a + sgn * 90), "") + d
            U += d
    return path(U, mix(pal[3], SHADOW, 0.25), 0.55, 'transform="translate(1.5 4)"') + "".join(path(d, f) for f, d in T.items())


def rose(cx, cy, r, rarity, name="rose"):
    """The round window behind an ability or item: the rarer, the more petals of paper open round it."""
    b, l, dp, win = RARITY[rarity]
    k = RANK.index(rarity)
    pal = [l, b, mix(b, dp, 0.6), dp]
    o = []
    if k >= 4:
        o.append(petals(cx, cy, r * 0.8, r * 1.02, 16, [mix(l, b, 0.6), mix(b, dp, 0.3), mix(b, dp, 0.6), dp], 11.25))
    if k >= 1:
        o.append(petals(cx, cy, r * 0.79, r * (0.92, 0.92, 0.96, 1, 1, 1)[k], (0, 8, 10, 12, 16, 16)[k], pal))
    R = r * (0.86 if k == 0 else 0.8)
    o.append(sheet(circle(cx, cy, R), b if k else b, l, dp, 4, 1, 1.6))
    core = mix(win, "#26124A", 0.55) if k >= 4 else mix(win, SHADOW, 0.35)
    o += [path(circle(cx, cy, R * 0.9), mix(core, SHADOW, 0.55)), path(circle(cx + 1.5, cy + 3.5, R * 0.9 - 3), core)]
    if k >= 2:  # light behind the actor
        step = (0, 0, 45, 36, 30, 30)[k]
        o.append(
            path(
                "".join(
                    f"M{P((cx, cy))}L{P(pol(R*.86, a-step*.2, (cx, cy+2)))}A{n(R*.86)} {n(R*.86)} 0 0 1 {P(pol(R*.86, a+step*.2, (cx, cy+2)))}Z"
                    for a in [step * i - 90 for i in range(360 // step)]
                ),
                mix(core, b, 0.2),
            )
        )
    return g(name, *o)


def card(x, y, w, h, rarity):
    """The card frame: rarity paper outside, lit paper inside; the corner folds grow with the rarity."""
    b, l, dp, _ = RARITY[rarity]
    k = RANK.index(rarity)
    lift, run = (20, 92) if k >= 4 else (12, 72)
    d = eave(x, y, w, h, lift, run, 12, 12)
    m = 12
    o = [
        soft(d, 16, 0, 16, 0.6),
        sheet(eave(x - 7, y - 13, w + 14, h + 13, lift, run, 14, 14), GOLD, "#FFF0C2", "#C26A2C", 6) if k == 5 else "",
        path(d, dp, extra='transform="translate(3 8)"'),
        sheet(d, b, l, None, 0, 1.8, 2.6),
    ]
    top = y + lift + m - 2
    X, Y, R, B = x + m, top, x + w - m, y + h - m
    q = 34
    cs = [q if k >= need else 10 for need in (1, 3, 2, 3)]  # tl, tr, br, bl
    o += [path(cut(X, Y, R - X, B - Y, *cs), mix(b, dp, 0.6)), path(cut(X + 1.5, Y + 3, R - X - 1.5, B - Y - 3, *[c - 1 for c in cs]), CREAM)]
    f = {
        "tl": ((X, Y), (X + q, Y), (X, Y + q)),
        "br": ((R, B), (R - q, B), (R, B - q)),
        "tr": ((R, Y), (R - q, Y), (R, Y + q)),
        "bl": ((X, B), (X + q, B), (X, B - q)),
    }
    for key in [(), ("tl",), ("tl", "br"), ("tl", "br", "tr", "bl"), ("tl", "br", "tr", "bl"), ("tl", "br", "tr", "bl")][k]:
        a, p, r = f[key]
        o.append(path(poly([a, p, r]), b))
        o.append(path(poly([p, r, lerp(a, lerp(p, r, 0.5), 1.5)]), l if key in ("tl", "bl") else mix(b, dp, 0.45)))
    return g(f"card-{rarity}", *o)


def badge(x, y, r=15, label=None):
    d = disc(x, y, r, 5, 11)
    o = [path(disc(x, y, r + 3.5, 5, 11), INK), sheet(d, RED, "#FFAA90", None, 0, 1, 1.6)]
    if label:
        o.append(text(BOLD, label, x + 0.5, y + r * 0.48, r * 1.32, MOON, "middle"))
    return g("badge", *o)


def _blade(x, y, w, h, s):
    return f"M{P((x, y))}H{n(x+w)}L{P((x+w-s, y+h))}H{n(x)}Z"


def bar_back(x, y, w, h, name="bar-back"):
    """A dark slot with a blade-cut right end."""
    return g(name, path(_blade(x, y, w, h, h * 0.45), "#9A78AE", 0.75), path(_blade(x + 1.5, y + 2, w - 2, h - 1, h * 0.45), SHADOW, 0.9))


def bar_fill(x, y, w, h, col=RED, name="bar-fill"):
    return g(
        name,
        path(_blade(x, y, w, h, h * 0.45), mix(col, SHADOW, 0.28)),
        path(_blade(x, y, w, h * 0.68, h * 0.68 * 0.45), col),
        path(_blade(x, y, w, 3, 1.3), mix(col, "#FFFFFF", 0.5)),
    )


def bar(x, y, w, h, v, col=RED, ghost=None, name="bar"):
    """v is the filled part, ghost the part just lost (it drains after a pause)."""
    p, iw = 5, w - 13
    return g(
        name,
        bar_back(x, y, w, h),
        path(_blade(x + p, y + p, iw * ghost, h - 2 * p, (h - 2 * p) * 0.45), CREAM, 0.85) if ghost else "",
        bar_fill(x + p, y + p, iw * v, h - 2 * p, col),
    )


def fan(cx, cy, r, v, a="#190F34", b="#221644", pleats=16):
    """What is left of a cool-down (0..1), as the shade of a paper fan that folds up again to the top."""
    A, B = "", ""
    st = 360 / pleats
    end = 360 * v
    i = 0
    while i * st < end - 0.1:
        e = min((i + 1) * st, end)
        w = pie(cx, cy, r, i * st - 90, e - 90)
        if i % 2:
            B += w
        else:
            A += w
        i += 1
    return path(A, a) + (path(B, b) if B else "")


def control(cx, cy, r, gl=None, v=1, state="ready", name="control", gs=1):
    """A round control; v < 1 while it cools down."""
    import glyphs

    d = disc(cx, cy, r, 7, 17)
    ready = v >= 1 and state != "disabled"
    press = state == "pressed"
    o = [] if press else [soft(d, 8, 0, 8, 0.4), path(d, "#150E2C", extra='transform="translate(1.5 6)"')]
    dy = 3 if press else 0
    tr = f'transform="translate(0 {dy})"' if dy else ""
    o += [
        path(d, "#F0A97C" if ready else "#7A5590", extra=tr),
        path(d, "#5A3F86" if press else "#3D2A66", extra=f'transform="translate(1.8 {n(2.6+dy)})"'),
    ]
    o.append(path(circle(cx + 1.5, cy + 2 + dy, r * 0.8), "#6A4A92" if press else "#4B3478"))
    if v < 1:
        o.append(fan(cx + 1, cy + 2, r * 0.88, 1 - v))
    if gl:
        o.append(
            g(
                None,
                glyphs.body(gl, *((CREAM, "#CDB3CF", "#3D2A66") if ready else ("#BBAAB9", "#8F7CA6", "#190F34"))),
                t=at(cx - r * 0.55 * gs, cy - r * 0.55 * gs + dy, r * 1.1 * gs / 64),
            )
        )
    return g(name, *o)


def doc(w, h, *kids, extra=""):
    body = "\n".join(kids)
    return f'<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 {w} {h}" width="{w}" height="{h}">\n{defs(extra)}\n{body}\n</svg>\n'


VI = os.environ.get("LANG_UI") == "vi"


def L(en, vi):
    return vi if VI else en


def num(s):
    return s.translate(str.maketrans(",.", ".,")) if VI else s  # 12,480 and 1.4, or 12.480 and 1,4


def save(name, s):
    out = os.path.join(HERE, "preview", "vi" if VI else "")
    os.makedirs(out, exist_ok=True)
    open(os.path.join(out, name + ".svg"), "w").write(s)


def mark(x, y, s, found=True, on="night"):
    """A scroll mark: a tied scroll when found, its hole in the paper when not."""
    T = lambda u, v: rot((x + u * s, y + v * s), -24, (x, y))
    q = lambda *a: poly([T(*p) for p in a])
    roll = (
        lambda v0, v1, e=0.07: f"M{P(T(-.38, v0))}L{P(T(.38, v0))}C{P(T(.38+e, v0), T(.38+e, v1), T(.38, v1))}L{P(T(-.38, v1))}C{P(T(-.38-e, v1), T(-.38-e, v0), T(-.38, v0))}Z"
    )
    knob = f"M{P(T(-.4, -.1))}L{P(T(-.5, -.08))}C{P(T(-.53, -.06), T(-.53, .06), T(-.5, .08))}L{P(T(-.4, .1))}ZM{P(T(.4, -.1))}L{P(T(.5, -.08))}C{P(T(.53, -.06), T(.53, .06), T(.5, .08))}L{P(T(.4, .1))}Z"
    if not found:
        return path(roll(-0.2, 0.2), "#E6C9AE" if on == "lit" else "#4E3876") + path(knob, "#E6C9AE" if on == "lit" else "#4E3876")
    return "".join(
        [
            path(roll(-0.2, 0.2), SHADOW, 0.3 if on == "lit" else 0.45, extra='transform="translate(1 3)"'),
            path(knob, "#E8923F"),
            path(roll(-0.2, 0.2), "#D9B09C"),
            path(roll(-0.2, 0.07, 0.045), "#FFFAEC"),
            path(f"M{P(T(.38, -.2))}C{P(T(.45, -.2), T(.45, .2), T(.38, .2))}C{P(T(.31, .2), T(.31, -.2), T(.38, -.2))}Z", "#C48F8C"),
            path(f"M{P(T(.385, -.1))}C{P(T(.42, -.1), T(.42, .1), T(.385, .1))}C{P(T(.35, .1), T(.35, -.1), T(.385, -.1))}Z", "#FFE9C4"),
            path(q((-0.12, -0.2), (0.06, -0.2), (0.06, 0.2), (-0.12, 0.2)), "#B92A3F"),
            path(q((-0.12, -0.2), (0.06, -0.2), (0.06, 0.07), (-0.12, 0.07)), RED),
            path(q((-0.07, 0.17), (0.03, 0.17), (0.13, 0.42), (0.02, 0.36), (-0.09, 0.42)), "#B92A3F"),
        ]
    )
