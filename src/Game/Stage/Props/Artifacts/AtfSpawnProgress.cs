namespace Duskfable.Game;

/// <summary>Draws for each artifact the stage that holds it, once, and remembers it.</summary>
public static class AtfSpawnProgress
{
    public const string LevelSavePrefix = "ATF_Level_";

    public static AtfSpawnTable? spawnTable;
    public static bool spawnTableLoaded;

    static AtfSpawnProgress() => App.OnStart(() =>
    {
        spawnTable = null;
        spawnTableLoaded = false;
    });

    private static AtfSpawnTable? Table
    {
        get
        {
            if (spawnTableLoaded)
                return spawnTable;
            spawnTableLoaded = true;
            spawnTable = Assets.Get<AtfSpawnTable>(AtfSpawnTable.ResourcesPath);
            if (spawnTable == null)
                Log.Warn("AtfSpawnProgress: chưa có Resources/AtfSpawnTable. Hãy chạy menu Tools/ATF/Quét vị trí ATF.");
            return spawnTable;
        }
    }

    /// <summary>The artifact's stage, or null when no stage may hold it. A stage that is no longer offered is drawn anew.</summary>
    public static string? GetAssignedLevel(string saveId)
    {
        if (Table?.GetLevels(saveId) is not { Count: > 0 } levels)
            return null;
        var key = LevelSavePrefix + saveId;
        if (CloudSaving.GetString(key) is { } level && levels.Contains(level))
            return level;
        level = Picker.Any(levels);
        CloudSaving.SetString(key, level);
        return level;
    }

    public static bool IsInLevel(string saveId, string stage) => !string.IsNullOrEmpty(stage) && GetAssignedLevel(saveId) == stage;

    public static void EnsureAllAssigned()
    {
        if (Table?.entries is not { } entries)
            return;
        foreach (var entry in entries)
            if (entry != null)
                GetAssignedLevel(entry.saveId);
    }
}
