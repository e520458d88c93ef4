namespace Duskfable.Game;

/// <summary>Every quest of the game.</summary>
[Shared]
public class QuestDatabase
{
    private Dictionary<int, QuestDefinition>? _lookup;

    public List<QuestDefinition> quests = [];

    public QuestDefinition? GetQuest(int questId) => TryGetQuest(questId, out var quest) ? quest : null;

    public bool TryGetQuest(int questId, out QuestDefinition? definition)
    {
        EnsureLookup();
        return _lookup!.TryGetValue(questId, out definition);
    }

    public void EnsureLookup()
    {
        if (_lookup is null)
            RebuildLookup();
    }

    /// <summary>The first quest of an id wins; places whose quest is gone are dropped.</summary>
    public void RebuildLookup()
    {
        _lookup = [];
        quests.RemoveAll(quest => quest is null);
        foreach (var quest in quests)
            if (!_lookup.TryAdd(quest.questId, quest))
                Log.Error($"[QuestDatabase] Trùng questId {quest.questId}. Giữ '{_lookup[quest.questId].Name}', bỏ qua '{quest.Name}'.", this);
    }

    /// <summary>Takes the place of the last older copy; for tools that write quests.</summary>
    public void AddOrReplace(QuestDefinition? definition)
    {
        if (definition is null)
            return;
        var place = quests.FindLastIndex(IsCopy);
        if (place < 0)
            quests.Add(definition);
        else
            quests[place] = definition;
        quests.RemoveAll(quest => quest is null || IsCopy(quest) && quest != definition);
        _lookup = null;

        bool IsCopy(QuestDefinition? quest) => quest?.questId == definition.questId;
    }
}
