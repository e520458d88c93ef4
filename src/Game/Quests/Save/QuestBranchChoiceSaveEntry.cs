namespace Duskfable.Game;

/// <summary>Which way the player chose in a stage of a quest.</summary>
public class QuestBranchChoiceSaveEntry
{
    public string stageId = "";
    public string branchTag = "";
}
