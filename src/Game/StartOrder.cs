namespace Duskfable.Game;

/// <summary>Who starts before whom: each reads what the one before has worked out.</summary>
public static class StartOrder
{
    public const int Artifacts = -50, MapBuffs = -40, Stage = -30, Stats = -20, Hero = -10, Cards = 10;

    /// <summary>In the menu: the talents add to equipment, which its screen shows; the hub begins a new day before the lists of the day.</summary>
    public const int Talents = 2, Inventory = 4, Menu = 6, Missions = 8, MenuScreens = 12;
}
