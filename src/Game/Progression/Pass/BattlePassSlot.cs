namespace Duskfable.Game;

/// <summary>A level of the battle pass.</summary>
public class BattlePassSlot : LevelSlot
{
    protected override void Press(int track)
    {
        switch (track)
        {
            case 0: BattlePass.instance.NormalBattlePassButton(currentIndex); break;
            case 1: BattlePass.instance.PremiumBattlePassButton(currentIndex); break;
            default: BattlePass.instance.SuperPremiumBattlePassButton(currentIndex); break;
        }
    }
}
