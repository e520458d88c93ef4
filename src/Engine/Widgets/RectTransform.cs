namespace Duskfable.Engine.Widgets;

/// <summary>
/// The pose of a thing on a canvas, in canvas units (the screen is 1080 high). Anchors are shares of the parent's rectangle,
/// (0, 0) its lower left corner; sizes of hidden and never activated rectangles are right when read.
/// </summary>
[Shell]
public class RectTransform : Transform
{
    public Vector2 AnchorMin { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public Vector2 AnchorMax { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public Vector2 Pivot { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    /// <summary>The pivot, measured from the anchors.</summary>
    public Vector2 AnchoredPosition { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    /// <summary>The size beyond that of the anchors' rectangle.</summary>
    public Vector2 SizeDelta { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public Vector2 OffsetMin { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public Vector2 OffsetMax { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public Vector2 Size { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public Vector2 CentreInWorld => throw new NotImplementedException();
    public Vector2 PointIn(RectTransform other, Vector2 localPoint) => throw new NotImplementedException();
}
