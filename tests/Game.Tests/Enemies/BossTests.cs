namespace Duskfable.Game.Tests.Enemies;

/// <summary>What holds for every boss: he comes in, wakes when his bar is full, keeps to his arena, and opens the way out once.</summary>
public sealed class BossTests : BossPlay
{
    private const int LongestStand = 60;

    private static readonly Action<EnemyBase>[] Blows =
    [
        boss => boss.TakeShot(Tough),
        boss => boss.Entity.Send("DashOver2", Hero.Transform.Position),
        boss => boss.Entity.Send("DashOver"),
        boss => boss.HitCloneHoacAbilityBullet(Tough),
        boss => boss.TakeDamageEffect(Tough, HudStyle.Lua),
    ];

    public static TheoryData<string, int> Deaths
    {
        get
        {
            var deaths = new TheoryData<string, int>();
            foreach (var figure in BossArena.Figures)
                for (var blow = 0; blow < Blows.Length; blow++)
                    deaths.Add(figure, blow);
            return deaths;
        }
    }

    [Theory, MemberData(nameof(Deaths))]
    public void His_death_opens_the_way_out_once(string figure, int blow)
    {
        var (game, boss) = Meet(figure);
        CharacterStatsInGame.Instance.playerDMG = Tough;
        var deaths = 0;
        boss.onDeath.Add(() => deaths++);
        while (boss.isEnemyWaitUpdate)
            game.Step();
        if (boss is Enemy_BossZeus { TuLac.seconds: var moulting })
        {
            // He must be beaten twice, and feels nothing in between.
            Blows[blow](boss);
            game.Advance(1);
            Blows[blow](boss);
            game.Advance(moulting);
            Assert.Equal((0, boss.maxHealth), (deaths, boss.currentHealth));
        }
        Blows[blow](boss);
        Assert.True(boss.currentHealth <= 0);
        Blows[(blow + 1) % Blows.Length](boss);
        game.Advance(4.5f);
        Assert.Equal((1, 3), (deaths, MainEventsLog.Instance.newScroll));
        if (boss is OrochiBoss)
        {
            // After the last one comes the end of the tale.
            game.Advance(2);
            Assert.Equal((LastStoryScene.Name, 0), (Scene.Name, Log.ErrorCount));
            return;
        }
        if (boss is LegacyBoss)
        {
            // With the older ones it is over by itself.
            game.Advance(11);
            Assert.True(MainEventsLog.Instance.FinishCavas.Active);
            Assert.Equal(0, Log.ErrorCount);
            return;
        }
        Assert.False(boss.Entity.Active);

        // Whoever sat down is heard first.
        var gate = Assert.Single(Scene.All<CongChao>(withInactive: true)).Entity;
        Assert.Equal(boss.Get<AfterFight>() is null, gate.Active);
        Stand(boss.Transform.Position.X);
        game.Advance(1);
        for (var line = 0; !gate.Active && line < 40; line++)
        {
            game.Click("Next");
            game.Advance(0.2f);
        }
        Assert.True(gate.Active);
        Assert.Equal(0, Log.ErrorCount);
    }

    [Fact]
    public void His_bar_shows_his_health_and_his_dashes_end_before_the_wall()
    {
        var (game, boss) = Meet("bell-abbot");
        Assert.True(boss.isEnemyWaitUpdate);
        game.Advance(1.3f);
        Assert.Equal((false, 1), (boss.isEnemyWaitUpdate, boss.thanhMauToBoss.Fill));
        boss.TakeDamage(boss.maxHealth / 4);
        Assert.Equal(0.75f, boss.thanhMauToBoss.Fill, 0.01f);

        boss.vanging = true;
        boss.dir = new Vector2(1, 0);
        (boss.currentSpeed, boss.dashTimer) = (30, 3);
        game.Advance(2);
        Assert.InRange(boss.boOutR.X - boss.Transform.Position.X, 0.6f, 2);
        // Only the border ahead holds him: thrown back he would pass the other one.
        boss.dir = new Vector2(-1, 0);
        var place = boss.Transform.Position.X;
        boss.Entity.Send("NgaNgua");
        game.Advance(0.05f);
        Assert.True(boss.Transform.Position.X > place);

        // Whoever flees behind him has so much room.
        boss.wallGap = 4;
        boss.Transform.Position = boss.Transform.Position with { X = boss.boOutR.X - 6 };
        boss.Entity.Send("NgaNgua");
        game.Advance(0.3f);
        Assert.Equal(boss.wallGap, boss.boOutR.X - boss.Transform.Position.X, 0.01f);
    }

