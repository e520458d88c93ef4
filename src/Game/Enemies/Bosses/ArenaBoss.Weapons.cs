namespace Duskfable.Game;

/// <summary>What he strikes with, throws, and calls out of the ground. All of it hurts in his name.</summary>
public abstract partial class ArenaBoss
{
    /// <summary>The layers that his cuts meet.</summary>
    public int bossMask = Targetlayer;
    /// <summary>Whoever is so near that several of three shots at once meet him is hurt by one of them.</summary>
    public bool volleyHurtsOnce;
    /// <summary>Of one who runs to and fro: shows the way back while he turns.</summary>
    public Entity? wayBack;

    protected void ShowWayBack(bool turns)
    {
        if (wayBack is not null)
            wayBack.Active = turns;
    }

    /// <summary>From his shoulder back to the middle of his body: whoever stands within him is ahead of him, too.</summary>
    protected override float ReachWithin => 0.5f;

    protected void StrikeAhead(float reach, bool knocksDown) => StrikeAhead(attackPoint, reach, knocksDown, bossMask);

    /// <summary>These blows throw the hero down.</summary>
    protected static void ThrowDown(params ReadOnlySpan<Entity?> blows)
    {
        foreach (var blow in blows)
            foreach (var box in blow?.GetAllDown<EnemyColliderDamage>(withInactive: true) ?? [])
                box.isNgaNgua = true;
    }

    /// <summary>Puts the box of a blow where this one needs it. Without a table it stays where it was built.</summary>
    protected static void Place(Entity box, Vector3[] positions, Vector3[] angles, int blow)
    {
        if (blow < positions.Length)
            box.Transform.LocalPosition = positions[blow];
        if (blow < angles.Length)
            box.Transform.LocalAngles = angles[blow];
    }

    /// <summary>Throws something in a high arc at the ground under the hero, or so far beside him.</summary>
    protected ParabolaBullet Toss(Entity template, Vector3 from, float beside, int ground = PlatformLayer)
    {
        var hero = Hero.Transform.Position;
        var thrown = Own(Pool.Spawn(template, from, Quaternion.Identity)).Need<ParabolaBullet>();
        thrown.TestTot(from, new Vector3(hero.X + beside, GroundUnder(hero, ground), 0));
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

    /// <summary>Three shots at once, of which one flies so many degrees to either side.</summary>
    protected void LooseThree(Entity template, Vector3 from, float angle, float spread)
    {
        SpamDanMuiTen[] volley = [Throw(angle), Throw(angle - spread), Throw(angle + spread)];
        if (volleyHurtsOnce)
            foreach (var shot in volley)
                shot.volley = volley;

        SpamDanMuiTen Throw(float angle) => Loose(template, from, angle).Need<SpamDanMuiTen>();
    }

    /// <summary>Turns the place from which he shoots, and the warning that hangs there. Downwards is negative.</summary>
    protected static float Aim(Transform muzzle, Vector3 goal) => Turn(muzzle, Slant(muzzle.Position, goal));

    /// <summary>The same, also at whoever stands under his hand and so behind it; but never upwards.</summary>
    protected float AimDown(Transform muzzle, Vector3 goal)
    {
        var way = goal - muzzle.Position;
        return Turn(muzzle, way.Y < 0 ? MathHelper.ToDegrees(MathF.Atan2(way.Y, way.X * dir.X)) : 0);
    }

    private static float Turn(Transform muzzle, float slant)
    {
        muzzle.LocalAngles = new Vector3(0, 0, slant);
        return slant;
    }

    /// <summary>A place on his ground; one at a border or behind it is moved so far inside.</summary>
    protected float Inside(float x, float by) => x <= boOutL.X ? boOutL.X + by : x >= boOutR.X ? boOutR.X - by : x;

    /// <summary>No two of his things look alike. A turn about the vertical would show paper from its edge: some are only mirrored.</summary>
    protected static int AnySide => Rng.Int(0, 2) == 0 ? -1 : 1;
}
