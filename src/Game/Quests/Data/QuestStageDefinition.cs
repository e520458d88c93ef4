namespace Duskfable.Game;

/// <summary>One step of a quest: what it asks for, what its people say meanwhile, and where it leads.</summary>
public class QuestStageDefinition
{
    public string id = "", journalText = "", journalObjectiveSummary = "";
    /// <summary>Whoever does what this stage asks for has begun the quest.</summary>
    public bool startsQuest;
    public List<QuestActorDialogue> dialogues = [];
    public QuestObjectiveMode objectiveMode;
    public List<QuestObjectiveDefinition> objectives = [];
    public List<QuestWorldStateChange> worldChanges = [];
    public List<QuestBranchRouteDefinition> branchRoutes = [];
    public bool isTurnInStage;
    public string nextStageId = "";
    public bool completeQuestWhenFinished;

    public QuestObjectiveDefinition? FindMatchingObjective(QuestObjectiveType type, string targetId) =>
        objectives.Find(objective => objective.Takes(type, targetId));

    public DialogueSequence? GetDialogue(string actorId) => QuestDefinition.FindDialogue(dialogues, actorId);

    public QuestBranchRouteDefinition? GetBranchRoute(string branchTag) =>
        QuestIds.Find(branchRoutes, branchTag, static route => route.branchTag);
}
