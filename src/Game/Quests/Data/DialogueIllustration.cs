using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>Something to look at while one talks: a letter, a map, a clue.</summary>
public class DialogueIllustration
{
    [JsonConverter(typeof(SpriteByName))]
    public Sprite? sprite;
    /// <summary>The picture is as large as it was drawn, before it is scaled.</summary>
    public bool useNativeSize = true;
    /// <summary>The picture's scale as a share of its size, and its place to the right and upward in canvas units.</summary>
    public Vector2 scale = Vector2.One, offset;
    public bool hidePortraits = true;
}
