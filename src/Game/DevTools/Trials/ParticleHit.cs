namespace Duskfable.Game;

/// <summary>Tells in the log what the particles of its system have met: once a frame how many, and where each of them.</summary>
public class ParticleHit : Component
{
    private readonly List<Vector2> enterParticles = [];
    private ParticleSystem ps;

    protected override void Started()
    {
        ps = Need<ParticleSystem>();
        ps.Touched.Add(_ => enterParticles.Add(ps.TouchPoint));
    }

    protected override void Frame()
    {
        if (enterParticles.Count == 0)
            return;
        Log.Info($"{enterParticles.Count}");
        for (var i = 0; i < enterParticles.Count; i++)
            Log.Info($"Particle {i} triggered at position {enterParticles[i]}");
        enterParticles.Clear();
    }
}
