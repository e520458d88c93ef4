namespace Duskfable.Content.Playground;

/// <summary>One screen that shows the engine at work, and the place where new things are tried.</summary>
public static class PlaygroundScene
{
    public const string Name = "playground";

    private const float Floor = 2.4f, Left = -15.1f, Right = 15.1f, Top = 17;

    private static readonly StageTheme Theme = new() { Art = "stage" };
    private static readonly Color Cream = new(255, 241, 214), Gold = new(255, 200, 97);

    /// <summary>Flat, up by 30 degrees, a hill, down by 45.</summary>
    private static readonly Vector2[] Ground =
    [
        new(-17, -2), new(-17, Floor), new(-7, Floor), new(-4.4f, Floor + 1.5f), new(-1, Floor + 1.5f), new(0.5f, Floor), new(17, Floor), new(17, -2),
    ];

    public static void Build()
    {
        Scenery();
        Stage.PlaceGround([[.. Ground]], Theme, new Bounds(new Vector2(-17, -2), new Vector2(17, Top)));
        Wall(Left - 0.5f);
        Wall(Right + 0.5f);

        var runner = PlaceRunner(new Vector2(-11, Floor + 1.2f));
        Scene.Add(new Entity("Camera") { Transform = { Position = new Vector3(0, Top / 2, -10) } }.With(
            new Camera(),
            runner.Get<Runner>()!.camera = new CameraRig { Target = runner.Transform, Limits = new Bounds(new Vector2(Left, 0), new Vector2(Right, Top)) }));

        Deck("Balcony", -15, 8.8f, 6);
        Deck("Ferry", -7.5f, 8.8f, 4).With(new Body { Kind = BodyKind.Kinematic }, new Shuttle { way = new Vector2(8, 0), seconds = 9 });
        Deck("Lift", 6, 3.6f, 3).With(new Body { Kind = BodyKind.Kinematic }, new Shuttle { way = new Vector2(0, 6.4f), seconds = 7 });
        Deck("Lookout", 9.6f, 10, 5);

        for (int i = 0; i < 6; i++) Jar(11.4f + i % 3 * 0.95f + i / 3 * 0.4f, Floor + i / 3 * 1.1f);
        Jar(-13.8f, 8.8f);
        Show(Picture("jar", -12.4f, 8.8f, 1).With(new Burning()));
        Show(Picture("jar", -11.2f, 8.8f, 1), "_EmissionColor", Gold);
        Show(Picture("jar", -10f, 8.8f, 1), "_FresnelColor", new Color(63, 181, 155, 150));
        LightCone(new Vector2(-14.2f, Floor + 2.6f));
        PlaceShrine(3.6f);
        Rope(new Vector2(-9.4f, 12.4f), new Vector2(9.8f, 13.4f));
        EffectsScene.PlaceList(runner.Transform);
        Sign("<color=#FFC861>Arrows</color>  run     <color=#FFC861>A</color>  jump, and once more in the air", new Vector2(0, 0.9f), 0.5f);
    }

    private static Entity PlaceRunner(Vector2 place)
    {
        // The figure turns by itself: its box must not.
        var look = new Entity("Look") { Transform = { Position = new Vector3(0, -1.15f, 0) } }.With(new Puppet("hero") { Order = 5 }, new Animator());
        return Scene.Add(new Entity("Runner") { Tag = "Player", Transform = { Position = place.Deep() } }.With(
            new Body { Fast = true, LinearDrag = 2, AngularDrag = 40 },
            new BoxCollider { Size = new Vector2(0.9f, 2.3f), Friction = 0 },
            new LineRenderer { Mode = LineMode.Trail, Width = 0.9f, Colour = new Color(Cream, 60), TrailSeconds = 0.25f, Order = 4 },
            new Runner()).Holding(look));
    }

    private static void PlaceShrine(float x)
    {
        var count = new TextRenderer { Size = 0.5f, Colour = Cream, Order = 6 };
        var lantern = new SpriteRenderer();
        var lightning = new LineRenderer { Mode = LineMode.Beam, Width = 0.07f, Colour = Gold, Order = 6, Points = { new Vector3(x, Floor + 2.4f, 0), new Vector3(9.9f, 9.9f, 0) } };
        Scene.Add(new Entity("Shrine") { Transform = { Position = new Vector3(x, Floor, 0) } }.With(
            lantern, lightning,
            new BoxCollider { Size = new Vector2(2, 3), Offset = new Vector2(0, 1.5f), Trigger = true },
            new Shrine { lantern = lantern, count = count, lightning = lightning })
            .Holding(new Entity("Count") { Transform = { Position = new Vector3(0, 3.9f, 0) } }.With(
                new SpriteRenderer { Sprite = Pictures.Find("screens/chip"), Size = new Vector2(3.4f, 0.9f), Order = 5 }, count)));
    }

