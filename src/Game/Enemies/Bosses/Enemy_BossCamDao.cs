namespace Duskfable.Game;

/// <summary>
/// The blade boss ("cầm đao", with a blade in his hand): a combo with a gust in it, a row of explosions, a combo with three gusts, and copies
/// of himself that run the hero through. He goes through them in this order.
/// </summary>
public class Enemy_BossCamDao : ArenaBoss
{
    public enum SkillBoss { Combo1, Combo2, Skill1, Skill2 }

    private const int GustBlow = 2;
    private const int LastBlow = 3;
    private const float FromAbove = -10;
    private const float FromBelow = 10;
    private const float FanAngle = 15;

    private const float BetweenClones = 0.75f;
    private const float FromWall = 2;
    private const int NearestClone = 4;
    private const int FarthestClone = 9;
    private const int CloneMovesBy = 2;
    private const int MostOnOneSide = 2;

    private const float BehindHero = 7.5f;
    private const int Rings = 3;

    /// <summary>A copy of the boss that knows only the two combos.</summary>
    public bool isBossClone;
    /// <summary>What comes next.</summary>
    public SkillBoss skill;
    /// <summary>The next blow of the running combo.</summary>
    public int currentAttack;
    /// <summary>The gust of wind ("gió"), and from where each combo sends it.</summary>
    public Entity projectileGio;
    public Transform GunHead, GunHead2;
    public float dashSpeed = 14, dashSmallSpeed = 8, dashSmallDuration = 0.2f;
    public float combo1Duration = 2, combo1DashDuration = 0.35f, combo1Range = 6;
    public float combo2Duration = 2, combo2DashDuration = 0.35f, combo2DashSpeedJump = 14, combo2DashSpeedJumpDuration = 0.35f, combo2Range = 8;
    public bool isCombo1, isCombo2, isSkill1, isSkill2;
    /// <summary>What his blade hurts, facing right and left, and how each blow of the second combo turns it.</summary>
    public EnemyColliderDamage comboSlashRight, comboSlashLeft;
    public Vector3[] anglesCombo2Right = [], anglesCombo2Left = [];
    /// <summary>The copies: so many in one skill, never more than two in a row on one side.</summary>
    public Entity bossDaoClone;
    public int totalBossClone = 4, randomLeftX, randomRightX, totalLeftClone, totalRightClone;
    public float skill1Duration = 2, skill2Duration = 2;
    public Entity explosionSkill;
    public Transform summonExplosionPoint;
    /// <summary>Explosions ("nổ"): their pace, how many make a row, and how far apart they are.</summary>
    public float timePerExplosion = 0.3f, distanceNo = 2.5f;
    public int totalExplosion = 5;
    public float meleeDistance = 4;

    protected override bool FreezesInCharge => true;
    protected override bool StrikesAfterCharge => false;

    // ---- his skills ----

    public override void ChargeToAttack()
    {
        switch (skill)
        {
            case SkillBoss.Combo1 when IsHeroWithin(combo1Range): Begin(Combo1()); break;
            case SkillBoss.Combo2 when IsHeroWithin(combo2Range): Begin(Combo2()); break;
            case SkillBoss.Skill1 when !isBossClone: Begin(Skill1()); break;
            case SkillBoss.Skill2 when !isBossClone: Begin(Skill2()); break;
        }
    }

    private IEnumerator<Wait> Combo1()
    {
        currentAttack = 0;
        return Skill("Combo1", combo1Duration, on => isCombo1 = on, () => skill = isBossClone ? SkillBoss.Combo2 : SkillBoss.Skill2);
    }

    private IEnumerator<Wait> Combo2()
    {
        currentAttack = 0;
        return Skill("Combo2", combo2Duration, on => isCombo2 = on, () => skill = isBossClone ? SkillBoss.Combo1 : SkillBoss.Skill1);
    }

    private IEnumerator<Wait> Skill1() => Skill("Skill1", skill1Duration, on => isSkill1 = on, () => skill = SkillBoss.Combo1);

    private IEnumerator<Wait> Skill2() => Skill("Skill2", skill2Duration, on => isSkill2 = on, () => skill = SkillBoss.Combo2);

    // ---- what his movements call ----

    public void Attack()
    {
        if ((isCombo1 || isCombo2) && currentAttack == GustBlow)
            FireBullet();
        else if (isCombo2)
        {
            currentAttack = Math.Min(currentAttack, GustBlow);
            Slash((LooksLeft ? anglesCombo2Left : anglesCombo2Right)[currentAttack]);
        }
        else if (isCombo1)
            Slash(new Vector3(0, 0, currentAttack == LastBlow ? FromBelow : FromAbove));
        else if (isSkill1)
            Run(Clones());
        else if (isSkill2)
            Explode();
        else
            StrikeAhead(meleeDistance, knocksDown: false);
        currentAttack++;
    }

