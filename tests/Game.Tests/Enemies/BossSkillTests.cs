namespace Duskfable.Game.Tests.Enemies;

/// <summary>What a boss begins, and what comes of it.</summary>
public sealed class BossSkillTests : BossPlay
{
    private const float Left = 14;

    private Host _game = null!;

    /// <summary>Each step: how far away the hero is, and the movement that begins; "-" when he only waits or comes nearer.</summary>
    [Theory]
    [InlineData("paper-tailor", "10 -, 4 Combo1, 15 Skill2, 11 -, 7 Combo2, 15 Skill1, 4 Combo1")]
    [InlineData("last-usher", "14 -, 11 Dash, 10 Dash, 8 Spike, 8 Chain, 15 Attack")]
    [InlineData("lion-cousins", "16 -, 10 Range, 10 -, 4 Melee, 10 Duoi, 4 Ram, 10 Range")]
    [InlineData("mount-grumble", "14 -, 10 Combo2, 4 Combo3, 10 Combo2")]
    [InlineData("burnt-act", "17 Fire, 2 Spin, 6 Slash, 6 Summon, 6 Slash, 11 Dash, 17 -, 6 Summon")]
    [InlineData("three-barks", "20 GoiLua, 20 Summon, 20 -, 4 Melee, 20 -, 4 Range, 20 GoiLua")]
    [InlineData("weathercock", "20 Skill2, 3 Skill3, 3 Skill1, 8 Skill4, 20 Skill2, 8 Skill8, 8 Skill1, 30 -")]
    [InlineData("night-magistrate", "15 Attack3, 15 -, 3 Combo1, 15 -, 10 Bay, 15 BayDap, 30 -")]
    public void He_chooses_by_distance_and_in_his_order(string figure, string steps)
    {
        var (game, boss) = Meet(figure);
        if (boss is Enemy_BossLua act)
            act.GroundFire.pause = 99;
        else if (boss is Enemy_BossZeus cock)
            cock.currentSkill = 0;
        while (boss.isEnemyWaitUpdate)
            game.Step();
        foreach (var step in steps.Split(", "))
        {
            var (distance, movement) = (float.Parse(step.Split(' ')[0]), step.Split(' ')[1]);
            Assert.Equal((step, movement), (step, NextMovement(game, boss, distance)));
        }
    }

    private static string NextMovement(Host game, ArenaBoss boss, float distance)
    {
        while (boss.attacking)
            Hold(game, boss, distance);
        for (var i = 0; i < 30; i++)
        {
            Hold(game, boss, distance);
            if (boss.attacking)
                return boss.animator.Playing;
        }
        return "-";
    }

    /// <summary>One step, in which neither the distance changes nor what comes by itself.</summary>
    private static void Hold(Host game, ArenaBoss boss, float distance)
    {
        boss.Transform.Position = boss.Transform.Position with { X = Left + distance };
        Stand(Left);
        if (boss is Enemy_LichTeleport lich)
            (lich.Sink.wait, lich.cloneTimer) = (9, 9);
        else if (boss is Enemy_BossHades judge)
            (judge.Skill4.wait, judge.GoiCeberus.wait) = (9, 9);
        game.Step();
    }

    /// <summary>His charge ends the movement that would have brought him back.</summary>
    [Theory]
    [InlineData("bell-abbot", "SwapCollider")]
    [InlineData("toad-uncle", "SwapCollider")]
    [InlineData("night-magistrate", "DisableCollider")]
    public void Who_steps_out_of_reach_comes_back_when_his_movement_is_cut_short(string figure, string moment)
    {
        var (game, boss) = Meet(figure);
        var feet = boss.Transform.Position;
        boss.Entity.Send(moment);
        game.Step(2);
        Assert.False(CanBeStruck());
        Assert.Equal(feet.Y, boss.Transform.Position.Y, 0.01f);
        boss.SetTuSkillBossChung();
        game.Step(2);
        Assert.True(CanBeStruck());

        bool CanBeStruck() => Physics.Line(new Vector2(Left, feet.Y + 1), new Vector2(feet.X, feet.Y + 1), GameLayers.Enemies).Collider == boss.enemyCollider;
    }

