namespace Duskfable.Game;

/// <summary>One thing that a stage asks for.</summary>
public class QuestObjectiveDefinition
{
    public string id = "";
    public QuestObjectiveType type;
    /// <summary>Whom to talk to, what to collect, whom to beat, where to go.</summary>
    public string targetId = "", displayText = "";
    public int requiredAmount = 1;

    public int Required => Math.Max(1, requiredAmount);

    public bool Takes(QuestObjectiveType reported, string target) => type == reported && QuestIds.Same(targetId, target);
}
