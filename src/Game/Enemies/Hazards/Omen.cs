namespace Duskfable.Game;

/// <summary>Shows where something is about to strike: it grows until the strike comes, and is gone then.</summary>
public class Omen : Component
{
    private const float Least = 0.8f;
    private const float Deepest = 40;

    public Transform picture;
    public float seconds = 0.6f;
    /// <summary>Stays on the ground below, while what it announces falls.</summary>
    public bool onGround;

    /// <summary>A bell strikes whoever stands there so high over the ground.</summary>
    private const float HeadHeight = 3;

    private Vector3? _ground;
    private DanBell? _bell;

    /// <summary>Seconds until the strike; 0 when nothing is announced.</summary>
    public float Left { get; private set; }

    protected override void Enabled()
    {
        Left = Begin();
        _ground = null;
        _bell = onGround ? Entity.Parent?.Get<DanBell>() : null;
        // Where something falls is known a frame later, when whoever let it fall has set its way.
        if (onGround)
            picture.Scale = Vector3.Zero;
        else
            Show();
    }

    protected override void Frame()
    {
        Left = Remaining();
        Show();
    }

    /// <summary>It shows as soon as its thing appears.</summary>
    protected virtual float Begin() => seconds;

    /// <summary>From how high a bell falls is known only when it does.</summary>
    protected virtual float Remaining() => _bell is not null && _ground is { } ground
        ? Math.Max(0, (_bell.Transform.Position.Y - ground.Y - HeadHeight) / _bell.dropSpeed) : Math.Max(0, Left - Time.Delta);

    private void Show()
    {
        if (onGround)
            Transform.Position = _ground ??= GroundBelow();
        picture.Scale = Left > 0 ? new Vector3(1 - (1 - Least) * Left / seconds) : Vector3.Zero;
    }

    private Vector3 GroundBelow()
    {
        var thing = Entity.Parent?.Transform ?? Transform;
        if (thing.Entity.Get<ParabolaBullet>() is { } thrown)
            return thrown.Goal;
        var way = thing.Entity.Get<ThienThachBossChuy>()?.Way ?? new Vector2(0, -1);
        return Physics.Ray(thing.Position.Flat(), way, Deepest, GameLayers.Ground) is { Found: true } ground ? ground.Point.Deep() : thing.Position;
    }
}
