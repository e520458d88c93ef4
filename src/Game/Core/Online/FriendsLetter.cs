namespace Duskfable.Game;

/// <summary>What a friend writes when a stage is won, from <c>data/letters.json</c>. The mailbox takes it over as it stands.</summary>
public class FriendsLetter
{
    /// <summary>The number of that stage.</summary>
    public int after;
    public string title = "", content = "";
    /// <summary>The name of an <see cref="ItemUniversalID"/>; empty for mere words.</summary>
    public string reward_item = "";
    public int reward_amount;
}
