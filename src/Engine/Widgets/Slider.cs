namespace Duskfable.Engine.Widgets;

/// <summary>A value between two ends. The change is also raised when code sets it.</summary>
[Shell]
public class Slider : Component
{
    public float Min { get; set; }
    public float Max { get; set; } = 1;
    public float Value { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public EventList<float> Changed = new();
}
