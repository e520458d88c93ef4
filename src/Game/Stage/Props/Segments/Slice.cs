namespace Duskfable.Game;

/// <summary>A piece of a stage from one x to another, and what lies in it.</summary>
public sealed class Slice
{
    public float minX, maxX, centerX;
    /// <summary>Renderers, colliders and bodies.</summary>
    public readonly HashSet<Component> targets = [];
    public readonly HashSet<Entity> gos = [];

    public Bounds Bounds(float yMin, float yMax) => new(new Vector2(minX, yMin), new Vector2(maxX, yMax));
}
