namespace Duskfable.Game;

/// <summary>What the quests show and hide in the stages.</summary>
public partial class QuestController
{
    public void RefreshWorldObjects()
    {
        foreach (var thing in Scene.All<QuestWorldObject>(withInactive: true))
            ApplyWorldObject(thing);
    }

    /// <summary>The last rule in the order of the quests wins; without any, the thing is as it was placed.</summary>
    public void ApplyWorldObject(QuestWorldObject? worldObject)
    {
        if (worldObject is null)
            return;
        var desired = worldObject.defaultActive;
        foreach (var quest in questDatabase?.quests ?? [])
        {
            var state = GetState(quest.questId);
            if (state == QuestState.NotStarted)
                continue;
            if (CurrentStage(quest) is { } stage)
            {
                var entered = _enteredStagesThisScene.Contains(StageSceneKey(quest.questId, stage.id));
                ApplyWorldChanges(stage.worldChanges, entered, worldObject.objectId, ref desired);
            }
            if (state != QuestState.Completed)
                continue;
            var completed = _completedThisScene.Contains(quest.questId);
            ApplyWorldChanges(quest.defaultWorldChanges, completed, worldObject.objectId, ref desired);
            if (quest.GetOutcome(GetOutcome(quest.questId)) is { } outcome)
                ApplyWorldChanges(outcome.worldChanges, completed, worldObject.objectId, ref desired);
        }
        worldObject.Apply(desired);
    }

    private static void ApplyWorldChanges(
        List<QuestWorldStateChange> changes, bool deferUntilNextScene, string objectId, ref bool desired)
    {
        foreach (var change in changes)
        {
            var isDue = !change.applyOnNextSceneLoad || !deferUntilNextScene;
            if (isDue && QuestIds.Same(change.objectId, objectId))
                desired = change.active;
        }
    }
}
