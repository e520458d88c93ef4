namespace Duskfable.Content;

/// <summary>Whoever has not put a guide away himself has read it after a while.</summary>
internal sealed class PutAway : Component
{
    private const float Seconds = 9;

    public required Duskfable.Game.Guid guide;

    protected override void Enabled() => CallLater(nameof(Close), Seconds);

    public void Close() => guide.OnPress_IE();
}