    [Fact]
    public void A_dash_turns_to_the_hero_and_ends_at_his_feet_only_when_it_is_said()
    {
        var (game, boss) = Meet("drum-ogre");
        boss.vanging = true;
        var ogre = (Enemy_BossChuy)boss;
        ogre.Present = ogre.Combo3;
        (ogre.Combo3.turnsAtDash, ogre.Combo3.stopsAtHero) = (false, false);
        boss.dir = new Vector2(1, 0);
        Stand(boss.Transform.Position.X - 0.5f);
        var place = boss.Transform.Position.X;
        boss.Entity.Send("Dash");
        game.Advance(0.2f);
        Assert.InRange(boss.Transform.Position.X, place + 1, place + 3);

        ogre.Combo3.turnsAtDash = ogre.Combo3.stopsAtHero = true;
        place = boss.Transform.Position.X;
        boss.Entity.Send("QuaiDash");
        Stand(place - 0.5f);
        boss.Entity.Send("QuaiDash");
        game.Advance(0.2f);
        Assert.Equal(-1, boss.dir.X);
        Assert.Equal(place, boss.Transform.Position.X, 0.01f);
    }

    [Fact]
    public void Dolls_stand_inside_the_arena_and_never_three_in_a_row_on_one_side()
    {
        var (game, boss) = Meet("paper-tailor");
        boss.vanging = true;
        var tailor = (Enemy_BossCamDao)boss;
        (tailor.Present, tailor.totalBossClone) = (tailor.Skill1, 40);
        boss.Entity.Send("Attack");
        var (seen, sides) = (new HashSet<BossDaoCloneAttack>(), "");
        for (var i = 0; i < 1500; i++)
        {
            Stand(Left);
            game.Step();
            var dolls = Scene.All<BossDaoCloneAttack>();
            seen.IntersectWith(dolls);
            foreach (var doll in dolls.Where(seen.Add))
            {
                Assert.InRange(doll.Transform.Position.X, boss.boOutL.X, boss.boOutR.X);
                sides += tailor.totalRightClone > 0 ? 'r' : 'l';
            }
        }
        Assert.True(sides.Length > 30, sides);
        Assert.DoesNotContain("rrr", sides);
        Assert.DoesNotContain("lll", sides);
    }

    [Fact]
    public void The_usher_cannot_be_touched_below_and_comes_up_under_the_hero()
    {
        var (game, boss) = Meet("last-usher");
        var usher = (Enemy_LichTeleport)boss;
        while (boss.isEnemyWaitUpdate)
            game.Step();
        usher.Sink.wait = 0;
        while (usher.Present != usher.Sink)
            game.Step();
        game.Advance(usher.chuiXuongTime - 0.1f);
        Assert.False(usher.enemyCollider.Running);
        Stand(Left);
        game.Advance(0.2f);
        Assert.Equal(Left, boss.Transform.Position.X, 0.5f);
        Hero.currentHp = 100;
        game.Advance(1);
        Assert.True(usher.enemyCollider.Running);
        Assert.True(Hero.currentHp < 100);
    }

    [Fact]
    public void The_third_step_sends_off_three_rocks_each_larger_than_the_last()
    {
        var (game, boss) = Meet("mount-grumble");
        boss.vanging = true;
        var giant = (Enemy_BossKhongLo)boss;
        giant.Present = giant.Skill1;
        for (var step = 0; step < 3; step++)
        {
            Assert.Empty(Rocks());
            boss.Entity.Send("Attack");
        }
        game.Advance(0.4f);
        var x = boss.Transform.Position.X;
        Assert.Equal([1.5f, 1.75f, 2], Rocks().Select(rock => rock.Scale.X));
        Assert.Equal([1, 2, 3], Rocks().Select(rock => (int)MathF.Round((x - rock.Position.X) / giant.distanceRock)));
    }

