namespace Duskfable.Game;

/// <summary>One of the older bosses who shoot. They aim before they draw: the warning shows the line, and whoever leaves it is safe.</summary>
public abstract class LegacyArcher : LegacyBoss
{
    /// <summary>The plain shot.</summary>
    public Entity muiTen;
    /// <summary>The point from which the arrow leaves, turned to where it flies.</summary>
    public Transform GunHead;

    protected void Aim() => Aim(GunHead, Hero.Transform.Position);

    protected void Throw(Entity bomb, Transform way, float speed) =>
        Own(Pool.Spawn(bomb, way.Position, Quaternion.Identity)).Need<Body>().Velocity = way.Right.Flat() * speed;
}
