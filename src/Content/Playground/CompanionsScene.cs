namespace Duskfable.Content;

/// <summary>Who fights beside the hero: his clones and pets, against training dummies.</summary>
public static class CompanionsScene
{
    public const string Name = "companions";

    public static void Build()
    {
        var hero = Meadow.Place();
        Meadow.PlaceDummies(5000, shoot: false, 16, 24);
        Pets.PlaceLantern(hero, new Vector3(2, Meadow.Floor + 3, 0));
        Pets.PlaceBird(new Vector3(1, Meadow.Floor + 6, 0));
        Scene.Add(new Entity("Show").With(new CompanionsShow()));
    }
}
