namespace Duskfable.Game;

/// <summary>
/// Pause and slow motion: how fast the game runs, and who says so. Boards, talks and guides stop it, a boss's fall slows it down, the way back
/// from a fall hurries it. Each lets go of it alone, so nobody can start it behind a board that is still open.
/// </summary>
public static class StageTime
{
    private static readonly List<(object Holder, float Pace)> Holds = [];

    static StageTime() => App.OnStart(Holds.Clear);

    public static bool StandsStill => Time.Scale == 0;

    /// <summary>Until this one releases it; 0 stops it.</summary>
    public static void Hold(object holder, float pace = 0)
    {
        Holds.RemoveAll(hold => hold.Holder.Equals(holder));
        Holds.Add((holder, pace));
        Run();
    }

    public static void Release(object holder)
    {
        Holds.RemoveAll(hold => hold.Holder.Equals(holder));
        Run();
    }

    /// <summary>The stage is left, with whatever is open in it.</summary>
    public static void ReleaseAll()
    {
        Holds.Clear();
        Run();
    }

    /// <summary>The slowest pace counts; nobody hurries what another one slows down.</summary>
    private static void Run()
    {
        Holds.RemoveAll(static hold => hold.Holder.Alive() is null);
        float slowest = 1, fastest = 1;
        foreach (var (_, pace) in Holds)
            (slowest, fastest) = (Math.Min(slowest, pace), Math.Max(fastest, pace));
        Time.Scale = slowest < 1 ? slowest : fastest;
    }
}
