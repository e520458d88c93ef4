namespace Duskfable.Engine.Services;

/// <summary>Remembers the last events and sends them nowhere.</summary>
public sealed class LocalAnalytics : LocalService, IAnalytics
{
    private const int MostEvents = 200;

    public bool Enabled { get; set; }
    public string Readiness { get; set; } = "Available";
    public List<(string Name, (string Name, object Value)[] Parameters)> Events { get; } = [];

    public void Prepare(Action<string> ready)
    {
        var readiness = Readiness;
        Task.Run(() => ready(readiness));
    }

    public void Count(string name, params (string Name, object Value)[] parameters)
    {
        if (Events.Count == MostEvents)
            Events.RemoveAt(0);
        Events.Add((name, parameters));
    }
}
