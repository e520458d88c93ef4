namespace Duskfable.Content;

/// <summary>The shared particles of a stage's things: four kinds of splinters, and four of dust.</summary>
internal static class StageParticles
{
    public static Entity Build() => new Entity("Particles").With(new ParticlePlus
    {
        ParRam1 = Template(Looks.WoodChips, 12), ParRam2 = Template(Looks.Stones, 10),
        ParRam3 = Template(Looks.Sparks, 14), ParRam4 = Template(Looks.Porcelain, 12),
        ParPhut1 = Template(Looks.Dust, 10), ParPhut2 = Template(Looks.Smoke, 8),
        ParPhut3 = Template(Looks.Snow, 16), ParPhut4 = Template(StageLooks.PoisonMist, 10),
    });

    private static ParticleSystem Template(ParticleLook look, int count)
    {
        var particles = Effects.Burst(look, count).Waiting();
        _ = new Entity("particles").With(particles, new ParticlePool());
        return particles;
    }
}
