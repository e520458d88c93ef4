namespace Duskfable.Game;

/// <summary>
/// Reads the quests as a player would meet them, and says what he would stumble over: the file, the quest, and the mend. The tests hold
/// all quests of the game against it.
/// </summary>
public sealed partial class QuestCheck
{
    private readonly List<string> _faults = [];
    private readonly Dictionary<int, string> _questIds = [];
    private readonly Dictionary<string, string> _sequences = new(StringComparer.OrdinalIgnoreCase);

    private string _file = "";
    private int _quest;

    public IReadOnlyList<string> Faults => _faults;

    /// <summary>One file after the other; its talks are in their places already.</summary>
    public void Add(string file, QuestFile content)
    {
        _file = file;
        _quest = 0;
        CheckSequences(content);
        foreach (var quest in content.Quests)
        {
            _quest = quest.questId;
            CheckQuest(quest);
        }
        if (content.profile is { } profile)
            CheckProfile(profile, content.Quests.FirstOrDefault(quest => quest.profile == profile));
    }

    private void Expect(bool holds, string faultAndMend)
    {
        if (!holds)
            _faults.Add(_quest > 0 ? $"{_file}, quest {_quest}: {faultAndMend}" : $"{_file}: {faultAndMend}");
    }

    private void ExpectUnique(IEnumerable<string> ids, string what)
    {
        var met = new HashSet<string>(StringComparer.OrdinalIgnoreCase);
        foreach (var id in ids)
        {
            Expect(!string.IsNullOrWhiteSpace(id), $"{what} has no id. Give it one.");
            Expect(met.Add(id), $"two of {what} are called \"{id}\". Rename one.");
        }
    }

    // ---- a quest ----

    private void CheckQuest(QuestDefinition quest)
    {
        Expect(quest.questId > 0, "its questId must be above 0.");
        Expect(_questIds.TryAdd(quest.questId, _file), $"{_questIds[quest.questId]} has the same questId. Take a free number.");
        ExpectUnique(quest.actors.Select(actor => actor.id), "the actors");
        ExpectUnique(quest.outcomes.Select(outcome => outcome.id), "the outcomes");
        ExpectUnique(quest.stages.Select(stage => stage.id), "the stages");
        Expect(GoesOnForEver(quest) || quest.stages is [{ startsQuest: true }, ..], "nothing starts it. Write \"startsQuest\": true into its first stage.");
        if (quest.contentMode == QuestContentMode.Quest)
            Expect(quest.questTitle.Length > 0 && quest.description.Length > 0, "the journal needs a questTitle and a description.");

        foreach (var stage in quest.stages)
            CheckStage(quest, stage);
        CheckReach(quest);
        foreach (var dialogue in quest.AllDialogues)
            Expect(quest.HasActor(dialogue.actorId), $"\"{dialogue.actorId}\" speaks but is no actor. Add him to \"actors\", or mend the name.");
        foreach (var actor in quest.actors)
            CheckActor(quest, actor.id);
        foreach (var reward in quest.outcomes.SelectMany(outcome => outcome.rewards).Concat(quest.defaultRewards))
            CheckReward(reward);
    }

    /// <summary>Some people only pass the time of day, sooner or later.</summary>
    private static bool GoesOnForEver(QuestDefinition quest) =>
        quest.contentMode != QuestContentMode.Quest && quest.stages.Exists(stage => stage.objectives.Count == 0);

    private void CheckStage(QuestDefinition quest, QuestStageDefinition stage)
    {
        ExpectUnique(stage.objectives.Select(objective => objective.id), $"the objectives of {stage.id}");
        Expect(GoesOnForEver(quest) || stage.objectives.Count > 0, $"{stage.id} asks for nothing, so it never ends. Give it an objective.");
        ExpectStage(quest, stage.nextStageId, $"{stage.id} leads to");
        foreach (var objective in stage.objectives)
            CheckObjective(quest, stage, objective);

        var answers = stage.dialogues.SelectMany(dialogue => dialogue.sequence?.choices ?? []).ToList();
        foreach (var route in stage.branchRoutes)
        {
            Expect(answers.Exists(answer => answer.branchTag == route.branchTag),
                $"nobody can answer \"{route.branchTag}\" in {stage.id}. Write it as branchTag of a choice, or remove the route.");
            Expect(route.outcomeId.Length == 0 || quest.outcomes.Exists(outcome => outcome.id == route.outcomeId),
                $"there is no outcome \"{route.outcomeId}\" for the answer \"{route.branchTag}\". Add it to \"outcomes\", or mend the name.");
            Expect(route.completeQuest || route.nextStageId.Length > 0, $"the answer \"{route.branchTag}\" leads nowhere. Give it a nextStageId or completeQuest.");
            ExpectStage(quest, route.nextStageId, $"the answer \"{route.branchTag}\" leads to");
        }
        var isStuck = stage.branchRoutes.Count > 0 && stage.nextStageId.Length == 0 && !stage.completeQuestWhenFinished;
        foreach (var answer in answers)
            Expect(!isStuck || stage.GetBranchRoute(answer.branchTag) is not null,
                $"after the answer \"{answer.text}\" {stage.id} never ends. Give the answer a route, or the stage a nextStageId.");
    }

