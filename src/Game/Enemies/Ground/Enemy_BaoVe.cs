namespace Duskfable.Game;

/// <summary>The field guard ("bảo vệ", to protect): smoke that bites surrounds him while his hands are up.</summary>
public class Enemy_BaoVe : EnemyMember
{
    private const float FadeSeconds = 0.5f;

    /// <summary>The field: its particles, and a hit box.</summary>
    public Entity baoveParticle;
    public AudioSource? audioSource;
    /// <summary>How far his body sinks when he falls; for figures that are drawn upright.</summary>
    public float deathSinks = 1;

    private ParticleSystem _field;

    protected override void Created()
    {
        base.Created();
        _field = baoveParticle.Need<ParticleSystem>();
    }

    public override void ChargeToAttack()
    {
        if (SeesTarget(attackDistance - 0.5f))
            Run(BaoVe());
    }

    private IEnumerator<Wait> BaoVe()
    {
        audioSource.Alive()?.Play();
        attacking = true;
        anim.Set("isAttack", true);
        anim.Set("Attack");
        yield return Wait.Seconds(attackingTime);
        _field.Stop();
        yield return Wait.Seconds(FadeSeconds);
        baoveParticle.Active = false;
        EndAttack();
    }

    // ---- moments of his movements ----

    public void Ban1MuiTen() => BanMuiTen();

    public void BanMuiTen()
    {
        // Ice may have held the moment back beyond the attack.
        if (attacking && !EnemyDead && !matting)
            baoveParticle.Active = true;
    }

    public override void DieDifferent()
    {
        base.DieDifferent();
        Transform.Position -= new Vector3(0, deathSinks, 0);
        audioSource.Alive()?.Stop();
    }
}
