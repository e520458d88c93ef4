namespace Duskfable.Game;

/// <summary>Flies straight, and not for long.</summary>
public abstract class ShortLivedBullet : PlayerBullet
{
    /// <summary>Seconds.</summary>
    public float despawnTime = 0.5f;
    public float despawnTimer;

    protected override void Frame()
    {
        base.Frame();
        despawnTimer -= Time.Delta;
        if (despawnTimer <= 0)
            DespawnBullet();
    }

    public override void BulletMove() => FlyStraight();

    public override void RestartBullet()
    {
        base.RestartBullet();
        despawnTimer = despawnTime;
    }
}
