namespace Duskfable.Desktop.Tests;

public sealed class ScriptedRunTests : ContentTests
{
    private readonly string _file = Path.GetTempFileName();

    public override void Dispose()
    {
        File.Delete(_file);
        base.Dispose();
    }

    [Theory]
    [InlineData("# fine\n10 press D\n\n20 jump Space", "line 4: unknown event \"jump\"")]
    [InlineData("10 press Jump", "line 1: unknown key \"Jump\"")]
    [InlineData("10 press 5", "unknown key \"5\"")]
    [InlineData("soon press D", "\"soon\" is not the number of a frame")]
    [InlineData("xyz press D", "\"xyz\" is not")]
    [InlineData("7/5 press D", "\"7/5\" is not")]
    [InlineData("include none 5", "line 1: --input: cannot read")]
    [InlineData("include ITSELF 5", "would include itself")]
    [InlineData("10 tap 5", "need two numbers")]
    [InlineData("10 press", "expected FRAME press KEY")]
    public void A_wrong_line_of_input_is_named(string text, string expected)
    {
        File.WriteAllText(_file, text.Replace("ITSELF", Path.GetFileName(_file)));
        Assert.Contains(expected, Assert.Throws<WrongUse>(() => InputScript.Read(_file)).Message);
    }

    [Fact]
    public void A_line_that_waits_in_vain_is_named()
    {
        File.WriteAllText(_file, "10 press Right\nx9999 tap A");
        var script = InputScript.Read(_file);
        using var run = new Run(Options.Read(["--scene", "gauntlet", "--headless", "--frames", "10"]));
        run.Start();
        script.Play(run.Host, 10);
        Assert.Null(script.WaitsInVain(100));
        Assert.Equal("x9999 tap A", script.WaitsInVain(1000));
    }

    [Fact]
    public void Keys_arrive_in_their_frames_and_the_same_words_give_the_same_run()
    {
        File.WriteAllText(_file, "240 release Right\n210 press Right # runs\n230 press A\n232 release A");
        var first = Play();
        Assert.Equal(first[208].X, first[207].X);
        Assert.True(first[209].X > first[208].X, "the key of frame 210 should act in it");
        Assert.True(first[239].X > first[208].X + 3, "he should have run to the right");
        Assert.True(first[245].Y > first[208].Y + 2, "he should have jumped");
        Assert.Equal(first, Play());
    }

    [Fact]
    public void Lines_wait_for_each_other_and_for_the_hero()
    {
        File.WriteAllText(_file, "10 press Right\nx6 release Right\n+20 press Left\nx5 tap A\n+0 release Left");
        var places = Play("gauntlet");
        var farthest = places.FindIndex(place => place.X >= 6);
        var jump = places.FindIndex(farthest, place => place.Y > places[farthest].Y + 0.5f);
        Assert.InRange(places.Max(place => place.X), 6, 6.5f);
        Assert.True(jump > farthest + 20, $"turns at {farthest}, jumps at {jump}");
        Assert.InRange(places[jump].X, 4, 5);
    }

    /// <summary>The hero's place after each frame.</summary>
    private List<Vector3> Play(string scene = "playground")
    {
        var places = new List<Vector3>();
        using var run = new Run(Options.Read(["--scene", scene, "--headless", "--frames", "300", "--input", _file]));
        run.Start();
        while (!run.Over)
        {
            run.Step();
            places.Add(Scene.FirstTagged("Player")!.Transform.Position);
        }
        return places;
    }
}
