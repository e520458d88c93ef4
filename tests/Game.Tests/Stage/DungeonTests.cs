namespace Duskfable.Game.Tests.Stage;

public sealed class DungeonTests : ContentTests
{
    private Host _game = null!;

    public override void Dispose()
    {
        _game.Dispose();
        base.Dispose();
    }

    private static MainEventsLog Stage => MainEventsLog.Instance;
    private static ReceiveItemManager Rewards => ReceiveItemManager.Instance;

    [Fact]
    public void The_gold_of_a_court_is_handed_over_once_and_doubled_once()
    {
        Start("gold-dungeon");
        var court = GoldDungeonManager.Instance;
        _game.Advance(5);
        Assert.Equal(court.totalTimer, court.currentTimer); // the first cards lie open

        court.isPauseAbility = true;
        Time.Scale = 1;
        _game.Advance(6);
        Assert.Equal(court.totalMonsterWave, court.currentMonsterWave);
        foreach (var enemy in Scene.All<EnemyBase>().ToArray())
            enemy.TakeDamage(enemy.maxHealth);
        _game.Advance(1);
        Assert.True(court.totalGoldReceived > 0);

        court.currentTimer = 0.1f;
        var earned = court.totalGoldReceived;
        Until(() => Stage.FinishDungeonCanvas.ActiveInScene);
        Assert.Equal(earned, CharacterStats.Instance.playerGold);
        Stage.NhanThuongDungeon();
        Assert.Equal(earned, CharacterStats.Instance.playerGold);

        Watch("Double");
        Assert.Equal(2 * earned, CharacterStats.Instance.playerGold);
        _game.Advance(6);
        Rewards.DoubleOnlyGoldReward();
        Assert.Equal(2 * earned, CharacterStats.Instance.playerGold);
    }

    [Fact]
    public void A_bat_comes_from_the_farthest_door()
    {
        Start("gold-dungeon");
        _game.Advance(5);
        Time.Scale = 1;
        var door = GoldDungeonManager.Instance.spawnPosition[^1].Position;
        var bat = Pool.Spawn(Prefabs.Get("enemies/bat"), door);
        Until(() => Vector3.Distance(bat.Transform.Position, Stage.Hero.Transform.Position) < 5);
    }

    [Fact]
    public void A_runner_lives_twice_and_takes_material_home_for_every_lamp()
    {
        Start("runner-dungeon");
        var run = InfiniteRunManager.Instance;
        for (var i = 0; i < 8; i++)
            Assert.Equal(run.startPositionX + 60 * i, run.modules[i].Transform.Position.X);

        // He has a single point of health, whatever heals him.
        Stage.Hero.NinjaLifeSteal(0.5f);
        AbilityManagerUI.Instance.MaxHp();
        Assert.Equal(1, Stage.Hero.currentHp);

        Fall();
        Until(() => run.popUpHoiSinh!.ActiveInScene);
        Assert.Equal(0, InventoryManager.Instance.fragmentArray.Sum());
        Watch("WatchAdsHoiSinh");
        Until(() => Stage.Hero.currentHp == 1);
        run.CheckPoint();
        run.CheckPoint();

        _game.Advance(4);
        Fall();
        Until(() => Stage.FinishDungeonCanvas.ActiveInScene);
        Assert.Equal(3, InventoryManager.Instance.fragmentArray.Sum());

        void Fall() => Stage.Hero.iDie("fall");
    }

    [Fact]
    public void The_board_at_the_end_offers_another_run_as_long_as_the_day_has_one()
    {
        Start("gold-dungeon");
        var court = GoldDungeonManager.Instance;
        court.currentTotalTry = 1;
        Stage.NhanThuongDungeon();
        Watch("RunAgain");
        Until(() => GoldDungeonManager.Instance is { } next && next != court);
        court = GoldDungeonManager.Instance;
        Assert.Equal(0, court.currentTotalTry);

        Stage.NhanThuongDungeon();
        _game.Advance(1);
        Assert.Equal(["BackToMain"], Stage.FinishDungeonCanvas.GetAllDown<PaperButton>().Select(answer => answer.Name));
        Stage.RestartNoAd2();
        _game.Advance(1);
        Assert.Same(court, GoldDungeonManager.Instance);
    }

    /// <summary>The second click would begin a short play, and another run of the day.</summary>
    [Theory]
    [InlineData(0.12f)]
    [InlineData(0.4f)]
    public void A_double_click_that_ends_a_run_begins_no_other(float between)
    {
        Start("runner-dungeon");
        var run = InfiniteRunManager.Instance;
        run.currentTotalTry = 1;
        run.CheckPoint();
        Stage.Hero.iDie("fall");
        Until(() => run.popUpHoiSinh!.ActiveInScene);
        _game.Advance(1);
        var place = Canvas.ToScreen(Scene.All<Button>().First(button => button.Name == nameof(run.NoThanksWatchAdsHoiSinh)).Rect.CentreInWorld);
        _game.Tap(place);
        _game.Advance(between);
        _game.Tap(place);
        _game.Advance(12);
        Assert.Same(run, InfiniteRunManager.Instance);
        Assert.True(Stage.FinishDungeonCanvas.ActiveInScene);
    }

    [Fact]
    public void Whoever_leaves_before_the_end_takes_home_what_he_has()
    {
        Start("gold-dungeon");
        GoldDungeonManager.Instance.totalGoldReceived = 700;
        Stage.Pause();
        Stage.BackToMain();
        Assert.Equal(700, CharacterStats.Instance.playerGold);
    }

    [Fact]
    public void On_quiet_days_a_short_play_for_another_run_is_a_second_life()
    {
        Start("runner-dungeon");
        AdsController.Instance.IncreaseNoAdsDay(1);
        var run = InfiniteRunManager.Instance;
        Stage.Hero.iDie("fall");
        Until(() => run.popUpHoiSinh!.ActiveInScene);
        Stage.RestartAdsDungeon();
        _game.Advance(4);
        Assert.Same(run, InfiniteRunManager.Instance);
        Assert.True(run.isHoiSinh && Stage.Hero.currentHp == 1);
    }

    private void Start(string scene)
    {
        _game = new Host(new HostOptions { Scene = scene, Seed = 3, SaveFolder = Saves });
        _game.Advance(1.5f);
        Assert.Equal(0, Time.Scale); // he reads what the dungeon is about
        _game.Click(nameof(DungeonInstruction.DontShowAgainButton));
        _game.Step(2);
        CharacterStats.Instance.playerGold = 0;
    }

    private void Watch(string button)
    {
        _game.Advance(1);
        _game.Click(button);
        _game.Advance(11);
    }

    private void Until(Func<bool> there)
    {
        for (var frame = 0; frame < 1500 && !there(); frame++)
            _game.Step();
        Assert.True(there(), string.Join('\n', Log.Lines));
    }
}
