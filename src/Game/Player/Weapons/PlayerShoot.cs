namespace Duskfable.Game;

/// <summary>The hero's thrown weapon: the cards of a run make each throw a volley.</summary>
public partial class PlayerShoot : Component
{
    private const float SecondsToSecondVolley = 0.1f;
    /// <summary>Every so many volleys one has a sure critical hit, with that perk.</summary>
    private const int SureCritical = 3;

    public static PlayerShoot Instance { get => field.Alive()!; private set; }

    public GameStyle gameStyle = GameStyle.View2D;
    /// <summary>By <see cref="WEAPON_TYPE"/>.</summary>
    public Entity[] bulletPrefab = [];
    public int weaponType;
    /// <summary>The place where the shots of a volley appear.</summary>
    public Vector3 attackPoint;
    /// <summary>How far each of two shots lies from the middle.</summary>
    public float distanceDoubleBullet = 0.25f;
    /// <summary>Degrees between the middle and each side shot.</summary>
    public float maxAngle = 15;
    public float currentAngle;
    /// <summary>The direction of the last volley, which the second one follows.</summary>
    public Vector3 forwardBullet;
    public Routine? attackCour;

    private static AbilityManager Cards => AbilityManager.Instance;

    protected override void Created() => Instance = this;

    protected override void Started()
    {
        weaponType = (int)CharacterStats.Instance.weaponType;
        currentAngle = maxAngle;
    }

    // ---- a throw ----

    public void Attack2(Vector3 attPoint)
    {
        attackPoint = attPoint;
        Attack();
    }

    public void Attack()
    {
        if (!Cards.isMultiShot)
            NormalAttack();
        else if (attackCour == null)
            attackCour = Run(TwoVolleys());
    }

    private IEnumerator<Wait> TwoVolleys()
    {
        NormalAttack();
        yield return Wait.Seconds(SecondsToSecondVolley);

        NormalAttack(forwardBullet);
        attackCour = null;
    }

    /// <summary>One volley the way the hero looks, or along a given one.</summary>
    public void NormalAttack(Vector3? forward = null)
    {
        if (CharacterStats.Instance.isCritMoi3PhatDanh)
            CharacterStatsInGame.Instance.critPhatThu3Count++;
        if (Cards.isThreeDirection)
            ShootThreeDirection(forward);
        else if (Cards.isDoubleBullet)
            ShootDoubleBullet(0, forward);
        else if (Cards.isSingleBullet)
            ShootSingleBullet(0, true, forward);
    }

    // ---- patterns; angles are degrees, upward ones negative ----

    public void ShootThreeDirection(Vector3? forward = null)
    {
        if (!Cards.isDoubleBullet && !Cards.isSingleBullet)
            return;
        var volleys = CharacterStatsInGame.Instance.critPhatThu3Count;
        ShootDanCheo(-currentAngle, false, forward);
        ShootDanCheo(currentAngle, false, forward);
        // Enemies feel a sure critical hit only from the main shot, which comes last: the side shots have not used it up.
        CharacterStatsInGame.Instance.critPhatThu3Count = volleys;
        if (Cards.isDoubleBullet)
            ShootDoubleBullet(0, forward);
        else
            ShootSingleBullet(0, true, forward);
    }

    /// <summary>Two side by side, of which the lower one is the main one.</summary>
    public void ShootDoubleBullet(float angleRotate, Vector3? forward = null)
    {
        var upper = Shoot(angleRotate, forward);
        upper.isMainDMG = false;
        upper.Transform.Position += upper.Transform.Up * distanceDoubleBullet;

        var lower = Shoot(angleRotate, forward);
        lower.Transform.Position -= lower.Transform.Up * distanceDoubleBullet;
        Note(lower, forward);
    }

    public void ShootSingleBullet(float angleRotate, bool isMainDMG, Vector3? forward = null)
    {
        var bullet = Shoot(angleRotate, forward);
        bullet.isMainDMG = isMainDMG;
        Note(bullet, forward);
    }

    /// <summary>A slanted shot ("đạn chéo").</summary>
    public void ShootDanCheo(float angleRotate, bool isMainDMG, Vector3? forward = null) =>
        ShootSingleBullet(angleRotate, isMainDMG, forward);

    public Entity GetBulletPrefab() => bulletPrefab[weaponType];

    private PlayerBullet Shoot(float angle, Vector3? forward)
    {
        var bullet = Pool.Spawn(GetBulletPrefab(), attackPoint, Quaternion.Identity).Need<PlayerBullet>();
        var hero = NinjaMovementScript.Instance;
        bullet.LeaveFrom(hero.Transform.Position.Flat());
        var ahead = forward ?? (hero.PlayerLooksRight ? Vector3.Right : Vector3.Left);
        bullet.Transform.LookAlong(ahead, Vector3.Up);
        if (gameStyle == GameStyle.View2D)
            bullet.Transform.Turn(Vector3.UnitX, angle);
        else
            bullet.Transform.Turn(Vector3.UnitY, angle);
        return bullet;
    }

    /// <summary>The second volley needs the way of the first, and the third volley its sure critical hit.</summary>
    private void Note(PlayerBullet bullet, Vector3? forward)
    {
        if (Cards.isMultiShot && forward is null)
            forwardBullet = bullet.Transform.Forward;
        if (CharacterStatsInGame.Instance.critPhatThu3Count != SureCritical)
            return;
        bullet.isCritChacChan = true;
        CharacterStatsInGame.Instance.critPhatThu3Count = 0;
    }
}
