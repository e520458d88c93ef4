namespace Duskfable.Engine.Services;

/// <summary>
/// The outside services that the game talks to. As shipped each one is a stand-in on this device: it needs no network, keeps its state on disk,
/// and lets a test choose what fails and how long an answer takes. All answers arrive on the game thread, at the head of a frame.
/// </summary>
public static class Online
{
    /// <summary>
    /// Where the stand-ins keep what a real service would keep far away. Two installs that share it share their accounts.
    /// </summary>
    public static string ServerFolder { get; set; } = "";

    public static ISignIn SignIn { get; set; } = null!;
    public static ICloudStore Cloud { get; set; } = null!;
    public static IAccounts Accounts { get; set; } = null!;
    public static IDatabase Database { get; set; } = null!;
    public static IAnalytics Analytics { get; set; } = null!;
    public static IStore Store { get; set; } = null!;
    public static IAdvertisements Advertisements { get; set; } = null!;
    public static IWeb Web { get; set; } = null!;

    /// <summary>Fresh stand-ins for the next game; the host calls it before the first scene.</summary>
    internal static void Start(string saveFolder)
    {
        Answers.Clear();
        ServerFolder = Path.Combine(saveFolder, "online");
        var signIn = new LocalSignIn();
        SignIn = signIn;
        Cloud = new LocalCloudStore(signIn, saveFolder);
        Accounts = new LocalAccounts();
        Database = new LocalDatabase();
        Analytics = new LocalAnalytics();
        Store = new LocalStore(signIn);
        Advertisements = new LocalAdvertisements();
        Web = new Web();
    }

    /// <summary>The game ends.</summary>
    internal static void Finish() => (Cloud as LocalCloudStore)?.Finish();

    /// <summary>Hands over the answers that are due.</summary>
    internal static void Frame() => Answers.Deliver();
}
