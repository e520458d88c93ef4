using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>Something that is counted for ever, in steps that never end before everything is done.</summary>
public class Achivement
{
    public AchivementType type;
    public string text = "";
    [JsonConverter(typeof(SpriteByName))]
    public Sprite icon;
    /// <summary>The most that can be reached.</summary>
    public int most;
}
