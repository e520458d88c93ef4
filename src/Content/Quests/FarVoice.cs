namespace Duskfable.Content;

/// <summary>The hero hears from here who stands farther off: the bubble rises over him.</summary>
public sealed class FarVoice : Component
{
    /// <summary>His place, above his head.</summary>
    public Transform? speaker;

    protected override void Created()
    {
        if (speaker != null)
            Entity.GetDown<DialogueBubbleAnchor>()!.Transform.Position = speaker.Position;
    }
}