    /// <summary>Bats may have followed him in.</summary>
    [Fact]
    public void Nobody_hurts_whoever_can_only_watch_him_come_in()
    {
        var (game, _) = Meet("hundredfoot");
        Assert.False(MainEventsLog.Instance.HasControl);
        // Nor does he flicker, as he does after a fall.
        var figures = Hero.Entity.GetAllDown<Puppet>();
        for (var i = 0; i < 20; i++, game.Step())
            Assert.All(figures, static figure => Assert.Null(figure.Material));
        Hero.NinjaTakeDamage(100, default, null, false);
        Assert.Equal(Tough, Hero.currentHp);

        while (!MainEventsLog.Instance.HasControl)
            game.Step();
        game.Advance(1);
        Hero.NinjaTakeDamage(100, default, null, false);
        Assert.True(Hero.currentHp < Tough);
    }

    /// <summary>The stage is slow just then, and his shots are not.</summary>
    [Fact]
    public void What_still_flies_takes_no_victory_away()
    {
        var (game, boss) = Meet("bell-abbot");
        while (boss.isEnemyWaitUpdate)
            game.Step();
        game.Advance(1);
        boss.onDeath.Add(() => Hero.NinjaTakeDamage(2 * Tough, default, null, false));
        boss.TakeDamage(Tough);
        game.Step(2);
        Assert.Equal((true, false), (boss.isAlreadyDie, Hero.isDieing));
    }

    public static TheoryData<string> Figures => [.. BossArena.Figures];
    public static TheoryData<string> Gathering => [.. BossArena.Figures.Except(["tiger-captain", "moon-hare", "gate-left", "gate-right", "boss"])];

    [Theory, MemberData(nameof(Figures))]
    public void Whoever_stands_still_falls(string figure) => Wait(figure, "stands still before him", static _ => { });

    [Theory, MemberData(nameof(Figures))]
    public void Nobody_is_safe_beneath_him(string figure) => Wait(figure, "stands in him", static boss =>
    {
        if (!boss.attacking && !Hero.isDieing)
            Hero.Transform.Position = Hero.Transform.Position with { X = boss.Transform.Position.X - 0.8f };
    });

    [Theory, MemberData(nameof(Figures))]
    public void Nobody_is_safe_over_his_head(string figure) => Wait(figure, "hangs over his head (StrikesAbove)", static boss =>
    {
        // Where a blade just reaches him.
        if (!Hero.isDieing)
            Hero.Transform.Position = boss.Transform.Position + new Vector3(0, Math.Max(boss.yOffSetHudHP - 1, 4), 0);
    });

    /// <summary>Beside his shoulders, and over his head when it is too late to leave.</summary>
    [Theory]
    [InlineData(3.2f, 1)]
    [InlineData(0, 0.3f)]
    public void Whoever_leaps_over_him_is_not_struck_from_below(float beside, float before)
    {
        const float seconds = 25;
        const float high = 5.5f;
        var (game, boss) = Meet("drum-ogre");
        while (boss.isEnemyWaitUpdate)
            game.Step();
        var omens = Array.FindAll(Scene.All<BlowOmen>(), omen => omen.isAbove);
        Assert.NotEmpty(omens);
        for (var end = Time.Now + seconds; Time.Now < end; game.Step())
        {
            Stand(boss.Transform.Position.X + (boss.LooksRight ? 4 : -4));
            if (Array.Exists(omens, omen => omen.clip == boss.animator.Playing && boss.animator.Until(omen.moment, omen.strike) is > 0 and var left && left < before))
                Hero.Transform.Position = boss.Transform.Position + new Vector3(beside, high, 0);
            Assert.DoesNotContain(omens, omen => omen.blow is { ActiveInScene: true });
        }
    }

