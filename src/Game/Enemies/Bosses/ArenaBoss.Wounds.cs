namespace Duskfable.Game;

/// <summary>What reaches him, and the great bar that shows it.</summary>
public abstract partial class ArenaBoss
{
    public Image thanhMauToBoss;

    /// <summary>For a while blows glance off some of them.</summary>
    protected virtual bool IsShut => false;

    /// <summary>Whoever is outside is safe from him, and he from whoever is there; but what a dying hero has thrown still flies.</summary>
    private bool IsFaced => !_knowsArena || Hero.isDieing || IsHere(Hero.Transform.Position.Flat());

    protected bool Deflects()
    {
        if (!IsShut && IsFaced)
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
        if (Deflects())
            return;
        base.TakeDamageEffect(damage, style);
        ShowHealth();
    }

    public override void TakeDamage(int damage)
    {
        base.TakeDamage(damage);
        ShowHealth();
    }

    private void ShowHealth() => thanhMauToBoss.Fill = (float)currentHealth / maxHealth;
}
