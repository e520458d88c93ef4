namespace Duskfable.Game;

/// <summary>The controls of the title screen, which wait for the save.</summary>
public partial class CloudSaving
{
    private const string FirstStory = "Cot1";
    private const string FirstStage = "b1";
    private const string SelectScene = "Select";
    public const string FirstStageWon = "checkFinishb0";
    private static readonly string[] StoriesWatched = ["storyWatch0", "storyWatch15", "storyWatch30", "storyWatch45"];

    /// <summary>The start button.</summary>
    public Entity? taptoplay;
    /// <summary>The button that tries to sign in again.</summary>
    public Entity? buttonLogin;
    /// <summary>The button that begins a new game.</summary>
    public Entity? resetPlayer;
    public Entity? spinner;
    /// <summary>The start button leads straight to the select scene.</summary>
    public bool isSkipStory;
    /// <summary>The first synchronisation is through; the loading screen waits for it.</summary>
    public bool firstSync;

    public void ShowStartButtons()
    {
        StopLoginTimeout();
        ShowTitle(start: true);
        Show(resetPlayer, true);
    }

    public void ShowLoginRetry(string reason)
    {
        if (reconciled)
            return;

        Log.Warn($"[CloudSaving] Chua dang nhap/dong bo duoc ({reason}), hien nut dang nhap lai.");
        StopLoginTimeout();
        ShowTitle(retry: true);
    }

    public void TapToPlayButton()
    {
        // On another device, or after the preferences were lost, only the table of stages knows how far the player is.
        if (isSkipStory || levelProgress is [>= 0, ..])
        {
            Scene.Load(SelectScene);
            return;
        }

        if (Preferences.Has(IS_FIRST_TIME_LOGIN))
        {
            Scene.Load(
                Preferences.GetInt(FirstStageWon) != 0 ? SelectScene :
                Preferences.GetInt(StoriesWatched[0]) != 0 ? FirstStage :
                FirstStory);
            return;
        }

        Scene.Load(FirstStory);
        Preferences.SetInt(IS_FIRST_TIME_LOGIN, 1);
        foreach (var story in StoriesWatched)
            Preferences.SetInt(story, 0);
        Preferences.SetInt(FirstStageWon, 0);
    }

    private void StopLoginTimeout()
    {
        Stop(_loginTimeout);
        _loginTimeout = null;
    }

    private void ShowTitle(bool waiting = false, bool retry = false, bool start = false)
    {
        Show(spinner, waiting);
        Show(buttonLogin, retry);
        Show(taptoplay, start);
    }

    /// <summary>The title's controls go with their scene; the store stays.</summary>
    private static void Show(Entity? control, bool shown)
    {
        if (control != null)
            control.Active = shown;
    }
}
