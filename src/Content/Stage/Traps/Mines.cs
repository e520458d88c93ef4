namespace Duskfable.Content;

/// <summary>What waits in the air: thorny mines, gourds of poison, and whirls that pull.</summary>
internal static class Mines
{
    public static void Register()
    {
        Prefabs.Register("traps/mine", () =>
        {
            var mine = new TrapManager();
            mine.omen = Ring(mine.activeTrapTime, mine.trapRadius);
            return new Entity("mine").With(mine).Holding(Floating("mine"), mine.omen);
        });
        Prefabs.Register("traps/whirl", () => new Entity("whirl")
            .With(new TrapManager { trapType = TrapType.BLACKHOLE, trapDistance = 4 })
            .Holding(ThingKit.Picture("whirl", order: WorldOrder.Middle).With(new AutoRotator { RotationSpeed = 150 })));
        Prefabs.Register("traps/poison-mine", () =>
        {
            var mine = new TrapNo();
            mine.omen = Ring(mine.activeTrapTime, mine.trapRadius);
            return new Entity("poison mine") { Tag = GameTags.Trap2, Layer = GameLayers.Trap }
                .With(new CircleCollider { Radius = 0.5f, Trigger = true }, mine).Holding(Trembling("poison-mine"), mine.omen);
        });
        Prefabs.Register("traps/bomb", Bomb);
    }

    /// <summary>Shows how far it will reach, from when somebody has woken it.</summary>
    public static Entity Ring(float seconds, float radius)
    {
        const float drawn = 3;
        var ring = BossKit.Omen("bomb", seconds).Hidden();
        ring.Transform.Scale = new Vector3(radius / drawn);
        return ring;
    }

    /// <summary>A bomb that bursts two seconds after something has shown it, or let it fall.</summary>
    private static Entity Bomb()
    {
        // The hero's collector reaches a little farther than he does: so nobody is hurt outside the ring.
        var bomb = new Boom { ExplorRadius = 2.1f };
        return new Entity("bomb") { Layer = GameLayers.Debris }
            .With(new Body { FreezeRotation = true }, new CircleCollider { Radius = 0.8f, Friction = 1 }, bomb)
            .Holding(BossKit.Picture("bomb"), BossKit.Omen("bomb", bomb.timeExplor));
    }

    private static Entity Floating(string picture) => ThingKit.Picture(picture, order: WorldOrder.Middle).With(new Tween
    {
        kind = TweenKind.MoveBy, points = [new Vector3(0, 0.35f, 0)], duration = 1.1f, ease = Ease.InOut,
        loop = true, backAndForth = true, playOnStart = true,
    });

    /// <summary>A picture that hangs still until the thing is about to burst.</summary>
    private static Entity Trembling(string picture) => ThingKit.Picture(picture, order: WorldOrder.Middle).With(new Tween
    {
        kind = TweenKind.MoveBy, points = [new Vector3(0.09f, 0.03f, 0)], duration = 0.04f, loop = true, backAndForth = true,
    });
}
