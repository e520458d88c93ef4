namespace Duskfable.Content;

/// <summary>Tells what a map says of the quests that they don't know: otherwise somebody would be silent, or a thing never come.</summary>
internal sealed class QuestNames : Component, IAfterLoad
{
    private static QuestDatabase Quests => Assets.Get<QuestDatabase>(QuestFiles.Quests)!;

    void IAfterLoad.AfterLoad()
    {
        foreach (var thing in Entity.GetAll<Component>())
            Check(thing);
    }

    private static void Check(Component thing)
    {
        switch (thing)
        {
            case QuestNPC { QId: 0, actorId.Length: > 0 } npc:
                throw new FormatException($"\"{npc.actorId}\" speaks for no quest: set its number as QId");
            case QuestNPC { QId: not 0 } npc:
                Expect(npc.actorId, $"quest {npc.QId} has no actor", Quest(npc.QId).actors.Select(actor => actor.id));
                break;
            case QuestWorldObject change:
                ExpectChange(change.objectId);
                break;
            case QuestRace race:
                Stage(race.questId, race.stageId);
                break;
            case QuestSecondTry again:
                Quest(again.questId);
                break;
            case QuestCollectible piece:
                Objective(piece.questId, piece.stageId, piece.objectiveId);
                break;
            case QuestSoldierPersistence soldier:
                Expect(soldier.targetId, $"{soldier.objectiveId} doesn't ask for", [Objective(soldier.questId, soldier.stageId, soldier.objectiveId).targetId]);
                break;
            case QuestObjectiveReporter { questId: not 0 } report:
                Expect(report.targetId, $"quest {report.questId} doesn't ask for",
                    Quest(report.questId).stages.SelectMany(stage => stage.objectives).Select(objective => objective.targetId));
                break;
        }
    }

    /// <summary>Something that a quest shows or hides.</summary>
    public static void ExpectChange(string objectId) => Expect(objectId, "no quest changes", Quests.quests.SelectMany(
        quest => quest.stages.SelectMany(stage => stage.worldChanges)
            .Concat(quest.outcomes.SelectMany(end => end.worldChanges)).Concat(quest.defaultWorldChanges)).Select(change => change.objectId));

    private static QuestDefinition Quest(int id) =>
        Quests.GetQuest(id) ?? throw new KeyNotFoundException($"there is no quest {id} in data/quests");

    private static QuestStageDefinition Stage(int quest, string id)
    {
        var stages = Quest(quest).stages;
        Expect(id, $"quest {quest} has no stage", stages.Select(stage => stage.id));
        return stages.Find(stage => stage.id == id)!;
    }

    private static QuestObjectiveDefinition Objective(int quest, string stage, string id)
    {
        var objectives = Stage(quest, stage).objectives;
        Expect(id, $"{stage} of quest {quest} has no objective", objectives.Select(objective => objective.id));
        return objectives.Find(objective => objective.id == id)!;
    }

    /// <summary>To the letter, as quests write each other's names, too.</summary>
    private static void Expect(string name, string mistake, IEnumerable<string> known)
    {
        if (!known.Contains(name))
            throw new KeyNotFoundException($"{mistake} \"{name}\"{Spelling.HintOrAll(name, [.. known.Distinct()])}");
    }
}
