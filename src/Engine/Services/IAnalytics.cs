namespace Duskfable.Engine.Services;

/// <summary>Counts what players do.</summary>
public interface IAnalytics
{
    bool Enabled { get; set; }

    /// <summary>
    /// Checks what the service needs: "Available", or the name of what is missing. The one answer that arrives on a worker thread.
    /// </summary>
    void Prepare(Action<string> ready);

    /// <summary>Values are texts or 64-bit numbers.</summary>
    void Count(string name, params (string Name, object Value)[] parameters);
}
