namespace Duskfable.Game;

/// <summary>The place where the bubble of a person hangs.</summary>
public class DialogueBubbleAnchor : Component
{
    public Vector3 offset;
}
