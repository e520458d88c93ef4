namespace Duskfable.Content;

/// <summary>One danger or hindrance each, on a short road with a gate at its end: whoever learns it learns nothing else here.</summary>
public static class LessonScenes
{
    private const float Before = 14, Behind = 9;

    private static readonly Dictionary<string, Action<Course>> Lessons = new()
    {
        ["saw"] = course => Runner(course, "traps/saw", 8),
        ["parasols"] = course =>
        {
            Runner(course, "traps/parasol", 10);
            course.Walk(4);
            Runner(course, "traps/parasol", 10);
        },
        ["scissors"] = course => Runner(course, "daylight/scissors", 14),
        ["doll"] = course => Runner(course, "daylight/doll", 6),
        ["light"] = Light,
        ["shade"] = Shade,
        ["fire"] = course => Row(course, "traps/fire", 3, 5, 0.7f, turned: 270),
        ["mouths"] = Mouths,
        ["poison"] = Poison,
        ["clouds"] = course => Row(course, "traps/cloud", 3, 6, 1, height: 0),
        ["lightning"] = Gates,
        ["stream"] = Stream,
        ["gourds"] = Gourds,
        ["whirls"] = Whirls,
        ["ice"] = course => Floes(course, "frost/floe", 5, 0),
        ["lids"] = course => Floes(course, "frost/grave-lid", 4, -1),
        ["weight"] = Weight,
        ["line"] = Line,
        ["witch"] = Witch,
        ["gnats"] = Gnats,
        ["back"] = Back,
    };

    public static IEnumerable<string> Names => Lessons.Keys.Select(name => $"lesson-{name}");

    public static void Register()
    {
        foreach (var (name, write) in Lessons)
            SceneLoader.Register($"lesson-{name}", () => Build(write));
    }

    private static void Build(Action<Course> write)
    {
        var course = new Course();
        course.Walk(Before);
        write(course);
        course.Walk(Behind);
        course.Put("gate");
        course.Walk(6);
        StageKit.Place(1, new Vector2(3, Course.Floor + 1.2f), course.Build(Themes.Bamboo), stage => stage.firstTimeAbility = -1);
    }

    private static void Runner(Course course, string prefab, float way)
    {
        course.Put(prefab, 0, 0.1f).Need<MovingPlatform>().MovePosition.LocalPosition = new Vector3(way, 0, 0);
        course.Walk(way);
    }

    private static void Row(Course course, string prefab, int count, float apart, float later, float turned = 0, float height = 0.2f)
    {
        for (var i = 0; i < count; i++)
        {
            var thing = course.Put(prefab, 0, height);
            thing.Transform.Angles = new Vector3(0, 0, -turned);
            if (thing.Get<CotPhunLua>() is { } fire)
                fire.delay = i * later;
            if (thing.Get<TrapMay>() is { } cloud)
                cloud.delay = i * later;
            course.Walk(apart);
        }
    }

    /// <summary>Light rises out of a hollow, and a board that glides from bank to bank ends it.</summary>
    private static void Light(Course course)
    {
        const float width = 14;
        const float depth = 3.5f;
        Board(course, 1.8f, -0.25f, width - 3.6f);
        for (var i = 0; i < 4; i++)
            course.Put("daylight/ray", 2.5f + i * 3, -depth);
        course.Pit(width, depth);
    }

    /// <summary>It falls from a ceiling, and whoever keeps below the board walks in its shade.</summary>
    private static void Shade(Course course)
    {
        const float width = 12;
        const float height = 7;
        Board(course, 0, 2.9f, width);
        for (var i = 0; i < 4; i++)
            course.Put("daylight/ray", 1 + i * 3, height).Transform.Angles = new Vector3(0, 0, 180);
        course.Rock(width, height);
    }

    private static void Board(Course course, float x, float y, float way) =>
        course.Put("platforms/shuttle", x, y).Need<MovingPlatform>().MovePosition.LocalPosition = new Vector3(way, 0, 0);

    /// <summary>Mouths in a wall above a row of ledges.</summary>
    private static void Mouths(Course course)
    {
        for (var i = 0; i < 3; i++)
        {
            course.Rock(1, 2.8f, 4);
            course.Put("traps/fire", 0, 0.8f).Need<CotPhunLua>().delay = i;
            course.Walk(7);
        }
    }

    private static void Poison(Course course)
    {
        course.Put("traps/poison-turns", 0, 0.8f);
        course.Put("traps/poison-turns", 7, 0.8f).Need<CotPhunDocSoleDelayFix>().PhunSau = true;
        course.Rock(12, 2.8f, 4);
    }

    private static void Gates(Course course)
    {
        for (var i = 0; i < 4; i++)
        {
            var gate = course.Put("traps/lightning-gate").Need<TrapSet>();
            (gate.delay, gate.nghiTime) = (i, 2.1f);
            course.Walk(7.5f);
        }
    }

    /// <summary>A pipe drips in the only doorway, and the stone before it plugs it.</summary>
    private static void Stream(Course course)
    {
        course.Put("doors/block", 0, 0.75f);
        course.Walk(5);
        course.Put("traps/stream", 1.3f);
        course.Rock(2.6f, 4.2f);
    }

    private static void Gourds(Course course)
    {
        for (var i = 0; i < 3; i++)
        {
            course.Put("traps/poison-mine", 4, 1.2f);
            course.Walk(9);
        }
    }

    /// <summary>Three over the drop, ten apart; the far bank is five behind the last one and one lower.</summary>
    private static void Whirls(Course course)
    {
        for (var i = 0; i < 3; i++)
            course.Put("traps/whirl", 5 + i * 10, 2.4f);
        course.Pit(30);
    }

    private static void Floes(Course course, string prefab, int count, float height)
    {
        const float apart = 5;
        for (var i = 0; i < count; i++)
            course.Put(prefab, 2.5f + i * apart, height);
        course.Pit(count * apart);
    }

    /// <summary>The weight stands behind his back, the plate on the way.</summary>
    private static void Weight(Course course)
    {
        course.Put("doors/block", -2, 0.75f);
        course.Walk(8);
        var plate = course.Put("doors/plate", 0.85f, -1.42f).Need<CuaDaDeDaDe>();
        course.Pit(1.7f, 1.42f);
        course.Walk(8);
        plate.cua = course.Passage("doors/plate-door").Need<CuaDaDeCua>();
    }

    /// <summary>Somebody with a gun watches the road.</summary>
    private static void Line(Course course)
    {
        course.Walk(22);
        course.Put("enemies/sniper", 0, 1.3f);
    }

    private static void Witch(Course course)
    {
        course.Walk(10);
        var clerk = course.Put("enemies/sword-clerk", 0, 1.3f);
        course.Walk(8);
        course.Rock(8, 0, 4);
        course.Put("enemies/witch", -4, 5.3f).Need<PhuThuy>().BvTarget = [clerk.Transform];
        course.Walk(4);
    }

    private static void Gnats(Course course)
    {
        for (var i = 0; i < 3; i++)
            course.Put("enemies/gnat", 10 + i * 5, 3);
        course.Walk(24);
    }

    /// <summary>Up a wall, back over the roof and down again: the way on is a storey lower.</summary>
    private static void Back(Course course)
    {
        course.Walk(14);
        course.Rock(3, 0, 12);
    }
}
