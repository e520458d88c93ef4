namespace Duskfable.Game;

/// <summary>How far an objective of a quest is.</summary>
public class QuestObjectiveSaveEntry
{
    public string stageId = "";
    public string objectiveId = "";
    public int progress;
}
