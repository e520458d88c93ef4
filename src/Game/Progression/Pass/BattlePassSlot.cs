namespace Duskfable.Game;

/// <summary>A level of the battle pass.</summary>
public class BattlePassSlot : LevelSlot
{
    protected override void Press(int track)
    {
        switch (track)
        {
            case 0: BattlePass.Instance.NormalBattlePassButton(currentIndex); break;
            case 1: BattlePass.Instance.PremiumBattlePassButton(currentIndex); break;
            default: BattlePass.Instance.SuperPremiumBattlePassButton(currentIndex); break;
        }
    }
}
