namespace Duskfable.Game;

/// <summary>Something that can be had so many times a day. How often is left stands in the save, and a new day clears the flag beside it.</summary>
public sealed class DailyCount(string entry, string dayFlag, int full)
{
    public int Full => full;
    public int Left => Math.Max(0, CloudSaving.GetInt(entry));

    /// <summary>Fills up once a day.</summary>
    public void Renew()
    {
        if (CloudSaving.GetBool(dayFlag))
            return;
        CloudSaving.SetInt(entry, full);
        CloudSaving.SetBool(dayFlag, true);
    }

    /// <summary>Takes one, even of what is used up: whoever asks has paid already.</summary>
    public void Use() => CloudSaving.SetInt(entry, Math.Max(0, Left - 1));
}
