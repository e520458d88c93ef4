namespace Duskfable.Game;

/// <summary>Acts once, some seconds after the hero has come, and is gone then.</summary>
public abstract class DelayedTrigger : HeroTrigger
{
    public float Delay;

    /// <summary>The operation that acts.</summary>
    protected abstract string Operation { get; }

    protected override void Entered()
    {
        SwitchOff();
        CallLater(Operation, Delay);
    }
}
