namespace Duskfable.Game;

/// <summary>
/// Three dogs. The hound leaps and bites once; the ram hound runs through its prey and back until that has got away; the cracker dog is as
/// strong as the hero, and bursts.
/// </summary>
public class Enemy_DemonDog : EnemyMember
{
    private const float FuseSeconds = 0.7f;
    private const float SecondsBetweenRams = 1;
    private const float ToughnessOfBoss = 2.2f;
    private const float LeastPause = 1;
    private const float LongestPause = 3;

    public bool isDogBoss, isVeyruDog;
    /// <summary>It crouches before it leaps, and bites nobody until then.</summary>
    public float crouchSeconds;
    public float dashDuration = 0.4f, dashSpeed = 8;
    public float meleeDistance = 5;
    /// <summary>The ram aims so far past its prey, and runs as far again.</summary>
    public float ramAttackDistance = 4;
    /// <summary>Lit, it bursts at once when somebody is so near.</summary>
    public float explosionRadius = 1.5f;
    /// <summary>The blast's hit box, and where it appears.</summary>
    public Entity? lavaNo;
    /// <summary>What bites, where that isn't its body.</summary>
    public Collider? dogCollider;

    /// <summary>The bite has already hurt somebody, or a blow has spoilt it.</summary>
    internal bool isAttack;
    /// <summary>The ram hurts whom it touches.</summary>
    internal bool isDogVeyruDamage;
    internal float timerDamage;
    /// <summary>The cracker is lit.</summary>
    internal bool isNo;

    /// <summary>The time when it leaps out of its crouch.</summary>
    private float _leap;

    public override float StrikesIn => attacking && !isAttack && _leap > Time.Now ? _leap - Time.Now : float.PositiveInfinity;
    public override bool TellsArena => !isDogBoss;
    protected override float StopMargin => 2.5f;

    // ---- life ----

    protected override void Started()
    {
        base.Started();
        BecomeAsStrongAsHero();
    }

    protected override void Enabled()
    {
        base.Enabled();
        SetContact(true);
        if (isInit)
            BecomeAsStrongAsHero();
    }

    private void BecomeAsStrongAsHero()
    {
        if (!isDogBoss)
            return;
        MatchHero(ToughnessOfBoss);
        LookAt(Hero.Transform.Position);
    }

    private void SetContact(bool hurts)
    {
        if (dogCollider != null)
            dogCollider.Running = hurts;
    }

    protected override void CoolDown(float delta) => timerDamage -= delta;

    protected override void PhysicsStep()
    {
        base.PhysicsStep();
        if (isNo && Physics.Circle(Transform.Position.Flat(), explosionRadius, GameLayers.HurtBoxes, Harm.IsSomebody) != null)
            DieExplode();
    }

    // ---- biting ----

    public override void ChargeToAttack()
    {
        if (!SeesTarget(meleeDistance - 0.5f))
            return;
        isAttack = false;
        Run(isVeyruDog ? RamAttack() : MeleeAttack());
    }

    private IEnumerator<Wait> MeleeAttack()
    {
        attacking = true;
        anim.Set("isAttack", true);
        anim.Set("Attack");
        isNo = isDogBoss;
        // The growl of its crouch waits for none on its way.
        keuTime = 0;
        _leap = Time.Now + crouchSeconds;
        yield return Wait.Seconds(crouchSeconds);
        if (!isAttack)
            Lunge(dashSpeed, dashDuration);
        yield return Wait.Seconds((isDogBoss ? FuseSeconds : attackingTime) - crouchSeconds);
        if (isDogBoss)
            DieExplode();
        else
            EndAttack();
    }

    /// <summary>Rams to and fro, until it has met its prey.</summary>
    private IEnumerator<Wait> RamAttack()
    {
        attacking = isDogVeyruDamage = true;
        anim.Set("isAttack", true);
        anim.Set("Attack");
        var prey = hit.Transform!;
        LookAt(prey.Position);
        Log.Info(FormattableString.Invariant($"{ramAttackDistance}"), this);
        while (IsHeldUp || !HasEscaped(prey))
        {
            if (!IsHeldUp)
                RunToAndFro(prey, 2 * ramAttackDistance, StopMargin, speedCharge);
            yield return Wait.Frame;
        }
        EndAttack();
        isDogVeyruDamage = false;
        timeMaster = Time.Now + timeIdle;
    }

    protected override void Reel(bool isDash)
    {
        base.Reel(isDash);
        isAttack = true;
    }

    protected override void TriggerStay(Collider other)
    {
        if (isDogBoss || stunning || !attacking || _leap > Time.Now || (isVeyruDog ? !isDogVeyruDamage || timerDamage > 0 : isAttack))
            return;
        if (!Harm.Touch(other, enemyDamage, Transform.Position.Flat(), this, knocksDown: true))
            return;
        isAttack = true;
        timerDamage = SecondsBetweenRams;
    }

    // ---- bursting and dying ----

    public void DieExplode()
    {
        BreakIce();
        currentHealth = 0;
        hbar.Alive()?.UpdateBar(0);
        DespawnChildren(particleHolderThuong);
        Explode();
        DieDifferent();
        Pool.Despawn(Entity);
    }

    private void Explode()
    {
        if (lavaNo != null)
            Call(lavaNo, lavaNo.Transform.Position);
    }

    public override void iDied()
    {
        if (!isDogBoss)
        {
            base.iDied();
            return;
        }
        LayCrownDown();
        DieExplode();
    }

    /// <summary>A cracker dog leaves two blasts.</summary>
    public override void DieDifferent()
    {
        base.DieDifferent();
        SetContact(false);
        if (isDogBoss)
            Explode();
    }

    protected override void DropAttack()
    {
        base.DropAttack();
        isNo = isDogVeyruDamage = false;
        timerDamage = 0;
    }

    // ---- its voice ----

    /// <summary>It growls on its way and as it crouches.</summary>
    public override void KeuAtt() { }

    public void BatAudioWalk()
    {
        if (IsDue(ref keuTime, Rng.Float(LeastPause, LongestPause)))
            Cry(audioClipAttack);
    }
}
