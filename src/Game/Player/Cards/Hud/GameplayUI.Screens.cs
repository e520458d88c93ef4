namespace Duskfable.Game;

/// <summary>Screens that stop the game, and fades in real time.</summary>
public partial class GameplayUI
{
    private const float FadeStep = 0.03f;
    private const float FadePause = 0.02f;

    public void EnableTransparentScreen() => transparentScreen.Active = true;
    public void DisableTranparentScreen() => transparentScreen.Active = false;

    public void PauseMenuButton()
    {
        pauseGameUI.Active = !pauseGameUI.Active;
        StopWhile(pauseGameUI);
    }

    public void ActiveLoseGame() => ShowLost(true);

    public void WatchVideoButton()
    {
        PlayerManager.Instance.RestartPlayer();
        ShowLost(false);
    }

    public void RestartMapButton()
    {
        StageTime.ReleaseAll();
        Scene.Load(Scene.Name);
    }

    private void ShowLost(bool lost)
    {
        transparentScreen.Active = deadUI.Active = lost;
        StopWhile(deadUI);
    }

    private static void StopWhile(Entity screen)
    {
        if (screen.Active)
            StageTime.Hold(screen);
        else
            StageTime.Release(screen);
    }

    // ---- fades ----

    public void FadeIn(Image image) => Run(Appear(image));
    public void FadeOut(Image image) => Run(Vanish(image));
    public void FadeInFadeOut(Image image, Action? callback = null) => Run(AppearAndVanish(image, callback));

    private IEnumerator<Wait> AppearAndVanish(Image image, Action? callback)
    {
        yield return Wait.For(Run(Appear(image)));
        yield return Wait.RealSeconds(blackScreenTime);
        yield return Wait.For(Run(Vanish(image)));
        callback?.Invoke();
    }

    private static IEnumerator<Wait> Appear(Image image)
    {
        image.Entity.Active = true;
        // Counted here: a colour holds whole steps only.
        for (var alpha = image.Colour.A / 255f; alpha < 1;)
        {
            alpha += FadeStep;
            image.Colour = new Color(image.Colour, alpha);
            yield return Wait.RealSeconds(FadePause);
        }
    }

    private static IEnumerator<Wait> Vanish(Image image)
    {
        for (var alpha = image.Colour.A / 255f; alpha > 0;)
        {
            alpha -= FadeStep;
            image.Colour = new Color(image.Colour, alpha);
            yield return Wait.RealSeconds(FadePause);
        }
        image.Entity.Active = false;
    }
}
