namespace Duskfable.Game.Tests.Enemies;

/// <summary>What a hit of the hero takes from an enemy.</summary>
public sealed class HitTests : BeastPlay
{
    private const double Low = 0, Middle = 0.5, High = 1;

    /// <param name="Chance">The spread, the critical hit, the headshot, and what else is asked for.</param>
    /// <param name="Set">What makes this blow special.</param>
    public sealed record Blow(string Name, int Damage, int Takes, double[] Chance, Action<EnemyGround>? Set = null, bool SurelyCritical = false)
    {
        public override string ToString() => Name;
    }

    public static TheoryData<Blow> Blows =>
    [
        new("plain", 100, 100, [Middle, High, High]),
        new("the weakest", 100, 50, [Low, High, High]),
        new("the strongest", 100, 150, [High, High, High]),
        new("critical", 100, 150, [Middle, Low, High]),
        new("sure critical", 10, 45, [Middle, High, High], _ => Numbers.playerCritDMG = 1.55f, SurelyCritical: true),
        new("perfect after a transformation", 100, 500, [Middle, High, High], _ => Numbers.isBienHinhXongPerfectDMG = true),
        new("third of a stack", 100, 120, [Middle, High, High], enemy => Stack(enemy, hits: 2)),
        new("ninth of a stack", 100, 150, [Middle, High, High], enemy => Stack(enemy, hits: 5)),
        new("on a burning one", 100, 130, [Middle, High, High], enemy => enemy.isBurn = true),
        new("on armour", 101, 70, [Middle, High, High], enemy => enemy.damageReducededArmor = 30),
        new("headshot", 100, 1000, [Middle, Low, 0.09], _ => Cards.isHeadShot = true),
        new("headshot missed", 100, 100, [Middle, High, 0.1], _ => Cards.isHeadShot = true),
        new("no headshot on a boss", 100, 100, [Middle, High, 0.09], enemy => Cards.isHeadShot = enemy.isBoss = true),
        new("killed at once", 100, 1000, [Middle, High, High, High, 0.49], _ => Profile.killInstanteRate = 0.95f),
        new("nearly killed at once", 100, 100, [Middle, High, High, High, 0.5], _ => Profile.killInstanteRate = 0.95f),
        new("hard mode", 100, 1, [Middle, High, High], enemy => enemy.isHardMode = true),
        new("while it charges", 100, 0, [Middle, High, High], enemy => enemy.isTuSkillChung = true),
    ];

    [Theory]
    [MemberData(nameof(Blows))]
    public void Takes(Blow blow)
    {
        var enemy = Meet(9, 1000);
        Numbers.playerCritDMG = 1.5f;
        Profile.increaseDMGBurnRate = 0.3f;
        blow.Set?.Invoke(enemy);

        Rng.Script(blow.Chance);
        enemy.Hit(blow.Damage, Hero.Transform.Position, isMainDMG: true, isChacChanCrit: blow.SurelyCritical, false, false, false);
        Assert.Equal(blow.Takes, 1000 - enemy.currentHealth);
    }

    private static void Stack(EnemyGround enemy, int hits)
    {
        Profile.stackDamageBullet = 0.1f;
        enemy.currentStackHit = hits;
    }

    /// <summary>Blows at these tenths of a second, and how many of them count.</summary>
    [Theory]
    [InlineData("DashOver", new[] { 0, 3, 5, 8, 10 }, 3)]
    [InlineData("DashOver2", new[] { 0, 3, 4, 7, 8 }, 3)]
    public void Blows_need_time_between_them(string blow, int[] times, int expected)
    {
        var enemy = Meet(9, Tough);
        var hits = 0;
        for (var tenth = 0; tenth <= 10; tenth++)
        {
            var before = enemy.currentHealth;
            if (times.Contains(tenth))
                enemy.Entity.Send(blow, Hero.Transform.Position);
            if (enemy.currentHealth < before)
                hits++;
            Game.Step(5);
        }
        Assert.Equal(expected, hits);
    }

    /// <summary>As placed, a slash ends the blow that he was about to deal; others take it without a word.</summary>
    [Theory]
    [InlineData("soldier", true)]
    [InlineData("soldier", false)]
    [InlineData("bat", true)]
    [InlineData("bat", false)]
    public void A_blade_throws_back_only_who_feels_it(string kind, bool asPlaced)
    {
        var enemy = Meet<EnemyBase>(kind, 6);
        enemy.feelsBlades &= asPlaced;
        enemy.maxHealth = enemy.currentHealth = Tough;
        var from = enemy.Transform.Position.X;
        enemy.Hit(10, Hero.Transform.Position, isMainDMG: true, false, isChetChemPri: true, false, false);
        Game.Advance(0.2f);
        Assert.Equal(asPlaced, enemy.Transform.Position.X > from + 0.3f);
    }

    [Theory]
    [InlineData(true, false, 75)]
    [InlineData(false, false, 15)]
    [InlineData(true, true, 75)]
    [InlineData(false, true, 0)]
    public void A_slash_from_behind_is_perfect_and_finds_a_way_round_the_shield(bool fromBehind, bool shielded, int expected)
    {
        var enemy = Meet(9, 1000);
        enemy.dir = new Vector2(fromBehind ? 1 : -1, 0);
        if (shielded)
            enemy.BaoVeAnh();
        (Numbers.playerDMG, Profile.rateDamageRandom, Profile.perfectDamageMulti, Numbers.playerCritRate) = (10, 0, 5, -100);
        enemy.Entity.Send("DashOver2", Hero.Transform.Position);
        Assert.Equal(expected, 1000 - enemy.currentHealth);
    }

