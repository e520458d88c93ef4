namespace Duskfable.Game.Older;

/// <summary>The sounds of these menus.</summary>
internal static class Clicks
{
    public static void Play(VFX_Music_UI sound) => AudioManager.Instance?.PlayVFXMusicUI(sound);
}
