namespace Duskfable.Game;

/// <summary>The centaur: it runs its prey down from one end of its ground to the other, and strikes with its hooves up close.</summary>
public class Enemy_Centaur : EnemyHorse
{
    private const float RunOut = 0.05f;

    public float ramAttackDistance = 4, ramDuration = 3;
    public float ramSpeed = 12, ramReadyTime = 1.9f, ramRunCooldown = 5;
    /// <summary>A run turns back so far from the border.</summary>
    public float blockSkillDistance = 2;
    public EnemyColliderDamage colliderMelee;
    public Entity? smoke;
    /// <summary>The centaur has a rider, and reaches farther.</summary>
    [OnMap] public bool isLinhCuoiNgua;
    public AudioClip? nguaHiAudioClip, nguaSnort;
    public AudioClip[] nguaFootStep = [];
    public AudioSource? AudioSource;

    internal float ramTimer;
    internal bool isRunning;

    protected override void CoolDown(float delta) => ramTimer -= delta;

    public override void ChargeToAttack()
    {
        if (!SeesTarget(attackDistance - 0.5f))
            return;
        if (ramTimer <= 0)
            Run(RamAttack());
        else if (DistanceToTarget < meleeDistance)
        {
            AudioSource.Alive()?.PlayOnce(nguaHiAudioClip, 0.3f);
            Run(Attack("Attack", attackingTime));
        }
    }

    private IEnumerator<Wait> RamAttack()
    {
        attacking = isRunning = true;
        AudioSource.Alive()?.PlayOnce(nguaHiAudioClip, 0.5f);
        anim.Set("RamRun");
        anim.Set("isAttack", true);
        LookAt(Hero.Transform.Position);
        for (var left = ramReadyTime; left > 0; left -= freezeTimer <= 0 ? Time.Delta : 0)
            yield return Wait.Frame;

        Show(smoke, true);
        anim.Set("RunRamFast");
        anim.Set("isRunning", true);
        colliderMelee.Entity.Active = true;
        var prey = hit.Transform.Alive();
        for (var left = ramDuration; left > 0;)
        {
            yield return Wait.Frame;
            if (freezeTimer > 0)
                continue;
            left = HasEscaped(prey) ? 0 : left - Time.Delta;
            if (left > 0)
                RunToAndFro(Hero.Transform, ramAttackDistance, blockSkillDistance, ramSpeed);
            if (left <= RunOut)
                Show(smoke, false);
        }
        AudioSource.Alive()?.PlayOnce(nguaSnort);
        colliderMelee.Entity.Active = false;
        isRunning = false;
        anim.Set("isRunning", false);
        EndAttack();
        ramTimer = ramRunCooldown;
    }

    // ---- moments of its movements ----

    public void Chem()
    {
        if (isLinhCuoiNgua)
            StrikeAhead(attackPoint, daNguaDistance + 1);
        else if (isDaNguaAttack)
            StrikeAhead(startPoint, daNguaDistance);
        else
            StrikeAhead(attackPoint, meleeDistance);
    }

    public void EnableKhoiCentaur() => Show(smoke, true);

    public void BatAudioWalk()
    {
        if (nguaFootStep.Length > 0)
            AudioSource.Alive()?.PlayOnce(Picker.Any(nguaFootStep), 0.6f);
    }

    // ---- ice and death ----

    protected override void DropAttack()
    {
        base.DropAttack();
        ramTimer = 0;
        isRunning = false;
        animator.Set("isRunning", false);
        Show(smoke, false);
    }

    public override void EnemyFreeze()
    {
        base.EnemyFreeze();
        Show(smoke, false);
    }

    public override void UnFreeze() => Show(smoke, isRunning);
}
