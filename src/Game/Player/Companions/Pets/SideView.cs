namespace Duskfable.Game;

/// <summary>Shows somebody who flies in depth from the side, as a paper figure is seen: turned left or right, leaning, and smaller far away.</summary>
public class SideView : Component
{
    private const float LeastSideways = 0.2f;
    private const float MostLean = 50;

    public Transform flier;
    /// <summary>How much smaller it is one unit farther away.</summary>
    public float shrink = 0.08f;

    private bool _left;

    protected override void LateFrame()
    {
        var ahead = flier.Forward;
        if (MathF.Abs(ahead.X) > LeastSideways)
            _left = ahead.X < 0;
        var lean = Math.Clamp(MathHelper.ToDegrees(MathF.Asin(Math.Clamp(ahead.Y, -1, 1))), -MostLean, MostLean);
        Transform.Rotation = Rotations.FromAngles(0, _left ? 180 : 0, 0) * Rotations.AboutZ(lean);
        var size = MathF.Max(1 - flier.Position.Z * shrink, 0.5f);
        Transform.Scale = new Vector3(size, size, 1);
    }
}
