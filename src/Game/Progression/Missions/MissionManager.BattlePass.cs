namespace Duskfable.Game;

/// <summary>How far the battle pass has come. Its season and its rewards belong to <see cref="BattlePass"/>.</summary>
public partial class MissionManager
{
    public const string BATTLE_PASS_LEVEL = "battlePassLevel";
    public const string BATTLE_PASS_EXP = "battlePassExperience";
    public const string BATTLE_PASS_EXTRA_LEVEL_REWARD = "battlePassExtraRewardLevel";

    /// <summary>0 before the first season. Above the levels of the tracks every gain gives an extra reward, not only a new level.</summary>
    public int battlePassLevel;
    /// <summary>Towards the next level.</summary>
    public int battlePassExp;
    /// <summary>Extra rewards that wait in the treasure.</summary>
    public int currentTotalExtraReward;

    public void IncreaseBattlePassEXP(int amount)
    {
        if (battlePassLevel >= BattlePass.HighestLevel)
            return;
        battlePassExp += amount;
        var isLevelUp = battlePassExp >= BattlePass.MAX_EXP_LEVEL_BATTLEPASS;
        if (isLevelUp)
        {
            battlePassLevel++;
            battlePassExp -= BattlePass.MAX_EXP_LEVEL_BATTLEPASS;
        }
        var isBeyond = battlePassLevel > BattlePass.MAX_LEVEL_BATTLEPASS;
        if (isBeyond)
            currentTotalExtraReward++;
        SaveBattlePassData();
        BattlePass.Instance?.RefreshBattlePassLevelUI(isLevelUp && !isBeyond);
    }

    /// <summary>Each season begins with a level for free.</summary>
    public void IncreaseBattlePassLevelFirstTime()
    {
        if (battlePassLevel < BattlePass.MAX_LEVEL_BATTLEPASS)
            battlePassLevel++;
        SaveBattlePassData();
        BattlePass.Instance?.RefreshBattlePassLevelUI(true);
    }

    /// <summary>A new season.</summary>
    public void ResetBattlePass()
    {
        battlePassLevel = battlePassExp = currentTotalExtraReward = 0;
        SaveBattlePassData();
    }

    public void SaveBattlePassData()
    {
        CloudSaving.SetInt(BATTLE_PASS_LEVEL, battlePassLevel);
        CloudSaving.SetInt(BATTLE_PASS_EXP, battlePassExp);
        CloudSaving.SetInt(BATTLE_PASS_EXTRA_LEVEL_REWARD, currentTotalExtraReward);
    }

    private void LoadBattlePassData()
    {
        if (!CloudSaving.GetBool(CloudSaving.IS_CHECK_FIRST_TIME_BATTLEPASS))
        {
            ResetBattlePass();
            return;
        }
        battlePassLevel = CloudSaving.GetInt(BATTLE_PASS_LEVEL);
        battlePassExp = CloudSaving.GetInt(BATTLE_PASS_EXP);
        currentTotalExtraReward = CloudSaving.GetInt(BATTLE_PASS_EXTRA_LEVEL_REWARD);
    }
}
