namespace Duskfable.Content;

/// <summary>Somebody who lives at a shrine, and what he has to say there.</summary>
internal sealed class Hermit : Component
{
    [OnMap] public string words = "The lights went that way.";
    public Says talk = null!;

    protected override void Created() => talk.words = words;
}
