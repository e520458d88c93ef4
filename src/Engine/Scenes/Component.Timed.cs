namespace Duskfable.Engine.Scenes;

/// <summary>Timed work: routines and delayed calls by name.</summary>
public abstract partial class Component
{
    /// <summary>Runs at once up to the first wait; the routine belongs to this component and ends with its entity's activity.</summary>
    public Routine Run(IEnumerator<Wait> steps) => throw new NotImplementedException();
    public void Stop(Routine? routine) => throw new NotImplementedException();
    public void StopAll() => throw new NotImplementedException();

    /// <summary>Calls an own operation later, in scaled time. Survives deactivation, ends with destruction.</summary>
    public void CallLater(string operation, float seconds) => throw new NotImplementedException();
    public void CallEvery(string operation, float first, float every) => throw new NotImplementedException();
    public void CancelCalls(string operation) => throw new NotImplementedException();
    public void CancelCalls() => throw new NotImplementedException();
    public bool HasCall(string operation) => throw new NotImplementedException();
}
