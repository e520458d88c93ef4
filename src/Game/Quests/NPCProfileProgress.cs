namespace Duskfable.Game;

/// <summary>Which characters of the collection are unlocked, and which the player has looked at.</summary>
[Shell]
public static partial class NPCProfileProgress
{
    public const int CurrentReadStateVersion = 1;

    public static string ExportReadStateJson(bool prettyPrint) => "";
    public static bool ImportReadStateJson(string json, bool store) => false;
    public static void RefreshFromQuestSave(bool notify) { }
    public static void ResetSeenState() { }
}
