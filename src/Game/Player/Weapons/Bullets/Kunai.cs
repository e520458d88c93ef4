namespace Duskfable.Game;

/// <summary>A blade that flies straight.</summary>
public class Kunai : PlayerBullet
{
    public override void BulletMove() => FlyStraight();
}