    private void CheckObjective(QuestDefinition quest, QuestStageDefinition stage, QuestObjectiveDefinition objective)
    {
        Expect(objective.targetId.Length > 0, $"{objective.id} has no targetId, so nothing can fulfil it.");
        if (objective.type == QuestObjectiveType.Talk)
        {
            Expect(quest.HasActor(objective.targetId), $"{objective.id} asks to talk to \"{objective.targetId}\", who is no actor. Mend the targetId.");
            Expect(stage.GetDialogue(objective.targetId) is not null, $"{objective.targetId} has nothing to say in {stage.id}. Give him a dialogue there.");
        }
        var isShown = quest is { contentMode: QuestContentMode.Quest, journalMode: QuestJournalMode.Visible } && stage.journalObjectiveSummary.Length == 0;
        Expect(!isShown || objective.displayText.Length > 0, $"the journal would call {objective.id} \"{objective.targetId}\". Write a displayText.");
    }

    /// <summary>Stages are compared by their letters in some places, so each is written in one way only.</summary>
    private void ExpectStage(QuestDefinition quest, string stageId, string whatLeads) =>
        Expect(stageId.Length == 0 || quest.stages.Exists(stage => stage.id == stageId), $"{whatLeads} \"{stageId}\", which is no stage. Mend the name.");

    private void CheckReach(QuestDefinition quest)
    {
        var reached = new HashSet<string> { quest.GetFirstStage()?.id ?? "" };
        for (var before = 0; before < reached.Count;)
        {
            before = reached.Count;
            foreach (var stage in quest.stages.FindAll(stage => reached.Contains(stage.id)))
                reached.UnionWith(stage.branchRoutes.Select(route => route.nextStageId).Append(stage.nextStageId));
        }
        foreach (var stage in quest.stages)
            Expect(reached.Contains(stage.id), $"no way leads to the stage {stage.id}. Name it as a nextStageId, or remove it.");
    }

    /// <summary>Whoever stands on a map is met at any time.</summary>
    private void CheckActor(QuestDefinition quest, string actor)
    {
        if (GoesOnForEver(quest))
            return;
        var ends = quest.outcomes.Count == 0 ? [""] : quest.outcomes.ConvertAll(outcome => outcome.id);
        foreach (var end in ends)
            Expect(quest.GetDialogue(actor, QuestState.Completed, "", end) is not null,
                $"{actor} has nothing to say after {(end.Length > 0 ? $"the outcome {end}" : "the quest")}. Add him to \"defaultCompletedDialogues\".");
    }

    private void CheckReward(QuestRewardDefinition reward)
    {
        Expect(reward.amount > 0, $"a reward of {reward.amount} {reward.itemId} gives nothing. Its amount must be above 0.");
        switch (reward.kind)
        {
            case QuestRewardKind.ArtifactFragment or QuestRewardKind.ArtifactUnlock:
                Expect(ArtifactProgress.TryGetArtifactData(reward.artifactId, out _), $"there is no artifact \"{reward.artifactId}\". Mend the artifactId.");
                break;
            case QuestRewardKind.Item:
                Expect(Credits(reward.itemId), $"{reward.itemId} can't be given away. Take GOLD, GEM, ENERGY, KEY, MATERIAL, ITEM_… or Select_….");
                Expect(reward.materialType is >= -1 and <= 7, $"materialType {reward.materialType} is no slot. Take 0 to 7, or -1 for any.");
                break;
        }
    }

    /// <summary>The other kinds pass through the rewards without giving anything.</summary>
    private static bool Credits(ItemUniversalID kind) =>
        kind is not (ItemUniversalID.EXP or >= ItemUniversalID.WEAPON and <= ItemUniversalID.MATERIAL_Headgear or ItemUniversalID.ARTIFACT_FRAGMENT);

    // ---- whom one gets to know ----

    private void CheckProfile(NPCProfileData profile, QuestDefinition? quest)
    {
        if (quest is null)
        {
            Expect(false, $"no quest leads to the profile \"{profile.profileId}\". Write \"profile\": \"{profile.profileId}\" into its quest.");
            return;
        }
        _quest = quest.questId;
        Expect(profile is { portrait: not null, displayName.Length: > 0, storyTitle.Length: > 0, biography.Length: > 0 },
            "its profile needs a portrait, a displayName, a storyTitle and a biography.");
        var ends = quest.outcomes.Count == 0 ? [""] : quest.outcomes.ConvertAll(outcome => outcome.id);
        foreach (var end in ends)
            Expect(profile.endings.Exists(ending => ending.outcomeId == end),
                $"its profile doesn't tell how it ended{(end.Length > 0 ? $" with {end}" : "")}. Add an ending with \"outcomeId\": \"{end}\".");
        foreach (var ending in profile.endings)
            Expect(ends.Contains(ending.outcomeId), $"its profile tells an end \"{ending.outcomeId}\" that the quest doesn't have. Mend the outcomeId.");
    }
}
