using System.Text;

namespace Duskfable.Game;

/// <summary>One quest in the journal. Ready to hand in, it lies on other paper.</summary>
public class QuestJournalEntryUI : Component
{
    public Label titleText, acceptedLevelText, objectiveText;
    public Image background, portrait;
    public Sprite normalPaper, readyPaper;
    public Color normalColor = Color.White, readyColor = new(0.42f, 0.78f, 0.48f);
    public Color normalTitleColor = Color.White, readyTitleColor = new(0.55f, 1, 0.62f);

    /// <summary>The level line's own colour, as long as the quest isn't ready.</summary>
    private Color? _acceptedLevelNormalColor;

    public void Bind(QuestDefinition definition, QuestController controller)
    {
        var ready = controller.IsReadyToTurnIn(definition.questId);
        titleText.Text = string.IsNullOrWhiteSpace(definition.questTitle) ? $"Quest {definition.questId}" : definition.questTitle;
        acceptedLevelText.Text = LevelText(controller.GetAcceptedLevel(definition.questId), ready);
        acceptedLevelText.Entity.Active = acceptedLevelText.Text.Length > 0;
        objectiveText.Text = BuildObjectiveText(definition, controller);
        portrait.Sprite = definition.actors.Count > 0 ? definition.actors[0].canvasPortrait : null;
        portrait.Entity.Active = portrait.Sprite is not null;
        _acceptedLevelNormalColor ??= acceptedLevelText.Colour;
        background.Sprite = ready ? readyPaper : normalPaper;
        background.Colour = ready ? readyColor : normalColor;
        titleText.Colour = objectiveText.Colour = ready ? readyTitleColor : normalTitleColor;
        acceptedLevelText.Colour = ready ? readyTitleColor : _acceptedLevelNormalColor.Value;
    }

    private static string LevelText(string level, bool ready)
    {
        if (string.IsNullOrWhiteSpace(level))
            return ready ? "Ready to Complete" : "";
        return ready ? $"Return to Level {level}" : $"Accepted in Level {level}";
    }

    public static string BuildObjectiveText(QuestDefinition definition, QuestController controller)
    {
        if (definition.GetStage(controller.GetCurrentStageId(definition)) is not { } stage)
            return definition.description;
        var text = new StringBuilder(stage.journalText.Trim());
        var summary = stage.journalObjectiveSummary.Trim();
        if (stage.objectiveMode == QuestObjectiveMode.All && summary.Length > 0 && stage.objectives.Count > 0)
            AddRow($"{summary} {stage.objectives.Sum(Progress)}/{stage.objectives.Sum(objective => objective.Required)}");
        else
            foreach (var objective in stage.objectives)
                AddRow(Describe(objective));
        return text.Length > 0 ? text.ToString() : definition.description;

        string Describe(QuestObjectiveDefinition objective)
        {
            var words = string.IsNullOrWhiteSpace(objective.displayText) ? objective.targetId : objective.displayText;
            return objective.Required > 1 ? $"{words}: {Progress(objective)}/{objective.Required}" : words;
        }

        int Progress(QuestObjectiveDefinition objective) =>
            Math.Min(controller.GetObjectiveProgress(definition.questId, stage.id, objective.id), objective.Required);

        void AddRow(string row) => text.Append(text.Length > 0 ? "\n• " : "• ").Append(row);
    }
}
