using System.Text.Json;

namespace Duskfable.Engine.Sound;

/// <summary>The sounds that content offers, as its list (<c>sound/sounds.json</c>) names them.</summary>
public static class SoundList
{
    private static readonly Dictionary<string, AudioClip> Clips = [];
    private static bool _read;

    public static IReadOnlyCollection<string> Names
    {
        get
        {
            Read();
            return Clips.Keys;
        }
    }

    internal static string Folder => Path.Combine(App.ContentFolder, "sound");

    internal static AudioClip? Find(string name)
    {
        Read();
        return Clips.GetValueOrDefault(name);
    }

    internal static AudioClip Get(string name)
    {
        Read();
        if (Clips.TryGetValue(name, out var clip))
            return clip;

        Log.Error($"No sound \"{name}\" in sounds.json; it stays silent.");
        return Clips[name] = new AudioClip { Name = name };
    }

    private static void Read()
    {
        if (_read)
            return;
        _read = true;

        var path = Path.Combine(Folder, "sounds.json");
        try
        {
            using var list = JsonDocument.Parse(File.ReadAllBytes(path));
            foreach (var entry in list.RootElement.EnumerateObject())
                Clips[entry.Name] = Clip(entry.Name, entry.Value);
        }
        catch (Exception problem) when (problem is IOException or JsonException or KeyNotFoundException or InvalidOperationException)
        {
            Log.Error($"The list of sounds cannot be read ({path}): {problem.Message} Rebuild it with tools/sound/build.py.");
        }
    }

    private static AudioClip Clip(string name, JsonElement entry) => new()
    {
        Name = name,
        Family = entry.GetProperty("family").GetString()!,
        Seconds = entry.GetProperty("seconds").GetSingle(),
        Endless = entry.GetProperty("loop").GetBoolean(),
        Files = [.. entry.GetProperty("files").EnumerateArray().Select(file => file.GetString()!)],
    };
}
