namespace Duskfable.Game;

/// <summary>A swarm of bats starts up, once.</summary>
public class TriggerBat : HeroTrigger
{
    private const float GoneSeconds = 5;

    public ParticleSystem batParticle;
    public AudioSource batAudio;

    protected override void Entered()
    {
        SwitchOff();
        batParticle.Play();
        batAudio.Play();
        Entity.Destroy(GoneSeconds);
    }
}
