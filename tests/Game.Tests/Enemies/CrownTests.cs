namespace Duskfable.Game.Tests.Enemies;

/// <summary>Who wears a crown, and who gives it.</summary>
public sealed class CrownTests : BeastPlay
{
    /// <summary>Points so far from each other, in one wave or in none; how many the roll crowns, and how many must be.</summary>
    [Theory]
    [InlineData(5, 10, false, 0, 0)]
    [InlineData(5, 10, false, 1, 1)]
    [InlineData(15, 10, false, 0, 2)]
    [InlineData(25, 10, false, 0, 2)]
    [InlineData(25, 10, true, 0, 1)]
    [InlineData(25, 10, true, 1, 1)]
    [InlineData(15, 0.5f, false, 0, 1)]
    public void The_roll(int count, float apart, bool inOneWave, int always, int expected)
    {
        var map = new Entity("MapStats");
        var wave = new Entity("Wave 1") { Active = false };
        map.Holding(new Entity("Area 1").With(new AreaTrigger()).Holding(wave));
        var others = new Entity("QuaiStats");
        for (var i = 0; i < count; i++)
            (inOneWave ? wave : others).Holding(new Entity("point") { Transform = { LocalPosition = new Vector3(i * apart, 0, 0) } }
                .With(new AvatarPooling { prfabPool = Prefabs.Get("enemies/soldier"), crownMode = i < always ? CrownMode.LuonLuon : CrownMode.CoThe }));
        Scene.Add(others);
        var crowns = Scene.Add(map.With(new CrownMonsterManager())).Need<CrownMonsterManager>();
        for (var roll = 0; roll < 5; roll++)
        {
            crowns.RollCrowns();
            Assert.Equal(expected, crowns.CollectPoints().Count(point => point.isCrownSelected));
        }
    }

    /// <summary>Who may, who must and who never wears a crown.</summary>
    [Fact]
    public void Whom_the_roll_looks_at()
    {
        Entity Point(AvatarPooling point, Action<EnemyBase>? change = null, EnemyBase? kind = null)
        {
            point.prfabPool = new Entity("kind") { Active = false }.With(kind ?? new Enemy_CamKiem());
            change?.Invoke(point.prfabPool.Need<EnemyBase>());
            return new Entity("point").With(point);
        }
        var map = new Entity("MapStats").Holding(
            new Entity("Area 1").With(new AreaTrigger()).Holding(new Entity("Wave 1") { Active = false }.Holding(
                Point(new AvatarPooling()),
                Point(new AvatarPooling { boHeadShot = true }),
                Point(new AvatarPooling(), enemy => enemy.isBoss = true),
                Point(new AvatarPooling(), enemy => enemy.isBuilding = true),
                Point(new AvatarPooling(), enemy => enemy.crownMode = EnemyCrownMode.KhongBaoGio),
                Point(new AvatarPooling(), kind: new EnemyDoiBanXa()),
                Point(new AvatarPooling(), kind: new Enemy_SpamDan()),
                Point(new AvatarPooling { crownMode = CrownMode.KhongBaoGio }),
                Point(new AvatarPooling { crownMode = CrownMode.LuonLuon }, enemy => enemy.crownMode = EnemyCrownMode.KhongBaoGio))),
            new Entity("Area 2").With(new AreaTrigger { isBossArea = true }).Holding(new Entity("Wave 1") { Active = false }.Holding(
                Point(new AvatarPooling()),
                Point(new AvatarPooling { crownMode = CrownMode.LuonLuon, boHeadShot = true }))));
        var crowns = Scene.Add(map.With(new CrownMonsterManager { crownPercent = 25 })).Need<CrownMonsterManager>();
        Assert.Equal(new CrownStats(total: 11, target: 3, forced: 1, eligible: 3, never: 3), crowns.ComputeStats());
    }

    /// <summary>He got it after he had raised his shield.</summary>
    [Fact]
    public void The_shield_of_whoever_wears_a_crown_is_deadly()
    {
        Scene.Add(new Entity("crowns").With(new CrownMonsterManager()));
        var runner = Meet<Enemy_LinhDayKhien>("shield-runner", 12, fights: false);
        runner.SetCrown(true);
        Put(runner.khienWeapon.Transform.Position.X, 3.8f);
        Game.Advance(0.5f);
        Assert.True(Hero.isDieing);
    }

