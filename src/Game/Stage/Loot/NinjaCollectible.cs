namespace Duskfable.Game;

/// <summary>A small soul that vanishes when it is touched.</summary>
public class NinjaCollectible : HeroTrigger
{
    private const int Sparks = 10;

    internal bool collected;
    public Entity SoulSprites;
    public ParticleSystem SoulParticles;

    protected override void Entered()
    {
        if (collected)
            return;
        collected = true;
        SoulSprites.Active = false;
        SoulParticles.Alive()?.Emit(Sparks);
        CallLater(nameof(DestroyObject), 1);
    }

    public void DestroyObject() => Entity.Destroy();
}
