using System.Globalization;

namespace Duskfable.Game;

/// <summary>
/// The game's date and time: fetched from the web and carried on by the application's own clock, so that nobody gains anything by
/// changing the device's.
/// </summary>
public static class GameTime
{
    private const int REQUEST_TIMEOUT_SECONDS = 6;

    /// <summary>Pages that tell the time in their headers, asked in this order.</summary>
    public static string[] TIME_URLS = [];

    private static bool synced;
    private static DateTime baseUtc;
    private static double baseRealtime;

    static GameTime()
    {
        App.OnStart(ResetStatics);
        ResetStatics();
    }

    public static bool IsSynced => synced;

    /// <summary>Somebody else has told the time, and not this device, whose clock may be wrong for a while.</summary>
    public static bool IsCertain { get; private set; }

    /// <summary>The device's clock until a fetch has succeeded.</summary>
    public static DateTime UtcNow => synced ? baseUtc.AddSeconds(Time.RealNowExact - baseRealtime) : Clock.UtcNow.UtcDateTime;
    public static DateTime Now => UtcNow.ToLocalTime();
    public static DateTime Today => Now.Date;

    // Both also in the night in which the clocks are changed.
    public static double SecondsSince(DateTime time) => (UtcNow - time.ToUniversalTime()).TotalSeconds;
    public static DateTime Before(double seconds) => UtcNow.AddSeconds(-seconds).ToLocalTime();

    public static void ResetStatics()
    {
        TIME_URLS = OnlineSettings.Read().timeUrls;
        synced = IsCertain = false;
        baseUtc = default;
        baseRealtime = 0;
    }

    /// <summary>Asks the pages for the time and tells whether one answered.</summary>
    public static IEnumerator<Wait> Fetch(Action<bool>? done = null)
    {
        foreach (var address in TIME_URLS)
        {
            var sent = Time.RealNowExact;
            var call = Online.Web.Send("HEAD", address, REQUEST_TIMEOUT_SECONDS);
            yield return Wait.Until(() => call.Done);

            if (!TryParseHttpDate(call.Header("Date"), out var told))
                continue;

            // The page told the time half a round trip ago.
            baseRealtime = Time.RealNowExact;
            baseUtc = told.AddSeconds((baseRealtime - sent) / 2);
            synced = true;
            IsCertain = !address.StartsWith(Web.LocalScheme, StringComparison.Ordinal);
            var ahead = (Clock.UtcNow.UtcDateTime - baseUtc).TotalSeconds;
            Log.Info($"[GameTime] Gio web (UTC): {baseUtc:yyyy-MM-dd HH:mm:ss}, lech so voi gio may: {ahead:F0} giay.");
            done?.Invoke(true);
            yield break;
        }

        Log.Warn("[GameTime] Khong lay duoc gio web.");
        done?.Invoke(false);
    }

    public static string ToSaveString(DateTime time) => time.ToString("o", CultureInfo.InvariantCulture);

    /// <summary>Reads a saved time; one in UTC comes back as local time.</summary>
    public static bool TryParseSaved(string? text, out DateTime time)
    {
        time = default;
        if (string.IsNullOrWhiteSpace(text))
            return false;

        if (DateTime.TryParseExact(text, "o", CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind, out time))
        {
            if (time.Kind == DateTimeKind.Utc)
                time = time.ToLocalTime();
            return true;
        }

        if (DateTime.TryParse(text, CultureInfo.CurrentCulture, out time)
            || DateTime.TryParse(text, CultureInfo.InvariantCulture, out time))
            return true;

        Log.Warn($"[GameTime] Khong doc duoc moc gio da luu: \"{text}\"");
        return false;
    }

    public static DateTime ParseSavedOr(string? text, DateTime fallback) => TryParseSaved(text, out var time) ? time : fallback;

    /// <summary>Reads the time of a page's header, such as Fri, 18 Dec 2026 10:42:06 GMT.</summary>
    public static bool TryParseHttpDate(string? text, out DateTime utc) => DateTime.TryParseExact(
        text, "r", CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out utc);
}
