namespace Duskfable.Content;

/// <summary>
/// Each card at work by itself, one after the other, against training dummies. The scene "charms-Dash_Fire" begins with that card.
/// </summary>
public static class CharmsScene
{
    public const string Name = "charms";

    public static void Register()
    {
        SceneLoader.Register(Name, new Charm(default).Build);
        for (var kind = default(AbilitySupport); kind < AbilitySupport.TOTAL; kind++)
            SceneLoader.Register(NameOf(kind), new Charm(kind).Build);
    }

    public static string NameOf(AbilitySupport kind) => $"{Name}-{kind}";

    private sealed record Charm(AbilitySupport Kind)
    {
        public void Build()
        {
            Meadow.Place();
            Scene.Add(new Entity("Show").With(new CharmsShow { kind = Kind }));
        }
    }
}
