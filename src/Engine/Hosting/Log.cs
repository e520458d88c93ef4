namespace Duskfable.Engine.Hosting;

/// <summary>What the game reports. Lines are kept word for word; safe from any thread.</summary>
public static class Log
{
    /// <summary>A game that runs for days must not fill the memory with what it has said.</summary>
    private const int MostLines = 20_000;

    private static readonly Lock Gate = new();
    private static readonly Queue<LogLine> Kept = new();
    private static readonly HashSet<string> Faults = [];

    /// <summary>Hears every line as it comes, on the thread that reports it.</summary>
    public static Action<LogLine>? Listener { get; set; }

    /// <summary>The lines since the host started, as they are now.</summary>
    public static IReadOnlyList<LogLine> Lines
    {
        get
        {
            lock (Gate)
                return Kept.ToArray();
        }
    }

    /// <summary>How many errors there were since the host started.</summary>
    public static int ErrorCount { get; private set; }

    public static void Info(string text, object? context = null) => Add(LogLevel.Info, text, context);
    public static void Warn(string text, object? context = null) => Add(LogLevel.Warn, text, context);
    public static void Error(string text, object? context = null) => Add(LogLevel.Error, text, context);

    /// <summary>An exception that stopped one callback while everything else goes on. It is told once, for most come again in each frame.</summary>
    internal static void Fault(Exception exception, object? context)
    {
        var text = exception.ToString();
        lock (Gate)
        {
            if (Faults.Count == MostLines)
                Faults.Clear();
            if (!Faults.Add(text + Describe(context)))
                return;
        }
        Error(text, context);
    }

    internal static void Reset()
    {
        lock (Gate)
        {
            Kept.Clear();
            Faults.Clear();
            ErrorCount = 0;
        }
    }

    private static void Add(LogLevel level, string text, object? context)
    {
        var line = new LogLine(level, text, Describe(context));
        lock (Gate)
        {
            if (Kept.Count == MostLines)
                Kept.Dequeue();
            Kept.Enqueue(line);
            if (level == LogLevel.Error)
                ErrorCount++;
        }
        Listener?.Invoke(line);
    }

    private static string Describe(object? context) => context switch
    {
        null => "",
        Component { IsPlaced: false } component => component.GetType().Name,
        Component component => $"{component.GetType().Name} on {component.Name}",
        Entity entity => entity.Name,
        _ => context.ToString() ?? "",
    };
}
