namespace Duskfable.Game;

/// <summary>
/// The samurai waits unseen until an altar calls him. He kicks as often as he can, cuts in between, and covers himself once when he is nearly
/// beaten. What he carries is thrown up where he falls.
/// </summary>
public class Samurai : Soldier
{
    private const int Cut = 0;
    private const int FlyingKick = 1;
    private const int Shield = 2;
    private const int NoLuck = -1;
    private const int HitsOfDash = 5;
    private const int NearlyBeaten = 10;
    private const float AppearSeconds = 1.3f;
    private const float ShortOfReach = 0.5f;
    private const float LandingSeconds = 0.2f;
    private const float DropDelay = 1;
    private const float DropForce = 1000;

    /// <summary>What falls ("rơi") with him: a star, something else, or nothing ("không").</summary>
    public enum Bonus { RoiSao, RoiBonus, KhongRoi }

    /// <summary>His altar. Without one he is there from the start.</summary>
    [OnMap] public Transform? summoner;

    // ---- what he carries ----

    [OnMap] public Bonus RoiType = Bonus.KhongRoi;
    public Entity SaoObj, BonusObj;
    /// <summary>Tells that he has a star; it would not stay on in a kick.</summary>
    public Entity star;

    // ---- his kick ----

    /// <summary>In seconds, and in physics steps.</summary>
    public float kickCooldown = 3;
    public int kickFameOrigin = 150;
    internal int kickFame;
    public float KickSpeed = 9;
    internal bool kicking;
    /// <summary>The time from which he would rather kick.</summary>
    internal float timeToS2, kickCoolDownTime;
    /// <summary>The boot.</summary>
    public Transform meleePos;
    /// <summary>Stays behind for a moment where he has flown by.</summary>
    public Entity Ghost;

    /// <summary>The trace of a cut.</summary>
    public Entity ChemFxObj;
    /// <summary>He covers himself only once.</summary>
    internal bool daLenKhien;

    private bool _carries;

    public Samurai()
    {
        countsShots = true;
        isAlert = true;
        leavesBag = false;
        takesStarInBody = true;
        handsStarOn = false;
        hitsOfDash = HitsOfDash;
        hp = 15;
    }

    protected override float StopMargin => 0.5f;
    protected override float WardFade => 1.5f;

    // ---- life ----

    protected override void Enabled()
    {
        base.Enabled();
        attStyle = Cut;
        timeToS2 = 0;
        kickCoolDownTime = 0;
        daLenKhien = false;
        _carries = RoiType != Bonus.KhongRoi;
        Show(star, RoiType == Bonus.RoiSao);
        Appear();
    }

    protected override void Started()
    {
        base.Started();
        crit = NoLuck;
        audioS = Voices.GetAudioSourceSamurai(false);
        if (summoner != null)
            Entity.Active = false;
    }

    /// <summary>He shows himself, and for a moment longer nothing hurts him.</summary>
    protected virtual void Appear()
    {
        spawnIdleTimer = AppearSeconds;
        SetAnimatorSpeed(1);
        animator.Set("Appear");
        Cover(AppearSeconds + WardFade);
    }

    /// <summary>Called in.</summary>
    public void Come()
    {
        Entity.Active = true;
        FaceHero();
        KeuXuatHien();
    }

    protected override void Disabled()
    {
        base.Disabled();
        CancelCalls(nameof(RoiSaoObj));
    }

    // ---- his choice ----

    public override void ChargeToAttack()
    {
        var isInReach = attStyle == Shield || SeesTarget(attackDistances[attStyle] - ShortOfReach);
        if (attStyle == Cut && Time.Now > timeToS2 && (isInReach || !hit.Found))
        {
            attStyle = FlyingKick;
            timeToS2 = Time.Now + kickCooldown;
        }
        else if (isInReach)
        {
            anim.Set("AttackStyle", attStyle);
            anim.Set("Attacking", attStyle != Cut);
            if (attStyle == FlyingKick)
                star.Active = false;
            StartAttack("Attack", attackingTimes[attStyle] + (attStyle == FlyingKick ? LandingSeconds : 0));
        }
    }

    protected override void EndAttack()
    {
        base.EndAttack();
        Land();
        timeToS2 = Time.Now + kickCooldown;
        attStyle = Next();
    }

    private int Next()
    {
        if (attStyle == Shield)
            return Cut;
        if (!daLenKhien && currentHealth * hp <= NearlyBeaten * maxHealth)
            return Shield;
        if (attStyle == FlyingKick || Time.Now <= kickCoolDownTime + kickCooldown)
            return Cut;
        kickCoolDownTime = Time.Now;
        return FlyingKick;
    }

    // ---- moments of his movements ----

    public override void Chem()
    {
        Voices.KeuAttSamuraiChem(audioS!, false);
        base.Chem();
    }

    public void ChemFx() => ChemFxObj.Active = true;

    public void Kick()
    {
        Voices.KeuAttSamuraiDa(audioS!, false);
        kicking = true;
        kickFame = kickFameOrigin;
    }

    public override void AttackingUpdate()
    {
        if (!kicking)
            return;
        if (kickFame > 0)
        {
            kickFame--;
            FlyOn(KickSpeed);
            if (kickFame % 2 == 0)
                LeaveGhost();
        }
        Boot(meleePos);
    }

    private void LeaveGhost()
    {
        var ghost = Pool.Spawn(Ghost, MySpriteOBJ.Transform.Position, MySpriteOBJ.Transform.Rotation);
        ghost.Need<Puppet>().Like = renderer;
    }

    private void Land()
    {
        kicking = false;
        star.Active = RoiType == Bonus.RoiSao;
    }

    protected override void Reel(bool isDash)
    {
        base.Reel(isDash);
        Land();
    }

    public void LenKhienLuonVaNgay()
    {
        daLenKhien = true;
        Voices.KeuAttSamuraiLenKhien(audioS!, false);
        RaiseWard();
    }

    /// <summary>While he is covered, blows strike sparks.</summary>
    public override void Hit(Vector2 point)
    {
        if (BVed && !EnemyDead)
            Effects.ToeLua(Place.X, Place.Y);
        base.Hit(point);
    }

    // ---- his end ----

    public override void iDied()
    {
        if (isAlreadyDie)
            return;
        Land();
        if (ChetNo)
            RoiSaoObj();
        base.iDied();
        if (!ChetNo)
            CallLater(nameof(RoiSaoObj), DropDelay);
    }

    /// <summary>A blast that tears his body apart leaves what he carried.</summary>
    public override void Exp(Vector3 centre)
    {
        if (EnemyDead)
            RoiSaoObj();
        base.Exp(centre);
    }

    public void RoiSaoObj()
    {
        star.Active = false;
        if (_carries)
            Toss.Up(Scene.Copy(RoiType == Bonus.RoiSao ? SaoObj : BonusObj, Transform.Position), DropForce);
        _carries = false;
    }

    // ---- his voice ----

    public void KeuXuatHien() => Voices.SamuraiXuatHien(audioS!);
    protected override void Shout() { }
    public override void Keu1Tieng() => Voices.Keu1TiengSamurai(audioS!, false);
    public override void KeuGiayChet() => Voices.KeuGiayChetSamurai(audioS!, false);
}
