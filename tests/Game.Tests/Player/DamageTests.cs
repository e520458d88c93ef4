namespace Duskfable.Game.Tests.Player;

/// <summary>What hurts the hero, when it does not, and how he dies and comes back.</summary>
public sealed class DamageTests : DojoPlay
{
    private static readonly Action[] Harms =
    [
        () => Hero.NinjaTakeDamgeNoRandom(100, Place, null, false, false),
        () => Hero.NinjaBiTrapDam(default),
        () => Hero.NinjaBiXien(100),
        () => Hero.NinjaBiXienChacChet(),
        () => Hero.NinjaBiBan(),
        () => Hero.NinjaBiDinhDoc(),
        () => Hero.NinjaDiesKillZone(),
        () => Hero.NinjaTakeDamageOneHit(),
    ];

    private static CharacterStatsInGame Numbers => CharacterStatsInGame.Instance;
    private static MainEventsLog Stage => MainEventsLog.Instance;

    public DamageTests()
    {
        Put(8, 3.8f);
        (Numbers.maxHp, Numbers.damageReduced, Numbers.playerEvasion) = (1000, 0, -1);
        Hero.tgbv = 0;
        Hero.BVed = false;
        Hero.currentHp = 1000;
    }

    /// <summary>
    /// A hit, a trap, a spear, a deadly spear, a shot, poison, the abyss and a blow that kills: he is hurt, dies, loses his ring, or
    /// nothing happens.
    /// </summary>
    [Theory]
    [InlineData("free", "hurt hurt hurt hurt hurt dies dies dies")]
    [InlineData("protected", "- - - - - - dies dies")]
    [InlineData("dashing", "- hurt - hurt - dies dies dies")]
    [InlineData("transformed", "- hurt hurt - hurt dies dies dies")]
    [InlineData("ring", "ring hurt hurt hurt hurt dies dies dies")]
    [InlineData("gone", "- - - - - - - -")]
    public void Each_harm_respects_what_he_is_doing(string state, string expected)
    {
        if (state == "gone")
            Hero.CongBai1(Hero.Entity);
        Assert.Equal(expected, string.Join(' ', Harms.Select(harm => Suffer(harm, state))));
    }

    private static string Suffer(Action harm, string state)
    {
        (Hero.currentHp, Hero.isDieing, Hero.timeBiTrapDam, Hero.ngaNgua, Hero.Checking) = (1000, false, 0, false, false);
        (Hero.BVed, Hero.dashing, Hero.isTransing) = (state == "protected", state == "dashing", state == "transformed");
        Hero.shieldXoay.Active = state == "ring";
        harm();
        return Hero.isDieing ? "dies" : Hero.currentHp < 1000 ? "hurt" : Hero.shieldXoay.Active != (state == "ring") ? "ring" : "-";
    }

    /// <summary>A blow of 500, when he wears something that takes a tenth off a boss's.</summary>
    [Theory, InlineData(false, 500), InlineData(true, 450)]
    public void Gear_against_bosses_softens_their_blows(bool isBoss, int loss)
    {
        BuffTable.Count(CharacterStats.Instance, [new ItemBuff { buffType = ItemBuffType.GiamDamageBoss, chiSoBuff = 0.1f }]);
        var enemy = Target.Place(30);
        enemy.isSuperBoss = isBoss;
        Hero.NinjaTakeDamgeNoRandom(500, Place, enemy, false, false);
        Assert.Equal(loss, 1000 - Hero.currentHp);
    }

    /// <summary>Traps call him by name, with their place.</summary>
    [Theory]
    [InlineData(GameTags.TrapDoc)]
    [InlineData(null)]
    public void Every_trap_leaves_a_corpse_that_falls(string? zone)
    {
        Hero.currentHp = 1;
        if (zone is null)
            Hero.Entity.Send(nameof(Hero.NinjaBiTrapDam), Hero.Transform.Position);
        else
            Scene.Add(new Entity("trap") { Tag = zone, Layer = GameLayers.HeroZone, Transform = { Position = Hero.Transform.Position } }
                .With(new BoxCollider { Size = Vector2.One, Trigger = true }));
        Game.Step(3);
        Assert.True(Hero.isDieing);
        Assert.NotNull(Scene.First<Ragdoll2>());
    }

