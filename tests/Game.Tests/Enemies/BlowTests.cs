namespace Duskfable.Game.Tests.Enemies;

/// <summary>What a blade does to those whom it meets.</summary>
public sealed class BlowTests : BeastPlay
{
    [Theory]
    [InlineData("soldier", false)]
    [InlineData("hammerer", true)]
    public void A_small_one_reels_and_loses_its_blow_and_a_heavy_one_strikes_on(string kind, bool isHeavy)
    {
        var enemy = Meet<EnemyGround>(kind, 5.2f);
        enemy.maxHealth = enemy.currentHealth = Tough;
        while (!enemy.attacking)
            Game.Step();
        Game.Advance(0.2f);
        var place = enemy.Transform.Position.X;
        enemy.DashOver2(Hero.Transform.Position);
        Assert.Equal(isHeavy ? 1 : 0, CountHits(25));
        Assert.Equal(!isHeavy, enemy.Transform.Position.X > place + 0.4f);
    }

    /// <summary>Its weapon flashes in the last fifth of a second.</summary>
    [Theory]
    [InlineData("bat", 2)]
    [InlineData("spitting-bat", 2)]
    [InlineData("hound", 0)]
    public void Whoever_flies_or_leaps_shows_before_it_strikes(string kind, float height)
    {
        var enemy = Meet<EnemyBase>(kind, 9, Floor + height);
        var shown = 0;
        while (CountHits(1) == 0)
            shown += enemy.StrikesIn < 0.2f ? 1 : 0;
        Assert.InRange(shown, 4, 11);
    }

    /// <summary>He may have backed away while it drew back for its blow. It needn't strike the same way each time.</summary>
    [Theory]
    [InlineData("soldier")]
    [InlineData("recruit")]
    [InlineData("twin-sword", "blade_b")]
    [InlineData("old-shield-guard")]
    [InlineData("bone-soldier")]
    [InlineData("bone-pusher")]
    [InlineData("bone-swordsman")]
    [InlineData("sleeper", "hand_b")]
    public void Nobody_is_struck_whom_a_weapon_misses_by_more_than_half_a_unit(string kind, string weapon = "blade")
    {
        const float middle = 9, near = 1.2f, away = 4;
        Numbers.playerEvasion = -100;
        var enemy = Meet<EnemyGround>(kind, middle);
        var figure = enemy.GetDown<Puppet>()!;
        var reaches = new Dictionary<string, float>();
        for (var blows = 0; blows < 6; blows++)
        {
            enemy.Transform.Position = enemy.Transform.Position with { X = middle };
            Hero.Transform.Position = new Vector3(middle - near, 3.8f, 0);
            for (var i = 0; i < 200 && !enemy.attacking; i++)
                Game.Step();
            Game.Step();
            Assert.True(enemy.attacking);
            var movement = enemy.animator.Playing;
            var distance = reaches.TryGetValue(movement, out var reach) ? reach + 0.55f + NinjaMovementScript.BodySize.X / 2 : away;
            Hero.Transform.Position = enemy.Transform.Position with { X = enemy.Transform.Position.X + distance * enemy.dir.X };
            while (enemy.attacking)
            {
                Assert.Equal(0, CountHits(1));
                reach = MathF.Max(reach, (figure.TipOf(weapon).X - enemy.Transform.Position.X) * enemy.dir.X);
            }
            reaches[movement] = reach;
        }
    }

    [Fact]
    public void A_hound_crouches_before_it_bites_whoever_stands_beside_it()
    {
        var hound = Meet<Enemy_DemonDog>("hound", 9);
        for (var bites = 0; bites < 4; bites++)
        {
            while (!hound.attacking)
                Game.Step();
            Hero.Transform.Position = hound.Transform.Position - new Vector3(0.5f, 0, 0);
            Assert.Equal(0, CountHits(20));
            Assert.Equal(1, CountHits(20));
            while (hound.attacking)
                Game.Step();
        }
    }

    [Fact]
    public void A_hound_that_has_growled_on_its_way_growls_again_as_it_crouches()
    {
        var hound = Meet<Enemy_DemonDog>("hound", 9);
        var silence = hound.keuTime = Time.Now + 60;
        while (!hound.attacking)
            Game.Step();
        Game.Step(5);
        Assert.NotEqual(silence, hound.keuTime);
    }

    [Fact]
    public void A_bat_is_heard_in_time_to_turn_round()
    {
        var bat = Meet<EnemyGiantBat>("bat", 12, Floor + 2);
        while (bat.silentUntil < Time.Now)
            Game.Step();
        var heard = Time.Now;
        while (CountHits(1) == 0)
        {
        }
        Assert.InRange(Time.Now - heard, 0.5f, 0.8f);
    }

    /// <summary>However fast the blows come.</summary>
    [Fact]
    public void A_big_one_flashes_at_most_three_times_a_second()
    {
        var golem = Meet<EnemyGround>("golem", 7, fights: false);
        golem.maxHealth = golem.currentHealth = Tough;
        var (flashes, wasLit) = (0, false);
        for (var i = 0; i < 50; i++)
        {
            if (i % 5 == 0)
                golem.TakeDamage(1);
            Game.Step();
            var isLit = golem.renderer.Material?.Name == "struck";
            flashes += isLit && !wasLit ? 1 : 0;
            wasLit = isLit;
        }
        Assert.Equal(3, flashes);
    }

