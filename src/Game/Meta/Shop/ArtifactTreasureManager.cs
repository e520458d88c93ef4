using System.Globalization;

namespace Duskfable.Game;

/// <summary>
/// The chest that must be woken: hours later it opens and gives fragments of artifacts. It can be woken three times a day, and the first
/// time a short play opens it at once. It goes on waking while nobody plays.
/// </summary>
[Order(StartOrder.MenuScreens)]
public class ArtifactTreasureManager : Component
{
    public enum State { Unlock, Unlocking, Open, SoldOut }

    public static ArtifactTreasureManager Instance { get => field.Alive()!; private set; }

    private static readonly DailyCount UnlocksToday = new(CloudSaving.ARTIFACT_CHEST_TOTAL_UNLOCK, CloudSaving.DAILY_ARTIFACT_RESET, 3);

    /// <summary>In seconds.</summary>
    public float unlockDuration = 7200;
    public Button chestButton;
    public Entity freeChestButton, sleeps;
    public Label buttonText, countChestText;
    public OpeningChest skeletonGraphicGoldcChest;

    public State state;
    public DateTime unlockEndTime;
    public bool isInit;

    private int _shownSecond = -1;

    public int totalUnlock => UnlocksToday.Left;

    protected override void Created() => Instance = this;

    protected override void Started()
    {
        InitCloud();
        Initialize();
        isInit = true;
    }

    protected override void AppPaused(bool paused)
    {
        if (!paused && isInit)
            Initialize();
    }

    protected override void Frame()
    {
        if (state != State.Unlocking)
            return;
        var remaining = unlockEndTime - GameTime.UtcNow;
        if (remaining <= TimeSpan.Zero)
            ChangeTo(State.Open);
        else if ((int)remaining.TotalSeconds != _shownSecond)
            UpdateTimerUI(remaining);
    }

    // ---- buttons ----

    public void OnChestButtonClicked()
    {
        if (state == State.Open)
            Open();
        else if (state == State.Unlock)
            Unlock();
    }

    public void OpenArtifactFree() => AdsController.Watch(QuangCaoType.Free_Artifact, RewardArtifactChestFree);

    public void RewardArtifactChestFree()
    {
        // It may have woken while he watched.
        if (state is State.Unlocking or State.Open)
            GoldChestPlayAnim();
    }

    public void Unlock()
    {
        Sleep();
        UnlocksToday.Use();
        ChangeTo(State.Unlocking);
    }

    private void Sleep()
    {
        unlockEndTime = GameTime.UtcNow.AddSeconds(unlockDuration);
        CloudSaving.SetString(CloudSaving.ARTIFACT_CHEST_TIME_UNLOCK, unlockEndTime.ToString("O", CultureInfo.InvariantCulture));
    }

    public void Open() => GoldChestPlayAnim();

    // ---- opening ----

    public void GoldChestPlayAnim() => skeletonGraphicGoldcChest.Play();

    /// <summary>Only now is it empty: who leaves while it opens finds it as it was.</summary>
    public void OnGoldChestAnimationComplete()
    {
        GiveReward();
        CloudSaving.SetString(CloudSaving.ARTIFACT_CHEST_TIME_UNLOCK, "");
        ChangeTo(Idle);
    }

    public void GiveReward()
    {
        Log.Info("Give Chest Reward");
        ReceiveItemManager.Instance.artifactRollManager.RollArtifactFragments();
    }

    // ---- its state ----

    private State Idle => totalUnlock > 0 ? State.Unlock : State.SoldOut;

    public void InitCloud() => UnlocksToday.Renew();

    public void Initialize()
    {
        var saved = CloudSaving.GetString(CloudSaving.ARTIFACT_CHEST_TIME_UNLOCK);
        if (string.IsNullOrEmpty(saved))
        {
            ChangeTo(Idle);
            return;
        }
        if (!DateTime.TryParseExact(saved, "O", CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind, out var end))
        {
            Log.Warn("Invalid chest save data: " + saved);
            ChangeTo(Idle);
            return;
        }
        unlockEndTime = end.ToUniversalTime();
        // It was woken by a clock that went ahead.
        if (unlockEndTime > GameTime.UtcNow.AddSeconds(unlockDuration))
            Sleep();
        ChangeTo(GameTime.UtcNow >= unlockEndTime ? State.Open : State.Unlocking);
    }

    private void ChangeTo(State next)
    {
        state = next;
        UpdateUI();
    }

    public void UpdateUI()
    {
        chestButton.Entity.Active = state != State.SoldOut;
        sleeps.Active = state == State.SoldOut;
        chestButton.Usable = state != State.Unlocking;
        // The first one of a day.
        freeChestButton.Active = state == State.Unlocking && totalUnlock == UnlocksToday.Full - 1;
        skeletonGraphicGoldcChest.calls = state == State.Open;
        countChestText.Text = $"Total Unlock: {totalUnlock}/{UnlocksToday.Full}";
        _shownSecond = -1;
        if (state != State.Unlocking)
            buttonText.Text = state == State.Open ? "Open" : "Unlock";
    }

    public void UpdateTimerUI(TimeSpan remaining)
    {
        _shownSecond = (int)remaining.TotalSeconds;
        buttonText.Text = $"{(int)remaining.TotalHours:00}:{remaining.Minutes:00}:{remaining.Seconds:00}";
    }
}
