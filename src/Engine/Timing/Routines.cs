namespace Duskfable.Engine.Timing;

/// <summary>All routines that run, in the order in which they were started.</summary>
internal static class Routines
{
    private static readonly List<Routine> All = [];
    private static readonly Predicate<Routine> IsDone = routine => routine.Done;
    private static int _frameEnds, _steps;

    internal static void Reset()
    {
        All.Clear();
        _frameEnds = _steps = 0;
    }

    internal static Routine Start(Component owner, IEnumerator<Wait> steps)
    {
        var routine = new Routine(owner, steps);
        if (!owner.Entity.ActiveInScene)
        {
            Log.Error("A routine can't start on an entity that is not active.", owner);
            routine.Stop();
            return routine;
        }
        All.Add(routine);
        routine.GoOn();
        return routine;
    }

    internal static void StopAll(Component owner)
    {
        for (var i = 0; i < All.Count; i++)
            if (ReferenceEquals(All[i].Owner, owner))
                All[i].Stop();
    }

    /// <summary>The frame, or the pass at a frame's end or after a step, that is under way or was the last one.</summary>
    internal static int Turn(WaitKind kind) => kind switch
    {
        WaitKind.EndOfFrame => _frameEnds,
        WaitKind.Step => _steps,
        _ => Time.FrameIndex,
    };

    /// <summary>Goes on with what waits for frames, time, conditions and other routines.</summary>
    internal static void RunFrame()
    {
        var count = All.Count;
        var someEnded = false;
        for (var i = 0; i < count; i++)
        {
            Routine routine = All[i];
            if (routine.Rests || routine.Since == Time.FrameIndex || !routine.IsReady())
                continue;
            routine.GoOn();
            someEnded |= routine.Done;
        }

        // Whoever waited for one that has just ended goes on in the same frame.
        while (someEnded)
        {
            someEnded = false;
            for (var i = 0; i < count; i++)
            {
                Routine routine = All[i];
                if (routine.Rests || routine.WaitsFor != WaitKind.Routine || !routine.IsReady())
                    continue;
                routine.GoOn();
                someEnded |= routine.Done;
            }
        }
        All.RemoveAll(IsDone);
    }

    internal static void RunEndOfFrame()
    {
        _frameEnds++;
        RunAllThatWaitFor(WaitKind.EndOfFrame, _frameEnds);
    }

    internal static void RunStep()
    {
        _steps++;
        RunAllThatWaitFor(WaitKind.Step, _steps);
    }

    private static void RunAllThatWaitFor(WaitKind kind, int turn)
    {
        var count = All.Count;
        for (var i = 0; i < count; i++)
        {
            Routine routine = All[i];
            if (!routine.Rests && routine.WaitsFor == kind && routine.Since != turn)
                routine.GoOn();
        }
    }
}
