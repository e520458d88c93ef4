namespace Duskfable.Game;

/// <summary>A gauntlet that hangs in the air where it was thrown.</summary>
public class Gaunlet : PlayerBullet
{
    /// <summary>Seconds.</summary>
    public float firstDelayTime = 0.3f, secondDelayTime = 0.5f;
    public float firstDelayTimer, secondDelayTimer;

    protected override void Frame()
    {
        if (firstDelayTimer > 0)
        {
            firstDelayTimer -= Time.Delta;
            currentSpeed = 0;
        }
        else if (secondDelayTimer > 0)
        {
            secondDelayTimer -= Time.Delta;
        }
        base.Frame();
    }

    public override void BulletMove()
    {
        if (firstDelayTimer <= 0)
            FlyStraight();
    }

    public override void RestartBullet()
    {
        base.RestartBullet();
        (firstDelayTimer, secondDelayTimer) = (firstDelayTime, secondDelayTime);
    }
}
