namespace Duskfable.Game;

/// <summary>Opens a guide ("hướng dẫn") at a place, once.</summary>
public class HuongDan : HeroTrigger
{
    private const int Seen = 2;

    public Entity guid;
    /// <summary>The preference that remembers it.</summary>
    public string nameGuild = "guide-panel";
    /// <summary>2: the guide stays closed.</summary>
    public int isActive;

    protected override void Started()
    {
        if (Preferences.Has(nameGuild))
            isActive = Preferences.GetInt(nameGuild);
        else
        {
            Preferences.SetInt(nameGuild, isActive == Seen ? Seen : 1);
            Preferences.FlushLater();
        }
        if (isActive == Seen)
            Entity.Destroy();
    }

    protected override void Entered()
    {
        guid.Active = true;
        Preferences.SetInt(nameGuild, Seen);
        Entity.Destroy();
    }
}
