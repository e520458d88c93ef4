namespace Duskfable.Engine.Drawing;

/// <summary>A value picked anew each time between two ends.</summary>
public readonly record struct Range(float From, float To)
{
    public static implicit operator Range(float value) => new(value, value);
    public static implicit operator Range((float From, float To) ends) => new(ends.From, ends.To);

    /// <summary>The value at a part of the way, 0 to 1.</summary>
    public float At(float part) => From + (To - From) * part;
}
