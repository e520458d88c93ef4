namespace Duskfable.Game;

/// <summary>The sign over somebody's head: red for a new quest, jade for one to hand in.</summary>
public class QuestMarkerPresenter : Component
{
    public QuestNPC questNpc;
    public Entity availableMarker, turnInMarker;

    private readonly QuestListener _quests;

    public QuestMarkerPresenter() => _quests = new QuestListener(OnQuestChanged);

    protected override void Enabled() => RefreshMarker();
    protected override void Started() => RefreshMarker();
    protected override void Disabled() => _quests.Unbind();

    public void RefreshMarker()
    {
        _quests.Bind();
        var state = _quests.Quests?.GetQuestMarkerState(questNpc.QId, questNpc.actorId) ?? QuestMarkerState.None;
        availableMarker.Active = state == QuestMarkerState.Available;
        turnInMarker.Active = state == QuestMarkerState.TurnIn;
    }

    private void OnQuestChanged(int changedQuestId)
    {
        if (changedQuestId < 0 || changedQuestId == questNpc.QId)
            RefreshMarker();
    }
}
