namespace Duskfable.Game;

/// <summary>Particles that the things of a stage share: wood and stone that splinter, and dust.</summary>
public class ParticlePlus : Component
{
    public static ParticlePlus Instance { get => field.Alive()!; private set; }

    public ParticleSystem ParRam1, ParRam2, ParRam3, ParRam4;
    public ParticleSystem ParPhut1, ParPhut2, ParPhut3, ParPhut4;

    protected override void Created() => Instance = this;

    /// <summary>A blow ("rầm"), 1 to 4.</summary>
    public void PlayParRam(int i, Vector2 at) => Play([ParRam1, ParRam2, ParRam3, ParRam4], i, at);

    /// <summary>A cloud of dust, 1 to 4.</summary>
    public void PlayParPhut(int i, Vector2 at) => Play([ParPhut1, ParPhut2, ParPhut3, ParPhut4], i, at);

    private static void Play(ReadOnlySpan<ParticleSystem> templates, int i, Vector2 at)
    {
        if (i >= 1 && i <= templates.Length && templates[i - 1] is var template && template != null)
            Pool.Spawn(template.Entity, at.Deep(), template.Transform.Rotation).Need<ParticleSystem>().Play();
    }
}
