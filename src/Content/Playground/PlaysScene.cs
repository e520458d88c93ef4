namespace Duskfable.Content;

/// <summary>All short plays, one after the other.</summary>
internal static class PlaysScene
{
    public const string Name = "plays";

    public static void Build()
    {
        Scene.Add(new Entity("Camera").With(new Camera()));
        Scene.Add(new Entity("Plays").With(new PlaysShow()));
    }
}
