namespace Duskfable.Game;

/// <summary>When a piece of scenery comes down: sound, shaking ground, splinters, dust, and a blow to what lies below.</summary>
public class AudioParticleAndRung : Component
{
    private const float SeenX = 35;
    private const float SeenY = 15;
    private const float HeardX = 23;

    public enum AudioStyle { None, Style1, Style2, Style3, Style4, Style5 }
    public enum PartycleStyle { None, Particle1, Particle2, Particle3, Particle4 }
    public enum PaticlePhut { None, ParticlePhut1, ParticlePhut2, ParticlePhut3, ParticlePhut4 }
    /// <summary>A thud, a light, strong and medium shake, and the same ones but long.</summary>
    public enum RungStyle { None, Thup, RungNhe, RungManh, RungVua, RungNheDai, RungManhDai, RungVuaDai }

    public AudioStyle styleAudio;
    public PartycleStyle ParStyle;
    public Transform? target;
    public PaticlePhut PhutStyle;
    public Transform? targetPhut;
    public RungStyle rungStyle;
    /// <summary>The area of the blow ("chùm").</summary>
    public BoxCollider? targetChum;
    public float delay;
    public AudioClip? auClip;
    public float Volume = 1, AudioDelay;

    internal Transform hero;
    /// <summary>Only every second call counts, for the effects and for the own sound.</summary>
    internal bool ox, ax;
    internal AudioSource? autudo;

    private static readonly List<Collider> Struck = [];

    protected override void Created() => autudo = Rumble.SourceFor(Entity, auClip, Volume);
    protected override void Started() => hero = NinjaMovementScript.Instance.Transform;

    public void PlayAll()
    {
        var way = Transform.Position - hero.Position;
        if (MathF.Abs(way.X) > SeenX || MathF.Abs(way.Y) > SeenY)
            return;
        Rumble.Sound((int)styleAudio);
        if (rungStyle != RungStyle.None)
            EffectController.Instance.RungDat((int)rungStyle - 1);
        if (target != null)
            ParticlePlus.Instance.PlayParRam((int)ParStyle, target.Position.Flat());
        if (targetPhut != null)
            ParticlePlus.Instance.PlayParPhut((int)PhutStyle, targetPhut.Position.Flat());
        VoChum();
    }

    public void PlayAllDelay()
    {
        if (ox)
            CallLater(nameof(PlayAll), delay);
        if (ax)
            CallLater(nameof(PlayAu), AudioDelay);
        ox = !ox;
        ax = !ax;
    }

    public void PlayAu()
    {
        if (MathF.Abs(Transform.Position.X - hero.Position.X) <= HeardX)
            autudo.Alive()?.Play();
    }

    public void SapNhaChayMau() => AudioPlus.Instance.SapNha();
    public void SapXong() => AudioPlus.Instance.SapXong();

    /// <summary>Whatever lies in the area is struck ("vỡ chùm").</summary>
    private void VoChum()
    {
        if (targetChum == null)
            return;
        var place = targetChum.Transform.Position.Flat();
        Physics.BoxAll(place, targetChum.Size, Struck);
        foreach (var thing in Struck)
            thing.Alive()?.Entity.Send("Hit2", place);
    }
}
