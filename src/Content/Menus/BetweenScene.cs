namespace Duskfable.Content;

/// <summary>The closed curtain between two stages, behind which the next one is set up.</summary>
public static class BetweenScene
{
    public const string Name = "LevelLeader";

    public static void Build()
    {
        Scene.Add(Kit.Screen("Curtain", ScreenLayer.Curtain, Curtain.Cloth()));
        Scene.Add(new Entity("Next").With(new LoadNow()));
    }
}
