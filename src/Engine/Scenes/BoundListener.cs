namespace Duskfable.Engine.Scenes;

/// <summary>A listener that content has set: an operation by its name, with a constant or with what the event brings.</summary>
internal sealed record BoundListener(Component Target, string Operation, object? Constant)
{
    public void Hear(object? brought)
    {
        if (Target.IsGone)
            return;
        if (Scenes.Operation.Find(Target.GetType(), Operation)?.Call(Target, Constant ?? brought) is not true)
            Log.Error($"{Target.GetType().Name} of {Target.Name} has no operation \"{Operation}\" that an event could call.", Target);
    }

    public BoundListener For(EntityCopy copy) =>
        this with { Target = (Component)copy.Twin(Target)!, Constant = copy.Twin(Constant) };
}
