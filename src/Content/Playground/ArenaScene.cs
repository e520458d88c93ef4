namespace Duskfable.Content.Playground;

/// <summary>
/// A hall of three areas in which every kind of enemy has its wave. The scene "arena-golem" begins with the golem's: so each can be tried
/// at once.
/// </summary>
public static class ArenaScene
{
    public const string Name = "arena";

    private const float Floor = 2.6f, Hall = 34, Porch = 12;

    private static readonly string[][] Waves =
    [
        ["soldier soldier", "archer soldier", "bat bat", "knifer+watch soldier", "poisoner soldier+crown"],
        ["hammerer", "mage archer+alarm soldier", "goat spitting-bat", "swordsman", "kite soldier soldier"],
        ["dummy", "centaur", "golem", "centaur+crown golem mage"],
    ];

    public static void Register()
    {
        SceneLoader.Register(Name, Build);
        foreach (var name in Bestiary.All) SceneLoader.Register($"{Name}-{name}", new Duel(name).Build);
    }

    private static void Build() => Place(Waves);

    /// <summary>One of a kind, and then two.</summary>
    private sealed record Duel(string Enemy)
    {
        public void Build() => Place([[Enemy, $"{Enemy} {Enemy}"]]);
    }

    private static void Place(string[][] waves)
    {
        var width = Porch + Hall * waves.Length + Porch;
        var bounds = new Bounds(Vector2.Zero, new Vector2(width, 17));
        Engine.Maps.Stage.PlaceScenery(Themes.Bamboo);
        Engine.Maps.Stage.PlaceWings(Themes.Bamboo, bounds);
        Engine.Maps.Stage.PlaceGround([[new(-2, -2), new(-2, 20), new(0, 20), new(0, Floor), new(width, Floor), new(width, 20), new(width + 2, 20), new(width + 2, -2)]],
            Themes.Bamboo, new Bounds(new Vector2(-2, -2), new Vector2(width + 2, 20)));
        StageKit.Place(1, new Vector2(Porch / 2, Floor + 1.2f), bounds);
        ArenaKit.Place([.. waves.Select((wave, i) => new ArenaArea(Porch + Hall * i, Porch + Hall * (i + 1), Floor, wave))]);
    }
}
