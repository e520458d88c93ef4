namespace Duskfable.Content;

/// <summary>The hero's weapons and what they do to straw men, one after the other.</summary>
public static class ThrowsScene
{
    public const string Name = "throws";

    public static void Build()
    {
        Meadow.Place();
        Meadow.PlaceStrawMen(15, 18.5f, 22, 25.5f);
        Scene.Add(new Entity("Show").With(new ThrowsShow()));
    }
}
