namespace Duskfable.Game;

/// <summary>
/// The older soldiers, who think like all ground enemies. What sets them apart: somebody may have marked their ground by hand, plain hits
/// are counted (Hits), one dash or one blast fells most of them, and no arena hears of their death (Death). A kind says in its constructor
/// which of the ways below are its own.
/// </summary>
public abstract partial class Soldier : EnemyMember
{
    private const float BorderMargin = 0.5f;

    // ---- its ground; where nobody has marked it, it finds the ends by itself ----

    /// <summary>The ends of its patrol ("bờ", border).</summary>
    [OnMap] public Transform? boderInL, boderInR;
    /// <summary>The ends of its chase.</summary>
    [OnMap] public Transform? boderOutL, boderOutR;

    /// <summary>It goes on chasing him when he transforms.</summary>
    [OnMap] public bool matThan;
    /// <summary>Its pace in a chase.</summary>
    public float speedFollow { get => speedCharge; set => speedCharge = value; }
    /// <summary>Its shield, which stops shots and blades.</summary>
    public Collider? KhienColl;
    /// <summary>A mark over its head while the hero is transformed, and it doesn't know him.</summary>
    internal Entity? matCheo;
    /// <summary>Marks on it ("chấm than", exclamation mark) that go out when it appears, and whenever it has come to its senses.</summary>
    public Transform? ChamThanTrai, ChamThanPhai;

    // ---- ways of its kind ----

    /// <summary>A patrol that would cross an outer border begins so far inside it.</summary>
    protected float borderPush = 1.5f;
    /// <summary>One that doesn't fit ends so far inside both.</summary>
    protected float borderSqueeze = 0.5f;
    /// <summary>He shakes it off by a dash along the ground.</summary>
    protected bool losesDashers;
    /// <summary>It goes on while he clings to a wall.</summary>
    protected bool chasesClimbers;
    /// <summary>Its patrol stays where it was at first.</summary>
    protected bool keepsPatrol;
    /// <summary>It wonders where he is while he is transformed.</summary>
    protected bool wonders = true;

    /// <summary>But for its attacks it is like the younger kinds.</summary>
    protected bool IsYoung { get; private set; }

    protected static EffectController Effects => EffectController.Instance;
    protected Vector2 Place => Transform.Position.Flat();

    // ---- life ----

    /// <summary>From the moment that he knows his ground.</summary>
    protected bool HasPatrol { get; private set; }

    protected override void Enabled()
    {
        HasPatrol = false;
        Entity.Layer = GameLayers.EnemyXuyen;
        base.Enabled();
        if (boderInL.Alive() is { } from && boderInR.Alive() is { } to)
        {
            (boInL, boInR) = (from.Position.Flat(), to.Position.Flat());
            patrolRank = boInR.X - boInL.X;
        }
        HasPatrol = true;
        ChetNo = false;
        Show(matCheo, false);
        HideMarks();
        Show(KhienColl.Alive()?.Entity, true);
        SetShield(true);
        if (timeToNgoi > 0)
            LieInWait();
    }

    protected override void Started()
    {
        base.Started();
        crit = Stage.crit;
        if (_rises)
            Run(NgoiLen());
        if (wonders && Stage.MatCheo != null && BieuCam != null)
        {
            matCheo = Scene.Copy(Stage.MatCheo, BieuCam.Position);
            matCheo.Transform.Attach(BieuCam);
            matCheo.Active = false;
        }
    }

    /// <summary>An older kind that has learnt its trade anew for the arenas.</summary>
    protected void LearnsAnew()
    {
        JoinsArenas();
        IsYoung = true;
        resetPatrolPath = true;
        leavesBag = true;
        chetdash = false;
        isAlert = false;
        wonders = false;
        hasSecondVoice = null;
    }

    /// <summary>Holds its place when it sees him, as archers do; its patrol stays where it is.</summary>
    protected void StandsItsGround()
    {
        resetPatrolPath = false;
        minTimeIdle = 1;
        maxTimeIlde = 1;
    }

    // ---- its ground ----

    public override void FindBoder()
    {
        base.FindBoder();
        if (boderOutL.Alive() is { } left && boderOutR.Alive() is { } right)
            (boOutL, boOutR) = (left.Position.Flat(), right.Position.Flat());
    }

    /// <summary>Its patrol keeps its width, and is squeezed only for as long as it doesn't fit.</summary>
    public override void SetupTarget(Vector2 centre)
    {
        if (IsYoung)
        {
            base.SetupTarget(centre);
            return;
        }
        if (!resetPatrolPath && !firstTimeCheckBoder || keepsPatrol && HasPatrol)
            return;
        boInL = boOutL with { X = centre.X - patrolRank / 2 };
        boInR = boOutR with { X = centre.X + patrolRank / 2 };
        var (left, right) = (boOutL.X + BorderMargin, boOutR.X - BorderMargin);
        if (boInL.X > left && boInR.X < right)
            return;
        var isAtLeft = boInL.X <= left;
        boInL.X = isAtLeft ? boOutL.X + borderPush : boOutR.X - borderPush - patrolRank;
        boInR.X = boInL.X + patrolRank;
        if (isAtLeft ? boInR.X >= right : boInL.X <= left)
            (boInL.X, boInR.X) = (boOutL.X + borderSqueeze, boOutR.X - borderSqueeze);
    }

    // ---- each step ----

    protected override void PhysicsStep()
    {
        if (!awake)
            return;
        var wasDazed = matting;
        base.PhysicsStep();
        if (wasDazed && !matting)
            HideMarks();
        KeepFooting();
        Show(matCheo, IsHeroGone && !EnemyDead);
    }

    protected override bool IsHeroGone => base.IsHeroGone && !matThan;

    /// <summary>The younger kinds also forget whoever sits down, or hangs somewhere.</summary>
    protected override bool HasLostHero(bool hasClones)
    {
        // Nobody's eye meets him then; who knows him all the same loses him only behind a wall.
        if (matThan && Hero.isTransing)
            return Physics.Line(Eye, Hero.Transform.Position.Flat(), PlatformLayer).Found;
        if (IsYoung)
            return base.HasLostHero(hasClones);
        if (losesDashers && Hero.dashing && Hero.IsGrounded || !Hero.dashing && IsHeroHidden(hasClones))
            return true;
        return !chasesClimbers && !hasClones && Hero.WallTouch && !Hero.IsGrounded;
    }

    private void HideMarks()
    {
        Show(ChamThanTrai.Alive()?.Entity, false);
        Show(ChamThanPhai.Alive()?.Entity, false);
    }
}
