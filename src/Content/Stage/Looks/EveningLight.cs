namespace Duskfable.Content;

/// <summary>A lamp counts for more the darker it gets on the way through the stage, and for less where a new day begins.</summary>
internal sealed class EveningLight : Component
{
    public SpriteRenderer lamp = null!;

    protected override void Started()
    {
        if (Scene.First<Engine.Maps.Terrain>() is not { Theme.Late: { } late } ground)
            return;
        var hour = Engine.Maps.Stage.HourAt(ground.Area, Transform.Position.X);
        var dark = 1 - Color.Lerp(Color.White, late, hour).R / 255f;
        lamp.Colour = Color.White * MathF.Min(1, 0.65f + dark);
        Transform.Scale = new Vector3(0.9f + dark);
    }
}
