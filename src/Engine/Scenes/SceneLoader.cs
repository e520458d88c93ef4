namespace Duskfable.Engine.Scenes;

/// <summary>The scenes that exist: each a name and a builder that places entities with <see cref="Scene.Add"/>.</summary>
public static partial class SceneLoader
{
    private static readonly List<string> Order = [];
    private static readonly Dictionary<string, Action> Builders = [];

    /// <summary>Tells the player why a scene that he was on the way to can't be shown. He is still in the one before.</summary>
    public static Action<Exception>? Damaged { get; set; }

    /// <summary>The same builder may be registered again, as each new game does; two scenes of one name are a mistake.</summary>
    public static void Register(string name, Action build)
    {
        if (!Builders.TryGetValue(name, out var known))
            Order.Add(name);
        else if (known.Method != build.Method)
            throw new ArgumentException($"Two scenes are called \"{name}\".", nameof(name));
        Builders[name] = build;
    }

    public static bool Has(string name) => Builders.ContainsKey(name);
    public static IReadOnlyList<string> Names => Order;

    internal static Action Builder(string name) => Builders[name];

    /// <summary>Whether the scene exists; if not, an error line says so.</summary>
    internal static bool Known(string name)
    {
        if (Has(name))
            return true;
        Log.Error($"There is no scene \"{name}\"{Spelling.Hint(name, Order)}");
        return false;
    }
}
