namespace Duskfable.Content;

/// <summary>A place for every movement of the hero, from left to right. All can be crossed both ways.</summary>
internal static class HeroSchool
{
    public static void Write(Course course)
    {
        Slopes(course);
        Walls(course);
        NarrowWays(course);
        Fights(course);
        MovingGround(course);
        Perches(course);
        WaterAndWind(course);
        Ropes(course);
        Ordeals(course);
        Throws(course);
    }

    private static void Slopes(Course course)
    {
        course.Sign("run", 1);
        course.Walk(2);
        course.Shape((4, 1.4f), (6, 3), (8, 5), (10, 5), (12, 3), (14, 2), (15, 3), (17, 1.4f), (21, 0));
        course.Walk(3);
    }

    /// <summary>Walls too high for two jumps: only he who jumps from wall to wall gets over.</summary>
    private static void Walls(Course course)
    {
        course.Sign("A   A   A", 0);
        course.Walk(3);
        course.Shape((0, 8), (1.4f, 8), (1.4f, 0));
        course.Walk(3.6f);
        course.Shape((0, 9), (1.4f, 9), (1.4f, 0));
        course.Walk(4);
    }

    /// <summary>Low ceilings, thin boards, gaps as narrow as he is, and ground of many pieces.</summary>
    private static void NarrowWays(Course course)
    {
        course.Rock(5, 2.5f, 6);
        course.Walk(4);
        course.Put("platforms/mat", 1, 2.9f);
        course.Put("plank", 5, 2.6f);
        course.Put("plank", 9, 5.2f);
        course.Walk(4);
        foreach (var width in (ReadOnlySpan<float>)[0.7f, 1, 1.3f])
        {
            course.Pit(width, 2.4f);
            course.Walk(1.2f);
        }
        course.Walk(2);
        for (var i = 0; i < 4; i++)
            course.Put("plank", 1.5f + 3 * i, -0.25f).Need<PictureRow>().threads = false;
        course.Pit(12, 1.4f);
        course.Walk(3);
    }

    private static void Fights(Course course)
    {
        course.Sign("S   D");
        Meadow.PlaceStrawMen(course.X + 4, course.X + 7, course.X + 10);
        course.Put(IronGuard(), 16);
        course.Walk(20);
    }

    /// <summary>A straw man behind an iron shield: a slash recoils from it.</summary>
    private static Entity IronGuard()
    {
        const float height = 2.2f;
        var shield = ThingKit.Place("shield", -0.75f, height / 2).With(new BoxCollider { Size = new Vector2(0.3f, height), Friction = 0 });
        (shield.Tag, shield.Layer) = (GameTags.KhienSat, GameLayers.EnemySolid);
        return new Entity("iron guard").Holding(
            ThingKit.Place("man", 0.4f, 1.15f).Holding(Meadow.StrawMan()),
            shield.Holding(ThingKit.Picture("slab", 0, -height / 2, WorldOrder.Middle)));
    }

    private static void MovingGround(Course course)
    {
        course.Put("doors/block", 3, 0.75f);
        course.Walk(8);
        course.Shape((0, 1.6f), (3, 1.6f), (3, 0));
        course.Walk(4);
        course.Put("platforms/shuttle", 2, -0.25f).Need<MovingPlatform>().MovePosition.LocalPosition = new Vector3(8, 0, 0);
        course.Pit(12, 3.4f);
        course.Walk(3);
        course.Put("platforms/shuttle", 1.6f, -0.25f).Need<MovingPlatform>().MovePosition.LocalPosition = new Vector3(0, 6, 0);
        course.Pit(3.2f, 0.6f);
        course.Put("plank", 2.2f, 5.5f);
        course.Walk(7);
    }

    private static void Perches(Course course)
    {
        course.Put("hooks/seat", 2, 2.6f);
        course.Put("hooks/bar", 6, 2.6f);
        course.Walk(10);
    }

    private static void WaterAndWind(Course course)
    {
        course.Pond();
        course.Walk(5);
        course.Put("wind/updraft", 2, 4);
        course.Put("plank", 6, 7);
        course.Walk(10);
        course.Put("people/shrine", 3);
        course.Walk(14);
    }

    private static void Ropes(Course course)
    {
        course.Put("hooks/rope", 1);
        course.Walk(2);
        course.Pit(10, 1.4f);
        course.Walk(6);
        course.Put("hooks/kite", 0, 1.4f);
        course.Walk(20);
        course.Passage("doors/kick", top: 6);
        course.Walk(4);
    }

    private static void Ordeals(Course course)
    {
        course.Put("checkpoint", 1);
        Signs(course, Ordeal.All);
    }

    private static void Throws(Course course)
    {
        Signs(course, Ordeal.Throws);
        Meadow.PlaceStrawMen(course.X + 4, course.X + 6.5f, course.X + 9);
        course.Walk(14);
    }

    private static void Signs(Course course, (string Word, Action<NinjaMovementScript, Vector2> Harm)[] signs)
    {
        foreach (var (word, harm) in signs)
        {
            course.Walk(3.4f);
            var sign = Course.Board(word, word.Length > 9 ? 0.2f : 0.26f);
            sign.Layer = GameLayers.Zone;
            course.Put(sign.With(ThingKit.Reach(1.6f, 2), new Ordeal { harm = harm }));
        }
        course.Walk(6);
    }
}
