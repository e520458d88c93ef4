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

    public Entity prfabPool, prefabXuatHien;
    /// <summary>Squared at the start, like <see cref="maxRange"/>.</summary>
    public float spawnDistance = 18;
    /// <summary>Beyond it the enemy is simply there.</summary>
    public float maxRange = 25;
    public bool isSpawned;
    /// <summary>The distance is measured from another place.</summary>
    public bool DungTrigger;
    public Transform? trigger;

    public bool isAreaMonster, isGoiDauLau, boHeadShot;
    public float tamNhinRange, coolDownGoiDauLau, hpThayDoi, scaleRate;
    public int expMultiply;
    /// <summary>It stays on its ground, and strikes at whoever it sees beyond that: across a gap, from a balcony.</summary>
    public bool holdsPlace;

    public CrownMode crownMode;
    public ObserverType observerType;
    public bool isCrownSelected;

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
        if (prefabXuatHien != null)
            Pool.Spawn(prefabXuatHien, Transform.Position + Transform.Forward * EffectDepth);
        CallLater(nameof(SpawnEnemy), EffectSeconds);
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
