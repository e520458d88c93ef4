namespace Duskfable.Game;

/// <summary>What comes of a quest: its rewards, and what it shows and hides in the stages.</summary>
public partial class QuestController
{
    private ReceiveItemManager? _subscribedRewardManager;
    /// <summary>A pop-up with rewards is open, and nobody holds the hero for it yet; or this does.</summary>
    private bool _rewardPopupNeedsControlOwner, _rewardPopupOwnsControl;

    private void TryGrantQuestRewards(QuestDefinition? quest, QuestSaveEntry entry)
    {
        if (quest is null || entry.rewardClaimed)
            return;
        var rewards = quest.GetRewards(entry.outcomeId, out var shows);
        var funnel = ReceiveItemManager.Instance.Alive();
        if (rewards.Count > 0 && funnel is null)
        {
            Log.Error($"[QuestController] Q{quest.questId} có reward nhưng không tìm thấy ReceiveItemManager.Instance.", this);
            return;
        }
        var granted = 0;
        foreach (var reward in rewards)
        {
            if (reward.amount <= 0)
                continue;
            if (reward.kind != QuestRewardKind.Item)
            {
                Log.Warn($"[QuestController] Q{quest.questId}: {reward.kind} is not paid yet.");
                continue;
            }
            funnel!.AddItemReward(reward.itemId, reward.amount, shows);
            granted++;
        }
        entry.rewardClaimed = true;
        SaveQuestData(true);
        if (granted == 0 || !shows)
            return;
        Subscribe(funnel!);
        funnel!.OpenItemReceivePopUp();
        _rewardPopupNeedsControlOwner = funnel.IsReceivePopupOpen;
    }

    /// <summary>Holds the hero and the journal as long as the rewards are shown. False when they are not.</summary>
    public bool AdoptRewardPopupControl(bool playerAlreadyLocked)
    {
        if (ReceiveItemManager.Instance.Alive() is not { IsReceivePopupOpen: true } funnel)
            return false;
        Subscribe(funnel);
        _rewardPopupNeedsControlOwner = false;
        QuestJournalUI.Instance.Alive()?.SetDialogueOpen(true);
        if (!_rewardPopupOwnsControl && !playerAlreadyLocked)
            MainEventsLog.Instance.Alive()?.StopPlayer();
        return _rewardPopupOwnsControl = true;
    }

    private void Subscribe(ReceiveItemManager funnel)
    {
        if (_subscribedRewardManager == funnel)
            return;
        _subscribedRewardManager?.ReceivePopupClosed -= OnRewardPopupClosed;
        _subscribedRewardManager = funnel;
        funnel.ReceivePopupClosed += OnRewardPopupClosed;
    }

    private void OnRewardPopupClosed()
    {
        // A talk that still goes on gives back journal and hero itself.
        if (!QuestNPC.IsAnyDialogueRunning)
            QuestJournalUI.Instance.Alive()?.SetDialogueOpen(false);
        ReleaseRewardPopup();
    }

    private void ReleaseRewardPopup()
    {
        _subscribedRewardManager?.ReceivePopupClosed -= OnRewardPopupClosed;
        _subscribedRewardManager = null;
        if (_rewardPopupOwnsControl && !QuestNPC.IsAnyDialogueRunning)
            MainEventsLog.Instance.Alive()?.GetControl();
        _rewardPopupNeedsControlOwner = _rewardPopupOwnsControl = false;
    }

    // ---- what is there and what is not ----

    public void RefreshWorldObjects()
    {
        foreach (var thing in Scene.All<QuestWorldObject>(withInactive: true))
            ApplyWorldObject(thing);
    }

    /// <summary>The last rule in the order of the quests wins.</summary>
    public void ApplyWorldObject(QuestWorldObject thing)
    {
        var shown = thing.defaultActive;
        foreach (var quest in questDatabase?.quests ?? [])
        {
            var state = GetState(quest.questId);
            if (state == QuestState.NotStarted)
                continue;
            if (CurrentStage(quest) is { } stage)
                Apply(stage.worldChanges, _enteredStagesThisScene.Contains(StageSceneKey(quest.questId, stage.id)));
            if (state != QuestState.Completed)
                continue;
            var justNow = _completedThisScene.Contains(quest.questId);
            Apply(quest.defaultWorldChanges, justNow);
            if (quest.GetOutcome(GetOutcome(quest.questId)) is { } outcome)
                Apply(outcome.worldChanges, justNow);
        }
        thing.Apply(shown);

        void Apply(List<QuestWorldStateChange> changes, bool justNow)
        {
            foreach (var change in changes)
                if (!(change.applyOnNextSceneLoad && justNow) && QuestIds.Same(change.objectId, thing.objectId))
                    shown = change.active;
        }
    }
}
