namespace Duskfable.Game;

/// <summary>What a stage is, and how it goes.</summary>
public partial class MainEventsLog
{
    // ---- which stage ----

    /// <summary>Numbers as text; the first is also the key of the stage's best stars.</summary>
    public string currentLevel = "1", nextLevel = "2";
    /// <summary>No revive is offered here, and whoever has learnt level 5 of the older house's lives has one more.</summary>
    public bool lvBoss;
    /// <summary>A boss is fought here: one more life by a talent, and a longer protection after a rebirth.</summary>
    public bool isManDanhBoss;
    public bool isHardMode;

    // ---- counters ----

    /// <summary>Copper and silver: he finds as much of them as of gold and gems, and keeps them until the next stages.</summary>
    public int coin, dM;
    public int chet, totalCoin, totalDM;
    /// <summary>The price of a paid checkpoint.</summary>
    public int checkCoin, checkDm;
    /// <summary>Stars: the best so far, and those of this run.</summary>
    public int oldScroll, newScroll;

    // ---- what others place ----

    public Entity? AbilityObj, curvePrefab, LevelLeaderObj;
    public Entity CrownObj, CrownVfx, BVPar, ObserverObj, MatCheo, ChamThan;
    public Material iceMobile;

    // ---- read by others ----

    /// <summary>So far a blast throws the hero down, beyond where it hurts.</summary>
    public float explorRadiusContact = 6;
    public float dashBongTime = 3;
    public int ThanKinhRate = 30;
    /// <summary>How often an enemy killed by a dash cries out, in percent.</summary>
    public int DashChetRateKeu = 100;
    public bool dashQuayVe, ReoWhenCollected;

    public NinjaMovementScript Hero;
    public EffectController effController;
    public AbilityObjects scriptableAbility;
    /// <summary>The first stage's hints, and which of them were given.</summary>
    public HuongDanManDau? huongDanManDauManager;
    public bool isHuongDanExp, isHuongDanLvUp;
    /// <summary>A stage is won.</summary>
    public EventList eventEndGames = new();
}
