namespace Duskfable.Engine.Hosting;

public readonly record struct LogLine(LogLevel Level, string Text, string Context);
