namespace Duskfable.Content;

/// <summary>The ground feels him: each step a little, each landing and each blow a lot.</summary>
internal sealed class Weight : Component
{
    private readonly AudioSource _source = new();
    private readonly AudioClip[] _steps = AudioClip.Takes("boss-step"), _slams = AudioClip.Takes("boss-slam");

    protected override void Created() => Entity.With(_source);

    public void Step() => Feel(_steps, Shakes.VeryLight);

    public void Land()
    {
        Feel(_slams, Shakes.Strong);
        EffectController.Instance.ToeDat(Transform.Position.X, Transform.Position.Y);
    }

    private void Feel(AudioClip[] takes, int shake)
    {
        _source.PlayOnce(takes[Rng.Int(0, takes.Length)]);
        EffectController.Instance.RungDat(shake);
    }
}
