namespace Duskfable.Game;

/// <summary>What designers write down: the files of the folder "data".</summary>
public static class DataFiles
{
    /// <summary>The records of data/NAME.json. A field that they don't have is told, and left out.</summary>
    public static T Read<T>(string name)
    {
        var text = File.ReadAllText(Path.Combine(App.ContentFolder, "data", name + ".json"));
        if (text.Contains('\uFFFD'))
            Log.Error($"data/{name}.json: some of its letters are lost: write them again, and save it as UTF-8.");
        try
        {
            return Json.ReadExactly<T>(text) ?? throw new FormatException("It is empty.");
        }
        catch (FormatException error)
        {
            var mistake = $"data/{name}.json: {error.Message}";
            if (WithoutUnknownFields<T>(text) is not { } records)
                throw new FormatException(mistake, error);
            Log.Error(mistake);
            return records;
        }
    }

    private static T? WithoutUnknownFields<T>(string text)
    {
        try
        {
            return Json.Read<T>(text);
        }
        catch (FormatException)
        {
            return default;
        }
    }

    /// <summary>For lists of which the game knows how long they are: each place needs its entry.</summary>
    public static void Expect<T>(string file, string list, T[]? entries, int places)
    {
        if (entries?.Length != places)
            throw new FormatException($"data/{file}.json has {entries?.Length ?? 0} {list} and needs {places}: one for each, in their order.");
    }

    /// <summary>What the levels of several tracks give, one entry each.</summary>
    public static Dictionary<string, RewardData[]> ReadTracks(string file, params ReadOnlySpan<string> tracks)
    {
        var rewards = Read<Dictionary<string, RewardData[]>>(file);
        foreach (var track in tracks)
            Expect(file, $"entries in \"{track}\"", rewards.GetValueOrDefault(track), RewardTrack.Levels);
        return rewards;
    }

    /// <summary>Something that changes over the campaign's sixty stages, as data/curves.json has it.</summary>
    public static Curve CurveOf(string name) =>
        Read<Dictionary<string, float[][]>>("curves").TryGetValue(name, out var points) && Array.TrueForAll(points, point => point.Length == 2)
            ? Curve.Straight([.. points.Select(point => (point[0], point[1]))])
            : throw new FormatException($"data/curves.json needs \"{name}\", a list of points such as [1, 2.5].");
}
