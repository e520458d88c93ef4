namespace Duskfable.Game;

/// <summary>Shows what a quest collects until it has been collected. The thing lies below this holder, which is always there.</summary>
public class QuestCollectible : Component
{
    public int questId;
    public string stageId = "", objectiveId = "";
    public Entity root;

    private QuestController? _quests;

    protected override void LateFrame()
    {
        if (_quests == QuestController.Instance)
            return;
        _quests?.QuestChanged -= Refresh;
        _quests = QuestController.Instance.Alive();
        _quests?.QuestChanged += Refresh;
        Refresh(questId);
    }

    protected override void Disabled()
    {
        _quests?.QuestChanged -= Refresh;
        _quests = null;
    }

    private void Refresh(int changed)
    {
        if (_quests is { } quests && (changed == questId || changed < 0))
            root.Active = quests.GetState(questId) is QuestState.NotStarted or QuestState.Active
                && quests.GetObjectiveProgress(questId, stageId, objectiveId) <= 0;
    }
}
