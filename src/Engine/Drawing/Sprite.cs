namespace Duskfable.Engine.Drawing;

/// <summary>A picture with its size in world units and the point it is placed by.</summary>
[Shell]
public sealed class Sprite
{
    public string Name { get; init; } = "";
    public Vector2 Size { get; init; }
    /// <summary>0 to 1 from the lower left corner.</summary>
    public Vector2 Pivot { get; init; } = new(0.5f, 0.5f);
}
