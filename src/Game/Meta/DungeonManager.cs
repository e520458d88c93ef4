namespace Duskfable.Game;

/// <summary>The menu's entries to the dungeons.</summary>
[Shell]
public partial class DungeonManager : Component
{
    public static DungeonManager Instance;

    public void EventRunInfiniteButton() { }
    public void GoldDungeonButton() { }
}
