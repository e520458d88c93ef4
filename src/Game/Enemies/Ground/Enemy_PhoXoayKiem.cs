namespace Duskfable.Game;

/// <summary>The whirler ("xoay", to spin) lunges behind a spinning blade; while it is open nothing touches him.</summary>
public class Enemy_PhoXoayKiem : EnemyMember
{
    public Transform attackPoint;
    /// <summary>The blade; its own time ends it.</summary>
    public Entity xoayParticle;
    public Entity? trailFX, trailFX2;
    public AudioSource? xoayKiemAudioSource;
    public float chemXoayDuration = 1.5f, chemXoayRange = 6, chemXoayCooldown = 4;
    public float chemXoayDashSpeed = 8, chemXoayDashDuration = 0.25f;
    public float meleeRange = 2;

    internal float chemXoayTimer;
    /// <summary>Nothing hurts him ("bất tử", immortal).</summary>
    internal bool isBatTu;

    protected override float StopMargin => 2.5f;

    protected override void CoolDown(float delta) => chemXoayTimer -= delta;

    public override void ChargeToAttack()
    {
        if (SeesTarget(attackDistance - 0.5f) && DistanceToTarget < chemXoayRange && chemXoayTimer <= 0)
            Run(ChemXoay());
    }

    private IEnumerator<Wait> ChemXoay()
    {
        attacking = true;
        anim.Set("Spin");
        yield return Wait.For(Run(AttackCoolDown(chemXoayDuration)));
        ShowTrails(false);
        chemXoayTimer = chemXoayCooldown;
    }

    protected override void DropAttack()
    {
        base.DropAttack();
        SetHetBatTu();
        ShowTrails(false);
        chemXoayTimer = 0;
    }

    private void ShowTrails(bool shown)
    {
        Show(trailFX, shown);
        Show(trailFX2, shown);
    }

    // ---- moments of his movements ----

    public void Chem() => StrikeAhead(attackPoint, meleeRange + 1);
    public void EnableCollider() { }
    public void SetBatTu() => isBatTu = isNoFreezeExtra = true;
    public void SetHetBatTu() => isBatTu = isNoFreezeExtra = false;

    public void QuaiDash()
    {
        Lunge(chemXoayDashSpeed, chemXoayDashDuration);
        ShowTrails(true);
        xoayParticle.Active = true;
        xoayKiemAudioSource.Alive()?.Play();
    }

    /// <summary>Whatever meets the blade strikes sparks.</summary>
    protected override bool IsSafeFrom(HitKind kind) => isBatTu;

    // ---- ice ----

    public override void EnemyFreeze()
    {
        base.EnemyFreeze();
        if (isBatTu)
            xoayParticle.Active = false;
    }

    public override void UnFreeze()
    {
        if (isBatTu)
            xoayParticle.Active = true;
    }
}
