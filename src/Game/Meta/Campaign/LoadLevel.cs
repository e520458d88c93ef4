namespace Duskfable.Game;

/// <summary>Ends a story scene: remembers that it was watched and loads the stage.</summary>
public class LoadLevel : Component
{
    public const string checkStoryWatch = "storyWatch";

    /// <summary>The scene after the story.</summary>
    public string lvToLoad = "";
    /// <summary>The number of the stage whose story this is.</summary>
    public int levelToSave;
    /// <summary>Seconds until a story that was watched before can be skipped.</summary>
    public float timeToInvokeLoad = 5;
    public Entity skipBtn;
    public Entity blackCover;

    private string WatchedKey => checkStoryWatch + (levelToSave - 1);

    /// <summary>Whoever comes to a stage by the road sees its story first, if he has not watched that yet.</summary>
    public static string FirstSceneOf(int stage)
    {
        var story = $"Cot{stage}";
        return SceneLoader.Has(story) && Preferences.GetInt(checkStoryWatch + (stage - 1)) == 0 ? story : $"b{stage}";
    }

    protected override void Started() => CallLater(nameof(CheckSkip), timeToInvokeLoad);

    public void CheckSkip()
    {
        if (Preferences.GetInt(WatchedKey) == 1)
            skipBtn.Active = true;
    }

    public void Skip()
    {
        blackCover.Active = true;
        LoadThisLv();
    }

    public void LoadThisLv()
    {
        Preferences.SetInt(WatchedKey, 1);
        Scene.Load(lvToLoad);
    }
}
