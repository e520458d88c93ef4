namespace Duskfable.Game;

/// <summary>A bomb whose fuse burns from the moment in which it appears.</summary>
public abstract class FusedBomb : EnemyShot
{
    public float ExplorRadius = 2.4f;
    /// <summary>Seconds until it bursts.</summary>
    public float timeExplor = 1.3f;

    protected static EffectController Effects => EffectController.Instance;

    protected override void Enabled() => CallLater(nameof(Explor), timeExplor);

    protected override void Disabled() => CancelCalls(nameof(Explor));

    public void Explor()
    {
        Burst(Transform.Position.Flat());
        Pool.Despawn(Entity);
    }

    protected abstract void Burst(Vector2 place);
}
