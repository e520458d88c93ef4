namespace Duskfable.Game;

/// <summary>Dashing again while the dash cools down brings him back to the shadow ("bóng") that it has left: <see cref="DashShadow"/>.</summary>
public partial class NinjaMovementScript
{
    /// <summary>After a return nothing hurts him for so many seconds.</summary>
    private const float ReturnProtection = 0.2f;

    private readonly DashShadow _shadow = new();
    private readonly List<Collider> _inTheWay = [];

    internal LineRenderer[]? trailCo;

    public bool bongActive => _shadow.IsThere;
    public bool bongIconOn => _shadow.IsOffered;

    /// <summary>Returning is enabled on this stage.</summary>
    public bool DashQuayVeBat() => Stage != null && Stage.dashQuayVe;

    /// <summary>He could return now.</summary>
    public bool CoTheQuayVeBong() => DashQuayVeBat() && _shadow.IsThere && Time.Now < _shadow.GoneFrom && May(Forbids.ShadowReturn);

    public void TaoBong(Vector3 pos)
    {
        var isCarried = Transform.Parent == NinjaPlatformRoot.Transform;
        _shadow.Leave(pos, Stage.dashBongTime, isCarried ? NinjaPlatformRoot.RootedTo.Alive() : null);
        if (bongPrefab != null)
            _shadow.Show(bongPrefab, Facing);
    }

    /// <summary>Where the shadow is now, also on moving ground.</summary>
    public Vector3 GetBongPos() => _shadow.Place;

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
        if (!_shadow.IsThere)
            return;
        if (!DashQuayVeBat() || Time.Now >= _shadow.GoneFrom || isDieing)
        {
            HuyBong();
            return;
        }
        _shadow.Follow();
        CapNhatIconQuayVe(timeToDash > Time.Now);
    }

    /// <summary>Takes the shadow away.</summary>
    public void HuyBong()
    {
        _shadow.Remove();
        CapNhatIconQuayVe(false);
    }

    public void CapNhatIconQuayVe(bool on) => _shadow.Offer(on, Stage?.dashQuayVeIcon);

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
