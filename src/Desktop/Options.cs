using System.Globalization;

namespace Duskfable.Desktop;

/// <summary>What the command line asks for.</summary>
internal sealed class Options
{
    public const string Usage = """
        ./play                    starts the game
          --scene NAME            starts with this scene, and keeps a save apart from the player's
          --start SEGMENT:X,Y     starts in the middle of a stage, without abilities: the hero's feet
                                  stand there on the segment's map, as in b1-3-cliff:20,7
          --segment NAME          with --shot: one picture of a whole segment of a stage, such as b1-3-cliff
          --size WxH              size of the window in pixels
          --save DIR              keeps all saved state in this folder
          --seed N                repeats the run of this number
          --mute                  no sound
          --log                   prints all that is logged, not only warnings and errors;
                                  log.txt beside the save always has everything

        Scripted runs: a frame is 0.02 s of game time, and the same words give the same run.
          --frames N              ends after so many frames
          --input FILE            plays events, one a line: FRAME press KEY, FRAME release KEY,
                                  FRAME tap KEY, FRAME tap X Y, FRAME click BUTTON, FRAME put X Y
                                  (stands the hero there); # starts a comment. In place of FRAME,
                                  +N waits N frames after the line before, xN until the hero
                                  has come to N, and N/M for the Nth of every M frames of the
                                  game's time. "include FILE X" goes on with another file, whose
                                  places are moved by X
          --hours N               the clock stands so many hours later than at the first run: for
                                  what a save finds after a night
          --strength ATTACK,HP    the hero's own, such as he has by a later stage; a newcomer's are 10,100
          --pilot                 plays a stage by itself; the run ends at its gate, and missing that is an error
                                  after 16000 frames, or those of --frames
          --pilot STYLE           the same as somebody else: "clumsy" stands about and falls into every
                                  hole, "hammerer" only runs, strikes and leaps, "jumper" never strikes
          --headless              no window, as fast as it goes
          --shot FILE             saves the last frame as a picture (PNG)
          --shot FILE@FRAME       saves that frame; may be repeated
          --draw-every N          draws only each Nth frame
          --strict                exit code 1 when an error was logged
          --stats                 one line of JSON at the end: times, memory, entities

        For developers:
          --tiled-project FILE    writes the project file of the Tiled editor, with every prefab and its fields
        """;

    /// <summary>After so many frames everybody on a segment has come to stand.</summary>
    private const int FramesToStand = 50;
    /// <summary>In fewer the pilot gets through any stage.</summary>
    private const int FramesOfPilot = 16_000;
    private const float PixelsPerUnit = 32, WidestPicture = 4000;
    /// <summary>How much of the screen's width a player's window takes, and how much of its height at most.</summary>
    private const float ShareOfWidth = 2 / 3f, MostOfScreen = 0.9f;

    private bool _hasSize;

    /// <summary>Empty means the game's first one.</summary>
    public string Scene { get; set; } = "";
    /// <summary>A place in the middle of a stage, on the map of one of its segments.</summary>
    public (string Segment, Vector2 Feet)? Start { get; private set; }
    /// <summary>The part of a stage that is shown whole.</summary>
    public string? Segment { get; private set; }
    public (int Attack, int Health)? Strength { get; private set; }
    /// <summary>How much later than others a scripted run begins.</summary>
    public int Hours { get; private set; }
    public int Width { get; private set; } = 1280;
    public int Height { get; private set; } = 720;
    public string? Save { get; private set; }
    public int? Seed { get; private set; }
    public bool Mute { get; private set; }
    public bool Log { get; private set; }
    /// <summary>0 means without end.</summary>
    public int Frames { get; private set; }
    public string? Input { get; private set; }
    public bool Pilot { get; private set; }
    public PlayStyle PlayStyle { get; private set; }
    public bool Headless { get; private set; }
    public List<Shot> Shots { get; } = [];
    public int DrawEvery { get; private set; } = 1;
    public bool Strict { get; private set; }
    public bool Stats { get; private set; }
    public bool Help { get; private set; }
    public string? TiledProject { get; private set; }

    /// <summary>A run by count of frames rather than by the clock.</summary>
    public bool Scripted => Frames > 0 || Input is not null;
    /// <summary>The window is as the player left it, or as it suits his screen; nobody has asked for a size.</summary>
    public bool IsPlayersOwn => !Scripted && !_hasSize;

