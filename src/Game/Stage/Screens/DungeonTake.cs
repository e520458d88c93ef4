namespace Duskfable.Game;

/// <summary>On the board at a dungeon's end: what the run has brought, and whether it can be doubled and played again.</summary>
public class DungeonTake : Component
{
    public MainEventsLog Stage;
    public Label amount;
    public Entity gold, material, twice, again;

    private int _shown = -1;

    protected override void Enabled()
    {
        gold.Active = Stage.IsGoldDungeon;
        material.Active = !Stage.IsGoldDungeon;
        again.Active = Stage.Dungeon!.currentTotalTry > 0;
    }

    protected override void Frame()
    {
        var rewards = ReceiveItemManager.Instance;
        var brought = Stage.IsGoldDungeon ? rewards.totalGoldReceive : rewards.randomMaterial.Sum();
        twice.Active = brought > 0 && !rewards.IsDoubled;
        if (brought == _shown)
            return;
        _shown = brought;
        amount.Text = $"{brought}";
    }

    /// <summary>
    /// The second run of a day is paid with a short play, as at the menu's door. On quiet days there are none, and he just runs again.
    /// </summary>
    public void RunAgain()
    {
        if (AdsController.IsNoAdsActive())
            Stage.Restart();
        else
            Stage.RestartAdsDungeon();
    }

    /// <summary>Doubles the take for an advertisement.</summary>
    public void Double() => Stage.Dungeon!.ShowAdsDoubleReward();
}
