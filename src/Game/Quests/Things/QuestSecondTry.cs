namespace Duskfable.Game;

/// <summary>Whoever has failed an errand may ask for it again when he comes back.</summary>
public class QuestSecondTry : Component
{
    public int questId;

    protected override void Started()
    {
        if (QuestController.Instance is { } quests && quests.GetState(questId) == QuestState.Failed)
            quests.ResetQuest(questId);
    }
}
