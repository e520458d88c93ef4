namespace Duskfable.Game;

/// <summary>A shell that sends out pellets the way the hero of the view from above looks.</summary>
public class Shotgun : ShortLivedBullet
{
    /// <summary>Degrees between the outer pellets and the least turn of the inner ones.</summary>
    private const float EdgeGap = 5;

    public Entity shotgunChild;
    /// <summary>Pellets between the two outer ones.</summary>
    public int totalShotgun = 3;
    /// <summary>Degrees from the middle to the outer pellets.</summary>
    public float shotgunAngle = 20;

    protected override void Enabled()
    {
        base.Enabled();
        Fire(shotgunAngle);
        Fire(-shotgunAngle);
        for (var i = 0; i < totalShotgun; i++)
            Fire(i % 2 == 0 ? Rng.Float(EdgeGap, shotgunAngle - EdgeGap) : Rng.Float(-EdgeGap, EdgeGap - shotgunAngle));
    }

    private void Fire(float angle)
    {
        var pellet = Pool.Spawn(shotgunChild, Transform.Position, Quaternion.Identity).Transform;
        if (TopDownShooter.PlayerScript.Instance is { } player)
            pellet.LookAlong(player.Transform.Forward with { Y = 0 }, Vector3.Up);
        pellet.Turn(Vector3.UnitY, angle);
    }
}
