namespace Duskfable.Game;

/// <summary>The progress of one quest.</summary>
public class QuestSaveEntry
{
    public int questId;
    public int state;
    public string stageId = "";
    public string outcomeId = "";
    public string level = "";
    public bool rewardClaimed;
    public List<QuestObjectiveSaveEntry> objectives = [];
    public List<QuestBranchChoiceSaveEntry> branchChoices = [];
}
