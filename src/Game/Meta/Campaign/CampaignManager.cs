namespace Duskfable.Game;

/// <summary>
/// The campaign map: one chapter's road at a time with its fifteen stages, of which one is chosen and played. It reads how far the player
/// is and never writes it.
/// </summary>
[Order(StartOrder.MenuScreens)]
public partial class CampaignManager : Component
{
    public const int COST_CAMPAIGN_ENERGY = 5;
    public const int MAX_CHAPTER = CampaignSize.Chapters;
    public const int LEVEL_PER_CHAP = CampaignSize.StagesInChapter;
    public const string checkStoryWatch = LoadLevel.checkStoryWatch;

    private const int None = -1;
    private const int Locked = -2;
    private const int MostStars = 3;

    private static readonly int[] AllOpen = new int[CampaignSize.Stages];

    public CampaignInfo campaign;
    /// <summary>Opens every stage, whatever the save says; for trying things.</summary>
    public bool IS_GOD_MODE;
    /// <summary>Stages with a story before them, counted from 0.</summary>
    public int[] storyLevel = [];

    // The page.
    public Entity page;
    public RisingBackdrop backdrop;
    public Sprite[] chapterBackGroundSprite = [];
    public StageSlot[] stageSlots = [];
    public Label actName, chapterName, starCount;
    public Image[] chapterMarks = [];
    public Entity previousChapterObj;
    /// <summary>The lantern at the chosen stage.</summary>
    public Wanderer currentStageObj;

    // The sheet about the chosen stage, and the one that stands there while nothing is chosen.
    public Entity playButton, nothingChosen;
    public Label stageNumber, stageTitle, nothingTitle, nothingText;
    public Image[] stageScrolls = [];
    public Image nothingSign;
    public Sprite scrollFound, scrollMissing, openSign, lockedSign;

    /// <summary>The last stage won and the chapters that are done, as the save had them at the start.</summary>
    public int topLevelReached, topChapterReached;
    /// <summary>The chapter shown, from 0.</summary>
    public int currentChapter;
    /// <summary>The chosen stage, from 0 to 59, and its place on the page; -1 for none.</summary>
    public int currentStage, currentIndexSelect = None;
    public bool isInit;

    private readonly HashSet<int> storyLevelSet = [];

    /// <summary>The state of each stage: -2 locked, -1 open, 0 to 3 won with so many scrolls. Without a save, as when the menu is tried alone, all are open.</summary>
    public int[] levelProgress =>
        !IS_GOD_MODE && CloudSaving.Instance is { levelProgress.Length: CampaignSize.Stages } store ? store.levelProgress : AllOpen;

    public bool HasWon(int stage) => levelProgress[stage] >= 0;

    /// <summary>The last open stage that can be played.</summary>
    public int Newest
    {
        get
        {
            var stage = CampaignSize.Stages - 1;
            while (stage > 0 && (levelProgress[stage] == Locked || !SceneLoader.Has(SceneOf(stage))))
                stage--;
            return stage;
        }
    }

    protected override void Created() => storyLevelSet.UnionWith(storyLevel);

    protected override void Started() => InitCampaign();

    protected override void Frame()
    {
        if (!MenuKeys.Listens(page))
            return;
        if (Input.Pressed(Keys.Q))
            PreviousChapter();
        else if (Input.Pressed(Keys.E))
            NextChapter();
    }

    public void InitCampaign()
    {
        topLevelReached = IS_GOD_MODE ? CampaignSize.Stages : CloudSaving.GetInt(CloudSaving.STAGE_PROGRESS);
        topChapterReached = IS_GOD_MODE ? MAX_CHAPTER : CloudSaving.GetInt(CloudSaving.CHAPTER_PROGRESS);
        for (var slot = 0; slot < stageSlots.Length; slot++)
            stageSlots[slot].slotButton.Clicked.Bind(this, nameof(LevelButton), slot);
        isInit = true;
        ShowReached();
    }

    /// <summary>The page is shown again.</summary>
    public void ShowReached()
    {
        if (!isInit)
            return;
        currentChapter = Math.Clamp(topChapterReached, 0, MAX_CHAPTER - 1);
        InitTotalStar();
        ShowChapter();
        backdrop.Show(chapterBackGroundSprite[currentChapter]);
        JumptoNew();
    }

    /// <summary>The way out: home, with nothing chosen.</summary>
    public void CloseCampaign()
    {
        Deselect();
        MenuUIManager.Instance.MainMenuButton(MenuUIManager.Home);
    }

    // ---- the page ----

    public void NextChapter()
    {
        if (currentChapter == MAX_CHAPTER - 1)
            Tell(NotifyMissingType.ComingSoon);
        else
            Turn(1);
    }

    public void PreviousChapter()
    {
        if (currentChapter > 0)
            Turn(-1);
    }

