namespace Duskfable.Game;

/// <summary>Managers of which there is one for the whole run.</summary>
public static class Managers
{
    /// <summary>The first one stays through all scenes, and this says true; any later copy goes away with its entity.</summary>
    public static bool StaysAsOnly<T>(this T manager, ref T instance) where T : Component
    {
        if (instance != null && instance != manager)
        {
            manager.Entity.Destroy();
            return false;
        }

        manager.Entity.Keep();
        instance = manager;
        return true;
    }
}
