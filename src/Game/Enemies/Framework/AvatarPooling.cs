namespace Duskfable.Game;

/// <summary>
/// A spawn point: brings one enemy to life when the hero comes near. Close to him it announces it. Its numbers change this copy of the
/// enemy alone; where one is 0 the template's own holds.
/// </summary>
public class AvatarPooling : Component
{
    private const float LongestWait = 0.75f;
    private const float EffectSeconds = 0.3f;
    private const float EffectDepth = -2;
    /// <summary>Floors differ by less than this.</summary>
    private const float SameFloor = 0.3f;

    /// <summary>Who comes.</summary>
    [OnMap] public Entity prfabPool;
    public Entity prefabXuatHien;
    /// <summary>Squared at the start, like <see cref="maxRange"/>.</summary>
    [OnMap] public float spawnDistance = 18;
    /// <summary>Beyond it the enemy is simply there.</summary>
    [OnMap] public float maxRange = 25;
    /// <summary>Whoever would appear nearer to the hero than this appears so far to his side.</summary>
    public float roomForHero;
    internal bool isSpawned;
    /// <summary>The distance is measured from another place.</summary>
    [OnMap] public bool DungTrigger;
    [OnMap] public Transform? trigger;

    [OnMap] public bool isGoiDauLau, boHeadShot;
    internal bool isAreaMonster;
    [OnMap] public float tamNhinRange, coolDownGoiDauLau, hpThayDoi, scaleRate;
    [OnMap] public int expMultiply;
    /// <summary>It stays on its ground, and strikes at whoever it sees beyond that: across a gap, from a balcony.</summary>
    [OnMap] public bool holdsPlace;

    [OnMap] public CrownMode crownMode;
    [OnMap] public ObserverType observerType;
    internal bool isCrownSelected;

    public bool IsSpawned => isSpawned;
    public bool BoHeadShot => boHeadShot;

    protected override void Started()
    {
        spawnDistance = MyUtilities.Square(spawnDistance);
        maxRange = MyUtilities.Square(maxRange);
    }

    protected override void Frame()
    {
        if (isSpawned)
            return;
        var place = DungTrigger && trigger.Alive() is { } other ? other.Position : Transform.Position;
        var distance = MyUtilities.DistanceVector2(place.Flat(), NinjaMovementScript.Instance.Transform.Position.Flat());
        if (distance >= spawnDistance)
            return;
        isSpawned = true;
        if (distance > maxRange)
            SpawnEnemy();
        else
            CallLater(nameof(SpawmEffect), Rng.Float(0, LongestWait));
    }

    public void SpawmEffect()
    {
        MakeRoomForHero();
        if (prefabXuatHien != null)
            Pool.Spawn(prefabXuatHien, Transform.Position + Transform.Forward * EffectDepth);
        CallLater(nameof(SpawnEnemy), EffectSeconds);
    }

    /// <summary>
    /// Nobody appears upon him: who would goes to the side of him that is nearer, where the floor is the same. By the road, whoever holds a place
    /// appears there all the same.
    /// </summary>
    private void MakeRoomForHero()
    {
        var (place, hero) = (Transform.Position.Flat(), NinjaMovementScript.Instance.Transform.Position.Flat());
        if (holdsPlace && !isAreaMonster || Vector2.Distance(place, hero) >= roomForHero)
            return;
        var side = place.X < hero.X ? -roomForHero : roomForHero;
        if (!TryMove(hero.X + side))
            TryMove(hero.X - side);

        bool TryMove(float x)
        {
            var other = place with { X = x };
            if (Physics.Line(place, other, GameLayers.Ground).Found || MathF.Abs(DepthAt(other) - DepthAt(place)) > SameFloor)
                return false;
            Transform.Position = Transform.Position with { X = x };
            return true;
        }

        static float DepthAt(Vector2 point) => Physics.Ray(point, -Vector2.UnitY, mask: GameLayers.Ground).Distance;
    }

    public void SpawnEnemy()
    {
        var entity = Pool.Spawn(prfabPool, Transform.Position, Quaternion.Identity);
        var enemy = entity.Need<EnemyBase>();
        var like = prfabPool.Need<EnemyBase>();
        enemy.isAreaMonster = isAreaMonster;
        enemy.attackDistance = tamNhinRange != 0 ? tamNhinRange : like.attackDistance;
        if (enemy is ISummoner summoner)
        {
            var usual = (ISummoner)like;
            summoner.isAreaGoiDauLau = isGoiDauLau || usual.isAreaGoiDauLau;
            summoner.coolDownSummon = coolDownGoiDauLau != 0 ? coolDownGoiDauLau : usual.coolDownSummon;
        }
        if (hpThayDoi != 0)
            enemy.SetExtraNewHP(hpThayDoi);
        enemy.isBoss = boHeadShot || like.isBoss;
        var size = scaleRate != 0 ? scaleRate : 1;
        entity.Transform.Scale = prfabPool.Transform.Scale * size;
        enemy.yOffSetHudHP = like.yOffSetHudHP * size;
        if (expMultiply != 0)
            enemy.enemyEXPMultiply = expMultiply;
        if (enemy is EnemyGround ground)
            ground.HoldPlace(holdsPlace || like is EnemyGround { resetPatrolPath: false });
        enemy.SetCrown(isCrownSelected);
        enemy.SetObserver(observerType);
        Entity.Active = false;
    }
}
