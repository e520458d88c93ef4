namespace Duskfable.Game;

/// <summary>What no force may do to him, such as a platform that comes down on his head: lay him flat, or press him into the ground.</summary>
public partial class NinjaMovementScript
{
    /// <summary>The steepest ground leans less than that; as the height of his up axis.</summary>
    private const float LeastUp = 0.57f;
    /// <summary>So many steps the world itself has to push him out.</summary>
    private const int BuriedSteps = 3;
    private const float ClimbOut = 0.5f;
    /// <summary>So deep his head gives way, and so fast he then slips out from under what presses on it, in units a second.</summary>
    private const float HeadDepth = 0.1f, SlipSpeed = 14;
    private const int Moving = 1 << GameLayers.Platform | 1 << GameLayers.Obstacle;

    private static readonly Predicate<Collider> IsSolid = static thing => !thing.Trigger;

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
        if (IsFree(Transform.Position))
        {
            _freePlace = Transform.Position;
            _buriedSteps = 0;
        }
        else if (!dashing && ++_buriedSteps > BuriedSteps)
            DigOut();
    }

    private void SlipFromUnder()
    {
        var head = Transform.Position.Flat() + new Vector2(0, boxColl.Size.Y / 2 - HeadDepth);
        if (Physics.Box(head, new Vector2(boxColl.Size.X * 0.9f, 0.02f), Moving, IsSolid) is not { } weight)
            return;
        var side = Transform.Position.X < weight.Bounds.Centre.X ? -1 : 1;
        Transform.Position += new Vector3(side * SlipSpeed * Time.StepDelta, 0, 0);
    }

    private bool IsFree(Vector3 place) => Physics.At(place.Flat(), dashLayer, IsSolid) == null;

    private void DigOut()
    {
        while (!IsFree(_freePlace))
            _freePlace.Y += ClimbOut;
        Transform.Position = _freePlace;
        myRigid2D.Velocity = Vector2.Zero;
    }
}
