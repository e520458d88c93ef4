namespace Duskfable.Game;

/// <summary>Ids of quests are told apart by their letters, not by their case. A blank one stands for nothing.</summary>
public static class QuestIds
{
    public static bool Same(string? a, string? b) => string.Equals(a ?? "", b ?? "", StringComparison.OrdinalIgnoreCase);

    public static T? Find<T>(List<T> list, string id, Func<T, string> idOf) where T : class
    {
        if (string.IsNullOrWhiteSpace(id))
            return null;
        foreach (var thing in list)
            if (Same(idOf(thing), id))
                return thing;
        return null;
    }
}
