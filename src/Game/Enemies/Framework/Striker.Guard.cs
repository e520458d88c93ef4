namespace Duskfable.Game;

/// <summary>For a while blows glance off some of them, and strike sparks.</summary>
public abstract partial class Striker
{
    protected virtual bool IsShut => false;

    /// <summary>Nothing reaches it: it is shut, or nobody faces it.</summary>
    protected virtual bool IsSafe => IsShut;

    protected bool Deflects()
    {
        if (!IsSafe)
            return false;
        EffectController.Instance.ToeLua(Transform.Position.X, Transform.Position.Y);
        return true;
    }

    public override void Hit(int damage, Vector3 backHitPosition, bool isMainDMG, bool isChacChanCrit, bool isChetChemPri, bool isDashChet, bool isHit)
    {
        if (!Deflects())
            base.Hit(damage, backHitPosition, isMainDMG, isChacChanCrit, isChetChemPri, isDashChet, isHit);
    }

    public override void HitCloneHoacAbilityBullet(int damage)
    {
        if (!Deflects())
            base.HitCloneHoacAbilityBullet(damage);
    }

    public override void TakeEffect2(bool firstHit, float angle, bool isAutoBang)
    {
        if (!Deflects())
            base.TakeEffect2(firstHit, angle, isAutoBang);
    }

    public override void TakeDamageEffect(int damage, HudStyle style)
    {
        if (!Deflects())
            base.TakeDamageEffect(damage, style);
    }
}
