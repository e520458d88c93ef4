namespace Duskfable.Game;

/// <summary>Which stages may hold which artifact.</summary>
[Shared]
public class AtfSpawnTable
{
    public const string ResourcesPath = "AtfSpawnTable";

    public List<Entry> entries = [];

    /// <summary>The stages' numbers that may hold one artifact, as text.</summary>
    public class Entry
    {
        public string saveId = "";
        public List<string> levels = [];
    }

    public List<string>? GetLevels(string saveId) =>
        string.IsNullOrEmpty(saveId) ? null : entries?.Find(entry => entry.saveId == saveId)?.levels;
}
