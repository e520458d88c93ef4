namespace Duskfable.Game;

/// <summary>What he stands on, grips and pushes, told by the normals of his contacts: they point from the thing toward him.</summary>
public partial class NinjaMovementScript
{
    private const float PressToGround = -300;
    /// <summary>Over an edge nothing but his weight: without it he would hop there, and with more he would tip over.</summary>
    private const float PressOnEdge = -30;
    private const float PressOnLanding = -100;
    private const float PressToWall = -100;
    private const float PushOffSteep = 100;
    /// <summary>How long a wall that he slid off may still be jumped from, in seconds.</summary>
    private const float WallJumpGrace = 10.4f;
    private const float PushReach = 0.7f;
    /// <summary>The most degrees of leaning that count: a stronger pull upright would hurl him off a corner.</summary>
    private const float MostPull = 20;

    /// <summary>The forces that will hold him down in the next step; a jump takes them back, or it would begin at half its speed.</summary>
    private Vector2 _pressing;

    protected override void ContactBegin(Contact contact)
    {
        var thing = contact.Entity;
        if (thing.Tag == GameTags.PL && IsGrounded && BlockAhead(MathF.Abs(PushPos.Position.X - Transform.Position.X)).Found)
            SetPushing(true);
        if (thing.Tag == GameTags.Trap)
            NinjaBiTrapDam(thing.Transform.Position);
        if (thing.Tag == GameTags.Water && !Swimming)
            EnterWater(withSound: false);
        if (!IsGrounded)
        {
            var slowed = Btn_Left_bool || Btn_Right_bool ? 1 : 0.25f;
            myRigid2D.Velocity = new Vector2(myRigid2D.Velocity.X * slowed, -0.01f);
        }
        _stepsWithoutContact = UpInTheAir_Counter = 0;
        _contactEvents++;
        AnimatorController.Set("Jumping", false);
        if (DJing)
            Run(EndSomersaultSoon());

        for (var i = 0; i < contact.PointCount; i++)
            Touch(contact.Point(i));
    }

    protected override void ContactStay(Contact contact)
    {
        _contactEvents++;
        UpInTheAir_Counter = 0;
        if (IsGrounded)
            StandSquare(contact);
        else if (WallTouch)
            PressAgainstWall(contact);
        else
            StayLoose(contact);

        if (contact.Entity.Tag == GameTags.Trap)
            NinjaBiTrapDam(contact.Entity.Transform.Position);
        if (contact.Entity.Tag == GameTags.PL)
            PushBlock();
    }

    protected override void ContactEnd(Contact contact)
    {
        var thing = contact.Entity;
        _contactEvents = 0;
        if (GroundedToObjectsList.Remove(thing) && GroundedToObjectsList.Count == 0)
        {
            DJ_available = true;
            IsGrounded = false;
            LeaveRoot();
            FixStateTimer = 0;
        }
        if (WalledToObjectsList.Remove(thing) && WalledToObjectsList.Count == 0)
        {
            if (!NoNeedForSafeJump_bool)
                walljump_count = WallJumpGrace;
            NoNeedForSafeJump_bool = false;
            DJ_available = true;
            LeaveRoot();
            WallTouch = false;
            StopWallParticles();
            FixStateTimer = 0;
        }
        if (thing.Tag == GameTags.Water)
            LeaveWater();
        if (thing.Tag == GameTags.PL)
            SetPushing(false);
    }

    // ---- what a touch means ----

    private static bool IsCeiling(Vector2 normal) => normal.Y < 0.1f && normal.X * normal.X < 0.7225f;

    private bool IsGround(Vector2 normal) => InGroundX(normal) && InGroundY(normal);
    private bool InGroundX(Vector2 normal) => normal.X >= Ground_X_MIN && normal.X <= Ground_X_MAX;
    private bool InGroundY(Vector2 normal) => normal.Y >= Ground_Y_MIN && normal.Y <= Ground_Y_MAX;
    /// <summary>Neither its lean nor its rise is that of ground.</summary>
    private bool IsSteep(Vector2 normal) => !InGroundX(normal) && !InGroundY(normal);

    private static bool CannotBeGripped(string tag) => tag is GameTags.TuongReu or GameTags.SitAble or GameTags.TreoAble or GameTags.PL
        or GameTags.DaCanDuong or GameTags.KhienSat or GameTags.Trap;

