namespace Duskfable.Game;

/// <summary>Into the chosen stage, past its story if the player likes, and the switch for hard stages.</summary>
public partial class CampaignManager
{
    private const float LowSheet = 372;
    /// <summary>The height of a row with a switch, where the lowest one stands, and the air between it and the button below.</summary>
    private const float SwitchRow = 74, LowestSwitch = 158, SwitchAir = 10;

    private static readonly Color HardSky = new(255, 131, 131);

    // The screen while a stage is set up.
    public Entity loadingScreenPanel;
    public Image loadingSlider, LoadingScreen;
    public Sprite[] loadingScreens = [];
    public Label loadingText;

    /// <summary>The rows with the switches; hidden where there is nothing to switch.</summary>
    public Entity settingStoryButton, hardModeTriggerButton;
    public PaperSwitch storySwitch, hardModeSwitch;

    private bool _leaves;

    public bool isStoryTriggerOn => storySwitch.IsOn;
    public bool isHardModeTriggerOn => hardModeSwitch.IsOn;

    /// <summary>Leads into the story or the stage, for energy.</summary>
    public void PlayButton()
    {
        if (currentIndexSelect == None || _leaves)
            return;
        var scene = isStoryTriggerOn ? StoryOf(currentStage) : SceneOf(currentStage);
        if (!SceneLoader.Has(scene) || !SceneLoader.Has(SceneOf(currentStage)))
        {
            Tell(NotifyMissingType.ComingSoon);
            return;
        }
        if (CharacterStats.Instance.playerEnergy < COST_CAMPAIGN_ENERGY)
        {
            Tell(NotifyMissingType.Stamina);
            return;
        }

        PlaySound(VFX_Music_UI.PlayCampaign);
        MissionManager.Instance?.CountStage();
        CharacterStats.Instance.ConsumeStamina(COST_CAMPAIGN_ENERGY);
        Preferences.SetInt(HardMode.Entry, isHardModeTriggerOn ? 1 : 0);
        Run(Load(scene));
    }

    /// <summary>Leads from the home page straight into the next stage.</summary>
    public void PlayNewest()
    {
        currentChapter = Newest / LEVEL_PER_CHAP;
        ShowChapter();
        Select(Newest % LEVEL_PER_CHAP);
        PlayButton();
    }

    private IEnumerator<Wait> Load(string scene)
    {
        _leaves = true;
        LoadingScreen.Sprite = Picker.Any(loadingScreens);
        loadingText.Text = Picker.Any(campaign.loading);
        loadingScreenPanel.Active = true;
        for (var load = Scene.LoadAsync(scene); !load.Done;)
        {
            loadingSlider.Fill = load.Progress;
            yield return Wait.Frame;
        }
    }

    private static string SceneOf(int stage) => $"b{stage + 1}";
    private static string StoryOf(int stage) => $"Cot{stage + 1}";

    // ---- the story ----

    public void StoryTriggerButton() => storySwitch.IsOn = !storySwitch.IsOn;

    /// <summary>A story that was watched is skipped unless the player switches it on.</summary>
    private void OfferStory()
    {
        if (!storyLevelSet.Contains(currentStage))
        {
            HideStoryTriggerDisable();
            return;
        }
        var watched = checkStoryWatch + currentStage;
        if (Preferences.GetInt(watched) != 0)
        {
            ResetStoryTrigger();
            return;
        }
        HideStoryTriggerEnable();
        Preferences.SetInt(watched, 0);
    }

    /// <summary>Offers the story, switched off.</summary>
    public void ResetStoryTrigger() => ShowStorySwitch(shown: true, on: false);
    /// <summary>Offers the story, switched on.</summary>
    public void HideStoryTriggerEnable() => ShowStorySwitch(shown: true, on: true);
    /// <summary>Hides the switch of a stage that has no story.</summary>
    public void HideStoryTriggerDisable() => ShowStorySwitch(shown: false, on: false);

    private void ShowStorySwitch(bool shown, bool on)
    {
        storySwitch.IsOn = on;
        settingStoryButton.Active = shown;
        FitSheet();
    }

    /// <summary>The sheet is as high as its switches need, and the upper one stands on the lower.</summary>
    private void FitSheet()
    {
        int story = settingStoryButton.Active ? 1 : 0, hard = hardModeTriggerButton.Active ? 1 : 0;
        var sheet = (RectTransform)playButton.Transform;
        sheet.Size = sheet.Size with { Y = LowSheet + (story + hard) * SwitchRow + Math.Max(story, hard) * SwitchAir };
        var row = (RectTransform)hardModeTriggerButton.Transform;
        row.AnchoredPosition = row.AnchoredPosition with { Y = LowestSwitch + story * SwitchRow };
    }

    // ---- hard stages: a blow fells the hero, two fell most others, and nobody learns anything ----

    /// <summary>Whoever has won a stage may try it the hard way.</summary>
    private void OfferHardMode()
    {
        if (HasWon(currentStage))
            ResetHardModeTrigger();
        else
            HideHardTriggerDisable();
    }

    public void HardModeTriggerButton() => SwitchHardMode(!hardModeSwitch.IsOn);

    public void ResetHardModeTrigger()
    {
        SwitchHardMode(false);
        hardModeTriggerButton.Active = true;
        FitSheet();
    }

    public void HideHardTriggerDisable()
    {
        SwitchHardMode(false);
        hardModeTriggerButton.Active = false;
        FitSheet();
    }

    private void SwitchHardMode(bool on)
    {
        hardModeSwitch.IsOn = on;
        backdrop.land.Colour = on ? HardSky : Color.White;
    }
}
