namespace Duskfable.Game;

/// <summary>The progress of one quest.</summary>
public class QuestSaveEntry
{
    private const int EndedScore = 1000;
    private const int ActiveScore = 100;
    private const int RewardScore = 10;

    public int questId;
    /// <summary>A <see cref="QuestState"/>.</summary>
    public int state;
    /// <summary>Blank stands for the first one.</summary>
    public string stageId = "";
    public string outcomeId = "";
    /// <summary>The stage of the campaign in which it was begun.</summary>
    public string level = "";
    /// <summary>Its rewards have been handed out, or there were none.</summary>
    public bool rewardClaimed;
    public List<QuestObjectiveSaveEntry> objectives = [];
    public List<QuestBranchChoiceSaveEntry> branchChoices = [];

    public QuestState State => Enum.IsDefined((QuestState)state) ? (QuestState)state : QuestState.NotStarted;

    public int Score
    {
        get
        {
            var score = State switch { QuestState.Completed or QuestState.Failed => EndedScore, QuestState.Active => ActiveScore, _ => 0 };
            if (rewardClaimed)
                score += RewardScore;
            return score + (objectives?.Sum(objective => Math.Max(0, objective?.progress ?? 0)) ?? 0) + (branchChoices?.Count ?? 0);
        }
    }

    public void Normalize()
    {
        state = (int)State;
        stageId ??= "";
        outcomeId ??= "";
        level ??= "";
        objectives ??= [];
        branchChoices ??= [];
        QuestIds.KeepLastOfEach(objectives, static entry => entry.progress < 1 || IsBlank(entry.stageId) || IsBlank(entry.objectiveId)
            ? null
            : $"{entry.stageId}\n{entry.objectiveId}");
        QuestIds.KeepLastOfEach(branchChoices, static entry => IsBlank(entry.branchTag) || IsBlank(entry.stageId) ? null : entry.stageId);
    }

    private static bool IsBlank(string text) => string.IsNullOrWhiteSpace(text);
}
