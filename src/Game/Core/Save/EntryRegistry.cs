using System.Text;

namespace Duskfable.Game;

/// <summary>
/// The type of every entry that was ever used: the list of what belongs to the save. It is stored together with a new entry, because anybody
/// may bring the preferences to the disk, and an entry that is missing here would be left to the next account.
/// </summary>
public sealed class EntryRegistry
{
    private readonly Dictionary<string, char> _types = [];

    /// <summary>Reads a line an entry: its type, a colon and its name.</summary>
    public EntryRegistry()
    {
        foreach (var line in Preferences.GetString(CloudSaving.KEY_REGISTRY).Split('\n'))
            if (line.Length > 2 && line[1] == ':')
                _types[line[2..]] = line[0];
    }

    public IReadOnlyDictionary<string, char> Types => _types;

    public void Add(string key, char type)
    {
        if (_types.TryGetValue(key, out var known) && known == type)
            return;
        _types[key] = type;
        Save();
    }

    public void Clear()
    {
        _types.Clear();
        Save();
    }

    public void Save()
    {
        var text = new StringBuilder();
        foreach (var (key, type) in _types)
            text.Append(type).Append(':').Append(key).Append('\n');
        Preferences.SetString(CloudSaving.KEY_REGISTRY, text.ToString());
    }
}
