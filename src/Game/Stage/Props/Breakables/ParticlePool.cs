namespace Duskfable.Game;

/// <summary>Gives an effect back when its particles have stopped: itself, or what it hangs on.</summary>
public class ParticlePool : Component
{
    public ParticleEnum particleType;

    protected override void Created() => Need<ParticleSystem>().Stopped.Add(GiveBack);

    private void GiveBack() => Pool.Despawn(particleType == ParticleEnum.Child_Particle ? Entity.Parent! : Entity);
}
