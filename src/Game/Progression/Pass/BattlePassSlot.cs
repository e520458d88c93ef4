namespace Duskfable.Game;

/// <summary>A level of the battle pass.</summary>
public class BattlePassSlot : LevelSlot
{
    protected override void Press(int track)
    {
        if (track == 0)
            BattlePass.instance.NormalBattlePassButton(currentIndex);
        else
            BattlePass.instance.PremiumBattlePassButton(currentIndex);
    }
}
