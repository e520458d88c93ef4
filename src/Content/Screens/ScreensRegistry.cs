namespace Duskfable.Content.Screens;

/// <summary>The screens and scenes of this folder.</summary>
internal static class ScreensRegistry
{
    public static void Register()
    {
        SceneLoader.Register("widgets", WidgetsScene.Build);
    }
}
