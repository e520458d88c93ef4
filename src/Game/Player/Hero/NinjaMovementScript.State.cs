namespace Duskfable.Game;

/// <summary>What the hero is doing now. Moments are game times, durations seconds.</summary>
public partial class NinjaMovementScript
{
    // ---- modes ----

    public bool IsRunInfinite, isGoldDungeon, StopFallingWhenFiInTheAir;
    public int lifeHardMode = 5;
    /// <summary>Written by the stage: the dash is fully upgraded.</summary>
    internal bool MaxSkillDash;
    internal int talkStyle;

    // ---- cool-downs, and from when on each may start again ----

    internal float FiCoolDown = 0.4f, DashCoolDown, ChemCoolDown, TransCoolDown, timeBV;
    internal float timeToChem, timeToTrans;
    public float timeToDash { get; internal set; }
    /// <summary>He is invulnerable until then ("bảo vệ", to protect).</summary>
    public float tgbv;
    internal float tgtrans;
    internal float PlayerSpeedtg;

    // ---- what he is doing ----

    /// <summary>Dashing, slashing ("chém") and riding a rope ("đu").</summary>
    internal bool dashing, chemming;
    public bool duing { get; internal set; }
    /// <summary>Held by a throw of the hook, a kick or a trap; and locked by a recoil or a fall.</summary>
    internal bool Freezz, Checking;
    internal bool Pushing, Flying, Praying, isHurt, isTransing;
    public bool Swimming { get; internal set; }
    public bool Sitting { get; internal set; }
    public bool Treoing { get; internal set; }
    public bool isDieing { get; internal set; }
    public bool BVed { get; internal set; }
    /// <summary>May throw; may jump although a state forbids it.</summary>
    internal bool canFi = true, allowToJump;
    internal bool FiInAiring, isCloning, camfixed, bungO, isMovingTo, DJing, batRaed, isHaveMocBay, actionDu, dashXongRoi;
    public bool isInWind { get; internal set; }
    /// <summary>He stands: the next step gives him full speed at once.</summary>
    internal bool stoping = true;
    internal bool chemVangRa = true;
    /// <summary>A dash runs: kills count as its own.</summary>
    internal bool DropingByDash;
    internal bool dangphattiengtreo;

    /// <summary>All that he is busy with at this moment.</summary>
    private HeroState State =>
        Bit(Freezz, HeroState.Held) | Bit(Checking, HeroState.Locked)
        | Bit(dashing, HeroState.Dashing) | Bit(chemming, HeroState.Slashing) | Bit(duing, HeroState.OnRope)
        | Bit(Pushing, HeroState.Pushing) | Bit(Swimming, HeroState.Swimming) | Bit(Flying, HeroState.Flying) | Bit(Praying, HeroState.Praying)
        | Bit(Sitting, HeroState.Sitting) | Bit(Treoing, HeroState.Hanging)
        | Bit(isHurt, HeroState.Limping) | Bit(isTransing, HeroState.Transformed) | Bit(isDieing, HeroState.Dying) | Bit(ngaNgua, HeroState.Fallen);

    /// <summary>Nothing that he is busy with forbids it: <c>May(Forbids.Dash)</c>.</summary>
    private bool May(HeroState forbidden) => (State & forbidden) == 0;

    private static HeroState Bit(bool isSet, HeroState state) => isSet ? state : HeroState.None;

    // ---- input ----

    /// <summary>The directions in effect, and those that the player holds ("TG").</summary>
    public bool Btn_Left_bool, Btn_Right_bool;
    internal bool BtnLeftTG, BtnRightTG;
    internal bool Btn_Jump_bool, DJ_available, NoNeedForSafeJump_bool;
    /// <summary>Two means that the next jump in the air is a full one.</summary>
    internal int j2;
    internal int JustPressedSpace;
    /// <summary>What is left of a jump's boost, and how long a wall that was left may still be jumped from.</summary>
    internal float JumpForceCount, walljump_count;
    internal float timeNgoi;

    // ---- ground, walls and zones ----

    public bool IsGrounded { get; internal set; }
    public bool WallTouch { get; internal set; }
    public readonly List<Entity> GroundedToObjectsList = [], WalledToObjectsList = [];
    internal int FixStateTimer, UpInTheAir_Counter;
    internal const float Ground_X_MIN = -0.75f, Ground_X_MAX = 0.75f, Ground_Y_MIN = 0.5f, Ground_Y_MAX = 1;
    internal NinjaPlatformRoot NinjaPlatformRoot;
    internal float timeTiepDat, TimeToNhaySwim, timeToWindUp;

    // ---- facing and camera ----

    public bool PlayerLooksRight { get; internal set; } = true;
    internal Vector3 MySpriteOriginalScale, RightEulerAngles;
    internal Vector3 zeroUP = new(0, 3, 0);
    public Vector3 diePos { get; internal set; }

    /// <summary>The place where he comes back to life.</summary>
    public Vector3 ActiveCheckpoint { get; internal set; }

    // ---- counted for others ----

    /// <summary>Enemies that this dash has cut, and those it has hit.</summary>
    internal int dashOk, hitDashCount;
    internal int deadCount;

    internal int cloneMaxStack = 2, currentCloneStack;
    internal float cloneCooldownTimer, afterCloneTimer;
}
