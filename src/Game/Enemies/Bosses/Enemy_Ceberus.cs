namespace Duskfable.Game;

/// <summary>
/// The hound boss, always in the same order: it runs the hero down and turns each time it has passed him, calls dogs, bites, and breathes
/// fire. For the last two it comes near.
/// </summary>
public class Enemy_Ceberus : ArenaBoss
{
    private const int BreathShare = 10;
    private const float FirstDog = 5;
    private const float SecondDog = 7;
    /// <summary>Where a wall is in the way, the first dog stands three units from it, and the second one.</summary>
    private const float DogsFromWall = 8;
    private const float JumpSeconds = 0.3f;
    private const float FasterWhenWeak = 1.2f;
    /// <summary>It skids for so long before it runs back.</summary>
    public const float TurnSeconds = 0.6f;

    /// <summary>The dog ("chó") that it calls.</summary>
    public Entity dogPrefab;
    /// <summary>The place where a bite's smoke rises, and the smoke.</summary>
    public Entity firePrefab, smokePrefab;
    public float blockSkillDistance = 3;
    public float meleeAtttackDistance = 6, meleeAttackDuration = 2, meleeDashTimer = 0.35f, meleeDashSpeed = 14;
    /// <summary>Its teeth; while they are bared they follow its body.</summary>
    public Entity colliderMelee, RootObject;
    /// <summary>It paws the ground before it runs, and turns so far past the hero.</summary>
    public float ramWarning, ramAttackDistance = 6, ramSpeed = 14, ramDuration = 5;
    /// <summary>How often it breathes fire ("thổi lửa").</summary>
    public int soLanThoiLua = 3;
    public float delayBanTime = 2, delaySauRangeSkill = 1;
    public Entity[] thoiLua = [];
    public BoxCollider thoiLuaCollider;
    public float goiLuaDuration = 1.1f, goiChoDuration = 1.1f;
    public int totalChoGoi = 3;
    /// <summary>Its roar.</summary>
    public AudioSource test;
    /// <summary>While it draws its first breath it still turns.</summary>
    public bool isLookTargetAble;

    private CeberusSkill Current => (CeberusSkill)currentSkill;

    protected override float StopMargin => blockSkillDistance;
    protected override bool StepsBack => true;
    protected override bool OpenWhenBroken => true;

    protected override void Started()
    {
        base.Started();
        thoiLuaCollider.Entity.Need<EnemyColliderDamage>().damage = enemyDamage / BreathShare;
    }

    protected override void Frame()
    {
        base.Frame();
        if (colliderMelee.Active)
            colliderMelee.Transform.Position = RootObject.Transform.Position;
    }

    public override void DieDifferent()
    {
        base.DieDifferent();
        colliderMelee.Active = false;
        dashTimer = 0;
    }

    protected override void KeuGam() => test.Play();

    /// <summary>It doesn't fall in like others: it walks up, and roars.</summary>
    protected override IEnumerator<Wait> Present()
    {
        yield return Wait.For(Run(BossStartCouroutine()));
        SetAnimatorSpeed(1);
    }

    // ---- its skills ----

    public override void ChargeToAttack()
    {
        if (!IsHeroWithin(attackDistance))
            return;
        if (Current == CeberusSkill.RamAttack)
            Begin(RamAttack());
        else if (Current == CeberusSkill.GoiCho)
            Begin(SummonDemonDog());
        else if (IsHeroWithin(meleeAtttackDistance))
            Begin(Current == CeberusSkill.ThoiLua ? ThoiLuaCoroutine() : MeleeAttack());
    }

    private void GoOnWith(CeberusSkill skill)
    {
        couroutine = null;
        currentSkill = (int)skill;
    }

    private IEnumerator<Wait> RamAttack()
    {
        attacking = true;
        FaceHero();
        anim.Set("RamRun");
        anim.Set("isAttack", true);
        yield return Wait.Seconds(ramWarning);

        anim.Set("isRam", true);
        var pace = ramSpeed * (IsHalfBeaten ? FasterWhenWeak : 1);
        var turns = 0f;
        for (var left = ramDuration; left > 0; left -= Time.Delta)
        {
            if (MyUtilities.RunsOut(ref turns))
            {
                colliderMelee.Active = true;
                ShowWayBack(false);
            }
            if (!isFreeze && turns <= 0 && !RunPast(Hero.Transform, ramAttackDistance, blockSkillDistance, pace))
            {
                TurnRound();
                // It skids, and bites nobody until it runs again.
                turns = TurnSeconds;
                colliderMelee.Active = false;
                ShowWayBack(true);
            }
            yield return Wait.Frame;
        }
        colliderMelee.Active = false;
        ShowWayBack(false);
        anim.Set("isRam", false);
        EndAttack();
        GoOnWith(CeberusSkill.GoiCho);
    }

