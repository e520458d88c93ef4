using System.Numerics;

namespace Duskfable.Engine.Widgets;

internal static class Points
{
    public static Vector2 Through(this Vector2 point, in Matrix3x2 pose) => new(
        point.X * pose.M11 + point.Y * pose.M21 + pose.M31,
        point.X * pose.M12 + point.Y * pose.M22 + pose.M32);
}
