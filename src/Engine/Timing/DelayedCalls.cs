namespace Duskfable.Engine.Timing;

/// <summary>The calls by name that are still to come. They outlive deactivation and end with their component.</summary>
internal static class DelayedCalls
{
    /// <summary>The next one stands last; of those due together, the one scheduled first.</summary>
    private static readonly List<DelayedCall> Pending = [];
    private static bool _calling;

    internal static void Reset()
    {
        Pending.Clear();
        _calling = false;
    }

    internal static void Add(Component owner, string operation, float seconds, long every = DelayedCall.Once)
    {
        // What a call schedules waits for the next frame at least, or a call that repeats itself would never end.
        var delay = Math.Max(Time.Ticks(seconds), _calling ? 1 : 0);
        Insert(new DelayedCall(Time.NowTicks + delay, owner, operation, every));
    }

    internal static bool Has(Component owner, string operation)
    {
        foreach (DelayedCall call in Pending)
            if (ReferenceEquals(call.Owner, owner) && call.Operation == operation)
                return true;
        return false;
    }

    /// <summary>Takes back a component's calls of one name, or all of them.</summary>
    internal static void Cancel(Component owner, string? operation = null)
    {
        for (var i = Pending.Count - 1; i >= 0; i--)
            if (ReferenceEquals(Pending[i].Owner, owner) && (operation is null || Pending[i].Operation == operation))
                Pending.RemoveAt(i);
    }

    internal static void Run()
    {
        if (!Time.Runs)
            return;
        _calling = true;
        while (Pending.Count > 0 && Pending[^1].Due <= Time.NowTicks)
        {
            DelayedCall call = Pending[^1];
            Pending.RemoveAt(Pending.Count - 1);
            if (call.Owner.Alive() is null)
                continue;
            if (call.Every != DelayedCall.Once)
                Insert(call with { Due = Math.Max(call.Due + call.Every, Time.NowTicks + 1) });
            call.Owner.Call(call.Operation);
        }
        _calling = false;
    }

    private static void Insert(DelayedCall call)
    {
        var place = Pending.Count;
        while (place > 0 && Pending[place - 1].Due <= call.Due)
            place--;
        Pending.Insert(place, call);
    }
}
