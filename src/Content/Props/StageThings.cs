namespace Duskfable.Content;

/// <summary>What stands and lies in every stage: pickups, checkpoints, the gate, planks, thorns and signs, by their names on the maps.</summary>
internal static class StageThings
{
    /// <summary>Scenery stands behind planks and gates, these behind what can be taken, all of it behind the figures.</summary>
    private const int SceneryOrder = 1, ThingOrder = 4, PickupOrder = 10;

    private static readonly string[] Scenery = ["grass-1", "grass-2", "grass-3", "leaves", "rope"];

    public static void Register()
    {
        Prefabs.Register("coin", () => Pickup("coin", GameTags.Money, 0.5f));
        Prefabs.Register("big-coin", () => Pickup("coin", GameTags.TienTo, 0.7f, 1.5f));
        Prefabs.Register("gem", () => Pickup("gem", GameTags.DM, 0.5f));
        Prefabs.Register("scroll", () => Pickup("scroll", GameTags.Scroll, 0.7f, 1.2f));
        Prefabs.Register("key", Key);
        Prefabs.Register("jar", Jar);
        Prefabs.Register("checkpoint", Checkpoint);
        Prefabs.Register("run-checkpoint", RunCheckpoint);
        Prefabs.Register("gate", Gate);
        Prefabs.Register("plank", Plank);
        Prefabs.Register("thorns", Thorns);
        Prefabs.Register("abyss", Abyss);
        Prefabs.Register("sign", Sign);
        Prefabs.Register("foe", Foe);
        Prefabs.Register("scenery/lantern", Lantern);
        Prefabs.Register("scenery/gate", () => new Entity("gate").With(Picture("gate", SceneryOrder)));
        foreach (var name in Scenery) Prefabs.Register("scenery/" + name, new Plain(name).Build);
    }

    /// <summary>A piece of scenery that only stands there.</summary>
    private sealed record Plain(string Name)
    {
        public Entity Build() => new Entity(Name).With(Picture(Name, SceneryOrder));
    }

    private static SpriteRenderer Picture(string name, int order) => new() { Sprite = Pictures.Find("stage/" + name), Order = order };

    // ---- what to take ----

    private static Entity Pickup(string picture, string tag, float radius, float scale = 1) =>
        new Entity(picture) { Tag = tag, Layer = GameLayers.Pickup }
            .With(new CircleCollider { Radius = radius, Trigger = true }).Holding(Floating(picture, scale));

    /// <summary>A glow and the thing itself, which rises and sinks a little.</summary>
    private static Entity Floating(string picture, float scale = 1) =>
        new Entity("floating") { Transform = { Scale = new Vector3(scale, scale, 1) } }.With(Picture("pickup-glow", PickupOrder - 1), new Hover())
            .Holding(new Entity("picture").With(Picture(picture, PickupOrder)));

    private static Entity Key() => new Entity("key") { Layer = GameLayers.Zone }
        .With(new CircleCollider { Radius = 0.8f, Trigger = true }, new Duskfable.Game.Key()).Holding(Floating("key", 1.2f));

    private static Entity Jar() => new Entity("jar") { Tag = GameTags.Su, Layer = GameLayers.Prop }
        .With(Breakables.Reachable, new CaiLo(), Picture("jar", ThingOrder));

    // ---- ways ----

    private static Entity Checkpoint()
    {
        var lamp = Lamp();
        return Shrine("checkpoint", lamp, new Checkpoint { anim = lamp });
    }

    private static Entity RunCheckpoint()
    {
        var lamp = Lamp();
        return Shrine("run checkpoint", lamp, new CheckPointRun { anim = lamp });
    }

    /// <summary>The hero comes back with his middle at the place of the component.</summary>
    private static Entity Shrine(string name, Animator lamp, Component checkpoint) => new Entity(name).Holding(
        new Entity("place") { Layer = GameLayers.Zone, Transform = { LocalPosition = new Vector3(0, HeroPrefab.Middle, 0) } }.With(
            new BoxCollider { Size = new Vector2(1.4f, 4), Offset = new Vector2(0, 2 - HeroPrefab.Middle), Trigger = true }, checkpoint),
        new Entity("shrine").With(Picture("checkpoint", ThingOrder), lamp));

    private static Animator Lamp()
    {
        var lamp = new AnimatorController("checkpoint")
        {
            Clips =
            [
                new Clip("dark", 1, ClipTrack.Picture("", new ClipKey<string>(0, "stage/checkpoint"))),
                new Clip("lit", 1, ClipTrack.Picture("", new ClipKey<string>(0, "stage/checkpoint-lit"))),
            ],
        }.Hold("Hit", "lit").Loop("dark");
        return new Animator(lamp);
    }

    /// <summary>Reaches to where a dash or a leap past it would end.</summary>
    private static Entity Gate()
    {
        var sound = new AudioSource { Clip = AudioClip.Get("gate") };
        return new Entity("gate") { Layer = GameLayers.Zone }.With(
            new BoxCollider { Size = new Vector2(8.6f, 10), Offset = new Vector2(3.8f, 5), Trigger = true },
            Picture("gate", ThingOrder), sound, new CongChao { AudioFinish = sound });
    }

    private static Entity Abyss() => new Entity("abyss") { Tag = GameTags.KillZone, Layer = GameLayers.Zone }
        .With(new BoxCollider { Trigger = true }, new KillZone());

    /// <summary>An enemy that patrols here by the time the hero sees the place; its field "prfabPool" names it.</summary>
    private static Entity Foe() => new Entity("foe")
        .With(new AvatarPooling { spawnDistance = 26, maxRange = 18, prefabXuatHien = Prefabs.Get("enemies/spawn") });

    // ---- what to stand on, and what not ----

    private static Entity Plank() => new Entity("plank") { Layer = GameLayers.Platform }.With(
        new BoxCollider { Friction = 0 },
        new PieceRow { first = "platform-left", middle = ["platform-mid", "platform-mid-2"], last = "platform-right", order = ThingOrder, threads = true });

    private static Entity Thorns() => new Entity("thorns") { Tag = GameTags.Trap, Layer = GameLayers.Trap }.With(
        new BoxCollider { Trigger = true },
        new PieceRow { first = "spikes", middle = ["spikes-2", "spikes"], last = "spikes-2", order = ThingOrder, standing = true });

    // ---- scenery ----

    private static Entity Lantern() => new Entity("lantern").With(Picture("lantern", SceneryOrder)).Holding(
        new Entity("glow") { Transform = { LocalPosition = new Vector3(-0.8f, 2.69f, 0) } }.With(Picture("lantern-glow", -10)));

    private static Entity Sign()
    {
        var words = new TextRenderer { Size = 0.42f, Colour = new Color(0x1B, 0x16, 0x36), Order = SceneryOrder + 2 };
        return new Entity("sign").With(new PaperSign { label = words }).Holding(
            new Entity("board") { Transform = { LocalPosition = new Vector3(0, 1.47f, 0) } }.With(Picture("sign", SceneryOrder + 1)),
            new Entity("words") { Transform = { LocalPosition = new Vector3(0, 1.74f, 0) } }.With(words));
    }
}
