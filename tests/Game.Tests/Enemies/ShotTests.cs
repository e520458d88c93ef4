namespace Duskfable.Game.Tests.Enemies;

/// <summary>What enemies throw and shoot.</summary>
public sealed class ShotTests : BeastPlay
{
    private const int Damage = 100;

    public ShotTests() => Numbers.playerEvasion = -100;

    [Fact]
    public void An_arrow_goes_through_him_once_and_sticks_in_the_wall()
    {
        Put(6, 3.8f);
        var arrow = Shoot("arrow", 12, toLeft: true);
        var hits = CountHits(100);
        Assert.Equal(1, hits);
        Assert.False(arrow.active);
        Assert.InRange(arrow.Transform.Position.X, -0.5f, 1.2f);
        Game.Advance(3);
        Assert.False(arrow.Entity.ActiveInScene);
    }

    [Fact]
    public void Of_a_volley_that_hurts_once_only_the_first_arrow_does()
    {
        Put(6, 3.8f);
        SpamDanMuiTen[] volley = [Shoot("arrow", 10, toLeft: true), Shoot("arrow", 10, toLeft: true), Shoot("arrow", 13, toLeft: true)];
        foreach (var arrow in volley)
            arrow.volley = volley;
        Assert.Equal(1, CountHits(100));
    }

    /// <summary>The ground of a stage is only an outline.</summary>
    [Fact]
    public void An_arrow_sticks_in_hollow_ground()
    {
        Scene.Add(new Entity("cliff").With(new ChainCollider { Points = [new(14, 12), new(14, 2)] }));
        var arrow = Shoot("arrow", 10, toLeft: false);
        Game.Advance(1);
        Assert.False(arrow.active);
        Assert.InRange(arrow.Transform.Position.X, 13, 14.4f);
    }

    /// <summary>A door that opens takes its arrows along; they must not fly out of it when it shuts.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void What_it_struck_goes_away(bool forGood)
    {
        var door = Scene.Add(new Entity("door") { Layer = GameLayers.Obstacle, Transform = { Position = new Vector3(14, 4, 0) } }
            .With(new BoxCollider { Size = new Vector2(1, 3) }));
        var arrow = Shoot("arrow", 10, toLeft: false);
        Game.Advance(0.5f);
        Assert.Same(door, arrow.Entity.Parent);
        if (forGood)
            door.Destroy();
        else
            door.Active = false;
        Game.Step(3);
        door.Active = !forGood;
        Game.Advance(0.5f);
        Assert.Empty(Scene.All<SpamDanMuiTen>());
        Assert.True(Shoot("arrow", 10, toLeft: false).Entity.ActiveInScene);
        Assert.Equal(0, Log.ErrorCount);
    }

