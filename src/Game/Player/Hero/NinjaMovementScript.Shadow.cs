namespace Duskfable.Game;

/// <summary>The shadow ("bóng") that a dash leaves where it began: dashing again while the dash cools down brings him back to it.</summary>
public partial class NinjaMovementScript
{
    private const float ReturnProtection = 0.2f;

    public bool bongActive, bongIconOn;
    /// <summary>The shadow is gone from then on ("hết hạn").</summary>
    public float bongHetHan;
    public Vector3 bongPos, bongOffset;
    /// <summary>What the shadow rides on.</summary>
    public Entity? bongPlatform;
    public Entity? dashBongObj;
    public LineRenderer[]? trailCo;

    private readonly List<Collider> _inTheWay = [];

    /// <summary>Returning is enabled on this stage.</summary>
    public bool DashQuayVeBat() => MainEventsLog_script != null && MainEventsLog_script.dashQuayVe;

    /// <summary>He could return now.</summary>
    public bool CoTheQuayVeBong() => DashQuayVeBat() && bongActive && Time.Now < bongHetHan && May(Forbids.ShadowReturn);

    public void TaoBong(Vector3 pos)
    {
        bongActive = true;
        bongPos = pos;
        bongPlatform = null;
        bongHetHan = Time.Now + MainEventsLog_script.dashBongTime;
        if (Transform.Parent == NinjaPlatformRoot.Transform && NinjaPlatformRoot.RootedTo.Alive() is { } ground)
            (bongPlatform, bongOffset) = (ground, pos - ground.Transform.Position);

        if (bongPrefab == null)
            return;
        if (dashBongObj == null)
            dashBongObj = Scene.Copy(bongPrefab, pos, Quaternion.Identity);
        var marker = dashBongObj!.Transform;
        marker.Scale = marker.Scale with { X = MathF.Abs(marker.Scale.X) * Facing };
        marker.Position = pos;
        dashBongObj.Active = false;
        dashBongObj.Active = true;
    }

    public Vector3 GetBongPos() =>
        bongPlatform.Alive() is { ActiveInScene: true } ground ? ground.Transform.Position + bongOffset : bongPos;

    /// <summary>Nothing solid stands where his body would be.</summary>
    public bool ViTriBongAnToan(Vector3 target)
    {
        if (boxColl == null || !boxColl.Running)
            return true;
        var bounds = boxColl.Bounds;
        Physics.BoxAll((target - Transform.Position).Flat() + bounds.Centre, boxColl.Size * 0.9f, _inTheWay, dashLayer);
        foreach (var thing in _inTheWay)
            if (!thing.Trigger && thing.Body != myRigid2D)
                return false;
        return true;
    }

    /// <summary>Back to the shadow.</summary>
    public void DashQuayVe()
    {
        var place = GetBongPos();
        if (!ViTriBongAnToan(place))
            return;
        effController.ToeKhoiDen(Transform.Position.X, Transform.Position.Y);
        LeaveRoot();
        ForgetContacts();
        UpInTheAir_Counter = 0;
        j2 = 2;
        walljump_count = JumpForceCount = 0;
        Btn_Jump_bool = false;

        myRigid2D.Velocity = Vector2.Zero;
        myRigid2D.Spin = 0;
        Transform.Rotation = Quaternion.Identity;
        Transform.Position = place;
        Turn(PlayerLooksRight);
        tgbv = MathF.Max(tgbv, Time.Now + ReturnProtection);
        XoaTrailCo();
        Run(ClearTrailAgain());
        effController.ToeKhoiDen(place.X, place.Y);
        audioPlayer.PlayerDashQuayVe();
        HuyBong();
    }

    public void UpdateBongDash()
    {
        if (!bongActive)
            return;
        if (!DashQuayVeBat() || Time.Now >= bongHetHan || isDieing)
        {
            HuyBong();
            return;
        }
        if (dashBongObj.Alive() is { Active: true } marker)
            marker.Transform.Position = GetBongPos();
        CapNhatIconQuayVe(timeToDash > Time.Now);
    }

    /// <summary>Takes the shadow away.</summary>
    public void HuyBong()
    {
        bongActive = false;
        bongPlatform = null;
        if (dashBongObj.Alive() is { } marker)
            marker.Active = false;
        CapNhatIconQuayVe(false);
    }

    public void CapNhatIconQuayVe(bool on)
    {
        if (bongIconOn == on)
            return;
        bongIconOn = on;
        if (MainEventsLog_script.Alive()?.dashQuayVeIcon.Alive() is { } icon)
            icon.Active = on;
    }

    /// <summary>Without this the trail would draw the jump through space.</summary>
    public void XoaTrailCo()
    {
        if (trainLine == null)
            return;
        trailCo ??= trainLine.GetAllDown<LineRenderer>(withInactive: true);
        foreach (var trail in trailCo)
            trail.Clear();
    }

    private IEnumerator<Wait> ClearTrailAgain()
    {
        yield return Wait.Frame;
        XoaTrailCo();
    }
}
