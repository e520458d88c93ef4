namespace Duskfable.Content;

/// <summary>What designers write down: the files of the folder "data".</summary>
public static class DataFiles
{
    /// <summary>The records of data/NAME.json. A field that they don't have is told, and left out.</summary>
    public static T Read<T>(string name)
    {
        var text = File.ReadAllText(Path.Combine(App.ContentFolder, "data", name + ".json"));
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

    /// <summary>Something that changes over the campaign's sixty stages, as data/curves.json has it.</summary>
    public static Curve CurveOf(string name) =>
        Curve.Straight([.. Read<Dictionary<string, float[][]>>("curves")[name].Select(point => (point[0], point[1]))]);
}
