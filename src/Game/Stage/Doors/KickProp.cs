namespace Duskfable.Game;

/// <summary>
/// What the hero kicks by himself when he walks against it: he must stand on the ground and face it. His foot sends "DoIt" when it lands.
/// </summary>
public abstract class KickProp : StageDoor
{
    internal NinjaMovementScript Hero;

    protected override void Started()
    {
        base.Started();
        Hero = NinjaMovementScript.Instance;
    }

    protected override void TriggerEnter(Collider other) => Meet(other);
    protected override void TriggerStay(Collider other) => Meet(other);

    protected override void TriggerExit(Collider other)
    {
        opened = false;
        base.TriggerExit(other);
    }

    public abstract void ActiveNow();
    public abstract void DoIt();

    protected bool IsAtRight => Transform.Position.X > Hero.Transform.Position.X;

    /// <summary>Who stands exactly in it faces nothing.</summary>
    protected bool IsFaced => Hero.PlayerLooksRight ? IsAtRight : Transform.Position.X < Hero.Transform.Position.X;

    protected void Kick()
    {
        opened = true;
        Hero.DapCua(Transform);
    }

    private void Meet(Collider other)
    {
        if (!IsHero(other) || opened || activeed || !IsFaced || !Hero.IsGrounded)
            return;
        activeed = true;
        ActiveNow();
    }
}
