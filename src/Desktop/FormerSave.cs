using Duskfable.Game;

namespace Duskfable.Desktop;

/// <summary>
/// For a while the player's save lay in a folder inside its own. Whoever began his tale then gets it back once, if he has no other.
/// </summary>
internal static class FormerSave
{
    /// <summary>Where it lay. Nothing else writes there any more.</summary>
    private const string Folder = "scenes";

    /// <summary>The preferences go last: whatever stops this, the next start goes on with it.</summary>
    private static readonly string[] Parts = ["online", "cloud-copy.json", "signing.key", "preferences.json"];

    public static void BringBack(string folder)
    {
        var former = Path.Combine(folder, Folder);
        try
        {
            if (!HasSeenTheTitle(Path.Combine(former, Parts[^1])))
                return;
            using var its = new SaveLock(former);
            var parts = Array.FindAll(Parts, part => Path.Exists(Path.Combine(former, part)));
            if (its.IsTaken || Array.Exists(parts, part => Path.Exists(Path.Combine(folder, part))))
                return;
            foreach (var part in parts)
                Directory.Move(Path.Combine(former, part), Path.Combine(folder, part));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"An earlier save lies in \"{former}\" and can't be brought to \"{folder}\": {e.Message}");
        }
    }

    /// <summary>There a save gets its owner; one that only tried scenes have written has none.</summary>
    private static bool HasSeenTheTitle(string preferences) =>
        File.Exists(preferences) && File.ReadAllText(preferences).Contains($"\"{CloudSaving.OWNER_KEY}\"", StringComparison.Ordinal);
}
