namespace Duskfable.Game;

/// <summary>The screen of a stage and its sounds, as content sets them.</summary>
public partial class MainEventsLog
{
    public Entity buttonActack, buttonAction, buttonActionKey;
    public Entity PlayCanvas, PlaySkillsCanvas, PlayAllSkills, PauseCanvas, ShowUI, HoiSinhCanvas, GameOverCanvas;
    /// <summary>The copper, which is seen only where something costs it.</summary>
    public Entity? CoinPurse;
    /// <summary>Packs of gems, beside the offer of a revive.</summary>
    public Entity? PurchaseCanvas;
    /// <summary>Only with the older front end: no play is ready.</summary>
    public Entity? NoVideosCanvas;
    public Entity FinishCavas, FinishDungeonCanvas, BlackScene, LoadingPanel, currencyPanel, abiCollectCanvas;
    public Entity buffPanel, HealthIconTransform, HealthIcon, dashQuayVeIcon, AtfWarning, SkillSelectButton, SnowObj;
    public Label CoinText, DMText, StaminaText, mangchet, giaHsTxt;
    /// <summary>The gold at home; a revive is paid with copper, which <see cref="CoinText"/> shows.</summary>
    public Label GoldText;
    public Label? Life_bar, Life_bar1, CoinText1, DMText1;
    public Label lvText, levelTextPro, skillCount;
    public Label? lvTextShadow, CloneStacks;
    /// <summary>Shades on the buttons, which shrink until the skill is ready.</summary>
    public Image DashCoolDown, FiCoolDown, TransCoolDown;
    /// <summary>The time that he is still transformed.</summary>
    public Image Trans2CoolDown;
    /// <summary>The part of the level that is reached.</summary>
    public Ring sliderExp;
    public Image? Trans1CoolDown, CloneCoolDown;
    public Image freezzBorder, freezzSlide, KeyUi, skillSelectImage, star1, star2, star3;
    public Sprite skillSelectSprite, goldStar;
    public Canvas HealthBarCanvas;
    public Animator BlackSceneAnim;

    public AudioSource AudioSource_Event, AudioSource_Ting, AudioSource_SetGiat1, AudioSource_SetGiat2, AudioSource_EnemyXien;
    public AudioSource AudioSource_EnemyChem, AudioSource_Click_Failse, AudioSource_Key, AudioSource_CanGat;
    /// <summary>None where buttons are heard by themselves.</summary>
    public AudioSource? AudioSource_Click;
    public AudioClip[] AudioClip_EnemyXienkk = [], AudioClip_EnemyXienkg = [], AudioClip_EnemyChem = [], AudioClip_EnemyChemK = [];
    public AudioClip[] AudioClip_Set = [];
    public AudioClip AudioClip_3mang, tingtingDm, tingtingG, AudioClip_AnKey, AudioClip_NoKey;
}
