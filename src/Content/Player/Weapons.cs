namespace Duskfable.Content;

/// <summary>What flies at enemies: the hero's five thrown weapons, the swords of the elements, and what clones throw.</summary>
internal static class Weapons
{
    /// <summary>By <see cref="WEAPON_TYPE"/>.</summary>
    public static readonly string[] Thrown = ["weapons/kunai", "weapons/fan", "weapons/shuriken", "weapons/sword", "weapons/sai"];

    private static readonly (Elemental Element, string Name, Color Light)[] Elements =
    [
        (Elemental.Fire, "fire", StageColours.Orange), (Elemental.Bolt, "bolt", StageColours.Gold), (Elemental.Freeze, "freeze", StageColours.Sky),
        (Elemental.Poison, "poison", new Color(0x7E, 0xD6, 0x7A)), (Elemental.Dark, "dark", new Color(0xC4, 0x6A, 0xD0)),
    ];

    /// <summary>Spinning blades, by <see cref="Elemental"/>.</summary>
    public static Entity[] Wheels => [.. Elements.Select(element => Prefabs.Get($"weapons/blades-{element.Name}"))];

    public static void Register()
    {
        Prefabs.Register("weapons/kunai", () => Bullet("kunai"));
        Prefabs.Register("weapons/fan", () => Bullet("fan", spin: -1100));
        Prefabs.Register("weapons/shuriken", () => Bullet("shuriken", spin: -1500));
        Prefabs.Register("weapons/sword", () => Bullet("sword"));
        Prefabs.Register("weapons/sai", () => Bullet("sai"));
        Prefabs.Register("weapons/hit", () => new Entity("hit").With(new AutoPooling { ExistTime = 0.6f }).Holding(
            new Entity("star").With(EffectPrefabs.Burst(ParticleLooks.Star, 1)),
            new Entity("sparks").With(EffectPrefabs.Burst(ParticleLooks.Sparks with { Spread = 360 }, 7))));
        Prefabs.Register("weapons/clone-kunai", () => Flying("kunai", new Color(StageColours.Jade, 200)).With(new CloneWeapon()));

        foreach (var (element, name, light) in Elements)
        {
            Prefabs.Register($"weapons/sword-{name}", () => ElementSword($"sword-{name}", element, light));
            Prefabs.Register($"weapons/blades-{name}", () => Blades($"sword-{name}", element));
        }
        Prefabs.Register("weapons/wheel", () => Blades("sword-freeze", Elemental.Freeze).With(new FollowsHero()));
    }

    /// <summary>The throw that finishes an enemy; it waits until the hero's clip lets it go.</summary>
    public static Entity Golden(FiTieuGolden golden) =>
        new Entity("golden throw") { Active = false, Layer = GameLayers.PlayerShot }
            .With(Trail(StageColours.Gold, 0.4f, 0.16f), golden).Holding(Picture("golden-star").With(new AutoRotator { RotationSpeed = -1500 }));

    /// <summary>The hook on its chain, between the hero's hand and the point that it holds.</summary>
    public static Entity Rope(NinjaDayXich rope)
    {
        var hook = new Entity("hook").Holding(Picture("hook"));
        rope.endPos = hook.Transform;
        rope.soiDayXich = new LineRenderer { Mode = LineMode.Wave, Width = 0.1f, Colour = StageColours.Gold, Order = WorldOrder.Hero - 1 };
        return new Entity("rope").With(rope).Holding(hook, new Entity("chain").With(rope.soiDayXich));
    }

    private static Entity Bullet(string picture, float spin = 0) =>
        Flying(picture, StageColours.Cream, spin).With(new Kunai { hitParticle = Prefabs.Get("weapons/hit") });

    /// <summary>A weapon whose forward axis points where it flies; the picture's right side does, too.</summary>
    private static Entity Flying(string picture, Color trail, float spin = 0)
    {
        var look = Picture(picture);
        look.Transform.LocalAngles = new Vector3(0, -90, 0);
        if (spin != 0)
        {
            var spinning = look;
            spinning.Transform.LocalAngles = Vector3.Zero;
            spinning.With(new AutoRotator { RotationSpeed = spin });
            look = new Entity("look") { Transform = { LocalAngles = new Vector3(0, -90, 0) } }.Holding(spinning);
        }
        return new Entity(picture) { Layer = GameLayers.PlayerShot }.With(Trail(trail, 0.2f, 0.08f), new TrailClear()).Holding(look);
    }

    private static Entity ElementSword(string picture, Elemental element, Color light)
    {
        var blade = new Entity("blade") { Transform = { LocalPosition = new Vector3(0.6f, 0, 0) } };
        return new Entity(picture) { Layer = GameLayers.PlayerShot }
            .With(
                Trail(light, 0.42f, 0.16f),
                new Sword { elemental = element, radiusObject = blade.Transform, swordHit = Prefabs.Get("weapons/hit") })
            .Holding(Picture(picture), blade);
    }

    /// <summary>Three blades on a ring, with their points outward.</summary>
    private static Entity Blades(string picture, Elemental element)
    {
        const int count = 3;
        const float radius = 1.9f;
        const float size = 0.62f;
        var ring = new Entity("ring").With(new Body { Kind = BodyKind.Kinematic });
        for (var i = 0; i < count; i++)
        {
            var angle = 360f / count * i;
            var (sine, cosine) = MathF.SinCos(MathHelper.ToRadians(angle));
            var blade = new Entity("blade") { Layer = GameLayers.PlayerShot };
            blade.Transform.LocalPosition = new Vector3(cosine, sine, 0) * radius;
            blade.Transform.LocalAngles = new Vector3(0, 0, angle);
            blade.Transform.Scale = new Vector3(size, size, 1);
            ring.Holding(blade.With(new BoxCollider { Size = new Vector2(2, 0.4f), Trigger = true }, new SpinAttack { spinElemental = element })
                .Holding(Picture(picture)));
        }
        return new Entity("blades").With(new SpinAttackManager { rotateObject = ring.Transform }).Holding(ring);
    }

    private static Entity Picture(string picture) =>
        new Entity("picture").With(new SpriteRenderer { Sprite = Assets.Get<Sprite>($"weapons/{picture}"), Order = WorldOrder.Hero });

    private static LineRenderer Trail(Color colour, float width, float seconds) =>
        new() { Mode = LineMode.Trail, Width = width, Colour = new Color(colour, 190), TrailSeconds = seconds, Order = WorldOrder.Hero - 1 };
}
