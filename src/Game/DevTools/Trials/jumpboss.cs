namespace Duskfable.Game;

/// <summary>Tries out a throw at an angle, towards its target: T.</summary>
#pragma warning disable CS8981 // scenes know it by this name
public class jumpboss : Component
#pragma warning restore CS8981
{
    public Transform target, dir;
    /// <summary>The angle of the throw ("góc bắn"), in degrees.</summary>
    public float gocban;
    public float force;

    protected override void Frame()
    {
        if (Input.Pressed(Keys.T))
            Launch();
    }

    public void Launch()
    {
        var angle = target.Position.X < Transform.Position.X ? 180 - gocban : gocban;
        dir.Angles = new Vector3(0, 0, angle);
        var radians = MathHelper.ToRadians(angle);
        Need<Body>().Velocity = new Vector2(MathF.Cos(radians), MathF.Sin(radians)) * force;
    }
}