    [Fact]
    public void Nothing_gets_past_the_open_blade_of_a_whirler()
    {
        var whirler = Meet<Enemy_PhoXoayKiem>("whirler", 9, fights: false);
        Profile.headShotRateThunder = Numbers.playerDMG = Tough;
        Action[] blows =
        [
            () => whirler.TakeShot(Tough), () => whirler.HitPefect(Tough), () => whirler.HitCloneHoacAbilityBullet(Tough),
            () => whirler.TakeDamageEffect(Tough, HudStyle.Lua), whirler.Exp, whirler.HitDashHeadShotArtifact, whirler.ReceiveBolt,
        ];
        foreach (var hurt in blows)
        {
            whirler.SetBatTu();
            hurt();
            Assert.Equal(whirler.maxHealth, whirler.currentHealth);
            whirler.SetHetBatTu();
            hurt();
            Assert.True(whirler.currentHealth <= 0);
            whirler.currentHealth = whirler.maxHealth;
        }
    }

    /// <param name="Raise">Lets nothing through any longer, or does so again.</param>
    public sealed record Guard(string Name, string Kind, Action<EnemyGround, bool> Raise)
    {
        public override string ToString() => Name;
    }

    public static TheoryData<Guard> Guards =>
    [
        new("an open blade", "whirler", (enemy, raised) => enemy.Entity.Send(raised ? "SetBatTu" : "SetHetBatTu")),
        new("a protector's shield", "soldier", (enemy, raised) => enemy.Entity.Send(raised ? "BaoVeAnh" : "ThoiBaoVe")),
        new("a witch's shield", "sword-clerk", (enemy, raised) => enemy.Entity.Send(raised ? "BaoVeAnh" : "ThoiBaoVe")),
        new("a charge", "soldier", (enemy, raised) => enemy.isTuSkillChung = raised),
    ];

    /// <summary>Otherwise they would hurt him as soon as he has lowered his guard.</summary>
    [Theory]
    [MemberData(nameof(Guards))]
    public void What_stops_a_blow_stops_the_elements_that_it_brings(Guard guard)
    {
        var enemy = Meet<EnemyGround>(guard.Kind, 9, fights: false);
        Cards.isDashFire = Cards.isDashPoison = Cards.isDashFreeze = Cards.isBulletFire = Cards.isBulletPoison = Cards.isBulletDark = true;
        Action[] blows =
        [
            () => enemy.Entity.Send("DashOver"), () => enemy.Entity.Send("DashOver2", Hero.Transform.Position),
            () => enemy.TakeEffect2(true, 0, isAutoBang: true), enemy.ReceiveBurn, enemy.ReceivePoison, enemy.ReceiveFreeze, enemy.ReceiveDark,
        ];
        foreach (var strike in blows)
        {
            guard.Raise(enemy, true);
            enemy.dir = new Vector2(-1, 0);
            strike();
            guard.Raise(enemy, false);
            Game.Advance(0.5f);
            Assert.Equal((enemy.maxHealth, false, false, false, 0), (enemy.currentHealth, enemy.isBurn, enemy.isPoison, enemy.isFreeze, enemy.darkTimer));
        }
        enemy.TakeEffect2(true, 0, isAutoBang: true);
        Assert.True(enemy is { isBurn: true, isPoison: true, isFreeze: true, darkTimer: > 0 });
    }

    /// <summary>Seconds after it began, and how many times it has hurt.</summary>
    [Theory]
    [InlineData("burn", 3, 8)]
    [InlineData("strong burn", 3, 12)]
    [InlineData("burn, twice", 3, 8)]
    [InlineData("poison", 5.5f, 6)]
    public void Elements_hurt_in_a_rhythm(string element, float seconds, int expected)
    {
        var enemy = Meet(9, Tough);
        Profile.increaseDMGBurnRate = 0;
        Cards.isUpgradeFire = element.StartsWith("strong", StringComparison.Ordinal);
        var (hits, health) = (0, enemy.currentHealth);
        for (var frame = 0; frame < seconds * 50; frame++)
        {
            if (frame == 0 || frame == 50 && element.EndsWith("twice", StringComparison.Ordinal))
                if (element == "poison")
                    enemy.ReceivePoison(); else
                    enemy.ReceiveBurn();
            Game.Step();
            if (enemy.currentHealth < health)
                hits++;
            health = enemy.currentHealth;
        }
        Assert.Equal(expected, hits);
    }

    [Fact]
    public void Ice_holds_and_then_needs_time()
    {
        var enemy = Meet(9, Tough);
        enemy.ReceiveFreeze();
        Game.Advance(1.4f);
        Assert.True(enemy.isFreeze);
        Game.Advance(0.2f);
        Assert.False(enemy.isFreeze);
        enemy.ReceiveFreeze();
        Assert.False(enemy.isFreeze);
        enemy.ReceiveFreeze(ignoreFreezeCooldown: true);
        Assert.True(enemy.isFreeze);
        Game.Advance(1.5f + 6.4f);
        enemy.ReceiveFreeze();
        Assert.False(enemy.isFreeze);
        Game.Advance(0.2f);
        enemy.ReceiveFreeze();
        Assert.True(enemy.isFreeze);
    }
}
