using System.Text.Json.Nodes;

namespace Duskfable.Engine.Services;

/// <summary>
/// A cloud store in two files: the account's own, in the server folder, and this install's copy with the changes that the account has not seen.
/// </summary>
public sealed class LocalCloudStore : LocalService, ICloudStore
{
    private readonly LocalSignIn _signIn;
    private readonly string _copyPath;
    private readonly HashSet<string> _changed = [];
    private JsonObject _values = [];
    private bool _asked;

    public LocalCloudStore(LocalSignIn signIn, string saveFolder)
    {
        _signIn = signIn;
        _copyPath = Path.Combine(saveFolder, "cloud-copy.json");
        signIn.StatusChanged += FollowSignIn;
    }

    public bool Available { get; set; } = true;
    public string? UserId { get; private set; }

    public event Action<string?, string?>? UserChanged;
    public event Action? DataChanged;
    public event Action<bool>? Synchronised;

    public IEnumerable<string> Keys => [.. _values.Select(static value => value.Key)];
    public string? GetString(string key) => _values.Member<string>(key);
    public int GetInt(string key) => _values.Member<int>(key);
    public bool GetBool(string key) => _values.Member<bool>(key);
    public void SetString(string key, string value) => Set(key, value);
    public void SetInt(string key, int value) => Set(key, value);
    public void SetBool(string key, bool value) => Set(key, value);
    public bool Has(string key) => _values.ContainsKey(key);

    public void Remove(string key)
    {
        _values.Remove(key);
        _changed.Add(key);
    }

    public void Synchronise()
    {
        _asked = true;
        Answer(failure =>
        {
            _asked = false;
            var done = failure == null && UserId != null;
            if (done)
                Exchange();
            Synchronised?.Invoke(done);
        });
    }

    /// <summary>What was asked for at the very end still gets there, though nobody hears of it.</summary>
    internal void Finish()
    {
        if (_asked && Failure == null && UserId != null)
            Exchange();
        _asked = false;
    }

    private string AccountPath => Path.Combine(Online.ServerFolder, UserId!, "cloud.json");

    private void Set(string key, JsonNode value)
    {
        _values[key] = value;
        _changed.Add(key);
    }

    private void FollowSignIn(SignInStatus status, string? error)
    {
        if (status != SignInStatus.Authenticated)
            return;

        if (UserId != _signIn.Player)
            OpenCopy(_signIn.Player);
        Answers.After(0, () => UserChanged?.Invoke(UserId, null));
    }

    /// <summary>The copy of the last run, if it belongs to this player.</summary>
    private void OpenCopy(string player)
    {
        UserId = player;
        _changed.Clear();
        var copy = JsonFile.Read(_copyPath);
        _values = copy.Member<string>("user") == player && copy!["values"] is JsonObject values ? (JsonObject)values.DeepClone() : [];
    }

    /// <summary>
    /// Our changes go to the account, everything else comes from it. On a disk that takes nothing they wait here for the next time, and where
    /// the account's file cannot be read, this install's copy still knows its values: nobody is kept from playing.
    /// </summary>
    private void Exchange()
    {
        var before = _values.ToJsonString();
        var account = JsonFile.Read(AccountPath) ?? (JsonObject)_values.DeepClone();
        foreach (var key in _changed)
        {
            if (_values[key] is { } value)
                account[key] = value.DeepClone();
            else
                account.Remove(key);
        }

        _values = account;
        var problem = _changed.Count > 0 ? JsonFile.Write(AccountPath, account) : null;
        if (problem == null)
            _changed.Clear();
        problem ??= JsonFile.Write(_copyPath, new JsonObject { ["user"] = UserId, ["values"] = account.DeepClone() });
        if (problem != null)
            Log.Warn($"The cloud copy can be read but not written: {problem}");
        if (!JsonNode.DeepEquals(JsonNode.Parse(before), account))
            DataChanged?.Invoke();
    }
}
