namespace Duskfable.Content;

/// <summary>Brings the quests with it where somebody or something in a stage belongs to one.</summary>
internal sealed class QuestsIfNeeded : Component
{
    protected override void Created()
    {
        if (Scene.First<QuestController>() is null && Scene.All<QuestNPC>(withInactive: true).Length + Scene.All<QuestWorldObject>(withInactive: true).Length > 0)
            QuestKit.Place(MainEventsLog.Instance);
    }
}
