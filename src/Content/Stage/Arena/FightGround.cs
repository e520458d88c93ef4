namespace Duskfable.Content;

/// <summary>
/// A stretch of a stage's map on which an arena's fights break out, from its floor up. The waves are parted by "|" and written as for
/// <see cref="ArenaArea"/>: "soldier soldier | archer soldier+crown".
/// </summary>
public sealed class FightGround : Component, IAfterLoad
{
    public string waves = "";
    /// <summary>What is said before a boss's fight, its lines parted by "|". Without them no boss comes.</summary>
    public string talk = "";

    public Vector2 Size { get; set; } = new(30, 8);

    /// <summary>The fight grounds on the maps of the stage that is being built, from left to right.</summary>
    internal static List<FightGround> Drawn { get; } = [];

    // No trees stand right behind a fight.
    internal static Entity Build() => new Entity("arena").With(new FightGround(), new Clearing { slowest = 0.5f });

    void IAfterLoad.AfterLoad()
    {
        if (waves.Length == 0)
            throw new FormatException("nobody comes: its \"waves\" name who does, as in \"soldier soldier | archer\"");
        foreach (var name in waves.Split([' ', '|'], StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = name.Split('+');
            if (!ArenaKit.FitsWaves(parts[0]))
                throw new FormatException($"no arena hears of the death of \"{parts[0]}\", so its wave would never end: place it on the road");
            if (parts.Length > 1 && !ArenaKit.Marks.Contains(name[(parts[0].Length + 1)..]))
                throw new FormatException($"\"{name}\": after the + stands one of {string.Join(", ", ArenaKit.Marks)}");
        }
        Drawn.Add(this);
    }

    internal ArenaArea Area
    {
        get
        {
            var (middle, half) = (Transform.Position.Flat(), Size / 2);
            return new ArenaArea(middle.X - half.X, middle.X + half.X, middle.Y - half.Y, [.. Parts(waves).Where(wave => wave.Length > 0)])
            {
                Talk = talk.Length > 0 ? Parts(talk) : null,
            };
        }
    }

    private static string[] Parts(string text) => text.Split('|', StringSplitOptions.TrimEntries);
}
