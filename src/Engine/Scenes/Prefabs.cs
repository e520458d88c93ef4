namespace Duskfable.Engine.Scenes;

/// <summary>
/// The templates of the game by name. A template is built once in a scene that asks for it: at its first copy or first look inside, or before,
/// in a frame of its own. So its pictures and figures are ready in time, whatever other scenes have shown.
/// </summary>
public static class Prefabs
{
    private static readonly Dictionary<string, Func<Entity>> Builders = [];
    private static readonly Dictionary<string, Entity> Templates = [];
    private static readonly List<string> InOrder = [];
    /// <summary>Those that something may ask for sooner or later.</summary>
    private static readonly Queue<Entity> ToOpen = [];

    public static IReadOnlyList<string> Names => InOrder;

    /// <summary>The same builder may be registered again, as each new game does; two prefabs of one name are a mistake.</summary>
    public static void Register(string name, Func<Entity> build)
    {
        if (!Builders.TryGetValue(name, out var known))
            InOrder.Add(name);
        else if (known.Method != build.Method)
            throw new ArgumentException($"Two prefabs are called \"{name}\".", nameof(name));
        Builders[name] = build;
        Templates.Remove(name);
    }

    public static bool Has(string name) => Builders.ContainsKey(name);

    /// <summary>The template; an unknown name throws and names the nearest known one.</summary>
    public static Entity Get(string name)
    {
        if (Templates.TryGetValue(name, out var template))
            return template;
        if (!Builders.TryGetValue(name, out var build))
            throw new KeyNotFoundException($"There is no prefab \"{name}\"{Spelling.Hint(name, InOrder)}");
        template = Entity.Later(name, build);
        Templates.Add(name, template);
        ToOpen.Enqueue(template);
        return template;
    }

    /// <summary>What a template is called; null for anything else.</summary>
    internal static string? NameOf(Entity template) => Templates.FirstOrDefault(known => known.Value == template).Key;

    /// <summary>A new one outside the scene, so that its fields can be set before it is added; null for an unknown name.</summary>
    public static Entity? Build(string name) => Builders.TryGetValue(name, out var build) ? build() : null;

    /// <summary>The next scene builds its templates anew.</summary>
    internal static void Reset()
    {
        Templates.Clear();
        ToOpen.Clear();
    }

    /// <summary>Builds one template a frame, so that the first enemy or shot of a kind comes without a stop.</summary>
    internal static void OpenAhead()
    {
        while (ToOpen.TryDequeue(out var template))
        {
            if (template.OpenAhead())
                return;
        }
    }
}
