namespace Duskfable.Content;

/// <summary>Places that count: where the hero comes back to, where a boss begins, and ways out besides the gate.</summary>
internal static class Places
{
    private static readonly ParticleLook Flames = ParticleLooks.Fire with
    {
        Shapes = ["effects/flame"], Size = (0.5f, 0.9f), Life = (0.35f, 0.6f), Speed = (0.6f, 1.6f), Direction = 90, Spread = 24, Drag = 1,
        Spin = (0, 0), Angle = (-8, 8), Area = new Vector2(0.5f, 0.1f),
    };

    private static readonly ParticleLook Steam = ParticleLooks.Smoke with { Tints = [new Color(0xF4, 0xF6, 0xFF, 0x50)], Speed = (0.4f, 1), Area = new Vector2(5, 0.4f) };

    public static void Register()
    {
        Prefabs.Register("places/ember", Ember);
        Prefabs.Register("places/fire", Fire);
        Prefabs.Register("places/ashes", () => PropKit.Picture("campfire"));
        Prefabs.Register("places/warm", Warm);
        Prefabs.Register("places/listen", static () => Area(GameTags.NhucBoDoan));
        Prefabs.Register("places/limp", static () => Area(GameTags.Hurt));
        Prefabs.Register("places/dash-through", static () => Area(GameTags.TrapTranhBv));
        Prefabs.Register("places/threshold", () => PropKit.Zone("threshold", new CheckPointBoss()));
        Prefabs.Register("places/mark", () => PropKit.Zone("mark", new InfiniteRunTrigger()));
        Prefabs.Register("places/portal", Portal);
        Prefabs.Register("places/waymark", () => new Entity("waymark").With(new Waymark()));
        Prefabs.Register("places/old-gate", OldGate);
    }

    /// <summary>A small light that rises when he has passed: he comes back here, but it counts as no checkpoint.</summary>
    private static Entity Ember()
    {
        var rises = new Tween { kind = TweenKind.MoveBy, points = [new Vector3(0, 0.9f, 0)], duration = 0.8f, ease = Ease.OutBack };
        var place = ThingKit.Place("place", 0, HeroPrefab.Middle).With(ThingKit.Reach(1.4f, 4, 0, -HeroPrefab.Middle), rises, new CheckPoint2())
            .Holding(ThingKit.Picture("lantern-glow", order: WorldOrder.Glow, folder: Skin.FolderOf("lantern-glow")))
            .With(ThingKit.Stream(ParticleLooks.Embers, 4));
        place.Layer = GameLayers.Zone;
        return new Entity("ember").Holding(place);
    }

    /// <summary>A fire that warms whoever stands near, and shuts out the storm.</summary>
    private static Entity Fire()
    {
        var warmth = ThingKit.Harm(GameTags.HoiAm, ThingKit.Reach(6, 4)).Named("warmth");
        return PropKit.Picture("campfire").Holding(warmth,
            ThingKit.Place("flames", 0, 0.35f).With(ThingKit.Stream(Flames, 26, WorldOrder.Behind, warm: true)),
            ThingKit.Place("embers", 0, 0.7f).With(ThingKit.Stream(ParticleLooks.Embers, 5, warm: true)),
            ThingKit.Place("glow", 0, 0.8f).With(new SpriteRenderer { Sprite = ThingKit.Sprite("lantern-glow", Skin.FolderOf("lantern-glow")), Order = WorldOrder.Glow }));
    }

    /// <summary>A place that warms without a fire, such as a hot spring: its rectangle says how far.</summary>
    private static Entity Warm() => Area(GameTags.HoiAm).Named("warmth").With(ThingKit.Stream(Steam, 9, WorldOrder.Behind, warm: true));

    /// <summary>
    /// Nothing to see; its rectangle says how far it reaches. The hero stands still and listens, once; or he limps for a while; or he is pierced,
    /// unless he dashes through, is transformed or is protected.
    /// </summary>
    private static Entity Area(string tag) => ThingKit.Harm(tag, new BoxCollider { Size = new Vector2(6, 4) });

    /// <summary>A dark moon gate. Lightning strikes for two seconds, then it shines, and the way out stands open. Nobody leaps over it.</summary>
    private static Entity Portal()
    {
        var dark = ThingKit.Picture("pad").Named("dark").Holding(ThingKit.Place("gleam", 0, 1.4f).With(ThingKit.Stream(ParticleLooks.Sparkles, 4, warm: true)));
        dark.Need<SpriteRenderer>().Colour = new Color(0x8A, 0x80, 0xB4);
        var sky = ThingKit.Place("sky", 0.6f, 14);
        var foot = ThingKit.Place("foot");
        var storm = new Entity("storm").Hidden().Holding(sky, foot, ThingKit.Bolt("bolt", sky, foot, 0.14f));
        var ring = ThingKit.Picture("pad").Hidden().Holding(ThingKit.Place("motes", 0, 1.4f).With(ThingKit.Stream(ParticleLooks.Sparkles, 12)));
        var sound = ThingKit.Sound("lightning-hit");
        return ThingKit.Zone("portal", 2, 10, sound,
            new ConPortal { AudioFinish = sound, samsetClip = AudioClip.Get("gate"), samset = storm, portal = ring }).Holding(dark, storm, ring);
    }

    /// <summary>A gate that stands in the way: who touches it has finished, but no progress is recorded.</summary>
    private static Entity OldGate() => ThingKit.Picture("gate", folder: Skin.FolderOf("gate")).Named("old gate").Blocking(1, 10).With(new Finish());
}
