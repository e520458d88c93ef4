namespace Duskfable.Game;

/// <summary>The ghost ("ma") leans back, flies along its pole, and fades away when it is killed.</summary>
public class Enemy_DashMa : EnemyMember
{
    private const float Recovery = 0.1f;

    private static readonly float[] Ranges = [10, 10.5f, 11];

    public float SkillDuration = 1.2f, DashSpeed = 14, DashDuration = 0.5f;
    /// <summary>No two ghosts need have the same.</summary>
    internal float DashRange;
    public Entity colliderDash;
    public Entity? trailXanh1, trailXanh2;
    /// <summary>What its body leaves in the air.</summary>
    public Component? trailNguoi;
    /// <summary>Its look while it fades, at so much a second.</summary>
    public Material deadMaterial;
    public float fadeSpeed = 0.7f;

    internal bool isDash;

    protected override void Started()
    {
        base.Started();
        DashRange = Picker.Any(Ranges);
    }

    public override void ChargeToAttack()
    {
        if (SeesTarget(attackDistance - 0.5f) && DistanceToTarget < DashRange)
            Run(Dash());
    }

    private IEnumerator<Wait> Dash()
    {
        attacking = isDash = true;
        anim.Set("isAttack", true);
        anim.Set("Dash");
        for (var left = SkillDuration; left > 0; left -= freezeTimer <= 0 ? Time.Delta : 0)
            yield return Wait.Frame;
        yield return Wait.Seconds(Recovery);
        EndAttack();
        isDash = false;
    }

    protected override void StopBlow()
    {
        base.StopBlow();
        isDash = false;
        DisableCollider();
    }

    // ---- moments of its movements ----

    public void QuaiDash() => Lunge(DashSpeed, DashDuration);
    public void EnableCollider() => SetStrike(currentHealth > 0);
    public void DisableCollider() => SetStrike(false);

    private void SetStrike(bool on)
    {
        colliderDash.Active = on;
        Show(trailXanh1, on);
        Show(trailXanh2, on);
        if (trailNguoi != null)
            trailNguoi.Running = on;
    }

    // ---- ice and death ----

    public override void EnemyFreeze()
    {
        base.EnemyFreeze();
        if (isDash)
            colliderDash.Active = false;
    }

    public override void UnFreeze()
    {
        if (isDash)
            colliderDash.Active = true;
    }

    /// <summary>It leaves no bag.</summary>
    public override void iDied()
    {
        Die();
        canSeePlayer = false;
        LeaveBody(leavesBag: false);
        Entity.Tag = GameTags.Thit;
        Run(MaterialFade());
    }

    private IEnumerator<Wait> MaterialFade()
    {
        yield return Wait.For(Run(Fade(deadMaterial, "_FresnelColor", System.Numerics.Vector4.One, fadeSpeed)));
        CallLater(nameof(DespawnDelay), Recovery);
    }
}
