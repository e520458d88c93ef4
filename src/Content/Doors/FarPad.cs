namespace Duskfable.Content;

/// <summary>Puts the second pad of a pair where a map wants it.</summary>
public sealed class FarPad : Component
{
    public Transform pad = null!;
    /// <summary>A place on the ground; without one the pads stand a little apart.</summary>
    public Transform? end;

    protected override void Created()
    {
        if (end != null)
            pad.Position = end.Position;
    }
}
