namespace Duskfable.Game;

/// <summary>Who starts before whom: each reads what the one before has worked out.</summary>
public static class StartOrder
{
    public const int Profile = -70;
    // A stage may be the first scene that needs the equipment: its hero wears it from his first frame.
    public const int Inventory = -60;
    public const int Artifacts = -50;
    public const int MapBuffs = -40;
    public const int Stage = -30;
    public const int Stats = -20;
    public const int Hero = -10;
    public const int Cards = 10;

    // In the menu the talents add to equipment, which its screen shows; the hub begins a new day before the lists of the day.
    public const int Talents = 2;
    public const int Menu = 6;
    public const int Missions = 8;
    public const int MenuScreens = 12;
}
