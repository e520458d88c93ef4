namespace Duskfable.Engine.Hosting;

/// <summary>The application around the game.</summary>
[Shell]
public static partial class App
{
    /// <summary>Runs before the first scene of every host start: the place to clear statics.</summary>
    public static void OnStart(Action action) => throw new NotImplementedException();
    public static int TargetFrameRate { get; set; } = 60;
    public static bool GameIsRunning => throw new NotImplementedException();
    public static string Platform => throw new NotImplementedException();
    public static string PackageId => "com.mirel.duskfable";
    public static string Version => throw new NotImplementedException();
    public static bool NetworkReachable { get; set; } = true;
    /// <summary>Where this player's files live.</summary>
    public static string SaveFolder => throw new NotImplementedException();
    /// <summary>Where the content's files stand beside the program.</summary>
    public static string ContentFolder => throw new NotImplementedException();
    public static void OpenPage(string address) => throw new NotImplementedException();
    public static void Quit() => throw new NotImplementedException();
}
