using System.Runtime.InteropServices;

namespace Duskfable.Engine.Hosting;

/// <summary>The memory that libraries take for themselves, above all while they paint.</summary>
internal static class NativeHeap
{
    /// <summary>
    /// Gives the system what lies free, on another thread. The allocator of most Linux systems would keep it: after some stages that is as much as
    /// all pictures take.
    /// </summary>
    public static void GiveBack()
    {
        if (OperatingSystem.IsLinux())
            Task.Run(Trim);
    }

    private static void Trim()
    {
        try
        {
            malloc_trim(0);
        }
        catch (Exception absent) when (absent is DllNotFoundException or EntryPointNotFoundException)
        {
            // A system with another allocator, which has its own way.
        }
    }

    [DllImport("libc.so.6")]
    private static extern int malloc_trim(nint keep);
}
