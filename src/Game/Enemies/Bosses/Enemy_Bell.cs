namespace Duskfable.Game;

/// <summary>
/// The bell boss: five skills that always follow each other. He leaps and calls bells out of the ground, pounds it, shuts himself in while
/// bells rain, rams three times, and bursts open.
/// </summary>
public class Enemy_Bell : ArenaBoss
{
    private const float RainHeight = 15;
    private const float BellDepth = 5;
    private const float RowDepth = 10;
    private const float BurstScale = 1.5f;
    private const float BurstGrowth = 0.25f;
    private const int Bursts = 3;
    /// <summary>Of a row of red bells: it comes by itself, a little after the third.</summary>
    private const int LastRed = 3;
    private const float BeforeLastRed = 0.3f;
    private const int Salvos = 5;
    /// <summary>From so far away he rams whoever has kept out of the rain, and chooses from then on.</summary>
    private const float AfterRain = 50, AfterRam = 10;

    public BossSkill DashSmash = new("Dash");
    public BossSkill PunchGround = new("Smash") { seconds = 5 };
    /// <summary>He becomes a bell ("hóa chuông").</summary>
    public BossSkill HoaChuong = new("Chuong");
    public BossSkill GreatPunch = new("GPunch") { times = 3 };
    public BossSkill Explode = new("Explode");

    public float timeWaitChuong = 0.3f;
    public Entity danHoaChuong, chuongParticle, ChongMoc, ChongMocX5, chuongDo, danBanChuong, smokeDark;
    public Transform chuongDoSummon;
    public Transform[] bellSummonTransform = [];
    /// <summary>He calls red bells in place of stakes.</summary>
    public bool isSummonChuongDo;

    /// <summary>Red bells that he has called since he began to pound.</summary>
    internal int currentChuongDo;

    protected override void Created()
    {
        base.Created();
        Learn(DashSmash, strikes: StrikePlainly);
        Learn(PunchGround, begins: () => currentChuongDo = 0, strikes: StrikePlainly);
        Learn(HoaChuong, begins: () => attackDistance = AfterRain, course: ShutIn, strikes: StrikePlainly);
        Learn(GreatPunch, begins: () => attackDistance = AfterRam, repeats: SetLookTarget, strikes: StrikePlainly);
        Learn(Explode, strikes: StrikePlainly);
    }

    protected override void Started()
    {
        base.Started();
        ThrowDown(GreatPunch.box);
    }

    public override void ChargeToAttack()
    {
        if (IsHeroWithin(attackDistance))
            BeginNext(DashSmash, PunchGround, HoaChuong, GreatPunch, Explode);
    }

    protected override void StrikePlainly() => StrikeAhead(attackDistance, knocksDown: true);

    public override void BatDay() => Push();

    // ---- out of the ground ----

    /// <summary>What fits the present skill: two bells that roll away, a burst before him, or else a stake ("chông") or a red bell.</summary>
    public void SummonChong()
    {
        if (currentHealth <= 0)
            return;
        if (Present == Explode)
            RollBells();
        else if (Present == GreatPunch)
            CallBurst(0, Shakes.Strong);
        else if (isSummonChuongDo)
            SummonChuongDo();
        else
            Call(ChongMoc, UnderHero).Transform.Scale = new Vector3(Rng.Float(0.8f, 1.2f) * AnySide, Rng.Float(0.8f, 1.2f), 1);
    }

    /// <summary>A whole row.</summary>
    public void SummonChongX5()
    {
        if (currentHealth <= 0)
            return;
        if (Present == DashSmash)
            Run(BurstsAhead());
        else if (!isSummonChuongDo)
            Call(ChongMocX5, UnderHero with { Z = RowDepth });
        else
        {
            SummonChuongDo();
            if (currentChuongDo == LastRed)
                CallLater(nameof(SummonChuongDo), BeforeLastRed);
        }
    }

    /// <summary>A red bell ("chuông đỏ"): the first and the last of a row on the hero's right, the others on his left.</summary>
    public void SummonChuongDo()
    {
        if (currentHealth <= 0)
            return;
        var isRight = currentChuongDo is 0 or LastRed;
        var place = new Vector3(Hero.Transform.Position.X + (isRight ? 2 : -2), chuongDoSummon.Position.Y, 0);
        Call(chuongDo, place).Transform.Angles = new Vector3(0, isRight ? -180 : 0, 0);
        currentChuongDo++;
    }

    private Vector3 UnderHero => new(Hero.Transform.Position.X, Transform.Position.Y - 1, 0);

    private IEnumerator<Wait> BurstsAhead()
    {
        for (var i = 0; i < Bursts; i++)
        {
            CallBurst(i, Shakes.Light);
            yield return Wait.Seconds(timeWaitChuong);
        }
    }

    private void CallBurst(int place, int shake)
    {
        Call(chuongParticle, bellSummonTransform[place].Position).Transform.Scale = new Vector3(BurstScale + BurstGrowth * place);
        EffectController.Instance.RungDat(shake);
    }

    private void RollBells()
    {
        Roll(1);
        Roll(-1);
        smokeDark.Active = true;
        EffectController.Instance.RungDat(Shakes.Strong);
    }

    private void Roll(int side) =>
        Call(danBanChuong, Ahead(0, -0.8f) with { Z = BellDepth }).Need<DanBell>().direction = new Vector2(side, 0);

    // ---- out of the sky, while nothing hurts him in his bell ----

    protected override bool IsSafeFrom(HitKind kind) => Present == HoaChuong || base.IsSafeFrom(kind);

    /// <summary>Nor does anything else take his health.</summary>
    public override void TakeDamage(int damage)
    {
        if (Lets(HitKind.Blow, damage))
            base.TakeDamage(damage);
    }

    public override void SetSkillTuObjectActive()
    {
        Log.Info("skill tu", this);
        base.SetSkillTuObjectActive();
    }

    private IEnumerator<Wait> ShutIn()
    {
        anim.Set(HoaChuong.movement);
        anim.Set("isChuong", true);
        yield return Wait.Seconds(1);
        SummonDanBell();
        yield return Wait.Seconds(2.5f);
    }

    /// <summary>Bells ("đạn", shots) fall on the hero until he leaves the arena.</summary>
    public void SummonDanBell() => Run(Volley());

    private IEnumerator<Wait> Volley()
    {
        for (var i = 0; i < Salvos; i++)
        {
            var aim = Hero.Transform.Position;
            if (aim.X < boOutL.X || aim.X > boOutR.X)
                yield break;
            Drop(aim, 0);
            yield return Wait.Seconds(0.4f);
            Drop(aim, Rng.Float(3, 15));
            yield return Wait.Seconds(0.4f);
            Drop(aim, Rng.Float(-15, -3));
            yield return Wait.Seconds(1.2f);
        }
    }

    private void Drop(Vector3 aim, float beside) =>
        Pool.Spawn(danHoaChuong, aim + new Vector3(beside, RainHeight, 0)).Need<DanBell>().enemyDamage = enemyDamage;
}
