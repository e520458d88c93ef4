namespace Duskfable.Game;

/// <summary>The boss with a gate for a shield: he butts, shoots, breathes fire, and ploughs to and fro across whoever he is after.</summary>
public class Boss3 : LegacyArcher
{
    private const float Patience = 4;
    private const float BurnsAfter = 1.5f;
    private const float TauntsAfter = 5;
    private const float EndsAfter = 7;
    private const float LaughsAfter = 10;

    public BossSkill Butt = new("Attack0"), Gun = new("Attack1"), Shield = new("Attack2"), Flame = new("Attack3");

    /// <summary>Seconds from the beginning of one to that of the next.</summary>
    public float LenKhienCooldown = 12, PhunLuaCooldown = 9;

    // ---- the gate before him ----

    /// <summary>How long he ploughs with the shield, how fast, and how long he needs to lower it.</summary>
    public float DayKhienTime = 4, dayKhienSpeed = 9, boKhienDelay = 0.8f;
    /// <summary>So long he stands at each end of his way.</summary>
    public float turnSeconds;
    /// <summary>What hurts while he ploughs.</summary>
    public Entity? gate;
    /// <summary>Lets that be heard and felt.</summary>
    public Boss3Animation? relay;

    // ---- his breath ----

    public Entity luaphun;
    /// <summary>Its near and its far half, and when each begins to burn.</summary>
    public Entity luaSat1, luaSat2;
    public float luadelay1, luadelay2 = 0.08f;

    // ---- his end ----

    /// <summary>The fire on his body, and what he says then.</summary>
    public Entity lua, khungChat;
    public AudioClip cuoideuclip;

    private BossSkill _next;
    private float _ploughed, _burnt, _chose, _pushedFrom = float.NaN, _turnsUntil;

    protected override void Created()
    {
        base.Created();
        Learn(Butt, strikes: Chem, ends: PickNormalAtt);
        Learn(Gun, begins: Aim, ends: PickNormalAtt);
        Learn(Shield, course: Plough, ends: PickNormalAtt);
        Learn(Flame, ends: PickNormalAtt);
        _next = Butt;
    }

    public override void ChargeToAttack()
    {
        if (IsHeroWithin(_next.reach))
        {
            KeuAttack();
            Begin(_next);
        }
        else if (Time.Now > _chose + Patience)
            PickNormalAtt();
    }

    private void PickNormalAtt()
    {
        ForgetSkills();
        _chose = Time.Now;
        if (Time.Now > _ploughed + LenKhienCooldown)
        {
            _ploughed = Time.Now;
            _next = Shield;
        }
        else if (Time.Now > _burnt + PhunLuaCooldown)
        {
            _burnt = Time.Now;
            _next = Flame;
        }
        else
            _next = _next == Butt || Rng.Int(0, 100) < 50 ? Gun : Butt;
    }

    /// <summary>He plants the gate, runs to and fro behind it, and needs a moment to put it down.</summary>
    private IEnumerator<Wait> Plough()
    {
        anim.Set(Shield.movement);
        yield return Wait.Seconds(Shield.seconds);
        for (var left = DayKhienTime; left > 0; left -= isFreeze ? 0 : Time.Delta)
        {
            if (!isFreeze && Time.Now >= _turnsUntil)
                PushOn();
            yield return Wait.Frame;
        }
        ForgetSkills();
        anim.Set("BoKhien");
        yield return Wait.Seconds(boKhienDelay);
    }

    /// <summary>One frame of it. Half the width of his patrol beyond the hero he turns; some gather themselves before they come back.</summary>
    private void PushOn()
    {
        var x = Transform.Position.X;
        // He is too tall for the passage by which one comes in.
        var isHeldUp = (x - _pushedFrom) * dir.X < dayKhienSpeed * Time.Delta / 2;
        _pushedFrom = x;
        if ((x - Hero.Transform.Position.X) * dir.X <= patrolRank / 2 && !isHeldUp && IsFree(LooksLeft ? boOutL : boOutR))
        {
            Optional.Show(gate);
            ShowWayBack(false);
            MoveAlong(dir, dayKhienSpeed);
            return;
        }
        Face(-dir);
        _pushedFrom = float.NaN;
        if (turnSeconds <= 0)
            return;
        Optional.Hide(gate);
        ShowWayBack(true);
        _turnsUntil = Time.Now + turnSeconds;
    }

    // ---- what his movements call ----

    /// <summary>The trace of a butt.</summary>
    public void ChemFx() => Optional.Show(Butt.box);

    /// <summary>Breathes fire ("phun").</summary>
    public void PhunBom()
    {
        luaphun.Active = true;
        CallLater(nameof(luasatup1), luadelay1);
        CallLater(nameof(luasatup2), luadelay2);
    }

    public void luasatup1() => luaSat1.Active = true;
    public void luasatup2() => luaSat2.Active = true;

    protected override void ForgetSkills()
    {
        CancelCalls(nameof(luasatup1));
        CancelCalls(nameof(luasatup2));
        ShowWayBack(false);
        relay.Alive()?.ThoiCay();
        Optional.Hide(gate, luaphun, luaSat1, luaSat2);
    }

    // ---- his end ----

    protected override void Fall()
    {
        CallLater(nameof(chaymenobody), BurnsAfter);
        CallLater(nameof(NoiXaoLon), TauntsAfter);
        CallLater(nameof(OkXongViec), EndsAfter);
        CallLater(nameof(CuoiDeu), LaughsAfter);
    }

    public void chaymenobody() => lua.Active = true;
    public void NoiXaoLon() => khungChat.Active = true;
    public void OkXongViec() => Stage.FinishBoss();
    public void CuoiDeu() => Sound(cuoideuclip);
}
