namespace Duskfable.Game;

/// <summary>Roaming between waypoints near the hero: it flaps, soars and dives. Speeds are units a second, times seconds.</summary>
public partial class Pet2Companion3D
{
    private const float GoalReached = 0.0001f;
    private const float Standstill = 0.00005f;
    private const float AlongMove = 12;

    // ---- where ----

    public Vector3 anchorOffset = new(0.8f, 1.2f, -0.8f);
    public float roamRadiusX = 2.4f, roamRadiusY = 1.2f, roamRadiusZ = 2;
    public float waypointReachDistance = 0.9f, stuckGrowPerSecond = 0.25f, maxStuckExtraDistance = 2;

    // ---- how fast, and how fast it turns ----

    /// <summary>It begins with the first. Between them it flies where no mode has a speed of its own.</summary>
    public float minSpeed = 2.5f, maxSpeed = 6;
    public float speedLerp = 2.5f;
    public float flapMinSpeed = 12, flapMaxSpeed = 13, soarMinSpeed = 10, soarMaxSpeed = 11, diveMinSpeed = 14, diveMaxSpeed = 15;
    public float minDamping = 1.5f, maxDamping = 4, rotateSlerpMul = 1, faceDampingMul = 0.9f, velocityYWeight = 1;

    // ---- how long; a mode whose longest time is 0 ends only at a waypoint ----

    internal PetMode mode;
    public float soarFrequency = 0.25f, diveFrequency = 0.12f, diveExtraDown = 1.8f;
    public float soarMinTime = 0.35f, flapMinTime = 0.45f, diveMinTime = 0.3f, soarMaxTime = 2.5f, flapMaxTime, diveMaxTime;
    /// <summary>A pet that had no new waypoint or mode for so long is given one; 0 never.</summary>
    [OnMap] public float stagnantMaxTime;
    public float stagnantCooldown = 0.75f, stagnantWaypointEpsilon = 0.05f;

    private Vector3 _wayPoint, _velocity, _lastWaypoint;
    private PetMode _lastMode;
    private float _speed, _targetSpeed, _damping, _modeTime, _stuckCounter, _stagnantTimer, _stagnantCooldownTimer;

    private void Roam()
    {
        // One that stays with its enemy between two hits has no other way to go.
        if (mode != PetMode.Attack)
        {
            CountMode();
            ReachWaypoint();
            WatchStagnation();
        }
        var way = _wayPoint - Transform.Position;
        if (way.LengthSquared() >= GoalReached)
        {
            TurnAlong(way, _damping * Time.Delta * rotateSlerpMul);
            _speed = Ease(_speed, _targetSpeed, speedLerp);
        }
        MoveTo(Transform.Position + Transform.Forward * (_speed * Time.Delta));
        TurnAlongMove();
    }

    private void CountMode()
    {
        _modeTime += Time.Delta;
        var most = mode switch { PetMode.Soar => soarMaxTime, PetMode.Flap => flapMaxTime, PetMode.Dive => diveMaxTime, _ => 0 };
        if (most <= 0 || _modeTime < most || !MayChange)
            return;
        if (mode == PetMode.Flap)
            ChangeMode();
        else
            Flap();
    }

    private void ReachWaypoint()
    {
        var reach = waypointReachDistance + MathF.Min(_stuckCounter, maxStuckExtraDistance);
        if (Vector3.Distance(Transform.Position, _wayPoint) > reach)
        {
            _stuckCounter += stuckGrowPerSecond * Time.Delta;
            return;
        }
        Wander();
        if (MayChange)
            ChangeMode();
    }

    private void WatchStagnation()
    {
        if (stagnantMaxTime <= 0)
            return;
        _stagnantCooldownTimer -= Time.Delta;
        var isSame = Vector3.Distance(_wayPoint, _lastWaypoint) <= stagnantWaypointEpsilon && mode == _lastMode;
        _stagnantTimer = isSame ? _stagnantTimer + Time.Delta : 0;
        _lastWaypoint = _wayPoint;
        _lastMode = mode;
        if (_stagnantTimer < stagnantMaxTime || _stagnantCooldownTimer > 0)
            return;
        Wander();
        if (MayChange)
            ChangeMode();
        _stagnantTimer = 0;
        _stagnantCooldownTimer = MathF.Max(stagnantCooldown, 0.05f);
    }

