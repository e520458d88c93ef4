namespace Duskfable.Content;

/// <summary>
/// What frames the road: "roadside/bamboo-1", "roadside/house" and so on, which nobody can touch; and the gatehouses that bar it.
/// </summary>
internal static class Roadside
{
    /// <summary>Trees and houses stand behind the ground, which covers their feet.</summary>
    private const int Far = -40;
    /// <summary>What stands before the trees and houses.</summary>
    private const int Near = -30;
    /// <summary>What a stage is remembered by stands before the haze.</summary>
    private const int Clear = Engine.Maps.Stage.HazeOrder + 5;
    /// <summary>On the edge of the road, behind all that counts.</summary>
    private const int Edge = 0;
    private const float AxleHeight = 2.7f;
    private const float WheelSpeed = -24;

    private static readonly string[] Tall = ["bamboo-1", "bamboo-2", "bamboo-3", "banyan", "needle-1", "needle-2"];
    private static readonly string[] Built = ["house", "stall", "garland", "banner", "sawmill", "crane", "woodpile", "cart"];
    private static readonly string[] Landmarks = ["tent", "captains-tent", "tea", "herbs", "hay", "cakes", "dark-lantern", "kites"];
    private static readonly string[] Low = ["bush-1", "bush-2", "reeds", "rocks-1", "rocks-2", "fence", "stump", "arrows", "kite-post"];

    /// <summary>Folders of the later chapters, and of single places: each drawing there is a prefab by its path, "snow-road/hut".</summary>
    private static readonly string[] Chapters = ["show-road", "snow-road", "winter-road", "sky-road", "ember-road", "capital-road", "indoors-road", "daylight-road", "gorge-road"];

    public static void Register()
    {
        foreach (var name in Tall)
            Add(name, Far);
        foreach (var name in Built)
            Add(name, Near);
        foreach (var name in Landmarks)
            Add(name, Clear);
        foreach (var name in Low)
            Add(name, Edge);
        foreach (var chapter in Chapters)
            foreach (var name in Pictures.Names(chapter).Where(name => !name.Contains("/cave") && !name.EndsWith("/tower")))
                Prefabs.Register(name, new Piece(name).Build);
        Prefabs.Register("roadside/scaffold", () => Picture("scaffold", Far).With(new Scaffold()));
        Prefabs.Register("roadside/sling", Sling);
        Prefabs.Register("roadside/wheel", Wheel);
        // Before whoever stands behind it.
        Prefabs.Register("roadside/falls", () => Picture("falls", WorldOrder.Front));
        Prefabs.Register("sky-road/windmill", () => Turning("sky-road/mill", "sky-road/sails", 7.9f, 16));
        Prefabs.Register("sky-road/water-wheel", () => Turning("sky-road/wheel-stand", "sky-road/bucket-wheel", 4, -14));
        Prefabs.Register("roadside/cave", () => new Entity("cave").With(new CaveWall { order = Far - 1 }));
        Prefabs.Register("roadside/open-air", () => new Entity("open air").With(new OpenAir()));
        Prefabs.Register("roadside/first-gate", () => new Entity("first gate").With(
            new SceneryRenderer { Art = "first-gate", Layers = [new("gate", 0.3f)], IsLandmark = true, Order = Engine.Maps.Stage.FarOrder + 1 }));
        Prefabs.Register("roadside/clearing", () => new Entity("clearing").With(new Clearing()));
        SnowThings.Register();
        LateThings.Register();
        Prefabs.Register("tower", () => Tower("tower"));
        Prefabs.Register("log-tower", () => Tower("log-tower"));
    }

    /// <summary>
    /// A gatehouse, into which the door below it is drawn up. It is too smooth to climb and too high to jump: nobody gets by but through.
    /// </summary>
    private static Entity Tower(string picture)
    {
        const float headroom = 3.3f;
        const float height = 11.6f;
        const float width = 3.1f;
        return Picture(picture, WorldOrder.Behind + 4).Holding(ThingKit.Barrier(width, height - headroom, 0, headroom));
    }

    private static void Add(string name, int order) => Prefabs.Register("roadside/" + name, new Plain(name, order).Build);

    private static Entity Picture(string name, int order, float y = 0) => ThingKit.Picture(name, 0, y, order, Skin.RoadOf(name));

    /// <summary>The mill's wheel turns in its trestle.</summary>
    private static Entity Wheel() => Picture("trestle", Near + 1).Holding(
        Picture("wheel", Near, AxleHeight).With(new AutoRotator { RotationSpeed = WheelSpeed }));

    /// <summary>Holds a wall from whose foot one sees that it hangs, and whose top nobody sees.</summary>
    private static Entity Sling()
    {
        const float aside = 1.55f;
        return Picture("sling", WorldOrder.Scenery + 1).Holding(ThingKit.Rope(-aside, 0), ThingKit.Rope(aside, 0));
    }

    /// <summary>Sails or a wheel that turn before what they hang in.</summary>
    private static Entity Turning(string stand, string wheel, float height, float speed) =>
        new Entity(stand).With(new SpriteRenderer { Sprite = Pictures.Find(stand), Order = Far }).Holding(
            ThingKit.Place("turns", 0, height).With(
                new SpriteRenderer { Sprite = Pictures.Find(wheel), Order = Far + 1 }, new AutoRotator { RotationSpeed = speed }));

    /// <summary>Without an order of its own, what is taller stands farther back.</summary>
    /// <param name="Threads">Where threads in the picture end, which go on out of sight.</param>
    internal sealed record Piece(string Path, int? Order = null, Vector2[]? Threads = null)
    {
        public Entity Build()
        {
            var sprite = Assets.Get<Sprite>(Path)!;
            var order = Order ?? sprite.Size.Y switch { > 7 => Far, > 2.7f => Near, _ => Edge };
            return new Entity(Path).With(new SpriteRenderer { Sprite = sprite, Order = order })
                .Holding([.. (Threads ?? []).Select(end => ThingKit.Thread(end.X, end.Y, order))]);
        }
    }

    private sealed record Plain(string Name, int Order)
    {
        public Entity Build() => Picture(Name, Order);
    }
}
