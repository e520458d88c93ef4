using System.IO.Compression;
using System.Security.Cryptography;

namespace Duskfable.Engine.Drawing;

/// <summary>
/// Large pictures as pixels, kept beside the player's save, for reading one takes a small part of the time that painting takes. Another
/// version of the game begins anew. The folder may be deleted at any time.
/// </summary>
internal static class PixelFiles
{
    /// <summary>Smaller pictures are painted about as fast as read.</summary>
    private const int LeastBytes = 1_000_000;
    private const int NameBytes = 12;
    /// <summary>So many bytes are left free on the disk: the player's save needs them more.</summary>
    private const long LeastRoom = 50_000_000;

    private static readonly string Version = typeof(PixelFiles).Module.ModuleVersionId.ToString("N");
    private static readonly Lock Making = new();

    /// <summary>Fills the raster with what was kept of the drawing in this size; else paints it, and keeps that.</summary>
    public static void Fill(Raster raster, string drawing, Action paint)
    {
        // A run without a folder of its own leaves nothing behind.
        if (raster.Pixels.Length < LeastBytes || Host.Current?.Options.SaveFolder is not { } save)
        {
            paint();
            return;
        }
        var name = Convert.ToHexString(SHA256.HashData(File.ReadAllBytes(drawing)).AsSpan(0, NameBytes));
        var file = Path.Combine(save, "pictures", Version, $"{name}-{raster.FullWidth}x{raster.FullHeight}");
        if (TryRead(file, raster.Pixels))
            return;
        paint();
        Keep(file, raster.Pixels);
    }

    private static bool TryRead(string file, byte[] pixels)
    {
        try
        {
            if (!File.Exists(file))
                return false;
            using var packed = new ZLibStream(File.OpenRead(file), CompressionMode.Decompress);
            packed.ReadExactly(pixels);
            return true;
        }
        catch (Exception e) when (e is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            Array.Clear(pixels);
            return false;
        }
    }

    private static void Keep(string file, byte[] pixels)
    {
        try
        {
            var folder = Path.GetDirectoryName(file)!;
            MakeFolder(folder);
            if (new DriveInfo(Path.GetFullPath(folder)).AvailableFreeSpace < LeastRoom)
                return;
            var fresh = file + ".new";
            using (var packed = new ZLibStream(File.Create(fresh), CompressionLevel.Fastest))
                packed.Write(pixels);
            File.Move(fresh, file, overwrite: true);
        }
        // A folder in the network lies on no drive.
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or ArgumentException)
        {
            Log.Info($"{file} can't be kept: {e.Message}");
        }
    }

    private static void MakeFolder(string folder)
    {
        lock (Making)
        {
            if (Directory.Exists(folder))
                return;
            var all = Path.GetDirectoryName(folder)!;
            if (Directory.Exists(all))
                Directory.Delete(all, recursive: true);
            Directory.CreateDirectory(folder);
        }
    }
}