    public static Options Read(string[] words)
    {
        var options = new Options();
        for (var i = 0; i < words.Length; i++)
        {
            var word = words[i];
            string Value() => i + 1 < words.Length && words[i + 1].Length > 0 && !words[i + 1].StartsWith("--", StringComparison.Ordinal)
                ? words[++i]
                : throw new WrongUse($"{word} needs a value after it");

            switch (word)
            {
                case "--scene": options.Scene = Value(); break;
                case "--start": options.Start = PlaceIn(Value()); break;
                case "--segment": options.Segment = Value(); break;
                case "--hours": options.Hours = Number(word, Value(), 0); break;
                case "--strength": options.Strength = StrengthIn(Value()); break;
                case "--size": ((options.Width, options.Height), options._hasSize) = (Size(Value()), true); break;
                case "--save": options.Save = Path.GetFullPath(Value()); break;
                case "--seed": options.Seed = Number(word, Value(), int.MinValue); break;
                case "--mute": options.Mute = true; break;
                case "--frames": options.Frames = Number(word, Value(), 1); break;
                case "--log": options.Log = true; break;
                case "--input": options.Input = Value(); break;
                case "--pilot":
                    options.Pilot = true;
                    if (i + 1 < words.Length && !words[i + 1].StartsWith("--", StringComparison.Ordinal))
                        options.PlayStyle = StyleIn(words[++i]);
                    break;
                case "--headless": options.Headless = true; break;
                case "--shot": options.Shots.Add(Shot.Read(Value())); break;
                case "--draw-every": options.DrawEvery = Number(word, Value(), 1); break;
                case "--strict": options.Strict = true; break;
                case "--stats": options.Stats = true; break;
                case "--tiled-project": options.TiledProject = Value(); break;
                case "--help" or "-h": options.Help = true; break;
                default: throw new WrongUse($"unknown word: {word}");
            }
        }
        if (options.Segment is not null)
            options.Frames = options.DrawEvery = FramesToStand;
        else if (options.Pilot && options.Frames == 0)
            options.Frames = FramesOfPilot;
        options.CheckTogether();
        return options;
    }

    /// <summary>The picture gets the shape of what it shows.</summary>
    public void FitTo(Vector2 units)
    {
        var pixels = MathF.Min(PixelsPerUnit, WidestPicture / units.X);
        (Width, Height) = ((int)(units.X * pixels), (int)(units.Y * pixels));
    }

    /// <summary>
    /// The window takes a good part of what is free on the screen. On a fine one its usual size would be tiny; smaller than that it is only where
    /// it must be.
    /// </summary>
    public void FitToScreen(int width, int height)
    {
        var widest = MathF.Min(width, height * Display.Proportions);
        var good = MathF.Min(width * ShareOfWidth, widest * MostOfScreen);
        var chosen = MathF.Min(MathF.Max(good, Width), widest);
        (Width, Height) = ((int)MathF.Round(chosen), (int)MathF.Round(chosen / Display.Proportions));
    }

    private void CheckTogether()
    {
        if (Headless && Frames == 0 && TiledProject is null)
            throw new WrongUse("--headless needs --frames N, or the run would never end");
        if (Segment is not null && Shots.Count == 0)
            throw new WrongUse("--segment needs --shot FILE");
        if (Headless && Shots.Count > 0)
            throw new WrongUse("--shot needs the window: leave out --headless");
        if (DrawEvery > 1 && !Scripted)
            throw new WrongUse("--draw-every needs --frames or --input");
        foreach (var shot in Shots)
        {
            if (Frames == 0 && (shot.Frame == 0 || !Scripted))
                throw new WrongUse("--shot needs --frames N");
            if (Frames > 0 && shot.Frame > Frames)
                throw new WrongUse($"--shot {shot.File}@{shot.Frame}: the run ends after frame {Frames}");
        }
    }

    private static int Number(string word, string text, int least) =>
        int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number) && number >= least
            ? number
            : throw new WrongUse(least > int.MinValue
                ? $"{word} needs a whole number from {least}, not \"{text}\""
                : $"{word} needs a whole number, not \"{text}\"");

    private static (string Segment, Vector2 Feet) PlaceIn(string text)
    {
        if (text.Split(':', ',') is [{ Length: > 0 } segment, var across, var up]
            && float.TryParse(across, CultureInfo.InvariantCulture, out var x) && float.TryParse(up, CultureInfo.InvariantCulture, out var y))
            return (segment, new Vector2(x, y));
        throw new WrongUse($"--start needs SEGMENT:X,Y such as b1-3-cliff:20,7, not \"{text}\"");
    }

    private static PlayStyle StyleIn(string text) => Enum.TryParse<PlayStyle>(text, ignoreCase: true, out var style) && !char.IsDigit(text[0])
        ? style
        : throw new WrongUse($"--pilot knows {string.Join(", ", Enum.GetNames<PlayStyle>()).ToLowerInvariant()}, not \"{text}\"");

    private static (int Attack, int Health) StrengthIn(string text) =>
        text.Split(',') is [var attack, var health] ? (Number("--strength", attack, 1), Number("--strength", health, 1))
            : throw new WrongUse($"--strength needs ATTACK,HP such as 41,258, not \"{text}\"");

    private static (int Width, int Height) Size(string text)
    {
        var sides = text.Split('x');
        if (sides.Length != 2)
            throw new WrongUse($"--size needs WIDTHxHEIGHT such as 1280x720, not \"{text}\"");
        return (Number("--size", sides[0], 16), Number("--size", sides[1], 9));
    }
}
