namespace Duskfable.Game;

/// <summary>Everybody whom the player can get to know.</summary>
[Shared]
public class NPCProfileDatabase
{
    private Dictionary<string, NPCProfileData>? _lookup;

    public List<NPCProfileData> profiles = [];

    /// <summary>All profiles in the order of the album.</summary>
    public List<NPCProfileData> GetSortedProfiles()
    {
        var sorted = profiles.FindAll(profile => !string.IsNullOrWhiteSpace(profile?.profileId));
        sorted.Sort(CompareProfiles);
        return sorted;
    }

    public NPCProfileData? GetProfile(string profileId) => TryGetProfile(profileId, out var profile) ? profile : null;

    public bool TryGetProfile(string profileId, out NPCProfileData? profile)
    {
        profile = null;
        EnsureLookup();
        return !string.IsNullOrWhiteSpace(profileId) && _lookup!.TryGetValue(profileId, out profile);
    }

    public void EnsureLookup()
    {
        if (_lookup is null)
            RebuildLookup();
    }

    /// <summary>The first profile of an id wins.</summary>
    public void RebuildLookup()
    {
        _lookup = new Dictionary<string, NPCProfileData>(StringComparer.OrdinalIgnoreCase);
        foreach (var profile in profiles)
            if (!string.IsNullOrWhiteSpace(profile?.profileId) && !_lookup.TryAdd(profile.profileId, profile))
                Log.Error($"[NPCProfileDatabase] Trùng profileId '{profile.profileId}'.");
    }

    /// <summary>Takes the place of the last profile with the same id or quest; for tools that write profiles.</summary>
    public void AddOrReplace(NPCProfileData? added)
    {
        if (string.IsNullOrWhiteSpace(added?.profileId))
            return;
        profiles.RemoveAll(profile => profile is null || QuestIds.Same(profile.profileId, added.profileId) || profile.sourceQuestId == added.sourceQuestId);
        profiles.Add(added);
        profiles.Sort(CompareProfiles);
        _lookup = null;
    }

    public void RemoveBySourceQuestId(int questId)
    {
        profiles.RemoveAll(profile => profile is null || profile.sourceQuestId == questId);
        _lookup = null;
    }

    /// <summary>Orders profiles by chapter, then by their place in it, then by name.</summary>
    public static int CompareProfiles(NPCProfileData? left, NPCProfileData? right)
    {
        if (left is null || right is null)
            return (left is null).CompareTo(right is null);
        if (left.chapter != right.chapter)
            return left.chapter.CompareTo(right.chapter);
        return left.sortOrder != right.sortOrder
            ? left.sortOrder.CompareTo(right.sortOrder)
            : string.Compare(left.displayName, right.displayName, StringComparison.OrdinalIgnoreCase);
    }
}
