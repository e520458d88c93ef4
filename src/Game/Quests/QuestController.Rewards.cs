namespace Duskfable.Game;

/// <summary>What a quest pays, and who holds the hero while it is shown.</summary>
public partial class QuestController
{
    /// <summary>Quests that are over but not paid: the game was closed in that moment, or a reward did not exist yet.</summary>
    private const string OwedRewardsKey = "_kx_quest_rewards_owed";

    private ReceiveItemManager? _subscribedRewardManager;
    /// <summary>A pop-up with rewards is open, and nobody holds the hero for it yet; or this does.</summary>
    private bool _rewardPopupNeedsControlOwner, _rewardPopupOwnsControl;

    /// <summary>Hands out a quest's rewards once: all of them, or none when one of them is unknown.</summary>
    private bool TryGrantQuestRewards(QuestDefinition? definition, QuestSaveEntry entry)
    {
        if (definition is null || entry.rewardClaimed)
            return false;
        var rewards = definition.GetRewards(entry.outcomeId, out var shows).FindAll(reward => reward.amount > 0);
        if (rewards.Count > 0 && !CanGrant(definition, rewards))
            return false;

        var granted = 0;
        foreach (var reward in rewards)
            if (Grant(definition, reward, ReceiveItemManager.Instance, shows))
                granted++;
        entry.rewardClaimed = true;
        SettleRewards(entry.questId);
        SaveQuestData(true);
        return granted > 0 && (!shows || ShowRewards(ReceiveItemManager.Instance));
    }

    private bool CanGrant(QuestDefinition quest, List<QuestRewardDefinition> rewards)
    {
        if (ReceiveItemManager.Instance == null)
        {
            Log.Error($"[QuestController] Q{quest.questId} có reward nhưng không tìm thấy ReceiveItemManager.Instance.", this);
            return false;
        }
        var unknown = rewards.Find(reward => reward.kind is QuestRewardKind.ArtifactFragment or QuestRewardKind.ArtifactUnlock
            && HasId(reward) && !ArtifactProgress.TryGetArtifactData(reward.artifactId, out _));
        if (unknown is null)
            return true;
        Log.Error(
            $"[QuestController] Q{quest.questId}: chưa có ArtifactData đã đăng ký cho ID '{unknown.artifactId}'. Reward chưa được nhận.", quest);
        return false;
    }

    private static bool HasId(QuestRewardDefinition reward) => !string.IsNullOrWhiteSpace(reward.artifactId);

    private static bool Grant(QuestDefinition quest, QuestRewardDefinition reward, ReceiveItemManager funnel, bool shows)
    {
        switch (reward.kind)
        {
            case QuestRewardKind.Item:
                return GrantItem(quest, reward, funnel, shows);
            case QuestRewardKind.ArtifactFragment when ArtifactOf(reward) is { } promised:
                funnel.AddFragmentsInFull(promised, reward.amount, shows);
                return true;
            case QuestRewardKind.ArtifactUnlock when HasId(reward):
                return funnel.UnlockArtifactReward(reward.artifactId, shows);
            case QuestRewardKind.ArtifactUnlock when reward.artifactData is { } artifact:
                funnel.UnlockArtifactReward(artifact, shows);
                return true;
            case QuestRewardKind.RandomArtifactFragment:
                if (!ArtifactProgress.TryGetRandomArtifactData(reward.artifactRarity, out var drawn, onlyLocked: false))
                    return Skip(quest, $"không tìm thấy Artifact {reward.artifactRarity} để thưởng.");
                funnel.AddFragmentsInFull(drawn, reward.amount, shows);
                return true;
            default:
                return Skip(quest, $"{reward.kind} thiếu ArtifactData.");
        }
    }

    private static ArtifactData? ArtifactOf(QuestRewardDefinition reward) =>
        !HasId(reward) ? reward.artifactData : ArtifactProgress.TryGetArtifactData(reward.artifactId, out var named) ? named : null;

