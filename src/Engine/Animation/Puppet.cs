using System.Numerics;

namespace Duskfable.Engine.Animation;

/// <summary>
/// A paper figure with limbs, standing with its feet on the entity's place and facing its right. An <see cref="Animator"/> on the same
/// entity or above moves it.
/// </summary>
public sealed partial class Puppet : Renderer
{
    /// <summary>Lantern light along the upper right side, so that the figure stands out from dark ground.</summary>
    public static readonly Color WarmRim = new(0xF0, 0x8A, 0x4B);
    /// <summary>In world units: a good pixel at full size.</summary>
    private static readonly Vector2 RimShift = new(0.020f, 0.014f);

    /// <summary>A picture that is stretched further than this looks blurred.</summary>
    private const float Blurred = 1.25f;

    private PuppetFigure? _drawing;

    public Puppet() { }
    public Puppet(string figure) => Figure = figure;

    /// <summary>The name of its drawing in art/figures.</summary>
    public string Figure { get; set; } = "";
    /// <summary>Transparent takes the rim of light away.</summary>
    public Color Rim { get; set; } = WarmRim;

    public override Bounds Bounds => Drawing is { } drawing ? Around(World(), drawing.Min, drawing.Max) : Around(Transform.Flat, Vector2.Zero, Vector2.Zero);

    /// <summary>Null when the drawing can't be read.</summary>
    internal PuppetFigure? Drawing
    {
        get
        {
            if (_drawing?.Name != Figure)
            {
                _drawing = PuppetFigure.Find(Figure);
                if (_drawing is not null) Fit(_drawing);
            }
            return _drawing;
        }
    }

    internal override void Draw(DrawList list)
    {
        if (Drawing is not { } drawing || Colour.A == 0) return;
        var world = World();
        if (!list.Sees(world, drawing.Max - drawing.Min)) return;

        var layers = LayersFor(drawing, world, list);
        var ink = Ink.Of(Colour, Material);
        if (Rim.A > 0)
        {
            var light = new Ink(new Color(0, 0, 0, (int)ink.Colour.A), (Rim * (ink.Colour.A / 255f)) with { A = ink.Glow.A });
            var behind = world;
            behind.M31 += RimShift.X;
            behind.M32 += RimShift.Y;
            foreach (var layer in layers)
            {
                if (!layer.IsGlow) Draw(list, layer, behind, light);
            }
        }
        foreach (var layer in layers) Draw(list, layer, world, ink);
    }

    private static List<PuppetLayer> LayersFor(PuppetFigure drawing, in Matrix3x2 world, DrawList list)
    {
        float painted = Display.Size.Y / (Pictures.WorldHeight * PuppetFigure.Detail), shown = new Vector2(world.M21, world.M22).Length() * list.PixelsPerUnit;
        // The finer ones are painted by the next frame.
        return shown > painted * Blurred && drawing.FineLayers is [{ Page: not null }, ..] fine ? fine : drawing.Layers;
    }

    private void Draw(DrawList list, PuppetLayer layer, in Matrix3x2 world, in Ink ink)
    {
        if (layer.Page is not { } page || !_seen[layer.Joint]) return;
        var place = _places[layer.Joint] * world;
        Vector2 min = layer.Min, max = layer.Max, from = layer.From, to = layer.To;
        var quad = list.Quad(page);
        quad[0] = new(min.Through(place), from, ink.Colour, ink.Glow);
        quad[1] = new(new Vector2(max.X, min.Y).Through(place), new(to.X, from.Y), ink.Colour, ink.Glow);
        quad[2] = new(new Vector2(min.X, max.Y).Through(place), new(from.X, to.Y), ink.Colour, ink.Glow);
        quad[3] = new(max.Through(place), to, ink.Colour, ink.Glow);
    }

    /// <summary>From drawing units, y down, to the world.</summary>
    private Matrix3x2 World() => Matrix3x2.CreateScale(1 / PuppetFigure.Detail, -1 / PuppetFigure.Detail) * Transform.Flat;
}
