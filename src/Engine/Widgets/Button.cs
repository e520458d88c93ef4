namespace Duskfable.Engine.Widgets;

/// <summary>A thing to press. A pressed one that is hidden, disabled or destroyed raises its release once.</summary>
[Shell]
public class Button : Component
{
    public bool Usable { get; set; } = true;
    public bool Held => throw new NotImplementedException();
    public EventList Clicked = new(), Pressed = new(), Released = new();
}
