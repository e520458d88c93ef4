namespace Duskfable.Engine.Widgets;

/// <summary>A value between two ends, set by dragging along the rectangle. The change is also raised when code sets it.</summary>
public class Slider : Draggable
{
    private float _value;

    public float Min { get; set; }
    public float Max { get; set; } = 1;

    public float Value
    {
        get => Math.Clamp(_value, Math.Min(Min, Max), Math.Max(Min, Max));
        set
        {
            var before = Value;
            _value = float.IsNaN(value) ? Min : value;
            if (Value == before)
                return;
            ShowValue();
            Changed.Raise(Value);
        }
    }

    /// <summary>Where the value stands between the ends, 0 to 1.</summary>
    public float Share => Max == Min ? 0 : (Value - Min) / (Max - Min);

    /// <summary>Shows the part up to the value; its right edge follows.</summary>
    public Image? Filled { get; set; }
    /// <summary>Stands at the value.</summary>
    public RectTransform? Handle { get; set; }

    public EventList<float> Changed = new();

    protected internal override void Enabled() => ShowValue();

    internal override bool Takes(Vector2 moved) => true;

    internal override void Drag(Vector2 place)
    {
        var share = (Rect.PointFromWorld(place).X / Rect.Size.X) + Rect.Pivot.X;
        try
        {
            Value = Min + (Max - Min) * Math.Clamp(share, 0, 1);
        }
        catch (Exception e)
        {
            Log.Fault(e, this);
        }
    }

    private void ShowValue()
    {
        if (Filled.Alive() is { } filled)
            filled.Fill = Share;
        if (Handle.Alive() is { } handle)
        {
            handle.AnchorMin = new(Share, handle.AnchorMin.Y);
            handle.AnchorMax = new(Share, handle.AnchorMax.Y);
        }
    }
}
