using System.Text.RegularExpressions;

namespace Duskfable.Game.Tests.Stage;

/// <summary>A relic lies in one of its stages, drawn once and for all; in the others a gem lies in its place.</summary>
public sealed class RelicTests : ThingPlay
{
    private const string Relic = "atf001";
    private static readonly string[] Stages = ["1", "19", "38"];

    private static string Home => AtfSpawnProgress.GetAssignedLevel(Relic)!;

    [Fact]
    public void One_stage_has_it_and_it_is_taken_once()
    {
        Assert.Single(Stages, stage => !Visit(stage)!.isGemMode);

        var relic = Visit(Home)!;
        Assert.False(relic.isCollected);
        Put(9, OnFloor);
        Assert.True(ArtifactProgress.IsUnlocked(relic.artifactData));
        Put(3, OnFloor);

        var shown = Visit(Home)!;
        Assert.True(shown is { isCollected: true, ColText.Active: true, Par.Active: false });
        Put(9, OnFloor);
        Assert.Equal(0, Log.ErrorCount);
    }

    [Fact]
    public void Each_gem_is_taken_once()
    {
        var others = Stages.Where(stage => stage != Home).ToArray();
        var gems = CharacterStats.Instance.playerDiamond;
        Assert.True(Visit(others[0])!.isGemMode);
        Put(9, OnFloor);
        Put(3, OnFloor);
        Assert.Equal(gems + 200, CharacterStats.Instance.playerDiamond);
        Assert.Null(Visit(others[0]));
        Assert.True(Visit(others[1])!.isGemMode);
    }

    /// <summary>Where the older house's shell marks a stage, there must be something to find.</summary>
    [Fact]
    public void The_older_artifact_of_its_number_is_found_with_it()
    {
        foreach (var stage in new[] { Home, Stages.First(stage => stage != Home) })
        {
            Preferences.SetString("A1", stage);
            Assert.False(Older.Stages.IsFound(1));
            Visit(stage);
            Put(9, OnFloor);
            Put(3, OnFloor);
            Assert.True(Older.Stages.IsFound(1));
        }
    }

    [Fact]
    public void It_moves_when_its_stage_is_offered_no_longer()
    {
        var home = Home;
        Assert.Equal(home, Home);
        AtfSpawnProgress.spawnTable!.GetLevels(Relic)!.Remove(home);
        Assert.NotEqual(home, Home);
        Assert.Equal(Home, CloudSaving.GetString(AtfSpawnProgress.LevelSavePrefix + Relic));
    }

    /// <summary>Or somebody would look for it in vain.</summary>
    [Fact]
    public void Each_relic_lies_where_the_table_says()
    {
        var table = DataFiles.Read<AtfSpawnTable>("relics").entries;
        foreach (var stage in CampaignStage.All)
        {
            var maps = stage.Segments.Select(segment => File.ReadAllText(Path.Combine(App.ContentFolder, "stages", segment + ".tmj")));
            var told = string.Join(" ", table.Where(entry => entry.levels.Contains($"{stage.Number}")).Select(entry => entry.saveId));
            var placed = string.Join(" ", Regex.Matches(string.Concat(maps), "atf[0-9]{3}").Select(relic => relic.Value).Order());
            Assert.True(told == placed, $"Relics of stage {stage.Number}: \"{told}\" in data/relics.json, \"{placed}\" on its maps.");
        }
    }

    /// <summary>What lies there when the stage begins; null for nothing.</summary>
    private Atf? Visit(string stage)
    {
        Scene.First<Atf>()?.Entity.Destroy();
        MainEventsLog.Instance.currentLevel = stage;
        Stand("pickups/relic", 9);
        Game.Step(2);
        return Scene.First<Atf>();
    }
}
