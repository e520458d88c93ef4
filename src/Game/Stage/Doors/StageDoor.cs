namespace Duskfable.Game;

/// <summary>What the hero opens in a stage, with the action button or with his foot.</summary>
public abstract class StageDoor : ActionProp
{
    /// <summary>It is open, or the hero has begun to open it.</summary>
    public bool opened { get; internal set; }

    protected override bool Answers => !opened;
}
