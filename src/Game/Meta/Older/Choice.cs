namespace Duskfable.Game.Older;

/// <summary>One of several things of which the player chooses one.</summary>
public abstract class Choice : Component
{
    /// <summary>Shown while it is chosen.</summary>
    public Entity highlight;

    public bool IsChosen => highlight.Active;

    public virtual void Select() => highlight.Active = true;
    public virtual void Deselect() => highlight.Active = false;
}
