namespace Duskfable.Engine.Hosting;

public enum LogLevel { Info, Warn, Error }
