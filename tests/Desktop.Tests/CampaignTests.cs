using System.Collections.Concurrent;
using System.Diagnostics;
using Duskfable.Game;

namespace Duskfable.Desktop.Tests;

/// <summary>A new player with nothing but the keys and buttons, who closes the game after each stage.</summary>
public sealed class CampaignTests : ContentTests
{
    /// <summary>Twice as long as the pilot takes, and as somebody does who stands about everywhere.</summary>
    private const int Patience = 16_000, LongPatience = 45_000;

    [Fact]
    public void Each_gate_is_reached_with_three_stars_and_the_next_start_goes_on_from_there()
    {
        foreach (var stage in (ReadOnlySpan<string>)["b1", "b2"])
            PlayTo(stage);

        using var again = StartGame();
        Assert.Equal(2, CloudSaving.GetInt(CloudSaving.STAGE_PROGRESS));
        Assert.Equal([3, 3], CloudSaving.Instance.levelProgress[..2]);
    }

    /// <summary>
    /// Nothing shuts him in for good, whatever he falls into and however long he waits. One game runs at a time in a process, so each stage has
    /// one of its own.
    /// </summary>
    [Fact]
    public void Whoever_stands_about_and_falls_into_every_hole_arrives_in_every_stage()
    {
        var lost = new ConcurrentQueue<string>();
        Parallel.ForEach(CampaignStage.All, new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) }, stage =>
        {
            var (attack, health) = SteadyHero.At(stage.Number);
            string[] words = [Path.Combine(AppContext.BaseDirectory, "duskfable.dll"), "--scene", $"b{stage.Number}", "--headless", "--pilot", "clumsy",
                "--strength", $"{attack},{health}", "--frames", $"{LongPatience}", "--save", Path.Combine(Saves, $"b{stage.Number}"), "--strict"];
            using var game = Process.Start(new ProcessStartInfo("dotnet", words) { RedirectStandardError = true })!;
            var said = game.StandardError.ReadToEnd();
            game.WaitForExit();
            if (game.ExitCode != 0)
                lost.Enqueue($"b{stage.Number}: {said}");
        });
        Assert.True(lost.IsEmpty, string.Join(Environment.NewLine, lost));
    }

    /// <summary>What errands bring into a road is there for whoever wants it, and takes nobody back who only runs to the gate.</summary>
    [Theory, InlineData(4), InlineData(31)]
    public void Who_has_helped_everybody_gets_by_their_gifts(int stage)
    {
        var (attack, health) = SteadyHero.At(stage);
        using var run = new Run(Options.Read(
            ["--scene", $"b{stage}", "--headless", "--pilot", "--strength", $"{attack},{health}", "--save", Saves, "--frames", $"{Patience}"]));
        run.MakeFolders();
        using (new Host(new HostOptions { SaveFolder = Saves }))
        {
            var errands = Assets.All<QuestDatabase>().SelectMany(all => all.quests);
            Preferences.SetString(QuestSaveData.SaveKey, Json.Write(new QuestSaveData
            {
                quests = [.. errands.Select(errand => new QuestSaveEntry { questId = errand.questId, state = (int)QuestState.Completed })],
            }));
        }
        run.Start();
        while (!run.Over)
            run.Step();
        Assert.True(Pilot.Done, Pilot.Whereabouts);
    }

    /// <summary>A single blow ends it: no piece of the way may set a trap that cannot be seen coming, whatever lies before it.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3)]
    public void The_long_run_can_be_run_to_its_end_in_any_order(int seed)
    {
        const int frames = 4600, lamps = 8;
        using var run = new Run(Options.Read(["--scene", "runner-dungeon", "--headless", "--pilot", "--seed", $"{seed}", "--save", Saves, "--frames", $"{frames}"]));
        run.MakeFolders();
        run.Start();
        while (!run.Over && !(MainEventsLog.Instance?.FinishDungeonCanvas.ActiveInScene ?? false))
            run.Step();
        Assert.True(InfiniteRunManager.Instance.currentCheckPoint == 1 + lamps, Pilot.Whereabouts);
    }

    [Fact]
    public void Any_place_of_a_stage_can_be_tried_at_once()
    {
        var scene = CampaignStage.BeginAt("b2-4-mill", new Vector2(48, 17));
        using var run = new Run(Options.Read(["--scene", scene!, "--headless", "--save", Saves, "--frames", "200"]));
        run.MakeFolders();
        run.Start();
        while (!run.Over)
            run.Step();
        Assert.Equal("He stands at b2-4-mill:48,17.", Pilot.Whereabouts);
        Assert.True(MainEventsLog.Instance.HasControl);
        Assert.Null(CampaignStage.BeginAt("b2-4", default));
    }

    /// <summary>Fights follow each other: one that lies behind him must not keep the next one waiting.</summary>
    [Fact]
    public void Whoever_tries_a_place_behind_the_first_fight_meets_the_second()
    {
        var scene = CampaignStage.BeginAt("b46-5-boards", new Vector2(20, 10));
        using var run = new Run(Options.Read(["--scene", scene!, "--headless", "--save", Saves, "--frames", "200"]));
        run.MakeFolders();
        run.Start();
        while (!run.Over)
            run.Step();
        Assert.Equal(3, GameManager.Instance.currentEnemies);
    }

    private void PlayTo(string stage)
    {
        using var run = StartGame();
        var changesOfMusic = 0;
        for (var fights = false; !run.Over; run.Step())
        {
            if (Audio.Fighting == fights)
                continue;
            fights = !fights;
            changesOfMusic++;
        }

        Assert.True(Pilot.Done, Pilot.Whereabouts);
        Assert.Equal(stage, Scene.Name);
        Assert.True(changesOfMusic >= 4, "The drums come with the fights and go after them.");
        Assert.Empty(Log.Lines.Where(line => line.Level == LogLevel.Error).Select(line => line.Text));
    }

    private Run StartGame()
    {
        var run = new Run(Options.Read(["--scene", "title", "--headless", "--pilot", "--save", Saves, "--frames", $"{Patience}"]));
        run.MakeFolders();
        run.Start();
        for (var i = 0; i < 100; i++)
            run.Step();
        return run;
    }
}
