namespace Duskfable.Game;

/// <summary>Seven gifts for seven evenings, and then from the start. An evening that is missed costs nothing: the next one brings its gift.</summary>
[Order(StartOrder.MenuScreens)]
public class DailyRewardManager : Component
{
    private const int NoneYet = -1;

    private static readonly (ItemUniversalID Kind, int Amount)[][] Track =
    [
        [(ItemUniversalID.GOLD, 2000)],
        [(ItemUniversalID.ENERGY, 10)],
        [(ItemUniversalID.KEY, 1)],
        [(ItemUniversalID.MATERIAL, 20)],
        [(ItemUniversalID.GEM, 200)],
        [(ItemUniversalID.MATERIAL, 30)],
        [(ItemUniversalID.KEY_RARE, 1), (ItemUniversalID.GEM, 100), (ItemUniversalID.GOLD, 3000)],
    ];

    public static DailyRewardManager Instance { get => field.Alive()!; private set; }

    /// <summary>The evening that is offered or was taken last, from 0.</summary>
    public int dailyReward;
    /// <summary>Tonight's gift still hangs there.</summary>
    public bool isNewLogin;

    public PaperPanel dailyPanelPopUp;
    public DailyRewardSlot[] dailyRewardSlot = [];
    /// <summary>Shines behind the evening that is offered.</summary>
    public Entity[] dailySelect = [];
    /// <summary>The papers of evenings to come, of tonight, and of those that are over.</summary>
    public Sprite coming, dailyUnclaimed, dailyClaimed;
    public Entity takeButton;

    public static IReadOnlyList<(ItemUniversalID Kind, int Amount)> GiftOf(int evening) => Track[evening];

    protected override void Created() => Instance = this;
    protected override void Started() => InitDailyReward();

    public void InitDailyReward()
    {
        // Written before anything is taken, so that the first gift waits, too, when it is not taken tonight.
        if (!CloudSaving.GetBool(CloudSaving.IS_FIRST_TIME_DAILY_REWARD))
        {
            CloudSaving.SetInt(CloudSaving.CURRENT_DAY_OF_WEEK_LOG_IN, NoneYet);
            CloudSaving.SetBool(CloudSaving.IS_FIRST_TIME_DAILY_REWARD, true);
            CloudSaving.SetBool(CloudSaving.DAILY_REWARD_RESET, false);
        }
        CloudSaving.LoadDailyReward();
        var isNewDay = !CloudSaving.GetBool(CloudSaving.DAILY_REWARD_RESET);
        if (isNewDay)
            dailyReward = (dailyReward + 1) % Track.Length;

        for (var evening = 0; evening < Track.Length; evening++)
            ShowEvening(evening, isOver: evening < dailyReward || evening == dailyReward && !isNewDay);
        takeButton.Active = isNewDay;
        if (isNewDay)
            Offer();
    }

    /// <summary>A sheet was pressed: tonight's gives what hangs there, the others only tell.</summary>
    public void PressEvening(int evening)
    {
        if (evening == dailyReward)
            DailyItemButton();
    }

    public void DailyItemButton()
    {
        if (!isNewLogin)
            return;
        isNewLogin = false;
        ShowEvening(dailyReward, isOver: true);
        takeButton.Active = false;
        foreach (var (kind, amount) in Track[dailyReward])
            ReceiveItemManager.Instance.AddPopUpItemQueue(kind, amount);
        CloudSaving.SetBool(CloudSaving.DAILY_REWARD_RESET, true);
        CloudSaving.SaveDailyRewardData();
        ReceiveItemManager.Instance.OpenItemReceivePopUp();
    }

    /// <summary>Closes the screen, and claims what is left: nobody goes without his gift.</summary>
    public void CloseDailyRewardButton()
    {
        dailyPanelPopUp.Close();
        DailyItemButton();
        AudioManager.Instance?.PlayVFXMusicUI(VFX_Music_UI.ButtonClick);
    }

    private void Offer()
    {
        isNewLogin = true;
        var slot = dailyRewardSlot[dailyReward];
        slot.claimImage.Sprite = dailyUnclaimed;
        slot.day.Text = "Tonight";
        slot.day.Colour = Palette.Hex(0xB4502F);
        slot.WriteAmountsIn(Palette.Ink);
        slot.notify.Active = true;
        dailySelect[dailyReward].Active = true;
        SetExplained(slot, false);
        if (!CloudSaving.GetBool(TutorialManager.AllDone))
            return;
        // Whoever doesn't take it now is offered it again tomorrow.
        CloudSaving.SetBool(CloudSaving.DAILY_REWARD_RESET, true);
        dailyPanelPopUp.Open();
    }

    private void ShowEvening(int evening, bool isOver)
    {
        var slot = dailyRewardSlot[evening];
        slot.claimImage.Sprite = isOver ? dailyClaimed : coming;
        (slot.day.Text, slot.day.Colour) = ($"Day {evening + 1}", Palette.Mist);
        slot.WriteAmountsIn(isOver ? Palette.Disabled : Palette.Cream);
        slot.doneDaily.Active = isOver;
        slot.notify.Active = false;
        dailySelect[evening].Active = false;
        SetExplained(slot, true);
    }

    /// <summary>Pressing a sheet tells what hangs there, but tonight's gives it.</summary>
    private static void SetExplained(DailyRewardSlot slot, bool explained)
    {
        foreach (var touch in slot.ItemDescriberTouch)
            touch.Running = explained;
    }
}