    /// <summary>Off to a new place near the hero.</summary>
    private void Wander()
    {
        _wayPoint = anchor!.Position + anchorOffset + new Vector3(
            Rng.Float(-roamRadiusX, roamRadiusX), Rng.Float(-roamRadiusY, roamRadiusY), Rng.Float(-roamRadiusZ, roamRadiusZ));
        _stuckCounter = 0;
        _damping = Rng.Float(minDamping, maxDamping);
        _targetSpeed = ModeSpeed();
    }

    // ---- modes ----

    private bool MayChange => _modeTime >= mode switch
    {
        PetMode.Flap => flapMinTime,
        PetMode.Soar => soarMinTime,
        PetMode.Dive => diveMinTime,
        PetMode.Attack => float.PositiveInfinity,
        _ => 0,
    };

    private void ChangeMode()
    {
        var draw = Rng.Float(0, 1);
        if (draw < soarFrequency)
            Soar();
        else if (draw < soarFrequency + diveFrequency)
            Dive();
        else
            Flap();
    }

    private void Flap() => Enter(PetMode.Flap, flapAnim, 0.25f);
    private void Soar() => Enter(PetMode.Soar, soarAnim, 0.35f);
    private void Land() => Enter(PetMode.Landing, idleAnim, 0.3f);

    private void Dive()
    {
        Enter(PetMode.Dive, soarAnim, 0.25f);
        _wayPoint.Y -= MathF.Abs(diveExtraDown);
    }

    private void Enter(PetMode next, string clip, float fade)
    {
        mode = next;
        _modeTime = 0;
        _targetSpeed = ModeSpeed();
        if (clip.Length > 0)
            legacyAnimation.Alive()?.CrossFade(clip, fade, animSpeed);
        animator.Alive()?.Set("PetMode", (int)next);
    }

    private float ModeSpeed()
    {
        if (mode == PetMode.Attack)
            return MathF.Max(_targetSpeed, attackDashSpeed);
        if (flapMinSpeed <= 0 && flapMaxSpeed <= 0 && soarMinSpeed <= 0 && soarMaxSpeed <= 0 && diveMinSpeed <= 0 && diveMaxSpeed <= 0)
            return Rng.Float(minSpeed, maxSpeed);
        return mode switch
        {
            PetMode.Flap => Rng.Float(flapMinSpeed, flapMaxSpeed),
            PetMode.Soar => Rng.Float(soarMinSpeed, soarMaxSpeed),
            PetMode.Dive => Rng.Float(diveMinSpeed, diveMaxSpeed),
            _ => perchApproachSpeed > 0 ? MathF.Min(_targetSpeed, perchApproachSpeed) : _targetSpeed,
        };
    }

    // ---- moving ----

    private void MoveTo(Vector3 place)
    {
        _velocity = (place - Transform.Position) / Time.Delta;
        Transform.Position = place;
    }

    private void MoveToward(Vector3 goal, float speed) => MoveTo(Transform.Approach(Transform.Position, goal, speed * Time.Delta));

    /// <summary>True when it flies straight at the goal; one that must look there first flies a bow until it does.</summary>
    private bool FlyAt(Vector3 goal, bool mustFace)
    {
        var way = goal - Transform.Position;
        if (way.LengthSquared() <= 0.00001f)
            return false;
        if (!mustFace || Faces(way))
        {
            MoveToward(goal, _speed);
            TurnAlong(_velocity, Time.Delta * AlongMove);
            return true;
        }
        MoveTo(Transform.Position + Transform.Forward * (_speed * Time.Delta));
        TurnAlong(way, MathF.Max(facingRotateDamping, 0.1f) * Time.Delta);
        return false;
    }

    private bool Faces(Vector3 way)
    {
        var cosine = Vector3.Dot(Transform.Forward, Vector3.Normalize(way));
        return cosine >= MathF.Cos(MathHelper.ToRadians(Math.Clamp(facingAngleThreshold, 0, 179)));
    }

    private void TurnAlongMove()
    {
        var way = _velocity with { Y = _velocity.Y * velocityYWeight };
        if (way.LengthSquared() >= Standstill)
            TurnAlong(way, _damping * Time.Delta * faceDampingMul);
    }

    private void TurnAlong(Vector3 way, float part)
    {
        if (way.LengthSquared() > 0)
            Transform.Rotation = Rotations.Between(Transform.Rotation, Rotations.Along(way, Vector3.Up), part);
    }

    private static float Ease(float from, float to, float rate) => from + (to - from) * Math.Clamp(rate * Time.Delta, 0, 1);
}
