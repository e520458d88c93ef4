namespace Duskfable.Game;

/// <summary>What the player has seen in the collection of characters, from two devices made one.</summary>
public static class SeenCharacters
{
    /// <summary>The record of a text; null when there is none that this version understands.</summary>
    public static NPCProfileReadStateData? Read(string? text) =>
        Json.Read<NPCProfileReadStateData>(text) is { profiles: not null } seen
        && seen.version is >= 1 and <= NPCProfileProgress.CurrentReadStateVersion ? seen : null;

    /// <summary>Takes over what the cloud knows better; true when that changed anything.</summary>
    public static bool Merge(List<NPCProfileReadStateEntry> local, List<NPCProfileReadStateEntry> cloud, bool preferCloud)
    {
        var changed = false;
        foreach (var theirs in cloud)
        {
            var id = theirs?.profileId?.Trim();
            if (string.IsNullOrEmpty(id))
                continue;

            var token = theirs!.seenToken ?? "";
            var ours = local.Find(entry => Same(entry?.profileId, id));
            if (ours == null)
                local.Add(new NPCProfileReadStateEntry { profileId = id, seenToken = token });
            else if (CloudWins(ours.seenToken ?? "", token, preferCloud))
                ours.seenToken = token;
            else
                continue;
            changed = true;
        }
        return changed;
    }

    /// <summary>An ending that was seen counts more than anything before it.</summary>
    private static bool CloudWins(string ours, string theirs, bool preferCloud)
    {
        if (Same(ours, theirs))
            return false;
        if (ours.Length == 0)
            return true;

        var ourEnding = IsEnding(ours);
        return ourEnding == IsEnding(theirs) ? preferCloud : !ourEnding;
    }

    private static bool IsEnding(string token) => token.StartsWith(NPCProfileProgress.EndingPrefix, StringComparison.OrdinalIgnoreCase);
    private static bool Same(string? a, string? b) => string.Equals(a, b, StringComparison.OrdinalIgnoreCase);
}
