namespace Duskfable.Game;

/// <summary>What the player has looked at in the collection of characters.</summary>
public class NPCProfileReadStateData
{
    public const int CurrentVersion = 1;

    public int version = CurrentVersion;
    public List<NPCProfileReadStateEntry> profiles = [];

    public void Normalize()
    {
        version = CurrentVersion;
        profiles ??= [];
        QuestIds.KeepLastOfEach(profiles, static entry => string.IsNullOrWhiteSpace(entry.profileId) ? null : entry.profileId.Trim());
        foreach (var entry in profiles)
        {
            entry.profileId = entry.profileId.Trim();
            entry.seenToken ??= "";
        }
    }
}
