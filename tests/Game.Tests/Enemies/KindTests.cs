namespace Duskfable.Game.Tests.Enemies;

/// <summary>The ways of single kinds, against a hero who only stands there.</summary>
public sealed class KindTests : BeastPlay
{
    public KindTests() => Numbers.playerEvasion = -100;

    /// <summary>How often one attack hurts him, whether it throws him down, and that nobody ends up in his place.</summary>
    [Theory]
    [InlineData("hammerer", 5, 3, true)]
    [InlineData("swordsman", 2, 3, true)]
    [InlineData("bull", 6, 1, true)]
    [InlineData("thruster", 5, 4, false)]
    [InlineData("ghost", 12, 1, false)]
    [InlineData("poisoner", 12, 1, false)]
    public void One_attack(string kind, float x, int blows, bool throwsDown)
    {
        Put(8, 3.8f);
        var enemy = Meet<EnemyGround>(kind, 8 + x, fights: false);
        enemy.Transform.Position = enemy.Transform.Position with { X = 8 + x };
        enemy.vanging = false;
        for (var i = 0; i < 200 && !enemy.attacking; i++)
            Game.Step();
        var (hits, wasDown) = (0, false);
        while (enemy.attacking)
        {
            hits += CountHits(1);
            wasDown |= Hero.ngaNgua;
        }
        Assert.Equal((blows, throwsDown), (hits, wasDown));
        Assert.True(MathF.Abs(enemy.Transform.Position.X - Hero.Transform.Position.X) > 0.7f);
    }

    [Theory]
    [InlineData("jumping-bones")]
    [InlineData("cricket")]
    public void A_jumper_throws_him_down_and_takes_no_health(string kind)
    {
        Meet<Soldier>(kind, 7);
        var wasDown = false;
        for (var i = 0; i < 150; i++)
        {
            Game.Step();
            wasDown |= Hero.ngaNgua;
        }
        Assert.Equal((true, Tough), (wasDown, Hero.currentHp));
    }

    /// <summary>He lies on the ground meanwhile, and a blow that finds him there all the same doesn't keep him out of reach.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Nothing_reaches_a_sleeper_before_he_unrolls(bool isStruck)
    {
        var template = Prefabs.Get("enemies/sleeper");
        var height = template.Need<BoxCollider>().Size.Y;
        for (var life = 0; life < 2; life++)
        {
            var sleeper = Pool.Spawn(template, new Vector3(12, Floor + height / 2 + 0.6f, 0));
            Game.Advance(0.8f);
            if (isStruck)
                sleeper.Need<Enemy_Undead>().HitStun(0.5f);
            Assert.False(IsInReach());
            Assert.Equal(Floor + height / 2, sleeper.Transform.Position.Y, 0.05f);
            Game.Advance(1.2f);
            Assert.True(IsInReach());
            Assert.Equal(Floor + height / 2, sleeper.Transform.Position.Y, 0.05f);
            Pool.Despawn(sleeper);
            Game.Step();
        }

        static bool IsInReach() => Physics.Ray(new Vector2(14, Floor + 1), new Vector2(-1, 0), 6, 1 << GameLayers.EnemyXuyen).Found;
    }

    [Fact]
    public void No_star_flies_over_anybody_on_level_ground()
    {
        Tap(Keys.S);
        while (Scene.First<PlayerBullet>() is null)
            Game.Step();
        var height = Scene.First<PlayerBullet>()!.Transform.Position.Y - Floor;
        var tooLow = Bestiary.All.Select(kind => Prefabs.Get($"enemies/{kind}"))
            .Where(enemy => enemy.Get<EnemyGround>() is not null && enemy.Need<BoxCollider>().Size.Y < height);
        Assert.Equal([], tooLow.Select(enemy => enemy.Name));
    }

    [Fact]
    public void The_spiked_shield_turns_round_at_a_wall()
    {
        var bearer = Meet<LinhGai>("spike-shield", 6);
        Assert.False(bearer.LooksRight);
        CountHits(200);
        Assert.True(bearer.LooksRight);
    }

