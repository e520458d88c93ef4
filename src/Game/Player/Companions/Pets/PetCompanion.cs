namespace Duskfable.Game;

/// <summary>
/// A small companion that floats at the hero's shoulder and shoots at the nearest enemy. When the hero dies it flies ahead to his checkpoint.
/// </summary>
public partial class PetCompanion : Component, ITravels
{
    /// <summary>The hero; a mirrored one looks to the left.</summary>
    public Transform? player;

    // ---- while the hero is dead ----

    /// <summary>The part of the way that it makes in a second, at first.</summary>
    public float dieFlySpeed = 6;
    public float dieArriveDist = 0.05f;

    private PetState _state;
    /// <summary>Seconds for orbit and bobbing.</summary>
    private float _t;
    private int _playerDir = 1;
    private bool _isDieing;

    protected override void Created() => ReadScale();

    protected override void PhysicsStep()
    {
        if (player == null)
            return;
        ReadScale();
        if (FollowsDeadHero())
            return;

        _t += Time.Delta;
        _shootTimer -= Time.Delta;
        _flipLockTimer -= Time.Delta;
        ReadPlayerDirection();
        Follow();
        Fight();
        _state = _hasAttackIntent || _attackHoldTimer > 0 ? PetState.Attack
            : MathF.Abs(_vel.X) > moveVelXThreshold ? PetState.Move
            : PetState.Idle;
        Sway();
        Face();
    }

    private void ReadPlayerDirection()
    {
        var scale = player!.Scale.X;
        if (MathF.Abs(scale) > 0.0001f)
            _playerDir = MathF.Sign(scale);
    }

    private bool FollowsDeadHero()
    {
        if (NinjaMovementScript.Instance is not { isDieing: true } hero)
        {
            if (_isDieing)
                ComeBack();
            return false;
        }
        _attackHoldTimer = 0;
        _isDieing = true;
        var place = Transform.Position.Flat();
        var checkpoint = hero.ActiveCheckpoint.Flat();
        Transform.Position = Vector2.Lerp(place, checkpoint, Math.Clamp(Time.Delta * dieFlySpeed, 0, 1)).Deep();
        if (Vector2.Distance(Transform.Position.Flat(), checkpoint) <= dieArriveDist)
        {
            Transform.Position = checkpoint.Deep();
            _vel = Vector2.Zero;
        }
        _state = PetState.Idle;
        _hasAttackIntent = _useVelocityFlip = false;
        _idleStillTimer = _flipLockTimer = 0;
        if (!enableAutoRotate)
            Straighten();
        return true;
    }

    private void ComeBack()
    {
        _idleStillTimer = _flipLockTimer = 0;
        _vel = Vector2.Zero;
        _useVelocityFlip = _isDieing = false;
    }
}
