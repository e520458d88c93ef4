using System.Text.Json.Nodes;

namespace Duskfable.Engine.Services;

/// <summary>A tree of values that tells its listeners what changes. Paths are names with slashes.</summary>
public interface IDatabase
{
    /// <summary>Tells the present value and then every change, or an error. Dispose what comes back to hear no more.</summary>
    IDisposable Subscribe(string path, Action<JsonNode?, string?> changed);

    /// <summary>Null removes the value. The answer is an error, or null when the value is stored.</summary>
    void Set(string path, JsonNode? value, Action<string?>? done = null);
}
