using System.Diagnostics;
using System.Runtime.Versioning;

namespace Duskfable.Desktop.Tests;

public sealed class ScriptsTests : ContentTests
{
    [Fact]
    public void An_older_SDK_in_the_path_hides_no_other()
    {
        if (!OperatingSystem.IsLinux())
            return;
        var older = Install("older", "8.0.134");
        Install(".dotnet", "10.0.116");
        var start = new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "../../../../../tools/sdk"))
        {
            RedirectStandardOutput = true,
            Environment = { ["HOME"] = Saves, ["PATH"] = $"{older}:/usr/bin:/bin" },
        };
        using var script = Process.Start(start)!;
        var folder = script.StandardOutput.ReadToEnd().TrimEnd();
        script.WaitForExit();

        Assert.True(File.Exists(Path.Combine(folder, "dotnet")), folder);
        Assert.NotEqual(older, folder);
    }

    [SupportedOSPlatform("linux")]
    private string Install(string name, string version)
    {
        var folder = Directory.CreateDirectory(Path.Combine(Saves, name)).FullName;
        var program = Path.Combine(folder, "dotnet");
        File.WriteAllText(program, $"#!/bin/sh\necho '{version} [{folder}/sdk]'\n");
        File.SetUnixFileMode(program, UnixFileMode.UserRead | UnixFileMode.UserExecute);
        return folder;
    }
}
