namespace Duskfable.Game;

/// <summary>The dash: straight ahead through enemies, with the solid body off.</summary>
public partial class NinjaMovementScript
{
    private const float DashSweepRadius = 1.4f;
    private const float LowDashSweepRadius = 0.25f;
    private const float DashStopDistance = 1;
    private const int DashGhostSteps = 16;

    /// <summary>Counts the ghosts down, one every second step.</summary>
    internal int dashFame = DashGhostSteps;
    internal Vector2 dashbdPos;

    private readonly List<Collider> _dashed = [];
    private readonly DashedPast _past = new();

    public void Button_Dash_press()
    {
        if (timeToDash > Time.Now)
        {
            if (CoTheQuayVeBong())
                DashQuayVe();
            return;
        }
        if (!May(Forbids.Dash))
            return;
        timeToDash = Time.Now + DashCoolDown;
        Stage.DashCoolDownFill(DashCoolDown);
        Run(Dash());
    }

    private IEnumerator<Wait> Dash()
    {
        Btn_Jump_bool = false;
        dashbdPos = Transform.Position.Flat();
        _past.Begin(dashbdPos);
        if (DashQuayVeBat())
            TaoBong(Transform.Position);
        if (ArtifactManagerStats.Instance.isDashHeadShot)
            CharacterStatsInGame.CheckHeadShotDashArtifact();

        dashFame = DashGhostSteps;
        hitDashCount = dashOk = 0;
        dashing = DropingByDash = true;
        dashXongRoi = false;
        boxColl.Running = false;
        Entity.Layer = GameLayers.PlayerDash;
        if (ctrlStyle == ControlStyle.KieuMoi)
            audioPlayer.PlayerDuDay();
        else
            audioPlayer.DashPlay();
        myRigid2D.Velocity = Vector2.Zero;
        AnimatorController.Set("Dashing", true);
        AnimatorController.Set("Killing", true);
        AnimatorController.Set("Dash");
        EndSomersault();
        yield return Wait.Seconds(dashTime);

        DashXong();
        var profile = CharacterStats.Instance;
        if (profile.isDash3ConDuocHoiMau && hitDashCount > 2)
            NinjaLifeSteal(profile.dash3ConXongDuocHoiMauRate);
        CharacterStatsInGame.DashXongEvent();
    }

    /// <summary>The dash is over ("xong").</summary>
    public void DashXong()
    {
        if (dashXongRoi)
            return;
        dashXongRoi = true;
        Stop();
        dashing = DropingByDash = false;
        boxColl.Running = true;
        Entity.Layer = isTransing ? GameLayers.PlayerDash : GameLayers.Player;
        if (dashOk > 0)
            audioPlayer.playerDashOk(dashOk);
        AnimatorController.Set("Dashing", false);
        if (!isDieing)
            _past.End(Transform.Position.Flat());
    }

    /// <summary>An enemy was cut: the count chooses the sound at the end.</summary>
    public void ResetDashCoolDown() => dashOk++;

    /// <summary>The dash is ready again at once.</summary>
    public void ResetDashCoolDown2()
    {
        timeToDash = Time.Now;
        MainEventsLog.Instance.DashCoolDownFill(0);
    }

    public void ShowGhost(int i)
    {
        var ghost = DGhost[i];
        ghost.Transform.Scale = new Vector3(Facing, 1, 1);
        ghost.Set("Show");
        ghost.Transform.Position = ModelObj.Position;
    }

    private void DashStep()
    {
        var newer = ctrlStyle == ControlStyle.KieuMoi;
        if (newer)
            SweepLowDash();
        else
            SweepDash();
        if (!is2D && dashFame >= 0)
        {
            if (dashFame > 1 && dashFame % 2 == 0 && dashFame / 2 - 1 < DGhost.Length)
                ShowGhost(dashFame / 2 - 1);
            dashFame--;
        }
        myRigid2D.Velocity = Vector2.Zero;

        var ahead = (dashPos.Position - Transform.Position).Flat();
        var from = IsGrounded ? LonPos.Position : Transform.Position;
        if (Physics.Ray(from.Flat(), ahead, DashStopDistance, dashLayer).Found || !newer && isHurt)
            return;
        var speed = newer ? IsGrounded ? dashSpeedDown : dashSpeedUp : dashSpeed;
        var next = AboveGround(Transform.Approach(Transform.Position, dashPos.Position, speed * Time.StepDelta));
        if (MeetsHead(next))
            return;
        Transform.Position = next;
        _past.Step(next.Flat());
    }

    /// <summary>The ray ahead may pass just below a ceiling that he would dash into with his head.</summary>
    private bool MeetsHead(Vector3 place) =>
        Physics.Box(place.Flat() + new Vector2(0, BodySize.Y / 4), new Vector2(BodySize.X, BodySize.Y / 2) * 0.85f, dashLayer, Physics.Solid) != null;

    /// <summary>His solid body is off, so nothing else would keep a tilted hero from dashing into the ground.</summary>
    private Vector3 AboveGround(Vector3 place)
    {
        var height = boxColl.Size.Y / 2;
        var ground = Physics.Ray(place.Flat(), -Vector2.UnitY, height, dashLayer);
        return ground.Found ? place + new Vector3(0, height - ground.Distance, 0) : place;
    }

    private void SweepDash()
    {
        Physics.CircleAll(meleePos.Position.Flat(), DashSweepRadius, _dashed);
        foreach (var collider in _dashed)
            if (IsInReach(collider))
                collider.Entity.Send("DashOver");
    }

    private void SweepLowDash()
    {
        Physics.CircleAll(LonPos.Position.Flat(), LowDashSweepRadius, _dashed);
        foreach (var collider in _dashed)
        {
            if (collider == null)
                continue;
            if (collider.Tag is GameTags.Enemy or GameTags.EnemyBV or GameTags.LinhXuong)
                collider.Entity.Send("MatHut", dashbdPos);
            else
                collider.Entity.Send("DashDown");
        }
    }

    /// <summary>No wall stands between him and the thing, and nothing before it in the sweep has destroyed it.</summary>
    private bool IsInReach(Collider? thing)
    {
        if (thing == null)
            return false;
        // What grows on the ground has its place in it.
        var body = thing.Bounds;
        var wall = Physics.Line(Transform.Position.Flat(), (body.Min + body.Max) / 2, chemLayer);
        return !wall.Found || wall.Entity == thing.Entity;
    }
}
