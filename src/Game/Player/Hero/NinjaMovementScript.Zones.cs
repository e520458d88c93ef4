namespace Duskfable.Game;

/// <summary>Zones that change him while he is inside, told apart by their tags.</summary>
public partial class NinjaMovementScript
{
    /// <summary>The height of the hero's middle above a seat's point.</summary>
    private const float SeatHeight = 1.1572f;

    internal Transform? SitPos;
    internal Vector3 TargetMoveTo;

    protected override void TriggerEnter(Collider zone)
    {
        switch (zone.Tag)
        {
            case GameTags.Hurt when !isDieing: NinjaHurt(); break;
            case GameTags.TrapTranhBv when BVed: Sparkle(); break;
            case GameTags.Trap or GameTags.TrapDoc or GameTags.Ong or GameTags.TrapLua or GameTags.TrapSet:
                NinjaBiTrapDam(zone.Transform.Position);
                break;
            case GameTags.Wind: EnterWind(); break;
            case GameTags.JumpAble: AllowJump(); break;
            case GameTags.HoiAm: Stage.TiengLua(); break;
            case GameTags.SitAble or GameTags.TreoAble when !WallTouch && !dashing: TakeSeat(zone); break;
            case GameTags.Water when !Swimming: EnterWater(withSound: true); break;
            case GameTags.Mieu when !Praying: BeginPrayer(); break;
            case GameTags.NhucBoDoan: Run(Listen(zone)); break;
            case GameTags.FixC: camfixed = true; break;
        }
    }

    protected override void TriggerStay(Collider zone)
    {
        switch (zone.Tag)
        {
            case GameTags.TrapTranhBv:
                if (BVed)
                    Sparkle();
                else if (!isTransing && !dashing)
                    NinjaBiTrapDam(zone.Transform.Position);
                break;
            case GameTags.Trap: NinjaBiTrapDam(zone.Transform.Position); break;
            case GameTags.Wind when Time.Now > timeToWindUp: RiseInWind(); break;
            case GameTags.JumpAble: AllowJump(); break;
            // Whoever has left one warm place within another hears the storm again.
            case GameTags.HoiAm when Stage.freezzing:
                Stage.SuoiAmIn();
                Stage.TiengLua();
                break;
            case GameTags.Mieu: Stage.SuoiAmIn(); break;
        }
    }

    protected override void TriggerExit(Collider zone)
    {
        switch (zone.Tag)
        {
            case GameTags.Wind: LeaveWind(); break;
            case GameTags.JumpAble:
                allowToJump = false;
                if (Swimming)
                    Stage.RemoveSkillsButton();
                break;
            case GameTags.HoiAm: Stage.SuoiAmOut(); break;
            case GameTags.FixC: camfixed = false; break;
            case GameTags.Mieu:
                EndPrayer();
                Stage.SuoiAmOut();
                break;
            case GameTags.Water when !IsInWaterBeside(zone):
                Splash();
                Log.Info("Toe 2");
                LeaveWater();
                break;
        }
    }

    // ---- wind ----

    private void EnterWind()
    {
        Flying = true;
        PlayerSpeed = flySpeed;
        AnimatorController.Set("Flying", true);
        AnimatorController.Set("GoFly");
        j2 = 2;
        AnimatorController.Set("DJ", false);
        if (isTransing)
            return;
        OpenUmbrella();
        myRigid2D.AddForce(new Vector2(0, IsGrounded ? 300 : 100));
    }

    private void RiseInWind()
    {
        isInWind = true;
        if (isTransing)
            return;
        OpenUmbrella();
        myRigid2D.AddForce(new Vector2(0, IsGrounded ? 140 : 40));
    }

    private void LeaveWind()
    {
        myRigid2D.AddForce(new Vector2(0, 100));
        AnimatorController.Set("Flying", false);
        if (bungO)
            umbrella.Alive()?.Set("close");
        bungO = Flying = isInWind = false;
        if (!isTransing)
            PlayerSpeed = PlayerSpeedtg;
        timeToWindUp = Time.Now + 0.3f;
    }

    private void OpenUmbrella()
    {
        if (bungO)
            return;
        umbrella.Alive()?.Set("open");
        bungO = true;
    }

    // ---- water ----

