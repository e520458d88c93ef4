using Microsoft.Xna.Framework;

namespace Duskfable.Engine.Drawing;

/// <summary>What is known of a drawing as high as the view: most of it is clear, and its lower part hides what lies behind.</summary>
internal sealed class Sheet(Raster raster)
{
    /// <summary>In pixels.</summary>
    public const int StripWidth = 32;

    private readonly int _width = raster.Width;
    private readonly int[] _solid = raster.FindSolid();

    /// <summary>The strips with something on them, in pixels from the upper left.</summary>
    public Rectangle[] Filled { get; } = raster.FindFilled();

    /// <summary>
    /// Up to which height the sheet hides everything between two places, in pixels from its lower left corner.
    /// Beyond its end it begins anew.
    /// </summary>
    public int SolidBetween(int left, int right)
    {
        var lowest = int.MaxValue;
        while (left < right)
        {
            var x = left % _width;
            lowest = Math.Min(lowest, _solid[x / StripWidth]);
            left += Math.Min(StripWidth - x % StripWidth, _width - x);
        }
        return lowest;
    }
}
