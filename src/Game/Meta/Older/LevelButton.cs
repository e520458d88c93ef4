namespace Duskfable.Game.Older;

/// <summary>A stage of the first chooser, named like its entry in the preferences. The second click plays it.</summary>
public class LevelButton : Choice
{
    private const string First = "Truc1";

    public PlayButton play;
    public mainlv sounds;
    public Entity locked;

    private bool _forcedShut;

    private bool IsOpen => sounds.gm || !_forcedShut && Preferences.GetInt(Name, Name == First ? 1 : 0) == 1;

    protected override void Enabled() => Deselect();

    protected override void Started() => locked.Active = !IsOpen;

    /// <summary>Its chapter is not open yet.</summary>
    public void CheckFirstLevel() => _forcedShut = true;

    /// <summary>Sent by name.</summary>
    public void DeSellect() => Deselect();

    public void Sellect()
    {
        if (!IsOpen)
        {
            sounds.ClickLevelSellectFalse();
            play.LevelNotUnlock();
        }
        else if (IsChosen)
        {
            sounds.ClickPlayButton();
            play.PlayLevelSellected();
        }
        else
        {
            play.LevelSellected(this);
            Select();
            sounds.ClickLevelSellect();
        }
    }
}
