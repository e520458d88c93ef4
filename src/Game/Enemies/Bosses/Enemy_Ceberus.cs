namespace Duskfable.Game;

/// <summary>
/// The hound boss, always in the same order: it runs the hero down and turns each time it has passed him, calls dogs, bites, and breathes
/// fire. For the last two it comes near.
/// </summary>
public class Enemy_Ceberus : ArenaBoss
{
    private const float FirstDog = 5;
    private const float SecondDog = 7;
    /// <summary>Where a wall is in the way, the first dog stands three units from it, and the second one.</summary>
    private const float DogsFromWall = 8;
    /// <summary>It skids for so long before it runs back.</summary>
    public const float TurnSeconds = 0.6f;

    public BossSkill RunDown = new("RamRun");
    public BossSkill Howl = new("Summon");
    public BossSkill Bite = new("Melee") { stopsAtHero = true };
    public BossSkill Breathe = new("Range");

    /// <summary>The dog ("chó") that it calls.</summary>
    public Entity dogPrefab;
    /// <summary>The place where a bite's smoke rises, and the smoke.</summary>
    public Entity firePrefab, smokePrefab;
    public float blockSkillDistance = 3;
    /// <summary>Its teeth.</summary>
    public Entity colliderMelee;
    /// <summary>It paws the ground before it runs, and turns so far past the hero.</summary>
    public float ramWarning, ramAttackDistance = 6, ramSpeed = 14;
    /// <summary>Seconds after its last breath.</summary>
    public float delaySauRangeSkill = 1;
    /// <summary>What one sees of its breath ("thổi lửa").</summary>
    public Entity thoiLua;
    /// <summary>Its roar.</summary>
    public AudioSource test;

    protected override void Created()
    {
        base.Created();
        Learn(RunDown, course: RunToAndFro, opens: BareTeeth);
        Learn(Howl, strikes: CallDogs);
        Learn(Bite, opens: BareTeeth, strikes: () => Pool.Spawn(smokePrefab, firePrefab.Transform.Position with { Z = -10 }));
        Learn(Breathe, course: BreatheOften, strikes: () => thoiLua.Active = true);
    }

    protected override float StopMargin => blockSkillDistance;
    protected override bool OpenWhenBroken => true;

    protected override void KeuGam() => test.Play();

    /// <summary>It doesn't fall in like others: it walks up, and roars.</summary>
    protected override IEnumerator<Wait> Appears()
    {
        yield return Wait.For(Run(BossStartCouroutine()));
        SetAnimatorSpeed(1);
    }

    public override void ChargeToAttack()
    {
        if (IsHeroWithin(attackDistance))
            BeginNext(RunDown, Howl, Bite, Breathe);
    }

    /// <summary>It aims while it draws the first breath, not again for the others.</summary>
    public override void SetLookTarget()
    {
        if (currentHit == 0)
            base.SetLookTarget();
    }

    // ---- to and fro ----

    private IEnumerator<Wait> RunToAndFro()
    {
        SetLookTargetBoss();
        anim.Set(RunDown.movement);
        yield return Wait.Seconds(ramWarning);

        anim.Set("isRam", true);
        var turns = 0f;
        for (var left = RunDown.seconds; left > 0; left -= Time.Delta)
        {
            if (MyUtilities.RunsOut(ref turns))
            {
                ShowWayBack(false);
                BareTeeth();
            }
            if (!isFreeze && turns <= 0 && !RunPast(Hero.Transform, ramAttackDistance, blockSkillDistance, ramSpeed))
            {
                TurnRound();
                turns = TurnSeconds;
                colliderMelee.Active = false;
                ShowWayBack(true);
            }
            yield return Wait.Frame;
        }
        DropRun();
    }

    /// <summary>While it skids it runs on the spot, and bites nobody.</summary>
    private void BareTeeth()
    {
        if (wayBack is { Active: true })
            return;
        Log.Info("collider on", this);
        colliderMelee.Active = true;
    }

    /// <summary>Back to the hero; but whoever is between it and a wall is let go, or it would bite him there for ever.</summary>
    private void TurnRound()
    {
        SetLookTargetBoss();
        if (RoomAhead <= blockSkillDistance)
            Face(-dir);
    }

    private void DropRun()
    {
        colliderMelee.Active = false;
        ShowWayBack(false);
        animator.Set("isRam", false);
    }

    protected override void DropAttack()
    {
        base.DropAttack();
        DropRun();
    }

    public override void SetTriggerTuSkill()
    {
        Log.Info("deactive", this);
        base.SetTriggerTuSkill();
    }

    // ---- dogs and fire ----

    private void CallDogs()
    {
        SetLookTargetBoss();
        CallDog(FirstDog);
        CallDog(SecondDog);
    }

    /// <summary>Behind the wall nobody could reach it.</summary>
    private void CallDog(float ahead)
    {
        var place = Ahead(ahead, 0);
        Pool.Spawn(dogPrefab, place with { X = Inside(place.X, DogsFromWall - ahead), Z = -3 }, Quaternion.Identity);
    }

    private IEnumerator<Wait> BreatheOften()
    {
        for (var left = Breathe.times; left > 0; left--)
        {
            anim.Set(Breathe.movement);
            yield return Wait.Seconds(Breathe.seconds);
        }
        yield return Wait.Seconds(delaySauRangeSkill);
    }
}
