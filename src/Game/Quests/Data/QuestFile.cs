namespace Duskfable.Game;

/// <summary>A file of the folder data/quests: one quest or several small ones, what their people say, and whom one gets to know.</summary>
public class QuestFile
{
    private const string HeroName = "Minh";

    public QuestDefinition? definition;
    public List<QuestDefinition> definitions = [];
    public List<DialogueSequence> sequences = [];
    public NPCProfileData? profile;

    public IEnumerable<QuestDefinition> Quests => definition is null ? definitions : definitions.Prepend(definition);

    /// <summary>Puts talks and characters in the places where they are named.</summary>
    public void Link(string fileName)
    {
        foreach (var sequence in sequences)
        {
            if (sequence.namePlayer == "Player")
                sequence.namePlayer = HeroName;
            foreach (var choice in sequence.choices)
                choice.nextSequence = Find(choice.nextSequence, $"the answer \"{choice.text}\" of \"{sequence.name}\"");
        }
        foreach (var quest in Quests)
        {
            quest.Name = $"{fileName}, quest {quest.questId}";
            foreach (var dialogue in quest.AllDialogues)
                dialogue.sequence = Find(dialogue.sequence, $"{dialogue.actorId} in quest {quest.questId}");
            quest.profile = Find(quest.profile, quest.questId);
            if (quest.profile is { } known)
                known.sourceQuestId = quest.questId;
        }
    }

    private DialogueSequence? Find(DialogueSequence? named, string place)
    {
        if (named is null)
            return null;
        return sequences.Find(sequence => sequence.name == named.name)
            ?? throw new FormatException($"There is no sequence \"{named.name}\" for {place}: write it below \"sequences\", or mend the name.");
    }

    private NPCProfileData? Find(NPCProfileData? named, int questId)
    {
        if (named is not null && profile?.profileId != named.profileId)
            throw new FormatException($"There is no profile \"{named.profileId}\" for quest {questId}: write it below \"profile\", or mend the name.");
        return named is null ? null : profile;
    }
}
