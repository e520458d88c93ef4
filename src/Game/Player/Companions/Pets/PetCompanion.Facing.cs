namespace Duskfable.Game;

/// <summary>It looks where it shoots, else where it flies, else where the hero looks; never to and fro.</summary>
public partial class PetCompanion
{
    // ---- turning; speeds are sideways ones ----

    /// <summary>Above this it counts as moving.</summary>
    public float moveVelXThreshold = 0.15f;
    /// <summary>It keeps its side once it has been slower than this for a while.</summary>
    public bool holdFacingWhenIdle = true;
    public float idleHoldVelX = 0.08f, idleHoldTime = 0.15f;
    /// <summary>The speed from which on a pet looks where it flies, and down to which it goes on doing so.</summary>
    public float velFlipEnter = 0.45f, velFlipExit = 0.2f;
    /// <summary>Seconds between two turns.</summary>
    public float flipCooldown = 0.18f;
    public bool idleLockToPlayer = true, flipToEnemyWhenAttacking = true;

    // ---- swaying; degrees and seconds ----

    public bool enableAutoRotate;
    public float idleAutoRotateLimit = 10, faceLerp = 12, idleRotateSmooth = 8;
    public float idleRotateRetargetMin = 0.35f, idleRotateRetargetMax = 0.9f;

    private float _idleStillTimer, _flipLockTimer;
    private int _faceDir = 1;
    private float _baseScaleXAbs = 1;
    private bool _scaleCached, _useVelocityFlip;
    private float _idleRotateAmp, _idleRotateAmpTarget, _idleRotateRetargetTimer;

    private void ReadScale()
    {
        if (_scaleCached)
            return;
        _scaleCached = true;
        var scale = Transform.Scale.X;
        _baseScaleXAbs = MathF.Abs(scale) < 0.0001f ? 1 : MathF.Abs(scale);
        _faceDir = scale >= 0 ? 1 : -1;
    }

    private void Face()
    {
        if (_state == PetState.Attack)
        {
            if (!flipToEnemyWhenAttacking)
                return;
            _useVelocityFlip = false;
            _idleStillTimer = 0;
            TurnTo(MathF.Abs(_attackDir.X) > 0.001f ? _attackDir.X : _faceDir);
            return;
        }

        var speed = MathF.Abs(_vel.X);
        _idleStillTimer = holdFacingWhenIdle && speed <= idleHoldVelX ? _idleStillTimer + Time.Delta : 0;
        var isStill = holdFacingWhenIdle && _idleStillTimer >= idleHoldTime;
        _useVelocityFlip = !isStill && (_useVelocityFlip ? speed > velFlipExit : speed >= velFlipEnter);
        if (_useVelocityFlip)
            TurnTo(_vel.X);
        else if (idleLockToPlayer)
            TurnTo(_playerDir);
    }

    private void TurnTo(float way)
    {
        var side = way >= 0 ? 1 : -1;
        if (side == _faceDir || _flipLockTimer > 0)
            return;
        _faceDir = side;
        _flipLockTimer = flipCooldown;
        Transform.Scale = Transform.Scale with { X = _baseScaleXAbs * side };
    }

    private void Sway()
    {
        if (!enableAutoRotate || _state != PetState.Idle)
        {
            _idleRotateRetargetTimer = 0;
            Straighten();
            return;
        }
        _idleRotateRetargetTimer -= Time.Delta;
        if (_idleRotateRetargetTimer <= 0)
        {
            _idleRotateAmpTarget = Rng.Float(-idleAutoRotateLimit, idleAutoRotateLimit);
            _idleRotateRetargetTimer = Rng.Float(idleRotateRetargetMin, idleRotateRetargetMax);
        }
        _idleRotateAmp += (_idleRotateAmpTarget - _idleRotateAmp) * Math.Clamp(Time.Delta * idleRotateSmooth, 0, 1);
        Transform.Rotation = Rotations.Between(Transform.Rotation, Rotations.AboutZ(MathF.Sin(_t * bobSpeed) * _idleRotateAmp), Time.Delta * faceLerp);
    }

    private void Straighten() => Transform.Rotation = Quaternion.Identity;
}