    [Theory]
    [InlineData(100, 0.25f, 75)]
    [InlineData(100, 1, 0)]
    [InlineData(100, 1.5f, 0)]
    [InlineData(7, 0.5f, 3)]
    public void What_he_is_spared_never_heals_him(int damage, float reduced, int lost)
    {
        Numbers.damageReduced = reduced;
        Hero.currentHp = 500;
        Hero.NinjaTakeDamgeNoRandom(damage, Place, null, false, false);
        Assert.Equal(500 - lost, Hero.currentHp);
        Hero.NinjaBiTrapDam(default);
        Assert.InRange(Hero.currentHp, 0, 500 - lost);
    }

    [Fact]
    public void Low_health_brings_the_ring_once_a_life()
    {
        CharacterStats.Instance.isMauDuoiPhanTramDcKhien = true;
        Hero.NinjaBiXien(700);
        Assert.True(Hero.shieldXoay.Active);
        Hero.NinjaTakeDamgeNoRandom(100, Place, null, false, false);
        Assert.Equal((false, 300), (Hero.shieldXoay.Active, Hero.currentHp));
        Hero.NinjaBiXien(10);
        Assert.False(Hero.shieldXoay.Active);
    }

    [Theory]
    [InlineData("Doc", false, 1000)]
    [InlineData("", false, 1000)]
    [InlineData("Doc", true, 1)]
    public void A_death_takes_its_time_and_one_life(string cause, bool hardMode, int reborn)
    {
        Preferences.SetInt(HardMode.Entry, hardMode ? 1 : 0);
        Hero.ActiveCheckpoint = new Vector3(14, 3.8f, 0);
        Hero.tgtrans = Time.Now + 100;
        var lives = Stage.Life;
        Hero.iDie(cause);
        Assert.Equal((lives - 1, false, 0), (Stage.Life, Stage.HasControl, Hero.HpBar.Fill));
        Game.Advance(1.9f);
        Assert.True(Place.Y > 1000 && MathF.Abs(Place.X - 8) < 0.1f);
        Game.Advance(0.2f);
        Assert.True(Place.Y > 1000 && MathF.Abs(Place.X - 14) < 0.1f);
        Game.Advance(1.2f);
        Assert.Equal((false, true, false, reborn), (Hero.isDieing, Hero.BVed, Stage.HasControl, Hero.currentHp));
        Assert.InRange(Place.Y, 3.5f, 4);
        Game.Advance(1.5f);
        Assert.Equal((true, true), (Stage.HasControl, Hero.BVed));
        Game.Advance(0.5f);
        Assert.False(Hero.BVed);
        Assert.Single(Scene.All<HealthBar>(), bar => bar.Entity.ActiveInScene && bar.healthLink.targetScript == Hero);
        Preferences.SetInt(HardMode.Entry, 0);
    }

    [Fact]
    public void A_deadly_blow_leaves_its_blood_where_he_stood()
    {
        var place = Hero.Transform.Position;
        Hero.NinjaTakeDamageOneHit();
        Assert.True(Hero.isDieing);
        Assert.InRange(Vector3.Distance(place, Hero.effController.MauFiteu.Transform.Position), 0, 3);
    }

    [Fact]
    public void The_way_back_from_a_fall_takes_less_than_two_seconds()
    {
        var frames = 0;
        for (Hero.NinjaDiesKillZone(); Hero.isDieing || !Stage.HasControl; frames++)
            Game.Step();
        Assert.InRange(frames, 50, 99);
        Game.Step();
        Assert.Equal(1, Time.Scale);
    }

    [Fact]
    public void With_the_last_life_he_stays_dead()
    {
        Stage.Life = 1;
        Hero.iDie("");
        Game.Advance(6);
        Assert.Equal((true, 0, false), (Hero.isDieing, Stage.Life, Stage.HasControl));
    }
}
