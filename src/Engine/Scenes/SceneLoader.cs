namespace Duskfable.Engine.Scenes;

/// <summary>The scenes that exist: each a name and a builder that places entities with <see cref="Scene.Add"/>.</summary>
[Shell]
public static partial class SceneLoader
{
    public static void Register(string name, Action build) => throw new NotImplementedException();
    public static bool Has(string name) => throw new NotImplementedException();
    public static IReadOnlyList<string> Names => throw new NotImplementedException();
}