    /// <summary>The thrower's aim, the height of the prey, and where the flask comes down.</summary>
    [Theory]
    [InlineData(9, 3.8f, 8.5f)]
    [InlineData(9, 8, 8.5f)]
    public void A_flask_falls_where_he_stands(float x, float y, float landing)
    {
        Put(x, 3.8f);
        var poisoner = Meet<Enemy_NemDoc>("poisoner", 16, fights: false);
        poisoner.dir = new Vector2(-1, 0);
        Hero.Transform.Position = new Vector3(x, y, 0);
        poisoner.hit = Physics.Ray(new Vector2(x + 2, y), new Vector2(-1, 0), 3, GameLayers.Hero);
        poisoner.Ban1MuiTen();
        Assert.Equal((landing, Floor), (MathF.Round(poisoner.targetPosition.X, 1), MathF.Round(poisoner.targetPosition.Y, 1)));
        Assert.Equal(1, CountHits(70));
        Assert.Empty(Scene.All<ParabolaBullet>());
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 1)]
    public void A_crowned_flask_also_reaches_who_only_steps_aside(bool isCrowned, int hits)
    {
        Put(9, 3.8f);
        var poisoner = Meet<Enemy_NemDoc>("poisoner", 16, fights: false);
        (poisoner.isCrown, poisoner.dir) = (isCrowned, new Vector2(-1, 0));
        poisoner.hit = Physics.Ray(new Vector2(11, 3.8f), new Vector2(-1, 0), 3, GameLayers.Hero);
        poisoner.Ban1MuiTen();
        Put(6.8f, 3.8f);
        Assert.Equal(hits, CountHits(70));
    }

    [Fact]
    public void An_axe_strikes_on_its_way_out_and_back()
    {
        Put(9, 3.8f);
        var goat = Meet<Enemy_DeNemRiu>("goat", 14, fights: false);
        goat.dir = new Vector2(-1, 0);
        goat.Ban1MuiTen();
        Assert.Equal(2, CountHits(150));
        Assert.Empty(Scene.All<RiuXoayBullet>());
    }

    /// <summary>So far from him, and whether that hurts.</summary>
    [Theory]
    [InlineData(2, 1)]
    [InlineData(9, 0)]
    public void An_arrow_with_a_fuse_explodes_a_moment_after_it_struck(float away, int hits)
    {
        Scene.Add(new Entity("wall") { Layer = GameLayers.Wall, Transform = { Position = new Vector3(16, 4, 0) } }
            .With(new BoxCollider { Size = new Vector2(1, 3) }));
        var (point, arrow) = (new Entity("point"), new SpamDanMuiTenNo { speed = 14 });
        arrow.CenterPos = point.Transform;
        Scene.Add(new Entity("fuse") { Transform = { Position = new Vector3(14.5f, 3.8f, 0) } }.With(arrow).Holding(point));
        Put(15.5f - away, 3.8f);
        Assert.Equal(0, CountHits(15));
        Assert.Equal(hits, CountHits(40));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Poison_kills_unless_it_is_mild(bool isMild)
    {
        Scene.Add(new Entity("bomb") { Transform = { Position = Hero.Transform.Position } }.With(new Boss2BomXanh { timeExplor = 0.1f, isMild = isMild, damage = Damage }));
        Game.Advance(0.2f);
        Assert.Equal((!isMild, isMild), (Hero.isDieing, Hero.currentHp < Tough));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_heavy_arrow_throws_him_down_and_a_light_one_does_not(bool isLight)
    {
        Put(9, 3.8f);
        var (point, arrow) = (new Entity("point"), new Boss2MuiTenUp { speed = 14, isLight = isLight, damage = Damage });
        arrow.CenterPos = point.Transform;
        Scene.Add(new Entity("arrow") { Transform = { Position = new Vector3(6, 3.8f, 0) } }.With(arrow).Holding(point));
        Assert.Equal(1, CountHits(20));
        Assert.Equal(!isLight, Hero.ngaNgua);
    }

    /// <summary>His movement says whether he fires or shoots an arrow.</summary>
    [Fact]
    public void A_gunner_may_shoot_an_arrow()
    {
        Put(6, 3.8f);
        var gunner = Scene.Copy(Prefabs.Get("enemies/gunner"), new Vector3(12, Floor, 0)).GetDown<EnemyBoke>()!;
        gunner.muiTen = Prefabs.Get("enemies/arrow");
        Game.Step();
        gunner.Entity.GetDown<BokeAnim>()!.ban1MuiTen();
        Assert.Equal(gunner.enemyDamage, Assert.Single(Scene.All<SpamDanMuiTen>()).damage);
    }

    /// <summary>A bullet takes so much of everybody, unless content has given it a damage.</summary>
    [Theory]
    [InlineData(0, 100, 149)]
    [InlineData(8, 1, 50)]
    public void A_gunners_bullet(float shotDamage, int least, int most)
    {
        Put(6, 3.8f);
        Numbers.playerEvasion = -100;
        var gunner = Scene.Copy(Prefabs.Get("enemies/gunner"), new Vector3(12, Floor, 0)).GetDown<EnemyBoke>()!;
        gunner.shotDamage = shotDamage;
        Game.Step();
        Hero.currentHp = Tough;
        gunner.FireOneShot();
        Assert.InRange(Tough - Hero.currentHp, least, most);
    }

    private static SpamDanMuiTen Shoot(string kind, float x, bool toLeft)
    {
        var arrow = Pool.Spawn(Prefabs.Get($"enemies/{kind}"), new Vector3(x, 4, 0), Quaternion.Identity).Need<SpamDanMuiTen>();
        arrow.Transform.Angles = new Vector3(0, toLeft ? 180 : 0, 0);
        arrow.damage = Damage;
        return arrow;
    }
}