    /// <summary>He calls the spike out of the ground far away with a fist that hurts right before him.</summary>
    [Fact]
    public void The_golems_fist_hurts_as_his_spike_comes_up()
    {
        Put(4, 3.8f);
        var golem = Meet<EnemyGolem>("golem", 7, fights: false);
        golem.SetLookTargetBoss();
        Put(golem.Transform.Position.X - 2, 3.8f);
        golem.GolemAttack();
        Assert.Equal(1, CountHits(20));
    }

    /// <summary>In the middle of what it does, so many seconds after its beginning.</summary>
    [Theory]
    [InlineData("samurai", 0.6f)]
    [InlineData("ghost", 0.8f)]
    [InlineData("axe-dancer", 0.7f)]
    [InlineData("hound", 0.1f)]
    [InlineData("hound", 0.5f)]
    public void Whoever_was_thrown_back_neither_flies_on_nor_hurts_at_a_touch(string kind, float after)
    {
        Put(10, 3.8f);
        var enemy = Meet<EnemyGround>(kind, 14);
        enemy.maxHealth = enemy.currentHealth = Tough;
        while (!enemy.attacking)
            Game.Step();
        Game.Advance(after);
        enemy.DashOver2(Hero.Transform.Position);
        Game.Advance(0.3f);
        var place = enemy.Transform.Position;
        while (enemy.attacking)
        {
            Hero.Transform.Position = place - new Vector3(0.5f, 0, 0);
            Assert.Equal(0, CountHits(1));
            Assert.Equal(place.X, enemy.Transform.Position.X, 0.3f);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Some_lower_their_shield_to_strike(bool lowersShield)
    {
        var bearer = Meet<Enemy_LinhCamKhien>("shield-bearer", 9);
        bearer.lowersShield = lowersShield;
        while (!bearer.attacking)
            Game.Step();
        Assert.Equal(!lowersShield, bearer.shieldCollider.Running);
    }

    [Fact]
    public void Who_lost_his_blow_has_his_shield_up_again()
    {
        var bearer = Meet<Enemy_LinhCamKhien>("shield-bearer", 5.2f);
        bearer.maxHealth = bearer.currentHealth = Tough;
        while (!bearer.attacking)
            Game.Step();
        bearer.DashOver2(Hero.Transform.Position);
        Put(17, 3.8f);
        Game.Advance(bearer.attackingTime + 0.1f);
        Assert.True(bearer.shieldCollider.Running);
    }

    [Fact]
    public void Steady_cuts_hold_nobody_for_ever()
    {
        var enemy = Meet<EnemyGround>("soldier", 5);
        enemy.maxHealth = enemy.currentHealth = Tough;
        var hits = 0;
        for (var cuts = 0; cuts < 10; cuts++)
        {
            enemy.DashOver2(Hero.Transform.Position);
            hits += CountHits(20);
        }
        Assert.InRange(hits, 1, 4);
    }

    [Theory]
    [InlineData("shield-guard")]
    [InlineData("bone-pusher")]
    public void A_parried_shield_stands_open_for_a_moment(string kind)
    {
        var guard = Meet<Soldier>(kind, 6);
        guard.Entity.Send("BatRa");
        Assert.False(guard.KhienColl!.Running);
        Game.Advance(2);
        Assert.True(guard.KhienColl.Running);
    }

    [Fact]
    public void On_a_post_he_reels_on_the_spot()
    {
        Scene.Add(new Entity("post") { Transform = { Position = new Vector3(10, 49.5f, 0) } }.With(new BoxCollider { Size = new Vector2(0.3f, 1) }));
        var guard = Meet<Soldier>("shield-guard", 10, floor: 50);
        guard.Entity.Send("BatRa");
        Game.Advance(0.4f);
        Assert.Equal(0, Log.ErrorCount);
        Assert.Equal(10, guard.Transform.Position.X, 0.5f);
    }

    [Theory]
    [InlineData("charging-guard")]
    [InlineData("walking-guard")]
    [InlineData("bone-lancer")]
    public void Whoever_knows_no_fear_goes_to_where_a_blow_came_from(string kind)
    {
        var guard = Meet<Soldier>(kind, 9);
        (guard.target, guard.canSeePlayer) = (guard.boInR, false);
        guard.TurnDirection();
        guard.TakeShot(1);
        Game.Advance(0.1f);
        Assert.False(guard.LooksRight);
    }

    /// <summary>Its body stays where it died, as far as the game's rules go.</summary>
    [Fact]
    public void The_blow_that_kills_carries_the_figure_off_and_it_comes_to_lie_on_the_ground()
    {
        var enemy = Meet(5, health: 1);
        enemy.DashOver2(Hero.Transform.Position);
        var place = enemy.Transform.Position.X;
        Game.Advance(1);
        var figure = (Puppet)enemy.renderer;
        Assert.Equal((place, 1), (enemy.Transform.Position.X, figure.AsidePart));
        Assert.InRange(figure.Aside.X, place + 1.5f, place + 5);
        Assert.Equal(Floor, figure.Aside.Y, 0.1f);
    }
}
