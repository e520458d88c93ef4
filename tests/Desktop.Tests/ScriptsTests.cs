using System.Diagnostics;
using System.Runtime.Versioning;

namespace Duskfable.Desktop.Tests;

public sealed class ScriptsTests : ContentTests
{
    private static readonly string Checkout = Path.Combine(AppContext.BaseDirectory, "../../../../..");

    [Fact]
    public void An_older_SDK_in_the_path_hides_no_other()
    {
        if (!OperatingSystem.IsLinux())
            return;
        var older = Install("older", "8.0.134");
        Install(".dotnet", "10.0.116");
        var folder = Run(Path.Combine(Checkout, "tools/sdk"), $"{older}:/usr/bin:/bin");

        Assert.True(File.Exists(Path.Combine(folder, "dotnet")), folder);
        Assert.NotEqual(older, folder);
    }

    /// <summary>The runtime will do, wherever it lies.</summary>
    [Fact]
    public void A_game_that_is_built_starts_without_the_SDK()
    {
        if (!OperatingSystem.IsLinux())
            return;
        var runtime = Path.Combine(Saves, "runtime");
        Write("runtime/dotnet", "");
        File.Copy(Path.Combine(Checkout, "play"), Path.Combine(Saves, "play"));
        File.WriteAllText(Path.Combine(Saves, "Directory.Build.props"), "");
        Write("src/Desktop/bin/Release/net10.0/duskfable", "echo $DOTNET_ROOT");
        File.WriteAllText(Directory.CreateDirectory(Path.Combine(Saves, "src/Desktop/obj")) + "/built", runtime);
        Assert.Equal(runtime, Run(Path.Combine(Saves, "play"), "/usr/bin:/bin", "--headless"));
    }

    private string Run(string script, string path, params string[] words)
    {
        var start = new ProcessStartInfo(script, words) { RedirectStandardOutput = true, Environment = { ["HOME"] = Saves, ["PATH"] = path } };
        using var process = Process.Start(start)!;
        var said = process.StandardOutput.ReadToEnd().TrimEnd();
        process.WaitForExit();
        return said;
    }

    [SupportedOSPlatform("linux")]
    private string Install(string name, string version)
    {
        var folder = Path.Combine(Saves, name);
        Write($"{name}/dotnet", $"echo '{version} [{folder}/sdk]'");
        return folder;
    }

    [SupportedOSPlatform("linux")]
    private void Write(string file, string line)
    {
        var path = Path.Combine(Saves, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, $"#!/bin/sh\n{line}\n");
        File.SetUnixFileMode(path, UnixFileMode.UserRead | UnixFileMode.UserExecute);
    }
}
