namespace Duskfable.Content;

/// <summary>
/// A hall of three areas in which every kind of enemy has its wave. The scene "arena-golem" has golems alone and deals no cards: so each
/// can be tried at once. Those who are no good for waves wait along a road.
/// </summary>
public static class ArenaScene
{
    public const string Name = "arena";

    private const float Hall = 34;
    private const float Porch = 18;

    private static readonly string[][] Waves =
    [
        ["soldier soldier", "archer soldier", "bat bat", "knifer+watch soldier", "poisoner soldier+crown"],
        ["hammerer", "mage soldier+alarm soldier", "goat spitting-bat", "swordsman", "kite soldier soldier"],
        ["straw-man", "centaur", "golem", "centaur+crown golem mage"],
        ["spearman bone-swordsman", "toad sleeper", "hound hound", "shield-bearer mender spearman", "wheel thruster"],
        ["ghost ghost", "shield-runner samurai", "whirler axe-dancer", "field-guard centaur-archer", "ram-hound"],
        ["skull-tower", "spider-nest", "leaping-spider spider skull", "bull+crown mender"],
    ];

    public static void Register()
    {
        SceneLoader.Register(Name, Build);
        foreach (var name in Bestiary.All)
            SceneLoader.Register($"{Name}-{name}", new Duel(name).Build);
        foreach (var name in Strays.Kinds.Keys)
            SceneLoader.Register($"{Name}-{name}", new Encounter(name).Build);
    }

    private static void Build() => Place(Waves, static _ => { });

    /// <summary>One of a kind, one with a watcher, two, and an elite.</summary>
    private sealed record Duel(string Enemy)
    {
        public void Build()
        {
            if (ArenaKit.FitsWaves(Enemy))
                Place([[Enemy, $"{Enemy}+watch", $"{Enemy} {Enemy}", $"{Enemy}+crown"]], DealNoCards);
            else if (Enemy == "witch")
                PlaceCovered();
            else if (Enemy == "altar-samurai")
                PlaceAltars();
            else
                PlaceRoad();
        }

        private void PlaceRoad()
        {
            var course = new Course();
            course.Walk(6 * Hall);
            StageKit.Place(1, new Vector2(Porch / 3, Course.Floor + 1.2f), course.Build(Themes.Bamboo), DealNoCards);
            ArenaKit.Ambush(
                Course.Floor, (Hall, Enemy), (2 * Hall, $"{Enemy}+watch"), (3 * Hall, Enemy), (3 * Hall + 5, Enemy), (4 * Hall, $"{Enemy}+crown"));
        }

        /// <summary>Two whom nothing hurts, until she falls who covers them.</summary>
        private void PlaceCovered()
        {
            const float middle = 1.2f;
            var course = new Course();
            course.Walk(Hall);
            var covered = new[] { course.Put("enemies/sword-clerk", -9, middle).Transform, course.Put("enemies/dash-clerk", -6, middle).Transform };
            course.Put($"enemies/{Enemy}", 0, middle).Need<PhuThuy>().BvTarget = covered;
            course.Walk(Hall);
            StageKit.Place(1, new Vector2(Porch / 3, Course.Floor + 1.2f), course.Build(Themes.Bamboo), DealNoCards);
        }

        /// <summary>One who wants to be paid, and one who comes by himself.</summary>
        private void PlaceAltars()
        {
            const int purse = 2000;
            var course = new Course();
            course.Walk(Porch);
            course.Put("big-coin", -7, 0.8f);
            course.Put("big-coin", -6, 0.8f);
            course.Put("altars/samurai").Need<SummonSamurai>().Linh = PlaceSamurai(course, Samurai.Bonus.RoiBonus);
            course.Walk(Hall);
            course.Put("altars/broken").Need<SummonSamurai2>().Linh = PlaceSamurai(course, Samurai.Bonus.RoiSao);
            course.Walk(Hall);
            var stage = StageKit.Place(1, new Vector2(Porch / 3, Course.Floor + 1.2f), course.Build(Themes.Bamboo), DealNoCards);
            (stage.minCoinTo, stage.maxCoinTo) = (purse, purse + 1);
        }

        private Samurai PlaceSamurai(Course course, Samurai.Bonus carries)
        {
            var samurai = course.Put($"enemies/{Enemy}", 7, 1.3f).Need<Samurai>();
            samurai.summoner = samurai.Transform;
            samurai.RoiType = carries;
            return samurai;
        }
    }

    /// <summary>One at the road, and two farther on.</summary>
    private sealed record Encounter(string Enemy)
    {
        private static readonly float[] Places = [22, 50, 55];

        public void Build()
        {
            var course = new Course();
            foreach (var x in Places)
                course.Put($"enemies/{Enemy}", x);
            course.Walk(3 * Hall);
            StageKit.Place(1, new Vector2(Porch / 3, Course.Floor + 1.2f), course.Build(Themes.Bamboo), DealNoCards);
        }
    }

    private static void DealNoCards(MainEventsLog stage) => stage.scriptableAbility = new AbilityObjects();

    /// <summary>Places halls with a door from one to the next; the last of a hall's enemies has its key.</summary>
    private static void Place(string[][] waves, Action<MainEventsLog> set)
    {
        var course = new Course();
        course.Walk(Porch);
        var areas = new List<ArenaArea>();
        foreach (var wave in waves)
        {
            course.Put("checkpoint", -2);
            areas.Add(new ArenaArea(course.X, course.X + Hall, Course.Floor, wave));
            course.Walk(Hall);
            course.Passage("doors/slab");
            course.Walk(4);
        }
        course.Put("gate", Porch / 3);
        course.Walk(Porch);
        StageKit.Place(1, new Vector2(Porch / 3, Course.Floor + 1.2f), course.Build(Themes.Bamboo), set);
        ArenaKit.Place([.. areas]);
    }
}
