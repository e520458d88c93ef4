namespace Duskfable.Content.Playground;

/// <summary>Every card at work: the hero takes one after the other and fights straw men with all he has so far.</summary>
public static class CharmsScene
{
    public const string Name = "charms";

    public static void Build()
    {
        Meadow.Place();
        Meadow.PlaceStrawMen(16, 19.5f, 23);
        Scene.Add(new Entity("Show").With(new CharmsShow()));
    }
}
