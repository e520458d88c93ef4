namespace Duskfable.Game;

/// <summary>The axe thrower: its axe flies out and comes back.</summary>
public class Enemy_DeNemRiu : EnemyMember
{
    public Entity muiTen;
    public Transform GunHead, attackPoint;
    /// <summary>The axe in its hand; scaled to nothing while it flies.</summary>
    public Transform? axeInHand;
    public float visionMelee = 2.5f, attackDuration = 2, attackDuration2 = 1.4f, delayAttackWeapon = 0.5f;

    private RiuXoayBullet? _thrown;

    protected override void Enabled()
    {
        base.Enabled();
        Expect(null);
    }

    protected override void Frame()
    {
        base.Frame();
        if (currentHealth > 0 && _thrown is { Entity.ActiveInScene: false })
            Expect(null);
    }

    /// <summary>Its hand is empty until this axe is back.</summary>
    private void Expect(RiuXoayBullet? axe)
    {
        _thrown = axe;
        if (axeInHand != null)
            axeInHand.Scale = axe is null ? Vector3.One : Vector3.Zero;
    }

    public override void ChargeToAttack()
    {
        StrikeOrThrow(visionMelee, attackDuration2, attackDuration + delayAttackWeapon);
        if (attacking && DistanceToTarget <= visionMelee)
            Expect(null); // it has another one
    }

    // ---- moments of its movements ----

    public void Chem() => StrikeAhead(attackPoint, visionMelee);

    public void Ban1MuiTen() => BanMuiTen();

    public void BanMuiTen()
    {
        if (EnemyDead || matting)
            return;
        var axe = Shoot<RiuXoayBullet>(muiTen, GunHead);
        axe.throwDistance = attackDistance + 1;
        axe.isGoingRight = !LooksLeft;
        Expect(axe);
        EffectController.Instance.BanTen();
    }
}