    /// <summary>Whoever has seen the mark of a blow steps behind him. Then he may not turn any more.</summary>
    [Theory, MemberData(nameof(Figures))]
    public void He_strikes_where_his_mark_has_been_seen(string figure)
    {
        const float seconds = 40;
        const float seen = 0.27f;
        var (game, boss) = Meet(figure);
        while (boss.isEnemyWaitUpdate)
            game.Step();
        var marks = Array.FindAll(Scene.All<BlowOmen>(), omen => omen is { isAbove: false, turns: false } && omen.Entity.Parent == boss.MySpriteOBJ);
        var (lefts, shown) = (new float[marks.Length], new float[marks.Length]);
        for (var end = Time.Now + seconds; Time.Now < end;)
        {
            for (var i = 0; i < marks.Length; i++)
            {
                // With more time left than before it announces the next blow.
                shown[i] = marks[i].Left > 0 && marks[i].Left < lefts[i] ? shown[i] + Time.StepDelta : 0;
                lefts[i] = marks[i].Left;
            }
            var mark = Array.FindIndex(shown, time => time > seen);
            var looksRight = boss.LooksRight;
            if (mark >= 0)
                Stand(boss.Transform.Position.X + (looksRight ? -2 : 2));
            game.Step();
            if (mark >= 0 && marks[mark].Left > 0)
                Assert.True(boss.LooksRight == looksRight, $"{figure} turns {marks[mark].Left:0.00} s before the blow of {marks[mark].clip}");
        }
    }

    /// <summary>Neither his lunges nor his turns move them: whoever has seen a mark can trust it.</summary>
    [Theory, MemberData(nameof(Figures))]
    public void His_marks_stay_where_they_have_been_seen(string figure)
    {
        const float seconds = 50;
        const float jump = 0.8f;
        var (game, boss) = Meet(figure);
        while (boss.isEnemyWaitUpdate)
            game.Step();
        var marks = Array.FindAll(Scene.All<BlowOmen>(), omen => !omen.isAbove);
        var places = new float?[marks.Length];
        for (var (end, next, stands) = (Time.Now + seconds, 0f, Inside); Time.Now < end;)
        {
            if (Time.Now > next)
            {
                next = Time.Now + 5;
                stands = Inside + Rng.Float(0, 12);
                Array.Clear(places);
            }
            Stand(stands);
            game.Step();
            for (var i = 0; i < marks.Length; i++)
            {
                var (mark, last) = (marks[i], places[i]);
                places[i] = mark.Left > 0 ? mark.picture.Position.X : null;
                Assert.False(MathF.Abs((places[i] - last) ?? 0) > jump, $"The mark of {mark.clip} jumps {mark.Left:0.00} s before the blow");
            }
        }
    }

    /// <summary>However far a cut reaches, something of it is drawn there; a mark alone isn't enough.</summary>
    [Theory, MemberData(nameof(Figures))]
    public void Whom_his_cut_finds_sees_it_reach_him(string figure)
    {
        const float seconds = 80;
        const float beside = 0.5f;
        var (game, boss) = Meet(figure);
        while (boss.isEnemyWaitUpdate)
            game.Step();
        for (var (end, next, stands) = (Time.Now + seconds, 0f, Inside); Time.Now < end;)
        {
            if (Time.Now > next)
            {
                next = Time.Now + 2;
                stands = boss.Transform.Position.X + Rng.Float(-8, 8);
            }
            Stand(Math.Clamp(stands, boss.boOutL.X + 1, boss.boOutR.X - 1));
            boss.hit = default;
            game.Step();
            if (Hero.currentHp == Tough || boss.hit.Collider?.Tag is not (GameTags.Player or GameTags.Soul))
                continue;
            var place = Hero.Transform.Position.Flat();
            var half = NinjaMovementScript.BodySize / 2 + new Vector2(beside);
            var body = new Bounds(place - half, place + half);
            Assert.True(Array.Exists(Scene.All<Renderer>(), thing => IsHis(thing) && thing.Bounds.Overlaps(body)),
                $"{boss.animator.Playing} cuts {MathF.Abs(place.X - boss.Transform.Position.X):0.0} units away, where nothing is drawn (TraceWay)");
        }

        static bool IsHis(Renderer thing) => thing is Puppet or SpriteRenderer { Sprite.Name: ['b', 'o', 's', 's', 'e', 's', '/', ..] }
            && thing.Running && thing.Entity.GetUp<NinjaMovementScript>() is null && thing.Entity.GetUp<Omen>() is null;
    }

