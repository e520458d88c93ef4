namespace Duskfable.Content;

/// <summary>What a stage with people needs: the quests, their two ways to talk, the journal, and the sheet with rewards.</summary>
internal static class QuestKit
{
    /// <summary>For stages of maps: only where somebody or something on them belongs to a quest.</summary>
    public static void PlaceWhereNeeded()
    {
        if (Scene.All<QuestNPC>(withInactive: true).Length + Scene.All<QuestWorldObject>(withInactive: true).Length > 0)
            Place();
    }

    public static void Place()
    {
        var quests = new QuestController { questDatabase = Assets.Get<QuestDatabase>(QuestFiles.Quests)! };
        Scene.Add(Dialogue.Build(quests));
        Scene.Add(Speech.Build(quests));
        var (accepted, done) = (ThingKit.Sound("quest-accepted"), ThingKit.Sound("quest-done"));
        quests.onQuestStarted.Bind(accepted, nameof(AudioSource.Play));
        quests.onQuestCompleted.Bind(done, nameof(AudioSource.Play));
        Scene.Add(new Entity("Quests").With(quests).Holding(new Entity("accepted").With(accepted), new Entity("done").With(done)));
        Scene.Add(Errands.Build());
        Scene.Add(Rewards.Build());
    }
}
