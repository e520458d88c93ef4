namespace Duskfable.Game;

/// <summary>What a thrown weapon meets, and how it flies on.</summary>
public partial class PlayerBullet
{
    /// <summary>Turns to another enemy before a ricochet ends.</summary>
    public const int TOTAL_RICOCHET = 3;
    private const float TiredRicochet = 0.7f;
    /// <summary>Squared: no ricochet flies farther.</summary>
    private const float FarthestRicochet = 1000;
    /// <summary>How far ahead it looks, in steps of its flight.</summary>
    private const float Foresight = 1.25f;
    /// <summary>Off the wall, so that it does not meet it again at once.</summary>
    private const float BounceGap = 0.05f;

    // ---- piercing ----

    /// <summary>The part of the damage that is left behind an enemy.</summary>
    public float penetrateDamage = 0.5f;
    /// <summary>Enemies pierced, and how many it may hit.</summary>
    internal int totalXuyen, maxXuyen = 3;

    // ---- ricochet ----

    internal float ricochetRadius, ricochetDamage = 0.9f;
    internal int hitCount;
    /// <summary>Everything that it has hit.</summary>
    public readonly List<Entity> ricochetObj = [];
    public readonly List<Collider> hitColliders = [];

    // ---- walls ----

    public int TotalBounces = 1;
    internal int numBounces;
    public float bounceDMG = 0.5f;

    /// <summary>It has hit an enemy in this flight.</summary>
    internal bool isHit;
    /// <summary>What it still passes through since it has hit it: nobody is hit twice on the way, and nobody behind him is spared.</summary>
    public readonly List<Entity> lastEnemies = [];

    private readonly List<Hit> _onItsWay = [];
    /// <summary>Up to where the way has been searched.</summary>
    private Vector2 _seenTo;

    /// <summary>The thrower's hand may reach into a wall or past somebody: the way is searched from his middle on.</summary>
    internal void LeaveFrom(Vector2 thrower) => _seenTo = thrower;

    private void LookAhead()
    {
        var ahead = Transform.Forward.Flat();
        var from = Transform.Position.Flat();
        var length = Time.Delta * currentSpeed * Foresight;
        // Two frames may pass between two steps: then the way in between is searched, too.
        var missed = MathF.Max(0, Vector2.Dot(from - _seenTo, ahead));
        _seenTo = from + ahead * length;

        Physics.RayAll(from - ahead * missed, ahead, length + missed, _onItsWay, targetMask);
        ForgetPassed();
        foreach (var hit in _onItsWay)
        {
            if (lastEnemies.Contains(hit.Entity!))
                continue;
            Hit2D(hit);
            if (!Entity.Active || Transform.Forward.Flat() != ahead)
                return;
        }
    }

    private void ForgetPassed()
    {
        for (var i = lastEnemies.Count - 1; i >= 0; i--)
            if (!IsOnItsWay(lastEnemies[i]))
                lastEnemies.RemoveAt(i);
    }

    private bool IsOnItsWay(Entity thing)
    {
        foreach (var hit in _onItsWay)
            if (hit.Entity == thing)
                return true;
        return false;
    }

    private void Hit2D(in Hit hit)
    {
        var thing = hit.Entity!;
        lastEnemies.Add(thing);
        Matter.Shed(thing, hit.Point);
        switch (thing.Tag)
        {
            case GameTags.Enemy or GameTags.EnemyBV or GameTags.SummonTower or GameTags.LinhXuong or GameTags.Ong or GameTags.ThachAnh:
                CheckXuyen(hit);
                break;
            case GameTags.Thit or GameTags.ThungGo or GameTags.Su:
                thing.Send("Hit", hit.Point);
                DespawnBullet();
                break;
            default:
                CheckBounce(hit);
                break;
        }
    }

    // ---- enemies ----

