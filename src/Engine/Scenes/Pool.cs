namespace Duskfable.Engine.Scenes;

/// <summary>
/// Copies of templates that are used again instead of made anew. Only what was despawned is handed out; its fields and scale are as its
/// last life left them, its animators are as new.
/// </summary>
public static class Pool
{
    private static readonly Dictionary<Entity, Stack<Entity>> Waiting = [];
    private static Entity? _root;

    /// <summary>An active copy at the top level; its <c>Enabled</c> has run when this returns.</summary>
    public static Entity Spawn(Entity template, Vector3 position, Quaternion? rotation = null)
    {
        var entity = Take(template) ?? Make(template);
        entity.Life++;
        entity.IsPooled = false;
        // Somebody may have switched it on while it waited: its new life begins when everything is in place.
        entity.Active = false;
        entity.MoveTo(null);
        entity.Transform.Position = position;
        entity.Transform.Rotation = rotation ?? template.Transform.LocalRotation;
        RestartAnimators(entity);
        entity.Active = true;
        return Scene.Add(entity);
    }

    /// <summary>
    /// Switches the entity off at once and keeps it for the next spawn. One that the pool did not make is switched off only, for its
    /// delayed calls must still run.
    /// </summary>
    public static void Despawn(Entity entity)
    {
        if (entity.Destroyed || entity.IsPooled)
            return;
        if (entity.Template is not { } template)
        {
            entity.Active = false;
            return;
        }
        entity.IsPooled = true;
        entity.Active = false;
        if (entity.Destroyed || !entity.IsPooled)
            return;
        entity.Transform.Attach(Root.Transform);
        Line(template).Push(entity);
    }

    /// <summary>Later, in scaled time; a copy that was despawned in between keeps its next life.</summary>
    public static void Despawn(Entity entity, float seconds) => SceneWorld.DoLater(entity, seconds, Despawn, entity.Life);

    /// <summary>Makes copies ahead, so that the first spawns cost no more than later ones. No callback runs.</summary>
    public static void Preload(Entity template, int count)
    {
        for (var i = 0; i < count; i++)
        {
            var entity = Make(template);
            entity.IsPooled = true;
            Line(template).Push(entity);
        }
    }

    internal static void Clear()
    {
        Waiting.Clear();
        _root = null;
    }

    private static Entity Root => _root ??= Scene.Add(new Entity("Pool") { Active = false });

    private static void RestartAnimators(Entity entity)
    {
        entity.Get<Animator>()?.Restart();
        foreach (var child in entity.Children)
            RestartAnimators(child);
    }

    private static Stack<Entity> Line(Entity template)
    {
        if (!Waiting.TryGetValue(template, out var line))
            Waiting.Add(template, line = []);
        return line;
    }

    private static Entity? Take(Entity template)
    {
        var line = Line(template);
        while (line.TryPop(out var entity))
        {
            if (!entity.Destroyed && ReferenceEquals(entity.Parent, _root))
                return entity;
            // Somebody took it out by himself: it is his until he despawns it again.
            entity.IsPooled = false;
        }
        return null;
    }

    private static Entity Make(Entity template)
    {
        var entity = EntityCopy.Make(template);
        entity.Template = template;
        entity.Active = false;
        entity.MoveTo(Root);
        return entity;
    }
}
