namespace Duskfable.Game.Older;

/// <summary>The music switch. With the music goes every other sound.</summary>
public class MainPanelSellect : Component
{
    public AudioSource theme;
    public PaperSwitch state;

    protected override void Started()
    {
        state.IsOn = SoundSettings.MusicOn;
        theme.Mute = !state.IsOn;
    }

    /// <summary>The next scene sees to its own sound.</summary>
    protected override void Destroyed() => Audio.Volume = 1;

    public void MusicOnOff()
    {
        state.IsOn = SoundSettings.MusicOn = !state.IsOn;
        theme.Mute = !state.IsOn;
        Audio.Volume = state.IsOn ? 1 : 0;
    }
}
