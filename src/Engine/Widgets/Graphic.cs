namespace Duskfable.Engine.Widgets;

/// <summary>Anything visible on a canvas. The topmost one that catches touches gets them.</summary>
[Shell]
public abstract class Graphic : Component
{
    public Color Colour { get; set; } = Color.White;
    public bool CatchesTouches { get; set; }
    public RectTransform Rect => (RectTransform)Transform;
    public EventList Entered = new(), Left = new(), Clicked = new(), Pressed = new(), Released = new();
}
