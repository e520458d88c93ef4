namespace Duskfable.Content;

/// <summary>For stages of maps: brings the quests with it where somebody or something on the maps belongs to one.</summary>
internal sealed class QuestsIfNeeded : Component
{
    protected override void Created()
    {
        if (Scene.All<QuestNPC>(withInactive: true).Length + Scene.All<QuestWorldObject>(withInactive: true).Length > 0)
            QuestKit.Place();
    }
}
