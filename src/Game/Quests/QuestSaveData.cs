namespace Duskfable.Game;

/// <summary>The progress of all quests.</summary>
public class QuestSaveData
{
    public int version = 5;
    public List<QuestSaveEntry> quests = [];
}
