namespace Duskfable.Content;

/// <summary>The shared particles of a stage's things: four kinds of splinters, and four of dust.</summary>
internal static class StageParticles
{
    public static Entity Build() => new Entity("Particles").With(new ParticlePlus
    {
        ParRam1 = Template(ParticleLooks.WoodChips, 12), ParRam2 = Template(ParticleLooks.Stones, 10),
        ParRam3 = Template(ParticleLooks.Sparks, 14), ParRam4 = Template(ParticleLooks.Porcelain, 12),
        ParPhut1 = Template(ParticleLooks.Dust, 10), ParPhut2 = Template(ParticleLooks.Smoke, 8),
        ParPhut3 = Template(ParticleLooks.Snow, 16), ParPhut4 = Template(StageParticleLooks.PoisonMist, 10),
    });

    private static ParticleSystem Template(ParticleLook look, int count)
    {
        var particles = EffectPrefabs.Burst(look, count).Waiting();
        _ = new Entity("particles").With(particles, new ParticlePool());
        return particles;
    }
}
