namespace Duskfable.Content;

/// <summary>Places the quests where nobody has yet, also in a stage without people: what was promised can be looked up in each.</summary>
internal sealed class QuestsIfNeeded : Component
{
    protected override void Created()
    {
        if (Scene.First<QuestController>() is null)
            QuestKit.Place(MainEventsLog.Instance);
    }
}
