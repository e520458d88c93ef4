using Duskfable.Game;

namespace Duskfable.Desktop;

/// <summary>
/// For a while the player's save lay in a folder inside its own. Whoever began his tale then gets it back once, if he has no other.
/// Needed until version 1.1; then this goes, and its tests with it.
/// </summary>
internal static class FormerSave
{
    /// <summary>Where it lay. Nothing else writes there any more.</summary>
    private const string Folder = "scenes";

    /// <summary>The preferences go last: should the game be ended meanwhile, the next start goes on with it.</summary>
    private static readonly string[] Parts = ["online", "cloud-copy.json", "signing.key", "preferences.json"];

    /// <param name="move">Moves a file or folder; a test lets it fail.</param>
    /// <returns>
    /// Where the player's save lies now. What can't be brought back is played where it is, so that no second save begins, and the next start
    /// tries again.
    /// </returns>
    public static string BringBack(string folder, Action<string, string> move)
    {
        var former = Path.Combine(folder, Folder);
        var moved = new Stack<string>();
        try
        {
            if (!HasSeenTheTitle(Path.Combine(former, Parts[^1])))
                return folder;
            using var its = new SaveLock(former);
            var parts = Array.FindAll(Parts, part => Path.Exists(Path.Combine(former, part)));
            if (its.IsTaken || Array.Exists(parts, part => Path.Exists(Path.Combine(folder, part))))
                return folder;
            foreach (var part in parts)
            {
                move(Path.Combine(former, part), Path.Combine(folder, part));
                moved.Push(part);
            }
            return folder;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"An earlier save lies in \"{former}\" and can't be brought to \"{folder}\": {e.Message}");
            foreach (var part in moved)
                move(Path.Combine(folder, part), Path.Combine(former, part));
            return former;
        }
    }

    /// <summary>There a save gets its owner; one that only tried scenes have written has none.</summary>
    private static bool HasSeenTheTitle(string preferences) =>
        File.Exists(preferences) && File.ReadAllText(preferences).Contains($"\"{CloudSaving.OWNER_KEY}\"", StringComparison.Ordinal);
}
