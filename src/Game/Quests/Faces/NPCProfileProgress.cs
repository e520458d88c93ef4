namespace Duskfable.Game;

/// <summary>
/// Whom the player knows and how their tales ended, as the quest save says; and what of it he has looked at already, which is kept here.
/// Works in any scene.
/// </summary>
public static partial class NPCProfileProgress
{
    private const string Biography = "BIO";
    internal const string EndingPrefix = "ENDING:";

    private static readonly Dictionary<int, QuestSaveEntry> Quests = [];
    private static bool _questsLoaded;

    static NPCProfileProgress() => App.OnStart(ResetStatics);

    /// <summary>Something new may be known, or something has been looked at.</summary>
    public static event Action? Changed;

    /// <summary>Every game of this process begins as if it were the first.</summary>
    private static void ResetStatics()
    {
        Changed = null;
        _questsLoaded = false;
        Quests.Clear();
        _seen = null;
    }

    // ---- whom he knows ----

    public static bool IsUnlocked(NPCProfileData? profile) => FindQuest(profile)?.State switch
    {
        QuestState.Completed => true,
        QuestState.Active or QuestState.Failed => profile!.unlockOnFirstTalk,
        _ => false,
    };

    public static NPCProfileEndingDefinition? GetUnlockedEnding(NPCProfileData? profile) =>
        FindQuest(profile) is { State: QuestState.Completed } quest ? profile!.GetEnding(quest.outcomeId) : null;

    public static bool IsEndingUnlocked(NPCProfileData? profile) => GetUnlockedEnding(profile) is not null;
    public static string GetEndingId(NPCProfileData? profile) => GetUnlockedEnding(profile)?.outcomeId ?? "";

    /// <summary>How many errands he has done; to have talked with somebody isn't one.</summary>
    public static int CountErrands()
    {
        if (!_questsLoaded)
            LoadQuests();
        return Assets.All<QuestDatabase>().SelectMany(database => database.quests)
            .Count(quest => quest is { contentMode: QuestContentMode.Quest } && Quests.GetValueOrDefault(quest.questId)?.State == QuestState.Completed);
    }

    /// <summary>Reads the quest save anew.</summary>
    public static void RefreshFromQuestSave(bool notify)
    {
        _questsLoaded = false;
        if (notify)
            Changed?.Invoke();
    }

    private static QuestSaveEntry? FindQuest(NPCProfileData? profile)
    {
        if (!_questsLoaded)
            LoadQuests();
        return profile is null ? null : Quests.GetValueOrDefault(profile.sourceQuestId);
    }

    private static void LoadQuests()
    {
        _questsLoaded = true;
        Quests.Clear();
        try
        {
            foreach (var entry in Json.Read<QuestSaveData>(Preferences.GetString(QuestSaveData.SaveKey))?.quests ?? [])
                if (entry is { questId: > 0 })
                    Quests[entry.questId] = entry;
        }
        catch (FormatException error)
        {
            Log.Error($"[NPCProfileProgress] Quest save JSON bị lỗi: {error.Message}");
        }
    }

    // ---- what he has looked at ----

    public static bool IsSeen(NPCProfileData? profile) =>
        Token(profile) is { Length: > 0 } token && FindSeen(profile!.profileId) is { } entry && QuestIds.Same(entry.seenToken, token);

    public static int CountUnlocked(NPCProfileDatabase? database) => database?.GetSortedProfiles().Count(IsUnlocked) ?? 0;

    public static bool HasUnseen(NPCProfileDatabase? database) =>
        database?.GetSortedProfiles().Exists(profile => IsUnlocked(profile) && !IsSeen(profile)) ?? false;

    /// <summary>True when it was new.</summary>
    public static bool MarkSeen(NPCProfileData? profile)
    {
        var token = Token(profile);
        if (token.Length == 0 || string.IsNullOrWhiteSpace(profile!.profileId))
            return false;
        var entry = FindSeen(profile.profileId);
        if (entry is not null && QuestIds.Same(entry.seenToken, token))
            return false;
        if (entry is null)
        {
            entry = new NPCProfileReadStateEntry { profileId = profile.profileId.Trim() };
            Seen.profiles.Add(entry);
        }
        entry.seenToken = token;
        SaveReadState(true);
        Changed?.Invoke();
        return true;
    }

    /// <summary>What there is to read about somebody now; empty when the player doesn't know him.</summary>
    private static string Token(NPCProfileData? profile)
    {
        if (!IsUnlocked(profile))
            return "";
        return GetUnlockedEnding(profile) is { } ending ? EndingPrefix + ending.outcomeId : Biography;
    }
}