    public void UpdateStageSlotText()
    {
        for (var slot = 0; slot < stageSlots.Length; slot++)
            stageSlots[slot].SetStageName($"{currentChapter * LEVEL_PER_CHAP + slot + 1}");
        actName.Text = $"ACT {currentChapter + 1}";
        chapterName.Text = campaign.chapters[currentChapter].name;
        for (var chapter = 0; chapter < chapterMarks.Length; chapter++)
            chapterMarks[chapter].Colour = chapter == currentChapter ? Palette.Gold : new Color(Palette.Moon, 0.45f);
    }

    public void InitTotalStar() => starCount.Text = $"{levelProgress.Where(stars => stars is > 0 and <= MostStars).Sum()} / {CampaignSize.Stages * MostStars}";

    public void FillLevel()
    {
        for (var i = 0; i < stageSlots.Length; i++)
        {
            var slot = stageSlots[i];
            var progress = levelProgress[currentChapter * LEVEL_PER_CHAP + i];
            slot.ResetSlot();
            if (progress == Locked)
                continue;
            slot.UnlockStageSlot();
            slot.EnableText();
            for (var star = 0; star < progress; star++)
                slot.UnlockStar(star);
        }
        previousChapterObj.Active = currentChapter > 0;
    }

    /// <summary>Leads the keys to the stage that is played next, when its chapter is shown: one press chooses it, and another one plays.</summary>
    public void JumptoNew()
    {
        if (Newest / LEVEL_PER_CHAP == currentChapter)
            JumpToCurrentStage(Newest + 1);
    }

    /// <summary>Leads the keys to the place of this stage, counted from 1.</summary>
    public void JumpToCurrentStage(int stage)
    {
        if (stage >= 1)
            LeadKeysTo(stageSlots[(stage - 1) % LEVEL_PER_CHAP].slotButton);
    }

    private void LeadKeysTo(Button button)
    {
        var keys = page.Need<MenuKeys>();
        keys.firstButton = button;
        keys.Focus(null);
    }

    private void Turn(int way)
    {
        PlaySound(VFX_Music_UI.ButtonClick);
        currentChapter += way;
        backdrop.Change(chapterBackGroundSprite[currentChapter]);
        ShowChapter();
    }

    private void ShowChapter()
    {
        Deselect();
        UpdateStageSlotText();
        FillLevel();
        JumpToCurrentStage(1);
    }

    // ---- the chosen stage ----

    /// <summary>A place of the road was pressed.</summary>
    public void LevelButton(int index)
    {
        if (index == currentIndexSelect)
            return;
        if (levelProgress[currentChapter * LEVEL_PER_CHAP + index] == Locked)
        {
            Deselect();
            JumptoNew();
            PlaySound(VFX_Music_UI.ClickFail);
            return;
        }
        PlaySound(VFX_Music_UI.ButtonClick);
        Select(index);
    }

    private void Select(int index)
    {
        if (currentIndexSelect != None)
            stageSlots[currentIndexSelect].UnSelectSlot();
        currentIndexSelect = index;
        currentStage = currentChapter * LEVEL_PER_CHAP + index;
        stageSlots[index].SelectSlot();
        currentStageObj.WalkTo(stageSlots[index].Rect.AnchoredPosition);
        currentStageObj.Entity.Active = true;

        stageNumber.Text = $"LEVEL {currentStage + 1}";
        stageTitle.Text = campaign.stages[currentStage].name;
        for (var scroll = 0; scroll < stageScrolls.Length; scroll++)
            stageScrolls[scroll].Sprite = scroll < levelProgress[currentStage] ? scrollFound : scrollMissing;
        ShowSheet(chosen: true);
        LeadKeysTo(playButton.Find("PlayStage")!.Need<Button>());
        OfferStory();
        OfferHardMode();
    }

    private void Deselect()
    {
        if (currentIndexSelect != None)
            stageSlots[currentIndexSelect].UnSelectSlot();
        currentIndexSelect = None;
        currentStageObj.Entity.Active = false;
        ShowSheet(chosen: false);
        HideStoryTriggerDisable();
        HideHardTriggerDisable();

        // A chapter whose first stage is locked opens with the last stage of the one before.
        var isOpen = levelProgress[currentChapter * LEVEL_PER_CHAP] != Locked;
        nothingSign.Sprite = isOpen ? openSign : lockedSign;
        nothingTitle.Text = isOpen ? "Where to?" : "Not yet";
        nothingText.Text = !isOpen ? campaign.chapters[currentChapter].locked
            : Array.Exists(levelProgress, stage => stage < 0) ? "Each stage opens the next one." : "Every stage is won. Play any again.";
    }

    private void ShowSheet(bool chosen)
    {
        playButton.Active = chosen;
        nothingChosen.Active = !chosen;
    }

    private static void PlaySound(VFX_Music_UI sound) => AudioManager.Instance?.PlayVFXMusicUI(sound);
    private static void Tell(NotifyMissingType missing) => NotifyMaterialManager.Instance?.SpawnNotification(missing);
}
