namespace Duskfable.Game;

/// <summary>
/// What no force may do to somebody on his feet, such as a platform that comes down on his head: lay him flat, or press him into the ground.
/// </summary>
internal sealed class Squeeze(Body body, Vector2 size, int solid)
{
    /// <summary>The steepest ground leans less than that; as the height of his up axis.</summary>
    private const float LeastUp = 0.57f;
    /// <summary>The hero's head gives way so deep.</summary>
    private const float HeadDepth = 0.1f;
    /// <summary>The hero slips out from under what presses on his head at this speed.</summary>
    private const float SlipSpeed = 14;
    /// <summary>A jump passes a corner at this speed.</summary>
    private const float CornerSpeed = 6;
    /// <summary>The world itself has so many steps to push the hero out of the ground; then he is put where he was last free, or higher.</summary>
    private const int BuriedSteps = 3;
    /// <summary>The search for a free place goes so much higher at a time.</summary>
    private const float ClimbOut = 0.5f;
    /// <summary>No stage is higher than this.</summary>
    private const float SkyHeight = 60;
    private const int Heavy = 1 << GameLayers.Platform | 1 << GameLayers.Obstacle;

    /// <summary>What no solid thing may touch for longer.</summary>
    private static readonly Vector2 Core = new(0.2f, 1);

    private Predicate<Collider>? _blocksSlip;
    private Collider? _weight;
    private Vector3 _freePlace;
    private int _buriedSteps;

    private Transform Transform => body.Transform;

    /// <summary>He has been put there by somebody who knows that it is free.</summary>
    public void BeginAt(Vector3 place)
    {
        _freePlace = place;
        _buriedSteps = 0;
    }

    public void Step(bool isGrounded, bool gripsWall, bool isDashing)
    {
        if (Transform.Up.Y < LeastUp)
        {
            Transform.Rotation = Quaternion.Identity;
            body.Spin = 0;
        }
        if (isGrounded && !isDashing)
            SlipFromUnder();
        else if (!gripsWall && !isDashing && body.Velocity.Y > 1)
            SlipPastCorner();
        if (IsFree(Transform.Position))
            BeginAt(Transform.Position);
        else if (!isDashing && ++_buriedSteps > BuriedSteps)
            DigOut();
    }

    /// <summary>Slips to the nearer side, or to the other; where both are blocked, as in a shaft, he comes out on top.</summary>
    private void SlipFromUnder()
    {
        var place = Transform.Position;
        var head = place.Flat() + new Vector2(0, size.Y / 2 - HeadDepth);
        _weight = Physics.Box(head, new Vector2(size.X * 0.9f, 0.02f), Heavy, Physics.Solid);
        if (_weight == null)
            return;
        var step = new Vector3(SlipSpeed * Time.StepDelta * (place.X < _weight.Bounds.Centre.X ? -1 : 1), 0, 0);
        if (HasRoom(place + step))
            Transform.Position = place + step;
        else if (HasRoom(place - step))
            Transform.Position = place - step;
        else
            Transform.Position = place with { Y = _weight.Bounds.Max.Y + size.Y / 2 };
    }

    /// <summary>Who jumps and would only just knock his head against a corner gets past it.</summary>
    private void SlipPastCorner()
    {
        if (IsBlocked(0))
            return;
        var isLeftBlocked = IsBlocked(-1);
        if (isLeftBlocked != IsBlocked(1))
            Transform.Position += new Vector3((isLeftBlocked ? 1 : -1) * CornerSpeed * Time.StepDelta, 0, 0);
    }

    /// <summary>Something is just above that side of his head: -1, 0 or 1.</summary>
    private bool IsBlocked(int side)
    {
        var above = Transform.Position.Flat() + new Vector2(side * size.X / 3, size.Y / 2 + HeadDepth);
        return Physics.Box(above, new Vector2(size.X / 3.1f, 0.3f), solid, Physics.Solid) != null;
    }

    private bool HasRoom(Vector3 place)
    {
        _blocksSlip ??= thing => !thing.Trigger && thing != _weight;
        return Physics.Box(place.Flat() + new Vector2(0, HeadDepth), size - new Vector2(HeadDepth, 3 * HeadDepth), solid, _blocksSlip) == null;
    }

    /// <summary>The ground of a stage is hollow: who is in it has its floor above him.</summary>
    private bool IsFree(Vector3 place) => Physics.Box(place.Flat(), Core, solid, Physics.Solid) == null
        && Physics.Ray(place.Flat(), Vector2.UnitY, SkyHeight, 1 << GameLayers.Default).Entity?.Name != nameof(Face.Floor);

    /// <summary>A little higher each time, or a corner could catch him again and again.</summary>
    private void DigOut()
    {
        while (!IsFree(_freePlace))
            _freePlace.Y += ClimbOut;
        var above = _freePlace + new Vector3(0, ClimbOut, 0);
        Transform.Position = IsFree(above) ? above : _freePlace;
        body.Velocity = Vector2.Zero;
    }
}
