namespace Duskfable.Content;

/// <summary>One screen of bodies, moving decks, lines, lights and materials: the engine at work.</summary>
internal static class EngineCorner
{
    private const float Width = 31;

    public static void Write(Course course)
    {
        Deck(course, "Balcony", 1, 6.4f, 6);
        Ferry(course, "Ferry", 8.5f, 6.4f, 4, new Vector2(8, 0), 9);
        Ferry(course, "Lift", 22, 1.2f, 3, new Vector2(0, 6.4f), 7);
        Deck(course, "Lookout", 25.6f, 7.6f, 5);

        for (var i = 0; i < 6; i++)
            Jar(course, 26.4f + i % 3 * 0.95f + i / 3 * 0.4f, i / 3 * 1.1f);
        Jar(course, 2.2f, 6.4f);
        course.Put(Picture("jar").With(new Burning()), 3.6f, 6.4f);
        course.Put(Lit("_EmissionColor", StageColours.Gold), 4.8f, 6.4f);
        course.Put(Lit("_FresnelColor", new Color(StageColours.Jade, 150)), 6, 6.4f);
        course.Put(Picture("lantern"), 2.6f);
        course.Put(LightCone(), 1.8f, 2.6f);
        course.Put(Shrine(new Vector3(course.X + 26, Course.Floor + 7.5f, 0)), 19.6f);
        course.Put(new Entity("Rope").With(new LineRenderer
        {
            Mode = LineMode.Wave, Amplitude = 0.22f, WaveSpeed = 2.2f, Width = 0.07f, Colour = new Color(75, 51, 112),
            Points = { new Vector3(course.X + 6.6f, Course.Floor + 10, 0), new Vector3(course.X + 25.8f, Course.Floor + 11, 0) },
        }));

        course.Walk(9);
        course.Put(Picture("gate"), 4.3f, 1.5f);
        course.Shape((2.6f, 1.5f), (6, 1.5f), (7.5f, 0));
        course.Walk(Width - 16.5f);
    }

    /// <summary>A wooden deck; its walking line runs to the right from its place.</summary>
    private static Entity Deck(Course course, string name, float x, float y, int length)
    {
        var deck = PictureRow.Deck(order: 0);
        deck.Size = new Vector2(length, deck.Size.Y);
        var ground = new Entity(name) { Layer = GameLayers.Platform }.With(new BoxCollider { Size = deck.Size, Friction = 0.6f }, deck);
        return course.Put(ground, x + length / 2f, y - deck.Size.Y / 2);
    }

    /// <summary>A deck that moves by itself.</summary>
    private static void Ferry(Course course, string name, float x, float y, int length, Vector2 way, float seconds) =>
        Deck(course, name, x, y, length).With(new Body { Kind = BodyKind.Kinematic }, new Shuttle { way = way, seconds = seconds });

    private static void Jar(Course course, float x, float y)
    {
        var jar = Picture("jar").With(new Body { Mass = 0.4f })
            .With(new BoxCollider { Size = new Vector2(0.9f, 1.05f), Offset = new Vector2(0, 0.52f) });
        jar.Layer = GameLayers.Prop;
        course.Put(jar, x, y);
    }

    private static Entity Lit(string value, Color colour)
    {
        var jar = Picture("jar");
        var material = new Material();
        material.Set(value, colour);
        jar.Need<SpriteRenderer>().Material = material;
        return jar;
    }

    private static Entity Shrine(Vector3 lightningEnd)
    {
        var from = ThingKit.Place("from", 0, 2.4f);
        var to = Scene.Add(new Entity("to") { Transform = { Position = lightningEnd } });
        var lantern = new SpriteRenderer();
        var count = new TextRenderer { Size = 0.5f, Colour = StageColours.Cream, Order = 6 };
        var lightning = new LineRenderer
        {
            Mode = LineMode.Beam, Width = 0.07f, Colour = StageColours.Gold, Order = 6, From = from.Transform, To = to.Transform,
        };
        var chip = new SpriteRenderer { Sprite = Pictures.Find("screens/chip"), Size = new Vector2(4.8f, 0.9f), Order = 5 };
        return ThingKit.Zone("Shrine", 2, 3, lantern, lightning, new Shrine { lantern = lantern, count = count, lightning = lightning })
            .Holding(from, ThingKit.Place("Count", 0, 3.9f).With(chip, count));
    }

    /// <summary>A fan of triangles that fades out toward the ground.</summary>
    private static Entity LightCone()
    {
        const int rays = 12;
        const float length = 2.6f;
        const float opening = 1.1f;
        var cone = new MeshRenderer { Order = 3 };
        cone.Resize(rays + 2, rays);
        cone.SetVertex(0, Vector2.Zero, new Color(StageColours.Gold, 150));
        for (var i = 0; i <= rays; i++)
        {
            var side = (float)i / rays * 2 - 1;
            var (x, y) = MathF.SinCos(side * opening / 2);
            cone.SetVertex(i + 1, new Vector2(x, -y) * length, new Color(StageColours.Gold, (int)(40 * (1 - side * side))));
            if (i < rays)
                cone.SetTriangle(i, 0, i + 1, i + 2);
        }
        return new Entity("Light").With(cone);
    }

    private static Entity Picture(string piece) => Scenery.Piece(piece, 0, 0, 0);
}
