namespace Duskfable.Game;

/// <summary>
/// The endless run: a track of level pieces in a new order each time. Every checkpoint on the way is worth material at the end.
/// </summary>
public class InfiniteRunManager : Component
{
    private const int Pieces = 8;

    public static InfiniteRunManager instance;

    public List<Entity> modules = [];
    public float distanceModules = 60, startPositionX;
    /// <summary>One for the start, and one for each passed.</summary>
    public int currentCheckPoint;
    public Entity popUpHoiSinh;
    public bool isHoiSinh;
    public int currentTotalTry, currentLevel;
    /// <summary>Material for a checkpoint, by chapter.</summary>
    public int[] materialModule = [1, 2, 3, 4, 5];

    protected override void Created()
    {
        currentCheckPoint = 1;
        instance = this;
    }

    protected override void Started()
    {
        currentLevel = Math.Clamp(CloudSaving.GetInt(CloudSaving.CHAPTER_PROGRESS), 0, materialModule.Length - 1);
        currentTotalTry = CloudSaving.GetInt(CloudSaving.DAILY_RUNNER_DUNGEON_TOTAL);
        for (var n = modules.Count; n > 1; n--)
        {
            var k = Rng.Int(0, n);
            (modules[k], modules[n - 1]) = (modules[n - 1], modules[k]);
        }
        for (var k = 0; k < Math.Min(Pieces, modules.Count); k++)
        {
            modules[k].Transform.Position = new Vector3(startPositionX + distanceModules * k, 0, 0);
            modules[k].Active = true;
        }
    }

    public int GetRunnerMaterial() => currentCheckPoint * materialModule[currentLevel];
    public void CheckPoint() => currentCheckPoint++;
    public void InitButton() { }

    /// <summary>One revive for an advertisement; the next last death ends the run.</summary>
    public void OpenHoiSinhPopUp()
    {
        if (isHoiSinh)
            MainEventsLog.Instance.NhanThuongDungeon();
        else
            popUpHoiSinh.Active = true;
    }

    public void WatchAdsHoiSinh()
    {
        if (AdsController.Instance.Alive() is { } ads)
            ads.ShowRewardedAdWithPlacement(QuangCaoType.Run_Dungeon_HoiSinh);
        else
            RewardWatchAdsHoiSinh();
    }

    public void RewardWatchAdsHoiSinh()
    {
        MainEventsLog.Instance.hoisinh1mang();
        popUpHoiSinh.Active = false;
        isHoiSinh = true;
    }

    public void NoThanksWatchAdsHoiSinh()
    {
        MainEventsLog.Instance.NhanThuongDungeon();
        popUpHoiSinh.Active = false;
    }

    public void ShowAdsDoubleReward()
    {
        if (AdsController.Instance.Alive() is { } ads)
            ads.ShowRewardedAdWithPlacement(QuangCaoType.Double_Run_Dungeon);
        else
            ReceiveItemManager.Instance.DoubleOnlyMaterialReward();
    }
}
