namespace Duskfable.Game;

/// <summary>
/// The spider that bursts ("nổ"). One swells beside the hero until it does; the other leaps, and bursts at the first touch. Killed, they
/// burst all the same.
/// </summary>
public class Enemy_NhenNo : EnemyMember
{
    private const float LeapSeconds = 2.2f;
    private const int MostHurt = 5;

    private static readonly Collider[] InBlast = new Collider[MostHurt];

    /// <summary>It sees so far, and must be so near.</summary>
    public float explosionRank = 2.5f, explosionRadius = 2;
    /// <summary>The leaping one bursts at once when somebody is so near.</summary>
    public float nhenNhayRadiusCheck = 0.8f;
    internal const int targetLayer = GameLayers.HurtBoxes;
    public Transform attackPoint;
    public float dashSpeed = 6, dashDuration = 0.4f;
    public Entity? lavaNo;
    public bool isNhenNhay;
    public AudioClip[] nhenRun = [];
    public AudioClip? tiengNo;
    public AudioSource? audioSource;

    /// <summary>It has leapt ("nhảy"), and waits for a touch.</summary>
    internal bool isNhay;
    internal Enemy_NhenKhongLo? enemyNhenKhongLo;

    private Vector2 Place => Transform.Position.Flat();

    public override void ChargeToAttack()
    {
        if (isFreeze || !SeesTarget(explosionRank))
            return;
        if (isNhenNhay)
        {
            isNhay = true;
            Run(DieCoroutineNhenNhay());
        }
        else if (DistanceToTarget <= explosionRadius)
            Run(DieCoroutineNo(dieTime));
    }

    private IEnumerator<Wait> DieCoroutineNo(float seconds)
    {
        attacking = true;
        audioSource.Alive()?.Stop();
        anim.Set("Die");
        return AttackCoolDown(seconds);
    }

    private IEnumerator<Wait> DieCoroutineNhenNhay()
    {
        anim.Set("isNhay", true);
        yield return Wait.For(Run(DieCoroutineNo(LeapSeconds)));
        anim.Set("isNhay", false);
    }

    protected override void PhysicsStep()
    {
        base.PhysicsStep();
        if (isNhay && Physics.Circle(Place, nhenNhayRadiusCheck, targetLayer, Harm.IsSomebody) != null)
            Chem();
    }

    // ---- moments of its movements ----

    public void Dash() => Lunge(dashSpeed, dashDuration);

    public void BatAudioWalk()
    {
        if (nhenRun.Length > 0)
            audioSource.Alive()?.PlayOnce(Picker.Any(nhenRun));
    }

    /// <summary>It bursts by itself.</summary>
    public void Chem()
    {
        Blast();
        EffectController.Instance.ToeThit(Place.X, Place.Y);
        DieTuTu();
        Pool.Despawn(Entity);
    }

    private void Blast()
    {
        var effects = EffectController.Instance;
        if (isNhenNhay)
        {
            effects.BoomDoNo();
            if (lavaNo != null)
                Pool.Spawn(lavaNo, attackPoint.Position);
        }
        else
            effects.BoomXanhNo(attackPoint.Position.X, attackPoint.Position.Y);
        var count = Physics.Circle(Place, explosionRadius, InBlast, targetLayer, Harm.IsSomebody);
        for (var i = 0; i < count; i++)
            Harm.Touch(InBlast[i], enemyDamage, Place, this);
        currentHealth = 0;
        hbar.Alive()?.StopHP();
    }

    // ---- death ----

    /// <summary>The hero has killed it; he earns less than from others.</summary>
    public override void iDied()
    {
        TellArena();
        LayCrownDown();
        SpawnClones(Place);
        Perish();
        DieDifferent();
        LeaveBody(leavesBag: false);
        canSeePlayer = false;
        Blast();
        Pool.Despawn(Entity);
    }

    public override void DieDifferent()
    {
        base.DieDifferent();
        if (enemyNhenKhongLo.Alive() is { } nest)
            nest.totalNhen = Math.Max(0, nest.totalNhen - 1);
        enemyNhenKhongLo = null;
    }

    protected override void DropAttack()
    {
        base.DropAttack();
        isNhay = false;
        animator.Set("isNhay", false);
    }

    public override void KeuAtt() { }
    public override void KeuGiayChet() => audioSource.Alive()?.PlayOnce(tiengNo);
}
