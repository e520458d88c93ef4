namespace Duskfable.Engine.Hosting;

/// <summary>The application around the game.</summary>
public static class App
{
    private static readonly List<Action> StartHooks = [];

    /// <summary>Runs before the first scene of every host start: the place to clear statics.</summary>
    public static void OnStart(Action action)
    {
        if (!StartHooks.Contains(action))
            StartHooks.Add(action);
    }

    /// <summary>Frames a second that the window aims at.</summary>
    public static int TargetFrameRate { get; set; } = 60;
    public static bool GameIsRunning => Host.Current is not null;
    public static string Platform { get; } =
        OperatingSystem.IsAndroid() ? "Android" :
        OperatingSystem.IsIOS() ? "iOS" :
        OperatingSystem.IsWindows() ? "Windows" :
        OperatingSystem.IsMacOS() ? "macOS" : "Linux";
    public static string PackageId => "com.mirel.duskfable";
    public static string Version { get; } = typeof(App).Assembly.GetName().Version?.ToString(3) ?? "1.0.0";
    public static bool NetworkReachable { get; set; } = true;

    /// <summary>Where this player's files live.</summary>
    public static string SaveFolder =>
        Host.Current?.SaveFolder ?? throw new InvalidOperationException("No game runs, so there is no save folder yet.");

    /// <summary>Where the content's files stand beside the program.</summary>
    public static string ContentFolder { get; } = Path.Combine(AppContext.BaseDirectory, "content");

    /// <summary>Shows a page outside the game; the window sets it, a test may listen.</summary>
    public static Action<Uri>? PageOpener { get; set; }

    /// <summary>Opens a web page or a page of the store; any other address is refused.</summary>
    public static void OpenPage(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out Uri? page) && page.Scheme is "https" or "http" or "market")
            PageOpener?.Invoke(page);
        else
            Log.Error($"\"{address}\" is not the address of a page.");
    }

    /// <summary>Ends the game after this frame.</summary>
    public static void Quit() => Host.Current?.QuitAfterFrame();

    internal static void Reset()
    {
        TargetFrameRate = 60;
        NetworkReachable = true;
        foreach (Action hook in StartHooks)
        {
            try
            {
                hook();
            }
            catch (Exception e)
            {
                Log.Fault(e, null);
            }
        }
    }
}
