namespace Duskfable.Content;

/// <summary>A street of the Night Market: Suzu under her quiet bell, neighbours, the scales with its tongue, and what her quest changes.</summary>
public static class VillageScene
{
    public const string Name = "village";

    private const int TheQuietBell = 104;

    public static void Build()
    {
        var course = new Course();
        Skin.Wear(Themes.Capital);
        course.Put("capital-road/tall-house", 3);
        course.Put("capital-road/garland", 8);
        course.Put("indoors-road/bell", 18);
        course.Put(Townsfolk.Person("suzu", TheQuietBell, "Suzu"), 20);
        course.Put("capital-road/shop", 27);
        course.Put(Townsfolk.Person("melon-seller", 151, "MelonSeller"), 29);
        course.Put("capital-road/noodles", 36);
        course.Put(Townsfolk.Person("noodle-cook", 152, "NoodleCook"), 39);
        course.Put("capital-road/willow", 44);
        course.Put(Tongue(), 46, 0.9f);
        course.Put("capital-road/umbrellas", 51);
        Outcome(course, "b14-upper-bridge", "weaver", 53, shown: false);
        Outcome(course, "b14-watchers", "sentry", 57, shown: true);
        Outcome(course, "b14-watchers-asleep", "waits-1-asleep", 57, shown: false);
        Outcome(course, "light-suzu", "suzu-light", 61, shown: false);
        course.Walk(70);
        StageKit.Place(8, new Vector2(5, Course.Floor + 1.2f), course.Build(Themes.Capital), stage => stage.scriptableAbility = new AbilityObjects());
        QuestKit.Place();
    }

    /// <summary>It lies there until somebody who has been asked for it comes by.</summary>
    private static Entity Tongue()
    {
        var report = new QuestObjectiveReporter { objectiveType = QuestObjectiveType.Collect, targetId = "BellTongue", reportOnPlayerEnter = true };
        var thing = Pickups.Shining("bell-tongue").With(new Hover());
        var holder = new QuestCollectible { questId = TheQuietBell, stageId = "FindTongue", objectiveId = "CollectTongue", root = thing };
        return ThingKit.Zone("tongue", 1.2f, 1.6f, report, holder, ThingKit.Sound("quest-accepted")).Holding(thing);
    }

    private static void Outcome(Course course, string rule, string figure, float x, bool shown)
    {
        var target = Townsfolk.Figure(figure);
        course.Put(new Entity(rule).With(new QuestWorldObject { objectId = rule, target = target, defaultActive = shown }).Holding(target), x);
    }
}
