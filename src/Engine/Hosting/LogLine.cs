namespace Duskfable.Engine.Hosting;

/// <summary>One report, word for word, and what it is about.</summary>
public readonly record struct LogLine(LogLevel Level, string Text, string Context)
{
    public override string ToString()
    {
        var mark = Level switch { LogLevel.Error => "error: ", LogLevel.Warn => "warning: ", _ => "" };
        return Context.Length == 0 ? mark + Text : $"{mark}{Text} ({Context})";
    }
}
