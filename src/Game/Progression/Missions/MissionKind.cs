using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>What a mission asks for, and what it gives.</summary>
public class MissionKind
{
    public string text = "", line = "";
    [JsonConverter(typeof(SpriteByName))]
    public Sprite icon;
    /// <summary>How much of it is asked for.</summary>
    public int requirement;
    public int points;
}
