namespace Duskfable.Game;

/// <summary>A file of the folder data/quests: one quest or several small ones, with what their people say.</summary>
public class QuestFile
{
    public QuestDefinition? definition;
    public List<QuestDefinition> definitions = [];
    public List<DialogueSequence> sequences = [];

    public IEnumerable<QuestDefinition> Quests => definition is null ? definitions : definitions.Prepend(definition);

    /// <summary>Puts the talks in the places where they are named.</summary>
    public void Link()
    {
        foreach (var sequence in sequences)
            foreach (var choice in sequence.choices)
                choice.nextSequence = Find(choice.nextSequence, $"the answer \"{choice.text}\" of \"{sequence.name}\"");
        foreach (var quest in Quests)
        {
            Link(quest, quest.defaultCompletedDialogues);
            Link(quest, quest.failedDialogues);
            foreach (var stage in quest.stages)
                Link(quest, stage.dialogues);
            foreach (var outcome in quest.outcomes)
                Link(quest, outcome.completedDialogues);
        }
    }

    private void Link(QuestDefinition quest, List<QuestActorDialogue> dialogues)
    {
        foreach (var dialogue in dialogues)
            dialogue.sequence = Find(dialogue.sequence, $"{dialogue.actorId} in quest {quest.questId}");
    }

    private DialogueSequence? Find(DialogueSequence? named, string place)
    {
        if (named is null)
            return null;
        return sequences.Find(sequence => sequence.name == named.name)
            ?? throw new FormatException($"There is no sequence \"{named.name}\" for {place}: write it below \"sequences\", or mend the name.");
    }
}
