namespace Duskfable.Game.Older;

/// <summary>The gold and gems of former days, under two entries of the preferences. Players know them as copper and silver.</summary>
public sealed class Wallet(string goldEntry, string gemEntry)
{
    /// <summary>What the stages give and the hub spends.</summary>
    public static readonly Wallet Hub = new("_Gold", "_DM");
    /// <summary>What the first shops take.</summary>
    public static readonly Wallet First = new("Coin", "DM");

    public int Gold => Preferences.GetInt(goldEntry);
    public int Gems => Preferences.GetInt(gemEntry);

    public bool Holds(int gold, int gems) => Gold >= gold && Gems >= gems;

    /// <summary>Negative amounts are paid.</summary>
    public void Add(int gold, int gems)
    {
        Preferences.SetInt(goldEntry, Gold + gold);
        Preferences.SetInt(gemEntry, Gems + gems);
        Preferences.FlushLater();
    }
}
