namespace Duskfable.Game;

/// <summary>What no force may do to him, such as a platform that comes down on his head: lay him flat, or press him into the ground.</summary>
public partial class NinjaMovementScript
{
    /// <summary>The steepest ground leans less than that; as the height of his up axis.</summary>
    private const float LeastUp = 0.57f;
    /// <summary>So deep his head gives way, and so fast he then slips out from under what presses on it, in units a second.</summary>
    private const float HeadDepth = 0.1f, SlipSpeed = 14;
    private const float CornerSpeed = 6;
    /// <summary>So many steps the world itself has to push him out of the ground; then he is where he was last free, or so much higher.</summary>
    private const int BuriedSteps = 3;
    private const float ClimbOut = 0.5f, SkyHeight = 60;
    private const int Heavy = 1 << GameLayers.Platform | 1 << GameLayers.Obstacle;

    /// <summary>What no solid thing may touch for longer.</summary>
    private static readonly Vector2 Core = new(0.2f, 1);

    private static readonly Predicate<Collider> IsSolid = static thing => !thing.Trigger;

    private Predicate<Collider>? _blocksSlip;
    private Collider? _weight;
    private Vector3 _freePlace;
    private int _buriedSteps;

    private void StayWhole()
    {
        if (Transform.Up.Y < LeastUp)
        {
            Transform.Rotation = Quaternion.Identity;
            myRigid2D.Spin = 0;
        }
        if (IsGrounded && !dashing)
            SlipFromUnder();
        else if (!WallTouch && !dashing && myRigid2D.Velocity.Y > 1)
            SlipPastCorner();
        if (IsFree(Transform.Position))
        {
            _freePlace = Transform.Position;
            _buriedSteps = 0;
        }
        else if (!dashing && ++_buriedSteps > BuriedSteps)
            DigOut();
    }

    /// <summary>To the nearer side, or to the other; where both are blocked, as in a shaft, he comes out on top.</summary>
    private void SlipFromUnder()
    {
        var place = Transform.Position;
        var head = place.Flat() + new Vector2(0, BodySize.Y / 2 - HeadDepth);
        _weight = Physics.Box(head, new Vector2(BodySize.X * 0.9f, 0.02f), Heavy, IsSolid);
        if (_weight == null)
            return;
        var step = new Vector3(SlipSpeed * Time.StepDelta * (place.X < _weight.Bounds.Centre.X ? -1 : 1), 0, 0);
        Transform.Position = HasRoom(place + step) ? place + step : HasRoom(place - step) ? place - step
            : place with { Y = _weight.Bounds.Max.Y + BodySize.Y / 2 };
    }

    /// <summary>Who jumps and would only just knock his head against a corner gets past it.</summary>
    private void SlipPastCorner()
    {
        if (Blocks(0))
            return;
        var (left, right) = (Blocks(-1), Blocks(1));
        if (left != right)
            Transform.Position += new Vector3((left ? 1 : -1) * CornerSpeed * Time.StepDelta, 0, 0);

        bool Blocks(int side) => Physics.Box(
            Transform.Position.Flat() + new Vector2(side * BodySize.X / 3, BodySize.Y / 2 + HeadDepth),
            new Vector2(BodySize.X / 3.1f, 0.3f), dashLayer, IsSolid) != null;
    }

    private bool HasRoom(Vector3 place)
    {
        _blocksSlip ??= thing => !thing.Trigger && thing != _weight;
        return Physics.Box(place.Flat() + new Vector2(0, HeadDepth), BodySize - new Vector2(HeadDepth, 3 * HeadDepth), dashLayer, _blocksSlip) == null;
    }

    /// <summary>The ground of a stage is hollow: who is in it has its floor above him.</summary>
    private bool IsFree(Vector3 place) => Physics.Box(place.Flat(), Core, dashLayer, IsSolid) == null
        && Physics.Ray(place.Flat(), Vector2.UnitY, SkyHeight, 1 << GameLayers.Default).Entity?.Name != nameof(Face.Floor);

    /// <summary>A little higher each time, or a corner could catch him again and again.</summary>
    private void DigOut()
    {
        while (!IsFree(_freePlace))
            _freePlace.Y += ClimbOut;
        var above = _freePlace + new Vector3(0, ClimbOut, 0);
        Transform.Position = IsFree(above) ? above : _freePlace;
        myRigid2D.Velocity = Vector2.Zero;
    }
}