    [Theory]
    [InlineData("samurai")]
    [InlineData("bull")]
    public void Strikes_whoever_stands_in_a_corner(string kind)
    {
        Put(1.6f, 3.8f);
        Meet<EnemyGround>(kind, 7);
        Assert.InRange(CountHits(500), 2, 12);
    }

    /// <summary>An attack that ends at once, and begins at once again, leaves its figure between two poses.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nobody_flickers_before_a_hero_in_a_corner(bool leansOnWall)
    {
        const int frames = 150, mostMovements = 20;
        Put(1.6f, 3.8f);
        if (leansOnWall)
            Game.Press(Keys.Left);
        List<string> flickering = [];
        foreach (var kind in Bestiary.All.Where(kind => Prefabs.Get($"enemies/{kind}").Get<EnemyBase>() is not null))
        {
            var enemy = Meet<EnemyBase>(kind, 7);
            var (movements, last) = (0, "");
            for (var i = 0; i < frames; i++)
            {
                CountHits(1);
                if (enemy.animator.Playing != last)
                    movements++;
                last = enemy.animator.Playing;
            }
            if (movements > mostMovements)
                flickering.Add($"{kind}: {movements} movements");
            foreach (var one in Scene.All<EnemyBase>())
                Pool.Despawn(one.Entity);
        }
        Assert.Equal([], flickering);
    }

    [Fact]
    public void A_cracker_dog_leaves_two_blasts_where_it_was()
    {
        var dog = Meet<Enemy_DemonDog>("cracker-dog", 9, fights: false);
        var place = dog.Transform.Position;
        dog.DieExplode();
        Assert.Equal([place, place], Scene.All<EnemyColliderDamage>().Select(blast => blast.Transform.Position));
    }

    /// <summary>It doesn't gallop on the spot.</summary>
    [Fact]
    public void A_ram_hound_stands_before_whom_it_cannot_reach()
    {
        Put(1.6f, 3.8f);
        var hound = Meet<Enemy_DemonDog>("ram-hound", 10);
        CountHits(250);
        var place = hound.Transform.Position.X;
        CountHits(25);
        Assert.Equal((true, place, "idle"), (hound.attacking, hound.Transform.Position.X, hound.animator.Playing));
        Put(8, 3.8f);
        Assert.Equal("run", hound.animator.Playing);
    }

    /// <summary>Before him there is no room for a run, or a block that somebody has pushed there since.</summary>
    [Theory]
    [InlineData("centaur", 1.6f, false)]
    [InlineData("soldier", 4, true)]
    [InlineData("bone-lancer", 4, true)]
    public void Nobody_runs_on_the_spot_before_whom_it_cannot_reach(string kind, float hero, bool isBarred)
    {
        const int most = 20;
        Put(hero, 3.8f);
        var enemy = Meet<EnemyGround>(kind, hero + 8);
        while (!enemy.canSeePlayer)
            CountHits(1);
        if (isBarred)
            Scene.Add(new Entity("block") { Transform = { Position = new Vector3(hero + 2.5f, Floor + 0.5f, 0) } }
                .With(new BoxCollider { Size = Vector2.One }));
        var (longest, frames, place) = (0, 0, 0f);
        for (var i = 0; i < 300; i++)
        {
            CountHits(1);
            var isOnSpot = enemy.animator.Playing == "run" && MathF.Abs(enemy.Transform.Position.X - place) < 0.005f;
            frames = isOnSpot ? frames + 1 : 0;
            longest = Math.Max(longest, frames);
            place = enemy.Transform.Position.X;
        }
        Assert.InRange(longest, 0, most);
    }

