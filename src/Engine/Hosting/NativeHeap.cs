using System.Runtime.InteropServices;

namespace Duskfable.Engine.Hosting;

/// <summary>The memory that libraries take for themselves, above all while they paint.</summary>
internal static class NativeHeap
{
    /// <summary>The number of the setting: blocks of this size and above go back to the system as soon as they are free.</summary>
    private const int LeastReturned = -3;
    private const int Megabyte = 1 << 20;

    /// <summary>
    /// Else the allocator of most Linux systems moves that size up to what it has seen, and keeps whatever lies between small blocks: after
    /// some stages that is more than all pictures take.
    /// </summary>
    public static void ReturnLargeBlocks()
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            mallopt(LeastReturned, Megabyte);
        }
        catch (Exception absent) when (absent is DllNotFoundException or EntryPointNotFoundException)
        {
            // A system with another allocator, which has its own way.
        }
    }

    [DllImport("libc.so.6")]
    private static extern int mallopt(int setting, int value);
}
