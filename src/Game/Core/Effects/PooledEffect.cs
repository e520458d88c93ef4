namespace Duskfable.Game;

/// <summary>An effect that goes back to the pool by itself.</summary>
public class PooledEffect : Component
{
    /// <summary>How long it is seen.</summary>
    public float seconds = 1;

    protected override void Enabled() => Pool.Despawn(Entity, seconds);
}
