namespace Duskfable.Game.Tests.Enemies;

/// <summary>A boss gathers power for a deadly strike, and what feeds it can be broken.</summary>
public sealed class ChargeTests : BeastPlay
{
    private readonly EnemyGround _boss;
    private readonly DamageTrigger _point;

    public ChargeTests()
    {
        _boss = Meet(9, 1000);
        _boss.thoiGianTuSkillCuaBoss = 2;
        _boss.dir = new Vector2(-1, 0);
        _point = new DamageTrigger { animator = new Animator(), boxCollier2D = new BoxCollider(), speed = 0, speedCharge = 0, healthBase = 1 };
        var charge = new Entity("charge") { Active = false }.Holding(new Entity("feeds").With(new DamageTriggerManager()).Holding(
            new Entity("point") { Tag = GameTags.Enemy, Layer = GameLayers.EnemyXuyen }.With(_point.boxCollier2D, _point.animator, _point)));
        _boss.skillTuObjects = Scene.Add(charge, _boss.Entity);
        _boss.Run(_boss.SkillTuChungCuaBoss());
        _boss.SetSkillTuObjectActive();
    }

    [Fact]
    public void Nothing_hurts_it_until_it_strikes()
    {
        Game.Advance(1);
        Action[] blows =
        [
            () => _boss.Hit(100, default, isMainDMG: true, isChacChanCrit: true, false, false, false),
            () => _boss.ReceiveBolt(), _boss.HitDashHeadShotArtifact, () => _boss.HitPefect(10),
        ];
        foreach (var hurt in blows)
            hurt();
        Assert.Equal(1000, _boss.currentHealth);
        Game.Advance(1.1f);
        Assert.False(_boss.skillTuObjects!.Active);
        _boss.AttackOneShotDie();
        Assert.True(Hero.currentHp <= 0);
        Game.Advance(0.6f);
        Assert.False(_boss.isTuSkillChung || _boss.attacking);
    }

    /// <summary>Struck from so far beside it; how long the boss lies and recovers.</summary>
    [Theory]
    [InlineData(1, 3.5f)]
    [InlineData(-1, 2.6f)]
    public void Broken_it_lies_down(int side, float seconds)
    {
        Game.Advance(0.2f);
        Assert.False(_point.boxCollier2D.Running);
        Game.Advance(0.7f);
        Assert.True(_point.boxCollier2D.Running);
        _point.TakeShot(Tough, _point.Transform.Position + new Vector3(side, 0, 0));
        Game.Advance(0.1f);
        Assert.False(_point.Entity.ActiveInScene);
        Game.Advance(seconds - 0.2f);
        Assert.True(_boss.isTuSkillChung);
        Game.Advance(0.2f);
        Assert.False(_boss.isTuSkillChung || _boss.attacking);
    }
}