    [Theory]
    [InlineData("night-magistrate", "blot")]
    [InlineData("hundredfoot", "thorns")]
    [InlineData("hollow-general", "general-banner")]
    public void What_he_calls_hurts_as_he_does(string figure, string thing)
    {
        var (game, boss) = Meet(figure);
        boss.vanging = true;
        boss.Present = boss switch
        {
            Enemy_BossHades judge => judge.Skill4,
            Enemy_BossDocRetXanh granny => granny.Combo4,
            _ => ((Enemy_BossSamurai)boss).NhayDap,
        };
        boss.Entity.Send("Attack");
        game.Step();
        Assert.Equal(boss.enemyDamage, Scene.All<EnemyColliderDamage>().First(box => box.Name == thing).damage);
    }

    [Fact]
    public void The_weathercock_cannot_be_beaten_before_he_has_moulted()
    {
        var cock = (Enemy_BossZeus)Meet("weathercock").Boss;
        (cock.maxHealth, cock.currentHealth, cock.hpThreadsHold) = (1005, 1005, 100);
        cock.TakeDamage(904);
        Assert.Equal((101, false), (cock.currentHealth, cock.Present == cock.TuLac));
        cock.TakeDamage(1);
        Assert.Equal((101, true), (cock.currentHealth, cock.Present == cock.TuLac));

        // What talents add to an element comes after the amount was looked at.
        (cock.currentHealth, cock.Present) = (1005, null);
        CharacterStats.Instance.talentTangDMGNguyenTo = 100;
        cock.TakeDamageEffect(600, HudStyle.Lua);
        Assert.Equal((101, true), (cock.currentHealth, cock.Present == cock.TuLac));
    }

    [Fact]
    public void The_magistrate_flies_no_farther_than_his_court()
    {
        var (game, boss) = Meet("night-magistrate");
        boss.vanging = true;
        var judge = (Enemy_BossHades)boss;
        while (boss.isEnemyWaitUpdate)
            game.Step();
        boss.Transform.Position = boss.Transform.Position with { X = boss.boOutL.X + 4 };
        boss.dir = new Vector2(-1, 0);
        judge.Present = judge.SkillBay;
        boss.Entity.Send("Dash");
        game.Advance(0.5f);
        Assert.True(boss.Transform.Position.Y > boss.boOutL.Y + 3);
        game.Advance(0.5f);
        Assert.InRange(boss.Transform.Position.X - boss.boOutL.X, 1, 2);
    }

    [Fact]
    public void Nobody_waits_at_the_place_of_a_clone_that_he_has_beaten()
    {
        var (game, boss) = Meet("toad-uncle");
        while (boss.isEnemyWaitUpdate)
            game.Step();
        var clone = Pool.Spawn(Prefabs.Get("clones/thrower"), boss.Transform.Position + new Vector3(8, 0, 0));
        boss.hit = new Hit { Collider = Array.Find(clone.GetAllDown<Collider>(), box => box.Tag == GameTags.PlayerClone) };
        boss.Charge();
        Assert.Equal(clone.Transform.Position.X, boss.target.X, 0.1f);
        clone.Need<HeroClone>().Despawn();
        boss.Charge();
        Assert.Equal(Hero.Transform.Position.X, boss.target.X);
    }

    [Fact]
    public void The_hound_lets_go_of_whoever_stands_at_the_wall()
    {
        var (game, boss) = Meet("three-barks");
        var dog = (Enemy_Ceberus)boss;
        while (boss.isEnemyWaitUpdate || !boss.attacking)
            game.Step();
        var (cornered, free) = (false, 0f);
        while (boss.attacking)
        {
            Stand(boss.boOutR.X - 1);
            game.Step();
            var away = Hero.Transform.Position.X - boss.Transform.Position.X;
            cornered |= away < dog.blockSkillDistance;
            free = cornered ? Math.Max(free, away) : 0;
        }
        Assert.InRange(free, dog.ramAttackDistance - 1, dog.ramAttackDistance + 1);
    }

