namespace Duskfable.Game;

/// <summary>
/// Managers of which there is one: <c>Instance</c> is the living one or null. Where it sets itself, it says how long it stays:
/// <c>Instance = this</c> for its scene, <c>Instance = this.StaysUnless(Instance)</c> through all scenes.
/// </summary>
public static class Managers
{
    /// <summary>The one that stays through all scenes: the first. Any later copy goes away with its entity.</summary>
    public static T StaysUnless<T>(this T manager, T? first) where T : Component
    {
        if (first != null && first != manager)
        {
            manager.Entity.Destroy();
            return first;
        }

        manager.Entity.Keep();
        return manager;
    }

    /// <summary>Does something later, in real time: the game may stand still meanwhile.</summary>
    public static IEnumerator<Wait> After(float seconds, Action then)
    {
        yield return Wait.RealSeconds(seconds);
        then();
    }
}
