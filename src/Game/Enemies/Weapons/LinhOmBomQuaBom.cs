namespace Duskfable.Game;

/// <summary>The bomb ("quả bom") that a dead soldier lets fall: it rolls, hisses and explodes.</summary>
public class LinhOmBomQuaBom : Component
{
    public float ExplorRadius = 4;
    /// <summary>Seconds until then.</summary>
    public float timeExplor = 1.5f;

    protected override void Enabled() => CallLater(nameof(Explor), timeExplor);
    protected override void Disabled() => CancelCalls(nameof(Explor));

    public virtual void Explor()
    {
        BombBlast.At(Transform.Position.Flat(), ExplorRadius, shakesProtected: true);
        Pool.Despawn(Entity);
    }
}
