namespace Duskfable.Engine.Scenes;

/// <summary>
/// Makes and reads rotations. Angles are degrees, applied z, then x, then y. A turn about z alone, or mirrored by 180 about y,
/// is kept free of rounding, so that flat things stay flat however often they turn.
/// </summary>
public static class Rotations
{
    private const double HalfDegree = Math.PI / 360;

    public static Quaternion FromAngles(Vector3 angles) => FromAngles(angles.X, angles.Y, angles.Z);

    public static Quaternion FromAngles(float x, float y, float z)
    {
        var roll = AboutZ(z);
        if (x == 0 && y == 0)
            return roll;
        return AboutY(y) * AboutX(x) * roll;
    }

    /// <summary>The angles in 0 to 360; the tilt about x stays within a quarter turn.</summary>
    public static Vector3 ToAngles(Quaternion q)
    {
        if (q.X == 0 && q.Y == 0)
            return new Vector3(0, 0, Degrees(2 * Math.Atan2(q.Z, q.W)));
        if (q.Z == 0 && q.W == 0)
            return new Vector3(0, 180, Degrees(2 * Math.Atan2(q.X, q.Y)));

        double x = q.X, y = q.Y, z = q.Z, w = q.W;
        var sine = 2 * (w * x - y * z);
        // Looking straight up or down, yaw and roll are one turn: all of it counts as yaw.
        if (Math.Abs(sine) > 0.999999)
            return new Vector3(Degrees(Math.CopySign(Math.PI / 2, sine)), Degrees(2 * Math.Atan2(y, w)), 0);
        return new Vector3(
            Degrees(Math.Asin(sine)),
            Degrees(Math.Atan2(2 * (x * z + w * y), 1 - 2 * (x * x + y * y))),
            Degrees(Math.Atan2(2 * (x * y + w * z), 1 - 2 * (x * x + z * z))));
    }

    public static Quaternion About(Vector3 axis, float degrees)
    {
        var (sine, cosine) = HalfTurn(degrees);
        var direction = axis.LengthSquared() > 0 ? Vector3.Normalize(axis) : Vector3.Zero;
        return new Quaternion(direction.X * sine, direction.Y * sine, direction.Z * sine, cosine);
    }

    public static Quaternion AboutZ(float degrees)
    {
        var (sine, cosine) = HalfTurn(degrees);
        return new Quaternion(0, 0, sine, cosine);
    }

    /// <summary>Looks along a direction, with the up axis as near to <paramref name="up"/> as it can be.</summary>
    public static Quaternion Along(Vector3 forward, Vector3 up)
    {
        if (forward.LengthSquared() == 0)
            return Quaternion.Identity;
        var z = Vector3.Normalize(forward);
        var x = Vector3.Cross(up, z);
        if (x.LengthSquared() < 1e-12f)
            x = Vector3.Cross(MathF.Abs(z.Y) < 0.9f ? Vector3.Up : Vector3.Right, z);
        x.Normalize();
        var y = Vector3.Cross(z, x);
        return Quaternion.Normalize(Quaternion.CreateFromRotationMatrix(new System.Numerics.Matrix4x4(
            x.X, x.Y, x.Z, 0,
            y.X, y.Y, y.Z, 0,
            z.X, z.Y, z.Z, 0,
            0, 0, 0, 1)));
    }

    /// <summary>The shortest way from one rotation to another at an even speed; the share is held within 0 and 1.</summary>
    public static Quaternion Between(Quaternion from, Quaternion to, float share) =>
        Quaternion.Slerp(from, to, Math.Clamp(share, 0, 1));

    private static Quaternion AboutX(float degrees)
    {
        var (sine, cosine) = HalfTurn(degrees);
        return new Quaternion(sine, 0, 0, cosine);
    }

    private static Quaternion AboutY(float degrees)
    {
        var (sine, cosine) = HalfTurn(degrees);
        return new Quaternion(0, sine, 0, cosine);
    }

    private static (float Sine, float Cosine) HalfTurn(float degrees)
    {
        if (degrees % 180 != 0)
        {
            var (sine, cosine) = Math.SinCos(degrees * HalfDegree);
            return ((float)sine, (float)cosine);
        }
        return ((int)(degrees / 180 % 4) & 3) switch
        {
            0 => (0, 1),
            1 => (1, 0),
            2 => (0, -1),
            _ => (-1, 0),
        };
    }

    private static float Degrees(double radians)
    {
        var degrees = (float)(radians * (180 / Math.PI));
        // Rounding must not turn "not at all" into almost a full turn.
        if (MathF.Abs(degrees) < 1e-5f)
            return 0;
        degrees %= 360;
        if (degrees < 0)
            degrees += 360;
        return degrees;
    }
}
