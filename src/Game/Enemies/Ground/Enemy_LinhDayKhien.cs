namespace Duskfable.Game;

/// <summary>The shield runner ("đẩy khiên", to push a shield) runs behind it until he is well past the hero.</summary>
public class Enemy_LinhDayKhien : EnemyMember
{
    private const float Beyond = 6.5f;
    private const float EdgeMargin = 1.4f;
    private const float RestSeconds = 2;

    public LinhDayKhienWeapon khienWeapon;
    /// <summary>A blow doesn't turn him. His first run ends that for good.</summary>
    public bool isCharge;

    protected override void Started()
    {
        base.Started();
        Raise();
    }

    protected override void Enabled()
    {
        base.Enabled();
        Raise();
    }

    private void Raise()
    {
        khienWeapon.damage = enemyDamage;
        khienWeapon.Entity.Active = true;
    }

    /// <summary>What lies there doesn't hurt.</summary>
    public override void DieDifferent()
    {
        base.DieDifferent();
        khienWeapon.Entity.Active = false;
    }

    /// <summary>He begins no run that would end at once: before somebody at a wall he waits, and his shield hurts whoever touches it.</summary>
    public override void ChargeToAttack()
    {
        if (SeesTarget(attackDistance - 0.5f) && !HasEscaped(hit.Transform) && RoomAhead > EdgeMargin)
            Run(RamAttack());
    }

    private IEnumerator<Wait> RamAttack()
    {
        attacking = true;
        anim.Set("isAttack", true);
        anim.Set("Attack");
        var prey = hit.Transform!;
        LookAt(prey.Position);
        do
            yield return Wait.Frame;
        while (IsHeldUp || !HasEscaped(prey) && RunPast(prey, Beyond, EdgeMargin, speedCharge));
        EndAttack();
        isCharge = false;
        timeMaster = Time.Now + RestSeconds;
    }

    public override void HitBack()
    {
        if (!isCharge)
            base.HitBack();
    }
}