    /// <summary>One sees from afar what kills. Out of a plain hand the same knife is a knife again.</summary>
    [Fact]
    public void What_an_elite_throws_wears_its_sign()
    {
        Scene.Add(new Entity("MapStats").With(new CrownMonsterManager { crownPrefab = Prefabs.Get("enemies/crown") }));
        var thrower = Meet<EnemyGround>("knifer", Place.X + 6);
        Hero.BVed = true;
        thrower.SetCrown(true);
        var first = Thrown();
        Assert.True(first.Entity.Find("crown") is { Active: true });

        thrower.SetCrown(false);
        Pool.Despawn(first.Entity);
        var second = Thrown();
        Assert.Same(first, second);
        Assert.True(second.Entity.Find("crown") is { Active: false });

        EnemyShot Thrown()
        {
            while (Scene.First<EnemyShot>() is null)
                Game.Step();
            return Scene.First<EnemyShot>()!;
        }
    }

    /// <summary>It is deadly, so at half the pace whoever watches has twice the time to leave.</summary>
    [Theory]
    [InlineData("soldier", 0.5f)]
    [InlineData("hammerer", 0.5f)]
    [InlineData("archer", 0.5f)]
    [InlineData("samurai", 0.5f)]
    [InlineData("samurai", 1)]
    public void A_crowned_blow_is_seen_coming(string kind, float pace)
    {
        var usual = FramesOfWarning();
        Scene.Add(new Entity("MapStats").With(new CrownMonsterManager { crownPace = pace }));
        Assert.InRange(FramesOfWarning(), 0.9f * usual / pace, 1.1f * usual / pace);

        int FramesOfWarning()
        {
            var enemy = Meet<EnemyGround>(kind, 5);
            enemy.SetCrown(true);
            while (float.IsInfinity(enemy.animator.StrikesIn))
                Game.Step();
            var frames = 0;
            for (; float.IsFinite(enemy.animator.StrikesIn); frames++)
            {
                Assert.True(enemy.attacking, "It walks on before it has struck");
                Game.Step();
            }
            Pool.Despawn(enemy.Entity);
            return frames;
        }
    }

    /// <summary>A watcher is sure of whom he sees after a while; he crowns his enemy, and one who sounds the alarm all around it.</summary>
    [Theory]
    [InlineData(ObserverType.Thuong, false, true, false)]
    [InlineData(ObserverType.CaoCap, false, true, true)]
    [InlineData(ObserverType.CaoCap, true, false, false)]
    public void A_watcher(ObserverType type, bool transformed, bool crowned, bool alarmed)
    {
        Scene.Add(new Entity("MapStats").With(new CrownMonsterManager()));
        var (enemy, friend) = (Meet(8, 100), Meet(12, 100));
        enemy.dir = new Vector2(-1, 0);
        enemy.SetObserver(type);
        if (transformed)
            Hero.bienhinhxuoi();
        Game.Advance(0.2f);
        Assert.False(enemy.isCrown);
        Game.Advance(1);
        Assert.Equal((crowned, alarmed), (enemy.isCrown, friend.isCrown));
        Assert.Equal(crowned ? 170 : 100, enemy.currentHealth);

        enemy.currentHealth = 0;
        Game.Advance(3.2f);
        Assert.False(enemy.isCrown);
        Assert.Equal(0, Log.ErrorCount);
    }

    /// <summary>They burst however they die. As placed, only what they do themselves is deadly.</summary>
    [Theory]
    [InlineData("spider", true)]
    [InlineData("spider", false)]
    [InlineData("cracker-dog", true)]
    [InlineData("cracker-dog", false)]
    public void What_bursts_out_of_a_dead_elite(string kind, bool asPlaced)
    {
        Scene.Add(new Entity("MapStats").With(new CrownMonsterManager()));
        var enemy = Meet<EnemyGround>(kind, Place.X + 1, fights: false);
        enemy.burstsUncrowned &= asPlaced;
        enemy.SetCrown(true);
        enemy.currentHealth = 0;
        Game.Advance(0.5f);
        if (asPlaced)
            Assert.InRange(Hero.currentHp, Tough - 50, Tough - 1);
        else
            Assert.True(Hero.isDieing);
    }
}
