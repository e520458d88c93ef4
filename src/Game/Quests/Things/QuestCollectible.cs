namespace Duskfable.Game;

/// <summary>Shows what a quest collects until it has been collected. The thing lies below this holder, which is always there.</summary>
public class QuestCollectible : Component
{
    public int questId;
    public string stageId = "", objectiveId = "";
    /// <summary>The stage at which the quest goes on when all is found: from there on the thing is gone in any case.</summary>
    public string returnStageId = "";
    public Entity root;

    private readonly QuestListener _quests;
    private QuestController? _known;
    private bool _dirty = true, _visible = true;

    public QuestCollectible() => _quests = new QuestListener(OnQuestChanged);

    protected virtual string WrongRoot => "Place this component on an active parent holder and assign its collectible child.";

    protected override void Enabled() => _dirty = true;
    protected override void Disabled() => _quests.Unbind();

    protected override void LateFrame()
    {
        _quests.Bind();
        if (_quests.Quests is not { } quests || root == null)
            return;
        if (!IsBelow(root, Entity))
        {
            Log.Error(WrongRoot, this);
            Running = false;
            return;
        }
        if (_dirty || _known != quests)
            _visible = IsOpen(quests);
        _known = quests;
        _dirty = false;
        root.Active = _visible;
    }

    /// <summary>True for children and what is further down.</summary>
    internal static bool IsBelow(Entity thing, Entity holder)
    {
        for (var above = thing.Parent; above is not null; above = above.Parent)
            if (above == holder)
                return true;
        return false;
    }

    private bool IsOpen(QuestController quests) =>
        quests.GetObjectiveProgress(questId, stageId, objectiveId) <= 0
        && quests.GetState(questId) != QuestState.Completed
        && (returnStageId.Length == 0 || quests.GetCurrentStageId(questId) != returnStageId);

    private void OnQuestChanged(int changed) => _dirty |= changed == questId || changed < 0;
}
