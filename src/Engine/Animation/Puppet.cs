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

    private PuppetFigure? _drawing;

    public Puppet() { }
    public Puppet(string figure) => Figure = figure;

    /// <summary>The name of its drawing in art/figures.</summary>
    public string Figure { get; set; } = "";
    /// <summary>Transparent takes the rim of light away.</summary>
    public Color Rim { get; set; } = WarmRim;
    /// <summary>Covers the figure within its outline: white for a hit, blue for frost. Its alpha says how much.</summary>
    public Color Flash { get; set; }

    public override Bounds Bounds
    {
        get
        {
            if (Drawing is null) return new Bounds(Transform.Position.Flat(), Transform.Position.Flat());
            var world = World();
            Vector2 a = Apply(world, Drawing.Min.X, Drawing.Min.Y), b = Apply(world, Drawing.Max.X, Drawing.Min.Y);
            Vector2 c = Apply(world, Drawing.Min.X, Drawing.Max.Y), d = Apply(world, Drawing.Max.X, Drawing.Max.Y);
            return new Bounds(Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));
        }
    }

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
        if (Drawing is not { } drawing || !list.View.Overlaps(Bounds)) return;
        var world = World();
        if (Rim.A > 0)
        {
            foreach (var layer in drawing.Layers)
            {
                if (!layer.IsGlow) Draw(list, layer, layer.Silhouette, Rim, world, RimShift);
            }
        }
        foreach (var layer in drawing.Layers)
        {
            Draw(list, layer, layer.Picture, Colour, world, Vector2.Zero);
            if (Flash.A > 0 && !layer.IsGlow) Draw(list, layer, layer.Silhouette, Flash, world, Vector2.Zero);
        }
    }

    private void Draw(DrawList list, PuppetLayer layer, (Vector2 From, Vector2 To) texels, Color colour, in Matrix3x2 world, Vector2 shift)
    {
        if (layer.Page is not { } page || !_seen[layer.Joint]) return;
        var place = _places[layer.Joint] * world;
        var (from, to) = texels;
        var quad = list.Quad(page);
        quad[0] = new(Apply(place, layer.Min.X, layer.Min.Y) + shift, from, colour);
        quad[1] = new(Apply(place, layer.Max.X, layer.Min.Y) + shift, new(to.X, from.Y), colour);
        quad[2] = new(Apply(place, layer.Min.X, layer.Max.Y) + shift, new(from.X, to.Y), colour);
        quad[3] = new(Apply(place, layer.Max.X, layer.Max.Y) + shift, to, colour);
    }

    /// <summary>From drawing units, y down, to the world.</summary>
    private Matrix3x2 World() => Matrix3x2.CreateScale(1 / PuppetFigure.Detail, -1 / PuppetFigure.Detail) * Transform.Flat;

    private static Vector2 Apply(in Matrix3x2 place, float x, float y) =>
        new(x * place.M11 + y * place.M21 + place.M31, x * place.M12 + y * place.M22 + place.M32);
}