    private void EnterWater(bool withSound)
    {
        canFi = allowToJump = false;
        Swimming = true;
        EndTransformation();
        PlayerSpeed = swimSpeed;
        // Whoever jumped in with his second jump can still get out again.
        j2 = 2;
        Stage.RemoveSkillsButton();
        Splash();
        if (withSound)
            audioPlayer.playerNhayXuongNuoc();
        Transform.Rotation = Quaternion.Identity;
        AnimatorController.Set("Swim", true);
        AnimatorController.Set("GoSwim");
        TimeToNhaySwim = Time.Now + 1;
    }

    /// <summary>One pond may begin where the other ends. One that he only grazes doesn't count: he would never leave it.</summary>
    private bool IsInWaterBeside(Collider pond) =>
        Physics.Box(Transform.Position.Flat(), 0.8f * BodySize, 1 << GameLayers.HeroZone, other => other != pond && other.Tag == GameTags.Water) != null;

    private void LeaveWater()
    {
        if (!Swimming)
            return;
        Swimming = false;
        Log.Info("Toe 3");
        audioPlayer.playerNhayNuocLen();
        canFi = true;
        PlayerSpeed = PlayerSpeedtg;
        AnimatorController.Set("Swim", false);
        Stage.GetSkillsButton();
    }

    private void AllowJump()
    {
        if (Time.Now <= TimeToNhaySwim)
            return;
        allowToJump = true;
        // Who has spent his jumps below a raft would never get out.
        if (Swimming)
            j2 = 2;
        Stage.GetSkillsButton();
    }

    private void Splash() => effController.ToeNuoc(Transform.Position.X, Transform.Position.Y);

    // ---- shrines and talks ----

    private void BeginPrayer()
    {
        canFi = allowToJump = false;
        Praying = true;
        EndTransformation();
        PlayerSpeed = praySpeed;
        AnimatorController.Set("TalkStyle", talkStyle);
        Stage.RemoveSkillsButton();
        AnimatorController.Set("Praying", true);
        AnimatorController.Set("GoPray");
    }

    private void EndPrayer()
    {
        Praying = false;
        PlayerSpeed = PlayerSpeedtg;
        canFi = true;
        AnimatorController.Set("Praying", false);
        Stage.GetSkillsButton();
    }

    /// <summary>Works once: the zone is switched off.</summary>
    private IEnumerator<Wait> Listen(Collider zone)
    {
        zone.Running = false;
        if (dashing)
            DashXong();
        myRigid2D.Velocity = Vector2.Zero;
        Stage.RemoveControl();
        StopMove();
        yield return Wait.Seconds(1);
        Stage.GetControl();
    }

    // ---- seats and perches ----

    private void TakeSeat(Collider zone)
    {
        StopMove();
        myRigid2D.Velocity = Vector2.Zero;
        SitPos = zone.Get<MocNgoi>()?.NgoiVaoDay;
        if (SitPos.Alive() is not { } seat || SitCheckPos.Position.Y < seat.Position.Y)
        {
            // From below he only bumps into it, and goes on where he is sent.
            RestoreHeldInputs();
            return;
        }
        var (x, y) = (seat.Position.X, seat.Position.Y);
        if (zone.Tag == GameTags.SitAble && !Sitting)
        {
            Sitting = true;
            Settle(seat, "Ngoi", "NgoiXuong");
            effController.ToeKhoiDen(x, y);
        }
        else if (zone.Tag == GameTags.TreoAble && !Treoing)
        {
            Log.Info("vao day");
            Treoing = true;
            Settle(seat, "Treo", "TreoLungLang");
            effController.ToeKhoiDen(x, y + 2.5f);
        }
        EndTransformation();
    }

    private void Settle(Transform seat, string pose, string trigger)
    {
        AnimatorController.Set(pose, true);
        AnimatorController.Set(trigger);
        audioPlayer.PlayerNgoiXuong();
        timeNgoi = Time.Now;
        TargetMoveTo = seat.Position + new Vector3(0, SeatHeight, 0);
        Run(MoveOntoSeat());
    }

    private IEnumerator<Wait> MoveOntoSeat()
    {
        isMovingTo = true;
        yield return Wait.Seconds(0.02f);
        myRigid2D.Velocity = Vector2.Zero;
        yield return Wait.Seconds(0.2f);
        isMovingTo = false;
    }
}
