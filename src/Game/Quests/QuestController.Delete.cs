namespace Duskfable.Game;

/// <summary>Forgets one quest, and whatever follows from it: on this device, in the cloud and in the album.</summary>
public partial class QuestController
{
    public void ResetQuest(int questId) => DeleteQuestSave(questId, null);

    /// <summary>Works in any scene. False when nothing may be changed now.</summary>
    public static bool DeleteQuestSave(int questId, QuestDefinition? definition)
    {
        if (questId <= 0 || definition is not null && definition.questId != questId)
        {
            Log.Error("[QuestController] Cần QId > 0 và QuestDefinition đúng QId.");
            return false;
        }
        if (QuestNPC.IsDialogueRunningForQuest(questId))
        {
            Log.Warn($"[QuestController] Q{questId} đang nói chuyện. Hãy đợi hết thoại rồi xóa save.");
            return false;
        }
        var controller = Instance;
        definition = ResolveDefinitionForSaveDelete(questId, definition, controller);
        if (SaveToEdit(controller) is not { } save)
            return false;

        var removed = save.quests.FindAll(entry => entry?.questId == questId);
        save.quests.RemoveAll(removed.Contains);
        controller?.ForgetQuest(questId);
        if (removed.Count > 0)
            Preferences.SetString(SaveKey, Json.Write(save));
        DeleteLegacyQuestKeys(definition, questId);
        foreach (var objective in removed.SelectMany(entry => entry.objectives ?? []).Where(objective => objective is not null))
            Preferences.Delete(LegacyObjectiveKey(questId, objective.stageId, objective.objectiveId));
        NPCProfileProgress.ResetSeenStateForQuest(questId, definition?.profile, false);
        CloudSaving.QueueQuestCloudDelete(questId, NPCProfileProgress.GetProfileIdsForQuest(questId, definition?.profile));
        Preferences.Flush();

        controller?.RefreshWorldObjects();
        QuestNPC.RefreshAfterQuestSaveDeleted(questId);
        NPCProfileProgress.RefreshFromQuestSave(true);
        controller?.RaiseQuestChanged(questId);
        Log.Info($"[QuestController] Đã xóa save QId {questId}; giữ nguyên các QId khác.");
        return true;
    }

    /// <summary>The save in use, or the stored one where no stage runs; null when it is not ours to change.</summary>
    private static QuestSaveData? SaveToEdit(QuestController? controller)
    {
        var save = controller?._saveData;
        if (controller is null)
        {
            var text = Preferences.GetString(SaveKey);
            if (string.IsNullOrWhiteSpace(text))
                return new QuestSaveData();
            if (!TryParseSaveJson(text, out save))
                return null;
        }
        if (save is { IsSupported: true })
            return save;
        Log.Error("[QuestController] Save không hợp lệ/không hỗ trợ. Không xóa dữ liệu.");
        return null;
    }

    private static QuestDefinition? ResolveDefinitionForSaveDelete(int questId, QuestDefinition? definition, QuestController? controller) =>
        definition ?? controller?.GetQuestDefinition(questId)
        ?? Assets.All<QuestDatabase>().Select(database => database.GetQuest(questId)).FirstOrDefault(quest => quest is not null);

    private void ForgetQuest(int questId)
    {
        _saveLookup.Remove(questId);
        _completedThisScene.Remove(questId);
        RemoveEnteredStagesForQuest(questId);
        SettleRewards(questId);
    }

    private void RemoveEnteredStagesForQuest(int questId) =>
        _enteredStagesThisScene.RemoveWhere(key => key.StartsWith($"{questId}:", StringComparison.Ordinal));
}
