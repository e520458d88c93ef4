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
    /// <summary>What its breath takes each time, as a share of a bite.</summary>
    private const float FireForce = 0.1f;
    private const float JumpSeconds = 0.3f;

    public BossSkill RamAttack = new("RamRun");
    public BossSkill GoiCho = new("Summon") { seconds = 1.1f, times = 3 };
    public BossSkill Melee = new("Melee");
    public BossSkill ThoiLua = new("Range");
    /// <summary>Only its movements call it, and what burns belongs to them.</summary>
    public BossSkill FireWave = new("GoiLua") { seconds = 1.1f };

    /// <summary>The dog ("chó") that it calls.</summary>
    public Entity dogPrefab;
    /// <summary>The place where a bite's smoke rises, and the smoke.</summary>
    public Entity firePrefab, smokePrefab;
    public float blockSkillDistance = 3;
    /// <summary>Its teeth, and the point of its body that they follow.</summary>
    public Entity colliderMelee;
    public Transform RootObject;
    /// <summary>It paws the ground before it runs, turns so far past the hero, and skids for so long before it runs back.</summary>
    public float ramWarning, ramAttackDistance = 6, ramSpeed = 14, turnSeconds;
    /// <summary>Seconds after its last breath.</summary>
    public float delaySauRangeSkill = 1;
    /// <summary>What one sees of its breath ("thổi lửa").</summary>
    public Entity[] thoiLua = [];
    /// <summary>Its roar.</summary>
    public AudioSource test;

    /// <summary>It aims while it draws the first breath, and at no other time.</summary>
    internal bool isLookTargetAble;

    protected override void Created()
    {
        base.Created();
        Learn(RamAttack, course: RunToAndFro, opens: BareTeeth);
        Learn(GoiCho, strikes: CallDogs);
        Learn(Melee, opens: BareTeeth, strikes: () => Pool.Spawn(smokePrefab, firePrefab.Transform.Position with { Z = -10 }));
        Learn(ThoiLua, course: BreatheOften);
        Learn(FireWave);
        ThoiLua.box!.Need<EnemyColliderDamage>().force = FireForce;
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
            BeginNext(RamAttack, GoiCho, Melee, ThoiLua);
    }

    public override void SetLookTarget()
    {
        if (isLookTargetAble)
            base.SetLookTarget();
    }

    public void SetUpTarget(float x, float y) => LookAt(new Vector3(x, y, 0));

    /// <summary>The dash under way goes on for so long from now.</summary>
    public void Jump() => dashTimer = JumpSeconds;

    public void GoiLua() => BeginAtOnce(FireWave);

    protected override void Frame()
    {
        base.Frame();
        if (colliderMelee.Active)
            colliderMelee.Transform.Position = RootObject.Position;
    }

    // ---- to and fro ----

    private IEnumerator<Wait> RunToAndFro()
    {
        SetLookTargetBoss();
        anim.Set(RamAttack.movement);
        yield return Wait.Seconds(ramWarning);

        anim.Set("isRam", true);
        var turns = 0f;
        for (var left = RamAttack.seconds; left > 0; left -= Time.Delta)
        {
            if (MyUtilities.RunsOut(ref turns))
            {
                ShowWayBack(false);
                BareTeeth();
            }
            if (!isFreeze && turns <= 0 && !RunPast(Hero.Transform, ramAttackDistance, blockSkillDistance, ramSpeed))
            {
                TurnRound();
                Skid(out turns);
            }
            yield return Wait.Frame;
        }
        DropRun();
    }

    /// <summary>It shows its way back meanwhile; whoever doesn't skid runs on at once, teeth bared.</summary>
    private void Skid(out float left)
    {
        left = turnSeconds;
        if (left <= 0)
            return;
        colliderMelee.Active = false;
        ShowWayBack(true);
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
        BreatheOut();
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

    public void CeberusSetLua() => Optional.Show(thoiLua);

    private IEnumerator<Wait> BreatheOften()
    {
        anim.Set("isRangeSkill", true);
        isLookTargetAble = true;
        for (var left = ThoiLua.times; left > 0; left--)
        {
            anim.Set(ThoiLua.movement);
            yield return Wait.Seconds(ThoiLua.seconds);
            isLookTargetAble = false;
        }
        BreatheOut();
        yield return Wait.Seconds(delaySauRangeSkill);
    }

    private void BreatheOut()
    {
        isLookTargetAble = false;
        animator.Set("isRangeSkill", false);
    }
}
