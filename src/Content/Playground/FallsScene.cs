namespace Duskfable.Content;

/// <summary>What the player sees when the hero is hurt, protected or killed, one after the other.</summary>
public static class FallsScene
{
    public const string Name = "falls";

    public static void Build()
    {
        Meadow.Place();
        Meadow.PlaceStrawMen(22);
        var hook = Scene.Add(new Entity("Hook") { Transform = { Position = new Vector3(16, 13, 0) } });
        Scene.Add(new Entity("Show").With(new FallsShow { hook = hook.Transform }));
    }
}
