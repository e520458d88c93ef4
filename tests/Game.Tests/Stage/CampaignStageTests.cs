namespace Duskfable.Game.Tests.Stage;

/// <summary>What a stage of the campaign can ask for besides its maps, and the boss that waits on one of them.</summary>
public sealed class CampaignStageTests : ContentTests
{
    private const string Map = """
        {
            "width": 70, "height": 20, "tilewidth": 64, "tileheight": 64,
            "layers": [{ "type": "objectgroup", "name": "Things", "objects": [
                { "id": 1, "x": 0, "y": 960, "width": 4480, "height": 320 },
                { "id": 2, "type": "gate", "x": 3520, "y": 960 },
                { "id": 4, "type": "checkpoint", "x": 448, "y": 960 }, { "id": 5, "type": "checkpoint", "x": 1152, "y": 960 }, { "id": 6, "type": "checkpoint", "x": 4096, "y": 960 },
                { "id": 3, "type": "boss", "x": 1280, "y": 64, "width": 2048, "height": 896, "properties": [
                    { "name": "boss", "type": "string", "value": "bell-abbot" }, { "name": "gate", "type": "object", "value": 2 }] }] }]
        }
        """;

    private readonly Host _game;

    public CampaignStageTests()
    {
        var folder = Directory.CreateDirectory(Path.Combine(App.ContentFolder, "stages")).FullName;
        File.WriteAllText(Path.Combine(folder, "trial.tmj"), Map);
        var stage = new CampaignStage(9, Themes.FirstFires, new Vector2(4, 6.2f), "trial")
        {
            Resisted = KhangBuff.Bang, Feared = TangSatThuongBuff.Lua, Warmth = 60,
        };
        SceneLoader.Register("trial", stage.Build);
        _game = new Host(new HostOptions { Scene = "trial" });
        _game.Step(5);
    }

    public override void Dispose()
    {
        _game.Dispose();
        base.Dispose();
    }

    [Fact]
    public void It_is_cold_where_it_says_so_and_fire_hurts_more()
    {
        var (stage, buffs) = (MainEventsLog.Instance, MapBuffManager.Instance);
        Assert.Equal(60, stage.freezzControl, 0.2f);
        Assert.Equal((KhangBuff.Bang, TangSatThuongBuff.Lua), (buffs.khangBuff, buffs.tangSatThuongBuff));
        _game.Advance(3);
        Assert.True(stage.buffPanel.Active);
    }

    [Fact]
    public void Its_coins_are_worth_more_than_those_of_the_first_stage()
    {
        var (stage, first) = (MainEventsLog.Instance, new MainEventsLog());
        Coins.Value(first, 1);
        stage.AnTien(0, NinjaMovementScript.Instance.Transform);
        Assert.True(first.maxCoinNho > first.minCoinNho && stage.minCoinNho > first.minCoinNho);
        Assert.InRange(stage.totalCoin, stage.minCoinNho, stage.maxCoinNho - 1);
    }

    /// <summary>Neither a pause nor a short prayer keeps the cold away.</summary>
    [Fact]
    public void Only_a_fire_warms()
    {
        var stage = MainEventsLog.Instance;
        Place("places/fire", 4);
        Place("people/shrine", 14);
        _game.Advance(3);
        stage.TapToContinue();
        // No cards this time.
        stage.StopAll();
        Go(14);
        Go(10);
        stage.freezzControl = 20;
        stage.Pause();
        stage.Resume();
        _game.Advance(2);
        Assert.InRange(stage.freezzControl, 17, 19);
        Go(4);
        _game.Advance(2);
        Assert.InRange(stage.freezzControl, 25, 28);
    }

    /// <summary>From one fire to the next, and then back to a place that has none.</summary>
    [Fact]
    public void The_storm_is_muffled_as_long_as_a_fire_warms_him()
    {
        var (stage, storm) = (MainEventsLog.Instance, ThemeController.Instance);
        Place("places/fire", 12);
        Place("places/fire", 15);
        _game.Advance(3);
        stage.TapToContinue();
        // No cards this time.
        stage.StopAll();
        Go(12);
        Go(16);
        _game.Advance(5);
        Assert.False(stage.freezzing || storm.AudioSource_Music_Main.Playing);

        NinjaMovementScript.Instance.EnterCheckPoint(new Vector3(4, 6.2f, 0));
        NinjaMovementScript.Instance.iDie("");
        _game.Advance(10);
        Assert.True(stage.freezzing && storm.AudioSource_Music_Main.Playing);
        Assert.False(storm.AudioSource_Music_Lua.Playing);
    }

    private void Go(float x)
    {
        NinjaMovementScript.Instance.Transform.Position = new Vector3(x, 6.2f, 0);
        _game.Advance(1);
    }

    private static void Place(string prefab, float x)
    {
        var thing = Prefabs.Build(prefab)!;
        thing.Transform.Position = new Vector3(x, 5, 0);
        Scene.Add(thing);
    }

    [Fact]
    public void The_last_shrine_before_a_boss_deals_an_ability() =>
        Assert.Equal(18, Assert.Single(Scene.All<Checkpoint>(withInactive: true), shrine => shrine.dealsCards).Transform.Position.X, 0.1f);

    [Fact]
    public void A_boss_on_the_map_opens_the_way_out_by_his_death()
    {
        var (stage, hero) = (MainEventsLog.Instance, NinjaMovementScript.Instance);
        var gate = Assert.Single(Scene.All<CongChao>(withInactive: true)).Entity;
        _game.Advance(3);
        stage.TapToContinue();
        // No cards this time.
        stage.StopAll();
        hero.Transform.Position = new Vector3(26, 6.2f, 0);
        _game.Advance(9);
        Assert.False(gate.Active);
        var boss = Assert.Single(Scene.All<ArenaBoss>());
        Assert.Equal(6, boss.Transform.Position.Y, 0.2f);

        boss.TakeShot(1_000_000);
        _game.Advance(4);
        Assert.Equal(3, stage.newScroll);
        Assert.True(gate.Active);
        hero.Transform.Position = new Vector3(55, 6.2f, 0);
        _game.Advance(4);
        Assert.True(stage.FinishCavas.Active);
        Assert.Equal(0, Log.ErrorCount);
    }

    [Fact]
    public void The_track_leads_from_where_he_comes_in_to_the_gate()
    {
        var track = Scene.First<MapTrack>()!;
        Assert.Equal((4, 55), (track.startPoint.Position.X, track.endPoint.Position.X));
    }

    [Fact]
    public void A_quest_leaves_a_boss_fewer_skills()
    {
        File.WriteAllText(Path.Combine(App.ContentFolder, "stages", "trial.tmj"), Map.Replace("bell-abbot", "toad-uncle").Replace("""{ "name": "boss",""",
            """
            { "name": "objectId", "type": "string", "value": "b36-uncle-dry" },
            { "name": "skillList[0]", "type": "string", "value": "Combo3" }, { "name": "boss",
            """));
        using var game = new Host(new HostOptions { Scene = "trial" });
        game.Step(5);
        var boss = Assert.Single(Scene.All<ShufflingBoss>(withInactive: true));
        Assert.Equal(4, boss.skillList.Count);
        Assert.Single(Scene.All<QuestWorldObject>(), thing => thing.objectId == "b36-uncle-dry").Apply(true);
        Assert.Equal([CamChuySkill.Combo3], boss.skillList);
        Assert.Equal(0, Log.ErrorCount);
    }
}
