namespace Duskfable.Game;

/// <summary>The axe dancer ("xoay rìu", to spin the axe) whirls ahead, and reels afterwards.</summary>
public class Enemy_XoayRiu : EnemyMember
{
    private const float AttackSeconds = 1.9f;
    private const float SecondsBetweenBlows = 0.3f;

    public float dashSpeed = 5;
    public float blockSkillDistance = 2.5f;
    /// <summary>Touches whoever is near while he spins.</summary>
    public Collider attackBox;
    public AudioSource? audioSource;

    internal bool isXoayRiu;
    internal float damageTimer;

    protected override float StopMargin => blockSkillDistance;

    protected override void CoolDown(float delta) => damageTimer -= delta;

    public override void ChargeToAttack()
    {
        if (SeesTarget(attackDistance - 0.5f))
            Run(MeleeAttack());
    }

    private IEnumerator<Wait> MeleeAttack()
    {
        attacking = true;
        anim.Set("Attack");
        yield return Wait.For(Run(AttackCoolDown(AttackSeconds)));
        SetSpinning(false);
    }

    /// <summary>His axe pulls him along for as long as it turns.</summary>
    private void SetSpinning(bool spins)
    {
        attackBox.Running = isXoayRiu = spins;
        Lunge(dashSpeed, spins ? float.PositiveInfinity : 0);
    }

    protected override void TriggerStay(Collider other)
    {
        if (!isXoayRiu || damageTimer > 0 || other.Tag != GameTags.Soul)
            return;
        damageTimer = SecondsBetweenBlows;
        Harm.Hero(enemyDamage, Transform.Position.Flat(), this, knocksDown: true);
    }

    protected override void StopBlow()
    {
        base.StopBlow();
        SetSpinning(false);
    }

    protected override void DropAttack()
    {
        base.DropAttack();
        damageTimer = 0;
        audioSource.Alive()?.Stop();
    }

    // ---- moments of his movements ----

    /// <summary>The first begins the spin, the second ends it.</summary>
    public void Chem() => SetSpinning(!isXoayRiu);
    public void BatAudioWalk() => audioSource.Alive()?.Play();

    // ---- ice ----

    public override void EnemyFreeze()
    {
        base.EnemyFreeze();
        attackBox.Running = false;
    }

    public override void UnFreeze() => attackBox.Running = isXoayRiu;
}
