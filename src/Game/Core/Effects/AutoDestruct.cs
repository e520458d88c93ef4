namespace Duskfable.Game;

/// <summary>Removes an effect once its last particle is gone.</summary>
public class AutoDestruct : Component
{
    private const float SecondsBetweenChecks = 0.5f;

    /// <summary>Hides the effect instead, so that a pool can use it again.</summary>
    public bool Deactive;

    protected override void Enabled() => Run(CheckAlive());

    private IEnumerator<Wait> CheckAlive()
    {
        var particles = Get<ParticleSystem>();
        if (particles == null)
            yield break;

        do
            yield return Wait.Seconds(SecondsBetweenChecks);
        while (particles.IsAlive());

        if (Deactive)
            Entity.Active = false;
        else
            Entity.Destroy();
    }
}
