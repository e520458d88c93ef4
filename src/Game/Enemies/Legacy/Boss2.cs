namespace Duskfable.Game;

/// <summary>
/// The archer: he shoots at whoever keeps away and hops out of everybody's reach. What he does next he decides when an attack is over; with
/// a wall behind him he leaps across the arena, and drops a bomb on the way.
/// </summary>
public class Boss2 : LegacyArcher
{
    private const int Shot = 0;
    private const int Rain = 1;
    private const int Lob = 2;
    private const int Hop = 3;
    private const int Leap = 4;
    private const float TooClose = 6;
    private const float Near = 12;
    private const float RoomToHop = 4.5f;
    private const float RoomToLeap = 9;
    private const int MostHops = 2;
    private const int HopsAgain = 60;
    private const int BladeHits = 10;

    // ---- cool-downs, in seconds ----

    public float banLenCooldown = 8, nemBomCooldown = 5, NhayGanCooldown = 2, NhayXaCooldown = 2;
    public float banLenCooldownTime, nemBomCooldownTime, NhayGanCoolDownTime, NhayXaCoolDownTime;

    // ---- his leaps, away from where he looks ----

    public float NhayGanSpeed = 6, NhayXaSpeed = 6;
    /// <summary>Physics steps.</summary>
    public int NhayGanFameOrigin = 20, NhayXaFameOrigin = 20;
    /// <summary>Short leaps in a row.</summary>
    public int lanNhay;
    /// <summary>The last one has brought him to a wall.</summary>
    public bool nhayra;
    public int nhayMask = GameLayers.Ground;

    // ---- what he shoots and throws ----

    /// <summary>He sends it up, and it comes down on the hero.</summary>
    public Entity muiTenLenCao;
    /// <summary>His bow when he holds it up.</summary>
    public Transform StartUp;
    /// <summary>The falling arrow begins so high over the ground.</summary>
    public float TenRoiTrans = 12;
    /// <summary>Seconds from the shot to the falling arrow, and from that to the rain.</summary>
    public float roiXuongCoolDown = 0.8f, MuaTenCoolDown = 0.6f;
    /// <summary>The rain of arrows.</summary>
    public Entity CollRoiXuong;
    /// <summary>Thrown, and dropped.</summary>
    public Entity LuuNo, LuuNo2;
    public float lucLuuNo = 10, lucLuuNo2 = 10;
    /// <summary>The points from which and to which he throws bombs.</summary>
    public Transform DirNemNo, DirNemNo2;

    protected override int BladeCost => BladeHits;

    // ---- the choice ----

    public override void ChargeToAttack()
    {
        if (attackStyle == Shot && !IsHeroWithin(attackDistance[Shot]))
            return;
        if (attackStyle == Shot)
            Aim();
        Begin(UseStyle(Choose));
    }

    /// <summary>Whoever strikes him makes him turn, also while he draws his bow; in the air he can't.</summary>
    public override void HitBack()
    {
        base.HitBack();
        if (dashTimer <= 0)
            SetLookTargetBoss();
    }

    private void Choose()
    {
        SetupTarget(Transform.Position.Flat());
        attackStyle = attackStyle switch
        {
            Hop => AfterHop(),
            Leap => PickNormalAtt(),
            _ => AfterShot(),
        };
        if (attackStyle == Hop)
            NhayGanCoolDownTime = Time.Now;
        else if (attackStyle == Leap)
            NhayXaCoolDownTime = Time.Now;
    }

    private int AfterShot()
    {
        if (IsHeroWithin(TooClose) && Time.Now > NhayXaCoolDownTime + NhayXaCooldown)
            return Leap;
        return IsHeroWithin(Near) && Time.Now > NhayGanCoolDownTime + NhayGanCooldown ? Hop : PickNormalAtt();
    }

    private int AfterHop()
    {
        var hops = lanNhay;
        lanNhay = 0;
        if (nhayra)
        {
            nhayra = false;
            return Leap;
        }
        if (hops >= MostHops)
            return PickNormalAtt();
        if (Rng.Int(0, 100) >= HopsAgain)
            return Shot;
        lanNhay = hops + 1;
        return Hop;
    }

    /// <summary>What has cooled down, or a plain shot.</summary>
    private int PickNormalAtt()
    {
        if (Time.Now > banLenCooldownTime + banLenCooldown)
        {
            banLenCooldownTime = Time.Now;
            return Rain;
        }
        if (Time.Now <= nemBomCooldownTime + nemBomCooldown)
            return Shot;
        nemBomCooldownTime = Time.Now;
        return Lob;
    }

    // ---- shots ----

    public void Ban()
    {
        KeuAttack();
        EffectController.Instance.BanTen();
        Loose(muiTen, GunHead.Position, GunHead.LocalAngles.Z);
    }

    public void BanLen()
    {
        KeuAttack();
        EffectController.Instance.BanTen();
        Loose(muiTenLenCao, StartUp.Position, 90);
        Run(RoiXuong());
    }

    /// <summary>What went up comes down ("rơi xuống"), and more after it.</summary>
    private IEnumerator<Wait> RoiXuong()
    {
        yield return Wait.Seconds(roiXuongCoolDown);
        var ground = Transform.Position.Y - 1;
        var place = new Vector3(Hero.Transform.Position.X, ground, 0);
        Loose(muiTenLenCao, place + new Vector3(0, TenRoiTrans, 0), -90);
        yield return Wait.Seconds(MuaTenCoolDown);
        Call(CollRoiXuong, place);
    }

    // ---- bombs ----

    public void NemNo() => Throw(LuuNo, DirNemNo, lucLuuNo);
    public void IaBom() => Throw(LuuNo2, DirNemNo2, lucLuuNo2);

    // ---- leaps ----

    public void KickGan()
    {
        nhayra |= IsWallBehind(RoomToHop);
        Lunge(-NhayGanSpeed, NhayGanFameOrigin * Time.StepDelta);
    }

    /// <summary>With his back to a wall he turns round first.</summary>
    public void KickXa()
    {
        KeuAttack();
        if (IsWallBehind(RoomToLeap))
            Face(-dir);
        Lunge(-NhayXaSpeed, NhayXaFameOrigin * Time.StepDelta);
    }

    private bool IsWallBehind(float room) => Physics.Ray(startPoint.Position.Flat(), -dir, room, nhayMask).Found;

    /// <summary>He leaps backwards, as far as his arena goes.</summary>
    protected override void GoOn()
    {
        if (IsFree(LooksLeft ? boOutR : boOutL))
            MoveAlong(dir, DashPace);
    }
}