    private void CheckXuyen(in Hit hit)
    {
        ricochetObj.Add(hit.Entity!);
        if (hit.Collider!.Get<EnemyBase>() is not { } enemy)
            hit.Entity!.Send("Hit", hit.Point);
        else if (enemy.isTuSkillChung)
            return;
        else
            Strike(enemy);

        isHit = true;
        var ricochets = AbilityManager.Instance.isRicochet;
        if (ricochets && hitCount <= TOTAL_RICOCHET)
            Ricochet(hit.Collider);
        else if (maxXuyen > 1)
            Pierce();
        else if (!ricochets)
            DespawnBullet();
    }

    private void Strike(EnemyBase enemy)
    {
        var angle = MathHelper.ToDegrees(MathF.Atan2(Transform.Forward.Y, Transform.Forward.X));
        if (!CharacterStats.Instance.isBoQuaNeTranh && enemy.enemyEvasion > Rng.Int(0, 100))
        {
            enemy.EnemyShowHudMiss();
            if (isHit)
                enemy.TakeEffect2(false, angle, isAutoBang);
            return;
        }

        enemy.isNoHeadShot |= isHit;
        enemy.Hit(bulletDmg, originPos, isMainDMG, isCritChacChan, isChetChemPri: false, isDashChet: false, isHit);
        if (hitParticle != null)
            Pool.Spawn(hitParticle, enemy.Transform.Position);
        if (!isHit)
            PlayerShoot.Instance.CalculateBoltAoe(enemy.Transform);
        enemy.TakeEffect2(!isHit, angle, isAutoBang);
    }

    private void Pierce()
    {
        Weaken(penetrateDamage);
        totalXuyen++;
        if (totalXuyen == maxXuyen)
            DespawnBullet();
    }

    private void Ricochet(Collider struck)
    {
        hitCount++;
        if (hitCount > TOTAL_RICOCHET)
            Weaken(TiredRicochet);
        else
        {
            Weaken(ricochetDamage);
            if (NextTarget(struck) is { } next)
            {
                Turn((next.Position - Transform.Position).Flat());
                return;
            }
        }
        if (maxXuyen == 1)
            DespawnBullet();
    }

    /// <summary>The nearest enemy ahead that it has not hit yet and that no wall hides.</summary>
    private Transform? NextTarget(Collider struck)
    {
        var place = Transform.Position.Flat();
        var fliesRight = Transform.Forward.X > 0;
        Transform? nearest = null;
        var best = FarthestRicochet;
        Physics.CircleAll(struck.Transform.Position.Flat(), ricochetRadius, hitColliders, enemyMask);
        foreach (var collider in hitColliders)
        {
            var target = collider.Transform.Position.Flat();
            var distance = Vector2.DistanceSquared(place, target);
            var isAhead = fliesRight ? target.X > place.X : target.X < place.X;
            if (!isAhead || distance >= best || ricochetObj.Contains(collider.Entity) || Physics.Line(place, target, PlatformMask).Found)
                continue;
            (nearest, best) = (collider.Transform, distance);
        }
        return nearest;
    }

    // ---- walls ----

    private void CheckBounce(in Hit hit)
    {
        hit.Entity!.Send("Hit", hit.Point);
        if (AbilityManager.Instance.isBounceWall && numBounces < TotalBounces)
            BulletBounce(hit);
        else
            DespawnBullet();
    }

    private void BulletBounce(in Hit hit)
    {
        numBounces++;
        Weaken(bounceDMG);
        Transform.Position = (hit.Point + hit.Normal * BounceGap).Deep();
        Turn(Vector2.Reflect(Transform.Forward.Flat(), hit.Normal));
        // The next corner may be of the same ground.
        lastEnemies.Clear();
    }

    private void Turn(Vector2 way)
    {
        Transform.LookAlong(way.Deep(), Vector3.Up);
        _seenTo = Transform.Position.Flat();
    }

    /// <summary>Halves are rounded to the even number.</summary>
    private void Weaken(float factor) => bulletDmg = (int)MathF.Round(factor * bulletDmg);
}
