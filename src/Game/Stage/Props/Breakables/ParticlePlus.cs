namespace Duskfable.Game;

/// <summary>Particles that the things of a stage share: wood and stone that splinter, and dust.</summary>
public class ParticlePlus : Component
{
    public static ParticlePlus main;

    /// <summary>The one of this scene.</summary>
    public static ParticlePlus Instance => main != null ? main : main = Scene.First<ParticlePlus>()!;

    public ParticleSystem ParRam1, ParRam2, ParRam3, ParRam4;
    public ParticleSystem ParPhut1, ParPhut2, ParPhut3, ParPhut4;

    /// <summary>A blow ("rầm"), 1 to 4.</summary>
    public void PlayParRam(int i, Vector2 at) => Play(i switch { 1 => ParRam1, 2 => ParRam2, 3 => ParRam3, 4 => ParRam4, _ => null }, at);

    /// <summary>A cloud of dust, 1 to 4.</summary>
    public void PlayParPhut(int i, Vector2 at) => Play(i switch { 1 => ParPhut1, 2 => ParPhut2, 3 => ParPhut3, 4 => ParPhut4, _ => null }, at);

    private static void Play(ParticleSystem? template, Vector2 at)
    {
        if (template != null)
            Pool.Spawn(template.Entity, at.Deep(), template.Transform.Rotation).Need<ParticleSystem>().Play();
    }
}
