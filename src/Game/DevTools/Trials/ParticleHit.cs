namespace Duskfable.Game;

/// <summary>Tells in the log what the particles of its system have met.</summary>
public class ParticleHit : Component
{
    private ParticleSystem _system;
    private int _count;

    protected override void Started()
    {
        _system = Need<ParticleSystem>();
        _system.Touched.Add(Tell);
    }

    private void Tell(Entity met)
    {
        Log.Info($"Particle {_count} triggered at position {_system.TouchPoint}");
        _count++;
    }
}
