namespace Duskfable.Game;

/// <summary>The poison thrower lobs flasks to where the hero stands; a better one throws another beyond him.</summary>
public class Enemy_NemDoc : EnemyMember
{
    private const float Beside = 0.5f;

    public Entity muiTen;
    /// <summary>What he throws with a crown on, if that is something else.</summary>
    public Entity? crownedFlask;
    public Transform GunHead;
    public float visionMelee = 2.5f, attackDuration = 2, attackDuration2 = 1.2f, dashTime = 0.2f, dashSpeed = 6;
    public float distanceBullet2 = 3;
    public bool isUpgrade;
    /// <summary>The heights of both throws; 0: the flask's own. The second may go over the hero's head.</summary>
    public float throwHeight, extraThrowHeight;
    /// <summary>The place where the last flask lands.</summary>
    internal Vector3 targetPosition;

    public override void ChargeToAttack() => StrikeOrThrow(visionMelee, attackDuration2, attackDuration);

    // ---- moments of its movements ----

    public void Chem() => StrikeAhead(startPoint, visionMelee - 0.5f);
    public void QuaiDash() => Lunge(dashSpeed, dashTime);

    public void Ban1MuiTen() => BanMuiTen();

    public void BanMuiTen()
    {
        if (EnemyDead || matting || hit.Transform.Alive() is not { } prey)
            return;
        var (place, side) = (prey.Position, LooksLeft ? -Beside : Beside);
        targetPosition = new Vector3(Math.Clamp(place.X + side, boOutL.X, boOutR.X), GroundUnder(place), place.Z);
        Throw(targetPosition, throwHeight);
        LookAt(targetPosition);
        anim.Set("Attacking", true);
    }

    public void BanMuiTenExtra()
    {
        if (isUpgrade)
            Throw(new Vector3(Hero.Transform.Position.X + dir.X * (Beside + distanceBullet2), Transform.Position.Y - 1, 0), extraThrowHeight);
    }

    private void Throw(Vector3 goal, float height)
    {
        var template = isCrown && crownedFlask != null ? crownedFlask : muiTen;
        var flask = Shoot<ParabolaBullet>(template, GunHead);
        flask.bombUpAngle = height > 0 ? height : template.Need<ParabolaBullet>().bombUpAngle;
        flask.TestTot(flask.Transform.Position, goal);
    }
}
