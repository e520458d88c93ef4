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

    /// <summary>Of entries with the same id only the last one stays; those without an id go.</summary>
    public static void KeepLastOfEach<T>(List<T> list, Func<T, string?> idOf) where T : class
    {
        var met = new HashSet<string>(StringComparer.OrdinalIgnoreCase);
        for (var i = list.Count - 1; i >= 0; i--)
            if (list[i] is not { } entry || idOf(entry) is not { } id || !met.Add(id))
                list.RemoveAt(i);
    }
}