    /// <summary>A wooden deck; its walking line runs to the right from its place.</summary>
    private static Entity Deck(string name, float x, float y, int length)
    {
        var deck = new Entity(name) { Transform = { Position = new Vector3(x, y, 0) } }
            .With(new BoxCollider { Size = new Vector2(length, 0.5f), Offset = new Vector2(length / 2f, -0.25f), Friction = 0.6f });
        for (int i = 0; i < length; i++)
        {
            string piece = i == 0 ? "platform-left" : i == length - 1 ? "platform-right" : i % 2 == 0 ? "platform-mid" : "platform-mid-2";
            deck.Holding(Picture(piece, i, 0, 0));
        }
        return Scene.Add(deck);
    }

    private static void Jar(float x, float y) => Scene.Add(Picture("jar", x, y, 0).With(
        new Body { Mass = 0.4f },
        new BoxCollider { Size = new Vector2(0.9f, 1.05f), Offset = new Vector2(0, 0.52f) }));

    /// <summary>A thing to look at, tinted by a value of its material.</summary>
    private static void Show(Entity picture, string value = "", Color colour = default)
    {
        if (value.Length > 0)
        {
            var material = new Material();
            material.Set(value, colour);
            picture.Get<SpriteRenderer>()!.Material = material;
        }
        Scene.Add(picture);
    }

    /// <summary>A fan of triangles that fades out toward the ground.</summary>
    private static void LightCone(Vector2 lamp)
    {
        const int rays = 12;
        const float length = 2.6f, opening = 1.1f;
        var cone = new MeshRenderer { Order = 3 };
        cone.Resize(rays + 2, rays);
        cone.SetVertex(0, Vector2.Zero, new Color(Gold, 150));
        for (int i = 0; i <= rays; i++)
        {
            float side = (float)i / rays * 2 - 1;
            var (x, y) = MathF.SinCos(side * opening / 2);
            cone.SetVertex(i + 1, new Vector2(x, -y) * length, new Color(Gold, (int)(40 * (1 - side * side))));
            if (i < rays) cone.SetTriangle(i, 0, i + 1, i + 2);
        }
        Scene.Add(new Entity("Light") { Transform = { Position = lamp.Deep() } }.With(cone));
    }

    private static void Wall(float x) => Scene.Add(new Entity("Wall") { Transform = { Position = new Vector3(x, Top / 2, 0) } }
        .With(new BoxCollider { Size = new Vector2(1, Top * 2), Friction = 0 }));

    private static void Rope(Vector2 from, Vector2 to) => Scene.Add(new Entity("Rope").With(new LineRenderer
    {
        Mode = LineMode.Wave, Amplitude = 0.22f, WaveSpeed = 2.2f, Width = 0.07f, Colour = new Color(75, 51, 112), Points = { from.Deep(), to.Deep() },
    }));

    private static void Sign(string text, Vector2 place, float size) => Scene.Add(new Entity("Sign") { Transform = { Position = place.Deep() } }
        .With(new TextRenderer { Text = text, Size = size, Colour = Cream, Order = 10 }));

    private static void Scenery()
    {
        string[] sheets = ["sky", "layer-1-mountains", "layer-2-terraces"];
        for (int i = 0; i < sheets.Length; i++)
        {
            var sheet = Picture(sheets[i], Left - 0.2f, Top + 0.1f, 50 - i * 10);
            sheet.Transform.Scale = new Vector3(1.02f, 1.02f, 1);
            Scene.Add(sheet);
        }
        Scene.Add(Picture("lantern", -13.4f, Floor, 5));
        Scene.Add(Picture("gate", -2.7f, Floor + 1.5f, 5));
    }

    private static Entity Picture(string picture, float x, float y, float depth) =>
        new Entity(picture) { Transform = { Position = new Vector3(x, y, depth) } }.With(new SpriteRenderer { Sprite = Pictures.Find($"stage/{picture}") });
}
