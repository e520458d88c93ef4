namespace Duskfable.Game;

/// <summary>A pack that can be bought a few times a day.</summary>
public class DailyPackageManager : PackManager
{
    private static readonly string[] DayFlags =
    [
        CloudSaving.DAILY_PACKAGE_ONE_RESET, CloudSaving.DAILY_PACKAGE_TWO_RESET, CloudSaving.DAILY_PACKAGE_THREE_RESET,
        CloudSaving.DAILY_PACKAGE_FOUR_RESET, CloudSaving.DAILY_PACKAGE_FIVE_RESET,
    ];

    public DailyPackageEnum packageEnum;
    public int totalTimeToUse = 3;

    private DailyCount _left;

    public int currentTimeToUse => _left.Left;

    protected override void Started()
    {
        _left = new DailyCount($"dailyPack{packageEnum}Left", DayFlags[(int)packageEnum], totalTimeToUse);
        _left.Renew();
        base.Started();
        ShowLeft();
    }

    public override void BuyPack()
    {
        base.BuyPack();
        _left.Use();
        ShowLeft();
    }

    private void ShowLeft()
    {
        countDownTextPack.Text = $"Purchases left: {currentTimeToUse}";
        if (currentTimeToUse > 0)
            SetResetPackage();
        else
            SetPackageDisable();
    }
}
