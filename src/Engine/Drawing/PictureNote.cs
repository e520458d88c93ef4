using System.Text.Json;
using System.Text.Json.Serialization;

namespace Duskfable.Engine.Drawing;

/// <summary>What the file kit.json of a folder says of one of its pictures, in drawing units. Every word may be missing.</summary>
internal sealed class PictureNote
{
    /// <summary>What it is, and its size, which the drawing itself tells.</summary>
    private static readonly string[] ForDrawers = ["note", "size", "w", "h"];

    /// <summary>The point the picture is placed by, from the upper left; the middle when missing.</summary>
    public float? Ax { get; set; }
    public float? Ay { get; set; }
    /// <summary>How fast it goes by when the camera moves; 1 moves with the stage, 0 stays on the screen.</summary>
    public float? Scroll { get; set; }
    /// <summary>Fills a larger size by repetition.</summary>
    public bool Tiles { get; set; }
    /// <summary>Meets its neighbours edge to edge.</summary>
    public bool Joins { get; set; }
    /// <summary>Room for the shadow on each side, outside the box that the picture stands for.</summary>
    public float Outset { get; set; }
    /// <summary>The parts that keep their size when it is stretched: left, top, right, bottom.</summary>
    public float[]? Slice { get; set; }

    /// <summary>Words for whoever draws, which the game doesn't need, and misspelt ones.</summary>
    [JsonExtensionData]
    public Dictionary<string, JsonElement> Others { get; set; } = [];

    [JsonIgnore]
    public string? Misspelt => Others.Keys.FirstOrDefault(word => !ForDrawers.Contains(word));
}
