namespace Duskfable.Game;

/// <summary>The shield bearer ("cầm khiên"): nothing passes his shield.</summary>
public class Enemy_LinhCamKhien : EnemyMember
{
    /// <summary>On an entity of its own.</summary>
    public Collider shieldCollider;
    /// <summary>He must lower it to strike.</summary>
    public bool lowersShield;

    protected override void Enabled()
    {
        base.Enabled();
        shieldCollider.Entity.Active = true;
        EnableShield();
    }

    public override void ChargeToAttack()
    {
        base.ChargeToAttack();
        // Whose blow was interrupted has it up again, too.
        shieldCollider.Running = !(lowersShield && attacking);
    }

    public override void DieDifferent()
    {
        base.DieDifferent();
        shieldCollider.Entity.Active = false;
    }

    // ---- moments of his movements ----

    public void Chem() => StrikeAhead(startPoint, attackDistance - 0.5f);
    public void EnableShield() => shieldCollider.Running = true;
}
