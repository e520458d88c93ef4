namespace Duskfable.Content;

/// <summary>All that maps can place, by folder.</summary>
internal static class StageList
{
    public static void Register()
    {
        StageBasics.Register();
        Places.Register();

        // Doors
        KeyDoors.Register();
        Levers.Register();
        Gates.Register();
        Tunnels.Register();
        Pads.Register();

        // Platforms
        Platforms.Register();
        Hooks.Register();
        Waters.Register();
        Winds.Register();
        DaylightThings.Register();

        // Traps
        Mines.Register();
        Spouts.Register();
        Lightning.Register();
        Jaws.Register();
        Blades.Register();

        // Loot
        Relics.Register();
        Pickups.Register();

        // Props
        Breakables.Register();
        Plants.Register();
        Birds.Register();
        Scripts.Register();
        Sights.Register();

        // Talks and guides
        People.Register();
        Guides.Register();
    }
}
