using System.Diagnostics.CodeAnalysis;

namespace Duskfable.Game;

/// <summary>Managers of which there is one: for the whole run, or in each scene.</summary>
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

    /// <summary>The only one of this scene, which is looked for once.</summary>
    public static T OfScene<T>([NotNull] ref T? known) where T : Component => known = known.Alive() ?? Scene.First<T>()!;

    /// <summary>Does something later, in real time: the game may stand still meanwhile.</summary>
    public static IEnumerator<Wait> After(float seconds, Action then)
    {
        yield return Wait.RealSeconds(seconds);
        then();
    }
}
