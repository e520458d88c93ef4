namespace Duskfable.Game;

/// <summary>The sign over somebody's head: one for a new quest, another for one to hand in.</summary>
public class QuestMarkerPresenter : Component
{
    /// <summary>Whose signs these are; whoever stands on the same thing, if nobody is set.</summary>
    public QuestNPC? questNpc;
    /// <summary>Where the signs hang; without it they hang on this thing.</summary>
    public Transform? markerAnchor;
    public Entity? availableMarkerTemplate, turnInMarkerTemplate;

    private readonly QuestListener _quests;
    private Entity? _availableMarker, _turnInMarker;

    public QuestMarkerPresenter() => _quests = new QuestListener(OnQuestChanged);

    protected override void Enabled() => RefreshMarker();
    protected override void Started() => RefreshMarker();
    protected override void Disabled() => _quests.Unbind();

    public void RefreshMarker()
    {
        questNpc = questNpc.Alive() ?? Get<QuestNPC>();
        _quests.Bind();
        EnsureInstances();
        var state = questNpc is { } npc ? _quests.Quests?.GetQuestMarkerState(npc.QId, npc.actorId) : null;
        _availableMarker?.Active = state == QuestMarkerState.Available;
        _turnInMarker?.Active = state == QuestMarkerState.TurnIn;
    }

    public void EnsureInstances()
    {
        _availableMarker = _availableMarker.Alive() ?? Hang(availableMarkerTemplate);
        _turnInMarker = _turnInMarker.Alive() ?? Hang(turnInMarkerTemplate);
    }

    private Entity? Hang(Entity? template)
    {
        if (template is null)
            return null;
        var marker = Scene.Copy(template, (markerAnchor.Alive() ?? Transform).Entity);
        marker.Name = template.Name + "_Runtime";
        marker.Active = false;
        return marker;
    }

    private void OnQuestChanged(int changedQuestId)
    {
        if (changedQuestId < 0 || questNpc is null || changedQuestId == questNpc.QId)
            RefreshMarker();
    }
}