    /// <summary>Only where content says so does he land before whom he kicks.</summary>
    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, -1)]
    public void A_samurais_kick_carries_him_past_the_hero(bool isHeldBack, int side)
    {
        Put(8, 3.8f);
        var samurai = Meet<Enemy_Samurai>("samurai", 12);
        samurai.kicksUpToHim = samurai.landsToCut = isHeldBack;
        while (!samurai.attacking)
            Game.Step();
        while (samurai.attacking)
        {
            Hero.Transform.Position = new Vector3(8, 3.8f, 0);
            Game.Step();
        }
        Assert.Equal(side, MathF.Sign(samurai.Transform.Position.X - 8));
    }

    /// <summary>What only hides the hero is nobody.</summary>
    [Theory]
    [InlineData("", 0)]
    [InlineData(GameTags.PlayerClone, 1)]
    public void A_toad_bites_only_when_somebody_is_there(string tag, int hits)
    {
        var toad = Meet<EnemyNhoBaiCut>("toad", 10, fights: false);
        Scene.Add(new Entity("thing") { Tag = tag, Layer = GameLayers.Check, Transform = { Position = toad.Transform.Position } }
            .With(new BoxCollider { Size = Vector2.One, Trigger = true }));
        Game.Step();
        toad.Chem();
        Assert.Equal(hits, Hero.currentHp < Tough ? 1 : 0);
    }

    /// <summary>Also when he has seen him, and is about to strike, and with a wall before him; only not within the ice.</summary>
    [Theory]
    [InlineData(false, false, true)]
    [InlineData(true, false, true)]
    [InlineData(true, false, true, 1)]
    [InlineData(true, true, false)]
    public void An_old_guard_turns_to_who_hits_him_from_behind(bool isAttacking, bool isFrozen, bool expected, float room = 8)
    {
        var guard = Meet<Soldier>("old-shield-guard", 9);
        guard.boOutL = guard.boOutL with { X = guard.Transform.Position.X - room };
        guard.watchDistance = 0;
        (guard.target, guard.canSeePlayer, guard.attacking, guard.isFreeze) = (guard.boInR, isAttacking, isAttacking, isFrozen);
        guard.TurnDirection();
        Assert.True(guard.LooksRight);
        guard.Hit(Vector2.Zero);
        Assert.Equal(expected, !guard.LooksRight);
    }

    /// <summary>Whom a bullet kills lies there otherwise than who was cut down, or whom a trap got.</summary>
    [Theory]
    [InlineData("enemies/gun-guard", true)]
    [InlineData("traps/fire", false)]
    [InlineData("enemies/soldier", false)]
    public void The_last_blow_decides_how_he_falls(string killer, bool leavesBody)
    {
        Put(6, 3.8f);
        var isTrap = killer.StartsWith("traps", StringComparison.Ordinal);
        Pool.Spawn(Prefabs.Get(killer), new Vector3(isTrap ? 5 : 8, Floor + 1.2f, 0));
        Hero.currentHp = 1;
        for (var i = 0; i < 300 && !Hero.isDieing; i++)
            Game.Step();
        Assert.True(Hero.isDieing);
        Assert.Equal(leavesBody, Hero.caiXac.Entity.Active);
    }

    /// <summary>Its bones lie there instead of it, and no blast finds flesh on them.</summary>
    [Theory]
    [InlineData("bone-soldier")]
    [InlineData("bone-swordsman")]
    public void Dead_bones_lie_there_once(string kind)
    {
        var bones = Meet<EnemyGround>(kind, 9, fights: false);
        bones.TakeDamage(bones.currentHealth);
        Game.Advance(0.5f);
        bones.Entity.Send("Exp", Vector3.Zero);
        Assert.True(bones.Entity.ActiveInScene);
        Assert.False(((Puppet)bones.renderer).Entity.ActiveInScene);
    }

    /// <summary>With hat, horns and feathers, and whichever way its owner looked.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(180)]
    public void No_fallen_head_hangs_through_the_floor(float turn)
    {
        const float unseen = 0.1f;
        List<PuppetPart> heads = [];
        foreach (var kind in Bestiary.All)
        {
            if (Prefabs.Get($"enemies/{kind}").Get<EnemyBase>()?.head is not { } head)
                continue;
            var fallen = Pool.Spawn(head, new Vector3(9, Floor + 2, 0));
            fallen.Child(0).Transform.LocalAngles = new Vector3(0, turn, 0);
            fallen.Need<Body>().Spin = 700;
            heads.Add(fallen.GetDown<PuppetPart>()!);
        }
        Game.Advance(2.5f);
        Assert.True(heads.Count > 50);
        foreach (var head in heads)
        {
            var lowest = head.Outline.Min(corner => head.Transform.ToWorld(corner.Deep()).Y);
            Assert.True(lowest > Floor - unseen, $"{head.Figure}: {lowest - Floor}");
        }
    }
}
