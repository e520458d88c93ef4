namespace Duskfable.Engine.Scenes;

/// <summary>The one scene that plays: its entities, and the change to another.</summary>
[Shell]
public static partial class Scene
{
    public static string Name => throw new NotImplementedException();
    public static int Index => throw new NotImplementedException();

    /// <summary>Raised after the new scene's entities are enabled and before they are started.</summary>
    public static event Action<string>? Loaded { add => throw new NotImplementedException(); remove => throw new NotImplementedException(); }

    /// <summary>Changes the scene after the current frame. An unknown name is an error line, and the present scene stays.</summary>
    public static void Load(string name) => throw new NotImplementedException();
    public static SceneLoad LoadAsync(string name) => throw new NotImplementedException();
    public static void Reload() => Load(Name);

    /// <summary>Places an entity with its children and activates it; inside a scene's builder it waits for the others.</summary>
    public static Entity Add(Entity entity, Entity? parent = null) => throw new NotImplementedException();

    /// <summary>A copy of a template (a prefab or an entity of the scene) at the top level.</summary>
    public static Entity Copy(Entity template, Vector3 position, Quaternion? rotation = null) => throw new NotImplementedException();
    /// <summary>A copy below a parent, with the template's local pose.</summary>
    public static Entity Copy(Entity template, Entity? parent = null) => throw new NotImplementedException();

    public static T? First<T>() where T : class => throw new NotImplementedException();
    public static Entity? FirstNamed(string name) => throw new NotImplementedException();
    public static Entity? FirstTagged(string tag) => throw new NotImplementedException();
    public static Entity[] AllTagged(string tag) => throw new NotImplementedException();
    public static T[] All<T>(bool withInactive = false) where T : class => throw new NotImplementedException();
}
