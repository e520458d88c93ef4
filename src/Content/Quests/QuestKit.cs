namespace Duskfable.Content;

/// <summary>What a stage with people needs: the quests, their two ways to talk, the journal, and the sheet with rewards.</summary>
internal static class QuestKit
{
    public static void Place()
    {
        var quests = new QuestController { questDatabase = Assets.Get<QuestDatabase>(QuestFiles.Quests)! };
        Scene.Add(Dialogue.Build(quests));
        Scene.Add(Speech.Build(quests));
        Scene.Add(Speech.Hint());
        Scene.Add(new Entity("Quests").With(quests, ThingKit.Sound("quest-accepted")));
        Scene.Add(Errands.Build());
        Scene.Add(Rewards.Build());
    }
}
