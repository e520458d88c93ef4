namespace Duskfable.Game;

/// <summary>The hammer soldier: a long combination with lunges, and a blow that knocks down.</summary>
public class EnemyCamBua : EnemyMember
{
    public Transform attackPoint;
    public float dashDuration = 0.25f, dashDurationSmall = 0.12f, dashSpeed = 9, attackDuration1 = 2.2f;
    public Entity? rockVFX;
    public EnemyColliderDamage? TronCollider, TronCollider2;

    protected override float StopMargin => 2.5f;

    public override void ChargeToAttack()
    {
        if (SeesTarget(attackDistance))
            StartAttack("Attack", attackDuration1);
    }

    // ---- moments of its movements ----

    public void Chem()
    {
        var seen = hit;
        StrikeAhead(attackPoint, attackDistance + 1, knocksDown: true);
        if (hit.Collider is { Tag: GameTags.PlayerClone })
            EffectController.Instance.ToeMau(seen.Point.X, seen.Point.Y);
        hit = seen;
    }

    public void QuaiDash() => TurnAndLunge(dashDuration);
    public void QuaiDashSmall() => TurnAndLunge(dashDurationSmall);

    private void TurnAndLunge(float seconds)
    {
        SetLookTarget();
        Lunge(seconds, dashSpeed);
    }

    /// <summary>It does not know the hero while he is transformed.</summary>
    public void SetLookTarget()
    {
        if (hit.Collider.Alive() is { } prey && !(prey.Tag == GameTags.Player && PlayerScript.isTransing))
            LookAt(prey.Transform.Position);
    }

    public void EnableCollider()
    {
        if (rockVFX != null)
            Pool.Spawn(rockVFX, attackPoint.Position);
    }
}
