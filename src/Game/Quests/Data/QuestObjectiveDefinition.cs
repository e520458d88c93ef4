namespace Duskfable.Game;

/// <summary>One thing that a stage asks for.</summary>
public class QuestObjectiveDefinition
{
    public string id = "";
    public QuestObjectiveType type;
    /// <summary>The person, thing or place of the objective, and what the player reads.</summary>
    public string targetId = "", displayText = "";
    public int requiredAmount = 1;

    public int Required => Math.Max(1, requiredAmount);

    public bool Takes(QuestObjectiveType reported, string target) => type == reported && QuestIds.Same(targetId, target);
}
