namespace Duskfable.Engine.Scenes;

/// <summary>Timed work: routines and delayed calls by name.</summary>
public abstract partial class Component
{
    // So that the many without timed work end quickly.
    private bool _hasRoutines, _hasCalls;

    /// <summary>Runs at once up to the first wait; the routine belongs to this component and ends with its entity's activity.</summary>
    public Routine Run(IEnumerator<Wait> steps)
    {
        _hasRoutines = true;
        return Routines.Start(this, steps);
    }

    /// <summary>Stops this one alone; what it has started or waits for runs on.</summary>
    public void Stop(Routine? routine) => routine?.Stop();

    /// <summary>Stops every routine of this component.</summary>
    public void StopAll() => Routines.StopAll(this);

    /// <summary>Calls an own operation later, in scaled time. Survives deactivation, ends with destruction.</summary>
    public void CallLater(string operation, float seconds) => Schedule(operation, seconds, DelayedCall.Once);
    public void CallEvery(string operation, float first, float every) => Schedule(operation, first, Time.Ticks(every));
    public void CancelCalls(string operation) => DelayedCalls.Cancel(this, operation);
    public void CancelCalls() => DelayedCalls.Cancel(this);
    public bool HasCall(string operation) => DelayedCalls.Has(this, operation);

    private void Schedule(string operation, float seconds, long every)
    {
        _hasCalls = true;
        DelayedCalls.Add(this, operation, seconds, every);
    }

    /// <summary>The entity is no longer active.</summary>
    internal void EndRoutines()
    {
        if (_hasRoutines)
            StopAll();
        _hasRoutines = false;
    }

    /// <summary>The component is gone for good.</summary>
    internal void EndTimedWork()
    {
        EndRoutines();
        if (_hasCalls)
            CancelCalls();
        _hasCalls = false;
    }
}
