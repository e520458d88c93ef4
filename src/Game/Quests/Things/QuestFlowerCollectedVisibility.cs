namespace Duskfable.Game;

/// <summary>A flower for Gensai. The seven differ in their objective.</summary>
public class QuestFlowerCollectedVisibility : QuestCollectible
{
    public Entity flowerRoot { get => root; set => root = value; }

    public QuestFlowerCollectedVisibility()
    {
        questId = 102;
        stageId = "FindFlowers";
        objectiveId = "CollectKomakusa";
        returnStageId = "ReturnToGensai";
    }

    protected override string WrongRoot => "Place this component on an active parent holder and assign its flower child.";
}
