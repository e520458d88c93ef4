using System.Text.Json.Nodes;

namespace Duskfable.Game;

/// <summary>One mail to the player, as the database has it.</summary>
public class MailData
{
    public MailData(string id, JsonObject record)
    {
        Id = id;
        Title = Text(record["title"]);
        Content = Text(record["content"]);
        RewardItem = Text(record["reward_item"]);
        RewardAmount = record["reward_amount"] is JsonValue amount && long.TryParse(amount.ToString(), out var count) ? count : 0;
        IsRead = Flag(record["is_read"]);
        IsClaimed = Flag(record["is_claimed"]);
    }

    public string Id { get; }
    public string Title { get; }
    public string Content { get; }
    public string RewardItem { get; }
    public long RewardAmount { get; }
    public bool IsRead { get; }
    public bool IsClaimed { get; }

    /// <summary>Something in it has not been taken out yet.</summary>
    public bool HoldsReward => RewardItem.Length > 0 && RewardAmount > 0 && !IsClaimed;

    private static string Text(JsonNode? member) => member?.ToString() ?? "";
    private static bool Flag(JsonNode? member) => member is JsonValue value && value.TryGetValue(out bool flag) && flag;
}
