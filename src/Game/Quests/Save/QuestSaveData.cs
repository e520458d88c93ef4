namespace Duskfable.Game;

/// <summary>The progress of all quests.</summary>
public class QuestSaveData
{
    public const int CurrentVersion = 5;
    public const string SaveKey = "_kx_quest_save_v2";

    public int version = CurrentVersion;
    public List<QuestSaveEntry> quests = [];

    public bool IsSupported => quests is not null && version is >= 1 and <= CurrentVersion;

    /// <summary>Grows with what has been done.</summary>
    public int Score => quests.Sum(entry => entry?.Score ?? 0);

    /// <summary>Mends what an older version, a tool or an accident has left.</summary>
    public void Normalize()
    {
        version = CurrentVersion;
        quests ??= [];
        QuestIds.KeepLastOfEach(quests, static entry => entry.questId.ToString());
        foreach (var entry in quests)
            entry.Normalize();
    }
}
