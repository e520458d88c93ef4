namespace Duskfable.Engine.Widgets;

/// <summary>A window on content larger than itself; dragging it cancels the click of what lies inside.</summary>
[Shell]
public class ScrollView : Component
{
    public RectTransform? Content { get; set; }
    public RectTransform? Viewport { get; set; }
    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;
    public Vector2 Velocity { get; set; }
    public void StopMoving() => Velocity = Vector2.Zero;
    public void ToTop() => throw new NotImplementedException();
    public void ToChild(RectTransform child) => throw new NotImplementedException();
}
