using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>What somebody says in one breath.</summary>
public class DialogueLine
{
    public string text = "";
    public DialogueSpeaker speaker;
    [JsonConverter(typeof(ClipByName))]
    public AudioClip? voice;
    /// <summary>How long its bubble stays; 0 or less is as long as the sequence says.</summary>
    public float holdSeconds = -1;
}
