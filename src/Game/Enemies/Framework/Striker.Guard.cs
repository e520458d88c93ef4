namespace Duskfable.Game;

/// <summary>For a while blows glance off some of them, and strike sparks.</summary>
public abstract partial class Striker
{
    /// <summary>Nothing of that kind hurts it now. Soldiers who count hits know only a shield (<see cref="EnemyGround.BVed"/>).</summary>
    protected virtual bool IsSafeFrom(HitKind kind) => false;

    protected override bool Lets(HitKind kind, int damage, HudStyle style = HudStyle.Trang)
    {
        if (!IsSafeFrom(kind))
            return true;
        EffectController.Instance.ToeLua(Transform.Position.X, Transform.Position.Y);
        return false;
    }
}
