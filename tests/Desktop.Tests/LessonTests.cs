namespace Duskfable.Desktop.Tests;

/// <summary>Whoever tries stages must know what stands in them, or he blames the stage.</summary>
public sealed class LessonTests : ContentTests
{
    public static TheoryData<string> Lessons => [.. LessonScenes.Names];

    [Theory, MemberData(nameof(Lessons))]
    public void The_pilot_gets_by_with_a_scratch_at_most(string lesson)
    {
        using var run = new Run(Options.Read(["--scene", lesson, "--headless", "--pilot", "--strength", "152,808", "--save", Saves, "--frames", "1800"]));
        run.MakeFolders();
        run.Start();
        while (!run.Over)
            run.Step();
        Assert.True(Pilot.Done, Pilot.Whereabouts);
        Assert.True(run.Pilot!.Hits <= 1, run.Pilot.Tally);
    }
}
