namespace Duskfable.Game;

/// <summary>The ink that O-Toki asks for.</summary>
public class Q204InkVisibility : QuestCollectible
{
    public Entity inkRoot { get => root; set => root = value; }

    public Q204InkVisibility()
    {
        questId = 204;
        stageId = "FindSupplies";
        objectiveId = "CollectInk";
        returnStageId = "ReturnToOToki";
    }
}
