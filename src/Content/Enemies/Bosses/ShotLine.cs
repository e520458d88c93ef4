namespace Duskfable.Content;

/// <summary>The line that announces a shot: it ends where the ground will stop that.</summary>
internal sealed class ShotLine : Component
{
    private BlowOmen _omen = null!;
    private SpriteRenderer _line = null!;
    private float _way;

    protected override void Created()
    {
        _omen = Need<BlowOmen>();
        _line = _omen.picture.Need<SpriteRenderer>();
        _way = _line.Size!.Value.X;
    }

    protected override void LateFrame()
    {
        if (_omen.Left <= 0)
            return;
        var ground = Physics.Ray(Transform.Position.Flat(), Transform.Right.Flat(), _way, GameLayers.Ground);
        _line.Lengthen(ground.Found ? ground.Distance : _way);
    }
}