    private static bool GrantItem(QuestDefinition quest, QuestRewardDefinition reward, ReceiveItemManager funnel, bool shows)
    {
        switch (reward.itemId, reward.materialType)
        {
            case (ItemUniversalID.MATERIAL, > 7):
                return Skip(quest, $"materialType {reward.materialType} phải từ 0 đến 7.");
            case (ItemUniversalID.MATERIAL, >= 0):
                funnel.AddMaterialReward(reward.amount, reward.materialType, shows);
                return true;
            case (ItemUniversalID.ARTIFACT_FRAGMENT, _):
                return Skip(quest, "ARTIFACT_FRAGMENT phải dùng kind ArtifactFragment.");
            default:
                funnel.AddItemReward(reward.itemId, reward.amount, shows);
                return true;
        }
    }

    private static bool Skip(QuestDefinition quest, string why)
    {
        Log.Warn($"[QuestController] Q{quest.questId}: {why}", quest);
        return false;
    }

    // ---- what is still owed ----

    private void OweRewards(int questId) => KeepOwed([.. Owed().Where(owed => owed != questId), questId]);

    private void SettleRewards(int questId) => KeepOwed([.. Owed().Where(owed => owed != questId)]);

    private void PayOwedRewards()
    {
        foreach (var questId in Owed())
            if (FindSaveEntry(questId) is { State: QuestState.Completed, rewardClaimed: false } entry)
                TryGrantQuestRewards(GetQuestDefinition(questId), entry);
            else
                SettleRewards(questId);
    }

    private static int[] Owed()
    {
        try
        {
            return Json.Read<int[]>(Preferences.GetString(OwedRewardsKey)) ?? [];
        }
        catch (FormatException error)
        {
            Log.Error($"[QuestController] The list of owed rewards is broken and begins anew. {error.Message}");
            return [];
        }
    }

    private static void KeepOwed(int[] questIds)
    {
        if (questIds.Length > 0)
            Preferences.SetString(OwedRewardsKey, Json.Write(questIds));
        else
            Preferences.Delete(OwedRewardsKey);
    }

    // ---- the pop-up ----

    private bool ShowRewards(ReceiveItemManager funnel)
    {
        SubscribeRewardPopup(funnel);
        funnel.OpenItemReceivePopUp();
        return _rewardPopupNeedsControlOwner = funnel.IsReceivePopupOpen;
    }

    /// <summary>Holds the hero and the journal as long as the rewards are shown. False when they are not.</summary>
    public bool AdoptRewardPopupControl(bool playerAlreadyLocked)
    {
        if (ReceiveItemManager.Instance is not { IsReceivePopupOpen: true } funnel)
            return false;
        SubscribeRewardPopup(funnel);
        _rewardPopupNeedsControlOwner = false;
        QuestJournalUI.Instance?.SetDialogueOpen(true);
        if (!_rewardPopupOwnsControl && !playerAlreadyLocked)
            HeroControl.Take();
        return _rewardPopupOwnsControl = true;
    }

    private void SubscribeRewardPopup(ReceiveItemManager funnel)
    {
        if (_subscribedRewardManager == funnel)
            return;
        UnsubscribeRewardPopup();
        _subscribedRewardManager = funnel;
        funnel.ReceivePopupClosed += OnRewardPopupClosed;
    }

    private void UnsubscribeRewardPopup()
    {
        _subscribedRewardManager?.ReceivePopupClosed -= OnRewardPopupClosed;
        _subscribedRewardManager = null;
    }

    private void OnRewardPopupClosed()
    {
        // A talk that goes on below the rewards gives back journal and hero itself.
        if (!QuestNPC.HoldsHero)
            QuestJournalUI.Instance?.SetDialogueOpen(false);
        ReleaseRewardPopup();
    }

    private void ReleaseRewardPopup()
    {
        UnsubscribeRewardPopup();
        var held = _rewardPopupOwnsControl;
        _rewardPopupNeedsControlOwner = _rewardPopupOwnsControl = false;
        if (held && !QuestNPC.HoldsHero)
            HeroControl.GiveBack();
    }
}
