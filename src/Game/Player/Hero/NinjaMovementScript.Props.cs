namespace Duskfable.Game;

/// <summary>What he picks up, the gates by which he leaves, and the hook and doors that he works.</summary>
public partial class NinjaMovementScript
{
    internal Transform? targetDu, dich, starbPrivate, targetDap;
    internal float timeDap;

    /// <summary>A ride that gets no farther than this is blocked.</summary>
    private const float LeastRide = 0.2f;
    /// <summary>A ride that is blocked for so long is over.</summary>
    private const float BlockedSeconds = 0.5f;

    private Vector2 _rodeTo;
    private float _ridesOnUntil;

    /// <summary>He has gone through an exit gate, and walks on.</summary>
    private bool _hasLeft;

    // ---- pickups ("ăn", eat) ----

    public void AnTien(Vector3 p) => TakeCoin(p, 0);
    public void AnTienTo(Vector3 p) => TakeCoin(p, 1);

    private void TakeCoin(Vector3 p, int size)
    {
        effController.AnTien(p.X, p.Y);
        Stage.AnTien(size, Transform);
    }

    public void AnDM(Vector3 p)
    {
        effController.AnDM(Transform.Position.X, Transform.Position.Y);
        Stage.AnDM(Transform);
    }

    public void AnMau(Vector3 p)
    {
        effController.AnMau(Transform.Position.X, Transform.Position.Y);
        Stage.AnMau();
    }

    public void AnScroll(Vector3 p)
    {
        effController.AnScroll(Transform.Position.X, Transform.Position.Y);
        Stage.AnScroll();
    }

    public void An3Scroll()
    {
        effController.AnScroll(Transform.Position.X, Transform.Position.Y);
        Stage.An3Scroll();
    }

    public void AnBV()
    {
        effController.BV(timeBV);
        tgbv = Time.Now + timeBV;
        hurtTime = Time.Now;
    }

    // ---- gates ("cổng") ----

    public void CongFinish(Entity? gate)
    {
        MainEventsLog.Instance.EndEvent();
        Leave(kind: 0, walksOn: true);
        FollowHero(false);
    }

    public void CongBossFinish()
    {
        MainEventsLog.Instance.EndEventBoss();
        Leave(kind: 0, walksOn: false);
        FollowHero(false);
    }

    public void CongBai1(Entity gate) => Leave(kind: 1, walksOn: true);

    /// <summary>He stands still while it takes him. It opens no stage: where a win counts there is a gate.</summary>
    public void CongPortal(Entity gate) => Leave(kind: 2, walksOn: false);

    private void Leave(int kind, bool walksOn)
    {
        _hasLeft = hasWon = true;
        HuyBong();
        Stage.RemoveControl();
        (Btn_Right_bool, Btn_Left_bool) = (walksOn, false);
        Stage.Finish(kind);
    }

    // ---- the rope hook ("phi móc") and the ride on it ("đu") ----

    public void PhiMoc(Transform target)
    {
        EndTransformation();
        canFi = false;
        Freezz = true;
        myRigid2D.Velocity = Vector2.Zero;
        AnimatorController.Set("PhiMoc");
        audioPlayer.PlayerPhiMoc();
        dayXich.Active(target);
    }

    public void BayToPoint(Transform target, Transform end, Transform start)
    {
        targetDu = target;
        dich = end;
        starbPrivate = start;
        camRig.Smoothness = horiBay;
        Freezz = false;
        duing = Flying = true;
        _ridesOnUntil = Time.Now + BlockedSeconds;
        AnimatorController.Set("DuDay");
        AnimatorController.Set("Duing", true);
        audioPlayer.PlayerDuDay();
        Turn(right: end.Position.X >= start.Position.X);
    }

    private void FlyAlongRope()
    {
        if (targetDu.Alive() is not { } carrier)
            return;
        if (IsRideBlocked())
        {
            TiepDat();
            TiepDatXong();
            return;
        }
        Transform.Position = Transform.Approach(Transform.Position, carrier.Position, speedDu);
        if (actionDu || dich.Alive() is not { } end || Vector2.Distance(Transform.Position.Flat(), end.Position.Flat()) > DistanceDu)
            return;
        actionDu = true;
        AnimatorController.Set("Duing", true);
        AnimatorController.Set("Du");
        CallLater(nameof(TiepDat), landingSeconds * 2 / 3);
        CallLater(nameof(TiepDatXong), landingSeconds);
    }

    /// <summary>Rock holds him although the carrier pulls.</summary>
    private bool IsRideBlocked()
    {
        if (actionDu || Vector2.Distance(_rodeTo, Transform.Position.Flat()) > LeastRide)
        {
            _rodeTo = Transform.Position.Flat();
            _ridesOnUntil = Time.Now + BlockedSeconds;
        }
        return Time.Now > _ridesOnUntil;
    }

    /// <summary>Touches the ground ("tiếp đất"): the hook may be used again.</summary>
    public void TiepDat()
    {
        FreeHook(required: true);
        AnimatorController.Reset("DuDay");
    }

    private void FreeHook(bool required) => starbPrivate.Alive()?.Entity.Send("GetCol", required: required);

    public void TiepDatXong()
    {
        duing = Flying = actionDu = false;
        canFi = true;
        dayXich.Inactive();
        camRig.Smoothness = horiOrigin;
        AnimatorController.Set("Duing", false);
        AnimatorController.Set("TiepDat");
    }

    public void TiepDatAudio() => audioPlayer.PlayerDuDayXong();
    public void BayXong() { }

    // ---- kicking doors and levers ("đạp cửa") ----

    public void DapCua(Transform target)
    {
        if (Time.Now <= timeDap)
            return;
        timeDap = Time.Now + 1;
        EndTransformation();
        canFi = false;
        Freezz = true;
        myRigid2D.Velocity = Vector2.Zero;
        targetDap = target;
        AnimatorController.Set("DapCua");
        Run(RecoverFromKick());
    }

    private IEnumerator<Wait> RecoverFromKick()
    {
        yield return Wait.Seconds(1.2f);
        Freezz = false;
        canFi = true;
    }

    /// <summary>The foot meets the door.</summary>
    public void DapPhase2() => targetDap.Alive()?.Entity.Send("DoIt");
}
