using System.Text;

namespace Duskfable.Game;

/// <summary>One quest in the journal. Ready to hand in, it lies on lit paper.</summary>
public class QuestJournalEntryUI : Component
{
    public Label titleText, acceptedLevelText, objectiveText;
    public Image background, portrait;
    public Sprite normalPaper, readyPaper;

    public void Bind(QuestDefinition quest, QuestController quests)
    {
        var ready = quests.IsReadyToTurnIn(quest.questId);
        var level = quests.GetAcceptedLevel(quest.questId);
        titleText.Text = quest.questTitle.Length > 0 ? quest.questTitle : $"Quest {quest.questId}";
        acceptedLevelText.Text = (ready, level.Length > 0) switch
        {
            (true, true) => $"Return to Level {level}",
            (false, true) => $"Accepted in Level {level}",
            (true, false) => "Ready to Complete",
            _ => "",
        };
        objectiveText.Text = BuildObjectiveText(quest, quests);
        background.Sprite = ready ? readyPaper : normalPaper;
        portrait.Sprite = quest.actors.Count > 0 ? quest.actors[0].canvasPortrait : null;
        titleText.Colour = ready ? Palette.Ink : Palette.Cream;
        acceptedLevelText.Colour = ready ? Palette.Gain : Palette.Mist;
        objectiveText.Colour = ready ? Palette.Ink : Palette.Cream;
    }

    public static string BuildObjectiveText(QuestDefinition quest, QuestController quests)
    {
        if (quest.GetStage(quests.GetCurrentStageId(quest)) is not { } stage)
            return quest.description;
        var text = new StringBuilder(stage.journalText.Trim());
        if (stage.objectiveMode == QuestObjectiveMode.All && stage.journalObjectiveSummary.Trim() is { Length: > 0 } summary)
            Add($"{summary} {stage.objectives.Sum(Progress)}/{stage.objectives.Sum(objective => objective.Required)}");
        else
            foreach (var objective in stage.objectives)
            {
                var words = objective.displayText.Length > 0 ? objective.displayText : objective.targetId;
                Add(objective.Required > 1 ? $"{words}: {Progress(objective)}/{objective.Required}" : words);
            }
        return text.Length > 0 ? text.ToString() : quest.description;

        int Progress(QuestObjectiveDefinition objective) =>
            Math.Min(quests.GetObjectiveProgress(quest.questId, stage.id, objective.id), objective.Required);

        void Add(string row) => text.Append(text.Length > 0 ? "\n• " : "• ").Append(row);
    }
}
