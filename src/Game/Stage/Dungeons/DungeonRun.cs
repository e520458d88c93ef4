namespace Duskfable.Game;

/// <summary>What both dungeons have in common: a few runs a day, and advertisements that revive the hero and double the reward.</summary>
public abstract class DungeonRun : Component
{
    public Entity? popUpHoiSinh;
    /// <summary>The revive ("hồi sinh") is used.</summary>
    public bool isHoiSinh;
    /// <summary>Runs that were left today when this one began.</summary>
    public int currentTotalTry;

    /// <summary>The entry of the save that counts the runs of the day.</summary>
    public abstract string Entry { get; }
    /// <summary>What the advertisements pay for.</summary>
    public abstract (QuangCaoType AnotherRun, QuangCaoType Revive, QuangCaoType Double) Plays { get; }

    protected override void Started() => currentTotalTry = CloudSaving.GetInt(Entry);

    /// <summary>The hero has lost his last life.</summary>
    public abstract void OpenHoiSinhPopUp();

    public void WatchAdsHoiSinh() => AdsController.Watch(Plays.Revive, RewardWatchAdsHoiSinh);
    public void ShowAdsDoubleReward() => AdsController.Watch(Plays.Double, DoubleReward);

    public void RewardWatchAdsHoiSinh()
    {
        MainEventsLog.Instance.hoisinh1mang();
        Optional.Hide(popUpHoiSinh);
        isHoiSinh = true;
    }

    public void NoThanksWatchAdsHoiSinh()
    {
        MainEventsLog.Instance.NhanThuongDungeon();
        Optional.Hide(popUpHoiSinh);
    }

    protected abstract void DoubleReward();

    /// <summary>The chapter that the player has reached, as a place in lists as long as this one.</summary>
    protected static int ChapterIn(int[] list) => Math.Clamp(CloudSaving.GetInt(CloudSaving.CHAPTER_PROGRESS), 0, list.Length - 1);
}
