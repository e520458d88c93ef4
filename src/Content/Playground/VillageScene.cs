namespace Duskfable.Content;

/// <summary>
/// One long street with everybody who asks for something in the first chapter, and all they ask for. At its end stands what their quests
/// change elsewhere.
/// </summary>
public static class VillageScene
{
    public const string Name = "village";

    public static void Build()
    {
        var course = new Course();
        Skin.Wear(Themes.Capital);
        course.Walk(9);
        Bell(course);
        Chess(course);
        Flowers(course);
        Kite(course);
        Paper(course);
        Camp(course);
        Changes(course);
        QuestKit.Place(StageKit.Place(
            8, new Vector2(5, Course.Floor + 1.2f), course.Build(Themes.Capital), stage => stage.scriptableAbility = new AbilityObjects()));
    }

    /// <summary>The tongue of the bell lies at the end of the market.</summary>
    private static void Bell(Course course)
    {
        course.Put("capital-road/tall-house", -6);
        course.Put("capital-road/garland", -1);
        course.Put("indoors-road/bell", 9);
        Person(course, "suzu", 104, "Suzu", 11);
        course.Put("capital-road/shop", 18);
        Person(course, "melon-seller", 151, "MelonSeller", 20);
        course.Put("capital-road/noodles", 27);
        Person(course, "noodle-cook", 152, "NoodleCook", 30);
        course.Put("capital-road/willow", 35);
        course.Put("errands/bell-tongue", 37);
        course.Walk(46);
    }

    private static void Chess(Course course)
    {
        Person(course, "ba", 101, "UncleBa", 0);
        course.Put("capital-road/boat", 8);
        Person(course, "tu", 101, "UncleTu", 16);
        course.Walk(26);
    }

    /// <summary>Seven flowers on the steps of a cliff.</summary>
    private static void Flowers(Course course)
    {
        string[] flowers = ["komakusa", "balloon-flower", "skullcap", "honeysuckle", "wormwood", "ginger-lily", "self-heal"];
        Person(course, "gensai", 102, "Gensai", 0);
        course.Walk(8);
        for (var i = 0; i < flowers.Length; i++)
            course.Put("errands/" + flowers[i], 1.5f + i * 3, Step(i));
        course.Shape([.. Enumerable.Range(0, flowers.Length).SelectMany(i => new[] { (i * 3f, Step(i)), (i * 3f + 3, Step(i)) }), (flowers.Length * 3, 0)]);
        course.Walk(8);

        static float Step(int i) => 1.1f * (i < 4 ? i : 6 - i);
    }

    private static void Kite(Course course)
    {
        Person(course, "mai", 105, "Mai", 0);
        course.Put("capital-road/umbrellas", 7);
        for (var i = 1; i <= 3; i++)
        {
            course.Put("plank", 6 + i * 5, 1.2f + i * 0.5f);
            course.Put($"errands/kite-scrap-{i}", 6 + i * 5, 1.4f + i * 0.5f);
        }
        course.Walk(30);
    }

    private static void Paper(Course course)
    {
        Person(course, "otoki", 204, "OToki", 0);
        course.Put("capital-road/signs", 7);
        course.Put("errands/ink", 10);
        course.Put("errands/paper", 14);
        course.Walk(24);
    }

    /// <summary>Three singers, who are there only while Ren would like them to be quiet.</summary>
    private static void Camp(Course course)
    {
        Person(course, "ren", 103, "Ren", 0);
        for (var i = 1; i <= 3; i++)
        {
            var holder = course.Put("errands/soldier", 4 + i * 8).Need<QuestSoldierPersistence>();
            holder.objectiveId = $"KillSoldier0{i}";
            holder.targetId = $"Q103_Soldier0{i}";
        }
        course.Walk(36);
    }

    private static void Changes(Course course)
    {
        course.Sign("later", -3);
        Change(course, "b14-upper-bridge", "weaver", 1, shown: false);
        Change(course, "b14-watchers", "sentry", 5, shown: true);
        Change(course, "b14-watchers-asleep", "waits-1-asleep", 5, shown: false);
        string[] lights = ["gensai", "ren", "suzu", "mai", "otoki"];
        for (var i = 0; i < lights.Length; i++)
            Change(course, "light-" + lights[i], lights[i] + "-light", 10 + i * 3, shown: false);
        course.Walk(28);
    }

    private static void Person(Course course, string figure, int quest, string actor, float x)
    {
        var person = Townsfolk.Person(figure, quest, actor);
        // All that he wants lies beside him.
        person.Need<QuestNPC>().triggerCooldown = 3;
        course.Put(person, x);
    }

    private static void Change(Course course, string rule, string figure, float x, bool shown)
    {
        var target = Townsfolk.Figure(figure);
        course.Put(new Entity(rule).With(new QuestWorldObject { objectId = rule, target = target, defaultActive = shown }).Holding(target), x);
    }
}
