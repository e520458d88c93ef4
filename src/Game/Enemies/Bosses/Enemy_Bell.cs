namespace Duskfable.Game;

/// <summary>
/// The bell boss: five skills that always follow each other. He leaps and calls bells out of the ground, pounds it, shuts himself in while
/// bells rain, rams three times, and bursts open.
/// </summary>
public class Enemy_Bell : ArenaBoss
{
    private const float RainHeight = 15;
    private const float BurstScale = 1.5f;
    private const float BurstGrowth = 0.25f;
    private const int Bursts = 3;
    private const int LastPound = 3;
    private const int Salvos = 5;
    /// <summary>From so far away he rams whoever has kept out of the rain, and chooses from then on.</summary>
    private const float AfterRain = 50, AfterRam = 10;

    public BossSkill Tumble = new("Dash");
    public BossSkill Pound = new("Smash");
    public BossSkill Toll = new("Chuong");
    public BossSkill Ram = new("GPunch");
    public BossSkill Opening = new("Explode");

    public float timeWaitChuong = 0.3f;
    public Entity danHoaChuong, chuongParticle, ChongMoc, ChongMocX5, chuongDo, danBanChuong, smokeDark;
    public Transform chuongDoSummon;
    public Transform[] bellSummonTransform = [];
    /// <summary>Half beaten he has called red bells in place of stakes, and keeps to them.</summary>
    public bool isSummonChuongDo;

    protected override void Created()
    {
        base.Created();
        Learn(Tumble, strikes: () => Run(BurstsAhead()));
        Learn(Pound, begins: () => isSummonChuongDo |= IsHalfBeaten, strikes: CallUnderHero);
        Learn(Toll, begins: () => attackDistance = AfterRain, course: ShutIn);
        Learn(Ram, begins: () => attackDistance = AfterRam, repeats: SetLookTarget, strikes: BurstAtRam);
        Learn(Opening, strikes: RollBells);
    }

    public override void ChargeToAttack()
    {
        if (IsHeroWithin(attackDistance))
            BeginNext(Tumble, Pound, Toll, Ram, Opening);
    }

    public override void BatDay() => Push();

    // ---- out of the ground ----

    private IEnumerator<Wait> BurstsAhead()
    {
        for (var i = 0; i < Bursts; i++)
        {
            CallBurst(i, Shakes.Light);
            yield return Wait.Seconds(timeWaitChuong);
        }
    }

    private void BurstAtRam() => CallBurst(0, Shakes.Strong);

    private void CallBurst(int place, int shake)
    {
        Call(chuongParticle, bellSummonTransform[place].Position).Transform.Scale = new Vector3(BurstScale + BurstGrowth * place);
        EffectController.Instance.RungDat(shake);
    }

    /// <summary>Three stakes one after the other, and then a row; or red bells, now on one side of him, now on the other.</summary>
    private void CallUnderHero()
    {
        var hero = Hero.Transform.Position;
        if (isSummonChuongDo)
        {
            var isRight = currentHit is 0 or LastPound;
            Call(chuongDo, new Vector3(hero.X + (isRight ? 2 : -2), chuongDoSummon.Position.Y, 0)).Transform.Angles = new Vector3(0, isRight ? -180 : 0, 0);
            return;
        }
        var place = new Vector3(hero.X, Transform.Position.Y - 1, 0);
        if (currentHit == LastPound)
            Call(ChongMocX5, place);
        else
            Call(ChongMoc, place).Transform.Scale = new Vector3(Rng.Float(0.8f, 1.2f) * AnySide, Rng.Float(0.8f, 1.2f), 1);
    }

    private void RollBells()
    {
        Roll(1);
        Roll(-1);
        smokeDark.Active = true;
        EffectController.Instance.RungDat(Shakes.Strong);
    }

    private void Roll(int side) =>
        Call(danBanChuong, Transform.Position - new Vector3(0, 0.8f, 0)).Need<DanBell>().direction = new Vector2(side, 0);

    // ---- out of the sky, while nothing hurts him in his bell ----

    protected override bool IsShut => Present == Toll;

    /// <summary>Not even what the other bosses feel: a perfect hit, or one at the head.</summary>
    public override void TakeDamage(int damage)
    {
        if (!Deflects())
            base.TakeDamage(damage);
    }

    public override void SetSkillTuObjectActive()
    {
        Log.Info("skill tu", this);
        base.SetSkillTuObjectActive();
    }

    private IEnumerator<Wait> ShutIn()
    {
        anim.Set(Toll.movement);
        yield return Wait.Seconds(1);
        Run(Volley());
        yield return Wait.Seconds(2.5f);
    }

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
