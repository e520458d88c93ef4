namespace Duskfable.Content;

/// <summary>All enemies side by side, in every state that they can be in.</summary>
public static class BestiaryScene
{
    public const string Name = "bestiary";

    public static void Build()
    {
        Meadow.Place(start: 1);
        Scene.Add(new Entity("Show").With(new BestiaryShow()));
    }
}
