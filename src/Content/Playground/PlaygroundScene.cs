namespace Duskfable.Content;

/// <summary>The engine at work on one screen, and after it a place for everything that the hero can do and suffer.</summary>
public static class PlaygroundScene
{
    public const string Name = "playground";

    public static void Build()
    {
        var course = new Course();
        EngineCorner.Write(course);
        HeroSchool.Write(course);
        var stage = StageKit.Place(1, new Vector2(3, Course.Floor + 1.2f), course.Build(Themes.Bamboo), stage =>
        {
            stage.scriptableAbility = new AbilityObjects();
            stage.dashQuayVe = true;
        });
        EffectsScene.PlaceList(stage.Hero.Transform);
    }
}
