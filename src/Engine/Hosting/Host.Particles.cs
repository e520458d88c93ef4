namespace Duskfable.Engine.Hosting;

public sealed partial class Host
{
    partial void MoveParticles() => ParticleSystem.MoveAll(Time.Delta);
}
