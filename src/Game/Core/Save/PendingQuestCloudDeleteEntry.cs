namespace Duskfable.Game;

/// <summary>One quest whose progress is still to be deleted in the cloud, with the characters that belong to it.</summary>
public class PendingQuestCloudDeleteEntry
{
    public int questId;
    public List<string> profileIds = [];
}
