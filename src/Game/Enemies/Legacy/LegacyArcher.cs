namespace Duskfable.Game;

/// <summary>One of the older bosses who shoot. They aim before they draw: the warning shows the line, and whoever leaves it is safe.</summary>
public abstract class LegacyArcher : LegacyBoss
{
    /// <summary>The plain shot.</summary>
    public Entity muiTen;
    /// <summary>Where it leaves, turned to where it flies.</summary>
    public Transform GunHead;

    protected void Aim()
    {
        var way = player.Position - GunHead.Position;
        GunHead.LocalAngles = new Vector3(0, 0, MathHelper.ToDegrees(MathF.Atan2(way.Y, MathF.Abs(way.X))));
    }

    protected void Loose(Entity arrow, Vector3 from, float angle)
    {
        var shot = Own(Pool.Spawn(arrow, from, Quaternion.Identity));
        shot.Transform.Angles = new Vector3(0, LooksLeft ? 180 : 0, angle);
    }

    protected void Throw(Entity bomb, Transform way, float speed) =>
        Own(Pool.Spawn(bomb, way.Position, Quaternion.Identity)).Need<Body>().Velocity = way.Right.Flat() * speed;
}
