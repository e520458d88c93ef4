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
    /// <summary>How far it has come when its period begins.</summary>
    public int progress;
    /// <summary>Its place in the list then. Equal ones keep the order of their types.</summary>
    public int place;
}
