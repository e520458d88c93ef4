namespace Duskfable.Game;

/// <summary>What it strikes with, throws, and calls out of the ground. All of it hurts in its name.</summary>
public abstract partial class Striker
{
    private const float PointBlank = 0.5f;

    /// <summary>What a cut takes, as a share of its other blows.</summary>
    public float cutForce = 1;

    private EnemyColliderDamage[] _hitBoxes = [];

    /// <summary>A cut begins so far behind the point that it comes from.</summary>
    protected virtual float ReachWithin => 0;

    // ---- boxes ----

    /// <summary>Arms its hit boxes in each life anew: the stage decides how strong it is.</summary>
    private void ArmHitBoxes()
    {
        foreach (var box in _hitBoxes)
            Arm(box);
    }

    protected EnemyColliderDamage Arm(EnemyColliderDamage box)
    {
        box.damage = enemyDamage;
        box.enemyBase = this;
        return box;
    }

    /// <summary>Nothing on its body strikes any longer. What it will call another time hangs there, too, and stays as it is.</summary>
    protected void Sheathe()
    {
        foreach (var box in _hitBoxes)
            if (box.Entity.ActiveInScene || !Entity.ActiveInScene)
                box.Entity.Active = false;
    }

    /// <summary>Calls something out of the pool, armed.</summary>
    protected Entity Call(Entity template, Vector3 place)
    {
        var thing = Pool.Spawn(template, place);
        Arm(thing.GetDown<EnemyColliderDamage>(withInactive: true)!);
        return thing;
    }

    // ---- cuts ----

    /// <summary>The first thing so far ahead of a point.</summary>
    private Hit Find(Transform from, float reach, int? mask = null) =>
        Physics.Ray(from.Position.Flat() - dir * ReachWithin, dir, reach + ReachWithin, mask ?? Targetlayer);

    /// <summary>The hero, or a clone, is so near ahead.</summary>
    protected bool SeesTarget(float reach)
    {
        hit = Find(startPoint, reach);
        return HitsHeroOrClone;
    }

    /// <summary>Hurts whoever stands ahead of a point, as far as that.</summary>
    protected void StrikeAhead(Transform from, float reach, bool knocksDown = false, int? mask = null)
    {
        hit = Find(from, reach, mask);
        if (hit.Collider is { Tag: GameTags.Player or GameTags.Soul })
            Harm.Hero((int)(cutForce * enemyDamage), Transform.Position.Flat(), this, knocksDown, BlowCause);
        else if (hit.Collider is { Tag: GameTags.PlayerClone } clone)
            Harm.Clone(clone);
    }

    // ---- shots ----

    protected Entity Own(Entity shot)
    {
        var weapon = shot.Need<EnemyShot>();
        weapon.damage = (int)(weapon.force * enemyDamage);
        weapon.enemyBase = this;
        weapon.WearCrown(isCrown);
        return shot;
    }

    /// <summary>Lets a shot fly the way it looks, so many degrees upwards.</summary>
    protected Entity Loose(Entity shot, Vector3 from, float angle)
    {
        var flies = Own(Pool.Spawn(shot, from, Quaternion.Identity));
        flies.Transform.Angles = Facing with { Z = angle };
        return flies;
    }

    /// <summary>The same from a bow: the shot begins at the archer, so nobody is safe between him and it.</summary>
    protected T Shoot<T>(Entity template, Transform bow, float angle = 0) where T : EnemyShot
    {
        var from = bow.Position;
        if (MathF.Abs(Hero.Transform.Position.X - Transform.Position.X) < MathF.Abs(from.X - Transform.Position.X) + PointBlank)
            from.X = Transform.Position.X;
        return Loose(template, from, angle).Need<T>();
    }

    /// <summary>Degrees upwards from one place to another.</summary>
    protected static float Slant(Vector3 from, Vector3 to) => MathHelper.ToDegrees(MathF.Atan2(to.Y - from.Y, MathF.Abs(to.X - from.X)));

    // ---- places ----

    /// <summary>The ground below a place, or a unit lower where there is none.</summary>
    protected float GroundUnder(Vector3 place, int mask = PlatformLayer)
    {
        const float deepest = 100;
        var ground = Physics.Ray(place.Flat(), new Vector2(0, -1), deepest, mask);
        return ground.Found ? ground.Point.Y : place.Y - 1;
    }

    /// <summary>So far ahead of it, and so high above its root.</summary>
    protected Vector3 Ahead(float x, float y) => Transform.Position + new Vector3(LooksLeft ? -x : x, y, 0);

    /// <summary>What faces right as it is drawn looks the way its owner does.</summary>
    protected Vector3 Facing => new(0, LooksLeft ? 180 : 0, 0);
}
