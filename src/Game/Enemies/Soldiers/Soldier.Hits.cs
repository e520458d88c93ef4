namespace Duskfable.Game;

/// <summary>What wounds and fells him, and what he answers. The golden star's messages stand in a file of their own.</summary>
public abstract partial class Soldier
{
    private const int LuckSides = 99;
    private const float SecondsBetweenCuts = 0.4f;

    /// <summary>The number of plain hits that he takes; each costs him the same share of his health, so that every weapon brings his end nearer.</summary>
    public int hp = 3;
    /// <summary>Of 99 plain hits so many, and one, kill at once.</summary>
    internal int crit;
    /// <summary>The kind of soldier: one with a shield reels when the hero parries his blow.</summary>
    [OnMap] public Linh loaiLinh;
    /// <summary>What throws him back ("bật") then.</summary>
    public float BatForce = 600;
    /// <summary>His shield flies up with his arm then, and he needs so long after the reel to cover himself again; 0: it covers him all the same.</summary>
    public float openSeconds;

    // ---- ways of his kind ----

    /// <summary>Throws and slashes are plain hits, too; otherwise they take health.</summary>
    protected bool countsShots;
    /// <summary>A dash or a blast only takes health.</summary>
    protected bool isTough;
    /// <summary>A smash fells him; others don't even feel it.</summary>
    protected bool fallsToSmash;
    /// <summary>A dash costs him so many plain hits; 0: it fells him.</summary>
    protected int hitsOfDash;
    /// <summary>Cut down by a dash, he counts for it.</summary>
    protected bool givesDashBack = true;
    /// <summary>Nothing stuns or dazes him, or makes him turn.</summary>
    protected bool isSteady;
    protected float reelSeconds = 0.55f;
    /// <summary>He looks after whoever dashes past him, and is never dazed.</summary>
    protected bool isAlert;

    /// <summary>Whom the witch covers, only a smash fells.</summary>
    internal override bool Ignores => base.Ignores || BVed && !IsYoung;

    // ---- plain hits ----

    public virtual void Hit(Vector2 point)
    {
        if (EnemyDead)
            return;
        if (!BVed)
        {
            KeepWalking();
            TakeHits(Rng.Int(0, LuckSides) <= crit ? hp : 1);
        }
        if (!EnemyDead)
            HitBack();
    }

    /// <summary>A smash, which no protection holds off.</summary>
    public void Hit2(Vector2 point)
    {
        if (fallsToSmash)
            Fall();
    }

    public override void Hit(int damage, Vector3 backHitPosition, bool isMainDMG, bool isChacChanCrit, bool isChetChemPri, bool isDashChet, bool isHit)
    {
        if (countsShots)
        {
            isChetChem = isChetChemPri;
            Hit(backHitPosition.Flat());
        }
        else
            base.Hit(damage, backHitPosition, isMainDMG, isChacChanCrit, isChetChemPri, isDashChet, isHit);
    }

    /// <summary>A blow from behind. Who is covered is covered on all sides; of the others only the older ones turn round for it.</summary>
    public override void HitPefect(int damage)
    {
        if (!BVed)
            base.HitPefect(damage);
        if ((BVed || !IsYoung) && !EnemyDead)
            HitBack();
    }

    protected void TakeHits(int hits)
    {
        TakeHits(hits, hp);
        if (currentHealth <= 0)
            Fall();
    }

    /// <summary>He turns to where the hero is, also in the midst of a blow. Steady ones don't start at one, but from then on they go there.</summary>
    public override void HitBack()
    {
        if (IsYoung)
        {
            hitPosition = Hero.Transform.Position;
            base.HitBack();
        }
        else if (isSteady)
            PatrolTowardsHero(Hero.Transform.Position.Flat());
        else
        {
            Keu1Tieng();
            KeepWalking();
            // Not to the end of his patrol on that side: before a wall he may stand beyond it.
            if (!isFreeze)
                FaceHero();
            PatrolTowardsHero(Place);
        }
    }

    private void PatrolTowardsHero(Vector2 centre)
    {
        SetupTarget(centre);
        target = Hero.Transform.Position.X > Place.X ? boInR : boInL;
    }

    // ---- what mostly fells him at once ----

    public override void DashOver()
    {
        if (isTough || BVed)
        {
            base.DashOver();
            return;
        }
        if (EnemyDead || Time.Now <= timeBiChem + SecondsBetweenCuts)
            return;
        timeBiChem = Time.Now;
        if (hitsOfDash > 0)
            TakeHits(hitsOfDash, hp);
        if (hitsOfDash > 0 && currentHealth > 0)
            return;
        isDashChetCheck = true;
        if (givesDashBack)
            Hero.ResetDashCoolDown();
        ShowCut();
        Fall();
    }

    /// <summary>A slash lasts some steps, and is one hit all the same.</summary>
    public override void DashOver2(Vector3 position)
    {
        if (!countsShots)
        {
            base.DashOver2(position);
            return;
        }
        if (EnemyDead || Time.Now <= timeBiChem2 + SlashGap)
            return;
        timeBiChem2 = Time.Now;
        isChetChem = true;
        Hit(position.Flat());
        if (EnemyDead || BVed)
            return;
        FeelElementsOfBlade(isDash: false);
        FeelBlade(isDash: false);
    }

    /// <summary>An explosion nearby.</summary>
    public virtual void Exp(Vector3 centre)
    {
        if (isTough || EnemyDead)
            Exp();
        else if (!BVed)
            BlowUp(centre);
    }

    // ---- what only holds him up ----

    /// <summary>The hero has parried.</summary>
    public void BatRa()
    {
        if (loaiLinh != Linh.CoKhien || BVed || EnemyDead)
            return;
        Recoil(reelSeconds, BatForce);
        if (openSeconds <= 0)
            return;
        SetShield(false);
        CancelCalls(nameof(CoverAgain));
        CallLater(nameof(CoverAgain), reelSeconds + openSeconds);
    }

    public void CoverAgain() => SetShield(true);

    private void SetShield(bool covers)
    {
        if (KhienColl != null)
            KhienColl.Running = covers;
    }

    public override void MatHut(Vector2 bdPos)
    {
        if (!isSteady && !isAlert)
            base.MatHut(bdPos);
    }

    public override void HitStun(float t)
    {
        if (!isSteady)
            base.HitStun(t);
    }

    public override void HitIdle()
    {
        if (!isSteady)
            base.HitIdle();
    }
}
