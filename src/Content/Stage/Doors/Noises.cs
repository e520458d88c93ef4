namespace Duskfable.Content;

/// <summary>What is heard of a thing at moments of its movement, which calls it. From afar it is silent.</summary>
public sealed class Noises : Component
{
    public float reach = HeroWatch.Heard;

    private readonly AudioSource _source = new();

    protected override void Created() => Entity.With(_source);

    public void Make(string sound)
    {
        if (HeroWatch.IsNear(Transform, reach))
            _source.PlayOnce(AudioClip.Get(sound));
    }
}
