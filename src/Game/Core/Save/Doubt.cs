namespace Duskfable.Game;

/// <summary>
/// A device's clock may be wrong for a while, so nothing that was paid for ends before it says the same on a later day. Since when it does stands in
/// an entry of the save.
/// </summary>
internal static class Doubt
{
    public static bool IsOver(string entry)
    {
        if (GameTime.IsCertain)
            return true;
        if (GameTime.TryParseSaved(CloudSaving.GetString(entry), out var first) && first.Date <= GameTime.Today)
            return first.Date < GameTime.Today;
        CloudSaving.SetString(entry, GameTime.ToSaveString(GameTime.Now));
        return false;
    }

    /// <summary>The clock says what was expected.</summary>
    public static void Forget(string entry)
    {
        if (CloudSaving.HasKey(entry))
            CloudSaving.SetString(entry, null);
    }
}
