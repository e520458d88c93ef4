using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>What an artifact is called, how it looks, what it does, and how many fragments it is made of.</summary>
public class ArtifactInfo
{
    public string name = "", description = "";
    /// <summary>What it does, in words.</summary>
    public string effect = "";
    public ArtifactBuff itemBuff;
    public string saveName = "";
    [JsonConverter(typeof(JsonStringEnumConverter<ArtifactRarity>))]
    public ArtifactRarity rarity;
    public int fragmentsRequired = ArtifactProgress.DefaultRequiredFragments;
    [JsonConverter(typeof(SpriteByName))]
    public Sprite? artifactSprite, fragmentSprite;
    /// <summary>What stands on the button that buys it.</summary>
    public string artifactPrice = "";

    /// <summary>The name under which the artifact is saved and bought; empty when it has none.</summary>
    public string SaveId => (string.IsNullOrWhiteSpace(saveName) ? name : saveName).Trim();
}
