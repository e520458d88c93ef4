namespace Duskfable.Game;

/// <summary>Tries out a companion that drifts after whoever the arrows move, until it is in its box.</summary>
public class FairyController : Component
{
    private const float LeastLag = 10;
    private const float MostLag = 15;

    public Body playerRigid, fairyRigid;
    public Transform playerTransform;
    public Animator animation;
    public float playerSpeed;
    public bool isMove, isRightFace = true, isInBox;

    protected override void PhysicsStep()
    {
        var way = Input.Held(Keys.Right) ? 1 : Input.Held(Keys.Left) ? -1 : 0;
        isMove = way != 0;
        playerRigid.Velocity = new Vector2(way * playerSpeed * Time.Delta, 0);
        if (isMove && isRightFace != way > 0)
            Turn();
        if (!isInBox)
            fairyRigid.Velocity += playerRigid.Velocity / Rng.Float(LeastLag, MostLag);
        if (fairyRigid.Velocity == Vector2.Zero)
            animation.Alive()?.Set("Idle");
    }

    protected override void TriggerEnter(Collider other) => Tell("inbox", true);
    protected override void TriggerExit(Collider other) => Tell("outbox", false);

    private void Turn()
    {
        isRightFace = !isRightFace;
        playerTransform.Scale = fairyRigid.Transform.Scale = new Vector3(isRightFace ? 1 : -1, 1, 1);
    }

    private void Tell(string what, bool inBox)
    {
        isInBox = inBox;
        Log.Info(what);
    }
}
