namespace Duskfable.Content;

/// <summary>What every stage needs for its people and errands: the quests, their two ways to talk, the journal, and the sheet with rewards.</summary>
internal static class QuestKit
{
    public static void Place(MainEventsLog stage)
    {
        PlaceQuests();
        Scene.Add(Errands.Build(stage));
        Scene.Add(Rewards.Build());
        Scene.Add(Describer.Build());
    }

    /// <summary>They alone, for what is there or not as they have gone.</summary>
    public static void PlaceQuests()
    {
        var quests = new QuestController { questDatabase = Assets.Get<QuestDatabase>(QuestFiles.Quests)! };
        Scene.Add(Dialogue.Build(out quests.canvasController));
        Scene.Add(Speech.Build(quests));
        var accepted = ThingKit.Sound("quest-accepted");
        var done = ThingKit.Sound("quest-done");
        quests.onQuestStarted.Bind(accepted, nameof(AudioSource.Play));
        quests.onQuestCompleted.Bind(done, nameof(AudioSource.Play));
        Scene.Add(new Entity("Quests").With(quests).Holding(new Entity("accepted").With(accepted), new Entity("done").With(done)));
    }
}
