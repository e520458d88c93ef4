using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>An answer, the way it leads, and what is said to it.</summary>
public class DialogueChoice
{
    public string text = "", branchTag = "";
    [JsonConverter(typeof(SequenceByName))]
    public DialogueSequence? nextSequence;
}
