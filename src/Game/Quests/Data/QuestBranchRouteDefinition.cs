namespace Duskfable.Game;

/// <summary>Where a quest goes after an answer.</summary>
public class QuestBranchRouteDefinition
{
    public string branchTag = "", nextStageId = "";
    public bool completeQuest;
    public string outcomeId = "";
}
