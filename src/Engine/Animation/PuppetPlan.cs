using System.Text.Json;

namespace Duskfable.Engine.Animation;

/// <summary>
/// The movements of all figures of one build (two legs, hound, bat, spider): one file art/figures/plans/NAME.json.
/// Key poses stand in art/figures/poses.json, as turns of each limb against the one it hangs on.
/// </summary>
internal sealed class PuppetPlan
{
    /// <summary>Stands for the pose in which a figure stands still.</summary>
    private const string Stand = "stand";

    private static readonly Dictionary<string, PuppetPlan> Plans = [];
    private static readonly Dictionary<string, PuppetPlan> ByFigure = [];
    private static Dictionary<string, JsonElement>? _poses;

    private readonly string _file;
    private readonly PuppetPlanFile _content = new();

    private PuppetPlan(string file)
    {
        _file = file;
        try
        {
            _content = JsonSerializer.Deserialize(File.ReadAllText(file), AnimationJson.Default.PuppetPlanFile) ?? _content;
        }
        catch (JsonException problem)
        {
            Log.Error($"{file}: {problem.Message}");
        }
    }

    private static string Folder => Path.Combine(Pictures.Folder, "figures");

    /// <summary>The plan that lists this figure.</summary>
    public static PuppetPlan Of(string figure)
    {
        if (Plans.Count == 0)
        {
            foreach (var file in Directory.EnumerateFiles(Path.Combine(Folder, "plans"), "*.json"))
            {
                var plan = new PuppetPlan(file);
                Plans[Path.GetFileNameWithoutExtension(file)] = plan;
                foreach (var name in plan._content.Figures.Keys)
                    ByFigure[name] = plan;
            }
        }
        return ByFigure.GetValueOrDefault(figure) ?? throw new InvalidOperationException(
            $"No plan names the figure \"{figure}\": write \"{figure}\": {{}} into that of its build, one of {string.Join(", ", Plans.Keys.Order())} in art/figures/plans.");
    }

    /// <summary>Limbs that swing after the others, with how often they would swing in a second.</summary>
    public IReadOnlyDictionary<string, float> Springs => _content.Springs;

    /// <summary>
    /// A clip fitted to a figure; null when there is none, or with an error line when it is written wrongly. The figure's own entry in
    /// the plan says which clip it shows for a common word: the soldier's "idle" is "guard".
    /// </summary>
    public PuppetClip? Clip(PuppetFigure figure, string name)
    {
        name = Own(figure, name);
        if (!_content.Clips.TryGetValue(name, out var content))
            return null;
        try
        {
            return new PuppetClip(content, figure.Size, pose => Pose(figure, pose));
        }
        catch (Exception problem) when (problem is FormatException or JsonException)
        {
            Log.Error($"{_file}: clip {name}: {problem.Message}");
            return null;
        }
    }

    /// <summary>"walk1+carry": a later pose replaces the limbs that it names; those written with a + are turned further.</summary>
    private PuppetPose Pose(PuppetFigure figure, string names)
    {
        var pose = new PuppetPose(figure);
        foreach (var name in names.Split('+'))
        {
            _poses ??= JsonSerializer.Deserialize(File.ReadAllText(Path.Combine(Folder, "poses.json")), AnimationJson.Default.DictionaryStringJsonElement)!;
            if (!_poses.TryGetValue(name == Stand ? Own(figure, name) : name, out var content))
                throw new FormatException($"there is no pose {name} in poses.json");
            foreach (var entry in content.EnumerateObject())
                Add(pose, figure, entry);
        }
        if (pose.Lies)
            PuppetBody.Lay(figure, pose);
        else if (pose.Kneels)
            PuppetBody.Clear(figure, pose);
        return pose;
    }

    private string Own(PuppetFigure figure, string name) =>
        _content.Figures.GetValueOrDefault(figure.Name)?.GetValueOrDefault(name) ?? name;

    private static void Add(PuppetPose pose, PuppetFigure figure, JsonProperty entry)
    {
        switch (entry.Name)
        {
            case "air":
                pose.Air = entry.Value.GetSingle();
                break;
            case "lies":
                pose.Lies = true;
                break;
            case "kneels":
                pose.Kneels = true;
                break;
            case "show":
                pose.Shown |= Set(figure, entry.Value);
                break;
            case "hide":
                pose.Shown &= ~Set(figure, entry.Value);
                break;
            default:
                var further = entry.Name.StartsWith('+');
                var limb = figure.Limb(further ? entry.Name[1..] : entry.Name);
                if (limb >= 0)
                    pose.Turn(limb, Numbers(entry.Value), further);
                break;
        }
    }

    private static ulong Set(PuppetFigure figure, JsonElement limbs)
    {
        ulong set = 0;
        foreach (var name in limbs.GetString()!.Split(' '))
        {
            var limb = figure.Limb(name);
            if (limb >= 0)
                set |= 1UL << limb;
        }
        return set;
    }

    private static float[] Numbers(JsonElement value) =>
        value.ValueKind == JsonValueKind.Array ? [.. value.EnumerateArray().Select(number => number.GetSingle())] : [value.GetSingle()];
}