    /// <summary>Back to the hero; but whoever is between it and a wall is let go, or it would bite him there for ever.</summary>
    private void TurnRound()
    {
        FaceHero();
        if (RoomAhead <= blockSkillDistance)
            Face(-dir);
    }

    private IEnumerator<Wait> SummonDemonDog() => Series("Summon", totalChoGoi, goiChoDuration, end: () => GoOnWith(CeberusSkill.Melee));

    private IEnumerator<Wait> MeleeAttack() => Attack("Melee", meleeAttackDuration, () => GoOnWith(CeberusSkill.ThoiLua));

    private IEnumerator<Wait> ThoiLuaCoroutine()
    {
        attacking = true;
        anim.Set("isRangeSkill", true);
        anim.Set("isAttack", true);
        for (var i = 0; i < soLanThoiLua; i++)
        {
            isLookTargetAble = i == 0;
            anim.Set("Range");
            yield return Wait.Seconds(delayBanTime);
        }
        isLookTargetAble = false;
        anim.Set("isRangeSkill", false);
        yield return Wait.Seconds(delaySauRangeSkill);
        EndAttack();
        GoOnWith(CeberusSkill.RamAttack);
    }

    /// <summary>A stamp; what it does is up to the movement.</summary>
    public IEnumerator<Wait> GoiLua() => Attack("GoiLua", goiLuaDuration);

    // ---- what its movements call ----

    public void Attack()
    {
        if (Current == CeberusSkill.Melee)
            Pool.Spawn(smokePrefab, firePrefab.Transform.Position with { Z = -10 });
        else if (Current == CeberusSkill.GoiCho)
        {
            FaceHero();
            CallDog(FirstDog);
            CallDog(SecondDog);
        }
    }

    /// <summary>Behind the wall nobody could reach it.</summary>
    private void CallDog(float ahead)
    {
        var place = Ahead(ahead, 0);
        Pool.Spawn(dogPrefab, place with { X = Inside(place.X, DogsFromWall - ahead), Z = -3 }, Quaternion.Identity);
    }

    public void Dash()
    {
        if (Current == CeberusSkill.Melee)
            StepAtHero(meleeDashSpeed, meleeDashTimer);
    }

    public void Jump() => dashTimer = JumpSeconds;

    public void OnColliderDamage()
    {
        // While it skids it runs on the spot, and bites nobody.
        if (isTuSkillChung || wayBack is { Active: true })
            return;
        if (Current == CeberusSkill.ThoiLua)
            thoiLuaCollider.Entity.Active = true;
        else
        {
            Log.Info("collider on", this);
            colliderMelee.Active = true;
        }
    }

    public void OffColliderDamage() => (Current == CeberusSkill.ThoiLua ? thoiLuaCollider.Entity : colliderMelee).Active = false;

    public void CeberusSetLua()
    {
        foreach (var flame in thoiLua)
            flame.Active = true;
    }

    public void SetLookTarget()
    {
        if (isLookTargetAble)
            FaceHero();
    }

    public void SwapCollider() => Entity.Layer = GameLayers.EnemyVoDich;
    public void SwapBackCollider() => Entity.Layer = GameLayers.EnemyXuyen;

    public void SetUpTarget(float x, float y)
    {
        if (x != Transform.Position.X)
            Face(x < Transform.Position.X ? Left : Right);
    }

    private void FaceHero() => SetUpTarget(Hero.Transform.Position.X, Hero.Transform.Position.Y);

    // ---- the charge ----

    public override void SetTuSkillBossChung()
    {
        base.SetTuSkillBossChung();
        anim.Reset("Execute");
    }

    protected override void ForgetSkills()
    {
        thoiLuaCollider.Entity.Active = colliderMelee.Active = false;
        ShowWayBack(false);
        anim.Set("isRam", false);
    }

    public override void SetTriggerTuSkill()
    {
        Log.Info("deactive", this);
        base.SetTriggerTuSkill();
    }
}
