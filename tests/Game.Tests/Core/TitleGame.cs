namespace Duskfable.Game.Tests.Core;

/// <summary>A game that stands at a bare title, with the stand-ins of the services in reach.</summary>
internal sealed class TitleGame : IDisposable
{
    private const string SceneName = "bare title";
    private static Action<TitleGame>? _prepare;
    private static TitleGame _current = null!;

    public readonly Host Host;
    public Entity Start = null!, Retry = null!, Reset = null!, Spinner = null!;

    /// <summary>Starts an install in a folder; <paramref name="prepare"/> may break services before anything asks them.</summary>
    public TitleGame(string install, string? server = null, Action<TitleGame>? prepare = null)
    {
        SceneLoader.Register(SceneName, Build);
        _current = this;
        _prepare = game =>
        {
            Online.ServerFolder = server ?? Path.Combine(install, "server");
            prepare?.Invoke(game);
        };
        Host = new Host(new HostOptions { Scene = SceneName, SaveFolder = install });
    }

    public static LocalSignIn SignIn => (LocalSignIn)Online.SignIn;
    public static LocalCloudStore Cloud => (LocalCloudStore)Online.Cloud;
    public static Web Web => (Web)Online.Web;

    public bool Logged(string text) => Log.Lines.Any(line => line.Text.Contains(text, StringComparison.Ordinal));

    public TitleGame Ready()
    {
        Host.Advance(1);
        Assert.True(CloudSaving.Instance.isInit, string.Join('\n', Log.Lines));
        return this;
    }

    public void Dispose() => Host.Dispose();

    /// <summary>A copy of a running install, or of the server, as the game's death would leave it now: with what the disk has, and nothing more.</summary>
    public static string CopyAfterDeath(string folder)
    {
        Preferences.WaitForDisk();
        var copy = folder + "-after-death";
        foreach (var file in Directory.GetFiles(folder, "*", SearchOption.AllDirectories))
        {
            var target = Path.Combine(copy, Path.GetRelativePath(folder, file));
            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            File.Copy(file, target, overwrite: true);
        }
        return copy;
    }

    private static void Build()
    {
        _prepare!(_current);
        _current.Start = Scene.Add(new Entity("Start") { Active = false });
        _current.Retry = Scene.Add(new Entity("Retry") { Active = false });
        _current.Reset = Scene.Add(new Entity("Reset") { Active = false });
        _current.Spinner = Scene.Add(new Entity("Spinner") { Active = false });
        Scene.Add(new Entity("Save").With(new CloudSaving
        {
            taptoplay = _current.Start,
            buttonLogin = _current.Retry,
            resetPlayer = _current.Reset,
            spinner = _current.Spinner,
        }));
        Scene.Add(new Entity("Profile").With(new CharacterStats()));
        Scene.Add(new Entity("Online").With(new FirebaseAuthController(), new InGameMailManager()));
        Scene.Add(new Entity("Analytics").With(new FirebaseController()));
    }
}
