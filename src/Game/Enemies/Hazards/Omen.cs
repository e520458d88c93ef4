namespace Duskfable.Game;

/// <summary>Shows where something is about to strike: it grows until the strike comes, and is gone then.</summary>
public class Omen : Component
{
    private const float Least = 0.8f;

    public Transform picture;
    public float seconds = 0.6f;
    /// <summary>Stays on the ground below, while what it announces falls.</summary>
    public bool onGround;

    private float _age;
    private Vector3 _ground;

    /// <summary>Until the strike; 0 when nothing is announced.</summary>
    public float Left => Math.Max(0, seconds - _age);

    /// <summary>It waits for <see cref="Announce"/>; otherwise it shows whenever its thing appears.</summary>
    public bool waits;

    protected override void Enabled()
    {
        _age = seconds;
        Show();
        if (!waits)
            Announce();
    }

    public void Announce()
    {
        _age = 0;
        var above = Entity.Parent?.Transform.Position ?? Transform.Position;
        if (onGround && Physics.Ray(above.Flat(), new Vector2(0, -1), 40, GameLayers.Ground) is { Found: true } ground)
            _ground = ground.Point.Deep();
        Show();
    }

    protected override void Frame()
    {
        _age += Time.Delta;
        Show();
    }

    private void Show()
    {
        if (onGround)
            Transform.Position = _ground;
        picture.Scale = _age < seconds ? new Vector3(Least + (1 - Least) * _age / seconds) : Vector3.Zero;
    }
}
