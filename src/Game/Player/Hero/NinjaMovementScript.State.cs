namespace Duskfable.Game;

/// <summary>What the hero is doing now. Moments are game times, durations seconds.</summary>
public partial class NinjaMovementScript
{
    // ---- modes ----

    public bool IsRunInfinite, isGoldDungeon, StopFallingWhenFiInTheAir;
    public int lifeHardMode = 5;
    /// <summary>Written by the stage: the dash is fully upgraded.</summary>
    public bool MaxSkillDash;
    public int talkStyle;
    public float talkTime;

    // ---- cool-downs, and from when on each may start again ----

    public float FiCoolDown = 0.4f, DashCoolDown, ChemCoolDown, TransCoolDown, timeBV;
    public float timeToDash, timeToChem, timeToTrans;
    /// <summary>Protection lasts until then.</summary>
    public float tgbv;
    public float tgtrans;
    public float PlayerSpeedtg;

    // ---- what he is doing ----

    /// <summary>Dashing, slashing ("chém") and riding a rope ("đu").</summary>
    public bool dashing, chemming, duing;
    /// <summary>Held by a throw of the hook, a kick or a trap; and locked by a recoil or a fall.</summary>
    public bool Freezz, Checking;
    public bool Pushing, Swimming, Flying, Praying, Sitting, Treoing, isHurt, isTransing, isDieing, BVed;
    /// <summary>May throw; may jump although a state forbids it.</summary>
    public bool canFi = true, allowToJump;
    public bool FiInAiring, isCloning, camfixed, isInWind, bungO, isMovingTo, DJing, batRaed, isHaveMocBay, actionDu, dashXongRoi;
    /// <summary>He stands: the next step gives him full speed at once.</summary>
    public bool stoping = true;
    public bool chemVangRa = true;
    /// <summary>A dash runs: kills count as its own.</summary>
    public bool DropingByDash;
    public bool dangphattiengtreo;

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
    public bool Btn_Left_bool, Btn_Right_bool, BtnLeftTG, BtnRightTG;
    public bool Btn_Jump_bool, DJ_available, NoNeedForSafeJump_bool;
    /// <summary>Two means that the next jump in the air is a full one.</summary>
    public int j2;
    public int JustPressedSpace;
    /// <summary>What is left of a jump's boost, and how long a wall that was left may still be jumped from.</summary>
    public float JumpForceCount, walljump_count;
    public float timeNgoi;

    // ---- ground, walls and zones ----

    public bool IsGrounded, WallTouch;
    public readonly List<Entity> GroundedToObjectsList = [], WalledToObjectsList = [];
    public int FixStateTimer, UpInTheAir_Counter;
    public float Ground_X_MIN = -0.75f, Ground_X_MAX = 0.75f, Ground_Y_MIN = 0.5f, Ground_Y_MAX = 1;
    public NinjaPlatformRoot NinjaPlatformRoot;
    public float timeTiepDat, TimeToNhaySwim, timeToWindUp;

    // ---- facing and camera ----

    public bool PlayerLooksRight = true;
    public Vector3 MySpriteOriginalScale, OriginEulerAngles, RightEulerAngles, LeftEulerAngles;
    public Vector3 zeroUP = new(0, 3, 0), diePos;

    /// <summary>The place where he comes back to life.</summary>
    public Vector3 ActiveCheckpoint;

    // ---- counted for others ----

    /// <summary>Enemies that this dash has cut, and those it has hit.</summary>
    public int dashOk, hitDashCount;
    public int deadCount;

    public int cloneMaxStack = 2, currentCloneStack;
    public float cloneCooldownTimer, afterCloneTimer;
}
