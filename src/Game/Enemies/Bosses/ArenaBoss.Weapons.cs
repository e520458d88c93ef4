namespace Duskfable.Game;

/// <summary>What he strikes with, throws, and calls out of the ground. All of it hurts in his name.</summary>
public abstract partial class ArenaBoss
{
    /// <summary>From his shoulder back to the middle of his body.</summary>
    private const float WithinHim = 0.5f;

    /// <summary>Of one who runs to and fro: shows the way back while he turns.</summary>
    public Entity? wayBack;

    /// <summary>What a cut takes, as a share of his other blows.</summary>
    public float cutForce = 1;

    protected void ShowWayBack(bool turns)
    {
        if (wayBack is not null)
            wayBack.Active = turns;
    }

    /// <summary>The first thing so far ahead. Whoever stands within the boss is ahead of him, too.</summary>
    protected Hit Find(Transform from, float reach) =>
        Physics.Ray(from.Position.Flat() - dir * WithinHim, dir, reach + WithinHim, bossMask);

    /// <summary>Hurts whoever stands ahead, as far as that.</summary>
    protected void StrikeAhead(float reach, bool knocksDown)
    {
        hit = Find(attackPoint, reach);
        if (hit.Collider is { Tag: GameTags.Player })
            Harm.Hero((int)(cutForce * enemyDamage), Transform.Position.Flat(), this, knocksDown);
        else if (hit.Collider is { Tag: GameTags.PlayerClone } clone)
            Harm.Clone(clone);
    }

    /// <summary>A box hurts in his name.</summary>
    protected EnemyColliderDamage Arm(EnemyColliderDamage box)
    {
        box.damage = enemyDamage;
        box.enemyBase = this;
        return box;
    }

    /// <summary>Nothing on his body strikes any longer.</summary>
    protected void Sheathe()
    {
        foreach (var box in Entity.GetAllDown<EnemyColliderDamage>())
            box.Entity.Active = false;
    }

    /// <summary>Calls something out of the pool that hurts in his name.</summary>
    protected Entity Call(Entity template, Vector3 place)
    {
        var thing = Pool.Spawn(template, place);
        Arm(thing.GetDown<EnemyColliderDamage>(withInactive: true)!);
        return thing;
    }

    /// <summary>Throws something in a high arc at the ground under the hero, or so far beside him.</summary>
    protected ParabolaBullet Toss(Entity template, Vector3 from, float beside, int groundMask)
    {
        const float deepest = 100;
        var hero = Hero.Transform.Position;
        var ground = Physics.Ray(hero.Flat(), new Vector2(0, -1), deepest, groundMask);
        var thrown = Pool.Spawn(template, from, Quaternion.Identity).Need<ParabolaBullet>();
        thrown.damage = (int)(thrown.force * enemyDamage);
        thrown.enemyBase = this;
        thrown.TestTot(from, new Vector3(hero.X + beside, ground.Found ? ground.Point.Y : hero.Y - 1, 0));
        thrown.Transform.LocalAngles = Facing;
        return thrown;
    }

    /// <summary>A thrust into the ground, from which a wave runs ahead.</summary>
    protected void LetWaveRun(Entity wave, Transform from, Entity thrust)
    {
        wave.Transform.Angles = LooksLeft ? LeftEulerAngles : RightEulerAngles;
        wave.Transform.Position = from.Position;
        wave.Active = thrust.Active = true;
        EffectController.Instance.RungDat(Shakes.Light);
    }

    /// <summary>What he lets fly hurts in his name, too.</summary>
    protected Entity Own(Entity shot)
    {
        var weapon = shot.Need<EnemyShot>();
        weapon.damage = (int)(weapon.force * enemyDamage);
        weapon.enemyBase = this;
        return shot;
    }

    /// <summary>Turns the place from which he shoots, and the warning that hangs there.</summary>
    protected static void Aim(Transform muzzle, Vector3 goal)
    {
        var way = goal - muzzle.Position;
        muzzle.LocalAngles = new Vector3(0, 0, MathHelper.ToDegrees(MathF.Atan2(way.Y, MathF.Abs(way.X))));
    }

    /// <summary>Lets a shot fly ahead, so many degrees upwards.</summary>
    protected void Loose(Entity shot, Vector3 from, float angle) =>
        Own(Pool.Spawn(shot, from, Quaternion.Identity)).Transform.Angles = new Vector3(0, LooksLeft ? 180 : 0, angle);

    /// <summary>So far ahead of him, and so high above his root.</summary>
    protected Vector3 Ahead(float x, float y) => Transform.Position + new Vector3(LooksLeft ? -x : x, y, 0);

    /// <summary>A place on his ground; one at a border or behind it is moved so far inside.</summary>
    protected float Inside(float x, float by) => x <= boOutL.X ? boOutL.X + by : x >= boOutR.X ? boOutR.X - by : x;

    /// <summary>No two of his things look alike. A turn about the vertical would show paper from its edge: some are only mirrored.</summary>
    protected static int AnySide => Rng.Int(0, 2) == 0 ? -1 : 1;

    /// <summary>What faces right as it is drawn looks the way he does.</summary>
    protected Vector3 Facing => new(0, LooksLeft ? 180 : 0, 0);
}
