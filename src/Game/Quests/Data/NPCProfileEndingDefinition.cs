using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>How the tale of a character ended, by the outcome of his quest; without an outcome where it has only one end.</summary>
public class NPCProfileEndingDefinition
{
    public string outcomeId = "", title = "", text = "";
    [JsonConverter(typeof(SpriteByName))]
    public Sprite? image;
}
