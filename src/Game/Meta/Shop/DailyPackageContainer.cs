namespace Duskfable.Game;

/// <summary>The way from the store to the packs of the day.</summary>
public class DailyPackageContainer : Component
{
    public static DailyPackageContainer Instance { get => field.Alive()!; private set; }

    public DailyPackageManager dailyPackageOne, dailyPackageTwo, dailyPackageThree, dailyPackageFour, dailyPackageFive;

    protected override void Created() => Instance = this;
}
