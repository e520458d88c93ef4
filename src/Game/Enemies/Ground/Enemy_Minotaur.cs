namespace Duskfable.Game;

/// <summary>The bull charges where it has room ahead, and pounds the ground near the end of it.</summary>
public class Enemy_Minotaur : EnemyMember
{
    public float attackRange = 2.5f;
    public Transform attackPoint;
    internal const int playerMask = GameLayers.HurtBoxes;
    public float dashDuration = 0.25f, dashSpeed = 8;
    internal const float dashDurationSmall = 0.12f;
    internal const float attackDuration1 = 1.7f, attackDuration2 = 1.5f;
    /// <summary>Room that the charge needs.</summary>
    internal const float blockSkillDistance = 5;

    protected override float StopMargin => 2;

    /// <summary>Clones don't provoke it.</summary>
    public override void ChargeToAttack()
    {
        if (!SeesTarget(attackDistance - 0.5f) || hit.Collider!.Tag != GameTags.Player)
            return;
        if (RoomAhead > blockSkillDistance)
            StartAttack("Attack", attackDuration1);
        else
            StartAttack("Attack2", attackDuration2);
    }

    // ---- moments of its movements ----

    /// <summary>Whoever lies there from its first blow can't avoid the second.</summary>
    public void Attack()
    {
        if (!Hero.ngaNgua)
            StrikeBlindly(attackPoint, attackRange, playerMask, knocksDown: true);
    }

    public void SpecialAttack() => Attack();
    public void Dash() => Lunge(dashSpeed, dashDuration);
    public void DashSmall() => Lunge(dashSpeed, dashDurationSmall);
}
