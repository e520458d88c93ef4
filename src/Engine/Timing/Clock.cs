namespace Duskfable.Engine.Timing;

/// <summary>The device's date and time. A test may set it.</summary>
public static class Clock
{
    /// <summary>What the clock asks; null means the device.</summary>
    public static Func<DateTimeOffset>? Source { get; set; }

#pragma warning disable RS0030 // the one place that may ask the device
    public static DateTimeOffset UtcNow => Source?.Invoke().ToUniversalTime() ?? DateTimeOffset.UtcNow;
    public static DateTimeOffset Now => Source?.Invoke() ?? DateTimeOffset.Now;
#pragma warning restore RS0030
}
