using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>Something to count for ever. Nothing counts yet.</summary>
public class Achivement
{
    public string text = "";
    [JsonConverter(typeof(SpriteByName))]
    public Sprite icon;
    public int requirement;
    public int progress;
    public bool done;
}
