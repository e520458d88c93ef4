using System.Diagnostics;

namespace Duskfable.Desktop.Tests;

public sealed class WindowTests : ContentTests
{
    [Fact]
    public void Whoever_has_no_screen_is_told_what_the_game_needs()
    {
        // Other systems always have one.
        if (!OperatingSystem.IsLinux())
            return;
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "duskfable.dll"), "--save", Saves, "--mute"])
        {
            RedirectStandardError = true,
            // Neither X nor Wayland answers, so this driver is taken.
            Environment = { ["DISPLAY"] = "", ["WAYLAND_DISPLAY"] = "", ["SDL_VIDEODRIVER"] = "offscreen" },
        };
        using var game = Process.Start(start)!;
        var ended = game.WaitForExit(TimeSpan.FromMinutes(1));
        if (!ended)
        {
            game.Kill();
            game.WaitForExit();
        }
        var told = game.StandardError.ReadToEnd();
        Assert.True(ended, $"the game didn't end: {told}");
        Assert.Contains("needs a screen", told);
        Assert.Equal(1, game.ExitCode);
    }
}
