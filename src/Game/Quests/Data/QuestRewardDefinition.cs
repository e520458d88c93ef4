using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>What somebody gives for a quest.</summary>
public class QuestRewardDefinition
{
    public QuestRewardKind kind;
    [JsonConverter(typeof(JsonStringEnumConverter<ItemUniversalID>))]
    public ItemUniversalID itemId = ItemUniversalID.GOLD;
    public int amount = 1;
    /// <summary>Of materials: the slot they are for, or -1 for any.</summary>
    public int materialType = -1;
    /// <summary>Of fragments of whatever artifact.</summary>
    [JsonConverter(typeof(JsonStringEnumConverter<ArtifactRarity>))]
    public ArtifactRarity artifactRarity = ArtifactRarity.Red;
    public string artifactId = "";
    /// <summary>The artifact itself, where no id is given. Only code sets it.</summary>
    [JsonIgnore]
    public ArtifactData? artifactData;
}
