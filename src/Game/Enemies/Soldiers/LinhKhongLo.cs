namespace Duskfable.Game;

/// <summary>The giant ("khổng lồ"). He sits asleep; when he rises the ground throws everybody down. A dash only wounds him.</summary>
public class LinhKhongLo : Soldier
{
    private const float RiseReach = 8;
    private const float SlamReach = 6;
    private const float BelowClub = 1;

    /// <summary>The head of his club.</summary>
    public Transform dauBua;
    /// <summary>He gets up by himself at once ("ngồi luôn"), and quietly.</summary>
    [OnMap] public bool NgoiLuon;

    public LinhKhongLo()
    {
        isAlert = chetdash = true;
        takesStarInBody = true;
        handsStarOn = false;
        hitsOfDash = 3;
        shoutPause = 3;
    }

    protected override void Started()
    {
        base.Started();
        crit = 0;
    }

    protected override void Frame()
    {
        base.Frame();
        if (NgoiLuon)
            Len();
    }

    protected override void ShowRise()
    {
        if (NgoiLuon)
            base.ShowRise();
        else
            Slam(Place, RiseReach, rumble: 1);
    }

    /// <summary>Shakes the ground, and throws down whoever is near.</summary>
    private void Slam(Vector2 centre, float reach, int rumble)
    {
        ParticlePlus.Instance.PlayParRam(rumble + 1, centre - new Vector2(0, BelowClub));
        AudioPlus.Instance.AudioDatRung(rumble);
        Effects.RungDat(Shakes.LongMedium);
        if (Physics.Circle(centre, reach, GameLayers.Hero) != null)
            Hero.NgaNgua(centre.Deep());
    }

    // ---- attacks ----

    public override void ChargeToAttack() => AttackInStyle();

    /// <summary>A thrust ("xiên").</summary>
    public void Xien() => Strike(attackDistances[1] + 1);

    /// <summary>The club on the ground ("bổ"). Whoever stands too near takes it twice.</summary>
    public void Bo()
    {
        Xien();
        Slam(dauBua.Position.Flat(), SlamReach, rumble: 2);
        Xien();
    }

    // ---- the voice of a monster ----

    public override void Keu1Tieng() { }

    protected override void Shout() => Voices.KeuAttMonster(Voices.MonsterAudioSource, false);
    public override void KeuGiayChet() => Voices.KeuGiayChetMonster(Voices.MonsterAudioSource, false);
    public override void KeuNoBom() => Voices.KeuNoBomMonster(Voices.MonsterAudioSource, false);
}
