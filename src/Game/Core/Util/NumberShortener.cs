using System.Globalization;

namespace Duskfable.Game;

/// <summary>Large amounts in few letters: 123M.</summary>
public static class NumberShortener
{
    public static readonly char[] _suffixes = ['K', 'M', 'B'];

    /// <summary>What the player owns, shortened from 100,000 on.</summary>
    public static string FormatNumber(double number) => Shorten(number, 100_000);

    /// <summary>A number for small places, shortened from 10,000 on.</summary>
    public static string FormatNumberSmall(double number) => Shorten(number, 10_000);

    private static string Shorten(double number, int threshold)
    {
        if (number <= 0)
            return "0";
        var suffix = "";
        for (var i = 0; i < _suffixes.Length && number >= threshold; i++)
        {
            suffix = _suffixes[i].ToString();
            number /= 1000;
        }
        var whole = (int)MathF.Round((float)number, MidpointRounding.ToEven);
        return whole.ToString("#", CultureInfo.InvariantCulture) + suffix;
    }
}
