/*
 * Brings the bird down on the hero's head in phases, first to a place in front of it, then to the
 * head, then held there, and flies it to the checkpoint while he is dead. Live asks WaitsForHero
 * early in its step and Perches last, and a true answer from either keeps Roam from running. Both
 * ways share _speed, and GoToCheckpoint ends a perch before it moves the bird, so the two never
 * pull at once.
 */
namespace Duskfable.Game;

/// <summary>It sits down on the hero's head when he rests, and at his checkpoint when he is dead.</summary>
public partial class Pet2Companion3D
{
    private const int Away = 0;
    private const int Before = 1;
    private const int Above = 2;
    private const int Down = 3;

    /// <summary>
    /// Turning this off stops only the watching: a perch already begun goes on even when the hero
    /// moves.
    /// </summary>
    [OnMap] public bool autoPerchWhenIdle = true;
    /// <summary>The hero's head, and a place in front of it from where it comes.</summary>
    internal Transform? perchTransform, prePerchTransform;
    /// <summary>How long he must rest, and how far he may move in a step and still rest.</summary>
    public float playerIdleDelay = 2.5f, anchorMoveEpsilon = 0.03f;
    public float perchApproachSpeed = 4.5f, perchRotateDamping = 6, prePerchReachDistance = 0.35f, perchReachDistance = 0.18f;
    /// <summary>The part of its speed over the part of the last way that is behind it.</summary>
    public Curve perchCurve = new(new CurveKey(0, 1), new CurveKey(1, 0));

    [OnMap] public bool returnToCheckpointOnPlayerDeath = true, freezeAtCheckpointUntilRespawn = true;
    public float deathReturnSpeed = 6, deathReturnRotateDamping = 8, deathReturnReachDistance = 0.35f;

    private Vector3 _anchorLastPos;
    /// <summary>
    /// A start distance of 0 means that the current way has not been measured yet.
    /// </summary>
    private float _anchorIdleTimer, _perchApproachStartDist;
    private int _perchPhase;
    private bool _returningToCheckpoint, _checkpointArrived;

    private bool IsPerching => _perchPhase != Away;

    private bool Perches()
    {
        if (autoPerchWhenIdle && perchTransform != null)
            WatchHero();
        if (IsPerching)
            Perch();
        return IsPerching;
    }

    private void WatchHero()
    {
        // Measured since the last call, so with the default one step of more than 0.03 units
        // starts the count again from 0.
        var rests = Vector3.Distance(anchor!.Position, _anchorLastPos) <= anchorMoveEpsilon;
        _anchorLastPos = anchor.Position;
        _anchorIdleTimer = rests ? _anchorIdleTimer + Time.Delta : 0;
        if (!rests)
            LeavePerch();
        else if (!IsPerching && playerIdleDelay > 0 && _anchorIdleTimer >= playerIdleDelay)
        {
            _perchApproachStartDist = 0;
            _perchPhase = prePerchTransform != null ? Before : Above;
            Flap();
        }
    }

    private void Perch()
    {
        if (perchTransform == null)
        {
            LeavePerch();
            return;
        }
        if (_perchPhase == Down)
        {
            // Attach and Land are skipped once the mode is Landing, while the position is copied
            // in each step.
            if (mode != PetMode.Landing)
            {
                Transform.Attach(perchTransform);
                Land();
            }
            Transform.Position = perchTransform.Position;
            return;
        }

        var isBefore = _perchPhase == Before && prePerchTransform != null;
        var goal = (isBefore ? prePerchTransform! : perchTransform).Position;
        var distance = Vector3.Distance(Transform.Position, goal);
        // Nearer than about 0.14 units (the root of 0.02) the way is too short to give a steady
        // direction.
        if (distance * distance > 0.02f)
            TurnAlong(goal - Transform.Position, MathF.Max(perchRotateDamping, 0.1f) * Time.Delta);
        MoveToward(goal, isBefore ? MathF.Max(_speed, 0.1f) : LandingSpeed(distance));
        TurnAlongMove();
        if (Vector3.Distance(Transform.Position, goal) > MathF.Max(isBefore ? prePerchReachDistance : perchReachDistance, 0.01f))
            return;
        _perchPhase = isBefore ? Above : Down;
        // Clears the measure, so that the last way eases over its own length.
        _perchApproachStartDist = 0;
        if (isBefore)
            Flap();
    }

    /// <summary>Slower and slower.</summary>
    private float LandingSpeed(float distance)
    {
        if (perchApproachSpeed > 0)
            _speed = Ease(_speed, perchApproachSpeed, speedLerp);
        if (_perchApproachStartDist <= 0.001f)
            _perchApproachStartDist = MathF.Max(distance, 0.001f);
        // With a start of 4 units and 1 left, the curve is read at 0.75. A head that has moved
        // farther off than the start reads as 0, and the floors below keep the bird from stalling
        // where the curve reaches 0.
        var part = perchCurve.At(Math.Clamp(1 - distance / _perchApproachStartDist, 0, 1));
        return MathF.Max(_speed * MathF.Max(part, 0.02f), 0.05f);
    }

    private void LeavePerch()
    {
        // WatchHero calls this in each step in which the hero moves; without the check the bird
        // would take off anew every time.
        if (!IsPerching)
            return;
        _perchPhase = Away;
        TakeOff();
    }

    private void TakeOff()
    {
        Transform.Attach(null);
        Flap();
        Wander();
    }

    // ---- the checkpoint ----

    private bool WaitsForHero()
    {
        if (returnToCheckpointOnPlayerDeath && Hero is { isDieing: true } hero)
        {
            GoToCheckpoint(hero.ActiveCheckpoint);
            return true;
        }
        // Clearing both flags makes the take-off happen once, in the first step that no longer
        // holds it here.
        if (_returningToCheckpoint || _checkpointArrived)
        {
            _returningToCheckpoint = _checkpointArrived = false;
            TakeOff();
        }
        return false;
    }

    private void GoToCheckpoint(Vector3 checkpoint)
    {
        _anchorIdleTimer = 0;
        _currentEnemy = null;
        if (IsPerching)
        {
            // LeavePerch would not do here, as its TakeOff also calls Wander.
            _perchPhase = Away;
            Transform.Attach(null);
        }
        if (_checkpointArrived && freezeAtCheckpointUntilRespawn)
        {
            Transform.Position = checkpoint;
            return;
        }
        if (!_returningToCheckpoint)
            Flap();
        _returningToCheckpoint = true;
        TurnAlong(checkpoint - Transform.Position, MathF.Max(deathReturnRotateDamping, 0.1f) * Time.Delta);
        if (deathReturnSpeed > 0)
            _speed = Ease(_speed, deathReturnSpeed, speedLerp);
        MoveToward(checkpoint, MathF.Max(_speed, 0.05f));
        TurnAlongMove();
        if (Vector3.Distance(Transform.Position, checkpoint) > deathReturnReachDistance)
            return;
        Transform.Position = checkpoint;
        _checkpointArrived = true;
        Land();
    }
}
