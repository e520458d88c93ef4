namespace Duskfable.Game;

/// <summary>A small soul that vanishes when it is touched.</summary>
public class NinjaCollectible : Component
{
    public bool collected;
    public Entity SoulSprites;
    public ParticleSystem SoulParticles;

    protected override void TriggerEnter(Collider other)
    {
        if (collected || other.Tag != GameTags.Player)
            return;
        collected = true;
        SoulSprites.Active = false;
        SoulParticles.Alive()?.Emit(10);
        CallLater(nameof(DestroyObject), 1);
    }

    public void DestroyObject() => Entity.Destroy();
}
