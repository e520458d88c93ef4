namespace Duskfable.Game;

/// <summary>Something that happens when the hero walks in.</summary>
public abstract class HeroTrigger : Component, IWaitsForHero
{
    protected static NinjaMovementScript Hero => NinjaMovementScript.Instance;

    protected sealed override void TriggerEnter(Collider other)
    {
        if (other.Tag == GameTags.Player)
            Entered();
    }

    void IWaitsForHero.HeroCame() => Entered();

    protected abstract void Entered();

    /// <summary>It does not notice him again.</summary>
    protected void SwitchOff() => Need<Collider>().Running = false;
}
