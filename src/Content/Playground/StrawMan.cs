/*
 * A target that answers hits with a hurt clip and an effect but loses no health. The hit methods
 * ignore the damage and all end in Suffer, which needs the animator that Created finds among his
 * children.
 */
namespace Duskfable.Content;

/// <summary>Somebody to throw at, who never falls.</summary>
public sealed class StrawMan : EnemyBase
{
    protected override void Created()
    {
        animator = GetDown<Animator>()!;
        particleHolderXuong = particleHolderThuong = Transform;
        currentHealth = maxHealth;
    }

    /// <summary>
    /// These empty overrides do not call the base, so EnemyBase's own versions do not run for him;
    /// what he needs is set in Created.
    /// </summary>
    protected override void Enabled() { }
    protected override void Started() { }
    protected override void Frame() { }
    protected override void Disabled() { }

    public override void Hit(
        int damage, Vector3 backHitPosition, bool isMainDMG, bool isChacChanCrit, bool isChetChemPri, bool isDashChet, bool isHit) =>
        Suffer();

    public override void HitCloneHoacAbilityBullet(int damage) => Suffer();
    public override void TakeDamageEffect(int damage, HudStyle style) => Suffer();
    public override void TakeEffect2(bool firstHit, float angle, bool isAutoBang) { }

    private void Suffer()
    {
        animator.Play("hurt");
        MainEventsLog.Instance.effController.ToeMau(Transform.Position.X, Transform.Position.Y);
    }
}
