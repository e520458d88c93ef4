namespace Duskfable.Game;

/// <summary>What the hero is made of and talks to, as content sets it.</summary>
public partial class NinjaMovementScript
{
    public ControlStyle ctrlStyle;
    /// <summary>Drawn flat, with a trail and a corpse for every death; else a model with ghosts behind its dash.</summary>
    public bool is2D;

    public MainEventsLog Stage;
    public EffectController effController;
    public AudioPlayer audioPlayer;
    internal CharacterStatsInGame CharacterStatsInGame;
    public CameraRig camRig;
    /// <summary>The rig carries its own follow window.</summary>
    public CameraRig winCam => camRig;
    public Body myRigid2D { get; internal set; }
    internal BoxCollider boxColl;

    // ---- the figure ----

    public Animator AnimatorController;
    public Animator umbrella;
    /// <summary>The normal and the transformed body, and the looks "T0" to "T11" of the latter.</summary>
    public Entity ninjaroot, Transformer;
    public Entity[] TransObj = [];
    /// <summary>The sprite is mirrored to face left, the model turned; the root of both gives the axes of run and jump.</summary>
    public Transform MySpriteOBJ, ModelObj, NinjaVisualRoot;
    public Entity trainLine;
    /// <summary>The ghosts behind a model's dash, eight of them.</summary>
    public Animator[] DGhost = [];

    // ---- places on the hero ----

    /// <summary>Where a dash leads, the middle of slashes, and where throws begin.</summary>
    public Transform dashPos, meleePos, FiPos;
    public Transform HurtPos, PushPos, LonPos, SitCheckPos, DauPos, DauPrePos, camTarget;
    public Transform wallCheckUpPos, wallCheckDownPos, wallCheckBottomPos, groundCheckPos;

    // ---- what others need of him ----

    /// <summary>His middle, also while he hangs on a rope.</summary>
    public Transform Body_;
    /// <summary>The mask that he has chosen; none where masks are not sold.</summary>
    public Entity? theMask;

    // ---- corpses, rope, throws ----

    public Entity ragdoll1, ragdoll2, ragdollExp, ragdollTotal;
    public XacChetChay caiXac { get; internal set; }
    public NinjaDayXich dayXich;
    public FiTieuGolden FiGL, FiGR;
    /// <summary>Templates of the dash's shadow and of what carries him on moving ground.</summary>
    public Entity bongPrefab;
    internal Entity? platformRootPrefab;

    // ---- particles and sounds ----

    public ParticleSystem WallGripParticles, JumpParticles_floor, JumpParticles_wall, JumpParticles_doublejump;
    internal float WallGripEmissionRate;
    public AudioSource AudioSource_Fi, AudioSource_FiDao, AudioSource_Wall;

    // ---- masks ----

    /// <summary>Ground, walls and push blocks, for everything that must not pass through them.</summary>
    internal const int dashLayer = GameLayers.Ground;
    /// <summary>What stops a slash: walls and iron shields.</summary>
    internal const int chemLayer = GameLayers.Ground | 1 << GameLayers.EnemySolid;
    internal const int mocLayer = GameLayers.Zones;
    internal const int enemyLayer = GameLayers.Enemies;
    internal const int fiDaoLayer = GameLayers.Ground;

    /// <summary>How often a golden star flies on from one soldier to the next ("xuyên", to pierce), in percent.</summary>
    public float XuyenRate;
}
