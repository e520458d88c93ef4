namespace Duskfable.Game;

/// <summary>What a stage is, and how it goes.</summary>
public partial class MainEventsLog
{
    public bool gameOver, gameFinish, pausing, AdShow;

    // ---- which stage ----

    /// <summary>Numbers as text; the first is also the key of the stage's best stars.</summary>
    public string currentLevel = "1", nextLevel = "2";
    public bool lvBoss;
    /// <summary>A boss is fought here: one more life by a talent, and a longer protection after a rebirth.</summary>
    public bool isManDanhBoss;
    public bool isHardMode;

    // ---- counters ----

    public int coin, dM, chet, totalCoin, totalDM;
    /// <summary>The price of a paid checkpoint.</summary>
    public int checkCoin, checkDm;
    public int Life, LanHs = 2, giaHs = 3000;
    public bool hoisinhchua, dieing;

    // ---- experience ----

    public float abilityEXP;
    public int currentTotalSkill, currentTotalSkillCheck, currentCheckPoint, firstTimeAbility;
    public float currentTimeCheck = 1, evaluateIncrease, mapEvasion;
    public Curve hpCurveBase, damageCurveBase, evasionCurveBase;

    // ---- upgrades and artifacts ----

    public int crit;
    public float tiLeDropFi, tiLeDropChem, chemCoolDown, dashCoolDown, transCoolDown, transTime, timeBV;
    public bool a5CritBoss, a10MienBatRa, d5LossTarget, d5DropByDash, t5SpeedTrans, t10VoDich, h10VoDichUp, k9DayManh, k10BoiNhanh;
    public bool A1, A2, A3, A4, A5, A6, A7, A8, A9, A10, A11, A12, A13, A14, A15, A16, A17, A18, A19, A20;

    // ---- loot ----

    public int maxGold = 800, maxAbi = 3, minBoom = 3, maxBoom = 10;
    public List<Entity> binhList = [];
    public int minCoinTo = 30, maxCoinTo = 61, minCoinNho = 8, maxCoinNho = 16, minDM = 1, maxDM = 4;
    public Entity QuaBoomObj, TuiTienObj, AbiObj, MauObj, DmObj, tuiTienBeObj;
    public Entity? AbilityObj, curvePrefab, LevelLeaderObj;
    public Entity CrownObj, CrownVfx, BVPar, ObserverObj, MatCheo, ChamThan;
    public Material iceMobile;

    // ---- cool-down fills ----

    public bool isDashFill, isFiFill, isTransFill, isTrans2Fill;
    public float timeDashFill, timeFiFill, timeTransFill, timeTrans2Fill;
    public float dtime, ftime, ttime, t2time;
    /// <summary>What is left of each cool-down, 1 to 0: dash, throw, transformation, and the time in another shape.</summary>
    public float colD, colF, colT, colT2;

    // ---- cold: a stage of frost and snowstorm ----

    public bool freezzLevel, freezzing, freezzPause = true;
    public float freezzTimeTo = 45, freezzControl;

    // ---- keys, action, stars ----

    public int key;
    public Entity? targetActive;
    public bool acting;
    public int oldScroll, newScroll, kieucong;

    // ---- read by others ----

    public float explorRadiusContact = 3, meleeTime = 1, dashBongTime = 3;
    public int ThanKinhRate = 30;
    /// <summary>How often an enemy killed by a dash cries out, in percent.</summary>
    public int DashChetRateKeu = 100;
    public bool dashQuayVe, ReoWhenCollected;

    public NinjaMovementScript NinjaMovScript;
    public EffectController effController;
    public AudioPlayer audioPlayer;
    public AbilityObjects scriptableAbility;
    /// <summary>The first stage's hints, and which of them were given.</summary>
    public HuongDanManDau? huongDanManDauManager;
    public bool isHuongDanExp, isHuongDanLvUp;
    /// <summary>A stage is won.</summary>
    public EventList eventEndGames = new();
}
