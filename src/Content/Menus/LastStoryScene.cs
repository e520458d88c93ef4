namespace Duskfable.Content;

/// <summary>How it ends: the blank page, the way home of the lights, and a street whose lanterns somebody has to put out.</summary>
public static class LastStoryScene
{
    public const string Name = "cotend";

    private const int Lanterns = 5;
    private const float Reading = 11;
    private const string Puppet = "hero";

    private static readonly Color Night = new(0x6E, 0x62, 0xA8), DeepNight = new(0x4A, 0x3F, 0x7A), Out = new(0x3A, 0x32, 0x60), MoonlessNight = new(0x10, 0x0E, 0x2C);

    private static readonly string[] Neighbours =
        ["people/ba", "people/tu", "people/suzu", "people/mai", "people/otoki", "people/gensai", "people/ren", "people/lantern-seller", "people/child", "people/cat"];

    public static void Build()
    {
        QuestKit.PlaceQuests();
        var story = StoryBook.Open("story", struck: -1, new LoadLevel { lvToLoad = TitleScene.Name, levelToSave = 61 },
            new(Blank(read: false).Closer(), "The page was white. It had been white all along."),
            new(Blank(read: true).Closer(), "Minh held it up to the light, and read it to him.", "ending"),
            new(Backstage(boy: false).Closer(),
                "\"There was a man who lit the lamps for forty years. Before every ending he had to go and put them out.\""),
            new(Backstage(boy: true).Closer(), "\"One evening a boy said: I will do that. He had to stand on a chair.\""),
            new(FullHouse().Closer(), "\"So the man sat down. It was his seat. Somebody had kept it for him with a coat.\""),
            new(Blank(read: false).Closer(), "\"And what does he see?\" \"Wait,\" said Minh."),
            new(WayHome().Closer(), "The lights went home, one after the other. They knew the way."),
            new(Village().Closer(), "By dusk they were all back on their hooks. Some people said they'd never been gone."),
            new(Room().Closer(), "Grandmother Hien woke up. \"Where was I?\" \"At the end,\" said Minh."),
            new(Evening().Closer(), "There was one lantern more than before. The old man sat under it, and had nothing to do."),
            new(Street(Lanterns).Holding(EveningBell()), "Then it was late, and somebody had to put them out.", Music: ""),
            new(Street(4), ""), new(Street(3), ""), new(Street(2), ""), new(Street(1), ""),
            new(Stars(out var stars), ""),
            new(stars, "\"Oh,\" said the old man."),
            new(stars, "And whoever was still awake knew how it ends."));
        story.firstCut = 11;
        story.staysOpen = true;
        story.secondsAPage = Reading;
    }

    // ---- what depends on how the errands went ----

    private static Entity IfDone(string change, Entity thing) => new Entity(change)
        .With(new QuestWorldObject { objectId = change, target = thing, defaultActive = false }).Holding(thing.Hidden());

    /// <summary>It rings once, far away, unless she sleeps who rings it.</summary>
    private static Entity EveningBell() => new Entity("bell").With(
        new QuestWorldObject { objectId = "b60-bell" }, new AudioSource { Clip = AudioClip.Get("bell"), PlayOnStart = true, Volume = SoundSettings.Volume });

    /// <summary>The lamp of everybody who was helped, on one string over the street.</summary>
    private static Entity LampsOfFriends()
    {
        const float length = 27;
        const float height = 10.6f;
        var friends = LampHill.Friends.ToArray();
        var lamps = new Entity("lamps").Holding(Scenery.Plain(0, 9, new Vector2(length, 0.05f), StageColours.Dusk).Raised(height - 8.5f));
        for (var i = 0; i < friends.Length; i++)
        {
            var x = length * ((i + 0.5f) / friends.Length - 0.5f);
            // Two who play chess share one.
            lamps.Holding(IfDone($"light-{friends[i]}", Scenery.Piece($"people/lamp-{friends[i].Split('-')[0]}", x, height, 8, scale: 2)));
        }
        return lamps;
    }

    // ---- in the dark street ----

