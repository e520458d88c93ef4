using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>A talk: its lines, or several sets of which one is drawn each time, and the answers at its end.</summary>
[Shared]
public class DialogueSequence
{
    private List<DialogueLine>? _runtimeLines;

    public string name = "";
    public DialogueRenderMode renderMode;
    public BubbleMode bubbleMode;
    public float defaultBubbleHoldSeconds = 2.5f;
    [JsonConverter(typeof(SpriteByName))]
    public Sprite? spriteNpc, spritePlayer, spriteExtra1, spriteExtra2;
    public string nameNpc = "NPC", namePlayer = "Player", nameExtra1 = "", nameExtra2 = "";
    public DialogueIllustration illustration = new();
    public List<DialogueLine> lines = [];
    public List<DialogueLineSet> randomSets = [];
    public string choiceQuestion = "";
    public List<DialogueChoice> choices = [];

    /// <summary>The lines of the running talk; an empty set is drawn again.</summary>
    public List<DialogueLine> GetRuntimeLines()
    {
        if (_runtimeLines is not { Count: > 0 })
            _runtimeLines = [.. randomSets.Count > 0 ? randomSets[Rng.Int(0, randomSets.Count)].lines : lines];
        return _runtimeLines;
    }

    public void ClearRuntimeCache() => _runtimeLines = null;
}
