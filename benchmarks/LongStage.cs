using System.Diagnostics;
using Duskfable.Content;
using Duskfable.Game;
using Microsoft.Xna.Framework.Graphics;

namespace Duskfable.Benchmarks;

/// <summary>The same things on every screen of a stage, once with ten times as many screens.</summary>
internal sealed class LongStage : Benchmark
{
    private const int Screens = 6, Turns = 5, WarmUp = 200, Frames = 500;
    private const float ScreenWidth = 30, Floor = 2.6f;

    private static readonly string[] Things =
    [
        "coin", "coin", "coin", "jar", "plank", "breakables/crate",
        "checkpoint", "breakables/basket", "scenery/lantern", "plants/ground", "thorns", "birds/crows",
    ];

    public override string What => "a whole frame of a stage of 60 screens, over one of 6";
    public override double Limit => 1.3;

    public override double Measure() => GraphicsWindow.Measure(Measure);

    private static double Measure(GraphicsDevice device)
    {
        Display.Open(device);
        Registry.RegisterAll();
        SceneLoader.Register("short", () => Place(Screens));
        SceneLoader.Register("long", () => Place(10 * Screens));
        List<double> ofLong = [], ofShort = [];
        for (var turn = 0; turn < Turns; turn++)
        {
            ofLong.AddRange(FramesOf("long"));
            ofShort.AddRange(FramesOf("short"));
        }
        return Compare.Ratio([.. ofLong], [.. ofShort]);
    }

    private static void Place(int screens)
    {
        var level = new Entity("Level") { Tag = GameTags.LevelRoot };
        for (var i = 0; i < screens * Things.Length; i++)
        {
            var thing = Prefabs.Build(Things[i % Things.Length])!;
            thing.Transform.Position = new Vector3((i + 0.5f) * ScreenWidth / Things.Length, Floor, 0);
            level.Holding(thing);
        }
        Scene.Add(level);

        var right = screens * ScreenWidth;
        var bounds = new Bounds(Vector2.Zero, new Vector2(right, 17));
        Engine.Maps.Stage.PlaceScenery(Themes.Bamboo);
        Engine.Maps.Stage.PlaceGround([[Vector2.Zero, new(0, Floor), new(right, Floor), new(right, 0)]], Themes.Bamboo, bounds);
        Road.Place(StageKit.Place(1, new Vector2(3, Floor + 1.2f), bounds), bounds);
    }

    /// <summary>What each of them takes, in milliseconds.</summary>
    private static double[] FramesOf(string scene)
    {
        using var host = new Host(new HostOptions { Scene = scene });
        host.Step();
        // No cards: they would stop the clock.
        AbilityManagerUI.Instance.abilityList.Clear();
        AbilityManagerUI.Instance.maxHp = null!;
        NinjaMovementScript.Instance.tgbv = float.MaxValue;
        host.Step(WarmUp);

        var times = new double[Frames];
        for (var i = 0; i < Frames; i++)
        {
            var start = Stopwatch.GetTimestamp();
            host.Step();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        return times;
    }
}
