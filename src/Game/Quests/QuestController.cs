namespace Duskfable.Game;

/// <summary>Runs the quests of a stage and keeps their progress.</summary>
[Shell]
public partial class QuestController : Component
{
    public static QuestController Instance;

    public string ExportQuestSaveJson(bool pretty) => "";
    public bool ImportQuestSaveJson(string json, bool store) => false;
    /// <summary>Grows with the progress in a save; -1 when it cannot be read.</summary>
    public static int GetQuestSaveProgressScore(string json) => -1;
}
