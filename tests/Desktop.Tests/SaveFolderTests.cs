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
        Assert.Equal("scenes", Path.GetFileName(Run.PlayersFolder("menu")));
    }

    private Run NewRun() => new(Options.Read(["--scene", "title", "--headless", "--save", Saves, "--frames", "1"]));
}
