namespace Duskfable.Game;

/// <summary>On the board at a dungeon's end: what the run has brought, and whether it can be doubled and played again.</summary>
public class DungeonTake : Component
{
    public MainEventsLog stage;
    public Label amount;
    public Entity gold, material, twice, again;

    private int _shown = -1;

    protected override void Enabled()
    {
        gold.Active = stage.IsGoldDungeon;
        material.Active = !stage.IsGoldDungeon;
        again.Active = stage.Dungeon!.currentTotalTry > 0;
    }

    protected override void Frame()
    {
        var rewards = ReceiveItemManager.Instance;
        var brought = stage.IsGoldDungeon ? rewards.totalGoldReceive : rewards.randomMaterial.Sum();
        twice.Active = brought > 0 && !rewards.IsDoubled;
        if (brought == _shown)
            return;
        _shown = brought;
        amount.Text = $"{brought:N0}";
    }

    /// <summary>Doubles the take for an advertisement.</summary>
    public void Double() => stage.Dungeon!.ShowAdsDoubleReward();
}