    [Fact]
    public void The_hound_calls_no_pup_behind_the_wall()
    {
        var (game, boss) = Meet("three-barks");
        while (boss.isEnemyWaitUpdate)
            game.Step();
        Stand(boss.boOutL.X + 1);
        boss.Transform.Position = boss.Transform.Position with { X = boss.boOutL.X + 3 };
        boss.Present = ((Enemy_Ceberus)boss).GoiCho;
        boss.Entity.Send("Attack");
        game.Step();
        var pups = Scene.All<EnemyGround>().Where(enemy => enemy != boss).ToArray();
        Assert.Equal(2, pups.Length);
        Assert.All(pups, pup => Assert.InRange(pup.Transform.Position.X, boss.boOutL.X + 0.5f, boss.boOutR.X));
    }

    /// <summary>The skill with this place in his order, and what he does when the hero stands exactly at its limit.</summary>
    [Theory]
    [InlineData("lion-cousins", 0, 5, "Melee")]
    [InlineData("weathercock", 0, 14, "Skill1")]
    [InlineData("night-magistrate", 2, 12, "Bay")]
    public void Whoever_stands_exactly_at_the_limit_is_near(string figure, int skill, float distance, string movement)
    {
        var boss = Fight(figure);
        boss.currentSkill = skill;
        boss.Transform.Position = Hero.Transform.Position + new Vector3(distance, 0, 0);
        boss.ChargeToAttack();
        Assert.Equal(movement, boss.Present?.movement);
    }

    [Fact]
    public void The_lion_breathes_from_where_it_began_and_its_claws_take_turns_across_combos()
    {
        var lion = (Enemy_Chimera)Fight("lion-cousins");
        lion.Present = lion.Breath;
        lion.Breath.begins!();
        lion.Entity.Send("Attack");
        lion.Transform.Position += new Vector3(3, 0, 0);
        lion.dir = -lion.dir;
        lion.Entity.Send("Attack");
        var blasts = Scene.All<DanBell>();
        Assert.Equal(2, blasts.Length);
        Assert.Equal(blasts[0].Transform.Position, blasts[1].Transform.Position);
        Assert.Equal(blasts[0].Transform.Angles, blasts[1].Transform.Angles);

        lion.Present = lion.Claws;
        var hands = "";
        for (var i = 0; i < 6; i++)
        {
            lion.currentHit = i % 3;
            lion.slashChimeraLeft.Active = lion.slashChimeraRight.Active = lion.Claws.box!.Active = false;
            lion.Entity.Send("Attack");
            Assert.True(lion.Claws.box.Active);
            hands += lion.slashChimeraLeft.Active ? 'l' : 'r';
        }
        Assert.Equal("rlrlrl", hands);
    }

    /// <summary>Clips may strike more often than today's do.</summary>
    [Fact]
    public void One_blow_more_than_there_are_cuts_goes_on_with_the_last()
    {
        var judge = (Enemy_BossHades)Fight("night-magistrate");
        judge.Present = judge.Combo1;
        for (var i = 0; i < 4; i++)
            judge.Entity.Send("Attack");
        judge.redWaveVFX.Active = false;
        judge.Entity.Send("Attack");
        Assert.True(judge.redWaveVFX.Active);
        Dispose();

        var tailor = (Enemy_BossCamDao)Fight("paper-tailor");
        foreach (var combo in (ReadOnlySpan<BossSkill>)[tailor.Combo1, tailor.Combo2])
        {
            (tailor.Present, tailor.currentHit) = (combo, 4);
            tailor.comboSlashRight.SetDisable();
            tailor.Entity.Send("Attack");
            Assert.True(tailor.comboSlashRight.Entity.Active);
        }
    }

    [Fact]
    public void The_usher_rests_when_he_would_sink_and_nobody_is_there()
    {
        var usher = (Enemy_LichTeleport)Fight("last-usher");
        usher.Sink.wait = 0;
        usher.Transform.Position = usher.Transform.Position with { X = usher.boOutL.X + 3 };
        Stand(usher.boOutL.X - 1);
        usher.ChargeToAttack();
        Assert.Equal((false, usher.teleportCoolDown), (usher.attacking, usher.Sink.wait));
    }

