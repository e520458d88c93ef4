namespace Duskfable.Content;

/// <summary>A thing is heard when it strikes, not when it is announced.</summary>
internal sealed class LateSound : Component
{
    public AudioSource source = null!;
    public float delay;

    protected override void Enabled() => source.PlayLater(delay);
}
