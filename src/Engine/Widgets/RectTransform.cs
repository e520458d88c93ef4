using System.Numerics;

namespace Duskfable.Engine.Widgets;

/// <summary>
/// The pose of a thing on a canvas, in canvas units (the screen is 1080 high, y up, the lower left corner at 0, 0).
/// Anchors are shares of the parent's rectangle; a rectangle without such a parent stands on the screen itself.
/// Everything is worked out when it is read, so hidden and never activated rectangles are right, too.
/// </summary>
public class RectTransform : Transform
{
    private static readonly Vector2 Middle = new(0.5f, 0.5f);
    private float _depth;

    /// <summary>A rectangle that fills its parent, with room left at the edges.</summary>
    public static RectTransform Filling(float left = 0, float top = 0, float right = 0, float bottom = 0) =>
        new() { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One, OffsetMin = new(left, bottom), OffsetMax = new(-right, -top) };

    public Vector2 AnchorMin { get; set; } = Middle;
    public Vector2 AnchorMax { get; set; } = Middle;
    public Vector2 Pivot { get; set; } = Middle;
    /// <summary>The pivot, measured from the anchors.</summary>
    public Vector2 AnchoredPosition { get; set; }
    /// <summary>The size beyond that of the anchors' rectangle.</summary>
    public Vector2 SizeDelta { get; set; } = new(100, 100);
    /// <summary>Left alone by the <see cref="Layout"/> of its parent.</summary>
    public bool Floats { get; set; }
    /// <summary>What lies below and outside is neither seen nor touched.</summary>
    public bool Clips { get; set; }

    /// <summary>The lower left corner, measured from its anchor.</summary>
    [NotCopied]
    public Vector2 OffsetMin
    {
        get => AnchoredPosition - SizeDelta * Pivot;
        set => SetOffsets(value, OffsetMax);
    }

    /// <summary>The upper right corner, measured from its anchor.</summary>
    [NotCopied]
    public Vector2 OffsetMax
    {
        get => AnchoredPosition + SizeDelta * (Vector2.One - Pivot);
        set => SetOffsets(OffsetMin, value);
    }

    [NotCopied]
    public Vector2 Size
    {
        get => Above.Size * (AnchorMax - AnchorMin) + SizeDelta;
        set => SizeDelta = value - Above.Size * (AnchorMax - AnchorMin);
    }

    /// <summary>The pivot, measured from that of the parent.</summary>
    [NotCopied]
    public override Vector3 LocalPosition
    {
        get => new(Anchor + AnchoredPosition, _depth);
        set
        {
            AnchoredPosition = new Vector2(value.X, value.Y) - Anchor;
            _depth = value.Z;
        }
    }

    public Vector2 CentreInWorld => PointInWorld((Middle - Pivot) * Size);

    /// <summary>
    /// A point of this rectangle, measured from its pivot, as one of a rectangle that holds it. True also while a sheet around both is
    /// folded up.
    /// </summary>
    public Vector2 PointIn(RectTransform holder, Vector2 localPoint)
    {
        for (var rect = this; rect != holder; rect = (RectTransform)rect.Parent!)
            localPoint = localPoint.Through(rect.Pose);
        return localPoint;
    }

    public Vector2 PointInWorld(Vector2 localPoint) => localPoint.Through(PoseInWorld);

    public Vector2 PointFromWorld(Vector2 worldPoint) =>
        Matrix3x2.Invert(PoseInWorld, out var inverse) ? worldPoint.Through(inverse) : Vector2.Zero;

    /// <summary>It also moves when its parent or the window gets another size.</summary>
    internal override bool IsSteady => false;

    /// <summary>From own points, measured from the pivot, to those of the parent.</summary>
    internal Matrix3x2 Pose
    {
        get
        {
            var place = LocalPosition;
            var scale = Scale;
            var turn = LocalRotation;
            if (turn.IsIdentity)
                return new Matrix3x2(scale.X, 0, 0, scale.Y, place.X, place.Y);

            var right = System.Numerics.Vector3.Transform(System.Numerics.Vector3.UnitX, turn) * scale.X;
            var up = System.Numerics.Vector3.Transform(System.Numerics.Vector3.UnitY, turn) * scale.Y;
            return new Matrix3x2(right.X, right.Y, up.X, up.Y, place.X, place.Y);
        }
    }

    internal Matrix3x2 PoseInWorld => Parent is RectTransform parent ? Pose * parent.PoseInWorld : Pose;

    /// <summary>What this rectangle's anchors count from.</summary>
    private (Vector2 Size, Vector2 Pivot) Above =>
        Parent is RectTransform parent ? (parent.Size, parent.Pivot) : (Canvas.ScreenSize, Vector2.Zero);

    /// <summary>The point that the pivot is measured from, seen from the parent's pivot.</summary>
    private Vector2 Anchor
    {
        get
        {
            var (size, pivot) = Above;
            return (AnchorMin + (AnchorMax - AnchorMin) * Pivot - pivot) * size;
        }
    }

    private void SetOffsets(Vector2 min, Vector2 max)
    {
        SizeDelta = max - min;
        AnchoredPosition = min + SizeDelta * Pivot;
    }
}
