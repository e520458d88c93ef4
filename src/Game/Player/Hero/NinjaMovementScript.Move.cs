namespace Duskfable.Game;

/// <summary>The movement of a physics step.</summary>
public partial class NinjaMovementScript
{
    /// <summary>How fast he is drawn onto a seat, in units a second.</summary>
    private const float SeatSpeed = 20;
    /// <summary>Steps without a contact after which he counts as in the air, whatever the contacts said last.</summary>
    private const int LostContactSteps = 4;

    private const int HopSteps = 3;

    private int _contactEvents, _stepsWithoutContact;

    private void Move()
    {
        if (dashing)
            DashStep();
        else if (chemming || duing || Sitting || Treoing || FiInAiring)
            HoldStill();
        else
        {
            Run();
            MoveByWorld();
            return;
        }
        if (duing)
            FlyAlongRope();
        if (FiInAiring)
            myRigid2D.Velocity = Vector2.Zero;
        MoveByWorld();
    }

    private void Run()
    {
        if (Btn_Left_bool && Btn_Right_bool)
            return;
        if (!Btn_Left_bool && !Btn_Right_bool)
        {
            Stop();
            return;
        }
        var way = Btn_Right_bool ? 1 : -1;
        if (!WallTouch && (stoping || Facing != way || IsFreeAgain(way)))
        {
            if (Facing != way)
                Turn(right: way > 0);
            stoping = false;
            myRigid2D.Velocity = new Vector2(way * FirstSpeed, myRigid2D.Velocity.Y);
        }
        myRigid2D.AddForce(NinjaVisualRoot.Right.Flat() * (way * PlayerSpeed * Time.StepDelta));
    }

    /// <summary>What he has at once when he starts or turns.</summary>
    private float FirstSpeed => Swimming || Praying ? maxVelocity / 3 : isTransing ? maxVelocityTrans : maxVelocity;

    /// <summary>A step held him up as he jumped, and now his feet are over its edge: he has his full speed again, instead of gathering it.</summary>
    private bool IsFreeAgain(int way) => !IsGrounded && _contactEvents == 0 && !Flying && !Swimming && !Praying && !isHurt
        && MathF.Abs(myRigid2D.Velocity.X) < 0.8f * FirstSpeed
        && !Physics.Ray(wallCheckBottomPos.Position.Flat(), new Vector2(way, 0), 1, dashLayer).Found;

    /// <summary>Someone who sits or hangs may still turn.</summary>
    private void HoldStill()
    {
        if (Sitting || Treoing)
        {
            if (Btn_Left_bool != Btn_Right_bool && Btn_Right_bool != PlayerLooksRight && !WallTouch)
                Turn(Btn_Right_bool);
            else if (!Btn_Left_bool && !Btn_Right_bool)
                Stop();
        }
        if (isMovingTo)
            Transform.Position = Transform.Approach(Transform.Position, TargetMoveTo, SeatSpeed * Time.StepDelta);
    }

    /// <summary>He stands, and a direction that is still held gives him his full speed at once.</summary>
    private void Stop()
    {
        myRigid2D.Velocity = new Vector2(0, myRigid2D.Velocity.Y);
        stoping = true;
    }

    private void MoveByWorld()
    {
        myRigid2D.GravityFactor = dashing || chemming || duing || IsGrounded && !WallTouch ? 0 : gravityScalef;
        if (!IsGrounded && WallTouch)
            myRigid2D.Velocity = new Vector2(myRigid2D.Velocity.X, Physics.Gravity.Y * 0.01f);
        StayUpright();
        if (Btn_Jump_bool && JumpForceCount > 0)
        {
            myRigid2D.Velocity = new Vector2(myRigid2D.Velocity.X, JumpForce);
            JumpForceCount -= 0.1f * Time.StepDelta;
        }
        NoticeLostContacts();
    }

    private void StayUpright()
    {
        if (++UpInTheAir_Counter <= 5 || IsGrounded || WallTouch)
            return;
        var up = Transform.Up.Flat();
        var tilt = Angle(Vector2.UnitY, up);
        myRigid2D.AddTorque(Time.StepDelta * 400 * (up.X < 0 ? -tilt : tilt));
    }

    private void NoticeLostContacts()
    {
        if (_contactEvents > 0)
            _contactEvents = 0;
        else
            _stepsWithoutContact++;
        if (_stepsWithoutContact <= LostContactSteps || !IsGrounded && !WallTouch)
            return;
        ForgetContacts();
        LeaveRoot();
        _contactEvents = 1;
    }

    private void ForgetContacts()
    {
        IsGrounded = WallTouch = false;
        DJ_available = true;
        GroundedToObjectsList.Clear();
        WalledToObjectsList.Clear();
        StopWallParticles();
        _stepsWithoutContact = 0;
        FixStateTimer = 0;
    }

    private void ShowMovement()
    {
        var velocity = myRigid2D.Velocity;
        var running = 4 * velocity.LengthSquared();
        if (JustPressedSpace >= 1)
        {
            JustPressedSpace--;
            running = 0;
        }
        AnimatorController.Set("HorizontalSpeed", running);
        AnimatorController.Set("VerticalSpeed", !Btn_Jump_bool && IsGrounded ? 0 : velocity.Y);
        // To hop over a bump of the ground is no fall.
        AnimatorController.Set("Grounded", IsGrounded || UpInTheAir_Counter <= HopSteps && JumpForceCount <= 0 && !WallTouch);
        AnimatorController.Set("Walled", WallTouch);
    }
}
