namespace Duskfable.Game;

/// <summary>
/// A spout that sprays ("phun") and rests in turn as long as the stage lasts. What hurts is a zone that lags behind the spray.
/// </summary>
public abstract class Spout : Component
{
    /// <summary>What is seen.</summary>
    public ParticleSystem PhunPart;
    public float phunTime = 2;
    /// <summary>What hurts.</summary>
    public Entity DocSat;
    public AudioSource aud;

    protected const float UsualLag = 0.25f;

    // ---- the rhythm, in seconds ----
    protected abstract float First { get; }
    protected abstract float Rest { get; }
    protected virtual float Lag => UsualLag;
    /// <summary>Far from the hero it sprays unseen.</summary>
    protected virtual bool IsSeen => HeroWatch.IsNear(Transform);

    protected override void Started()
    {
        DocSat.Active = false;
        // By the clock, so that it stays in time with others for as long as the stage lasts.
        CallEvery(nameof(phun), First, phunTime + Rest);
    }

    public void phun()
    {
        if (IsSeen)
            PhunPart.Play();
        if (HeroWatch.IsNear(Transform, HeroWatch.Heard))
            aud.Alive()?.Play();
        CallLater(nameof(DocSatOn), Lag);
        CallLater(nameof(NgungPhun), phunTime);
    }

    /// <summary>The spray stops ("ngừng").</summary>
    public void NgungPhun()
    {
        PhunPart.Stop();
        CallLater(nameof(DocSatOff), Lag);
    }

    public void DocSatOn() => DocSat.Active = true;
    public void DocSatOff() => DocSat.Active = false;
}