    /// <summary>He begins his three blows with a turn.</summary>
    [Fact]
    public void Who_has_stepped_behind_Old_Rumble_is_marked_before_he_turns()
    {
        var (game, boss) = Meet("drum-ogre");
        while (boss.animator.Playing != "Combo2")
        {
            Stand(boss.Transform.Position.X + (boss.LooksRight ? 3 : -3));
            game.Step();
        }
        var side = boss.LooksRight ? -1 : 1;
        Stand(boss.Transform.Position.X + side * 3);
        game.Step();
        Assert.Equal(side, boss.LooksRight ? -1 : 1);
        var mark = Assert.Single(Scene.All<BlowOmen>(), omen => omen.Left > 0);
        Assert.Equal(side, MathF.Sign(mark.picture.Right.X));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whom_Captain_Stripes_has_roared_down_gets_up_in_time_to_leap_over_his_kick(bool leaps)
    {
        const string pounce = "Attack1";
        const float away = 7;
        const float reflexes = 0.3f;
        var (game, boss) = Meet("tiger-captain");
        while (boss.isEnemyWaitUpdate)
            game.Step();
        // With the wall behind him he isn't thrown out of its reach.
        boss.Transform.Position = boss.Transform.Position with { X = boss.boOutL.X + away + 2 };
        while (boss.animator.Playing != pounce)
        {
            Stand(boss.Transform.Position.X - away);
            game.Step();
        }
        while (!Hero.ngaNgua)
            game.Step();
        while (Hero.ngaNgua)
            game.Step();
        game.Advance(reflexes);
        if (leaps)
            game.Press(Keys.A);
        while (boss.animator.Playing == pounce)
            game.Step();
        Assert.Equal(leaps, Hero.currentHp == Tough);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(0.6f, true)]
    public void At_the_end_of_his_way_he_turns_at_once_or_gathers_himself(float turnSeconds, bool lowers)
    {
        var (game, boss) = Meet("gate-left");
        var leaf = (Boss3)boss;
        leaf.turnSeconds = turnSeconds;
        while (!leaf.gate!.Active)
            Step();
        var (turns, lowered) = (0, false);
        for (var end = Time.Now + leaf.DayKhienTime - 0.1f; Time.Now < end;)
        {
            var side = leaf.dir.X;
            Step();
            turns += leaf.dir.X != side ? 1 : 0;
            lowered |= !leaf.gate.Active;
        }
        Assert.Equal((true, lowers), (turns > 0, lowered));

        void Step()
        {
            Stand(Inside);
            game.Step();
        }
    }

    /// <summary>What he ploughs with may be nothing but himself.</summary>
    [Fact]
    public void A_leaf_that_bows_as_it_ploughs_raises_no_more_dust()
    {
        var (game, boss) = Meet("gate-left");
        var leaf = (Boss3)boss;
        leaf.gate = null;
        while (!leaf.relay!.datda.Active)
        {
            Stand(Inside);
            game.Step();
        }
        game.Advance(0.5f);
        leaf.TakeDamage(leaf.currentHealth - 1);
        Assert.Equal((true, false), (leaf.stunning, leaf.relay.datda.Active));
        Assert.Equal(0, Log.ErrorCount);
    }

    [Fact]
    public void Whoever_stays_under_the_gate_is_pushed_in()
    {
        const float underTheGate = 11.5f;
        var (game, boss) = Meet("hollow-general");
        while (boss.isEnemyWaitUpdate)
            game.Step();
        Stand(underTheGate);
        game.Advance(3);
        Assert.True(Hero.Transform.Position.X > underTheGate + 1.5f);
    }

    /// <summary>Out there nobody could beat him, and nothing leads back.</summary>
    [Fact]
    public void Nobody_dashes_from_a_plank_over_the_end_of_his_hall()
    {
        const float highestLeap = 13.5f;
        var (game, boss) = Meet("burnt-act");
        while (boss.isEnemyWaitUpdate)
            game.Step();
        var end = boss.boOutR.X;
        Stand(end - 2);
        Hero.Transform.Position += new Vector3(0, highestLeap, 0);
        game.Press(Keys.Right);
        game.Step(2);
        game.Press(Keys.D);
        game.Advance(2);
        Assert.InRange(Hero.Transform.Position.X, end - 2, end + 1);
    }

    /// <summary>A throw, a clone, a flame and darkness that is critical, each as strong as a hero gets.</summary>
    [Theory]
    [InlineData("bell-abbot")]
    [InlineData("hollow-general")]
    [InlineData("weathercock")]
    public void In_hard_mode_he_counts_blows_and_his_bar_shows_them(string figure)
    {
        var (game, boss) = Meet(figure, isHard: true);
        while (boss.isEnemyWaitUpdate)
            game.Step();
        foreach (var blow in (ReadOnlySpan<int>)[0, 3, 4])
            Blows[blow](boss);
        CharacterStats.Instance.isDarkDMGCritTramPhanTram = true;
        CharacterStatsInGame.Instance.playerCritDMG = 3;
        boss.TakeDamageEffect(Tough, HudStyle.Dark);
        Assert.Equal(boss.maxHealth - 4, boss.currentHealth);
        Assert.Equal((float)boss.currentHealth / boss.maxHealth, boss.thanhMauToBoss.Fill);
    }

    [Fact]
    public void With_his_first_skill_he_introduces_himself_and_then_threatens_now_and_again()
    {
        var (game, boss) = Meet("hollow-general");
        boss.vanging = true;
        var voice = boss.voice!;
        var said = new List<string>();
        foreach (var wait in (ReadOnlySpan<float>)[0, 2.8f, 0.4f, 1.8f, 0.4f, 9.8f])
        {
            game.Advance(wait);
            voice.audioSourceVoice.Clip = null;
            voice.KeuAttack();
            var line = voice.audioSourceVoice.Clip;
            said.Add(line is null ? "" : voice.ClipXuatHien.Contains(line) ? "appears" : "attacks");
        }
        Assert.Equal(["appears", "", "attacks", "", "attacks", "appears"], said);
    }

    [Theory]
    [InlineData("bell-abbot", true)]
    [InlineData("tiger-captain", false)]
    public void Half_beaten_he_gathers_power_once_but_not_if_he_is_one_of_the_older(string figure, bool gathers)
    {
        var (game, boss) = Meet(figure);
        while (boss.isEnemyWaitUpdate)
            game.Step();
        if (boss is LegacyBoss older)
            older.hp = 100;
        while (boss.currentHealth >= boss.maxHealth / 2)
            boss.TakeDamage(boss.maxHealth / 100);
        game.Advance(4);
        Assert.False(boss.isAlreadyDie);
        Assert.Equal(gathers, boss.isTuSkillChung);
        if (!gathers)
            return;
        Assert.Single(Scene.All<DamageTrigger>()).TakeShot(Tough);
        game.Advance(5);
        for (var end = Time.Now + 12; Time.Now < end; game.Step())
            Assert.False(boss.isTuSkillChung);
    }

    [Theory]
    [InlineData("hollow-general")]
    [InlineData("tiger-captain")]
    [InlineData("weathercock")]
    public void From_the_doorway_nobody_reaches_him_and_he_keeps_to_his_arena(string figure)
    {
        var (game, boss) = Meet(figure);
        while (boss.isEnemyWaitUpdate)
            game.Step();
        var border = boss.boOutL;
        Stand(border.X - 0.3f);
        boss.TakeShot(Tough);
        // Nor does his pet, or a blast.
        boss.HitNormal();
        boss.Exp();
        Assert.False(boss is Enemy_BossZeus cock && cock.Present == cock.TuLac);
        game.Advance(2);
        Assert.Equal((boss.maxHealth, border), (boss.currentHealth, boss.boOutL));
    }

    /// <summary>At his fall the game holds its breath, and that ends behind the pause.</summary>
    [Fact]
    public void Who_wants_a_rest_right_after_his_fall_has_it()
    {
        var (game, boss) = Meet("bell-abbot");
        while (boss.isEnemyWaitUpdate)
            game.Step();
        Blows[0](boss);
        game.Step(3);
        Assert.InRange(Time.Scale, 0.1f, 0.5f);
        game.Press(Keys.Escape);
        game.Step();
        game.Release(Keys.Escape);
        game.Advance(1);
        Assert.Equal((true, 0), (MainEventsLog.Instance.PauseCanvas.Active, Time.Scale));
        MainEventsLog.Instance.Resume();
        Assert.Equal(1, Time.Scale);
    }

    /// <summary>Also when the boss burns on while the board is there already.</summary>
    [Theory]
    [InlineData("bell-abbot", 0.2f)]
    [InlineData("bell-abbot", 1.2f)]
    [InlineData("tiger-captain", 4)]
    public void Whoever_falls_with_him_on_his_last_life_gets_up_and_has_won(string figure, float later)
    {
        var (game, boss) = Meet(figure);
        var stage = MainEventsLog.Instance;
        while (boss.isEnemyWaitUpdate)
            game.Step();
        stage.Life = 1;
        Hero.NinjaBiMuoiDot();
        game.Advance(later);
        Assert.Equal((true, 0f, later > 2), (Hero.isDieing, stage.Life, stage.GameOverCanvas.Active));
        Blows[0](boss);
        game.Advance(8);
        Assert.False(Hero.isDieing || stage.HoiSinhCanvas.Active || stage.GameOverCanvas.Active);
        Assert.True(boss is LegacyBoss ? stage.FinishCavas.Active : Assert.Single(Scene.All<CongChao>(withInactive: true)).Entity.Active);
    }

    private void Wait(string figure, string place, Action<ArenaBoss> move)
    {
        var (game, boss) = Meet(figure);
        Hero.currentHp = CharacterStats.Instance.playerHP;
        while (boss.isEnemyWaitUpdate)
            game.Step();
        var end = Time.Now + LongestStand;
        while (!Hero.isDieing && Time.Now < end)
        {
            move(boss);
            game.Step();
        }
        Assert.True(Hero.isDieing, $"No blow reaches whoever {place} often or hard enough: after {LongestStand} s he still has {Hero.currentHp} of {CharacterStats.Instance.playerHP} health.");
    }

    [Theory, MemberData(nameof(Gathering))]
    public void His_charge_is_seen_and_can_be_broken(string figure)
    {
        var (game, boss) = Meet(figure);
        boss.vanging = true;
        boss.Run(boss.SkillTuChungCuaBoss());
        game.Advance(1);
        Assert.True(boss.SkillChargeBarObject.Active);
        Assert.InRange(boss.skillChargeBar.Fill, 0.05f, 0.15f);
        boss.TakeDamageEffect(10, HudStyle.Lua);
        Assert.Equal(boss.maxHealth, boss.currentHealth);

        Assert.Single(Scene.All<DamageTrigger>()).TakeShot(Tough);
        game.Advance(1);
        Assert.False(boss.SkillChargeBarObject.Active);
        game.Advance(3);
        Assert.False(boss.isTuSkillChung || boss.attacking);
        Assert.Equal(0, Log.ErrorCount);
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(1)]
    public void What_feeds_his_charge_never_hangs_in_a_wall(int side)
    {
        var (_, boss) = Meet("lion-cousins");
        var wall = side < 0 ? boss.boOutL.X : boss.boOutR.X;
        boss.Transform.Position = boss.Transform.Position with { X = wall - 2.5f * side };
        Stand(wall - side);
        boss.SetTuSkillBossChung();
        boss.skillTuObjects!.Active = true;
        Assert.InRange(Assert.Single(Scene.All<DamageTrigger>()).Transform.Position.X, boss.boOutL.X, boss.boOutR.X);
    }
}
