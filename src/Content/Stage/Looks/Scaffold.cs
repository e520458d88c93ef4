namespace Duskfable.Content;

/// <summary>Carries earth that would hang in the air, which then needs no ropes.</summary>
internal sealed class Scaffold : Component, IGroundWall
{
    private const float Width = 3.8f, Height = 8.1f;

    Bounds IGroundWall.Covered
    {
        get
        {
            var (foot, scale) = (Transform.Position.Flat(), Transform.Scale.Flat());
            return new(foot - new Vector2(Width / 2, 0) * scale, foot + new Vector2(Width / 2, Height) * scale);
        }
    }
}
