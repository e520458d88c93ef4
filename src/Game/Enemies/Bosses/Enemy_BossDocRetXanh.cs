namespace Duskfable.Game;

/// <summary>
/// The poison boss ("độc rết xanh", green centipede poison): worms and a thorn tree, each as soon as it is ready, and between them flasks, a
/// whirl and a bed of needles.
/// </summary>
public class Enemy_BossDocRetXanh : ShufflingBoss
{
    private const float Ground = -1.2f;
    private const float NeedleGround = -2.2f;
    private const float GrowthDepth = 2;
    private const float Near = 2;
    private const float FromWall = 1;
    private const float BetweenWorms = 1.5f;
    private const float FlaskGap = 4;

    public BossSkill Combo2 = new("Combo2");
    public BossSkill Combo3 = new("Combo3") { reach = 13, turnsAtDash = true };
    public BossSkill Combo4 = new("Combo4") { pause = 10 };
    public BossSkill Combo5 = new("Combo5") { pause = 8 };
    public BossSkill Combo6 = new("Combo5") { reach = 9 };

    /// <summary>Green poison ("độc xanh"), and from where it is thrown.</summary>
    public Entity danDocXanh;
    public Transform danDocXanhPosition;
    /// <summary>The ground on which it lands.</summary>
    public int platformLayermask = PlatformLayer;
    /// <summary>The blast at the end of the whirl.</summary>
    public Entity VFXNoDoc;
    public Transform VFXNoDocPosition;
    /// <summary>The thorn tree ("cây"), and the one that stands now.</summary>
    public Entity cayDocXanh;
    internal CayGaiDocManager? cayGaiDocManager;
    /// <summary>With her charge her tree withers: whoever has broken it need not step into thorns to strike her.</summary>
    public bool treeEndsWithCharge;
    /// <summary>The worm ("giun đất").</summary>
    public Entity giunDat;
    public Entity spikeDoc;

    protected override void Created()
    {
        base.Created();
        Learn(Combo2, strikes: ThrowFlasks);
        Learn(Combo3, dashes: OnColliderDamage, strikes: () => Call(VFXNoDoc, VFXNoDocPosition.Position));
        Learn(Combo6, strikes: () => Call(spikeDoc, Below(Near, NeedleGround)).Transform.Angles = Facing);
        Learn(Combo4, strikes: Plant);
        Learn(Combo5, strikes: () => Run(CallWorms()));
    }

    public override void SetBreakTuDifferent()
    {
        base.SetBreakTuDifferent();
        if (!treeEndsWithCharge)
            return;
        cayGaiDocManager.Alive()?.BienMat();
        cayGaiDocManager = null;
    }

    /// <summary>What she has planted stands on, but hurts nobody any more.</summary>
    public override void DieDifferent()
    {
        base.DieDifferent();
        cayGaiDocManager.Alive()?.Blunt();
    }

    // ---- the choice ----

    public override void ChargeToAttack()
    {
        if (IsHeroWithin(attackRange + 1) && !TryBegin(Combo5) && !TryBegin(Combo4))
            BeginDrawn();
    }

    protected override BossSkill? Meant(CamChuySkill entry) => entry switch
    {
        CamChuySkill.Combo2 => Combo2,
        CamChuySkill.Combo3 => Combo3,
        CamChuySkill.Combo5 => Combo6,
        _ => null,
    };

    // ---- her remedies ----

    /// <summary>One at the hero's feet, one to each side of them.</summary>
    private void ThrowFlasks()
    {
        ReadOnlySpan<float> beside = [0, FlaskGap, -FlaskGap];
        foreach (var x in beside)
        {
            Toss(danDocXanh, danDocXanhPosition.Position, x, platformLayermask).bombSpeed = Rng.Float(0.7f, 1);
            SetLookTarget();
        }
    }

    private Vector3 Below(float x, float y) => Ahead(x, y) with { Z = GrowthDepth };

    private void Plant()
    {
        var tree = Call(cayDocXanh, Below(0, Ground)).Need<CayGaiDocManager>();
        cayGaiDocManager.Alive()?.BienMat();
        cayGaiDocManager = tree;
    }

    /// <summary>One from her feet, one from the wall ahead: they crawl towards each other.</summary>
    private IEnumerator<Wait> CallWorms()
    {
        Call(giunDat, Below(Near, Ground)).Transform.Angles = Facing;
        yield return Wait.Seconds(BetweenWorms);
        var wall = LooksLeft ? boOutL.X + FromWall : boOutR.X - FromWall;
        Call(giunDat, Below(0, Ground) with { X = wall }).Transform.Angles = new Vector3(0, LooksLeft ? 0 : 180, 0);
    }
}
