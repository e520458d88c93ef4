namespace Duskfable.Game;

/// <summary>
/// What the hero kicks by himself when he walks against it: he must stand on the ground and face it. His foot sends "DoIt" when it lands.
/// </summary>
public abstract class KickProp : StageDoor
{
    internal NinjaMovementScript player;

    protected override void Started()
    {
        base.Started();
        player = NinjaMovementScript.Instance;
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

    protected bool IsAtRight => Transform.Position.X > player.Transform.Position.X;

    /// <summary>Who stands exactly in it faces nothing.</summary>
    protected bool IsFaced => player.PlayerLooksRight ? IsAtRight : Transform.Position.X < player.Transform.Position.X;

    protected void Kick()
    {
        opened = true;
        player.DapCua(Transform);
    }

    private void Meet(Collider other)
    {
        if (!IsHero(other) || opened || activeed || !IsFaced || !player.IsGrounded)
            return;
        activeed = true;
        ActiveNow();
    }
}