    /// <summary>The lights have come out, and stand round the two as people stand round a fire.</summary>
    private static Entity Blank(bool read)
    {
        var street = new Entity("Blank page").Holding(
            Scenery.Sheet("capital/sky", 50, DeepNight), Scenery.Sheet("capital/layer-1", 40, DeepNight), Scenery.Sheet("capital/layer-2", 30, DeepNight),
            Scenery.Ground(Night),
            Person("lamplighter", -2.5f, 2), Scenery.Figure(Puppet, 2.4f, looksLeft: true, size: 1.7f), Scenery.Piece("bosses/abbot-bell", -6.6f, 3.55f, 11));
        foreach (var x in (ReadOnlySpan<float>)[-11, -9, 5.5f, 7.5f, 9.5f, 11.5f])
            street.Holding(Person("light", x, 1.8f));
        return street.Holding(Sheet(1.38f, read ? 5.1f : 4.05f));
    }

    /// <summary>The last page, held by his fingers.</summary>
    private static Entity Sheet(float x, float y) => Scenery.Piece("effects/page", x, y, depth: 6);

    // ---- what he reads ----

    private static Entity Backstage(bool boy)
    {
        var behind = new Entity("Backstage").Holding(
            Scenery.Sheet("indoors-dark/layer-2", 40), Scenery.Sheet("indoors-dark/layer-3", 30), Scenery.Ground(DeepNight, "indoors-dark"), Strip(7.5f),
            Scenery.Piece("stage/lantern", 3.5f, Scenery.Floor, 11));
        return boy
            ? behind.Holding(Scenery.Piece("errands/office-chair", 1, Scenery.Floor, 6, scale: 1.6f), Person("child", 1, 1.9f, 1.5f), Person("lamplighter", -4.5f, 1.9f))
            : behind.Holding(Person("lamplighter", 0.5f, 1.9f));
    }

    /// <summary>Light from the stage, through the curtain.</summary>
    private static Entity Strip(float x)
    {
        var light = new Entity("strip");
        foreach (var (width, strength) in (ReadOnlySpan<(float, float)>)[(2.6f, 0.08f), (1.7f, 0.1f), (1, 0.14f), (0.5f, 0.3f), (0.16f, 1)])
            light.Holding(Scenery.Plain(x, 20, new Vector2(width, 17), new Color(StageColours.Gold, strength)));
        return light;
    }

    private static Entity FullHouse()
    {
        const float row = 1.6f;
        var house = new Entity("Full house").Holding(
            Scenery.Sheet("indoors-red/layer-2", 40), Scenery.Sheet("indoors-red/layer-3", 30), Scenery.Ground(DeepNight, "indoors-red"),
            Scenery.Step(row, new Color(0x3A, 0x1E, 0x40), new Color(0x8A, 0x48, 0x5C)));
        for (var i = 0; i < Neighbours.Length; i++)
            house.Holding(Scenery.Piece(Neighbours[i], -12.5f + 2.7f * i, Scenery.Floor + row, 8, Night, 1.4f));
        for (var x = -12; x <= 12; x += 3)
            house.Holding(x == 3 ? Person("lamplighter-bench", x, 1.8f) : Scenery.Piece("errands/office-chair", x, Scenery.Floor, 6, DeepNight, 1.8f));
        return house.Holding(Scenery.Figure("last-usher", 7, looksLeft: true, size: 0.8f));
    }

    // ---- the way home ----

    /// <summary>Gorge, clouds, snow and bamboo, one above the other. They go by while the lights stay in view.</summary>
    private static Entity WayHome()
    {
        const int count = 16;
        const float way = -6;
        var lights = new Entity("lights");
        for (var i = 0; i < count; i++)
        {
            var t = i / (count - 1f);
            lights.Holding(Scenery.Piece("people/light", -12 + 24 * t + MathF.Sin(9 * t), 3.4f + 11.5f * t, 10, scale: 1 - 0.6f * t));
        }
        Entity[] lands =
        [
            Band("ember/layer-2", -1.3f, 30), Band("sky/layer-2", -0.5f, 35), Band("snow/layer-2", 3, 40), Band("stage/layer-2-terraces", 6.5f, 45),
        ];
        var home = ThingKit.Place("home", way);
        var ride = new Entity("ride").With(new CameraFollowTarget { FollowTargetOBJ = home, FollowSpeed = 0.16f, BackgroundROOTS = lands });
        return new Entity("Way home").Holding(Scenery.Sheet("sky", 50, Night), home, ride, lights).Holding(lands);
    }

    /// <summary>Wide enough to go by.</summary>
    private static Entity Band(string sheet, float lift, float depth) => new Entity("land").Holding(Scenery.Piece(sheet, -15.3f, 18.4f + lift, depth, null, 1.2f));

