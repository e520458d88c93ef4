using System.Numerics;

namespace Duskfable.Engine.Animation;

/// <summary>
/// A paper figure with limbs, standing with its feet on the entity's place and facing its right. An <see cref="Animator"/> on the same
/// entity or above moves it.
/// </summary>
public sealed class Puppet : Renderer, IPuppet
{
    /// <summary>Lantern light, so that the figure stands out from dark ground.</summary>
    public static readonly Color WarmRim = new(0xF0, 0x8A, 0x4B);

    private PuppetBody? _body;
    private bool _looksLeft;

    public Puppet() { }
    public Puppet(string figure) => Figure = figure;

    /// <summary>The name of its drawing in art/figures, which is read and painted from now on.</summary>
    public string Figure { get; set => field = PuppetFigure.Prepare(value); } = "";
    /// <summary>Stands as this one does: the same figure in another guise.</summary>
    public Puppet? Like { get; set; }
    /// <summary>Another place for the feet of the picture, and how much of the way there it stands: 0 at its own. What hangs on the entity stays.</summary>
    public Vector2 Aside { get; set; }
    public float AsidePart { get; set; }
    /// <summary>Transparent takes the rim of light away.</summary>
    public Color Rim { get; set; } = WarmRim;
    /// <summary>The rim stands around the whole figure instead of on its lit side.</summary>
    public bool IsRimmedAllRound { get; set; }

    public override Bounds Bounds =>
        Body is { Drawing: var drawing }
            ? Around(Pose, drawing.Min * Upright, drawing.Max * Upright)
            : Around(Transform.Flat, Vector2.Zero, Vector2.Zero);

    PuppetBody? IPuppet.Body => Body;
    private PuppetBody? Body => Like != null ? Like.Body : PuppetFigure.Dress(ref _body, Figure, Sequence);

    private static Vector2 Upright => new(1, -1);
    private Matrix3x2 Pose
    {
        get
        {
            var pose = Matrix3x2.CreateScale(1 / PuppetFigure.Detail) * Transform.Flat;
            pose.M31 += (Aside.X - pose.M31) * AsidePart;
            pose.M32 += (Aside.Y - pose.M32) * AsidePart;
            return pose;
        }
    }

    /// <summary>Its next pose is kept for so many seconds, while the animator goes on; then the limbs catch up.</summary>
    public void Hold(float seconds) => Body?.Hold(seconds);

    /// <summary>Where a limb's joint is in the world.</summary>
    internal Vector2 PlaceOf(string limb) => Body is { } body ? (body.PlaceOf(limb) * Upright).Through(Pose) : Transform.Position.Flat();
    /// <summary>How far a limb is turned in the drawing, in degrees; clockwise is positive.</summary>
    internal float TurnOf(string limb) => Body?.TurnOf(limb) ?? 0;
    public bool HasLimb(string limb) => Body?.Drawing.Limb(limb) >= 0;
    /// <summary>Where a limb ends in the world: the point of a weapon.</summary>
    public Vector2 TipOf(string limb) => Body is { } body ? (body.TipOf(limb) * Upright).Through(Pose) : Transform.Position.Flat();
    internal void Hide(string limb, bool hidden) => Body?.Hide(limb, hidden);

    internal override void Draw(DrawList list)
    {
        if (Colour.A == 0 || Body is not { } body)
            return;
        var pose = Pose;
        var looksLeft = pose.M11 < 0;
        if (looksLeft != _looksLeft)
            body.Whirl();
        _looksLeft = looksLeft;
        if (list.Sees(pose, body.Drawing.Max - body.Drawing.Min))
            body.Draw(list, pose, Ink.Of(Colour, Material), Rim, IsRimmedAllRound);
    }
}
