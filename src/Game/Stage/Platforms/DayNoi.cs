namespace Duskfable.Game;

/// <summary>A rope between two points ("dây nối").</summary>
public class DayNoi : Component
{
    public Transform startPoint, endPoint;
    /// <summary>The points move, and the rope with them ("liên tục", without a break).</summary>
    public bool lienTuc;
    public LineRenderer line;

    protected override void Created()
    {
        line.Points.Clear();
        line.Points.AddRange([startPoint.Position, endPoint.Position]);
    }

    protected override void LateFrame()
    {
        if (lienTuc)
            (line.Points[0], line.Points[1]) = (startPoint.Position, endPoint.Position);
    }
}