    /// <summary>Marks show where: the middle one flies at him, also when he stands under the hand, unless he is higher than it.</summary>
    [Theory]
    [InlineData(6, 0, true)]
    [InlineData(1, 0, true)]
    [InlineData(6, 5, false)]
    public void The_weathercock_hurls_his_vanes_at_the_hero(float away, float high, bool atHim)
    {
        var cock = (Enemy_BossZeus)Fight("weathercock");
        Stand(cock.Transform.Position.X + (cock.LooksRight ? away : -away));
        Hero.Transform.Position += new Vector3(0, high, 0);
        cock.SetEnemyTargetPos();
        var hand = cock.summonPoint.Transform;
        cock.Present = cock.LightningThunderBlade;
        cock.Entity.Send("Attack");
        var slants = Scene.All<SpamDanZeus>().Select(vane => vane.Transform.Right.Y).Order().ToArray();
        Assert.Equal(hand.Right.Y, slants[1], 3);
        Assert.Equal(atHim, IsAimedAtHero(hand));
    }

    /// <summary>In his court whoever stands under his hand is spared.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void The_magistrate_throws_only_ahead_when_it_is_said(bool onlyAhead)
    {
        var judge = (Enemy_BossHades)Fight("night-magistrate");
        judge.throwsOnlyAhead = onlyAhead;
        Stand(judge.Transform.Position.X + judge.dir.X);
        judge.Present = judge.SkillBayDap;
        judge.Entity.Send("Attack");
        var seal = Assert.Single(Scene.All<SpamDanMuiTen>()).Transform;
        Assert.Equal((onlyAhead, !onlyAhead), (seal.Right.X * judge.dir.X > 0, IsAimedAtHero(seal)));
    }

    /// <summary>At his feet or at him.</summary>
    private static bool IsAimedAtHero(Transform hand) =>
        Vector2.Dot(Vector2.Normalize((Hero.Transform.Position - hand.Position).Flat()), hand.Right.Flat()) > 0.9f;

    /// <summary>Whoever writes down no skills has a boss with his other ones.</summary>
    [Theory]
    [InlineData("toad-uncle")]
    [InlineData("hundredfoot")]
    [InlineData("last-usher")]
    [InlineData("night-magistrate")]
    public void Out_of_an_empty_list_he_chooses_nothing(string figure)
    {
        const float seconds = 12;
        var (game, boss) = Meet(figure);
        if (boss is ShufflingBoss shuffling)
            shuffling.skillList = [];
        else if (boss is Enemy_LichTeleport lich)
            lich.skillList = [];
        else
            ((Enemy_BossHades)boss).skillList = [];
        for (var end = Time.Now + seconds; Time.Now < end; game.Step())
            Stand(Inside);
        Assert.Equal(0, Log.ErrorCount);
    }

    /// <summary>Her tree comes in its own time, and never in turn.</summary>
    [Fact]
    public void An_entry_that_Granny_does_not_know_holds_her_list()
    {
        var (game, boss) = Meet("hundredfoot");
        var granny = (Enemy_BossDocRetXanh)boss;
        while (boss.isEnemyWaitUpdate)
            game.Step();
        granny.Combo4.wait = granny.Combo5.wait = 99;
        granny.skillList = [CamChuySkill.Combo4, CamChuySkill.Combo2];
        Stand(boss.Transform.Position.X - 4);
        boss.ChargeToAttack();
        Assert.Equal((false, 0), (boss.attacking, boss.currentSkill));
    }

    [Theory]
    [InlineData("bell-abbot")]
    [InlineData("night-magistrate")]
    public void Whoever_has_fallen_begins_nothing_more(string figure)
    {
        var (game, boss) = Meet(figure);
        while (boss.isEnemyWaitUpdate)
            game.Step();
        Stand(boss.Transform.Position.X - 4);
        boss.currentHealth = 0;
        boss.ChargeToAttack();
        Assert.False(boss.attacking);
    }

    [Theory, InlineData(1), InlineData(-1)]
    public void Whirligig_stands_still_at_either_wall(int side)
    {
        var lady = Fight("whirligig");
        var wall = side > 0 ? lady.boOutR.X : lady.boOutL.X;
        lady.Transform.Position = lady.Transform.Position with { X = wall - side };
        lady.dir = new Vector2(side, 0);
        for (var i = 0; i < 10; i++)
        {
            (lady.currentSpeed, lady.dashTimer) = (11, 1);
            _game.Step();
            Assert.Equal(wall - side, lady.Transform.Position.X, 0.01f);
        }
    }

