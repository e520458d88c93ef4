namespace Duskfable.Game;

/// <summary>The battle pass.</summary>
[Shell]
public partial class BattlePass : Component
{
    public static BattlePass instance;

    public void RewardBuyBattlePassPremium() { }
}
