namespace Duskfable.Game;

/// <summary>Quests whose progress is still to be deleted in the cloud.</summary>
public class PendingQuestCloudDeleteData
{
    public List<PendingQuestCloudDeleteEntry> entries = [];
}
