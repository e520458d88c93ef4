using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>A quest as its writer tells it. Nothing here changes while the game runs.</summary>
[Shared]
public class QuestDefinition
{
    /// <summary>What log lines call it: its file and its title.</summary>
    public string Name { get; set; } = "";

    public int questId = 1;
    public string questTitle = "", description = "";
    public QuestContentMode contentMode;
    public QuestJournalMode journalMode;
    public List<QuestActorDefinition> actors = [];
    /// <summary>The character whom the player gets to know by it.</summary>
    [JsonConverter(typeof(ProfileByName))]
    public NPCProfileData? profile;
    /// <summary>The stages in their order; the quest begins in the first one.</summary>
    public List<QuestStageDefinition> stages = [];
    public List<QuestActorDialogue> defaultCompletedDialogues = [], failedDialogues = [];
    public List<QuestWorldStateChange> defaultWorldChanges = [];
    public List<QuestRewardDefinition> defaultRewards = [];
    public bool showDefaultRewardPopup = true;
    public List<QuestOutcomeDefinition> outcomes = [];

    /// <summary>Who says what, in all stages and after all ends.</summary>
    public IEnumerable<QuestActorDialogue> AllDialogues => stages.SelectMany(stage => stage.dialogues)
        .Concat(outcomes.SelectMany(outcome => outcome.completedDialogues)).Concat(defaultCompletedDialogues).Concat(failedDialogues);

    public QuestStageDefinition? GetFirstStage() => stages.Count > 0 ? stages[0] : null;

    public QuestStageDefinition? GetStage(string stageId) =>
        string.IsNullOrWhiteSpace(stageId) ? GetFirstStage() : stages.Find(stage => QuestIds.Same(stage.id, stageId));

    public QuestOutcomeDefinition? GetOutcome(string outcomeId) => QuestIds.Find(outcomes, outcomeId, static outcome => outcome.id);
    public QuestActorDefinition? GetActor(string actorId) => QuestIds.Find(actors, actorId, static actor => actor.id);
    public bool HasActor(string actorId) => GetActor(actorId) is not null;

    public List<QuestRewardDefinition> GetRewards(string outcomeId, out bool showRewardPopup)
    {
        var outcome = GetOutcome(outcomeId);
        showRewardPopup = outcome?.showRewardPopup ?? showDefaultRewardPopup;
        return outcome?.rewards ?? defaultRewards;
    }

    /// <summary>What an actor says as things stand.</summary>
    public DialogueSequence? GetDialogue(string actorId, QuestState state, string stageId, string outcomeId) => state switch
    {
        QuestState.Failed => FindDialogue(failedDialogues, actorId),
        QuestState.Completed => GetOutcome(outcomeId)?.GetCompletedDialogue(actorId) ?? FindDialogue(defaultCompletedDialogues, actorId),
        _ => GetStage(stageId)?.GetDialogue(actorId),
    };

    public static DialogueSequence? FindDialogue(List<QuestActorDialogue> dialogues, string actorId) =>
        QuestIds.Find(dialogues, actorId, static dialogue => dialogue.actorId)?.sequence;
}