    private void Slash(Vector3 turned)
    {
        var slash = LooksLeft ? comboSlashLeft : comboSlashRight;
        slash.Transform.LocalAngles = turned;
        slash.SetActive();
    }

    /// <summary>One gust, or a fan of them.</summary>
    public void FireBullet()
    {
        if (isCombo2)
            Blow(GunHead2, 0, FanAngle, -FanAngle);
        else if (isCombo1)
            Blow(GunHead, 0);
    }

    private void Blow(Transform from, params ReadOnlySpan<float> slants)
    {
        foreach (var slant in slants)
            Call(projectileGio, from.Position).Transform.LocalAngles = Facing with { Z = slant };
    }

    public void Dash()
    {
        if (isTuSkillChung)
            return;
        if (isCombo1)
        {
            if (currentAttack != LastBlow)
                SetLookTarget();
            StepAtHero(dashSpeed, combo1DashDuration);
        }
        else if (isCombo2 && currentAttack == GustBlow)
            Lunge(combo2DashSpeedJump, combo2DashSpeedJumpDuration);
        else if (isCombo2)
            StepAtHero(dashSpeed, combo2DashDuration);
    }

    public void DashSmall()
    {
        if (!isTuSkillChung)
            Lunge(dashSmallSpeed, dashSmallDuration);
    }

    public void SetLookTarget() => SetLookTargetBoss();
    public void NgaNgua() => Recoil();
    public void NgaNguaSau() => RecoilForwards();
    public void BatDay() => Push();

    // ---- his copies ----

    private IEnumerator<Wait> Clones()
    {
        for (var left = Often(totalBossClone); left > 0; left--)
        {
            SummonClone(IsNextOnRight());
            yield return Wait.Seconds(BetweenClones);
        }
    }

    private bool IsNextOnRight() =>
        totalLeftClone == MostOnOneSide || totalRightClone != MostOnOneSide && Rng.Int(0, 2) == 1;

    private void SummonClone(bool onRight)
    {
        var hero = Hero.Transform.Position;
        var x = onRight ? hero.X + Offset(ref randomRightX) : hero.X - Offset(ref randomLeftX);
        var place = new Vector3(Inside(x, FromWall), Transform.Position.Y, hero.Z);
        var clone = Call(bossDaoClone, place).Need<BossDaoCloneAttack>();
        clone.Transform.LocalAngles = new Vector3(0, onRight ? 180 : 0, 0);
        clone.PlayAudioXuatHien();
        Log.Info($"Spawn {(onRight ? "Right" : "Left")} : {place} , {hero}", this);
        totalRightClone = onRight ? totalRightClone + 1 : 0;
        totalLeftClone = onRight ? 0 : totalLeftClone + 1;
    }

    /// <summary>Not where the last one on that side stood.</summary>
    private static int Offset(ref int last)
    {
        var offset = Rng.Int(NearestClone, FarthestClone + 1);
        if (offset == last || offset == last - 1)
            offset -= CloneMovesBy;
        return last = offset;
    }

    // ---- explosions ----

    private void Explode()
    {
        var hero = Hero.Transform.Position.X;
        Run(Rng.Int(0, 3) switch
        {
            0 => Row(summonExplosionPoint.Position.X, dir.X),
            1 => Row(hero + BehindHero * dir.X, -dir.X),
            _ => Spread(hero),
        });
    }

    /// <summary>One after the other: away from him, or from behind the hero towards him.</summary>
    private IEnumerator<Wait> Row(float x, float way)
    {
        for (var i = 0; i < Often(totalExplosion); i++)
        {
            ExplodeAt(x + way * distanceNo * i);
            yield return NextExplosion();
        }
    }

    /// <summary>Strikes to both sides of where the hero stood.</summary>
    private IEnumerator<Wait> Spread(float x)
    {
        for (var i = 0; i < Rings; i++)
        {
            // At first both are in one place, and share one blow.
            var share = i == 0 ? 2 : 1;
            ExplodeAt(x - distanceNo * i).damage /= share;
            ExplodeAt(x + distanceNo * i).damage /= share;
            yield return NextExplosion();
        }
    }

    private EnemyColliderDamage ExplodeAt(float x) =>
        Call(explosionSkill, summonExplosionPoint.Position with { X = x }).GetDown<EnemyColliderDamage>(withInactive: true)!;

    private Wait NextExplosion()
    {
        EffectController.Instance.RungDat(Shakes.Medium);
        return Wait.Seconds(timePerExplosion);
    }

    // ---- the charge ----

    protected override void ForgetSkills() => isCombo1 = isCombo2 = isSkill2 = false;
}
