namespace Duskfable.Game;

/// <summary>What the player has promised, in a stage. Its button is there as long as there is something to tell.</summary>
public class QuestJournalUI : Component
{
    public static QuestJournalUI Instance { get => field.Alive()!; private set; }

    public Entity journalCanvasRoot, openButton, journalPanel, contentRoot, emptyStateObject;
    public QuestJournalEntryUI entryTemplate;
    /// <summary>On the sheet, and on the button.</summary>
    public Label activeCountText, openCountText;

    private readonly List<QuestJournalEntryUI> _spawnedEntries = [];
    private readonly QuestListener _quests;
    private bool _dialogueOpen;

    public QuestJournalUI() => _quests = new QuestListener(OnQuestChanged);

    protected override void Created()
    {
        if (Instance != null)
        {
            Log.Error("[QuestJournalUI] Scene có nhiều QuestJournalUI.", this);
            Running = false;
            return;
        }
        Instance = this;
        journalPanel.Active = openButton.Active = false;
    }

    protected override void Started()
    {
        journalCanvasRoot.Active = true;
        UpdateButtonAndCount();
    }

    protected override void Enabled() => _quests.Bind();
    protected override void Disabled() => _quests.Unbind();

    public void Open()
    {
        if (_dialogueOpen)
            return;
        UpdateButtonAndCount();
        if (!openButton.Active)
            return;
        journalCanvasRoot.Active = journalPanel.Active = true;
        RebuildQuestList();
    }

    public void Close() => journalPanel.Active = false;

    public void Toggle()
    {
        if (journalPanel.Active)
            Close();
        else
            Open();
    }

    /// <summary>While somebody talks, the journal is closed and its button gone.</summary>
    public void SetDialogueOpen(bool value)
    {
        _dialogueOpen = value;
        if (value)
            Close();
        else
            journalCanvasRoot.Active = true;
        UpdateButtonAndCount();
    }

    public void UpdateButtonAndCount()
    {
        _quests.Bind();
        ApplyActiveQuestCount(_quests.Quests?.GetActiveQuests().Count ?? 0);
    }

    public void ApplyActiveQuestCount(int count)
    {
        UpdateCount(count);
        openButton.Active = count > 0 && !_dialogueOpen;
        if (count == 0)
            Close();
    }

    public void UpdateCount(int count) => activeCountText.Text = openCountText.Text = count.ToString();

    private void OnQuestChanged(int questId)
    {
        UpdateButtonAndCount();
        if (journalPanel.ActiveInScene)
            RebuildQuestList();
    }

    public void RebuildQuestList()
    {
        foreach (var entry in _spawnedEntries)
            entry.Entity.Destroy();
        _spawnedEntries.Clear();
        _quests.Bind();
        var active = _quests.Quests?.GetActiveQuests() ?? [];
        foreach (var quest in active)
            AddEntry(quest, _quests.Quests!);
        emptyStateObject.Active = active.Count == 0;
        ApplyActiveQuestCount(active.Count);
    }

    private void AddEntry(QuestDefinition quest, QuestController quests)
    {
        var entry = Scene.Copy(entryTemplate.Entity, contentRoot).Need<QuestJournalEntryUI>();
        entry.Bind(quest, quests);
        entry.Entity.Active = true;
        _spawnedEntries.Add(entry);
    }
}
