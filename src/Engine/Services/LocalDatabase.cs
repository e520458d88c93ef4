using System.Text.Json.Nodes;

namespace Duskfable.Engine.Services;

/// <summary>The database as one file of the server folder. A new one begins with what the game's data holds.</summary>
public sealed class LocalDatabase : LocalService, IDatabase
{
    private readonly List<Subscription> _subscriptions = [];
    private JsonObject? _root;

    private static string FilePath => Path.Combine(Online.ServerFolder, "database.json");
    private static string FirstPath => Path.Combine(App.ContentFolder, "data", "first-database.json");
    private JsonObject Root => _root ??= JsonFile.Read(FilePath) ?? JsonFile.ReadShipped(FirstPath) ?? [];

    public IDisposable Subscribe(string path, Action<JsonNode?, string?> changed)
    {
        var subscription = new Subscription(this, path, changed);
        _subscriptions.Add(subscription);
        Answer(subscription.Tell);
        return subscription;
    }

    public void Set(string path, JsonNode? value, Action<string?>? done = null) => Answer(failure =>
    {
        failure ??= Store(path, value?.DeepClone());
        if (failure == null)
            foreach (var subscription in _subscriptions.ToArray())
                if (Touches(subscription.Path, path))
                    subscription.Tell(null);
        done?.Invoke(failure);
    });

    private static bool Touches(string a, string b) =>
        (a + "/").StartsWith(b + "/", StringComparison.Ordinal) || (b + "/").StartsWith(a + "/", StringComparison.Ordinal);

    private JsonNode? Find(string path)
    {
        JsonNode? node = Root;
        foreach (var name in path.Split('/'))
            node = (node as JsonObject)?[name];
        return node;
    }

    /// <summary>Null when the value is on the disk. What the disk doesn't take is taken back.</summary>
    private string? Store(string path, JsonNode? value)
    {
        var names = path.Split('/');
        var before = Find(path)?.DeepClone();
        Put(names, value);
        var problem = JsonFile.Write(FilePath, Root);
        if (problem != null)
            Put(names, before);
        return problem;
    }

    private void Put(string[] names, JsonNode? value)
    {
        var place = Root;
        foreach (var name in names[..^1])
        {
            if (place[name] is not JsonObject next)
                place[name] = next = [];
            place = next;
        }

        if (value == null)
            place.Remove(names[^1]);
        else
            place[names[^1]] = value;
    }

    private sealed class Subscription(LocalDatabase database, string path, Action<JsonNode?, string?> changed) : IDisposable
    {
        private bool _over;

        public string Path => path;

        public void Tell(string? failure)
        {
            if (!_over)
                changed(failure == null ? database.Find(path)?.DeepClone() : null, failure);
        }

        public void Dispose()
        {
            _over = true;
            database._subscriptions.Remove(this);
        }
    }
}
