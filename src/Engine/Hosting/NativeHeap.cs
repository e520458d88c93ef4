using System.Runtime.InteropServices;

namespace Duskfable.Engine.Hosting;

/// <summary>
/// The memory of the libraries. On Linux their allocator keeps what they have freed, for each thread apart: after some stages that is as much
/// as all pictures take.
/// </summary>
internal static class NativeHeap
{
    /// <summary>Gives the system back what lies free, on another thread.</summary>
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
            // Another system library than most have; it has its own way.
        }
    }

    [DllImport("libc.so.6")]
    private static extern int malloc_trim(nint keep);
}
