namespace Duskfable.Game;

/// <summary>
/// A sword of an element: it hangs in the air until it has an enemy in sight, aims for a moment and then flies straight through everybody
/// on its way.
/// </summary>
public class Sword : Component
{
    private const float AimSeconds = 0.4f;
    private const float SearchSeconds = 3;
    private const float SearchRadius = 10;

    public Elemental elemental;
    /// <summary>The effect at plain things that end its flight.</summary>
    public Entity? swordHit;
    public float hitRadius = 0.5f;
    /// <summary>The middle of what cuts.</summary>
    public Transform radiusObject;
    /// <summary>What the blade strikes, whom the sword looks for, and what hides them.</summary>
    public int enemyMask = GameLayers.ShotTargets, enemyCheckMask = GameLayers.Enemies, platformLayer = GameLayers.Ground;
    /// <summary>Units a second.</summary>
    public float swordSpeed = 20;
    public float DistanceBulletRank = 25;

    /// <summary>The enemy aimed at, later the last one that was cut.</summary>
    public Transform? target;
    internal float lockTargetTimer = AimSeconds, noEnemyFindTimer = SearchSeconds;
    internal Vector3 direction;
    internal Transform mainCam;

    /// <summary>It aims at somebody or flies already.</summary>
    public bool isFindDone => target != null || lockTargetTimer <= 0;

    protected override void Started() => mainCam = NinjaMovementScript.Instance.camRig.Transform;

    protected override void Frame()
    {
        if (target != null && lockTargetTimer > 0)
            Aim(target.Position);
        if (!isFindDone)
            Search();
        if (lockTargetTimer <= 0)
            Transform.Position += direction * (Time.Delta * swordSpeed);
        if (MathF.Abs(Transform.Position.X - mainCam.Position.X) > DistanceBulletRank)
            DespawnBullet();
    }

    protected override void PhysicsStep()
    {
        if (lockTargetTimer <= 0 && Physics.Circle(radiusObject.Position.Flat(), hitRadius, enemyMask) is { } struck && struck.Transform != target)
            Strike(struck);
    }

    public void DespawnBullet()
    {
        target = null;
        lockTargetTimer = AimSeconds;
        noEnemyFindTimer = SearchSeconds;
        Pool.Despawn(Entity);
    }

    // ---- before the flight ----

    private void Aim(Vector3 place)
    {
        lockTargetTimer -= Time.Delta;
        Transform.LookAt2D(place);
        direction = Transform.Right;
        if (lockTargetTimer > 0)
            return;
        Transform.Position = Transform.Position with { Z = 0 };
        target = null;
        NinjaMovementScript.Instance.AudioSource_FiDao.Alive()?.Play();
    }

    private void Search()
    {
        target = Nearest.Enemy(Transform.Position.Flat(), SearchRadius, enemyCheckMask, platformLayer);
        noEnemyFindTimer -= Time.Delta;
        if (noEnemyFindTimer <= 0)
            DespawnBullet();
    }

    // ---- the flight ----

    private void Strike(Collider struck)
    {
        var place = struck.Transform.Position.Flat();
        switch (struck.Tag)
        {
            case GameTags.Enemy or GameTags.SummonTower:
                Cut(struck);
                break;
            case GameTags.ThungGo or GameTags.Su:
                Matter.Shed(struck.Entity, place);
                struck.Entity.Send("Hit", Vector2.Zero);
                break;
            case GameTags.EnemyBV or GameTags.Thit or GameTags.Wood or GameTags.KhienSat or GameTags.Metal or GameTags.Trap or GameTags.Trap2
                or GameTags.TrapTranhBv or GameTags.EnemyVuKhi or GameTags.PL or GameTags.Wall:
                Matter.Shed(struck.Entity, place);
                break;
            default:
                if (struck.Entity.Layer != GameLayers.Default)
                    break;
                if (swordHit != null)
                    Pool.Spawn(swordHit, Transform.Position, Transform.Rotation);
                DespawnBullet();
                break;
        }
    }

    private void Cut(Collider struck)
    {
        target = struck.Transform;
        if (struck.Get<EnemyBase>() is not { } enemy)
            return;
        enemy.HitCloneHoacAbilityBullet((int)MathF.Ceiling(AbilityManager.Instance.swordDamagePhanTram * CharacterStatsInGame.Instance.GetPlayerDamage()));
        switch (elemental, MapBuffManager.Instance.khangBuff)
        {
            case (Elemental.Fire, not KhangBuff.Lua): enemy.ReceiveBurn(); break;
            case (Elemental.Freeze, not KhangBuff.Bang): enemy.ReceiveFreeze(); break;
            case (Elemental.Poison, not KhangBuff.Doc): enemy.ReceivePoison(); break;
            case (Elemental.Dark, not KhangBuff.Dark): enemy.ReceiveDark(); break;
            case (Elemental.Bolt, not KhangBuff.Set):
                PlayerShoot.Instance.CalculateBoltSword(enemy.Transform);
                enemy.ReceiveBolt();
                break;
        }
    }
}
