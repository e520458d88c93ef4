namespace Duskfable.Game;

/// <summary>Springs when it is touched.</summary>
public class Trap1 : HeroTrigger
{
    internal Animator anim;
    public AudioSource Trap1Sound;
    public ParticleSystem Dust;
    /// <summary>The place where the dust rises.</summary>
    public Transform vec3;

    protected override void Created() => anim = Need<Animator>();

    protected override void Entered() => anim.Set("Action");

    public void PlaySoundTrap1()
    {
        Trap1Sound.Play();
        Dust.Transform.Position = vec3.Position;
        Dust.Play();
    }
}
