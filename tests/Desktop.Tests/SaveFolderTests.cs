namespace Duskfable.Desktop.Tests;

/// <summary>What a run keeps beside the save.</summary>
public sealed class SaveFolderTests : ContentTests
{
    [Fact]
    public void Two_games_never_run_in_one_folder()
    {
        using (var first = NewRun())
        {
            first.MakeFolders();
            using var second = NewRun();
            Assert.Contains("another game runs", Assert.Throws<WrongUse>(second.MakeFolders).Message);
        }

        using var next = NewRun();
        next.MakeFolders();
    }

    [Fact]
    public void The_console_shows_what_matters_and_the_file_everything()
    {
        var (console, errors) = (Console.Out, Console.Error);
        using var shown = new StringWriter();
        Console.SetOut(shown);
        Console.SetError(shown);
        using (var run = NewRun())
        {
            run.MakeFolders();
            run.Start();
            Log.Info("a step");
            Log.Warn("a stumble");
        }
        Console.SetOut(console);
        Console.SetError(errors);

        Assert.DoesNotContain("a step", shown.ToString());
        Assert.Contains("warning: a stumble", shown.ToString());
        Assert.Contains("a step\nwarning: a stumble\n", File.ReadAllText(Path.Combine(Saves, "log.txt")).ReplaceLineEndings("\n"));
    }

    [Fact]
    public void A_fault_in_each_frame_leaves_room_for_the_save()
    {
        using var log = new LogFile(Saves);
        for (var i = 0; i < 30; i++)
            log.Write(new LogLine(LogLevel.Error, new string('!', 1_000_000), ""));
        Assert.InRange(new FileInfo(Path.Combine(Saves, "log.txt")).Length, 19_000_000, 21_000_000);
    }

    [Fact]
    public void Trying_a_scene_leaves_the_players_own_save_alone()
    {
        // What the game begins with is no scene that somebody tries.
        Assert.Equal("Duskfable", Path.GetFileName(Run.PlayersFolder(SceneLoader.Names[0])));
        Assert.Equal("tried", Path.GetFileName(Run.PlayersFolder("menu")));
    }

    /// <summary>What lies in the former folder, what in the player's own, and whether the former one takes its place.</summary>
    [Theory]
    [InlineData("_cs_owner_v1", "", true)]
    [InlineData("_cs_owner_v1", "preferences.json", false)]
    [InlineData("_cs_owner_v1", "signing.key", false)]
    [InlineData("player gold", "", false)]
    public void A_tale_that_was_begun_in_the_former_folder_goes_on(string entry, string own, bool comes)
    {
        var former = Path.Combine(Saves, "scenes");
        Directory.CreateDirectory(Path.Combine(former, "online"));
        File.WriteAllText(Path.Combine(former, "online", "orders.json"), "{}");
        File.WriteAllText(Path.Combine(former, "signing.key"), "former");
        File.WriteAllText(Path.Combine(former, "preferences.json"), $$$"""{"strings":{"{{{entry}}}":"x"}}""");
        if (own.Length > 0)
            File.WriteAllText(Path.Combine(Saves, own), "own");

        FormerSave.BringBack(Saves, Directory.Move);
        FormerSave.BringBack(Saves, Directory.Move);

        var kept = comes ? Saves : former;
        Assert.Contains(entry, File.ReadAllText(Path.Combine(kept, "preferences.json")));
        Assert.Equal("former", File.ReadAllText(Path.Combine(kept, "signing.key")));
        Assert.True(File.Exists(Path.Combine(kept, "online", "orders.json")));
        if (own.Length > 0)
            Assert.Equal("own", File.ReadAllText(Path.Combine(Saves, own)));
    }

    [Fact]
    public void A_tale_that_cannot_be_brought_back_goes_on_where_it_lies()
    {
        var former = Directory.CreateDirectory(Path.Combine(Saves, "scenes")).FullName;
        File.WriteAllText(Path.Combine(former, "signing.key"), "former");
        File.WriteAllText(Path.Combine(former, "preferences.json"), """{"strings":{"_cs_owner_v1":"x"}}""");

        Assert.Equal(former, FormerSave.BringBack(Saves, (from, to) =>
        {
            if (from == Path.Combine(former, "preferences.json"))
                throw new IOException("Somebody else reads it.");
            File.Move(from, to);
        }));
        Assert.True(File.Exists(Path.Combine(former, "signing.key")));

        Assert.Equal(Saves, FormerSave.BringBack(Saves, Directory.Move));
        Assert.True(File.Exists(Path.Combine(Saves, "signing.key")));
    }

    private Run NewRun() => new(Options.Read(["--scene", "title", "--headless", "--save", Saves, "--frames", "1"]));
}
