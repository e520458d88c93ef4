namespace Duskfable.Game;

/// <summary>One of the older bosses who shoot.</summary>
public abstract class LegacyArcher : LegacyBoss
{
    /// <summary>The plain shot, and the point from which it leaves, turned to where it flies.</summary>
    public Entity muiTen;
    public Transform GunHead;
    /// <summary>He turns that point to the hero before he draws: the mark shows the line, and whoever leaves it is safe.</summary>
    public bool aims;

    protected LegacyArcher() => minTimeIdle = maxTimeIlde = 1;

    protected void Aim()
    {
        if (aims)
            Aim(GunHead, Hero.Transform.Position);
    }

    /// <summary>Shoots ("bắn").</summary>
    public virtual void Ban() => Loose(muiTen, GunHead.Position, GunHead.LocalAngles.Z);
}
