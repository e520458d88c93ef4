namespace Duskfable.Game;

/// <summary>What the player has looked at, as it is kept here and in the cloud.</summary>
public static partial class NPCProfileProgress
{
    public const int CurrentReadStateVersion = NPCProfileReadStateData.CurrentVersion;
    private const string ReadStateKey = "_kx_npc_profile_seen_v1";
    private const string LegacyProgressKey = "_kx_npc_profile_save_v1";

    private static NPCProfileReadStateData? _seen;

    private static NPCProfileReadStateData Seen => _seen ??= LoadReadState();

    public static string ExportReadStateJson(bool prettyPrint)
    {
        Seen.Normalize();
        return Json.Write(Seen, prettyPrint);
    }

    public static string ExportSaveJson(bool prettyPrint) => ExportReadStateJson(prettyPrint);

    /// <summary>Takes over another state; one that cannot be read changes nothing.</summary>
    public static bool ImportReadStateJson(string json, bool store)
    {
        if (!TryRead(json, "Không đọc được read-state JSON", out var imported) || imported is null)
            return false;
        _seen = imported;
        _seen.Normalize();
        if (store)
            SaveReadState(true);
        Changed?.Invoke();
        return true;
    }

    public static bool ImportSaveJson(string json, bool store) => ImportReadStateJson(json, store);

    /// <summary>Everything is new again.</summary>
    public static void ResetSeenState()
    {
        _seen = new NPCProfileReadStateData();
        Preferences.Delete(ReadStateKey);
        Preferences.Delete(LegacyProgressKey);
        Preferences.Flush();
        Changed?.Invoke();
    }

    /// <summary>The characters of one quest are new again. A state of a newer version is left alone.</summary>
    public static bool ResetSeenStateForQuest(int questId, NPCProfileData? knownProfile, bool notify)
    {
        var ids = GetProfileIdsForQuest(questId, knownProfile);
        if (ids.Count == 0)
            return false;
        var state = _seen;
        if (state is null)
        {
            var text = Preferences.GetString(ReadStateKey);
            if (string.IsNullOrWhiteSpace(text) || !TryRead(text, "Giữ nguyên read-state bị lỗi", out state))
                return false;
        }
        if (state is not { profiles: not null, version: CurrentReadStateVersion })
        {
            Log.Error("[NPCProfileProgress] Read-state không hợp lệ/không hỗ trợ; không ghi đè.");
            return false;
        }
        if (state.profiles.RemoveAll(entry => entry?.profileId is { } id && ids.Contains(id.Trim())) == 0)
            return false;
        _seen = state;
        SaveReadState(true);
        if (notify)
            Changed?.Invoke();
        return true;
    }

    public static HashSet<string> GetProfileIdsForQuest(int questId, NPCProfileData? knownProfile)
    {
        var ids = new HashSet<string>(StringComparer.OrdinalIgnoreCase);
        if (questId <= 0)
            return ids;
        foreach (var profile in Assets.All<NPCProfileDatabase>().SelectMany(database => database.profiles).Append(knownProfile))
            if (profile is not null && (profile == knownProfile || profile.sourceQuestId == questId) && !string.IsNullOrWhiteSpace(profile.profileId))
                ids.Add(profile.profileId.Trim());
        return ids;
    }

    private static NPCProfileReadStateEntry? FindSeen(string profileId) =>
        QuestIds.Find(Seen.profiles, profileId.Trim(), static entry => entry.profileId);

    private static NPCProfileReadStateData LoadReadState()
    {
        TryRead(Preferences.GetString(ReadStateKey), "Read-state JSON bị lỗi", out var state);
        state ??= new NPCProfileReadStateData();
        state.Normalize();
        return state;
    }

    private static void SaveReadState(bool flushToDisk)
    {
        Preferences.SetString(ReadStateKey, ExportReadStateJson(false));
        if (flushToDisk)
            Preferences.Flush();
    }

    /// <summary>False when the text is broken; a blank one gives nothing.</summary>
    private static bool TryRead(string text, string complaint, out NPCProfileReadStateData? state)
    {
        state = null;
        try
        {
            state = Json.Read<NPCProfileReadStateData>(text);
            return true;
        }
        catch (FormatException error)
        {
            Log.Error($"[NPCProfileProgress] {complaint}: {error.Message}");
            return false;
        }
    }
}
