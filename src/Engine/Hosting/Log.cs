namespace Duskfable.Engine.Hosting;

/// <summary>What the game reports. Lines are kept word for word; safe from any thread.</summary>
[Shell]
public static partial class Log
{
    public static void Info(string text, object? context = null) => throw new NotImplementedException();
    public static void Warn(string text, object? context = null) => throw new NotImplementedException();
    public static void Error(string text, object? context = null) => throw new NotImplementedException();
    /// <summary>The lines since the host started.</summary>
    public static IReadOnlyList<LogLine> Lines => throw new NotImplementedException();
}
