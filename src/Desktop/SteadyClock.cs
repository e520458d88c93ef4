using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Duskfable.Desktop;

/// <summary>The device's clock that nobody can set. It counts the time that the device sleeps, which a stopwatch leaves out on Linux and macOS.</summary>
internal static class SteadyClock
{
    private const int LinuxSinceBoot = 7, MacSinceBoot = 6;
    private const double Nanosecond = 1e-9;

    /// <summary>Seconds since a moment that stays the same.</summary>
    public static double Now
    {
        get
        {
            if (!OperatingSystem.IsWindows() && GetTime(OperatingSystem.IsMacOS() ? MacSinceBoot : LinuxSinceBoot, out var time) == 0)
                return time.Seconds + time.Nanoseconds * Nanosecond;
            return Stopwatch.GetElapsedTime(0).TotalSeconds;
        }
    }

    [DllImport("libc", EntryPoint = "clock_gettime")]
    private static extern int GetTime(int clock, out Moment time);

    private readonly record struct Moment(nint Seconds, nint Nanoseconds);
}
