namespace Duskfable.Game.StealthGuard;

/// <summary>Keeps a thing upright and readable while its parent turns and mirrors.</summary>
public static class Upright
{
    public static void Apply(Transform t)
    {
        t.Rotation = Quaternion.Identity;
        if (t.Parent is not { } parent)
            return;
        var own = t.Scale;
        var above = parent.WorldScale;
        t.Scale = new Vector3(MathF.CopySign(own.X, above.X), MathF.CopySign(own.Y, above.Y), own.Z);
    }
}
