namespace Duskfable.Content;

/// <summary>
/// Lights up the hero's figure: once when a blow takes health, which also throws it back, and to and fro while nothing can hurt him after he
/// has come back to life.
/// </summary>
internal sealed class HeroLight : Component
{
    private const float BlowSeconds = 0.1f;
    private const float ShimmerSeconds = 0.2f;
    private const float HoldSeconds = 0.05f;
    private const float Recoil = 0.3f;

    public NinjaMovementScript Hero = null!;
    public Puppet figure = null!;
    public Jolt jolt = null!;

    private readonly Material _struck = new(), _spared = new();
    private int _health;
    private float _struckUntil;

    protected override void Created()
    {
        _struck.Set("_EmissionColor", Color.White);
        _spared.Set("_EmissionColor", new Color(StageColours.Amber, 0.5f));
    }

    /// <summary>After the movements, whose blows must be seen in their own frame.</summary>
    protected override void LateFrame()
    {
        if (Hero.currentHp < _health && !Hero.isDieing)
        {
            _struckUntil = Time.Now + BlowSeconds;
            jolt.Suffer(HoldSeconds, -Recoil * Hero.Facing);
        }
        _health = Hero.currentHp;
        figure.Material = Time.Now < _struckUntil ? _struck : Shimmers ? _spared : null;
    }

    /// <summary>A ring shows every other protection, and the one without an end needs no showing: a boss comes in then.</summary>
    private bool Shimmers => Hero.BVed && !Hero.isDieing && !float.IsInfinity(Hero.tgbv)
        && Hero.effController.vongBaoVe!.timeBV < Time.Now && Time.Now % ShimmerSeconds < ShimmerSeconds / 2;
}
