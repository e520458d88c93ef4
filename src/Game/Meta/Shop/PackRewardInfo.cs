namespace Duskfable.Game;

/// <summary>One thing in an offer.</summary>
public struct PackRewardInfo
{
    /// <summary>An <see cref="ItemUniversalID"/>.</summary>
    public int itemID;
    public int amount;
}
