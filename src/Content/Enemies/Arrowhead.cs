namespace Duskfable.Content;

/// <summary>The picture of an arrow: once it sticks in something, its point is out of sight and its shaft stands out.</summary>
public sealed class Arrowhead : Component
{
    /// <summary>It flies into the ground by half its length.</summary>
    private const float DrawnBack = 0.4f;

    private SpamDanMuiTen _arrow = null!;
    private SpriteRenderer _picture = null!;

    protected override void Created() => (_arrow, _picture) = (GetUp<SpamDanMuiTen>()!, Need<SpriteRenderer>());

    protected override void LateFrame()
    {
        _picture.Order = _arrow.active ? WorldOrder.EnemyShots : WorldOrder.Stuck;
        Transform.LocalPosition = new Vector3(_arrow.active ? 0 : -DrawnBack, 0, 0);
    }
}
