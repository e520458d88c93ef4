namespace Duskfable.Game;

/// <summary>Comes back to the hero of the view from above once a shield has turned it.</summary>
public class Boomerang : PlayerBullet
{
    public Transform childBoomerang;
    /// <summary>Degrees a second.</summary>
    public float spinSpeed = 720;
    public bool isGoingBack, firstTimeHitWall;

    protected override void Frame()
    {
        base.Frame();
        childBoomerang.Alive()?.Turn(Vector3.UnitY, spinSpeed * Time.Delta);
    }

    public override void BulletMove()
    {
        if (isGoingBack && TopDownShooter.PlayerScript.Instance is { } player)
        {
            var way = player.Transform.Position - Transform.Position;
            Transform.LookAlong(way with { Y = 0 }, Vector3.Up);
        }
        FlyStraight();
    }

    public override void HitShield()
    {
        if (firstTimeHitWall)
            DespawnBullet();
        else
            isGoingBack = firstTimeHitWall = true;
    }

    public override void RestartBullet()
    {
        base.RestartBullet();
        isGoingBack = firstTimeHitWall = false;
    }
}
