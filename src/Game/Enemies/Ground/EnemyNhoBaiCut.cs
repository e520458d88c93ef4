namespace Duskfable.Game;

/// <summary>The toad spits a pool of poison that stays on the ground, and bites whoever is beside it.</summary>
public class EnemyNhoBaiCut : EnemyMember
{
    public Entity aoeDoc;
    public Transform spamAoePoint;
    internal const int playerMask = GameLayers.HurtBoxes;
    public float attackRange = 1.6f;

    public override void ChargeToAttack()
    {
        if (!SeesTarget(attackDistance - 0.5f))
            return;
        anim.Set("attacking", true);
        StartAttack("Attack", attackingTime);
    }

    /// <summary>Ice doesn't make it longer.</summary>
    public override IEnumerator<Wait> AttackCoolDown(float t)
    {
        yield return Wait.Seconds(t);
        DropAttack();
    }

    protected override void DropAttack()
    {
        base.DropAttack();
        animator.Set("attacking", false);
    }

    // ---- moments of its movements ----

    public void SpamAoeDoc() => Call(aoeDoc, spamAoePoint.Position);
    public void Chem() => StrikeBlindly(Transform, attackRange, playerMask);
}
