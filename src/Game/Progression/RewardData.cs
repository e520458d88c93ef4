using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>So much of something, to be earned.</summary>
public struct RewardData(ItemUniversalID itemID, int amount)
{
    [JsonConverter(typeof(JsonStringEnumConverter<ItemUniversalID>))]
    public ItemUniversalID itemID = itemID;
    public int amount = amount;

    /// <summary>The player has it; the board with rewards shows it when it is opened.</summary>
    public readonly void Grant() => ReceiveItemManager.Instance.AddItemReward(itemID, amount, true);
}
