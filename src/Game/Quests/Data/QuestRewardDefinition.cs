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
    public string artifactId = "";
}
