namespace Duskfable.Engine.Scenes;

/// <summary>The templates of the game by name. A template is built at its first copy (or first look inside), once per host.</summary>
[Shell]
public static class Prefabs
{
    public static void Register(string name, Func<Entity> build) => throw new NotImplementedException();
    public static bool Has(string name) => throw new NotImplementedException();
    /// <summary>The template; an unknown name throws and names the nearest known one.</summary>
    public static Entity Get(string name) => throw new NotImplementedException();
    /// <summary>A new one outside the scene, so that its fields can be set before it is added; null for an unknown name.</summary>
    public static Entity? Build(string name) => throw new NotImplementedException();
    public static IReadOnlyList<string> Names => throw new NotImplementedException();
}
