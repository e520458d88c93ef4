namespace Duskfable.Content;

/// <summary>
/// All enemies, as prefabs "enemies/archer" and so on. A family has a file with an entry for each of its kinds: the class that fights, its
/// numbers, its figure and its movements, which start from <see cref="Moves.Fighter"/>.
/// </summary>
public static class Bestiary
{
    private static readonly Dictionary<string, Func<Entity>>[] Families =
    [
        Fighters.Kinds, Duellists.Kinds, Throwers.Kinds, Guards.Kinds, Beasts.Kinds, Callers.Kinds, Flyers.Kinds,
        LanternGuard.Kinds, LanternGuard.Old, Bones.Kinds, Samurais.Kinds,
    ];

    /// <summary>Every kind, for arenas and tests.</summary>
    public static IReadOnlyList<string> All { get; } = [.. Families.SelectMany(family => family.Keys)];

    public static void Register()
    {
        EnemyShots.Register();
        SoldierThings.Register();
        EnemyMarks.Register();
        LanternGuard.Register();
        Samurais.Register();
        foreach (var family in Families.Append(Strays.Kinds))
            foreach (var (name, build) in family)
                Prefabs.Register($"enemies/{name}", build);
    }
}
