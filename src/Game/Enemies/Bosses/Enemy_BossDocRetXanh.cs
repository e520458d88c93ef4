namespace Duskfable.Game;

/// <summary>
/// The poison boss ("độc rết xanh", green centipede poison): worms and a thorn tree, each as soon as it is ready, and between them flasks, a
/// whirl and a bed of needles.
/// </summary>
public class Enemy_BossDocRetXanh : ShufflingBoss
{
    private const float Ground = -1.2f;
    private const float NeedleGround = -2.2f;
    private const float Near = 2;
    private const float FromWall = 1;
    private const float BetweenWorms = 1.5f;
    private const float FlaskGap = 4;

    public BossSkill Flasks = new("Combo2");
    public BossSkill Whirl = new("Combo3");
    public BossSkill Needles = new("Combo5");
    public BossSkill Tree = new("Combo4");
    public BossSkill Worms = new("Combo5");

    /// <summary>Green poison ("độc xanh"), and from where it is thrown.</summary>
    public Entity danDocXanh;
    public Transform danDocXanhPosition;
    /// <summary>The blast at the end of the whirl.</summary>
    public Entity VFXNoDoc;
    public Transform VFXNoDocPosition;
    /// <summary>The thorn tree ("cây"), and the one that stands now.</summary>
    public Entity cayDocXanh;
    internal CayGaiDocManager? cayGaiDocManager;
    /// <summary>The worm ("giun đất").</summary>
    public Entity giunDat;
    public Entity spikeDoc;

    protected override void Created()
    {
        base.Created();
        Learn(Flasks, strikes: ThrowFlasks);
        Learn(Whirl, strikes: () => Call(VFXNoDoc, VFXNoDocPosition.Position));
        Learn(Needles, strikes: () => Call(spikeDoc, Ahead(Near, NeedleGround)).Transform.Angles = Facing);
        Learn(Tree, strikes: Plant);
        Learn(Worms, strikes: () => Run(CallWorms()));
    }

    /// <summary>What she has planted withers with her.</summary>
    public override void DieDifferent()
    {
        base.DieDifferent();
        cayGaiDocManager.Alive()?.BienMat();
    }

    // ---- the choice ----

    public override void ChargeToAttack()
    {
        if (IsHeroWithin(attackRange + 1) && !TryBegin(Worms) && !TryBegin(Tree))
            BeginDrawn();
    }

    protected override BossSkill Meant(CamChuySkill entry) => entry switch
    {
        CamChuySkill.Combo2 => Flasks,
        CamChuySkill.Combo3 => Whirl,
        _ => Needles,
    };

    // ---- her remedies ----

    /// <summary>One at the hero's feet, one to each side of them.</summary>
    private void ThrowFlasks()
    {
        ReadOnlySpan<float> beside = [0, FlaskGap, -FlaskGap];
        foreach (var x in beside)
        {
            Toss(danDocXanh, danDocXanhPosition.Position, x).bombSpeed = Rng.Float(0.7f, 1);
            SetLookTarget();
        }
    }

    private void Plant()
    {
        var tree = Call(cayDocXanh, Ahead(0, Ground)).Need<CayGaiDocManager>();
        cayGaiDocManager.Alive()?.BienMat();
        cayGaiDocManager = tree;
    }

    /// <summary>One from her feet, one from the wall ahead: they crawl towards each other.</summary>
    private IEnumerator<Wait> CallWorms()
    {
        Call(giunDat, Ahead(Near, Ground)).Transform.Angles = Facing;
        yield return Wait.Seconds(BetweenWorms);
        var wall = LooksLeft ? boOutL.X + FromWall : boOutR.X - FromWall;
        Call(giunDat, Ahead(0, Ground) with { X = wall }).Transform.Angles = new Vector3(0, LooksLeft ? 0 : 180, 0);
    }
}
