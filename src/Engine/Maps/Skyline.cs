namespace Duskfable.Engine.Maps;

/// <summary>
/// How far up nearer things hide what lies behind them, in columns across the view. What nobody would see isn't drawn:
/// it is half of all scenery, and that is most of a picture.
/// </summary>
internal sealed class Skyline
{
    private const int Columns = 80;

    private readonly float[] _heights = new float[Columns];
    private Bounds _view;

    private float ColumnWidth => _view.Size.X / Columns;

    public void Clear(Bounds view)
    {
        _view = view;
        Array.Fill(_heights, view.Min.Y);
    }

    /// <summary>A thing that hides all of the rectangle behind it; only one that reaches below the view counts.</summary>
    public void Hide(Bounds solid)
    {
        if (solid.Min.Y > _view.Min.Y)
            return;
        var first = Math.Max(0, (int)MathF.Ceiling((solid.Min.X - _view.Min.X) / ColumnWidth));
        var end = Math.Min(Columns, (int)MathF.Floor((solid.Max.X - _view.Min.X) / ColumnWidth));
        for (var i = first; i < end; i++)
            _heights[i] = MathF.Max(_heights[i], solid.Max.Y);
    }

    /// <summary>A sheet that repeats sideways, by its distance from the view's left edge and its scale.</summary>
    public void Hide(Sheet sheet, float gone, float pixel)
    {
        for (var i = 0; i < Columns; i++)
        {
            var left = gone + i * ColumnWidth;
            var rows = sheet.SolidBetween((int)(left / pixel), (int)MathF.Ceiling((left + ColumnWidth) / pixel));
            _heights[i] = MathF.Max(_heights[i], _view.Min.Y + rows * pixel);
        }
    }

    /// <summary>The height below which nothing can be seen between two places.</summary>
    public float Between(float left, float right)
    {
        var first = Math.Max(0, (int)((left - _view.Min.X) / ColumnWidth));
        var last = Math.Min(Columns - 1, (int)((right - _view.Min.X) / ColumnWidth));
        var lowest = float.PositiveInfinity;
        for (var i = first; i <= last; i++)
            lowest = MathF.Min(lowest, _heights[i]);
        return lowest;
    }
}
