namespace Duskfable.Game;

/// <summary>The shield bearer ("cầm khiên"): nothing passes his shield, but he must lower it to strike.</summary>
public class Enemy_LinhCamKhien : EnemyMember
{
    /// <summary>On an entity of its own.</summary>
    public Collider shieldCollider;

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
        shieldCollider.Running = !attacking;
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
