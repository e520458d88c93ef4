namespace Duskfable.Content;

/// <summary>
/// Each card at work by itself, one after the other, against training dummies. The scene "abilities-Dash_Fire" begins with that card.
/// </summary>
public static class AbilitiesScene
{
    public const string Name = "abilities";

    public static void Register()
    {
        SceneLoader.Register(Name, new Stand(default).Build);
        for (var kind = default(AbilitySupport); kind < AbilitySupport.TOTAL; kind++)
            SceneLoader.Register(NameOf(kind), new Stand(kind).Build);
    }

    public static string NameOf(AbilitySupport kind) => $"{Name}-{kind}";

    private sealed record Stand(AbilitySupport Kind)
    {
        public void Build()
        {
            Meadow.Place();
            Scene.Add(new Entity("Show").With(new AbilitiesShow { kind = Kind }));
        }
    }
}
