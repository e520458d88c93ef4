namespace Duskfable.Game;

/// <summary>Tells in the log what the particles of its system have met.</summary>
public class ParticleHit : Component
{
    private int _count;

    protected override void Started() => Need<ParticleSystem>().Touched.Add(Tell);

    private void Tell(Entity met)
    {
        Log.Info($"Particle {_count} triggered at position {met.Transform.Position}");
        _count++;
    }
}
