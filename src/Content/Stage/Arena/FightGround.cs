namespace Duskfable.Content;

/// <summary>
/// A stretch of a stage's map on which an arena's fights break out, from its floor up. The waves are parted by "|" and written as for
/// <see cref="ArenaArea"/>: "soldier soldier | archer soldier+crown".
/// </summary>
public sealed class FightGround : Component
{
    public string waves = "";
    /// <summary>What is said before a boss's fight, its lines parted by "|". Without them no boss comes.</summary>
    public string talk = "";

    public Vector2 Size { get; set; } = new(30, 8);

    /// <summary>The fight grounds on the maps of the stage that is being built, from left to right.</summary>
    internal static List<FightGround> Drawn { get; } = [];

    internal static Entity Build()
    {
        var ground = new FightGround();
        Drawn.Add(ground);
        // No trees stand right behind a fight.
        return new Entity("arena").With(ground, new Clearing { slowest = 0.5f });
    }

    internal ArenaArea Area
    {
        get
        {
            var (middle, half) = (Transform.Position.Flat(), Size / 2);
            return new ArenaArea(middle.X - half.X, middle.X + half.X, middle.Y - half.Y, Parts(waves))
            {
                Talk = talk.Length > 0 ? Parts(talk) : null,
            };
        }
    }

    private static string[] Parts(string text) => text.Split('|', StringSplitOptions.TrimEntries);
}
