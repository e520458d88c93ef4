namespace Duskfable.Game;

/// <summary>The paper that O-Toki asks for.</summary>
public class Q204PaperVisibility : QuestCollectible
{
    public Entity paperRoot { get => root; set => root = value; }

    public Q204PaperVisibility()
    {
        questId = 204;
        stageId = "FindSupplies";
        objectiveId = "CollectPaper";
        returnStageId = "ReturnToOToki";
    }
}
