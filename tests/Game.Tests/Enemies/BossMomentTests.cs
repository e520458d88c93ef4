namespace Duskfable.Game.Tests.Enemies;

/// <summary>What a boss's movements can call, whichever clip does it.</summary>
public sealed class BossMomentTests : BossPlay
{
    /// <summary>Wherever he stands, and whether the charge ends in a movement of its own or in the next.</summary>
    [Theory]
    [InlineData("toad-uncle")]
    [InlineData("paper-tailor")]
    [InlineData("bell-abbot")]
    public void A_charge_that_nobody_breaks_kills_the_hero(string figure)
    {
        var (game, boss) = Meet(figure);
        boss.vanging = true;
        boss.thoiGianTuSkillCuaBoss = 1;
        Stand(boss.Transform.Position.X - 14);
        boss.Run(boss.SkillTuChungCuaBoss());
        game.Advance(1);
        Assert.False(Hero.isDieing);
        game.Advance(0.8f);
        Assert.True(Hero.isDieing);
        game.Advance(0.5f);
        Assert.Equal("walk", boss.animator.Playing);
    }

    [Fact]
    public void After_the_third_red_bell_of_a_row_a_fourth_follows()
    {
        var (game, boss) = Meet("bell-abbot");
        boss.vanging = true;
        var abbot = (Enemy_Bell)boss;
        abbot.Present = abbot.PunchGround;
        Stand(Inside);
        for (var called = 1; called <= 3; called++)
        {
            abbot.isSummonChuongDo = true;
            boss.Entity.Send("SummonChongX5");
            Assert.Equal(called, Bells().Length);
            game.Step();
        }
        game.Advance(0.2f);
        Assert.Equal(3, Bells().Length);
        game.Advance(0.15f);
        Assert.Equal((4, 2), (Bells().Length, Bells().Count(bell => bell.Transform.Position.X > Inside)));

        static EnemyColliderDamage[] Bells() => Array.FindAll(Scene.All<EnemyColliderDamage>(), box => box.Name == "abbot-red-bell");
    }

    [Fact]
    public void A_clip_makes_the_elite_immortal_for_one_skill_at_most()
    {
        var (game, boss) = Meet("whirligig");
        while (boss.isEnemyWaitUpdate || !boss.attacking)
            game.Step();
        boss.Entity.Send("SetBatTu");
        Blow();
        Assert.Equal(boss.maxHealth, boss.currentHealth);
        boss.Entity.Send("SetHetBatTu");
        Blow();
        var left = boss.currentHealth;
        Assert.True(left < boss.maxHealth);
        boss.Entity.Send("SetBatTu");
        boss.vanging = true;
        game.Advance(8);
        Blow();
        Assert.True(boss.currentHealth < left);

        void Blow() => boss.HitCloneHoacAbilityBullet(10);
    }

    [Fact]
    public void A_leap_that_a_clip_calls_takes_the_place_of_what_he_does()
    {
        var (game, boss) = Meet("toad-uncle");
        var toad = (Enemy_BossCamChuy)boss;
        while (boss.isEnemyWaitUpdate)
            game.Step();
        Stand(boss.Transform.Position.X - 3);
        while (toad.Present is null)
            game.Step();
        boss.Entity.Send("Jump");
        Assert.Equal(toad.Leap, toad.Present);
        game.Advance(toad.Leap.seconds - 0.2f);
        Assert.Equal(toad.Leap, toad.Present);
    }

    [Fact]
    public void Her_last_tree_outlives_her_and_hurts_nobody_any_more()
    {
        var (game, boss, tree) = LetGrannyPlant();
        boss.TakeDamage(Tough);
        game.Advance(2);
        Hero.currentHp = 100;
        Hero.Transform.Position = tree.Transform.Position + new Vector3(0, 1.2f, 0);
        game.Advance(1.5f);
        Assert.Equal((true, 100), (tree.ActiveInScene, Hero.currentHp));
    }

    [Fact]
    public void With_her_charge_her_tree_is_broken()
    {
        var (game, boss, tree) = LetGrannyPlant();
        boss.Run(boss.SkillTuChungCuaBoss());
        game.Advance(1.5f);
        Assert.True(tree.ActiveInScene);
        Assert.Single(Scene.All<DamageTrigger>()).TakeShot(Tough);
        game.Advance(1.5f);
        Assert.False(tree.ActiveInScene);
    }

    /// <summary>It throws up stones, one life after another: a worm along its way, chains where each of them ends.</summary>
    [Theory]
    [InlineData("hundredfoot", 1)]
    [InlineData("last-usher", 3)]
    public void What_breaks_out_of_the_floor(string figure, int expected)
    {
        var (game, boss) = Meet(figure);
        while (boss.isEnemyWaitUpdate)
            game.Step();
        boss.vanging = true;
        for (var life = 0; life < 2; life++)
        {
            boss.Present = boss is Enemy_LichTeleport usher ? usher.GoiChain : ((Enemy_BossDocRetXanh)boss).Combo5;
            boss.currentHit = 0;
            boss.Entity.Send("Attack");
            game.Advance(0.5f);
            Assert.Empty(Stones());
            game.Advance(0.3f);
            Assert.Equal(expected, Stones().Length);
            Assert.All(Stones(), stones => Assert.InRange(stones.Transform.Position.Y, Floor, Floor + 0.2f));
            game.Advance(8);
        }

        static ParticleSystem[] Stones() => [.. Scene.All<ParticleSystem>().Where(system => system.Name == "stones")];
    }

    private (Host Game, ArenaBoss Boss, Entity Tree) LetGrannyPlant()
    {
        var (game, boss) = Meet("hundredfoot");
        var granny = (Enemy_BossDocRetXanh)boss;
        while (boss.isEnemyWaitUpdate)
            game.Step();
        granny.Present = granny.Combo4;
        boss.Entity.Send("Attack");
        game.Advance(0.1f);
        return (game, boss, granny.cayGaiDocManager!.Entity);
    }
}
