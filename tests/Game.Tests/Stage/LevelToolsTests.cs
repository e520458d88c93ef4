namespace Duskfable.Game.Tests.Stage;

/// <summary>Each stage of the campaign has what its fights and levels need; the tools count the same as the game.</summary>
public sealed class LevelToolsTests : ContentTests
{
    private Host? _game;

    public static TheoryData<int> Stages => [.. CampaignStage.All.Select(stage => stage.Number)];

    public override void Dispose()
    {
        _game?.Dispose();
        base.Dispose();
    }

    [Theory, MemberData(nameof(Stages))]
    public void No_stage_lacks_anything(int stage)
    {
        _game = new Host(new HostOptions { Scene = $"b{stage}" });
        _game.Step();
        var tools = new LevelTools();
        tools.CheckError();
        Assert.True(tools.mapTrack != null, "the way through the stage is shown");
        Assert.All(tools.mapStats!.abilityEXP, level => Assert.True(level > 0));
        Assert.Equal(Scene.All<AreaTrigger>(withInactive: true).Length, tools.mapStats.totalStage);
        Assert.Equal(tools.mapStats.totalWave.Sum(), tools.mapStats.enemyCountWave.Count);
        Assert.DoesNotContain(0, tools.mapStats.enemyCountWave);
        Assert.Equal(CampaignStage.All[stage - 1].Crowned, Scene.All<AvatarPooling>(withInactive: true).Count(point => point.isCrownSelected));
        Assert.Empty(Log.Lines.Where(line => line.Level == LogLevel.Error).Select(line => line.Text));
        Assert.All(Scene.All<AreaTrigger>(withInactive: true), area => Assert.DoesNotContain(Scene.All<CuaKey>(withInactive: true), door => IsOutOfReach(door, area)));
        Assert.All(Scene.All<Lever>(withInactive: true), lever => Assert.NotEmpty(MovedBy(lever)));
        Component[] treasures = [.. Scene.All<Collider>(withInactive: true).Where(thing => thing.Entity.Tag == GameTags.Scroll), .. Scene.All<Atf>(withInactive: true)];
        Assert.All(treasures, thing => Assert.True(HasWayOut(thing), $"{thing.Entity.Name} at {thing.Transform.Position} is walled in"));
    }

    /// <summary>Whether the hero fits through the ground around it, doors and blocks aside. Ground is awake only around him.</summary>
    private bool HasWayOut(Component thing)
    {
        const int ground = 1 << GameLayers.Default | 1 << GameLayers.Wall | 1 << GameLayers.Platform;
        const float step = 0.25f, far = 12;
        var hero = new Vector2(0.7f, 1.9f);
        var place = thing.Transform.Position.Flat();
        NinjaMovementScript.Instance.Transform.Position = thing.Transform.Position;
        _game!.Step(30);
        var seen = new HashSet<(int X, int Y)>();
        var left = new Queue<(int X, int Y)>();
        for (var y = 0; y <= 4; y++)
            Look(0, y);
        while (left.TryDequeue(out var at))
        {
            if (Math.Max(Math.Abs(at.X), Math.Abs(at.Y)) * step > far)
                return true;
            Look(at.X + 1, at.Y);
            Look(at.X - 1, at.Y);
            Look(at.X, at.Y + 1);
            Look(at.X, at.Y - 1);
        }
        return false;

        void Look(int x, int y)
        {
            if (seen.Add((x, y)) && Physics.Box(place + new Vector2(x, y) * step, hero, ground, StaysThere) is null)
                left.Enqueue((x, y));
        }
    }

    /// <summary>Only what answers a lever, whatever a map points it to.</summary>
    private static IEnumerable<Entity> MovedBy(Lever lever) => lever switch
    {
        CuaDapCanGat { MovingDoor: { } door } => [door.Entity],
        CuaDapCanGatNhieuTarget several => several.MovingObject.Where(thing => thing?.Get<CuaDapDiChuyen>() is not null),
        DapActionTween player => player.Target.Where(thing => thing?.Get<Tween>() is not null),
        _ => [],
    };

    /// <summary>Lifts, lids and sinking stones give way.</summary>
    private static bool StaysThere(Collider thing) => !thing.Trigger && (thing.Entity.Layer != GameLayers.Platform || thing.Entity.Name == "plank");

    /// <summary>Whoever leans on a locked door that stands behind the end of a fight is safe there, and the fight never ends.</summary>
    private static bool IsOutOfReach(CuaKey door, AreaTrigger fight)
    {
        const float leans = 1.1f;
        const float sameFight = 12;
        var way = door.Transform.Position.Flat() - fight.Transform.Position.Flat();
        var beyond = way.X - fight.Need<BoxCollider>().Size.X / 2;
        return door.loaiKhoa == CuaKey.LockEnum.CoKhoa && MathF.Abs(way.Y) < 3 && beyond is > leans and < sameFight;
    }

    [Fact]
    public void Areas_and_waves_are_added_switched_and_taken_away()
    {
        _game = new Host(new HostOptions());
        var tools = new LevelTools { abilityEXP = [2, 4], abilityEXPConvert = [2, 4] };
        tools.CheckError();
        tools.GenerateStage();
        tools.GenerateWave();
        tools.GenerateWave();
        tools.GenerateStage();
        tools.SwitchStage(1);
        tools.GenerateWave();
        var map = tools.mapStats!.Entity;
        map.Child(0).Child(1).Holding(new Entity("point").With(new AvatarPooling()), new Entity("point").With(new AvatarPooling()));
        tools.SaveMap();
        Assert.Equal([2, 1], tools.mapStats.totalWave);
        Assert.Equal([0, 2, 0], tools.mapStats.enemyCountWave);
        Assert.Equal((true, false), (map.Child(0).Active, map.Child(1).Active));

        tools.SwitchStage(0);
        tools.SwitchWave(1);
        Assert.True(map.Child(0).Child(1).ActiveInScene);
        tools.DeleteWave();
        tools.DeleteStage();
        Assert.Equal((1, 1), (map.ChildCount, map.Child(0).ChildCount));

        // More than there is: of waves, then of areas.
        for (var i = 0; i < 2; i++)
        {
            tools.DeleteWave();
            tools.SwitchWave(0);
        }
        tools.DeleteStage();
        tools.DeleteStage();
        tools.DeleteWave();
        Assert.Equal(0, map.ChildCount);
    }
}
