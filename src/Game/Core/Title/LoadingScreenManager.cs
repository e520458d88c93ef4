namespace Duskfable.Game;

/// <summary>The loading screen: waits for the player's save and then loads a scene behind a bar.</summary>
public partial class LoadingScreenManager : Component
{
    /// <summary>The scene counts as loaded from this progress on; the rest is its start.</summary>
    private const float LoadedProgress = 0.9f;

    public Label resultLoginText;
    public Image loadingFill;
    public Entity loadBar;
    public string sceneToLoad = "Select";

    protected override void Started()
    {
        Run(LoadLevelAsync(sceneToLoad));
        resultLoginText.Entity.Active = true;
        resultLoginText.Text = "Loading ....";
    }

    public IEnumerator<Wait> LoadLevelAsync(string scene)
    {
        yield return Wait.Until(() => CloudSaving.Instance.firstSync && CloudSaving.Instance.firstUserChange);

        var load = Scene.LoadAsync(scene);
        loadBar.Active = true;
        while (!load.Done)
        {
            loadingFill.Fill = Math.Clamp(load.Progress / LoadedProgress, 0, 1);
            yield return Wait.Frame;
        }
    }
}
