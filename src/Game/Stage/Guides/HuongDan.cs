namespace Duskfable.Game;

/// <summary>Opens a guide ("hướng dẫn") at a place, once.</summary>
public class HuongDan : HeroTrigger
{
    private const int Seen = 2;

    internal MainEventsLog Stage;
    public Entity guid;
    /// <summary>The preference that remembers it.</summary>
    public string nameGuild = "guide-panel";
    internal int isActive;

    protected override void Started()
    {
        Stage = Stage.Alive() ?? MainEventsLog.Instance;
        if (Preferences.Has(nameGuild))
            isActive = Preferences.GetInt(nameGuild);
        else
        {
            Preferences.SetInt(nameGuild, 1);
            Preferences.Flush();
        }
        if (isActive == Seen)
            Entity.Destroy();
    }

    protected override void Entered()
    {
        guid.Active = true;
        Stage.pausing = true;
        Preferences.SetInt(nameGuild, Seen);
        Entity.Destroy();
    }
}
