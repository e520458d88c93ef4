namespace Duskfable.Game;

/// <summary>What the player has promised, in a stage. Its button is there as long as there is something to tell.</summary>
public class QuestJournalUI : Component
{
    public static QuestJournalUI Instance;

    public Entity journalPanel, openButton, contentRoot;
    public QuestJournalEntryUI entryTemplate;
    public Label activeCountText;

    private readonly List<QuestJournalEntryUI> _entries = [];
    private QuestController? _quests;
    private bool _dialogueOpen;

    protected override void Created()
    {
        Instance = this;
        journalPanel.Active = openButton.Active = false;
    }

    protected override void Started() => UpdateButtonAndCount();

    protected override void Destroyed()
    {
        _quests?.QuestChanged -= OnQuestChanged;
        if (ReferenceEquals(Instance, this))
            Instance = null!;
    }

    public void Open()
    {
        if (_dialogueOpen || UpdateButtonAndCount() == 0)
            return;
        journalPanel.Active = true;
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
        UpdateButtonAndCount();
    }

    private int UpdateButtonAndCount()
    {
        Bind();
        var count = _quests?.GetActiveQuests().Count ?? 0;
        activeCountText.Text = count.ToString();
        openButton.Active = count > 0 && !_dialogueOpen;
        if (count == 0)
            Close();
        return count;
    }

    private void OnQuestChanged(int questId)
    {
        UpdateButtonAndCount();
        if (journalPanel.ActiveInScene)
            RebuildQuestList();
    }

    private void RebuildQuestList()
    {
        foreach (var entry in _entries)
            entry.Entity.Destroy();
        _entries.Clear();
        if (_quests is not { } quests)
            return;
        // What can be handed in comes first.
        foreach (var quest in quests.GetActiveQuests().OrderByDescending(quest => quests.IsReadyToTurnIn(quest.questId)))
        {
            var entry = Scene.Copy(entryTemplate.Entity, contentRoot).Need<QuestJournalEntryUI>();
            entry.Bind(quest, quests);
            entry.Entity.Active = true;
            _entries.Add(entry);
        }
    }

    private void Bind()
    {
        if (_quests == QuestController.Instance)
            return;
        _quests?.QuestChanged -= OnQuestChanged;
        _quests = QuestController.Instance.Alive();
        _quests?.QuestChanged += OnQuestChanged;
    }
}
