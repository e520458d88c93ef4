namespace Duskfable.Content;

/// <summary>What stands in every stage: jars, checkpoints, the gate, planks, thorns and signs, by their names on the maps.</summary>
internal static class StageBasics
{
    private static readonly string[] Scenery = ["grass-1", "grass-2", "grass-3", "leaves", "rope"];

    private static AnimatorController Lamp => new AnimatorController("checkpoint")
    {
        Clips = [Shows("dark", Skin.Of("checkpoint")), Shows("lit", Skin.Of("checkpoint-lit"))],
    }.Hold("Hit", "lit").Loop("dark");

    public static void Register()
    {
        Prefabs.Register("jar", Jar);
        Prefabs.Register("checkpoint", () => Checkpoint(dealsCards: false));
        // The last one before a boss.
        Prefabs.Register("ability-checkpoint", () => Checkpoint(dealsCards: true));
        Prefabs.Register("run-checkpoint", RunCheckpoint);
        Prefabs.Register("gate", Gate);
        Prefabs.Register("plank", Plank);
        Prefabs.Register("thorns", Thorns);
        Prefabs.Register("abyss", Abyss);
        Prefabs.Register("sign", Sign);
        Prefabs.Register("foe", Foe);
        Prefabs.Register("scenery/lantern", Lantern);
        Prefabs.Register("scenery/gate", () => new Entity("gate").With(Picture("gate", WorldOrder.Scenery)));
        foreach (var name in Scenery)
            Prefabs.Register("scenery/" + name, new Plain(name).Build);
    }

    /// <summary>A piece of scenery that only stands there.</summary>
    private sealed record Plain(string Name)
    {
        public Entity Build() => new Entity(Name).With(Picture(Name, WorldOrder.Scenery));
    }

    private static Clip Shows(string name, string picture) => new(name, 1, ClipTrack.Picture("", new ClipKey<string>(0, picture)));

    private static SpriteRenderer Picture(string name, int order) => new() { Sprite = Pictures.Find(Skin.Of(name)), Order = order };

    private static Entity Jar() => new Entity("jar") { Tag = GameTags.Su, Layer = GameLayers.Prop }
        .With(Breakables.Reachable, new CaiLo(), Picture("jar", WorldOrder.Things));

    // ---- ways ----

    private static Entity Checkpoint(bool dealsCards)
    {
        var lamp = new Animator(Lamp);
        return Shrine("checkpoint", lamp, new Checkpoint { anim = lamp, dealsCards = dealsCards });
    }

    private static Entity RunCheckpoint()
    {
        var lamp = new Animator(Lamp);
        return Shrine("run checkpoint", lamp, new CheckPointRun { anim = lamp });
    }

    /// <summary>The hero comes back with his middle at the place of the component.</summary>
    private static Entity Shrine(string name, Animator lamp, Component checkpoint)
    {
        var place = ThingKit.Place("place", 0, HeroPrefab.Middle)
            .With(ThingKit.Reach(1.4f, 4, 0, -HeroPrefab.Middle), checkpoint);
        place.Layer = GameLayers.Zone;
        return new Entity(name).Holding(place, new Entity("shrine").With(Picture("checkpoint", WorldOrder.Things), lamp));
    }

    /// <summary>Reaches to where a dash or a leap past it would end.</summary>
    private static Entity Gate()
    {
        var sound = ThingKit.Sound("gate");
        var gate = new CongChao { AudioFinish = sound };
        return new Entity("gate") { Layer = GameLayers.Zone }.With(
            new BoxCollider { Size = new Vector2(8.6f, 10), Offset = new Vector2(3.8f, 5), Trigger = true },
            Picture("gate", WorldOrder.Things), sound, gate, new IntoTheLight { gate = gate });
    }

    private static Entity Abyss() => new Entity("abyss") { Tag = GameTags.KillZone, Layer = GameLayers.Zone }
        .With(new BoxCollider { Trigger = true }, new KillZone(), new Chasm());

    /// <summary>
    /// An enemy that patrols here by the time the hero sees the place: a soldier, unless its field "prfabPool" names another. Its "crownMode"
    /// says whether he may, or must, wear a crown.
    /// </summary>
    private static Entity Foe() => new Entity("foe")
        .With(new AvatarPooling
        {
            prfabPool = Prefabs.Get("enemies/soldier"), prefabXuatHien = Prefabs.Get("enemies/spawn"), spawnDistance = 26, maxRange = 18,
            roomForHero = EnemyKit.RoomForHero, crownMode = CrownMode.KhongBaoGio,
        });

    // ---- what to stand on, and what not ----

    private static Entity Plank()
    {
        var deck = PictureRow.Deck(WorldOrder.Things);
        return new Entity("plank") { Layer = GameLayers.Platform }.With(new BoxCollider { Size = deck.Size, Friction = 0 }, deck);
    }

    private static Entity Thorns() => new Entity("thorns") { Tag = GameTags.Trap, Layer = GameLayers.Trap }.With(
        new BoxCollider { Trigger = true },
        new PictureRow { first = "spikes", middle = ["spikes-2", "spikes"], last = "spikes-2", order = WorldOrder.Dangers, standing = true });

    // ---- scenery ----

    private static Entity Lantern()
    {
        var picture = Picture("lantern", WorldOrder.Scenery);
        var light = Picture("lantern-glow", WorldOrder.Glow);
        return new Entity("lantern").With(picture)
            .Holding(ThingKit.Place("glow", -0.8f, 2.69f).With(light, new HangsOn { picture = picture }, new EveningLight { lamp = light }));
    }

    private static Entity Sign()
    {
        var board = Picture("sign", WorldOrder.Scenery + 1);
        var words = new TextRenderer { Size = 0.42f, Colour = StageColours.Ink, Order = WorldOrder.Scenery + 2 };
        return new Entity("sign") { Transform = { Scale = new Vector3(1.3f, 1.3f, 1) } }.With(new PaperSign { label = words, board = board }).Holding(
            ThingKit.Place("board", 0, 1.47f).With(board), ThingKit.Place("words", 0, 1.74f).With(words));
    }
}