    private bool InWallBand(Vector2 point) => point.Y > wallCheckDownPos.Position.Y && point.Y < wallCheckUpPos.Position.Y;

    private void Touch(ContactPoint point)
    {
        var thing = point.Collider.Entity;
        if (IsCeiling(point.Normal))
            JumpForceCount = 0;
        else if (IsGround(point.Normal))
        {
            if (!GroundedToObjectsList.Contains(thing))
                Land(thing, point.Normal);
        }
        else if (myRigid2D.Velocity.Y < 0 && !IsGrounded)
        {
            myRigid2D.Velocity = Vector2.Zero;
            if (!WalledToObjectsList.Contains(thing) && InWallBand(point.Position) && !CannotBeGripped(thing.Tag)
                && !Flying && May(Forbids.GripWall))
                GripWall(thing, point.Normal);
        }
    }

    private void Land(Entity ground, Vector2 normal)
    {
        DJ_available = false;
        GroundedToObjectsList.Add(ground);
        NinjaPlatformRoot.Carry(Transform, ground);
        walljump_count = 0;
        IsGrounded = true;
        timeTiepDat = Time.Now;
        j2 = 2;
        PressDown(normal * PressOnLanding);
        // Down a slope he runs on; with the speed of level ground he would hop from touch to touch.
        var run = myRigid2D.Velocity;
        if (run.X * normal.X > 0)
            myRigid2D.Velocity = run with { Y = -run.X * normal.X / normal.Y };
        if (!WallTouch)
            return;
        StopWallParticles();
        FixStateTimer = 0;
    }

    private void GripWall(Entity wall, Vector2 normal)
    {
        DJ_available = false;
        WalledToObjectsList.Add(wall);
        NinjaPlatformRoot.Carry(Transform, wall);
        WallTouch = true;
        if (!dashing && !chemming && !duing)
            Turn(right: normal.X > 0);
        effController.MarkGrip(Transform.Position.X - normal.X * BodySize.X / 2, Transform.Position.Y);
        if (is2D && WallGripParticles != null)
        {
            WallGripParticles.Rate = WallGripEmissionRate;
            WallGripParticles.Play();
        }
    }

    /// <summary>Neither ground nor wall holds him: he hangs on an edge, or the beginning of the touch was missed.</summary>
    private void StayLoose(Contact contact)
    {
        PullUpright(Vector2.UnitY);
        if (++FixStateTimer > 4)
            for (var i = 0; i < contact.PointCount; i++)
                NoticeLateTouch(contact.Point(i));
    }

    private void NoticeLateTouch(ContactPoint point)
    {
        var thing = point.Collider.Entity;
        if (IsCeiling(point.Normal))
            JumpForceCount = 0;
        else if (IsGround(point.Normal) || RestsOnEdge(point.Normal))
        {
            FixStateTimer = 0;
            DJ_available = false;
            GroundedToObjectsList.Add(thing);
            IsGrounded = true;
            walljump_count = 0;
        }
        else if (myRigid2D.Velocity.Y < 0)
        {
            if (Flying)
                LeaveRoot();
            else if (!CannotBeGripped(thing.Tag) && May(Forbids.GripWall) && InWallBand(point.Position))
            {
                GripWall(thing, point.Normal);
                FixStateTimer = 0;
                j2 = 2;
            }
        }
    }

    /// <summary>Neither ground nor wall, but he does not fall any more: he stands, and may walk and jump.</summary>
    private bool RestsOnEdge(Vector2 normal) => normal.Y > 0.1f && myRigid2D.Velocity.LengthSquared() < 0.1f;

    // ---- staying where he is ----

    private void StandSquare(Contact contact)
    {
        var mean = Vector2.Zero;
        for (var i = 0; i < contact.PointCount; i++)
        {
            var point = contact.Point(i);
            if (GroundedToObjectsList.Contains(point.Collider.Entity))
                mean += point.Normal;
        }
        // Both his feet touch: their sum would pass for a wall on any slope, and throw him off it.
        if (mean != Vector2.Zero)
            mean.Normalize();
        if (IsSteep(mean))
        {
            myRigid2D.AddForce(mean * PushOffSteep);
            return;
        }
        var below = Physics.Ray(groundCheckPos.Position.Flat(), -Vector2.UnitY, 1, dashLayer);
        PullUpright(below.Found ? mean : Vector2.UnitY);
        // A wind lifts him off his feet, and so does water that comes after him.
        if (!Flying && !Swimming)
            PressDown(mean * (below is { Found: true, Distance: < 0.5f } ? PressToGround : PressOnEdge));
    }

