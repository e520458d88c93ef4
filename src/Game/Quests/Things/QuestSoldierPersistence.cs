namespace Duskfable.Game;

/// <summary>
/// Somebody whom a quest wants beaten: he is there only while it asks for him, and once beaten he stays away. The enemy stands below this
/// holder, which is always there, and tells his death to <see cref="ReportDeath"/>.
/// </summary>
public class QuestSoldierPersistence : Component
{
    public int questId = 103;
    public string stageId = "FightSoldiers", objectiveId = "KillSoldier01", targetId = "Q103_Soldier01";
    public Entity enemyRoot;
    /// <summary>Seconds of game time in which he may fall before he counts.</summary>
    public float deathReportDelay = 1.5f;

    private Routine? _deathRoutine;

    private bool DeathPending => _deathRoutine is not null;

    protected override void Enabled() => Refresh();
    protected override void Frame() => Refresh();

    protected override void Disabled()
    {
        Stop(_deathRoutine);
        _deathRoutine = null;
    }

    public void Refresh()
    {
        if (DeathPending || enemyRoot == null)
            return;
        if (QuestCollectible.IsBelow(enemyRoot, Entity))
        {
            enemyRoot.Active = CanReportDeath();
            return;
        }
        Log.Error("Assign a child enemy, not the soldier holder.", this);
        Running = false;
    }

    public bool CanReportDeath() =>
        QuestController.Instance is { } quests
        && quests.GetState(questId) == QuestState.Active
        && quests.GetCurrentStageId(questId) == stageId
        && quests.GetObjectiveProgress(questId, stageId, objectiveId) <= 0;

    public void ReportDeath()
    {
        if (DeathPending || !CanReportDeath())
            return;
        if (deathReportDelay <= 0)
            CommitDeath();
        else if (Running && Entity.ActiveInScene)
            _deathRoutine = Run(ReportLater());
        else
            Log.Warn("Keep the soldier holder active for delayed ReportDeath.", this);
    }

    public void CommitDeath()
    {
        if (CanReportDeath())
            QuestController.Instance.ReportForQuest(questId, QuestObjectiveType.Kill, targetId, 1);
    }

    private IEnumerator<Wait> ReportLater()
    {
        yield return Wait.Seconds(deathReportDelay);
        CommitDeath();
        _deathRoutine = null;
        Refresh();
    }
}
