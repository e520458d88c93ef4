namespace Duskfable.Game;

/// <summary>An arrow that flies straight.</summary>
public class Bow : PlayerBullet
{
    public override void BulletMove() => FlyStraight();
}
