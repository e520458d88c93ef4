namespace Duskfable.Engine.Timing;

/// <summary>A piece of timed work that was started with <see cref="Component.Run"/>.</summary>
public sealed class Routine
{
    /// <summary>So many pauses that are over at once may follow each other in a frame; the next one waits for the next frame.</summary>
    private const int MostTurnsAtOnce = 100;

    private readonly IEnumerator<Wait> _steps;
    private Wait _wait;
    private long _due;
    private bool _inStep;

    internal Routine(Component owner, IEnumerator<Wait> steps)
    {
        Owner = owner;
        _steps = steps;
    }

    /// <summary>True once it has come to its end, was stopped or lost its owner.</summary>
    public bool Done { get; private set; }

    internal Component Owner { get; }
    /// <summary>Over, or about to be: a destroyed owner ends with the frame.</summary>
    internal bool Rests => Done || Owner.IsGone;
    internal WaitKind WaitsFor => _wait.Kind;

    /// <summary>The frame, or the pass over the routines, in which the present wait began.</summary>
    internal int Since { get; private set; }

    /// <summary>Ends it. Its "finally" blocks run at once, or after the step that is under way.</summary>
    internal void Stop()
    {
        if (Done)
            return;
        Done = true;
        if (!_inStep)
            RunFinallyBlocks();
    }

    internal void GoOn()
    {
        _inStep = true;
        var more = false;
        try
        {
            var turns = 0;
            do
                more = _steps.MoveNext() && !Done;
            while (more && IsOver(_steps.Current) && ++turns < MostTurnsAtOnce);
        }
        catch (Exception e)
        {
            Log.Fault(e, Owner);
        }
        _inStep = false;

        if (more)
            Begin(_steps.Current);
        else
        {
            Done = true;
            RunFinallyBlocks();
        }
    }

    /// <summary>Whether a wait of the frame's own pass has ended.</summary>
    internal bool IsReady()
    {
        switch (_wait.Kind)
        {
            case WaitKind.Frame: return true;
            case WaitKind.Seconds: return Time.Runs && Time.NowTicks >= _due;
            case WaitKind.RealSeconds: return Time.RealNowTicks >= _due;
            case WaitKind.Routine: return IsOver(_wait);
            case WaitKind.Until: return ConditionHolds();
            default: return false;
        }
    }

    private static bool IsOver(Wait wait) => wait.Kind == WaitKind.Routine && wait.Subject is not Routine { Done: false };

    private bool ConditionHolds()
    {
        try
        {
            return ((Func<bool>)_wait.Subject!)();
        }
        catch (Exception e)
        {
            Log.Fault(e, Owner);
            Stop();
            return false;
        }
    }

    private void Begin(Wait wait)
    {
        _wait = IsOver(wait) ? Wait.Frame : wait;
        Since = Routines.Turn(_wait.Kind);
        _due = _wait.Kind switch
        {
            WaitKind.Seconds => Time.NowTicks + Time.Ticks(_wait.Length),
            WaitKind.RealSeconds => Time.RealNowTicks + Time.Ticks(_wait.Length),
            _ => 0,
        };
    }

    private void RunFinallyBlocks()
    {
        try
        {
            _steps.Dispose();
        }
        catch (Exception e)
        {
            Log.Fault(e, Owner);
        }
    }
}
