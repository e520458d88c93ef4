namespace Duskfable.Game;

/// <summary>The addresses and names of outside services, from <c>data/online.json</c> beside the game.</summary>
public class OnlineSettings
{
    /// <summary>Pages that tell the time. "local:clock" is this device.</summary>
    public string[] timeUrls = ["local:clock"];

    /// <summary>The game's name at the network of advertisements.</summary>
    public string advertisementKey = "";

    /// <summary>The address where gift codes are redeemed; empty for nowhere.</summary>
    public string giftCodeUrl = "";

    /// <summary>A page that answers when the network works; empty for none, and then only the device is asked.</summary>
    public string testUrl = "";

    /// <summary>What is stored of a player, and why; empty for none.</summary>
    public string privacyPage = "";

    private static readonly Lazy<OnlineSettings> Shipped = new(() =>
    {
        try
        {
            return DataFiles.Read<OnlineSettings>("online");
        }
        catch (Exception problem) when (problem is FormatException or IOException)
        {
            Log.Error($"The game asks this device for the time. {problem.Message}");
            return new();
        }
    });

    public static OnlineSettings Read() => Shipped.Value;
}