    private static Entity Village() => new Entity("Village").Holding(
        Scenery.Sheet("sky", 50), Scenery.Sheet("layer-1-mountains", 40), Scenery.Sheet("layer-2-terraces", 30), Scenery.Ground(),
        Lantern(-12, true), Lantern(-7.5f, true), Scenery.Piece("gate", -2, Scenery.Floor, 12),
        IfDone("b60-gate-home", new Entity("leaves").Holding(Scenery.Figure("gate-left", -5.6f, size: 0.7f), Scenery.Figure("gate-right", 1.6f, looksLeft: true, size: 0.7f))),
        Lantern(3.5f, true), Lantern(8, true), Lantern(12.5f, true),
        Scenery.Piece("jar", 6, Scenery.Floor, 8), Scenery.Petals(), Scenery.Sheet("layer-5-near", -5));

    private static Entity Room() => new Entity("Room").Holding(
        Scenery.Sheet("indoors/layer-2", 40), Scenery.Sheet("indoors/layer-3", 30), Scenery.Ground(Night, "indoors"),
        Person("hien", -2.5f, 1.7f), Scenery.Figure(Puppet, 3, looksLeft: true, size: 1.7f), Scenery.Standing("roadside/tea", 0.3f, depth: 6),
        Scenery.Piece("indoors/lantern", 7.5f, Scenery.Floor, 11));

    // ---- the last evening ----

    private static Entity Evening()
    {
        var street = new Entity("Evening").Holding(
            Scenery.Sheet("capital-feast/sky", 50), Scenery.Sheet("capital-feast/layer-1", 40), Scenery.Sheet("capital-feast/layer-2", 30),
            Scenery.Sheet("capital-feast/layer-3", 25), Scenery.Ground(), LampsOfFriends(), Lantern(1.5f, true), Person("lamplighter-bench", 3.4f, 1.7f));
        for (var i = 0; i < Neighbours.Length; i++)
            street.Holding(Scenery.Piece(Neighbours[i], i < 6 ? -13 + 2.2f * i : 1.2f + 2.1f * (i - 3), Scenery.Floor, 7, scale: 1.3f));
        return street;
    }

    /// <summary>The street with so many lanterns lit. Minh stands on his chair by the next one.</summary>
    private static Entity Street(int lit)
    {
        var street = Dark($"{lit} lanterns");
        for (var i = 0; i < Lanterns; i++)
            street.Holding(Lantern(PlaceOf(i), i >= Lanterns - lit));
        var next = PlaceOf(Lanterns - lit) - 2.4f;
        return street.Holding(
            Scenery.Piece("errands/office-chair", next, Scenery.Floor, 6, Night, 1.4f), Scenery.Figure(Puppet, next, size: 1.5f).Raised(1.2f), Bench());
    }

    private static float PlaceOf(int lantern) => -9.5f + 4.8f * lantern;

    private static Entity Dark(string name) => new Entity(name).Holding(
        Scenery.Plain(0, 50, new Vector2(60, 60), MoonlessNight), Scenery.Sheet("capital/layer-2", 30, Out), Scenery.Sheet("capital/layer-3", 25, Out), Scenery.Ground(Out));

    /// <summary>The bench under the new lantern.</summary>
    private static Entity Bench() => Scenery.Piece("people/lamplighter-bench", PlaceOf(Lanterns - 1) + 2, Scenery.Floor, 6, Night, 1.5f);

    private static Entity Stars(out Entity stars)
    {
        const int count = 42;
        stars = Dark("Stars").Holding(Bench(), Scenery.Figure(Puppet, PlaceOf(Lanterns - 1) - 1, size: 1.5f));
        var sky = new StarsComeOut();
        for (var i = 0; i < count; i++)
        {
            // Spread without a pattern, and the same each time.
            var place = new Vector2(-14 + 28 * (i * 0.618f % 1), 7 + 9 * (i * 0.414f % 1));
            sky.stars.Add(ThingKit.Place("star", place.X, place.Y).Hidden().Holding(ThingKit.Thread(0, 0.2f), Scenery.Piece("effects/sparkle", 0, 0, 20, scale: 0.7f + i % 3 * 0.3f)));
        }
        return stars.With(sky).Holding([.. sky.stars]);
    }

    // ---- pieces ----

    private static Entity Lantern(float x, bool burns) => burns ? Scenery.Lantern(x) : Scenery.Piece("lantern", x, Scenery.Floor, 11, Out);

    private static Entity Person(string picture, float x, float size, float up = 0) => Scenery.Piece($"people/{picture}", x, Scenery.Floor + up, 5, scale: size);
}
