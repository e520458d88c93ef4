namespace Duskfable.Desktop.Tests;

public sealed class CommandLineTests
{
    [Theory]
    [InlineData("--scen b1", "unknown word: --scen")]
    [InlineData("--scene", "--scene needs a value")]
    [InlineData("--scene --mute", "--scene needs a value")]
    [InlineData("--save  --mute", "--save needs a value")]
    [InlineData("--frames 0", "--frames needs a whole number from 1, not \"0\"")]
    [InlineData("--frames many", "not \"many\"")]
    [InlineData("--size 1280", "--size needs WIDTHxHEIGHT")]
    [InlineData("--size 1280xabc", "not \"abc\"")]
    [InlineData("--headless", "--headless needs --frames")]
    [InlineData("--segment b1-1-village", "--segment needs --shot")]
    [InlineData("--frames 5 --pilot badly", "--pilot knows well, clumsy, hammerer, jumper, not \"badly\"")]
    [InlineData("--headless --frames 5 --shot a.png", "--shot needs the window")]
    [InlineData("--shot a.png", "--shot needs --frames")]
    [InlineData("--frames 5 --shot a.png@6", "ends after frame 5")]
    [InlineData("--draw-every 5", "--draw-every needs")]
    public void A_wrong_word_gets_a_clear_error(string line, string expected) =>
        Assert.Contains(expected, Assert.Throws<WrongUse>(() => Options.Read(line.Split(' '))).Message);

    [Fact]
    public void A_picture_that_cannot_be_saved_ends_the_run_before_it_begins_and_an_older_one_stays()
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        var picture = Path.Combine(folder, "a.png");
        File.WriteAllText(picture, "older");
        Begin(picture);
        Assert.Equal("older", File.ReadAllText(picture));
        foreach (var wrong in new[] { folder, Path.Combine(picture, "b.png") })
            Assert.StartsWith($"--shot: cannot write to \"{wrong}\"", Assert.Throws<WrongUse>(() => Begin(wrong)).Message);
        Directory.Delete(folder, recursive: true);

        static void Begin(string shot)
        {
            using var run = new Run(Options.Read(["--frames", "5", "--shot", shot]));
            run.MakeFolders();
        }
    }

    [Fact]
    public void Every_word_is_understood()
    {
        var options = Options.Read(("--scene b1 --frames 600 --input keys.txt --shot last.png --shot mid@dle.png@300 --draw-every 10 "
            + "--save saves --seed -7 --size 1920x1080 --mute --log --strict --stats").Split(' '));

        Assert.Equal(("b1", 600, "keys.txt", 10, -7), (options.Scene, options.Frames, options.Input, options.DrawEvery, options.Seed));
        Assert.Equal((1920, 1080, Path.GetFullPath("saves")), (options.Width, options.Height, options.Save));
        Assert.Equal([new Shot("last.png", 0), new Shot("mid@dle.png", 300)], options.Shots);
        Assert.True(options.Mute && options.Log && options.Strict && options.Stats && options.Scripted && !options.Headless);
        Assert.False(Options.Read([]).Scripted);
    }

    [Theory]
    [InlineData(1920, 1080, 1280, 720)]
    [InlineData(3840, 2160, 2560, 1440)]
    // Small ones.
    [InlineData(1366, 697, 1239, 697)]
    [InlineData(1024, 700, 1024, 576)]
    // A wide one, and one that stands upright.
    [InlineData(5120, 1440, 2304, 1296)]
    [InlineData(1440, 2560, 1280, 720)]
    public void The_window_suits_the_screen(int screenWidth, int screenHeight, int width, int height)
    {
        var options = Options.Read([]);
        options.FitToScreen(screenWidth, screenHeight);
        Assert.Equal((width, height), (options.Width, options.Height));
    }

    [Theory]
    [InlineData("--mute --scene b1", true)]
    [InlineData("--size 1280x720", false)]
    [InlineData("--frames 5", false)]
    public void Only_a_player_gets_a_window_that_suits_his_screen(string line, bool gets) =>
        Assert.Equal(gets, Options.Read(line.Split(' ')).IsPlayersOwn);
}
