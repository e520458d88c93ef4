using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>Who says what.</summary>
public class QuestActorDialogue
{
    public string actorId = "";
    [JsonConverter(typeof(SequenceByName))]
    public DialogueSequence? sequence;
}
