using System.Text.Json;

namespace Duskfable.Benchmarks;

/// <summary>What somebody has lived through on the road. It lies beside his save, so that he can go on from there.</summary>
internal sealed record RoadDiary
{
    private const string File = "road.json";
    private static readonly JsonSerializerOptions Plain = new() { IncludeFields = true };

    public DateTimeOffset Now { get; set; }
    /// <summary>Gold.</summary>
    public int Spent { get; set; }
    public List<StageTry> Tries { get; init; } = [];
    /// <summary>Of the menu.</summary>
    public Dictionary<string, Use> Uses { get; init; } = [];
    public List<string> Errors { get; init; } = [];

    /// <summary>The stage that waits for him.</summary>
    public int Next => Tries.Where(run => run.IsWon).Select(run => run.Stage).DefaultIfEmpty().Max() + 1;

    public static RoadDiary? Read(string save)
    {
        var file = Path.Combine(save, File);
        return System.IO.File.Exists(file) ? JsonSerializer.Deserialize<RoadDiary>(System.IO.File.ReadAllText(file), Plain) : null;
    }

    public void Write(string save) => System.IO.File.WriteAllText(Path.Combine(save, File), JsonSerializer.Serialize(this, Plain));
}
