namespace Duskfable.Content;

/// <summary>Doors, levers, platforms, hooks, water, traps and pads, by their names in the stage maps.</summary>
public static class Doors
{
    public static void Register()
    {
        KeyDoors.Register();
        Levers.Register();
        Gates.Register();
        Tunnels.Register();
        Platforms.Register();
        Hooks.Register();
        Waters.Register();
        Winds.Register();
        Mines.Register();
        Spouts.Register();
        Lightning.Register();
        Jaws.Register();
        Blades.Register();
        Pads.Register();
    }
}
