namespace Duskfable.Game;

/// <summary>The sign over somebody's head: red for a new quest, jade for one to hand in.</summary>
public class QuestMarkerPresenter : Component
{
    public QuestNPC questNpc;
    public Entity availableMarker, turnInMarker;

    private QuestController? _quests;

    protected override void Started() => RefreshMarker();

    protected override void Disabled()
    {
        _quests?.QuestChanged -= OnQuestChanged;
        _quests = null;
    }

    public void RefreshMarker()
    {
        if (_quests != QuestController.Instance)
        {
            _quests?.QuestChanged -= OnQuestChanged;
            _quests = QuestController.Instance.Alive();
            _quests?.QuestChanged += OnQuestChanged;
        }
        var state = _quests?.GetQuestMarkerState(questNpc.QId, questNpc.actorId) ?? QuestMarkerState.None;
        availableMarker.Active = state == QuestMarkerState.Available;
        turnInMarker.Active = state == QuestMarkerState.TurnIn;
    }

    private void OnQuestChanged(int changed)
    {
        if (changed < 0 || changed == questNpc.QId)
            RefreshMarker();
    }
}
