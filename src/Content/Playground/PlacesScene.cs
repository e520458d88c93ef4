namespace Duskfable.Content;

/// <summary>What a stage has besides its gate and lanterns: an ember, a threshold, a portal, an old gate; and a scarecrow.</summary>
internal static class PlacesScene
{
    public const string Name = "places";

    public static void Build()
    {
        var course = new Course();
        course.Walk(9);
        course.Put("places/fire", -4);
        course.Put("sights/scarecrow");
        course.Put("pickups/wisp", 2, 1.1f);
        course.Put("places/ember", 5);
        course.Put("guides/lives");
        course.Walk(10);
        var bridge = course.Put("plank", 3, 3.6f);
        var bar = course.Put("scenery/lantern", 5);
        bridge.Active = bar.Active = false;
        var threshold = course.Put("places/threshold").Need<CheckPointBoss>();
        threshold.bossPlatform = bridge;
        threshold.mauBoss = bar;
        course.Walk(10);
        course.Put("places/portal", 2);
        course.Walk(12);
        course.Put("places/old-gate");
        course.Walk(8);
        StageKit.Place(1, new Vector2(3, Course.Floor + 1.2f), course.Build(Themes.Bamboo), stage => stage.firstTimeAbility = -1);
    }
}
