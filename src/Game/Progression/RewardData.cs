using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>An amount of something that can be earned.</summary>
public struct RewardData(ItemUniversalID itemID, int amount)
{
    [JsonConverter(typeof(JsonStringEnumConverter<ItemUniversalID>))]
    public ItemUniversalID itemID = itemID;
    public int amount = amount;

    /// <summary>The player has it; the board with rewards shows it when it is opened.</summary>
    public readonly void Grant() => ReceiveItemManager.Instance.AddItemReward(itemID, amount, true);
}