    // ---- ice ----

    /// <summary>Ice holds back his movement, at whose end he would turn gold and the last feathers fall.</summary>
    [Fact]
    public void Whom_ice_holds_while_he_moults_comes_back_in_gold()
    {
        var cock = (Enemy_BossZeus)Fight("weathercock");
        cock.TakeDamage(cock.maxHealth);
        _game.Advance(1);
        Assert.True(cock.tuVFXSystem[0].Loop);
        cock.freezeTimer = 0;
        cock.EnemyFreeze();
        cock.freezeTimer = cock.TuLac.seconds;
        while (cock.Present == cock.TuLac)
            _game.Step();
        Assert.NotEqual(cock.vang, cock.renderer.Material);
        while (cock.isFreeze)
            _game.Step();
        Assert.Equal((cock.vang, false), (cock.renderer.Material, cock.tuVFXSystem[0].Loop));
    }

    /// <summary>He has just crouched to dash.</summary>
    [Fact]
    public void The_Burnt_Act_does_not_move_within_the_ice()
    {
        var act = (Enemy_BossLua)Fight("burnt-act");
        act.GroundFire.wait = 99;
        Stand(act.Transform.Position.X - 11);
        act.ChargeToAttack();
        Assert.Equal(act.DashLua, act.Present);
        act.EnemyFreeze();
        while (act.isFreeze)
        {
            Assert.Equal(0, act.animator.Speed);
            _game.Step();
        }
        Assert.Equal(1, act.animator.Speed);
    }

    [Fact]
    public void Lightning_that_still_strikes_is_not_called_again()
    {
        var cock = (Enemy_BossZeus)Fight("weathercock");
        cock.Present = cock.GoiSet3Lan;
        cock.Entity.Send("Attack");
        cock.Entity.Send("Attack");
        Assert.Single(Scene.All<EnemyColliderDamage>(), box => box.Name == "cock-strike");
    }

    /// <summary>A hound that doesn't skid bites all the way.</summary>
    [Fact]
    public void The_hound_can_turn_with_its_teeth_bared()
    {
        var (game, boss) = Meet("three-barks");
        var dog = (Enemy_Ceberus)boss;
        dog.turnSeconds = 0;
        while (!dog.colliderMelee.Active)
            game.Step();
        var (turns, side) = (0, dog.dir.X);
        for (var end = Time.Now + 4; Time.Now < end; game.Step())
        {
            Stand(26);
            Assert.True(dog.colliderMelee.Active);
            if (dog.dir.X != side)
                turns++;
            side = dog.dir.X;
        }
        Assert.InRange(turns, 2, 4);
    }

    /// <summary>What a clip calls takes the place of what he does; but it doesn't end his charge.</summary>
    [Theory]
    [InlineData("night-magistrate", "Jump", "Jump")]
    [InlineData("three-barks", "GoiLua", "GoiLua")]
    [InlineData("burnt-act", "GoiLua", "Fire")]
    public void A_clip_can_begin_a_skill(string figure, string message, string movement)
    {
        var boss = Fight(figure);
        boss.Entity.Send(message);
        Assert.Equal(movement, boss.Present?.movement);
        boss.Run(boss.SkillTuChungCuaBoss());
        _game.Step();
        boss.Entity.Send(message);
        Assert.Equal((true, null), (boss.isTuSkillChung, boss.Present));
    }

    /// <summary>His fight has begun, and he does nothing by himself.</summary>
    private ArenaBoss Fight(string figure)
    {
        (_game, var boss) = Meet(figure);
        while (boss.isEnemyWaitUpdate)
            _game.Step();
        boss.vanging = true;
        return boss;
    }

    private static IEnumerable<Transform> Rocks() =>
        Scene.All<EnemyColliderDamage>().Where(box => box.Entity.Name == "mount-slab").Select(box => box.Transform).OrderBy(rock => rock.Scale.X);
}
