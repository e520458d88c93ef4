namespace Duskfable.Game;

/// <summary>Where the bubble of whoever this belongs to hangs.</summary>
public class DialogueBubbleAnchor : Component
{
    public Vector3 offset;
}
