namespace Duskfable.Engine.Animation;

/// <summary>How a figure's limbs are turned, in one row of numbers, so that poses blend by plain arithmetic.</summary>
internal sealed class PuppetPose
{
    /// <summary>A limb's numbers: angle in degrees (clockwise, against the limb it hangs on), shift x and y, size x and y.</summary>
    public const int Angle = 0, ShiftX = 1, ShiftY = 2, SizeX = 3, SizeY = 4, PerLimb = 5;

    public PuppetPose(PuppetFigure figure)
    {
        Numbers = new float[figure.Limbs.Count * PerLimb + 2];
        Shown = figure.Shown;
        for (var i = 0; i < figure.Limbs.Count; i++)
            Numbers[i * PerLimb + SizeX] = Numbers[i * PerLimb + SizeY] = 1;
    }

    /// <summary>The limbs' numbers, then the height in the air, then 1 in the air and 0 on the ground.</summary>
    public float[] Numbers { get; }
    /// <summary>The limbs that are seen, a bit each.</summary>
    public ulong Shown { get; set; }

    /// <summary>Drawing units that the figure is lifted from its place at rest; without it, it stands on its lowest point.</summary>
    public float Air
    {
        set
        {
            Numbers[^2] = value;
            Numbers[^1] = 1;
        }
    }

    /// <summary>Drawing units that the figure is lifted from where it would stand on its lowest point.</summary>
    public float Lift
    {
        set
        {
            Numbers[^2] = value;
            Numbers[^1] = 0;
        }
    }

    /// <summary>Whoever lies rests on his outline, not on his feet.</summary>
    public bool Lies { get; set; }
    /// <summary>Whoever bends his knees so deep holds up what he carries.</summary>
    public bool Kneels { get; set; }

    /// <summary>
    /// Angle, shift x, shift y, size x, size y; what is left out stays at rest, or as it is for a limb that is turned further.
    /// </summary>
    public void Turn(int limb, ReadOnlySpan<float> numbers, bool further)
    {
        if (numbers.Length > PerLimb)
            throw new FormatException("a limb has an angle, a shift x and y, and a size x and y");
        Span<float> turn = [0, 0, 0, 1, 1];
        numbers.CopyTo(turn);
        var own = Numbers.AsSpan(limb * PerLimb, PerLimb);
        if (further)
        {
            for (var i = Angle; i <= ShiftY; i++)
                turn[i] += own[i];
            for (var i = SizeX; i <= SizeY; i++)
                turn[i] *= own[i];
        }
        turn.CopyTo(own);
    }

    public void CopyFrom(PuppetPose other)
    {
        other.Numbers.CopyTo(Numbers, 0);
        Shown = other.Shown;
    }
}
