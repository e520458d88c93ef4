namespace Duskfable.Game;

/// <summary>One way in which a quest can end.</summary>
public class QuestOutcomeDefinition
{
    public string id = "";
    public List<QuestActorDialogue> completedDialogues = [];
    public List<QuestWorldStateChange> worldChanges = [];
    public List<QuestRewardDefinition> rewards = [];
    public bool showRewardPopup = true;

    public DialogueSequence? GetCompletedDialogue(string actorId) => QuestDefinition.FindDialogue(completedDialogues, actorId);
}
