"""Exports the kit: each piece at its smallest size, with the outset its shadow needs, and a JSON with the margins."""
import json, glyphs, items
from ui import *
from scene import lantern
K = os.path.join(HERE, '../../../src/Content/art/screens'); os.makedirs(K, exist_ok=True)
META = {}

def out(name, w, h, pad, slices, draw):
    """slices: margins l, t, r, b measured on the image (None: fixed size)."""
    BLURS.clear(); b = draw(pad, pad); W, H = w + 2 * pad, h + 2 * pad
    open(f'{K}/{name}.svg', 'w').write(doc(W, H, b).replace('<defs></defs>\n', ''))
    META[name] = {'size': [W, H], 'outset': pad} | ({'slice': list(slices)} if slices else {})

out('panel', 216, 216, 60, (164, 164, 164, 164), lambda x, y: panel(x, y, 216, 216))
out('panel-lit', 216, 216, 60, (164, 164, 164, 164), lambda x, y: lit(x, y, 216, 216, under=ROSE))
out('panel-inner', 64, 64, 4, (20, 20, 20, 20), lambda x, y: recess(x, y, 64, 64, 'panel-inner'))
for k in ('ember', 'gold', 'jade', 'red', 'quiet'):
    for st in ('normal', 'pressed'):
        out(f'button-{k}' + ('' if st == 'normal' else '-pressed'), 120, 88, 36, (86, 72, 86, 72), lambda x, y: button(x, y, 120, 88, k, st))
out('button-disabled', 120, 88, 36, (86, 72, 86, 72), lambda x, y: button(x, y, 120, 88, 'ember', 'disabled'))
out('tab', 120, 96, 28, (82, 66, 82, 66), lambda x, y: tab(x, y, 120, 96 + 28))
out('tab-active', 120, 96, 28, (82, 66, 82, 66), lambda x, y: tab(x, y, 120, 96 + 28, True))
out('chip', 48, 48, 4, (18, 18, 18, 18), lambda x, y: chip(x, y, 48, 48))
for r in RARITY:
    out(f'card-{r}', 216, 216, 56, (152, 152, 152, 152), lambda x, y: card(x, y, 216, 216, r))
    out(f'item-{r}', 120, 120, 20, (62, 62, 62, 62), lambda x, y: item(x, y, 120, r))
    out(f'rose-{r}', 280, 280, 12, None, lambda x, y: rose(x + 140, y + 140, 136, r))
out('bar-back', 64, 42, 4, (12, 4, 28, 4), lambda x, y: bar_back(x, y, 64, 42))
for k, c in (('health', RED), ('energy', GOLD), ('jade', JADE)): out(f'bar-fill-{k}', 48, 32, 0, (4, 0, 18, 0), lambda x, y: bar_fill(x, y, 48, 32, c))
for nme, a in (('control', {}), ('control-pressed', {'state': 'pressed'}), ('control-cooling', {'v': 0}), ('control-fan', None)):
    out(nme, 160, 160, 28, None, (lambda x, y: control(x + 80, y + 80, 80, None, **a)) if a is not None else (lambda x, y: fan(x + 81, y + 82, 70.4, 1)))
out('select', 96, 96, 12, (40, 40, 40, 40), lambda x, y: select(x, y, 96, 96))
out('badge', 32, 32, 6, None, lambda x, y: badge(x + 16, y + 16, 13))
out('badge-number', 40, 40, 6, None, lambda x, y: badge(x + 20, y + 20, 17))
out('life', 64, 72, 4, None, lambda x, y: lantern(x + 32, y + 8, 50, True, 0, GOLD)); out('life-lost', 64, 72, 4, None, lambda x, y: lantern(x + 32, y + 8, 50, False, 0, '#6B5585'))
out('scroll-found', 72, 72, 4, None, lambda x, y: mark(x + 36, y + 36, 66)); out('scroll-missing', 72, 72, 4, None, lambda x, y: mark(x + 36, y + 36, 66, False)); out('scroll-missing-lit', 72, 72, 4, None, lambda x, y: mark(x + 36, y + 36, 66, False, 'lit'))
json.dump(META, open(f'{K}/kit.json', 'w'), indent=0)
G = os.path.join(HERE, '../../../src/Content/art/glyphs'); os.makedirs(G, exist_ok=True)
for k in glyphs.G: open(f'{G}/{k}.svg', 'w').write(f'<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64" width="64" height="64">\n<g id="{k}">\n' + glyphs.body(k).replace('/><', '/>\n<') + '\n</g>\n</svg>\n')
print(len(META), 'kit pieces,', len(glyphs.G), 'glyphs')
