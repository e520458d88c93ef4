namespace Duskfable.Game;

/// <summary>The bull charges where it has room ahead, and pounds the ground near the end of it.</summary>
public class Enemy_Minotaur : EnemyMember
{
    public float attackRange = 2.5f;
    public Transform attackPoint;
    internal const int playerMask = GameLayers.HurtBoxes;
    public float dashDuration = 0.25f, dashSpeed = 8;
    public float dashDurationSmall = 0.12f;
    public float attackDuration1 = 1.7f, attackDuration2 = 1.5f;
    /// <summary>Room that the charge needs.</summary>
    public float blockSkillDistance = 5;
    /// <summary>It spares a hero who lies on the ground: who is still down from its first blow can't avoid the second.</summary>
    public bool sparesFallen;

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

    public void Attack()
    {
        if (!(sparesFallen && Hero.ngaNgua))
            StrikeBlindly(attackPoint, attackRange, playerMask, knocksDown: true);
    }

    public void SpecialAttack() => Attack();
    public void Dash() => Lunge(dashSpeed, dashDuration);
    public void DashSmall() => Lunge(dashSpeed, dashDurationSmall);
}