    /// <summary>Square to the ground below him; over an edge he balances.</summary>
    private void PullUpright(Vector2 up) =>
        myRigid2D.AddTorque(Time.StepDelta * 1000 * Math.Clamp(SignedAngle(up, Transform.Up.Flat(), up), -MostPull, MostPull));

    private void PressDown(Vector2 force)
    {
        myRigid2D.AddForce(force);
        _pressing += force;
    }

    private void PressAgainstWall(Contact contact)
    {
        for (var i = 0; i < contact.PointCount; i++)
        {
            var point = contact.Point(i);
            if (!WalledToObjectsList.Contains(point.Collider.Entity))
                continue;
            var normal = point.Normal;
            if (!IsSteep(normal))
            {
                if (!HoldsForward)
                    myRigid2D.AddForce(normal * PushOffSteep);
                continue;
            }
            if (!HoldsForward)
                myRigid2D.AddForce(normal * PressToWall);
            // Below the end of the wall his feet hang free.
            if (!Physics.Ray(wallCheckBottomPos.Position.Flat(), new Vector2(-Facing, 0), 1, dashLayer).Found)
            {
                PullUpright(Vector2.UnitY);
                continue;
            }
            var along = RotateThisVector(Transform.Up.Flat(), -1.35f * Facing);
            myRigid2D.AddTorque(Time.StepDelta * 450 * SignedAngle(normal, along, normal));
        }
    }

    private void PushBlock()
    {
        var hit = IsGrounded && !Swimming && !Praying && !isHurt ? BlockAhead(PushReach) : default;
        SetPushing(hit.Found);
        if (hit.Found && hit.Collider!.Body.Alive() is { } block && !isTransing && HoldsForward)
            block.AddForceAt(new Vector2(pushForce * Facing, 0), hit.Point);
    }

    /// <summary>The push block in front of him, if the first solid thing there is one.</summary>
    private Hit BlockAhead(float reach)
    {
        var from = Transform.Position.Flat();
        var hit = Physics.Ray(from, PushPos.Position.Flat() - from, reach, dashLayer);
        return hit.Found && hit.Entity!.Tag == GameTags.PL ? hit : default;
    }

    private void SetPushing(bool pushes)
    {
        Pushing = pushes;
        AnimatorController.Set("Pushing", pushes);
    }

    private IEnumerator<Wait> EndSomersaultSoon()
    {
        yield return Wait.Seconds(0.02f);
        EndSomersault();
    }

    // ---- the root that carries him on moving ground ----

    private void MakePlatformRoot()
    {
        var root = platformRootPrefab != null ? Scene.Copy(platformRootPrefab, Vector3.Zero) : Scene.Add(new Entity());
        root.Name = "NINJA_PlatformRoot";
        NinjaPlatformRoot = root.Get<NinjaPlatformRoot>() ?? root.Add<NinjaPlatformRoot>();
    }

    private void LeaveRoot()
    {
        if (Transform.Parent is { Entity.ActiveInScene: true } && Entity.ActiveInScene)
            Transform.Attach(null);
    }

    private void StopWallParticles()
    {
        if (WallGripParticles != null)
            WallGripParticles.Rate = 0;
    }

    // ---- helpers ----

    public Vector2 RotateThisVector(Vector2 v, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle);
        return new Vector2(v.X * cos - v.Y * sin, v.Y * cos + v.X * sin);
    }

    /// <summary>The angle between two directions, in degrees and without a sign.</summary>
    private static float Angle(Vector2 a, Vector2 b)
    {
        var scale = a.LengthSquared() * b.LengthSquared();
        return scale < 1e-30f ? 0 : MathHelper.ToDegrees(MathF.Acos(MathHelper.Clamp(Vector2.Dot(a, b) / MathF.Sqrt(scale), -1, 1)));
    }

    /// <summary>The angle from a to b; which way it turns is judged by a third direction, the normal of the touch.</summary>
    private static float SignedAngle(Vector2 a, Vector2 b, Vector2 normal)
    {
        var angle = Angle(a, b);
        if (angle == 0)
            return 0;
        b.Normalize();
        normal.Normalize();
        if (normal.X > b.X)
            angle = -angle;
        return b.Y < -normal.Y ? -angle : angle;
    }
}
