using Duskfable.Game;

namespace Duskfable.Desktop;

/// <summary>Somebody who has never played: he stands about wherever he comes, and walks into every hole that has a ground.</summary>
internal sealed partial class Pilot
{
    /// <summary>He stops again after so many units, for so many frames.</summary>
    private const float Stride = 7;
    private const int ShortRest = 100;
    private const int LongRest = 260;
    /// <summary>Frames in which he has walked over an edge.</summary>
    private const int Falling = 60;

    private readonly HashSet<(int, int)> _seen = [];
    private readonly Dictionary<(int, int), int> _holes = [];
    private int _restsUntil;

    /// <summary>Nothing happens for a while, on sinking stones, too.</summary>
    private bool StandsAbout()
    {
        if (style != PlayStyle.Clumsy)
            return false;
        // He is no fighter, and only the ways are tried with him.
        MainEventsLog.Instance.Life = Math.Max(3, MainEventsLog.Instance.Life);
        if (!Hero.IsGrounded)
            return false;
        if (_seen.Add(Cell(Place.X, Place.Y)))
            _restsUntil = _frame + (_seen.Count % 3 == 0 ? LongRest : ShortRest);
        return _frame < _restsUntil;
    }

    /// <summary>Each hole once. What would cost a life he does see.</summary>
    private bool FallsIn(float feet, int way)
    {
        const float ahead = 1.5f;
        const float step = 1.6f;
        if (style != PlayStyle.Clumsy)
            return false;
        var x = Place.X + way * ahead;
        if (FloorAt(x, feet + 1) is not { } floor || floor > feet - step || Hurts(x, floor) || IsDeadly(x, feet, floor))
            return false;
        var hole = Cell(x, floor);
        _holes.TryAdd(hole, _frame);
        return _frame - _holes[hole] < Falling;
    }

    private static bool IsDeadly(float x, float feet, float floor) =>
        Physics.Ray(new Vector2(x, feet), -Vector2.UnitY, feet - floor, GameLayers.Zones) is { Found: true } zone && zone.Entity!.Tag == GameTags.KillZone;

    private static (int, int) Cell(float x, float y) => ((int)MathF.Floor(x / Stride), (int)MathF.Floor(y / Stride));
}
