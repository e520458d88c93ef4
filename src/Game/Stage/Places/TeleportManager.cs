namespace Duskfable.Game;

/// <summary>Two pads: whoever steps on the first is moved to the second, and back again where the way is open in both directions.</summary>
public class TeleportManager : Component
{
    private const float LockSeconds = 3;

    public Transform teleportOne, teleportTwo;
    public int playerMask = GameLayers.HurtBoxes;
    /// <summary>How far a pad reaches, in units.</summary>
    public float radius = 5;
    internal Collider? playerCollider;
    public bool isTeleTwoWay;
    /// <summary>Locked for so many seconds more.</summary>
    public float teleTimer { get; internal set; }

    protected override void Frame()
    {
        if (teleTimer > 0)
            teleTimer -= Time.Delta;
    }

    protected override void PhysicsStep()
    {
        if (teleTimer > 0)
            return;
        if (IsOn(teleportOne))
            Jump(teleportTwo);
        else if (isTeleTwoWay && IsOn(teleportTwo))
            Jump(teleportOne);
    }

    private bool IsOn(Transform pad)
    {
        playerCollider = Physics.Circle(pad.Position.Flat(), radius, playerMask);
        return playerCollider != null && playerCollider.Tag == GameTags.Soul;
    }

    private void Jump(Transform to)
    {
        teleTimer = LockSeconds;
        var hero = NinjaMovementScript.Instance;
        hero.Transform.Position = to.Position;
        hero.myRigid2D.Velocity = Vector2.Zero;
    }
}
