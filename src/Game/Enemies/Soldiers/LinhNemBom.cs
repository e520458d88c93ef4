namespace Duskfable.Game;

/// <summary>The bomb thrower ("ném bom"). He stands at one place, looks one way, and throws so that the bomb lands at the hero's feet.</summary>
public class LinhNemBom : Soldier
{
    private const float Blows = 1.5f;
    private const float StepOfForce = 0.5f;
    private const float MostForce = 12;
    private const float OneStep = 1;
    private const float FarBelow = 9;
    private const float ThrowDistance = 12;

    /// <summary>He looks to the left ("nhìn trái").</summary>
    [OnMap] public bool nhinTrai = true;
    public float nemDelay = 3;
    /// <summary>He throws upwards at this angle ("góc bắn").</summary>
    public float gocban = 60;
    /// <summary>He throws no farther than there; without such a place, as far as most can.</summary>
    [OnMap] public Transform? outL;

    /// <summary>What he throws to the left, and to the right.</summary>
    public Entity quaBomTrai, quaBomPhai;
    /// <summary>Figures that he may have.</summary>
    public string[] looks = [];
    /// <summary>Blood that springs when he falls.</summary>
    public Entity? maufun;
    internal float nemTime;

    public LinhNemBom()
    {
        isSteady = true;
        JoinsArenas();
        leavesBag = handsStarOn = false;
        hasSecondVoice = true;
    }

    private Vector2 Hand => startPoint.Position.Flat();
    private float Side => nhinTrai ? -1 : 1;
    private float MostFar => outL.Alive() is { } end ? (end.Position.X - Hand.X) * Side : ThrowDistance;

    protected override void Enabled()
    {
        base.Enabled();
        MatchHero(Blows);
        nemTime = 0;
        Show(maufun, false);
        if (looks.Length > 0)
            ((Puppet)renderer).Figure = Picker.Any(looks);
    }

    /// <summary>He stands there, and looks one way from the first moment.</summary>
    protected override void Frame()
    {
        base.Frame();
        anim.Set("Idle", true);
        if (LooksLeft != nhinTrai)
            Face(nhinTrai ? Left : Right);
    }

    protected override void Think()
    {
        if (Time.Now <= nemTime + nemDelay || IsHeroGone || !IsInZone(Hero.Transform.Position.Flat()))
            return;
        nemTime = Time.Now;
        anim.Set("Nem");
    }

    private bool IsInZone(Vector2 hero)
    {
        var ahead = (hero.X - Hand.X) * Side;
        return ahead > OneStep && ahead < MostFar && hero.Y < Place.Y + OneStep
            && Hero.camRig.Transform.Position.Y > Hand.Y - FarBelow && !Physics.Line(Hand, hero, PlatformLayer).Found;
    }

    public void NemBom() => Nem();

    public void Nem()
    {
        Voices.KeuAttNemBom(GetAudioSource(), thankinh);
        var bomb = Pool.Spawn(nhinTrai ? quaBomTrai : quaBomPhai, Hand.Deep()).Need<Body>();
        bomb.Velocity = Aim(bomb.GravityFactor);
    }

    /// <summary>The softest throw that comes as far as the hero.</summary>
    private Vector2 Aim(float gravityFactor)
    {
        var angle = MathHelper.ToRadians(gocban);
        var way = new Vector2(MathF.Cos(angle) * Side, MathF.Sin(angle));
        var distance = Math.Min((Hero.Transform.Position.X - Hand.X) * Side, MostFar);
        for (var force = StepOfForce; force < MostForce; force += StepOfForce)
            if ((Flight.Landing(Hand, way * force, Physics.Gravity * gravityFactor, PlatformLayer).X - Hand.X) * Side >= distance)
                return way * force;
        return way * MostForce;
    }

    public override void iDied()
    {
        base.iDied();
        Show(maufun, true);
    }

    public override void KeuGiayChet() => Voices.KeuGiayChetNemBom(GetAudioSource(), thankinh);
}
