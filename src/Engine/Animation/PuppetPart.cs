using System.Numerics;

namespace Duskfable.Engine.Animation;

/// <summary>
/// One limb of a puppet by itself, with its joint on the entity's place: figures that fall apart, and ragdolls. What hangs on the limb comes
/// along, up to the next of the <see cref="Cuts"/>.
/// </summary>
public sealed class PuppetPart : Renderer
{
    private PuppetBody? _body;

    public string Figure { get; set; } = "";
    public string Limb { get; set; } = "";
    /// <summary>All limbs at which the figure is cut.</summary>
    public string[] Cuts { get; set; } = [];
    public Color Rim { get; set; } = Puppet.WarmRim;

    public override Bounds Bounds =>
        Body is { Drawing: var drawing }
            ? Around(Pose(drawing), drawing.Min * Upright, drawing.Max * Upright)
            : Around(Transform.Flat, Vector2.Zero, Vector2.Zero);

    /// <summary>The corners of the limb with all that hangs on it, for a collider beside it.</summary>
    public Vector2[] Outline => PuppetFigure.Find(Figure) is { } drawing
        ? Array.ConvertAll(drawing.OutlineOf(Limb), corner => (corner - drawing.PivotOf(Limb)) * Upright / PuppetFigure.Detail)
        : [];

    private static Vector2 Upright => new(1, -1);

    private PuppetBody? Body
    {
        get
        {
            var known = _body;
            if (PuppetFigure.Dress(ref _body, Figure, Sequence) is { } body && body != known)
                body.Cut(Limb, Cuts);
            return _body;
        }
    }

    private Matrix3x2 Pose(PuppetFigure drawing) =>
        Matrix3x2.CreateTranslation(-(drawing.PivotOf(Limb) * Upright).ToNumerics()) * Matrix3x2.CreateScale(1 / PuppetFigure.Detail) * Transform.Flat;

    internal override void Draw(DrawList list)
    {
        if (Colour.A == 0 || Body is not { } body)
            return;
        var pose = Pose(body.Drawing);
        if (list.Sees(pose, body.Drawing.Max - body.Drawing.Min))
            body.Draw(list, pose, Ink.Of(Colour, Material), Rim);
    }
}
