namespace Duskfable.Engine.Scenes;

/// <summary>The one scene that plays: its entities, and the change to another.</summary>
public static partial class Scene
{
    public static string Name => SceneWorld.SceneName;

    /// <summary>Raised after the new scene's entities are enabled and before they are started.</summary>
    public static event Action<string>? Loaded { add => SceneWorld.Loaded += value; remove => SceneWorld.Loaded -= value; }

    /// <summary>Changes the scene after the current frame. An unknown name is an error line, and the present scene stays.</summary>
    public static void Load(string name) => SceneWorld.Request(name);
    public static SceneLoad LoadAsync(string name) => SceneWorld.RequestLater(name);
    public static void Reload() => Load(Name);

    /// <summary>Another scene was asked for and is on its way.</summary>
    public static bool Changes => SceneWorld.Changes;

    /// <summary>Places an entity with its children and activates it; inside a scene's builder it waits for the others.</summary>
    public static Entity Add(Entity entity, Entity? parent = null)
    {
        if (parent is not null)
            entity.MoveTo(parent);
        else if (entity.Parent is not null)
            entity.MoveTo(null);
        if (!entity.IsPlaced && entity.Parent is null)
            SceneWorld.Place(entity);
        return entity;
    }

    /// <summary>
    /// A copy of a template (a prefab or an entity of the scene) at the top level. It takes over what content can set, as it is now:
    /// public fields and properties, and private fields marked <see cref="SceneFieldAttribute"/>. Lists and records are its own,
    /// classes marked <see cref="SharedAttribute"/> are not; dictionaries and listeners that code has added start anew.
    /// </summary>
    public static Entity Copy(Entity template, Vector3 position, Quaternion? rotation = null)
    {
        var copy = EntityCopy.Make(template);
        copy.Transform.LocalPosition = position;
        if (rotation is { } turned)
            copy.Transform.LocalRotation = turned;
        return Add(copy);
    }

    /// <summary>A copy below a parent, with the template's local pose.</summary>
    public static Entity Copy(Entity template, Entity? parent = null) => Add(EntityCopy.Make(template), parent);

    // ---- look-ups among active entities, in scene order; a scene's builder finds what it has placed so far ----

    public static T? First<T>() where T : class
    {
        foreach (var root in SceneWorld.TopEntities)
            if (root.GetDown<T>() is { } found)
                return found;
        return null;
    }

    public static Entity? FirstNamed(string name) => First(SceneWorld.TopSpan, name, static (entity, name) => entity.Name == name);
    public static Entity? FirstTagged(string tag) => First(SceneWorld.TopSpan, tag, static (entity, tag) => entity.Tag == tag);

    public static Entity[] AllTagged(string tag)
    {
        var found = new List<Entity>();
        foreach (var root in SceneWorld.TopEntities)
            Collect(root, tag, found);
        return [.. found];
    }

    public static T[] All<T>(bool withInactive = false) where T : class
    {
        var found = new List<T>();
        foreach (var root in SceneWorld.TopEntities)
            root.CollectDown(found, withInactive);
        return [.. found];
    }

    private static Entity? First(ReadOnlySpan<Entity> entities, string text, Func<Entity, string, bool> fits)
    {
        foreach (var entity in entities)
        {
            if (!entity.Active || entity.Destroyed)
                continue;
            if (fits(entity, text))
                return entity;
            if (First(entity.Children, text, fits) is { } found)
                return found;
        }
        return null;
    }

    private static void Collect(Entity entity, string tag, List<Entity> found)
    {
        if (!entity.Active || entity.Destroyed)
            return;
        if (entity.Tag == tag)
            found.Add(entity);
        foreach (var child in entity.Children)
            Collect(child, tag, found);
    }
}
