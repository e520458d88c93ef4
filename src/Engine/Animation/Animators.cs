namespace Duskfable.Engine.Animation;

/// <summary>All animators that are on, moved once a frame in the order in which they were switched on.</summary>
internal static class Animators
{
    private static readonly List<Animator?> On = [];
    private static bool _gaps;

    public static void Add(Animator animator) => On.Add(animator);

    public static void Remove(Animator animator)
    {
        for (var i = 0; i < On.Count; i++)
        {
            if (!ReferenceEquals(On[i], animator))
                continue;
            On[i] = null;
            _gaps = true;
            return;
        }
    }

    /// <summary>Events may switch animators on and off; new ones move from the next frame.</summary>
    public static void Move()
    {
        for (int i = 0, count = On.Count; i < count; i++)
        {
            if (On[i] is not { } animator)
                continue;
            try
            {
                animator.Advance();
            }
            catch (Exception problem)
            {
                Log.Fault(problem, animator);
            }
        }
        if (_gaps)
            On.RemoveAll(animator => animator is null);
        _gaps = false;
    }
}
