namespace Duskfable.Game;

/// <summary>Everybody whom the player can get to know by quests. The chosen one's life, and how it ended, is told beside the album.</summary>
public partial class NPCProfileCollectionUI : Component
{
    public NPCProfileDatabase? database;
    public Sprite lockedPortrait;
    public Entity newBadgeObject, collectionPanel, emptyStateObject, contentRoot;
    public NPCProfileEntryUI entryTemplate;
    public Label progressText;

    private readonly List<NPCProfileEntryUI> _entries = [];
    private readonly Dictionary<string, NPCProfileEntryUI> _entryLookup = new(StringComparer.OrdinalIgnoreCase);
    private string _selectedProfileId = "";
    /// <summary>To look at somebody changes what is new, but not the album.</summary>
    private bool _suppressProgressRebuild;

    protected override void Enabled()
    {
        NPCProfileProgress.Changed += OnProgressChanged;
        NPCProfileProgress.RefreshFromQuestSave(false);
        RefreshButtonBadge();
    }

    protected override void Disabled() => NPCProfileProgress.Changed -= OnProgressChanged;

    public void Open()
    {
        NPCProfileProgress.RefreshFromQuestSave(false);
        collectionPanel.Active = true;
        Rebuild();
    }

    public void Close() => collectionPanel.Active = false;

    public void Toggle()
    {
        if (collectionPanel.Active)
            Close();
        else
            Open();
    }

    public void RefreshButtonBadge()
    {
        if (newBadgeObject != null)
            newBadgeObject.Active = NPCProfileProgress.HasUnseen(database);
    }

    private void OnProgressChanged()
    {
        RefreshButtonBadge();
        if (!_suppressProgressRebuild && collectionPanel.ActiveInScene)
            Rebuild();
    }

    public void Rebuild()
    {
        foreach (var entry in _entries)
            entry.Entity.Destroy();
        _entries.Clear();
        _entryLookup.Clear();

        var profiles = database?.GetSortedProfiles() ?? [];
        emptyStateObject.Active = profiles.Count == 0;
        foreach (var profile in profiles)
            AddEntry(profile);
        progressText.Text = $"{profiles.Count(NPCProfileProgress.IsUnlocked)}/{profiles.Count}";
        SelectProfile(profiles.Find(profile => QuestIds.Same(profile.profileId, _selectedProfileId))
            ?? profiles.Find(NPCProfileProgress.IsUnlocked) ?? profiles.FirstOrDefault());
        RefreshButtonBadge();
    }

    private void AddEntry(NPCProfileData profile)
    {
        var entry = Scene.Copy(entryTemplate.Entity, contentRoot).Need<NPCProfileEntryUI>();
        entry.Bind(profile, lockedPortrait, SelectProfile);
        entry.Entity.Active = true;
        _entries.Add(entry);
        _entryLookup[profile.profileId] = entry;
    }

    public void SelectProfile(NPCProfileData? profile)
    {
        foreach (var entry in _entries)
            entry.SetSelected(false);
        _selectedProfileId = profile?.profileId ?? "";
        var selected = _entryLookup.GetValueOrDefault(_selectedProfileId);
        selected?.SetSelected(true);
        ShowDetails(profile);
        if (profile is null || !MarkSeen(profile))
            return;
        selected?.SetUnread(false);
        RefreshButtonBadge();
    }

    private bool MarkSeen(NPCProfileData profile)
    {
        _suppressProgressRebuild = true;
        try
        {
            return NPCProfileProgress.MarkSeen(profile);
        }
        finally
        {
            _suppressProgressRebuild = false;
        }
    }
}
