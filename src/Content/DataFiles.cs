namespace Duskfable.Content;

/// <summary>What designers write down: the files of the folder "data".</summary>
public static class DataFiles
{
    /// <summary>The records of data/NAME.json.</summary>
    public static T Read<T>(string name)
    {
        var path = Path.Combine(App.ContentFolder, "data", name + ".json");
        try
        {
            return Json.Read<T>(File.ReadAllText(path)) ?? throw new FormatException("It is empty.");
        }
        catch (FormatException error)
        {
            throw new FormatException($"data/{name}.json: {error.Message}", error);
        }
    }

    /// <summary>Something that changes over the campaign's sixty stages, as data/curves.json has it.</summary>
    public static Curve CurveOf(string name) =>
        Curve.Straight([.. Read<Dictionary<string, float[][]>>("curves")[name].Select(point => (point[0], point[1]))]);
}
