namespace Duskfable.Engine.Maps;

/// <summary>An open place on the way: while the camera looks at it, the nearer sheets of scenery fade into the air.</summary>
public sealed class Clearing : Component
{
    /// <summary>Sheets that go by quicker than that, as their layers say it, make room.</summary>
    public float slowest = 0.3f;

    /// <summary>So far before it and behind it they are gone already, and over so many units more they fade and come back.</summary>
    public float margin, edge = 9;

    public Vector2 Size { get; set; } = new(20, 10);

    /// <summary>How much is left of such a sheet where the camera looks, 0 to 1.</summary>
    internal float LeftAt(float x) =>
        MathHelper.SmoothStep(0, 1, Math.Clamp((MathF.Abs(x - Transform.Position.X) - Size.X / 2 - margin) / edge, 0, 1));
}
