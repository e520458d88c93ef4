namespace Duskfable.Engine.Scenes;

/// <summary>The end of entities and components, at the end of the frame.</summary>
internal static partial class SceneWorld
{
    private static readonly List<Entity> Doomed = [];
    private static readonly List<Component> Discarded = [];
    private static readonly List<(Entity Entity, int? Life, long Due, Action<Entity> Act)> Later = [];

    internal static void Doom(Entity entity) => Doomed.Add(entity);
    internal static void Discard(Component component) => Discarded.Add(component);

    /// <summary>Does something with an entity at the end of a later frame; with a life given, only within that one.</summary>
    internal static void DoLater(Entity entity, float seconds, Action<Entity> act, int? life = null) =>
        Later.Add((entity, life, Time.NowTicks + Time.Ticks(seconds), act));

    /// <summary>Does what was asked for this moment (<see cref="Entity.Destroy(float)"/>), then ends all that was destroyed.</summary>
    public static void RemoveDestroyed()
    {
        if (Later.Count > 0)
            RunLater();
        for (var i = 0; i < Discarded.Count; i++)
            Remove(Discarded[i]);
        Discarded.Clear();
        // Callbacks may destroy more: the list grows while it is read.
        for (var i = 0; i < Doomed.Count; i++)
            Remove(Doomed[i]);
        Doomed.Clear();
    }

    private static void RunLater()
    {
        var now = Time.NowTicks;
        var left = 0;
        for (var i = 0; i < Later.Count; i++)
        {
            var entry = Later[i];
            if (entry.Due > now)
                Later[left++] = entry;
            else if (!entry.Entity.Destroyed && (entry.Life is null || entry.Life == entry.Entity.Life))
                entry.Act(entry.Entity);
        }
        Later.RemoveRange(left, Later.Count - left);
    }

    private static void Remove(Component component)
    {
        Activation.Disable(component);
        End(component);
        component.Entity.Drop(component);
    }

    private static void Remove(Entity entity)
    {
        Activation.Deactivate(entity);
        End(entity);
        entity.Unlink();
    }

    private static void End(Entity entity)
    {
        for (var i = 0; i < entity.Components.Length; i++)
            End(entity.Components[i]);
        for (var i = 0; i < entity.ChildCount; i++)
            End(entity.Child(i));
    }

    private static void End(Component component)
    {
        if (component.IsCreated)
        {
            component.IsCreated = false;
            try
            {
                component.Destroyed();
            }
            catch (Exception error)
            {
                Log.Fault(error, component);
            }
        }
        component.EndTimedWork();
    }
}
