namespace Duskfable.Game;

/// <summary>The hammer soldier: two swings with lunges between them, and a blow that knocks down.</summary>
public class EnemyCamBua : EnemyMember
{
    public Transform attackPoint;
    public float dashDuration = 0.25f, dashDurationSmall = 0.12f, dashSpeed = 9, attackDuration1 = 3.4f;
    /// <summary>What the first and the second swing of its combination touch.</summary>
    public EnemyColliderDamage? TronCollider, TronCollider2;

    protected override float StopMargin => 2.5f;

    public override void ChargeToAttack()
    {
        if (SeesTarget(attackDistance))
            StartAttack("Attack", attackDuration1);
    }

    // ---- moments of its movements ----

    /// <summary>Each blow of the combination in its turn.</summary>
    public void ComboHit()
    {
        if (++currentHit > 2)
            Chem();
        else
            Show((currentHit == 1 ? TronCollider : TronCollider2)?.Entity, true);
    }

    public void Chem()
    {
        var seen = hit;
        StrikeAhead(attackPoint, BladeReach, knocksDown: true);
        if (hit.Collider is { Tag: GameTags.PlayerClone })
            EffectController.Instance.ToeMau(seen.Point.X, seen.Point.Y);
        hit = seen;
    }

    public void QuaiDash() => TurnAndLunge(dashDuration);
    public void QuaiDashSmall() => TurnAndLunge(dashDurationSmall);

    private void TurnAndLunge(float seconds)
    {
        SetLookTarget();
        Lunge(dashSpeed, seconds);
    }

    /// <summary>It does not know the hero while he is transformed.</summary>
    public void SetLookTarget()
    {
        if (hit.Collider.Alive() is { } prey && !(prey.Tag == GameTags.Player && Hero.isTransing))
            LookAt(prey.Transform.Position);
    }

    public void EnableCollider() => RaiseStones();
}
