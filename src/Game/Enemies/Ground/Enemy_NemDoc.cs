namespace Duskfable.Game;

/// <summary>The poison thrower lobs flasks to where the hero stands; a better one throws another beyond him.</summary>
public class Enemy_NemDoc : EnemyMember
{
    private const float Beside = 0.5f;
    /// <summary>The heights of both throws; the second goes over the hero's head.</summary>
    private const float Arc = 5, HighArc = 9;

    public Entity muiTen;
    /// <summary>What he throws with a crown on.</summary>
    public Entity crownedFlask;
    public Transform GunHead;
    internal const float visionMelee = 2.5f, attackDuration = 2, attackDuration2 = 1.2f, dashTime = 0.2f, dashSpeed = 6;
    internal const float distanceBullet2 = 3;
    public bool isUpgrade;
    /// <summary>The place where the last flask lands.</summary>
    internal Vector3 targetPosition;

    public override void ChargeToAttack() => StrikeOrThrow(visionMelee, attackDuration2, attackDuration);

    // ---- moments of its movements ----

    public void Chem() => StrikeAhead(startPoint, visionMelee - 0.5f);
    public void QuaiDash() => Lunge(dashSpeed, dashTime);

    public void Ban1MuiTen()
    {
        if (EnemyDead || matting || hit.Transform.Alive() is not { } prey)
            return;
        var (place, side) = (prey.Position, LooksLeft ? -Beside : Beside);
        targetPosition = new Vector3(Math.Clamp(place.X + side, boOutL.X, boOutR.X), GroundUnder(place), place.Z);
        Throw(targetPosition, Arc);
        LookAt(targetPosition);
        anim.Set("Attacking", true);
    }

    public void BanMuiTenExtra()
    {
        if (isUpgrade)
            Throw(new Vector3(Hero.Transform.Position.X + dir.X * (Beside + distanceBullet2), Transform.Position.Y - 1, 0), HighArc);
    }

    private void Throw(Vector3 goal, float height)
    {
        var flask = Shoot<ParabolaBullet>(isCrown ? crownedFlask : muiTen, GunHead);
        flask.bombUpAngle = height;
        flask.TestTot(flask.Transform.Position, goal);
    }
}
