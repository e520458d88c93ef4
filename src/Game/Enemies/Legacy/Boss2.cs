namespace Duskfable.Game;

/// <summary>
/// The archer: he shoots at whoever keeps away and hops out of everybody's reach. What he does next he decides when an attack is over; with
/// a wall behind him he leaps across the arena, and drops a bomb on the way.
/// </summary>
public class Boss2 : LegacyArcher
{
    private const float TooClose = 6;
    private const float Near = 12;
    private const float RoomToHop = 4.5f;
    private const float RoomToLeap = 9;
    private const int MostHops = 2;
    private const int HopsAgain = 60;
    private const int BladeHits = 10;
    private static readonly (float Speed, float Seconds) Backwards = (-6, 0.4f);

    public BossSkill Shot = new("Attack0"), Rain = new("Attack1"), Lob = new("Attack2"), Hop = new("Attack3") { dash = Backwards }, Leap = new("Attack4") { dash = Backwards };

    /// <summary>Seconds from the beginning of one to that of the next.</summary>
    public float banLenCooldown = 8, nemBomCooldown = 5, NhayGanCooldown = 2, NhayXaCooldown = 2;

    // ---- what he shoots and throws ----

    /// <summary>He sends it up, and it comes down on the hero.</summary>
    public Entity muiTenLenCao;
    /// <summary>His bow when he holds it up, turned to where the arrow flies.</summary>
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

    private BossSkill _next;
    private float _rained, _lobbed, _hopped, _leapt;
    /// <summary>Short leaps in a row.</summary>
    private int _hops;
    /// <summary>The last one has brought him to a wall.</summary>
    private bool _isCornered;

    protected override int BladeCost => BladeHits;

    protected override void Created()
    {
        base.Created();
        Learn(Shot, begins: Aim, strikes: Ban, ends: Choose);
        Learn(Rain, strikes: BanLen, ends: Choose);
        Learn(Lob, strikes: NemNo, ends: Choose);
        Learn(Hop, dashes: () => _isCornered |= IsWallBehind(RoomToHop), ends: Choose);
        Learn(Leap, dashes: LeapAway, strikes: IaBom, ends: Choose);
        _next = Shot;
    }

    // ---- the choice ----

    public override void ChargeToAttack() => TryBegin(_next);

    /// <summary>Whoever strikes him makes him turn, also while he draws his bow; in the air he can't.</summary>
    public override void HitBack()
    {
        base.HitBack();
        if (dashTimer <= 0)
            SetLookTarget();
    }

    private void Choose()
    {
        SetupTarget(Transform.Position.Flat());
        _next = _next == Hop ? AfterHop() : _next == Leap ? PickNormalAtt() : AfterShot();
        if (_next == Hop)
            _hopped = Time.Now;
        else if (_next == Leap)
            _leapt = Time.Now;
    }

    private BossSkill AfterShot()
    {
        if (IsHeroWithin(TooClose) && Time.Now > _leapt + NhayXaCooldown)
            return Leap;
        return IsHeroWithin(Near) && Time.Now > _hopped + NhayGanCooldown ? Hop : PickNormalAtt();
    }

    private BossSkill AfterHop()
    {
        var hops = _hops;
        _hops = 0;
        if (_isCornered)
        {
            _isCornered = false;
            return Leap;
        }
        if (hops >= MostHops)
            return PickNormalAtt();
        if (Rng.Int(0, 100) >= HopsAgain)
            return Shot;
        _hops = hops + 1;
        return Hop;
    }

    /// <summary>What has cooled down, or a plain shot.</summary>
    private BossSkill PickNormalAtt()
    {
        if (Time.Now > _rained + banLenCooldown)
        {
            _rained = Time.Now;
            return Rain;
        }
        if (Time.Now <= _lobbed + nemBomCooldown)
            return Shot;
        _lobbed = Time.Now;
        return Lob;
    }

    // ---- shots ----

    public override void Ban()
    {
        KeuAttack();
        EffectController.Instance.BanTen();
        base.Ban();
    }

    /// <summary>Shoots up ("lên").</summary>
    public void BanLen()
    {
        KeuAttack();
        EffectController.Instance.BanTen();
        Loose(muiTenLenCao, StartUp.Position, StartUp.LocalAngles.Z);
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

    /// <summary>Throws a bomb ("ném nổ"), and drops one.</summary>
    public void NemNo() => Throw(LuuNo, DirNemNo, lucLuuNo);
    public void IaBom() => Throw(LuuNo2, DirNemNo2, lucLuuNo2);

    private void Throw(Entity bomb, Transform way, float speed) =>
        Own(Pool.Spawn(bomb, way.Position, Quaternion.Identity)).Need<Body>().Velocity = way.Right.Flat() * speed;

    // ---- leaps ----

    /// <summary>He leaps a short way ("gần"), or a long one ("xa").</summary>
    public void KickGan() => Dash();
    public void KickXa() => Dash();

    /// <summary>With his back to a wall he turns round first.</summary>
    private void LeapAway()
    {
        KeuAttack();
        if (IsWallBehind(RoomToLeap))
            Face(-dir);
    }

    private bool IsWallBehind(float room) => Physics.Ray(startPoint.Position.Flat(), -dir, room, PlatformLayer).Found;

    /// <summary>He leaps backwards, as far as his arena goes.</summary>
    protected override bool HasRoom => IsFree(LooksLeft ? boOutR : boOutL);
}
